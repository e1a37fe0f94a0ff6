/*
 * Feeds messages to `extract` as customers write them and compares rows, contact and language with
 * what a person would read there. Two helpers turn a result into short strings, one for a row and
 * one for the contact, so that a table can state message and outcome side by side. Sample files
 * come first, then tables that are read without a catalog, then those with a seeded one, and at
 * the end what a firm chose before. That last group shares one data object which its tests change,
 * so their order matters. Speed is measured as CPU time used, not by the clock.
 */
import { readFileSync } from "node:fs";
import { cpuUsage } from "node:process";
import { describe, expect, test } from "vitest";
import { emptyData, seedCatalog } from "../../data/index.ts";
import type { CatalogItem } from "../../sales/service.ts";
import { isLetter } from "./isLetter.ts";
import { extract } from "./message.ts";
import { remember } from "./position/learned.ts";
import type { Piece } from "./position/position.ts";

/** As the files in `samples` write it: "? 1 Stk WC montieren" is not sure of the quantity. */
function written({ noQty, qty, unit, lib, text, price }: Piece): string {
  // A work of the library is shown by its German name, whatever language the message has. A row
  // without one shows its own words in quotation marks, so a table tells at a glance whether a row
  // was recognised or merely kept.
  const work = lib?.de ?? `„${text}“`;
  // The pieces follow one fixed pattern that the sample files and tables rely on. Quantity 30,
  // unit m² and price 15 give "30 m² Laminat verlegen zu 15", and a guessed quantity puts "? " in
  // front. A price of null is left out, but a unit of null is printed as the word, which is why
  // some tables expect "? 1 null" before a work that has no unit yet.
  return `${noQty ? "? " : ""}${qty} ${unit} ${work}${price === null ? "" : ` zu ${price}`}`;
}

/**
 * Writes the contact as one line and returns it in a list. An unknown sender gives the empty list,
 * so the result can be spread in front of the rows without leaving an empty line there.
 */
function sender(message: string): string[] {
  // Reads the message without a catalog. Only these fields are compared: anything else that a
  // contact might hold would go unnoticed by the tables that use this helper.
  const { company, salutation, firstName, lastName, street, zip, city, phone, email } =
    extract(message).contact;
  // Missing and empty parts are dropped before joining, so a contact without a street leaves no
  // doubled comma and one without a postcode no leading blank.
  const joined = (parts: unknown[], by: string) => parts.filter(Boolean).join(by);
  const name = joined([salutation, firstName, lastName], " ");
  // The order is fixed and not that of the message: company, person, street, town, telephone,
  // mail. A table must therefore put the company first even where the letter names it below the
  // person. Postcode and town are joined by a blank and count as one part, as do salutation, first
  // and last name.
  const all = joined([company, name, street, joined([zip, city], " "), phone, email], ", ");
  return all ? [all] : [];
}

// One group of tests for each of the three sample files. The language code is both the name of the
// file and part of the title, so a failure shows which file it comes from.
describe.each(["de", "fr", "sq"])(
  "messages of customers are read as people read them: %s",
  (lang) => {
    // Resolved against this module and not against the working directory, so the samples are found
    // wherever the tests are started. The file is read while the tests are being collected, as
    // their number depends on what it holds.
    const file = readFileSync(new URL(`samples/${lang}.txt`, import.meta.url), "utf8");
    // A line of five equals signs parts two samples. The whole sample becomes the title of its
    // test, so a failing message can be read in the report without opening the file. Trimming
    // takes away blank lines at both ends, which means that a sample cannot check how leading or
    // trailing blank lines are read.
    test.each(file.split("\n=====\n").map((sample) => sample.trim()))("%s", (sample) => {
      const lines = sample.split("\n");
      // A line that begins with an arrow and a blank is an expected result; all other lines are
      // the message. The two may be mixed, since they are told apart line by line. A message that
      // itself has a line beginning this way could not be written as a sample.
      const isFound = (line: string) => line.startsWith("→ ");
      const message = lines.filter((line) => !isFound(line)).join("\n");
      // The contact comes before the rows, and the rows keep the order in which they were read. If
      // the sender is unknown, his line is missing altogether, so the first arrow line is then a
      // row.
      const found = [...sender(message), ...extract(message).items.map(written)];
      // Cuts off two signs, the arrow and the blank behind it. The whole list is compared, so a
      // row too many fails as well as one that is missing or stands in another place.
      expect(found).toEqual(lines.filter(isFound).map((line) => line.slice(2)));
    });
  },
);

/**
 * Reads without a catalog, so what a row is called comes from the library or from the customer's
 * words. Tests about the services of a firm call `extract` themselves and pass a catalog.
 */
const works = (message: string) => extract(message).items;

// Pairs of a message and the line that `sender` makes of it. The messages name four doors in one
// of three languages and vary what stands around them: signatures, towns, firms, greetings, labels
// of web forms, dictated numbers. Undefined or an empty string as the second value says that
// nobody can be known from the message. A new pair has to keep to the four doors, because the body
// checks for exactly that quantity.
test.each([
  // Of two addresses, the one below the letter, or above its greeting.
  [
    "Für unser Objekt Bergstrasse 17, 6010 Kriens: 4 Türen\n\nBesten Dank\nVerwaltung Hofer\nKarl-Marx-Str. 20\n6003 Luzern",
    "Verwaltung Hofer, Karl-Marx-Str. 20, 6003 Luzern",
  ],
  [
    "Eva Lang\nBergweg 3\n8000 Zürich\n\nMalerei Brunner GmbH\nSeestr. 2\n8810 Horgen\n\nSehr geehrter Herr Brunner\n\n4 Türen",
    "Eva Lang, Bergweg 3, 8000 Zürich",
  ],
  [
    "4 Türen im Lindenweg 9 ersetzen. Gruss, Anna Keller, Dorfweg 3, 8000 Zürich",
    "Anna Keller, Dorfweg 3, 8000 Zürich",
  ],
  // Her name without a capital, and his firm beside his own
  ["Können Sie 4 Türen streichen?\n\ndanke\nnicole", "Nicole"],
  [
    "4 Türen\n\nGruß\nStefan Wehrle\nWehrle Bau\nIndustriestr. 6\n77694 Kehl",
    "Wehrle Bau, Stefan Wehrle, Industriestr. 6, 77694 Kehl",
  ],
  ["4 dyer me ly. Shnet, Ardita", "Ardita"],
  // Addresses without a number
  [
    "4 Türen\nKarl Huber\nIndustriegebiet Nord, 77652 Offenburg",
    "Karl Huber, Industriegebiet Nord, 77652 Offenburg",
  ],
  [
    "4 portes. Merci, Paul Martin, ZI de la Plaine, 67000 Strasbourg",
    "Paul Martin, ZI de la Plaine, 67000 Strasbourg",
  ],
  [
    "4 dyer\nDriton Morina\nZona Industriale, 70000 Ferizaj",
    "Driton Morina, Zona Industriale, 70000 Ferizaj",
  ],
  [
    "4 dyer. Adresa: Fshati Llapushnik, Drenas. Naser Gashi 049 555 321",
    "Naser Gashi, Fshati Llapushnik, Drenas, 049 555 321",
  ],
  ["4 portes\nMerci beaucoup\nBernard Lemoine", "Bernard Lemoine"],
  ["4 dyer per me i ndrru. Fatmire, lagjja Dardania", "Fatmire"],
  // Towns without a postcode
  ["4 türen. gruss familie keller, wil sg", "Familie Keller, Wil"],
  ["4 Türen in der Rosenstr. 5 in Freiburg. Gruß, Nina Vogt", "Nina Vogt, Rosenstr. 5, Freiburg"],
  ["4 portes. Merci, Philippe Wenger, La Chaux-de-Fonds", "Philippe Wenger, La Chaux-de-Fonds"],
  [
    "4 Türen. Gruß, Nina Vogt, Rosenstr. 5, 77652 Offenburg PS Es eilt",
    "Nina Vogt, Rosenstr. 5, 77652 Offenburg",
  ],
  ["4 Türen. mfg k. özdemir", "K. Özdemir"],
  // All in one line, and several numbers
  ["4 Türen\nHans Velani • Hauptstr. 5 • CH 8000 Zürich", "Hans Velani, Hauptstr. 5, 8000 Zürich"],
  [
    "4 portes\nLuc Martin - 12 rue Pasteur - 74000 Annecy - 03 88 12 34 56 / 06 12 34 56 78",
    "Luc Martin, 12 rue Pasteur, 74000 Annecy, 03 88 12 34 56",
  ],
  ["4 dyer\nAgron Gashi - Prishtinë - 044 123 456", "Agron Gashi, Prishtinë, 044 123 456"],
  ["4 Türen\nHans Velani\n044 123 45 67 / 079 123 45 67", "Hans Velani, 044 123 45 67"],
  ["4 Türen\nHans Velani\n0781 / 123 456 - 0", "Hans Velani, 0781 / 123 456 - 0"],
  // Streets to their end
  [
    "4 portes\nMerci\nLuc Martin\n12 RUE PASTEUR\n74000 ANNECY",
    "Luc Martin, 12 RUE PASTEUR, 74000 ANNECY",
  ],
  [
    "4 portes\nLuc Martin\n12 rue du 8 Mai 1945 à Annecy",
    "Luc Martin, 12 rue du 8 Mai 1945, Annecy",
  ],
  [
    "4 dyer\nAgron Gashi\nRruga 28 Nëntori 5, Prishtinë",
    "Agron Gashi, Rruga 28 Nëntori 5, Prishtinë",
  ],
  [
    "4 Türen\nHans Velani\nSt. Galler Strasse 12B, Gossau",
    "Hans Velani, St. Galler Strasse 12B, Gossau",
  ],
  ["4 Türen\nHerr Dr. Velani", "Herr Velani"],
  ["Mein Name ist Dr. Hans Velani. 4 Türen", "Hans Velani"],
  ["hallo hier ist der thomas wrede von der feuerwehr also wir bräuchten 4 türen", "Thomas Wrede"],
  ["4 Türen streichen 🙏🏻 Danke ☀️ Lea Meier", "Lea Meier"],
  // Whose firm stands behind a first name
  ["4 portes. Merci Fabrice du garage Renaudin", "Garage Renaudin, Fabrice"],
  ["4 Türen. Gruß, Tom vom Autohaus Keller", "Autohaus Keller, Tom"],
  ["4 dyer. Flm, Arta nga salloni Bella", "Salloni Bella, Arta"],
  ["4 Türen. Danke euch, Korbinian (TSV Aying)", "TSV Aying, Korbinian"],
  [
    "Bonjour, nous voudrions 4 portes.\n\nCordialement\nMarc Rochat\nRégie du Lac SA",
    "Régie du Lac SA, Marc Rochat",
  ],
  // Names that are also words for things
  ["4 Türen. Geht das? Lisa", "Lisa"],
  ["4 dyer. Drita Hoxha, Peje", "Drita Hoxha, Peje"],
  ["4 dyer. Mimoza, Fushe Kosove", "Mimoza, Fushe Kosove"],
  ["4 dyer. Jam ne lagjen Dardania, Prishtine. Shpresa", "Shpresa, Prishtine"],
  // Companies without a legal form
  [
    "4 Türen\n\nFreundliche Grüsse\nArchitekturbüro Senn + Partner\nSimone Senn, dipl. Arch. FH",
    "Architekturbüro Senn + Partner, Simone Senn",
  ],
  [
    "4 portes\n\nHélène Besson\nArchitecte DPLG\nAtelier Besson\n9 quai des Chartrons\n33000 Bordeaux",
    "Atelier Besson, Hélène Besson, 9 quai des Chartrons, 33000 Bordeaux",
  ],
  [
    "Je suis gérante du Café de la Poste à Yverdon. 4 portes. Merci, Lucie Perrin",
    "Café de la Poste, Lucie Perrin, Yverdon",
  ],
  [
    "4 Türen.\nBitte Angebot an Steuerkanzlei Richter, Seestr. 2, 34119 Kassel.",
    "Steuerkanzlei Richter, Seestr. 2, 34119 Kassel",
  ],
  [
    "4 Türen für die Wohnanlage Am Hang 1–9 in 90409 Ulm, die wir verwalten.\nGruß\nArchitektin Eva Holt",
    "Eva Holt",
  ],
  [
    "4 Türen. Mieterin ist Frau Weber.\nAutohaus Keller\nTel. 0781 555 01 10\ninfo@autohaus-keller.example",
    "Autohaus Keller, 0781 555 01 10, info@autohaus-keller.example",
  ],
  [
    "4 Türen. Danke\nBlütenzauber\nhallo@bluetenzauber.example",
    "Blütenzauber, hallo@bluetenzauber.example",
  ],
  ["4 Türen. Gruss Architekturbüro Frey", "Architekturbüro Frey"],
  [
    "Garage Dupont\n12 rue du Lac\n1800 Vevey\n\nBonjour, 4 portes. Merci\nInès Caron",
    "Garage Dupont, Inès Caron, 12 rue du Lac, 1800 Vevey",
  ],
  [
    "Malerei Brunner\nSeestr. 2\n8810 Horgen\n\nSehr geehrter Herr Brunner\n4 Türen\nAnna Keller\nDorfweg 3\n8000 Zürich",
    "Anna Keller, Dorfweg 3, 8000 Zürich",
  ],
  ["4 Türen\nFirma Keller\nTel. 0781 555 01 10", "Firma Keller, 0781 555 01 10"],
  ["4 portes\nSARL Martin\n06 12 34 56 78", "SARL Martin, 06 12 34 56 78"],
  ["4 Türen\nWEG Parkstraße 5", "WEG Parkstraße 5, Parkstraße 5"],
  [
    "4 portes\nInès Caron - Boutique Lila\n56 rue Nationale 37000 Tours",
    "Boutique Lila, Inès Caron, 56 rue Nationale, 37000 Tours",
  ],
  [
    "4 dyer\nTeuta Morina\nBulevardi Bill Klinton 8, Prishtinë",
    "Teuta Morina, Bulevardi Bill Klinton 8, Prishtinë",
  ],
  ["4 portes. Kevin 12 rue des Lilas Pantin", "Kevin, 12 rue des Lilas, Pantin"],
  ["4 portes. Kevin Roux, 5 avenue de Lyon", "Kevin Roux, 5 avenue de Lyon"],
  // As people speak and chat
  ["oui bonjour c'est monsieur Rochat de Morges il faudrait 4 portes", "Herr Rochat, Morges"],
  ["hier ist frau keller wir hatten telefoniert wir brauchen 4 türen", "Frau Keller"],
  ["mein name ist stein ich brauche 4 türen", "Stein"],
  ["jam fatmire berisha nga gossau me duhen 4 dyer", "Fatmire Berisha, Gossau"],
  ["4 türen bitte. grüße ben", "Ben"],
  ["je m'appelle luc et je cherche 4 portes", "Luc"],
  ["4 dyer\n\nMe te mira\nSabrina dhe Florim Osmani", "Sabrina dhe Florim Osmani"],
  ["4 dyer. Liridona Hoxha, Dardania Consult shpk", "Dardania Consult shpk, Liridona Hoxha"],
  ["4 dyer. Arben Gashi, Fushe Kosove", "Arben Gashi, Fushe Kosove"],
  ["4 portes. Merci à + Yves", "Yves"],
  [
    "Hello, c'est Nadia de la boutique Fil & Laine, rue des Moulins 7 à Vevey. 4 portes",
    "Boutique Fil & Laine, Nadia, rue des Moulins 7, Vevey",
  ],
  [
    "Ici la concierge de l'immeuble Beauregard 3 à Neuchâtel, il faut 4 portes. Mme Da Silva",
    "Frau Da Silva, Beauregard 3, Neuchâtel",
  ],
  [
    "4 portes merci de me rappeler monsieur Vasseur zéro six quarante deux dix huit trente cinq onze",
    "Herr Vasseur, 06 42 18 35 11",
  ],
  [
    "4 Türen. Mein Handy null eins sieben zwei drei drei vier fünfundfünfzig sechs sieben",
    "01723345567",
  ],
  ["4 Türen. Liebe Grüße\nFranziska Ott & Paul Neumann", "Franziska Ott & Paul Neumann"],
  ["4 Türen. Schönes Wochenende", undefined],
  ["Bonjour, 4 portes. Dans l'attente,\nMarc", "Marc"],
  ["4 portes. A+ Didier", "Didier"],
  [
    "4 portes\nCdt\nVincent Le Goff\n2 venelle du Port\n29900 Concarneau",
    "Vincent Le Goff, 2 venelle du Port, 29900 Concarneau",
  ],
  ["4 Türen. Danke euch, Tobi", "Tobi"],
  ["Hallo, Hotel Krone hier, wir brauchen 4 Türen", "Hotel Krone"],
  [
    "ketu Ardita nga kompania Alfa Trade shpk ne Prishtine. Na duhen 4 dyer",
    "Alfa Trade shpk, Ardita, Prishtine",
  ],
  [
    "bonjour c'est la pharmacie du Lac à Vevey on voudrait 4 portes merci madame Favre",
    "Pharmacie du Lac, Frau Favre, Vevey",
  ],
  [
    "4 Türen. Kontakt: Frau S. Özdemir, Mainzer Str. 5, 65185 Mainz",
    "Frau S. Özdemir, Mainzer Str. 5, 65185 Mainz",
  ],
  ["4 Türen. Ihre Firma wurde mir von Familie Huber empfohlen.", undefined],
  ["4 dyer. Nexhmije nga Kloteni", "Nexhmije, Kloten"],
  ["4 dyer. Blerta nga Dardania Shpk", "Dardania Shpk, Blerta"],
  ["4 Türen. Gruß Anna Keller von der Kunz AG", "Kunz AG, Anna Keller"],
  [
    "Le syndic Gestimmo souhaite un devis pour la copropriété Les Tilleuls : 4 portes\nNathalie Garnier\nGestimmo",
    "Gestimmo, Nathalie Garnier",
  ],
  ["4 dyer. Pershendetje prej Arlindes", "Arlinda"],
  ["4 dyer emri im eshte bujar thaqi", "Bujar Thaqi"],
  ["jam agron gashi prej sankt gallen, 4 dyer", "Agron Gashi, Sankt Gallen"],
  ["c'est madame favre à lausanne il faudrait 4 portes", "Frau Favre, Lausanne"],
  ["Bonjour, Mme Favre à Lausanne. Il faudrait 4 portes", "Frau Favre, Lausanne"],
  ["4 Türen, Grüße aus Fulda, Bernd Heil", "Bernd Heil, Fulda"],
  ["4 Türen. Gruss Tom, bis bald", "Tom"],
  ["4 türen vg sabine klein, offenburg", "Sabine Klein, Offenburg"],
  ["4 türen. grüsse us thun, vreni", "Vreni"],
  ["Moin, Jan hier, bräuchte 4 Türen", "Jan"],
  ["4 Türen\nGruß\nSabine Wolf\n– Objektmanagement –\nWohnbau eG", "Wohnbau eG, Sabine Wolf"],
  ["4 türen mfg kevin lange", "Kevin Lange"],
  ["4 portes. La maison est à Rennes. Merci, Luc Petit", "Luc Petit, Rennes"],
  ["- 4 dyer\nFitore B.", "Fitore B."],
  ["ja hallo hier ist der thomas berger ich bräuchte 4 türen", "Thomas Berger"],
  ["4 Türen. mfg Olaf Brinkmann Tel 0172 3345671", "Olaf Brinkmann, 0172 3345671"],
  [
    "4 Türen\n\nDr. med. Anke Reuter\nPraxis für Allgemeinmedizin\nBahnhofstr. 19\n35390 Gießen",
    "Praxis für Allgemeinmedizin, Anke Reuter, Bahnhofstr. 19, 35390 Gießen",
  ],
  [
    "4 portes\n\nJulien Marchetti\nOffice manager\nLehnert Schuhe e.K.\n12 rue du Dr. Roux\n31000 Toulouse",
    "Lehnert Schuhe e.K., Julien Marchetti, 12 rue du Dr. Roux, 31000 Toulouse",
  ],
  ["4 portes. Maison a Tours, 3 rue du Four. Mr Roy", "Herr Roy, 3 rue du Four, Tours"],
  ["4 portes. Léa Roy, 5 allée des Pins 33700 Pessac", "Léa Roy, 5 allée des Pins, 33700 Pessac"],
  ["4 portes\nmerci\nFatima El Amrani\nPerpignan", "Fatima El Amrani, Perpignan"],
  ["4 dyer\nPershendetje prej Stuttgartit\nNaim Hyseni", "Naim Hyseni, Stuttgart"],
  ["pershendetje ktu blerim osmani prej emmen na duhen 4 dyer", "Blerim Osmani, Emmen"],
  [
    "4 Türen bitte. Meine Adresse: Anna Keller, Am Bach 2, Freiburg",
    "Anna Keller, Am Bach 2, Freiburg",
  ],
  [
    "Hallo Herr Kurti, hier Petra von der Hausverwaltung Nord. In der Lindenallee 8 fehlen 4 Türen",
    "Hausverwaltung Nord, Petra, Lindenallee 8",
  ],
  ["Salut, Marc Favre ici. Peux-tu changer 4 portes ?", "Marc Favre"],
  ["4 Türen. LG Mia & Tom", "Mia & Tom"],
  ["tung jam Fisniku prej Zugut me duhen 4 dyer", "Fisniku, Zug"],
  ["Changer 4 portes merci c'est madame Perrin à Gland", "Frau Perrin, Gland"],
  [
    "4 Türen. Mein Name ist Josef Huber Kirchplatz 4 in 84028 Landshut",
    "Josef Huber, Kirchplatz 4, 84028 Landshut",
  ],
  [
    "4 Türen\nGruß\nEva Maurer\nBlütenzauber Maurer\nMarktplatz 6\n73430 Aalen",
    "Blütenzauber Maurer, Eva Maurer, Marktplatz 6, 73430 Aalen",
  ],
  [
    "4 Türen\nGruss\nPeter Meier\nSabine Meier\nDorfweg 3\n4600 Olten",
    "Peter Meier, Dorfweg 3, 4600 Olten",
  ],
  [
    "4 portes\nLuc Aebi\nAtelier d'architecture Aebi\nPlace du Marché 3\n1800 Vevey",
    "Atelier d'architecture Aebi, Luc Aebi, Place du Marché 3, 1800 Vevey",
  ],
  [
    "Jam pronari i dyqanit „Moda Lira“. 4 dyer\nBesim Lira\nKönigstr. 40, 70173 Stuttgart",
    "Moda Lira, Besim Lira, Königstr. 40, 70173 Stuttgart",
  ],
  ["4 portes. On est au 9 rue du Stade à Muret.", "9 rue du Stade, Muret"],
  ["changer 4 portes je suis à Annecy merci", "Annecy"],
  ["Changer 4 portes d'un appart de 4.5 pièces pour le 30 juin à Nyon ?", "Nyon"],
  ["4 portes. Merci\nMme Da Silva, Villeurbanne", "Frau Da Silva, Villeurbanne"],
  ["Grüezi, Kunz Elektro AG hier, 4 Türen bitte", "Kunz Elektro AG"],
  [
    "4 Türen bitte.\ni.A. Petra Schneider\nStadtwerke Konstanz\nMarkt 4\n78462 Konstanz",
    "Stadtwerke Konstanz, Petra Schneider, Markt 4, 78462 Konstanz",
  ],
  ["4 Türen. Sandra Dos Santos", "Sandra Dos Santos"],
  ["4 portes svp, Karim, 06 12 34 56 78", "Karim, 06 12 34 56 78"],
  ["pershendetje zoti Gashi na duhen 4 dyer faleminderit Besa Morina", "Besa Morina"],
  // The office passes it on.
  ["Chef, Offerte für Familie Müller in Baden: 4 Türen", "Familie Müller, Baden"],
  ["Shefi, per banjen e Müllerit ne Baden duhen 4 dyer", "Müller, Baden"],
  // Who does the work notes for whom it is.
  [
    "Guten Morgen, war gestern bei Frau Keller in Dietikon Zürcherstrasse 88. Sie braucht 4 Türen. Gruss Besim",
    "Frau Keller, Zürcherstrasse 88, Dietikon",
  ],
  ["chef bad bei müller ist so: 4 türen", "Müller"],
  ["J'étais hier chez Mme Favre à Nyon. Il faut 4 portes. Merci, Luc", "Frau Favre, Nyon"],
  ["isha dje te zonja Krasniqi në Prishtinë. Duhen 4 dyer. Flm Agim", "Frau Krasniqi, Prishtinë"],
  ["Kunde Müller, Bergstr. 3, Olten: 4 Türen", "Müller, Bergstr. 3, Olten"],
  ["Für Offerte Schule Emmen: 4 Türen. Danke, Gëzim", "Schule Emmen, Gëzim"],
  ["Ich war bei Frau Keller in Olten. Ich möchte auch 4 Türen. Gruss Anna", "Anna"],
  // Houses, shops and towns
  [
    "4 Türen\n\nWEG Rosenhof\nc/o Verwaltung Seidel\nRingstraße 77\n60327 Frankfurt am Main",
    "WEG Rosenhof, Ringstraße 77, 60327 Frankfurt am Main",
  ],
  [
    "4 Türen. Rechnung an Rosis Blumenladen, Mühlstr. 9, Tübingen",
    "Rosis Blumenladen, Mühlstr. 9, Tübingen",
  ],
  [
    "4 portes pour l'immeuble rue de Carouge 52. Merci, Luc Monnard, Gérance du Lac, Genève",
    "Gérance du Lac, Luc Monnard, Genève",
  ],
  ["4 Türen. Rechnung an die Kunz Elektro AG. Gruss Eva Lang", "Kunz Elektro AG, Eva Lang"],
  ["4 Türen. Die Küche montiert Kunz Elektro AG. Gruss Eva Lang", "Eva Lang"],
  [
    "Ich schreibe im Namen von Schreinerei Wyss GmbH. 4 Türen. Gruss Urs Wyss",
    "Schreinerei Wyss GmbH, Urs Wyss",
  ],
  ["Hallo, hier Metzgerei Ochsner aus Chur. 4 Türen", "Metzgerei Ochsner, Chur"],
  [
    "4 Türen. Mit freundlichem Gruß, Hausverwaltung Döring, Kassel",
    "Hausverwaltung Döring, Kassel",
  ],
  ["Jemi në Zürich. 4 dyer\nFirma Dardania Treuhand GmbH", "Dardania Treuhand GmbH, Zürich"],
  ["4 dyer. Agim Rexhepi, Ferizaj, 049 331 220", "Agim Rexhepi, Ferizaj, 049 331 220"],
  ["4 dyer. Sa del?\nTung, Ilir", "Ilir"],
  // "z." is a salutation in Albanian only.
  ["4 Türen, z. B. Eiche Natur. petra.lang@web.de", "petra.lang@web.de"],
  ["4 Türen. Offerte z. Hd. Frau Meier", "Frau Meier"],
  ["Na duhen 4 dyer. z. B. Krasniqi", "Herr B. Krasniqi"],
  ["4 portes à changer merci patrick lemoine", "Patrick Lemoine"],
  ["4 portes à changer merci rappelez vite", ""],
  ["4 Türen. Bahnhofstr. 14, Münster, Herr Weber", "Herr Weber, Bahnhofstr. 14, Münster"],
  [
    "4 Türen.\n\nDr. med. Anke Rehbein\nZahnarztpraxis\nMarktplatz 7\n37073 Göttingen",
    "Zahnarztpraxis, Anke Rehbein, Marktplatz 7, 37073 Göttingen",
  ],
  [
    "4 dyer në rrugën Agim Ramadani 12, Prishtinë. Liridona Gashi",
    "Liridona Gashi, rrugën Agim Ramadani 12, Prishtinë",
  ],
  ["4 dyer. Agron Morina, fshati Rahovec", "Agron Morina, Rahovec"],
  [
    "4 Türen. Riedel GmbH, Dipl.-Ing. Petra Vogt, Seestr. 12, 8002 Zürich",
    "Riedel GmbH, Petra Vogt, Seestr. 12, 8002 Zürich",
  ],
  [
    "4 Türen.\n\nJulia Brandt\nHausärztliche Praxis am Markt\nMarktplatz 3\n48143 Münster",
    "Hausärztliche Praxis am Markt, Julia Brandt, Marktplatz 3, 48143 Münster",
  ],
  [
    "4 Türen. Rechnung bitte an WEG Schulstr. 17, Postfach 1120, 65183 Wiesbaden. Danke, F. Kern",
    "WEG Schulstr. 17, F. Kern, Schulstr. 17, 65183 Wiesbaden",
  ],
  ["4 Türen. Mit freundlichen Grüßen Vogt Hausverwaltung GmbH", "Vogt Hausverwaltung GmbH"],
  ["4 portes. Merci, Sophie de la boulangerie Perret", "Boulangerie Perret, Sophie"],
  ["Duhen 4 dyer. Flm, Arta nga salloni Bella", "Salloni Bella, Arta"],
  ["4 Türen. Danke euch, Korbinian (TSV Aying)", "TSV Aying, Korbinian"],
  ["4 Türen. Gruss, Eva vom 2. Stock", ""],
  [
    "hier ist der thomas wrede von der firma keller wir bräuchten 4 türen",
    "Firma Keller, Thomas Wrede",
  ],
  ["jam fatmir berisha edhe dua 4 dyer", "Fatmir Berisha"],
  ["bonjour c'est vraiment pressé on a besoin de 4 portes", ""],
  ["bonjour, c'est urgent. Je voudrais 4 portes", ""],
  ["salut c'est karim je voudrais 4 portes", "Karim"],
  ["ja hallo hier ist der Jürgen ich brauche 4 Türen", "Jürgen"],
  ["4 Türen danke meld dich", ""],
  ["4 dyer. Lulzim, përfaqësues i banorëve 044 908 115", "Lulzim, 044 908 115"],
  [
    "4 dyer. Adresa: Lagjja Dardania, hyrja 3, kati 4. Mimoza",
    "Mimoza, Lagjja Dardania, hyrja 3, kati 4",
  ],
  ["Dua 4 dyer. Mimoza, Fushë Kosovë", "Mimoza, Fushë Kosovë"],
  ["Jam në lagjen Dardania, Prishtinë. Dua 4 dyer. Shpresa", "Shpresa, Prishtinë"],
  // Without commas, as in a chat
  ["4 Türen danke Thomas Meier Freiburg", "Thomas Meier, Freiburg"],
  ["4 türen einbauen mfg sepp huber 84503 altötting", "Sepp Huber, 84503 Altötting"],
  ["4 Türen, liebe Grüße Hans Peter Vogt", "Hans Peter Vogt"],
  ["4 türen beste grüsse sandra koch winterthur", "Sandra Koch, Winterthur"],
  ["4 portes, bien cordialement famille benali", "Familie Benali"],
  ["na duhen 4 dyer te reja flm shum naim bytyqi", "Naim Bytyqi"],
  ["4 portes merci beaucoup monsieur perrin à annecy", "Herr Perrin, Annecy"],
  [
    "4 portes merci de me rappeler Julien Lambert au 06 98 76 54 32",
    "Julien Lambert, 06 98 76 54 32",
  ],
  [
    "hallo hier spricht gerda wiese ich bräuchte 4 türen meine adresse ist mühlenstraße sieben in lüneburg",
    "Gerda Wiese, Mühlenstraße 7, Lüneburg",
  ],
  ["hallo ich bins der herr krause 4 türen", "Herr Krause"],
  ["Ich bin's, Thomas Krause. 4 Türen", "Thomas Krause"],
  ["4 dyer. Rrofsh vlla, Hysni", "Hysni"],
  // What shops are called, and where they are
  ["Nous sommes une boulangerie à Fribourg, il faut changer 4 portes", "Fribourg"],
  [
    "4 portes pour notre boutique rue Sainte-Catherine à Bordeaux. Merci, Claire Dupouy",
    "Claire Dupouy, rue Sainte-Catherine, Bordeaux",
  ],
  [
    "4 Türen\nTim Fechner\nFechner & Ost Steuerberater\n76133 Karlsruhe",
    "Fechner & Ost Steuerberater, Tim Fechner, 76133 Karlsruhe",
  ],
  [
    "4 portes\nAmandine Leroy\nBoutique L'Atelier d'Amandine\n37000 Tours",
    "Boutique L'Atelier d'Amandine, Amandine Leroy, 37000 Tours",
  ],
  // Whom they greet without a comma, and greetings in short
  ["Hallo Peter Baumann\n4 Türen\nFrdl. Grüsse", ""],
  ["Guten Tag Malergeschäft Gashi\n4 Türen\nViele Gr Anna", "Anna"],
  ["Liebe zusammen\n4 Türen\nBG Anna Huber\n+ 41 79 123 45 67", "Anna Huber, +41 79 123 45 67"],
  ["4 portes, un grand merci", ""],
  ["Hallo, hier Fam. Meier. 4 Türen", "Familie Meier"],
  ["Ich bin Frau Anna Maria Keller und brauche 4 Türen", "Frau Anna Maria Keller"],
  ["Ich bin Ursula von Allmen und brauche 4 Türen", "Ursula von Allmen"],
  [
    '4 dyer\nFaton Morina\nRestorant "Te Lisi"\n20000 Prizren',
    "Restorant Te Lisi, Faton Morina, 20000 Prizren",
  ],
  // "Rruga" also begins what is told of a road.
  [
    "Rruga B, hyrja 3, Prishtinë. Na duhen 4 dyer. Mimoza Rexhepi",
    "Mimoza Rexhepi, Rruga B, hyrja 3, Prishtinë",
  ],
  // Behind what they are
  ["4 dyer. Kontakti Besa Morina 044 123 456", "Besa Morina, 044 123 456"],
  // What somebody is, where he writes from and who has the keys
  [
    "Ich bin die Nachbarin von Frau Keller. 4 Türen streichen. Liebe Grüße Ewa Kowalczyk",
    "Ewa Kowalczyk",
  ],
  ["4 Türen streichen\nViele Grüße vom Bodensee\nBarbara und Uwe Nägele", "Barbara und Uwe Nägele"],
  [
    "4 Türen. Die Schlüssel liegen bei meiner Schwester, Frau Irmgard Bauer, Tel. 0851 44120.\nGruß Hans Bauer",
    "Hans Bauer",
  ],
  [
    "4 Türen\nGiuseppe Romano\nRistorante Da Peppe\nMarktplatz 4, 78462 Konstanz",
    "Ristorante Da Peppe, Giuseppe Romano, Marktplatz 4, 78462 Konstanz",
  ],
  [
    "4 Türen\nHerr Hans Velani, Hauptstrasse 12, 9000 St. Gallen, 079 123 45 67",
    "Herr Hans Velani, Hauptstrasse 12, 9000 St. Gallen, 079 123 45 67",
  ],
  [
    "4 Türen\nHans Velani · 0781 / 123456 · info@velani.ch",
    "Hans Velani, 0781 / 123456, info@velani.ch",
  ],
  [
    "4 dyer\nDrita Morina\nButik Drita\nRue de Lausanne 52",
    "Butik Drita, Drita Morina, Rue de Lausanne 52",
  ],
  // What stands behind a town is no part of it, unless it is.
  ["Können Sie in 8048 Zürich Fenster einbauen? Es sind 4 Stück.", "8048 Zürich"],
  ["4 Türen in 10115 Berlin Mitte ersetzen", "10115 Berlin Mitte"],
  // One more word at the end is no signature, unless it is known as a name.
  ["4 Türen. Danke und bis Montag", ""],
  ["4 portes. Merci ! Bon Dimanche", ""],
  // Things that are also streets, labels, and short numbers
  ["4 Türen. Gruss Anna Keller, Kiesweg 12", "Anna Keller, Kiesweg 12"],
  ["4 Türen. Gruss Eva Lang\nFestnetz 089 12345\nPrivat 0171 2345678", "Eva Lang, 089 12345"],
  ["Bonjour, M. Dupont ici, il faudrait 4 portes", "Herr Dupont"],
  ["Hallo liebes Maler-Team\n4 Türen\nKunde Herr Brunner", "Herr Brunner"],
  ["4 Türen\nFreundliche Grüsse\nM. Jean Dupont", "Herr Jean Dupont"],
  ["Lahr, 12.03.2026\n4 Türen, sonst nichts\nHans Meier, www.meier.ch", "Hans Meier"],
  ["4 Türen für Herrn Hans Brunner, Lahr", "Herr Hans Brunner, Lahr"],
  // As it is copied from a web page
  [
    "Vorname\nAnna\nNachname\nKeller\nPLZ\n8000\nOrt\nZürich\nNachricht\n4 Türen",
    "Anna Keller, 8000 Zürich",
  ],
  [
    "4 Türen lackieren\n\nGruß\nSven Albrecht\nAlbrecht Immobilien",
    "Albrecht Immobilien, Sven Albrecht",
  ],
  ["Mir händ öppe 4 Türe zum striiche.\nGruess\nMaria Chiesa", "Maria Chiesa"],
  [
    "4 dyer. Rr. Bahnhofstr. 12, Olten, Kushtrim 078 905 31 44",
    "Kushtrim, Bahnhofstr. 12, Olten, 078 905 31 44",
  ],
])("who wrote, and that it is no work: %s", (message, expected) => {
  // Both undefined and the empty string lead to the empty list, so a table may use either for an
  // unknown sender. Otherwise the list must hold exactly the one expected line.
  expect(sender(message)).toEqual(expected ? [expected] : []);
  // An array in `toMatchObject` must have the same length, so there is one row and no second. Its
  // quantity of 4 shows that no house number, postcode or telephone number was counted, and the
  // empty `also` that nothing of the signature was left over as a wish that nobody understood.
  expect(works(message)).toMatchObject([{ qty: 4, also: "" }]);
});

