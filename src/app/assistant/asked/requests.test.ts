// Requests for a new offer or invoice, and messages of customers.

import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { ask, isSent, open } from "./firm.ts";

// The answer's message holds the text to draft from, so comparing it with toBe proves that nothing
// was trimmed, reworded or cut.
test("a request for an offer is handed on as it was written; blanks ask nothing", () => {
  open("de");
  const message = "Schreib ein Angebot: 30 m² Flisen";
  expect(ask(message)?.message).toBe(message);
  // One heading, 120 equal lines of 27 characters and a last line make 3269 characters. The
  // closing "3 Türen" would be the first thing lost if long orders were shortened.
  const long = `Erstelle ein Angebot:${"\n12 m² Wandfliesen verlegen".repeat(120)}\n3 Türen`;
  expect(ask(long)?.message).toBe(long);
  const without = "Erstelle ein Angebot für 20 m² Laminat ohne Kiefer";
  expect(ask(without)?.message).toBe(without);
  // Blank input gives no answer at all, which differs from an answer without a message.
  expect(ask(" \n ")).toBeNull();
  const wanted =
    "Erstelle ein Angebot für Kiefer, ich muss ihm 30 m² Fliesen verlegen, weil sie fehlen";
  expect(ask(wanted)?.message).toBe(wanted);
  expect(ask("crée une facture pour Roth, 2 heures d'aide")?.message).toContain("Roth");
  expect(ask("Offerte für 25 m² Plättli machen")?.message).toContain("25 m²");
  // This holds for a null answer as well as for one without a message: a question that counts
  // offers must start no draft, though it has "Angebote" and "machen" in it.
  expect(ask("Wie viele Angebote machen wir im Monat?")?.message).toBeUndefined();
  expect(ask("beje nje oferte per 20 m2 pllaka")?.message).toContain("20 m2");
  expect(ask("Rechnung für Roth stellen")?.message).toContain("Roth");
  // These ask whether one is able to, or split the verb as in "Leg … an", and still count as
  // orders. The wording stands on both sides of the comparison so that a failure shows which one
  // broke.
  for (const able of [
    "Kannst du ein Angebot für Faller machen?",
    "Peux-tu faire un devis pour Faller ?",
    "A mund të bësh një ofertë për Faller?",
    "a mund të më shkruash një ofertë për Faller",
    "A mund ta bëni një ofertë për Faller?",
    "Leg ein Angebot für Faller an",
    "Prépare-moi un devis pour Faller",
    "Shkruaje një ofertë për Faller",
  ])
    expect([able, ask(able)?.message]).toEqual([able, able]);
});

test("whoever orders an invoice gets one", () => {
  open("de");
  expect(ask("mach eine rechnung für Katrin Seger über 20 m² Laminat")?.type).toBe("rechnung");
  expect(ask("crée une facture pour Roth, 2 heures d'aide")?.type).toBe("rechnung");
  expect(ask("boma ni fature per Katrin Seger 20 m2 laminat")?.type).toBe("rechnung");
  expect(ask("Hallo Ruvo, mach bitte eine Rechnung für Seger")?.type).toBe("rechnung");
  expect(ask("Bereite die Rechnung für Seger vor")?.type).toBe("rechnung");
  expect(ask("Édite une facture pour Seger")?.type).toBe("rechnung");
  expect(ask("Lësho një faturë për Segerin")?.type).toBe("rechnung");
  // An offer carries no type; "rechnung" is the mark that sets an invoice apart.
  expect(ask("Schreib ein Angebot: 30 m² Fliesen")?.type).toBeUndefined();
  // A customer who asks for an invoice orders one too, even with a question mark at the end, as
  // long as the work and its quantity are named.
  for (const letter of [
    "Bitte eine Rechnung für Familie Brandner: 12 m² Wandfliesen, 3 m² Abdichtung",
    "Hallo, schickst du mir bitte noch die Rechnung für die 12 m² Wandfliesen? Gruß Kiefer",
    "Pouvez-vous m'envoyer la facture pour les 12 m² de carrelage mural ? Merci",
    "Tung, ju lutem faturën për 8 orë punë dhe 12 m2 pllaka",
  ])
    expect([letter, ask(letter)?.type]).toEqual([letter, "rechnung"]);
  // Here the word for invoice tells who pays, not what is to be written, so the letter is handed
  // on without a type.
  const payer = "Bitte 12 m² Wandfliesen und 20 m² Laminat verlegen. Rechnung bitte an Frau Roth.";
  // Matching an object fails on null, so the missing type checked next can't come from a missing
  // answer.
  expect(ask(payer)).toMatchObject({ message: payer });
  expect(ask(payer)?.type).toBeUndefined();
});

