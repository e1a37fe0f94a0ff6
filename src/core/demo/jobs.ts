// What the demo firm works on: offers, invoices, and the sites with the days that its people spend there. All days are
// counted back from today.

import type { Word } from "./book.ts";
import type { World } from "./world.ts";

/** Services of the sample catalog with their quantities. */
export type Work = readonly (readonly [service: string, qty: number])[];

/**
 * Days are counted back from today, so from is never smaller than to: 20 and 11 mean that work
 * began 20 days ago and ended 11 days ago. The largest from in the table is 66, which is also how
 * far daysOff in index.ts looks for public holidays. A site that began earlier would have days for
 * which no holiday was collected.
 */
export interface SiteJob {
  /** Where; the customer's own address when absent. */
  at?: keyof World["sites"];
  /**
   * Has to agree with the days: in the table a finished site ended at least 5 days ago, an active
   * one has 1 as its last day, and the planned one has 0 for both ends and an empty crew.
   */
  status: "geplant" | "aktiv" | "fertig";
  /**
   * Smaller than the job's offer, since work starts after the offer was written: turnhalle was
   * offered 89 days ago and begun 66 days ago.
   */
  from: number;
  /**
   * For an active site this is yesterday and not a planned end: badC, buero and wohnung7 all have
   * 1. For a finished one the invoice comes later and so has the smaller number: fassade ended at
   * 5 and was billed at 4.
   */
  to: number;
  /** Places in the list of employees. */
  crew: readonly number[];
  /** Amounts as they would be in Germany. */
  costs: readonly (readonly [kind: string, text: Word, amount: number])[];
  /** What the pictures of the site show. */
  scene?: "trockenbau" | "bad" | "maler" | "fassade";
  /**
   * Given to finished sites only, though not to all of them: archiv, abbruch, badB and aerztehaus
   * go without.
   */
  praise?: Word;
}

/**
 * One piece of work on its way from offer to invoice. Each stage is optional, so an entry can stop
 * or start anywhere: schule has an offer, a down payment, a site and a bill, laminat only a draft
 * offer, treppenhaus only a bill. The values of who run from 0 to 8, so each world needs at least
 * nine clients, in an order that suits these jobs.
 */
export interface Job {
  /** Place in the list of customers. */
  who: number;
  /**
   * Tells apart jobs that are otherwise alike: badB and badC have the same customer and the same
   * work.
   */
  name: Word;
  /** The customer's street belongs to the name. */
  hasStreet?: boolean;
  /**
   * The service names are plain strings, so the compiler does not notice a misspelt one; they have
   * to equal names in the sample catalog. Quantities count in whatever unit the service has there.
   */
  work: Work;
  /**
   * Days ago, and the largest number of its job, because everything else follows the offer: for
   * schule it is 80, then work from 66 to 30, then the bill at 27. Where it is given, status is
   * given too. treppenhaus and nacharbeit have neither and were billed without an offer.
   */
  offer?: number;
  /** Of the offer. */
  status?: "offen" | "angenommen" | "abgelehnt" | "entwurf";
  /** A first part of the sum. */
  down?: { days: number; percent: number; paid: number };
  /**
   * Found on jobs whose offer was accepted or that never had one. Without paid the money is still
   * owed. The days in reminded count back from today like days itself, so they must be smaller:
   * nacharbeit was billed 54 days ago and reminded 31 and 17 days ago.
   */
  bill?: {
    /**
     * Counts back from today, whereas paid counts forward from the invoice: 45 with a paid of 21
     * puts the payment 24 days ago. So paid must not exceed days, or the money would arrive in the
     * future.
     */
    days: number;
    /** Days until the customer paid. */
    paid?: number;
    /**
     * Goes together with paid, and in bad alone: billed 9 days ago, with a payment 3 days later,
     * which is 6 days ago.
     */
    isHalf?: boolean;
    /** The days on which he was reminded. */
    reminded?: readonly number[];
  };
  /**
   * Absent for offers that were declined or are not settled (lager, rueckseite, empfang, laminat),
   * and for treppenhaus and nacharbeit, which appear only as invoices. haeuser shows that a site
   * can be planned while its offer is still open.
   */
  site?: SiteJob;
}

