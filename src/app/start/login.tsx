// The login screen and the way back in with the recovery code.

import { useEffect, useRef, useState } from "preact/hooks";
import { byId } from "../../core/base/records.ts";
import type { User } from "../../core/data/meta.ts";
import { codeOf } from "../../core/failures.ts";
import { t, tFailure } from "../base/i18n.ts";
import { S } from "../base/state.ts";
import { demoOffer } from "../data/profiles.ts";
import { lockedFor, recover, login as signIn } from "../data/session.ts";
import { passwordFault } from "../frame/passwords/strength.tsx";
import {
  Avatar,
  Button,
  bindTo,
  Err,
  Field,
  modal,
  Note,
  PwField,
  Select,
  TextInput,
  Tiles,
  toast,
} from "../ui/index.tsx";
import { start } from "./enter.ts";
import { mount } from "./frame.tsx";
import { loadProgram } from "./loader.ts";
import { restoreChoice } from "./ways.tsx";

/**
 * lockedFor() counts in milliseconds while the screen speaks in seconds; this both converts and
 * sets the pace of the countdown.
 */
const SECOND = 1000;
const FOCUS_DELAY = 50;

/** Kept while the page lives. */
let selected = "";
/**
 * Goes up with each call of login() and becomes the key of the screen, so no two visits share
 * state.
 */
let visits = 0;

/**
 * The choice made on this page comes first, then the user remembered in S.meta, then the first in
 * the list. An id that is no longer among the users falls through to the next candidate. With no
 * users at all the result is undefined, and submit then does nothing.
 */
function selectedUser(users: readonly User[]): User | undefined {
  const known = (id: string | null | undefined) => byId(users, id);
  return known(selected) ?? known(S.meta?.ui.lastUser) ?? users[0];
}

/**
 * The new key makes Preact build the screen afresh instead of updating the old one: an earlier
 * failure, a busy button or a half-typed password do not carry over. Only the chosen user does, as
 * it is held outside the component.
 */
export function login(): void {
  const visit = ++visits;
  mount(() => <Login key={visit} />);
}

function lockNotice(seconds: number): string {
  return t("Zu viele Fehlversuche. Bitte {s} Sekunden warten.", { s: seconds });
}

/** The seconds that nobody may try; counts down by itself. */
function useLockout(): [seconds: number, look: () => void] {
  // Rounded up, so that the form does not open while a rest of the lock is left: 29,400 ms shows
  // as 30, and the last millisecond still counts as 1.
  const read = () => Math.ceil(lockedFor() / SECOND);
  const [seconds, setSeconds] = useState(read);
  // Asks for the remaining time again instead of taking one off, so a late or skipped tick cannot
  // make the display drift.
  const look = () => setSeconds(read());
  // Depends on whether there is a lock, not on the number, so one interval serves the whole
  // countdown. When the reading reaches 0 the dependency flips and the cleanup stops the timer.
  useEffect(() => {
    if (seconds <= 0) return;
    const timer = setInterval(look, SECOND);
    return () => clearInterval(timer);
  }, [seconds > 0]);
  // The caller has to look after every failed attempt: at 0 no timer is running, so a lock that
  // has just begun would go unnoticed.
  return [seconds, look];
}

