// The card of the settings in which the firm sets its own mail account up.

import { useState } from "preact/hooks";
import type { MailSettings } from "../../core/data/settings.ts";
import { useChanges } from "../base/changes.ts";
import { host } from "../base/host.ts";
import { t, tFailure, tWord } from "../base/i18n.ts";
import { isAdmin } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import { save } from "../data/saving/index.ts";
import { Num } from "../frame/settings/fields.tsx";
import {
  Button,
  Field,
  LateSelect,
  Note,
  PwField,
  Select,
  Switch,
  TextInput,
} from "../ui/index.tsx";
import "./mail.css";
import { deliver } from "./deliver.ts";
import { PROVIDERS, type ProviderKey } from "./providers.ts";

const APP_PASSWORDS = "https://myaccount.google.com/apppasswords";

/**
 * Merges the fields into the firm's settings in place, and what isn't named keeps its value. The
 * merge has to come before save(), which is given nothing and so depends on the settings being up
 * to date.
 */
function change(fields: Partial<MailSettings>): void {
  // For anyone but an administrator nothing is changed or saved. This also holds for the switching
  // on after a successful test.
  if (!isAdmin()) return;
  Object.assign(firm().settings.mail, fields);
  save();
}

/**
 * Picking a provider fills in its server as well: "gmx" sets the host mail.gmx.net, port 587 and
 * "starttls" in one change. Address, password and sender name stay.
 */
function choose(key: ProviderKey): void {
  // The wider type is needed because "other" has no server, and TypeScript wouldn't let the
  // property be read from the exact types.
  const provider: { label: string; server?: Partial<MailSettings> } = PROVIDERS[key];
  // For "other" the spread of undefined adds nothing, so the server entered before stays as a
  // starting point.
  change({ provider: key, ...provider.server });
}

export function MailCard() {
  // The settings object is changed in place, which Preact can't notice by itself.
  useChanges();
  const { mail, company } = firm().settings;
  // The password as typed is kept apart from the stored one, which is trimmed. If the field showed
  // the stored value, a space would vanish as soon as it was typed: "ab " would turn back into
  // "ab", and "ab cd" could only be pasted.
  const [pass, setPass] = useState(mail.pass);
  const isGmail = mail.provider === "gmail";
  // Value and handler for a text field whose name is also the key in the settings. The three names
  // are listed so that a field of another type, such as the port, can't be bound to text.
  const text = (name: "name" | "user" | "host") => ({
    value: mail[name],
    // The key is computed: text("host") leads to change({ host: value }), and the other fields
    // aren't touched.
    onChange: (value: string) => change({ [name]: value }),
  });
  return (
    <div class="grid">
      {!host() && (
        <Note cls="c12">
          {t(
            "Direkt senden geht nur im Windows-Programm. Im Browser öffnet sich Ihr E-Mail-Programm.",
          )}
        </Note>
      )}
      <div class="c12">
        <Switch
          checked={mail.on}
          onChange={(on) => change({ on })}
          hint={t(
            "Angebote, Rechnungen und Erinnerungen gehen mit PDF im Anhang über Ihr eigenes Postfach – ohne Outlook.",
          )}
        >
          {t("E-Mails direkt aus Pelmor senden")}
        </Switch>
      </div>
      <Field label={t("Anbieter")} cls="c6">
        <LateSelect
          value={mail.provider as ProviderKey}
          choices={Object.entries(PROVIDERS).map(
            ([key, { label }]) => [key as ProviderKey, tWord(label)] as const,
          )}
          onChange={choose}
        />
      </Field>
      <Field label={t("Absendername")} cls="c6">
        <TextInput {...text("name")} placeholder={company.name} />
      </Field>
      <Field label={t("E-Mail-Adresse")} cls="c6">
        <TextInput {...text("user")} inputMode="email" example={t("info@ihre-firma.de")} />
      </Field>
      <Field label={isGmail ? t("App-Passwort") : t("Passwort")} cls="c6">
        <PwField
          value={pass}
          autocomplete="new-password"
          onChange={(typed) => {
            setPass(typed);
            // Spaces inside the password are kept, only those around it go.
            change({ pass: typed.trim() });
          }}
        />
      </Field>
      <Field label={t("SMTP-Server")} cls="c6">
        <TextInput {...text("host")} />
      </Field>
      <Num s="mail.port" isCount label={t("Port")} cls="c2" />
      <Field label={t("Verschlüsselung")} cls="c4">
        <Select
          value={mail.secure}
          choices={[
            ["ssl", "SSL/TLS"],
            ["starttls", "STARTTLS"],
          ]}
          onChange={(secure) => change({ secure })}
        />
      </Field>
      <div class="c12">
        <Switch
          checked={mail.bcc}
          onChange={(bcc) => change({ bcc })}
          hint={t("So liegt jede gesendete E-Mail auch in Ihrem Posteingang.")}
        >
          {t("Kopie jeder E-Mail an mich")}
        </Switch>
      </div>
      {isGmail && <GmailHelp />}
      <Test />
    </div>
  );
}

