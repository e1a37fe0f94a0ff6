import { expect, test, vi } from "vitest";
import { addTexts } from "../base/i18n.ts";
import { emptyData } from "../data/index.ts";
import { tr } from "../documents/doclang/index.ts";
import { site } from "../documents/fixtures.ts";
import {
  create,
  fromTasks,
  inLang,
  nextRef,
  people,
  planFromSite,
  point,
  weeks,
} from "./meeting.ts";
import type { Phase } from "./phase.ts";
import { grouped, REMARK } from "./protocol.ts";
import { newTask } from "./task.ts";

const phase = (fields: Partial<Phase>): Phase => ({
  id: "phase",
  trade: "dach",
  from: "2026-11-16",
  to: "2026-11-27",
  budget: null,
  by: "",
  note: "",
  ...fields,
});

function firm() {
  const data = emptyData("bau");
  const sub = { id: "sub", name: "Elektro Kern", trade: "elektro", contact: "Uwe Kern" };
  data.subs = [{ ...sub, phone: "0761 1", email: "", notes: "" }];
  Object.assign(data.settings.company, { name: "Ohm Bau", owner: "Nils Ohm", phone2: "0170 2" });
  return data;
}

test("weeks belong to the year of their Thursday", () => {
  const cases: [start: string, end: string, label: string][] = [
    ["", "2026-11-27", ""],
    ["2026-11-16", "", "KW 47"],
    ["2026-11-09", "2026-11-27", "KW 46 – KW 48"],
    ["2026-12-28", "2027-01-01", "KW 53"],
    ["2026-12-14", "2027-01-11", "KW 51/26 – KW 2/27"],
  ];
  for (const [start, end, label] of cases) expect(weeks(start, end)).toBe(label);
});

test("the first protocol knows people and schedule from the site", () => {
  vi.setSystemTime("2026-11-28T10:00");
  const own = site({
    contacts: [
      { role: "Bauherr", name: "Miriam Baum", phone: "1", email: "" },
      { role: "", name: "", phone: "2", email: "" },
    ],
    plan: [
      phase({ trade: "elektro", by: "sub", from: "2026-12-01", to: "" }),
      phase({ note: "Gauben" }),
      phase({ by: "sub", from: "" }),
    ],
  });
  const first = create(own, firm(), { by: "Ada" });
  vi.useRealTimers();
  expect(first).toMatchObject({ no: 1, author: "Ada", lang: "de", points: [], remarks: REMARK });
  expect(first.attendees.map(({ role, firm, name, at }) => [role, firm, name, at])).toEqual([
    ["Unternehmer", "Ohm Bau", "Nils Ohm", "ja"],
    ["Bauherr", "", "Miriam Baum", "ja"],
    ["Elektro", "Elektro Kern", "Uwe Kern", "verteiler"],
  ]);
  expect(first.planning.map(({ text, status, due }) => [text, status, due])).toEqual([
    ["Dach & Zimmerei – Gauben", "erledigt", "KW 47 – KW 48"],
    ["Elektro (Elektro Kern)", "geplant", "KW 49"],
  ]);
  expect(own.pvs).toEqual([first]);
  expect(planFromSite(own, firm(), "2026-11-16", "de")[0]?.status).toBe("arbeit");
  expect(people(own, firm(), "de")[0]?.phone).toBe("0170 2");
});

test("open points go on with the number that they got first", () => {
  const own = site();
  const last = create(own, firm());
  last.no = 11;
  const from = undefined as unknown as number;
  last.points = [
    point(last, { ref: "10.3", from: 10, status: "arbeit" }),
    point(last, { ref: "11.1", status: "erledigt" }),
    point(last, { ref: "11.2", status: "info" }),
    point(last, { ref: "11.4", from, status: "dringend" }),
  ];
  last.remarks = "";
  // The one with the highest number counts, not the one that was made last.
  own.pvs?.push({ ...create(site(), firm()), no: 2 });
  const next = create(own, firm());
  expect(next).toMatchObject({ no: 12, remarks: "" });
  expect(next.points.map(({ ref, from, status }) => [ref, from, status])).toEqual([
    ["10.3", 10, "arbeit"],
    ["11.4", 11, "dringend"],
  ]);
  expect(next.points[0]?.id).not.toBe(last.points[0]?.id);
  expect(nextRef(next)).toBe("12.1");
  next.points.push(point(next, { ref: "12.9" }));
  expect(nextRef(next)).toBe("12.10");
});

test("the program's words in a protocol follow its language, and people's own stay", () => {
  addTexts({ "Dach & Zimmerei": ["", "Toiture & charpente"] });
  const own = site({ plan: [phase({ note: "Gauben" })] });
  const german = create(own, firm());
  german.points = [
    point(german, { group: "Bauherr – Ada Ohm", resp: "Polier", due: "sofort" }),
    point(german, { group: "Bauherrschaft", resp: "Ada Ohm", due: "KW 49" }),
  ];
  const french = inLang(german, "fr");
  expect(french).toMatchObject({
    lang: "fr",
    attendees: [{ role: "Unternehmer" }],
    planning: [{ text: "Toiture & charpente – Gauben" }],
    points: [
      { group: "Maître d’ouvrage – Ada Ohm", resp: "Contremaître", due: "immédiatement" },
      { group: "Bauherrschaft", resp: "Ada Ohm", due: "KW 49" },
    ],
  });
  expect(inLang(french, "de")).toEqual(german);
  const touched = { ...french, remarks: tr(REMARK, "fr") };
  expect(inLang(touched, "de").remarks).toBe(REMARK);
});

test("an open task becomes a point once", () => {
  const own = site({ tasks: [newTask("Gerüst abbauen", "2026-11-16", ""), newTask("B", "", "")] });
  const [first, done] = own.tasks ?? [];
  Object.assign(first as object, { note: "Nordseite", resp: "Ada" });
  Object.assign(done as object, { status: "erledigt" });
  const protocol = create(own, firm());
  const [added, ...more] = fromTasks(protocol, own);
  expect(added).toMatchObject({ text: "Gerüst abbauen\nNordseite", due: "16.11.2026", ref: "1.1" });
  expect(more).toEqual([]);
  expect(fromTasks(create(own, firm()), own)).toEqual([]);
});

test("points stand by whom they concern, those of nobody first", () => {
  const protocol = create(site(), firm());
  protocol.points = ["B", "", "A", " B ", ""].map((group) => point(protocol, { group }));
  const sizes = grouped(protocol).map(({ group, points }) => [group, points.length]);
  expect(sizes).toEqual([
    ["", 2],
    ["B", 2],
    ["A", 1],
  ]);
});
