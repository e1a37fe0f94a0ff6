import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { addDays, fmtDate, type ISODate, parseISO } from "../../core/base/dates.ts";
import { addTexts, getLang, type Lang, setLang, translate } from "../../core/base/i18n.ts";
import { type Cents, cents, fmtMoney, fmtNum, toCents } from "../../core/base/money.ts";
import { compare } from "../../core/base/text.ts";
import { payState } from "../../core/bills/state.ts";
import type { FirmData } from "../../core/data/firm.ts";
import type { Role } from "../../core/data/meta.ts";
import { collect } from "../../core/deadlines/deadline.ts";
import { build } from "../../core/demo/index.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { totalsOf } from "../../core/documents/totals.ts";
import { current } from "../../core/fleet/booking.ts";
import type { Vehicle } from "../../core/fleet/vehicle.ts";
import { monthlySums } from "../../core/overview/chart.ts";
import { crew } from "../../core/overview/crew.ts";
import { topCustomers } from "../../core/overview/customers.ts";
import { figures } from "../../core/overview/figures.ts";
import { followUps } from "../../core/overview/followUps.ts";
import { type Survey, type Surveyed, sumOf, survey } from "../../core/overview/survey.ts";
import { custName } from "../../core/sales/customer.ts";
import { eventsOn } from "../../core/sites/event.ts";
import { readyToBill } from "../../core/sites/report.ts";
import { result } from "../../core/sites/result.ts";
import type { Site } from "../../core/sites/site.ts";
import { type Stamp, tappedAt } from "../../core/staff/attendance/stamp.ts";
import { ofDay } from "../../core/staff/attendance/stamps.ts";
import { hm } from "../../core/staff/attendance/times.ts";
import { type Employee, empName } from "../../core/staff/employee.ts";
import { calc } from "../../core/staff/estimate.ts";
import { officeName } from "../../core/staff/offices.ts";
import { sumMonth } from "../../core/staff/payroll.ts";
import { withColon } from "../base/i18n.ts";
import { S } from "../base/state.ts";
import texts from "../texts/index.ts";
import { ask } from "./ask.ts";
import { HELP } from "./help.ts";

const go = vi.hoisted(() => vi.fn());
vi.mock("../frame/router.tsx", () => ({ go }));
vi.mock("../fleet/deadlines/gather.ts", () => ({ collect: () => allDeadlines() }));

const TODAY = "2026-10-13";
const TOMORROW = addDays(TODAY, 1);

/** What the offices of the social insurances wait for. */
const tasksOf = ({ insurances = [] }: FirmData) =>
  insurances.flatMap((office) =>
    (office.tasks ?? []).map((task) => ({
      ...{ ...task, placeName: officeName(office), ref: { ins: office.id } },
    })),
  );
const allDeadlines = () =>
  collect(S.data as FirmData, {
    today: TODAY,
    canView: () => true,
    approves: true,
    matters: () => tasksOf(S.data as FirmData),
  });

beforeEach(() => {
  vi.useFakeTimers({ toFake: ["Date"], now: parseISO(TODAY).setHours(8, 40) });
  for (const area of texts) addTexts(area);
  go.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  Object.assign(S, { data: null, user: null });
});

function open(lang: Lang, role: Role = "admin"): FirmData {
  const { data } = build(lang === "fr" ? { land: "FR", lang } : { land: "DE", lang: "de" });
  // Somebody forgot yesterday's hours.
  delete data.time["2026-10"]?.[data.employees[4]?.id ?? ""]?.[12];
  Object.assign(S, { data, user: { id: "u", name: "Test", role } });
  setLang(lang);
  return data;
}

// ---- What people ask, and what the lists say to it ----

interface Firm {
  data: FirmData;
  now: Survey;
}

interface Case {
  /** All that must stand in the answer: figures, names, the address of a link. */
  tells(firm: Firm): readonly (string | number | undefined)[];
  de: readonly string[];
  sq: readonly string[];
  fr: readonly string[];
}

const money = fmtMoney;
const ofCustomer = (list: readonly Surveyed[], { data }: Firm, place: number) =>
  list.filter(({ doc }) => doc.customerId === data.customers[place]?.id);
const yearOf = ({ now }: Firm, year: number) =>
  money(cents(monthlySums(now, year).reduce((sum, month) => sum + month, 0)));
const linkTo = ({ data }: Firm, site: number) => `#/baustellen/${data.sites[site]?.id}`;
const costing = ({ data }: Firm, site: number) => result(data.sites[site] as Site, data);
const nameOf = ({ data }: Firm, employee: number) => empName(data.employees[employee]);
const september = ({ data }: Firm, employee: number) => {
  const person = data.employees[employee] as Employee;
  return sumMonth(person, data.time["2026-09"]?.[person.id], "2026-09");
};
const staffAt = ({ data }: Firm, day: ISODate, site: number) =>
  (crew(data, day)?.places ?? [])
    .filter((place) => place.site === data.sites[site])
    .flatMap(({ employees }) => employees.map(empName));
const holidays = ({ data }: Firm, employee: number) => {
  const person = data.employees[employee] as Employee;
  const months = Object.entries(data.time).filter(([month]) => month.startsWith("2026"));
  return months.reduce((sum, [month, rows]) => sum + sumMonth(person, rows[person.id], month).U, 0);
};
const paidIn = ({ bills = [] }: FirmData, month: string, kind = "") => {
  const own = bills.filter(({ cat }) => cat.includes(kind)).flatMap(({ payments }) => payments);
  const paid = own.filter(({ date }) => date.startsWith(month));
  return `${money(cents(paid.reduce((sum, { amount }) => sum + amount, 0)))}`;
};
const service = ({ data }: Firm, name: string) => data.catalog.find((item) => item.name === name);

const isSent = ({ type, status }: Doc) => type === "angebot" && status !== "entwurf";
const sentTo = ({ docs, customers }: FirmData, place: number) =>
  docs.filter((doc) => isSent(doc) && doc.customerId === customers[place]?.id);

/** From when to when somebody worked on a day of October. */
const timesOn = ({ employees, time }: FirmData, employee: number, day: number) => {
  const cell = time["2026-10"]?.[employees[employee]?.id ?? ""]?.[day];
  const [entry] = Array.isArray(cell) ? cell : [];
  return `${entry?.from}–${entry?.to}`;
};

/** The first sentence tells how many there are, so that others would show. */
const dues = (kind: string, of = "") => {
  const due = allDeadlines().filter(
    ({ title, sub }) => title.includes(translate(kind)) && sub.includes(of),
  );
  return [`"say":"${due.length} `, ...due.map(({ href }) => href)];
};

/** Places in the lists of the demo firm. */
const [STEINBRENNER, WOHNHOEFE, FALLER, BRANDNER, KIEFER, AERZTEHAUS, SCHOOLS] = [
  0, 1, 3, 4, 5, 6, 7,
] as const;
const [LUAN, ARBEN, MAREK, NADINE, TOBIAS] = [0, 2, 3, 4, 5] as const;
const [GYM, ATTIC, BATHS, OFFICE, FLAT, STAIRS] = [0, 4, 10, 11, 12, 13] as const;

const UNKNOWN =
  "Dazu habe ich keine Antwort in Ihren Daten. Ich kenne: Rechnungen, Angebote, Umsatz, Baustellen, Stunden, Urlaub, Fristen, Termine, Kunden und den Leistungskatalog.";
const REFUSED =
  "Ich helfe nur bei der Arbeit Ihrer Firma: Angebote, Rechnungen, Baustellen, Material, Mitarbeiter und Pelmor.";

