// The people and places around the demo firm, in each country. All of them are invented.

import type { CountryCode } from "../base/money.ts";
import type { Company, Settings } from "../data/settings.ts";

/**
 * Read by position, as hire does, so the order matters. The house number is part of the street,
 * before or after its name as the country has it. The postcode is text and, for French customers,
 * also the key into FRENCH_PLACES.
 */
export type Place = readonly [street: string, zip: string, city: string];
/**
 * The first name is an empty string for a family, which goes by its last name alone. Whoever joins
 * the two has to expect that.
 */
export type Person = readonly [first: string, last: string];

/**
 * Each world lists nine clients whose places in the list correspond: 2 is the waterworks, 4 the
 * family, 5 the one with a mobile number, 7 the school. Keep that order when you change one world,
 * so that a position means the same kind of client in all three.
 */
interface Client {
  /**
   * Absent for private customers, who are at 4, 5 and 8 in each list.
   */
  company?: string;
  /**
   * One of the German words "Herr", "Frau" and "Familie", in the French world too. It is a value
   * for the program and not a text in the language of the country.
   */
  salutation: string;
  /**
   * With a company this is the person to talk to there; without one it is the customer.
   */
  who: Person;
  /**
   * The customer's own address. The work may be elsewhere, see "sites" in World; only the school
   * has the same address in both, so change the two together.
   */
  at: Place;
  /** Mobile numbers stand in their own field. */
  phone?: string;
  /**
   * Filled just for client 5, who in turn has no phone. Code that wants any number must look at
   * both fields.
   */
  mobile?: string;
  /**
   * Ends in .example, a domain reserved for samples, so a message sent from the demo reaches
   * nobody. New entries should keep to it.
   */
  email: string;
  /**
   * Only companies have one, and not all of them: waterworks and school go without in each world.
   * An invoice to them has to do without the number.
   */
  vatId?: string;
  /**
   * The routing number that German public bodies ask for on electronic invoices. Just the German
   * waterworks has one.
   */
  leitwegId?: string;
  /**
   * The French company number of nine digits, here without spaces. A French VAT number ends in it:
   * FR67793062480 belongs to 793062480. Whoever changes one has to change the other.
   */
  siren?: string;
}

/**
 * Holds only what differs by country. Job, pay and birth date come from ROLES in staff.ts and are
 * joined by position, so both lists need the same length and order: a worker moved here would get
 * another one's trade and wage.
 */
interface Worker {
  who: Person;
  at: Place;
  phone: string;
  /**
   * Becomes the svNumber of the employee, in the form of the country. The German one contains the
   * birth date and the initial of the last name: 53140682B018 goes with 1982-06-14 and a B. The
   * French one starts with sex, year and month: 1 82 06. Both must fit birthDate in ROLES, which
   * is the same for all countries. The Swiss one, beginning with 756, says nothing about the
   * person.
   */
  social: string;
}

/**
 * One shape for subcontractors and suppliers alike. All four fields are required, so what is not
 * known is written as an empty string and not left out.
 */
interface Partner {
  name: string;
  /**
   * Empty for the phone, software and fuel suppliers in all three worlds, where there is no one
   * person to ask for.
   */
  contact: string;
  /**
   * Empty for the software supplier only.
   */
  phone: string;
  email: string;
}

/**
 * Gathers what depends on the country, so that the rest of the demo can be written once and read
 * its names, places and price levels from here. Lists and tuples are read by position; that the
 * three worlds correspond is a matter of order, which the compiler checks only where a tuple or a
 * fixed set of keys is given.
 */