test("a short order needs no verb; without a quantity of a work it is a search", () => {
  open("de");
  // The noun with a quantity of work is enough. The third value must be undefined, or an offer
  // would have turned into an invoice.
  for (const order of [
    "Angebot für Kiefer, 12 m² Wandfliesen",
    "Angebot Brandner 20 m² Laminat",
    "Offerte an Frau Zumthor, 3 Türen lackieren",
    "Devis pour Kiefer, 20 m² de stratifié",
    "ofertë për Kiefer 20 m2 laminat",
    // It isn't the third one.
    "Angebot 3 Innentüren",
    "Devis 3 portes",
    "Oferta 5 priza",
    "Ich brauche ein Angebot für 40 m² Wandfliesen",
    "Kunde möchte Angebot: 40 m² Wandfliesen",
    "J'ai besoin d'un devis pour 40 m² de carrelage",
    "Më duhet një ofertë për 40 m2 pllaka",
  ])
    expect([order, ask(order)?.message, ask(order)?.type]).toEqual([order, order, undefined]);
  for (const order of [
    "faturë për Brandner, 12 m2 pllaka",
    "rechnung kiefer 20 m² laminat",
    "Rechnung für Kiefer: 5 Stunden Regie vom 12. Oktober",
    "Ich brauche eine Rechnung für Faller über 5 Stunden",
  ])
    expect([order, ask(order)?.type]).toEqual([order, "rechnung"]);
  // Numbers alone don't make an order: 5000 Euro is a sum, 2026 a year and 7 a flat. Even 12 m²
  // stays a search beside "suchen", a question mark, "von Kiefer" or a month, and "das Angebot"
  // means one that exists, where "ein Angebot" above orders a new one.
  for (const search of [
    "Angebot für Kiefer",
    "Angebot für Kiefer über 5000 Euro",
    "Angebot für Kiefer über 12 m² Wandfliesen suchen",
    "Rechnung für 12 m² Wandfliesen?",
    "Rechnung von Kiefer für die 12 m² Wandfliesen",
    "Angebot 20 m² Laminat Kiefer vom September",
    "Rechnung Kiefer 2026",
    "Offerte Wohnung 7",
    "Ich brauche das Angebot für die 20 m² Laminat",
  ])
    expect([search, ask(search)?.message]).toEqual([search, undefined]);
});

test("who complains of a document sees it and orders nothing", () => {
  const { docs } = open("de");
  // The number comes from the firm's own data, so the letters below quote a document that can be
  // found and linked.
  const { id, number } = docs.find(isSent) ?? { id: "", number: "" };
  for (const letter of [
    `In Ihrem Angebot ${number} stehen 40 m² Laminat, wir brauchen 55 m². Können Sie das bitte ändern?`,
    `Dans votre offre ${number} il y a une erreur, il faut 55 m² de stratifié et 12 m² de carrelage. Merci de corriger`,
  ]) {
    const answer = ask(letter);
    // The quantities in a complaint must not start a draft. The link is matched loosely, so
    // further fields beside href do no harm.
    expect([answer?.message, answer?.more]).toMatchObject([
      undefined,
      { href: `#/dokument/${id}` },
    ]);
  }
  // The same number is quoted, but further work is ordered, and that outweighs the link to the old
  // offer.
  const more = `Wir nehmen Ihr Angebot ${number} an. Bitte auch 12 m² Wandfliesen und 20 m² Laminat verlegen.`;
  expect(ask(more)?.message).toBe(more);
  // No number is quoted here, so the document has to be found through the name in the signature.
  const ours =
    "Ihre Rechnung stimmt nicht, es waren nur 18 m² Wandfliesen und nicht 22 m². Gruß Faller";
  expect(ask(ours)?.say).toContain("(Faller");
});

test.each(["de", "fr", "sq"] as const)(
  "a customer's message that is pasted where questions are asked becomes a draft: %s",
  (lang) => {
    open(lang);
    // The path is resolved against this test's own place, not the working directory, and leads to
    // src/core; moving the test breaks it.
    const folder = "../../../core/assistant/message/samples";
    // Samples are parted by a line of five equals signs. Lines that begin with an arrow are notes
    // and are taken out, and texts of 200 characters or fewer are dropped.
    const samples = readFileSync(new URL(`${folder}/${lang}.txt`, import.meta.url), "utf8")
      .split("\n=====\n")
      .map((sample) => sample.replace(/^→ .*$/gm, "").trim())
      .filter((sample) => sample.length > 200);
    // Without at least six samples the next check could pass on an empty list, for instance if the
    // separator no longer matched.
    expect(samples.length).toBeGreaterThan(5);
    // Filtering for the failures prints the whole text of each sample that wasn't handed on
    // unchanged.
    expect(samples.filter((sample) => ask(sample)?.message !== sample)).toEqual([]);
  },
);

test("a question stays one, however politely it is asked; a long message is handed on whole", () => {
  open("de");
  // Greetings, thanks, quantities and verbs of work occur here as they do in orders, yet the
  // sentence asks for a price, a person or advice.
  for (const question of [
    "Guten Morgen, können Sie mir bitte sagen, was wir für Wände streichen und Laminat verlegen verlangen? Vielen Dank",
    "Hallo, was kosten 20 m² Laminat? Danke",
    "Ich brauche morgen zwei Mann in Haus C zum Fliesen verlegen und einen zum Streichen, wer ist frei?",
    "Bonjour,\nqui travaille demain au logement 7 ?\nMerci",
    "Tung, sa kushton me ngjyros muret edhe plafonin? Flm",
    "Was mache ich mit der alten Rechnung?",
    "Klienti e refuzoi ofertën, çka të bëj?",
  ])
    expect([question, ask(question)?.message]).toEqual([question, undefined]);
  // A hundred list lines between greeting and signature, about 2500 characters, with no word for
  // offer or invoice: the listed work alone makes it an order.
  const long = `Guten Tag,\n${"- 20 m² Laminat verlegen\n".repeat(100)}Gruß, Nina Vogt`;
  expect(ask(long)?.message).toBe(long);
});
