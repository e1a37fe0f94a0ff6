// Invoices as data, when the user asks for them: an XML file of its own, or the PDF that carries it.

import type { Doc } from "../../../core/documents/doc.ts";
import * as xrechnung from "../../../core/documents/xrechnung/index.ts";
import { host } from "../../base/host.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type Action, download, modal, toast } from "../../ui/index.tsx";
import * as native from "../native.ts";
import { custOf, fileName, inItsCountry } from "../output/index.ts";
import { pdfDownload } from "./files.ts";

/**
 * Derived from `check`, so the dialogs here follow when its result changes.
 */
type Missing = ReturnType<typeof xrechnung.check>;

/** Answers whether the file was written. */
export async function xml(doc: Doc): Promise<boolean> {
  const customer = custOf(doc);
  // Check and build both run inside `inItsCountry` with the settings it hands over and the same
  // customer, so the file is built on the same terms as it was checked.
  const missing = inItsCountry(doc, (settings) => xrechnung.check(doc, settings, customer));
  // The question comes up only when something is missing. A "no" ends here, before anything is
  // built or written.
  if (missing.length > 0 && !(await exportsAnyway(missing))) return false;
  const content = inItsCountry(doc, (settings) => xrechnung.build(doc, settings, customer));
  if (host()) {
    native.saved(await native.saveFile(native.xmlRel(doc), content));
    return true;
  }
  const name = fileName(doc, "", "xml");
  return (await download(content, name, "application/xml;charset=utf-8")) !== "";
}

/**
 * Cancelling hands over no answer, which `tellMissing` turns into false; only the export button
 * passes true.
 */
function exportsAnyway(missing: Missing): Promise<boolean> {
  return tellMissing({
    title: t("XRechnung: Angaben fehlen"),
    intro: t("Für eine gültige E-Rechnung (XRechnung) fehlen noch folgende Angaben:"),
    missing,
    note: t("Für Privatkunden ist keine E-Rechnung nötig – das PDF reicht aus."),
    actions: [
      { label: t("Abbrechen") },
      {
        label: t("Trotzdem exportieren"),
        cls: "btn-primary",
        onClick: (close) => close(true),
      },
    ],
  });
}

/** Nothing when the document can't be an e-invoice, false when data are missing. */
export async function zugferd(doc: Doc): Promise<boolean | undefined> {
  // A draft or an invoice without a number is turned away before any data are checked, with a hint
  // on what to do first.
  if (doc.status === "entwurf" || !doc.number) {
    toast(t("Bitte die Rechnung zuerst speichern und abschließen."), { kind: "info" });
    return undefined;
  }
  // The format "pdf" means that the firm has switched the embedded data off, so there is nothing
  // to check.
  if (firm().settings.einvoice.format === "pdf") {
    const hint = t("ZUGFeRD ist in den Einstellungen ausgeschaltet (E-Rechnung & Archiv).");
    toast(hint, { kind: "info" });
    return undefined;
  }
  // Unlike in `xml`, the check is asked for the "en16931" rules.
  const missing = inItsCountry(doc, (settings) =>
    xrechnung.check(doc, settings, custOf(doc), "en16931"),
  );
  if (missing.length === 0) {
    await pdfDownload(doc);
    return true;
  }
  // The only button is "OK", so the answer doesn't matter; waiting just holds the result back
  // until the user has closed the notice.
  await tellMissing({
    title: t("E-Rechnung: Angaben fehlen"),
    intro: t("Für eine gültige E-Rechnung (ZUGFeRD) fehlen noch folgende Angaben:"),
    missing,
    note: t("Bis dahin wird ein normales PDF erstellt."),
    actions: [{ label: t("OK"), cls: "btn-primary" }],
  });
  return false;
}

interface Notice {
  title: string;
  intro: string;
  missing: Missing;
  note: string;
  actions: readonly Action[];
}

/** Answers true when the user goes on. */
function tellMissing({ title, intro, missing, note, actions }: Notice): Promise<boolean> {
  // Settled by `onClose` alone, so the caller goes on however the dialog was closed.
  return new Promise((resolve) => {
    modal({
      title,
      size: "sm",
      body: (
        <>
          <p>{intro}</p>
          <ul class="missing">
            {missing.map((text) => (
              <li key={text}>{t(text)}</li>
            ))}
          </ul>
          <p class="dim">{note}</p>
        </>
      ),
      actions,
      // Compared with true strictly: closing without an answer counts as "no", never as consent.
      onClose: (answer) => resolve(answer === true),
    });
  });
}
