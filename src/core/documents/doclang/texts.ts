// The texts that a firm's documents and mails start with, until it writes its own.

import type { DocLang, DocTexts } from "../../data/settings.ts";
import type { Doc } from "../doc.ts";

const SIGNATURE = "Mit freundlichen Grüßen\n{inhaber}\n{firma}";

export const TEXTS_DE: Readonly<DocTexts> = {
  quoteIntro: "vielen Dank für Ihre Anfrage. Gerne unterbreiten wir Ihnen folgendes Angebot:",
  quoteOutro:
    "Wir würden uns freuen, den Auftrag für Sie ausführen zu dürfen. Bei Fragen stehen wir Ihnen jederzeit gerne zur Verfügung.",
  invoiceIntro:
    "vielen Dank für Ihren Auftrag und das entgegengebrachte Vertrauen. Für die ausgeführten Arbeiten berechnen wir Ihnen:",
  invoiceOutro:
    "Wir bedanken uns für die gute Zusammenarbeit und freuen uns auf Ihren nächsten Auftrag.",
  payment:
    "Bitte überweisen Sie den Rechnungsbetrag von {betrag} bis zum {faellig} ohne Abzug unter Angabe der Rechnungsnummer {nummer} auf das unten genannte Konto.",
  abIntro:
    "vielen Dank für Ihren Auftrag. Hiermit bestätigen wir Ihnen verbindlich die Ausführung der folgenden Leistungen gemäß unserem Angebot vom {datum}:",
  abOutro: "Wir melden uns rechtzeitig vor Beginn der Arbeiten zur Terminabstimmung.",
  greeting: "Mit freundlichen Grüßen",
  reminder1:
    "sicherlich ist es Ihrer Aufmerksamkeit entgangen, dass die oben genannte Rechnung noch nicht beglichen wurde. Der offene Betrag von {offen} war am {faellig} fällig. Wir bitten Sie, den Betrag bis zum {frist} zu überweisen.",
  reminder2:
    "leider konnten wir bis heute keinen Zahlungseingang zu der oben genannten Rechnung feststellen, obwohl wir Sie bereits an die Zahlung erinnert haben. Wir bitten Sie dringend, den offenen Betrag von {gesamt} bis spätestens {frist} zu überweisen.",
  reminder3:
    "trotz unserer bisherigen Erinnerungen ist der offene Betrag noch immer nicht bei uns eingegangen. Wir fordern Sie hiermit letztmalig auf, den Gesamtbetrag von {gesamt} bis spätestens {frist} zu begleichen. Sollte die Zahlung nicht fristgerecht eingehen, werden wir ohne weitere Ankündigung rechtliche Schritte einleiten.",
  emailQuote: `{anrede}\n\nanbei erhalten Sie unser Angebot {nummer} vom {datum} als PDF-Datei.\n\nBei Fragen stehen wir Ihnen gerne zur Verfügung.\n\n${SIGNATURE}`,
  emailFollowUp: `{anrede}\n\nvor einiger Zeit haben wir Ihnen unser Angebot {nummer} vom {datum} geschickt. Haben Sie noch Fragen dazu, oder dürfen wir den Auftrag für Sie einplanen?\n\nGerne besprechen wir das Angebot auch telefonisch.\n\n${SIGNATURE}`,
  emailInvoice: `{anrede}\n\nanbei erhalten Sie unsere Rechnung {nummer} vom {datum} über {betrag} als PDF-Datei.\nBitte überweisen Sie den Betrag bis zum {faellig}.\n\nVielen Dank für Ihren Auftrag.\n\n${SIGNATURE}`,
};

/** Around a down payment, before or while the work is done. */
export const TEXTS_PARTIAL: Readonly<Record<DocLang, Pick<Doc, "intro" | "outro">>> = {
  de: {
    intro:
      "vielen Dank für Ihren Auftrag und das entgegengebrachte Vertrauen. Wie vereinbart berechnen wir Ihnen einen Teil der Auftragssumme:",
    outro: "Wir freuen uns auf die weitere Zusammenarbeit.",
  },
  fr: {
    intro:
      "Nous vous remercions de votre commande et de votre confiance. Comme convenu, nous vous facturons une partie du montant de la commande :",
    outro: "Nous nous réjouissons de poursuivre notre collaboration.",
  },
};

/** The French set has one text more: the payment line above a Swiss QR-bill. */
export type FrenchTexts = DocTexts & { paymentQr: string };

