// How the French speak and type, in the words that the readers of works know.

import { form } from "../../words/lexicon.ts";
import type { Rewording } from "../../words/reworded.ts";

const CALLING = "(?<!\\p{L})(?:je vous (?:appelle|contacte)|j['’]appelle) pour";

const WORK_THERE =
  "(?:(?:alors|donc|voilà|en fait) )*(il (?:faut|faudrait) (?:enlever|retirer|changer|remplacer|refaire|réparer|nettoyer) (?:les?|la) (?:(?:vie\\p{L}+|ancien\\p{L}*|petit\\p{L}*) )?\\p{L}{3,})(?!\\p{L})";

/** "Vous lavez …", "lavez-vous …" */
const DO_YOU = "(?<=^|[.!?\\n] ?)(?:est-ce que )?(?:vous )?(?=\\p{L}+(?:(?<=vous \\p{L}+)|-vous) )";

const THESE =
  "(?:-vous)?(?: aussi| également)? (?=(?:les? |la |l['’]|des |mes |nos )[^.?!\\n]*\\?)";

/** "Le meuble vasque" */
const OWN_THING =
  "((?:les? |la |l['’]|m[ao]n |mes |nos |notre )[\\p{L}-]{3,}(?: (?!nous |avec |une? |des |les? |la )[\\p{L}-]{2,}){0,3}?)";
/** "Je l'ai déjà acheté", "nous les achetons nous-mêmes" */
const BOUGHT =
  "(?:nous|on|je) (?:les? |la |l['’])(?:(?:ai|as?|avons) )?(?:d[ée]j[àa] )?(?:ach[èe]t|fourni|pren|command|re[çc]u)\\p{L}*(?: (?:nous|moi)-m[êe]mes?)?";
const ONLY_TO =
  "(?:il (?:faut|faudrait|faudra|suffit de|suffira de|reste à|reste juste à)|merci de|vous devrez)(?: (?:juste|seulement|simplement))?";

/** "Quinzaine" */
const AROUND_TEN = "((?:diz|douz|quinz|vingt|trent|quarant|cinquant|soixant|cent)aine)";

