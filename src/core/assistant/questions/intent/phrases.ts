// Phrases that say what a question wants where its single words don't. Answers look for them too.

import { type Concept, conceptsIn, isTopic } from "../concepts.ts";
import { anyStem, anyWord, everyPattern, everyWord, lines, pattern, says } from "../patterns.ts";

/** "Kunden", "Unsere Mitarbeiter": who only names a list wants to see it. */
const ALONE =
  "^\\W*(?:(?:die|de[rn]|alle|unsere?r?|ihre?|meine?|les?|la|nos|notre|vos|votre|mes|mon|tous les|t[eë] gjith[eë]) )?";
const NAMED = new RegExp(`${ALONE}(?!(?:kunde|client|klienti?)\\W*$)\\p{L}+\\W*$`, "iu");
/** "Wer sind unsere Kunden?" */
const WHO_ARE = everyPattern`
  ^\W*(?:wer sind|qui sont|(?:kush|cil[eë]t) jan[eë]) (?=\p{L})|(?<=\p{L}) tan[eë](?=\W*$)`;
export const isListOnly = (question: string) => NAMED.test(question.replace(WHO_ARE, ""));

/** "Welche Leistungen bieten wir an?", "Preisliste" */
const SERVICES = anyWord`
  welche leistungen (?:bieten|haben|machen|kosten|sind), quelles (?:sont nos )?prestations,
  (?:cilat|[cçq]far[eë]|[cçq]ka) (?:jan[eë] )?sh[eë]rbime\p{L}*`;
const TO_SHOW = lines`
  (?:
    wo (?:ist|sind)|zeige?(?: mir)?|öffne|où (?:est|sont)|montre[- ]moi|ouvre
    |ku (?:[eë]sht[eë]|osht|jan[eë])|trego|hap
  )`;
const CATALOG = pattern`
  (?:${ALONE}|^\W*${TO_SHOW} (?:(?:der|den|die|les?) )?)(?:
    leistungs(?:katalog|verzeichnis)|katalog|leistungen|preis(?:e|liste)
    |catalogue(?: des prestations)?|prestations|prix|tarifs|liste des prix
    |katalogu?(?: i sh[eë]rbimeve)?|sh[eë]rbimet|[cç]mimet|lista e [cç]mimeve
  )(?: (?:juaj|yn[eë]))?\W*$`;

export const asksForServices = (question: string) =>
  SERVICES.test(question) || CATALOG.test(question);

/** "Wer kam gestern zu spät?" is told by what they stamped. */
export const isLateAtWork = says`
  als letzte[rn]? (?:gekommen|da|erschienen), arrivée? en dernier, ardh\p{L}* i fundit,
  (?:kam|kommt|kamen|erschienen?)(?!\p{L}).* (?:zu spät|verspätet),
  (?:zu spät|verspätet) (?:zur arbeit )?(?:gekommen|da|dran|erschienen|angefangen),
  (?:arriv\p{L}*|venue?s?|commencé) (?:\p{L}+ )?en retard,
  (?:ardh\p{L}*|erdh\p{L}*|fillu\p{L}*) (?:\p{L}+ )?(?:me vones|von)\p{L}*,
  (?:me vones|von)\p{L}* (?:ka |kan[eë] )?(?:ardh|erdh)\p{L}*`;

/** "Wer war heute als Erster da?" */
export const isFirstAtWork = says`
  als erste[rs]? (?:\p{L}+ )?(?:gekommen|da|dort|angefangen|gestempelt|erschienen),
  arrivée?s? (?:\p{L}+ )?en premi(?:er|ère), pointé en premi(?:er|ère),
  (?:ardh|erdh|fillu|stemplu)\p{L}* i pari`;

const ADDRESS = pattern`
  (?<![\p{L}-])(?:
    (?:bau)?adress?e?|anschrift|adres[eë]?[ns]?|adresa
  )(?!\p{L})(?! (?:e |de |d['’])?(?:e-?)?mail)`;
export const asksForAddress = (question: string) => ADDRESS.test(question);

/** "Wo finde ich Zement?" */
export const asksWhereToFind = says`
  wo (?:finde ich|finden wir|findet man), où (?:trouver|trouve-t-on), ku (?:ta |ti |[ei] )?gje[jn]`;

export const livesIn = says`wohn(?:t|en), habit(?:e|ent), bano(?:n|j?n[eë])`;

