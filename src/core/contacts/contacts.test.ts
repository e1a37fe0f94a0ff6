/*
 * Checks contacts on their way from typed input to export: `clean` tidies or refuses an entry,
 * `duplicate` compares it with those stored, the book functions gather, search and order rows, and
 * `vcard` writes them out. Each test builds its own data through `contact`, so nothing carries
 * over from one test to the next. Most inputs are chosen at the edge of a rule, such as a name
 * without a firm or a number written in another grouping.
 */
import { expect, test } from "vitest";
import { site } from "../documents/fixtures.ts";
import { newOffice } from "../staff/offices.ts";
import { all, forVehicle, match, sort } from "./book.ts";
import { blank, type Contact, clean, duplicate } from "./contact.ts";
import { vcard } from "./vcard.ts";

/**
 * The given fields lie over a blank record, so each contact has an id of its own and a test names
 * only what it is about.
 */
const contact = (fields: Partial<Contact>): Contact => ({ ...blank(), ...fields });

test("a contact is stored tidy, and only with a firm or a name", () => {
  // The note has 1514 signs once its leading spaces are gone, more than the 1000 that are kept.
  // The cast lets a category through that `CATS` lacks.
  const entered = contact({
    company: "  Autohaus   Söderkamp ",
    email: "Werkstatt@Soederkamp.Example",
    note: `  Mo–Fr\nab 7 Uhr${"!".repeat(1500)}`,
    vehicles: ["v1", "v2", "v1"],
    cat: "baustelle" as never,
  });
  // `clean` changes the contact in place and returns only the verdict, so the checks below read
  // `entered` itself.
  expect(clean(entered)).toBe("");
  expect(entered).toMatchObject({
    company: "Autohaus Söderkamp",
    email: "werkstatt@soederkamp.example",
    vehicles: ["v1", "v2"],
    cat: "sonstiges",
  });
  // Only the note keeps its line break: the other text fields have each run of white space folded
  // into one space.
  expect(entered.note).toHaveLength(1000);
  expect(entered.note).toContain("Mo–Fr\nab 7 Uhr");
  expect(clean(contact({ company: " ", name: "\t" }))).toBe("empty");
  // The name gets these contacts past the test for "empty", which comes first, so that the address
  // decides.
  for (const email of ["a b@c.de", "a@b@c.de", "a@bc", "@b.de", "a@b."]) {
    expect(clean(contact({ name: "Jens", email }))).toBe("email");
  }
});

test("the address book holds own contacts and the people of offices and sites", () => {
  // An office or a person needs something to reach or name them by: the office without contact
  // data and the foreman without name and phone give no row below.
  const office = { ...newOffice("kk", "Nordkasse"), contact: { phone: "040 1" } };
  const people = [
    { role: "Bauherr", name: "Arne", phone: "", email: "" },
    { role: "Polier", name: "", phone: "", email: "" },
    { role: "Hauswart", name: "", phone: "0171 2", email: "" },
  ];
  const data = {
    contacts: [contact({ name: "Jens" })],
    insurances: [office, newOffice("bg"), { ...newOffice("kk"), contact: { email: "a@b.de" } }],
    sites: [site({ number: "BS-14", name: "Kranichweg", contacts: people }), site()],
  };
  // `idx` is the place in the site's own list, so the caretaker keeps 2 although the person before
  // him is left out.
  expect(all(data).map(({ src, name, company, idx }) => [src, name || company, idx])).toEqual([
    ["own", "Jens", undefined],
    ["ins", "Nordkasse", undefined],
    ["ins", "Krankenkassen (Einzugsstellen)", undefined],
    ["site", "Arne", 0],
    ["site", "", 2],
  ]);
  expect(all(data)[4]).toMatchObject({ where: "BS-14 Kranichweg", cat: "baustelle" });
  expect(all(data, { insurance: false }).map(({ src }) => src)).toEqual(["own", "site", "site"]);
  expect(all({})).toEqual([]);
});

test("a search finds every word in any field, and numbers however they are grouped", () => {
  const [row] = all({
    contacts: [
      contact({
        company: "Müller Zürich AG",
        name: "Ida Straße",
        phone: "031 555 12 34",
        mobile: "+41 (0)79 222 51 52",
      }),
    ],
  });
  if (!row) throw new Error("There is no row.");
  for (const query of ["  ", "ida muller", "zurich strasse", "079 222", "031/555", "0041792225152"])
    expect([query, match(row, query)]).toEqual([query, true]);
  // Every word must be found: "ida" alone would match, "meier" does not.
  for (const query of ["ida meier", "7 8", "079 333"])
    expect([query, match(row, query)]).toEqual([query, false]);
});

