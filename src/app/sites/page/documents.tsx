// The offers and invoices of the site.

import { compare, joined } from "../../../core/base/text.ts";
import { custName, status } from "../../../core/data/index.ts";
import { wholeInvoiceOf } from "../../../core/documents/actions/billing.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { Failure } from "../../../core/failures.ts";
import { link, linkable } from "../../../core/sites/actions.ts";
import { customerOf } from "../../../core/sites/costing.ts";
import type { Site } from "../../../core/sites/site.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { go } from "../../frame/router.tsx";
import { Badge, Button, Icon, type IconName, type MenuItem, Money, menu } from "../../ui/index.tsx";
import type { PartProps } from "../joins.ts";
import { mayChange } from "../records.ts";
import { Part } from "./card.tsx";

const iconOf = ({ type }: Doc): IconName => (type === "angebot" ? "quote" : "invoice");
/**
 * A document without a number goes by the word for a draft instead.
 */
const numberOf = ({ number }: Doc) => number || t("Entwurf");

/** The accepted offer becomes the invoice, if there is one that is not billed yet. */
function invoiceFor({ site, sum }: PartProps): void {
  // Two ways lead to the page of a new invoice. An accepted offer without a whole invoice is named
  // in the address as its source, together with the site. Otherwise the invoice starts from the
  // site and its customer alone. With several such offers the first in sum.offers is taken.
  const { docs } = firm();
  const accepted = sum.offers.find(
    (offer) => offer.status === "angenommen" && !wholeInvoiceOf(docs, offer),
  );
  go(
    accepted
      ? `/neu/rechnung?von=${accepted.id}&baustelle=${site.id}`
      : `/neu/rechnung?${originOf(site)}`,
  );
}

/** What the page of a finished site asks for; its invoice may be written already and only wait to be sent. */
export function billFinished(part: PartProps): void {
  // An invoice that is already drafted for this site is opened rather than a second one started.
  // Just drafts count here; with none, invoiceFor decides what the new invoice is based on.
  const draft = firm().docs.find(
    ({ siteId, type, status }) =>
      siteId === part.site.id && type === "rechnung" && status === "entwurf",
  );
  if (draft) go(`/dokument/${draft.id}`);
  else invoiceFor(part);
}

/**
 * The part of the address that tells a new document where it belongs. Site 7 of customer 3 gives
 * "baustelle=7&kunde=3"; without a customer it is "baustelle=7".
 */
function originOf({ id, customerId }: Site): string {
  return customerId ? `baustelle=${id}&kunde=${customerId}` : `baustelle=${id}`;
}

export function DocumentsPart({ site, sum }: PartProps) {
  // filter has already made a new array, so sorting in place does not disturb the order of the
  // firm's own documents. The oldest comes first, the other way round than in the list of costs.
  const docs = firm()
    .docs.filter(({ siteId }) => siteId === site.id)
    .sort((a, b) => compare(a.date, b.date));
  return (
    <Part
      title={t("Dokumente")}
      end={
        mayChange() && (
          <Button
            cls="btn-ghost btn-sm"
            aria-haspopup="menu"
            onClick={({ currentTarget }) => menu(currentTarget, candidates(site))}
          >
            {t("Verknüpfen")}
          </Button>
        )
      }
    >
      {docs.length === 0 ? (
        <p class="none">
          {t("Noch kein Angebot und keine Rechnung mit dieser Baustelle verknüpft.")}
        </p>
      ) : (
        <ul class="records">
          {docs.map((doc) => (
            <li key={doc.id}>
              <a href={`#/dokument/${doc.id}`}>
                <Icon name={iconOf(doc)} />
                <span>
                  <span class="t">{numberOf(doc)}</span>
                  <small>{doc.subject}</small>
                </span>
                <span class="r">
                  <Money value={totalsOf(doc).net} land={doc.land} />
                  <Badge status={status(doc)} />
                </span>
              </a>
            </li>
          ))}
        </ul>
      )}
      {mayChange() && (
        <div class="card-foot">
          <Button
            cls="btn-secondary btn-sm"
            icon="plus"
            onClick={() => go(`/neu/angebot?${originOf(site)}`)}
          >
            {t("Angebot")}
          </Button>
          <Button cls="btn-secondary btn-sm" icon="plus" onClick={() => invoiceFor({ site, sum })}>
            {t("Rechnung")}
          </Button>
        </div>
      )}
    </Part>
  );
}

/**
 * Called when the menu is opened, so it offers what can be linked at that moment. Picking an entry
 * ties the document to this site.
 */
function candidates(site: Site): MenuItem[] {
  const { customers } = firm();
  const docs = linkable(firm(), site);
  // A single disabled entry says why there is nothing to choose, where the menu would otherwise be
  // empty.
  if (docs.length === 0) {
    return [{ label: t("Keine weiteren Dokumente dieses Kunden"), disabled: true }];
  }
  return docs.map((doc) => {
    // The customer's name steps in where a document has no subject. One that already has a site is
    // marked below, because picking it takes it away from there.
    const name = joined(" · ", numberOf(doc), doc.subject || custName(customerOf(doc, customers)));
    return {
      icon: iconOf(doc),
      label: doc.siteId ? `${name} ${t("(andere Baustelle)")}` : name,
      onClick() {
        // The menu may have stood open while the document or the site went away. The throw comes
        // before save, so a link that failed is not followed by saving.
        if (!link(firm(), doc.id, site.id)) throw new Failure("record:gone");
        save();
      },
    };
  });
}
