// Which words of a text carry its content, and how well two words fit.

import { stems, words } from "./text.ts";
import { unitOf } from "./units.ts";

/** Small words of the three languages. The search in the help drops them too. */
export const STOP: ReadonlySet<string> = new Set(
  stems(`
    und, oder, mit, ohne, fur, furs, fuer, von, vom, zum, zur, der, die, das, den, dem, des, ein, eine, einen, einem,
    im, in, am, an, auf, aus, bei, bis, ca, circa, etwa, ungefahr, bitte, wir, ich, sie, uns, mir, mochten,
    moechten, brauchen, brauche, benotigen, hatte, hatten, gerne, gern, offerte, angebot, neu, neue, neuen, alte,
    alten, komplett, ganze, ganzen,
    dhe, ose, per, nga, te, ne, me, pa, nje, i, e, se, qe, do, duhet, dua, duam, rreth, afro, oferte, ofert, kemi,
    kam, tek, tke, kan, kane, jane, eshte, asht, ashte, ishte, mund, muj, mujm, edhe, apo, por, mirpo, qysh, tash,
    neve, ate, kete, kjo, disa, shume, pak, dojna, dona, kena, jemi, ketu, aty, atje, pastaj, gjithashtu,
    was, wie, wer, wieviel, viel, viele, ist, sind, hat, haben, pro, unser, unsere, unseren, unserer, unserem, mein, meine, nicht,
    nehmen, kann, kannst, konnen, muss, cfare, cka, qka, kush, jone, tone, tona, mua,
    combien, est, sont, nos, notre, mon, mes, par, que, qui, quel, quels, quelle, quelles, comment,
    cest, quoi, et, ou, avec, sans, pour, de, du, la, le, les, un, une, au, aux, dans, sur, environ, merci, svp, nous, je,
    vous, besoin, devis, offre, neuf, nouveau, nouvelle`),
);

/** The words that say what a text is about: no small words, figures or units. */
export const content = (text: unknown) =>
  words(text).filter(
    (word) => word.length > 2 && !STOP.has(word) && !/^\d/.test(word) && !unitOf(word),
  );

/** How well two normalised words fit, from 0 to 1: "wand" stands in "innenwand". */
export function strength(a: string, b: string): number {
  if (a === b) return 1;
  const [short, long] = a.length < b.length ? [a, b] : [b, a];
  // One letter is no part of a word: "gestrichen" has no "Estrich".
  if (short.length < 4 || !long.includes(short) || long.indexOf(short) === 1) return 0;
  return long.startsWith(short) ? 0.9 : 0.6;
}

export const hit = (a: string, b: string) => strength(a, b) > 0;
