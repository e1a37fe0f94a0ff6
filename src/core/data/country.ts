// What a change of the firm's country does to its settings and its catalog. Issued documents keep their country.

import { type CountryCode, isCountry } from "../base/money.ts";
import { clone } from "../base/records.ts";
import * as region from "../base/region.ts";
import type { Doc } from "../documents/doc.ts";
import { TEXTS_CH } from "../documents/doclang/index.ts";
import type { CatalogItem } from "../sales/service.ts";
import type { FirmData } from "./firm.ts";
import { type DocLang, type DocTexts, defaultSettings, type Settings } from "./settings.ts";

export function applyCountry(data: FirmData, land: string, docLang?: DocLang | ""): void {
  const country = region.R[isCountry(land) ? land : "DE"];
  const { code } = country;
  const { settings } = data;
  const { tax } = settings;
  const before = region.codeOf(settings);

  for (const doc of data.docs) if (keepsCountry(doc)) doc.land ??= before;
  writeFor(settings, code);
  tax.defaultVat = country.defVat;
  // Drafts will be issued here, and model offers become offers here.
  const drafts = data.docs.filter(({ land }) => !land);
  const positions = [...drafts, ...(data.offerCats ?? [])].flatMap(({ items }) => items);
  for (const taxed of [...data.catalog, ...positions]) taxed.vat = vatIn(code, taxed.vat);

  if (docLang) settings.docLang = docLang;
  else if (code === "FR") settings.docLang = "fr";
  else if (before === "FR") settings.docLang = "de";
  nameVehicles(settings);
  if (code === "CH" && tax.mode === "reverse") tax.mode = "standard";
  // French envelopes have their window at the right. A firm that writes letters already has chosen its own.
  if (data.docs.length === 0) settings.design.addrSide = code === "FR" ? "right" : "left";

  region.set(code);
}

/** The usual vehicles, which every firm may rename. */
const VEHICLES = [
  { de: "Transporter", fr: "Fourgon" },
  { de: "Pritschenwagen mit Anhänger", fr: "Camionnette à plateau avec remorque" },
  { de: "PKW", fr: "Voiture" },
] as const;

function nameVehicles({ costs, docLang }: Settings): void {
  for (const vehicle of costs.vehicles) {
    const usual = VEHICLES.find(({ de, fr }) => vehicle.name === de || vehicle.name === fr);
    if (usual) vehicle.name = usual[docLang];
  }
}

/** What was issued, and the invoices of its order. */
function keepsCountry({ status, sourceId }: Doc): boolean {
  return status !== "entwurf" || Boolean(sourceId);
}

/** What documents say by themselves in this country. */
function writeFor({ company, options, texts }: Settings, code: CountryCode): void {
  company.land = code;
  company.country = region.R[code].name;
  const isGerman = code === "DE";
  Object.assign(options, { show35a: isGerman, retentionNote: isGerman, giroCode: isGerman });
  swapSwissTexts(texts, code);
}

/**
 * Lays out, sums up or exports a document as it was issued, also after the firm has moved to another country. `write`
 * gets the firm's settings as they are there.
 */
export function asIssuedIn<Result>(
  { land }: Pick<Doc, "land">,
  settings: Settings,
  write: (settings: Settings) => Result,
): Result {
  if (!land || land === region.codeOf(settings)) return write(settings);
  const { company, options, texts } = settings;
  const there = { ...settings, ...clone({ company, options, texts }) };
  writeFor(there, land);
  return region.within(land, () => write(there));
}

const VAT_FROM: Readonly<Record<CountryCode, Readonly<Record<number, number>>>> = {
  CH: { 19: 8.1, 7: 2.6, 20: 8.1, 10: 8.1, 5.5: 2.6 },
  FR: { 19: 20, 7: 10, 8.1: 20, 2.6: 5.5, 3.8: 10 },
  DE: { 8.1: 19, 2.6: 7, 3.8: 7, 20: 19, 10: 7, 5.5: 7 },
};

/** The rate of another country as this one charges it; a rate that neither knows stays. */
export function vatIn(country: CountryCode, rate: CatalogItem["vat"]): number {
  return VAT_FROM[country][rate] ?? rate;
}

/** Texts that the firm never changed follow the country. */
function swapSwissTexts(texts: DocTexts, country: CountryCode): void {
  const german = defaultSettings().texts;
  for (const key of Object.keys(TEXTS_CH) as (keyof typeof TEXTS_CH)[]) {
    const [from, to] =
      country === "CH" ? [german[key], TEXTS_CH[key]] : [TEXTS_CH[key], german[key]];
    if (texts[key] === from) texts[key] = to;
  }
}
