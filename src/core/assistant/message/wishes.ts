// German wishes that stand in a clause of their own: "Es wird Zeit, dass die Hecke geschnitten wird", "geplant ist, den
// Boden zu verlegen", or behind a few words that only lead to them: "Wir möchten Sie mit dem Anstrich beauftragen".

import { isVerb } from "../library/index.ts";
import { type Rewording, reworded } from "../words/reworded.ts";
import { norm } from "../words/text.ts";

const MORE = "[^.,!?:;\\n\\d]{0,50}?";
/** But "mein Sohn hat angeboten, die Wände zu streichen" wishes nothing. */
const LEADING = [
  "(?:was|wie ?viel|wie teuer|welche kosten|ab wann) ",
  "(?:könn|würd|hätt|wär|komm|mach|übernehm|schaff|biet|ist es|geht es)\\p{L}*['’]?s? ",
  "(?:geplant|angedacht|gewünscht|vorgesehen|nötig|notwendig|wichtig|erforderlich|ziel|wunsch) (?:ist|wäre)",
  "(?:es|mir|uns) (?:ist|wäre|wird|geht|ginge) ",
  "(?:der |die |unsere? |meine? )?(?:vermieter|eigentümer|versicherung|verwaltung|gemeinde|vermieterin|stadt|frau|mann|mutter|vater|tochter|sohn)\\p{L}* (?:verlangt|will|möchte|fordert|wünscht) ?",
  "(?:ich|wir) (?:schaff|pack|komm|plan|wünsch|möcht|woll|will|überleg|denk|hoff|hätt|bitt|such|würd|haben? vor)\\p{L}* ?",
].join("|");
const START =
  "(?<=^|[.!?:\\n]\\s*(?:[-–*•] ?|\\d+[.)] ?|(?:punkt|zweitens|außerdem|dann noch) ?\\d*:? ?)?)";
/** But "es ist uns wichtig, die Arbeiten im Mai abzuschliessen" is said of all. */
const THING =
  "(?!(?:die|alle|sämtliche) arbeiten|das (?:ganze|alles)|alles|es |ihnen|sich |einen termin|ein angebot)[^.,!?:;\\n]{3,80}?";
const TO = `(?:${LEADING})${MORE}, (?:um )?(${THING}) `;
const PARTS = "ab|an|auf|aus|ein|nach|raus|weg|zurück|grund|sauber|fest|um|her";
const INFINITIVE = "\\p{Ll}{3,}(?:en|ern|eln)(?!\\p{L})";
const HELPING =
  "(?: (?:lass(?:en|t)|kommt|kommen|könntet?|könnten|können|könnt|kann|würde[nt]?|sollten?|müssen|möchten))*";

/** Whoever does it himself wants nothing, unless he can't. */
const ownHands = (said: string, wish: string) =>
  !/(?<!\p{L})selb(?:st|er)(?!\p{L})/u.test(said)
    ? wish
    : /(?<!\p{L})nicht(?!\p{L})/u.test(said)
      ? wish.replace(/ ?(?<!\p{L})selb(?:st|er)(?!\p{L})/u, "")
      : said;

const CLAUSES: Rewording = [
  [new RegExp(`${START}${TO}zu (${INFINITIVE})`, "giu"), "Bitte $1 $2"],
  [new RegExp(`${START}${TO}(${PARTS})zu(${INFINITIVE})`, "giu"), "Bitte $1 $2$3"],
  [
    new RegExp(
      `${START}(?:${LEADING})${MORE},? (?:dass|wenn|ob) (?:sie|ihr|wir|ich|jemand|einer|man)(?: (?:uns|mir|bei uns))? (${THING}) (${INFINITIVE})${HELPING}(?=\\s*[.,!?:(\\n]|$| (?:(?:ca\\.?|etwa|so|rund) )?\\d)`,
      "giu",
    ),
    "Bitte $1 $2",
  ],
  [
    new RegExp(
      `${START}(?:${LEADING})${MORE}, (?:dass|wenn) (${THING}) (\\p{Ll}+(?:t|en)) (?:wird|werden)(?!\\p{L})`,
      "giu",
    ),
    "$1 soll $2 werden",
  ],
];

