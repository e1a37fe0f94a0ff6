// What a customer says of the offer and of the days of work: none of it is a work, though it names hours and material.

import { form } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";

const END = "[\\s.!?]*$";
const AND = form("and");

const ASKING =
  "(?:(?:bitte|gern|auch|merci d(?:e |['’])|veuillez|svp|ju lutem|geben sie|nennen sie|mir|uns|nous|indiquer|pr[ée]ciser|donner|den|die|das|eine?n?|les?|la|un) ?)*";
const PRICE =
  "(?:(?:gesamt|fest|end)?(?:preise?n?|kosten|angebot|offerte)|prix|devis|tarifs?|[çc]mim\\p{L}*|ofert\\p{L}*)";
/** But whoever asks for the price of a disposal may want that. */
const GOODS =
  "(?:material\\p{L}*|mat[ée]ri\\p{L}*|fournitures?|mwst|mehrwertsteuer|ust|tva|tvsh|steuern?|montage|einbau|lieferung|anfahrt|arbeit(?:szeit)?|livraison|pose|d[ée]placement|main d['’]œuvre|montim\\p{L}*|positionen|posten|postes|pozicion\\p{L}*)";
const ALL_GOODS = `(?:(?:der|dem|die|das|la|les?) |l['’])?${GOODS}(?: ${AND} ${GOODS})?`;

const APART =
  "(?:getrennt|einzeln|separat|(?:auf)?gegliedert|aufgeteilt|s[ée]par(?:er|ez|és?|ément)|d[ée]taill(?:er|ez|és?)|ve[çc]mas|ndar[ëea]?|nda(?:ni|j))";
const SHOWN =
  "(?:anbieten|offerieren|ausweisen|auff[üu]hren|angeben|auflisten|aufteilen|(?:be)?rechnen|kalkulieren|machen|(?:calcul|chiffr)(?:er|ez)|llogarit\\p{L}*)";
const BY_ROOM =
  "(?:nach|pro|je|f[üu]r jede[ns]?|par|pour chaque|sipas|p[ëe]r) (?:r[äa]um|zimmer|etage|stockwerk|geschoss|wohnung|position|gewerk|pi[èe]ce|chambre|[ée]tage|niveau|logement|appartement|poste|lot|dhom|kat|banes|pozicion)\\p{L}*";

const AMOUNT = `(?:${COUNT}\\d*|${form("one")}|einem|einer)`;
const MEN_OR_DAYS =
  "(?:mann|m[äa]nner|leuten?|personen|arbeiter|helfer|tage?n?|stunden?|wochen?|vormittag|hommes?|personnes?|ouvriers?|journ[ée]es?|jours?|heures?|semaines?|pun[ëe]tor[ëe]?|veta|dit[ëe]|or[ëe]|jav[ëe])";
const ENOUGH =
  "(?:(?:aus)?reich(?:en|t)|gen[üu]g(?:en|t)|langen|gehen|machbar sein|zu schaffen sein|suffi(?:re|t|sent|ra)|mjafto\\p{L}*)";

