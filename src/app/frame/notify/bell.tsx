// The bell in the top bar and what hangs behind it.

import { useEffect, useRef } from "preact/hooks";
import { fmtDateTime } from "../../../core/base/dates.ts";
import { VERSION } from "../../base/build.ts";
import { t } from "../../base/i18n.ts";
import { useSignals } from "../../base/signal.ts";
import { Button, closeMenu, Icon, IconButton, popover } from "../../ui/index.tsx";
import { deleteAll, loadNotes, type Note, noted, readAll, visibleNotes } from "./notes.ts";
import { checkUpdate, knownUpdate, startUpdate, updated, updateLabel } from "./update.tsx";
import "./notify.css";

const FIRST_CHECK = 8000;
/**
 * Six hours in milliseconds: 6 * 3600 * 1000 = 21,600,000.
 */
const CHECK_EVERY = 6 * 3600 * 1000;

/**
 * Kept outside the component, because a Bell that is mounted again would otherwise start a second
 * pair of timers.
 */
let isMounted = false;

/** Begins once a page: its timers live as long as it. */
export function mount(): void {
  if (isMounted) return;
  isMounted = true;
  void loadNotes();
  setTimeout(checkUpdate, FIRST_CHECK);
  setInterval(checkUpdate, CHECK_EVERY);
}

export function Bell() {
  useSignals(noted.on, updated.on);
  useEffect(mount, []);
  const isOpen = useRef(false);
  const wasOpen = useRef(false);
  const unread = visibleNotes().filter(({ read }) => !read).length;
  // Counts notes, not their lines, and adds one for a known update: two unread notes and an update
  // show 3. Reading the notes doesn't remove the update from the number, nor does putting it off
  // with "Später".
  const count = unread + (knownUpdate() ? 1 : 0);

  const open = (bell: HTMLElement) => {
    if (wasOpen.current) return;
    isOpen.current = true;
    // The panel receives the notes as they are now, before readAll() below marks them. That keeps
    // the unread ones highlighted while it is open; the panel doesn't listen to the signals
    // itself.
    popover(bell, <Panel notes={visibleNotes()} />, {
      cls: "notes",
      role: "dialog",
      label: t("Benachrichtigungen"),
      // Runs however the panel is closed, so the flag doesn't depend on the bell being the one
      // that closed it.
      onClose: () => {
        isOpen.current = false;
      },
    }).el.focus();
    readAll();
  };
  return (
    <IconButton
      id="notif-btn"
      icon="bell"
      label={t("Benachrichtigungen")}
      cls="btn-ghost bell"
      // The press itself closes an open panel, and the click that follows must not open it again.
      // The second press of a double click is no wish to close it.
      onMouseDown={({ detail }) => {
        // The detail of a press is its place in a series of clicks. A first press on an open panel
        // gives true, and the click is ignored; the second press of a double click has detail 2
        // and gives false, so its click opens the panel again.
        wasOpen.current = isOpen.current && detail < 2;
      }}
      onClick={(event) => {
        open(event.currentTarget);
        // A click from the keyboard has no mouse press before it. Without this reset it would meet
        // the value left by an earlier press and might be ignored.
        wasOpen.current = false;
      }}
    >
      <span id="cnt-n" class="cnt alert" hidden={!count}>
        {count || ""}
      </span>
    </IconButton>
  );
}

function Panel({ notes }: { notes: readonly Note[] }) {
  const update = knownUpdate();
  // deleteAll() drops only notes of which this user can see at least one line. The panel would go
  // on showing its old list, so it is closed.
  const empty = () => {
    deleteAll();
    closeMenu();
  };
  return (
    <>
      <div class="notes-head">
        <h2>{t("Benachrichtigungen")}</h2>
        {notes.length > 0 && (
          <button type="button" class="link" onClick={empty}>
            {t("Alle löschen")}
          </button>
        )}
      </div>
      {update && (
        <div class="note-item">
          <Icon name="download" />
          <div>
            <b>{t("Neue Version: Pelmor {v}", { v: update.version })}</b>
            <p>{t("Installiert ist {c}.", { c: VERSION })}</p>
            <Button
              cls="btn-primary btn-sm"
              onClick={() => {
                // The menu goes first, because installing opens a dialog of its own.
                closeMenu();
                void startUpdate();
              }}
            >
              {updateLabel()}
            </Button>
          </div>
        </div>
      )}
      {notes.map((note) => (
        <Entry key={note.id} note={note} />
      ))}
      {notes.length === 0 && !update && (
        <p class="notes-empty">
          {t(
            "Keine Benachrichtigungen. Hier erscheint, was andere Benutzer auf anderen Computern ändern, und wenn eine neue Version da ist.",
          )}
        </p>
      )}
    </>
  );
}

/**
 * The number of further lines comes from visibleNotes(): with 12 visible lines and none dropped on
 * arrival, 8 are listed and 4 are announced.
 */
function Entry({ note: { who, at, lines, more, read } }: { note: Note }) {
  return (
    <div class={read ? "note-item" : "note-item new"}>
      <Icon name="user" />
      <div>
        <b>{who}</b> <small>{fmtDateTime(at)}</small>
        <ul>
          {lines.map(({ text, href }, i) => (
            <li key={i}>
              {href ? (
                <a href={href} onClick={() => closeMenu()}>
                  {text}
                </a>
              ) : (
                text
              )}
            </li>
          ))}
        </ul>
        {more > 0 && <small>{t("und {n} weitere", { n: more })}</small>}
      </div>
    </div>
  );
}
