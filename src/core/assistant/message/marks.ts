// Marks in a letter that its readers heed: where lists begin, and numbers that are names.

import { form } from "../words/lexicon.ts";
import { COUNT } from "../words/quantities.ts";

/** Begins a line of a list: what stands there is wanted, also without a verb. */
export const BULLET = "\u0086";

/** Ends a line that only introduces the next ones. */
export const INTRO = "\u0087";

/** Begins a line that is the name of a service, tied. */
export const CALLED = "\u0088";

export const MARKS = /[\u0086-\u0088]/g;

/** "Zimmer 2: 14 m²", "chambres 1 et 2 (26 m²)": a number that is a name */
const NUMBERED = new RegExp(
  `(?<=(?<![\\p{L}\\d]|${COUNT}\\d? )(?:${form("numbered")}|bad|salles? de bains?|banjo))( (?:n[°ºo]\\.? ?|Nr\\.? ?)?\\d{1,2}(?:(?: ${form("and")} | ?[+&/] ?)\\d{1,2})?)(?=\\s*:|\\s*\\((?!je|[àa] |chac)|,?\\s+\\d+(?:[.,]\\d+)? ?(?!\\/)[\\p{L}x])`,
  "giu",
);

const ROOM = "(?:[Zz]immer|[Rr]aum|[Bb]üro|[Ww]ohnung|[Hh]alle)";

const FRENCH_ROOM = "(?:chambre|bureau|salle|pièce|appartement|logement|local)";

const NUMBERS = `\\d{1,3}(?: ${form("and")} \\d{1,3})?`;

const ENDS = "\\s*(?:[.,;!?)](?!\\d)|\\n|$)";

/** "Waschbecken in Zimmer 12 versetzen", "changer la prise dans le bureau 3", but not "Steckdosen im Büro 3, im Flur 2" */
const IN_NUMBERED = new RegExp(
  [
    `(?<=(?<!\\p{L})(?:[Ii]n|(?:[Dd]as|[Dd]en|[Ee]ine?n?) [\\p{L}-]+ im) \\p{L}*${ROOM}) ${NUMBERS}(?=${ENDS}| (?:\\p{Ll}{3,}(?:en|ern|eln)|das|die|den|eine?n?|bitte|zwei|drei|vier|\\d+)(?!\\p{L}))`,
    `(?<=(?:^|[.,;:!?\\n]|[Bb]itte|[Dd]as) ?${ROOM}) ${NUMBERS}(?= \\p{Ll}{4,}(?:en|ern|eln)(?!\\p{L}))`,
    `(?<=(?:(?<!\\p{L})(?:[Ll]a|[Ll]e|[Uu]ne?|du) |[Ll]['’])[\\p{L}-]+ (?:dans|de) (?:la |le |l['’])${FRENCH_ROOM}) ${NUMBERS}(?=${ENDS})`,
    `(?<=\\p{L}(?:er|ir|re) (?:la |le |l['’])${FRENCH_ROOM}) ${NUMBERS}(?=${ENDS})`,
    `(?<=\\p{L}{3}(?:in|[ëe]n) (?:n[ëe]|e) (?:dhom|zyr|banes)[ëe]n?) ${NUMBERS}(?=${ENDS})`,
  ].join("|"),
  "gu",
);

/** "In Zimmer 12 klemmt die Tür", "dans la chambre 12 une vitre est cassée", but not "im Büro 3 neue Steckdosen" */
const ROOM_NUMBER = new RegExp(
  `(?<=(?<!\\p{L})(?:i[nm]|vom|aus|vor|dans|à|de|du|n[eë]|nga|te) (?:(?:der|dem|la|le) |l['’])?(?:${form("numbered")}|dhom[eë]n|zyr[eë]n|banes[eë]n|katin))( (?:n[°ºo]\\.? ?|Nr\\.? ?)?\\d{1,3})(?=,?\\s+(?:(?:(?:ist|sind|hat|haben|m[uü]ss\\p{L}*|soll\\p{L}*|\\p{L}{3,}t) )?(?:der|die|das|den|eine?n?|une?|les?|la|nj[eë]) |l['’]|il (?:y a|faut|manque) |(?:\\p{L}{3,}[ai] )?(?:est|ist|sind|[ëe]sht[ëe]|osht|po|nuk) |\\p{L}{4,}t(?: nicht)?\\s*(?:[.,!?]|$)))`,
  "giu",
);

