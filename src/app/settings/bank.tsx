// The firm's account and its taxes, as its country asks for them.

import { useState } from "preact/hooks";
import { fmtIban, ibanClean, ibanValid } from "../../core/base/iban.ts";
import type { CountryCode } from "../../core/base/money.ts";
import * as region from "../../core/base/region.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { change } from "../frame/settings/change.ts";
import { Card, Inp } from "../frame/settings/fields.tsx";
import { Field, Icon, TextInput } from "../ui/index.tsx";
import { FrenchTaxCards } from "./bankFrance.tsx";
import { StandardRate, TaxModes } from "./taxes.tsx";

/**
 * Lays out the settings for the firm's bank account and taxes, with the firm's country deciding on
 * texts and cards. The account card is shared and varies only its explanation and the example
 * number, while the tax part is a card of its own for each country. Plain fields are tied to a
 * setting by its path, such as "bank.bic". The IBAN has its own component, because it is checked
 * and regrouped as well as stored.
 */
export function BankTab() {
  return (
    <>
      <AccountCard />
      <TaxCards country={region.code()} />
    </>
  );
}

/**
 * A new country code needs a case here and an entry in IBAN_EXAMPLES, which is typed to hold one
 * for each code.
 */
function TaxCards({ country }: { country: CountryCode }) {
  switch (country) {
    case "DE":
      return <GermanTaxCard />;
    case "CH":
      return <SwissTaxCard />;
    case "FR":
      return <FrenchTaxCards />;
  }
}

// ---- Account ----

const IBAN_EXAMPLES: Readonly<Record<CountryCode, string>> = {
  DE: "DE00 0000 0000 0000 0000 00",
  CH: "CH00 0000 0000 0000 0000 0",
  FR: "FR76 0000 0000 0000 0000 0000 000",
};

function AccountCard() {
  // Switzerland is asked for first, since its text explains the QR bill. For the others the
  // region's "giro" feature decides whether the GiroCode is mentioned.
  const isSwiss = region.code() === "CH";
  return (
    <Card
      icon="bank"
      title={t("Bankverbindung")}
      text={
        isSwiss
          ? t(
              "Erscheint in der Fusszeile und im QR-Zahlteil der Rechnungen. Für die QR-Rechnung braucht es eine Schweizer IBAN (CH oder LI); mit einer QR-IBAN wird eine QR-Referenz erzeugt.",
            )
          : region.has("giro")
            ? t("Erscheint in der Fußzeile und im GiroCode (QR-Code zum Bezahlen) auf Rechnungen.")
            : t("Erscheint in der Fußzeile der Rechnungen.")
      }
    >
      <div class="grid">
        <Iban />
        <Inp s="bank.bic" label={t("BIC")} hint={t("optional")} cls="c4" />
        <Inp s="bank.name" label={t("Bank")} cls="c6" />
        <Inp s="bank.holder" label={t("Kontoinhaber")} cls="c6" />
      </div>
    </Card>
  );
}

/** What is typed is stored as it is; a correct number is put in order when the field is left. */
function Iban() {
  const { iban } = firm().settings.bank;
  // Regrouping a number during typing would shift characters under the cursor. A valid number is
  // therefore shown in groups only while nobody types in the field.
  const [isTyping, setTyping] = useState(false);
  const isValid = ibanValid(iban);
  const leave = () => {
    setTyping(false);
    // Writes only when the cleaned form differs, so leaving an untouched field causes no change.
    // An invalid number stays as it was typed and can be corrected.
    if (isValid && ibanClean(iban) !== iban) change("bank.iban", ibanClean(iban));
  };
  // A field that is blank or holds only spaces gets no verdict, so an IBAN not yet entered is not
  // called invalid. The verdict follows each keystroke, while the grouping waits until the field
  // is left.
  return (
    <Field label={t("IBAN")} hint={iban.trim() && <IbanState isValid={isValid} />} cls="c8">
      <TextInput
        data-s="bank.iban"
        spellcheck={false}
        placeholder={IBAN_EXAMPLES[region.code()]}
        value={isValid && !isTyping ? fmtIban(iban) : iban}
        onChange={(text) => {
          // Set with each change and cleared only on leaving. Without it the number would jump
          // into groups at the keystroke that makes it valid.
          setTyping(true);
          change("bank.iban", text);
        }}
        onBlur={leave}
      />
    </Field>
  );
}

/**
 * An output element is a live region, so screen readers can announce the verdict when it changes.
 * The icon and the words carry it as well as the colour.
 */
function IbanState({ isValid }: { isValid: boolean }) {
  return (
    <output class={isValid ? "state good" : "state bad"}>
      <Icon name={isValid ? "check" : "x"} />
      {isValid ? t("IBAN gültig") : t("IBAN ungültig")}
    </output>
  );
}

// ---- Taxes ----

function GermanTaxCard() {
  // StandardRate and TaxModes are shared with the Swiss card. Each country passes TaxModes two
  // pairs, a title with its explanation, for normal taxation and for the small business without
  // tax.
  return (
    <Card
      icon="euro"
      title={t("Steuer")}
      text={t(
        "Steuernummer oder USt-IdNr. ist Pflichtangabe auf jeder Rechnung (§ 14 UStG). Fragen Sie im Zweifel Ihren Steuerberater.",
      )}
    >
      <div class="grid">
        <Inp s="tax.taxNo" label={t("Steuernummer")} example="12/345/67890" cls="c6" />
        <Inp
          s="tax.vatId"
          label={t("USt-IdNr.")}
          hint={t("falls vorhanden")}
          example="DE123456789"
          cls="c6"
        />
        <Inp s="tax.office" label={t("Finanzamt")} hint={t("optional")} cls="c6" />
        <StandardRate />
        <TaxModes
          standard={[t("Regelbesteuerung"), t("Rechnungen mit Umsatzsteuer (19 % / 7 %)")]}
          small={[
            t("Kleinunternehmer (§ 19 UStG)"),
            t("Keine Umsatzsteuer, Hinweis wird automatisch gedruckt"),
          ]}
        />
      </div>
    </Card>
  );
}

/**
 * The Swiss number is kept under "tax.vatId", the same setting as the German USt-IdNr., so both
 * cards edit one value. The rates in the texts below are only words: changing them there changes
 * no calculation.
 */
function SwissTaxCard() {
  return (
    <Card
      icon="euro"
      title={t("MWST")}
      text={t(
        "Mit MWST-Pflicht gehört die MWST-Nummer (CHE-… MWST) auf jede Rechnung (Art. 26 MWSTG). Fragen Sie im Zweifel Ihren Treuhänder.",
      )}
    >
      <div class="grid">
        <Inp s="tax.vatId" label={t("UID / MWST-Nr.")} example="CHE-123.456.789" cls="c6" />
        <StandardRate />
        <TaxModes
          standard={[t("MWST-pflichtig"), t("Rechnungen mit MWST (8,1 % / 2,6 % / 3,8 %)")]}
          small={[
            t("Nicht MWST-pflichtig"),
            t("Umsatz unter CHF 100 000 im Jahr – Rechnungen ohne MWST"),
          ]}
        />
      </div>
    </Card>
  );
}
