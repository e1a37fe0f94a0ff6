// All sites at a glance: who does what when, by the colours of the trades.

import { useMemo } from "preact/hooks";
import { budgets, shownSites, statusOf } from "../../../core/sites/plan.ts";
import { SITE_STATUS, type Site } from "../../../core/sites/site.ts";
import { type Budget, label, ordered, why } from "../../../core/sites/trades.ts";
import { useChanges } from "../../base/changes.ts";
import { t, tWord } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { isAdmin } from "../../data/session.ts";
import { go, registerView, screen } from "../../frame/router.tsx";
import { Button, Empty, IconButton, Seg } from "../../ui/index.tsx";
import { PageHead } from "../../ui/page.tsx";
import { TradeDot } from "../figures.tsx";
import { join } from "../joins.ts";
import { BudgetCard } from "./budget.tsx";
import { PlanCard } from "./card.tsx";
import { DiagramCard, DiagramTools } from "./diagram.tsx";
import { Gantt } from "./gantt.tsx";
import { Subcontractors } from "./subs.tsx";
import { type Change, kept, type View } from "./view.ts";
import "./plan.css";

export { phases, spanText as period } from "../../../core/sites/plan.ts";
export { TradeDot as dot } from "../figures.tsx";
export { byLabel } from "./people.ts";
export { editPhase } from "./phase.tsx";
export { editSub } from "./sub.tsx";

/**
 * Holds what the parts below share: the kept view, the sites shown, their budgets and the trades.
 * The parts report back through `change` and `choose`, and the new view then flows down to all of
 * them.
 */
function PlanScreen() {
  const changes = useChanges();
  // The view is replaced in part: `change` gets only the fields that are new, so each tool can
  // leave the others alone.
  const [view, change] = useKept(kept);
  const { sites, subs } = firm();
  // `changes` stands in for the content of the records, which may differ while `sites` is still
  // the same array.
  const shown = useMemo(() => shownSites(sites, new Set(view.show)), [changes, view.show]);
  // Stays the same function until something changes. `DiagramCard` relies on that: a new function
  // for each render would build its model anew each time.
  const budgetOf = useMemo(() => budgets(firm()), [changes]);
  // The right to see money comes first, so for others no total is looked at here. One site with a
  // total other than zero is enough for the card.
  const hasBudget = isAdmin() && shown.some((site) => budgetOf(site).total !== 0);
  // Taken from the sites shown, so hiding a status can also remove trades from the legend.
  const trades = tradesOf(shown, budgetOf);
  // Nobody could bring the others back if they stood behind a trade that is not shown.
  const focus = trades.includes(view.focus) ? view.focus : "";
  // Choosing the same trade again lifts the choice, since an empty focus stands for none. The
  // legend and the card of budgets both use it, so they can't disagree.
  const choose = (trade: string) => change({ focus: focus === trade ? "" : trade });
  const isTime = view.view === "zeit";
  // Card and tools of the diagram get the same objects, so the saved file is built from the same
  // sites and budgets as the picture.
  const diagram = { sites: shown, budgetOf, view, change };
  return (
    <div class="page all-sites">
      <PageHead
        title="Karte"
        sub={t("Alle Baustellen auf einen Blick: wer wann was macht – die Farbe zeigt das Gewerk.")}
      >
        <div class="actions">
          <Button cls="btn-secondary" icon="helmet" onClick={() => go("/baustellen")}>
            {t("Baustellen")}
          </Button>
        </div>
      </PageHead>
      <div class="tools gantt-tools">
        <Seg<View["view"]>
          label={t("Ansicht")}
          value={view.view}
          choices={[
            { value: "zeit", label: t("Zeitplan") },
            { value: "diagramm", label: t("Diagramm") },
          ]}
          onChange={(view) => change({ view })}
        />
        <Statuses sites={sites} view={view} change={change} />
        <div class="end">
          {isTime ? (
            <TimeTools view={view} change={change} />
          ) : (
            <DiagramTools {...diagram} trades={trades} />
          )}
        </div>
      </div>
      <section class="card gantt-card">
        {shown.length === 0 ? (
          <Empty
            icon="helmet"
            title={t("Keine Baustellen für diese Auswahl")}
            text={t("Legen Sie eine Baustelle an oder zeigen Sie auch abgeschlossene Baustellen.")}
          >
            <Button cls="btn-primary" onClick={() => go("/baustellen")}>
              {t("Zu den Baustellen")}
            </Button>
          </Empty>
        ) : (
          <>
            <Legend trades={trades} focus={focus} onChoose={choose} />
            {isTime ? (
              <Gantt sites={shown} budgetOf={budgetOf} view={{ ...view, focus }} />
            ) : (
              <DiagramCard {...diagram} />
            )}
          </>
        )}
      </section>
      <div class={hasBudget ? "plan-under" : "plan-under alone"}>
        {hasBudget && (
          <BudgetCard sites={shown} budgetOf={budgetOf} focus={focus} onChoose={choose} />
        )}
        <Subcontractors subs={subs} sites={sites} />
      </div>
    </div>
  );
}