// A message can name a tenant, a mother, an architect or an occupied house. Such people and
// addresses stand in the sentence about the work, while the sender signs below it. The cases put
// both into one message, so that taking the first name or the first street that comes along would
// fail.
test("others that a message names are not its sender", () => {
  // The flat belongs to one person and another one signs. The sentence is kept apart from the
  // signature to show which part must contribute nothing to the contact.
  const flat = "Die Wohnung von Frau Maier braucht 4 Türen.";
  expect(sender(`${flat} Gruss, Thomas Kern`)).toEqual(["Thomas Kern"]);
  // Here the other person comes with a telephone number and a street, hence with more than the
  // sender gives of himself. The number of details must not decide: the firm and the person below
  // are expected, without the number and the street of the tenant.
  expect(
    sender(
      "La locataire, Mme Weber, 079 123 45 67, Dorfweg 3, a une fuite.\nRégie du Lac SA – Service technique\nAnne Roy",
    ),
  ).toEqual(["Régie du Lac SA, Anne Roy"]);
  // Nor does he live where his mother does.
  const mother = "4 portes. Elle habite Route de Chêne 64, 1208 Genève.";
  // "Elle habite" ties the address to somebody else. The expected line has the name alone, with
  // neither street nor town, although both are complete and the signature offers no address that
  // could take their place.
  expect(sender(`${mother} Merci, Philippe Aubert`)).toEqual(["Philippe Aubert"]);
  // The same surname stands in the address of the work and in the signature. That makes the two
  // relatives, not one person, so the first name, the street and the town above must not slip into
  // the contact.
  const hers = "4 Haltegriffe. Adresse: Hanna Zbinden, Dorfstrasse 17, 3110 Münsingen.";
  expect(sender(`${hers}\nGruss, Beat Zbinden`)).toEqual(["Beat Zbinden"]);
  // The street stands in a sentence about a tenant who moves out. It is where the doors are
  // lacquered, not where the writer lives, so his name is expected without it.
  const tenant = "Die Mieterin in der Schillerstr. 9 zieht aus. Danach 4 Türen lackieren.";
  expect(sender(`${tenant}\nGruß, Sven Albrecht`)).toEqual(["Sven Albrecht"]);
  // "Architekt:" is a label in front of a firm that planned the work. The firm may not become the
  // sender's company, although the signature names none that would compete with it.
  const planned = "4 Türen.\nArchitekt: Büro Stein.\nMit freundlichen Grüßen\nFamilie Huck";
  expect(sender(planned)).toEqual(["Familie Huck"]);
  // In a letter that is all capitals "M." ends both a length and the French title. Behind "30" it
  // is the metre; behind the thanks it is the salutation, which the contact holds as "Herr"
  // whatever the language of the letter.
  expect(sender("HECKE SCHNEIDEN 30 M. RASEN MÄHEN 200 M2. MERCI, M. DUPONT")).toEqual([
    "Herr Dupont",
  ]);
  // Nor does the house that is worked on stand above a post-office box.
  expect(sender("4 dyer në Wiesenstrasse 10\nVjosa Mehmeti\nPostfach, 8400 Winterthur")).toEqual([
    "Vjosa Mehmeti, Postfach, 8400 Winterthur",
  ]);
});

// The opposite case to the tables above: a complete address without any wish. Its house number and
// postcode are figures, and yet no row may come of them, while the contact has to be complete.
test("an address alone asks for nothing", () => {
  const address = "Anna Meier, Hauptstrasse 12, 8000 Zürich";
  expect(works(address)).toEqual([]);
  // The text goes in and comes out the same, because it already has the order in which `sender`
  // joins the parts: name, street, then postcode and town.
  expect(sender(address)).toEqual([address]);
});

// Messages of very few words beside the language expected for them. "3 portes svp" has just the
// short French word to go by, and the last one but one has to be German although "Laminat" is
// written alike in Albanian messages of this file. Null is expected for the list with a price and
// a mail address, which must not be settled by the ending of that address.
test.each([
  ["Zaun 20 m lang und 1,8 m hoch", "de"],
  ["3 portes svp", "fr"],
  ["Me duhet lyerje 40 m2", "sq"],
  ["Kannst du mir 20 m² Laminat verlegen?", "de"],
  ["20 Steckdosen, je 45 €\ninfo@velani.de", null],
])("the language is that of the whole letter: %s", (message, lang) => {
  // `extract` asks the letter as the customer wrote it first and the one in plain words only if
  // the first gives nothing. The order matters for short messages, since the plain words may have
  // lost the ones that showed the language.
  expect(extract(message).lang).toBe(lang);
});

// "Hier ist die …" also introduces a caller, and "von" also stands in surnames. In these messages
// a paper follows the first and a time follows the second, so together they look much like a
// person who gives his name. The empty object is compared in full: not even a single field such as
// a last name may be filled.
test("papers that a message brings are nobody's name", () => {
  for (const paper of [
    "Abrechnung von letzter Woche",
    "Bestellung von Montag",
    "Stundenliste von Mai",
  ])
    expect(extract(`Hallo, hier ist die ${paper}: Laminat 40 m²`).contact).toEqual({});
});

// Three letters of owners. In the first two the address or town is that of what they let and must
// stay out of the contact. In the third the address stands behind the signature and must stay in,
// although a tenant and a flat are mentioned as well. Dropping all addresses in letters about
// tenants would pass the first two and fail the last.
test("the house of a tenant is not the address of its owner", () => {
  const flat = "Remplacer l'évier de ma locataire, l'appartement est au 3 rue Pasteur à Dijon.";
  expect(sender(`${flat}\nCordialement\nBernard Maillot`)).toEqual(["Bernard Maillot"]);
  // A town alone, without street or postcode, is tied to the studio by "que je loue à". The
  // expected line has just the name, so the town may not be taken for the place where the owner
  // lives.
  const studio = "La locataire part du studio que je loue à Grenoble : 4 portes.";
  expect(sender(`${studio} Merci, Paul Roy`)).toEqual(["Paul Roy"]);
  const own =
    "Unsere Mieterin hat in der Wohnung kein Licht. Gruss Anna Keller, Dorfweg 3, 8000 Zürich";
  // The counterpart: here the address follows the name directly, behind the greeting. It is the
  // sender's own, and the tenant in the sentence before changes nothing about that.
  expect(sender(own)).toEqual(["Anna Keller, Dorfweg 3, 8000 Zürich"]);
});

// Two capitalised words at the end of a message look like a first and a last name. Here they are
// rooms, colours, frames and points of the compass. The first case has both, a heading of that
// kind above and a true signature below, and expects the signature with its number.
test("rooms and colours at the end of a message signed nothing", () => {
  expect(sender("Elektro Küche\n5 Steckdosen\nJens Otto, Tel. 0761 555 12 34")).toEqual([
    "Jens Otto, 0761 555 12 34",
  ]);
  // Three lines of two capitalised words each, the last of them in the very place of a signature.
  // The list below "Bitte streichen:" has to be read as rooms down to its end, so nobody signed.
  expect(sender("Bitte streichen:\nBüro Nord\nBüro Süd\nFlur West")).toEqual([]);
  expect(sender("3 Türen streichen. Farbe Weiss")).toEqual([]);
  expect(sender("Korkboden 12 m²\nLinoleum Grau")).toEqual([]);
  expect(sender("3 Türen lackieren inkl. Zargen")).toEqual([]);
  // The words with the year would look like a street with its number. `extract` removes them with
  // BUILT from the text in which it looks for the contact, so no street is left to find, and the
  // letter that the works are read from is not touched by it.
  expect(sender("Haus Baujahr 1985, Fassade streichen 180 m²")).toEqual([]);
});

// The same two letters, "du", stand in this letter as an Albanian word for a wish and as part of a
// French street. The first has to be put into standard words, the second must not be touched.
// `besidesAddresses` sees to that by hiding the street behind a private sign during the step and
// putting it back afterwards.
test("an address stays as it is in an Albanian letter", () => {
  const letter = "Përshëndetje, du me ngjyros muret 40 m2.\nrue du Lac 5, 1003 Lausanne";
  // The contact is expected letter for letter, with the small first letter of the street. A street
  // that was translated or given a capital on the way would fail here.
  expect(sender(letter)).toEqual(["rue du Lac 5, 1003 Lausanne"]);
});

// The texts of rows are shown in an offer, so they must read as the customer wrote them, minus
// what has a field of its own or says nothing of the work. Passive and polite forms are turned
// into a thing with its infinitive, and the words for quantity, price, greeting and wish are gone.
test("a work keeps the customer's words, without quantity, price and talk", () => {
  const texts = (message: string) => works(message).map(({ text }) => text);
  expect(texts("4 Türen mit Entsorgung der alten")).toEqual(["Türen mit Entsorgung der alten"]);
  // Customer, wish and quantity stand in one sentence with the work. The name in front of "möchte"
  // must not remain in the text, where it would appear as part of the thing.
  expect(texts("Frau Drita Krasniqi möchte 4 Türen streichen")).toEqual(["Türen streichen"]);
  // A question about the price, with a spoken short article. What remains is the thing, and a verb
  // that the customer did not use is added at its end, so the row says what is to be done.
  expect(texts("Was kostet ne neue Küche?")).toEqual(["neue Küche montieren"]);
  const birch = "Uns ist die große Birke im Garten zu hoch geworden, die müsste gefällt werden.";
  // The thing stands in the first half of the sentence and the verb in the second, behind a comma
  // and a pronoun. The row joins the two, keeps the place, and drops the reason why the tree is to
  // go.
  expect(texts(birch)).toEqual(["Birke im Garten fällen"]);
  // The second thing stands behind its quantity, the first one before it. In both cases the number
  // is cut out and verb and noun close up: "intalu 70m kabell" becomes "intalu kabell", with the
  // customer's spelling kept.
  expect(texts("ngjyros mure 240qm edhe intalu 70m kabell")).toEqual([
    "ngjyros mure",
    "intalu kabell",
  ]);
  expect(
    texts("Grüezi, könnten Sie uns bitte 24 m² Wandfliesen im Bad verlegen? à 45 €/m²"),
  ).toEqual(["Wandfliesen im Bad verlegen"]);
  expect(texts("Linoleum 12 m²")).toEqual(["Linoleum"]);
  // Makers' names with a legal form stand inside the works. They are taken for firms on the way,
  // so they have to come back as they were written and may neither vanish from the text nor end
  // the row early.
  expect(texts("2 Türen von Jeld Wen GmbH, 3 Fenster von Internorm AG")).toEqual([
    "Türen von Jeld Wen GmbH",
    "Fenster von Internorm AG",
  ]);
  // Street and house number tell where, and they go, while "(4 Etagen)" tells how much there is to
  // clean and stays. The passive "soll geputzt werden" is shortened to the infinitive at the end
  // of the text.
  expect(texts("Im Treppenhaus Schulstr. 17 (4 Etagen) soll geputzt werden")).toEqual([
    "Im Treppenhaus (4 Etagen) putzen",
  ]);
  expect(texts("Muri 14 m2 duhet suvatuar")).toEqual(["Muri duhet suvatuar"]);
  // The work is a noun inside a polite question for an offer. Only the noun with what belongs to
  // it may stay, as asking for an offer is not itself a work.
  expect(texts("Könnten Sie für das Streichen der Küche ein Angebot machen?")).toEqual([
    "Streichen der Küche",
  ]);
  expect(texts("Können Sie mir ein Angebot für die Fassade machen, 200 m²?")).toEqual(["Fassade"]);
  // Filler in the middle and a question at the end are both dropped, and so is the 3, which lies
  // in the quantity. The verb and the thing are then neighbours, although three words parted them
  // in the message.
  expect(texts("Pourrais-tu venir poser genre 3 étagères, c'est possible ?")).toEqual([
    "poser étagères",
  ]);
  // Nobody said that these are euros.
  const [{ also = "" } = {}] = works("60 m² Wände streichen, ein anderer Maler will 12 pro m²");
  // The price of somebody else has no currency, so it must not become the price of the row. It is
  // not thrown away either: the words have to show up in `also`, where a reader can see them. The
  // defaults in the destructuring above make a missing row fail this comparison instead of
  // stopping the test with a type error.
  expect(also).toBe("ein anderer Maler will 12 pro m²");
  // An offer doesn't ask.
  expect(texts("Ein neues Waschbecken bräuchten wir auch noch")).toEqual(["neues Waschbecken"]);
  // "Gleich auch" and the wish are gone, and the verb stands directly behind the thing. Words that
  // only connect the sentence with the previous one have no meaning in a row.
  expect(texts("Das WC möchten wir gleich auch auswechseln")).toEqual(["WC auswechseln"]);
  // The thing, and not where it is
  expect(texts("Auf der Terrasse ist Moos, 30 m². Bitte entfernen.")).toEqual([
    "Moos auf der Terrasse entfernen",
  ]);
  // The boards are loose and the terrace is merely where they lie, so the boards are what is laid.
  // The thing comes from the first sentence and the verb from the second, and the place stays
  // between them.
  expect(texts("3 Platten auf der Terrasse sind locker. Bitte neu verlegen.")).toEqual([
    "Platten auf der Terrasse verlegen",
  ]);
});

// A number in brackets behind a work is its quantity when the bracket names the same thing once
// more: eight doors, five sockets. In the last message the bracket counts rooms, which are not
// sold by the piece when they are painted, so the row falls back on a quantity of 1 that is marked
// as a guess.
test.each([
  ["repeindre les portes des cabines (8 portes)", 8],
  ["Steckdosen im Büro ersetzen (5 Steckdosen)", 5],
  ["me i ly dyert e kabinave (8 dyer)", 8],
  // Rooms are not what is painted.
  ["Zimmer streichen (3 Zimmer)", 1],
])("things are counted in brackets behind their work: %s", (message, qty) => {
  // The table gives just one value, and the mark is derived from it: a quantity of 1 is expected
  // with `noQty` set, any other without. A message that truly counts one thing would therefore
  // need a table of its own. The length is checked too, so the bracket may not become a second
  // row.
  expect(works(message)).toMatchObject([{ qty, noQty: qty === 1 }]);
});

// Customers often report what is wrong and name no work. The verb of the fault has to stay in the
// row, since without it a tap or a shutter alone would read like an order for a new one. The
// messages put the verb before the thing, between place and thing, or split it in two.
test.each([
  ["bei uns im bad tropft der wasserhahn am waschbecken", "tropft"],
  ["hallo, klemmt der rollladen an der wand hinten und was kostet das", "klemmt"],
  ["Bei uns in der Küche leckt der Geschirrspüler", "leckt"],
  ["Im Bad läuft der Siphon am Waschbecken aus", "läuft"],
])("a row tells what is wrong: %s", (message, fault) => {
  // Exactly one row is expected, and its text merely has to contain the verb. The exact wording
  // may change without breaking this test, but a second row for the place or for the question
  // about the price would.
  expect(works(message).map(({ text }) => text)).toEqual([expect.stringContaining(fault)]);
});

// Spoken forms are put into standard words before the works are read, so that the word lists
// apply. Afterwards `spokenIn` leads the rows back. Expected are therefore the verbs as the
// customer typed them and not the standard ones, with both quantities removed.
test("works in spoken Albanian keep the customer's words, too", () => {
  const message = "Pershendetje, du me heq tapetat 20 m2, edhe me boj murin 40 m2";
  expect(works(message).map(({ text }) => text)).toEqual(["heq tapetat", "boj murin"]);
});

// Builds messages from parts instead of listing them. "#" stands for the height and "@" for the
// length, and each group has things, ways to tell a height and ways to tell a length in its
// language. The height always comes first here, because a reader that takes the first measure as
// the quantity would get 2.5 instead of 18.
test.each([
  // Things paid by their length, and a wall
  [
    "und",
    ["Hecke schneiden", "Zaun", "Trennwand"],
    ["# m hoch", "# m Höhe"],
    ["@ m lang", "@ m Länge"],
  ],
  [
    "et",
    ["tailler une haie de", "clôture de", "cloison de"],
    ["# m de haut", "# m de hauteur"],
    ["@ m de long", "@ m de longueur"],
  ],
  [
    "dhe",
    ["prerja e gardhit", "gardh", "mur gipsi"],
    ["# m i lartë", "# m lartësi"],
    ["@ m i gjatë"],
  ],
] as const)("a height before the length is none: %s", (and, things, heights, lengths) => {
  // The position in the list matters: the first two things are sold by their length and the third
  // is a wall. A new thing has to be put in the right place, as the expected quantity below
  // depends on the index.
  for (const [at, thing] of things.entries()) {
    for (const high of heights) {
      for (const long of lengths) {
        // The two measures are joined once by a comma and once by the word of that language.
        // German and French give 3 things × 2 heights × 2 lengths × 2 joints, hence 24 messages
        // each, and Albanian, which has one way to tell a length, gives 12.
        for (const joint of [",", ` ${and}`]) {
          const message = `${thing} ${high.replace("#", "2,5")}${joint} ${long.replace("@", "18")}`;
          // A wall is priced by its area, 18 m × 2.5 m = 45 m², so there both measures count. A
          // hedge or a fence is priced by its length, so the height must leave the 18 alone.
          const qty = at === 2 ? 45 : 18;
          // The message is put into both sides of the comparison. It always agrees, but it appears
          // in the report when a row is wrong, which is the only way to see which of the many
          // combinations failed inside one test.
          expect([message, works(message)]).toMatchObject([message, [{ qty, noQty: false }]]);
        }
      }
    }
  }
});

// A list that lost its line breaks keeps its numbers, and these look like quantities of what
// follows. "2. 4 Türen" has to give doors whose text holds neither number. The last message shows
// the limit: in front of "Stock" the same figure with a full stop names the storey and has to stay
// in the text.
test.each([
  ["1. Rollrasen 2. Zaun 20 m 3. Decke streichen", "Rollrasen", "Zaun", "Decke streichen"],
  ["Bitte Angebot: 1. Laminat 20 m² 2. 4 Türen", "Laminat", "Türen"],
  ["1. Gazon en rouleau 2. Clôture 20 m", "Gazon en rouleau", "Clôture"],
  ["1. Laminat 20 m2 2. Gardh 20 m", "Laminat", "Gardh"],
  ["1. Stock Laminat 20 m², 2. Stock Laminat 30 m²", "1. Stock Laminat", "2. Stock Laminat"],
])("the numbers of a list on one line are no words of it: %s", (message, ...texts) => {
  // Texts are compared, not quantities, so a list number that stuck to a row or one that split a
  // row in two shows up directly. The order of the rows is that of the message.
  expect(works(message).map(({ text }) => text)).toEqual(texts);
});

