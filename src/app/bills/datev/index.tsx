// The hand-over to the tax advisor: a period is chosen, its bookings are checked at once, and everything goes into one ZIP.

import { fmtDate, fmtDateTime, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { fmtMoney } from "../../../core/base/money.ts";
import { build, type DatevExport } from "../../../core/bills/datev.ts";
import { periods } from "../../../core/bills/periods.ts";
import type { Settings } from "../../../core/data/settings.ts";
import { t, tFailure, tWord } from "../../base/i18n.ts";
import { seesSettings } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { go } from "../../frame/router.tsx";
import { Check, DateInput, Field, Icon, modal, Note, Select, toast } from "../../ui/index.tsx";
import { exportZip } from "./zip.ts";
import "./datev.css";

/**
 * The form's state, one object for as long as the dialog is open. `period` is a key from periods()
 * or OWN; the export itself is bounded by `from` and `to`.
 */
interface Chosen {
  period: string;
  from: ISODate;
  to: ISODate;
  pdfs: boolean;
  payments: boolean;
}

/**
 * Must differ from every key that periods() gives: choosing it has to find no period, so that the
 * dates stay.
 */
const OWN = "custom";

/**
 * Everything on show is drawn from `chosen`, `content`, `progress` and `fills`. They are plain
 * variables, so whoever changes one must call dialog.update() afterwards.
 */
export function open(): void {
  const { datev } = firm().settings;
  // What this dialog exports itself is no reason to warn.
  const { last } = datev;
  const choices = periods(todayISO(), datev.wjStart);
  // The first period is chosen beforehand, so periods() has to give at least one.
  const [{ key, from, to }] = choices;
  const chosen: Chosen = {
    period: key,
    from,
    to,
    pdfs: datev.pdfs !== false,
    payments: datev.payments,
  };
  // Built before the dialog is, so that its summary and errors are there from the first drawing.
  let content = build(firm(), chosen);
  // Empty until the export reports its first step; until then the button shows the general text.
  let progress = "";
  // Grows when a listed period sets the dates, and not when somebody types one. The date inputs
  // can tell the two apart by it.
  let fills = 0;

  const change = (changes: Partial<Chosen>) => {
    Object.assign(chosen, changes);
    // Enclosing PDFs changes no booking, so a change of that box alone keeps the content. Changing
    // dates or payments builds it again, which also checks it again.
    if (!("pdfs" in changes)) content = build(firm(), chosen);
    dialog.update();
  };
  const make = async () => {
    // The button stays usable despite a fault, and the click tells what is wrong.
    const fault = faultOf(content);
    if (fault) return void toast(fault, { kind: "err" });
    try {
      // The export gets a copy of the choices, because `change` writes into the original object.
      await dialog.hold(() =>
        exportZip(content, { ...chosen }, (done, total) => {
          progress = `${done} / ${total}`;
          // The busy text is read when the actions are built, so each step, such as "3 / 20",
          // needs a new list.
          dialog.update({ actions: actions() });
        }),
      );
      // Reached only when the export succeeded. After a failure the dialog stays open with its
      // choices for another try.
      dialog.close();
    } catch (error) {
      console.error(error);
      toast(t("Export fehlgeschlagen: {m}", { m: tFailure(error) }), { kind: "err" });
    } finally {
      // Runs after success and failure alike. Otherwise the next try would begin with the last
      // count, such as "7 / 20".
      progress = "";
      dialog.update({ actions: actions() });
    }
  };
  const actions = () => [
    { label: t("Abbrechen") },
    {
      label: t("ZIP erstellen"),
      cls: "btn-primary" as const,
      icon: "download" as const,
      busy: progress || t("Wird erstellt …"),
      onClick: make,
    },
  ];
  const dialog = modal({
    title: (
      <>
        <Icon name="download" />
        {t("DATEV-Export für den Steuerberater")}
      </>
    ),
    size: "lg",
    // The choices are quickly made again.
    isLive: true,
    body: () => (
      <div class="datev-export">
        <div class="grid">
          <Field label={t("Zeitraum")} cls="c12">
            <Select
              value={chosen.period}
              choices={[
                ...choices.map(
                  ({ key, label, from, to }) =>
                    [key, `${t(label)} (${fmtDate(from)} – ${fmtDate(to)})`] as const,
                ),
                [OWN, t("Eigener Zeitraum")] as const,
              ]}
              onChange={(period) => {
                // OWN isn't among the choices, so the search falls back to `chosen` and keeps its
                // dates: whoever had January to March starts from there.
                const { from, to } = choices.find(({ key }) => key === period) ?? chosen;
                if (period !== OWN) fills++;
                change({ period, from, to });
              }}
            />
          </Field>
          <Field label={t("von")} cls="c6">
            <DateInput
              fills={fills}
              value={chosen.from}
              onChange={(from) => change({ from, period: OWN })}
            />
          </Field>
          <Field label={t("bis")} cls="c6">
            <DateInput
              fills={fills}
              value={chosen.to}
              onChange={(to) => change({ to, period: OWN })}
            />
          </Field>
          <div class="c12 checks">
            <Check checked={chosen.pdfs} onChange={(pdfs) => change({ pdfs })}>
              {t("Rechnungen als PDF beilegen")}
            </Check>
            <Check checked={chosen.payments} onChange={(payments) => change({ payments })}>
              {t("Zahlungseingänge mitbuchen (Bank an Debitor)")}
              <small>{t("nur wenn der Steuerberater die Kontoauszüge nicht selbst bucht")}</small>
            </Check>
          </div>
        </div>
        <Summary content={content} chosen={chosen} last={last} close={() => dialog.close()} />
      </div>
    ),
    actions: actions(),
  });
}

/**
 * Answers the one reason that stops the export, or undefined when it may go ahead. Errors come
 * before emptiness, and only the first is told, since the summary lists them all.
 */
function faultOf({ errors, invoices, rows }: DatevExport): string | undefined {
  const [error] = errors;
  if (error) return tWord(error);
  // Rows alone are enough to export: a period may have bookings, such as incoming payments,
  // without any invoice.
  const isEmpty = invoices.length === 0 && rows.length === 0;
  return isEmpty ? t("In diesem Zeitraum gibt es keine Rechnungen.") : undefined;
}

type LastExport = Settings["datev"]["last"];

interface SummaryProps {
  content: DatevExport;
  chosen: Chosen;
  last: LastExport;
  close(): void;
}

function Summary({ content, chosen, last, close }: SummaryProps) {
  const { errors, warn, invoices, rows, debtors, soll, haben } = content;
  // These come from the settings and not from the form, so they are read anew at each drawing.
  const { debMode, sammel, skr } = firm().settings.datev;
  // Cancellations are part of the total and not added to it: twelve invoices with two of them read
  // "12 (davon 2 Storno)".
  const cancelled = invoices.filter(({ isStorno }) => isStorno).length;
  // Pairs of name and value. The name is also the key in the list below, so no two may be alike.
  // With a collective account its number is shown, 10000 if none is set; otherwise the number of
  // debtors.
  const facts = [
    [
      t("Rechnungen"),
      cancelled > 0
        ? `${invoices.length} (${t("davon {n} Storno", { n: cancelled })})`
        : invoices.length,
    ],
    [t("Buchungen"), rows.length],
    [t("Soll / Haben"), `${fmtMoney(soll, "DE")} / ${fmtMoney(haben, "DE")}`],
    [
      t("Debitoren"),
      debMode === "sammel" ? t("Sammeldebitor {k}", { k: sammel || 10_000 }) : debtors.size,
    ],
    [t("Kontenrahmen"), `SKR ${skr}`],
  ];
  return (
    <div class="summary" aria-live="polite">
      {errors.length > 0 && (
        <Note kind="err">
          <ul>
            {errors.map((error) => (
              <li key={error}>{tWord(error)}</li>
            ))}
          </ul>
          {seesSettings() && (
            <button
              type="button"
              class="link"
              onClick={() => {
                // Closes first, so that the dialog doesn't stay open over the settings.
                close();
                go("/einstellungen/datev");
              }}
            >
              {t("Einstellungen → DATEV & Steuerberater")}
            </button>
          )}
        </Note>
      )}
      <dl>
        {facts.map(([name, value]) => (
          <div key={name}>
            <dt>{name}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      {warn.length > 0 && (
        <Note kind="warn">
          <ul>
            {warn.map((text) => (
              <li key={text}>{text}</li>
            ))}
          </ul>
        </Note>
      )}
      <Overlap {...chosen} last={last} />
    </div>
  );
}

/** The same invoices would be booked twice. */
function Overlap({ from, to, last }: Pick<Chosen, "from" | "to"> & { last: LastExport }) {
  // Both ends belong to the period, and ISO dates sort as text. After an export up to 2025-03-31,
  // a period from that day on overlaps, while one from 2025-04-01 doesn't. The note only informs
  // and doesn't stop the export.
  if (!last || to < last.from || from > last.to) return null;
  return (
    <Note>
      {t(
        "Zuletzt exportiert: {a} – {b} am {d}. Der gewählte Zeitraum überschneidet sich – beim Steuerberater nicht doppelt importieren.",
        { a: fmtDate(last.from), b: fmtDate(last.to), d: fmtDateTime(last.at) },
      )}
    </Note>
  );
}
