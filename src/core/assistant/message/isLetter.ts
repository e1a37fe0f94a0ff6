// Whether a text is what a customer wrote: it is pasted where questions are asked, too.

import { says } from "../words/lexicon.ts";
import { figuresIn } from "../words/quantities.ts";
import { oneOf, words } from "../words/text.ts";
import { ownLetter } from "./letter.ts";
import { extract } from "./message.ts";

/** Whoever writes to a firm asks it for something, but "Können Sie mir sagen, …" is said to the assistant. */
const ASKS_THEM = new RegExp(
  `(?<!\\p{L})${oneOf(`
    (?:k[öo]nn?t?en|h[äa]tten|machen|nehmen) sie, sie (?:k[öo]nnen|machen), (?:k[öo]nn?te?t|h[äa]ttet|macht|nehmt) ihr, bei (?:euch|ihnen),
    (?:pou[rv]\\p{L}*|fa[iî]tes|prenez|seriez|avez)[- ]vous, vous (?:pou\\p{L}*|faites|prenez|seriez|[eê]tes), tu (?:peu[xt]|pou\\p{L}*),
    a (?:muni|mun[dj]?esh|mujsh|mundeni|keni|ki|kish\\p{L}*|b[eëo]ni), m[aeë] duhet, na duhet`)}(?!\\p{L})(?! (?:mir|uns|me|nous|m[aeë]|na) (?:bitte )?(?:sagen|dire|treg\\p{L}*))`,
  "iu",
);

/** "Was verlangen wir für Wände streichen?", "Ich brauche zwei Mann zum Streichen, wer ist frei?" */
const ASKS_US = new RegExp(
  `(?<!\\p{L})${oneOf(`
    (?:verlangen|nehmen|berechnen|verrechnen|kriegen|bekommen) wir, wir (?:[^.?!\\n]* )?(?:verlangen|berechnen|verrechnen), (?:on|nous) (?:prend|pren|demand|factur)\\p{L}*, (?:prend|demande|facture)(?:-t)?-on,
    marrim, faturojm\\p{L}*, we[rnm], welche[rsnm]?, wie (?:viele?|lange), (?:such|zeig|find)e? (?:mir|uns), (?:chez|à|avec) qui, quel(?:le)?s?, combien de,
    kush, kujt, cil(?:i|a|[ëe]t|at|in|[ëe]n|it|[ëe]s|[ëe]ve|ave)`)}(?!\\p{L})`,
  "iu",
);

/** "Bitte die Wände streichen", "il faudrait …", but "Ich brauche eine Liste" is no work. */
const WISHES = new RegExp(
  `(?<!\\p{L})${oneOf(`
    bitte, (?:wir|ich) (?:m[öo]chten?|br[aä]uch\\p{L}*|suchen?), br[aä]uch\\p{L}*, suchen?, m[üu]ss?te\\p{L}*, soll(?:en|te\\p{L}*)?, h[äa]tten? gern\\p{L}*,
    il fau\\p{L}*, faut, (?:j['’]|je |on |nous )(?:aimer|voudr)\\p{L}*, besoin, svp, stp, duhe[nt], doj?na, dua`)}(?!\\p{L})`,
  "iu",
);

const MANY_WORDS = 25;
const MANY_LINES = 3;
/** So much speaks for a letter that no question comes near. */
const ENOUGH = 4;

export function isLetter(typed: string): boolean {
  const { items, contact } = extract(typed);
  const text = ownLetter(typed);
  const isLong = words(text).length > MANY_WORDS;
  // "Wohnung 7" may be a work, or a site of the firm.
  if (items.length < 2 && !items[0]?.lib && !(items[0] && isLong)) return false;
  const figures = figuresIn(text).filter(({ kind, unit }) => kind !== "lump" && unit !== "Std");
  // "krejt bashkë pesë": numbers in words are no figures, but a work has them.
  const counted = items.filter(({ noQty }) => !noQty);
  const lines = typed.split("\n").filter((line) => line.trim());
  const { street, zip, email, phone } = contact;
  const signs = [
    Math.min(items.length, 3),
    Math.min(Math.max(figures.length, isLong ? counted.length : 0), 2),
    says("fault", text) ? 1 : 0,
    says("greeting", text) || says("thanks", text) ? 1 : 0,
    ASKS_THEM.test(text) || WISHES.test(text) ? 1 : 0,
    ASKS_US.test(text) ? -2 : 0,
    street || zip || email || phone ? 2 : 0,
    lines.length > MANY_LINES ? 2 : 0,
    isLong ? 1 : 0,
  ];
  return signs.reduce((sum, sign) => sum + sign) >= ENOUGH;
}
