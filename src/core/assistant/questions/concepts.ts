// What a question speaks of.

import { matchesAny, norm, readings, stems, unbound } from "../words/text.ts";
import { WEEKDAYS } from "./days.ts";

/** "Was haben wir morgen?", but not "Was haben wir verdient?" */
const PLANNED = stems(`
    cka ka, cfare ka, il y a quoi, was gibts, was gibt es, was haben wir, was habe ich, was machen wir,
    was mache ich, cka kemi, cfare kemi, qka kemi, cka kam, cfare kam, qka kam, quest ce que jai,
    quest ce quon a`).flatMap((asked) =>
  stems(`
    heut, morgen, ubermorgen, dies, nachst, am, sot, neser, pasneser, kete, javen, diten, te, lundi, mardi, mercredi,
    jeudi, vendredi, samedi, dimanche, cette`).map((day) => `${asked} ${day}`),
);

/**
 * Two concepts take this list: "condition", where it follows the words for mileage and number
 * plates, and "damaged", which has nothing else. So "kaputt" gives both, while "kennzeich" gives
 * "condition" without "damaged", and that is how the two kinds of question can be told apart.
 * "condition" is a topic, so a word added here also turns a question into one about the firm's
 * work. Words for mending stand beside those for breaking: "reparier", "rregullu" and "ndreq"
 * count as damage just as "defekt" does. The entries are written without accents or umlauts, as in
 * "degat" and "beschad", and new ones should follow that.
 */
const DAMAGED = stems(`
    =schaden, schadh, beschad, kaputt, defekt, ndonje dem, naj dem, ka dem, =deme, demtu, prishur, prishun, eshte prish, u prish,
    reparier, repariert, =panne, en panne, dommage, endommag, degat, =repare, reparer, reparee, rregullu, ndreq,
    demtim, =demi, =demet, riparu, =casse, =cassee, =casses, =cassees, abime`);

/** "Mbeturina" is waste, and the "Humboldtstraße" loses nothing. */
const REMAINS = stems("=mbet, =mbeta, =mbetem, =mbeten, =mbetet, =mbeti, =mbetur, mbetj");
/**
 * The endings are spelled out one by one because a bare "humb" as a beginning would take in street
 * names with "Humbo…" again; none of the longer entries starts with those five letters. Three
 * concepts add this list to their own words: the topic "budget" and the manners "rate" and "lost".
 * A verb such as "humbim" can therefore mean money lost on a site as well as an offer that was not
 * won, and the other concepts found in the question have to decide which. A change here moves all
 * three at once.
 */
const LOSES = stems("=humb, humba, humbe, humbi, humbj, humbu");

/** "Nicht rentabel", "sans bénéfice", "nuk kanë fitim", but not "le plus rentable" */
const UNPROFITABLE = stems(`
  nicht, nicht mehr, kein, keine, keinen, ohne, non, pas, pas tres, pas de, ne sont plus, nest plus, aucun, aucune,
  sans, pa, nuk kemi, skemi, nuk jane, sjane, nuk eshte, seshte, nuk kane, skane, nuk ka, ska, nuk sjellin, nuk sjell`)
  .flatMap((not) =>
    stems("rentab, profitab, lohnend, gewinn, benefice, marge, fitim").map(
      (gain) => `${not} ${gain}`,
    ),
  )
  .concat(
    stems(`
      unrentab, unprofitab, jorentab, jofitim, lohnen sich nicht, lohnt sich nicht, sich nicht lohn, rechnen sich nicht,
      rechnet sich nicht, sich nicht rechn, verdienen wir nichts, rapportent rien, rapporte rien, gagnons rien,
      gagne rien, nuk fitoj, sfitoj`),
  );

/** "Rapporte" alone may be what a site earns in French. */
const REPORTS = stems("arbeits, bau, bautages, baustellen, tages, wochen").flatMap((of) => [
  `${of}bericht`,
  `${of}rapport`,
]);

/**
 * This list is used twice: as the whole of "tax", and added to the end of "pay". A question with
 * "mwst" therefore has both concepts, while one with "gehalt" has "pay" alone, so "tax" is what
 * tells the two apart. Both are topics. Words for amounts with tax included, such as "brutto" or
 * "ttc", are kept in the manner "gross" and do not by themselves raise either topic. Like the
 * other shared lists, it has to stand above TOPICS, because the object reads it while the module
 * loads and a const cannot be read before its own line has run.
 */
const TAX = stems("umsatzsteuer, mehrwertsteuer, mwst, =tva, tvsh, impot, tatim");

/** "Ferienhaus" and "Krankenhaus" are names of sites. */
const HOLIDAYS = stems(`
  pushim, urlaub, resturlaub, conge, vacance, =ferie, =feriet, =ferien, restferien, ferienab, ferienanspr, ferienantr,
  ferienguth, ferienkal, ferienkonto, ferienplan, feriensaldo, ferienst, ferientag, ferienwoche, ferienzeit`);
/**
 * Added to "absent" and used alone as the manner "ill". "Krankentag" thus gives "absent" and "ill"
 * but not "vacation", which takes the holiday words alone. Since "ill" is no topic, it is "absent"
 * that makes such a question one about the firm's work. Accidents count as illness here too. The
 * compounds are listed piece by piece, "krankenschein", "krankenst", "krankentag", because a bare
 * "kranken" as a beginning would also match the hospital that may be the name of a site. A new
 * compound therefore needs its own entry rather than a shorter stem.
 */
const ILL = stems(`
  mjekesor, en arret, arrets maladie, =krank, =kranke, =kranken, krankg, krankh, krankm, kranks, krankt, krankenschein,
  krankenst, krankentag, malad, semur, semundj, smur, smut, =unfall, unfalltag, =accident, aksident`);

/** Who works for the firm. */
const STAFF = stems(`
  mitarbeit, arbeiter, angestellt, beschaftigt, =leute, =leuten, =manner, jungs, kolleg, ouvrier, employe, salarie,
  collaborat, =gars, punetor, puntor, punonjes, punetar, djem`);

/** "Welcher Mitarbeiter", "quels salariés" */
const WHICH_STAFF = stems(`
  welcher, welche, welchen, welchem, wessen, quel, quels, quelle, quelles, cili, cilin, cilit, cilet, cilat, cilen`).flatMap(
  (which) => STAFF.map((who) => `${which} ${who.replace("=", "")}`),
);

/** What others owe the firm. */
const CLAIMS = stems(
  "forderung, restzahlung, restforderung, ausstand, aussenstand, debitor, debiteur, creance, impaye",
);

/**
 * Joins each of the six negations with each of the five words for being late, which makes 30
 * phrases such as "nuk jane me vones" or "skane vone". The parts are joined by one space, so a
 * phrase covers a negation directly before its word; that is why "me vones" and "ne vones" are
 * listed beside plain "vones". flatMap keeps the result a flat list of strings, which concat in
 * "undue" relies on. The bare words "vones" and "vonu" also stand in "overdue" and "late", so a
 * negated sentence can carry those concepts together with "undue", and nothing here takes them
 * away.
 */
const NOT_LATE = stems("nuk jane, sjane, nuk eshte, seshte, nuk kane, skane").flatMap((not) =>
  stems("me vones, ne vones, vones, vonu, vone").map((late) => `${not} ${late}`),
);

/** Offers, or work. */
const UNFINISHED = stems(`
    fertig machen, fertig schreiben, fertigmachen, fertigschreiben, fertigstellen, finir le devis, finir loffre,
    terminer le devis, terminer loffre, me e kry oferten, me perfundu oferten,
    noch fertig, noch nicht fertig, encore termin, encore fini, ende me i perfundu, ende me perfundu,
    ende per te perfundu, duhet me i kry ende, duhet me i perfundu, me i kry ende`);

/** "Për me i pagu", "kemi me pagu" */
const TO_PAY = stems("duhet, per, dicka, kemi, kam, mbet, mbetet, mbeten").flatMap((must) =>
  stems("me pagu, me i pagu, me e pagu, me ia pagu, me ja pagu").map((pay) => `${must} ${pay}`),
);

/**
 * Words that name an appointment by themselves, kept apart from PLANNED although "calendar" joins
 * both. conceptsIn needs the difference: when a question also speaks of an invoice or an offer,
 * "calendar" stays if one of these words is there and goes if it came from PLANNED alone. So it
 * matters where a new phrase is put. Here it holds its ground beside "rechnung"; in PLANNED it
 * gives way to it. Some entries are phrases such as "was vor" or "auf dem programm", where the
 * single words would say too little to count as an appointment.
 */
const APPOINTMENTS = stems(`
  termin, takim, takoh, rendez, =rdv, kalendar, kalender, calendrier, agenda, planifik, planning, besichtig, visite,
  besprechung, =reunion, =reunions, =meeting, =meetings, mbledhj, =prevu, =prevus, =prevue, auf dem programm,
  kemi ne program, programm heut, programm fur, =programme, programi, was vor, treffe, wann sehe ich, wann sehen wir,
  quand sehe, quand je vois, quand est ce que je vois, quand on voit, quand est ce quon voit, quand voit on,
  kur e shoh, kur e takoj, geplant, quest ce que jai demain, quest ce que jai aujourd, quest ce quon a demain,
  quest ce quon a aujourd, jai quoi,
  on a quoi`);

/** How many offers are accepted */
const RATES = stems(`
  annahmequote, abschlussquote, trefferquote, erfolgsquote, taux de reussite, taux de succes, taux d acceptation,
  perqindja e sukses, shkalla e suksesit, shkallen e suksesit, shkalla e pranimit,
  shkallen e pranimit`);

