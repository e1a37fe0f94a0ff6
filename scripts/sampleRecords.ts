// The records behind the sample documents: one garden job for a firm in each country, from the offer to the
// reference catalog. Positions and letters are in the language that the firm would write.

import { type CountryCode, cents, toCents } from "../src/core/base/money.ts";
import * as region from "../src/core/base/region.ts";
import { emptyData } from "../src/core/data/index.ts";
import type { DocLang, Settings } from "../src/core/data/settings.ts";
import { defaultsOf } from "../src/core/documents/actions/reminders.ts";
import * as calc from "../src/core/documents/calc.ts";
import type { Doc, Item, ItemImage, Reminder } from "../src/core/documents/doc.ts";
import { TEXTS_PARTIAL, texts } from "../src/core/documents/doclang/index.ts";
import {
  customer,
  deduction,
  firm,
  invoice,
  item,
  offer,
  paid,
  title,
} from "../src/core/documents/fixtures.ts";
import type { Reference, SheetSpec, TimeSheet } from "../src/core/documents/layout/index.ts";
import type { Customer } from "../src/core/sales/customer.ts";
import type { Protocol } from "../src/core/sites/protocol.ts";
import type { Signature, WorkReport } from "../src/core/sites/report.ts";
import type { Site } from "../src/core/sites/site.ts";
import type { TimeCell } from "../src/core/sites/time.ts";
import type { Employee } from "../src/core/staff/employee.ts";

/**
 * What the sample functions share: `sampleFirm` fills it and the others pick their fields from it.
 * `cust` gets the offer, the down payment and the final invoice; `company` gets the plain invoice
 * and, through copies of it, the cancellation and the long one.
 */
export interface SampleFirm {
  land: CountryCode;
  lang: DocLang;
  s: Settings;
  cust: Customer;
  company: Customer;
}

/**
 * `satisfies` demands an entry for each country code but keeps the exact fields, so that
 * `sampleReferences` can still read `city`. The entries are spread into customers and into the
 * site, so a key added here reaches both kinds of record.
 */
const PLACES = {
  DE: { street: "Lindenstraße 4", zip: "79098", city: "Freiburg", country: "Deutschland" },
  CH: { street: "Lindenstrasse 4", zip: "3011", city: "Bern", country: "Schweiz" },
  FR: { street: "4 rue des Tilleuls", zip: "68000", city: "Colmar", country: "Frankreich" },
} satisfies Record<CountryCode, object>;

/** Makes the firm's country the current one. */
export function sampleFirm(land: CountryCode, lang: DocLang): SampleFirm {
  // The country has to be set before any positions are built, because `positions` and
  // `manyPositions` read VAT rates from the current region. Finish one firm's letters before
  // calling this for another country.
  const s = firm(land);
  s.company.slogan = lang === "fr" ? "Jardins et terrasses" : "Gärten und Terrassen";
  s.company.phone2 = { DE: "0170 555 0101", CH: "079 555 01 01", FR: "06 55 50 10 01" }[land];
  Object.assign(s.bank, { bic: land === "DE" ? "COBADEFFXXX" : "" });
  // The country decides here, not the language: the Swiss firm that writes French gets the French
  // slogan above, but none of these details.
  if (land === "FR") {
    Object.assign(s.fr, {
      legalForm: "SARL",
      capital: "10 000 €",
      siret: "123 456 789 00012",
      rcs: "RCS Colmar 123 456 789",
      decennale: {
        insurer: "Assurances du Bâtiment",
        address: "8 avenue de la Paix, 67000 Strasbourg",
        policy: "DC-204518",
        zone: "France métropolitaine",
      },
    });
  }
  const cust = customer({ ...PLACES[land], lang });
  // Lives at the same address as `cust`, but is a firm with a number of its own. The fields after
  // the spread win over those from `PLACES`.
  const company = customer({
    ...PLACES[land],
    lang,
    number: "K-1002",
    type: "firma",
    salutation: "Herr",
    firstName: "Peter",
    lastName: "Sommer",
    company: lang === "fr" ? "Résidences du Parc SAS" : "Wohnbau Sonnenhof GmbH",
    vatId: { DE: "DE987654321", CH: "", FR: "FR98987654321" }[land],
  });
  return { land, lang, s, cust, company };
}

