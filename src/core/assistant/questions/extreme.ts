// "Das letzte Angebot", "la plus ancienne facture", "oferta ma e madhe": which one of a list is meant.

import { isNumber, numberOf } from "../words/quantities.ts";
import { folded, norm, oneOf, words } from "../words/text.ts";
import { pattern } from "./patterns.ts";

export type Extreme = "newest" | "oldest" | "largest" | "smallest";

const NOUN = "(?:angebot|offerte|rechnung|termin|baustelle|auftrag|zahlung|kunde)";
const NOM = "(?:devis|offre|facture|rendez vous|chantier|client|paiement)";

const WORDS: Readonly<Record<Extreme, string>> = {
  newest: oneOf(`
    letzte[rsnm]?, zuletzt, kurzesten, neue?ste[rsnm]?, jungste[rsnm]?, aktuellste[rsnm]?, derniere?, plus recente?, plus nouve(?:au|lle),
    (?:i|e|te|se) fundit, m[ae] (?:i ri|i riu|e re|e reja|te ri|te re)`),
  oldest: oneOf(`
    altest(?:e[rsnm]?), erste[rsnm]? (?:\\w+ )?${NOUN}, premiere? ${NOM}, plus ancien(?:ne)?, plus vieux, plus vieille,
    m[ae] (?:i|e|te) vjet\\w+, (?:fatura|oferta|punishtja|kantieri) [ei] par[ei]`),
  largest: oneOf(`
    gross?te[rsnm]?, hochste[rsnm]?, teuerste[rsnm]?, plus (?:gros(?:se)?|grande?|elevee?|haute?|chere?|importante?),
    m[ae] (?:i|e|te) (?:m[ae]dh\\w*|lart\\w*|shtrenjt\\w*)`),
  smallest: oneOf(`
    kleinste[rsnm]?, niedrigste[rsnm]?, gunstigste[rsnm]?, billigste[rsnm]?, geringste[rsnm]?,
    plus (?:petite?|bas(?:se)?|faible), moins (?:chere?|elevee?|grosse?), m[ae] (?:i|e|te) (?:vog\\w*|vegj\\w*|ulet\\w*|lir\\w*)`),
};

const PATTERNS = (Object.keys(WORDS) as Extreme[]).map(
  (extreme) => [extreme, new RegExp(`(?<!\\w)${WORDS[extreme]}s?(?!\\w)`)] as const,
);

/** A question without its words that rank: "la plus grande facture" names no "grande salle". */
export const unranked = (question: string) =>
  PATTERNS.reduce((text, [, pattern]) => {
    const said = pattern.exec(folded(text));
    return said ? text.slice(0, said.index) + text.slice(said.index + said[0].length) : text;
  }, question);

/** "Letztes Jahr", "le mois dernier" and "muajin e fundit" name a time. */
const TIMES = oneOf(`
  monat\\w*, woche\\w*, jahr\\w*, tage?n?, quartal\\w*, wochenende, sommer, winter, fruhjahr, herbst, (?:mon|diens|donners|frei|sams|sonn)tag,
  mittwoch, januar, februar, marz, april, mai, juni, juli, august, september, oktober, november, dezember,
  mois, semaines?, annees?, ans?, jours?, trimestre, week end, ete, hiver, lundi, mardi, mercredi, jeudi, vendredi, samedi, dimanche,
  janvier, fevrier, mars, avril, juin, juillet, aout, septembre, octobre, novembre, decembre,
  muaj\\w*, jav\\w*, vit\\w*, dite\\w*, fundjav\\w*`);
const NUMBER = "(?:\\d+|zwei|drei|vier|funf|sechs|deux|trois|quatre|cinq|six)";
const OF_TIME = new RegExp(
  `(?<!\\w)(?:(?:letzte[rsnm]?|derniere?s?) (?:${NUMBER} )?${TIMES}|l?${TIMES} (?:derniere?s?|[et]e? fundit))(?!\\w)`,
  "g",
);

/** "Die letzten Angebote", "nos plus gros devis" */
const SEVERAL = new RegExp(
  `(?<!\\w)(?:${oneOf(`
    top \\d+, (?:die|unsere|meine) (?:\\w+ )?(?:letzt|\\w+st)en, (?:letzt|\\w+st)en (?:\\w+ )?(?:angebote|offerten|\\w*rechnungen|termine|baustellen|kunden|zahlungen|\\w*berichte|auftrage),
    letzte ${NUMBER}(?= (?!${TIMES})), welche (?:\\w*rechnungen|angebote|offerten|zahlungen|berichte), quel(?:le)?s (?:devis|offres|factures|paiements),
    derniers, dernieres, (?:les|nos|mes) (?:\\w+ )?(?:plus|meilleure?s|pires),
    (?<!cil[ai] .*)(?:ofertat|faturat|takimet|terminet|raportet|punishtet|kantieret|projektet|klientet|pagesat)`)})(?!\\w)`,
);

const plain = (question: string) => norm(question).replace(OF_TIME, " ");

/** Nothing where several are meant, or none in particular. */
export const extremeIn = (question: string): Extreme | null =>
  SEVERAL.test(plain(question)) ? null : rankIn(question);

/** In which order they are asked for, be it one or several. */
export function rankIn(question: string): Extreme | null {
  const text = plain(question);
  return PATTERNS.find(([, pattern]) => pattern.test(text))?.[0] ?? null;
}

/** "Die letzten drei Angebote" */
export function countIn(question: string): number | undefined {
  const text = plain(question);
  if (!SEVERAL.test(text)) return undefined;
  const said = words(text).find((word) => /^[1-9]\d?$/.test(word) || isNumber(word));
  return said ? Number(said) || numberOf(said) : undefined;
}

/** "Wurde das letzte Angebot angenommen?" asks for the last of all, "das letzte angenommene" for one of these. */
const IS_IT = pattern`
  ^\W*(?:wurden?|ist|sind|war|hat|haben|habt|est)(?!\p{L})
  |(?<!\p{L})a (?:(?:u|e|i) )?(?:ka|kan[eë]?|[oea]sht[eë]?|[eë]sht[eë])(?!\p{L})
  |[- ](?:a-t|est|ont|sont|était)-(?:ils?|elles?|on)(?!\p{L})`;
export const isYesOrNo = (question: string) => IS_IT.test(question);
