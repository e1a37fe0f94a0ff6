// What Germans and Swiss write otherwise than it is meant, as the readers of works want it.

import { form } from "../../words/lexicon.ts";
import type { Rewording } from "../../words/reworded.ts";

/** "… ist kaputt, 6 Meter, der muss neu gemacht werden" */
const WORN =
  "(?:kaputt|hin|morsch|defekt|durchgerostet|ab|lose|locker|gerissen|gebrochen|gesprungen|undicht|verfault|verrostet)(?!\\p{L})";
const ANEW =
  "(,? (?:[^.,\\n]|(?<=ca)\\.)*\\d(?:[^.,\\n]|[.,](?=\\d))*)?,? (?:(?:der|die|das|und|bitte|auch|m[üu]ss\\p{L}*|soll\\p{L}*) )+neu(?: gemacht werden)?(?=[\\s.!?,]*$|[.!?,])";

const GERMAN_THING = "(?:der|die|das|unsere?|meine?|eine?) [\\p{L}-]{4,}";

const GERMAN_PLACE =
  "(?:(?:im|am|vom|in der|an der|auf dem) [\\p{L}-]+|oben|unten|hinten|vorne?|drau(?:ss|ß)en)";

/** "Leider kann der Maler nicht" */
const NO_FAULT =
  "(?:m[üu](?:ss|ß)|soll|k[aö]nn|d[aü]rf|br[äa]uch|m[öo]cht|will|woll|w[ie]rd|hat|hab|ist|sind|w[äa]r|gef[äa]ll|kost|geh[öo]r)";

