// Uploads supplier bills: PDF files, scans, photos and e-invoices, several at once. The pages are read and proposed as
// bills; the user checks where one ends, and the program fills in what it can.

import { joined } from "../../../core/base/text.ts";
import type { Bill } from "../../../core/bills/bill.ts";
import { t, tFailure, tn } from "../../base/i18n.ts";
import { signal, useSignals } from "../../base/signal.ts";
import { canView, flush, readOnly } from "../../data/session.ts";
import { MAX } from "../../files/index.ts";
import {
  type Action,
  modal,
  pickFiles,
  type Question,
  Spin,
  tellFailure,
  toast,
} from "../../ui/index.tsx";
import { CardList } from "./cardList.tsx";
import {
  billCards,
  isEmptyPage,
  openCards,
  ownFirm,
  pagesOf,
  readTexts,
  type Upload,
} from "./cards.ts";
import { createBills } from "./create.ts";
import { readPages } from "./pages.ts";
import { openScanner } from "./scanner.ts";
import "./upload.css";

const ACCEPTED = ".pdf,application/pdf,image/*,.xml,text/xml,application/xml";

export function pick(): Promise<File[]> {
  return pickFiles(ACCEPTED);
}

/** With the files that somebody drops, or picks now. Answers the bills that were made. */
export async function uploadBills(files?: readonly File[]): Promise<Bill[]> {
  return start(files ?? (await pick()));
}

/**
 * Answers an empty list, with no dialog opened, when the user may not see bills, when the session
 * is read-only, or when no file is left after the check. The caller can't tell these cases apart
 * from a dialog that was left without making a bill.
 */
export async function start(picked: readonly File[]): Promise<Bill[]> {
  if (!canView("bills") || readOnly()) return [];
  const files = picked.filter(isAccepted);
  return files.length > 0 ? show(files) : [];
}

/**
 * An empty file is dropped without a word, one above MAX with a message, and one of exactly MAX
 * passes. The kind isn't looked at here: `readPages` gives a file it can't read a page with a
 * fault, so that it still shows up.
 */
function isAccepted({ name, size }: File): boolean {
  if (size > MAX) toast(t("{f}: größer als 30 MB.", { f: name }), { kind: "err" });
  return size > 0 && size <= MAX;
}

/**
 * Runs one dialog from reading to making: `readAll` fills `upload`, the user arranges the cards,
 * `create` makes the bills. It answers only when the dialog has closed and a creation under way
 * has come to its end.
 */