// Two works often share one sentence, and it has to be decided how far a verb reaches. A verb with
// its own quantity belongs to its neighbour: the fence is not painted together with the walls.
// Where the second half has the verb for both, as with doors and windows that are lacquered, it is
// expected in both rows. One thing with two verbs gives two rows, unless sawing up and carting off
// are told of one felled tree.
test.each([
  ["Neuer Zaun 20 m und Wände streichen 40 m²", "Neuer Zaun", "Wände streichen"],
  ["Rollrasen 50 m² und Rasen mähen 200 m²", "Rollrasen", "Rasen mähen"],
  ["Laminat 20 m² (Wohnzimmer), 9 m² (Flur)", "Laminat (Wohnzimmer)", "Laminat (Flur)"],
  ["Bis Ende Monat 3 Türen, Laminat (mind. 20 m², 30 €)", "Türen", "Laminat"],
  ["Laminat 20 m² und Fenster putzen 5 Stk", "Laminat", "Fenster putzen"],
  ["Heckenschnitt 20 m und 5 m Randsteine setzen", "Heckenschnitt", "Randsteine setzen"],
  ["ngjyros mure 40 m2 dhe derë e re", "ngjyros mure", "derë e re"],
  [
    "Jemand, der 4 Lampen aufhängt und eine Steckdose versetzt",
    "Lampen aufhängt",
    "Steckdose versetzt",
  ],
  ["Fasade stiropor 90 m2\nmrezim edhe ngjitje 90 m2", "Fasade stiropor", "mrezim edhe ngjitje"],
  [
    "Kam nje mur 12 m te gjate 2 m te larte qe duhet me knauf. Gletim i murit",
    "mur 12 x 2 m qe duhet me knauf",
    "Gletim i murit",
  ],
  ["Eine Birke liegt im Garten. Bitte zersägen und abfahren", "Birke zersägen und abfahren"],
  ["Wir brauchen für zwei Wochen 2 Bautrockner", "Bautrockner für zwei Wochen"],
  // But what is done to both
  ["Türen 5 Stk und Fenster lackieren 4 Stk", "Türen lackieren", "Fenster lackieren"],
  ["20 Kirschlorbeer liefern und pflanzen", "Kirschlorbeer liefern", "Kirschlorbeer pflanzen"],
  ["4 Bilder aufhängen", "Bilder aufhängen"],
])("each work has its own verb and thing: %s", (message, ...texts) => {
  // The expected texts are collected from the rest of the table row, so a pair may name one, two
  // or more works. Their number is checked along with their wording.
  expect(works(message).map(({ text }) => text)).toEqual(texts);
});

// A comma usually parts works, but behind it may also stand a quality of the thing before. Neither
// "bodengleich" nor "dreifach verglast" is a work, and the thing that is replaced is none either,
// so a single row keeps all of it.
test("what a thing is like, and what it replaces, stays with it", () => {
  const texts = (message: string) => works(message).map(({ text }) => text);
  expect(texts("Wir möchten statt der Badewanne eine Dusche, bodengleich")).toEqual([
    "statt der Badewanne eine Dusche, bodengleich",
  ]);
  expect(texts("2 neue Fenster, dreifach verglast")).toEqual(["neue Fenster, dreifach verglast"]);
});

// The kind of work is checked by its name in the library. A compound or a group of words holds
// another thing's name inside it, as the shower in its door, and the more general match must not
// win over the right one.
test("the door of a shower is no shower, and a stump no lawn", () => {
  // Optional chaining gives undefined for a row that no library work fits, which would then be
  // visible in the comparison instead of ending the test with an error.
  const names = (message: string) => works(message).map(({ lib }) => lib?.de);
  expect(names("2 neue Duschtüren")).toEqual(["Duschwand montieren"]);
  expect(names("changer la porte de douche")).toEqual(["Duschwand montieren"]);
  expect(names("Wurzel ausfräsen")).toEqual(["Stubben fräsen"]);
  // The number and the place under the ceiling must not lead to a work on the ceiling itself.
  // Spots are lamps, so the expected work is the mounting of a lamp.
  expect(names("10 spots LED au plafond")).toEqual(["Leuchte montieren"]);
});

// A work may be named once, with the rooms and their sizes behind it or on lines below. One row
// for each room is expected, 26 m² and 14 m², and not one of 40 m². The work is repeated, the
// sizes are not added, and neither the sentence that introduces the rooms nor the thanks below
// them makes a row.
test("one work, or several, for rooms that stand behind or below it", () => {
  const found = (message: string) => works(message).map(written);
  // Shared by the messages below, which join the same rooms with bullets, with line breaks or with
  // commas. The outcome must not depend on which of these the customer used.
  const rooms = ["Schlafzimmer 26 m²", "Kinderzimmer 14 m²"];
  const laid = ["26 m² Laminat verlegen", "14 m² Laminat verlegen"];
  expect(found(`Laminat verlegen in folgenden Räumen:\n- ${rooms.join("\n- ")}`)).toEqual(laid);
  expect(found(`Wir möchten Laminat verlegen lassen.\n${rooms.join("\n")}\n\nDanke`)).toEqual(laid);
  // The sizes belong to what goes, too.
  const both = ["? 40 m² Bodenbelag entfernen", ...laid];
  // The old carpet lies in the same two rooms, and nobody measured it by itself. It gets one row
  // with the sum, 26 + 14 = 40 m², marked as a guess, while the new floor keeps its two certain
  // rows.
  expect(found(`Teppich raus und Laminat verlegen: ${rooms.join(", ")}`)).toEqual(both);
  expect(found(`Teppich raus und Laminat verlegen:\n${rooms.join("\n")}`)).toEqual(both);
  // Two works and two rooms. The figures are those of the rooms, which fit a ceiling but say
  // little of its walls. So each ceiling gets its own certain row, 45 and 20 m², and the walls a
  // single one with the sum of 65 m² and a question mark.
  expect(found("Peinture des murs et des plafonds : salon 45 m², cuisine 20 m²")).toEqual([
    "? 65 m² Wände streichen",
    "45 m² Decke streichen",
    "20 m² Decke streichen",
  ]);
});

// Collects what must not lead to a row: headings, greetings, quoted mail, things that others do,
// times, questions to the office. Most cases put such a sentence beside one real work and expect
// that one alone. Some put the near opposite next to it, where a second work is wanted after all,
// so that dropping whole sentences too eagerly fails as well.
test("lines that introduce a list, greetings and the firm's own letter are no works", () => {
  // Four lines, each for another reason without a work: a heading with a size, a greeting, thanks
  // for windows that were delivered already, and a line behind ">". `ownLetter` has to settle on
  // the part above the quoted line, or the tiles in it would become a row.
  expect(works("Bad, 12 m²:\nGrüezi mitenand\nDanke für die 3 Fenster\n> 40 m² Fliesen")).toEqual(
    [],
  );
  // Values that are no message at all go through the same path. Null and undefined are read as an
  // empty letter and the 5 as the text "5", which is a figure without a thing. None of them may
  // throw, and none may give a row.
  for (const nothing of ["", undefined, null, 5, "Mobile folgt"])
    expect(extract(nothing).items).toEqual([]);
  // Nor what the customer does himself, or asks of the office.
  expect(works("Laminat 20 m², streichen machen wir selbst")).toHaveLength(1);
  // The floor is named and so is the painting, but "nous" says that the customers do it
  // themselves. The next case says the same of buying the paint. One row for the doors is left in
  // both.
  expect(works("Repeindre 4 portes. Le sol on le peint nous.")).toHaveLength(1);
  expect(works("Repeindre 4 portes. La peinture, on l'achète.")).toHaveLength(1);
  expect(works("4 Türen. Rechnung an: Verwaltung Hofer, Postfach, 8810 Horgen")).toHaveLength(1);
  // A negated work is none, even if its thing is named in full. The line below adds a number to
  // the negated thing, as a quantity is otherwise a strong sign of an order.
  expect(works("Laminat 20 m². Die Decke muss nicht gestrichen werden")).toHaveLength(1);
  expect(works("Laminat 20 m². Die 4 Türen nicht streichen")).toHaveLength(1);
  // Work of the past, with a quantity and a verb that would make a perfect row in the present. The
  // time and the perfect tense decide that the windows are there already.
  expect(works("Laminat 20 m². Vor 2 Jahren haben Sie 6 Fenster eingebaut")).toHaveLength(1);
  expect(works("Laminat 20 m². 3 Mitarbeiter sind immer da")).toHaveLength(1);
  expect(works("Wie lange trocknet der Estrich? Bitte schicken Sie ein Foto.")).toEqual([]);
  expect(works("Können wir den Termin verschieben?")).toEqual([]);
  expect(works("C'est noté, merci.")).toEqual([]);
  // Each sentence is set in front of the same measured floor. That the customer clears, chooses or
  // compares, that others do something or that it is finished, and how the offer should be laid
  // out are all talk. Several of them name a thing and a verb, as a work does, which makes them
  // easy to mistake.
  for (const talk of [
    "Möbel räumen wir vorher raus",
    "Ngjyrën e zgjedhim na",
    "C'est nous qui choisissons la peinture",
    "Heute fertig mit Abbruch",
    "La démolition est terminée",
    "Wir vergleichen noch mit zwei anderen Malern",
    "Das Gerüst stellt der Dachdecker",
    "Parketin e ka shtru vëllau",
    "Wir haben zwei Katzen, bitte Tür zu lassen",
    "Le locataire part le 31. Merci de prévoir :",
    "L'échafaudage, on en a un sur place",
    "Ein Gerüst, davon haben wir eins vor Ort",
    "Bitte getrennt nach Räumen anbieten",
    "Prix séparé par pièce svp",
  ])
    expect(works(`${talk}. Laminat 20 m²`)).toMatchObject([{ qty: 20, also: "" }]);
  // The near opposite of the cases above: somebody else is named here too, but he needs something
  // instead of doing it. So the basin counts as a second row.
  expect(works("Laminat 20 m². Ein neues Waschbecken braucht der Mieter auch")).toHaveLength(2);
  expect(works("Die Fenster putzt sonst meine Frau, jetzt brauchen wir jemanden")).toHaveLength(1);
  expect(works("Mein Mann wünscht sich eine Sauna im Keller")).toHaveLength(1);
  // The first of April is written with a figure and stands behind a comma, right after the
  // measured floor. It may neither become a quantity nor start another row.
  expect(works("Parquet 20 m², à partir du 1er avril")).toHaveLength(1);
  // Two capitalised words on a last line of their own are the signature. They must not be read as
  // a thing to be done, which would give a second row.
  expect(works("Parquet 20 m²\n\nClaire Montagnier")).toHaveLength(1);
  // A picture that was pasted as text.
  const start = cpuUsage();
  // The nine signs are repeated 5000 times, 45,000 in all, which stays below the 50,000 that
  // `ownLetter` reads. There is no blank in them, so `inLines` replaces the whole run by "…"
  // before any of the larger expressions sees it. Without that step they would have to search an
  // endless word.
  expect(works(`Laminat 20 m²\n${"iVBORw0K,".repeat(5000)}`)).toHaveLength(1);
  // `cpuUsage` counts microseconds, so the limit is 15 seconds of computing time. It is wide on
  // purpose of the check: an expression that backtracks without bound exceeds it by far, a slow
  // machine does not reach it easily.
  expect(cpuUsage(start).user).toBeLessThan(15_000_000);
});

// Each entry has a name, a piece of text that is repeated to about 12,000 signs, and the number of
// works in that piece. Zero says that the number of rows is not checked, not that there may be
// none. The pieces are chosen to be hard for expressions that look for a beginning and never find
// the end: only headings, only dates, only sizes, only blanks.
test.each([
  ["one word again and again", "Wand ", 0],
  ["a wish without an end", "je voudrais faire ", 0],
  ["a letter in another script", "Привет мир ", 0],
  ["a page without punctuation", "Startseite Kontakt Malerarbeiten Mehr erfahren ", 0],
  ["a program's log", "2027-01-04 12:07:17 INFO [worker-3] request took 480 ms status=200\n", 0],
  ["headings only", "Wand: ", 0],
  ["dates", "01.08.2026, ", 0],
  ["sizes with points", "Zimmer 3.20 x 4.50 m, ", 0],
  ["blanks", " \n\t", 0],
  ["telephone numbers", "079 123 45 67 ", 0],
  ["sizes of nothing", "20 m² ", 0],
  ["times", "um 10:30 Uhr Tür, ", 0],
  ["small letters", `- Küche: ${"streichen und spachteln und ".repeat(20)}.\n`, 0],
  ["a dictated list", "3 Türen 2 Fenster 5 Steckdosen ", 3],
  ["one line of works", "Wände streichen 20 m², 4 neue Türen, Laminat 12 m², ", 3],
])("whatever is pasted is read quickly, and no work is lost: %s", (_, pasted, works) => {
  // Makes the pasted part about equally long for all entries. The five signs of "Wand " are
  // repeated 2400 times, and a longer piece less often, so the times that are measured can be
  // compared.
  const times = Math.floor(12_000 / pasted.length);
  // The real wish stands in front, on a line of its own. Whatever follows must neither swallow it
  // nor change how it is read.
  const text = `Bitte 3 Steckdosen montieren.\n${pasted.repeat(times)}`;
  const start = cpuUsage();
  const { items } = extract(text);
  // Both readers share one budget. `isLetter` calls `extract` itself when enough signs speak for a
  // letter, so the text may be read twice in this span. What it answers is not looked at, since
  // just the time matters here.
  isLetter(text);
  expect(cpuUsage(start).user).toBeLessThan(15_000_000);
  // The first row has to be the sockets of the first line, recognised as a work of the library.
  // Optional chaining makes a lost row a failed comparison and not an error.
  expect(items[0]?.lib?.de).toBe("Steckdose montieren");
  // One row for the line in front and the stated number for each repetition. The dictated list has
  // 31 signs, so it is repeated 387 times, and with three works each 1 + 387 × 3 = 1162 rows are
  // expected. A cut of the endless line in the wrong place would lose or double some of them.
  if (works > 0) expect(items).toHaveLength(1 + times * works);
});

// "Auch", "aussi" and "edhe" carry a verb over to a second thing that has none of its own. The
// verb may stand before or behind its first thing, and it may be a fault instead of a work, with
// or without a negation. French and Albanian faults that are told of several things have to change
// to the singular when the lamp alone takes them over, unless the verb stood in front.
test.each([
  ["Zaun abreissen 20 m, Gartentor auch", "Gartentor abreissen"],
  ["Teppich raus 20 m². Sockelleisten auch, 18 m.", "Sockelleisten raus"],
  ["Vorhänge waschen, 6 Stück, Teppich auch, 12 m²", "Teppich waschen"],
  ["Démonter la clôture 20 m, le portail aussi", "Démonter le portail"],
  ["Gardhin me e hjek 20 m, edhe derën", "hjek derën"],
  ["Die Steckdose geht nicht. Die Lampe auch nicht.", "Lampe geht nicht"],
  ["Zwei Steckdosen gehen nicht und die Lampe im Flur", "Lampe im Flur geht nicht"],
  ["Deux prises ne marchent pas et la lampe du couloir", "lampe du couloir ne marche pas"],
  ["dy priza nuk punojne edhe drita e korridorit", "drita e korridorit nuk punon"],
  ["Le robinet fuit, la douche aussi", "douche fuit"],
  ["Kaputt sind 3 Steckdosen und die Lampe im Flur", "Lampe im Flur sind kaputt"],
  ["Ne marchent plus : 3 prises et la lampe du couloir", "lampe du couloir ne marchent plus"],
  ["nuk punojn 3 priza edhe drita e korridorit", "drita e korridorit nuk punojn"],
])("what is done to another thing too makes no new one: %s", (message, text) => {
  // Looks at the second row, as the first one has its verb anyway. The text must join the second
  // thing with the borrowed verb. If the sentence gave one row, the value would be undefined and
  // the test would fail.
  expect(works(message)[1]?.text).toBe(text);
});

// Each entry is a way in which programs change a text when it is copied, written as a function of
// the letter. Some change signs that nobody sees: decomposed umlauts, soft hyphens, blanks without
// width or without a break. Others set the letter among other mail. In the last one the note above
// asks for no work by itself, so the forwarded letter below has to be chosen.
test.each<[from: string, copied: (letter: string) => string]>([
  ["a Mac", (letter) => letter.normalize("NFD")],
  ["Windows", (letter) => letter.replace(/\n/g, "\r\n")],
  ["a web page", (letter) => letter.replace(/(?<=verle)/, "\u00ad").replace("Wänd", "\u200bWänd")],
  ["a text processor", (letter) => letter.replace(/ (?=m²)/g, "\u00a0").replace(/ /g, "  ")],
  ["a quotation", (letter) => `\n\n${letter.replace(/^/gm, "  ")}\n`],
  ["an answer", (letter) => letter.replace(/^/gm, "> ")],
  [
    "below one",
    (letter) => `Am 12.03.2026 schrieb Maler Huber <h@huber.ch>:\n> 5 Türen\n\n${letter}`,
  ],
  [
    "a forwarded mail",
    (letter) =>
      `Siehe unten, bitte Offerte machen. Gruss Peter, Malerei Huber\n\n-------- Weitergeleitete Nachricht --------\nBetreff: Anfrage\nDatum: 12.03.2026\nVon: Ruedi Künzli\nAn: h@huber.ch\n\n${letter}`,
  ],
])("a letter that was copied from %s is read as it was written", (_, copied) => {
  // A letter with much to lose: Swiss German, a number in words, umlauts that can be decomposed,
  // two works and a signature. It is short enough to go through all the changes above unharmed if
  // they are undone properly.
  const letter =
    "Grüezi\nChönd ihr üs d Wänd striche? Es sind fünfunddreissig m².\nLaminat verlegen 20 m²\nRuedi Künzli";
  // Compares the whole result, contact and language included, with that of the untouched letter.
  // No expected rows are written down, so this says nothing about whether the letter is read
  // rightly, only that copying it makes no difference.
  expect(extract(copied(letter))).toEqual(extract(letter));
});

// The last word of these messages is a verb with thanks, a first name and a farewell. A full stop
// that sticks to it could keep the word lists from knowing it or could turn a name into a
// sentence.
test.each([
  "Die Dachrinne am Haus ist kaputt, 12 m, bitte erneuern danke",
  "Balkontür klemmt\nGruss Sandra",
  "il faudrait changer l'évier dans la cuisine voilà merci au revoir",
])("a full stop behind the last word changes nothing: %s", (letter) => {
  // Again two readings are compared with each other. The rows, their leftovers in `also`, the
  // contact and the language must agree, so a farewell that is recognised without the full stop
  // may not become a leftover with it.
  expect(extract(`${letter}.`)).toEqual(extract(letter));
});

// People end the lines of a list with a comma, a semicolon, a full stop or nothing. The lines
// themselves have commas inside, between a thing and its qualities, so a reader that simply splits
// at commas would break them.
test.each([",", ";", "."])("what parts the lines of a list says nothing: %s", (end) => {
  const lines = [
    "- Trennwand, doppelt beplankt, mit Dämmung: 34 m²",
    "- Parquet, chêne massif : 22 m²",
  ];
  // The sign is put between the lines and not behind the last one. The same list without any sign
  // is the measure, and the results have to agree in full.
  expect(extract(lines.join(`${end}\n`))).toEqual(extract(lines.join("\n")));
});

// Two hundred works on one line, which has more than 7000 signs. `inLines` breaks lines above 1000
// signs at the end of a sentence, a part or a word, and this shows that the breaks fall between
// works and that the time stays within bounds.
test("a long list is read at once, also where it lost its line breaks", () => {
  // The sizes run from 2 to 31 and then start again. Neighbours always differ, so a row that was
  // lost, doubled or moved shows up in the comparison, while the first repeat of a size comes 30
  // rows later.
  const sizes = Array.from({ length: 200 }, (_, at) => (at % 30) + 2);
  // Each line has a second measure, the height, which must neither replace the quantity nor be
  // multiplied with it, because the area has been told already.
  const lines = sizes.map((size) => `${size} m² Wandfliesen verlegen, 2,5 m hoch`);
  // With position numbers in front and a blank as the only joint, the height of one work is
  // followed directly by "Pos. 2:" and the size of the next. The numbers must not be counted, and
  // they are the sole sign of where a work begins.
  const numbered = lines.map((line, at) => `Pos. ${at + 1}: ${line}`);
  for (const list of [lines.join(", "), numbered.join(" ")]) {
    const start = cpuUsage();
    // Compares all 200 quantities in their order. That covers the number of rows as well, so no
    // separate check of the length is needed.
    expect(extract(list).items.map(({ qty }) => qty)).toEqual(sizes);
    expect(cpuUsage(start).user).toBeLessThan(15_000_000);
  }
});

