// Whether the site pays: the key figures at the top, and the sum behind them.

import type { ComponentChildren } from "preact";
import { cents, fmtNum } from "../../../core/base/money.ts";
import { costKinds } from "../../../core/sites/cost.ts";
import type { SiteResult } from "../../../core/sites/result.ts";
import { t, tn } from "../../base/i18n.ts";
import { isAdmin } from "../../data/session.ts";
import { Money } from "../../ui/index.tsx";
import { hrs, Progress, Row } from "../figures.tsx";
import { Part } from "./card.tsx";

/**
 * Shows hours and working days to everyone who sees the site, and costs and result to admins
 * alone. The numbers come ready from sum; what is decided here is the wording, which depends on
 * whether hours were planned and whether the result is measured against an offer or against
 * invoices.
 */
export function Figures({ sum }: { sum: SiteResult }) {
  const { min, planMin, offers, days, byEmp, total, result } = sum;
  // Used when there are no planned hours, and tells the two reasons apart: an offer is linked but
  // holds no hours, or there is no offer at all.
  const unplanned = offers.length > 0 ? t("Angebot ohne Stunden") : t("Kein Angebot verknüpft");
  return (
    <section class="card figures site-figures">
      <Figure
        label={t("Stunden")}
        value={`${hrs(min)} ${t("Std.")}`}
        more={planMin > 0 ? t("von {p} Std. laut Angebot", { p: hrs(planMin) }) : unplanned}
      >
        <Progress sum={sum} />
      </Figure>
      <Figure
        label={t("Arbeitstage")}
        value={days}
        more={tn(byEmp.size, "{n} Mitarbeiter", "{n} Mitarbeiter")}
      />
      {isAdmin() && (
        <>
          <Figure
            label={t("Kosten bisher")}
            value={<Money value={total} />}
            more={t("Lohn, Material und Fahrzeug")}
          />
          <Figure
            label={sum.basisIsOffer ? t("Restbudget") : t("Ergebnis")}
            value={<Money value={result} cls={result < 0 ? "bad" : ""} />}
            more={resultText(sum)}
          />
        </>
      )}
    </section>
  );
}

/**
 * The line under the result. The basis is asked first, since measured against an offer the result
 * is what is left of the budget, and a share of turnover would make no sense. The percentage is
 * shown when something has been billed; without that there is no turnover to relate it to.
 */
function resultText({ basisIsOffer, billed, result, margin }: SiteResult): string {
  if (basisIsOffer) {
    return result < 0 ? t("Kosten über dem Angebot") : t("Angebot minus Kosten bisher");
  }
  return billed > 0
    ? t("{p} % vom Umsatz", { p: fmtNum(margin, 1) })
    : t("noch kein Angebot und keine Rechnung");
}

interface FigureProps {
  label: string;
  value: ComponentChildren;
  more: string;
  children?: ComponentChildren;
}

/**
 * Children go below the text; the hours use this for their progress bar.
 */
function Figure({ label, value, more, children }: FigureProps) {
  return (
    <div>
      <span class="figure-label">{label}</span>
      <span class="figure">{value}</span>
      <span class="small dim">{more}</span>
      {children}
    </div>
  );
}

// ---- The sum ----

export function SumsPart({ sum }: { sum: SiteResult }) {
  // Lays the sum out from top to bottom: income, minus labour, other costs and vehicle, then the
  // result. Invoices are the income as soon as something is billed, and until then it is the
  // offer, even at 0. If both exist, they are set against each other again below the result.
  const { billed, offerNet, invoices, min, labor, vehicle, days, km, planMin, progress } = sum;
  // Costs are held as positive amounts and turned negative just for display. The minus makes a
  // plain number of them, so cents turns it back into an amount that Money takes.
  const minus = (amount: number) => <Money value={cents(-amount)} />;
  return (
    <Part title={t("Nachkalkulation")} cls="site-sums">
      <div class="card-body">
        <dl class="calc">
          {billed > 0 ? (
            <Row
              label={t("Umsatz netto (Rechnungen)")}
              more={tn(invoices.length, "{n} Rechnung", "{n} Rechnungen")}
            >
              <Money value={billed} />
            </Row>
          ) : (
            <Row
              label={t("Angebot netto")}
              more={offerNet > 0 ? t("noch nicht berechnet") : t("kein Angebot verknüpft")}
            >
              <Money value={offerNet} />
            </Row>
          )}
          <Row
            label={t("Lohnkosten")}
            more={t("{h} Std. inkl. Arbeitgeberanteile", { h: hrs(min) })}
          >
            {minus(labor)}
          </Row>
          {[...sum.other].map(([kind, amount]) => (
            <Row key={kind} label={kindLabel(kind)}>
              {minus(amount)}
            </Row>
          ))}
          <Row
            label={t("Fahrzeugkosten (geschätzt)")}
            more={
              km > 0
                ? t("{n} Fahrten × {k} km hin und zurück", { n: days, k: km })
                : t("Entfernung unbekannt")
            }
          >
            {minus(vehicle)}
          </Row>
          <Result sum={sum} />
          {billed > 0 && offerNet > 0 && (
            <>
              <Row label={t("Angebot netto")}>
                <Money value={offerNet} />
              </Row>
              <Row label={t("Berechnet")}>
                <Money value={billed} />
              </Row>
            </>
          )}
          {planMin > 0 && (
            <>
              <Row label={t("Stunden laut Angebot")}>{hrs(planMin)}</Row>
              <Row label={t("Stunden gearbeitet")}>
                <span class={progress > 1 ? "bad" : ""}>
                  {hrs(min)} ({Math.round(progress * 100)} %)
                </span>
              </Row>
            </>
          )}
        </dl>
        <p class="hint">
          {t(
            "Lohnkosten: Stunden × Stundenlohn des Mitarbeiters plus Arbeitgeberanteile. Fahrzeug: je Arbeitstag eine Hin- und Rückfahrt mit dem ersten Fahrzeug aus Einstellungen → Fahrzeuge & Kosten. Stunden laut Angebot: Stundenpositionen plus Leistungen nach Fläche/Menge ÷ Verrechnungssatz.",
          )}
        </p>
      </div>
    </Part>
  );
}

/**
 * Takes any string, because stored costs may carry a kind that the list does not know; those go by
 * the label of "sonstiges". hasOwn, unlike the in operator, does not accept inherited names such
 * as "toString".
 */
export function kindLabel(kind: string): string {
  return t(
    costKinds[Object.hasOwn(costKinds, kind) ? (kind as keyof typeof costKinds) : "sonstiges"],
  );
}

function Result({ sum: { basisIsOffer, billed, result, margin } }: { sum: SiteResult }) {
  // Exactly 0 is not a loss: against an offer it reads as a remaining budget of 0, against
  // invoices as a gain.
  const isLoss = result < 0;
  // Four cases from two questions. For a result of -200 the label says that the budget is exceeded
  // if an offer is the basis, and otherwise that there is a loss. Of the positive ones, just a
  // gain from invoices is coloured as good, since a remaining budget can still be used up.
  const label = basisIsOffer
    ? isLoss
      ? t("Budget überschritten")
      : t("Restbudget")
    : isLoss
      ? t("Verlust")
      : t("Gewinn");
  return (
    <Row label={label} cls="result">
      <span class={isLoss ? "bad" : basisIsOffer ? "" : "good"}>
        <Money value={result} />
        {billed > 0 && ` · ${fmtNum(margin, 1, 1)} %`}
      </span>
    </Row>
  );
}