const CASES: readonly Case[] = [
  // Invoices
  {
    tells: ({ now }) => [now.open.length, money(sumOf(now.open, "open")), "#/rechnungen"],
    de: [
      "Welche Rechnungen sind offen?",
      "wer hat noch nicht bezahlt",
      "wieviel kohle kommt noch rein",
      "Wer schuldet uns noch Geld?",
      "Was ist offen?",
      "was ist noch offen",
      "Debitoren",
      "wer zahlt nicht",
      "wer muss zahlen",
      "offene Beträge",
    ],
    sq: [
      "Cilat fatura janë të papaguara?",
      "kush ska pagu ende",
      "sa pare na vijne ende",
      "Sa para kemi me marrë ende?",
      "Kush na ka borxh?",
      "Çfarë është e hapur?",
      "cilat fatura sjon pagu hala",
    ],
    fr: [
      "Quelles factures sont ouvertes ?",
      "qui n'a pas encore payé",
      "liste des impayés",
      "Qui nous doit de l'argent ?",
      "Qu'est-ce qui est ouvert ?",
    ],
  },
  {
    // What is late may come at any time.
    tells: ({ now }) => {
      const due = now.open.filter(({ doc }) => doc.dueDate && doc.dueDate >= "2026-10");
      return [`${due.length} `, money(sumOf(due, "open")), translate("diesen Monat")];
    },
    de: ["Wie viel Geld bekommen wir diesen Monat noch?"],
    sq: ["Sa para vijnë edhe këtë muaj?"],
    fr: ["Combien d'argent va encore rentrer ce mois ?"],
  },
  {
    // Of those that are open, one falls due from Monday to Sunday.
    tells: ({ now }) => {
      const due = now.open.filter(
        ({ doc }) => doc.dueDate && doc.dueDate >= "2026-10-12" && doc.dueDate <= "2026-10-18",
      );
      return [`${due.length} `, money(sumOf(due, "open")), translate("diese Woche")];
    },
    de: ["Welche Rechnungen sind diese Woche fällig?"],
    sq: ["Cilat fatura skadojnë këtë javë?"],
    fr: ["Quelles factures arrivent à échéance cette semaine ?"],
  },
  {
    tells: ({ now }) => {
      const due = now.open.filter(
        ({ doc }) => doc.dueDate && doc.dueDate >= "2026-10-19" && doc.dueDate <= "2026-10-25",
      );
      return [`${due.length} `, money(sumOf(due, "open")), translate("nächste Woche")];
    },
    de: ["Rechnungen nächste Woche"],
    sq: ["faturat e javes tjeter"],
    fr: ["quelles factures échoient la semaine prochaine"],
  },
  {
    tells: ({ now }) => [
      money(
        cents(
          monthlySums(now, 2026)
            .slice(0, 3)
            .reduce((sum, month) => sum + month, 0),
        ),
      ),
    ],
    de: ["Umsatz im ersten Quartal"],
    sq: ["Qarkullimi i tremujorit të parë"],
    fr: ["Chiffre d'affaires du premier trimestre"],
  },
  {
    tells: (firm) => [
      custName(firm.data.customers[STEINBRENNER]),
      money(sumOf(ofCustomer(firm.now.open, firm, STEINBRENNER), "open")),
    ],
    de: ["hat steinbrenner bezahlt?", "Wann muss Steinbrenner zahlen?"],
    sq: ["A ka pagu Steinbrenner?", "kur duhet me pagu Steinbrenner"],
    fr: ["Est-ce que Steinmetz a payé ?", "quand Steinmetz doit-il payer"],
  },
  {
    tells: (firm) => [money(sumOf(ofCustomer(firm.now.open, firm, WOHNHOEFE), "open"))],
    de: ["Wohnhöfe Lahr offene Posten"],
    sq: ["sa borxh ka Wohnhöfe Lahr"],
    fr: ["combien doit Foyers du Ried"],
  },
  {
    tells: ({ now }) => [now.overdue.length, money(sumOf(now.overdue, "open")), "#/rechnungen"],
    de: [
      "was ist überfälig",
      "Wer zahlt immer zu spät?",
      "Ich brauche bitte eine Übersicht, welche Kunden ihre Rechnungen trotz Mahnung immer noch nicht bezahlt haben",
      "Welche Kunden haben noch nicht bezahlt und sind schon über der Frist?",
      "Wer hat die Zahlungsfrist überschritten?",
    ],
    sq: [
      "faturat me vonese",
      "kush po vonohet me pagese",
      "sa fatura jane vonu",
      "cilat fatura kane kalu afatin",
      "cilet kliente s'kan pagu edhe jon me vonese",
    ],
    fr: [
      "factures en retard",
      "relances à faire",
      "à qui envoyer un rappel ?",
      "Quels clients n'ont pas payé et ont dépassé l'échéance ?",
      "Bonjour, peux-tu me dire quels clients n'ont toujours pas réglé leurs factures malgré le rappel ?",
    ],
  },
  {
    tells: ({ now }) => [money(monthlySums(now, 2026)[8])],
    de: ["Umsatz letzten Monat", "Was haben wir im September verkauft?", "Rechnungen september"],
    sq: [
      "Qarkullimi muajin e kaluar",
      "qarkullimi i muajit te kalum",
      "Sa ishte xhiro në shtator?",
      "sa fatura kemi bo ne shtator",
    ],
    fr: [
      "Chiffre d'affaires du mois dernier",
      "On a vendu pour combien en septembre ?",
      "factures de septembre",
    ],
  },
  {
    tells: ({ now }) => [money(figures(now).revenue), "2026"],
    de: ["Wie viel haben wir dieses Jahr umgesetzt?"],
    sq: ["sa kemi shit kete vit"],
    fr: ["combien on a facturé cette année ?"],
  },
  {
    tells: (firm) => [yearOf(firm, 2025)],
    de: ["umsaz 2025", "Umsatz im Jahr 2025"],
    sq: ["qarkullimi 2025", "sa ka qene qarkullimi vitin e kaluar"],
    fr: ["ca 2025", "chiffre d'affaires de l'année passée"],
  },
  {
    tells: (firm) => [
      money(
        sumOf(
          ofCustomer(firm.now.revenue, firm, AERZTEHAUS).filter(({ doc }) => doc.date >= "2026"),
          "net",
        ),
      ),
    ],
    de: [
      "Wie viel Umsatz haben wir dieses Jahr mit dem Ärztehaus gemacht?",
      "wie viel haben wir 2026 mit dem Ärztehaus gemacht",
    ],
    sq: ["sa qarkullim kemi ba me Ärztehaus kete vit"],
    fr: ["chiffre d'affaire avec la maison médicale cette année"],
  },
  {
    tells: ({ now }) => [money(figures(now).paidThisMonth)],
    de: [
      "Was ist diesen Monat an Geld reingekommen?",
      "Zahlungseingänge im Oktober",
      "was kam diesen monat rein",
      "überweisungen diesen monat",
    ],
    sq: ["Çfarë pagesash kanë ardhur këtë muaj?", "Pagesat në tetor"],
    fr: [
      "paiements reçus en octobre",
      "Qu'est-ce qui est rentré comme argent ce mois ?",
      "qu'est-ce qui est rentré ce mois",
    ],
  },
  {
    tells: ({ data, now }) =>
      topCustomers(data, now).flatMap(({ customer, sum }) => [
        money(sum),
        `#/kunden/${customer.id}`,
      ]),
    de: [
      "Wer sind unsere besten Kunden?",
      "Welcher Kunde hat am meisten Umsatz gebracht?",
      "grösster kunde dieses jahr",
    ],
    sq: [
      "Cilët janë klientët më të mirë?",
      "cili klient ka sjell me se shumti",
      "klienti ma i madh kete vit",
    ],
    fr: [
      "Qui sont nos meilleurs clients ?",
      "quel client rapporte le plus",
      "plus gros client cette année",
    ],
  },

  {
    tells: (firm) =>
      ofCustomer(firm.now.revenue, firm, SCHOOLS)
        .flatMap(({ doc }) => doc.payments)
        .filter(({ date }) => date >= "2026")
        .map(({ amount }) => money(amount)),
    de: ["Wann hat Roth zuletzt bezahlt?"],
    sq: ["kur ka pagu Roth"],
    fr: ["quand est-ce que Roth a payé la dernière fois ?", "combien Roth nous a payé cette année"],
  },
  {
    tells: () =>
      allDeadlines()
        .filter(({ area, date }) => area === "eingang" && date <= addDays(TODAY, 365))
        .map(({ href }) => href),
    de: [
      "Welche Lieferantenrechnungen muss ich noch bezahlen?",
      "Offene Rechnungen von Lieferanten",
      "Kreditoren",
      "wie viel muss ich noch zahlen",
      "Welche Lieferanten sind noch nicht bezahlt?",
      "wem schulden wir noch Geld",
      "wen müssen wir noch bezahlen",
      "Was muss noch bezahlt werden?",
    ],
    sq: [
      "cilat fatura te furnitoreve duhet me i pagu",
      "Cilat fatura duhet t'i paguaj?",
      "kujt i kemi borxh",
    ],
    fr: ["factures fournisseurs ouvertes", "que doit-on payer", "qui doit-on payer"],
  },

  {
    // Of all suppliers only this one.
    tells: ({ data }) => {
      const bill = data.bills?.find(({ supplier, number }) => /Schnurr/.test(supplier) && number);
      return ['"say":"1 ', money(bill?.gross), `#/eingang/${bill?.id}`];
    },
    de: ["Was schulden wir dem Autohaus Schnurr?", "Wie hoch ist die Rechnung von Schnurr?"],
    sq: ["Sa i kemi borxh Autohaus Schnurr?"],
    fr: ["Combien doit-on au Garage Schnurr ?"],
  },

  {
    // What is for the telephone, and whether all is paid of it.
    tells: ({ data }) => {
      const bill = data.bills?.find(({ cat }) => cat === "Telefon & Internet");
      return ['"say":"1 ', bill?.supplier, `#/eingang/${bill?.id}`];
    },
    de: ["Ist die Telefonrechnung schon überwiesen?"],
    sq: ["A është pagu fatura e telefonit?"],
    fr: ["La facture de téléphone est payée ?"],
  },
  {
    // Nothing is owed for it, but it was paid.
    tells: ({ data }) =>
      data.bills
        ?.filter(({ cat }) => cat === "Miete")
        .map(({ gross }) => `${money(gross)}","sub":"${translate("Miete")}`) ?? [],
    de: ["Haben wir die Miete bezahlt?", "Was kostet uns die Miete?"],
    sq: ["A e kemi pagu qiranë?"],
    fr: ["On a payé le loyer ?"],
  },

  {
    tells: ({ data }) => {
      const late = data.bills?.filter((bill) => payState(data, bill, TODAY) === "ueberfaellig");
      return [`"say":"${late?.length} `, ...(late ?? []).map(({ id }) => `#/eingang/${id}`)];
    },
    de: ["Welche Eingangsrechnungen sind überfällig?"],
    sq: ["Cilat fatura të furnitorëve janë me vonesë?"],
    fr: ["Quelles factures fournisseurs sont en retard ?"],
  },
  {
    tells: ({ data }) =>
      data.bills
        ?.filter(({ book }) => book.st === "pruefen" || book.st === "verbuchen")
        .map(({ id }) => `#/eingang/${id}`) ?? [],
    de: ["Gibt es noch Rechnungen, die ich prüfen muss?"],
    sq: ["Cilat fatura duhet me i kontrollu?"],
    fr: ["Il y a des factures à vérifier ?"],
  },
  {
    // What the firm has paid, not its customers
    tells: ({ data }) => [paidIn(data, "2026-09")],
    de: ["Was haben wir im September bezahlt?", "Ausgaben im September"],
    sq: ["Sa kemi shpenzu në shtator?"],
    fr: ["Qu'est-ce qu'on a payé en septembre ?", "Combien on a dépensé en septembre ?"],
  },
  {
    tells: ({ data }) => [paidIn(data, "2026-09", "Fahrzeug")],
    de: ["Was haben wir im September fürs Tanken bezahlt?"],
    sq: ["Sa kemi pagu për naftë në shtator?"],
    fr: ["Combien nous a coûté le carburant en septembre ?"],
  },

  {
    tells: ({ now }) => {
      const own = now.revenue.filter(({ doc }) => doc.date.startsWith("2026-09"));
      const charged = own.reduce((sum, { sums }) => sum + sums.gross - sums.net, 0);
      return [money(cents(charged)), translate("Sep")];
    },
    de: [
      "Umsatzsteuer September",
      "Ich brauche für den Steuerberater alle Rechnungen vom letzten Monat, wie viel Mehrwertsteuer ist da drin?",
      "Wie viel MwSt ist auf den Rechnungen vom September?",
    ],
    sq: ["sa tvsh kemi muajin e kaluar", "sa TVSH në faturat e shtatorit"],
    fr: ["TVA de septembre", "combien de TVA sur les factures de septembre"],
  },
  {
    tells: ({ now }) => [8, 7].map((month) => money(monthlySums(now, 2026)[month])),
    de: [
      "Umsatz letzter Monat im Vergleich zum Monat davor",
      "Haben wir im September mehr Umsatz gemacht als im August?",
      "Vergleich Umsatz September und August",
    ],
    sq: ["A kemi pas ma shumë qarkullim në shtator se në gusht?"],
    fr: [
      "CA de septembre par rapport à août",
      "On a fait plus de chiffre en septembre qu'en août ?",
    ],
  },
  {
    tells: ({ now }) => [2026, 2025].map((year) => money(monthlySums(now, year)[8])),
    de: ["Umsatz September verglichen mit dem Vorjahr"],
    sq: ["qarkullimi i muajit të kaluar krahasu me vjet"],
    fr: ["CA de septembre par rapport à l'an dernier"],
  },

  {
    // What he credited is taken off.
    tells: ({ data }) => {
      const own = data.bills?.filter(({ cat }) => cat === "Ausrüstung & Werkzeug") ?? [];
      const billed = own.reduce(
        (sum, { kind, gross }) => sum + (kind === "gutschrift" ? -gross : gross),
        0,
      );
      return [`"t":"${own[0]?.supplier}","v":"${money(cents(billed))}`];
    },
    de: ["Welcher Lieferant kostet uns am meisten?"],
    sq: ["cili furnitor na kushton ma shumti"],
    fr: ["quel fournisseur nous coûte le plus"],
  },
  {
    // Both what was paid and what is still open of it
    tells: ({ data }) => {
      const bill = data.bills?.find(({ cat }) => cat === "Telefon & Internet");
      const paid = cents(bill?.payments.reduce((sum, { amount }) => sum + amount, 0) ?? 0);
      return [money(paid), money(cents((bill?.gross ?? 0) - paid)), `#/eingang/${bill?.id}`];
    },
    de: ["Wie viel haben wir dieses Jahr an Rheinfunk bezahlt?"],
    sq: ["sa kemi pagu Rheinfunk sivjet"],
    fr: ["combien on a payé à Télérhin cette année ?"],
  },

  {
    // What was sent, not what is late.
    tells: ({ now }) => {
      const sent = now.revenue.flatMap(({ doc }) =>
        doc.reminders.map(({ date }) => ({ doc, date })),
      );
      return [
        translate("Mahnungen und Zahlungserinnerungen: {n}", { n: sent.length }),
        ...sent.flatMap(({ doc, date }) => [`#/dokument/${doc.id}`, fmtDate(date)]),
      ];
    },
    de: [
      "Wie viele Mahnungen haben wir verschickt?",
      "Wen haben wir gemahnt?",
      "Wem haben wir eine Zahlungserinnerung geschickt?",
    ],
    sq: ["sa kujtesa kemi dergu", "kujt i kemi dergu vertejtje"],
    fr: [
      "combien de relances on a envoyé",
      "à qui on a envoyé une relance ?",
      "quelles factures ont été relancées",
      "quels clients a-t-on relancés ?",
    ],
  },
  {
    tells: ({ now }) => {
      const [first, ...others] = now.overdue.filter(({ doc }) => doc.reminders.length === 0);
      return [others.length || '"say":"1 ', first?.doc.number];
    },
    de: ["Wem haben wir noch keine Mahnung geschickt?"],
    sq: [],
    fr: ["quelles factures en retard n'ont pas encore été relancées ?"],
  },
  {
    // The one that is due for longest stands first.
    tells: ({ now }) => {
      const [first] = now.overdue.toSorted((a, b) =>
        (a.doc.dueDate ?? "") < (b.doc.dueDate ?? "") ? -1 : 1,
      );
      return [`"rows":[{"t":"${first?.doc.number}`];
    },
    de: ["Welche Rechnung ist am längsten überfällig?"],
    sq: ["cila fature eshte ma e vonuara", "cila fature ka ma se shumti vonese"],
    fr: [
      "facture la plus en retard",
      "quel client a le plus de retard ?",
      "la plus vieille facture impayée",
    ],
  },
  {
    tells: (firm) => {
      const own = ofCustomer(firm.now.revenue, firm, FALLER).filter(
        ({ doc }) => doc.date >= "2026",
      );
      const gross = own.reduce((sum, { sums }) => sum + sums.gross, 0);
      return [
        own.length,
        money(sumOf(own, "net")),
        translate("{s} brutto", { s: money(cents(gross)) }),
      ];
    },
    de: ["Umsatz mit Faller 2026 brutto"],
    sq: ["qarkullimi me Faller 2026 bruto"],
    fr: [
      "combien j'ai facturé TTC à Faller cette année",
      "Bonjour, pourriez-vous me dire combien de factures nous avons envoyées à Cabinet Faller depuis le début de l'année et pour quel montant total TTC, merci",
    ],
  },
  {
    tells: ({ now }) => {
      const own = now.revenue.filter(({ doc }) => doc.partial);
      return [`"say":"${own.length} `, ...own.map(({ doc }) => `#/dokument/${doc.id}`)];
    },
    de: ["Welche Abschlagsrechnungen haben wir geschrieben?"],
    sq: ["faturat e paradhenies"],
    fr: ["quelles factures d'acompte on a faites", "facture d'acompte"],
  },
  {
    tells: ({ now }) => {
      const own = now.revenue.filter(({ doc }) => /-0[789]-/.test(doc.date) && doc.date > "2026");
      const charged = own.reduce((sum, { sums }) => sum + sums.vat, 0);
      return [
        money(cents(charged)),
        translate("Die Steuer in den Rechnungen Ihrer Lieferanten ist nicht abgezogen."),
      ];
    },
    de: ["Wie viel Umsatzsteuer müssen wir für das letzte Quartal zahlen?"],
    sq: ["sa TVSH duhet me pagu per tremujorin e kaluar"],
    fr: ["TVA à payer pour le trimestre dernier"],
  },

  // Offers
  {
    tells: ({ data }) =>
      followUps(data, TODAY).flatMap(({ doc, days }) => [days, `#/dokument/${doc.id}`]),
    de: [
      "Angebote ohne Antwort",
      "Auf welche Angebote hat keiner reagiert?",
      "Bei welchen Angeboten sollte ich mal nachfassen?",
    ],
    sq: ["Oferta pa përgjigje", "Kujt duhet t'ia kujtoj ofertën?"],
    fr: ["Offres sans réponse", "Quels devis dois-je relancer ?"],
  },
  {
    tells: ({ now }) => [now.openOffers.length, money(sumOf(now.openOffers, "net")), "#/angebote"],
    de: ["Welche Angebote sind noch nicht entschieden?", "Welche Angebote laufen bald ab?"],
    sq: ["ofertat e hapura"],
    fr: ["devis en cours", "combien de devis en attente"],
  },
  {
    tells: ({ now }) => [
      figures({ ...now, offers: now.offers.filter(({ date }) => date >= "2026") }).accepted,
    ],
    de: [
      "Wie viel Prozent unserer Angebote werden angenommen?",
      "Welche Angebote haben wir verloren?",
    ],
    sq: ["Sa përqind e ofertave pranohen?", "Cilat oferta i kemi humb?"],
    fr: ["Quel pourcentage de nos devis est accepté ?", "Quels devis avons-nous perdus ?"],
  },

  {
    tells: ({ data }) => {
      const written = data.docs.filter(
        ({ type, date }) => type === "angebot" && date.startsWith("2026-09"),
      );
      const net = written.reduce((sum, doc) => sum + totalsOf(doc).net, 0);
      return [written.length, money(cents(net)), `#/dokument/${written[0]?.id}`];
    },
    de: ["Wie viele Angebote haben wir im September geschrieben?"],
    sq: ["sa oferta kemi bo ne shtator"],
    fr: ["combien de devis avons-nous faits en septembre"],
  },
  {
    // Whatever became of them
    tells: ({ data }) => {
      const sent = sentTo(data, WOHNHOEFE);
      const net = sent.reduce((sum, doc) => sum + totalsOf(doc).net, 0);
      return [`: ${sent.length} `, money(cents(net)), ...sent.map(({ id }) => `#/dokument/${id}`)];
    },
    de: ["Welche Angebote haben wir Wohnhöfe geschickt?"],
    sq: ["Cilat oferta ia kemi dërguar Wohnhöfe?"],
    fr: ["Quels devis avons-nous envoyés à Foyers du Ried ?"],
  },
  {
    // Another one is a draft.
    tells: ({ data }) => {
      const [sent, ...others] = sentTo(data, KIEFER);
      return [`: ${1 + others.length} `, money(totalsOf(sent as Doc).net), "#/angebote"];
    },
    de: ["Was haben wir Herrn Kiefer angeboten?"],
    sq: ["çka i kemi ofru Kieferit", "cilën ofertë ia kemi bo Kieferit"],
    fr: ["Quel devis avons-nous envoyé à M. Kieffer ?", "Quel devis a-t-on fait pour Kieffer ?"],
  },
  {
    // The largest comes first.
    tells: ({ data }) => {
      const sums = data.docs.flatMap((doc) => (isSent(doc) ? totalsOf(doc).net : []));
      return [`"v":"${translate("{s} netto", { s: money(Math.max(...sums) as Cents) })}`];
    },
    de: ["Welches Angebot war das höchste?"],
    sq: ["cila ofertë ka qenë ma e madhja"],
    fr: ["quel est notre plus gros devis ?"],
  },
  {
    tells: ({ data, now }) =>
      now.openOffers
        .filter(({ doc }) => doc.customerId === data.customers[AERZTEHAUS]?.id)
        .flatMap(({ doc }) => [`#/dokument/${doc.id}`, translate("Offen")]),
    de: ["Hat das Ärztehaus das Angebot angenommen?"],
    sq: ["a eshte pranu oferta e Ärztehaus"],
    fr: ["le devis de la maison médicale est accepté ?"],
  },

  {
    // How many, and for how much: not all of them are shown.
    tells: ({ data }) => {
      const accepted = data.docs.filter(
        ({ type, status, date }) =>
          type === "angebot" && status === "angenommen" && date.startsWith("2026"),
      );
      const net = accepted.reduce((sum, doc) => sum + totalsOf(doc).net, 0);
      return [`: ${accepted.length} `, money(cents(net))];
    },
    de: ["Summe der angenommenen Angebote dieses Jahr"],
    sq: ["shuma e ofertave të pranuara këtë vit"],
    fr: ["montant total des devis acceptés cette année", "total des devis signés en 2026"],
  },
  {
    // Another one was refused.
    tells: ({ data }) => {
      const accepted = data.docs.filter(
        ({ type, status, customerId }) =>
          type === "angebot" &&
          status === "angenommen" &&
          customerId === data.customers[STEINBRENNER]?.id,
      );
      const net = accepted.reduce((sum, doc) => sum + totalsOf(doc).net, 0);
      return [`: ${accepted.length} `, money(cents(net))];
    },
    de: ["Welche Angebote hat Steinbrenner angenommen?"],
    sq: ["ofertat e pranuara të Steinbrenner"],
    fr: ["montant des devis acceptés pour Steinmetz"],
  },
  {
    tells: ({ now }) => {
      const open = now.openOffers.filter(({ doc }) => doc.date.startsWith("2026-10"));
      return [`"say":"${open.length} `, ...open.map(({ doc }) => `#/dokument/${doc.id}`)];
    },
    de: ["Welche Angebote von diesem Monat sind noch nicht angenommen?"],
    sq: ["cilat oferta të këtij muaji nuk janë pranuar ende"],
    fr: [
      "quels devis envoyés ce mois-ci ne sont pas encore acceptés ?",
      "quels devis on a envoyé ce mois ci et qui n'ont pas encore été acceptés ?",
    ],
  },

  // People
  {
    tells: (firm) => [
      ...staffAt(firm, TODAY, BATHS),
      ...staffAt(firm, TODAY, OFFICE),
      linkTo(firm, OFFICE),
    ],
    de: [
      "Wer arbeitet heute wo?",
      "Wo sind meine Leute?",
      "Guten Morgen, wer ist auf welcher Baustelle?",
      "wer kommt heute",
      "sind alle da",
    ],
    sq: ["Kush punon sot ku?", "ku jan punetoret sot"],
    fr: [
      "Qui travaille où aujourd'hui ?",
      "où sont mes gars",
      "qui vient aujourd'hui",
      "Qui est au bureau aujourd'hui ?",
    ],
  },
  {
    tells: (firm) => [...staffAt(firm, TOMORROW, OFFICE), linkTo(firm, OFFICE)],
    de: ["wer ist morgen auf der baustelle büroetage"],
    sq: ["kush eshte neser ne kantierin Büroetage"],
    fr: ["qui est demain sur le chantier des bureaux"],
  },
  {
    tells: (firm) => [nameOf(firm, MAREK), linkTo(firm, BATHS)],
    de: ["Wo arbeitet Marek am Donnerstag?", "Ist Marek am Freitag verplant?"],
    sq: ["Ku punon Mareku të enjten?"],
    fr: ["Où travaille João jeudi ?", "Est-ce que João est occupé vendredi ?"],
  },
  {
    tells: (firm) => [...staffAt(firm, addDays(TODAY, -1), BATHS), linkTo(firm, BATHS)],
    de: ["Wer war am Montag auf der Baustelle Haus C?"],
    sq: ["kush ishte te henen ne kantierin Haus C"],
    fr: ["qui était lundi sur le chantier bâtiment C"],
  },
  {
    tells: (firm) => [...staffAt(firm, TODAY, BATHS), linkTo(firm, BATHS)],
    de: ["Auf welcher Baustelle ist Luan?", "Mit wem arbeitet Luan heute?", "was macht luan heute"],
    sq: ["ne cilin kantier eshte Luani"],
    fr: ["sur quel chantier est Luan", "qui est sur le bâtiment C"],
  },
  {
    // Not only on its Monday
    tells: (firm) => {
      const days = [19, 20, 21, 22, 23].map((day): ISODate => `2026-10-${day}`);
      return [linkTo(firm, BATHS), ...days.flatMap((day) => staffAt(firm, day, BATHS))];
    },
    de: ["Wer ist nächste Woche auf Haus C?"],
    sq: ["kush punon javen tjeter te Haus C"],
    fr: ["qui est au bâtiment C la semaine prochaine"],
  },
  {
    tells: (firm) => [nameOf(firm, TOBIAS), "13.10.2026 – 16.10.2026"],
    de: ["Hat Tobias diese Woche frei?"],
    sq: ["a eshte Tobias i lire kete jave"],
    fr: ["Hugo est libre cette semaine ?"],
  },
  {
    // Others were on holiday.
    tells: (firm) => [`"rows":[{"t":"${nameOf(firm, MAREK)}"`, '28.09.2026"}]'],
    de: ["Wer war im September krank?", "krank September"],
    sq: ["kush ishte semure ne shtator"],
    fr: ["qui était malade en septembre"],
  },
  {
    tells: (firm) => [...staffAt(firm, TOMORROW, FLAT), linkTo(firm, FLAT)],
    de: ["wer schafft morgen in der gaswerkstrasse", "wer ist morgen in Offenburg"],
    sq: ["kush eshte neser te Gaswerkstraße"],
    fr: ["qui est demain rue de l'Usine à Gaz", "qui est à Colmar demain"],
  },
  {
    tells: ({ data }) => (crew(data, TODAY)?.absent ?? []).map(({ employee }) => empName(employee)),
    de: [
      "Wer fehlt heute?",
      "Ist Tobias da?",
      "Wie lange ist Tobias noch weg?",
      "Wann kommt Tobias wieder?",
      "Wer hat heute Urlaub?",
    ],
    sq: ["kush e ka pushim sot", "kur kthehet Tobias", "Kush mungon sot?"],
    fr: ["qui est absent aujourd'hui", "quand revient Hugo ?", "Qui est en congé ?"],
  },
  {
    tells: () => ["13.10.2026 – 16.10.2026"],
    de: ["urlaub tobias"],
    sq: ["pushimi i Tobias"],
    fr: ["vacances hugo"],
  },
  {
    // He worked in between.
    tells: () => ["21.09.2026 – 25.09.2026", "13.10.2026 – 16.10.2026"],
    de: ["Urlaub 2026 Tobias"],
    sq: ["pushimet e Tobias 2026"],
    fr: ["vacances de Hugo 2026"],
  },
  {
    tells: (firm) => [nameOf(firm, TOBIAS), holidays(firm, TOBIAS), 28 - holidays(firm, TOBIAS)],
    de: [
      "Wie viel Resturlaub hat Tobias Link?",
      "urlaub tobias noch übrig",
      "ferienguthaben tobias",
      "ferienstand tobias",
    ],
    sq: ["Sa ditë pushimi i kanë mbetur Tobias Link?", "a ka Tobias ende pushim"],
    fr: ["Combien de jours de congé reste-t-il à Hugo Klein ?", "hugo a encore des vacances ?"],
  },
  {
    tells: ({ data }) => (crew(data, TODAY)?.missing ?? []).map(empName),
    de: [
      "Wer hat seine Stunden noch nicht eingetragen?",
      "Welche Arbeiter haben gestern keine Stunden eingetragen?",
      "welcher mitarbeiter hat vergessen seine stunden einzutragen",
      "fehlende stunden",
      "Haben alle ihre Stunden drin?",
      "Wer hat gestern nichts eingetragen?",
      "Wer muss seine Stunden noch eintragen?",
    ],
    sq: [
      "Kush nuk i ka shënuar orët?",
      "oret qe mungojne",
      "a i kan shenu krejt oret",
      "cilët punonjës nuk i kanë plotësu orët dje",
    ],
    fr: [
      "Qui n'a pas saisi ses heures ?",
      "heures manquantes",
      "Qui n'a rien saisi hier ?",
      "quels salariés n'ont pas rempli leurs heures hier",
      "quels collaborateurs n'ont pas rempli leurs heures",
      "tout le monde a saisi ses heures ?",
    ],
  },
  {
    tells: (firm) => [nameOf(firm, LUAN), fmtNum(september(firm, LUAN).worked, 1)],
    de: [
      "Stunden Berisha September",
      "Kannst du mir sagen, wie viele Stunden Luan letzten Monat gearbeitet hat?",
    ],
    sq: ["Orët e Luanit muajin e kaluar", "sa ore ka punu Luani ne shtator"],
    fr: ["Combien d'heures Luan a fait le mois dernier ?", "heures de Berisha septembre"],
  },
  {
    tells: (firm) => {
      const entries = costing(firm, BATHS).entries.filter(
        ({ emp }) => emp === firm.data.employees[LUAN]?.id,
      );
      const minutes = entries.reduce((sum, { min }) => sum + min, 0);
      return [nameOf(firm, LUAN), `${fmtNum(minutes / 60, 1)} h`, linkTo(firm, BATHS)];
    },
    de: ["Wie viele Stunden hat Luan auf Haus C gearbeitet?", "Wer war im Oktober auf Haus C?"],
    sq: ["sa ore ka punu Luani te Haus C"],
    fr: ["combien d'heures a fait Luan au bâtiment C"],
  },
  {
    tells: ({ data }) => [money(toCents(data.employees[LUAN]?.hourlyRate))],
    de: [
      "Was verdient Luan?",
      "Wie viel verdient Luan pro Stunde?",
      "Wo ändere ich den Lohn von Luan?",
    ],
    sq: ["sa e ka rrogen Luani", "sa e ka pagen per ore Luani"],
    fr: ["combien gagne Luan", "où changer le salaire de Luan"],
  },
  {
    tells: ({ data }) => {
      const luan = data.employees[LUAN] as Employee;
      return [
        money(calc(luan, "2026-09", data.time["2026-09"]?.[luan.id], data.settings.payroll).gross),
      ];
    },
    de: ["Was hat Luan im September verdient?"],
    sq: ["sa e ka pas rrogen Luani ne shtator"],
    fr: ["salaire de Luan en septembre"],
  },
  {
    tells: (firm) =>
      [LUAN, MAREK, NADINE].map((at) => `${fmtNum(september(firm, at).worked, 1)} h`),
    de: [
      "stunden september",
      "Wie viele Stunden haben alle im September gearbeitet?",
      "Wer hat im September am meisten gearbeitet?",
    ],
    sq: [
      "oret shtator",
      "oret e te gjithve ne shtator",
      "kush ka punu ma se shumti ne shtator",
      "kush ka punu ma se shumti muajin e kalum",
    ],
    fr: ["heures septembre", "qui a travaillé le plus en septembre"],
  },

  {
    tells: (firm) => {
      const own = (site: Site) =>
        result(site, firm.data).entries.filter(
          ({ emp, iso }) => emp === firm.data.employees[LUAN]?.id && iso.startsWith("2026-09"),
        );
      const sites = firm.data.sites.filter((site) => own(site).length > 0);
      return [
        fmtNum(september(firm, LUAN).worked, 1),
        ...sites.map(({ id }) => `#/baustellen/${id}`),
      ];
    },
    de: [
      "Auf welchen Baustellen hat Luan letzten Monat gearbeitet?",
      "Wie viele Stunden hat Luan letzten Monat gearbeitet und auf welchen Baustellen?",
    ],
    sq: ["në cilat kantiere ka punu Luani muajin e kaluar"],
    fr: [
      "sur quels chantiers Luan a travaillé le mois dernier",
      "Luan a travaillé combien d'heures en tout le mois dernier et sur quels chantiers ?",
    ],
  },
  {
    tells: (firm) => ["19.10.2026", nameOf(firm, MAREK), nameOf(firm, TOBIAS)],
    de: ["Welche Mitarbeiter sind am Montag frei?"],
    sq: ["kush është i lirë të hënën"],
    fr: ["quels ouvriers sont libres lundi", "kels ouvrier son libre lundi"],
  },

  {
    tells: ({ data }) => {
      const sizes = data.employees[NADINE]?.sizes;
      return [`"v":"${sizes?.clothes}"`, `"v":"${sizes?.shoes}"`];
    },
    de: ["Welche Schuhgröße hat Nadine?"],
    sq: ["qfar numri te kepuceve ka Nadine"],
    fr: ["taille de pantalon de Élodie"],
  },
  {
    // Others wait for gloves.
    tells: (firm) => [
      `"rows":[{"t":"${nameOf(firm, ARBEN)}"`,
      '02.10.2026","href":"#/ausruestung"}]',
    ],
    de: ["Wer hat noch keine neuen Schuhe bekommen?"],
    sq: ["kush pret ende këpucë të reja"],
    fr: ["qui n'a pas encore reçu ses chaussures de sécurité ?"],
  },

  {
    // Neither who is there nor where the one is who needs help.
    tells: ({ data }) => {
      const day = "2026-10-16";
      const taken = eventsOn(data.events, day).flatMap(({ empIds }) => empIds);
      const free = data.employees.filter(
        ({ id }) => !data.plan?.[day]?.[id] && !taken.includes(id),
      );
      return [`${translate("Ohne Einsatz")}","v":"${free.map(empName).join(", ")}"`];
    },
    de: ["Wer ist am Freitag frei für Haus C?", "Wer kann am Freitag für Luan einspringen?"],
    sq: ["kush osht i lir te premten per Haus C", "kush mundet me ndihmu te Haus C te premten"],
    fr: [
      "qui est libre vendredi pour aider sur le bâtiment C ?",
      "qui peut aider Luan vendredi ?",
      "qui est disponible pour les combles vendredi",
    ],
  },
  {
    tells: ({ data }) => [data.employees[LUAN]?.email],
    de: ["E-Mail von Luan"],
    sq: ["emaili i Luanit"],
    fr: ["adresse mail de Luan Berisha"],
  },
  {
    tells: ({ data }) =>
      data.employees.flatMap((person) =>
        person.licence?.cats.includes("BE") ? `"t":"${empName(person)}","v":"B, BE"` : [],
      ),
    de: ["Hat jemand einen Anhängerführerschein?"],
    sq: ["kush e ka patenten per rimorkio"],
    fr: ["qui a le permis remorque"],
  },
  {
    tells: () => [translate("Kein Führerschein {c} eingetragen.", { c: "C" })],
    de: ["Wer hat einen LKW-Führerschein?"],
    sq: ["kush ka patent per kamion"],
    fr: ["qui peut conduire un poids lourd"],
  },
  {
    // Nobody is said to have worked for nothing.
    tells: () => [translate("Keine Stunden eingetragen: {p}.", { p: `${translate("Jun")} 2026` })],
    de: ["Stunden im Juni", "Überstunden im Juni", "Stunden von Luan im Juni"],
    sq: ["oret ne qershor"],
    fr: ["heures en juin", "heures sup de l'équipe en juin"],
  },
  {
    tells: ({ data }) =>
      data.subs.flatMap(({ name, phone, trade }) => (trade === "elektro" ? [name, phone] : [])),
    de: ["Nummer vom Elektriker", "Telefon Armbruster"],
    sq: ["numri i elektricistit"],
    fr: ["numéro de l'électricien", "téléphone du sous-traitant électricité"],
  },

  // Sites
  {
    tells: (firm) => [3, ...[BATHS, OFFICE, FLAT].map((at) => linkTo(firm, at))],
    de: ["Welche Baustellen laufen gerade?", "baustelen in arbeit"],
    sq: ["Cilat kantiere janë në punë?", "kantieret aktive", "sa punishte aktive i kena"],
    fr: ["Quels chantiers sont en cours ?", "chantiers actifs"],
  },
  {
    tells: (firm) => [
      money(costing(firm, FLAT).result),
      money(costing(firm, FLAT).total),
      linkTo(firm, FLAT),
    ],
    de: [
      "Wie steht die Baustelle Wohnung 7?",
      "was hat uns Wohnung 7 bis jetzt gekostet",
      "Wieviel Budget ist bei Wohnung 7 noch übrig?",
      "Wie läuft die Baustelle Wohnung 7, sind wir im Budget?",
    ],
    sq: [
      "Si po shkon kantieri Wohnung 7?",
      "si po shkon kantieri Wohnung 7, a jemi në buxhet",
      "sa na ka kushtu deri tash Wohnung 7",
      "sa buxhet ka mbet te Wohnung 7",
    ],
    fr: [
      "Où en est le chantier logement 7 ?",
      "Comment va le chantier logement 7, on est dans le budget ?",
      "où en est le logement 7",
      "combien nous a coûté le logement 7",
      "Combien reste-t-il du budget pour le logement 7 ?",
    ],
  },
  {
    tells: (firm) => [money(costing(firm, ATTIC).other.get("material")), linkTo(firm, ATTIC)],
    de: ["Materialkosten Dachgeschoss"],
    sq: ["sa kena shpenzu per material te Dachgeschossi"],
    fr: ["combien de matériaux pour les combles"],
  },
  {
    tells: (firm) => [money(costing(firm, BATHS).result), linkTo(firm, BATHS)],
    de: ["Rechnet sich die Baustelle Bäder Haus C?"],
    sq: ["A po na del fitim te kantieri Bäder Haus C?"],
    fr: ["Est-ce que le chantier salles de bains bâtiment C est rentable ?"],
  },
  {
    tells: (firm) => [`${fmtNum(costing(firm, OFFICE).min / 60, 1)} h`, linkTo(firm, OFFICE)],
    de: ["Wie viele Stunden stecken in der Büroetage?", "wie läuft die büroetage"],
    sq: ["sa ore kemi ne kantierin Büroetage"],
    fr: ["combien d'heures sur le chantier des bureaux"],
  },

  {
    // When it has to be done, not what has to be done there
    tells: (firm) => ["17.10.2026", linkTo(firm, FLAT)],
    de: ["Wann muss die Wohnung 7 fertig sein?"],
    sq: ["kur duhet me u kry Wohnung 7"],
    fr: ["Pour quand faut-il finir le logement 7 ?"],
  },
  {
    // None of those in work, one of those that are done
    tells: ({ data }) => {
      const done = data.sites.filter(({ status }) => status === "fertig");
      const bad = done.filter((site) => result(site, data).result < 0);
      const none = translate("Keine Baustelle ist im Minus.");
      const count = bad.length ? `"say":"${bad.length} ` : none;
      return [count, ` ${done.length} `, ...bad.map(({ id }) => `#/baustellen/${id}`)];
    },
    de: ["Welche Baustellen haben Verlust gemacht?", "Wo haben wir Geld verloren?"],
    sq: ["në cilat kantiere kemi humbë"],
    fr: ["Sur quels chantiers a-t-on perdu de l'argent ?"],
  },
  {
    // The first sentence names one: the list has all.
    tells: ({ data }) => {
      const costs = data.sites.map((site) => result(site, data).total);
      return [`${money(cents(Math.max(...costs)))} (${translate("Kosten bisher")})`];
    },
    de: ["Welche Baustelle hat am meisten gekostet?"],
    sq: ["cili kantier na ka kushtu ma shumti"],
    fr: ["quel chantier a coûté le plus cher"],
  },
  {
    tells: ({ data }) => {
      const hours = data.sites.map((site) => result(site, data).min / 60);
      return [`(${fmtNum(Math.max(...hours), 1)} h)`, "#/baustellen/"];
    },
    de: ["Welche Baustelle hat die meisten Stunden?"],
    sq: ["cili kantier ka ma shumti orë"],
    fr: ["quel chantier a le plus d'heures"],
  },
  {
    tells: (firm) => [translate("Keine Baustelle ist im Minus."), linkTo(firm, FLAT)],
    de: ["welche baustele ist über budget", "Ist eine Baustelle über dem Budget?"],
    sq: ["cilat kantiere e kanë kalu buxhetin"],
    fr: ["Quels chantiers dépassent le budget ?"],
  },
  {
    // None is late: all are told with the day on which they should be done.
    tells: (firm) => [
      translate("Keine Baustelle ist später dran als geplant."),
      ...[BATHS, OFFICE, FLAT].map((at) => linkTo(firm, at)),
    ],
    de: ["Welche Baustellen sind im Verzug?"],
    sq: ["cilat kantiere janë me vonesë"],
    fr: ["chantiers en retard", "quel chantier est en retard ?"],
  },
  {
    tells: (firm) => ['"say":"1 ', translate("nächste Woche"), linkTo(firm, BATHS)],
    de: ["Welche Baustellen werden nächste Woche fertig?"],
    sq: ["cilat kantiere përfundojnë javën tjetër"],
    fr: ["quels chantiers se terminent la semaine prochaine ?"],
  },
  {
    // Others of this customer are done.
    tells: (firm) => [fmtDate("2026-12-09"), linkTo(firm, OFFICE)],
    de: ["Wann ist die Baustelle Steinbrenner fertig?"],
    sq: ["kur mbaron kantieri i Steinbrenner"],
    fr: ["quand se termine le chantier Steinmetz ?"],
  },

  {
    tells: () => [translate("Alle abgeschlossenen Baustellen sind abgerechnet.")],
    de: ["Welche fertigen Baustellen sind noch nicht abgerechnet?"],
    sq: ["kantieret e perfunduara te pafaturuara"],
    fr: ["chantiers finis mais pas encore facturés"],
  },
  {
    tells: ({ data }) => data.sites[OFFICE]?.contacts?.map(({ name }) => name) ?? [],
    de: ["Wer ist für die Büroetage verantwortlich?"],
    sq: ["kush eshte pergjegjes per Büroetage"],
    fr: ["qui est responsable du chantier bureaux 3e étage"],
  },
  {
    // Two sites stand there.
    tells: (firm) => [linkTo(firm, 0), linkTo(firm, 2), firm.data.sites[0]?.street],
    de: [],
    sq: [],
    fr: ["c'est quoi l'adresse du chantier de l'école", "et l'adresse de l'école ?"],
  },

  // Dates
  {
    tells: () => [
      allDeadlines().filter(({ date }) => date <= addDays(TODAY, 14)).length,
      "#/fristen",
    ],
    de: ["Welche Fristen laufen bald ab?", "Was läuft bald ab?", "Welche Fristen stehen an?"],
    sq: ["Cilat afate skadojnë së shpejti?", "çka skadon"],
    fr: ["Quelles échéances approchent ?", "qu'est-ce qui expire bientôt"],
  },
  {
    tells: () => [
      allDeadlines().filter(({ area, date }) => area === "fahrzeug" && date <= addDays(TODAY, 365))
        .length,
      "#/fristen",
    ],
    de: ["Welche Fristen haben die Fahrzeuge?"],
    sq: ["afatet e automjeteve"],
    fr: ["échéances des véhicules"],
  },
  {
    tells: () => dues("Fahrzeugprüfung"),
    de: ["wann ist mfk", "Wann müssen die Lastwagen zum TÜV?"],
    sq: ["kur e ka makina kontrollin teknik", "kur e kanë kamionët kontrollin teknik"],
    fr: [
      "quel véhicule doit passer au contrôle technique",
      "prochain controle technique des camions",
    ],
  },
  {
    // Insurances and a lease, and neither tasks nor bills
    tells: () => {
      const ends = allDeadlines().filter(({ title }) =>
        ["Versicherung", "Leasing oder Miete"].some((kind) => title === translate(kind)),
      );
      return [`"say":"${ends.length} `, ...ends.map(({ date }) => fmtDate(date))];
    },
    de: ["Welche Verträge laufen bald aus?"],
    sq: ["cilat kontrata skadojnë së shpejti"],
    fr: ["contrats qui se terminent bientôt"],
  },
  {
    tells: ({ data }) => [
      `${data.vehicles?.length} `,
      ...(data.vehicles ?? []).map(({ id }) => `#/fuhrpark/${id}`),
    ],
    de: ["Wie viele Fahrzeuge haben wir?"],
    sq: ["sa automjete kemi"],
    fr: ["combien de véhicules on a", "liste des véhicules"],
  },
  {
    tells: ({ data }) => {
      const [van] = data.vehicles ?? [];
      const { booking } = current(van as Vehicle, TODAY);
      const driver = data.employees.find(({ id }) => id === booking?.empId);
      return [van?.name, empName(driver), fmtDate(booking?.to), `#/fuhrpark/${van?.id}`];
    },
    de: ["wer hat grad den transporter", "Wo ist der Transporter?"],
    sq: ["ku e kemi transporterin"],
    fr: ["Qui a le fourgon en ce moment ?"],
  },
  {
    tells: ({ data }) => {
      const [, truck] = data.vehicles ?? [];
      return [truck?.plate, fmtNum(Number(truck?.meter.value), 0), truck?.damages[0]?.text];
    },
    de: ["Ist der Pritschenwagen schon repariert?", "Kilometerstand Pritschenwagen"],
    sq: ["Sa kilometra i ka Pritschenwagen?"],
    fr: ["Le camion plateau est réparé ?"],
  },
  {
    tells: ({ data }) => {
      const fuelled = data.vehicles?.[0]?.expenses.filter(
        ({ kind, date }) => kind === "tanken" && date.startsWith("2026-09"),
      );
      return [money(toCents(fuelled?.reduce((sum, { amount }) => sum + amount, 0)))];
    },
    de: ["Was hat der Sprit für den Transporter im September gekostet?"],
    sq: ["Sa naftë ka harxhu Transporteri në shtator?"],
    fr: ["Combien a coûté le carburant du fourgon en septembre ?"],
  },
  {
    // The first sentence names one: the list has all.
    tells: ({ data }) => {
      const [most] = (data.vehicles ?? []).toSorted(
        (a, b) => Number(b.meter.value ?? 0) - Number(a.meter.value ?? 0),
      );
      const km = fmtNum(Number(most?.meter.value), 0);
      return [`${translate("Heute")} · ${withColon(most?.name ?? "")} ${km} km"`];
    },
    de: ["Welches Fahrzeug hat die meisten Kilometer?", "Welches Auto ist am meisten gefahren?"],
    sq: ["cili kerr i ka ma se shumti kilometra"],
    fr: ["Quel véhicule a le plus de kilomètres ?"],
  },
  {
    tells: ({ data }) => dues("Fahrzeugprüfung", data.vehicles?.[0]?.name),
    de: ["Wann muss der Transporter zum TÜV?"],
    sq: ["kur e ka Transporteri kontrollin teknik", "kur e ka kontrollin teknik Sprinteri"],
    fr: ["contrôle technique du fourgon", "expertise du fourgon"],
  },
  {
    tells: ({ data }) => dues("Versicherung", data.vehicles?.[1]?.name),
    de: ["Wann läuft die Versicherung vom Pritschenwagen ab?"],
    sq: ["kur i skadon sigurimi Pritschenwagen"],
    fr: ["l'assurance du camion expire quand ?"],
  },
  {
    tells: ({ data }) => dues("", data.sites[OFFICE]?.name),
    de: ["Was ist an der Büroetage noch zu erledigen?"],
    sq: ["afatet e kantierit Büroetage"],
    fr: ["Qu'est-ce qu'il reste à faire aux bureaux ?"],
  },
  {
    tells: ({ data }) => [eventsOn(data.events, TODAY).length, `#/termine?d=${TODAY}`],
    de: ["Termine heute", "was mache ich heute"],
    sq: ["terminet sot", "cka kam sot"],
    fr: ["rendez-vous aujourd'hui"],
  },
  {
    tells: ({ data }) => [eventsOn(data.events, TOMORROW).length, `#/termine?d=${TOMORROW}`],
    de: [
      "Was steht morgen an?",
      "Termine am 14.10.",
      "Habe ich morgen früh Zeit?",
      "Was habe ich am 14. vor?",
      "Termine am Mitwoch",
    ],
    sq: [
      "cka kemi neser",
      "termine me 14.10.",
      "A kam kohë nesër në mëngjes?",
      "Çka kam më 14 për termine?",
    ],
    fr: [
      "Qu'est-ce qui est prévu demain ?",
      "rdv le 14 octobre",
      "Ai-je du temps demain matin ?",
      "Qu'est-ce qu'on a mercredi 14 ?",
    ],
  },
  {
    tells: ({ data }) =>
      readyToBill(data).flatMap(({ id, number }) => [number, `#/berichte/${id}`]),
    de: [
      "Welche Arbeitsberichte sind noch nicht abgerechnet?",
      "was muss ich noch abrechnen",
      "Welche Rechnungen muss ich noch schreiben?",
    ],
    sq: [
      "Cilat raporte pune s'janë faturuar ende?",
      "cilat punime nuk jane faturu",
      "cka duhet me faturu",
    ],
    fr: [
      "Quels rapports ne sont pas encore facturés ?",
      "factures à faire",
      "Qu'est-ce que je dois facturer ?",
    ],
  },

  {
    tells: ({ data }) =>
      data.reports
        .filter(({ signature }) => !signature)
        .flatMap(({ id, number }) => [number, `#/berichte/${id}`]),
    de: [
      "Welche Arbeitsberichte hat der Kunde noch nicht unterschrieben?",
      "Welche Berichte müssen noch unterschrieben werden?",
    ],
    sq: ["Cilat raporte nuk janë nënshkru?", "a ka raporte për nënshkrim"],
    fr: ["Quels rapports ne sont pas signés ?", "Y a-t-il des rapports à faire signer ?"],
  },

  // Customers, documents, prices
  {
    tells: ({ data }) => {
      const garage = data.contacts?.find(({ cat }) => cat === "garage");
      return [garage?.name, garage?.phone, "#/adressbuch"];
    },
    de: ["Ich brauche die Nummer der Werkstatt"],
    sq: ["me duhet numri i autoservisit"],
    fr: ["Il me faudrait le numéro du garage"],
  },
  {
    tells: (firm) => [firm.data.sites[FLAT]?.access, linkTo(firm, FLAT)],
    de: ["Wo ist der Schlüssel für die Wohnung 7?"],
    sq: ["ku eshte celesi per Wohnung 7"],
    fr: ["Où est la clé du logement 7 ?"],
  },
  {
    tells: ({ data }) => [data.customers[KIEFER]?.mobile, "tel:0"],
    de: ["Telefonnummer Thomas Kiefer", "handynr kiefer"],
    sq: ["numri i telefonit Thomas Kiefer", "telefoni i Kieferit"],
    fr: ["numéro de téléphone de Thomas Kieffer", "portable kieffer"],
  },
  {
    tells: ({ data }) => [data.customers[BRANDNER]?.street, data.customers[BRANDNER]?.email],
    de: ["Welche Adresse hat Familie Brandner?", "Wer ist der Bauherr der Baustelle BS-0009?"],
    sq: ["Adresa e familjes Brandner"],
    fr: ["adresse famille Brandner"],
  },
  {
    tells: (firm) => {
      const tiles = service(firm, "Bodenfliesen verlegen");
      const name = getLang() === "fr" ? tiles?.nameFr : tiles?.name;
      return [name, money(toCents(tiles?.price)), "#/leistungen?q=Bodenfliesen"];
    },
    de: ["Was kostet Fliesen verlegen pro m2?", "Wie teuer sind Bodenfliesen?"],
    sq: [
      "Sa kushtojnë pllakat e dyshemesë?",
      "Sa kushton shtrimi i pllakave për m2?",
      "sa kushton metri katror i pllakave",
    ],
    fr: ["Combien coûte la pose de carrelage au m2 ?"],
  },
  {
    tells: (firm) => [
      money(toCents(service(firm, "Laminat verlegen")?.price)),
      "#/leistungen?q=Laminat",
    ],
    de: ["Was verlangen wir für Laminat?", "preis laminatarbeiten"],
    sq: ["cmimi per laminat", "sa marrim per laminat"],
    fr: ["prix du stratifié", "combien facture-t-on le stratifié"],
  },
  {
    tells: (firm) => [money(toCents(service(firm, "Container 7 m³ Baumischabfall")?.price))],
    de: ["Was kostet der große Container?", "Was kostet der Container 7 m³?"],
    sq: ["Sa kushton kontejneri i madh?"],
    fr: ["Combien coûte la grande benne ?"],
  },
  {
    tells: (firm) => [money(toCents(service(firm, "Meister / Bauleitung")?.price))],
    de: ["Was kostet eine Meisterstunde?", "Was kostet Laminat und was eine Meisterstunde?"],
    sq: ["Sa kushton një orë e mjeshtrit?"],
    fr: ["Combien coûte une heure de contremaître ?"],
  },
  {
    tells: (firm) => [money(toCents(service(firm, "Facharbeiter (Arbeitsstunde)")?.price))],
    de: ["Stundenansatz", "Was kostet eine Regiestunde?"],
    sq: ["sa kushton nje ore", "cmimi i ores"],
    fr: ["prix d'une heure"],
  },

  // The program
  {
    tells: () => [translate("Rechnung stornieren"), "#/rechnungen"],
    de: ["Wie storniere ich eine Rechnung?", "rechnung löschen"],
    sq: ["Si ta anuloj një faturë?", "qysh me e anulu faturen"],
    fr: ["Comment annuler une facture ?", "comment faire un avoir"],
  },
  {
    tells: () => [translate("Neue Rechnung beginnen"), "#/neu/rechnung"],
    de: ["Wie schreibe ich eine neue Rechnung?", "Wie stelle ich eine Rechnung?"],
    sq: ["qysh me bo nje fature te re"],
    fr: ["Comment créer une nouvelle facture ?"],
  },
  {
    tells: () => [`"say":"${translate("Angebot in Rechnung umwandeln")}`, "#/angebote"],
    de: ["Wie mache ich aus einem Angebot eine Rechnung?"],
    sq: [
      "si ta bej nje fature nga oferta",
      "oferten me e kthy ne fature",
      "qysh me bo fature prej ofertes",
    ],
    fr: ["Comment faire une facture à partir d'un devis ?"],
  },
  {
    tells: () => [`"say":"${translate("Anzahlung oder Abschlag abrechnen")}`, "#/angebote"],
    de: ["Wie schreibe ich eine Abschlagsrechnung?", "Wie verlange ich eine Anzahlung?"],
    sq: ["si ta bej nje fature paradhenie"],
    fr: [
      "comment je fais une facture d'acompte ?",
      "Comment créer une facture d'acompte à partir d'un devis ?",
      "comment faire un acompte",
    ],
  },
  {
    tells: () => [`"say":"${translate("Dokumente drucken")}`, "#/rechnungen"],
    de: ["Wie drucke ich eine Rechnung?", "Rechnung drucken"],
    sq: ["si ta shtyp faturen"],
    fr: ["comment imprimer une facture"],
  },
  {
    tells: () => [`"say":"${translate("Rabatt gewähren")}`, "#/angebote"],
    de: ["Wie schreibe ich einen Rabatt in die Rechnung?"],
    sq: ["si te jap zbritje ne fature"],
    fr: ["comment mettre une remise sur la facture"],
  },
  {
    tells: () => [translate("Neues Angebot beginnen"), "#/neu/angebot"],
    de: ["wie mache ich ein angebot"],
    sq: ["si te bej nje oferte"],
    fr: ["comment écrire un devis"],
  },
  {
    tells: () => [translate("Stunden der Mitarbeiter"), "#/mitarbeiter"],
    de: ["Wo sehe ich die Stunden der Mitarbeiter?"],
    sq: ["ku i shoh oret e puntorve", "si me i shenu oret"],
    fr: ["où voir les heures des ouvriers ?"],
  },
  {
    tells: () => [translate("Mitarbeiter anlegen"), "#/mitarbeiter"],
    de: ["Wie lege ich einen neuen Mitarbeiter an?", "Wie füge ich einen Mitarbeiter hinzu?"],
    sq: ["si mundem me shtu nje puntor te ri", "si te shtoj nje punetor te ri"],
    fr: ["comment ajouter un employé"],
  },
  {
    tells: () => [translate("Dokumente per E-Mail senden"), "#/einstellungen/email"],
    de: ["wie schick ich ein angebot per mail", "Wie schicke ich ein Angebot?"],
    sq: ["qysh e dergoj oferten me email"],
    fr: ["comment envoyer un devis par mail"],
  },
  {
    tells: () => [translate("Mahnen"), "#/rechnungen"],
    de: ["Wie schicke ich eine Mahnung?", "Wie sende ich dem Kunden eine Zahlungserinnerung?"],
    sq: ["Si të dërgoj kujtesë?"],
    fr: ["Comment envoyer un rappel ?"],
  },
  {
    tells: () => [translate("Firma & Logo"), "#/einstellungen/firma"],
    de: [
      "Wo stelle ich das Logo ein?",
      "Wie mache ich mein Logo auf die Rechnung?",
      "Wie ändere ich das Logo auf den Rechnungen?",
    ],
    sq: ["ku e ndrroj logon"],
    fr: ["où est-ce que je change le logo sur les devis"],
  },
  {
    tells: () => [translate("Bank & Steuer"), "#/einstellungen/bank"],
    de: ["Wo ändere ich die Bankverbindung?", "wie stelle ich die mehrwertsteuer um"],
    sq: ["ku e ndryshoj llogarinë bankare"],
    fr: ["où changer le RIB ?", "comment changer le taux de TVA"],
  },
  {
    tells: () => [translate("Fahrzeuge & Kosten"), "#/einstellungen/kosten"],
    de: ["Wo ändere ich den Stundensatz?"],
    sq: ["ku e ndryshoj çmimin e orës"],
    fr: ["comment modifier le taux horaire ?"],
  },
  {
    tells: () => [translate("Dokumente & Nummern"), "#/einstellungen/dokumente"],
    de: ["Wo stelle ich die Zahlungsfrist ein?", "Wo lege ich fest, wie lange Angebote gelten?"],
    sq: ["si ta ndryshoj afatin e pagesës"],
    fr: ["où régler le délai de paiement ?"],
  },
  {
    tells: () => [translate("Zeiterfassung"), "#/mitarbeiter"],
    de: ["Wo trage ich die Stunden ein?"],
    sq: ["ku i shënoj orët"],
    fr: ["où je saisis les heures"],
  },
  {
    tells: () => [translate("Eingangsrechnungen"), "#/eingang"],
    de: ["Wo trage ich eine Lieferantenrechnung ein?"],
    sq: ["ku e shënoj faturën e furnitorit"],
    fr: ["comment on saisit une facture fournisseur"],
  },
  {
    tells: () => [translate("Einsatzplan der Woche"), "#/anwesenheit"],
    de: [
      "Wie kann ich einen Mitarbeiter krank melden?",
      "Wo trage ich Urlaub ein?",
      "Wo erfasse ich eine Krankmeldung?",
    ],
    sq: ["ku e shënoj pushimin"],
    fr: ["où saisir un congé"],
  },
  {
    tells: () => [translate("Einsatzplan der Woche"), "#/anwesenheit"],
    de: ["Wie funktioniert der Einsatzplan der Woche?", "Wie trage ich eine Krankmeldung ein?"],
    sq: ["Si funksionon plani i javës?", "si te shtyp orarin e javes", "si ta regjistroj pushimin"],
    fr: [
      "Comment fonctionne le planning de la semaine ?",
      "comment imprimer le planning de la semaine",
      "comment on saisit un arret maladie",
      "comment entrer un congé",
      "comment enregistrer une absence",
    ],
  },
  {
    // When each of them began
    tells: ({ data }) =>
      data.employees.flatMap(({ id }) => {
        const [first] = ofDay(data, TODAY, id);
        return first ? [id, hm(tappedAt(first))] : [];
      }),
    de: [
      "wer ist eingestempelt",
      "Wer hat heute schon gestempelt?",
      "Ist heute jemand zu spät gekommen?",
    ],
    sq: ["kush ka stemplu sot", "a ka ardh kush me vonesë sot"],
    fr: ["qui a pointé ce matin ?", "Qui est arrivé en retard aujourd'hui ?"],
  },
  {
    tells: ({ data }) => [
      ...data.employees.filter(({ id }) => ofDay(data, TODAY, id).length === 0).map(({ id }) => id),
      '"v":"–"',
    ],
    de: ["Wer hat heute noch nicht gestempelt?"],
    sq: ["kush s'ka stemplu sot"],
    fr: ["qui n'a pas encore pointé ?"],
  },
  {
    tells: ({ data }) => [
      hm(tappedAt(ofDay(data, TODAY, data.employees[LUAN]?.id ?? "")[0] as Stamp)),
    ],
    de: ["Hat Luan heute schon angefangen?", "War Luan heute zu spät?"],
    sq: ["a ka fillu Luani sot", "a ka ardh Luani me vonesë sot"],
    fr: ["Luan a déjà commencé aujourd'hui ?", "Luan est arrivé en retard aujourd'hui ?"],
  },
  {
    tells: ({ data }) => [
      ...data.employees
        .filter(({ licence }) => !licence?.cats.includes("E"))
        .map((person) => empName(person)),
      `"say":"${translate("Kein Führerschein {c} eingetragen.", { c: "E" }).slice(0, -1)}`,
    ],
    de: ["Wer hat keinen Anhängerführerschein?"],
    sq: ["kush nuk ka patentë për rimorkio"],
    fr: ["qui n'a pas le permis remorque ?"],
  },
  {
    tells: () => [translate("Benutzer und Rollen"), "#/einstellungen/benutzer"],
    de: ["Wie füge ich einen Benutzer hinzu?"],
    sq: ["Si ta shtoj një përdorues?"],
    fr: ["Comment ajouter un utilisateur ?"],
  },
  {
    tells: () => [translate("Daten sichern"), "#/einstellungen/sicherung"],
    de: ["Wie sichere ich meine Daten?", "Wie mache ich ein Backup?"],
    sq: ["Si t'i ruaj të dhënat?", "si bej backup"],
    fr: ["Comment sauvegarder mes données ?", "comment faire une sauvegarde"],
  },

  // When something began or was done, and who came when
  {
    tells: (firm) => [linkTo(firm, BATHS), fmtDate(firm.data.sites[BATHS]?.start)],
    de: [
      "Wann haben wir mit Haus C angefangen?",
      "Wann war Baubeginn in Haus C?",
      "Seit wann läuft Haus C?",
    ],
    sq: ["kur kemi fillu te Haus C"],
    fr: ["Quand est-ce qu'on a commencé au bâtiment C ?"],
  },
  {
    tells: (firm) => [linkTo(firm, STAIRS), fmtDate(firm.data.sites[STAIRS]?.start)],
    de: ["Wann geht es bei den Treppenhäusern los?", "Wann starten die Treppenhäuser?"],
    sq: ["kur fillon Malerarbeiten Treppenhäuser"],
    fr: ["Quand commencent les cages d'escalier ?"],
  },
  {
    // It has no appointments any more.
    tells: (firm) => [linkTo(firm, GYM), fmtDate(firm.data.sites[GYM]?.end)],
    de: ["Wann haben wir die Turnhalle gemacht?", "Wann waren wir zuletzt in der Turnhalle?"],
    sq: ["kur e kemi bo Turnhalle"],
    fr: ["Quand est-ce qu'on a fait la salle de sport ?"],
  },
  {
    tells: (firm) => [linkTo(firm, ATTIC), fmtDate(firm.data.sites[ATTIC]?.end)],
    de: ["wann is des dachgeschoss bei der frau seger fertig gworden"],
    sq: ["kur u kry Dachgeschoss te Seger"],
    fr: ["Quand est-ce que les combles de Seger ont été terminés ?"],
  },
  {
    // Each of his sites has its days.
    tells: ({ data }) =>
      data.sites
        .filter(({ customerId }) => customerId === data.customers[STEINBRENNER]?.id)
        .map(({ start }) => fmtDate(start)),
    de: ["Wann haben wir bei Steinbrenner angefangen?"],
    sq: ["kur kemi fillu te Steinbrenner"],
    fr: ["Quand avons-nous commencé chez Steinmetz ?"],
  },
  {
    tells: ({ data }) => [fmtDate(data.employees[TOBIAS]?.startDate)],
    de: ["Wie lange ist Tobias schon in der Firma?", "Wie lange haben wir Tobias schon?"],
    sq: ["sa kohe ka Tobiasi qe punon te ne", "kur ka ardh Tobiasi ne firme"],
    fr: ["Depuis combien de temps Hugo est-il dans l'entreprise ?", "Quand Hugo a-t-il commencé ?"],
  },
  {
    tells: (firm) => [`"rows":[{"t":"${nameOf(firm, TOBIAS)}"`],
    de: ["Wer hat zuletzt bei uns angefangen?"],
    sq: ["kush ka fillu i fundit me punu te ne"],
    fr: ["Qui a commencé en dernier chez nous ?"],
  },
  {
    // As they stamped, not as it was planned
    tells: ({ data }) => [timesOn(data, NADINE, 9)],
    de: ["Um wieviel Uhr hat Nadine am Freitag angefangen?"],
    sq: ["ne sa ora ka fillu Nadine te premten"],
    fr: ["À quelle heure Élodie a commencé vendredi ?"],
  },
  {
    tells: ({ data }) => [timesOn(data, MAREK, 12)],
    de: ["Von wann bis wann hat Marek gestern gearbeitet?"],
    sq: ["prej kur deri kur ka punu Mareku dje"],
    fr: ["De quand à quand João a travaillé hier ?"],
  },

  // Of all, or of those above a limit
  {
    tells: (firm) => {
      const all = firm.data.employees.map((_, employee) => september(firm, employee).worked);
      return [`${fmtNum(all.reduce((sum, hours) => sum + hours, 0))} h"`];
    },
    de: ["Wie viele Stunden haben wir im September insgesamt gearbeitet?"],
    sq: ["sa ore kemi punu gjithsej ne shtator"],
    fr: ["Combien d'heures avons-nous faites en septembre au total ?"],
  },
  {
    tells: (firm) => {
      const most = firm.data.employees.filter((_, i) => september(firm, i).worked > 175);
      return [">", "175 h", `${most.map(empName).join(", ")}","rows"`];
    },
    de: ["Wer hat im September mehr als 175 Stunden?"],
    sq: ["kush ka ma shume se 175 ore ne shtator"],
    fr: ["Qui a fait plus de 175 heures en septembre ?"],
  },
  {
    tells: ({ data }) => data.employees.map(empName),
    de: ["Wie viel Urlaub haben alle noch?", "Resturlaub von jedem"],
    sq: ["kujt i ka mbet ma shumë pushim"],
    fr: ["combien de congés il reste à chacun ?"],
  },
  {
    tells: () => ["05.10.2026 – 09.10.2026"],
    de: ["Wer hat letzte Woche keine Stunden eingetragen?"],
    sq: ["kush nuk i ka shënu orët javën e kaluar"],
    fr: ["Qui n'a pas saisi ses heures la semaine dernière ?"],
  },
  {
    // With the day on which it begins
    tells: (firm) => [fmtDate(firm.data.sites[STAIRS]?.start), linkTo(firm, STAIRS)],
    de: ["Welche Baustelle fängt bald an?", "Welche Baustelle fängt als nächstes an und wann?"],
    sq: ["cili kantier fillon së shpejti"],
    fr: ["quel chantier commence bientôt", "Quel chantier commence en premier et quand ?"],
  },
  {
    tells: ({ now }) => {
      const sums = Map.groupBy(
        now.revenue.filter(({ doc }) => doc.date >= "2026"),
        ({ doc }) => doc.customerId,
      );
      const least = [...sums.values()].map((own) => sumOf(own, "net")).sort((a, b) => a - b);
      return [`"v":"${money(least[0])}","href"`];
    },
    de: ["Welcher Kunde hat uns am wenigsten gebracht?"],
    sq: ["cili klient na ka sjell ma s'paku"],
    fr: ["quel client a rapporté le moins"],
  },
  {
    // What came from suppliers, not what was sent
    tells: ({ data }) => {
      const own = data.bills?.filter(({ date }) => date.startsWith("2026-09")) ?? [];
      return [`: ${own.length}"`, ...own.map(({ id }) => `#/eingang/${id}`)];
    },
    de: [
      "Welche Rechnungen haben wir im September bekommen?",
      "Welche Rechnungen sind im September eingegangen?",
    ],
    sq: ["cilat fatura kanë ardhë në shtator"],
    fr: ["quelles factures on a reçues en septembre"],
  },
  {
    tells: ({ now }) => {
      const [one] = now.open.filter(({ doc }) => doc.payments.length > 0);
      return ["1 ", money(one?.sums.open), money(one?.sums.gross)];
    },
    de: ["Welche Rechnung ist zur Hälfte bezahlt?", "Hat jemand schon einen Teil bezahlt?"],
    sq: ["cilat fatura janë pagu gjysmë"],
    fr: ["quelles factures sont à moitié payées"],
  },
  {
    tells: (firm) =>
      ofCustomer(firm.now.revenue, firm, BRANDNER)
        .flatMap(({ doc }) => doc.payments)
        .map(({ amount }) => money(amount)),
    de: ["Wie viel haben wir von Brandner schon bekommen?"],
    sq: ["sa ka dhënë Brandneri deri tash"],
    fr: ["combien on a reçu de Brandner"],
  },
  {
    tells: ({ data }) => [
      ...data.catalog
        .filter(({ unit }) => unit === "Std")
        .slice(0, 1)
        .map(({ price }) => money(toCents(price))),
    ],
    de: ["Was kostet die Stunde Maler?"],
    sq: ["sa e kemi orën e ngjyrosjes"],
    fr: ["à combien on facture l'heure de peintre ?"],
  },
  {
    tells: (firm) => [`${nameOf(firm, MAREK)}"`, firm.data.employees[MAREK]?.city],
    de: ["Wer wohnt in Kehl?"],
    sq: ["kush banon në Kehl"],
    fr: ["qui habite à Sélestat"],
  },
  {
    tells: ({ data }) => [`"say":"${data.customers.length} `],
    de: ["Wie viele Kunden haben wir?"],
    sq: ["Sa klientë kemi?"],
    fr: ["combien de clients avons-nous"],
  },

  // Parts of the revenue
  {
    tells: (firm) => {
      const [all = 0, own = 0] = [
        firm.now.revenue,
        ofCustomer(firm.now.revenue, firm, STEINBRENNER),
      ].map((list) =>
        sumOf(
          list.filter(({ doc }) => doc.date >= "2026"),
          "net",
        ),
      );
      return [`${fmtNum((own / all) * 100, 1)} %`, money(cents(own)), money(cents(all))];
    },
    de: ["Wie viel Prozent vom Umsatz macht Steinbrenner aus?"],
    sq: ["sa përqind e qarkullimit është Steinbrenner"],
    fr: ["Quelle part du chiffre d'affaires fait Steinmetz ?"],
  },
  {
    tells: ({ now }) =>
      monthlySums(now, 2026)
        .slice(0, 9)
        .map((sum) => money(sum)),
    de: ["Umsatz nach Monaten 2026", "Umsatz pro Monat"],
    sq: ["qarkullimi sipas muajve 2026"],
    fr: ["Chiffre d'affaires par mois 2026"],
  },
  {
    tells: ({ now }) => {
      const own = now.revenue.filter(({ doc }) => doc.date >= "2026");
      return [money(cents(sumOf(own, "net") / own.length))];
    },
    de: ["Wie hoch ist die durchschnittliche Rechnung dieses Jahr?"],
    sq: ["sa është fatura mesatare këtë vit"],
    fr: ["Montant moyen des factures cette année"],
  },
  {
    tells: ({ now }) => {
      const own = now.revenue.filter(({ doc }) => doc.date >= "2026-07" && doc.date < "2026-10");
      const gross = own.reduce((sum, { sums }) => sum + sums.gross, 0);
      return [money(sumOf(own, "net")), money(cents(gross))];
    },
    de: ["Summe aller Ausgangsrechnungen vom letzten Quartal, netto und mit Mehrwertsteuer"],
    sq: ["shuma e faturave të tremujorit të kaluar me TVSH"],
    fr: ["Total des factures du trimestre dernier avec la TVA"],
  },

  // What the firm spends
  {
    // Two suppliers are meant: who rents it out, and who repairs cars.
    tells: ({ data }) =>
      data.bills
        ?.filter(({ subject, supplier }) => /Werkstatt|Autohaus/.test(subject + supplier))
        .map(({ id }) => `#/eingang/${id}`) ?? [],
    de: ["Was zahlen wir für die Werkstatt?"],
    sq: [],
    fr: [],
  },
  {
    tells: ({ data }) =>
      data.bills?.filter(({ cat }) => cat === "Miete").map(({ id }) => `#/eingang/${id}`) ?? [],
    de: ["Wann kommt die nächste Miete?"],
    sq: ["kur vjen qiraja e ardhshme"],
    fr: ["Quand vient le prochain loyer ?"],
  },
  {
    tells: ({ data }) => {
      const bill = data.bills?.find(({ cat }) => cat === "Telefon & Internet");
      return [bill?.supplier, `#/eingang/${bill?.id}`];
    },
    de: ["Wie viel geben wir fürs Handy aus?"],
    sq: ["sa shpenzojmë për telefon"],
    fr: ["Combien on dépense pour le téléphone ?"],
  },
  {
    tells: ({ data }) => {
      const [, flatbed] = data.vehicles ?? [];
      const spent = flatbed?.expenses.reduce((sum, { amount }) => sum + toCents(amount), 0);
      return [money(cents(spent ?? 0)), `#/fuhrpark/${flatbed?.id}`];
    },
    de: ["Was hat uns der Pritschenwagen dieses Jahr gekostet?"],
    sq: ["sa na ka kushtu Pritschenwagen"],
    fr: ["Combien nous a coûté le camion-plateau cette année ?"],
  },
  {
    tells: ({ data }) => {
      const [cost] = data.sites[GYM]?.costs.filter(({ kind }) => kind === "entsorgung") ?? [];
      return [cost?.text, money(toCents(cost?.amount ?? 0))];
    },
    de: ["was hat der container bei der turnhalle gekostet"],
    sq: ["sa ka kushtu Container te Turnhalle"],
    fr: ["Combien a coûté la benne à la salle de sport ?"],
  },

  // Who comes from outside
  {
    tells: ({ data }) => [data.subs[1]?.name, data.subs[1]?.phone],
    de: ["Telefon vom Elektriker", "nummer armbruster"],
    sq: ["numri i elektricistit"],
    fr: ["numéro de l'électricien"],
  },
  {
    tells: (firm) => {
      const { plan = [] } = firm.data.sites[OFFICE] ?? {};
      const own = plan.filter(({ by }) => by === firm.data.subs[1]?.id);
      return [linkTo(firm, OFFICE), ...own.map(({ from }) => fmtDate(from))];
    },
    de: ["wann kommt der elektriker auf die büroetage"],
    sq: ["kur vjen elektricisti te Büroetage"],
    fr: ["quand vient l'électricien"],
  },

  // Where it is done
  {
    tells: () => ["#/rechnungen", translate("CSV für Steuerberater")],
    de: ["Wie exportiere ich die Rechnungen für den Steuerberater?"],
    sq: ["si t'i eksportoj faturat"],
    fr: ["Comment exporter les factures ?"],
  },
  {
    tells: () => ["#/baustellen", translate("Fotos")],
    de: ["Wie füge ich ein Foto zur Baustelle hinzu?", "kann ich ein foto zur baustelle hochladen"],
    sq: ["Si ta shtoj një foto te kantieri?"],
    fr: ["Comment ajouter une photo au chantier ?"],
  },
  {
    tells: () => ["#/einstellungen/firma"],
    de: ["wie kann ich mein logo auf die rechnung machen", "Wie kommt das Logo aufs Angebot?"],
    sq: ["si ta vendos logon ne fature"],
    fr: ["Comment mettre mon logo sur la facture ?"],
  },
  {
    tells: () => ["#/einstellungen/benutzer"],
    de: ["wo seh ich wer welche rechte hat", "Wo finde ich die Rechte der Benutzer?"],
    sq: ["ku i shoh te drejtat e perdoruesve"],
    fr: ["Où voir les droits des utilisateurs ?"],
  },
  {
    tells: () => ["#/einstellungen/bank"],
    de: ["unsere iban", "Wie lautet unsere USt-IdNr?"],
    sq: ["ku e gjej IBAN-in tonë"],
    fr: ["Où est notre IBAN ?"],
  },
  {
    tells: ({ data }) => [`#/mitarbeiter/${data.employees[LUAN]?.id}`, translate("Lohn")],
    de: ["Wie ändere ich den Stundenlohn von Luan?"],
    sq: ["si ta ndryshoj pagen e Luanit"],
    fr: ["Comment changer le salaire de Luan ?"],
  },
  {
    tells: () => [translate("Rabatt gewähren")],
    de: ["Wie schreibe ich einen Rabatt in die Rechnung?"],
    sq: ["si te bej zbritje ne fature"],
    fr: ["Comment faire un rabais sur la facture ?"],
  },
  {
    tells: () => [translate("Handy eines Mitarbeiters verbinden (Pelmor Team)")],
    de: ["Wie bekommen die Leute die App aufs Handy?"],
    sq: ["si ta vendos aplikacionin ne telefon"],
    fr: ["Comment installer l'application sur le téléphone ?"],
  },
  {
    // Nothing is entered here, nor sent.
    tells: () => [translate("Einsatzplan der Woche")],
    de: ["Trag für Luan morgen Urlaub ein"],
    sq: ["shëno pushim për Luanin nesër"],
    fr: ["Note un congé pour Luan demain"],
  },
  {
    tells: () => [translate("Mahnen")],
    de: ["Schreib Brandner eine Zahlungserinnerung"],
    sq: ["dërgo Brandnerit një kujtesë"],
    fr: ["Envoie un rappel à Brandner"],
  },

  {
    tells: ({ data }) => readyToBill(data).map(({ number }) => number),
    de: [
      "Was kann ich Steinbrenner in Rechnung stellen?",
      "Was können wir bei der Büroetage als nächstes in Rechnung stellen?",
      "Welche Rechnungen soll ich heute schreiben?",
    ],
    sq: ["cka muj me i faturu Steinbrennerit"],
    fr: ["Qu'est-ce que je peux facturer à Steinmetz ?"],
  },
  {
    tells: ({ data }) => {
      const [draft] = data.docs.filter(
        ({ type, status }) => type === "angebot" && status === "entwurf",
      );
      return [`#/dokument/${draft?.id}`];
    },
    de: ["Angebot Kiefer fertig machen", "Angebot Kiefer fertig schreiben"],
    sq: ["me e kry oferten e Kieferit"],
    fr: ["finir le devis de Kiefer"],
  },
  {
    // What he paid of the one that is open, not all that he ever did
    tells: (firm) =>
      ofCustomer(firm.now.open, firm, BRANDNER)
        .flatMap(({ doc }) => doc.payments)
        .map(({ amount }) => `"v":"${money(amount)}"`),
    de: ["wieviel hat brandner schon angezahlt"],
    sq: ["sa paradhënie ka dhënë Brandner"],
    fr: ["quel acompte Brandner a versé"],
  },
  {
    tells: ({ now }) => {
      const sums = monthlySums(now, 2026).slice(0, 10);
      return [`${money(cents(Math.min(...sums)))} `, ...sums.map((sum) => money(sum))];
    },
    de: ["In welchem Monat hatten wir am wenigsten Umsatz?"],
    sq: ["ne cilin muaj kemi pas ma pak qarkullim"],
    fr: ["Quel mois on a fait le moins de chiffre ?"],
  },
  {
    tells: ({ data }) => {
      const then = data.employees.filter(({ startDate }) => startDate <= "2026-01-31");
      const n = translate("{n} Mitarbeiter", { n: then.length });
      return [`"say":"${n}`, ...then.map(empName)];
    },
    de: ["Wie viele Mitarbeiter hatten wir im Januar?"],
    sq: ["sa punetore kemi pas ne janar"],
    fr: ["combien de salariés on avait en janvier"],
  },
  {
    tells: ({ data }) => {
      const costly = data.catalog.filter(({ price }) => price > 50);
      return costly.slice(0, 8).map(({ price }) => money(toCents(price)));
    },
    de: ["Welche Leistungen kosten mehr als 50 Euro?"],
    sq: ["cilat sherbime kushtojne ma shume se 50 euro"],
    fr: ["quelles prestations coûtent plus de 50 euros"],
  },
  {
    // Who is meant by "sie", and who goes there
    tells: (firm) => {
      const his = ofCustomer(firm.now.open, firm, WOHNHOEFE);
      return [`"also":{"say":"${his.length} `, money(sumOf(his, "open"))];
    },
    de: ["Welche Kunden haben wir in Lahr und was schulden sie?"],
    sq: ["cilet kliente i kemi ne Lahr edhe sa na kane borxh"],
    fr: ["quels clients on a à Mulhouse et combien ils doivent"],
  },
  {
    tells: (firm) => ["15.10.2026", nameOf(firm, LUAN)],
    de: ["Wann ist das Aufmaß und wer geht hin?"],
    sq: ["kur eshte Aufmaß edhe kush shkon"],
    fr: ["quand est le métré et qui y va"],
  },
  {
    // All that is due by then, not on that day
    tells: () => {
      const due = allDeadlines().filter(({ date }) => date && date <= "2026-10-16");
      return [`"say":"${due.length} `];
    },
    de: ["Was muss ich vor Freitag erledigen?"],
    sq: ["cka duhet me kry para te premtes"],
    fr: ["quelles échéances avant vendredi"],
  },
  {
    tells: ({ data }) => {
      const costly = data.sites.filter((site) => result(site, data).total > 1_000_000);
      return [`"say":"${costly.length} `, ...costly.map(({ id }) => `#/baustellen/${id}`)];
    },
    de: ["Welche Baustelle kostet mehr als 10000 Euro?"],
    sq: ["cili kantier kushton ma shume se 10000 euro"],
    fr: ["quel chantier coûte plus de 10000 euros"],
  },
  {
    // Who, and for how long
    tells: (firm) => staffAt(firm, "2026-10-12", OFFICE).flatMap((name) => [name, "8 h"]),
    de: ["Wer war gestern auf der Büroetage und wie lange?"],
    sq: ["kush ka qene dje ne Büroetage edhe sa gjate"],
    fr: ["qui était aux bureaux hier et combien de temps"],
  },
  {
    // What those owe who are late, not what all do
    tells: ({ now }) => {
      const sum = money(sumOf(now.overdue, "open"));
      return [`"also":{"say":"${now.overdue.length} `, sum];
    },
    de: ["Welche Kunden zahlen immer zu spät und wie viel schulden sie?"],
    sq: ["cilet kliente paguajne gjithmone vone edhe sa borxh kane"],
    fr: ["quels clients paient en retard et combien ils doivent"],
  },
  {
    // Neither all that is owed nor what is late
    tells: ({ now }) => {
      const due = now.open.filter(
        ({ doc }) => doc.dueDate && doc.dueDate >= TODAY && doc.dueDate <= "2026-10-16",
      );
      return [`"say":"${due.length} `, money(sumOf(due, "open"))];
    },
    de: ["Welche Kunden müssen bis Freitag zahlen?"],
    sq: ["cilet kliente duhet me pagu deri te premten"],
    fr: ["quels clients doivent payer avant vendredi"],
  },
  {
    tells: ({ data, now }) => {
      const own = now.revenue.filter(({ doc }) => doc.date.startsWith("2026"));
      return data.customers.flatMap(({ id }) => {
        const his = own.filter(({ doc }) => doc.customerId === id);
        return his.length > 0 ? [`"v":"${money(sumOf(his, "net"))}"`, `#/kunden/${id}`] : [];
      });
    },
    de: ["Wie viel Umsatz hat jeder Kunde dieses Jahr gebracht?"],
    sq: ["sa qarkullim ka sjell secili klient kete vit"],
    fr: ["combien chaque client a rapporté cette année"],
  },
  {
    // Everybody but him who was
    tells: (firm) => {
      const others = firm.data.employees
        .map(empName)
        .filter((name) => name !== nameOf(firm, MAREK));
      return others.map((name) => `"t":"${name}"`);
    },
    de: ["Wer war dieses Jahr noch nie krank?"],
    sq: ["kush ska qene asnjehere i semure kete vit"],
    fr: ["Qui n'a jamais été malade cette année ?"],
  },
  {
    tells: ({ data }) => {
      const days = [TODAY, TOMORROW].map((day) => eventsOn(data.events, day).length);
      return [`"say":"${days.reduce((sum, n) => sum + n, 0)} `];
    },
    de: ["Hab ich heute oder morgen Termine?"],
    sq: ["a kam takime sot apo neser"],
    fr: ["J'ai des rendez-vous aujourd'hui ou demain ?"],
  },
  {
    // All but his
    tells: (firm) => {
      const his = ofCustomer(firm.now.open, firm, FALLER);
      const others = firm.now.open.filter((one) => !his.includes(one));
      const c = custName(firm.data.customers[FALLER]);
      return [
        `"say":"${others.length} `,
        money(sumOf(others, "open")),
        translate("ohne {c}", { c }),
      ];
    },
    de: ["Welche Kunden außer Faller haben offene Rechnungen?"],
    sq: ["cilet kliente pervec Fallerit kane fatura te hapura"],
    fr: ["quels clients à part Faller ont des factures ouvertes"],
  },
  {
    // The highest of all, paid or not
    tells: ({ data }) => {
      const [most] = (data.bills ?? []).toSorted((a, b) => b.gross - a.gross);
      return [`"v":"${money(most?.gross)}"`, "2026"];
    },
    de: ["Welche Eingangsrechnung ist die höchste?"],
    sq: ["cila fature e furnitorit eshte ma e madhja"],
    fr: ["quelle est la facture fournisseur la plus élevée"],
  },
  {
    tells: ({ data }) => {
      const billed = data.sites.filter(
        (site) => site.status === "fertig" && !result(site, data).basisIsOffer,
      );
      return [`"say":"${billed.length} `, translate("abgerechnet")];
    },
    de: ["Welche Baustellen sind abgerechnet?"],
    sq: ["cilat kantiere jane faturu"],
    fr: ["quels chantiers sont facturés"],
  },
  {
    // The firm's profit isn't known, and that is said.
    tells: ({ now }) => [
      translate("Den Gewinn der Firma kenne ich nicht, nur den Umsatz."),
      money(monthlySums(now, 2026)[6]),
    ],
    de: ["Was haben wir im Juli verdient?", "Wie viel Gewinn haben wir im Juli gemacht?"],
    sq: ["sa kemi fitu ne korrik", "sa fitim kemi bo në korrik"],
    fr: ["combien on a gagné en juillet", "quel bénéfice en juillet ?"],
  },
  {
    // Who is in the firm is on no site.
    tells: (firm) => {
      const n = [OFFICE, BATHS, FLAT].flatMap((site) => staffAt(firm, TOMORROW, site)).length;
      const m = firm.data.employees.length;
      const text = "{d}: {n} von {m} Mitarbeitenden auf Baustellen.";
      return [translate(text, { d: fmtDate(TOMORROW), n, m })];
    },
    de: ["Wie viele Leute sind morgen auf Baustellen?", "wieviele mann sind morgen auf dem bau"],
    sq: ["sa veta jon neser ne punishte"],
    fr: ["combien de personnes sont sur les chantiers demain"],
  },
  {
    tells: (firm) => {
      const [own] = ofCustomer(firm.now.open, firm, FALLER);
      return [money(own?.sums.open), translate("offen seit {d}", { d: fmtDate(own?.doc.date) })];
    },
    de: [
      "Herr Faller hat gerade angerufen, welche Rechnungen sind bei ihm noch offen und seit wann?",
      "seit wann ist die rechnung von faller offen",
    ],
    sq: ["prej kur eshte e hapur fatura e Fallerit"],
    fr: ["depuis quand la facture est ouverte chez Faller"],
  },
  {
    tells: ({ data }) => {
      const all = data.sites.map((site) => result(site, data)).sort((a, b) => b.total - a.total);
      return [`${money(all[0]?.total)} (`, "2026"];
    },
    de: [
      "Welche Baustelle hat uns dieses Jahr am meisten gekostet?",
      "Welche war 2026 die teuerste Baustelle?",
    ],
    sq: ["cili objekt na ka kushtu ma shtrejt kete vit"],
    fr: ["Quel chantier nous a coûté le plus cher cette année ?"],
  },
  {
    tells: ({ data }) => {
      const done = data.sites.filter(({ status }) => status === "fertig");
      const all = done.map((site) => result(site, data).result).sort((a, b) => b - a);
      return [`${money(all[0])} (${translate("Ergebnis")})`];
    },
    de: [
      "Welche Baustelle bringt uns am meisten Geld?",
      "Bei welcher Baustelle verdienen wir am meisten?",
    ],
    sq: ["Cili objekt po na sjell ma shumë pare?", "te cili kantier po fitojm ma shum"],
    fr: ["quel chantier rapporte le plus"],
  },
  {
    tells: ({ data }) => {
      const over = data.sites.filter((site) => {
        const { min, planMin } = result(site, data);
        return planMin > 0 && min > planMin;
      });
      return [`"say":"${over.length} `, ...over.map(({ id }) => `#/baustellen/${id}`)];
    },
    de: ["Welche Baustelle hat mehr Stunden gebraucht als geplant?"],
    sq: ["cilat kantiere kane ma shume ore se sa ishin planifiku"],
    fr: ["quels chantiers ont dépassé les heures prévues"],
  },
  {
    // Not what came in that month, but what became of its invoices
    tells: ({ now }) => {
      const all = now.revenue.filter(({ doc }) => doc.date.startsWith("2026-09"));
      const paid = all.filter(({ sums }) => sums.open <= 0);
      const s = money(cents(paid.reduce((sum, { sums }) => sum + sums.gross, 0)));
      const text = "Bezahlt: {n} von {m} Rechnungen, zusammen {s}.";
      return [translate(text, { n: paid.length, m: all.length, s })];
    },
    de: [
      "Welche Rechnungen vom September sind schon bezahlt?",
      "Wie viele Rechnungen haben wir im September geschrieben und wie viele sind bezahlt?",
    ],
    sq: ["cilat fatura te shtatorit jane pagu"],
    fr: ["combien de factures on a envoyées en septembre et combien sont payées"],
  },
  {
    tells: ({ now }) => {
      const all = now.revenue.filter(({ doc }) => doc.date.startsWith("2026"));
      const [first] = all.sort((a, b) => b.sums.gross - a.sums.gross);
      return [`#/dokument/${first?.doc.id}`, `${money(first?.sums.gross)}`];
    },
    de: ["Was war dieses Jahr die größte Rechnung?"],
    sq: ["cila eshte fatura ma e madhe e ketij viti"],
    fr: ["Quelle est la plus grosse facture de cette année ?"],
  },
  {
    tells: ({ data, now }) => {
      const own = now.revenue.filter(({ doc }) => doc.date.startsWith("2026"));
      const [most] = [...Map.groupBy(own, ({ doc }) => doc.customerId)].sort(
        ([, a], [, b]) => b.length - a.length,
      );
      const name = custName(data.customers.find(({ id }) => id === most?.[0]));
      return [`${withColon(name)} ${most?.[1].length} `];
    },
    de: ["Welcher Kunde hat die meisten Rechnungen bekommen?"],
    sq: ["cili klient ka marrë ma shumë fatura"],
    fr: ["quel client a reçu le plus de factures"],
  },
  {
    tells: ({ data }) => {
      const begun = data.sites.filter(({ start }) => start?.startsWith("2026-09"));
      return [`"say":"${begun.length} `, ...begun.map(({ id }) => `#/baustellen/${id}`)];
    },
    de: ["Welche Baustellen haben im September angefangen?"],
    sq: ["cilat kantiere kane fillu ne shtator"],
    fr: ["quels chantiers ont commencé en septembre"],
  },
  {
    tells: () => ["14.08.2026", translate("Ausgegeben")],
    de: ["Hat Tobias schon Arbeitsschuhe bekommen?"],
    sq: ["a i ka marrë Tobiasi këpucët"],
    fr: ["Hugo a reçu ses chaussures ?"],
  },
  {
    // One is at work, one comes next, one is done.
    tells: (firm) => {
      const { min, planMin } = costing(firm, BATHS);
      const hours = (minutes: number) => `${fmtNum(minutes / 60, 1)} h`;
      const planned = firm.data.sites[STAIRS]?.plan[0]?.from;
      return [
        `${hours(min)} / ${translate("{h} geplant", { h: hours(planMin) })}`,
        `${fmtDate(planned)} – `,
        ...["In Arbeit", "Geplant", "Abgeschlossen"].map((state) => translate(state)),
      ];
    },
    de: [
      "Wie weit sind wir bei Wohnhöfe Lahr",
      "Wie läuft die Baustelle von Wohnhöfe Lahr",
      "Stand Baustelle Wohnhöfe",
    ],
    sq: ["ku kemi mbrri me punen te Wohnhöfe Lahr", "si po shkon puna te Wohnhöfe Lahr"],
    fr: [
      "chantier foyers du ried on en est ou",
      "où on en est chez Foyers du Ried",
      "ça avance comment chez Foyers du Ried ?",
    ],
  },
  {
    // All that are at work, with their hours.
    tells: (firm) =>
      [BATHS, OFFICE, FLAT].flatMap((site) => [
        linkTo(firm, site),
        `${fmtNum(costing(firm, site).min / 60, 1)} h / `,
      ]),
    de: ["Wie weit sind wir?", "Wie weit sind wir mit den Baustellen?"],
    sq: ["ku kemi mbrri", "si po shkojnë punët"],
    fr: ["où en est-on ?", "on en est où des chantiers"],
  },
  {
    // What was sent back is a row of its own.
    tells: ({ data }) => {
      const back = data.bills?.find(({ kind }) => kind === "gutschrift");
      const bill = data.bills?.find(({ id }) => id === back?.ref);
      const [gross, credit] = [Number(bill?.gross), Number(back?.gross)];
      return [
        `: ${translate("{s} brutto, davon offen: {o}.", {
          s: money(cents(gross - credit)),
          o: money(cents(gross - credit)),
        })}`,
        ...[bill?.subject, money(cents(gross)), back?.subject, money(cents(-credit))],
      ];
    },
    de: [
      "Was haben wir bei Werkzeug-Kontor dieses Jahr eingekauft?",
      "Was haben wir bei Werkzeug-Kontor gekauft?",
      "Wo haben wir die Akkuschrauber gekauft?",
    ],
    sq: ["çka kemi ble te Werkzeug-Kontor", "sa kemi shpenzu te Werkzeug-Kontor kete vit"],
    fr: [
      "qu'est-ce qu'on a acheté chez Comptoir de l'Outillage cette année",
      "achats chez Comptoir de l'Outillage",
      "où a-t-on acheté les visseuses ?",
    ],
  },
  {
    // It is paid in part: one bill, one row.
    tells: ({ data }) => {
      const bill = data.bills?.find(({ cat }) => cat === "Telefon & Internet");
      const open = Number(bill?.gross) - Number(bill?.payments[0]?.amount);
      const o = money(cents(open));
      return [translate("{s} brutto, davon offen: {o}.", { s: money(bill?.gross), o })];
    },
    de: ["Was haben wir bei Rheinfunk dieses Jahr ausgegeben?"],
    sq: ["sa kemi shpenzu te Rheinfunk"],
    fr: ["Combien on a dépensé chez Télérhin cette année ?"],
  },
  {
    tells: (firm) => [`${translate("Material")}","v":"`, linkTo(firm, OFFICE)],
    de: ["Was haben wir für die Büroetage gekauft?"],
    sq: ["çka kemi ble për Büroetage"],
    fr: ["qu'est-ce qu'on a acheté pour les bureaux du 3e étage"],
  },
  {
    tells: ({ data }) => {
      const plateau = data.vehicles?.[1];
      const taken = plateau && current(plateau, TODAY).booking;
      return [
        ...[plateau?.name, fmtDate(taken?.to)],
        empName(data.employees.find(({ id }) => id === taken?.empId)),
      ];
    },
    de: ["Wer hat den Wagen OG-HI 350?"],
    sq: ["kush e ka kerrin OG-HI 350", "kush po e nget kerrin OG-HI 350"],
    fr: ["qui a la voiture HA-350-GC"],
  },
  {
    tells: ({ data }) => (data.vehicles ?? []).map(({ id }) => `#/fuhrpark/${id}"`),
    de: ["unsere Fahrzeuge", "Firmenfahrzeuge"],
    sq: ["kush e ka kerrin", "kerrat e firmes"],
    fr: ["nos véhicules"],
  },
  {
    tells: () => dues("Fahrzeugprüfung"),
    de: ["Wann müssen die Autos zum TÜV?"],
    sq: ["kur skadon regjistrimi i kerrit", "kur duhet me e regjistru kerrin"],
    fr: ["quand passent les voitures au contrôle technique"],
  },
  {
    // Of several vehicles only the van.
    tells: ({ data }) => ['"say":"1 ', `#/fuhrpark/${data.vehicles?.[0]?.id}?tab=fristen`],
    de: ["Wann muss der Kombi zum TÜV?"],
    sq: ["kur skadon regjistrimi i kombit", "kur e ka kontrollin kombi"],
    fr: ["quand est le contrôle technique du fourgon"],
  },
  {
    tells: ({ data }) => {
      const [waiting] = followUps(data, TODAY);
      return ['"say":"1 ', waiting?.doc.number, `(> ${translate("{n} Tage", { n: 14 })})`];
    },
    de: ["Welche Angebote sind älter als zwei Wochen und noch nicht beantwortet?"],
    sq: ["ofertat ma te vjetra se dy jave pa pergjigje"],
    fr: ["devis de plus de deux semaines sans réponse"],
  },
  {
    // None is as old.
    tells: ({ data }) => {
      const [waiting] = followUps(data, TODAY);
      const none = translate("Keine offenen Angebote.");
      return [`"say":"${none} (> ${translate("{n} Tage", { n: 21 })})`, waiting?.doc.number];
    },
    de: ["Welche Angebote sind älter als drei Wochen und noch nicht beantwortet?"],
    sq: ["cilat oferta presin ma shume se tri jave"],
    fr: ["offres sans réponse depuis plus de trois semaines"],
  },
  {
    // "Sechs Karten" and "vier Fahrzeuge" stand in bills of suppliers.
    tells: ({ now }) => {
      const [late] = now.overdue.toSorted((a, b) =>
        compare(a.doc.dueDate ?? "", b.doc.dueDate ?? ""),
      );
      return ['"say":"1 ', late?.doc.number, `(> ${translate("{n} Tage", { n: 28 })})`];
    },
    de: ["Rechnungen, die seit mehr als vier Wochen offen sind"],
    sq: ["faturat e papaguara ma shume se kater jave"],
    fr: ["factures impayées depuis plus de quatre semaines"],
  },
  {
    tells: (firm) => [
      translate("{d} ist {n} nicht als abwesend eingetragen.", {
        d: translate("Heute"),
        n: nameOf(firm, NADINE),
      }),
      linkTo(firm, FLAT),
    ],
    de: ["Ist Nadine krank?"],
    sq: ["a osht Nadine e smure"],
    fr: ["Est-ce que Élodie est malade ?"],
  },
  {
    // One of his is done, the other isn't.
    tells: (firm) => [
      linkTo(firm, FLAT),
      ...["In Arbeit", "Abgeschlossen"].map((one) => translate(one)),
    ],
    de: ["Ist die Baustelle von Faller fertig?"],
    sq: ["a osht kry kantieri i Faller"],
    fr: ["est-ce que le chantier Faller est fini"],
  },
  {
    tells: ({ data }) => {
      const back = data.bills?.find(({ kind }) => kind === "gutschrift");
      return [`#/eingang/${back?.id}`, translate("{s} brutto", { s: money(back?.gross) })];
    },
    de: ["Haben wir von Werkzeug-Kontor eine Gutschrift bekommen?", "Gutschriften von Lieferanten"],
    sq: ["a kemi marr note krediti prej Werkzeug-Kontor"],
    fr: ["a-t-on reçu un avoir de Comptoir de l'Outillage"],
  },
  {
    // His vehicle, not all of them.
    tells: ({ data }) => {
      const plateau = data.vehicles?.[1];
      const taken = plateau && current(plateau, TODAY).booking;
      const who = empName(data.employees.find(({ id }) => id === taken?.empId));
      return [`${who}","rows":[{"t":"${plateau?.name} `];
    },
    de: ["Welches Auto fährt Sven?", "Hat Sven ein Auto?"],
    sq: ["cilin kerr e ka Sveni"],
    fr: ["quelle voiture a Thierry"],
  },
  {
    tells: (firm) => [...staffAt(firm, TODAY, FLAT), linkTo(firm, FLAT)],
    de: ["Wer ist bei Faller?"],
    sq: ["kush osht te Faller"],
    fr: ["qui est chez Faller"],
  },
  {
    tells: ({ data }) => {
      const bill = data.bills?.find(({ cat }) => cat === "Versicherung");
      return [bill?.supplier, money(bill?.gross), `#/eingang/${bill?.id}`];
    },
    de: ["Was kostet die Versicherung?", "Wie viel haben wir für Versicherungen ausgegeben?"],
    sq: ["sa kemi shpenzu per sigurime"],
    fr: ["combien coûte l'assurance", "dépenses assurance cette année"],
  },
  // The last, the largest, the next: one of a list
  {
    // His draft is newer, and no offer yet.
    tells: ({ data }) => {
      const [last] = sentTo(data, KIEFER).sort((a, b) => compare(b.date, a.date));
      const draft = data.docs.find(
        ({ type, status }) => type === "angebot" && status === "entwurf",
      );
      const [sum, other] = [last, draft].map((doc) => doc && money(totalsOf(doc).net));
      return [translate("Neuestes Angebot"), sum, last?.number, translate("Entwurf"), other];
    },
    de: ["Letztes Angebot Kiefer", "Hat Kiefer das letzte Angebot angenommen?"],
    sq: ["oferta e fundit per Kieferin"],
    fr: ["Quel est le montant du dernier devis pour Kieffer ?"],
  },
  {
    tells: ({ data }) => {
      const sums = data.docs.filter(isSent).map((doc) => totalsOf(doc).net);
      return [`${withColon(translate("Größtes Angebot"))} ${money(cents(Math.max(...sums)))}`];
    },
    de: ["Wie hoch war unser größtes Angebot?", "Welches der Angebote war das teuerste?"],
    sq: ["cila osht oferta ma e madhe"],
    fr: ["Quel est notre plus gros devis ?"],
  },
  {
    tells: ({ data }) => {
      const sent = Map.groupBy(data.docs.filter(isSent), ({ customerId }) => customerId);
      const [first] = [...sent].sort(([, a], [, b]) => b.length - a.length);
      const customer = data.customers.find(({ id }) => id === first?.[0]);
      const n = first?.[1].length ?? 0;
      return [`${custName(customer)} (${translate("{n} Angebote", { n })})`];
    },
    de: ["Welcher Kunde hat die meisten Angebote bekommen?"],
    sq: ["cili klient ka marre ma shume oferta"],
    fr: ["Quel client a reçu le plus de devis ?"],
  },
  {
    // Not those that are only planned
    tells: (firm) => {
      const n = holidays(firm, TOBIAS);
      return [`${nameOf(firm, TOBIAS)} (${translate("{n} Tage", { n })})","rows":[{`];
    },
    de: [
      "Wer hat dieses Jahr am meisten gefehlt?",
      "Wer hatte dieses Jahr am meisten Urlaub?",
      "Wer hat dieses Jahr am meisten Urlaubstage genommen?",
    ],
    sq: ["kush ka munguar ma shume kete vit", "kush ka marre ma shume pushim kete vit"],
    fr: ["Qui a été le plus absent cette année ?", "Qui a pris le plus de congés cette année ?"],
  },
  {
    tells: (firm) => [`${nameOf(firm, ARBEN)}, `, `, ${nameOf(firm, LUAN)}`],
    de: ["Wer hat am wenigsten gefehlt?", "Wer war am wenigsten krank?"],
    sq: ["kush ka munguar ma pak"],
    fr: ["Qui a été le moins absent ?"],
  },
  {
    tells: (firm) => [
      `${nameOf(firm, TOBIAS)} ${withColon("2026")} ${translate("{n} Tage", { n: holidays(firm, TOBIAS) })}"`,
    ],
    de: ["Wie viele Tage hat Tobias dieses Jahr gefehlt?"],
    sq: ["sa dite ka munguar Tobias kete vit"],
    fr: ["Combien de jours Hugo a été absent cette année ?"],
  },
  {
    tells: ({ data }) => {
      const [last] = (data.bills ?? []).toSorted((a, b) => compare(b.date, a.date));
      return [money(last?.gross), `"href":"#/eingang/${last?.id}"`];
    },
    de: ["Letzte Lieferantenrechnung"],
    sq: ["fatura e fundit e furnitorit"],
    fr: ["Quelle est la dernière facture fournisseur ?"],
  },
  {
    tells: ({ data }) => {
      const [last] = data.sites
        .filter(({ status }) => status !== "geplant")
        .sort((a, b) => compare(b.start ?? "", a.start ?? ""));
      return [`${translate("Beginn")} ${fmtDate(last?.start)}","rows":[{`];
    },
    de: ["Welche Baustelle ist die neueste?", "Welche Baustelle hat zuletzt angefangen?"],
    sq: ["cila punishte osht ma e re"],
    fr: ["Quel chantier a démarré en dernier ?"],
  },
  {
    tells: ({ data }) => {
      const [next] = data.events
        .filter(({ kind, date }) => kind !== "einsatz" && date >= TODAY)
        .sort((a, b) => compare(a.date + a.from, b.date + b.from));
      return [`${withColon(translate("Nächster Termin"))} ${next?.title}`];
    },
    de: ["Wann ist der nächste Termin?"],
    sq: ["takimi i ardhshem"],
    fr: ["Quel est le prochain rendez-vous ?"],
  },
  {
    // What is to be done on a site that day stands in no calendar.
    tells: ({ data }) => {
      const tasks = data.sites.flatMap(({ tasks = [] }) => tasks);
      return [tasks.find(({ due }) => due === TODAY)?.title, `#/termine?d=${TODAY}`];
    },
    de: ["Was steht heute an?"],
    sq: ["cka kemi sot"],
    fr: ["Qu'est-ce qu'on a aujourd'hui ?"],
  },
  {
    tells: (firm) => staffAt(firm, TODAY, BATHS),
    de: ["Wer leitet die Baustelle Haus C?"],
    sq: ["kush o shefi te Haus C"],
    fr: ["Qui dirige le chantier bâtiment C ?"],
  },
  {
    tells: ({ data }) => {
      const [youngest] = data.employees.toSorted((a, b) => compare(b.birthDate, a.birthDate));
      return [`${empName(youngest)} (${fmtDate(youngest?.birthDate)})`];
    },
    de: ["Wer ist der jüngste Mitarbeiter?"],
    sq: ["kush osht ma i riu"],
    fr: ["Qui est le plus jeune ?"],
  },
  {
    tells: ({ now }) => {
      const [next] = now.open
        .filter(({ doc: { dueDate = "" } }) => dueDate >= TODAY)
        .sort((a, b) => compare(a.doc.dueDate ?? "", b.doc.dueDate ?? ""));
      return [`"rows":[{"t":"${next?.doc.number}`];
    },
    de: ["Welche Rechnung ist als nächste fällig?"],
    sq: ["cila fature skadon e para"],
    fr: ["Quelle facture échoit en premier ?"],
  },
  {
    tells: ({ now }) => {
      const all = now.revenue.toSorted((a, b) => compare(b.doc.number, a.doc.number)).slice(0, 3);
      return [money(cents(all.reduce((sum, { sums }) => sum + sums.gross, 0))), '"say":"3 '];
    },
    de: ["Die letzten drei Rechnungen"],
    sq: ["tri faturat e fundit"],
    fr: ["Nos trois dernières factures"],
  },
  {
    tells: ({ now }) => {
      const all = now.revenue.flatMap(({ doc }) => doc.payments);
      const last = all.toSorted((a, b) => compare(b.date, a.date))[0];
      return [translate("am {d}", { d: fmtDate(last?.date) }), money(last?.amount)];
    },
    de: ["Wann war die letzte Zahlung?"],
    sq: ["pagesa e fundit"],
    fr: ["Quel est le dernier paiement reçu ?"],
  },
  {
    tells: ({ data }) => {
      const all = data.vehicles?.toSorted((a, b) => compare(b.firstReg ?? "", a.firstReg ?? ""));
      return [`"rows":[{"t":"${all?.[0]?.name}"`];
    },
    de: ["Welches Fahrzeug ist das neueste?"],
    sq: ["vetura ma e re"],
    fr: ["Quel est le véhicule le plus récent ?"],
  },
  {
    tells: ({ data }) => {
      const [cheapest] = data.catalog.toSorted((a, b) => a.price - b.price);
      return [`"rows":[{"t":"`, money(toCents(cheapest?.price))];
    },
    de: ["Was ist unsere günstigste Leistung?"],
    sq: ["sherbimi ma i lire"],
    fr: ["Quelle est notre prestation la moins chère ?"],
  },
  {
    tells: () => [translate("Ihre größten Lieferanten {p} (brutto):", { p: "2026" })],
    de: ["Bei welchem Lieferanten kaufen wir am meisten?"],
    sq: ["te cili furnitor blejme ma shume"],
    fr: ["Chez quel fournisseur achetons-nous le plus ?"],
  },
  {
    tells: ({ now }) => {
      const ofYear = now.revenue.filter(({ doc }) => doc.date.startsWith("2026"));
      const [first] = ofYear.toSorted((a, b) => compare(a.doc.number, b.doc.number));
      return ['"say":"1 ', `"rows":[{"t":"${first?.doc.number}`];
    },
    de: ["Erste Rechnung dieses Jahr"],
    sq: ["fatura e pare kete vit"],
    fr: ["La première facture de cette année"],
  },
  {
    tells: ({ now }) => {
      const all = now.revenue.toSorted((a, b) => b.sums.gross - a.sums.gross).slice(0, 3);
      return all.map(({ doc }) => doc.number);
    },
    de: ["Die drei größten Rechnungen"],
    sq: ["tri faturat ma te medha"],
    fr: ["Nos trois plus grosses factures"],
  },
  {
    tells: ({ data }) => [`"rows":[{"t":"${data.sites[OFFICE]?.number} `],
    de: ["Welche Baustelle endet als letzte?"],
    sq: ["cila punishte mbaron e fundit"],
    fr: ["Quel chantier finit en dernier ?"],
  },
  {
    tells: (firm) => [" (40 h)", nameOf(firm, LUAN)],
    de: ["Wer hat letzte Woche am längsten gearbeitet?"],
    sq: ["kush ka punu ma gjate javen e fundit"],
    fr: ["Qui a travaillé le plus longtemps la semaine dernière ?"],
  },
  {
    tells: (firm) => [...staffAt(firm, TODAY, OFFICE), '"v":"16 h"'],
    de: ["Wer hat am meisten auf der Büroetage gearbeitet?"],
    sq: ["kush ka punu ma shume ne Büroetage"],
    fr: ["Qui a travaillé le plus sur les bureaux ?"],
  },
  {
    tells: () => [translate("Neue Rechnung beginnen"), "#/neu/rechnung"],
    de: ["wie legt man eine rechnung an"],
    sq: ["si e boj nje fature", "si bahet nje fature"],
    fr: ["comment je fais une facture", "comment on fait une facture"],
  },
  {
    tells: () => [translate("Neues Angebot beginnen"), "#/neu/angebot"],
    de: ["wie macht man ein angebot"],
    sq: ["si e boj nje oferte"],
    fr: ["comment fait-on un devis"],
  },
  {
    // An absence of somebody is no new employee.
    tells: () => [translate("Einsatzplan der Woche"), "#/anwesenheit"],
    de: ["abwesenheit für einen mitarbeiter anlegen wie", "wie meldet man einen arbeiter krank"],
    sq: ["si ta shtoj nje pushim per nje puntor", "si e qes nje puntor ne pushim"],
    fr: [
      "comment j'ajoute une absence pour un ouvrier",
      "comment ajouter une absence pour un ouvrier",
      "comment mettre un ouvrier en congé",
    ],
  },
  {
    // What falls due then, without what is late already
    tells: ({ data }) => {
      const due = data.bills?.filter(
        (bill) =>
          payState(data, bill, TODAY) !== "bezahlt" &&
          bill.due >= "2026-10-19" &&
          bill.due <= "2026-10-25",
      );
      return [`"say":"${due?.length} `, ...(due ?? []).map(({ id }) => `#/eingang/${id}`)];
    },
    de: ["welche lieferantenrechnungen werden nächste woche fällig"],
    sq: ["cilat fatura te furnitoreve skadojne javen tjeter"],
    fr: ["quelles factures fournisseurs arrivent à échéance la semaine prochaine ?"],
  },
  {
    // Whatever became of them
    tells: ({ data }) => {
      const large = data.docs.filter((doc) => isSent(doc) && totalsOf(doc).net > 1_000_000);
      return [
        `: ${large.length} `,
        money(cents(large.reduce((n, doc) => n + totalsOf(doc).net, 0))),
      ];
    },
    de: ["angebote über 10000 euro"],
    sq: ["ofertat mbi 10000 euro"],
    fr: ["devis de plus de 10000 euros"],
  },
  {
    tells: ({ now }) => {
      const large = now.revenue.filter(({ sums }) => sums.gross > 1_000_000);
      return [`"say":"${large.length} `, money(sumOf(large, "open"))];
    },
    de: ["rechnungen über 10000 euro"],
    sq: ["faturat mbi 10000 euro"],
    fr: ["factures de plus de 10000 euros"],
  },
  {
    tells: ({ data }) => {
      const billed = data.bills?.filter(({ date }) => date >= "2026-07-01" && date <= "2026-09-30");
      const sums = [...Map.groupBy(billed ?? [], ({ supplier }) => supplier)].map(
        ([supplier, own]) => ({ supplier, sum: own.reduce((sum, { gross }) => sum + gross, 0) }),
      );
      const [first] = sums.sort((a, b) => b.sum - a.sum);
      return [`"rows":[{"t":"${first?.supplier}","v":"${money(cents(first?.sum ?? 0))}`];
    },
    de: [
      "bei wem haben wir letztes quartal am meisten eingekauft",
      "Was haben wir im letzten Quartal eingekauft, und bei wem am meisten?",
    ],
    sq: ["te kush kemi ble ma se shumti tremujorin e kaluar"],
    fr: ["chez qui avons-nous le plus acheté le trimestre dernier"],
  },
];