// ---- The job ----

const PICTURE: ItemImage = {
  id: "slabs",
  ext: "jpg",
  mime: "image/jpeg",
  size: 0,
  w: 900,
  h: 500,
  sz: "M",
};

/**
 * Names and descriptions stand in pairs, German before French, and `positions` picks them by their
 * place in the tuple. The last part holds what is the same in both languages.
 */
type Work = [de: string, fr: string, deDesc: string, frDesc: string, fields: Partial<Item>];

/**
 * `manyPositions` counts on the lawn being second here and on this list having two entries: its
 * index 4 is then the third work of `TERRACE`.
 */
const GARDEN: readonly Work[] = [
  [
    "Hecke zurückschneiden",
    "Taille de la haie",
    "Hainbuche, 27 m, bis 2,20 m Höhe, Schnittgut gehäckselt und als Mulch ausgebracht",
    "Charme, 27 m, jusqu’à 2,20 m de hauteur, branches broyées et réparties en paillis",
    { qty: 27, unit: "lfm", price: 11.5, type: "arbeit" },
  ],
  [
    "Rasen neu anlegen",
    "Création d’une pelouse",
    "Boden fräsen, planieren, Spielrasen säen und walzen",
    "Fraisage, nivellement, semis d’un gazon rustique et passage du rouleau",
    { qty: 210, unit: "m²", price: 8.9, type: "arbeit" },
  ],
];

/**
 * The optional lights have to stay last, because `slice(0, 3)` is what leaves them out of the
 * plain and the long invoice. The digging fits the slabs: 34 m² at a depth of 40 cm are 13.6 m³.
 * The sand shows that a unit price can hold parts of a cent: 1250 kg at 0.135 come to 168.75.
 */
const TERRACE: readonly Work[] = [
  [
    "Aushub mit Minibagger",
    "Terrassement à la mini-pelle",
    "Oberboden seitlich lagern, 40 cm tief",
    "Terre végétale stockée sur place, 40 cm de profondeur",
    { qty: 13.6, unit: "m³", price: 42, type: "maschine" },
  ],
  [
    "Natursteinplatten verlegen",
    "Pose de dalles en pierre naturelle",
    "Kalkstein, 60 × 40 × 3 cm, im Splittbett, Fugen mit Pflasterfugenmörtel verfüllt. Randeinfassung und Gefälle vom Haus weg sind enthalten.",
    "Calcaire, 60 × 40 × 3 cm, sur lit de gravillons, joints au mortier. Bordures et pente vers le jardin comprises.",
    { qty: 34, unit: "m²", price: 96.5, type: "arbeit", img: PICTURE, color: "NCS S 2005-Y20R" },
  ],
  [
    "Fugensand, gewaschen",
    "Sable de jointoiement lavé",
    "",
    "",
    { qty: 1250, unit: "kg", price: 0.135, type: "material" },
  ],
  [
    "Gartenleuchten setzen",
    "Pose de bornes lumineuses",
    "4 Leuchten mit Erdkabel",
    "4 bornes avec câble enterré",
    { qty: 4, unit: "Stk", price: 185, type: "material", optional: true },
  ],
];

/**
 * `fields` is spread last, so a work could bring its own name, description or VAT rate and win
 * over the ones chosen here. Without one, a position gets the default rate of the country that is
 * current at the time of the call.
 */
function positions(works: readonly Work[], lang: DocLang): Item[] {
  const vat = region.get().defVat;
  return works.map(([de, fr, deDesc, frDesc, fields]) =>
    item({
      name: lang === "fr" ? fr : de,
      desc: lang === "fr" ? frDesc : deDesc,
      vat,
      ...fields,
    }),
  );
}

/**
 * The offer's whole list: two sections with headings and a closing line of text at the price 0.
 * The final invoice takes its positions from this list by way of the offer, while the plain
 * invoice is built from `positions` alone and so has no headings.
 */
function job(lang: DocLang): Item[] {
  const isFrench = lang === "fr";
  const delivery = isFrench
    ? "L’accès au jardin par l’allée doit rester libre pendant les travaux."
    : "Die Zufahrt zum Garten über den Hof bleibt während der Arbeiten frei.";
  return [
    title(isFrench ? "Jardin" : "Garten"),
    ...positions(GARDEN, lang),
    title("Terrasse"),
    ...positions(TERRACE, lang),
    item({ kind: "text", name: delivery, desc: "", price: 0 }),
  ];
}

