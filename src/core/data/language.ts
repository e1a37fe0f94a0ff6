// Services and positions in the two document languages.

import { byId } from "../base/records.ts";
import { codeOf } from "../base/region.ts";
import type { Doc, Item } from "../documents/doc.ts";
import type { CatalogItem } from "../sales/service.ts";
import type { FirmData } from "./firm.ts";
import type { DocLang } from "./settings.ts";

/** A service as documents of a language name it; what has no French text stays German. */
export function inLang<S extends Pick<CatalogItem, "name" | "desc" | "nameFr" | "descFr">>(
  service: S,
  lang: string,
): S {
  if (lang !== "fr") return service;
  return {
    ...service,
    name: service.nameFr || service.name,
    desc: service.descFr || service.desc || "",
  };
}

/**
 * Puts positions that came from the catalog into another language, in place. Wording of the firm's
 * own stays.
 */
export function itemsInLang<Row extends Pick<Item, "name" | "desc">>(
  data: Pick<FirmData, "catalog">,
  items: Row[],
  from: DocLang,
  to: DocLang,
): Row[] {
  if (from === to) return items;
  const byName = new Map<string, CatalogItem>();
  for (const service of data.catalog) {
    const { name } = inLang(service, from);
    if (!byName.has(name)) byName.set(name, service);
  }
  for (const item of items) {
    const service = item.name && byName.get(item.name);
    if (!service) continue;
    const target = inLang(service, to);
    if ((item.desc || "") === (inLang(service, from).desc || "")) item.desc = target.desc || "";
    item.name = target.name;
  }
  return items;
}

/** Whether the firm writes French documents, so that services show their French texts. */
export function usesFr(data: FirmData): boolean {
  const { settings, customers } = data;
  return (
    codeOf(settings) !== "DE" ||
    settings.docLang === "fr" ||
    customers.some(({ lang }) => lang === "fr")
  );
}

/** The language that a document is written in. Old ones don't tell it themselves. */
export function langOf(
  { settings, customers }: FirmData,
  doc: Partial<Pick<Doc, "lang" | "cust" | "customerId">>,
): DocLang {
  const customer = doc.cust ?? byId(customers, doc.customerId);
  return doc.lang || customer?.lang || settings.docLang || "de";
}
