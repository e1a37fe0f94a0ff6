// What a customer names without wanting it: he declines it, does it himself, or it is there already.

import { isMaking, isRemoval, isVerb } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { cutPrice, HEARSAY } from "../../words/prices.ts";
import { figuresIn, without } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { norm, words } from "../../words/text.ts";
import {
  hasFigure,
  hasVerb,
  isOnlyVerb,
  isThing,
  namesOne,
  naming,
  removes,
  serviceIn,
} from "../roles.ts";
import { TITLES } from "../sender/nameForms.ts";
import { anyOf } from "./patterns.ts";
import { isLaid } from "./services.ts";
import type { Part } from "./types.ts";
import type { Said } from "./wanted.ts";

const END = "[\\s.)]*$";

/** "Decken nicht", "keine Türen", "streichen machen wir selbst" */
export const isRefused = (said: Said) =>
  isOurs(said) ||
  isKept(said) ||
  SOMEBODY.test(said.text) ||
  (!isSupplied(said) &&
    !isRubbish(said) &&
    (isNotOurs(said.text) || says("praise", said.text) || isDate(said.text) || isVisit(said.text)));

/** "Die alten Schränke brauchen wir nicht mehr, bitte entsorgen": they are to go. */
const isRubbish = ({ text, next }: Said) =>
  next !== undefined && isGone(next.text) && !naming(next.text).some(isThing) && isDeclined(text);
const isGone = (text: string) => removes(text) || says("taken", text) || AWAY.test(text);
const AWAY = /(?<!\p{L})(?:entsorg|abtransport|[ée]vacu)/iu;

/** "Mme Petit", whom nobody has asked for anything */
const SOMEBODY = new RegExp(
  `^\\s*(?:${TITLES}|Mlle) \\p{Lu}[\\p{L}'’-]+(?: \\p{Lu}[\\p{L}'’-]+)?[\\s.,]*$`,
  "u",
);

/** "Seife kaufen wir selbst", "le savon, nous l'achetons" */
export const isByThem = (said: Said) => isOurs(said) || isOwn(said.text);

/** "Le bois, je le garde pour ma cheminée", "les volets sont à conserver", but "garder l'ancien parquet et le poncer" is a work. */
const isKept = (said: Said) =>
  KEPT.test(said.text) && !(isWorkedOn(said) && naming(said.text).some(isThing));
/** "La baignoire, on la garde": the thing stands before */
export const isKeptThing = (said: Said) =>
  KEPT.test(said.text) && THEM.test(said.text) && !isWorkedOn(said);
const isWorkedOn = ({ text, next }: Said) =>
  [text.split(KEPT).at(-1), next?.text].some((behind) => TO_IT.test(behind ?? ""));
