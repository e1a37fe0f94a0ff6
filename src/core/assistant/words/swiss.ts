// Swiss German as people write it, in the words that the tables have.

import { isVerb, namesService } from "../library/index.ts";
import { norm, stems } from "./text.ts";
import { thingOf } from "./things.ts";

/**
 * Keys are lower case, since a word is looked up that way, and a pair is parted at its one blank,
 * so neither side can be a phrase. Nouns carry their capital here: "chuchi" gives "Küche" even
 * where it was typed small. "gwüscht" and "usgrumt" are listed because PARTICIPLE doesn't match
 * them.
 */
const WORDS: ReadonlyMap<string, string> = new Map(
  stems(`
    händ haben, hend haben, isch ist, gsi gewesen, gha gehabt, sött soll, sötti soll, sötted sollen, muess muss, müss muss, müend müssen,
    chan kann, chasch kannst, chönd können, chönted könnten, chönntsch könntest, möchted möchten, bruche brauchen,
    bruuche brauchen, bruched brauchen, bruuched brauchen, sueche suchen, sueched suchen, wärde werden, werde werden, nöd nicht, nid nicht, nümm nicht, no noch,
    au auch, dänn dann, denn dann, derzue dazu, öppe etwa, öpper jemand, alli alle, all alle, wuche Wochen, monet Monat, johr Jahr, zweiti zweite, einisch einmal,
    hinde hinten, vore vorne, obe oben, unde unten, duschi Dusche, stuub Stube, brucht braucht, bruucht braucht, müesst müsste, müesste müssten, use raus, ine rein, abe runter, neus neues, nöi neu, wiss weiss, rase Rasen, garte Garten, bode Boden, bodeflächi Bodenfläche,
    wänd Wände, decki Decke, chuchi Küche, chäller Keller, fänschter Fenster, schlofzimmer Schlafzimmer, chinderzimmer Kinderzimmer,
    wohnig Wohnung, wonig Wohnung, zügle umziehen, zügled ziehen, ziehed ziehen, hälfe helfen, samschtig Samstag, maa Mann, us aus, hus Haus, gartetor Gartentor, loub Laub, hahne Hahn, wasserhahne Wasserhahn, backofe Backofen, dräckig dreckig, mache machen, wegmache wegmachen,
    choste kosten, choschte kosten, choschtet kostet, schnide schneiden, schniide schneiden, striche streichen,
    striiche streichen, mähe mähen, putze putzen, verlege verlegen, ersetze ersetzen, entsorge entsorgen, abschliife abschleifen,
    schliife schleifen, versigle versiegeln, öle ölen, flicke flicken, richte richten, stryche streichen, agebot Angebot, aagebot Angebot, füechti feuchte, farb Farbe, blätteret blättert, tropfet tropft, hei haben, chäuer Keller, chäuerfänschter Kellerfenster, itz jetzt, aaluege anschauen,
    wett möchte, wette möchten, wetti möchte, gärn gern, umboue umbauen, umbaue umbauen, badzimmer Badezimmer, offärte Offerte, chöit könnt, uf auf,
    scho schon, söttet sollten, gwüscht gewischt, usgrumt ausgeräumt, usegno herausgenommen, iibaut eingebaut, ibaut eingebaut, gleit gelegt, verleit verlegt, usgwächslet ausgewechselt, versiglet versiegelt, säge sagen, mau mal, öis uns, läng lang, höch hoch, wiiss weiss, u und, vo von, bi bei, üs uns, eus uns, üsi unsere, üses unser, eusi unsere, euses unser, öisi unsere, öises unser, em dem, en einen`).map(
    (pair) => pair.split(" ") as [string, string],
  ),
);
/**
 * Words that speak for Swiss German; `fromSwiss` wants two different ones. Short words of the
 * table such as "au" or "us" are left out, as other languages have them too. "Werde" counts only
 * at the end of a clause: "ich werde kommen" is plain German, "söll gstriche werde." is not.
 */