// ---- Letters ----

export interface SampleLetters {
  offer: Doc;
  invoice: Doc;
  downPayment: Doc;
  final: Doc;
  cancellation: Doc;
  long: Doc;
  /**
   * One for each level, all three about `invoice` and not about `final`.
   */
  reminders: Reminder[];
}

/**
 * Two chains start here. The offer leads to the down payment and to the final invoice, which
 * deducts it; the plain invoice leads to the cancellation, the long invoice and the reminders. A
 * change to `sale` or `plain` therefore reaches the letters that follow from it.
 */
export function letters({ s, lang, cust, company }: SampleFirm): SampleLetters {
  const wording = texts(s, lang);
  const isFrench = lang === "fr";
  const subject = isFrench ? "Jardin et terrasse, rue des Tilleuls" : "Garten und Terrasse";
  const { addrSide } = s.design;
  // Spread first into the down payment, the final and the plain invoice, so that fields named
  // after it win. That is how `plain` moves its address to the right and how `TEXTS_PARTIAL` can
  // replace the wording in `down`.
  const bill = {
    lang,
    addrSide,
    subject,
    intro: wording.invoiceIntro,
    outro: wording.invoiceOutro,
  };
  const sale = offer({
    lang,
    addrSide,
    cust,
    subject,
    intro: wording.quoteIntro,
    outro: wording.quoteOutro,
    items: job(lang),
    discount: { type: "percent", value: 3 },
  });
  const offerTotals = calc.totals(sale);
  // Both the positions of the down payment and the deduction in the final invoice come from these
  // groups, so they rest on the same amounts for each VAT rate. `base` is in cents: 123450 would
  // become a price of 1234.50 below.
  const share = calc.share(sale, "pct", 30);
  // `before` is zero because `n` is 1: no earlier partial invoice has asked for money. The 30
  // stands in three places, in `calc.share`, in `partial.value` and in the name of the position,
  // and they have to change together.
  const down = invoice({
    ...bill,
    cust,
    ...TEXTS_PARTIAL[lang],
    number: "RE-2026-0031",
    date: "2026-03-10",
    serviceDate: "2026-03-10",
    dueDate: "2026-03-24",
    sourceNumber: sale.number,
    items: share.groups.map(({ rate, base }) =>
      item({
        name: isFrench ? "Acompte de 30 % selon devis" : "30 % Anzahlung gemäß Angebot",
        desc: "",
        unit: "pauschal",
        price: base / 100,
        vat: rate,
        type: "sonstiges",
      }),
    ),
    partial: {
      kind: "anzahlung",
      n: 1,
      mode: "pct",
      value: 30,
      offerGross: offerTotals.gross,
      before: cents(0),
    },
  });
  // The filter drops the optional lights. The discount comes along from the offer, since the 30 %
  // were worked out from the offer with that discount. Number and date of the deduction are read
  // from `down`, so the two documents can't name different ones. The service period equals the
  // start and end in `sampleSite`.
  const final = invoice({
    ...bill,
    cust,
    number: "RE-2026-0057",
    date: "2026-05-08",
    dueDate: "2026-05-22",
    serviceMode: "period",
    serviceFrom: "2026-04-13",
    serviceTo: "2026-05-06",
    sourceNumber: sale.number,
    items: sale.items.filter(({ optional }) => !optional),
    discount: sale.discount,
    deductions: [
      deduction(share.groups, {
        number: down.number,
        date: down.date,
        label: "Anzahlungsrechnung",
      }),
    ],
  });
  // Without the lights the positions come to 6200.45 before tax: 310.50 + 1869.00 + 571.20 +
  // 3281.00 + 168.75. `addrSide` has to follow the spread of `bill`, or the side from the settings
  // would win.
  const plain = invoice({
    ...bill,
    cust: company,
    reference: isFrench ? "Bon de commande 4500-1287" : "Bestellung 4500-1287",
    addrSide: "right",
    items: positions([...GARDEN, ...TERRACE.slice(0, 3)], lang),
    payments: [paid(1000)],
  });
  // A copy of `plain` in which the quantities change sign and the prices stay as they are: 27 lfm
  // at 11.50 become -27 lfm, or -310.50. `refNumber` and `refDate` are read from `plain` to name
  // the cancelled invoice. What isn't replaced here, such as customer and address side, is carried
  // over; the payment must be cleared explicitly.
  const cancellation = invoice({
    ...plain,
    number: "RE-2026-0058",
    date: "2026-05-11",
    isStorno: true,
    refNumber: plain.number,
    refDate: plain.date,
    intro: "",
    outro: "",
    payments: [],
    items: plain.items.map((position) => ({ ...position, qty: -position.qty })),
  });
  // The long invoice puts back the address side from the settings, which `plain` had replaced. For
  // the reminders, `as const` keeps the levels as 1, 2 and 3 instead of `number`, so that
  // `fee${level}` is a known key of the settings. `defaultsOf` takes a whole set of data, hence
  // the empty one with only the settings filled in.
  return {
    offer: sale,
    invoice: plain,
    downPayment: down,
    final,
    cancellation,
    long: { ...plain, number: "RE-2026-0061", addrSide, items: manyPositions(lang) },
    reminders: ([1, 2, 3] as const).map((level) => ({
      id: `reminder-${level}`,
      level,
      date: "2026-04-15",
      deadline: "2026-04-22",
      fee: toCents(s.reminders[`fee${level}`]),
      text: defaultsOf({ ...emptyData(), settings: s }, plain, level, "2026-04-15").text,
    })),
  };
}

