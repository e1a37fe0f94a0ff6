// How wide somebody's zone is, in words and as a mark beside his name.

import { fmtDist, relaxed, ruleOf } from "../../../core/staff/attendance/index.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";

export function ruleText(employeeId: string): string {
  const { radius, free, own } = ruleOf(firm(), employeeId);
  const zone = free ? t("ohne Zonenprüfung") : t("Radius {r}", { r: fmtDist(radius) });
  return `${zone} · ${own ? t("eigene Regel") : t("wie Firma")}`;
}

/** Only for those whose rule is not the usual one. */
export function RuleChip({ id }: { id: string }) {
  const rule = ruleOf(firm(), id);
  if (!rule.own && !relaxed(rule)) return null;
  return (
    <span class={`badge flag ${relaxed(rule) ? "amber" : "gray"}`} title={ruleText(id)}>
      {rule.free ? t("ohne Zone") : fmtDist(rule.radius)}
    </span>
  );
}