// Each pair has a message and its rows as `written` prints them, joined by commas. Many need some
// arithmetic: 2 terraces of 4 × 5 m give 40 m², a partition of 4.50 × 2.60 m gives 11.7 m², 3
// flats at 60 m² give 180 m². A house of 10 × 12 m and 6 m height has 2 × (10 + 12) × 6 = 264 m²
// of façade, with a question mark, since openings are unknown. The comments between the pairs name
// the rule that the next ones share.
test.each([
  ["Changer une trentaine de prises", "30 Stk Steckdose montieren"],
  ["Fensterreinigung:\n- Büro 40 m²\n- Flur 50 m²", "? 90 m² Fensterreinigung"],
  ["Isolation : façade 180 m², toit 90 m²", "180 m² WDVS Fassadendämmung, 90 m² Dachdämmung"],
  ["Des tuiles sont à remplacer, une quinzaine je dirais", "15 Stk Dacharbeiten"],
  ["zwei bis drei Steckdosen in der Küche", "? 3 Stk Steckdose montieren"],
  ["fünfunddreissig quadratmeter laminat", "35 m² Laminat verlegen"],
  ["cent vingt-cinq mètres carrés de parquet", "125 m² Parkett verlegen"],
  // Dictated, with all that belongs to the number
  ["parquet, dix-huit mètres carrés", "18 m² Parkett verlegen"],
  [
    "neuf prises et soixante-dix-neuf mètres de plinthes",
    "9 Stk Steckdose montieren, 79 lfm Sockelleisten montieren",
  ],
  [
    "laminat shtatmdhet metra katror edhe njizet e pes priza",
    "17 m² Laminat verlegen, 25 Stk Steckdose montieren",
  ],
  [
    "Laminat siebzehn Komma fünf Quadratmeter, Zaun dreieinhalb Meter",
    "17.5 m² Laminat verlegen, 3.5 lfm Zaun montieren",
  ],
  ["Sechshundert Quadratmeter Rasen mähen", "600 m² Rasen mähen"],
  ["deux trois prises", "? 2 Stk Steckdose montieren"],
  // Who is told where they are, or how they are, counts none of them twice.
  ["8 Steckdosen, 3 in der Küche und 5 im Flur", "8 Stk Steckdose montieren"],
  ["10 spots, 4 dans la cuisine et 6 dans le salon", "10 Stk Leuchte montieren"],
  ["Zwei Dachfenster, eins 78x118 und eins 55x98, austauschen", "2 Stk Dachfenster einbauen"],
  [
    "3 neue Fenster (Holz), 2 Stück 120 x 140 cm und eins 60 x 80 cm in der Küche",
    "3 Stk Fenster einbauen",
  ],
  // Why something is wanted is no work, but tells how much of it there is.
  [
    "2 Fenster ziehen. Bitte die Dichtungen der Fenster ersetzen",
    "2 Stk „Dichtungen der Fenster ersetzen“",
  ],
  [
    "Am Flachdach (6 x 3 m) tritt Wasser ein. Es braucht eine neue Abdichtung",
    "18 m² Dacharbeiten",
  ],
  ["Bitte alte Silikonfugen raus und neu machen, 6 m", "6 lfm Silikonfuge erneuern"],
  // What is measured behind a wish is that of the wish.
  ["Das Parkett schleifen. 28 m² Eiche, sehr alt", "28 m² Parkett schleifen und versiegeln"],
  ["Silikon ersetzen? Badewanne und Lavabo, zusammen 5 m", "5 lfm Silikonfuge erneuern"],
  ["Fassade streichen, 90 m². Einmal grundieren, zweimal streichen", "90 m² Fassade streichen"],
  ["Fenster putzen, 8 unten und 6 oben", "14 Stk Fensterreinigung"],
  ["4 petites et 3 grandes fenêtres à nettoyer", "7 Stk Fensterreinigung"],
  // The verb behind the last place is for all of them, and so is the unit.
  [
    "15 m² Wände im Bad und 12 m² im Flur streichen",
    "15 m² Wände streichen, 12 m² Wände streichen",
  ],
  [
    "On a 28 m² de parquet dans le salon et 12 dans l'entrée à poncer",
    "28 m² Parkett schleifen und versiegeln, 12 m² Parkett schleifen und versiegeln",
  ],
  ["haie 20 m devant et 15 m derrière à tailler", "20 lfm Heckenschnitt, 15 lfm Heckenschnitt"],
  [
    "40 m lin. de haie à tailler et 12 m lin. de plinthes à poser",
    "40 lfm Heckenschnitt, 12 lfm Sockelleisten montieren",
  ],
  ["Muret 90 m2, tavani 30, me i ly krejt", "90 m² Wände streichen, 30 m² Decke streichen"],
  ["Flur 3 x 1,5 m und Küche 4 x 3 m fliesen", "4.5 m² Fliesen verlegen, 12 m² Fliesen verlegen"],
  [
    "Trennwand aus Gipskarton, 4,50 m lang und 2,60 m hoch, mit einer Tür. Danach beidseitig streichen.",
    "11.7 m² Ständerwand Trockenbau, 1 Stk Innentür einbauen, ? 11.7 m² Wände streichen",
  ],
  // Sanding and sealing a floor are one work.
  ["Parkett schleifen und ölen im Flur, 8 m²", "8 m² Parkett schleifen und versiegeln"],
  ["parquet à poncer et huiler au salon, 28 m²", "28 m² Parkett schleifen und versiegeln"],
  ["me shlajf e me llaku parketin, 28 m²", "28 m² Parkett schleifen und versiegeln"],
  ["Trennwand 12 m². Wände 95 m²", "12 m² Ständerwand Trockenbau, 95 m² „Wände“"],
  ["230 V Steckdose in der Garage", "1 Stk Steckdose montieren"],
  ["les radiateurs sont à remplacer, il y en a 9", "9 Stk Heizkörper montieren"],
  [
    "Bitte die Fensterläden streichen, 8 Paar",
    "8 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)",
  ],
  ["2 Terrassen 4 x 5 m pflastern", "40 m² Pflasterarbeiten"],
  [
    "zwei zimmer laminat das eine hat sechzehn quadratmeter das andere zwanzig",
    "36 m² Laminat verlegen",
  ],
  ["Laminat verlegen in 2 Zimmern, eins 18 und eins 14 qm", "32 m² Laminat verlegen"],
  ["Stratifié dans deux chambres, la grande fait 22 m² et l'autre 14", "36 m² Laminat verlegen"],
  [
    "Die 4 Türen nicht ersetzen, sondern neu lackieren",
    "4 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)",
  ],
  ["Der Garten hat 900 m², davon sind 600 m² Rasen zu mähen", "600 m² Rasen mähen"],
  [
    "3 Rosen schneiden. Die Terrasse ist 20 m² groß und soll gereinigt werden.",
    "3 Stk „Rosen schneiden“, 20 m² „Terrasse reinigen“",
  ],
  [
    "Repeindre 2 chambres. Changer les fenêtres, il y en a 6.",
    "? 1 m² Wände streichen, 6 Stk Fenster einbauen",
  ],
  ["un mur de parpaings à monter, 8 m de long sur 2 m de haut", "16 m² Mauerwerk erstellen"],
  ["meine mutter ist 82 die wohnungstür klemmt", "1 Stk Haustür einbauen"],
  // What a place measures says little of its walls, and nothing of its windows.
  ["In unserem Restaurant (120 m²) die Wände streichen", "? 120 m² Wände streichen"],
  ["Im Schlafzimmer die Wände streichen, es ist 4 x 5 m gross", "? 20 m² Wände streichen"],
  ["Fassade streichen. Das Haus ist 10 x 12 m, 6 m hoch.", "? 264 m² Fassade streichen"],
  ["Für unser Haus (140 m² Wohnfläche) 11 neue Fenster", "11 Stk Fenster einbauen"],
  ["Fensterreinigung für unser Büro (90 m²), 12 Fenster", "12 Stk Fensterreinigung"],
  ["Unser Garten ist 400 m² gross, die Hecke (30 m) schneiden", "30 lfm Heckenschnitt"],
  ["Wohnung 78 m² streichen", "? 78 m² Wände streichen"],
  ["2 x 15 m Dachrinne", "? 30 lfm Dachrinne montieren"],
  ["Vous changez les serrures ? J'en ai deux à faire.", "2 Stk „changez les serrures“"],
  ["Vous posez du carrelage ? J'en ai 25 m² à faire dans l'entrée.", "25 m² Fliesen verlegen"],
  ["A montoni dyer? I kemi 5 cope.", "5 Stk Innentür einbauen"],
  // A room isn't painted by its doors, nor a toilet replaced by what goes.
  [
    "2 Zimmer streichen, 4 Türen",
    "? 1 m² Wände streichen, 4 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)",
  ],
  ["Remplacer le WC, enlever la baignoire", "1 Stk WC montieren, 1 Stk Sanitär demontieren"],
  [
    "Me i montu 2 priza ne banjo edhe plafon i varur 20 m2",
    "2 Stk Steckdose montieren, 20 m² Abgehängte Decke",
  ],
  // A dog or a parking place is talk, but not where a work is named beside it.
  ["Winterdienst Parkplatz", "? 1 Einsatz Winterdienst / Schneeräumung"],
  ["Was kostet ein Zaun für unseren Hund?", "? 1 lfm Zaun montieren"],
  ["Zaun 20 m. Hund im Garten. Dritter Stock ohne Aufzug.", "20 lfm Zaun montieren"],
  ["Kanalreinigung", "? 1 Einsatz Rohrreinigung"],
  // A wall of stone is built, stone on a wall is laid.
  ["Mur en pierre naturelle, 12 m²", "12 m² Natursteinmauer / Trockenmauer"],
  ["Construire des murets en pierres sèches, 6 m²", "6 m² Natursteinmauer / Trockenmauer"],
  ["muret prej gurit, 12 m²", "12 m² Natursteinmauer / Trockenmauer"],
  ["Poser de la pierre naturelle sur les murs, 12 m²", "12 m² Naturstein verlegen"],
  ["Backsteinmauer 12 m²", "12 m² Mauerwerk erstellen"],
  ["Kalksandsteinmauer 12 m²", "12 m² Mauerwerk erstellen"],
  ["Klinkermauer 12 m²", "12 m² Mauerwerk erstellen"],
  ["Sandsteinmauer 12 m²", "12 m² Natursteinmauer / Trockenmauer"],
  // A deck is walked on, a ceiling isn't.
  ["Holzdeck 20 m²", "20 m² Holzterrasse bauen"],
  ["Holzdecke 20 m²", "20 m² „Holzdecke“"],
  ["Altputz entfernen 20 m²", "20 m² Putz abschlagen"],
  ["Muttererde 5 m³", "5 m³ Mutterboden / Humus liefern"],
  ["Das Klo ist verstopft", "? 1 Einsatz Rohrreinigung"],
  ["Dachkännel verstopft", "? 1 Einsatz Rohrreinigung"],
  // Another verb for the same work
  ["Sockelleisten kleben 20 m", "20 lfm Sockelleisten montieren"],
  ["coller du papier peint 20 m²", "20 m² Tapezieren"],
  ["Schnee schieben 3 Stunden", "3 Std Winterdienst / Schneeräumung"],
  ["Möbel zusammenbauen 3 Stunden", "3 Std Möbelmontage"],
  ["Bauschutt wegbringen 2 m³", "2 m³ Entsorgung Bauschutt"],
  ["apporter du sable 3 m³", "3 m³ Sand liefern"],
  // Short nouns in their cases
  ["Sanierung des Daches 80 m²", "80 m² Dacharbeiten"],
  ["Entfernen des alten Bodens, 20 m²", "20 m² Bodenbelag entfernen"],
  ["Ndërrimi i derës, 2 copë", "2 Stk Innentür einbauen"],
  ["Sanierung des Bades", "1 pauschal Badsanierung komplett"],
  ["Dua të rinovoj banjën", "1 pauschal Badsanierung komplett"],
  ["Bad neu machen", "1 pauschal Badsanierung komplett"],
  ["refaire la salle de bain", "1 pauschal Badsanierung komplett"],
  ["Refaire la peinture de la salle de bain, 30 m²", "30 m² Wände streichen"],
  ["Wir möchten die Küche renovieren.", "? 1 null „Küche renovieren“"],
  ["Rénovation de la cuisine", "? 1 null „Rénovation de la cuisine“"],
  ["Parkettschliff 30 m²", "30 m² Parkett schleifen und versiegeln"],
  ["Fliesenkleber 25 kg: 35 Säcke", "35 Sack „Fliesenkleber à 25 kg“"],
  ["Protéger les meubles et masquer, 2 heures", "2 Std Abklebe- und Schutzarbeiten"],
  ["Prise de mesures sur place, 1 heure", "1 Std Beratung / Aufmass vor Ort"],
  ["Curage de la canalisation", "? 1 Einsatz Rohrreinigung"],
  ["Pastrimi i gypave të kanalizimit", "? 1 Einsatz Rohrreinigung"],
  // Who is paid by the hour isn't paid by the flat's size.
  ["Putzhilfe für unsere Wohnung (70 m²), 3 Stunden pro Woche", "3 Std Bauendreinigung"],
  ["Kom bo nje shpi, 2 kate nga 110 m2. Me i suvatu muret, 480 m2", "480 m² Innenputz"],
  // In Swiss German
  [
    "mir händ en Garte mit öppe 350 m² Rase, wo alli zwei Wuche sött gmäht werde",
    "350 m² Rasen mähen",
  ],
  ["chönd ihr mir d Wänd im Wohnzimmer striiche, öppe 50 m²?", "50 m² Wände streichen"],
  [
    "Die Wände haben wir schon gestrichen. Bitte die Decken streichen, 20 m²",
    "20 m² Decke streichen",
  ],
  ["De Platz muess neu gpflästeret werde, 40 m2", "40 m² Pflasterarbeiten"],
  ["D Fenster müend greiniget werde, 20 Stück", "20 Stk Fensterreinigung"],

  // The room's size, told before, is that of its floor, and a size behind the storey that of the work.
  [
    "Wir renovieren unser Wohnzimmer, 5 x 4 m. Wir möchten Parkett verlegen lassen.",
    "20 m² Parkett verlegen",
  ],
  [
    "Notre salle de bain fait 2,5 m sur 3 m. Refaire le carrelage au sol. Pour la faïence, il y a 18 m² de murs.",
    "7.5 m² Bodenfliesen verlegen, 18 m² Wandfliesen verlegen",
  ],
  ["Suvatim në katin e dytë, 140 m2", "140 m² Innenputz"],
  ["Dans la cave, enlever le crépi et refaire, 15 m2", "15 m² Putz abschlagen, 15 m² Innenputz"],
  ["juste les murs, 28 m2, en blanc cassé", "28 m² Wände streichen"],
  // Where the blank is missing
  [
    "wir brauchen 3Fenster,4Türen und 20m2Laminat",
    "3 Stk Fenster einbauen, 4 Stk Innentür einbauen, 20 m² Laminat verlegen",
  ],
  ["na duhet nje mur 4 m i gjate 2,5 m i larte", "10 m² „mur 4 x 2,5 m“"],
  // A number without a unit has that of the one before.
  [
    "Parkett schleifen, 14 m² im Büro sowie 18 im Salon",
    "14 m² Parkett schleifen und versiegeln, 18 m² Parkett schleifen und versiegeln",
  ],
  [
    "Tailler la haie, 20 m devant et encore 15 derrière",
    "20 lfm Heckenschnitt, 15 lfm Heckenschnitt",
  ],
  ["Me pre gardhin, 20 m para edhe 15 mbrapa", "20 lfm Heckenschnitt, 15 lfm Heckenschnitt"],
  ["Carrelage sol 6 m², murs 22", "6 m² Bodenfliesen verlegen, 22 m² Wandfliesen verlegen"],
  ["Laminat: Wohnzimmer 28, Flur 8", "28 m² Laminat verlegen, 8 m² Laminat verlegen"],
  ["Laminat im Flur 8", "? 8 Stk Laminat verlegen"],
  // Some of them, or each of them
  ["Von den 6 Fenstern müssen 2 ersetzt werden", "2 Stk Fenster einbauen"],
  ["Sur 6 volets, 2 sont à repeindre", "2 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)"],
  ["2 prej 6 dritareve me i ndrru", "2 Stk Fenster einbauen"],
  ["Je 2 Steckdosen in 4 Zimmern", "8 Stk Steckdose montieren"],
  ["2 murs de 12 m² à peindre", "24 m² Wände streichen"],
  [
    "6 portes à peindre et 2 à changer",
    "6 Stk Lackierarbeiten (Türen, Fenster, Heizkörper), 2 Stk Innentür einbauen",
  ],
  [
    "Me i ly 6 dyer edhe 2 me i ndrru",
    "6 Stk Lackierarbeiten (Türen, Fenster, Heizkörper), 2 Stk Innentür einbauen",
  ],
  [
    "2 Türen ersetzen und die anderen 4 streichen",
    "2 Stk Innentür einbauen, 4 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)",
  ],
  ["4 prises au rez et 6 à l'étage", "4 Stk Steckdose montieren, 6 Stk Steckdose montieren"],
  ["Notre garage (2 portes) est à crépir, environ 45 m²", "45 m² Aussenputz"],
  [
    "Zaun 45 m und 2 Tore, ein großes 4 m und ein kleines 1 m",
    "45 lfm Zaun montieren, 2 Stk Gartentor montieren",
  ],
  // Stairs among what is cleaned
  [
    "Me i pastru 24 dritare edhe shkallet 3 kate",
    "24 Stk Fensterreinigung, ? 1 null „pastru shkallet 3 kate“",
  ],
  // What the storm took is to be replaced, not taken down.
  ["La tempête a arraché une dizaine de tuiles.", "10 Stk Dacharbeiten"],
  ["Beim Sturm hats uns ein paar Ziegel vom Dach gehauen, so 15 Stück.", "15 Stk Dacharbeiten"],
  ["Era na i ka hjek 15 tjegulla prej kulmit.", "15 Stk Dacharbeiten"],
  // Where it is cleaned, the floor is what is paid for.
  ["Kemi një zyrë 150 m2 edhe na duhet pastrim", "150 m² Bauendreinigung"],
  [
    "Façade : nettoyage haute pression puis peinture, 160 m² en tout",
    "160 m² Hochdruckreinigung, 160 m² Fassade streichen",
  ],
  [
    "Bitte streichen: Schlafzimmer Decke 14 m², Kinderzimmer 12 m²",
    "14 m² Decke streichen, 12 m² Decke streichen",
  ],
  [
    "Neue Terrasse, 24 m². Der alte Holzbelag muss weg. Daneben ein Rollrasen, 80 m².",
    "24 m² Terrassenplatten verlegen, ? 24 m² Bodenbelag entfernen, 80 m² Rasen anlegen",
  ],
  // Whoever asks for a trade wants it where he measures, and what was there before is gone.
  [
    "slt vous faites le carrelage? jai une salle de bain de 5m2 au sol et 18m2 de murs a refaire, faut enlever l ancien aussi",
    "5 m² Bodenfliesen verlegen, 18 m² Wandfliesen verlegen, ? 23 m² Fliesen abschlagen",
  ],
  [
    "Können Sie die Wohnung streichen? Es sind ca. 85 m². Wände und Decken ganz weiß.",
    "? 85 m² Wände streichen, ? 1 m² Decke streichen",
  ],
  [
    "Der Putz muss auf ca. 15 qm ab und neu verputzt werden, danach bitte streichen.",
    "15 m² Innenputz, ? 15 m² Wände streichen",
  ],
  // How many there are of what was named before
  ["Die Fenster müssen neu, das sind acht im Erdgeschoss.", "8 Stk Fenster einbauen"],
  ["Changer les fenêtres, il y en a 4 dans le salon", "4 Stk Fenster einbauen"],
  ["Dritaret me i ndrru. Jane dy ne kuzhine.", "2 Stk Fenster einbauen"],
  // A number in brackets begins no line of a list.
  [
    "Steckdosen montieren (im Bad 3) und Decke streichen 12 m²",
    "3 Stk Steckdose montieren, 12 m² Decke streichen",
  ],
  // What lies on a floor is as large.
  ["Estrich 36 m², darauf ein Epoxidharz", "36 m² Estrich verlegen, 36 m² „darauf ein Epoxidharz“"],
  // What is told of one place is wanted in all, where somebody says how many there are.
  ["3 Wohnungen, je Wohnung 60 m² Laminat verlegen", "180 m² Laminat verlegen"],
  ["Bitte pro Wohnung rechnen: 3 Wohnungen à 60 m² Laminat", "180 m² Laminat verlegen"],
  [
    "Merci de chiffrer par appartement : 3 appartements de 60 m² de stratifié",
    "180 m² Laminat verlegen",
  ],
  // Who writes is no second place.
  ["Je suis coiffeuse, salon de 40 m² à nettoyer", "40 m² Bauendreinigung"],
  [
    "2 Bäder à 6 m² fliesen und pro Bad 1 WC montieren",
    "12 m² Fliesen verlegen, 2 Stk WC montieren",
  ],
  [
    "4 étages à peindre, par étage 45 m² de murs et 12 m² de plafond",
    "180 m² Wände streichen, 48 m² Decke streichen",
  ],
  ["Në çdo kat 3 dritare me ndrru, janë 4 kate", "12 Stk Fenster einbauen"],
  ["Je Wohnung 2 Türen ersetzen", "? 2 Stk Innentür einbauen"],
  ["6 Wohnungen, in 2 Wohnungen Laminat, je Wohnung 50 m²", "? 50 m² Laminat verlegen"],
  ["2 Wohnungen streichen, 300 € pro Wohnung, Wände 120 m²", "120 m² Wände streichen"],
  // Not those of one place
  ["Laminat verlegen 60 m², Küche 10 m² nicht", "? 60 m² Laminat verlegen"],
  ["Poser du stratifié 60 m², pas dans la cuisine (10 m²)", "? 60 m² Laminat verlegen"],
  ["Laminat me shtru 60 m², kuzhina 10 m² jo", "? 60 m² Laminat verlegen"],
  // Several walls of one size
  ["2 Wände im Flur streichen, 4 x 2,5 m", "20 m² Wände streichen"],
  ["Deux murs à peindre, 4 x 2,5 m", "20 m² Wände streichen"],
  ["Mauer mit 2 Pfosten, 6 x 1,2 m", "7.2 m² Mauerwerk erstellen"],
  ["Alle 4 Wände streichen, 4 x 5 m", "? 80 m² Wände streichen"],
  // Named first, measured afterwards
  [
    "Können Sie den Rasen mähen und die Hecke schneiden? Rasen 200 m², Hecke 30 m.",
    "200 m² Rasen mähen, 30 lfm Heckenschnitt",
  ],
  [
    "Me ngjy muret dhe me shtru laminat. Muret 60 m², laminati 25 m².",
    "60 m² Wände streichen, 25 m² Laminat verlegen",
  ],
  // What is painted isn't torn down.
  ["Wände streichen 60 m² und Rückbau", "60 m² Wände streichen, ? 1 Std Entkernung / Rückbau"],
  // What stands behind a demolition is new, and nobody measured the wall.
  [
    "Démolition du mur, peinture 20 m² et parquet",
    "? 1 m² Abbruch Innenwand, 20 m² Wände streichen, ? 1 m² Parkett verlegen",
  ],
  [
    "Heqja e vaskës, dush i ri dhe lavaman",
    "1 Stk Sanitär demontieren, 1 Stk Dusche einbauen, ? 1 Stk Waschbecken montieren",
  ],
  [
    "2 Türen lackieren und 3 Fenster",
    "2 Stk Lackierarbeiten (Türen, Fenster, Heizkörper), 3 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)",
  ],
  ["Außerdem ist ein Apfelbaum abgestorben, der müsste gefällt werden", "1 Baum Baumfällung"],
  [
    "Die Fenster sind alt, sie müssten gestrichen werden, 6 Stück",
    "6 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)",
  ],
  [
    "1. Stock 4 Fenster ersetzen\n2. Stock 2 Fenster ersetzen",
    "4 Stk Fenster einbauen, 2 Stk Fenster einbauen",
  ],
  ["12 Arbeitsstunden à 65 €", "12 Std Facharbeiter (Arbeitsstunde) zu 65"],
  ["Nous avons besoin de 8 heures de travail", "8 Std Facharbeiter (Arbeitsstunde)"],
  ["Jardinage 5 h. Poser 30 m² de parquet.", "5 Std Gartenpflege, 30 m² Parkett verlegen"],
  ["5 m³ Kies / Schotter liefern", "5 m³ Kies / Schotter liefern und einbauen"],
  // Which one of them counts nothing.
  ["Steckdose im 2. Kinderzimmer ersetzen", "1 Stk Steckdose montieren"],
  ["Der Wasserhahn am 2. Waschplatz tropft", "1 Stk Armatur montieren"],
  // One size for both sides
  ["Peindre le salon, murs et plafond 60 m²", "60 m² Wände streichen"],
  ["Wohnung streichen, 140 m² Wand- und Deckenfläche", "140 m² Wände streichen"],
  ["Bad fliesen, Wand und Boden 25 m²", "25 m² Wandfliesen verlegen"],
  ["Wohnzimmer streichen, Wände und Decke weiss, 60 m²", "60 m² Wände streichen"],
  // What is there already isn't laid once more.
  ["Da ist alte Tapete drauf, die muss ab, 35 m²", "35 m² Tapeten entfernen"],
  ["Il y a une vieille moquette au sol, elle doit partir, 20 m²", "20 m² Bodenbelag entfernen"],
  ["Im Flur (9 m²) liegen Fliesen, da hätten wir gern Vinyl", "9 m² Vinylboden verlegen"],
  [
    "Wir haben 2 Türen im Flur und 3 Türen im Keller. Die Türen bitte lackieren.",
    "5 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)",
  ],
  ["Kemi 6 dyer. Dyert me i ly.", "6 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)"],
  ["Neue Heizung, das Haus hat 8 Heizkörper", "1 pauschal Heizungsinstallation"],
  [
    "sie waren da wegen dem dach jetzt ist es so dass drei steckdosen fehlen",
    "3 Stk Steckdose montieren",
  ],
  // The size of a room, and one more work
  [
    "laminat, dhoma i ka 32 m2 edhe llajsnat",
    "32 m² Laminat verlegen, ? 1 lfm Sockelleisten montieren",
  ],
  // What is connected in a kitchen is none.
  ["me rregullu kuzhinen: me lidh enelarsen", "? 1 Stk „lidh enelarsen“"],
  ["Mir wänd s'WC ersetze", "1 Stk WC montieren"],
  // Sizes below a thing count it, and tell no other one.
  ["Wir brauchen 3 neue Fenster:\n120 x 100 cm\n80 x 60 cm", "3 Stk Fenster einbauen"],
  ["Neue Türen:\n- Küche 2 Stk 80 x 200 cm\n- Bad 70 x 200 cm", "3 Stk Innentür einbauen"],
  ["Fenster ersetzen\nHaustür 100 x 210 cm", "? 1 Stk Fenster einbauen, 1 Stk Haustür einbauen"],
  ["Hapje kanali 30 m, thellësi 1 m", "? 30 lfm Erdaushub"],
  // The number of a flat
  ["Wohnung 12 Türe streichen", "? 1 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)"],
  ["Zimmer 12 Lampe ersetzen", "1 Stk Leuchte montieren"],
  ["Hausputz, 16 Fenster", "? 1 m² Bauendreinigung, 16 Stk Fensterreinigung"],
  [
    "Neue Dusche, Boden und Wände fliesen 20 m²",
    "1 Stk Dusche einbauen, 20 m² Bodenfliesen verlegen",
  ],
  // Each price is that of the work it names.
  [
    "Laminat verlegen 30 m², Wände streichen 60 m². Verlegen 15 €/m², Streichen 9 €/m².",
    "30 m² Laminat verlegen zu 15, 60 m² Wände streichen zu 9",
  ],
  [
    "Parketin me e shlifu 46 m2, muret me i ly 60 m2. Shlifimi 35 €/m2.",
    "46 m² Parkett schleifen und versiegeln zu 35, 60 m² Wände streichen",
  ],
  // Several things behind one noun
  [
    "Reinigung von 12 Fenstern und 3 Teppichen",
    "12 Stk Fensterreinigung, 3 Stk „Reinigung Teppichen“",
  ],
  ["Pose de 2 lampes et 3 étagères", "2 Stk Leuchte montieren, 3 Stk „Pose étagères“"],
  ["Putz innen 400 m², außen 260 m²", "400 m² Innenputz, 260 m² Aussenputz"],
  ["suvatim, jasht 260 m2 edhe mbrenda 400", "260 m² Aussenputz, 400 m² Innenputz"],
  ["Wallbox mit 15 m Kabel", "1 Stk „Wallbox“, 15 lfm Kabel verlegen"],
  // What may be spent on all
  [
    "4 dyer dhe pastrimi. Buxheti 2000 € për krejt.",
    "4 Stk Innentür einbauen, ? 1 m² Bauendreinigung",
  ],
  ["4 Türen. Wir haben 2000 € für alles.", "4 Stk Innentür einbauen"],
  // What stays, introduces the works or is asked of the firm is no further one.
  ["On garde le carrelage. Peinture 60 m2.", "60 m² Wände streichen"],
  ["La baignoire, on la garde. Remplacer le WC.", "1 Stk WC montieren"],
  ["Le parquet, on le garde, il faut le poncer, 30 m²", "30 m² Parkett schleifen und versiegeln"],
  [
    "Nous avons acheté une vieille maison à Nantes et voulons la rénover. 9 fenêtres.",
    "9 Stk Fenster einbauen",
  ],
  ["Die Liste für das Haus:\nElektro\n- 8 Steckdosen", "8 Stk Steckdose montieren"],
  ["Brauche eine neue Wallbox. Macht ihr das?", "1 Stk „neue Wallbox“"],
  // What was ordered is to be mounted, and what is new is what was there before.
  [
    "Rasen säen 150 m². Das Tor haben wir bestellt, nur noch montieren.",
    "150 m² Rasen anlegen, 1 Stk Gartentor montieren",
  ],
  ["das wc muss weg und ein neues hängendes hin", "1 Stk WC montieren, 1 Stk WC montieren"],
  ["Wand von 4 m Länge und 2,60 Höhe ziehen", "10.4 m² „Wand von 4 x 2,60 m ziehen“"],
  // Below a heading, a room is painted as well as the walls above it.
  [
    "Malerarbeiten:\n- Wände Salon 40 m²\n- Treppenhaus 60 m²",
    "40 m² Wände streichen, 60 m² Wände streichen",
  ],
  [
    "Peinture :\n- murs du salon 40 m2\n- cage d'escalier 60 m2",
    "40 m² Wände streichen, 60 m² Wände streichen",
  ],
  ["chönd ihr üs es agebot mache für s schlofzimmer z stryche? 16 m2", "? 16 m² Wände streichen"],
  [
    "Wir haben eine feuchte Wand im Keller. Das Kellerfenster ersetzen.",
    "? 1 null „feuchte Wand im Keller“, 1 Stk Fenster einbauen",
  ],
  // Two coats, or two walls?
  ["Wände streichen 2 mal 180 m²", "? 180 m² Wände streichen"],
  ["Laminat 2 mal 18 m²", "36 m² Laminat verlegen"],
  ["Alte Tapete weg machen 180 m²", "180 m² Tapeten entfernen"],
  ["A muni me i ly shkallt? Muret krejt bashk 130m2", "130 m² Wände streichen"],
  ["Wir brauchen 3 Männer", "? 1 Std Helfer (Arbeitsstunde)"],
  ["Vous faites les clôtures ? J'en aurais une de 30 m à poser", "30 lfm Zaun montieren"],
  // Why somebody writes, and what only leads to the works
  ["2 Dachfenster sind undicht, bitte neu abdichten", "2 Stk Dachfenster einbauen"],
  ["Der Rollladen klemmt, also den Gurt ersetzen", "? 1 Stk „Gurt ersetzen“"],
  [
    "Die Dusche ist undicht. Bitte offerieren Sie:\n- Duscharmatur ersetzen",
    "1 Stk Armatur montieren",
  ],
  [
    "Neue Dusche statt Wanne. Wanne ausbauen, Dusche einbauen",
    "1 Stk Sanitär demontieren, 1 Stk Dusche einbauen",
  ],
  ["Fassade streichen 140 m², mit Gerüst", "140 m² Fassade streichen, ? 140 m² Gerüst stellen"],
  ["- Fassade streichen 140 m², mit Gerüst", "140 m² Fassade streichen, ? 140 m² Gerüst stellen"],
  [
    "Wohnzimmer (5 x 4 m) streichen, Wände und Decke",
    "? 1 m² Wände streichen, 20 m² Decke streichen",
  ],
  ["Plattenspiegel ersetzen, 4 m²", "4 m² Fliesen abschlagen, 4 m² Wandfliesen verlegen"],
  // How much of it is inside, nobody knows.
  ["suvatim mbrenda edhe jasht 116 m2", "? 116 m² Innenputz, ? 116 m² Aussenputz"],
  // Rooms that are ordered like things
  [
    "Bad sanieren, Küche montieren, 2 Türen einbauen",
    "1 pauschal Badsanierung komplett, 1 pauschal Küche montieren, 2 Stk Innentür einbauen",
  ],
  [
    "Küche 1 Stk, Dusche 1 Stk, WC 1 Stk",
    "1 Stk Küche montieren, 1 Stk Dusche einbauen, 1 Stk WC montieren",
  ],
  [
    "20 m² de parquet, une cuisine et 2 portes",
    "20 m² Parkett verlegen, 1 pauschal Küche montieren, 2 Stk Innentür einbauen",
  ],
  [
    "Malerarbeiten: 1 Küche, 2 Türen",
    "? 1 Stk Wände streichen, 2 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)",
  ],
  // "Plus" adds up sizes of one work, and parts two works.
  ["Zaun erneuern 18 m plus 12 m", "30 lfm Zaun montieren"],
  [
    "Laminat verlegen 45 m² plus 12 m² Fliesen + 38 m Sockelleisten",
    "45 m² Laminat verlegen, 12 m² Fliesen verlegen, 38 lfm Sockelleisten montieren",
  ],
  // A full stop behind "Std." ends the work, unless what it counts follows.
  [
    "Malerarbeiten, 12 Std. Laminat verlegen, 30 m².",
    "12 Std Wände streichen, 30 m² Laminat verlegen",
  ],
  [
    "hecke schneiden 20 m, 4 std. gartenpflege und noch 3 stk. türen",
    "20 lfm Heckenschnitt, 4 Std Gartenpflege, 3 Stk Innentür einbauen",
  ],
  ["Fenster 5 Stk. putzen", "5 Stk Fensterreinigung"],
  // Years and house numbers count nothing.
  ["Objekt 1200 Türen lackieren", "? 1 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)"],
  [
    "20 Meter Zaun und die Hecke schneiden (32 Meter)",
    "20 lfm Zaun montieren, 32 lfm Heckenschnitt",
  ],
  ["Heckenschnitt über 2 m Höhe: 25 lfm", "25 lfm Heckenschnitt"],
  // What stands below a work only tells more of it.
  ["Fliesen 20 m²:\nweiss, matt", "20 m² Fliesen verlegen"],
  [
    "Laminat verlegen:\n20 m²\n\nFenster:\n5 Stück",
    "20 m² Laminat verlegen, 5 Stk Fenster einbauen",
  ],
  ["200 l Blumenerde liefern", "200 l Pflanzarbeiten"],
  ["Refaire le plafond 12 m², enduit et peinture", "12 m² Spachtelarbeiten, 12 m² Decke streichen"],
  ["Laminatboden raus und neu (11 qm)", "11 m² Bodenbelag entfernen, 11 m² Laminat verlegen"],
  // The new ones are a work, not what the old ones come with.
  [
    "Altes Laminat entfernen 30 m², mit neuem Laminat",
    "30 m² Bodenbelag entfernen, 30 m² Laminat verlegen",
  ],
  [
    "Im Zimmer 3 noch die Türen lackieren (4 Stück)",
    "4 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)",
  ],
  ["Kinderzimmer streichen (4 x 3,5 m, ein Fenster, eine Tür)", "? 14 m² Wände streichen"],
  [
    "Wände und Decken streichen, Parkett schleifen 9 m²",
    "? 1 m² Wände streichen, ? 1 m² Decke streichen, 9 m² Parkett schleifen und versiegeln",
  ],
  [
    "Den Flur streichen. Wände und Decke, alles weiß",
    "? 1 m² Wände streichen, ? 1 m² Decke streichen",
  ],
  ["Mirdita, si u morem vesh ne telefon, fasada 180 m2", "180 m² „fasada“"],
  ["Trennwand 10 m². Wir brauchen ein zweites Kinderzimmer", "10 m² Ständerwand Trockenbau"],
  ["3 der t'reja edhe ni der hyrse", "3 Stk Innentür einbauen, 1 Stk Haustür einbauen"],
  ["Na duhen pes der druri", "5 Stk Innentür einbauen"],
  ["3xTüren, 2xFenster", "3 Stk Innentür einbauen, 2 Stk Fenster einbauen"],
  ["Haus 150 m², Baujahr 1978. 11 Heizkörper tauschen.", "11 Stk Heizkörper montieren"],
  ["Bitte zwei Varianten: Laminat oder Vinyl, je 30 m²", "? 30 m² Laminat verlegen"],
  ["Laminat und Vinyl, je 30 m²", "30 m² Laminat verlegen, 30 m² Vinylboden verlegen"],
  ["Laminat 20 m² oder 25 m²", "? 25 m² Laminat verlegen"],
  // What is no longer wanted
  ["Die 3 Fenster brauchen wir nicht mehr. 2 Türen", "2 Stk Innentür einbauen"],
  ["20 m² Laminat wollen wir nicht mehr, sondern 30 m² Parkett", "30 m² Parkett verlegen"],
  ["On n'a plus besoin des 3 fenêtres, seulement de 2 portes", "2 Stk Innentür einbauen"],
  ["Nuk i duam më 3 dritaret. Na duhen 2 dyer", "2 Stk Innentür einbauen"],
  ["Wir brauchen keine 5 Türen mehr, sondern nur 3", "3 Stk Innentür einbauen"],
  ["Pas 3 fenêtres, mais 4", "4 Stk Fenster einbauen"],
  ["Die Wand soll nicht mehr gelb sein, sondern weiss, 40 m²", "40 m² Wände streichen"],
  // Times of day
  ["Pouvez-vous passer entre 8h et 12h poser 3 radiateurs ?", "3 Stk Heizkörper montieren"],
  ["Nga ora 8 deri në 12 me i ndrru 2 dritare", "2 Stk Fenster einbauen"],
  // What goes, and what comes
  ["prish pllakat 15 m2 edhe laminat 20 m2", "15 m² Fliesen abschlagen, 20 m² Laminat verlegen"],
  [
    "20 m² Laminat und 15 m² Fliesen abschlagen",
    "20 m² Laminat verlegen, 15 m² Fliesen abschlagen",
  ],
])("quantities as people tell them: %s", (message, found) => {
  // One string holds all rows, so their number, their order and their question marks are compared
  // at once. Quantities are printed as JavaScript numbers, with a point: "siebzehn Komma fünf" is
  // expected as 17.5 although the message is German. An empty result would be the empty string.
  expect(works(message).map(written).join(", ")).toBe(found);
});

