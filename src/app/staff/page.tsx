// The staff of the firm: hours of the month, what they come to, and the list of everybody.

import { isActive, shiftMonth } from "../../core/staff/month.ts";
import { useChanges } from "../base/changes.ts";
import { type TextKey, t, tn } from "../base/i18n.ts";
import { useKept } from "../base/kept.ts";
import { can } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import { Button, Empty, Icon, IconButton, type IconName, Tabs } from "../ui/index.tsx";
import { PageHead } from "../ui/page.tsx";
import { edit } from "./dialog.tsx";
import { HoursTab } from "./hours.tsx";
import { StaffList } from "./list.tsx";
import { PayrollTab } from "./payroll.tsx";
import { monthLabel, openTabs, shown, type TabId } from "./state.ts";
import "./staff.css";

/**
 * Icon and text key of each tab. The Record over TabId makes a new tab without an entry here a
 * type error.
 */
const LABELS = {
  zeiten: ["clock", "Zeiterfassung"],
  lohn: ["euro", "Lohnübersicht"],
  liste: ["idcard", "Mitarbeiterliste"],
} as const satisfies Record<TabId, readonly [IconName, TextKey]>;

export function StaffPage() {
  // This and useKept are hooks and have to run in the same order at every rendering. That is why
  // the test of the right comes after them: returning earlier would change the number of hooks
  // when a user gains or loses the right.
  useChanges();
  const [{ tab, month }, change] = useKept(shown);
  const tabs = openTabs();
  // The kept tab may not be open to this user. Then the first open one is shown, and the list if
  // there is none; the kept choice itself is not overwritten.
  const open = tabs.includes(tab) ? tab : (tabs[0] ?? "liste");
  const { employees } = firm();
  // Just for the line under the title. Whether the page shows its empty state depends on all
  // employees, so a firm with 4 former and no active ones reads 0 here and still gets its tabs.
  const active = employees.filter(isActive).length;
  if (!can("hr")) return <Closed />;
  return (
    <div class="page staff">
      <PageHead
        title="Mitarbeiter"
        sub={tn(active, "{n} aktiver Mitarbeiter", "{n} aktive Mitarbeiter")}
      >
        <div class="actions">
          <MonthNav month={month} onChange={(month) => change({ month })} />
          <NewEmployee />
        </div>
      </PageHead>
      <Tabs<TabId>
        label={t("Mitarbeiter")}
        value={open}
        choices={tabs.map((value) => ({ value, label: <TabLabel tab={value} /> }))}
        onChange={(tab) => change({ tab })}
      />
      {employees.length === 0 ? (
        <div class="card">
          <Empty
            icon="idcard"
            title={t("Noch keine Mitarbeiter")}
            text={t(
              "Legen Sie Ihre Mitarbeiter an. Danach tragen Sie hier täglich die Stunden ein und sehen am Monatsende Brutto, Netto und Lohnkosten.",
            )}
          >
            <NewEmployee cls="btn-primary" />
          </Empty>
        </div>
      ) : (
        <Body tab={open} month={month} />
      )}
    </div>
  );
}

function Body({ tab, month }: { tab: TabId; month: string }) {
  switch (tab) {
    case "zeiten":
      // The key makes a new HoursTab for each month, so nothing held in the component's own state
      // is carried from one month into the next. The payroll tab has no such key and stays mounted
      // while the month changes.
      return <HoursTab key={month} month={month} />;
    case "lohn":
      return <PayrollTab month={month} />;
    case "liste":
      return <StaffList />;
  }
}

function TabLabel({ tab }: { tab: TabId }) {
  const [icon, label] = LABELS[tab];
  return (
    <>
      <Icon name={icon} />
      {t(label)}
    </>
  );
}

/**
 * Used in the page head and, as the primary button, in the empty state. edit is called without an
 * employee here, unlike from the payslip, which passes one.
 */
function NewEmployee({ cls = "btn-secondary" }) {
  return (
    <Button cls={cls} icon="plus" onClick={() => edit()}>
      {t("Neuer Mitarbeiter")}
    </Button>
  );
}

/**
 * Holds no month itself: it passes the shifted one up, the page keeps it, and the new label comes
 * back as a prop. The label is a polite live region, so screen readers announce the change.
 */
function MonthNav({ month, onChange }: { month: string; onChange(month: string): void }) {
  return (
    <div class="period-nav">
      <IconButton
        icon="chevronLeft"
        label={t("Vormonat")}
        onClick={() => onChange(shiftMonth(month, -1))}
      />
      <b aria-live="polite">{monthLabel(month)}</b>
      <IconButton
        icon="chevronRight"
        label={t("Nächster Monat")}
        onClick={() => onChange(shiftMonth(month, 1))}
      />
    </div>
  );
}

function Closed() {
  return (
    <div class="page">
      <div class="card">
        <Empty
          icon="lock"
          title={t("Nur für berechtigte Personen")}
          text={t(
            "Personaldossiers sehen der Administrator und Benutzer mit dem Recht „Personaldossiers“.",
          )}
        />
      </div>
    </div>
  );
}
