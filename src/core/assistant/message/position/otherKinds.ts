// Words by which another work is meant than the service that was found, or one of a kind with another price.

import { isRemoval } from "../../library/index.ts";
import { meant, OUTDOORS } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { words } from "../../words/text.ts";
import { hasVerb, namesPlace } from "../roles.ts";
import { HOLE } from "../works/faults.ts";
import { DRY, FACADE, OUTSIDE } from "./pick.ts";

const OUTER = new RegExp(`gartenm|${OUTDOORS}`, "iu");

/** Where a text says that, or lacks it, another work is meant than the service that was found. */
export const OTHERS: readonly (readonly [name: RegExp, isOther: (text: string) => boolean])[] = [
  // "Dämmung" is not always that of a façade.
  [FACADE, (text) => !OUTSIDE.test(text) && !/stirop/i.test(text)],
  // "Flachdach mit Dämmung": the roof too
  [/^dachdämmung/i, (text) => /(?<!\p{L})(?:mit|avec|me) (?:d[äa]mm|isol|izol)/iu.test(text)],
  // "À recrépir": inside, or outside?
  [/^au(?:ss|ß)enputz/i, (text) => !OUTSIDE.test(text) && !OUTER.test(text)],
  // A cellar is sealed in another way than a shower.
  [/nassbereich/i, (text) => DRY.test(text)],
  // "Die Wände außen streichen"
  [/^w[aä]nde streichen/i, (text) => OUTSIDE.test(text)],
  // "Das Zimmer und die Decke": the walls too
  [/^decken? /i, (text) => !says("wall", text) && isOfRoom(text)],
  // "WC höher setzen": the same one, at another place
  [/montieren|einbauen/i, (text) => MOVED.test(text)],
  // "Wartung Heizung": at the price of a new one?
  [/montieren|einbauen|installieren|installation/i, (text) => says("upkeep", text)],
  // "16 m² Boden, 40 m² Wände, neues Laminat": by the size of the walls?
  [/^(?:laminat|vinylboden|parkett|teppichboden) verlegen/i, (text) => says("wall", text)],
  // "Dalles de plafond"
  [/flies|platten/i, (text) => says("ceiling", text)],
  // "Gipskarton" is for ceilings and slopes too, and "au mur" it makes no wall.
  [/trockenbau/i, (text) => !/w[aä]nd|mur|cloison|ndar/i.test(text.replace(ON_WALL, ""))],
  // Two layers, or what resists fire and damp, cost more.
  [/trockenbau|vorsatz|abgeh[äa]ngt/i, (text) => SPECIAL.test(text)],
  // "Riss in der Decke verspachteln"; "un enduit des deux côtés" is plaster.
  [/^spachtel/i, (text) => HOLE.test(text) || (PLASTER.test(text) && !FILLING.test(text))],
  // "Moquette murale"
  [/^bodenbelag/i, (text) => /(?<!\p{L})mur(?:ale?|aux)/iu.test(text)],
  // "Boden spachteln": levelled, not filled like a wall
  [/^spachtel/i, (text) => says("floor", text)],
  // "Alte Platten aufnehmen und entsorgen": not only laid aside
  [/aufnehmen/i, (text) => says("taken", text) || DISPOSED.test(text)],
  // "Fliesen entsorgen": are they still on the floor?
  [
    /(?:entfernen|abschlagen|(?:aus|ab)bauen|demontieren)$/i,
    (text) => LOOSE.test(text) && !words(text).some(isRemoval),
  ],
  // A new building is cleaned at another price than an office.
  [/bauend/i, (text) => !/bau|endrein|chantier|travaux|nd[eë]rt|r[eé]nov/i.test(text)],
  // "Endreinigung mit Abgabegarantie": of a flat that somebody leaves
  [/bauend/i, (text) => /abgabe|abnahmegarant|umzug|auszug/i.test(text)],
  // "Wasseranschluss Küche"
  [/^küche/i, (text) => /\p{L}anschl[uü]ss|raccord|lidhj/iu.test(text)],
  // "La cave à débarrasser": nobody knows of what
  [/^entsorgung bauschutt/i, (text) => CLEARED.test(text) && !RUBBLE.test(text)],
  [/^erdaushub/i, (text) => /septi|sickergr|klärgr/i.test(text)],
  // "Parkett verlegen, schleifen und versiegeln": the price is that of the second work only
  [/^(?!.*verleg).*schleifen/i, (text) => LAID.test(text)],
  // "Türöffnung zumauern": who closes one wants no new one.
  [/durchbruch/i, (text) => CLOSED.test(text)],
  // "8 neue Rosen" are planted, not cut.
  [/schnitt$/i, (text) => says("new", text) && !hasVerb(text)],
  // "Vitres 30 m²": new ones, or clean ones?
  [/^glaser/i, (text) => /^\W*(?:vitres|scheiben|xhama\p{L}*)\W*$/iu.test(text)],
  // "Abattant WC", "Spülkasten"
  [/^wc /i, (text) => /wc-sitz|spülkast|chasse/i.test(meant(text))],
  // "Neues Garagentor"
  [/^gartentor/i, (text) => /gara[gz]/i.test(text)],
  // "Sicherungen austauschen": the fuses, or all of their box?
  [/^sicherungskast/i, (text) => FUSES.test(text) && !FUSE_BOX.test(text)],
];

