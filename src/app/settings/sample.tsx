// An invoice as customers will get it, with the firm's own services and texts. Nothing of it is stored.

import type { CountryCode } from "../../core/base/money.ts";
import * as region from "../../core/base/region.ts";
import { inLang, newCustomer, newDoc, newItem, peekNumber } from "../../core/data/index.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { pages, prepareLogo, SvgPage, svgPages } from "../sales/output/index.ts";
import { modal } from "../ui/index.tsx";

/**
 * Draws an invoice that exists only in memory and shows its pages in a dialog. sampleInvoice puts
 * it together from a new document, an invented customer and the first services of the firm's
 * catalog, at most this many. sample turns the result into SVG pages.
 */
const POSITIONS = 4;

export async function sample(): Promise<void> {
  // Awaited first because the drawing that follows is synchronous and cannot wait for the logo.
  await prepareLogo();
  const drawings = svgPages(pages(sampleInvoice()));
  modal({
    title: t("Musterrechnung"),
    size: "lg",
    cls: "sample-dialog",
    body: drawings.map((page, i) => <SvgPage key={i} svg={page} />),
  });
}

/**
 * The satisfies clause demands a place for each CountryCode, so the lookup by region cannot miss.
 */
const PLACES = {
  DE: { zip: "38440", city: "Wolfsburg", country: "Deutschland" },
  CH: { zip: "8000", city: "Zürich", country: "Schweiz" },
  FR: { zip: "69001", city: "Lyon", country: "Frankreich" },
} as const satisfies Record<CountryCode, object>;

function sampleInvoice(): Doc {
  const data = firm();
  const place = PLACES[region.code()];
  // Later spreads win: the place and the named fields replace the blanks of newCustomer().
  const customer = {
    ...newCustomer(),
    ...place,
    number: "K-1001",
    salutation: "Frau",
    firstName: "Erika",
    lastName: "Lindner",
    street: "Ahornweg 12",
  };
  const doc = newDoc(data, "rechnung", {});
  // Needs doc.lang, so the document is made before. A catalog with two services gives two items,
  // an empty one gives none.
  const services = data.catalog.slice(0, POSITIONS).map((service) => inLang(service, doc.lang));
  return {
    ...doc,
    cust: customer,
    number: peekNumber(data, "rechnung").num,
    subject: t("Musterrechnung"),
    items: services.map((service) => ({
      ...newItem(data, "item", service),
      qty: service.unit === "m²" ? 120 : 3,
    })),
  };
}