// The counterpart to the tests on talk: sentences that look like a remark, a negation or a thing
// of the past and are still an order. "Nicht selbst" negates who does it and not the work,
// somebody else may pay for it, and a boiler that is gone leads to a new one. Filters that drop
// sentences have to let all of these through.
test.each([
  // Who can't do it, or speaks of others, wants it all the same.
  "Das Streichen schaffe ich nicht selbst, 40 m² Wände.",
  "Nous ne pouvons pas peindre nous-mêmes le plafond, 30 m².",
  "Die neue Heizung bezahlt der Vermieter.",
  "La porte, c'est mon fils qui l'a cassée.",
  // What is there counts again when the next words ask for something.
  "Der Boiler ist weg, wir brauchen einen neuen.",
  "Das Fenster ist ganz neu, aber es klemmt.",
  "Alle Türen sind noch gut bis auf die im Bad, die müsste ersetzt werden.",
  "Je n'ai pas besoin d'un grand jardin mais d'une terrasse de 20 m².",
  // Told in two halves
  "Es geht um unsere Haustür: sie schliesst nicht richtig.",
  "Je vous écris pour la porte du garage : elle ne ferme plus.",
  "Unser Bad ist von 1978 und wir möchten es total umbauen.",
  "Notre façade est sale et nous aimerions la repeindre.",
  // Behind thanks
  "Vielen Dank für Ihr Angebot, bitte noch 2 Steckdosen dazu",
  "Merci pour votre visite, pouvez-vous aussi peindre la porte d'entrée ?",
  "Faleminderit per oferten, ju lutem edhe 2 priza.",
  // The only wish of a message
  "Könnten Sie im März die Gräber pflegen?",
  "Pouvez-vous décaper la rampe ?",
  "me ndrru qelsin e drites ne kuzhin",
  "Im Keller ist eine feuchte Wand.",
  "Na duhet një depo në oborr",
  "Nous avons un jardin et voudrions le réaménager.",
])("no wish is lost: %s", (message) => {
  // Only the number of rows is checked, neither their wording nor their service. Exactly one also
  // means that a wish told in two halves must not become two rows, one for the thing and one for
  // what is said of it.
  expect(works(message)).toHaveLength(1);
});

// Shows quantity, unit and the customer's words, where other tables show the library's name. Rooms
// that share one size stay in one row joined by slashes, since nobody knows how the 24 m² are
// divided. If one of them has a size of its own, the others get rows with the quantity of 1 that
// stands for an unknown one.
test.each([
  // Rooms with one size
  ["Bad, Küche und Flur fliesen 24 m²", ["24 m² Bad/Küche/Flur fliesen"]],
  ["Zaun 12 m, Bad und Küche fliesen 24 m²", ["12 lfm Zaun", "24 m² Bad/Küche fliesen"]],
  ["Carreler la cuisine et le salon, 24 m²", ["24 m² Carreler la cuisine/le salon"]],
  ["ngjyros kuzhina dhe salloni 24 m2", ["24 m² ngjyros kuzhina/salloni"]],
  ["Wand zwischen Küche und Bad abbrechen 9 m²", ["9 m² Wand zwischen Küche und Bad abbrechen"]],
  ["Küche streichen und Bad 12 m²", ["1 m² Küche streichen", "12 m² Bad streichen"]],
  // Two names of one thing, and two things
  ["Fliesen / Platten 20 m²", ["20 m² Fliesen / Platten"]],
  ["Rollladen / Storen montieren, 3 Stk", ["3 Stk Rollladen / Storen montieren"]],
  ["Peinture / lasure du bois 30 m²", ["30 m² Peinture / lasure du bois"]],
  ["Dusche / Badewanne", ["1 Stk Dusche", "1 Stk Badewanne"]],
  // What a skip is for
  ["Altholz 1 Mulde", ["1 Container Altholz Mulde"]],
  ["Gravats 2 bennes", ["2 Container Gravats bennes"]],
  // A verb before them reaches only what follows it at once.
  [
    "ngjyros mure 120 m2, pllaka 15 m2, 3 dyer",
    ["120 m² ngjyros mure", "15 m² pllaka", "3 Stk dyer"],
  ],
  ["Können Sie mir 25 m Gartenzaun anbieten?", ["25 lfm Gartenzaun"]],
  ["Merci de prévoir 20 m² de carrelage", ["20 m² carrelage"]],
  ["Könnten Sie zwischen 8 und 12 Uhr 2 Steckdosen setzen?", ["2 Stk Steckdosen setzen"]],
  // What only leads to them, and a German word in an Albanian letter
  ["Voici les travaux : peinture 40 m²", ["40 m² Peinture"]],
  ["Këto janë punët: lyerje 40 m²", ["40 m² lyerje"]],
  ["Përshëndetje, dua 12 m² Parkett", ["12 m² Parkett"]],
  // Of three rooms only one was measured.
  [
    "Wohnzimmer, Küche 12 m² und Flur streichen",
    ["1 m² Wohnzimmer streichen", "12 m² Küche streichen", "1 m² Flur streichen"],
  ],
  // One work at several houses
  [
    "Hecke schneiden:\n- Seestraße 45: 30 m\n- Bernstraße 12, 20 m",
    ["30 lfm Hecke schneiden (Seestraße 45)", "20 lfm Hecke schneiden (Bernstraße 12)"],
  ],
  [
    "Treppenhaus reinigen:\nSeestrasse 45, Fr. 70.- pro Mal\nBernstrasse 12, Fr. 65.- pro Mal",
    [
      "1 Einsatz Treppenhaus reinigen (Seestrasse 45)",
      "1 Einsatz Treppenhaus reinigen (Bernstrasse 12)",
    ],
  ],
  ["Prerja e gardhit:\nRr. UÇK 12, 20 m", ["20 lfm Prerja e gardhit (Rr. UÇK 12)"]],
  // How it is, and how long it takes
  ["Zimmer streichen 16 m². Raumhöhe überall 2,45 m.", ["16 m² Zimmer streichen"]],
  ["Wände streichen 20 m², Raumhöhe 2,50", ["20 m² Wände streichen, Raumhöhe 2,50 m"]],
  ["Dachrinne 11 m undicht. Bitte neu in Zink.", ["11 lfm Dachrinne undicht, neu in Zink"]],
  ["Petites reprises de plâtre, comptez 8 heures", ["8 Std Petites reprises de plâtre"]],
  ["Löcher zuspachteln, ich denke mit 10 Stunden kommen wir hin.", ["10 Std Löcher zuspachteln"]],
])("each row has the words of its work: %s", (message, rows) => {
  // The question mark for a guess is not part of this form, so a 1 m² in the table may well be
  // one. The text is that of the row, in the language of the message, and the place of a work at
  // several houses appears in brackets behind it.
  expect(works(message).map(({ qty, unit, text }) => `${qty} ${unit} ${text}`)).toEqual(rows);
});

// The last line of a message is where names stand, and works in it may have capitals like a name.
// The rows vary the capitals and what follows, such as a telephone number. In the last message a
// first name stands before the same noun, and there it is a surname: the fence is then no work.
test.each([
  ["Guten Tag\nFliesen 20 m²\nNeuer Zaun", "Zaun montieren", undefined],
  ["Guten Tag\nFliesen 20 m²\nAbgehängte Decke\n079 123 45 67", "Abgehängte Decke", undefined],
  ["Bonjour\nCarrelage 20 m²\nPeinture Façade", "Fassade streichen", undefined],
  ["Përshëndetje\nPllaka 20 m²\nPastrim Dritaresh", "Fensterreinigung", undefined],
  ["Guten Tag\nFliesen 20 m²\nMax Zaun", "Fliesen verlegen", "Zaun"],
])("a work in the last line is no name: %s", (message, last, lastName) => {
  const { items, contact } = extract(message);
  // Both answers are checked together, because a line has to be one or the other. A work in the
  // last row goes with an undefined last name, and a last name with the work of the line before.
  expect([items.at(-1)?.lib?.de, contact.lastName]).toEqual([last, lastName]);
});

// Words such as "Festnetz", "Erreichbar unter" or "Numri" stand directly in front of a number,
// where a name often stands too. They may not be taken for one. Where a true name follows the
// number or stands between label and number, it still has to be found.
test.each([
  ["4 Türen streichen.\nFestnetz 0171 2345678", undefined],
  ["4 Türen streichen. Erreichbar unter 0171 2345678. Eva Lang", "Lang"],
  ["4 Türen streichen.\nMüller\nTelefonnummer: 0171 2345678", "Müller"],
  ["4 Türen streichen.\nKontakt: Eva Lang 0171 2345678", "Lang"],
  ["Repeindre 4 portes.\nJoignable au 06 12 34 56 78", undefined],
  ["Të lyhen 4 dyer. Numri 044 555 123. Besa Morina", "Morina"],
])("what a telephone number is called is no name: %s", (message, lastName) => {
  // Undefined is expected if the message has no name at all. Looking at the last name alone leaves
  // open whether the telephone number was found, which the tables about senders check.
  expect(extract(message).contact.lastName).toBe(lastName);
});

// Hours can be the quantity of a work or a work of their own, and this group draws the line.
// Beside something that was counted, measured or paid they are labour with a row of its own.
// Beside a work without a quantity, or one that is sold by the hour, they are its quantity.
describe("hours beside what is counted are a work of their own", () => {
  // Things with a quantity of their own, one of them with a price, each with the row that it must
  // give. The row is the same whatever stands beside it, so the expected value is written once.
  const things: [thing: string, work: string][] = [
    ["4 Steckdosen à 12 €", "4 Stk Steckdose montieren zu 12"],
    ["3 Türen einbauen", "3 Stk Innentür einbauen"],
    ["12 m² de parquet", "12 m² Parkett verlegen"],
    ["1 Container", "1 Container Container Bauschutt"],
    ["4 priza", "4 Stk Steckdose montieren"],
  ];
  // Ways to tell the same eight hours in three languages, with and without the word for work and
  // with two different prices. All are expected as the same kind of labour, apart from the price.
  const hours: [said: string, work: string][] = [
    ["8 Stunden", "8 Std Regiearbeiten"],
    ["8 Std. Arbeit à 58 €", "8 Std Regiearbeiten zu 58"],
    ["8 Stunden à 80 €", "8 Std Regiearbeiten zu 80"],
    ["8 heures de travail", "8 Std Regiearbeiten"],
    ["8 orë punë", "8 Std Regiearbeiten"],
  ];
  // Five things with six ways to tell hours give 30 pairs. They mix the languages on purpose of
  // the data, for instance Albanian sockets beside French hours, so the line between the two works
  // cannot depend on the language of the whole message.
  const pairs = things.flatMap((thing) => hours.map((said) => [thing, said] as const));
  test.each([", ", " und ", " et ", " edhe ", " "])("behind „%s“ and before it", (joint) => {
    for (const [[thing, work], [said, labour]] of pairs) {
      // The thing first, then the hours. Neither may take the other's price: "4 Steckdosen à 12 €"
      // keeps its 12 and the hours their 58 or 80, or no price at all.
      expect(works(`${thing}${joint}${said}`).map(written)).toEqual([work, labour]);
      // The reverse order is tried for the four joints that have a sign or a word. With nothing
      // but a blank, hours in front of a thing are left out of the check. Over all joints that
      // makes 30 × 5 + 30 × 4 = 270 readings.
      if (joint !== " ")
        expect(works(`${said}${joint}${thing}`).map(written)).toEqual([labour, work]);
    }
  });

  // Material that was bought has a price but no count, so it is one lump sum beside the hours. The
  // third value is the name of the row where a service of the library fits; without it the
  // customer's own word is expected in quotation marks.
  test.each<[thing: string, hours: string, name?: string]>([
    ["Material 350 €", "8 Stunden Arbeit à 58 €", "Material (pauschal)"],
    ["Farbe 350 €", "8 Stunden à 58 €"],
    ["Türschloss 350 €", "8 Std. à 58 €"],
    ["matériel 350 €", "8 heures de travail à 58 €", "Material (pauschal)"],
    ["materiali 350 €", "8 orë punë me 58 €"],
  ])("also beside what was bought: %s", (thing, hours, name) => {
    // Builds the expected row from the message: "Farbe 350 €" loses its amount and becomes "1
    // pauschal „Farbe“ zu 350". The amounts in the table must therefore stay at 350 €, as both the
    // cut and the price are written out here.
    const bought = `1 pauschal ${name ?? `„${thing.replace(" 350 €", "")}“`} zu 350`;
    const labour = "8 Std Regiearbeiten zu 58";
    // The price of the material and that of an hour stand close together in the message. Both
    // orders are read, here and on the next line, so that neither the first nor the last amount
    // can simply be given to both rows.
    expect(works(`${thing}, ${hours}`).map(written)).toEqual([bought, labour]);
    expect(works(`${hours}, ${thing}`).map(written)).toEqual([labour, bought]);
  });

  // Two amounts of hours in one message, the first of people and the second of a digger. They are
  // not added to 25 and the second is not taken for a correction of the first, as the machine is
  // another service.
  test.each([
    "20 Std. Arbeit, 5 Std. Bagger",
    "20 heures de travail, 5 heures de pelleteuse",
    "20 orë punë, 5 orë bager",
  ])("and those of a machine are its own: %s", (message) => {
    // The three languages lead to the same two rows. The hours of work alone are skilled labour
    // here, not the extra labour that is expected beside counted things.
    expect(works(message).map(written)).toEqual([
      "20 Std Facharbeiter (Arbeitsstunde)",
      "5 Std Minibagger inkl. Fahrer",
    ]);
  });

  // Mounting, laying or "pose" follow a thing that has been paid already. They have hours and a
  // price of their own, so they become a row under the customer's word and do not change the
  // quantity or price of the thing. The lamp stays 1 piece at 89 and its mounting 1 hour at 60.
  test.each([
    ["Anfahrt 45 €, 3 Stunden Montage à 60 €", "1 pauschal Anfahrt zu 45", "3 Std „Montage“ zu 60"],
    ["Lampe 89 €, 1 Stunde Montage 60 €", "1 Stk Leuchte montieren zu 89", "1 Std „Montage“ zu 60"],
    [
      "Kabel 20 m à 2 €, 3 Stunden Verlegen à 55 €",
      "20 lfm Kabel verlegen zu 2",
      "3 Std „Verlegen“ zu 55",
    ],
    ["Déplacement 45 €, 3 heures de pose à 60 €", "1 pauschal Anfahrt zu 45", "3 Std „pose“ zu 60"],
  ])("so are those of a verb with a price of their own: %s", (message, ...found) => {
    expect(works(message).map(written)).toEqual(found);
  });

  // An amount that cannot be given to a row safely still has to be seen. Here each row is shown
  // with its price and its leftovers, and an amount in the message must turn up in one of the two.
  // 480 € for 40 m² become a price of 12 for each. The sum of 535 € may go, since 440 and 95
  // already make it up.
  test.each<[message: string, shown: string[]]>([
    ["Küche 4500 €, 12 Stunden Montage à 55 €", ["Küche zu 4500", "Montage zu 55"]],
    ["Lampe 89 €\nMontage 60 €", ["Lampe zu 89", "Montage zu 60"]],
    ["Arbeit 440 €, Material 95 €, zusammen 535 €", ["Arbeit zu 440", "Material zu 95"]],
    ["Puna 440 €, materiali 95 €", ["Puna zu 440", "materiali zu 95"]],
    ["Main d'oeuvre 440 €, trajet 30 €", ["Main d'oeuvre zu 440", "trajet zu 30"]],
    ["Tür 350 €, Zarge 120 €", ["Tür zu 350", "Zarge zu 120"]],
    ["Streichen: Küche 300 €, Flur 200 €", ["Streichen Küche zu 300", "Streichen Flur zu 200"]],
    [
      "Fenster 350 €, Einbau je 180 €",
      ["Fenster, Einbau je 180 € zu null Einbau je 180 €, Fenster 350 €"],
    ],
    // No works, but amounts all the same
    [
      "Wände streichen 40 m² für 480 €. Letztes Mal haben Sie 520 € verlangt.",
      ["Wände streichen zu 12 Letztes Mal haben Sie 520 € verlangt"],
    ],
    ["Material 350 €, Anzahlung 200 €", ["Material zu 350 Anzahlung 200 €"]],
    [
      "Laminat 20 m². Wir würden so um die 400 Euro zahlen wollen.",
      ["Laminat zu null Wir würden so um die 400 Euro zahlen wollen"],
    ],
  ])("no amount of money is lost: %s", (message, shown) => {
    // Puts text, price and leftovers into one string. A price that is missing is printed as the
    // word null, so an amount that was moved to the leftovers can be told from one that was used
    // as a price.
    const found = works(message).map(({ text, price, also }) => `${text} zu ${price} ${also}`);
    // Rows without leftovers end in a blank, which is trimmed here so that the table needs none.
    expect(found.map((row) => row.trim())).toEqual(shown);
  });

  // The values behind the message are the prices of its rows in order, with null for those without
  // one. "Pro Fenster" points to the windows even when the door or the old windows were named
  // last. A price by the square metre goes to what was measured in square metres, not to the
  // scaffold that is mentioned in between.
  test.each([
    ["6 Fenster und eine Haustür. Wir möchten etwa 600 € pro Fenster zahlen.", 600, null],
    ["Il faut changer 5 prises et poser 3 lampes. Nous pensions à 40 € par prise.", 40, null],
    ["Skelën duhet ta sillni ju. 6 dritare të reja. 300 euro për dritare.", null, 300],
    ["6 Fenster und eine Haustür. Die alten Fenster raus. 600 € pro Fenster", 600, null, null],
    // What he has measured costs that, not what he only names.
    ["220 m² Fassadendämmung. Das Gerüst müssen Sie stellen. Geht das für 85 € pro m²?", 85, null],
    ["Isoler la façade, 220 m². L'échafaudage est à fournir. Possible à 85 € par m² ?", 85, null],
    ["Fasadë me izolim, 220 m2. Skelën duhet ta sillni ju. A bëhet 25 euro për m2?", 25, null],
    ["Wände streichen 40 m². Decke streichen, 12 €/m²", null, 12],
  ])("a price belongs to what it names: %s", (message, ...prices) => {
    // The number of prices is also the number of rows. A row too many, for example one for a
    // scaffold that is just talked about, would add a null and fail.
    expect(works(message).map(({ price }) => price)).toEqual(prices);
  });

  // An amount for a month or one that was paid until now looks like a price beside a measured
  // area. Divided by 150 it would give 2 € for each square metre, which nobody offered. So the
  // price stays null.
  test.each([
    "Wir zahlen bisher 300 € im Monat für die Büroreinigung, 150 m²",
    // Until now
    "Wir zahlen bisher 300 € für die Büroreinigung, 150 m²",
    "Nous payons actuellement 300 € pour le nettoyage des bureaux, 150 m²",
    "Pastrimi i zyrës 150 m², 300 € në muaj",
  ])("what is paid a month, or was, is no price of a square metre: %s", (message) => {
    // The quantity must be right nevertheless, and the amount has to appear among the leftovers,
    // where whoever writes the offer can see what the customer is used to paying.
    expect(works(message)).toMatchObject([
      { qty: 150, price: null, also: expect.stringContaining("300 €") },
    ]);
  });

  // The row is given alone and with an amount behind it. 12 hours at 55 € are 660 €, so a sum of
  // 660 € says nothing new and vanishes. 650 € don't agree with it and have to be shown.
  // Discounts, credits and payments are shown as well, but they never become a row or a new price.
  test.each<[row: string, amount: string, shown: string]>([
    ["12 Std Malerarbeiten à 55 €", ", macht 660 €", ""],
    ["12 Std Malerarbeiten à 55 €", " = 660 €", ""],
    ["12 h de peinture à 55 €", ", soit 660 €", ""],
    ["12 orë lyerje nga 55 €", ", dmth 660 €", ""],
    ["12 Std Malerarbeiten à 55 €", ", macht 650 €", "macht 650 €"],
    ["Laminat 40 m² à 30 €", ", Nachlass 50 €", "Nachlass 50 €"],
    ["Laminat 40 m² à 30 €", ", Abschlag 50 €", "Abschlag 50 €"],
    ["Laminat 40 m²", ", Gutschrift 50 €", "Gutschrift 50 €"],
    ["Parquet 40 m² à 30 €", ", déjà payé 50 €", "déjà payé 50 €"],
  ])("sums and what is taken off are no rows: %s%s", (row, amount, shown) => {
    // The row without the amount is the measure. Nothing about it is written down in the table, so
    // a change in how it is read does not touch this test.
    const [alone] = works(row);
    // All fields but the leftovers must be the same as without the amount: quantity, price,
    // service and the marks for what is unsure. The list has one entry, so the amount made no
    // second row.
    expect(works(row + amount)).toEqual([{ ...alone, also: shown }]);
  });

  test("hours of all works are no further ones", () => {
    // 3 and 5 hours make the 8 that are told at the end. As a third row the sum would charge all
    // the work twice.
    const found = works("3 Std Fliesen, 5 Std Malerarbeiten, zusammen 8 Std");
    expect(found.map(written)).toEqual(["3 Std Fliesen verlegen", "5 Std Wände streichen"]);
  });

  // The other side of the line. Where hours stand beside something that is sold by the hour, they
  // replace its count: 2 cupboards and 3 hours are 3 hours of assembly. A total price is divided
  // by them, 350 € by 7 hours to 50 €. With several people they are multiplied, 2 painters by 8
  // hours to 16, and the result is marked as a guess.
  test.each([
    ["Anfahrt und 8 Stunden", "1 pauschal Anfahrt", "8 Std Regiearbeiten"],
    ["4 Steckdosen\nArbeit: 3 Stunden", "4 Stk Steckdose montieren", "3 Std Regiearbeiten"],
    ["4 Türen, Hecke schneiden, 3 Stunden", "4 Stk Innentür einbauen", "3 Std Heckenschnitt"],
    ["Hecke schneiden, 3 Stunden", "3 Std Heckenschnitt"],
    ["Gartenarbeit 350 €, 7 Stunden", "7 Std Gartenpflege zu 50"],
    ["2 Schränke aufbauen, 3 Stunden", "3 Std Möbelmontage"],
    ["12 Fenster putzen, 3 Stunden à 45 €", "3 Std Fensterreinigung zu 45"],
    ["1 Rüttelplatte, 2 Tage", "2 Tag „1 Rüttelplatte“"],
    ["1 Gerüst, 14 Tage", "1 Stk Gerüst stellen"],
    ["2 Maler, 8 Stunden", "? 16 Std Wände streichen"],
  ])("but they are the quantity of what is sold by them: %s", (message, ...found) => {
    // The expected rows are collected from the rest of the entry, so an entry may have one or two.
    // In those with one row, the hours may not appear a second time as labour.
    expect(works(message).map(written)).toEqual(found);
  });
});

