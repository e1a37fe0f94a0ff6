// What the invoice says, in the order of the paper.

import { useMemo, useRef } from "preact/hooks";
import { fmtDate } from "../../../core/base/dates.ts";
import { german } from "../../../core/base/german.ts";
import { getLang } from "../../../core/base/i18n.ts";
import { fmtIban } from "../../../core/base/iban.ts";
import { type Cents, fmtAmount, fmtNum, toCents } from "../../../core/base/money.ts";
import * as region from "../../../core/base/region.ts";
import { compare, joined, norm } from "../../../core/base/text.ts";
import { type Bill, CATS, fromGross, fromNet, list, type PayTo } from "../../../core/bills/bill.ts";
import { categories, duplicate } from "../../../core/bills/list.ts";
import { locked } from "../../../core/bills/state.ts";
import { germanWord, t, tColon, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import {
  DateInput,
  Field,
  GrowArea,
  Icon,
  Note,
  NumberInput,
  Select,
  TextInput,
  WhenReleased,
} from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import { useTexts } from "../../ui/texts.ts";
import { billOf, change, label, mayChange, money } from "../records.ts";

/**
 * Draws the invoice data of a bill and writes each edit straight to its record through change.
 * Fields covers texts and dates, Amounts keeps net, tax and gross in step, and Lowered links a
 * credit note to its invoice. Twin and Unsure put hints between the fields, and PaidTo shows the
 * payment data read from the QR bill. A lock or a missing right to change disables the fieldset
 * around the invoice data, while the internal notes stand outside it and stay open on a locked
 * bill.
 */
const LONGEST = 200;
const LONGEST_NOTE = 2000;

interface Props {
  bill: Bill;
}

export function Fields({ bill }: Props) {
  const isCredit = bill.kind === "gutschrift";
  const { id } = bill;
  // One pair of reader and writer serves all five text fields. The category is the exception: it
  // is stored in German and shown in the user's language, so it is translated on the way out and
  // back again on the way in.
  const text = useTexts<"supplier" | "number" | "cat" | "subject" | "notes">(
    (name) => (name === "cat" ? bill.cat && tWord(bill.cat) : bill[name]),
    (name, text) =>
      change(id, (bill) => {
        bill[name] = name === "cat" ? germanWord(CATS, text) : text;
      }),
  );
  // Gives a date field its name, value and writer, so that the three dates differ only in the key.
  const day = (name: "date" | "received" | "due") => ({
    name,
    value: bill[name],
    onChange: (day: string) =>
      change(id, (bill) => {
        bill[name] = day;
      }),
  });
  const bills = list(firm());
  // Suggestions come from the suppliers of existing bills. The Set drops repeats and the filter
  // drops bills that have no supplier yet.
  const suppliers = [...new Set(bills.map(({ supplier }) => supplier).filter(Boolean))];
  return (
    <section class="sec">
      <div class="sec-head">
        <h2>{isCredit ? t("Gutschrift") : t("Rechnung")}</h2>
        {mayChange() && !locked(bill) && (
          <span class="hint">
            {t("Wird bei jeder Änderung gespeichert – auch unvollständig als Entwurf.")}
          </span>
        )}
      </div>
      <fieldset disabled={locked(bill) || !mayChange()}>
        <div class="grid">
          <Field label={t("Lieferant")} cls="c7">
            <SuggestInput
              {...text("supplier")}
              words={suppliers.sort(german.compare)}
              maxLength={LONGEST}
            />
          </Field>
          <Field label={isCredit ? t("Gutschrift-Nr.") : t("Rechnungsnr.")} cls="c5">
            <TextInput {...text("number")} maxLength={LONGEST} />
          </Field>
          <Twin bill={bill} />
          {isCredit && <Lowered bill={bill} />}
          <div class="c12 dates">
            <Field label={t("Ausgabenkategorie")}>
              <SuggestInput
                {...text("cat")}
                words={[...categories(bills, tWord).keys()]}
                maxLength={LONGEST}
              />
            </Field>
            <Field label={isCredit ? t("Datum") : t("Rechnungsdatum")}>
              <DateInput {...day("date")} />
            </Field>
            <Field label={t("Eingangsdatum")}>
              <DateInput {...day("received")} />
            </Field>
            {!isCredit && (
              <Field label={t("Fälligkeitsdatum")}>
                <DateInput {...day("due")} />
              </Field>
            )}
          </div>
          <Field label={t("Rechnungsgegenstand")} cls="c12">
            <TextInput {...text("subject")} maxLength={LONGEST} />
          </Field>
          <Unsure bill={bill} />
        </div>
        <Amounts bill={bill} />
      </fieldset>
      {mayChange() && !locked(bill) && (
        <p class="hint below">
          {t(
            "Netto oder Brutto eingeben – der Rest wird mit dem Satz berechnet. Den Steuerbetrag können Sie überschreiben.",
          )}
        </p>
      )}
      {bill.pay?.iban && <PaidTo pay={bill.pay} />}
      <div class="grid below">
        <Field label={t("Interne Bemerkungen")} cls="c12">
          <GrowArea {...text("notes")} rows={2} maxLength={LONGEST_NOTE} disabled={!mayChange()} />
        </Field>
      </div>
    </section>
  );
}

/** The same invoice may have been typed in before. It is a hint and stops nobody. */
function Twin({ bill }: Props) {
  const twin = duplicate(firm(), bill);
  if (!twin) return null;
  const { id, supplier, number, date } = twin;
  return (
    <Note kind="warn" cls="c12">
      {t("Für {s} gibt es schon eine Rechnung mit der Nummer {n} (vom {d}).", {
        s: supplier,
        n: number,
        d: fmtDate(date) || "—",
      })}{" "}
      <a href={`#/eingang/${id}`}>{t("Öffnen")}</a>
    </Note>
  );
}

/** It goes when somebody mends the amounts or has found them right. */
function Unsure({ bill }: Props) {
  // Three things must hold: the bill has a review, its amounts are still unsure, and it is not
  // locked. Amounts clears unsure too, when a different figure or a rate is entered.
  if (!bill.review || !bill.unsure || locked(bill)) return null;
  const confirm = () =>
    change(bill.id, (bill) => {
      bill.unsure = false;
    });
  return (
    <WhenReleased>
      <Note kind="warn" cls="c12">
        {t("Die Beträge ließen sich nicht nachrechnen. Bitte mit der Rechnung vergleichen.")}{" "}
        {mayChange() && (
          <button type="button" class="link" onClick={confirm}>
            {t("Beträge stimmen")}
          </button>
        )}
      </Note>
    </WhenReleased>
  );
}

/** The bill that a credit note belongs to. Those of its supplier come first. */
function Lowered({ bill }: Props) {
  const { id, ref } = bill;
  const supplier = norm(bill.supplier);
  // A credit note can belong only to an invoice, so other credit notes are left out, as is the
  // bill itself. filter makes a new array, which the sorting below may reorder without touching
  // the list of the firm.
  const all = list(firm()).filter((other) => other.id !== id && other.kind === "rechnung");
  // Without a supplier none counts as own. Otherwise every bill with an empty supplier would
  // match.
  const own = supplier ? all.filter((other) => norm(other.supplier) === supplier) : [];
  // One number that stands for the state of all choices, as a key for the memo below. Two bills
  // updated at 100 and 200 give 2 + 100 + 200 = 302; when the second is updated at 250 it is 352,
  // and the choices are built again. Whatever else the memo uses must be among its keys too, such
  // as the language.
  const state = all.reduce((sum, { updatedAt }) => sum + updatedAt, all.length);
  // Thousands of choices are not drawn again with every key in another field.
  return useMemo(() => {
    const first = new Set(own);
    const isOwn = (other: Bill) => Number(first.has(other));
    // Own bills count 1 and others 0, so the supplier's come first. Within each group the newest
    // date leads.
    all.sort((a, b) => isOwn(b) - isOwn(a) || compare(b.date, a.date));
    return (
      <Field label={t("Gehört zur Rechnung")} cls="c12">
        <Select
          value={ref}
          choices={[
            ["", t("– keine –")],
            ...all.map((other) => {
              const { id, date, gross, cur } = other;
              return [id, joined(" · ", label(other), fmtDate(date), money(gross, cur))] as const;
            }),
          ]}
          onChange={(ref) =>
            change(id, (bill) => {
              bill.ref = ref;
              // Takes the supplier over from the chosen invoice only if none has been entered.
              // Choosing no invoice clears the link and leaves the supplier alone.
              bill.supplier ||= billOf(ref)?.supplier ?? "";
            })
          }
        />
      </Field>
    );
  }, [id, ref, own.length, own[0], state, getLang()]);
}

// ---- Money ----

const CURRENCIES = ["CHF", "EUR", "USD", "GBP"];

/**
 * The figures are stored in cents and edited in whole units: 11900 is shown as 119. The rate on
 * the bill is always among the choices, even if the region doesn't list it, and so is 0.
 */
function Amounts({ bill }: Props) {
  const { id, kind, cur, rate, net, vat, gross } = bill;
  const { currency, vat: rates } = region.get();
  const isSwiss = region.code() === "CH";
  // A bill without a currency of its own is shown in that of the region; nothing is stored until
  // somebody chooses.
  const own = cur || currency;
  /** What stood there when the typing began: whoever types the same again, or nothing that can be read, changes nothing. */
  const before = useRef({ net, vat, gross, unsure: bill.unsure });
  // Builds the props of one amount field. take says what follows from the typed figure: net and
  // gross work out the rest with the rate, while a typed tax keeps the net and moves the gross.
  // With net 10000 and tax 1901 the gross becomes 11901.
  const amount = (
    name: "net" | "vat" | "gross",
    value: Cents,
    take: (bill: Bill, to: Cents) => object,
  ) => ({
    name,
    value: value / 100,
    blank: 0 as const,
    least: 2,
    most: 2,
    placeholder: fmtAmount(0 as Cents),
    onFocus() {
      // The record itself: what a field gives back as it is left may not be drawn yet.
      const { net, vat, gross, unsure } = bill;
      // All four values are kept together, because an edit of one figure also changes the others
      // and the unsure mark.
      before.current = { net, vat, gross, unsure };
    },
    onChange(units: number) {
      // Many credit notes write a minus, which would raise what is owed.
      const to = toCents(kind === "gutschrift" ? Math.abs(units) : units);
      // Compared in cents with the figure at focus. If it is the same, the whole snapshot goes
      // back. A tax of 19.01 that was entered by hand thus survives when 100.00 is typed again as
      // net; working it out anew would replace it.
      const isSame = to === before.current[name];
      change(id, (bill) =>
        Object.assign(bill, isSame ? before.current : { ...take(bill, to), unsure: false }),
      );
    },
  });
  return (
    <div class="amounts">
      <Field label={t("Währung")}>
        <Select
          value={own}
          choices={[...new Set([currency, ...CURRENCIES, own])].map((code) => [code, code])}
          onChange={(cur) =>
            change(id, (bill) => {
              // Changes the code alone: the amounts are not converted.
              bill.cur = cur;
            })
          }
        />
      </Field>
      <Field label={t("Nettobetrag")}>
        <NumberInput {...amount("net", net, ({ rate }, to) => fromNet(to, rate))} />
      </Field>
      <Field label={isSwiss ? t("MWST-Satz") : t("USt-Satz")}>
        <Select
          value={rate}
          choices={[...new Set([...rates, 0, rate])]
            .sort((a, b) => b - a)
            .map((rate) => [rate, `${fmtNum(rate, 1)} %`])}
          onChange={(rate) =>
            change(id, (bill) => {
              // Read from the record before the new rate is applied. The net leads if there is
              // one; with a net of 0 the gross is the starting point, so a bill with only a gross
              // keeps its figure as the basis.
              const { net, gross } = bill;
              Object.assign(
                bill,
                { rate, unsure: false },
                net ? fromNet(net, rate) : fromGross(gross, rate),
              );
            })
          }
        />
      </Field>
      <Field label={isSwiss ? t("MWST-Betrag") : t("USt-Betrag")}>
        <NumberInput
          {...amount("vat", vat, ({ net }, to) => ({ vat: to, gross: (net + to) as Cents }))}
        />
      </Field>
      <Field label={t("Bruttobetrag")}>
        <NumberInput
          {...amount("gross", gross, ({ rate }, to) => fromGross(to, rate))}
          cls="input strong"
        />
      </Field>
    </div>
  );
}

// ---- Where the money goes ----

function PaidTo({ pay: { iban, refType, ref, uid } }: { pay: PayTo }) {
  // A reference or UID that is empty brings no label with it, so no bare word stands in the line.
  const facts = joined(
    " · ",
    `IBAN ${fmtIban(iban)}`,
    ref && `${t("Referenz")} ${refText(refType, ref)}`,
    uid && `${t("UID")} ${uid}`,
  );
  return (
    <p class="note plain read-from">
      <Icon name="bank" />
      <span>
        {tColon("Aus der QR-Rechnung")} {facts}
      </span>
    </p>
  );
}

function refText(type: PayTo["refType"], ref: string): string {
  // 27 digits are written as two and then five groups of five, 2 + 5 × 5 = 27. A reference of type
  // SCOR is kept out of this and goes in fours.
  if (/^\d{27}$/.test(ref) && type !== "SCOR") return grouped(ref, 5, 2);
  // Whatever has signs of its own, such as an invoice number, is parted by them.
  return /^[a-z\d]+$/i.test(ref) ? grouped(ref, 4) : ref;
}

/** As it stands on the slip, so that it can be compared. */
function grouped(text: string, size: number, first = size): string {
  // The first group may have a length of its own; the rest is cut into pieces of size, the last
  // one perhaps shorter. "1234567890" with size 5 and first 2 gives "12 34567 890". match returns
  // null when nothing is left after the first group, hence the empty list.
  const rest = text.slice(first).match(new RegExp(`.{1,${size}}`, "g")) ?? [];
  return [text.slice(0, first), ...rest].join(" ");
}
