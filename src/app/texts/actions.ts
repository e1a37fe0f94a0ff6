// What is done with offers and invoices: sending, payments, reminders, cancellation. And their lists.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * The German text is the key, and its translations follow in a fixed order: Albanian, then French.
 * A key has to match the text passed to t() to the letter, including typographic quotes and
 * dashes, so changing a sentence means changing it in both places. Placeholders such as {n} keep
 * their names in every language, though their position may differ. That holds for {offen} and
 * {frist} too, which users write into reminders. Singular and plural are separate entries, as with
 * "{n} Dokument" and "{n} Dokumente". The satisfies clause checks the shape without losing the
 * exact keys.
 */
export default {
  // Output and status
  "PDF herunterladen": ["Shkarko PDF", "Télécharger le PDF"],
  "Auftragsbestätigung (PDF)": ["Konfirmim porosie (PDF)", "Confirmation de commande (PDF)"],
  "E-Rechnung (XRechnung XML)": [
    "E-faturë (XRechnung XML)",
    "Facture électronique (XRechnung XML)",
  ],
  "Ausgabe fehlgeschlagen": ["Nxjerrja dështoi", "La sortie a échoué"],
  "Ja, versendet": ["Po, u dërgua", "Oui, envoyé"],
  "Status: {s}": ["Statusi: {s}", "Statut : {s}"],
  "Als „Offen / versendet“ markieren": [
    "Shëno si „E hapur / e dërguar“",
    "Marquer comme « Ouvert / envoyé »",
  ],
  "Als „Angenommen“ markieren": ["Shëno si „E pranuar“", "Marquer comme « Acceptée »"],
  "Als „Abgelehnt“ markieren": ["Shëno si „E refuzuar“", "Marquer comme « Refusée »"],
  "Als „versendet“ markieren": ["Shëno si „të dërguar“", "Marquer comme « envoyée »"],

  // Payments
  Rechnungsbetrag: ["Shuma e faturës", "Montant de la facture"],
  "Bereits bezahlt": ["Paguar deri tani", "Déjà payé"],
  "Betrag (€)": ["Shuma (€)", "Montant (€)"],
  Zahlungsart: ["Mënyra e pagesës", "Mode de paiement"],
  Bar: ["Para në dorë", "Espèces"],
  PayPal: ["PayPal", "PayPal"],
  Sonstige: ["Tjetër", "Autre"],
  Notiz: ["Shënim", "Remarque"],
  "Zahlung speichern": ["Ruaj pagesën", "Enregistrer le paiement"],
  "Bitte ein Datum eingeben.": ["Ju lutem jepni një datë.", "Veuillez saisir une date."],
  "Bitte einen Betrag eingeben.": ["Ju lutem shkruani një shumë.", "Veuillez saisir un montant."],
  "Rechnung vollständig bezahlt. 🎉": [
    "Fatura u pagua plotësisht. 🎉",
    "Facture entièrement payée. 🎉",
  ],
  "Zahlung gespeichert.": ["Pagesa u ruajt.", "Paiement enregistré."],
  "Als bezahlt markiert.": ["U shënua si e paguar.", "Marquée comme payée."],

  // Reminders
  "Zahlungserinnerung / Mahnung": ["Kujtesë pagese / paralajmërim", "Rappel de paiement"],
  Text: ["Teksti", "Texte"],
  Stufe: ["Shkalla", "Niveau"],
  "Noch nicht fällig": ["Ende pa afat", "Pas encore échue"],
  "Die Rechnung {n} ist erst am {d} fällig.": [
    "Fatura {n} skadon vetëm më {d}.",
    "La facture {n} n’est échue que le {d}.",
  ],
  "Trotzdem erinnern": ["Kujto gjithsesi", "Rappeler quand même"],
  "Die Frist liegt vor der Fälligkeit der Rechnung am {d}.": [
    "Afati është para skadencës së faturës më {d}.",
    "Le délai se termine avant l’échéance de la facture le {d}.",
  ],
  "Neue Zahlungsfrist": ["Afati i ri i pagesës", "Nouveau délai de paiement"],
  "Mahngebühr (€)": ["Tarifa e paralajmërimit (€)", "Frais de rappel (€)"],
  "Platzhalter: {offen}, {gesamt}, {frist}, {faellig}": [
    "Fushat e gatshme: {offen}, {gesamt}, {frist}, {faellig}",
    "Variables : {offen}, {gesamt}, {frist}, {faellig}",
  ],
  "Das Dokument wird in der Sprache des Kunden erstellt. Die Mahnung wird bei der Rechnung gespeichert.":
    [
      "Dokumenti krijohet në gjuhën e klientit. Paralajmërimi ruhet te fatura.",
      "Le document est établi dans la langue du client. Le rappel est enregistré avec la facture.",
    ],
  "PDF erstellen": ["Krijo PDF", "Créer le PDF"],

  // Cancellation
  "Rechnung stornieren?": ["Ta anulojmë faturën?", "Annuler la facture ?"],
  "Für die Rechnung {n} wird eine Stornorechnung mit negativen Beträgen erstellt. Die Rechnung wird als „storniert“ markiert. Dies kann nicht rückgängig gemacht werden.":
    [
      "Për faturën {n} krijohet një faturë anulimi me shuma negative. Fatura shënohet si „e anuluar“. Ky veprim nuk mund të zhbëhet.",
      "Une facture d’annulation aux montants négatifs est créée pour la facture {n}. La facture est marquée comme « annulée ». Cette action est irréversible.",
    ],
  "Die Schlussrechnung {n} zieht diese Rechnung ab. Danach verlangt sie zu wenig und muss berichtigt werden.":
    [
      "Fatura përfundimtare {n} e zbret këtë faturë. Pas kësaj ajo kërkon shumë të vogël dhe duhet korrigjuar.",
      "La facture finale {n} déduit cette facture. Elle demandera ensuite trop peu et devra être corrigée.",
    ],
  "Die abgezogene Rechnung {n} ist storniert. Diese Schlussrechnung verlangt deshalb {a} zu wenig.":
    [
      "Fatura e zbritur {n} është anuluar. Prandaj kjo faturë përfundimtare kërkon {a} më pak.",
      "La facture déduite {n} est annulée. Cette facture finale demande donc {a} de trop peu.",
    ],
  "Bitte stornieren Sie sie und rechnen Sie das Angebot neu ab.": [
    "Ju lutem anulojeni dhe faturojeni ofertën përsëri.",
    "Veuillez l’annuler et facturer à nouveau l’offre.",
  ],
  "Bitte nehmen Sie den Abzug unten heraus.": [
    "Ju lutem hiqeni zbritjen më poshtë.",
    "Veuillez retirer la déduction ci-dessous.",
  ],
  "Stornorechnung erstellen": ["Krijo faturën e anulimit", "Créer la facture d’annulation"],
  "Stornorechnung {n} erstellt.": [
    "Fatura e anulimit {n} u krijua.",
    "Facture d’annulation {n} créée.",
  ],
  "Diese Rechnung ist inzwischen bezahlt.": [
    "Kjo faturë është paguar ndërkohë.",
    "Cette facture a été payée entre-temps.",
  ],
  "Diese Rechnung ist inzwischen storniert.": [
    "Kjo faturë është anuluar ndërkohë.",
    "Cette facture a été annulée entre-temps.",
  ],

  // Deletion
  "Löschen nicht möglich": ["Fshirja nuk është e mundur", "Suppression impossible"],
  "Stornorechnungen können nicht gelöscht werden.": [
    "Faturat e anulimit nuk mund të fshihen.",
    "Les factures d’annulation ne peuvent pas être supprimées.",
  ],
  "{t} löschen?": ["Ta fshijmë: {t}?", "Supprimer : {t} ?"],
  "„{n}“ wird endgültig gelöscht.": [
    "„{n}“ fshihet përgjithmonë.",
    "« {n} » sera supprimé définitivement.",
  ],

  "Die Nummer {n} wird nicht noch einmal vergeben: In der Reihe bleibt eine Lücke.": [
    "Numri {n} nuk jepet më: në radhë mbetet një boshllëk.",
    "Le numéro {n} ne sera plus attribué : il manquera dans la série.",
  ],

  // Down payments
  "Angebot abrechnen": ["Faturo ofertën", "Facturer l’offre"],
  "Angebot {n}: {g}": ["Oferta {n}: {g}", "Offre {n} : {g}"],
  "Dieses Angebot ist schon mit der Rechnung {n} abgerechnet.": [
    "Kjo ofertë është faturuar tashmë me faturën {n}.",
    "Cette offre est déjà facturée par la facture {n}.",
  ],
  "bereits abgerechnet: {a}": ["faturuar deri tani: {a}", "déjà facturé : {a}"],
  "Bereits abgerechnet: {a} von {b} ({p} %)": [
    "Faturuar deri tani: {a} nga {b} ({p} %)",
    "Déjà facturé : {a} sur {b} ({p} %)",
  ],
  "Anzahlungs- / Abschlagsrechnung": [
    "Faturë paradhënieje / e pjesshme",
    "Facture d’acompte / de situation",
  ],
  "Ein Teil des Angebots, als Prozentsatz oder fester Betrag": [
    "Një pjesë e ofertës, në përqindje ose si shumë fikse",
    "Une partie de l’offre, en pour-cent ou montant fixe",
  ],
  "Alle Positionen, die {n} Anzahlung wird mit USt. abgezogen": [
    "Të gjitha pozicionet, {n} paradhënie zbritet me TVSH",
    "Toutes les positions, {n} acompte est déduit avec la TVA",
  ],
  "Alle Positionen, die {n} Anzahlungen werden mit USt. abgezogen": [
    "Të gjitha pozicionet, {n} paradhëniet zbriten me TVSH",
    "Toutes les positions, {n} acomptes sont déduits avec la TVA",
  ],
  "Vollständige Rechnung": ["Faturë e plotë", "Facture complète"],
  "Alle Positionen des Angebots": [
    "Të gjitha pozicionet e ofertës",
    "Toutes les positions de l’offre",
  ],
  "% der Auftragssumme": ["% e shumës së porosisë", "% de la commande"],
  "{p} % der Auftragssumme": ["{p} % e shumës së porosisë", "{p} % de la commande"],
  "brutto (inkl. USt.)": ["bruto (me TVSH)", "TTC (TVA incl.)"],
  "netto (zzgl. USt.)": ["neto (plus TVSH)", "hors TVA (TVA en sus)"],
  Zusatz: ["Shtesë", "Complément"],
  "optional, z. B. bei Auftragserteilung, bei Lieferung": [
    "opsionale, p.sh. bei Auftragserteilung, bei Lieferung",
    "facultatif, p. ex. à la commande, à la livraison",
  ],
  Netto: ["Neto", "Hors TVA"],
  Brutto: ["Bruto", "TTC"],
  "Rechnung erstellen": ["Krijo faturën", "Créer la facture"],
  "Mehr als die Auftragssumme?": [
    "Më shumë se shuma e porosisë?",
    "Plus que le montant de la commande ?",
  ],
  "Zusammen mit den bisherigen Anzahlungen wird mehr als die Auftragssumme abgerechnet. Trotzdem erstellen?":
    [
      "Bashkë me paradhëniet e deritanishme faturohet më shumë se shuma e porosisë. Të krijohet gjithsesi?",
      "Avec les acomptes précédents, le montant facturé dépasse celui de la commande. Créer quand même ?",
    ],
  Anzahlungen: ["Paradhëniet", "Acomptes"],
  "Abzug der Anzahlungen": ["Zbritja e paradhënieve", "Déduction des acomptes"],
  "{n} weitere Anzahlung abziehen": [
    "Zbrit edhe {n} paradhënie",
    "Déduire {n} acompte supplémentaire",
  ],
  "{n} weitere Anzahlungen abziehen": [
    "Zbrit edhe {n} paradhënie",
    "Déduire {n} acomptes supplémentaires",
  ],
  "Nicht abziehen": ["Mos e zbrit", "Ne pas déduire"],
  "Gesamtleistung {a} − Anzahlungen {b} = noch zu zahlen {c}. Die USt. der Anzahlungen wird je Steuersatz abgezogen.":
    [
      "Puna e plotë {a} − paradhëniet {b} = për t'u paguar {c}. TVSH-ja e paradhënieve zbritet sipas normës.",
      "Total des prestations {a} − acomptes {b} = solde à payer {c}. La TVA des acomptes est déduite par taux.",
    ],
  "Die Anzahlungen zu diesem Angebot sind nicht abgezogen.": [
    "Paradhëniet për këtë ofertë nuk janë zbritur.",
    "Les acomptes de cette offre ne sont pas déduits.",
  ],
  "Anzahlungen können abgezogen werden, sobald ihre Rechnung als „versendet“ markiert ist.": [
    "Paradhëniet mund të zbriten sapo fatura e tyre të shënohet si „e dërguar“.",
    "Les acomptes peuvent être déduits dès que leur facture est marquée comme « envoyée ».",
  ],
  "Keine Anzahlungsrechnungen zu diesem Angebot.": [
    "Nuk ka fatura paradhënieje për këtë ofertë.",
    "Pas de facture d’acompte pour cette offre.",
  ],

  // Lists
  "{n} Dokument": ["{n} dokument", "{n} document"],
  "{n} Dokumente": ["{n} dokumente", "{n} documents"],
  "camt.053 oder camt.054 aus dem E-Banking: bezahlte Rechnungen werden automatisch als bezahlt markiert":
    [
      "camt.053 ose camt.054 nga e-banking: faturat e paguara shënohen automatikisht si të paguara",
      "camt.053 ou camt.054 de l’e-banking : les factures payées sont marquées automatiquement comme payées",
    ],
  "CSV für Steuerberater": ["CSV për kontabilistin", "CSV pour la fiduciaire"],
  "DATEV-Export": ["Eksporti DATEV", "Export DATEV"],
  "Alle Jahre": ["Të gjitha vitet", "Toutes les années"],
  "z. B. {e}": ["p.sh. {e}", "p. ex. {e}"],
  "Suchen …": ["Kërko …", "Rechercher …"],
  "Alle Kategorien": ["Të gjitha kategoritë", "Toutes les catégories"],
  "ohne Kategorie": ["pa kategori", "sans catégorie"],
  "Kategorien verwalten": ["Menaxho kategoritë", "Gérer les catégories"],
  "Kategorien anlegen": ["Krijo kategori", "Créer des catégories"],
  "Angebot in dieser Kategorie": ["Ofertë në këtë kategori", "Offre dans cette catégorie"],
  Fällig: ["Afati", "Échéance"],
  "zu {n}": ["i {n}", "de {n}"],
  "seit {n} Tag": ["prej {n} dite", "depuis {n} j"],
  "seit {n} Tagen": ["prej {n} ditësh", "depuis {n} j"],
  "{n} angezeigt": ["Në listë: {n}", "Dans la liste : {n}"],
  Summe: ["Shuma", "Total"],
  "Keine Dokumente für diesen Filter.": [
    "Asnjë dokument për këtë filtër.",
    "Aucun document pour ce filtre.",
  ],
  "Noch keine Angebote": ["Ende pa oferta", "Pas encore d’offres"],
  "Erstellen Sie ein Angebot und wandeln Sie es später mit einem Klick in eine Rechnung um.": [
    "Krijoni një ofertë dhe kthejeni më vonë me një klikim në faturë.",
    "Créez une offre et transformez-la plus tard en facture d’un seul clic.",
  ],
  "Noch keine Rechnungen": ["Ende pa fatura", "Pas encore de factures"],
  "Erstellen Sie eine Rechnung direkt oder aus einem angenommenen Angebot.": [
    "Krijoni një faturë drejtpërdrejt ose nga një ofertë e pranuar.",
    "Créez une facture directement ou à partir d’une offre acceptée.",
  ],
} satisfies Texts;
