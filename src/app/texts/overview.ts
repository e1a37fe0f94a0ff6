// The start page.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Translates the start page's German texts into Albanian and French, in that order: greetings,
 * dates, key figures, follow-ups, banner photo, site work and weather. The date is a pattern of
 * its own, so each language sets its punctuation: "Montag, 3. Mai 2021" loses the dot after the
 * day, and French also drops the comma. Weekday names are lower case in both translations because
 * they are inserted into such text. The short month names stand together except Mai, which is
 * further down. The 14 days until an offer reappears are fixed words in two entries, so another
 * interval needs both keys and their translations changed.
 */
export default {
  "Guten Morgen": ["Mirëmëngjes", "Bonjour"],
  "Guten Tag": ["Mirëdita", "Bonjour"],
  "Guten Abend": ["Mirëmbrëma", "Bonsoir"],
  "{w}, {d}. {m} {y}": ["{w}, {d} {m} {y}", "{w} {d} {m} {y}"],
  Montag: ["e hënë", "lundi"],
  Dienstag: ["e martë", "mardi"],
  Mittwoch: ["e mërkurë", "mercredi"],
  Donnerstag: ["e enjte", "jeudi"],
  Freitag: ["e premte", "vendredi"],
  Samstag: ["e shtunë", "samedi"],
  Sonntag: ["e diel", "dimanche"],
  "{n} Termin heute": ["{n} termin sot", "{n} rendez-vous aujourd’hui"],
  "{n} Termine heute": ["{n} termine sot", "{n} rendez-vous aujourd’hui"],

  netto: ["neto", "hors TVA"],
  "Erste Schritte": ["Hapat e parë", "Premiers pas"],
  "{a} von {b} erledigt": ["{a} nga {b} të kryera", "{a} sur {b} terminés"],
  "Steuernummer und Bankverbindung eintragen": [
    "Shënoni numrin tatimor dhe llogarinë bankare",
    "Saisir le numéro fiscal et les coordonnées bancaires",
  ],
  "Ersten Kunden anlegen": ["Krijoni klientin e parë", "Créer le premier client"],
  "Leistungen und Preise prüfen": [
    "Kontrolloni shërbimet dhe çmimet",
    "Vérifier les prestations et les prix",
  ],
  "Erstes Angebot erstellen": ["Krijoni ofertën e parë", "Établir la première offre"],
  "Datensicherung einrichten": ["Caktoni kopjen rezervë", "Configurer la sauvegarde"],

  "Rechnungen dieses Jahres": ["Faturat e këtij viti", "Factures de cette année"],
  "ggü. Vorjahr": ["krahasuar me vitin e kaluar", "par rapport à l’an dernier"],
  "{n} Rechnung · {p} diesen Monat bezahlt": [
    "{n} faturë · {p} të paguara këtë muaj",
    "{n} facture · {p} payés ce mois-ci",
  ],
  "{n} Rechnungen · {p} diesen Monat bezahlt": [
    "{n} fatura · {p} të paguara këtë muaj",
    "{n} factures · {p} payés ce mois-ci",
  ],
  "{n} Rechnung überfällig": ["{n} faturë me vonesë", "{n} facture en retard"],
  "{n} Rechnungen überfällig": ["{n} fatura me vonesë", "{n} factures en retard"],
  "Alles im grünen Bereich": ["Gjithçka në rregull", "Tout est en ordre"],
  "Offene Angebote (netto)": ["Oferta të hapura (neto)", "Offres ouvertes (hors TVA)"],
  "{n} offen": ["{n} të hapura", "{n} en attente"],

  "Keine offenen Rechnungen.": ["Asnjë faturë e papaguar.", "Aucune facture ouverte."],
  "Ihre Kunden zahlen pünktlich.": [
    "Klientët tuaj paguajnë me kohë.",
    "Vos clients paient à temps.",
  ],
  "Ein Teil der offenen Beträge ist überfällig.": [
    "Një pjesë e shumave të papaguara është me vonesë.",
    "Une partie des montants dus est en retard.",
  ],
  "Der größte Teil der offenen Beträge ist überfällig.": [
    "Pjesa më e madhe e shumave të papaguara është me vonesë.",
    "La plus grande partie des montants dus est en retard.",
  ],
  "Alle Rechnungen": ["Të gjitha faturat", "Toutes les factures"],
  "Anteil der offenen Beträge im Zahlungsziel": [
    "Pjesa e shumave të papaguara që është brenda afatit",
    "Part des montants dus qui sont encore dans le délai de paiement",
  ],

  "Umsatz je Monat": ["Qarkullimi sipas muajve", "Chiffre d’affaires par mois"],
  "Noch keine Umsätze": ["Ende pa qarkullim", "Pas encore de chiffre d’affaires"],
  "Sobald Sie Rechnungen schreiben, sehen Sie hier Ihre Entwicklung.": [
    "Sapo të shkruani fatura, këtu shihni zhvillimin tuaj.",
    "Dès que vous établirez des factures, vous verrez ici votre évolution.",
  ],
  Jan: ["Jan", "janv."],
  Feb: ["Shk", "févr."],
  Mär: ["Mar", "mars"],
  Apr: ["Pri", "avr."],
  Jun: ["Qer", "juin"],
  Jul: ["Kor", "juil."],
  Aug: ["Gus", "août"],
  Sep: ["Sht", "sept."],
  Okt: ["Tet", "oct."],
  Nov: ["Nën", "nov."],
  Dez: ["Dhj", "déc."],

  "abgelaufen am {d}": ["skaduar më {d}", "expirée le {d}"],
  "seit {n} Tagen ohne Antwort": ["prej {n} ditësh pa përgjigje", "sans réponse depuis {n} jours"],
  "Anrufen: {n}": ["Telefononi: {n}", "Appeler : {n}"],
  "Nachfass-E-Mail schreiben": ["Shkruaj e-mail kujtese", "Écrire un e-mail de relance"],
  Erledigt: ["U krye", "Fait"],
  "Erledigt – das Angebot erscheint in 14 Tagen wieder, falls keine Antwort kommt.": [
    "U krye – oferta del sërish pas 14 ditësh, nëse s’ka përgjigje.",
    "Fait – l’offre réapparaîtra dans 14 jours s’il n’y a pas de réponse.",
  ],
  "Nachfassen: Angebot {n}": ["Kujtesë: oferta {n}", "Relance : offre {n}"],

  "Automatisch: {p}": ["Automatikisht: {p}", "Automatique : {p}"],
  "Eigenes Foto": ["Foto juaj", "Votre photo"],
  "Eigenes Foto hochladen": ["Ngarko foton tuaj", "Charger votre photo"],
  "Anderes eigenes Foto": ["Foto tjetër", "Autre photo"],
  "Am besten ein Querformat (z. B. 2000 × 670 Pixel), das Motiv rechts – links stehen Logo und Begrüßung.":
    [
      "Më së miri format i gjerë (p.sh. 2000 × 670 piksel), me motivin djathtas – majtas qëndrojnë logoja dhe përshëndetja.",
      "De préférence au format paysage (p. ex. 2000 × 670 pixels), le sujet à droite : le logo et le message d’accueil sont à gauche.",
    ],
  "Foto für den Banner gespeichert.": [
    "Fotoja e banerit u ruajt.",
    "Photo de la bannière enregistrée.",
  ],

  "Offene Rechnungen": ["Fatura të papaguara", "Factures ouvertes"],
  "Annahmequote {r} %": ["Shkalla e pranimit {r} %", "Taux d’acceptation {r} %"],
  Mai: ["Maj", "mai"],
  "{n} Bericht wartet aufs Abrechnen": [
    "{n} raport pret për faturim",
    "{n} rapport attend d’être facturé",
  ],
  "{n} Berichte warten aufs Abrechnen": [
    "{n} raporte presin për faturim",
    "{n} rapports attendent d’être facturés",
  ],
  "{n} Bericht": ["{n} raport", "{n} rapport"],
  "{n} Berichte": ["{n} raporte", "{n} rapports"],
  "Bereit zum Abrechnen": ["Gati për faturim", "Prêt à facturer"],
  "Baustellen in Arbeit": ["Kantiere në punë", "Chantiers en cours"],
  "Angebote nachfassen": ["Ofertat pa përgjigje", "Relancer les offres"],
  "Nachgefasst – erscheint in 14 Tagen wieder, falls keine Antwort kommt": [
    "U kontaktua – del sërish pas 14 ditësh nëse s’ka përgjigje",
    "Relancée – réapparaît dans 14 jours s’il n’y a pas de réponse",
  ],
  "Heute im Einsatz": ["Sot në punë", "En intervention aujourd’hui"],
  "Ohne Einsatz": ["Pa caktim", "Sans intervention"],
  Gewitter: ["Stuhi", "Orage"],
  Hagel: ["Breshër", "Grêle"],
  Schnee: ["Borë", "Neige"],
  Schneeregen: ["Shi me borë", "Neige mêlée de pluie"],
  Regen: ["Shi", "Pluie"],
  Nebel: ["Mjegull", "Brouillard"],
  Windig: ["Me erë", "Venteux"],
  Bewölkt: ["Vranët", "Nuageux"],
  "Heiter bis wolkig": ["Pjesërisht me re", "Partiellement nuageux"],
  Sonnig: ["Me diell", "Ensoleillé"],
  "Regen {v} mm": ["Shi {v} mm", "Pluie {v} mm"],
  "Frost bis {v} °C": ["Ngricë deri {v} °C", "Gel jusqu’à {v} °C"],
  "Böen bis {v} km/h": ["Erë deri {v} km/h", "Rafales jusqu’à {v} km/h"],
} satisfies Texts;
