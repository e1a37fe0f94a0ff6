// The recovery code on a sheet: as a file, on paper, in the clipboard.

import { fmtDateTime, todayISO } from "../../../core/base/dates.ts";
import { fileSafe } from "../../../core/base/text.ts";
import { t } from "../../base/i18n.ts";
import { S } from "../../base/state.ts";
import { addHold } from "../../data/oneWindow.tsx";
import { Button, download, Logo, printSheet, toast } from "../../ui/index.tsx";

/**
 * Empty while no data is loaded or the firm has no name, so each user of it needs a form that
 * works without one.
 */
const firmName = () => S.data?.settings.company.name ?? "";

/**
 * The firm stands in brackets after the heading, and with an empty name the brackets vanish too,
 * since `firm && …` then yields the empty text itself.
 */
function textFile(code: string): string {
  const firm = firmName();
  const lines = [
    `Pelmor – ${t("Wiederherstellungscode")}${firm && ` (${firm})`}`,
    "",
    code,
    "",
    `${t("Erstellt am")} ${fmtDateTime(Date.now())}`,
    t("Sicher aufbewahren! Mit diesem Code kann der Zugang wiederhergestellt werden."),
  ];
  return `${lines.join("\n")}\n`;
}

async function save(code: string): Promise<void> {
  // If nothing of the name is left for a file name, "Firma" takes its place, so the parts between
  // the underscores are never empty.
  const name = `Pelmor_Wiederherstellungscode_${fileSafe(firmName()) || "Firma"}_${todayISO()}.txt`;
  await download(textFile(code), name, "text/plain;charset=utf-8");
}

/**
 * A refused permission rejects the promise, and where the browser offers no clipboard at all the
 * access itself throws. Both end in the message that asks the user to write the code down.
 */
async function copy(code: string): Promise<void> {
  try {
    await navigator.clipboard.writeText(code);
    toast(t("Kopiert"));
  } catch {
    toast(t("Kopieren nicht möglich – bitte abschreiben."), { kind: "err" });
  }
}

function Sheet({ code }: { code: string }) {
  return (
    <div class="code-sheet">
      <Logo />
      <h1>{firmName()}</h1>
      <h2>{t("Wiederherstellungscode")}</h2>
      <p class="code-text">{code}</p>
      <p>
        {t("Erstellt am")} {fmtDateTime(Date.now())}
      </p>
      <p>{t("Sicher aufbewahren! Mit diesem Code kann der Zugang wiederhergestellt werden.")}</p>
    </div>
  );
}

// Asks the page each time instead of keeping a flag, so nothing has to be reset when the code
// disappears. It depends on the class name that `RecoveryCode` gives its outer element: renaming
// it there alone would end the hold without any error.
addHold(() => document.querySelector(".code-box") !== null);

/** The code in large type, with the ways to keep it. Shown once, at setup and at each renewal. */
export function RecoveryCode({ code }: { code: string }) {
  return (
    <div class="code-box">
      <output class="code-text">{code}</output>
      <div class="actions">
        <Button id="rc-dl" icon="download" onClick={() => save(code)}>
          {t("Herunterladen")}
        </Button>
        <Button
          id="rc-print"
          icon="printer"
          onClick={() => printSheet(<Sheet code={code} />, t("Wiederherstellungscode"))}
        >
          {t("Drucken")}
        </Button>
        <Button id="rc-copy" icon="copy" onClick={() => copy(code)}>
          {t("Kopieren")}
        </Button>
      </div>
    </div>
  );
}
