// The dialog that makes a new customer or changes one.

import { useState } from "preact/hooks";
import type { CountryCode } from "../../../core/base/money.ts";
import * as region from "../../../core/base/region.ts";
import { zipLang } from "../../../core/base/region.ts";
import { newCustomer } from "../../../core/data/index.ts";
import type { DocLang } from "../../../core/data/settings.ts";
import { LANGS } from "../../../core/documents/doclang/index.ts";
import type { Customer } from "../../../core/sales/customer.ts";
import {
  addCustomer,
  changeCustomer,
  draftsOf,
  nameFields,
  problemOf,
  setType,
  tidy,
} from "../../../core/sales/customers.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { canView, readOnly } from "../../data/session.ts";
import { useTown } from "../../data/town.ts";
import { $, Check, Field, GrowArea, Icon, Seg, Select, TextInput } from "../../ui/index.tsx";
import * as native from "../native.ts";
import { addrFields, CountryInput, placeExample } from "./address.tsx";

/**
 * Viewing customers isn't enough, the session must also be writable. Buttons in the list and on
 * the page are hidden by this answer, and `edit` and `remove` ask it again when they are called.
 */
export function mayChange(): boolean {
  return canView("customers") && !readOnly();
}

/** Without a customer a new one is made; `prefill` is a name that was typed elsewhere. */
export function edit(
  customer?: Customer | null,
  onSaved?: (customer: Customer) => unknown,
  prefill = "",
): void {
  // The menu entry and the `neu` parameter call `edit` without asking first, so a reader's call
  // ends here without a message.
  if (!mayChange()) return;
  // An existing customer is handed over as the draft itself. For a new one the typed name is split
  // by `nameFields` and laid over the defaults; a prefill of blanks spreads nothing. With an
  // existing customer `prefill` has no effect.
  const draft = customer ?? { ...newCustomer(), ...(prefill.trim() && nameFields(prefill)) };
  recordDialog<Customer>({
    size: "lg",
    cls: "customer-dialog",
    icon: customer ? "edit" : "plus",
    title: (
      <span>
        {customer ? t("Kunde bearbeiten") : t("Neuer Kunde")}{" "}
        {draft.number && <span class="dim">{draft.number}</span>}
      </span>
    ),
    record: customer,
    draft,
    Form,
    tidy,
    // At most one problem is reported at a time, keyed by its field, and the form shows it through
    // `faults`. An empty object means that nothing is wrong.
    check(entered) {
      const problem = problemOf(entered);
      return problem ? { [problem.field]: t(problem.text) } : {};
    },
    // `opened` decides: with a record it is changed, without one the entry is added to the firm.
    store: (entered, opened) =>
      opened ? changeCustomer(firm(), opened, entered) : addCustomer(firm(), entered),
    saved: ({ number }) =>
      customer ? t("Kunde gespeichert.") : t("Kunde {n} angelegt.", { n: number }),
    after(stored) {
      // `draft` is a document here, not the customer being edited. These documents go through
      // `autoSave` only once the customer is stored, and `onSaved` comes last because it may leave
      // the screen, as `open` does.
      for (const draft of draftsOf(firm(), stored.id)) native.autoSave(draft);
      onSaved?.(stored);
    },
  });
}

type TextField = {
  /**
   * Keeps the names of the fields that hold text: `zip` stays, while `bill`, an object, turns into
   * `never` and drops out of the union. `-?` keeps the `undefined` of optional fields out of the
   * result.
   */
  [Name in keyof Customer]-?: Customer[Name] extends string | undefined ? Name : never;
}[keyof Customer];

/**
 * The fields write straight into `draft`. Preact doesn't notice such writes, so handlers that
 * change the shape of the form end in `update()`.
 */
