// Amounts below zero: programs write the minus in front of an amount or behind it, as a hyphen or as a dash.

const FIGURE = String.raw`(?:\d{1,3}(?:[ '.,]\d{3})+|\d+)[.,]\d\d(?![.,]?\d| ?%)`;
const SIGN = String.raw`(?:[€$£]|\b(?:EUR|CHF|USD|GBP|S?Frs?\b\.?))`;
const MINUS = "[-\u2212–—]";

const BEFORE = new RegExp(
  `(?:${[
    // "−119,00", "-€119,00"
    String.raw`(?<!\S)${MINUS}(?! )`,
    // "– 119,00" in a cell of its own
    String.raw`(?<=(?:^|\t) ?)${MINUS} (?=(?:${SIGN} ?)?${FIGURE}(?: ?${SIGN})?(?:\t|$))`,
    // "Total: - 119,00", "Total EUR - 119,00"
    String.raw`(?<=(?::|(?<!\d ?)${SIGN}) ?)${MINUS} ?`,
  ].join("|")})(${SIGN} ?)?(?=${FIGURE})`,
  "g",
);
/** "119,00-", "119,00 €-", but not "119,00- 2 %" */
const BEHIND = new RegExp(
  String.raw`(?<![\d.,'-])(${FIGURE}(?: ?${SIGN})?)${MINUS}(?=$|\s(?! ?\d+(?:[.,]\d+)? ?%)|${SIGN})`,
  "g",
);
const DASHED = new RegExp(`[a-z)] ${MINUS} (?:${SIGN} ?)?${FIGURE}`, "i");

/** Writes them as "-119,00", and "Fr.600.00" with a blank. */
export function signed(row: string): string {
  const spaced = row.replace(/(?<=\bS?Frs?\.)(?=-?\d)/g, " ");
  return /[-\u2212–—]/.test(spaced)
    ? spaced.replace(BEFORE, (_, sign = "") => `${sign}-`).replace(BEHIND, "-$1")
    : spaced;
}

/** Some programs write the amounts of a credit note below zero. */
export function unsigned(row: string): string {
  return signed(row).replace(/(?<![^\s€$£])-(?=\d)/g, "");
}

/** "Total – 119,00": a minus, or a dash between the two. */
export function isDashed(row: string): boolean {
  return DASHED.test(row);
}