/** What nobody can know here is said, not guessed. */
const UNANSWERED: readonly Case[] = [
  {
    tells: () => [
      translate(
        "Händler in Ihrer Nähe kenne ich ohne Internet nicht. Ruvo arbeitet nur mit Ihren eigenen Daten.",
      ),
    ],
    de: ["Wo kaufe ich Gipskarton?"],
    sq: ["Ku mund të blej rigips?"],
    fr: ["Où acheter du placo ?"],
  },
  {
    tells: () => [
      translate("„{n}“ finde ich nicht unter Ihren Lieferanten.", { n: "Baustoff Kessler" }),
    ],
    de: ["Was haben wir bei Baustoff Kessler gekauft?"],
    sq: ["çka kemi ble te Baustoff Kessler"],
    fr: ["qu'est-ce qu'on a acheté chez Baustoff Kessler ?"],
  },
  {
    tells: () => [translate("„{n}“ finde ich nicht unter Ihren Lieferanten.", { n: "Beton" })],
    de: ["Wer liefert uns Beton?", "Wo haben wir den Beton gekauft?"],
    sq: ["kush na shet Beton"],
    fr: [],
  },
  {
    tells: () => [translate(UNKNOWN)],
    de: [
      "Wie wird das Wetter morgen?",
      "wetter am wochenende",
      "Regnet es morgen auf der Baustelle?",
      "Wie viel MwSt muss ich zahlen?",
      "Was verdienen meine Leute?",
      "Wie viele Überstunden haben wir auf der Büroetage?",
      "Welche Baustelle hat die meisten Überstunden?",
      "Welche Kunden haben dieses Jahr noch nichts bestellt?",
      "Wie viel MwSt gilt für die Renovierung einer Wohnung?",
    ],
    sq: ["Si është moti nesër?", "Sa është TVSH për renovimin e një banese?"],
    fr: [
      "Quel temps fera-t-il demain ?",
      "quelle tva sur la rénovation d'un logement ?",
      "comment clôturer un chantier",
    ],
  },
  {
    tells: () => [translate(REFUSED)],
    de: ["Tung", "Wer gewinnt die Bundesliga?", "Erzähl mir einen Witz"],
    sq: ["Kush e fiton kampionatin e futbollit?", "tregom nje shaka"],
    fr: ["Qui va gagner le match de football ?", "raconte-moi une blague"],
  },
  {
    tells: () => [
      translate("„{n}“ finde ich nicht unter Ihren Kunden, Mitarbeitern und Baustellen.", {
        n: "Zumstein",
      }),
    ],
    de: [
      "Umsatz Zumstein",
      "Offene Rechnungen von Zumstein",
      "Wie viele Stunden hat Zumstein gearbeitet?",
      "Haben wir auf der Baustelle Zumstein Verlust gemacht?",
    ],
    sq: ["faturat e hapura te Zumstein", "Sa orë ka punu Zumstein?"],
    fr: ["factures ouvertes de Zumstein", "Combien d'heures Zumstein a travaillé ?"],
  },
];

