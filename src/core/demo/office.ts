// What the office of the demo firm looks after: supplier bills, vehicles, work clothing and the address book.

import { addDays } from "../base/dates.ts";
import { toCents } from "../base/money.ts";
import * as region from "../base/region.ts";
import { type Bill, list as billsOf, blank, type CATS, fromNet } from "../bills/bill.ts";
import { addPayment, setBook } from "../bills/change.ts";
import { type ContactCat, list as contactsOf, blank as newContact } from "../contacts/contact.ts";
import { type Departure, newBooking } from "../fleet/booking.ts";
import { newDamage } from "../fleet/damage.ts";
import { type DeadlineKind, newDeadline } from "../fleet/deadline.ts";
import { addExpense, newExpense } from "../fleet/expense.ts";
import { G, type GearRequest, issue, log, newRequest, nextNo } from "../fleet/gear.ts";
import { depart } from "../fleet/handover.ts";
import { newVehicle, readMeter, type Vehicle } from "../fleet/vehicle.ts";
import { ago, ahead, at, type Book, price, say, type Word } from "./book.ts";
import type { Sites } from "./sites.ts";
import type { World } from "./world.ts";

type Supplier = keyof World["suppliers"];

// ---- Supplier bills ----

interface Received {
  from: Supplier;
  /**
   * Absent while the number has yet to come; receiveBills then stores an empty string.
   */
  number?: string;
  days: number;
  /** Days from its date until it is due. */
  term?: number;
  cat: (typeof CATS)[number];
  subject: Word;
  /** In Germany, in currency units. */
  net: number;
  /** Days ago, and how much of the sum. */
  paid?: readonly [days: number, part: number];
  /**
   * When absent, receiveBills skips setBook and leaves the times in the history as they are.
   */
  state?: "pruefen" | "verbuchen" | "verbucht";
  notes?: Word;
}

const BILLS: readonly Received[] = [
  {
    from: "landlord",
    number: "2-114",
    days: 61,
    term: 10,
    cat: "Miete",
    subject: "Miete Werkstatt und Lager",
    net: 1450,
    paid: [55, 1],
    state: "verbucht",
  },
  {
    from: "advisor",
    number: "H-7731",
    days: 53,
    term: 14,
    cat: "Treuhand & Beratung",
    subject: "Buchhaltung und Löhne",
    net: 486,
    paid: [41, 1],
    state: "verbucht",
  },
  {
    from: "fuel",
    number: "90-33871",
    days: 45,
    term: 14,
    cat: "Fahrzeug",
    subject: "Tankkarten, vier Fahrzeuge",
    net: 612.4,
    paid: [33, 1],
    state: "verbucht",
  },
  {
    from: "insurer",
    number: "BH-204518",
    days: 40,
    term: 30,
    cat: "Versicherung",
    subject: "Betriebshaftpflicht, Halbjahresbeitrag",
    net: 680,
    paid: [12, 1],
    state: "verbucht",
  },
  {
    from: "landlord",
    number: "2-131",
    days: 31,
    term: 10,
    cat: "Miete",
    subject: "Miete Werkstatt und Lager",
    net: 1450,
    paid: [25, 1],
    state: "verbucht",
  },
  {
    from: "phone",
    number: "M-5520917",
    days: 25,
    term: 20,
    cat: "Telefon & Internet",
    subject: "Mobilfunk, sechs Karten",
    net: 239,
    paid: [6, 0.5],
    state: "verbuchen",
  },
  {
    from: "fuel",
    number: "90-34602",
    days: 15,
    term: 14,
    cat: "Fahrzeug",
    subject: "Tankkarten, vier Fahrzeuge",
    net: 574.1,
    paid: [3, 1],
    state: "verbuchen",
  },
  {
    from: "tools",
    number: "41187",
    days: 8,
    term: 30,
    cat: "Ausrüstung & Werkzeug",
    subject: "Akkuschrauber-Sets und Bits",
    net: 1299,
    state: "pruefen",
  },
  {
    from: "garage",
    number: "W-2208",
    days: 5,
    term: 14,
    cat: "Fahrzeug",
    subject: "Bremsen hinten, Pritschenwagen",
    net: 418.6,
    state: "pruefen",
  },
  {
    from: "software",
    days: 1,
    cat: "Software",
    subject: "Planwerk, Jahreslizenz",
    net: 52.8,
    notes: "Rechnungsnummer folgt per E-Mail",
  },
];

