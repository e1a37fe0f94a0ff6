// What a down payment's position says, in the language of its invoice.

import { fmtNum } from "../base/money.ts";
import * as region from "../base/region.ts";
import type { DocLang } from "../data/settings.ts";
import type { DownPayment, Item } from "./doc.ts";
import { tr } from "./doclang/index.ts";

const KINDS = { abschlag: "Abschlag", anzahlung: "Anzahlung" } as const;

/** `rate` is that of the position's tax, where the others have another. */
export function partWords(
  { n, kind, mode, value }: DownPayment,
  offer: string,
  rate: number | undefined,
  lang: DocLang,
): Pick<Item, "name" | "desc" | "unit"> {
  const say = (german: string) => (lang === "fr" ? tr(german, lang) : german);
  const part = mode === "pct" ? `${fmtNum(value, 2)} % der Auftragssumme` : "Teilbetrag";
  const tax = region.code() === "CH" ? "MWST" : "USt.";
  const share = rate === undefined ? "" : ` (${say(`Anteil ${fmtNum(rate, 1)} % ${tax}`)})`;
  return {
    name: say(`${n}. ${KINDS[kind]}`),
    desc: say(`${part} laut Angebot ${offer}`) + share,
    unit: say("pauschal"),
  };
}
