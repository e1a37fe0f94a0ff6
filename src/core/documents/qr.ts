// QR symbols, and the payment code that banking apps in the euro area read from invoices ("GiroCode").

import { encode as encodeBytes } from "uqr";
import { ibanClean } from "../base/iban.ts";
import type { QrMatrix } from "./page.ts";

export type EccLevel = "L" | "M" | "Q" | "H";

/**
 * The symbol without its quiet zone, in the smallest version from `minVersion` on.
 * Throws when the text is too long for the largest one.
 */
export function encode(text: string, level: EccLevel, minVersion = 1): QrMatrix {
  const bytes = Array.from(new TextEncoder().encode(text));
  const { size, data } = encodeBytes(bytes, { ecc: level, border: 0, minVersion });
  return { size, mod: data };
}

export interface EpcPayment {
  name?: string;
  iban?: string;
  bic?: string;
  amountCents: number;
  text?: string;
}

/** A SEPA credit transfer after EPC069-12. Each line has its fixed place, so empty ones stay. */
export function epc({ name, iban, bic, amountCents, text }: EpcPayment): string {
  return [
    "BCD",
    "002",
    "1",
    "SCT",
    ibanClean(bic),
    line(name, 70),
    ibanClean(iban),
    `EUR${(amountCents / 100).toFixed(2)}`,
    "",
    "",
    line(text, 140),
  ].join("\n");
}

/** A line break inside would move account and amount to the wrong lines. */
function line(value: string | undefined, length: number): string {
  const characters = Array.from((value ?? "").replace(/[\r\n]+/g, " "));
  return characters.slice(0, length).join("");
}
