// The weather line of a report: it fills itself in until somebody writes his own.

import { addDays, todayISO } from "../../../core/base/dates.ts";
import type { WorkReport } from "../../../core/sites/report.ts";
import { text } from "../../../core/sites/weather.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { langOf } from "../../sales/output/index.ts";
import { toast, topModal } from "../../ui/index.tsx";
import { siteOf } from "../records.ts";
import { forPlz } from "../weather.ts";
import { edit, reportOf } from "./records.ts";

/** The service knows no day after it. */
const FORECAST = 9;
const OLDEST = 30;

interface Found {
  line: string;
  problem?: string;
}

async function ask({ date, siteId, customerId }: WorkReport): Promise<Found> {
  if (date > addDays(todayISO(), FORECAST)) {
    return { line: "", problem: t("Für dieses Datum gibt es noch keine Vorhersage.") };
  }
  const zip = siteOf(siteId)?.zip || firm().settings.company.zip;
  const [day] = (await forPlz(zip, date, date)) ?? [];
  if (day) return { line: text(day, langOf({ customerId })) };
  return {
    line: "",
    problem: t(
      "Das Wetter konnte nicht geladen werden – keine Internetverbindung, unbekannte PLZ oder in den Einstellungen ausgeschaltet.",
    ),
  };
}

/** A late answer counts only for the day and place that it was asked for, and never under a customer's signing hand. */
function take(asked: WorkReport, line: string, isAuto: boolean): void {
  const report = reportOf(asked.id);
  if (!report || report.date !== asked.date || report.siteId !== asked.siteId) return;
  if ((isAuto && !isAwaited(report)) || topModal()) return;
  edit(asked.id, (current) => Object.assign(current, { weather: line, weatherAuto: isAuto }));
}

export async function loadWeather(id: string): Promise<void> {
  const report = reportOf(id);
  if (!report) return;
  const asked = { ...report };
  const { line, problem } = await ask(asked);
  if (problem) toast(problem, { kind: "info" });
  else take(asked, line, false);
}

/** Whoever emptied the line wants none. */
function isAwaited({ weather, weatherAuto }: WorkReport): boolean {
  return !weather && weatherAuto !== false;
}

export async function fillWeather(id: string): Promise<void> {
  const report = reportOf(id);
  if (!report || report.signature || !isAwaited(report)) return;
  const today = todayISO();
  if (report.date > today || report.date < addDays(today, -OLDEST)) return;
  const asked = { ...report };
  const { line } = await ask(asked);
  if (line) take(asked, line, true);
}
