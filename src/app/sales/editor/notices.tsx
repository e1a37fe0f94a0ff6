// What somebody should know about the document before he goes on.

import * as region from "../../../core/base/region.ts";
import type { Settings } from "../../../core/data/settings.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import type { Notice } from "../../../core/documents/editing/assemble.ts";
import { accountFault, hasSlip, lacksTaxNumber } from "../../../core/settings/missing.ts";
import { t, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { readOnly } from "../../data/session.ts";
import { Button, confirm, Note, toast } from "../../ui/index.tsx";
import { LostDeductions, PartialAlert } from "../documents/billing/note.tsx";
import { takenText } from "./categories.tsx";
import { OnlineNote } from "./online.tsx";
import { cancel } from "./saving.tsx";
import { find, locked, unlock, work } from "./work.ts";

/**
 * The first note is one of three, in this order: reading only, locked, missing details of the
 * firm. A user who may only read therefore sees neither the buttons of the lock nor the call to
 * complete the settings. The notes below it are independent of one another and can stand together.
 */
export function Notices() {
  const { doc, isNew } = work();
  const isInvoice = doc.type === "rechnung";
  // A new offer does not count here, because the notes on the link, on partial bills and on the
  // invoice made from it all concern a stored one.
  const isOffer = !isInvoice && !isNew;
  // If the invoice that the offer names cannot be found, the note with its link is left out.
  const made = isOffer ? find(doc.invoiceId) : undefined;
  return (
    <div class="notices">
      {readOnly() ? (
        <Note kind="plain">
          {t(
            "Nur lesen: Sie sind als Buchhaltung angemeldet. PDF, Druck und E-Rechnung sind möglich, Änderungen nicht.",
          )}
        </Note>
      ) : locked() ? (
        <LockNote doc={doc} />
      ) : (
        isInvoice && <MissingNote />
      )}
      {isInvoice && <LostDeductions invoice={doc} isLocked={locked()} />}
      {doc.cancelledBy && (
        <Note kind="warn">
          {t("Diese Rechnung wurde storniert.")}{" "}
          <a href={`#/dokument/${doc.cancelledBy}`}>{t("Zur Stornorechnung")}</a>
        </Note>
      )}
      {doc.isStorno && (
        <Note>
          {t("Storno zu Rechnung {n}.", { n: doc.refNumber ?? "" })}{" "}
          <a href={`#/dokument/${doc.refId}`}>{t("Original öffnen")}</a>
        </Note>
      )}
      {isOffer && doc.online && <OnlineNote doc={doc} online={doc.online} />}
      {isOffer && <PartialAlert offer={doc} />}
      {made && (
        <Note>
          {t("Aus diesem Angebot wurde die Rechnung {n} erstellt.", { n: made.number })}{" "}
          <a href={`#/dokument/${made.id}`}>{t("Öffnen")}</a>
        </Note>
      )}
    </div>
  );
}

/**
 * Cancelling is offered only where it still makes sense: not on a cancellation and not on an
 * invoice already cancelled. Editing in spite of the lock is offered in each case, but asks first.
 */
function LockNote({ doc }: { doc: Doc }) {
  return (
    <Note kind="plain" icon="lock" cls="sealed">
      <b>
        {doc.isStorno
          ? t("Stornorechnung – schreibgeschützt")
          : t("Diese Rechnung ist versendet und schreibgeschützt.")}
      </b>
      <div class="actions">
        {!doc.isStorno && doc.status !== "storniert" && (
          <Button cls="btn-ghost btn-sm" onClick={cancel}>
            {t("Stornieren")}
          </Button>
        )}
        <Button cls="btn-ghost btn-sm" onClick={askUnlock}>
          {t("Trotzdem bearbeiten")}
        </Button>
      </div>
      <p>
        {region.code() === "DE"
          ? t(
              "Nach GoBD sollen versendete Rechnungen nicht mehr verändert werden. Korrekturen erfolgen über eine Stornorechnung.",
            )
          : t("Korrekturen erfolgen über eine Stornorechnung.")}
      </p>
    </Note>
  );
}

/**
 * Waits for the answer; a no leaves the document locked.
 */
async function askUnlock(): Promise<void> {
  const isSure = await confirm({
    title: t("Rechnung bearbeiten?"),
    text: t(
      "Die Rechnung wurde bereits versendet. Änderungen werden im Verlauf protokolliert. Senden Sie dem Kunden danach die korrigierte Fassung.",
    ),
    ok: t("Bearbeiten"),
    danger: true,
  });
  if (isSure) unlock();
}

/**
 * Puts up to two gaps into one note, the tax number before the account. Both texts are empty
 * strings when nothing is missing, and then no note is drawn.
 */
function MissingNote() {
  const { settings } = firm();
  const number = lacksTaxNumber(settings) ? numberText() : "";
  const account = accountText(settings);
  if (!number && !account) return null;
  // The link leads to the firm's address only if the tax number is there and accountFault finds
  // nothing. The one text left is then that about name, postcode and town. With a wrong IBAN, for
  // example, it leads to the bank details.
  const isAddress = !number && !accountFault(settings);
  return (
    <Note kind="warn">
      {number} {account}{" "}
      <a href={`#/einstellungen/${isAddress ? "firma" : "bank"}`}>
        {t("Jetzt in den Einstellungen ergänzen")}
      </a>
    </Note>
  );
}

/**
 * An empty string means that there is nothing to report. Faults of the account come first; the
 * address is looked at only when there are none.
 */
function accountText(settings: Settings): string {
  switch (accountFault(settings)) {
    case "missing":
      return t("Bankverbindung (IBAN) fehlt.");
    case "wrong":
      return t("Die IBAN der Firma ist ungültig.");
    case "foreign":
      return t("Ohne Schweizer IBAN hat die Rechnung keinen QR-Einzahlungsschein.");
    // The account is in order here, but a payment slip also needs the firm's name and address.
    // That matters only in a region that has the QR bill; elsewhere the text stays empty.
    case undefined:
      return region.has("qrbill") && !hasSlip(settings)
        ? t("Ohne Name, PLZ und Ort der Firma hat die Rechnung keinen QR-Einzahlungsschein.")
        : "";
  }
}

/**
 * Called only when the number is known to be missing. Germany has a sentence of its own that names
 * the law; the others share one, with SIRET put in for France and UID / MWST-Nr. for the rest.
 */
function numberText(): string {
  if (region.code() === "DE") {
    return t("Steuernummer oder USt-IdNr. fehlt (Pflichtangabe auf Rechnungen, § 14 UStG).");
  }
  const n = region.code() === "FR" ? t("SIRET") : t("UID / MWST-Nr.");
  return t("{n} fehlt (Pflichtangabe auf Rechnungen).", { n });
}

// ---- What was taken over into a new document ----

const NOTICE_DELAY = 300;

/**
 * The editor hands this to init, which runs before the screen is mounted. The timer puts the toast
 * off by 300 milliseconds, so it does not come up in the middle of mounting. The text is also made
 * only then.
 */
export function tellNotice(notice: Notice): void {
  setTimeout(() => toast(textOf(notice), { kind: "info" }), NOTICE_DELAY);
}

/**
 * There is no default on purpose of the types: each kind returns its own text, so a new kind of
 * notice without a case here fails the type check.
 */
function textOf(notice: Notice): string {
  switch (notice.about) {
    case "optional":
      return t("Optionale Positionen wurden nicht übernommen.");
    case "plan":
      // The count picks the form: 1 takes the first text, 3 the second, each with the number put
      // in for {n}.
      return tn(
        notice.n,
        "{n} Position aus dem Plan übernommen – bitte Preise ergänzen.",
        "{n} Positionen aus dem Plan übernommen – bitte Preise ergänzen.",
      );
    case "reports":
      return tn(
        notice.n,
        "Positionen aus {n} Arbeitsbericht übernommen.",
        "Positionen aus {n} Arbeitsberichten übernommen.",
      );
    case "deductions":
      return tn(notice.n, "{n} Anzahlung wird abgezogen.", "{n} Anzahlungen werden abgezogen.");
    case "category":
      return takenText(notice.n, notice.name);
  }
}
