// The words by which a customer's message is read: a list has one meaning, first in German, then French and Albanian.
//
// They are written without accents. A word also begins longer ones, "=word" stands alone, "-word" ends others, and
// "-word-" stands anywhere.

import type { Lang } from "../../base/i18n.ts";
import { quickly } from "./quick.ts";
import { remembered } from "./remembered.ts";
import { norm, stems } from "./text.ts";

// biome-ignore format: a line a language
const WORDS = {
  // ---- Small words ----
  and: ["=und", "=et", "=dhe, =edhe"],
  /** What joins a further work. */
  joint: [`=und dann noch, =dann noch, =und dann, =und auch, =und dazu, =dazu, =und, =sowie, =plus, =ausserdem, =zusatzlich,
      =danach, =anschliessend, =nachher, =dann, =inkl., =inklusive`,
    "=ainsi que, =et puis, =et, =puis, =ensuite, =y compris",
    "=si dhe, =si edhe, =dhe, =edhe, =gjithashtu, =pastaj, =mandej, =masandej, =bashke me"],
  with: ["=mit", "=avec", "=me"],
  one: ["=ein, =eine, =einen, =einem, =eines, =eins", "=un, =une", "=nje"],
  /** Of two things that measure something else */
  first: ["=ein, =eine, =einer, =eines, =eins, =erste, =erstes, =grosse, =grossere, =kleine, =kleinere",
    "=une, =un, =la premiere, =le premier, =la grande, =le grand, =la petite, =le petit",
    "=njona, =njera, =njeri, =nja, =e madhja, =e vogla"],
  other: [
    "=andere, =anderer, =anderes, =zweite, =zweites",
    "=autre, =la seconde, =le second, =la deuxieme, =le deuxieme",
    "=tjetra, =tjetri"],
  also: ["=auch, =ebenfalls, =ebenso", "=aussi, =egalement", "=gjithashtu"],
  /** A thing whose plural is another word */
  single: [`-tur, -tuer, -tor, -armatur, -hahn, -wanne, -dusche, -toilette, -lampe, -leuchte, -brause, -markise, -batterie,
      -anlage, -pumpe, -haube, -klingel, -kamera, -steckdose, -treppe, =boiler, -wurzelstock, -sicherungskasten, -uberdachung`],
  /** What no service is known by, but is on bills with a price of its own */
  sold: [`material, -material, =farbe, =farben, ersatzteil, kleinteil, zubehor, werkzeug, schraube, dubel, =leim, kleber, zarge, -griff,
      -griffe, -schloss, =schlosser, beschlag, mobel, -mobel, gerat, -gerat, -gerate, -teile, -schrank, maschine, =kran, hebebuhne, -miete, lieferung, anlieferung, versand, =porto, fracht, spesen, ubernacht, parkgebuhr,
      deponie, -kosten, -gebuhr, -gebuhren, -pauschale`,
    `fourniture, materiau, materiel, peinture, =pieces, trajet, livraison, =location, nacelle, =grue, outillage, quincaillerie, =vis, =colle, poignee, serrure, meuble,
      =frais, =port, decharge`,
    "material, boje, =pjese, =pjeset, vegla, =vida, ngjites, =brava, mobilj, =qira, udhetim, derges"],
  /** A number behind them is money. */
  priced: [`=preis, -preis, =pauschal, =pauschale, =kostet, =kosten, =ep, =einheitspreis, =einzelpreis, =material, =kleinmaterial, =anfahrt,
      =anfahrtspauschale, =anreise, =zahle, =zahle ich, =zahlen, =zahlen wir`,
    "=prix, =forfait, =coute, =coutent, =pu, =prix unitaire, =materiel, =fournitures, =deplacement, =livraison",
    "=cmim, =cmimi, =kushton, =kushtojne, =materiali, =transporti"],
  /** Behind an amount of money */
  taxed: ["=netto, =brutto, =exkl., =zzgl.", "=ht, =ttc", "=neto, =bruto"],
  /** Beside an amount that makes it less, or was paid before */
  deducted: [`nachlass, =rabatt, =rabatts, -rabatt, skonto, gutschrift, guthaben, =abschlag, abschlagszahl, abschlagsrech, =akonto, anzahlung,
      vorauszahl, vorschuss, =minus, abzugl, abzgl, =abzug, einbehalt, =bereits bezahlt, =schon bezahlt`,
    "=moins, remise, rabais, ristourne, escompte, acompte, =avoir, retenue, =deja paye, =deja payes, =deja verse, =a deduire",
    "zbritj, paradheni, parapagim, =te paguara, =paguar"],
  /** All things that were named. */
  all: ["=beide, =beides, =alle, =alles, =allem", "=les deux, =tout, =tous", "=te dyja, =te dyjat, =te treja, =te gjitha, =krejt, =krejtve, =te gjithave"],
  /** Behind them stands for how many something is meant. */
  each: ["=je, =jeweils, =a", "=chacun, =chacune", "=secili, =secila, =nga"],
  /** Before a place */
  where: ["=in, =ins, =im, =am, =an, =ans, =auf, =aufs, =uf, =ufs, =beim, =vor, =vors, =hinter, =hinters, =neben",
    "=dans, =au, =aux, =a la, =sur, =sous",
    "=ne, =te, =tek, =nder, =mbi"],
  /** Before what else a work is done to, for or with */
  link: ["=aus, =bei, =bis, =fur, =furs, =nach, =von, =vom, =zu, =zum, =zur, =zwischen, =uber, =unter, =gegen, =statt, =inkl, =inklusive",
    "=de, =d, =du, =des, =en, =a, =pour, =par, =devant, =avant, =apres, =entre, =contre, =chez",
    "=e, =i, =per, =nga, =para, =pas, =prej, =mes, =midis"],
  article: [`=der, =die, =das, =den, =dem, =ein, =eine, =einen, =einem, =einer, =unser, =unsere, =unserem, =unserer,
      =mein, =meine, =d, =s`,
    "=la, =le, =les, =l, =un, =une, =notre, =nos, =mon, =ma, =mes"],
  /** Before a quality or a part of a thing */
  quality: ["=mit, =aus, =ohne, =auf, =unter", "=avec, =en, =sans, =sur, =sous", "=pa, =me"],
  /** Before what a thing measures */
  amounts: ["=das sind, =das waren, =das ist, =sind so, =sind ca, =sind etwa",
    "=elle fait, =il fait, =ca fait, =soit",
    "=jan, =jane"],
  /** Between a place and its size */
  measures: ["=ist, =isch, =hat, =hed, =misst, =sind, =haben, =messen",
    "=fait, =font, =mesure, =mesurent",
    "=eshte, =asht, =osht, =jane, =ka, =kane"],
  /** How often and how much of it */
  extent: ["lieferung, jahr, saison, monat, quartal, komplet, final",
    "fourniture, livraison, fois, couche, semain, compri, inclu, compl, partout",
    "krejt, gjith, perreth"],
  /** What a price is to contain */
  included: [`=lieferung, =montage, =einbau, =geliefert, =montiert, =eingebaut,
      =inkl, =inkl., =inklusive, =inbegriffen`,
    "fourniture, =fourni, =fournis, =pose, =poses, =posee, =posees, =livraison, =livre, =montage, compris, inclus",
    "=furnizim, =furnizimi, =montim, =montimi, perfshi"],
  time: [`tag, woche, monat, jahr, quartal, stunde, =uhr, montag, dienstag, mittwoch, donnerstag, freitag, samstag, sonntag,
      =abend, =abende, =saison`,
    `jour, semaine, =mois, =an, =ans, annee, =saison, trimestre, semestre, lundi, mardi, mercredi, jeudi, vendredi, samedi, dimanche, =matin, =matins, =soir,
      =soirs`,
    "=dite, =jave, =muaj, =vit, =mengjes, =mbremje"],
  season: [`januar, februar, marz, april, =mai, juni, juli, august, september, oktober, november, dezember, =sommer, =winter,
      =fruhling, =fruhjahr, =herbst`,
    `janvier, fevrier, =mars, avril, =mai, juin, juillet, =aout, septembre, octobre, novembre, decembre, =ete, =hiver,
      =printemps, =automne`,
    "janar, shkurt, =mars, =marsi, prill, =maj, =maji, qershor, korrik, gusht, shtator, tetor, nentor, dhjetor, =vere, dimr, pranver, vjesht"],
  /** Paid by the day or week */
  hired: [`miet, leih, gerust, -gerust, trockner, -trockner, bauzaun, -toilette, -toiletten, -container, =mulden, =mulde, -bagger, =kran, hebebuhne`,
    "=location, =louer, echafaud, deshumidificateur, =benne, nacelle, =grue",
    "=qira, =qiraja, skel, tharese"],
  /** They tell by themselves how often. */
  regular: ["taglich, wochentlich, -wochentlich, monatlich, -monatlich, jahrlich, -jahrlich, regelmassig, =montags, =dienstags, =mittwochs, =donnerstags, =freitags, =samstags",
    "quotidien, hebdomadaire, mensuel, bimensuel, trimestriel, annuel, regulier",
    "=perditshem, =perjavshem, javor, mujor, vjetor, rregullisht"],
  /** "14 Schnitte": how often somebody comes */
  visits: ["=schnitt, =schnitte, =schnitten, =einsatze, =einsatzen, =durchgange, =mahgange",
    "=passage, =passages, =intervention, =interventions, =tontes, =coupes", "=vizita, =kositje"],
  /** Between the words of "einmal alle zwei Wochen" and "de mai à septembre" */
  often: ["=mal, =einmal, =zweimal, =dreimal, =x, =pro, =je, =jeweils, =alle, =jeden, =jedes, =wahrend, =von, =bis, =zweite, =zweiten",
    "=fois, =tous, =toutes, =chaque, =pendant, =durant, =jusqu'a, =jusqu'en",
    "=here, =cdo, =gjate, =deri, =nga"],
  /** They go where they stand before a work, and behind it. */
  leading: [`=wir, =ich, =dort, =sich, =uns, =mir, =der, =die, =das, =den, =dem, =ein, =eine, =einen, =einem, =einer, =eines, =fur, =fuer, =um, =zu, =zum,
      =zur, =und`,
    "=la, =le, =les, =un, =une, =du, =des, =de, =et, =donc, =pour, =aussi, =egalement, =mais, =que, =encore, =prevoir, =proposer",
    "=per, =qe, =nje, =ofroni, =ofron, =parashikoni, =here, =i, =e, =u, =te, =dhe, =edhe, =gjithashtu"],
  trailing: [`=von, =mit, =je, =auf, =zu, =fur, =und, =lang, =gemacht, =konnen, =werden, =werde, =lassen, =ware, =sind,
      =brauchen, =brauchten, =brauche, =benotigen, =haben, =mussen, =sollen, =konnten, =konntet, =wurden, =wurdet, =ausserdem, =auch, =bitte,
      =insgesamt, =zusammen, =max, =maximal, =anbieten, =offerieren, =vorsehen`,
    "=a, =de, =sur, =pour, =et, =disons, =voila, =merci, =svp, =s'il vous plait, =de long, =au total, =en tout, =que, =qui, =pendant",
    "=prej, =per, =me, =nga, =rreth, =ne, =dhe, =ju lutem"],

  // ---- Around figures and prices ----
  about: ["=ca., =circa, =zirka, =etwa, =so, =um die, =so um die, =rund, =grob, =gut, =knapp, =ungefahr, =ungefaehr, =schatzungsweise, =vielleicht, =oppe, =fast",
    "=env., =environ, =a peu pres, =genre, =plus ou moins, =dans les, =peut-etre, =disons, =presque, =a peine",
    "=gati, =rreth, =nja, =afro, =afersisht"],
  /** Rooms that measure so much each */
  rooms: ["=zimmer, =raume, =bader, =wohnungen, =buros",
    "=chambres, =pieces, =salles, =appartements, =bureaux, =studios",
    "=dhoma, =banesa, =zyra"],
  /** What follows belongs to a quantity before, or is in its place. */
  partOf: ["=davon, =darunter, =statt, =anstatt, =anstelle von",
    "=dont, =au lieu de, =a la place de",
    "=prej tyre, =prej te cilave, =ne vend te"],
  /** How large a thing is */
  dimension: ["hoch, hoh, -hohe, hoehe, breit, tief, dick, =stark, entfernt, abstand, durchmesser, stammdurchmesser, stammumfang, =umfang",
    "haut, large, profond, epais, diametre, =perimetre",
    "lart, nalt, thell, trash, i nalt, gjere, i lart, e lart, te lart, i gjere, e gjere, te gjere, te gjera, i thelle, e thelle"],
  /** Its doors are no works. */
  furniture: ["-schrank-, -regal-, kommode, vitrine, garderobe, sideboard", "armoire, placard, commode, buffet, meuble, etagere", "dollap, komod"],
  /** What it holds is no quantity. */
  vessel: ["-boiler-, -speicher-, -tank-, -tonne-", "chauffe-eau, ballon, cumulus", "bojler"],
  /** Behind them stands a date. */
  when: ["=alle, =jede, =in, =um, =ab, =vor, =nach, =seit, =gegen, =bis, =innert, =innerhalb, =binnen",
    "=a partir de, =tous les, =toutes les, =dans, =a, =vers, =des, =avant, =apres, =depuis, =sous",
    "=cdo, =ne, =para, =pas, =mbas, =deri, =brenda, =ora, =ores, =oren"],
  /** Who counts them counts no work. */
  uncounted: [`=firmen, =foto, =fotos, =fragen, =plane, =anbieter, =angebote, =offerten, =dinge, =sachen, =punkte, =arbeiten, =uhr, =jan, januar, =feb, februar, =marz, =maerz, =apr, april, =mai, =jun, =juni, =jul, =juli, =aug,
      august, =sep, =sept, september, =okt, oktober, =nov, november, =dez, dezember, jahr, =woche, =wochen, =tag,
      =tage, =tagen, monat, minut, person, mitarbeit, bewohner, =mieter, eigentumer, arbeitsplatz, parkplatz, =kinder, =kindern, hund, katze, =autos, =zimmer, =zimmern, =klassenzimmer, =klassenzimmern,
      =kinderzimmer, =schlafzimmer, =wohnzimmer, =gastezimmer, =hotelzimmer, =burozimmer, =raume, =raumen, =stock,
      stockwerk, geschoss, =etage, =etagen, =mal, =schicht, =schichten, =cm, =mm, prozent, =grad, =euro, =euros, =eur,
      =chf, =fr, =sfr, franken, =im, =in, =davon, =oben, =unten, =seite, =seiten, =og, =eg, =ug, =wohnung, =wohnungen, neubauwohnung, mietwohnung, eigentumswohnung, ferienwohnung, zimmerwohnung,
      parteien, familien, =kw, =kwp, =kwh, watt, volt, =v, =w, =a, =va, =hz, =bar, =zoll, =liter, =bis, =oder, =und, =x, =des monats, =diesen monats, =dieses monats`,
    `chambre, =chat, =chats, =chien, =chiens, appartement, niveau, coproprietaire, employe, personne, locataire, habitant, =choses, =travaux, janvier, =fevr, fevrier, =mars, =avr, avril, =juin, juillet, =aout, septembre, =oct,
      octobre, novembre, =dec, decembre, =an, =ans, annee, semaine, =jour, =jours, =mois, =enfant, =enfants, =etages,
      =fois, couche, =cote, =cotes, =face, =faces, =franc, =francs, =cents, =au, =dans, =ou, =et, =entreprises, =photos, =questions, =devis, =offres, =propositions, =endroits, =lots, =du mois, =de ce mois, =courant`,
    `=mace, =qen, janar, shkurt, prill, =maj, majit, =marsi, marsit, qershor, korrik, gusht, shtator, tetor, nentor, dhjetor, =dore, =duar,
      =veta, =vetë, =vjet, =vjec, =vite, =vitesh, =muajsh, =ditesh, =javesh, =firme, =firma, =mjeshter, =dike, =jave, =dit, =dite, =muaj, femije, dhom, =kat, =kate, =here, =ne, =poshte, =lart, =ane, =anet, =te muajit, =te ketij muaji,
      franga, =foto, fotografi, =oferta, =pyetje, =banesa, =deri, =dhe`],
  /** What may be spent */
  budget: [`=budget, =max., =maximal, =maximum, =hochstens, =hoechstens, =bis, =bis zu, =unter, =dachte an,
      =dachten an, =dachte so an, =dachten so an, =gedacht an`,
    "=jusqu'a, =pensais a, =pensions a",
    "=buxhet, =deri"],
  /** With `pays`: it is no price of what is asked for. */
  untilNow: ["=bisher, =bislang, =bis jetzt, =bis anhin, =derzeit, =aktuell, =momentan, =im moment, =zurzeit",
    "=jusqu'ici, =jusqu'a present, =jusqu'a maintenant, =actuellement, =en ce moment",
    "=deri tash, =deri tani, =aktualisht, =momentalisht, =per momentin"],
  pays: ["=zahlen, =zahle, =zahlten, =zahlte, bezahl", "=payons, =paie, =paye, =paient, =payions, =payais", "pagu"],
  total: ["=fur, =fuer, =total, =insgesamt, =gesamt, =gesamthaft, =zusammen, =pauschal",
    "=pour, =en tout, =forfait",
    "=totali, =gjithsej, =krejt"],
  /** Beside them stands the quantity of all that was named. */
  /** Ways to do one work, of which one is chosen */
  choice: ["variant, option, alternativ, ausfuhrung, version, moglichkeit", "possibilit, choix", "mundesi"],
  /** Before the other one */
  or: ["=oder, alternativ", "=ou, =sinon", "=ose, =apo"],
  together: ["=insgesamt, =gesamt, =gesamthaft, =zusammen, =total, =alles in allem, =alles fur, =summe",
    "=en tout, =au total, =total, =ensemble, =au global, =le tout pour",
    "=gjithsej, =gjithsejt, =krejt, =totali, =total, =bashke"],

  // ---- Places ----
  /** Rooms, houses and grounds */
  place: [`=garten, =gartens, =vorgarten, gartenbereich, gartenseit, gartenweg, haus, =reihenhaus, =einfamilienhaus, =ferienhaus, wohn, zimmer, keller, grundstuck, parzelle, =liegenschaft, =hof, =hofe, hofeinfahrt, hofflach, innenhof, hinterhof, bad, kuch, =stube, =etage, =etagen, =etages, stock, flur, korridor,
      =gang, diele, eingang, buro, raum, geschoss, objekt, lokal, gebaude, studio, garage, gehweg, =parkplatz, einfahrt, praxis, laden,
      werkstatt, filial, empfang, treppenhaus, waschkuch, teekuch, kaffeekuch, kindergarten, =kita, kanzlei, =vorn, =vorne, =hinten, =links, =rechts, -zimmer, =kinderzimmern, =schlafzimmern, =gastezimmern, =badezimmern, =arbeitszimmern, -raum, -raume, -flur, -geschoss, -wohnung, -praxis, -bad, =zentrum, innenstadt,
      =lager, -halle, =halle, =halli, verkaufsflach, =archiv, =kantine, =foyer, dachboden, -kammer, =kammer, tiefgarag,
      =reduit, nassbereich, nasszell, =atelier, =umkleide, =umkleiden, gaststube, =saal, -saal, =cafe,
      =aula, =showroom, =lounge`,
    `=gauche, =droite, =devant, =derriere, =entree, buanderie, jardin, maison, appart, logement, chambre, cave, terrain, parcelle, cour, couloir, salle, cuisine, bureau, =locaux, salon,
      sejour, piece, local, batiment, habit, entrepot, =reserve, vestibule, =cellier, debarras, refectoire, vestiaire`,
    "=mbrapa, =prapa, =perpara, =anash, =majtas, =djathtas, magazin, =salla, =salle, =sallen, punetori, qender, qytet, kopsht, shtepi, shpi, banes, dhom, bodrum, podrum, oborr, ambient, perdhes, banj, kuzhin, kate, =kati, =katin, koridor, zyr, sallon, ordinanc, klinik, dyqan, qilar, =depo, =depon, =depoja, =depoje, =depos, =depot, =depove, hajat, garazh"],
  /** Where, for whom and when something is done. They make no other thing of it. */
  around: [`mieter, kinder, kunde, =gast, =gaste, famil, mutter, eltern, sommer, =winter, fruhjahr, herbst, =anfang, =ende, neubau,
      altbau, umbau, ubergabe, ubernahme, vermiet, mehrfam, einfam, hotel, schule, verein, firma, bereich, =flache, =flachen, =seite,
      =hund, =hunde, katze, senior, -fahrer, tochter, =sohn, nachbar, terrass, balkon, kunststoff, =holz, =aluminium`,
    `allee, palier, entree, =hall, reception, =cage, terrasse, balcon, separation, communication, =bois, =zinc, =cuivre, =metal,
      =alu, =fille, =fils, =grand, =mere, =pere, soeur, frere, chien, immeuble, residence, villa, parking, =etage, =etages, facade, enfant,
      locat, client, famille, parent, =ete, hiver, printemps, automne, =cote, =fond, =long, surface, =taille, hauteur, longueur, largeur,
      epaisseur, qualite, couleur, =type, marque, =rue, voisin, hotel, ecole, restaurant, magasin, atelier, vacances, chantier`,
    `hyrje, shkall, objekt, ndertes, lokal, femij, qira, familj, =veres, dimr, pranver, vjesht, rrug, =katit, =anes,
      =dites, gjumi, cilesi, madhesi, shkoll`],
  /** Cleaned like rooms */
  balcony: ["balkon, terrass, loggia, kellerabteil, estrichabteil", "balcon, terrasse, entree, hall, palier", "ballkon, terac, hyrj"],
  /** Below what is done there they are no works: "Abdichtung: Terrasse 30 m²" */
  outside: ["=dach, =dacher, hausdach, flachdach, -dach, terrass, balkon, loggia, sitzplatz, fassad, parkpl, vorplatz, =platz, =weg, =wege, -weg, -wege, zufahrt, einfahrt, =hof, innenhof",
    "toit, terrass, balcon, facad, allee, parking, trottoir, =chemin, =chemins, =cour",
    "kulm, =catia, terac, terrac, tarac, tarrac, taras, ballkon, fasad, parking, trotuar, =rruga, =rrugen, oborr"],
  /** Where the name of a room is also that of a work */
  wet: ["=bad, =bader, =kuche, =wc", "=cuisine", "=banjo, =kuzhine"],
  /** A number behind them is their name: "Zimmer 2: 14 m²". */
  numbered: [`=zimmer, =schlafzimmer, =kinderzimmer, =buro, =buros, =raum, =raume, =etage, =stock, =wohnung, =haus,
      =gebaude, =eingang, =halle`,
    `=chambre, =chambres, =bureau, =bureaux, =etage, =appartement, =appartements, =batiment, =salle, =salles, =local,
      =piece, =logement`,
    "=dhoma, =dhomat, =kati, =banesa, =zyra"],
  /** A number behind them is a kind, a norm or a date: "Heizkörper Typ 22". */
  labelled: [`=typ, =modell, =serie, =klasse, =grosse, =ral, =dn, =ei, =rei, =ip, =kw, =januar, =februar, =marz, =april, =mai, =juni,
      =juli, =august, =september, =oktober, =november, =dezember`,
    `=type, =modele, =classe, =taille, =semaine, =janvier, =fevrier, =mars, =avril, =juin, =juillet, =aout, =septembre,
      =octobre, =novembre, =decembre`,
    `=tipi, =tip, =modeli, =klasa, =java, =javen, =janar, =shkurt, =prill, =maj, =qershor, =korrik, =gusht, =shtator, =tetor,
      =nentor, =dhjetor`],
  /** What it measures is no quantity of a work. */
  home: [`=haus, =mietshaus, =einfamilienhaus, =reihenhaus, =ferienhaus, =miethaus, =wohnung, =mietwohnung, =ferienwohnung,
      wohnflach`,
    "appart, logement, maison, studio, duplex, =attique, =t1, =t2, =t3, =t4, =t5",
    "banes, shtepi, shpi"],
  wall: ["=wand, =wande, =wanden, =innenwand, =innenwande, =aussenwand, =aussenwande, =ruckwand, =wandflache, =wandflachen",
    "=mur, =murs",
    "=muri, =mure, =muret, =murit, =murin, =mureve, =muresh"],
  ceiling: ["=decke, =decken, =decki, =zimmerdecke, =zimmerdecken, =deckenflache, =deckenflachen",
    "=plafond, =plafonds",
    "tavan, =plafon, =plafoni, =plafonin, =plafonit, =plafonet, =plafona, =plafonat"],
  floor: ["=boden, =bode, =fussboden, =kellerboden, =garagenboden, =betonboden, =bodenflache, =bodenflachen",
    "=sol, =sols",
    "dysheme, =toke, =pod, =podi, =podin"],

  // ---- Works ----
  new: ["neu, =rollrasen", "nouve, =neuf, =neufs, =neuve, =neuves, refaire, creation", "=te ri, =i ri, =te re, =e re, te reja"],
  old: ["=alt, =alte, =alten, =altem, =altes", "ancien, =vieux, =vieil, =vieille, =vieilles", "vjeter, vjetrat, vjetrin, vjetren"],
  colour: ["weiss, -weiss, grau, -grau, farbig, frisch, =blau, =rot, =grun, =gelb, schwarz, =beige",
    "blanc, bleu, =rouge, =vert, =verte, =gris, =grise, =jaune, =noir, =noire, =clair, =claire, =fonce, =foncee",
    "bardh"],
  /** How a new thing comes */
  finish: [`=geolt, =gewachst, =geburstet, =gebeizt, =gekalkt, =gerauchert, =gestrichen, -lackiert, =lasiert, -beschichtet, -verzinkt, =poliert, =versiegelt,
      =furniert, =foliert, =eloxiert, =satiniert, =impragniert, =glasiert, =verchromt`,
    `=huile, =huilee, =huiles, =huilees, =cire, =ciree, =cires, =cirees, =laque, =laquee, =laques, =laquees, -laque, -laquee, -laques, -laquees, =verni, =vernie,
      =vernies, =vitrifie, =vitrifiee, =galvanise, =galvanisee, =galvanises, =galvanisees, =brosse, =brossee, =satine, =satinee, =satinees, =poli, =polie, =polis, =polies,
      =peint, =peinte, =peints, =peintes, =prepeint, =prepeinte, =prepeints, =prepeintes, =teinte, =teintee, =anodise, =anodisee, =emaille, =emaillee`,
    "=lyer, =lyera, =llaku, =lustru, =vajosu, =zinku, =llakuar, =llakuara, =lakuar, =lakuara, =lustruar, =lustruara, =vajosur, =vajosura, =galvanizuar, =galvanizuara, =zinkuar, =zinkuara, =poliruar, =poliruara, =ngjyrosur, =ngjyrosura"],
  /** It doesn't work as it should. */
  fault: [`feuchte wand, nasse wand, hangt durch, hangen durch, kein wasser, kein warmes wasser, kein warmwasser, kein strom, keinen strom, kein licht, keine heizung, spinnt, streikt, rostet, schief, verbogen, verzogen, morsch, regnet, lasst sich schwer, lasst sich nicht, lasst sich kaum, schliesst nicht, schliesst schlecht, schliesst kaum, geht schwer, geht nicht zu, geht nicht auf, lauft nach, lauft standig, lauft dauernd, undicht, schleifen auf, schleifen am, tropf, rinnt, runnt, defekt, kaputt, runtergefallen, heruntergefallen, runtergekommen, klemm, chlemm, leck, locker, wackel, abgetret, gesprung, geriss, beschadig,
      verstopf, geplatzt, schleift, =fehlt, =fehlen, macke, delle, schramm, beule, =riss, =risse, flacker, flimmer, brumm, surrt, pfeift, ruckelt, hakt, stinkt, quietsch, knarr, kommt wasser, lauft wasser, dringt wasser, wasser kommt, wasser dringt, =ist kalt, =sind kalt,
      =bleibt kalt, =bleiben kalt, voller laub, voll laub, verdreckt, geist aufgegeben`,
    "mur humide, murs humides, mur est humide, murs sont humides, =est en panne, =sont en panne, =est mort, =est morte, =sont morts, =sont mortes, rendu l'ame, fait du bruit, ferme mal, ferment mal, ferme plus, ferment plus, ferme pas, s'ouvre plus, plus d'eau, pas d'eau, plus de courant, pas de courant, plus de chauffage, pas de chauffage, plus de lumiere, =est froid, =sont froids, =reste froid, =restent froids, =eclate, =eclatee, =crevee, rouill, effrit, frott, fuit, fuient, =pleut, bloqu, =coule, =coulent, goutte, grinc, =manque, =manquent, clignot, tordu, fissur, bouche, =casse, =cassee, =casses, =cassees, coinc, plein de, pleine de, pleins de, pleines de",
    "mur me lag, muri me lag, muri ka lag, shperth, =plas, =plasi, =plasur, =pelcas, nuk mbyll, nuk hap, ska uje, ska rrym, s'ka uje, s'ka rrym, nuk ka uje, nuk ka rrym, pelci, pelca, =leviz, =levizin, =tundet, =tunden, gervisht, =qru, =qeru, =eshte i ftohte, =jane te ftohte, =jane te ftohta, hyn uji, hy uji, pikon, pikoj, rrjedh, problem, shkeput, =i shpum, =e shpume, =i shpuar, =e shpuar, =plot"],
  /** Somebody may want something done about it. */
  worn: [`dreckig, schmutz, verschmutz, feucht, =nass, moos, kratz, zerkratz, gefallen, umgefallen, umgeworf,
      umgekippt, schimmel, schimmlig, brockel, abgeplatzt, vergilbt, durchgelaufen, eklig, hinuber, =schlimm, grauenhaft, furchtbar, katastroph, versifft, verfault`,
    `=sale, =sales, jauni, defraich, ecaill, =fane, =fanes, encrass, humide, mousse, travers, penche, bancal, friche, tombe, arrach, griff, abim, decoll, =use,
      =usee, moisi, =pourri, =pourrie, =pourris, =pourries, pourriss, pourriture, degoutant, degueulasse, affreu, catastroph, fichu, =hs`,
    "palar, kalb, papast, =piste, ndyt, lagesht, lagun, shkaterr, demtu, myk, katastrof, tmerr"],
  repair: ["repar, ausbesser, ausgebesser, flick, geflick", "repar", "ripar, ndreq, rregull"],
  /** Who has a thing looked after gets no new one. */
  upkeep: ["wartung, =warten, =gewartet, =service, =revision, inspektion", "entretien, maintenance", "=servis, =servisi, =servisin, servisim, mirembajt"],
  /** They leave open what is done, or only ask for it. */
  anyhow: [`=anbieten, =aufschreiben, =bringen, =kommen, =erreichen, =fehlen, =innen, =aussen, =oben, =unten, =hinten, =vorhanden,
      =belegen, =verbogen, =gebrochen, =gerissen, gehort, =erhalten, =bekommen, =erstellen, =erstellt, =herstellen, =hergestellt, =ausfuhren, =ausgefuhrt, =durchfuhren, =durchgefuhrt,
      =anlegen, =angelegt, =anfertigen, =angefertigt, =realisieren, =realisiert, =errichten, =errichtet, =alter, =klein, =kleine, =kleinen, =kleines, =kleiner, =grosser, =wieder, =immer`,
    `=chiffrer, =couler, =passer, =venir, =aller, =savoir, =avoir, =creer, =ajouter, =fixer, =mettre, =remettre, =tirer,
      =fournir, =coup, =appliquer, =amenager, =prevoir, =realiser, =effectuer, =executer, =confectionner, =petit, =petite, =petits, =petites`,
    "=vogel, =vogla, =ndertu, =bo, =bere, =shti, =shtu, =shtuar, =vu"],
  /** It covers what it is on, and is measured like that. */
  layer: [`-beschichtung-, -harz-, epox, -belag, -belage, -imprägnierung-, -impragnier-, -versiegelung, -verkleidung, -folie, -vlies, -matte, -anstrich`,
    "resine, epox, revetement, plancher, dallage, pavage, lambris, coating, enduit, etancheite, isolation, habillage, bardage, membrane, film, vernis, saturateur, lasure",
    "rezin, epoks, shtres, veshje, membran"],
  /** At the end of a German compound they make no other thing of it: "Laminatboden" */
  sameThing: [`=arbeit, =arbeiten, boden, boeden, belag, belage, flach, anlage, platte, flies, wand, wande, decke, bereich, system, element, =holz, =bau, =bauten,
      material, montage, einbau, sanierung, erneuerung, reinigung, reparatur, austausch, wechsel, ersatz, leistung, raumung, transport, abtransport, dienst, pflege, =werk, =werke, gang, seite, ecke, teil, matte`, "", ""],
  /** A price behind them may be only that of what is in the can. */
  paint: ["=farbe, =farben, -farbe, -farben, =lack, =lasur, =ol, =holzol, =wachs", "=peinture, =laque, =lasure, =vernis, =huile", "=boja, =boje, =bojra, =ngjyra, =ngjyre, =llaku"],
  /** What a thing is made of */
  material: [`=marmor, =granit, =glas, =holz, =eiche, =buche, =fichte, =larche, =kiefer, =esche, =ahorn, =nussbaum, =stahl, =edelstahl, =chromstahl, =alu, =aluminium, =kunststoff,
      =naturstein, =sandstein, =schiefer, =beton, =kork, =massiv, =metall, =messing, =kupfer, =zink, =titanzink`,
    `=marbre, =granit, =verre, =bois, =chene, =hetre, =sapin, =meleze, =noyer, =frene, =acier, =inox, =alu, =aluminium, =pvc, =pierre, =ardoise,
      =beton, =liege, =massif, =metal, =laiton, =cuivre, =zinc`,
    "=mermer, =granit, =xham, =dru, =lis, =ahu, =celik, =alumin, =plastike, =gur, =beton, =metal, =bakri, =zink"],
  /** Who changes them changes no door or window. */
  fitting: ["schloss, -schloss, -schlosser, zylinder, -klinke, -klinken, griff, -griff, -griffe, scharnier, beschlag, dichtung, turdichtung, fensterdichtung",
    "serrure, cylindre, poignee, charniere",
    "brav, dorez, shul"],
  /** Painted and changed with the door or window that it is around */
  frame: ["=zarge, =zargen, -zarge, -zargen, =rahmen, -rahmen",
    "cadre, encadrement, chambranle, huisserie, dormant",
    "korniz"],
  /** They belong to a thing, and are no other one: "Waschbecken mit Armatur" */
  partOfIt: ["rahmen, zarge, armatur, siphon, griff",
    "cadre, encadrement, huisserie, robinet, siphon, poignee",
    "korniz, rubinet, sifon, dorez"],
  /** Sold by the metre */
  byMetre: ["-heck-, -zaun-, -gelander-, -handlauf-, -leiste-, -kabel-, -rohr-, -rinne-",
    "haie, cloture, garde-corps, rampe, plinthe, cable",
    "gardh, kabll, kabl, llajsn"],
  /** Not what a staircase is paid by */
  step: ["-stufe-", "marche", "shkall"],
  people: ["=mann, =manner, =mannern, =baby, =kinder, =kindern, =familie, =hund, =hunde, =hunden, =katze, =katzen, leute, person, handwerker, helfer, -helfer, arbeiter, facharbeiter, =geselle, =gesellen, =maler, =malern, =malers, malermeister, gartner",
    "ouvriers, demenageurs, personnes, hommes, =bebe, =enfants, =famille, =chien, =chiens, =chat, =chats",
    "punetor, puntor, =mjeshtra, =veta, =femije, =familje, =qen"],
  tradesman: [`=maler, -leger, -bauer, -firma, -betrieb, -unternehmen, -meister, =gipser, =elektriker, =klempner, =dachdecker, =schreiner, =tischler, =zimmermann,
      =gartner, =installateur, =sanitar, =maurer, =schlosser, =spengler, =fachmann, =fachleute, =fachfirma, =profi, =profis, =glaser, =handwerker, =malern, =handwerkern, =schreinern, =gartnern, =elektrikern`,
    `=peintre, =carreleur, =electricien, =plombier, =couvreur, =menuisier, =jardinier, =macon, =platrier, =chauffagiste, =paysagiste,
      =serrurier, =plaquiste, =facadier, =charpentier, =etancheur, =conciergerie, =peintres, =artisan, =artisans, =menuisiers, =jardiniers, =plombiers, =electriciens`,
    "=moler, =moleri, =molere, =mjeshtra, =elektricist, =elektricisti, =hidraulik, =kopshtar, =murator, =gipser, =pllakaxhi"],
  /** The word only says that something is done. */
  /** Besides laying and putting in: it brings something with it, that the verb alone may name. */
  covers: ["=fliesen, =gefliest, =verfliesen, tapezier, pflaster, dammen, gedammt, dammung, isolier, verputz, pflanz, bepflanz, anpflanz, =decken, mauern, gemauert",
    "carreler, tapisser, pav, isol, crep, plant, couvrir, maconner",
    "pllako, izol, suvat, mbjell, mbill, muros"],
  task: ["=machen, =erledigen", "=faire", "=me bo, =me ba, =me bere"],

  // ---- Letters ----
  greeting: [`=hallo, =hi, =hoi, =moin, =hey, =guten tag, =guten morgen, =guten abend, =gruezi, =gruzi, =liebe, =lieber,
      =liebes, =chef, =gruss gott, =gruss dich, =gruss euch, =servus, =sali, =salu, =tach, =guete morge, =guete tag, =gueten tag, =gruessech`,
    "=bonjour, =allo bonjour, =allo, =bonsoir, =salut, =bjr, =bsr, =slt, =coucou, =hello, =mesdames, =messieurs",
    `=alo, =halo, =dite e mbare, =te falemi, =hej, =selam, =salam, =mjeshter, =o mjeshter, =vlla, =o vlla, =pershendetje, =tung, =tungjatjeta, =mirdita, =mirdite, =miredita, =miredite,
      =mirembrema, =mirembrama, =mirmbrama, =mirmengjes, =miremengjes, =mire mengjesi, =ckemi, =qkemi, =shefi, =shef`],
  thanks: [`=lg, =mfg, =vg, hochachtungsvoll, =ciao, =tschuss, =gruss, =grusse, =gruesse, viele liebe gru, freundliche gru, freundlichen gru, freundlicher gru, beste gru,
      besten gru, viele gru, vielen gru, liebe gru, lieben gru, herzliche gru, herzlichen gru, schone gru, =tel,
      =telefon, =natel, =handy, =mobil, =email, =e-mail, =adress, =adresse, =adresa, =adr., =danke, vielen dank,
      besten dank, herzlichen dank, vielen herzlichen dank, vielen lieben dank, tausend dank, schonen abend, schonen tag, schones wochen, schone woche, frohe, =bleiben sie gesund, =bleibt gesund,
      =einen guten start, =einen schonen, =alles klar, =pfiat, =pfiat eich, =servus zusammen`,
    `=cordialement, =bien cordialement, =remerciements, =mes remerciements, =nos remerciements, =cdt, =cdlt, =salutations, =meilleures salutations, =merci, =mille mercis, =bonne journee,
      =bonne soiree, =belle journee, =belle soiree, =d'avance merci, =bonne reception, =bien a vous, =amities, =bisous, =bises, =bonne fin, =bonne semaine,
      =bonne continuation, =bonnes fetes, =bon week-end, =bon weekend, =passez un bon, =passez une bonne`,
    "=mirupafshim, =perzemersisht, =shendet, =shnet, =kalofshi mire, =te fala, =rrofsh, =faleminderit, =flm, rrofsh, =me te mira, =gjithe te mirat, =me respekt, =me nderime, =me nderim, =te fala, =ju pershendes, =te pershendes, =hajt, =kalofshi, =dite te mbare, =jave te mbare, =pune te mbare, gezuar"],
  // ---- What people want ----
  asks: [`mochte ein, mochten ein, =will ein, =will eine, =will einen, brauch, bruuch, bruch, benotig, suche, hatte gern, hatten gern, hatte ich gern, hatten wir gern, gern hatte ich, gern hatten wir, gerne hatte ich, gerne hatten wir, wunsch, bekommen, erhalten, konnt, konnen,
      kannst, notig, notwendig, erforderlich, ware schon, ware toll, ware gut, wird neu, werden neu, soll neu,
      muss neu, alle neu, auch neu`,
    "pouvez, pourriez, =peux, =on peut, =peut-on, =puis-je, =pourrais, cherch, besoin, faut, faudra, necessaire, souhait, voudr, voul, =veux, =veut, envisag, aimer",
    "nevoj, duhet, duhen, =dua, =duam, =kerkoj, =kerkojm, =kerkojme, do ishte mir, do te ishte mir, kishte me qen"],
  /** Asked of the office, not of the workers */
  office: [`ausmess, skonto, =rabatt, =rabatts, -rabatt, -preis, =blick, =bilder, termin, preis, angebot, offert, kostenvoranschlag, foto, rechnung, vorschl, besicht, vergleich, schlussel bekom, schlussel lieg, schlussel hol, schlussel hang, schlussel ist, anruf, ruf, ruckruf, =zuruck, zuruckruf, zuruckmeld, meld,
      erreich, anzuschau, anzuseh, aalueg, vorbeizu, auszumess, =schau, =schaue, =schauen, =schaut, nachschau, nachseh, draufschau, guck, nachguck, schick, genehmig, bewillig, forderung, aufpass, =wissen, send, mitteil, vorbei, verbi, kommen, =cho, =parken, schlussel abhol, anschau, anseh, bestatig, -tor schliess-, -tur schliess-, schliessen um, schliesst um, schliessen wir,
      frage, idee, wunsch, -schatzung, =schatzung, kostenaufstellung`,
    "proposition, estimation, cotation, chiffrage, =message, soumission, fourchette, =ordre de grandeur, =offre, =offres, =les cles, permis, autorisation, subvention, rendez, devis, prix, =contacter, recontact, =photo, =photos, appel, rappel, passer, venir, question",
    "mesazh, propozim, preventiv, parallogari, vleresim, takim, pyetje, cmim, kqyr, shikoj, shiko, kallxo, kallzo, trego, =ejani, =eja, dergo, dergu, =ma thuj, =ma thoni, =na thuj, =na thoni, =ofert, =oferta, =oferten, =mail, =me e pa, celsat i marr, qelsat i marr, celesat i marr"],
  /** What else a letter speaks of: whom, when and how they write, and what it may cost */
  letter: [`geehrt, =lassen, =teil, freundlich, fruendlich, frundlich, herzlich, =beste, =besten, =liebi, =gruess, =ihre, =ihren,
      =ihrer, =dafur, =damit, =sich, =mal, =sowas, =grob, =einiges, moglich, ausfuhr, ausgefuhrt, =beginn, zahl,
      =euro, =franken, budget, =zeit, zeitpunkt, nachst, montag, dienstag, mittwoch, donnerstag, freitag, samstag,
      sonntag, abend, nachmittag, vormittag, =mittag, ferien, urlaub, =eilt, dringend, versicher, telefon, besproch,
      erwahnt, vergess, nummer, empfohl, empfehl, farbton, =farbe, bisher, =massen, =liste, =daten, =punkte,
      =position, =positionen, unterlag, =arbeiten, bauleit, architekt, =arch, =dipl, =ing, management, =office, manager, =nennen,
      =sagen, =danken, einzug, einzieh, umzug, umzieh, auszug, auszieh, verkauf, hausverwalt, verwaltung, treuhand,
      immobilien, auftrag, =gern, =gerne, =liebsten, =jederzeit, =hattet, =nur, =bekommen, =sein, =vielleicht,
      =ausserdem, =schones, =schone, =sonnige, wochenend, =kommen, =luege, =teuer, =spass, baujahr, =exkl, =mwst, =wetter, anhang,
      krankenkass, genehmig, internet, bewertung, antwort, =sorry, gluckwunsch, =ausser, =jederzeit, klappt, grundriss, ratenzahl, barzahl, bescheid, ruckfrag, =verfugung, =anfrage, =schuhe, =klingeln, =vorab, =jeden, =fall, weiterhelf, =hand, =kennen,
      =besser, =passt, =schonen, =angenehmen, detaillier, =staub, =slot, ruckmeld, parkplatz, =stort, =steuer, =karte, mehrwertsteuer, entschuldig,
      =hauptsache, =anbei, durchgeb, =lohnt, =nett, serios, abgeschloss, schadennummer, =lautet, vorname, monatsende, ubergeb, abgeholt, verstandlich, =schlafen, sprech, referenz, =sich melden, =fertig, =kurz, absag, =mail, =mails, whatsapp, einverstanden, adress, zugang, zufahrt, hinterlass, selbstbehalt, =schadennummer, =geld, =schriftlich, kaffee, weihnacht, ostern, abgabe, eingabe, =uberlegen, =nichts, datenschutz, akzeptier, =foto, =fotos, =folgen`,
    `cordial, =photo, =photos, =suivent, =suivront, =rien, =donc, travaill, =partie, =charge, =prend, attendre, =joindre, =etat, =lieux, sincere, attente, =cher, =chere, reception, journee, soiree, =matin, lundi, mardi, mercredi, jeudi, vendredi,
      samedi, dimanche, =fois, disponib, possible, quand, combien, =dire, =donner, =voir, proposer, transmettre,
      commenc, repond, =mesures, =date, =limite, =contact, remise, assurance, =suite, =cadre, =liste, voici, =postes, =travaux, delai, confirm,
      discut, indiquer, communiquer, preciser, renseigner, informer, visite, passage, vacances, =meme, =tard, urgent, presse, budget, mensuel, =euros, =francs, =chf, couter,
      =tarif, =tarifs, architecte, chiffr, =offre, =estimation, =dispo, =dispos, detaill, =alors, =voila, =faites, =allez, =avez, =etes, =seriez,
      =serait, =votre, =vos, =pendant, =tant, =sera, =quel, =quelle, =aujourdhui, numero, =convenu, ascenseur, =dplg,
      =totale, remerci, =venu, =vient, =regie, =temps, garer, =date, correct, desole, malade, reponse, retrait, =avis, internet, =noel,
      =bientot, =maximum, emmenag, demenag, =mieux, =sauf, =bien, =avant, =dispo, =dispos, =voulez, regard, =laisse, detaill, =partout,
      =poussiere, =idee, =creneau, =libre, =passes, =passez, =sonnez, =presses, referenc, =gratuit,
      cheque, =fini, =finis, =tva, separe, questions, ci-joint, =ci, =joint, s'appeler, =appeler, =bruit, =eviter, =compter, =prevoir, =mot, =chaussures, =paiement, =restant, =disposition, horaire, entreprise, deplacement,
      conseill, =couleur, =coup, =vaut, =valoir, serieu, recuper, termin, arrang, =dorment, =attend, =attends, =nouvelles, =plaisir, =lire, =equipe, felicit, franchise, essentiel, joignable, gerance, idealement, raisonnable, =croises, rencontr, =envoie, =enverrai, =gentil, =gentille, =payer, =prefere, =attention, =etapes, =fonctionne, =site, =region, prevenus, accord, =argent, =ecrit`,
    `=ofert, ashensor, oferte, thirre, =nderuar, =dite, telefon, =premten, =hanen, =shtunen, =diel, mundesisht, sigurim, buxhet,
      pergjigj, mengjes, mbrem, =franga, =cmimi, qmim, =cmimin, =cmimet, =punet, =ardh, =fund, =kqyr, =keni, =oren, =kohe,
      dal prej, dalim prej, =beni, =boni, =bani, =kishit, =lutem, =vini, =zgjat, =fillon, =fillojm, =mujore, =afati, =dergu, =pafshim,
      =rrespekt, =rrespekte, =respekte, =tung, =pluhur, =kudo, =kesh, =tuaj, thirr, =ngut, =punoni, numrin, falender, =fol,
      =mundemi, =mundeni, =munesh, =dilni, =dhene, =masat, =sakt, =paguaj, =paguan, perfund, pronari, shkrua, =banon, =gjeta, internet, lajmero, =mezi, fillim, filloj, punimet, mundsi, =planet,
      =taku, =ruajt, =shkrim, njehere, =mbes, =pritje, =suaj, =mirat, =shpejt, =kalu, =kerkoi, =mora, =shok, whatsapp, google, facebook, reklam, =pagesa, =pashe, rekomand, =komshiu, shperngul, =shihni, shpresoj`],
  /** Who moves house: why he writes, or all that he wants */
  moving: ["umzug, umzuge, -umzug, umzieh, umzuzieh", "demenag", "shperngul, zhvendos, bart mobil, bart orendi, bart shpi, bart shtepi"],
  /** All of a place is done, and the works tell how. */
  whole: ["=bauen, =umbauen, barrierefrei, altersgerecht, seniorengerecht, umbau, ausbau, renov, sanier, erneuer, umgestalt, neubau, pflege",
    "refaire, renov, rafraich, transform, amenag, reamenag, entretien",
    "rinov, rregull, ndertim"],
  wish: ["woll, mocht, muss, soll, bitte, konn, =kann", "faut, faudra, pouvez", "duhet, duhen"],
  /** What was done, or is so */
  been: ["=hat, =habe, =haben, =wird, wurde, =ist, =sind, =war, =waren, =isch, =liegt, =liegen",
    "=est, =sont, =etait, =etaient",
    "=eshte, =asht, =osht, =jane, =ishte"],
  /** Who writes, when, and what it costs */
  aside: [`=herr, =frau, =familie, =firma, =weg, -verein, haben wir, =wann, =bleib, =bleiben, =bleibt, =schon,
      =bereits, kalkul, =anbieten, =preis, kost`,
    "=madame, =monsieur, =sci, syndic, copropriete, =quand, =deja, =prix, cout",
    "=kur, =kushton, llogarit"],
  /** With "not": it isn't wanted. */
  need: ["brauch, bruuch, bruch, benotig, =darf, =durfen, muss, muess, soll, =notig, notwendig, erforderlich, gewunscht",
    "besoin, faut, faudra, necessaire, concern",
    "duhet, duhen, nevoj"],
  not: ["=nicht, =nichts, =kein, =keine, =keinen, =keiner, =keines, =nid, =ned, =nod",
    // Alone, "pas" is Albanian for "after".
    `=ne pas, =ne faut pas, =ne sont pas, =ne peux pas, =ne pouvons pas, =n'est pas, =n'ai pas, =n'avons pas, =n'y a pas,
      =pas besoin, =plus besoin, =n'est plus, =ne sont plus, =ne faut plus, =pas necessaire, =plus necessaire, =pas a, =aucun, =aucune`,
    "=nuk, =s'ka, =s'kane, =skane, =s'kemi, =s'duhet, =s'duhen, =ska, =mos, =jo"],
  /** Behind "not" they only say how or when. */
  yet: [`=nur, =sofort, =gleich, =unbedingt, =dringend, =selbst, =selber, =mehr als, =so, =sehr, =ganz, =zu, =vor, =bis, =erst,
      =heute, =perfekt, =teuer, =auch`,
    "=tout, =seulement, =forcement, =urgent, =presse, =trop, =avant",
    "=vetem, =menjehere, =me, =ma, =aq"],
  /** Of works that are done */
  praise: ["sehen toll aus, sieht toll aus, sehen super aus, sieht super aus, sehen gut aus, sieht gut aus, schon geworden, toll geworden, gut geworden, super geworden, =zufrieden, ihre mitarbeiter, ihre handwerker, ihre leute",
    "est magnifique, est parfait, sont magnifiques, =satisfaits, =contents, vos ouvriers",
    "=te kenaqur, punetoret tuaj"],
  /** Who does it in place of the workers: "Elektrik macht mein Schwager". */
  kin: ["schwager, schwieger, =bruder, =vater, =sohn, =onkel, =mann, =frau, =freund, =kollege, =kollegen, =nachbar, =nachbarn, =vermieter, =mieter, =hausmeister, =verein, =hersteller, =mutter, =schwester, =tochter, =tante, =cousin, =cousine, =neffe, =papa, =bekannter, =bekannte, =kumpel",
    "mari, =frere, beau-frere, beau-pere, =pere, =fils, =ami, =amie, =copain, =copine, =voisin, =voisine, =collegue, =mere, =soeur, =cousin, =cousine, =gendre, =oncle, =neveu, =papa, =compagnon, =concierge, locataire",
    "=burri, =vellai, =vllai, =vellau, =vllau, =djali, =kunati, =babai, =shoku, =fqinji, =fqinjet, =nana, =nena, =motra"],
  /** Where others work or sell, and name their prices */
  elsewhere: ["=materialpreis, =woanders, =anderswo, =im internet, =im baumarkt, =beim handler, =im gartencenter, konkurren, mitbewerb",
    "=prix du materiel, =ailleurs, =sur internet, =en magasin, concurren",
    "=cmimi i materialit, =diku tjeter, =dikund tjeter, =tjeterkund, =ne internet, =ne dyqan, konkurren"],
  /** Where goods are bought, behind "bei" or "von" */
  shop: ["=hornbach, =obi, =bauhaus, =toom, =hagebau, =jumbo, =ikea", "=leroy merlin, =brico, =bricorama, =castorama, =lapeyre, =gamm vert", "=praktiker, =mega tek"],
  /** Who names a price, but not the firm that is written to */
  someone: ["=man, =jemand, =ein anderer, =eine andere, =andere", "=quelqu'un, =un autre, =une autre, =d'autres", "=dikush, =nje tjeter, =tjetri, =tjeret"],
  labour: ["=lohn, -lohn, =lohnkosten, =arbeitskosten, =arbeit, =arbeitszeit", "=oeuvre, =travail", "=puna, =pune, =punen"],
  agreed: ["=genannt, =gesagt, =vereinbart, =angeboten, =offeriert, =ausgemacht, =abgemacht, =besprochen",
    "=dit, =annonce, =propose, =convenu, =convenus, =parle",
    "=thane, =thene, =dhane, =dhene, marreveshj"],
  /** Who only gets the material still wants the work. */
  gets: ["kauf, besorg, bring, =hol, =hole, =holen, liefer, bestell, =haben, =habe, =hab",
    "achet, fourni, apport, procur, command",
    "=ble, blej, sjell, =marr, marrim, =kam, =kemi"],
  /** The firm is to bring the material too: its price is none of the work. */
  supplied: ["=mitliefern, =mit liefern, =mitofferieren, =mit offerieren, =mitanbieten, =mit anbieten, =mitbringen",
    "=a fournir, =a livrer, =fournir",
    "=sillni, =sjellni, =sjellin, =furnizoni"],
  /** Others do it. */
  others: [`=bauseits, =von uns, =durch uns, uber uns bezieh, uber uns lauf, besorgen wir, suchen wir aus, liefern wir, stellen wir, haben wir schon, haben wir bereits, hab ich schon,
      habe ich schon, hab ich bereits, habe ich bereits, separat vergeben, getrennt vergeben, anderweitig vergeben`,
    "nous fournissons, je fournis, on fournit, attribues separement, attribuees separement, confies separement, confiee separement, confiees separement, a notre charge, par nos soins, =par nous, j'ai deja, nous avons deja, =viens de commander, =venons de commander, =viens d'acheter, =venons d'acheter",
    "=kemi vet"],
  /** What is left over is to go with the workers. */
  taken: ["mitnehm, mitzunehm, mitgenomm", "emporte", "me vete"],
  /** The customer brings it, and somebody else is to fix it. */
  bought: ["gekauft, besorg, =bestellt, ausgesucht", "achet, choisi", "=ble, =blere, =blej, =blejme, =blejm, porosit, zgjedh"],
  /** At the end of a text: it is there already, or stays. */
  there: [`=schon raus, =noch gut, =in ordnung, =vorhanden, =erledigt, =bestellt, =ist geliefert, =wird geliefert, =sind da, =ist da, =ist neu, =sind neu, =schon neu, =noch neu,
      =schon, =bereits, =verschont geblieben, =trocken geblieben, =heil geblieben, =ganz geblieben, =unversehrt, =intakt, =auch ok, =gutem zustand, =behalten, =behalten wir, =egal, -bleiben, -bleibt`,
    "=deja, =reste, =restent, =bon etat, =intact, =intacte, =intacts, =intactes, =reste sec, =restee seche, =n'a rien, =n'ont rien, =pose comprise, =est neuf, =est neuve, =sont neufs, =sont neuves, =deja neuf, =deja neuve, =deja neufs, =deja neuves, achete",
    `=e kam ble, =i kam ble, =e kemi ble, =i kemi ble, =i kemi, =e kemi, =i kam, =mbetet, =mbeten, =mbesin, =gjendje te mire, =mbet i thate, =mbet e thate, =eshte i ri, =eshte e re, =osht i ri, =osht e re, =jane te ri, =jane te rinj, =jane te reja,
      =jane ketu, =eshte ketu, =jane aty, =eshte aty, =jane gati, =eshte gati, =eshte ne rregull, =jane ne rregull`],
} satisfies Record<string, readonly string[]>;