function Login() {
  const users = S.meta?.users ?? [];
  const user = selectedUser(users);
  // The choice is kept in the variable outside, which Preact does not watch. This state is never
  // read; setting it makes the component render again and pick up the new user.
  const [, redraw] = useState("");
  // Told anew in another language.
  const [failure, setFailure] = useState<unknown>();
  const [isChecking, setChecking] = useState(false);
  const [seconds, lookAtLock] = useLockout();
  const form = useRef<HTMLFormElement>(null);
  // Looked up at each use, because the field is keyed by the user and is replaced when another one
  // is chosen. A stored element would then be the removed one.
  const password = () => form.current?.querySelector<HTMLInputElement>("#pw");

  // Runs at the first picture and whenever the user changes, not at every tick of the lock or
  // every failure.
  useEffect(() => {
    // Whoever walks through the users by keys stays among them.
    if (document.activeElement?.matches('[role="radio"]:focus-visible')) return;
    // Changing the user again within the delay cancels the pending focus, as does leaving the
    // screen.
    const timer = setTimeout(() => password()?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [user?.id]);

  // Loads the program, signs in, then starts, in this order: if loading fails, no attempt to sign
  // in has been made. An error in any of the three ends up in the same catch and is shown under
  // the field.
  const submit = async (event: Event) => {
    event.preventDefault();
    // Stops a second submit while the first is still waiting, since that would count as another
    // attempt to sign in.
    if (!user || isChecking || seconds > 0) return;
    setChecking(true);
    setFailure(undefined);
    // Taken before the first await, so what is checked is what stood in the field at the moment of
    // submitting.
    const secret = password()?.value ?? "";
    try {
      await loadProgram();
      await signIn(user.id, secret);
      await start();
    } catch (error) {
      console.error(error);
      // During a lock the countdown takes the place of the error. If the error were kept as well,
      // it would reappear once the seconds had run out.
      setFailure(lockedFor() > 0 ? undefined : error);
      lookAtLock();
      // Only a failure releases the form. After success it stays busy, so that nothing can be
      // submitted again while the screen changes.
      setChecking(false);
      // Selects the rejected password, so typing simply replaces it.
      password()?.select();
    }
  };

  const demo = S.meta?.demo ? demoOffer() : undefined;
  return (
    <>
      <h2>{t("Anmelden")}</h2>
      <p class="lead">
        {S.meta?.demo
          ? t("Demo-Firma mit Beispieldaten. Alles, was Sie hier tun, bleibt in dieser Demo.")
          : t("Willkommen zurück! Bitte melden Sie sich an.")}
      </p>
      {demo && (
        <Note icon="key" cls="gate-set">
          {t("Demo-Zugang: Passwort „{p}“", { p: demo.password })}
        </Note>
      )}
      {users.length > 1 ? (
        <Tiles
          label={t("Benutzer")}
          cls="gate-users"
          each="c12"
          value={user?.id ?? ""}
          choices={users.map(({ id, name, username }) => ({
            value: id,
            icon: <Avatar name={name} />,
            label: name,
            more: `@${username}`,
          }))}
          onChange={(id) => {
            // Stored outside the component, so that the next visit to this screen still shows the
            // same user.
            selected = id;
            setFailure(undefined);
            redraw(id);
          }}
        />
      ) : (
        user && (
          <div class="gate-user">
            <Avatar name={user.name} cls="lg" />
            <span>
              <b>{user.name}</b>
              <small>@{user.username}</small>
            </span>
          </div>
        )
      )}
      <form ref={form} onSubmit={submit}>
        <input type="text" name="username" autocomplete="username" value={user?.username} hidden />
        <Field label={t("Passwort oder PIN")}>
          {/* What was typed for one user is nobody else's business. */}
          <PwField key={user?.id} id="pw" name="password" value={demo?.password} cls="input-lg" />
        </Field>
        <Err text={seconds > 0 ? lockNotice(seconds) : failure ? tFailure(failure) : ""} />
        <Button
          type="submit"
          cls="btn-primary btn-lg wide"
          icon="lock"
          busy={isChecking && t("Prüfe …")}
          disabled={seconds > 0}
        >
          {t("Anmelden")}
        </Button>
      </form>
      <div class="gate-links">
        <button type="button" class="link" onClick={() => recovery(user, lookAtLock)}>
          {t("Passwort vergessen?")}
        </button>
        <button type="button" class="link" onClick={restoreChoice}>
          {t("Sicherung wiederherstellen")}
        </button>
      </div>
    </>
  );
}

/**
 * Sets a new password with the recovery code. It begins with the user chosen on the login screen,
 * but another can be picked in the dialog. Failed codes can cause a lock too, so onClose lets the
 * login screen behind it read the lock again.
 */
function recovery(user: User | undefined, onClose: () => void): void {
  // The fields write into this object through bind, and the button's handler reads from it; there
  // is no component state here.
  const input = { code: "", user: user?.id ?? "", password: "", repeat: "" };
  const bind = bindTo(input);
  let fault = "";
  // The fault is a plain variable, so the dialog has to be told to draw its body again. The fields
  // need ids that match the names passed here, or the focus stays where it was. The dialog is
  // assigned further down, which works because this runs only after a click.
  const fail = (text: string, field: string) => {
    fault = text;
    dialog.update();
    document.getElementById(field)?.focus();
  };
  const dialog = modal({
    title: t("Zugang wiederherstellen"),
    size: "sm",
    enter: true,
    onClose,
    body: () => (
      <div class="grid">
        <p class="c12 muted">
          {t("Geben Sie Ihren Wiederherstellungscode ein und vergeben Sie ein neues Passwort.")}
        </p>
        <Field label={t("Wiederherstellungscode")} cls="c12">
          <TextInput
            id="rec-code"
            {...bind("code")}
            placeholder="XXXX-XXXX-XXXX-XXXX-XXXX-XXXX"
            autocapitalize="characters"
            spellcheck={false}
            cls="code-input"
          />
        </Field>
        <Field label={t("Benutzer")} cls="c12">
          <Select
            {...bind("user")}
            choices={(S.meta?.users ?? []).map(({ id, name, username }) => [
              id,
              `${name} (@${username})`,
            ])}
          />
        </Field>
        <Field label={t("Neues Passwort oder PIN")} cls="c6 low">
          <PwField id="rec-pw" autocomplete="new-password" {...bind("password")} />
        </Field>
        <Field label={t("Passwort wiederholen")} cls="c6 low">
          <PwField id="rec-pw2" autocomplete="new-password" {...bind("repeat")} />
        </Field>
        <Err text={fault} />
      </div>
    ),
    actions: [
      { label: t("Abbrechen") },
      {
        label: t("Passwort setzen"),
        cls: "btn-primary",
        onClick: async (close) => {
          // The new password is checked before the code is sent, so a typing error in the
          // repetition does not use up an attempt. Returning without close() keeps the dialog and
          // its input.
          const wrong = passwordFault(input.password, input.repeat);
          if (wrong) return fail(wrong.text, wrong.field === "password" ? "rec-pw" : "rec-pw2");
          try {
            await recover(input.code, input.user, input.password);
          } catch (error) {
            return fail(recoveryFailure(error), "rec-code");
          }
          // Recovering does not sign anybody in. The fresh login screen clears old messages, and
          // the new password is typed there.
          close();
          toast(t("Neues Passwort gesetzt. Bitte jetzt anmelden."));
          login();
        },
      },
    ],
  });
}

/**
 * The lock goes first, because waiting is then the only thing that helps, whatever the error says.
 * A wrong code gets its own sentence; other errors are worded by tFailure. The seconds are a fixed
 * text here and do not count down as on the login screen.
 */
function recoveryFailure(error: unknown): string {
  if (lockedFor() > 0) return lockNotice(Math.ceil(lockedFor() / SECOND));
  return codeOf(error) === "login:wrong" ? t("Der Code ist ungültig.") : tFailure(error);
}