/** What is asked about: any of them makes a question one about the firm's work. */
export const TOPICS = {
  invoice: stems(`
    fatur, rechnung, facture, factur, abschlagsrechnung, schlussrechnung, ausgangsrechnung, offene posten,
    offenen posten`),
  offer: stems(`
    ofert, angebot, offre, propose, ofru, devis, =devi, kostenvoranschlag, offert, kostenanschlag`).concat(
    RATES,
  ),
  overdue: stems(`
    erinnerung schick, erinnerung verschick, erinnerung send, erinnerung schreib, erinnerung bekomm, zahlt am spatesten,
    zahlt immer am spatesten, paie le plus tard, paient le plus tard, paguan ma von, pagun ma von, gjithmone vone,
    paguan vone, paguajne vone, pagujn vone, gemahnt, vones, vonu, vonoh, =vonon, =vonojne, kaluar afat, kalu afat,
    =voni, ka kaluar afati, uberfallig, saumig, mauvais payeur, mahnung, mahnen, mahnwesen, verspat, im verzug, in verzug,
    zahlungsverzug, eshte vone, jane vone, vone me pag, en retar, du retard, de retard, dois je relancer,
    faut il relancer, devons nous relancer, retard de paiement, =retards, =relance, =relances, peux relancer,
    dois relancer, faut relancer, on relancer, a relancer, retardataire, echu, rappel, relance de paiement, zu spat,
    ruckstand, zahlungsruckstand, verejtje, vertejtje, kujtes, zahlungserinner, qui relancer, relancer qui,
    uber der frist, frist uberschritten, frist verpasst, frist vorbei, frist ist vorbei, zahlungsfrist uberschritten,
    zahlungsfrist vorbei, zahlungsfrist ist vorbei, zahlungsfrist ist abgelaufen, zahlungsfrist abgelaufen,
    uber dem zahlungsziel, zahlungsziel uberschritten, zahlungsziel vorbei, depasse lecheance, depasse l echeance,
    depasse le delai, depasse le terme, echeance depasse, echeance est depasse, delai depasse, delai est depasse,
    hors delai, afati ka kalu, afati u ka kalu, afati i ka kalu, tejkalu afat, tejkaluar afat`),
  revenue: stems(`
    lauft das jahr, lief das jahr, lauft der monat, lief der monat, shit, qarkullim, xhiro, te ardhura, te hyra,
    hyrat, umsatz, =chiffre, =chiffres, umgesetzt, verkauf, einnahm, =geschaft, erlos,
    chiffre daffaire, chiffre d affaire, chiffre affaire, chifre daffaire, vente, vendu, =ca, recettes, revenus,
    kemi faturu, ardhurat, fakturier, in rechnung gestellt`),
  payin: stems(`
    erwarten wir, attendons, presim, para vijne, paret vijne, pare vijne, hyjne, lek na hyn, pare na hyn, para na hyn,
    na hyn pare, me na hy, pritet me hy, pritet te hy, priten te hy, priten me hy, doit rentrer, va rentrer, arketu,
    arketim, =reglements, pagesat, pagesa, kam marr, kemi marr, kane hyr, ka hy, kan hy, kane hy, zahlungseing,
    eingegangen, eingenommen, reingekomm, hereingekomm, eingezahlt, zahlungen, uberweisung, virement, geldeingang,
    paiements, encaiss, rentre comme argent, argent est rentre, argent est entre, ce qui est rentre,
    ce que est rentre, rentrees, recu de l argent, =rein, geld gekommen, geld da, ardh pare, =zahlung, =paiement,
    pagesa e fundit`),
  paid: stems(`
    bezahlt, gezahlt, beglichen, =zahlt, uberwiesen, =pagu, =paguan, paguar, =paguaj, =paye, =payee, =payes,
    =payees, =paie, =paient, =angezahlt, =verse, =versee, =pague, begleichen, =regler, =regle, =reglee, =regles,
    =reglees, bezahlen, =zahlen, =payer, =virer`),
  /** What the firm has to pay itself. */
  bills: stems(`
    eingangsrechnung, lieferantenrechnung, kreditor, kriegt noch, bekommt noch, zahlen wir, bezahlen wir, on paie,
    nous payons, paguajme, zu prufen, a verifier, per kontroll, per tu kontroll, zu verbuchen,
    a comptabiliser, per tu kontabiliz, dois encore quelque, doit encore quelque chose a,
    unsere schulden, wir schulden, nos dettes, fatura hyrese, faturat hyrese, schulden wir,
    schulde ich, wir schulden, geld von uns, argent de nous, pare prej nesh, kemi borxh, borxh kemi, kam borxh,
    devons nous de largent, devons nous de l argent, combien devons nous, combien doit on, que doit on a, =on doit a,
    =quon doit a, =devons a, =dois a, combien on doit, on doit combien, on doit de largent, on doit de l argent`),
  owes: stems(`
    schuld, argent va rentrer, borxh, nous doit, nous doivent, me doit, combien doit, combien doivent, doit encore,
    doit de largent, doivent de largent, ils doivent,
    elles doivent, doit le plus, doivent le plus, doit on le plus, devons nous le plus, doit on de largent,
    devons nous de largent, =dette, =dettes, na detyroh, nuk na ka pagu`).concat(CLAIMS),
  hours: stems(`
    =ore, =oren, =ores, =oret, =oreve, =oresh, koha e pun, kohen e pun, temps de travail, orar, stunde, =std,
    heure, =heurs, arbeitszeit, zeiten, arbeitsstunde, stundenzettel, horaire`),
  site: stems(`
    auf dem bau, auf den bau, am bau, sur le terrain, ne teren, kantier, punisht, vendpunisht, baustell, chantier,
    objekt, =projekt, =projekte, =projekten, =projekti, =projektin, =projektit, =projektet, =projekteve, projet,
    bauvorhaben, offene auftrage, offenen auftrage, viele auftrage, auftrage offen, auftrage sind offen, sa pune kemi,
    sa pune i kemi, cilat pune, vendpunim, vende te punes, vendet e punes, vende pune, cilat ndertime, sa ndertime,
    ndertimet, ne ndertim, pune te hapura, punet e hapura, auftrage haben wir, laufende auftrage, laufenden auftrage,
    auftrage laufen,
    auftrage haben wir gerade`),
  budget: stems(`
    buxhet, fitim, kalkul, budget, perd de,
    perdent, perdons, =gewinn, =gewinne, verlust, =marge, =marges, =margen, =rest, restera, restbudget, restgeld, restlich,
    =reste, benefice, perte, materialkosten, gagne sur, gagne avec, verdient an, verdient bei, verdient mit, fituam,
    nachkalk, rentab, kosto, kosten, =cout, =couts, rechnet sich, rechnen sich, =lohnt, =lohnen, gewinnbring,
    perdu de largent, perdu de l argent, =teurer, plus cher que, ma shtrejt, dans le rouge, rote zahlen, roten zahlen, ubrig,
    =noch drin, gagner de l argent, gagner de largent, gagne de largent, gagne de l argent, gagnons, perd le plus,
    perdons le plus, perdu le plus, draufzahl, draufgezahlt, draufleg, draufgelegt, hangen geblieben, hangen blieb,
    ubrig geblieben, verdienen wir an, verdienen wir mit, verdienen wir bei, verdienen wir auf, im plus, im minus,
    ne plus, ne minus, geld verl`).concat(REMAINS, LOSES, UNPROFITABLE),
  spent: stems(`
    wie teuer war, kostet uns, nous coute, na kushton, gekostet, a coute, ont coute, ka kushtu, kane kushtu, kushtoi`),
  /** What was bought for a site. */
  material: stems("material, materiel, materiaux, baustoff"),
  /** What a supplier has taken off. */
  credit: stems(`
    gutschrift, un avoir, =avoirs, lavoir, note de credit, notes de credit, note kredit, nota kredit, noten e kredit,
    notat e kredit, nota e kredit`),
  /** Of suppliers, not by customers. */
  bought: stems(`
    kaufen wir, kauften wir, achetons, achetions, =gekauft, eingekauft, =einkauf, =einkaufe, =achete, =achetes,
    =achetee, =achetees, =achat, =achats, =ble, =bler, =blere, =blejme, =blejm, =blerje, =blerja, =blerjet,
    liefert uns, beliefert uns, nous fournit, =nous vend, =nous vendent, na shet, na furnizon`),
  expenses: stems(`
    ausgaben, ausgegeben, eingekauft, depens, shpenz, harxhu, tankkosten, spritkosten, dieselkosten, benzinkosten,
    treibstoffkosten, telefonkosten, versicherungskosten, frais de carburant, frais de telephone`),
  deadline: stems(`
    je dois faire, on doit faire, =dringend, =dringende, =urgent, =urgente, =urgents, urgjent, heute wichtig,
    dois commander, dois je commander, faut commander, muss ich bestell, mussen wir bestell, muss bestell,
    duhet me porosit, kemi me porosit, encore commander, noch bestell, zu bestellen, ende me porosit, skad, skadenc,
    afat,
    frist, aufgabe, =tache, =taches, =detyre, =detyren, detyra, ablauf, lauft ab, ablauft, fallig, est due, elle due, sont dues, echeanc, echoi,
    expir, delai, =tuv, =tuev, =mfk, hauptuntersuchung, expertise, au controle, controle technique, =ct,
    =controles, =prufungen,
    kontroll teknik, renouvel, erneuer, =verlangern, rinov, zu erledigen, kontrollen teknik, kontrollin teknik,
    kontrolli teknik, pakry, pa kry, pa u kry, per te kryer, per te bere, erledigt sein, etre fait, me u kry,
    me u perfundu, duhet te kryej, me kry, me e kry, me i kry, me u bo, me u bere, duhet me ba, duhet me bere,
    cka duhet me bo, qka duhet me bo, cfare duhet me bo, dois faire quoi, erledigen, erledigt werden, zu tun,
    gemacht werden, a faire, que faire aujourd, dois pas oublier, faut pas oublier, nicht vergessen, guxoj me harru,
    mos harroj, mos me harru, mos ta harr, kam me ba, kam me bo, kam me bere, kemi me ba, kemi me bo, kemi me bere,
    duhet te bej, ne kontroll, muss ich heut, muss ich morgen, muss ich dies, mussen wir heut, mussen wir morgen,
    mussen wir dies, dois je faire aujourd, dois je faire demain, dois je faire cette, dois je faire dans,
    dois je faire la, per te bo, per me bo, per me ba, me bo sot, nachbestell, commander quoi, etre commande`),
  calendar: APPOINTMENTS.concat(PLANNED),
  price: stems(`
    cmim, kushton, kushtojn, sa e kam, sa e ke, sa e marr, sa marrim, sa kerkojm, preis, einheitspreis, stundensatz,
    stundenansatz, taux horaire, kosten fur ein, cout d un, kosto per nje, cest combien, darf ich fur,
    kriegen wir fur, bekommen wir fur, kostet, wie teuer ist, wie teuer sind, was kosten, wieviel kosten,
    wie viel kosten, verlangen, verrechnen wir, berechnen wir, prix, coute, tarif, katalog, catalogue, leistungskatalog,
    prestation, nehmen wir fur, wie viel fur, wieviel fur, sa per , combien pour, facture lheure, facture l heure,
    facture une heure, facture t on lheure, facture t on l heure, faturojme oren, faturojm oren, faturojme per ore,
    faturojm per ore, on facture pour, je facture pour, facturons pour, combien on prend, on prend combien,
    combien on demande, facture t on la, facture t on le, facture t on un, rechnen wir fur, pro stunde, par heure,
    verlangt man, was nimmt, was nehmen, wieviel nimmt, wie viel nimmt`),
  customer: stems(`
    klient, kunde, kunden, client, auftraggeber, bauherr, pronar, proprietaire, eigentumer, maitre douvrage,
    maitre d ouvrage, chantier de qui, a qui est le chantier, a qui est ce chantier, le chantier a qui, i kujt,
    i takon, gehort, appartient`),
  contact: stems(`
    telefon, =tel, numr, =numer, nummer, numero, telephone, telephoniq, rufe ich bei, ruf ich bei, appeler chez, =nr, =email, =emails, emailad, emaili, e mail, =mail, maili,
    courriel, adres, =wohnen, banojn, anschrift, kontakt, contact, natel, handy, =mobil, =mobile, mobilnum, mobiltel,
    mobilfunk,
    portable, celular, erreich, wohnt, =banon, habite, coordonnee, ansprechp, interlocuteur`),
  absent: HOLIDAYS.concat(
    ILL,
    stems(`
      abwesend, absent, absence, abwesenheit, fehltag, fehlzeit, =weg, gefehlt, mungon, mungu, mungese, mungesa,
      =frei haben, freigenommen, militar, zivilschutz, service militaire, ushtri`),
  ),
  vacation: HOLIDAYS,
  reports: stems(`
    bon de travail, bons de travail, raport, bericht, =rapport, =rapports,
    welche rapporte, offene rapporte, viele rapporte, unterschriebene rapporte, unterschriebenen rapporte,
    abgerechnete rapporte, verrechnete rapporte, unsere rapporte, alle rapporte, neue rapporte, letzten rapporte,
    keine rapporte, die rapporte, rapporte sind, rapporte wart, regie, regieaufwand, regieleistung, regieschein, regji`).concat(
    REPORTS,
  ),
  vehicle: stems(`
    automjet, makin, kamion, fahrzeug, fuhrpark, =auto, =autos, =lkw, =lkws, =pkw, =pkws, lastwagen, transporter, =bus,
    =busi, =busin, =busit, bulli, vehicul, camion, voiture, fourgon, reifen, pneu, pritsche, anhanger, lieferwagen,
    firmenwagen, firmenfahrzeug, firmenauto, dienstwagen, burowagen, remorque, rimorkio, furgon, =kombi, =kombin,
    =kombit, =goma, =gomat, gomave, vignette, vinjet, leasing, lizing, =tuv, =tuev, =mfk, hauptuntersuchung,
    controle technique, kontroll teknik, kontrollin teknik, kontrolli teknik, vetur, rimorkj, =kerr, =kerri, =kerrin,
    =kerrit, =kerre, =kerret, =kerrat, =kerreve, =wagen, =wagens, kilometerst, kilometrag, kilometrazh,
    kennzeich, nummernschild, immatricul, =targa`),
  /** How a vehicle is, and what it uses. */
  condition: stems("kilomet, =km, kennzeich, nummernschild, immatricul, targa").concat(DAMAGED),
  fuel: stems(
    "tank, getankt, vertankt, sprit, diesel, benzin, treibstoff, carburant, gasoil, naft, karburant",
  ),
  weather: stems(
    "=moti, =mot, wetter, meteo, =regen, regnet, shi , pluie, quel temps, pleuv, bie shi",
  ),
  /** Nothing of it stands in the data. */
  pay: stems(`
    =lohn, =lohne, lohnk, lohnab, lohnz, gehalt, gehalter, mindestlohn, verdien, stundenlohn, salaire, =gagne,
    rrog, =paga, =pagen, =paguhet, kemi fitu, minusstunde`).concat(TAX),
  tax: TAX,
  overtime: stems(`
    uberstunde, uberzeit, heures sup, ore shtes, oret shtes, jasht orar, jashte orar,
    ore ekstra, oret ekstra, kohe shtes, kohen shtes`),
  clothes: stems(`
    kleidung, arbeitskleid, kleidergross, konfektionsgross, schuhgross, =schuhe, =schuhen, sicherheitsschuh,
    arbeitsschuh, arbeitshose, =hose, =hosen, arbeitsjacke, =jacke, =jacken, handschuh, schutzhelm, =helm, =helme,
    vetement, pantalon, chaussur, pointure, =gants, =casque, =casques, =veste, =vestes, rroba, rrobe, veshj, kepuc,
    pantall, pantallon, doreza, xhaket, =helmeta, =helmete, =jakn, =jaka, =jake, =jakes, =jaken, =jakna, =jaknes,
    =jaknen, =jakne, =jaknat, jackengross, hosengross, warnwest, stiefel, =bottes, cizme, schutzkleid`),
  /** Who may drive what. */
  licence: stems(`
    fuhrerschein, lkw schein, anhangerschein, fuhrerausweis, =permis, poids lourd, peut conduire, peuvent conduire,
    =patent, patente, patenten, kamion vozi, lkw fahren, lastwagen fahren, =vozit kamion, =nget kamion, =ngas kamion,
    vozise kamion, me vozit kamion, vozit rimorki, terhjek rimorki`),
  /** What the firm is bound to for a time. */
  contract: stems(`
    vertrag, vertrage, arbeitsvertrag, contrat, kontrat, kundigungsfrist, kundbar, resiliation, resilier,
    prishja e kontrat, prishjen e kontrat`),
  birthday: stems("geburtstag, geburtsdatum, ditelindj, ditlindj, anniversaire, date de naissance"),
  responsible: stems(
    "verantwortlich, zustandig, ansprechp, personi i kontakt, personin e kontakt, personne de contact, responsable, en charge, interlocuteur, pergjegj, =shefi, vorarbeiter, =polier, =poliere, =poliers, chef d equipe, chef dequipe",
  ),
};

