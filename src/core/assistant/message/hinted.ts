// German wishes that are only hinted at: who did it until now, who can't do it any more, whose turn it is. Each becomes
// a plain one, "Bitte die Hecke schneiden".

import { type Rewording, reworded } from "../words/reworded.ts";

const SOMEBODY =
  "(?:ich|wir|keiner|niemand|(?:der|die|das|eine?|unsere?|meine?|ihre?) \\p{L}+(?: \\p{Lu}\\p{L}+)?|\\p{Lu}\\p{L}+)";
const OWN = "((?:die|der|den|das|alle|unser\\p{L}*|mein\\p{L}*) [^.,!?:;\\n\\d(]{3,60}?)";
const THING = "([^.,!?:;\\n\\d(]{3,70}?)";
const DONE = "(\\p{Ll}{4,}(?:t|en))";
const DO = "(\\p{Ll}{3,}(?:en|ern|eln))(?!\\p{L})";
const ALONE = "(?: immer| selbst| selber| alleine?)*";

// biome-ignore format: a line each
const HINTED: Rewording = [
  // "Früher hat mein Mann die Hecke geschnitten, jetzt bräuchten wir dafür jemanden", "seit Jahren hat keiner mehr …"
  [new RegExp(`(?<!\\p{L})(?:früher|bisher|bislang|sonst|seit (?:\\p{L}+ )?\\p{L}+|immer) (?:hat|haben|habe) (?:auch )?${SOMEBODY}(?: mehr| immer)* ${OWN}${ALONE} ${DONE}(?=\\s*[.,;(][^\\n]*(?:jemand|nicht mehr|übernehmen|(?:sie|ihr) das (?:machen|tun)))`, "giu"), "$1 muss $2 werden"],
  // "Als Nächstes wären die Türen dran, also lackieren"
  [new RegExp(`(?<!\\p{L})(?:(?:erstens|zweitens|drittens|als nächstes|danach|dann|zum schluss|zuletzt|jetzt) )?(?:ist|sind|wäre|wären|käme|kämen) ${THING} (?:dran|an der reihe),? (?:(?:also|und zwar|nämlich) )?${DO}`, "giu"), "Bitte $1 $2"],
  // "Und denken Sie bitte an die Hecke: schneiden, 12 m", "was die Türen betrifft: bitte lackieren"
  [new RegExp(`(?<!\\p{L})(?:(?:und )?(?:denken|denkt) (?:sie|ihr) (?:bitte )?(?:auch |noch )?an|was(?=[^.,:!?\\n]* (?:betrifft|angeht)[:,])) ${THING}(?: betrifft| angeht)?[:,] (?:bitte )?${DO}`, "giu"), "Bitte $1 $2"],
  // "Falls Sie auch die Hecke schneiden, nennen Sie mir bitte den Preis für 12 m"
  [new RegExp(`(?<!\\p{L})(?:falls|wenn|sofern) (?:sie|ihr) (?:auch )?${OWN} ${DO},? (?:dann )?(?:nenn|sag|schick|geb|gib|mach)\\p{L}* (?:sie |ihr )?(?:mir |uns )?(?:bitte )?(?:den|einen|ihren) (?:preis|angebot)(?: für)?`, "giu"), "Bitte $1 $2,"],
  // "Die Eigentümerin möchte den Teppichboden reinigen lassen"
  [/(?<=^|[.!?\n] ?)(?:der|die|unsere?|meine?) (?:(?:schwieger)?(?:mutter|vater|eltern|tochter|sohn)|frau|mann|vermieter(?:in)?|eigentümer(?:in)?|chef(?:in)?|verwaltung|eigentümergemeinschaft) (?:möchten?|will|wollen|wünscht sich) /giu, "Wir möchten "],
  // "Der Hausmeister darf das nicht, das müsste eine Fachfirma machen"
  [/,? das (?:m[üu](?:ss|ß)|soll)\p{L}* (?:eine?|der|jemand)(?: \p{L}+)? (?:tun|machen|übernehmen|erledigen)(?=\s*(?:[.,(\n]|$))/giu, ""],
  // "Laut Aufmaß sind 3 Waschbecken zu montieren"
  [/(?<!\p{L})(?:laut|gemäß|gemäss) (?:(?:unserem|dem|ihrem) )?(?:aufma(?:ß|ss)|plan|gutachten|absprache|vertrag|mietvertrag|protokoll|hausordnung)(?!\p{L}) ?/giu, ""],
  // "… müssten längst gestrichen werden", "sollte man nicht gleich mit streichen?"
  [/(?<!\p{L})(?:(?:unbedingt|dringend|endlich|längst|nicht gleich mit) )+(?=(?:neu )?\p{Ll}{3,}(?:t|en|ern|eln)(?: w[ei]rd(?:en)?|\s*[.,?!(\n]))/giu, ""],
  // "Nicht zu vergessen die Türen, die sollten auch lackiert werden", "Thema Terrasse: Die muss gereinigt werden"
  [/(?<=(?<!\p{L})\p{Lu}[\p{L}-]{3,}(?: (?:i[mn]|a[mn]|auf|hinter|neben|vor|zur?)(?: de[rmn])? [\p{L}.\d]+(?: hin)?)?)(?:[,:!] (?:[Dd]ie|[Dd]er|[Dd]as|[Ss]ie|[Ee]r|[Ee]s)|:) (?=(?:m[üu](?:ss|ß)|soll)\p{L}* (?:\p{Ll}+ ){0,2}\p{Ll}{4,}(?:t|en) werden)/gu, " "],
  [/(?<=^|[.!?:\n] ?)(?:nicht zu vergessen(?: (?:ist|sind|wäre|wären))?|thema|stichwort|(?:es ist )?schade um|im zuge (?:der|dieser) arbeiten|bei der gelegenheit|offen gestanden|am (?:dringendsten|wichtigsten) (?:ist|sind|wäre|wären)|bis (?:zu[rm]?|ende|anfang|mitte) \p{L}+(?: im \p{L}+)?(?= (?:m[üu](?:ss|ß)|soll))) /giu, ""],
  [new RegExp(`(?<!\\p{L})(?:hinzu|dazu) kommt(?: noch)?, dass ${THING} ${DONE} werden (?:m[üu](?:ss|ß)|soll)\\p{L}*`, "giu"), "$1 muss $2 werden"],
  // "Die Türen sind noch nie lackiert worden, das soll sich ändern"
  [new RegExp(`(?<!\\p{L})(?:ist|sind|wurden?) (?:noch nie|(?:schon )?(?:lange|ewig|seit \\p{L}+) nicht(?: mehr)?) ${DONE} worden(?=[^.\\n]*(?:änder|können|könnt|bitte|brauch))`, "giu"), "muss $1 werden"],
  [/,? (?:und )?das (?:soll|muss|wollen wir|möchten wir) (?:sich )?(?:jetzt |nun )?ändern(?!\p{L})/giu, ""],
  // "Mein Enkel hat gemessen: 22 m² Terrasse, …"
  [new RegExp(`(?<=^|[.!?\\n] ?)${SOMEBODY} (?:hat|haben|habe) (?:es |das )?(?:nach|aus)?gemessen[:,] (?:(?:es|das) sind )?`, "giu"), ""],
  // "Wollt fragen ob ihr die Türen lackieren könnt", "ich bin unsicher, ob ich sie lackieren lassen soll"
  [new RegExp(`(?<!\\p{L})(?:ich |wir )?(?:wollt\\p{L}*|möchten?|(?:bin|sind) (?:noch )?unsicher)(?: (?:mal|nur|gerne?|fragen|wissen))*,? ob (?:ihr|sie|ich|wir) ((?:[^.,!?:;\\n(]|,(?=\\d)|(?<=ca)\\.){3,70}?) ${DO} (?:könnt|können|lassen soll|lassen sollen)(?!\\p{L})`, "giu"), "Bitte $1 $2"],
  [new RegExp(`(?<!\\p{L})(?:ziel|wunsch|plan) ist(?: es)?, dass ${THING} (\\p{Ll}*ge\\p{Ll}{3,}(?:t|en)|\\p{Ll}+iert) (?:ist|sind)(?!\\p{L})`, "giu"), "$1 muss $2 werden"],
  // "Für ein Angebot zum Lackieren von 4 Türen wäre ich dankbar"
  [/(?<=(?:angebot|offerte|kostenvoranschlag|preis)[^.!?\n]*) (?:wäre|wären) (?:ich|wir) (?:\p{Ll}+ )?dankbar/giu, ""],
  // "Die Türen will ich lackieren lassen", "die Türen lackieren, ginge das auch?"
  [new RegExp(`(?<=\\p{L}{3}|\\)) (?:will|wollen|möchten?) (?:ich|wir) (?=(?:auch |noch )?${DO} lassen)`, "giu"), " "],
  [/,? (?:(?:ginge|geht|klappt) das(?: auch| noch| bei ihnen)*(?=\?)|(?:diesmal )?(?:bitte )?durch sie(?=[,.]))/giu, ""],
  // "Mit welchen Kosten muss ich rechnen, wenn die Türen lackiert werden sollen?"
  [new RegExp(`(?<!\\p{L})mit (?:welchen kosten|welchem preis|was|wie ?viel) (?:muss ich|müssen wir|muss man) (?:etwa |ungefähr )?rechnen, wenn ${THING} ${DONE} (?:werden (?:soll|sollen)|wird|werden)(?!\\p{L})`, "giu"), "$1 muss $2 werden"],
  // "Der Nachbar beschwert sich schon, dass die Hecke nicht geschnitten ist"
  [new RegExp(`(?<=^|[.!?:\\n] ?)${SOMEBODY} (?:beschwer|ärger|schimpf|mecker)\\p{L}*(?: sich)?(?: schon| immer)?, dass ${THING} nicht ${DONE} (?:ist|sind)(?!\\p{L})`, "giu"), "$1 muss $2 werden"],
  // "Für die Reinigung der Jalousien rechne ich mit 12 Stück"
  [new RegExp(`(?<=^|[.!?\\n] ?)für ${THING} (?:rechnen?|kalkulieren?|schätzen?) (?:ich|wir) (?:mit |auf )?(?=[^.\\n]*\\d|\\p{L}+ stück)`, "giu"), "Wir brauchen $1, "],
  [/(?<=(?:angebot|offerte|kostenvoranschlag)), in dem (?:auch |noch )?([^.,!?:;\n\d(]{3,70}?) enthalten (?:ist|sind)/giu, " für $1"],
  [/(?<!\p{L})(?:da )?(?:müsstet|solltet) ihr (?=\p{L})/giu, "könntet ihr "],
  // "Die Fassade sieht schlimm aus und muss gestrichen werden"
  [/ (?:sieht|sehen|schaut|schauen) [^.,!?\n\d]{3,40} aus,? und (?=m[üu](?:ss|ß)|soll)/giu, " "],
];

/** "Mein Mann kann die Hecke nicht mehr schneiden", but not "wir können den Schlüssel nicht finden" */
const CAN_NOT = new RegExp(
  `(?<!\\p{L})(?:leider )?(?:(?:kann|können|darf|dürfen|schaffe?) ${SOMEBODY}|${SOMEBODY} (?:kann|können|darf|dürfen)) (?:leider )?${OWN} (?:leider )?nicht(?: mehr)?${ALONE} ${DO}`,
  "giu",
);

const NO_TASK =
  /(?:find|betret|seh|hör|erreich|sag|versteh|schließ|schliess|bezahl|leist|nutz|brauch|bewohn|vermiet|entscheid|trag|heb|sperr|lass|halt)en$/u;

export const withoutHints = (letter: string) =>
  reworded(letter, HINTED).replace(CAN_NOT, (said, thing: string, verb: string) =>
    NO_TASK.test(verb) ? said : `Bitte ${thing} ${verb}`,
  );