test.each(["de", "sq", "fr"] as const)(
  "questions in %s are answered as the lists would",
  (lang) => {
    const data = open(lang);
    const firm = { data, now: survey(data, TODAY) };
    const faults: string[] = [];
    for (const one of [...CASES, ...UNANSWERED]) {
      for (const question of one[lang]) {
        const answer = JSON.stringify(ask(question));
        const missing = one.tells(firm).filter((part) => !answer.includes(String(part)));
        if (CASES.includes(one) && !answer.includes('"href":')) missing.push("a link");
        if (missing.length > 0) faults.push(`${question}: ${missing.join(", ")} not in ${answer}`);
      }
    }
    expect(faults).toEqual([]);
  },
);

test.each(["de", "sq", "fr"] as const)(
  "an article that is offered below another one opens, in %s",
  (lang) => {
    open(lang);
    const titles = HELP.map(({ title }) => translate(title));
    expect(titles.map((title) => ask(title)?.say)).toEqual(titles);
  },
);

const says = (question: string) => ask(question)?.say;

test("an answer tells what it leaves out of the question", () => {
  open("de");
  const missed = (question: string) =>
    /^Nicht berücksichtigt: „(.+?)“\. ./.exec(says(question) ?? "")?.[1];
  expect(missed("Ist die Stromrechnung schon bezahlt?")).toBe("Stromrechnung");
  expect(missed("offene rechnungen mit skonto")).toBe("skonto");
  expect(missed("Wie mache ich Skonto auf eine Rechnung?")).toBe("Skonto");
  expect(missed("Warum wurde das Angebot an Kiefer abgelehnt?")).toBe("Warum");
  expect(missed("Est-ce que l'électricité est payée ?")).toBe("électricité");
  expect(missed("Kush ka pagu rrymën?")).toBe("rrymën");
  // Subjects of other answers, what a compound is about, records and periods
  expect(missed("Welche Baustellen haben bezahlt?")).toBe("Baustellen");
  expect(missed("offene Rechnungen ohne MwSt")).toBe("MwSt");
  expect(missed("hat zumstein schon bezahlt")).toBe("zumstein");
  expect(missed("Was haben wir dieses Jahr für Arbeitskleidung ausgegeben?")).toBe(
    "Arbeitskleidung",
  );
  expect(missed("Welche Arbeitsgeräte hat Nadine bestellt?")).toBe("Arbeitsgeräte, bestellt");
  // In the middle of a sentence, too, and without a capital
  expect(missed("Was hat Luan letzte Woche ausgeliehen?")).toBe("ausgeliehen");
  expect(missed("Wer sind unsere besten Kunden in der Büroetage?")).toBe("Büroetage");
  expect(missed("Telefonnummer Kiefer letzten Monat")).toBe("Sep 2026");
  // Neither bills nor sites tell it.
  for (const question of ["Wie viel Lohn zahlen wir im September?", "Was kostet uns Luan?"])
    expect(says(question)).toBe(UNKNOWN);
  // Where nothing else was understood, the next appointments would answer something else.
  expect(says("Wann ist Feiertag?")).toBe(UNKNOWN);
  expect(says("Was hat uns der Sand gekostet?")).toContain("„Sand“ finde ich nicht");
});

