/*
 * Checks the way from a customer's message to a draft document, with messages in German, French
 * and Albanian. read turns the text into a Reading: the known customer's id or a new contact, and
 * a list of positions. choose, nameIn and keepCorrections then change those positions in place,
 * and draft turns them into a document with open questions in its notes. The firm's data is shared
 * state along that way: addSender, remember and draft write into it, and later reads see the
 * change, so the order of calls within a test matters. Each test therefore builds its own firm.
 */
import { describe, expect, test } from "vitest";
import type { FirmData } from "../../data/firm.ts";
import { emptyData } from "../../data/index.ts";
import { customer } from "../../documents/fixtures.ts";
import { type Customer, custName } from "../../sales/customer.ts";
import type { CatalogItem } from "../../sales/service.ts";
import { inPiece } from "../words/pieces.ts";
import {
  addSender,
  choose,
  draft,
  isSameLetter,
  keepCorrections,
  nameIn,
  type Position,
  type Reading,
  read,
  senderName,
  unsaid,
} from "./draft.ts";
import { remember } from "./position/learned.ts";

/**
 * Builds fresh data on each call, so customers, documents and remembered choices of one test can't
 * reach another. A test names just the fields that matter to it; the customer fixture makes a
 * whole customer of them.
 */
function firm(...customers: Partial<Customer>[]): FirmData {
  const data = emptyData("bau");
  data.customers = customers.map(customer);
  return data;
}

/**
 * Takes the first position and ignores others, so it suits messages with a single work. It throws
 * with the message in the text, because a table of many messages would otherwise fail on undefined
 * without telling which one it was.
 */
const one = (data: FirmData, message: string): Position => {
  const [item] = read(data, message).items;
  if (!item) throw new Error(`Nothing was read in "${message}"`);
  return item;
};
/**
 * Looks a service up by its exact name, so that tests can compare with the firm's own price
 * instead of repeating it. An unknown name doesn't throw but gives an object with price 0, so a
 * renamed service shows up later, in the expectations.
 */
const serviceOf = (data: FirmData, name: string) =>
  data.catalog.find((service) => service.name === name) ?? { id: "", price: 0 };

test("a letter that is read in pieces is read to its end, and like any other", () => {
  const data = firm();
  const letter = "Bitte 17 Türen lackieren und im Flur 43 m² Wände streichen.\nGruss, Ida Marti";
  let pieces = 0;
  let done: { result: Reading } | undefined;
  // The loop ends once inPiece hands back a result. What was read must survive between the rounds:
  // if each round began anew, it would be cut at the same place and the loop would never end.
  while (!done) {
    // Counts anew for each piece. The second callback answers false ten times, for 0 to 9, and
    // true at the eleventh call, so a piece is cut after a fixed amount of work and not by the
    // clock.
    let found = 0;
    done = inPiece(
      () => read(data, letter),
      () => found++ > 9,
    );
    pieces++;
  }
  // Proves that the reading really was interrupted. With a letter that fits into one piece the
  // rest of the test would say nothing about pieces.
  expect(pieces).toBeGreaterThan(3);
  const { contact, items } = done.result;
  expect(contact).toMatchObject({ firstName: "Ida", lastName: "Marti" });
  // The place "im Flur" stands before its quantity and still belongs to the walls, not to the
  // doors: a cut between two pieces must not shift words from one work to the other.
  expect(items.map(({ qty, text }) => [qty, text])).toEqual([
    [17, "Türen lackieren"],
    [43, "im Flur Wände streichen"],
  ]);
});

// ---- Who wrote ----

test.each<[message: string, id: string]>([
  ["Bitte Wände streichen. 079 123 45 67", "mobile"],
  ["Bitte Wände streichen. 00377 79 123 45 67", "mobile"],
  ["Wände streichen bei Hans Keller, gruss anna@keller.example", "mail"],
  ["Offerte für Familie Keller: 20 m² Laminat", ""],
  ["Angebot für Hans Keller: 20 m² Laminat", "hans"],
  ["oferte per velanin, 20 m2 pllaka", "velani"],
  ["20 m² Laminat. Liebe Grüsse Velani", "velani"],
  ["Für die Hausverwaltung Brandt 20 m² Laminat", "firm"],
  ["20 m² Laminat. Gruss, Joerg Huerlimann", "umlauts"],
  ["velani braucht 20 m² Laminat", "velani"],
  ["Im Flur das Laminat weiss streichen, 20 m²", ""],
  // However he writes his name
  ["20 m² Laminat\nGruss\nA. Velani", "velani"],
  ["20 m² Laminat\nGruss\nVelani Arben", "velani"],
  ["12 m2 laminat\nFaleminderit\nArben dhe Vlora Velani", "velani"],
  ["20 m² Laminat\nGruss\nE. Velani", ""],
  ["Mach ein Angebot für die Kinzigwerke: 20 m² Laminat", "works"],
  ["Angebot für Offenburg, 20 m² Laminat", ""],
  // The firm's Mrs. Velani is greeted, and a brook is cleared.
  ["Hallo Frau Velani, 20 m² Laminat", ""],
  ["Anfrage: Räumung Bach, 20 m³", ""],
  // Neither Mr. Weiss nor Mr. Bach writes here, and Eva Velani is somebody else.
  ["Im Keller am Bach die Wände weiss streichen, 20 m²", ""],
  ["20 m² Laminat\nFreundliche Grüsse\nEva Velani", ""],
  // His name alone, whatever else it may be
  ["20 m² Laminat für Bach", "bach"],
  ["Weiss, 20 m² Laminat", "mobile"],
  ["Devis Weiss : 20 m² de stratifié", "mobile"],
  ["20 m² Laminat für Eva Bach", ""],
  ["Offerte velani 20 m² Laminat", "velani"],
  ["40 m² Wandfliesen, velani", "velani"],
  // Who is only mentioned doesn't write, and for whom an offer is asked doesn't sign.
  ["Jörg Hürlimann hat Sie empfohlen. 20 m² Laminat. Gruss Peter Huber", ""],
  ["Offerte bitte an Herrn Hans Keller: 20 m² Laminat. Gruss Peter Huber", "hans"],
  // Behind an article it is a time or a thing, also where a sentence begins with it.
  ["Im Winter bitte 20 m² Laminat verlegen", ""],
  ["Unser Winter war kalt. Nächsten Winter 20 m² Laminat", ""],
  ["im winter bitte 20 m² laminat", ""],
  ["Für Winter 20 m² Laminat", "winter"],
  // Nobody's address is that of a new customer, unless he says for whom it is.
  ["Velani hat Sie empfohlen. 20 m² Laminat. eva@neu.example", ""],
  ["Offerte für Velani: 20 m² Laminat. eva@neu.example", "velani"],
  ["20 m² Laminat bitte. arben.velani@neu.example", "velani"],
  // Two share an address: who signs is meant.
  ["20 m² Laminat\nRosa Frei, frei@familie.example", "rosa"],
  ["20 m² Laminat, frei@familie.example", "kurt"],
])("the sender of „%s“", (message, id) => {
  // The list is built for conflicts. Two Kellers make "Familie Keller" ambiguous, while Weiss,
  // Bach and Winter are also ordinary words. Kurt stands before Rosa with the same address, so the
  // address alone gives Kurt and the signature must win for Rosa. The first mobile number is found
  // from "079 123 45 67" as well as behind another country prefix, and the mail address whatever
  // its capitals.
  const data = firm(
    { id: "mobile", firstName: "Ines", lastName: "Weiss", mobile: "+41 79 123 45 67" },
    { id: "mail", firstName: "Anna", lastName: "Keller", email: "Anna@Keller.example" },
    { id: "hans", firstName: "Hans", lastName: "Keller" },
    { id: "velani", firstName: "Arben", lastName: "Velani" },
    { id: "bach", firstName: "Urs", lastName: "Bach" },
    { id: "winter", firstName: "Ole", lastName: "Winter" },
    { id: "kurt", firstName: "Kurt", lastName: "Frei", email: "frei@familie.example" },
    { id: "rosa", firstName: "Rosa", lastName: "Frei", email: "frei@familie.example" },
    { id: "umlauts", firstName: "Jörg", lastName: "Hürlimann" },
    { id: "firm", type: "firma", company: "Hausverwaltung Brandt", firstName: "", lastName: "" },
    { id: "works", type: "firma", company: "Kinzigwerke Offenburg", firstName: "", lastName: "" },
  );
  // An empty id means that nobody was recognised. Half of the difficulty lies there: a doubtful
  // name has to stay open instead of picking the likeliest customer.
  expect(read(data, message).cust).toBe(id);
});

