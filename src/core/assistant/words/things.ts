// Common things of the trades that no standard service is known by, in three languages: a firm calls in German what its
// customer wants in French.

import { patternOf } from "./lexicon.ts";
import { remembered } from "./remembered.ts";
import { stems } from "./text.ts";

/** A line is one thing, first as it is called here. Words also stand with an ending. */
// biome-ignore format: a thing is a line
const THINGS = `
  schloss, turschloss, serrure, brave
  zylinder, schliesszylinder, turzylinder, cylindre, cilind
  griff, turgriff, klinke, turklinke, poignee, dorez
  scharnier, turband, charniere, mentesh
  gurt, gurtband, rollladengurt, sangle, rrip
  kurbel, manivelle, manivel
  insektenschutz, insektenschutzgitter, insektengitter, fliegengitter, muckengitter, moustiquaire, mushkonj
  arbeitsplatte, kuchenplatte, plan de travail, pllake pune
  kuchenfront, schrankfront, facades de cuisine, facade de cuisine, portes de cuisine
  schublade, tiroir, sirtar
  briefkasten, boite aux lettres, boites aux lettres, kuti postare, kutia postare
  revisionsklappe, revisionsoffnung, revisionsdeckel, wartungsklappe, trappe, kapak
  zierleiste, stuckleiste, stuckprofil, corniche, moulure, korniz
  schornstein, conduit de cheminee, conduit de fumee, kanal i oxhakut
  schornsteinkopf, kaminkopf, tete de cheminee, souche de cheminee, koka e oxhakut
  first, dachfirst, faitage, faitiere, kulmor
  dachuntersicht, dachuberstand, avant-toit, avant toit, streh
  thermostatventil, heizkorperventil, vannes thermostatiques, vanne thermostatique, robinets thermostatiques, robinet thermostatique, tete thermostatique, tetes thermostatiques, ventil termostatik, valvul termostatike, valvula termostatike
  ventil, vanne, valvul
  pumpe, umwalzpumpe, tauchpumpe, pompe, pomp
  oltank, heizoltank, cuve a mazout, cuve a fioul, citerne, cistern
  ladestation, wallbox, ladesaule, borne de recharge, bornes de recharge, borne de charge, stacion karikimi
  herd, kochfeld, induktionsherd, induktionskochfeld, kochherd, cuisiniere, plaque de cuisson, plaques de cuisson, plaque a induction, shporet
  geschirrspuler, spulmaschine, geschirrspulmaschine, lave-vaisselle, lavastovil, enelarese
  waschmaschine, lave-linge, machine a laver, lavatric, makine larese
  rauchmelder, brandmelder, detecteur de fumee, detecteurs de fumee, detektor tymi
  bewegungsmelder, detecteur de mouvement, detecteurs de mouvement, sensor levizjeje
  leuchtmittel, gluhbirne, gluhlampe, ampoule, poce, poca
  schutzschalter, disjoncteur
  storungssuche, fehlersuche, recherche de panne, trouver la panne, chercher la panne, fehler suchen
  rohrbruch, wasserrohrbruch, tuyau a eclate, tuyau eclate, conduite eclatee
  spulkasten, wc-spulung, klospulung, toilettenspulung, chasse d'eau, kazan uji, kazanc
  sofa, polster, sessel, canape, fauteuil, divan, kolltuk
  matratze, matelas, dyshek
  kernbohrung, betonkernbohrung, betonbohrung, carottage, percer un trou, trou rond
  wanddurchbruch, mauerdurchbruch, ouvrir un passage, ouvrir un mur, percer un mur
  vorhang, gardine, rideau, perde
  schaufenster, vitrine, vitrin
  graffiti, sprayerei, schmiererei, grafit
  alge, grunbelag, algue, myshk
  mulltonne, abfalltonne, mulleimer, poubelle, kosh
  gerumpel, sperrmull, encombrant
  gartenhaus, geratehaus, gerateschuppen, holzschuppen, abri de jardin, cabane de jardin, shtepiza e kopshtit
  schwimmbad, schwimmbecken, piscine, pishine
  teich, gartenteich, etang, pellg
  eternit, asbest, asbestzement, amiante, azbest
  glasfaser, glasvlies, toile de verre, fibre de verre
  maschinist, baggerfahrer, fahrer, machiniste, chauffeur, conducteur, shofer
  schiebetor, portail coulissant, portails coulissants, porte reshqitese`;

const all = THINGS.trim()
  .split("\n")
  .map((line) => stems(line));
const singles = all.flatMap((words) =>
  words.filter((word) => !/[ -]/.test(word)).map((word) => [word, words[0] ?? ""] as const),
);
const KNOWN: ReadonlyMap<string, string> = new Map(singles);
const LONGEST = Math.max(...[...KNOWN.keys()].map((word) => word.length));
const SHORTEST = 4;
const ENDING = /^(?:\p{L}{0,2}|[ae]ve|[ae]sh|ungen)$/u;

/** What a word stands for, by its first name here */
export const thingOf = remembered((word): string | null => {
  for (let end = Math.min(word.length, LONGEST); end >= SHORTEST; end--) {
    const thing = KNOWN.get(word.slice(0, end));
    if (thing) return ENDING.test(word.slice(end)) ? thing : null;
  }
  return null;
});

const phrases = all.flatMap((words) =>
  words.filter((word) => /[ -]/.test(word)).map((word) => [word, words[0] ?? ""] as const),
);
const PHRASE = new RegExp(
  `(?<!\\p{L})(?:${phrases.map(([said]) => `(${patternOf(said)})`).join("|")})(?!\\p{L})`,
  "giu",
);

/** "Plan de travail" as one word */
export const withThings = (text: string) =>
  text.replace(PHRASE, (said, ...found) => phrases[found.findIndex(Boolean)]?.[1] ?? said);
