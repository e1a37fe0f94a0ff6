// People ask for an offer in many ways: "Hätten Sie Kapazität für 3 Türen?" is read as "Angebot für 3 Türen".

import { type Rewording, reworded } from "../words/reworded.ts";

const ADVERBS =
  "(?:(?:bitte|gerne?|auch|noch|mal|vielleicht|eventuell|evtl|kurz|gleich|denn|dann|zufällig|aktuell|gerade|momentan|dafür|ungefähr|etwa|so|ein|eine|einen|mir|uns|ihr|euer|unverbindlich\\p{L}*|schriftlich\\p{L}*) )*";
const OFFER =
  "(?:(?:preis|kosten)?(?:angebot|anfrage|offerte|kostenvoranschlag|voranschlag|schätzung|preis|kosten|kv)|angebotsanfrage|preisvorstellung)(?!\\p{L})";
const WE = "(?:ich|wir)";
const YOU = "(?:sie|ihr|du)";
const FOR = "(?:für|über|zu[rm]?|betreffend|bezüglich|von)";

const OPENINGS = [
  // "Hätten Sie noch Kapazität für"
  `(?:haben|hätten|habt|hättet|hast|hättest) ${YOU} ${ADVERBS}(?:zeit|kapazität(?:en)?|luft|termine?) ${FOR}`,
  // "Was würden Sie verlangen für", "was nehmt ihr für"
  `(?:was|wie ?viel) (?:würden? |würdet )?(?:(?:verlang|nehm|berechn)\\p{L}* )?${YOU} ${ADVERBS}(?:(?:verlangen|nehmen|berechnen) )?${FOR}`,
  `${WE} interessieren? (?:mich|uns) ${ADVERBS}für (?:ein ${OFFER} ${FOR})?`,
  `(?:anfrage|kostenpunkt) ${FOR}`,
  `(?:können|könnten|könnt|könntet|kannst|könntest|würden|würdet) ${YOU} ${ADVERBS}(?:preis|kosten)(?: (?:nennen|geben|sagen|machen))? ${FOR}`,
  "(?:wir|ich) (?:wollen|will|möchten?|würden?) (?:gerne? )?(?:machen|erledigen|ausführen) lassen:",
  `(?:wir|ich) brauchen? (?:\\p{L}+ )?(?:hilfe|unterstützung),? (?:vor allem )?(?:beim?|mit|für)(?: folgende[mnr]:?)?`,
  "(?:folgende arbeiten|folgendes|es) (?:stehen|steht|fallen|fällt) an:?",
  "(?:gemacht werden|zu machen|zu tun|was zu tun|was zu machen) (?:soll(?:te)?|ist|wäre|muss|müsste):?",
  "(?:machen|macht|bieten|übernehmen|erledigen) (?:sie|ihr) (?:auch )?(?:solche )?(?:so ?(?:et)?was|sowas|dinge|sachen|arbeiten) (?:an )?wie",
  "wie teuer (?:ist|sind|wäre|wird)",
  `was (?:kostet|kosten) (?:(?:denn|so|das) )?bei (?:ihnen|euch|dir)`,
];

const START = "(?<=^|[.!?,:\\n]\\s*|\\p{L} )(?<!\\p{L})";
const OPENING = `${START}(?:${OPENINGS.join("|")}) (?=[\\p{L}\\d])(?!(?:eine? )?(?:kleine? )?(?:sache|anfrage|frage|projekt|auftrag))`;

const MUST = "(?:muss|müssen|müssten?|soll|sollen|sollten?)";
const TASK = "\\p{L}{4,}(?:ung|arbeiten)(?!\\p{L})";
const DONE = "(?:gemacht|durchgeführt|ausgeführt|erledigt) werden";
const FOLLOWING = "folgende[sm]?(?: (?:arbeit|leistung|punkt|position|sache|ding)\\p{L}*)?";
/** "Es sind ca. 35 m²" */
const SIZE =
  "(?=(?:(?:ca\\.?|circa|etwa|rund|ungefähr|so|um die|gut|knapp|insgesamt) )*\\d[\\d.,]*(?: ?[x×] ?\\d[\\d.,]*)? ?(?:m|m²|m2|m³|m3|qm|cbm|lfm|(?:quadrat|kubik|laufende )?meter)\\s*(?:[.,!?\\n]|$))";

