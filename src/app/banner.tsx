// The band under the top bar: at most one message, about backups or the demo firm.

import type { ComponentChildren } from "preact";
import { t } from "./i18n.ts";
import * as profiles from "./profiles.ts";
import { signal, useSignals } from "./signal.ts";
import { S } from "./state.ts";
import { Button, Icon, type IconName } from "./ui/index.tsx";

/** A message that wants the band; nothing while it has nothing to say. */
type Source = () => ComponentChildren;

const sources: Source[] = [];

/** Earlier sources come first. */
export function addBanner(source: Source): void {
  sources.push(source);
}

const refreshed = signal();

export const refreshBanner = refreshed.tell;

export function Banner() {
  useSignals(refreshed.on);
  if (!S.data) return null;
  for (const source of [...sources, demoBanner]) {
    const found = source();
    if (found) return <>{found}</>;
  }
  return null;
}

interface BandProps {
  kind?: "warn" | "demo";
  icon: IconName;
  text: string;
  children: ComponentChildren;
}

export function Band({ kind, icon, text, children }: BandProps) {
  return (
    <div class={`banner ${kind ?? ""}`} role="status">
      <Icon name={icon} />
      <p>{text}</p>
      {children}
    </div>
  );
}

function demoBanner(): ComponentChildren {
  if (!S.meta?.demo) return null;
  const openOwn = () => {
    const own = profiles.list().find((firm) => !firm.demo);
    return own ? profiles.open(own.id) : profiles.openNew({ name: "", demo: false });
  };
  return (
    <Band
      kind="demo"
      icon="sparkle"
      text={t(
        "Demo-Firma mit Beispieldaten – probieren Sie alles aus. Ihre echten Daten sind davon getrennt.",
      )}
    >
      <Button cls="btn-sm" onClick={openOwn}>
        {t("Eigene Firma anlegen")}
      </Button>
    </Band>
  );
}
