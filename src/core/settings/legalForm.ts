// Whether the firm is a person of its own: then it holds its account itself, and nobody is its "Inhaber".

import type { Settings } from "../data/settings.ts";

/** Long forms are found however they are written; "AG" and "SA" are words in small letters. */
const FORMS = [
  /\b(?:g?gmbh|mbh|kgaa|gbr|ohg|s[aà] ?rl|eurl|sasu|scop|selarl|sagl|shpk|genossenschaft)\b/i,
  /\b(?:aktien|kommandit|kollektiv)gesellschaft\b|\bmit beschränkter haftung\b/i,
  /\b(?:AG|KG|UG|SE|eG|KlG|KmG|PartG|SA|SAS|SNC|SCI|SCS)\b/,
];

type Firm = Pick<Settings, "company" | "fr" | "bank">;

export function hasLegalForm({ company, fr }: Pick<Firm, "company" | "fr">): boolean {
  const names = [company.name, fr?.legalForm ?? ""];
  return names.map(undotted).some((name) => FORMS.some((form) => form.test(name)));
}

/** "S.A." and "S.à r.l." as most firms write them. */
function undotted(name: string): string {
  return name.replace(/(?<!\p{L})(\p{L}|sh)\./giu, "$1");
}

/** The name that the bank knows. Older firms stored their owner's, whatever their form. */
export function accountHolder({ company, fr, bank }: Firm): string {
  if (!hasLegalForm({ company, fr })) return bank.holder || company.owner || company.name;
  return bank.holder && bank.holder !== company.owner ? bank.holder : company.name;
}
