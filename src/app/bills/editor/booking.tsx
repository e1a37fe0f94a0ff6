// How far the bookkeeping is with a bill, and what has happened to it.

import { fmtDateTime } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import { type Bill, BOOK, type BookState } from "../../../core/bills/bill.ts";
import { setBook } from "../../../core/bills/change.ts";
import { bookState } from "../../../core/bills/state.ts";
import type { HistoryEntry } from "../../../core/documents/doc.ts";
import { type TextKey, t, tn, tWord } from "../../base/i18n.ts";
import { DateInput, Field, focusUnread, Seg, TextInput } from "../../ui/index.tsx";
import { useTexts } from "../../ui/texts.ts";
import { change, mayChange, userName } from "../records.ts";

/**
 * Shows how far the booking of a bill has come, lets the user move it on, and lists the latest
 * events below. Each edit goes through change with the bill's id, and the callbacks alter the
 * record they are handed. textOf puts a history entry into words and passes changes of payment
 * status on to statusText. The list takes the last 12 entries and turns them round: of 15, the
 * 15th comes first and the 4th last.
 */
const SHOWN = 12;
const STATES = Object.keys(BOOK) as BookState[];

/**
 * The status shown is worked out by bookState on each drawing and not kept here. Day and person
 * appear only while that status is "verbucht", and they stay editable then, unlike the locked
 * invoice data.
 */
export function Bookkeeping({ bill }: { bill: Bill }) {
  const { id, book, history } = bill;
  const state = bookState(bill);
  const text = useTexts<"by">(
    (name) => book[name],
    (name, text) =>
      change(id, ({ book }) => {
        // This book belongs to the record given by change and hides the outer one, which is only
        // read for display.
        book[name] = text;
      }),
  );
  return (
    <section class="sec" id="bill-booking">
      <div class="sec-head">
        <h2>{t("Buchhaltung")}</h2>
      </div>
      <Seg<BookState>
        label={t("Buchungsstatus")}
        value={state}
        choices={STATES.map((value) => ({ value, label: t(BOOK[value].label) }))}
        disabled={!mayChange()}
        onChange={(chosen) => {
          // Day and person of a booking may have been entered by hand.
          if (chosen === state) return;
          // What is booked is locked: with the figure that was just typed over.
          if (chosen === "verbucht" && focusUnread(document)) return;
          change(id, (bill) => setBook(bill, chosen, userName()));
        }}
      />
      {state === "verbucht" && (
        <fieldset class="grid below" disabled={!mayChange()}>
          <Field label={t("Buchungsdatum")} cls="c4">
            <DateInput
              value={book.date}
              onChange={(day) =>
                change(id, ({ book }) => {
                  book.date = day;
                })
              }
            />
          </Field>
          <Field label={t("Verbucht von")} cls="c8">
            <TextInput {...text("by")} maxLength={80} />
          </Field>
        </fieldset>
      )}
      <p class="hint below">
        {t(
          "Unabhängig von der Zahlung: eine Rechnung kann bezahlt und noch zu verbuchen sein, oder verbucht und noch offen.",
        )}
      </p>
      {history.length > 0 && (
        <ul class="history small muted below">
          {history
            .slice(-SHOWN)
            .reverse()
            .map((entry, i) => (
              <li key={i}>{joined(" · ", fmtDateTime(entry.at), textOf(entry), entry.by)}</li>
            ))}
        </ul>
      )}
    </section>
  );
}

// ---- What has happened ----

const SOURCES: ReadonlyMap<string, TextKey> = new Map([
  ["einv", "E-Rechnung"],
  ["qr", "QR-Code"],
  ["text", "PDF-Text"],
  ["ocr", "Texterkennung"],
]);

/**
 * What info holds depends on the event: a list of sources, a status or an amount. An event without
 * a case of its own shows its info, or its bare name if that is empty.
 */
function textOf({ ev, info = "" }: HistoryEntry): string {
  switch (ev) {
    case "created":
      return t("Erfasst");
    case "upload": {
      // A source without a known word is kept as it is: "qr,abc" becomes the word for the QR code,
      // then "abc".
      const sources = info.split(",").map((source) => {
        const word = SOURCES.get(source);
        return word ? tWord(word) : source;
      });
      // Asks info and not the list, because splitting an empty text still gives one empty source.
      return info
        ? t("Hochgeladen, gelesen aus: {s}", { s: sources.join(", ") })
        : t("Hochgeladen");
    }
    case "book": {
      // hasOwn keeps inherited names such as "toString" from being taken for a status. A value
      // that BOOK lacks is shown raw.
      const s = Object.hasOwn(BOOK, info) ? t(BOOK[info as BookState].label) : info;
      return t("Buchungsstatus: {s}", { s });
    }
    case "pay":
      return t("Zahlung erfasst: {a}", { a: info });
    case "status":
      return statusText(info);
    case "checked":
      return t("Geprüft");
    default:
      return info || ev;
  }
}

/** "offen:2" also tells how many payments went with it. */
function statusText(info: string): string {
  const [state, removed] = info.split(":");
  // Whatever is neither "pruefung" nor "bezahlt" reads as unpaid.
  const s =
    state === "pruefung"
      ? t("Prüfung ausstehend")
      : state === "bezahlt"
        ? t("Bezahlt")
        : t("Unbezahlt");
  // Without a colon removed is undefined and this becomes NaN. NaN > 0 is false, so nothing is
  // said about payments, just as with 0.
  const n = Number(removed);
  const gone = n > 0 ? tn(n, "{n} Zahlung gelöscht", "{n} Zahlungen gelöscht") : "";
  return joined(" · ", t("Status: {s}", { s }), gone);
}
