// Whether a question is about money that the firm itself pays: "Haben wir die Miete bezahlt?"

import { norm, oneOf, unbound } from "../words/text.ts";
import { says } from "./patterns.ts";

/** Each with its verb behind it; other words may stand between them. */
const WE = [
  [
    "haben wir, hab ich, habe ich, wir haben, ich hab, ich habe",
    "bezahlt, gezahlt, uberwiesen, beglichen, ausgegeben, eingekauft, getankt, vertankt",
  ],
  [
    "on a, n?a t on, n?avons nous, nous avons, jai, ai je",
    "paye\\w*, regle\\w*, verse\\w*, vire, depense\\w*",
  ],
  ["kemi, kam, kena", "pagu\\w*, shpenzu\\w*, harxhu\\w*, dh[aeo]ne? per"],
  ["geben wir, gebe ich, wir geben", "aus"],
  ["on, nous", "depense, depensons"],
] as const;
/** "Haben wir Rechnungen, die nicht bezahlt sind?" and "… bezahlt bekommen?" are about customers. */
const OTHERS = oneOf("bekommen, sind, ist, wurden?, worden");
const PAYS = WE.map(
  ([we, pays]) => new RegExp(` ${oneOf(we)} (?:.* )?${oneOf(pays)}(?= |$)(?! ${OTHERS})`),
);
const SPENDS =
  / (?:ausgaben?|(?:tank|sprit|diesel|benzin|treibstoff|telefon|versicherungs)kosten|frais de (?:carburant|telephone)|depenses?|shpenzim\w*|shpenzoj\w*)(?= |$)/;

export function isPaidByUs(question: string): boolean {
  const text = ` ${norm(unbound(question))}`;
  return SPENDS.test(text) || PAYS.some((pattern) => pattern.test(text));
}

/** "Wie viele Schulden haben wir?", "Sind wir mit einer Rechnung in Verzug?", but not "Wer hat Schulden bei uns?" */
export const areOurDebts = says`
  schulden (?:haben wir|habe? ich), (?:haben wir|wir haben|habe? ich|hat die firma) (?:\p{L}+ )?schulden,
  sind wir (?:\p{L}+ )*(?:in|im) (?:zahlungs)?verzug,
  dettes (?:avons[- ]nous|a[- ]t[- ]on|ai[- ]je|on a|a l['’]entreprise),
  (?:avons[- ]nous|a[- ]t[- ]on|on a|nous avons|j['’]ai|ai[- ]je|l['’]entreprise a) (?:encore |combien )?des? dettes,
  sommes[- ]nous en retard (?:de|dans|avec|sur),
  borxhe? (?:i )?(?:kemi|kena|kam|ka firma), (?:kemi|kena|kam|ka firma) (?:ende )?borxhe?,
  (?:jemi|jena) (?:n[eë] )?von[eë]s?[eë]? me`;