/**
 * The names of the lists, taken from WORDS itself: a new list can be given to says() and form() at
 * once, and a misspelt name is a compile error. This works because WORDS is checked with
 * "satisfies", which keeps its own keys; an annotation as a Record of strings would widen them and
 * let any name through. Renaming a list therefore shows up at each call that uses it. Changing a
 * word in a list doesn't: it silently alters all patterns that the list is part of, as "with" is
 * of WITH and WITH_ONE in wanted.ts and of WITH_PARTS below.
 */
type Meaning = keyof typeof WORDS;

/** How a letter may be written */
const ALIKE = ["[aàâä]", "[cç]", "[eéèêë]", "[iîï]", "[oôö]", "[uùûü]", "['’]"];
/**
 * Turns a word, or a piece of one, into the source of a pattern. A letter is replaced by the class
 * that has it right behind the bracket, so each class in ALIKE must start with its plain letter.
 * "gruss" gives "gr[uùûü](?:ss|ß)", which fits "gruß" and "grüss". A space fits any run of white
 * space, and a point may be missing: "ca." fits "ca" too. Other characters go through unescaped,
 * so a bracket or a plus would act as a sign of the pattern. "ue" for "ü" is two letters and needs
 * a word of its own, like "=fuer" beside "=fur".
 */
