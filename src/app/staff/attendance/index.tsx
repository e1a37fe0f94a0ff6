// Attendance: who is where, what has to be looked at, and what becomes hours.

import { cfg, firmGeo, geoOf } from "../../../core/staff/attendance/index.ts";
import { changed, useChanges } from "../../base/changes.ts";
import { type TextKey, t, tn } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { go, registerView, screen, type View } from "../../frame/router.tsx";
import { Button, Icon, type IconName, Note, Tabs } from "../../ui/index.tsx";
import { PageHead } from "../../ui/page.tsx";
import { joins } from "../joins.ts";
import { BadWeatherTab } from "./badWeather.tsx";
import { DayTab } from "./day.tsx";
import { addStamp } from "./editor.tsx";
import { PlanTab } from "./plan.tsx";
import { editGeo } from "./position.tsx";
import { RequestsTab } from "./requests.tsx";
import { RulesTab } from "./rules.tsx";
import { dayOf, isDay, isTab, mayChange, shown, TABS, type TabId, type TabProps } from "./state.ts";
import { WeekTab } from "./week.tsx";
import "./attendance.css";

export { editGeo } from "./position.tsx";
export { ruleText } from "./rule.tsx";
export { people } from "./state.ts";

const page = screen(Attendance);

/**
 * A link can name a tab and a date. Values that fail isTab or isDay are ignored, and what was
 * shown before stays. Both are written to the shared state before the page is mounted, so its
 * first drawing already has them.
 */
export const mount: View["mount"] = (area, params, keep) => {
  const { tab, datum } = params;
  if (isTab(tab)) shown.tab = tab;
  if (isDay(datum)) shown.date = datum;
  // The page remembers both from here on; the address would bring them back at the next redraw.
  if (tab || datum) history.replaceState(null, "", "#/anwesenheit");
  page.mount(area, params, keep);
};

export const title = () => t("Anwesenheit");

// Runs when the module is loaded: importing it is enough to make the view known under "att".
registerView("att", { mount, title });

function Attendance() {
  useChanges();
  // Works on the same object that mount writes to, which is how a tab from the address reaches the
  // page.
  const [view, change] = useKept(shown);
  const { tab } = view;
  return (
    <div class="page attendance">
      <PageHead
        title="Anwesenheit"
        sub={t(
          "Stempel aus Pelmor Team: Arbeitsbeginn, Material, Baustelle, Pause und Feierabend – mit Prüfung des Standorts.",
        )}
        subCls="wide-only"
      >
        <div class="actions">
          {joins.phones?.isConnected() && <Fetch />}
          {mayChange() && (tab === "tag" || tab === "woche") && (
            <Button icon="plus" onClick={() => addStamp(dayOf(view))}>
              {t("Stempel nachtragen")}
            </Button>
          )}
        </div>
      </PageHead>
      <Alerts />
      <Tabs<TabId>
        label={t("Anwesenheit")}
        value={tab}
        choices={TABS.map((value) => ({ value, label: <TabLabel tab={value} /> }))}
        onChange={(tab) => change({ tab })}
      />
      <Body view={view} change={change} />
    </div>
  );
}

/**
 * The day, the week and the plan share one view, so a date chosen in one is still there in the
 * others. The remaining tabs do not depend on a date and get no props. A new tab needs a case here
 * as well as an entry in LABELS.
 */
function Body(props: TabProps) {
  switch (props.view.tab) {
    case "tag":
      return <DayTab {...props} />;
    case "woche":
      return <WeekTab {...props} />;
    case "plan":
      return <PlanTab {...props} />;
    case "antraege":
      return <RequestsTab />;
    case "wetter":
      return <BadWeatherTab />;
    case "regeln":
      return <RulesTab />;
  }
}

/**
 * Tied to TabId by the type check: a tab without icon and label does not compile.
 */
const LABELS = {
  tag: ["clock", "Tag"],
  woche: ["calendar", "Woche"],
  plan: ["table", "Einsatzplan"],
  antraege: ["mail", "Anträge"],
  wetter: ["cloudRain", "Schlechtwetter"],
  regeln: ["pin", "Standorte & Regeln"],
} as const satisfies Record<TabId, readonly [IconName, TextKey]>;

