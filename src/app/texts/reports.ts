// Work reports and the customer's signature.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Gives the Albanian and French texts, in that order, for work reports along their path: list,
 * editing, signing, locking and billing. {n} changes meaning by key: a count in "{n} Berichte
 * abrechnen", an invoice number in "Rechnung {n}", the signer's name in "Unterschrieben von {n} am
 * {d}". "Bericht abrechnen" has no placeholder, so a single report shows no number. "Noch keine
 * Arbeitsberichte" exists with and without a full stop, and these are two separate keys. Albanian
 * keeps some samples in German, such as the weather line. The locked notice quotes the label for
 * removing the signature, so both wordings must change together.
 */
export default {
  Bericht: ["Raporti", "Rapport"],
  "Neuer Bericht": ["Raport i ri", "Nouveau rapport"],
  "Regieberichte mit Unterschrift des Kunden – unterschriebene Berichte werden mit einem Klick zur Rechnung.":
    [
      "Raporte pune me nënshkrimin e klientit – raportet e nënshkruara bëhen faturë me një klikim.",
      "Rapports de régie signés par le client – un clic suffit pour facturer les rapports signés.",
    ],
  "Bericht abrechnen": ["Faturo raportin", "Facturer le rapport"],
  "{n} Berichte abrechnen": ["Faturo {n} raporte", "Facturer {n} rapports"],
  "Zum Abrechnen auswählen": ["Zgjidh për faturim", "Choisir pour la facturation"],
  "Kunde / Baustelle": ["Klienti / Kantieri", "Client / chantier"],
  "Keine Berichte gefunden": ["Nuk u gjetën raporte", "Aucun rapport trouvé"],
  "Noch keine Arbeitsberichte": ["Ende nuk ka raporte pune", "Pas encore de rapports de travail"],
  "Noch keine Arbeitsberichte.": [
    "Ende nuk ka raporte pune.",
    "Pas encore de rapports de travail.",
  ],
  "Mit einem Arbeitsbericht bestätigt der Kunde vor Ort Arbeitszeit und Material – mit seiner Unterschrift auf dem Bildschirm. Danach wird daraus mit einem Klick die Rechnung.":
    [
      "Me raportin e punës klienti konfirmon në vend orët dhe materialin – me nënshkrimin e tij në ekran. Pastaj bëhet faturë me një klikim.",
      "Avec un rapport de travail, le client confirme sur place les heures et le matériel – en signant à l’écran. Un clic en fait ensuite une facture.",
    ],
  "Bericht nicht gefunden": ["Raporti nuk u gjet", "Rapport introuvable"],
  "Er wurde vielleicht gelöscht.": ["Ndoshta është fshirë.", "Il a peut-être été supprimé."],
  "Nur unterschriebene Berichte können abgerechnet werden.": [
    "Mund të faturohen vetëm raportet e nënshkruara.",
    "Seuls les rapports signés peuvent être facturés.",
  ],
  "Ein Bericht ist schon in einer Rechnung.": [
    "Një raport është tashmë në një faturë.",
    "Un rapport figure déjà sur une facture.",
  ],
  "Bitte im Bericht einen Kunden angeben.": [
    "Ju lutem shënoni një klient në raport.",
    "Veuillez indiquer un client dans le rapport.",
  ],

  // One report
  "Rechnung {n}": ["Fatura {n}", "Facture {n}"],
  "In Rechnung übernehmen": ["Merr në faturë", "Reprendre dans une facture"],
  "In einer Rechnung – nicht löschbar": [
    "Në një faturë – nuk mund të fshihet",
    "Dans une facture – non supprimable",
  ],
  "Unterschrift entfernen?": ["Të hiqet nënshkrimi?", "Retirer la signature ?"],
  "Danach kann der Bericht wieder bearbeitet werden – der Kunde muss neu unterschreiben.": [
    "Pastaj raporti mund të ndryshohet përsëri – klienti duhet të nënshkruajë sërish.",
    "Le rapport pourra ensuite être modifié – le client devra signer à nouveau.",
  ],
  "Bericht löschen": ["Fshi raportin", "Supprimer le rapport"],
  "Bericht löschen?": ["Të fshihet raporti?", "Supprimer le rapport ?"],
  "mit Unterschrift des Kunden": ["me nënshkrimin e klientit", "avec la signature du client"],
  "Inhalt unverändert": ["Përmbajtja e pandryshuar", "Contenu inchangé"],
  "Unterschrieben von {n} am {d}. Der Bericht ist gesperrt; Änderungen nur nach „Unterschrift entfernen“.":
    [
      "Nënshkruar nga {n} më {d}. Raporti është i kyçur; ndryshime vetëm pas „Hiq nënshkrimin“.",
      "Signé par {n} le {d}. Le rapport est verrouillé ; modifications uniquement après « Retirer la signature ».",
    ],
  Arbeitsstunden: ["Orët e punës", "Heures de travail"],
  "Netto für die Rechnung": ["Neto për faturën", "Hors TVA pour la facture"],
  "Ausgeführte Arbeiten": ["Punët e kryera", "Travaux exécutés"],
  "Was wurde gemacht? z. B. Wand verlängert, 2 Revisionsöffnungen hergestellt": [
    "Çka u bë? p.sh. muri u zgjat, u hapën 2 dritare revizioni",
    "Qu’est-ce qui a été fait ? p. ex. cloison prolongée, 2 trappes de visite réalisées",
  ],
  "erscheint auf dem Bericht": ["del në raport", "figure sur le rapport"],
  "erscheinen auf dem Bericht": ["dalin në raport", "figurent sur le rapport"],
  "z. B. Regen, 6 bis 9 °C, 4 mm Niederschlag": [
    "p.sh. Regen, 6 bis 9 °C, 4 mm Niederschlag",
    "p. ex. pluie, 6 à 9 °C, 4 mm de précipitations",
  ],
  "Wetter laden": ["Ngarko motin", "Charger la météo"],
  "Tageswetter des Deutschen Wetterdienstes am Ort der Baustelle (sonst am Firmensitz)": [
    "Moti i ditës nga Deutscher Wetterdienst në vendin e kantierit (përndryshe në selinë e firmës)",
    "Météo du jour du Deutscher Wetterdienst au lieu du chantier (sinon au siège de l’entreprise)",
  ],
  "Für dieses Datum gibt es noch keine Vorhersage.": [
    "Për këtë datë ende nuk ka parashikim.",
    "Il n’y a pas encore de prévision pour cette date.",
  ],
  "Das Wetter konnte nicht geladen werden – keine Internetverbindung, unbekannte PLZ oder in den Einstellungen ausgeschaltet.":
    [
      "Moti nuk u ngarkua – nuk ka internet, kod postar i panjohur ose i çaktivizuar te cilësimet.",
      "La météo n’a pas pu être chargée – pas de connexion Internet, NPA inconnu ou fonction désactivée dans les paramètres.",
    ],
  "Arbeitszeit und Material": ["Koha e punës dhe materiali", "Temps de travail et matériel"],
  "Stunden aus der Zeiterfassung": ["Orët nga regjistrimi", "Heures de la saisie du temps"],
  "Stunden dieser Baustelle an diesem Tag": [
    "Orët e këtij kantieri në këtë ditë",
    "Heures de ce chantier ce jour-là",
  ],
  "Stunden von {n} Mitarbeiter übernommen.": [
    "U morën orët e {n} punonjësi.",
    "Heures de {n} collaborateur reprises.",
  ],
  "Stunden von {n} Mitarbeitern übernommen.": [
    "U morën orët e {n} punonjësve.",
    "Heures de {n} collaborateurs reprises.",
  ],
  "Für diese Baustelle und diesen Tag sind keine Stunden erfasst.": [
    "Për këtë kantier dhe këtë ditë nuk janë shënuar orë.",
    "Aucune heure n’est saisie pour ce chantier et ce jour.",
  ],
  "— Mitarbeiter —": ["— Punonjësi —", "— Collaborateur —"],
  "z. B. Arbeitszeit Fliesenleger": [
    "p.sh. Arbeitszeit Fliesenleger",
    "p. ex. temps de travail carreleur",
  ],
  "Material oder Leistung aus dem Katalog": [
    "Material ose shërbim nga katalogu",
    "Matériel ou prestation du catalogue",
  ],
  "Preise werden nur für die Rechnung gebraucht; auf dem Bericht stehen sie nur, wenn Sie es unten einschalten. Stundensatz aus Einstellungen → Fahrzeuge & Kosten (Verrechnungssatz).":
    [
      "Çmimet duhen vetëm për faturën; në raport dalin vetëm nëse e aktivizoni më poshtë. Çmimi i orës nga Cilësimet → Automjetet & kostot (tarifa për orë).",
      "Les prix ne servent qu’à la facture ; ils ne figurent sur le rapport que si vous l’activez ci-dessous. Taux horaire selon Paramètres → Véhicules & coûts (tarif horaire).",
    ],
  Bemerkungen: ["Vërejtje", "Remarques"],
  "Preise auf dem Bericht zeigen": ["Shfaq çmimet në raport", "Afficher les prix sur le rapport"],

  // Signing
  "Bitte zuerst Arbeiten, Stunden oder Material eintragen.": [
    "Ju lutem shënoni fillimisht punët, orët ose materialin.",
    "Veuillez d’abord saisir des travaux, des heures ou du matériel.",
  ],
  "Arbeitsbericht {n} unterschreiben": [
    "Nënshkruaj raportin e punës {n}",
    "Signer le rapport de travail {n}",
  ],
  Auftraggeber: ["Porositësi", "Mandant"],
  "Hier mit Finger, Stift oder Maus unterschreiben": [
    "Nënshkruani këtu me gisht, laps ose maus",
    "Signez ici avec le doigt, un stylet ou la souris",
  ],
  "Name des Unterzeichners": ["Emri i nënshkruesit", "Nom du signataire"],
  "Unterschrift speichern": ["Ruaj nënshkrimin", "Enregistrer la signature"],
  "Bitte im Feld unterschreiben.": [
    "Ju lutem nënshkruani në fushë.",
    "Veuillez signer dans le champ.",
  ],
  "Bitte den Namen des Unterzeichners angeben.": [
    "Ju lutem shënoni emrin e nënshkruesit.",
    "Veuillez indiquer le nom du signataire.",
  ],
  "Bitte die Bestätigung ankreuzen.": [
    "Ju lutem shënoni konfirmimin.",
    "Veuillez cocher la confirmation.",
  ],
  "Unterschrift gespeichert. Der Bericht ist jetzt gesperrt.": [
    "Nënshkrimi u ruajt. Raporti tani është i kyçur.",
    "Signature enregistrée. Le rapport est maintenant verrouillé.",
  ],
  "Der Bericht wurde inzwischen geändert. Bitte prüfen Sie ihn und unterschreiben Sie noch einmal.":
    [
      "Raporti u ndryshua ndërkohë. Ju lutem kontrollojeni dhe nënshkruani edhe një herë.",
      "Le rapport a été modifié entre-temps. Veuillez le vérifier et signer à nouveau.",
    ],
  "Der Bericht wurde inzwischen an einem anderen Gerät unterschrieben.": [
    "Raporti u nënshkrua ndërkohë në një pajisje tjetër.",
    "Le rapport a été signé entre-temps sur un autre appareil.",
  ],
} satisfies Texts;
