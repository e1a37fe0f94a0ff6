// Where a sentence ends, also where people forget the full stop.

import { form } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import { stems } from "../../words/text.ts";
import { SAME } from "./again.ts";

/** Their full stop ends no sentence. */
export const SHORT = stems(`
  z, B, Jg, Bj, ca, inkl, Inkl, exkl, bzw, evtl, ev, ggf, vgl, abzügl, abzugl, Adr, adr, max, Max, min, Min, resp, usw, etc, lfd, div, zzgl, St, Ste, Nr, Str,
  str, Hr, Fam, znj, Znj, Dr, M, Tel, Pos, env, No, rr, i, A, u, a, d, d\\. ?h`).join("|");
/** "Fr. 20", but not "20 Fr." */
const FRANCS = "(?<!\\d\\s?)[Ss]?[Ff]r";

/**
 * The inner lookbehind lets a short form count only as a word of its own: "max. 20 m²" goes on,
 * but "Bad. Dann" ends although "d" is in the list. For francs the place of the number decides:
 * "Fr. 20" goes on, "20 Fr. Dann" ends. Whitespace must follow, so "3.5" stays whole.
 */
const END = `(?<!(?<![\\p{L}\\d])(?:${SHORT}|${FRANCS}))[.!?]+\\s+`;

/**
 * Both cases are spelled out because the pattern that takes this in has no i flag. "Dank" counts
 * only behind "vielen", "besten" or "herzlichen", so that "dank" within a sentence cuts nothing.
 */
const CLOSING =
  "(?:[Gg]r(?:uss|uß|üsse|üße)|[LlVv][Gg]|[Mm]f[Gg]|[Mm]erci(?: au revoir)?|(?:[Vv]ielen|[Bb]esten|[Hh]erzlichen) [Dd]ank|[Dd]anke|[Ff]lm|[Ff]aleminderit|[Mm]e t[ëe] mira)";

/** "Liebe" before "Grüße" */
const DEAR = "(?:[Ll]ieb|[Vv]iel|[Bb]est|[Ss]chön|[Hh]erzlich|[Ff]reundlich)e[nr]?";

/** A sentence ends at one of these signs: looked for first, as most of the ways below look far around. */
const SIGN = "(?=[\\s.,;!?•·*–-])";

/**
 * What matches is the gap between two sentences and is lost when a text is split by it, so words
 * and signs to be kept stand in lookarounds: "Malen: Küche" keeps its colon on the left. Each way
 * must begin with a sign from SIGN, or it can never match. With the m flag, ^ and $ hold for every
 * line, so a greeting is also found at the end of a line within the text. A dash counts only at
 * the start or after whitespace, which leaves "Wand- und Bodenfliesen" whole. The g flag makes
 * test() and exec() remember where they stopped, from one text to the next.
 */
export const SENTENCES = new RegExp(
  `${SIGN}(?:${[
    "\\n",
    ";",
    "[•·]",
    "(?<=^|\\s)[-–*]\\s+",
    `${END}(?=\\p{Lu})`,
    "[.!?]+\\s*$",
    // But "12 Fr. pro m²" and "8 Std. à 58 €" are one price, and "Fenster 5 Stk. putzen" one work.
    `(?<=\\p{L}{2}|\\p{Lu}{2}\\d{1,4}|\\dh|€|m[²³23]|(?:\\p{L}{2}|m[²³23]?|\\d ?\\p{L}?)\\))${END}(?!(?:pro|je|par|per|(?<=Std\\. )(?:à|zu))\\s|(?<=Stk\\. )\\p{Ll})(?=\\p{L}|\\d)`,
    // "La maison date de 1960. 4 portes"
    "(?<=(?<![\\d.,])(?:19|20)\\d\\d)[.!?]\\s+(?=\\p{L}{2}|\\d)",
    // "Dachrinne 14 m. neue Haustür", but "Zaun 14 m. lang"
    `(?<=\\d ?m)[.!?]\\s+(?=\\p{L}{2}|\\d|a \\p{L})(?!lang|long|${form("dimension")})`,
    // "Zaun 20 m, Preis je Meter 85 €"
    `,\\s+(?=(?:[Pp]reis|[Pp]rix|[ÇçCc]mimi)\\s+(?:je|pro|par|per|au|le)\\s)`,
    // "Das sind zwölf Meter die alten Ziegel müssen runter", as people speak
    `(?<=(?:das (?:sind|w[äa]ren)|[çc]a fait|jan[ëe]?)(?: [\\p{L}\\d.,]+){1,4} ?(?:m[²2]?|qm|meter|quadratmeter|m[èe]tres(?: carr[ée]s)?|metra(?: katror)?|st[üu]ck))\\s+(?=(?:die|der|das|les?|la|il faut|ich|wir) \\p{L}|\\p{L}{4,}[aeië]t (?:(?:e|t[ëe]) \\p{L}+ )?(?:me|duhe[tn]) )`,
    // "Die Dusche soll bodengleich werden Fliesen kaufen wir selber"
    "(?<=(?:werden|lassen|machen|raus|weg))\\s+(?=(?:(?:die|den|das) )?\\p{L}{3,} \\p{Ll}+en (?:wir|ich) s[eä]lb(?:st|er)(?!\\p{L}))",
    // "Wir wollen den Keller trockenlegen lassen da ist eine Wand feucht"
    "(?<=\\p{Ll}{3,}en lassen)\\s+(?=(?:da|und dann|dann|der|die|das|es) \\p{L}+ )",
    // "Dachrinne neu machen Gruss Horst"
    `(?<!(?<!\\p{L})${DEAR})\\s+(?=(?:${DEAR} )?${CLOSING}(?:\\s+\\p{L}+){0,2}(?:, \\p{L}+)?\\s*$)`,
    // "Noch eine neue Dusche ja meldet euch mal danke"
    `\\s+(?=(?:ja |voilà )?(?:[Mm]eld(?:e[tn]?)?|[Rr]uf(?:t|en)?|[Mm]erci de (?:me|nous)|[Jj]u lutem me|[Rr]appelez|[Mm]'?thirr\\p{L}*)[\\s-]\\p{L}+(?:\\s+\\p{L}+){0,5}\\s*$)`,
    "\\s+(?=[Mm]erci de (?:(?:me|nous) (?:r[ae]?ppel|(?:re)?contact|r[ée]pond)|votre (?:r[ée]ponse|retour)))",
    "\\s+(?=(?:(?:voilà|voici) )?(?:mon num[ée]ro|meine? (?:nummer|handy)|numri im)(?!\\p{L}))",
    // "Emporter les déchets verts je suis à Annecy"
    "(?<=\\p{L}{3})\\s+(?=(?:je suis|on est|nous sommes|j['’]habite|on habite|ich wohne|wir wohnen|banoj|banojm[ëe]) (?:à|au|in|n[ëe]) )",
    // "Peindre les murs du salon, idem pour la chambre"
    `,\\s+(?=${SAME})`,
    // "Wandfliesen: 24 m²" is one work.
    `(?<=:)\\s+(?!${COUNT}|${form("about")} \\d)`,
    // "Wir brauchen: 3 Türen", but "Türen: 3 Stück"
    "(?<=(?<!\\p{L})\\p{Ll}+(?:en|t):)\\s+(?=\\S+ (?!Stück|Stunden|Meter)\\p{Lu}\\p{Ll}{3})",
  ].join("|")})`,
  "gmu",
);
