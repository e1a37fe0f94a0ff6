// Whether a question is about the firm's work.

import { isVerb, namesService } from "../library/index.ts";
import { matchesAny, norm, readings, stems, words } from "../words/text.ts";
import { thingOf } from "../words/things.ts";
import { conceptsIn, isTopic } from "./concepts.ts";
import { type Found, isNobody } from "./intent/intents.ts";
import { everyWord, pattern, says } from "./patterns.ts";
import { period } from "./period/period.ts";

/**
 * A stem counts from the beginning of a word on, and "=" asks for the whole word: "kran" without
 * it would take "krank" as well, so "kranschein" and "kranfuhr" have entries of their own. One hit
 * makes a question work even beside a word of OFF, unless OFF_WORDS has erased the word before
 * this list is asked.
 */
export const TRADE = stems(`
  ndertim, punime, bau, construct, batiment, zanat, handwerk, artisan, material, materiaux, furnitor, liefer,
  grossist, fournisseur, baumarkt, baustoff, fliese, pllak, carrel, carreau, beton, zement, cement, ciment, mortel,
  mortier,
  llac, putz, suva, crepi, enduit, gips, rigips, platre, trockenbau, estrich, chape, mauer, mur, wand, decke, tavan,
  plafond, dach, cati, toit, ziegel, tjegull, tuile, fenster, dritar, fenetre, tur, dere, porte, boden, dysheme, =sol,
  parkett, parket, parquet, laminat, maler, farbe, ngjyr, boj, peint, lack, streich, tapet, isolim, izolim, damm,
  isolat, isolier, gerust, skel, echafaud, abbruch, prish, demol, aushub, germim, terrass, sanitar, hidraulik, plomb,
  heizung, ngrohj, chauff, elektr, electri, rrym, kabel, strom, garten, kopsht, jardin, rasen, gazon, hecke, haie,
  zaun, gardh, cloture, pflaster, pave, reinig, pastrim, nettoy, entsorg, mbeturin, dechet, container, kamion, bagger,
  eskavator, pelle, masch, makiner, werkzeug, vegl, outil, ausrust, equipement, pajisj, schraub, vida, kleber,
  ngjites, colle, silikon, holz, dru, bois, stahl, celik, acier, rohr, tub, shtru, shtroj, m2, m², m3, qm, lfm,
  aufmass, matje, metre, fuhrerschein, ausweis, zertifikat, certifi, =schein, formation, cariste, bohr,
  perceuse, bormash, meuleuse, ponceuse, schleifmasch, =leiter, =echelle, architekt, architect, arkitekt, bauleit,
  ppsps, =caces, =kran, kranschein, kranfuhr, nacelle, hubarbeit, habilitation, garanti, garanci, gewahrleist,
  decennal, retenue, einbehalt, burgschaft, =mangel, mangelf, malfacon, reserves, abnahme, caution, =reception,
  subunternehm, sous traitan, nenkontrakt, secouris, ersthelf, ndihme e pare, vetement, veshj, rroba, rrobe, stapler,
  schaden, schad, repar, degat, kilomet, =km, kennzeich, schlussel, hausmeist, kleidung, kleider, schuh, handschuh,
  gants, chaussur, permis, carburant, sprit, tank, celes, kepuc, doreza, =norm, norme, =din, sia, vob,
  sicherheit, siguri, securite, bg bau, arbeitsschutz, auftrag, bestell, miete, loyer, qira, porosi, commande, ausgaben,
  depenses, shpenzim, =konto, kontos, bankkonto, llogari, compte banc, auf der bank, sur le compte, en banque, ne banke, firm,
  kompani, betrieb, entreprise, buro, zyr, bureau, mitarbeit, punetor, puntor, punonjes, employe, diesel, benzin, gasoil,
  =naft, nafte, geburtstag, ditelindj, anniversaire, =stock, =lager, =depo, lohn, pag, salaire, buchhalt, comptab,
  kontabil, steuer, tatim, impot, mwst, tvsh, tva, ust, mehrwert, xrechnung, zugferd, qr, datev, gobd, storno,
  gutschrift, mahn, skonto, rabatt, zbritj, rabais, =iban, pelmor, ruvo, program, aplikacion, =app, appli, logiciel,
  maconn, cloison, vorsatzschal, spachtel, abdicht, etanch, =fuge, =fugen, raufaser, abkleb, masquage, vinyl,
  sockelleist, plinthe, trittschall, fassad, facade, heizkorp, radiat, montier, montage, =solde, =arbeit, =travail, =pune, hammer, marteau, cekic, shpues, schrift, =suche, schweiss, saldim, soud, platte, panneau, =vis, einlogg,
  reihenfolge, renditj, fahrt, bereitschaft, entkern, curage, gravats,
  bauschutt, restmaterial, anfahrt, deplacement, benne, treppe, escalier, dusche, douche, contremaitre, direction des travaux,
  lehrling, azubi, apprenti, arbeiter, ouvrier, =chef, versicher, assurance, sigurim, arbeitsunfall,
  accident du travail, krankenkasse, feiertag, jours feries, jour ferie, feierabend, =pause, netto, =neto, brutto,
  =bruto, unterschrift, signature, nenshkrim, entwurf, brouillon, dokument, document, position, notiz, stammdat,
  datei, fichier, skedar, ordner, dossier, dosja, excel, =csv, export, eksport, importier, importer, importoj,
  =update, aktualisier, mise a jour, perditesim, =cloud, computer, ordinateur, kompjuter, kategori, categorie,
  vorlage, shabllon, bildschirm, ecran, ekran, verrouill, anmeld, abmeld, melde ich mich, me connecter, deconnect, dunkelmod,
  mode sombre, einstellung, cilesim, parametre, backup, sicher, daten, te dhena, donnee, kopje, sauvegarde,
  passwort, fjalekalim,
  mot de passe, benutzer, perdorues, utilisateur, =rechte, berechtigung, logo, pdf, druck, print, imprim, email, mail`);

