// What people say around a work.

import { stems } from "./text.ts";

/** Says nothing of a work: "das sind zusammen etwa", "müssen gemacht werden". */
export const FILLING = new Set(
  stems(`
    das, sind, ist, es, sie, so, waren, gesamt, insgesamt, total, rundum, ringsum, rundherum, flache, gesamtflache, menge, lang, lange, lange,
    grosse, mass, masse, abmessung, gross, hohe, hoch, breit, rund, jeweils, geht, bekommen, kommt,
    jan, jane, dikun, diku, eshte, asht, gjithsej, gjate, gjatesi, siperfaqe, sasia, ka, kam, kemi, krejt,
    zusammen, ensemble, gekauft, kaufen, haben, habe, wir, ich, nous, avons, jai, chacun, chacune,
    beheizte, beheizt, seite, seiten, davon, neues, neuer, neuem, ware, schon, machen, nehmen, mussen, muss, neu, gemacht, werden, erneuert, ersetzt, elle, il, fait, ca, cest, soit, surface,
    superficie, quantite, long, longueur, haut, de, en, merci, bitte, svp,
    blere, due, muess, oppe, beide, beides, pune, arbeit, travail, sollen, soll, sollten, komplett, ganz, ganze, alles, entierement, complet, tout, auch, noch, aussi, lassen, faut, faudrait, nouveaux, nouvelles, reja, rinj, dojna, duhen, firma, entreprise, bleibt, bleiben, reste`),
);
/**
 * A small subset of FILLING: all six words are listed there too, so a word found here says nothing
 * of the work by itself, yet can still be told apart from the rest of the filling. They are verb
 * forms in German (sind, waren), Albanian (jan, jane) and French (fait, soit); the singular "ist"
 * and "eshte" are in FILLING alone. A word added here needs adding there as well, or the subset no
 * longer holds. The entries are what stems() returns, so look up a stemmed word, not the raw one:
 * a raw form that stemming changes would not match.
 */
export const TELLS = new Set(stems("sind, waren, jan, jane, fait, soit"));

/** Around the work stands what people say: "könntet ihr nächste Woche bitte …". */
export const SAID = new Set(
  stems(`
    januar, februar, marz, april, mai, juni, juli, august, september, oktober, november, dezember, montag, dienstag,
    mittwoch, donnerstag, freitag, samstag, wochenende, ostern, weihnachten, sommer, herbst, fruhling,
    fachgerecht, ordentlich, sauber, schnell, bald, dringend, professionell, gleich, direkt, bei, beim, also, ja, mal, hallo, hello, hi, hoi, moin, guten, tag, morgen, abend, gruezi, herr, frau, damen, herren, wir, ich, sie, ihr,
    ihnen, uns, mir, mich, dir, euch, man, konnten, konntet, konnt, konnen, kann, kannst, mochte, mochten, wollte,
    wollten, will, wollen, wurde, wurden, ware, hatte, hatten, brauche, brauchen, brauchte, brauchten, benotige,
    benotigen, suche, suchen, bitte, gerne, gern, fragen, ob, dass, sollte, sollten, sollen, soll, musste, mussten,
    muss, mussen, noch, es, geht, wollen, vorher, nachher, auch, dann, danach, zusatzlich, ausserdem, offerte, angebot, offerieren, jemanden, woche, und,
    chonntisch, chonnsch, chasch, chond, planen, bestellen, senden, schicken, uber, erledigen, machen, angebod, brauch, nen, erbitte, preis,
    bonjour, bonsoir, salut, madame, monsieur, nous, je, jai, vous, on, il, pourriez, pouvez, peux, pouvons, voudrais,
    voudrions, aimerais, aimerions, aimerait, souhaitons, souhaite, souhaiterais, cherche, quelqu, faudrait, faut, besoin, svp,
    devis, prix, envoyer, parvenir, recevoir, savoir, combien, couterait, avons, aussi, puis,
    tu, peu, faire, pri, ai, y, a, c, est, voulons, veux,
    pershendetje, tung, mirdita, miredita, hej, vlla, kam, kemi, kena, na, me, mu, muj, mujm, mujsh, mundeni, duhet,
    duhen, dua, duam, dojna, nevoj, nevoje, oferte, thirr, ardh, edhe, dhe, po`),
);
