// Offers: what became of them, what they come to, and who waits for an answer.

import { expect, test } from "vitest";
import { fmtDate } from "../../../core/base/dates.ts";
import { translate } from "../../../core/base/i18n.ts";
import { type Cents, cents, fmtMoney } from "../../../core/base/money.ts";
import { compare } from "../../../core/base/text.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { figures } from "../../../core/overview/figures.ts";
import { followUps } from "../../../core/overview/followUps.ts";
import { sumOf } from "../../../core/overview/survey.ts";
import { custName } from "../../../core/sales/customer.ts";
import { withColon } from "../../base/i18n.ts";
import { answered } from "./cases.ts";
import {
  AERZTEHAUS,
  ask,
  FALLER,
  isSent,
  KIEFER,
  open,
  STEINBRENNER,
  says,
  TODAY,
  WOHNHOEFE,
} from "./firm.ts";

/**
 * The customer is picked by place in the list and not by name, because the demo firm's names
 * differ with the language: one place is asked for by different names in German and in French. The
 * result is a new array in the order of the firm's documents, so callers may sort it without
 * disturbing the data, and whoever needs the newest offer has to sort first.
 */
const sentTo = ({ docs, customers }: FirmData, place: number) =>
  docs.filter((doc) => isSent(doc) && doc.customerId === customers[place]?.id);