// The columns are the work, the word for "for", and then a woman, a man and a family, in this
// order. The position of a name in the row decides which title is expected.
test.each([
  ["3 Fenster", "für", "Frau Huber", "Herrn Huber", "Herr und Frau Huber"],
  ["3 fenêtres", "pour", "Mme Huber", "Monsieur Huber", "M. et Mme Huber"],
  ["3 dritare", "për", "zonjën Huber", "zotin Huber", "familjen Huber"],
  // A village too
  ["3 Fenster", "für", "Frau Roth", "Hr. Roth", "Familie Roth"],
  ["3 fenêtres", "pour", "Mme Roth", "M. Roth", "Famille Roth"],
])("for whom a work is dictated is no part of it: %s", (work, by, ...named) => {
  // The order must match the name columns above. The titles are German for the French and Albanian
  // rows too, as the contact holds one form whatever the language of the message.
  const titles = ["Frau", "Herr", "Familie"];
  for (const [at, name] of named.entries()) {
    // The name stands behind the work, before it, and between two works. In the third form it has
    // to end at the comma, or it would run into the laminate.
    for (const message of [
      `${work} ${by} ${name}`,
      `${by} ${name} ${work}`,
      `${work} ${by} ${name}, 12 m² Laminat`,
    ]) {
      // The firm has no customers here, so the name can't be recognised from the list and must be
      // read from the title in front of it.
      const { contact, items } = read(firm(), message);
      const { salutation, firstName, lastName } = contact;
      // The message is part of the compared array so that a failure shows which of the built
      // sentences broke. The last word is the surname: "Herr und Frau Huber" gives "Huber", and no
      // first name may be made of the rest.
      expect([message, salutation, firstName, lastName]).toEqual([
        message,
        titles[at],
        undefined,
        name.split(" ").at(-1),
      ]);
      // Roth is a village as well as a surname. Behind a title it must not also fill the city.
      expect(contact.city).toBeUndefined();
      // slice(2) cuts the leading "3 ", so "3 Fenster" must come back as quantity 3 and text
      // "Fenster". An empty also shows that neither the title nor the name was left over as an
      // unexplained wish.
      expect(items[0]).toMatchObject({ qty: 3, text: work.slice(2), also: "" });
    }
  }
});

test("a new customer has what the message tells, and the next number", () => {
  const data = firm();
  // With nothing but a mail address the sender is shown by the whole address, while the customer
  // made of it gets the part before the @ as last name.
  const { contact } = read(data, "40 m² Laminat\nanna.roth@example.com");
  expect(senderName(contact)).toBe("anna.roth@example.com");
  expect(addSender(data, contact)).toMatchObject({
    number: "K-1001",
    salutation: "Herr",
    lastName: "anna.roth",
    email: "anna.roth@example.com",
  });
  // Company, person, street and town stand on lines of their own. The company becomes the name
  // that is shown, and Anna Roth stays as the person within it, without a salutation.
  const signed =
    "40 m² Laminat\nFreundliche Grüsse\nRoth Immobilien AG\nAnna Roth\nSeeweg 3, 8800 Thalwil";
  const sender = read(data, signed).contact;
  expect(senderName(sender)).toBe("Roth Immobilien AG");
  // The number is K-1002 because the first addSender has already put its customer into the same
  // data. Swapping the two calls would swap the numbers.
  expect(addSender(data, sender)).toMatchObject({
    number: "K-1002",
    type: "firma",
    company: "Roth Immobilien AG",
    salutation: "",
    firstName: "Anna",
    street: "Seeweg 3",
    zip: "8800",
    city: "Thalwil",
  });
  // Nothing in the test pushes a customer itself, so both entries come from addSender. A caller
  // must not add the returned customer a second time.
  expect(data.customers).toHaveLength(2);
});