const KEPT = anyOf(
  // "On garde le carrelage", "la baignoire, on la garde", "les volets, je les laisse"
  "(?<!\\p{L})(?:je|nous|on) (?:(?:la|les?) |l['’])?(?:gard|conserv)(?:e|ons|erai|erons)(?![\\p{L}-])",
  "(?<!\\p{L})(?:je|nous|on) (?:(?:la|les?) |l['’])laiss(?:e|ons)(?![\\p{L}-])",
  "(?<!\\p{L})(?:vous|tu) (?:pou[vr]\\p{L}+|peux) laisser\\s",
  "^\\s*(?:garde[rz]?|conserve[rz]?)\\s",
  "(?<!\\p{L})(?:peu(?:t|vent) rester|à (?:conserver|garder)[\\s.)]*$)",
  // "Die behalten wir", "die Lampen lassen wir hängen"
  "(?<!\\p{L})behalten? (?:wir|ich)(?!\\p{L})",
  "(?<!\\p{L})(?:stehen|liegen|h[äa]ngen|drin|dran|drauf) ?(?:ge)?(?:lassen|bleiben)(?!\\p{L})",
  "(?<!\\p{L})lassen (?:wir|sie) (?:bitte )?(?:stehen|liegen|h[äa]ngen|drin|dran|drauf)",
  "(?<!\\p{L})(?:ist|sind) zu erhalten[\\s.)]*$",
  // "Vaskën e mbajmë", "mundesh me i lënë"
  "(?<!\\p{L})[ei] mbaj(?:m[ëe]?)?(?!\\p{L})",
  "(?<!\\p{L})mun[dj]\\p{L}* (?:me |t[ëe] |t['’])?(?:[eiu] )?l[ëei]n",
  "(?<!\\p{L})(?:[eiu] l[ëe](?:ni|m[ëe]|jm[ëe]?)|me (?:[eiu] )?ru(?:a|e)?jt\\p{L}*)[\\s.)]*$",
);
const TO_IT =
  /^\s*(?:(?:mais|puis|juste|seulement|et) )*(?:il (?:faut|faudrait) (?:\p{L}+ )?)?(?:les? |la |l['’]|à )\p{Ll}+(?:er|ir|re)(?!\p{L})|^\s*(?:nur |neu |zu )*\p{Ll}{4,}(?:en|ern|eln)[\s.]*$/u;

/** Somebody else does it, or nobody. */
export const isNotOurs = (text: string) => isDeclined(text) || isOwn(text) || says("others", text);

/** "Der Nachbar hat 12 € pro m² bezahlt", "un autre peintre demande 20 € le m²": nobody is asked to work for it. */
export function isPaidElsewhere({ text }: Part, next: Part | undefined): boolean {
  const { price, rest } = cutPrice(text);
  // "…, könnt ihr es zum gleichen Preis machen?"
  const isAsked = /preis|prix|[çcq]mim/iu.test(next?.text ?? "");
  return (
    price !== null &&
    !hasFigure(rest) &&
    !isAsked &&
    isElsewhere(text) &&
    // "On a vu un carrelage à 35 € le m², 20 m² à poser"
    !isOnlyVerb(next?.text ?? "") &&
    !says("bought", text)
  );
}
export const isOthersPrice = (text: string) => isElsewhere(text) || NOT_PAID.test(text);
const isElsewhere = (text: string) => ELSEWHERE.test(text) || isOfOther(text);
/** Beside them the work itself may be wanted. */
const NOT_PAID = anyOf(
  // "Lampe montieren (Wert 400 €)"
  "(?<!\\p{L})(?:wert|valeur|vler[aë])(?!\\p{L})",
  // "Parkett 45 €/m² bei Hornbach"
  `(?<!\\p{L})(?:bei|beim|von|vom|chez|te|tek|nga|n[ëe]) ${form("shop")}`,
  // "Wir haben schon ein Angebot über 1800 € für das Laminat", but not "wir haben von Ihnen ein Angebot"
  `(?<!\\p{L})(?:habe?n? (?:wir|ich)|(?:wir|ich) habe?n?|on a|nous avons|j['’]ai|ka[mn]|kemi)(?: (?:schon|bereits|d[ée]j[àa]|tashm[ëe]))? (?:${form("one")} )?(?:(?!ihr|eue?r|dein|votre)\\p{L}+ )?(?:angebot|offerte|devis|offre|ofert[ëe])(?!\\p{L})`,
);
const OTHERS = `(?<!(?:ihr|euer|votre) )(?:${form("someone")}|${form("kin")}\\p{L}*)`;
const ELSEWHERE = anyOf(
  HEARSAY,
  form("elsewhere"),
  // "Das Vinyl (22 €/m²) bringe ich mit"
  `(?<!\\p{L})bringe?n? (?:wir|ich) (?:selbst )?mit${END}`,
  "(?<!\\p{L})(?:j['’]apporte|nous apportons|on apporte)(?!\\p{L})",
  // "Ein Bekannter zahlt 9 € pro m²", "man hat mir 9 € angeboten", but not "man hat mir bei Ihnen 9 € gesagt"
  `${OTHERS} (?:(?:be)?zahl|nimmt|nehmen|verlang|macht|pa[iy]|prend|fai[ts]|demand|pagu|merr|lyp|k[ëe]rk|tha|b[oëe]n)`,
  `(?<!\\p{L})(?:(?:be)?zahlt|nimmt|verlangt) ${OTHERS}`,
  `(?:${OTHERS}|(?<!\\p{L})on) (?:(?:hat|haben|het) (?:mir|uns)|(?:m['’]|nous )(?:a|ont)|(?:m[aeë]|na) (?:b[oëe]n|ka|tha|ofr))(?!.*(?<!\\p{L})(?:ihnen|sie|euch|ihr|vous|ju)(?!\\p{L}))`,
  "(?<!\\p{L})(?:hat|het|habe|haben|hatten?) .*(?<!\\p{L})(?:(?:ge|be)?zahlt|gekostet|verlangt|(?:ge|ver)kauft|gesehen|gefunden|ausgesucht)(?!\\p{L})",
  "(?<!\\p{L})(?:zahlten?|kostete|verlangte|nahm|war(?:en)? es|payait|payions|prenait|demandait|co[ûu]tait|c['’]était|ishte|merrte|kushtonte)(?!\\p{L})",
  "(?<!\\p{L})(?:a|ai|avons|ont) (?:\\p{L}+ )?(?:(?:pay|co[ûu]t|achet|trouv)é|vendu|vu|choisi)(?!\\p{L})",
  "(?<!\\p{L})(?:nous|me|m['’]a|nous a) demand(?:e|ent|é)(?!\\p{L})",
  "(?<!\\p{L})(?:ka|kam|kemi|kan[ëe]?) (?:pagu|kushtu|ble|shit|gjet|zgjedh)|(?<!\\p{L})(?:pagoi|paguam|kushtoi)(?!\\p{L})",
);
const isOfOther = (text: string) =>
  /(?<!\p{L})(?:ander|weiter|autre|tjet[ëe]r)/iu.test(text) && says("tradesman", text);

/** "Fenster brauche ich nicht", "les plafonds ne sont pas à peindre", but not "das muss nicht sofort sein" */
export function isDeclined(said: string): boolean {
  // "Mehr als 60 € pro m² sollte der Boden nicht kosten"
  if (MORE_THAN.test(said) && cutPrice(said).price !== null) return false;
  // "Küche 10 m² nicht"
  const [figure] = figuresIn(said);
  const isPlain = figure?.kind === "measure" || figure?.kind === "count";
  const text = (isPlain ? without(said, figure) : said).replace(ISNT, " ").replace(/ +/g, " ");
  return (
    NOT_SO_MANY.test(said) ||
    isForbidden(text) ||
    // But "kein Wasser in der Küche" is a wish.
    (NOT.test(text) && !says("fault", text)) ||
    (!ABLE.test(text) && isVerb(norm(NOT_TO.exec(text)?.[1]))) ||
    (NEEDED.test(text) &&
      says("not", text) &&
      !NOT_SO.test(text) &&
      !ABLE.test(text) &&
      !says("fault", text))
  );
}
/** "Die Wand soll raus (nicht tragend)", "une cloison qui n'est pas porteuse": what a thing isn't declines no work. */
const ISNT = new RegExp(
  [
    "\\([^()]*\\)",
    "(?<!\\p{L})(?:[Nn]icht|[Nn]id|[Nn]ed) (?:mehr )?\\p{Ll}{3,}(?:end(?!\\p{L})|(?:end|bar|t|en)e[nmrs]?(?= \\p{Lu}))",
    // "Die Wand soll nicht mehr gelb sein", "der Kamin, den wir nicht mehr brauchen"
    "(?<!\\p{L})(?:nicht mehr \\p{Ll}+ sein(?!\\p{L})|(?:de[nr]|die|das) (?:wir|ich) (?:nicht|nid|ned) mehr \\p{Ll}+|dont .* plus besoin)",
    "(?<!\\p{L})qu(?:i|e|['’]\\p{L}+) (?:\\p{L}+ )?(?:ne |n['’])(?:y )?\\p{L}+ (?:pas|plus)(?: (?:port|utilis|util|d[ée]cl|n[ée]cess)\\p{L}*)?(?!\\p{L})",
    "(?<!\\p{L})q[ëe] (?:nuk |s['’]?)\\p{L}+(?: (?:m[ëea]|mbajt)\\p{L}*)*(?!\\p{L})",
  ].join("|"),
  "gu",
);
/** "Nicht 3 Fenster, sondern 4" */
const NOT_SO_MANY = /^\s*(?:nicht|pas|jo) (?:mehr |plus )?\d+ \p{L}{3}/iu;
const MORE_THAN = /(?<!\p{L})(?:mehr als|[üu]ber|plus de|shum[ëe] se)(?!\p{L})/iu;
/** "Streichen Sie die Decke nicht", "ne touchez pas aux portes", but not "vergessen Sie die Türen nicht" */
export const isForbidden = (text: string) => FORBIDDEN.test(text);
const FORBIDDEN = anyOf(
  `^\\s*(?:bitte )?(?!vergess|k[öo]nn|w[üu]rd|m[öo]cht|woll|hab|sind|soll|m[üu]ss|d[üu]rf)\\p{L}{3,}n sie (?:bitte )?(?:.* )?nicht${END}`,
  `(?<!\\p{L})bitte nicht (?!vergess)\\p{L}{3,}(?:en|ern|eln)${END}`,
  "^\\s*(?:(?:merci de|mais|et|svp) )?(?:ne |n['’])(?!oubli|h[ée]sit|serai|pou[rv]|aur|av)(?:\\p{L}+ez pas(?!\\p{L})|pas (?!oubli|h[ée]sit)\\p{L}+(?:er|ir|re)(?!\\p{L}))",
  "^\\s*(?:mais )?(?:on|je|nous) (?:ne )?v(?:eut|eux|oulons) (?:surtout |vraiment )?pas \\p{L}+(?:er|ir|re)(?!\\p{L})",
  "^\\s*(?:ju lutem )?mos (?:(?:[eiu]|ia|na|m[ai]) )*(?!mun|muj|ken|kish|jen|harr|ngurr)\\p{L}{3,}(?:ni|o|e)(?!\\p{L})",
);

/** "Die Fenster machen wir später" */
const LATER = `(?:(?<!\\p{L})(?:wir|ich) (?:erst |dann )?(?:sp[äa]ter|ein andermal)|(?<!\\p{L})(?:on|nous|je) .*plus tard|\\p{L}+jm[ëe]? m[ea] von[ëe])${END}`;
const NOT = anyOf(
  "^\\s*(?:wann kommt|wie lange|wie \\p{L}+t man|combien de temps)\\s",
  "^\\s*(?:aber )?nicht (?:mehr )?(?:die|den|das|der|im|in (?:der|den)) ",
  "^\\s*(?:(?:mais|por) )?(?:pas (?:dans |à )?(?:les? |la |l['’])|jo (?:n[ëe] )?(?=\\p{L}+n(?:[ëe]|[ëe]?n)(?!\\p{L})))",
  "^\\s*(?:(?:bitte )?keine?n?|pas (?:de|besoin)|aucune?|rien|nichts|asgj[ëe])\\s",
  `^\\s*(?:${form("article")}\\s+)?\\p{L}+(?:\\s(?:de|à) \\p{L}+)?\\s+(?:(?:bitte|aber|auch|svp)\\s+)?(?:nicht|pas|non|jo)${END}`,
  // "Den Boden schleifen wir nicht", but "die Tür kriegen wir nicht auf" is a wish.
  `^\\s*(?:(?:die|den|das|alle) |(?=\\p{L}+ (?:wollen|m[öo]chten) ))(?:\\p{L}+ ){1,3}(?!krieg|bekomm|bring|schaff|find|k[öo]nn|hab)\\p{L}+en (?:wir|ich) nicht(?: mehr)?(?: (?:raus|weg|ab|aus|um|neu))?${END}`,
  `(?:nuk|mos) (?:[ei] )?\\p{L}+ni${END}`,
  // "Die Fenster werden nicht geputzt"
  `(?<!\\p{L})(?:wird|werden) (?:\\p{Ll}+ )?nicht (?:neu )?(?:\\p{Ll}{0,8}ge|be|ver)\\p{Ll}{3,}(?:t|en)${END}`,
  // "Wir wollen keine Türen mehr", "nous ne voulons plus les portes", "nuk i duam dritaret"
  `(?<!\\p{L})(?:wir|ich) (?:m[öo]chten?|wollen|will) keine?n? \\p{L}+(?: mehr)?${END}`,
  `(?<!\\p{L})(?:(?:ne )?(?:veu[tx]|voulons) (?:pas|plus) (?:d[eu]s? |les? |la |[dl]['’])|nuk (?:[ei] )?(?:dua|duam|dojm[ëe]?) (?:m[ëa] )?)\\p{L}+${END}`,
  LATER,
);
/** "Die 4 Apfelbäume nicht schneiden", but not "die Tür lässt sich nicht streichen" */
const NOT_TO =
  /(?<!l[äa](?:ss|ß)t sich )(?<!\p{L})(?:nicht|nid|ned|nöd) (\p{Ll}{4,}(?:en|rn|ln|e))[\s.)]*$/u;
const NEEDED = anyOf(
  form("need"),
  "(?<!\\p{L})(?:pas|(?:ne sont|n['’]est) plus) (?:à )?\\p{L}{3,}(?:er|ir|re)(?!\\p{L})",
);
// "Më" is "more", but "s'duhet me i ly" declines the work.
const NOT_SO = anyOf(`${form("not")}\\s+(?!(?<=duhe[tn]\\s+)me\\s)${form("yet")}`);
/** Who can't do it himself wants it done. */
const ABLE = /(?<!\p{L})(?:k[öa]nn|pouv|peux|peut|mun[dj])/iu;

/** "Die Möbel räumen wir selbst raus", "la moquette, je m'en occupe", "Elektrik macht mein Schwager" */
const isOwn = remembered(
  (text) =>
    !UNTIL_NOW.test(text) &&
    ((OWN.test(text) && !says("not", text) && !ASKED_US.test(text)) ||
      KIN.test(text) ||
      isByFirm(text)),
);
/** "Die Fenster putzt sonst meine Frau": now somebody else is to do it. */
const UNTIL_NOW =
  /(?<!\p{L})(?:sonst|bisher|bislang|bis jetzt|fr[üu]her|normalerweise|d['’]habitude|jusqu['’](?:ici|à présent)|normalement|deri tash|zakonisht)(?!\p{L})/iu;
/** "Können wir die Wand selbst einreissen?" */
const ASKED_US = /^\s*(?:können|pouvons)/iu;
const OWN = anyOf(
  "(?<!\\p{L})(?:wir|ich|mir|mer)\\s(?:.*\\s)?s[eäö]lb(?:st|er)(?!\\p{L})",
  `s[eäö]lb(?:st|er)${END}`,
  `(?:[üu]bernehm|mach|erledig)\\p{L}* (?:wir|ich)${END}`,
  "k[üu]mmer\\p{L}* (?:ich mich|wir uns)",
  "(?<!\\p{L})in eigen(?:leistung|regie)(?!\\p{L})",
  // "Wir bauen gerade das Dachgeschoss aus", but not "wir suchen gerade jemanden"
  "^\\s*(?:wir|ich) (?!such|plan|[üu]berleg|m[öo]cht|woll|will|hab|br[äa]uch|ben[öo]tig|denk|hol|vergleich|schau|interess|renov|sanier|modernis)\\p{L}+en? (?:gerade|derzeit|momentan|aktuell|zurzeit|zur zeit|im moment)(?!\\p{L})",
  "(?:nous|moi|soi|lui|elle|eux)-m[êe]mes?(?!\\p{L})|^\\s*(?:c['’]est )?(?:nous|moi) qui ",
  // "Le sol on le peint nous"
  `(?<!\\p{L})(?:on|je) (?:l[ae] |les |l['’])\\p{L}+ (?:nous|moi)${END}`,
  "(?<!\\p{L})(?:m['’]|nous |s['’])en (?:occup|charg)",
  "(?:je l['’]ai|nous l['’]avons|on l['’]a) (?:déjà )?\\p{L}+(?:é|[iu][st]?)e?s?(?!\\p{L})",
  // "Je peux démonter les volets", but not "je peux avoir un devis ?"
  "^\\s*(?:je peux|nous pouvons) (?!avoir|recevoir|vous|savoir|payer|mettre \\d)",
  "(?<!\\p{L}|(?<!\\p{L})me )vet[ëe]?(?!\\p{L})",
  // "Ngjyrën e zgjedhim na", "pllakat i blej unë"
  "(?<!\\p{L}|(?<!\\p{L})me )[ei] zgjedh(?:im|jm[ëe]?)?(?!\\p{L})",
  `(?<!\\p{L})[eiu] (?!sjell|ble|bli|do|du)\\p{L}{2,}(?:(?:im|jm[ëe]?|m) (?:ne|na)| un[ëe])${END}`,
  // "Möbel räumen wir vorher weg", but not "die Türen möchten wir weiss"
  `^\\s*(?:(?:und|aber) )?(?:(?:die|den|das|alle|unsere?n?) )?(?:\\p{L}+ ){1,3}(?!tausch|wechsel|m[öo]cht|woll|h[äa]tt|w[üu]rd|brauch|soll|m[üu]ss)\\p{L}+en? (?:wir|ich|unsere? (?:leute|team|kollegen|mitarbeit\\p{L}+)) (?:\\p{L}+ ){0,2}(?:weg|raus|ab|aus|um|hoch|r[üu]ber|beiseite)${END}`,
  // "Les meubles, on les sort avant", "on enlève la moquette avant"
  `^\\s*(?:on|nous|je) (?!d[oe][iv]|.*${form("asks")}).*(?<!\\p{L})(?:avant|d['’]ici là)${END}`,
);

/** But "la chambre de mon fils fait 12 m²" */
const DOES =
  "(?:macht|[üu]bernimmt|erledigt|k[üu]mmert|fait(?! (?:\\p{L}+ )?\\d)|fera|font|occupe|charge|b[oë]n|ban)(?!\\p{L})";
/** "Die neue Küche montiert IKEA", "la cuisine est montée par Ikea", "e montojne ata te IKEA" */
const FIRM = "(?:[Dd]ie )?(?:Firma )?\\p{Lu}[\\p{L}&]+(?: \\p{Lu}[\\p{L}&]+){0,2}";
const BY_FIRM = new RegExp(
  [
    `(?<!\\p{L})(?:montiert|baut|liefert|verlegt|installiert|übernimmt) (${FIRM})(?: ein| auf)?[\\s.)]*$`,
    `(?<!\\p{L})(?:est|sont|sera|seront|wird|werden) (?:\\p{L}+ ){0,3}(?:par|von|durch) (${FIRM})(?: \\p{Ll}+t)?[\\s.)]*$`,
    `[Cc]['’]est (${FIRM}) qui `,
    `(?<!\\p{L})[ei] (?:monto|bo|vendos|sjell|rregullo)\\p{L}* (?:ata t[ëe] |nga )?(${FIRM})[\\s.)]*$`,
  ].join("|"),
  "u",
);
/** But "der Maurer baut Mauern" */
function isByFirm(text: string): boolean {
  const firm = BY_FIRM.exec(text)?.slice(1).find(Boolean);
  // Its furniture is known by its name.
  return firm !== undefined && !words(firm).every((word) => isThing(word) && word !== "ikea");
}

/** Who pays for it, needs it or tells of it doesn't do it. */
const DEED =
  "(?!be?zahlt|zahlt|br[äa]ucht|ben[öo]tig|w[üu]nsch|m[öo]cht|h[äa]tt|wollt|meld|sagt|meint|vermisst)";
const CRAFTSMAN = `(?:l['’]|(?:le|la|notre|mon) )(?:${form("tradesman")}|\\p{L}{3,}(?:iste|icien|ateur|isier)(?!\\p{L}))`;
const KIN = anyOf(
  `${form("kin")}\\s(?:.*\\s)?${DOES}`,
  // But "die Heizung bezahlt der Vermieter"
  `(?<!\\p{L})${DEED}(?:${DOES}|\\p{L}{3,}t)\\s(?:sich\\s)?(?:der|mein|unser|ein)?e?\\s?${form("kin")}\\p{L}*(?:\\s(?:vorher|dann|noch))?(?:\\s\\p{L}{2,4})?${END}`,
  `c['’]est (?:.*[ -])?${form("kin")}(?: qui|${END})`,
  `(?<!\\p{L})(?:wird|werden|est|sont|sera|seront|[ëe]sht[ëe]) (?:.* )?(?:vom|von|durch|par|nga) (?:\\p{L}+ )?${form("kin")}`,
  // "Les prises seront posées par l'électricien", "le cuisiniste démontera les meubles"
  `(?<!\\p{L})(?:est|sont|sera|seront) (?:.* )?par ${CRAFTSMAN}`,
  `^\\s*${CRAFTSMAN} \\p{L}+(?:era|eront|ra|ront)(?!\\p{L})`,
  `(?<!\\p{L})(?:[ei] ka(?:n[ëe])?(?: \\p{L}+)?|(?:ka|kan[ëe]?|e|i) b[oëe]\\p{L}*) ${form("kin")}`,
  `${form("tradesman")} (?:kommt|vient|passe|vjen)(?!\\p{L})`,
  `^\\s*(?:unser|mein|notre|mon) ${form("tradesman")}`,
  // "Wir vergleichen noch mit zwei anderen Malern"
  `(?<!\\p{L})(?:(?:andere|weitere)[nr]?|autres?) ${form("tradesman")}|${form("tradesman")}\\p{L}* (?:t[ëe] )?tjer`,
  `(?<!\\p{L})${DEED}(?:${DOES}|\\p{L}{3,}t)\\s(?:der|mein|unser|ein(?:e|en)? ander|notre|mon|une? autre)\\p{L}*\\s(?:firma|${form("tradesman")})${END}`,
);

/** "La peinture, nous la ferons nous-mêmes", but not "5 Türen montieren, die kaufen wir selbst" */
function isOurs({ text, next }: Said): boolean {
  const said = next?.text ?? "";
  // "Wir brauchen eine Wallbox, die haben wir schon gekauft": she is to be mounted.
  const isNew =
    WISHED.test(text) && (namesOne(text) || says("new", text)) && serviceIn(text) !== null;
  const isOnlyThing =
    (!hasVerb(text) || PAINT.test(text)) && !hasFigure(text) && !WANTED.test(text) && !isNew;
  // "Die Türen (streichen wir selbst)"
  if ([DO_IT, POSTPONED, HAVE_ONE].some((sign) => sign.test(said))) return isOnlyThing;
  // But "la porte, c'est mon fils qui l'a cassée" is to be mended.
  if (!THEM.test(said) || says("fault", said)) return false;
  // "Les poignées, je les achète"
  return says("gets", said) ? isOnlyThing : isOwn(said) || isDeclined(said) || says("others", said);
}
/** "La peinture, on l'achète": what is bought is in the can. */
const PAINT = /^\s*(?:la )?peinture[\s,]*$/iu;
const WANTED =
  /(?<!\p{L})(?:br[äa]uch|ben[öo]tig)\p{L}*(?!\p{L}| (?:wir |ich )?(?:nicht|kein))|besoin d/iu;
/** "Wir hätten gern ein neues Waschbecken", but not "die Türen hätten wir gern weiss" */
const WISHED =
  /(?<!\p{L})(?:(?:hätt|haett|m[öo]cht|woll)\p{L}*|will|voudr\p{L}+|voulons|aimer\p{L}+|souhait\p{L}+|duam?|d[ëe]shir\p{L}+)(?!\p{L})/iu;
const POSTPONED = anyOf(LATER);
const DO_IT = /^\s*\p{L}+en wir s[eä]lb/iu;
/** "L'échafaudage, on en a un sur place", "ein Gerüst, davon haben wir eins", but not "les fenêtres, on en a 6" */
const HAVE_ONE = anyOf(
  `^\\s*(?:j['’]en ai|on en a|nous en avons) (?:(?:d[ée]j[àa]|encore|aussi|assez|une?) ?)+(?:sur place|ici|l[àa]|chez \\p{L}+|à la maison|en stock)?${END}`,
  `^\\s*(?:davon |da )?hab(?:en?)? (?:wir|ich) (?:(?:schon|bereits|noch|auch|selbst|genug|eine?[ns]?) ?)+(?:da|hier|vor ort|im haus|zu hause|auf lager)?${END}`,
  `^\\s*(?:e )?(?:kemi|kam) (?:(?:tashm[ëe]|edhe|mjaft|nj[ëe]) ?)+(?:aty|k[ëe]tu|n[ëe] sht[ëe]pi)?${END}`,
);
const THEM = anyOf(
  "^\\s*(?:das|die|den|darum|s) \\p{L}+(?:e|en|ed|et|t|(?= ich)) (?:sich )?(?:wir|ich|mir|mer|mein|unser)\\p{L}*(?!\\p{L})",
  `^\\s*(?:m[ao]n?|mes|notre|nos|une?) ${form("kin")} (?:va )?(?:s['’]en |les? |la |l['’])`,
  "^\\s*(?:nous|je|on) (?:l['’]|la |les? |m['’]en |nous en |s['’]en )",
  "^\\s*(?:c['’]|ce n['’])est ",
  "^\\s*[ei] \\p{L}+ ",
);

/** "Das Laminat (28 m²) haben wir schon gekauft", "Das WC ist da, bitte montieren": the work is still wanted. */
function isSupplied({ text, next }: Said): boolean {
  const said = words(next?.text);
  // "Die Wallbox habe ich gekauft, nur noch montieren": whatever it is
  const isToFix =
    !serviceIn(text) && says("bought", text) && naming(next?.text).every((word) => isMaking(word));
  if (!(isLaid(text) || isToFix) || isDeclined(text)) return false;
  const isBought = says("bought", text) && (hasFigure(text) || words(text).some(isMaking));
  return isBought || (said.some(isMaking) && !said.some(isThing));
}

/** "Das kann bis zum Herbst warten", but not "könnten Sie die Heizung warten?" */
const WAITS =
  /(?<!\p{L})(?:k[öo]nn?\p{L}*|kann) (?!(?:sie|ihr|du|(?:mir |uns )?(?:jemand|wer)) (?:.* )?(?:die|das|den|unser\p{L}*|mein\p{L}*|eine?n?|\d+) (?!tage?|wochen?|monate?|moment|bisschen|paar)\p{L}+ (?:.* )?warten)(?:.* )?warten[\s.]*$|(?<!\p{L})peu(?:t|vent) attendre|mun[dj]\p{L}* (?:t[ëe]|me) pr(?:es|it)|^\s*(?:tout )?à (?:finir|terminer) (?:pour|avant|d['’]ici)/iu;
/** "Das dauert nur zwei Tage", but not "a muni me e zgjat strehën?" */
const LASTS =
  /(?<!\p{L})(?:dauer(?:t|n|te)|(?<!me (?:[eiu]|m[ai]) )zgjat\p{L}*|(?:ça|[çc]a|cela|travaux) (?:va |vont )?(?:pren|dur)\p{L}*)(?!\p{L})/iu;
/** "Montage im April" */
function isDate(text: string): boolean {
  if (WAITS.test(text) || LASTS.test(text) || isThen(text)) return true;
  const [task = "", ...others] = naming(text);
  return WHEN.test(text) && isMaking(task) && others.length === 0;
}
/** "Travaux à faire pendant la fermeture", "muss vor dem Umzug gemacht werden", but not "vor dem Haus" */
function isThen(text: string): boolean {
  const rest = text.replace(THEN_DONE, " ");
  const isTalk = (word: string) =>
    (["letter", "anyhow", "task", "time"] as const).some((list) => says(list, word));
  return rest !== text && !hasFigure(text) && naming(rest).every(isTalk);
}
const OCCASIONS =
  "ferien|urlaub|weihnacht|ostern|umzug|einzug|auszug|[üu]bergabe|hochzeit|schlie(?:ss|ß)ung|er[öo]ffnung|geburt|vacances|cong[ée]s|rentr[ée]e|no[ëe]l|p[âa]ques|d[ée]m[ée]nagement|emm[ée]nagement|fermeture|ouverture|mariage|naissance|hiver|pushim|dasm|fest|bajram|shp[ëe]rngulj|hapj|mbyllj";
const THEN_DONE = new RegExp(
  `(?<!\\p{L})(?:(?:w[äa]hrend|pendant|durant|gjat[ëe]) (?:${form("article")} ?)?\\p{L}+|(?:vor|nach|in|bis|zu[rm]?|avant|apr[èe]s|pour|para|pas|deri) (?:(?:${form("article")}|zu[rm]) ?)?\\p{L}*(?:${OCCASIONS})\\p{L}*)(?: (?:im|en|n[ëe]) \\p{L}+)?`,
  "giu",
);
/** "Wann könnten Sie zum Ausmessen vorbeikommen?" */
const isVisit = (text: string) =>
  /(?:kommen|kumme|cho|schauen|sehen|messen|passer|venir|ardh)[\s.?]*$/iu.test(text) &&
  naming(text).every((word) => says("office", word) || says("aside", word));

const WHEN = /\s(?:im|ab|bis|en|d[eè]s|n[eë])\s+\p{L}+[\s.]*$/iu;

/** "Der Teppich bleibt", "das Fundament ist schon gegossen": nothing is asked of it, unless what follows does. */
export const isSettled = (said: Said) => !isSupplied(said) && isThere(said.text);
const isThere = remembered(
  (text) =>
    (THERE.test(text) || isMade(text) || isDoneThen(text) || isFinished(text) || isLucky(text)) &&
    !NOT_THERE.test(text),
);

/** "Die Kabel sind verlegt", "die Küche ist nun fertig montiert", "kabllat jon te shtime", "shtepia 160 m2 e izolume", but not "sind zu verlegen" */
const isMade = (text: string) => {
  const made = norm(IS_MADE.exec(text)?.[1]);
  // "Dera është e prishur" is broken.
  return isVerb(made) && !isRemoval(made) && !isBroken(meant(text)) && !says("asks", text);
};
const IS_MADE = new RegExp(
  `(?<!\\p{L})(?:(?:ist|sind|isch) (?:(?:nun|jetzt|inzwischen|mittlerweile|alle|fertig) )*(?:\\p{L}{0,5}ge|be|ver|zer)?(?=\\p{L}+(?:t|strichen|schliffen)[\\s.]*$)|(?:est|sont) (?!possible)(?=\\p{L}+[ée]e?s?[\\s.]*$)|(?:[ëe]sht[ëe]|[ao]sht|j[ao]n[ëe]?|${form("home")}\\p{L}* [\\d.]+ ?m[²2]) (?:[ei]|t[ëe]) )(\\p{L}+)${END}`,
  "iu",
);

/** "Les fenêtres ont été changées en 2019", "das Dach haben wir vor zwei Jahren machen lassen", but not "wurde 2019 beschädigt" */
const isDoneThen = (text: string) =>
  THEN.test(text) &&
  DONE.test(text) &&
  (words(text).some(isVerb) || MADE.test(text)) &&
  !isBroken(text);
const MADE =
  /(?<!\p{L})(?:(?:ge)?mach(?:en|t)|bekommen|erhalten)(?!\p{L})|(?<!\p{L})(?:re)?fait(?:e?s?|es)(?!\p{L})|(?<!\p{L})b[ëeo]r?[ëe]?(?!\p{L})/iu;
const THEN = anyOf(
  "(?<![\\d.,/-])(?:19|20)\\d\\d(?![\\d.,/-]\\d)(?! ?\\p{L}{1,3}(?!\\p{L}))",
  "(?<!\\p{L})(?:vor|il y a|para) \\S+ (?:jahr|monat|woche|ans|mois|semaine|vit|vjet|muaj|jav)",
  "letzt\\p{L}+ (?:jahr|monat|woche|sommer|herbst|winter|fr[üu]hling)|l['’]an dernier|l['’]ann[ée]e derni[èe]re|vitin e kaluar",
);
const DONE = anyOf(
  "(?<!\\p{L})(?:wurden?|worden|haben?|hab|hat|(?:a|ont) été|avons|avez|on a|j['’]ai|(?:kemi|keni|kam|u|jan[ëe]) \\p{L}+)(?!\\p{L})",
);
/** "Heute fertig mit Abbruch", "le carrelage est terminé" */
const isFinished = (text: string) => FINISHED.test(text) && !isBroken(text);
const FINISHED = anyOf(
  `^\\s*(?:\\p{L}+ ){0,4}fertig mit (?:\\p{L}+ ){0,2}\\p{L}+${END}`,
  `(?<!\\p{L})(?:est|sont) (?:termin|fini|achev)\\p{L}*${END}`,
  "^\\s*(?:(?:on|nous) (?:a|avons)|j['’]ai) (?:fini|termin|achev)\\p{L}* (?!par )",
  `(?<!\\p{L})(?:u|[ei] (?:kemi|kena|kam)) (?:kry|mbaru|p[ëe]rfundu)\\p{L}*${END}`,
);
/** "Das Parkett hat zum Glück nichts abbekommen" */
const isLucky = (text: string) =>
  LUCKY.test(text) && !hasFigure(text) && !isBroken(text) && !says("asks", text);
const LUCKY =
  /(?<!\p{L})(?:zum gl[üu]ck|gott sei dank|gl[üu]cklicherweise|heureusement|par chance|fatmir[ëe]sisht)(?!\p{L})(?!.*(?<!\p{L})(?:nur|que|seulement|vet[ëe]m)(?!\p{L}))/iu;
const isBroken = (text: string) =>
  (["fault", "worn", "wish", "taken"] as const).some((list) => says(list, text));
/** "Die Heizung ist nicht in Ordnung" asks for something. */
const NOT_THERE = anyOf(
  // "Me e suvatu ku mbetet": where something is left
  `(?<!\\p{L})(?:ku|wo|o[ùu]) (?:\\p{L}+ ){0,2}${form("there")}[\\s.]*$`,
  `(?<!\\p{L})(?:nicht|nid|n[öe]d|pas|nuk)(?: \\p{L}+){0,2} ${form("there")}[\\s.]*$`,
);
const THERE = anyOf(
  // But "wäre schön" and "merrni me vete" (take it with you) are wishes.
  `${form("there")}(?<!schön|me vete|(?<!\\p{L})(?:le|du) reste)[\\s.]*$`,
  // "Gerüst haben wir noch stehen"
  `(?<!\\p{L})(?:haben wir|hab(?:e)? ich) (?:\\p{L}+ ){0,2}(?:stehen|liegen|da|hier|[üu]brig)${END}`,
  // "Nous avons une échelle si besoin", "il y a déjà une dalle"
  "(?<!\\p{L})(?:avons|on a|j['’]ai|y a) .*(?:si|au) besoin[\\s.)]*$",
  "^\\s*(?:il )?y a d[ée]j[àa] (?:une?|des|le|la) ",
  // "Toit orienté sud"
  "(?<!\\p{L})(?:orient|expos)ée?s? (?:au |plein )?(?:sud|nord|est|ouest)(?!\\p{L})",
  // "Der Teppich bleibt drin", "die Möbel sind bis dann weg"
  `(?<!\\p{L})(?:bleib(?:t|en) (?:drin|dran|da|hier|stehen|liegen|so|gleich|wie (?:sie|er|es)(?: (?:ist|sind))?)|reste(?:nt)? (?:en place|ici|l[àa]|chez nous|comme \\p{L}+|ainsi|pareil|tels? quels?)|ne changent? pas)${END}`,
  // "Ein Gerüst steht noch vom Nachbarn", "il y a l'électricité sur place"
  `(?<!\\p{L})st(?:eht|ehen) (?:schon|bereits|noch vo[nm])(?: \\p{L}+){0,3}${END}`,
  `(?<!\\p{L})(?:il y a|est|sont|avons|on a) .*(?<!\\p{L})(?:sur place|à disposition)${END}`,
  // "Das Tor ist offen", "le portail reste ouvert"
  `(?<!\\p{L})(?:tor|t[üu]r|gartentor|haust[üu]r|portail|porte|der[ae]) (?:ist|isch|bleibt|est|reste|sera|[ëe]sht[ëe]|osht) (?:immer |toujours )?(?:offen|auf|ouverte?|[ei] hapur)${END}`,
  // "Dritaren e len ashtu", "tjerat mbesin njejt"
  `(?<!\\p{L})(?:mbet|mbes|len|l[ëe]m|lih)\\p{L}* (?:nj[ëe]jt\\p{L}*|ashtu|k[ëe]shtu|si|qysh)(?: (?:jan[ëe]?|[ëe]sht[ëe]))?${END}`,
  `(?<!\\p{L})(?:ist|sind) (?:ganz neu|noch neu|fast neu|(?:\\p{L}+ ){0,3}(?:weg|drau(?:ss|ß)en|ausger[äa]umt)|(?:(?:\\p{L}+ ){0,3}(?:schon|bereits)|\\p{L}+ dahin|dann) (?:ab|raus|runter|da|fertig|vorhanden))${END}`,
  // "Ist schon gegossen", "wurde letztes Jahr erneuert", "letztes Jahr wurde die Fassade gestrichen"
  `(?<!\\p{L})(?:ist|sind|wurden?) (?:schon|bereits|gerade|frisch|k[üu]rzlich) \\p{L}+(?:t|en)${END}`,
  // "Vitin e kaluar i keni lyer dhomat"
  "^\\s*(?:vitin e kaluar|vjet|dje|para \\p{L}+ (?:vit|muaj|jav)\\p{L}*) .*(?<!\\p{L})(?:keni|kemi|kan[ëe]?|kam|ka|u) ",
  // "Dushin e kemi ndrru vjet"
  `(?<!\\p{L})(?:keni|kemi|kan[ëe]?|kam|ka) (?:nd[ëe]?rr|ngjyr|ly|b[oë]|ble|mont|vendos|instal|rregull|rinov|riparu|pastr)\\p{L}* (?:vitin e kaluar|vjet|dje|para \\S+ (?:vit|muaj|jav)\\p{L}*)${END}`,
  // "Atë e ka bo ekskavatori"
  `(?<!\\p{L})[ei] (?:ka|kan[ëe]?) b[oëe]\\p{L}* \\p{L}+${END}`,
  // "Nous avons la peinture", "ngjyrën e kemi ne"
  `^\\s*(?:nous avons|on a|j['’]ai) (?:d[ée]j[àa] )?(?:tou\\p{L}+ )?(?:la|les?) \\p{L}+${END}`,
  `(?<!\\p{L})[ei] (?:kemi|kena|kam) (?:ne|un[ëe])${END}`,
  // "Kabllot i kemi të shtruara"
  `(?<!(?<!\\p{L})(?:nuk|s['’]?|ende) ?)(?<!\\p{L})[ei] (?:kemi|kena|kam) t[ëe] (?:shtr|vendos|mont|instal|ly|ngjyr)\\p{L}*${END}`,
  // "Les plots sont posés", but not "un store est possible ?"
  `(?<!\\p{L})(?:est|sont) (?!possible)(?:pos|instal|mont|pr[ée]par|livr)é?\\p{L}*${END}`,
  // "On a posé du parquet", and the doors scrape now
  `^\\s*(?:on a|nous avons) (?:d[ée]j[àa] )?(?:pos|instal|mont|chang|remplac|refait|r?e?pein|enlev|retir|arrach|d[ée]pos|d[ée]mont)\\p{L}*(?!\\p{L}| pas)`,
  `^\\s*wir haben (?:\\p{L}+ )?\\p{Lu}\\p{L}+ (?:gelegt|verlegt|montiert|eingebaut|gestrichen)${END}`,
  // "Wir haben die Wände schon gestrichen"
  `(?<!\\p{L})(?:wir haben|haben wir|ich habe?|habe? ich) (?:\\p{L}+ ){0,3}(?:schon|bereits) (?:\\p{L}*ge\\p{L}{3,}(?:t|en)|ver\\p{L}+t|\\p{L}+iert)${END}`,
  // "Vous avez posé notre cuisine il y a 3 ans"
  // "L'ancien sol a déjà été enlevé", "e kemi hequr", but not "a été arrachée par la tempête"
  `(?<!\\p{L})(?:a|ont) (?:d[ée]j[àa]|r[ée]cemment) été \\p{L}+(?: (?:par|l['’]|la|le|en) .*)?${END}`,
  `(?<!\\p{L})(?:a|ont) été (?:enlev|retir|d[ée]pos|d[ée]mont|[ée]vacu|supprim)ée?s?(?: par (?!l[ea] (?:vent|tempête|grêle|orage))\\p{L}.*)?${END}`,
  `(?<!\\p{L})(?:(?:[ëe]sht[ëe]|[ao]sht|jan[ëe]?|(?<!me )u) (?:tashm[ëe] )?(?:[ei] |t[ëe] )?|[ei] (?:kemi|kena|kam) (?:tashm[ëe] )?)(?:hequr|hoq|hjek\\p{L}*|larguar?)(?: (?:tashm[ëe]|ve[çc]))?${END}`,
  "(?<!\\p{L})(?:vous (?:nous |m['’])?avi?ez|tu (?:nous |m['’])?as) (?:d[ée]j[àa] )?(?:pos|instal|mont|r[ée]par|chang|remplac|livr|constru|refait|r?e?pein)\\p{L}*(?!\\p{L}| pas)",
  // "Est déjà faite", "a été repeint l'an dernier", but not "a été cassé"
  `(?:est|sont|a été|ont été) (?:d[ée]j[àa]|r[ée]cemment) \\p{L}+${END}`,
  `(?:a|ont) été (?:instal|refai|r?e?pein|taill|chang|remplac|r[ée]vis|r[ée]nov|pos|nettoy)\\p{L}*(?: (?:l['’]an dernier|en \\p{L}+|cette année))?${END}`,
);
