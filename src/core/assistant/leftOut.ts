// What a question speaks of and its answer doesn't: all payments say nothing of "Ist die Miete bezahlt?"

import { CONCEPTS } from "./concepts.ts";
import { PERIODS } from "./period.ts";
import { isAsked, isNear } from "./spelling.ts";
import { matchesAny, norm, stems, unbound, words } from "./text.ts";
import { unitOf } from "./units.ts";
import { strength } from "./words.ts";

/** "Chiffre" and "affaires", which only count together, are understood too. */
const PHRASED = new Set(
  [CONCEPTS, PERIODS].flatMap((table) => Object.values(table).flat().join(" ").split(/[ =]+/)),
);

/** They stand where a noun may stand and change nothing. */
const FILLERS = stems(`
  affaire, wenigst, moins, familj, quartal, trimestre, semestre, halbjahr, tremujor, gjashtemujor, monat,
  wochen, jahr, muaj, annee, sommer, weihnacht, erste, zweite, dritte, vierte, vorletzt, premier, deuxieme,
  zwei, drei, deux, trois, henen, marten, merkuren, enjten, premten, shtunen, dielen, fruh, vormittag,
  nachmittag, mengjes, matin, apres midi, moment, debut, fillim, bald, bientot, shpejti, liste, ubersicht,
  gesamt, total, summe, netto, brutto, status, statut, stand, ganzen, einzeln, insgesamt, zusammen, herr, frau,
  familie, monsieur, madame, famille, zoti, zonja, firma, entreprise, chef, ruvo, bonjour, hallo, danke, merci,
  frage, question, pyetje, bescheid, kurz, schnell, dire, savoir, sagen, wissen, nachschauen, schauen, sehen,
  thuash, thes, fait, faire, faite, shku, shkuar, mire, gjithve, allen, alle, welch, cilin, cilat, cilet, osht,
  pagume, marr, bere, bone, moin, salut, servus, gruezi, tungjat, thuaj, mbesin, mundem, pritje, zonjes, fois,
  mesatar, gute, wele, nur, auch, macht, machst, wurde, werde, schick, gibt, gebt, geht, gehen, komm, lauf,
  steh, brauch, schau, such, konnte, sollte, mochte, durf, bekomm, gehor, bring, lass, nenn, rechne, waren,
  waere, schulde, stimmt, passt, choisi, donne, peux, peut, pouv, veux, voudr, faut, avons, avez, etai, trouv,
  cherch, envoi, envoy, regard, reprend, dites, reste, jepm, gjej, shiko, mundesh, dergo, kerko, degjo, pourriez, mundeni, tregu, katert, quatrieme, vere, dyte, sukses, reussite, financ, tourn, here, lista, lequel, japim, hast,
  fund, complet, komplett, plot, ancien, deri, parapam, rregull, nombre, shkon, tous, quelqu, bleib, appell,
  thirr, zonjen, listo, shoh, toute, gjysm, recu, instant, plait, lutem, hohe, rempli, djeshm, cila, nenshkru,
  approch, ofene, wechsel, changer, madh, medh, durch, cili, irgend, sonst, einer, dieser, jeder, konto, compte,
  team, ekip`);

/** What is spoken of stands behind these. */
const BEFORE = new Set(
  stems(`
  der, die, das, den, dem, des, ein, eine, einen, einem, einer, kein, keine, keinen, unser, unsere, unserer,
  unserem, unseren, mein, meine, meinem, meinen, meiner, fur, von, vom, zum, zur, mit, ohne, bei, beim, in, im,
  am, an, auf, aus, nach, uber, wegen, pro, le, la, les, l, un, une, des, du, de, d, au, aux, mon, ma, mes, nos,
  notre, ce, cet, ces, pour, sur, en, par, sans, avec, chez, plus, a, comme, quel, quelle, viel, welche, welches, e, i, te, se, sa, cfare, nje, per, nga, prej, ne, me,
  pa`),
);

/** "Über 10000 Euro", but not "2026". */
const AMOUNT = /^(?!20\d\d$|0)[\d.'’ ]{4,}$/;
/** Albanian ones stand where nouns do: "i ndërrojmë". */
const VERB = /(?:jme|jne|oj)$/;
const LEAST = 4;

/** Whether a word is one of those that questions are made of, and tells nothing more. */
export const isUsual = (word: string) =>
  PHRASED.has(word) || isAsked(word) || matchesAny([` ${word}`], FILLERS);

/** So few words are all that is spoken of. */
const FEW = 3;

/** `told` is the answer, with all names of those whom it is about. */
export function leftOut(question: string, told: string): string[] {
  const said = unbound(question).match(/\d{1,3}(?:[.'’ ]\d{3})+(?!\d)|[\p{L}\d]+/gu) ?? [];
  const answered = words(told);
  const figures = told.replace(/(?<=\d)[.'’\s](?=\d)/g, "");
  const isNoun = (word: string, i: number) =>
    said.length <= FEW || /^\p{Lu}/u.test(word) || BEFORE.has(norm(said[i - 1]));
  const isHeeded = (word: string) =>
    isUsual(word) ||
    unitOf(word) !== null ||
    answered.some((other) => strength(word, other) > 0 || (word.length > 5 && isNear(word, other)));
  const missed = said.filter((word, i) => {
    const plain = norm(word);
    if (/\d/.test(plain)) return AMOUNT.test(word) && !figures.includes(word.replace(/\D/g, ""));
    return plain.length >= LEAST && isNoun(word, i) && !VERB.test(plain) && !isHeeded(plain);
  });
  return [...new Set(missed)];
}
