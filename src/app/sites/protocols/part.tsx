// The protocols of a site, on its page.

import { fmtDate } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import { sorted } from "../../../core/sites/meeting.ts";
import { open } from "../../../core/sites/protocol.ts";
import { t } from "../../base/i18n.ts";
import { Badge, Button } from "../../ui/index.tsx";
import type { PartProps } from "../joins.ts";
import { Part } from "../page/card.tsx";
import { mayChange } from "../records.ts";
import { create } from "./records.ts";

/**
 * Lists a site's protocols on its page, up to this many, each as a link to its own page with its
 * state and the number of its open points. The button for a new one hands over to create, which
 * writes the record and then opens it. State is shared with the head of the protocol page, so both
 * places word and colour it alike.
 */
const SHOWN = 6;

export function ProtocolsPart({ site }: PartProps) {
  // Cut after sorting, so the order decides which ones stay: of eight protocols, the last two in
  // that order get no row.
  const protocols = sorted(site).slice(0, SHOWN);
  return (
    <Part
      title={t("Baustellenprotokolle")}
      end={
        mayChange() && (
          <Button cls="btn-ghost btn-sm" icon="plus" onClick={() => create(site.id)}>
            {t("Neues Protokoll")}
          </Button>
        )
      }
    >
      {protocols.length === 0 ? (
        <p class="none">
          {t(
            "Protokoll der Baustellenbesprechung: Fotos, Terminplan, Beschlüsse und offene Punkte – offene Punkte wandern ins nächste Protokoll.",
          )}
        </p>
      ) : (
        <ul class="records">
          {protocols.map((protocol) => {
            const { id, no, date, subject, final } = protocol;
            // Counted from the points at each drawing and not stored. At zero the badge is left
            // out.
            const n = open(protocol).length;
            return (
              <li key={id}>
                <a href={`#/baustellen/${site.id}/protokoll/${id}`}>
                  <span>
                    <span class="t">{t("Protokoll Nr. {n}", { n: no })}</span>
                    <small>{joined(" · ", fmtDate(date), subject)}</small>
                  </span>
                  <span class="r">
                    {n > 0 && <Badge tone="amber">{t("{n} offen", { n })}</Badge>}
                    <State isClosed={Boolean(final)} />
                  </span>
                </a>
              </li>
            );
          })}
        </ul>
      )}
    </Part>
  );
}

/**
 * Callers turn final into a boolean first: a closing entry means closed, null means draft.
 */
export function State({ isClosed }: { isClosed: boolean }) {
  return isClosed ? (
    <Badge tone="green">{t("Abgeschlossen")}</Badge>
  ) : (
    <Badge tone="gray">{t("Entwurf")}</Badge>
  );
}
