/*
 * Checks how requests for work clothing are numbered, handed out and counted against what a person
 * gets a year. firmWith puts a test's own request objects into the data without copying them, so a
 * test can change a request's lines afterwards and see the effect in account or removeItem.
 * Numbering and issuing leave their traces in that data, which makes the order of calls matter.
 */
import { expect, test } from "vitest";
import type { FirmData } from "../data/firm.ts";
import * as doclang from "../documents/doclang/index.ts";
import { say } from "../documents/layout/words.ts";
import {
  account,
  G,
  type GearLine,
  type GearRequest,
  issue,
  linesText,
  newRequest,
  nextNo,
  removeItem,
  sizesOf,
  statusOf,
  waiting,
} from "./gear.ts";
import { orderSheet } from "./gearSheet.ts";

/**
 * The id also serves as the name. The default array is made anew on each call, so what issue
 * pushes into one line does not show up in another.
 */
function line(itemId: string, qty: number, issued: GearLine["issued"] = []): GearLine {
  return { itemId, name: itemId, qty, size: "", issued };
}

const request = (fields: Partial<GearRequest>): GearRequest => ({
  ...newRequest("e1"),
  date: "2026-05-11",
  ...fields,
});

function firmWith(...requests: GearRequest[]): Pick<FirmData, "gear"> {
  const data: Pick<FirmData, "gear"> = {};
  const gear = G(data);
  gear.requests = requests;
  // One with a fixed number a year, and one without.
  gear.items = [
    { id: "hose", name: "Arbeitshosen", perYear: 2, unit: "Stk", size: "clothes" },
    { id: "helm", name: "Schutzhelm", perYear: 0, unit: "Stk", size: "model", active: true },
  ];
  return data;
}

test("clothing is laid down on first use, not by counting what waits", () => {
  const data: Pick<FirmData, "gear"> = {};
  expect(waiting(data)).toBe(0);
  expect(data).toEqual({});
  expect(G(data)).toMatchObject({ periods: 2, requests: [], seq: {} });
  expect(G(data).items).toHaveLength(8);
  // Another computer that opens it before it hears of this one means the same clothing.
  expect(G({}).items).toEqual(G(data).items);
  // Shoe sizes run from 36 to 36 + 13 = 49, with the standard size after them.
  expect(sizesOf({ size: "shoes" })).toEqual(expect.arrayContaining(["36", "49", "Standard"]));
  expect(sizesOf({ size: "model" })).toEqual(["Standard"]);
});

test("requests are counted in the year of their date, also after it", () => {
  const data = firmWith();
  G(data).seq["2026"] = 57;
  expect(nextNo(data, "2027-01-04")).toBe("VE-2027-001");
  expect(nextNo(data, "2026-12-30")).toBe("VE-2026-058");
  // padStart fills up to three digits and cuts nothing, so 1000 follows 999.
  G(data).seq["2026"] = 999;
  expect(nextNo(data, "2026-12-30")).toBe("VE-2026-1000");
  // Told by another computer, which has counted on its own.
  G(data).requests.push(request({ no: "VE-2026-1001" }));
  // The count stands at 1000, so 1001 is tried first, found taken and passed over.
  expect(nextNo(data, "2026-12-30")).toBe("VE-2026-1002");
});

test("a request is as far as what was handed out of it", () => {
  const own = request({ status: "bestellt", lines: [line("hose", 2), line("helm", 1)] });
  expect(statusOf(own)).toBe("bestellt");
  // 1.4 is rounded to 1, and -1 becomes 0, which leaves no entry; so one of two hoses is out and
  // no helmet.
  expect(issue(own, { hose: 1.4, helm: -1 }, "2026-06-01")).toBe(true);
  expect(statusOf(own)).toBe("teilweise");
  // More than is open is not there to be handed out.
  expect(issue(own, { hose: 5, helm: 1 }, "2026-06-02")).toBe(true);
  expect(own.lines[0]?.issued).toEqual([
    { date: "2026-06-01", qty: 1 },
    { date: "2026-06-02", qty: 1 },
  ]);
  expect(statusOf(own)).toBe("ausgegeben");
  expect(issue(own, { hose: 3 }, "2026-06-03")).toBe(false);
});

test("what a person has got and still gets", () => {
  const december = request({
    id: "december",
    date: "2026-12-20",
    status: "bestellt",
    lines: [line("hose", 2, [{ date: "2027-01-08", qty: 1 }]), line("helm", 3)],
  });
  const uncounted = [
    request({ status: "abgelehnt", lines: [line("hose", 2)] }),
    request({ replace: true, lines: [line("hose", 2, [{ date: "2026-06-01", qty: 2 }])] }),
    request({ empId: "e2", lines: [line("hose", 2)] }),
  ];
  const data = firmWith(december, ...uncounted);
  const of = (year: number, except?: string) =>
    account(data, "e1", year, except).map(({ per, out, open, rest }) => [per, out, open, rest]);
  // What is open counts in the year of the request, what was issued in the year of its own date.
  // In 2026 one of the two hoses is open, which leaves 2 − 0 − 1 = 1; the one handed out in
  // January counts in 2027.
  expect(of(2026)).toEqual([
    [2, 0, 1, 1],
    [0, 0, 3, undefined],
  ]);
  expect(of(2027)).toEqual([
    [2, 1, 0, 1],
    [0, 0, 0, undefined],
  ]);
  expect(of(2026, "december")[0]).toEqual([2, 0, 0, 2]);
  december.lines = [line("hose", 7)];
  // Seven open against two a year would give −5, but the rest stops at 0.
  expect(of(2026)[0]).toEqual([2, 0, 7, 0]);
});

test("an item that requests hold is only offered no more", () => {
  const own = request({ lines: [{ ...line("hose", 2), size: "L" }, line("helm", 1)] });
  const data = firmWith(own);
  expect(linesText(own)).toBe("2× hose L, 1× helm");
  expect(removeItem(G(data), "hose")).toBe(false);
  expect(account(data, "e1", 2026).map(({ item }) => item.id)).toEqual(["helm"]);
  own.lines = [];
  expect(removeItem(G(data), "hose")).toBe(true);
  expect(G(data).items.map(({ id }) => id)).toEqual(["helm"]);
});

test("the order sheet counts in the language of the paper, which is set only when it is drawn", () => {
  const data = firmWith();
  G(data).items = [{ id: "schuh", name: "Schuhe", perYear: 2, unit: "Paar", size: "shoes" }];
  const lines = [line("schuh", 1), line("schuh", 2), line("hose", 3)];
  // Built before the language changes, so the quantities must hold words that say turns into
  // French later. "hose" is not among the items here and gets no unit.
  const [ordered] = orderSheet(G(data), request({ lines }), "Besnik").blocks ?? [];
  doclang.set("fr");
  const rows = ordered && "rows" in ordered ? ordered.rows : [];
  expect(rows.map(([, quantity]) => say(quantity))).toEqual(["1 paire", "2 paires", "3"]);
  // The language is shared by the whole module, so it goes back to German for whatever runs next.
  doclang.set("de");
});