export function receiveBills(book: Book): void {
  const { data } = book;
  // Bills are pushed into this list and never written back, so it has to be the very array that
  // data holds.
  const bills = billsOf(data);
  for (const { from, number = "", days, term, cat, subject, net, paid, state, notes } of BILLS) {
    const bill = received(book, from, days, { number, cat, subject: say(book, subject), net });
    // Without a term, due stays as blank set it. The phone bill, 25 days old with a term of 20,
    // fell due about 5 days ago with only half of it paid.
    if (term) bill.due = addDays(bill.date, term);
    if (notes) bill.notes = say(book, notes);
    if (paid) {
      const [paidAgo, part] = paid;
      // part is a share of the gross sum, not of the net: 1 settles the bill, 0.5 leaves half of
      // it open.
      addPayment(bill, { date: ago(book, paidAgo), amount: bill.gross * part });
    }
    if (state) {
      // Older bills were all booked 10 days ago, younger ones on their own date: 53 becomes 10,
      // while 8 stays 8.
      const day = ago(book, Math.min(days, 10));
      setBook(bill, state, book.owner, day);
      // Caps each entry at 16:00 of the booking day, so that none carries the moment at which the
      // demo is built. The created entry, at 10:15 of the bill's date, is earlier and keeps its
      // time.
      for (const event of bill.history) event.at = Math.min(event.at, at(day, "16:00"));
    }
    bills.push(bill);
  }
  // Has to run before the credit note is pushed, which has the same category. In BILLS only one
  // row has it.
  const tools = bills.find(({ cat }) => cat === "Ausrüstung & Werkzeug");
  // The returned set is one sixth of the tools bill: 1299 / 6 = 216.5.
  const credit = received(book, "tools", 3, {
    number: "G-1093",
    cat: "Ausrüstung & Werkzeug",
    subject: say(book, "Rücksendung, ein Set"),
    net: 216.5,
  });
  // The amount stays positive; kind marks it as a credit, and ref ties it to the tools bill or is
  // empty if that was not found.
  bills.push({ ...credit, kind: "gutschrift", ref: tools?.id ?? "" });
}

interface Particulars extends Pick<Bill, "number" | "cat" | "subject"> {
  net: number;
}

/**
 * net is taken out of the rest, so the German amount in currency units is not spread into the
 * bill; the sums come from fromNet, after price and toCents.
 */
function received(book: Book, from: Supplier, days: number, { net, ...told }: Particulars): Bill {
  // Currency and tax rate come from the region module and not from book, so the region must
  // already be that of the demo's country.
  const { currency, defVat: rate } = region.get();
  const date = ago(book, days);
  const createdAt = at(date, "10:15");
  // Later spreads win over the blank bill. A bill arrives one day after its date, and one of
  // yesterday arrives today, which also keeps a date of today from arriving in the future.
  return {
    ...blank({ cur: currency, rate, by: book.owner, today: date }),
    ...told,
    supplier: book.world.suppliers[from].name,
    received: days > 1 ? ago(book, days - 1) : book.today,
    ...fromNet(toCents(price(book, net)), rate),
    history: [{ at: createdAt, by: book.owner, ev: "created", info: "" }],
    createdAt,
    updatedAt: createdAt,
  };
}

// ---- Vehicles ----

type Frist = readonly [kind: DeadlineKind, days: number, resp?: "garage"];

/**
 * name, deadlines and equipment are left out of Vehicle because they have another form here:
 * untranslated words and day counts, which parkVehicles converts.
 */
