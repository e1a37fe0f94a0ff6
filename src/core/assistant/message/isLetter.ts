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
  const text = ownLetter(typed);
  const isLong = words(text).length > MANY_WORDS;
  const figures = figuresIn(text).filter(({ kind, unit }) => kind !== "lump" && unit !== "Std");
  const lines = typed.split("\n").filter((line) => line.trim());
  const signs =
    Number(says("fault", text)) +
    Number(says("greeting", text) || says("thanks", text)) +
    Number(ASKS_THEM.test(text) || WISHES.test(text)) -
    (ASKS_US.test(text) ? 2 : 0) +
    (lines.length > MANY_LINES ? 2 : 0) +
    Number(isLong);
  // Most questions are none whatever works and senders they might name, and reading these takes time.
  const most = MOST_WORKS + (isLong ? MOST_FIGURES : Math.min(figures.length, MOST_FIGURES));
  if (signs + most + (/[@\d]/.test(typed) ? OF_SENDER : 0) < ENOUGH) return false;

  const { items, contact } = extract(typed);
  // "Wohnung 7" may be a work, or a site of the firm.
  if (items.length < 2 && !items[0]?.lib && !(items[0] && isLong)) return false;
  // "krejt bashkë pesë": numbers in words are no figures, but a work has them.
  const counted = isLong ? items.filter(({ noQty }) => !noQty) : [];
  const { street, zip, email, phone } = contact;
  const named =
    Math.min(items.length, MOST_WORKS) +
    Math.min(Math.max(figures.length, counted.length), MOST_FIGURES) +
    (street || zip || email || phone ? OF_SENDER : 0);
  return signs + named >= ENOUGH;
}
const MOST_WORKS = 3;
const MOST_FIGURES = 2;
const OF_SENDER = 2;