function GmailHelp() {
  // With the desktop host the page is handed to openExternal; in the browser it opens in a new
  // tab, where "noopener" denies it a handle on this window. The second host() needs its own
  // question mark, since TypeScript doesn't carry a check over from one call to the next.
  const open = () =>
    host() ? host()?.openExternal(APP_PASSWORDS) : window.open(APP_PASSWORDS, "_blank", "noopener");
  return (
    <Note kind="plain" icon="help" cls="c12">
      <b>{t("So bekommen Sie das App-Passwort bei Gmail")}</b>
      <ol class="mail-steps">
        <li>{t("Im Google-Konto die Bestätigung in zwei Schritten einschalten (Sicherheit).")}</li>
        <li>
          {t(
            "Die Seite für App-Passwörter öffnen, den Namen „Pelmor“ eingeben und „Erstellen“ wählen.",
          )}{" "}
          <button type="button" class="link" onClick={open}>
            {t("Seite öffnen")}
          </button>
        </li>
        <li>
          {t(
            "Die 16 Zeichen hier als App-Passwort einfügen. Ihr normales Google-Passwort bleibt geheim.",
          )}
        </li>
      </ol>
    </Note>
  );
}

interface Result {
  /**
   * Already translated when it is stored.
   */
  text: string;
  /**
   * Used directly as the class of the output below, so a new tone needs a style too.
   */
  tone: "dim" | "good" | "bad";
}

/** Works before sending is switched on: a mail that arrived is what switches it on. */
function Test() {
  // Null until the first test, which leaves the output without class and text.
  const [result, setResult] = useState<Result | null>(null);
  const test = async () => {
    // Read at the click, so the test uses what the fields have stored by then. The server is
    // renamed because host is the imported function.
    const { user, pass, host: server } = firm().settings.mail;
    // ready() would be the wrong check here: it also asks for sending to be switched on, which is
    // what the test is there to do.
    if (!user || !pass || !server) {
      const hint = t("Bitte E-Mail-Adresse, Passwort und Server angeben.");
      return setResult({ text: hint, tone: "bad" });
    }
    // Replaces the result of an earlier test, which would otherwise look like the answer to this
    // one.
    setResult({ text: t("Wird gesendet …"), tone: "dim" });
    try {
      // The empty bcc overrides the one deliver would set from the settings, as the message's own
      // fields count more. Without it the user, who is the recipient already, would be named a
      // second time as bcc.
      await deliver({
        to: user,
        bcc: "",
        subject: t("Test von Pelmor"),
        text: t("Diese Test-E-Mail kommt von Pelmor. Das Senden über {u} funktioniert.", {
          u: user,
        }),
      });
    } catch (error) {
      // Returns before the switch is touched: a failed test leaves sending on or off as it was.
      return setResult({ text: tFailure(error), tone: "bad" });
    }
    const text = `✓ ${t("Gesendet – schauen Sie in Ihren Posteingang.")}`;
    setResult({ text, tone: "good" });
    // Asks the settings again, since they may have changed while the mail was under way, and saves
    // only if there is something to switch.
    if (!firm().settings.mail.on) change({ on: true });
  };
  return (
    <div class="c12 mail-test">
      <Button icon="send" disabled={!host()} onClick={test}>
        {t("Test-E-Mail an mich senden")}
      </Button>
      <output class={result?.tone}>{result?.text}</output>
    </div>
  );
}
