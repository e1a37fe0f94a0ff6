// Deletes the open firm from this computer. Its files in the firm folder stay.

import { t } from "../base/i18n.ts";
import * as profiles from "../data/profiles.ts";
import { needAdmin, restart, verify } from "../data/session.ts";
import * as store from "../data/store.ts";
import { forgetNotes } from "../frame/notify/index.ts";
import { $, bindTo, Err, Field, Icon, modal, PwField, TextInput } from "../ui/index.tsx";

/** The same in every language. */
const WORD = "LÖSCHEN";

/**
 * Asks for the right before anything is shown. The deletion itself waits until both the word and
 * the password have been accepted.
 */
export function wipe(): void {
  needAdmin();
  const typed = { word: "", password: "" };
  const bind = bindTo(typed);
  let fault = "";
  // The redraw comes before the focus, so the message is in place when the cursor returns to the
  // field at fault.
  const fail = (text: string, field: keyof typeof typed) => {
    fault = text;
    dialog.update();
    $(`[name=${field}]`, dialog.el)?.focus();
  };
  const dialog = modal({
    title: (
      <>
        <Icon name="alert" />
        {t("Alle Daten löschen")}
      </>
    ),
    size: "sm",
    isLive: true,
    // A function, so that each update picks up the current fault.
    body: () => (
      <div class="grid">
        <p class="c12">
          {t(
            "Alle Kunden, Dokumente, Einstellungen und Benutzer werden von diesem Computer gelöscht. Das kann nicht rückgängig gemacht werden.",
          )}
        </p>
        <Field label={t("Zur Bestätigung LÖSCHEN eingeben")} cls="c12">
          <TextInput {...bind("word")} />
        </Field>
        <Field label={t("Ihr Passwort")} cls="c12">
          <PwField {...bind("password")} />
        </Field>
        <Err text={fault} />
      </div>
    ),
    actions: [
      { label: t("Abbrechen") },
      {
        label: t("Endgültig löschen"),
        cls: "btn-danger",
        async onClick(close) {
          // normalize() joins an O and a separate combining diaeresis into one Ö, which some
          // keyboards and pasted text deliver apart. " löschen " therefore passes, "loschen" does
          // not.
          if (typed.word.normalize().trim().toUpperCase() !== WORD) {
            return fail(t("Bitte LÖSCHEN eingeben."), "word");
          }
          // Verified only after the word is right, so a mistyped word costs no password check.
          if (!(await verify(typed.password))) {
            return fail(t("Passwort falsch. Bitte erneut versuchen."), "password");
          }
          close();
          // deleteFirm is handed over and not called here; restart decides when it runs.
          await restart(deleteFirm);
        },
      },
    ],
  });
}

async function deleteFirm(): Promise<void> {
  // Asked again because this runs apart from wipe(), after the dialog has closed.
  needAdmin();
  await store.clear();
  // Reached only if the store was cleared; if clear() fails, the notes are kept along with the
  // data.
  forgetNotes(profiles.active().id);
}
