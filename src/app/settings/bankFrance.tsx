// What French law asks for on every quote and invoice.

import { t } from "../base/i18n.ts";
import { Area, Card, Inp, Toggle } from "../frame/settings/fields.tsx";
import { StandardRate, TaxModes } from "./taxes.tsx";

/**
 * Builds three settings cards for a French firm: its identifiers and tax mode, the décennale
 * insurance, and the texts on payment. Each field is tied to the record by the dotted path in s,
 * such as fr.siret or fr.decennale.zone; no value is read or written here, so the path is the
 * whole link and has to match the settings. The VAT id uses the path tax.vatId, outside the fr
 * group. TaxModes takes its wording from here as pairs of name and explanation, one for the
 * standard mode and one for the small one. The component holds no state and does not ask for the
 * country, so whoever places it decides when it applies.
 */
export function FrenchTaxCards() {
  return (
    <>
      <Card
        icon="euro"
        title={t("TVA & mentions légales")}
        text={t(
          "SIRET, Rechtsform, Kapital und RCS/RM stehen in der Fußzeile jeder Rechnung (Code de commerce). Fragen Sie im Zweifel Ihr Expert-comptable.",
        )}
      >
        <div class="grid">
          <Inp s="fr.siret" label={t("SIRET")} example="123 456 789 00012" cls="c6" />
          <Inp
            s="tax.vatId"
            label={t("N° TVA intracommunautaire")}
            hint={t("falls vorhanden")}
            example="FR12 345678901"
            cls="c6"
          />
          <Inp
            s="fr.legalForm"
            label={t("Rechtsform")}
            hint={t("z. B. SARL, SAS, EI")}
            example="SARL"
            cls="c6"
          />
          <Inp
            s="fr.capital"
            label={t("Stammkapital")}
            hint={t("nur Gesellschaften")}
            example="10 000 €"
            cls="c6"
          />
          <Inp
            s="fr.rcs"
            label={t("RCS / RM")}
            hint={t("Handels- oder Handwerksregister")}
            example="RCS Lyon 123 456 789"
            cls="c6"
          />
          <StandardRate />
          <TaxModes
            standard={[t("Assujetti à la TVA"), t("Rechnungen mit TVA (20 % / 10 % / 5,5 %)")]}
            small={[
              t("Franchise en base de TVA"),
              t("Keine TVA – „TVA non applicable, art. 293 B du CGI“ wird automatisch gedruckt"),
            ]}
          />
        </div>
      </Card>
      <Card
        icon="shield"
        title={t("Assurance décennale")}
        text={t(
          "Für Bau- und Ausbauarbeiten Pflicht auf jedem Devis und jeder Rechnung. Leer lassen, wenn Ihre Tätigkeit nicht darunter fällt.",
        )}
      >
        <div class="grid">
          <Inp s="fr.decennale.insurer" label={t("Versicherer")} cls="c6" />
          <Inp s="fr.decennale.policy" label={t("Vertragsnummer")} hint={t("optional")} cls="c6" />
          <Inp s="fr.decennale.address" label={t("Adresse des Versicherers")} cls="c6" />
          <Inp
            s="fr.decennale.zone"
            label={t("Räumlicher Geltungsbereich")}
            example="France métropolitaine"
            cls="c6"
          />
        </div>
      </Card>
      <Card icon="file" title={t("Pflichtangaben auf Rechnungen")}>
        <div class="grid">
          <Area s="fr.penalties" label={t("Verzugszinsen (pénalités de retard)")} rows={2} />
          <Area s="fr.discount" label={t("Skonto (escompte)")} rows={2} />
          <p class="c12 muted small">
            {t(
              "Bei Firmenkunden druckt Pelmor zusätzlich die Pauschale von 40 € für Beitreibungskosten (art. L441-10 Code de commerce).",
            )}
          </p>
        </div>
        <Toggle
          s="fr.reducedNote"
          label={t("Hinweis zum ermäßigten TVA-Satz")}
          hint={t(
            "Bei 10 % oder 5,5 % für Privatkunden: Der Kunde bestätigt auf dem Devis/der Rechnung, dass die Wohnung älter als zwei Jahre ist (art. 279-0 bis CGI).",
          )}
        />
      </Card>
    </>
  );
}
