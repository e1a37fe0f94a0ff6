// The band under the top bar: at most one message, about backups or the demo firm.

import type { ComponentChildren } from "preact";
import { useRef, useState } from "preact/hooks";
import { changed, useChanges } from "../base/changes.ts";
import { t } from "../base/i18n.ts";
import { useSignals } from "../base/signal.ts";
import { firm, S } from "../base/state.ts";
import * as backup from "../data/backup.tsx";
import * as profiles from "../data/profiles.ts";
import { isAdmin, restart } from "../data/session.ts";
import * as store from "../data/store.ts";
import { Button, confirm, Icon, IconButton, type IconName } from "../ui/index.tsx";
import { forgetNotes } from "./notify/notes.ts";
import { route, routed } from "./router.tsx";

const DAY = 86_400_000;
const REMIND_AFTER = 7;
const HIDDEN_ITEM = "kx-bn-off";

const safeguards: (() => boolean)[] = [];

/** Another place that keeps the firm's data, such as its cloud account: no reminder while it does. */
export function addSafeguard(isKept: () => boolean): void {
  safeguards.push(isKept);
}

export const refreshBanner = changed;

export function Banner() {
  useChanges();
  useSignals(routed.on);
  const [isHidden, setHidden] = useState(wasHidden);
  const begun = useRef({ route, isDue: false });
  if (!S.data) return null;
  const { auto, needsPermission, last } = backup.status();
  if (auto && needsPermission) return <FolderBand />;
  const isDue = !isHidden && !auto && needsReminder(last);
  // It comes with a screen: amid the work it would push away what somebody is about to press.
  if (begun.current.route !== route) begun.current = { route, isDue };
  if (isDue && begun.current.isDue) {
    return (
      <ReminderBand
        last={last}
        onHide={() => {
          hide();
          setHidden(true);
        }}
      />
    );
  }
  return S.meta?.demo ? <DemoBand /> : null;
}

function needsReminder(last: number): boolean {
  const { docs, customers, settings } = firm();
  if (S.meta?.demo || docs.length + customers.length === 0) return false;
  if (safeguards.some((isKept) => isKept())) return false;
  return daysSince(last) >= (settings.backup?.remindDays || REMIND_AFTER);
}

/** A backup from a clock that was ahead keeps nobody from being reminded until that day comes. */
const daysSince = (time: number) => Math.floor(Math.abs(Date.now() - time) / DAY);

function wasHidden(): boolean {
  try {
    return sessionStorage.getItem(HIDDEN_ITEM) === "1";
  } catch {
    return false;
  }
}

function hide(): void {
  try {
    sessionStorage.setItem(HIDDEN_ITEM, "1");
  } catch {
    // It stays hidden as long as the page lives.
  }
}

interface BandProps {
  kind?: "warn" | "demo";
  icon: IconName;
  text: string;
  children: ComponentChildren;
}

function Band({ kind, icon, text, children }: BandProps) {
  return (
    <div class={`banner ${kind ?? ""}`} role="status">
      <Icon name={icon} />
      <p>{text}</p>
      {children}
    </div>
  );
}

function FolderBand() {
  const folder = backup.status().dirName;
  return (
    <Band
      kind="warn"
      icon="folder"
      text={t("Automatische Sicherung: Bitte den Zugriff auf den Ordner „{n}“ erlauben.", {
        n: folder,
      })}
    >
      <Button cls="btn-sm" onClick={() => backup.writeToFolder(true)}>
        {t("Zugriff erlauben")}
      </Button>
    </Band>
  );
}

function ReminderBand({ last, onHide }: { last: number; onHide(): void }) {
  const since = last
    ? t("Letzte Datensicherung vor {d} Tagen.", { d: daysSince(last) })
    : t("Sie haben noch keine Datensicherung erstellt.");
  return (
    <Band
      icon="database"
      text={`${since} ${t("Sichern Sie Ihre Daten regelmäßig auf einen USB-Stick.")}`}
    >
      <Button cls="btn-sm" icon="download" onClick={backup.download}>
        {t("Jetzt sichern")}
      </Button>
      <IconButton cls="btn-sm" icon="x" label={t("Ausblenden")} onClick={onHide} />
    </Band>
  );
}

/** The demo's dates are counted from the day on which it was made. */
const FRESH_FOR = 7;

function DemoBand() {
  const age = daysSince(S.meta?.createdAt ?? 0);
  const isOld = age >= FRESH_FOR && profiles.active().demo && isAdmin();
  return (
    <Band
      kind="demo"
      icon="sparkle"
      text={
        isOld
          ? t("Die Beispieldaten dieser Demo-Firma sind {n} Tage alt.", { n: age })
          : t(
              "Demo-Firma mit Beispieldaten – probieren Sie alles aus. Ihre echten Daten sind davon getrennt.",
            )
      }
    >
      {isOld && (
        <Button cls="btn-sm" icon="refresh" onClick={renewDemo}>
          {t("Auf heute bringen")}
        </Button>
      )}
      <Button cls="btn-sm" onClick={profiles.openOwn}>
        {t("Eigene Firma anlegen")}
      </Button>
    </Band>
  );
}

/** An empty demo firm fills itself at its next start. */
async function renewDemo(): Promise<void> {
  const isMeant = await confirm({
    title: t("Beispieldaten auf heute bringen?"),
    text: t("Die Demo-Firma wird neu angelegt. Was Sie in ihr geändert haben, geht verloren."),
    ok: t("Neu anlegen"),
    danger: true,
  });
  if (!isMeant) return;
  await restart(async () => {
    await store.clear();
    forgetNotes(profiles.active().id);
  });
}
