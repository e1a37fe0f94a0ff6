// Sends a document out of the program, and asks afterwards whether it counts as sent.

import type { Doc } from "../../../core/documents/doc.ts";
import { typeLabel } from "../../../core/documents/label.ts";
import { t } from "../../base/i18n.ts";
import { readOnly, roleCan } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/saving/index.ts";
import { addWork } from "../../data/work.ts";
import { tellFailure, toast } from "../../ui/index.tsx";
import * as out from "../delivery/index.ts";
import { changeStatus, find, note, patch, setStatus, settles, takeBack } from "./store.ts";

export type OutputKind = "pdf" | "open" | "print" | "email" | "xml" | "zugferd";

/** These write the document's own file into the firm folder, as the customer gets it. */
export function writesFile(kind: OutputKind, variant?: out.Variant): boolean {
  return (kind === "pdf" || kind === "email") && variant !== "ab";
}

export async function output(given: Doc, kind: OutputKind, variant?: out.Variant): Promise<void> {
  const doc = find(given.id) ?? given;
  let recipient: string | null;
  try {
    recipient = await run(doc, kind, variant);
  } catch (error) {
    failed(error);
    return;
  }
  if (recipient === null) return;

  const info = variant === "ab" ? "Auftragsbestätigung" : recipient;
  const stored = patch(doc.id, (doc) => note(doc, kind === "open" ? "pdf" : kind, info));
  if (stored?.status !== "entwurf" || kind === "open" || variant === "ab") return;
  if (recipient) await markAsSent(stored);
  // What becomes of a letter in the user's own mail program, only he knows.
  else {
    askWhetherSent(stored, kind === "email");
    if (kind === "email") noteHandedOver(stored.id, true);
  }
}

/** Answers the recipient of a mail, else an empty text; nothing when the document did not go out. */
async function run(doc: Doc, kind: OutputKind, variant: out.Variant): Promise<string | null> {
  switch (kind) {
    case "pdf":
      await out.pdfDownload(doc, variant, out.asIssued);
      return "";
    case "open":
      await out.pdfOpen(doc, variant);
      return "";
    case "print":
      await out.print(doc, variant);
      return "";
    case "email": {
      const sentTo = await out.email(doc);
      return sentTo === false ? null : (sentTo ?? "");
    }
    case "xml":
      return (await out.xml(doc)) ? "" : null;
    case "zugferd":
      return (await out.zugferd(doc)) ? "" : null;
  }
}

export function failed(error: unknown): void {
  tellFailure(error, t("Ausgabe fehlgeschlagen"));
}

function askWhetherSent(doc: Doc, untilAnswered: boolean): void {
  const { id, number } = doc;
  const text = t("{t} {n} als „versendet“ markieren?", { t: t(typeLabel(doc)), n: number });
  const close = toast(text, {
    kind: "info",
    timeout: untilAnswered ? Number.POSITIVE_INFINITY : undefined,
    onClose: untilAnswered ? () => noteHandedOver(id, false) : undefined,
    action: {
      label: t("Ja, versendet"),
      fn() {
        // The customer may have answered before the user does.
        if (find(id)?.status === "entwurf") void setStatus(doc, "offen");
      },
    },
  });
  settles(id, close);
}

/** Who closes the program with the question open is asked again: an invoice that went out must not stay a draft. */
function noteHandedOver(id: string, isOpen: boolean): void {
  const others = handedOver().filter((doc) => doc.id !== id);
  firm().handedOver = [...others.map((doc) => doc.id), ...(isOpen ? [id] : [])];
  save();
}

function handedOver(): Doc[] {
  const ids = firm().handedOver ?? [];
  return ids.flatMap((id) => find(id) ?? []).filter(({ status }) => status === "entwurf");
}

/** More questions than that would cover the screen. */
const ASKED_AGAIN = 3;

addWork(() => {
  if (readOnly() || !roleCan("list")) return;
  for (const doc of handedOver().slice(-ASKED_AGAIN)) askWhetherSent(doc, true);
});

async function markAsSent(doc: Doc): Promise<void> {
  if (!(await changeStatus(doc, "offen"))) return;
  const text = t("{t} {n} ist als „versendet“ markiert.", { t: t(typeLabel(doc)), n: doc.number });
  toast(text, { action: { label: t("Zurücknehmen"), fn: () => takeBack(doc) } });
}
