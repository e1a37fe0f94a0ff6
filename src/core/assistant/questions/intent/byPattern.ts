// What the concepts of a question mean beside the names in it.

import { limitIn } from "../limit.ts";
import { anyStem, anyWord, pattern } from "../patterns.ts";
import { period } from "../period/period.ts";
import { type Aim, type Asked, isEnding, isRankedBy, isWholeYear } from "./asked.ts";
import type { Intent } from "./intents.ts";
import { areAllBilled, areEntered, asksForAddress, asksForResult, isInPart } from "./phrases.ts";

/** "Wann geht es bei den Treppenhäusern los?" */
const LOS = /(?<!\p{L})wann .*\slos(?!\p{L})/iu;

/** "Wie viele sind wir ohne Büro?" */
const EXCEPT = anyWord`ohne, außer, ausser, sans, sauf, hormis, pa, p[eë]rve[cç], pos`;

const NEEDED = anyWord`
  brauch(?:en|t|e), benötig\p{L}*, nous faut, avons besoin, a besoin, na duhe[nt]`;

/** "Was bekommen wir noch von Seger und wann?" */
const GETS = anyWord`
  (?:bekommen|kriegen|erwarten) wir, (?:bekomme|kriege) ich,
  (?:doit|devons)[- ](?:on|nous) recevoir, on (?:attend|reçoit), (?:kemi|kam) me marr[eë]?,
  na vijn[eë]`;

const EXPECTED = anyWord`
  erwarten wir, wir erwarten, warten wir, kommen noch, attendons, on attend,
  vont (?:encore )?arriver, (?:po )?presim, (?:sind|haben wir) alle zahlungen,
  reçu tous les (?:paiements|règlements), ka(?:n[eë])? ardh\p{L}* (?:krejt|t[eë] gjitha)`;

const EACH = anyWord`
  jede[rnms]? (?:einzelne|mitarbeiter|arbeiter|mann)\p{L}*, von jedem,
  (?:pro|je) (?:kopf|person|mitarbeiter), einzelne[rn]?,
  chaque (?:ouvrier|salarié|employé|collaborateur|personne), chacun, secil\p{L}*,
  p[eë]r (?:person|pun[eë]tor)`;

/** "Aufträge, die fertig, aber noch nicht abgerechnet sind" */
const JOBS = pattern`
  (?<!\p{L})(?:aufträge?|arbeiten|travaux|pun[eë]t|pun[eë]t e kry\p{L}*)(?!\p{L}).*(?:
    fertig|erledigt|abgeschlossen|fini|termin|achev|kry|p[eë]rfundu|mbaru
  )`;

/** "Mitarbeiter auf der Baustelle morgen" */
const ON_SITE =
  /^\W*\p{L}+ (?:auf|sur|n[eë]) (?:(?:de[rn]|les?|nos) )?(?:baustelle|chantier|kantier|punisht)/iu;

const RENEWS = anyWord`erneuer\p{L}*, renouvel\p{L}*, rinov\p{L}*`;

/** What somebody writes down of his day are his hours. */
const WROTE = anyWord`
  (?:hat|habe) (?:\p{L}+ )+(?:aufgeschrieben|eingetragen|notiert), a(?:-t-\p{L}+)? (?:not[eé]|saisi),
  ka (?:shkru|sh[eë]nu)\p{L}*`;

const COMPLETE = anyWord`vollständig, komplett, complètes, t[eë] plota, komplet`;

const MORE = anyWord`mehr, weniger, plus de, moins de, m[aeë] (?:shum[eë]?|pak)`;

const REGIE = anyStem`r[eé]gie, regji`;

const REST = anyStem`rest, übrig, solde, mbet`;
const REMAINS = anyStem`\p{L}+(?:tage|guthaben|anspruch), jours, dit[eë]`;

