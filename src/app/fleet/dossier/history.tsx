// What happened to the vehicle, the last first.

import { fmtDateTime } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import { t, tWord } from "../../base/i18n.ts";
import type { TabProps } from "./index.tsx";

/** Events that are stored as a mark. */
const MARKS = {
  werkstatt: "In der Werkstatt",
  "werkstatt-zurück": "Aus der Werkstatt zurück",
  ausser: "Ausser Betrieb",
  "wieder in Betrieb": "Wieder in Betrieb",
  storniert: "Storniert",
} as const;

/**
 * `hasOwn` looks only at the marks themselves, so an event called "toString" would not be mistaken
 * for one. The cast is needed because the test doesn't narrow the type. Other events are
 * translated as plain words.
 */
function wordOf(ev: string): string {
  return Object.hasOwn(MARKS, ev) ? t(MARKS[ev as keyof typeof MARKS]) : tWord(ev);
}

/**
 * New events stand at the end of the stored list, so it is turned round for display, on a copy
 * that leaves the vehicle's own list as it is. The rows hold no state, so their position is enough
 * as key.
 */
export function HistoryTab({ vehicle: { history } }: TabProps) {
  if (history.length === 0) return <p class="card nothing">{t("Noch kein Verlauf.")}</p>;
  return (
    <section class="card">
      <ul class="records story">
        {history.toReversed().map(({ at, by, ev, info }, i) => (
          <li key={i}>
            <span>
              <b>{wordOf(ev)}</b>
              {info && ` · ${info}`}
            </span>
            <small>{joined(" · ", fmtDateTime(at), by)}</small>
          </li>
        ))}
      </ul>
    </section>
  );
}
