// What letterhead, information block and footer say of the firm itself.

import type { Settings } from "../../data/settings.ts";
import { hasLegalForm } from "../../settings/legalForm.ts";
import { join, labelled, own, type Words } from "./words.ts";

/** A GmbH has managers and shareholders, but no owner to be named. */
export function ownerWords(settings: Settings): Words {
  return hasLegalForm(settings) ? "" : labelled("Inh. ", settings.company.owner);
}

/** The number that Swiss firms charge VAT under: "CHE-123.456.789 MWST". */
export function swissVatId({ tax }: Settings): Words {
  const id = tax.vatId.replace(/\s*(MWST|TVA|IVA)\s*$/i, "");
  return id && join(" ", own(id), "MWST");
}
