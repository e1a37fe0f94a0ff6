// Tables of questions with what must stand in their answers.

import { expect, test } from "vitest";
import type { ISODate } from "../../../core/base/dates.ts";
import { translate } from "../../../core/base/i18n.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import { crew } from "../../../core/overview/crew.ts";
import { type Survey, type Surveyed, survey } from "../../../core/overview/survey.ts";
import { result } from "../../../core/sites/result.ts";
import type { Site } from "../../../core/sites/site.ts";
import { empName } from "../../../core/staff/employee.ts";
import { allDeadlines, ask, open, TODAY } from "./firm.ts";

export interface Firm {
  data: FirmData;
  now: Survey;
}

interface Case {
  /** All that must stand in the answer: figures, names, the address of a link. */
  tells(firm: Firm): readonly (string | number | undefined)[];
  /** It is told whole, without a link. */
  isWhole?: boolean;
  de: readonly string[];
  sq: readonly string[];
  fr: readonly string[];
}

export const ofCustomer = (list: readonly Surveyed[], { data }: Firm, place: number) =>
  list.filter(({ doc }) => doc.customerId === data.customers[place]?.id);

export const linkTo = ({ data }: Firm, site: number) => `#/baustellen/${data.sites[site]?.id}`;
export const costing = ({ data }: Firm, site: number) => result(data.sites[site] as Site, data);
export const nameOf = ({ data }: Firm, employee: number) => empName(data.employees[employee]);

export const staffAt = ({ data }: Firm, day: ISODate, site: number) =>
  (crew(data, day)?.places ?? [])
    .filter((place) => place.site === data.sites[site])
    .flatMap(({ employees }) => employees.map(empName));

/** The first sentence tells how many there are, so that others would show. */
export const dues = (kind: string, of = "") => {
  const due = allDeadlines().filter(
    ({ title, sub }) => title.includes(translate(kind)) && sub.includes(of),
  );
  return [`"say":"${due.length} `, ...due.map(({ href }) => href)];
};

/** Asks all questions of a table. What the firm's lists know comes with a link to them. */
export function answered(cases: readonly Case[], isKnown = true): void {
  test.each(["de", "sq", "fr"] as const)(
    "questions in %s are answered as the lists would",
    (lang) => {
      const data = open(lang);
      const firm = { data, now: survey(data, TODAY) };
      const faults: string[] = [];
      for (const { tells, isWhole, [lang]: questions } of cases) {
        for (const question of questions) {
          const answer = JSON.stringify(ask(question));
          const missing = tells(firm).filter((part) => !answer.includes(String(part)));
          if (isKnown && !isWhole && !answer.includes('"href":')) missing.push("a link");
          if (missing.length > 0)
            faults.push(`${question}: ${missing.join(", ")} not in ${answer}`);
        }
      }
      expect(faults).toEqual([]);
    },
  );
}
