// The dossier of an employee: its papers, health insurance, bank and photo.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Contains the Albanian and French texts for an employee's dossier, covering papers, health
 * insurance, bank, clothing sizes and photo. Some things have two German keys, one in Swiss and
 * one in German usage: "Führerausweis" and "Führerschein" share identical translations, while
 * "Lohnausweise und Steuerunterlagen" and "Lohnsteuerbescheinigungen und Steuerunterlagen" are
 * translated differently. Such pairs are not duplicates, and removing one leaves its wording
 * without a translation. Abbreviations follow the language where an official form exists, so BAG
 * becomes OFSP and KTG becomes IJM in French, while Albanian keeps the German letters. Rules
 * quoted in the text, such as the 12 months for exchanging a foreign licence, are plain wording
 * and occur in the key and both translations.
 */
export default {
  "Mitarbeiter nicht gefunden": ["Punonjësi nuk u gjet", "Collaborateur introuvable"],
  "Zur Liste": ["Te lista", "Vers la liste"],
  "Foto aufnehmen oder ersetzen": ["Bëj ose zëvendëso foton", "Prendre ou remplacer la photo"],
  Führerausweis: ["Patentë shoferi", "Permis de conduire"],
  Führerschein: ["Patentë shoferi", "Permis de conduire"],
  "Krankenkasse & Bank": ["Arka shëndetësore & banka", "Caisse maladie & banque"],
  "Fahr- und Bedienberechtigungen": [
    "Lejet për ngarje dhe përdorim makinash",
    "Autorisations de conduite et d'utilisation",
  ],
  "Vorgänge Sozialversicherung": [
    "Procedurat e sigurimeve sociale",
    "Dossiers d'assurances sociales",
  ],

  // Papers
  Arbeitsvertrag: ["Kontrata e punës", "Contrat de travail"],
  "Aktueller Vertrag; frühere Verträge bleiben als Versionen erhalten.": [
    "Kontrata aktuale; kontratat e mëparshme ruhen si versione.",
    "Contrat actuel ; les contrats précédents restent conservés comme versions.",
  ],
  Betreibungsregisterauszug: [
    "Ekstrakt nga regjistri i borxheve",
    "Extrait du registre des poursuites",
  ],
  "Mit Datum des Auszugs – bei Bedarf ein Ablaufdatum für den nächsten Auszug.": [
    "Me datën e ekstraktit – sipas nevojës një datë skadimi për ekstraktin e ardhshëm.",
    "Avec la date de l'extrait – au besoin une échéance pour le prochain extrait.",
  ],
  Geburtsurkunden: ["Certifikatat e lindjes", "Actes de naissance"],
  "Eigene oder jene der Kinder (z. B. für Familienzulagen).": [
    "E vet ose e fëmijëve (p.sh. për shtesat familjare).",
    "Le sien ou ceux des enfants (p. ex. pour les allocations familiales).",
  ],
  "Heiratsurkunden und Scheidungsbescheinigungen": [
    "Certifikatat e martesës dhe të divorcit",
    "Actes de mariage et attestations de divorce",
  ],
  "Für Zivilstand, Quellensteuer und Familienzulagen.": [
    "Për gjendjen civile, tatimin në burim dhe shtesat familjare.",
    "Pour l'état civil, l'impôt à la source et les allocations familiales.",
  ],
  Ausbildungsnachweise: ["Dëshmitë e shkollimit", "Justificatifs de formation"],
  "Lehrabschluss, Diplome, Zeugnisse und Kursbestätigungen.": [
    "Diploma e zanatit, diploma, dëftesa dhe vërtetime kursesh.",
    "CFC, diplômes, certificats et attestations de cours.",
  ],
  "Aufenthalts-/Arbeitsbewilligung und Identitätskarte": [
    "Leja e qëndrimit/punës dhe letërnjoftimi",
    "Permis de séjour/travail et carte d'identité",
  ],
  "Aufenthaltstitel und Ausweis": [
    "Leja e qëndrimit dhe dokumenti i identitetit",
    "Titre de séjour et pièce d'identité",
  ],
  "Beide Dokumente ablegen; befristete mit Ablaufdatum – Pelmor erinnert vor der Verlängerung.": [
    "Ruani të dy dokumentet; ato me afat me datën e skadimit – Pelmor ju kujton para vazhdimit.",
    "Classer les deux documents ; ceux à durée limitée avec leur échéance – Pelmor rappelle le renouvellement.",
  ],
  "Mit Kategorien und Ablaufdatum.": [
    "Me kategori dhe datë skadimi.",
    "Avec les catégories et l'échéance.",
  ],
  "Ausweise und Berechtigungen": ["Dëshmi dhe autorizime", "Certificats et autorisations"],
  "z. B. Kran, Stapler, Hebebühne, SUVA-Kurse – mit Ablaufdatum. Bei den Fahrzeugen wird darauf verwiesen.":
    [
      "p.sh. vinç, pirunier, platformë ngritëse, kurse SUVA – me datë skadimi. Te automjetet u referohemi atyre.",
      "p. ex. grue, chariot élévateur, nacelle, cours SUVA – avec échéance. Les véhicules y renvoient.",
    ],
  "Arztzeugnisse (KTG)": ["Vërtetime mjekësore (KTG)", "Certificats médicaux (IJM)"],
  Arbeitsunfähigkeitsbescheinigungen: [
    "Vërtetime të paaftësisë për punë",
    "Certificats d'incapacité de travail",
  ],
  "Medizinische Unterlagen – nur für berechtigte Personen.": [
    "Dokumente mjekësore – vetëm për persona të autorizuar.",
    "Documents médicaux – réservés aux personnes autorisées.",
  ],
  Suva: ["Suva", "Suva"],
  "Schreiben und weitere Unterlagen der Suva.": [
    "Shkresa dhe dokumente të tjera të Suva-s.",
    "Courriers et autres documents de la Suva.",
  ],
  "Versicherungspolicen und Versicherungsbestätigungen.": [
    "Polica dhe vërtetime sigurimi.",
    "Polices et attestations d'assurance.",
  ],
  "Unfall- und Krankheitsmeldungen": [
    "Njoftime aksidentesh dhe sëmundjesh",
    "Déclarations d'accident et de maladie",
  ],
  "Bereits eingereichte Meldungen – schnell wiederfinden.": [
    "Njoftimet e dorëzuara – të gjetura shpejt.",
    "Déclarations déjà envoyées – vite retrouvées.",
  ],
  Lohnabrechnungen: ["Llogaritjet e pagës", "Décomptes de salaire"],
  "Monatliche Abrechnungen – nach Jahr gefiltert.": [
    "Llogaritje mujore – të filtruara sipas vitit.",
    "Décomptes mensuels – filtrés par année.",
  ],
  "Lohnausweise und Steuerunterlagen": [
    "Vërtetimet e pagës dhe dokumentet tatimore",
    "Certificats de salaire et documents fiscaux",
  ],
  "Lohnsteuerbescheinigungen und Steuerunterlagen": [
    "Vërtetimet e tatimit mbi pagën dhe dokumentet tatimore",
    "Attestations d'impôt sur le salaire et documents fiscaux",
  ],
  "Mehrere Dateien pro Jahr, z. B. der jährliche Lohnausweis und ein Steuerformular.": [
    "Disa skedarë në vit, p.sh. vërtetimi vjetor i pagës dhe një formular tatimor.",
    "Plusieurs fichiers par année, p. ex. le certificat de salaire annuel et un formulaire fiscal.",
  ],
  Kategorien: ["Kategoritë", "Catégories"],
  "Anerkennung in der Schweiz": ["Njohja në Zvicër", "Reconnaissance en Suisse"],
  "Ausländische Führerausweise müssen in der Regel innerhalb von 12 Monaten nach der Wohnsitznahme beim kantonalen Strassenverkehrsamt umgetauscht werden. Das Umtauschgesuch als Dokument hier ablegen.":
    [
      "Patentat e huaja duhet zakonisht të këmbehen brenda 12 muajve pas vendosjes te zyra kantonale e trafikut. Ruani këtu kërkesën për këmbim si dokument.",
      "Les permis de conduire étrangers doivent en règle générale être échangés auprès du service cantonal des automobiles dans les 12 mois suivant la prise de domicile. Classer ici la demande d'échange.",
    ],

  // Health insurance and bank
  "Erste Buchstaben eingeben, z. B. sw …": [
    "Shkruani shkronjat e para, p.sh. sw …",
    "Saisir les premières lettres, p. ex. sw …",
  ],
  "BAG-Nr.": ["Nr. BAG", "N° OFSP"],
  Gruppe: ["Grupi", "Groupe"],
  Tätigkeitsbereich: ["Zona e veprimtarisë", "Rayon d'activité"],
  "Verzeichnis der zugelassenen Krankenversicherer des BAG, Stand {d}. Gespeichert wird die BAG-Nummer – so werden Kassen derselben Gruppe (z. B. Avenir, Mutuel, Philos) nicht verwechselt.":
    [
      "Lista e siguruesve shëndetësorë të lejuar nga BAG, gjendja {d}. Ruhet numri BAG – kështu nuk ngatërrohen arkat e të njëjtit grup (p.sh. Avenir, Mutuel, Philos).",
      "Liste des assureurs-maladie autorisés de l'OFSP, état au {d}. Le numéro OFSP est enregistré – ainsi les caisses d'un même groupe (p. ex. Avenir, Mutuel, Philos) ne sont pas confondues.",
    ],
  Versichertennummer: ["Numri i të siguruarit", "Numéro d'assuré"],
  "Keine Kasse gefunden.": ["Nuk u gjet asnjë arkë.", "Aucune caisse trouvée."],
  "Grössen für Kleidung": ["Madhësitë e veshjes", "Tailles des vêtements"],
  Kleidergrösse: ["Madhësia e veshjes", "Taille des vêtements"],
  Schuhgrösse: ["Numri i këpucëve", "Pointure"],
  "Werden bei neuen Anträgen für Kleidung vorgeschlagen.": [
    "Propozohen te kërkesat e reja për veshje.",
    "Proposées pour les nouvelles demandes de vêtements.",
  ],

  // The photo
  Profilfoto: ["Fotoja e profilit", "Photo de profil"],
  Kamera: ["Kamera", "Caméra"],
  "Datei wählen": ["Zgjidh skedarin", "Choisir un fichier"],
  "Foto aufnehmen": ["Bëj foton", "Prendre la photo"],
  "Keine Kamera gefunden oder Zugriff verweigert. Bitte ein Foto als Datei wählen.": [
    "Nuk u gjet kamerë ose qasja u refuzua. Ju lutem zgjidhni një foto si skedar.",
    "Aucune caméra trouvée ou accès refusé. Veuillez choisir une photo comme fichier.",
  ],
  "Foto gespeichert.": ["Fotoja u ruajt.", "Photo enregistrée."],
} satisfies Texts;
