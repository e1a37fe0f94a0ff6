// The dialog in which somebody asks for clothing, for himself or for another person.

import { useState } from "preact/hooks";
import { storeIn } from "../../../core/base/changes.ts";
import { todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { Failure } from "../../../core/failures.ts";
import {
  account,
  type GearItem,
  type GearLine,
  type GearRequest,
  isOffered,
  log,
  newRequest,
  nextNo,
  sizesOf,
  statusOf,
  wholeQty,
} from "../../../core/fleet/gear.ts";
import { empName } from "../../../core/staff/employee.ts";
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { staff } from "../../sites/fields.tsx";
import { joins } from "../../staff/joins.ts";
import {
  Button,
  Check,
  DateInput,
  Fault,
  Field,
  GrowArea,
  NumberInput,
  Select,
  TextInput,
  useOwnId,
} from "../../ui/index.tsx";
import { userName } from "../records.ts";
import { employeeOf, G, mayChange, ownSize, requestOf } from "./records.ts";

/**
 * One entry per item in the draft. An entry with quantity 0 is allowed while the form is open and
 * is dropped when the lines are built.
 */
interface Chosen {
  qty: number;
  /** Until somebody chooses another one it is the person's own. */
  size?: string;
}

/** What was chosen of each item, by its id. It becomes the lines of the request. */
type Draft = GearRequest & { chosen?: Readonly<Record<string, Chosen>> };

/**
 * Edits the given request, or starts a new one. empId matters just for a new one, where it presets
 * the person.
 */
export function requestDialog(request?: GearRequest, empId?: string): void {
  if (!mayChange()) return;
  const draft = request ?? newRequest(empId);
  // Turns the lines into a lookup by item id, which the form can change entry by entry. It holds
  // one entry per item, so a request is expected to have one line per item.
  const chosen = Object.fromEntries(
    draft.lines.map(({ itemId, qty, size }) => [itemId, { qty, size }]),
  );
  recordDialog<Draft, GearRequest>({
    size: "lg",
    cls: "gear-request",
    title: request ? t("Antrag {n}", { n: request.no }) : t("Antrag für Kleidung und Ausrüstung"),
    record: request,
    draft: { ...draft, chosen },
    Form,
    // Takes chosen out of the draft and turns it into lines, so this helper field never reaches
    // the stored request. An emptied date becomes today, and a reason of nothing but spaces
    // becomes empty.
    tidy({ chosen, ...entered }) {
      return {
        ...entered,
        date: entered.date || todayISO(),
        reason: entered.reason.trim(),
        comment: entered.comment.trim(),
        lines: linesOf(entered, chosen),
      };
    },
    // The lines are what is tested, but the fault is filed under chosen, because that is the name
    // under which Form shows it beside the items.
    check: ({ empId, lines, replace, reason }) => ({
      empId: empId ? undefined : t("Bitte die Person wählen."),
      chosen: lines.length > 0 ? undefined : t("Bitte mindestens einen Artikel mit Menge angeben."),
      reason: replace && !reason ? t("Bitte den Grund für den Ersatz angeben.") : undefined,
    }),
    store,
    ok: request ? t("Speichern") : t("Antrag senden"),
    // The number comes from the stored record, since a new request gets its number just before it
    // is stored.
    saved: ({ no }) => (request ? t("Antrag gespeichert.") : t("Antrag {n} gesendet.", { n: no })),
    after: () => joins.phones?.kick(),
  });
}

function store(entered: GearRequest, opened: GearRequest | undefined): GearRequest | undefined {
  // Reads the present state of the record, since opened is as old as the dialog. If somebody has
  // approved or refused it since, the statuses differ and the failure below stops the saving.
  const now = opened && requestOf(opened.id);
  // Whoever decided meanwhile has read other lines.
  if (now && statusOf(now) !== "gesendet") throw new Failure("gear:decided");
  // Assigned at storing and not at opening, so an abandoned dialog uses up no number. An edited
  // request keeps the one it has.
  if (!opened) entered.no = nextNo(firm(), entered.date);
  const stored = storeIn(G().requests, entered, opened);
  // The entry goes into the record that storeIn returns. If it returns nothing, there is nothing
  // to log.
  if (stored) log(stored, userName(), opened ? "geändert" : "gesendet");
  return stored;
}

/** What can be asked for, and what the request holds of items that are offered no more. */
function itemsFor({ lines }: GearRequest): GearItem[] {
  return G().items.filter(
    (item) => isOffered(item) || lines.some((line) => line.itemId === item.id),
  );
}

function linesOf(request: GearRequest, chosen: Draft["chosen"] = {}): GearLine[] {
  const { items } = G();
  const lineOf = (id: string) => request.lines.find(({ itemId }) => itemId === id);
  const employee = employeeOf(request);
  // Items still in the list come first, in the list's order. Lines whose item has been deleted
  // altogether follow unchanged: the form has no row for them, so they would otherwise be lost on
  // saving.
  return [
    ...itemsFor(request).flatMap((item) => {
      // An untouched item has quantity 0 and is dropped below. If just a quantity was entered, the
      // size falls back to the person's own: { qty: 2 } for somebody with clothes size "L" becomes
      // 2 pieces in "L". An empty size chosen on purpose stays empty.
      const { qty = 0, size = ownSize(item, employee) } = chosen[item.id] ?? {};
      // What was already booked on the old line is carried over, because the line is built anew
      // and would otherwise lose it.
      const issued = lineOf(item.id)?.issued ?? [];
      return qty > 0 ? { itemId: item.id, name: item.name, qty, size, issued } : [];
    }),
    ...request.lines.filter(({ itemId }) => !byId(items, itemId)),
  ];
}

function Form({ draft, bind, faults }: FormProps<Draft>) {
  const label = useOwnId();
  // He can be chosen again, also if he has left the firm.
  const [first] = useState(draft.empId);
  const { value: chosen = {}, onChange } = bind("chosen");
  // The allotment is that of the request's year, so changing the date to another year changes the
  // rests shown.
  const year = Number((draft.date || todayISO()).slice(0, 4));
  // Its own quantities are still to be had.
  const rows = draft.empId ? account(firm(), draft.empId, year, draft.id) : [];
  // Follows the person chosen in the draft, so another person brings other suggested sizes for
  // items without a size of their own.
  const employee = employeeOf(draft);
  return (
    <div class="grid">
      <Field cls="c8" label={t("Person")} error={faults.empId}>
        <Select
          {...bind("empId")}
          choices={[
            ["", t("— wählen —")],
            ...staff([first, draft.empId]).map((person) => [person.id, empName(person)] as const),
          ]}
        />
      </Field>
      <Field cls="c4" label={t("Antragsdatum")}>
        <DateInput {...bind("date")} />
      </Field>
      <fieldset
        class={`c12 field gear-items ${faults.chosen ? "is-error" : ""}`}
        aria-labelledby={label}
      >
        <span class="label" id={label}>
          {t("Artikel")}
        </span>
        <ul>
          {itemsFor(draft).map((item) => (
            <ItemRow
              key={item.id}
              item={item}
              rest={rows.find((row) => row.item.id === item.id)?.rest}
              own={ownSize(item, employee)}
              chosen={chosen[item.id]}
              onChange={(part) => {
                // A size may be picked before any quantity. The 0 keeps the entry complete until
                // then.
                const before = chosen[item.id] ?? { qty: 0 };
                // Builds a new object and does not alter the old one, which is read-only by type.
                // The row sends just what changed: { qty: 3 } merged into { qty: 2, size: "M" }
                // gives 3 in "M".
                onChange({ ...chosen, [item.id]: { ...before, ...part } });
              }}
            />
          ))}
        </ul>
        {faults.chosen && <Fault text={faults.chosen} />}
      </fieldset>
      <div class="c12">
        <Check checked={draft.replace} onChange={bind("replace").onChange}>
          {t("Ersatz ausserhalb der Zuteilung")}
          <small>{t("für beschädigte oder unbrauchbar gewordene Ausrüstung")}</small>
        </Check>
      </div>
      {draft.replace && (
        <Field cls="c12" label={t("Grund")} error={faults.reason}>
          <TextInput
            {...bind("reason")}
            placeholder={t("z. B. Schuhe auf der Baustelle beschädigt")}
          />
        </Field>
      )}
      <Field cls="c12" label={t("Kommentar")} hint={t("optional")}>
        <GrowArea {...bind("comment")} />
      </Field>
    </div>
  );
}

interface RowProps {
  item: GearItem;
  rest: number | undefined;
  /** The person's size. */
  own: string;
  chosen: Chosen | undefined;
  onChange(part: Partial<Chosen>): void;
}

function ItemRow({ item, rest, own, chosen, onChange }: RowProps) {
  // The same fallbacks as in linesOf, so the row shows the size that will be stored.
  const { qty = 0, size = own } = chosen ?? {};
  const name = tWord(item.name);
  // Items sized by model have no empty choice, while the others start with one, shown as a dash.
  // The current size is added at the end if it is missing, and the set keeps it from appearing
  // twice.
  const sizes = item.size === "model" ? sizesOf(item) : ["", ...sizesOf(item)];
  // Stops at 0, so a step down from 0 stays at 0. The size is not sent along and therefore keeps
  // its value.
  const step = (by: number) => onChange({ qty: Math.max(0, qty + by) });
  return (
    <li class={qty > 0 ? "on" : ""}>
      <span class="what">
        <b>{name}</b>
        <small>
          {rest === undefined
            ? t("festzulegen")
            : t("Rest {n} von {p}", { n: rest, p: item.perYear })}
        </small>
      </span>
      <span class="stepper">
        <Button
          cls="btn-secondary btn-sm btn-icon"
          tabIndex={-1}
          aria-label={t("{n}: weniger", { n: name })}
          disabled={qty === 0}
          onClick={() => step(-1)}
        >
          −
        </Button>
        <NumberInput
          cls="input input-sm"
          aria-label={t("{n}: Menge", { n: name })}
          most={0}
          blank={0}
          value={qty}
          onChange={(typed) => onChange({ qty: wholeQty(typed) })}
        />
        <Button
          cls="btn-secondary btn-sm btn-icon"
          tabIndex={-1}
          aria-label={t("{n}: mehr", { n: name })}
          onClick={() => step(1)}
        >
          +
        </Button>
      </span>
      <span class="unit">{tWord(item.unit)}</span>
      <Select
        cls="input-sm"
        aria-label={t("{n}: Grösse", { n: name })}
        value={size}
        // A phone may have told one that is in no table.
        choices={[...new Set([...sizes, size])].map((size) => [size, size || "—"])}
        onChange={(size) => onChange({ size })}
      />
    </li>
  );
}
