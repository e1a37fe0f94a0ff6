// The trades of the firm, and the sample services that they bring.

import { addSamples, BRANCHES, branchOf } from "../../core/data/index.ts";
import type { Branch } from "../../core/data/settings.ts";
import { t, tn } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { needAdmin, save } from "../data/session.ts";
import { change } from "../frame/settings/change.ts";
import { Card, Sel } from "../frame/settings/fields.tsx";
import { Button, Check, toast } from "../ui/index.tsx";

/**
 * Lets the firm choose a main trade and further ones, and adds the sample services of those trades
 * on request. The main trade lies in company.branch and the further ones in company.branches;
 * others() takes the main one out of the second list, and both handlers write what it gives them.
 * The choices go through change(), while seed() has the samples put into the firm's record and
 * therefore saves by itself.
 */
const ALL = Object.keys(BRANCHES) as Branch[];

/** Without the main one, whatever an older record holds. */
function others(): Branch[] {
  // Reads the record at each call instead of a list captured while drawing, so a handler starts
  // from what is stored at the moment of the click.
  const { company } = firm().settings;
  return company.branches.filter((branch) => branch !== company.branch);
}

/**
 * The box of the main trade is ticked and disabled: it counts as chosen, but only the list above
 * can change it. Setting the main trade writes company.branches again through others(), so that
 * the same trade does not stand in both places.
 */
export function BranchesCard() {
  const main = branchOf(firm());
  const chosen = others();
  return (
    <Card
      icon="package"
      title={t("Branchen")}
      text={t(
        "Bestimmt die Beispiel-Leistungen. Firmen mit mehreren Gewerken wählen weitere Branchen dazu – Ihre eigenen Leistungen bleiben erhalten.",
      )}
    >
      <div class="grid">
        <Sel
          s="company.branch"
          label={t("Hauptbranche")}
          cls="c8"
          choices={ALL.map((branch) => [branch, t(BRANCHES[branch].label)])}
          onSet={() => change("company.branches", others())}
        />
        <fieldset class="field c12">
          <legend class="label">{t("Weitere Branchen")}</legend>
          <div class="checks">
            {ALL.map((branch) => (
              <Check
                key={branch}
                checked={branch === main || chosen.includes(branch)}
                disabled={branch === main}
                onChange={(on) => {
                  // Taking the trade out first serves both directions. With [a, b], switching b on
                  // gives [a, b] and not [a, b, b]; switching it off gives [a]. A trade that is
                  // switched on goes to the end.
                  const rest = others().filter((other) => other !== branch);
                  change("company.branches", on ? [...rest, branch] : rest);
                }}
              >
                {t(BRANCHES[branch].label)}
              </Check>
            ))}
          </div>
        </fieldset>
      </div>
      <div class="actions foot">
        <Button icon="plus" onClick={seed}>
          {t("Beispiel-Leistungen der gewählten Branchen hinzufügen")}
        </Button>
      </div>
    </Card>
  );
}

/**
 * The admin check stands before addSamples() so that a refusal that throws leaves the record
 * untouched. The main trade is handed over first, then the others, which no longer contain it, so
 * no trade is passed twice because of the main one.
 */
function seed(): void {
  needAdmin();
  const count = addSamples(firm(), [branchOf(firm()), ...others()]);
  // Nothing was added, so there is nothing to save, and the user gets a notice instead of a
  // message about 0 services.
  if (count === 0) {
    toast(t("Alle Beispiel-Leistungen sind schon vorhanden."), { kind: "info" });
    return;
  }
  save();
  toast(tn(count, "{n} Beispiel-Leistung hinzugefügt.", "{n} Beispiel-Leistungen hinzugefügt."));
}
