// Beside the drawing: its scale, what was measured, and the rooms that its text names.

import { useState } from "preact/hooks";
import { fmtNum, rounded } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import type { Drawing, Mark } from "../../../core/sites/drawing.ts";
import { ofRatio, type PageText, SCALES, scaleOf, value } from "../../../core/sites/measure.ts";
import { t, tn } from "../../base/i18n.ts";
import { canView, readOnly } from "../../data/session.ts";
import { go } from "../../frame/router.tsx";
import { Button, Check, Icon, IconButton, Select, TextInput, toast } from "../../ui/index.tsx";
import { mayChange, siteOf } from "../records.ts";
import { handOver } from "./measured.ts";
import { valueText } from "./overlay.tsx";
import { changePlan } from "./records.ts";

/**
 * The column beside the drawing, where the user sets the scale, names and deletes marks, and
 * passes the values on. `Panel` shows what belongs to the current page only: its marks, its scale
 * and the rooms found in its text. `picked` gathers marks and ticked rooms into one list, which
 * goes either into a new offer or to the clipboard. Changes to scale and marks run through
 * `changePlan`, whereas the ticks at the rooms are state of this panel and are not stored.
 * Entering a row with the pointer calls `choose`, so that the overlay can point out the same
 * thing.
 */
interface PanelProps {
  siteId: string;
  plan: Drawing;
  page: number;
  text: PageText | null;
  choose(id: string): void;
  calibrate(): void;
  close(): void;
}

