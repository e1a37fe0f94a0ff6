// What people say as they speak, in the words that the tables have.

/** "Ähm, also welche …": they only begin to speak. */
const HESITATION =
  /^\W*(?:(?:ähm?|öhm?|hmm*|tja|also|naja|na ja|du,|euh|ben|eh[ëe]?|hëm)(?!\p{L})[\s,.…–-]*)+(?=\p{L})/iu;

/** "Mach mal die Rechnungen auf" opens them, "mach eine Rechnung auf" doesn't. */
const OPENS =
  /(?<!\p{L})mach(?:en sie|e|st du|t)?(?!\p{L})((?:\s(?!(?:eine?[nrs]?|neue?[nrs]?)(?!\p{L}))[^\s.?!]+)+?)\sauf(?=\W*$)/iu;

/** "Was hat die letzte Rechnung an Faller gekostet?" asks for no costs of a site. */
const PAPER = "\\p{L}*(?:rechnung|angebot|offerte|facture|devis|offre|fatur|ofert)";
const COSTS = [
  [
    new RegExp(
      `(?:was|wie ?viel) (?:hat|haben) (?=\\p{L}+ (?:\\p{L}+ )?${PAPER})(.*?)\\s?gekostet`,
      "iu",
    ),
    "wie hoch war $1",
  ],
  [
    new RegExp(`combien (?:a|ont) co[uû]tée?s? (?=\\p{L}+ (?:\\p{L}+ )?${PAPER})`, "iu"),
    "quel est le montant de ",
  ],
  [new RegExp(`sa (?:ka|kan[eë]) kushtu\\p{L}* (?=${PAPER})`, "iu"), "sa ishte "],
] as const;

export const plainly = (question: string): string =>
  COSTS.reduce<string>(
    (text, [said, meant]) => text.replace(said, meant),
    question.replace(HESITATION, "").replace(OPENS, "öffne$1"),
  );