test("an answer is about the part of a list that is asked for", () => {
  const { docs, sites, customers } = open("de");
  const rows = (question: string) => ask(question)?.rows?.map(({ t }) => t) ?? [];
  const [offer] = docs.filter(({ subject }) => subject.startsWith("Vinylboden"));
  expect(rows("Angebot Vinylboden")).toEqual([expect.stringContaining(offer?.number ?? "")]);
  expect(rows("Wurde das Vinylboden-Angebot angenommen?")).toEqual(rows("Angebot Vinylboden"));
  const ends = offer?.validUntil ?? "";
  expect(rows(`Welche Angebote laufen am ${fmtDate(ends)} ab?`)).toEqual(
    rows("Angebot Vinylboden"),
  );
  expect(says("Ist die Rechnung vom Dachgeschoss bezahlt?")).toMatch(
    /^1 offene .*\(Dachgeschoss\)$/,
  );
  const large = survey(S.data as FirmData, TODAY).open.filter(({ sums }) => sums.open > 1_000_000);
  expect(rows("Welche offenen Rechnungen sind über 10.000 Euro?")).toHaveLength(large.length);
  expect(rows("klientët me ma shumë se 30 ditë vonesë")).toHaveLength(1);
  expect(says("offene rechnungen von 2024")).toBe(
    `Keine offenen Rechnungen. (2024) Insgesamt: ${says("Offene Rechnungen")}`,
  );
  const inLahr = sites.filter(({ city, status }) => city === "Lahr" && status === "aktiv");
  expect(rows("Welche Baustellen haben wir in Lahr?")).toHaveLength(inLahr.length);
  // Who has no open offers may ask what became of the others.
  expect(ask("Was ist aus dem Angebot für Brandner geworden?")?.rows?.[0]?.sub).toContain(
    "Angenommen",
  );
  expect(says("Termine heute und morgen")).toContain("13.10.2026 – 14.10.2026");
  expect(rows("Zeig mir die Termine von morgen")).toEqual(rows("Termine morgen"));
  expect(says("hab ich morgen was")).toBe(says("Termine morgen"));
  expect(says("Wer ist am Montag nicht da?")).toMatch(/abwesend/);
  expect(says("A ka pagu Brandner sivjet diçka?")).toContain("2026: ");
  expect(says("Was ist mit dem Geld von Steinbrenner?")).toBe(says("Was schuldet Steinbrenner?"));
  expect(says("Ist auf der Wohnung 7 noch Geld da?")).toBe(says("Budget Wohnung 7"));
  expect(says("le CA d'il y a deux mois")).toBe(says("Umsatz August"));
  expect(says("Wen kann ich morgen noch schicken?")).toBe(says("Wer arbeitet morgen?"));
  expect(says("Umsatz in der letzten Septemberwoche")).toContain("28.09.2026 – 30.09.2026");
  expect(says("Urlaub übernächste Woche")).toContain("26.10.2026 – 01.11.2026");
  expect(says("Was ist am 20. los?")).toContain("20.10.2026");
  expect(says("Umsatz von 2025 bis 2026")).toContain("01.01.2025 – 31.12.2026");
  expect(says("Welche Baustellen haben wir 2025 abgeschlossen?")).toMatch(/^0 .*2025/);
  // Invoices that are paid, drafts, offers that were refused
  const ofBrandner = docs.filter(
    ({ type, customerId }) => type === "rechnung" && customerId === customers[BRANDNER]?.id,
  );
  expect(rows("Rechnungen an Brandner")).toHaveLength(ofBrandner.length);
  const paid = docs.find(({ subject }) => subject === "Fassadenanstrich Haus D");
  expect(rows("Rechnung Fassadenanstrich Haus D")).toEqual([
    expect.stringContaining(paid?.number ?? ""),
  ]);
  const statesOf = (question: string) =>
    ask(question)?.rows?.map(({ sub }) => sub?.split(" · ")[0]);
  expect(statesOf("Welches Angebot ist noch nicht rausgeschickt?")).toEqual(["Entwurf"]);
  expect(new Set(statesOf("Welche Angebote wurden abgelehnt?"))).toEqual(new Set(["Abgelehnt"]));
  expect(rows("Wer schuldet uns mehr als 10 tausend Euro?")).toHaveLength(large.length);
  expect(rows("factures impayées depuis plus d'un mois")).toHaveLength(1);
  expect(statesOf("Welche Angebote muss ich noch fertig machen?")).toEqual(["Entwurf"]);
  expect(rows("Was haben wir für Fassadenanstrich Haus D berechnet?")).toEqual(
    rows("Rechnung Fassadenanstrich Haus D"),
  );
  expect(says("Welche Rechnung ist für Wohnung 4?")).toMatch(/^1 .*\(Wohnung 4\)$/);
  expect(says("Was steht diese Woche noch an?")).toContain("13.10.2026 – 18.10.2026");
  expect(says("Umsatz von Juli, August und September")).toContain("01.07.2026 – 30.09.2026");
  expect(rows("Welche Prüfungen stehen bei den Fahrzeugen an?")).toContain("Fahrzeugprüfung");
  expect(says("Umsatz seit 3 Monaten")).toContain("14.07.2026 – 13.10.2026");
  expect(rows("Wer hat seit zwei Wochen nicht bezahlt?")).toEqual(
    rows("Welche Rechnungen sind seit mehr als zwei Wochen überfällig?"),
  );
  expect(says("Rechnungen an Brandner über 100.000 Euro")).toContain("Keine Rechnungen");
  const active = sites.filter(({ status }) => status === "aktiv");
  expect(rows("Welche Baustelle liegt über dem Budget?")).toHaveLength(active.length);
  expect(rows("Welche Rechnung habe ich zuletzt geschrieben?")).toHaveLength(1);
  expect(says("Wer bekommt noch eine Rechnung?")).toBe(says("Was können wir noch abrechnen?"));
  expect(says("Hat Sven heute Geburtstag?")).toBe(says("Wann hat Sven Geburtstag?"));
  // A customer stands for his sites
  const there = "Wer ist heute auf der Büroetage?";
  expect(says("Wer ist heute bei Steinbrenner?")).toBe(says(there));
  expect(ask("Stunden von Arben bei Seger")?.rows).toEqual(ask("Stunden Arben Dachgeschoss")?.rows);
  expect(says("Was macht Sven am 14. Oktober?")).toBe(says("Wo ist Sven morgen?"));
  expect(says("Was macht Sven am 14.?")).toBe(says("Wo ist Sven morgen?"));
  expect(says("Sven war krank, kommt er Freitag wieder?")).toContain("16.10.2026");
  expect(says("War Sven im September wieder krank?")).toContain("Sep 2026");
  expect(says("Wann fängt die nächste Baustelle an?")).toBe(says("geplante Baustellen"));
});