export function Panel(props: PanelProps) {
  const { siteId, plan, page, text, choose, close } = props;
  // Indexes of the rooms that were unticked. Keeping the exceptions means that rooms count as
  // ticked from the start, even if `text` arrives later.
  const [left, setLeft] = useState<readonly number[]>([]);
  const marks = plan.marks.filter((mark) => mark.page === page);
  const rooms = text?.rooms ?? [];

  // A function and not a value, so the list is put together on the click.
  const picked = () => [
    ...marks.flatMap((mark) => {
      const found = value(plan, mark);
      const unit = mark.type === "area" ? "m²" : "lfm";
      // Marks without a value, or with 0, yield an empty array, which `flatMap` drops. The rest
      // are rounded to two places, so 12.346 becomes 12.35. Areas of rooms are passed on as they
      // were read.
      return found ? { name: mark.label, qty: rounded(found, 2), unit } : [];
    }),
    ...rooms
      .filter((_, i) => !left.includes(i))
      .map(({ name, area }) => ({ name, qty: area, unit: "m²" })),
  ];
  const offer = () => {
    const items = picked();
    // Happens when the marks have no scale yet and no room is ticked. The viewer then stays open,
    // so the user can set one.
    if (items.length === 0) {
      toast(t("Keine Werte mit Maßstab ausgewählt."), { kind: "err" });
      return;
    }
    // Must come before `go`: the values do not travel in the address but wait in a slot, from
    // which `takePending` hands them out once and only for this same site.
    handOver(siteId, { plan: plan.title, items });
    close();
    // A site without a customer gives an empty parameter and not the word "null".
    const customerId = siteOf(siteId)?.customerId ?? "";
    go(`/neu/angebot?baustelle=${siteId}&kunde=${customerId}&aufmass=1`);
  };
  const copy = async () => {
    // Tabs between the columns and line breaks between the rows, so that a spreadsheet puts each
    // value into a cell of its own.
    const rows = picked().map(({ name, qty, unit }) => [name, fmtNum(qty, 2, 2), unit].join("\t"));
    // The browser can refuse access to the clipboard, for example without permission. The promise
    // then rejects and the user gets a message instead of silence.
    try {
      await navigator.clipboard.writeText(rows.join("\n"));
      toast(t("Kopiert."));
    } catch (error) {
      console.error(error);
      toast(t("Kopieren nicht möglich."), { kind: "err" });
    }
  };

  return (
    <aside class="measures">
      <div class="scroll">
        <ScaleSection {...props} />
        <section>
          <h3>
            <Icon name="edit" />
            {t("Messungen")}
            {plan.pages > 1 && <span class="hint">{t("Seite {n}", { n: page })}</span>}
          </h3>
          {marks.length === 0 ? (
            <p class="hint">
              {mayChange()
                ? t("Wählen Sie oben „Länge“ oder „Fläche“ und klicken Sie auf den Plan.")
                : t("Keine Messungen auf dieser Seite.")}
            </p>
          ) : (
            <>
              <ul class="marks-list">
                {marks.map((mark) => (
                  <MarkRow key={mark.id} siteId={siteId} plan={plan} mark={mark} choose={choose} />
                ))}
              </ul>
              <Sums plan={plan} marks={marks} />
            </>
          )}
        </section>
        {rooms.length > 0 && (
          <section>
            <h3>
              <Icon name="sparkle" />
              {t("Im Plan gelesen")}
            </h3>
            <p class="hint">
              {tn(
                rooms.length,
                "{n} Raumfläche im Text des Plans gefunden – bitte prüfen.",
                "{n} Raumflächen im Text des Plans gefunden – bitte prüfen.",
              )}
            </p>
            <ul class="plan-rooms">
              {rooms.map(({ name, area }, i) => (
                <li key={i} onPointerEnter={() => choose(`r${i}`)}>
                  <Check
                    checked={!left.includes(i)}
                    onChange={(isTaken) =>
                      setLeft(isTaken ? left.filter((other) => other !== i) : [...left, i])
                    }
                  >
                    <span>{name}</span> <span>{fmtNum(area, 2, 2)} m²</span>
                  </Check>
                </li>
              ))}
            </ul>
          </section>
        )}
        {text && rooms.length === 0 && !text.scale && (
          <section>
            <p class="hint">
              {t("In diesem Plan steht kein lesbarer Text (z. B. ein Scan). Messen Sie selbst.")}
            </p>
          </section>
        )}
      </div>
      <footer>
        {canView("editor") && !readOnly() && marks.length + rooms.length > 0 && (
          <Button cls="btn-primary" icon="quote" onClick={offer}>
            {t("Als Aufmaß in neues Angebot")}
          </Button>
        )}
        <Button cls="btn-ghost btn-sm" icon="copy" onClick={copy}>
          {t("Als Liste kopieren")}
        </Button>
      </footer>
    </aside>
  );
}

function ScaleSection({ siteId, plan, page, calibrate }: PanelProps) {
  const scale = scaleOf(plan, page);
  const isPdf = plan.kind === "pdf";
  const set = (chosen: string) => {
    // "cal" is no ratio: `Number("cal")` is NaN, which would run into the `else` below and delete
    // the calibration.
    if (chosen === "cal") return;
    // The empty choice becomes 0 and removes the scale of this page. "50" becomes 50 and replaces
    // the whole entry, so marks such as `cal` or `auto` from before vanish with it.
    const n = Number(chosen);
    changePlan(siteId, plan.id, (current) => {
      if (n) current.scale[page] = { m: ofRatio(n), n };
      else delete current.scale[page];
    });
  };
  return (
    <section>
      <h3>
        <Icon name="ruler" />
        {t("Maßstab")}
      </h3>
      {isPdf && (
        <Select<string>
          aria-label={t("Maßstab")}
          disabled={!mayChange()}
          value={scale?.cal ? "cal" : String(scale?.n ?? "")}
          choices={[
            ["", t("— wählen —")],
            ...SCALES.map((n): [string, string] => [String(n), `1:${n}`]),
            ...(scale?.cal ? [["cal", t("kalibriert")] as [string, string]] : []),
          ]}
          onChange={set}
        />
      )}
      <p class="hint">{scaleHint(plan, page)}</p>
      {mayChange() && (
        <button type="button" class="link small" onClick={calibrate}>
          {t("Mit bekannter Strecke kalibrieren")}
        </button>
      )}
    </section>
  );
}

