// Saving the open document, and everything that needs it saved first.

import { debounce } from "../../../core/base/queue.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { type Fault, faultOf, store } from "../../../core/documents/editing/working.ts";
import { typeLabel } from "../../../core/documents/label.ts";
import { host } from "../../base/host.ts";
import { type TextKey, t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { addHold } from "../../data/oneWindow.tsx";
import { flush, readOnly, save } from "../../data/session.ts";
import { go, route } from "../../frame/router.tsx";
import {
  $,
  type Close,
  focusUnread,
  modal,
  settleField,
  tellFailure,
  toast,
} from "../../ui/index.tsx";
import { billDialog } from "../documents/billing/dialog.tsx";
import * as docs from "../documents/index.ts";
import * as native from "../native.ts";
import type { Variant } from "../output/index.ts";
import { joins } from "./joins.ts";
import { canBeLost, drop, external, find, hasChanges, locked, reopen, user, work } from "./work.ts";

const FAULTS = {
  customer: "Bitte zuerst einen Kunden auswählen.",
  items: "Bitte mindestens eine Position hinzufügen.",
  period: "Bitte den Leistungszeitraum vollständig angeben.",
  endsEarly: "Der Leistungszeitraum endet vor seinem Beginn.",
} as const satisfies Record<Fault, TextKey>;

/** Answers whether the document is saved; what keeps it from that is told here. */
export async function saveDocument({ withFile = true } = {}): Promise<boolean> {
  settleField();
  const { isNew } = work();
  const stored = keep();
  if (!stored) return false;
  if (isNew) moveTo(`#/dokument/${stored.id}`);
  if (withFile) native.autoSave(stored);
  await confirmed(stored);
  return true;
}

/** Leads to what is missing or can't be read. */
function focusMissing(): void {
  if (focusUnread(document)) return;
  const { doc } = work();
  const fields = {
    customer: "#cust-search",
    items: ".adds button",
    period: doc.serviceFrom ? "#doc-to" : "#doc-from",
    endsEarly: "#doc-to",
  };
  const fault = faultOf(work(), firm().customers);
  const field = fault && $(fields[fault]);
  field?.closest("details")?.setAttribute("open", "");
  field?.focus();
}

/** Into the firm's database. From here on the document can't get lost. */
function keep(): Doc | null {
  if (locked() || focusUnread(document)) return null;
  const fault = faultOf(work(), firm().customers);
  if (fault) {
    toast(t(FAULTS[fault]), { kind: "err" });
    focusMissing();
    return null;
  }
  try {
    const stored = store(firm(), work(), user());
    reopen(stored);
    save();
    return stored;
  } catch (error) {
    tellFailure(error);
    return null;
  }
}

/** It counts as saved when it is on the disk; a failure is told by the session. */
async function confirmed(stored: Doc): Promise<void> {
  const text = t("{t} {n} gespeichert.", { t: t(typeLabel(stored)), n: stored.number });
  if (await flush()) toast(text);
}

/** The new address is the same document, so nobody is asked about leaving it. */
let isMoving = false;

function moveTo(address: string): void {
  isMoving = true;
  addEventListener(
    "hashchange",
    () => {
      isMoving = false;
    },
    { once: true },
  );
  location.replace(address);
}

// ---- Leaving ----

/** Answers whether the document may be left. */
export async function guard(): Promise<boolean> {
  if (isMoving) return true;
  settleField();
  keepNotes();
  if (!hasChanges() && !focusUnread(document)) return true;
  question ??= askToLeave().finally(() => {
    question = undefined;
  });
  return question;
}

/** Somebody who presses the window's close button again meets the same question. */
let question: Promise<boolean> | undefined;

function askToLeave(): Promise<boolean> {
  const leave = (close: Close) => {
    close(true);
    // The focus is back in its field, which tells its text once more when it goes.
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    drop();
  };
  const saveAndLeave = async (close: Close) => {
    const stored = keep();
    if (!stored) {
      close(false);
      return focusMissing();
    }
    leave(close);
    native.autoSave(stored);
    await confirmed(stored);
  };
  return new Promise((resolve) => {
    modal({
      size: "sm",
      title: t("Ungespeicherte Änderungen"),
      body: <p>{t("Sie haben Änderungen, die noch nicht gespeichert sind.")}</p>,
      actions: [
        { label: t("Weiter bearbeiten") },
        { label: t("Verwerfen"), cls: "btn-ghost danger", onClick: leave },
        { label: t("Speichern"), cls: "btn-primary", onClick: saveAndLeave },
      ],
      onClose: (value) => resolve(value === true),
    });
  });
}

addHold(canBeLost);

// On the desktop the host asks the guard before the window closes.
addEventListener("beforeunload", (event) => {
  if (!host() && canBeLost()) event.preventDefault();
});

// ---- The internal note of a locked document ----

const NOTES_REST = 600;

/** It stays editable and needs no saving. */
function keepNotes(): void {
  const { doc } = work();
  const stored = find(doc.id);
  if (!stored || stored.notes === doc.notes || !locked() || readOnly()) return;
  stored.notes = doc.notes;
  stored.updatedAt = Date.now();
  save();
  // Whoever asks next finds nothing unsaved.
  external(doc.id);
}

export const writeNotes = debounce(keepNotes, NOTES_REST);

// ---- What works on the stored document ----

async function saved(withFile = true): Promise<Doc | undefined> {
  settleField();
  // Else it would go out with the figure that somebody has just typed over.
  if (focusUnread(document)) return undefined;
  keepNotes();
  // While it is written to the disk, somebody may open another one.
  const { id } = work().doc;
  const isSaved = !(work().isNew || hasChanges()) || (await saveDocument({ withFile }));
  return isSaved ? find(id) : undefined;
}

export async function output(kind: docs.OutputKind, variant?: Variant): Promise<void> {
  const stored = await saved(!docs.writesFile(kind, variant));
  if (stored) await docs.output(stored, kind, variant);
}

export async function markAsSent(): Promise<void> {
  const stored = await saved();
  if (stored) await docs.setStatus(stored, "offen");
}

export async function shareOnline(): Promise<void> {
  const stored = await saved();
  if (stored) joins.shareOnline?.(stored, () => external(stored.id));
}

export async function bill(): Promise<void> {
  const stored = await saved();
  if (stored) billDialog(stored.id);
}

/** Cancels the invoice and shows its cancellation. */
export async function cancel(): Promise<void> {
  const { id } = work().doc;
  if (!(await guard())) return;
  reopen(find(id));
  const stored = find(id);
  const cancellation = stored && (await docs.storno(stored));
  if (!cancellation) return;
  drop();
  go(`/dokument/${cancellation.id}`);
}

/** A new document is given up; a stored one is deleted, if it may be. */
export async function remove(): Promise<void> {
  const { doc, isNew } = work();
  const stored = find(doc.id);
  if (!isNew && !(stored && (await docs.remove(stored)))) return;
  // Taking back a link takes a while. Whoever went on to something else stays there.
  if (work().doc.id !== doc.id) return;
  drop();
  if (route?.name === "editor") go(doc.type === "angebot" ? "/angebote" : "/rechnungen");
}
