/*
 * Feeds whole customer messages in German, French and Albanian through `extract` and checks which
 * price each position gets. One helper flattens the positions to short lines, and the tables
 * compare these with what is expected, so quantity, unit, text, price and the note beside it are
 * all tested at once. The first block crosses works, joints, amounts and units by machine; the
 * tables after it hold single messages where an amount is easily misread. The last test looks at
 * the wording of an amount alone. No test depends on another or on their order.
 */
import { describe, expect, test } from "vitest";
import { extract } from "./message.ts";

/**
 * One line for each position, in the order `extract` gives them: "20 m² Laminat zu 45.5". A
 * missing price is printed as "null", so a row has to state it. `also` follows behind " + " only
 * if it isn't empty, which makes the two failures differ: "zu null" means that no amount is shown
 * at all, "zu null + für 2500 €" that one was seen but not taken as the price. A stray note breaks
 * the comparison just as a wrong price does.
 */
const said = (message: string) =>
  extract(message).items.map(
    ({ qty, unit, text, price, also }) =>
      `${qty} ${unit} ${text} zu ${price}${also && ` + ${also}`}`,
  );

/** Each amount as people write it */
const AMOUNTS: readonly (readonly [string, number])[] = [
  ["CHF 45", 45],
  ["Fr. 45.-", 45],
  ["€ 9", 9],
  ["EUR 45.50", 45.5],
  ["CHF 1'200", 1200],
  ["45 Fr.", 45],
  ["45.-", 45],
  ["45,50 €", 45.5],
  ["1'200.-- CHF", 1200],
  ["45 .-", 45],
  ["45 FRANKEN", 45],
];

// Each row has a work, how it is read without its price, and ways to say "for one" that suit its
// unit: "/m" for the 30 m of hedge, "/h" for the 5 hours. Five works with 11 such units between
// them, 11 amounts and 7 joints make 847 messages. As the unit says what the amount is for, it is
// never divided: "8 Steckdosen, CHF 45 pro Stück" stays at 45, and no note may stand beside it. A
// new row needs units that fit its own quantity.
describe.each([
  ["8 Steckdosen", "8 Stk Steckdosen", ["pro Stück", "je Steckdose", "/ Stk."]],
  ["Hecke schneiden 30 m", "30 lfm Hecke schneiden", ["pro Meter", "/m"]],
  ["20 m² de carrelage", "20 m² carrelage", ["le m²", "par m2"]],
  ["Jardinage 5 h", "5 Std Jardinage", ["de l'heure", "/h"]],
  ["8 priza", "8 Stk priza", ["për copë", "copa"]],
])("the price of one is that of one: %s", (work, read, units) => {
  // What stands between work and price must not matter, even where a full stop or a new line puts
  // the price into a sentence of its own. `%j` writes the joint as JSON, so that a blank and "\n"
  // can be told apart in the title. There is one test per joint, not per message: the first
  // message that fails ends the loops, and those behind it aren't tried.
  test.each([", ", " ", " à ", ". ", "\n", ": ", " ("])("%j", (joint) => {
    for (const [amount, price] of AMOUNTS)
      for (const unit of units) {
        // Only the joint that opens a bracket needs one closed: "8 Steckdosen (CHF 45 pro Stück)".
        // The amount may itself end in signs, as in "Fr. 45.- / Stk.", and the unit still has to
        // be found behind them.
        const message = `${work}${joint}${amount} ${unit}${joint === " (" ? ")" : ""}`;
        // The message stands on both sides so that a failure shows which of the many it was; it
        // can't cause one itself. Comparing the whole list also catches a second position made out
        // of the price.
        expect([message, ...said(message)]).toEqual([message, `${read} zu ${price}`]);
      }
  });
});

