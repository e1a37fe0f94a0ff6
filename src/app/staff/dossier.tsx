// One employee: who he is, which of his papers run out, and his dossier.

import { fmtDate } from "../../core/base/dates.ts";
import { mailLink } from "../../core/base/mail.ts";
import { callLink } from "../../core/base/phone.ts";
import { byId } from "../../core/base/records.ts";
import * as region from "../../core/base/region.ts";
import { type Employee, empName } from "../../core/staff/employee.ts";
import { byBag } from "../../core/staff/insurers.ts";
import { isActive } from "../../core/staff/month.ts";
import { permitOf } from "../../core/staff/papers.ts";
import { useChanges } from "../base/changes.ts";
import { type TextKey, t } from "../base/i18n.ts";
import { keep, useKept } from "../base/kept.ts";
import { firm } from "../base/state.ts";
import { followsLink } from "../data/session.ts";
import { DocBox, Expiry } from "../files/dossier/index.tsx";
import { Back, Gone } from "../frame/back.tsx";
import type { ScreenProps } from "../frame/router.tsx";
import { Badge, Button, Icon, Note, Tabs } from "../ui/index.tsx";
import { edit } from "./dialog.tsx";
import { Face } from "./face.tsx";
import { HealthTab } from "./health.tsx";
import { type DossierCard, joins } from "./joins.ts";
import { currentOf, expiringOf, spec } from "./papers.tsx";
import { photoDialog } from "./photo.tsx";
import "./dossier.css";

/**
 * The order here is the order of the tabs. The values are keys for `t`, translated only when
 * drawn. `satisfies` makes the compiler refuse an unknown text and still keeps the exact ids, from
 * which `TabId` is derived.
 */
const TABS = {
  docs: "Dokumente",
  kk: "Krankenkasse & Bank",
  gear: "Kleidung & Ausrüstung",
  perm: "Fahr- und Bedienberechtigungen",
  cases: "Vorgänge Sozialversicherung",
  handy: "Handy",
} as const satisfies Record<string, TextKey>;

type TabId = keyof typeof TABS;

/** Stays when another dossier is opened. */
export const shownPart = keep({ tab: "docs" as TabId });

/**
 * Narrows any text to a tab's id. `hasOwn` looks at the table's own entries only: "kk" passes,
 * while "toString", which `in` would find on the prototype, does not. A missing name counts as ""
 * and fails.
 */
export function isPart(name = ""): name is TabId {
  return Object.hasOwn(TABS, name);
}

export function Dossier({ params }: ScreenProps) {
  // Has to stay above the early return, because hooks must run in the same order at each drawing,
  // whether the employee is found or not.
  useChanges();
  const employee = byId(firm().employees, params.id);
  // The id comes from the route, so it may belong to nobody, for example after the employee was
  // removed.
  if (!employee) {
    return (
      <Gone
        icon="idcard"
        title={t("Mitarbeiter nicht gefunden")}
        to="#/mitarbeiter"
        back={t("Zur Liste")}
      />
    );
  }
  return (
    <div class="page dossier">
      <Head employee={employee} />
      <Facts employee={employee} />
      <Expiring employee={employee} />
      <Parts employee={employee} />
    </div>
  );
}

interface Props {
  employee: Employee;
}

function Head({ employee }: Props) {
  const { number, job, phone, email } = employee;
  const isThere = isActive(employee);
  // Empty facts are dropped before the separators are set. With a number, no job and a phone, the
  // line reads number · phone, without a doubled dot.
  const facts = [
    number,
    job,
    phone && (
      <a href={callLink(phone)} onClick={followsLink}>
        {phone}
      </a>
    ),
    email && (
      <a href={mailLink(email)} onClick={followsLink}>
        {email}
      </a>
    ),
  ].filter(Boolean);
  return (
    <div class="page-head">
      <Back to="#/mitarbeiter?tab=liste" title={t("Mitarbeiter")} />
      <button
        type="button"
        class="photo"
        title={t("Foto aufnehmen oder ersetzen")}
        aria-label={t("Foto aufnehmen oder ersetzen")}
        onClick={() => photoDialog(employee)}
      >
        <Face employee={employee} />
        <Icon name="camera" />
      </button>
      <div class="title">
        <h1>
          {empName(employee)}{" "}
          <Badge tone={isThere ? "green" : "gray"}>{isThere ? t("Aktiv") : t("Inaktiv")}</Badge>
        </h1>
        <p class="sub">
          {facts.map((fact, i) => (
            <span key={i}>
              {i > 0 && " · "}
              {fact}
            </span>
          ))}
        </p>
      </div>
      <div class="actions">
        <Button icon="edit" onClick={() => edit(employee)}>
          {t("Stammdaten")}
        </Button>
      </div>
    </div>
  );
}

