// What customers owe, when they paid, and who was reminded.

import { expect, test, vi } from "vitest";
import { daysBetween, fmtDate, parseISO } from "../../../core/base/dates.ts";
import { translate } from "../../../core/base/i18n.ts";
import { cents, fmtMoney } from "../../../core/base/money.ts";
import { compare } from "../../../core/base/text.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { figures } from "../../../core/overview/figures.ts";
import { type Surveyed, sumOf, survey } from "../../../core/overview/survey.ts";
import { custName, newCustomer } from "../../../core/sales/customer.ts";
import { readyToBill } from "../../../core/sites/report.ts";
import { label } from "../../../core/sites/site.ts";
import { withColon } from "../../base/i18n.ts";
import { S } from "../../base/state.ts";
import { answered, ofCustomer } from "./cases.ts";
import {
  AERZTEHAUS,
  ATTIC,
  ask,
  BRANDNER,
  FALLER,
  FLAT,
  KIEFER,
  open,
  SCHOOLS,
  STEINBRENNER,
  says,
  TODAY,
  WOHNHOEFE,
} from "./firm.ts";

/** Whole days from an invoice to its last payment, on an average. */
function paceOf(paid: readonly Surveyed[]) {
  // One number of days for each invoice, from its date to the day held as paidOn. Invoices without
  // such a day have to be filtered out beforehand, which isPaid does.
  const days = paid.map(({ doc, paidOn }) => daysBetween(doc.date, paidOn));
  // Rounded to whole days: 14 and 21 days average 17.5 and give 18. The list must not be empty,
  // since 0 divided by 0 would put NaN into the text.
  const n = Math.round(days.reduce((sum, one) => sum + one, 0) / days.length);
  return translate("{n} Tage", { n });
}
/**
 * Both conditions are needed: nothing may be left open, and there must be a day up to which paceOf
 * can count. An invoice that was overpaid counts as paid, too.
 */
const isPaid = ({ paidOn, sums }: Surveyed) => paidOn !== "" && sums.open <= 0;

