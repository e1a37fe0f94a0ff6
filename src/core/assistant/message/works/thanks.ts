// What thanks or greets asks for nothing, but "danke im Voraus für ein Angebot über 3 Fenster" does.

import { form } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import { hasFigure } from "../roles.ts";
import type { Part } from "./types.ts";

/** "Vielen Dank für die Badsanierung und die Beratung" asks for nothing. */
export function asked(parts: readonly Part[]): readonly Part[] {
  const end = parts.findIndex(({ text }) => isThanks(text));
  if (end < 0) return parts;
  // "Danke für das Angebot, bitte noch 2 Steckdosen dazu"
  const next = parts.findIndex(
    ({ text }, at) => at > end && (hasFigure(text) || PLEASED.test(text)),
  );
  return parts.filter((_, at) => at < end || (next > 0 && at >= next));
}
/** But "merci de passer", "merci de m'envoyer …" and "merci d'enlever aussi le carrelage" are wishes. */
const PLEASE =
  "\\s+d(?:e\\s+|['’]\\s?)(?:(?:nous|me|bien|vouloir|aussi|également|y|le|la|les)\\s+|[lm]['’])*(?!avoir|être|[nv]otre)\\p{L}+(?:er|ir|re)(?!\\p{L})";
const THANKS = new RegExp(
  `^\\s*(?:mit |avec (?:nos |mes )?)?${form("thanks")}(?!${PLEASE}|\\s+(?:gott|dich|euch)(?!\\p{L}))`,
  "iu",
);

/** But "merci pour votre devis : 3 fenêtres" and "danke im Voraus für ein Angebot über 3 Fenster" ask for some. */
const isThanks = (text: string) =>
  (THANKS.test(text) || MOBILE.test(text)) &&
  !AWAITED.test(text) &&
  !figuresIn(text).some(({ unit }) => unit) &&
  !/: \d{1,2} \p{L}{3}/u.test(text);

/** "Mobile folgt", but not "mobile Trennwand" */
const MOBILE = /^\s*(?:mon )?mobile[\s:]*(?:folgt|suit)?[\s.]*$/iu;

const IN_ADVANCE_OF =
  "(?:im voraus|schon (?:mal|jetzt)|d['’]avance|par avance|(?:q[ëe] )?(?:paraprakisht|p[ëe]rpara))";
const ANY_OFFER =
  "(?:ein(?:e|en)? (?:\\p{L}+ )?(?:angebot|offerte|kostenvoranschlag|preis)|une? (?:\\p{L}+ )?(?:devis|offre|prix)|nj[ëe] (?:ofert|[çc]mim)\\p{L}*)";
/** A work behind an offer that is still to come */
const AWAITED = new RegExp(
  `^[^.;\\n]*(?:${IN_ADVANCE_OF}[^.;\\n]* \\p{L}*(?:angebot|offerte|kostenvoranschlag|devis|offre|ofert\\p{L}*)|(?:für|pour|p[ëe]r) ${ANY_OFFER}) (?:für|über|zu[mr]?|pour|concernant|de|d['’]|p[ëe]r) ?(?!(?:de[mnr]|die|das) (?:\\p{L}+ )?(?:zeit|mühe)|moi|nous|uns|mich|mua|ne(?!\\p{L}))[\\p{L}\\d]`,
  "iu",
);

const PLEASED =
  /(?<!\p{L})(?:bitte|k[öo]nn(?:t?en sie|t?et? ihr|t?est du)|s['’]il (?:vous|te) pla[iî]t|svp|stp|pou[vr]\p{L}*[- ]vous|(?:ju|t[ëe]) lutem)(?!\p{L})/iu;

export const isClosing = (text: string) =>
  isThanks(text) && (words(text).length < 5 || IN_ADVANCE.test(text));
/** "Merci d'avance pour votre offre" */
const IN_ADVANCE =
  /^\s*(?:merci (?:d['’]avance|par avance|de votre)|(?:vielen |besten )?dank im voraus)(?!\p{L})/iu;
