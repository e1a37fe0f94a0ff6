// "Der Rasen ist vermoost und muss vertikutiert werden" is read as "Rasen muss vertikutieren": so the word lists have it.

import { isVerb } from "../library/index.ts";
import { form, says } from "../words/lexicon.ts";
import { COUNT } from "../words/quantities.ts";
import { type Rewording, type Rules, reworded } from "../words/reworded.ts";
import { norm, words } from "../words/text.ts";

/** How a participle without its "ge" ends, and its verb */
const VERBS: readonly (readonly [participle: RegExp, verb: string])[] = [
  [/strichen$/, "streichen"],
  [/schliffen$/, "schleifen"],
  [/schnitten$/, "schneiden"],
  [/brochen$/, "brechen"],
  [/stochen$/, "stechen"],
  [/hoben$/, "heben"],
  [/rissen$/, "reissen"],
  [/schlossen$/, "schliessen"],
  [/glichen$/, "gleichen"],
  [/zogen$/, "ziehen"],
  [/gossen$/, "giessen"],
  [/nommen$/, "nehmen"],
  [/bracht$/, "bringen"],
  [/(?<=[dt]|[bcdfghk]n)et$/, "en"],
  [/(?<=(?<!i)e[lr])t$/, "n"],
  [/t$/, "en"],
];
/** But not that of "versiegelt" and "umgestaltet" */
const GE =
  /(?<=^(?!ver|be(?!i)|ent|er|zer)\p{Ll}{0,8})ge(?!nehmig|stalt|währ|fährd|brauch)(?=\p{Ll}{2})/u;
const ending = (verb: string) => {
  const [said, meant] = VERBS.find(([said]) => said.test(verb)) ?? [/$/, ""];
  return verb.replace(said, meant);
};
/** "Fliesen" alone are tiles. */
const isDoing = (verb: string) => verb === "fliesen" || isVerb(norm(verb));
const toVerb = (does: string) => (isDoing(ending(does)) ? ending(does) : does);
const infinitive = (participle: string) => ending(participle.replace(GE, ""));

const MUST =
  "(?:m[üu](?:ss|ß)|soll|k[öo]nn|kann|doi(?:t|vent)(?!\\p{L})|devrai|duhe[tn](?!\\p{L}))\\p{L}*";
const PARTICIPLE =
  "(?:\\p{Ll}{0,8}ge\\p{Ll}{2,}(?:t|en)|\\p{Ll}{3,}iert|(?:be|ent|er|ver|über)\\p{Ll}{3,}t)(?!\\p{L})";
/** "Doivent être nettoyés et repeints", but not "gris" */
const DONE =
  "(?!(?:gris|unie?|jolie?)s?(?!\\p{L}))(?:\\p{L}{2,}(?:é|eint|[au]it|i)|\\p{L}+(?:batt|[eo]nd)u)e?s?(?!\\p{L})";
const FRENCH = new RegExp(
  `(?<!\\p{L})(?:qui )?(?:doi(?:t|vent)|devrai(?:t|ent)) ((?:aussi |également )?)[êe]tre ((?:\\p{L}+ )?${DONE}(?: et (?:\\p{L}+ )?${DONE})*)`,
  "giu",
);
const toDo = (_: string, also: string, done: string) =>
  `${also}à ${done.replace(new RegExp(DONE, "giu"), (said) =>
    said
      .replace(/e?s?$/, "")
      .replace(/é$/, "er")
      .replace(/t$/, said.includes("aint") || said.includes("eint") ? "dre" : "re")
      .replace(/i$/, "ir")
      .replace(/u$/, "re"),
  )}`;

/** "… muss abgeschliffen und neu lackiert werden" */
const PASSIVE = new RegExp(
  `(?<=(?<!\\p{L})${MUST} (?:[^.!?;\\n]|(?<=ca|evtl|ggf|\\d)\\.){0,80})(?<!\\p{L})${PARTICIPLE}(?:(?:,| und| oder)(?: \\p{L}+){0,3} ${PARTICIPLE}){0,9} werden(?!\\p{L})`,
  "giu",
);