export interface World {
  /**
   * Name and owner are required whatever else is left out.
   */
  company: Partial<Company> & { name: string; owner: string };
  /**
   * Not partial, unlike its neighbours: each world has to give all fields, hence the empty strings
   * for holder and for the Swiss bic.
   */
  bank: Settings["bank"];
  /**
   * Partial, since the countries differ: Germany gives a tax number and an office besides the VAT
   * number, the other two only the latter.
   */
  tax: Partial<Settings["tax"]>;
  /**
   * The particulars of a French firm. Only the French world has them, so check before reading.
   */
  fr?: Partial<Settings["fr"]>;
  /** What work costs here, against the sample catalog. */
  prices: number;
  /** The same for wages. */
  wages: number;
  clients: readonly Client[];
  /**
   * In the order of ROLES in staff.ts, seven in each world. The last one works in the office and
   * doesn't stamp.
   */
  workers: readonly Worker[];
  /** Where the firm works for those who have several houses. */
  sites: Readonly<Record<"bad" | "pumpe" | "buero" | "treppe" | "wohnung" | "schule", Place>>;
  /** Whom the crew meets on site; they have no firm of their own here. */
  onSite: Readonly<Record<"architect" | "caretaker", readonly [name: string, phone: string]>>;
  /**
   * A tuple and not a list: the scaffolder is always first and the electrician second. Both have
   * the same type, so a swap would go unnoticed by the compiler.
   */
  subs: readonly [scaffolder: Partner, electrician: Partner];
  /**
   * The fixed keys force each world to name all ten. Two of them are tied to other data: "bank"
   * bears the same name as the bank of the firm's account, and the name of "insurer" stands in for
   * insurance offices that have none of their own.
   */
  suppliers: Readonly<
    Record<
      | "insurer"
      | "phone"
      | "tools"
      | "software"
      | "fuel"
      | "landlord"
      | "advisor"
      | "material"
      | "garage"
      | "bank",
      Partner
    >
  >;
  /**
   * By position, one for each vehicle. All four are plain strings, so the names in the type are
   * the only guide to the order.
   */
  plates: readonly [van: string, truck: string, trailer: string, car: string];
}

/**
 * Saves the field names in some three dozen entries. The price is that four strings in a row can
 * be mixed up unseen: name, contact, phone, email.
 */
const partner = (name: string, contact: string, phone: string, email: string): Partner => ({
  name,
  contact,
  phone,
  email,
});

/**
 * The base for the other two: both factors are 1, so the wages in ROLES arrive as written, 23.5 an
 * hour and 2480 a month. The digits after the check digits of the IBAN, 66491234, are also in
 * ACCOUNTS in staff.ts, which puts the employees with the firm's bank; change both together. The
 * site "treppe" covers several houses, so its number is a range and not a single figure.
 */