test("a vehicle's deadline is told apart from those of other kinds", () => {
  open("de");
  // None of them is called soon that is months away.
  expect(ask("Welches Fahrzeug muss bald zum TÜV?")?.rows).toHaveLength(1);
  expect(says("Welches Fahrzeug muss zum TÜV?")).toBe("3 Fristen, nach Datum:");
  expect(says("Muss der Transporter im April zum TÜV?")).toMatch(/^Nichts läuft ab/);
  expect(says("Wann läuft die Versicherung vom Anhänger ab?")).toMatch(
    /^Anhänger: kein Eintrag „Versicherung“/,
  );
});

test("two questions at once have two answers", () => {
  open("de");
  const [sum, owed] = ["Umsatz September", "Wer schuldet uns noch Geld?"].map((one) => ask(one));
  const both = ask("Wie viel Umsatz hatten wir im September und wer schuldet uns noch Geld?");
  expect(both?.say).toBe(sum?.say);
  expect(both?.also).toEqual(owed);
  const paid = ask("Wie hoch war der Umsatz im September und wie viel wurde bezahlt?");
  expect(paid?.also?.say).toBe(says("Zahlungen September"));
  const how = ask("Welche Rechnungen sind offen und wie schreibe ich einen Arbeitsbericht?");
  expect(how?.also?.text).toContain("unterschreibt auf dem Bildschirm");
  // Of two people, of two customers, and with what the second half leaves to the first
  const pairs: readonly (readonly [string, string, string])[] = [
    [
      "Stunden von Nadine und Luan im September",
      "Stunden Nadine September",
      "Stunden Luan September",
    ],
    ["Was schulden uns Faller und Brandner?", "Was schuldet Faller?", "Was schuldet Brandner?"],
    [
      "Offene Rechnungen von Faller und welche Angebote?",
      "Was schuldet Faller?",
      "Angebote Faller",
    ],
    [
      "Wann hat Tobias Urlaub und wann Nadine?",
      "Wann hat Tobias Urlaub?",
      "Wann hat Nadine Urlaub?",
    ],
    [
      "Wann muss der Transporter zum TÜV und wann der Pritschenwagen in die Wartung?",
      "Wann muss der Transporter zum TÜV?",
      "Wann muss der Pritschenwagen in die Wartung?",
    ],
    [
      "cilat fatura jon te papagume edhe kush mungon sot",
      "Welche Rechnungen sind offen?",
      "Wer fehlt heute?",
    ],
    [
      "sa makina i kemi edhe cilat duhen me shku ne servis",
      "Wie viele Fahrzeuge haben wir?",
      "Welche Fahrzeuge müssen in den Service?",
    ],
    ["sa borxh ka Faller edhe Brandner", "Was schuldet Faller?", "Was schuldet Brandner?"],
    // What both are about is named once, and so is the day.
    [
      "Wie viele Angebote haben wir dieses Jahr verschickt und wie viele wurden angenommen?",
      "Wie viele Angebote haben wir dieses Jahr verschickt?",
      "Wie viele Angebote wurden dieses Jahr angenommen?",
    ],
    [
      "Welche Rechnungen haben wir im September geschrieben und welche davon sind noch offen?",
      "Welche Rechnungen haben wir im September geschrieben?",
      "Welche Rechnungen vom September sind noch offen?",
    ],
    [
      "Welche Baustellen laufen und welche sind geplant?",
      "Welche Baustellen laufen?",
      "Welche Baustellen sind geplant?",
    ],
    [
      "sa oferta jane te hapura edhe cilat skadojne kete muaj",
      "Wie viele Angebote sind offen?",
      "Welche Angebote laufen diesen Monat ab?",
    ],
    [
      "Wer hat im September am meisten gearbeitet und wer am wenigsten?",
      "Wer hat im September am meisten gearbeitet?",
      "Wer hat im September am wenigsten gearbeitet?",
    ],
    [
      "Was haben wir im September für Diesel und Miete bezahlt?",
      "Was haben wir im September für Diesel bezahlt?",
      "Was haben wir im September für Miete bezahlt?",
    ],
    [
      "Was ist teurer, die Büroetage oder das Dachgeschoss?",
      "Was kostet die Büroetage?",
      "Was kostet das Dachgeschoss?",
    ],
    [
      "Haben wir im September mehr eingenommen als ausgegeben?",
      "Zahlungen September",
      "Was haben wir im September ausgegeben?",
    ],
    [
      "Wie viel Urlaub hat Luan noch und wann nimmt er ihn?",
      "Wie viel Urlaub hat Luan noch?",
      "Wann hat Luan Urlaub?",
    ],
    [
      "Wer ist am Freitag frei und wer am Montag?",
      "Wer ist am Freitag frei?",
      "Wer ist am Montag frei?",
    ],
    [
      "Welche Baustellen enden diese Woche und welche nächste?",
      "Welche Baustellen enden diese Woche?",
      "Welche Baustellen enden nächste Woche?",
    ],
    [
      "kush punon neser edhe kush eshte ne pushim",
      "Wer arbeitet morgen?",
      "Wer hat morgen Urlaub?",
    ],
    [
      "Was hat der Transporter dieses Jahr gekostet und was der Pritschenwagen?",
      "Was hat der Transporter dieses Jahr gekostet?",
      "Was hat der Pritschenwagen dieses Jahr gekostet?",
    ],
    [
      "Hat Luan letzte Woche mehr gearbeitet als Marek?",
      "Wie viel hat Luan letzte Woche gearbeitet?",
      "Wie viel hat Marek letzte Woche gearbeitet?",
    ],
    [
      "sa pare kane hy ne shtator edhe sa kemi shpenzu",
      "Zahlungen September",
      "Was haben wir im September ausgegeben?",
    ],
  ];
  for (const [question, first, second] of pairs) {
    expect(ask(question)).toMatchObject({ rows: ask(first)?.rows ?? [], also: ask(second) });
  }
  // Who comes is asked of the same customer, and of the days on which the firm is there.
  const coming = ask(
    "Herr Faller hat angerufen und will wissen, wann wir bei ihm weitermachen und wer kommt, was kann ich ihm sagen?",
  );
  expect(coming?.say).toBe(says("Wann kommen wir zu Faller?"));
  expect(coming?.also?.say).toMatch(/^13\.10\.2026 – \S+ Nadine Huber\.$/);
  expect(ask("Wie steht die Büroetage und wer arbeitet dort?")?.also?.say).toBe(
    says("Wer ist heute auf der Büroetage?"),
  );
  expect(ask("Was steht morgen an und wer arbeitet wo?")?.also?.say).toBe(
    says("Wer arbeitet morgen wo?"),
  );
  expect(says("Wann muss der Transporter zum TÜV und wer fährt ihn hin?")).toContain(
    "„wer fährt ihn hin“",
  );
  // Who goes to the one that begins next
  expect(
    ask("Welche Baustelle fängt als nächstes an und wer ist dort eingeplant?")?.also?.say,
  ).toMatch(/^22\.10\.2026 – \S+ Sven Oertel\.$/);
  const worked = ask("sa ore ka punu Luani muajin e kaluar edhe a ka pasë naj ditë pushim?");
  expect(worked?.say).toBe(says("Stunden Luan September"));
  expect(worked?.also?.say).toContain("Sep 2026");
  // "Edhe" is "noch", too.
  expect(ask("sa fatura kemi edhe per me i pagu")).toEqual(ask("Was müssen wir noch zahlen?"));
  // How long, or how many were planned, is no question of its own.
  for (const question of [
    "Wer hat Urlaub und wie lange?",
    "Qui est en congé et pour combien de temps ?",
    "Kush është në pushim edhe sa gjatë?",
  ]) {
    const away = ask(question);
    expect(away?.rows?.[0]?.sub).toContain("13.10.2026 – 16.10.2026");
    expect(away?.also).toBeUndefined();
  }
  const booked = ask(
    "Wie viele Stunden sind auf der Büroetage schon angefallen und wie viele waren geplant?",
  );
  expect(booked?.say).toMatch(/^BS-0012/);
  expect(booked?.also).toBeUndefined();
  // The second half is about the first one's customer.
  expect(says("Was schuldet uns Steinbrenner und wann muss er zahlen?")).toBe(
    says("Was schuldet uns Steinbrenner?"),
  );
});