// Time sheets by day. The hours are added: 4 + 6 + 5 = 15, 4 + 6.5 = 10.5, and 2:15 is 2.25 hours,
// not 2.15. If a sum is told that agrees, it changes nothing; if it is 12 instead of 10, the told
// sum is taken and marked as a guess. Hours at which somebody can be reached look alike but count
// nothing.
test.each([
  ["Mo 4 Std, Di 6 Std, Mi 5 Std Fliesen gelegt", "15 Std Fliesen verlegen"],
  ["4 Std Mo, 6 Std Di, 5 Std Mi Fliesen gelegt", "15 Std Fliesen verlegen"],
  ["Mo 4 Std Fliesen gelegt, Di 6,5 Std", "10.5 Std Fliesen verlegen"],
  ["Fliesenlegen am 12.3. 4 Stunden und am 13.3. 6 Stunden", "10 Std Fliesen verlegen"],
  ["Malerarbeiten:\nMo 4 Std\nDi 6 Std", "10 Std Wände streichen"],
  // Friday is no currency.
  ["Do 8 Std, Fr 6 Std Malerarbeiten à 55 €", "14 Std Wände streichen zu 55"],
  ["Fr 6 Std Malerarbeiten à 55 €", "6 Std Wände streichen zu 55"],
  ["Lundi 4 heures, mardi 6 heures de peinture", "10 Std Wände streichen"],
  ["E hënë 4 orë, e martë 6 orë lyerje", "10 Std Wände streichen"],
  ["Mo 4h Di 6h / Mi 3h Malerarbeiten à 50 €", "13 Std Wände streichen zu 50"],
  ["Malerarbeiten Mo 4:30 h, Di 6:00 h", "10.5 Std Wände streichen"],
  ["Malerarbeiten 2:15 Stunden", "2.25 Std Wände streichen"],
  // Their sum is told too, or only that of one day.
  ["Fliesenarbeiten: Mo 4 Std, Di 6 Std, insgesamt 10 Std à 50 €", "10 Std Fliesen verlegen zu 50"],
  ["Carrelage : lundi 4h, mardi 6h, soit 10h à 50 €", "10 Std Fliesen verlegen zu 50"],
  ["Mo 4 Std, Di 6 Std Fliesenarbeiten, macht 10 Std à 50 €", "10 Std Fliesen verlegen zu 50"],
  ["Fliesenarbeiten: Mo 4 Std, Di 6 Std, insgesamt 12 Std", "? 12 Std Fliesen verlegen"],
  ["Mo-Fr je 8 Std Malerarbeiten", "? 8 Std Wände streichen"],
  ["2 Leute je 5 Stunden Umzug", "? 10 Std „2 Leute Umzug“"],
  ["2 Gesellen für 3 Tage", "? 6 Tag Facharbeiter (Arbeitsstunde)"],
  ["2 Facharbeiter für 3 Tage", "? 6 Tag Facharbeiter (Arbeitsstunde)"],
  ["2 hommes 5 heures chacun déménagement", "? 10 Std „2 hommes déménagement“"],
  ["Regie 8 h, 2 Arbeiter", "? 16 Std Regiearbeiten"],
  // When somebody is there is no work.
  ["Wände streichen 40 m². Ich bin Mo 9 h und Di 10 h zu Hause.", "40 m² Wände streichen"],
  ["Joignable : lundi 8h, mardi 9h30. Devis pour 30 m² de parquet", "30 m² Parkett verlegen"],
  ["Devis pour 30 m² de parquet. Jeudi 14h ?", "30 m² Parkett verlegen"],
  ["Je suis joignable après 17 h. Peinture 30 m²", "30 m² Wände streichen"],
  ["Je suis là de 8 h à 12 h. Poser 30 m² de parquet.", "30 m² Parkett verlegen"],
])("hours of several days or people add up: %s", (message, work) => {
  // One row is expected for all the days together. The unit in the expected text also tells hours
  // from days, since two people for three days are printed as 6 days.
  expect(works(message).map(written)).toEqual([work]);
});

// Builds sentences from a place, a counted thing and a pattern. The place has no size, and the 3
// or the 12 m beside it belong to the thing alone. The verb may stand between them, in front of
// both or behind both, and the thing may come first, as in the last group.
test.each<[places: string[], counted: string[], asked: (place: string, thing: string) => string]>([
  [
    ["Fassade", "Balkon", "Wohnung", "Keller", "Wände"],
    ["3 Türen", "12 m Zaun"],
    (place, thing) => `${place} streichen und ${thing}`,
  ],
  [
    ["Fassade", "Balkon", "Wohnung", "Keller", "Wände"],
    ["3 Türen", "12 m Zaun"],
    (place, thing) => `${place} und ${thing} streichen`,
  ],
  [
    ["la façade", "le balcon", "l'appartement", "la cage d'escalier"],
    ["3 volets", "12 m de clôture"],
    (place, thing) => `Il faudrait peindre ${place} et ${thing}`,
  ],
  [
    ["fasaden", "ballkonin", "dhomen", "shkallet"],
    ["3 dyer", "12 m gardh"],
    (place, thing) => `me ngjy ${place} edhe ${thing}`,
  ],
  [
    ["le salon", "la cave"],
    ["3 volets", "12 m de clôture"],
    (place, thing) => `peindre ${thing} et ${place}`,
  ],
])("a place that is painted is a work beside what is counted: %s", (places, counted, asked) => {
  for (const place of places) {
    for (const thing of counted) {
      // The order of the rows follows the sentence and differs between the patterns. Sorting by
      // the mark puts the row without a quantity first, so one expectation fits them all.
      const found = works(asked(place, thing)).toSorted(
        (a, b) => Number(b.noQty) - Number(a.noQty),
      );
      // The first row has the place in its text and a guessed quantity, the second the number at
      // the beginning of the thing: `parseInt` makes 12 of "12 m Zaun" and ignores the rest. Two
      // rows exactly are asked for, so the place may not be swallowed by the counted thing.
      expect(found).toMatchObject([
        { text: expect.stringContaining(place), noQty: true },
        { qty: Number.parseInt(thing, 10), noQty: false },
      ]);
    }
  }
});

// Doors beside painted walls can be painted too or be new ones, and the message tells which.
// "Neuves", "të reja" or "neue" before or behind a plural mean that they are built in. Without
// such a word the verb of the walls reaches them. "La nouvelle porte", a definite single one, is
// there already and is painted.
test.each([
  ["Peindre les murs 40 m², 3 portes neuves", "Innentür einbauen"],
  ["me i ngjy muret 40 m2, 3 dyer të reja", "Innentür einbauen"],
  ["Streichen: Wände 40 m², 3 neue Türen", "Innentür einbauen"],
  ["Peindre les murs 40 m², 3 portes", "Lackierarbeiten (Türen, Fenster, Heizkörper)"],
  ["Peindre les murs 40 m² et la nouvelle porte", "Lackierarbeiten (Türen, Fenster, Heizkörper)"],
])("new things beside painted walls are not painted: %s", (message, service) => {
  // The walls must come out the same in all messages, so the table names just the service of the
  // second row. Both rows are checked, in this order.
  expect(works(message).map(({ lib }) => lib?.de)).toEqual(["Wände streichen", service]);
});

// From here on the rows are matched against the services of a firm. The seeded catalogs differ by
// branch, so the same words can lead to different services, or to none where a branch doesn't
// offer the work.
describe("with the firm's catalog", () => {
  // Reduces each row to the name of its service. Null stands for a row that was read but fits no
  // service, which is a different outcome from an empty list, where nothing was read at all.
  const found = (branch: string, message: string) =>
    extract(message, seedCatalog(branch)).items.map(({ match }) => match?.name ?? null);

  // The strictest check of the matching: all names of a catalog, one on each line, in one message.
  // Names that resemble each other, such as two kinds of the same work, compete here with the
  // whole catalog, and their neighbours must not draw words, sizes or verbs from them.
  test.each(["bau", "garten", "reinigung", "allgemein"])(
    "every service is found by its name, whatever stands beside it: %s",
    (branch) => {
      const catalog = seedCatalog(branch);
      // A French name may be missing or empty, and `||` then takes the German one in both cases.
      // The list thus stays as long as the catalog, which the comparison below needs.
      const french = catalog.map(({ name, nameFr }) => nameFr || name);
      for (const names of [catalog.map(({ name }) => name), french]) {
        const { items } = extract(names.join("\n"), catalog);
        // The text of a row has to be the name of the service unchanged. Figures and sizes inside
        // a name must not be cut out as quantities, and a comma or slash in it must not part the
        // row.
        expect(items.map(({ text }) => text)).toEqual(names);
        // Row n must have service n. Comparing the complete lists shows at once whether a service
        // was missed, found twice or exchanged with a similar one.
        expect(items.map(({ match }) => match)).toEqual(catalog);
      }
    },
  );

  // Each entry has a branch, a message and the names of the services expected for its rows. Null
  // asks for a row without a service, which is right wherever the catalog has only something
  // similar: a wrong match would bring its price into the offer. Measures can decide: a hedge of 2
  // m height is still in "bis 2 m", one of 2.50 m is not, and trees of 12, 14 or 15 m leave the
  // service up to 10 m. So can how often something is cleaned.
  test.each([
    ["bau", "percer 12 trous", [null]],
    ["bau", "hjek pllakat 20 m2, ngjyros murin 40 m2", ["Fliesen abschlagen", "Wände streichen"]],
    ["bau", "Flur 40 m² streichen, Glet 20 m2", ["Wände streichen", "Spachtelarbeiten Q2"]],
    // The floors are what was measured, and the panes of a façade are no place.
    [
      "reinigung",
      "Pour le cabinet : nettoyage tous les soirs, 120 m2, sols, 2 WC",
      ["Unterhaltsreinigung Büro", "Sanitärreinigung"],
    ],
    [
      "reinigung",
      "Umkleiden desinfizieren 95 m², Hof kehren 200 m²",
      ["Desinfektionsreinigung", "Außenanlagen kehren"],
    ],
    // What stands last is measured, also where no list has a word for it.
    [
      "reinigung",
      "35 Fenster putzen. Was kostet es, das Graffiti zu entfernen? Es sind 13 m².",
      ["Fensterreinigung", "Graffitientfernung"],
    ],
    [
      "garten",
      "Hochdruckreinigung\n- Terrasse 40 m²\n- Einfahrt 50 m²",
      ["Pflasterreinigung (Hochdruck)", "Pflasterreinigung (Hochdruck)"],
    ],
    ["garten", "Kiesweg anlegen 20 m²", ["Gartenweg mit Kies anlegen"]],
    ["garten", "Wir brauchen Hilfe im Garten, ca. 8 Stunden.", ["Gartenpflege (Arbeitsstunde)"]],
    ["garten", "Jardin, 8 heures", ["Gartenpflege (Arbeitsstunde)"]],
    // The same words in another order, and a thing that begins like a verb
    ["garten", "Kronenpflege für 2 Bäume", ["Kronenpflege"]],
    ["garten", "Kronenpflege, 2 Bäume", ["Kronenpflege"]],
    ["garten", "Vertikutieren, 300 m² Rasen", ["Vertikutieren"]],
    ["garten", "Tonte, 300 m² de gazon", ["Rasen mähen"]],
    ["garten", "Laubentfernung, 300 m² Rasen", ["Laub entfernen"]],
    ["reinigung", "Desinfektion, 120 m² Boden", ["Desinfektionsreinigung"]],
    ["bau", "Imprägnierung, 35 m² Terrasse", [null]],
    ["bau", "Laminat 40 m², Sockelleisten", ["Laminat verlegen", "Sockelleisten montieren"]],
    ["reinigung", "Teppichreinigung, 3 Teppiche", ["Teppichreinigung"]],
    [
      "garten",
      "Palisaden setzen 6 m, Tropfbewässerung verlegen 70 m",
      ["Palisaden setzen", "Tropfbewässerung verlegen"],
    ],
    ["garten", "Abtransport, 12 m³", [null]],
    ["garten", "Transport 12 m³ Erde", [null]],
    ["garten", "Aushub entfernen, 20 m³", ["Erdaushub mit Bagger"]],
    ["garten", "Punë në kopsht, 5 orë", ["Gartenpflege (Arbeitsstunde)"]],
    ["garten", "Pflaster reinigen 75 m²", ["Pflasterreinigung (Hochdruck)"]],
    ["garten", "Poser une terrasse en bois de 30 m²", ["Holzterrasse bauen"]],
    ["garten", "20 m clôture, 3 Rosenschnitt", ["Zaunbau (Montage)", "Rosenschnitt"]],
    ["bau", "Spachtelarbeiten Q3 20 m²", ["Spachtelarbeiten Q3"]],
    ["bau", "Spachtelung Q3 20 m²", ["Spachtelarbeiten Q3"]],
    ["garten", "30 m Hecke schneiden, 3 m hoch", ["Heckenschnitt über 2 m Höhe"]],
    ["garten", "Unsere Thujahecke ist 26 m lang und 2,50 m hoch", ["Heckenschnitt über 2 m Höhe"]],
    ["garten", "Hecke schneiden, ca. 25 m lang und 2 m hoch", ["Heckenschnitt bis 2 m Höhe"]],
    ["garten", "Me pre gardhin deri 2 m lartësi, 25 m", ["Heckenschnitt bis 2 m Höhe"]],
    ["allgemein", "Montage pauschal 350 €", ["Montage pauschal"]],
    ["allgemein", "Helferstunde, 12 Std", ["Helferstunde"]],
    ["allgemein", "Helferstunde", ["Helferstunde"]],
    ["bau", "Fliesen verlegen im Nassbereich 7 m²", ["Bodenfliesen verlegen"]],
    ["garten", "Il faudrait le rabattage des vivaces", ["Staudenrückschnitt"]],
    ["allgemein", "12 Arbeitsstunden, 8 Helferstunden", ["Arbeitsstunde", "Helferstunde"]],
    ["garten", "Heckenschnitt 25 m, Höhe 3 m", ["Heckenschnitt über 2 m Höhe"]],
    ["garten", "Me mbjell bar te ri 200 m2", ["Rasen neu ansäen"]],
    ["bau", "8 dritare të reja PVC, placo au plafond 15 m²", [null, "Abgehängte Decke"]],
    ["garten", "rollrasen 120qm incl boden vorbereiten", ["Rollrasen verlegen", null]],
    // An oven has no price by the square metre.
    ["reinigung", "endreinigung 85m2, backofen auch", ["Grundreinigung Wohnung", null]],
    [
      "garten",
      "Hecke schneiden 25 m, 2 m hoch. Schnittgut bitte mitnehmen.",
      ["Heckenschnitt bis 2 m Höhe", "Grünschnitt-Entsorgung"],
    ],
    ["bau", "Im Schlafzimmer die Außenwand streichen, 12 m²", ["Wände streichen"]],
    ["bau", "Die Außenwand streichen, 80 m²", ["Fassade streichen"]],
    ["bau", "Wände streichen 210 m²\nDecken 85 m²", ["Wände streichen", "Decke streichen"]],
    ["bau", "Abbruch Küche, neue Wand 3 x 2,6 m", [null, "Ständerwand Trockenbau"]],
    ["bau", "Fliesen abschlagen und entsorgen 18 m²", ["Fliesen abschlagen"]],
    ["bau", "mur me gips karton 10 m2", ["Ständerwand Trockenbau"]],
    ["bau", "tavan me gips karton 20 m2", ["Abgehängte Decke"]],
    ["bau", "Dämmung 60 m², Fassade dämmen 90 m²", [null, "WDVS Fassadendämmung"]],
    [
      "bau",
      "Anhydritestrich 90 m², Dämmung unter dem Estrich 90 m²",
      ["Fließestrich Anhydrit", "Wärmedämmung unter Estrich"],
    ],
    // What is taken into the offer, or out of it, is no floor that is taken up.
    ["bau", "Können Sie noch 12 m² Wandfliesen mit aufnehmen?", ["Wandfliesen verlegen"]],
    ["bau", "Vinylboden 30 m² ins Angebot aufnehmen", ["Vinylboden verlegen"]],
    ["bau", "Rajouter la pose de plinthes, 20 m", ["Sockelleisten montieren"]],
    ["bau", "Mund ta shtoni edhe 12 m² pllaka muri në ofertë?", ["Wandfliesen verlegen"]],
    [
      "bau",
      "Bitte Wände streichen, 60 m², und Laminat aus dem Angebot nehmen",
      ["Wände streichen"],
    ],
    ["bau", "Retirer le stratifié, 32 m², du devis", []],
    ["bau", "Hiqeni laminatin nga oferta, 30 m²", []],
    ["bau", "Ich hätte gern den Preis für 20 m² Wand streichen gewusst", ["Wände streichen"]],
    // The wall that is mouldy stays, and the foot of a house has no skirting board.
    ["bau", "Schimmel im Bad, 3 m² an der Außenwand. Können Sie das entfernen?", [null]],
    ["bau", "Moisissures dans la chambre, 3 m² au mur. Pouvez-vous les enlever ?", [null]],
    ["bau", "Myk në dhomë të gjumit, 3 m² në mur. A mund ta largoni?", [null]],
    ["bau", "Ka myk në mur, 3 m². Ju lutem largoni.", [null]],
    ["bau", "Ju lutem shtoni edhe lyerjen e tavanit, 20 m²", ["Decke streichen"]],
    ["bau", "Fassade 95 m² streichen. Sockel 30 m.", ["Fassade streichen", null]],
    ["bau", "Farbe von der Wand entfernen, 40 m²", [null]],
    ["bau", "enlever la colle du sol, 40 m²", [null]],
    ["bau", "heqja e ngjitësit nga dyshemeja 40 m2", [null]],
    ["bau", "Teppich vom Boden entfernen 30 m²", ["Bodenbelag entfernen"]],
    // Plaster on a wall that stands is no plasterboard.
    ["bau", "Wände vergipsen 60 m²", [null]],
    ["bau", "Replâtrer le plafond, 20 m²", [null]],
    ["bau", "Muret me i gipsu, 60 m²", [null]],
    ["bau", "1 Container 7 m³", ["Container 7 m³ Baumischabfall"]],
    // Nobody pays for a new one where the old one goes, and a floor may become anything.
    ["bau", "Estrich raus 25 m², Boden 40 m²", [null, null]],
    ["bau", "Altes Laminat entsorgen 30 m²", ["Bodenbelag entfernen"]],
    ["bau", "Laminat entsorgen 30 m², Estrich entsorgen 20 m²", ["Bodenbelag entfernen", null]],
    ["bau", "Chape à évacuer, 20 m²", [null]],
    ["garten", "12 m³ Erde abtragen", ["Erdaushub mit Bagger"]],
    ["garten", "12 m³ heqja e dheut", ["Erdaushub mit Bagger"]],
    ["bau", "mur me blloqe 20 m²", ["Mauerwerk erstellen"]],
    ["bau", "Decke abreißen 20 m²", ["Entkernung"]],
    // "Gestrichen" has no "Estrich", and another room's sealing has another price.
    ["bau", "165 m² Wandfläche gestrichen", ["Wände streichen"]],
    ["bau", "Balkon 8 m² abdichten, Kellerwand 20 m² abdichten", [null, null]],
    ["bau", "Die Garage soll abgerissen werden", ["Entkernung"]],
    ["bau", "Fliesen abreißen 20 m²", ["Fliesen abschlagen"]],
    [
      "bau",
      "abattre une cloison 8 m² et refaire le sol 25 m²",
      ["Abbruch Innenwand (nicht tragend)", null],
    ],
    ["garten", "abattre 2 sapins", ["Baumfällung bis 10 m"]],
    ["garten", "80 m² Rollrasen, 12 Rosen schneiden", ["Rollrasen verlegen", "Rosenschnitt"]],
    // "Machen" is not "mähen".
    ["garten", "Was würdet ihr machen für Rollrasen 80 m²", ["Rollrasen verlegen"]],
    [
      "garten",
      "Gartenpflege 4 Std, 2 Fichten fällen",
      ["Gartenpflege (Arbeitsstunde)", "Baumfällung bis 10 m"],
    ],
    ["garten", "Gartentor und Zaun 25 m", ["Gartentor montieren", "Zaunbau (Montage)"]],
    ["garten", "Alten Zaun weg 20 m", ["Alten Zaun abbauen"]],
    ["garten", "me e pre gardhin 30 m", ["Heckenschnitt"]],
    ["bau", "Wand entfernen 10 m², tragend", [null]],
    ["bau", "Küche streichen ohne Decke, 30 m²", ["Wände streichen"]],
    ["bau", "im Bad Bodeplatte 6 m²", ["Bodenfliesen verlegen"]],
    // It is to be cleaned, not laid.
    ["garten", "Terrasse reinigen 40 m²", ["Terrassenreinigung mit Imprägnierung"]],
    ["reinigung", "Büro reinigen 240 m²", ["Unterhaltsreinigung Büro"]],
    // Nobody has a parking place cleaned of him who clears it of snow.
    [
      "reinigung",
      "Treppenhausreinigung wöchentlich\nWinterdienst Parkplatz\nFensterreinigung 60 m²",
      ["Treppenhausreinigung", "Winterdienst", "Fensterreinigung"],
    ],
    ["reinigung", "Déneigement du parking", ["Winterdienst"]],
    ["reinigung", "Teppich reinigen 40 m²", ["Teppichreinigung"]],
    ["reinigung", "Reinigung nach dem Umbau 90 m²", ["Bauendreinigung"]],
    ["reinigung", "Pastrim i trashë pas ndërtimit 90 m²", ["Baugrobreinigung"]],
    ["reinigung", "Baureinigung grob, 90 m²", ["Baugrobreinigung"]],
    ["reinigung", "Désinfection des locaux 90 m²", ["Desinfektionsreinigung"]],
    ["reinigung", "Grundreinigung vom ganzen Haus, 130 m²", ["Grundreinigung Wohnung"]],
    ["reinigung", "Grundreinigung der Böden im Haus, 130 m²", ["Grundreinigung Hartboden"]],
    // How often, how thoroughly and what is cleaned are told apart, and a size is that of its place.
    ["reinigung", "Unterhaltsreinigung Mo–Fr abends, 180 m²", ["Unterhaltsreinigung Büro"]],
    ["reinigung", "Nettoyage du sol, 95 m², 5 fois par semaine", ["Unterhaltsreinigung Büro"]],
    [
      "reinigung",
      "Nettoyage du cabinet 95 m², 3 fois par semaine le soir, 2 heures par passage. Les vitres une fois par trimestre.",
      ["Unterhaltsreinigung Büro", "Fensterreinigung"],
    ],
    ["reinigung", "Zyra 120 m2 me pastru, 2 ore per here", ["Unterhaltsreinigung Büro"]],
    ["reinigung", "décapage du sol de la cuisine 45 m2", ["Grundreinigung Hartboden"]],
    ["reinigung", "Büro 100 m² wöchentlich", ["Unterhaltsreinigung Büro"]],
    [
      "reinigung",
      "Nos bureaux font 220 m², nettoyage deux fois par semaine et vitres",
      ["Unterhaltsreinigung Büro", "Fensterreinigung"],
    ],
    [
      "reinigung",
      "Grundreinigung Praxisräume 140 m², ménage 3 heures par semaine",
      ["Grundreinigung Hartboden", "Unterhaltsreinigung (Stunde)"],
    ],
    [
      "reinigung",
      "Je cherche quelqu'un pour le ménage, 3 heures par semaine",
      ["Unterhaltsreinigung (Stunde)"],
    ],
    ["reinigung", "Les vitres une fois par mois, 10 fenêtres.", ["Fensterreinigung"]],
    ["reinigung", "Drei Etagen Treppenhaus, jede Woche", ["Treppenhausreinigung"]],
    ["reinigung", "Wir sind jede Woche im Büro. 14 Fenster putzen", ["Fensterreinigung"]],
    ["reinigung", "Büro 220 m², montags und donnerstags", ["Unterhaltsreinigung Büro"]],
    [
      "reinigung",
      "12 Büros à 15 m² und ein Flur von 40 m² täglich",
      [null, "Unterhaltsreinigung Büro"],
    ],
    // The firm's own name for it is enough.
    ["garten", "Bitte Rosenschnitt im Garten meiner Eltern in Bern", ["Rosenschnitt"]],
    ["reinigung", "Hausmeisterdienst, 7 Stunden", ["Hausmeisterdienst"]],
    ["garten", "Heckenschnitt 20 m, 3 m hoch", ["Heckenschnitt über 2 m Höhe"]],
    // A cleaner builds no windows in.
    [
      "reinigung",
      "Fenster 9 Stück, 2 WC, eine kleine Teeküche",
      ["Fensterreinigung", "Sanitärreinigung", "Küchenreinigung"],
    ],
    [
      "reinigung",
      "Pastrim ne zyre 140 m2, tepihu me u la 60 m2",
      ["Unterhaltsreinigung Büro", "Teppichreinigung"],
    ],
    [
      "reinigung",
      "laver les vitres 30 m², nettoyage de fin de bail 65 m²",
      ["Fensterreinigung", "Grundreinigung Wohnung"],
    ],
    ["reinigung", "Bürogebäude Baureinigung 1250 m²", ["Bauendreinigung"]],
    [
      "reinigung",
      "Unser Treppenhaus muss regelmässig gereinigt werden. Fenster putzen, das sind 6 grosse Scheiben",
      ["Treppenhausreinigung", "Fensterreinigung"],
    ],
    ["garten", "Hochbeet (2 x 1 m), 3 Apfelbäume schneiden", ["Hochbeet bauen", "Obstbaumschnitt"]],
    // The price up to 10 m would be too low for such trees.
    ["garten", "2 Tannen fällen, ca. 15 m hoch", ["Baumfällung mit Seilklettertechnik"]],
    ["garten", "abattage d'un cèdre de 14 m", ["Baumfällung mit Seilklettertechnik"]],
    ["garten", "zwei Birken (ca. 12 m) fällen", ["Baumfällung mit Seilklettertechnik"]],
    ["garten", "Rasen 180 m² mähen und düngen", ["Rasen mähen", "Rasen düngen"]],
    ["garten", "clôture bois 18 m à repeindre", ["Holz streichen / ölen"]],
    // What is done to the thing is another work than its usual one.
    ["bau", "Estrich grundieren 45 m²", [null]],
    ["bau", "Unser Estrich, 45 m², muss imprägniert werden", [null]],
    ["bau", "sceller le carrelage mural 22 m²", [null]],
    ["bau", "Sockelleisten streichen 30 m, Raufaser streichen 40 m²", [null, "Wände streichen"]],
    [
      "bau",
      "ravalement de façade 190 m², peinture des avant-toits 40 m²",
      ["Fassade streichen", null],
    ],
    ["bau", "cloisons vitrées 18 m², Tapete ab (46 m²)", [null, null]],
    ["bau", "Laminat reparieren 2 m², Boden streichen 18 m²", [null, null]],
    ["bau", "façade de 140 m² à nettoyer et repeindre", [null, "Fassade streichen"]],
    ["garten", "me shtru te ri 50 m2", [null]],
    ["bau", "De la moisissure, 4 m² au plafond", [null]],
    ["bau", "Fassadenreinigung 200 m²", [null]],
    ["bau", "Der Keller ist feucht. Bitte 35 m² Wand abdichten", [null]],
    ["bau", "Dusche fliesen 8 m², Abdichtung 6 m²", [null, "Abdichtung Nassbereich"]],
    ["bau", "toiture plate, étanchéité 85 m²\n1400 Yverdon-les-Bains", [null]],
    [
      "bau",
      "Schimmel an der Wand, 2 m². Könnten Sie den entfernen und die Wand streichen, 12 m²?",
      [null, "Wände streichen"],
    ],
    ["bau", "25 peme", [null]],
    ["garten", "2 Hochbeete befüllen", [null]],
    ["garten", "nettoyer la terrasse en bois 25 m²", [null]],
    ["bau", "Wandfliesen streichen 12 m², Trennwand aus Holz 9 m²", [null, null]],
    [
      "bau",
      "oferte per ngjyrosjen e baneses: 220 m2 mure dhe 85 m2 plafon",
      ["Wände streichen", "Decke streichen"],
    ],
    ["bau", "pllaka e betonit 40 m2", ["Bodenplatte betonieren"]],
    // Its services only resemble these, and their prices would stand in the offer.
    ["garten", "Wände streichen 40 m², Bodenfliesen 8 m²", [null, null]],
    // An hour's price is none for a piece.
    ["garten", "12 Kirschlorbeer pflanzen", ["Heckenpflanzen pflanzen"]],
    ["garten", "évacuer les déchets verts", ["Grünschnitt-Entsorgung"]],
    ["reinigung", "nettoyer la maison apres travaux, 140 m2 sur 2 niveaux", ["Bauendreinigung"]],
    ["reinigung", "Zweimal pro Woche: Böden wischen", ["Unterhaltsreinigung Büro"]],
    ["reinigung", "Nettoyage de fin de chantier : sols 90 m²", ["Bauendreinigung"]],
    [
      "reinigung",
      "Bauendreinigung: Böden 90 m², 4 Fenster",
      ["Bauendreinigung", "Fensterreinigung"],
    ],
    [
      "reinigung",
      "nous sommes un cabinet d'avocats à Dijon, 95 m2. Il nous faut un nettoyage deux fois par semaine",
      ["Unterhaltsreinigung Büro"],
    ],
    ["reinigung", "nettoyer la salle 400 m², toilettes comprises", ["Bauendreinigung"]],
    ["garten", "Dachrinne 12 m erneuern, 5 m³ Bauschutt entsorgen", [null, null]],
    ["bau", "wohnzimmer wände streichen 38m2", ["Wände streichen"]],
    ["garten", "Der Rasen müsste vertikutiert werden, 250 qm", ["Vertikutieren"]],
    [
      "reinigung",
      "Wohnung reinigen 75 m2, zwei Bäder, Küche mit Backofen",
      ["Grundreinigung Wohnung"],
    ],
    [
      "reinigung",
      "Treppenhausreinigung:\n- Treppenhaus 4 Etagen, wöchentlich\n- Fenster 6 Stück",
      ["Treppenhausreinigung", "Fensterreinigung"],
    ],
    ["reinigung", "Anfahrtskosten", ["Anfahrt"]],
    ["garten", "Bagger, 5 Stunden", ["Minibagger inkl. Fahrer"]],
    ["garten", "Grünschnitt wegbringen, 3 m³", ["Grünschnitt-Entsorgung"]],
    ["bau", "Fliesen abkleben", ["Abklebe- und Schutzarbeiten"]],
    ["bau", "détapisser 40 m²", [null]],
    [
      "garten",
      "6 m3 Humus geliefert und auf dem Rasen verteilt, danach neu ansäen. Fläche 120 m2.",
      ["Mutterboden liefern", "Rasen neu ansäen"],
    ],
    [
      "garten",
      "Rindenmulch liefern und auf den Beeten verteilen",
      ["Rindenmulch liefern und verteilen"],
    ],
    ["garten", "Jemanden, der mir 3 Stunden im Garten hilft", ["Gartenpflege (Arbeitsstunde)"]],
    [
      "garten",
      "Taille de ma haie (35 m) avec évacuation des déchets verts, ainsi que la tonte, 400 m²",
      ["Heckenschnitt", "Grünschnitt-Entsorgung", "Rasen mähen"],
    ],
    [
      "garten",
      "Notre sapin (15 m) penche après la tempête. Pourriez-vous l'abattre et dessoucher ?",
      ["Baumfällung mit Seilklettertechnik", "Stubben fräsen"],
    ],
    ["garten", "Rasen düngen 2x pro Jahr", ["Rasen düngen"]],
    ["garten", "Unkraut aus den Pflasterfugen entfernen, 40 m²", ["Unkraut entfernen"]],
    [
      "garten",
      "Chasch du d Öpfelbäum schniide, 4 Stück, und s Rasemähe? De alti Holzzuun hinde use sött weg, öppe 15 Meter",
      ["Obstbaumschnitt", "Rasen mähen", "Alten Zaun abbauen"],
    ],
  ])("%s: %s", (branch, message, expected) => {
    // Names are compared in order and in number. Quantities and marks are not looked at here, so
    // an entry that expects the right service may still be unsure; that is what the tables on
    // unsure services check.
    expect(found(branch, message)).toEqual(expected);
  });

  // A catalog may come from a file that was damaged. Two kinds of damage are tried: entries that
  // are no service at all, and a service that lacks its unit.
  test("what a damaged catalog has beside services is passed over", () => {
    const damaged = JSON.parse('[null, { "id": "q" }]');
    // Null and an object without a name are both filtered out at the start of `extract`. The
    // result must then be the same as without any catalog, for which the default is an empty list.
    expect(extract("Fliesen 20 m²", damaged)).toEqual(extract("Fliesen 20 m²"));
    const withoutUnit = JSON.parse('[{ "id": "q", "name": "Fliesen waschen", "unit": null }]');
    // This service has a name and therefore stays, but its unit is null. The number of rows is all
    // that is asked: reading must get through and not stop at the missing unit.
    expect(extract("Fliesen waschen 20 m²", withoutUnit).items).toHaveLength(1);
  });

  // Guards against an index that outlives a change. The catalog array and the service object stay
  // the same while the name inside changes, so an index that is remembered for the array alone
  // would still look for the old name.
  test("a service that is renamed is found under its new name at once", () => {
    const catalog = seedCatalog("bau");
    const [service] = catalog;
    // Reads once under the old name. This shows that the word fits no service yet, and it also
    // makes sure that anything that is remembered from a first reading exists before the name
    // changes.
    expect(extract("3 Sonnensegel", catalog).items[0]?.match).toBeNull();
    // Two names one after the other: an invented one that no word list helps with, and one that
    // consists of words known from other works. The second also has to win against the services
    // that resemble it.
    for (const name of ["Sonnensegel", "Estrich grundieren"]) {
      // Writes into the object itself, without a copy. The condition is there for the type, as the
      // first entry of an array may be undefined.
      if (service) service.name = name;
      // `toBe` asks for the very same object and not an equal one. A copy that was made for an
      // index would fail here, and callers could then no longer follow the match back to their
      // catalog.
      expect(extract(`3 ${name}`, catalog).items[0]?.match).toBe(service);
    }
  });
});

