// What the head of the printed document says, and what the firm notes about it for itself.

import { useMemo, useRef } from "preact/hooks";
import { fmtDate, type ISODate } from "../../../core/base/dates.ts";
import type { CountryCode } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import type { TaxMode } from "../../../core/data/settings.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { LANGS } from "../../../core/documents/doclang/index.ts";
import {
  endsEarly,
  PAY_DAYS,
  setDate,
  setDueDate,
  setPayDays,
  setServiceMode,
} from "../../../core/documents/editing/dates.ts";
import { switchLang } from "../../../core/documents/editing/wording.ts";
import { BKP_LENGTH, bkpNumbers } from "../../../core/sales/catalog.ts";
import type { Site } from "../../../core/sites/site.ts";
import { T, type TextKey, t, tColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { $, DateInput, Field, Icon, LateSelect, Seg, Select, TextInput } from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { CategoryField } from "./categories.tsx";
import { type Fact, Facts, Fold } from "./fold.tsx";
import { joins } from "./joins.ts";
import { edit, lang, numberOf, redraw, set, work } from "./work.ts";

/**
 * The folded line and its plain text come from the same facts. The link to the offer appears only
 * on an invoice that has a source, and works without the source's number.
 */
export function DetailsLine() {
  const { doc } = work();
  const facts = factsOf(doc);
  return (
    <Fold
      title="Dokumentdaten"
      text={facts.map(({ text }) => text).join(" · ")}
      says={<Facts of={facts} />}
    >
      {doc.type === "rechnung" && doc.sourceId && (
        <p class="hint source">
          <a class="link" href={`#/dokument/${doc.sourceId}`}>
            {t("aus Angebot {n}", { n: doc.sourceNumber ?? "" })}
          </a>
        </p>
      )}
      <Details />
    </Fold>
  );
}

/** The days, the site, and whatever differs from what the firm usually writes. */
function factsOf(doc: Doc): Fact[] {
  // The document's date is the one fact that is there in any case. The others are added in a fixed
  // order, which is also the order on the screen.
  const { settings, sites } = firm();
  const { docLang, design, tax } = settings;
  const facts: Fact[] = [{ text: fmtDate(doc.date), field: "#doc-date" }];
  // Takes false, undefined and an empty text and skips them, so the calls below can put their
  // condition in front with &&. The field is a selector for the control that the fact belongs to.
  const add = (field: string, text: string | false | undefined) => {
    if (text) facts.push({ text, field });
  };
  if (doc.type === "angebot") {
    add("#doc-valid", doc.validUntil && t("gültig bis {d}", { d: fmtDate(doc.validUntil) }));
  } else if (!doc.isStorno) {
    // A cancellation names neither a due date nor a service date in the folded line, although its
    // form does have the fields for the service.
    add("#doc-due", doc.dueDate && t("fällig am {d}", { d: fmtDate(doc.dueDate) }));
    const service = serviceText(doc);
    add("#doc-from", service && t("Leistung {d}", { d: service }));
  }
  const site = byId(sites, doc.siteId);
  add("#doc-site", site && (site.number || site.name));
  // Looked up among the modes of the current region. A mode that the region does not list, such as
  // reverse in CH, finds nothing and adds no fact.
  const mode = TAX_MODES[region.code()].find(([mode]) => mode === doc.taxMode);
  // Compared with the firm's own mode, or with standard if it has set none, so the usual case adds
  // nothing.
  add("#doc-tax", doc.taxMode !== (tax.mode || "standard") && mode && t(mode[1]));
  const language = LANGS.find(([code]) => code === lang());
  // The second part of the entry is the name of the language. It appears only if the document's
  // language differs from the firm's, which is de unless set.
  add("#doc-lang", lang() !== (docLang || "de") && language?.[1]);
  add("#doc-reference", doc.reference && `${tColon("Ihr Zeichen")} ${doc.reference}`);
  const side = doc.addrSide === "right" ? t("Rechts") : t("Links");
  // A side that was never chosen is no deviation, and a firm without a setting counts as left. The
  // selector below goes to a button because the id sits on the box around the switch.
  const isOther = doc.addrSide && doc.addrSide !== (design.addrSide || "left");
  add("#doc-side button", isOther && `${tColon("Kundenadresse")} ${side}`);
  return facts;
}

function serviceText({ serviceMode, serviceDate, serviceFrom, serviceTo }: Doc): string {
  // Any mode but period, a missing one included, means a single date.
  if (serviceMode !== "period") return fmtDate(serviceDate);
  // A period with only one end filled in is written as that one date, without a dash.
  if (!serviceFrom || !serviceTo) return fmtDate(serviceFrom || serviceTo);
  // The first four characters of the stored dates are the years. From 2026-03-01 to 2026-03-05
  // they agree, so the start loses its year: with dates written as 01.03.2026 the result is 01.03.
  // – 05.03.2026. From December to January both dates stay whole.
  const isOneYear = serviceFrom.slice(0, 4) === serviceTo.slice(0, 4);
  const from = fmtDate(serviceFrom);
  return `${isOneYear ? from.slice(0, 6) : from} – ${fmtDate(serviceTo)}`;
}

function Details() {
  const { doc } = work();
  // The number the document would get, marked as provisional. It is only a placeholder, and the
  // title falls back on it, until doc.number is filled.
  const next = `${numberOf(doc)} (${t("vorläufig")})`;
  // Both hooks are called here, above the choice between offer and invoice, so their memory lasts
  // as long as Details is on the page.
  const shown = { doc, hasBkp: useOnce(usesBkp(doc)), hasLanguage: useOnce(usesLanguage()) };
  return (
    <div class="grid" id="doc-details">
      <Field cls="c3" label={<T k="Nummer" />}>
        <TextInput
          cls="fit"
          disabled
          value={doc.number}
          placeholder={next}
          title={doc.number || next}
          onChange={() => undefined}
        />
      </Field>
      {doc.type === "angebot" ? <OfferFields {...shown} /> : <InvoiceFields {...shown} />}
    </div>
  );
}

/** A field that was needed once stays: whoever empties it, or chooses wrongly, is not done with it yet. */
function useOnce(isNeeded: boolean): boolean {
  // A ref is enough: it is only set from the value passed in during the same drawing, so no
  // further drawing is needed. Once true it stays true until the component is removed.
  const wasNeeded = useRef(false);
  wasNeeded.current ||= isNeeded;
  return wasNeeded.current;
}

interface FieldsProps {
  doc: Doc;
  hasBkp: boolean;
  hasLanguage: boolean;
}

/**
 * The classes carry widths that add up to twelve, counting the number field in front: 3 + 3 + 3 +
 * 3, then 4 + 4 + 4 with the language or 8 + 4 without it, then 6 + 6. Whoever adds a field has to
 * share them out again. Choosing the last day of validity also sets isValidSet, which changeDate
 * respects.
 */
function OfferFields({ doc, hasBkp, hasLanguage }: FieldsProps) {
  return (
    <>
      <Day cls="c3" id="doc-date" label="Angebotsdatum" value={doc.date} onChange={changeDate} />
      <Day
        cls="c3"
        id="doc-valid"
        label="Gültig bis"
        value={doc.validUntil}
        onChange={(validUntil) =>
          set({ ...work(), isValidSet: true, doc: { ...work().doc, validUntil } })
        }
      />
      <Reference doc={doc} cls="c3" />
      <Tax doc={doc} cls={hasLanguage ? "c4" : "c8"} />
      <Side doc={doc} cls="c4" />
      {hasLanguage && <Language cls="c4" />}
      <SiteField doc={doc} cls="c6" />
      <CategoryField doc={doc} cls="c6" />
      {hasBkp && <Bkp doc={doc} cls="c12" />}
    </>
  );
}

/**
 * The widths add up to twelve here too: four fields of 3, then 7 + 5 for service and taxation.
 * After that, 3 + 4 is filled up by the language or, without it, by the site, both 5. With the
 * language, the site shares the next row with the BKP number as 5 + 7, or takes all 12 alone. A
 * cancellation has only its date in place of the three payment fields.
 */
function InvoiceFields({ doc, hasBkp, hasLanguage }: FieldsProps) {
  return (
    <>
      {doc.isStorno ? (
        <Day cls="c3" id="doc-date" label="Datum" value={doc.date} onChange={changeDate} />
      ) : (
        <>
          <Day
            cls="c3"
            id="doc-date"
            label="Rechnungsdatum"
            value={doc.date}
            onChange={changeDate}
          />
          <PaymentTerm doc={doc} />
          <Day
            cls="c3"
            id="doc-due"
            label="Fällig am"
            value={doc.dueDate}
            onChange={(due) => edit((doc) => setDueDate(doc, due))}
          />
        </>
      )}
      <Service doc={doc} />
      <Tax doc={doc} cls="c5" />
      <Reference doc={doc} cls="c3" />
      <Side doc={doc} cls="c4" />
      {hasLanguage && <Language cls="c5" />}
      <SiteField doc={doc} cls={hasLanguage && !hasBkp ? "c12" : "c5"} />
      {hasBkp && <Bkp doc={doc} cls={hasLanguage ? "c7" : "c12"} />}
    </>
  );
}

interface FieldProps {
  doc: Doc;
  cls: string;
}

// ---- Dates ----

interface DayProps {
  /**
   * Limited to the labels in use, so each is a key that T accepts and a misspelt one fails the
   * type check.
   */
  label: "Angebotsdatum" | "Gültig bis" | "Datum" | "Rechnungsdatum" | "Fällig am";
  value: ISODate | undefined;
  onChange(day: ISODate): void;
  cls: string;
  id?: string;
}

/**
 * What is left after label, cls and id, the value and its handler, goes to the input unchanged.
 */
function Day({ label, cls, id, ...field }: DayProps) {
  return (
    <Field cls={cls} label={<T k={label} />}>
      <DateInput {...field} id={id} />
    </Field>
  );
}

function changeDate(date: ISODate): void {
  // A document cannot be without its date. An emptied field changes nothing, and drawing again
  // puts the former date back into it.
  if (!date) {
    redraw();
    return;
  }
  // A setting that is empty, zero or not a number gives 30 days; a setting of "14" gives 14.
  const validDays = Number(firm().settings.defaults.validDays) || 30;
  // Once the last day of validity was chosen by hand, setDate is given null instead of a number of
  // days.
  edit((doc) => setDate(doc, date, work().isValidSet ? null : validDays));
}

/**
 * Stands for a term that is not in the list. It is negative, so it cannot be mistaken for a number
 * of days.
 */
const OWN_TERM = -1;

/**
 * The type ties the texts to PAY_DAYS: a term added there without a text here, or the other way
 * round, fails the type check.
 */
const TERMS = {
  0: "sofort",
  7: "7 Tage",
  10: "10 Tage",
  14: "14 Tage",
  30: "30 Tage",
} as const satisfies Record<(typeof PAY_DAYS)[number], TextKey>;

function PaymentTerm({ doc }: { doc: Doc }) {
  // A term of 21 days is not in the list and shows as the entry for choosing a date. The ?? below
  // matters, since 0 is a known term and || would turn it into that entry.
  const known = PAY_DAYS.find((days) => days === doc.payDays);
  return (
    <Field cls="c3" label={<T k="Zahlungsziel" />}>
      <LateSelect<number>
        value={known ?? OWN_TERM}
        choices={[
          ...PAY_DAYS.map((days) => [days, t(TERMS[days])] as const),
          [OWN_TERM, t("Datum wählen")],
        ]}
        onChange={(days) => {
          // A listed term goes through setPayDays. The other entry stores nothing and only leads
          // to the field for the due date, where the day is then chosen.
          if (days !== OWN_TERM) edit((doc) => setPayDays(doc, days));
          else {
            // Nothing changed, and the choice shows that again.
            redraw();
            $("#doc-due")?.focus();
          }
        }}
      />
    </Field>
  );
}

function Service({ doc }: { doc: Doc }) {
  // A document without a mode is shown as one with a single date. Each mode has its own fields in
  // the document: serviceDate for one, serviceFrom and serviceTo for the other.
  const { serviceMode = "date" } = doc;
  // This only marks the field and shows the message; the dates stay as they were entered.
  const isWrong = endsEarly(doc);
  return (
    // biome-ignore lint/a11y/useSemanticElements: one label for a switch and its dates
    <div
      class={`field c7 ${isWrong ? "is-error" : ""}`}
      role="group"
      aria-label={t("Leistungsdatum")}
    >
      <span class="label">
        <span>
          <T k="Leistungsdatum" />
        </span>
      </span>
      <div class="service">
        <Seg<"date" | "period">
          cls="sm"
          label={t("Leistungsdatum")}
          value={serviceMode}
          choices={[
            { value: "date", label: t("Datum") },
            { value: "period", label: t("Zeitraum") },
          ]}
          onChange={(mode) => edit((doc) => setServiceMode(doc, mode))}
        />
        {serviceMode === "date" ? (
          <DateInput
            aria-label={t("Leistungsdatum")}
            id="doc-from"
            value={doc.serviceDate}
            onChange={(serviceDate) => edit({ serviceDate })}
          />
        ) : (
          <div class="period">
            <DateInput
              aria-label={t("von")}
              id="doc-from"
              value={doc.serviceFrom}
              onChange={(serviceFrom) => edit({ serviceFrom })}
            />
            <span class="dim">–</span>
            <DateInput
              aria-label={t("bis")}
              id="doc-to"
              value={doc.serviceTo}
              onChange={(serviceTo) => edit({ serviceTo })}
            />
          </div>
        )}
      </div>
      {isWrong && (
        <span class="error" role="alert">
          <Icon name="alert" />
          {t("Der Leistungszeitraum endet vor seinem Beginn.")}
        </span>
      )}
    </div>
  );
}

// ---- Texts and choices ----

function Reference({ doc, cls }: FieldProps) {
  return (
    <Field cls={cls} label={<T k="Ihr Zeichen" />} hint={t("optional")}>
      <TextInput
        id="doc-reference"
        value={doc.reference}
        onChange={(reference) => edit({ reference })}
      />
    </Field>
  );
}

/**
 * In CH the field is there from the start, elsewhere only if the document or one of its items has
 * a number.
 */
function usesBkp({ bkp, items }: Doc): boolean {
  return region.code() === "CH" || Boolean(bkp) || items.some((item) => item.bkp);
}

/** The number in the architect's cost plan. */
function Bkp({ doc, cls }: FieldProps) {
  // The list is gathered once per document, not with each key typed into the field.
  const numbers = useMemo(() => bkpNumbers(firm()), [doc.id]);
  // The box is ticked while bkpOff is not set; unticking stores true, ticking removes the field
  // instead of storing false. The number itself stays when the box is unticked. It is cut to
  // BKP_LENGTH when stored, so the limit does not rest on the input alone.
  return (
    <div class={`field ${cls}`}>
      <label
        class="check tight"
        title={t(
          "Ohne Haken erscheint keine BKP-Nr. auf dem Dokument, auch nicht bei den Positionen.",
        )}
      >
        <input
          type="checkbox"
          checked={!doc.bkpOff}
          onChange={({ currentTarget }) =>
            edit({ bkpOff: currentTarget.checked ? undefined : true })
          }
        />
        <span class="label">{t("BKP-Nr.")}</span>
      </label>
      <SuggestInput
        id="doc-bkp"
        cls={doc.bkpOff ? "off" : ""}
        words={numbers}
        maxLength={BKP_LENGTH}
        aria-label={t("BKP-Nr.")}
        placeholder={t("z. B. 285.1 Innere Malerarbeiten")}
        title={t(
          "Baukostenplan-Nummer, wie sie der Architekt oder die Bauleitung vorgibt. Erscheint auf Angebot und Rechnung.",
        )}
        value={doc.bkp}
        onChange={(bkp) => edit({ bkp: bkp.slice(0, BKP_LENGTH) })}
      />
    </div>
  );
}

/**
 * The stored modes are the same in all regions, only the labels differ. The type demands a list
 * for each country code; CH offers no reverse mode.
 */
const TAX_MODES = {
  DE: [
    ["standard", "Regelbesteuerung"],
    ["kleinunternehmer", "Kleinunternehmer (§ 19)"],
    ["reverse", "Reverse Charge (§ 13b)"],
  ],
  CH: [
    ["standard", "MWST-pflichtig"],
    ["kleinunternehmer", "Nicht MWST-pflichtig"],
  ],
  FR: [
    ["standard", "Assujetti à la TVA"],
    ["kleinunternehmer", "Franchise en base (art. 293 B)"],
    ["reverse", "Autoliquidation (sous-traitance BTP)"],
  ],
} as const satisfies Record<CountryCode, readonly (readonly [TaxMode, TextKey])[]>;

function Tax({ doc, cls }: FieldProps) {
  return (
    <Field cls={cls} label={<T k="Besteuerung" />}>
      <Select
        id="doc-tax"
        value={doc.taxMode}
        choices={TAX_MODES[region.code()].map(([mode, label]) => [mode, t(label)])}
        onChange={(taxMode) => edit({ taxMode })}
      />
    </Field>
  );
}

/**
 * The choice appears in CH, for a firm that writes fr, or on a document already in fr. A firm in
 * DE writing de does not see it.
 */
function usesLanguage(): boolean {
  return region.code() === "CH" || firm().settings.docLang === "fr" || lang() === "fr";
}

function Language({ cls }: { cls: string }) {
  return (
    <Field cls={cls} label={<T k="Sprache" />}>
      <Select
        id="doc-lang"
        value={lang()}
        choices={LANGS}
        onChange={(lang) => edit((doc) => switchLang(firm(), doc, lang))}
      />
    </Field>
  );
}

function Side({ doc, cls }: FieldProps) {
  const { design } = firm().settings;
  // A draft without a side of its own follows the firm's setting. After that a missing side means
  // left, so changing the setting later does not move the address on a document already issued.
  const side = doc.addrSide || (doc.status === "entwurf" ? design.addrSide : "left");
  return (
    <div
      id="doc-side"
      class={`field ${cls}`}
      title={t("Auf welcher Seite steht das Fenster Ihrer Briefumschläge?")}
    >
      <span class="label">
        <span>
          <T k="Kundenadresse" />
        </span>
      </span>
      <Seg<"left" | "right">
        label={t("Kundenadresse")}
        value={side === "right" ? "right" : "left"}
        choices={[
          { value: "left", label: t("Links") },
          { value: "right", label: t("Rechts") },
        ]}
        onChange={(addrSide) => edit({ addrSide })}
      />
    </div>
  );
}

// ---- The site ----

const NEW = "+";

function SiteField({ doc, cls }: FieldProps) {
  const { siteId = "", customerId } = doc;
  // The site already linked stays in the list even if it is finished or belongs to another
  // customer; without it the field could not show its value. Others must be unfinished and belong
  // to this customer or to nobody. Without a customer, all unfinished sites are offered.
  const sites = firm().sites.filter(
    (site) =>
      site.id === siteId ||
      (site.status !== "fertig" &&
        (!customerId || !site.customerId || site.customerId === customerId)),
  );
  const choices: [string, string][] = [
    ["", t("— ohne Baustelle —")],
    ...sites.map((site): [string, string] => [site.id, labelOf(site)]),
  ];
  // The entry is there only if something has been put into joins.newSite, the place where another
  // part of the program provides the dialog.
  if (joins.newSite) choices.push([NEW, t("+ Neue Baustelle …")]);
  const choose = (id: string) => {
    // The empty choice finds no site, so link gets undefined and takes the site off the document.
    if (id !== NEW) return link(byId(sites, id));
    // The field goes back to its former site while the dialog is open, so that cancelling leaves
    // nothing wrong on the screen.
    redraw();
    joins.newSite?.({ customerId, name: doc.subject }, (site) => {
      // The new site is linked only if the same document is still being worked on.
      if (work().doc.id === doc.id) link(site);
    });
  };
  return (
    <Field cls={cls} label={<T k="Baustelle" />} hint={t("intern, nicht auf dem Dokument")}>
      <LateSelect id="doc-site" value={siteId} choices={choices} onChange={choose} />
    </Field>
  );
}

function labelOf({ number, name }: Site): string {
  return [number, name].filter(Boolean).join(" · ");
}

/** A number that came with the site before, perhaps one that the keys only passed, goes with it. */
function link(site: Site | undefined): void {
  edit((doc) => {
    // Compares with the site linked so far, so it must be read before siteId is replaced. With
    // 285.1 on both the document and the old site, the number gives way to the new site's, or goes
    // if there is none. With 271 typed over it, the document keeps 271. An empty number is filled
    // from the new site.
    const isOwn = doc.bkp && doc.bkp !== byId(firm().sites, doc.siteId)?.bkp;
    return { ...doc, siteId: site?.id, bkp: isOwn ? doc.bkp : site?.bkp };
  });
}
