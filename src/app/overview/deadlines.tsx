// What is late, or will be soon.

import { joined } from "../../core/base/text.ts";
import { t } from "../base/i18n.ts";
import { canView } from "../data/session.ts";
import { due } from "../fleet/deadlines/index.tsx";
import { DeadlineRow } from "../fleet/deadlines/row.tsx";

/**
 * Shows the first six entries in the order due() gives them, and no card at all when the user may
 * not view deadlines or nothing is due. The link in the head counts the rest: 9 entries add +3,
 * while 6 or fewer leave the plain link text.
 */
const SHOWN = 6;

export function DeadlinesCard() {
  const entries = canView("deadlines") ? due() : [];
  if (entries.length === 0) return null;
  const more = entries.length - SHOWN;
  return (
    <section class="card early">
      <div class="card-head">
        <h2>{t("Fristen")}</h2>
        <a class="more" href="#/fristen">
          {joined(" · ", t("Alle Fristen"), more > 0 ? t("+{n} weitere", { n: more }) : "")}
        </a>
      </div>
      <ul class="records">
        {entries.slice(0, SHOWN).map((entry, i) => (
          <DeadlineRow key={i} entry={entry} />
        ))}
      </ul>
    </section>
  );
}