function scaleHint(plan: Drawing, page: number): string {
  // The order matters: a calibration is named first, whatever else the entry holds. Next comes a
  // ratio read from the plan, then one chosen by hand, which is stored without `auto`. With no
  // entry `n` is 0, and the hint depends on the kind of file, since only a PDF offers ratios to
  // choose from.
  const { n = 0, cal, auto } = scaleOf(plan, page) ?? {};
  if (cal) return t("Kalibriert mit einer bekannten Strecke.");
  if (n && auto) {
    return t(
      "Aus dem Plan gelesen: 1:{n}. Gilt nur, wenn das PDF im Originalmaßstab gespeichert ist.",
      { n },
    );
  }
  if (n) return t("1:{n} – gilt nur, wenn das PDF im Originalmaßstab gespeichert ist.", { n });
  return plan.kind === "pdf"
    ? t(
        "Kein Maßstab. Wählen Sie den Maßstab des Plans oder kalibrieren Sie mit einer bekannten Strecke.",
      )
    : t("Bei Fotos und Scans: mit einer bekannten Strecke kalibrieren.");
}

interface MarkRowProps {
  siteId: string;
  plan: Drawing;
  mark: Mark;
  choose(id: string): void;
}

/**
 * One mark with its name, value and delete button. The name is stored with each change of the
 * field, not first on leaving it; Enter merely takes the focus away. Who may not change sites sees
 * the name in a disabled field and no button.
 */
function MarkRow({ siteId, plan, mark, choose }: MarkRowProps) {
  return (
    <li class={mark.type} onPointerEnter={() => choose(mark.id)}>
      <i />
      <TextInput
        cls="cell"
        data-mark={mark.id}
        aria-label={t("Bezeichnung")}
        disabled={!mayChange()}
        value={mark.label}
        onChange={(label) =>
          changePlan(siteId, plan.id, ({ marks }) => {
            // The mark is sought in the plan as it stands now. If it is gone, the name lands in a
            // throwaway object and nothing happens.
            Object.assign(byId(marks, mark.id) ?? {}, { label });
          })
        }
        onKeyDown={({ key, currentTarget }) => key === "Enter" && currentTarget.blur()}
      />
      <span>{valueText(plan, mark)}</span>
      {mayChange() && (
        <IconButton
          icon="trash"
          cls="btn-ghost btn-sm"
          label={t("Löschen")}
          onClick={() =>
            changePlan(siteId, plan.id, (current) => {
              // Filtering by id takes out the right mark even if others were added or removed
              // since this row was drawn.
              current.marks = current.marks.filter(({ id }) => id !== mark.id);
            })
          }
        />
      )}
    </li>
  );
}

function Sums({ plan, marks }: { plan: Drawing; marks: readonly Mark[] }) {
  // Marks without a value count as 0, so one of them does not spoil the sum of the others.
  const sum = (type: Mark["type"]) =>
    marks
      .filter((mark) => mark.type === type)
      .reduce((total, mark) => total + (value(plan, mark) ?? 0), 0);
  const rows = [
    [t("Summe Längen"), sum("len"), "m"],
    [t("Summe Flächen"), sum("area"), "m²"],
  ] as const;
  // Lengths of 3.5 and 2 without any area give one row with 5.5 m; the row for areas is left out.
  const shown = rows.filter(([, total]) => total !== 0);
  // Nothing to add up, for instance because the page has no scale yet, so not even an empty list
  // is drawn.
  if (shown.length === 0) return null;
  return (
    <dl class="totals-list">
      {shown.map(([label, total, unit]) => (
        <>
          <dt>{label}</dt>
          <dd>
            {fmtNum(total, 2, 2)} {unit}
          </dd>
        </>
      ))}
    </dl>
  );
}
