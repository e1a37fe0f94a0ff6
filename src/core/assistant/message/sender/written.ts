// Names as they are written elsewhere: "kevin lange", "MARTIN Claire".

import { isVerb } from "../../library/index.ts";
import { oneOf } from "../../words/text.ts";
import { CAPITAL, capital, isTown } from "./address.ts";
import { isFirstName, isGiven } from "./firstName.ts";
import { CLOSED, isTalk, JOBS, KINDS, LEGAL_FORM, MORE_THANKS, NO_NAME } from "./nameForms.ts";
import { isKnownTown } from "./towns.ts";

const TITLE = "[Ff]amilie|[Ff]am\\.?|famille|herr|frau|monsieur|madame|mr|mme|zoti|zonja";
const HERE_IS = "(?:hier ist|^\\P{N}{0,25}hier|^(?:\\p{L}+[ ,!]+){1,2}c['’]est|ici|jam|k[ëe]?tu)";
/** "Hier ist wasser ausgelaufen" */
const BROKEN =
  "spricht |vraiment |\\p{Ll}+ (?:(?:ab|auf|aus|durch|ein|um)ge\\p{Ll}+|kaputt|undicht) ";
/** What follows a name that was dictated: where he is from, or what he wants */
const GOES_ON =
  "\\.(?:\\n| (?:ich|wir) )| (?:(?:nga|prej|aus|de) (?!de[mnr] )\\p{L}{3}|(?:ich|wir|je|nous|on|il|po|dua|kam|kemi|na|me|also|alors|pra|edhe|und|vom|von|du)(?!\\p{L}))";

