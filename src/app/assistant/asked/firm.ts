// The demo firm as it is asked: on a Tuesday in October, in any language and role.

import { afterEach, beforeEach, vi } from "vitest";
import { addDays, parseISO } from "../../../core/base/dates.ts";
import { addTexts, type Lang, setLang, translate } from "../../../core/base/i18n.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import type { Role } from "../../../core/data/meta.ts";
import { collect } from "../../../core/deadlines/deadline.ts";
import { build } from "../../../core/demo/index.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { caseInfo, openCases } from "../../../core/staff/cases.ts";
import { empName } from "../../../core/staff/employee.ts";
import { officeName } from "../../../core/staff/offices.ts";
import { S } from "../../base/state.ts";
import { go } from "../../frame/router.tsx";
import texts from "../../texts/index.ts";
import { ask as answer } from "../ask.ts";

vi.mock("../../frame/router.tsx", () => ({ go: vi.fn() }));
vi.mock("../../fleet/deadlines/gather.ts", () => ({ collect: () => allDeadlines() }));

export const TODAY = "2026-10-13";
export const TOMORROW = addDays(TODAY, 1);

/** What the offices of the social insurances wait for, at an office or for an employee. */
const tasksOf = ({ insurances = [], employees }: FirmData) => [
  ...insurances.flatMap((office) =>
    (office.tasks ?? []).map((task) => ({
      ...{ ...task, placeName: officeName(office), ref: { ins: office.id } },
    })),
  ),
  ...employees.flatMap((employee) =>
    openCases(employee).map((entry) => ({
      ...{ ...entry, title: `${translate(caseInfo(entry.kind).label)}: ${empName(employee)}` },
      ref: { emp: employee.id },
    })),
  ),
];
export const allDeadlines = () =>
  collect(S.data as FirmData, {
    today: TODAY,
    canView: () => true,
    approves: true,
    matters: () => tasksOf(S.data as FirmData),
  });

beforeEach(() => {
  vi.useFakeTimers({ toFake: ["Date"], now: parseISO(TODAY).setHours(8, 40) });
  for (const area of texts) addTexts(area);
  opened.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  Object.assign(S, { data: null, user: null });
});

export function open(lang: Lang, role: Role = "admin"): FirmData {
  const { data } = build(lang === "fr" ? { land: "FR", lang } : { land: "DE", lang: "de" });
  // Somebody forgot yesterday's hours.
  delete data.time["2026-10"]?.[data.employees[4]?.id ?? ""]?.[12];
  Object.assign(S, { data, user: { id: "u", name: "Test", role } });
  setLang(lang);
  return data;
}

export const isSent = ({ type, status }: Doc) => type === "angebot" && status !== "entwurf";

/** Places in the lists of the demo firm. */
export const [STEINBRENNER, WOHNHOEFE, FALLER, BRANDNER, KIEFER, AERZTEHAUS, SCHOOLS] = [
  0, 1, 3, 4, 5, 6, 7,
] as const;
export const [LUAN, ARBEN, MAREK, NADINE, TOBIAS] = [0, 2, 3, 4, 5] as const;
export const [GYM, ATTIC, BATHS, OFFICE, FLAT, STAIRS] = [0, 4, 10, 11, 12, 13] as const;

export const UNKNOWN =
  "Dazu habe ich keine Antwort in Ihren Daten. Ich kenne: Rechnungen, Angebote, Umsatz, Baustellen, Stunden, Urlaub, Fristen, Termine, Kunden und den Leistungskatalog.";
export const REFUSED =
  "Ich helfe nur bei der Arbeit Ihrer Firma: Angebote, Rechnungen, Baustellen, Material, Mitarbeiter und Pelmor.";

/** What was opened last */
export const opened = vi.mocked(go);

/** Tests ask by this: what is mocked here has to be there before the program is. */
export const ask = (question: string) => answer(question);
export const says = (question: string) => ask(question)?.say;
