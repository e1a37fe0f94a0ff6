// Some documents ask for the user's own password before they are shown. Then all of them are open for ten minutes.

import type { Category } from "../../core/dossiers/box.ts";
import { t } from "../i18n.ts";
import { verify } from "../session.ts";
import { $, Err, Field, Icon, modal, PwField } from "../ui/index.tsx";

const OPEN_FOR = 10 * 60_000;

/**
 * Held in memory only, so a reload locks the documents again. It is one time for all categories,
 * and reading it doesn't prolong it.
 */
let openUntil = 0;

/**
 * A category without `code` needs no password and is open at any time. The others close at the
 * very millisecond `openUntil` names.
 */
export function isOpen({ code }: Category): boolean {
  return !code || Date.now() < openUntil;
}

/** Whether the document may be shown; asks when it has to. */
export async function mayShow(category: Category): Promise<boolean> {
  return isOpen(category) || unlock();
}

/**
 * Resolves through `onClose` alone, so cancelling gives false rather than an error. A wrong
 * password keeps the dialog and the promise pending for another try.
 */
export function unlock(): Promise<boolean> {
  let password = "";
  let error = "";
  return new Promise((resolve) => {
    // `dialog` is declared further down; that works because `show` runs only on a click, when
    // `modal` has long returned.
    const show = (busy?: string) => dialog.update({ actions: actions(busy) });
    const actions = (busy?: string) => [
      { label: t("Abbrechen") },
      {
        label: t("Bestätigen"),
        cls: "btn-primary" as const,
        busy,
        async onClick(close: (isRight: boolean) => void) {
          show(t("Prüfe …"));
          const isRight = await verify(password);
          if (isRight) return close(true);
          error = t("Passwort falsch. Bitte erneut versuchen.");
          show();
          $("input", dialog.el)?.focus();
        },
      },
    ];
    const dialog = modal({
      title: (
        <>
          <Icon name="shield" />
          {t("Geschützte Dokumente ansehen")}
        </>
      ),
      size: "sm",
      cls: "docbox-dialog",
      body: () => (
        <>
          <p>
            {t(
              "Verträge und Nachträge sind zusätzlich geschützt. Bitte bestätigen Sie Ihr Passwort – danach sind sie 10 Minuten offen.",
            )}
          </p>
          <Field label={t("Ihr aktuelles Passwort")}>
            <PwField
              onChange={(text) => {
                password = text;
              }}
            />
          </Field>
          <Err text={error} />
        </>
      ),
      actions: actions(),
      // Confirmed at 10:00, the documents stay open until 10:10. The time is set before the
      // promise resolves, so whoever waited already finds `isOpen` true.
      onClose(value) {
        if (value === true) openUntil = Date.now() + OPEN_FOR;
        resolve(value === true);
      },
    });
  });
}