// First the message, then every line expected of it. Where no unit is told, the size of the amount
// decides: "Zaun 30 m 12.-" stays at 12, as 12 / 30 would be 0.40 a metre, but 500 € for a ceiling
// of 20 m² is the sum, so 500 / 20 = 25. Numbers that are no amount must leave the price null: the
// hours behind "Fr 8-12 Uhr", the 30 of "EI 30".
test.each([
  // An amount is no quantity, and what it counts is no amount.
  ["Steckdose montieren CHF 45", "1 Stk Steckdose montieren zu 45"],
  ["Poser une prise pour CHF 45", "1 Stk Poser une prise zu 45"],
  ["Zaun 30 m 12.-", "30 lfm Zaun zu 12"],
  ["Parkett 10 m², 30 Euro der Meter", "10 m² Parkett zu 30"],
  ["Türen lackieren 3 x 120.-", "3 Stk Türen lackieren zu 120"],
  ["jardinage 5 h à 45 francs", "5 Std jardinage zu 45"],
  ["Regie 5 Std zu 48 € pro Arbeitsstunde", "5 Std Regie zu 48"],
  // The price of all, though "m²-Preis" would be that of one
  ["Decke streichen 20 m²\nPreis: 500 €", "20 m² Decke streichen zu 25"],
  ["Budget:\n500 €\nLaminat 20 m²", "20 m² Laminat zu null + Budget: 500 €"],
  ["8 Steckdosen. Ich bin Fr 8-12 Uhr da, oder Fr 15. Mai", "8 Stk Steckdosen zu null"],
  ["Laminat 20 m² à Fr. 45.50.", "20 m² Laminat zu 45.5"],
  ["Laminat 20 m², Fr. 12.10.", "20 m² Laminat zu 12.1"],
  ["Laminat 20 m², Fr. 12.10. ab 8 Uhr", "20 m² Laminat, Fr. 12.10. ab 8 Uhr zu null"],
  ["prises 12 pièce", "12 Stk prises zu null"],
  // Of two prices nobody knows which.
  ["Parkett 20 m², CHF 40-45 pro m²", "20 m² Parkett zu null + 40-45 CHF pro m²"],
  ["Parquet 20 m², entre 40 et 45 € le m²", "20 m² Parquet zu null + entre 40 et 45 € le m²"],
  // What it may cost at most is no price.
  ["Changer le WC, un modèle à 300 € maximum", "1 Stk Changer le WC zu null + à 300 € maximum"],
  // A painter does more than those doors.
  [
    "3 Innentüren, Malerarbeiten pauschal 1250 €",
    "3 Stk Innentüren zu null",
    "1 pauschal Malerarbeiten zu 1250",
  ],
  // Nobody counts so.
  ["Badewanne ersetzen, Wohnung 3", "1 Stk Badewanne ersetzen, Wohnung 3 zu null"],
  ["Tür einbauen EI 30", "1 Stk Tür einbauen EI 30 zu null"],
  ["Remplacer le radiateur type 22", "1 Stk Remplacer le radiateur type 22 zu null"],
  ["Refaire la tête de cheminée", "1 Stk Refaire la tête de cheminée zu null"],
  ["Steckdosen im Flur 3", "3 Stk Steckdosen im Flur zu null"],
])("%s", (message, ...read) => {
  // `read` takes the rest of the row, so a message may have one position or several. Their number
  // and order count too.
  expect(said(message)).toEqual(read);
});

