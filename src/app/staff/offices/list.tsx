// All offices, all that is to be done for them, and what is reported for employees.

import { fmtDate } from "../../../core/base/dates.ts";
import * as region from "../../../core/base/region.ts";
import { openCases } from "../../../core/staff/cases.ts";
import {
  APPLICABLE,
  byUrgency,
  type InsuranceOffice,
  isOpen,
  kindOf,
  kinds,
  newOffice,
  usualOffices,
} from "../../../core/staff/offices.ts";
import { type TextKey, t } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { recordDialog } from "../../data/recordDialog.tsx";
import { save } from "../../data/session.ts";
import { go } from "../../frame/router.tsx";
import { Badge, Button, Empty, Field, Select, Tabs, TextInput } from "../../ui/index.tsx";
import { PageHead } from "../../ui/page.tsx";
import { CaseList } from "../cases/list.tsx";
import { dueTone, PortalButton } from "./marks.tsx";
import { mayChange, offices } from "./records.ts";
import { allTasks, passes } from "./tasks.ts";
import { TodoList } from "./todo.tsx";

/**
 * The keys are the ids of the tabs, and their order here is the order on the screen. `satisfies`
 * checks every label against the known texts and still keeps the literal keys that TabId is made
 * of.
 */
const TABS = {
  stellen: "Stellen und Verträge",
  offen: "Zu bearbeiten",
  cases: "Vorgänge der Mitarbeitenden",
} as const satisfies Record<string, TextKey>;

type TabId = keyof typeof TABS;

/**
 * Lives outside the component, so a new mount starts from the same object. Without the cast the
 * type of `tab` would widen to string and no longer fit the tabs.
 */
const kept = { tab: "stellen" as TabId };

export function OfficeList() {
  const [{ tab }, change] = useKept(kept);
  // The Record type demands a count for every tab, so a new tab doesn't compile without one. The
  // open tasks are counted through the same "offen" filter by name, not by the length of all
  // tasks.
  const counts: Record<TabId, number> = {
    stellen: offices().length,
    offen: allTasks().filter((row) => passes(row, "offen")).length,
    cases: firm().employees.flatMap(openCases).length,
  };
  // A count of 0 reaches the tabs as undefined, not as a number. The button in the head is the
  // primary one only once an office exists; before that, the button in the empty list has this
  // rank.
  return (
    <div class="page insurance">
      <PageHead
        title="Sozialversicherungen"
        sub={t("Anschlüsse, Verträge, Meldungen und Vorgänge – mit Portal-Link und Erinnerungen.")}
      >
        {mayChange() && (
          <div class="actions">
            <Button
              cls={counts.stellen > 0 ? "btn-primary" : "btn-secondary"}
              icon="plus"
              onClick={create}
            >
              {t("Stelle erfassen")}
            </Button>
          </div>
        )}
      </PageHead>
      <Tabs<TabId>
        label={t("Sozialversicherungen")}
        value={tab}
        choices={(Object.keys(TABS) as TabId[]).map((value) => ({
          value,
          label: t(TABS[value]),
          more: counts[value] || undefined,
        }))}
        onChange={(tab) => change({ tab })}
      />
      {tab === "stellen" && <Offices />}
      {tab === "offen" && <TodoList />}
      {tab === "cases" && <CaseList />}
    </div>
  );
}

/**
 * The empty state takes the place of the list and disappears by itself as soon as one office
 * exists, whichever button created it.
 */
function Offices() {
  if (offices().length === 0) return <NoOffices />;
  return (
    <ul class="offices">
      {offices().map((office) => (
        <OfficeCard key={office.id} office={office} />
      ))}
    </ul>
  );
}

