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
  =aller, =alles, =guten, =guter, =herrn, =bereit, =teams, =vera,
  affaire, =alle, =allen, ancien, annee, appell, approch, apres midi, =auch, avez, avons, bald, bekomm, =bere,
  bescheid, bientot, bleib, =bone, bonjour, brauch, bring, =brutto, changer, =chef, cherch, choisi, =cila,
  cilat, cilet, =cili, cilin, complet, compte, danke, debut, degjo, dergo, =deri, deux, deuxieme, dielen,
  dieser, =dire, dites, djeshm, donne, drei, dritte, durch, durf, dyte, einer, einzeln, ekip, enjten,
  entreprise, envoi, envoy, erste, etai, faire, =fait, faite, familie, familj, famille, faut, fillim, financ,
  firma, =fois, frage, =frau, =fruh, =fund, ganzen, =gebt, gehen, gehor, =geht, gesamt, =gibt, gjashtemujor,
  gjej, gjithve, gjysm, gruezi, =gute, halbjahr, hallo, =hast, gross, henen, =here, =herr, hohe, important, insgesamt, instant,
  irgend, jahr, japim, jeder, jepm, katert, kerko, komm, komplett, konnte, =konto, kurz, =lass, lauf, lequel,
  lista, liste, listo, lutem, machst, macht, madame, madh, marr, marten, =matin, mbesin, medh, mengjes, merci,
  merkuren, mesatar, =mire, mochte, moin, moins, moment, monat, monsieur, muaj, mundem, mundeni, mundesh,
  nachmittag, nachschauen, nenn, nenshkru, =netto, nombre, =nur, ofene, =osht, pagume, parapam, passt, peut,
  peux, plait, =plot, pourriez, pouv, premier, premten, pritje, pyetje, quartal, quatrieme, quelqu, question,
  rechne, recu, regard, rempli, reprend, =reste, reussite, rregull, ruvo, sagen, salut, savoir, schau, schauen,
  schick, schnell, schulde, sehen, semestre, servus, shiko, shkon, shku, shkuar, shoh, shpejti, shtunen, sollte,
  sommer, sonst, =stand, status, statut, steh, stimmt, such, sukses, summe, =team, =thes, thirr, thuaj, thuash,
  =total, tourn, tous, toute, tregu, tremujor, trimestre, trois, trouv, tungjat, ubersicht, =vere, veux, vierte,
  vorletzt, vormittag, voudr, waere, waren, wechsel, weihnacht, welch, wele, wenigst, werde, wissen, wochen,
  wurde, zonja, zonjen, zonjes, zoti, zusammen, zwei, zweite`);

/** What is spoken of stands behind these. */
const BEFORE = new Set(
  stems(`
    der, die, das, den, dem, des, ein, eine, einen, einem, einer, kein, keine, keinen, unser, unsere, unserer,
    unserem, unseren, mein, meine, meinem, meinen, meiner, fur, von, vom, zum, zur, mit, ohne, bei, beim, in,
    im, am, an, auf, aus, nach, uber, wegen, pro, le, la, les, l, un, une, des, du, de, d, au, aux, mon, ma,
    mes, nos, notre, ce, cet, ces, pour, sur, en, par, sans, avec, chez, plus, a, comme, quel, quelle, viel,
    welche, welches, e, i, te, se, sa, cfare, nje, per, nga, prej, ne, me, pa`),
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
