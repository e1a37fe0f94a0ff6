// Opens and searches an address book of 3,000 contacts and the people of 300 sites, and opens all deadlines of the firm.

import type { Contact } from "../../src/core/contacts/contact.ts";
import { emptyData } from "../../src/core/data/index.ts";
import { newTask } from "../../src/core/sites/task.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm } from "../benchPage.ts";
import { fillFirm } from "../firm.ts";

/**
 * Fills a firm in Node, opens it in a browser page and turns the times measured there into ratios
 * for the caller. `page.evaluate` carries only the source of `measure` across, so that function
 * can use its arguments and the globals declared here, but no constant or import of this module.
 */
declare const KX: Kx;
declare const timeOf: typeof import("../benchPage.ts").timeOf;
declare const frameOf: typeof import("../benchPage.ts").frameOf;

const OPENING = 150;
const KEY_PRESS = 50;
const ROUNDS = 5;
const QUERIES = ["müller", "0761 55", "zzz", "a"];

export async function bench(): Promise<Ratio[]> {
  const data = fillFirm(emptyData("bau"));
  data.contacts = data.customers.map(
    ({ id, company, firstName, lastName, phone, mobile, email }): Contact => ({
      id,
      cat: "lieferant",
      company,
      name: `${firstName} ${lastName}`,
      role: "Verkauf",
      phone,
      mobile,
      email,
      note: "Annahme ab 7 Uhr",
      vehicles: [],
      createdAt: 0,
      updatedAt: 0,
    }),
  );
  for (const [i, site] of data.sites.entries()) {
    // The three people of a site share name and phone, while each site has its own: site 12 gives
    // "Person 12" three times.
    site.contacts = ["Bauherr", "Polier", "Hauswart"].map((role) => ({
      role,
      name: `Person ${i}`,
      phone: `0171 ${i}`,
      email: "",
    }));
    // The remainder keeps the month to one digit, so the "0" before it always gives a valid date:
    // site 8 falls due on 2026-09-15, site 9 on 2026-01-15 again.
    site.tasks = [newTask("Gerüst abmelden", `2026-0${1 + (i % 9)}-15`, "")];
  }
  const page = await openFirm(data);
  const times = await page.evaluate(measure, { queries: QUERIES, rounds: ROUNDS });
  await page.context().browser()?.close();
  return [
    { name: "opening the address book, of 150 ms", ratio: times.book / OPENING, limit: 1 },
    { name: "a key press in its search, of 50 ms", ratio: times.key / KEY_PRESS, limit: 1 },
    { name: "opening all deadlines, of 150 ms", ratio: times.deadlines / OPENING, limit: 1 },
  ];
}

/** Runs in the page. The quietest round counts: other programs on the machine only ever add to it. */
async function measure({ queries, rounds }: { queries: string[]; rounds: number }) {
  const opening = async (address: string) => {
    let best = Number.POSITIVE_INFINITY;
    for (let round = 0; round < rounds; round++) {
      // Leaving for another screen first makes each round a real opening. The 200 ms let that
      // screen settle outside the measured time.
      KX.app.go("/hilfe");
      await new Promise((resolve) => setTimeout(resolve, 200));
      best = Math.min(best, await timeOf(() => KX.app.go(address)));
    }
    return best;
  };
  const deadlines = await opening("/fristen");
  // Has to come last: the search field looked up next belongs to the screen this leaves open.
  const book = await opening("/adressbuch");
  const field = document.querySelector<HTMLInputElement>(".find input");
  const keys = new Map<string, number>();
  for (let round = 0; round < rounds; round++) {
    for (const query of queries) {
      // Selected text is replaced by the next insertion. Without this the queries would pile up in
      // the field.
      field?.select();
      // The list follows when the typing rests: its frame counts too.
      const frames = [await frameOf(() => document.execCommand("insertText", false, query))];
      const end = performance.now() + 400;
      while (performance.now() < end) frames.push(await frameOf(() => undefined));
      const longest = Math.max(...frames);
      // Longest frame within a round, then the smallest of these over the rounds: 40, 30 and 35 ms
      // for one query leave 30. The return value takes the slowest query.
      keys.set(query, Math.min(keys.get(query) ?? longest, longest));
    }
  }
  return { book, deadlines, key: Math.max(...keys.values()) };
}