/** "Welche Rechnung ist zur Hälfte bezahlt?" */
export const isInPart = says`
  zur hälfte, teilweise, zum teil, (?:einen|nur) teil, (?:zweite|andere|restliche) hälfte,
  (?:deuxième|seconde|autre) moitié, gjysma tjet[eë]r, à moitié, en partie, partiellement,
  une partie, gjysm\p{L}*, pjes[eë]risht, nj[eë] pjes[eë]`;

/** "Welche Rechnungen haben wir diese Woche bekommen?" are those of suppliers. */
export const areReceived = says`
  rechnung(?:en)?(?!\p{L}).*(?:haben wir|habe ich).* (?:bekommen|erhalten|gekriegt),
  rechnung(?:en)?(?!\p{L}).* (?:rein|herein|an)gekommen,
  welche (?:neuen )?rechnungen sind .*eingegangen, neue (?:eingangs|lieferanten)rechnung(?:en)?,
  factures?(?!\p{L}).*(?:(?:on a|avons|a-t-on|ai) (?:\p{L}+ )?reçue?s?|(?:sont|est) arrivée?s?),
  fatur\p{L}*(?!\p{L}).*(?:ka(?:n[eë])? ardh\p{L}*|kemi (?:marr|pranu)\p{L}*)`;

export const JOINED = anyWord`
  neueste[rn]? (?:mitarbeiter|kolleg|angestellte)\p{L}*,
  derni[eè]re? (?:employée?|salariée?|embauchée?|recrue), pun[eë]tori i fundit,
  bei uns (?:angefangen|begonnen|eingetreten), (?:neu )?(?:dazugekommen|eingestellt|eingetreten),
  (?:arrivée?s?|entrée?s?|embauchée?s?)(?= (?:cette|en|chez|dans|ce|l)), commencé chez nous,
  (?:fillu|nis|ardh|hyr)\p{L}*(?: \p{L}+){0,2} (?:te ne|n[eë] (?:firm\p{L}*|pun[eë])), pun[eë]suar`;
export const asksForNewStaff = (question: string) => JOINED.test(question);

/** "Die teuerste Baustelle", but not "plus cher que prévu" */
const THAN = anyStem`plus ch[eè]re?s? qu, shtrejt\p{L}* se(?!\p{L})`;
export const isDearest = (question: string) =>
  conceptsIn(question).has("dearest") && !THAN.test(question);

/** What the firm has earned in a time stands nowhere, but what it has billed does. */
const PROFIT = anyWord`
  (?:(?:haben|hatten) wir|habe? ich|hab ich|ich habe?|ich hab) (?:\p{L}+ )*verdient,
  verdienen? (?:wir|ich), gewinn(?!en|er|spiel|t)\p{L}*,
  (?:on a|avons(?:[- ]nous)?|nous avons|a[- ]t[- ]on|j['’]ai|ai[- ]je) (?:\p{L}+ )?(?:gagné|fait des profits),
  bénéfices?, (?:kam|kemi) (?:pas )?fitu\p{L}*, fitim\p{L}*`;
export function isOfProfit(question: string): boolean {
  const said = conceptsIn(question);
  const isOther = OF_OTHERS.some((one) => said.has(one));
  return PROFIT.test(question) && !isOther && !asksWhoPays(question);
}
/** "Mit wem haben wir am meisten verdient?" */
export function asksWhoPays(question: string): boolean {
  const said = conceptsIn(question);
  return PROFIT.test(question) && (said.has("person") || said.has("whom"));
}
const OF_OTHERS = [...["site", "offer", "customer", "people", "where", "lost", "tax"]] as Concept[];

/** What sites have brought when they are done */
export const asksForResult = says`
  ergebnis\p{L}*, r[ée]sultats?, rezultat\p{L}*, (?:haben|hat) .*(?:verdient|gebracht), gagné,
  rapporté, (?:kemi|kena|kan[eë]) fitu\p{L}*`;

/** "Wie weit sind wir bei Faller?" asks for his sites, but not "… mit seiner Rechnung?" */
const PROGRESS = anyWord`
  wie weit (?:sind|seid|ist|bin),
  wie (?:läuft|laeuft|steht)(?:['’]?s| es)? (?:\p{L}+ )?(?:bei|mit|um),
  (?:wie ist der|aktueller) stand, was ist der stand,
  (?:où|ou) (?:(?:est-ce qu['’]|qu['’])?on )?en (?:est|sont|sommes), en est[- ]on,
  on en est (?:où|ou), (?:ça|cela|les travaux) avance(?:nt)?, avancement,
  (?:deri )?ku (?:kemi|kena|jemi|jena) (?:mb[eë]?rri\p{L}*|arrit\p{L}*|me pun\p{L}*),
  ku ka (?:mb[eë]?rri\p{L}*|arrit\p{L}*), si (?:po )?(?:shkon|ec[eë]n?|shkojn[eë]) pun\p{L}*`;
