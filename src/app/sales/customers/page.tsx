// One customer: how to reach him, what he has brought in, and all his offers and invoices.

import { fmtDate, toISO } from "../../../core/base/dates.ts";
import { mailLink } from "../../../core/base/mail.ts";
import { fmtMoney } from "../../../core/base/money.ts";
import { callLink } from "../../../core/base/phone.ts";
import { byId } from "../../../core/base/records.ts";
import { billTo, custName, hasAddr, status } from "../../../core/data/index.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { typeLabel } from "../../../core/documents/label.ts";
import { recipientLines } from "../../../core/documents/layout/index.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import type { Customer } from "../../../core/sales/customer.ts";
import { newestFirst, stats } from "../../../core/sales/customers.ts";
import { useChanges } from "../../base/changes.ts";
import { t, tn, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { followsLink } from "../../data/session.ts";
import { Back, Gone } from "../../frame/back.tsx";
import { go, render, type ScreenProps } from "../../frame/router.tsx";
import {
  Avatar,
  Badge,
  Button,
  type Column,
  Icon,
  type IconName,
  longestAmount,
  Money,
  MoreButton,
  Table,
} from "../../ui/index.tsx";
import { edit, mayChange } from "./dialog.tsx";
import { remove } from "./remove.ts";
import "./customers.css";

/**
 * The id comes from the address, so it may be absent or belong to nobody. Callers must expect
 * `undefined`: the page shows a notice, and the title falls back to a general word.
 */
export function customerOf(id: string | undefined): Customer | undefined {
  return byId(firm().customers, id);
}

export function CustomerPage({ params }: ScreenProps) {
  // Called for its effect alone: the page is drawn again when data change. As a hook it has to
  // stay above the early return, so that it runs in every rendering.
  useChanges();
  const customer = customerOf(params.id);
  // Reached by an old link, and also when the customer is deleted while his page stands open.
  if (!customer) {
    return (
      <Gone
        icon="users"
        title={t("Kunde nicht gefunden")}
        to="#/kunden"
        back={t("Zur Kundenliste")}
      />
    );
  }
  // Filtered once and given to both cards, so the figures and the table speak of the same
  // documents.
  const docs = firm().docs.filter(({ customerId }) => customerId === customer.id);
  return (
    <div class="page customer">
      <Head customer={customer} />
      <div class="cols">
        <Contact customer={customer} />
        <div class="stack">
          <Figures docs={docs} />
          <Documents docs={docs} />
        </div>
      </div>
    </div>
  );
}

function Head({ customer }: { customer: Customer }) {
  const { id, number, type, createdAt } = customer;
  const name = custName(customer);
  // Without a creation date this is falsy and drops out of `facts` below. Otherwise the stored
  // value goes through `Date` and an ISO day before it is formatted.
  const since = createdAt && t("Kunde seit {d}", { d: fmtDate(toISO(new Date(createdAt))) });
  // Joined with dots after empty parts are removed: a customer without number and date shows only
  // "Firma" or "Privat".
  const facts = [number, type === "firma" ? t("Firma") : t("Privat"), since];
  return (
    <div class="page-head">
      <Back to="#/kunden" />
      <Avatar name={name} cls="lg" />
      <div class="title">
        <h1>{name}</h1>
        <p class="sub">{facts.filter(Boolean).join(" · ")}</p>
      </div>
      {mayChange() && (
        <div class="actions">
          <Button icon="edit" onClick={() => edit(customer, () => render(true))}>
            {t("Bearbeiten")}
          </Button>
          <a class="btn btn-secondary" href={`#/neu/angebot?kunde=${id}`}>
            <Icon name="quote" />
            {t("Neues Angebot")}
          </a>
          <a class="btn btn-primary" href={`#/neu/rechnung?kunde=${id}`}>
            <Icon name="invoice" />
            {t("Neue Rechnung")}
          </a>
          <MoreButton
            label={t("Weitere Aktionen")}
            items={() => [
              {
                label: t("Kunde löschen"),
                icon: "trash",
                danger: true,
                // The second argument runs only after a real deletion. It leads to the list, since
                // this page has no customer left to show; after a refusal or a "no" the user stays
                // here.
                onClick: () => remove(customer, () => go("/kunden")),
              },
            ]}
          />
        </div>
      )}
    </div>
  );
}

function Contact({ customer }: { customer: Customer }) {
  const { phone, mobile, email, vatId, notes, bill } = customer;
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Kontakt")}</h2>
      </div>
      <div class="card-body facts">
        <Fact icon="pin">
          <Lines lines={recipientLines(customer, tWord)} />
        </Fact>
        {(phone || mobile) && (
          <Fact icon="phone">
            <span class="several">
              {phone && <Phone number={phone} />}
              {mobile && (
                <span>
                  <Phone number={mobile} /> <span class="small dim">{t("Mobil")}</span>
                </span>
              )}
            </span>
          </Fact>
        )}
        {email && (
          <Fact icon="mail">
            <Mail address={email} />
          </Fact>
        )}
        {hasAddr(bill) && (
          <Fact icon="invoice">
            <span class="small dim">{t("Rechnungsadresse")}</span>
            <br />
            <Lines
              lines={recipientLines(billTo(customer, { type: "rechnung", addrUse: "bill" }), tWord)}
            />
            {bill?.email && <Mail address={bill.email} />}
          </Fact>
        )}
        {vatId && (
          <Fact icon="bank">
            <span class="small dim">{t("USt-IdNr.")}</span>
            <br />
            {vatId}
          </Fact>
        )}
        {notes && <p class="note plain">{notes}</p>}
      </div>
    </section>
  );
}