const WORK = "((?:die|der|den|dem|das|eine?[nmr]?) [^.,!?:;\\n\\d(]{3,70}?)";
// biome-ignore format: a line each
const LED: Rewording = [
  // "Wären Sie so nett und würden die Hecke schneiden?"
  [/(?<!\p{L})wär(?:en sie|t ihr|st du) (?:bitte )?so (?:lieb|nett|gut|freundlich)(?: und (?:würde[nt]?|würdest|könnte[nt]?)(?: bitte)?|,)(?= )/giu, "Könnten Sie"],
  // "Ich hab da 40 m² Steinboden, die müssen gereinigt werden"
  [/(?<!\p{L})(?:ich hab(?:e)?|wir haben)(?: da| hier| noch)* ((?:(?:ca\.|\p{Ll}+) )?\d(?:[^.,!?;\n]|,(?=\d)){2,60}?),? (?:die|der|das) (?=m[üu](?:ss|ß)\p{L}* )/giu, "$1 "],
  // "Nachdem der Maler fertig ist, bräuchten wir …" wants no painter.
  [/(?<=^|[.!?:\n] ?)(?:bevor|ehe|sobald|solange|nachdem|damit|weil) [^.,!?\n\d]{3,60}, (?=(?:soll|m[üu](?:ss|ß)|könn|br[äa]uch|würd|möcht)\p{L}* )/giu, ""],
  [/(?<!\p{L})(?:anfangen|beginnen|starten) (?:würden|möchten|wollen|könnten) wir (?:gerne? )?(?:mit|bei) (?=(?:dem|der|den) )/giu, "Wir brauchen "],
  // "Im Flur sollen 4 Steckdosen hin"
  [/(?<!\p{L})(?:soll|muss|müss)\p{L}* ((?:(?:ca\.|\p{Ll}+) )?(?:\d|\p{Lu})(?:[^.,!?;\n]|,(?=\d)){2,70}?) hin(?=\s*(?:[.,!?;\n]|$))/gu, "brauchen wir $1"],
  [new RegExp(`(?<!\\p{L})(?:wir|ich) (?:möchten?|würden? (?:sie )?gerne?|wollen|will) (?:sie |euch )?mit ${WORK} beauftragen`, "giu"), "Wir brauchen $1"],
  [/(?<!\p{L})(?:könnt\p{L}*|können|kann|würde\p{L}*) (?:sie |ihr )?(?:sich|euch) (?:bitte |auch )?(?:(?:jemand|einer|wer) (?:von ihnen )?)?um ([^.,!?:;\n\d(]{3,70}?) kümmern/giu, "Wir brauchen $1"],
  [/(?<!\p{L})(?:bedarf (?:besteht|haben wir|hätten wir) (?:bei|an)|(?:am )?wichtig(?:sten|er)? (?:ist|wäre) (?:uns|mir)|(?:angedacht|geplant|vorgesehen|gewünscht) (?:ist|sind|wäre|wird|werden)|was (?:noch |uns |mir |sonst )*(?:fehlt|ansteht|bleibt|nötig (?:ist|wäre)|wir brauchen),? (?:ist|sind|wäre|wären)|(?:dazu|hinzu|als nächstes) (?:käme|kommt|kämen|kommen)(?: noch)?) (?=(?:(?:i[mn]|a[mn]|neben|hinter|vor|auf)(?: de[rmn])? \p{L}+ )?(?:(?:ca\.?|circa|etwa|rund|ungefähr|knapp|so) )?\d|neue[rsnm]? |\p{L}+(?:ung|en|schnitt|tausch|anstrich|bau|age) (?:der|des|von) |(?:die|der|den|dem|das|eine?[nmr]?) )/giu, "Wir brauchen "],
  [/(?<!\p{L})(?:der|unser|dieser) auftrag (?:umfasst|beinhaltet|betrifft) /giu, "Wir brauchen "],
  // "… ist das Nächste, was gestrichen gehört"
  [/,? (?:ist|sind|wäre|wären) das nächste, was (\p{Ll}+(?:t|en)) gehört/giu, " muss $1 werden"],
  // "Der Bau der Hochbeete"
  [/(?<!\p{L})(?:(?:den|der|dem|vom) )?bau (?:der|von|vom|eines|einer) (\p{L}{4,})/giu, "$1 bauen"],
  // "Die Hecke hat es nötig, geschnitten zu werden"
  [/(?<!\p{L})(?:hat|haben|hätten?) es (?:\p{L}+ )?nötig, (\p{Ll}+(?:t|en)) zu werden/giu, "muss $1 werden"],
  // "Bis Ende Mai sollte die Hecke geschnitten sein"
  [/(?<=(?<!\p{L})(?:soll|m[üu](?:ss|ß))\p{L}* (?!bis |im |am |in )[^.,!?:;\n]{3,80} \p{Ll}{4,}(?:t|en)) sein(?=\s*[.,!?:(\n])/giu, " werden"],
  // "Kriegen Sie die Hecke geschnitten?"
  [/(?<!\p{L})(?:kriegen|bekommen|kriegt|bekommt) (?:sie|wir|ihr) ([^.,!?:;\n\d]{3,70}?) (\p{Ll}{4,}(?:t|en))(?=\s*[.,!?(\n]| (?:das )?sind )/giu, "$1 soll $2 werden"],
];

/** "8 Heizkörper zum Lackieren" */
const FOR_DOING = /(?<=\p{L}{3}) zum (\p{Lu}\p{Ll}{3,}(?:en|ern|eln))(?=\s*[.,!?;\n])/gu;

export const plainWishes = (letter: string) =>
  reworded(
    CLAUSES.reduce(
      (text, [said, meant]) =>
        text.replace(said, (all, ...found: string[]) =>
          ownHands(
            all,
            meant.replace(/\$(\d)/g, (_, at) => found[Number(at) - 1] ?? ""),
          ),
        ),
      letter.replace(FOR_DOING, (said, verb: string) =>
        isVerb(norm(verb)) ? ` ${verb.toLowerCase()}` : said,
      ),
    ),
    LED,
  );