function Facts({ employee }: Props) {
  const { startDate, birthDate, licence, kvg, healthInsurer } = employee;
  const permit = permitOf(employee);
  // An insurer found by its number wins and is shown with that number. Otherwise the free text in
  // `healthInsurer` is shown, which is what the health tab stores outside Switzerland.
  const insurer = byBag(kvg);
  // Pairs of label and value. Empty values stay in the list and are drawn as a dash, so the strip
  // keeps its shape. The label also serves as the key, so no two labels may be equal.
  const facts = [
    [t("Eintritt"), fmtDate(startDate)],
    [t("Geburtsdatum"), fmtDate(birthDate)],
    [t("Bewilligung"), permit && t(permit)],
    [region.code() === "CH" ? t("Führerausweis") : t("Führerschein"), licence?.cats],
    [t("Krankenkasse"), insurer ? `${insurer.short} · BAG ${insurer.bag}` : healthInsurer],
  ] as const;
  return (
    <dl class="card strip-facts">
      {facts.map(([label, value]) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{value || <span class="dim">—</span>}</dd>
        </div>
      ))}
    </dl>
  );
}

function Expiring({ employee }: Props) {
  const papers = expiringOf(employee);
  // Without this the warning box would appear even with nothing in it.
  if (papers.length === 0) return null;
  return (
    <Note kind="warn" icon="clock" cls="expiring">
      <ul>
        {papers.map((file) => (
          <li key={file.id}>
            {file.title || file.name}
            <Expiry file={file} />
          </li>
        ))}
      </ul>
    </Note>
  );
}

// ---- The tabs ----

function joined(): Partial<Record<TabId, DossierCard | undefined>> {
  // A function, not a constant, so that each drawing sees what `joins` holds at that moment. An
  // entry may be undefined, and then its tab is left out.
  return { gear: joins.gear, perm: joins.permissions, cases: joins.cases, handy: joins.phone };
}

/**
 * Only "docs" and "kk" are drawn by this component itself; the other tabs bring their own `Card`.
 * The health tab has the employee's id as its key, so text being typed for one employee can't
 * carry over to the next.
 */
function Parts({ employee }: Props) {
  const [{ tab }, change] = useKept(shownPart);
  const cards = joined();
  // The two built-in tabs are there in any case, the others only if a card has been joined.
  const tabs = (Object.keys(TABS) as TabId[]).filter(
    (id) => id === "docs" || id === "kk" || cards[id],
  );
  // The kept tab may have no card. If "handy" was kept and `joins.phone` is empty, the papers are
  // shown, while the kept choice itself stays as it was.
  const open = tabs.includes(tab) ? tab : "docs";
  // Undefined for "docs" and "kk", which `joined` doesn't list, so nothing is drawn twice below.
  const Card = cards[open]?.Card;
  // A count of 0 becomes `undefined`, so the tab gets no number at all in place of a zero.
  const countOf = (id: TabId) =>
    (id === "docs" ? currentOf(employee).length : cards[id]?.count?.(employee)) || undefined;
  return (
    <>
      <Tabs<TabId>
        label={t("Mitarbeiterdossier")}
        value={open}
        choices={tabs.map((value) => ({ value, label: t(TABS[value]), more: countOf(value) }))}
        onChange={(tab) => change({ tab })}
      />
      {open === "docs" && <DocBox owner={employee} spec={spec(employee)} />}
      {open === "kk" && <HealthTab key={employee.id} employee={employee} />}
      {Card && <Card employee={employee} />}
    </>
  );
}
