// The list and the pages of supplier bills, payments from bank files, and the export for the tax advisor.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps German interface texts for supplier bills to their translations. Each key is the German
 * text itself, and its value is a pair with Albanian first and French second. The entries follow
 * the user's path: the bill list with its filters and bulk deletion, a single bill, its payments,
 * the import of bank files, and the DATEV export. The object holds no logic, so choosing the
 * language, choosing singular or plural and filling the placeholders all happen in the code that
 * uses it. `satisfies Texts` checks the shape while the compiler still knows the exact keys.
 */
export default {
  "Rechnungen von Lieferanten ohne Baustelle: Versicherung, Fahrzeuge, Telefon, Software, Büro und Ausrüstung.":
    [
      "Fatura të furnitorëve pa kantier: sigurime, automjete, telefon, softuer, zyrë dhe pajisje.",
      "Factures de fournisseurs sans chantier : assurances, véhicules, téléphone, logiciels, bureau et équipement.",
    ],
  "Von Hand erfassen": ["Regjistro me dorë", "Saisir à la main"],
  "Noch keine Eingangsrechnungen": [
    "Ende nuk ka fatura hyrëse",
    "Pas encore de factures fournisseurs",
  ],
  "Laden Sie PDF, Scans oder Fotos hoch – auch mehrere Rechnungen in einem Scan. Bei QR-Rechnungen liest Pelmor Lieferant, Betrag und Referenz selbst.":
    [
      "Ngarkoni PDF, skanime ose foto – edhe disa fatura në një skanim. Te faturat QR, Pelmor i lexon vetë furnitorin, shumën dhe referencën.",
      "Importez des PDF, scans ou photos – même plusieurs factures dans un seul scan. Sur les factures QR, Pelmor lit lui-même le fournisseur, le montant et la référence.",
    ],
  "Tipp: Dateien einfach hierher ziehen.": [
    "Këshillë: thjesht tërhiqni skedarët këtu.",
    "Astuce : glissez simplement les fichiers ici.",
  ],
  "Keine Eingangsrechnungen für diesen Filter.": [
    "Nuk ka fatura hyrëse për këtë filtër.",
    "Aucune facture fournisseur pour ce filtre.",
  ],
  "Alle Monate": ["Të gjithë muajt", "Tous les mois"],
  "Ganzes Jahr {y}": ["Gjithë viti {y}", "Toute l’année {y}"],
  "Ohne Datum": ["Pa datë", "Sans date"],
  "Alle Buchungsstatus": ["Çdo status kontabël", "Tous les états comptables"],
  "{n} Eingangsrechnung wartet auf Prüfung oder Buchung.": [
    "{n} faturë hyrëse pret kontrollin ose kontabilizimin.",
    "{n} facture fournisseur attend un contrôle ou sa comptabilisation.",
  ],
  "{n} Eingangsrechnungen warten auf Prüfung oder Buchung.": [
    "{n} fatura hyrëse presin kontrollin ose kontabilizimin.",
    "{n} factures fournisseurs attendent un contrôle ou leur comptabilisation.",
  ],
  "{n} Eingangsrechnung ausgewählt": [
    "{n} faturë hyrëse e zgjedhur",
    "{n} facture fournisseur sélectionnée",
  ],
  "{n} Eingangsrechnungen ausgewählt": [
    "{n} fatura hyrëse të zgjedhura",
    "{n} factures fournisseurs sélectionnées",
  ],
  "Auswahl aufheben": ["Hiq zgjedhjen", "Annuler la sélection"],
  "Alle angezeigten auswählen": [
    "Zgjidh të gjitha që shfaqen",
    "Sélectionner toutes celles affichées",
  ],
  Auswählen: ["Zgjidh", "Sélectionner"],
  "Verbucht – kann nicht gelöscht werden": [
    "E kontabilizuar – nuk mund të fshihet",
    "Comptabilisée – suppression impossible",
  ],
  "{n} Eingangsrechnung löschen?": [
    "Të fshihet {n} faturë hyrëse?",
    "Supprimer {n} facture fournisseur ?",
  ],
  "{n} Eingangsrechnungen löschen?": [
    "Të fshihen {n} fatura hyrëse?",
    "Supprimer {n} factures fournisseurs ?",
  ],
  "Sie werden mit Zahlungen und Belegen endgültig gelöscht.": [
    "Do të fshihen përgjithmonë bashkë me pagesat dhe dëftesat.",
    "Suppression définitive, avec les paiements et les justificatifs.",
  ],
  "{n} Eingangsrechnung gelöscht.": [
    "U fshi {n} faturë hyrëse.",
    "{n} facture fournisseur supprimée.",
  ],
  "{n} Eingangsrechnungen gelöscht.": [
    "U fshinë {n} fatura hyrëse.",
    "{n} factures fournisseurs supprimées.",
  ],
  "davon überfällig": ["prej tyre me vonesë", "dont en retard"],
  "Ohne Lieferant": ["Pa furnitor", "Sans fournisseur"],

  // ---- One bill ----
  Geprüft: ["E kontrolluar", "Contrôlée"],
  "Gutschrift dazu": ["Shto notë krediti", "Ajouter une note de crédit"],
  "Eingangsrechnung löschen?": ["Të fshihet fatura hyrëse?", "Supprimer la facture fournisseur ?"],
  "„{n}“ wird mit Zahlungen und Belegen endgültig gelöscht.": [
    "„{n}“ do të fshihet përgjithmonë bashkë me pagesat dhe dëftesat.",
    "« {n} » sera supprimée définitivement, avec ses paiements et justificatifs.",
  ],
  "Verbucht am {d} von {n}. Die Rechnungsdaten sind gesperrt; Zahlungen und Belege lassen sich weiter erfassen.":
    [
      "E kontabilizuar më {d} nga {n}. Të dhënat e faturës janë të bllokuara; pagesat dhe dëftesat mund të shtohen ende.",
      "Comptabilisée le {d} par {n}. Les données de la facture sont verrouillées ; paiements et justificatifs peuvent encore être ajoutés.",
    ],
  "Wird bei jeder Änderung gespeichert – auch unvollständig als Entwurf.": [
    "Ruhet me çdo ndryshim – edhe e paplotë, si skicë.",
    "Enregistrée à chaque modification – même incomplète, comme brouillon.",
  ],
  "Gutschrift-Nr.": ["Nr. i notës së kreditit", "N° de la note de crédit"],
  Eingangsdatum: ["Data e pranimit", "Date de réception"],
  Fälligkeitsdatum: ["Afati i pagesës", "Date d’échéance"],
  Rechnungsgegenstand: ["Lënda e faturës", "Objet de la facture"],
  "USt-Satz": ["Norma e TVSH-së", "Taux de TVA"],
  "USt-Betrag": ["Shuma e TVSH-së", "Montant de la TVA"],
  "MWST-Betrag": ["Shuma e TVSH-së", "Montant de la TVA"],
  Bruttobetrag: ["Shuma bruto", "Montant TTC"],
  "Netto oder Brutto eingeben – der Rest wird mit dem Satz berechnet. Den Steuerbetrag können Sie überschreiben.":
    [
      "Shënoni neton ose bruton – pjesa tjetër llogaritet me normën. Shumën e tatimit mund ta ndryshoni.",
      "Saisissez le montant HT ou TTC – le reste est calculé avec le taux. Vous pouvez corriger le montant de la TVA.",
    ],
  "Interne Bemerkungen": ["Shënime të brendshme", "Remarques internes"],
  "Für {s} gibt es schon eine Rechnung mit der Nummer {n} (vom {d}).": [
    "Për {s} ekziston tashmë një faturë me numrin {n} (e datës {d}).",
    "Il existe déjà une facture de {s} avec le numéro {n} (du {d}).",
  ],
  "Die Beträge ließen sich nicht nachrechnen. Bitte mit der Rechnung vergleichen.": [
    "Shumat nuk mund të verifikoheshin me llogaritje. Ju lutemi krahasojini me faturën.",
    "Les montants n’ont pas pu être vérifiés par le calcul. Merci de les comparer avec la facture.",
  ],
  "Beträge stimmen": ["Shumat janë të sakta", "Montants corrects"],
  "Gehört zur Rechnung": ["I përket faturës", "Concerne la facture"],
  "– keine –": ["– asnjë –", "– aucune –"],
  Referenz: ["Referenca", "Référence"],
  "Aus der QR-Rechnung": ["Nga fatura QR", "Lu dans la facture QR"],
  UID: ["UID", "IDE"],
  Originalrechnung: ["Fatura origjinale", "Facture originale"],
  "Originalrechnung ansehen": ["Shiko faturën origjinale", "Voir la facture originale"],
  "PDF, Scan oder Foto der Rechnung.": [
    "PDF, skanim ose foto e faturës.",
    "PDF, scan ou photo de la facture.",
  ],
  Zahlungsbeleg: ["Dëftesa", "Justificatif de paiement"],
  Zahlungsbelege: ["Dëftesat e pagesave", "Justificatifs de paiement"],
  "Belege der Zahlungen, z. B. einer pro Teilzahlung.": [
    "Dëftesat e pagesave, p.sh. një për çdo pagesë të pjesshme.",
    "Justificatifs des paiements, p. ex. un par paiement partiel.",
  ],
  Buchungsstatus: ["Statusi i kontabilizimit", "État comptable"],
  Buchungsdatum: ["Data e kontabilizimit", "Date de comptabilisation"],
  "Verbucht von": ["Kontabilizuar nga", "Comptabilisée par"],
  "Unabhängig von der Zahlung: eine Rechnung kann bezahlt und noch zu verbuchen sein, oder verbucht und noch offen.":
    [
      "Pavarësisht nga pagesa: një faturë mund të jetë e paguar dhe ende për t'u kontabilizuar, ose e kontabilizuar dhe ende e hapur.",
      "Indépendant du paiement : une facture peut être payée et encore à comptabiliser, ou comptabilisée et encore ouverte.",
    ],
  "QR-Code": ["Kodi QR", "Code QR"],
  "PDF-Text": ["Teksti i PDF-së", "Texte du PDF"],
  Hochgeladen: ["E ngarkuar", "Importée"],
  "Hochgeladen, gelesen aus: {s}": ["E ngarkuar, e lexuar nga: {s}", "Importée, lue dans : {s}"],
  "Buchungsstatus: {s}": ["Statusi i kontabilizimit: {s}", "État comptable : {s}"],
  "Zahlung erfasst: {a}": ["Pagesa u regjistrua: {a}", "Paiement saisi : {a}"],
  "{n} Zahlung gelöscht": ["{n} pagesë e fshirë", "{n} paiement supprimé"],
  "{n} Zahlungen gelöscht": ["{n} pagesa të fshira", "{n} paiements supprimés"],

  // ---- Its payments ----
  "Status ändern": ["Ndrysho statusin", "Changer l’état"],
  "Bezahlt …": ["E paguar …", "Payée …"],
  "Als unbezahlt markieren?": ["Të shënohet si e papaguar?", "Marquer comme non payée ?"],
  "Die erfasste Zahlung wird gelöscht.": [
    "Pagesa e regjistruar do të fshihet.",
    "Le paiement saisi sera supprimé.",
  ],
  "Die {n} erfassten Zahlungen werden gelöscht.": [
    "{n} pagesat e regjistruara do të fshihen.",
    "Les {n} paiements saisis seront supprimés.",
  ],
  Firmenkonto: ["Llogaria e firmës", "Compte de l’entreprise"],
  Kreditkarte: ["Kartelë krediti", "Carte de crédit"],
  Zahlungsdatum: ["Data e pagesës", "Date de paiement"],
  "Bezahlter Betrag (brutto)": ["Shuma e paguar (bruto)", "Montant payé (TTC)"],
  "z. B. Firmenkonto, Kreditkarte oder Name": [
    "p.sh. llogaria e firmës, kartelë krediti ose emri",
    "p. ex. compte de l’entreprise, carte de crédit ou nom",
  ],
  "ohne Nummer": ["pa numër", "sans numéro"],
  "Noch keine Zahlung erfasst.": [
    "Ende nuk është regjistruar asnjë pagesë.",
    "Aucun paiement saisi.",
  ],
  "Zahlung löschen?": ["Të fshihet pagesa?", "Supprimer le paiement ?"],

  // ---- Bank files ----
  "Das ist keine Bankdatei (camt.053 oder camt.054 aus dem E-Banking).": [
    "Ky nuk është skedar banke (camt.053 ose camt.054 nga e-banking).",
    "Ce n’est pas un fichier bancaire (camt.053 ou camt.054 de l’e-banking).",
  ],
  "Zahlungen aus der Bankdatei": ["Pagesat nga skedari i bankës", "Paiements du fichier bancaire"],
  "{n} Buchung gelesen ({k}{a}).": ["U lexua {n} lëvizje ({k}{a}).", "{n} écriture lue ({k}{a})."],
  "{n} Buchungen gelesen ({k}{a}).": [
    "U lexuan {n} lëvizje ({k}{a}).",
    "{n} écritures lues ({k}{a}).",
  ],
  "{n} war schon eingelesen.": ["{n} ishte lexuar më parë.", "{n} avait déjà été lue."],
  "{n} waren schon eingelesen.": ["{n} ishin lexuar më parë.", "{n} avaient déjà été lues."],
  "Von / an": ["Nga / për", "De / à"],
  "Betrag und Name": ["Shuma dhe emri", "Montant et nom"],
  "Prüfen: {w}": ["Kontrollo: {w}", "À vérifier : {w}"],
  "Angehakt = sicher (QR-Referenz oder IBAN und Betrag). Treffer nur nach Betrag oder Name bitte prüfen und selbst anhaken.":
    [
      "E shënuar = e sigurt (referenca QR ose IBAN dhe shuma). Përputhjet vetëm sipas shumës ose emrit ju lutem kontrollojini dhe shënojini vetë.",
      "Coché = sûr (référence QR ou IBAN et montant). Vérifiez et cochez vous-même les correspondances trouvées seulement par le montant ou le nom.",
    ],
  "Keine Buchung passt zu einer offenen Rechnung.": [
    "Asnjë lëvizje nuk i përshtatet një fature të papaguar.",
    "Aucune écriture ne correspond à une facture ouverte.",
  ],
  "{n} Buchung ohne Zuordnung": ["{n} lëvizje pa përputhje", "{n} écriture non associée"],
  "{n} Buchungen ohne Zuordnung": ["{n} lëvizje pa përputhje", "{n} écritures non associées"],
  "{n} Zahlung übernehmen": ["Merr {n} pagesë", "Reprendre {n} paiement"],
  "{n} Zahlungen übernehmen": ["Merr {n} pagesa", "Reprendre {n} paiements"],
  "{n} Zahlung übernommen.": ["U mor {n} pagesë.", "{n} paiement repris."],
  "{n} Zahlungen übernommen.": ["U morën {n} pagesa.", "{n} paiements repris."],
  "{n} Zahlung nicht übernommen: Die Rechnung wurde inzwischen bezahlt, geändert oder gelöscht.": [
    "{n} pagesë nuk u mor: fatura është paguar, ndryshuar ose fshirë ndërkohë.",
    "{n} paiement non repris : la facture a été payée, modifiée ou supprimée entre-temps.",
  ],
  "{n} Zahlungen nicht übernommen: Die Rechnungen wurden inzwischen bezahlt, geändert oder gelöscht.":
    [
      "{n} pagesa nuk u morën: faturat janë paguar, ndryshuar ose fshirë ndërkohë.",
      "{n} paiements non repris : les factures ont été payées, modifiées ou supprimées entre-temps.",
    ],
  Bankdatei: ["Skedari i bankës", "Fichier bancaire"],

  // ---- For the tax advisor ----
  "DATEV-Export für den Steuerberater": [
    "Eksporti DATEV për Steuerberater-in",
    "Export DATEV pour la fiduciaire",
  ],
  "Zahlungseingänge mitbuchen (Bank an Debitor)": [
    "Kontabilizo edhe pagesat e marra (banka ndaj debitorit)",
    "Comptabiliser aussi les paiements reçus (banque à débiteur)",
  ],
  "nur wenn der Steuerberater die Kontoauszüge nicht selbst bucht": [
    "vetëm nëse Steuerberater-i nuk i kontabilizon vetë ekstraktet e bankës",
    "seulement si la fiduciaire ne comptabilise pas elle-même les relevés de compte",
  ],
  "Einstellungen → DATEV & Steuerberater": [
    "Cilësimet → DATEV & Steuerberater",
    "Paramètres → DATEV & fiduciaire",
  ],
  Buchungen: ["Regjistrime", "Écritures"],
  Debitoren: ["Debitorët", "Débiteurs"],
  "davon {n} Storno": ["prej tyre anulime: {n}", "dont annulations : {n}"],
  "Sammeldebitor {k}": ["Debitori i përbashkët {k}", "Débiteur collectif {k}"],
  "Zuletzt exportiert: {a} – {b} am {d}. Der gewählte Zeitraum überschneidet sich – beim Steuerberater nicht doppelt importieren.":
    [
      "Eksportuar së fundi: {a} – {b} më {d}. Periudha e zgjedhur mbivendoset – të mos importohet dy herë te Steuerberater-i.",
      "Dernier export : {a} – {b}, le {d}. La période choisie se recoupe – ne pas importer deux fois chez la fiduciaire.",
    ],
  "ZIP erstellen": ["Krijo ZIP", "Créer le ZIP"],
  "Wird erstellt …": ["Po krijohet …", "Création …"],
  "In diesem Zeitraum gibt es keine Rechnungen.": [
    "Në këtë periudhë nuk ka fatura.",
    "Il n’y a pas de factures dans cette période.",
  ],
  "Export fehlgeschlagen: {m}": ["Eksporti dështoi: {m}", "Échec de l’export : {m}"],
  "DATEV-Export gespeichert.": ["Eksporti DATEV u ruajt.", "Export DATEV enregistré."],
  "DATEV-Export erstellt: {n} Rechnungen.": [
    "Eksporti DATEV u krijua: {n} fatura.",
    "Export DATEV créé : {n} factures.",
  ],
} satisfies Texts;
