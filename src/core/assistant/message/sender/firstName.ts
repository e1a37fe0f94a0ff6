// Whether a word may be what somebody is called, rather than the beginning of a wish.

import { QUALITIES, says } from "../../words/lexicon.ts";
import { norm, stems } from "../../words/text.ts";
import { isTown } from "./address.ts";
import { isTalk } from "./nameForms.ts";

/** But "ausserdem Fensterbänke" and "neue Türen" are works. */
export const isFirstName = (word: string) =>
  isTown(word) && !isTalk(word) && !QUALITIES.has(norm(word)) && !MORE.some((it) => says(it, word));
/**
 * Keys handed to `says` one at a time; a single hit is enough for `isFirstName` to turn a word
 * down. They come last in its `&&` chain, so they matter only for a word that has already passed
 * `isTown`, `isTalk` and `QUALITIES`. `GIVEN` is not asked there: an entry added here also rejects
 * a usual first name, should `says` match it. `as const` keeps the entries as literal types
 * instead of plain `string`. The list stands below the function that reads it, which works because
 * it is read only on a call; a call before this line has run would throw a ReferenceError.
 */
const MORE = ["joint", "also", "new", "old", "colour", "one", "letter", "office"] as const;

/** "Hans Peter Vogt", "Anna Maria Berg": no one's surname, even where the last word is a village too */
export const SECOND =
  /^(?:Peter|Paul|Otto|Josef|Georg|Franz|Heinz|Maria|Marie|Anna|Luise|Pierre|Claude|Luc|Louis|Jacques|Michel|Claire)$/u;

