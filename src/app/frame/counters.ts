// The numbers behind the entries of the sidebar: what waits to be done.

import { todayISO } from "../../core/base/dates.ts";
import { status } from "../../core/data/index.ts";
import type { DocStatus, DocType } from "../../core/documents/doc.ts";
import { eventsOn } from "../../core/sites/event.ts";
import { readyToBill } from "../../core/sites/report.ts";
import { t } from "../base/i18n.ts";
import { signal } from "../base/signal.ts";
import { firm, S } from "../base/state.ts";
import { addRecount } from "../data/saving/index.ts";
import { navigation } from "./nav.ts";
import { routed } from "./router.tsx";

export interface Count {
  n: number;
  /** Draws it in the colour of alarm. */
  alert?: boolean;
  title?: string;
}

const counters = new Map<string, () => Count>();
const counted = new Map<string, Count>();
export const recounted = signal();

/** A number behind an entry of the navigation; 0 hides it. A domain that knows more replaces the reader of another. */
export function addCounter(nav: string, read: () => Count): void {
  counters.set(nav, read);
}

export function countOf(nav: string): Count | undefined {
  return counted.get(nav);
}

/** Counts anew. A counter that fails keeps its number. */
export function counts(): void {
  if (!S.data || !document.getElementById("view")) return;
  for (const { nav } of navigation().flatMap(({ entries }) => entries)) {
    const read = counters.get(nav);
    if (!read) continue;
    try {
      counted.set(nav, read());
    } catch (error) {
      console.error(error);
    }
  }
  recounted.tell();
}

addRecount(counts);
// The screen comes first.
routed.on(() => requestIdleCallback(counts, { timeout: 500 }));

// ---- What the model of the firm alone can tell ----

function docsWith(type: DocType, wanted: DocStatus): number {
  const today = todayISO();
  return firm().docs.filter((doc) => doc.type === type && status(doc, today) === wanted).length;
}

addCounter("angebote", () => ({ n: docsWith("angebot", "offen") }));

addCounter("rechnungen", () => {
  const n = docsWith("rechnung", "ueberfaellig");
  return { n, alert: true, title: t("{n} überfällig", { n }) };
});

addCounter("termine", () => ({
  n: eventsOn(firm().events, todayISO()).length,
  title: t("heute"),
}));

addCounter("baustellen", () => ({
  n: firm().sites.filter((site) => site.status === "aktiv").length,
  title: t("in Arbeit"),
}));

addCounter("berichte", () => ({
  n: readyToBill(firm()).length,
  alert: true,
  title: t("unterschrieben, noch nicht abgerechnet"),
}));

addCounter("anwesenheit", () => {
  const { stampReqs = [], badWeather = [] } = firm();
  const requests = stampReqs.filter((request) => request.status === "offen");
  const reports = badWeather.filter((report) => report.status === "neu");
  return {
    n: requests.length + reports.length,
    alert: true,
    title: t("Anträge und Schlechtwetter"),
  };
});