/**
 * The order of the keys in `SITE_STATUS` is the order of the chips. The cast is needed because
 * `Object.keys` gives plain strings.
 */
const STATUSES = Object.keys(SITE_STATUS) as Site["status"][];

interface ToolProps {
  view: View;
  change: Change;
}

/**
 * The number on a chip counts all sites of the firm, not just those shown, so a status that is
 * switched off still tells how many it would bring. It goes by `statusOf` rather than by the
 * field.
 */
function Statuses({ sites, view: { show }, change }: ToolProps & { sites: readonly Site[] }) {
  return (
    <fieldset class="chips" aria-label={t("Status")}>
      {STATUSES.map((status) => {
        // A click takes the status out of the list or adds it at the end. Even the last one can be
        // taken out; the list is then empty.
        const isShown = show.includes(status);
        return (
          <button
            key={status}
            type="button"
            class="chip"
            aria-pressed={isShown}
            onClick={() =>
              change({ show: isShown ? show.filter((one) => one !== status) : [...show, status] })
            }
          >
            {t(SITE_STATUS[status].label)}{" "}
            <span class="n">{sites.filter((site) => statusOf(site) === status).length}</span>
          </button>
        );
      })}
    </fieldset>
  );
}

/**
 * Length and position of the window are independent: another length leaves `shift` as it is. Going
 * back makes it negative, and the button in the middle sets it to 0.
 */
function TimeTools({ view: { weeks, shift }, change }: ToolProps) {
  return (
    <>
      <Seg<View["weeks"]>
        label={t("Zeitraum")}
        value={weeks}
        choices={[
          { value: 13, label: t("3 Monate") },
          { value: 26, label: t("6 Monate") },
          { value: 52, label: t("12 Monate") },
        ]}
        onChange={(weeks) => change({ weeks })}
      />
      <span class="steps-nav">
        <IconButton
          icon="chevronLeft"
          cls="btn-secondary"
          label={t("Zurück")}
          onClick={() => change({ shift: shift - 1 })}
        />
        <Button cls="btn-secondary" onClick={() => change({ shift: 0 })}>
          {t("Heute")}
        </Button>
        <IconButton
          icon="chevronRight"
          cls="btn-secondary"
          label={t("Weiter")}
          onClick={() => change({ shift: shift + 1 })}
        />
      </span>
    </>
  );
}

/** Those that are planned somewhere or have a budget. */
function tradesOf(sites: readonly Site[], budgetOf: (site: Site) => Budget): string[] {
  // Used as a set: each trade gets the same 1, so amounts have no influence on what `ordered`
  // returns. It is a map because `ordered` is also given the amounts by trade elsewhere.
  const used = new Map<string, number>();
  for (const site of sites) {
    for (const { trade } of site.plan) used.set(trade, 1);
    // Trades with a budget belong to it even if no phase has them yet. Only the keys are read, so
    // no amount gets out to those who may not see money.
    for (const trade of budgetOf(site).by.keys()) used.set(trade, 1);
  }
  return ordered(used);
}

interface LegendProps {
  trades: readonly string[];
  focus: string;
  onChoose(trade: string): void;
}

/**
 * Each chip is a switch that shows its state by `aria-pressed`; whether a click sets or lifts the
 * focus is decided by the screen. Without trades nothing is rendered, not even an empty frame.
 */
function Legend({ trades, focus, onChoose }: LegendProps) {
  if (trades.length === 0) return null;
  return (
    <fieldset class="trade-legend" aria-label={t("Gewerk")}>
      {trades.map((trade) => (
        <button
          key={trade}
          type="button"
          class="chip"
          aria-pressed={focus === trade}
          title={tWord(why(trade))}
          onClick={() => onChoose(trade)}
        >
          <TradeDot trade={trade} />
          {tWord(label(trade))}
        </button>
      ))}
    </fieldset>
  );
}

/**
 * A function rather than a constant, so that the text is translated when it is asked for and not
 * once when the module loads.
 */
export function title(): string {
  return t("Karte");
}

/**
 * Made once for the module; the same object provides `mount` and is registered below.
 */
const view = screen(PlanScreen, { title });

export const { mount } = view;

// The name has to match the one that `PlanCard` asks `canView` for and links to.
registerView("karte", view);
// Runs on import: loading this module is enough to put the card on the page of a site, under the
// key `trades`.
join({ trades: PlanCard });