test("who signs with his first name alone is called so, and found again", () => {
  const data = firm();
  const letter = "4 portes à peindre. Merci bcp ! Léa";
  // The last name stays empty rather than being filled with the first name, and custName then
  // shows the first name without a stray space.
  const customer = addSender(data, read(data, letter).contact);
  expect(customer).toMatchObject({ firstName: "Léa", lastName: "" });
  expect(custName(customer)).toBe("Léa");
  // Reading the same letter again now finds the customer added above. Otherwise a second letter
  // from Léa would lead to a second customer.
  expect(read(data, letter).cust).toBe(customer.id);
  const both = read(data, "4 portes à peindre\nMerci beaucoup\nAnne-Laure").contact;
  expect(both).toMatchObject({ firstName: "Anne-Laure" });
});

// ---- Correcting ----

test("a position is named in the language of the document, or as the customer wrote it", () => {
  const data = firm({ id: "fr", lastName: "Perrin", lang: "fr" });
  // Without a catalogue no service of the firm can match, so the name comes from the built-in
  // works or from the customer's own words.
  data.catalog = [];
  // The Albanian message gets a German name at first, even though the firm's one customer is
  // French, because he isn't named in it. The next message keeps the customer's wording instead.
  expect(one(data, "me shtru kocka ne oborr 20 m2").name).toBe("Pflasterarbeiten");
  expect(one(data, "Bitte die Einfahrt pflastern, 20 m² mit dem Material").name).toContain(
    "pflastern",
  );
  const position = one(data, "me shtru kocka ne oborr 20 m2");
  // nameIn writes into the position it is given. It is called after reading because the language
  // of the document is known once the customer is.
  nameIn("fr", [position]);
  expect(position.name).toBe("Travaux de pavage");
});

test.each([
  ["Erstelle eine Rechnung an Hausverwaltung Brandt, 3 Std Regie", "Regie"],
  ["Rechnung für Brandt & Voss über 3 Stunden", "Regie"],
  ["Bitte 20 m² Mosaik im Bad für Brandt & Voss", "Mosaik im Bad"],
  ["Für die Hausverwaltung Brandt und Voss 20 m² Mosaik im Bad", "Mosaik im Bad"],
])("a company for which something is ordered is no part of the work: %s", (order, work) => {
  // The full name appears in none of the orders: "GmbH" is missing, at times also "Hausverwaltung"
  // or "& Voss", and once "und" stands for "&". Each of them still has to lead to the same
  // customer.
  const data = firm({ id: "hv", type: "firma", company: "Hausverwaltung Brandt & Voss GmbH" });
  const { cust, items } = read(data, order);
  // Customer and works are compared as one list, so a rest of the name, such as "Voss" behind
  // "und", would show up as an additional position and fail.
  expect([cust, ...items.map(({ name }) => name)]).toEqual(["hv", work]);
});

test.each<[order: string, ...works: string[]]>([
  ["mach mal ne rechnung an brandt 5 stunden und anfahrt", "5 Std Regie", "1 Fahrt anfahrt"],
  ["Mach eine Rechnung für Brandt, 12 m² Wandfliesen", "12 m² Wandfliesen"],
  ["mach eine Rechnung für brandt, 18 m2 Laminat und 3 std", "18 m² Laminat", "3 Std Regie"],
  ["Rechnung bitte: 12,5 Std. à 58 € plus Anfahrt", "12.5 Std Regie", "1 Fahrt Anfahrt"],
  ["Schreib Brandt ein Angebot über 12 m² Wandfliesen", "12 m² Wandfliesen"],
  ["Schreib bitte ein Angebot an Zumthor über 12 m² Wandfliesen", "12 m² Wandfliesen"],
  ["Schickst du mir die Rechnung für die 6 Stunden am Samstag?", "6 Std Regie am Samstag"],
  ["Alles gut geworden. Bitte Rechnung für 20 m² Laminat", "20 m² Laminat"],
  ["Crée un devis pour Brandt, 12 m² de carrelage mural", "12 m² carrelage mural"],
  ["Bonjour, la facture pour les 3 portes posées SVP", "3 Stk portes posées"],
  ["Bëje një ofertë për Brandt, 12 m2 pllaka muri", "12 m² pllaka muri"],
  ["ju lutem faturën për 8 orë punë dhe 12 m2 pllaka", "8 Std Regie", "12 m² pllaka"],
  ["Kannst du für Brandt ein Angebot über 12 m² Wandfliesen machen?", "12 m² Wandfliesen"],
  ["Peux-tu faire un devis pour 12 m² de parquet chez Brandt ?", "12 m² parquet"],
  ["A mund të bësh një ofertë për 12 m2 pllaka për Brandt?", "12 m² pllaka"],
  ["Pouvez-vous me faire un devis pour 20 m² de stratifié ?", "20 m² stratifié"],
  ["A mund të bëni një ofertë për 3 dritare dhe një derë?", "3 Stk dritare", "1 Stk derë"],
  ["Angebot für 12 m² Wandfliesen für Frau Brandt", "12 m² Wandfliesen"],
  ["12 m² Parkett, Fam. Huber, Seestr. 3, 4020 Linz Tel 0043 660 1234567", "12 m² Parkett"],
  ["Ich möchte ein Angebot über 12 m² Wandfliesen schreiben", "12 m² Wandfliesen"],
  ["Brandt, 12 m² Mosaik und 3 Türen lackieren bitte", "12 m² Mosaik", "3 Stk Türen lackieren"],
  ["Bitte 12 m² Mosaik verlegen Ida Brandt", "12 m² Mosaik verlegen"],
  // Tiles are no customer.
  ["Angebot für Wandfliesen, 12 m², und 3 Türen", "12 m² Wandfliesen", "3 Stk Türen"],
])("of an order only its works become positions: %s", (order, ...works) => {
  // Brandt is known here, while Zumthor and Huber in the orders are not. Both kinds have to vanish
  // from the works, together with the phrases that ask for the document.
  const { items } = read(firm({ firstName: "Ida", lastName: "Brandt" }), order);
  // Quantity, unit and text are joined to one string per position, in the order of the message.
  // "12,5 Std. à 58 € plus Anfahrt" thus gives "12.5 Std Regie" and "1 Fahrt Anfahrt": hours
  // without a named work become Regie, and a trip without a number counts once.
  expect(items.map(({ qty, unit, text }) => `${qty} ${unit} ${text}`)).toEqual(works);
  // What isn't understood would land in also and be asked about later. Words like "mach mal" must
  // not end up there either.
  expect(items.map(({ also }) => also).join("")).toBe("");
});

