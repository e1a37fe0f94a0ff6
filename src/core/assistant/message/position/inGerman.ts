// Materials that customers call otherwise than the catalogs.

// biome-ignore format: a material is a line
const MATERIALS = [
  // "Calciumsulfatestrich", "chape au sulfate de calcium"
  [/ca(?:lc|lz)iumsulfat-?|(?:au |de )?sulfate de calcium|anhidrit\p{L}*/giu, "Anhydrit"],
  [/(?<!\p{L})(?:chape (?:liquide|fluide)|estri[hk]\p{L}* (?:i|t[ëe]) l[ëe]ngsh\p{L}*)/giu, "Fliessestrich"],
] as const;

export const inGerman = (text: string) =>
  MATERIALS.reduce((said, [other, name]) => said.replace(other, name), text);
