// Words that may stand where a noun does and that say nothing about what is asked for.

import { stems } from "./text.ts";

/** In alphabetical order, the three languages together. */
export const FILLERS = stems(`
  affaire, =alle, =allen, =aller, =alles, ancien, annee, appell, approch, apres midi, ardh, =arrive, arrivent,
  attend, =auch, avez, avons, bald, bashk, bekomm, =bere, =bereit, bescheid, betrag, bientot, bleib, =bone, bonjour,
  brauch, brenda, bring, =brutto, changer, =chef, cherch, choisi, =cila, cilat, cilet, =cili, cilin, commence,
  complet, compte, =dale, danke, datum, debut, degjo, =deri, deux, dielen, dieser, diku, =dire, dites, diteve,
  djeshm, =dolen, donne, drei, dritte, durch, durf, dyte, ecen, einer, einzeln, ekip, enjten, entreprise, erste,
  etai, faire, =fait, faite, familie, familj, famille, faudrai, faut, fillim, financ, firma, =fois, frag, =frau,
  =fruh, =fund, ganzen, =gebt, gehen, gehor, =geht, gesamt, =gibt, gjashtemujor, gjej, gjend, gjithve, gjysm, gross,
  gruezi, =gute, =guten, =guter, guthaben, halbjahr, hallo, hanen, harxhu, =hast, heisst, henen, =here, heren, =herr,
  =herrn, hohe, hyr, important, insgesamt, instant, irgend, jahr, japim, jeder, jepm, kallx, katert, kerko, komm,
  komplett, konnte, =konto, kontrollin, kthy, kurz, =lass, lauf, lautet, lequel, lista, liste, listo, lutem, machst,
  macht, madame, madh, marr, marten, =matin, mbesin, mbyll, medh, meldung, mengjes, merci, merkuren, mesatar, =mire,
  miredit, mirem, mochte, moin, moment, monat, monsieur, muaj, mundem, mundeni, mundesh, nachmittag, nachschauen,
  ndonj, nenn, nenshkru, =netto, nevoj, nombre, nummer, =nur, ofene, =osht, pagume, parapam, pasdit, =pase, paska,
  passt, perfundimtar, peut, peux, pjes, plait, =plot, pourrai, pourriez, pouv, premier, premten, pritje,
  pruf, =puna, =pune, punim, pyetje, qendr, quartal, quatrieme, quelqu, question, rechne, recu, regard, rempli,
  reprend, =reste, reussite, rregull, ruvo, sagen, salut, savoir, schau, schnell, schulde, secil, =seine, =seiner, =ihre, sehen, semestre,
  servus, shenu, shiko, shkon, shkrua, shku, shoh, shpejti, shtunen, sjell, sollte, sommer, sonst, =stand, status,
  statut, steh, stimmt, such, sukses, summe, =team, =teams, =thes, thirr, thuaj, thuash, =total, tourn, tous, toute,
  transform, tregu, tremujor, trimestre, trois, trouv, tungjat, ubersicht, =vera, =vere, veux, vierte, vertrag, vitet,
  vorletzt, vormittag, voudr, waere, waren, wechsel, weihnacht, welch, wele, wenigst, werde, wissen, wochen, wurde,
  zonja, zonjen, zonjes, zoti, zusammen, zwei`);
