// Words that may stand where a noun does and that say nothing about what is asked for.

import { stems } from "./text.ts";

/** In alphabetical order, the three languages together. */
export const FILLERS = stems(`
  =aber, affaire, =alle, =allen, =aller, =alles, =alter, alteste, ancien, annee, appell, approch, apres midi, ardh,
  =arrive, arrivent, attend, =auch, =autres, avez, avons, bald, bashk, =beim, bekomm, =bere, =bereit, bescheid,
  betrag, =bien, bientot, bleib, =bone, bonjour, brauch, brenda, bring, =brutto, chacun, changer, =chef, cherch,
  =chez, choisi, =cila, cilat, cilet, =cili, cilin, commence, complet, compte, conduit, =coup, =dale, danke, datum,
  debut, degjo, =denn, depass, =depuis, =deri, derniers, dessus, deux, devenu, dielen, dieser, diku, =dire, diten,
  dites, diteve, djeshm, =doch, =dolen, donne, =dran, drei, dritte, durch, durf, dyte, ecen, =eigentlich, einer,
  eingetragen, =einmal, einzeln, ekip, =elle, =elles, enjten, entreprise, erste, =esht, etai, =exactement, =exakt,
  faire, =fait, faite, =faits, familie, familj, famille, fangt, faudrai, faut, fillim, finale, financ, firma, =fois,
  frag, =frau, =fruh, =fund, ganzen, gebracht, =gebt, =gegen, gehen, gehor, =geht, gekriegt, =genau, gesamt,
  geschickt, =gibt, =gilt, =gingen, gjashtemujor, gjej, gjend, gjithve, gjysm, =grad, gross, gruezi, gultig, =gute,
  =guten, =guter, guthaben, halbjahr, hallo, =hamma, hanen, harxhu, =hast, heisst, henen, =here, heren, =herr, =herrn,
  heures, hingen, hohe, hyr, =ihre, =immer, important, insgesamt, instant, irgend, =isch, jahr, japim, jeder, jemand,
  jepm, jusqu, kallx, katert, kerko, komm, komplett, konnte, =konto, kontrollin, kthy, kurz, =lass, lauf, lautet,
  lequel, =leurs, lista, liste, listo, lutem, machst, macht, madame, madh, =mais, malgre, marr, marten, =matin,
  mbesin, mbyll, medh, meldung, mengjes, merci, merkur, merkuren, mesatar, =mich, =midi, mije, mille, =mire, miredit,
  mirem, mochte, moin, moment, monat, monsieur, muaj, mundem, mundeni, mundesh, =nach, nachfrag, nachher, nachmittag,
  nachschauen, nachtrag, ndonj, nenn, nenshkru, =netto, =neuer, nevoj, nget, nombre, nummer, =nur, ofene, =osht,
  pagume, parapam, =parti, =parties, =partis, pasdit, =pase, paska, =passer, passt, perfundimtar, =petit, peut, peux,
  pjes, plait, =plot, =por, pourrai, pourriez, pouv, premier, premten, pritje, pruf, =puna, =pune, punim, pyetje,
  qendr, quartal, quatrieme, quelqu, question, =raus, rechne, recu, regard, rempli, rendin, =rendre, rentiert,
  repasse, reprend, =reste, reussite, rregull, ruvo, =sag, sagen, salut, savoir, schaffen, schau, schnell, schulde,
  secil, sehen, =seine, =seiner, semaines, semestre, servus, shenu, shiko, shkon, shkrua, shku, shoh, shpejti,
  shtunen, =siehts, =signe, =signes, sjell, sollte, sommer, sonst, spater, =stand, =start, starten, status, statut,
  stecken, steckt, steh, stimmt, such, sukses, summe, tausend, =team, =teams, tejkal, =thes, thirr, thuaj, thuash,
  =total, tourn, tous, toute, transform, tregu, tremujor, trimestre, trois, trouv, tungjat, =uber, ubersicht,
  =ungefahr, =unter, valable, =vaut, =vera, =vere, vermutlich, =vers, vertrag, veux, vierte, vitet, =vlen,
  vollstandig, =vone, vorletzt, vormittag, voudr, waere, waren, wechsel, =wegen, weihnacht, welch, wele, wenigst,
  werde, wissen, wochen, wurde, zonja, zonjen, zonjes, zoti, zuerst, zusammen, zwei, zwischen`);