/**
 * Shared by badB and badC, so a changed quantity alters the sums of both: of one job that was
 * billed 28 days ago and of one that is still being worked on.
 */
const BATHS: Work = [
  ["Wandfliesen verlegen", 96],
  ["Bodenfliesen verlegen", 38],
  ["Abdichtung Nassbereich", 44],
  ["Fliesenkleber 25 kg", 22],
];

/**
 * The const assertion keeps the keys as literals for JobKey, and satisfies checks each entry
 * against Job without widening it. The spans of a crew follow each other without a gap: employees
 * 1 and 2 are on archiv from 66 to 61, on abbruch from 60 to 49, on dach from 48 to 5 and on buero
 * from 4 to 1. Moving one end therefore means moving its neighbour. Employee 0 stands in two crews
 * from 20 to 11, on aerztehaus and on bad, so a search by employee and day can find two sites.
 */
const jobs = {
  treppenhaus: {
    who: 3,
    name: "Malerarbeiten Treppenhaus",
    hasStreet: true,
    work: [
      ["Wände streichen", 240],
      ["Decke streichen", 60],
      ["Abklebe- und Schutzarbeiten", 6],
    ],
    bill: { days: 62, paid: 12 },
  },
  turnhalle: {
    who: 7,
    name: "Fliesenarbeiten Duschen, Turnhalle",
    work: [
      ["Fliesen abschlagen", 118],
      ["Abdichtung Nassbereich", 64],
      ["Wandfliesen verlegen", 92],
      ["Bodenfliesen verlegen", 46],
      ["Fliesenkleber 25 kg", 28],
    ],
    offer: 89,
    status: "angenommen",
    bill: { days: 45, paid: 21 },
    site: {
      at: "schule",
      status: "fertig",
      from: 66,
      to: 47,
      crew: [0, 3],
      costs: [
        ["material", "Fliesen, Kleber und Dichtband", 1890],
        ["entsorgung", "Container Bauschutt 5 m³", 390],
      ],
      scene: "bad",
      praise: "Zwei Duschräume erneuert: rutschfest, hell und leicht zu reinigen.",
    },
  },
  archiv: {
    who: 0,
    name: "Vorsatzschalen Archiv, UG",
    work: [
      ["Vorsatzschale", 96],
      ["Spachtelarbeiten Q2", 96],
      ["Gipskartonplatte 12,5 mm", 105],
    ],
    offer: 86,
    status: "angenommen",
    bill: { days: 58, paid: 16 },
    site: { at: "buero", status: "fertig", from: 66, to: 61, crew: [1, 2], costs: [] },
  },
  schule: {
    who: 7,
    name: "Innenanstrich Schulhaus, Nordflügel",
    work: [
      ["Wände streichen", 980],
      ["Decke streichen", 460],
      ["Abklebe- und Schutzarbeiten", 24],
      ["Dispersionsfarbe 12,5 l", 26],
    ],
    offer: 80,
    status: "angenommen",
    down: { days: 48, percent: 50, paid: 9 },
    bill: { days: 27, paid: 14 },
    site: {
      at: "schule",
      status: "fertig",
      from: 66,
      to: 30,
      crew: [4, 5],
      costs: [
        ["material", "Wandfarbe und Abdeckmaterial", 1340],
        ["maschine", "Rollgerüst, vier Wochen", 280],
      ],
      scene: "maler",
      praise: "Zwölf Klassenzimmer und die Flure, Zimmer für Zimmer bei laufendem Unterricht.",
    },
  },
  abbruch: {
    who: 0,
    name: "Abbruch und Entkernung Bürotrakt, 2. OG",
    work: [
      ["Abbruch Innenwand (nicht tragend)", 85],
      ["Bodenbelag entfernen", 320],
      ["Container 7 m³ Baumischabfall", 2],
    ],
    offer: 75,
    status: "angenommen",
    bill: { days: 41, paid: 18 },
    site: {
      at: "buero",
      status: "fertig",
      from: 60,
      to: 49,
      crew: [1, 2],
      costs: [["entsorgung", "Zwei Container Baumischabfall", 1180]],
    },
  },
  dach: {
    who: 8,
    name: "Ausbau Dachgeschoss",
    work: [
      ["Ständerwand Trockenbau", 110],
      ["Vorsatzschale", 190],
      ["Abgehängte Decke", 140],
      ["Spachtelarbeiten Q3", 520],
      ["Gipskartonplatte 12,5 mm", 620],
      ["Vinylboden verlegen", 96],
      ["Sockelleisten montieren", 104],
    ],
    offer: 69,
    status: "angenommen",
    down: { days: 33, percent: 40, paid: 6 },
    bill: { days: 3 },
    site: {
      status: "fertig",
      from: 48,
      to: 5,
      crew: [1, 2],
      costs: [
        ["material", "Gipskarton, Profile und Dämmung", 4260],
        ["material", "Vinylboden und Sockelleisten", 2890],
        ["entsorgung", "Verschnitt und Verpackung", 145],
      ],
      scene: "trockenbau",
      praise: "Aus einem leeren Dachboden wurden zwei Kinderzimmer und ein Arbeitszimmer.",
    },
  },
  badB: {
    who: 1,
    name: "Fliesenarbeiten Bäder, Haus B",
    work: BATHS,
    offer: 64,
    status: "angenommen",
    bill: { days: 28 },
    site: {
      at: "bad",
      status: "fertig",
      from: 46,
      to: 34,
      crew: [0, 3],
      costs: [
        ["material", "Fliesen und Fliesenkleber (Einkauf)", 1460],
        ["entsorgung", "Container Bauschutt 5 m³", 240],
      ],
      scene: "bad",
    },
  },
  aerztehaus: {
    who: 6,
    name: "Bodenfliesen Foyer und Flure",
    work: [
      ["Bodenbelag entfernen", 165],
      ["Bodenfliesen verlegen", 165],
      ["Silikonfuge erneuern", 84],
      ["Fliesenkleber 25 kg", 34],
    ],
    offer: 52,
    status: "angenommen",
    bill: { days: 8 },
    site: {
      status: "fertig",
      from: 33,
      to: 11,
      crew: [3, 0],
      costs: [["material", "Feinsteinzeugfliesen 60 × 60, 175 m²", 3850]],
    },
  },
  wohnung3: {
    who: 3,
    name: "Renovierung Wohnung 3, 1. OG links",
    work: [
      ["Bodenbelag entfernen", 84],
      ["Raufaser tapezieren", 260],
      ["Wände streichen", 260],
      ["Decke streichen", 92],
      ["Laminat verlegen", 84],
      ["Sockelleisten montieren", 78],
      ["Abklebe- und Schutzarbeiten", 8],
    ],
    offer: 38,
    status: "angenommen",
    bill: { days: 7 },
    site: {
      at: "wohnung",
      status: "fertig",
      from: 29,
      to: 11,
      crew: [4, 5],
      costs: [["material", "Tapeten, Farbe und Laminat", 1720]],
      scene: "maler",
      praise: "Nach dreißig Jahren Mietzeit in drei Wochen wieder bezugsfertig.",
    },
  },
  bad: {
    who: 4,
    name: "Badsanierung",
    hasStreet: true,
    work: [
      ["Fliesen abschlagen", 32],
      ["Abdichtung Nassbereich", 14],
      ["Wandfliesen verlegen", 24],
      ["Bodenfliesen verlegen", 6],
      ["Silikonfuge erneuern", 18],
    ],
    offer: 21,
    status: "angenommen",
    bill: { days: 9, paid: 3, isHalf: true },
    site: {
      status: "fertig",
      from: 20,
      to: 11,
      crew: [0],
      costs: [
        ["material", "Abdichtung, Fliesen, Silikon", 980],
        ["entsorgung", "Container 3 m³", 190],
      ],
      scene: "bad",
      praise: "Bodengleiche Dusche und warme Farben in acht Tagen.",
    },
  },
  fassade: {
    who: 2,
    name: "Fassadenanstrich Pumpwerk Nord",
    work: [
      ["Gerüst stellen", 420],
      ["Fassade streichen", 380],
      ["Anfahrt", 1],
    ],
    offer: 31,
    status: "angenommen",
    bill: { days: 4 },
    site: {
      at: "pumpe",
      status: "fertig",
      from: 10,
      to: 5,
      crew: [4, 5],
      costs: [
        ["fremd", "Gerüstbau (Subunternehmer)", 2100],
        ["material", "Fassadenfarbe 120 l", 860],
      ],
      scene: "fassade",
      praise: "Frischer Anstrich für ein Pumpwerk aus den Sechzigern, ohne einen Tag Stillstand.",
    },
  },
  badC: {
    who: 1,
    name: "Fliesenarbeiten Bäder, Haus C",
    work: BATHS,
    offer: 24,
    status: "angenommen",
    site: {
      at: "bad",
      status: "aktiv",
      from: 10,
      to: 1,
      crew: [0, 3],
      costs: [["material", "Fliesen und Fliesenkleber (Einkauf)", 1510]],
      scene: "bad",
    },
  },
  buero: {
    who: 0,
    name: "Trockenbau Büroetage, 3. OG",
    work: [
      ["Ständerwand Trockenbau", 210],
      ["Abgehängte Decke", 340],
      ["Spachtelarbeiten Q3", 760],
      ["Gipskartonplatte 12,5 mm", 380],
    ],
    offer: 6,
    status: "angenommen",
    site: {
      at: "buero",
      status: "aktiv",
      from: 4,
      to: 1,
      crew: [2, 1],
      costs: [["material", "Gipskarton, Profile, Spachtel (1. Lieferung)", 1350]],
      scene: "trockenbau",
    },
  },
  wohnung7: {
    who: 3,
    name: "Renovierung Wohnung 7, 2. OG rechts",
    work: [
      ["Raufaser tapezieren", 190],
      ["Wände streichen", 190],
      ["Decke streichen", 68],
      ["Abklebe- und Schutzarbeiten", 6],
    ],
    offer: 12,
    status: "angenommen",
    site: {
      at: "wohnung",
      status: "aktiv",
      from: 4,
      to: 1,
      crew: [4, 5],
      costs: [["material", "Tapeten und Farbe", 410]],
      scene: "maler",
    },
  },
  haeuser: {
    who: 1,
    name: "Malerarbeiten Treppenhäuser Haus A–C",
    work: [
      ["Wände streichen", 900],
      ["Decke streichen", 180],
      ["Abklebe- und Schutzarbeiten", 16],
    ],
    offer: 2,
    status: "offen",
    site: { at: "treppe", status: "geplant", from: 0, to: 0, crew: [], costs: [] },
  },
  laminat: {
    who: 5,
    name: "Laminat Wohnzimmer und Flur",
    work: [
      ["Bodenbelag entfernen", 42],
      ["Laminat verlegen", 42],
      ["Sockelleisten montieren", 36],
    ],
    offer: 1,
    status: "entwurf",
  },

  // Offers that came to nothing, or may still.
  lager: {
    who: 0,
    name: "Estrich Lagerhalle",
    work: [
      ["Zementestrich schwimmend", 540],
      ["Wärmedämmung unter Estrich", 540],
    ],
    offer: 97,
    status: "abgelehnt",
  },
  rueckseite: {
    who: 5,
    name: "Fassadendämmung Rückseite",
    work: [
      ["Gerüst stellen", 130],
      ["WDVS Fassadendämmung", 118],
    ],
    offer: 47,
    status: "abgelehnt",
  },
  empfang: {
    who: 6,
    name: "Vinylboden Empfang und Wartezimmer",
    work: [
      ["Bodenbelag entfernen", 74],
      ["Vinylboden verlegen", 74],
      ["Sockelleisten montieren", 62],
    ],
    offer: 19,
    status: "offen",
  },
  nacharbeit: {
    who: 0,
    name: "Zusätzliche Türöffnungen, Archiv",
    work: [
      ["Mauerdurchbruch herstellen", 2],
      ["Spachtelarbeiten Q2", 14],
    ],
    bill: { days: 54, reminded: [31, 17] },
  },
} as const satisfies Record<string, Job>;

