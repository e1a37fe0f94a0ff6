// Who has brought most this year.

import { custName } from "../../core/data/index.ts";
import { topCustomers } from "../../core/overview/customers.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { Empty, Money } from "../ui/index.tsx";
import type { CardProps } from "./card.ts";

/**
 * Ranks the customers by their net revenue in the year of the survey. Choice, sums and order come
 * from topCustomers; the rank is simply the place in that list, so two customers with equal sums
 * still get different numbers. With no customers to rank, a note takes the place of the list and
 * the word for net is left out of the head.
 */
export function TopCard({ survey }: CardProps) {
  const best = topCustomers(firm(), survey);
  return (
    <section class="card top">
      <div class="card-head">
        <h2>{t("Top-Kunden {y}", { y: survey.year })}</h2>
        {best.length > 0 && <span class="n">{t("netto")}</span>}
      </div>
      {best.length > 0 ? (
        <ol class="records">
          {best.map(({ customer, sum }, i) => (
            <li key={customer.id}>
              <a href={`#/kunden/${customer.id}`}>
                <span class="rank">{i + 1}</span>
                <span>
                  <b>{custName(customer)}</b>
                  <small>{customer.city}</small>
                </span>
                <Money value={sum} cls="r" />
              </a>
            </li>
          ))}
        </ol>
      ) : (
        <Empty
          icon="users"
          title={t("Noch keine Daten")}
          text={t("Hier erscheinen Ihre umsatzstärksten Kunden.")}
        />
      )}
    </section>
  );
}
