// The dialog that makes a new user.

import { useState } from "preact/hooks";
import type { Role, User } from "../../core/data/meta.ts";
import { usernameFrom } from "../../core/settings/username.ts";
import { t, tWord } from "../base/i18n.ts";
import { S } from "../base/state.ts";
import { type Faults, type FormProps, recordDialog } from "../data/recordDialog.tsx";
import { addUser, type NewUser, ROLES, roleLabel } from "../data/session.ts";
import { passwordFault } from "../frame/passwords/strength.tsx";
import { Field, PwField, Select, TextInput } from "../ui/index.tsx";

/** The usual one first; an administrator is the rare case. */
const CHOICES: readonly Role[] = ["user", "bauleiter", "buchhaltung", "admin"];

/**
 * Hands recordDialog the parts of the form: the blank draft, the Form that edits it, tidy and
 * check for what was entered, and addUser to store it. onAdded is passed on as the step after.
 */
export function addUserDialog(onAdded: () => unknown): void {
  recordDialog<Entered, User>({
    size: "sm",
    icon: "plus",
    title: t("Benutzer hinzufügen"),
    draft: { name: "", username: "", role: "user", password: "" },
    Form,
    // Returns a copy and leaves the draft as typed. The password is not trimmed, so spaces at its
    // ends count.
    tidy: (user) => ({ ...user, name: user.name.trim(), username: user.username.trim() }),
    check,
    store: addUser,
    saved: t("Benutzer angelegt."),
    after: onAdded,
    ok: t("Hinzufügen"),
    enter: true,
  });
}

/**
 * Required, so that each field of the draft has a value to bind and check has no undefined to deal
 * with.
 */
type Entered = Required<NewUser>;

/**
 * While the username is untouched it follows the name. The onChange handlers stand after the
 * spread of bind() and replace its own, which is why each calls the bound one itself.
 */
function Form({ draft, bind, faults }: FormProps<Entered>) {
  /** A name that somebody chose follows no other. */
  const [isChosen, setChosen] = useState(false);
  return (
    <div class="grid">
      <Field label={t("Name")} cls="c12" error={faults.name}>
        <TextInput
          {...bind("name")}
          example="Luan Berisha"
          onChange={(name) => {
            // Set before the bound handler runs, so that handler already finds both fields up to
            // date.
            if (!isChosen) draft.username = usernameFrom(name);
            bind("name").onChange(name);
          }}
        />
      </Field>
      <Field label={t("Benutzername")} cls="c12" error={faults.username}>
        <TextInput
          {...bind("username")}
          autocapitalize="off"
          spellcheck={false}
          onChange={(username) => {
            // Stays true even if the username is emptied again; typing in the name then no longer
            // fills it.
            setChosen(true);
            bind("username").onChange(username);
          }}
        />
      </Field>
      <Field label={t("Rolle")} cls="c12">
        <Select<Role> {...bind("role")} choices={CHOICES.map((role) => [role, roleLabel(role)])} />
        <span class="hint">{tWord(ROLES[draft.role].desc)}</span>
      </Field>
      <Field label={t("Passwort oder PIN")} cls="c12" error={faults.password}>
        <PwField autocomplete="new-password" {...bind("password")} />
      </Field>
      <p class="c12 hint">
        {t(
          "Jeder Benutzer meldet sich mit eigenem Namen und Passwort an und sieht nur diese Firma.",
        )}
      </p>
    </div>
  );
}

/**
 * Stops at the first fault, so one field at a time is marked: name, form of the username,
 * password, and last whether the username is free.
 */
function check({ name, username, password }: Entered): Faults<Entered> {
  const text = t("Bitte Name und gültigen Benutzernamen angeben.");
  if (!name) return { name: text };
  // Without the u and i flags \w covers ASCII letters, digits and the underscore only. "l.berisha"
  // passes, "müller" fails on the umlaut, and "a" is too short.
  if (!/^[\w.-]{2,30}$/.test(username)) return { username: text };
  // No repetition is passed, since this form has a single password field.
  const fault = passwordFault(password);
  if (fault) return { password: fault.text };
  // Only the entry is put in lower case, so the comparison relies on stored usernames being so:
  // "LBerisha" then meets "lberisha". Without S.meta nothing counts as taken.
  const isTaken = S.meta?.users.some((user) => user.username === username.toLowerCase());
  return { username: isTaken ? t("Benutzername ist bereits vergeben.") : "" };
}
