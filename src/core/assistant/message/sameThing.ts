// What is named twice: the flat before its rooms, the hedge before its kind.

/** "In unserer Wohnung das Wohnzimmer (28 m²) und den Flur streichen": the rooms are meant. */
export const withoutHome = (letter: string) =>
  letter.replace(HOME, "").replace(RENOVATED, "").replace(BUILT, "");

/** "Unsere Hecke schneiden? Ist Thuja, 25 m lang": it is the same hedge. */
export const withKind = (letter: string) =>
  letter
    .replace(KIND_OF_HEDGE, (said, hedge, between, kind) =>
      // "Unsere Hecke ist zu hoch. Es ist eine Thujahecke, 25 m lang": a sentence of its own
      IS_SO.test(between) ? said : `${hedge} (${kind})${between}`,
    )
    .replace(KIND_BEHIND, "$1 ($3)$2");

const IS_SO = /^ (?:ist|est|[ëe]sht[ëe]|[ao]sht) /iu;

const HEDGE = "(?<!\\p{L})(hecke|haie|gardhi?n? (?:e |t[ëe] )?gjelb[ëe]r\\p{L}*)";
const KIND =
  "(?:(?:eine?|du|des|une?) )?((?:thu[jy]|tu[jy]|ligust|tro[èe]ne|\\p{L}*lorbeer|laurier|\\p{L}*buche|charm(?!ant)|eibe|buchs|buis)\\p{L}*)";
const KIND_OF_HEDGE = new RegExp(
  `${HEDGE}([^\\n.?!]{0,40}[.?!] )(?:(?:(?:sie|das|es) )?(?:ist|sind)|c['’]est|(?:[ëe]sht[ëe]|[oa]sht)) ${KIND}, (?=[^\\n.?!]{0,20}\\d)`,
  "giu",
);
/** "Die Hecke schneiden. Sie ist 25 m lang, Thuja." */
const KIND_BEHIND = new RegExp(
  `${HEDGE}([^\\n.?!]{0,40}[.?!] (?:(?:(?:sie|es|die) )?(?:ist|hat|misst)|elle (?:fait|mesure|est)|[ëe]sht[ëe]|[oa]sht|i?ka) (?:[^\\n.?!]|\\.(?=\\d))*\\d(?:[^\\n.?!]|\\.(?=\\d))*), ${KIND}(?=\\s*(?:[.!?\\n]|$))`,
  "giu",
);

/** "Haus 150 m², Baujahr 1978", "maison construite en 1978": its age is no work. */
const BUILT =
  /(?<=(?:haus|wohnung|maison|villa|appartement|sht[ëe]pi\p{L}*|banes\p{L}*)(?:,? \d[\d.,]* ?m[²2])?),? (?:altbau|(?:(?:construite?|gebaut|(?:[ei] )?nd[ëe]rtuar) )?(?:baujahr|bj\.?|en|ann[ée]e|n[ëe]|viti) (?:19|20)\d\d)(?:,(?= \d[\d.,]* ?m[²2])|(?=\s*(?:[.,;)\n]|$)))/giu;

const HOME =
  /(?<!\p{L})(?:(?:in|bei) (?:unsere[mr]|meine[mr]|der|dem)|dans (?:notre|mon|ma|l['’])|n[eë]) ?(?:\p{L}*(?:wohnung|haus)|maison|appartement|shtëpi|shtepi|banes[eë]|banesën) (?=(?:(?:das|den|die|les?|la) |l['’])\p{L}+,? \(?(?:ca\.? |etwa |env(?:iron|\.) )?\d)/giu;

/** "Banesa 85 m² u kry renovimi, na duhet pastrim", "l'appartement vient d'être rénové": the size is that of the flat. */
const RENOVATED = new RegExp(
  [
    "(?:(?<=^|[.,!?\\n]\\s*)| )u (?:kry|mbaru|p[ëe]rfundu)\\p{L}* (?:renovim|punim|nd[ëe]rtim)\\p{L}*(?: (?:i|e|n[ëe]) (?=banes|sht[ëe]pi|lokal|zyr))?",
    ",? (?:renovimi|punimet|nd[ëe]rtimi) (?:u|ka|kan[ëe]?) (?:kry|mbaru|p[ëe]rfundu)\\p{L}*",
    ",? (?:qui )?(?:vient|viennent) d['’]être (?:enti[èe]rement |compl[èe]tement )?(?:rénov|refait|repeint)\\p{L}*",
    ",? (?:die )?(?:renovierung|renovation|bauarbeiten) (?:ist|sind) (?:(?:nun|jetzt|endlich) )?(?:fertig|abgeschlossen|beendet|vorbei)",
    ",? (?:la r[ée]novation|les travaux) (?:est|sont) (?:enfin )?(?:termin|fini)\\p{L}*",
    " (?:wurde|ist) (?:(?:gerade|eben|frisch|neu|komplett) )+renoviert(?: worden)?",
  ].join("|"),
  "giu",
);