/** "Cili punëtor ka ma shumë pushim?" */
const hasMostDays = ({ question, said, saysAny, cust, site }: Asked) =>
  !cust &&
  !site &&
  saysAny("person", "people") &&
  said.has("vacation") &&
  isRankedBy(said) &&
  !saysAny("hours", "past", "long", "oldest") &&
  isWholeYear(question);

/** What a pattern means where other concepts, or names, stand beside it. Without an entry it means itself. */
const MEANINGS: { readonly [id in Intent]?: (asked: Asked) => Aim } = {
  payments({ question, said, saysAny, cust, site }) {
    if (!cust && isInPart(question)) return "inv.open";
    // "Wie kommen wir in die Wohnung rein?"
    if (said.has("access") && !saysAny("paid", "money"))
      return site || cust ? "site" : "sites.active";
    // "Quels paiements attendons-nous encore ?"
    if (said.has("payin") && EXPECTED.test(question)) return "inv.open";
    // "Hat Velani bezahlt?" and "Wann muss er zahlen?" ask for what he owes, "Wann hat er bezahlt?" doesn't.
    if (said.has("payin")) return said.has("obliged") && !cust ? "inv.open" : "payments";
    if (saysAny("obliged", "willPay")) return "inv.open";
    return (cust || site) && !saysAny("when", "amount", "what", "which") ? "inv.open" : "payments";
  },
  deadlines({ question, said, saysAny, saysAll, cust, emp, site }) {
    // "Was kostet Fugen erneuern?"
    if (said.has("price") && RENEWS.test(question) && !saysAny("vehicle", "contract"))
      return "price";
    // "Hat Luan nächste Woche was zu tun?"
    // "Wer hat am Freitag noch nichts zu tun?"
    if ((emp || saysAll("person", "not")) && said.has("todo")) return "crew";
    // "Kur duhet me u kry Wohnung 7?"
    if (site && said.has("when") && saysAny("done", "ends") && !said.has("term")) return "site";
    // "Ich brauche die Nummer der Werkstatt"
    if (said.has("contact") && !emp) return "contact";
    // "Sind die Kinzigwerke schon fällig?"
    if (cust && !site && !saysAny("term", "vehicle", "garage", "insured", "todo"))
      return "inv.open";
    // "Wann ist der Service bei Brandner?" is no vehicle's.
    return (cust || site) && said.has("garage") && !said.has("vehicle") ? "calendar" : "deadlines";
  },
  calendar({ question, said, saysAny, cust, emp, site }) {
    // "Hat Nadine gestern etwas aufgeschrieben?"
    if (emp && WROTE.test(question) && !said.has("calendar")) return "hours.missing";
    if (cust && !emp && GETS.test(question) && !said.has("calendar")) return "inv.open";
    // "Was machen wir diese Woche fertig?"
    if (isEnding(said) && !cust && !emp && !site && !said.has("when")) return "sites.active";
    // "Wer ist nächste Woche auf dem Dach?"
    if (site && said.has("person") && !said.has("calendar")) return "crew";
    // "Wie viele Leute haben wir nächsten Mittwoch in Lahr?"
    if (said.has("people") && said.has("count") && !said.has("calendar")) return "crew";
    // "Ist Nadine nächsten Montag da?"
    if (emp && saysAny("where", "free") && !said.has("calendar")) return "crew";
    // "Wann war das Dachgeschoss fertig?", but "Wann fangen wir dort morgen an?" asks for an hour.
    if (site && saysAny("done", "ends", "span")) return "site";
    const runsSince = site && !emp && said.has("since");
    const isBeginning = saysAny("began", "begins") || runsSince || LOS.test(question);
    const isOfWork = isBeginning || (cust && saysAny("done", "ends"));
    if (!said.has("calendar") && isOfWork && !period(question)) {
      if (site) return "site";
      if (cust) return "sites.active";
    }
    return emp && saysAny("personal", "began") ? "employee" : "calendar";
  },
  "vacation.left"({ question, said, emp }) {
    const isLeft = REST.test(question);
    // "Wer hat diesen Monat noch Urlaub?", but not "… noch Urlaub übrig?"
    const isAway = said.has("comes") || !(said.has("count") || isLeft || REMAINS.test(question));
    const isOfAll = said.has("person") && !emp;
    // "Urlaubstage im September"
    const isOfTime = !emp && !isLeft && !said.has("count") && period(question) !== null;
    return ((isOfAll && isAway) || isOfTime) && !isWholeYear(question) ? "absent" : "vacation.left";
  },
  "hours.missing"({ said, site }) {
    // "Wie viele Stunden fehlen uns dort noch?"
    if (site && !said.has("person")) return "site.hours";
    // "Wie viele Stunden haben alle gearbeitet?"
    return said.has("count") && !said.has("missing") && !said.has("not")
      ? "hours"
      : "hours.missing";
  },
  hours(asked) {
    const { question, said, saysAny, saysAll, cust, emp, site } = asked;
    // "Regiestunden Büroetage", but "Rapport der Stunden"
    if (REGIE.test(question) && !emp) return "reports";
    // "Sind die Stunden von letzter Woche komplett?"
    if (!emp && !site && !cust && COMPLETE.test(question)) return "hours.missing";
    // "Hat Nadine gestern ihre Stunden eingetragen?"
    if (emp && !said.has("count") && areEntered(question)) return "hours.missing";
    // "Wie lange wartet er schon auf Antwort?"
    if (cust && said.has("answered")) return "offer.waiting";
    // "Cili punëtor ka ma shumë pushim?"
    if (hasMostDays(asked)) return "vacation.left";
    // "Wie lange ist er schon bei uns?", "Wie lange haben wir ihn schon?"
    if (emp && (said.has("personal") || (said.has("long") && saysAll("already", "needs"))))
      return "employee";
    // "Wer war gestern auf der Büroetage und wie lange?"
    // "Die Stunden von jedem Mitarbeiter auf der Büroetage"
    if (site && EACH.test(question)) return "hours";
    if (site && said.has("list") && saysAny("people", "person")) return "hours";
    return !emp && site && !saysAll("person", "past") ? "site.hours" : "hours";
  },
  "sites.active"({ question, said, saysAny, saysAll, cust, emp, site }) {
    if (emp || (!site && said.has("people") && ON_SITE.test(question))) return "crew";
    // "Auf welchen Baustellen haben wir letzten Monat gearbeitet?"
    if (!site && saysAll("work", "past") && period(question)) return "hours";
    // What one brings on average stands in no list.
    if (said.has("average") && !site && !cust) return null;
    // "Was haben wir an den fertigen Baustellen verdient?"
    if (!site && !cust && said.has("done") && asksForResult(question)) return "site.budget";
    // "Comment on rentre sur le chantier Steinmetz ?", "Wann wird er fertig?"
    if (cust && (said.has("access") || (said.has("when") && saysAny("ends", "done"))))
      return "site";
    if (site && said.has("people")) return "crew";
    // "I kujt është kantieri?"
    if (site && said.has("customer") && said.has("who")) return "contact";
    return site ? "site" : "sites.active";
  },
  reports({ question, said, saysAny, site }) {
    // "Sa kemi faturu krejt sivjet?" asks for the sum, not whether all is billed.
    if (said.has("count") && areAllBilled(question) && !saysAny("not", "reports", "still"))
      return "revenue";
    // "Les chantiers terminés mais pas encore facturés"
    const isOfJobs = said.has("site") ? saysAny("done", "which") : JOBS.test(question);
    if (isOfJobs && !site && !said.has("reports")) return "sites.active";
    // "Was können wir dort in Rechnung stellen?", but "Ist es schon abgerechnet?"
    return site && said.has("unbilled") && !saysAny("reports", "what", "may") ? "site" : "reports";
  },
  price({ said, emp, site }) {
    // "Was kostet die Büroetage bis jetzt?"
    if (site && !emp) return "site.budget";
    // What somebody costs an hour is his wage.
    if (emp && said.has("hours")) return "employee";
    return said.has("wage") || emp ? null : "price";
  },
  contact({ question, saysAny, cust, emp, site }) {
    // A site has an address, and its customer a telephone.
    if (site && asksForAddress(question) && !saysAny("customer", "person")) return "site";
    return emp && !cust ? "employee" : "contact";
  },
  "site.budget"({ saysAll, cust, emp, site }) {
    // "Was kostet uns Luan?", but "… in der Stunde?"
    if (emp && !site && !cust) return saysAll("spent", "hours") ? "employee" : null;
    return "site.budget";
  },
  "inv.open"({ question, said, saysAny, saysAll, site }) {
    // "Welche Angebote über 5000 Euro laufen noch?"
    if (said.has("offer") && !saysAny("invoice", "paid", "owes") && limitIn(question))
      return "offer.open";
    // "Welche Rechnungen sind schon lange offen?"
    if (said.has("aged") && !saysAny("undue", "offer")) return "inv.overdue";
    // "Cilat fatura kanë skadu?"
    if (saysAll("invoice", "expired") && !said.has("undue")) return "inv.overdue";
    // "Ist auf der Wohnung noch Geld da?"
    return site && !said.has("invoice") ? "site.budget" : "inv.open";
  },
  "offer.open"({ said }) {
    return said.has("aged") ? "offer.waiting" : "offer.open";
  },
  crew({ question, said, saysAny, saysAll, emp, site }) {
    // "Sind alle Zahlungen da?"
    if (said.has("payin") && !saysAny("people", "person", "work")) return "inv.open";
    // "Was kostet ein Arbeiter?"
    if (said.has("price") && !emp && !site && !saysAny("wage", "person")) return "price";
    // Who belongs to the office is told by no list.
    if (saysAll("people", "count") && !said.has("free") && EXCEPT.test(question)) return null;
    // Nor is how many a site needs.
    if (saysAll("people", "count") && NEEDED.test(question)) return null;
    if (site && said.has("access")) return "site";
    // "Wer macht die Buchhaltung, wie ist da die Nummer?"
    if (said.has("contact") && !emp && !said.has("day")) return "contact";
    // "Liegt die Baustelle im Plan?"
    return site && !saysAny("person", "people", "work", "day", "where", "goes") ? "site" : "crew";
  },
  "inv.overdue"({ said, site }) {
    if (said.has("undue")) return "inv.open";
    if (said.has("offer") && !said.has("invoice")) return "offer.waiting";
    // "Ist die Büroetage im Verzug?"
    if (site && said.has("late") && !said.has("invoice")) return "site";
    // "Rappel contrôle technique"
    return said.has("vehicle") && !said.has("invoice") ? "deadlines" : "inv.overdue";
  },
  absent(asked) {
    const { question, said, saysAny, saysAll, cust, emp, site } = asked;
    if (hasMostDays(asked)) return "vacation.left";
    // "Hat Luan mehr Urlaub als Marek?"
    if (emp && said.has("vacation") && MORE.test(question)) return "vacation.left";
    // "Luan ist krank, wer kann für ihn einspringen?"
    if (emp && said.has("person") && saysAny("free", "helps")) return "crew";
    // "Wann kommt der Kunde?"
    if (cust && !emp && !said.has("absent")) return "calendar";
    // "Kush ka qenë dje në Büroetage edhe sa gjatë?"
    if (site && saysAll("person", "past") && !saysAny("absent", "ill", "vacation")) return "hours";
    // "Wie lange brauchen wir dort noch?"
    return site && !emp && !saysAny("person", "ill", "vacation") ? "site" : "absent";
  },
};

export function byPattern(asked: Asked): Aim {
  const id = asked.best?.id;
  const meaning = id && MEANINGS[id];
  return meaning ? meaning(asked) : id;
}
