// The help page and the ways to the support.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps each German help or support text to a pair of translations, Albanian first and French
 * second, so „Suchen“ gives "Kërko" and then "Rechercher". The German wording is itself the key:
 * changing even one character of it makes a different key, and a lookup with the old wording no
 * longer finds the pair. Both entries are plain strings, so a swapped pair is easy to miss. The
 * {h} in "Erreichbar: {h}" is a placeholder and stands unchanged in the key and in both
 * translations. Translations need not be literal; some French ones add that a rule applies in
 * Germany. `satisfies` checks the table against Texts while keeping its exact keys in the exported
 * type.
 */
export default {
  // ---- The way through the program ----
  "Kunde anlegen": ["Krijo klientin", "Créer un client"],
  "Klicken Sie unter „Kunden“ auf „Neuer Kunde“ – oder tun Sie es gleich im Angebot. Ein Kunde ist eine Privatperson oder eine Firma.":
    [
      "Te „Klientët“ klikoni „Klient i ri“ – ose bëjeni drejt e në ofertë. Klienti është person privat ose firmë.",
      "Sous « Clients », cliquez sur « Nouveau client » – ou faites-le directement dans l’offre. Un client est un particulier ou une entreprise.",
    ],
  "Angebot schreiben": ["Shkruaj ofertën", "Écrire une offre"],
  "Fügen Sie Positionen aus Ihren Leistungen ein, tragen Sie die Mengen ein und klicken Sie auf „Speichern“. Rechts sehen Sie sofort das fertige PDF.":
    [
      "Shtoni pozicione nga shërbimet tuaja, shkruani sasitë dhe klikoni „Ruaj“. Djathtas shihni menjëherë PDF-në e gatshme.",
      "Ajoutez des positions depuis vos prestations, indiquez les quantités et cliquez sur « Enregistrer ». À droite, vous voyez aussitôt le PDF terminé.",
    ],
  "PDF, Drucken oder E-Mail": ["PDF, printim ose e-mail", "PDF, impression ou e-mail"],
  "„PDF“ speichert das Dokument, „Drucken“ druckt es. Hinter dem Pfeil neben „PDF“ steht „Per E-Mail senden“: Damit geht es an Ihren Kunden.":
    [
      "„PDF“ e ruan dokumentin, „Printo“ e printon. Te shigjeta pranë „PDF“ gjendet „Dërgo me e-mail“: kështu i shkon klientit tuaj.",
      "« PDF » enregistre le document, « Imprimer » l’imprime. Sous la flèche à côté de « PDF » se trouve « Envoyer par e-mail » : le document part chez votre client.",
    ],
  "Angebot → Rechnung": ["Oferta → Fatura", "Offre → Facture"],
  "Ihr Kunde hat zugesagt? Wählen Sie unter „Angebote“ am Ende der Zeile „⋮ → In Rechnung umwandeln“. Alle Positionen werden übernommen.":
    [
      "Klienti juaj pranoi? Te „Ofertat“ zgjidhni në fund të rreshtit „⋮ → Ktheje në faturë“. Të gjitha pozicionet merren me vete.",
      "Votre client a accepté ? Sous « Offres », choisissez au bout de la ligne « ⋮ → Transformer en facture ». Toutes les positions sont reprises.",
    ],
  "Ist das Geld da, klicken Sie in der Rechnung auf „Als bezahlt markieren“. Kam nur ein Teil, erfassen Sie eine Teilzahlung.":
    [
      "Kur vijnë paratë, klikoni te fatura „Shëno si të paguar“. Nëse erdhi vetëm një pjesë, regjistroni një pagesë të pjesshme.",
      "Quand l’argent est arrivé, cliquez dans la facture sur « Marquer comme payée ». S’il n’en est venu qu’une partie, saisissez un paiement partiel.",
    ],
  Mahnen: ["Kujto pagesën", "Relancer"],
  "Überfällige Rechnungen sind rot markiert. „Zahlungserinnerung / Mahnung“ schreibt den Brief für Sie.":
    [
      "Faturat me vonesë janë të shënuara me të kuqe. Letrën e kujtesës e shkruan Pelmor për ju: hapni faturën dhe zgjidhni kujtesën e pagesës.",
      "Les factures en retard sont marquées en rouge. Pelmor écrit la lettre pour vous : ouvrez la facture et choisissez le rappel de paiement.",
    ],
  Sichern: ["Ruaj kopje rezervë", "Sauvegarder"],
  "Speichern Sie unter „Einstellungen → Datensicherung“ regelmäßig eine Sicherung auf einen USB-Stick, oder richten Sie die automatische Sicherung ein.":
    [
      "Te „Cilësimet → Kopja rezervë“ ruani rregullisht një kopje në një USB, ose aktivizoni kopjen rezervë automatike.",
      "Sous « Paramètres → Sauvegarde », enregistrez régulièrement une sauvegarde sur une clé USB, ou activez la sauvegarde automatique.",
    ],

  // ---- Frequent questions ----
  "Was bedeutet § 35a EStG?": ["Çfarë do të thotë § 35a EStG?", "Que signifie § 35a EStG ?"],
  "Ihre Privatkunden holen sich 20 % der Arbeitskosten über die Steuer zurück, zum Beispiel bei Gartenarbeiten. Maschinen und Anfahrt zählen mit, Material nicht. Pelmor druckt den Betrag auf das Dokument. Wählen Sie dafür bei jeder Position die richtige Art: Arbeit, Maschine/Fahrt oder Material.":
    [
      "Në Gjermani klientët privatë i zbresin nga tatimi 20 % të kostos së punës, për shembull për punë në kopsht. Makineritë dhe udhëtimi llogariten, materiali jo. Pelmor e shtyp shumën në dokument. Prandaj zgjidhni te çdo pozicion llojin e duhur: Punë, Makineri/Udhëtim ose Material.",
      "En Allemagne, les particuliers déduisent de leurs impôts 20 % du coût du travail, par exemple pour l’entretien du jardin. Les machines et le déplacement comptent, le matériel non. Pelmor imprime ce montant sur le document. Choisissez donc pour chaque position le bon type : Travail, Machine/déplacement ou Matériel.",
    ],
  "Was ist ein Kleinunternehmer (§ 19 UStG)?": [
    "Çfarë është biznesi i vogël (§ 19 UStG)?",
    "Qu’est-ce qu’une petite entreprise (§ 19 UStG) ?",
  ],
  "Wer wenig Umsatz macht, darf Rechnungen ohne Umsatzsteuer schreiben. Schalten Sie das unter „Einstellungen → Bank & Steuer“ ein. Der vorgeschriebene Hinweis steht dann von selbst auf Ihren Rechnungen.":
    [
      "Kush ka qarkullim të vogël, mund të shkruajë fatura pa TVSH. Aktivizojeni te „Cilësimet → Banka & Tatimi“. Shënimi i detyrueshëm del pastaj vetë në faturat tuaja.",
      "En Allemagne, une entreprise qui a un petit chiffre d’affaires peut écrire des factures sans TVA. Activez cette option sous « Paramètres → Banque & impôts ». La mention obligatoire figure alors d’elle-même sur vos factures.",
    ],
  "Warum kann ich eine Rechnung nicht löschen?": [
    "Pse nuk mund ta fshij një faturë?",
    "Pourquoi ne puis-je pas supprimer une facture ?",
  ],
  "Verschickte Rechnungen müssen aufbewahrt werden, so will es das Finanzamt. Schreiben Sie stattdessen eine Stornorechnung: Sie hebt die alte Rechnung auf. Entwürfe können Sie jederzeit löschen.":
    [
      "Faturat e dërguara duhet të ruhen, kështu e kërkon zyra e tatimeve. Shkruani në vend të saj një faturë anulimi: ajo e anulon faturën e vjetër. Skicat mund t’i fshini kurdo.",
      "Les factures envoyées doivent être conservées (obligation de conservation). Écrivez plutôt une facture d’annulation : elle annule l’ancienne facture. Vous pouvez supprimer les brouillons à tout moment.",
    ],
  "Was ist eine XRechnung?": ["Çfarë është XRechnung?", "Qu’est-ce qu’une XRechnung ?"],
  "Eine Rechnung als Datei, die der Computer des Empfängers selbst lesen kann (XML). Behörden und viele Firmen verlangen sie. Privatkunden brauchen nur das PDF.":
    [
      "Një faturë si skedar, të cilin kompjuteri i marrësit e lexon vetë (XML). Institucionet dhe shumë firma e kërkojnë. Klientëve privatë u mjafton PDF-ja.",
      "Une facture sous forme de fichier que l’ordinateur du destinataire lit lui-même (XML). En Allemagne, les autorités et beaucoup d’entreprises la demandent. Pour les particuliers, le PDF suffit.",
    ],
  "Was ist der GiroCode?": ["Çfarë është GiroCode?", "Qu’est-ce que le GiroCode ?"],
  "Ein QR-Code auf der Rechnung. Ihr Kunde scannt ihn mit seiner Banking-App: Betrag, IBAN und Verwendungszweck sind dann schon ausgefüllt.":
    [
      "Një QR-kod në faturë. Klienti juaj e skanon me aplikacionin e bankës: shuma, IBAN-i dhe qëllimi i pagesës janë tashmë të plotësuara.",
      "Un code QR sur la facture. Votre client le scanne avec l’application de sa banque : le montant, l’IBAN et la référence sont déjà remplis.",
    ],
  "Wo sind meine Daten?": ["Ku janë të dhënat e mia?", "Où sont mes données ?"],
  "Nur auf diesem Computer, und zwar verschlüsselt. Von selbst geht nichts ins Internet. Deshalb sind Sicherungen so wichtig: Geht der Computer kaputt, holen Sie damit alles zurück.":
    [
      "Vetëm në këtë kompjuter, dhe të enkriptuara. Asgjë nuk shkon vetë në internet. Prandaj kopjet rezervë janë kaq të rëndësishme: nëse prishet kompjuteri, me to i ktheni të gjitha.",
      "Uniquement sur cet ordinateur, et chiffrées. Rien ne part de lui-même sur Internet. C’est pourquoi les sauvegardes sont si importantes : si l’ordinateur tombe en panne, elles vous rendent tout.",
    ],
  "Wie genau ist die Lohnberechnung?": [
    "Sa e saktë është llogaritja e pagës?",
    "Quelle est la précision du calcul des salaires ?",
  ],
  "Lohnsteuer, Solidaritätszuschlag und Kirchensteuer folgen dem amtlichen Programmablaufplan 2026 des Bundesfinanzministeriums. Die Sozialversicherung ist mit üblichen Werten geschätzt. Die verbindliche Abrechnung macht Ihr Steuerberater.":
    [
      "Tatimi mbi pagën (Lohnsteuer), shtesa e solidaritetit (Soli) dhe tatimi i kishës ndjekin planin zyrtar 2026 të Ministrisë Federale të Financave. Sigurimet sociale vlerësohen me vlera të zakonshme. Llogaritjen përfundimtare e bën këshilltari tatimor.",
      "L’impôt sur le salaire, le supplément de solidarité et l’impôt ecclésiastique suivent le plan de calcul officiel 2026 du ministère fédéral des Finances. Les assurances sociales sont estimées avec des valeurs habituelles. Le décompte définitif reste l’affaire de votre fiduciaire. Ce calcul ne vaut que pour l’Allemagne.",
    ],
  "Wie werden die Kilometer berechnet?": [
    "Si llogariten kilometrat?",
    "Comment les kilomètres sont-ils calculés ?",
  ],
  "Aus den Postleitzahlen von Büro und Kunde: die Luftlinie mal 1,3, weil Straßen Umwege machen. Die genaue Strecke zeigt die Routenprüfung im Kartendienst; die Kilometer können Sie danach ändern.":
    [
      "Nga kodet postare të zyrës dhe të klientit: vija ajrore herë 1,3, sepse rrugët bëjnë kthesa. Rrugën e saktë e tregon kontrolli i rrugës në hartën online; pastaj mund t’i ndryshoni kilometrat.",
      "À partir des NPA du bureau et du client : la distance à vol d’oiseau fois 1,3, car les routes font des détours. Le contrôle du trajet dans le service de cartes montre la distance exacte ; vous pouvez ensuite corriger les kilomètres.",
    ],
  "Klicken Sie beim Anmelden auf „Passwort vergessen?“ und geben Sie den Wiederherstellungscode ein, den Sie bei der Einrichtung bekommen haben.":
    [
      "Gjatë hyrjes klikoni „Keni harruar fjalëkalimin?“ dhe shkruani kodin e rikthimit që keni marrë kur e instaluat programin.",
      "Lors de la connexion, cliquez sur « Mot de passe oublié ? » et saisissez le code de récupération que vous avez reçu à l’installation.",
    ],

  // ---- Keys ----
  Tastenkürzel: ["Shkurtesat e tastierës", "Raccourcis clavier"],
  "Strg + P": ["Ctrl + P", "Ctrl + P"],
  "Strg + K": ["Ctrl + K", "Ctrl + K"],
  "Enter im Preisfeld": ["Enter në fushën e çmimit", "Entrée dans le champ du prix"],
  Esc: ["Esc", "Échap"],
  "Dokument speichern": ["Ruaj dokumentin", "Enregistrer le document"],
  "Dokument drucken": ["Printo dokumentin", "Imprimer le document"],
  Suchen: ["Kërko", "Rechercher"],
  "Neue Position": ["Pozicion i ri", "Nouvelle position"],
  "Dialog schließen": ["Mbyll dritaren", "Fermer la fenêtre"],

  // ---- Support ----
  "Persönliche Hilfe": ["Ndihmë personale", "Aide personnelle"],
  "Deutsch und Shqip": ["Gjermanisht dhe shqip", "Allemand et albanais"],
  "Ihr Pelmor-Team": ["Ekipi juaj i Pelmor", "Votre équipe Pelmor"],
  "Ihr Ansprechpartner bei Pelmor": [
    "Personi juaj i kontaktit te Pelmor",
    "Votre interlocuteur chez Pelmor",
  ],
  "Sie kommen nicht weiter? Schreiben Sie uns – wir helfen gern, auch auf Albanisch.": [
    "Keni ngecur? Na shkruani – ju ndihmojmë me qejf, edhe në shqip.",
    "Vous êtes bloqué ? Écrivez-nous – nous vous aidons volontiers, aussi en albanais.",
  ],
  "mit Version und Ansicht, ohne Kundendaten": [
    "me versionin dhe pamjen, pa të dhëna klientësh",
    "avec la version et l’écran, sans données de clients",
  ],
  "Hilfe am Bildschirm": ["Ndihmë në ekran", "Aide à l’écran"],
  "Windows-Schnellhilfe": ["Windows Quick Assist", "Assistance rapide Windows"],
  "Erreichbar: {h}": ["Na gjeni: {h}", "Disponible : {h}"],
  "Kurze Einführung vereinbaren": [
    "Cakto një prezantim të shkurtër",
    "Convenir d’une brève introduction",
  ],
  "Hallo, ich möchte eine kurze Einführung in Pelmor vereinbaren.": [
    "Përshëndetje, dua të caktoj një prezantim të shkurtër të Pelmor.",
    "Bonjour, je souhaite convenir d’une brève introduction à Pelmor.",
  ],
  "Problem mit Pelmor": ["Problem me Pelmor", "Problème avec Pelmor"],
  "Was ist passiert? Was wollten Sie tun?": [
    "Çfarë ndodhi? Çfarë donit të bënit?",
    "Que s’est-il passé ? Que vouliez-vous faire ?",
  ],
  "Technische Angaben (keine Kundendaten)": [
    "Të dhëna teknike (pa të dhëna klientësh)",
    "Informations techniques (aucune donnée de client)",
  ],
  "Windows-Programm": ["Program për Windows", "Programme Windows"],
  Browser: ["Shfletues", "Navigateur"],
  Ansicht: ["Pamja", "Vue"],
  "Rufen Sie uns an oder schreiben Sie per WhatsApp – wir nennen Ihnen einen 6-stelligen Code.": [
    "Na telefononi ose na shkruani në WhatsApp – ju japim një kod me 6 shifra.",
    "Appelez-nous ou écrivez-nous par WhatsApp – nous vous donnons un code à 6 chiffres.",
  ],
  "Geben Sie unter „Hilfe erhalten“ den Code ein und erlauben Sie die Bildschirmfreigabe.": [
    "Shkruani kodin te „Hilfe erhalten“ (merr ndihmë) dhe lejoni ndarjen e ekranit.",
    "Saisissez le code sous « Obtenir de l’aide » et autorisez le partage de l’écran.",
  ],
  "Sie sehen jederzeit, was wir tun, und können die Verbindung mit einem Klick beenden. Schnellhilfe ist in Windows 10 und 11 bereits enthalten.":
    [
      "E shihni gjithmonë çfarë bëjmë dhe mund ta ndërprisni lidhjen me një klikim. Quick Assist është tashmë në Windows 10 dhe 11.",
      "Vous voyez à tout moment ce que nous faisons et pouvez couper la connexion d’un clic. L’Assistance rapide est déjà incluse dans Windows 10 et 11.",
    ],
} satisfies Texts;
