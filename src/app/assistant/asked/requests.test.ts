// Requests for a new offer or invoice.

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
