// Labels for vehicles: a phone that scans one takes the vehicle, brings it back or reports a damage. Eight on a sheet.

import { cur } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import type { Settings } from "../../data/settings.ts";
import * as doclang from "../../documents/doclang/index.ts";
import { clean, width } from "../../documents/fonts.ts";
import { own, say, type Words } from "../../documents/layout/words.ts";
import { type FontStyle, MM, type Page, type PageItem, W } from "../../documents/page.ts";
import { encode } from "../../documents/qr.ts";
import type { Vehicle } from "../../fleet/vehicle.ts";

const COLUMNS = 2;
const ROWS = 4;
const WIDTH = 90 * MM;
const HEIGHT = 60 * MM;
const TOP = 22 * MM;
/**
 * Splits what the columns leave of the page width evenly between both margins.
 */
const LEFT = (W - COLUMNS * WIDTH) / 2;

const INSET = 4;
const QR = 38 * MM;
const QR_LEFT = 13;
const TEXT_LEFT = QR_LEFT + QR + 9;
/**
 * Measured from the label's left edge: the text starts right of the QR code and ends 12 before the
 * right edge. Widening the code narrows every text line.
 */
const TEXT_WIDTH = WIDTH - 12 - TEXT_LEFT;

const INK = "#0a1b20";

type Labelled = Pick<Vehicle, "name" | "plate" | "internalNo">;

/** `link` leads to the vehicle in the app of the phones. */
export function labelSheets<V extends Labelled>(
  vehicles: readonly V[],
  { company, docLang }: Pick<Settings, "company" | "docLang">,
  link: (vehicle: V) => string,
): Page[] {
  // The words are turned into text without a language being passed along, so it has to be set
  // before the first label is laid out.
  doclang.set(docLang, region.code() === "CH", cur());
  const pages: Page[] = [];
  vehicles.forEach((vehicle, i) => {
    // Places fill row by row. The vehicle at index 10 gets place 2, so column 0 and row 1 of the
    // second sheet.
    const place = i % (COLUMNS * ROWS);
    // Place 0 comes first, so a sheet exists before anything is added to it. Without vehicles
    // there are no sheets.
    if (place === 0) pages.push({ items: [] });
    const x = LEFT + (place % COLUMNS) * WIDTH;
    const y = TOP + Math.floor(place / COLUMNS) * HEIGHT;
    pages.at(-1)?.items.push(...labelAt(x, y, vehicle, company.name, link(vehicle)));
  });
  return pages;
}

function labelAt(
  x: number,
  y: number,
  { name, plate, internalNo }: Labelled,
  firm: string,
  link: string,
): PageItem[] {
  const bottom = y + HEIGHT;
  const write = (
    words: Words,
    top: number,
    [f, s, c]: readonly [FontStyle, number, string],
    { most = 1, step = 0 } = {},
  ): PageItem[] =>
    fitted(words, f, s, TEXT_WIDTH, most).map((v, i) => {
      return { t: "text", x: x + TEXT_LEFT, y: top + i * step, v, s, f, c, a: "l" };
    });
  // Laid out before the rest because its number of lines moves the plate: that stands at y + 42
  // below one line and at y + 56 below two.
  const title = write(own(name), y + 26, ["B", 11.5, INK], { most: 2, step: 14 });
  return [
    {
      t: "rect",
      x: x + INSET,
      y: y + INSET,
      w: WIDTH - 2 * INSET,
      h: HEIGHT - 2 * INSET,
      stroke: "#9aa5a0",
      lw: 0.5,
      r: 8,
    },
    { t: "qr", m: encode(link, "M"), x: x + QR_LEFT, y: y + (HEIGHT - QR) / 2, size: QR },
    ...title,
    ...write(own(plate || internalNo), y + 28 + 14 * title.length, ["R", 10, INK]),
    ...write(own("Pelmor Team"), bottom - 44, ["B", 8, "#0c7d5b"]),
    ...write("Scannen: nehmen, zurückgeben, Schaden melden", bottom - 34, ["R", 6.5, "#5d6862"], {
      most: 2,
      step: 8.5,
    }),
    ...write(own(firm), bottom - 13, ["R", 6.5, "#8b958f"]),
  ];
}

/** As many lines as there is room for; what is left out leaves an "…" behind. */
function fitted(words: Words, font: FontStyle, size: number, room: number, most: number): string[] {
  const fits = (line: string) => width(line, font, size) <= room;
  const lines: string[] = [];
  for (const word of clean(say(words)).split(/\s+/).filter(Boolean)) {
    // Before the first word this reads "undefined …", so the length has to be tested before this
    // text is used.
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && fits(longer)) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  // With room for two, lines a, b and c become a and "b …". The mark may make the line too wide,
  // so the cutting by width comes afterwards.
  if (lines.length > most) lines.splice(most - 1, Infinity, `${lines[most - 1]} …`);
  return lines.map((line) => {
    let cut = line;
    // Each turn takes three characters and adds one, so an earlier "…" goes too: "ABCDEFG",
    // "ABCD…", "AB…", "…". Stopping at two characters ends the loop even where nothing fits.
    while (!fits(cut) && cut.length > 2) cut = `${cut.slice(0, -3)}…`;
    return cut;
  });
}