const DE: World = {
  company: {
    name: "Halmbach Innenausbau GmbH",
    owner: "Michael Halmbach",
    street: "Im Gewerbehof 11",
    zip: "77656",
    city: "Offenburg",
    phone: "0781 555 0120",
    phone2: "0170 555 0121",
    email: "buero@halmbach-innenausbau.example",
    web: "www.halmbach-innenausbau.example",
  },
  bank: {
    name: "Kreisbank Ortenau",
    iban: "DE90 6649 1234 0008 1726 05",
    bic: "KROADE61XXX",
    holder: "",
  },
  tax: { taxNo: "14/502/48173", vatId: "DE281640379", office: "Offenburg" },
  prices: 1,
  wages: 1,
  clients: [
    {
      company: "Steinbrenner & Voss Projektbau GmbH",
      salutation: "Herr",
      who: ["Ralf", "Steinbrenner"],
      at: ["Hafenstraße 18", "77694", "Kehl"],
      phone: "07851 555 0210",
      email: "r.steinbrenner@steinbrenner-voss.example",
      vatId: "DE319027550",
    },
    {
      company: "Wohnhöfe Lahr GmbH",
      salutation: "Frau",
      who: ["Claudia", "Ehret"],
      at: ["Schwarzwaldstraße 41", "77933", "Lahr"],
      phone: "07821 555 0318",
      email: "c.ehret@wohnhoefe-lahr.example",
      vatId: "DE268418904",
    },
    {
      company: "Kinzigwerke Offenburg",
      salutation: "Herr",
      who: ["Markus", "Dold"],
      at: ["Am Wasserwerk 7", "77652", "Offenburg"],
      phone: "0781 555 0440",
      email: "rechnung@kinzigwerke.example",
      leitwegId: "083170089-KW0417-20",
    },
    {
      company: "Faller Hausverwaltung KG",
      salutation: "Herr",
      who: ["Jürgen", "Faller"],
      at: ["Hauptstraße 62", "77652", "Offenburg"],
      phone: "0781 555 0533",
      email: "info@faller-hausverwaltung.example",
      vatId: "DE305772162",
    },
    {
      salutation: "Familie",
      who: ["", "Brandner"],
      at: ["Weingartenstraße 15", "77654", "Offenburg"],
      phone: "0781 555 0617",
      email: "familie.brandner@post.example",
    },
    {
      salutation: "Herr",
      who: ["Thomas", "Kiefer"],
      at: ["Bahnhofstraße 3", "77723", "Gengenbach"],
      mobile: "0171 555 0722",
      email: "thomas.kiefer@post.example",
    },
    {
      company: "Ärztehaus am Stadtgarten GbR",
      salutation: "Frau",
      who: ["Anja", "Hugle"],
      at: ["Parkweg 2", "77652", "Offenburg"],
      phone: "0781 555 0804",
      email: "verwaltung@aerztehaus-stadtgarten.example",
      vatId: "DE294130680",
    },
    {
      company: "Schulverband Renchtal",
      salutation: "Herr",
      who: ["Stefan", "Roth"],
      at: ["Schulstraße 9", "77704", "Oberkirch"],
      phone: "07802 555 0915",
      email: "bauamt@schulverband-renchtal.example",
    },
    {
      salutation: "Frau",
      who: ["Katrin", "Seger"],
      at: ["Am Rebhang 8", "77749", "Hohberg"],
      phone: "07808 555 0163",
      email: "katrin.seger@post.example",
    },
  ],
  workers: [
    {
      who: ["Luan", "Berisha"],
      at: ["Moltkestraße 30", "77654", "Offenburg"],
      phone: "0151 555 0131",
      social: "53140682B018",
    },
    {
      who: ["Sven", "Oertel"],
      at: ["Kirchgasse 4", "77749", "Hohberg"],
      phone: "0151 555 0132",
      social: "53230389O027",
    },
    {
      who: ["Arben", "Krasniqi"],
      at: ["Okenstraße 77", "77652", "Offenburg"],
      phone: "0151 555 0133",
      social: "53081191K034",
    },
    {
      who: ["Marek", "Nowak"],
      at: ["Vogesenstraße 12", "77694", "Kehl"],
      phone: "0151 555 0134",
      social: "53170978N041",
    },
    {
      who: ["Nadine", "Huber"],
      at: ["Lindenweg 6", "77723", "Gengenbach"],
      phone: "0151 555 0135",
      social: "53050594H552",
    },
    {
      who: ["Tobias", "Link"],
      at: ["Rammersweierstraße 51", "77654", "Offenburg"],
      phone: "0151 555 0136",
      social: "53291001L063",
    },
    {
      who: ["Sabine", "Moser"],
      at: ["Blumenstraße 19", "77656", "Offenburg"],
      phone: "0151 555 0137",
      social: "53120176M571",
    },
  ],
  sites: {
    bad: ["Geroldsecker Vorstadt 28", "77933", "Lahr"],
    pumpe: ["Pumpwerk Nord 1", "77652", "Offenburg"],
    buero: ["Rheinuferstraße 5", "77694", "Kehl"],
    treppe: ["Friedrichstraße 50–54", "77933", "Lahr"],
    wohnung: ["Gaswerkstraße 17", "77652", "Offenburg"],
    schule: ["Schulstraße 9", "77704", "Oberkirch"],
  },
  onSite: {
    architect: ["Vera Lindemann", "07851 555 0225"],
    caretaker: ["Heinz Wörner", "0175 555 0329"],
  },
  subs: [
    partner(
      "Gerüstbau Lehmann GmbH",
      "Uwe Lehmann",
      "0781 555 0261",
      "disposition@geruestbau-lehmann.example",
    ),
    partner(
      "Elektro Armbruster",
      "Daniel Armbruster",
      "07851 555 0274",
      "info@elektro-armbruster.example",
    ),
  ],
  suppliers: {
    insurer: partner(
      "Badische Handwerkerversicherung",
      "Ines Wagner",
      "0761 555 0380",
      "gewerbe@badische-handwerker.example",
    ),
    phone: partner("Rheinfunk AG", "", "0800 555 0391", "rechnung@rheinfunk.example"),
    tools: partner(
      "Werkzeug-Kontor Ortenau",
      "Peter Himmelsbach",
      "0781 555 0402",
      "verkauf@werkzeug-kontor.example",
    ),
    software: partner("Planwerk Software GmbH", "", "", "konto@planwerk.example"),
    fuel: partner("Tankhof Süd", "", "0781 555 0416", "karten@tankhof-sued.example"),
    landlord: partner(
      "Gewerbehof Offenburg GbR",
      "Rolf Zimmer",
      "0781 555 0427",
      "verwaltung@gewerbehof.example",
    ),
    advisor: partner(
      "Kanzlei Hurst & Partner",
      "Birgit Hurst",
      "0781 555 0438",
      "b.hurst@kanzlei-hurst.example",
    ),
    material: partner(
      "Baustoffe Rheintal",
      "Kevin Bruder",
      "07851 555 0449",
      "bestellung@baustoffe-rheintal.example",
    ),
    garage: partner(
      "Autohaus Schnurr",
      "Frank Schnurr",
      "0781 555 0451",
      "werkstatt@autohaus-schnurr.example",
    ),
    bank: partner(
      "Kreisbank Ortenau",
      "Melanie Bohnert",
      "0781 555 0462",
      "firmenkunden@kreisbank.example",
    ),
  },
  plates: ["OG-HI 210", "OG-HI 350", "OG-HI 75", "OG-HI 11"],
};