export const patternOf = (word: string) =>
  word
    .replace(/[aceiou']/g, (letter) => ALIKE.find((all) => all[1] === letter) ?? letter)
    .replace(/ss|[. ]/g, (said) => (said === "ss" ? "(?:ss|ß)" : said === " " ? "\\s+" : "\\.?"));

/**
 * A pattern for any of these words. What begins alike stands there once: the shorter a pattern is, the sooner it is
 * ready, and this one is a part of hundreds.
 */
export function patternOfAny(words: readonly string[]): string {
  // Grows a tree of letters: the words are grouped by their first letter, and the function calls
  // itself for what is left behind each. "tag" and "tach" share "t", then "a", and part into "g"
  // and "ch", so the result is "t[aàâä](?:g|[cç]h)". A Map keeps the order in which the letters
  // came, so the same words in the same order give the same string.
  const rests = new Map<string, string[]>();
  // A word that was used up on the level above arrives here as an empty string. It must not be
  // skipped, because it is the sign that a word ends here while others go on. Words that are given
  // twice, in one list or in two that are joined, run down the same path and fall together:
  // "=jederzeit" stands twice in "letter" and costs the pattern nothing.
  for (const word of words) {
    // "ss" is taken as one letter, because patternOf() must see both to allow "ß": cut in two,
    // "gruss" would become "gr[uùûü]ss" and miss "gruß". A single "s" before another letter has a
    // branch of its own, so "gast" and "gasse" part behind "ga" into "s" and "ss". An empty word
    // fits nothing here, and the default makes its first letter empty as well.
    const [first = ""] = /^(?:ss|.)/.exec(word) ?? [];
    // Cut by the length of what was taken, which is 2 for "ss" and 0 for an empty word. "ssel"
    // leaves "el", while an empty word leaves an empty rest under an empty key. What stands under
    // the other keys is shorter than before by at least one character, and that is what brings the
    // recursion to an end.
    const rest = word.slice(first.length);
    const alike = rests.get(first);
    // The array inside the Map is changed in place, so it needn't be set again. A key enters the
    // Map together with its first rest, so a group that exists has at least one member, and the
    // call for it below gets no empty list.
    if (alike) alike.push(rest);
    else rests.set(first, [rest]);
  }
  // Takes the empty key out and tells in the same step whether it was there, that is, whether one
  // of the words ends here. It has to happen before the branches are built: a call with nothing
  // but an empty word would find the same empty key again and call itself without end. The answer
  // decides whether what follows is optional: "und" and "und dann" give
  // "[uùûü]nd(?:\s+d[aàâä]nn)?", which fits both.
  const isWhole = rests.delete("");
  // A branch is the pattern of its first letter and, right behind it, the pattern of the rests
  // that go on from there. The two can be joined without brackets, because the inner call puts a
  // group around its result when it has more than one branch or an optional part: "rinnt" and
  // "runnt" give "r(?:[iîï]nnt|[uùûü]nnt)". Without that group the "|" would cut the whole pattern
  // in two, and "r" would belong to the first half alone.
  const all = [...rests].map(([first, behind]) => patternOf(first) + patternOfAny(behind));
  // Nothing goes on from here: the words have ended, and the letters gathered above are the whole
  // branch. A call without words gives an empty string too, which as a pattern fits everywhere, so
  // like() in formOf() looks for that case before it calls. Further down, a single branch needs no
  // group and several get one. Where a word may also end, the "?" tries the longer way first and
  // then falls back: in "und danke" the branch for " dann" fails at the "k", and "und" remains.
  if (all.length === 0) return "";
  // The longest first: "und dann" is one word.
  return isWhole
    ? `(?:${all.join("|")})?`
    : all.length > 1
      ? `(?:${all.join("|")})`
      : (all[0] ?? "");
}

/**
 * The patterns made so far, by the names of their lists. A key is made of list names and not of
 * what a customer writes, so the Map grows with the combinations that are asked for, not with the
 * messages. It has to stand above WITH_PARTS, and so do WORDS, ALIKE and patternOf(): that
 * constant calls form() while the module is still loading, and a const that is declared further
 * down can't be read yet.
 */
const forms = new Map<string, string>();

/** A pattern for the words of a list, for who looks what stands around them. */
export function form(...lists: readonly Meaning[]): string {
  // join() sets commas between the names, and no name has one, so two different calls can't meet
  // in one key: form("joint", "also") is kept under "joint,also". The same lists in another order
  // get an entry of their own. The words are no part of the key, so WORDS must not be changed
  // while the program runs: a pattern that was made before would stay as it was.
  const key = lists.join();
  // formOf() runs when the key is new, and not again for the same lists. That counts because it
  // goes through the words letter by letter, and one list is often asked for repeatedly while the
  // modules load: KIN in wanted.ts puts form("kin") five times into a single pattern.
  const pattern = forms.get(key) ?? formOf(lists);
  // This runs on a hit as well, where it writes the same string back under its key and changes
  // nothing.
  forms.set(key, pattern);
  // The source of a pattern and no RegExp, so that callers can set it between other pieces, as
  // MORE does in wanted.ts. They must compile it with the flag "u", without which \p{L} doesn't
  // stand for a letter, and with "i" unless their text is in lower case. What formOf() puts
  // together is one closed group that captures nothing, so it doesn't shift the numbers of a
  // caller's own groups: ALL in currency.ts has form("together") before its sum, and still reads
  // the sum as the first group.
  return pattern;
}

/**
 * Sorts the words by their sign into four kinds, has patternOfAny() make one pattern of each kind,
 * and joins the four with the borders that each kind needs. In the list "new", "neu" has no sign
 * and must begin a word, so "Neubau" is found and "erneuern" is not. "=rollrasen" must stand
 * alone, so "Rollrasen" is found and "Rollrasenfläche" is not. form() calls this and keeps the
 * result.
 */
function formOf(lists: readonly Meaning[]): string {
  // The languages are put into one heap here, and so are the lists where several are given. In
  // which of its strings a word stands helps the reader, but makes no difference to what is found:
  // a word is looked for in each message, whatever language that is in. "=me" stands in "with" for
  // Albanian, and fits the French "me" just as well. Before a short word is added, it therefore
  // has to be weighed against the other two languages too.
  const all = lists.flatMap((list) => WORDS[list].flatMap(stems));
  // Makes the pattern for the words of one sign. The four tests below are meant to be read
  // together: the first character tells "=", "-" or no sign, and the last one parts "-word" from
  // "-word-", so a word can't fall into two kinds. One that fell into none, such as a lone hyphen,
  // would be left out without any error. Whoever adds a new sign has to keep both in mind, and the
  // stripping of the signs as well.
  const like = (sign: RegExp) => {
    // The signs have done their work once a word has passed the filter, and must not get into the
    // pattern. One sign goes in front and one hyphen at the end, for which the "g" is needed:
    // without it "-boiler-" would keep its last hyphen. Hyphens inside stay, as in "chauffe-eau".
    // A kind without words is common: "and" has nothing but "=" words. If its other parts were
    // empty patterns instead of "(?!)", says() would be true for any text, even an empty one.
    const words = all
      .filter((word) => sign.test(word))
      .map((word) => word.replace(/^[=-]|-$/g, ""));
    // "(?!)" is nothing.
    return words.length > 0 ? patternOfAny(words) : "(?!)";
  };
  // Whole words get a border on both sides and beginnings one in front, so the two can share the
  // look behind in the pattern below. The border is "no letter" in the sense of \p{L}, because \b
  // knows just the plain Latin letters and would see the end of a word in the middle of "Tür".
  const [whole, beginning] = [like(/^=/), like(/^[^=-]/)];
  // An ending has a border behind it and none in front. "-tur" therefore fits "Haustür" and also
  // "Tür" alone, but not "Türen", which is why some lists name the plural as a further word, like
  // "-griff, -griffe". The last kind has no border at all: "-heck-" is found in "Hecke" and in
  // "Thujahecken". The shorter such a piece is, the more words have it in them.
  const [ending, inside] = [like(/^-.*[^-]$/), like(/^-.*-$/)];
  // Looking around takes up no characters, so what is matched is the word of the list and no more:
  // in "Neubau" that is "Neu", and a caller who wants the rest has to add \p{L}* behind it. Digits
  // are no letters, so "=ht" is also found in "650HT", where no space stands between. The outer
  // brackets keep the "|" signs from reaching into what a caller writes around the pattern.
  // quickly() gets the finished pattern, and what it returns is what form() keeps.
  return quickly(
    `(?:(?<!\\p{L})(?:${whole}(?!\\p{L})|${beginning})|${ending}(?!\\p{L})|${inside})`,
  );
}

/**
 * Fits the parts that are named along with a thing: "mit den Griffen", "avec leurs poignées",
 * "bashkë me dorezat". The small words in the middle may be missing or follow one another, as in
 * "me krejt dorezat", but another word there ends the match. The list holds beginnings of words,
 * so the \p{L}* at the end takes the rest: "griff" and then "en". The spaces written here are
 * single plain ones, while a space inside a word of a list fits any white space.
 */
export const WITH_PARTS = `(?:(?<!\\p{L})bashk[ëe] )?${form("with")} (?:(?:den|dem|allen|krejt|gjith\\p{L}*|les?|leurs?) )*${form("partOfIt")}\\p{L}*`;

/**
 * The finished test for each list that says() has been asked about. A test is made at the first
 * question and not at the start, so a list that serves form() alone costs no RegExp of its own
 * here. The Map is kept apart from the one for form(), which holds strings and may join several
 * lists under one key. Here a key is one list, and to ask about several, says() is called for
 * each, as isRefused() in wanted.ts does with "others" and "praise".
 */
const finders = new Map<Meaning, (text: string) => boolean>();

/**
 * The first question about a list comes through here; later ones are answered by what this leaves
 * in the Map. The test is given back as well as stored, so that says() can call it in the same
 * expression without looking it up a second time.
 */
function finderOf(list: Meaning): (text: string) => boolean {
  // "i" is needed because the lists are in small letters and messages are not. Accents are dealt
  // with by the classes in the pattern, so a text can be tested as it was written: "-tur" finds
  // "Haustür". A "g" must not be added: test() would then begin where the last match ended, and as
  // one RegExp serves all texts, asking about "neu" twice would give true and then false.
  const words = new RegExp(form(list), "iu");
  // The answer depends on the text alone: the pattern is fixed, holds no place between two calls,
  // and the test changes nothing outside itself. It has to stay like that for an answer to be good
  // for the same text again. Something that also looked at the language or at the part before
  // would need that in what it is given.
  const finder = remembered((text) => words.test(text));
  // Without this step says() would give the same answers, but each question would compile the
  // RegExp anew and wrap it in a new function. The string from form() is all that would be spared.
  finders.set(list, finder);
  return finder;
}

/** Whether a text has one of the words. */
export const says = (list: Meaning, text: string): boolean =>
  (finders.get(list) ?? finderOf(list))(text);

// ---- Talk ----

const SMALL_TALK: ReadonlySet<string> = new Set(
  [
    // Whom and how they greet
    `hallo, hello, hi, hoi, moin, guten, tag, morgen, abend, gruezi, herr, frau, damen, herren, bonjour, bonsoir, salut,
    madame, monsieur, mesdames, messieurs, pershendetje, tung, mirdita, miredita, hej, vlla, firma, entreprise`,
    // When
    `januar, februar, marz, april, mai, juni, juli, august, september, oktober, november, dezember, montag, dienstag,
    mittwoch, donnerstag, freitag, samstag, wochenende, ostern, weihnachten, sommer, herbst, fruhling, woche, wochen, monat, monatsende, jahresende,
    taglich, wochentlich, monatlich, abends, morgens, vormittags, nachmittags, nachts, semaine, semaines, janvier, fevrier, mars, avril, juin, juillet, aout, septembre,
    octobre, novembre, decembre, montags, seit, heute, jetzt, diese, diesen, dieser, dieses, zeitnah, kurzfristig, umgehend, moglichst,
    nachste, nachsten, nachstem, nachster, winter, prochaine, prochain, demain, cette, rapidement, vite, maintenant, samedi, hiver, printemps, ete, automne, neser, sot, tash,
    dimri, dimrit, pranvere, vjeshte, nese, mundesh, janar, shkurt, prill, maj, qershor, korrik, gusht, shtator, tetor, nentor, dhjetor,
    janarit, shkurtit, marsit, prillit, majit, qershorit, korrikut, gushtit, shtatorit, tetorit, nentorit, dhjetorit`,
    // German
    `wir, ich, sie, ihr, ihnen, uns, mir, mich, dir, dich, euch, man, es, das, jemanden, konntet, kann,
    kannst, will, werden, ware, waren, haben, habe,
    brauch, bruchemer, benotige, benotigen, suche, suchen, bitte, gerne, gern, ob, dass,
    soll, muss, muess, aber, noch, wieder, dazu, geht, gebe, geben, ziehe, ziehen, vorher, nachher, auch, dann, danach, anschliessend, schluss, zuletzt, naturlich, einmal, zweimal, dreimal, viermal, mehrmals, nochmal, nochmals,
    zusatzlich, ausserdem, offerte, angebot, angebod, offerieren, chonntisch, chonnsch, chasch, chond, planen, bestellen, bestellt,
    nein, nei, ernst, spass, scherz, senden, schicken, uber, erledigen, machen, mache, macht, gemacht, helfen, hilfe, eus, ois, chont, sott, werde, gmacht, nehmen, nen, erbitte, preis, ja, mal, also, gleich, direkt, bei, beim,
    lediglich, fachgerecht, ordentlich, sauber, schnell, bald, dringend, professionell, sind, ist, so, schon, kommt, bekommen, gekauft,
    kaufen, bleibt, bleiben, erneuert, ersetzt, arbeit, isch, toll, ferien, osterferien, sommerferien, herbstferien, alles, beide, beides, davon, gesamt, insgesamt, total, zusammen,
    jeweils, sicher, wahrscheinlich, wohl, rund, rundum, ringsum, rundherum, flache, gesamtflache, beheizte, beheizt, chauffee, menge, lang, lange, grosse, gross,
    mass, masse, standardmass, abmessung, laut, architekt, misst, hohe, hoch, breit, tief, tiefe, dick, seite, seiten, anfang, mitte, ende, stehen, steht, leer,
    etwas, irgendetwas, irgendwas, sowas, jemand, jemandem, niemand, irgendwer, solche, solcher, solches, welche, welcher, welches,
    einige, einiges, mehrere, manche, dahin, dorthin, irgendwo, irgendwie, bisher, bislang, seitdem, inzwischen, mittlerweile,
    zunachst, zuerst, spater, fruher, sofort, immer, meistens, manchmal, ziemlich, besonders, leider, hoffentlich,
    eigentlich, ubrigens, allerdings, jedoch, trotzdem, deshalb, deswegen, darum, sonst, ansonsten, uberhaupt, vielleicht,
    eventuell, dafur, damit, dabei, daran, dadurch, hierfur, hierzu, weil, wenn, falls, obwohl, sobald, solange, gerade,
    demnachst, erste, ersten, erster, zweiten, zweiter, dritte, dritten, dritter, vierte, vierten, vierter, moglich, super, klasse, prima, unter, denn, doch, seid, sein, wird, worden, geworden, darf, emal, sich, lasst, bittet, bitten`,
    // French
    `nous, je, suis, sommes, etes, jai, jaurais, jaimerais, jespere, travaux, doivent, week, prenez, vous, on, il, elle, tu, y, a, c, ca, est, cest, pouvez, peux, peu, pouvons, voulons, veux, veut,
    aimerais, aimerions, aimerait, quelqu, faut,
    besoin, juste, simplement, seulement, font, mesurent, peut, peuvent, pendant, vacances, paques, noel, scolaires, svp, merci, pres, demande, mienne, mien, miennes, miens, depuis, hier, marche, plus, devis, prix, envoyer, parvenir, recevoir, savoir, combien, coute, coutent, couterait, avons, ai, aussi, encore, puis, ensuite, enfin, faire, fait, venons, agit, sagit, acheter, achete, cela, debut, journee,
    demenageons, demenage, rends, rendons, quitte, quittons,
    possible, comme, finalement, parfait, ideal, surement, probablement, certainement, uniquement, soit, pri, reste, tout, ensemble, chacun, chacune, surface, superficie, mesure, totale, quantite, long, longue, longues, longueur, haut, haute, hautes`,
    // Albanian
    `kam, kemi, kena, ka, problem, probleme, perveq, pervec, kesaj, na, me, mu, muj, mujm, mujsh, mundeni, duhet, duhen, dua, duam, due, dojna, nevoj, nevoje, oferte,
    thirr, ardh, muni, mun, po, jan, jane, eshte, asht, osht, dorezoj, dorezojme, leshoj, leshojme, pune, blere, porosite, porositur, oppe, dikun, diku, gjithsej, gjate, gjatesi,
    ju, lutem, lutemi, deri, mundesi, vetem, veq, bashke, masandej, vjen, vijne, dikush, kushton, perafersisht, perreth, dit, ditur,
    hene, henen, hanen, marte, marten, merkuren, enjte, enjten, premte, premten, shtune, shtunen, kerkoj, kerkojm, kerkojme, dike, dikend, para, mbas, afer, siperfaqe, sasia, krejt, larte, lartesi, gjere, gjeresi, thelle, thellesi, thellesia, trashe, trashesi, trashesia, gjat, nalt, nalte, gjatesia, gjatsia, lartesia, gjeresia, siperfaqja, madhesia, naten, mundesisht, banoj, banojm, banojme, mire, dal, dalim, prap, prape, perseri, serish, dyja, dyjat, treja, trejat, gjitha, qene, tjera, tjeter`,
  ].flatMap(stems),
);

/** What people want, think and say, in all forms: "pourrais", "dirions", "dächten" */
const SAYING = new RegExp(
  `^(?:${[
    "(?:konn|moch|wurd|woll|soll|muss|durf|hatt|brauch|denk|dach|mein|glaub|hoff|schatz|frag)(?:en?|e?te?n?|e?te?st|s?t)",
    "(?:pour|voud|dev|faud|di|sau|au|se)r(?:ai[st]?|aient|i?ons|i?ez|as?|ont)",
    "(?:pens|souhait|cherch|esper|imagin|suppos|propos|profit)(?:es?|ent|er|er?ai[st]?|er?aient|(?:er)?i?ons|(?:er)?i?ez)",
    "(?:mendo|beso|shpreso)(?:jm?[eë]?|ni)",
  ].join("|")})$`,
);

/** Around a work stands what people say: "könntet ihr nächste Woche bitte …". */
export const TALK = { has: (word: string) => SMALL_TALK.has(word) || SAYING.test(word) };

/** They say how a thing is, and are no other work: "WC hängend", "neue Fliesen". */
export const QUALITIES: ReadonlySet<string> = new Set(
  stems(`
    bestehend, bestehende, bestehenden, vorhandene, vorhandenen, existant, existante, existants, existantes,
    neu, neue, neues, neuer, neuem, neuen, komplett, ganz, ganze, hangend, wandhangend, elektrisch, ebenerdig, bodeneben,
    bodengleich, bodengleiche, nouveaux, nouvelles, entierement, complet, suspendu, suspendue, suspendus, coulissant,
    zweite, zweites, zweiten, weitere, weiteres, weiteren, zusatzliches, deuxieme, seconde, supplementaire, dyte,
    electrique, electriques, pvc, vitrage, verglast, zweifach, dreifach, paar, paare, paire, paires, pale, reja, rinj, mdhaj, medhaj, medhenj, medha, dyfish, dyfishe, trefish, trefishe, plastike, plastiku, alumin, alumini`),
);

// ---- Tradesmen ----

/** What a tradesman's name stands for */
const TRADES: Readonly<Record<string, string>> = {
  maler: "streichen",
  moler: "ngjyros",
  peintre: "peindre",
  fliesenleger: "fliesen",
  plattenleger: "fliesen",
  carreleur: "carreler",
};

/** "Maler" and "Malerarbeiten" stand for "streichen". */
export const workOf = (word: string) => TRADES[norm(word).replace(/arbeiten$/, "")];

// ---- Languages ----

/** By which a message's language is known; the first one wins where two have as many. */
export const SMALL_WORDS: Readonly<Record<Lang, string>> = {
  sq: `dhe, edhe, cdo, krejt, me, per, nje, eshte, asht, jane, kan, kane, ka, te, ne, qe, nga, tek, ku, kush, cilat, cilet, nuk, si, sa, jasht, brenda, mund,
    duhet, duhen, kam, kemi, une, dua, due, duam, dojna, jam, jemi, do, po, jo, mua, gjithsej, pershendetje, faleminderit`,
  de: `mach, was, wie, noch, habt, und, der, die, das, mit, fur, fuer, bitte, wir, ich, brauch, brauche, brauchen, brauchten, suche, suchen, neuen, meine, meinen, unsere, unseren, dringend, kostet, ist, ein, eine, einen, im, zu, von, den, dem, sie, uns, hallo,
    gruss, grusse, gruess, gruezi, danke, auf, vom, zum, hoi, isch, chasch, chond, chont, vo, uf, nid, oppe, muess, muesst, het, pro, neu, zusammen, kannst, hast, kann, konnt, konnen, konntest, konntet, konnten, mir, mich, dir, dich, euch`,
  fr: "si, en, un, ce, que, et, le, la, les, de, des, pour, avec, une, un, est, nous, je, du, au, vous, bonjour, merci, svp, sur, dans, peux, pouvez, pourriez, faut, notre, nos",
};