/** How it is asked: they say nothing about the topic. */
const MANNERS = {
  open: stems(`
    hapur, pendent, sjane pagu, pa pagua, pa pagu, papagu, papagua, ska pagu, se ka pagu, se kane pagu, si ka pagu,
    nuk ka pagu, nuk e ka pagu, nuk i ka pagu, skan pagu, skane pagu, nuk kan pagu, pa u pagu, spaguan, pa pergjigj,
    =offen, offene, offensteh, unbezahlt, nicht bezahlt, nicht gezahlt, nicht uberwiesen, nicht beglichen,
    nicht alles bezahlt, ohne zahlung, sans paiement, pa pages, ausstehend, ausstand, noch aus, =ouvert, =ouverts,
    =ouverte, =ouvertes, impaye, pas paye, pas encore paye, pas encore regle, pas regle, toujours pas, non paye,
    en attente, a encaisser, nicht entschieden, pas tranche`),
  waiting: stems(`
    wartet, angebote warten, offerten warten, auf antwort, attend une rep, attendent une rep, attente de rep, attente dune rep, anrufen, anzurufen,
    nachtelefonier, appeler, rappeler, =me thirr, me i thirr, therras, therrit, thirrur, pergjigj, kujtu, nachfass,
    nachgefasst, nachhak, keine antwort, ohne antwort, nicht geantwortet, keiner reagiert, niemand reagiert,
    nicht reagiert, keine ruckmeldung, ohne ruckmeldung, nicht beantwortet, unbeantwortet, =presin, sans repons,
    pas repondu, pas eu de reponse, pas de reponse, relanc, kujto, rikujto, erinner`),
  /** "Wie viele Mahnungen haben wir verschickt?", but not "Wem muss ich eine schicken?" */
  reminder: stems(
    "=erinnerung, =erinnerungen, mahnung, zahlungserinnerung, rappel, =relance, =relances, kujtes, vertejtje, verejtje, paralajmerim",
  ),
  sent: stems(`
    verschickt, geschickt, gesendet, versendet, geschrieben, ka shkru, kane shkru, kemi shkru, rausgegangen, rausgeschickt, =raus, =draussen, =bekommen,
    erhalten, =envoye, =envoyee, =envoyes, =envoyees, =recu, =recue, =recus, =parti, =partie, =parties, =dergu,
    derguar, kemi bo, kemi bere, ka marr, kane marr, e marr, te marr`),
  /** "Was haben wir ihm angeboten?" */
  offered: stems("angeboten, =propose, =proposes, =ofru, =ofruar"),
  reminded: stems(`
    gemahnt, an die zahlung erinnert, ete relance, avons relance, =on a relance, =jai relance, =ai relance,
    =on a relances, =a t on relance, =a t on relances, =relancee, =relancees, kemi paralajmeru`),
  /** What the hours on a site cost. */
  labor: stems(`
    lohnkosten, arbeitskosten, personalkosten, main doeuvre, main d oeuvre, hat die arbeit,
    kostet die arbeit, ka kushtu puna, kushtoi puna, a coute le travail, couts salariaux,
    cout salarial, kosto e pun, kostot e pun, kostoja e pun, kosto e pag, kostot e pag, kostoja e pag`),
  /** With taxes. */
  gross: stems("=brutto, =bruto, bruttobetrag, bruttosumme, =ttc, toutes taxes, taxes comprises"),
  rate: stems(`
    perqind, per qind, %, quote, rate, taux, =gagnes, avons gagne, on a gagne, jai gagne, pranu, pranohen, pranua, angenommen, accept, gewonnen, fitu,
    prozent, pourcentage, zuschlag, abgelehnt, =signe,
    =signes, =signee, =signees, unterschrieben, unterzeichnet, nenshkru, zugesagt, verloren, perdu, refus, refuzu`)
    .concat(LOSES)
    .concat(RATES),
  share: stems(`
    anteil, prozentual, =part, pjesa e, cfare pjese, perqind, per qind, %, quote, taux, prozent, pourcentage`).concat(
    RATES,
  ),
  /** It asks for what was, not for what is planned. */
  past: stems(`
    ka ba, kane ba, =war, =waren, =hatte, =hatten, gehabt, gefehlt, genommen, zuletzt, gearbeitet,
    krankheitstage, krankentage, kranktage, =ishte, =ishin, =kishte, =kishin, derniere fois, here te fundit,
    heren e fundit, kam qen, letzte mal, gemacht, a fait, ont fait, ka bo, kane bo, ka bere, kane bere,
    ka mungu, kane mungu, ka punu, kan punu, kane punu, ka qen, kan qen, kane qen, ka pas, kan pas, kane pas, kemi pas,
    ka marr, kan marr, kane marr, deja pris, a eu, ont eu, a pris, ont pris, =etait, =etaient, =avait,
    =avaient, travaillait, travaillaient, manquait, manquaient, =venait, =venaient, arbeitete, =fehlte, =fehlten,
    wer kam, wann kam, =kamen, mungoi, =munguan, punoi, =punuan, =erdhi, =erdhen, a travaille, ont travaille, a fete,
    ont fete, ka festu, kane festu, gefeiert, =ete, jours de maladie, est alle, sont alle, ka shku, kane shku,
    =gefahren, =gegangen`),
  /** Nobody plans to be. */
  ill: ILL,
  military: stems("militar, zivilschutz, service militaire, ushtri"),
  /** "Was hat er bezahlt?" */
  amount: stems(
    "schon was, etwas, was hat, wie viel, wieviel, combien, sa ka, sa na ka, sa me ka, sa te ka, cka ka, cfare ka",
  ),
  wage: stems(
    "=lohn, =lohne, gehalt, verdien, stundenlohn, salaire, =gagne, rrog, =paga, =pagen, =paguhet, =fiton, =touche",
  ),
  obliged: stems("=muss, =mussen, soll ich, sollen wir, =dois, =doit, =devons, =doivent, duhet"),
  /** "Wann zahlt er?" asks ahead, too. */
  willPay: stems(`
    wann zahlt, wird zahlen, werden zahlen, va payer, vont payer, va regler, vont regler, quand paie,
    kur paguan, do te paguaj, do paguaj`),
  /** "Was kommt am Montag rein?" */
  coming: stems(
    "=kommt, =kommen, erwarten wir, va rentrer, vont rentrer, =arrivent, attendons, =vijne, do te vij, =hyjne, =hyjn, =hyn, =pritet, =priten, =presim",
  ),
  /** "Wie viel haben wir im Januar gemacht?" */
  made: stems("=gemacht, =gebaut, =construit, =fait, =faits, =bere, =bo, =bone"),
  which: stems(
    "=welches, =welcher, =quel, =quelle, =cili, =cila, =welche, =quels, =quelles, =cilat, =cilet, =cilen, =cilin",
  ),
  /** Dates of a person, not of his days. */
  personal: stems(`
    geburtstag, geburtsdatum, ditelindj, ditlindj, lindjes, anniversaire, date de naissance, schon bei uns, seit wann,
    schon in der firma, schon im betrieb, schon dabei, schon in unser, depuis quand, depuis combien de temps,
    combien de temps que, prej kur, qe kur, qe sa koh, prej sa koh, sa kohe ka, ka sa koh, ardh ne firm, erdhi ne firm,
    wie alt, quel age, sa vjec, sa vjet`),
  /** "Wann hat Nadine angefangen?" */
  began: stems(`
    angefangen, begonnen, gestartet, losgegangen, =a commence, a deja commence, avons commence, ont commence,
    t il commence, t elle commence, t on commence, =a demarre, avons demarre, ka fillu, kemi fillu, kane fillu,
    =filloi, filluam, =nisi, ka nis, kemi nis`),
  /** "Wann geht es dort los?" */
  begins: stems(`
    baubeginn, =beginn, =beginnt, =beginnen, =startet, =starten, =fangt, =fangen, geht es los, gehts los,
    gehts dort los, gehen wir los, =commence, =commencent, =demarrent, commencons, debut du chantier,
    debut des travaux, =demarre, demarrons, =fillon, fillojm, fillojn, me fillu, fillimi i, =niset, nisim`),
  already: stems("=schon, deja, tashme"),
  average: stems("durchschnitt, im schnitt, im mittel, moyen, mesatar"),
  monthly: stems(`
    nach monat, pro monat, je monat, jeden monat, monatlich, monatsweise, monatsumsatz, monatsumsatze, quartalsweise,
    pro quartal, je quartal, nach quartal, jedes quartal, pro jahr, je jahr, nach jahren, par trimestre,
    chaque trimestre, =par an, par annee, sipas tremujor, cdo tremujor, sipas vit, =cdo vit, par mois, chaque mois,
    mensuel, =ne muaj, sipas muaj, per muaj, cdo muaj, mujor`),
  /** "Wann ist Tobias zu uns gekommen?" */
  came: stems(
    "=gekommen, wer kam, =kamen, eingetreten, eingestellt, embauche, est arrive, est entre, est venu, ka ardh, =erdhi",
  ),
  /** On the phone, when work begins. */
  stamped: stems(
    "zu stempeln, =stempeln, stempel fehl, fehlende stempel, de pointer, pointages manqu, me stempl, stempla mungo, stempla po mungo, gestempelt, eingestempelt, ausgestempelt, =pointe, =pointes, stemplu, stempluar",
  ),
  quit: stems(`
    feierabend, ausgestempelt, aufgehort, heimgegangen, nach hause, =a fini, quitte, rentre chez, ka mbaru, ka kry,
    ka perfundu, ka shku`),
  last: stems(
    "=kurzesten, =neueste, =neuester, =neuestes, =neuesten, plus recent, plus recente, notre dernier, =letztes, =zuletzt, =letzter, =letzte, letzten einkauf, en dernier, le dernier, dernier achat, derniere, i fundit, te fundit, blerja e fundit",
  ),
  /** With the firm, not with a customer */
  withUs: stems(`
    dienstalt, anciennet, employe le plus ancien, employe est le plus ancien, salarie le plus ancien,
    salarie est le plus ancien,
    bei uns, in der firma, im betrieb, im team, chez nous, dans l entreprise, dans lentreprise, dans la boite, te ne,
    ne firm, ne kompani`),
  since: stems("seit wann, depuis quand, prej kur, qe kur"),
  unsigned: stems(`
    nicht unterschrieben, nicht signiert, ohne unterschrift, pas signe, non signe, sans signature, pa nenshkru,
    a signer, faire signer, encore signer, noch unterschreiben, ende me nenshkru, zu unterschreiben,
    unterschrieben werden, unterschreiben lassen, per nenshkrim, per tu nenshkru, me u nenshkru, panenshkru,
    sjane nenshkru, nuk jane nenshkru, nuk eshte nenshkru`),
  /** "Welche Baustellen haben wir in Lahr?" asks for all of them. */
  sites: stems(`
    =baustellen, kantiereve, punishteve, projekteve, =projekte, =chantiers, =projets, =kantiere, =kantieret,
    =projektet, =punishte, =punishtet, =vendpunishte, =vendpunishtet, =objekte, =objekten, =objektet, =objekteve,
    pro baustelle, je baustelle, jede baustelle, par chantier, chaque chantier, cdo kantier, secili kantier, secilin kantier,
    sipas kantier`),
  /** The assistant itself. */
  you: stems(`
    was kannst du, was machst du, bist du, du mir helfen, sie mir helfen, du helfen, hilf mir, helfen sie mir,
    me me ndihm, mundesh me ndihm, cka mundesh me bo, cka mundesh me ba, cka din me bo, cka mund te b,
    cfare mund te b, cka di, kush je, que sais tu, que tu sais, tu sais faire, tu peux faire, es tu, peut faire ruvo,
    ruvo peut faire, kann ruvo`),
  insured: stems("versicher, assuranc, =assure, =assuree, sigurim, siguruar"),
  what: stems(`
    dire ce que, savoir ce que, =quavons, =quat on, =qua t on, =was, =cka, =qka, =cfare, =cfar, =quoi, quest ce`),
  supplier: stems("lieferant, fournisseur, furnitor"),
  /** Who works for the firm on its sites. */
  subs: stems(
    "subunternehm, nachunternehm, fremdleist, fremdfirm, sous traitan, soustraitan, nenkontrakt, nen kontrakt, nenkontraktor, subkontrakt",
  ),
  /** "Wann wurde Nadine eingestellt?" */
  hired: stems(
    "eingestellt, eingetreten, angeheuert, embauche, =entree chez, est elle entree, est il entre, =engage, =engagee, punesu, ka hy ne pune, hyri ne pune, marre ne pune, marr ne pune",
  ),
  may: stems("kann ich, darf ich, kann man, je peux, puis je, peut on, mundem, a muj, a mund te"),
  /** How one gets onto a site. */
  access: stems(`
    ins gebaude, wie komme ich, wie kommen wir, wie kommt man, schlussel, zugang, zufahrt, parkplatz, =parken, parkiere,
    se garer, =garer, stationner, parkoj, parkojm, parkim, =kod, =kodi, =kodin,
    komme ich rein, kommen wir rein, kommt man rein, on rentre, on entre, entrer, je rentre, =code, =cle, =cles,
    acces, celes, celsi, celsa, =hyrja, hyjm, hyhet, qasj`),
  /** What is still to be looked at. */
  check: stems("prufen, verifier, controler, kontroll, verbuch, comptabilis, kontabiliz"),
  deposit: stems(
    "anzahlung, angezahlt, anbezahlt, une avance, lavance, =avances, abschlag, akonto, teilrechnung, acompte, facture de situation, factures de situation, paradhen, parapag",
  ),
  /** The invoice that takes off what was paid before. */
  settled: stems(`
    schlussrechnung, endabrechnung, facture finale, factures finales, facture de solde, factures de solde,
    facture definitive, fatura perfundimtare, faturen perfundimtare, fature perfundimtare`),
  leased: stems("leasing, lizing"),
  /** "Umsatz insgesamt" */
  ever: stems(`
    insgesamt, komplett, =total, en tout, krejt, gjithsej, jemals, bis jetzt, bis heute, jusqua maintenant,
    jusqua present, jusqua aujourdhui, deri tash, deri tani, deri sot`),
  /** "Was kommt bis Ende des Monats rein?" */
  still: stems(
    "erwart, attendons, presim, =noch, bis ende, bis monatsende, =encore, dici, d ici, =ende, =edhe, deri ne fund",
  ),
  answered: stems(`
    geantwortet, gemeldet, auf antwort, ohne antwort, sans repons, was gesagt, etwas gesagt, nichts gesagt, repondu,
    donne des nouvelles,
    dit quelque chose, rien dit, pergjigj, thene dicka, thene diqka, thone diqka, thone dicka, tha dicka, tha diqka`),
  /** "Wie lange gilt sein Staplerschein?" */
  valid: stems("=gilt, =gelten, gultig, valable, =vaut, =vlen"),
  /** What an employee has learned, and a paper proves. */
  paper: stems(
    "attestation, habilitation, befahigung, vertetim, zertifikat, certifikat, certificat, nachweis, bescheinigung, =schein, =formation",
  ),
  /** What a site or a customer brought in. */
  earned: stems("verdient, =gagne, kemi fitu, fituam"),
  /** "Welche Baustelle bringt uns am meisten ein?" */
  brings: stems(`
    =bringt, =bringen, eingebracht, =gebracht, =abgeworfen, verdien, rapporte, =gagne, gagnons, =sjell, =sjellin,
    =sjelle, =sjellur, fitoj, =fiton, =fitu, fitim, rentab, lohnendst`),
  dearest: stems(`
    teuerst, =plus cher, =plus chere, ma shtrejt, me shtrejt, ma i shtrejt, ma e shtrejt, me i shtrejt, me e shtrejt`),
  /** What somebody has to do on a day is his place. */
  todo: stems("zu tun, zu machen, a faire, per te bo, per te ber, me ba, me bo, me bere"),
  /** "Kann ich den Anhänger haben?" */
  needs: stems(
    "=haben, brauch, =nehmen, leihen, =avoir, =prendre, besoin, =marr, =marrim, =kemi, na duhet",
  ),
  damaged: DAMAGED,
  /** "Wer hat dort gefliest?" */
  did: stems(
    "=wer hat, =wer haben, =qui a, =qui ont, =kush ka, =kush i ka, =kush e ka, =kush kan, =kush kane",
  ),
  /** "Wer hat schon lange nicht bezahlt?" */
  aged: stems(`
    =schon lange, =schon langst, =schon ewig, =seit langem, =seit langerem, =seit langer zeit, =seit ewigkeiten,
    depuis longtemps, depuis un moment, depuis tres longtemps, prej kohesh, qe kohe, kohe te gjate, ka kohe qe`),
  /** What isn't late yet. */
  undue: stems(`
    nuk u ka kalu afat, nuk ka kalu afat, nuk kane kalu afat, nuk i ka kalu afat, pa kalu afat,
    nicht fallig, nicht uberfallig, pas echu, pas en retard, skane skadu, nuk kane skadu, pa skadu, ska skadu`).concat(
    NOT_LATE,
  ),
  /** "Welche Baustelle ist als nächste fertig?" */
  first: stems(`
    als nachst, nachste rechnung, prochaine facture, fatura tjeter, fatura e ardhshme, zuerst, ma afer, me afer,
    en premier, le premier, i pari, e para`),
  oldest: stems(`
    zahlt am spatesten, zahlt immer am spatesten, paie le plus tard, paient le plus tard, paguan ma von, pagun ma von,
    dienstalteste, alteste, langsten, =ma gjate, =me gjate, plus ancien, plus longtemps, plus vieux, plus vieille,
    plus en retard, plus de retard, plus gros retard, plus grand retard, grossten verzug, ma e vjeter, ma e vjetra,
    ma te vjeter, me e vjeter, me e vjetra, se gjati, ma e vonu, me e vonu, ma te vonu, me te vonu, ma shume vones,
    me shume vones, ma se shumti vones, me se shumti vones, vonesen ma te madhe, vonesen me te madhe`),
  /** "Welches ist unser neuestes Fahrzeug?" */
  recent: stems(`
    =neueste, =neuester, =neuestes, =neuesten, =jungste, =jungstes, plus recent, plus recente, plus nouveau, =ma e re,
    =me e re, =ma i ri, =me i ri`),
  /** By their years: "Wer ist der älteste Mitarbeiter?" */
  eldest: stems(`
    =alteste, =altester, =altesten, plus age, plus agee, plus vieux, plus vieille, ma i vjet, me i vjet, =vjetri,
    =vjetra`),
  youngest: stems(
    "=jungste, =jungster, =jungsten, plus jeune, =jeune, =ma i ri, =me i ri, =ma i riu, =me i riu, =ma e re, =me e re",
  ),
  /** "Date de fin combles" */
  span: stems(`
    enddatum, endtermin, startdatum, anfangsdatum, date de fin, date de la fin, dates de fin, date de debut,
    dates de debut, date du debut, data e perfundimit, data e mbarimit, data e fillimit, daten e perfundimit,
    daten e mbarimit, daten e fillimit`),
  ends: stems("=kryhen, mbaroj, perfundoj, =finit, =finir, =finissent, =endet, =enden"),
  refused: stems("abgelehnt, verloren, refus, perdu, humb, refuzu"),
  accepted: stems(`
    gewonnen, gagn, fitu, angenommen, zugesagt, accept, pranua, pranu, =signe, =signes, =signee, =signees,
    unterschrieben, unterzeichnet, nenshkru`),
  /** "Die angenommenen Angebote von Faller", but "hat Faller das Angebot angenommen?" */
  sorted: stems(`
    angenommene, abgelehnte, gewonnene, verlorene, unterschriebene, acceptes, acceptees, refuses, refusees,
    =signes, =signees, gagnes, perdus, e pranuar, te pranuar, e refuzuar, te refuzuar, te nenshkruar`),
  /** Later than planned. */
  late: stems(`
    verspat, im verzug, in verzug, eshte vone, jane vone, im ruckstand, hinterher, zu spat, en retar, du retard,
    =retard, =voni, vones, vonu, vonoh`),
  /** "Welche Rechnung habe ich zuletzt geschrieben?" */
  newest: stems(`
    zuletzt geschrieben, zuletzt gestellt, zuletzt eine rechnung, =letzte rechnung, neueste rechnung,
    =derniere facture, fatura e fundit, faturen e fundit`),
  /** Written, but not sent. */
  draft: stems(`
    pas encore envoy, pas encore parti, brouillons, entwurf, entwurfe, brouillon, skic, nicht verschickt,
    nicht geschickt, nicht abgeschickt, nicht raus, pas envoy, pas parti, pa dergu, nuk eshte dergu, nuk jane dergu`).concat(
    UNFINISHED,
  ),
  unfinished: UNFINISHED,
  /** "Welches Fahrzeug muss bald zum TÜV?" */
  soon: stems(
    "dringend, =urgent, =urgente, =urgentes, urgjent, =bald, demnachst, bientot, prochainement, se shpejti",
  ),
  expired: stems("abgelaufen, =expires, =expirees, skaduar, kane skadu, ka skadu"),
  least: stems(`
    =ma pak, =me pak, plus petite, =kleinste, =kleinsten, =kleinster, =kleinstes, plus petit, ma se paku, me se paku,
    le moins, wenigsten, =niedrigste, =niedrigsten, =geringsten, schlechtest, =pire, plus mauvais, ma i keq, me i keq,
    plus bas, plus faible, ma te vogl, me te vogl, ma te vegj, me te vegj, ma e vogel, me e vogel, ma i vogel,
    me i vogel`),
  /** A site that costs more than it brings. */
  lost: stems(`
    mehr als geplant, mehr gekostet als, coute plus que prevu, coutent plus que prevu, kushton ma shume se,
    kushton me shume se, kushtojne me shume se,
    uber dem budget, uber budget, ubers budget, uber das budget, verlust, =minus, im minus, rote zahlen, roten zahlen,
    teurer als, depass, =perd, perdent, perdons, perdu de l, perdu le plus, perte, dans le rouge, plus cher que,
    draufzahl, draufgezahlt, draufleg, draufgelegt, kalu buxhet, kaluar buxhet, tejkal, ma shtrejt, geld verl`).concat(
    LOSES,
    UNPROFITABLE,
  ),
  hasLost: stems(
    "draufgezahlt, draufgelegt, geld verloren, perdu, kemi humb, kena humb, kane humb, ka humb, ka dal, kan dal, kane dal, =doli, =dolen",
  ),
  most: stems("=meisten, =meiste, le plus"),
  /** What a vehicle needs, and how far it has come. */
  consumes: stems("verbrauch, schluckt, consomm, harxhon"),
  driven: stems("gefahren, fahrt am, =roule, =roulent, ka ec, ka bo km"),
  tyres: stems("reifen, pneu, =goma, =gomat, gomave"),
  inspection: stems(`
    =regjistrimi, =regjistrimin, =regjistrimit, =regjistru,
    prufung, =tuv, =tuev, =mfk, hauptuntersuchung, expertise, controle technique, =controles, =ct, kontroll teknik,
    kontrollen teknik, kontrollin teknik, kontrolli teknik`),
  garage: stems(`
    werkstatt, kundendienst, service, revision, =entretien, wartung, olwechsel, =garage, vidange, servis, mirembajtj`),
  /** The word itself: what is late may be an invoice too. */
  term: stems("frist, afate, echeance, aufgabe, =tache, =taches, =detyre, =detyren, detyra"),
  billed: stems("=verrechnet, =berechnet"),
  unentered: stems(`
    nichts eingetrag, nichts erfasst, nichts geschrieben, nichts aufgeschrieben, nichts notiert, rien saisi, rien note,
    nuk ka shenu, ska shenu, nuk kane shenu, nuk ka shkru`),
  /** Work that has no invoice yet. */
  unbilled: stems(`
    pas encore factur, pas factur, zu verrechnen, noch verrechnen, zu fakturieren, noch fakturieren, per me fatur,
    per te fatur, per faturim, per tu fatur, nuk kemi fatur, skemi fatur, gati me u faturu, peux facturer,
    jetzt verrechnen, kann ich verrechnen, konnen wir verrechnen, in rechnung stellen, in rechnung zu stellen,
    on peut facturer, peut on facturer, pouvons facturer, mund te fatur, mundem me fatur, mundemi me fatur,
    mund me fatur, muj me fatur, muj me i fatur, muj me ja fatur, muj me ia fatur, mund ti fatur, mund ta fatur,
    abrechnen, abzurechnen, alles abgerechnet, alles verrechnet, alles fakturiert, tout est factur, tout factur,
    krejt e faturu, faturu krejt, faturuar krejt, krejt faturu, gjitha te faturu, arbeiten abgerechnet,
    arbeiten verrechnet, nicht abgerechnet, nicht verrechnet, nicht berechnet, nicht fakturiert, nicht in rechnung,
    rechnungen muss ich schreiben, rechnungen muss ich noch schreiben, noch eine rechnung von uns,
    noch ne rechnung von uns, keine rechnung gesch, keine rechnung gestellt, keine rechnung von uns,
    keine rechnung bekommen, pas recu de facture, pas encore recu de facture, nuk kane marr fatur, nuk ka marr fatur,
    pas envoye de facture, pas encore envoye de facture, pas fait de facture, pas encore fait de facture,
    pas eu de facture, pas encore eu de facture, nuk i kemi dergu fatur, nuk i kemi bo fatur, nuk i kemi bere fatur,
    edhe nje fature prej nesh, bekommt noch eine rechnung, bekommen noch eine rechnung, encore recevoir une facture,
    marre ende fature, rechnungen muss ich stellen, rechnungen muss ich noch stellen, a facturer, dois facturer,
    devons facturer, faut il facturer, factures a faire, factures dois je faire, factures dois je encore faire,
    factures devons nous faire, factures devons nous encore faire, factures on doit encore faire,
    factures je dois encore faire, factures reste t il a faire, factures il reste a faire,
    factures faut il encore faire, rechnungen muss ich noch machen, rechnungen muss ich machen,
    rechnungen mussen wir noch machen, fatura duhet me i bo, fatura duhet me bo, fatura duhet ti bej,
    fatura duhet te bej, fatura duhet ende me i bo, fatura kam me i bo, fatura kam ende me i bo, duhet me faturu,
    duhet te faturoj, nuk jane faturu, sjane faturu, nuk eshte faturu, pa faturu, pafatur, doit encore facturer,
    dois encore facturer, devons encore facturer, doit facturer, reste facturer, nuk jane te faturu, non factur,
    pas ete factur, duhet ti fatur, duhet ta fatur, duhet tia fatur, duhet tja fatur, duhet me i fatur,
    duhet me e fatur, duhet me ia fatur, duhet me ja fatur`),
  /** What somebody does on such a day is his place. */
  day: stems(`
    heute, =morgen, ubermorgen, =sot, =neser, aujourdhui, =demain, nachste woche, semaine prochaine,
    javen tjeter`).concat(...WEEKDAYS),
  who: stems(`
    =kush, =ku, =kujt, =kend, =ke, =wer, =wo, =wem, =wen, =qui, =ou, jemand, =dikush, =quelquun`),
  claims: CLAIMS,
  /** Who is paid, not who pays. */
  whom: stems("=wen, =wem, =kend, =kujt, a qui, qui doit on, qui dois je, qui devons nous"),
  person: stems(
    "=kush, =kend, =ke, =wer, =wen, =wem, =qui, jemand, =dikush, =dikend, =quelquun",
  ).concat(WHICH_STAFF),
  people: stems(`
    =team, =ekipi, =equipe, de monde, sa njerez, =mann, =veta, =personnes,
    wie viele sind wir, wieviele sind wir, combien sommes nous, nous sommes combien, on est combien, combien on est,
    combien est on, sa jemi, sa vete jemi`).concat(STAFF),
  /** "Fahren wir morgen nach Kehl?" */
  goes: stems("=fahren, =fahrt, =gehen, on va a, on va sur, allons, shkojm, shkoj"),
  /** "Wer ist am Montag nicht da?" */
  comes: stems(
    "=ist, =kommt, =est, =nest, =vient, =eshte, =osht, =vjen, =gekommen, =venu, =venus, =ardh, =ardhe",
  ),
  where: stems(`
    =wo, =wohin, =ku, =ou, =da, au bureau, ist hier, sind hier, gerade hier, gestern hier, heute hier, =dort, ketu,
    =aty, =atje, qui y est,
    qui y travaille, =est la, =etait la, =etaient la, =sera la, =seront la`),
  long: stems(`
    wie lange, wie lang, sa gjate, sa kohe zgjat, combien de temps`),
  when: stems(`
    =wann, =wan, =kur, =quand, quel jour, welchem tag, cilen dite, als nachstes, quelque chose, diqka, dicka, =etwas,
    =los, was ist am, was ist heut, was ist morgen, quy a t il, quest ce quil y a`),
  /** It tells which one is meant, or what time, and doesn't ask when. */
  next: stems(`
    =nachster, =nachste, =nachsten, =prochain, =prochains, =prochaine, =prochaines, e ardhsh, i ardhsh, e radhes,
    i radhes`),
  not: stems(`
    =nichts, =rien, =asgje, =nicht, =nid, =nod, =ned, =keine, =keinen, =kein, =nuk, =ska, =skan, =skane, =spo, =pas,
    =aucune, =aucun`),
  work: stems(`
    punon, punoj, punoi, pune, =punu, punua, arbeit, gearbeitet, =schafft, =schaffen, =kommt, =vient, kush vjen,
    einsatz, intervention,
    eingeteilt, einsatzplan, eingeplant, anwesend, =present, =presents, =prezent, =prezente, unterwegs, travail,
    travaill, =equipe, =equipes, bosse, meine leute, unsere leute, verplant, =occupe, =occupee, i zene, e zene,
    im buro, ins buro, in der firma, ne zyre, =planifie, =planifies, i planifikuar, mannschaft, kolonne, punetoret,
    punonjesit, mes gars, mes ouvriers, mes employes`),
  missing: stems(`
    mungo, fehl, manqu, pa shkru, pa shenu, nuk i ka shenu, nuk i ka shkru, si ka shenu, si ka shkru,
    nicht eingetrag, noch eintrag, noch erfass, non saisi, pas saisi, non note, pas note, encore saisir, encore noter,
    ende me shenu, ende me i shenu, vergess, oublie, harru`),
  active: stems(`
    aktiv, ne pune, ne punim, in arbeit, laufend, =laufen, =lauft, en cours, hapur, actif, en marche, gerade`),
  done: stems(`
    jane gati, jon gati, eshte gati, osht gati, fertig, abgeschlossen, beendet, perfundo, mbaron, mbaroj, =kryhet,
    perfundu, =kry, =krye, =kryer, =kryera, kryme, =kryjme, =kryjm, mbaru, =fini, =finis, =finie, =finies, acheve`),
  /** "Welche Baustellen werden diese Woche fertig?" */
  willBe: stems(
    "=wird, =werden, =werdet, =machen, mbaron, mbaroj, perfundon, perfundoj, =sera, =seront, va etre, vont etre",
  ),
  planned: stems(`
    vor uns, devant nous, perpara nesh, geplant, planifiku, planifie, =prevu, =prevus, =kommende, fillon, a venir,
    stehen an, steht an, stehen als nachstes an, demarr, vont commencer, commencent, beginnen, =fangen, =starten,
    fillojn, nicht angefangen, nicht begonnen, nicht gestartet, pas commence, pas encore commence, pa fillu,
    nuk jane fillu, nuk ka fillu, nuk kane fillu, nuk eshte fillu`),
  best: stems(`
    ma se shumti, ma se shumi, me te mir, me i mir, me te medh, me i madh, ma i madh, ma e madh, me e madh,
    ma te medh, ma i mir, ma te mir, me shum, ma shum, =top, =beste, =besten, =bester, =bestes, umsatzstark,
    a le plus, ont le plus, grosste, =hochste, =hochsten, =hochster, plus eleve, plus haut, wichtigste, starkste,
    meisten umsatz, meilleur, plus gros, plus grand, principaux, plus important, rapporte, le plus de, te rendesish, je kunde, pro kunde,
    par client, per klient, me se shumti, am meisten, le mieux, ma se miri, me se miri, ma te lart, me te lart`),
  left: stems(`
    =mbetura, =mbeture, kan mbet, ka mbet, resturlaub, ferienguthaben,
    urlaubsanspruch, droit aux conge, ferienstand, urlaubsstand, ferienkonto, urlaubskonto, solde de, solde conge,
    =rest, restlich, restbudget, restferien, resttag, noch, reste, restant, sa dite, =ende, =encore, ubrig, =edhe sa,
    urlaubstage, ferientage, jours de conge, jours de vacances, dite pushimi, ditet e pushimit`).concat(
    REMAINS,
  ),
  money: stems(`
    =geld, =kohle, =summe, =summen, =lek, =leke, =pare, =paret, =parat, =para, =parate, argent, =sous, euro, =franken,
    =betrag,
    betrage, =montant, =montants, =shuma, =shumat`),
  free: stems(`
    =frei, =freie, =freien, lirohet, =lir, =lira, =luft, einspring, aushelf, vertret, vertritt, ersetz, remplac, zevendes,
    =zeit, =lire, =libre, =libres, =kohe, du temps, =dispo, verfugbar, disponible`),
  /** "Qui peut aider Luan ?" */
  helps: stems(
    "=helfen, =hilft, =helf, =aider, donner un coup de main, =ndihmon, =ndihmoj, me ndihmu, te ndihmoj",
  ),
  runs: stems("=lauft, =laufen, =punohet"),
  stands: stems(`
    =steht, =stehen, =liegt, =liegen, =fallt, =fallen, =tombe, =tombent`),
  off: stems("=ab, =aus"),
  back: stems(`
    =wieder, zuruck, revient, reviennent, kthehet, vjen`),
  all: stems(`
    gestern alle, heute alle, haben alle, sind alle, alle da, alles bezahlt, alles beglichen, tout est paye,
    tout est regle, hat jeder, toutes les, tout paye, tout regle, krejt, te gjith, tout le monde`),
  must: stems(`
    muss ich, mussen wir, muss noch bezahlt, muss bezahlt, zu zahlen, zu bezahlen, dois je, devons nous, doit on,
    on doit, faut payer, faut il payer, a payer, a regler, abfuhren, a verser, a declarer, duhet te paguaj,
    duhet ti paguaj, duhet ta paguaj`).concat(TO_PAY),
  /** Two periods or customers side by side: one sum would answer neither. */
  compared: stems(`
    =vs, =versus, gegenuber, unterschied, difference, dallim, vergleich, verglichen, comparai, krahas, besser als,
    meilleur que, mieux que, ma i mire se, me i mire se, als im, als letzten, als letztem, als letztes jahr,
    als letzte woche, als letzter monat, als vor, als in, par rapport, pro monat, par mois, im schnitt, durchschnitt,
    moyen, mesatar, compare, quen, quau, que lan, que le m, que la semaine, se ne, se vjet, se vitin, se muajin,
    se javen, ne krahasim`),
  list: stems("fahrzeugliste, =liste, =lista, =listen, ubersicht, apercu"),
  plan: stems(`
    einsatzplan, wochenplan, arbeitsplan, =plan, =plani, =planin, =equipe`),
  at: stems("=an"),
  count: stems(`
    wie viel, wieviel, wie hoch, wie lang, wie oft, wie gross, wie alt, wie weit, =sa, combien, krankheitstage,
    krankentage, kranktage, jours de maladie`),
  help: stems(`
    =si, si behet, =qysh, =wie, =comment, ku gjej, ku eshte, wo finde, wo sehe, wo lege ich, wo ist, ou trouver,
    ou voir, ku i shoh, ku shoh, ou est, hilfe, ndihm, aide moi, aidez, besoin d aide, anleitung, erklar, shpjeg,
    explique, cka eshte, cfare eshte, qka eshte, was ist, was bedeutet, quest ce, cest quoi, stornier, rechnung losch,
    rechnung korrig, anuloj, annuler, supprimer une facture, corriger une facture`),
  print: stems(
    "=druck, drucke, druckt, ausdruck, imprim, printo, printu, =shtyp, =shtypi, =shtypim, me shtyp",
  ),
  /** "Oferten me e kthy ne fature" */
  turn: stems(`
    umwandel, umwandl, =wandle, =wandeln, verwandel, verwandl, transform, =convertir, konvert, =kthej, =kthen,
    =ktheje, =kthehet, =kthy, =kthye, =kthyer`),
  send: stems("send, schick, verschick, versend, envoy, envoi, derg"),
  explain: stems(
    "funktionier, erklar, bedeutet, fonctionn, comment marche, expliqu, funksiono, shpjeg",
  ),
  nav: stems(`
    =hap, =hape, =hapeni, hapni, =shko, =shkoni, =shiko, =shikoni, shfaq, trego, =tregu, =offne, =offnen, =offnet, =oeffne, =oeffnen, =zeig,
    =zeige, =zeigen, =zeigs, =zeigt, =anzeigen, =ansehen, =anschauen, gehe zu, geh zu, =ouvre, =ouvrir, =ouvrez, =ouvrons,
    =affiche, =afficher, =affichez, =affichons, =montre, =montrer, =montrez, =montrons, va a , va au , va aux , wo finde, wo sind die, ku i gjej,
    ku jane, ou je trouve, ou trouver, ou sont les, ou sont mes, ou sont nos`),
  create: stems(`
    krijo, =me bo, =me ba, =me bere, =me e bo, =me e ba, =me e bere, =bej, =beje, =besh, =bosh, =beni, =boni,
    =shkruash, =shkruani, =ma shkru, pergatis, =boma, =bema, =bama, =ma bo, =ma ba, =bane, =bone, =boje, =bohet,
    shkruaj, shkruhet, shkruje, pergatit, erstell, =stelle, =stellen, ausstell, schreib, =mach, =mache, =machen,
    anleg, =aufsetzen, vorbereiten, =einrichten, configur, konfigur, lege ich, legen wir, ecri, cree, creer, =etablir, =etablis, =etablissez, =fais, faire un, faire la facture,
    faire le devis, faire facture, faire devis, faire offre, faire les facture, faire les devis, redige, prepar`),
  /** An order too, unless it is a question: "Hat er ein neues Angebot?" */
  fresh: stems(`
    neue rechnung, neues angebot, neue offerte, fature e re, fature te re, oferte e re, oferte te re,
    nouvelle facture, nouvelle offre, nouveau devis`),
  /** What the help doesn't describe is unknown: no list of sites tells how to add a picture. */
  change: stems(`
    hinzu, melde ich, =melden, eintragen, erfassen, eingeben, =noter, trage ich,
    erfasse ich, gebe ich, je note, on note, je saisi, on saisi, saisir, enregistrer, inscrire, entrer un, entrer le,
    entrer de, regjistroj, regjistrohet, me regjistru, shenoj, shenohet, fuge ich, lade ich, hochlad, importier,
    andere ich, andern, ndryshu, losche ich, verschieb, ajouter, importer, =changer, je change, modifier, supprimer,
    shtoj, shtohet, ndryshoj, ndryshohet, fshij, fshihet, =shtu, me shenu, me i shenu, me e shenu, me ndrru, me fshi,
    me i fshi, me e fshi, schliesse ich, cloturer, finit un, finir un, ta mbyll, e mbyll, me mbyll`),
  buy: stems(`
    ku te blej, ku blej, ku ta blej, ku i blej, ku mund te blej, ku mund ta blej, me ble, ku blihet, ku gjej, wo kauf,
    wo bekomm, wo gibt es, wo gibts, wo krieg, wo bestell, wie bestell, comment commander, si te porosis,
    si ta porosis, si porosis, qysh me porosit, ou puis je acheter, ou achet, ou commander, ou trouver du ,
    ou trouver de la , ou trouver de l , ou trouver des , ou trouver un , ou trouver une , furnitor, lieferant,
    handler, fournisseur, baumarkt`),
};