function Form({ draft, bind, faults, update }: FormProps<Customer>) {
  // Tells why the language was proposed; it stands below the language field while a proposal
  // holds.
  const [hint, setHint] = useState("");
  /** A language that somebody chose follows no postcode. */
  const [isLangChosen, setLangChosen] = useState(draft.lang !== "");
  const proposeTown = useTown(draft);
  // This is the country of the region, not `draft.country`. The tax fields and the language
  // proposal keep to it even when the customer lives abroad.
  const country = region.code();
  const isSwiss = country === "CH";
  const isFirm = draft.type === "firma";

  // Runs when the type or the billing address is switched. A language that stands in the draft by
  // then counts as chosen, even if a postcode proposed it: after a proposed "fr" and a switch to
  // "firma", later postcodes leave "fr" alone.
  const restart = () => {
    setLangChosen(isLangChosen || draft.lang !== "");
    setHint("");
    update();
  };
  // Language and reason are set together, so that no hint outlives the proposal it explains.
  const setLang = (lang: DocLang | "", why: string) => {
    draft.lang = lang;
    setHint(why);
  };
  const followZip = (zip: string) => {
    proposeTown(zip);
    // Gives a language only in Switzerland, only while nobody has chosen one, and only if
    // `zipLang` knows the postcode. Otherwise the draft keeps the language it has.
    const lang = isSwiss && !isLangChosen && zipLang(zip);
    if (lang) {
      // A proposal equal to the firm's language is stored as "like the firm", so it follows the
      // firm's setting later. With a firm on "de", a postcode for "fr" sets "fr" and a hint; a
      // corrected one for "de" takes both back.
      const isUsual = lang === (firm().settings.docLang || "de");
      const name = LANGS.find(([code]) => code === lang)?.[1] ?? "";
      setLang(isUsual ? "" : lang, isUsual ? "" : t("Vorschlag nach PLZ: {l}", { l: name }));
    }
    // Needed without a proposal too, since the postcode itself has already been written into the
    // draft.
    update();
  };
  const setBill = (on: boolean) => {
    // `??=` keeps an address that is already there; a new one starts with the customer's country.
    // Switching off deletes the whole address, so switching on again starts afresh.
    if (on) draft.bill ??= { country: draft.country };
    else delete draft.bill;
    restart();
    // The company field exists only after the form has been drawn again, so the focus waits for
    // the next frame.
    if (on) requestAnimationFrame(() => $(".customer-dialog [data-b=company]")?.focus());
  };

  // `more` is spread before `value` and `onChange`, so a caller can add attributes but can't cut
  // the tie to the draft.
  const input = (name: TextField, more: { [name: string]: unknown } = {}) => (
    <TextInput
      name={name}
      {...more}
      value={draft[name]}
      onChange={(text) => {
        // The cast is needed because `name` may be any of the text fields: some hold only certain
        // strings, and TypeScript would ask for a value that suits them all at once.
        (draft as { [Name in TextField]?: string })[name] = text;
        if (name === "zip") followZip(text);
      }}
    />
  );

  return (
    <div class="grid">
      <div class="c12">
        <Seg<Customer["type"]>
          label={t("Art des Kunden")}
          cls="with-icons"
          value={draft.type}
          choices={[
            { value: "privat", label: <Labelled icon="user" text={t("Privatkunde")} /> },
            { value: "firma", label: <Labelled icon="building" text={t("Firma / Gewerbe")} /> },
          ]}
          onChange={(type) => {
            // `setType` works on the draft in place; `restart` then draws the form with or without
            // the firm's fields.
            setType(draft, type);
            restart();
          }}
        />
      </div>
      {isFirm && (
        <>
          <Field cls="c12" label={`${t("Firmenname")} *`} error={faults.company}>
            {input("company")}
          </Field>
          <h3 class="c12 group">
            {t("Ansprechpartner")} <span class="hint">{t("optional")}</span>
          </h3>
        </>
      )}
      <Field cls="c2" label={t("Anrede")}>
        <Select
          {...bind("salutation")}
          choices={[
            ["Herr", t("Herr")],
            ["Frau", t("Frau")],
            ["Familie", t("Familie")],
            ["Divers", t("Divers")],
            ["", "—"],
          ]}
        />
      </Field>
      <Field cls="c2" label={t("Titel")}>
        {input("title", { example: "Dr." })}
      </Field>
      <Field cls="c4" label={t("Vorname")}>
        {input("firstName")}
      </Field>
      <Field cls="c4" label={isFirm ? t("Nachname") : `${t("Nachname")} *`} error={faults.lastName}>
        {input("lastName")}
      </Field>
      {isFirm && <hr class="c12" />}
      <Field cls="c7" label={t("Straße und Hausnummer")}>
        {input("street")}
      </Field>
      <Field cls="c5" label={t("Adresszusatz")} hint={t("optional")}>
        {input("addressExtra", { placeholder: t("z. B. Hinterhaus") })}
      </Field>
      <Field cls="c2" label={t("PLZ")}>
        {input("zip", { inputMode: "numeric", example: placeExample().zip })}
      </Field>
      <Field cls="c4" label={t("Ort")}>
        {input("city", { example: placeExample().city })}
      </Field>
      <Field cls="c3" label={t("Land")}>
        <CountryInput {...bind("country")} />
      </Field>
      <Field cls="c3" label={t("Sprache der Dokumente")}>
        <Select
          value={draft.lang}
          choices={[["", t("wie die Firma")], ...LANGS]}
          onChange={(lang) => {
            // Picking "like the firm" is a choice as well. The draft can't tell it from no choice,
            // so this state remembers it while the dialog is open.
            setLangChosen(true);
            setLang(lang, "");
          }}
        />
        {hint && <span class="hint">{hint}</span>}
      </Field>
      <Field cls="c6" label={t("E-Mail")} error={faults.email}>
        {input("email", { type: "email" })}
      </Field>
      <Field cls="c3" label={t("Telefon")}>
        {input("phone", { type: "tel" })}
      </Field>
      <Field cls="c3" label={t("Mobil")}>
        {input("mobile", { type: "tel" })}
      </Field>
      {isFirm && <TaxFields country={country} input={input} />}
      <div class="c12">
        <Check checked={Boolean(draft.bill)} onChange={setBill}>
          {t("Rechnungen an eine andere Adresse")}{" "}
          <span class="hint">{t("z. B. Hauptsitz, Buchhaltung, Generalunternehmer")}</span>
        </Check>
      </div>
      {draft.bill && (
        <div class="c12 bill">
          {addrFields(draft.bill, "data-b", false, {
            mailError: faults.bill,
            onChange(name, text) {
              // The address may have been switched off since this handler was made, hence the
              // second look.
              if (draft.bill) draft.bill[name] = text;
              update();
            },
          })}
          <p class="hint">
            {t(
              "Neue Rechnungen gehen automatisch an diese Adresse, Angebote an die Kundenadresse. Im Dokument lässt sich das ändern.",
            )}
          </p>
        </div>
      )}
      <Field cls="c12" label={t("Notizen")} hint={t("intern")}>
        <GrowArea rows={2} {...bind("notes")} />
      </Field>
    </div>
  );
}

