// Site protocols.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Translates the texts of site protocols from German keys into Albanian, then French, grouped
 * roughly as the form runs: header, photos, schedule, points, participants, closing and annex.
 * Counted texts come as two keys: for 1 the singular gives "Merr 1 detyrë të hapur", for 3 the
 * plural gives "Merr 3 detyra të hapura". Both keys are needed even where one language does not
 * change, as with Albanian "faqe" beside French "page" and "pages". Examples follow local habit,
 * so "KW 47" becomes "S47" in French, while Albanian keeps KW and explains it as week 47. {d},
 * {u}, {n} and {f} must stay spelled alike throughout.
 */
export default {
  Protokoll: ["Procesverbali", "Procès-verbal"],
  Baustellenprotokolle: ["Procesverbalet e kantierit", "Procès-verbaux de chantier"],
  "Neues Protokoll": ["Procesverbal i ri", "Nouveau procès-verbal"],
  "Protokoll der Baustellenbesprechung: Fotos, Terminplan, Beschlüsse und offene Punkte – offene Punkte wandern ins nächste Protokoll.":
    [
      "Procesverbali i mbledhjes në kantier: foto, plani i punimeve, vendimet dhe pikat e hapura – pikat e hapura kalojnë në procesverbalin tjetër.",
      "Procès-verbal de la séance de chantier : photos, planning, décisions et points ouverts – les points ouverts passent dans le procès-verbal suivant.",
    ],
  "Protokoll nicht gefunden": ["Procesverbali nuk u gjet", "Procès-verbal introuvable"],
  "Das Protokoll ist abgeschlossen und kann nicht mehr geändert werden. Für neue Punkte legen Sie das nächste Protokoll an.":
    [
      "Procesverbali është mbyllur dhe nuk mund të ndryshohet më. Për pika të reja krijoni procesverbalin tjetër.",
      "Le procès-verbal est clôturé et ne peut plus être modifié. Pour de nouveaux points, créez le procès-verbal suivant.",
    ],
  "abgeschlossen am {d} von {u}": ["mbyllur më {d} nga {u}", "clôturé le {d} par {u}"],
  "PDF speichern": ["Ruaj PDF", "Enregistrer le PDF"],
  "Das PDF konnte nicht erstellt werden": ["PDF-ja nuk u krijua", "Le PDF n’a pas pu être créé"],
  "Die Vorschau konnte nicht erstellt werden": [
    "Parapamja nuk u krijua",
    "L’aperçu n’a pas pu être créé",
  ],
  "{n} Seite": ["{n} faqe", "{n} page"],
  "{n} Seiten": ["{n} faqe", "{n} pages"],
  "Wieder öffnen": ["Hape përsëri", "Rouvrir"],
  "Nächstes Protokoll anlegen": ["Krijo procesverbalin tjetër", "Créer le procès-verbal suivant"],
  "Protokoll löschen": ["Fshi procesverbalin", "Supprimer le procès-verbal"],
  "Protokoll löschen?": ["Të fshihet procesverbali?", "Supprimer le procès-verbal ?"],
  "Das Protokoll wird endgültig gelöscht. Fotos und Pläne der Baustelle bleiben.": [
    "Procesverbali fshihet përgjithmonë. Fotot dhe planet e kantierit mbeten.",
    "Le procès-verbal sera définitivement supprimé. Les photos et plans du chantier restent.",
  ],
  "Protokoll abschließen?": ["Të mbyllet procesverbali?", "Clôturer le procès-verbal ?"],
  "Danach kann es nicht mehr geändert werden. Offene Punkte übernimmt das nächste Protokoll.": [
    "Pastaj nuk mund të ndryshohet më. Pikat e hapura i merr procesverbali tjetër.",
    "Il ne pourra plus être modifié ensuite. Les points ouverts passent dans le procès-verbal suivant.",
  ],

  // The form
  Uhrzeit: ["Ora", "Heure"],
  Gegenstand: ["Tema", "Objet"],
  "z. B. Baufortschritt, Termine und offene Punkte": [
    "p.sh. ecuria e punimeve, afatet dhe pikat e hapura",
    "p. ex. avancement, délais et points ouverts",
  ],
  "z. B. auf der Baustelle": ["p.sh. në kantier", "p. ex. sur le chantier"],
  Ausführungsphase: ["Faza e punimeve", "Phase d’exécution"],
  "z. B. Rohbau – Fundamente": ["p.sh. karabina – themelet", "p. ex. gros œuvre – fondations"],
  Verfasser: ["Autori", "Auteur"],
  Verteiler: ["Lista e marrësve", "Diffusion"],
  "z. B. Bauherr, Architekt, Bauingenieur": [
    "p.sh. investitori, arkitekti, inxhinieri i ndërtimit",
    "p. ex. maître d’ouvrage, architecte, ingénieur civil",
  ],
  "Nächste Besprechung": ["Mbledhja tjetër", "Prochaine séance"],
  "z. B. Montag, 16.11., 10:00 Uhr auf der Baustelle": [
    "p.sh. e hënë, 16.11., ora 10:00 në kantier",
    "p. ex. lundi 16.11, 10 h 00 sur le chantier",
  ],
  "Sprache des Protokolls": ["Gjuha e procesverbalit", "Langue du procès-verbal"],

  "Fotos hochladen": ["Ngarko foto", "Charger des photos"],
  "Antippen zum Auswählen – in dieser Reihenfolge kommen sie ins Protokoll.": [
    "Prek për t’i zgjedhur – në këtë radhë dalin në procesverbal.",
    "Touchez pour choisir – elles figurent dans cet ordre au procès-verbal.",
  ],
  "Diese Baustelle hat noch keine Fotos. Laden Sie die Fotos von heute hoch – sie kommen auch in die Fotos der Baustelle.":
    [
      "Ky kantier ende nuk ka foto. Ngarkoni fotot e sotme – ato dalin edhe te fotot e kantierit.",
      "Ce chantier n’a pas encore de photos. Chargez celles d’aujourd’hui – elles rejoignent aussi les photos du chantier.",
    ],
  "Foto {n}": ["Fotoja {n}", "Photo {n}"],
  "Was sieht man? z. B. Bodenplatte bewehrt, Schalung Liftschacht": [
    "Çka shihet? p.sh. pllaka e armuar, kallëpi i ashensorit",
    "Que voit-on ? p. ex. radier armé, coffrage de la cage d’ascenseur",
  ],
  "Nicht übernommen: {f}": ["Nuk u morën: {f}", "Non repris : {f}"],

  "Aus Plan & Budget übernehmen": ["Merr nga plani & buxheti", "Reprendre de plan & budget"],
  "Noch kein Terminplan. Arbeiten mit Status und Termin (z. B. KW 47 – KW 48).": [
    "Ende nuk ka plan. Punimet me status dhe afat (p.sh. KW 47 – KW 48).",
    "Pas encore de planning. Travaux avec état et délai (p. ex. S47 – S48).",
  ],
  Arbeiten: ["Punimet", "Travaux"],
  "z. B. KW 47": ["p.sh. KW 47 (java 47)", "p. ex. S47"],
  "Zeile hinzufügen": ["Shto rresht", "Ajouter une ligne"],
  "{n} Zeile übernommen": ["U mor {n} rresht", "{n} ligne reprise"],
  "{n} Zeilen übernommen": ["U morën {n} rreshta", "{n} lignes reprises"],
  "Alles ist schon im Terminplan.": [
    "Gjithçka është tashmë në plan.",
    "Tout figure déjà au planning.",
  ],

  "{n} offene Aufgabe übernehmen": ["Merr {n} detyrë të hapur", "Reprendre {n} tâche ouverte"],
  "{n} offene Aufgaben übernehmen": ["Merr {n} detyra të hapura", "Reprendre {n} tâches ouvertes"],
  "{n} Aufgabe übernommen": ["U mor {n} detyrë", "{n} tâche reprise"],
  "{n} Aufgaben übernommen": ["U morën {n} detyra", "{n} tâches reprises"],
  "Noch keine Punkte. Offene Punkte des letzten Protokolls kommen automatisch hierher.": [
    "Ende nuk ka pika. Pikat e hapura të procesverbalit të fundit vijnë vetë këtu.",
    "Pas encore de points. Les points ouverts du dernier procès-verbal arrivent ici automatiquement.",
  ],
  "Betrifft (Firma / Person)": [
    "Ka të bëjë me (firma / personi)",
    "Concerne (entreprise / personne)",
  ],
  "Feststellung, Beschluss oder Auftrag": [
    "Konstatim, vendim ose detyrë",
    "Constat, décision ou mandat",
  ],
  Zuständig: ["Përgjegjës", "Responsable"],
  "aus Protokoll Nr. {n}": ["nga procesverbali nr. {n}", "du PV n° {n}"],
  "Punkt hinzufügen": ["Shto pikë", "Ajouter un point"],
  Info: ["Info", "Info"],
  laufend: ["vazhdimisht", "en continu"],
  "bis auf Weiteres": ["deri në njoftim tjetër", "jusqu’à nouvel avis"],

  "Teilnehmer und Verteiler": ["Pjesëmarrësit dhe marrësit", "Participants et diffusion"],
  "Aus Kontakten übernehmen": ["Merr nga kontaktet", "Reprendre des contacts"],
  Funktion: ["Funksioni", "Fonction"],
  Vertreter: ["Përfaqësuesi", "Représentant"],
  Teilnahme: ["Pjesëmarrja", "Présence"],
  anwesend: ["i pranishëm", "présent"],
  entschuldigt: ["i arsyetuar", "excusé"],
  "nur Verteiler": ["vetëm marrës", "diffusion seule"],
  Unternehmer: ["Sipërmarrësi", "Entrepreneur"],
  Bauingenieur: ["Inxhinieri i ndërtimit", "Ingénieur civil"],
  Geometer: ["Gjeometri", "Géomètre"],
  "Person hinzufügen": ["Shto person", "Ajouter une personne"],
  "{n} Person übernommen": ["U mor {n} person", "{n} personne reprise"],
  "{n} Personen übernommen": ["U morën {n} persona", "{n} personnes reprises"],
  "Alle Kontakte sind schon dabei.": [
    "Të gjitha kontaktet janë tashmë aty.",
    "Tous les contacts y figurent déjà.",
  ],

  "Abschluss und Anhang": ["Mbyllja dhe shtojca", "Clôture et annexe"],
  Grundlagen: ["Bazat", "Documents de base"],
  "z. B. Fotos vom 09.11., E-Mail der Gemeinde vom 05.11., Plan Tiefgarage Rev. C": [
    "p.sh. fotot e 09.11., e-mail-i i komunës i 05.11., plani i garazhit rev. C",
    "p. ex. photos du 09.11., e-mail de la commune du 05.11., plan du parking rév. C",
  ],
  "Anhang: Planausschnitte": ["Shtojca: pjesë të planeve", "Annexe : extraits de plans"],
  "Pläne der Baustelle (oben unter „Pläne“) können hier als Anhang ins Protokoll.": [
    "Planet e kantierit (te „Planet“) mund të vijnë këtu si shtojcë e procesverbalit.",
    "Les plans du chantier (sous « Plans ») peuvent être annexés ici au procès-verbal.",
  ],
  Plan: ["Plani", "Plan"],
  Seite: ["Faqja", "Page"],
  "Hinweis, z. B. rot = Bereich mit Arbeitsstopp": [
    "Shënim, p.sh. e kuqe = zona me ndalim pune",
    "Remarque, p. ex. rouge = zone avec arrêt des travaux",
  ],
  "Plan anhängen": ["Bashkëngjit planin", "Annexer un plan"],
} satisfies Texts;