/**
 * Merges both groups into one lookup from a concept's name to its words. The names must stay
 * distinct across the two objects: with a name in both, the spread would keep the list from
 * MANNERS and drop the one from TOPICS, while isTopic would still answer true for it. Names that
 * look alike are separate concepts, such as the topic "site" and the manner "sites", or "owes" and
 * "claims". The spread copies references, so each list here is the very array that stands in
 * TOPICS or MANNERS, and the lists are meant to be read, not changed.
 */
export const CONCEPTS = { ...TOPICS, ...MANNERS };
/**
 * The union of the keys of both objects, so a concept added to TOPICS or MANNERS becomes a valid
 * name without a second list to maintain, and a renamed one shows up as a type error wherever the
 * old name is still written out. It holds at compile time alone. A name that reaches has() as an
 * unchecked string would find no list in CONCEPTS.
 */
export type Concept = keyof typeof CONCEPTS;

/**
 * Judges the name of a concept, not a text: "invoice" is a topic, "open" is not. The same word can
 * belong to both groups, so "krank" gives the topic "absent" and the manner "ill", and this
 * function answers true for the first and false for the second. It asks TOPICS and not CONCEPTS,
 * which no longer knows which group a key came from. Moving a list from one object to the other
 * therefore changes the answer here, and with it whether its words make a question one about the
 * firm's work. hasOwn leaves out what objects inherit, such as "toString".
 */
