// What the head of a list offers: a new document, and the invoices for the tax advisor.

import { useState } from "preact/hooks";
import * as region from "../../../core/base/region.ts";
import { isIssued } from "../../../core/documents/actions/billing.ts";
import type { DocRow } from "../../../core/documents/actions/list.ts";
import type { DocType } from "../../../core/documents/doc.ts";
import { t } from "../../base/i18n.ts";
import { readOnly } from "../../data/session.ts";
import { Button, Icon, menu } from "../../ui/index.tsx";
import { exportArchive } from "../archive.ts";
import { csvInvoices } from "../delivery/index.ts";
import { failed } from "../documents/output.ts";
import { joins } from "./joins.ts";

/**
 * The type goes into the address as it is, which is where the new document learns what it is to
 * be.
 */
export function NewDoc({ type }: { type: DocType }) {
  if (readOnly()) return null;
  return (
    <a class="btn btn-primary" href={`#/neu/${type}`}>
      <Icon name="plus" />
      {type === "angebot" ? t("Neues Angebot") : t("Neue Rechnung")}
    </a>
  );
}

interface HandOversProps {
  shown: readonly DocRow[];
  years: readonly string[];
}

/**
 * What is offered depends on the right to write: the bank file needs it, the yearly archive
 * appears only without it, and the CSV is there in both cases.
 */
export function HandOvers({ shown, years }: HandOversProps) {
  // Read anew at each draw, so a part that has joined since then gets its button the next time.
  const { readBankFile, exportDatev } = joins;
  const journal = () => {
    // Starts from the rows on screen, so year, status and search decide what the file holds;
    // documents not yet issued drop out.
    const issued = shown.map(({ doc }) => doc).filter(isIssued);
    // Sorting in place is harmless to the table, because `filter` has already made a new array.
    const byNumber = issued.sort((a, b) => a.number.localeCompare(b.number));
    return csvInvoices(byNumber).catch(failed);
  };
  return (
    <>
      {readBankFile && !readOnly() && (
        <Button
          icon="bank"
          title={t(
            "camt.053 oder camt.054 aus dem E-Banking: bezahlte Rechnungen werden automatisch als bezahlt markiert",
          )}
          onClick={() => void readBankFile(() => undefined)}
        >
          {t("Bankdatei einlesen")}
        </Button>
      )}
      <Button icon="table" onClick={journal}>
        {t("CSV für Steuerberater")}
      </Button>
      {exportDatev && region.has("datev") && (
        <Button icon="download" onClick={() => void exportDatev()}>
          {t("DATEV-Export")}
        </Button>
      )}
      {readOnly() && <YearlyArchive years={years} />}
    </>
  );
}

function YearlyArchive({ years }: Pick<HandOversProps, "years">) {
  // Serves as both flag and label: empty means idle, any other text is what the busy button gets,
  // such as "3 / 12".
  const [progress, setProgress] = useState("");
  const make = async (year: string) => {
    // Marks the button busy before the export has reported its first step.
    setProgress("…");
    await exportArchive(year, (done, total) => setProgress(`${done} / ${total}`));
    setProgress("");
  };
  // The button does not export by itself but opens a menu with one entry per year; with no years
  // it is disabled, as the menu would be empty.
  return (
    <Button
      icon="archive"
      aria-haspopup="menu"
      busy={progress}
      disabled={years.length === 0}
      onClick={({ currentTarget }) =>
        menu(
          currentTarget,
          years.map((year) => ({ label: year, onClick: () => make(year) })),
        )
      }
    >
      {t("Jahresarchiv (ZIP)")}
    </Button>
  );
}