// `isUnsure` is another mark than `noQty`: it says that the service or the need for the row is
// doubtful, although the quantity may be known. These tests set the two apart.
describe("what is not sure is marked", () => {
  // Each entry has a branch, a message and one mark for each row. Most pair a doubtful row with a
  // plain one of a similar kind, so that marking all rows fails as much as marking none. Two firs
  // without a height are unsure, since the price depends on it, and at 8 m they are not. Floors by
  // laminate or vinyl are alternatives, so the second is unsure. The same work with the same size
  // twice may be a slip.
  test.each<[branch: string, message: string, isUnsure: boolean[]]>([
    ["bau", "Trennwand mit Tür 9 m², Wände streichen 40 m²", [true, false]],
    ["bau", "Laminat in Eiche 20 m²", [false]],
    ["bau", "Teppich 20 m² und 15 m² Laminat entfernen", [true, false]],
    ["bau", "démolir le mur 10 m² et cloison 12 m²", [false, true]],
    // Of several ways only one is paid.
    ["bau", "Laminat 30 m² oder Vinyl 30 m²", [false, true]],
    ["bau", "Variante 1: Laminat 30 m²\nVariante 2: Vinyl 30 m²", [true, true]],
    ["bau", "Wände streichen 60 m², Abbruch 12 m²", [false, true]],
    ["reinigung", "Ferienwohnung reinigen, 90 m², jeden Samstag", [true]],
    ["reinigung", "Büro reinigen, 90 m², jeden Samstag", [false]],
    ["bau", "Endreinigung mit Abgabegarantie, 85 m²", [true]],
    ["bau", "Poser une porte coupe-feu", [true]],
    ["bau", "Poser une porte coulissante", [true]],
    ["bau", "Carrelage dans l'entrée 11 m², carrelage salle de bain 11 m²", [false, true]],
    ["bau", "Peinture de la cloison 32 m²", [false]],
    ["bau", "Kunstrasen verlegen 50 m², 2 Lichtschächte erneuern", [true, true]],
    ["bau", "Laminati me vendosje 32 m2", [false]],
    ["garten", "Ein Weg von 12 m Länge und 1 m Breite aus Kies", [true]],
    ["bau", "Türen lackieren, 4 Stück. Auch ein Geländer von 4 m", [false, true]],
    ["bau", "Fürs Schlafzimmer (16 m² Boden, 40 m² Wände) neues Laminat", [false]],
    ["bau", "Wände streichen 60 m², muret e jashtme të lyhen 140 m2", [false, true]],
    ["bau", "Rahmen streichen, im Flur Decke streichen", [true, false]],
    ["garten", "Unser Garten hat 2 Terrassen. Rasen mähen 150 m²", [true, false]],
    ["bau", "décollage moquette murale 30 m², enlever l'ancien carrelage 15 m²", [true, false]],
    ["bau", "remplacer le parquet par du carrelage 26 m²", [false, true]],
    ["bau", "7 radiateurs à purger, 2 radiateurs à remplacer", [true, false]],
    ["bau", "parketi duhet zbardhur 50 m2, me shtru parketin e ri 20 m2", [true, false]],
    ["bau", "refaire le plafond en placo 8 m², cloison placo 12 m²", [true, false]],
    ["bau", "Gipskartonplatten erneuern 28 m², 2 Säcke Fliesenkleber liefern", [true, false]],
    ["bau", "peinture des avant-toits 40 m², peinture des murs 90 m²", [true, false]],
    ["bau", "Nuk punojnë 2 priza. Izolim 60 m2. Fasada me stiropor 90 m2", [true, true, false]],
    ["bau", "Gipskarton an der Dachschräge 44 m², Trennwand Gipskarton 9 m²", [true, false]],
    // Another kind of thing, but not another place
    ["bau", "une prise pour voiture électrique, 3 prises pour la cuisine", [true, false]],
    ["bau", "Eine Steckdose für das Elektroauto, 3 Steckdosen für die Küche", [true, false]],
    ["bau", "évacuation de la terre 8 m³, évacuation des gravats 5 m³", [true, false]],
    ["bau", "ngjyrosja e pishines 40 m2, ngjyrosja e mureve 60 m2", [true, false]],
    ["bau", "12 m² de dalles de plafond, Wände fliesen bis zur Decke 20 m²", [true, false]],
    ["bau", "Sichtfolie für 4 Fenster, Einbau von 2 Fenstern", [true, false]],
    ["bau", "Bonjour, devis pour 3 fenêtres, et grilles pour 4 fenêtres", [false, true]],
    ["bau", "Wir brauchen 12 Steckdosen, Wallbox, 3 Schalter", [true, false]],
    // What a compound is, stands at its end, and in French at its beginning.
    ["garten", "un bac à sable, 2 t de sable", [true, false]],
    ["garten", "einen Kiesstreifen, 12 Zaunlatten, 3 t Kies", [true, true, false]],
    ["bau", "Laminatleisten 12 m, Laminatboden 30 m²", [true, false]],
    ["bau", "Nous voulons poser un monte-escalier et un WC", [true, false]],
    // Boards, plaster and cracks on a wall are no new one.
    ["bau", "4 m² de placo au mur à remplacer, cloison en placo 12 m²", [true, false]],
    ["bau", "un enduit sur le mur 20 m², enduire les murs du salon 40 m²", [true, false]],
    ["bau", "Riss in der Decke verspachteln, Wände spachteln 40 m²", [true, false]],
    ["bau", "Poser du placo, faire les joints et peindre, 40 m²", [true, true, false]],
    // A price for one of two works, or for another door
    ["bau", "Estrich einbauen und schleifen 60 m², Estrich schleifen 20 m²", [true, false]],
    ["bau", "Neues Garagentor", [true]],
    ["bau", "1 Garagentür, porte de jardin 1", [true, true]],
    // A seat is no lavatory, and a tray no whole shower.
    ["bau", "WC 1, abattant WC 1, kapak wc 1, 1 Spülkasten", [false, true, true, true]],
    // The name of a service leaves nothing out.
    ["garten", "Taille de rosiers, 7 pièces, Mähkante setzen 20 m", [false, false]],
    [
      "bau",
      "Cloisons placo 72/48 avec isolation 46 m², faux plafond placo BA13 38 m²",
      [false, false],
    ],
    ["garten", "désherbage des massifs, semer du gazon 150 m²", [false, false]],
    ["bau", "peindre un mur en vert sauge 12 m², enduit sur murs existants 90 m²", [false, true]],
    // How, where and of whom it is explains no other work.
    [
      "bau",
      "8 Steckdosen unter Putz erneuern, Fassade streichen 90 m² mit Silikatfarbe",
      [false, false],
    ],
    [
      "bau",
      "pose de 3 radiateurs de la marque Acova, tailler 20 m de haie le long du trottoir",
      [false, false],
    ],
    // Is it misspelt, or another word?
    ["bau", "12 Gräser setzen, 6 Steckdosen", [true, false]],
    // Which one, and is it really that of a new building?
    ["bau", "2 Container 5m³ Bauschutt. Noch 1 Container", [false, true]],
    ["bau", "Büro reinigen 250 m², Reinigung nach dem Umbau 90 m²", [true, false]],
    ["bau", "poser un lambris PVC au plafond 12 m²", [true]],
    ["bau", "Wände und Decken streichen, 140 m². Wandfliesen 8 m²", [true, false]],
    ["bau", "Peindre les murs et les plafonds, 140 m²", [true]],
    ["bau", "Wände + Decken streichen 210 m²\nMurs, plafonds : peinture 90 m²", [true, true]],
    ["bau", "Maler gesucht: Wände und Decken 145 m², 3 Türen", [true, false]],
    ["bau", "remplacer le sol (11 m², lino à enlever), 22 Deckenauslässe", [true, false]],
    ["bau", "Laminat liefern 30 m², Laminat liefern und verlegen 12 m²", [true, false]],
    [
      "reinigung",
      "Endreinigung Wohnung mit Fenstern 85 m², Teppich shampoonieren 20 m²",
      [true, false],
    ],
    // With or without the material?
    ["bau", "Das Laminat (28 m²) haben wir schon gekauft", [true]],
    // A scaffold stands there too.
    ["bau", "Fassade 12 x 8 m", [true]],
    // Painted twice?
    ["bau", "35 m² Wände streichen, Spachteln 35 m², 35 m² Wände streichen", [false, false, true]],
    // "Bis 10 m" has its price.
    ["garten", "2 Tannen fällen, Hecke schneiden 20 m", [true, false]],
    ["garten", "2 Tannen fällen, 8 m hoch", [false]],
    // Those of a fence, or of a house?
    ["bau", "Zaun 20 m. 2 Türen", [false, true]],
    // Who tells what is wrong wants no new one.
    ["bau", "2 Heizkörper sind kalt, 3 llampa skane drite, zilja nuk bjen", [true, true, true]],
    // What belongs to a thing is no other one.
    ["bau", "5 Türen lackieren mit Rahmen, lavaman i ri me armatur", [false, false]],
    // Mown or made anew?
    ["garten", "Rasen 400 m². Rasen neu ansäen 80 m²", [true, false]],
    // How often and how far says nothing of what is done, but nobody lays a floor once a month.
    [
      "bau",
      "Wände fliesen bis Decke 26 m², peindre les murs avant d'emménager 70 m²",
      [false, false],
    ],
    [
      "garten",
      "kositje e barit cdo dy jave 300 m2, prerja e gardhit dy here ne vit 45 m",
      [false, false],
    ],
    ["bau", "Fenster 2x im Jahr, 8 Stück", [true]],
    // Plaster among works on a façade, and a chimney that is only looked at
    ["bau", "WDVS Fassade 240 m²\nVerputz 240 m²\nGerüst 280 m²", [false, true, false]],
    ["bau", "Können Sie schauen, ob der Kamin in Ordnung ist?", [false]],
    ["bau", "A mundesh me kqyr edhe oxhakun?", [false]],
    ["bau", "Wasseranschluss Küche", [true]],
    ["bau", "dyert 5 cope me i ly me llak", [false]],
    [
      "reinigung",
      "Fenster reinigen, 6 Stück. Und den Boden einmal pro Woche, 90 m²",
      [false, false],
    ],
    // Painted too, or new ones? And the foot of a wall is no skirting.
    ["bau", "Wände streichen 40 m², 4 Türen", [false, true]],
    ["bau", "4 Fenster, 3 Türen streichen", [true, false]],
    ["bau", "peindre les murs 40 m², 3 portes", [false, true]],
    ["bau", "Der Sockel muss auch abgedichtet werden, 16 m", [true]],
    ["bau", "3 Fenster ersetzen. Die Haustür quietscht auch.", [false, true]],
    ["bau", "Akustikdecke abgehängt 120 m²", [true]],
    // Nobody cuts a hedge that isn't there yet.
    ["garten", "Garten anlegen: neuer Rasen 80 m², 15 m Hecke", [true, true]],
    ["bau", "WC 20 cm höher setzen", [true]],
    // The one of the catalog is 1,23 m high, and only the material.
    ["garten", "Doppelstabmattenzaun, 28 m lang, 1,40 m hoch", [true]],
    // A lift is no office, however often it is cleaned.
    ["reinigung", "Nettoyage de l'ascenseur, une fois par semaine", [true]],
    ["reinigung", "Verkaufsfläche reinigen 140 m², 3x pro Woche", [false]],
    ["bau", "Fenster putzen (14 Stück), Teppich 60 m²", [false, true]],
    // Closed, not opened
    ["bau", "Türöffnung zumauern: 1 Stk.\nTüröffnung herstellen: 2 Stk.", [true, false]],
    ["bau", "Duhet me e mbyll nje hapje ne mur", [true]],
    ["reinigung", "un grand nettoyage de l'atelier, 60 m²", [true]],
    ["reinigung", "un grand nettoyage de la maison, 60 m²", [false]],
    ["reinigung", "Pastrim i përgjithshëm i restorantit 140 m²", [true]],
    // A damp wall isn't sealed like a shower, and a lavatory that is to be mended is no new one.
    [
      "bau",
      "Die feuchte Wand abdichten, 8 m². Im Bad die Silikonfugen erneuern, 6 m. Den Wasserhahn tauschen, der tropft, und das Klo spült auch nicht mehr richtig.",
      [true, false, false, true],
    ],
    ["bau", "Trittschallmatte verlegen, 20 m²", [false]],
    ["bau", "Heizungsbau", [false]],
    ["bau", "Die Heizung macht Geräusche, bitte eine Wartung", [true]],
    // Of another kind, and a verb that nobody knows
    ["bau", "Neue Markise\nSteinteppich 30 m²\nNeue Wohnungstür", [true, true, true]],
    ["bau", "Grünschnitt entsorgen, 3 m³", [true]],
    ["bau", "Fliesen entsorgen, 20 m²", [true]],
    ["bau", "Trockenestrich, 44 m²", [true]],
    ["bau", "Unterlagsboden schleifen und spachteln, 48 m²", [false, true]],
    [
      "bau",
      "Außenputz der Garage erneuern (Wandfläche 54 m²). Dann Anstrich in Grau.",
      [true, true],
    ],
    ["bau", "Kabelweg zur Garage 15 m. Ein Wanddurchbruch wird auch nötig sein.", [true, true]],
    ["bau", "vitres 30 m²", [true]],
    ["garten", "pousser la neige, 200 m²", [true]],
    // A façade has a wall, too.
    ["bau", "La façade est fissurée, repeindre le mur (40 m2)", [false, true]],
  ])("a service that leaves something out: %s, %s", (branch, message, isUnsure) => {
    // The marks are taken out in the order of the rows and compared as a list. When a row appears
    // or disappears this test fails too, though the marks of the others may be right. The services
    // themselves are not named, so a failure says where to look but not what was matched.
    expect(extract(message, seedCatalog(branch)).items.map((item) => item.isUnsure)).toEqual(
      isUnsure,
    );
  });

  // `also` collects what was said beside a row and became none itself. Each entry lists it for all
  // rows, in order. A remark that may be a wish has to be there, shortened to its core. An empty
  // string says that the rest of the message was understood as talk, as with keys, thanks, dates
  // and what others do. Both mistakes are covered: losing a wish, and filling the offer with
  // chatter.
  test.each<[message: string, also: string[]]>([
    [
      "Schaufenster putzen 12 m², das Schild darüber ist voll Taubendreck",
      ["Schild darüber ist voll Taubendreck"],
    ],
    ["Laminat 42 m². Den Schlüssel erhalten Sie beim Hausmeister.", [""]],
    // The words of a row are those of one work.
    ["je voudrais refaire la salle de bain il faut enlever la baignoire", ["salle de bain"]],
    ["La terrasse fait 15 m². Il faut peindre le mur.", ["15 m²"]],
    ["Die Fassade streichen und die Garage mit dazu", ["Garage mit dazu"]],
    ["WC und Waschbecken verstopft", ["WC verstopft"]],
    ["banjoja u zan, lavaboja edhe dushi jon zan", ["banjoja u zan, lavaboja jon zan"]],
    ["La cuisine est bouchée, la douche est bouchée", ["cuisine est bouchée"]],
    ["Sala 110 m2 Boden. Jede Woche nachher vetem sala.", ["Jede Woche nachher vetem sala"]],
    [
      "Mur en parpaings 20 m², crépi des deux côtés, et une dalle de 20 m²",
      ["crépi des deux côtés", ""],
    ],
    [
      "Rasen mähen 250 m². Die Eibe am Eingang muss um die Hälfte gekürzt werden. Danke, Tim Baum",
      ["Eibe am Eingang um die Hälfte kürzen"],
    ],
    ["Türen streichen, 3 Stück. Der Backofen ist leider übel", ["Backofen ist leider übel"]],
    ["Hallo Herr Baum, Fassade 90 m² streichen. Gerüst haben wir. Wann könnten Sie kommen?", [""]],
    ["Wände im Wohnzimmer streichen 40 m², Flur auch", ["Flur auch"]],
    ["Parkett 40 m² schleifen. Türschwelle neu.", ["Türschwelle neu"]],
    ["Rasen umgraben 90 m² und neu säen, 6 m³ Erde", ["neu säen", ""]],
    ["2 neue Heizkörper im Bad, der im Flur soll weg", ["der im Flur soll weg"]],
    ["Eine Wallbox in der Garage, Laminat 20 m²", ["Wallbox in der Garage"]],
    ["Laminat 20 m². Was kostet eine neue Pergola?", ["neue Pergola"]],
    ["Laminat 20 m². Die Wand hat ein Loch.", ["Wand hat ein Loch"]],
    ["Peindre 2 portes. J'ai un nid de guêpes dans la cuisine.", ["nid de guêpes dans la cuisine"]],
    ["Parquet 20 m². Il y a de l'eau dans la cave.", ["eau dans la cave"]],
    ["Parquet 20 m². On rêve d'une pergola.", ["rêve d'une pergola"]],
    ["Laminat 20 m2. A ka mundësi me e zgjat strehën?", ["zgjat strehën"]],
    ["La porte d'entrée frotte et la serrure est dure", ["serrure est dure"]],
    [
      "Peinture 20 m², 3 luminaires et la réparation des boîtes aux lettres",
      ["", "réparation des boîtes aux lettres"],
    ],
    ["Duhet: pllaka 9 m2 dhe banjo e re", ["", ""]],
    [
      "Fassade streichen 90 m². Die Fenster sind neu, die müssen nur abgedeckt werden.",
      ["Fenster die nur abdecken"],
    ],
    ["Es ist Wasser von oben gekommen. Decke streichen 9 m²", ["Wasser von oben gekommen"]],
    ["Es kommt Wasser durch die Decke", [""]],
    // What mail programs add
    ["Von: Urs Hug <u@hug.ch>\nGesendet: Montag\nAn: i@f.ch\n\nWände streichen 40 m²", [""]],
    ["Wände streichen 40 m²\n\nVon meinem iPhone gesendet", [""]],
    ["Repeindre les murs 40 m²\n\nEnvoyé de mon iPhone", [""]],
    // Where it is cleaned, each room is more to do.
    ["Ich brauche eine Endreinigung. 82 m², Balkon und Keller auch.", ["Balkon, Keller auch"]],
    ["Pastaj tharje me makina 2 jave, suva e re 16 m2", ["Pastaj tharje me makina 2 jave"]],
    ["Il y a 3 ans vous avez posé notre cuisine. Il faudrait 2 prises.", [""]],
    // How things are is no wish.
    ["Laminat 20 m². Die Treppe ist schmal. Elektrik macht mein Schwager.", [""]],
    ["20 m² de parquet, vidange de la fosse septique", ["vidange de la fosse septique"]],
    ["une borne de recharge pour la voiture et 3 prises", ["borne de recharge pour la voiture"]],
    [
      "Parquet 20 m² et les barres de seuil. Avec la sous-couche.",
      ["barres de seuil, Avec la sous-couche"],
    ],
    ["Salut, lessivage et peinture des murs 280 m²", ["lessivage"]],
    ["3 Türen neu. Die alten nehmen Sie bitte mit", ["alten Türen nehmen Sie"]],
    ["7 dritare. Dritaret e vjetra merrni me vete", ["Dritaret e vjetra merrni me vete"]],
    ["3 fenêtres. Merci d'emporter les anciennes", ["emporter les anciennes"]],
    // What he bought, and the fault that is mended, are no further works.
    [
      "Parkett im Flur 30 m². Das Parkett haben wir schon gekauft, ihr müsst nur verlegen",
      ["Parkett haben wir schon gekauft, nur verlegen"],
    ],
    ["Le toit fuit. Il faut remplacer 30 tuiles.", ["toit fuit"]],
    ["3 Steckdosen. Die neue Küche montiert IKEA. Die Wallbox summt.", ["Wallbox summt"]],
    // Nobody knows all words of the trades. What people talk about besides is shorter.
    ["Laminat 20 m². Wir hatten telefoniert. Der Briefkasten hängt schief.", ["", ""]],
    [
      "Peinture des murs, 80 m². Profitez-en pour détartrer celui du n° 9. Le terrain est déjà préparé.",
      ["détartrer celui du n° 9"],
    ],
    [
      "Haie à tailler, 20 m. Et mettre du paillage dessous. Pourriez-vous passer voir ?",
      ["mettre du paillage dessous"],
    ],
    ["Pouvez-vous hiverner ma piscine et poser la bâche ?", ["", ""]],
    ["Laminat 20 m². Der Backofen ist dreckig. Mit freundlichen Grüßen", ["Backofen ist dreckig"]],
    ["3 Türen. Wann könnten Sie zum Ausmessen vorbeikommen?", [""]],
    ["4 portes. Merci de me faire parvenir votre offre pour le 20 du mois.", [""]],
    // Two words with capitals at the end are no name.
    ["Laminat 20 m². Idealerweise Türen.", ["Idealerweise Türen"]],
    ["Laminat 20 m². Die Kinder haben die Tapete bemalt.", ["Tapete bemalt"]],
    ["Laminat 20 m². Ach ja, und die Garage.", ["die Garage"]],
    ["Laminat 20 m². Wir hätten noch eine alte Ölheizung.", ["alte Ölheizung"]],
    ["Laminat 20 m². Der alte Teppich liegt noch drin.", ["alte Teppich liegt noch drin"]],
    ["Parquet, 20 m². Les stores ont fait leur temps.", ["stores ont fait leur temps"]],
    ["Peindre le salon 30 m2 et choisir les couleurs ensemble", ["choisir les couleurs ensemble"]],
    ["4 portes. Je vous prie d'agréer, Madame, mes salutations distinguées.", [""]],
    // What has a date was done then, unless nobody knows the word.
    ["Laminat 20 m². Das Dach haben wir vor zwei Jahren machen lassen.", [""]],
    [
      "Laminat 20 m². Das Gartentor wurde letzte Woche angefahren.",
      ["Gartentor wurde letzte Woche angefahren"],
    ],
    ["Laminat 20 m². Der Estrich ist zum Glück trocken geblieben.", [""]],
    ["4 portes. L'assurance demande un devis détaillé. Les murs sont en bon état.", [""]],
    ["4 Türen. Bitte auch Offerte Wallbox", ["Bitte auch Offerte Wallbox"]],
    ["4 Türen. Pläne im Anhang. Übergabe ist Monatsende.", [""]],
    [
      "Hecke schneiden 20 m. Letztes Jahr haben wir 6 € pro Meter bezahlt.",
      ["Letztes Jahr haben wir 6 € pro Meter bezahlt"],
    ],
    ["Peindre les murs 40 m². Budget 600 CHF max.", ["Budget 600 CHF max"]],
    // Each room follows.
    ["Brauche überall neuen Boden. Flur 9 m² Laminat", [""]],
    // Nobody has decided yet, or it is only pointed to.
    ["Parquet 20 m². Pour les volets je ne sais pas encore.", ["volets je ne sais pas encore"]],
    ["Laminat 20 m². Was ist mit der Terrasse?", ["mit der Terrasse"]],
    ["Laminat 20 m2. Për derën nuk e di sa është.", ["derën nuk e di sa është"]],
    ["Peindre les murs 40 m². Si possible vider la cave.", ["vider la cave"]],
    ["Wände streichen 40 m². Ich habe versucht, Sie zu erreichen.", [""]],
    ["Wände streichen 40 m². Was ist mit dem Malervlies?", ["mit dem Malervlies"]],
    ["Wände streichen 40 m². Fliegengitter.", ["Fliegengitter"]],
    ["Peindre les murs 40 m². Est-ce que lundi est possible ?", [""]],
    [
      "Peindre les murs 40 m². Est-ce que le store est possible ?",
      ["ce que le store est possible"],
    ],
    // Behind a greeting may stand more than a name.
    ["Salut, le crépi ? Et peindre les murs 40 m²", ["le crépi"]],
    ["Tung, plafoni? Edhe me i ly muret 40 m2", ["plafoni"]],
    ["Hallo Herr Baumann? Wände streichen 40 m²", [""]],
    ["Me i ly muret 40 m2. Tenda do ishte mirë.", ["Tenda do ishte mirë"]],
    // Whom and what else a letter counts
    ["4 Türen. Wir haben noch zwei andere Angebote. Drei Firmen haben abgesagt.", [""]],
    ["4 portes. Nous sommes une famille avec deux enfants et un chien.", [""]],
    ["Les enfants dorment jusqu'à 9h. 4 portes. On m'a dit que ça prenait deux jours.", [""]],
    [
      "Wohnzimmer 28 m² Parkett schleifen. Im Flur liegt Teppich, der stinkt.",
      ["Im Flur liegt Teppich, der stinkt"],
    ],
    // What happens at a place, told by words that nobody listed
    ["4 Türen. Im Bad läuft der Siphon aus.", ["Im Bad läuft der Siphon aus"]],
    ["Vor dem Haus hat sich ein Stein gesenkt. 4 Türen.", ["Stein gesenkt"]],
    ["4 Türen. Im Hof steht der Container.", [""]],
    ["4 portes. À la cave il y a de l'eau.", ["cave il y a de l'eau"]],
    ["Me i ly 4 dyer. Para shtëpisë është ulë një kubëz.", ["ulë një kubëz"]],
    ["Me i ly 4 dyer. Mos harroni dritaret e bodrumit.", ["Mos harroni dritaret e bodrumit"]],
    ["4 Türen. Wir sind 4 Personen und wohnen im 2. Stock.", [""]],
  ])("a wish that became no position: %s", (message, also) => {
    // Several leftovers of one row are joined by commas, as in the entry with the sills and the
    // underlay. A leftover belongs to the row that it follows, but one that stands before the
    // first work is given to that first row, since there is no other.
    expect(works(message).map((item) => item.also)).toEqual(also);
  });

  // A thing, its quality, its size and its verb may be spread over several parts or sentences.
  // Each message here has to give a single row. The size may come behind an insertion, in a
  // sentence of its own or in front of a pronoun, and two rooms of one floor are added, 18 + 14 =
  // 32 m². Side remarks about neighbours, the family or other prices may neither split the work
  // nor change it.
  test.each([
    // A quality, an insertion or how often stands between a thing and its size.
    ["Trockenbauwand, doppelt beplankt, 45 m²", "45 m² Ständerwand Trockenbau"],
    ["Parquet, chêne massif : 22 m²", "22 m² Parkett verlegen"],
    ["Mur ndares me rigips, i veshun dyfish, 34 m2", "34 m² Ständerwand Trockenbau"],
    ["Hecke schneiden, so wie letztes Jahr, 25 m", "25 lfm Heckenschnitt"],
    ["Peinture des murs, deux couches, 80 m²", "80 m² Wände streichen"],
    ["Fenster innen und außen putzen, 62 Stück", "62 Stk Fensterreinigung"],
    ["Rasenfläche 900 m², alle 14 Tage mähen", "900 m² Rasen mähen"],
    ["tonte de la pelouse 1200 m², 14 passages", "1200 m² Rasen mähen"],
    ["laver 6 fenêtres à l'intérieur et à l'extérieur", "6 Stk Fensterreinigung"],
    ["Isoler le grenier, 60 m², avec de la ouate", "60 m² Dachdämmung"],
    ["Balkon 8 m², neue Fliesen", "8 m² Fliesen verlegen"],
    ["Terrasse 20 m², neue Platten verlegen", "20 m² Terrassenplatten verlegen"],
    ["Einbauschrank mit 6 Türen und 4 Schubladen", "? 1 Std Möbelmontage"],
    ["Une armoire avec 3 portes et un miroir", "? 1 Std Möbelmontage"],
    // So does what he has or does himself.
    ["Im Bad (die Lampe haben wir schon) bitte 3 Spots montieren", "3 Stk Leuchte montieren"],
    ["Die Türen (streichen wir selbst) und die Wände 40 m² streichen", "40 m² Wände streichen"],
    ["eine Steckdose fürs Radio das Kabel hab ich schon gelegt", "1 Stk Steckdose montieren"],
    ["Grüß Gott, ich hätte gern 4 Türen", "4 Stk Innentür einbauen"],
    ["Il y a une quinzaine de spots à changer", "15 Stk Leuchte montieren"],
    // What people tell of themselves is none.
    [
      "Unser Sohn ist ausgezogen, und meine Frau arbeitet von zu Hause. Wände streichen, 45 m²",
      "45 m² Wände streichen",
    ],
    [
      "Ich habe gute Bewertungen gelesen und mich nun entschieden: 6 Türen",
      "6 Stk Innentür einbauen",
    ],
    ["Könnten Sie 2 Tannen fällen, weil sie aufs Dach fallen?", "2 Baum Baumfällung"],
    [
      "Pouvez-vous couper les branches du noyer car elles tombent sur le toit ?",
      "? 1 Std Baum- und Strauchschnitt",
    ],
    ["Bitte einen Epoxidboden in der Garage. Das sind 36 m²", "36 m² „Epoxidboden in der Garage“"],
    ["5 dritare? dritaret jane 120x140.", "5 Stk Fenster einbauen"],
    ["Pastrimi i dritareve cdo 3 muj, 24 dritare.", "24 Stk Fensterreinigung"],
    ["Wasseranschluss für Geschirrspüler", "? 1 null „Wasseranschluss für Geschirrspüler“"],
    [
      "Wir suchen einen Malerbetrieb. Wände streichen, 45 m². Schreiben Sie uns auch, ob Sie so etwas anbieten.",
      "45 m² Wände streichen",
    ],
    [
      "Zwei Tannen am Haus fällen, die eine ist 10 Meter hoch, die andere etwa 6.",
      "2 Baum Baumfällung",
    ],
    [
      "Unser Garten ist 400 m² gross, der Rasen ist stark gewachsen. Können Sie ihn alle zwei Wochen mähen?",
      "? 400 m² Rasen mähen",
    ],
    ["Neue Trennwand 15 m², isoliert", "15 m² Ständerwand Trockenbau"],
    // Its size or its highest price is told in a sentence of its own.
    ["Hecken schneiden. Hecke 25 m lang und 2 m hoch.", "25 lfm Heckenschnitt"],
    ["Dyshemeja me laminat. Dyshemeja i ka 30 m2.", "30 m² Laminat verlegen"],
    [
      "14 m² Laminat. Das Laminat soll nicht mehr als 35 Fr. pro m² kosten.",
      "14 m² Laminat verlegen zu 35",
    ],
    ["Parkett 20 m². Mehr als 60 € pro m² darf es nicht kosten.", "20 m² Parkett verlegen zu 60"],
    ["Shtrim me kubëza, 60 m2. Çmimi deri 20 euro për m2.", "60 m² Pflasterarbeiten zu 20"],
    // But what others pay is no price.
    ["Clôture, 30 m. Le voisin a payé 80 € le mètre.", "30 lfm Zaun montieren"],
    ["Parquet 30 m². D'après un voisin, cela coûte 40 € le m².", "30 m² Parkett verlegen"],
    ["Parkett 30 m². Laut meinem Nachbarn kostet das 40 € pro m².", "30 m² Parkett verlegen"],
    // Why something is wanted is no work.
    ["wir bauen um und brauchen eine neue wand 4 m lang 2,5 hoch", "10 m² Ständerwand Trockenbau"],
    // When it is done is none either.
    ["Carrelage 20 m². Travaux à faire pendant la fermeture en août.", "20 m² Fliesen verlegen"],
    ["Pllaka 20 m2. Punët duhet me u bo gjatë pushimeve.", "20 m² Fliesen verlegen"],
    // What it is done with, and how many there are, may stand in between.
    [
      "A mund të më bëni një ofertë për fasadën, 200 m2, me termoizolim 10 cm?",
      "200 m² WDVS Fassadendämmung",
    ],
    ["Les stores, 6 pièces, sont aussi à nettoyer.", "6 Stk „nettoyer les stores“"],
    ["La cour ne ressemble plus à rien, il faudrait la paver (162 m²).", "162 m² Pflasterarbeiten"],
    ["Ce serait bien que vous abattiez la cloison, approx. 12 m2.", "12 m² Abbruch Innenwand"],
    ["Nous voulons peindre le plafond. D'après le plan : 36 m².", "36 m² Decke streichen"],
    ["C'est la haie (30 m) qu'il faudrait tailler.", "30 lfm Heckenschnitt"],
    ["Nous avons 4 radiateurs qu'il faudrait changer.", "4 Stk Heizkörper montieren"],
    ["Mon voisin m'a dit que vous pourriez tailler la haie, 12 m.", "12 lfm Heckenschnitt"],
    ["La haie fait 44 ml. Vous pourriez la tailler ?", "44 lfm Heckenschnitt"],
    ["Le plafond du salon : à peindre, 30 m²", "30 m² Decke streichen"],
    ["Fassade streichen 90 m². Les fenêtres, on verra plus tard.", "90 m² Fassade streichen"],
    ["Büro putzen 90 m². Toilettenpapier und Seife kaufen wir selber.", "90 m² Bauendreinigung"],
    // What is done to it follows in words of its own.
    ["Unsere Hecke ist 25 m lang, die müsste gekürzt werden", "25 lfm Heckenschnitt"],
    ["Es zieht durch 3 Fenster, können Sie die abdichten?", "3 Stk Fenster einbauen"],
    ["Also wie gesagt 25 m Hecke schneiden", "25 lfm Heckenschnitt"],
    [
      "Könnt ihr 5 Türen kürzen? Wir haben Parkett gelegt, und jetzt schleifen sie",
      "5 Stk „Türen kürzen, jetzt schleifen sie“",
    ],
    ["peinture blanche partout 320 m², sans les plafonds", "320 m² Wände streichen"],
    ["Remplacer 2 descentes de 6 m", "? 6 lfm „Remplacer 2 descentes“"],
    ["Peut-on démonter la clôture ?", "? 1 lfm Alten Zaun abbauen"],
    ["Wände streichen 40 m². Arbeiten Sie auch samstags?", "40 m² Wände streichen"],
    ["Remplacer le chauffe-eau, il goutte", "1 Stk Boiler / Warmwasserspeicher montieren"],
    ["Mon mari préférait le foncé, moi le clair. 38 m² de parquet", "38 m² Parkett verlegen"],
    // What is finished is none, and the size of a house counts no heat pumps.
    ["Die Wände sind gestrichen. Bitte 20 m Sockelleisten", "20 lfm Sockelleisten montieren"],
    ["Die Küche ist nun fertig montiert. 4 Türen", "4 Stk Innentür einbauen"],
    ["Maison de 130 m², nous voulons une pompe à chaleur", "1 Stk Wärmepumpe installieren"],
    ["Haus 140 m², neuer Boiler", "1 Stk Boiler / Warmwasserspeicher montieren"],
    ["Une pompe à chaleur. Surface chauffée : 130 m²", "1 Stk Wärmepumpe installieren"],
    [
      "Ich bräuchte jemand, der mir die Waschmaschine anschließt",
      "? 1 Stk „Waschmaschine anschließen“",
    ],
    // No windows, and no kitchen
    ["moustiquaires 3 fenêtres", "3 Stk „moustiquaires fenêtres“"],
    ["installer une cuisinière", "1 Stk „installer une cuisinière“"],
    ["1 Kühlschrank", "1 Stk „Kühlschrank“"],
    ["1 Duschwanne", "1 Stk Dusche einbauen"],
    ["changer l'évier", "1 Stk Waschbecken montieren"],
    ["J'ai une fuite sous l'évier", "? 1 null „fuite sous l'évier“"],
    ["Ndërtimi i murit 12 m2, me blloka", "12 m² Mauerwerk erstellen"],
    ["Fensterbänke abkleben und schützen, 24 Stück", "24 Stk „Fensterbänke abkleben und schützen“"],
    [
      "Du me e rujt parketin e vjeter, me e brus edhe me e llaku, 38 m2.",
      "38 m² Parkett schleifen und versiegeln",
    ],
    ["Me shtru parket në dy dhoma. Njëra i ka 18 m2 e tjetra 14 m2.", "32 m² Parkett verlegen"],
    ["Pose d'une clôture rigide H 1,73 m, 55 m", "55 lfm Zaun montieren"],
  ])("one work, not torn in two: %s", (message, work) => {
    // The complete row is compared, with question mark, unit and price. A remark such as what a
    // neighbour paid would show as "zu" and an amount, while a highest price that the customer
    // sets is expected there.
    expect(works(message).map(written)).toEqual([work]);
  });

  // The opposite danger: a second work that could be swallowed by the first. It stands behind
  // "Und", "Außerdem" or "Danach", in a sentence of its own, or just behind a comma. Its size must
  // not be taken from the first work either: the second row has its own quantity or a guess.
  test.each([
    [
      "Wände streichen, 140 m². Und die Türen, 5 Stück.",
      "5 Stk Lackierarbeiten (Türen, Fenster, Heizkörper)",
    ],
    ["Peindre les murs, 140 m². Et le plafond du salon, 32 m².", "32 m² Decke streichen"],
    ["Wände streichen, 140 m². Und 5 neue Türen.", "5 Stk Innentür einbauen"],
    ["1 Gartenhaus, 1 Pergola", "1 Stk „Pergola“"],
    ["brancher le lave-vaisselle, installer une hotte", "1 Stk Lüftung montieren"],
    ["Poser une prise. Peinture 30 m²", "30 m² Wände streichen"],
    ["Eine Dusche, Malerarbeiten 30 m²", "30 m² Wände streichen"],
    ["WC e bllokuar, lyerje 30 m2", "30 m² Wände streichen"],
    ["Malerarbeiten 30 m² und Wasserhahn wechseln", "1 Stk Armatur montieren"],
    [
      "5 Türen lackieren und das Geländer, 5 m",
      "5 lfm Lackierarbeiten (Türen, Fenster, Heizkörper)",
    ],
    ["Wände streichen 40 m². Decke streichen, 12 €/m²", "? 1 m² Decke streichen zu 12"],
    ["Zaun 35 m, mit einer Tür", "1 Stk Gartentor montieren"],
    [
      "Poser du stratifié et peindre le plafond, soit respectivement 57 et 21 m².",
      "21 m² Decke streichen",
    ],
    ["- 31 m² – pose de faïence\n- 25 m2 - montage d'un faux plafond", "25 m² Abgehängte Decke"],
    ["25 Ziegel ersetzen. Schauen Sie auch den Kamin an.", "? 1 Stk „Kamin kontrollieren“"],
    ["2 Türen streichen. Außerdem hätten wir gern einen Gasanschluss.", "1 Stk „Gasanschluss“"],
    ["Peindre 2 portes. J'aurais aussi besoin d'une marquise.", "1 Stk „une marquise“"],
    ["Küchenboden 16 m² und Terrasse 20 m² fliesen", "20 m² Fliesen verlegen"],
    [
      "4 Türen streichen. Danach würden wir gern im Flur Laminat haben, so 20 m².",
      "20 m² Laminat verlegen",
    ],
    ["4 Türen streichen. Außerdem hat sich die Dachrinne gelöst, 8 m", "8 lfm „Dachrinne gelöst“"],
    ["Trennwand aus Gipskarton 4,20 x 2,50 m, mit einer Türe drin", "1 Stk Innentür einbauen"],
    // One more besides those that are broken
    [
      "3 Heizkörper gehen nicht. Bitte einen neuen Heizkörper montieren.",
      "1 Stk Heizkörper montieren",
    ],
    ["Nuk punojn 3 priza. Me ma shtu nje prize te re", "1 Stk Steckdose montieren"],
    // Who tells what they talked about wants no new door.
    ["Me ly 4 dyer. Dje folem per deren e hyrjes. Me ndrru braven.", "? 1 Stk „ndrru braven“"],
    [
      "Ich suche einen Handwerker, der mir das Bad fliest und die Dusche einbaut",
      "1 Stk Dusche einbauen",
    ],
    ["Eine Dusche 90x120 einbauen. Boden neu fliesen", "? 1 m² Bodenfliesen verlegen"],
  ])("a second work, told after the first: %s", (message, work) => {
    // The first row may be any text, as only the second is of interest. The list still has two
    // entries exactly, so a third row for an introduction or a remark would fail.
    expect(works(message).map(written)).toEqual([expect.any(String), work]);
  });

  // A single definite thing without a number is one piece and counts as certain. A plural without
  // a number is to be counted, so it is marked. The rows of one message are mixed for this reason:
  // the tub and the basin are certain, the fittings between them are not. "Le robinet" and "les
  // robinets" differ in nothing but their number.
  test.each<[message: string, noQty: boolean[]]>([
    ["Badewanne ausbauen, Armaturen ersetzen, das Waschbecken auch neu", [false, true, false]],
    ["changer le robinet et les volets, remplacement du lavabo", [false, true, false]],
    ["changer les robinets du lavabo", [true]],
    ["me ndrru deren e hyrjes edhe dritaret, wc e re", [false, true, false]],
    // How many there are, the rooms tell.
    ["2 Bäder: Dusche, WC", [true, true]],
    ["Steckdose in allen Zimmern setzen", [true]],
  ])("one definite thing is one, several are to be counted: %s", (message, noQty) => {
    // Just the marks are compared, one for each row. True asks for a row whose quantity the office
    // still has to find out.
    expect(works(message).map((item) => item.noQty)).toEqual(noQty);
  });

  // These messages all have a figure, but it counts walls, rooms or coats, or measures something
  // that does not yield the area that is paid for. Four walls say nothing of their square metres,
  // and the floor of a room is not the area of its wallpaper. The row has to be marked, whatever
  // quantity it shows.
  test.each([
    "4 Wände verputzen",
    "moquette à poser dans deux pièces",
    "peindre les murs en deux couches",
    "Zimmer 4 x 5 m streichen",
    "Schlafzimmer 14 m² Tapete entfernen",
    "Wand 5 m lang streichen",
    "Büro, 60 m². Bitte streichen.",
    "3 pièces à repeindre",
  ])("a number that counts something else: %s", (message) => {
    // One row and its mark are checked, not the quantity. What is put in as a first guess is thus
    // free to change, as long as it is marked as one.
    expect(works(message)).toMatchObject([{ noQty: true }]);
  });
});

