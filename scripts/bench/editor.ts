// Types into an invoice of 150 positions with 20 pictures.

import { emptyData, newDoc, newItem } from "../../src/core/data/index.ts";
import type { Item, ItemImage } from "../../src/core/documents/doc.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm, slow } from "../benchPage.ts";
import { fillFirm } from "../firm.ts";

/**
 * Builds the invoice in Node, opens it in a page and types into four of its fields, round after
 * round. `typeIntoAll` runs in the page and returns raw frame times, kept apart for key presses
 * and for the rest after them. `bench` then reduces the rounds to two figures.
 */
declare const KX: Kx;
declare const frameOf: typeof import("../benchPage.ts").frameOf;

/** One frame of the screen. */
const KEY_PRESS = 16;
const PAUSE = 50;
const ROUNDS = 5;
const FIELDS = [".pos.item .name", ".pos.item .desc", ".pos.item .price input", "#doc-subject"];

export async function bench(): Promise<Ratio[]> {
  const data = fillFirm(emptyData("bau"));
  const invoice = { ...newDoc(data, "rechnung", { customerId: data.customers[0]?.id }) };
  invoice.items = Array.from({ length: 150 }, (_, i) => position(newItem(data), i));
  // The invoice must be in the data before `openFirm` takes them, for the page finds it by its id.
  data.docs.push(invoice);
  const page = await openFirm(data);
  await page.evaluate((id) => KX.app.go(`/dokument/${id}`), invoice.id);
  // Typing starts only once the preview stands, so its first drawing is not counted.
  await page.waitForSelector(".paper svg");

  const rounds: { keys: number[]; pauses: number[] }[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    rounds.push(await page.evaluate(typeIntoAll, FIELDS));
  }
  await page.context().browser()?.close();
  // Other programs on the machine only ever add to it, so of each key press the quickest of all rounds counts.
  const keys = rounds[0]?.keys.map((_, i) =>
    Math.min(...rounds.map((round) => round.keys[i] ?? 0)),
  );
  // The number of frames in a rest varies, so pauses can't be paired by index. Each round gives
  // its longest one and the smallest of these counts: 60, 45 and 70 ms give 45 / 50 = 0.9.
  return [
    {
      name: "a key press among 150 positions, of 16 ms",
      ratio: slow(keys ?? []) / KEY_PRESS,
      limit: 1,
    },
    {
      name: "the longest stop while the preview follows, of 50 ms",
      ratio: Math.min(...rounds.map(({ pauses }) => Math.max(...pauses))) / PAUSE,
      limit: 1,
    },
  ];
}

function position(item: Item, i: number): Item {
  // Indexes 3, 10 and so on to 143 get a picture, 21 in all. One falls on the title at 45, which
  // leaves 20 on items. Otherwise `img` is false and spreading it adds nothing.
  const img = i % 7 === 3 && { id: `picture-${i}`, ext: "jpg", mime: "image/jpeg", size: 90_000 };
  return {
    ...item,
    kind: i % 15 === 0 ? "title" : "item",
    name: `Wandfläche ${i} spachteln und schleifen`,
    desc: "Risse öffnen und füllen, zweimal glätten, Oberfläche Q3, einschließlich Abdeckarbeiten",
    qty: 1 + i,
    price: 9.8,
    ...(img && { img: { ...img, w: 1600, h: 1200 } as ItemImage }),
  };
}

/** Runs in the page. */
async function typeIntoAll(fields: readonly string[]) {
  const keys: number[] = [];
  const pauses: number[] = [];
  for (const field of fields) {
    document.querySelector<HTMLElement>(field)?.focus();
    for (const letter of "12345678901234567890") {
      keys.push(await frameOf(() => document.execCommand("insertText", false, letter)));
    }
    // Watches 800 ms of frames without input after each field, so that late work shows up here and
    // does not run into the next field's keys.
    const end = performance.now() + 800;
    while (performance.now() < end) pauses.push(await frameOf(() => undefined));
  }
  return { keys, pauses };
}
