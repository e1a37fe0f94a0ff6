// The customer's own letter, however it was copied.

import { cleaned } from "../words/text.ts";
import { hasFigure, scoreOf, THING } from "./roles.ts";

const LONGEST = 50_000;

const FROM = "(?:Von|De|From|Nga)";
const SUBJECT = "(?:Betreff|Objet|Sujet|Subject|Subjekti|Tema)";
const BESIDES = "(?:Gesendet|Datum|Envoyé|Date|Sent|Dërguar|Data|An|À|To|Për|Cc|Kopie|Copie)";
const LINE = `(?:${FROM}|${SUBJECT}|${BESIDES}) ?:[^\\n]*(?:\\n|$)`;
/** The lines above a copied mail, in any order */
const HEAD = `(?=(?:${LINE})*${FROM} ?:)(?:${LINE}){2,}`;
/** "---------- Forwarded message ---------" */
const CUT = "[-_]{3,}[^\\n]{0,25}(?:[Nn]achricht|[Mm]essage|Mesazh)[^\\n]*(?:\\n\\s*|$)";
const BEGINNING = new RegExp(`^(?:${CUT}(?:${HEAD})?|${HEAD})`, "gmu");
const TOLD = new RegExp(`^(?:${FROM}|${SUBJECT}) ?:.*$`, "gmu");

/** "Am 12.03.2026 um 10:11 schrieb Anna Keller <anna@example.com>:" */
const WROTE =
  /^(?:Am|Le|On|Më) [^\n]{5,90}(?:\n[^>\n]{0,60})?(?:schrieb|a écrit|wrote|shkroi)[^\n]{0,90}:[ \t]*(?:\n\s*|$)(?=(>?))/gmu;
const WRITER = /(?:\p{Lu}[\p{L}.'-]+ )+<[^\s<>]+>/u;

/** All letters of a mail, the latest first. What it quotes stands behind ">" or below a head. */
function lettersIn(mail: string, depth = 0): string[] {
  const said = mail.replace(/^ +/gm, "").replace(WROTE, (line, quoted: string) => {
    const writer = WRITER.exec(line)?.[0];
    return ["--- Message", writer && `From: ${writer}`, ""]
      .filter((part) => part !== undefined)
      .join(`\n${quoted}`)
      .replace(/^/, quoted);
  });
  const own = apart(said.replace(/^>.*$/gm, ""));
  const quoted = said.match(/^>.*$/gm)?.map((line) => line.slice(1)) ?? [];
  const isMore = quoted.length > 0 && depth < DEEPEST;
  const older = isMore ? lettersIn(quoted.join("\n"), depth + 1) : [];
  return [...own, ...older].filter((letter) => letter.replace(BEGINNING, "").trim());
}
const DEEPEST = 9;

function apart(mail: string): string[] {
  const heads = [...mail.matchAll(BEGINNING)].map(({ index }) => index);
  return [0, ...heads].map((from, at) => mail.slice(from, heads[at]));
}

const withoutHead = (letter: string) =>
  letter.replace(BEGINNING, (head) => (head.match(TOLD) ?? []).map((line) => `${line}\n`).join(""));

/** "Siehe unten" asks for nothing, whoever signed it. */
const asksForWork = (letter: string) =>
  inLines(withoutHead(letter))
    .replace(WRITTEN_BY, "")
    .replace(SIGNATURE, "")
    .split(/[.!?]\s|\n/)
    .some((sentence) => hasFigure(sentence) || scoreOf(sentence) >= THING);
const WRITTEN_BY = new RegExp(`^${FROM} ?:.*$`, "mu");
const SIGNATURE =
  /[\n.!?,] ?(?:\p{L}+ ){0,3}(?:gr[üu]e?(?:ss|ß)(?! gott)|[lv]g|mfg|cordialement|salutations|respekt).*$/isu;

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

/** What the customer wrote, however it was copied. Where nothing above a quoted letter asks for works, it is that one. */
export function ownLetter(message: string): string {
  const text = cleaned(message.slice(0, LONGEST).replace(ICONS, " "));
  const letters = lettersIn(text);
  const own = (letters.length > 1 ? letters.find(asksForWork) : undefined) ?? letters[0] ?? "";
  return inLines(filledIn(withoutHead(own).replace(SENT, "").replace(ABROAD, "+")));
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