// biome-ignore format: a line each
export const SPOKEN: Rewording = [
  // "Creuser une tranchée et reboucher après": with earth
  [/(?<!\p{L})(tranch[ée]es?(?!\p{L})[^.!?\n]* )reboucher(?!\p{L})/giu, "$1remblayer"],
  // "Repeindre la cuisine aussi il y a une porte à changer", as people dictate
  [/(?<=\p{L}{3}|\d ?m[²2]?),? (?:aussi|sinon|ensuite|après) (?=il y a (?:aussi )?[^.,;!?\n]{3,50} à \p{L}{2,}(?:er|re|ir)(?!\p{L}))/giu, " et puis "],
  // "La surface de vente est de 95 m²"
  [/(?<=(?<!\p{L})la surface) (?:de vente|totale|du magasin|à traiter) (?=(?:est d['e]|fait|mesure) ?)/giu, " "],
  // "Il fait 10 mètres de long et 1,50 m de haut il faudrait le démolir"
  [/(?<=\d ?(?:m|cm|mètres?)? de (?:haut|long|large|hauteur|longueur|largeur|profondeur)) (?=il (?:faut|faudrait|faudra) )/giu, ", "],
  [/(?<=(?<!\p{L})merci )bcp(?!\p{L})/giu, "beaucoup"],
  // "La peinture je la fais moi même", but not "chez nous même le plafond est abîmé"
  [/(?<=(?<!(?:chez|pour|avec|sur|à|de) )(?<!\p{L})(?:moi|toi|nous|vous|lui|elle|eux|elles)) (?=m[êe]mes?(?!\p{L}))/giu, "-"],
  // "Est ce que vous faites aussi les combles ?"
  [/(?<!\p{L})est[- ]ce que (?=(?:vous faites|tu fais) )/giu, ""],
  // That isn't declined.
  [/(?<!\p{L})(?:(?:à|merci de|pri[èe]re de) )?ne (?:surtout )?pas oublier (?!de )/giu, "n'oubliez pas "],
  // "La chasse d'eau fuit, en plus le robinet goutte": two works
  [/, en plus,? (?=(?:les?|la|nos|notre|mon|ma|une?) |l['’])/giu, " et "],
  // "Chape 55 m², ép. 7 cm"
  [/(?<!\p{L})[ée]p\. ?(?=\d)/giu, "épaisseur "],
  // "Planter ensuite 6 lauriers", "il faut la changer directement"
  [/(?<=(?<!\p{L})\p{L}{2,}(?:er|ir|re)) (?:ensuite(?= (?:les?|la|des|une?|\d+) )|(?:directement|complètement|carrément)(?!\p{L}))/giu, ""],
  // "Je vous appelle pour la terrasse alors il faudrait enlever les vieilles dalles", as people dictate
  [new RegExp(`${CALLING} ((?:la |l['’])(?:terrasse|cour|cuisine|cave|façade|toiture|chambre|entrée|allée|véranda)),? ${WORK_THERE}`, "giu"), "$2 de $1"],
  [new RegExp(`${CALLING} le (jardin|garage|salon|toit|balcon|grenier|couloir),? ${WORK_THERE}`, "giu"), "$2 du $1"],
  // "Je vous contacte pour la pose d'une clôture"
  [/(?<!\p{L})(?:je|nous) vous (?:écris|écrivons|contacte|contactons|sollicite|sollicitons|appelle) (?:car |parce qu(?:e |['’])|pour |concernant |(?:au sujet|à propos) d(?:e |['’]))(?!avoir|savoir)/giu, ""],
  // "Je pensais à une douzaine de panneaux"
  [/(?<!\p{L})(?:je pensais|nous pensions|on pensait) à (?=une? |des )/giu, "Je voudrais "],
  [/(?:,? |^)si vous (?:faites|proposez) (?:ça|cela|aussi ça|aussi cela)(?!\p{L})/gimu, ""],
  [/(?<!\p{L})lave (?=vaisselle|linge)/giu, "lave-"],
  // "J'ai besoin qu'on me répare le portail"
  [/(?<!\p{L})(?:(?:(?:il )?fau(?:t|drait)|(?:j['’]ai|on a|nous avons)(?: \p{L}+)? besoin|(?:je |on |nous )?(?:veu|voudr|aimer)\p{L}+) )?qu['’]on (?:me |nous |m['’])?(?=(?:répar|rep[ei]+gn|chang|remplac|pos|install|mont|enlèv|nettoi|taill|coup|tond|vérifi|contrôl|refass)\p{L}*e(?!\p{L}))/giu, "il faut "],
  // "Pour ma cuisine faudrait brancher le lave-vaisselle"
  [new RegExp(`(?<!\\p{L})(?:pour|dans) ((?:m[ao]n?|la|le|notre) ${form("place", "wet")}\\p{L}*),? (?:il )?(fau(?:t|drait)) (\\p{L}+(?:er|ir|re) [^.,!?\\n\\d]+?)(?= et |[.,!?\\n]|$)`, "giu"), "il $2 $3 dans $1"],
  // "Pour notre restaurant il faudrait un nettoyage de la hotte"
  [/(?<=^|[.!?,\n] ?)(pour (?:notre|nos|mon|ma|mes) \p{L}+) (?=il (?:(?:me|nous) )?(?:fau(?:t|drait)|faudra) (?:aussi |encore )?(?:une?|des|les?|la|\d+) |il (?:(?:me|nous) )?(?:fau(?:t|drait)|faudra) l['’])/gimu, "$1, "],
  // "Deux chambres à peindre … les chambres 35 m² chacune"
  [/(?<=(?<![\p{L}\d])(deux|trois|quatre|[2-4]) (\p{L}{4,}s)(?!\p{L})[^\n]{1,120}?[,.] ?les )(?=\2 (?:(?:font|mesurent) )?(?:environ )?\d+(?:[.,]\d+)? ?(?:m²|m2) chacune?(?!\p{L}))/giu, "$1 "],
  // "Changer un robinet et le chauffe-eau qui fuit"
  [/(?<=(?<!\p{L})((?:chang|remplac|répar)er) (?:(?! et )[^.,!?\n\d]){3,60} et )(?=(?:les? |la |l['’])\p{L}[^.,!?\n]{2,30}? qui fui(?:t|ent)(?!\p{L}))/giu, "$1 "],
  // "La pelouse est déjà trop haute, environ 250 m²"
  [/(?<!\p{L})(?:la pelouse|le gazon|l['’]herbe) est (?:(?:aussi|déjà|encore|très|trop|bien|de nouveau|assez) )*(?:hau|longu?)(?:te?|e)?(?!\p{L})(?![\s\S]{0,150}(?:ton[dt]|coup|fauch))/giu, "tondre la pelouse"],
  // "Dans le cadre de la rénovation de l'appartement situé 8 quai Saint-Jean"
  [/(?<!\p{L})dans le cadre d(?:e |u |es |['’])[^,.\n\d]{5,60}? situ[ée]e?s? (?:au )?(?=\d)/giu, ""],
  // "Pour le chantier Duval il me faut encore 6 sacs de colle"
  [/(?<=^|[.!?,\n] ?)pour (?:le |notre |mon )?chantier [^.,!?\n\d]{2,30}? (?=il (?:me |nous )?fau(?:t|drait) )/gimu, ""],
  // "Je pense qu'elle est pleine de feuilles"
  [/(?<!\p{L})(?:je|on|nous) (?:pense|pensons|crois|croit|croyons|suppose|supposons) qu['’](?=ils? |elles? )/giu, ""],
  // "Un appartement que nous venons de rénover"
  [/(?<=\p{L}) que (?:nous venons|je viens|on vient) d(?:e |['’])\p{L}+/giu, ""],
  // "Un entretien pour nos bureaux": they are cleaned.
  [/(?<=(?<!\p{L})un )entretien (?=(?:\p{L}+ )?(?:(?:\d|une?|deux|trois) fois par \p{L}+ )?(?:(?:de|pour) (?:nos|mes|notre|mon|les?) |des |du )(?:bureaux?|locaux|cabinet|magasin|boutique)(?!\p{L}))|(?<=(?:bureaux?|locaux|cabinet|magasin|boutique)(?!\p{L})[^\n]*(?<!\p{L})un )entretien (?=(?:\d|une?|deux|trois) (?:jours?|fois) par )/giu, "nettoyage "],
  // "C'est un 3,5 pièces de 82 m2 avec balcon"
  [/(?<=(?<!\p{L})c['’]est un )(?=\d(?:[.,]5)? pièces (?:de|d['’]environ) \d)/giu, "appartement "],
  // "Est-il possible de la reboucher ?"
  [/(?<!\p{L})(?:est-il|serait-il|est-ce|ce serait|est-ce que c['’]est) possible (?:de |d['’])/giu, "pouvez-vous "],
  // "Peut-être qu'il vaut mieux la changer"
  [/(?<!\p{L})(?:peut-être qu(?:e |['’]))?il (?:vaut|vaudrait)(?: peut-être)? mieux(?= )/giu, "il faut"],
  // "Pouvez-vous venir réparer ça ?"
  [/(?<=pou[vr]\p{L}+(?:[- ]vous)? )(?:venir|passer) (?=(?:(?:les? |la |l['’]|me |nous |y )?)(?:répar|chang|remplac|pos|instal|débouch|nettoy|taill|coup|tond|pein|mont|refai|dépann))/giu, ""],
  [/(?<!\p{L})(?:par contre|par ailleurs|en revanche|d['’]ailleurs)(?!\p{L}),? ?/giu, ""],
  [/(?<!\p{L})dans l['’]attente d[^,.\n\d]*(?:, ?|(?=\.|$))/gimu, ""],
  // Who has it connected has nothing cleaned.
  [/(?<=(?:branch|raccord|install|pos|chang|remplac)er )(?:la|ma|notre) machine à laver(?!\p{L})/giu, "le lave-linge"],
  // "Brancher la machine à laver": nobody washes anything.
  [/(?<!\p{L})de la machine à laver(?: le linge)?(?!\p{L})/giu, "du lave-linge"],
  [/(?<!\p{L})(l|m)a machine à laver(?: le linge)?(?!\p{L})/giu, "$1e lave-linge"],
  [/(?<!\p{L})(un)e machine à laver(?: le linge)?(?!\p{L})/giu, "$1 lave-linge"],
  // "Les murs du salon et ceux du couloir"
  [/(?<=(?<!\p{L})(?:les|nos|mes) (\p{L}{3,}) (?:du|de la|des|de l['’]|dans) ?[^.\n;]*?(?:, | et (?:aussi )?))(?:ceux|celles)(?= (?:du|de|des|dans|en) )/giu, "les $1"],
  // "La tempête a arraché dix tuiles": nobody is to take them down.
  [/(?<!\p{L})(?:la |le |l['’])?(?:temp[êe]te|vent|orage|gr[êe]le) (?:nous |m['’])?a (?:arrach|emport|enlev|soulev)é (?=[^.,;!?\n]*(?:tuile|ardoise))/giu, "il manque "],
  // "Tu aurais le temps de me poser 2 étagères ?"
  [/(?<!\p{L})(?:t['’]aurais|tu aurais|vous auriez|auriez-vous|aurais-tu) le temps (?:de |d['’])(?:me |nous )?/giu, "Pouvez-vous "],
  // "Le salon fait 65 m² de murs"
  [/(?<!\p{L})(?:fait|font|(?<!(?:y|on) )(?:a|ont)) ((?:environ |env\.? )?\d+(?:[.,]\d+)? ?(?:m²|m2)) de (murs|plafonds?)(?!\p{L})/giu, "$2 $1"],
  [/(?<!\p{L})l(?=anciens?(?!\p{L}))/giu, "l'"],
  // "Le meuble vasque, je l'ai déjà acheté, il faudra juste le poser"
  [new RegExp(`(?<!\\p{L})${OWN_THING},? ${BOUGHT},?(?: et| mais)? ${ONLY_TO} (?:les? |la |l['’])(\\p{L}{3,}(?:er|re|ir))(?!\\p{L})`, "giu"), "$1 à $2 seulement"],
  // "Enduire les murs 40 m², puis peindre": the same walls
  [/(?<=(?:tapisser|enduire|lisser)[^.,\n\d]* \d[\d.,]* ?(?:m²|m2)), (?:et )?(?:puis|ensuite) (?=(?:re)?peindre(?: en \p{L}+)?\s*(?:[.,!?\n]|$))/giu, " et "],
  // "Jai 3 portes", "jen ai une"
  [/(?<!\p{L})j(?=(?:en )?ai(?!\p{L}))/giu, "$&'"],
  // "G une salle de bains a refaire", as people write in chats
  [/(?<!\p{L})g (?=(?:une?|des|deux|trois|\d+) )/giu, "j'ai "],
  // "Ça coule presque plus"
  [/(?<=\p{L} )(?<!(?:ne|n['’]y) )(\p{L}{3,}(?:e|nt|t|d)) (presque|quasiment) plus(?=\s*(?:[.,;!?)]|$))/gimu, "ne $1 $2 plus"],
  // "Une prise qui marche plus", as people speak, but not "une porte qui ferme, plus une fenêtre"
  [/(?<=\p{L} )(?<!(?:ne|n['’]y) )(s['’]\p{L}+|(?:se |me )?(?:march|fonctionn|ferm|tien|coul|chauff|ouvr|d[ée]marr|tourn|r[ée]pond|sonn|[ée]clair|allum|mont|descend|bouge|d[ée]marre)\p{L}{0,3}) (plus|pas)(?!\p{L}| (?:une?|des|les?|la|du|\d+) )/giu, "ne $1 $2"],
  [/(?<=\p{L} )(?<!(?:ne|n['’]y) )((?!presque|quasiment)\p{L}{3,}(?:e|nt|t|d)) plus(?=\s*(?:[,.;!?)]|$)| (?:et|mais|depuis|du tout)(?!\p{L}))/gmu, "ne $1 plus"],
  [/(?<!\p{L})ne (?=[aeiouéèê]\p{L}* (?:plus|pas)(?!\p{L}))/giu, "n'"],
  // "Un canapé a nettoyer"
  [/(?<=\p{L}{3} )a (?=(?:nettoy|pos|chang|remplac|r?e?peind|refai|répar|repar|taill|tond|coup|enlev|démont|demont|mont|install|isol|rénov|renov)\p{L}*(?:er|re)(?!\p{L}))/giu, "à "],
  // "Il faudrait intervenir assez vite car ça coule dans le grenier"
  [/(?<!\p{L})(?:il faudrait|il faut|merci d['’]|(?:pouvez|pourriez)[- ]vous|veuillez) ?(?:pouvoir )?intervenir(?: (?:assez|tr[èe]s|le plus|au plus|plut[ôo]t|vite|t[ôo]t|rapidement|d['’]urgence|possible|en urgence))*(?=\s*(?:[.,!?\n]|$)| (?:car|parce|svp|merci))/giu, "C'est urgent"],
  // "Vous faites les canapés ? J'en ai un 3 places"
  [/(?<=(canapé|sofa|divan)[^\n]*(?<!\p{L})un )(?=[2-6] places)/giu, "$1 "],
  [/,? (?:ce serait|[çc]a serait|ce s'rait) (?:aussi )?(?:bien|super|parfait|top|g[ée]nial|id[ée]al|cool)( aussi)?(?=\s*(?:[.,!?;)]|$))/gimu, "$1"],
  // "Elle est livrée et montée par Ikea"
  [/(?<!\p{L})livrée?s? et (?=\p{L}+ par \p{Lu})/gu, ""],
  // "Ne pas remplacer mais repeindre les portes"
  [/(?<!\p{L})(?:ne )?pas \p{L}+(?:er|ir|re),? mais (?=\p{L}+(?:er|ir|re) (?:les?|la|\d))/giu, ""],
  // "Une trentaine de prises", but "dans une quinzaine" is a date.
  [new RegExp(`(?<!\\p{L})(?:d['’])?(?:une |bonne )*${AROUND_TEN} d(?:e |['’] ?)(?=\\p{L})`, "giu"), "$1 "],
  [new RegExp(`(?<!(?:dans|sous) )(?<!\\p{L})une ${AROUND_TEN}(?=[\\s,.)]*(?:$| (?:je|env|\\p{L}+ron|peut|à peu)))`, "gimu"), "$1 Stk"],
  [new RegExp(`(?<!(?:dans|sous) )(?<!\\p{L})une ${AROUND_TEN}(?=\\)|\\.\\s)`, "gimu"), "$1 Stück"],
  // "Vous lavez aussi les vitres ? On a 12 fenêtres": as if somebody asked whether they can
  [new RegExp(`${DO_YOU}((?:re)?pei)gnez${THESE}`, "gimu"), "Pouvez-vous $1ndre "],
  [new RegExp(`${DO_YOU}(tond)ez${THESE}`, "gimu"), "Pouvez-vous $1re "],
  [new RegExp(`${DO_YOU}(lav|nettoy|taill|pon[cç]|répar|arros|élagu|rabot|isol|déneig|débouch|ramon)ez${THESE}`, "gimu"), "Pouvez-vous $1er "],
  // "Le carrelage, on l'a déjà acheté, 18 m², juste à poser"
  [/(?<=\p{L}{3}), (?=(?:on (?:l['’]|les )a|nous (?:l['’]|les )avons|je (?:l['’]|les )ai) (?:déjà )?(?:achet|command|re[çc]u)[^.!?\n]*(?:à (?:le |la |les )?|de (?:le |la |les )?)(?:pos|mont|install)er)/giu, " "],
];