export const isTopic = (concept: Concept) => Object.hasOwn(TOPICS, concept);

/**
 * Taken once when the module loads and walked by conceptsIn for each text. Object.keys is typed as
 * returning plain strings, so the cast is needed to index CONCEPTS; it holds because CONCEPTS is
 * built from the two literals above and nothing adds keys later. The keys come in the order they
 * are written, topics before manners, and the set from conceptsIn is filled in that same order.
 * The order of its members therefore says nothing about where a word stood in the question.
 */
const names = Object.keys(CONCEPTS) as Concept[];

/**
 * The entries of the topics that consist of several words: "bon de travail" is kept, "bericht" is
 * not. trim comes first because a few entries are written with a space at the edge, as "shi " is,
 * and that space should not make a single word count as a phrase. Phrases of the manners are left
 * out, so "seit wann" stays in the text. withoutPhrases cuts them in the order of the topics, not
 * longest first: "auftrage haben wir" goes before "auftrage haben wir gerade" is tried, which
 * leaves "gerade". An entry that ends in a stem leaves the ending: "erinnerung schicken" leaves
 * "en".
 */
const PHRASES = Object.values(TOPICS).flatMap((list) =>
  list.filter((stem) => stem.trim().includes(" ")),
);

/** "Bons de régie" together name papers, and no "Régie des Eaux". */
export const withoutPhrases = (text: string) =>
  PHRASES.reduce((read, phrase) => read.replace(` ${phrase}`, " "), ` ${norm(unbound(text))}`);