function NoOffices() {
  return (
    <div class="card">
      <Empty
        icon="shield"
        title={t("Noch keine Stellen erfasst")}
        text={
          region.code() === "CH"
            ? t(
                "AHV-Ausgleichskasse, Familienzulagen, Pensionskasse, Suva, Krankentaggeld und GAV-Fonds – jeweils mit Anschlussnummer, Kontakt und Portal.",
              )
            : t(
                "Krankenkassen, BG BAU, SOKA-BAU und weitere Stellen – jeweils mit Nummer, Kontakt und Portal.",
              )
        }
      >
        {mayChange() && (
          <Button
            cls="btn-primary"
            onClick={() => {
              // Pushes into the very array that offices() hands out instead of replacing it, and
              // saves once for all of them. The button stands only in the empty state, so the
              // usual offices are not added beside existing ones.
              offices().push(...usualOffices());
              save();
            }}
          >
            {t("Übliche Stellen anlegen")}
          </Button>
        )}
      </Empty>
    </div>
  );
}

function OfficeCard({ office }: { office: InsuranceOffice }) {
  const { id, kind, name, number, contact, resp, applicable } = office;
  const info = kindOf(office);
  // An office without a decision counts as "pruefen". The badge is drawn for the kind "gav" alone,
  // though the state is looked up for every kind.
  const state = APPLICABLE[applicable || "pruefen"];
  // Empty parts drop out before joining. An office with number 12 and nobody responsible or to
  // contact shows only "Nr. 12"; with no facts at all the card falls back to the description of
  // its kind, if there is one.
  const facts = [
    number && t("Nr. {n}", { n: number }),
    contact?.name,
    resp && t("verantwortlich: {n}", { n: resp }),
  ].filter(Boolean);
  return (
    <li class="card">
      <p class="kind">
        {t(info.label)}
        {kind === "gav" && <Badge tone={state.tone}>{t(state.label)}</Badge>}
      </p>
      <h2>
        <a href={`#/versicherungen/${id}`}>{name || t("Noch ohne Namen")}</a>
      </h2>
      <p class="facts-line">{facts.join(" · ") || (info.desc && t(info.desc))}</p>
      <footer>
        <Left office={office} />
        <PortalButton office={office} cls="btn-ghost btn-sm" />
      </footer>
    </li>
  );
}

function Left({ office: { tasks = [] } }: { office: InsuranceOffice }) {
  // The filter makes a new array, so sorting it leaves the stored order of the tasks alone.
  const open = tasks.filter(isOpen).sort(byUrgency);
  if (open.length === 0) return <span class="dim">{t("Nichts offen")}</span>;
  // The most urgent open task gives the badge its date and colour. With 3 open and the first one
  // overdue it is red and counts 3; if the first has no date, dueTone gives nothing and the badge
  // is amber.
  const due = open[0]?.due ?? "";
  return (
    <span class={`badge ${dueTone(due) ?? "amber"}`}>
      {[t("{n} offen", { n: open.length }), fmtDate(due)].filter(Boolean).join(" · ")}
    </span>
  );
}

// ---- A new one ----

function create(): void {
  // Starts with the first kind in the list, as each entry is a pair of kind and description.
  // "other" steps in only if the list is empty.
  const draft = { kind: kinds()[0]?.[0] ?? "other", name: "" };
  recordDialog<typeof draft, InsuranceOffice>({
    size: "sm",
    title: t("Stelle erfassen"),
    enter: true,
    draft,
    // Just kind and name are asked for here; the other fields are filled in on the office's own
    // page, which `after` opens by the new id.
    Form: ({ bind }) => (
      <div class="grid">
        <Field cls="c12" label={t("Art")}>
          <Select
            {...bind("kind")}
            choices={kinds().map(([kind, { label }]) => [kind, t(label)])}
          />
        </Field>
        <Field cls="c12" label={t("Name der Stelle")}>
          <TextInput {...bind("name")} />
        </Field>
      </div>
    ),
    ok: t("Erfassen"),
    // The office comes into being only here, so a dialog that never gets this far leaves no
    // half-made entry in the list.
    store({ kind, name }) {
      const office = newOffice(kind, name);
      offices().push(office);
      return office;
    },
    after: ({ id }) => go(`/versicherungen/${id}`),
  });
}
