// The words of a position: without what its figures leave behind, and without the talk around the work.

import { joined } from "../../../base/text.ts";
import { isFacade, isMaking, isVerb, namesService } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { content } from "../../words/content.ts";
import { form, says, TALK } from "../../words/lexicon.ts";
import { servicesIn } from "../../words/services.ts";
import { norm, words } from "../../words/text.ts";
import {
  besidesOften,
  besidesPlaces,
  isThing,
  namesRoom,
  namesSurface,
  naming,
  OFFER,
  removes,
} from "../roles.ts";

/** What tells of a work that nobody knows */
export const telling = (text: string) =>
  besidesPlaces(text).filter((word) => !says("office", word) && !says("home", word));

const EDGES = /^[\s:,.)'’=>–-]+|[\s:,.(=>–-]+$/g;
const LEADING = new RegExp(
  `^(?:(?:d['’]abord|zuerst|s[ëe] pari|${form("leading", "article")}(?!-| fois par)|fois (?=l[ae])|[ld]['’])\\s*)+`,
  "iu",
);
const TRAILING = new RegExp(`(?:[\\s,]+${form("trailing")})+$`, "iu");

/** Without what the figures leave behind, and without the talk around the work. */
export function bare(text: string): string {
  const tidy = text
    .replace(STORM, " ")
    .trimStart()
    // "Les fenêtres (7 pièces)", but "(7 paires)" are twice as many.
    .replace(/\(\s*(?:(?:pièces?|Stück)\s*)?[\s,;]*\)|\((?![^)]*\))/g, " ")
    .replace(/\(\s*[,;]\s*/g, "(")
    // "Hecke (18 m lang, 2 m hoch)"
    .replace(/\(\s*(?:(?:lang|long|e gjat[ëe])[;,]\s*)?/giu, "(")
    .replaceAll(";", ",")
    .replace(/\s+/g, " ")
    // "Ein Angebot über 3 Fenster"
    .replace(/(?<=(?<!\p{L})(?:angebot|offerte|kostenvoranschlag)) [üu]e?ber(?= )/giu, "")
    .replace(/[\s,]+(?=[),])|\s+(?=[.:])/g, "")
    // "2 puntor per 3 dite per me ndihmu"
    .replace(/(?<!\p{L})(\p{L}+) \1(?!\p{L})/giu, "$1")
    .replace(EDGES, "");
  const work = withoutTalk(withoutOffer(withoutPriceOf(tidy.replace(MAKING_IT, ""))))
    .replace(EDGES, "")
    .replace(LEADING, "")
    .replace(FOR_HOME, (said, place: string) => (isWhere(place) ? "" : said))
    .replace(MISSING, "")
    .replace(IT_NEEDS, (_, thing: string, how: string | undefined, it: string, verb: string) =>
      joined(", ", `${verb} ${it} ${thing}`, how),
    )
    .replace(SURE, "")
    .replace(ASKED, "")
    // "Fenster putzen. Es sind 12 Fenster."
    .replace(/^(.+), (\p{L}+)$/su, (all, said, again) =>
      words(said).includes(norm(again)) ? said : all,
    )
    .replace(TRAILING, "")
    // "Schimmel im Bad Können Sie das entfernen"
    .replace(REQUEST, " ")
    // "Muri është 8 x 2.20 m dua me e izolu", "die Mauer ist 8 x 2 m isolieren"
    .replace(/(?<=\p{L} )(?:ist|est|fait|[ëe]sht[ëe]|jan[ëe]) (?=\d[\d.,]* x \d)/giu, "")
    .replace(/(?<=\d ?m[²2]? )(?:dua|duhe[tn]|kam nevoj\p{L}*) (?=me (?:[eiu]|ia) \p{L})/giu, "")
    // "Alles streichen Es sind 3 Schlafzimmer"
    .replace(
      /(?<=\p{L} )(?:Es sind|Das sind|Il y a(?:urait)?(?: aussi)?|Jan[eë]?) (?:(?:das|die|der|nga) )?/gu,
      "",
    )
    // "Trockenbau Wir brauchen eine Wand"
    .replace(
      /(?<=\p{L}) (?:(?:Ich|Wir) (?:habe?n?|brauchen?)|[Jj]['’]ai(?= une? )|On a|Nous avons|Kam|Kemi) (?=\p{L})/gu,
      ", ",
    )
    // "3 Türen ausgetauscht werden mit Zargen"
    .replace(/(?<=\p{L}t) werden?(?= )| (?:werden?|wird)(?= \p{L}+t$)/u, "")
    // "Treppe muss abgeschliffen"
    .replace(/ (?:m(?:u|ü|ue)ss(?:t?en?)?|soll(?:te?n?|en)?|sött(?:ed)?)(?= )/, "")
    // "Balkontür, müsste man mal einstellen"
    .replace(
      / (?:man|ma|wir)(?: (?:mal|auch|noch|wieder|bitte))*(?= \p{Ll}{2,}(?:en|ern|eln)$)/u,
      "",
    )
    // "55 m² Holzterrasse zu bauen", but "das Loch zu machen" closes it.
    .replace(/(?<=^[^,]*\p{L}{3}) zu (?=(?!machen$)\p{Ll}{3,}(?:en|ern|eln)$)/u, " ")
    // "Wallbox auch brauchen, 11 kW"
    .replace(/(?: auch)? brauchen(?=,)/u, "")
    // "Zimmertür klemmt, die gehobelt"
    // But "mit Entsorgung der alten"
    .replace(
      /(?<=\p{L}),? (?:die|der|das|sie|es) (neu|\p{Ll}{3,}(?:t|en|ern|eln))$/u,
      (said, done: string) => (says("old", done) ? said : `, ${done}`),
    )
    .replace(EDGES, "");
  return words(work).some(namesService) || content(work).length > 0 ? work : tidy;
}

/** "Tableau électrique est très vieux, il faudrait le changer", "porte qui ferme mal il faudrait la régler" */
const IT_NEEDS =
  /^(\p{L}.+?)(?: (?:est|sont) (.+?))?,?(?: et)? il (?:faut|faudrait) (?:aussi |donc )?(l[ae]s?) (\p{Ll}+(?:er|ir|re))$/u;

/** Why and since when something is broken */
const STORM =
  /^(?:nach|wegen) (?:dem|einem|unserem) (?:wasserschaden|rohrbruch)(?!\p{L})\s*|^suite à un d[ée]g[âa]t des eaux,?\s*|(?:^|\s)(?:(?:nach|seit|durch|bei|wegen) (?:de[mnrs]|einem|unserem) (?:letzten |starken )?(?:sturm|unwetter|gewitter|hagel|frost)(?:e?s)?(?: (?:gestern|vorgestern|letzte \p{L}+|neulich|vom \p{L}+))?|(?:depuis|apr[èe]s|suite à|avec) (?:la |l['’]|un |le )(?:derni[èe]re )?(?:temp[êe]te|gr[êe]le|orage)(?: (?:de|d['’]) ?(?:la semaine derni[èe]re|\p{L}+))?|(?:pas|prej|nga) (?:stuhi|bresh[ëe]r)\p{L}*)(?!\p{L})\s*/giu;

/** "Für unseren Neubau 3 Türen" */
const FOR_HOME = /^(?:unser|mein)e?[nmrs]? (\p{Lu}\p{L}+) (?=(?:neue[nrs]? )?\p{Lu})/u;
const isWhere = (word: string) => says("place", word) || says("around", word);

/** "Fehlen bei uns Dachziegel", "manque tuiles", "na mungojnë tjegulla" */
const MISSING =
  /^(?:(?:es|il|nous|na|m[ëe]) )*(?:fehl(?:en|t)|manqu(?:e|ent)|mungo(?:n|jn[ëe]))(?: (?:bei uns|bei mir|uns|mir|noch|auch|bestimmt|sicher|etwa|encore|aussi|edhe))* (?=\p{L}{4})/iu;

/** "Bëni një ofertë për fasadën", "ein Angebot für die Fassade machen" */
function withoutOffer(text: string): string {
  const wish = text.replace(OFFER, "").replace(SEEKING, "");
  const before = text.slice(0, text.length - wish.length);
  const isAll = naming(wish).length > 0 && !/,(?!\d)/.test(before) && !naming(before).some(isThing);
  return before && isAll ? wish : text;
}
/** "Nous quittons notre appartement et cherchons une entreprise pour le nettoyage" */
const SEEKING =
  /^.*(?<!\p{L})(?:cherch|such|k[ëe]rko)\p{L}* (?:wir |ich )?(?:(?:une? |einen? |nj[ëe] )?(?:entreprise|firm[aëe]|soci[ée]t[ée]|kompani|artisan|pro(?:fessionnel|fi)?|sp[ée]cialiste|handwerker|fach(?:mann|firma|betrieb)|mjesht[ëe]r)|quelqu['’]un|jemand(?:en)?|dik[ëe]\p{L}*) (?:pour|f[üu]r|p[ëe]r) /iu;

/** "Mir ein Angebot für 3 Türen schicken", "Sie um eine Offerte für Laminat bitten": what becomes of the offer */
const MAKING_IT =
  /(?<=(?<!\p{L})(?:angebot|offerte|kostenvoranschlag|kostensch[äa]tzung|preis)\p{L}* .+)(?<! neu) (?:machen|erstellen|schicken|senden|mailen|geben|nennen|sagen|unterbreiten|zu(?:kommen|senden|schicken|stellen)|vorlegen|abgeben|bekommen|erhalten|haben|einholen|bitten|anfragen)(?: (?:lassen|k[öo]nn\p{L}*|w[üu]rd\p{L}*))*(?=$| mit )/iu;

/** "Was kosten neue Fenster", "was würde eine neue Haustür kosten", "sa kushtojnë dritaret" */
function withoutPriceOf(text: string): string {
  const thing = text.replace(HOW_MUCH, "");
  const rest = thing.replace(/ kost(?:en|et)(?: w[üu]rden?)?$/iu, "");
  return thing !== text && naming(rest).length > 0 ? rest : text;
}
const HOW_MUCH =
  /^(?:.*(?<!\p{L})(?:fragen|wissen|sagen),? )?(?:(?:was|wie ?viel) (?:(?:kost\p{L}*|w[üu]rden?|wird|werden)(?: (?:es|denn|mich|uns|so|bei (?:euch|ihnen)))*,? )?|sa (?:do t[ëe] )?kusht\p{L}* )/iu;

/** "Terrasse en bois, est-ce réaliste" */
const SURE =
  /[\s,]+(?:est-ce|c['’]est|ist das|geht das) (?:r[ée]aliste|possible|faisable|machbar|m[öo]glich|realistisch)$/iu;
/** "Streichen der Küche ein Angebot machen", "4 portes me faire un devis" */
const ASKED =
  /(?<=\p{L}\P{L}{1,20})(?:(?:mir|uns|me|nous|na|ma)\s+)?(?:\p{Ll}+(?:er|ir)\s+)?(?:(?:eine?n?|un|votre|ihre?|nj[eë])\s+)(?:offert|angebot|kostenvoranschlag|devis|offre|ofert)\p{L}*(?:\s+\p{Ll}+)?$/iu;
const REQUEST =
  /\s(?:k[öo]nn(?:t?en sie|t(?:et)? ihr|t?est du)|pouvez-vous|pourriez-vous|merci de|a (?:muni|mundeni|mund)(?: me ardh\p{L}*)?)(?: (?:das|die|den|es|bitte|auch|mir|uns|me|nous|le|la|les))* /iu;

/** What the name of a place adds to a work */
const LOSS = 0.3;

/** "Një kumbull me i krasit": its thing stands before it. */
const ONLY_VERB = /^me (?:(?:i|e|u|ia) )+\p{L}+[\s.]*$/iu;

/** As much of its beginning can go as says nothing of the work. */
function withoutTalk(text: string): string {
  const said = [...text.matchAll(/[\p{L}\d]+/gu)];
  // "10 lavandes à planter"
  const others = words(besidesOften(text));
  const often = new Set(words(text).filter((word) => !others.includes(word)));
  const isTalk = ({ 0: word, index }: RegExpExecArray) =>
    word !== "à" &&
    // "Ein Vordach über der Haustür"
    !(word.length > 2 && says("link", word) && naming(text.slice(0, index)).length > 0) &&
    // "La marche cassée" of a staircase, but "ça marche"
    !(says("step", word) && /(?<!\p{L})(?:les?|la|une|des)\s+$/iu.test(text.slice(0, index))) &&
    !(ONLY_VERB.test(text.slice(index)) && naming(text.slice(0, index)).length > 0) &&
    // "Treppenhaus 1x wöchentlich"
    !often.has(norm(word)) &&
    // "Kontroll i krejt kulmit"
    !/\s[ei]\s$/.test(text.slice(0, index)) &&
    (TALK.has(norm(word)) || (says("office", word) && !isHung(text.slice(index + word.length))));
  const behind = ({ 0: word, index }: RegExpExecArray) => text.slice(index + word.length);
  const isThere = (word: string) => isThing(word) || isFacade(word);
  const [best] = servicesIn(text);
  const isBefore = (word: RegExpExecArray) => {
    const [rest] = servicesIn(behind(word));
    if (!best || rest?.e !== best.e) return false;
    // "Pour la cuisine il faut 6 prises"
    const before = words(text.slice(0, word.index));
    // But "muri duhet suvatuar": the wall.
    if (says("asks", word[0])) return !before.some(namesSurface);
    // "Graben machen für Leitung": what it is for isn't wanted.
    const said = text.slice(0, word.index);
    const isForIt = FOR.test(`${word[0]}${behind(word)}`) || WHAT_FOR.test(said);
    if (isForIt && telling(said).some(isOwnThing)) return false;
    return rest.score >= best.score - LOSS && !before.some(isThere);
  };
  // "Für unser Objekt ein Angebot zur Dachreinigung"
  const saysNothing = ({ index }: RegExpExecArray) => telling(text.slice(0, index)).length === 0;
  // But "unser Treppenhaus muss gereinigt werden": only a verb would be left.
  // And "klemmt noch die Balkontür" tells what is wrong.
  const isWhole = (word: RegExpExecArray) =>
    !says("fault", text.slice(0, word.index + word[0].length)) &&
    // "L'évier est bouché", "die platten müssen weg": what is, and what has to?
    !(
      naming(meant(behind(word).replace(BEFORE, ""))).every(isDone) &&
      naming(text.slice(0, word.index)).length > 0
    ) &&
    (namesObject(behind(word)) || !namesObject(text.slice(0, word.index)));
  const end = said.findLast(
    (word) => isTalk(word) && isWhole(word) && (best ? isBefore : saysNothing)(word),
  );
  // "Na u ka prish frigoriferi" tells what broke, "prish frigoriferi" what is torn down.
  const isTorn = end && !removes(text) && removes(behind(end));
  return end && !isTorn ? behind(end) : text;
}

/** "Bilder aufhängen", but not "Bilder schicken" */
const isHung = (behind: string) => /^ \p{L}+$/u.test(behind) && isMaking(norm(behind));

const FOR = /^(?:(?:machen|faire|me) )?(?:f[üu]rs?|pour|p[ëe]r)\s/iu;
/** "Eine Wallbox für das Elektroauto" */
const WHAT_FOR = /\s(?:f[üu]r|pour|p[ëe]r)\s+$/iu;
const isOwnThing = (word: string) =>
  !(["letter", "around", "people", "tradesman", "kin", "time", "asks", "aside"] as const).some(
    (list) => says(list, word),
  );

/** "Me u pastru para se me hy qiramarrësi" */
const BEFORE = /\s(?:bevor|avant|para se)\s.*$/iu;
const isDone = (word: string) => says("fault", word) || isVerb(word);

/** "Die Wege müssen neu kiesen": that is no gravel. */
const LAST_VERB = /(?<=^|\s)\p{Ll}{3,}(?:en|ern|eln)[\s.]*$/u;

/** "Treppenhaus wöchentlich reinigen (4 Etagen)" */
const IN_BRACKETS = /\([^()]*\)/gu;

/** Whether a text says more than what is to be done, and when. */
const namesObject = (text: string) =>
  (
    text
      .replace(IN_BRACKETS, "")
      .replace(LAST_VERB, "")
      .match(/\p{L}+/gu) ?? []
  ).some(
    (word) =>
      isThing(norm(word)) ||
      namesRoom(norm(word)) ||
      (/^\p{Lu}/u.test(word) && naming(word).length > 0),
  );