/**
 * Compares the text with the list of one concept and applies none of the corrections of
 * conceptsIn. For "Was haben wir diesen Monat an Rechnungen geschrieben?" it can therefore find
 * "calendar" where conceptsIn leaves it out, so the two are not interchangeable. conceptsIn itself
 * relies on this plain answer when it tests the text again without the words for papers. The
 * readings are worked out anew on each call; for many concepts of one text, a single call of
 * conceptsIn does that work once, apart from its second look at reports.
 */
export const has = (text: string, concept: Concept) =>
  matchesAny(readings(text), CONCEPTS[concept]);
/**
 * True as soon as one of the concepts is found; the rest are then not looked at. Called without
 * concepts it is false, since some() finds nothing in an empty list. The order of the arguments
 * changes the work done but not the result. It builds on has(), so it sees the words as they
 * stand, without the corrections that conceptsIn makes, and reads the text again for each concept
 * it tries.
 */
export const hasAny = (text: string, ...concepts: readonly Concept[]) =>
  concepts.some((concept) => has(text, concept));

/** "Wie storniere ich …?", but not "Wie viel …?" */
export const asksHow = (text: string) => has(text, "help") && !has(text, "count");

/**
 * Finds the part of a paper's name that sounds like work or a site. In "Arbeitsbericht" it takes
 * "Arbeits" and leaves "bericht"; after "rapport" it takes "de travail"; in "raporti i punës" it
 * takes "punës". The lookarounds check the paper's word without consuming it. The last one,
 * (?!\p{L}), spares longer words, so "punëtorit" after "raporti i" stays and still speaks of
 * people. It runs on the text as typed, hence the flag for capitals and both spellings with "e"
 * and "ë". The global flag makes replace() cut each place, and replace() starts from the beginning
 * every time, so sharing the constant carries nothing over between calls.
 */
