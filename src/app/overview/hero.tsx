// The banner: a picture of the firm's trade, in front of it the firm, the day and a greeting.

import { type ISODate, MONTHS, parseISO } from "../../core/base/dates.ts";
import { getLang } from "../../core/base/i18n.ts";
import { eventsOn } from "../../core/sites/event.ts";
import { readyToBill } from "../../core/sites/report.ts";
import { t, tn } from "../base/i18n.ts";
import { firm, S } from "../base/state.ts";
import { isAdmin, readOnly } from "../data/session.ts";
import { currentLogo } from "../sales/output/index.ts";
import { Icon, initials } from "../ui/index.tsx";
import * as banner from "./banner/index.ts";
import type { Now } from "./clock.ts";

/**
 * Greets the user by first name, states the day and its news, and offers the shortcuts to a new
 * offer or invoice. Whether there is a banner picture decides the layout: with one, the firm's
 * logo and name stand within the text, without one they move to a plate beside it. The links for a
 * new document vanish in a read-only session, and those to the settings are for admins. longDate
 * and newsOf build the line below the greeting from the same day.
 */
export function Hero({ today, greeting }: Now) {
  const picture = banner.current();
  // Takes what stands before the first gap in the trimmed name. Without a user or with an empty
  // name this is empty, and the greeting then stands alone without a comma.
  const firstName = S.user?.name.trim().split(/\s+/)[0] ?? "";
  return (
    <header class={picture ? "hero" : "hero plain"}>
      {picture && (
        <img class={picture.isOwn ? "hero-picture own" : "hero-picture"} src={picture.src} alt="" />
      )}
      <div class="hero-text">
        {picture && <Firm />}
        <h1>{[t(greeting), firstName].filter(Boolean).join(", ")}</h1>
        <p>
          {longDate(today)} · <b>{newsOf(today)}</b>
        </p>
        <div class="actions">
          {!readOnly() && (
            <>
              <a class="btn btn-primary" href="#/neu/angebot">
                <Icon name="quote" />
                {t("Neues Angebot")}
              </a>
              <a class="btn btn-secondary" href="#/neu/rechnung">
                <Icon name="invoice" />
                {t("Neue Rechnung")}
              </a>
            </>
          )}
          {picture && isAdmin() && (
            <ToSettings text={currentLogo() ? t("Banner ändern") : t("Logo hochladen")} />
          )}
        </div>
      </div>
      {!picture && (
        <div class="hero-plate">
          <Firm />
          {!currentLogo() && isAdmin() && <ToSettings text={t("Logo hochladen")} />}
        </div>
      )}
    </header>
  );
}

function ToSettings({ text }: { text: string }) {
  return (
    <a class="hero-link" href="#/einstellungen/firma">
      {text}
    </a>
  );
}

/** Logo or monogram, with the name that a logo of letters would hold anyway. */
function Firm() {
  const { name, slogan } = firm().settings.company;
  const logo = currentLogo();
  return (
    <div class="hero-firm">
      {logo ? <img src={logo} alt={name} /> : <span class="monogram">{initials(name, "A")}</span>}
      <div>
        <b>{name}</b>
        {slogan && <small>{slogan}</small>}
      </div>
    </div>
  );
}

/**
 * Starts with Sunday because getDay() counts from 0 for Sunday. The German words are also the keys
 * for t(), so a change here needs the same change in the translations.
 */
const WEEKDAYS = [
  "Sonntag",
  "Montag",
  "Dienstag",
  "Mittwoch",
  "Donnerstag",
  "Freitag",
  "Samstag",
] as const;

/** Not every browser can write a date in Albanian. */
function longDate(today: ISODate): string {
  const date = parseISO(today);
  // getMonth() counts from 0, so it can index MONTHS directly.
  const month = t(MONTHS[date.getMonth()] ?? "Januar");
  // The order of the parts belongs to the text key, which lets a translation arrange them
  // differently. Outside German the month is written small, as in French mars for März.
  return t("{w}, {d}. {m} {y}", {
    w: t(WEEKDAYS[date.getDay()] ?? "Montag"),
    d: date.getDate(),
    m: getLang() === "de" ? month : month.toLowerCase(),
    y: date.getFullYear(),
  });
}

/**
 * A count of 0 yields false and drops out of the line. Two events and no reports give only "2
 * Termine heute"; with neither, the friendly sentence at the end fills the place.
 */
function newsOf(today: ISODate): string {
  const events = eventsOn(firm().events, today).length;
  // Counts single reports, while ReadyCard shows one row for each customer: five reports for two
  // customers are 5 here and two rows there.
  const reports = readyToBill(firm()).length;
  const parts = [
    events > 0 && tn(events, "{n} Termin heute", "{n} Termine heute"),
    reports > 0 &&
      tn(reports, "{n} Bericht wartet aufs Abrechnen", "{n} Berichte warten aufs Abrechnen"),
  ];
  return parts.filter(Boolean).join(" · ") || t("Schön, dass Sie da sind.");
}