// Here the question is also whose price it is. A sum is divided only if that comes out to the
// cent: 100 / 8 = 12.5 is kept, but 500 / 70 gives 7.14, and 70 × 7.14 is 499.80, so the row
// becomes one lump sum of 500 with "70 m²" moved into its text. An amount that belongs to no
// single row leaves the price null and stands as a note beside one of them. Such a note may begin
// with a word that the message lacks, "Zusammen" or "Gjithsej".
test.each([
  // A price behind several works is that of each.
  ["5 Steckdosen und 3 Lampen, 20 € pro Stück", "5 Stk Steckdosen zu 20", "3 Stk Lampen zu 20"],
  [
    "Wände 50 m² und Decken 30 m² streichen, beides 9 € pro m²",
    "50 m² Wände streichen zu 9",
    "30 m² Decken streichen zu 9",
  ],
  [
    "7 Türen und 5 Fenster streichen, je 95 €",
    "7 Stk Türen streichen zu 95",
    "5 Stk Fenster streichen zu 95",
  ],
  [
    "4 prises dans la chambre, 2 prises RJ45. 75 € par prise.",
    "4 Stk prises dans la chambre zu 75",
    "2 Stk prises RJ45 zu 75",
  ],
  ["7 dyer dhe dera e hyrjes, 30 euro copa", "7 Stk dyer zu 30", "1 Stk dera e hyrjes zu 30"],
  [
    "Laminat 20 m² und Wände streichen 60 m², 9 € pro m²",
    "20 m² Laminat zu null",
    "60 m² Wände streichen zu 9",
  ],
  ["WC 650 € und 3 Eckventile, 25 € das Stück", "1 Stk WC zu 650", "3 Stk Eckventile zu 25"],
  [
    "Tapezieren 42 m², Teppich verlegen 16 m². Für das Tapezieren hatte Ihr Kollege mir 14 € pro m² genannt.",
    "42 m² Tapezieren zu 14",
    "16 m² Teppich verlegen zu null",
  ],
  [
    "Peindre les murs 42 m², poser la moquette 16 m². Pour la peinture, votre collègue m'avait dit 14 € le m².",
    "42 m² Peindre les murs zu 14",
    "16 m² poser la moquette zu null",
  ],
  // One sum for works that nobody measured makes them one, others stand beside it.
  ["Abbruch und Entsorgung pauschal 800 €", "1 pauschal Abbruch und Entsorgung zu 800"],
  [
    "Tailler la haie et tondre la pelouse, forfait 150 €",
    "1 pauschal Tailler la haie et tondre la pelouse zu 150",
  ],
  [
    "Laminat 20 m² und Entsorgung pauschal 80 €",
    "20 m² Laminat zu null",
    "1 pauschal Entsorgung zu 80",
  ],
  [
    "5 priza dhe bojleri. A bon me 50 euro?",
    "5 Stk priza zu null",
    "1 Stk bojleri zu null + Gjithsej 50 euro",
  ],
  [
    "3 Türen und ein Fenster montieren, geht das für 1500 €?",
    "3 Stk Türen montieren zu null",
    "1 Stk Fenster montieren zu null + Zusammen 1500 €",
  ],
  [
    "Dusche und WC einbauen für 2500 €",
    "1 Stk Dusche einbauen zu null",
    "1 Stk WC einbauen zu null + für 2500 €",
  ],
  ["Oferten me keto cmime:\ngletim 85 m2 x 7 €", "85 m² gletim zu 7"],
  ["Umzug 3 Zimmer für 900 machen?", "1 pauschal Umzug 3 Zimmer machen zu 900"],
  // The hours of a work are paid as agreed.
  [
    "Kleine Arbeiten im Garten. Sie hatten 45 € die Stunde gesagt, rechnen Sie mit 5 Stunden.",
    "5 Std Kleine Arbeiten im Garten zu 45",
  ],
  // A sum that can't be divided to the cent is paid as one.
  ["Wände streichen 70 m² für 500 €", "1 pauschal Wände streichen, 70 m² zu 500"],
  ["Fenster putzen 8 Stück. Geht das für 100?", "8 Stk Fenster putzen zu 12.5"],
  ["Tailler la haie 30 m. Vous le faites pour 200 ?", "1 pauschal Tailler la haie, 30 m zu 200"],
  // Nor does everybody write a currency.
  ["5 Std Regie à 58 und 20 m² Laminat à 45", "5 Std Regie zu 58", "20 m² Laminat zu 45"],
  ["3 portes à 120 et 2 fenêtres à 450", "3 Stk portes zu 120", "2 Stk fenêtres zu 450"],
  ["5 Säcke à 25 und 3 Säcke à 40 kg", "5 Sack à 25 zu null + 3 Säcke à 40 kg"],
  [
    "Laminat verlegen, Preis 45 und 24 m² Wandfliesen",
    "1 m² Laminat verlegen zu 45",
    "24 m² Wandfliesen verlegen zu null",
  ],
  ["3 dyer për 900 dhe 20 m2 laminat", "3 Stk dyer zu 300", "20 m² laminat zu null"],
  ["Laminat 20 m² - 45\nTüren 3 Stk = 840", "20 m² Laminat zu 45", "3 Stk Türen zu 280"],
  ["Haustür inkl. Einbau max. 2500", "1 Stk Haustür inkl. Einbau zu null + max. 2500"],
  ["2 portes 500, 1 baignoire 170", "2 Stk portes zu 250 + 500", "1 Stk baignoire 170 zu null"],
  ["Gesamt 4800 netto für Fliesen 28 m²", "1 pauschal Fliesen, 28 m² zu 4800"],
  ["Je Raum 250 € und 4 Räume streichen", "1 Stk 4 Räume streichen zu 250"],
  [
    "Fassade 240 m², 28 €/m² inkl. Gerüst, pauschal 6.720 €",
    "240 m² Fassade zu 28",
    "240 m² Gerüst zu null",
  ],
  [
    "Tonte 800 m² 60 la tonte, haie 30 m 8 le mètre",
    "800 m² Tonte zu null + 60 la tonte",
    "30 lfm haie zu 8",
  ],
  [
    "Treppenhaus 150 pro Monat, Fenster reinigen 24 Stk, 6 pro Stück",
    "24 Stk Fenster reinigen zu 6 + Treppenhaus 150 pro Monat",
  ],
  // The sum of a row proves it.
  ["1. Grundierung 200 m² 2,50 500,00\nSumme 500,00", "200 m² Grundierung zu 2.5"],
  ["2 Türen, Tel. 078 555 11 22", "2 Stk Türen zu null"],
  [
    "Parkett Wohnzimmer 24 m² à 85 € und Schlafzimmer 18 m² à 75 €",
    "24 m² Parkett Wohnzimmer zu 85",
    "18 m² Parkett Schlafzimmer zu 75",
  ],
  // What others charge is no price.
  [
    "Wände streichen 220 m². Ein Bekannter zahlt 9 € pro m².",
    "220 m² Wände streichen zu null + Ein Bekannter zahlt 9 € pro m²",
  ],
  [
    "Peindre les murs 220 m². On m'a dit 9 € le m².",
    "220 m² Peindre les murs zu null + On m'a dit 9 € le m²",
  ],
  [
    "Lyerje 220 m². Diku tjeter eshte 2.50 euro.",
    "220 m² Lyerje zu null + Diku tjeter eshte 2.50 euro",
  ],
  [
    "Fliesenspiegel 4 m². Die Fliesen hat uns der Baumarkt für 29 € pro m² verkauft.",
    "4 m² Fliesenspiegel zu null + Die Fliesen hat uns der Baumarkt für 29 € pro m² verkauft",
  ],
  // Nor is that of the material, or of one thing that of another.
  [
    "Neuer Plattenboden, 26 m². Platten bitte mitofferieren, ca. CHF 60.- pro m².",
    "26 m² Neuer Plattenboden zu null",
    "1 m² Platten mitofferieren zu 60",
  ],
  [
    "4 neue Heizkörper (alte demontieren) und einen Thermostat. Heizkörper sollen 420 Euro pro Stück kosten.",
    "4 Stk neue Heizkörper (alte demontieren) zu 420",
    "1 Stk Thermostat zu null",
  ],
  [
    "Boden schleifen 20 m² und Wände streichen 40 m², 18 €/m² für den Boden.",
    "20 m² Boden schleifen zu 18",
    "40 m² Wände streichen zu null",
  ],
  [
    "J'ai un devis à 1800 € pour poser 20 m² de carrelage.",
    "20 m² poser carrelage zu null + J'ai un devis à 1800 € pour poser 20 m² de carrelage",
  ],
  [
    "30 m² Vinyl verlegen. Das Vinyl (22 €/m²) bringe ich mit.",
    "30 m² Vinyl verlegen zu null + Das Vinyl (22 €/m²) bringe ich mit",
  ],
  [
    "Das Waschbecken habe ich für 120 € gekauft, bitte montieren.",
    "1 Stk Waschbecken habe ich gekauft, montieren zu null + Das Waschbecken habe ich für 120 € gekauft",
  ],
  [
    "Bodenplatten 20 m² verlegen, Materialpreis ca. 35 €/m².",
    "20 m² Bodenplatten verlegen zu null + Materialpreis ca. 35 €/m²",
  ],
  [
    "Neuer Fliesenspiegel 4 m² (Metrofliesen, 45 €/m² Material)",
    "4 m² Neuer Fliesenspiegel (Metrofliesen) zu null + 45 €/m² Material",
  ],
  ["Laminat 20 m² inkl. Material 25 €/m²", "20 m² Laminat inkl. Material zu 25"],
  ["Fliesen verlegen 20 m² (Fliese 35 €/m²)", "20 m² Fliesen verlegen zu null + Fliese 35 €/m²"],
  ["Türen einbauen (Türblatt 180 €), 3 Stück", "3 Stk Türen einbauen zu null + Türblatt 180 €"],
  [
    "Laminat Eiche 18 €/m² bei Hornbach, 40 m² verlegen",
    "40 m² Laminat Eiche bei Hornbach, verlegen zu null + Laminat Eiche 18 €/m² bei Hornbach",
  ],
  ["Poser 3 portes (main-d'œuvre 90 € pièce)", "3 Stk Poser portes (main-d'œuvre) zu 90"],
  ["Zaun montieren 20 m. Zaun 900 €.", "20 lfm Zaun montieren zu null + Zaun 900 €"],
  [
    "Fassade streichen 180 m², Farbe Caparol 9 €/m²",
    "180 m² Fassade streichen zu null + Farbe Caparol 9 €/m²",
  ],
  ["Parquet 45 €/m², 30 m² à poser", "30 m² Parquet, à poser zu null + Parquet 45 €/m²"],
  ["Peindre les murs 60 m², peinture 6 €/m²", "60 m² Peindre les murs zu null + peinture 6 €/m²"],
  [
    "Shtrim pllakash 20 m². Pllakat i kemi gjetur me 25 €/m².",
    "20 m² Shtrim pllakash zu null + Pllakat i kemi gjetur me 25 €/m²",
  ],
  ["Peinture des murs 60 m², peinture 12 €/m²", "60 m² Peinture des murs zu 12"],
  // A scaffold with its own sum isn't paid by the area of the wall.
  [
    "Fassade 180 m² zu 22 €/m² und Gerüst 500 €",
    "180 m² Fassade zu 22",
    "1 pauschal Gerüst zu 500",
  ],
  // A limit is no price, and what was paid before neither.
  [
    "Hecke schneiden 30 m, darf nicht über 200 € kosten.",
    "30 lfm Hecke schneiden zu null + nicht über 200 €",
  ],
  [
    "Gardhi 30 m me pre, vjet ishte 180 euro.",
    "30 lfm Gardhi me pre zu null + vjet ishte 180 euro",
  ],
  // A price with taxes is no net one.
  ["Poser 3 portes, 350 € TTC pièce.", "3 Stk Poser portes zu 350 + 350 € TTC"],
  [
    "Wände 40 m² à 12 €, Decke 20 m² à 14 €. Alle Preise inkl. MwSt.",
    "40 m² Wände zu 12 + inkl. MwSt",
    "20 m² Decke zu 14 + inkl. MwSt",
  ],
  [
    "Peinture des murs 40 m² à 12 €, remise de 5 %.",
    "40 m² Peinture des murs zu 12 + remise de 5 %",
  ],
  ["Boiler ersetze, 800 Franke.", "1 Stk Boiler ersetze zu 800"],
  ["Rasen mähen für 50 Stutz", "1 pauschal Rasen mähen zu 50"],
  [
    "4 Türen einbauen, 350 € pro Stk. 6 Fenster einbauen, 480 € pro Stk.",
    "4 Stk Türen einbauen zu 350",
    "6 Stk Fenster einbauen zu 480",
  ],
  [
    "25 m Zaun und ein Gartentor. Du hattest 45 € pro Meter und 350 € für das Tor gesagt",
    "25 lfm Zaun zu 45",
    "1 Stk Gartentor zu 350",
  ],
  [
    "Estrich 85 m². Zahlbar 30 Tage netto, 10 Tage 2 % Skonto.",
    "85 m² Estrich zu null + 10 Tage 2 % Skonto",
  ],
])("%s", (message, ...read) => {
  // With several positions this also fixes where a note goes: "inkl. MwSt" has to stand beside
  // both rows, a sum for two works beside the last one only.
  expect(said(message)).toEqual(read);
});

test("amounts are shown as the customer wrote them", () => {
  // Only the first position is looked at. Were there none, `floor` would be undefined and the
  // check below would fail rather than pass unnoticed.
  const [floor] = extract("14 m² Parkett. Budget max. CHF 1'500.-").items;
  // The apostrophe and the ".-" have to survive, so a note rebuilt from the number 1500 would
  // fail. What else stands in the note is left open.
  expect(floor?.also).toContain("CHF 1'500.-");
});
