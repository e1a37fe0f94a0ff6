// Months and periods as people name them.

import { stems } from "../../words/text.ts";

/** Those that are words, too, are written in full first, see `words/months.ts`. */
export const MONTHS = [
  "janar, januar, =jan, janv, =janner, =jaenner",
  "shkurt, =shk, februar, =feb, =fev, fevr",
  "mars, marz, maerz, =mrz",
  "prill, =pri, april, =apr, =avr, avril",
  "=maj, majin, majit, =mai",
  "qershor, =qer, juni, =jun, juin",
  "korrik, =kor, juli, =jul, =juil, juillet",
  "gusht, =gus, august, =aug, aout",
  "shtator, =sht, september, =sep, =sept, septembre",
  "tetor, oktober, =okt, =oct, octobre",
  "nentor, november, =nov, novembre",
  "dhjetor, =dhj, dezember, =dez, =dec, decembre",
].map(stems);

/** In this order: "letzte Woche" holds "Woche" too. */
export const PERIODS = {
  lastWeek: stems(`
    javen e kaluar, javes se kaluar, jave e kaluar, java e kaluar, javen qe kaloi, letzte woche, letzten woche,
    letzter woche, vorige woche, vorigen woche, vergangene woche, vergangenen woche, vorwoche,
    javen e shkuar, javes se shkuar, javen e fundit, semaine derniere, semaine passee, semaine precedente`),
  nextWeek: stems(`
    javen tjeter, javen e ardhshme, javes tjeter, javes se ardhshme, java tjeter, java e ardhshme, jave tjeter, nachste woche, nachsten woche, nachster woche,
    kommende woche, kommenden woche, semaine prochaine`),
  week: stems(`
    kete jave, kesaj jave, kjo jave, diese woche, dieser woche, laufende woche, laufenden woche, cette semaine,
    semaine en cours, =javen, =javes, =woche, =semaine`),
  lastMonth: stems(`
    muajin e kaluar, muajit te kaluar, muaji i kaluar, muajin qe kaloi, letzten monat, letzter monat, letztem monat,
    vorigen monat, vergangenen monat, vormonat, muajin e shkuar, muajit te shkuar, muajin e fundit, mois dernier,
    mois passe, mois precedent`),
  nextMonth: stems(`
    muajin tjeter, muajin e ardhshem, muajit tjeter, muajit te ardhshem, muaji tjeter, muaji i ardhshem, muaj tjeter,
    nachsten monat, nachster monat, nachstem monat,
    kommenden monat, mois prochain`),
  month: stems(`
    kete muaj, ketij muaji, ky muaj, =muajin, =muajit, diesen monat, dieser monat, diesem monat, dieses monats,
    laufenden monat, mois en cours, des monats, anfang monat, ende monat, monatsende, im monat, fin du mois,
    fund te muajit, fund muajit, =ce mois, =du mois`),
  lastYear: stems(`
    vitin e kaluar, vitit te kaluar, viti i kaluar, =vjet, letztes jahr, letzten jahr, letztem jahr, voriges jahr,
    vorigem jahr, vergangenem jahr, vorigen jahr, vergangenes jahr, vergangenen jahr, vorjahr, vitin e shkuar,
    vitit te shkuar, vitin e fundit, annee precedente, annee derniere, annee passee, lannee derniere, lannee passee,
    lan dernier, lan passe, an dernier, an passe`),
  year: stems(`
    kete vit, ketij viti, ky vit, =vitin, =vitit, =sivjet, dieses jahr, diesem jahr, dieses jahres, laufendes jahr,
    laufenden jahr, heuer, im jahr, =des jahres, jahresbeginn, jahresanfang, jahresende, =anfang jahr, =ende jahr,
    fin de lannee, fin dannee, debut dannee, fund te vitit, fund vitit, fillimit te vitit, fillimi i vitit,
    cette annee, =cet an, de lannee, annee en cours`),
  /** Beside another year they mean that one. */
  yearly: stems("jahresumsatz, affaires annuel, =ca annuel, qarkullimi vjetor, qarkullim vjetor"),
  dayAfterTomorrow: stems("pasneser, ubermorgen, apres demain"),
  dayBeforeYesterday: stems("pardje, vorgestern, avant hier"),
  today: stems(`
    =sot, =sod, =sotem, sotm, heute, heutig, =heut, aujourdhui, aujourd, jetzt, =tani, =tash, maintenant, =ce soir,
    =ce matin, cet apres midi, =sonte, kete mengjes, kete mbremje`),
  yesterday: stems("=dje, djesh, gestern, =hier"),
  tomorrow: stems("=neser, neserm, =morgen, morgig, demain"),
};

/** How far away a year is that is named. */
export const YEARS: readonly (readonly [readonly string[], number])[] = [
  [
    stems(
      "vorletztes jahr, vorletzten jahr, vorletztem jahr, avant derniere annee, parvjet, =parvit, =vitin e parakaluar, =viti i parakaluar, =vitit te parakaluar",
    ),
    -2,
  ],
  [PERIODS.lastYear, -1],
  [
    stems(`
      nachstes jahr, nachsten jahr, nachstem jahr, kommendes jahr, kommenden jahr, vitin tjeter, vitin e ardhshem,
      viti tjeter, vitit tjeter, vitit te ardhshem, annee prochaine, lannee prochaine, an prochain`),
    1,
  ],
  [PERIODS.year, 0],
];