/** "Zimmer 12 Lampe ersetzen", "Wohnung 12 Türe streichen": twelve would be "Lampen". */
const BEFORE_ONE = new RegExp(
  ` (?<=${form("numbered")} )(?:[2-9]|[1-9]\\d)(?= \\p{L}*(?:${form("single")}|t[üu]re(?!\\p{L})))`,
  "giu",
);

/** "Für die Wohnanlage Am Mühlbach 2-8 bräuchten wir jemanden" */
const HOUSE_NUMBER =
  /(?<=(?<!\p{L})(?:Am|Im|An der|In der|Auf der|Auf dem|Zum|Zur) \p{Lu}\p{L}+)( \d+ ?[a-f]?(?: ?[-–/+] ?\d+ ?[a-f]?)?)(?=\s+(?:br[äa]uch|such|m[öo]cht|h[äa]tt|ben[öo]tig|woll|soll|m[uü]ss|steh|ist|sind|wird|werden)\p{Ll}* )/gu;

/** "Die Steckdose im 2. Zimmer", "der Wasserhahn am 2. Waschplatz", but not "bis zum 2. Danke" */
const ORDINAL =
  /(?<=(?<!\p{L})(?:[Ii]m|[Ii]ns|[Bb]eim|[Dd]as|[Dd]em|[Ii]n der|[Ii]n den|[Ii]n die) )(\d{1,2}\. )(?=\p{Lu}\p{Ll})|(?<=(?<!\p{L}|(?:bis|ab|seit|spätestens|[Tt]ermin) )(?:[Aa]m|[Vv]om|[Zz]um|[Dd]e[rn]|[Dd]ie) )([1-9]\. )(?=(?!(?:Bitte|Danke|Gru|Grü|Viele|Beste|Freundliche|Mit|Und|Wir|Ich|Sie|Es|Das|Die|Der|Ist|Au(?:ss|ß)erdem|Dann|Dazu|Noch)(?!\p{L}))\p{Lu}\p{Ll})/gu;

/** "Salle à manger": nothing is to be done there. Its end stays that of a word. */
const FOR_DINING =
  /(?<=(?<!\p{L})(?:salles?|coins?|espaces?|chambres?)) [àa] (?:mang|couch)(?=er(?!\p{L}))/giu;

/** Nobody reads such a number as a quantity, or such a room as a wish. `withNumbers` writes it again. */
export const withoutNumbers = (text: string) =>
  [ORDINAL, NUMBERED, IN_NUMBERED, ROOM_NUMBER, BEFORE_ONE, HOUSE_NUMBER, FOR_DINING].reduce(
    (letter, hidden) => letter.replace(hidden, hide),
    text,
  );

/** "Liefern und verteilen" as one word, where nothing may part it, "Kleber 25 kg" too. `withNumbers` writes it again. */
export const tied = (said: string) => said.replace(/ (?:\d.*)?/g, hide);

/** The same with all signs and numbers of a text */
export const inOneWord = (said: string) => said.replace(/[ -@²³]/g, hide);

export const withNumbers = (text: string) =>
  text.replace(new RegExp(NUMBER, "g"), (number) =>
    [...number].map((sign) => String.fromCharCode(sign.charCodeAt(0) - HIDDEN)).join(""),
  );

const HIDDEN = 0xe100;

const hide = (said: string) =>
  [...said].map((sign) => String.fromCharCode(HIDDEN + sign.charCodeAt(0))).join("");

export const NUMBER = "[\ue100-\ue2ff]+";
