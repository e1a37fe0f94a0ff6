// The editor of offers and invoices.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Holds the wording of the offer and invoice editor, from the document head and customer through
 * positions, sums and payments to history and saving. Each German source text is a key whose value
 * is a pair, Albanian then French, so the position in the pair alone decides the language. It is
 * pure data without state or call order; the grouping comments help readers find an entry but have
 * no effect on lookup. Placeholders in braces are part of the key and have to reappear under the
 * same names in both translations.
 */
export default {
  "Art der Leistung": ["Lloji i shërbimit", "Type de prestation"],
  "Korrekturen erfolgen über eine Stornorechnung.": [
    "Korrigjimet bëhen me një faturë anulimi.",
    "Les corrections se font par une facture d’annulation.",
  ],
  "fällig am {d}": ["skadon më {d}", "échéance le {d}"],
  "Leistung {d}": ["Shërbimi {d}", "Prestation {d}"],
  // Head and notes
  "Dokument nicht gefunden": ["Dokumenti nuk u gjet", "Document introuvable"],
  "Es wurde vielleicht gelöscht.": ["Ndoshta është fshirë.", "Il a peut-être été supprimé."],
  "Zur Übersicht": ["Te pasqyra", "Vers l’aperçu"],
  "Kein Kunde ausgewählt": ["Asnjë klient i zgjedhur", "Aucun client choisi"],
  vorläufig: ["e përkohshme", "provisoire"],
  Ungespeichert: ["E paruajtur", "Non enregistré"],
  "Weitere Ausgaben": ["Dalje të tjera", "Autres sorties"],
  "Strg+S": ["Ctrl+S", "Ctrl+S"],
  "Strg+P": ["Ctrl+P", "Ctrl+P"],
  "PDF in neuem Tab öffnen": ["Hap PDF në skedë të re", "Ouvrir le PDF dans un nouvel onglet"],
  "Auftragsbestätigung drucken": [
    "Printo konfirmimin e porosisë",
    "Imprimer la confirmation de commande",
  ],
  "E-Rechnung (Factur-X-PDF)": ["E-faturë (PDF Factur-X)", "Facture électronique (PDF Factur-X)"],
  "E-Rechnung (ZUGFeRD-PDF)": ["E-faturë (PDF ZUGFeRD)", "Facture électronique (PDF ZUGFeRD)"],
  "Im Ordner anzeigen": ["Shfaq në dosje", "Afficher dans le dossier"],
  "Kunde öffnen": ["Hap klientin", "Ouvrir le client"],
  "Online-Link anzeigen": ["Shfaq linkun online", "Afficher le lien en ligne"],
  "Positionen als Katalog der Kategorie speichern": [
    "Ruaj pozicionet si katalog të kategorisë",
    "Enregistrer les positions comme catalogue de la catégorie",
  ],
  "Positionen als Katalog speichern (erst Kategorie wählen)": [
    "Ruaj pozicionet si katalog (zgjidhni më parë kategorinë)",
    "Enregistrer les positions comme catalogue (choisir d’abord une catégorie)",
  ],
  "Angebot abrechnen …": ["Faturo ofertën …", "Facturer l’offre …"],
  "Stornorechnung – schreibgeschützt": [
    "Faturë anulimi – e mbrojtur nga ndryshimet",
    "Facture d’annulation – protégée en écriture",
  ],
  "Diese Rechnung ist versendet und schreibgeschützt.": [
    "Kjo faturë është dërguar dhe është e mbrojtur nga ndryshimet.",
    "Cette facture a été envoyée et est protégée en écriture.",
  ],
  "Nach GoBD sollen versendete Rechnungen nicht mehr verändert werden. Korrekturen erfolgen über eine Stornorechnung.":
    [
      "Sipas GoBD faturat e dërguara nuk duhet të ndryshohen më. Korrigjimet bëhen me një faturë anulimi (Storno).",
      "Les factures envoyées ne doivent plus être modifiées (obligation de conservation). Les corrections se font par une facture d’annulation.",
    ],
  "Trotzdem bearbeiten": ["Ndrysho gjithsesi", "Modifier quand même"],
  "Rechnung bearbeiten?": ["Ta ndryshojmë faturën?", "Modifier la facture ?"],
  "Die Rechnung wurde bereits versendet. Änderungen werden im Verlauf protokolliert. Senden Sie dem Kunden danach die korrigierte Fassung.":
    [
      "Fatura është dërguar tashmë. Ndryshimet shënohen te historiku. Dërgojini pastaj klientit versionin e korrigjuar.",
      "La facture a déjà été envoyée. Les modifications sont notées dans l’historique. Envoyez ensuite la version corrigée au client.",
    ],
  "{n} fehlt (Pflichtangabe auf Rechnungen).": [
    "Mungon: {n} (i detyrueshëm në fatura).",
    "Il manque : {n} (mention obligatoire sur les factures).",
  ],
  "Steuernummer oder USt-IdNr. fehlt (Pflichtangabe auf Rechnungen, § 14 UStG).": [
    "Mungon numri tatimor ose numri i TVSH-së (i detyrueshëm në fatura, § 14 UStG).",
    "Le numéro fiscal ou le n° TVA manque (mention obligatoire sur les factures).",
  ],
  "Bankverbindung (IBAN) fehlt.": [
    "Mungon llogaria bankare (IBAN).",
    "Les coordonnées bancaires (IBAN) manquent.",
  ],
  "Die IBAN der Firma ist ungültig.": [
    "IBAN-i i firmës është i pavlefshëm.",
    "L’IBAN de l’entreprise n’est pas valide.",
  ],
  "Ohne Schweizer IBAN hat die Rechnung keinen QR-Einzahlungsschein.": [
    "Pa IBAN zviceran, fatura nuk ka fletëpagesë QR.",
    "Sans IBAN suisse, la facture n’a pas de section paiement QR.",
  ],
  "Ohne Name, PLZ und Ort der Firma hat die Rechnung keinen QR-Einzahlungsschein.": [
    "Pa emrin, kodin postar dhe vendin e firmës, fatura nuk ka fletëpagesë QR.",
    "Sans nom, NPA et localité de l’entreprise, la facture n’a pas de section paiement QR.",
  ],
  "Jetzt in den Einstellungen ergänzen": [
    "Plotësoji tani te cilësimet",
    "Compléter maintenant dans les paramètres",
  ],
  "Diese Rechnung wurde storniert.": ["Kjo faturë është anuluar.", "Cette facture a été annulée."],
  "Zur Stornorechnung": ["Te fatura e anulimit", "Vers la facture d’annulation"],
  "Storno zu Rechnung {n}.": ["Anulim i faturës {n}.", "Annulation de la facture {n}."],
  "Storno zu {n}": ["Anulimi i {n}", "Annulation de {n}"],
  "Original öffnen": ["Hap origjinalin", "Ouvrir l’original"],
  "Aus diesem Angebot wurde die Rechnung {n} erstellt.": [
    "Nga kjo ofertë u krijua fatura {n}.",
    "La facture {n} a été créée à partir de cette offre.",
  ],

  // Online acceptance
  "Online abgelehnt am {d}": ["Refuzuar online më {d}", "Refusée en ligne le {d}"],
  "Online angenommen von {n} am {d}": [
    "Pranuar online nga {n} më {d}",
    "Acceptée en ligne par {n} le {d}",
  ],
  "Online zur Annahme gesendet am {d}": [
    "Dërguar online për pranim më {d}",
    "Envoyée en ligne pour acceptation le {d}",
  ],
  "Vom Kunden geöffnet am {d}.": ["Hapur nga klienti më {d}.", "Ouverte par le client le {d}."],
  "Noch nicht geöffnet.": ["Ende e pahapur.", "Pas encore ouverte."],
  "Seit dem Versand geändert – bitte neuen Link senden.": [
    "Ndryshuar që nga dërgimi – ju lutem dërgoni një link të ri.",
    "Modifiée depuis l’envoi – veuillez envoyer un nouveau lien.",
  ],
  "Link anzeigen": ["Shfaq linkun", "Afficher le lien"],
  Unterschrift: ["Nënshkrimi", "Signature"],

  // Customer
  Ändern: ["Ndërro", "Changer"],
  "ca. {k} km": ["rreth {k} km", "env. {k} km"],
  "Entfernung vom Büro (geschätzt)": [
    "Largësia nga zyra (e vlerësuar)",
    "Distance du bureau (estimée)",
  ],
  "Kosten berechnen": ["Llogarit kostot", "Calculer les coûts"],
  "Kunde suchen (Name, Ort, Nummer) …": [
    "Kërko klient (emri, qyteti, numri) …",
    "Rechercher un client (nom, localité, numéro) …",
  ],
  "„{q}“ als neuen Kunden anlegen": [
    "Shto „{q}“ si klient të ri",
    "Créer « {q} » comme nouveau client",
  ],
  "Neuen Kunden anlegen": ["Shto klient të ri", "Créer un nouveau client"],
  "Adresse auf dem Dokument": ["Adresa në dokument", "Adresse sur le document"],
  "Andere Adresse (nur dieses Dokument)": [
    "Adresë tjetër (vetëm ky dokument)",
    "Autre adresse (ce document seulement)",
  ],

  // Document data
  Dokumentdaten: ["Të dhënat e dokumentit", "Données du document"],
  "aus Angebot {n}": ["nga oferta {n}", "de l’offre {n}"],
  Angebotsdatum: ["Data e ofertës", "Date de l’offre"],
  Rechnungsdatum: ["Data e faturës", "Date de la facture"],
  "Fällig am": ["Afati i fundit", "Échéance"],
  sofort: ["menjëherë", "immédiatement"],
  "7 Tage": ["7 ditë", "7 jours"],
  "10 Tage": ["10 ditë", "10 jours"],
  "14 Tage": ["14 ditë", "14 jours"],
  "30 Tage": ["30 ditë", "30 jours"],
  "Datum wählen": ["Zgjidh datën", "Choisir la date"],
  Leistungsdatum: ["Data e punës", "Date de la prestation"],
  Zeitraum: ["Periudha", "Période"],
  von: ["nga", "du"],
  bis: ["deri", "au"],
  "Ihr Zeichen": ["Referenca e klientit", "Votre référence"],
  "z. B. Neugestaltung Vorgarten": [
    "p.sh. Neugestaltung Vorgarten",
    "p. ex. Réaménagement du jardin",
  ],
  "z. B. Gartenpflege Oktober 2026": [
    "p.sh. Gartenpflege Oktober 2026",
    "p. ex. Entretien du jardin octobre 2026",
  ],
  "Ohne Haken erscheint keine BKP-Nr. auf dem Dokument, auch nicht bei den Positionen.": [
    "Pa shenjë, nr. BKP/CFC nuk del në dokument, as te pozicionet.",
    "Sans coche, aucun n° CFC n’apparaît sur le document, pas non plus dans les positions.",
  ],
  "Baukostenplan-Nummer, wie sie der Architekt oder die Bauleitung vorgibt. Erscheint auf Angebot und Rechnung.":
    [
      "Numri i planit të kostove të ndërtimit, siç e jep arkitekti ose udhëheqja e kantierit. Del në ofertë dhe faturë.",
      "Code des frais de construction tel que l’indique l’architecte ou la direction des travaux. Apparaît sur l’offre et la facture.",
    ],
  Besteuerung: ["Tatimi", "Imposition"],
  Regelbesteuerung: ["Me TVSH", "Régime normal de TVA"],
  "Assujetti à la TVA": ["Me TVA (assujetti)", "Assujetti à la TVA"],
  "Franchise en base (art. 293 B)": [
    "Pa TVA (franchise en base, art. 293 B)",
    "Franchise en base (art. 293 B)",
  ],
  "Autoliquidation (sous-traitance BTP)": [
    "Autoliquidation (nënkontraktim ndërtimi)",
    "Autoliquidation (sous-traitance BTP)",
  ],
  "Auf welcher Seite steht das Fenster Ihrer Briefumschläge?": [
    "Në cilën anë është dritarja e zarfave tuaja?",
    "De quel côté se trouve la fenêtre de vos enveloppes ?",
  ],
  Links: ["Majtas", "À gauche"],
  Rechts: ["Djathtas", "À droite"],
  "intern, nicht auf dem Dokument": [
    "e brendshme, nuk del në dokument",
    "interne, pas sur le document",
  ],
  "+ Neue Baustelle …": ["+ Kantier i ri …", "+ Nouveau chantier …"],
  "+ Neue Kategorie …": ["+ Kategori e re …", "+ Nouvelle catégorie …"],

  "— ohne Baustelle —": ["— pa kantier —", "— sans chantier —"],
  "— ohne Kategorie —": ["— pa kategori —", "— sans catégorie —"],

  // Categories
  "{n} Position": ["{n} pozicion", "{n} position"],
  "{n} Positionen": ["{n} pozicione", "{n} positions"],
  "Positionen der Kategorie übernehmen?": [
    "T’i marrim pozicionet e kategorisë?",
    "Reprendre les positions de la catégorie ?",
  ],
  "Die Kategorie „{c}“ hat {n} Positionen im Katalog. Ihr Angebot hat schon Positionen.": [
    "Kategoria „{c}“ ka {n} pozicione në katalog. Oferta juaj ka tashmë pozicione.",
    "La catégorie « {c} » a {n} positions dans le catalogue. Votre offre a déjà des positions.",
  ],
  "{n} Position aus der Kategorie „{c}“ übernommen.": [
    "U mor {n} pozicion nga kategoria „{c}“.",
    "{n} position reprise de la catégorie « {c} ».",
  ],
  "{n} Positionen aus der Kategorie „{c}“ übernommen.": [
    "U morën {n} pozicione nga kategoria „{c}“.",
    "{n} positions reprises de la catégorie « {c} ».",
  ],
  "Katalog der Kategorie ersetzen?": [
    "Ta zëvendësojmë katalogun e kategorisë?",
    "Remplacer le catalogue de la catégorie ?",
  ],
  "„{c}“ hat schon {n} Positionen. Sie werden durch die {m} Positionen dieses Angebots ersetzt.": [
    "„{c}“ ka tashmë {n} pozicione. Ato zëvendësohen me {m} pozicionet e kësaj oferte.",
    "« {c} » a déjà {n} positions. Elles seront remplacées par les {m} positions de cette offre.",
  ],
  "Gespeichert: neue Angebote der Kategorie „{c}“ beginnen mit diesen Positionen.": [
    "U ruajt: ofertat e reja të kategorisë „{c}“ fillojnë me këto pozicione.",
    "Enregistré : les nouvelles offres de la catégorie « {c} » commencent avec ces positions.",
  ],

  // Texts of the document
  Einleitung: ["Hyrja", "Introduction"],
  "Einleitungstext …": ["Teksti i hyrjes …", "Texte d’introduction …"],
  Schlusstext: ["Teksti i fundit", "Texte de conclusion"],
  Zahlungshinweis: ["Shënimi për pagesën", "Indication de paiement"],
  "Platzhalter: {betrag}, {faellig}, {nummer}": [
    "Fushat e gatshme: {betrag}, {faellig}, {nummer}",
    "Variables : {betrag}, {faellig}, {nummer}",
  ],
  "Interne Notiz": ["Shënim i brendshëm", "Note interne"],
  "erscheint nicht auf dem Dokument": ["nuk del në dokument", "n’apparaît pas sur le document"],
  "z. B. Absprachen, Zugang zum Garten, Material …": [
    "p.sh. marrëveshje, hyrja në kopsht, materiali …",
    "p. ex. accords, accès au jardin, matériel …",
  ],

  // Positions
  "Ziehen zum Sortieren": ["Tërhiqe për ta renditur", "Glisser pour trier"],
  "Noch keine Positionen. Fügen Sie Leistungen aus dem Katalog hinzu oder legen Sie eine freie Position an.":
    [
      "Ende pa pozicione. Shtoni shërbime nga katalogu ose një pozicion të lirë.",
      "Pas encore de positions. Ajoutez des prestations du catalogue ou créez une position libre.",
    ],
  "Pos.": ["Poz.", "Pos."],
  "Gesamt €": ["Gjithsej €", "Total €"],
  Position: ["Pozicion", "Position"],
  "Aus Leistungskatalog": ["Nga katalogu", "Du catalogue"],
  "Aus Kategorie": ["Nga kategoria", "D’une catégorie"],
  Überschrift: ["Titull", "Titre de section"],
  Textzeile: ["Rresht teksti", "Ligne de texte"],
  "Ab hier beginnt eine neue Seite": [
    "Këtu fillon një faqe e re",
    "Une nouvelle page commence ici",
  ],
  "Überschrift, z. B. Pflasterarbeiten": [
    "Titulli, p.sh. Pflasterarbeiten",
    "Titre, p. ex. Travaux de pavage",
  ],
  "Seitenumbruch – der Rest beginnt auf einer neuen Seite": [
    "Faqe e re – pjesa tjetër fillon në faqen tjetër",
    "Saut de page – la suite commence sur une nouvelle page",
  ],
  "Freier Text, z. B. Hinweise zur Ausführung": [
    "Tekst i lirë, p.sh. shënime për punën",
    "Texte libre, p. ex. remarques sur l’exécution",
  ],
  "Leistung oder Material …": ["Shërbimi ose materiali …", "Prestation ou matériel …"],
  "Beschreibung (optional)": ["Përshkrimi (opsional)", "Description (facultatif)"],
  "Einzelpreis €": ["Çmimi për njësi €", "Prix unitaire €"],
  "Art der Leistung (für § 35a)": [
    "Lloji i shërbimit (për § 35a)",
    "Type de prestation (pour § 35a)",
  ],
  Umsatzsteuer: ["Tatimi mbi vlerën e shtuar (TVSH)", "Taxe sur la valeur ajoutée"],
  "Rabatt %": ["Zbritje %", "Rabais %"],
  "Rabatt auf diese Position": ["Zbritje për këtë pozicion", "Rabais sur cette position"],
  Optional: ["Opsional", "Option"],
  Entfernen: ["Hiq", "Retirer"],
  "Seitenumbruch danach einfügen": ["Vendos faqe të re pas kësaj", "Insérer un saut de page après"],
  "Nach oben": ["Lart", "Vers le haut"],
  "Nach unten": ["Poshtë", "Vers le bas"],
  "Im Leistungskatalog speichern": ["Ruaj në katalog", "Enregistrer dans le catalogue"],
  "Bitte zuerst eine Bezeichnung eingeben.": [
    "Ju lutem shkruani më parë një emërtim.",
    "Veuillez d’abord saisir une désignation.",
  ],
  "Leistung im Katalog aktualisiert.": [
    "Shërbimi në katalog u përditësua.",
    "Prestation du catalogue mise à jour.",
  ],
  "Leistung im Katalog gespeichert.": [
    "Shërbimi u ruajt në katalog.",
    "Prestation enregistrée dans le catalogue.",
  ],
  "Aus Leistungskatalog hinzufügen": ["Shto nga katalogu", "Ajouter du catalogue"],
  "Keine passende Leistung. Legen Sie neue Leistungen unter „Leistungen“ an.": [
    "Asnjë shërbim i përshtatshëm. Shtoni shërbime të reja te „Shërbimet“.",
    "Aucune prestation correspondante. Créez de nouvelles prestations sous « Prestations ».",
  ],
  "{n} hinzugefügt": ["{n} u shtuan", "Ajoutées : {n}"],

  // Colour shade and picture
  Farbton: ["Ngjyra (Farbton)", "Teinte"],
  "Farbton ändern": ["Ndrysho ngjyrën", "Modifier la teinte"],
  "Farbton (NCS / RAL) …": ["Ngjyra (NCS / RAL) …", "Teinte (NCS / RAL) …"],
  "NCS, RAL oder Bezeichnung des Herstellers": [
    "NCS, RAL ose emri i prodhuesit",
    "NCS, RAL ou désignation du fabricant",
  ],
  Übernehmen: ["Merr", "Appliquer"],
  "z. B. NCS S 0502-Y, NCS S 1050-Y90R, RAL 9010": [
    "p.sh. NCS S 0502-Y, NCS S 1050-Y90R, RAL 9010",
    "p. ex. NCS S 0502-Y, NCS S 1050-Y90R, RAL 9010",
  ],
  "(keine NCS- oder RAL-Bezeichnung erkannt)": [
    "(nuk u njoh asnjë shenjë NCS ose RAL)",
    "(aucune désignation NCS ou RAL reconnue)",
  ],
  "Bild bearbeiten": ["Ndrysho fotografinë", "Modifier l’image"],
  "Bild einfügen …": ["Vendos fotografi …", "Insérer une image …"],

  // Sums
  "Rabatt auf Gesamtbetrag": ["Zbritje për shumën e plotë", "Rabais sur le total"],
  "Art des Rabatts": ["Lloji i zbritjes", "Type de rabais"],
  "§ 35a-Anteil (Arbeit, Maschinen, Fahrt)": [
    "Pjesa § 35a (punë, makineri, udhëtim)",
    "Part § 35a (travail, machines, déplacement)",
  ],
  "Optionale Positionen (nicht enthalten)": [
    "Pozicione opsionale (nuk përfshihen)",
    "Positions en option (non comprises)",
  ],
  Zwischensumme: ["Nëntotali", "Sous-total"],
  Rabatt: ["Zbritje", "Rabais"],
  "TVA (autoliquidation)": ["TVA (autoliquidation)", "TVA (autoliquidation)"],
  "USt. (§ 13b)": ["TVSH (§ 13b)", "TVA (§ 13b)"],
  Angebotssumme: ["Shuma e ofertës", "Montant de l’offre"],
  Stornobetrag: ["Shuma e anulimit", "Montant de l’annulation"],

  // Preview
  Vorschau: ["Parapamja", "Aperçu"],
  "{n} Seite · A4": ["{n} faqe · A4", "{n} page · A4"],
  "{n} Seiten · A4": ["{n} faqe · A4", "{n} pages · A4"],
  "Seite {n}": ["Faqja {n}", "Page {n}"],
  "Groß anzeigen": ["Shfaq të madhe", "Agrandir"],

  // Payments and reminders
  Zahlungen: ["Pagesat", "Paiements"],
  "Zahlungen können erfasst werden, sobald die Rechnung als „versendet“ markiert ist.": [
    "Pagesat mund të regjistrohen sapo fatura të shënohet si „e dërguar“.",
    "Les paiements peuvent être saisis dès que la facture est marquée comme « envoyée ».",
  ],
  "Zahlung entfernen?": ["Ta heqim pagesën?", "Retirer le paiement ?"],
  Mahnwesen: ["Kujtesat e pagesës", "Rappels"],
  "Noch keine Mahnungen.": ["Ende pa kujtesa.", "Pas encore de rappels."],
  Frist: ["Afati", "Délai"],
  Gebühr: ["Tarifa", "Frais"],

  // History
  Erstellt: ["Krijuar", "Créé"],
  "Status geändert": ["Statusi u ndryshua", "Statut modifié"],
  "PDF erstellt": ["PDF u krijua", "PDF créé"],
  "Zahlung erfasst": ["Pagesa u regjistrua", "Paiement saisi"],
  Gedruckt: ["U printua", "Imprimé"],
  "Per E-Mail versendet": ["U dërgua me e-mail", "Envoyé par e-mail"],
  "XRechnung exportiert": ["XRechnung u eksportua", "XRechnung exportée"],
  "E-Rechnung (ZUGFeRD) erstellt": [
    "E-fatura (ZUGFeRD) u krijua",
    "Facture électronique (ZUGFeRD) créée",
  ],
  "Von KI-Assistent erstellt": ["Krijuar nga asistenti AI", "Créé par l’assistant IA"],
  "Zahlung entfernt": ["Pagesa u hoq", "Paiement retiré"],
  "Mahnung erstellt": ["Kujtesa u krijua", "Rappel créé"],
  "Storniert durch": ["Anuluar nga", "Annulée par"],
  "In Rechnung umgewandelt": ["U kthye në faturë", "Transformée en facture"],
  "Bearbeitung entsperrt": ["Ndryshimi u lejua", "Modification déverrouillée"],
  Nachgefasst: ["U pyet përsëri", "Relancée"],

  // Saving
  "Bitte zuerst einen Kunden auswählen.": [
    "Ju lutem zgjidhni më parë një klient.",
    "Veuillez d’abord choisir un client.",
  ],
  "Bitte mindestens eine Position hinzufügen.": [
    "Ju lutem shtoni të paktën një pozicion.",
    "Veuillez ajouter au moins une position.",
  ],
  "Der Leistungszeitraum endet vor seinem Beginn.": [
    "Periudha e punës mbaron para fillimit të saj.",
    "La période de prestation se termine avant son début.",
  ],
  "Bitte den Leistungszeitraum vollständig angeben.": [
    "Ju lutem jepni periudhën e plotë të punës.",
    "Veuillez indiquer la période complète de la prestation.",
  ],
  "{t} {n} gespeichert.": ["{t} {n} u ruajt.", "{t} {n} : enregistré."],
  "Ungespeicherte Änderungen": ["Ndryshime të paruajtura", "Modifications non enregistrées"],
  "Sie haben Änderungen, die noch nicht gespeichert sind.": [
    "Keni ndryshime që ende nuk janë ruajtur.",
    "Vous avez des modifications qui ne sont pas encore enregistrées.",
  ],
  "Weiter bearbeiten": ["Vazhdo ndryshimin", "Continuer la modification"],
  Verwerfen: ["Hidhi poshtë", "Abandonner"],

  // What was taken over into a new document
  "Optionale Positionen wurden nicht übernommen.": [
    "Pozicionet opsionale nuk u morën.",
    "Les positions en option n’ont pas été reprises.",
  ],
  "{n} Position aus dem Plan übernommen – bitte Preise ergänzen.": [
    "U mor {n} pozicion nga plani – ju lutem plotësoni çmimet.",
    "{n} position reprise du plan – veuillez compléter les prix.",
  ],
  "{n} Positionen aus dem Plan übernommen – bitte Preise ergänzen.": [
    "U morën {n} pozicione nga plani – ju lutem plotësoni çmimet.",
    "{n} positions reprises du plan – veuillez compléter les prix.",
  ],
  "Positionen aus {n} Arbeitsbericht übernommen.": [
    "U morën pozicionet nga {n} raport pune.",
    "Positions reprises de {n} rapport de travail.",
  ],
  "Positionen aus {n} Arbeitsberichten übernommen.": [
    "U morën pozicionet nga {n} raporte pune.",
    "Positions reprises de {n} rapports de travail.",
  ],
  "{n} Anzahlung wird abgezogen.": ["Zbritet {n} paradhënie.", "{n} acompte est déduit."],
  "{n} Anzahlungen werden abgezogen.": ["Zbriten {n} paradhënie.", "{n} acomptes sont déduits."],
} satisfies Texts;
