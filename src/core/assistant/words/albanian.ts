// Albanian words of the trades, with the German ones that a catalog has for them.

import { stems } from "./text.ts";

/**
 * An entry is an Albanian stem, a colon with a space, and the German words for it with spaces
 * between. A stem fits what begins with it, but "=mur" fits "mur" alone and so leaves "murator"
 * out. Letters are compared as they stand, so a word has to come in lower case and without
 * accents: "dere" is not found in "derë".
 */
const SQ = stems(`
  pllak: fliese, fug: fuge, ngjyr: streich anstrich maler, lyer: streich anstrich, lyrj: streich anstrich, boj: streich anstrich farbe,
  suva: putz, llac: putz mortel, rigips: trockenbau gipskarton, gips: gipskarton spachtel, armatur: bewehrung,
  hekur: bewehrung stahl, germim: aushub erdarbeit, grop: aushub, izolim: dammung isolier, isolim: dammung isolier,
  cati: dach, tjegull: ziegel dach, dysheme: boden, parket: parkett, dritar: fenster, dere: tur, dyer: tur,
  kopsht: garten, =bar: rasen, gardh: zaun, kangjell: gelander zaun, pastrim: reinigung, mbeturin: entsorgung,
  skel: gerust, prish: abbruch, rrenim: abbruch, elektrik: elektro, rrym: elektro, hidraulik: sanitar, banj: bad,
  kuzhin: kuche, shkall: treppe, =mur: wand mauer, muri: wand mauer, tavan: decke, fasad: fassade, tub: rohr,
  ngrohj: heizung, ballkon: balkon, tarrac: terrasse, kubz: pflaster, kalldrem: pflaster, montim: montage,
  instalim: installation, riparim: reparatur, shkurre: hecke strauch, peme: baum, mbjell: pflanz, silikon: silikon,
  ngjites: kleber, dush: dusche, lavaman: waschbecken, tualet: wc, beton: beton, cimento: zement, estrich: estrich,
  transport: transport, eskavator: bagger, punetor: helfer, kock: pflaster, behaton: pflaster, kabl: kabel,
  kabel: kabel, kanaliz: kanal abwasser, moler: streich maler, glet: spachtel, knauf: trockenbau gipskarton,
  plafon: decke, =pod: boden, lepak: kleber, stiropor: dammung wdvs, kulm: dach, oluk: dachrinne, ulluk: dachrinne,
  bager: bagger, zhavor: kies, bordur: randstein, kosit: mahen rasen, estrih: estrich, fliz: fliese,
  priz: steckdose, tapet: tapezier, maler: streich, rrethoj: zaun, kontejner: container,
  shtrim: verleg, shtru: verleg, shtroj: verleg, ngjitj: verleg, heqj: entfern abbruch, largim: entfern,
  vendosj: montage verleg, sokl: sockelleiste`).map((pair): [stem: string, german: string[]] => {
  // The defaults only satisfy the types. An entry without ": " would get [""] for its German
  // words, and expanded() would then hand on an empty word.
  const [stem = "", german = ""] = pair.split(": ");
  return [stem, german.split(" ")];
});

/** "Gepflanzt", "abgeholt" */
const PARTICIPLE = /^((?:ab|an|auf|aus|ein|um|vor|weg|zu)?)ge(\p{L}{3,})t$/u;

/** A catalog has "Évacuation" for "évacuer". */
const INFINITIVE = /(?<=^\p{L}{5,})(?<!i)er$/u;

/** The word, followed by the German ones that it stands for. */
export function expanded(word: string): string[] {
  // Several stems may fit one word, and the lists of all of them are put together.
  const german = SQ.filter(([stem]) =>
    stem.startsWith("=") ? stem.slice(1) === word : word.startsWith(stem),
  ).flatMap(([stem, list]) => {
    // "Gipskartonplatte" begins like an Albanian word, but is none; "kanalizimi" has more than "Kanal" of one.
    const own = list.filter((one) => word.startsWith(one) && one.length >= stem.length);
    // "gipskartonplatte" fits the stem "gips" and begins with "gipskarton", 10 letters against 4,
    // so "spachtel" is dropped. For "kanalizimi" the German "kanal" has 5 letters and the stem
    // "kanaliz" 7, so nothing counts as its own and both "kanal" and "abwasser" stay.
    return own.length > 0 ? own : list;
  });
  // "gepflanzt" gives "pflanzen", "abgeholt" gives "abholen", and "evacuer" gives "evacuation". A
  // pattern that doesn't fit leaves the word as it is, and the Set below drops that copy.
  const forms = [
    word.replace(PARTICIPLE, "$1$2en"),
    word.replace(INFINITIVE, "ation"),
    word.replace(/^pelouses?$/, "gazon"),
  ];
  // A Set keeps the order of its first entries, so the word itself stays in front: "pllakat" gives
  // "pllakat", then "fliese".
  return [...new Set([word, ...forms, ...german])];
}
