// What the cards of the cloud have in common.

import type { ComponentChildren } from "preact";
import { fmtNum } from "../../core/base/money.ts";
import { host } from "../base/host.ts";
import { t } from "../base/i18n.ts";
import { Icon } from "../ui/index.tsx";
import "./cloud.css";

/**
 * Small helpers for the cards: a size in kilobytes, an error line, a row of a definition list, a
 * notice, and a way to open links.
 */
export const kilobytes = (size: number) => `${fmtNum(size / 1024, 0)} KB`;

export function Failed({ what, text }: { what?: string; text: string }) {
  return (
    <p class="failed" role="status">
      <Icon name="alert" />
      <b>{what ?? t("Letzter Fehler")}</b>
      <span>{text}</span>
    </p>
  );
}

interface FactProps {
  name: string;
  /** Something is still to be done. */
  waits?: boolean;
  children: ComponentChildren;
}

/**
 * Returns a dt and dd pair, so it belongs inside a dl, as its callers have it.
 */
export function Fact({ name, waits, children }: FactProps) {
  return (
    <div class={waits ? "waits" : undefined}>
      <dt>{name}</dt>
      <dd>{children}</dd>
    </div>
  );
}

export function OnlyCopies() {
  return (
    <p class="aside">
      {t(
        "Pelmor Cloud ist eine Sicherungskopie, kein Abgleich zwischen Computern: Was auf einem Computer erfasst wird, erscheint nicht auf einem anderen.",
      )}
    </p>
  );
}

export function openOutside(link: string): unknown {
  // Without a host it is an ordinary browser tab, and noopener keeps the opened page from reaching
  // back through window.opener.
  return host() ? host()?.openExternal(link) : window.open(link, "_blank", "noopener");
}
