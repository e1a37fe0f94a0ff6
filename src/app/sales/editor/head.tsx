// What the document is, how it stands, and what can be done with it.

import { custName, STATUS, status } from "../../../core/data/index.ts";
import { wholeInvoiceOf } from "../../../core/documents/actions/billing.ts";
import { isOwed } from "../../../core/documents/actions/payments.ts";
import type { StoredStatus } from "../../../core/documents/doc.ts";
import { typeLabel } from "../../../core/documents/label.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { readOnly } from "../../data/session.ts";
import { Back } from "../../frame/back.tsx";
import {
  Badge,
  Button,
  Icon,
  IconButton,
  type IconName,
  MoreButton,
  menu,
  PrintButton,
} from "../../ui/index.tsx";
import * as docs from "../documents/index.ts";
import { moreItems, outputItems } from "./menus.ts";
import { bill, output, saveDocument } from "./saving.tsx";
import { customer, find, hasChanges, locked, numberOf, work } from "./work.ts";

/**
 * Two sources feed the head. Name, number and the unsaved mark come from the working copy, while
 * the status badge and the status menu go by the stored record. So a change that is typed but not
 * saved never moves the badge.
 */
export function Head() {
  const { doc, isNew } = work();
  // A new document has no record to look up. Without one the badge falls back to "entwurf" and the
  // status is not a button.
  const stored = isNew ? undefined : find(doc.id);
  const isOffer = doc.type === "angebot";
  // An empty name must fall through to the placeholder as well, hence || and not ??.
  const name = custName(customer()) || t("Kein Kunde ausgewählt");
  const [label, number] = [t(typeLabel(doc)), numberOf(doc)];
  return (
    <header class="doc-head">
      <Back to={isOffer ? "#/angebote" : "#/rechnungen"} />
      <Icon name={isOffer ? "quote" : "invoice"} cls="type opt" />
      <div class="doc-name">
        <h1 title={`${label} ${number}`}>
          <span>{label}</span> <span>{number}</span>
          {!doc.number && <span class="tag opt">{t("vorläufig")}</span>}
        </h1>
        {stored && isOffer && !readOnly() ? (
          <button
            type="button"
            class="status"
            title={t("Status")}
            aria-haspopup="menu"
            onClick={openStatus}
          >
            <span class="opt">{t("Status")}</span>
            <Badge status={status(stored)} />
            <Icon name="chevronDown" />
          </button>
        ) : (
          <Badge status={stored ? status(stored) : "entwurf"} />
        )}
        <p class="who cut" title={name}>
          {name}
        </p>
        <span class="unsaved" role="status">
          {hasChanges() && <span>{t("Ungespeichert")}</span>}
        </span>
      </div>
      <div class="actions">
        <PrintButton title={`${t("Drucken")} (${t("Strg+P")})`} onClick={() => output("print")} />
        <span class="btn-split">
          <Button icon="download" onClick={() => output("pdf")}>
            PDF
          </Button>
          <IconButton
            icon="chevronDown"
            cls="btn-secondary"
            label={t("Weitere Ausgaben")}
            aria-haspopup="menu"
            onClick={({ currentTarget }) => menu(currentTarget, outputItems())}
          />
        </span>
        <NextStep />
        <MoreButton cls="btn-ghost btn-sm" label={t("Weitere Aktionen")} items={moreItems} />
      </div>
    </header>
  );
}

interface Step {
  id: string;
  icon: IconName;
  label: string;
  run(): unknown;
}

/** The green button says the next step. All that a document may come to lie on one another, so it keeps its width. */
function NextStep() {
  // Both steps are built each time, because the button draws the two labels and only switches one
  // of them off. The choice between them depends on the stored record, the unsaved changes and the
  // lock.
  const { doc, isNew, isUnlocked } = work();
  const stored = isNew ? undefined : find(doc.id);
  const save: Step = {
    id: "doc-save",
    icon: "check",
    label: t("Speichern"),
    // The arrow keeps the click event from reaching saveDocument as its argument.
    run: () => saveDocument(),
  };
  // Whatever is not an invoice is treated as an offer here, so its further step is billing.
  const other: Step =
    doc.type === "rechnung"
      ? { id: "doc-pay", icon: "euro", label: t("Zahlung erfassen"), run: pay }
      : { id: "doc-bill", icon: "invoice", label: t("Angebot abrechnen …"), run: bill };
  // Going on is offered only from a stored state: there is a record, the user may write, nothing
  // is unsaved and the lock was not lifted by hand. Otherwise the further step would work on a
  // record that differs from what the screen shows.
  const isSettled = stored && !readOnly() && !hasChanges() && !isUnlocked;
  // This asks the stored record and not the working copy. An invoice must still be owed; an offer
  // must be accepted and must not have a whole invoice among the firm's documents yet.
  const isReady =
    doc.type === "rechnung"
      ? stored && isOwed(stored)
      : stored?.status === "angenommen" && !wholeInvoiceOf(firm().docs, stored);
  // The further step wins, then saving, then nothing. An accepted offer without an invoice shows
  // billing; after one keystroke hasChanges turns isSettled false and the button says save. A
  // locked invoice that is no longer owed gets neither, and the button is gone.
  const next = isSettled && isReady ? other : locked() ? undefined : save;
  if (!next) return null;
  return (
    <Button
      id={next.id}
      cls="btn-primary next"
      title={next === save ? t("Strg+S") : undefined}
      onClick={next.run}
    >
      <span>
        {[save, other].map((step) => (
          <span
            key={step.id}
            class={step === next ? "" : "off"}
            aria-hidden={step === next ? undefined : true}
          >
            <Icon name={step.icon} />
            {step.label}
          </span>
        ))}
      </span>
    </Button>
  );
}

/**
 * Looks the record up at the click, so the dialog gets the stored invoice and not the working
 * copy. Without a record nothing happens.
 */
function pay(): void {
  const invoice = find(work().doc.id);
  if (invoice) docs.paymentDialog(invoice);
}

/**
 * The statuses that can be set by hand on an offer, in the order of the menu.
 */
const CHOICES: readonly StoredStatus[] = ["entwurf", "offen", "angenommen", "abgelehnt"];

/**
 * Only the id is held while the menu is open. The check mark is worked out as the menu opens, from
 * the record as it then stands.
 */
function openStatus({ currentTarget }: { currentTarget: HTMLElement }): void {
  const { id } = work().doc;
  menu(
    currentTarget,
    CHOICES.map((each) => ({
      label: t(STATUS[each].label),
      icon: find(id)?.status === each ? "check" : undefined,
      // The record is fetched again, since it may have been replaced or deleted while the menu was
      // open.
      onClick: () => {
        const offer = find(id);
        if (offer) docs.setStatus(offer, each);
      },
    })),
  );
}
