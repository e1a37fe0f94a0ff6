// What other parts of the program bring into the list of invoices. Until a part is there, what it would do is not
// offered.

export interface Joins {
  /** Reads a bank file and takes its payments over; `then` follows when there were any. */
  readBankFile(then: () => unknown): unknown;
  /** Asks for a period and writes the bookings for the tax advisor. */
  exportDatev(): unknown;
}

export const joins: Partial<Joins> = {};

export function join(parts: Partial<Joins>): void {
  Object.assign(joins, parts);
}