/**
 * Follows the table by itself. office.ts asks for the sites of buero, badC and haeuser, so these
 * entries need to keep theirs, with days that suit the vehicles: the van is lent to buero from 4
 * days ago, when that site begins.
 */
export type JobKey = keyof typeof jobs;

/**
 * The same object under a wider type. On jobs itself the compiler knows that lager has no bill and
 * rejects reading one from an arbitrary entry; through Job each optional field can be asked for
 * under any key.
 */
export const JOBS: Readonly<Record<JobKey, Job>> = jobs;

// ---- The years before ----

/** Positions by the square metre. */
const USUAL = {
  wohnung: [
    ["Bodenbelag entfernen", 1],
    ["Raufaser tapezieren", 2.6],
    ["Wände streichen", 2.6],
    ["Decke streichen", 1],
    ["Laminat verlegen", 0.9],
    ["Sockelleisten montieren", 0.85],
  ],
  fliesen: [
    ["Fliesen abschlagen", 1],
    ["Abdichtung Nassbereich", 0.5],
    ["Wandfliesen verlegen", 0.8],
    ["Bodenfliesen verlegen", 0.2],
    ["Fliesenkleber 25 kg", 0.25],
  ],
  trockenbau: [
    ["Ständerwand Trockenbau", 0.6],
    ["Abgehängte Decke", 1],
    ["Spachtelarbeiten Q3", 2.2],
    ["Gipskartonplatte 12,5 mm", 2.2],
  ],
  anstrich: [
    ["Wände streichen", 1],
    ["Decke streichen", 0.35],
    ["Dispersionsfarbe 12,5 l", 0.03],
  ],
  fassade: [
    ["Gerüst stellen", 1.1],
    ["Fassade streichen", 1],
  ],
  estrich: [
    ["Wärmedämmung unter Estrich", 1],
    ["Trittschalldämmung", 1],
    ["Zementestrich schwimmend", 1],
  ],
  abbruch: [
    ["Abbruch Innenwand (nicht tragend)", 0.3],
    ["Bodenbelag entfernen", 1],
    ["Container 7 m³ Baumischabfall", 0.006],
  ],
} as const satisfies Record<string, Work>;

