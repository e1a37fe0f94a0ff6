// Vehicles, trailers and machines.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Supplies the Albanian and French wording, in that order, for German keys about vehicles, their
 * bookings, deadlines, permissions, costs and damage. Keys are case-sensitive, so "Einsatzfähig"
 * and "einsatzfähig" are separate entries, each with matching capitals in its translations. A
 * mark's meaning depends on its sentence: {n} is a count in "in {n} Tagen" but a person in
 * "Fahrer: {n}". Translations may move a mark but must keep its name. Singular and plural are
 * separate keys: 1 fits "in {n} Tag", 5 fits "in {n} Tagen". Hints quoting „Ohne Vignette“ or
 * „Berechtigungen“ repeat those labels' translations, so edit them together.
 */
export default {
  // The list
  Fahrzeugpark: ["Parku i automjeteve", "Parc de véhicules"],
  "{n} Fahrzeug, Anhänger oder Maschine": [
    "{n} automjet, rimorkio ose makineri",
    "{n} véhicule, remorque ou machine",
  ],
  "{n} Fahrzeuge, Anhänger und Maschinen": [
    "{n} automjete, rimorkio dhe makineri",
    "{n} véhicules, remorques et machines",
  ],
  "Für Pelmor Team auf dem Handy: Fahrzeug nehmen, zurückgeben, Schaden melden": [
    "Për Pelmor Team në telefon: merr automjetin, ktheje, lajmëro dëmin",
    "Pour Pelmor Team sur le mobile : prendre et rendre le véhicule, annoncer un dommage",
  ],
  "Noch keine Fahrzeuge": ["Ende asnjë automjet", "Aucun véhicule"],
  "Erfassen Sie Fahrzeuge, Anhänger und Maschinen – mit Kennzeichen, Fristen, Einsätzen und Belegen.":
    [
      "Shtoni automjete, rimorkio dhe makineri – me targa, afate, angazhime dhe fatura.",
      "Saisissez véhicules, remorques et machines – avec plaque, échéances, engagements et justificatifs.",
    ],
  "Kennzeichen, Fahrzeug, Person, Baustelle …": [
    "Targa, automjeti, personi, kantieri …",
    "Plaque, véhicule, personne, chantier …",
  ],
  "Bevorstehende Fristen": ["Afatet e afërta", "Échéances proches"],
  "Kennzeichen / Nr.": ["Targa / nr.", "Plaque / n°"],
  Standort: ["Vendndodhja", "Emplacement"],
  "Rückgabe geplant": ["Kthimi i planifikuar", "Retour prévu"],
  "Rückgabe überfällig": ["Kthimi me vonesë", "Retour en retard"],
  "Nächste Frist": ["Afati i ardhshëm", "Prochaine échéance"],
  "Ohne Vignette": ["Pa vinjetë", "Sans vignette"],
  "Kommende Reservationen": ["Rezervimet e ardhshme", "Réservations à venir"],
  "nächste 30 Tage": ["30 ditët e ardhshme", "30 prochains jours"],
  "in {n} Tag": ["pas {n} dite", "dans {n} jour"],
  "in {n} Tagen": ["pas {n} ditësh", "dans {n} jours"],

  // Kinds and states
  Anhänger: ["Rimorkio", "Remorque"],
  "Maschine / Gerät": ["Makineri / pajisje", "Machine / appareil"],
  "Wieder in Betrieb": ["Sërish në përdorim", "Remis en service"],

  // Master data
  "Fahrzeug bearbeiten": ["Ndrysho automjetin", "Modifier le véhicule"],
  "z. B. Transporter 2, Kipper 7,5 t, Minibagger 1,8 t": [
    "p.sh. Furgon 2, kamion vetëshkarkues 7,5 t, miniekskavator 1,8 t",
    "p. ex. Fourgon 2, benne 7,5 t, mini-pelle 1,8 t",
  ],
  Kontrollschild: ["Targa", "Plaque d'immatriculation"],
  "Interne Nummer": ["Numri i brendshëm", "Numéro interne"],
  Marke: ["Marka", "Marque"],
  Modell: ["Modeli", "Modèle"],
  "Verantwortlich (Fahrzeugpark)": [
    "Përgjegjësi (parku i automjeteve)",
    "Responsable (parc de véhicules)",
  ],

  // The dossier
  "Fahrzeug nicht gefunden": ["Automjeti nuk u gjet", "Véhicule introuvable"],
  "Fahrzeug übernehmen": ["Merr automjetin", "Prendre le véhicule"],
  "Fahrzeug zurückgeben": ["Kthe automjetin", "Rendre le véhicule"],
  Reservieren: ["Rezervo", "Réserver"],
  Weitere: ["Të tjera", "Autres"],
  Betriebsstunden: ["Orët e punës", "Heures de service"],
  Kilometerstand: ["Kilometrazhi", "Kilométrage"],
  Dossier: ["Dosja", "Dossier"],
  Einsätze: ["Angazhimet", "Engagements"],
  "Kosten und Belege": ["Kostot dhe faturat", "Coûts et justificatifs"],
  Schäden: ["Dëmet", "Dommages"],
  Berechtigungen: ["Lejet", "Autorisations"],
  "Einer Baustelle zuteilen": ["Cakto në një kantier", "Attribuer à un chantier"],
  "Ausleihe erfassen": ["Shto huazim", "Saisir un prêt"],
  "Beleg hinzufügen": ["Shto faturë", "Ajouter un justificatif"],
  "QR-Etikette drucken": ["Printo etiketën QR", "Imprimer l'étiquette QR"],
  "In die Werkstatt": ["Dërgo në punëtori", "Mettre à l'atelier"],
  "Aus der Werkstatt zurück": ["U kthye nga punëtoria", "De retour de l'atelier"],
  "Ausser Betrieb setzen": ["Nxirre jashtë përdorimit", "Mettre hors service"],
  "Wieder in Betrieb nehmen": ["Vëre sërish në përdorim", "Remettre en service"],
  "Fahrzeug löschen?": ["Të fshihet automjeti?", "Supprimer le véhicule ?"],
  "„{n}“ mit Einsätzen, Fristen, Belegen und Dokumenten wird gelöscht.": [
    "„{n}“ me angazhimet, afatet, faturat dhe dokumentet do të fshihet.",
    "« {n} » sera supprimé avec ses engagements, échéances, justificatifs et documents.",
  ],
  Erfasst: ["U shtua", "Saisi"],
  "Noch kein Verlauf.": ["Ende pa historik.", "Aucun historique."],

  // What the papers say
  Identifikation: ["Identifikimi", "Identification"],
  Fahrgestellnummer: ["Numri i shasisë", "Numéro de châssis"],
  "Erste Inverkehrsetzung": ["Regjistrimi i parë", "Première mise en circulation"],
  Sitzplätze: ["Ulëset", "Places assises"],
  "Abgelesen am": ["Lexuar më", "Relevé le"],
  "Standort, wenn verfügbar": ["Vendndodhja kur është i lirë", "Emplacement si disponible"],
  "z. B. Werkhof": ["p.sh. depoja", "p. ex. dépôt"],
  "Kraftstoff und Laden": ["Karburanti dhe karikimi", "Carburant et recharge"],
  "Kraftstoff- oder Ladeart": [
    "Lloji i karburantit ose i karikimit",
    "Type de carburant ou de recharge",
  ],
  Diesel: ["Naftë", "Diesel"],
  Benzin: ["Benzinë", "Essence"],
  Hybrid: ["Hibrid", "Hybride"],
  Gas: ["Gaz", "Gaz"],
  "Batterie (kWh)": ["Bateria (kWh)", "Batterie (kWh)"],
  "Tankinhalt (Liter)": ["Rezervuari (litra)", "Réservoir (litres)"],
  Steckertyp: ["Lloji i spinës", "Type de prise"],
  "Typ 2, CCS": ["Tipi 2, CCS", "Type 2, CCS"],
  Ja: ["Po", "Oui"],
  Nein: ["Jo", "Non"],
  "Tank- oder Ladekarte": [
    "Karta e karburantit ose e karikimit",
    "Carte de carburant ou de recharge",
  ],
  "Nummer oder Anbieter": ["Numri ose ofruesi", "Numéro ou prestataire"],
  "Gewicht und Anhängerbetrieb": ["Pesha dhe rimorkimi", "Poids et remorquage"],
  "Nur ausfüllen, was in den Fahrzeugpapieren steht.": [
    "Plotësoni vetëm çfarë është në dokumentet e automjetit.",
    "Ne remplir que ce qui figure dans les papiers du véhicule.",
  ],
  "Leergewicht (kg)": ["Pesha bosh (kg)", "Poids à vide (kg)"],
  "Zulässiges Gesamtgewicht (kg)": ["Pesha totale e lejuar (kg)", "Poids total autorisé (kg)"],
  "Nutzlast (kg)": ["Ngarkesa e dobishme (kg)", "Charge utile (kg)"],
  Anhängerkupplung: ["Kapësja e rimorkios", "Attelage"],
  "z. B. Kugelkopf, Maulkupplung": [
    "p.sh. kokë sferike, kapëse me nofulla",
    "p. ex. boule, crochet à mâchoire",
  ],
  "Anhängelast gebremst (kg)": ["Rimorkio me frena (kg)", "Charge remorquable freinée (kg)"],
  "Anhängelast ungebremst (kg)": ["Rimorkio pa frena (kg)", "Charge remorquable non freinée (kg)"],
  "Zulässiges Gesamtzugsgewicht (kg)": [
    "Pesha totale me rimorkio (kg)",
    "Poids total de l'ensemble (kg)",
  ],
  Autobahnvignette: ["Vinjeta e autostradës", "Vignette autoroutière"],
  "Autobahnvignette {y}": ["Vinjeta e autostradës {y}", "Vignette autoroutière {y}"],
  Vignette: ["Vinjeta", "Vignette"],
  "E-Vignette": ["Vinjetë elektronike", "Vignette électronique"],
  Klebevignette: ["Vinjetë ngjitëse", "Vignette autocollante"],
  "Gültig bis {d} – Pelmor erinnert rechtzeitig.": [
    "E vlefshme deri më {d} – Pelmor kujton me kohë.",
    "Valable jusqu'au {d} – Pelmor vous le rappelle à temps.",
  ],
  "Ohne Vignette erscheint das Fahrzeug in der Übersicht mit „Ohne Vignette“.": [
    "Pa vinjetë, automjeti shfaqet në listë me „Pa vinjetë“.",
    "Sans vignette, le véhicule apparaît dans la liste avec « Sans vignette ».",
  ],
  Bordausrüstung: ["Pajisjet në automjet", "Équipement de bord"],
  "Schlüssel, Tankkarte, Ladungssicherung, Werkzeuge … – wird bei Abfahrt und Rückgabe als Checkliste gezeigt.":
    [
      "Çelësat, karta e karburantit, sigurimi i ngarkesës, veglat … – shfaqet si listë kontrolli te nisja dhe kthimi.",
      "Clés, carte de carburant, arrimage, outils … – affiché comme liste de contrôle au départ et au retour.",
    ],
  "z. B. Zweitschlüssel, Spanngurte 4×, Warndreieck": [
    "p.sh. çelësi rezervë, rripa 4×, trekëndëshi",
    "p. ex. double des clés, sangles 4×, triangle",
  ],
  Fahrzeugausweis: ["Leja e qarkullimit", "Permis de circulation"],
  Versicherungspolice: ["Polica e sigurimit", "Police d'assurance"],
  "Aufgebote und Prüfberichte": [
    "Thirrjet dhe raportet e kontrollit",
    "Convocations et rapports de contrôle",
  ],
  Wartungsrechnungen: ["Faturat e mirëmbajtjes", "Factures d'entretien"],
  "Kauf- oder Leasingvertrag": [
    "Kontrata e blerjes ose e lizingut",
    "Contrat d'achat ou de leasing",
  ],

  // Bookings
  "Noch keine Einsätze.": ["Ende asnjë angazhim.", "Aucun engagement."],
  "Baustelle / Ort": ["Kantieri / vendi", "Chantier / lieu"],
  "Fahrer: {n}": ["Shoferi: {n}", "Conducteur : {n}"],
  "Bedienung: {n}": ["Operatori: {n}", "Opérateur : {n}"],
  Abfahrt: ["Nisja", "Départ"],
  Rückgabe: ["Kthimi", "Retour"],
  geplant: ["i planifikuar", "prévu"],
  unterwegs: ["në rrugë", "en route"],
  zurückgegeben: ["i kthyer", "rendu"],
  storniert: ["i anuluar", "annulé"],
  "Übergabeprotokoll (PDF)": ["Procesverbali i dorëzimit (PDF)", "Procès-verbal de remise (PDF)"],
  "Einsatz geändert": ["Angazhimi u ndryshua", "Engagement modifié"],
  "Bitte das Datum angeben.": ["Ju lutem shënoni datën.", "Veuillez indiquer la date."],
  "Bitte die ausleihende Person angeben.": [
    "Ju lutem shënoni personin që e merr hua.",
    "Veuillez indiquer l'emprunteur.",
  ],
  "Verantwortliche Person": ["Personi përgjegjës", "Personne responsable"],
  "Intern ausgeliehen an": ["Huazuar brenda firmës te", "Prêté en interne à"],
  "Externe Ausleihe": ["Huazim jashtë firmës", "Prêt externe"],
  "Vollständiger Name": ["Emri i plotë", "Nom complet"],
  Unternehmen: ["Ndërmarrja", "Entreprise"],
  Team: ["Ekipi", "Équipe"],
  "Adresse oder Ort": ["Adresa ose vendi", "Adresse ou lieu"],
  "Am Steuer": ["Në timon", "Au volant"],
  Bedienung: ["Operatori", "Opérateur"],
  Zugfahrzeug: ["Automjeti tërheqës", "Véhicule tracteur"],
  "Überschneidung: {x}": ["Mbivendosje: {x}", "Chevauchement : {x}"],
  "{n} hat keine Fahrberechtigung für dieses Fahrzeug.": [
    "{n} nuk ka leje për ta drejtuar këtë automjet.",
    "{n} n'est pas autorisé à conduire ce véhicule.",
  ],
  "{n} hat keine Bedienberechtigung für dieses Gerät.": [
    "{n} nuk ka leje për ta përdorur këtë pajisje.",
    "{n} n'est pas autorisé à utiliser cette machine.",
  ],
  "{n}: „{d}“ ist abgelaufen.": ["{n}: „{d}“ ka skaduar.", "{n} : « {d} » est échu."],
  "{n}: „{d}“ läuft vor Einsatzende ab ({x}).": [
    "{n}: „{d}“ skadon para fundit të angazhimit ({x}).",
    "{n} : « {d} » échoit avant la fin de l'engagement ({x}).",
  ],
  "Fahrzeuge und Geräte": ["Automjetet dhe pajisjet", "Véhicules et machines"],
  Reserviert: ["I rezervuar", "Réservé"],
  Zugeteilt: ["I caktuar", "Attribué"],

  // Departure and return
  "Abfahrt erfassen": ["Shëno nisjen", "Saisir le départ"],
  "Abfahrt speichern": ["Ruaj nisjen", "Enregistrer le départ"],
  "Abfahrt erfasst.": ["Nisja u shënua.", "Départ enregistré."],
  "Kraftstoff / Batterie": ["Karburanti / bateria", "Carburant / batterie"],
  "Ausgegebenes Material": ["Materiali i dhënë", "Matériel remis"],
  Zustand: ["Gjendja", "État"],
  "z. B. sauber, keine Schäden": ["p.sh. i pastër, pa dëme", "p. ex. propre, sans dommage"],
  "Rückgabe erfassen": ["Shëno kthimin", "Saisir le retour"],
  "Rückgabe speichern": ["Ruaj kthimin", "Enregistrer le retour"],
  "Rückgabe erfasst.": ["Kthimi u shënua.", "Retour enregistré."],
  Rückgabedatum: ["Data e kthimit", "Date de retour"],
  Rückgabeort: ["Vendi i kthimit", "Lieu de retour"],
  "Material zurück": ["Materiali i kthyer", "Matériel rendu"],
  "Schäden oder fehlendes Material": [
    "Dëme ose material që mungon",
    "Dommages ou matériel manquant",
  ],
  "Fahrzeug ausser Betrieb setzen": [
    "Nxirre automjetin jashtë përdorimit",
    "Mettre le véhicule hors service",
  ],
  "Das Fahrzeug wurde inzwischen übernommen oder zurückgegeben.": [
    "Automjeti ndërkohë është marrë ose kthyer.",
    "Le véhicule a été pris ou rendu entre-temps.",
  ],
  "Fehlt: {m}": ["Mungon: {m}", "Manque : {m}"],

  // Deadlines
  Fahrzeugprüfung: ["Kontrolli teknik", "Contrôle du véhicule"],
  "Wartung und Service": ["Mirëmbajtja dhe servisi", "Entretien et service"],
  Verkehrssteuer: ["Taksa e qarkullimit", "Taxe de circulation"],
  "Leasing oder Miete": ["Lizing ose qira", "Leasing ou location"],
  Reifenwechsel: ["Ndërrimi i gomave", "Changement de pneus"],
  "Vignette und Bewilligungen": ["Vinjeta dhe lejet", "Vignette et autorisations"],
  "Spezifische Prüfung": ["Kontroll i veçantë", "Contrôle spécifique"],
  "Verlängerung, Kündigungsfrist oder Prämienfälligkeit – je eine eigene Frist.": [
    "Zgjatja, afati i prishjes ose pagesa e primit – secila si afat më vete.",
    "Renouvellement, délai de résiliation ou échéance de prime – une échéance pour chacun.",
  ],
  "Prüfung beim Strassenverkehrsamt (OCN / MFK): Termin mit Uhrzeit, Aufgebot und Bericht.": [
    "Kontrolli në zyrën e qarkullimit (OCN / MFK): termini me orë, thirrja dhe raporti.",
    "Contrôle au service des automobiles (OCN / MFK) : rendez-vous avec heure, convocation et rapport.",
  ],
  "Nach Datum oder nach Kilometer-/Betriebsstundenstand – was zuerst kommt.": [
    "Sipas datës ose sipas kilometrave / orëve të punës – çfarë vjen e para.",
    "Selon la date ou selon les kilomètres / heures de service – au premier des deux.",
  ],
  "Zahlungsfrist gemäss Rechnung.": [
    "Afati i pagesës sipas faturës.",
    "Délai de paiement selon la facture.",
  ],
  "Vertragsende, Kündigungsfrist, Rückgabe.": [
    "Fundi i kontratës, afati i prishjes, kthimi.",
    "Fin du contrat, délai de résiliation, restitution.",
  ],
  "Geplanter Wechsel; Lagerort des zweiten Satzes als Notiz.": [
    "Ndërrimi i planifikuar; vendi i gomave të tjera si shënim.",
    "Changement prévu ; lieu de stockage du second jeu en remarque.",
  ],
  "Verlängerung oder Ablauf.": ["Zgjatja ose skadimi.", "Renouvellement ou expiration."],
  "Fahrtenschreiber, Bremsen, Ladebordwand, Fahrzeugkran …": [
    "Takografi, frenat, platforma ngritëse, vinçi i kamionit …",
    "Tachygraphe, freins, hayon élévateur, grue de véhicule …",
  ],
  "Offene Fristen": ["Afatet e hapura", "Échéances ouvertes"],
  "Frist erfassen": ["Shto afat", "Saisir une échéance"],
  "Keine offenen Fristen. Erfassen Sie Versicherung, Prüfung, Wartung, Verkehrssteuer, Leasing und Reifen – Pelmor erinnert rechtzeitig.":
    [
      "Asnjë afat i hapur. Shtoni sigurimin, kontrollin, mirëmbajtjen, taksën, lizingun dhe gomat – Pelmor kujton me kohë.",
      "Aucune échéance ouverte. Saisissez assurance, contrôle, entretien, taxe, leasing et pneus – Pelmor vous les rappelle à temps.",
    ],
  "bei {m} {u}": ["te {m} {u}", "à {m} {u}"],
  "noch {n}": ["edhe {n}", "encore {n}"],
  "erledigt am {d}": ["kryer më {d}", "réglé le {d}"],
  "Frist erledigt": ["Afati u krye", "Échéance réglée"],
  "z. B. Kündigungsfrist Police": [
    "p.sh. afati i prishjes së policës",
    "p. ex. délai de résiliation de la police",
  ],
  "oder bei Zählerstand ({u})": ["ose te gjendja e numëruesit ({u})", "ou au compteur ({u})"],
  "z. B. Werkstatt, Arbeiten, Lagerort der Reifen": [
    "p.sh. punëtoria, punët, vendi i gomave",
    "p. ex. garage, travaux, lieu de stockage des pneus",
  ],
  "Bitte ein Datum oder einen Zählerstand angeben.": [
    "Ju lutem shënoni një datë ose gjendjen e numëruesit.",
    "Veuillez indiquer une date ou un kilométrage.",
  ],
  "Nächste Frist erfassen?": ["Të shtohet afati i ardhshëm?", "Saisir la prochaine échéance ?"],
  "Gleiche Art, ein Jahr später – Sie können das Datum anpassen.": [
    "I njëjti lloj, një vit më vonë – datën mund ta ndryshoni.",
    "Même type, un an plus tard – vous pouvez adapter la date.",
  ],

  // Permissions
  Fahrberechtigung: ["Leja për drejtim", "Autorisation de conduire"],
  Bedienberechtigung: ["Leja për përdorim", "Autorisation d'utiliser"],
  "Bedienberechtigung (z. B. Fahrzeugkran)": [
    "Leja për përdorim (p.sh. vinçi i kamionit)",
    "Autorisation d'utiliser (p. ex. grue de véhicule)",
  ],
  "Noch keine Mitarbeiter.": ["Ende asnjë punonjës.", "Aucun collaborateur."],
  "kein Führerausweis abgelegt": [
    "asnjë patentë shoferi e ruajtur",
    "aucun permis de conduire classé",
  ],
  "kein Nachweis abgelegt": ["asnjë vërtetim i ruajtur", "aucune attestation classée"],
  "Bei Reservation, Zuteilung und Ausleihe schlägt Pelmor die berechtigten Personen vor und warnt, wenn ihr Ausweis abgelaufen ist oder vor Einsatzende abläuft. Ausweise legen Sie im Mitarbeiterdossier ab.":
    [
      "Te rezervimi, caktimi dhe huazimi Pelmor propozon personat me leje dhe paralajmëron kur dokumenti i tyre ka skaduar ose skadon para fundit të angazhimit. Dokumentet ruhen në dosjen e punonjësit.",
      "Lors d'une réservation, d'une attribution ou d'un prêt, Pelmor propose les personnes autorisées et avertit si leur permis est échu ou échoit avant la fin de l'engagement. Les permis se classent dans le dossier du collaborateur.",
    ],
  "Keine Fahrzeuge zugeordnet.": ["Asnjë automjet i caktuar.", "Aucun véhicule attribué."],
  "Keine Geräte zugeordnet.": ["Asnjë pajisje e caktuar.", "Aucune machine attribuée."],
  "Ausweise und Nachweise": ["Dokumentet dhe vërtetimet", "Permis et attestations"],
  "Führerausweis und Ausweise für Maschinen im Reiter „Dokumente“ ablegen.": [
    "Ruani patentën dhe lejet për makineri te skeda „Dokumentet“.",
    "Classez le permis de conduire et les permis de machines sous l'onglet « Documents ».",
  ],
  "Berechtigungen vergeben Sie im Dossier des Fahrzeugs unter „Berechtigungen“.": [
    "Lejet jepen në dosjen e automjetit te „Lejet“.",
    "Les autorisations se donnent dans le dossier du véhicule, sous « Autorisations ».",
  ],

  // Expenses
  Betankung: ["Mbushje karburanti", "Plein"],
  Ladevorgang: ["Karikim", "Recharge"],
  "Andere Ausgabe": ["Shpenzim tjetër", "Autre dépense"],
  "Summe {y}": ["Shuma {y}", "Total {y}"],
  "Getankt / geladen {y}": ["Mbushur / karikuar {y}", "Carburant / recharge {y}"],
  "An die Buchhaltung übermittelt": ["Dërguar te kontabiliteti", "Transmis à la comptabilité"],
  "Noch keine Belege. Betankung, Ladevorgang oder andere Ausgabe mit Foto des Belegs erfassen.": [
    "Ende asnjë faturë. Shtoni mbushje, karikim ose shpenzim tjetër me foto të faturës.",
    "Aucun justificatif. Saisissez un plein, une recharge ou une autre dépense avec photo du justificatif.",
  ],
  "Menge (Liter)": ["Sasia (litra)", "Quantité (litres)"],
  "Menge (kWh)": ["Sasia (kWh)", "Quantité (kWh)"],
  "Foto oder Datei des Belegs": ["Foto ose skedar i faturës", "Photo ou fichier du justificatif"],
  "Bitte den Betrag angeben.": ["Ju lutem shënoni shumën.", "Veuillez indiquer le montant."],
  "Beleg gespeichert.": ["Fatura u ruajt.", "Justificatif enregistré."],
  "Excel (CSV)": ["Excel (CSV)", "Excel (CSV)"],

  // Damages
  Gemeldet: ["I lajmëruar", "Annoncé"],
  "In Reparatur": ["Në riparim", "En réparation"],
  "Pannen, Schäden und Unfälle": [
    "Defektet, dëmet dhe aksidentet",
    "Pannes, dommages et accidents",
  ],
  "Keine Meldungen.": ["Asnjë lajmërim.", "Aucune annonce."],
  einsatzfähig: ["i përdorshëm", "utilisable"],
  "ausser Betrieb": ["jashtë përdorimit", "hors service"],
  "Problem gemeldet": ["Problemi u lajmërua", "Problème annoncé"],
  "Meldung geändert": ["Lajmërimi u ndryshua", "Annonce modifiée"],
  Meldung: ["Lajmërim", "Annonce"],
  Schaden: ["Dëm", "Dommage"],
  "{n} Foto abgelegt": ["{n} foto e ruajtur", "{n} photo classée"],
  "{n} Fotos abgelegt": ["{n} foto të ruajtura", "{n} photos classées"],
  Einsatzfähig: ["I përdorshëm", "Utilisable"],
  "Ja, bleibt einsatzfähig": ["Po, mbetet i përdorshëm", "Oui, reste utilisable"],
  "Nein, ausser Betrieb setzen": ["Jo, nxirre jashtë përdorimit", "Non, mettre hors service"],
  Reparatur: ["Riparimi", "Réparation"],
  "Werkstatt, Termin, Kosten": ["Punëtoria, termini, kostot", "Garage, rendez-vous, coûts"],
  Schadenreferenz: ["Referenca e dëmit", "Référence du sinistre"],
  "Bitte beschreiben, was passiert ist.": [
    "Ju lutem përshkruani çfarë ka ndodhur.",
    "Veuillez décrire ce qui s'est passé.",
  ],
  "Wieder in Betrieb nehmen?": ["Të vihet sërish në përdorim?", "Remettre en service ?"],
  "Die Reparatur ist erledigt. Soll das Fahrzeug wieder als verfügbar gelten?": [
    "Riparimi ka përfunduar. A të llogaritet automjeti sërish i lirë?",
    "La réparation est terminée. Le véhicule doit-il être de nouveau disponible ?",
  ],
  "Ja, in Betrieb": ["Po, në përdorim", "Oui, en service"],
} satisfies Texts;
