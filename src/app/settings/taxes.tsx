// The fields about taxes that all countries have.

import { fmtNum } from "../../core/base/money.ts";
import * as region from "../../core/base/region.ts";
import type { TaxMode } from "../../core/data/settings.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { change } from "../frame/settings/change.ts";
import { Sel } from "../frame/settings/fields.tsx";
import { Tiles, toast } from "../ui/index.tsx";

/**
 * Two form parts bound to the tax settings of the open firm. StandardRate offers the rates of the
 * current region under the path tax.defaultVat. TaxModes shows the two modes as tiles with wording
 * from its caller, and writes a choice to tax.mode through change().
 */
export function StandardRate() {
  return (
    <Sel
      s="tax.defaultVat"
      label={t("Standard-Steuersatz")}
      choices={region.get().vat.map((rate) => [rate, `${fmtNum(rate, 1)} %`])}
    />
  );
}

/**
 * The title becomes the tile's label, the text its further line.
 */
type Words = readonly [title: string, text: string];

/** Documents that are written already keep theirs. */
export function TaxModes({ standard, small }: { standard: Words; small: Words }) {
  // Pairs the stored value with the caller's words, so wording can differ while the values stay
  // the same.
  const choice = (value: TaxMode, [label, more]: Words) => ({ value, label, more });
  return (
    <Tiles<TaxMode>
      label={t("Besteuerung")}
      cls="c12"
      value={firm().settings.tax.mode}
      choices={[choice("standard", standard), choice("kleinunternehmer", small)]}
      onChange={(mode) => {
        change("tax.mode", mode);
        toast(t("Gilt für neue Dokumente."));
      }}
    />
  );
}
