// What the French tell beside their works, and wish nothing with.

import type { Rewording } from "../../words/reworded.ts";

// biome-ignore format: a line each
export const TALK: Rewording = [
  // "Le chauffe-eau ne marche plus non plus"
  [/(?<=(?<!\p{L})(?:plus|pas)) non plus(?!\p{L})/giu, ""],
  // "Ça fait huit mètres carrés voilà merci", as it is dictated
  [/(?<=\p{L}|[\d²³]),? voilà(?=\s*(?:[.!?\n]|$)|,? (?:merci|au revoir|c['’]est (?:tout|ça)|bonne journée)(?!\p{L}))/giu, ""],
  // "Mettre des plinthes partout. @+ Thomas"
  [/[.,!]? +(?:@ ?\+|a\+)(?=[ ,]*(?:\p{L}+[ .]*){0,2}$)/gimu, ".\nà plus"],
  // "Nettoyer les vitres. Plus les stores (5)"
  [/(?<=[.!?]\s+)Plus (?=(?:les? |la |l['’]|\d+ )[^.!?\n]*(?:[.!?\n]|$))/gu, "Et "],
  // "Il a 15 ans donc je voudrais le remplacer"
  [/(?<=\p{L}{3}),? (?:ils?|elles?) (?:(?:a|ont) (?:(?:déjà|environ|plus de|bien|au moins|presque) )*\d+ ans|dat(?:e|ent) de (?:19|20)\d\d)(?=\s*(?:[.,!?;\n]|$|(?:et|donc|alors) ))/giu, ""],
  // "La façade est fissurée. Il faudrait reboucher les fissures"
  ...["la |l['’]", "les ", "le "].map((article, at): [RegExp, string] => [new RegExp(`(?<=^|[.!?,\\n] ?)(${article})([^.,:;!?\\n\\d()]{3,40}?) (?:est|sont) (?:toute?s? )?fissurée?s?[.,;] ((?:[^.!?\\n]*? )?(?:rebouch|répar|trait|combl)\\p{L}+ les fissures)`, "gimu"), ["$3 de $1$2", "$3 des $2", "$3 du $2"][at] ?? ""]),
  // "Le chauffe-eau ne marche plus donc je voudrais le remplacer"
  [/(?<=(?:ne |n['’])\p{L}+ (?:plus|pas)(?: bien)?) (?:donc|alors|du coup) (?=(?:(?:je|on|nous|il) (?:voudr|aimer|souhait|fau)|j['’]aimer)\p{L}* (?:bien )?(?:les? |la |l['’]))/giu, ", "],
  // "Une cloison avec une porte, pour séparer le bureau"
  [/(?<=(?<!\p{L})(?:cloison|mur|muret|paroi|cl[ôo]ture|palissade|haie|claustra|brise-vue|portail|b[âa]che|panneau)[sx]?(?!\p{L})[^.;:!?\n]{0,60}),? (?:afin de |pour (?:mieux |bien )?)(?:séparer|délimiter|diviser|cacher|masquer|protéger|abriter|gagner|éviter|empêcher) (?:(?:les?|la|nos|notre|mon|ma|des?|du|une?) |l['’]|d['’])?(?:[^.,;:!?()\n\d ]+(?: (?:de|du|des|et|la|le|à|au|en) )?){1,4}(?=\s*(?:[.,;!?\n]|$))/giu, ""],
  // "C'est au troisième sans ascenseur.", "nous fournissons l'eau et l'électricité."
  [/(?<=^|[.!?\n] ?)(?:c['’]est|nous sommes|on est|j['’]habite|nous habitons) (?:au|à l['’]) ?[^.!?\n\d]*(?:[ée]tage|ascenseur)[^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  [/(?<=^|[.!?\n] ?)(?:(?:nous|on|je) (?:vous )?fourni\p{L}+ |(?:vous (?:aurez|avez|trouverez)|il y a) )(?:l['’]|le |la |du |de l['’])(?:eau|courant|[ée]lectricit[ée])(?: et (?:l['’]|le |la |du |de l['’])(?:eau|courant|[ée]lectricit[ée]))?(?: sur place| dehors)?(?:[.!]|$)/gimu, ""],
  // "Réponse souhaitée d'ici le 20 janvier"
  [/(?<=^|[.!?\n] ?)(?:r[ée]ponse|offre|devis) (?:souhait|attendu|demand)\p{L}+ (?!pour|de |d['’]un|concern)[^.!?\n]*(?:[.!]|$)/gimu, ""],
  // "Tondre la pelouse, vous faites ?"
  [/(?<! si),? (?:(?:est-ce que )?vous (?:(?:les? |la )?faites|faites (?:ça|cela|aussi))|c['’]est (?:possible|faisable))(?=\s*[?.])/giu, ""],
  // "… à vous confier", "ça irait chercher dans les combien ?"
  [/(?<=\p{L}{3}),? à vous confier(?!\p{L})/giu, ""],
  [/,? (?:(?:[çc]a|cela) (?:irait|va|peut aller) chercher dans les combien|c['’]est combien|(?:[çc]a|cela) (?:co[ûu]te|ferait|fait|co[ûu]terait) combien|combien (?:[çc]a|cela) (?:co[ûu]te|ferait|co[ûu]terait))(?=\s*(?:[?.!]|$))/gimu, ""],
  // "…, à voir sur place", "pour que ce soit prêt à Noël"
  [/,? à (?:voir|discuter|confirmer|v[ée]rifier|d[ée]finir) (?:sur place|ensemble|avec vous)(?!\p{L})/giu, ""],
  [/,? pour que (?:ce|tout|[çc]a) soit (?:pr[êe]t|fini|termin[ée]|fait)(?: (?:[àa]|pour|avant|d['’]ici|en) ?(?:la |le |l['’])?\p{L}+)?(?!\p{L})/giu, ""],
  // "Hello Pierre" isn't about a stone.
  [/(?<=^[ ]*(?:bonjour|bonsoir|salut|hello|coucou|bjr|slt)) (?:(?:m|mr|mme|monsieur|madame)\.? )?\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)?(?=\s*$)/gimu, ","],
  // "C'est accessible par l'arrière."
  [/(?<=^|[.,!?\n] ?)(?:(?:c['’]est|(?:le|la|l['’]) ?\p{L}+ est) (?:facilement |bien )?accessible|l['’]accès (?:est|se fait) )[^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  // "On n'est pas pressés."
  [/(?<=^|[.!?\n] ?)(?:on n['’]est|nous ne sommes|je ne suis|rien ne|[çc]a ne) (?:pas )?press\p{L}*(?:[.!]|$)/gimu, ""],
  // "Comme discuté au téléphone ce matin."
  [/(?<=^|[.!?\n] ?)comme (?:discut|conven|vu|dit|évoqu|abord|expliqu|promis)\p{L}*(?: [^.,:!?\n\d]*)?[.,] ?/gimu, ""],
  [/(?<=^|[.!?\n] ?)(?:on s['’]est|nous nous sommes) (?:crois|rencontr|vus?|parl|connus?)[^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  // "Tenez-moi au courant", "faites-nous signe"
  [/(?<=^|[.!?\n] ?)(?:merci de (?:me|nous) tenir au courant|(?:tenez|tiens|faites|fais|dites|dis)-(?:moi|nous) (?:au courant|signe|savoir|ce que vous en pensez))[^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  [/(?<=^|[.!?\n] ?)[^.!?\n\d]{3,40} (?:m['’]a|nous a) (?:dit|conseillé|recommandé|suggéré) de vous (?:écrire|contacter|appeler|demander)[^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  [/(?<=^|[.!?\n] ?)(?:le |les )?(?:prix|tarif|budget|coût)s? (?:doi(?:t|vent)|devrai(?:t|ent)) rester [^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  // "L'électricité a déjà été refaite l'an dernier.", "le chauffage est coupé en ce moment."
  [/(?<=^|[.!?\n] ?)(?:(?:la |les? |nos |notre )|l['’])[^.,:!?\n]{3,40} (?:a|ont) (?:d[ée]j[àa]|r[ée]cemment|tout juste) [ée]t[ée] [^.,:!?\n]*(?:[.!]|$)/gimu, ""],
  [/(?<=^|[.!?\n] ?)(?:(?:la |les? |nos |notre )|l['’])[^.,:!?\n\d]{3,30} (?:est|sont) (?:coup|ferm|arr[êe]t|[ée]tei?n|vid)\p{L}+ (?:en ce moment|actuellement|pour l['’]instant|pour le moment)(?:[.!]|$)/gimu, ""],
];