const OF_WORK =
  /(?<!\p{L})(?:arbeits|baustellen)(?=bericht|rapport)|(?<=rapports? )de travail|(?<=raport\p{L}* (?:[ei] |t[eë] )?)pun[eë]s?(?!\p{L})/giu;

/**
 * Gathers every concept whose words match, then takes back those that were raised merely by the
 * name of a paper or by a loose "was haben wir". The corrections delete and do not add, and both
 * depend on the full set being there first. For "Wo ist der Arbeitsbericht?" the first pass finds
 * "reports" and, through "arbeit", also "work"; the second look drops "work" and keeps "reports".
 * Several concepts for one text are normal, and a text that matches no list gives an empty set.
 */
export function conceptsIn(text: string): ReadonlySet<Concept> {
  // The readings of the whole text, worked out once and used for each concept and again for the
  // check against APPOINTMENTS. Calling has() in the filter below would give the same matches but
  // repeat this step for every name. They stay those of the full text: the shortened text further
  // down gets readings of its own inside has().
  const read = readings(text);
  // One pass over all names, without stopping at the first match, because lists overlap on
  // purpose: "mwst" belongs to "pay" and "tax", "krank" to "absent" and "ill". A Set is used since
  // the steps below ask for single concepts and remove them by name. It is new for each call, so a
  // deletion affects this one answer and leaves CONCEPTS as it is.
  const said = new Set(names.filter((concept) => matchesAny(read, CONCEPTS[concept])));
  // "Was haben wir diesen Monat an Rechnungen geschrieben?" asks for these.
  const isOfPapers = said.has("invoice") || said.has("offer");
  // The set knows that "calendar" matched but not through which half of its list, so the
  // appointment words are tried again by themselves. If none of them is there, the match came from
  // PLANNED, as with "was haben wir" before "diesen", and the question is about the papers. With
  // "Was haben wir morgen für Termine wegen der Rechnung?" the stem "termin" is found and
  // "calendar" stays beside "invoice". Deleting a concept that was not in the set does nothing, so
  // no check for "calendar" is needed first.
  if (isOfPapers && !matchesAny(read, APPOINTMENTS)) said.delete("calendar");
  // "Wo ist der Arbeitsbericht?" asks for nobody who works, and "Baustellenrapporte" for no sites.
  if (said.has("reports")) {
    // Cuts from the text as typed, since OF_WORK is written for that form and has() makes its own
    // readings afterwards. "Wo ist der Arbeitsbericht?" becomes "Wo ist der  bericht?". Neither
    // text nor read changes, and "reports" is not tested again, so the cut cannot cost the
    // question its topic. Where the pattern finds nothing, rest equals text and the second look
    // comes to the same result as the first.
    const rest = text.replace(OF_WORK, " ");
    // A concept goes if the paper's name was its sole ground and stays if something else in the
    // question supports it. "Baustellenrapporte" by itself loses "site"; "Baustellenrapporte der
    // Baustelle in Lahr" keeps it through the second word. In the same way "Wer arbeitet morgen,
    // und wo ist der Arbeitsbericht?" keeps "work" because of "arbeitet". These are the two
    // concepts whose words OF_WORK cuts out, so a new alternative there that touches another
    // concept needs that concept added here. "as const" keeps the names as literals; as plain
    // strings they would not be accepted by has().
    for (const one of ["work", "site"] as const) if (!has(rest, one)) said.delete(one);
  }
  // Handed out as a ReadonlySet, so callers can ask and iterate but the type offers them no add or
  // delete; at run time it is the same Set as above. It can hold manners without a topic: a bare
  // "Wer?" matches "who" and "person", and isTopic is false for both. A set that is not empty is
  // therefore no proof that the question is about the firm's work.
  return said;
}