// Somebody types and the message is read again after each change. Results of earlier readings are
// remembered for single lines, so this reads variants of one letter in a row to show that no
// quantity of a previous version sticks to a line that looks the same.
test("a letter that is edited is read as if it were new", () => {
  const letter = "Laminat verlegen.\nDas Zimmer hat 20 m².\nSockelleisten montieren.";
  // Goes through the same helper as the tables, so a guessed quantity shows as a question mark in
  // front of the row.
  const read = (message: string) => works(message).map(written);
  const laminate = "20 m² Laminat verlegen";
  // The added sentence gives the skirting its length. The next line changes that sentence from 18
  // to 25 m while all other lines stay as they are, so the row must follow a neighbour that
  // changed.
  expect(read(`${letter}\nDas sind 18 m.`)).toEqual([laminate, "18 lfm Sockelleisten montieren"]);
  expect(read(`${letter}\nDas sind 25 m.`)).toEqual([laminate, "25 lfm Sockelleisten montieren"]);
  // The added sentence is taken away again. The skirting has to fall back to a guess of 1 m and
  // may keep neither the 18 nor the 25 from the readings before.
  expect(read(letter)).toEqual([laminate, "? 1 lfm Sockelleisten montieren"]);
  // Now the size of the room changes, which stands on another line than the floor that gets it.
  // The line with the work is the same as before, and its row must still show 30.
  expect(read(letter.replace("20", "30"))[0]).toBe("30 m² Laminat verlegen");
});

// What was chosen for a row can be remembered under a key and is then used for later messages. The
// tests in this group share `data`, and the last one removes a service from it, so it has to stay
// the last.
describe("what the firm chose before", () => {
  const data = emptyData("bau");
  // The service that the choices below point to. It has nothing to do with mosaics, so when it
  // turns up for one, nothing but the remembered choice can be the reason.
  const painting = data.catalog.find(({ name }) => name === "Decke streichen");
  const read = (message: string) => {
    const [item] = extract(message, data.catalog, data.settings.ruvoLearn).items;
    // Shows which kind of choice was used, "c", "lib" or "free", and what the row is then called.
    // If none was used, the first value is null and the name is that of the ordinary match, of the
    // library or of the customer. A message without a row gives undefined.
    return item && [item.learned, item.match?.name ?? item.lib?.de ?? item.text];
  };

  // Three kinds of choices are tried: a service of the catalog by its id, a work of the library by
  // its German name, and a free row that keeps the customer's words. They stay in `data` for the
  // test about the service that is gone.
  test("counts for the next message with these words", () => {
    // The key is a single word, while the message that is read below has a place and a size as
    // well. A choice must reach further than the exact words under which it was stored.
    remember(data, "mosaik", { c: painting?.id ?? "" });
    remember(data, "pllaka", { lib: "Naturstein verlegen" });
    remember(data, "fenster rote", { free: 1 });
    // A second key that begins with the same word but is more precise. It has to win for the pool,
    // whereas the shower goes on using the shorter one. This is the reason for having two entries
    // that contradict each other.
    remember(data, "mosaik pool", { free: 1 });
    expect(read("Mosaik in der Dusche 3 m²")).toEqual(["c", "Decke streichen"]);
    // Both keys would fit this message, and the one with two words decides. The row becomes free
    // and keeps its own words, without the quantity.
    expect(read("Mosaik im Pool 3 m²")).toEqual(["free", "Mosaik im Pool"]);
    expect(read("shtru pllaka 20 m2")).toEqual(["lib", "Naturstein verlegen"]);
    // The key was stored as "fenster rote" and the message has the words the other way round and
    // with a number. The order in the message must not matter for finding the choice.
    expect(read("4 rote Fenster")).toEqual(["free", "rote Fenster"]);
    // Knocking tiles off is another work, and so are windows of another kind.
    expect(read("prish pllaka 20 m2")).toEqual([null, "Fliesen abschlagen"]);
    // The choice was made for red windows. Plain windows lack the word that made the difference,
    // so the ordinary match of the catalog is used and nothing is reported as learned.
    expect(read("4 Fenster")).toEqual([null, "Fenster einbauen"]);
  });

  // Triples of a message for which something was chosen, one that has to use the choice and one
  // that must not. The second differs in size, filler, place or a verb that goes without saying:
  // four doors are doors to be built in. The third names another action or another thing, like
  // sanding instead of laying, and there the old choice would bring the wrong price.
  test.each([
    ["Malerarbeiten 50 m²", "Malerarbeiten 30 m²", "Malerarbeiten Fassade 30 m²"],
    ["Bad fliesen (inkl. Abdichtung) 12 m²", "Bad fliesen (inkl. Abdichtung) 9 m²", "Bad 9 m²"],
    ["Estrich 50 m²", "Estrich verlegen 40 m²", "Estrich schleifen 40 m²"],
    ["Dachrinnen erneuern 25 m", "Dachrinnen erneuern 9 m", "Dachrinnen reinigen 9 m"],
    ["4 Türen", "2 Türen einbauen", "2 Türen kürzen"],
    ["4 portes", "poser 2 portes", "2 portes à raccourcir"],
    ["Spion in die Haustür einbauen", "1 Spion in Haustür einbauen", "1 Haustür einbauen"],
    ["Treppenhaus alle 2 Monate nass wischen", "Treppenhaus alle 2 Monate nass wischen", "Treppe"],
    ["Altes Pflaster aufnehmen, 20 m²", "Pflaster aufnehmen, 9 m²", "Pflaster verlegen, 9 m²"],
    ["Sand liefern, 3 m³", "Sand, 5 m³", "Sand entfernen, 5 m³"],
    ["Hecke 20 m", "Hecke schneiden 9 m", "Hecke pflanzen 9 m"],
    ["Tapezieren 30 m²", "Wohnzimmer tapezieren 9 m²", "Tapeten entfernen 9 m²"],
    ["Hof pflastern 20 m²", "Einfahrt pflastern 9 m²", "Hof asphaltieren 20 m²"],
  ])("%s: also for „%s“, but not for „%s“", (chosen, same, other) => {
    // A new firm for each entry, so that a choice from one triple cannot help or spoil the next
    // one.
    const firm = emptyData("bau");
    // Reads with the choices as they are at the time of the call. The helper is written before
    // anything is remembered, but it looks up the settings afresh each time, so it sees what is
    // stored below.
    const learned = (message: string) =>
      extract(message, firm.catalog, firm.settings.ruvoLearn).items.map((item) => item.learned);
    const [item] = extract(chosen, firm.catalog).items;
    // The key is taken from the row itself and not written by hand, as the app would do when
    // somebody chooses. An empty key stands in if there is no row, and the next expectation then
    // fails.
    remember(firm, item?.key ?? "", { lib: "Treppe" });
    // Exactly one row is expected, and it must come from the choice. A message that is split in
    // two would fail although one of its rows had learned.
    expect(learned(same)).toEqual(["lib"]);
    // Weaker than the line above: the message may have any number of rows, and they may be matched
    // in any ordinary way. Only the remembered choice must not be among them.
    expect(learned(other)).not.toContain("lib");
  });

  // A choice settles a doubt, but not for all cases. If the message names the usual work, the
  // choice is certain. If it names an action that the chosen service does not do, the service is
  // still offered, but the row is marked.
  test("is no question again, unless something else is done", () => {
    // A service with a name that has no word in common with laminate. Without a choice it would be
    // no candidate, so a match proves that the choice was used. The rest is copied from the
    // ceiling service, and the id has to be new, because the choice refers to it.
    const click = { ...painting, id: "click", name: "Klickboden Eiche" } as CatalogItem;
    // A service for the same thing but with another verb, lacquering, and with pieces as its unit.
    // It is chosen for plain doors below and then meets a message that asks for doors to be built
    // in.
    const doors = { ...painting, id: "doors", name: "Türen lackieren", unit: "Stk" } as CatalogItem;
    const chosen = (message: string) => extract(message).items[0]?.key ?? "";
    // Written as a plain record instead of through `remember`, with keys that come from reading
    // the two short messages. `c` holds the id of the service; the firm's stored data is not
    // touched by this test.
    const learned = {
      [chosen("20 m² Laminat")]: { c: "click", at: 1 },
      [chosen("4 Türen")]: { c: "doors", at: 1 },
    };
    // The messages name a verb that the ones used for the keys leave out. Both services are added
    // to the catalog, as a choice can only lead to a service that is in the list. The rows of both
    // messages are put into one array.
    const items = ["Laminat verlegen 20 m²", "3 Türen einbauen"].flatMap(
      (message) => extract(message, [...data.catalog, click, doors], learned).items,
    );
    // The floor gets the chosen service without a mark, since laying is what laminate alone means
    // as well. The doors use the choice too, but lacquering is not building in, and so the row
    // asks to be looked at.
    expect(items).toMatchObject([
      { match: click, isUnsure: false },
      { learned: "c", isUnsure: true },
    ]);
  });

  // A remembered choice holds no more than the id of a service. When that service is deleted, the
  // entry stays behind and leads nowhere, and the row has to be read as if nothing had been
  // chosen.
  test("counts no more when that service is gone", () => {
    // Puts a new array without the service into `data`. The helper reads the catalog from there at
    // each call, so it sees the shorter list at once.
    data.catalog = data.catalog.filter((service) => service !== painting);
    // The message gave the ceiling service in the first test of this group. Now nothing is
    // reported as learned, and the name is that of an ordinary reading, not an error and not an
    // empty row.
    expect(read("Mosaik in der Dusche 3 m²")).toEqual([null, "Mosaik verlegen"]);
  });
});