export const TEXTS_FR: Readonly<FrenchTexts> = {
  quoteIntro:
    "Nous vous remercions de votre demande et avons le plaisir de vous soumettre l’offre suivante :",
  quoteOutro:
    "Nous serions heureux de réaliser ces travaux pour vous. Nous restons volontiers à votre disposition pour toute question.",
  invoiceIntro:
    "Nous vous remercions de votre commande et de votre confiance. Pour les travaux effectués, nous vous facturons :",
  invoiceOutro:
    "Nous vous remercions de votre collaboration et nous réjouissons de votre prochaine commande.",
  payment:
    "Veuillez verser le montant de {betrag} d’ici au {faellig} sans déduction, en indiquant le numéro de facture {nummer}.",
  paymentQr:
    "Veuillez payer le montant de {betrag} d’ici au {faellig} au moyen de la section paiement QR ci-dessous.",
  abIntro:
    "Nous vous remercions de votre commande. Par la présente, nous vous confirmons l’exécution des prestations suivantes selon notre offre du {datum} :",
  abOutro:
    "Nous vous contacterons en temps utile avant le début des travaux pour convenir des dates.",
  greeting: "Meilleures salutations",
  reminder1:
    "Sauf erreur de notre part, la facture mentionnée ci-dessus n’a pas encore été réglée. Le montant ouvert de {offen} était échu le {faellig}. Nous vous prions de bien vouloir le verser d’ici au {frist}.",
  reminder2:
    "Malgré notre rappel, nous n’avons toujours pas reçu le paiement de la facture mentionnée ci-dessus. Nous vous prions instamment de verser le montant ouvert de {gesamt} au plus tard le {frist}.",
  reminder3:
    "Malgré nos rappels, le montant ouvert ne nous est toujours pas parvenu. Nous vous invitons une dernière fois à verser le montant total de {gesamt} au plus tard le {frist}. À défaut de paiement dans ce délai, nous engagerons les démarches légales sans autre avis.",
  emailQuote: `{anrede}

Veuillez trouver ci-joint notre offre {nummer} du {datum} au format PDF.

Nous restons volontiers à votre disposition pour toute question.

Meilleures salutations
{inhaber}
{firma}`,
  emailInvoice: `{anrede}

Veuillez trouver ci-joint notre facture {nummer} du {datum} d’un montant de {betrag} au format PDF.
Nous vous prions de bien vouloir la régler d’ici au {faellig}.

Merci de votre confiance.

Meilleures salutations
{inhaber}
{firma}`,
  emailFollowUp: `{anrede}

Il y a quelque temps, nous vous avons envoyé notre offre {nummer} du {datum}. Avez-vous encore des questions, ou pouvons-nous planifier les travaux pour vous ?

Nous discutons volontiers de l’offre par téléphone.

Meilleures salutations
{inhaber}
{firma}`,
};

/** The Swiss German texts that differ from the German defaults. */
export const TEXTS_CH: Readonly<Pick<DocTexts, "payment" | "greeting">> = {
  payment:
    "Bitte bezahlen Sie den Rechnungsbetrag von {betrag} bis zum {faellig} mit dem QR-Einzahlungsschein unten.",
  greeting: "Freundliche Grüsse",
};

/** The texts that firms in France word differently from Swiss ones. */
export const TEXTS_FRANCE: Readonly<Partial<FrenchTexts>> = {
  quoteIntro:
    "Nous vous remercions de votre demande et avons le plaisir de vous adresser le devis suivant :",
  payment:
    "Veuillez régler le montant de {betrag} au plus tard le {faellig} par virement, en indiquant le numéro de facture {nummer}.",
  abIntro:
    "Nous vous remercions de votre commande. Par la présente, nous vous confirmons l’exécution des prestations suivantes selon notre devis du {datum} :",
  greeting: "Cordialement",
  reminder1:
    "Sauf erreur de notre part, la facture mentionnée ci-dessus n’a pas encore été réglée. Le montant de {offen} était exigible le {faellig}. Nous vous remercions de bien vouloir le régler au plus tard le {frist}.",
  reminder2:
    "Malgré notre relance, nous n’avons toujours pas reçu le règlement de la facture mentionnée ci-dessus. Nous vous prions de régler le montant de {gesamt} au plus tard le {frist}.",
  reminder3:
    "Malgré nos relances, le montant dû ne nous est toujours pas parvenu. Nous vous mettons en demeure de régler la somme de {gesamt} au plus tard le {frist}. À défaut, nous engagerons une procédure de recouvrement sans autre avis.",
  emailQuote: `{anrede}

Veuillez trouver ci-joint notre devis {nummer} du {datum} au format PDF.

Nous restons à votre disposition pour toute question.

Cordialement
{inhaber}
{firma}`,
  emailInvoice: `{anrede}

Veuillez trouver ci-joint notre facture {nummer} du {datum} d’un montant de {betrag} au format PDF.
Nous vous remercions de bien vouloir la régler au plus tard le {faellig}.

Cordialement
{inhaber}
{firma}`,
  emailFollowUp: `{anrede}

Nous vous avons adressé il y a quelque temps notre devis {nummer} du {datum}. Avez-vous des questions, ou pouvons-nous planifier les travaux ?

Nous pouvons volontiers en parler par téléphone.

Cordialement
{inhaber}
{firma}`,
};
