// Hides the program while its user is away. Everything behind stays as it is, unsaved input too.

import { render } from "preact";
import { useEffect, useRef, useState } from "preact/hooks";
import { t } from "../../base/i18n.ts";
import { signal } from "../../base/signal.ts";
import { S } from "../../base/state.ts";
import { flush, verify } from "../../data/session.ts";
import {
  Avatar,
  attempt,
  Button,
  closeMenu,
  cover,
  Err,
  Icon,
  Logo,
  PwField,
  settleField,
} from "../../ui/index.tsx";
import { aboveCover } from "../../ui/layers.ts";
import { touch, whenIdle } from "../idle.ts";
import { logout } from "../router.tsx";
import "./auth.css";

const FOCUS_DELAY = 50;

/** The user is back, and sees what stands behind. */
export const unlocked = signal();

/**
 * Lays a cover over the page and draws the password form into it. Nothing behind is unmounted,
 * which is why unsaved input survives.
 */
export function lock(): void {
  // A second call while locked would lay a second cover, and without a user there is no one whose
  // password could open it again.
  if (!S.user || S.locked || !document.getElementById("view")) return;
  // Set before the rest, because the router reads it: while it is true, a changed address is put
  // back and the window title is left alone.
  S.locked = true;
  settleField();
  closeMenu();
  // Not awaited, so the cover goes up at once, however long the saving takes.
  void flush();
  const layer = document.createElement("div");
  layer.className = "lock";
  const uncover = cover(layer);
  // The order matters: whoever listens to `unlocked` must find `S.locked` false and the cover
  // already gone.
  const unlock = () => {
    S.locked = false;
    touch();
    uncover();
    unlocked.tell();
  };
  render(<Locked onUnlock={unlock} />, layer);
}

whenIdle(lock);

function Locked({ onUnlock }: { onUnlock(): void }) {
  const [error, setError] = useState("");
  const [isChecking, setChecking] = useState(false);
  const form = useRef<HTMLFormElement>(null);
  // Reads the field from the page when it is needed; the typed password is never copied into
  // component state.
  const password = () => form.current?.querySelector<HTMLInputElement>("#lock-pw");
  useEffect(() => {
    const timer = setTimeout(() => password()?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const submit = async (event: Event) => {
    event.preventDefault();
    // Enter can submit the form again while a check is still running; the second attempt is
    // dropped.
    if (isChecking) return;
    setChecking(true);
    // On success `isChecking` stays true, so the button keeps its busy state until the cover is
    // gone.
    if (await verify(password()?.value ?? "")) return onUnlock();
    setChecking(false);
    setError(t("Passwort falsch. Bitte erneut versuchen."));
    // Selects the wrong entry, so that the next key press replaces it.
    password()?.select();
  };

  const name = S.user?.name ?? "";
  const logo = S.meta?.brand.logo;
  return (
    <div class="lock-card" role="dialog" aria-modal="true" aria-label={t("Gesperrt")}>
      {logo ? <img src={logo} alt="" /> : <Logo />}
      <Avatar name={name} cls="lg" />
      <h2>{name}</h2>
      <p class="muted">
        <Icon name="lock" cls="sm" />
        {t("Gesperrt")}
      </p>
      <form ref={form} onSubmit={submit}>
        <input
          type="text"
          name="username"
          autocomplete="username"
          value={S.user?.username}
          hidden
        />
        <PwField
          id="lock-pw"
          cls="input-lg"
          aria-label={t("Passwort oder PIN")}
          placeholder={t("Passwort oder PIN")}
        />
        <Err text={error} />
        <Button type="submit" cls="btn-primary btn-lg wide" busy={isChecking && t("Prüfe …")}>
          {t("Entsperren")}
        </Button>
      </form>
      <button type="button" class="link" onClick={() => attempt(() => aboveCover(logout))}>
        {t("Abmelden")}
      </button>
    </div>
  );
}