// biome-ignore format: a line each
export const GERMAN: Rewording = [
  // "Ein Dachfenster im Estrich": under the roof, as the Swiss say
  [/(?<=(?:fenster|leuchten?|lampen?|licht|steckdosen?) )im Estrich(?!\p{L})/gu, "im Dachboden"],
  // "Danach neu ansäen": what is sown is a lawn.
  [/(?<=(?:^|[,;.!?\n]|(?<!\p{L})(?:danach|dann|anschlie(?:ss|ß)end|bitte)) ?)(?=(?:(?:neu|wieder|frisch) )*(?:an|ein)säen(?!\p{L}))/gimu, "Rasen "],
  // "Baureinigung grob", as it stands in lists
  [/(?<!\p{L})(bau)?reinigung (grob|fein)(?!\p{L})/giu, "$1$2reinigung"],
  // "Alte Tapete weg machen", as who learnt German writes it
  [/(?<=(?<!\p{L})(?:weg|raus|runter|ab)) (?=(?:machen|nehmen|rei(?:ss|ß)en|schlagen|kratzen|bauen)(?!\p{L}))/giu, ""],
  // "Streichen tu ich selber"
  [/(?<!\p{L})tu(?= ich(?!\p{L}))/gu, "mache"],
  // "Im EG links (Mieterin Frau Yilmaz) tropft der Wasserhahn", "bei Frau Weber klemmt die Tür": she is no part of it.
  [/ \((?:Mieter(?:in)?:? )?(?:Frau|Herrn?|Familie|Fam\.) \p{Lu}[\p{L}-]+\)(?= \p{Ll}+t )/gu, ""],
  [/(?<=(?:^|[.!?,\n]) ?)[Bb]ei (?:Frau|Herrn?|Familie|Fam\.) \p{Lu}[\p{L}-]+ (?=(?!ist|hat)\p{Ll}{3,}t (?:der|die|das|eine?) )/gmu, ""],
  // "Die Wand hinter der Theke neu haben, 4 x 2,6 m"
  [/(?<=(?<!\p{L})(?:die|den|das|unsere?n?|meine?n?) \p{Lu}[^.,;:!?\n]* neu )haben(?=\s*(?:[.,;!?()]|$))/gimu, "machen"],
  // "Trennwand Küche/Essen"
  [/(?<=(?:K[üu]che|Kochen|Wohnen|Wohnzimmer) ?\/ ?)Essen(?!\p{L})/gu, "Esszimmer"],
  // "Danach würden wir gern Rollrasen haben", "ich will Laminat im Flur haben"
  [/(?<!\p{L})(?:(?<=(?:ich|wir) )(?:würden?|will|wollen)|(?:würden?|will|wollen)( (?:ich|wir)))((?: (?:auch|dann|noch|eigentlich))*)(?: gerne?)? (?![^.,!?;:\n]*(?:kein|nicht))([^.,!?;:\n]{3,80}?) haben(?=\s*(?:[.,!?;)]|$))/gimu, "hätten$1 gern$2 $3"],
  // "Markierung Parkplätze", "12 Parkplätze neu markieren": no place to park
  [/(?<!\p{L})markierung(?:en)? (?:(?:der|von|für|unserer) )*(\d+ )?parkpl[äa]tze?n?(?!\p{L})/giu, "$1Parkfelder markieren"],
  [/(?<!\p{L})parkpl[äa]tze?,? (?:(?:bitte|neu|nach|frisch|wieder) )*(?:markieren|markierung)(?!\p{L})/giu, "Parkfelder markieren"],
  // "Eine Trennwand mit Tür, um das Büro abzutrennen"
  [/(?<=(?<!\p{L})(?:\p{L}*wand|\p{L}*zaun|\p{L}*mauer|\p{L}*hecke|sichtschutz)(?!\p{L})[^.;:!?\n]{0,60}), um (?:[^.,;:!?\n\d ]+ ){1,4}(?:abzutrennen|abzugrenzen|abzuschirmen|zu (?:trennen|teilen|unterteilen|schützen|verdecken|verstecken|verbergen))(?=\s*(?:[.,;!?\n]|$))/giu, ""],
  // "Helferstunde, 12 Std", "8 Helferstunden": hours, and of whom
  [/(?<!\p{L})(?=(?:helfer|meister|facharbeiter|regie)stunde)(\p{L}+?)n?(?:,|:)? (\d+(?:,\d+)?)(?: ?(?:std|stunden?|h)(?!\p{L})\.?)?(?=\s*(?:$|[,;)\n]|à |zu ))/giu, "$2 Std $1"],
  [/(?<=(?<!\p{L})(?:\d|ein|zwei|drei|vier|fünf|sechs|sieben|acht|zehn|zwölf) ?)(?=(?!arbeits|mann|viertel|halb|über|unterrichts|schul|reit|fahr)\p{L}{4,}stunden?(?!\p{L}))/giu, "Std "],
  // "Ich möchte machen lassen: Zimmer 1 …"
  [/ (?:machen|erledigen|ausf[üu]hren) lassen ?(?=:)/giu, ""],
  // "Den Balkon neu machen lassen"
  [/(?<=(?<!\p{L})neu machen) lassen(?!\p{L})/giu, ""],
  // "Der Rasen, der ist auch schon wieder hoch, so 250 m²"
  [/(?<!\p{L})(?:der|unser) rasen,?(?: der)? ist (?:(?:auch|schon|wieder|sehr|viel|zu|so|ziemlich|recht) )*(?:hoch|lang)(?!\p{L})(?![\s\S]{0,150}(?:m[äa]h|(?<!\p{L})(?:schneid|geschnitt|k[üu]rz)))/giu, "Rasen mähen"],
  // "2 Türen müssten danach gekürzt werden"
  [/(?<=\p{Lu}\p{L}+ (?:m[üu](?:ss|ß)|soll)\p{L}*) (?:danach|dann|anschlie(?:ss|ß)end|nachher|hinterher)(?= (?:\p{L}+\.? ){0,2}\p{Ll}+(?:t|en) werden(?!\p{L}))/gu, ""],
  // "Den Flur bitte gleich mitmachen", "bitte gleich mitmachen": with the other works
  [/(?<=(?<!\p{L})(?:den|die|das) \p{L}{3,}) (?:(?:bitte|gleich|auch|noch) )*mit(?:machen|erledigen)(?!\p{L})/giu, " auch"],
  [/(?<!\p{L})mit(?=(?:machen|erledigen|gemacht|erledigt)(?!\p{L}))/giu, ""],
  // "Der Schnitt soll mitgenommen werden", behind a hedge
  [/(?<=(?:hecke|b[äa]um|str[äa]uch|rasen)[^\n]*)(?<!\p{L})(?:de[rn] )?Schnitt(?= (?:\p{L}+ ){0,3}(?:mit(?:nehm|genomm|zunehm)|entsorg|abf[uü]hr|abtransport|weg))/giu, "das Schnittgut"],
  [/(?<!\p{L})die wandfläche(?= (?:im|in der|vom) \p{L}+ (?:ist|sind|hat|misst|beträgt) )/giu, "Die Wände"],
  // "10 Ziegel sind vom Dach runter", but "die alten müssen runter"
  [/(?<=\d (?:dach)?ziegel) (?:sind (?:vom dach )?runter(?:gefallen|gekommen)?|(?:vom dach )?runter(?:gefallen|gekommen)? sind)(?!\p{L})/giu, " fehlen"],
  [/(?<!\p{L})sind ((?:ca\.? |etwa |rund )?\d+ (?:dach)?ziegel) (?:vom dach )?runter(?:gefallen|gekommen)?(?!\p{L})/giu, "fehlen $1"],
  // "Der Sturm hat 25 Dachziegel runtergeholt": nobody is to take them down.
  [/(?<!\p{L})(?:(?:bei (?:uns|mir)|gestern|heute nacht|letzte (?:nacht|woche)) )*hat (?:(?:uns|mir|bei uns) )?der (sturm|wind|orkan|hagel)(?!\p{L})/giu, "Der $1 hat"],
  [/(?<!\p{L})(?:der )?(?:sturm|wind|orkan|hagel)(?: \p{Ll}+)? hat (?:(?:uns|mir|bei uns|gestern|heute nacht|letzte (?:nacht|woche)) )*(?:(?:ein paar|einige) )?(?![^.,;!?\n]* loch )([^.,;!?\n]*?) (?:vom dach )?\p{L}*(?:gerissen|geweht|geholt|gefegt|gehauen)(?!\p{L})/giu, "es fehlen $1"],
  [/(?<!\p{L})hat['’]?s (?:(?:uns|mir) )?(?:(?:beim|im) (?:sturm|wind|unwetter) )?(?:(?:ein paar|einige) )?([^.,;!?\n]*?) vom dach (?:gerissen|geweht|geholt|gefegt|gehauen)(?!\p{L})/giu, "fehlen $1"],
  // "Trockenbauwand mit Dämmung und einer Tür", "mit einer Türe drin": one door
  [/(?<=(?<!\p{L})mit (?:\p{L}+ ){1,3}und )einer (?=\p{Lu})|(?<=(?<!\p{L})mit )einer (?=\p{Lu}[\p{L}-]+ (?:drin|darin)(?!\p{L}))/gu, "1 "],
  // "Der Termin in KW 18 passt uns"
  [/(?<!\d ?)(?<!\p{L})(?:(?:in|ab|bis|für) (?:der )?)?KW ?\d{1,2}(?!\d)(?: ?[-–/] ?\d{1,2})?(?= \p{Ll})/gu, ""],
  // "Die Rückwand soll aus Glas sein"
  [/ soll(?:en|te|ten)? (aus \p{L}+) (?:sein|bestehen)(?!\p{L})/giu, " $1"],
  // "Abgabe eines Angebots über die Erneuerung des Daches"
  [/(?<=(?:angebote?s?|offerte|kostenvoranschlage?s?) )über (?=(?:die|das|den|eine?n?) )/giu, "für "],
  // "Keller 25 m² voll mit Möbeln und Kram"
  [/(?<=(?:\p{L}|\d ?(?:m²|m2|qm)),? )(?:ist )?(?:voll|vollgestellt) (?:mit|von) [^,.;\n\d]+/giu, ""],
  // "San ca. 35 m²", as they speak in Bavaria
  [/(?<!\p{L})san (?=(?:(?:ca|etwa|so|rund|ungefähr)\.? )*\d)/giu, "das sind "],
  // "Den Schimmel entfernen und die Wand danach streichen"
  [/(?<=(?:,|(?<!\p{L})und) )((?:die|das|den) \p{Lu}\p{L}+) (?:danach|dann|anschlie(?:ss|ß)end|nachher|hinterher) (?=(?:neu |wieder |weiss |weiß )?\p{Ll}{4,}(?:en|ern|eln)(?!\p{L}))/gu, "dann $1 "],
  // "Nach der Renovierung brauchen wir eine Reinigung, und die Fenster, 24 m²": nobody renovates those.
  [/(?<!\p{L})nach (?:der|unserer|einer) (?:renovierung|sanierung|renovation)(?=[^.!?\n]*(?:reinig|putz))/giu, "nach dem Umbau"],
  // "Das Waschbecken würden wir selbst besorgen, Sie müssten es nur montieren"
  [/(?<=(?<!\p{L})(?:de[nr]|die|das) \p{L}{3,}) (?:(?:würden|werden|wollen|möchten) wir (?:selbst|selber) (?:besorgen|kaufen|bestellen)|(?:besorgen|kaufen|bestellen) wir (?:selbst|selber)), (?:(?:sie|ihr) m[üu](?:ss|ß)\p{L}* (?:(?:ihn|sie|es|den|die|das) )?|bitte )(?:dann )?nur (?:noch )?(?=\p{Ll}{4,}(?:en|ern|eln)[\s.!]*(?:$|[.!\n]))/gimu, " nur "],
  // "Raufaser tapezieren 110 m², danach weiss streichen": the same walls
  [/(?<=(?:tapezier|spachtel|verputz)\p{L}*,? (?:(?:ca\.?|etwa|rund) )?\d[\d.,]* ?(?:m²|m2|qm)), (?:und )?(?:danach|dann|anschlie(?:ss|ß)end) (?=(?:(?:wei(?:ss|ß)|neu) )?streichen(?!\p{L}| sie))/giu, " und "],
  // "Danke, wenn Sie das Schnittgut mitnehmen"
  [/(?<!\p{L})(?:danke|(?:vielen|besten|herzlichen) dank),? (?:wenn|falls) (?=sie|ihr|du)/giu, "bitte "],
  // "Jemanden für unser Büro, 220 m², zweimal pro Woche": who comes so often cleans.
  [/(?<!\p{L})(?:jemand(?:en)?|wen|eine (?:firma|hilfe)) (?=für(?:s| (?:unser|mein|das|die|den|eine?)\p{L}*) (?:\p{L}+ )?\p{L}*(?:büros?|praxis|treppenhaus|laden|kanzlei|haushalt|räume|lokal)(?!\p{L})[^.\n]*(?:(?:pro|die|in der) woche|wöchentlich|im monat|monatlich|täglich))/giu, "Reinigung "],
  // "Der Putz fällt ab, der muss alles runter"
  [/(?<=(?<!\p{L})(?:der|die|das) \p{L}{4,}) (?:fällt|löst|bröckelt|blättert|platzt|schält) (?:(?:sich|schon|überall|leider|stark) )*(?:ab|los)?,? ?(?:und )?(?:der|die|das) ((?:m[üu](?:ss|ß)|soll)\p{L}*) (?:(?:alles|ganz|komplett) )?(?=(?:runter|raus|weg|ab)(?!\p{L}))/giu, " $1 "],
  // "Eine Reinigungsfirma für unser Büro. Die Räume haben 180 m²"
  [/(?<=für (?:unser|mein|das|die|den)\p{L}* \p{L}{4,})\. die (?:räume|räumlichkeiten|fläche) (?:haben|hat|sind|ist|umfassen|beträgt) ((?:(?:ca\.|etwa|rund) )?\d+ ?(?:m²|m2|qm))(?=[.!])/giu, " ($1)"],
  // "Eine Reinigungsfirma für unser Büro. Gereinigt werden soll zweimal pro Woche"
  [/(?<!\p{L})(?:reinigungs|putz)(?:firma|dienst|unternehmen) (?=für (?:unser|mein|das|die|den|eine?)\p{L}* )(?![\s\S]*(?:gereinigt|\p{L}{4}reinigung))/giu, "Reinigung "],
  [/(?<=reinigungsfirma[^\n]*\d ?(?:m²|m2|qm)\)?[.!?] )gereinigt (?:werden soll\p{L}*|soll\p{L}* werden|wird) (?=(?:\p{L}+mal|\d+ ?(?:x|mal)|täglich|wöchentlich|jede[nr]?|alle) )/giu, "Unterhaltsreinigung "],
  [/(?<!\p{L})(?:zum|ab dem|im) (?:nächsten|kommenden) (?:monat|quartal|jahr)(?!\p{L}) ?/giu, ""],
  // "Jemanden, der mir 3 Stunden im Garten hilft"
  [/(?<!\p{L})(?:jemand(?:en)?|wen),? (?:der|die) (?:(?:mir|uns) )?([^.,;!?\n]*?\d ?(?:std|stunden?|h)(?!\p{L})[^.,;!?\n]*?) (?:aus|mit)?(?:hilft|helfen (?:kann|könnte|würde))(?!\p{L})/giu, "Hilfe $1"],
  // "Jemanden für 3 Stunden", where cleaning is spoken of
  [/(?<=(?:putz|reinig|haushalt)[^\n]*)(?<!\p{L})(?:jemand(?:en)?|wen) (?=(?:für )?(?:(?:ca\.|etwa|rund|ungefähr) )?\d+(?:,\d+)? ?(?:std|stunden?|h)(?!\p{L}))/giu, "Putzhilfe "],
  [/(?<!\p{L})(?:jemand(?:en)?|wen) (?=(?:für )?(?:(?:ca\.|etwa|rund|ungefähr) )?\d+(?:,\d+)? ?(?:std|stunden?|h)(?!\p{L})[^.\n]*(?:putz|reinig|haushalt))/giu, "Putzhilfe "],
  // "Meine Mutter schafft das Putzen nicht mehr. Sie bräuchte jemanden für 3 Stunden"
  [/(?<![^.!?,\n])[^.!?,\n]*(?<!\p{L})(?:schaff|pack)\p{L}* (?:das putzen|den haushalt|die hausarbeit)[^.,\n]* nicht mehr[^.,\n]*[.,]\s+(?=[^.\n]*Putzhilfe )/giu, ""],
  // "Das Bad neu fliessen", but water flows
  [/(?<=(?<!\p{L})(?:bad|badezimmer|boden|böden|wand|wände|dusche|küche|balkon|terrasse)(?: (?:neu|auch|noch|bitte))* )flie(?:ss|ß)en(?!\p{L})/giu, "fliesen"],
  // "Das Bad neu plätteln", as the Swiss say
  [/(?<!\p{L})(?:ge|ver)plätt(?:el|le)t(?!\p{L})/gu, "gefliest"],
  [/(?<!\p{L})plätt(?:el|le)n(?!\p{L})/gu, "fliesen"],
  // "Alte Tapete weg machen"
  [/(?<!\p{L})(weg|ab|raus|runter) (?=(?:machen|nehmen|rei(?:ss|ß)en|schlagen)(?!\p{L}))/giu, "$1"],
  // "Einen alten Apfelbaum der muss weg mit Wurzel"
  [/(?<=\p{L}{3},? (?:der|die|das) (?:m[üu](?:ss|ß)|soll)\p{L}* )(weg|raus) ((?:mit|samt) (?:(?:den|dem|der|allen) )?\p{L}+)(?!\p{L}|,? ?\d)/giu, "$1, $2"],
  [/(?<=\p{L}{3},? (?:der|die|das) (?:m[üu](?:ss|ß)|soll)\p{L}* )((?:mit|samt) (?:(?:den|dem|der|allen) )?\p{L}+) (weg|raus)(?!\p{L}|,? ?\d)/giu, "$2, $1"],
  // "Die fliessen neu machen"
  [/(?<=(?<!\p{L})(?:die|alten?|neuen?) )flie(?:ss|ß)en(?= (?:neu|raus|weg|runter|rein|machen|verlegen|ersetzen|erneuern)(?!\p{L}))/giu, "fliesen"],
  // "D Heizig entlüfte", in Swiss German
  [/(?<!\p{L})(Heiz|Wohn|Lüft|Dämm|Leit|Sicher|Beleucht|Reinig|Dicht)ig(?=e?(?!\p{L}))/gu, "$1ung"],
  [/(?<=(?<!\p{L})(?:[Dd]|s|dr) \p{Lu}[\p{L}-]+ (?:\p{Ll}+ )?)(\p{Ll}{3,}[^aeiouäöü\W]e)(?=\s*(?:[,.!?]|$)| und )/gmu, "$1n"],
  // "Und s Tor au": no French ends with it.
  [/(?<=\p{L} )au(?=\s*(?:[.,!?;)]|$)| (?:no|grad|grade|gad)(?!\p{L}))|(?<=(?<!\p{L})und )au(?= \p{L})/gimu, "auch"],
  // "Büro 200 m². Dazu gehören 2 Toiletten"
  [/(?<!\p{L})dazu geh[öo]r(?:en|t) (?:(?:auch|noch) )*(?=\d|eine? |zwei |drei |vier )/giu, "dazu "],
  [/(?<!\p{L})(?:feucht|nass) aufnehmen(?!\p{L})/giu, "wischen"],
  // "Eine neue Haustür wäre auch schön", "eine Wallbox hätte ich auch gern"
  [/ (?:wär(?:e|en)?|hätten?)(?: (?:ich|wir|uns|mir))?( auch)?(?: noch)?(?: (?:ganz|sehr))? (?:schön|gut|toll|super|prima|klasse|praktisch|gern|gerne|nicht schlecht)(?=\s*(?:[.,!?;)]|$))/gimu, "$1 brauchen"],
  // "Eine Birke ist umgekippt, liegt jetzt auf dem Zaun. Bitte zersägen": the tree
  [/(?<=(?:umgekippt|umgefallen|umgestürzt|abgebrochen|entwurzelt)),? (?:und |(?:sie|er|es) )?(?:liegt|hängt|lehnt) [^.,\n\d]+(?=[.,])/giu, ""],
  // "Die Dachrinne hinten (12 m) hängt runter, die muss wohl neu"
  [/(?<=(?<!\p{L})(?:der|die|das) m[üu](?:ss|ß)\p{L}* )(?:(?:wohl|wahrscheinlich|vermutlich|vielleicht|eigentlich) )+(?=(?:alle )?neu(?!\p{L}))/giu, ""],
  [new RegExp(`(?<=${GERMAN_THING}(?: ${GERMAN_PLACE})?(?: \\([^()]*\\))?) (?!ist |sind )\\p{Ll}{3,}(?:t|en)(?: \\p{Ll}+){0,3}, (?:der|die|das) m[üu](?:ss|ß)\\p{L}* neu(?: gemacht werden)?(?=[\\s.!?]*$|[.!?,])`, "gimu"), " erneuern"],
  // "Der Zaun ist kaputt, 6 Meter, bitte neu"
  [new RegExp(`(\\p{Lu}\\p{L}+) (?:ist|sind) (?!(?:der|die|das) |(?:nach|seit|durch) )([^.,\\n]*?)${WORN}${ANEW}`, "gmu"), "$1 $2erneuern$3"],
  // "Bei uns ist nach dem Sturm der Putz im Keller ab, 12 m², der müsste neu gemacht werden"
  [new RegExp(`(?:(?<!\\p{L})[Bb]ei uns )?(?<!\\p{L})(?:ist|sind) (?:(?:nach|seit|durch) [^.,\\n\\d]{3,30} )?(?:der|die|das) (\\p{Lu}[^.,\\n\\d]*?) ${WORN}${ANEW}`, "gmu"), "$1 erneuern$2"],
  [/(?<=(?:von|durch) \p{Lu}\p{L}+ )geliefert und (?=\p{L}+t(?!\p{L}))/gu, ""],
  // "Im Schlafzimmer die Aussenwand streichen" is no façade.
  [/(?<=(?:zimmer|(?<!\p{L})bad|küche|flur)(?!\p{L})[^.\n]{0,60})au(?:ss|ß)enw([aä]nde?)(?!\p{L}| au(?:ss|ß)en)/giu, "W$1"],
  [/(?<!\p{L})au(?:ss|ß)enw([aä]nde?)(?= (?:im|vom|des) (?:\p{L}*zimmer|bad|flur)s?(?!\p{L}))/giu, "W$1"],
  // "Die 4 Türen nicht ersetzen, sondern lackieren"
  [/ (?:nicht|nid|ned) \p{Ll}+(?:en|ern|eln|t),? (?:sondern|(?:aber )?nur|lediglich)(?= (?:neu |frisch )?\p{Ll}{4,}(?:en|ern|eln|t)(?!\p{L}))/giu, ""],
  // "Seit gestern geht die Lampe im Flur nicht mehr": the thing first, as others tell it
  [new RegExp(`(?<=(?:^|[.,;:!?\\n]|(?<!\\p{L})und)\\s*)(?:(?:au(?:ss|ß)erdem|zudem|[üu]brigens|leider|auch|jetzt|nun|momentan|derzeit|seit (?:\\d+ )?\\p{L}+) )?((?:${GERMAN_PLACE} )?)(?!${NO_FAULT})(\\p{L}{2,}(?:t|en)) ((?:${GERMAN_PLACE} )?)(${GERMAN_THING}(?: ${GERMAN_PLACE})?) ((?:leider |auch |schon |wieder )*nicht(?: mehr)?(?: (?:richtig|auf|zu|an|ganz))*)(?=\\s*(?:[.,;!?\\n]|$))`, "gimu"), "$4 $1$3$2 $5"],
  // "Eine Wand, die gezogen werden soll mit einer Tür drin": the door is a thing of its own
  [/(soll|werden|muss|sollen|müssen) (?=mit (?:eine[rmn]?|\d+) \p{L}+ dr(?:in|an|auf)(?!\p{L}))/giu, "$1, "],
  // "Im Bad ist ein Heizkörper kalt", but not "im Keller ist eine feuchte Wand"
  [new RegExp(`(?<=(?:^|[.,;:!?\\n]|(?<!\\p{L})und)\\s*)(${GERMAN_PLACE}) (ist|sind) (?!\\p{L}+ ${form("fault", "worn")})(${GERMAN_THING}) (?=(?:(?:leider|auch|schon|ganz|sehr|ziemlich|immer|noch) )*\\p{L}{2,}(?<!(?:er|en))\\s*(?:[.,;!?\\n]|$))`, "gimu"), "$3 $1 $2 "],
  [/(?<=\p{L} )I(?=(?:m|n der) [\p{L}-]+ (?:(?:ist|sind) |\p{Ll}+(?:t|en) (?:\p{Ll}+ )*nicht(?!\p{L})))/gu, "i"],
  // "Den Abfall nehmen Sie mit"
  [/(?<!\p{L})(?:de[nr]|das|die|alle[ns]?) (\p{L}*(?:abf[aä]ll|schnitt(?:gut)?|gr[üu]ngut|schutt)e?) nehm(?:en sie|t ihr) (?:bitte |dann |wieder |auch )*mit(?!\p{L})/giu, "Bitte $1 entsorgen"],
  // No locksmith
  [/(?<!\p{L})Schlösser(?!\p{L})/giu, "Türschlösser"],
  // "Noch ne neue Dusche"
  [/(?<!\p{L})['’]?ne(?= neue(?!\p{L}))/giu, "eine"],
  [/(?<=(?<!\p{L})(?:kostet|wäre|könnt ihr|hab|habe|haben|hätte|is|ist|isch|brauch|brauche|brauchen|suche|suchen|noch|mal|für|dringend|unbedingt|schnell|bald|gern|gerne|wir|ich) )['’]?ne(?= \p{L}{4})/giu, "eine"],
  [/(?<=(?<!\p{L})(?:hab|habe|haben|hätte|brauch|brauche|brauchen|suche|suchen|noch|mal|für|um|auf|und|da|dringend|unbedingt|schnell|bald|gern|gerne|wir|ich) )['’]?nen(?= \p{L}{3})|(?<!\p{L})['’]nen(?= \p{L}{3})/giu, "einen"],
  // "5 neue Fenster mit 3 Scheiben"
  [/(?<!\p{L})mit (?:3|drei) (?:scheiben|gläsern?)/giu, "dreifach verglast"],
  // "Die Balkontür klemmt meine Mutter ist 82", as people dictate
  [new RegExp(`(?<!\\p{L})(?:meine?|unsere?) ${form("kin")}\\p{L}* (?:ist|isch) \\d{2}(?: jahre?(?: alt)?)?(?![\\d\\p{L}])`, "giu"), ""],
  // "Einen Zaun, 60 m :) Stefan"
  [/ ?(?<=\p{L}|\d|[.!?] ?)[.!?]? ?[:;]-?[)D](?=\s+\p{Lu}|\s*$)/gmu, "."],
  // "Wegen der Kundschaft können Sie nur nachts arbeiten"
  [/(?<=^|[.!?\n] ?)(?:wegen|aus rücksicht|aufgrund) [^.,!?\n\d]+? ((?:k[öo]nn|d[üu]rf|soll|m[üu](?:ss|ß))\p{L}*) (sie|ihr|wir)(?= (?:\p{Ll}+ )?(?:nur|erst|nicht) [^.,!?\n]*arbeiten(?!\p{L}))/gimu, "$2 $1"],
  // "Die Dämmung ist nass, da müssen 10 m² raus und neu", "10 m² müssen raus und neu"
  [/(?<=(?:(?<!\p{L})(?:m[üu](?:ss|ß)|soll)\p{L}* (?:(?:ca|etwa|so|rund|circa|ungefähr)\.? )?\d[\d.,]* ?\p{L}+[²2]?|(?:^|[.,;!?\n] ?)(?:(?:ca|etwa|so|rund|circa|ungefähr)\.? )?\d[\d.,]* ?\p{L}+[²2]? (?:m[üu](?:ss|ß)|soll)\p{L}*)) (?:raus|weg|runter|ab) und (?:wieder )?neu(?: (?:gemacht werden|hin|rein|drauf))?(?!\p{L})/gimu, " erneuert werden"],
  // "Die Wandfläche haben wir mit 62 m² ausgerechnet"
  [/(?<!\p{L})(?:die )?(\p{L}*(?:fläche|länge|höhe|breite)) hab(?:en?)? (?:wir|ich) (?:mit|auf) ((?:(?:ca|etwa|so|rund|circa|ungefähr)\.? )?\d[\d.,]* ?\p{L}+[²2]?) (?:aus|be)?(?:ge)?(?:rechnet|messen|mittelt|schätzt)(?!\p{L})/giu, "$1 $2"],
  // "Der Laminatboden muss raus und neu", but not "raus und neu verlegen"
  [/(?<=\p{L} (?:runter|raus|weg|ab)) und (?:dann )?(?:wieder )?neu(?: (?:gemacht|hin|rein|drauf)(?: werden)?)?(?!\p{L}| \p{L})/gu, ", neue rein"],
];