test("a customer who is called like a thing is no wish", () => {
  const data = firm({ id: "kiefer", firstName: "Thomas", lastName: "Kiefer" });
  // Kiefer is also a kind of wood, so the signature could pass for a material. Text and also are
  // joined below, so that the name would be noticed in either of them.
  const { cust, items } = read(data, "30 m² Laminat verlegen bitte. Thomas Kiefer");
  expect([cust, ...items.map(({ text, also }) => text + also)]).toEqual([
    "kiefer",
    "Laminat verlegen",
  ]);
});

test("another service brings its price and unit, unless they were written or typed", () => {
  const data = firm();
  // One service is sold by the square metre and the other by the running metre, which lets the
  // steps below tell a price that fits the unit from one that doesn't.
  const laminate = serviceOf(data, "Laminat verlegen");
  const joint = serviceOf(data, "Silikonfuge erneuern");

  // Neither quantity, unit nor price is written, so the chosen service may set them. The three
  // choices follow one another on the same position, and each must clear what the one before has
  // set: c, lib and the price don't pile up.
  const free = one(data, "Bitte Mosaik verlegen");
  choose(data, free, { c: joint.id }, "de");
  expect(free).toMatchObject({ name: "Silikonfuge erneuern", unit: "lfm", price: joint.price });
  choose(data, free, { lib: "Parkett verlegen" }, "fr");
  expect(free).toMatchObject({
    name: "Pose de parquet",
    c: null,
    useLib: true,
    unit: "m²",
    price: null,
  });
  // Back to his own words means the text as it was read, so the position has to keep it through
  // both earlier choices.
  choose(data, free, { free: 1 }, "de");
  expect(free).toMatchObject({ name: "Mosaik verlegen", c: null, lib: null, useLib: false });

  // The 99 € come from the message and outlast the choice, although the laminate has a price of
  // its own for the same unit.
  const priced = one(data, "Mosaik 24 m² à 99 €");
  choose(data, priced, { c: laminate.id }, "de");
  expect(priced).toMatchObject({ unit: "m²", price: 99 });

  // A lump sum needs no quantity, so noQty is false at first. With a service sold by the square
  // metre the size is suddenly missing, and noQty turns true so that it is asked for.
  const lump = one(data, "Bad komplett sanieren");
  expect(lump).toMatchObject({ unit: "pauschal", noQty: false });
  choose(data, lump, { c: laminate.id }, "de");
  expect(lump).toMatchObject({ unit: "m²", noQty: true });

  // Nor what a trip costs one of a sack.
  const sacks = one(data, "2 Säcke Putz");
  // The sack was written, so the unit stays with its quantity 2. The price of a trip doesn't fit
  // it, and null leaves the price open instead of charging two trips.
  choose(data, sacks, { c: serviceOf(data, "Anfahrt").id }, "de");
  expect(sacks).toMatchObject({ qty: 2, unit: "Sack", price: null });

  const doors = one(data, "3 Türen");
  // Unlike the sacks, three doors carry no written unit, so the service brings its own. Three
  // pieces are not 3 m², hence the quantity counts as missing.
  choose(data, doors, { c: laminate.id }, "de");
  expect(doors).toMatchObject({ unit: "m²", noQty: true });

  // Trips and pieces are both counted, so the 2 survives the change of unit and the price of one
  // measurement may be used.
  const trips = one(data, "2x Anfahrt");
  expect(trips).toMatchObject({ qty: 2, unit: "Fahrt" });
  const measuring = serviceOf(data, "CM-Feuchtigkeitsmessung");
  choose(data, trips, { c: measuring.id }, "de");
  expect(trips).toMatchObject({ qty: 2, unit: "Stk", price: measuring.price });

  // What a running metre costs is no price of a square metre.
  const measured = one(data, "Mosaik 24 m²");
  choose(data, measured, { c: joint.id }, "de");
  expect(measured).toMatchObject({ unit: "m²", price: null });
});

// The first column is how a firm may spell the unit in its catalogue, the last how positions spell
// it. Prices may be taken over just where both mean the same unit, so the spellings have to be
// brought together first.
test.each([
  ["m2", "24 m² Mosaik", "m²"],
  ["qm", "24 m² Mosaik", "m²"],
  ["Stück", "3 Mosaik", "Stk"],
  ["Stk.", "Mosaik, 3 Stück", "Stk"],
  ["lfdm", "12 m Mosaik", "lfm"],
  ["m lin.", "12 m Mosaik", "lfm"],
  ["Stunde", "Mosaik, 5 Std.", "Std"],
  ["Pauschale", "Mosaik pauschal", "pauschal"],
])("a service sold by „%s“ brings its price to „%s“", (written, message, unit) => {
  const data = firm({ id: "de" });
  // An existing service is copied so that the fields which don't matter here are filled too. As
  // the catalogue then holds nothing else, the message can match no other service.
  const service = { ...(data.catalog[0] as CatalogItem), name: "Mosaik", unit: written, price: 57 };
  data.catalog = [service];
  const position = one(data, message);
  expect(position).toMatchObject({ c: service, unit, price: 57 });
  // Goes to his own words and back, because choose compares the units too, not read alone. The
  // price of 57 must return after the detour.
  choose(data, position, { free: 1 }, "de");
  choose(data, position, { c: service.id }, "de");
  expect(position.price).toBe(57);
  const [customer] = data.customers as [Customer];
  const order = { type: "angebot", customer, items: [position], message, by: "" } as const;
  expect(draft(data, order).items[0]).toMatchObject({ price: 57 });
  // A missing price is null in the position but 0 in the document.
  position.price = null;
  expect(draft(data, order).items[0]).toMatchObject({ price: 0 });
});

