// Requests for a new offer or invoice, and messages of customers.

import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { ask, open } from "./firm.ts";

test("a request for an offer is handed on as it was written; blanks ask nothing", () => {
  open("de");
  const message = "Schreib ein Angebot: 30 m² Flisen";
  expect(ask(message)?.message).toBe(message);
  const long = `Erstelle ein Angebot:${"\n12 m² Wandfliesen verlegen".repeat(120)}\n3 Türen`;
  expect(ask(long)?.message).toBe(long);
  const without = "Erstelle ein Angebot für 20 m² Laminat ohne Kiefer";
  expect(ask(without)?.message).toBe(without);
  expect(ask(" \n ")).toBeNull();
  const wanted =
    "Erstelle ein Angebot für Kiefer, ich muss ihm 30 m² Fliesen verlegen, weil sie fehlen";
  expect(ask(wanted)?.message).toBe(wanted);
  expect(ask("crée une facture pour Roth, 2 heures d'aide")?.message).toContain("Roth");
  expect(ask("Offerte für 25 m² Plättli machen")?.message).toContain("25 m²");
  expect(ask("Wie viele Angebote machen wir im Monat?")?.message).toBeUndefined();
  expect(ask("beje nje oferte per 20 m2 pllaka")?.message).toContain("20 m2");
  expect(ask("Rechnung für Roth stellen")?.message).toContain("Roth");
});

test("whoever orders an invoice gets one", () => {
  open("de");
  expect(ask("mach eine rechnung für Katrin Seger über 20 m² Laminat")?.type).toBe("rechnung");
  expect(ask("crée une facture pour Roth, 2 heures d'aide")?.type).toBe("rechnung");
  expect(ask("boma ni fature per Katrin Seger 20 m2 laminat")?.type).toBe("rechnung");
  expect(ask("Hallo Ruvo, mach bitte eine Rechnung für Seger")?.type).toBe("rechnung");
  expect(ask("Schreib ein Angebot: 30 m² Fliesen")?.type).toBeUndefined();
});

test.each(["de", "fr", "sq"] as const)(
  "a customer's message that is pasted where questions are asked becomes a draft: %s",
  (lang) => {
    open(lang);
    const folder = "../../../core/assistant/message/samples";
    const samples = readFileSync(new URL(`${folder}/${lang}.txt`, import.meta.url), "utf8")
      .split("\n=====\n")
      .map((sample) => sample.replace(/^→ .*$/gm, "").trim())
      .filter((sample) => sample.length > 200);
    expect(samples.length).toBeGreaterThan(5);
    expect(samples.filter((sample) => ask(sample)?.message !== sample)).toEqual([]);
  },
);

test("a question stays one, however politely it is asked; a long message is handed on whole", () => {
  open("de");
  for (const question of [
    "Guten Morgen, können Sie mir bitte sagen, was wir für Wände streichen und Laminat verlegen verlangen? Vielen Dank",
    "Hallo, was kosten 20 m² Laminat? Danke",
    "Ich brauche morgen zwei Mann in Haus C zum Fliesen verlegen und einen zum Streichen, wer ist frei?",
    "Bonjour,\nqui travaille demain au logement 7 ?\nMerci",
    "Tung, sa kushton me ngjyros muret edhe plafonin? Flm",
  ])
    expect([question, ask(question)?.message]).toEqual([question, undefined]);
  const long = `Guten Tag,\n${"- 20 m² Laminat verlegen\n".repeat(100)}Gruß, Nina Vogt`;
  expect(ask(long)?.message).toBe(long);
});
