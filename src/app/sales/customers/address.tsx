// The fields of an address that documents may go to, for the customer and for a single document.

import type { VNode } from "preact";
import * as region from "../../../core/base/region.ts";
import type { Address } from "../../../core/sales/address.ts";
import { germanWord, t, tWord, tWordOf } from "../../base/i18n.ts";
import { Field, TextInput } from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { useTexts } from "../../ui/texts.ts";

const COUNTRIES = [
  "Deutschland",
  "Österreich",
  "Schweiz",
  "Niederlande",
  "Polen",
  "Frankreich",
] as const;
const SWISS_COUNTRIES = [
  "Schweiz",
  "Liechtenstein",
  "Deutschland",
  "Frankreich",
  "Italien",
  "Österreich",
] as const;
/**
 * Eight countries, as four of the six in each list are the same. Translation works on this union
 * and not on the proposals: a Swiss firm is not offered "Polen", yet a stored "Polen" is still
 * recognised.
 */
const USUAL = [...new Set([...COUNTRIES, ...SWISS_COUNTRIES])];

interface CountryProps {
  value: string | undefined;
  onChange(country: string): void;
  disabled?: boolean;
}

/** The usual countries are stored in German and read in the user's language. */
export function CountryInput({ value = "", onChange, ...more }: CountryProps) {
  // The stored German word is turned into the user's for display, and the typed one back into
  // German before it reaches the caller.
  const country = useTexts<"country">(
    () => tWordOf(USUAL, value),
    (_, text) => onChange(germanWord(USUAL, text)),
  );
  // Only the proposals depend on the firm's region. The rest of the properties, among them the
  // attribute from addrFields, are passed on to the input.
  const proposed = region.code() === "CH" ? SWISS_COUNTRIES : COUNTRIES;
  return <SuggestInput {...more} {...country("country")} words={proposed.map(tWord)} />;
}

/**
 * A postcode and town that fit together for the region, as an example in the form and never as a
 * value.
 */
export function placeExample() {
  return {
    DE: { zip: "38440", city: "Wolfsburg" },
    CH: { zip: "8000", city: "Zürich" },
    FR: { zip: "69001", city: "Lyon" },
  }[region.code()];
}

interface More {
  /** Every key press in one of the fields. */
  onChange?(name: keyof Address, text: string): void;
  /**
   * Shown at the e-mail field alone; the other fields report no error.
   */
  mailError?: string | undefined;
}

/** Each input carries the attribute with the name of its part of the address. */
export function addrFields(
  address: Partial<Address>,
  attribute: "data-a" | "data-b",
  disabled = false,
  { onChange, mailError }: More = {},
): VNode {
  // Builds what all inputs have in common. With "data-a" and "zip" the input gets data-a="zip", so
  // two addresses on one page can be told apart by the attribute and their parts by its value. The
  // name must be a key of Address, because it also picks the value.
  const field = (name: keyof Address) => ({
    [attribute]: name,
    value: address[name],
    disabled,
    // Passes the field's name along, so one handler serves the whole form. Without a handler the
    // text goes nowhere from here, and the address itself is never written to.
    onChange: (text: string) => onChange?.(name, text),
  });
  return (
    <div class="grid">
      <Field cls="c6" label={t("Firma / Name")}>
        <TextInput {...field("company")} />
      </Field>
      <Field cls="c6" label={t("z. Hd.")} hint={t("Person oder Abteilung, optional")}>
        <TextInput {...field("attn")} placeholder={t("z. B. Buchhaltung")} />
      </Field>
      <Field cls="c7" label={t("Straße und Hausnummer")}>
        <TextInput {...field("street")} />
      </Field>
      <Field cls="c5" label={t("Adresszusatz")} hint={t("optional")}>
        <TextInput {...field("addressExtra")} placeholder={t("z. B. Postfach 123")} />
      </Field>
      <Field cls="c2" label={t("PLZ")}>
        <TextInput {...field("zip")} inputMode="numeric" example={placeExample().zip} />
      </Field>
      <Field cls="c4" label={t("Ort")}>
        <TextInput {...field("city")} />
      </Field>
      <Field cls="c6" label={t("Land")}>
        <CountryInput {...field("country")} />
      </Field>
      <Field cls="c7" label={t("E-Mail für Rechnungen")} hint={t("optional")} error={mailError}>
        <TextInput {...field("email")} type="email" />
      </Field>
    </div>
  );
}