// Ids and sums of money are computed from the firm's data, so the cases follow the demo firm when
// it changes. A part that begins with "say" is a piece of the answer as JSON and ties what follows
// to the start of the sentence. The three lists put the same question in three languages and share
// one set of parts.
answered([
  {
    // What he has ordered are the ones that he accepted.
    tells: ({ data }) =>
      data.docs
        .filter(
          ({ type, status, customerId }) =>
            type === "angebot" &&
            status === "angenommen" &&
            customerId === data.customers[FALLER]?.id,
        )
        .flatMap(({ id }) => [translate("Angenommen"), `#/dokument/${id}`]),
    de: ["Was hat Faller bei uns bestellt?", "was hat Faller bisher beauftragt"],
    sq: ["cka ka porosit Faller"],
    fr: ["Faller nous a commandé quoi déjà"],
  },
  {
    // The blanks on both sides of the count matter: with them a 1 isn't found inside 11 or 21.
    tells: ({ data }) => {
      // A document made from another one carries that one's id as its sourceId. The type isn't
      // looked at, so anything made from an offer takes it off the list.
      const billed = new Set(data.docs.map(({ sourceId }) => sourceId));
      // With offers A and B accepted and a document whose sourceId is A, only B remains.
      const own = data.docs.filter(({ id, status }) => status === "angenommen" && !billed.has(id));
      return [` ${own.length} `, ...own.map(({ id }) => `#/dokument/${id}`)];
    },
    de: ["Welche angenommenen Angebote sind noch nicht abgerechnet?"],
    sq: ["cilat oferta te pranume s'jan faturu"],
    fr: ["devis acceptés pas facturés", "quels devis signés restent à facturer"],
  },
  {
    // Each offer gives two parts, how many days it has waited and the link to it, and flatMap puts
    // the pairs into one flat list.
    tells: ({ data }) =>
      followUps(data, TODAY).flatMap(({ doc, days }) => [days, `#/dokument/${doc.id}`]),
    de: [
      "Angebote ohne Antwort",
      "Welche Angebote warten?",
      "Auf welche Angebote hat keiner reagiert?",
      "Bei welchen Angeboten sollte ich mal nachfassen?",
    ],
    sq: ["Oferta pa përgjigje", "Kujt duhet t'ia kujtoj ofertën?"],
    fr: ["Offres sans réponse", "Quels devis dois-je relancer ?", "Relancer les offres"],
  },
  {
    // Where a question says "this month" beside "still open", the month is that of being open, so
    // offers written in earlier months count as well. The case further down that asks for offers
    // "of this month" narrows them by their date instead.
    tells: ({ now }) => [
      now.openOffers.length,
      fmtMoney(sumOf(now.openOffers, "net")),
      "#/angebote",
    ],
    de: [
      "Welche Angebote sind noch nicht entschieden?",
      "Welche Angebote laufen bald ab?",
      "Welche Angebote sind diesen Monat noch offen?",
      "Hilfe Angebote",
    ],
    sq: ["ofertat e hapura", "Ndihmë ofertat", "cilat oferta janë ende të hapura këtë javë"],
    fr: [
      "devis en cours",
      "combien de devis en attente",
      "devis encore ouverts ce mois-ci",
      "Aide offres",
    ],
  },
  {
    // The rate is that of the current year: figures gets a copy of the survey with fewer offers,
    // and the survey itself stays as it was. Dates are compared as text, where "2026-01-05" comes
    // after "2026" and "2025-12-31" before it. Asking for lost offers is answered with the same
    // rate.
    tells: ({ now }) => [
      figures({ ...now, offers: now.offers.filter(({ date }) => date >= "2026") }).accepted,
    ],
    isWhole: true,
    de: [
      "Wie viel Prozent unserer Angebote werden angenommen?",
      "Welche Angebote haben wir verloren?",
    ],
    sq: ["Sa përqind e ofertave pranohen?", "Cilat oferta i kemi humb?", "Shkalla e pranimit"],
    fr: ["Quel pourcentage de nos devis est accepté ?", "Quels devis avons-nous perdus ?"],
  },
  {
    // What counts is the date and the type alone, so a draft written in September would count,
    // too, unlike in the cases that go by isSent.
    tells: ({ data }) => {
      const written = data.docs.filter(
        ({ type, date }) => type === "angebot" && date.startsWith("2026-09"),
      );
      // The sum starts from a plain 0 and is a plain number, which cents turns back into an amount
      // that fmtMoney takes.
      const net = written.reduce((sum, doc) => sum + totalsOf(doc).net, 0);
      // Only the first offer's link is asked for. Without an offer in September it would end in
      // "undefined" instead of an id.
      return [written.length, fmtMoney(cents(net)), `#/dokument/${written[0]?.id}`];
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
      // The colon and the blanks enclose the count: ": 3 " isn't part of ": 13 ".
      return [
        `: ${sent.length} `,
        fmtMoney(cents(net)),
        ...sent.map(({ id }) => `#/dokument/${id}`),
      ];
    },
    de: ["Welche Angebote haben wir Wohnhöfe geschickt?"],
    sq: ["Cilat oferta ia kemi dërguar Wohnhöfe?"],
    fr: ["Quels devis avons-nous envoyés à Foyers du Ried ?"],
  },
  {
    tells: ({ data }) => {
      // Only the first offer that waits is taken, and the sentence has to begin with a 1. The case
      // therefore needs a demo firm in which exactly one offer waits for an answer.
      const [waiting] = followUps(data, TODAY);
      return ['"say":"1 ', "Vinyl", waiting?.doc.number];
    },
    de: ["Hat das Ärztehaus wegen dem Vinylboden schon was gesagt?"],
    sq: [],
    fr: [],
  },
  {
    // Another one is a draft.
    tells: ({ data }) => {
      // The draft is left out by isSent. The count is 1 plus the others, but the sum is the first
      // one's alone, so the two agree only while this customer has a single sent offer: 1 + 0
      // gives ": 1 ".
      const [sent, ...others] = sentTo(data, KIEFER);
      return [`: ${1 + others.length} `, fmtMoney(totalsOf(sent as Doc).net), "#/angebote"];
    },
    de: ["Was haben wir Herrn Kiefer angeboten?"],
    sq: ["çka i kemi ofru Kieferit", "cilën ofertë ia kemi bo Kieferit"],
    fr: ["Quel devis avons-nous envoyé à M. Kieffer ?", "Quel devis a-t-on fait pour Kieffer ?"],
  },
  {
    // The largest comes first.
    tells: ({ data }) => {
      // Returning an empty array from flatMap drops a document, so unsent ones don't reach
      // Math.max.
      const sums = data.docs.flatMap((doc) => (isSent(doc) ? totalsOf(doc).net : []));
      // Math.max gives a plain number, hence the cast. The part begins with the key "v", so the
      // amount has to open a value of the answer and can't merely occur somewhere in a sentence.
      return [`"v":"${translate("{s} netto", { s: fmtMoney(Math.max(...sums) as Cents) })}`];
    },
    de: ["Welches Angebot war das höchste?"],
    sq: ["cila ofertë ka qenë ma e madhja"],
    fr: ["quel est notre plus gros devis ?"],
  },
  {
    // A question for yes or no is answered with the state of the offer: its link and the word for
    // open. The list comes from openOffers, so an offer that has been accepted would no longer
    // yield any part here.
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
      // The year is that of the offer's own date and not of its acceptance. An offer of December
      // that is accepted in January counts for the year in which it was written.
      const accepted = data.docs.filter(
        ({ type, status, date }) =>
          type === "angebot" && status === "angenommen" && date.startsWith("2026"),
      );
      const net = accepted.reduce((sum, doc) => sum + totalsOf(doc).net, 0);
      return [`: ${accepted.length} `, fmtMoney(cents(net))];
    },
    de: ["Summe der angenommenen Angebote dieses Jahr"],
    sq: ["shuma e ofertave të pranuara këtë vit"],
    fr: ["montant total des devis acceptés cette année", "total des devis signés en 2026"],
  },
  {
    // Another one was refused.
    tells: ({ data }) => {
      // The status is compared directly, because sentTo would let the refused offer in and raise
      // both the count and the sum.
      const accepted = data.docs.filter(
        ({ type, status, customerId }) =>
          type === "angebot" &&
          status === "angenommen" &&
          customerId === data.customers[STEINBRENNER]?.id,
      );
      const net = accepted.reduce((sum, doc) => sum + totalsOf(doc).net, 0);
      return [`: ${accepted.length} `, fmtMoney(cents(net))];
    },
    de: ["Welche Angebote hat Steinbrenner angenommen?"],
    sq: ["ofertat e pranuara të Steinbrenner"],
    fr: ["montant des devis acceptés pour Steinmetz"],
  },
  {
    tells: ({ now }) => {
      // Within this function the name hides the imported open that starts a firm. The month is the
      // one in which TODAY lies, and here it belongs to the offers themselves.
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
  {
    tells: ({ data }) => {
      // The customer isn't compared: the first draft among all offers is taken, which has to be
      // the one that the questions name.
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
    tells: ({ data }) => {
      const [waiting] = followUps(data, TODAY);
      // "Older than two weeks" is told back as 14 days with a ">". A question for those waiting
      // "since 14 days" has "≥" instead, as the last test of these shows.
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
      const none = translate("Kein Angebot wartet auf Antwort.");
      // The sentence says that none is older than 3 × 7 = 21 days, yet the offer that does wait is
      // still expected in the answer. Together with the case before, this needs one that has
      // waited more than 14 and at most 21 days.
      return [`"say":"${none} (> ${translate("{n} Tage", { n: 21 })})`, waiting?.doc.number];
    },
    de: ["Welche Angebote sind älter als drei Wochen und noch nicht beantwortet?"],
    sq: ["cilat oferta presin ma shume se tri jave"],
    fr: ["offres sans réponse depuis plus de trois semaines"],
  },
  {
    // His draft is newer, and no offer yet.
    tells: ({ data }) => {
      // Swapping b and a in the comparison puts the newest first. The sort works on the array that
      // sentTo has just made, so the firm's documents keep their order.
      const [last] = sentTo(data, KIEFER).sort((a, b) => compare(b.date, a.date));
      const draft = data.docs.find(
        ({ type, status }) => type === "angebot" && status === "entwurf",
      );
      // An offer that isn't found stays undefined here instead of being passed to totalsOf.
      const [sum, other] = [last, draft].map((doc) => doc && fmtMoney(totalsOf(doc).net));
      return [translate("Neuestes Angebot"), sum, last?.number, translate("Entwurf"), other];
    },
    de: ["Letztes Angebot Kiefer", "Hat Kiefer das letzte Angebot angenommen?"],
    sq: ["oferta e fundit per Kieferin"],
    fr: ["Quel est le montant du dernier devis pour Kieffer ?"],
  },
  {
    tells: ({ data }) => {
      const sums = data.docs.filter(isSent).map((doc) => totalsOf(doc).net);
      // The same French question also stands in the case about the highest offer above, apart from
      // its capital letter. One answer has to satisfy both: the largest sum in a sentence, and as
      // a value of its own.
      return [`${withColon(translate("Größtes Angebot"))} ${fmtMoney(cents(Math.max(...sums)))}`];
    },
    de: ["Wie hoch war unser größtes Angebot?", "Welches der Angebote war das teuerste?"],
    sq: ["cila osht oferta ma e madhe"],
    fr: ["Quel est notre plus gros devis ?"],
  },
  {
    tells: ({ data }) => {
      // The groups keep the order in which their customers first occur among the documents.
      const sent = Map.groupBy(data.docs.filter(isSent), ({ customerId }) => customerId);
      // Each entry is a customer's id with his offers. The sort is stable, so of two customers
      // with 4 offers each the one who occurs first wins.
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
    // Whatever became of them
    tells: ({ data }) => {
      // Amounts are in cents: 10,000 euros are 1,000,000. The comparison is strict, so an offer of
      // exactly 10,000 euros isn't among those above it.
      const large = data.docs.filter((doc) => isSent(doc) && totalsOf(doc).net > 1_000_000);
      return [
        `: ${large.length} `,
        fmtMoney(cents(large.reduce((n, doc) => n + totalsOf(doc).net, 0))),
      ];
    },
    de: ["angebote über 10000 euro"],
    sq: ["ofertat mbi 10000 euro"],
    fr: ["devis de plus de 10000 euros"],
  },
  {
    // However short they have been waiting
    tells: ({ now }) => {
      // As text "2026-10-01" comes after "2026-10", so the first of the month is in. The list is
      // openOffers and not followUps, which would leave out those that have not waited long
      // enough.
      const own = now.openOffers.filter(({ doc }) => doc.date >= "2026-10");
      return [`"say":"${own.length} `, ...own.map(({ doc }) => `#/dokument/${doc.id}`)];
    },
    de: ["Welche Angebote haben wir diesen Monat verschickt und noch keine Antwort bekommen?"],
    sq: ["cilat oferta i kemi dergu kete muaj pa pergjigje"],
    fr: ["devis envoyés ce mois sans réponse"],
  },
  {
    // Refused, or not sent yet
    tells: ({ data }) =>
      data.docs
        .filter(
          ({ type, customerId }) => type === "angebot" && customerId === data.customers[KIEFER]?.id,
        )
        .map(({ validUntil }) => translate("gültig bis {d}", { d: fmtDate(validUntil) })),
    de: ["Bis wann gilt das Angebot für Kiefer?"],
    sq: ["deri kur vlen oferta per Kiefer"],
    fr: ["jusqu'à quand est valable le devis de Kieffer"],
  },
  {
    // His, and not the firm's
    tells: ({ data }) => [" 100 %", ` (${custName(data.customers[FALLER])})`],
    isWhole: true,
    de: ["Annahmequote Faller"],
    sq: ["Përqindja e ofertave të pranuara Faller"],
    fr: ["Taux d'acceptation Faller"],
  },
  {
    // He has accepted all of them, though others wait.
    tells: ({ data }) => [
      `${translate("Kein Angebot wartet länger als 14 Tage auf Antwort.")} (${custName(data.customers[FALLER])})"`,
    ],
    isWhole: true,
    de: ["Angebote ohne Antwort Faller", "Welche offenen Angebote von Faller sind ohne Antwort?"],
    sq: ["Ofertat pa përgjigje Faller"],
    fr: ["Devis sans réponse Faller"],
  },
]);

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
    // The firm that is opened here is the one that ask and says read, so changing its documents
    // changes the answers from then on.
    const data = open(lang);
    const [newest, before] = sentTo(data, WOHNHOEFE).sort((a, b) => compare(b.date, a.date));
    if (!newest || !before) throw new Error("The demo firm has offered them less than it did.");
    // Of all offers the last one is open, and one before it accepted.
    expect(ask(isAccepted)?.rows?.[0]?.t).toContain(newest.number);
    // The two offers trade their states, so the newest is now the accepted one. This has to come
    // after the question above, which relies on the newest still being open.
    [newest.status, before.status] = [before.status, newest.status];
    expect(says(last)).toContain(fmtMoney(totalsOf(newest).net));
    // One row means that the older offer, though now open itself, isn't told beside the newest.
    expect(ask(last)?.rows).toHaveLength(1);
  }
});

