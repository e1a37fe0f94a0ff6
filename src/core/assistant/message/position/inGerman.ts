// Works that people call otherwise than the catalogs: Albanians tell many with a common verb and a thing.

import type { CatalogIndex } from "./catalog.ts";

// biome-ignore format: a work is a line
const WORKS = (
  [
    ["pastr", "(?:ol?lu|ullu)[kq]\\p{L}*", "Dachrinnenreinigung", "Dachrinne reinigen"],
    ["pastr|hjek|hek|heq|larg", "bor(?:a|[ëe]n?|[ëe]s)", "Schneeräumung Gehweg", "Schneeräumung"],
    ["pastr|la[jr]", "fasad\\p{L}* (?:(?:e|s[ëe]|prej) )?xham\\p{L}*", "Glasfassade reinigen"],
    ["pastr|la[jr]|hjek|hek|heq|larg", "grafit\\p{L}*", "Graffitientfernung"],
    ["hjek|hek|heq|larg", "tapison\\p{L}*", "Bodenbelag entfernen"],
    ["fshi", "oborr\\p{L}*", "Außenanlagen kehren", "Hof kehren"],
    ["dezinfekt", "(?:ambient\\p{L}*)?", "Desinfektionsreinigung"],
    ["beton(?:u|o|im)", "pllak\\p{L}*(?: (?:(?:e|s[ëe]|prej) )?beton\\p{L}*)?", "Bodenplatte betonieren"],
    ["krasit", "pem\\p{L}* frut\\p{L}*", "Obstbaumschnitt"],
    ["krasit|prer|pre", "tr[ëe]ndafil\\p{L}*", "Rosenschnitt"],
    ["pleh[ëe]r", "bar\\p{L}{0,3}", "Rasen düngen"],
    ["pastr|la[jr]", "(?:kub[ëe]z|behaton)\\p{L}*", "Pflasterreinigung (Hochdruck)", "Hochdruckreinigung"],
    ["mont|vendos|nd[ëe]?rr", "(?:der|port)\\p{L}* (?:(?:e|s[ëe]) )?oborr\\p{L}*", "Gartentor montieren"],
  ] as const
).map(([verb, thing, ...names]) => ({
  verb: new RegExp(`(?<!\\p{L})(?:${verb})\\p{L}*(?: [ei](?!\\p{L}))?`, "iu"),
  thing: new RegExp(`(?<!\\p{L})${thing}(?!\\p{L})`, "iu"),
  names,
}));

// biome-ignore format: a material is a line
const MATERIALS = [
  // "Calciumsulfatestrich", "chape au sulfate de calcium"
  [/ca(?:lc|lz)iumsulfat-?|(?:au |de )?sulfate de calcium|anhidrit\p{L}*/giu, "Anhydrit"],
  [/(?<!\p{L})(?:chape (?:liquide|fluide)|estri[hk]\p{L}* (?:i|t[ëe]) l[ëe]ngsh\p{L}*)/giu, "Fliessestrich"],
] as const;

/** The name that stands in the firm's catalog goes before the others. */
export function inGerman(told: string, { named }: CatalogIndex): string {
  const text = MATERIALS.reduce((said, [other, name]) => said.replace(other, name), told);
  for (const { verb, thing, names } of WORKS) {
    const rest = text.replace(verb, "");
    if (rest === text || !thing.test(rest)) continue;
    const name = names.find((name) => named(name).length > 0) ?? names.at(-1);
    return `${name} ${rest.replace(thing, "")}`.replace(/\s+/g, " ").trim();
  }
  return text;
}