/**
 * Multiplies the factors of a kind by the floor area, which gives a list in the same form as the
 * work of a job. For wohnung and 104 this yields 104 for Bodenbelag, 270 for Raufaser (from
 * 270.4), 94 for Laminat (from 93.6) and 88 for Sockelleisten (from 88.4).
 */
export function workOf(kind: keyof typeof USUAL, size: number): Work {
  // The type of kind allows only keys of USUAL, so the lookup cannot miss. map makes a new list
  // and leaves the factors as they are for the next call.
  return USUAL[kind].map(([service, qty]) => {
    // Kept unrounded, because the choice of the rounding below depends on the exact value.
    const exact = qty * size;
    // Below 20 it rounds to whole units, but never to 0: 0.006 × 1092 is 6.552 and gives 7, while
    // an area of 60 would make 0.36 and still give 1. From 20 on the result is even: 43.2 is
    // halved to 21.6, rounded to 22 and doubled to 44. There is no jump at the limit, as 19.9 and
    // 20.1 both give 20.
    return [service, exact < 20 ? Math.max(1, Math.round(exact)) : Math.round(exact / 2) * 2];
  });
}

/**
 * A tuple, so position carries the meaning and a swap of days, who and size would still compile.
 * kind and size have the types that workOf takes, so a row need not list its services. In the
 * table days lies between 729 and 71, and the oldest bill in jobs is 62 days old, so the two sets
 * do not overlap. A row beyond 740 would be older than its customer, whom meetClients creates at
 * that age.
 */
