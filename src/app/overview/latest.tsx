// The documents that somebody changed last.

import { joined } from "../../core/base/text.ts";
import { custName, status } from "../../core/data/index.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { totalsOf } from "../../core/documents/totals.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { readOnly } from "../data/session.ts";
import { custOf } from "../sales/output/index.ts";
import { Badge, Empty, Icon, Money } from "../ui/index.tsx";
import type { CardProps } from "./card.ts";

/**
 * Picks the six documents with the latest change out of all the firm's documents and lists them
 * with number, customer, gross amount and status. latest keeps a short sorted list while it walks
 * through the documents once, and LatestCard draws a Row for each. A firm without documents sees
 * an invitation to write its first offer instead.
 */
const SHOWN = 6;

/** Sorting thousands for the sake of six would take longer than the rest of the page. The newest stand at the end. */
function latest(docs: readonly Doc[]): Doc[] {
  const found: Doc[] = [];
  // Lowest value that still earns a place. It stays at minus infinity until six are found, so the
  // first six get in whatever their date.
  let least = Number.NEGATIVE_INFINITY;
  for (let i = docs.length - 1; i >= 0; i--) {
    const doc = docs[i];
    // A document without a date of change counts as 0, the oldest possible. An equal date still
    // passes.
    if (!doc || (doc.updatedAt || 0) < least) continue;
    // Finds the first entry that is not newer and goes in front of it; -1 means all are newer and
    // it goes to the end. With 90, 80, 70, 60, 50, 40 a document of 65 lands behind 70, the 40
    // drops out and least becomes 50.
    const at = found.findIndex(({ updatedAt }) => (updatedAt || 0) <= (doc.updatedAt || 0));
    found.splice(at < 0 ? found.length : at, 0, doc);
    // Math.min matters: setting the length to six while fewer are found would leave holes in the
    // list.
    found.length = Math.min(found.length, SHOWN);
    if (found.length === SHOWN) least = found.at(-1)?.updatedAt || 0;
  }
  return found;
}

export function LatestCard({ survey: { today } }: CardProps) {
  const docs = latest(firm().docs);
  return (
    <section class="card latest">
      <div class="card-head">
        <h2>{t("Zuletzt bearbeitet")}</h2>
      </div>
      {docs.length > 0 ? (
        <ul class="records">
          {docs.map((doc) => (
            <Row key={doc.id} doc={doc} today={today} />
          ))}
        </ul>
      ) : (
        <Empty
          icon="file"
          title={t("Noch keine Dokumente")}
          text={t("Erstellen Sie Ihr erstes Angebot – es dauert nur wenige Minuten.")}
        >
          {!readOnly() && (
            <a class="btn btn-primary" href="#/neu/angebot">
              {t("Neues Angebot")}
            </a>
          )}
        </Empty>
      )}
    </section>
  );
}

function Row({ doc, today }: { doc: Doc; today: string }) {
  return (
    <li>
      <a href={`#/dokument/${doc.id}`}>
        <Icon name={doc.type === "angebot" ? "quote" : "invoice"} />
        <span>
          <b>{doc.number || t("Entwurf")}</b>
          <small>{joined(" · ", custName(custOf(doc)), doc.subject)}</small>
        </span>
        <Money value={totalsOf(doc).gross} land={doc.land} cls="r" />
        <Badge status={status(doc, today)} />
      </a>
    </li>
  );
}