const ASIDE = new RegExp(
  [
    // "Bitte den Preis inklusive Material angeben", "Material bitte separat ausweisen"
    `${ASKING}${PRICE} (?:bitte )?(?:inkl\\.?|inklusive|exkl\\.?|mit|ohne|f[üu]rs?|avec|sans|y compris|d[ue]s?|pour|me|pa) ${ALL_GOODS}(?: (?:bitte )?(?:angeben|nennen|ausweisen|machen|schicken|an))?`,
    `${ASKING}${ALL_GOODS} (?:bitte )?(?:(?:separat|getrennt|einzeln|s[ée]par[ée]ment|ve[çc]mas|ndaras)(?: \\p{Ll}+)?|extra (?:ausweisen|auff[üu]hren|angeben|anbieten))`,
    // "Bitte getrennt nach Räumen anbieten", "prix séparé par pièce"
    `(?=.*(?:${APART}|${SHOWN}))${ASKING}(?:${SHOWN} )?(?:(?:(?:les? )?${PRICE}|alles|tout) )?(?:bitte )?(?:${APART} )?${BY_ROOM}(?: ${APART})?(?: ${SHOWN})?(?: svp)?`,
    // "Können Sie alles aus einer Hand anbieten?", "vous vous occupez de tout ?"
    "(?:\\p{L}+ (?:sie|ihr|du) )?(?:(?:das|alles|dies|auch|gern|komplett) )+aus einer hand(?: \\p{L}+){0,2}",
    "(?:est-ce que )?(?:pou[vr]\\p{L}+[- ]vous |vous (?:pou[vr]\\p{L}+ )?)(?:vous )?(?:tout (?:faire|g[ée]rer|proposer|prendre en charge)|(?:occup|charg)(?:ez|er) de tout|(?:g[ée]r|propos)ez tout|faites tout)(?: (?:avec|d['’]|par|chez) ?une? seule? \\p{L}+)?",
    "a (?:mund\\p{L}* )?(?:t[ëe] )?(?:[eiu] )?(?:b[ëeo]j?a?ni|merreni me) (?:krejt|t[ëe] gjitha)(?: (?:ju|vet[ëe]))?",
    // "Macht ihr das?", "vous faites ça aussi ?", "a e bëni këtë?"
    "(?:macht|machst|machen|bietet|bieten|k[öo]nnt|k[öo]nnen) (?:sie|ihr|du) (?:(?:das|sowas|so (?:et)?was|auch|an|machen)(?: |(?!\\p{L})))+",
    "(?:est-ce que )?(?:vous (?:faites|proposez)|(?:faites|proposez)-vous) (?:aussi )?(?:[çc]a|cela|ce genre de (?:choses|travaux))(?: aussi)?",
    "a (?:[ei] )?(?:b[ëeo]ni|punoni|merreni me) (?:edhe )?(?:k[ëe]t[ëeo]|k[ëe]so|di[çc]ka t[ëe] till[ëe])(?: pun\\p{L}*)?",
    // "2 Mann, 1 Tag sollte reichen", "das müsste an einem Tag gehen"
    `(?:(?:das|es|[çc]a|cela|kjo) )?(?:(?:sollten?|m[üu]ssten?|d[üu]rften?|devrait|duhet|geht) )?(?=[^.]*(?<!\\p{L})${MEN_OR_DAYS}(?!\\p{L}))(?:(?:mit|an|in|f[üu]r|zu|avec|en|pour|me|p[ëe]r|n[ëe]|,|${AND}|${AMOUNT} (?:gute[rn]? )?${MEN_OR_DAYS})(?: |(?=,))*)+(?:(?:sollten?|m[üu]ssten?|d[üu]rften?|w[üu]rden?|devrai(?:en)?t|duhet|do|t[ëe]|dicke|locker|wohl|eigentlich|largement) )*${ENOUGH}`,
    // "Nous déplacerons les meubles avant", "mobiljet i largojmë ne"
    "(?:on|nous|je) (?:d[ée]plac|d[ée]gag|rang|pouss|prot[ée]g|couvr)(?:e|ons|eons|er\\p{L}+|ir\\p{L}+) (?:(?:tou\\p{L}+ )?(?:les?|la|nos|mes) )?\\p{L}+(?: (?:avant|nous-m[êe]mes?|moi-m[êe]me|d['’]ici là|pour vous))*",
    // "Ich wünsche Ihnen ein gutes neues Jahr", "bonne année", "gëzuar vitin e ri"
    "(?:(?:ich|wir|je|nous|ju|t[ëe]) )?(?:(?:w[üu]nsch|souhait|uroj)\\p{L}* )?(?:(?:vous|ihnen|euch|dir|allen|ju|eine?n?|une|nj[ëe]|de) )*(?:(?:gut|sch[öo]n|gesund|erfolgreich|froh)\\p{L}*|bonne|heureuse|belle|joyeu\\p{L}+|(?:meilleurs )?v(?:œ|oe)ux pour la|g[ëe]zuar)(?: (?:und|et) \\p{L}+)? (?:neue[sn]? |nouvelle )?(?:jahr|rutsch|feiertage|festtage|weihnachten|ostern|ann[ée]e|f[êe]tes|no[ëe]l|p[âa]ques|vit\\p{L}*|fest\\p{L}*)(?: ins neue jahr| \\d{4}| e ri)?",
    "die (?:reinigung|arbeit(?:en)?) soll\\p{L}* (?:[^\\d,]+ )?(?:sein|stattfinden|erfolgen|beginnen)",
    // "Mit dem Bagger kommt man gut hin", "kommen Sie auch nach Köln?"
    "(?:\\p{L}+ ){1,4}komm(?:t|en) (?:man|sie|wir) (?:\\p{L}+ ){0,4}(?:hin|r?an|heran|rein|durch|hoch)",
    "komm(?:en|t) (?:sie|ihr) (?:auch )?(?:nach|bis|ins?|in die) \\p{L}+(?: \\p{L}+)?",
    "(?:(?:ein|der|den) )?schl[üu]ssel (?:\\p{L}+ )*(?:hinterleg|[üu]bergeb)\\p{L}*(?: werden)?",
    // "Gerne kann man sich das vorher anschauen", as the letter was tidied
    "(?:(?:gern|nat[üu]rlich|sie|ihr|man) ?e? ?)*(?:kann|k[öo]nn\\p{L}*) (?:man|sie|ihr|wir) (?:(?:sich|uns|das|es|alles|gerne?|vorher|auch|vor ort|mal|jederzeit) )*(?:an(?:schau|seh)en|besichtigen|kontrollieren)",
    // "Bitte schicken Sie das Angebot an info@…", without the address
    `${ASKING}(?:schicken|senden|mailen)(?: (?:sie|uns|mir|bitte))* (?:das|die|den|ihr|eine?n?)(?:e|en)? (?:angebot|offerte|kostenvoranschlag) (?:bitte )?(?:an|per|zu)(?: \\p{L}+){0,2}`,
    `(?:${ASKING}|vous pouvez )(?:envoyer|adresser|transmettre|envoyez|adressez)(?:[- ]nous|[- ]moi)? (?:le|votre|un) devis (?:à|par|sur)(?: \\p{L}+){0,2}`,
    "(?:ju lutem )?(?:d[ëe]rgo\\p{L}* )?(?:ofert[ëe]n|[çc]mimin) (?:ju lutem )?(?:d[ëe]rgo\\p{L}* )?(?:n[ëe]|te|me)(?: \\p{L}+){0,2}",
    // "On peut passer avec une mini-pelle", "ein Minibagger kommt durch"
    "(?:on|vous|une?) (?:\\p{L}+(?:-\\p{L}+)? )?(?:peut|pouvez) (?:y )?(?:passer|acc[ée]der|entrer)(?: (?:avec|en) [^,\\d]*)?",
    "(?:eine?n? )?(?:\\p{L}*bagger|lkw|lastwagen|kran) (?:kommt|passt) (?:\\p{L}+ ){0,2}(?:durch|hin|heran|ran|rein)",
    "rechnung (?:bitte )?(?:mit|ohne|inkl\\.?) [^,\\d]*(?:mwst|mehrwertsteuer|ust|umsatzsteuer)",
    "(?:eine )?besichtigung (?:ist |w[äa]re )?(?:gern\\p{L}* |m[öo]glich |auch )*(?:abends|morgens|nachmittags|vormittags|am|ab|nach|unter der woche)(?: [\\p{L}\\d:.]+){0,5}",
    "(?:(?:ju|t[ëe]) )?(?:uroj\\p{L}* )?(?:nj[ëe] )?vit t[ëe] mbar[ëe]",
  ]
    .map((said) => `^\\s*${said}${END}`)
    .join("|"),
  "iu",
);

export const isAside = remembered((text) => ASIDE.test(text));
