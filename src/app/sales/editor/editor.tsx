// One offer or invoice on the screen: its parts in the order of the printed document, and the document beside them.

import { useMemo } from "preact/hooks";
import { getLang } from "../../../core/base/i18n.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { salutation } from "../../../core/documents/layout/index.ts";
import { useChanges } from "../../base/changes.ts";
import { T, t, tLegend } from "../../base/i18n.ts";
import { readOnly } from "../../data/session.ts";
import { Empty, Field, GrowArea, TextInput } from "../../ui/index.tsx";
import { DedCard } from "../documents/billing/deductions.tsx";
import { custOf } from "../output/index.ts";
import { AnnexCard } from "../pictures/card.tsx";
import { CustomerLine } from "./customer.tsx";
import { DetailsLine } from "./details.tsx";
import { Fold } from "./fold.tsx";
import { Head } from "./head.tsx";
import { History } from "./history.tsx";
import { Notices } from "./notices.tsx";
import { Payments } from "./payments.tsx";
import { Positions } from "./positions.tsx";
import { Preview } from "./preview.tsx";
import { writeNotes } from "./saving.tsx";
import { Section } from "./section.tsx";
import { GrandTotal, Totals } from "./totals.tsx";
import { edit, lang, locked, paymentText, printed, redrawn, useWork } from "./work.ts";
import "./editor.css";
import "./positions.css";

export function NotFound() {
  return (
    <Empty
      icon="alert"
      title={t("Dokument nicht gefunden")}
      text={t("Es wurde vielleicht gelöscht.")}
    >
      <a class="btn btn-primary" href="#/">
        {t("Zur Übersicht")}
      </a>
    </Empty>
  );
}

/**
 * Redraws with every change to the work, so it sorts the parts by how often they need it: the
 * customer and the details are kept between drawings, the texts and positions are not.
 */
