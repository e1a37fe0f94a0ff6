// Seller and buyer as the invoice data name them.

import type { Settings } from "../../data/settings.ts";
import type { Customer } from "../../sales/customer.ts";
import { countryCode, vatId } from "./codes.ts";
import { block, element, leaf } from "./xml.ts";

export function isFrench({ company }: Settings): boolean {
  return company.land === "FR";
}

/** A SIRET names the firm by its first nine digits, its SIREN, and then the branch. */
export function sirenOf(siret: string | undefined): string {
  return /^\d{9}/.exec(String(siret ?? "").replace(/\D/g, ""))?.[0] ?? "";
}

export function seller(settings: Settings): string {
  const { company, tax, fr } = settings;
  const siren = isFrench(settings) && sirenOf(fr.siret);
  // The standard wants a tax number of every seller. A small firm in France has none but its SIREN.
  const taxNo = tax.taxNo || (!tax.vatId && siren);
  return block(
    "ram:SellerTradeParty",
    // The standard wants the seller identified, if not by his VAT id.
    !tax.vatId && tax.taxNo && leaf("ram:ID", tax.taxNo),
    leaf("ram:Name", company.name),
    siren && legalOrganization(siren),
    element(
      "ram:DefinedTradeContact",
      leaf("ram:PersonName", company.owner || company.name),
      company.phone &&
        element("ram:TelephoneUniversalCommunication", leaf("ram:CompleteNumber", company.phone)),
      company.email &&
        element("ram:EmailURIUniversalCommunication", leaf("ram:URIID", company.email)),
    ),
    address({ ...company, country: company.land }, settings),
    mailbox(company.email, siren),
    taxNo && registration("FC", taxNo),
    tax.vatId && registration("VA", vatId(tax.vatId)),
  );
}

export function buyer(customer: Customer | null, settings: Settings): string {
  const { number, zip = "", street = "", city = "", country = "", email } = customer ?? {};
  const siren = isFrench(settings) && sirenOf(customer?.siren);
  return block(
    "ram:BuyerTradeParty",
    number && leaf("ram:ID", number),
    leaf("ram:Name", nameOf(customer)),
    siren && legalOrganization(siren),
    address({ zip, street, city, country }, settings),
    mailbox(email, siren),
    customer?.vatId && registration("VA", vatId(customer.vatId)),
  );
}

function nameOf(customer: Customer | null): string {
  if (!customer) return "";
  const { type, company, firstName, lastName } = customer;
  const person = [firstName, lastName].filter(Boolean).join(" ");
  return (type === "firma" && company) || person || company;
}

function address(
  { zip, street, city, country }: Pick<Customer, "zip" | "street" | "city" | "country">,
  { company }: Settings,
): string {
  return element(
    "ram:PostalTradeAddress",
    leaf("ram:PostcodeCode", zip),
    // Small places have no street names, and the standard allows no empty line.
    street && leaf("ram:LineOne", street),
    leaf("ram:CityName", city),
    leaf("ram:CountryID", countryCode(country, company.land)),
  );
}

function legalOrganization(siren: string): string {
  return element("ram:SpecifiedLegalOrganization", leaf('ram:ID schemeID="0002"', siren));
}

/** Where invoices are delivered to. French firms are found by their SIREN too. */
function mailbox(email: string | undefined, siren: string | false): string {
  const id = email
    ? leaf('ram:URIID schemeID="EM"', email)
    : siren && leaf('ram:URIID schemeID="0225"', siren);
  return id ? element("ram:URIUniversalCommunication", id) : "";
}

function registration(scheme: "FC" | "VA", id: string): string {
  return element("ram:SpecifiedTaxRegistration", leaf(`ram:ID schemeID="${scheme}"`, id));
}