// biome-ignore format: a line each
const MEANT: Rewording = [
  [new RegExp(OPENING, "giu"), "\nAngebot für "],
  // "Zu betonieren ist eine Bodenplatte, 55 m²", "abzuhängen ist die Decke"
  [/(?<=^|[.!?:\n]\s*)(?:zu |(ab|an|auf|aus|ein|nach|raus|weg)zu)(\p{Ll}{3,}(?:en|ern|eln)) (?:ist|sind|wäre|wären) ((?:[^.,:!?(\n]|[.,](?=\d)|(?<=ca)\.){3,80}?)(?=\s*[.,(\n](?!\d))/giu, "Bitte $3 $1$2"],
  // "Was kostet es im Bad (8 m²) Fliesen zu verlegen?"
  [new RegExp(`${START}(?:was|wie ?viel) (?:kostet|würde)(?: (?:es|das|mich|uns|dafür|ungefähr|etwa|kosten))+ ((?:im|in|am|an|auf) [^.,!?\\n]{3,80} )zu (?!(?:de[nr]|eine[nrm]?|unser\\p{L}*|mein\\p{L}*|ihren|beiden)(?!\\p{L}))(?=\\p{L}+(?:en|ern|eln)(?!\\p{L}))`, "giu"), "\nBitte $1"],
  // "Was kostet das pauschal?" asks for the price of what stands before it.
  [new RegExp(`(?<=${START}(?:was|wie ?viel) (?:kostet|kosten|würden?|macht|wäre) (?:das|es|alles|dies)(?: (?:alles|ganze|zusammen|insgesamt|ungefähr|etwa|denn|dann))*) pauschal(?=(?: kosten)?\\s*(?:[.,!?\\n]|$))`, "giu"), ""],
  // "Ich hätte gern den Preis für 20 m² Wand streichen gewusst"
  [new RegExp(`(?<!\\p{L})(?:${WE} )?hätten? (?:${WE} )?${ADVERBS}(?:(?:den|die|das|einen?) )?${OFFER} ${FOR} ([^.!?\\n]{3,80}?) (?:gewusst|erfahren|gehabt)(?!\\p{L})`, "giu"), "Angebot für $1"],
  // "Ein neues Waschbecken hätten wir auch gern montiert"
  [/(?<=\p{L}) hätten? (?:wir|ich) (?:(?:auch|noch|dann) )*gerne? (?!gewusst|gehabt|gesehen|gesprochen)(\p{Ll}{0,8}ge\p{Ll}{2,}(?:t|en)|\p{Ll}{3,}iert|(?:be|er|ver)\p{Ll}{3,}t)(?=\s*(?:[.,!?;\n]|$))/giu, " soll $1 werden"],
  // "Hallo hier ist Jens Baumann bitte um ein Angebot für …", as people dictate
  [/(?<=(?<!\p{L})(?:hier ist|hier spricht|mein name ist|ich bin) (?!die |der |das )\p{L}+(?: \p{L}+)?) (?=(?:wir|ich|bitte|können|könnten|könntet|was|schicken|haben|hätten|folgende|es geht|gemacht|zu machen|machen sie|anfrage|angebot) )/giu, ".\n"],
  // "Wände streichen 44 m² Die Elektrik macht ein Bekannter": in the midst of a sentence none of them has a capital.
  [/(?<=(?<!\p{L})\p{Ll}{3,}|\d ?(?:m|m²|m2|qm)|\)) (?=(?:Die|Der|Das|Den|Wir|Ich|Es|Unsere?|Wann) \p{Ll}*(?:\p{Lu}\p{L}+)? ?\p{Ll}{2})/gu, ". "],
  // "Sehr geehrte Damen und Herren wir suchen …"
  [/(?<=(?<!\p{L})damen und herren),? (?=\p{L})/giu, ",\n"],
  // "Könnten Sie mir ein Angebot für Folgendes machen?", and below it the list
  [new RegExp(`(?= ?[?.]\\s*\\n)(?<=${FOLLOWING}(?: \\p{L}+){0,2}) ?[?.]`, "giu"), ":"],
  [/(?<=^|\n)bitte anbieten:(?=\s*\n)/giu, "Angebot:"],
  // "Die Einfahrt soll gepflastert werden. Es handelt sich um 60 m²."
  [new RegExp(`(?<!\\p{L})(?:es (?:handelt sich|geht) (?:dabei |hier |hierbei )?um|(?:die |unsere )?(?:gesamt|verkaufs|laden|geschäfts)?(?:fläche|länge|menge|grösse|größe)(?: (?:ist|beträgt|wäre|misst|liegt bei))) ${SIZE}`, "giu"), "Das sind "],
  // "Können Sie die Sachen reparieren?": what was told before
  [/(?<!\p{L})(?:die|diese|all diese) (?:ganzen |paar )?sachen (?=(?:bitte |alle |auch )*(?:reparieren|erledigen|machen|richten|beheben|in ordnung bringen)(?!\p{L}))/giu, "das "],
  // "Es geht um den Heizkörper, im Bad wird er nicht mehr warm"
  [/(?<!\p{L})es geht um (?:die|den|das|unsere?n?|meine?n?) (\p{Lu}[\p{L}-]+), ((?:im|in der|am|an der|auf der|auf dem) \p{Lu}[\p{L}-]+) (\p{Ll}{3,}) (?:er|sie|es) /gu, "$1 $2 $3 "],
  [/(?<!\p{L})(?:des weiteren|weiters|weiterhin|darüber hinaus|ferner)(?!\p{L})/giu, "Außerdem"],
  [/ (?:ebenfalls|ebenso)(?= (?:neu )?\p{Ll}+(?:t|en) werden| \p{Ll}+en\s*[.!\n])/giu, ""],
  // "Die Terrasse muss gereinigt werden. Könnten Sie das übernehmen?"
  [/(?<=(?<!\p{L})(?:m[üu](?:ss|ß)\p{L}*|soll\p{L}*|bitte|brauchen) [^\n]*[.!?] ?)(?:könn|würd)\p{L}* (?:sie|ihr) das (?:bitte |auch |für uns )*(?:übernehmen|machen|erledigen) ?\?/giu, ""],
  // "Könnten Sie das übernehmen?" above a list
  [/(?<!\p{L})(?:könn|würd)\p{L}* (?:sie|ihr) das (?:bitte |auch |für uns )*(?:übernehmen|machen|erledigen)\?(?=\s*\n\s*(?:[-–*•]|\d[.)]))/giu, "Angebot:"],
  // "Eine Grundreinigung soll gemacht werden", "wir möchten eine Grundreinigung machen lassen"
  [new RegExp(`${START}((?:eine|die) [^.,!?:\\n]{0,60}?${TASK}[^.,!?:\\n]{0,80}?) ${MUST} ${DONE}(?!\\p{L})`, "giu"), "Wir brauchen $1"],
  [new RegExp(`(?<!\\p{L})${MUST} ((?:auch |noch |bei uns )*(?:eine|die) [^.,!?:\\n]{0,60}?${TASK}[^.,!?:\\n]{0,80}?) ${DONE}(?!\\p{L})`, "giu"), "brauchen wir $1"],
  [new RegExp(`(?<!\\p{L})(?:(wir|ich) (?:möchten?|würden? gerne?|wollen|will)|(?:möchten|wollen) wir) ((?:auch |noch |gerne? )*(?:eine|die) [^.,!?:\\n]{0,60}?${TASK}[^.,!?:\\n]{0,80}?) (?:machen|durchführen|ausführen) lassen(?!\\p{L})`, "giu"), "brauchen wir $2"],
  // "… Lindenweg 12 wir bräuchten jemanden und zwar …", "also folgendes …", as people dictate
  [/(?:(?<=[\p{L}\d])[.,:;]? |^)(?:(?:ich|wir) (?:br[äa]uchten?|brauchen?|suchen?) jemanden,? und zwar|(?:also|es geht um) folgendes|(?:ich|wir) wollten? (?:mal |nur )*(?:an)?fragen,? was (?:das|es) kostet|(?:können|könnten) sie (?:bitte |das |sich )*mal schauen)(?= \p{Ll}|,? \d)/gimu, ".\n"],
  // "Wir haben den Anstrich zu vergeben", "bei uns steht der Anstrich an", "der Anstrich ist fällig"
  [/(?<!\p{L})(?:wir haben|ich habe|haben wir|habe ich|(?:(?:bei uns|bald|demnächst|jetzt) )?steh(?:t|en)) ((?:noch |auch |bald )*(?:die|der|den|das|eine?n?) [^.,!?:;\n\d]{3,70}?) (?:zu vergeben|an(?=\s*(?:[.,!?;(\n]|$)))/giu, "wir brauchen $1"],
  [new RegExp(`${START}((?:die|der|das|eine?) [^.,!?:;\\n\\d(]{3,70}?) (?:ist|wäre|sind|wären|wird) (?:\\p{L}+ )?fällig`, "giu"), "Wir brauchen $1"],
  // "Verlegung der Wandfliesen steht an"
  [/(?<=^|[.!?:\n] ?)(\p{Lu}[^.,!?:;\n\d(]{3,70}?) (?:steh(?:t|en) (?:\p{Ll}+ )?an|(?:ist|sind|wäre) überfällig)(?=\s*(?:[.,;!?(\n]|$))/gmu, "Wir brauchen $1"],
  // "Eine Lieferung Rindenmulch, 5 m³"
  [/(?<!\p{L}|(?:die|der|bei|nach|vor|mit|inkl\.?) )(?:eine )?(?:an)?lieferung (?:von |des |der )?(\p{L}{4,})(?=\s*(?:[,.:;(\n\d]|$|und |ca))/giu, "$1 liefern"],
  // "… wäre super wenn Sie sich melden", as people dictate
  [/(?<!\p{L})(?:(?:es|das) )?wäre (?:\p{L}+ )?(?:super|toll|schön|nett|klasse|prima|gut|lieb|cool),? wenn (?:sie|ihr|du) (?:sich|euch|dich|mich|uns|mir)(?: \p{L}+){0,3} (?:meld|zurückruf|anruf|kontaktier)\p{L}*(?: (?:würd|könnt)\p{L}*)?/giu, ""],
];

export const asAnOffer = (letter: string) =>
  reworded(letter, MEANT)
    // "Abzuhängen ist die Decke" began with it.
    .replace(/(?<=^|[.!?] ?)Bitte [^.,\n]+ \p{Lu}\p{Ll}+(?=en(?!\p{L}))/gmu, (wish) =>
      wish.replace(/ (?:Ab|An|Auf|Aus|Ein|Nach|Raus|Weg)\p{Ll}+$/u, (verb) => verb.toLowerCase()),
    );
