// Suppliers: their bills, what was bought from them, and what is still to be paid.

import { expect, test } from "vitest";
import { addDays } from "../../../core/base/dates.ts";
import { translate } from "../../../core/base/i18n.ts";
import { cents, fmtMoney } from "../../../core/base/money.ts";
import { compare } from "../../../core/base/text.ts";
import { payState } from "../../../core/bills/state.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import { answered, linkTo } from "./cases.ts";
import { allDeadlines, ask, OFFICE, open, says, TODAY, UNKNOWN } from "./firm.ts";

/**
 * Adds up what went out in a month by the date of each payment, not of the bill: a bill written in
 * August and paid in September counts for September. Two payments of one bill are two amounts, so
 * a bill paid in instalments spreads over its months.
 */
const paidIn = ({ bills = [] }: FirmData, month: string, kind = "") => {
  // The category is matched as a part of cat and with its exact case, so "Fahrzeug" would also
  // take in a longer category that contains it. Firm data without bills gives an empty list and a
  // sum of 0.
  const own = bills.filter(({ cat }) => cat.includes(kind)).flatMap(({ payments }) => payments);
  // Payment dates are text that starts with year and month, so "2026-09" keeps 2026-09-01 up to
  // 2026-09-30. The year belongs to the prefix, otherwise other Septembers would be added.
  const paid = own.filter(({ date }) => date.startsWith(month));
  // The amounts are added first and cents is applied once to the finished sum. It keeps the unit,
  // since other entries subtract its result from gross directly.
  return `${fmtMoney(cents(paid.reduce((sum, { amount }) => sum + amount, 0)))}`;
};

