// Plan and budget by trade, on the page of a site.

import { useMemo } from "preact/hooks";
import { todayISO } from "../../../core/base/dates.ts";
import { type Cents, cents } from "../../../core/base/money.ts";
import { type Planned, planned, spanText } from "../../../core/sites/plan.ts";
import type { Site } from "../../../core/sites/site.ts";
import { type Budget, budget, label, ordered, suggest } from "../../../core/sites/trades.ts";
import { useChanges } from "../../base/changes.ts";
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { canView, isAdmin } from "../../data/session.ts";
import {
  Button,
  type Column,
  confirm,
  longestAmount,
  Money,
  Table,
  toast,
} from "../../ui/index.tsx";
import { TradeDot } from "../figures.tsx";
import type { PartProps } from "../joins.ts";
import { Card } from "../page/card.tsx";
import { change, mayChange } from "../records.ts";
import { byLabel } from "./people.ts";
import { editPhase } from "./phase.tsx";
import { Shares, StackBar } from "./stack.tsx";
import "./plan.css";

/**
 * Works out the sums once and shares them: the table takes its columns of money from them, `Sums`
 * the hint and the bars below. Buttons that alter the plan depend on `mayChange`, amounts on
 * `isAdmin`; the two are separate questions.
 */
export function PlanCard({ site }: PartProps) {
  const changes = useChanges();
  // `changes` is not read by the calculation. It is a dependency because `firm()` is none: without
  // it the sums would stay as they were when an offer or a cost changes but `site` is still the
  // same object.
  const sums = useMemo(() => budget(site, firm()), [changes, site]);
  const rows = planned(site);
  const today = todayISO();
  // Decides both whether a proposal is offered and which of the two texts stands in place of an
  // empty plan, so that the text never mentions a button for which there is no offer.
  const hasOffer = sums.auto.size > 0;
  return (
    <Card
      id="site-trades"
      title={t("Plan & Budget nach Gewerk")}
      end={
        <>
          {mayChange() && hasOffer && (
            <Button cls="btn-ghost btn-sm" icon="sparkle" onClick={() => propose(site)}>
              {t("Vorschlag aus Angebot")}
            </Button>
          )}
          {mayChange() && (
            <Button cls="btn-ghost btn-sm" icon="plus" onClick={() => editPhase(site)}>
              {t("Gewerk")}
            </Button>
          )}
          {canView("karte") && (
            <a class="head-link" href="#/karte">
              {t("Karte")}
            </a>
          )}
        </>
      }
    >
      {rows.length > 0 ? (
        <Table
          cls="phases"
          label={t("Plan & Budget nach Gewerk")}
          rows={rows}
          columns={columnsOf(sums, rows)}
          keyOf={({ phase }) => phase.id}
          rowCls={({ from, to }) => (to < today ? "past" : from <= today ? "running" : "")}
          onOpen={({ phase }) => editPhase(site, phase)}
        />
      ) : (
        <p class="none">
          {hasOffer
            ? t(
                "Noch kein Plan. „Vorschlag aus Angebot“ legt je Gewerk einen Abschnitt mit Budget und Zeitraum an – danach passen Sie ihn an.",
              )
            : t(
                "Noch kein Plan. Legen Sie die Gewerke mit Zeitraum an, oder verknüpfen Sie ein Angebot – dann wird das Budget je Gewerk aus den Positionen berechnet.",
              )}
        </p>
      )}
      {isAdmin() && <Sums site={site} sums={sums} />}
    </Card>
  );
}

/**
 * Replaces the whole plan by one derived from the offer; nothing is merged. An empty plan is
 * replaced without a question, any other only after a yes. Of the site passed in, only the id and
 * the old plan are used.
 */
async function propose({ id, plan }: Site): Promise<void> {
  const isSure =
    plan.length === 0 ||
    (await confirm({
      title: t("Plan aus dem Angebot neu erstellen?"),
      text: t("Der bisherige Plan dieser Baustelle wird ersetzt."),
      ok: t("Neu erstellen"),
    }));
  // Whoever cancels leaves before anything is read or written.
  if (!isSure) return;
  // Looked up again by its id, because the question may have stood open for a while and the site
  // from the click may be out of date by now.
  const site = firm().sites.find((site) => site.id === id);
  const proposed = site ? suggest(site, firm()) : [];
  // An offer without amounts has nothing to plan by: whatever is planned stays.
  if (site && proposed.length === 0) {
    // Has to return before `change`, or the empty proposal would wipe out the existing plan.
    toast(t("Im Angebot stehen keine Beträge. Der Plan bleibt, wie er ist."), { kind: "info" });
    return;
  }
  change(id, (site) => {
    site.plan = proposed;
  });
}

/** Signs in the columns of money: with more of them there is no room for a column of names. */
const ROOMY = 36;