/** Of a kind that has another price: "une porte coupe-feu", "Lichtschacht" */
export const KINDS: readonly (readonly [name: RegExp, kind: RegExp])[] = [
  [
    /^innent[üu]r/i,
    /garagent|gartent[üu]r|porte de (?:garage|jardin)|der\p{L}* (?:e |t[ëe] )?(?:garazh|oborr|kopsht)|coupe-feu|blind[ée]e|se[ck]tion(?:nel|al)|basculant|brandschutz|sicherheitst|(?<!\p{L})automati|kund[ëe]r zjarr|blinduar|coulissant|galandage|accord[ée]on|rr[ëe]shqit/iu,
  ],
  [/^haust[üu]r/i, /wohnungs(?:eingangs)?t[üu]r|portes? pali[èe]re/i],
  [/^rollladen/i, /markise|store banne|(?<!\p{L})tend[ëea]/iu],
  [/^estrich/i, /trockenestrich|chapes? s[èe]che/i],
  [/^teppich/i, /steinteppich|(?:moquette|tapis) de pierre/i],
  [/bauschutt/i, /gr[üu]n(?:schnitt|gut|abf[äa]ll)|schnittgut|gartenabf[äa]ll|d[ée]chets verts/i],
  [/^wc /i, /sitz|deckel|(?<!\p{L})(?:si[èe]ge|abattant|lunette|kapak)/iu],
  [/^fenster einb/i, /insekten|fliegengitter|moustiqu|mushkon/iu],
  [/^küche mont/i, /cuisini[èe]re|(?<!\p{L})herd(?!\p{L})|shporet/iu],
  [/^gartentor/i, /(?<!\p{L})(?:[ée]lectri|elektr|motoris)/iu],
  [/^zaun/i, /elektroz|weidez|wildz|bauz|cl[ôo]ture [ée]lectri|rrethoj\p{L}* elektr/iu],
  [/^kontrollschacht/i, /(?:licht|l[üu]ftungs|aufzugs?|lift)sch[äa]cht/iu],
  [/^rasen/i, /kunstr|synth[ée]ti|artifici/iu],
  [/^innenputz/i, /lehm|(?<!\p{L})argile/iu],
  [/^terrassenplatten/i, /b[ée]ton (?:d[ée]sactiv|cir[ée]|imprim|d[ée]corati)|betonuar/iu],
  [/^boiler/i, /sola[ir]|thermodynam|w[äa]rmepump/iu],
  [/^dusche/i, /gartend|au(?:ss|ß)end|douches? ext[ée]rieur|dush\p{L}* (?:i |t[ëe] )?jasht/iu],
  [/^dusche/i, /receveur|dusch(?:tasse|wanne)|kad[ëe] (?:t[ëe] )?dushi/iu],
  [/innenwand|entkern/i, OUTER],
  [/^badewanne/i, /baln[ée]o|whirl|jacuzzi/iu],
];
const MOVED =
  /(?<!\p{L})(?:h[öo]her|tiefer|niedriger|weiter \p{L}+) (?:zu )?(?:ge)?(?:setz|h[äa]ng|leg|mont)|(?<!\p{L})(?:versetz|verschieb|d[ée]plac(?:er|é)|rehauss|zhvendos)/iu;
const LAID =
  /(?<!\p{L})(?:(?:ver(?:zu)?)?legen|(?:ver|ge)legt|ein(?:zu|ge)?b(?:au|ring|rach)\p{L}*|pose[rz]?|shtr\p{L}+)(?!\p{L})/iu;
const CLOSED =
  /(?:zu|ver)(?:zu|ge)?(?:mauer|mach|schlie|schlo)|(?<!\p{L})(?:(?:ge)?schl(?:ie(?:ss|ß)|oss)en|(?:re)?bouch|mur[eé]|ferm|condamn|m[bu]?yll)/iu;
const FUSES = /(?<!\p{L})(?:sicherung(?:en)?|fusibles?|siguresa\p{L}*|siguresen)(?!\p{L})/iu;
const FUSE_BOX = /kast|schrank|verteil|tabl|tabel|coffret|bo[îi]te|armoire|panneau|kuti|dollap/iu;
const CLEARED = /entr[üu]mpel|d[ée]barrass/iu;
const RUBBLE =
  /schutt|m[üu]ll|abf[äa]ll|grün|holz|gravat|d[ée]chet|d[ée]blai|bois|branch|mbetj|mbetur/iu;
const isOfRoom = (text: string) => words(ITS_CEILING.exec(text)?.[1] ?? "").some(namesPlace);
const ITS_CEILING = new RegExp(
  `^(.*\\p{L})[\\s,]+${form("and")}\\s(?:${form("article")}\\s)?${form("ceiling")}`,
  "iu",
);
const SPECIAL =
  /(?<!\p{L})(?:doppelt|zweilagig|zweifach|deux plaques|double (?:peau|plaque|parement)|dyfish|dy shtres|brandschutz|feuchtraum|schallschutz|coupe-feu|hydrofuge|phonique|acousti\p{L}*|akusti\p{L}*|f ?(?:30|60|90)(?!\d))/iu;
const ON_WALL =
  /(?<!\p{L})(?:an|auf) (?:der |die |den |eine[rn]? )?w[aä]nde?n?|(?:au|sur|contre) (?:les? |un )?murs?|n[eë] mur\p{L}*/giu;
const DISPOSED = /(?<!\p{L})(?:entsorg|abtransport|abf[üu]hr|[ée]vacu|d[ée]charge)/iu;
const LOOSE =
  /^(?!.*(?<!\p{L})(?:alte|ancien|vieux|vieille)).*(?<!\p{L})(?:entsorg(?:en|t)|[ée]vacuer)(?!\p{L})/iu;
const PLASTER = /(?<!\p{L})(?:un enduit|enduits?\s+\p{L})/iu;
const FILLING = /liss|ratiss|rebouch|finition|pein|placo|pl[âa]tre|joint|fissur|trou|plafond|q\d/i;
