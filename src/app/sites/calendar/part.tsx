// The next appointments of a site, on its page.

import { todayISO } from "../../../core/base/dates.ts";
import type { CalendarEvent } from "../../../core/sites/event.ts";
import { lastCrew } from "../../../core/sites/hours.ts";
import type { Site } from "../../../core/sites/site.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { canView } from "../../data/session.ts";
import { Button } from "../../ui/index.tsx";
import type { PartProps } from "../joins.ts";
import { Part } from "../page/card.tsx";
import { editEvent } from "./editor.tsx";
import { dayLabel, Faces, timeLabel, titleOf, upcoming } from "./words.tsx";

/**
 * The limit handed to upcoming; the link to the calendar in the head leads to the others.
 */
const MOST = 5;

/**
 * Shows the site's next appointments and starts new ones. Without the right to view the calendar
 * the whole part is absent, heading included.
 */
export function EventsPart({ site }: PartProps) {
  if (!canView("calendar")) return null;
  const next = upcoming(({ siteId }) => siteId === site.id, MOST);
  // Fills in the site, the kind "einsatz" and what lastCrew gives for this site. The crew is
  // looked up on the click, so it follows the hours as they are then.
  const plan = () => {
    editEvent(null, { siteId: site.id, kind: "einsatz", empIds: lastCrew(firm(), site.id) });
  };
  return (
    <Part
      title={t("Termine")}
      end={
        <a class="head-link" href={`#/termine?d=${todayISO()}`}>
          {t("Kalender")}
        </a>
      }
    >
      {next.length === 0 ? (
        <p class="none">{t("Keine geplanten Termine.")}</p>
      ) : (
        <ul class="records">
          {next.map((event) => (
            <li key={event.id}>
              <button type="button" onClick={() => editEvent(event)}>
                <span>
                  <span class="t">{withoutSite(event, site)}</span>
                  <small>
                    {dayLabel(event.date)} · {timeLabel(event)}
                  </small>
                </span>
                <Faces event={event} />
              </button>
            </li>
          ))}
        </ul>
      )}
      <div class="card-foot">
        <Button cls="btn-secondary btn-sm" icon="plus" onClick={plan}>
          {t("Termin planen")}
        </Button>
      </div>
    </Part>
  );
}

/** On the page of the site, its name is known. */
function withoutSite(event: CalendarEvent, { name }: Site): string {
  // Cuts the name off the end, then the colon and spaces before it: "Einsatz: Haus Nord" on the
  // page of "Haus Nord" becomes "Einsatz".
  const title = titleOf(event);
  // The full title stands in when the site has no name, when the title does not end with a colon
  // and that name, or when nothing would be left after cutting.
  return (
    (name && title.endsWith(`: ${name}`) && title.slice(0, -name.length).replace(/\s*:\s*$/, "")) ||
    title
  );
}