/** "Verlegt werden müssten ca. 30 m²", "Fliesen suchen wir selbst aus, verlegt werden müssten …" */
const FIRST = new RegExp(
  `(?<!\\p{L})(?:(\\p{Lu}[\\p{L}-]+) (?:suchen wir|such(?:e)? ich)(?: selbst| selber| noch)? aus, )?(?!be?zahl|geliefert|gebracht)(${PARTICIPLE}) werden (?:m[üu](?:ss|ß)|soll)\\p{L}* ((?:[^,.;:!?()\\n]|(?<=ca|etwa|\\d)[.,](?= ?\\d))+)`,
  "giu",
);

/** "Gerüst wird natürlich auch gebraucht" */
const NEEDED =
  /(?<!\p{L})(?:wird|werden)(?: natürlich| dann| dafür| sicher(?:lich)?| ja| wohl| bestimmt| vermutlich| wahrscheinlich)*( auch|)(?: noch)? (?:gebraucht|benötigt)(?=\s*(?:[.,!?;\n]|$))/gu;

/** "Der Boden gehört auch geflickt" */
const NEEDS = new RegExp(
  `geh[öo]r(?:t|en) (?:dringend |unbedingt )?((?:\\p{Ll}+ ){0,2}?${PARTICIPLE})(?=\\s*(?:[.,!?;(\\n]|$)| (?:(?:ca\\.?|etwa|so|rund|circa|ungefähr) )?\\d)`,
  "gu",
);
/** "Ich will die Hecke geschnitten haben" */
const HAVE_DONE = new RegExp(
  `(?<=(?<!\\p{L})(?:will|wollen|möchten?|würden?) (?:[^.!?;\\n]|(?<=ca)\\.){3,80} )${PARTICIPLE} haben(?!\\p{L})`,
  "gu",
);

const PARTS = "(?:ab|an|auf|aus|ein|nach|um|vor|weg|wieder|zurück|instand)";
/** "Ist aufzunehmen und wieder einzubringen" */
const IS_TO = new RegExp(
  `(?<!\\p{L})(?:ist|sind|wäre?n?) (?=(?:\\p{Ll}+ ){0,3}${PARTS}zu\\p{Ll}{3,}(?:en|ern|eln)(?!\\p{L}))`,
  "gu",
);
/** "Die Türen wären zu lackieren", "die Wände sind zu verputzen" */
const WERE_TO =
  /(?<!\p{L})(?:ist|sind|wären?) ((?:\p{Ll}+ ){0,3})zu (?=(\p{Ll}{3,}(?:en|ern|eln))(?!\p{L}))/gu;
const TO = new RegExp(`(?<=(?<!\\p{L})${PARTS})zu(?=\\p{Ll}{3,}(?:en|ern|eln)(?!\\p{L}))`, "gu");

/** "Wir hätten gern den Rasen vertikutiert und nachgesät" */
const WISHED = new RegExp(
  `(?<=(?<!\\p{L})hätte[nt]?(?: (?:ich|wir))? (?:auch |dann |noch )*gern\\p{L}* [^.,!?;:\\n]{3,80} )${PARTICIPLE}(?:(?:,| und)(?: \\p{Ll}+)? ${PARTICIPLE}){0,9}(?=\\s*(?:[.,!?;\\n]|$))`,
  "giu",
);

/** "Eine Wohnung, die gereinigt werden muss", "një banesë që duhet me u pastru" */
const RELATIVE = new RegExp(
  `, (?:die|der|das) ((?:\\p{L}+ ){0,4}?${PARTICIPLE}(?:(?:,| und| oder)(?: \\p{Ll}+)? ${PARTICIPLE}){0,9}) werden ${MUST}`,
  "giu",
);
/** "Jemanden, der unsere Schaufenster putzt", "… der mir das Bad fliest und die Dusche einbaut" */
const WHO_DOES = new RegExp(
  `(?<=(?:jemand(?:en)?|wen|${form("tradesman")}),? )(?:der|die|das) (?:uns |mir )?([^.,;!?\\n]+ )(\\p{Ll}{3,}t)(?=\\s*(?:[.,!?;\\n]|$))`,
  "giu",
);
const DOES_AND = /(?<= )\p{Ll}{3,}t(?= und )/gu;
const WHICH_MUST = /(?<=\p{L}{3}) q[ëe] duhe[tn](?= me (?:([eiu]) )?(\p{L}+))/giu;