interface Car extends Partial<Omit<Vehicle, "name" | "deadlines" | "equipment">> {
  name: Word;
  /** In years. */
  age: number;
  /**
   * 0 stands for a vehicle without a meter, here the trailer, and skips the reading.
   */
  km: number;
  deadlines: readonly Frist[];
  equipment: readonly Word[];
  /** Litres at each filling. */
  fuelled?: number;
}

/**
 * The order matters: the position chooses the plate, the internal number, the responsible employee
 * and the day of first registration, and parkVehicles takes the first three as van, truck and
 * trailer.
 */
const CARS: readonly Car[] = [
  {
    name: "Transporter",
    age: 4,
    kind: "fahrzeug",
    brand: "Mercedes-Benz",
    model: "Sprinter 315",
    km: 89_240,
    seats: 3,
    fuel: { type: "diesel", tank: 71, adblue: "ja" },
    weight: { empty: 2180, total: 3500, payload: 1320, braked: 2000 },
    deadlines: [
      ["pruefung", 7, "garage"],
      ["versicherung", 58],
      ["wartung", 92],
    ],
    equipment: ["Verbandskasten", "Feuerlöscher", "Spanngurte", "Leiter"],
    fuelled: 62,
  },
  {
    name: "Pritschenwagen",
    age: 7,
    kind: "fahrzeug",
    brand: "Ford",
    model: "Transit Doppelkabine",
    km: 134_870,
    seats: 6,
    fuel: { type: "diesel", tank: 80, adblue: "ja" },
    weight: { empty: 2260, total: 3500, payload: 1240, braked: 2800 },
    deadlines: [
      ["wartung", 19, "garage"],
      ["reifen", 34],
      ["versicherung", 58],
    ],
    equipment: ["Verbandskasten", "Spanngurte", "Warnleuchte"],
    fuelled: 68,
  },
  {
    name: "Anhänger",
    age: 6,
    kind: "anhaenger",
    brand: "Humbaur",
    model: "HA 132513",
    km: 0,
    weight: { empty: 270, total: 1300, payload: 1030 },
    deadlines: [["pruefung", 131]],
    equipment: ["Plane", "Stützrad"],
  },
  {
    name: "Bürowagen",
    age: 1,
    kind: "fahrzeug",
    brand: "Renault",
    model: "Kangoo E-Tech",
    km: 21_460,
    seats: 5,
    fuel: { type: "elektro", tank: 45, plug: "Typ 2 / CCS" },
    deadlines: [
      ["pruefung", 204],
      ["leasing", 240],
    ],
    equipment: ["Verbandskasten", "Ladekabel"],
  },
];

