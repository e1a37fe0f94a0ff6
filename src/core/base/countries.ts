// Countries by the names that people write into an address.

const NAMES: Readonly<Record<string, readonly string[]>> = {
  DE: ["deutschland", "germany", "allemagne"],
  AT: ["österreich", "oesterreich", "austria", "autriche"],
  CH: ["schweiz", "suisse", "svizzera", "switzerland"],
  LI: ["liechtenstein"],
  FR: ["frankreich", "france"],
  IT: ["italien", "italie", "italy"],
  NL: ["niederlande", "pays-bas"],
  PL: ["polen", "pologne"],
  BE: ["belgien", "belgique"],
  LU: ["luxemburg", "luxembourg"],
  DK: ["dänemark", "danemark"],
  CZ: ["tschechien", "tchéquie"],
  XK: ["kosovo"],
  AL: ["albanien", "albanie"],
};

const codes = new Map(
  Object.entries(NAMES).flatMap(([code, names]) => names.map((name) => [name, code] as const)),
);

/** The code after ISO 3166, of a name or of the code itself. */
export function isoCountry(country: unknown): string | undefined {
  const name = String(country ?? "")
    .trim()
    .toLowerCase();
  return /^[a-z]{2}$/.test(name) ? name.toUpperCase() : codes.get(name);
}