/** "Der Sicherungskasten ist uralt und sollte …", "der Baum ist krank, der müsste …": why it is to be done */
const STATE = new RegExp(
  `(?<=\\p{L}{3}) (?:ist|isch|sind|est|sont|[ëe]sht[ëe]|jan[ëe]) (\\p{Ll}+(?: (?:\\p{Ll}+|(?:19|20)\\d\\d)){0,4})(?:,| (?:und|et|e?dhe)|, (?:der|die|das|er|sie|es)(?! \\p{L}+ nur)) (?=${MUST} ([^.,!?;\\n]+))`,
  "gu",
);
const AT =
  "(?: (?:i[mn]|a[mn]|auf|über|unter|hinter|vor)(?: de[rnm])? \\p{Lu}[\\p{L}-]+)?(?: \\([^()]*\\))?";
/** "Außerdem ist ein Apfelbaum abgestorben, der müsste …", "uns ist die große Birke im Garten zu hoch geworden, die …" */
const BESIDES = new RegExp(
  `(?<!\\p{L})(?:[Aa]u(?:ss|ß)erdem|[Zz]udem|[Dd]ann|[Ll]eider|[Aa]uch|[Uu]ns|[Mm]ir|[Ii]m \\p{Lu}\\p{L}+) (?:ist|sind) (?:auch |noch )?((?:eine?|der|die|das|unsere?|\\d+) (?:\\p{Ll}+ )?\\p{Lu}[\\p{L}-]+${AT}) (?:\\p{Ll}+ ){0,3}\\p{Ll}+, (?:der|die|das|er|sie|es) (?=${MUST} )`,
  "gu",
);
/** "Die Heizung macht Geräusche und müsste …", "die Rinne am Giebel (11 m) hängt runter und muss …" */
const DOES = new RegExp(
  `(?<=(?<!\\p{L})(?:[Dd]ie|[Dd]er|[Dd]as|[Uu]nsere?|[Mm]eine?) \\p{Lu}[\\p{L}-]+${AT}) ((?:ist|sind|hat|\\p{Ll}{3,}t)(?: \\p{L}+){0,4}),? und (?=${MUST} )`,
  "gu",
);
/** "2 Fenster klemmen und müssen …", "deux portes coincent et doivent …" */
const FAIL = new RegExp(
  `(?<=(?<!\\p{L})(?:\\d+|${COUNT}|[Dd]ie|[Uu]nsere|[Mm]eine|[Ll]es|[Nn]os) (?:\\p{Ll}+ )?[\\p{L}-]{4,}) (\\p{Ll}{3,}en|\\p{Ll}{3,}ent),? (?:und|et) (?=${MUST} )`,
  "gu",
);
/** "La gouttière côté jardin (11 m) pend et doit être remplacée" */
const HANGS =
  /(?<=(?<!\p{L})(?:(?:[Ll][ae]|[Mm][ao]n|[Nn]otre) |[Ll]['’])[\p{L}-]{3,}(?: (?:côté|du|de la|des?) [\p{L}-]+)?(?: \([^()]*\))?) (\p{Ll}{3,}[edt]),? et (?=(?:doit|devrait) )/gu;
/** "Der Kamin, den wir nicht mehr brauchen, soll weg": which one */
const WHICH = new RegExp(
  `(?<=\\p{L}{3}), ((?:der|die|das|den|dem|denen|welche[nrsm]?) (?:[\\p{L}-]+ ){1,8}\\p{Ll}{3,}|(?:qui|que) [^.,;:!?\\n\\d]+|q[ëe] [^.,;:!?\\n\\d]+), (?=${MUST} )|(?<=\\p{L}{3}), ((?:der|die|das|den) (?:\\p{Ll}+ )*nicht (?:\\p{Ll}+ ){0,3}\\p{Ll}{3,}), (?=\\p{Ll}{4,}(?:en|ern|eln)(?!\\p{L}))`,
  "gu",
);
/** "Hallo Herr Voigt, der Heizkörper wird nicht mehr warm, könnten Sie …" */
const GREETED = new RegExp(`(?:^|\\n)\\s*${form("greeting")}(?: \\p{L}+){0,3}$`, "iu");
const isThere = (state: string) =>
  /(?<!\p{L})(?:da|hier|bereit|vorhanden|là|k[ëe]tu)(?!\p{L})/u.test(state) ||
  (["where", "with", "bought", "gets", "others", "not"] as const).some((list) => says(list, state));

const asVerbs = (said: string) =>
  said.replace(new RegExp(`(?<!\\p{L})${PARTICIPLE}`, "gu"), infinitive);

const IT = "(?:les? |la |l['’])";
/** "Les branches", "la porte du garage" */
const NAMED = `((?:les? |la |l['’]|m[ao]n |mes |notre |nos )[\\p{L}-]{3,}(?: (?:de la |du |des |de |en |de l['’]|d['’])[\\p{L}-]+)?)`;
/** "Les branches, il faut les évacuer", "l'échafaudage, c'est vous qui le fournissez ?": French likes its thing to stand first. */
const THING_FIRST = [
  new RegExp(
    `(?<!\\p{L}|\\p{L}['’ ])${NAMED},? (il (?:faut|faudrait)|(?:vous |tu )?(?:pou[vr]|peu)\\p{L}+(?:-vous|-tu)?|(?:on|nous|je) v[eo]u\\p{L}+)( aussi| bien)? ${IT}(\\p{L}+(?:er|ir|re))(?!\\p{L})`,
    "giu",
  ),
  new RegExp(
    `(?<!\\p{L}|\\p{L}['’ ])${NAMED},? c['’]est (?:bien )?(vous) qui ()${IT}(\\p{L}+ez)(?!\\p{L})`,
    "giu",
  ),
];
const inOrder = (letter: string) =>
  THING_FIRST.reduce(
    (text, form) =>
      text.replace(
        form,
        (_, thing: string, who: string, also = "", verb: string) =>
          `${who}${also} ${verb} ${thing.charAt(0).toLowerCase()}${thing.slice(1)}`,
      ),
    letter,
  );

/** "Im Flur geht der Lichtschalter nicht mehr den müssten Sie austauschen", as people dictate */
const THAT_YOU =
  /(?:(?<!\p{L})\p{Ll}{2,}t )?((?:(?:im|am|in der) \p{L}+ )?)(?:[Dd]er|[Dd]ie|[Dd]as) (\p{Lu}[\p{L}-]+)((?: \p{Ll}+){0,4}),? (den|die|das) (?:m[üu](?:ss|ß)|soll|k[öo]nn)\p{L}* (?:[Ss]ie|ihr|wir|man) ((?:\p{Ll}+ )?\p{Ll}+(?:en|ern|eln)(?!\p{L}))/gu;

/** "Le chauffe-eau ne marche plus, 200 litres il faudrait le changer" */
const CHANGE_IT =
  /(?<!\p{L})((?:les? |la |l['’]|m[ao]n |notre )[\p{L}-]+(?: (?:(?:du|de la|des?) )?[\p{L}-]+)?) (?:ne |n['’])\p{L}+ (?:plus|pas)(?: bien)?((?:,? \d+ \p{L}+)?),? (?:et )?il (?:faut|faudrait) (?:les? |la |l['’])(\p{L}+(?:er|ir|re))(?!\p{L})/giu;
/** "Bojleri s'po punon edhe duhet me u ndrru" */
const FAILS_AND =
  /(?<=\p{L}{4}) (?:s['’] ?po|nuk po|spo) \p{Ll}+,?(?: (?:e?dhe|e))? (?=duhe[tn] me )/giu;

/** "Eine Wallbox, die hab ich schon gekauft, die müsste nur angeschlossen werden": what he has is to be mounted. */
const TO_FIX: Rewording = [
  [
    new RegExp(
      `(?<=\\p{Lu}[\\p{L}-]{2,}),?(?: (?:die|den|das))? hab(?:en?)? (?:ich|wir) ((?:(?:schon|bereits|selbst|selber) )*(?:schon|gekauft|besorgt|bestellt|da|hier)),?(?: und| aber)? (?:die|der|das|sie|er|es) (?=${MUST} )`,
      "gu",
    ),
    " ($1) ",
  ],
  // "Das Waschbecken kaufe ich selbst, aber es muss montiert werden"
  [
    new RegExp(
      `(?<=\\p{Lu}[\\p{L}-]{2,}),?(?: (?:die|den|das))? (?:kauf|besorg|bestell|liefer)\\p{Ll}* (?:ich|wir) (?:selbst|selber),? (?:und |aber )?(?:die|der|das|sie|er|es) (?=${MUST} )`,
      "gu",
    ),
    " (selbst gekauft) ",
  ],
  [
    /(?<=(?<!\p{L})(?:l[ae]|mon|ma|une?) [\p{L}-]{3,}(?: [\p{L}-]{3,})?),? (?:je|on|nous) (?:l['’]|la |le )(?:achèt|achet|fourni|command|apport)\p{Ll}* (?:moi|nous)-m[êe]mes?,?(?: et| mais)? (?:il (?:faut|faudrait|suffit de?|reste)) (?:(?:juste|seulement) )?(?:l[ae] |l['’])(?=\p{L}{3,}(?:er|ir|re)(?!\p{L}))/giu,
    " (déjà acheté) à ",
  ],
  [
    /(?<=(?<!\p{L})une? [\p{L}-]{3,}(?: [\p{L}-]{3,})?),? (?:je l['’]ai|on l['’]a|nous l['’]avons) (d[ée]j[àa] (?:achet|command)ée?),?(?: et| mais)? (?:il (?:faut|faudrait|suffit de?|reste)|elle est|il est|c['’]est) (?:(?:juste|seulement|plus qu['’]|à) ?)*(?:l[ae] |l['’])?(?=\p{L}{3,}(?:er|ir|re)(?!\p{L}))/giu,
    " ($1) à ",
  ],
  [
    /(?<=(?<!\p{L})nj[ëe] [\p{L}-]{3,}),? e k(?:am|emi) (ble(?:r[ëe])?(?: vet[ëe]?)?),? (?:(?:ve[çc]|vet[ëe]m|duhe[tn]|e?dhe) )+me e (?=\p{L}{3})/giu,
    " ($1) me ",
  ],
];

const SPOKEN: Rules = [
  ...TO_FIX,
  [/ \(schon\) /g, " (schon gekauft) "],
  [CHANGE_IT, (_, thing, size, task) => `${task} ${thing.replace(/^L/, "l")}${size}`],
  [FAILS_AND, " "],
  [
    THAT_YOU,
    (said, where, thing, _, article, task) =>
      says("fault", said) || /(?:nicht|kein\p{L}*) .*mehr/u.test(said)
        ? `${article} ${thing} ${where}${task}`
        : said,
  ],
];

const PASSIVES: Rules = [
  [RELATIVE, (_, done) => ` ${asVerbs(done)}`],
  // "Një mur që duhet me knauf" is to get it.
  [WHICH_MUST, (said, it, verb) => (it || isVerb(norm(verb)) ? "" : said)],
  [IS_TO, "muss "],
  [WERE_TO, (said, how, verb) => (isDoing(verb) ? `muss ${how}` : said)],
  [TO, ""],
  [WISHED, asVerbs],
  [HAVE_DONE, (said) => asVerbs(said.replace(/ haben$/, ""))],
  [NEEDED, (_, also) => `brauchen wir${also}`],
  [NEEDS, (_, done) => `muss ${asVerbs(done)}`],
  [
    WHO_DOES,
    (said, thing, does) =>
      isDoing(ending(does)) ? thing.replace(DOES_AND, toVerb) + ending(does) : said,
  ],
  [
    FIRST,
    (said, thing, done, all) =>
      / und /.test(all)
        ? said
        : `${thing ? `${thing} ` : ""}${all.trimEnd()} ${infinitive(done.toLowerCase())}`,
  ],
  [PASSIVE, (said) => asVerbs(said.replace(/ werden$/i, ""))],
  [BESIDES, (_, thing) => `${thing.charAt(0).toUpperCase()}${thing.slice(1)} `],
  [
    STATE,
    (said, state, task) =>
      isThere(state) ? said : words(task).some(isVerb) ? " " : ` (${state}) `,
  ],
  [DOES, (said, does) => (isThere(does) ? said : ` (${does}) `)],
  [FAIL, (said, fails) => (says("fault", fails) ? ` (${fails}) ` : said)],
  [HANGS, " ($1) "],
  [FRENCH, toDo],
];

export const active = (letter: string) =>
  reworded(
    reworded(inOrder(letter), SPOKEN).replace(WHICH, (said, due, done, at, text) =>
      GREETED.test(text.slice(0, at)) ? said : ` (${due ?? done}) `,
    ),
    PASSIVES,
  );