/** As they are dictated, or typed in a chat */
const SMALL = [
  /(?<=(?<!\p{L})(?:mein name ist|hier spricht(?: der| die)?|ich hei(?:ss|ß)e|je m['’]appelle|m[ëe] quajn[ëe]|quhem|emri im [ëeoa]sht[ëe]?) )\p{Ll}{3,}(?: \p{Ll}{3,})?/giu,
  // "Hier ist frau keller"
  /(?<=(?<!\p{L})(?:(?:hier|da) (?:ist|isch|spricht|schreibt)|ich bin|c['’]est|ici|jam|k[ëe]tu) (?:(?:noch ?mals?|wieder|encore|prap[ëe]?) )?(?:(?:der|die) )?(?:herr|frau|familie|monsieur|madame|zoti|zonja) )\p{Ll}{3,}/giu,
  // "Jam fatmire berisha nga gossau", "hier ist der thomas berger ich bräuchte", "hier ist eva kern vom verein"
  new RegExp(
    `(?<=(?<!\\p{L})${HERE_IS} (?:(?:der|die) )?)(?!${BROKEN})\\p{Ll}{3,} \\p{Ll}{3,}(?=${GOES_ON})`,
    "giu",
  ),
  // "Salut c'est karim je voulais …", but not "c'est urgent"
  /(?<=^(?:\p{L}+[ ,!]+){1,2}(?:c['’]est|hier ist(?: der| die)?) )(?!\p{L}*(?:é|eux|ble)(?!\p{L})|dommage|grave|simple|juste|parfait)\p{Ll}{3,}(?=[,.]| (?:je|ich) )/giu,
  /(?<=(?<!\p{L})(?:(?:sie|er) hei(?:ss|ß)t|(?:elle|il) s['’]appelle|quhet) )\p{Ll}{3,} \p{Ll}{3,}/giu,
  /(?<=(?<!\p{L})(?:hier(?: ist)?|ici|c['’]est|je suis|jam|k[ëe]?tu) (?:\p{Ll}+ ){0,2}\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)? (?:nga|prej|aus|de|à|in|n[ëe]) )(?:(?:sankt|st\.?|sh[ëe]n|bad|la|le) )?\p{Ll}{3,}/gu,
  // "Chef bad bei müller ist so:"
  /(?<=^(?:\p{L}+ ){0,2}(?:bei|chez|tek?|ke) )\p{Ll}{3,}(?=:| (?:ist|isch|est|osht) )/gu,
  // "3 fenster für frau huber"
  /(?<=(?<!\p{L})(?:für|bei|pour|chez|p[ëe]r|tek?) (?:herrn?|frau|familie|fam\.?|monsieur|madame|mme|zotin|zonj[ëe]n) )\p{Ll}{3,}/giu,
  // "Hier ist eva kern von der firma keller"
  /(?<=(?<!\p{L})(?:von der firma|de l['’]entreprise|nga (?:firma|kompania)) )\p{Ll}{3,}/giu,
  // "Mfg m. keller"
  new RegExp(`(?<=${CLOSED})\\p{Ll}\\. \\p{Ll}{3,}(?=[\\s.!]*$)`, "gu"),
  // "Danke familie keller tel 0171 555 09 43", "merci beaucoup monsieur perrin à annecy"
  new RegExp(`(?<=${CLOSED}(?:${TITLE}) )\\p{Ll}{3,}`, "gu"),
  new RegExp(
    `(?<=(?<!\\p{L})(?:${TITLE}) \\p{L}+ (?:à|in|aus|us|de|nga|prej|n[ëe]) )\\p{Ll}{3,}(?=[\\s.!]*$)`,
    "gu",
  ),
];

/** "MARTIN Claire", on a line of its own */
const LAST_FIRST = /^(\p{Lu}{3,}) (\p{Lu}\p{Ll}+)$/gmu;
/** "Sylvie GARNIER", but not "Bau Kern GMBH" */
const LOUD = new RegExp(
  `(?<=(?<!\\p{L})(?:\\p{Lu}\\p{Ll}+|M\\.) )(?!(?:GMBH|SCI|WEG|${LEGAL_FORM})(?!\\p{L}))\\p{Lu}{3,}(?!\\p{L})`,
  "gu",
);

/** "Name Petersen", "Einkauf - Lars Riedel" */
const LABEL = new RegExp(
  `(?<=(?:^|[.!?]|Gru(?:ss|ß)|Grüße|Grüsse|MfG|[LV]G) *)(?:Name |(?<!^)Name: |Bauleitung |(?:Einkauf|Verkauf|Verwaltung|Technik|Bauleitung|Projektleitung|Leitung|Service|Achats|Gérance) ?[-–/|:] ?)(?=${CAPITAL}(?: ${CAPITAL})?[\\s.!]*$)`,
  "gmu",
);

/** "c/o Beat Moser", but not "c/o Verwaltung Seidel" */
const CARE_OF = new RegExp(`^c/o (?!.*${KINDS})(?=${CAPITAL} ${CAPITAL}$)`, "gimu");

/** "Architektin Maren Holthaus", on a line of its own */
const JOB_BEFORE = new RegExp(
  `(?<=^(?:(?:Dipl|Dr|Prof)\\.(?:-Ing\\.)? )?)${oneOf(JOBS)} (?=${CAPITAL} ${CAPITAL}\\s*(?:$|,))`,
  "gimu",
);

const FROM = "(?:aus|us|in|à|de|nga|prej|n[ëe])";
/** Where somebody lives, or his number */
const REACHED =
  "(?:(?:(?:tel|handy|mobil|natel)\\.?:? )?[+0]\\d|\\d{4,5} \\p{Lu}|\\p{L}+(?:stra(?:ss|ß)e|str\\.|gasse|weg|platz|allee) \\d|\\d{1,3},? (?:rue|avenue|chemin|route|place|boulevard) )";
const NO_NAME_BEGINS = `${CLOSED}|(?:${MORE_THANKS}|f[üu]r|und|pour|p[ëe]r|ihnen|encore|vo(?:tre|s)|no(?:tre|s)|\\p{Ll}+ez)(?!\\p{L})`;
/** "Wil sg" */
const CANTON =
  "(?: (?:zh|be|lu|ur|sz|ow|nw|gl|zg|fr|so|bs|bl|sh|ar|ai|sg|gr|ag|tg|ti|vd|vs|ne|ge|ju))?";
/** "Danke tobi", "merci patrick lemoine", "grüße ben 0171 555 09 43", "mfg sepp huber 84503 Altötting" */
const SIGNED = new RegExp(
  `(?<=${CLOSED}(?:${FROM} \\p{L}+,? )?)(?!${NO_NAME_BEGINS})\\p{Ll}{3,}(?:(?:,| ${FROM})? \\p{Ll}{3,}){0,2}(?=${CANTON}[\\s.!]*$|,? ${REACHED})`,
  "gu",
);
/** "Danke thomas meier freiburg", "lg thomas aus freiburg", but not "danke bitte bald melden" */
function signed(said: string): string {
  const [name = "", from] = said.split(new RegExp(`, | ${FROM} `, "u"));
  const [first = "", last = "", town = from] = name.split(" ");
  const isName = isFirstName(first) && !NO_NAME.test(last) && !isVerb(last);
  const isThere = town !== undefined && isKnownTown(capital(town));
  if (!isName || (town && !isThere && !said.includes(","))) return said;
  return said.replace(/\p{L}+/gu, (word) =>
    [first, last].includes(word) || (isThere && word === town) ? capital(word) : word,
  );
}

/** "nicole", on the last line */
const LAST = /(?<=\n)\p{Ll}{3,}(?: \p{Ll}{3,})?(?=[\s.!]*$)/u;

export function written(message: string): string {
  const plain = message
    .replace(LAST, (line) => {
      const [first = "", last = ""] = line.split(" ");
      return isGiven(first) && !isVerb(last) ? line.replace(/\p{L}+/gu, capital) : line;
    })
    .replace(SIGNED, signed)
    .replace(LAST_FIRST, (line, last: string, first: string) =>
      // "WEG Rosenhof"
      NO_NAME.test(last) ? line : `${first} ${last}`,
    )
    .replace(LOUD, (name) => capital(name.toLowerCase()))
    .replace(LABEL, "")
    .replace(CARE_OF, "")
    .replace(JOB_BEFORE, "");
  return SMALL.reduce(
    (text, small) =>
      text.replace(small, (name, at: number) =>
        asName(name, text.slice(0, at), text.split(name)[1] ?? ""),
      ),
    plain,
  );
}

const asName = (said: string, before: string, behind: string) =>
  said.replace(/\p{L}+/gu, (word, at: number) => {
    // "Mfg kevin lange"
    const isSurname = at > 0 && NAME_ENDS.test(behind) && !NO_NAME.test(word);
    // "Frau keller", whatever else that may be
    const isSaid = (at === 0 || isSurname) && SAID.test(before);
    // "C'est urgent"
    const isFirst = isSaid ? !isTalk(word) : isFirstName(word);
    const isName = isSurname ? isSaid || isTown(word) : isFirst;
    return isName ? capital(word) : word;
  });

const SAID =
  /(?<!\p{L})(?:herrn?|frau|familie|fam\.?|monsieur|madame|mme|zotin?|zonja|zonj[ëe]n|name ist|spricht(?: der| die)?|von der firma|hei(?:ss|ß)e|m['’]appelle|quhem) $/iu;
const NAME_ENDS =
  /^(?:[\s.!]*(?:$|,)|[.!]\s| (?:und |et |dhe )?(?:ich|wir|je|nous|on|un[ëe])(?!\p{L}))/u;
