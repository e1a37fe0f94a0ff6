// What a question speaks of.

import { matchesAny, readings, stems } from "./text.ts";

/**
 * Sorts a question into topics by lists of Albanian, German and French stems, one list for each
 * concept. A text is turned into its readings, and these are held against the lists, either for
 * one concept or for all of them. The lists overlap on purpose of meaning: "mbet" stands under
 * budget and left, "hapur" under open and active, and each stem of vacation is also one of absent.
 * So one text can carry several concepts, and the caller has to weigh them. Entries are written in
 * lower case without accents or apostrophes, as in "impaye" and "quest ce".
 */
export const CONCEPTS = {
  invoice: stems("fatur, rechnung, facture, factur"),
  offer: stems("ofert, angebot, offre, devis, kostenvoranschlag"),
  open: stems(`
    hapur, pa pagua, papagua, ska pagua, nuk ka pagua, skan pagua, nuk kan pagua, pa pergjigj, offen, unbezahlt,
    nicht bezahlt, ausstehend, ausstand, ouvert, impaye, pas paye, non paye, en attente`),
  overdue: stems(`
    vones, vonuar, kaluar afat, uberfallig, ueberfaellig, mahnung, verspat, en retard, echu, rappel`),
  revenue: stems(`
    shit, qarkullim, xhiro, te ardhura, umsatz, verkauf, einnahm, erlos, chiffre daffaire, vente, vendu, =ca`),
  payin: stems(`
    pagesat, pagesa, kam marr, kemi marr, zahlungseing, eingegangen, zahlungen, paiements, encaiss`),
  waiting: stems(`
    pa pergjigj, pergjigj, nachfass, keine antwort, ohne antwort, sans repons, relanc, kujto, erinner`),
  rate: stems("perqind, %, quote, rate, taux, pranu, angenommen, accept, gewonnen, fitu"),
  who: stems("=kush, =ku, =kujt, =wer, =wo, =wem, =qui, =ou"),
  work: stems(`
    punon, punoj, pune, arbeit, einsatz, eingeteilt, einsatzplan, travail, travaill, equipe`),
  hours: stems("=ore, =oret, =oreve, =oresh, orar, stunde, =std, heure, arbeitszeit, zeiten"),
  missing: stems("mungo, fehl, manqu, pa shkru, nicht eingetrag, non saisi, vergess"),
  site: stems("kantier, baustell, chantier, objekt, projekt, projet"),
  budget: stems(`
    buxhet, mbet, fitim, humb, kalkul, budget, gewinn, verlust, marge, rest, benefice, perte, nachkalk, rentab,
    kosto, kosten, cout`),
  active: stems("aktiv, ne pune, ne punim, in arbeit, laufend, en cours, hapur, actif"),
  deadline: stems(`
    skad, afat, frist, ablauf, lauft ab, laeuft ab, fallig, faellig, echeanc, expir, delai`),
  calendar: stems(`
    termin, takim, rendez, kalendar, kalender, agenda, planifik, planning, besichtig, visite`),
  price: stems(`
    cmim, kushton, sa e kam, sa e ke, sa e marr, preis, kostet, prix, combien coute, tarif, katalog,
    leistungskatalog, prestation`),
  customer: stems("klient, kunde, kunden, client"),
  contact: stems(`
    telefon, =tel, numr, nummer, email, e mail, =mail, adres, kontakt, contact, natel, handy, mobil`),
  best: stems(`
    me te mir, me te medhenj, me shum, =top, beste, grosste, groesste, wichtigste, meilleur, plus gros, principaux`),
  absent: stems(
    "pushim, urlaub, conge, vacance, ferie, semur, krank, malad, abwesend, absent, mungon",
  ),
  vacation: stems("pushim, urlaub, conge, vacance, ferie"),
  left: stems("mbet, kan mbet, ka mbet, resturlaub, rest, noch, reste, restant, sa dite"),
  help: stems(`
    =si, si te, si ta, si mund, si behet, si bej, =wie, comment, ku gjej, ku eshte, wo finde, wo ist, ou trouver,
    ou est, hilfe, ndihm, aide, anleitung, erklar, shpjeg, explique, cka eshte, cfare eshte, qka eshte, was ist,
    was bedeutet, quest ce, cest quoi`),
  nav: stems("=hap, hape, shko, shfaq, trego, offne, oeffne, zeig, gehe zu, ouvr, affich, montre"),
  create: stems(`
    krijo, =bej, =bone, shkruaj, pergatit, erstell, schreib, =mach, anleg, cree, creer, =fais, faire un, redige,
    prepar`),
  reports: stems("raport, bericht, rapport, regie"),
  vehicle: stems("automjet, makin, kamion, fahrzeug, fuhrpark, =auto, =lkw, vehicul, camion"),
  weather: stems("=moti, =mot, wetter, meteo, regen, shi , pluie"),
  buy: stems(`
    ku te blej, ku blej, ku ta blej, ku i blej, ku mund te blej, ku gjej, wo kaufe, wo bekomme, wo gibt es,
    ou acheter, ou puis je acheter, ou trouver, furnitor, lieferant, handler, haendler, fournisseur, baumarkt`),
};
/**
 * Taken from the keys, so a new list above is a new concept at once, and a misspelt name doesn't
 * compile.
 */
export type Concept = keyof typeof CONCEPTS;

/**
 * Object.keys gives plain strings, hence the cast. It holds as long as CONCEPTS gets no keys
 * beyond those declared.
 */
const names = Object.keys(CONCEPTS) as Concept[];

/**
 * Makes the readings anew at each call; to ask one text for many concepts, conceptsIn does it
 * once.
 */
export const has = (text: string, concept: Concept) =>
  matchesAny(readings(text), CONCEPTS[concept]);
export const wants = has;

/**
 * Gives an empty set when nothing matches. The set runs in the order of CONCEPTS, not in that of
 * the words: a text matching "urlaub" and "rechnung" gives invoice first, then absent and
 * vacation.
 */
export function conceptsIn(text: string): ReadonlySet<Concept> {
  const read = readings(text);
  return new Set(names.filter((concept) => matchesAny(read, CONCEPTS[concept])));
}