/**
 * Six rounds of a heading and five positions make 36 entries. Index 1 is the lawn, which gets a
 * discount. Index 4 is the sand, which gets the country's second VAT rate, or 0 if there is none.
 * Reordering `GARDEN` or `TERRACE` moves both to other works. The slabs lose their picture.
 */
function manyPositions(lang: DocLang): Item[] {
  const rounds = Array.from({ length: 6 }, (_, round) => [
    title(lang === "fr" ? `Bâtiment ${round + 1}` : `Haus ${round + 1}`),
    ...positions([...GARDEN, ...TERRACE.slice(0, 3)], lang).map((position, index) => ({
      ...position,
      img: undefined,
      discount: index === 1 ? 5 : 0,
      vat: index === 4 ? (region.get().vat[1] ?? 0) : position.vat,
    })),
  ]);
  return rounds.flat();
}

// ---- The other sheets ----

export function sampleSite({ lang, land }: SampleFirm): Site {
  // The id is what the work report and the time cells refer to, so it has to stay `site-1` in all
  // of them. The address is the same as that of both customers.
  return {
    id: "site-1",
    number: "BS-0012",
    name: lang === "fr" ? "Jardin Baum" : "Garten Baum",
    customerId: null,
    ...PLACES[land],
    status: "aktiv",
    start: "2026-04-13",
    end: "2026-05-06",
    notes: "",
    costs: [],
    plan: [],
    photos: [],
    coverPhoto: "",
    refConsent: true,
    refText: "",
    createdAt: 0,
  };
}

/**
 * Months count from 0 in `Date`, so 3 is April: the signature falls on the day of the report, at
 * 16:42 local time. The first stroke is a wave of 60 points, with x from 40 to 453 and y within 52
 * of 110. The cosine flattens it towards the middle and lets it grow again. The second stroke is a
 * line below it.
 */
const signature: Signature = {
  name: "Miriam Baum",
  at: new Date(2026, 3, 16, 16, 42).getTime(),
  strokes: [
    Array.from({ length: 60 }, (_, i): [number, number] => [
      40 + i * 7,
      110 + Math.sin(i / 2.6) * 52 * Math.cos(i / 19),
    ]),
    [
      [90, 165],
      [470, 150],
    ],
  ],
  hash: "",
};