const MARKS =
  /(?<!\p{L})(?:händ|hend|isch|öppe|nöd|sött\p{L}*|müend|muess|müss|chönd|chasch|chönn?ts?ch|wänd|decki|wuche|bruu?ched|sueched|öpper|üses|euses|öises|gsi|mached|dräckig|wonig|wohnig|zügled?|ziehed|hälfe|samschtig|chäller|chuchi|schlofzimmer|chinderzimmer|füechti|a+gebot|stryche|blätteret|üs|werde(?=\s*(?:[,.!?;)\n]|$)))(?!\p{L})/giu;

/** "Gmacht", "gstriche", "abgschliffe", "greiniget" */
const PARTICIPLE =
  /(?<!\p{L})(ab|abe|uf|us|use|um|weg|a|ii?)?g((?:[bdfhjkmpz]|s(?=ch|[aeptäö])|w[aäoö]|l(?=ack|eer|ad)|r(?=einig|icht|iss|äum))\p{L}+?)(e|e?t)(?!\p{L})/giu;
/**
 * Only for what stands before the "g" of a participle. "ab", "um" and "weg" are the same in
 * German, so they have no entry and stay as typed.
 */
const PREFIXES = new Map([
  ["uf", "auf"],
  ["us", "aus"],
  ["use", "heraus"],
  ["abe", "herunter"],
  ["a", "an"],
  ["i", "ein"],
  ["ii", "ein"],
]);
/**
 * Puts back the "ge" that the dialect shortens to "g". "Usgmacht" comes as "Us", "mach" and "t"
 * and becomes "ausgemacht"; "greiniget" ends in "et", but its stem in no "d" or "t", so it becomes
 * "gereinigt".
 */
const participle = (_: string, prefix = "", stem = "", end = "") => {
  // Without a prefix the group is undefined, and the default "" keeps `toLowerCase` from failing.
  const before = PREFIXES.get(prefix.toLowerCase()) ?? prefix;
  // Strong verbs lose their "n" in the dialect: "abgschliffe" is "ab", "schliff" and "e", so
  // "abgeschliffen".
  if (end === "e") return `${before}ge${stem}en`;
  // "Gwächslet", "gleeret"
  return `${before}ge${stem.replace(/(?<=[^aeiouäöül])l$/u, "el")}${/[dt]$/u.test(stem) ? "et" : "t"}`;
};

/** "Zuun" is "Zaun", "schniide" is "schneiden", "Chirschbäum" are "Kirschbäume". */
const SOUNDS: readonly (readonly [said: RegExp, meant: string])[] = [
  [/^ö(?=pfel)/u, "a"],
  [/^ch(?=[aeiouäöülnr])/u, "k"],
  [/uur/gu, "auer"],
  [/uu/gu, "au"],
  [/üü/gu, "äu"],
  [/(?<=\p{L})ii/gu, "ei"],
  [/(?<=^(?:rase|garte|bode))(?=\p{L}{3})/u, "n"],
  [/(?<=bäum|züün|zäun)$/u, "e"],
  [/(?<=[^aeiouäöü])le$/u, "eln"],
  // But "gstriche" is "gestrichen".
  [/(?<=mäh|^(?!\p{L}{0,3}g[bdfhjkmpstz])\p{L}{3,}[^aeiouäöül])e$/u, "en"],
];
/** "Maria Chiesa", "Lisbeth Muur" */
const isSurname = (text: string, at: number) =>
  /^\p{Lu}/u.test(text.slice(at)) && /\p{Lu}[\p{L}-]+ $/u.test(text.slice(0, at));

