// The revenue of two years as bars, and of this year as a line.

import { getLang } from "../base/i18n.ts";
import { type Cents, cur, fmtNum } from "../base/money.ts";
import * as region from "../base/region.ts";
import type { Survey } from "./survey.ts";

const MONTHS_OF_YEAR = 12;

/** Net of the invoices of each month, in this year or the last one. */
export function monthlySums({ recent }: Pick<Survey, "recent">, year: number): Cents[] {
  const sums = Array<number>(MONTHS_OF_YEAR).fill(0);
  const start = `${year}-`;
  for (const { doc, sums: totals } of recent) {
    if (!doc.date.startsWith(start) || !region.hasSameMoney(doc)) continue;
    const month = Number(doc.date.slice(5, 7)) - 1;
    sums[month] = (sums[month] ?? 0) + totals.net;
  }
  return sums as Cents[];
}

// ---- Bars ----

export const HEIGHT = 240;
const INSET = { left: 52, right: 10, top: 14, bottom: 28 } as const;
/** Of a letter beside the chart. */
const LETTER = 6.2;
const PLOT_HEIGHT = HEIGHT - INSET.top - INSET.bottom;
const BAR_WIDTH = 18;
const GAP = 2;
/** Below it the lines would stand at parts of a euro, which their labels don't show. */
const LEAST_TOP = 2000;
const LINES = 4;

export interface Bar {
  month: number;
  value: Cents;
  isThisYear: boolean;
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Chart {
  lines: { y: number; label: string }[];
  /** Where lines begin and end. */
  left: number;
  right: number;
  bars: Bar[];
  /** The middle of each month. */
  centers: number[];
}

export function chart(thisYear: readonly Cents[], lastYear: readonly Cents[], width = 720): Chart {
  const step = stepFor(Math.max(LEAST_TOP, ...thisYear, ...lastYear));
  const labels = Array.from({ length: LINES + 1 }, (_, i) => axisLabel((i * step) as Cents));
  // Amounts in francs are longer.
  const left = Math.max(INSET.left, ...labels.map(({ length }) => 8 + length * LETTER));
  const slot = (width - left - INSET.right) / MONTHS_OF_YEAR;
  const barWidth = Math.min(BAR_WIDTH, 0.32 * slot);
  const bottom = INSET.top + PLOT_HEIGHT;
  const heightOf = (value: number) => Math.max(0, (value / (LINES * step)) * PLOT_HEIGHT);
  const centers = thisYear.map((_, month) => left + (month + 0.5) * slot);
  const bars = (values: readonly Cents[], isThisYear: boolean) =>
    values.map((value, month): Bar => {
      const height = heightOf(value);
      const x = (centers[month] ?? 0) + (isThisYear ? GAP : -GAP - barWidth);
      return { month, value, isThisYear, x, y: bottom - height, width: barWidth, height };
    });
  return {
    lines: labels.map((label, i) => ({ y: bottom - heightOf(i * step), label })),
    left,
    right: width - INSET.right,
    bars: [...bars(lastYear, false), ...bars(thisYear, true)],
    centers,
  };
}

/** The first round amount of which four reach the largest value. */
function stepFor(largest: number): number {
  const power = 10 ** Math.floor(Math.log10(largest / LINES));
  const factor = [1, 2, 2.5, 5, 10].find((factor) => LINES * factor * power >= largest) ?? 10;
  return factor * power;
}

const THOUSANDS_FROM = 10_000;

/** "9.500 €", "12,5 T€", "12.5 k CHF". Only German has the "T". */
export function axisLabel(amount: Cents): string {
  const units = amount / 100;
  if (Math.abs(units) < THOUSANDS_FROM) return `${fmtNum(Math.round(units), 0)} ${cur()}`;
  const isGerman = cur() === "€" && getLang() === "de";
  return `${fmtNum(units / 1000, 1)} ${isGerman ? "T€" : `k ${cur()}`}`;
}

// ---- Line ----

export const SPARK = { width: 84, height: 30 } as const;

/** The running total up to the given month, as "x,y" points; nothing when there is no line to draw. */
export function sparkLine(sums: readonly Cents[], month: number): string[] {
  let total = 0;
  const values = sums.slice(0, month).map((sum) => {
    total += sum;
    return total;
  });
  const largest = Math.max(0, ...values);
  if (values.length < 2 || largest <= 0) return [];
  return values.map((value, i) => {
    const x = (i / (values.length - 1)) * SPARK.width;
    const y = SPARK.height - 3 - (value / largest) * (SPARK.height - 6);
    return `${x.toFixed(1)},${y.toFixed(1)}`;
  });
}