test("who finds nothing in a period, or of a state, sees what there is besides", () => {
  const { docs, customers, events } = open("de");
  const [kiefer, brandner] = [customers[KIEFER]?.id, customers[BRANDNER]?.id];
  const none = ask("Rechnungen an Brandner im Mai 2024");
  const own = docs.filter(({ type, customerId }) => type === "rechnung" && customerId === brandner);
  expect(none?.say).toContain("Umsatz Mai 2024: ");
  expect(none?.say).toContain(`Insgesamt: ${own.length} Rechnung`);
  // What is expected stays what is expected, and what was paid what was paid.
  expect(says("Welche Zahlungen kommen im Dezember noch rein?")).toContain(
    `Insgesamt: ${says("Offene Rechnungen")}`,
  );
  expect(says("Was haben wir im Mai 2024 für Diesel bezahlt?")).toContain("Insgesamt: Bezahlt ");
  // A draft isn't accepted, but it is there.
  const draft = docs.find(
    ({ customerId, status }) => customerId === kiefer && status === "entwurf",
  );
  const accepted = ask(`Hat Kiefer das Angebot für ${draft?.subject} angenommen?`);
  expect(accepted?.rows?.[0]).toMatchObject({ href: `#/dokument/${draft?.id}` });
  const waiting = ask("Welche Angebote sind noch unbeantwortet?")?.rows;
  expect(waiting).toHaveLength(ask("Offene Angebote")?.rows?.length ?? 0);
  const withCustomers = events.filter(
    ({ customerId, kind, date }) => customerId && kind !== "einsatz" && date > TODAY,
  );
  const free = ask("Haben wir am Sonntag Kundentermine?");
  expect(free?.say).toMatch(/^Keine Termine am 18\.10\.2026 \(Kundentermin\)\. Insgesamt: /);
  expect(free?.rows).toHaveLength(withCustomers.length);
  expect(says("Was kostet ein Swimmingpool?")).toContain("„Swimmingpool“");
  expect(says("Gibt es offene Rechnungen vom Sommer?")).toContain("(01.06.2026 – 31.08.2026)");
});

test("what a long list leaves out is counted, and the daily work on sites hides no appointment", () => {
  const { docs, events, catalog } = open("de");
  const isOf2026 = ({ date }: { date: string }) => date.startsWith("2026");
  const invoices = docs.filter(({ type, status }) => type === "rechnung" && status !== "entwurf");
  const week = events.filter(({ date }) => date >= "2026-10-12" && date <= "2026-10-18");
  for (const [question, count] of [
    ["Alle Rechnungen 2026", invoices.filter(isOf2026).length],
    ["Zahlungen 2026", invoices.flatMap(({ payments }) => payments).filter(isOf2026).length],
    ["Welche Angebote haben wir dieses Jahr verschickt?", docs.filter(isSent).length],
    ["Termine diese Woche", week.length],
    ["Welche Leistungen bieten wir an?", catalog.length],
  ] as const) {
    const { rows = [], unseen = 0, more } = ask(question) ?? {};
    expect([question, rows.length + unseen]).toEqual([question, count]);
    expect(unseen).toBeGreaterThan(1);
    expect(more).toHaveProperty("href");
  }
  const own = week.filter(({ kind }) => kind !== "einsatz").map(({ title }) => title);
  expect(own.length).toBeGreaterThan(1);
  const shown = ask("Termine diese Woche")?.rows?.map((row) => row.t);
  expect(shown?.slice(0, own.length).sort()).toEqual(own.sort());
  // "Mit wem?" is answered by those with somebody.
  const [row, ...others] = ask("Mit wem habe ich am Mittwoch den Termin?")?.rows ?? [];
  expect(row?.sub).toContain("Kiefer");
  expect(others).toEqual([]);
});

test("two periods beside each other have a sum each", () => {
  for (const [lang, sum, question] of [
    ["de", "Umsatz", "Haben wir 2026 mehr Umsatz gemacht als 2025?"],
    ["fr", "chiffre", "On a fait combien de chiffre en 2026 par rapport à 2025 ?"],
    ["sq", "qarkullimi", "Sa është qarkullimi sivjet krahasuar me vitin e kaluar?"],
  ] as const) {
    open(lang);
    expect(ask(question)).toMatchObject({
      say: says(`${sum} 2026`),
      also: { say: says(`${sum} 2025`) },
    });
  }
  for (const [lang, sum, question] of [
    ["de", "Umsatz September", "Haben wir im September mehr Umsatz gemacht als letztes Jahr?"],
    ["fr", "chiffre septembre", "chiffre de septembre par rapport à l'année dernière"],
    ["sq", "qarkullimi shtator", "qarkullimi i muajit te kalum krahasu me vjet"],
    ["de", "Umsatz September", "Vergleich Umsatz September Vorjahr"],
    ["de", "Umsatz September", "Mehr Umsatz als letztes Jahr im September?"],
    ["fr", "devis acceptés", "comparer les devis acceptés cette année et l'année dernière"],
  ] as const) {
    open(lang);
    expect(ask(question)).toMatchObject({
      say: says(`${sum} 2026`),
      also: { say: says(`${sum} 2025`) },
    });
  }
  for (const [lang, sum, other, question] of [
    ["de", "Umsatz August", "Umsatz Juli", "Haben wir im August mehr Umsatz gemacht als im Juli?"],
    // The one before is told from the first, not from today.
    [
      "de",
      "Umsatz September",
      "Umsatz August",
      "Haben wir im letzten Monat mehr umgesetzt als im Monat davor?",
    ],
    ["de", "Umsatz August", "Umsatz Juli", "Umsatz August gegenüber Vormonat"],
    [
      "de",
      "Umsatz 2025",
      "Umsatz 2024",
      "Haben wir letztes Jahr mehr umgesetzt als im Jahr davor?",
    ],
    [
      "de",
      "Umsatz 3. Quartal",
      "Umsatz 2. Quartal",
      "Umsatz im 3. Quartal und im Quartal davor im Vergleich",
    ],
    [
      "fr",
      "heures la semaine dernière",
      "heures du 28.09. au 04.10.",
      "on a fait plus d'heures la semaine dernière que la semaine d'avant ?",
    ],
    [
      "sq",
      "qarkullimi shtator",
      "qarkullimi gusht",
      "A kemi faturu muajin e kaluar ma shume se muajin para tij?",
    ],
    // Each is asked for.
    [
      "de",
      "Stunden Luan August",
      "Stunden Luan September",
      "Wie viele Stunden hat Luan im August gearbeitet und wie viele im September?",
    ],
    [
      "fr",
      "chiffre août",
      "chiffre septembre",
      "combien on a facturé en août et combien en septembre",
    ],
    [
      "sq",
      "orët Luani shtator",
      "orët Luani gusht",
      "sa ore ka bo Luani ne shtator edhe sa ne gusht",
    ],
    [
      "sq",
      "qarkullimi gusht",
      "qarkullimi korrik",
      "A kemi pas ma shumë qarkullim në gusht se në korrik?",
    ],
  ] as const) {
    open(lang);
    expect(ask(question)).toMatchObject({ say: says(sum), also: { say: says(other) } });
  }
});

test("a word more, another spelling or a clause beside it ask the same", () => {
  const pairs: Readonly<Record<Lang, readonly (readonly [string, string])[]>> = {
    de: [
      ["Umsatz 2026 ohne MwSt", "Umsatz 2026"],
      ["wie legt man eine baustelle an", "Wie lege ich eine Baustelle an?"],
      ["gröste rechnung dieses jahr", "größte Rechnung dieses Jahr"],
      ["grösten kunden dieses jahr", "größte Kunden dieses Jahr"],
      ["welche angebote über 5000 euro laufen noch", "offene Angebote über 5000 Euro"],
      ["Was wird diesen Monat noch fertig?", "Welche Baustellen werden diesen Monat fertig?"],
      ["Können wir den Anhänger am 20. haben?", "Ist der Anhänger am 20. frei?"],
      ["Hat Luan nächste Woche was zu tun?", "Wo arbeitet Luan nächste Woche?"],
      ["Wer hat die Duschen in der Turnhalle gefliest?", "Wer hat in der Turnhalle gearbeitet?"],
      ["Kilometerstand Pritsche", "Kilometerstand Pritschenwagen"],
      ["wie mahne ich einen kunden der nicht zahlt", "Wie schicke ich eine Mahnung?"],
      ["Was haben wir bei Frau Seger verdient?", "Gewinn Baustelle Seger"],
      ["Was müssen wir noch verrechnen?", "Was ist abzurechnen?"],
      ["Wen kann ich morgen nach Lahr schicken?", "Wer arbeitet morgen wo?"],
      ["Kriegt Steinbrenner noch ne Rechnung von uns?", "Was ist bei Steinbrenner abzurechnen?"],
      ["Herr Kiefer will wissen was das Laminat jetzt kostet", "Was kostet Laminat?"],
      ["Wie viele Leute haben wir morgen in Lahr?", "Wer ist morgen in Lahr?"],
      ["Wie viel hat Seger bis jetzt gezahlt?", "Wie viel hat Seger insgesamt gezahlt?"],
      ["Wer bekommt diese Woche noch Geld von uns?", "Was müssen wir diese Woche zahlen?"],
      ["Was kann ich jetzt verrechnen?", "Was ist abzurechnen?"],
      ["Was müssen wir jetzt bezahlen?", "Was müssen wir noch zahlen?"],
      ["Wie hoch ist die Miete für unsere Werkstatt?", "Was kostet uns die Miete?"],
      ["Was ist bei Frau Seger hängen geblieben?", "Gewinn Baustelle Seger"],
      ["Wie viele Arbeiter haben wir?", "Wie viele Mitarbeiter haben wir?"],
      ["Wer ist im Urlaub, ich muss die Einteilung machen", "Wer ist im Urlaub?"],
      ["Kann Marek einen Anhänger ziehen?", "Darf Marek den Anhänger fahren?"],
      ["unsere Lieferanten", "Welche Lieferanten haben wir?"],
      ["Welche Mitarbeiter haben wir?", "Wie viele Mitarbeiter haben wir?"],
      ["Wie viele Mitarbeiter fehlen heute?", "Wer fehlt heute?"],
      ["Wie viel ist noch offen von Seger, ich telefoniere gerade mit ihr", "Was schuldet Seger?"],
      ["Wen muss ich heute anrufen?", "Angebote ohne Antwort"],
      ["Was muss ich bestellen?", "Was muss ich noch bestellen?"],
      ["Was muss in der Wohnung 7 noch gemacht werden?", "Offene Aufgaben Wohnung 7"],
      ["Welche Angebote sind offen und wie lange gelten sie noch?", "Offene Angebote"],
      ["Wie kommen wir in die Wohnung 7 rein?", "Schlüssel Wohnung 7"],
      ["Wie viele sind wir?", "Wie viele Mitarbeiter haben wir?"],
      ["Ich müsste mal wissen, was Steinbrenner noch schuldet", "Was schuldet Steinbrenner noch?"],
      ["Haben wir im September Geld bekommen?", "Zahlungseingänge im September"],
      ["Kommt Herr Kiefer morgen ins Büro?", "Termine mit Kiefer morgen"],
      ["Sind wir diese Woche bei Faller?", "Termine mit Faller diese Woche"],
      ["Wer hat an Weihnachten Urlaub?", "Urlaub vom 24.12. bis 26.12."],
      ["Wer hat an Ostern Urlaub?", "Urlaub vom 26.3. bis 29.3."],
      ["Zeig mir die offenen Angebote", "Offene Angebote"],
      ["Wem muss ich eine Rechnung schicken?", "Was ist abzurechnen?"],
      ["Wer ist der Bauleiter auf der Büroetage?", "Ansprechpartner Büroetage"],
      ["Sind alle Stunden vom September eingetragen?", "Fehlende Stunden September"],
      ["Welcher Mitarbeiter hat am meisten Urlaub?", "Wer hat noch am meisten Urlaub?"],
      ["Krankmeldung eintragen", "Wie trage ich eine Krankmeldung ein?"],
      ["Wie hoch ist die Telefonrechnung?", "Ist die Telefonrechnung bezahlt?"],
      ["Welche Lieferanten haben wir?", "Größte Lieferanten"],
      ["Welche Rechnungen an Faller sind bezahlt?", "Zahlungen von Faller"],
      ["Wie viele Tage haben wir auf dem Dachgeschoss gearbeitet?", "Stunden Dachgeschoss"],
      ["Schaden melden", "Fahrzeuge mit QR-Code"],
      ["Ist das Bad von Brandner fertig?", "Wann war das Bad von Brandner fertig?"],
      ["Haben wir einen Kunden in Gengenbach?", "Welche Kunden haben wir in Gengenbach?"],
    ],
    sq: [
      ["qarkullimi 2026 pa TVSH", "qarkullimi 2026"],
      ["sa pushim i ka met Tobiasit", "sa pushim i ka mbet Tobiasit"],
      ["sa pare na kan met me i marr", "Kush na ka borxh?"],
      ["kur ka fillu me punu te ne Nadine", "prej kur punon Nadine te ne"],
      ["kur ka ardh Nadine ne firme", "prej kur punon Nadine te ne"],
      ["qe sa kohe punon Nadine te ne", "prej kur punon Nadine te ne"],
      ["desha me dit kush punon sot", "kush punon sot"],
      ["o shef kush punon sot", "kush punon sot"],
      ["orari i javes", "plani i javes"],
      ["cilave kliente duhet mju qu kujtese", "kujt duhet me i dergu kujtese"],
      ["çka mbarojmë këtë javë", "cilat kantiere mbarojnë këtë javë"],
      ["a osht e lir rimorkja me 20", "A është rimorkio e lirë më 20?"],
      ["qka kemi per me faturu ende", "cka duhet me faturu"],
      ["sa e kem qmimin per laminat", "sa kushton laminati"],
      ["sa kemi fitu te kantieri i katrin seger", "fitimi kantieri katrin seger"],
      ["Me thirri Faller, a ia kemi dergu faturen?", "faturat Faller"],
      ["cilat raporte nuk jane ende nenshkru", "raportet e panenshkruara"],
      ["sa kushton me i ly muret", "sa kushton me i lye muret"],
      ["qka mundem me faturu tash", "cka duhet me faturu"],
      ["cka nuk guxoj me harru javen tjeter", "afatet javen tjeter"],
      ["sa vetë jemi në firmë", "sa puntor i kena"],
      ["sa punonjës kemi", "sa puntor i kena"],
      ["cilët klientë duhet me i thirr", "oferta pa përgjigje"],
      ["sa punëtorë mungojnë sot", "kush mungon sot"],
      ["cilat fatura kanë skadu", "faturat me vonesë"],
      ["kush është në pushim, duhet me ba planin", "kush është në pushim"],
      ["si ta shtojme nje klient", "si ta shtoj nje klient"],
      ["furnitorët", "cilët furnitorë i kemi"],
      ["sa orë mbesin te banjat", "orët te Bäder, Haus C"],
      ["kur fillon puna te shkallët", "kur fillon puna te Treppenhäuser"],
      ["sa i kena pagu Schnurrit", "sa i kemi pagu Schnurr"],
      ["cilat oferta jan ende hapun", "ofertat e hapura"],
      ["qka kem me bo nesër", "cka duhet me kry neser"],
      ["sa e kemi faturën e telefonit", "a është pagu fatura e telefonit"],
      ["kush është me pushim mjekësor", "kush osht i smurt"],
      ["cili punëtor ka ma shumë pushim", "kush ka ende ma shumti pushim"],
      ["a ka puna te Faller këtë javë", "terminet me Faller këtë javë"],
      ["kujt duhet me i dërgu faturë", "cka duhet me faturu"],
      ["kush ka pushim për Krishtlindje", "pushimet prej 24.12. deri 26.12."],
    ],
    fr: [
      ["qui a la camionnette en ce moment", "qui a le fourgon en ce moment"],
      ["jours de maladie cette année, par personne", "jours de maladie cette année"],
      ["rappelle-moi les factures ouvertes", "factures ouvertes"],
      ["On peut avoir la remorque le 20 ?", "La remorque est libre le 20 ?"],
      ["total facturé à Foyers du Ried en 2026 hors taxe", "facturé à Foyers du Ried en 2026"],
      ["Bonjour, j'ai Brandner au téléphone, il demande où en est sa facture", "factures Brandner"],
      ["qu'est-ce qu'on termine cette semaine ?", "chantiers qui se terminent cette semaine"],
      ["rendez-vous terminés hier", "rendez-vous hier"],
      ["Combien de véhicules sont libres ?", "Quels véhicules sont libres ?"],
      ["rapports pas encore signés", "rapports non signés"],
      ["comment relancer un client qui paie pas", "comment envoyer une relance"],
      ["Seger a payé, qu'est-ce qui reste ouvert ?", "Seger factures ouvertes"],
      ["Qui a écrit la facture de Faller ?", "factures Faller"],
      ["Seger a payé combien jusqu'à maintenant ?", "Seger a payé combien en tout ?"],
      ["On a gagné combien sur les combles de Mme Seger ?", "bénéfice combles Seger"],
      ["qu'est ce que je peux facturer maintenant", "rapports à facturer"],
      ["A quelle heure je vois Kieffer pour son devis ?", "rendez-vous Kieffer"],
      ["comment on rentre sur le chantier steinmetz", "code d'accès chantier Steinmetz"],
      [
        "Qu'est-ce que je ne dois pas oublier la semaine prochaine ?",
        "échéances semaine prochaine",
      ],
      ["combien on est dans l'entreprise", "combien de salariés avons-nous ?"],
      ["on est combien ?", "combien de salariés avons-nous ?"],
      ["combien de collaborateurs avons-nous ?", "combien de salariés avons-nous ?"],
      ["Qui est en congé, je dois faire le planning", "Qui est en congé ?"],
      ["João peut tracter une remorque ?", "João a le droit de conduire la remorque ?"],
      ["comment j'ajoute un chantier", "comment ajouter un chantier"],
      ["comment j'ajoute un client", "comment ajouter un client"],
      ["nos fournisseurs", "Quels fournisseurs avons-nous ?"],
      ["quels clients dois-je appeler", "devis sans réponse"],
      ["quels clients n'ont pas reçu de facture", "rapports à facturer"],
      ["qui est en congé maladie ?", "qui est malade ?"],
      ["Qu'est-ce qu'on a fait hier ?", "qui a travaillé où hier ?"],
      ["Est-ce que M. Kieffer vient demain ?", "rendez-vous Kieffer demain"],
      ["À combien s'élèvent les factures impayées de Steinmetz ?", "factures ouvertes Steinmetz"],
      ["montre-moi les chantiers en retard", "chantiers en retard"],
      ["Quels sont les horaires de Luan demain ?", "où travaille Luan demain ?"],
      ["À qui dois-je envoyer une facture ?", "rapports à facturer"],
    ],
  };
  for (const lang of ["de", "sq", "fr"] as const) {
    open(lang);
    expect(pairs[lang].map(([question]) => says(question))).toEqual(
      pairs[lang].map(([, plain]) => says(plain)),
    );
  }
});

test("an offer tells its gross sum, an invoice its last reminder, and who isn't late what he owes", () => {
  const { docs } = open("de");
  const offer = docs.find(({ type, cust }) => type === "angebot" && cust?.lastName === "Kiefer");
  const told = JSON.stringify(ask(`Was haben wir Kiefer für ${offer?.subject} angeboten?`));
  expect(told).toContain(money(totalsOf(offer as Doc).gross));

  const { open: owed, overdue } = survey(S.data as FirmData, TODAY);
  const [late] = overdue;
  const reminder = { id: "r", deadline: "", fee: cents(0), text: "" };
  const reminders = [
    { ...reminder, level: 1, date: "2026-09-01" },
    { ...reminder, level: 2, date: "2026-09-21" },
  ];
  Object.assign(late?.doc ?? {}, { reminders });
  const name = custName(late?.doc.cust);
  const rows = ask(`Wann haben wir ${name} zuletzt gemahnt?`)?.rows;
  expect(JSON.stringify(rows)).toContain("1. Mahnung 21.09.2026");

  const due = owed.filter((invoice) => !overdue.includes(invoice));
  for (const question of [
    "Welche Rechnungen sind noch nicht fällig?",
    "Quelles factures ne sont pas encore échues ?",
  ])
    expect(says(question)).toContain(
      `${due.length} offene Rechnungen, zusammen ${money(sumOf(due, "open"))}`,
    );

  const punctual = owed.find(({ doc }) =>
    overdue.every((other) => other.doc.customerId !== doc.customerId),
  );
  const answer = ask(`Ist ${custName(punctual?.doc.cust)} im Verzug?`);
  expect(answer?.say).toContain("Keine überfälligen Rechnungen.");
  expect(answer?.rows?.[0]?.v).toBe(money(punctual?.sums.open));
});