test("a sum that can't be divided to the cent is one lump sum, and its size stays in the offer", () => {
  const data = firm({ id: "de" });
  // 500 / 70 is 7.142…, and 70 times 7.14 gives 499.80. 400 / 30 is 13.333…, and 30 times 13.33
  // gives 399.90. Either price of one would change the agreed sum.
  const { items } = read(data, "Wände streichen 70 m² für 500 €. Hecke schneiden 30 m für 400 €");
  const [customer] = data.customers as [Customer];
  const doc = draft(data, { type: "angebot", customer, items, message: "", by: "" });
  // The quantity becomes 1, so the 70 m² and 30 m would be lost if they weren't added to the name.
  expect(doc.items).toMatchObject([
    { name: "Wände streichen, 70 m²", qty: 1, unit: "pauschal", price: 500 },
    { name: "Hecke schneiden, 30 m", qty: 1, unit: "pauschal", price: 400 },
  ]);
});

describe("an amount beside a quantity", () => {
  // Each row holds the same work in German, French and Albanian, then the price of one and the
  // sum. The two must fit: 40 × 12 = 480, 20 × 45 = 900, 15 × 95 = 1425 and 5 × 60 = 300.
  const works = [
    // The firm itself takes 9.50 and 18.50; for parquet and hours it has no price.
    ["Wände streichen 40 m²", "peindre les murs 40 m²", "lyej muret 40 m2", 12, 480],
    ["Laminat 20 m²", "stratifié 20 m²", "laminat 20 m2", 45, 900],
    ["Parkett 15 m²", "parquet 15 m²", "parket 15 m2", 95, 1425],
    ["5 Stunden Gartenarbeit", "5 heures de jardinage", "5 orë prerje e barit", 60, 300],
  ] as const;
  // One list for each language, in the order of the columns above, since the same index is used
  // for both. The # is replaced by the sum.
  const sums = [
    ["für # €", ", # €", ", zusammen #.-", "zum Festpreis von # CHF", ", # € pauschal", "= # €"],
    ["pour # €", ", # € en tout", ", prix total : # €"],
    ["për # euro", ", gjithsej # euro"],
  ] as const;

  test.each(works)("is divided where it is the sum, else it is that of one: %s", (...row) => {
    const data = firm();
    const [price, sum] = [row[3], row[4]];
    for (const [at, forms] of sums.entries()) {
      for (const form of forms) {
        // Joining with a space would leave "20 m² , 900 €" where a form begins with a comma; the
        // second replace closes that gap.
        const message = `${row[at]} ${form.replace("#", String(sum))}`.replace(" ,", ",");
        // own tells that the price was taken from the message and not from the catalogue. The
        // divided amounts differ from the firm's 9.50 and 18.50, so a price that came from there
        // would be noticed.
        expect([message, one(data, message)]).toMatchObject([
          message,
          { price, own: true, noQty: false, also: "" },
        ]);
      }
      // The plain form ", # €" occurs in both roles: "Laminat 20 m², 900 €" means 45 each, and
      // "Laminat 20 m², 45 €" means 45 as well. The size of the amount has to decide.
      expect(one(data, `${row[at]}, ${price} €`)).toMatchObject({ price, own: true, also: "" });
    }
  });

  test.each<[message: string, price: number | null, also: string]>([
    // It may be either, or what may be spent.
    ["Laminat, 12 m², 80.-", 80, "80.-"],
    ["2 Stunden Gartenarbeit, 110 €", 55, "110 €"],
    ["12 Rollläden, 1200 €", null, "1200 €"],
    ["3 Stk Türen, 450 €", 150, "450 €"],
    ["Laminat 20 m², max. 900 €", 18.5, "max. 900 €"],
    ["Laminat 20 m², Budget 900 €", 18.5, "Budget 900 €"],
    // Pieces that somebody counts, and a work that nobody measures
    ["3 Türen für 900 €", 300, ""],
    ["12 Steckdosen, 45 €", 45, ""],
    ["24 Fenster putzen, 180 €", 7.5, ""],
    ["Wände streichen für 480 €", 480, ""],
    // A work that nobody knows
    ["Kunstharzboden 40 m², 60 €", null, "60 €"],
    ["200 Schrauben, 30 €", null, "30 €"],
    ["300 Fliesen, 600 €", null, "600 €"],
    ["60 Dachziegel 180 €", null, "180 €"],
  ])("is shown where that isn't sure: %s", (message, price, also) => {
    // Where an amount could mean two things, it stays in also even if a price was derived from it:
    // 110 € for 2 hours gives 55, and the 110 € are still shown. A limit or budget changes no
    // price, so the firm's 18.50 remains.
    expect(one(firm(), message)).toMatchObject({ price, also });
  });

  // Pairs of rows show where the decision tips: for a hedge of 40 m, 280 € is divided to 7, but 9
  // € stays the price of one metre. For ten sacks, 120 € gives 12 each, while 14 € is already the
  // price of one.
  test.each([
    ["Hecke schneiden 40 m, 280 €", 7],
    ["Tailler la haie 40 m, 280 €", 7],
    ["Prerja e gardhit 40 m, 280 €", 7],
    ["Hecke schneiden 40 m, 9 €", 9],
    ["Kabel verlegen 60 m, 300 €", 5],
    ["Rasen mähen 300 m² für 45 €", 0.15],
    ["Tapete entfernen 50 m² 250 €", 5],
    ["Büro reinigen 150 m², 90 €", 0.6],
    ["Zaun 30 m, 60 €", 60],
    ["Muret 120 m2 1200 euro", 10],
    ["12 Steckdosen 540 €", 45],
    ["25 m² Wandfliesen zu 1.200 € gesamt", 48],
    ["25 m² de carrelage à 1200 € au total", 48],
    ["3 Türen à 450 € komplett", 450],
    ["12 Stk Steckdosen setzen, 360 €", 30],
    ["10 Säcke Putz 120 €", 12],
    ["10 Säcke Putz, 14 €", 14],
  ])("is held against what that work costs: %s", (message, price) => {
    const data = firm();
    // Without the firm's own prices the amounts have to be judged by what is known about such
    // works in general. also stays empty, so here the decision counts as sure.
    data.catalog = [];
    expect(one(data, message)).toMatchObject({ price, also: "" });
  });

  test.each([
    ["WC montieren und Dusche einbauen, zusammen 2400 €", "zusammen 2400 €"],
    ["20 m² Laminat und eine Tür für insgesamt 1200 €", "für insgesamt 1200 €"],
    ["Poser un WC et installer une douche, en tout 2400 €", "en tout 2400 €"],
    ["Montimi i një dere dhe një dritareje, gjithsej 900 €", "gjithsej 900 €"],
    ["Tür einbauen und Fenster einbauen, alles für 900 €", "alles für 900 €"],
    ["Laminat 20 m² und Wände streichen 40 m² für 1200 €", "für 1200 €"],
    ["Laminat 20 m². Wände streichen 40 m². Zusammen 1200 €.", "Zusammen 1200 €"],
    ["Stratifié 20 m²\nPeindre les murs 40 m²\nTotal : 1200 €", "Total 1200 €"],
    ["Laminat 20 m²\nWände streichen 40 m²\nGesamtsumme: 1.200,00 €", "Gesamtsumme 1.200,00 €"],
    ["Laminat 20 m2 dhe lyej muret 40 m2, gjithsej 1200 euro", "gjithsej 1200 euro"],
  ])("is that of all works before it: %s", (message, also) => {
    const { items } = read(firm(), message);
    // A common sum can't be split between two works, so neither gets it as its own price. It is
    // kept in words on the last position. As the array's length is compared too, a line like
    // "Total : 1200 €" must not become a third position.
    expect(items).toMatchObject([
      { own: false, also: "" },
      { own: false, also },
    ]);
  });
});

