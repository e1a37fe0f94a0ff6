// The customer's own letter, however it was copied.

import { cleaned } from "../words/text.ts";

const LONGEST = 50_000;

/** Where the letter that is answered begins: a mail program's line, or the head of a copied mail. */
const ANSWERED = new RegExp(
  `\\n[ \\t]*(?:${[
    "[-_]{3,} ?(?:Urspr|Original|Message|Mesazh|Weitergel)",
    "(?:Am|Le|On|Më) [^\\n]{5,90}(?:\\n[^\\n]{0,60})?(?:schrieb|a écrit|wrote|shkroi)[^\\n]{0,90}:[ \\t]*(?:\\n|$)",
    "(?:Von|De|From|Nga) ?: [^\\n]+\\n[ \\t]*(?:Gesendet|Datum|Envoyé|Date|Sent|Dërguar|An|À|To) ?:",
  ].join("|")})`,
  "u",
);

/** When a mail was sent, and what its program adds: "Von meinem iPhone gesendet" */
const SENT = new RegExp(
  `^[ \\t]*(?:${[
    "(?:Gesendet|Envoyé|Sent|Dërguar) ?:",
    "(?:Datum|Date|Data) ?:(?=[^\\n]*\\d\\d:\\d\\d)",
    "(?:Gesendet|Envoyé|Sent|Dërguar) (?:von|mit|de|depuis|à partir|avec|from|nga|me) ",
    "Von meinem [^\\n]{2,40} gesendet[. ]*$",
  ].join("|")})[^\\n]*\\n?`,
  "gmu",
);

/** Icons of web pages that look like our own marks */
const ICONS = /[\u0086-\u0088\ue100-\ue2ff]/g;

/** What the customer wrote, however it was copied. A forwarded letter begins with its head. */
export function ownLetter(message: string): string {
  const text = cleaned(message.slice(0, LONGEST).replace(ICONS, " "));
  const at = text.search(ANSWERED);
  const own = at > 0 && text.slice(0, at).trim() ? text.slice(0, at) : text;
  return inLines(filledIn(own.replace(SENT, "").replace(ABROAD, "+")));
}

/** "Name", and below it "Anna Keller": the fields of a web page, each with its value behind or below it */
function filledIn(written: string): string {
  const letter = written.replace(BOTH_NAMES, "Name");
  if ((letter.match(LABELS)?.length ?? 0) < 2) return letter;
  return letter
    .replace(FIELD, (_, name?: string) => (name ? `${name}: ` : ""))
    .replace(/^(?:Vorname|Prénom|Emri): (.+)\n(?:(?:Nach)?name|Nom|Mbiemri): /gimu, "Name: $1 ")
    .replace(/^(?:Nom|Emri): (?=\S+ \S+$)/gmu, "Name: ")
    .replace(/^(\d{4,5})\n(?=\p{Lu}\p{Ll}+$)/gmu, "$1 ");
}
const BOTH_NAMES =
  /^(?:Vor- und Nachname|(?:Name|Nom|Emri)(?:,| und| et| dhe| ?\/) ?(?:Vorname|Prénom|Mbiemri)|Prénom et nom)(?=[ *]*[:\n])/gimu;
const NAMES = "(?:Vor|Nach)?name|Prénom|Nom|Emri|Mbiemri";
const PLACES = "Stra(?:ss|ß)e|Rue|Rruga|PLZ(?: ?/ ?Ort)?|Ort|Code postal|NPA|Ville|Qyteti";
const OTHERS =
  "E-?mail(?:-Adresse)?|Adress[ea]|Telefon(?:i|nummer)?|Téléphone(?: portable)?|Betreff|Sujet|(?:Ihre |Votre )?(?:Nachricht|Message)|Mesazhi";
const LABELS = new RegExp(`^(?:${NAMES}|${PLACES}|${OTHERS})[ *]*(?::|\\n)`, "gimu");
const FIELD = new RegExp(
  `^(?:(${NAMES})|${PLACES}|${OTHERS})[ *]*(?:\\n\\s*|(?<=^(?:${NAMES}|${PLACES})[ *]*):[ ]*)(?=\\S)`,
  "gimu",
);

/** "+ 41 79 123 45 67": no list begins there. */
const ABROAD = /\+ (?=[1-9]\d{1,2} ?\(?\d[\d ()/-]{7})/g;

const LONGEST_LINE = 1000;

/** Up to where a sentence, a part or at least a word ends */
const PIECE = new RegExp(
  `(${[
    ".{500,998}[.!?](?= \\p{Lu})",
    ".{500,998}[,;](?= \\p{L})",
    ".{500,998}[,;]",
    ".{500,998}\\p{L}(?= (?:und|et|e?dhe) )",
    // "3 Türen 2 Fenster", "12 m² Laminat 14 m² Parkett"
    ".{500,998}[²³](?= \\p{L})",
    ".{500,998}\\p{L}(?= \\d)",
    ".{500,998}\\p{L}(?= \\p{L})",
    ".{500,999}",
  ].join("|")}) `,
  "gu",
);

/** What is copied or dictated may come as one endless line, and reading one takes the longer the longer it is. */
function inLines(message: string): string {
  const text = message
    // A picture as text
    .replace(/\S{200,}/g, "…")
    .replace(/^ | $/gm, "")
    .replace(/ ?\| ?/g, ", ")
    .replace(/\n{4,}/g, "\n\n\n");
  const lines = text.split("\n");
  return lines
    .map((line) => (line.length > LONGEST_LINE ? line.replace(PIECE, "$1\n") : line))
    .join("\n");
}
