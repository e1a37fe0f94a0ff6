// Sends an offer or invoice with its PDF.

import { fmtMoney } from "../../../core/base/money.ts";
import { fileSafe, fill } from "../../../core/base/text.ts";
import type { MailAttachment } from "../../../core/channels.ts";
import type { Annex, Doc } from "../../../core/documents/doc.ts";
import { tr } from "../../../core/documents/doclang/index.ts";
import { typeLabel } from "../../../core/documents/label.ts";
import { type Ctx, salutation, vars } from "../../../core/documents/layout/index.ts";
import { Failure } from "../../../core/failures.ts";
import { t } from "../../base/i18n.ts";
import { readFile } from "../../data/folder.ts";
import { bytes } from "../../files/index.ts";
import { compose, mailto, ready } from "../../mail/index.ts";
import { toast } from "../../ui/index.tsx";
import * as native from "../native.ts";
import { ctx, fileName, inItsCountry, mailText } from "../output/pages.ts";
import { asIssued, pdfOf } from "../output/pdf.ts";
import { pictures } from "../output/pictures.ts";
import { pdfDownload } from "./files.ts";

/** The browser starts its download first. */
const LINK_DELAY = 400;

/** Between two sentences: "inkl. MwSt. bis" is within one. */
const SENTENCE = /(?<=(?:\p{L}{5}|[\d})])[.!?]) +(?=[\p{Lu}{])/u;

/**
 * Answers whom the mail went to, or false when the user closed the dialog without sending. Nothing when it was handed
 * to his own mail program.
 */
export async function email(doc: Doc): Promise<string | false | undefined> {
  const letter = letterFor(doc);
  const issued = asIssued(doc);
  const path = await native.saveDoc(doc, "", asIssued);
  if (ready()) {
    const data = path ? await readFile(path) : await pdfOf(issued);
    if (!data) throw new Failure("file:gone");
    const name = path?.split("/").at(-1) ?? fileName(doc);
    const pdf = { name, mime: "application/pdf", data };
    const attachments = [pdf, ...(await separateFiles(doc))];
    const title = t("{t} {n} senden", { t: t(typeLabel(doc)), n: doc.number });
    const sent = await compose({ title, ...letter, attachments });
    // Nobody got it: in the folder it is a draft again.
    if (!sent && issued !== doc) native.autoSave(doc);
    return sent ? sent.to : false;
  }

  if (path) {
    await native.show(path);
    await mailto(letter);
    toast(t("Die PDF-Datei ist im Ordner markiert. Ziehen Sie sie einfach in die E-Mail."), {
      kind: "info",
      timeout: 10_000,
    });
    tellSeparate(doc);
    return undefined;
  }
  const name = await pdfDownload(issued);
  setTimeout(() => void mailto(letter), LINK_DELAY);
  toast(t("PDF gespeichert ({name}). Bitte im E-Mail-Programm als Anhang hinzufügen.", { name }), {
    kind: "info",
    timeout: 9000,
  });
  tellSeparate(doc);
  return undefined;
}

/** The letter in the firm's own words, in the language of the document. */
function letterFor(doc: Doc) {
  return inItsCountry(doc, () => letterOf(doc, ctx(doc)));
}

function letterOf(doc: Doc, context: Ctx) {
  const { s, lang = "de", cust, tot } = context;
  const { emailQuote, emailInvoice } = s.texts;
  const isOffer = doc.type === "angebot";
  // A cancellation, or an invoice that its down payments cover, asks for no money.
  const isOwed = !doc.isStorno && (tot?.gross ?? 0) > 0;
  const invoiceText = isOwed ? emailInvoice : withoutDemand(emailInvoice);
  const values = vars(doc, context, tot, {
    anrede: salutation(cust, lang),
    betrag: fmtMoney(tot?.gross).replaceAll("\u00a0", " "),
  });
  return {
    to: cust?.email ?? "",
    subject: mailText(
      doc,
      `${tr(isOffer ? "Angebot" : "Rechnung", lang)} ${doc.number} – ${s.company.name}`,
    ),
    text: mailText(doc, fill(isOffer ? emailQuote : invoiceText, values)),
  };
}

/** Without the sentences that ask for the money. A line that is left empty goes too. */
function withoutDemand(text: string): string {
  const asks = /\{faellig\}/i;
  return text
    .split("\n")
    .flatMap((line) => {
      if (!asks.test(line)) return [line];
      const kept = line.split(SENTENCE).filter((sentence) => !asks.test(sentence));
      return kept.length > 0 ? [kept.join(" ")] : [];
    })
    .join("\n");
}

/** The attachments that are no pages of the PDF. */
function separate(doc: Doc): Annex[] {
  const inside = new Set(pictures.appended(doc).map(({ id }) => id));
  return (doc.docs ?? []).filter(({ id }) => !inside.has(id));
}

function nameOf({ name, title, ext }: Annex): string {
  return name || `${fileSafe(title) || "Anlage"}.${ext}`;
}

/** A link to the user's own mail program takes no files along. */
function tellSeparate(doc: Doc): void {
  const f = separate(doc).map(nameOf).join(", ");
  if (!f) return;
  const message = t("Nicht im PDF, bitte selbst an die E-Mail anhängen: {f}", { f });
  toast(message, { kind: "info", timeout: 15_000 });
}

async function separateFiles(doc: Doc): Promise<MailAttachment[]> {
  const files: MailAttachment[] = [];
  for (const file of separate(doc)) {
    const name = nameOf(file);
    try {
      files.push({ name, mime: file.mime, data: await bytes(file) });
    } catch (error) {
      console.error(error);
      toast(t("Anhang kann nicht gelesen werden: {n}", { n: name }), { kind: "err" });
    }
  }
  return files;
}