type Past = readonly [
  days: number,
  who: number,
  name: Word,
  kind: keyof typeof USUAL,
  /** Square metres. */
  size: number,
];

/** Invoices that were paid long ago. Those of a year ago are as dense as the last ones: January compares the two. */
// biome-ignore format: an invoice is a line
export const PAST: readonly Past[] = [
  [729, 3, "Renovierung Wohnung 2, EG rechts", "wohnung", 104],
  [718, 0, "Trockenbau Verwaltung, EG", "trockenbau", 208],
  [701, 7, "Anstrich Lehrerzimmer und Flure", "anstrich", 854],
  [688, 1, "Fliesenarbeiten Bäder, Haus F", "fliesen", 218],
  [667, 4, "Fliesen Küche und Diele", "fliesen", 54],
  [652, 0, "Entkernung Halle 2", "abbruch", 1092],
  [631, 3, "Renovierung Wohnung 5, 1. OG rechts", "wohnung", 124],
  [617, 2, "Anstrich Leitwarte und Büros", "anstrich", 1008],
  [598, 1, "Fassadenanstrich Haus F", "fassade", 756],
  [583, 6, "Trennwände Praxis, 1. OG", "trockenbau", 134],
  [561, 0, "Trockenbau Verwaltung, 1. OG", "trockenbau", 370],
  [540, 8, "Estrich Anbau", "estrich", 128],
  [528, 1, "Fassadenanstrich Haus E", "fassade", 854],
  [509, 7, "Anstrich Turnhalle", "anstrich", 1652],
  [493, 3, "Renovierung Wohnung 9, 3. OG links", "wohnung", 142],
  [476, 1, "Fliesenarbeiten Bäder, Haus E", "fliesen", 240],
  [455, 0, "Trockenbau Verwaltung, 2. OG", "trockenbau", 394],
  [424, 2, "Fliesenarbeiten Sozialräume", "fliesen", 206],
  [399, 5, "Renovierung Erdgeschoss", "wohnung", 134],
  [379, 3, "Renovierung Wohnung 1, EG links", "wohnung", 100],
  [372, 6, "Anstrich Treppenhaus und Praxis", "anstrich", 1124],
  [371, 1, "Estrich Tiefgarage, Abstellräume", "estrich", 886],
  [352, 0, "Trockenbau Kantine", "trockenbau", 208],
  [338, 7, "Fliesenarbeiten Schulküche", "fliesen", 160],
  [319, 3, "Renovierung Wohnung 6, 2. OG links", "wohnung", 94],
  [301, 1, "Fliesenarbeiten Bäder, Haus D", "fliesen", 222],
  [284, 2, "Anstrich Maschinenhaus", "anstrich", 1076],
  [266, 0, "Trockenbau Büroetage, 1. OG", "trockenbau", 356],
  [251, 8, "Vorarbeiten Dachboden", "abbruch", 156],
  [236, 1, "Fassadenanstrich Haus D", "fassade", 806],
  [221, 6, "Trennwände Labor", "trockenbau", 132],
  [204, 1, "Fassadenanstrich Haus B", "fassade", 762],
  [188, 3, "Renovierung Wohnung 8, 3. OG rechts", "wohnung", 126],
  [172, 0, "Trockenbau Büroetage, 2. OG", "trockenbau", 384],
  [157, 7, "Anstrich Aula und Eingang", "anstrich", 1388],
  [143, 2, "Fassadenanstrich Pumpwerk Süd", "fassade", 516],
  [128, 1, "Fliesenarbeiten Bäder, Haus A", "fliesen", 240],
  [113, 0, "Estrich Büroetage, 2. OG", "estrich", 694],
  [98, 3, "Renovierung Wohnung 4, 1. OG rechts", "wohnung", 106],
  [84, 1, "Estrich Waschküchen, Haus B", "estrich", 268],
  [71, 0, "Trockenbau Besprechungsräume, 2. OG", "trockenbau", 156],
  [76, 5, "Trockenbau Arbeitszimmer", "trockenbau", 48],
];