// Through now the entries use the surveyed invoices, sorted into revenue, open and overdue with
// their sums; through data they reach the bare documents. Sums are worked out from the firm that
// is open, since customers and amounts may differ between the languages.
answered([
  {
    // The dates are ISO texts, so they can be compared as they are. Three months before the
    // current day is 2026-07-13, and a payment has to lie after both that day and the due date.
    tells: ({ now }) => [
      translate("Zu spät bezahlt"),
      ...now.revenue
        .filter(({ doc, paidOn }) => paidOn > (doc.dueDate ?? "") && paidOn > "2026-07-13")
        .map(({ doc }) => doc.number),
    ],
    de: ["wer hat die letzten 3 monate zu spät gezahlt"],
    sq: ["kush ka pagu vone 3 muajt e fundit"],
    fr: ["qui a payé en retard ces 3 derniers mois"],
  },
  {
    // Nobody names the customer of a site.
    tells: ({ data }) => {
      // The documents are found by the site, since the questions name no customer.
      const own = data.docs.filter(({ siteId }) => siteId === data.sites[ATTIC]?.id);
      // flatMap keeps the order of the documents, so the first payment belongs to the first
      // document that has one. The next line relies on this to name the number that goes with the
      // amount.
      const [paid] = own.flatMap(({ payments }) => payments);
      return [fmtMoney(paid?.amount), own.find(({ payments }) => payments.length > 0)?.number];
    },
    de: [
      "Anzahlungen erhalten Dachgeschoss",
      "Anzahlung Dachgeschoss",
      "Letzte Zahlung Dachgeschoss",
    ],
    sq: ["pagesat per Dachgeschoss", "Kur eshte pagu Dachgeschoss?"],
    fr: ["acomptes reçus combles", "acompte combles", "Combien a été payé pour les combles ?"],
  },
  {
    // Whether it is paid is told by what is open.
    tells: ({ now, data }) => {
      // Asks for what is still open at the site, where the entry above asks for what was paid.
      // "Bezahlt" stands in both groups of questions in one form or another, so the word alone
      // doesn't decide.
      const own = now.open.filter(({ doc }) => doc.siteId === data.sites[ATTIC]?.id);
      // The quote before the count and the space after it pin the number: with one open invoice,
      // 11 or 21 would not match. Many entries below use the same form.
      return [`"say":"${own.length} `, fmtMoney(sumOf(own, "open"))];
    },
    de: ["Wurde das Dachgeschoss bezahlt?", "Ist das Dachgeschoss schon bezahlt?"],
    sq: ["A eshte pagu Dachgeschoss?"],
    fr: ["Les combles sont payés ?", "Est-ce que les combles sont payés ?"],
  },
  {
    // The average is taken over the paid invoices of all customers; open ones have no final day
    // and would distort it.
    tells: ({ now }) => [paceOf(now.revenue.filter(isPaid))],
    de: ["Wie lange brauchen die Kunden zum Bezahlen?", "durchschnittliche Zahlungsdauer"],
    sq: ["sa gjate u duhet klienteve me pagu"],
    fr: ["combien de temps mettent les clients à payer", "délai de paiement moyen"],
  },
  {
    // The same average for one customer. The colon before and the bracket after it show that the
    // number stands on its own in the sentence and is not part of a larger one.
    tells: (firm) => [`: ${paceOf(ofCustomer(firm.now.revenue, firm, FALLER).filter(isPaid))} (`],
    de: ["Wie schnell zahlt Faller?", "Zahlungsmoral von Faller"],
    sq: ["sa shpejt paguan Faller"],
    fr: ["en combien de temps Faller paie ses factures ?"],
  },
  {
    // Whoever takes longest comes first.
    tells: (firm) => {
      // Only the paid invoices of this customer enter his pace, however late an open one may be.
      const own = ofCustomer(firm.now.revenue, firm, AERZTEHAUS).filter(isPaid);
      const name = custName(firm.data.customers[AERZTEHAUS]);
      // The second piece ties his name to the very first row, so it is the order that is checked
      // and not just that he is listed.
      return [`${name} (${paceOf(own)})`, `"rows":[{"t":"${name}"`];
    },
    de: ["Welcher Kunde zahlt am langsamsten?", "Wer zahlt immer zu spät?"],
    sq: ["cili klient paguan ma ngadale"],
    fr: ["quel client paie le plus lentement"],
  },
  {
    // By the number of the site, not of the whole firm
    tells: ({ now, data }) => {
      // Turnover is the net sum of all invoices of the site, paid or not.
      const own = now.revenue.filter(({ doc }) => doc.siteId === data.sites[ATTIC]?.id);
      return [fmtMoney(sumOf(own, "net")), `(${label(data.sites[ATTIC])})`];
    },
    de: ["Umsatz BS-0005", "Umsatz mit der Baustelle BS-0005 dieses Jahr"],
    sq: ["Qarkullimi BS-0005", "Qarkullimi i kantierit BS-0005"],
    fr: ["Chiffre d'affaires BS-0005", "Chiffre d'affaires du chantier BS-0005"],
  },
  {
    // "BS 5" has to find the same site as "BS-0005", so neither the hyphen nor the leading zeros
    // may matter. Asking for the invoices of a site, open or not, is expected to tell what is open
    // there.
    tells: ({ now, data }) => {
      const own = now.open.filter(({ doc }) => doc.siteId === data.sites[ATTIC]?.id);
      return [fmtMoney(sumOf(own, "open")), label(data.sites[ATTIC])];
    },
    de: ["Rechnungen für BS-0005", "Offene Rechnungen BS 5", "Ist BS-0005 bezahlt?"],
    sq: ["Faturat për BS-0005", "Faturat e hapura BS-0005"],
    fr: ["Factures du chantier BS-0005", "Factures ouvertes du chantier BS-0005"],
  },
  {
    // Being late is said of the customers here and not of their invoices, but the overdue invoices
    // are what has to be counted.
    tells: ({ now }) => [`"say":"${now.overdue.length} `, fmtMoney(sumOf(now.overdue, "open"))],
    de: ["Welche Kunden sind in Verzug?", "Wer ist mit der Zahlung in Verzug?"],
    sq: ["Kush është vonë me pagesë?", "Cilët klientë janë vonë?"],
    fr: ["Quels clients sont en retard ?"],
  },
  {
    // All but those of one site
    tells: ({ now, data }) => {
      // An open invoice that belongs to no site stays in, as its siteId differs from that of the
      // excluded one.
      const others = now.open.filter(({ doc }) => doc.siteId !== data.sites[ATTIC]?.id);
      return [`"say":"${others.length} `, fmtMoney(sumOf(others, "open"))];
    },
    de: ["Offene Rechnungen ohne BS-0005"],
    sq: ["Faturat e hapura pa BS-0005"],
    fr: ["Factures ouvertes sans BS-0005"],
  },
  {
    // What falls due is no payment yet.
    tells: () => [
      `"say":"${translate("Keine Zahlungen {p}.", { p: translate("nächste Woche") })}"`,
      `(${translate("fällig {p}", { p: translate("nächste Woche") })})`,
    ],
    de: ["Zahlungen nächste Woche"],
    sq: ["Pagesat javën tjetër"],
    fr: ["Paiements la semaine prochaine"],
  },
  {
    // Not what has come in
    tells: ({ now }) => [`"say":"${now.open.length} `, fmtMoney(sumOf(now.open, "open"))],
    de: ["Welche Zahlungen fehlen noch?", "Ist alles bezahlt?", "Sind alle Zahlungen da?"],
    sq: ["Cilat pagesa mungojnë?"],
    fr: [
      "Quels paiements manquent encore ?",
      "Quels paiements attendons-nous ?",
      "Qui nous doit encore des sous ?",
    ],
  },
  {
    // What will come in, not what has
    tells: ({ now }) => {
      // The month is that of the due date. An invoice without a due date is left out, since the
      // optional call gives undefined, which filter takes for no.
      const due = now.open.filter(({ doc }) => doc.dueDate?.startsWith("2026-10"));
      return [`"say":"${due.length} `, fmtMoney(sumOf(due, "open"))];
    },
    de: ["Wie viel Geld kommt diesen Monat noch rein?"],
    sq: ["Sa pare na hyjnë këtë muaj prej faturave?", "Sa pare pritet me na hy këtë muaj?"],
    fr: ["Combien d'argent va rentrer ce mois-ci ?"],
  },
  {
    // He has paid for something else, too.
    tells: ({ data }) => {
      // Documents of the site and not of the customer, because the customer has paid for other
      // work as well.
      const own = data.docs.filter(({ siteId }) => siteId === data.sites[ATTIC]?.id);
      const paid = own.flatMap(({ payments }) => payments);
      // The amounts are plain numbers while they are added; cents turns the sum back into what
      // fmtMoney takes.
      const sum = paid.reduce((all, { amount }) => all + amount, 0);
      // Number of payments, their sum and the number of the site. The number shows that the answer
      // was narrowed to this site and isn't about the customer as a whole.
      return [`: ${paid.length} `, fmtMoney(cents(sum)), data.sites[ATTIC]?.number];
    },
    de: ["Was hat Seger für das Dachgeschoss bezahlt?"],
    sq: ["Sa ka pagu Seger për Dachgeschoss?"],
    fr: ["Combien Seger a payé pour les combles ?"],
  },
  {
    // Those of the site, without what was done there before
    tells: ({ data }) => {
      // Only documents of the type invoice are kept, so an offer for the same site must not be
      // counted.
      const own = data.docs.filter(
        ({ siteId, type }) => siteId === data.sites[ATTIC]?.id && type === "rechnung",
      );
      // Each invoice has to be linked, besides the count at the start of the text.
      return [`"say":"${own.length} `, ...own.map(({ id }) => `#/dokument/${id}`)];
    },
    de: ["Rechnungen Dachgeschoss Seger"],
    sq: ["Sa kemi faturu për Dachgeschoss Seger?"],
    fr: ["Combien on a facturé sur combles Seger ?"],
  },
  {
    // The plain case: every open invoice, as count, sum and link to the page. Several of the
    // questions mention neither invoices nor customers, such as "was ist noch offen" or
    // "Debitoren", and have to end up here all the same.
    tells: ({ now }) => [now.open.length, fmtMoney(sumOf(now.open, "open")), "#/rechnungen"],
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
      // Compared as text, "2026-10-01" comes after its own beginning "2026-10", so the first of
      // October is already included, while a day in September is not.
      const due = now.open.filter(({ doc }) => doc.dueDate && doc.dueDate >= "2026-10");
      return [`${due.length} `, fmtMoney(sumOf(due, "open")), translate("diesen Monat")];
    },
    de: ["Wie viel Geld bekommen wir diesen Monat noch?"],
    sq: ["Sa para vijnë edhe këtë muaj?"],
    fr: ["Combien d'argent va encore rentrer ce mois ?"],
  },
  {
    // Of those that are open, one falls due from Monday to Sunday.
    tells: ({ now }) => {
      // The week goes from Monday the twelfth to Sunday the eighteenth, with both ends included.
      const due = now.open.filter(
        ({ doc }) => doc.dueDate && doc.dueDate >= "2026-10-12" && doc.dueDate <= "2026-10-18",
      );
      return [`${due.length} `, fmtMoney(sumOf(due, "open")), translate("diese Woche")];
    },
    de: ["Welche Rechnungen sind diese Woche fällig?"],
    sq: ["Cilat fatura skadojnë këtë javë?"],
    fr: ["Quelles factures arrivent à échéance cette semaine ?"],
  },
  {
    // Seven days further on, again from Monday to Sunday. "Rechnungen nächste Woche" says nothing
    // of falling due, but for a week to come that is what has to be meant.
    tells: ({ now }) => {
      const due = now.open.filter(
        ({ doc }) => doc.dueDate && doc.dueDate >= "2026-10-19" && doc.dueDate <= "2026-10-25",
      );
      return [`${due.length} `, fmtMoney(sumOf(due, "open")), translate("nächste Woche")];
    },
    de: ["Rechnungen nächste Woche"],
    sq: ["faturat e javes tjeter"],
    fr: ["quelles factures échoient la semaine prochaine"],
  },
  {
    // A fixed number, so the demo firm has to keep RE-2026-0030 as its latest invoice and as the
    // one of Seger, whom two of the questions name.
    tells: () => ["RE-2026-0030"],
    de: ["Wie ist die Nummer der letzten Rechnung?", "Nummer der letzten Rechnung"],
    sq: ["numri i fatures se fundit", "numri i fatures se Segerit"],
    fr: ["Quel est le numéro de la dernière facture ?", "numéro de la facture Seger"],
  },
  {
    // Whether he has paid and when he must pay are both answered with what he still owes. The
    // French firm calls the customer in this place Steinmetz, so the name is read from the data.
    tells: (firm) => [
      custName(firm.data.customers[STEINBRENNER]),
      fmtMoney(sumOf(ofCustomer(firm.now.open, firm, STEINBRENNER), "open")),
    ],
    de: ["hat steinbrenner bezahlt?", "Wann muss Steinbrenner zahlen?"],
    sq: ["A ka pagu Steinbrenner?", "kur duhet me pagu Steinbrenner"],
    fr: ["Est-ce que Steinmetz a payé ?", "quand Steinmetz doit-il payer"],
  },
  {
    // "Offene Posten" and plain owing mean the open invoices of this one customer, whether overdue
    // or not.
    tells: (firm) => [fmtMoney(sumOf(ofCustomer(firm.now.open, firm, WOHNHOEFE), "open"))],
    de: ["Wohnhöfe Lahr offene Posten"],
    sq: ["sa borxh ka Wohnhöfe Lahr"],
    fr: ["combien doit Foyers du Ried"],
  },
  {
    // Several questions mention a reminder and still mean the invoices that are late. Those that
    // ask about reminders already sent have an entry of their own further down.
    tells: ({ now }) => [now.overdue.length, fmtMoney(sumOf(now.overdue, "open")), "#/rechnungen"],
    de: [
      "was ist überfälig",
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
    // What came in counts by the day of payment and not by the date of the invoice, so the figure
    // of the overview is used and not a sum over this month's invoices.
    tells: ({ now }) => [fmtMoney(figures(now).paidThisMonth)],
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
    // All payments of this year are expected, even where only the last one is asked for. The
    // comparison with "2026" is one of texts and lets through every day of that year or later.
    tells: (firm) =>
      ofCustomer(firm.now.revenue, firm, SCHOOLS)
        .flatMap(({ doc }) => doc.payments)
        .filter(({ date }) => date >= "2026")
        .map(({ amount }) => fmtMoney(amount)),
    de: ["Wann hat Roth zuletzt bezahlt?"],
    sq: ["kur ka pagu Roth"],
    fr: ["quand est-ce que Roth a payé la dernière fois ?", "combien Roth nous a payé cette année"],
  },
  {
    // What was sent, not what is late.
    tells: ({ now }) => {
      // One element for each reminder and not for each invoice, so an invoice that was reminded
      // twice counts twice in the total and appears with both dates.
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
      // Overdue invoices that were never reminded. The first is set apart because the next line
      // treats it differently from the rest.
      const [first, ...others] = now.overdue.filter(({ doc }) => doc.reminders.length === 0);
      // If there is just one, others is empty, its length 0 counts as false and the text has to
      // begin with 1. With three, the number expected is 2, those besides the first, together with
      // the number of the first.
      return [others.length || '"say":"1 ', first?.doc.number];
    },
    de: ["Wem haben wir noch keine Mahnung geschickt?"],
    sq: [],
    fr: ["quelles factures en retard n'ont pas encore été relancées ?"],
  },
  {
    // The one that is due for longest stands first.
    tells: ({ now }) => {
      // The earliest due date is the longest overdue, so it sorts to the front. toSorted works on
      // a copy, which leaves the shared list in its order.
      const [first] = now.overdue.toSorted((a, b) =>
        (a.doc.dueDate ?? "") < (b.doc.dueDate ?? "") ? -1 : 1,
      );
      // No closing quote follows the number, since the title of a row may go on after it.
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
    tells: ({ now }) => {
      // Part invoices are marked on the document itself; whether they are paid plays no role.
      const own = now.revenue.filter(({ doc }) => doc.partial);
      return [`"say":"${own.length} `, ...own.map(({ doc }) => `#/dokument/${doc.id}`)];
    },
    de: ["Welche Abschlagsrechnungen haben wir geschrieben?"],
    sq: ["faturat e paradhenies"],
    fr: ["quelles factures d'acompte on a faites", "facture d'acompte"],
  },
  {
    tells: ({ now }) => {
      // Something was paid and something is still open. The text expects one such invoice, so the
      // demo data has to hold no second one.
      const [one] = now.open.filter(({ doc }) => doc.payments.length > 0);
      // The amount left and the full amount are both expected, so that one can see how much of it
      // was paid.
      return ["1 ", fmtMoney(one?.sums.open), fmtMoney(one?.sums.gross)];
    },
    de: ["Welche Rechnung ist zur Hälfte bezahlt?", "Hat jemand schon einen Teil bezahlt?"],
    sq: ["cilat fatura janë pagu gjysmë"],
    fr: ["quelles factures sont à moitié payées"],
  },
  {
    // All payments of the customer count, those on settled invoices as well. The question about
    // his advance further down is narrower and takes the open invoice alone.
    tells: (firm) =>
      ofCustomer(firm.now.revenue, firm, BRANDNER)
        .flatMap(({ doc }) => doc.payments)
        .map(({ amount }) => fmtMoney(amount)),
    de: ["Wie viel haben wir von Brandner schon bekommen?"],
    sq: ["sa ka dhënë Brandneri deri tash"],
    fr: ["combien on a reçu de Brandner"],
  },
  {
    // The assistant is told to send something, and what has to come back is the article on
    // reminders.
    tells: () => [translate("Mahnen")],
    de: ["Schreib Brandner eine Zahlungserinnerung"],
    sq: ["dërgo Brandnerit një kujtesë"],
    fr: ["Envoie un rappel à Brandner"],
  },
  {
    // The list isn't narrowed to a customer or a site, so the question that names Steinbrenner,
    // the one that names the site and the one that names neither all expect the same reports.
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
    // What he paid of the one that is open, not all that he ever did
    tells: (firm) =>
      ofCustomer(firm.now.open, firm, BRANDNER)
        .flatMap(({ doc }) => doc.payments)
        .map(({ amount }) => `"v":"${fmtMoney(amount)}"`),
    de: ["wieviel hat brandner schon angezahlt"],
    sq: ["sa paradhënie ka dhënë Brandner"],
    fr: ["quel acompte Brandner a versé"],
  },
  {
    // What those owe who are late, not what all do
    tells: ({ now }) => {
      // The question has two halves. The sum belongs to the second, and it must cover the overdue
      // invoices of the first half and not all that is owed.
      const sum = fmtMoney(sumOf(now.overdue, "open"));
      // The answer to the second half stands under "also", nested in the first answer, so the
      // piece begins with that key.
      return [`"also":{"say":"${now.overdue.length} `, sum];
    },
    de: ["Welche Kunden zahlen zu spät und wie viel schulden sie?"],
    sq: ["cilet kliente jane vone me pagese edhe sa borxh kane"],
    fr: ["quels clients paient en retard et combien ils doivent"],
  },
  {
    // Neither all that is owed nor what is late
    tells: ({ now }) => {
      // From today up to and including Friday the sixteenth. What is already overdue is left out
      // by the lower end. The French question says "avant vendredi" and still expects the same
      // days.
      const due = now.open.filter(
        ({ doc }) => doc.dueDate && doc.dueDate >= TODAY && doc.dueDate <= "2026-10-16",
      );
      return [`"say":"${due.length} `, fmtMoney(sumOf(due, "open"))];
    },
    de: ["Welche Kunden müssen bis Freitag zahlen?"],
    sq: ["cilet kliente duhet me pagu deri te premten"],
    fr: ["quels clients doivent payer avant vendredi"],
  },
  {
    // All but his
    tells: (firm) => {
      const his = ofCustomer(firm.now.open, firm, FALLER);
      // Compares the objects themselves, which works as long as ofCustomer hands back elements of
      // the list it was given.
      const others = firm.now.open.filter((one) => !his.includes(one));
      const c = custName(firm.data.customers[FALLER]);
      // Besides count and sum the text has to name the customer who was left out, so the reader
      // sees that the number is not the total.
      return [
        `"say":"${others.length} `,
        fmtMoney(sumOf(others, "open")),
        translate("ohne {c}", { c }),
      ];
    },
    de: ["Welche Kunden außer Faller haben offene Rechnungen?"],
    sq: ["cilet kliente pervec Fallerit kane fatura te hapura"],
    fr: ["quels clients à part Faller ont des factures ouvertes"],
  },
  {
    tells: (firm) => {
      // Only his first open invoice is used, so the demo firm should have no more than one for
      // him.
      const [own] = ofCustomer(firm.now.open, firm, FALLER);
      // "Seit wann" is answered with the date of the invoice and not with the day it fell due.
      return [fmtMoney(own?.sums.open), translate("offen seit {d}", { d: fmtDate(own?.doc.date) })];
    },
    de: [
      "Herr Faller hat gerade angerufen, welche Rechnungen sind bei ihm noch offen und seit wann?",
      "seit wann ist die rechnung von faller offen",
    ],
    sq: ["prej kur eshte e hapur fatura e Fallerit"],
    fr: ["depuis quand la facture est ouverte chez Faller"],
  },
  {
    // Not what came in that month, but what became of its invoices
    tells: ({ now }) => {
      // Chosen by the date of the invoice. A payment made in October still counts for an invoice
      // of September.
      const all = now.revenue.filter(({ doc }) => doc.date.startsWith("2026-09"));
      const paid = all.filter(({ sums }) => sums.open <= 0);
      // Adds the full amounts of the settled invoices only; what was paid in part on the others
      // doesn't enter the sum.
      const s = fmtMoney(cents(paid.reduce((sum, { sums }) => sum + sums.gross, 0)));
      const text = "Bezahlt: {n} von {m} Rechnungen, zusammen {s}.";
      // With five invoices, three of them settled, n is 3 and m is 5. Count, total and sum stand
      // in one sentence, so all three have to be right for it to match.
      return [translate(text, { n: paid.length, m: all.length, s })];
    },
    de: [
      "Welche Rechnungen vom September sind schon bezahlt?",
      "Sind die September-Rechnungen bezahlt?",
      "Wie viele Rechnungen haben wir im September geschrieben und wie viele sind bezahlt?",
    ],
    sq: ["cilat fatura te shtatorit jane pagu"],
    fr: [
      "Les factures de septembre sont-elles payées ?",
      "combien de factures on a envoyées en septembre et combien sont payées",
    ],
  },
  {
    tells: ({ now }) => {
      const all = now.revenue.filter(({ doc }) => doc.date.startsWith("2026"));
      // Sorting in place does no harm here, since filter has already made a new list. Gross sums
      // decide which is the largest.
      const [first] = all.sort((a, b) => b.sums.gross - a.sums.gross);
      return [`#/dokument/${first?.doc.id}`, `${fmtMoney(first?.sums.gross)}`];
    },
    de: ["Was war dieses Jahr die größte Rechnung?"],
    sq: ["cila eshte fatura ma e madhe e ketij viti"],
    fr: [
      "Quelle est la plus grosse facture de cette année ?",
      "Quelle est la plus grande facture de cette année ?",
    ],
  },
  {
    tells: ({ data, now }) => {
      const own = now.revenue.filter(({ doc }) => doc.date.startsWith("2026"));
      // Groups the invoices of the year by customer and puts the largest group first. Each element
      // is a pair of customer id and his invoices, so the length of the second part is the count.
      const [most] = [...Map.groupBy(own, ({ doc }) => doc.customerId)].sort(
        ([, a], [, b]) => b.length - a.length,
      );
      const name = custName(data.customers.find(({ id }) => id === most?.[0]));
      // The colon comes from withColon, so the test doesn't fix how each language sets it. Name
      // and count stand in one piece, which ties the number to this customer.
      return [`${withColon(name)} ${most?.[1].length} `];
    },
    de: ["Welcher Kunde hat die meisten Rechnungen bekommen?"],
    sq: ["cili klient ka marrë ma shumë fatura"],
    fr: ["quel client a reçu le plus de factures"],
  },
  {
    // "Sechs Karten" and "vier Fahrzeuge" stand in bills of suppliers.
    tells: ({ now }) => {
      // The invoice with the earliest due date is the one expected, and the text has to begin with
      // 1, so no other may fit.
      const [late] = now.overdue.toSorted((a, b) =>
        compare(a.doc.dueDate ?? "", b.doc.dueDate ?? ""),
      );
      // Four weeks are told as 28 days, 4 times 7, so the number word has to be understood and
      // converted.
      return ['"say":"1 ', late?.doc.number, `(> ${translate("{n} Tage", { n: 28 })})`];
    },
    de: ["Rechnungen, die seit mehr als vier Wochen offen sind"],
    sq: ["faturat e papaguara ma shume se kater jave"],
    fr: ["factures impayées depuis plus de quatre semaines"],
  },
  {
    tells: ({ now }) => {
      // Overdue invoices are passed over, as the next one to fall due lies today or later. One
      // without a due date gets the empty text by default, which sorts before any date and so
      // drops out.
      const [next] = now.open
        .filter(({ doc: { dueDate = "" } }) => dueDate >= TODAY)
        .sort((a, b) => compare(a.doc.dueDate ?? "", b.doc.dueDate ?? ""));
      return [`"rows":[{"t":"${next?.doc.number}`];
    },
    de: ["Welche Rechnung ist als nächste fällig?", "Wann wird die nächste Rechnung fällig?"],
    sq: ["cila fature skadon e para"],
    fr: ["Quelle facture échoit en premier ?"],
  },
  {
    tells: ({ now }) => {
      // The last three are found by number and not by date, in descending order.
      const all = now.revenue.toSorted((a, b) => compare(b.doc.number, a.doc.number)).slice(0, 3);
      // The sum is that of the full amounts, whether or not something has been paid. The count of
      // 3 shows that the number word was understood.
      return [fmtMoney(cents(all.reduce((sum, { sums }) => sum + sums.gross, 0))), '"say":"3 '];
    },
    de: ["Die letzten drei Rechnungen"],
    sq: ["tri faturat e fundit"],
    fr: ["Nos trois dernières factures"],
  },
  {
    tells: ({ now }) => {
      const all = now.revenue.flatMap(({ doc }) => doc.payments);
      // The latest payment over all invoices, by its own date. The invoice it belongs to may well
      // be an older one.
      const last = all.toSorted((a, b) => compare(b.date, a.date))[0];
      return [translate("am {d}", { d: fmtDate(last?.date) }), fmtMoney(last?.amount)];
    },
    de: ["Wann war die letzte Zahlung?"],
    sq: ["pagesa e fundit"],
    fr: ["Quel est le dernier paiement reçu ?"],
  },
  {
    tells: ({ now }) => {
      const ofYear = now.revenue.filter(({ doc }) => doc.date.startsWith("2026"));
      // Ascending by number this time, so the first of the year leads.
      const [first] = ofYear.toSorted((a, b) => compare(a.doc.number, b.doc.number));
      // One invoice is counted and it is the one in the first row; a list of the whole year that
      // merely begins with it would fail.
      return ['"say":"1 ', `"rows":[{"t":"${first?.doc.number}`];
    },
    de: ["Erste Rechnung dieses Jahr"],
    sq: ["fatura e pare kete vit"],
    fr: ["La première facture de cette année"],
  },
  {
    tells: ({ now }) => {
      // Unlike the question about this year's largest, no period is named, so every invoice in the
      // list competes.
      const all = now.revenue.toSorted((a, b) => b.sums.gross - a.sums.gross).slice(0, 3);
      return all.map(({ doc }) => doc.number);
    },
    de: ["Die drei größten Rechnungen"],
    sq: ["tri faturat ma te medha"],
    fr: ["Nos trois plus grosses factures"],
  },
  {
    tells: ({ now }) => {
      // Sums are kept in cents, so 1,000,000 stands for 10,000 euros. An invoice of exactly that
      // amount isn't included.
      const large = now.revenue.filter(({ sums }) => sums.gross > 1_000_000);
      // The limit is applied to the full amount, while the sum told is what is still open of those
      // invoices.
      return [`"say":"${large.length} `, fmtMoney(sumOf(large, "open"))];
    },
    de: ["rechnungen über 10000 euro"],
    sq: ["faturat mbi 10000 euro"],
    fr: ["factures de plus de 10000 euros"],
  },
  {
    tells: ({ now }) => {
      // Smallest by what is left to pay and not by the full amount, so a large invoice that is
      // nearly settled could come first.
      const [least] = now.open.toSorted((a, b) => a.sums.open - b.sums.open);
      return [
        `"say":"${withColon(translate("Kleinste offene Rechnung"))} ${least?.doc.number}`,
        `"rows":[{"t":"${least?.doc.number}`,
      ];
    },
    de: ["Was ist die kleinste offene Rechnung?"],
    sq: ["fatura ma e vogel e papaguar"],
    fr: ["la plus petite facture impayée"],
  },
  {
    // Of the customers there
    tells: ({ data, now }) => {
      // The town is read from the customer, because the French firm lies elsewhere: its question
      // asks for Mulhouse where the German one asks for Lahr.
      const { city } = data.customers[WOHNHOEFE] ?? {};
      const there = data.customers.filter((customer) => customer.city === city);
      // An invoice is matched to the town through its customer's id, so all customers who live
      // there are covered.
      const own = now.open.filter(({ doc }) => there.some(({ id }) => id === doc.customerId));
      return [`"say":"${own.length} `, fmtMoney(sumOf(own, "open")), `(${city})`];
    },
    de: ["Offene Rechnungen in Lahr"],
    sq: ["faturat e hapura ne Lahr"],
    fr: ["factures ouvertes à Mulhouse"],
  },
  {
    // Not those to whom one was sent
    tells: ({ now }) => [
      `"say":"${now.overdue.length} `,
      ...now.overdue.map(({ doc }) => `#/dokument/${doc.id}`),
    ],
    de: ["Welche Rechnungen bekommen noch eine Mahnung?", "Wem muss ich eine Erinnerung schicken?"],
    sq: ["kujt me i dergu kujtese"],
    fr: ["à qui dois-je envoyer un rappel"],
  },
]);

test("an offer tells its gross sum, and an invoice its reminders", () => {
  const { docs } = open("de");
  // Takes the first offer made to Kiefer. Its subject is put into the question, so the test
  // doesn't depend on how the demo data words it.
  const offer = docs.find(({ type, cust }) => type === "angebot" && cust?.lastName === "Kiefer");
  const told = JSON.stringify(ask(`Was haben wir Kiefer für ${offer?.subject} angeboten?`));
  // The whole answer is searched as JSON, because it doesn't matter whether the sum stands in the
  // text or in a row.
  expect(told).toContain(fmtMoney(totalsOf(offer as Doc).gross));

  const { open: owed, overdue } = survey(S.data as FirmData, TODAY);
  const [late] = overdue;
  // What both reminders have in common, so that below they differ in level and date alone.
  const reminder = { id: "r", deadline: "", fee: cents(0), text: "" };
  const reminders = [
    { ...reminder, level: 1, date: "2026-09-01" },
    { ...reminder, level: 2, date: "2026-09-21" },
  ];
  // Replaces whatever reminders the invoice had, so the two dates are known exactly.
  Object.assign(late?.doc ?? {}, { reminders });
  const name = custName(late?.doc.cust);
  const rows = ask(`Wann haben wir ${name} zuletzt gemahnt?`)?.rows;
  // The later of the two has to be told. It has level 2 and is called the first Mahnung, so the
  // number in the name is one below the level.
  expect(JSON.stringify(rows)).toContain("1. Mahnung 21.09.2026");

  // Open but not overdue. Both lists come from the same survey, so the same objects can be found
  // in them.
  const due = owed.filter((invoice) => !overdue.includes(invoice));
  // The French question, too, is checked against German text, as the firm is open in German.
  for (const question of [
    "Welche Rechnungen sind noch nicht fällig?",
    "Quelles factures ne sont pas encore échues ?",
  ])
    expect(says(question)).toContain(
      `${due.length} offene Rechnungen, zusammen ${fmtMoney(sumOf(due, "open"))}`,
    );
});

test("what a customer owes is summed, and what he has paid of an invoice is told", () => {
  const { customers } = open("de");
  const { open: unpaid } = survey(S.data as FirmData, TODAY);
  // Found before anything is moved. It must not be one of the two invoices handed to Kiefer below,
  // since the questions at the end ask for it under the name of Brandner.
  const inPart = unpaid.find(({ doc }) => doc.payments.length > 0);
  // None of them is the largest, but together they are.
  const two = unpaid.toSorted((a, b) => b.sums.open - a.sums.open).slice(1, 3);
  const debtor = customers[KIEFER];
  // Both the id and the customer held in the document are changed, so that the two agree whichever
  // is read.
  for (const { doc } of two) Object.assign(doc, { customerId: debtor?.id, cust: debtor });
  // Neither invoice is the largest one, so the answer is right only if debts are summed by
  // customer before they are compared. The expected count of two also requires that Kiefer has no
  // other open invoice.
  const owed = fmtMoney(sumOf(two, "open"));
  for (const question of [
    "Welcher Kunde schuldet uns am meisten?",
    "Wer schuldet uns das meiste Geld?",
    "cili klient na ka borxh ma s'shumti",
    "quel client nous doit le plus d'argent",
    "Quel client a le plus de factures impayées ?",
  ])
    expect(says(question)).toContain(`Thomas Kiefer: ${owed} (2 offene Rechnungen)`);

  // What was paid isn't kept as a figure of its own but is the full amount less what is open: of
  // 1,000 with 400 open, 600 are paid.
  const { gross = 0, open: left = 0 } = inPart?.sums ?? {};
  const paid = `${fmtMoney(cents(gross - left))} von ${fmtMoney(cents(gross))} bezahlt`;
  for (const question of [
    "Hat Brandner schon bezahlt?",
    "a ka pagu Brandneri",
    "Brandner a payé ?",
  ])
    expect(ask(question)?.rows?.[0]?.sub).toContain(paid);
});

test("whether the last invoice is paid is told by that one", () => {
  const { docs, customers } = open("de");
  // Drafts are left out, as a draft was never sent and can't be the last invoice to somebody.
  const own = docs.filter(
    ({ type, status, customerId }) =>
      type === "rechnung" && status !== "entwurf" && customerId === customers[SCHOOLS]?.id,
  );
  // Sorted by date, newest first; filter has made a new list, so the firm's documents keep their
  // order.
  const [last, before] = own.sort((a, b) => compare(b.date, a.date));
  // Leaves the older invoice unpaid. An answer that listed all he owes would now contain it, and
  // the comparison below would fail.
  if (before) before.payments = [];
  for (const question of [
    "Ist die letzte Rechnung an Roth bezahlt?",
    "a e ka pagu Roth faturen e fundit",
    "Est-ce que Roth a payé la dernière facture ?",
  ])
    expect(ask(question)?.rows?.map(({ t }) => t.split(" ")[0])).toEqual([last?.number]);
});

test("when the last invoice falls due is told by that one, and not by an older one", () => {
  // Each line holds the language first and its questions after it, and the rest element gathers
  // however many there are.
  for (const [lang, ...questions] of [
    [
      "de",
      "Wann ist die letzte Rechnung an Steinbrenner fällig?",
      "Wie hoch war die letzte Rechnung an Steinbrenner und wann ist sie fällig?",
    ],
    ["sq", "kur eshte afati i fatures se fundit te Steinbrennerit"],
    ["fr", "c'est quand l'échéance de la dernière facture de Steinmetz"],
  ] as const) {
    const { customers } = open(lang);
    // The survey is taken again after each opening, as every language brings its own firm. The
    // newest invoice comes first by date.
    const [last] = survey(S.data as FirmData, TODAY)
      .revenue.map(({ doc }) => doc)
      .filter(({ customerId }) => customerId === customers[STEINBRENNER]?.id)
      .sort((a, b) => compare(b.date, a.date));
    for (const question of questions) {
      const { rows = [], also } = ask(question) ?? {};
      // The title of a row begins with the number of the invoice, so its first word is enough. The
      // list must hold this one row and no older invoice.
      expect(rows.map(({ t }) => t.split(" ")[0])).toEqual([last?.number]);
      expect(rows[0]?.sub).toContain(fmtDate(last?.dueDate));
      // The second German question joins two halves with "und", but both are about the same
      // invoice, so no second answer may be added.
      expect(also).toBeUndefined();
    }
  }
});

test("a site that nobody has paid is told by what is open, or as not billed yet", () => {
  const { sites } = open("de");
  // An exact comparison of all rows: the site, the note that nothing was billed and the link. An
  // empty sum of open invoices would sound as if everything had been paid.
  for (const question of ["Ist die Wohnung 7 bezahlt?", "Anzahlung für die Wohnung 7"])
    expect(ask(question)?.rows).toEqual([
      {
        t: label(sites[FLAT]),
        v: "noch nicht abgerechnet",
        href: `#/baustellen/${sites[FLAT]?.id}`,
      },
    ]);
  // Here the payments of a site and whether it is paid come to the same answer. The test only
  // compares the two and doesn't fix the wording.
  expect(says("Zahlungen Wohnung 3")).toBe(says("Ist die Wohnung 3 bezahlt?"));
  // Their names in another language
  expect(ask("a është pagu papafingo")?.rows).toEqual(ask("Offene Rechnungen BS-0005")?.rows);
});

test("in a new year, too, it is known when somebody paid last", () => {
  const { docs, customers } = open("de");
  // The clock moves on after the firm was opened, so the payments lie in the year before. An
  // answer that looked at the current year alone would find none.
  vi.setSystemTime(parseISO("2027-01-04"));
  const dates = docs
    .filter(({ customerId }) => customerId === customers[SCHOOLS]?.id)
    .flatMap(({ payments }) => payments.map(({ date }) => date));
  const answer = ask("Wann hat Roth zuletzt bezahlt?");
  // ISO dates sort by time when sorted as text, so the last element is the latest payment.
  expect(answer?.rows?.[0]?.sub).toBe(fmtDate(dates.sort().at(-1)));
});

test("an invoice without a day to pay by names none", () => {
  const { docs } = open("de");
  const [last] = survey(S.data as FirmData, TODAY).open;
  // Looked up by id in the firm's own list, so that the change below reaches the document the
  // assistant reads.
  const doc = docs.find(({ id }) => id === last?.doc.id);
  Object.assign(doc ?? {}, { dueDate: "", updatedAt: Date.now() });
  // The fallback is a dash and not an empty text, because every link ends with an empty text and
  // any row would then be found.
  const row = ask("Offene Rechnungen")?.rows?.find(({ href }) => href?.endsWith(doc?.id ?? "–"));
  expect(row?.sub).not.toContain("fällig");
});

// Each line holds a question that means the company and one that means the person of the same
// surname. Two matching words beat one: "Schmidt Elektro" fits the company, while "Schmidt" with
// "Elektroarbeiten" has to stay with Hans.
test.each([
  ["de", "Offene Rechnungen Schmidt Elektro", "Hat Schmidt die Elektroarbeiten bezahlt?"],
  ["de", "Offene Rechnungen Müller Bau", "Wie läuft der Bau bei Müller?"],
  ["sq", "Faturat e hapura të Schmidt Elektros", "Faturat e Schmidtit"],
  ["fr", "Factures ouvertes Elektro Schmidt", "Factures ouvertes de M. Schmidt"],
] as const)("the one who bears more of the named words is meant: %s, %s", (lang, firm, person) => {
  const { customers } = open(lang);
  // The second company also has a contact person called Müller, so the surname alone fits both it
  // and Anna.
  for (const [company, firstName, lastName] of [
    ["", "Hans", "Schmidt"],
    ["Schmidt Elektro GmbH", "", ""],
    ["", "Anna", "Müller"],
    ["Müller Bau GmbH", "Karl", "Müller"],
  ] as const) {
    const type = company ? "firma" : "privat";
    // The company comes first as the id, which keeps the firm of Karl Müller apart from Anna, who
    // goes by her surname.
    const id = company || lastName;
    // The defaults of a new customer are spread first, so the values that follow replace them.
    customers.push({ ...newCustomer(), id, type, company, firstName, lastName });
  }
  expect(says(firm)).toMatch(/(?:Schmidt Elektro|Müller Bau) GmbH/);
  expect(says(person)).toMatch(/Hans Schmidt|Anna Müller/);
});

test.each([
  ["de", "Ist", "bezahlt?"],
  ["sq", "A është pagu", "?"],
  ["fr", "Est-ce que", "est payée ?"],
] as const)("nothing is open of a cancelled invoice, in %s", (lang, before, after) => {
  open(lang);
  // The cast requires at least one open invoice in each language's firm.
  const doc = survey(S.data as FirmData, TODAY).open[0]?.doc as Doc;
  // A function, because the same question is asked again after the invoice was cancelled. Title
  // and value are joined, so one text can be searched for either.
  const rows = () =>
    ask(`${before} ${doc.number} ${after}`)?.rows?.map((row) => `${row.t} ${row.v}`) ?? [];
  // The label for what is open and the due date, each of which may stand anywhere within a row.
  const owed = [translate("Offen"), fmtDate(doc.dueDate)].map((text) =>
    expect.stringContaining(text),
  );
  // Shown to be there first; otherwise their absence after the cancellation would prove nothing.
  expect(rows()).toEqual(expect.arrayContaining(owed));
  Object.assign(doc, { status: "storniert", updatedAt: Date.now() });
  // The cancellation has to stand in the first row, ahead of anything else about the invoice.
  expect(rows()[0]).toContain(translate("Storniert"));
  for (const text of owed) expect(rows()).not.toContainEqual(text);
});

test("each invoice that is named is told", () => {
  open("de");
  const answer = ask("Sind RE-2026-0015 und RE-2026-0024 bezahlt?");
  // The first invoice is told in the answer itself and the second under "also", in the order in
  // which they were named.
  expect([answer?.say, answer?.also?.say]).toEqual([
    expect.stringContaining("RE-2026-0015"),
    expect.stringContaining("RE-2026-0024"),
  ]);
});

test("what is owed in another currency is no part of the sum, and not left out of it", () => {
  const { docs } = open("de");
  const { open: owed } = survey(S.data as FirmData, TODAY);
  // One invoice is set apart to become the one in francs; the others make up the sum in euros.
  const [first, ...others] = owed;
  const abroad = docs.find(({ id }) => id === first?.doc.id);
  // The currency follows from the country, so setting it to Switzerland is enough to turn the same
  // amount into francs.
  Object.assign(abroad ?? {}, { land: "CH", updatedAt: Date.now() });
  const francs = fmtMoney(first?.sums.open, "CH");
  // The count still covers all the invoices, while the sum has two parts, euros and francs side by
  // side. Adding both into one figure would give an amount in no currency.
  expect(says("Offene Rechnungen")).toBe(
    `${owed.length} offene Rechnungen, zusammen ${fmtMoney(sumOf(others, "open"))} + ${francs}.`,
  );
  // For the one customer, too, the amount has to appear in his own currency.
  expect(says(`Hat ${custName(abroad?.cust)} offene Rechnungen?`)).toContain(francs);
});
