// The page of the settings, and what is set there about the program itself: assistant, language, look, version.

import type { Texts } from "../../core/base/i18n.ts";

export default {
  "Dokumente & Nummern": ["Dokumentet & numrat", "Documents & numéros"],
  "Fahrzeuge & Kosten": ["Automjetet & kostot", "Véhicules & coûts"],
  "Personal & Lohn": ["Personeli & paga", "Personnel & salaires"],
  Firmen: ["Firmat", "Entreprises"],
  "KI-Assistent": ["Asistenti AI", "Assistant IA"],
  "Sprache & Darstellung": ["Gjuha & pamja", "Langue & affichage"],
  "Änderungen werden automatisch gespeichert.": [
    "Ndryshimet ruhen vetvetiu.",
    "Les modifications sont enregistrées automatiquement.",
  ],
  "Pflichtangaben für Rechnungen fehlen": [
    "Mungojnë të dhëna të detyrueshme për faturat",
    "Il manque des mentions obligatoires pour les factures",
  ],
  "Angaben fehlen": ["Mungojnë të dhëna", "Données manquantes"],
  "Diese Einstellungen kann nur ein Administrator ändern.": [
    "Këto cilësime mund t’i ndryshojë vetëm një administrator.",
    "Seul un administrateur peut modifier ces paramètres.",
  ],
  "Ihr eigenes Postfach: Kunden sehen Ihre Adresse als Absender, Antworten kommen bei Ihnen an.": [
    "Kutia juaj postare: klientët shohin adresën tuaj si dërgues, përgjigjet vijnë te ju.",
    "Votre propre boîte : les clients voient votre adresse comme expéditeur, les réponses vous parviennent.",
  ],

  "Die Schnittstelle für KI-Assistenten gibt es nur im Windows-Programm von Pelmor.": [
    "Ndërfaqja për asistentë AI ekziston vetëm në programin Pelmor për Windows.",
    "L’interface pour les assistants IA n’existe que dans le programme Windows de Pelmor.",
  ],
  "Erlaubt einem KI-Assistenten auf diesem Computer, Kunden und Leistungen zu suchen, offene Rechnungen zu nennen und Angebotsentwürfe anzulegen. Er kann nichts versenden, nichts löschen und keine Rechnung abschließen.":
    [
      "I lejon një asistenti AI në këtë kompjuter të kërkojë klientë dhe shërbime, të tregojë faturat e papaguara dhe të krijojë drafte ofertash. Ai nuk mund të dërgojë asgjë, të fshijë asgjë dhe as të mbyllë ndonjë faturë.",
      "Permet à un assistant IA de cet ordinateur de chercher des clients et des prestations, d’indiquer les factures ouvertes et de créer des projets d’offre. Il ne peut rien envoyer, rien supprimer et ne peut clôturer aucune facture.",
    ],
  "Nur auf diesem Computer erreichbar (127.0.0.1), geschützt mit einem geheimen Schlüssel.": [
    "E arritshme vetëm në këtë kompjuter (127.0.0.1), e mbrojtur me një çelës sekret.",
    "Accessible uniquement sur cet ordinateur (127.0.0.1), protégée par une clé secrète.",
  ],
  "Ausgeschaltet. Es ist keine Verbindung von außen möglich.": [
    "E fikur. Nuk është e mundur asnjë lidhje nga jashtë.",
    "Désactivée. Aucune connexion de l’extérieur n’est possible.",
  ],
  "nicht gestartet": ["nuk ka nisur", "non démarrée"],
  "Für Claude Code / Tobrin (MCP-Server):": [
    "Për Claude Code / Tobrin (server MCP):",
    "Pour Claude Code / Tobrin (serveur MCP) :",
  ],
  "Diesen Text fügen Sie in die Einstellungen des Assistenten für MCP-Server ein. Claude Code liest ihn aus der Datei .mcp.json in dem Ordner, in dem Sie es starten. Starten Sie den Assistenten danach neu.":
    [
      "Këtë tekst e ngjitni te cilësimet e asistentit për serverët MCP. Claude Code e lexon nga skedari .mcp.json në dosjen ku e nisni. Pastaj rinisni asistentin.",
      "Collez ce texte dans les réglages de l’assistant pour les serveurs MCP. Claude Code le lit dans le fichier .mcp.json du dossier où vous le lancez. Redémarrez ensuite l’assistant.",
    ],
  "Neuer Schlüssel erzeugt. Der Assistent liest ihn automatisch aus der Zugangsdatei.": [
    "U krijua çelës i ri. Asistenti e lexon vetë nga skedari i qasjes.",
    "Nouvelle clé générée. L’assistant la lit automatiquement dans le fichier d’accès.",
  ],

  "Im albanischen Modus stehen wichtige deutsche Fachbegriffe klein darunter (z. B. „Faturat – Rechnungen“).":
    [
      "Në shqip, termat e rëndësishëm gjermanë dalin të vegjël poshtë (p.sh. „Faturat – Rechnungen“).",
      "En albanais, les termes allemands importants figurent en petit en dessous (p. ex. « Faturat – Rechnungen »).",
    ],
  "Angebote, Rechnungen und Mahnungen werden in der Sprache des Kunden erstellt (Deutsch oder Französisch).":
    [
      "Ofertat, faturat dhe kujtesat krijohen në gjuhën e klientit (gjermanisht ose frëngjisht).",
      "Les offres, factures et rappels sont créés dans la langue du client (allemand ou français).",
    ],
  Design: ["Pamja", "Apparence"],
  Hell: ["E çelët", "Clair"],
  Dunkel: ["E errët", "Sombre"],
  "Wie Windows": ["Si Windows", "Comme Windows"],

  "Version {v}": ["Versioni {v}", "Version {v}"],
  "Angebote, Rechnungen und E-Rechnungen": [
    "Oferta, fatura dhe e-fatura",
    "Offres, factures et factures électroniques",
  ],
  Funktionen: ["Funksionet", "Fonctions"],
  "Angebote, Auftragsbestätigungen, Rechnungen, Stornorechnungen": [
    "Oferta, konfirmime porosie, fatura, fatura anulimi",
    "Offres, confirmations de commande, factures, factures d’annulation",
  ],
  "E-Rechnung: ZUGFeRD-PDF (EN 16931) und XRechnung 3.0": [
    "E-faturë: PDF ZUGFeRD (EN 16931) dhe XRechnung 3.0",
    "Facture électronique : PDF ZUGFeRD (EN 16931) et XRechnung 3.0",
  ],
  "GoBD: versiegelte Rechnungen und Jahresarchiv": [
    "GoBD: fatura të vulosura dhe arkivi vjetor",
    "GoBD : factures scellées et archives annuelles",
  ],
  "Zahlungen, Zahlungserinnerungen und Mahnungen": [
    "Pagesa, kujtesa pagese dhe paralajmërime",
    "Paiements, rappels de paiement et relances",
  ],
  "PDF/A nach DIN 5008 mit GiroCode, Drucken, E-Mail": [
    "PDF/A sipas DIN 5008 me GiroCode, printim, e-mail",
    "PDF/A selon DIN 5008 avec GiroCode, impression, e-mail",
  ],
  "§ 35a-Ausweis und Pflichtangaben nach § 14 UStG": [
    "Shënimi § 35a dhe të dhënat e detyrueshme sipas § 14 UStG",
    "Mention § 35a et indications obligatoires selon § 14 UStG",
  ],
  "Mehrere Firmen und eine Demo-Firma": [
    "Disa firma dhe një firmë demo",
    "Plusieurs entreprises et une entreprise démo",
  ],
  "Verschlüsselte Speicherung, Benutzer mit Passwort/PIN": [
    "Ruajtje e enkriptuar, përdorues me fjalëkalim/PIN",
    "Enregistrement chiffré, utilisateurs avec mot de passe ou PIN",
  ],
  "Pelmor Cloud: verschlüsselte Sicherung": [
    "Pelmor Cloud: kopje rezervë e enkriptuar",
    "Pelmor Cloud : sauvegarde chiffrée",
  ],
  "Mitarbeiter: Stunden, Brutto, Netto, Lohnkosten": [
    "Punonjës: orë, bruto, neto, kostoja e pagës",
    "Collaborateurs : heures, brut, net, coûts salariaux",
  ],
  "Fahrt- und Auftragskosten nach Entfernung": [
    "Kostot e udhëtimit dhe të punës sipas largësisë",
    "Frais de trajet et de mandat selon la distance",
  ],
  Technik: ["Teknika", "Technique"],
  "Amtlicher Programmablaufplan 2026 (BMF)": [
    "Programi zyrtar i llogaritjes 2026 (BMF)",
    "Schéma de calcul officiel 2026 (BMF)",
  ],
  Stand: ["Data", "État au"],
  "Schrift der PDF-Dateien: Liberation Sans (GPL 2 mit Ausnahme für Dokumente).": [
    "Shkronjat e skedarëve PDF: Liberation Sans (GPL 2 me përjashtim për dokumente).",
    "Police des fichiers PDF : Liberation Sans (GPL 2 avec exception pour les documents).",
  ],
  "Anzeige von Plänen: PDF.js (Apache License 2.0).": [
    "Shfaqja e planeve: PDF.js (Apache License 2.0).",
    "Affichage des plans : PDF.js (Apache License 2.0).",
  ],
  "Koordinaten der Postleitzahlen: öffentliches Ortsverzeichnis (CC BY 4.0). Entfernungen sind geschätzt (Luftlinie × Straßenfaktor).":
    [
      "Koordinatat e kodeve postare: regjistër publik i vendeve (CC BY 4.0). Largësitë janë të përafërta (vijë ajrore × faktori i rrugës).",
      "Coordonnées des NPA : répertoire public des localités (CC BY 4.0). Les distances sont estimées (vol d’oiseau × facteur routier).",
    ],
} satisfies Texts;