export const asksForProgress = (question: string) => PROGRESS.test(question) && !FAR.test(question);

/** "Bei wem haben wir am meisten eingekauft?" */
const FROM_WHOM = anyWord`
  bei wem, von wem, wo, où, chez qui, à qui, auprès de qui, te kush, te cili, (?:nga|prej) kujt,
  ku`;
const BUYS = /(?<!ver)kauf|(?<!\p{L})(?:ach[eè]t|bl[eë](?:r[eë]?|j|jm[eë]|jn[eë])?(?!\p{L}))/iu;
export const asksFromWhom = (question: string) => FROM_WHOM.test(question) && BUYS.test(question);

const LARGEST_INVOICE = anyStem`
  \p{L}*rechnung (?:\p{L}+ ){0,3}(?:gr(?:ö|oe|o)(?:ß|ss)te|höchste|teuerste|kleinste),
  (?:gr(?:ö|oe|o)(?:ß|ss)te|höchste|kleinste)n? (?:\p{L}+ )?rechnung,
  (?:plus (?:grosse|grande|haute|petite)s? |montant )facture,
  facture (?:\p{L}+ )?la plus (?!récent|recent|ancien|vieille),
  fatur\p{L}* (?:\p{L}+ )*m[aeë] (?:t[eë] |e |i )?(?:m[ae]dh|lart|vog[eë]?l)`;
export const isOfLargestInvoice = (question: string) => LARGEST_INVOICE.test(question);

export const asksForEachCustomer = says`
  jede[rnms]? kunden?, (?:pro|je|nach) kunden?, chaque client, par client,
  secil\p{L}* klient\p{L}*, p[eë]r klient, sipas klient\p{L}*`;

/** "Wer hat den Anhänger reserviert?", but no "réserves" of a site */
const BOOKED = anyStem`gebucht, (?:vor)?reserv(?:ier|ation), réserv(?!es(?!\p{L})), rezerv`;
export const isBooked = (question: string) => BOOKED.test(question);

export const asksForMonth = says`
  welche[rnms]? monat, quel (?:\p{L}+ )?mois, (?:meilleur|pire) mois,
  (?:bester|schlechtester) monat, muaji m[ae] i (?:mir|keq)\p{L}*, cil(?:i|in|it) muaj`;

export const isBilled = says`
  (?:sind|ist|wurden?) .*(?:abge|ver)rechnet, (?:sont|est|ont été) (?:déjà )?facturés?,
  (?:jan[eë]|jon|[eë]sht[eë]|osht) (?:t[eë] )?fatur(?:u|uar[ai]?)`;

/** "Haben wir alle Baustellen abgerechnet?" asks for the others. */
const ALL = anyWord`alles?, sämtliche, tout, tous, toutes, krejt, t[eë] gjitha?`;
const IS_BILLED = /(?:(?:abge|ver)rechnet|facturée?s?|fatur(?:u|uar[ae]?))(?!\p{L})/iu;
export const areAllBilled = (question: string) => ALL.test(question) && IS_BILLED.test(question);

/** "Welche Baustellen haben noch keine Rechnung?", "Welche Berichte müssen noch verrechnet werden?" */
export const hasNoInvoice = says`
  wart(?:et|en|end\p{L}*)(?!\p{L}).* auf (?:\p{L}+ )?rechnung,
  auf (?:\p{L}+ )?rechnung warte\p{L}*,
  (?:muss|müssen)(?!\p{L}).* (?:(?:ver|ab|be)rechnet|fakturiert|in rechnung gestellt) werden,
  (?:en attente|attend(?:ent)?)(?!\p{L}).* facture,
  (?:faut|doi(?:t|s|vent)|devons)(?!\p{L}).* (?:facturée?s?|facturer|mettre en facture),
  pr(?:es|et)(?:in|ish\p{L}*)?(?!\p{L}).* fatur\p{L}*, duhe[nt](?!\p{L}).* fatur\p{L}*,
  (?:keine|ohne) rechnung, (?:pas (?:encore )?(?:de|eu de)|sans|aucune) facture,
  (?:pa|(?:nuk |s['’]?)k\p{L}+(?: ende)?) fatur\p{L}*`;