export function Editor() {
  const changes = useChanges();
  const { doc, isNew } = useWork();
  const isLocked = locked();
  // Takes out the fields that change while typing below; head is everything else, so a field added
  // to Doc counts as part of it without further work here.
  const { items, intro, outro, payText, notes, ...head } = doc;
  // The items are not in head, yet the details show the BKP field as soon as one item has a
  // number. This flag carries that over without redrawing for every other change to an item.
  const bkp = items.some((item) => item.bkp);
  // Typing in a position or a text leaves the upper part as it is.
  const settled = [...Object.values(head), isNew, isLocked, bkp, changes, redrawn, getLang()];
  // Both parts take no props and read the work themselves, so whatever they depend on has to be in
  // settled or they go on showing old values. An optional field that appears or goes changes the
  // length of the list, which Preact also counts as a change.
  const customerLine = useMemo(() => <CustomerLine />, settled);
  const details = useMemo(() => <DetailsLine />, settled);
  const isInvoice = doc.type === "rechnung";
  // Only an invoice that has been saved and is no cancellation has payments. Once issued they
  // stand at the top of the form; for a draft they come after the annexes.
  const hasPayments = isInvoice && !isNew && !doc.isStorno;
  const isIssued = hasPayments && doc.status !== "entwurf";
  const mayDeduct = isInvoice && !doc.isStorno && !doc.partial;
  // A count of 0 passes on to sourceId, so an invoice made from an offer gets the card even before
  // it has deductions, and no 0 lands on the page.
  const hasDeductions = mayDeduct && (doc.deductions?.length || doc.sourceId);
  // Worked out from the printed customer and the language at each drawing. It is shown in front of
  // the introduction but is not part of the stored text.
  const greeting = salutation(custOf(printed()), lang());
  // Made once and placed further down, with a label of its own on an invoice, where the payment
  // text stands beside it.
  const closing = (
    <GrowArea
      id="doc-outro"
      aria-label={t("Schlusstext")}
      value={doc.outro}
      onChange={(outro) => edit({ outro })}
    />
  );
  // Used in one of two places, depending on isHandedOver, never in both, since its id may occur
  // only once. Its own disabled depends on the right to write, not on the lock.
  const internalNote = (
    <GrowArea
      id="doc-notes"
      aria-label={t("Interne Notiz")}
      disabled={readOnly()}
      placeholder={t("z. B. Absprachen, Zugang zum Garten, Material …")}
      value={doc.notes}
      onChange={(notes) => {
        edit({ notes });
        // On a locked document the note can still be changed, and it has its own way of being
        // saved. This must follow the edit, so that the work already holds the new text.
        if (isLocked) writeNotes();
      }}
    />
  );
  // What the assistant left open comes before the document.
  const isHandedOver = doc.status === "entwurf" && doc.history[0]?.info === "Ruvo";
  // The fieldset switches off all controls inside it at once when the document is locked.
  // Payments, notices, annexes, the history and the usual place of the note stand outside it and
  // are not touched by that; the annexes are told of the lock separately.
  return (
    <div class="editor">
      <Head />
      <div class="split">
        <div class="pane" id="doc-form">
          {isIssued && <Payments />}
          <Notices />
          <fieldset disabled={isLocked}>
            <div class="lines">
              {isHandedOver && (
                <Fold
                  title="Interne Notiz"
                  text={doc.notes}
                  says={doc.notes}
                  cls="handed-over"
                  open
                >
                  {internalNote}
                </Fold>
              )}
              {customerLine}
              {details}
              <Subject doc={doc} />
              <Fold
                title="Einleitung"
                text={`${greeting} ${doc.intro}`}
                says={
                  <>
                    {greeting} <span data-field="#doc-intro">{doc.intro}</span>
                  </>
                }
              >
                <p class="greeting">{greeting}</p>
                <GrowArea
                  id="doc-intro"
                  aria-label={t("Einleitung")}
                  placeholder={t("Einleitungstext …")}
                  value={doc.intro}
                  onChange={(intro) => edit({ intro })}
                />
              </Fold>
            </div>
            <Section
              title="Positionen"
              hint={!isLocked && t("Ziehen zum Sortieren")}
              cls="positions"
            >
              <Positions />
              <Totals />
            </Section>
            {hasDeductions && <DedCard doc={doc} isLocked={isLocked} />}
            <Section title="Schlusstext">
              {isInvoice && (
                <Field
                  label={t("Zahlungshinweis")}
                  hint={tLegend("Platzhalter: {betrag}, {faellig}, {nummer}")}
                >
                  <GrowArea
                    id="doc-payment"
                    value={paymentText()}
                    onChange={(payText) => edit({ payText })}
                  />
                </Field>
              )}
              {isInvoice ? <Field label={t("Schlusstext")}>{closing}</Field> : closing}
            </Section>
          </fieldset>
          <AnnexCard doc={doc} isLocked={isLocked} />
          {hasPayments && !isIssued && <Payments />}
          {!isHandedOver && (
            <Section title="Interne Notiz" hint={t("erscheint nicht auf dem Dokument")}>
              {internalNote}
            </Section>
          )}
          {doc.history.length > 0 && <History entries={doc.history} />}
        </div>
        <GrandTotal />
        <Preview />
      </div>
    </div>
  );
}

/**
 * The id is also used by CustomerLine, which moves the focus here once a customer has been picked.
 */
function Subject({ doc }: { doc: Doc }) {
  return (
    <div class="line">
      <h2>
        <label for="doc-subject">
          <T k="Betreff" />
        </label>
      </h2>
      <TextInput
        id="doc-subject"
        cls="input-sm"
        value={doc.subject}
        placeholder={
          doc.type === "angebot"
            ? t("z. B. Neugestaltung Vorgarten")
            : t("z. B. Gartenpflege Oktober 2026")
        }
        onChange={(subject) => edit({ subject })}
      />
    </div>
  );
}