// After the message comes one expected price for each position, in order. A price per visit gives
// null, a tax rate is skipped, and in the last row the line totals of 540 and 160 and their sum of
// 700 must not displace 45 and 20.
test.each<[message: string, ...prices: (number | null)[]]>([
  ["Rasen mähen 300 m², 45 € pro Mal", null],
  ["Tonte de gazon 300 m² pour 60 CHF par passage", null],
  ["3 Türen lackieren, 120 € pro Tür", 120],
  ["3 Bäume fällen, 250 € pro Baum", 250],
  ["3 Türen lackieren, 120 €/Tür zzgl. 19 % MwSt. Decke streichen, 600 Fr. pauschal", 120, 600],
  ["Fenster putzen 14 Stück pro Durchgang 120 CHF", null],
  ["Laminat 20 m², Preis pro m²: 25 €", 25],
  ["20 m² Laminat, Quadratmeterpreis 25 €. 4 Heizkörper, Stückpreis: 400 €", 25, 400],
  ["4 radiateurs, prix unitaire : 400 CHF", 400],
  ["4 dritare, çmimi për njësi 400 €", 400],
  ["2 portes à raboter (40 € la porte)", 40],
  ["6 Stunden Gartenarbeit, 45 € die Stunde", 45],
  ["Parkett schleifen 32 m², neue Fliesen 9 m². Preisvorstellung fürs Schleifen 28 €/m²", 28, null],
  ["6 dritare edhe 2 dyer te brendshme. Per dritare 220 euro copa", 220, null],
  ["Türen 3 x 450.-, Parkett 89.90/m2, 32 m2", 450, 89.9],
  ["1.) Parkett 12 m² 45,- €\n2.) 3 Türen je 450.- CHF", 45, 450],
  ["Parkett 12 m² 45 €/m² = 540,00 €\nLaminat 8 m² à 20 € = 160 €\nSumme netto 700,00 €", 45, 20],
])("what is paid for something else is no price of one: %s", (message, ...prices) => {
  const data = firm();
  // With an empty catalogue, null really means that no price was read; otherwise the firm's own
  // could fill the gap unnoticed.
  data.catalog = [];
  const { items } = read(data, message);
  expect(items.map(({ price }) => price)).toEqual(prices);
  // No sum and no number of a list is left in the words. What a visit costs is shown beside them.
  const visit = /^(?:\d+ \S+ (?:pro|par) \p{L}+|pro \p{L}+ \d+ \S+)$/u;
  // An also such as "45 € pro Mal" is removed as a whole before the check, since its number is
  // meant to be seen. A digit anywhere else means that a price, a sum or a list number slipped
  // into the words. The ² of m² is no digit to \d.
  expect(items.map(({ text, also }) => text + also.replace(visit, "")).join("")).not.toMatch(/\d/);
});

// The amount stands in a line with a work of its own, so it must not be taken as the price of the
// 12 m² above it.
test("what is done for a lump sum has its own position", () => {
  const { items } = read(firm(), "Carrelage 12 m²\nForfait dépose CHF 450.-");
  expect(items).toMatchObject([{ qty: 12 }, { price: 450, unit: "pauschal" }]);
});

test.each([
  ["Büro reinigen 80 m², 2x pro Woche", "2x pro Woche"],
  ["Gartenpflege, monatlich 4 Stunden", "monatlich"],
  ["Büro reinigen 80 m², 14 Einsätze", "14 Einsätze"],
  [
    "tonte toutes les deux semaines d'avril à octobre, 300 m2",
    "toutes les deux semaines d'avril à octobre",
  ],
  ["Pastrim zyre 200 m2 të hënën dhe të premten", "të hënën dhe të premten"],
  ["Gerüst 6 Wochen, 120 m²", "6 Wochen"],
  ["Bautrockner mieten. Wir brauchen ihn zwei Wochen.", "zwei Wochen"],
  ["5 Sträucher schneiden", "5 Sträucher"],
  // Where it is, is no time.
  ["2 Steckdosen an der Wand montieren", ""],
  ["5 vannes sur les radiateurs", ""],
])("how often, how long and how many stands beside the service: %s", (message, also) => {
  // The quantity that is charged must be told from the rest: in "monatlich 4 Stunden" the hours
  // are the quantity and "monatlich" is left to say, and the scaffold's 120 m² don't hide its 6
  // weeks.
  expect(unsaid(one(firm(), message))).toBe(also);
});

