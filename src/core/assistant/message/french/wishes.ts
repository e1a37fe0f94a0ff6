// That something is wanted: the French ask for it in many ways.

import { form } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import type { Rewording } from "../../words/reworded.ts";
import { A_TASK, AMOUNT, NEARLY, TASK, TASK_NOUN, TASKS, THING, WISH } from "./words.ts";

/** "Le salon", "nos volets du premier" */
const THING_SAID =
  "((?:les? |la |l['’]|nos |notre |m[ao]n |mes |ces? |cette )\\p{L}[^.,;:!?()\\n\\d]{2,60}?)";

// biome-ignore format: a line each
export const WISHES: Rewording = [
  // "… avec aussi 4 prises à installer", "mais surtout la haie à tailler", "d'une part la pose …", "et après poser …"
  [new RegExp(`(?<!(?:meuble|armoire|placard|commode|buffet|[ée]tag[èe]re|biblioth[èe]que)),? avec (?:(?:aussi|également|en plus|encore) (?=${COUNT}|une? |les? |la |l['’]|des |du )|(?=(?:${COUNT}\\d*|une?) [^,.;:!?()\\n]{3,40} à ${TASK}))`, "giu"), " et "],
  [/,? (?:mais|et) (?:surtout|principalement|avant tout) (?=\p{L}|\d)/giu, " et "],
  [/(?<!\p{L})(?:d['’]une part|d['’]autre part|d['’]un c[ôo]t[ée]|de l['’]autre(?! c[ôo]t[ée]))(?!\p{L}),? ?/giu, ""],
  [new RegExp(`(?<=(?:et|puis) )apr[èe]s,? (?=${TASK})`, "giu"), ""],
  // "L'an passé vous aviez fait la cuisine, cette fois c'est poser du parquet"
  [/(?<=^|[.!?\n] ?)(?:l['’]ann?[ée]*e? (?:pass[ée]e?|derni[èe]re?),? )?vous (?:aviez|avez) [^.,:;!?\n\d]{3,60}, (?=(?:et )?(?:cette fois|maintenant|l[àa] ))/gimu, ""],
  // "Ça m'intéresserait de poser du parquet", "il est prévu de …"
  [/(?<!\p{L})(?:(?:[çc]a|cela) (?:m['’]|nous )int[ée]ress\p{L}+ (?:de |d['’])|il est pr[ée]vu (?:de |d['’]))(?=\p{L})/giu, "nous voudrions "],
  [new RegExp(`(?<!\\p{L})(?:pou[vr]\\p{L}+-vous|merci de|veuillez) (?:me |nous )?chiffrer (?=${COUNT}|${A_TASK})`, "giu"), "un devis pour "],
  // "Vous confier la taille de la haie", "vous occuper du nettoyage"
  [new RegExp(`(?<=\\p{L})(?: vous|-vous vous) (?:confier|mandater pour|charger d[eu]|occuper d[eu]) (?=(?:la |le |les |l['’])?${TASK_NOUN})`, "giu"), " "],
  // "J'aimerais que vous posiez du parquet"
  [/(?<= que vous (?:me |nous )?)(re)?peigniez(?!\p{L})/giu, "$1peindre"],
  [/(?<= que vous (?:me |nous )?)(re)?fassiez(?!\p{L})/giu, "$1faire"],
  [/(?<= que vous (?:me |nous )?)(\p{L}*(?:[td]ond|batt|mett|f[eo]nd))iez(?!\p{L})/giu, "$1re"],
  [/(?<= que vous (?:me |nous )?)(\p{L}*(?:dui|trui))siez(?!\p{L})/giu, "$1re"],
  [/(?<= que vous (?:me |nous )?)(\p{L}*ouvr)iez(?!\p{L})/giu, "$1ir"],
  [/(?<= que vous (?:me |nous )?)(\p{L}*(?:mol|fin|blanch|garn|crép|vern|élarg|agrand|rafraîch))issiez(?!\p{L})/giu, "$1ir"],
  [/(?<!\p{L})(?:ce serait|il serait) (?:bien|bon|super|temps|parfait|id[ée]al|utile|souhaitable)(?= que vous )/giu, "il faudrait"],
  [new RegExp(`(?<= que vous (?:me |nous )?)(${TASKS}?)iez(?= )`, "giu"), "$1er"],
  [new RegExp(`(?<=${WISH}) que vous (?:me |nous )?(?=${TASK})`, "giu"), " "],
  // "Est-ce que l'isolation des combles c'est dans vos cordes ?"
  [new RegExp(`est-ce que (${A_TASK}[^.?!\\n]*?),? c['’]est (?:dans vos cordes|possible|faisable|envisageable|quelque chose que vous faites)`, "giu"), "nous voudrions $1"],
  // "Votre prix au m² pour la pose de pavés ?"
  [/(?<=(?:prix|tarif|co[ûu]t)s?) (?:au (?:m[èe]tre(?: carr[ée])?|m²|m2|m)|(?:par|à la) pi[èe]ce|par m[èe]tre|unitaire)(?= pour )/giu, ""],
  // "Il faudrait que vous puissiez tailler la haie", "mon mari voudrait poser du parquet"
  [new RegExp(`(?<=${WISH}) que vous (?:puissiez|pourriez) (?:(?:nous|me) )?(?=${TASK})`, "giu"), " "],
  [new RegExp(`(?<!\\p{L})(?:m[ao]n |notre |ma )${form("kin")}\\p{L}* (?:voudrait|veut|aimerait|souhaite(?:rait)?) (?:aussi |également )?(?=${A_TASK})`, "giu"), "nous voudrions "],
  [/(?<!\p{L})(?:(?:nous avons|on a|on aurait|nous aurions) |j['’](?:ai|aurais) )(?:bien |très )?envie (?:de |d['’])(?=\p{L})/giu, "nous voudrions "],
  // "Nous voudrions que 4 lavabos soient changés"
  [new RegExp(`(?<!\\p{L})${WISH} (?:(?:aussi|également|bien) )*que ([^.,;:!?\\n]{3,60}?) soi(?:t|ent) (?=\\p{L}+[ée]e?s?|\\p{L}+ts?(?!\\p{L}))`, "giu"), "$1 doivent être "],
  [/(?<=\p{L}) (?:serait|seraient) (?:bien(?:venue?s?)?|super|top|parfaite?s?)(?=\s*(?:[.,;!?\n]|$))/giu, ""],
  // "J'aimerais connaître votre tarif pour …", "à combien reviendrait …"
  [/(?<!\p{L})(?:conna[iî]tre|savoir|avoir|recevoir|obtenir) (?:(?:votre|vos|le|un|les|une) )?(?:tarif|prix|co[ûu]t|estimation)s? (?:pour|de|d['’]) ?(?=(?:la |le |les |l['’])\p{L})/giu, "un devis pour "],
  [/(?<!\p{L})(?:[àa] )?combien (?:(?:me|nous) )?(?:reviendrai(?:t|ent)|revient|co[ûu]te(?:nt|rai(?:t|ent))?|serait|(?:prenez|prendriez|demandez|demanderiez|facturez)-vous pour) (?=(?:la |le |les |l['’])\p{L})/giu, "un devis pour "],
  // "Nous sommes intéressés par la pose d'un parquet"
  [/(?<!\p{L})(?:nous (?:sommes|serions)|je (?:suis|serais)|on (?:est|serait)) (?:(?:très|aussi|également) )?int[ée]ress[ée]e?s? par (?=(?:la |le |les |l['’]|une? |des )\p{L})/giu, "nous voudrions "],
  // "Notre régie recherche une entreprise pour le nettoyage"
  [/(?<!\p{L})(?:notre|m[ao]n?) \p{L}+ (re)?cherche (?=(?:une? |quelqu['’]un))/giu, "nous $1cherchons "],
  // "Nous sommes à la recherche d'un professionnel capable de poser du parquet"
  [new RegExp(`(?<!\\p{L})(?:(?:nous sommes|je suis|on est) à la recherche d(?:e |['’])|(?:nous |je |on )?(?:recherch|cherch)\\p{L}+ |il (?:nous|me) (?:faut|faudrait) |j['’]ai besoin d(?:e |['’])|nous (?:avons|aurions) besoin d(?:e |['’]))(?:une? |quelqu['’]un (?!pour |qui ))[^.,;:!?()\\n\\d]{0,40}?(?:capable d(?:e |['’])|[àa] m[êe]me d(?:e |['’])|susceptible d(?:e |['’])|pouvant |qui (?:puisse|pourrait|peut|sache|saurait) |(?<= )pour )(?=${TASK})`, "giu"), "nous voudrions "],
  // "Nous envisageons la pose d'un parquet", "on a prévu de refaire la cuisine"
  [new RegExp(`(?<!\\p{L})(?:(?:nous|on|je) |j['’])(?:envisag\\p{L}+|pr[ée]vo(?:yons|it|is)|projet(?:ons|te|tes)|compt(?:ons|e)|pens(?:ons|e|ais?|ait|ions)|song(?:eons|e)|(?:avons|a|ai) (?:pr[ée]vu|d[ée]cid[ée]|l['’]intention))(?: de | d['’]| à | )(?:faire (?=${TASK}))?(?=${A_TASK})`, "giu"), "nous voudrions "],
  // "Nous devons changer les volets"
  [new RegExp(`(?<!\\p{L})(?:nous|on|je) (?:dev(?:ons|rions|rait|rais)|doi[ts]) (?:(?:aussi|également|encore|vite|rapidement|absolument|bientôt) )*(?:faire )?(?=${TASK})`, "giu"), "il faut "],
  // "Est-ce que vous faites la taille de la haie ?"
  [new RegExp(`(?<!\\p{L})(?:est-ce que )?(?:vous (?:faites|proposez)|(?:faites|proposez)-vous) (?:aussi |également )?(?=(?:la |le |l['’])${TASK_NOUN}(?:[^.?!\\n\\d]*(?:[,?(]|\\. Ça fait) ?${NEARLY}${AMOUNT}| (?:de |d['’])${COUNT}))`, "giu"), "nous voudrions "],
  // "J'aimerais bien poser du parquet"
  [/(?<=(?<!\p{L})(?:aimer|voudr|souhaiter)(?:ais?|ait|ions)) (?:bien|beaucoup|vraiment|juste)(?= \p{L}+(?:er|ir|re) )/giu, ""],
  // "La pose de pavés est à faire", "… serait aussi à prévoir"
  [new RegExp(`(?<=(?<!\\p{L})(?!${THING})${TASK_NOUN} (?:de |du |des |d['’])[^.,;:!?\\n]*) (?:est|sont|serait|seraient|sera|seront) (?:(?:aussi|également|encore) )?(?:à (?:faire|pr[ée]voir|r[ée]aliser|chiffrer|effectuer)|n[ée]cessaires?|pr[ée]vue?s?|souhait[ée]e?s?)(?!\\p{L})`, "giu"), ""],
  // "3 radiateurs sont à remplacer", "5 portes ont besoin d'être peintes"
  [new RegExp(`(?<=\\p{L}) (?:est|sont|serait|seraient|sera|seront) (?:(?:aussi|également) )?(?=à ${TASK})`, "giu"), " "],
  [/(?<=[\p{L})²]) (?:(?:a|ont|auraient?|aurait) (?:(?:bien|vraiment|grand) )?besoin d['’]|m[ée]rit\p{L}+ d['’]|attend\p{L}* d['’]|demand\p{L}+ [àa] |(?:doi(?:t|vent)|devrai(?:t|ent)) (?:(?:absolument|imp[ée]rativement|vraiment|vite|rapidement|urgemment|bient[ôo]t|enfin) )*)[êe]tre (?:(?:enfin|vite|rapidement|enti[èe]rement|compl[èe]tement) )*(?=\p{L}+[éeitu]e?s?(?!\p{L}))/giu, " doit être "],
  // "Crépir : le mur du jardin"
  [new RegExp(`(?<=^|\\n|[-–*•] )(${TASK}) ?: ?(?=(?:les? |la |une? |du |des |\\d+ )\\p{L}|l['’]\\p{L})`, "gimu"), "$1 "],
  // "La terrasse : à nettoyer, 30 m²"
  [new RegExp(`(?<=^|[.!?\\n] ?|[-–*•] )(?:((?:une? |des |du |de la |de l['’])[^.,;:!?()\\n\\d]{3,50}?)|${THING_SAID}) ?: ?(?:à )?(${TASK})(?=\\s*(?:$|[,;.!?(\\n]))`, "gimu"), "$3 $1$2"],
  // "La palissade fait 13 m². Vous pourriez la lasurer ?"
  [new RegExp(`(?<=^|[.!?\\n] ?)${THING_SAID} (?:fait|font|mesurent?) (${NEARLY}${AMOUNT})(?: et (?:(?:elle|il) )?est [^.,;:!?\\n\\d]{3,30})?[.,;]? (?:et )?(?:merci de|veuillez|vous (?:pourriez|pouvez)|pou(?:rriez|vez)-vous|(?:il (?:faut|faudrait)|(?:on|nous|je) (?:voudr|aimer|souhait)\\p{L}+)) (?:(?:nous|me|aussi) )?(?:les? |la |l['’])(${TASK})(?=\\s*(?:$|[,;.!?(\\n])| et (?!l(?:es? |a |['’])))`, "gimu"), "Il faudrait $3 $1, $2"],
  // "La cour qui fait 180 m² est à paver"
  [new RegExp(`(?<=^|[.!?\\n] ?)${THING_SAID}(?:,? | \\()(${NEARLY}${AMOUNT})\\)?,? (?:est|sont|serait|seraient) (?:(?:aussi|également) )?à (${TASK}(?: et (?:à )?${TASK})?)(?=\\s*(?:$|[.,;!?\\n]))`, "gimu"), "Il faudrait $3 $1, $2"],
  // "La haie est en mauvais état (30 m), il faudrait la tailler"
  [new RegExp(`(?<=^|[.!?\\n,:-] ?|(?<!\\p{L})et )((?:(?:les?|la|nos|notre|m[ao]n|mes) |l['’])[^.,;:!?()\\n\\d]{3,40}?) (?:est|sont) ([^.,;:!?()\\n\\d]{3,40}) \\(([^()\\n]*)\\),? (?:et |donc )?il (?:faut|faudrait) (?:aussi |donc )?(?:les? |la |l['’])(${TASK})((?: et)? )?(?:(?:les? |la |l['’])(${TASK}))?( au? [^.,;!?\\n\\d]{3,20})?(?=\\s*(?:$|[.,;!?\\n]))`, "gimu"), "il faudrait $4$5$6 $1$7 ($3, $2)"],
];
