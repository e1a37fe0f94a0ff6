// Tables for spreadsheets. Whoever exports one goes through here: texts come from customers, suppliers and phones.

import { fmtDate, type ISODate } from "./dates.ts";
import { type Cents, decimalMark } from "./money.ts";
import * as region from "./region.ts";

type Cell = string | number | null | undefined;

const BOM = "\ufeff";
/** A spreadsheet takes these for the beginning of a formula, and a formula can reach out of the file. */
const RUNS = /^[=+\-@\t\r\n]/;
const NUMBER = /^-?\d+([.,]\d+)?$/;

export function csv(header: readonly string[], rows: readonly (readonly Cell[])[]): string {
  const lines = [header, ...rows.map((row) => row.map(cellText))];
  return BOM + lines.map((cells) => cells.map(quoted).join(";")).join("\r\n");
}

function cellText(cell: Cell): string {
  const text = String(cell ?? "");
  return RUNS.test(text) && !NUMBER.test(text) ? `'${text}` : text;
}

function quoted(text: string): string {
  return /[;"\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text;
}

/** An amount that spreadsheets of the firm's country can add up. */
export function csvAmount(amount: Cents): string {
  return (amount / 100).toFixed(2).replace(".", decimalMark());
}

/** As the firm's letters write it. */
export function csvDate(date: ISODate | undefined): string {
  return csvDates(fmtDate(date));
}

/** Also a period. */
export function csvDates(dates: string): string {
  return region.code() === "FR" ? dates.replaceAll(".", "/") : dates;
}
