// Whether a word may be what somebody is called, rather than the beginning of a wish.

import { QUALITIES, says } from "../../words/lexicon.ts";
import { norm, stems } from "../../words/text.ts";
import { isTown } from "./address.ts";
import { isTalk } from "./nameForms.ts";

/** But "ausserdem Fensterbänke" and "neue Türen" are works. */
export const isFirstName = (word: string) =>
  isTown(word) && !isTalk(word) && !QUALITIES.has(norm(word)) && !MORE.some((it) => says(it, word));
const MORE = ["joint", "also", "new", "old", "colour", "one", "letter", "office"] as const;

/** "Hans Peter Vogt", "Anna Maria Berg": no one's surname, even where the last word is a village too */
export const SECOND =
  /^(?:Peter|Paul|Otto|Josef|Georg|Franz|Heinz|Maria|Marie|Anna|Luise|Pierre|Claude|Luc|Louis|Jacques|Michel|Claire)$/u;

/** The usual ones: "Herr Hans Roth" is no Mr. Hans from Roth. */
const GIVEN = new Set(
  stems(`
    alexander, andrea, andreas, angela, anja, anna, barbara, beat, bernd, bernhard, bettina, birgit, brigitte, bruno, christa, christian, christina, christine,
    christoph, claudia, daniel, daniela, david, dieter, dominik, doris, elisabeth, erich, erika, esther, eva, fabian, felix, florian, frank, franz, fredi, fritz, gabi,
    georg, gerhard, hans, hansruedi, heidi, heinz, helga, helmut, herbert, horst, ingrid, irene, jan, jens, joachim, johannes, jonas, josef, julia, jurg, jurgen,
    karin, karl, katharina, katrin, klaus, kurt, lars, laura, lea, lena, lisa, lukas, manfred, manuela, marc, marco, maria, marie, marion, markus, martina,
    matthias, max, michael, monika, nicole, nina, oliver, otto, patrick, paul, peter, petra, philipp, rainer, ralf, regina, renate, reto, rolf, ruth, sabine,
    sandra, sara, sarah, silvia, simon, simone, sonja, stefan, stephan, susanne, sven, tanja, thomas, tobias, uli, urs, ursula, ute, uwe, verena, walter,
    werner, wolfgang,
    alain, anne, antoine, bernard, camille, caroline, catherine, cecile, celine, chantal, christophe, claire, claude, didier, emilie, eric, francoise, guillaume, helene,
    isabelle, jacques, jean, julie, julien, laurent, louis, luc, michel, monique, nathalie, nicolas, olivier, philippe, pierre, sebastien, sophie, stephane, sylvie,
    thierry, valerie, veronique, vincent, yves,
    agim, agron, albana, arben, ardian, arta, bajram, besa, besim, blerim, blerta, bujar, dardan, driton, drita, fatmir, fatmire, flamur, gazmend, gezim, ilir, jeton,
    kujtim, liridon, lulzim, merita, naim, nora, shpresa, teuta, valon, visar, vjosa`),
);
export const isGiven = (word: string) => GIVEN.has(norm(word));
