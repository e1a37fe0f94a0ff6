// Passwords and the recovery code: whoever changes one proves first who he is.

import type { User } from "../../core/data/meta.ts";
import { changed } from "../base/changes.ts";
import { t } from "../base/i18n.ts";
import { S } from "../base/state.ts";
import { newRecovery, setPassword, verify } from "../data/session.ts";
import { confirmPassword } from "../frame/passwords/confirm.tsx";
import { RecoveryCode } from "../frame/passwords/recoveryCode.tsx";
import { Meter, passwordFault } from "../frame/passwords/strength.tsx";
import { $, Err, Field, Icon, modal, PwField, toast } from "../ui/index.tsx";

/** The own password asks for the current one; an administrator sets that of others. */
export function passwordDialog(user: User): void {
  // Decides both whether the current password is shown as a field and whether findFault verifies
  // it. The two must agree, or a user would be asked for something he cannot enter.
  const isOwn = user.id === S.user?.id;
  // The keys double as the name attributes of the inputs, which is how the save action finds the
  // field to focus.
  const typed = { current: "", password: "", repeat: "" };
  let fault = "";
  // The handler refers to dialog, which is assigned further down. That works because it runs only
  // on typing, after modal() has returned.
  const input = (name: keyof typeof typed) => (
    <PwField
      name={name}
      autocomplete={name === "current" ? "current-password" : "new-password"}
      onChange={(text) => {
        typed[name] = text;
        // Only the new password has a Meter that depends on it, so the other two fields need no
        // redraw.
        if (name === "password") dialog.update();
      }}
    />
  );
  // The current password is judged first, so a wrong one is reported before any fault in the new
  // one.
  const findFault = async () => {
    if (isOwn && !(await verify(typed.current))) {
      return { field: "current", text: t("Das aktuelle Passwort ist falsch.") };
    }
    return passwordFault(typed.password, typed.repeat);
  };
  const dialog = modal({
    title: (
      <>
        <Icon name="key" />
        {isOwn ? t("Passwort ändern") : t("Passwort setzen für {n}", { n: user.name })}
      </>
    ),
    size: "sm",
    enter: true,
    hasChanges: () => Object.values(typed).some(Boolean),
    // A function, so that each redraw reads the present values of fault and typed.
    body: () => (
      <div class="grid">
        {isOwn && (
          <Field label={t("Aktuelles Passwort")} cls="c12">
            {input("current")}
          </Field>
        )}
        <Field label={t("Neues Passwort oder PIN")} cls="c12">
          {input("password")}
          <Meter password={typed.password} />
        </Field>
        <Field label={t("Passwort wiederholen")} cls="c12">
          {input("repeat")}
        </Field>
        <Err text={fault} />
      </div>
    ),
    actions: [
      { label: t("Abbrechen") },
      {
        label: t("Speichern"),
        cls: "btn-primary",
        icon: "check",
        async onClick(close) {
          // A successful check also clears an earlier fault text. If setPassword fails, close() is
          // not reached and the dialog stays open with what was typed.
          const found = await findFault();
          fault = found?.text ?? "";
          dialog.update();
          if (found) return $(`[name=${found.field}]`, dialog.el)?.focus();
          await setPassword(user.id, typed.password);
          close();
          toast(t("Passwort gespeichert."));
        },
      },
    ],
  });
}

export async function renewRecovery(): Promise<void> {
  // Without a confirmed password no new code is made and the old one stays.
  if (!(await confirmPassword(t("Neuen Wiederherstellungscode erzeugen")))) return;
  // The new code exists before the dialog opens, so the dialog offers no way to cancel, only a
  // button to finish.
  const code = await newRecovery();
  modal({
    title: (
      <>
        <Icon name="key" />
        {t("Neuer Wiederherstellungscode")}
      </>
    ),
    dismiss: false,
    body: (
      <>
        <p class="about">
          {t("Bewahren Sie diesen Code sicher auf. Der alte Code ist ab sofort ungültig.")}
        </p>
        <RecoveryCode code={code} />
      </>
    ),
    actions: [{ label: t("Fertig"), cls: "btn-primary" }],
    onClose: changed,
  });
}