/**
 * Prices and wages have factors of their own, 1.9 and 1.85, so work and labour don't rise by quite
 * the same amount. An hourly 23.5 becomes 43.5, a salary of 2480 becomes 4590. The firm's VAT
 * number carries the suffix MWST, those of the clients don't. Neither leitwegId nor siren appears
 * here, as they belong to the other two countries. The bank's digits, 08821, are again those in
 * ACCOUNTS.
 */
const CH: World = {
  company: {
    name: "Halmbach Innenausbau GmbH",
    owner: "Daniel Halmbach",
    street: "Längfeldweg 41",
    zip: "2504",
    city: "Biel/Bienne",
    phone: "032 555 01 20",
    phone2: "079 555 01 21",
    email: "buero@halmbach-innenausbau.example",
    web: "www.halmbach-innenausbau.example",
  },
  bank: { name: "Seeland Bank AG", iban: "CH04 0882 1000 4817 2605 9", bic: "", holder: "" },
  tax: { vatId: "CHE-317.726.408 MWST" },
  prices: 1.9,
  wages: 1.85,
  clients: [
    {
      company: "Steinmann Projektbau AG",
      salutation: "Herr",
      who: ["Ralf", "Steinmann"],
      at: ["Bielstrasse 18", "4500", "Solothurn"],
      phone: "032 555 02 10",
      email: "r.steinmann@steinmann-projektbau.example",
      vatId: "CHE-405.188.278",
    },
    {
      company: "Wohnhöfe Lyss GmbH",
      salutation: "Frau",
      who: ["Claudia", "Marti"],
      at: ["Hauptstrasse 41", "3250", "Lyss"],
      phone: "032 555 03 18",
      email: "c.marti@wohnhoefe-lyss.example",
      vatId: "CHE-362.091.740",
    },
    {
      company: "Seewasserwerke Biel",
      salutation: "Herr",
      who: ["Markus", "Gerber"],
      at: ["Seevorstadt 107", "2502", "Biel/Bienne"],
      phone: "032 555 04 40",
      email: "rechnung@seewasserwerke.example",
    },
    {
      company: "Faller Immobilien AG",
      salutation: "Herr",
      who: ["Jürg", "Faller"],
      at: ["Zentralstrasse 62", "2502", "Biel/Bienne"],
      phone: "032 555 05 33",
      email: "info@faller-immobilien.example",
      vatId: "CHE-194.603.850",
    },
    {
      salutation: "Familie",
      who: ["", "Brunner"],
      at: ["Rebenweg 15", "2503", "Biel/Bienne"],
      phone: "032 555 06 17",
      email: "familie.brunner@post.example",
    },
    {
      salutation: "Herr",
      who: ["Thomas", "Kocher"],
      at: ["Bahnhofstrasse 3", "2560", "Nidau"],
      mobile: "079 555 07 22",
      email: "thomas.kocher@post.example",
    },
    {
      company: "Ärztehaus am Schüsspark AG",
      salutation: "Frau",
      who: ["Anja", "Hügli"],
      at: ["Parkweg 2", "2502", "Biel/Bienne"],
      phone: "032 555 08 04",
      email: "verwaltung@aerztehaus-schuesspark.example",
      vatId: "CHE-228.174.062",
    },
    {
      company: "Schulverband Aaretal",
      salutation: "Herr",
      who: ["Stefan", "Rothen"],
      at: ["Schulstrasse 9", "3270", "Aarberg"],
      phone: "032 555 09 15",
      email: "bauamt@schulverband-aaretal.example",
    },
    {
      salutation: "Frau",
      who: ["Katrin", "Segessenmann"],
      at: ["Am Rebhang 8", "2555", "Brügg"],
      phone: "032 555 01 63",
      email: "katrin.segessenmann@post.example",
    },
  ],
  workers: [
    {
      who: ["Luan", "Berisha"],
      at: ["Madretschstrasse 30", "2503", "Biel/Bienne"],
      phone: "079 555 01 31",
      social: "756.3188.4021.70",
    },
    {
      who: ["Reto", "Zbinden"],
      at: ["Kirchgasse 4", "2560", "Nidau"],
      phone: "079 555 01 32",
      social: "756.9022.1774.33",
    },
    {
      who: ["Arben", "Krasniqi"],
      at: ["Bözingenstrasse 77", "2502", "Biel/Bienne"],
      phone: "079 555 01 33",
      social: "756.4471.6025.81",
    },
    {
      who: ["João", "Ferreira"],
      at: ["Jurastrasse 12", "2540", "Grenchen"],
      phone: "079 555 01 34",
      social: "756.1209.5338.10",
    },
    {
      who: ["Nadja", "Wyss"],
      at: ["Lindenweg 6", "3250", "Lyss"],
      phone: "079 555 01 35",
      social: "756.6855.0492.65",
    },
    {
      who: ["Lukas", "Aebi"],
      at: ["Mettstrasse 51", "2504", "Biel/Bienne"],
      phone: "079 555 01 36",
      social: "756.2337.9164.07",
    },
    {
      who: ["Sandra", "Moser"],
      at: ["Blumenstrasse 19", "2503", "Biel/Bienne"],
      phone: "079 555 01 37",
      social: "756.5711.2803.54",
    },
  ],
  sites: {
    bad: ["Bielstrasse 28", "3250", "Lyss"],
    pumpe: ["Pumpwerkweg 1", "2504", "Biel/Bienne"],
    buero: ["Dammstrasse 5", "4500", "Solothurn"],
    treppe: ["Aarbergstrasse 50–54", "3250", "Lyss"],
    wohnung: ["Gaswerkstrasse 17", "2502", "Biel/Bienne"],
    schule: ["Schulstrasse 9", "3270", "Aarberg"],
  },
  onSite: {
    architect: ["Vera Lindegger", "032 555 02 25"],
    caretaker: ["Heinz Wälti", "079 555 03 29"],
  },
  subs: [
    partner(
      "Gerüstbau Lehmann AG",
      "Urs Lehmann",
      "032 555 02 61",
      "disposition@geruestbau-lehmann.example",
    ),
    partner(
      "Elektro Ramseier",
      "Daniel Ramseier",
      "032 555 02 74",
      "info@elektro-ramseier.example",
    ),
  ],
  suppliers: {
    insurer: partner(
      "Seeländer Versicherung AG",
      "Ines Wagner",
      "031 555 03 80",
      "gewerbe@seelaender-versicherung.example",
    ),
    phone: partner("Jurafunk AG", "", "0800 555 391", "rechnung@jurafunk.example"),
    tools: partner(
      "Werkzeug-Kontor Biel AG",
      "Peter Allemann",
      "032 555 04 02",
      "verkauf@werkzeug-kontor.example",
    ),
    software: partner("Planwerk Software AG", "", "", "konto@planwerk.example"),
    fuel: partner("Tankhof Süd AG", "", "032 555 04 16", "karten@tankhof-sued.example"),
    landlord: partner(
      "Gewerbehof Bözingenfeld AG",
      "Rolf Zimmer",
      "032 555 04 27",
      "verwaltung@gewerbehof.example",
    ),
    advisor: partner(
      "Treuhand Hurst AG",
      "Barbara Hurst",
      "032 555 04 38",
      "b.hurst@treuhand-hurst.example",
    ),
    material: partner(
      "Baustoffe Seeland AG",
      "Kevin Bruder",
      "032 555 04 49",
      "bestellung@baustoffe-seeland.example",
    ),
    garage: partner(
      "Garage Schnurr AG",
      "Frank Schnurr",
      "032 555 04 51",
      "werkstatt@garage-schnurr.example",
    ),
    bank: partner(
      "Seeland Bank AG",
      "Melanie Bohnert",
      "032 555 04 62",
      "firmenkunden@seelandbank.example",
    ),
  },
  plates: ["BE 418 210", "BE 418 350", "BE 418 075", "BE 418 011"],
};

