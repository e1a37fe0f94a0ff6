// The letter that brings a customer his link.

import { fmtDate } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { tr } from "../../../core/documents/doclang/index.ts";
import { salutation } from "../../../core/documents/layout/index.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import * as mail from "../../mail/index.ts";
import { note, patch } from "../../sales/documents/store.ts";
import { custOf, inItsCountry, langOf, mailText } from "../../sales/output/index.ts";

/**
 * Chosen by what langOf answers for the offer, so a further document language needs its entry
 * here.
 */
const WORDS = {
  de: {
    // Begins with a small letter because it carries on from the salutation.
    text: (n: string) =>
      `vielen Dank für Ihre Anfrage. Unser Angebot ${n} können Sie hier ansehen, als PDF laden und direkt online annehmen:`,
    until: (d: string) => `Das Angebot ist gültig bis ${d}.`,
    end: "Mit freundlichen Grüßen",
  },
  fr: {
    text: (n: string) =>
      `nous vous remercions de votre demande. Vous pouvez consulter notre offre ${n} ici, la télécharger en PDF et l'accepter directement en ligne :`,
    until: (d: string) => `L'offre est valable jusqu'au ${d}.`,
    end: "Meilleures salutations",
  },
};

/** Answers whether it went out. */
export async function emailLink(offer: Doc, link: string): Promise<boolean> {
  // Without a customer or an address the mail opens with an empty recipient.
  const customer = custOf(offer);
  const to = customer?.email ?? "";
  const lang = langOf(offer);
  const { owner, name } = firm().settings.company;
  const words = WORDS[lang];
  const { number, subject, validUntil } = offer;
  // A missing validUntil leaves its place empty; the replace below shrinks three or more line
  // breaks to two.
  const paragraphs = [
    salutation(customer, lang),
    words.text(number),
    // Its key must arrive sign by sign.
    LINK,
    validUntil && words.until(fmtDate(validUntil)),
    joined("\n", words.end, owner, name),
  ];
  const text = mailText(offer, joined("\n\n", ...paragraphs).replace(/\n{3,}/g, "\n\n"));
  const title = `${inItsCountry(offer, () => tr("Angebot", lang))} ${number}`;
  // The link goes in last, after mailText has worked on the letter. It is handed over by a
  // function, since replace would give a "$" in a plain string a special meaning.
  const sent = await mail.open({
    title: t("Link zum Angebot senden"),
    to,
    subject: mailText(offer, joined(" – ", title, subject)),
    text: text.replace(LINK, () => link),
  });
  // Without a sent mail the offer's history stays untouched.
  if (!sent) return false;
  // The address may have been changed in the mail window, so the one really used is noted first.
  patch(offer.id, (doc) => note(doc, "email", sent.to || to));
  return true;
}

const LINK = "{link}";