export function parkVehicles(book: Book, sites: Sites): void {
  const { data, world, today, owner } = book;
  const year = today.slice(0, 4);
  const garage = world.suppliers.garage;
  data.vehicles = CARS.map(({ name, age, km, deadlines, equipment, fuelled, ...car }, i) => {
    // The computed fields come last and override the defaults. For position 0 and an age of 4,
    // firstReg in 2025 is 2021-03-10; the pattern yields valid dates up to position 6. A deadline
    // less than 10 days away becomes an appointment at 08:00, set one day before it: the van's
    // pruefung at 7 is booked with ahead for 6. Later ones stay open, without a time.
    const vehicle: Vehicle = {
      ...newVehicle(),
      ...car,
      name: say(book, name),
      plate: world.plates[i] ?? "",
      internalNo: `F${i + 1}`,
      respId: data.employees[[0, 1, 1, 6][i] ?? 0]?.id ?? "",
      home: say(book, "Hof"),
      firstReg: `${Number(year) - age}-0${i + 3}-1${i}`,
      equipment: equipment.map((thing) => say(book, thing)),
      vignette: { has: "ja", year, type: "e" },
      deadlines: deadlines.map(([kind, days, resp]) => ({
        ...newDeadline(),
        kind,
        date: days < 10 ? ahead(book, days - 1) : addDays(today, days),
        status: days < 10 ? "geplant" : "offen",
        time: days < 10 ? "08:00" : "",
        resp: resp ? garage.name : "",
      })),
    };
    // Counts down from the oldest filling to the latest, so dates and meter readings rise. Cars
    // without fuelled, the trailer and the electric one, get none.
    for (let n = 4; fuelled && n > 0; n--) {
      // Varies the litres without chance, so each build gives the same: 62 becomes 60, 56, 61 and
      // 57. It only subtracts, so fuelled below the tank size is enough to keep a filling within
      // the tank.
      const qty = fuelled - ((n * 5) % 9);
      // Gives 43, 30, 17 and 4 days ago.
      const date = ago(book, n * 13 - 9);
      addExpense(vehicle, {
        ...newExpense(owner),
        date,
        qty,
        amount: Math.round(price(book, qty * 1.62) * 100) / 100,
        meter: km - n * 640,
        empId: vehicle.respId ?? "",
        state: n > 2 ? "uebermittelt" : "offen",
      });
      // Must directly follow addExpense, because happened dates whichever entry is last in the
      // history.
      happened(vehicle, at(date, "06:40"));
    }
    // Comes after the fillings, whose readings are lower: the van's last one is 89,240 − 640 =
    // 88,600.
    if (km) readMeter(vehicle, km, ago(book, 1));
    return vehicle;
  });

  const [van, truck, trailer] = data.vehicles;
  // CARS supplies all three; the check narrows the types, since the compiler sees an array of
  // unknown length.
  if (!van || !truck || !trailer) return;
  // The 4 and the 10 in the next call match the days on which buero and badC begin in jobs.ts.
  lend(book, van, "buero", sites, 4, 8);
  lend(book, truck, "badC", sites, 10, 4);
  const reserved = {
    ...newBooking("reservierung"),
    from: ahead(book, 7),
    to: ahead(book, 8),
    siteId: sites.get("haeuser")?.id ?? "",
  };
  trailer.bookings.push(reserved);
  truck.damages.push({
    ...newDamage(owner),
    date: ago(book, 9),
    place: say(book, "Hof"),
    text: say(book, "Rücklicht links gesprungen"),
    status: "reparatur",
    repair: garage.name,
  });
}

/** When the last event of its history took place. */
function happened({ history }: Vehicle, moment: number): void {
  // A new entry bears the time of the build. This sets it back to its moment in the demo, and the
  // sort then moves it to its place, so the next new entry is again the last.
  const event = history.at(-1);
  if (event) event.at = moment;
  history.sort((a, b) => a.at - b.at);
}

function lend(
  book: Book,
  vehicle: Vehicle,
  key: Parameters<Sites["get"]>[0],
  sites: Sites,
  since: number,
  until: number,
): void {
  const { data, owner, today } = book;
  const site = sites.get(key);
  const from = ago(book, since);
  const booking = {
    ...newBooking("zuteilung"),
    from,
    to: addDays(today, until),
    siteId: site?.id ?? "",
    empId: vehicle.respId ?? "",
  };
  // The same object goes to depart below, so whatever that changes in the booking shows in the
  // vehicle's list as well.
  vehicle.bookings.push(booking);
  // Kept because the departure carries an older reading, 30 km less for each day: 89,240 − 4 × 30
  // = 89,120 for the van. This is a reference and no copy, so putting it back relies on depart
  // assigning a new meter.
  const { meter } = vehicle;
  const out: Departure = {
    date: from,
    meter: Number(meter.value) - since * 30,
    fuel: "3/4",
    condition: "",
    material: [...vehicle.equipment],
    note: "",
  };
  depart(data, vehicle, booking, out, owner);
  // Ten minutes after the time of a filling, so the van, fuelled and lent on the same day, has the
  // two in that order.
  happened(vehicle, at(from, "06:50"));
  // What it shows by now.
  vehicle.meter = meter;
}

// ---- Clothing ----

type Wanted = readonly [item: string, qty: number, size: string];

