// Fields that several dialogs of the sites have in common.

import type { ComponentChildren } from "preact";
import { type ISODate, parseISO } from "../../core/base/dates.ts";
import { label, selectable } from "../../core/sites/site.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { WEEKDAYS } from "../ui/index.tsx";

/** The choices of a site selector; `current` is one of them even when the site is finished. */
export function siteOptions(current = ""): [id: string, label: string][] {
  const sites = selectable(firm().sites, current);
  return [
    ["", t("— ohne Baustelle —")],
    ...sites.map((site): [string, string] => [site.id, label(site)]),
  ];
}

/** A field with its unit inside. */
export function WithUnit({ unit, children }: { unit: string; children: ComponentChildren }) {
  return (
    <span class="with-unit" style={{ "--unit": `${unit.length}ch` }}>
      {children}
      <i>{unit}</i>
    </span>
  );
}

export function weekday(day: ISODate): string {
  return t(WEEKDAYS[(parseISO(day).getDay() + 6) % 7] ?? "Mo");
}