async function show(files: readonly File[]): Promise<Bill[]> {
  const upload: Upload = {
    files,
    scanner: openScanner(),
    pages: [],
    invoices: [],
    cuts: new Set(),
    skipped: new Set(),
    wanted: new Set(),
    made: new Set(),
    refused: new Map(),
    texts: new Map(),
  };
  const made: Bill[] = [];
  // `made` is a plain array that nobody can watch; this tells the open question to count again.
  const counted = signal();
  const leaving = new AbortController();
  // While this holds a text, the body shows it instead of the cards and the main button is
  // disabled. It is set before the dialog exists, so that the first drawing already shows the
  // waiting.
  let waitingFor = t("Seiten werden gelesen …");
  let isArranged = false;
  let isCreating = false;
  let creating: Promise<void> | undefined;

  // `dialog` is used only inside the handlers: `modal` gets the first actions before `dialog` has
  // a value.
  const actions = (): Action[] => {
    const count = openCards(upload).length;
    return [
      {
        label: t("Abbrechen"),
        cls: "btn-secondary",
        onClick: (close) => (isCreating ? dialog.leave() : close()),
      },
      {
        label: waitingFor
          ? t("Rechnungen anlegen")
          : tn(count, "{n} Rechnung anlegen", "{n} Rechnungen anlegen"),
        cls: "btn-primary",
        disabled: Boolean(waitingFor) || count === 0,
        onClick() {
          // Kept as well as returned, so that `show` can wait for it after the dialog has closed.
          creating = create();
          return creating;
        },
      },
    ];
  };
  const draw = (text = "") => {
    waitingFor = text;
    dialog.update({ actions: actions() });
  };
  const closed = Promise.withResolvers<void>();
  const dialog = modal({
    title: t("Rechnungen hochladen"),
    size: "xl",
    body: () =>
      waitingFor ? (
        <p class="upload-wait" role="status">
          <Spin /> {waitingFor}
        </p>
      ) : (
        <CardList
          upload={upload}
          onChange={() => {
            isArranged = true;
            draw();
            // What the new cards tell follows.
            readTexts(upload).then(() => {
              // By now the bills may be being made: drawing without a text would put the cards in
              // place of the progress.
              if (!waitingFor && !leaving.signal.aborted) draw();
            });
          }}
        />
      ),
    actions: actions(),
    // Nobody should leave half of the bills behind by a key or by closing the window.
    hasChanges: () => isCreating || (isArranged && !waitingFor),
    question: () => (isCreating ? stopping() : undefined),
    onClose() {
      leaving.abort();
      // The scanner may still be opening, or may have failed to; then there is nothing to close.
      upload.scanner.then(({ close }) => close()).catch(() => undefined);
      closed.resolve();
    },
  });

  /** The bills go on being made while somebody reads it. */
  const stopping = (): Question => {
    const n = billCards(upload).length;
    const Kept = () => {
      useSignals(counted.on);
      return t(
        "Schon angelegt: {k} von {n}. Was angelegt ist, bleibt; der Rest wird nicht angelegt.",
        { k: made.length, n },
      );
    };
    return {
      title: t("Anlegen abbrechen?"),
      text: <Kept />,
      cancel: t("Weiter anlegen"),
      ok: t("Anlegen abbrechen"),
    };
  };

  const create = async () => {
    isCreating = true;
    // A refusal left from the last attempt would keep the dialog open after a success and silence
    // the first new failure.
    upload.refused.clear();
    draw(t("Rechnungen werden angelegt …"));
    await createBills(
      upload,
      {
        onMade(bill) {
          made.push(bill);
          counted.tell();
        },
        onFailed(card, error) {
          const [first] = pagesOf(upload, card);
          // A full disk refuses them all; at the end each card says why.
          if (upload.refused.size === 0) tellFailure(error, files[first?.file ?? 0]?.name);
          // The key is made of the card's pages, as "3,4" for pages 3 and 4. A card with other
          // pages has another key and doesn't inherit the reason.
          upload.refused.set(card.join(), tFailure(error));
        },
      },
      (page) => draw(t("Texterkennung: Rechnung {i} von {n}, Seite {p} …", page)),
      leaving.signal,
    );
    isCreating = false;
    if (upload.refused.size === 0 || leaving.signal.aborted) return dialog.close();
    // Whoever leaves now loses the cards that are still there.
    isArranged = true;
    draw();
  };

  await readAll(upload, draw, leaving.signal).catch((error) => {
    tellFailure(error);
    dialog.close();
  });
  if (!leaving.signal.aborted) draw();
  await closed.promise;
  // Closing aborts, but a bill whose storing has begun is still finished and reported. Without
  // this wait it would be missing from the message and from the answer.
  await creating;
  if (made.length > 0 && (await flush())) {
    toast(madeText(made));
  }
  return made;
}

/** Only invoices have a state of payment. */
function madeText(made: readonly Bill[]): string {
  // Of three bills with one "gutschrift", the message tells of two invoices and one credit.
  const credits = made.filter(({ kind }) => kind === "gutschrift").length;
  const invoices = made.length - credits;
  return joined(
    " ",
    invoices > 0
      ? tn(
          invoices,
          "{n} Eingangsrechnung angelegt – Status „Prüfung ausstehend“.",
          "{n} Eingangsrechnungen angelegt – Status „Prüfung ausstehend“.",
        )
      : "",
    credits > 0 ? tn(credits, "{n} Gutschrift angelegt.", "{n} Gutschriften angelegt.") : "",
  );
}

async function readAll(
  upload: Upload,
  tell: (text: string) => void,
  signal: AbortSignal,
): Promise<void> {
  const { files, pages, invoices } = upload;
  const scanner = await upload.scanner;
  // Runs on over all files: after a file of three pages, the next one begins with page 4.
  let n = 0;
  try {
    for (const [at, file] of files.entries()) {
      const onPage = () => tell(t("Seite {n} wird gelesen … ({f})", { n: ++n, f: file.name }));
      const read = await readPages(file, at, scanner, onPage, signal);
      // `readPages` turns a failure into a page with a fault, so what comes back after an abort
      // may say nothing about the file.
      if (signal.aborted) return;
      pages.push(...read.pages);
      // Pushed even when there is none: the place in `invoices` has to match the number of the
      // file, by which the cuts look it up.
      invoices.push(read.invoice);
    }
  } finally {
    scanner.endCodes();
  }
  // Behind the payment code of an e-invoice follow only its terms.
  upload.cuts = await scanner.cuts(
    pages.map(({ file, code, lines }, at) =>
      invoices[file]
        ? { file, qr: false }
        : { file, qr: Boolean(code), lines, isBlank: isEmptyPage(upload, at) },
    ),
    ownFirm(),
  );
  await readTexts(upload);
}
