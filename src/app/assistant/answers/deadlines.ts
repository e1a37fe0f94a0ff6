// Deadlines, and what the firm has to pay itself.

import { type Concept, has } from "../../../core/assistant/concepts.ts";
import { essence, findPart } from "../../../core/assistant/names.ts";
import { matchesAny, readings, stems, words } from "../../../core/assistant/text.ts";
import { addDays, fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { sums } from "../../../core/bills/list.ts";
import { totalsIn } from "../../../core/bills/state.ts";
import { type Area, amountOf, type Deadline } from "../../../core/deadlines/deadline.ts";
import { empName } from "../../../core/staff/employee.ts";
import { type TextKey, t, tn } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { collect } from "../../fleet/deadlines/gather.ts";
import type { Answer } from "../answer.ts";
import { type Asked, seenIn, siteName, within } from "./common.ts";

const SHOWN = 10;
/** Days ahead, when the question names no period. */
const SOON = 14;
const A_YEAR = 365;
const EVER = 36_500;

export const deadlines = seenIn(["deadlines"], (asked) => {
  const { text } = asked;
  const { n, isMeant } = whose(asked);
  if (!has(text, "vehicle") && !KINDS.some(([concept]) => has(text, concept)))
    return tell(dueIn(asked, n ? EVER : SOON).filter(isMeant), n);
  // Who asks for a vehicle's inspection wants its day, however far that is.
  const all = dueIn(asked, n ? EVER : A_YEAR, "fahrzeug").filter(isMeant);
  const kind = kindIn(text, all);
  return tell(kind ? all.filter(({ title }) => title === kind) : all, n);
});

/** In the period that is asked for, else in the days ahead; and what is late. */
function dueIn({ period, today }: Asked, ahead: number, only?: Area): readonly Deadline[] {
  const span = period ?? { from: today, to: addDays(today, ahead) };
  return collect().filter(
    ({ date, area }) => date && (date < today || within(span, date)) && (!only || area === only),
  );
}

function tell(due: readonly Deadline[], n = ""): Answer {
  if (due.length === 0) {
    return { say: joined(" ", t("Nichts läuft ab und nichts ist überfällig."), n && `(${n})`) };
  }
  const one = "{n} Frist ist fällig oder läuft bald ab:";
  const many = "{n} Fristen sind fällig oder laufen bald ab:";
  return {
    say: tn(due.length, one, many),
    rows: due.slice(0, SHOWN).map(({ title, sub, date, href }) => ({
      ...{ t: title, v: fmtDate(date), sub, href, bad: date < todayISO() },
    })),
    more: { label: t("Fristen"), href: "#/fristen" },
  };
}

interface Owner {
  /** His name, empty when the question names nobody. */
  n: string;
  isMeant(deadline: Deadline): boolean;
}

/** Who asks in one language may have named his vehicles in another. */
const ALIKE = [
  "anhanger, remorque, rimorkio",
  "transporter, fourgon, furgon",
  "burowagen, bureau, zyre",
].map(stems);

/** The vehicle, the site or the person whose deadlines are asked for. */
function whose({ text, found }: Asked): Owner {
  const at =
    (address: string) =>
    ({ href }: Deadline) =>
      href.split("?")[0] === address;
  const all = { n: "", isMeant: () => true };
  if (has(text, "vehicle")) {
    const vehicles = canView("fleet") ? (firm().vehicles ?? []) : [];
    const named = vehicles.map(({ id, name, plate, model }) => ({
      id,
      names: [name, plate, model],
    }));
    const others = ALIKE.filter((names) => matchesAny(readings(text), names)).flat();
    const vehicle = byId(vehicles, findPart(text, named) ?? findPart(others.join(" "), named));
    return vehicle ? { n: vehicle.name, isMeant: at(`#/fuhrpark/${vehicle.id}`) } : all;
  }
  const site = byId(firm().sites, found.site);
  if (site) return { n: siteName(site), isMeant: at(`#/baustellen/${site.id}`) };
  const employee = byId(firm().employees, found.emp);
  if (!employee) return all;
  const n = empName(employee);
  const isOwn = at(`#/mitarbeiter/${employee.id}`);
  return { n, isMeant: (deadline) => isOwn(deadline) || deadline.sub.split(" · ").includes(n) };
}

/** "TÜV" is called otherwise in the list. */
const KINDS = [
  ["inspection", "Fahrzeugprüfung"],
  ["insured", "Versicherung"],
  ["garage", "Wartung und Service"],
  ["tyres", "Reifenwechsel"],
  ["leased", "Leasing oder Miete"],
] as const satisfies [Concept, TextKey][];

/** "Wann ist Reifenwechsel?" */
function kindIn(text: string, due: readonly Deadline[]): string | null {
  const named = KINDS.filter(([concept]) => has(text, concept)).map(([, title]) => t(title));
  const titles = [...new Set(due.map(({ title }) => title))];
  // The "Vignette" is an "Autobahnvignette".
  const said = words(text).filter((word) => word.length > 5);
  const compounds = words(titles.join(" ")).filter((word) =>
    said.some((end) => word.endsWith(end)),
  );
  const asked = [text, ...named, ...compounds].join(" ");
  return findPart(
    asked,
    titles.map((title) => ({ id: title, names: [title] })),
  );
}

// ---- Supplier bills ----

export const bills = seenIn(["bills"], (asked) => {
  const { supplier } = asked.found;
  const answer = supplier ? owedTo(supplier, asked.today) : tell(dueIn(asked, A_YEAR, "eingang"));
  return { ...answer, more: { label: t("Eingangsrechnungen"), href: "#/eingang" } };
});

function owedTo(supplier: string, today: ISODate): Answer {
  const totalsOf = totalsIn(firm());
  const open = (firm().bills ?? [])
    .filter((bill) => essence(bill.supplier) === essence(supplier) && totalsOf(bill).open > 0)
    .sort((a, b) => compare(a.due || "9999", b.due || "9999"));
  if (open.length === 0) return { say: `${t("Keine offenen Rechnungen.")} (${supplier})` };
  const s = [...sums(firm(), open)].map(([cur, { open }]) => amountOf({ cur }, open)).join(" + ");
  const one = "{n} offene Rechnung, zusammen {s}.";
  const many = "{n} offene Rechnungen, zusammen {s}.";
  return {
    say: `${tn(open.length, one, many, { s })} (${supplier})`,
    rows: open.slice(0, SHOWN).map((bill) => ({
      t: joined(" ", t("Rechnung"), bill.number),
      v: amountOf(bill, totalsOf(bill).open),
      sub: bill.due && t("fällig am {d}", { d: fmtDate(bill.due) }),
      href: `#/eingang/${bill.id}`,
      bad: Boolean(bill.due) && bill.due < today,
    })),
  };
}
