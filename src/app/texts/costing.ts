// What a job costs: way, vehicle, work and material of one offer or invoice.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Labels and explains the cost calculation of a job in Albanian and French, looked up by the
 * German text. The one-letter placeholders have no fixed meaning across keys: {r} is road
 * kilometres in the distance hint but an hourly rate in the hours proposal, {a} is kilometres as
 * the crow flies or hours, and {p} is a price or a percentage. Copying a placeholder from a
 * neighbouring entry can therefore mislead. The hours proposal also spells out its formula,
 * revenue divided by {r}: 600 of revenue at 60 €/h would appear as {b} = 10 hours. If that
 * calculation changes, the key and both translations have to change with it.
 */
export default {
  "Anzahl Fahrten / Einsätze": ["Numri i udhëtimeve / punëve", "Nombre de trajets / interventions"],
  "Arbeitslohn vor Ort": ["Paga e punës në vend", "Main-d’œuvre sur place"],
  "Arbeitsstunden (gesamt)": ["Orët e punës (gjithsej)", "Heures de travail (total)"],
  "Arbeitszeit vor Ort": ["Koha e punës në vend", "Temps de travail sur place"],
  "Automatisch berechnet aus den Postleitzahlen: ca. {r} km Straße (Luftlinie {a} km). Für den genauen Wert die Route in Google Maps prüfen und die Kilometer hier eintragen.":
    [
      "Llogaritur automatikisht nga kodet postare: rreth {r} km rrugë ({a} km vijë ajrore). Për vlerën e saktë kontrolloni rrugën në Google Maps dhe shënoni këtu kilometrat.",
      "Calculé automatiquement d’après les NPA : env. {r} km par la route ({a} km à vol d’oiseau). Pour la valeur exacte, vérifier l’itinéraire dans Google Maps et saisir ici les kilomètres.",
    ],
  "Automatischen Wert verwenden": ["Përdor vlerën automatike", "Utiliser la valeur automatique"],
  Dieselpreis: ["Çmimi i naftës", "Prix du diesel"],
  "Dokument öffnen": ["Hap dokumentin", "Ouvrir le document"],
  Entfernung: ["Largësia", "Distance"],
  "Entfernung einfach": ["Largësia një drejtim", "Distance aller simple"],
  "Fahrtkosten gesamt": ["Kostot e udhëtimit gjithsej", "Frais de trajet au total"],
  "Fahrtkosten ins Dokument übernehmen": [
    "Vendos kostot e udhëtimit në dokument",
    "Reprendre les frais de trajet dans le document",
  ],
  "Fahrtkosten je Fahrt": ["Kostot për udhëtim", "Frais par trajet"],
  "Fahrtkosten und Gewinn je Auftrag – berechnet aus der Entfernung vom Büro ({o}) zur Kundenadresse.":
    [
      "Kostot e udhëtimit dhe fitimi për porosi – llogaritur nga largësia e zyrës ({o}) deri te adresa e klientit.",
      "Frais de trajet et bénéfice par mandat – calculés d’après la distance entre le bureau ({o}) et l’adresse du client.",
    ],
  "Fahrzeit gesamt": ["Koha e udhëtimit gjithsej", "Temps de trajet total"],
  "Fahrzeug und Kraftstoff": ["Automjeti dhe karburanti", "Véhicule et carburant"],
  Fahrzeugverschleiß: ["Amortizimi i automjetit", "Usure du véhicule"],
  "Für diese Adresse ist keine Postleitzahl bekannt – bitte die Kilometer selbst eintragen.": [
    "Për këtë adresë nuk njihet kodi postar – ju lutem shënoni vetë kilometrat.",
    "Aucun NPA connu pour cette adresse – veuillez saisir vous-même les kilomètres.",
  ],
  "Hin- und Rückfahrt": ["Vajtje-ardhje", "Aller et retour"],
  "Je Fahrt: {v}": ["Për udhëtim: {v}", "Par trajet : {v}"],
  Kalkulation: ["Kalkulimi", "Calcul"],
  "Kalkulation gespeichert.": ["Kalkulimi u ruajt.", "Calcul enregistré."],
  "Kalkulation speichern": ["Ruaj kalkulimin", "Enregistrer le calcul"],
  "Kilometer gesamt": ["Kilometrat gjithsej", "Kilomètres au total"],
  "Kosten gesamt": ["Kostot gjithsej", "Coûts au total"],
  Kraftstoff: ["Karburanti", "Carburant"],
  Kraftstoffkosten: ["Kostot e karburantit", "Frais de carburant"],
  "Kunde / Ort": ["Klienti / vendi", "Client / localité"],
  "Lohn für Fahrzeit": ["Paga për kohën e udhëtimit", "Salaires pour le trajet"],
  "Lohnkosten je Stunde": ["Kostoja e pagës për orë", "Coût salarial par heure"],
  "Maschine (Stunden × Kosten)": ["Makineri (orë × kosto)", "Machine (heures × coût)"],
  "Maschinen, Material und Fremdkosten": [
    "Makineritë, materiali dhe kostot e jashtme",
    "Machines, matériel et frais externes",
  ],
  "Material / Fremdkosten": ["Materiali / kostot e jashtme", "Matériel / frais externes"],
  "Material / Fremdkosten (Betrag)": [
    "Materiali / kosto e jashtme (shuma)",
    "Matériel / frais externes (montant)",
  ],
  Materialeinkauf: ["Blerja e materialit", "Achat de matériel"],
  "Noch keine Aufträge": ["Ende asnjë porosi", "Pas encore de mandats"],
  "Noch keine Einträge. Zum Beispiel: eigener Minibagger (Diesel, Verschleiß), eingekaufte Pflanzen, Containermiete.":
    [
      "Ende asnjë shënim. Për shembull: miniekskavatori juaj (nafta, amortizimi), bimë të blera, qiraja e kontejnerit.",
      "Pas encore d’entrées. Par exemple : propre mini-pelle (diesel, usure), plantes achetées, location de benne.",
    ],
  "Pers.": ["pers.", "pers."],
  "Personen im Fahrzeug": ["Persona në automjet", "Personnes dans le véhicule"],
  "Position „Anfahrt“ mit {p} je Fahrt hinzugefügt.": [
    "Pozicioni „Anfahrt“ me {p} për udhëtim u shtua.",
    "Position « Déplacement » ajoutée à {p} par trajet.",
  ],
  "Route in Google Maps prüfen": [
    "Kontrollo rrugën në Google Maps",
    "Vérifier l’itinéraire dans Google Maps",
  ],
  "Sobald Sie ein Angebot oder eine Rechnung haben, berechnen Sie hier die Fahrt- und Auftragskosten.":
    [
      "Sapo të keni një ofertë ose faturë, llogaritni këtu kostot e udhëtimit dhe të porosisë.",
      "Dès que vous avez une offre ou une facture, vous calculez ici les frais de trajet et du mandat.",
    ],
  "Start (Büro)": ["Nisja (zyra)", "Départ (bureau)"],
  Strecke: ["Rruga", "Trajet"],
  "Summe berechneter Aufträge": ["Shuma e porosive të llogaritura", "Total des mandats calculés"],
  "Umsatz netto": ["Qarkullimi neto", "Chiffre d’affaires hors TVA"],
  "Umsatz netto (Dokument)": [
    "Qarkullimi neto (dokumenti)",
    "Chiffre d’affaires hors TVA (document)",
  ],
  Verbrauch: ["Konsumi", "Consommation"],
  "Verschleiß / Unterhalt": ["Amortizimi / mirëmbajtja", "Usure / entretien"],
  "Versendete Rechnungen können nicht geändert werden.": [
    "Faturat e dërguara nuk mund të ndryshohen.",
    "Les factures envoyées ne peuvent pas être modifiées.",
  ],
  "Vorschlag aus dem Dokument: {a} Std. aus Stundenpositionen + {b} Std. aus Leistungen nach Fläche/Menge (Umsatz ÷ {r} €/Std.). Lohnkosten je Stunde inkl. Arbeitgeberanteilen, aus Ihren Mitarbeitern berechnet.":
    [
      "Propozim nga dokumenti: {a} orë nga pozicionet me orë + {b} orë nga shërbimet sipas sipërfaqes/sasisë (qarkullimi ÷ {r} €/orë). Kostoja e pagës për orë me pjesët e punëdhënësit, llogaritur nga punonjësit tuaj.",
      "Proposition tirée du document : {a} h des positions en heures + {b} h des prestations à la surface/quantité (chiffre d’affaires ÷ {r} €/h). Coût salarial par heure, charges patronales comprises, calculé d’après vos collaborateurs.",
    ],
  "Vorschlag: {p} % vom Verkaufspreis der Material-Positionen ({v}). Tragen Sie den echten Einkaufspreis ein, wenn Sie ihn kennen.":
    [
      "Propozim: {p} % e çmimit të shitjes së pozicioneve të materialit ({v}). Shënoni çmimin e vërtetë të blerjes, nëse e dini.",
      "Proposition : {p} % du prix de vente des positions de matériel ({v}). Saisissez le vrai prix d’achat si vous le connaissez.",
    ],
  "Ziel (Kunde)": ["Arritja (klienti)", "Arrivée (client)"],
  "nicht berechnet": ["e pallogaritur", "pas calculé"],
  "z. B. Minibagger": ["p.sh. miniekskavator", "p. ex. mini-pelle"],
  "z. B. Pflanzen Einkauf, Container": [
    "p.sh. blerje bimësh, kontejner",
    "p. ex. achat de plantes, benne",
  ],
  "Ø Geschwindigkeit": ["Ø shpejtësia", "Ø vitesse"],
} satisfies Texts;
