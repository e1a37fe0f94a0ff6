// Telephone numbers as people write them.

/** In "+49 (0)40 555" the zero is only for those who call from within the country. */
const INNER_ZERO = /\(\s*0\s*\)/g;

/** What is dialled, as a link. */
export function callLink(number: string): string {
  const isInternational = /^\s*(\+|00)/.test(number);
  const dialled = isInternational ? number.replace(INNER_ZERO, "") : number;
  return `tel:${dialled.replace(/[^\d+]/g, "")}`;
}

/** To compare: "+49 (0)40 555" ends like "040 555" without its zero. */
export function digitsOf(text: string): string {
  return text.replace(INNER_ZERO, "").replace(/\D/g, "");
}