test("names stand in order, whatever their case and accents", () => {
  const rows = [
    contact({ name: "Zoe" }),
    contact({ company: "ärzte", name: "B" }),
    contact({ company: "Arzte", name: "A", vehicles: ["v1"] }),
    contact({ company: "Bank", name: "C", vehicles: ["v1"] }),
  ];
  // The two spellings of Arzte count as equal, so the name decides between A and B. Zoe has no
  // firm and is placed by her name. The copy keeps `rows` as it is for the next step.
  expect(sort([...rows]).map(({ name }) => name)).toEqual(["A", "B", "C", "Zoe"]);
  // The contacts go in reversed, so the order that comes out is the work of `forVehicle`.
  const own = forVehicle({ contacts: rows.toReversed() }, "v1");
  expect(own.map(({ name, c }) => [name, c.name])).toEqual([
    ["A", "A"],
    ["C", "C"],
  ]);
});

test("somebody who is there already is noticed", () => {
  const jens = contact({
    company: "Söderkamp",
    name: "Jens Petersen",
    phone: "+41 (0)31 555 12 34",
    email: "a@b.de",
  });
  const data = { contacts: [contact({ name: "Nils", phone: "110" }), jens] };
  // Each entry agrees with Jens in one respect only, and that is enough: a number, also across
  // phone and mobile, the address, or firm and name together.
  const same: Partial<Contact>[] = [
    { mobile: "+41 31 555 12 34" },
    { phone: "031/555 12 34" },
    { email: "A@b.de" },
    { company: "SODERKAMP", name: "jens petersen" },
  ];
  for (const fields of same) expect(duplicate(data, contact(fields))).toBe(jens);
  // The short number 110 is no match even for the contact that has it. A firm or a name alone is
  // too little, since both have to agree.
  for (const fields of [{ phone: "110" }, { company: "Söderkamp" }, { name: "Jens Petersen" }]) {
    expect(duplicate(data, contact(fields))).toBeUndefined();
  }
  // A stored contact is never its own duplicate, because its id is skipped.
  expect(duplicate(data, jens)).toBeUndefined();
});

test("contacts as vCard", () => {
  const card = {
    company: "",
    name: "",
    role: "",
    phone: "",
    mobile: "",
    email: "",
    note: "",
    where: "",
  };
  // The note mixes all three line ends with a text that would close the card if it began a line.
  const text = vcard([
    {
      ...card,
      company: "Kran; Co",
      name: "Antje Maria Tietjen",
      phone: "040 1",
      mobile: "0171 2",
      email: "a@b.de",
      role: "Disposition",
      note: "Mo, Di\r\nC:\\Kran\rEND:VCARD",
    },
    { ...card, company: "Bank" },
    { ...card, name: "Cher" },
    { ...card, role: "Hauswart", where: "Kita" },
  ]);
  // The last word of a name becomes the family name, also when it is the only one. Without a name,
  // FN falls back to the firm, then to role and place. The empty string at the end comes from the
  // closing line break.
  expect(text.split("\r\n")).toEqual([
    "BEGIN:VCARD",
    "VERSION:3.0",
    "N:Tietjen;Antje Maria;;;",
    "FN:Antje Maria Tietjen",
    "ORG:Kran\\; Co",
    "TITLE:Disposition",
    "TEL;TYPE=WORK,VOICE:040 1",
    "TEL;TYPE=CELL:0171 2",
    "EMAIL;TYPE=INTERNET:a@b.de",
    "NOTE:Mo\\, Di\\nC:\\\\Kran END:VCARD",
    "END:VCARD",
    "BEGIN:VCARD",
    "VERSION:3.0",
    "N:;;;;",
    "FN:Bank",
    "ORG:Bank",
    "END:VCARD",
    "BEGIN:VCARD",
    "VERSION:3.0",
    "N:Cher;;;;",
    "FN:Cher",
    "END:VCARD",
    "BEGIN:VCARD",
    "VERSION:3.0",
    "N:;;;;",
    "FN:Hauswart Kita",
    "TITLE:Hauswart",
    "END:VCARD",
    "",
  ]);
  expect(vcard([])).toBe("\r\n");
});
