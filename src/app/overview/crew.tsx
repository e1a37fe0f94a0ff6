// Where everybody works today, and whose hours are missing. Only administrators see it.

import type { ISODate } from "../../core/base/dates.ts";
import { joined } from "../../core/base/text.ts";
import { AWAY, crew, type Place } from "../../core/overview/crew.ts";
import { isWholeDay } from "../../core/sites/event.ts";
import { address } from "../../core/sites/site.ts";
import { type Employee, empName } from "../../core/staff/employee.ts";
import { NAMES } from "../../core/staff/payroll.ts";
import { t, tWord, withColon } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { isAdmin } from "../data/session.ts";
import { dayLabel, avatars as Faces, timeLabel } from "../sites/calendar/index.tsx";
import { logHours } from "../sites/index.tsx";
import { Button, Icon } from "../ui/index.tsx";
import type { CardProps } from "./card.ts";

const names = (people: readonly Employee[]) => people.map(empName).join(", ");
const ids = (people: readonly Employee[]) => people.map(({ id }) => id);

export function CrewCard({ survey: { today } }: CardProps) {
  // The overview is worked out for administrators only; for others nothing is computed and the
  // card stays away.
  const found = isAdmin() ? crew(firm(), today) : undefined;
  if (!found) return null;
  const { places, absent, free, missing, last } = found;
  // People without an assignment don't count here: if they are all there is to tell, no card is
  // shown.
  if (places.length + absent.length + missing.length === 0) return null;
  // One group for each code, in the order of AWAY, even if nobody is in it; the empty ones are
  // dropped in the next step.
  const away = AWAY.map((code) => ({
    label: tWord(NAMES[code]),
    people: absent.filter((one) => one.code === code).map(({ employee }) => employee),
  }));
  // Those without an assignment come last, after the absences. The label serves as the key of each
  // group, so labels must differ.
  const others = [...away, { label: t("Ohne Einsatz"), people: free }].filter(
    ({ people }) => people.length > 0,
  );
  return (
    <section class="card early">
      <div class="card-head">
        <h2>{t("Heute im Einsatz")}</h2>
        <a class="more" href="#/mitarbeiter">
          {t("Mitarbeiter")}
        </a>
      </div>
      <ul class="records">
        {places.map((place, i) => (
          <Row key={i} place={place} today={today} />
        ))}
      </ul>
      {others.length > 0 && (
        <p class="away">
          {others.map(({ label, people }) => (
            <span key={label}>
              <b>{withColon(label)}</b> {names(people)}
            </span>
          ))}
        </p>
      )}
      {missing.length > 0 && (
        <div class="missing-hours">
          <Icon name="clock" />
          <p>{t("Stunden fehlen für {d}: {n}", { d: dayLabel(last), n: names(missing) })}</p>
          <Button
            cls="btn-secondary btn-sm"
            onClick={() => logHours({ date: last, empIds: ids(missing) })}
          >
            {t("Stunden erfassen")}
          </Button>
        </div>
      )}
    </section>
  );
}

interface RowProps {
  place: Place;
  today: ISODate;
}

/**
 * A place can have a site, an appointment or both, and the site counts more: its name is the
 * heading and its page the link. Without a site the row is named after the appointment and leads
 * to today's calendar.
 */
function Row({ place: { site, event, employees }, today }: RowProps) {
  // Empty for a whole day or without an appointment; the line below is then meant to show the
  // address alone.
  const time = event && !isWholeDay(event) ? timeLabel(event) : "";
  // With || an empty address falls through to the place of the appointment, which ?? would not do.
  const where = (site && address(site)) || event?.place;
  return (
    <li>
      <a href={site ? `#/baustellen/${site.id}` : `#/termine?d=${today}`}>
        <span>
          <b>{site?.name || event?.title || t("Termin")}</b>
          <small>{joined(" · ", time, where)}</small>
        </span>
        <Faces event={{ empIds: ids(employees) }} />
      </a>
    </li>
  );
}
