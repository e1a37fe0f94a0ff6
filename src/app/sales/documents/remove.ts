import * as region from "../../../core/base/region.ts";
import { isLastNumber, releaseNumber } from "../../../core/data/index.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { typeLabel } from "../../../core/documents/label.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { readOnly, save } from "../../data/session.ts";
import { confirm, toast } from "../../ui/index.tsx";
import * as native from "../native.ts";
import { withdrawLink } from "./links.ts";
import { find, type Ref, settled } from "./store.ts";

/** Answers whether it was deleted. What was issued stays for ever; a cancellation takes it back. */
export async function remove({ id }: Ref): Promise<boolean> {
  const asked = find(id);
  if (!asked || readOnly() || mustStay(asked)) return false;
  const isSure = await confirm({
    title: t("{t} löschen?", { t: t(typeLabel(asked)) }),
    text: [
      t("„{n}“ wird endgültig gelöscht.", { n: asked.number || t("Entwurf") }),
      leavesGap(asked) &&
        t("Die Nummer {n} wird nicht noch einmal vergeben: In der Reihe bleibt eine Lücke.", {
          n: asked.number,
        }),
    ]
      .filter(Boolean)
      .join(" "),
    ok: t("Löschen"),
    danger: true,
  });
  if (!isSure) return false;
  await withdrawLink(asked);
  const doc = find(id);
  // It may have been issued while the question was open.
  if (!doc || mustStay(doc)) return false;

  const data = firm();
  data.docs = data.docs.filter((other) => other !== doc);
  for (const other of data.docs) if (other.invoiceId === id) delete other.invoiceId;
  if (doc.number) releaseNumber(data, doc.type, doc.number, doc.date);
  save();
  settled(id);
  void native.removeDoc(doc);
  toast(t("Gelöscht."));
  return true;
}

/** Drafts have their number from the first save on. */
function leavesGap({ type, status, number, date }: Doc): boolean {
  return status === "entwurf" && Boolean(number) && !isLastNumber(firm(), type, number, date);
}

/** Tells the user why a document can't be deleted. */
function mustStay({ type, status, seal, isStorno }: Doc): boolean {
  // One that is marked as a draft again has been sent all the same.
  if (!isStorno && (type === "angebot" || (status === "entwurf" && !seal))) return false;
  void confirm({
    title: t("Löschen nicht möglich"),
    text: isStorno
      ? t("Stornorechnungen können nicht gelöscht werden.")
      : region.code() === "DE"
        ? t(
            "Versendete Rechnungen dürfen nach GoBD nicht gelöscht werden. Bitte stornieren Sie die Rechnung stattdessen.",
          )
        : t(
            "Versendete Rechnungen dürfen nicht gelöscht werden. Bitte stornieren Sie die Rechnung stattdessen.",
          ),
    ok: t("Verstanden"),
    cancel: t("Schließen"),
  });
  return true;
}