test("what a customer owes is summed, and what he has paid of an invoice is told", () => {
  const { customers } = open("de");
  const { open: unpaid } = survey(S.data as FirmData, TODAY);
  const inPart = unpaid.find(({ doc }) => doc.payments.length > 0);
  // None of them is the largest, but together they are.
  const two = unpaid.toSorted((a, b) => b.sums.open - a.sums.open).slice(1, 3);
  const debtor = customers[KIEFER];
  for (const { doc } of two) Object.assign(doc, { customerId: debtor?.id, cust: debtor });
  const owed = money(sumOf(two, "open"));
  for (const question of [
    "Welcher Kunde schuldet uns am meisten?",
    "Wer schuldet uns das meiste Geld?",
    "cili klient na ka borxh ma s'shumti",
    "quel client nous doit le plus d'argent",
    "Quel client a le plus de factures impayées ?",
  ])
    expect(says(question)).toContain(`Thomas Kiefer: ${owed} (2 offene Rechnungen)`);

  const { gross = 0, open: left = 0 } = inPart?.sums ?? {};
  const paid = `${money(cents(gross - left))} von ${money(cents(gross))} bezahlt`;
  for (const question of [
    "Hat Brandner schon bezahlt?",
    "a ka pagu Brandneri",
    "Brandner a payé ?",
  ])
    expect(ask(question)?.rows?.[0]?.sub).toContain(paid);
});

test("what is more, less or older than the question says is left out, or it says that it wasn't heeded", () => {
  const data = open("de");
  const { bills = [] } = data;
  const large = bills.filter(
    (bill) => payState(data, bill, TODAY) !== "bezahlt" && bill.gross > 50_000,
  );
  expect(
    ask("Welche Lieferantenrechnungen sind über 500 Euro?")?.rows?.map(({ href }) => href),
  ).toEqual(large.map(({ id }) => `#/eingang/${id}`));
  // "2000" is no year.
  expect(ask("Rechnungen 2025 über 2000 Euro")).not.toHaveProperty("also");
  const owed = survey(S.data as FirmData, TODAY).open.filter(({ sums }) => sums.open < 200_000);
  expect(says("Welche Rechnungen unter 2000 Euro sind noch offen?")).toBe(
    `${owed.length} offene Rechnungen, zusammen ${money(sumOf(owed, "open"))}. (< ${money(cents(200_000))})`,
  );
  expect(says("Welche Angebote sind älter als 30 Tage und noch offen?")).toMatch(
    /^Keine offenen Angebote. \(> 30 Tage\) Insgesamt: 2 offene/,
  );
  expect(says("Welche Angebote über 5000 Euro sind seit mehr als zwei Wochen offen?")).toMatch(
    /^Keine offenen Angebote. \(> 5.000,00\s€, > 14 Tage\)/,
  );
  expect(ask("Wer hat noch mehr als 28 Urlaubstage?")?.rows).toEqual([]);
  expect(says("Wer war mehr als 3 Tage krank?")).toMatch(
    /^Nicht berücksichtigt: „mehr als 3 Tage“/,
  );
  expect(says("Welche Kunden schulden uns mehr als 10000 Euro und sind überfällig?")).toContain(
    "1 Rechnung ist überfällig",
  );
});

test("what is overdue is told without what isn't, and with the firm's own bills", () => {
  const data = open("de");
  const late = (data.bills ?? []).filter((bill) => payState(data, bill, TODAY) === "ueberfaellig");
  const first = allDeadlines().filter(({ date }) => date && date < TODAY);
  for (const question of [
    "überfällige Fristen",
    "Quelles échéances sont dépassées ?",
    "cilat afate kane kalu",
  ])
    expect(ask(question)?.rows).toHaveLength(first.length);
  expect(ask("Was ist überfällig?")?.also?.rows?.map(({ href }) => href)).toEqual(
    late.map(({ id }) => `#/eingang/${id}`),
  );
  expect(says("Überstunden diesen Monat")).toMatch(/: niemand$/);
  // Neither a rank that no list has, nor what wasn't there, is told by something else.
  for (const question of [
    "Welcher Kunde zahlt am schnellsten?",
    "Welche Baustelle ist am weitesten weg?",
  ])
    expect(says(question)).toBe(UNKNOWN);
  expect(says("Haben wir die Miete für Oktober schon bezahlt?")).toMatch(
    /^Keine Zahlungen Okt 2026/,
  );
});

test("the last bill of a supplier is told in full, whether it is paid or not", () => {
  for (const [lang, question] of [
    ["de", "Wie hoch war die letzte Rechnung vom Tankhof Süd?"],
    ["fr", "La dernière facture de Station du Ladhof, elle était de combien ?"],
    ["sq", "sa ka qenë fatura e fundit e Tankhof Süd"],
  ] as const) {
    const { bills = [] } = open(lang);
    const own = bills.filter(({ supplier }) => /^(?:Tankhof|Station)/.test(supplier));
    const last = own.sort((a, b) => b.date.localeCompare(a.date))[0];
    expect(ask(question)?.rows).toMatchObject([
      { v: money(last?.gross), href: `#/eingang/${last?.id}` },
    ]);
  }
});

test("who is new among the customers, and who has gone home, is told", () => {
  const { customers, employees } = open("de");
  const [first] = customers;
  Object.assign(first ?? {}, { createdAt: parseISO("2026-03-02").getTime() });
  for (const question of [
    "Neue Kunden dieses Jahr",
    "nouveaux clients cette année",
    "sa klientë të rinj kemi",
  ])
    expect(ask(question)).toMatchObject({
      say: "1 Kunde (neu 2026)",
      rows: [{ t: custName(first) }],
    });
  const { data } = S;
  const gone = employees.filter(({ id }) =>
    ofDay(data as FirmData, "2026-10-12", id).some(({ st }) => st === "end"),
  );
  expect(gone).not.toEqual([]);
  for (const question of ["Wer hat gestern Feierabend gemacht?", "qui a fini sa journée hier ?"])
    for (const person of gone) expect(says(question)).toContain(empName(person));
  expect(says("Wer hat heute schon Feierabend?")).toBe("Heute · Feierabend: niemand");
});

test("whose hours and holidays are meant by who asks is known by his name", () => {
  open("de");
  for (const question of [
    "Wie viele Stunden habe ich im September gearbeitet?",
    "sa orë kam punu në shtator",
  ])
    expect(says(question)).toBe("Für wen? Schreiben Sie den Namen des Mitarbeiters dazu.");
  Object.assign(S.user ?? {}, { name: "Luan Berisha" });
  expect(says("Wie viele Stunden habe ich im September gearbeitet?")).toBe(
    says("Stunden Luan September"),
  );
  expect(says("Combien de congés me reste-t-il ?")).toBe(says("Resturlaub Luan"));
});

test("the rules of German books are told to German firms alone", () => {
  open("de");
  expect(ask("Wie storniere ich eine Rechnung?")?.text).toContain("GoBD");
  open("fr");
  expect(ask("comment faire un avoir")?.text).toMatch(/archive[^(]*$/);
});

test("how many work for the firm is told on a Sunday, too", () => {
  open("de");
  vi.setSystemTime(parseISO("2026-10-18"));
  for (const question of [
    "Wie viele Mitarbeiter haben wir?",
    "sa puntor i kemi",
    "on est combien ?",
  ])
    expect(says(question)).toBe("7 Mitarbeiter. Heute: 0 von 7 Mitarbeitenden eingeplant.");
  expect(says("Wie viele Leute sind wir ohne Büro?")).toBe(UNKNOWN);
});

// ---- Who may know, and what is opened ----

test("nobody learns what his role may not see", () => {
  const { sites } = open("de", "bauleiter");
  const refusal = "Das darf Ihre Benutzerrolle nicht sehen.";
  const hidden = [
    "Offene Rechnungen",
    "Umsatz von Roth",
    "Umsatz 2025",
    "Stunden von Luan",
    "Was kosten Fliesen?",
    "Wer hat diesen Monat Geburtstag?",
    "Wer hat die meisten Überstunden?",
  ];
  expect(hidden.map(says)).toEqual(hidden.map(() => refusal));
  expect(says("Schreib ein Angebot über 30 m² Fliesen")).toBe(refusal);

  const site = ask(`Wie steht ${sites[OFFICE]?.number}?`);
  expect(site?.rows?.map((row) => row.t)).toEqual(["Status", "Stunden"]);
  expect(site?.note).toBeUndefined();
  expect(says("Wer arbeitet heute wo?")).toContain("6 von 7");

  // Who may see the staff may not see the pay.
  open("de", "user");
  Object.assign(S.user ?? {}, { perms: { hr: true } });
  expect(says("Telefon Luan")).toContain("Luan");
  expect(says("Was verdient Luan?")).toBe(refusal);

  open("de", "buchhaltung");
  expect(says("Erstelle eine Rechnung")).toBe(refusal);
  expect(says("Stunden von Luan")).toBe(refusal);
});

test("what is asked for is opened, if the role may open it", () => {
  const { sites, docs } = open("de");
  ask(`Öffne die Rechnungen der Baustelle ${sites[FLAT]?.number}`);
  expect(go).toHaveBeenLastCalledWith(`/baustellen/${sites[FLAT]?.id}`);
  const invoice = docs.findLast(({ type }) => type === "rechnung");
  ask("Öffne die Rechnung von Kiefer");
  const ofKiefer = docs.findLast(
    ({ cust, type }) => cust?.lastName === "Kiefer" && type === "rechnung",
  );
  expect(go).toHaveBeenLastCalledWith(`/dokument/${ofKiefer?.id}`);
  ask(`zeig mir Rechnung ${Number(invoice?.number.slice(-4))}`);
  expect(go).toHaveBeenLastCalledWith(`/dokument/${invoice?.id}`);
  // From the series of one computer.
  const own = { ...(invoice as Doc), id: "own", number: `${invoice?.number}-2` };
  docs.push(own, { ...own, id: "second", number: "RE-2026-0002" });
  for (const [question, id] of [
    [`zeig mir ${own.number}`, "own"],
    [`zeig mir ${invoice?.number}`, invoice?.id],
    ["zeig mir Rechnung 2", "second"],
  ]) {
    ask(question ?? "");
    expect(go).toHaveBeenLastCalledWith(`/dokument/${id}`);
  }
  expect(says("Zeig mir die Rechnungen")).toBe("Geöffnet.");
  expect(go).toHaveBeenLastCalledWith("/rechnungen");

  open("de", "bauleiter");
  go.mockClear();
  expect(says("Zeig mir die Rechnungen")).toBe("Das darf Ihre Benutzerrolle nicht sehen.");
  expect(go).not.toHaveBeenCalled();
});

test("somebody's deadlines are his own, however far away", () => {
  const { employees } = open("de");
  const [own, other] = employees.slice(LUAN);
  const paper = { id: "p", title: "Führerschein", name: "f.pdf", remind: 0 };
  for (const [employee, expires] of [
    [own, "2029-03-01"],
    [other, "2026-10-20"],
  ] as const) {
    Object.assign(employee ?? {}, { docs: [{ ...paper, expires }] });
  }
  const answer = ask("Wann läuft der Führerschein von Luan ab?");
  expect(answer?.rows).toMatchObject([{ t: "Führerschein", v: "01.03.2029" }]);
});

test("days off are counted in the month that is asked for", () => {
  open("de");
  const answer = ask("Wie viele Urlaubstage hat Tobias im September genommen?");
  expect(answer?.rows).toEqual([{ t: "Urlaub Sep 2026", v: "5 Tage" }]);
  // He is away until the 16th: today stands in the hours already, the rest in the plan.
  const left = ask("Wie viel Resturlaub hat Tobias?");
  expect(left?.rows).toEqual([{ t: "Urlaub geplant", v: "3 Tage" }]);
});

test("who has birthday in a month, and whose days were too long, is told", () => {
  const { employees, time } = open("de");
  expect(says("Wer hat letzte Woche mehr als 40 Stunden gearbeitet?")).toMatch(/> 40 h: niemand$/);
  const born = (month: string) =>
    employees.filter(({ birthDate }) => birthDate.slice(5, 7) === month).map(empName);
  const [marek] = employees.slice(MAREK);
  Object.assign(time["2026-09"]?.[marek?.id ?? ""] ?? {}, { 1: 10.5, 2: 9 });
  const names = (question: string) => ask(question)?.rows?.map(({ t }) => t);
  for (const [october, january, overtime] of [
    ["Wer hat diesen Monat Geburtstag?", "Geburtstage im Januar", "Überstunden September"],
    ["ditëlindjet këtë muaj", "kush e ka ditëlindjen në janar", "orët shtesë në shtator"],
    [
      "les anniversaires ce mois",
      "qui a son anniversaire en janvier ?",
      "qui a fait le plus d'heures sup le mois dernier ?",
    ],
  ] as const) {
    expect(names(october)).toEqual(born("10"));
    expect(names(january)).toEqual(born("01"));
    expect(ask(overtime)?.rows?.[0]).toMatchObject({ t: empName(marek), v: "3,5 h" });
  }
  const [luan] = employees.slice(LUAN);
  for (const question of ["Wie viele Überstunden hat Luan?", "combien d'heures sup pour Luan"])
    expect(ask(question)?.rows).toMatchObject([{ t: empName(luan), v: "0 h" }]);
  expect(says("Wer hat nächste Woche Geburtstag?")).toBe("Kein Geburtstag nächste Woche.");
});

test("the last offer is told whatever became of it and of the others", () => {
  for (const [lang, last, isAccepted] of [
    ["de", "Letztes Angebot Wohnhöfe", "Wurde das letzte Angebot angenommen?"],
    ["sq", "oferta e fundit per Wohnhöfe", "a osht pranu oferta e fundit"],
    [
      "fr",
      "Quel est le montant du dernier devis pour Foyers du Ried ?",
      "Le dernier devis a-t-il été accepté ?",
    ],
  ] as const) {
    const data = open(lang);
    const [newest, before] = sentTo(data, WOHNHOEFE).sort((a, b) => compare(b.date, a.date));
    if (!newest || !before) throw new Error("The demo firm has offered them less than it did.");
    // Of all offers the last one is open, and one before it accepted.
    expect(ask(isAccepted)?.rows?.[0]?.t).toContain(newest.number);
    [newest.status, before.status] = [before.status, newest.status];
    expect(says(last)).toContain(money(totalsOf(newest).net));
    expect(ask(last)?.rows).toHaveLength(1);
  }
});

test("whether the last invoice is paid is told by that one", () => {
  const { docs, customers } = open("de");
  const own = docs.filter(
    ({ type, status, customerId }) =>
      type === "rechnung" && status !== "entwurf" && customerId === customers[SCHOOLS]?.id,
  );
  const [last, before] = own.sort((a, b) => compare(b.date, a.date));
  if (before) before.payments = [];
  for (const question of [
    "Ist die letzte Rechnung an Roth bezahlt?",
    "a e ka pagu Roth faturen e fundit",
    "Est-ce que Roth a payé la dernière facture ?",
  ])
    expect(ask(question)?.rows?.map(({ t }) => t.split(" ")[0])).toEqual([last?.number]);
});

test("since when somebody is away is told by the first day of it", () => {
  open("de");
  vi.setSystemTime(parseISO("2026-10-15"));
  for (const question of [
    "Seit wann ist Tobias im Urlaub?",
    "prej kur është Tobias në pushim",
    "Tobias est en congé depuis quand",
  ])
    expect(ask(question)?.rows?.[0]?.sub).toContain("13.10.2026 – 16.10.2026");
});

test("in a new year, too, it is known when somebody paid last", () => {
  const { docs, customers } = open("de");
  vi.setSystemTime(parseISO("2027-01-04"));
  const dates = docs
    .filter(({ customerId }) => customerId === customers[SCHOOLS]?.id)
    .flatMap(({ payments }) => payments.map(({ date }) => date));
  const answer = ask("Wann hat Roth zuletzt bezahlt?");
  expect(answer?.rows?.[0]?.sub).toBe(fmtDate(dates.sort().at(-1)));
});

test("a supplier is found however his bills spell him", () => {
  const { bills = [] } = open("de");
  const [first, second] = bills;
  Object.assign(first ?? {}, { supplier: "Elektro Müller", payments: [], cur: "EUR" });
  Object.assign(second ?? {}, { supplier: "ELEKTRO MÜLLER GmbH", payments: [], cur: "EUR" });
  const owed = money(cents((first?.gross ?? 0) + (second?.gross ?? 0)));
  expect(says("Was schulden wir Elektro Müller?")).toContain(
    `2 offene Rechnungen, zusammen ${owed}`,
  );
  // What he was paid is no answer to what is open, nor the other way round.
  const paidOn = bills.find(({ payments }) => payments.length > 0);
  expect(says(`Wie viel haben wir ${paidOn?.supplier} bezahlt?`)).toMatch(/^Bezahlt /);
  // Two of that name: each is told.
  bills.push({ ...(first as (typeof bills)[0]), id: "other", supplier: "Müller Transporte" });
  const both = JSON.stringify(ask("Was schulden wir Müller?"));
  expect(both).toContain("Elektro Müller");
  expect(both).toContain("Müller Transporte");
  // Neither sends the bills that the question is about.
  Object.assign(first ?? {}, { supplier: "Post AG" });
  expect(says("Welche Rechnungen gehen per Post?")).toBe(
    `Nicht berücksichtigt: „Post“. ${says("Offene Rechnungen")}`,
  );
});

test("a request for an offer is handed on as it was written; blanks ask nothing", () => {
  open("de");
  const message = "Schreib ein Angebot: 30 m² Flisen";
  expect(ask(message)?.message).toBe(message);
  expect(ask(" \n ")).toBeNull();
  const wanted =
    "Erstelle ein Angebot für Kiefer, ich muss ihm 30 m² Fliesen verlegen, weil sie fehlen";
  expect(ask(wanted)?.message).toBe(wanted);
  expect(says("Wie schreibe ich eine Rechnung?")).toBe("Neue Rechnung beginnen");
  expect(says("wie lege ich eine neue rechnung an")).toBe("Neue Rechnung beginnen");
  expect(says("Si ta bëj një faturë?")).toBe("Neue Rechnung beginnen");
  expect(ask("crée une facture pour Roth, 2 heures d'aide")?.message).toContain("Roth");
  expect(ask("Offerte für 25 m² Plättli machen")?.message).toContain("25 m²");
  expect(ask("Wie viele Angebote machen wir im Monat?")?.message).toBeUndefined();
  expect(ask("beje nje oferte per 20 m2 pllaka")?.message).toContain("20 m2");
  expect(says("Wie verschicke ich eine Rechnung?")).toBe("Dokumente per E-Mail senden");
  expect(says("Wie funktioniert die Nachkalkulation?")).toBe("Nachkalkulation einer Baustelle");
  expect(says("Mit wem machen wir am meisten Geschäft?")).toBe(says("Beste Kunden"));
  expect(says("Ist Luan am Donnerstag frei?")).toBe(says("Wo ist Luan am Donnerstag?"));
  expect(says("Wie plane ich die Woche?")).toBe("Einsatzplan der Woche");
  expect(says("Angebot Vinylboden")).toMatch(/^1 offenes Angebot .*\(Vinylboden\)$/);
  expect(says("umsatz mit zumstein")).toContain("„zumstein“ finde ich nicht");
  expect(says("wie stornire ich eine rechnung")).toBe("Rechnung stornieren");
  expect(says("Ist Luan am Montag auf der Baustelle Haus C?")).toBe(says("Luan Montag"));
  expect(says("was macht luan am donnerstag")).toBe(says("Wo ist Luan am Donnerstag?"));
  // It asks for the one that was, not for the coming one.
  expect(says("Hat Nadine im August Urlaub gehabt?")).toContain("Aug 2026");
  expect(says("Takimet e nesërme")).toBe(says("Termine morgen"));
  expect(says("Qu'est-ce que j'ai demain ?")).toBe(says("Termine morgen"));
  expect(says("Est-ce qu'on a quelque chose jeudi ?")).toBe(says("Termine am Donnerstag"));
  expect(says("À quelle heure est mon rendez-vous avec Kiefer ?")).toBe(says("Termin Kiefer"));
  expect(says("Welche Rechnungen haben wir im September erstellt?")).toBe(
    says("Rechnungen September"),
  );
  expect(says("Quelles factures dois-je encore écrire ?")).toBe(says("Was ist abzurechnen?"));
  expect(says("Welche Mitarbeiter sind heute in Kehl?")).toBe(says("Wer ist heute in Kehl?"));
  expect(says("Was haben wir im August fakturiert?")).toBe(says("Umsatz August"));
  expect(says("Wie viel haben wir im August verrechnet?")).toBe(says("Umsatz August"));
  expect(says("Wann müssen die Kinzigwerke zahlen?")).toBe(says("Kinzigwerke offene Posten"));
  expect(says("Qu'est-ce qu'on doit encore régler ?")).toBe(says("Was müssen wir noch zahlen?"));
  expect(ask("Combien pour peindre un plafond ?")?.rows?.[0]?.t).toBe("Decke streichen");
  expect(says("Wie lange läuft das Angebot für Wohnhöfe noch?")).toBe(
    says("Offene Angebote Wohnhöfe"),
  );
  expect(says("Welche Lieferantenrechnung ist überfällig?")).toMatch(/^1 Rechnung ist überfällig/);
  expect(says("Combien de congés Luan a déjà pris ?")).toContain("2026 ");
  expect(says("Steinbrenner a combien de jours de retard ?")).toBe(
    says("Ist Steinbrenner im Verzug?"),
  );
  expect(ask("Wann ist die nächste Wartung?")?.rows?.[0]?.t).toBe("Wartung und Service");
  expect(says("Qu'est-ce que j'ai jeudi ?")).toBe(says("Termine am Donnerstag"));
  expect(says("Was schulden wir Zumstein?")).toContain("nicht unter Ihren Lieferanten");
  expect(says("Wie lange ist Tobias noch im Urlaub?")).toBe(says("Wann kommt Tobias wieder?"));
  expect(says("Qui doit de l'argent ?")).toBe(says("Offene Rechnungen"));
  expect(says("Kush s'i ka shënu orët?")).toBe(says("Fehlende Stunden"));
  expect(says("kush osht i smurt")).toBe(says("Wer ist krank?"));
  expect(says("kush ska ardh sot")).toBe(says("Wer fehlt heute?"));
  expect(says("kush e ka marr kombin")).toBe(says("Wer hat den Transporter?"));
  expect(says("cka duhet me kry sot")).toBe(says("Was ist heute zu erledigen?"));
  expect(says("cilat punishte s'jan fillu hala")).toBe(says("geplante Baustellen"));
  // Neither those that are finished nor offers that are
  for (const question of [
    "Welche Baustellen sind noch nicht fertig?",
    "quels chantiers ne sont pas encore finis",
    "cilat punishte s'jan kry hala",
  ])
    expect(says(question)).toBe(says("Welche Baustellen laufen gerade?"));
  expect(says("Was muss in der Wohnung 7 noch fertig werden?")).toBe(
    says("Offene Aufgaben Wohnung 7"),
  );
  expect(says("Wem haben wir noch keine Rechnung geschickt?")).toBe(says("Was ist abzurechnen?"));
  expect(says("Wie lege ich eine neue Baustelle an?")).toBe("Kunde, Baustelle oder Termin anlegen");
  expect(says("Welche Rechnungen muss ich noch stellen?")).toBe(says("Was ist abzurechnen?"));
  expect(ask("Rechnung für Roth stellen")?.message).toContain("Roth");
  expect(says("Was kannst du?")).toBe("Was kann Ruvo?");
  expect(says(`${"bla ".repeat(500)} Umsatz`)).toBe(REFUSED);
});