/** "Welche Baustelle ist am weitesten weg?" */
export const FAR = anyStem`weit(?:esten)? weg, le plus loin, m[aeë] larg`;

/** "Haben wir nächste Woche genug Leute?" is told by who is planned and who isn't. */
export const isEnoughPeople = says`
  (?:genug|genügend|ausreichend|zu wenige?|zu viele) (?:\p{L}+ )?(?:leute|mann|männer|mitarbeiter|personal|arbeiter|kräfte),
  reichen (?:uns )?(?:die|unsere|meine) (?:leute|männer|mitarbeiter|arbeiter),
  (?:assez|suffisamment|trop peu) (?:nombreux|(?:de |d['’])(?:monde|gens|personnel|bras|ouvriers|personnes|employés|salariés)),
  (?:mjaft|boll|mjaftuesh[eë]m) (?:pun[eë]?tor|pun[eë]tar|punonj[eë]s|njer[eë]z|veta|puntor)\p{L}*`;

/** "Welche Größe hat Sven?" */
export const asksForSize = says`gr(?:ö|oe|o)(?:ß|ss)en?, tailles?, madh[eë]si\p{L}*, mas(?:a|[eë]n?)`;

/** "Bis wann ist Tobias angestellt?" stands with his contract. */
const LEAVES = anyWord`
  hört (?:\p{L}+ ){1,3}auf, aufhört, verlässt, scheidet, ausscheide\p{L}*, austritt,
  tritt (?:\p{L}+ ){1,3}aus,
  (?:bis wann|wie lange)(?!.* schon(?!\p{L})) (?:ist|bleibt|arbeitet) (?:\p{L}+ ){1,3}(?:noch )?(?:angestellt|bei uns|da),
  quitte (?:l['’]entreprise|la boîte|la firme), nous quitte,
  (?:largohet|ikën|ik|del) (?:nga|prej) (?:firm\p{L}*|pun[aeë]\p{L}*)`;
export const isLeaving = (question: string) => LEAVES.test(question);

/** "Sind alle Stunden vom September eingetragen?" */
export const areEntered = says`
  eingetragen, erfasst, drin, vollständig, komplett, saisi\p{L}*, notées, complètes, komplet,
  t[eë] plota, sh[eë]nu\p{L}*`;

/** "Welcher Kunde zahlt am langsamsten?", "Wie lange braucht Faller zum Zahlen?" */
const PACE = anyWord`
  am (?:lang|läng|schnell)\p{L}*sten, wie (?:lange?|schnell|langsam)(?!\p{L}.* (?:zeit|frist)),
  le plus (?:vite|rapidement|lentement|longtemps|de temps), combien de (?:temps|jours), en moyenne,
  m[aeë] (?:shpejt|ngadal[eë]?|gjat[eë]), sa (?:shpejt|gjat[eë]|koh[eë]|dit[eë]),
  (?:immer|meist(?:ens)?|oft|ständig|gern) (?:so |viel )?(?:zu )?spät,
  (?:toujours|souvent) (?:trop )?(?:en retard|tard), (?:gjithmon[eë]|shpesh) (?:me )?von\p{L}*`;
const PAYS = anyWord`
  (?:be)?zahl(?:en|t), (?:bis zur )?zahlung, pa(?:ie|y)(?:er|e|ent|nt)?, r[eé]gl(?:er|e|ent),
  (?:me )?pagu, pagua?[nr]?, paguaj(?:n[eë])?`;
/** What we pay, and what is still owed, has no pace. */
const NO_PACE = anyWord`
  wir, ich, noch, schon, nicht, seit, muss, müssen, on, nous, je, reste, encore, pas, ne, dans,
  kemi, kam, ende, nuk, ska, duhet (?:me|t[eë]) (?:e |i )?pagu\p{L}*`;
export const asksForPace = (question: string) =>
  hasPaidLate(question) || (PACE.test(question) && PAYS.test(question) && !NO_PACE.test(question));

/** "Wer hat im September zu spät gezahlt?" asks for none who still owes, nor for what we have paid. */
export const hasPaidLate = (question: string) => PAID_LATE.test(question) && !BY_US.test(question);
const PAID_LATE = anyWord`
  (?:zu spät|verspätet) (?:be|ge)zahlt,
  (?:payé|réglé)e?s? (?:\p{L}+ )?(?:en retard|tard),
  ka(?:n[eë])? pagu\p{L}* (?:\p{L}+ )?(?:me )?von\p{L}*`;
