// What the boxes of the diagram say.

import { fmtMoney } from "../../../core/base/money.ts";
import { joined } from "../../../core/base/text.ts";
import { type Box, type Diagram, type Group, ink, layout } from "../../../core/sites/diagram.ts";
import type { Subcontractor } from "../../../core/sites/phase.ts";
import { type Planned, planned, spanText, statusOf } from "../../../core/sites/plan.ts";
import { SITE_STATUS, type Site } from "../../../core/sites/site.ts";
import { type Budget, color, label } from "../../../core/sites/trades.ts";
import { t, tn, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { isAdmin } from "../../data/session.ts";
import { whereOf } from "./gantt.tsx";
import { subOf } from "./people.ts";

/**
 * Turns the sites and their planned phases into boxes and hands them to layout, one group a site.
 * modelOf goes through the sites once; each phase box gets in exec the key of who does the work,
 * and that executor's box goes into a shared map the first time the key turns up. Money reaches
 * the boxes just for an admin, as budgetOf isn't called otherwise. A box's ref names the record it
 * stands for.
 */
const BORDERS = { blue: "#2263a8", amber: "#a25f06", green: "#157a4a" } as const;

export function modelOf(sites: readonly Site[], budgetOf: (site: Site) => Budget): Diagram {
  const executors = new Map<string, Box>();
  const groups = sites.map((site): Group => {
    const sums = isAdmin() ? budgetOf(site) : undefined;
    const phases = planned(site).map((own) => {
      const sub = subOf(own.phase.by);
      // An id that finds no subcontractor gives the key "", the same as the firm's own work. Such
      // a phase therefore hangs on the firm's own box instead of on none.
      const exec = sub?.id ?? "";
      if (!executors.has(exec)) executors.set(exec, sub ? subBox(sub) : ownBox());
      return { ...phaseBox(site, own, sums), exec };
    });
    // A site without planned phases still gets one box in its group, and that one carries no exec.
    return { site: siteBox(site, sums), phases: phases.length > 0 ? phases : [noPlanBox(site)] };
  });
  return layout(firmBox(sites.length), groups, executors);
}

const firmName = () => firm().settings.company.name;

function firmBox(n: number): Box {
  return {
    id: "firm",
    title: firmName() || "Pelmor",
    lines: [tn(n, "{n} Baustelle", "{n} Baustellen")],
    fill: "#044b43",
    stroke: "#044b43",
    ink: "#ffffff",
  };
}

function siteBox(site: Site, sums: Budget | undefined): Box {
  const { label, tone } = SITE_STATUS[statusOf(site)];
  return {
    id: `s-${site.id}`,
    title: site.name,
    lines: [whereOf(site), joined(" · ", t(label), sums?.total ? fmtMoney(sums.total) : "")],
    stroke: BORDERS[tone],
    ref: `site:${site.id}`,
  };
}

function phaseBox({ id }: Site, { phase, from, to }: Planned, sums: Budget | undefined): Box {
  const ground = color(phase.trade);
  // Without sums, without an amount for the trade or with an amount of 0, the second line stays
  // empty.
  const amount = sums?.by.get(phase.trade);
  return {
    id: `p-${phase.id}`,
    title: tWord(label(phase.trade)),
    lines: [spanText(from, to), amount ? fmtMoney(amount) : ""],
    fill: ground,
    stroke: ground,
    ink: ink(ground),
    ref: `phase:${id}:${phase.id}`,
  };
}

/**
 * Built from the same id as the site's own box, so the prefix must differ: site 7 has s-7 and n-7.
 * Both lead to the same ref.
 */
function noPlanBox({ id }: Site): Box {
  return {
    id: `n-${id}`,
    title: t("ohne Plan"),
    lines: [t("Plan in der Baustelle anlegen")],
    fill: "#ffffff",
    stroke: "#c9d7d1",
    ink: "#6b7f7c",
    dashed: true,
    ref: `site:${id}`,
  };
}

function subBox({ id, name, trade, phone, contact }: Subcontractor): Box {
  const main = trade || "allgemein";
  return {
    id: `x-${id}`,
    title: name,
    lines: [`${t("Subunternehmer")} · ${tWord(label(main))}`, phone || contact],
    stroke: color(main),
    ref: `sub:${id}`,
  };
}

/**
 * The id is what subBox would make of an empty id, which fits the key "" in modelOf.
 */
function ownBox(): Box {
  return { id: "x-", title: t("Eigene Firma"), lines: [firmName()], stroke: "#0c7d5b" };
}
