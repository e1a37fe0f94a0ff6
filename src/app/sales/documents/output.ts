// Sends a document out of the program, and asks afterwards whether it counts as sent.

import type { Doc } from "../../../core/documents/doc.ts";
import { typeLabel } from "../../../core/documents/label.ts";
import { t } from "../../base/i18n.ts";
import { tellFailure, toast } from "../../ui/index.tsx";
import * as out from "../output/index.ts";
import { find, note, patch, setStatus } from "./store.ts";

export type OutputKind = "pdf" | "open" | "print" | "email" | "xml" | "zugferd";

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
  if (stored?.status === "entwurf" && kind !== "open" && variant !== "ab") askWhetherSent(stored);
}

/** Answers the recipient of a mail, else an empty text; nothing when the document did not go out. */
async function run(doc: Doc, kind: OutputKind, variant: out.Variant): Promise<string | null> {
  switch (kind) {
    case "pdf":
      await out.pdfDownload(doc, variant);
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

function askWhetherSent(doc: Doc): void {
  const { id, number } = doc;
  toast(t("{t} {n} als „versendet“ markieren?", { t: t(typeLabel(doc)), n: number }), {
    kind: "info",
    action: {
      label: t("Ja, versendet"),
      fn() {
        // The customer may have answered before the user does.
        if (find(id)?.status === "entwurf") void setStatus(doc, "offen");
      },
    },
  });
}
