/*
 * Checks how customers are named in lists and which address a document carries. Each case changes
 * a few fields of the customer fixture and compares the name, the second line or the addressee
 * that results. For billTo it also matters whether the customer himself or a changed copy comes
 * back.
 */
import { expect, test } from "vitest";
import * as region from "../base/region.ts";
import { customer, invoice, offer } from "../documents/fixtures.ts";
import type { Customer } from "../sales/customer.ts";
import { billTo, custName, custSub } from "./index.ts";

/**
 * "Familie" shows only without a first name. A firm without a company name goes by its contact
 * person, and empty parts leave no stray comma or space behind.
 */
const names: [fields: Partial<Customer>, name: string, sub: string][] = [
  [{}, "Miriam Baum", "Lindenweg 4, 79098 Freiburg"],
  [{ salutation: "Familie" }, "Miriam Baum", "Lindenweg 4, 79098 Freiburg"],
  [{ salutation: "Familie", firstName: "" }, "Familie Baum", "Lindenweg 4, 79098 Freiburg"],
  [
    { type: "firma", company: "Baum AG", zip: "" },
    "Baum AG",
    "Miriam Baum · Lindenweg 4, Freiburg",
  ],
  [{ type: "firma", street: "", city: "" }, "Miriam Baum", "Miriam Baum · 79098"],
  [{ firstName: "", lastName: "", company: "Baum AG" }, "Baum AG", "Lindenweg 4, 79098 Freiburg"],
];
for (const [fields, name, sub] of names) {
  test(`${JSON.stringify(fields)} reads "${name}"`, () => {
    expect([custName(customer(fields)), custSub(customer(fields))]).toEqual([name, sub]);
  });
}

// The title follows the region in force during the call, not the customer's country.
test("a family of a French firm has a French name", () => {
  const family = customer({ salutation: "Familie", firstName: "" });
  expect(region.within("FR", () => custName(family))).toBe("Famille Baum");
});

/**
 * Zip, country and email are left out on purpose: the zip must become empty, the other two come
 * from the customer.
 */
const office = {
  company: "Hausverwaltung Roth",
  attn: "Buchhaltung",
  street: "Kai 1",
  city: "Kehl",
};

// The attention line takes the place of the last name, and salutation, title and first name are
// emptied. The clone proves that the customer record itself is not altered.
test("an invoice goes to the billing address and no longer greets the customer himself", () => {
  const owner = customer({ bill: office });
  const before = structuredClone(owner);
  expect(billTo(owner, invoice())).toEqual({
    ...owner,
    ...{ type: "firma", company: "Hausverwaltung Roth" },
    ...{ salutation: "", title: "", firstName: "", lastName: "Buchhaltung" },
    ...{ street: "Kai 1", zip: "", city: "Kehl", addressExtra: "", billed: "bill" },
  });
  expect(owner).toEqual(before);
});

// The city stays empty instead of being taken from the customer, which would mix two addresses.
test("another address of the same person keeps his name", () => {
  const doc = offer({ addrUse: "other", addr: { street: "Am See 3", email: "see@example.com" } });
  expect(billTo(customer(), doc)).toMatchObject({
    ...{ salutation: "Frau", lastName: "Baum", type: "privat" },
    ...{ street: "Am See 3", city: "", email: "see@example.com", country: "Deutschland" },
  });
});

// A country or an attention line alone makes no address. toBe asks for the very same object, not
// an equal copy.
test("the customer's own address stands for offers, on request and where the other one is empty", () => {
  const owner = customer({ bill: office });
  const empty = customer({ bill: { attn: "Buchhaltung" } });
  expect(billTo(owner, offer())).toBe(owner);
  expect(billTo(owner, invoice({ addrUse: "main" }))).toBe(owner);
  expect(billTo(owner, invoice({ addrUse: "other", addr: { country: "Schweiz" } }))).toBe(owner);
  expect(billTo(empty, invoice())).toBe(empty);
  expect(billTo(null, invoice())).toBeNull();
});