/** The usual ones: "Herr Hans Roth" is no Mr. Hans from Roth. */
const GIVEN = new Set(
  stems(`
    achim, adrian, agnieszka, albert, alessandra, alessandro, alex, alexander, alexandra, alfred, ali, alina, alois, amelie, ana, andi, andre, andrea,
    andreas, andrin, anette, angela, angelika, angelo, anita, anja, anke, ann, anna, annalena, anneliese, annemarie, annette, annika, antje, anton,
    antonio, armin, arne, arno, arnold, arthur, astrid, august, axel, ayse, barbara, basti, bea, beat, beate, beatrice, beatrix, ben, benedikt, beni,
    benjamin, benno, bernd, bernhard, berta, bettina, bianca, birgit, bjorn, bodo, boris, brigitta, brigitte, britta, bruna, bruno, burkhard, carina,
    carl, carla, carmen, carolin, carsten, cedric, celina, charlotte, chiara, chris, christa, christel, christian, christina, christine, christof,
    christoph, cindy, clara, claudia, clemens, cordula, corinna, cornelia, dagmar, dani, daniel, daniela, david, denise, dennis, detlef, dieter, dirk,
    dominic, dominik, dominique, dora, doris, dorothea, dragan, eberhard, eckhard, edgar, edith, eduard, egon, elena, elfriede, eliane, elias, elif,
    elisa, elisabeth, elke, ella, ellen, elmar, elsbeth, elvira, emil, emilia, emily, emma, emmanuel, emre, erhard, erich, erika, erna, ernst, erwin,
    esther, eugen, eva, evelin, evelyn, evi, fabian, fabienne, fabio, fatima, fatma, felix, ferdinand, finn, fiona, flo, florian, francesca, franco,
    frank, franka, franz, franziska, frauke, frederik, fredi, frida, fridolin, frieda, friedhelm, friedrich, fritz, gabi, gabriel, gabriela, gabriele,
    gaby, georg, georgina, gerald, gerd, gerda, gerhard, geri, gerlinde, gertrud, gianni, gina, giovanni, gisela, gitta, giulia, giuseppe, goran,
    gottfried, gregor, greta, gudrun, guido, gunter, gunther, gustav, hanna, hannah, hannelore, hannes, hans, hansi, hansjorg, hanspeter, hansruedi,
    hansueli, harald, hartmut, hatice, heidi, heike, heiko, heiner, heinrich, heinz, helen, helena, helga, hella, helmut, hendrik, henning, henrik,
    henry, herbert, hermann, hilde, hildegard, holger, horst, hubert, hugo, ida, ilona, ilse, ina, ines, inga, inge, ingo, ingrid, irene, irina, iris,
    irmgard, irmtraud, isabel, isabell, isabella, ivan, ivana, ivo, jacqueline, jakob, jan, jana, janina, janine, jannik, jasmin, jennifer, jenny,
    jens, jessica, joachim, jochem, jochen, johannes, jolanda, jonas, jorg, jorn, jose, josef, josefine, joshua, judith, jule, julia, julian,
    juliane, jurg, jurgen, jutta, kai, karin, karl, karla, karlheinz, karoline, karsten, katarina, katarzyna, katharina, kathi, kathrin, katja,
    katrin, kerstin, kevin, kilian, kim, kirsten, klara, klaus, kobi, konrad, konstantin, kristin, kristina, krzysztof, kurt, larissa, lars, lasse,
    laura, laurin, lea, leandra, leandro, lena, leni, lennart, leo, leon, leonie, levi, levin, leyla, liam, lilly, lina, linda, linus, lisa, lorena,
    lorenz, lothar, louisa, luca, lucas, lucia, luigi, luis, luisa, luka, lukas, lydia, madeleine, magda, magdalena, maik, maike, maja, malte, mandy,
    manfred, manuel, manuela, mara, marc, marcel, marco, marcus, mareike, marek, maren, margarete, margit, margot, margrit, margrith, maria, marianne,
    marie, marielle, marija, marina, mario, marion, marita, marius, marko, markus, marlene, marlies, marlis, martin, martina, mathias, mathilda,
    matteo, matthias, mattis, matze, maurice, mauro, max, maximilian, maya, mehmet, meike, melanie, melina, merle, mia, michael, michaela, michel,
    michi, mila, milan, milena, milos, miriam, mirjam, mirko, mona, moni, monika, moritz, mustafa, nadia, nadine, nadja, nele, nico, nicola, nicolai,
    nicole, niklas, niko, nikola, nils, nina, noah, noel, noemi, nora, norbert, olaf, ole, oliver, olivia, olli, omer, oskar, oswald, ottmar, otto,
    paolo, pascal, patricia, patrick, patrizia, paul, paula, pauline, pawel, pedro, peggy, peter, petra, philip, philipp, pia, piotr, pirmin, priska,
    rafael, rahel, raimund, rainer, ralf, ralph, ramona, raphael, rebecca, rebekka, regina, regine, regula, reiner, reinhard, reinhold, remo, renata,
    renate, rene, res, reto, ricarda, ricardo, richard, rico, rita, robert, robin, roger, roland, rolf, roman, romy, ronald, ronja, ronny, rosa,
    rosemarie, rosi, rosmarie, rudi, rudolf, ruedi, rupert, ruth, sabina, sabine, sabri, sabrina, salvatore, samira, samuel, sandra, sandro, sara,
    sarah, sascha, saskia, sebastian, selin, selina, sepp, severin, siegfried, sigrid, silke, silvan, silvia, silvio, simon, simona, simone, sina,
    sladjana, sofia, sonia, sonja, sonke, sophia, stefan, stefanie, steffen, steffi, stephan, stephanie, steve, susan, susanna, susanne, susi, sven,
    svenja, svetlana, sybille, tamara, tanja, tatjana, theo, theodor, theres, theresa, therese, thomas, thorsten, till, tilo, tim, timo, tina, tobi,
    tobias, tom, tomasz, tommy, toni, torben, torsten, traute, trudi, udo, ueli, ulf, uli, ulla, ulrich, ulrike, urban, urs, ursina, ursula, uschi,
    ute, uwe, valentin, valentina, valeria, vanessa, vera, verena, veronika, viktor, viktoria, vincent, viola, volker, vreni, vroni, walter, walti,
    waltraud, wendelin, werner, werni, wiebke, wilfried, wilhelm, willi, willy, wolfgang, wolfram, xaver, yannick, yannik, yusuf, yvette, yvonne,
    zeynep, zoran, ahmet, cem, deniz, hakan, huseyin, kemal, korbinian, mert, okan, orhan, serkan,
    adele, adeline, adrien, agathe, agnes, ahmed, aicha, alain, alban, alexandre, alexia, alexis, alice, aline, alix, amandine, ambre, amina, amir,
    anais, andree, ange, angelique, anissa, anne, annick, annie, anouk, antoine, antoinette, apolline, ariane, armelle, arnaud, aude, audrey,
    augustin, aurelie, aurelien, aurore, axelle, aymeric, aziz, baptiste, bastien, benedicte, benoit, bernard, bertrand, bilal, blaise, blandine,
    brahim, brice, camille, candice, capucine, carine, carole, caroline, cassandra, catherine, cathy, catia, cecile, celestin, celia, celine, chantal,
    charlene, charles, chloe, christelle, christiane, christophe, claire, clarisse, claude, claudine, clement, clementine, colette, coline, constance,
    coralie, corentin, corinne, cyril, cyrille, damien, danielle, delphine, denis, diane, didier, dimitri, dorian, dorothee, driss, dylan, edouard,
    elea, eleonore, elise, elodie, eloise, emeline, emeric, emile, emilie, emmanuelle, enzo, eric, estelle, etienne, eugenie, evelyne, fabien,
    fabrice, fanny, farid, fatiha, faustine, fernand, flavie, flore, florence, florent, francine, francis, franck, francois, francoise, frederic,
    frederique, gabrielle, gael, gaelle, gaetan, gaspard, gauthier, genevieve, geoffrey, georges, geraldine, gerard, germain, ghislaine, gilbert,
    gilles, ginette, gregoire, gregory, guillaume, guy, gwenaelle, habib, hakim, hamid, hamza, hassan, helene, henri, herve, hicham, hortense, hugues,
    isaac, isabelle, ismael, jacky, jacques, jade, jamal, jean, jeanne, jeannine, jeremie, jeremy, jerome, jocelyne, joel, joelle, johan, johanna,
    jonathan, jordan, joseph, josephine, josette, josiane, jules, julie, julien, juliette, justin, justine, kamel, karim, karima, karine, khadija,
    killian, laetitia, lara, laure, laurence, laurent, leila, leonard, leopold, leslie, liliane, lilou, line, lionel, lise, loic, lola, lou, louane,
    louis, louise, luc, luce, lucie, lucien, lucienne, ludivine, ludovic, lydie, maelle, magali, malik, manon, marceline, margaux, marguerite, marine,
    marjorie, marthe, martine, mathieu, mathilde, mathis, matthieu, maud, maxence, maxime, mehdi, melissa, michele, micheline, mireille, mohamed,
    monique, morgan, morgane, mourad, muriel, mustapha, myriam, nabil, nadege, naima, nathalie, nathan, nicolas, noe, noelle, noemie, nolwenn, oceane,
    odette, odile, olga, olivier, omar, ophelie, oriane, pascale, patrice, paulette, perrine, philippe, philippine, pierre, pierrette, pierrick,
    quentin, rachel, rachid, rachida, raoul, raphaelle, raymond, regis, remi, remy, renaud, renee, romain, romane, rose, roselyne, roxane, sacha,
    said, salah, salome, sami, samir, samy, sandrine, sebastien, selma, serge, severine, sofiane, solange, solene, soline, sophie, soraya, stella,
    stephane, suzanne, sylvain, sylvette, sylvia, sylviane, sylvie, tania, tarek, tatiana, thea, theophile, thibault, thibaut, thierry, timothee,
    titouan, tristan, ugo, valentine, valerie, veronique, victoire, victor, victoria, violette, virginie, viviane, william, xavier, yann, yasmina,
    yasmine, yohan, yolande, youssef, yvan, yves, yvon, zineb, zoe,
    abdullah, adelina, adem, adnan, afrim, agim, agnesa, agon, agonis, agron, ajete, ajshe, albana, albin, albina, albulena, alketa, alma, altin,
    anila, arben, arber, arbnor, arbnora, arbresha, ardian, ardit, ardita, argjend, arian, ariana, arianit, arjeta, arlinda, armend, armir, arsim, arta,
    artan, artiola, astrit, atdhe, avdi, avni, azem, azra, bahri, bajram, bardh, bardha, bashkim, bedri, behar, bekim, berat, besa, besart, besarta,
    besfort, besiana, besim, besmir, besnik, bislim, blend, blendi, blerim, blerina, blerta, brikena, bujar, bukurije, burbuqe, burim, dafina, dardan,
    dardana, diellor, diellza, din, donika, donjeta, dren, drenusha, drita, driton, durata, durim, edmond, edon, edona, egzon, egzona, elda, elhame,
    elira, elma, elmedina, elvir, emine, endrit, enis, enver, erblin, erblina, erdon, erjon, ermal, ermira, erza, esat, etleva, fadil, fahri, faik,
    faruk, fatbardh, fatbardha, fatime, fatlind, fatlinda, fatlum, fatmir, fatmire, faton, fatos, fehmi, ferid, feride, fidan, fisnik, fitim, fitore,
    flaka, flamur, florim, florina, flutura, gani, gazmend, genc, gent, genti, gentiana, gentrit, gezim, gjon, gjyle, granit, gresa, gzim, hajdar,
    hajrije, hajrullah, hajrush, halil, halim, hamdi, hana, hasan, haxhi, hysen, hysni, ibadete, ibrahim, idriz, ilir, ilirian, ilirjana, imer, isa,
    ismail, ismet, isuf, jehona, jeta, jetlir, jetmir, jeton, jusuf, kadri, kaltrina, korab, kreshnik, kujtesa, kujtim, kushtrim, labinot, leart,
    lendita, leonita, leonora, leotrim, leutrim, liburn, lindita, liridon, liridona, lorik, luan, lule, luljeta, lulzim, lumturije, lutfi, majlinda,
    mentor, mergim, merita, merlinda, mevlude, milaim, mimoza, minire, mirela, mirjeta, mirsad, muhamet, muharrem, murat, musa, mustaf, myrvete, naim,
    naser, nazmi, nazmije, nderim, nebi, nehat, nexhat, nexhmije, nimete, nita, njomza, nysret, orges, osman, qazim, qendresa, qendrim, ragip,
    ramadan, ramiz, ramize, refik, remzije, rexhep, rina, rinor, rrahman, rrezarta, rudina, rukije, sabit, sadete, sadik, safet, sali, salih, sanije,
    selim, selvete, shaban, shaip, shefqet, shemsi, shkelzen, shkendije, shkurte, shpend, shpetim, shpresa, shqipe, shqipri, shyhrete, skender, sokol,
    suzana, tahir, taulant, teuta, trim, turkan, uran, urim, valbona, valdet, valdrin, valmir, valmira, valon, vedat, vegim, venera, vesa,
    veton, violeta, visar, vjosa, vlora, vlorent, xhavit, xhemajl, xhevahire, xhevdet, ylber, yll, ylli, yllka, ymer, zamira, zana, zef, zejnepe,
    zenel, zeqir, zoja`),
);
/** Also "Anne-Laure" */
export const isGiven = (word: string) => word.split("-").every((name) => GIVEN.has(norm(name)));