/**
 * This list is used twice: to tell that a question is off, and in OFF_WORDS to erase those words
 * before work is looked for. A stem that is too short therefore hides work, too. "fe " keeps its
 * space because "fe" alone would begin "fenster" and "feiertag", and "programmier" stops short of
 * "Programm", which TRADE has to find.
 */
export const OFF = stems(`
  politik, futboll, coupe du monde, fussball, football, =foot, =match, =matchs, ndeshj, sport, recet, rezept, recette,
  gatim, kochen, =essen, =manger, cuisine, film, serie, muzik, musik, musique, kenge, lied, chanson, lotto, horoskop,
  horoscope, bitcoin, krypto, crypto, aksion, aktie, bourse, trading, forex, dashur, liebe, amour, dating, shaka, witz,
  blague, poezi, gedicht, poeme, detyre shkoll, detyra shkoll, detyrat e shkoll, detyrat e shtepi, hausaufgabe,
  devoir, programim, programmier, =programmer, python, javascript, zgjedhj, wahl, election, fe , religion, lojra,
  spiel, =jeu, =jeux, bundesliga, =liga, ligue, =wm, weltmeister, kampionat,
  champion, heure est il, jour sommes nous, welcher tag ist heute, welches datum ist heute`);

/** Who wins a match earns nothing with us. */
const WINS = pattern`
  (?<=
    ^\W*(?:qui|wer|kush)\s(?:(?:va|a|hat|e|ka|do t[eë])\s)?
  )(?:gagn|gewinn|gewonn|fito|fitu)\p{L}*`;

/**
 * The plural alone is swapped. "Une recette" keeps its word and falls to the stem "recette" in
 * OFF.
 */
const TAKINGS = everyWord`recettes`;
/**
 * "Nos recettes ?" has neither a sum nor a time in it, yet with nothing else said it means money.
 * One more word, as in "recettes faciles", and this no longer holds.
 */
const ALONE = pattern`^\W*(?:(?:les|nos)\s)?recettes\W*$`;
/**
 * A sum makes it money only as long as no dish follows: "combien de recettes de crêpes" matches
 * here and is still left as typed.
 */
const isOfMoney = says`total, totales?, somme, montant, combien, dépenses, frais, charges`;
/** "Recettes de crêpes", but not "recettes de septembre" */
const DISH = pattern`(?<!\p{L})recettes\s(?:de\s|d['’]|pour\s|à\s|avec\s)(?!l['’]|la\s|cette\s)(\p{L}+)`;

/** French has one word for what is earned and what is cooked. */
function withoutTakings(text: string): string {
  // No dish is caught in "recettes de la semaine" or "recettes de l'année", as the article stops
  // the pattern. "Recettes de septembre" does give "septembre", which has to be told from food
  // below.
  const [, dish] = DISH.exec(text) ?? [];
  const isCounted = ALONE.test(text) || isOfMoney(text) || period(text) !== null;
  // A caught word that reads as a time is no dish, so "recettes de septembre" becomes "revenus de
  // septembre" and the stem "recette" finds nothing. "Recettes de crêpes pour septembre" has a
  // time, too, but "crêpes" is none, and the text stays.
  return isCounted && (!dish || period(dish) !== null) ? text.replace(TAKINGS, "revenus") : text;
}

/** Their words are none of work: "programim" is no program of ours. */
const OFF_WORDS = new RegExp(
  ` (?:${OFF.map((stem) => stem.replace(/ $/, "(?= )").replace(/^=(.*)/, "$1(?= |$)")).join("|")})\\w*`,
  "g",
);

/** Whatever customers want made is work: "Mobilkran", "Kies", "Ponçage des sols". */
const isOfTrade = (word: string) => namesService(word) || thingOf(word) !== null;

/** Work words win: "Fussball-Platz pflastern" is work. */
export function domain(typed: string, found: Found = {}): "work" | "off" | "unknown" {
  // This has to come before anything is matched, or takings would be off by their French name.
  const text = withoutTakings(typed);
  const read = readings(text);
  // "Quelle heure" is read as "quand".
  const isOff = matchesAny([...read, ` ${norm(text)}`], OFF);
  // WINS goes first, on the text as typed, since it looks back to a "wer" or "qui" at the very
  // beginning. The space in front is needed because OFF_WORDS wants one before each stem, the
  // first word's included. "Fussball-Platz pflastern" leaves "platz pflastern", where "pflaster"
  // is found in TRADE.
  const rest = isOff ? ` ${norm(text.replace(WINS, " "))}`.replace(OFF_WORDS, " ") : text;
  // One of these is enough, and somebody or something already found settles it whatever the words
  // are. In an off question the readings are made anew from the rest, because the earlier ones
  // still hold the erased words. There a service or a thing doesn't count by itself either: it
  // takes a topic, a stem of TRADE or a verb.
  const isWork =
    !isNobody(found) ||
    [...conceptsIn(rest)].some(isTopic) ||
    matchesAny(isOff ? readings(rest) : read, TRADE) ||
    words(rest).some((word) => isVerb(word) || (!isOff && isOfTrade(word)));
  if (isWork) return "work";
  // "Off" needs a word of OFF and no sign of work at all. "Unknown" means that neither list nor
  // library had anything to say, which is not the same as a question about something else.
  return isOff ? "off" : "unknown";
}