function TabLabel({ tab }: { tab: TabId }) {
  const [icon, label] = LABELS[tab];
  // Zero for tabs on which nothing waits, and zero draws no number.
  const n = waiting(tab);
  return (
    <>
      <Icon name={icon} />
      <span>{t(label)}</span>
      {n > 0 && <span class="cnt warn">{n}</span>}
    </>
  );
}

/** What the office has not decided yet. */
function waiting(tab: TabId): number {
  // Either list may be missing from the firm's data; it then counts as empty.
  const { stampReqs = [], badWeather = [] } = firm();
  // The two lists use different words for undecided: "offen" for requests and "neu" for bad
  // weather. Mixing them up would count nothing.
  if (tab === "antraege") return stampReqs.filter(({ status }) => status === "offen").length;
  if (tab === "wetter") return badWeather.filter(({ status }) => status === "neu").length;
  return 0;
}

function Fetch() {
  // Hides the browser's own fetch inside this component; the call goes to the connected phones.
  const fetch = async () => {
    try {
      await joins.phones?.fetch();
    } finally {
      // Reports a change after a failure too, so the page does not go on showing the state from
      // before the attempt. The error itself is not caught and passes on to the button.
      changed();
    }
  };
  return (
    <Button icon="refresh" onClick={fetch}>
      {t("Jetzt abholen")}
    </Button>
  );
}

// ---- What keeps stamps from arriving, or from being accepted ----

function Alerts() {
  // While stamping is switched off, the hints about connection and positions are left out, because
  // this one comes first.
  if (!cfg(firm()).on) {
    return (
      <Note cls="alert">
        <span>
          <b>{t("Stempeln mit dem Handy ist ausgeschaltet.")}</b>{" "}
          {t("Unter „Standorte & Regeln“ einschalten.")}
        </span>
      </Note>
    );
  }
  // Counts sites in use that have no position. One such site gives the singular text below,
  // several the plural with their number.
  const n = activeSites().filter((site) => !geoOf(site)).length;
  // The phones part may be absent. Then there is no Trouble to draw, and isConnected gives
  // undefined, so the note about the missing connection appears.
  const { Trouble } = joins.phones ?? {};
  return (
    <>
      {Trouble && <Trouble />}
      {!joins.phones?.isConnected() && (
        <Note cls="alert">
          <span>
            <b>{t("Die Firma ist nicht mit Pelmor Cloud verbunden.")}</b>{" "}
            {t("Ohne Pelmor Cloud kommen keine Stempel vom Handy an.")}
          </span>
          <Button cls="btn-secondary btn-sm" onClick={() => go("/einstellungen/cloud")}>
            {t("Zu Pelmor Cloud")}
          </Button>
        </Note>
      )}
      {!firmGeo(firm()) && (
        <Note kind="warn" icon="pin" cls="alert">
          <span>
            <b>{t("Die Firma hat noch keinen Standort.")}</b>{" "}
            {t(
              "Arbeitsbeginn und Feierabend in der Firma werden abgelehnt, bis er festgelegt ist.",
            )}
          </span>
          {mayChange() && (
            <Button cls="btn-secondary btn-sm" onClick={() => editGeo()}>
              {t("Festlegen")}
            </Button>
          )}
        </Note>
      )}
      {n > 0 && (
        <Note kind="warn" icon="pin" cls="alert">
          <span>
            <b>{tn(n, "{n} Baustelle ohne Standort", "{n} Baustellen ohne Standort")}</b>{" "}
            {t(
              "Dort wird „Auf der Baustelle“ abgelehnt. Standort unter „Standorte & Regeln“ festlegen.",
            )}
          </span>
        </Note>
      )}
    </>
  );
}

/** Those in work, and those that somebody's phone offers. */
function activeSites() {
  // A finished site never counts, even if a phone offers it. Of the others, an active site counts
  // in any case, and one with another status only if it is offered to at least one employee whose
  // phone has an id. The set removes repeats when several phones offer the same site.
  const { sites, employees } = firm();
  const offered = new Set(
    employees
      .filter(({ mobile }) => mobile?.id)
      .flatMap((employee) => joins.phones?.sitesOf(employee) ?? []),
  );
  return sites.filter(
    ({ id, status }) => status !== "fertig" && (status === "aktiv" || offered.has(id)),
  );
}
