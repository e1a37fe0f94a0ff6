/**
 * Strips blanks and raises case before both checking and printing, so either accepts an IBAN
 * however it was typed.
 */
export function ibanClean(value: unknown): string {
  return String(value ?? "")
    .replace(/\s+/g, "")
    .toUpperCase();
}

export function ibanValid(value: unknown): boolean {
  const iban = ibanClean(value);
  if (!/^[A-Z]{2}\d{2}[A-Z0-9]{10,30}$/.test(iban)) return false;
  if (iban.startsWith("DE") && iban.length !== 22) return false;
  let remainder = 0;
  for (const sign of iban.slice(4) + iban.slice(0, 4)) {
    // A letter counts as two digits, D as 13; reducing at each digit keeps the remainder below 97.
    for (const digit of String(Number.parseInt(sign, 36))) {
      remainder = (remainder * 10 + Number(digit)) % 97;
    }
  }
  return remainder === 1;
}

export function fmtIban(value: unknown): string {
  return ibanClean(value).replace(/(.{4})(?=.)/g, "$1 ");
}