export function sampleReport({ lang, s }: SampleFirm): WorkReport {
  const isFrench = lang === "fr";
  // The quantity follows from the times of the report: 07:00 to 15:45 are 8.75 hours, less the
  // pause of 30 minutes leaves 8.25. Change one and the other has to follow. The price comes from
  // the settings, unlike the fixed prices of the material lines.
  const worker = (empId: string, desc: string) => ({
    id: empId,
    kind: "arbeit" as const,
    empId,
    name: isFrench ? "Heures de travail paysagiste" : "Arbeitszeit Gärtner",
    desc,
    qty: 8.25,
    unit: "Std",
    price: s.costs.billingRate,
  });
  return {
    id: "report-1",
    number: "AB-2026-0007",
    siteId: "site-1",
    customerId: "",
    date: "2026-04-16",
    from: "07:00",
    to: "15:45",
    pause: 30,
    work: isFrench
      ? "Terrassement de la terrasse, mise en place du lit de gravillons, pose des premières rangées de dalles."
      : "Terrasse ausgehoben, Splittbett eingebaut und abgezogen, die ersten Plattenreihen verlegt.",
    lines: [
      worker("e1", "Luan Berisha"),
      worker("e2", "Marie Krüger"),
      {
        id: "m1",
        kind: "material",
        name: isFrench ? "Gravillons 2/5" : "Splitt 2/5",
        desc: isFrench ? "livrés" : "frei Baustelle",
        qty: 2.4,
        unit: "m³",
        price: 58,
      },
      {
        id: "m2",
        kind: "material",
        name: isFrench ? "Mini-pelle 1,8 t" : "Minibagger 1,8 t",
        desc: "",
        qty: 6,
        unit: "Std",
        price: 45,
      },
    ],
    notes: "",
    prices: true,
    signature,
    weather: isFrench ? "Ensoleillé, 9 à 17 °C, sec" : "Sonnig, 9 bis 17 °C, trocken",
    createdAt: 0,
  };
}

export function sampleProtocol({ lang, s }: SampleFirm): Protocol {
  const isFrench = lang === "fr";
  // German comes first, as in `Work`. Roles, groups and the closing remarks don't pass through
  // here and stay German in a French protocol.
  const say = (de: string, fr: string) => (isFrench ? fr : de);
  // `from` is the number before the dot: `2.4` gives 2, a point that protocol 3 carries on from an
  // earlier one, while `3.1` gives 3. The fields come last, so a point without a status of its
  // own, such as `2.4`, stays `offen`.
  const point = (ref: string, fields: Partial<Protocol["points"][number]>) => ({
    id: ref,
    ref,
    group: "",
    text: "",
    resp: "",
    status: "offen" as const,
    due: "",
    from: Number(ref.split(".")[0]),
    ...fields,
  });
  // The four planning rows each have a different status, and so do the four points. Keep that
  // spread when changing texts, as it lets one protocol show them side by side.
  return {
    id: "pv-3",
    no: 3,
    date: "2026-04-20",
    time: "09:30",
    place: say("Vor Ort, Gartentor", "Sur place, portail du jardin"),
    title: "",
    subject: say("Neuanlage Garten und Terrasse", "Aménagement du jardin et de la terrasse"),
    phase: say("Ausführung", "Exécution"),
    lead: s.company.owner,
    author: s.company.owner,
    dist: say("Alle Teilnehmer, Hausverwaltung", "Tous les participants, gérance"),
    lang,
    attendees: [
      { id: "1", role: "Bauherr", firm: "", name: "Miriam Baum", phone: "0761 555 0142", at: "ja" },
      {
        id: "2",
        role: "Unternehmer",
        firm: s.company.name,
        name: s.company.owner,
        phone: s.company.phone,
        at: "ja",
      },
      {
        id: "3",
        role: "Architekt",
        firm: "Atelier Nord",
        name: "Käthe Jäger",
        phone: "",
        at: "entsch",
      },
      { id: "4", role: "Hauswart", firm: "", name: "Olga Böhm", phone: "", at: "verteiler" },
    ],
    photos: [],
    planning: [
      {
        id: "1",
        text: say("Hecke und Rodung", "Haie et débroussaillage"),
        status: "erledigt",
        due: "KW 16",
      },
      {
        id: "2",
        text: say("Terrasse (Natursteinplatten)", "Terrasse (dalles en pierre)"),
        status: "arbeit",
        due: "KW 16 – KW 18",
      },
      {
        id: "3",
        text: say("Beleuchtung: Kabel fehlt", "Éclairage : câble manquant"),
        status: "stopp",
        due: "KW 18",
      },
      { id: "4", text: say("Rasen säen", "Semis de la pelouse"), status: "geplant", due: "KW 19" },
    ],
    points: [
      point("3.1", {
        text: say(
          "Die Platten werden mit 2 % Gefälle vom Haus weg verlegt. Muster der Fugenfarbe liegt vor und ist freigegeben.",
          "Les dalles sont posées avec une pente de 2 % vers le jardin. L’échantillon de joint est approuvé.",
        ),
        status: "info",
      }),
      point("2.4", {
        group: "Bauherr",
        text: say(
          "Standort der vier Gartenleuchten festlegen.",
          "Définir l’emplacement des quatre bornes.",
        ),
        resp: "Bauherr",
        due: "24.04.2026",
      }),
      point("3.2", {
        group: "Bauherr",
        text: say(
          "Zufahrt über den Hof ab Mittwoch freihalten.",
          "Libérer l’accès par la cour dès mercredi.",
        ),
        resp: "Hauswart",
        status: "dringend",
        due: "sofort",
      }),
      point("3.3", {
        group: "Atelier Nord",
        text: say("Detailplan der Stufe nachreichen.", "Fournir le plan de détail de la marche."),
        resp: "Architekt",
        status: "pruefen",
        due: "KW 17",
      }),
    ],
    next: say(
      "Montag, 27. April 2026, 09:30 Uhr, vor Ort",
      "Lundi 27 avril 2026, 9 h 30, sur place",
    ),
    sources: say(
      "Angebot AN-2026-0017, Gartenplan vom 02.03.2026",
      "Offre AN-2026-0017, plan du 02.03.2026",
    ),
    remarks:
      "Ohne schriftliche Bemerkung innerhalb von 5 Tagen nach Erhalt gilt dieses Protokoll als genehmigt.",
    annex: [],
    final: null,
    createdAt: 0,
    by: s.company.owner,
  };
}

