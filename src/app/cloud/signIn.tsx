// Before there is an account: why one, and the way in.

import { useState } from "preact/hooks";
import { cleanEmail, isEmail, isSafeAddress } from "../../core/cloud/account.ts";
import { Failure } from "../../core/failures.ts";
import { t, tFailure } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { Button, Err, Field, Icon, PwField, TextInput, toast } from "../ui/index.tsx";
import { account, connect } from "./account.ts";
import { backupNow } from "./backups.ts";
import { OnlyCopies } from "./parts.tsx";

/**
 * The hint under the password field spells out the same 10 in its text, so both have to change
 * together.
 */
const SHORTEST = 10;

export function SignIn() {
  const { url, email } = account();
  // The function runs for the first render only, so later renders don't overwrite what was typed.
  // Without an email in the account, the company's is suggested.
  const [told, setTold] = useState(() => ({
    url,
    email: email || firm().settings.company.email,
    password: "",
  }));
  const [failure, setFailure] = useState("");
  // Starts unfolded only when no address is known; otherwise the summary line shows the known one.
  const [isOpen, setOpen] = useState(!url);
  // Spreads the values of the current render, so a second call before the next render would undo
  // the first: change several fields in one call.
  const set = (changes: Partial<typeof told>) => setTold({ ...told, ...changes });

  // Both buttons end here, with `create` telling them apart. Failures of `check` and of `connect`
  // land in the same catch and are shown above the buttons.
  const enter = async (create: boolean) => {
    setFailure("");
    try {
      check(told);
      await connect(told.url, told.email, told.password, create);
    } catch (error) {
      // An address that is refused must not stay hidden in the folded part. With a good address,
      // the part stays as it was.
      setOpen(isOpen || !isSafeAddress(told.url.trim()));
      setFailure(tFailure(error));
      // What was typed stays in the form for another attempt, and neither backup nor message
      // follows.
      return;
    }
    // The connection stands even if this first backup fails: that is only logged, and the message
    // still appears, once the attempt is over.
    await backupNow(true).catch(console.warn);
    toast(t("Mit Pelmor Cloud verbunden."));
  };

  return (
    <section class="card">
      <div class="card-head">
        <Icon name="cloud" />
        <h2>{t("Pelmor Cloud")}</h2>
      </div>
      <div class="card-body cloud-in">
        <div>
          <p class="about">
            {t(
              "Automatische Sicherung auf dem Pelmor-Server – verschlüsselt auf diesem Computer, bevor sie hochgeladen wird. Bei einem neuen Computer holen Sie alles mit einem Klick zurück.",
            )}
          </p>
          <ul class="points">
            {[
              t("Ende-zu-Ende verschlüsselt: der Server kann Ihre Daten nicht lesen"),
              t("Versionen der letzten Wochen bleiben erhalten"),
            ].map((point) => (
              <li key={point}>
                <Icon name="check" />
                {point}
              </li>
            ))}
          </ul>
          <OnlyCopies />
        </div>
        <form class="fields" onSubmit={(event) => event.preventDefault()}>
          <Field label={t("E-Mail")}>
            <TextInput type="email" value={told.email} onChange={(email) => set({ email })} />
          </Field>
          <Field
            label={t("Cloud-Passwort")}
            hint={t("mind. 10 Zeichen, nicht Ihr Pelmor-Passwort")}
          >
            <PwField
              autocomplete="new-password"
              value={told.password}
              onChange={(password) => set({ password })}
            />
          </Field>
          <details
            class="server"
            open={isOpen}
            onToggle={({ currentTarget }) => setOpen(currentTarget.open)}
          >
            <summary>
              {t("Server-Adresse")}
              <span class="cut">{told.url}</span>
              <Icon name="chevronDown" />
            </summary>
            <TextInput
              aria-label={t("Server-Adresse")}
              placeholder="https://…"
              value={told.url}
              onChange={(url) => set({ url })}
            />
          </details>
          <Err text={failure} />
          <div class="actions">
            <Button onClick={() => enter(true)}>{t("Konto erstellen")}</Button>
            <Button type="submit" cls="btn-primary" onClick={() => enter(false)}>
              {t("Anmelden")}
            </Button>
          </div>
        </form>
      </div>
    </section>
  );
}

/**
 * Throws at the first rule broken, so one failure shows at a time, and nothing reaches `connect`
 * before all three hold.
 */
function check({ url, email, password }: { url: string; email: string; password: string }): void {
  if (!isSafeAddress(url.trim())) throw new Failure("cloud:address");
  if (!isEmail(cleanEmail(email))) throw new Failure("cloud:email");
  // Counted as typed, spaces included: 9 characters fail, 10 pass.
  if (password.length < SHORTEST) throw new Failure("cloud:short");
}
