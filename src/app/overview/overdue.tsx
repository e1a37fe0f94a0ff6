// Invoices whose day has passed, the oldest first.

import { daysBetween } from "../../core/base/dates.ts";
import { joined } from "../../core/base/text.ts";
import { custName } from "../../core/data/index.ts";
import type { Surveyed } from "../../core/overview/survey.ts";
import { t, tn } from "../base/i18n.ts";
import { readOnly } from "../data/session.ts";
import { reminderDialog } from "../sales/documents/index.ts";
import { custOf } from "../sales/output/index.ts";
import { Button, Empty, Money } from "../ui/index.tsx";
import type { CardProps } from "./card.ts";

/**
 * Shows the first five overdue invoices, each with its open amount, the days since it was due and
 * a button for a reminder. Which invoices are overdue and in what order is settled in the survey;
 * nothing is sorted here. Unlike many other cards this one stays when the list is empty and then
 * says that everybody has paid.
 */
const SHOWN = 5;

export function OverdueCard({ survey: { overdue, today } }: CardProps) {
  return (
    <section class={overdue.length > 0 ? "card attention" : "card"}>
      <div class="card-head">
        <h2>{t("Überfällige Rechnungen")}</h2>
        {overdue.length > SHOWN && (
          <a class="more" href="#/rechnungen?f=ueberfaellig">
            {t("Alle")}
          </a>
        )}
      </div>
      {overdue.length > 0 ? (
        <ul class="overview-list">
          {overdue.slice(0, SHOWN).map((invoice) => (
            <Row key={invoice.doc.id} invoice={invoice} today={today} />
          ))}
        </ul>
      ) : (
        <Empty
          icon="check"
          title={t("Keine überfälligen Rechnungen")}
          text={t("Alle Kunden haben pünktlich bezahlt.")}
        />
      )}
    </section>
  );
}

/**
 * The amount is what is still open according to the survey, not the total of the invoice. It is
 * the same field that FiguresRow adds up for its overdue tile. The reminder button is missing in a
 * read-only session.
 */
function Row({ invoice: { doc, sums }, today }: { invoice: Surveyed; today: string }) {
  // An invoice due on 2025-03-01 is 14 days late on 2025-03-15. Without a due date today stands in
  // for it, which gives 0 days.
  const late = daysBetween(doc.dueDate ?? today, today);
  return (
    <li class="to-do">
      <a href={`#/dokument/${doc.id}`}>
        <b>{joined(" · ", doc.number, custName(custOf(doc)))}</b>
        <small>{joined(" · ", doc.subject, tn(late, "seit {n} Tag", "seit {n} Tagen"))}</small>
      </a>
      <Money value={sums.open} land={doc.land} cls="late" />
      {!readOnly() && (
        <Button cls="btn-ghost btn-sm" icon="bell" onClick={() => reminderDialog(doc)}>
          {t("Erinnern")}
        </Button>
      )}
    </li>
  );
}
