// Revenue: its sums, shares, months and taxes.

import { expect, test } from "vitest";
import { translate } from "../../../core/base/i18n.ts";
import { cents, fmtMoney, fmtNum } from "../../../core/base/money.ts";
import { monthlySums } from "../../../core/overview/chart.ts";
import { topCustomers } from "../../../core/overview/customers.ts";
import { figures } from "../../../core/overview/figures.ts";
import { sumOf } from "../../../core/overview/survey.ts";
import { custName } from "../../../core/sales/customer.ts";
import { tn } from "../../base/i18n.ts";
import { answered, type Firm, ofCustomer } from "./cases.ts";
import { AERZTEHAUS, FALLER, open, STEINBRENNER, says } from "./firm.ts";

/**
 * The months are added up first and cents is applied once, to the total, so the expected text
 * isn't built from twelve separately formatted amounts.
 */
const yearOf = ({ now }: Firm, year: number) =>
  fmtMoney(cents(monthlySums(now, year).reduce((sum, month) => sum + month, 0)));

// Each case pairs questions in three languages with tells, which works out the expected pieces of
// the answer from the firm's data. Changed sample invoices therefore move both sides, while the
// years and months written into the cases stay fixed.
answered([
  {
    // In French nothing is one.
    tells: () => [`${tn(0, "{n} Rechnung", "{n} Rechnungen")}.`],
    de: ["Umsatz im Januar 2020"],
    sq: ["Qarkullimi në janar 2020"],
    fr: ["Chiffre d'affaires de janvier 2020"],
  },
  {
    // Months count from zero, so the slice takes January to March. The questions name no year, and
    // 2026 is meant.
    tells: ({ now }) => [
      fmtMoney(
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
    // Index 8 is September. "Last month" and "September" share this expectation, so the firm's
    // today has to lie in October 2026; another date would break the case.
    tells: ({ now }) => [fmtMoney(monthlySums(now, 2026)[8])],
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
    // No appointments
    tells: ({ now }) =>
      now.revenue.filter(({ doc }) => doc.date >= "2026-10").map(({ doc }) => doc.number),
    de: ["was haben wir diesen monat schon geschrieben an rechnungen"],
    sq: ["çka kemi bo fatura kete muaj"],
    fr: ["qu'est-ce qu'on a fait comme factures ce mois-ci"],
  },
  {
    // The year is expected beside the sum, so that the answer says which time it covers.
    tells: ({ now }) => [fmtMoney(figures(now).revenue), "2026"],
    de: [
      "Wie viel haben wir dieses Jahr umgesetzt?",
      "Jahresumsatz",
      "Wie viel haben wir dieses Jahr alles verrechnet?",
    ],
    sq: [
      "sa kemi shit kete vit",
      "qarkullimi i vitit",
      "qarkullimi vjetor",
      "sa kemi faturu krejt sivjet",
    ],
    fr: ["combien on a facturé cette année ?", "chiffre d'affaires annuel"],
  },
  {
    tells: (firm) => [yearOf(firm, 2025)],
    de: ["umsaz 2025", "Jahresumsatz letztes Jahr"],
    sq: ["qarkullimi 2025", "sa ka qene qarkullimi vitin e kaluar", "qarkullimi i vitit te kaluar"],
    fr: ["ca 2025", "chiffre d'affaires de l'année passée"],
  },
  {
    // Dates are compared as text: "2026-01-02" sorts after "2026" because it goes on where the
    // shorter text ends, while "2025-12-31" sorts before it. The customer's invoices are picked
    // first, then the year.
    tells: (firm) => [
      fmtMoney(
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
    // Each customer adds two pieces, the sum and the link to the customer's page, and flatMap lays
    // them out in one flat list.
    tells: ({ data, now }) =>
      topCustomers(data, now).flatMap(({ customer, sum }) => [
        fmtMoney(sum),
        `#/kunden/${customer.id}`,
      ]),
    de: [
      "Wer sind unsere besten Kunden?",
      "Welcher Kunde hat am meisten Umsatz gebracht?",
      "grösster kunde dieses jahr",
      "Mit wem haben wir dieses Jahr am meisten verdient?",
    ],
    sq: [
      "Cilët janë klientët më të mirë?",
      "cili klient ka sjell me se shumti",
      "klienti ma i madh kete vit",
      "prej kujt kemi fitu ma shume",
    ],
    fr: [
      "Qui sont nos meilleurs clients ?",
      "quel client rapporte le plus",
      "plus gros client cette année",
      "Avec qui avons-nous gagné le plus ?",
    ],
  },
  {
    tells: ({ now }) => {
      const own = now.revenue.filter(({ doc }) => doc.date.startsWith("2026-09"));
      // The tax is what gross exceeds net by: 119 gross and 100 net add 19.
      const charged = own.reduce((sum, { sums }) => sum + sums.gross - sums.net, 0);
      return [fmtMoney(cents(charged)), translate("Sep")];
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
    // September comes first and August second, both from the same year; a comparison has to show
    // both amounts.
    tells: ({ now }) => [8, 7].map((month) => fmtMoney(monthlySums(now, 2026)[month])),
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
    // Here the month stays and the year changes, so that September is set against the September
    // before, not against August.
    tells: ({ now }) => [2026, 2025].map((year) => fmtMoney(monthlySums(now, year)[8])),
    de: ["Umsatz September verglichen mit dem Vorjahr"],
    sq: ["qarkullimi i muajit të kaluar krahasu me vjet"],
    fr: ["CA de septembre par rapport à l'an dernier"],
  },
  {
    tells: (firm) => {
      // Both the net and the gross sum come from this one list, and its length is the number of
      // invoices the answer must name.
      const own = ofCustomer(firm.now.revenue, firm, FALLER).filter(
        ({ doc }) => doc.date >= "2026",
      );
      const gross = own.reduce((sum, { sums }) => sum + sums.gross, 0);
      // Net is expected as the plain amount and gross inside its translated label, so the two
      // can't be mistaken for each other.
      return [
        own.length,
        fmtMoney(sumOf(own, "net")),
        translate("{s} brutto", { s: fmtMoney(cents(gross)) }),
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
    tells: ({ data, now }) => {
      // The pattern needs a hyphen on both sides, so it hits the month and not the day:
      // "2026-08-15" matches, "2026-01-08" doesn't. The second condition keeps the same quarter of
      // 2025 out.
      const own = now.revenue.filter(({ doc }) => /-0[789]-/.test(doc.date) && doc.date > "2026");
      const charged = own.reduce((sum, { sums }) => sum + sums.vat, 0);
      // Less what the suppliers' bills hold
      const held = (data.bills ?? [])
        .filter(({ date }) => /^2026-0[789]-/.test(date))
        .reduce((sum, { kind, vat }) => sum + (kind === "gutschrift" ? -vat : vat), 0);
      // What is owed is the tax charged less the tax in suppliers' bills, where a credit note
      // counts against the bills. With 500 charged, a bill of 120 and a credit note of 20, held is
      // 100 and 400 remains. Without any bills both amounts are the same.
      return [fmtMoney(cents(charged)), fmtMoney(cents(charged - held))];
    },
    de: ["Wie viel Umsatzsteuer müssen wir für das letzte Quartal zahlen?"],
    sq: ["sa TVSH duhet me pagu per tremujorin e kaluar"],
    fr: ["TVA à payer pour le trimestre dernier"],
  },
  {
    tells: ({ now }) => {
      // Grouping the invoices leaves out customers who have none this year, so the least is the
      // smallest sum among those billed and not a zero.
      const sums = Map.groupBy(
        now.revenue.filter(({ doc }) => doc.date >= "2026"),
        ({ doc }) => doc.customerId,
      );
      // The comparing function is needed because a plain sort orders numbers as text and would put
      // 1000 before 200.
      const least = [...sums.values()].map((own) => sumOf(own, "net")).sort((a, b) => a - b);
      // The amount is tied to the field v with href right after it, so the order of these two keys
      // matters.
      return [`"v":"${fmtMoney(least[0])}","href"`];
    },
    de: ["Welcher Kunde hat uns am wenigsten gebracht?"],
    sq: ["cili klient na ka sjell ma s'paku"],
    fr: ["quel client a rapporté le moins"],
  },
  {
    tells: (firm) => {
      // The whole comes first and the customer's part second, and both pass through the same
      // filter; a share would be wrong if the two covered different times. A part of 250 in 1000
      // gives 25 percent.
      const [all = 0, own = 0] = [
        firm.now.revenue,
        ofCustomer(firm.now.revenue, firm, STEINBRENNER),
      ].map((list) =>
        sumOf(
          list.filter(({ doc }) => doc.date >= "2026"),
          "net",
        ),
      );
      return [`${fmtNum((own / all) * 100, 1)} %`, fmtMoney(cents(own)), fmtMoney(cents(all))];
    },
    de: ["Wie viel Prozent vom Umsatz macht Steinbrenner aus?"],
    sq: ["sa përqind e qarkullimit është Steinbrenner"],
    fr: ["Quelle part du chiffre d'affaires fait Steinmetz ?"],
  },
  {
    // Nine months, January to September: the running month isn't demanded here.
    tells: ({ now }) =>
      monthlySums(now, 2026)
        .slice(0, 9)
        .map((sum) => fmtMoney(sum)),
    de: ["Umsatz nach Monaten 2026", "Umsatz pro Monat"],
    sq: ["qarkullimi sipas muajve 2026"],
    fr: ["Chiffre d'affaires par mois 2026"],
  },
  {
    tells: ({ now }) => {
      const sums = monthlySums(now, 2025);
      // Each start takes three months, so 3 gives April to June and 9 gives October to December.
      const quarters = [0, 3, 6, 9].map((m) => sums.slice(m, m + 3));
      return quarters.map((own) => `"v":"${fmtMoney(cents(own.reduce((a, b) => a + b, 0)))}"`);
    },
    de: ["Umsatz pro Quartal 2025"],
    sq: ["qarkullimi sipas tremujorit 2025"],
    fr: ["CA par trimestre de l'année 2025"],
  },
  {
    // The years are written out, so a firm with invoices from a further year needs no change here,
    // but a new current year does.
    tells: (firm) => [2025, 2026].map((year) => `"v":"${yearOf(firm, year)}"`),
    de: ["Umsatz pro Jahr", "Umsatz nach Jahren"],
    sq: ["qarkullimi sipas viteve"],
    fr: ["CA par an"],
  },
  {
    tells: ({ now }) => {
      const own = now.revenue.filter(({ doc }) => doc.date >= "2026");
      // The mean is the net total over the number of invoices. The division can leave endless
      // decimals, as 1000 over 3 does, so cents comes after it.
      return [fmtMoney(cents(sumOf(own, "net") / own.length))];
    },
    de: ["Wie hoch ist die durchschnittliche Rechnung dieses Jahr?"],
    sq: ["sa është fatura mesatare këtë vit"],
    fr: ["Montant moyen des factures cette année"],
  },
  {
    tells: ({ now }) => {
      // The upper bound is left out of the range: "2026-09-30" sorts before "2026-10" and
      // "2026-10-01" after it, so the length of September doesn't matter.
      const own = now.revenue.filter(({ doc }) => doc.date >= "2026-07" && doc.date < "2026-10");
      const gross = own.reduce((sum, { sums }) => sum + sums.gross, 0);
      return [fmtMoney(sumOf(own, "net")), fmtMoney(cents(gross))];
    },
    de: ["Summe aller Ausgangsrechnungen vom letzten Quartal, netto und mit Mehrwertsteuer"],
    sq: ["shuma e faturave të tremujorit të kaluar me TVSH"],
    fr: ["Total des factures du trimestre dernier avec la TVA"],
  },
  {
    tells: ({ now }) => {
      // Ten months take in the running October, which may well be the lowest, but not the months
      // still to come, which would otherwise compete without having had a chance of revenue.
      const sums = monthlySums(now, 2026).slice(0, 10);
      // The lowest sum is wanted with a space after it, as within a sentence, besides the ten sums
      // themselves.
      return [`${fmtMoney(cents(Math.min(...sums)))} `, ...sums.map((sum) => fmtMoney(sum))];
    },
    de: ["In welchem Monat hatten wir am wenigsten Umsatz?"],
    sq: ["ne cilin muaj kemi pas ma pak qarkullim"],
    fr: ["Quel mois on a fait le moins de chiffre ?"],
  },
  {
    tells: ({ data, now }) => {
      const own = now.revenue.filter(({ doc }) => doc.date.startsWith("2026"));
      // Customers without an invoice in 2026 add nothing to the expectation; the others add their
      // net sum as a value and their link.
      return data.customers.flatMap(({ id }) => {
        const his = own.filter(({ doc }) => doc.customerId === id);
        return his.length > 0 ? [`"v":"${fmtMoney(sumOf(his, "net"))}"`, `#/kunden/${id}`] : [];
      });
    },
    de: ["Wie viel Umsatz hat jeder Kunde dieses Jahr gebracht?", "Umsatz nach Kunden"],
    sq: ["sa qarkullim ka sjell secili klient kete vit", "qarkullimi sipas klientëve"],
    fr: ["combien chaque client a rapporté cette année"],
  },
  {
    // The firm's profit isn't known, and that is said.
    tells: ({ now }) => [
      translate("Den Gewinn der Firma kenne ich nicht, nur den Umsatz."),
      fmtMoney(monthlySums(now, 2026)[6]),
    ],
    de: ["Was haben wir im Juli verdient?", "Wie viel Gewinn haben wir im Juli gemacht?"],
    sq: ["sa kemi fitu ne korrik", "sa fitim kemi bo në korrik"],
    fr: ["combien on a gagné en juillet", "quel bénéfice en juillet ?"],
  },
  {
    // With no invoices there is nothing to divide by, so the answer has to say so, name the month
    // and year, and give the customer in brackets.
    tells: ({ data }) => [
      `"say":"${translate("Keine Rechnungen {p}.", { p: `${translate("Sep")} 2026` })} (`,
      custName(data.customers[FALLER]),
    ],
    de: ["Durchschnittlicher Umsatz Faller letzten Monat"],
    sq: ["Qarkullimi mesatar Faller muajin e kaluar"],
    fr: ["CA moyen Faller le mois dernier"],
  },
]);

test("the tax that is to be paid is this month's, unless another time is named", () => {
  // Each entry holds a language, a question that names its time, and others that must get the very
  // same answer. The last entry shows that a named month wins over the current one, with or
  // without the dot in "USt.".
  for (const [lang, plain, questions] of [
    [
      "de",
      "Wie viel MwSt muss ich diesen Monat zahlen?",
      ["Wie viel Mehrwertsteuer muss ich zahlen?", "Muss ich noch USt zahlen?"],
    ],
    ["fr", "Combien de TVA dois-je payer ce mois ?", ["Combien de TVA je dois payer ?"]],
    ["sq", "Sa TVSH duhet të paguaj këtë muaj?", ["Sa TVSH duhet të paguaj?"]],
    ["de", "Mehrwertsteuer September", ["USt September", "USt. im September"]],
  ] as const) {
    // The firm is opened anew in the entry's language before anything is asked.
    open(lang);
    expect(questions.map(says)).toEqual(questions.map(() => says(plain)));
    // Equal answers could still be equally wrong, so the clear question's own answer must begin
    // with the word for the tax.
    expect(says(plain)).toMatch(/^(?:USt\.|TVA|TVSH) /);
  }
  open("de");
  // The tax number begins with the same letters as the tax, but asks for the customer's record and
  // not for an amount.
  expect(says("USt-ID von Faller")).toContain("Faller Hausverwaltung KG · K-1004");
});

test("who names no year means this one, also where only the last has figures", () => {
  const data = open("de");
  // This is a function so that the questions are asked after the dates have been changed below; a
  // list built here would hold answers for the old dates.
  const answers = () =>
    ["Wer sind unsere besten Kunden?", "Wie viel Prozent unserer Angebote werden angenommen?"].map(
      says,
    );
  // The year is replaced and the rest kept, so "2026-09-14" becomes "2025-09-14". The documents
  // are changed in place, in the data that open returned.
  for (const doc of data.docs) doc.date = `2025${doc.date.slice(4)}`;
  // Both answers name 2026 and say that it has nothing, instead of quietly falling back on the
  // figures of 2025.
  expect(answers()).toEqual([
    "Keine Rechnungen 2026.",
    "2026 wurde noch kein Angebot angenommen oder abgelehnt.",
  ]);
});