const BY_US = anyWord`wir, ich, on a, avons, ai, kemi, kam, kena`;

/** What the dossier of an employee has beside how to reach him. */
const KEPT = {
  healthInsurer: everyWord`
    kranken(?:kasse|versicherung), caisse(?: d['’]assurance)?[- ]maladie, assurance[- ]maladie,
    mutuelle, (?:arka|ark[eë]n|sigurimi\p{L}*) sh[eë]ndet[eë]sor\p{L}*`,
  iban: everyWord`iban, bankverbindung, kontonummer, rib, compte bancaire, llogari\p{L}*(?: bankar\p{L}*)?`,
} as const;
const FIELDS = Object.keys(KEPT) as (keyof typeof KEPT)[];
/** Each field that is asked for, with the words that name it. */
export const keptIn = (question: string) =>
  FIELDS.flatMap((field) => {
    const said = question.match(KEPT[field]);
    return said ? [{ field, said: said.join(" ") }] : [];
  });

/** "Wer ist morgen nicht eingeplant?" */
export const isUnplanned = says`
  nicht gearbeitet, pas travaillé,
  (?:nichts?|nirgends|noch nirgendwo) (?:ein|ver)(?:geplant|geteilt|plant), ohne einsatz,
  keinen einsatz, (?:pas|non) (?:encore )?(?:planifiée?s?|affectée?s?), sans affectation,
  (?:nuk |s['’]?)\p{L}+ (?:[ie] |t[eë] )?planifik\p{L}*, pa pun[eë], (?:nichts|nix|wenig) zu tun,
  rien à faire, pas (?:de travail|grand[- ]chose à faire),
  nuk ka(?:n[eë])? (?:\p{L}+ )?(?:pun(?:[eë]|ua?r?)|me b[oëa]\p{L}*), keine arbeit`;

/** "Sind wir übermorgen dort?" */
export const areThere = says`
  sind wir, ist (?:jemand|einer|wer), (?:est|sera|sommes)-?(?: ?(?:on|nous)), on (?:est|sera),
  (?:jemi|jena), ka (?:dikush|njeri)`;

/** Who has this for a job leads a site, whoever else is a boss. */
const LEADER = anyWord`
  \p{L}*bauleit(?:er|ung)\p{L}*, baustellenleit\p{L}*, polier\p{L}*, vorarbeiter\p{L}*, kapo,
  chefs? (?:de |du |des )?(?:chantier|travaux)s?, chefs? d['’]équipe,
  (?:conducteur|conductrice|directeur|directrice)s? (?:de |des )travaux,
  shef\p{L}* (?:i |e |t[eë] )?(?:kantier|(?:vend)?punisht|objekt|ekip|grup)\p{L}*, brigadier\p{L}*,
  brigadir\p{L}*`;

/** "Wer leitet die Baustelle in Lahr?" */
const LEADS = anyWord`
  leitet, hat das sagen, dirige, gère, drejton, udh[eë]heq\p{L}*, (?:der|ist|le|est) chef, shefi?`;
export const leads = (question: string) => LEADER.test(question) || LEADS.test(question);

const ANSWERS_FOR = anyWord`
  verantwortlich\p{L}*, zuständig\p{L}*, responsable, en charge, p[eë]rgjegj[eë]s\p{L}*`;
export const answersFor = (question: string) => ANSWERS_FOR.test(question);

/**
 * The words for those who lead sites, where somebody asks who does: "Wer ist bei uns Polier?", "Wer leitet die
 * Baustellen?", but not "Wie viel arbeitet der Polier?"
 */
export function leadersIn(question: string): string {
  const said = conceptsIn(question);
  const asksWho =
    said.has("who") || said.has("contact") || said.has("person") || HAVE.test(question);
  const isOther = [...said].some((one) => isTopic(one) && !OF_LEADERS.has(one));
  if (!asksWho || isOther) return "";
  const ofSites = said.has("site") ? (LEADS.exec(question) ?? ANSWERS_FOR.exec(question)) : null;
  return (LEADER.exec(question) ?? ofSites)?.[0] ?? "";
}
/** "Haben wir einen Bauleiter?" */
const HAVE = anyWord`haben wir, gibt es, on a, a-t-on, avons-nous, il y a, y a-t-il, kemi, kena`;
const OF_LEADERS = new Set<Concept>(["site", "contact", "people", "responsible"]);

/** Whether a job is that of somebody who leads sites. */
export const isLeader = (job: string) => LEADER.test(job);