export function sampleTimeSheets({ lang }: SampleFirm): { month: string; list: TimeSheet[] } {
  const month = "2026-05";
  // A day in two blocks: 07:00 to 12:00 less 15 minutes are 4.75 hours, 12:30 to 16:15 are 3.75,
  // together 8.5. The note goes with the first block only.
  const day = (note = ""): TimeCell => [
    { site: "site-1", from: "07:00", to: "12:00", pause: 15, note },
    { site: "site-1", from: "12:30", to: "16:15", pause: 0, note: "" },
  ];
  // Keyed by the day of the month. A cell takes one of three forms here: a list of blocks with
  // times, a bare number of hours, or a letter for the whole day.
  const cells: Record<string, TimeCell> = {};
  // Days divisible by 5 get the bare number 8, the others two blocks: 5 becomes 8, 6 becomes
  // `day()`. The special days below must come after this loop, or it would overwrite them.
  for (let date = 4; date <= 29; date++) cells[date] = date % 5 ? day() : 8;
  Object.assign(cells, {
    1: "F",
    4: day(lang === "fr" ? "Livraison des dalles" : "Plattenlieferung"),
    14: "F",
    18: "K",
    19: "K",
    25: "F",
    28: "U",
    29: "U",
  });
  // These are the Saturdays and Sundays of May 2026. Another month above needs another list here,
  // and other special days.
  for (const date of [2, 3, 9, 10, 16, 17, 23, 24, 30, 31]) delete cells[date];
  // The cast lets a few fields pass for a whole employee. A layout that reads any other field gets
  // `undefined`, so add it here first.
  const emp = {
    firstName: "Luan",
    lastName: "Berisha",
    number: "MA-003",
    job: lang === "fr" ? "Paysagiste" : "Gärtner",
    monthlySalary: 3400,
    dailyHours: 8,
  } as Employee;
  // Fixed figures that don't follow from `cells` by themselves. The 2 U, 2 K and 3 F are 7 days of
  // 8 hours; these 56 and the 118.5 worked hours give 174.5 paid ones. At 19.50 that is a gross of
  // 3402.75, kept in cents.
  const res = {
    hourly: true,
    rate: 19.5,
    worked: 118.5,
    U: 2,
    K: 2,
    F: 3,
    A: 0,
    M: 0,
    over: 5.5,
    paidHours: 174.5,
    gross: toCents(174.5 * 19.5),
  };
  // Shares the cells with the first employee but is paid by the month: the gross is then the
  // `monthlySalary` of 3400, whatever the hours.
  const salaried = { ...emp, firstName: "Marie", lastName: "Krüger", number: "MA-004" };
  return {
    month,
    list: [
      { emp, cells, res },
      { emp: salaried, cells, res: { ...res, hourly: false, gross: toCents(3400), over: 0 } },
    ],
  };
}