test("who goes back to the customer's own words isn't asked about them", () => {
  const data = firm();
  const position = one(data, "Büro reinigen 80 m², 2x pro Woche");
  // The name of the chosen service says nothing about twice a week, so the rhythm must stay open
  // for the document.
  choose(data, position, { c: serviceOf(data, "Laminat verlegen").id }, "de");
  expect(unsaid(position)).toBe("2x pro Woche");
  // His own words take the rhythm into the name. Asking about it as well would repeat what the
  // position already says.
  choose(data, position, { free: 1 }, "de");
  expect([position.name, unsaid(position)]).toEqual(["Büro reinigen, 2x pro Woche", ""]);
});

test("a doubtful service is asked about until somebody chooses one", () => {
  const data = firm({ id: "de" });
  const message = "Trennwand mit Tür 9 m², dahinter Dämmung. 4 Türen kürzen";
  const { items } = read(data, message);
  const [customer] = data.customers as [Customer];
  // Drafts anew on each call, so the questions follow the state of the items at that moment. The
  // part before the first "\n- " is dropped, and the last entry drags the quoted message along,
  // which is why the tests look at the first entries alone.
  const questions = () =>
    draft(data, { type: "angebot", customer, items, message, by: "" }).notes.split("\n- ").slice(1);
  // His own words leave nothing out.
  expect(items.map(({ isUnsure }) => isUnsure)).toEqual([true, false]);
  // One position can raise two questions: which service is meant, and what to do with the
  // insulation that the service doesn't cover.
  expect(questions().slice(0, 2)).toEqual([
    "Leistung für „Trennwand mit Tür“?",
    "Auch gewünscht: „dahinter Dämmung“?",
  ]);
  // The choice settles the first question but not the second, which moves up to its place.
  choose(data, items[0] as Position, { c: serviceOf(data, "Ständerwand Trockenbau").id }, "de");
  expect(questions()[0]).toBe("Auch gewünscht: „dahinter Dämmung“?");
});

test("a lump sum that only a doubtful service tells of is asked about", () => {
  const data = firm({ id: "de" });
  const { items } = read(data, "Die Wartung der Gastherme wäre auch wieder fällig");
  const [position] = items as [Position];
  // The unit comes from a service that is itself in doubt, so noQty stays true and the quantity
  // counts as open. After the choice below the lump sum is certain and needs none.
  expect(position).toMatchObject({ useLib: false, unit: "pauschal", noQty: true });
  choose(data, position, { lib: "Heizungsinstallation" }, "de");
  expect(position.noQty).toBe(false);
});

test("what another computer of the firm chose is used at once", () => {
  const data = firm();
  // Stores any choice first so that the list exists. Without it the assignment below would fill a
  // new object that the settings don't hold, and the second reading would find nothing.
  remember(data, "anderes", { free: 1 });
  const { key } = one(data, "24 m² Mosaik");
  // The exchange changes the list in place.
  Object.assign(data.settings.ruvoLearn ?? {}, { [key]: { lib: "Parkett verlegen", at: 1 } });
  // The list is still the same object with new content. A reading that took the identical object
  // for unchanged would miss the choice.
  expect(one(data, "24 m² Mosaik")).toMatchObject({ useLib: true, name: "Parkett verlegen" });
});

test("the firm remembers its 400 latest choices", () => {
  const data = firm();
  // The last argument is the time of the choice, here 0 to 399, so it is certain which entry is
  // the oldest.
  for (let i = 0; i < 400; i++) remember(data, `wort${i}`, { free: 1 }, i);
  // A new choice for a known word replaces the entry and renews its time. That makes wort1 the
  // oldest, and it is the one that gives way when "neu" would be number 401.
  remember(data, "wort0", { lib: "Treppe" }, 1000);
  remember(data, "neu", { free: 1 }, 1001);
  remember(data, "", { free: 1 }, 1002);
  const learned = data.settings.ruvoLearn ?? {};
  expect(Object.keys(learned)).toHaveLength(400);
  expect(learned).toMatchObject({ wort0: { lib: "Treppe", at: 1000 }, neu: { free: 1 } });
  expect(learned).not.toHaveProperty("wort1");
});

// ---- The document ----

test("a draft holds the chosen positions and asks for what is missing", () => {
  const data = firm({ id: "fr", lastName: "Perrin", lang: "fr" });
  const [perrin] = data.customers as [Customer];
  const message = "Laminat verlegen\nMosaik 5 m²\nme shtru parket\n3 Fenster\n2 Türen";
  const { items } = read(data, message);
  // The skipped places are laminate and parquet, which are left as they were read: neither has a
  // quantity, and parquet has no price.
  const [, mosaic, , windows, doors] = items as [Position, Position, Position, Position, Position];
  nameIn("fr", items);
  // These three changes stand for what somebody may enter: a position switched off and one with
  // quantity 0 are left out of the document, while -5 becomes quantity 1.
  windows.on = false;
  doors.qty = 0;
  mosaic.qty = -5;

  const doc = draft(data, { type: "angebot", customer: perrin, items, message, by: "Maren" });
  // draft stores the document in the data itself and returns that same one, so the caller has
  // nothing to add.
  expect(data.docs).toEqual([doc]);
  expect(doc).toMatchObject({
    type: "angebot",
    status: "entwurf",
    number: "",
    lang: "fr",
    customerId: "fr",
    cust: { lastName: "Perrin" },
    history: [{ ev: "created", by: "Maren", info: "Ruvo" }],
  });
  // Missing figures are filled with quantity 1 and price 0 so that the document can be calculated;
  // the notes tell which of them are still to be settled.
  expect(doc.items.map(({ name, qty, unit, price }) => [name, qty, unit, price])).toEqual([
    ["Pose de sol stratifié", 1, "m²", serviceOf(data, "Laminat verlegen").price],
    ["Pose de mosaïque", 1, "m²", 0],
    ["Pose de parquet", 1, "m²", 0],
  ]);
  // Questions about quantities come before those about prices, in the order of the positions. The
  // laminate has a price in the catalogue and isn't asked about one. The customer's message
  // follows unchanged below the line.
  expect(doc.notes.split("\n").slice(1)).toEqual([
    "Zu klären:",
    "- Menge für „Pose de sol stratifié“?",
    "- Menge für „Pose de parquet“?",
    "- Preis für „Pose de mosaïque“?",
    "- Preis für „Pose de parquet“?",
    "---",
    ...message.split("\n"),
  ]);
});

