// What people mean by words that say something else, or too little.

import { remembered } from "../words/remembered.ts";
import { type Rewording, reworded } from "../words/reworded.ts";

const BUILT_WALL = [
  "(?:monter|construire|b[âa]tir|[ée]lever|[ée]riger) (?:un|le|les|des|deux) (?:petits? |nouveaux? )?murs?",
  "murs? [àa] (?:monter|construire|b[âa]tir|[ée]lever|[ée]riger)",
  "mauern? (?:hochziehen|hochmauern|bauen|errichten|erstellen)",
  "(?:ngrit|ngre|nd[ëe]rt)\\p{L}* (?:nj[ëe]|nji|ni) mur",
].join("|");

/** A word with the other one before or behind it. It comes first: looking back from every letter takes long. */
const beside = (word: string, other: string) =>
  new RegExp(`(?=${word})(?:(?:${word})(?=.*${other})|(?<=${other}.*)(?:${word}))`, "giu");

/** "Wohnung streichen, mit Decken": also the ceilings, but not only them */
const PAINTED = "(?:streich|strich|pein[dt]|(?<!\\p{L})ly[re]|(?<!\\p{L})me u ly|ngjy)";
const CEILINGS =
  "(?<!\\p{L})(?:mit|inkl(?:usive)?\\.?|samt|einschlie(?:ss|ß)lich|y compris|avec|(?:bashk[ëe] )?me) (?:(?:der|den|allen|les?|tous|krejt) )*(?:decken?|plafonds?|plafon\\p{L}*|tavan\\p{L}*)(?!\\p{L})";
export const WITH_CEILING = beside(CEILINGS, PAINTED);

/** What isn't to be done, or goes */
export const WITHOUT =
  /(?<!\p{L})(?:ohne|sans|statt|anstatt|anstelle|au lieu|[àa] la place(?= d)|n[ëe] vend) (?:(?:vo[nm]|de[rsnm]|die|das|de|d['’]une?|la|les?|l['’]|du|t[ëe]) ?)*\p{L}{3,}/giu;

const SLABS =
  "(?<!(?:gips|karton|osb|span|holz|dämm|bau|herd)[- ]?)(?<![\\p{L}-])platten(?!\\p{L})";
const INDOORS =
  "(?<!\\p{L})(?:bad|badezimmer|dusche|wc|toilette|küche|flur|korridor|wohnzimmer)(?!\\p{L})";

/** What an outer wall is called by: "mur de jardin", "muri i oborrit" */
export const OUTDOORS =
  "(?:(?:du |de la |de |d['’])(?:jardin|cl[ôo]ture|sout[èe]nement|enceinte|cour)|ext[ée]rieure?s?|(?:[ei]|t[ëe]|s[ëe]) (?:oborrit|kopshtit)|(?:(?:[ei]|t[ëe]|s[ëe]) )?jasht\\p{L}*)(?!\\p{L})";
const OUTER_WALL = `(?<!\\p{L})(?:mur\\p{L}* ${OUTDOORS}|(?<=(?:le|un|du|au|les|petits?) )murets?(?!\\p{L})|gartenmauern?(?!\\p{L}))`;
const PLASTERED =
  "(?<!\\p{L})(?:endui(?:re|ts?)|(?:ver)?putz(?:en|arbeiten)?|suvat\\p{L}*)(?!\\p{L})";

/** There walls are no façade. */
const INSIDE =
  "(?<!\\p{L})(?:caves?|cages? d.escaliers?|couloirs?|chambres?|salons?|int[ée]rieure?s?)(?!\\p{L})";

const ROUGHCAST = "(?<!\\p{L})(?:re)?cr[ée]pi[rs]?(?!\\p{L})";

const REGULARLY =
  "(?:(?:pro|im|par|n[ëe]) (?:jahr|quartal|monat|woche|an|trimestre|mois|semaine|vit|muaj|jav[ëe])|w[öo]chentlich|alle \\d+ (?:wochen|tage)|[cç]do (?:\\p{L}+ )?(?:jav|muaj|dit)\\p{L}*)";

/** What is taken out before it goes */
const BUILT_IN =
  "(?:zaun|türen?|fenster|heizkörper|badewanne|laminat|parkett|vinyl|linoleum|teppich|teppichboden|estrich|unterlagsboden|fliesen|tapeten?|stratifi[ée]|parquet|moquette|lino|carrelage|chape)";

const WATER_COMES = [
  "(?<!\\p{L})(?:tritt|dring|sicker)\\p{L}* (?:\\p{L}+ )?wasser (?:\\p{L}+ )?(?:ein|durch|rein)(?!\\p{L})",
  "(?<!\\p{L})wasser (?:tritt|dringt|sickert) [^,;]*(?:ein|durch|rein)(?!\\p{L})",
  "(?<!\\p{L})eau (?:s['’]infiltre|entre|passe|p[ée]n[èe]tre)(?! sous| derri)",
  "(?<!\\p{L})(?:hyn|hy|futet) uji?(?!\\p{L})",
].join("|");
/** What lets it in */
const LEAKING =
  "(?:d[äa]ch|toit|kulm|[çc]ati|bal+[ck]on|terrass|terra[cç]|loggia|fenster|fen[êe]tre|velux|dritar)";

