// What the program itself has written into a record stands there like a typed text, but follows the language of the
// paper. Whatever else people typed stays.

import * as region from "../../base/region.ts";
import type { DocLang } from "../../data/settings.ts";
import { jobOn, usualJob } from "../../staff/employee.ts";
import { asInFrance, slashedDates, tr } from "./index.ts";
import { applyFirst, ruleOf, WRITTEN } from "./sentences.ts";

const FRENCH = WRITTEN.map(([german, french]) => ruleOf(german, french));
/** What stands in the braces was typed: "Hôtel Mandant" has no other name there. */
const IN_FRANCE = WRITTEN.map(([german, french]) => ruleOf(german, asInFrance(french)));
const GERMAN = WRITTEN.flatMap(([german, french]) =>
  [french, asInFrance(french)].map((source) => ruleOf(source, german)),
);

/** The text in the language `to`, whichever it was written in. */
export function written(text: string, to: DocLang): string {
  const said = to === "fr" ? french(text) : german(text);
  // The cancellation of an invoice over work reports has two of them.
  return said === text ? text : written(said, to);
}

/** The working time of a work report. "Arbeitszeit vor Ort" names no job: somebody typed it. */
export function workingTime(text: string, to: DocLang, jobs: ReadonlySet<string>): string {
  const [known, job = ""] =
    /^(?:Arbeitszeit|Koha e punës|Temps de travail)(?: (.+))?$/.exec(text) ?? [];
  if (!known || (job && !jobs.has(job) && !usualJob(job))) return text;
  return `${tr("Arbeitszeit", to)} ${jobOn(to, job)}`.trim();
}

function french(text: string): string {
  const usual = text.replace("% MWST", "% USt.");
  if (region.code() !== "FR") return applyFirst(FRENCH, usual) ?? text;
  const said = applyFirst(IN_FRANCE, usual);
  return said === undefined ? text : slashedDates(said);
}

function german(text: string): string {
  const dotted = text.replace(/\b(\d\d)\/(\d\d)\/(\d{4})\b/g, "$1.$2.$3");
  const found = applyFirst(GERMAN, dotted);
  return (region.code() === "CH" ? found?.replace("% USt.", "% MWST") : found) ?? text;
}
