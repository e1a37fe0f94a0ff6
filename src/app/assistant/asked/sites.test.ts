// Sites: how they stand, what they cost, and when they began or end.

import { expect, test } from "vitest";
import { fmtDate } from "../../../core/base/dates.ts";
import { translate } from "../../../core/base/i18n.ts";
import { cents, fmtMoney, fmtNum, toCents } from "../../../core/base/money.ts";
import { compare } from "../../../core/base/text.ts";
import { custName } from "../../../core/sales/customer.ts";
import { result } from "../../../core/sites/result.ts";
import { newSite } from "../../../core/sites/site.ts";
import { answered, costing, linkTo, staffAt } from "./cases.ts";
import {
  ATTIC,
  BATHS,
  FALLER,
  FLAT,
  GYM,
  OFFICE,
  open,
  STAIRS,
  STEINBRENNER,
  says,
  TOMORROW,
} from "./firm.ts";

// Each case gives the pieces that the answer must contain and the questions, by language, that
// must lead to it. Pieces such as "say":"3 are written as they stand in JSON, which ties a number
// to its field. As tells is a function, translate and the figures are worked out when it is
// called, not when this table is built.
answered([
  {
    // A customer's site, by a part of his name
    tells: (firm) => [translate("Restbudget"), linkTo(firm, BATHS)],
    de: ["Budget Wohnhöfe"],
    sq: ["Buxheti Wohnhöfe"],
    fr: ["Budget Foyers du Ried"],
  },
  {
    // A customer without a site
    tells: () => [translate("Keine Baustelle in Arbeit.")],
    de: ["Stunden der Baustelle Kiefer"],
    sq: ["Oret te Kiefer"],
    fr: ["Heures du chantier Kieffer"],
  },
  {
    // Worked out from the firm's data rather than written down. It doesn't filter by year, though
    // some of the questions do, so it relies on the finished sites all belonging to this year.
    tells: ({ data }) => {
      const done = data.sites.filter(({ status }) => status === "fertig");
      const sum = done.reduce((all, site) => all + result(site, data).result, 0);
      // The count opens the sentence. Results are in cents, and the sum goes through cents before
      // it is formatted.
      return [`"say":"${done.length} `, fmtMoney(cents(sum))];
    },
    de: [
      "Gewinn der fertigen Baustellen dieses Jahr",
      "wie viel haben wir an den fertigen baustellen verdient",
    ],
    sq: ["sa kemi fitu te kantieret e kryme", "fitimi i kantiereve te kryera kete vit"],
    fr: [
      "on a gagné combien sur les chantiers terminés cette année",
      "résultat des chantiers terminés",
    ],
  },
  {
    // No photos is still an answer: the first row must show a zero, and the site is linked.
    tells: (firm) => [`"rows":[{"t":"${translate("Fotos")}","v":"0"`, linkTo(firm, OFFICE)],
    de: ["fotos von der Büroetage", "Gibt es Bilder von der Büroetage?"],
    sq: ["fotot e Büroetage"],
    fr: ["les photos du chantier bureaux"],
  },
  {
    // The three sites in work and their number. The one that is planned and those that are
    // finished don't belong here.
    tells: (firm) => [3, ...[BATHS, OFFICE, FLAT].map((at) => linkTo(firm, at))],
    de: ["Welche Baustellen laufen gerade?", "baustelen in arbeit"],
    sq: [
      "Cilat kantiere janë në punë?",
      "kantieret aktive",
      "sa punishte aktive i kena",
      "cilat ndertime i kemi aktive",
    ],
    fr: ["Quels chantiers sont en cours ?", "chantiers actifs"],
  },
  {
    // However it is asked, about the state, the cost or what is left, both figures must be there:
    // what remains and what has been spent.
    tells: (firm) => [
      fmtMoney(costing(firm, FLAT).result),
      fmtMoney(costing(firm, FLAT).total),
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
    // Costs other than wages are kept by kind, so the material is looked up on its own and not
    // taken from the total.
    tells: (firm) => [fmtMoney(costing(firm, ATTIC).other.get("material")), linkTo(firm, ATTIC)],
    de: ["Materialkosten Dachgeschoss"],
    sq: ["sa kena shpenzu per material te Dachgeschossi"],
    fr: ["combien de matériaux pour les combles"],
  },
  {
    // Whether a site pays is answered by its result, which already sets the costs against what it
    // brings in.
    tells: (firm) => [fmtMoney(costing(firm, BATHS).result), linkTo(firm, BATHS)],
    de: ["Rechnet sich die Baustelle Bäder Haus C?"],
    sq: ["A po na del fitim te kantieri Bäder Haus C?"],
    fr: ["Est-ce que le chantier salles de bains bâtiment C est rentable ?"],
  },
  {
    // Working time is kept in minutes and told in hours with one decimal: 90 minutes would be
    // "1.5" or "1,5", as fmtNum writes it.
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
    // Any may be at a loss, also one that is done.
    tells: ({ data }) => {
      // A site that hasn't begun can't have lost anything yet, so planned ones are left out of the
      // count.
      const all = data.sites.filter(({ status }) => status !== "geplant");
      const bad = all.filter((site) => result(site, data).result < 0);
      const done = all.filter(({ status }) => status === "fertig").length;
      const none = translate("Keine Baustelle ist im Minus.");
      // The answer must also say how many were looked at: of five sites with two finished, it has
      // to contain " 3 " for those in work and " 2 " for those done. The spaces keep a 3 from
      // being found inside 13.
      return [
        bad.length ? `"say":"${bad.length} ` : none,
        ...[` ${all.length - done} `, ` ${done} `, ...bad.map(({ id }) => `#/baustellen/${id}`)],
      ];
    },
    de: ["Welche Baustelle macht am meisten Verlust?"],
    sq: ["cilat kantiere jane ne minus"],
    fr: ["Quel chantier perd le plus d'argent ?"],
  },
  {
    // By a word of its own beside its customer
    tells: (firm) => [
      `– ${firm.data.sites[ATTIC]?.street}`,
      `${translate("Abgerechnet (netto)")}","v":"${fmtMoney(costing(firm, ATTIC).basis)}`,
      linkTo(firm, ATTIC),
    ],
    de: [
      "Wo ist die Baustelle Dachgeschoss Seger?",
      "Wie viel haben wir am Dachgeschoss Seger schon abgerechnet?",
      "Adresse Dachgeschoss Seger",
    ],
    sq: ["Ku osht Dachgeschoss Seger?", "Buxheti Dachgeschoss Seger"],
    fr: ["Où est le chantier combles Seger ?", "Adresse du chantier combles Seger"],
  },
  {
    // With an empty {d} the German sentence begins ": kein Eintrag", and slice(2) takes off the
    // colon and the space. What remains can be found whatever the answer puts in front.
    tells: (firm) => [
      translate("{d}: kein Eintrag „{c}“.", { d: "", c: translate("Bauleitung") }).slice(2),
      linkTo(firm, ATTIC),
    ],
    de: ["Wer ist der Bauleiter auf Dachgeschoss Seger?"],
    sq: ["Kush është përgjegjës për Dachgeschoss Seger?"],
    fr: ["Qui est responsable des combles Seger ?"],
  },
  {
    // Nothing is left out of what was said.
    tells: ({ data }) => [
      `"say":"${translate("Keine Arbeitsberichte.")} (${data.sites[ATTIC]?.number}`,
    ],
    de: ["Arbeitsberichte Dachgeschoss Seger"],
    sq: ["Raportet Dachgeschoss Seger"],
    fr: ["Rapports combles Seger"],
  },
  {
    // Where it is, also where no word but its customer's name is said
    tells: ({ data }) => [`"v":"${data.sites[ATTIC]?.street}`],
    de: ["Wo ist die Baustelle von Seger?"],
    sq: ["Ku osht kantieri te Seger?"],
    fr: ["Où est le chantier Seger ?"],
  },
  {
    // Subcontractors are the costs of kind "fremd", gathered over all sites. The year must be
    // named in the answer, since the question limits it to this one.
    tells: ({ data }) => {
      const costs = data.sites.flatMap((site) => site.costs);
      const others = costs.filter(({ kind }) => kind === "fremd");
      // Amounts are turned into cents one by one before adding, so that no rounding error of
      // decimal fractions builds up in the sum.
      const sum = cents(others.reduce((all, { amount }) => all + toCents(amount), 0));
      return ["2026", fmtMoney(sum)];
    },
    de: ["Was kosten uns die Subunternehmer dieses Jahr?"],
    sq: ["Sa na kushtojnë nënkontraktorët këtë vit?"],
    fr: ["Combien nous coûtent les sous-traitants cette année ?"],
  },
  {
    // None of those in work, one of those that are done
    tells: ({ data }) => {
      // The past tense asks about sites that are finished, so only these are counted, unlike the
      // question above about who makes the most loss.
      const done = data.sites.filter(({ status }) => status === "fertig");
      const bad = done.filter((site) => result(site, data).result < 0);
      const none = translate("Keine Baustelle ist im Minus.");
      // Either the number opens the sentence or the sentence says that there is none, so the case
      // holds for both states of the data.
      const count = bad.length ? `"say":"${bad.length} ` : none;
      return [count, ` ${done.length} `, ...bad.map(({ id }) => `#/baustellen/${id}`)];
    },
    de: ["Welche Baustellen haben Verlust gemacht?", "Wo haben wir Geld verloren?"],
    sq: ["në cilat kantiere kemi humbë"],
    fr: ["Sur quels chantiers a-t-on perdu de l'argent ?"],
  },
  {
    // What will be done by then, not what was
    tells: (firm) => ['"say":"1 ', "12.11.2026", linkTo(firm, STAIRS)],
    de: ["Welche Baustellen sind nächsten Monat fertig?"],
    sq: ["cilat kantiere jon gati muajin tjeter"],
    fr: ["quels chantiers sont finis le mois prochain"],
  },
  {
    // A month named without a year is taken as the one ahead, and the day on which the site should
    // be done is told.
    tells: (firm) => ["09.12.2026", linkTo(firm, OFFICE)],
    de: ["Welche Baustellen sind im Dezember fertig?"],
    sq: ["cilat kantiere jane gati ne dhjetor"],
    fr: ["quels chantiers sont finis en décembre"],
  },
  {
    // Nobody has written hours yet for days to come.
    tells: (firm) => [...staffAt(firm, TOMORROW, FLAT), linkTo(firm, FLAT)],
    de: ["Wird morgen in der Wohnung 7 gearbeitet?", "Sind wir morgen in der Wohnung 7?"],
    sq: ["neser a ka pune te Wohnung 7"],
    fr: ["est-ce qu'on travaille demain au logement 7"],
  },
  {
    // The first sentence names one: the list has all.
    tells: ({ data }) => {
      // Taken over all sites, whatever their status, because the question sets no limit. The
      // highest total must stand with its label in the sentence.
      const costs = data.sites.map((site) => result(site, data).total);
      return [`${fmtMoney(cents(Math.max(...costs)))} (${translate("Kosten bisher")})`];
    },
    de: ["Welche Baustelle hat am meisten gekostet?"],
    sq: ["cili kantier na ka kushtu ma shumti"],
    fr: ["quel chantier a coûté le plus cher"],
  },
  {
    // The amount and its label are one piece, so the amount must be the row's value with the label
    // right behind it. Only sites in work are listed when nothing else is said.
    tells: (firm) =>
      [BATHS, OFFICE, FLAT].map(
        (at) => `"v":"${fmtMoney(costing(firm, at).total)}","sub":"${translate("Kosten bisher")}"`,
      ),
    de: ["Was kosten die Baustellen?", "Was kostet uns jede Baustelle?"],
    sq: ["Sa kushtojnë kantieret?"],
    fr: ["Combien coûtent les chantiers ?"],
  },
  {
    tells: ({ data }) => {
      // The biggest site is the one with the highest order value, not the one with the most hours
      // or costs. For it that value is still the offer, hence the label.
      const orders = data.sites.map((site) => result(site, data).basis);
      return [`: ${fmtMoney(cents(Math.max(...orders)))} (${translate("Angebot (netto)")})`];
    },
    de: ["Größte Baustelle"],
    sq: ["Cili është kantieri më i madh?"],
    fr: ["Quel est notre plus gros chantier ?"],
  },
  {
    // "Kosten" in these questions means hours, not money: "kostet uns die meisten Stunden" has to
    // be answered in hours although the verb points to costs.
    tells: ({ data }) => {
      const hours = data.sites.map((site) => result(site, data).min / 60);
      return [`(${fmtNum(Math.max(...hours), 1)} h)`, "#/baustellen/"];
    },
    de: [
      "Welche Baustelle hat die meisten Stunden?",
      "Welche Baustelle kostet uns die meisten Stunden?",
      "Welche Baustelle hat uns am meisten Stunden gekostet?",
    ],
    sq: ["cili kantier ka ma shumti orë"],
    fr: ["quel chantier a le plus d'heures", "Quel chantier nous a coûté le plus d'heures ?"],
  },
  {
    // Over budget means the same as a negative result here, so the sentence about losses is used.
    // The linked site shows that the ones looked at are listed even when none of them is over.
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
    // The period has to appear in the sentence, so the user sees which sites were considered. One
    // site ends then.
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
    // When nothing is left to bill, the answer says so in words rather than with a list of none.
    tells: () => [translate("Alle abgeschlossenen Baustellen sind abgerechnet.")],
    de: ["Welche fertigen Baustellen sind noch nicht abgerechnet?"],
    sq: ["kantieret e perfunduara te pafaturuara"],
    fr: ["chantiers finis mais pas encore facturés"],
  },
  {
    // Whoever is entered as a contact of the site is named. The case leans on the firm's data
    // having contacts for it, as an empty list would name no piece to look for.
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
  {
    // The site is named by part of its title alone, and its start is told, whichever verb is used
    // for beginning.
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
    // The start still lies ahead here. The last German question names neither customer nor title,
    // but the kind of work and the town, and must find the same site.
    tells: (firm) => [linkTo(firm, STAIRS), fmtDate(firm.data.sites[STAIRS]?.start)],
    de: [
      "Wann geht es bei den Treppenhäusern los?",
      "Wann starten die Treppenhäuser?",
      "Wann fangen wir mit dem Streichen in Lahr an?",
    ],
    sq: ["kur fillon Malerarbeiten Treppenhäuser", "kur nisim me lyerjen e shkalleve ne Lahr"],
    fr: ["Quand commencent les cages d'escalier ?", "on commence quand la peinture à Mulhouse"],
  },
  {
    // It has no appointments any more.
    tells: (firm) => [linkTo(firm, GYM), fmtDate(firm.data.sites[GYM]?.end)],
    de: ["Wann haben wir die Turnhalle gemacht?", "Wann waren wir zuletzt in der Turnhalle?"],
    sq: ["kur e kemi bo Turnhalle"],
    fr: ["Quand est-ce qu'on a fait la salle de sport ?"],
  },
  {
    // The end and not the start, also for a sentence in dialect with the customer's name after the
    // site's.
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
    // With the day on which it begins
    tells: (firm) => [fmtDate(firm.data.sites[STAIRS]?.start), linkTo(firm, STAIRS)],
    de: ["Welche Baustelle fängt bald an?", "Welche Baustelle fängt als nächstes an und wann?"],
    sq: ["cili kantier fillon së shpejti"],
    fr: ["quel chantier commence bientôt", "Quel chantier commence en premier et quand ?"],
  },
  {
    // The first disposal cost of the site. The question says "Container", so the answer must bring
    // that single entry with its text and not the whole cost of the site.
    tells: ({ data }) => {
      const [cost] = data.sites[GYM]?.costs.filter(({ kind }) => kind === "entsorgung") ?? [];
      // A cost's amount isn't in cents yet, unlike the totals from result, so it goes through
      // toCents first.
      return [cost?.text, fmtMoney(toCents(cost?.amount ?? 0))];
    },
    de: ["was hat der container bei der turnhalle gekostet"],
    sq: ["sa ka kushtu Container te Turnhalle"],
    fr: ["Combien a coûté la benne à la salle de sport ?"],
  },
  {
    tells: ({ data }) => {
      // Totals are in cents, so 10000 euros are 1_000_000. "More than" leaves out a site that
      // costs exactly that much.
      const costly = data.sites.filter((site) => result(site, data).total > 1_000_000);
      return [`"say":"${costly.length} `, ...costly.map(({ id }) => `#/baustellen/${id}`)];
    },
    de: ["Welche Baustelle kostet mehr als 10000 Euro?"],
    sq: ["cili kantier kushton ma shume se 10000 euro"],
    fr: ["quel chantier coûte plus de 10000 euros"],
  },
  {
    tells: ({ data }) => {
      // A finished site counts as billed once its basis is no longer the offer, that is, when real
      // invoices have taken its place.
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
    tells: ({ data }) => {
      // map makes a new list, so sorting it leaves the firm's sites in their order, on which
      // indexes such as FLAT and OFFICE depend.
      const all = data.sites.map((site) => result(site, data)).sort((a, b) => b.total - a.total);
      return [`${fmtMoney(all[0]?.total)} (`, "2026"];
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
      // Only finished sites compete. One in work may still look good merely because most of its
      // costs are yet to come.
      const done = data.sites.filter(({ status }) => status === "fertig");
      // Sorted from the highest down, so the first is the best, even if all of them should be
      // negative.
      const all = done.map((site) => result(site, data).result).sort((a, b) => b - a);
      return [`${fmtMoney(all[0])} (${translate("Ergebnis")})`];
    },
    de: [
      "Welche Baustelle bringt uns am meisten Geld?",
      "Bei welcher Baustelle verdienen wir am meisten?",
      "Welche Baustelle läuft am besten?",
    ],
    sq: ["Cili objekt po na sjell ma shumë pare?", "te cili kantier po fitojm ma shum"],
    fr: ["quel chantier rapporte le plus"],
  },
  {
    tells: ({ data }) => {
      const over = data.sites.filter((site) => {
        const { min, planMin } = result(site, data);
        // Without a plan there is nothing to exceed, so planMin must be above zero. With 600
        // minutes planned, 601 worked are over and 600 are not; with 0 planned, no amount of hours
        // counts.
        return planMin > 0 && min > planMin;
      });
      return [`"say":"${over.length} `, ...over.map(({ id }) => `#/baustellen/${id}`)];
    },
    de: ["Welche Baustelle hat mehr Stunden gebraucht als geplant?"],
    sq: ["cilat kantiere kane ma shume ore se sa ishin planifiku"],
    fr: ["quels chantiers ont dépassé les heures prévues"],
  },
  {
    // The one that is over its plan was finished in September.
    tells: () => [
      translate("Keine Baustelle hat mehr Stunden als geplant."),
      `(${translate("diesen Monat")})`,
    ],
    de: [
      "Ich muss wissen, welche Baustellen diesen Monat mehr Stunden verbraucht haben als geplant",
    ],
    sq: ["cilat kantiere i kane kalu oret kete muaj"],
    fr: ["quels chantiers dépassent les heures ce mois-ci"],
  },
  {
    // Two sites are in its street, one bears its name.
    tells: (firm) => [linkTo(firm, 2), "396 h"],
    de: ["Stunden Schule", "Was hat die Schule gekostet?"],
    sq: ["sa ka kushtu shkolla"],
    fr: ["heures sur le chantier de l'école", "est-ce que le chantier de l'école est rentable"],
  },
  {
    tells: ({ data }) => {
      // Dates are kept as year, month and day, so the beginning of the text picks the month:
      // "2026-09-14" is in, "2026-10-01" is not. A site without a start drops out.
      const begun = data.sites.filter(({ start }) => start?.startsWith("2026-09"));
      return [`"say":"${begun.length} `, ...begun.map(({ id }) => `#/baustellen/${id}`)];
    },
    de: ["Welche Baustellen haben im September angefangen?"],
    sq: ["cilat kantiere kane fillu ne shtator"],
    fr: ["quels chantiers ont commencé en septembre"],
  },
  {
    // One is at work, one comes next, one is done.
    tells: (firm) => {
      // The three sites of this customer are in three states, and each has to show in the answer:
      // hours against plan for the one at work, the planned beginning for the next.
      const { min, planMin } = costing(firm, BATHS);
      const hours = (minutes: number) => `${fmtNum(minutes / 60, 1)} h`;
      // The day comes from the first entry of the plan, not from the site's own start. The dash
      // behind it below marks it as the beginning of a span.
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
      // Planned sites haven't begun, so they can't be the newest. The filter also gives a new
      // list, which may then be sorted without disturbing the firm's order.
      const [last] = data.sites
        .filter(({ status }) => status !== "geplant")
        .sort((a, b) => compare(b.start ?? "", a.start ?? ""));
      // The sentence has to end with this date, as the rows follow right behind it.
      return [`${translate("Beginn")} ${fmtDate(last?.start)}","rows":[{`];
    },
    de: ["Welche Baustelle ist die neueste?", "Welche Baustelle hat zuletzt angefangen?"],
    sq: ["cila punishte osht ma e re"],
    fr: ["Quel chantier a démarré en dernier ?"],
  },
  {
    // The order matters here: it must be the first row. The office is due on 09.12.2026, after the
    // flat on 17.10. and the staircases on 12.11.
    tells: ({ data }) => [`"rows":[{"t":"${data.sites[OFFICE]?.number} `],
    de: ["Welche Baustelle endet als letzte?"],
    sq: ["cila punishte mbaron e fundit"],
    fr: ["Quel chantier finit en dernier ?"],
  },
  {
    // What was bought for all of them
    tells: ({ data }) => {
      // Added up per site first, counting what is both material and dated in September. With 1200
      // cents at one site and 350 at another, the firm's sum is 1550.
      const sums = data.sites.map(({ costs }) =>
        costs
          .filter(({ kind, date }) => kind === "material" && date.startsWith("2026-09"))
          .reduce((sum, { amount }) => sum + toCents(amount), 0),
      );
      // The colon before and the quotation mark behind pin the sum to the end of the sentence, so
      // that the amount of a single site in a row can't pass for it.
      return [`: ${fmtMoney(cents(sums.reduce((all, sum) => all + sum, 0)))}"`];
    },
    de: ["Was haben wir im September für Material ausgegeben?", "Materialkosten September"],
    sq: ["sa kemi shpenzu per material ne shtator"],
    fr: ["combien avons-nous dépensé en matériel en septembre"],
  },
  {
    // Wages alone, which result keeps apart from the other costs.
    tells: (firm) => [fmtMoney(costing(firm, ATTIC).labor), linkTo(firm, ATTIC)],
    de: ["Lohnkosten Dachgeschoss"],
    sq: ["sa ka kushtu puna ne Dachgeschoss"],
    fr: ["Combien a coûté la main d'œuvre sur les combles ?"],
  },
  {
    // Asked as a choice between profit and loss, it is answered with the figure, whose sign
    // settles it.
    tells: (firm) => [fmtMoney(costing(firm, ATTIC).result), linkTo(firm, ATTIC)],
    de: ["Haben wir beim Dachgeschoss noch Gewinn oder zahlen wir schon drauf?"],
    sq: ["a jemi ne humbje te Dachgeschoss"],
    fr: ["est-ce qu'on perd de l'argent sur les combles"],
  },
  {
    // Without a site, all of them are meant.
    tells: () => [
      translate("{d}: kein Eintrag „{c}“.", {
        ...{ d: translate("Baustellen"), c: translate("Bauleitung") },
      }),
    ],
    de: ["Wer ist Polier?", "wer ist der chef auf der baustelle", "Wer leitet die Baustellen?"],
    sq: ["kush osht shef i vendpunishtes", "kush osht brigadir"],
    fr: ["qui est chef de chantier", "qui est responsable du chantier ?"],
  },
  {
    // Nobody is entered as such.
    tells: ({ data }) => [
      translate("{d}: kein Eintrag „{c}“.", { d: "", c: translate("Bauleitung") }).slice(2),
      data.sites[OFFICE]?.contacts?.[0]?.name,
    ],
    de: ["Wer ist Bauleiter bei der Büroetage?"],
    sq: ["kush e drejton kantierin Büroetage"],
    fr: ["qui est le chef de chantier aux bureaux ?"],
  },
  {
    // Those in work then, and the one that begins
    tells: (firm) => ['"say":"3 ', ...[BATHS, OFFICE, STAIRS].map((site) => linkTo(firm, site))],
    de: ["Welche Baustellen laufen nächste Woche?"],
    sq: ["Cilat kantiere janë në punë javën tjetër?"],
    fr: ["Quels chantiers sont en cours la semaine prochaine ?"],
  },
  {
    // A day or a month doesn't say which site is meant. Rather than guess one or add up all, the
    // answer asks back.
    tells: () => [
      translate("Welche Baustelle meinen Sie? Schreiben Sie den Namen oder die Nummer."),
    ],
    isWhole: true,
    de: ["Budget der Baustelle diesen Monat", "Wie ist das Budget heute?"],
    sq: ["Buxheti i kantierit këtë muaj"],
    fr: ["Budget du chantier ce mois-ci"],
  },
  {
    // All that he has, and not all of the firm's
    tells: ({ data }) => [
      `${translate("Keine Baustelle ist später dran als geplant.")} (${custName(data.customers[FALLER])})`,
    ],
    de: ["Welche Baustellen von Faller sind zu spät dran?"],
    sq: [],
    fr: [],
  },
]);

test("a site is found by what is worked on", () => {
  const { sites } = open("de");
  // The title is also the id. Both titles are compounds, and the questions say only their first
  // part.
  for (const name of ["Kellersanierung Lindenweg", "Garagenanbau"])
    sites.push({ ...newSite(), id: name, name, status: "aktiv" });
  // "Keller" has to be found in "Kellersanierung" and "Garage" in "Garagenanbau", where an n joins
  // the parts. The answer is headed by the site's title, which shows that the right one was found.
  expect(says("Haben wir beim Keller noch Budget?")).toBe("Kellersanierung Lindenweg");
  expect(says("Baustelle Garage")).toBe("Garagenanbau");
});

test("a customer without a site is known all the same", () => {
  open("de");
  const which = "Welche Baustelle meinen Sie? Schreiben Sie den Namen oder die Nummer.";
  // A question about a site can't be answered for this customer, but the name is no mystery
  // either. So the answer asks which site is meant and doesn't claim that nobody of that name is
  // found.
  expect([says("Budget Kiefer"), says("Wie hoch sind die Kosten bei Kiefer?")]).toEqual([
    which,
    which,
  ]);
});
