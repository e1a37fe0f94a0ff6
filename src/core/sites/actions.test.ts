/*
 * Checks what finishing or removing a site does to hours and documents, which documents a site may
 * take, and how tasks are sorted and warn. The site tests build their records with firm(), which
 * returns new data at each call because the tested functions change it in place. Fixed days are
 * passed as today, so no result depends on the clock.
 */
import { expect, test } from "vitest";
import { emptyData } from "../data/index.ts";
import { customer, invoice, offer } from "../documents/fixtures.ts";
import { linkable, removeSite, setStatus } from "./actions.ts";
import { newSite } from "./site.ts";
import { dueOf, newTask, openTasks } from "./task.ts";

/**
 * Day 12 is split between both sites, while day 13 is a bare number that belongs to no site.
 */
function firm() {
  const data = emptyData("bau");
  data.sites = ["s", "t"].map((id) => ({ ...newSite(), id, start: "2026-03-02" }));
  data.time = {
    "2026-03": {
      a: {
        12: [
          { site: "s", h: 2 },
          { site: "t", h: 3 },
        ],
        13: 8,
      },
    },
  };
  data.docs = [offer({ siteId: "s" }), invoice({ siteId: "t" })];
  return data;
}

test("a finished site has ended with its last hours, and only once", () => {
  const data = firm();
  const [site = newSite()] = data.sites;
  setStatus(data, site, "fertig", "2026-04-01");
  // Going back to "aktiv" does not clear the end, and a site that has an end keeps it when
  // finished again.
  setStatus(data, site, "aktiv", "2026-04-01");
  expect(site).toMatchObject({ start: "2026-03-02", end: "2026-03-12" });
  // Without hours the end is today, and the planned start of 20 April would lie after it, so it
  // moves to 1 April too.
  const unworked = { ...newSite(), start: "2026-04-20" };
  setStatus(data, unworked, "fertig", "2026-04-01");
  expect(unworked).toMatchObject({ start: "2026-04-01", end: "2026-04-01" });
  // The copy keeps the id "s" and so finds the hours of 12 March, which pull the later start back.
  const early = { ...site, start: "2026-03-20", end: "" };
  setStatus(data, early, "fertig", "2026-04-01");
  expect(early).toMatchObject({ start: "2026-03-12", end: "2026-03-12" });
});

test("hours and documents outlive their site", () => {
  const data = firm();
  removeSite(data, "s");
  expect(data.sites.map(({ id }) => id)).toEqual(["t"]);
  expect(data.time["2026-03"]?.a).toEqual({
    12: [
      { site: "", h: 2 },
      { site: "t", h: 3 },
    ],
    13: 8,
  });
  expect(data.docs.map(({ siteId }) => siteId)).toEqual([undefined, "t"]);
});

test("a site takes documents of its customer", () => {
  const data = firm();
  const cust = customer();
  const [first] = data.docs;
  data.customers = [cust];
  // The cancelled invoice must never be offered, though its customer fits.
  data.docs.push(invoice({ cust, date: "2026-05-01" }), invoice({ cust, isStorno: true }));
  const found = (customerId: string | null) =>
    linkable(data, { id: "t", customerId }).map(({ id }) => id);
  const own = data.docs[2]?.id;
  expect(found(cust.id)).toEqual([own]);
  // Without a known customer the filter falls away, and the newer invoice of May comes before the
  // offer.
  expect(found(null)).toEqual([own, first?.id]);
  expect(found("deleted")).toEqual([own, first?.id]);
});

test("tasks come by their date, and warn as early as they are told to", () => {
  const at = (due: string, remind = 7) => ({ ...newTask("", due, ""), remind });
  const tasks = [at(""), at("2026-03-20"), at("2026-03-01")];
  expect(openTasks(tasks).map(({ due }) => due)).toEqual(["2026-03-01", "2026-03-20", ""]);
  const due = (day: string, remind?: number) => dueOf(at(day, remind), "2026-03-10");
  expect([due("2026-03-09"), due("2026-03-10"), due("")]).toEqual(["late", "today", undefined]);
  // 20 March is ten days off, within 14 but not 7. 15 March is five days off, beyond 3, yet a
  // remind of 0 still gives "soon".
  expect([
    due("2026-03-20", 14),
    due("2026-03-20"),
    due("2026-03-15", 3),
    due("2026-03-15", 0),
  ]).toEqual(["soon", "later", "later", "soon"]);
});