test("another reading keeps what was corrected, where the message says the same as before", () => {
  const data = firm();
  const letter = "- 24 m² Wandfliesen\n- 18 m Silikonfugen\n- 3 Türen lackieren\n- 20 m² Laminat";
  const before = read(data, letter).items;
  const [tiles, joints, doors, laminate] = before as [Position, Position, Position, Position];
  // Corrections of every kind are set by hand: figures, a position switched off, a changed
  // quantity and, below, a chosen service.
  Object.assign(tiles, { qty: 30, price: 61.5, own: true });
  Object.assign(joints, { on: false, qty: 20 });
  Object.assign(doors, { qty: 4 });
  choose(data, laminate, { free: 1 }, "de");
  // In the new letter the joints are shorter, the doors are gone and the sockets are new, while
  // tiles and laminate read as before.
  const now = read(
    data,
    `${letter.replace("18 m", "16 m").replace("- 3 Türen lackieren\n", "")}\n- 3 Steckdosen`,
  ).items;
  // Writes the corrections into the new positions and returns the corrected ones that found no
  // place there, so that the user can be told. It therefore has to run before the new positions
  // are looked at.
  expect(keepCorrections(before, now)).toEqual([doors]);
  // A corrected figure lasts as long as the letter's own figure is the same. The tiles still say
  // 24, so the 30 stays; the joints went from 18 to 16, so the 20 gives way, though the switch
  // stays off.
  expect(now).toMatchObject([
    { qty: 30, price: 61.5, own: true },
    // The customer himself has another length now.
    { on: false, qty: 16 },
    { c: null, useLib: false, name: laminate.text },
    { qty: 3, on: true },
  ]);
  // All rows have vanished here, but none was corrected, so there is no loss to report.
  expect(keepCorrections(read(data, letter).items, [])).toEqual([]);
});

test("a choice that is remembered takes no figure back, and each of several alike rows keeps its own", () => {
  const data = firm();
  const letter = "24 m² Wandfliesen\nSteckdose setzen\n20 m² Laminat\n35 m² Laminat";
  const before = read(data, letter).items;
  const [tiles, socket, small, large] = before as [Position, Position, Position, Position];
  for (const [position, choice] of [
    [tiles, { c: serviceOf(data, "Fliesen abschlagen").id }],
    [socket, { free: 1 }],
  ] as const) {
    // The choice is made and also remembered, so the next reading arrives at the same service by
    // itself. The figures typed afterwards must still be carried over, although the choice no
    // longer differs.
    choose(data, position, choice, "de");
    remember(data, position.key, choice);
  }
  Object.assign(tiles, { price: 61.5, own: true });
  Object.assign(socket, { qty: 5, noQty: false });
  // Both laminate rows have the same words and differ in their size alone, and their corrections
  // contradict each other.
  Object.assign(small, { on: false });
  Object.assign(large, { price: 30, own: true });
  const now = read(data, letter.replace("20 m² Laminat\n", "")).items;
  // The row of 20 m² is gone, and its switch must not pass to the remaining one. That one is told
  // by its 35 m² and keeps its price of 30.
  expect(keepCorrections(before, now)).toEqual([small]);
  expect(now).toMatchObject([
    { name: "Fliesen abschlagen", price: 61.5, isUnsure: false },
    { c: null, qty: 5, noQty: false },
    { on: true, qty: 35, price: 30 },
  ]);
});

test("another letter is no change of the one before, however alike they are", () => {
  const data = firm({ id: "kiefer", firstName: "Thomas", lastName: "Kiefer" });
  // Compares whole readings and not the raw texts, so the sender and the works count as well as
  // the wording.
  const isSame = (before: string, now: string) =>
    isSameLetter(data, read(data, before), read(data, now));
  const work = "Guten Tag,\nwir bitten um ein Angebot für 24 m² Wandfliesen und 10 m² Laminat.";
  const letter = `${work}\nAnna Huber, anna@huber.example`;
  // Each edit leaves something that still points to the sender: with another surname the mail
  // address stays, and with another address the name does.
  for (const edited of [
    letter.replace("24", "30"),
    letter.replace("Huber,", "Hubert,"),
    letter.replace("anna@", "a@"),
    `${letter}, 77652 Lahr`,
  ])
    expect([edited, isSame(letter, edited)]).toEqual([edited, true]);
  // A letter without a sender may gain one later, because nothing in the first contradicts it.
  expect(isSame(work, letter)).toBe(true);
  expect(isSame("3 Std Regie", "5 Std Regie und Anfahrt")).toBe(true);

  // The wording is nearly the same, as with a copied template, but another person signs. The next
  // comparison sets a customer the firm knows against one it doesn't.
  const vogt = `${work.replace("24", "30")}\nPeter Vogt`;
  expect(isSame(letter, vogt)).toBe(false);
  expect(isSame(`${work}\nThomas Kiefer`, vogt)).toBe(false);
  // A web form repeats its labels and here even the work, so name and address must outweigh all
  // that is alike.
  const form = (name: string) => `Name: ${name}\nE-Mail: ${name}@mail.example\nLeistung: 3 Türen`;
  expect(isSame(form("huber"), form("vogt"))).toBe(false);
  // The reverse case: the same person signs, but asks for something else altogether, so the name
  // alone doesn't make it the same letter.
  expect(isSame(letter, "Guten Tag,\nan der Treppe fehlt ein Geländer.\nAnna Huber")).toBe(false);
});
