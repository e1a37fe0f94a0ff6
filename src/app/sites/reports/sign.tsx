// The customer reads what was done and signs it on the screen.

import { useState } from "preact/hooks";
import { fmtNum } from "../../../core/base/money.ts";
import { byId, clone } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { custName } from "../../../core/data/index.ts";
import { tr } from "../../../core/documents/doclang/index.ts";
import { unitText } from "../../../core/documents/layout/index.ts";
import { hash, PAD, type Signature, type WorkReport } from "../../../core/sites/report.ts";
import { forCustomer } from "../../../core/sites/reporting.ts";
import { type TextKey, t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { flush } from "../../data/session.ts";
import { langOf } from "../../sales/output/index.ts";
import {
  Button,
  Check,
  type Close,
  Err,
  Field,
  modal,
  Note,
  TextInput,
  toast,
} from "../../ui/index.tsx";
import { siteOf } from "../records.ts";
import { dayText, Facts, hoursText } from "./facts.tsx";
import { change, reportOf } from "./records.ts";

/**
 * Lets the customer sign a report in a dialog that shows a copy of it. The state lives in
 * variables of sign, outside the components: Pad adds points to the stroke array, the fields write
 * into told, and dialog.update draws again. On saving, the input is checked first and then the
 * stored report is compared with the copy by hash. If they differ, the new contents are shown and
 * strokes and confirmation are asked for once more; if they agree, the signature is written.
 * Points are kept in the units of PAD, whatever the size on screen.
 */
type Strokes = Signature["strokes"];

/** The customer reads what he signs in the language of his documents, whoever holds the screen out to him. */
type Say = (text: TextKey) => string;

export function sign(opened: WorkReport): void {
  // One line with a quantity above 0 is enough, and so is some text. A report whose only line has
  // quantity 0 and whose text is blank is turned away before the dialog opens.
  const hasQuantities = opened.lines.some(({ qty }) => Number(qty) > 0);
  if (!hasQuantities && !opened.work.trim()) {
    toast(t("Bitte zuerst Arbeiten, Stunden oder Material eintragen."), { kind: "err" });
    return;
  }
  const customer = byId(firm().customers, opened.customerId);
  const person = joined(" ", customer?.firstName, customer?.lastName);
  const told = { name: person || custName(customer), isConfirmed: false };
  /** What the customer has before his eyes; nothing else is sealed. */
  let shown = clone(opened);
  let strokes: Strokes = [];
  let isChanged = false;
  let failure = "";

  const set = (fields: Partial<typeof told>) => {
    Object.assign(told, fields);
    dialog.update();
  };
  // Puts a new array in place of the old one, so the dialog must be drawn again for Pad to write
  // into the right one.
  const clear = () => {
    strokes = [];
    dialog.update();
  };

  const store = async (close: Close, element: HTMLElement) => {
    // What is missing may lie below the edge of the dialog.
    const show = (part: string) => element.querySelector(part)?.scrollIntoView({ block: "center" });
    // At least one stroke needs four points or more. Several taps of one point each don't make a
    // signature, however many there are.
    if (!strokes.some((points) => points.length > 3)) {
      show(".pad");
      return fail("Bitte im Feld unterschreiben.");
    }
    const name = told.name.trim();
    if (!name) {
      element.querySelector<HTMLElement>("#signer")?.focus();
      return fail("Bitte den Namen des Unterzeichners angeben.");
    }
    if (!told.isConfirmed) {
      show(".check");
      return fail("Bitte die Bestätigung ankreuzen.");
    }
    // The dialog may have been open for a while, so the current record decides. Deleted or already
    // signed ends here, with a message that stays in the dialog, unlike the toasts for missing
    // input.
    const report = reportOf(opened.id);
    if (!report || report.signature) {
      failure = report
        ? t("Der Bericht wurde inzwischen an einem anderen Gerät unterschrieben.")
        : t("Dieser Eintrag wurde inzwischen gelöscht.");
      return dialog.update();
    }
    // Contents are compared, not objects, so a record that sync replaced with an equal one still
    // passes. Otherwise nothing is saved: the copy is renewed, the tick and the strokes go, the
    // name stays, and the customer has to save again.
    if (hash(report) !== hash(shown)) {
      shown = clone(report);
      isChanged = true;
      told.isConfirmed = false;
      // Also draws the dialog, which brings up the new copy and the warning.
      clear();
      element.querySelector(".dialog-body")?.scrollTo({ top: 0 });
      return;
    }
    // There is no await between the checks above and this write, so no other change can slip in
    // between them.
    change(opened.id, (current) => {
      // Strokes of a single point are left out. The first check makes sure that a longer one
      // remains.
      const drawn = strokes.filter((points) => points.length > 1);
      // In the words that he has read, whatever the catalog calls a service later.
      Object.assign(current, forCustomer(firm(), current));
      // Language and hash are taken after the texts of forCustomer are in the record and before
      // the signature is attached. Taken earlier, the hash would cover other words than those
      // being stored.
      const lang = langOf(current);
      current.signature = { strokes: drawn, name, at: Date.now(), hash: hash(current), lang };
    });
    close();
    // The dialog is closed already; the message waits for flush and appears only when that reports
    // success.
    if (await flush()) toast(t("Unterschrift gespeichert. Der Bericht ist jetzt gesperrt."));
  };

  const dialog = modal({
    size: "lg",
    cls: "signing",
    title: t("Arbeitsbericht {n} unterschreiben", { n: opened.number }),
    // Only strokes count as something to lose. An edited name or a tick alone does not.
    hasChanges: () => strokes.length > 0,
    body: () => {
      // The contents speak the customer's language by way of say, while the title and the buttons
      // of the dialog go through t.
      const lang = langOf(shown);
      const say: Say = (text) => tr(text, lang);
      return (
        <div class="to-sign">
          {isChanged && (
            <Note kind="warn">
              {say(
                "Der Bericht wurde inzwischen geändert. Bitte prüfen Sie ihn und unterschreiben Sie noch einmal.",
              )}
            </Note>
          )}
          <Summary report={shown} say={say} />
          <Pad say={say} strokes={strokes} onClear={clear} onStart={() => dialog.update()} />
          <div class="grid">
            <Field label={say("Name des Unterzeichners")} cls="c5">
              <TextInput id="signer" value={told.name} onChange={(name) => set({ name })} />
            </Field>
            <div class="c7">
              <Check checked={told.isConfirmed} onChange={(isConfirmed) => set({ isConfirmed })}>
                {say(
                  "Die aufgeführten Arbeiten, Arbeitszeiten und Materialien wurden ausgeführt und werden bestätigt.",
                )}
              </Check>
            </div>
          </div>
          <Err text={failure} />
        </div>
      );
    },
    actions: [
      { label: t("Abbrechen") },
      { label: t("Unterschrift speichern"), cls: "btn-primary", icon: "check", onClick: store },
    ],
  });
}

/**
 * Written out as literals, so a call of fail with another text does not compile.
 */
type Missing =
  | "Bitte im Feld unterschreiben."
  | "Bitte den Namen des Unterzeichners angeben."
  | "Bitte die Bestätigung ankreuzen.";

function fail(text: Missing): void {
  toast(t(text), { kind: "err" });
}

function Summary({ report, say }: { report: WorkReport; say: Say }) {
  // The same forCustomer that is applied on saving, so the customer reads the wording that gets
  // stored. Lines without a quantity above 0 are not listed.
  const done = forCustomer(firm(), report).lines.filter(({ qty }) => Number(qty) > 0);
  return (
    <>
      {/* The customer begins here, not at his name. */}
      <div class="first" tabIndex={-1} autofocus>
        <Facts
          rows={[
            [say("Auftraggeber"), custName(byId(firm().customers, report.customerId)) || "—"],
            [say("Baustelle"), siteOf(report.siteId)?.name || "—"],
            [say("Datum"), dayText(report)],
            [say("Arbeitsstunden"), hoursText(report, say("Std."))],
          ]}
        />
      </div>
      {done.length > 0 && (
        <ul class="done-list">
          {done.map(({ id, qty, unit, name, desc }) => (
            <li key={id}>
              <b>
                {fmtNum(qty, 4)} {unitText(unit, langOf(report))}
              </b>
              <span>{joined(" ", name, desc && `(${desc})`)}</span>
            </li>
          ))}
        </ul>
      )}
      {report.work && <p class="plain-text">{report.work}</p>}
    </>
  );
}

// ---- The pad ----

/** In units of the pad: a hand at rest adds nothing. */
const STEP = 1.5;

interface PadProps {
  say: Say;
  /** Grows as the customer writes. */
  strokes: Strokes;
  onClear(): void;
  onStart(): void;
}

function Pad({ say, strokes, onClear, onStart }: PadProps) {
  // Points are pushed into the array in place, which Preact doesn't notice. The counter exists to
  // force a new drawing.
  const [, redraw] = useState(0);
  const [pointer, setPointer] = useState<number | null>(null);

  const place = (event: PointerEvent, pad: Element): [number, number] => {
    // Measured each time: the dialog may have been scrolled.
    const { left, top, width, height } = pad.getBoundingClientRect();
    // Turns pixels into pad units with one decimal. At 100 of 300 pixels and a most of 500, the
    // 166.66… becomes 1667 after the tenfold rounding, and then 166.7.
    const units = (at: number, length: number, most: number) =>
      Math.round((at / length) * most * 10) / 10;
    return [units(event.clientX - left, width, PAD.w), units(event.clientY - top, height, PAD.h)];
  };
  const draw = (event: PointerEvent, pad: Element) => {
    // The stroke begun by the last press. If the pad was cleared while the pointer was down there
    // is none, and the points are dropped.
    const stroke = strokes.at(-1);
    // The browser may merge several positions into one move event; taking them apart keeps fast
    // curves round. Without that method the event itself serves.
    for (const each of event.getCoalescedEvents?.() ?? [event]) {
      const point = place(each, pad);
      const last = stroke?.at(-1);
      // Measured from the last point kept, so slow movement adds up until it counts. After 10,10
      // the point 11,11 is 1.41 away and skipped, while 11,12 is 2.24 away and kept.
      if (last && Math.hypot(point[0] - last[0], point[1] - last[1]) < STEP) continue;
      stroke?.push(point);
    }
    redraw((n) => n + 1);
  };
  const end = (event: PointerEvent) => {
    if (event.pointerId === pointer) setPointer(null);
  };

  return (
    <div class="pad">
      <svg
        viewBox={`0 0 ${PAD.w} ${PAD.h}`}
        role="img"
        aria-label={t("Unterschrift")}
        onPointerDown={(event) => {
          // One pointer draws at a time: a second finger or a resting palm is ignored until the
          // first is lifted. Other mouse buttons don't draw.
          if (pointer !== null || event.button !== 0) return;
          event.preventDefault();
          try {
            // With the capture, moves and the release still arrive here when the pointer leaves
            // the pad.
            event.currentTarget.setPointerCapture(event.pointerId);
          } catch {
            // Such a device draws all the same, as long as it stays on the pad.
          }
          setPointer(event.pointerId);
          // The stroke is added before onStart draws the dialog, so the dot shows and the hint
          // disappears at the first touch.
          strokes.push([place(event, event.currentTarget)]);
          onStart();
        }}
        onPointerMove={(event) => {
          if (event.pointerId === pointer) draw(event, event.currentTarget);
        }}
        onPointerUp={end}
        onPointerCancel={end}
      >
        {strokes.map((points, i) => (
          // A line to itself is a dot.
          <polyline key={i} points={[...points, ...points.slice(-1)].join(" ")} />
        ))}
      </svg>
      {strokes.length === 0 && (
        <span class="pad-hint">{say("Hier mit Finger, Stift oder Maus unterschreiben")}</span>
      )}
      <Button cls="btn-ghost btn-sm" icon="refresh" onClick={onClear}>
        {say("Neu")}
      </Button>
    </div>
  );
}
