// The dialog that makes a new user.

import { messageOf } from "../../core/base/failure.ts";
import type { Role } from "../../core/data/meta.ts";
import { usernameFrom } from "../../core/settings/username.ts";
import { t, tWord } from "../base/i18n.ts";
import { addUser, ROLES, roleLabel } from "../data/session.ts";
import { passwordFault } from "../frame/passwords/strength.tsx";
import {
  $,
  bindTo,
  Err,
  Field,
  Icon,
  modal,
  PwField,
  Select,
  TextInput,
  toast,
} from "../ui/index.tsx";

/** The usual one first; an administrator is the rare case. */
const CHOICES: readonly Role[] = ["user", "bauleiter", "buchhaltung", "admin"];

export function addUserDialog(onAdded: () => unknown): void {
  const user = { name: "", username: "", role: "user" as Role, password: "" };
  /** A name that somebody chose follows no other. */
  let isChosen = false;
  let fault = "";
  const dialog = modal({
    title: (
      <>
        <Icon name="plus" />
        {t("Benutzer hinzufügen")}
      </>
    ),
    size: "sm",
    body: () => (
      <div class="grid">
        <Field label={t("Name")} cls="c12">
          <TextInput
            name="name"
            value={user.name}
            placeholder="Luan Berisha"
            onChange={(name) => {
              user.name = name;
              if (!isChosen) user.username = usernameFrom(name);
              dialog.update();
            }}
          />
        </Field>
        <Field label={t("Benutzername")} cls="c12">
          <TextInput
            name="username"
            value={user.username}
            autocapitalize="off"
            spellcheck={false}
            onChange={(username) => {
              isChosen = true;
              user.username = username;
            }}
          />
        </Field>
        <Field label={t("Rolle")} cls="c12">
          <Select<Role>
            value={user.role}
            choices={CHOICES.map((role) => [role, roleLabel(role)])}
            onChange={(role) => {
              user.role = role;
              dialog.update();
            }}
          />
          <span class="hint">{tWord(ROLES[user.role].desc)}</span>
        </Field>
        <Field label={t("Passwort oder PIN")} cls="c12">
          <PwField autocomplete="new-password" {...bindTo(user)("password")} />
        </Field>
        <p class="c12 hint">
          {t(
            "Jeder Benutzer meldet sich mit eigenem Namen und Passwort an und sieht nur diese Firma.",
          )}
        </p>
        <Err text={fault} />
      </div>
    ),
    actions: [
      { label: t("Abbrechen") },
      {
        label: t("Hinzufügen"),
        cls: "btn-primary",
        icon: "check",
        async onClick(close) {
          const found = nameFault(user) ?? passwordFault(user.password) ?? (await add(user));
          fault = found?.text ?? "";
          dialog.update();
          if (found) return $(`[name=${found.field}]`, dialog.el)?.focus();
          close();
          toast(t("Benutzer angelegt."));
          onAdded();
        },
      },
    ],
  });
}

interface Named {
  name: string;
  username: string;
}

/** What is wrong, and in which field. */
interface Fault {
  field: keyof Named;
  text: string;
}

function nameFault({ name, username }: Named): Fault | undefined {
  const text = t("Bitte Name und gültigen Benutzernamen angeben.");
  if (!name.trim()) return { field: "name", text };
  return /^[\w.-]{2,30}$/.test(username.trim()) ? undefined : { field: "username", text };
}

async function add(user: Parameters<typeof addUser>[0]): Promise<Fault | undefined> {
  try {
    await addUser({ ...user, name: user.name.trim() });
    return undefined;
  } catch (error) {
    // Nearly always somebody else has this name.
    return { field: "username", text: messageOf(error) };
  }
}