/** Only what is a word then: "Chris" stays as he is. */
function sounded(word: string): string {
  const isCapital = /^\p{Lu}/u.test(word);
  const said = word.toLowerCase();
  // The last two sounds are endings of verbs and have to stay last in SOUNDS. A noun with a
  // capital skips them, or "Hecke" would turn into "Hecken"; "Rasemähe" needs them to become
  // "Rasenmähen".
  const sounds = isCapital && !/mähe$/u.test(said) ? SOUNDS.slice(0, -2) : SOUNDS;
  // Each sound works on what the one before it left: "schniide" is first "schneide", then
  // "schneiden".
  const own = sounds.reduce((text, [said, meant]) => text.replace(said, meant), said);
  // Only for the lookup: "schniidet" is asked for as "schneiden", but goes into the letter as
  // "schneidet".
  const plain = norm(own).replace(/(?<=\p{L}{4})et$/u, "en");
  const isKnown = [isVerb, namesService, thingOf].some((known) => known(plain));
  // An unchanged word is given back as typed, so "WC" keeps both capitals.
  if (own === said || !isKnown) return word;
  return isCapital ? own.charAt(0).toUpperCase() + own.slice(1) : own;
}

/** "Mir wänd s'WC ersetze": no walls */
const WE_WANT = /(?<!\p{L})mir (?:wänd|wend|wei)(?!\p{L})/giu;

/** A letter with one such word may be German all the same. */
export function fromSwiss(letter: string): string {
  // Different marks count, not how often they stand there: "Chuchi" twice is one.
  const found = new Set((letter.match(MARKS) ?? []).map(norm));
  // Has to come before the word table, which would make "Wände" of this "wänd".
  const wishing = letter.replace(WE_WANT, "wir wollen");
  // The phrase is enough by itself; otherwise a letter with fewer than two marks comes back
  // untouched.
  if (found.size < 2 && wishing === letter) return letter;
  return (
    wishing
      .replace(/(?<!\p{L})s['’] ?(?=\p{Lu})/gu, "das ")
      // "Mir wette's umboue"
      .replace(/(?<=\p{L}e)['’]s(?= )/gu, " es")
      .replace(/(?<!\p{L})e (?=Off[eä]rte|neu|füecht)/gu, "eine ")
      .replace(/(?<!\p{L})es (?=a+gebot)/giu, "ein ")
      .replace(/(?<!\p{L})z (?=\p{Ll}{3,}e(?!\p{L}))/gu, "zu ")
      // "De alti Holzzuun hinde use"
      .replace(/(?<=(?<!\p{L})(?:[Dd]e?|[Ee]) \p{Ll}{3,})i(?= \p{Lu})/gu, "e")
      .replace(/(?<=(?<!\p{L})(?:hinde|vore|obe|unde)) use(?!\p{L})/giu, "")
      .replace(/(?<!\p{L})(i|a) de (?=\p{Lu})/gu, "$1n der ")
      .replace(
        /(?<!\p{L})mir (?=h[äe]nd|hei |wett|bruu?ched|sueched|möchted|z(?:ügl|ieh)ed)/giu,
        "wir ",
      )
      // "Öpper wo d Hecke schniidet"
      .replace(
        /(?<=(?<!\p{L})(?:öpper|eine|jemand)) wo (d ?['’]? ?(?=\p{Lu}))?/gu,
        (_, the) => `, der ${the ? "die " : ""}`,
      )
      .replace(/\p{L}+/gu, (word, at, text) => {
        // The table goes first, so the check for surnames protects a word only from `sounded`.
        // Participles that neither of them changes are left for the step after this one.
        const meant = WORDS.get(word.toLowerCase());
        // A capital at the beginning of a sentence is kept: "Isch" gives "Ist", "isch" gives
        // "ist".
        const isCapital = /^\p{Lu}/u.test(word) && meant !== undefined;
        return isCapital
          ? meant.charAt(0).toUpperCase() + meant.slice(1)
          : (meant ?? (isSurname(text, at) ? word : sounded(word)));
      })
      .replace(PARTICIPLE, participle)
  );
}