function Fact({ icon, children }: { icon: IconName; children: preact.ComponentChildren }) {
  return (
    <div>
      <Icon name={icon} />
      <span>{children}</span>
    </div>
  );
}

function Lines({ lines }: { lines: readonly string[] }) {
  // The index serves as key because two lines may read the same, and the spans hold no state that
  // could end up at the wrong line.
  return lines.map((line, i) => (
    <span key={i} class="line">
      {line}
    </span>
  ));
}

function Phone({ number }: { number: string }) {
  // `callLink` makes the target, while the visible text stays as it was entered.
  return (
    <a href={callLink(number)} onClick={followsLink}>
      {number}
    </a>
  );
}

function Mail({ address }: { address: string }) {
  return (
    <a href={mailLink(address)} onClick={followsLink}>
      {address}
    </a>
  );
}

/**
 * The sums come from `stats`; only the accepted offers are counted here.
 */
function Figures({ docs }: { docs: readonly Doc[] }) {
  const { total, yearSum, open, quotes, invoices } = stats(docs);
  // `status` is the stored field here and hides the imported function of that name. Of an accepted
  // offer, a draft offer and an invoice, one is counted.
  const accepted = docs.filter(
    ({ type, status }) => type === "angebot" && status === "angenommen",
  ).length;
  // Serves only as the label beside `yearSum`, whose range is settled in `stats`. It comes from
  // the clock of the device.
  const year = new Date().getFullYear();
  return (
    <section class="card figures">
      <div>
        <span class="figure-label">{t("Umsatz gesamt (netto)")}</span>
        <Money cls="figure" value={total} />
        <span class="small dim">{t("davon {y}: {v}", { y: year, v: fmtMoney(yearSum) })}</span>
      </div>
      <div>
        <span class="figure-label">{t("Offen")}</span>
        <Money cls={open === 0 ? "figure dim" : "figure warn"} value={open} />
        <span class="small dim">{tn(invoices, "von {n} Rechnung", "von {n} Rechnungen")}</span>
      </div>
      <div>
        <span class="figure-label">{t("Angebote")}</span>
        <span class="figure">{quotes}</span>
        <span class="small dim">{t("{n} angenommen", { n: accepted })}</span>
      </div>
    </section>
  );
}

/**
 * Draws the table with the newest document first; a row opens its document.
 */
function Documents({ docs }: { docs: readonly Doc[] }) {
  const columns: Column<Doc>[] = [
    { id: "type", head: t("Typ"), cell: typeCell, title: ({ subject }) => subject },
    { id: "number", head: t("Nummer"), width: 118, cell: ({ number }) => number || "—" },
    {
      id: "subject",
      head: t("Betreff"),
      cls: "muted wide-only",
      // On narrow screens `typeCell` carries the subject instead, in its part marked `narrow`.
      cell: ({ subject }) => <span class="two">{subject}</span>,
      title: ({ subject }) => subject,
    },
    { id: "date", head: t("Datum"), cell: ({ date }) => fmtDate(date) },
    {
      id: "amount",
      head: t("Betrag"),
      cls: "num",
      // Gross, and formatted for the document's own `land`. The turnover in the figures is net, so
      // this column doesn't add up to it.
      cell: (doc) => <Money value={totalsOf(doc).gross} land={doc.land} />,
    },
    {
      id: "status",
      head: t("Status"),
      cls: "after-num",
      // The badge shows the answer of `status()`, not the stored field that the count of accepted
      // offers reads.
      cell: (doc) => <Badge status={status(doc)} />,
    },
  ];
  // The style sheet gets the column widths as custom properties, measured in characters. Labels
  // are measured after translation: with "Angebot" (7) and "Rechnung" (8) `--type` is "8ch". A
  // change of what the cells show has to be followed here.
  const widths = {
    "--type": `${Math.max(...docs.map((doc) => t(typeLabel(doc)).length))}ch`,
    "--amount": `${longestAmount(docs.map((doc) => totalsOf(doc).gross))}ch`,
  };
  return (
    <section class="card docs" style={widths}>
      <div class="card-head">
        <h2>{t("Dokumente")}</h2>
      </div>
      {docs.length === 0 ? (
        <p class="none">{t("Noch keine Dokumente für diesen Kunden.")}</p>
      ) : (
        <Table
          label={t("Dokumente")}
          rows={newestFirst(docs)}
          columns={columns}
          keyOf={({ id }) => id}
          onOpen={({ id }) => go(`/dokument/${id}`)}
          rowHeight={44}
        />
      )}
    </section>
  );
}

function typeCell(doc: Doc) {
  return (
    <span class="kind">
      <Icon name={doc.type === "angebot" ? "quote" : "invoice"} />
      <span class="cut">
        {t(typeLabel(doc))}
        <span class="sub narrow">{doc.subject}</span>
      </span>
    </span>
  );
}
