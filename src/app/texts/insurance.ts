// Social insurances: offices and contracts, their tasks, and what is reported for employees.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Supplies the Albanian and French wording for social insurance: the offices and their contracts,
 * the tasks due there, the cases of employees and the checklists that go with them. Each entry is
 * found by its full German text, and the pair holds Albanian first, French second. The object is
 * flat, so the headings only help the reader and leave no trace in the keys. A text needed under
 * two headings therefore stands once, under one of them.
 */
export default {
  // Kinds of offices
  "Andere Stelle": ["Institucion tjetër", "Autre organisme"],
  "Ausgleichskasse, Akontozahlungen, Lohndeklaration, EO-Anträge": [
    "Arka e kompensimit, parapagimet, deklarimi i pagave, kërkesat EO",
    "Caisse de compensation, acomptes, déclaration des salaires, demandes APG",
  ],
  "Anträge je Mitarbeitenden, Entscheide, Beginn und Ende": [
    "Kërkesat për çdo punonjës, vendimet, fillimi dhe mbarimi",
    "Demandes par collaborateur, décisions, début et fin",
  ],
  "Eintritte, Austritte, Lohn- und Pensumänderungen, Rechnungen": [
    "Fillimet, largimet, ndryshimet e pagës dhe të orarit, faturat",
    "Entrées, sorties, changements de salaire et de taux, factures",
  ],
  "Deckungen, Lohndeklarationen, Prämien, Unfälle": [
    "Mbulimet, deklarimet e pagave, primet, aksidentet",
    "Couvertures, déclarations des salaires, primes, accidents",
  ],
  "Police, Wartefrist, Meldeverfahren, Taggelder": [
    "Polica, koha e pritjes, njoftimi, pagesat ditore",
    "Police, délai d'attente, procédure d'annonce, indemnités journalières",
  ],
  "Bauhauptgewerbe – LMV/GAV, FAR und Branchenfonds": [
    "Ndërtimtaria – LMV/GAV, FAR dhe fondet e degës",
    "Secteur principal de la construction – CN/CCT, RA et fonds de la branche",
  ],
  "Anschlüsse, Meldungen und Zahlungsfristen": [
    "Anëtarësimet, njoftimet dhe afatet e pagesave",
    "Affiliations, annonces et délais de paiement",
  ],
  "Krankenkassen (Einzugsstellen)": [
    "Arkat shëndetësore (mbledhja e kontributeve)",
    "Caisses maladie (organismes de recouvrement)",
  ],
  "Beitragsnachweise und Meldungen": [
    "Vërtetimet e kontributeve dhe njoftimet",
    "Bordereaux de cotisations et déclarations",
  ],
  "Unfallversicherung, Lohnnachweis, Unfallanzeigen": [
    "Sigurimi nga aksidentet, vërtetimi i pagave, njoftimet e aksidenteve",
    "Assurance-accidents, attestation des salaires, déclarations d'accident",
  ],
  "SOKA-BAU": ["SOKA-BAU", "SOKA-BAU"],
  "Urlaubskasse und Zusatzversorgung im Baugewerbe": [
    "Arka e pushimeve dhe pensioni shtesë në ndërtimtari",
    "Caisse de congés et retraite complémentaire du bâtiment",
  ],
  "Betriebliche Altersvorsorge": ["Pensioni i ndërmarrjes", "Prévoyance d'entreprise"],
  "Verträge und Meldungen": ["Kontratat dhe njoftimet", "Contrats et déclarations"],

  // The list
  "Anschlüsse, Verträge, Meldungen und Vorgänge – mit Portal-Link und Erinnerungen.": [
    "Anëtarësimet, kontratat, njoftimet dhe procedurat – me link për portalin dhe përkujtime.",
    "Affiliations, contrats, annonces et dossiers – avec lien vers le portail et rappels.",
  ],
  "Stellen und Verträge": ["Institucionet dhe kontratat", "Organismes et contrats"],
  "Vorgänge der Mitarbeitenden": ["Procedurat e punonjësve", "Dossiers des collaborateurs"],
  "Stelle erfassen": ["Shto institucion", "Saisir un organisme"],
  Erfassen: ["Shto", "Saisir"],
  "Noch keine Stellen erfasst": ["Ende asnjë institucion", "Aucun organisme saisi"],
  "AHV-Ausgleichskasse, Familienzulagen, Pensionskasse, Suva, Krankentaggeld und GAV-Fonds – jeweils mit Anschlussnummer, Kontakt und Portal.":
    [
      "Arka e kompensimit AHV, shtesat familjare, arka e pensionit, Suva, pagesa ditore për sëmundje dhe fondet GAV – secila me numrin e anëtarësimit, kontaktin dhe portalin.",
      "Caisse de compensation AVS, allocations familiales, caisse de pension, Suva, indemnités journalières et fonds CCT – chacun avec numéro d'affiliation, contact et portail.",
    ],
  "Krankenkassen, BG BAU, SOKA-BAU und weitere Stellen – jeweils mit Nummer, Kontakt und Portal.": [
    "Arkat shëndetësore, BG BAU, SOKA-BAU dhe institucione të tjera – secila me numrin, kontaktin dhe portalin.",
    "Caisses maladie, BG BAU, SOKA-BAU et autres organismes – chacun avec numéro, contact et portail.",
  ],
  "Übliche Stellen anlegen": ["Krijo institucionet e zakonshme", "Créer les organismes usuels"],
  "Nr. {n}": ["Nr. {n}", "N° {n}"],
  "verantwortlich: {n}": ["përgjegjës: {n}", "responsable : {n}"],
  "Noch ohne Namen": ["Ende pa emër", "Encore sans nom"],
  "Nichts offen": ["Asgjë e hapur", "Rien en attente"],
  Anwendbar: ["Zbatohet", "Applicable"],
  "Nicht anwendbar": ["Nuk zbatohet", "Non applicable"],
  "Zu bestätigen": ["Për t'u konfirmuar", "À confirmer"],

  // One office
  "Stelle und Vertrag": ["Institucioni dhe kontrata", "Organisme et contrat"],
  "Name der Stelle": ["Emri i institucionit", "Nom de l'organisme"],
  "z. B. Pensionskasse des Kantons": [
    "p.sh. arka e pensionit e kantonit",
    "p. ex. caisse de pension du canton",
  ],
  "z. B. Ausgleichskasse des Kantons": [
    "p.sh. arka e kompensimit e kantonit",
    "p. ex. caisse de compensation du canton",
  ],
  "Anschluss-, Kunden- oder Policennummer": [
    "Numri i anëtarësimit, i klientit ose i policës",
    "Numéro d'affiliation, de client ou de police",
  ],
  "Mitglieds- oder Betriebsnummer": [
    "Numri i anëtarit ose i ndërmarrjes",
    "Numéro de membre ou d'entreprise",
  ],
  "Wartefrist und Deckung": ["Koha e pritjes dhe mbulimi", "Délai d'attente et couverture"],
  Vorsorgeplan: ["Plani i pensionit", "Plan de prévoyance"],
  "Gültig ab": ["E vlefshme nga", "Valable dès le"],
  "Kündigungsfrist bis": ["Mund të prishet deri më", "Résiliable jusqu'au"],
  "Verantwortlich bei uns": ["Përgjegjësi te ne", "Responsable chez nous"],
  "Link zum Portal": ["Linku i portalit", "Lien vers le portail"],
  "Portal öffnen": ["Hap portalin", "Ouvrir le portail"],
  "mySuva öffnen": ["Hap mySuva", "Ouvrir mySuva"],
  "Bitte einen Link mit https:// eintragen.": [
    "Ju lutem shënoni një link me https://.",
    "Veuillez saisir un lien avec https://.",
  ],
  Ansprechperson: ["Personi i kontaktit", "Personne de contact"],
  "Frühere Verträge bleiben mit Beginn und Ende einsehbar.": [
    "Kontratat e mëparshme mbeten të dukshme me fillimin dhe mbarimin.",
    "Les contrats précédents restent consultables avec leur début et leur fin.",
  ],
  "Rechnungen und Abrechnungen": ["Faturat dhe llogaritjet", "Factures et décomptes"],
  "Meldungen und Versandbestätigungen": [
    "Njoftimet dhe vërtetimet e dërgimit",
    "Annonces et confirmations d'envoi",
  ],
  "Stelle löschen?": ["Të fshihet institucioni?", "Supprimer l'organisme ?"],
  "„{n}“ mit Aufgaben und Dokumenten wird gelöscht.": [
    "„{n}“ me detyrat dhe dokumentet do të fshihet.",
    "« {n} » sera supprimé avec ses tâches et ses documents.",
  ],

  // Tasks
  "Bestätigung ausstehend": ["Në pritje të konfirmimit", "Confirmation en attente"],
  "z. B. Akontozahlung, jährliche Lohndeklaration, Prämienrechnung, Abrechnung – mit Frist und verantwortlicher Person.":
    [
      "p.sh. parapagim, deklarimi vjetor i pagave, fatura e primit, llogaritja – me afat dhe person përgjegjës.",
      "p. ex. acompte, déclaration annuelle des salaires, facture de primes, décompte – avec délai et personne responsable.",
    ],
  "Bitte die Aufgabe benennen.": ["Ju lutem emërtoni detyrën.", "Veuillez nommer la tâche."],
  Akontozahlung: ["Parapagim", "Acompte"],
  "Jährliche Lohndeklaration": ["Deklarimi vjetor i pagave", "Déclaration annuelle des salaires"],
  Schlussabrechnung: ["Llogaritja përfundimtare", "Décompte final"],
  "EO-Antrag": ["Kërkesë EO", "Demande APG"],
  Lohndeklaration: ["Deklarimi i pagave", "Déclaration des salaires"],
  Prämienrechnung: ["Fatura e primit", "Facture de primes"],
  "Unfall melden": ["Njofto aksidentin", "Annoncer l'accident"],
  "Eintritt melden": ["Njofto fillimin", "Annoncer l'entrée"],
  "Austritt melden": ["Njofto largimin", "Annoncer la sortie"],
  "Lohnänderung melden": ["Njofto ndryshimin e pagës", "Annoncer le changement de salaire"],
  "Rechnung prüfen": ["Kontrollo faturën", "Vérifier la facture"],
  "Antrag Familienzulagen": ["Kërkesë për shtesa familjare", "Demande d'allocations familiales"],
  "Unterlagen nachreichen": ["Dorëzo dokumentet që mungojnë", "Remettre les documents manquants"],
  "Krankheit melden": ["Njofto sëmundjen", "Annoncer la maladie"],
  "Taggeldabrechnung prüfen": [
    "Kontrollo llogaritjen e pagesave ditore",
    "Vérifier le décompte d'indemnités journalières",
  ],
  Stelle: ["Institucioni", "Organisme"],
  "Stelle / Mitarbeiter": ["Institucioni / punonjësi", "Organisme / collaborateur"],
  "Alle Stellen": ["Të gjitha institucionet", "Tous les organismes"],
  "Alle Mitarbeitenden": ["Të gjithë punonjësit", "Tous les collaborateurs"],
  "Nichts zu bearbeiten": ["Asgjë për t'u kryer", "Rien à traiter"],
  "Aufgaben entstehen bei den Stellen (z. B. Lohndeklaration) und bei Vorgängen der Mitarbeitenden.":
    [
      "Detyrat krijohen te institucionet (p.sh. deklarimi i pagave) dhe te procedurat e punonjësve.",
      "Les tâches naissent auprès des organismes (p. ex. déclaration des salaires) et des dossiers des collaborateurs.",
    ],

  // Cases of employees
  Vorgänge: ["Procedurat", "Dossiers"],
  "Änderung von Lohn oder Beschäftigungsgrad": [
    "Ndryshim i pagës ose i shkallës së punësimit",
    "Changement de salaire ou de taux d'occupation",
  ],
  Änderung: ["Ndryshim", "Changement"],
  "Arbeitsunfall – BG": ["Aksident në punë – BG", "Accident du travail – BG"],
  Arbeitsunfall: ["Aksident në punë", "Accident du travail"],
  "Unfall – Suva": ["Aksident – Suva", "Accident – Suva"],
  Krankheit: ["Sëmundje", "Maladie"],
  "Krankheit – KTG": ["Sëmundje – KTG", "Maladie – IJM"],
  "{n} Punkt offen": ["{n} pikë e hapur", "{n} point en attente"],
  "{n} Punkte offen": ["{n} pika të hapura", "{n} points en attente"],
  "Schaden-Nr. {r}": ["Nr. i dëmit {r}", "N° de sinistre {r}"],
  "erwartet {a}": ["pritet {a}", "attendu {a}"],
  "erhalten {a}": ["marrë {a}", "reçu {a}"],
  "Beim Eintritt zeigt Pelmor eine Checkliste der Anschlüsse und Meldungen; bei Änderungen, Austritt, Unfall und Krankheit ebenso.":
    [
      "Në fillim të punës Pelmor tregon një listë kontrolli të anëtarësimeve dhe njoftimeve; po ashtu te ndryshimet, largimi, aksidenti dhe sëmundja.",
      "À l'entrée, Pelmor affiche une liste de contrôle des affiliations et annonces ; de même pour les changements, la sortie, l'accident et la maladie.",
    ],
  "Noch keine Vorgänge": ["Ende asnjë procedurë", "Aucun dossier"],
  "Eintritt, Änderung, Austritt, Unfall oder Krankheit erfassen Sie im Mitarbeiterdossier unter „Vorgänge“.":
    [
      "Fillimin, ndryshimin, largimin, aksidentin ose sëmundjen i shënoni te dosja e punonjësit nën „Procedurat“.",
      "L'entrée, le changement, la sortie, l'accident ou la maladie se saisissent dans le dossier du collaborateur sous « Dossiers ».",
    ],
  "Datum des Inkrafttretens": ["Data e hyrjes në fuqi", "Date d'entrée en vigueur"],
  Unfalldatum: ["Data e aksidentit", "Date de l'accident"],
  "Beginn der Abwesenheit": ["Fillimi i mungesës", "Début de l'absence"],
  Schadennummer: ["Numri i dëmit", "Numéro de sinistre"],
  "Wartefrist (Tage)": ["Koha e pritjes (ditë)", "Délai d'attente (jours)"],
  Meldedatum: ["Data e njoftimit", "Date d'annonce"],
  "Erwartete Taggelder": ["Pagesat ditore të pritura", "Indemnités attendues"],
  "Erhaltene Taggelder": ["Pagesat ditore të marra", "Indemnités reçues"],
  "Entschädigte Zeiträume": ["Periudhat e kompensuara", "Périodes indemnisées"],
  "z. B. 03.11.–30.11.2026": ["p.sh. 03.11.–30.11.2026", "p. ex. 03.11.–30.11.2026"],
  "Fehlende Unterlagen": ["Dokumentet që mungojnë", "Documents manquants"],
  "Abrechnung an die Buchhaltung übermittelt": [
    "Llogaritja iu dërgua kontabilitetit",
    "Décompte transmis à la comptabilité",
  ],
  Checkliste: ["Lista e kontrollit", "Liste de contrôle"],
  "Weiterer Punkt …": ["Pikë tjetër …", "Autre point …"],
  "Arztzeugnisse legen Sie im Dossier unter „Arztzeugnisse“ ab – nur für berechtigte Personen sichtbar.":
    [
      "Vërtetimet mjekësore ruhen te dosja nën „Vërtetime mjekësore“ – të dukshme vetëm për persona të autorizuar.",
      "Les certificats médicaux se classent dans le dossier sous « Certificats médicaux » – visibles uniquement par les personnes autorisées.",
    ],
  "Vorgang löschen?": ["Të fshihet procedura?", "Supprimer le dossier ?"],
  "Gespeichert.": ["U ruajt.", "Enregistré."],

  // Checklists of Swiss firms
  "Anmeldung bei der Ausgleichskasse (AHV)": [
    "Regjistrimi te arka e kompensimit (AHV)",
    "Annonce à la caisse de compensation (AVS)",
  ],
  "BVG-Eintritt melden (wenn der Lohn über der Eintrittsschwelle liegt)": [
    "Njofto hyrjen në BVG (kur paga është mbi pragun e hyrjes)",
    "Annoncer l'entrée LPP (si le salaire dépasse le seuil d'entrée)",
  ],
  "UVG/Suva: Mitarbeiter in der Lohnsumme berücksichtigen": [
    "UVG/Suva: përfshi punonjësin në shumën e pagave",
    "LAA/Suva : inclure le collaborateur dans la masse salariale",
  ],
  "KTG-Versicherung: Aufnahme prüfen": [
    "Sigurimi KTG: kontrollo pranimin",
    "Assurance IJM : vérifier l'admission",
  ],
  "Familienzulagen beantragen (falls Kinder)": [
    "Kërko shtesat familjare (nëse ka fëmijë)",
    "Demander les allocations familiales (si enfants)",
  ],
  "Quellensteuer prüfen (Ausweis B, L, G)": [
    "Kontrollo tatimin në burim (leja B, L, G)",
    "Vérifier l'impôt à la source (permis B, L, G)",
  ],
  "LMV/GAV/FAR: Unterstellung prüfen und melden": [
    "LMV/GAV/FAR: kontrollo dhe njofto nënshtrimin",
    "CN/CCT/RA : vérifier et annoncer l'assujettissement",
  ],
  "Arbeitsvertrag im Dossier ablegen": [
    "Ruaj kontratën e punës te dosja",
    "Classer le contrat de travail dans le dossier",
  ],
  "Datum des Inkrafttretens festhalten": [
    "Shëno datën e hyrjes në fuqi",
    "Noter la date d'entrée en vigueur",
  ],
  "Ausgleichskasse informieren (Lohn)": [
    "Informo arkën e kompensimit (paga)",
    "Informer la caisse de compensation (salaire)",
  ],
  "BVG informieren (Lohn / Beschäftigungsgrad)": [
    "Informo BVG (paga / shkalla e punësimit)",
    "Informer la LPP (salaire / taux d'occupation)",
  ],
  "KTG informieren": ["Informo KTG", "Informer l'IJM"],
  "Suva: in der nächsten Lohndeklaration berücksichtigen": [
    "Suva: përfshi në deklarimin e ardhshëm të pagave",
    "Suva : inclure dans la prochaine déclaration des salaires",
  ],
  "Austritt an die Ausgleichskasse melden": [
    "Njofto largimin te arka e kompensimit",
    "Annoncer la sortie à la caisse de compensation",
  ],
  "BVG-Austritt melden (Freizügigkeitsleistung)": [
    "Njofto daljen nga BVG (shuma e lirë e pensionit)",
    "Annoncer la sortie LPP (prestation de libre passage)",
  ],
  "KTG und UVG: Nachdeckung mitteilen": [
    "KTG dhe UVG: njofto mbulimin pas largimit",
    "IJM et LAA : communiquer la couverture prolongée",
  ],
  "Familienzulagen beenden": ["Mbyll shtesat familjare", "Mettre fin aux allocations familiales"],
  "Arbeitszeugnis erstellen": ["Harto dëshminë e punës", "Établir le certificat de travail"],
  "Kleidung, Schlüssel und Fahrzeuge zurücknehmen": [
    "Merr mbrapsht veshjen, çelësat dhe automjetet",
    "Reprendre vêtements, clés et véhicules",
  ],
  "Unfall bei der Suva melden (mySuva)": [
    "Njofto aksidentin te Suva (mySuva)",
    "Annoncer l'accident à la Suva (mySuva)",
  ],
  "Schadennummer erfassen": ["Shëno numrin e dëmit", "Saisir le numéro de sinistre"],
  "Arztzeugnisse sammeln": ["Mblidh vërtetimet mjekësore", "Rassembler les certificats médicaux"],
  "Taggelder verfolgen und der Buchhaltung übermitteln": [
    "Ndiq pagesat ditore dhe dërgoja kontabilitetit",
    "Suivre les indemnités journalières et les transmettre à la comptabilité",
  ],
  "Arztzeugnis erhalten": ["Vërtetimi mjekësor u mor", "Certificat médical reçu"],
  "Wartefrist prüfen": ["Kontrollo kohën e pritjes", "Vérifier le délai d'attente"],
  "Krankheit dem KTG-Versicherer melden": [
    "Njofto sëmundjen te siguruesi KTG",
    "Annoncer la maladie à l'assureur IJM",
  ],

  // Checklists of all other firms
  "Anmeldung bei der Krankenkasse (DEÜV)": [
    "Regjistrimi te arka shëndetësore (DEÜV)",
    "Déclaration à la caisse maladie (DEÜV)",
  ],
  "Sofortmeldung an die Rentenversicherung (Baugewerbe)": [
    "Njoftim i menjëhershëm te sigurimi i pensionit (ndërtimtaria)",
    "Déclaration immédiate à l'assurance vieillesse (bâtiment)",
  ],
  "SOKA-BAU: Arbeitnehmer melden": [
    "SOKA-BAU: regjistro punonjësin",
    "SOKA-BAU : déclarer le salarié",
  ],
  "Steuer-ID / ELStAM abrufen": [
    "Merr numrin tatimor / ELStAM",
    "Demander le numéro fiscal / ELStAM",
  ],
  "Lohnbüro / Steuerberater informieren": [
    "Informo zyrën e pagave / këshilltarin tatimor",
    "Informer le bureau des salaires / la fiduciaire",
  ],
  "Krankenkasse informieren (bei Wechsel der Beschäftigungsart)": [
    "Informo arkën shëndetësore (kur ndryshon lloji i punësimit)",
    "Informer la caisse maladie (en cas de changement du type d'emploi)",
  ],
  "Abmeldung bei der Krankenkasse": [
    "Çregjistrimi te arka shëndetësore",
    "Annoncer la sortie à la caisse maladie",
  ],
  "SOKA-BAU: Austritt melden": ["SOKA-BAU: njofto largimin", "SOKA-BAU : déclarer la sortie"],
  "Unfallanzeige an die BG BAU (bei mehr als 3 Tagen Arbeitsunfähigkeit)": [
    "Njoftimi i aksidentit te BG BAU (mbi 3 ditë paaftësi për punë)",
    "Déclaration d'accident à la BG BAU (plus de 3 jours d'incapacité de travail)",
  ],
  "Aktenzeichen erfassen": ["Shëno numrin e dosjes", "Saisir le numéro de dossier"],
  "Arbeitsunfähigkeitsbescheinigungen sammeln": [
    "Mblidh vërtetimet e paaftësisë për punë",
    "Rassembler les certificats d'incapacité de travail",
  ],
  "Arbeitsunfähigkeitsbescheinigung (eAU) abrufen": [
    "Merr vërtetimin e paaftësisë për punë (eAU)",
    "Demander le certificat d'incapacité de travail (eAU)",
  ],
  "Entgeltfortzahlung (6 Wochen) beachten": [
    "Kujdes vazhdimin e pagës (6 javë)",
    "Respecter le maintien du salaire (6 semaines)",
  ],
  "Krankengeld: Krankenkasse informieren": [
    "Pagesa për sëmundje: informo arkën shëndetësore",
    "Indemnités maladie : informer la caisse maladie",
  ],
} satisfies Texts;