/**
 * Wages lie below the base and prices above it: 23.5 an hour becomes 22.3, while work costs a
 * tenth more. The company number 824 173 058 stands in three places, within the VAT number, the
 * siret and the rcs, and has to be the same in all. The insurer under decennale is the one among
 * the suppliers. A client or site with a new postcode needs an entry in FRENCH_PLACES below, which
 * now covers all of them.
 */
const FR: World = {
  company: {
    name: "Halmbach Agencement SARL",
    owner: "Luc Halmbach",
    street: "11 rue de la Poudrière",
    zip: "68000",
    city: "Colmar",
    phone: "03 89 55 01 20",
    phone2: "06 55 50 01 21",
    email: "bureau@halmbach-agencement.example",
    web: "www.halmbach-agencement.example",
  },
  bank: {
    name: "Banque des Vignes",
    iban: "FR76 1882 9000 4100 0817 2605 948",
    bic: "BQVGFR21XXX",
    holder: "",
  },
  tax: { vatId: "FR50824173058" },
  fr: {
    siret: "824 173 058 00010",
    legalForm: "SARL",
    capital: "20 000 €",
    rcs: "RCS Colmar 824 173 058",
    decennale: {
      insurer: "Assurances du Vignoble",
      address: "8 avenue de la Paix, 67000 Strasbourg",
      policy: "DC-204518",
      zone: "France métropolitaine",
    },
  },
  prices: 1.1,
  wages: 0.95,
  clients: [
    {
      company: "Steinmetz Promotion SAS",
      salutation: "Herr",
      who: ["Rémi", "Steinmetz"],
      at: ["18 quai du Canal", "67600", "Sélestat"],
      phone: "03 88 55 02 10",
      email: "r.steinmetz@steinmetz-promotion.example",
      vatId: "FR67793062480",
      siren: "793062480",
    },
    {
      company: "Foyers du Ried SA",
      salutation: "Frau",
      who: ["Claudine", "Ehrhart"],
      at: ["41 route de Strasbourg", "68100", "Mulhouse"],
      phone: "03 89 55 03 18",
      email: "c.ehrhart@foyers-ried.example",
      vatId: "FR32531088425",
      siren: "531088425",
    },
    {
      company: "Régie des Eaux de la Lauch",
      salutation: "Herr",
      who: ["Marc", "Dollinger"],
      at: ["7 chemin du Captage", "68000", "Colmar"],
      phone: "03 89 55 04 40",
      email: "factures@eaux-lauch.example",
      siren: "815506274",
    },
    {
      company: "Cabinet Faller Gestion",
      salutation: "Herr",
      who: ["Jérôme", "Faller"],
      at: ["62 rue des Clefs", "68000", "Colmar"],
      phone: "03 89 55 05 33",
      email: "info@faller-gestion.example",
      vatId: "FR22774129035",
      siren: "774129035",
    },
    {
      salutation: "Familie",
      who: ["", "Brandner"],
      at: ["15 rue des Vignerons", "68000", "Colmar"],
      phone: "03 89 55 06 17",
      email: "famille.brandner@courrier.example",
    },
    {
      salutation: "Herr",
      who: ["Thomas", "Kieffer"],
      at: ["3 rue de la Gare", "68240", "Kaysersberg"],
      mobile: "06 55 50 07 22",
      email: "thomas.kieffer@courrier.example",
    },
    {
      company: "Maison médicale du Parc SCM",
      salutation: "Frau",
      who: ["Anne", "Hugel"],
      at: ["2 allée du Parc", "68000", "Colmar"],
      phone: "03 89 55 08 04",
      email: "gestion@maison-medicale-parc.example",
      vatId: "FR53402166896",
      siren: "402166896",
    },
    {
      company: "Syndicat scolaire de la Weiss",
      salutation: "Herr",
      who: ["Stéphane", "Roth"],
      at: ["9 rue de l’École", "68240", "Kaysersberg"],
      phone: "03 89 55 09 15",
      email: "travaux@syndicat-weiss.example",
    },
    {
      salutation: "Frau",
      who: ["Catherine", "Seger"],
      at: ["8 chemin du Coteau", "68500", "Guebwiller"],
      phone: "03 89 55 01 63",
      email: "catherine.seger@courrier.example",
    },
  ],
  workers: [
    {
      who: ["Luan", "Berisha"],
      at: ["30 rue de Turenne", "68000", "Colmar"],
      phone: "06 55 50 01 31",
      social: "1 82 06 99 157 018 44",
    },
    {
      who: ["Thierry", "Muller"],
      at: ["4 ruelle de l’Église", "68140", "Munster"],
      phone: "06 55 50 01 32",
      social: "1 89 03 68 066 027 31",
    },
    {
      who: ["Arben", "Krasniqi"],
      at: ["77 route de Rouffach", "68000", "Colmar"],
      phone: "06 55 50 01 33",
      social: "1 91 11 99 157 034 12",
    },
    {
      who: ["João", "Ferreira"],
      at: ["12 rue des Vosges", "67600", "Sélestat"],
      phone: "06 55 50 01 34",
      social: "1 78 09 99 139 041 75",
    },
    {
      who: ["Élodie", "Schmitt"],
      at: ["6 rue des Tilleuls", "68240", "Kaysersberg"],
      phone: "06 55 50 01 35",
      social: "2 94 05 68 162 052 08",
    },
    {
      who: ["Hugo", "Klein"],
      at: ["51 avenue de Fribourg", "68000", "Colmar"],
      phone: "06 55 50 01 36",
      social: "1 01 10 68 066 063 59",
    },
    {
      who: ["Sandrine", "Meyer"],
      at: ["19 rue des Fleurs", "68000", "Colmar"],
      phone: "06 55 50 01 37",
      social: "2 76 01 68 066 071 26",
    },
  ],
  sites: {
    bad: ["28 rue du Moulin", "68100", "Mulhouse"],
    pumpe: ["1 chemin de la Station", "68000", "Colmar"],
    buero: ["5 quai de l’Ill", "67600", "Sélestat"],
    treppe: ["50–54 rue de Belfort", "68100", "Mulhouse"],
    wohnung: ["17 rue de l’Usine à Gaz", "68000", "Colmar"],
    schule: ["9 rue de l’École", "68240", "Kaysersberg"],
  },
  onSite: {
    architect: ["Véra Lindecker", "03 88 55 02 25"],
    caretaker: ["Henri Woerner", "06 55 50 03 29"],
  },
  subs: [
    partner(
      "Échafaudages Lehmann",
      "Hervé Lehmann",
      "03 89 55 02 61",
      "planning@echafaudages-lehmann.example",
    ),
    partner(
      "Électricité Armbruster",
      "Damien Armbruster",
      "03 88 55 02 74",
      "info@elec-armbruster.example",
    ),
  ],
  suppliers: {
    insurer: partner(
      "Assurances du Vignoble",
      "Inès Wagner",
      "03 88 55 03 80",
      "pro@assurances-vignoble.example",
    ),
    phone: partner("Télérhin", "", "0 805 55 03 91", "factures@telerhin.example"),
    tools: partner(
      "Comptoir de l’Outillage",
      "Pierre Himmel",
      "03 89 55 04 02",
      "ventes@comptoir-outillage.example",
    ),
    software: partner("Planwerk Logiciels", "", "", "compte@planwerk.example"),
    fuel: partner("Station du Ladhof", "", "03 89 55 04 16", "cartes@station-ladhof.example"),
    landlord: partner(
      "SCI de la Poudrière",
      "Roland Zimmer",
      "03 89 55 04 27",
      "gestion@sci-poudriere.example",
    ),
    advisor: partner(
      "Cabinet comptable Hurst",
      "Brigitte Hurst",
      "03 89 55 04 38",
      "b.hurst@cabinet-hurst.example",
    ),
    material: partner(
      "Matériaux du Ried",
      "Kévin Bruder",
      "03 88 55 04 49",
      "commandes@materiaux-ried.example",
    ),
    garage: partner(
      "Garage Schnurr",
      "Franck Schnurr",
      "03 89 55 04 51",
      "atelier@garage-schnurr.example",
    ),
    bank: partner(
      "Banque des Vignes",
      "Mélanie Bohnert",
      "03 89 55 04 62",
      "entreprises@banque-vignes.example",
    ),
  },
  plates: ["HA-210-GC", "HA-350-GC", "HA-075-GC", "HA-011-GC"],
};

/** Where the French customers live, which no table of postcodes knows. By road from the firm. */
export const FRENCH_PLACES: Readonly<Record<string, { lat: number; lon: number; km: number }>> = {
  "68000": { lat: 48.0777, lon: 7.358, km: 3 },
  "67600": { lat: 48.2594, lon: 7.4541, km: 24 },
  "68100": { lat: 47.7508, lon: 7.3359, km: 42 },
  "68240": { lat: 48.1392, lon: 7.2634, km: 11 },
  "68500": { lat: 47.9075, lon: 7.2107, km: 26 },
};

/**
 * The names of the three constants serve as the country codes, so they can't be renamed freely. A
 * further CountryCode won't compile until it has a world here, and staff.ts then needs its bank
 * digits and IBAN length too. Readonly protects only this table: company, bank and tax inside a
 * world could still be written to, and as each world is one shared object, such a change would
 * last for every later reader. Copy before changing.
 */
export const WORLDS: Readonly<Record<CountryCode, World>> = { DE, CH, FR };
