// Mail: writing one, and the firm's own account.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Supplies the Albanian and French wording for writing an e-mail, for the messages when sending
 * works or fails, and for setting up the firm's own mail account. The German text is the key and
 * the pair holds Albanian first, French second. Whole sentences and small fragments stand side by
 * side, so some entries make sense only once they are put into another. Names in braces must stay
 * the same in all three languages.
 */
export default {
  "E-Mail senden": ["Dërgo e-mail", "Envoyer un e-mail"],
  "{t} {n} senden": ["Dërgo: {t} {n}", "Envoyer : {t} {n}"],
  An: ["Për", "À"],
  "Kopie (Cc)": ["Kopje (Cc)", "Copie (Cc)"],
  "optional, mehrere mit Komma": [
    "opsionale, disa me presje",
    "facultatif, à séparer par des virgules",
  ],
  Nachricht: ["Mesazhi", "Message"],
  "Wird über {u} gesendet{b}.": ["Dërgohet nga {u}{b}.", "Envoi par {u}{b}."],
  ", mit Kopie an Sie": [", me kopje për ju", ", avec copie pour vous"],
  Senden: ["Dërgo", "Envoyer"],
  "Wird gesendet …": ["Po dërgohet …", "Envoi en cours …"],
  "Bitte gültige E-Mail-Adressen angeben.": [
    "Ju lutem shkruani adresa të vlefshme e-mail-i.",
    "Veuillez saisir des adresses e-mail valables.",
  ],
  "E-Mail an {e} gesendet.": ["E-mail-i u dërgua te {e}.", "E-mail envoyé à {e}."],
  "Nicht im PDF, bitte selbst an die E-Mail anhängen: {f}": [
    "Jo në PDF, ju lutem bashkëngjiteni vetë në e-mail: {f}",
    "Pas dans le PDF, à joindre vous-même à l’e-mail : {f}",
  ],
  "Anhang kann nicht gelesen werden: {n}": [
    "Bashkëngjitja nuk lexohet dot: {n}",
    "Pièce jointe illisible : {n}",
  ],

  "Keine Verbindung zum Mail-Server. Internet, Server und Port prüfen.": [
    "Nuk ka lidhje me serverin e e-mail-it. Kontrolloni internetin, serverin dhe portin.",
    "Pas de connexion au serveur de messagerie. Vérifiez Internet, le serveur et le port.",
  ],
  "Anmeldung abgelehnt. Bei Gmail brauchen Sie ein App-Passwort (16 Zeichen), nicht Ihr normales Passwort.":
    [
      "Hyrja u refuzua. Te Gmail ju duhet një fjalëkalim aplikacioni (16 shenja), jo fjalëkalimi juaj i zakonshëm.",
      "Connexion refusée. Avec Gmail, il faut un mot de passe d’application (16 caractères), pas votre mot de passe habituel.",
    ],
  "Anmeldung abgelehnt: E-Mail-Adresse oder Passwort stimmt nicht.": [
    "Hyrja u refuzua: adresa e e-mail-it ose fjalëkalimi nuk është i saktë.",
    "Connexion refusée : l’adresse e-mail ou le mot de passe est incorrect.",
  ],
  "Eine E-Mail-Adresse ist ungültig.": [
    "Një adresë e-mail-i është e pavlefshme.",
    "Une adresse e-mail n’est pas valable.",
  ],
  "Senden fehlgeschlagen": ["Dërgimi dështoi", "Échec de l’envoi"],

  "Direkt senden geht nur im Windows-Programm. Im Browser öffnet sich Ihr E-Mail-Programm.": [
    "Dërgimi i drejtpërdrejtë funksionon vetëm në programin për Windows. Në shfletues hapet programi juaj i e-mail-it.",
    "L’envoi direct n’existe que dans le programme Windows. Dans le navigateur, votre messagerie s’ouvre.",
  ],
  "E-Mails direkt aus Pelmor senden": [
    "Dërgo e-mail-et drejtpërdrejt nga Pelmor",
    "Envoyer les e-mails directement depuis Pelmor",
  ],
  "Angebote, Rechnungen und Erinnerungen gehen mit PDF im Anhang über Ihr eigenes Postfach – ohne Outlook.":
    [
      "Ofertat, faturat dhe kujtesat dërgohen me PDF të bashkëngjitur nga kutia juaj postare – pa Outlook.",
      "Les offres, factures et rappels partent de votre propre messagerie avec le PDF joint – sans Outlook.",
    ],
  Anbieter: ["Ofruesi", "Fournisseur"],
  "Anderer Anbieter": ["Ofrues tjetër", "Autre fournisseur"],
  Absendername: ["Emri i dërguesit", "Nom de l’expéditeur"],
  "info@ihre-firma.de": ["info@firma-juaj.com", "info@votre-entreprise.fr"],
  "kunde@beispiel.de": ["klienti@shembull.com", "client@exemple.fr"],
  "E-Mail-Adresse": ["Adresa e e-mail-it", "Adresse e-mail"],
  Passwort: ["Fjalëkalimi", "Mot de passe"],
  "App-Passwort": ["Fjalëkalimi i aplikacionit", "Mot de passe d’application"],
  "SMTP-Server": ["Serveri SMTP", "Serveur SMTP"],
  Port: ["Porti", "Port"],
  Verschlüsselung: ["Enkriptimi", "Chiffrement"],
  "Kopie jeder E-Mail an mich": ["Kopje e çdo e-mail-i për mua", "Copie de chaque e-mail pour moi"],
  "So liegt jede gesendete E-Mail auch in Ihrem Posteingang.": [
    "Kështu çdo e-mail i dërguar është edhe në kutinë tuaj hyrëse.",
    "Ainsi, chaque e-mail envoyé se trouve aussi dans votre boîte de réception.",
  ],
  "So bekommen Sie das App-Passwort bei Gmail": [
    "Kështu e merrni fjalëkalimin e aplikacionit te Gmail",
    "Comment obtenir le mot de passe d’application chez Gmail",
  ],
  "Im Google-Konto die Bestätigung in zwei Schritten einschalten (Sicherheit).": [
    "Në llogarinë Google aktivizoni verifikimin me dy hapa (Siguria).",
    "Dans le compte Google, activez la validation en deux étapes (Sécurité).",
  ],
  "Die Seite für App-Passwörter öffnen, den Namen „Pelmor“ eingeben und „Erstellen“ wählen.": [
    "Hapni faqen e fjalëkalimeve të aplikacioneve, shkruani emrin „Pelmor“ dhe zgjidhni „Krijo“.",
    "Ouvrez la page des mots de passe d’application, saisissez le nom « Pelmor » et choisissez « Créer ».",
  ],
  "Seite öffnen": ["Hap faqen", "Ouvrir la page"],
  "Die 16 Zeichen hier als App-Passwort einfügen. Ihr normales Google-Passwort bleibt geheim.": [
    "Ngjitni këtu 16 shenjat si fjalëkalim aplikacioni. Fjalëkalimi juaj i zakonshëm i Google mbetet sekret.",
    "Collez ici les 16 caractères comme mot de passe d’application. Votre mot de passe Google habituel reste secret.",
  ],
  "Test-E-Mail an mich senden": ["Dërgomë një e-mail prove", "M’envoyer un e-mail de test"],
  "Bitte E-Mail-Adresse, Passwort und Server angeben.": [
    "Ju lutem jepni adresën e e-mail-it, fjalëkalimin dhe serverin.",
    "Veuillez indiquer l’adresse e-mail, le mot de passe et le serveur.",
  ],
  "Test von Pelmor": ["Provë nga Pelmor", "Test de Pelmor"],
  "Diese Test-E-Mail kommt von Pelmor. Das Senden über {u} funktioniert.": [
    "Ky e-mail prove vjen nga Pelmor. Dërgimi nga {u} funksionon.",
    "Cet e-mail de test vient de Pelmor. L’envoi par {u} fonctionne.",
  ],
  "Gesendet – schauen Sie in Ihren Posteingang.": [
    "U dërgua – shikoni kutinë tuaj hyrëse.",
    "Envoyé – regardez dans votre boîte de réception.",
  ],
} satisfies Texts;