/**
 * Measures the amounts first, since their widths decide whether the names get a column of their
 * own. Each column of money is as wide as its longest amount in `ch` plus 16 pixels, the last one
 * plus 24.
 */
function columnsOf(sums: Budget, rows: readonly Planned[]): Column<Planned>[] {
  // Without the rights of an admin there are no columns of money. The sum of the lengths is then
  // 0, so the column of names is there.
  const amounts = isAdmin() ? amountsOf(sums) : [];
  // `?? []` lets `flatMap` drop trades without an amount, while an amount of 0 is still measured.
  const lengths = amounts.map(({ of }) =>
    longestAmount(rows.flatMap(({ phase }) => of(phase.trade) ?? [])),
  );
  // The limit itself still counts as roomy: lengths of 12, 12 and 12 make 36 and keep the column
  // of names, 13, 12 and 12 make 37 and lose it.
  const isRoomy = lengths.reduce((sum, length) => sum + length, 0) <= ROOMY;
  return [
    {
      id: "trade",
      head: t("Gewerk"),
      // The names also stand under the trade, in either case. If they have a column too, this line
      // gets the class `narrow`, the counterpart of `wide-only` in `byColumn`.
      cell: ({ phase }) => (
        <>
          <TradeDot trade={phase.trade} />
          {tWord(label(phase.trade))}
          <span class={`sub in ${isRoomy ? "narrow" : ""}`}>{byLabel(phase)}</span>
          {phase.note && <span class="sub in">{phase.note}</span>}
        </>
      ),
      // `filter` drops an empty note, so that no separator is left at the end.
      title: ({ phase }) => [tWord(label(phase.trade)), phase.note].filter(Boolean).join(" · "),
    },
    { id: "period", head: t("Zeitraum"), cell: ({ from, to }) => spanText(from, to) },
    ...(isRoomy ? [byColumn()] : []),
    ...amounts.map(
      ({ id, head, of, none }, i): Column<Planned> => ({
        id,
        head,
        cls: "num",
        width: `calc(${lengths[i]}ch + ${i === amounts.length - 1 ? 24 : 16}px)`,
        // Tested against `undefined`, not for truth: an amount of 0 is shown as money, a missing
        // one as the dash or as nothing. Only a negative rest is marked.
        cell({ phase }) {
          const amount = of(phase.trade);
          if (amount === undefined) return none && <span class="dim">{none}</span>;
          return <Money value={amount} cls={id === "remaining" && amount < 0 ? "neg" : ""} />;
        },
      }),
    ),
  ];
}

function byColumn(): Column<Planned> {
  return {
    id: "by",
    head: t("Ausgeführt von"),
    cls: "muted wide-only",
    cell: ({ phase }) => <span class="two">{byLabel(phase)}</span>,
    title: ({ phase }) => byLabel(phase),
  };
}

/**
 * One column of money. `head` is already translated when the object is made, so the list has to be
 * built while rendering and not once for the module.
 */
interface Amount {
  id: string;
  head: string;
  /**
   * Goes by the trade, not by the phase: two phases of the same trade both show the full amount of
   * that trade.
   */
  of(trade: string): Cents | undefined;
  /** Stands where there is none. */
  none?: string;
}

function amountsOf({ by, costs }: Budget): Amount[] {
  // A rest needs a budget: costs alone give none. Missing costs count as 0, so the rest is then
  // the whole budget. It may fall below zero: 5 000 less 6 200 is -1 200.
  const restOf = (trade: string) => {
    const own = by.get(trade);
    return own === undefined ? undefined : cents(own - (costs.get(trade) ?? 0));
  };
  return [
    { id: "budget", head: t("Budget"), of: (trade) => by.get(trade), none: "—" },
    { id: "costs", head: t("Kosten"), of: (trade) => costs.get(trade) },
    { id: "remaining", head: t("Rest"), of: restOf },
  ];
}

function Sums({ site: { plan }, sums: { by, total } }: { site: Site; sums: Budget }) {
  // Trades with a budget for which no phase exists. The hint waits for a first phase, because with
  // an empty plan it would list every one of them.
  const missing = ordered(by).filter((id) => !plan.some(({ trade }) => trade === id));
  return (
    <>
      {plan.length > 0 && missing.length > 0 && (
        <p class="unplanned hint">
          {t("Im Angebot, aber nicht im Plan: {g}", {
            g: missing.map((trade) => tWord(label(trade))).join(", "),
          })}
        </p>
      )}
      {total !== 0 && (
        <div class="card-body budget">
          <StackBar by={by} total={total} />
          <Shares by={by} total={total} />
          <p class="hint">
            {t(
              "Budget aus den Positionen des Angebots (netto). Material und Maschinen zählen zum Gewerk der Arbeit davor. Kosten: Einträge unter „Material und Fremdkosten“ mit diesem Gewerk.",
            )}
          </p>
        </div>
      )}
    </>
  );
}
