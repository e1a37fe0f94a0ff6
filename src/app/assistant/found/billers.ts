// Whose bills are meant where nobody is named: "Ist die Telefonrechnung bezahlt?", "Was kostet uns das Tanken?"

import { limitsIn } from "../../../core/assistant/questions/limit.ts";
import { alike } from "../../../core/assistant/questions/names.ts";
import { isAsked } from "../../../core/assistant/questions/spelling.ts";
import { matchesAny, readings, stems, words } from "../../../core/assistant/words/text.ts";
import { joined } from "../../../core/base/text.ts";
import type { Bill } from "../../../core/bills/bill.ts";
import { tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";

const LEAST = 4;
const COMPOUND_LEAST = 7;

/** Bills name them in one way only. */
const ALIKE = [
  "tank, getankt, vertankt, sprit, diesel, benzin, treibstoff, carburant, essence, gasoil, naft, karburant",
  "telefon, mobilfunk, handy, natel, telephone, mobile",
  "werkstatt, autohaus, garage, garazh, autoservis",
  "=lager, entrepot, =depot, =depo, depoj, magazin",
].map(stems);

/** The one who sends bills for what the question names; nobody when these are several. */
export function supplierFor(question: string): string | null {
  return supplierOfKind(question) ?? onlyOne((firm().bills ?? []).filter(isFor(question)));
}

export const supplierOfKind = (question: string) =>
  onlyOne((firm().bills ?? []).filter(isOfKind(question)));

/** Who rents out the "Werkstatt", and the one who repairs cars: a few of whom the question may speak. */
export function suppliersFor(question: string): readonly string[] {
  const bills = firm().bills ?? [];
  const namesOf = (own: readonly Bill[]) => [...new Set(own.map(({ supplier }) => supplier))];
  const [isKind, isMeant] = [isOfKind(question), isFor(question)];
  const named = namesOf(bills.filter((bill) => isKind(bill) || isMeant(bill)));
  return named.length <= MOST ? named : [];
}
const MOST = 3;

function onlyOne(bills: readonly Bill[]): string | null {
  const [only, ...others] = new Set(bills.map(({ supplier }) => supplier));
  return others.length === 0 && only ? only : null;
}

/** "Sigurime" are those of "Sigurimi". */
const ENDING = /(?<=\w{6})[ei]$/;

/** Telephone, rent or insurance. */
function isOfKind(question: string) {
  const read = readings(question);
  const names = (cat: string) =>
    words(`${cat} ${tWord(cat)}`)
      .filter((word) => word.length >= LEAST)
      .map((word) => word.replace(ENDING, ""));
  return ({ cat }: Bill) => cat !== "" && matchesAny(read, names(cat));
}

/** What the bill tells of itself. What customers were billed for is not what the firm pays. */
function isFor(question: string) {
  const billed = new Set(firm().docs.flatMap(({ subject }) => words(subject)));
  // "Seit mehr als sechs Wochen" names none of "sechs Karten".
  const plain = limitsIn(question).reduce((text, { said }) => text.replace(said, " "), question);
  const said = words(plain).filter(
    (word) => word.length >= LEAST && !isAsked(word) && !billed.has(word),
  );
  const groups = ALIKE.filter((names) => matchesAny(readings(question), names));
  return ({ subject, supplier }: Bill) => {
    const about = `${subject} ${supplier}`;
    return (
      groups.some((names) => matchesAny(readings(about), names)) ||
      words(about).some((word) => said.some((own) => isSame(own, word)))
    );
  };
}

/** "Haftpflicht" and "Betriebshaftpflicht", but not "Konto" and "Kontor". */
const isSame = (own: string, word: string) =>
  own === word || (own.length >= COMPOUND_LEAST && word.endsWith(own));

/** All by which a question may have meant him. */
export function namesOfSupplier(name: string): string {
  const own = (firm().bills ?? []).filter(({ supplier }) => supplier === name);
  const kinds = own.flatMap(({ cat, subject }) => [cat, tWord(cat), subject]);
  const names = joined(" ", name, ...new Set(kinds));
  return joined(" ", names, alike(names, ALIKE));
}
