// Calendars from outside: connecting them, and looking at one of their appointments.

import { fmtDate, fmtDateTime } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import { lastDay } from "../../../core/sites/event.ts";
import {
  type CalendarFeed,
  type FeedEvent,
  isLink,
  makerOf,
  newFeed,
  norm,
} from "../../../core/sites/feed.ts";
import { host } from "../../base/host.ts";
import { t, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { canView, save } from "../../data/session.ts";
import {
  Button,
  confirm,
  Err,
  Field,
  Icon,
  modal,
  Note,
  settleField,
  TextInput,
  toast,
} from "../../ui/index.tsx";
import { colorOf, explained, feedOf, feeds, read, refresh, start } from "./feeds.ts";
import { timeLabel, titleOf } from "./words.tsx";

// ---- One appointment ----

const LONGEST_NOTES = 1500;

/**
 * Shows one outside appointment read-only: the dialog's single button closes it, and the hint
 * sends the user to the source calendar for changes. Name and colour of that calendar are looked
 * up through feedOf and colorOf, so both have fallbacks for an event whose feed is gone.
 */
export function show(event: FeedEvent): void {
  const { date, place, notes } = event;
  // ISO dates compare correctly as plain strings, so "last > date" is true only for an appointment
  // that runs beyond its first day. From 2025-05-05 to 2025-05-07 both dates go in; for one day
  // the second part is an empty string.
  const last = lastDay(event);
  // Pairs of translated name and value, in the order shown. The body skips a pair whose value is
  // empty, so an appointment without a place gets no empty "Ort" line.
  const facts: [name: string, fact: string][] = [
    [t("Datum"), joined(" – ", fmtDate(date), last > date ? fmtDate(last) : "")],
    [t("Zeit"), timeLabel(event)],
    [t("Ort"), place],
  ];
  modal({
    size: "sm",
    cls: "feed-event",
    title: (
      <>
        <Icon name="calendar" />
        {titleOf(event)}
      </>
    ),
    body: (
      <>
        <dl>
          {facts.map(
            ([name, fact]) =>
              fact && (
                <div key={name}>
                  <dt>{name}</dt>
                  <dd>{fact}</dd>
                </div>
              ),
          )}
        </dl>
        {notes && <p class="plain-text">{notes.slice(0, LONGEST_NOTES)}</p>}
        <p class="hint">
          <i class="kind-dot extern" style={{ "--feed": colorOf(event) }} />
          {t("Aus dem Kalender „{n}“ – ändern Sie diesen Termin dort.", {
            n: feedOf(event)?.name ?? "",
          })}
        </p>
      </>
    ),
    actions: [{ label: t("Schließen"), cls: "btn-primary" }],
  });
}

// ---- All calendars ----

export function dialog(after?: () => unknown): void {
  // The dialog does not open at all for somebody who may not view the calendar, and in that case
  // "after" is not called either.
  if (!canView("calendar")) return;
  // One mutable object holds what was typed. Body writes into it, connect reads it and empties it,
  // so it has to stay the same object while the dialog is open.
  const told = { name: "", url: "" };
  let failure = "";
  // Checks the link, reads the calendar once as a trial, and stores it only if that reading
  // succeeds. Each early return leaves the stored calendars untouched and keeps what was typed for
  // another attempt.
  const connect = async () => {
    settleField();
    const url = norm(told.url);
    // Sets the message and redraws. "opened" is declared further down, which works because connect
    // first runs on a click, after the dialog exists.
    const tell = (text: string) => {
      failure = text;
      opened.update();
    };
    if (!isLink(url)) return tell(t("Bitte den kompletten Link (beginnt mit https://) einfügen."));
    // A function rather than a value, because it is asked twice: before the reading and again
    // after it, when the list may have changed.
    const isKnown = () => feeds().some((feed) => feed.url === url);
    if (isKnown()) return tell(t("Dieser Kalender ist schon verbunden."));
    tell("");
    // Kept to compare by identity after the wait: another object then means that the loaded data
    // has been replaced in the meantime.
    const data = firm();
    // The typed name wins, then what makerOf finds for the link, then the plain word "Kalender". A
    // name of spaces only is trimmed to nothing and counts as not given.
    const feed = newFeed(told.name.trim() || makerOf(url) || t("Kalender"), url, feeds());
    try {
      // The new feed is not in the list yet, so a reading that fails leaves nothing behind to
      // clean up.
      feed.events = await read(feed);
    } catch (error) {
      return tell(explained(error));
    }
    // The reading can take many seconds. If other data is loaded by now, or the same link was
    // added meanwhile, the result is dropped without a message instead of landing in the wrong
    // data or twice in the list.
    if (firm() !== data || isKnown()) return;
    feed.at = Date.now();
    feeds().push(feed);
    save();
    // Must come after the push: start sets no timers while the list is empty, so the first
    // calendar would otherwise get no regular reading.
    start();
    // Empties the shared object in place. A new object would not reach Body and the closures that
    // hold this one.
    Object.assign(told, { name: "", url: "" });
    update();
    const { length } = feed.events;
    toast(
      tn(length, "{n} Termin aus „{c}“ übernommen.", "{n} Termine aus „{c}“ übernommen.", {
        c: feed.name,
      }),
    );
  };
  // Once a calendar is connected, nothing that was typed can be lost.
  const update = () => opened.update({ isLive: !told.name && !told.url });
  const opened = modal({
    size: "md",
    cls: "feeds-dialog",
    title: t("Google Kalender & andere Kalender"),
    // A function, so that each call picks up the current value of "failure"; an element made once
    // would hold the empty text from the start.
    body: () => <Body told={told} failure={failure} update={update} />,
    actions: [
      { label: t("Schließen") },
      {
        label: t("Verbinden"),
        cls: "btn-primary",
        icon: "plug",
        busy: t("Wird verbunden …"),
        onClick: connect,
      },
    ],
    onClose: () => after?.(),
  });
}

/**
 * "told" is written to directly by the fields, and "update" has to be called after such a write to
 * redraw the dialog.
 */
interface BodyProps {
  told: { name: string; url: string };
  failure: string;
  update(): void;
}

function Body({ told, failure, update }: BodyProps) {
  const own = feeds();
  // Builds name, value and change handler for one field. Every change goes into "told" first and
  // then redraws, so the value shown is the one stored.
  const bind = (name: "name" | "url") => ({
    name,
    value: told[name],
    onChange(text: string) {
      told[name] = text;
      update();
    },
  });
  return (
    <>
      {!host() && (
        <Note>
          {t(
            "Kalender verbinden geht im Windows-Programm. Im Browser lässt Google den Abruf nicht zu.",
          )}
        </Note>
      )}
      {own.length > 0 && (
        <ul class="feeds">
          {own.map((feed) => (
            <Row key={feed.id} feed={feed} update={update} />
          ))}
        </ul>
      )}
      <div class="grid">
        <h3 class="c12 group">{t("Kalender hinzufügen")}</h3>
        <Field cls="c4" label={t("Name")}>
          <TextInput {...bind("name")} example="Google" />
        </Field>
        <Field cls="c8" label={t("Geheimer iCal-Link")}>
          <TextInput
            {...bind("url")}
            autocomplete="off"
            spellcheck={false}
            placeholder="https://calendar.google.com/calendar/ical/…/basic.ics"
          />
        </Field>
      </div>
      <Err text={failure} />
      <details class="folded" open={own.length === 0}>
        <summary>
          <Icon name="chevronRight" />
          {t("So finden Sie den Link im Google Kalender")}
        </summary>
        <ol>
          <li>
            {t(
              "Google Kalender am Computer öffnen (calendar.google.com) und links beim Kalender ⋮ → „Einstellungen und Freigabe“ wählen.",
            )}
          </li>
          <li>{t("Ganz unten „Privatadresse im iCal-Format“ kopieren und hier einfügen.")}</li>
          <li>{t("Den Link wie ein Passwort behandeln: wer ihn hat, sieht Ihre Termine.")}</li>
        </ol>
        <p class="hint">
          {t(
            "Neue Termine aus Pelmor bringen Sie mit „Exportieren (.ics)“ in den Google Kalender. Google aktualisiert abonnierte Kalender nur alle paar Stunden – deshalb liest Pelmor, statt zu schreiben.",
          )}
        </p>
      </details>
    </>
  );
}

function Row({ feed, update }: { feed: CalendarFeed; update(): void }) {
  const { id, name, color, at, error, events } = feed;
  // Needs no catch for a failed reading: refresh puts the explanation into the feed's "error", and
  // the redraw shows it in this row.
  const renew = async () => {
    await refresh(id);
    update();
  };
  const part = async () => {
    const isSure = await confirm({
      title: t("Kalender trennen?"),
      text: t("Die Termine aus „{n}“ verschwinden aus Pelmor. Im Kalender selbst bleibt alles.", {
        n: name,
      }),
      ok: t("Trennen"),
      danger: true,
    });
    if (!isSure) return;
    // Fetched only after the question is answered, so the removal applies to the data loaded at
    // that moment. The events live inside the feed and disappear along with it.
    const data = firm();
    data.calFeeds = feeds().filter((feed) => feed.id !== id);
    save();
    update();
  };
  // Without a time of reading there is nothing to count yet. An error takes the place of this text
  // in the row, though the events of the last good reading are still kept.
  const status = at
    ? t("{n} Termine · aktualisiert {d}", { n: events.length, d: fmtDateTime(at) })
    : t("noch nicht abgerufen");
  return (
    <li>
      <i class="kind-dot extern" style={{ "--feed": color }} />
      <span>
        <b>{name}</b>
        <small class={error ? "danger-text" : ""}>{error || status}</small>
      </span>
      <Button cls="btn-ghost btn-sm" work={t("Wird aktualisiert …")} onClick={renew}>
        {t("Jetzt aktualisieren")}
      </Button>
      <Button cls="btn-ghost btn-sm" onClick={part}>
        {t("Trennen")}
      </Button>
    </li>
  );
}