// In each language the firm is opened, then tells works out from its data what the answer must
// hold. Every part has to occur literally in the answer's JSON, which is why fragments such as
// "say":"1 with their quotes are used: they tie a figure to its field. A lookup that finds no bill
// turns into the text "undefined" and so shows up as missing. A link is demanded of every answer
// here, and all misses of a language are reported together.
answered([
  {
    // Taken from the deadlines instead of the bills. The limit lies 365 days after TODAY and there
    // is none downwards, so what is overdue stays among what has yet to be paid.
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
      "Wie viele Schulden haben wir?",
    ],
    sq: [
      "sa borxhe kemi",
      "cilat fatura te furnitoreve duhet me i pagu",
      "Cilat fatura duhet t'i paguaj?",
      "kujt i kemi borxh",
    ],
    fr: [
      "Avons-nous des dettes ?",
      "factures fournisseurs ouvertes",
      "que doit-on payer",
      "qui doit-on payer",
    ],
  },
  {
    // Of all suppliers only this one.
    tells: ({ data }) => {
      // The name differs by language, Autohaus in German and Garage in French, so the search goes
      // by the part they share. The bill must have a number as well; one without it is passed
      // over.
      const bill = data.bills?.find(({ supplier, number }) => /Schnurr/.test(supplier) && number);
      // The blank after the 1 matters: an answer that counts 10 or 12 bills would not match.
      return ['"say":"1 ', fmtMoney(bill?.gross), `#/eingang/${bill?.id}`];
    },
    de: ["Was schulden wir dem Autohaus Schnurr?", "Wie hoch ist die Rechnung von Schnurr?"],
    sq: ["Sa i kemi borxh Autohaus Schnurr?"],
    fr: ["Combien doit-on au Garage Schnurr ?"],
  },
  {
    // What is for the telephone, and whether all is paid of it.
    tells: ({ data }) => {
      // The category is compared with the same German text in all three languages. If cat were
      // translated in the sample data, no bill would be found and the entry would fail in the
      // others.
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
        .map(({ gross }) => `${fmtMoney(gross)}","sub":"${translate("Miete")}`) ?? [],
    de: ["Haben wir die Miete bezahlt?", "Was zahlen wir Miete?", "Was kostet uns die Miete?"],
    sq: ["A e kemi pagu qiranë?"],
    fr: ["On a payé le loyer ?"],
  },
  {
    tells: ({ data }) => {
      // Being late is no field of a bill. It is worked out from the data, the bill and TODAY, so
      // moving TODAY changes which bills are expected here.
      const late = data.bills?.filter((bill) => payState(data, bill, TODAY) === "ueberfaellig");
      // The count closes the list. With three late bills the answer must begin with "3 " and hold
      // three links; a fourth one told by mistake would change the number, which the links alone
      // wouldn't reveal.
      return [`"say":"${late?.length} `, ...(late ?? []).map(({ id }) => `#/eingang/${id}`)];
    },
    de: ["Welche Eingangsrechnungen sind überfällig?"],
    sq: ["Cilat fatura të furnitorëve janë me vonesë?"],
    fr: ["Quelles factures fournisseurs sont en retard ?"],
  },
  {
    // Two booking states count as still to be checked. Just the links are compared, so the order
    // of the rows is free.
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
    // The questions speak of fuel, but the figure is that of the whole vehicle category: all
    // September payments on bills whose cat contains "Fahrzeug".
    tells: ({ data }) => [paidIn(data, "2026-09", "Fahrzeug")],
    de: ["Was haben wir im September fürs Tanken bezahlt?"],
    sq: ["Sa kemi pagu për naftë në shtator?"],
    fr: ["Combien on a payé de carburant en septembre ?"],
  },
  {
    // The bill of that month, not what was paid in it
    tells: ({ data }) => [
      data.bills?.find(({ cat, date }) => cat === "Fahrzeug" && date.startsWith("2026-09"))?.id,
    ],
    de: ["Tankhof Süd Rechnung September wie hoch"],
    sq: ["sa ka qenë fatura e Tankhof Süd në shtator"],
    fr: [],
  },
  {
    // What he credited is taken off.
    tells: ({ data }) => {
      // The category stands in for one supplier: the name comes from its first bill, the sum from
      // all of them. Sample data with a second supplier in this category would break the
      // comparison.
      const own = data.bills?.filter(({ cat }) => cat === "Ausrüstung & Werkzeug") ?? [];
      // A credit note stores its gross as a positive figure, so it has to be subtracted by its
      // kind. A bill of 500 and a credit of 100 make 400, not 600.
      const billed = own.reduce(
        (sum, { kind, gross }) => sum + (kind === "gutschrift" ? -gross : gross),
        0,
      );
      // Name and figure are checked as neighbours in one row, which also relies on t being written
      // directly before v. The closing quote is left off, so more text may follow the amount.
      return [`"t":"${own[0]?.supplier}","v":"${fmtMoney(cents(billed))}`];
    },
    de: ["Welcher Lieferant kostet uns am meisten?"],
    sq: ["cili furnitor na kushton ma shumti"],
    fr: ["quel fournisseur nous coûte le plus"],
  },
  {
    // Both what was paid and what is still open of it
    tells: ({ data }) => {
      const bill = data.bills?.find(({ cat }) => cat === "Telefon & Internet");
      // All payments are added, so instalments count too. The 0 stands in when no bill is found,
      // because the optional call then gives undefined.
      const paid = cents(bill?.payments.reduce((sum, { amount }) => sum + amount, 0) ?? 0);
      // Of a bill of 120 with 50 paid, the answer must name 50 as paid and 70 as open, and lead to
      // that bill.
      return [fmtMoney(paid), fmtMoney(cents((bill?.gross ?? 0) - paid)), `#/eingang/${bill?.id}`];
    },
    de: ["Wie viel haben wir dieses Jahr an Rheinfunk bezahlt?"],
    sq: ["sa kemi pagu Rheinfunk sivjet"],
    fr: ["combien on a payé à Télérhin cette année ?"],
  },
  {
    // What came from suppliers, not what was sent
    tells: ({ data }) => {
      // Here the date of the bill decides, unlike in paidIn, where the date of the payment does.
      const own = data.bills?.filter(({ date }) => date.startsWith("2026-09")) ?? [];
      // Colon and closing quote enclose the count, so the text has to end with it: with 4 bills,
      // neither 14 nor 40 would pass.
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
    // The highest of all, paid or not
    tells: ({ data }) => {
      // toSorted works on a copy. The same data serves all questions of a language, so sorting in
      // place would change the order on which every later find relies.
      const [most] = (data.bills ?? []).toSorted((a, b) => b.gross - a.gross);
      // The quote after the amount means that the cell holds nothing else. The year may stand
      // anywhere in the answer.
      return [`"v":"${fmtMoney(most?.gross)}"`, "2026"];
    },
    de: ["Welche Eingangsrechnung ist die höchste?"],
    sq: ["cila fature e furnitorit eshte ma e madhja"],
    fr: ["quelle est la facture fournisseur la plus élevée"],
  },
  {
    // What was sent back is a row of its own.
    tells: ({ data }) => {
      const back = data.bills?.find(({ kind }) => kind === "gutschrift");
      // A credit note names in ref the id of the bill that it lowers, and this link leads from one
      // to the other.
      const bill = data.bills?.find(({ id }) => id === back?.ref);
      const [gross, credit] = [Number(bill?.gross), Number(back?.gross)];
      // Total and open amount are the same figure, which holds as long as nothing has been paid on
      // this bill. A bill of 500 with a credit of 100 gives 400 gross and 400 open, followed by
      // the rows 500 and -100.
      return [
        `: ${translate("{s} brutto, davon offen: {o}.", {
          s: fmtMoney(cents(gross - credit)),
          o: fmtMoney(cents(gross - credit)),
        })}`,
        ...[bill?.subject, fmtMoney(cents(gross)), back?.subject, fmtMoney(cents(-credit))],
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
      // Just the first payment is taken off, so the sample bill must have exactly one: without
      // any, the result is NaN, and with a second it would be too high. The name hides the
      // imported open within this function.
      const open = Number(bill?.gross) - Number(bill?.payments[0]?.amount);
      const o = fmtMoney(cents(open));
      return [translate("{s} brutto, davon offen: {o}.", { s: fmtMoney(bill?.gross), o })];
    },
    de: [
      "Was haben wir bei Rheinfunk dieses Jahr ausgegeben?",
      "Was kostet uns Rheinfunk pro Jahr?",
    ],
    sq: ["sa kemi shpenzu te Rheinfunk", "sa na kushton Rheinfunk ne vit"],
    fr: [
      "Combien on a dépensé chez Télérhin cette année ?",
      "combien nous coûte Télérhin par an ?",
    ],
  },
  {
    // No amount is compared, just that a row for material carries one and that the answer links to
    // the site.
    tells: (firm) => [`${translate("Material")}","v":"`, linkTo(firm, OFFICE)],
    de: ["Was haben wir für die Büroetage gekauft?"],
    sq: ["çka kemi ble për Büroetage"],
    fr: ["qu'est-ce qu'on a acheté pour les bureaux du 3e étage"],
  },
  {
    tells: ({ data }) => {
      const back = data.bills?.find(({ kind }) => kind === "gutschrift");
      // Asked for by itself, the credit note shows its gross as stored, without the minus that it
      // has in the list of purchases.
      return [`#/eingang/${back?.id}`, translate("{s} brutto", { s: fmtMoney(back?.gross) })];
    },
    de: ["Haben wir von Werkzeug-Kontor eine Gutschrift bekommen?", "Gutschriften von Lieferanten"],
    sq: ["a kemi marr note krediti prej Werkzeug-Kontor"],
    fr: ["a-t-on reçu un avoir de Comptoir de l'Outillage"],
  },
  {
    tells: ({ data }) => {
      const bill = data.bills?.find(({ cat }) => cat === "Versicherung");
      return [bill?.supplier, fmtMoney(bill?.gross), `#/eingang/${bill?.id}`];
    },
    de: ["Was kostet die Versicherung?", "Wie viel haben wir für Versicherungen ausgegeben?"],
    sq: ["sa kemi shpenzu per sigurime"],
    fr: ["combien coûte l'assurance", "dépenses assurance cette année"],
  },
  {
    tells: ({ data }) => {
      // The arguments are swapped to put the latest date first. Again a copy is sorted, as the
      // following entries use the same list.
      const [last] = (data.bills ?? []).toSorted((a, b) => compare(b.date, a.date));
      // The closing quote after the id keeps a longer id with the same beginning from matching.
      return [fmtMoney(last?.gross), `"href":"#/eingang/${last?.id}"`];
    },
    de: ["Letzte Lieferantenrechnung"],
    sq: ["fatura e fundit e furnitorit"],
    fr: ["Quelle est la dernière facture fournisseur ?"],
  },
  {
    // translate has to run inside tells. The table is built before any firm is opened, so a text
    // fetched at that point would not follow the language of the run.
    tells: () => [translate("Ihre größten Lieferanten {p} (brutto):", { p: "2026" })],
    de: ["Bei welchem Lieferanten kaufen wir am meisten?"],
    sq: ["te cili furnitor blejme ma shume"],
    fr: ["Chez quel fournisseur achetons-nous le plus ?"],
  },
  {
    // What falls due then, without what is late already
    tells: ({ data }) => {
      // Next week is written out as Monday 2026-10-19 to Sunday 2026-10-25, both days included,
      // and must be moved along if TODAY changes. A bill without a due date fails both comparisons
      // and drops out.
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
    tells: ({ data }) => {
      // The quarter before TODAY, from its first to its last day, by the date of the bill and
      // whether or not it is paid.
      const billed = data.bills?.filter(({ date }) => date >= "2026-07-01" && date <= "2026-09-30");
      // Bills are grouped by the exact spelling of the supplier, so two spellings of one name
      // would make two sums.
      const sums = [...Map.groupBy(billed ?? [], ({ supplier }) => supplier)].map(
        ([supplier, own]) => ({ supplier, sum: own.reduce((sum, { gross }) => sum + gross, 0) }),
      );
      const [first] = sums.sort((a, b) => b.sum - a.sum);
      // Starting at "rows":[ pins the supplier to the first row; being named further down is not
      // enough.
      return [`"rows":[{"t":"${first?.supplier}","v":"${fmtMoney(cents(first?.sum ?? 0))}`];
    },
    de: [
      "bei wem haben wir letztes quartal am meisten eingekauft",
      "Was haben wir im letzten Quartal eingekauft, und bei wem am meisten?",
    ],
    sq: ["te kush kemi ble ma se shumti tremujorin e kaluar"],
    fr: ["chez qui avons-nous le plus acheté le trimestre dernier"],
  },
]);

test("what is overdue is told without what isn't, and with the firm's own bills", () => {
  const data = open("de");
  const late = (data.bills ?? []).filter((bill) => payState(data, bill, TODAY) === "ueberfaellig");
  // Deadlines of every area count here, and entries without a date are left out before the
  // comparison with TODAY.
  const first = allDeadlines().filter(({ date }) => date && date < TODAY);
  for (const question of [
    "überfällige Fristen",
    "Quelles échéances sont dépassées ?",
    "cilat afate kane kalu",
  ])
    expect(ask(question)?.rows).toHaveLength(first.length);
  // The bills come as a second answer behind the deadlines. toEqual wants exactly these links, in
  // the order in which the firm's data holds the bills.
  expect(ask("Was ist überfällig?")?.also?.rows?.map(({ href }) => href)).toEqual(
    late.map(({ id }) => `#/eingang/${id}`),
  );
  expect(says("Überstunden diesen Monat")).toMatch(/: niemand$/);
  // Neither a rank that no list has, nor what wasn't there, is told by something else.
  expect(says("Welche Baustelle ist am weitesten weg?")).toBe(UNKNOWN);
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
    // Either spelling is accepted because the firm is opened anew in each language and the
    // supplier is called Tankhof or Station accordingly. filter returns a new list, so the sort
    // below leaves the firm's own order alone.
    const own = bills.filter(({ supplier }) => /^(?:Tankhof|Station)/.test(supplier));
    const last = own.sort((a, b) => b.date.localeCompare(a.date))[0];
    // An expected list must match in length too, so one row and no more is allowed, though that
    // row may have further fields.
    expect(ask(question)?.rows).toMatchObject([
      { v: fmtMoney(last?.gross), href: `#/eingang/${last?.id}` },
    ]);
  }
});

test("a supplier is found however his bills spell him", () => {
  // The bills are those that ask reads, so changing them here changes the answers below. Each step
  // builds on the one before, and their order matters.
  const { bills = [] } = open("de");
  const [first, second] = bills;
  // Emptied payments make the whole gross open, and one currency lets both bills be told as a
  // single sum.
  Object.assign(first ?? {}, { supplier: "Elektro Müller", payments: [], cur: "EUR" });
  Object.assign(second ?? {}, { supplier: "ELEKTRO MÜLLER GmbH", payments: [], cur: "EUR" });
  const owed = fmtMoney(cents((first?.gross ?? 0) + (second?.gross ?? 0)));
  expect(says("Was schulden wir Elektro Müller?")).toContain(
    `2 offene Rechnungen, zusammen ${owed}`,
  );
  // What he was paid is no answer to what is open, nor the other way round.
  const paidOn = bills.find(({ payments }) => payments.length > 0);
  expect(says(`Wie viel haben wir ${paidOn?.supplier} bezahlt?`)).toMatch(/^Bezahlt /);
  // Two of that name: each is told.
  bills.push({ ...(first as (typeof bills)[0]), id: "other", supplier: "Müller Transporte" });
  // The whole answer is searched as text, since the second supplier may stand in a row or in an
  // answer of its own.
  const both = JSON.stringify(ask("Was schulden wir Müller?"));
  expect(both).toContain("Elektro Müller");
  expect(both).toContain("Müller Transporte");
  // Neither sends the bills that the question is about.
  Object.assign(first ?? {}, { supplier: "Post AG" });
  // One supplier is now called like the word in the question. The expected text is asked for after
  // the renaming, so both sides see the same bills.
  expect(says("Welche Rechnungen gehen per Post?")).toBe(
    `Nicht berücksichtigt: „Post“. ${says("Offene Rechnungen")}`,
  );
});

test("a bill without a due date isn't forgotten among those of a week", () => {
  for (const [lang, question, undated] of [
    ["de", "Welche Lieferantenrechnungen muss ich diese Woche bezahlen?", "Ohne Fälligkeitsdatum"],
    ["fr", "Quelles factures fournisseurs dois-je payer ce mois-ci ?", "Sans date d’échéance"],
    ["sq", "cilat fatura të furnitorëve duhet me i pagu këtë javë", "Pa datë skadimi"],
  ] as const) {
    const { bills = [] } = open(lang);
    // The sample data must hold a bill with neither due date nor payment; the first such bill is
    // the one expected.
    const bill = bills.find(({ due, payments }) => !due && payments.length === 0);
    const answer = ask(question);
    expect(answer?.say).toContain(undated);
    // The undated bill is expected in the last row, after those that have a date.
    expect(answer?.rows?.at(-1)?.href).toBe(`#/eingang/${bill?.id}`);
  }
  expect(says("Welche Lieferantenrechnungen werden diese Woche fällig?")).not.toContain("Ohne");
});

test("a number with other letters or figures before it is another paper's", () => {
  const { reports, bills = [] } = open("de");
  const report = reports.find(({ number }) => number === "AB-2026-0002");
  const bill = bills.find(({ number }) => number === "2-131");
  // Turns the whole answer into text, so a link counts wherever it stands.
  const leadsTo = (question: string) => JSON.stringify(ask(question));
  expect(leadsTo("AB-2026-0002")).toContain(`#/berichte/${report?.id}`);
  expect(leadsTo("Öffne AB-2026-0002")).toContain(`#/berichte/${report?.id}`);
  expect(leadsTo("Rechnung 2-131")).toContain(`#/eingang/${bill?.id}`);
  // The prefix decides: "R-2026-0002" is quoted back as not found, while the bare "2026-0002"
  // below leads to RE-2026-0002.
  expect(says("Rechnung R-2026-0002")).toContain("„R-2026-0002“ finde ich nicht");
  expect(says("Rechnung Nr. 2026-0002")).toContain("RE-2026-0002");
});

test("who is known by his bills alone has no address", () => {
  // The firm is opened in German once, so the Albanian question is expected to get the German
  // sentence too.
  open("de");
  for (const question of ["Ich brauch die Mailadresse von Tankhof Süd", "adresa e Tankhof Süd"])
    expect(ask(question)).toMatchObject({
      ...{ say: "Tankhof Süd", rows: [{ t: "Keine Kontaktdaten eingetragen." }] },
    });
});