// biome-ignore format: a line each
const MEANT: Rewording = [
  // "Enduire le mur du jardin": outdoors nobody smooths walls.
  [beside(PLASTERED, OUTER_WALL), "aussenputz"],
  // "Recrépir les murs de la cave"
  [beside(ROUGHCAST, INSIDE), "innenputz"],
  // "Rafraîchir les murs"
  [/(?<!\p{L})rafra[iî]chi\p{L}* (?=(?:les? |des? |du |la |nos )*(?:murs?|plafonds?|peintures?)(?!\p{L}))/giu, "peindre "],
  [/(?<=(?:murs?|plafonds?|peintures?)(?: \p{L}+){0,3} à )rafra[iî]chir(?!\p{L})/giu, "peindre"],
  [/(?<!\p{L})gartenhilfen?(?!\p{L})/giu, "Gartenpflege"],
  // "Nous sommes une petite régie": who manages houses does no work by the hour.
  [/(?<!\p{L})(?:(?:une|la|notre|votre|petite|grande) )+r[ée]gie(?! d['’])(?!\p{L})/giu, ""],
  // "Das WC im Gäste-Bad", "das Gästebad renovieren": a bathroom, whoever uses it
  [/(?<!\p{L})(?:g[äa]ste|eltern|kinder|haupt|familien)-?(?=(?:bad(?:e?s|ezimmers?)?|bäder[ns]?)(?!\p{L}))/giu, ""],
  // "Mur en pierre naturelle", "mur prej guri": the wall is of stone, and none is laid on it.
  [/(?<!\p{L})mur\p{L}{0,3} (?:(?:en|de|prej|nga|[ei]|t[ëe]) )?(?:pierres?(?: (?:naturelles?|s[èe]ches?))?|gur(?:[iëe]|[ëe]ve|it)?)(?!\p{L})|(?<!\p{L})mauern? aus \p{L}*steine?n?(?<!ziegelsteine?n?|backsteine?n?)(?!\p{L})/giu, "mur steinmauer"],
  // "Bad neu machen", "refaire la salle de bains": all of it, not only its paint
  [/(?<=(?<!\p{L})(?:bad|badezimmer|balkone?|fugen?) )neu (?:zu )?(?:ge)?mach(?:en|t)(?!\p{L})/giu, "$& sanieren"],
  [/(?<!\p{L})refaire (?:\p{L}+ment )?(?:la |notre |ma |une )?salles? de bains?(?!\p{L})|(?<!\p{L})salles? de bains? (?:est )?(?:\p{L}+ment )?à refaire(?!\p{L})/giu, "$& sanieren"],
  // "Prise de mesures", "marrja e masave"
  [/(?<!\p{L})(?:prises? (?:de |des )(?:mesures?|cotes?)|marrj\p{L}* e masa\p{L}*)(?!\p{L})/giu, "Aufmass"],
  // "Protéger les meubles", "Möbel abdecken", "mbrojtja e mobileve"
  [/(?<!\p{L})(?:prot[ée]g\p{L}*|protections?|masqu\p{L}*|mbroj\p{L}*|mbul\p{L}*) (?:(?:des|les?|du|la|[ei]|t[ëe]) )*(?:meubles?|mobil\p{L}*|orendi\p{L}*|sols?|dysheme\p{L}*)(?!\p{L})|(?<!\p{L})(?:möbel|b[oö]den) (?:abdecken|schützen)(?: und (?:abkleben|schützen))?(?!\p{L})/giu, "Schutzarbeiten"],
  // "Fliesen abkleben", "masquer les fenêtres": nothing is laid or built in.
  [/(?:fliesen|platten|fenster|scheiben|t[üu]ren|leisten|steckdosen|möbel|b[oö]den) ab(?:zu|ge)?kleb(?:en|t)(?: und schützen)?(?!\p{L})/giu, "Schutzarbeiten"],
  [/masquer (?:les? |la )?(?:carrelage|fen[êe]tre|porte|plinthe|prise)s?(?!\p{L})/giu, "Schutzarbeiten"],
  [/(?:an)?fahrts?kosten(?!\p{L})|frais de d[ée]placement/giu, "Anfahrt"],
  [/d[ée]tapiss(?:er|age|ez?)(?!\p{L})/giu, "décoller papier peint"],
  // "Cage d'escalier, 60 m²": a room, and no new stairs
  [/cages? d['’]escaliers?(?=[^.;]*\d ?m[²2])/giu, "couloir"],
  // "Aussentüren": the one that leads outside
  [/(?<!\p{L})au(?:ss|ß)ent[üu]r(?:en)?(?!\p{L})/giu, "Haustür"],
  [/(?<!\p{L})portes? ext[ée]rieures?(?!\p{L})/giu, "porte d'entrée"],
  [/(?<!\p{L})(?:dyer\p{L}*|der[ëea]\p{L}*) (?:t[ëe]|e) jashtme(?!\p{L})/giu, "dera hyrëse"],
  [/(?<!\p{L})der(?:a|[ëe]n?|[ëe]s) (?:e|s[ëe]) hyrjes(?!\p{L})/giu, "Haustür"],
  // "Die Tür schliesst nicht mehr", "macht keinen Ton", "ne ferme plus", "schliesst schlecht", but not "ne shpi pas ores 17"
  [/(?<!\p{L})(?:funktionier|gehen|geht|schlie(?:ss|ß)|öffne|brenn|heiz|läuft|laufen)\p{L}* (?:(?:sich|auch|leider) )*nicht(?: mehr| richtig)*(?: ab| an| auf| zu)?/giu, "defekt"],
  [/(?<!\p{L})nicht (?:mehr |richtig )*(?:funktionier|gehen|geht|schlie(?:ss|ß)|öffne|brenn|heiz|läuft)\p{L}*/giu, "defekt"],
  [/(?<!\p{L})(?:funktionier|ga+h?|lauf|schlü+s|brenn|heiz)\p{L}* (?:au(?:ch)? |echli )?(?:nüm+\p{L}*|n[öi]d (?:meh|richtig))(?: rächt| recht| richtig| guet)?(?: ab| a| uf| zue)?(?!\p{L})/giu, "defekt"],
  [/(?<!\p{L})(?:macht keine?n? \p{L}+|ne (?!(?:sommes|suis|ai|avons|avez|ont|sa[iv]\p{L}*|v[eo]u\p{L}*) )(?:se |s['’])?\p{L}+ (?:pas(?! or[eë]s)|plus))/giu, "defekt"],
  [/(?<!\p{L})(?:ferme|marche|schlie(?:ss|ß)t|läuft) (?:(?:sehr|nur|ganz) )?(?:mal|schlecht|langsam)(?: ab(?!\p{L}))?/giu, "defekt"],
  [/(?<!\p{L})(?:wird|werden) (?:\p{L}+ )?nicht (?:mehr |richtig |ganz )*(?:warm|hei(?:ss|ß)|kalt|hell)(?!\p{L})/giu, "defekt"],
  [/(?<!\p{L})(?:ist|sind) nicht (?:mehr |ganz |richtig )*(?:dicht|gerade|eben|stabil|fest|schön|gut|in ordnung)(?!\p{L})/giu, "defekt"],
  [/(?<!ce )(?<!\p{L})n['’]est (?:pas|plus) (?:tr[èe]s |bien )?(?:droite?|[ée]tanche|stable|fixe|belle|beau|bonne?|plate?)(?!\p{L})/giu, "defekt"],
  // Who cuts its branches fells no tree.
  [/(?<!\p{L})(?:couper|pre[rj]?\p{L}?|k[ëe]?put\p{L}{0,2}) (?:(?:les|des|quelques|do|disa) )?(?:branches?|deg[ëe]\p{L}{0,2})(?: (?:du|de la|des|[ei]|t[ëe]) \p{L}+)?/giu, "taille arbre"],
  // "Ob der Kamin in Ordnung ist": somebody is to find out.
  [/(?<!(?<!\p{L})(?:weil|da|dass|was|wenn) .*)(?<!\p{L})(?:in ordnung|noch (?:gut|dicht)) (?:ist|sind)(?=\W*$)/giu, "defekt"],
  [/(?<=(?<!\p{L})si .+ )(?:est|sont) (?:encore )?(?:en (?:bon )?[ée]tat|en ordre|bonne?s?)(?!\p{L})/giu, "defekt"],
  // "Die Dachrinne hat sich gelöst", but not "das Problem hat sich gelöst"
  [/(?<!(?:problem\p{L}*|frage|sache)(?!\p{L})[^.!?\n]*|(?<!\p{L})(?:das|es) )(?<!\p{L})(?:hat|haben) sich (?=(?:[^.,;!?\n]+ )?(?:ab|los)?gelöst(?!\p{L}))/giu, "defekt "],
  // "Am Flachdach tritt Wasser ein", "l'eau s'infiltre par le toit"
  [beside(WATER_COMES, LEAKING), "undicht"],
  // "Zwei Fenster ziehen", "les fenêtres laissent passer l'air", "dritaret lëshojnë ajër"
  [/(?<=(?:fenster|t[üu]r)\p{L}*(?: \p{L}+){0,3} )zieh(?:t|en)(?=[\s.!]*$)/giu, "undicht"],
  [/(?<!\p{L})(?:laiss\p{L}* (?:passer|entrer) (?:l['’]|le |de l['’]|du )(?:air|vent|froid)|l[ëe]sho\p{L}* (?:aj[ëe]?r|er[ëe]|ftoht)\p{L}*)(?!\p{L})/giu, "undicht"],
  // "Die Heizung macht Geräusche", "fait un bruit bizarre", "bon zhurmë"
  [/(?<!\p{L})(?:macht|machen|fait|font|b[ëo]n\p{L}*) (?:\p{L}+ ){0,3}(?:ger[äa]usche?|l[äa]rm|krach|bruits?|zhurm\p{L}*)(?!\p{L})/giu, "defekt"],
  // "Barzahlung ist kein Problem"
  [/(?<!\p{L})(?:kein|pas de|s?['’]?ka) probl[eè]m\p{L}*/giu, ""],
  // Whatever it doesn't do any more: "der Kamin zieht nicht richtig"
  [/(?<!\p{L})(?!brauch|soll|will|m[öo]cht|wohn|arbeit|leb|gibt|hat|komm|wird|muss|kann|passt)\p{Ll}{3,}t (?:(?:sich|auch|leider|schon) )*nicht (?:mehr|richtig)(?!\p{L})/gu, "defekt"],
  // Albanian has one word for what broke and what is torn down: "mu ka prish bojleri", "nuk po punon".
  [/(?<!\p{L})(?:(?:m['’]?|na )u (?:ka )?|m[ae] ka |na (?:[ei] )?ka |(?:[ëe]sht[ëe]|[ao]sht) (?:e |i )?|jan[ëe]? (?:t[ëe] )?)(?:prish|thy|shtremb|k[eë]put|kris|gris|ndryshk|ngec)\p{L}*/giu, "defekt"],
  // "Një derë e prishur", but not "duhet të prishet"
  [/(?<!\p{L})(?:t[ëe]|[ei]) (?:prishur|thyer|thyme|d[ëe]mtuar|shtrembt?[ëe]?r?uar|k[ëe]putur|krisur)a?(?!\p{L})/giu, "defekt"],
  // "Muri u rrzu", but not "muri duhet me u rrzu"
  [/(?<!me )(?<!\p{L})u (?:ka )?(?:rr[eë]?zu|shemb|prish|thy|plas|liru|shk[eë]put|kalb|shtremb|k[eë]put|kris|gris|ndryshk|ngec)\p{L}*/giu, "defekt"],
  [/(?<!\p{L})(?:s['’]|nuk )(?:po )?(?:[eiu] )?(?:bo(?:n|jn[ëe])(?![\p{L}]| me )|ndal|mban|pun|mbyll|mbush|hap|nxeh|ndez|ngroh|ngri|zbre)\p{L}*/giu, "defekt"],
  // Whatever it doesn't do: "zilja nuk bjen", but not "nuk duhet"
  [/(?<!\p{L})(?:s['’]|nuk )(?:po )?(?:[eiu] )?(?!duh|mund|muj|kan|jan|shkon|[ëe]sht|[oa]sht|vjen|vijn|din|kusht|pagu|nevoj|banon|jeton|punon\p{L})\p{L}{2,}(?:en|et|on|an|in|jn[ëe])(?!\p{L})/giu, "defekt"],
  [/(?<!\p{L})(?:s['’]?|nuk )ka(?:n[ëe]?)? (?:drit|rrym|uj[ëei]?(?!\p{L})|ngrohj|presion)\p{L}*/giu, "defekt"],
  // "Ouvrir le mur porteur", "percer un passage dans un mur"
  [/(?<!\p{L})(?:ouvrir|percer) (?:un passage(?: dans)?(?= (?:un|le) mur)|(?=(?:un|le) mur(?!\p{L})))/giu, "durchbruch "],
  // "Pastrimi i mbeturinave", "nettoyer les gravats": they go.
  [/(?<!\p{L})(?:pastr|nettoy)\p{L}* (?:(?:i|e|t[ëe]|les|des) )*(?=(?:mbetur|mbetj|gravat|d[ée]chet))/giu, "entsorgen "],
  // "Eine Dusche statt der Wanne", "Küche streichen ohne Decke"
  [WITHOUT, ""],
  // "Vrimat me i mbyll para se me lye", "vor dem Streichen"
  [/(?<!\p{L})(?:para se me \p{L}+|avant (?:de |d['’])\p{L}+(?:er|ir|re)|vor dem \p{Lu}\p{Ll}+en)(?!\p{L})/giu, ""],
  [WITH_CEILING, ""],
  // "Repeindre le couloir, plafonds compris"
  [/(?:murs|plafonds?) (?:compris|inclus)(?!\p{L})/giu, ""],
  // The tap of a washbasin is no washbasin, nor is a door's pane a door.
  [/(?<=(?:robinet|m[ée]langeur|mitigeur|rubinet|bateri|vitre|carreau)\p{L}* )(?:de la |du |de l['’]|des |de |[ei] )(?:lavabo|douche|baignoire|[ée]vier|lavaman|dush|port|fen[eê]tr|der|dritar)\p{L}*(?: d['’]entr[ée]e)?/giu, ""],
  // "Hilfe beim Fensterputzen", but walls are plastered: "verputzen"
  [/(?<=\p{L}{4})(?<!ver)putzen(?!\p{L})/giu, " putzen"],
  // "1 pot de peinture": it is bought, and paints nothing.
  [/(?<!\p{L})(?:pots?|seaux?|bidons?|kov[ëea]|kanaqe?) (?:de |me )?(?:peinture|boj[ëea]?|ngjyr[ëea]?)(?!\p{L})/giu, ""],
  [/(?<!\p{L})f[äe]nscht\p{L}*/giu, "Fenster"],
  [/(?<!\p{L})(?:abfl[uü]ss|siphon|rohre?(?!\p{L})|kanal(?:isation)?(?!\p{L})|grundleitung)\p{L}*(?= (?:\p{L}+ ){0,3}(?:(?:ge)?reinig|putz|(?:durch|ge)?sp[uü]l|frei))/giu, "$& Rohrreinigung"],
  // "Curage des égouts", "Pastrimi i gypave të kanalizimit"
  [/(?<!\p{L})(?:reinigung|nettoy|cur(?:age|er)|pastr)\p{L}*(?= (?:\p{L}{1,3}['’ ]|(?:gyp|tub)\p{L}* ){0,4}(?:kanali[sz]|canalis|[ée]gout|abfl[uü]ss))/giu, "Rohrreinigung"],
  // "Den Keller räumen" is no room.
  [/(?<!\p{L})(?:ge)?räum(?:en|t)(?!\p{L})/gu, "ausräumen"],
  [/portes?-fen[eê]tres?/giu, "Balkontür"],
  [/lave-?mains?(?!\p{L})/giu, "lavabo"],
  // Of a gutter nobody rakes leaves.
  [/(?<=(?:goutti|chéneau|rinne).*)(?:pleine?s? de|voller|voll) (?:feuilles|laub|mousse|moos)/giu, "verstopft"],
  // Who has it painted means the walls, not the steps.
  [/(?<=pein.*)cages? d['’]escaliers?|cages? d['’]escaliers?(?=.*pein)/giu, "Treppenhaus"],
  [/fensterl[äa]den?(?!\p{L})/giu, "volet"],
  // On a roof slates are its tiles.
  [/(?<!\p{L})ardoises(?!\p{L})(?!.*(?:sol|terrasse|mur)(?!\p{L}))/giu, "tuiles"],
  [/(?<!\p{L})schiefer(?<=dach.*)\p{L}*|(?<!\p{L})schiefer\p{L}*(?=.*dach)/giu, "Dachziegel"],
  [/(?:fen[eê]tres? de toit|dritar\p{L}* (?:e |t[ëe] )?(?:kulm|[çc]ati)\p{L}*)/giu, "Dachfenster"],
  // On their outside doors and windows are no façade.
  [/(?<=(?:t[üu]r|fenster|(?<!\p{L})der[aëe]|dyer|dritar|(?<!\p{L})porte|fen[êe]tre|volet|l[äa]den)\p{L}*(?: \p{L}+){0,2} )(?:(?:nga|von|de) |à l['’])?(?:au(?:ss|ß)en|jasht[ëe]?|l?['’]?ext[ée]rieure?s?)(?!\p{L})/giu, ""],
  [/(?<!\p{L})au(?:ss|ß)en (?=(?:\d+ |die |alle )?(?:fenster|t[üu]r))/giu, ""],
  // "Fenster aus PVC", but "sol en PVC" is a floor.
  [/(?<!(?:b[oö]den|bode|belag|sols?|rev[êe]tement|dysheme\p{L}*|pod\p{L}?) )(?<!\p{L})(?:me|prej|aus|durch|en|par) (?:du )?pvc(?!\p{L})/giu, ""],
  [/(?<!\p{L})priz\p{L}* (?:(?:t[ëe]|p[ëe]r) )?(?:rrjet|internet)\p{L}*/giu, "netzwerkdose"],
  [/(?<!\p{L})(?:led[- ]?(?:panel|pannea)\p{L}*|(?:panel|pannea)\p{L}* led)(?!\p{L})/giu, "Leuchte"],
  [/(?<!\p{L})(?:[ëe]sht[ëe]|[ao]sht|j[ao]n[ëe]?|u) (?:(?:[ei]|t[ëe]) )?(?:bllok(?!\p{L})|blloku\p{L}*|z[aë]n[ëe]?(?!\p{L}))/giu, "verstopft"],
  // "Dheu i zi", "schwarze Erde"
  [/(?<!\p{L})(?:(?:dheu?|dherat?) (?:i|t[ëe]) zi|tok[ëae]n? (?:e|t[ëe]) zez[ëe]|terre noire|schwarzerde|schwarze erde)(?!\p{L})/giu, "terre végétale"],
  // "Dushi s'po e qet ujin"
  [/(?<!\p{L})(?:nuk |s['’]?)(?:(?:po|j[ao]n[ëe]?|[ao]sht|[ëe]sht[ëe]) ?)?(?:(?:tu|duke|ka) )?(?:[ei] )?(?:qit|qet|l[ëe]sho|kalo)\p{L}* ujin?(?!\p{L})/giu, "verstopft"],
  // Boards on a ceiling hang from it.
  [/(?<!\p{L})(?:placo\p{L}*|ba ?13) (?:au|sur le) plafond/giu, "faux plafond placo"],
  // "Farbe von der Wand entfernen", "enlever la colle du sol", "heqja e mykut nga muri": the wall and the floor stay.
  [/(?<=\p{L}{3} )(?:vo[nm]|aus|an|am|auf)(?: (?:der|dem|den))? (?:innen|haus)?(?:w[äa]nd|mauer|decke|b[oö]den|d[äa]ch)\p{L}*(?= (?:\p{L}+ )*(?:entfern|lösen|kratzen|weg|abkratz|abmach))/giu, ""],
  [/(?<=(?:enlever|retirer|ôter|gratter) (?:\p{L}{2,3} |[ld]['’])\p{L}{3,}(?: \p{L}+)? )(?:du|des|de la|sur les?|sur la|aux?) (?:murs?|sols?|plafonds?|toits?|toiture|fa[çc]ade)(?!\p{L})/giu, ""],
  [/(?:nga|prej) (?:mur|dyshem|kulm|[çc]ati|tavan|plafon|fasad)\p{L}*(?<=(?:heq|hek|largim)\p{L}* .*)/giu, ""],
  // Plaster on a wall that stands, not one of boards: "Wände vergipsen", "replâtrer le plafond", "muret me i gipsu"
  [/(?:ver|zu|ein)?(?:ge)?gips(?:en|t)(?!\p{L})(?<=(?<!\p{L})(?:riss|löcher|loch|fug|schlitz).*)/giu, "spachteln"],
  [/(?<!\p{L})(?:(?:ver|zu|ein)?(?:ge)?gips(?:en|t)|(?:re)?pl[âa]tr(?:er|ez)|gips(?:u|uar|im|imi|imin|oj|oni))(?!\p{L})/giu, "verputzen"],
  [/(?<!(?:plaque|carreau|panneau|cloison|placo)\p{L}* (?:de |en )?)(?<!\p{L})pl[âa]tre(?= (?:(?:des|du|de la|sur les?|au|aux) )?(?:murs?|plafonds?)(?!\p{L}))/giu, "verputzen"],
  // "Gipskartondecke spachteln und streichen": the one that is there
  [/(?<!neue )(?<!\p{L})(?:ri)?gips(?:karton)?decken?(?= [^,;]*(?:spachtel|verputz|streich|strich|malen))/giu, "Decke"],
  [/(?<!\p{L})küchen(?=lampe|leuchte|licht|uhr|tisch|decke|w[aä]nd)/giu, ""],
  // Who says that it has grown wants it mown.
  [/(?<!\p{L})(?:rasen|gras|gazon|pelouse|herbe|bari) (?:ist|est|u|[ëe]sht[ëe]|osht) (?:\p{L}+ ){0,2}(?:hoch|gewachsen|haute?|rrit\p{L}*|madh|i gjat[ëe])(?!\p{L})/giu, "$& Rasen mähen"],
  // "Me e pre një mollë" cuts the tree.
  [/(?<=(?<!\p{L})me (?:[eiu] )?(?:pre|krasit\p{L}*) (?:nj[ëei] |\d+ )?)(?:moll|kumbull|dardh|vishnj|arr)\p{L}{0,3}(?!\p{L})/giu, "pemë"],
  // "Une fuite sous l'évier": the pipe leaks.
  [/(fuites?|fuit|coule|rrjedh\p{L}*(?: uj\p{L}*)?) (?:sous|n[ëe]n) (?:(?:les?|la|notre|mon|ma) |l['’])?\p{L}+/giu, "$1"],
  // The seat of a lavatory is no lavatory.
  [/(?:wc|toiletten|klo)[- ]?(?:sitz|deckel|brille)\p{L}*/giu, "WC-Sitz"],
  [/(?:abattant|si[èe]ge|lunette|couvercle|kapak|ul[ëe]se)\p{L}* (?:(?:des?|du|pour|[ei]|t[ëe]|p[ëe]r) )?(?:les? |la )?(?:wc|toilett|tualet)\p{L}*/giu, "WC-Sitz"],
  // A screen against insects is no window, and there are some for doors.
  [/(insektenschutz|fliegengitter|fliegenschutz|moustiquaire|mushkonj)(\p{L}*(?: \S+){0,3}) (?:fenster|t[üu]r|fen[êe]tre|porte|dritar|dyer|der[ëe])\p{L}*/giu, "$1$2"],
  // Who builds a wall lays bricks, but not "un mur en placo", "një mur gipsi".
  [new RegExp(`(?<!\\p{L})(?:${BUILT_WALL})(?!\\p{L})(?!.*(?:placo|pl[âa]tre|ba ?13|gips|rigips|knauf|trocken|pierre|gur|stein|sout|st[üu]tz|mbajt|bois|holz|dru|ndar|s[ée]par|cl[ôo]ture))`, "giu"), "$& Mauerwerk"],
  [/glaskeramik/giu, ""],
  [/murs? de cl[ôo]ture/giu, "mur"],
  [/garde-?corps/giu, "Geländer"],
  [/(?:joints?|fugen?) (?:(?:de la|du|der|des|an der|um die) )?(?:baignoire|douche|lavabo|badewanne|waschbeckens?)/giu, "silikonfuge"],
  // "Silikonin krejt rreth vaskës", "Silikon rund um die Badewanne"
  [/(?<!\p{L})sili[ck]on\p{L}* (?:(?:krejt|rreth|p[ëe]rreth|n[ëe]|t[ëe]|[ie]|rund|um|in|an|bei|de[rs]?|die|autour|dans|la|du) )+(?:vask|dush|douch|badewann|baignoir|wann|lavaman|waschbeck|lavabo)\p{L}*/giu, "silikonfuge"],
  [/(?<!\p{L})(?:sili[ck]on\p{L}*|fugen?|joints?(?: (?:de |en )?silicone)?) (?:dus|douch|\p{L}*wann|baignoir|vask|lavaman|wasch|lavabo)\p{L}*\/\p{L}+/giu, "silikonfuge"],
  // Of wood, not a tree to be cut
  [/(?<!\p{L})(?:prej|nga|me) dru(?:ri|rit|ni|nit|nj)?(?!\p{L})/giu, "holz"],
  [/(?<!\p{L})bari?n? [ie] keq/giu, "unkraut"],
  [/(?<!\p{L})bari?n? (?:[ie] )?gatsh[ëe]m/giu, "Rollrasen verlegen"],
  // "Me mbjell bar", "barin me e mbjell"
  [/(?<!\p{L})mbj[ei]ll\p{L}* (?:e )?bari?[nt]?(?!\p{L})(?: (?:[ei]|t[ëe]) r[ei])?|(?<!\p{L})bari?n? (?:(?:[ei]|t[ëe]) r[ei] )?me (?:[ei] )?mbj[ei]ll\p{L}*/giu, "$& Rasen neu ansäen"],
  [/(?<!\p{L})(?:[zs]meril|shlif|shlajf)\p{L}*/giu, "schleifen"],
  [/(?<!\p{L})mur\p{L}? ndar[ëe]s\p{L}*/giu, "Trennwand"],
  // No lamps
  [/(?<!\p{L})lamperi\p{L}*/giu, "lambris"],
  [/(?<!\p{L})lave-?(?=vaisselle|linge)/giu, ""],
  [/(?<!\p{L})(?:portes? de (?:la )?|pare-?)douche(?!\p{L})|duscht[üu]r(?:en)?(?!\p{L})/giu, "Duschwand"],
  [/garagent[üu]r/giu, "Garagentor"],
  // "Badezimmertür", "Nebeneingangstür"
  [/(?<!\p{L})(\p{L}{3,})(?<!haus|zimmer|eingangs|wohnungs|innen|terrassen|balkon|garten|schiebe)tür(?=en|\P{L}|$)/giu, "$1 tür"],
  // "Der alte Zaun muss weg": on its own the word is a path.
  [/(?<!\p{L})weg (?:muss|mue?ss?|soll|kommt)(?!\p{L})/giu, "$& entfernen"],
  [/(?<!\p{L})(?:(?:muss|müssen|sollen?|kann|kommt|kommen) (?:weg|ab)|doi(?:t|vent) partir)(?!\p{L})/giu, "$& entfernen"],
  [/(?<!(?<!\p{L})(?:gebe?n?|ziehen?) .*)(?<=(?:\p{L}{3}|\)) )(?:ab(?=$| \()|weg(?=,|$| \d| \(| mit ))/giu, "$& entfernen"],
  // "Altes Radio entsorgen", "Laminat entsorgen": whoever disposes of it takes it out.
  [new RegExp(`entsorgen(?!\\p{L})(?<=(?:alte[nrs]? \\p{L}{3,30}|(?<!\\p{L})${BUILT_IN}) entsorgen)`, "giu"), "$& entfernen"],
  [new RegExp(`(?<!\\p{L})[ée]vacu(?:er|ation)(?= (?:du |des? |les? |la |de la )?${BUILT_IN}(?!\\p{L}))|[ée]vacuer(?<=(?<!\\p{L})${BUILT_IN} à .{7})`, "giu"), "enlever"],
  // "12 m³ Erde abtragen", "enlever la terre", "heqja e dheut"
  [/(?<!\p{L})(?:erde (?:ab(?:zu)?tragen|entfernen)|(?:enlever|retirer) (?:de )?la terre(?! v)|(?:he[qk]|larg)\p{L}* (?:e )?dheu?[nt]?)(?!\p{L})/giu, "Erdaushub"],
  // "Mur blloku": but a drain that "blloku" is blocked.
  [/blloku(?!\p{L})(?<=(?<!\p{L})mur[ie]? blloku)/giu, "blloka"],
  [/(?<!\p{L})weg(?:zu)?(?:bringen|schaffen|fahren)(?!\p{L})|(?<!\p{L})weg(?:gebracht|geschafft|gefahren)(?!\p{L})/giu, "entsorgen"],
  [/sauber ?(?:zu )?(?:machen|macht|gemacht)/giu, "reinigen"],
  [/couches? de blanc|coup de (?:blanc|pinceau)/giu, "peinture"],
  [/(?<!\p{L})(?:dal|qit|nxjerr)\p{L}* jasht\p{L}*/giu, "largim"],
  // "Vrimat me i mbyll para se me lyer"
  [/(?<!\p{L})(?:para se|bevor|avant (?:de |d['’])).*/giu, ""],
  // "Humus auf dem Rasen verteilen", "étaler sur la pelouse": the lawn is only where it goes.
  [/(?<!\p{L})(?:auf|über|im|in) (?:(?:de[rmn]|die|das|unser\p{L}*) )?\p{L}+ (?=(?:verteil|ab(?:ge)?lad)\p{L}*)|(?<=(?<!\p{L})(?:[ée]tal|r[ée]part|[ée]pand|shp[ëe]rnda)\p{L}* )(?:sur|dans|n[ëe]) (?:(?:les?|la|notre|nos) |l['’])?\p{L}+/giu, ""],
  // "Unkraut aus den Pflasterfugen entfernen": the paving stays.
  [/(?<=(?:unkraut|mauvaises herbes|d[ée]sherb\p{L}*) )(?:aus|in|zwischen|von|entre|dans|sur) (?:(?:de[nrm]|les?|la) )?\p{L}+/giu, ""],
  // "Briefkasten demontieren und entsorgen": whoever takes it down takes it along.
  [/(?<=(?:demontier|abbau|ausbau|abmontier|abgebau|ausgebau|demontage|abbruch|abrei(?:ss|ß))\p{L}*) ?(?:und|&|\/|\+) ?(?:fachgerecht )?(?:zu )?entsorg\p{L}*/giu, ""],
  [/(?<![\p{L}-])Dosen(?!\p{L})/giu, "Steckdosen"],
  // Only that of a shower is one of its own.
  [/(?<!\p{L})parois?(?! (?:de douche|vitr|en verre))(?!\p{L})/giu, "mur"],
  // Who fills or paints a partition builds none.
  [/(?:(?:trenn|zwischen|leichtbau)w[aä]nde?|cloisons?)(?= (?:\p{L}+ )?(?:spachtel|verputz|streich|enduire|peindre|peinture))/giu, "mur"],
  // A ditch is dug.
  [/(?<!\p{L})(?:hap|[qç]el)\p{L}* (?:nj?[eëi] )?kanal\p{L}*|(?<!\p{L})kanal me e (?:hap|[qç]el)\p{L}*/giu, "germim"],
  // One of concrete is no tile, nor is a worktop. But "pllaka betoni" are several.
  [/(?<!\p{L})pllak(?:[eë]?n? (?:e )?|a e |[eë]s s[eë] )beton\p{L}*/giu, "dalle beton"],
  [/(?<!\p{L})kub[eë]z\p{L}* (?:(?:prej|nga) )?gur\p{L}*/giu, "kubeza"],
  [/(?<!\p{L})pllak\p{L}* (?:e |t[ëe] )?pun[ëe]s/giu, "Arbeitsplatte"],
  [/(?<!\p{L})tok[eë] (?:[et] ?[eë]? )?(?:re|mir[eë]|kopsht\p{L}*)(?!\p{L})/giu, "humus"],
  [/(?<!\p{L})der[aeë]n? (?:(?:e|t[ëe]) )?ballkon\p{L}*/giu, "Balkontür"],
  // "Nuk punon shkarkimi i dushit": the drain, not the shower
  [/(?<!\p{L})shkarkim\p{L}* (?:[ie]|t[eë]) \p{L}{3,}/giu, "abfluss verstopft"],
  [/(?<!\p{L})hap\p{L}* (?:nj[eë] )?der\p{L}* n[eë] mur\p{L}*/giu, "Mauerdurchbruch"],
  // Holes are no opening in a wall.
  [/(?<!\p{L})(?:perc(?:er|ez|age)|me (?:[ei] )?shpu\p{L}*) (?=(?:\S+ ){0,2}(?:trous?|vrim\p{L}*)(?!\p{L}))/giu, ""],
  [/(?<!\p{L})tabel\p{L}* (?:e )?(?:reklam|emr|inform)\p{L}*/giu, "reklame"],
  // A car
  [/(?<!\p{L})(?:vetur|makin|kerr)\p{L}* elektrik\p{L}*/giu, ""],
  // A wall that keeps the noise out: no floor
  [/(?<=(?<!\p{L})(?:cloisons?|parois?|placo|st[äa]nderw[äa]nd|trennw[äa]nd|ndar\p{L}*|mur\p{L}*)(?!\p{L}).*)(?<!\p{L})((?:isolation|izolim\p{L}*)) (?:phonique|acoustique|akustik|zanor)\p{L}*/giu, "$1"],
  [/(?:dalles?|carr[ée]s|fliesen|platten) (?:de |en |aus )?(?:moquette|teppich)\p{L}*|teppich(?:fliesen|platten)/giu, "moquette"],
  // "6 arbustes le long de la clôture"
  [/(?<!\p{L})(?:le long (?:de la |du |de l['’]|des )|entlang (?:de[rs]|dem|unsere[rs]) |p[ëe]rgjat[ëe] )\p{L}+/giu, ""],
  // "Planter 5 arbustes près de la clôture"
  [/(?<=\p{L} )(?:af[ëe]r|pran[ëe]|(?:pr[èe]s|à c[ôo]t[ée]) (?:de la |du |des |de l['’])|neben (?:de[mnr]|unsere[mnr]?)) ?\p{L}+/giu, ""],
  // Insulation inside a partition is that of no façade.
  [/(?<!\p{L})(?:d[äa]mmung|isolation|izolim\p{L}*) (?:in|dans|n[ëe]) (?:(?:der|die|la|les?) )?(?:\p{L}*w[äa]nde?|cloisons?|murs?|mur\p{L}{1,2})(?!\p{L})/giu, "$& innen"],
  // "Grünabfall alles mitnehmen"
  [/(?:gr[üu]n(?:abf[aä]ll|schnitt|gut)|schnittgut|gartenabf[äa]ll|d[ée]chets verts|mbeturin)\p{L}*(?= [^,.]*(?:mit(?:zu|ge)?n[eo]hm|mitnimm|emport|marr[ëe]))/giu, "$& entsorgen"],
  // "Poser une terrasse en bois" lays no slabs.
  [/terrass[ae]n? (?:en|aus|mit|in) (?:bois|holz|wpc|composite|l[äa]rche|dielen)|tarr?ac\p{L}* (?:prej |me |nga )?(?:druri|drunj)\p{L}*/giu, "holzterrasse"],
  // It is no inner door.
  [/(?<!\p{L})(?:der|port)[aeë][ns]?(?: automati\p{L}+| e madhe)? (?:(?:p[ëe]r|du|de|e|i|t[ëe]|s[ëe]) )?(?:garazh|garage|oborr|kopsht|jardin|kerr|vetur|makin)\p{L}*/giu, "portail"],
  // Nor is one as wide as a car: "një derë 4 metra", "une porte de 3,5 m"
  [/(?<!\p{L})(?:der[aeë][ns]?|port[eë]s?)(?= (?:(?:e madhe|e gjer[ëe]|large|de) )*[3-9](?:[.,]\d+)? ?m(?:etra|[èe]tres)?(?![\p{L}\d²]))/giu, "portail"],
  [/(?<=(?:dritar|fen[eê]tr|fenster|dyer|der[ëe]|t[üu]r|porte)\p{L}*(?: (?:t[ëe]|e|i) r\p{L}+| neuves?)? )PVC(?!\p{L})|(?<!\p{L})(?:PVC|kunststoff)[- ]?(?=fenster|t[üu]r|balkont|haust)/giu, ""],
  [/(?:LED-?|Leuchtstoff|Neon)(?:r[öo]hren?|-?leisten?|-?b[äa]nder|-?streifen|-?strips?)|(?:dalles?|panneaux?) LED/giu, "Leuchten"],
  [/(?<=(?:abfl[uo](?:ss|ß)|rohr|klo|wc|toilette|spüle)(?!\p{L}).*(?<!nicht)) (?:dicht|zu)(?=[\s.!]*$)/giu, " verstopft"],
  // "Ein Weg zum Gartenhaus aus Kies, 12 x 0,8 m", but not where it is weeded
  [/(?<!\p{L})(?:kieswege?s?|(?:garten)?weg(?: [^,;]*)? (?:aus|mit) kies|all[ée]es? en gravi(?:er|llon)s?|(?:shteg|rrug)\p{L}* (?:me|prej) zhav+orr?)(?!\p{L})(?=.*(?:an(?:ge)?leg|bau|cr[ée]er|am[ée]nag|\d(?: ?m)? ?x ?\d))(?!.*(?:unkraut|entfern|raus|reinig|harken|enlev|d[ée]sherb|nettoy|heq|hek|pastr))/giu, "Gartenweg mit Kies anlegen"],
  // Who has them planted gets a hedge.
  [/(?<!\p{L})(?:thuj[ae]|liguster|hainbuche|eibe|buchs)(?:n|s|pflanzen|b[äa]ume?)?(?!\p{L})[^,;]* (?:ge|ein)?pflanz(?:en|t)(?!\p{L})/giu, "Heckenpflanzen pflanzen"],
  // One of them is a cable, all of them are the installation.
  [/(?<!\p{L})(?:(?:strom|elektro)leitung(?:en(?=.* (?:ver|ge|zu)*(?:leg|zieh|zog)))?|ligne [ée]lectrique|linj\p{L}{1,2} elektrike)(?!\p{L})/giu, "Stromkabel"],
  [/(?<=(?<!\p{L})panel\p{L}* )diellor\p{L}*/giu, "solar"],
  // Swiss for tiles, where they are laid indoors
  [new RegExp(`${SLABS}(?=.*${INDOORS})|(?<=${INDOORS}.*)${SLABS}`, "giu"), "Fliesen"],
  [/(?:fliesen|platten|plättli)spiegel/giu, "Wandfliesen"],
  // And for those of a floor
  [/bod[ae]?platt[ae]n?(?!\p{L})/giu, "Bodenfliesen"],
  [/(?<!\p{L})(?:auf|unter) putz(?!\p{L})/giu, ""],
  [/(?<!\p{L})wurzeln?(?<!(?:rohr|abfluss|leitung).*)(?= (?:bitte |auch |noch )*(?:(?:aus)?(?:ge)?fr[äa]s|entfern|raus|ausgrab))/giu, "stubben"],
  [/streichputz/giu, "Innenputz"],
  // Who seals or plasters it means the foot of the wall.
  [/(?<!\p{L})sockel(?!\p{L})(?=.* (?:neu )?(?:abdicht|verputz|streich|isolier|dämm|sanier|reinig))/giu, "Aussenwand"],
  // They are rooms.
  [/g[äa]ste-?wc|(?:wc|toiletten|dusch)-?r[äa]um(?:e[ns]?)?(?!\p{L})/giu, "Gästezimmer"],
  // To the Swiss it is the attic. But a crack in it is one in the floor.
  [/(?<!(?:riss|l[öo]ch|sch[äa]den|fuge)\p{L}* )(?<!\p{L})(?:im|in den|in unserem) estrich(?!\p{L})/giu, "im Zimmer"],
  // Who writes this in French is a property manager.
  [/(?:notre|votre|la|une|cette) r[ée]gie(?!\p{L})|r[ée]gie (?:du|de|des)(?!\p{L})/giu, " "],
  // "Rasen, 14 x pro Jahr", "les vitres une fois par mois": what is done again and again
  [new RegExp(`(?:rasen|gazon|pelouse|bar[ie]n?)(?! \\p{Ll}+(?:en|ern|eln)(?!\\p{L})).*${REGULARLY}`, "giu"), "$& mähen"],
  [new RegExp(`(?<!\\p{L})(?:vitres|scheiben|xhama\\p{L}*) .*${REGULARLY}`, "giu"), "$& reinigen"],
  // Albanian has one word for fence and hedge.
  [/(?:gardh|rrethoj)\p{L}* (?:i|e|t[ëe]) gj(?:elb|all)\p{L}*/giu, "hecke"],
  // In Albanian a gutter in the ground and a sewer are both a "kanal".
  [/(?<!\p{L})kanal\p{L}* (?:(?:i|e|p[ëe]r|t[ëe]) )?kullim\p{L}*(?!.*(?:verstopft|defekt|pastr))/giu, "Entwässerungsrinne"],
  [/(?<!\p{L})(?:kanal|gyp|tub)\p{L}* (?:(?:i|e|p[ëe]r|t[ëe]) )?uj[ëe]r\p{L}* t[ëe] zeza(?!.*(?:verstopft|defekt|pastr))/giu, "Abwasserleitung"],
  // Who wants a new kitchen has it built in.
  [/^\W*(?:(?:eine|une|nj[ëe]) )?(?:neue k[üu]che|k[üu]che neu|nouvelle cuisine|cuisine neuve|kuzhin\p{L}* (?:e|t[ëe]) re)[\s.]*$/giu, "Einbauküche"],
  // Nobody cuts a new one, unless he says so.
  [/(?:(?<!\p{L})neue (?:\p{L}+ )?\p{L}*hecken?|(?<!\p{L})nouvelles? haies?|(?<!\p{L})haies? neuves?|hecke (?:i|e|t[ëe]) r(?:i|e|eja)|hecken? (?:[^,;]* )?(?:an(?:zu)?legen|erstellen|bauen)|(?:cr[ée]er|r[ée]aliser) (?:une|des) haies?)(?!\p{L})(?!.*(?:schn[ei]|stutz|k[üu]rz|pfleg|taill|coup|entret|(?<!\p{L})pre[rj]?(?!\p{L})|krasit|shkurt))/giu, "$& pflanzen"],
  // "Emporter les déchets"
  [/(?<!\p{L})emporter(?= (?:tous )?les (?:d[ée]chets|branches|coupes))/giu, "évacuer"],
  // "Plafon i lshum"
  [/(?<!\p{L})(?:faux[- ]?plafonds?|(?:plafon|tavan)\p{L}* (?:(?:[ei]|t[ëe]) )?(?:l[ëe]?shu|varur|suspendu)\p{L}*)/giu, "Hängedecke"],
  [/(?<!\p{L})mises? à la terre(?!\p{L})/giu, "Erdung"],
  [/(?<!\p{L})(?:pompes? à chaleur|pomp\p{L}* (?:(?:[ei]|t[ëe]|p[ëe]r) )?(?:termik|ngroh)\p{L}*)/giu, "Wärmepumpe"],
  [/(?<!\p{L})mat[ée]ri[ae]l\W+(?:pauschal|forfait)\p{L}*/giu, "Materialpauschale"],
  [/(?<![\p{L}(])(?:heures? de travail|or[ëe]t? (?:e |t[ëe] )?pun[ëe]s?)(?!\p{L})/giu, "Arbeitsstunde"],
  [/(?<=(?<!\p{L})(?:regie|helfer|facharbeiter|meister))stunden?(?!\p{L})/giu, ""],
  // A stove, but in German a step
  [/(?<!\p{L})stuf(?:ë[ns]?|a)(?!\p{L})/giu, "Kaminofen"],
  [/(?<!\p{L})(?:prises?|priza?) (?:(?:de|e|p[ëe]r) )?(?:r[ée]seau|rj ?45|informatiques?|internet\p{L}*)(?!\p{L})/giu, "Netzwerkdose"],
  // It only begins like "terrasse".
  [/(?<!\p{L})terrass(?:er|ez|é)(?!\p{L})/giu, "terrassement"],
  // The storm has torn it off: nobody pulls it down.
  [/(?<=(?:dach|regen)rinne(?: [\p{L}\d.,]+){0,6} |fallrohr(?: [\p{L}\d.,]+){0,6} )abgerissen/giu, "kaputt"],
  // "Am Zaun sind 3 Latten abgebrochen", "la gouttière est arrachée"
  [/(?<=(?<!\p{L})(?:ist|sind) [^,;]*)(?:ab|aus|heraus|weg|los)ge(?:brochen|rissen)(?=\W*$|,)/giu, "kaputt"],
  // Nothing is broken there.
  [/(?<=blanc )cass[ée]s?(?!\p{L})|gebrochen\p{L}* (?=wei(?:ss|ß))/giu, ""],
  [/(?<=(?<!\p{L})(?:est|sont|s['’]est|se sont) )(?:\p{L}+ )?arrach(?:é|ée|és|ées)(?!\p{L})/giu, "cassé"],
  [/(?<!\p{L})(?:\p{L}*ahorn|(?:sommer|winter)?linden?|eichen?|birken?|magnolien?|platanen?)(?= (?:neu )?(?:ge|ein)?pflanz)/giu, "$& baum"],
  [/(?<!\p{L})(?:prer?j?\p{L}*|krasit\p{L}*|shkurt\p{L}*) (?:e )?gardh\p{L}*|gardh\p{L}* .*me (?:[eiu] )+(?:pre|krasit|shkurt)\p{L}*/giu, "$& hecke"],
  [/(?<!\p{L})(armoires?|placards?|commodes?|meubles?|[ée]tag[èe]res?|\p{L}*schr[aä]nke?|\p{L}*regale?|dollap\p{L}*|komod\p{L}*)(?: sur mesures?| nach ma(?:ss|ß)| me mas[ëe])? (?:(?:à |avec |mit |me )?\d (?:portes|t[üu]ren|dyer|der[ëe])|\([^()]*\d[^()]*\))/giu, "$1"],
  [/(?<!\p{L})barres? d['’]appui/giu, "haltegriff"],
  [/(?<!\p{L})(?:neue[nr]? wand(?!\p{L})(?!.*mauer)|wand (?:rein|hin|einzieh|aufstell))/giu, "$& trennwand"],
  // "Remplacer le gravier par des pavés", "den Kies durch Pflastersteine ersetzen": the new one is paid.
  [/(?<=(?<!\p{L})(?:remplac|chang)er )(?:les?|nos|notre|mon) gravi(?:er|llon)s? (?=par d(?:es|u|e la) )/giu, ""],
  [/(?<!\p{L})(?:(?:[Dd]en|[Uu]nseren?) )?(?:Kies|Schotter) (?=durch \p{Lu}\p{L}+ (?:zu )?ersetz)/gu, ""],
  // "Raufaser überstreichen" paints the walls.
  [/(?<!\p{L})(?:die |unsere )?(?:raufaser\p{L}*|tapeten?)(?=[^.,\n]* über(?:zu|ge)?(?:strichen|streichen|malen|malt))/giu, "Wände"],
  [/(?<= )über(?:zu)?(?=(?:ge)?(?:streichen|strichen|malen|malt)(?!\p{L}))/giu, ""],
];

export const meant = remembered((text) => reworded(text, MEANT));