/**
 * Items are found by name in the gear list. The rows run from the oldest to the latest, so numbers
 * are drawn in the order of the dates. An issued request must be at least 7 days old, because it
 * is handed out 7 days after its date.
 */
const REQUESTS: readonly (readonly [
  employee: number,
  days: number,
  status: GearRequest["status"],
  wanted: readonly Wanted[],
  issued?: boolean,
])[] = [
  [
    5,
    65,
    "bestellt",
    [
      ["Sicherheitsschuhe", 1, "43"],
      ["Arbeitshosen", 2, "M"],
      ["T-Shirts", 5, "M"],
    ],
    true,
  ],
  [
    0,
    30,
    "bestellt",
    [
      ["Arbeitshosen", 1, "L"],
      ["Jacke", 1, "L"],
    ],
    true,
  ],
  [2, 11, "bestellt", [["Sicherheitsschuhe", 1, "44"]]],
  [
    4,
    6,
    "genehmigt",
    [
      ["Arbeitsjacken", 1, "S"],
      ["T-Shirts", 3, "S"],
    ],
  ],
  [
    1,
    1,
    "gesendet",
    [
      ["Handschuhe", 2, "Standard"],
      ["Schutzhelm", 1, "Standard"],
    ],
  ],
];

export function clothe(book: Book): void {
  const { data, owner } = book;
  const gear = G(data);
  for (const [i, days, status, wanted, isIssued] of REQUESTS) {
    const date = ago(book, days);
    // The order follows two days after the request: 65 becomes 63. Anything beyond "gesendet" has
    // been approved by the owner.
    const request: GearRequest = {
      ...newRequest(data.employees[i]?.id),
      date,
      no: nextNo(data, date),
      status,
      lines: wanted.flatMap(([name, qty, size]) => {
        // An item that the list does not have is dropped: flatMap turns the empty array into no
        // line at all.
        const item = gear.items.find((item) => item.name === name);
        return item ? { itemId: item.id, name, qty, size, issued: [] } : [];
      }),
      ...(status === "bestellt" && { orderDate: ago(book, days - 2) }),
      ...(status !== "gesendet" && { approvedBy: owner }),
    };
    log(request, owner, status);
    // Stands before issue, so that only the entries made so far move to the day of the request and
    // not what issue may add for its own day.
    for (const event of request.history) event.at = at(date, "11:00");
    if (isIssued) {
      // Hands out the full quantity of each line. The keys are item ids, so an item listed twice
      // in one request would count only with its last quantity.
      const all = Object.fromEntries(request.lines.map(({ itemId, qty }) => [itemId, qty]));
      issue(request, all, ago(book, days - 7));
    }
    // Pushed inside the loop, so that nextNo, which receives data, finds this request when it
    // numbers the next one.
    gear.requests.push(request);
  }
}

// ---- Address book ----

const CONTACTS: readonly (readonly [who: Supplier, cat: ContactCat, role: Word])[] = [
  ["insurer", "versicherung", "Gewerbekunden"],
  ["garage", "garage", "Werkstatt"],
  ["material", "lieferant", "Bestellungen"],
  ["tools", "lieferant", "Verkauf"],
  ["advisor", "treuhand", "Buchhaltung"],
  ["bank", "bank", "Firmenkunden"],
  ["landlord", "sonstiges", "Vermieter"],
];

export function noteContacts(book: Book): void {
  const { data, world } = book;
  // parkVehicles must have run, or the list is empty and the garage is tied to no vehicle. The
  // other contacts get an empty list in any case.
  const vehicles = (data.vehicles ?? []).map(({ id }) => id);
  for (const [who, cat, role] of CONTACTS) {
    // The names shift: the supplier's name becomes the company, and its contact person becomes the
    // name of the entry.
    const { name: company, contact: name, phone, email } = world.suppliers[who];
    contactsOf(data).push({
      ...newContact({ cat, vehicles: cat === "garage" ? vehicles : [] }),
      company,
      name,
      role: say(book, role),
      phone,
      email,
    });
  }
}
