// Offers that nobody has answered, and the ways to ask: by phone, by mail, or by hand.

import { fmtDate } from "../../core/base/dates.ts";
import { fmtMoney } from "../../core/base/money.ts";
import { callLink } from "../../core/base/phone.ts";
import { byId } from "../../core/base/records.ts";
import { fill } from "../../core/base/text.ts";
import { addHistory, custName } from "../../core/data/index.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { salutation, vars } from "../../core/documents/layout/index.ts";
import { totalsOf } from "../../core/documents/totals.ts";
import { type FollowUp, followUps } from "../../core/overview/followUps.ts";
import type { Customer } from "../../core/sales/customer.ts";
import { t } from "../base/i18n.ts";
import { firm, S } from "../base/state.ts";
import { followsLink, readOnly, save } from "../data/session.ts";
import * as mail from "../mail/index.ts";
import { find } from "../sales/documents/index.ts";
import { ctx, inItsCountry, mailText } from "../sales/output/index.ts";
import { Button, Icon, IconButton, Money, toast } from "../ui/index.tsx";
import type { CardProps } from "./card.ts";

/**
 * Lists up to five offers that wait for an answer and lets the user call, write a mail or tick
 * them off. followUps picks them from the survey's offers for the given day, and without any the
 * card is absent. Ticking off and a sent mail both end in record, which adds a history entry to
 * the offer and saves. followMail only prepares and opens the mail; recording it is left to the
 * caller.
 */
const SHOWN = 5;

export function FollowUpsCard({ survey: { offers, today } }: CardProps) {
  const waiting = followUps({ docs: offers }, today);
  if (waiting.length === 0) return null;
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Angebote nachfassen")}</h2>
        <span class="n">{t("netto")}</span>
        {waiting.length > SHOWN && (
          <a class="more" href="#/angebote?f=offen">
            {t("Alle")}
          </a>
        )}
      </div>
      <ul class="overview-list">
        {waiting.slice(0, SHOWN).map((offer) => (
          <Row key={offer.doc.id} offer={offer} />
        ))}
      </ul>
    </section>
  );
}

/**
 * Gives the customer as the firm's records hold it now, or undefined when the id matches none.
 * Callers must allow for that.
 */
function customerOf({ customerId }: Doc): Customer | undefined {
  return byId(firm().customers, customerId);
}

function Row({ offer: { doc, status, days } }: { offer: FollowUp }) {
  const customer = customerOf(doc);
  // The name held in the document goes before the one on record. Phone and mail come from the
  // record alone, so an offer whose customer is not found can still show a name but has no call or
  // mail button.
  const name = custName(doc.cust ?? customer);
  // With || an empty phone number also gives way to the mobile one; ?? would stop at the empty
  // text.
  const phone = customer?.phone || customer?.mobile;
  // An expired offer names its last valid day, any other the number of days without an answer.
  const since =
    status === "abgelaufen"
      ? t("abgelaufen am {d}", { d: fmtDate(doc.validUntil) })
      : t("seit {n} Tagen ohne Antwort", { n: days });
  return (
    <li class="follow-up">
      <a class="title" href={`#/dokument/${doc.id}`}>
        <b>{[doc.number, name].filter(Boolean).join(" · ")}</b>
        <small>{[since, doc.subject].filter(Boolean).join(" · ")}</small>
      </a>
      <Money value={totalsOf(doc).net} land={doc.land} />
      <div class="does">
        {phone && (
          <a
            class="btn btn-ghost btn-icon btn-sm"
            href={callLink(phone)}
            title={t("Anrufen: {n}", { n: phone })}
            aria-label={t("Anrufen: {n}", { n: phone })}
            onClick={followsLink}
          >
            <Icon name="phone" />
          </a>
        )}
        {customer?.email && !readOnly() && (
          <IconButton
            cls="btn-ghost btn-sm"
            icon="mail"
            label={t("Nachfass-E-Mail schreiben")}
            onClick={async () => (await followMail(doc)) && record(doc.id, "E-Mail")}
          />
        )}
        {!readOnly() && (
          <Button
            cls="btn-ghost btn-sm"
            icon="check"
            title={t("Nachgefasst – erscheint in 14 Tagen wieder, falls keine Antwort kommt")}
            onClick={() => {
              // record refuses when the offer is not found or the session is read-only. The
              // message must not claim success then.
              if (!record(doc.id)) return;
              toast(
                t(
                  "Erledigt – das Angebot erscheint in 14 Tagen wieder, falls keine Antwort kommt.",
                ),
              );
            }}
          >
            {t("Erledigt")}
          </Button>
        )}
      </div>
    </li>
  );
}

/** Not a change of the offer itself: it keeps its place among the documents that were edited last. */
function record(id: string, info = ""): boolean {
  // Looked up by id at the moment of recording, because a mail dialog may have been open since the
  // row was drawn. Read-only is asked here again for the same reason, though the buttons are
  // hidden in that state.
  const offer = find(id);
  if (!offer || readOnly()) return false;
  // The entry must be in the offer before save() runs. Ticking off by hand leaves info empty, a
  // mail passes its own word, and a session without a user gives an empty name.
  addHistory(offer, "followup", S.user?.name ?? "", info);
  save();
  return true;
}

/** False when the user closed the dialog without sending. */
export function followMail(offer: Doc): Promise<mail.Sent | false> {
  const context = ctx(offer);
  const { s, lang = "de", tot } = context;
  const customer = customerOf(offer);
  // The mail names the gross amount, although the row in the card shows the net one. No-break
  // spaces from fmtMoney become ordinary ones in the mail text.
  const values = inItsCountry(offer, () =>
    vars(offer, context, tot, {
      anrede: salutation(customer, lang),
      betrag: fmtMoney(tot?.gross).replaceAll("\u00a0", " "),
    }),
  );
  // French has its own subject; every other language gets the German one, whatever language the
  // text below is in.
  const subject = lang === "fr" ? "Notre offre" : "Unser Angebot";
  // A customer without an address still opens the dialog, with the recipient left empty. The
  // promise gives false or what was sent, and a caller that wants the offer marked as followed up
  // has to act on it.
  return mail.open({
    title: t("Nachfassen: Angebot {n}", { n: offer.number }),
    to: customer?.email ?? "",
    subject: mailText(offer, `${subject} ${offer.number} – ${s.company.name}`),
    text: mailText(offer, fill(s.texts.emailFollowUp, values)),
  });
}
