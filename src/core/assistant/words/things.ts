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
  kuchenfront, schrankfront, facade de cuisine, porte de cuisine
  schublade, tiroir, sirtar
  briefkasten, boite aux lettres, kuti postare, kutia postare
  revisionsklappe, revisionsoffnung, revisionsdeckel, wartungsklappe, trappe, kapak
  zierleiste, stuckleiste, stuckprofil, corniche, moulure, korniz
  schornstein, conduit de cheminee, conduit de fumee, kanal i oxhakut
  schornsteinkopf, kaminkopf, tete de cheminee, souche de cheminee, koka e oxhakut
  first, dachfirst, faitage, faitiere, kulmor
  dachuntersicht, dachuberstand, avant-toit, avant toit, streh
  thermostatventil, heizkorperventil, vanne thermostatique, robinet thermostatique, tete thermostatique, ventil termostatik, valvul termostatike, valvula termostatike
  ventil, vanne, valvul
  pumpe, umwalzpumpe, tauchpumpe, pompe, pomp
  oltank, heizoltank, cuve a mazout, cuve a fioul, citerne, cistern
  ladestation, wallbox, ladesaule, borne de recharge, borne de charge, stacion karikimi
  herd, kochfeld, induktionsherd, induktionskochfeld, kochherd, cuisiniere, plaque de cuisson, plaque a induction, shporet
  geschirrspuler, spulmaschine, geschirrspulmaschine, lave-vaisselle, lavastovil, enelarese
  waschmaschine, lave-linge, machine a laver, lavatric, makine larese
  rauchmelder, brandmelder, detecteur de fumee, detektor tymi
  bewegungsmelder, detecteur de mouvement, sensor levizjeje
  leuchtmittel, gluhbirne, gluhlampe, ampoule, poce, poca
  schutzschalter, disjoncteur
  storungssuche, fehlersuche, recherche de panne, trouver la panne, chercher la panne, fehler suchen
  rohrbruch, wasserrohrbruch, tuyau a eclate, tuyau eclate, conduite eclatee
  spulkasten, wc-spulung, klospulung, toilettenspulung, chasse d'eau, kazan uji, kazanc
  sofa, polster, sessel, canape, fauteuil, divan, kolltuk
  matratze, matelas, dyshek
  kernbohrung, betonkernbohrung, betonbohrung, carottage, percer un trou, trou rond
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
  turspion, judas, judas de porte, syr dere
  turschliesser, ferme-porte, groom
  katzenklappe, hundeklappe, chatiere
  wintergarten, veranda, jardin d'hiver, verande
  vordach, uberdachung, auvent, marquise, strehe hyrese
  carport, abri de voiture, abri voiture
  sonnensegel, voile d'ombrage, vele dielli
  hochbeet, bac potager, jardiniere
  pflanzkubel, blumenkubel, pflanztrog, bac a fleurs, vazo
  sandkasten, bac a sable
  spielgerat, schaukel, balancoire, aire de jeux, lisharese
  brunnen, puits
  springbrunnen, fontaine, shatervan
  zisterne, regenwassertank, recuperateur d'eau, cuve d'eau de pluie
  klaranlage, klargrube, sickergrube, fosse septique, grope septike
  fettabscheider, bac a graisse, separateur de graisses
  hebeanlage, pompe de relevage, station de relevage
  wasserfilter, filtre a eau, filter uji
  enthartungsanlage, wasserenthartung, adoucisseur, zbutes uji
  wasseruhr, wasserzahler, compteur d'eau, uje mates
  druckminderer, reducteur de pression
  handtuchhalter, toilettenpapierhalter, porte-serviettes
  haltegriff, handlauf, barre d'appui, main courante
  spiegelschrank, armoire de toilette
  urinal, pissoir, urinoir, pisuar
  sauna, saune
  whirlpool, jacuzzi, bain a remous
  expansionsgefass, vase d'expansion, ene zgjerimi
  heizkreisverteiler, collecteur de chauffage, nourrice
  brenner, bruleur, djeges
  gasleitung, conduite de gaz, tuyau de gaz, gyp gazi
  abgasrohr, ofenrohr, rauchrohr, tuyau de poele, tuyau de fumee
  kachelofen, poele en faience, poele de masse, sobe me pllaka
  antenne, satellitenschussel, sat-anlage, parabole, antena, antene
  dimmer, variateur, zbehes
  zeitschaltuhr, minuterie, timer
  fehlerstromschalter, differentiel, interrupteur differentiel
  uberspannungsschutz, parafoudre, parasurtenseur
  alarmanlage, einbruchschutz, alarme, sistem alarmi
  torantrieb, torautomatik, motorisation de portail, automatisme de portail, motor dere
  rollladenmotor, moteur de volet, moteur de store, motor grile
  solarmodul, photovoltaikmodul, pv-modul, solarpanel, panneau solaire, panneaux solaires, panneau photovoltaique, panneaux photovoltaiques, panel fotovoltaik, panele fotovoltaike, panel diellor, panele diellore
  batteriespeicher, stromspeicher, batterie solaire, batterie de stockage
  solarthermie, sonnenkollektor, kollektor, solaire thermique, capteur solaire
  notstromaggregat, generator, groupe electrogene, gjenerator
  aufzug, personenaufzug, ascenseur, ashensor
  treppenlift, monte-escalier
  dachluke, dachausstieg, sortie de toit, lucarne
  gaube, dachgaube, chien-assis, lucarne de toit
  dachbodentreppe, bodentreppe, escalier escamotable, echelle escamotable
  schneefang, schneefanggitter, arret de neige, mbajtes bore, mbajtese bore
  dachstuhl, dachsparren, charpente, konstruksion kulmi
  unterspannbahn, unterdach, sous-toiture, ecran sous-toiture
  lattung, dachlatte, liteaunage, litelage, letvat
  blitzableiter, paratonnerre
  taubenabwehr, vogelabwehr, anti-pigeons, pics anti-pigeons
  wespennest, nid de guepes, fole grerezash
  schadling, schadlingsbekampfung, nuisible, deratisation, rattenbekampfung, dezinsektim
  hausschwamm, merule
  holzwurm, xylophage, capricorne
  bodenbeschichtung, epoxidharzboden, epoxidharz, resine de sol, revetement epoxy, resine epoxy
  terrazzo, granito
  korkboden, korkparkett, sol en liege
  linoleum, linoleumboden, linoleumi
  treppenkante, treppenprofil, nez de marche
  ubergangsprofil, ubergangsschiene, barre de seuil
  turschwelle, seuil de porte, prag dere
  fusssabstreifer, fussmatte, paillasson, tapis d'entree
  wandverkleidung, holztafer, wandpaneel, lambris, bardage interieur, lamperi
  holzfassade, fassadenverkleidung, bardage
  wandtattoo, sticker mural
  fototapete, papier peint panoramique
  zaunpfosten, zaunpfahl, pfosten, poteau, poteau de cloture, shtylle gardhi, shtylla gardhi
  leitplanke, poller, borne de parking, bollard
  parkplatzmarkierung, bodenmarkierung, marquage au sol, vijezim
  gabionen, gabione, steinkorb, gabion
  palisade, palisaden, palissade en bois
  boschung, talus, pjerresi
  rindenmulch, mulch, paillage, ecorces, mulc
  rasengitter, rasengitterstein, dalle gazon, pave gazon
  feuerstelle, grillstelle, foyer exterieur, barbecue, vend zjarri
  schuppen, remise, barake
  lichtschacht, saut-de-loup, cour anglaise
  kellerfenster, soupirail, fenetre de cave, dritare bodrumi
  dichtung, fensterdichtung, turdichtung, gomina
  sichtschutzfolie, fensterfolie, film occultant, film solaire
  schaltschrank, armoire electrique
  hausnummer, numero de maison
  firmenschild, leuchtreklame, enseigne, tabele reklamuese
  tresor, coffre-fort, kasaforte
  klavier, piano, pianoja
  lagerung, einlagerung, garde-meubles, stockage, magazinim
  bugel, bugelservice, repassage, hekurosje
  waschedienst, wascherei, blanchisserie
  tatortreinigung, nettoyage apres deces
  brandschaden, degats du feu, degats d'incendie
  autokran, mobilkran, kranarbeiten, grue
  hebebuhne, arbeitsbuhne, nacelle, platforme ngritese
  bautrockner, bautrocknung, deshumidificateur, assechement, tharje muri
  stromanschluss, baustromverteiler, baustrom, coffret de chantier, branchement de chantier
  bauzaun, cloture de chantier, barriere de chantier
  bautoilette, mobiltoilette, wc de chantier, toilettes de chantier
  regal, wandregal, buchergestell, etagere, raft
  schrank, kleiderschrank, armoire, dollap
  markise, sonnenstore, store banne, tende dielli
  umzugskarton, umzugskiste, carton de demenagement
  handtuchheizkorper, badheizkorper, seche-serviettes, seche serviette
  duschwanne, duschtasse, receveur de douche, receveur, kade dushi, kade te re dushi, kade e re dushi
  lecksuche, leckortung, recherche de fuite
  schiebetor, portail coulissant, porte reshqitese`;

/**
 * Trimming first matters: the text opens with a line break, and without the trim the split would
 * yield an empty first line and so a group made of nothing. The order inside a group carries
 * meaning, since its first entry is the name that thingOf and withThings answer with. Moving
 * another word to the front of a line changes the result for the whole line.
 */
const all = THINGS.trim()
  .split("\n")
  .map((line) => stems(line));
/**
 * Pairs each entry written as one word with the first name of its line: "serrure" goes with
 * "schloss", and "schloss" with itself. Entries with a space or a hyphen, like "avant-toit", are
 * left for the phrases below, because thingOf looks at one word at a time and would not meet them
 * whole.
 */
const singles = all.flatMap((words) =>
  words.filter((word) => !/[ -]/.test(word)).map((word) => [word, words[0] ?? ""] as const),
);
/**
 * Should a word stand on two lines, the later line wins here, as a Map keeps the last value set
 * for a key. Among phrases it is the other way round: there the earlier line is tried first.
 */
const KNOWN: ReadonlyMap<string, string> = new Map(singles);
/**
 * No prefix longer than the longest key can be found, so thingOf starts its search at this length
 * instead of at the end of a very long word. It is worked out from the keys and follows the list
 * when that grows.
 */
const LONGEST = Math.max(...[...KNOWN.keys()].map((word) => word.length));
/**
 * Words and prefixes under four letters are not looked up at all. "alge" and "grue" just reach the
 * limit; a three-letter entry added to the list would sit in KNOWN without ever being found by
 * thingOf, unless this number is lowered too.
 */
const SHORTEST = 4;
/**
 * What may remain of a word once a known one is cut from its front. Nothing at all passes, so the
 * bare word counts, as do one or two letters of whatever kind: "tresors" leaves "s". Longer
 * remainders must be one of those spelt out: "dollapeve" leaves "eve" and is still a "schrank".
 * The anchors make the whole remainder count, so a hyphen or a digit in it fails.
 */
const ENDING = /^(?:\p{L}{0,2}|[ae]ve|[ae]sh|ungen)$/u;

/** What a word stands for, by its first name here */
export const thingOf = remembered((word): string | null => {
  // Goes from the longest prefix to the shortest, because known words begin with one another.
  // "gurtbander" meets "gurtband" first, leaves "er" and gives "gurt"; from the short end it would
  // meet "gurt", leave "bander" and be lost. Only beginnings are tried, so "kellerregal" doesn't
  // find "regal": a compound needs an entry of its own, as "wandregal" has.
  for (let end = Math.min(word.length, LONGEST); end >= SHORTEST; end--) {
    const thing = KNOWN.get(word.slice(0, end));
    // The first known prefix decides, even when its remainder is no ending; shorter ones are not
    // tried after it. "ventilator" reaches "ventil", leaves "ator" and gives null, and
    // "brunnenbau" fails on "bau" in the same way. This keeps other words that merely begin like a
    // thing from being taken for it.
    if (thing) return ENDING.test(word.slice(end)) ? thing : null;
  }
  // Reached when no prefix is known, and at once for a word shorter than SHORTEST, for which the
  // loop doesn't run.
  return null;
});

/**
 * The position of a pair in this array is also the position of its group in PHRASE, and withThings
 * goes back from the one to the other. So the array must not be sorted or filtered between
 * building the pattern and using it.
 */
const phrases = all.flatMap((words) =>
  words.filter((word) => /[ -]/.test(word)).map((word) => [word, words[0] ?? ""] as const),
);
/**
 * French puts the plural on several words of a phrase, so an "s" or "x" may follow before each gap
 * and at the end: "panneau solaire" also covers "panneaux solaires". This works on the text of the
 * pattern and depends on patternOf writing a gap as exactly \s+; a gap written otherwise would get
 * no plural before it.
 */
const inPlural = (pattern: string) => `${pattern.replaceAll("\\s+", "[sx]?\\s+")}[sx]?`;
/**
 * One capturing group for each phrase, so the group that is filled tells which phrase was said:
 * "Plan de travail" fills its own, and the pair at that index gives "arbeitsplatte". A capturing
 * group inside what patternOf returns would shift the indexes behind it. The lookarounds stand in
 * for \b, which doesn't count accented letters as part of a word. Where two phrases fit at the
 * same place, the one listed earlier wins.
 */
const PHRASE = new RegExp(
  `(?<!\\p{L})(?:${phrases.map(([said]) => `(${inPlural(patternOf(said))})`).join("|")})(?!\\p{L})`,
  "giu",
);

/** "Plan de travail" as one word */
export const withThings = (text: string) =>
  text.replace(PHRASE, (said, ...found) => phrases[found.findIndex(Boolean)]?.[1] ?? said);