function Labelled({ icon, text }: { icon: "user" | "building"; text: string }) {
  return (
    <>
      <Icon name={icon} />
      {text}
    </>
  );
}

interface TaxProps {
  country: CountryCode;
  /**
   * The form's own `input`, handed down so that the tax fields write into the same draft.
   */
  input(name: TextField, more?: { [name: string]: unknown }): preact.VNode;
}

/** What the firm's country asks of its business customers. */
function TaxFields({ country, input }: TaxProps) {
  // All three cases use the same `vatId` under the name that the country gives it. A country
  // without a case gets no tax fields.
  switch (country) {
    case "FR":
      return (
        <>
          <Field
            cls="c6"
            label={t("SIREN / SIRET")}
            hint={t("Pflicht für Firmenkunden ab der E-Rechnung")}
          >
            {input("siren", { example: "123 456 789" })}
          </Field>
          <Field cls="c6" label={t("N° TVA intracommunautaire")} hint={t("für Autoliquidation")}>
            {input("vatId", { example: "FR12 345678901" })}
          </Field>
        </>
      );
    case "CH":
      return (
        <Field cls="c6" label={t("UID / MWST-Nr.")} hint={t("optional")}>
          {input("vatId", { example: "CHE-123.456.789 MWST" })}
        </Field>
      );
    case "DE":
      return (
        <>
          <Field cls="c6" label={t("USt-IdNr.")} hint={t("für § 13b / E-Rechnung")}>
            {input("vatId", { placeholder: "DE…" })}
          </Field>
          <Field cls="c6" label={t("Leitweg-ID / Käuferreferenz")} hint={t("nur Behörden")}>
            {input("leitwegId")}
          </Field>
        </>
      );
  }
}