export function sampleReferences({ lang, land }: SampleFirm): Reference[] {
  const isFrench = lang === "fr";
  const { city } = PLACES[land];
  const photo = (id: string, phase: string, caption = "") => ({ id, phase, title: caption });
  const work = isFrench
    ? "Taille et remise en forme de la haie, nouvelle pelouse de 210 m², terrasse en calcaire de 34 m² avec bordures et éclairage. Les travaux ont duré trois semaines et demie."
    : "Hecke in Form gebracht, 210 m² Rasen neu angelegt, 34 m² Terrasse aus Kalkstein mit Einfassung und Beleuchtung gebaut. Die Arbeiten dauerten dreieinhalb Wochen.";
  // The order matters to the slices below: the first two go to the second reference, the last two
  // to the third. The ids have to be names in `PICTURES` of `samples.ts`, or the pages are drawn
  // without them.
  const photos = [
    photo("after", "nachher"),
    photo("before", "vorher"),
    photo("work", "waehrend", isFrench ? "Terrassement" : "Aushub der Terrasse"),
    photo("slabs", "nachher", isFrench ? "Calcaire" : "Kalkstein im Splittbett"),
  ];
  return [
    { name: isFrench ? "Jardin Baum" : "Garten Baum", work, place: city, when: "Mai 2026", photos },
    {
      name: isFrench ? "Cour de la résidence du Parc" : "Innenhof Sonnenhof",
      work,
      place: city,
      when: "März 2026",
      photos: photos.slice(0, 2),
    },
    {
      name: isFrench ? "Jardin de devant, rue du Moulin" : "Vorgarten am Mühlenweg",
      work: isFrench ? "Nouvelle plantation." : "Neu bepflanzt.",
      place: isFrench ? "Sélestat" : "Kirchheim",
      when: "Februar 2026",
      photos: photos.slice(2),
    },
  ];
}

export function sampleSheet({ lang }: SampleFirm): SheetSpec {
  const isFrench = lang === "fr";
  // Labels and headings are German in both languages; only the remarks under `own` switch. Each
  // row needs its cells in the order of `cols`. The second block has no rows and brings a text for
  // that case, the third has a text instead of a table.
  return {
    title: "Bestellschein für Arbeitskleidung und Schutzausrüstung",
    sub: "Bestellschein AK-2026-014",
    label: "Bestellschein AK-2026-014",
    info: [
      ["Mitarbeiter", { own: "Luan Berisha" }, true],
      ["Datum", "16.04.2026"],
      ["Bemerkungen", { own: isFrench ? "Retrait vendredi" : "Abholung am Freitag" }],
    ],
    blocks: [
      {
        title: "Bestellte Artikel",
        cols: [
          { label: "Pos.", w: 0.5 },
          { label: "Bezeichnung", w: 4 },
          { label: "Kleider- oder Schuhgröße", w: 2 },
          { label: "Menge", w: 1, a: "r" },
        ],
        rows: [
          [1, "Arbeitshosen", "52", 2],
          [2, "Sicherheitsschuhe", "44", 1],
        ],
      },
      {
        title: "Ausgabe verfolgen",
        cols: [{ label: "Datum" }, { label: "Ausgegebene Menge", a: "r" }],
        rows: [],
        empty: "Noch keine Ausgabe erfasst.",
      },
      {
        title: "Bemerkungen",
        text: {
          own: isFrench
            ? "Les chaussures usées sont à rendre lors du retrait."
            : "Abgetragene Schuhe werden bei der Abholung zurückgegeben.",
        },
      },
    ],
    sign: ["Datum, Unterschrift Sekretariat", "Datum, Unterschrift Empfänger/in"],
  };
}
