// The assistant.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps German interface sentences to a pair of translations, Albanian first and French second, for
 * turning a customer message into a draft offer and for asking the assistant questions. The German
 * wording is itself the key, so changing even a dash or an ellipsis makes a different key.
 * Placeholders such as {x} or {n} must appear unchanged in both translations: the median price
 * line carries {p}, {n}, {min}, {max} and {d} in each. Some texts quote a button, so „Nachricht
 * lesen“ and the hint naming it must change together in each language. `satisfies Texts` checks
 * the shape at compile time while the literal keys stay in the inferred type.
 */
export default {
  "Andere Leistung wählen – Ruvo merkt es sich": [
    "Zgjidh shërbim tjetër – Ruvo e mban mend",
    "Choisir une autre prestation – Ruvo s’en souvient",
  ],
  "Unten in der Seitenleiste, neben Ihrem Namen: „Sperren“ und „Abmelden“.": [
    "Poshtë në shiritin anësor, pranë emrit tuaj: „Kyç“ dhe „Dil“.",
    "En bas de la barre latérale, à côté de votre nom : « Verrouiller » et « Se déconnecter ».",
  ],
  "Ihr Katalog": ["Katalogu juaj", "Votre catalogue"],
  "Pelmor-Bibliothek": ["Biblioteka Pelmor", "Bibliothèque Pelmor"],
  "Aus Nachricht": ["Nga mesazhi", "Depuis un message"],
  "Nachricht lesen": ["Lexo mesazhin", "Lire le message"],
  "Wird gelesen …": ["Po lexohet …", "Lecture en cours …"],
  "Nachricht geändert – neu lesen?": [
    "Mesazhi u ndryshua – ta lexoj sërish?",
    "Message modifié – relire ?",
  ],
  "Steht nicht mehr in der Nachricht, Ihre Änderungen daran gelten nicht mehr: {x}": [
    "Nuk është më në mesazh, ndryshimet tuaja nuk vlejnë më: {x}",
    "N’est plus dans le message, vos modifications ne s’appliquent plus : {x}",
  ],
  "Der Entwurf entsteht auf Deutsch. Die Sprache ändern Sie beim Kunden.": [
    "Skica krijohet në gjermanisht. Gjuhën e ndryshoni te klienti.",
    "Le brouillon sera en allemand. La langue se change chez le client.",
  ],
  "Der Entwurf entsteht auf Französisch. Die Sprache ändern Sie beim Kunden.": [
    "Skica krijohet në frëngjisht. Gjuhën e ndryshoni te klienti.",
    "Le brouillon sera en français. La langue se change chez le client.",
  ],
  "Entwurf anlegen": ["Krijo skicën", "Créer le brouillon"],
  "Fragen Sie Ruvo …": ["Pyetni Ruvo-in …", "Demandez à Ruvo …"],
  "lokal · ohne Internet": ["lokal · pa internet", "local · sans Internet"],
  "letzte Woche": ["javën e kaluar", "la semaine dernière"],
  "Das darf Ihre Benutzerrolle nicht sehen.": [
    "Roli juaj i përdoruesit nuk e lejon këtë.",
    "Votre rôle d’utilisateur ne permet pas de voir cela.",
  ],
  "Entwurf von Ruvo aus einer Nachricht ({d}). Bitte prüfen.": [
    "Skicë nga Ruvo sipas një mesazhi ({d}). Ju lutem kontrolloni.",
    "Brouillon créé par Ruvo à partir d’un message ({d}). À vérifier.",
  ],
  "Zu klären:": ["Për t'u sqaruar:", "À clarifier :"],
  "Leistung für „{x}“?": ["Shërbimi për „{x}“?", "Prestation pour « {x} » ?"],
  "Auch gewünscht: „{x}“?": ["Kërkohet edhe: „{x}“?", "Aussi souhaité : « {x} » ?"],
  "Menge für „{x}“?": ["Sasia për „{x}“?", "Quantité pour « {x} » ?"],
  "Preis für „{x}“?": ["Çmimi për „{x}“?", "Prix pour « {x} » ?"],
  "Ihr Preis in Dokumenten: Median {p} ({n}×, {min}–{max}, zuletzt {d})": [
    "Çmimi juaj në dokumente: mediana {p} ({n}×, {min}–{max}, së fundi {d})",
    "Votre prix dans les documents : médiane {p} ({n}×, {min}–{max}, dernier {d})",
  ],
  "Was kann Ruvo?": ["Çka bën Ruvo?", "Que fait Ruvo ?"],
  "Der KI-Assistent hat einen Angebotsentwurf für {c} angelegt.": [
    "Asistenti AI krijoi një draft oferte për {c}.",
    "L’assistant IA a créé un projet d’offre pour {c}.",
  ],
  "Ruvo fragen": ["Pyet Ruvo-in", "Demander à Ruvo"],
  "Ihr Assistent · lokal, ohne Internet": [
    "Asistenti juaj · lokal, pa internet",
    "Votre assistant · local, sans Internet",
  ],
  "Hallo, ich bin Ruvo. Ich beantworte Fragen zu Ihren Rechnungen, Angeboten, Baustellen, Stunden und Fristen und mache aus Kundennachrichten Entwürfe – alles auf diesem Computer, ohne Internet.":
    [
      "Përshëndetje, unë jam Ruvo. U përgjigjem pyetjeve për faturat, ofertat, kantieret, orët dhe afatet tuaja dhe nga mesazhet e klientëve bëj skica – gjithçka në këtë kompjuter, pa internet.",
      "Bonjour, je suis Ruvo. Je réponds aux questions sur vos factures, offres, chantiers, heures et échéances, et je fais des brouillons à partir des messages de vos clients – tout sur cet ordinateur, sans Internet.",
    ],
  "Das konnte ich nicht auswerten.": [
    "Këtë nuk munda ta përpunoj.",
    "Je n’ai pas pu traiter cette question.",
  ],
  "Nachricht des Kunden einfügen (WhatsApp, E-Mail, SMS) oder selbst diktieren, z. B. „40 m² Wandfliesen, 12 m Silikonfugen“. Ruvo liest sie auf diesem Computer, ohne Internet.":
    [
      "Ngjitni mesazhin e klientit (WhatsApp, e-mail, SMS) ose diktojeni vetë, p.sh. „40 m² pllaka muri, 12 m fuga silikoni“. Ruvo e lexon në këtë kompjuter, pa internet.",
      "Collez le message du client (WhatsApp, e-mail, SMS) ou dictez-le, p. ex. « 40 m² de carrelage mural, 12 m de joints silicone ». Ruvo le lit sur cet ordinateur, sans Internet.",
    ],
  "z. B. Grüezi, wir brauchen 24 m2 Wandfliesen und 8 m2 Bodenfliesen im Bad …": [
    "p.sh. Grüezi, wir brauchen 24 m2 Wandfliesen und 8 m2 Bodenfliesen im Bad …",
    "p. ex. Bonjour, il nous faudrait 24 m2 de faïence murale et 8 m2 de carrelage de sol dans la salle de bain …",
  ],
  "Neuer Kunde: {n}": ["Klient i ri: {n}", "Nouveau client : {n}"],
  "aus: „{x}“": ["nga: „{x}“", "d’après : « {x} »"],
  "Leistung?": ["Shërbimi?", "Prestation ?"],
  "Menge?": ["Sasia?", "Quantité ?"],
  "Preis fehlt": ["Mungon çmimi", "Prix manquant"],
  Bibliothek: ["Biblioteka", "Bibliothèque"],
  frei: ["i lirë", "libre"],
  "Eigener Text": ["Tekst i lirë", "Texte libre"],
  "In der Nachricht habe ich keine Mengen gefunden. Schreiben Sie z. B. „24 m² Wandfliesen“ in eine Zeile.":
    [
      "Në mesazh nuk gjeta sasi. Shkruani p.sh. „24 m² pllaka muri“ në një rresht.",
      "Je n’ai trouvé aucune quantité dans le message. Écrivez p. ex. « 24 m² de carrelage mural » sur une ligne.",
    ],
  "Grün = aus Ihrem Katalog, Blau = aus der Pelmor-Bibliothek (Preis ergänzen). Wählen Sie eine andere Leistung, merkt Ruvo sich das für das nächste Mal. Nichts wird versendet.":
    [
      "E gjelbër = nga katalogu juaj, e kaltër = nga biblioteka Pelmor (shtoni çmimin). Nëse zgjidhni shërbim tjetër, Ruvo e mban mend për herën tjetër. Asgjë nuk dërgohet.",
      "Vert = de votre catalogue, bleu = de la bibliothèque Pelmor (prix à compléter). Si vous choisissez une autre prestation, Ruvo s’en souvient pour la prochaine fois. Rien n’est envoyé.",
    ],
  "Bitte zuerst „Nachricht lesen“.": [
    "Së pari „Lexo mesazhin“, ju lutem.",
    "Cliquez d’abord sur « Lire le message ».",
  ],
  "Keine Position ausgewählt.": ["Asnjë pozicion i zgjedhur.", "Aucune position sélectionnée."],
  "Bitte einen Kunden wählen.": ["Zgjidhni një klient.", "Veuillez choisir un client."],
  "Entwurf angelegt – bitte prüfen. Nichts wurde versendet.": [
    "Skica u krijua – kontrollojeni. Asgjë nuk u dërgua.",
    "Brouillon créé – à vérifier. Rien n’a été envoyé.",
  ],
  "– bitte wählen –": ["– ju lutem zgjidhni –", "– veuillez choisir –"],
  Preis: ["Çmimi", "Prix"],
  Katalog: ["Katalogu", "Catalogue"],
} satisfies Texts;