test("offers are accepted on the day their customers say so", () => {
  const { docs } = open("de");
  const offer = docs.find(({ number }) => number === "AN-2026-0014") as Doc;
  // The status says that the offer is accepted but not when. The day comes from the entry in the
  // history below, so both are needed.
  Object.assign(offer, { status: "angenommen" });
  // Months count from 0, so this is the 12th of October at nine, the day before TODAY.
  const at = new Date(2026, 9, 12, 9).getTime();
  offer.history.push({ at, ev: "status", by: "", info: "angenommen" });
  for (const question of [
    "Welche Angebote wurden gestern angenommen?",
    "Welche Angebote wurden diesen Monat angenommen?",
  ]) {
    expect(JSON.stringify(ask(question)), question).toContain(offer.id);
  }
  // Exactly one: offers accepted earlier have to stay out of yesterday.
  expect(says("Welche Angebote wurden gestern angenommen?")).toContain(": 1 Angebot ");
});

test("an offer waits since somebody last asked, not since it was written", () => {
  const { docs } = open("de");
  const offer = docs.find(({ number }) => number === "AN-2026-0014") as Doc;
  const waitsFor = (days: number) => says(`Welche Angebote warten seit ${days} Tagen auf Antwort?`);
  // This has to be asked before the entry below is added. It shows that the offer was sent at
  // least 14 days ago, without which the later answers would prove nothing.
  expect(waitsFor(14)).toBe("1 Angebot wartet auf Antwort. (≥ 14 Tage)");
  // Somebody asked on the 8th, and TODAY is the 13th, so the waiting starts anew and has lasted 5
  // days: too short for "≥ 14" and just enough for "≥ 5".
  offer.history.push({ at: new Date(2026, 9, 8).getTime(), ev: "followup", by: "", info: "" });
  expect(waitsFor(14)).toContain("Kein Angebot wartet auf Antwort.");
  expect(waitsFor(5)).toBe("1 Angebot wartet auf Antwort. (≥ 5 Tage)");
});
