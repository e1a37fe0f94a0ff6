// One row of the list of positions.

import { Component, type ComponentChildren } from "preact";
import { type Cents, fmtAmount, fmtNum } from "../../../core/base/money.ts";
import * as region from "../../../core/base/region.ts";
import { TYPE_LABEL, TYPES } from "../../../core/data/index.ts";
import type { Item } from "../../../core/documents/doc.ts";
import { editItem } from "../../../core/documents/editing/items.ts";
import { t, tColon } from "../../base/i18n.ts";
import { GrowArea, Icon, NumberInput, PlainSelect, RowMenu } from "../../ui/index.tsx";
import { ImgChip } from "../pictures/chip.tsx";
import { addItem } from "./adding.ts";
import { Cell } from "./cells.tsx";
import { openColour } from "./colour.tsx";
import { rowItems } from "./rowMenu.ts";
import { NameCell } from "./services.tsx";
import { UnitCell } from "./unit.tsx";
import { asIssued, editItems } from "./work.ts";

/** Where a dragged row would land. */
export interface Mark {
  /**
   * Id of the row being moved.
   */
  dragged: string;
  /**
   * Id of the row under the pointer. Right after the drag starts it equals dragged.
   */
  id: string;
  /**
   * True when the pointer is in the lower half of that row, so the dragged one goes after it.
   */
  isBelow: boolean;
}

/**
 * Row compares these one by one by identity. A prop that is built anew at each draw, such as an
 * inline function or a fresh object, would redraw all rows at every key press. The state setter
 * passed as onMark keeps its identity.
 */
interface RowProps {
  item: Item;
  no: string;
  /** The line's sum, or that of the section below a heading. */
  amount: Cents | undefined;
  /**
   * Offers have the checkbox that makes an item optional.
   */
  isOffer: boolean;
  /**
   * Without it the choice of the tax rate is left out.
   */
  isTaxed: boolean;
  isLocked: boolean;
  isFresh: boolean;
  /**
   * Null for a row that is neither dragged nor the target.
   */
  mark: Mark | null;
  onMark(mark: Mark | null): void;
  /** The language that the row was drawn in. */
  words: string;
}

export class Row extends Component<RowProps> {
  /**
   * Relies on edits replacing an item instead of changing it in place: a mutated item would still
   * be the same object, and the row would go on showing the old values. Going through the keys of
   * the next props is enough because Positions passes the same names each time.
   */
  override shouldComponentUpdate(next: RowProps): boolean {
    return (Object.keys(next) as (keyof RowProps)[]).some(
      (name) => next[name] !== this.props[name],
    );
  }

  override render() {
    const { item, no, isLocked, isFresh, mark, onMark } = this.props;
    const { id, kind } = item;
    // A row held over itself is no target, so it shows no line for the drop.
    const isTarget = mark?.id === id && mark.dragged !== id;
    const cls = [
      "pos",
      kind,
      item.optional && "optional",
      isFresh && "fresh",
      mark?.dragged === id && "dragged",
      isTarget && (mark.isBelow ? "drop-below" : "drop-above"),
    ];
    return (
      // biome-ignore lint/a11y/noStaticElementInteractions: rows are also moved through their menus
      <div
        class={cls.filter(Boolean).join(" ")}
        data-id={id}
        onDragOver={({ currentTarget, clientY }) => {
          // Something other than a row may be dragged across, such as selected text. It must not
          // set a mark, or the list would take the drop away from the field.
          if (!dragged) return;
          const { top, height } = currentTarget.getBoundingClientRect();
          // With top 100 and height 40 the middle is 120: a pointer at 125 is below, one at
          // exactly 120 still counts as above.
          const isBelow = clientY > top + height / 2;
          // The browser repeats dragover even while the pointer rests, so only a new row or a new
          // half is reported. A row just entered has no mark with its own id yet and therefore
          // reports at once.
          if (mark?.id !== id || mark.isBelow !== isBelow) onMark({ dragged, id, isBelow });
        }}
      >
        <Grip id={id} isLocked={isLocked} onMark={onMark} />
        <span class="no">{no || <KindIcon kind={kind} />}</span>
        <Content {...this.props} />
        <Amount {...this.props} />
        {isLocked ? <span /> : <RowMenu items={() => rowItems(id)} />}
      </div>
    );
  }
}

/**
 * Id of the row on its way, "" when there is none. It is shared by the whole module because rows
 * that aren't concerned get a null mark and couldn't tell from their props what is being dragged.
 * Grip sets and clears it; the dragover of a row reads it.
 */
let dragged = "";

interface GripProps {
  id: string;
  isLocked: boolean;
  onMark(mark: Mark | null): void;
}

/**
 * The grip alone is draggable, not the whole row, which leaves the mouse free to select text in
 * the fields.
 */
function Grip({ id, isLocked, onMark }: GripProps) {
  if (isLocked) return null;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the mouse's way; the row menu has the keyboard's
    <span
      class="grip"
      draggable
      title={t("Ziehen zum Sortieren")}
      onDragStart={(event) => {
        dragged = id;
        // The grip has to stay a direct child of the row's element, else the drag image would show
        // something other than the row.
        const row = event.currentTarget.parentElement;
        if (row) event.dataTransfer?.setDragImage(row, 8, 16);
        // Some browsers start no drag unless data was set. The drop doesn't read it; the id
        // travels in the mark.
        event.dataTransfer?.setData("text/plain", "");
        // Names the row as its own target at first, which gives it the dragged look without a line
        // for the drop.
        onMark({ dragged: id, id, isBelow: false });
      }}
      onDragEnd={() => {
        // Also comes when the drag is cancelled or ends outside the list. The event then bubbles
        // up to the list, which clears its mark.
        dragged = "";
      }}
    >
      <Icon name="grip" />
    </span>
  );
}

/**
 * Stands in for a missing number.
 */
function KindIcon({ kind }: Pick<Item, "kind">) {
  return <Icon name={kind === "break" ? "file" : "text"} cls="sm" />;
}

function Amount({ item, amount, isOffer, isLocked }: RowProps): ComponentChildren {
  const { id, kind, optional } = item;
  // For a text or a page break the result isn't used.
  const sum = fmtAmount(amount);
  switch (kind) {
    case "title":
      return (
        <span class="amount">
          <small>{t("Summe")}</small> {sum}
        </span>
      );
    // The sum of an optional item stands in brackets. In a locked offer the checkbox is shown only
    // where it is ticked, so one still sees which items are optional.
    case "item":
      return (
        <span class="amount">
          {optional ? `(${sum})` : sum}
          {isOffer && (optional || !isLocked) && (
            <label class="check">
              <input
                type="checkbox"
                checked={optional}
                onChange={({ currentTarget }) => {
                  // Read before the edit, because currentTarget is reset once the event has been
                  // dispatched.
                  const { checked } = currentTarget;
                  editItems((items) => editItem(items, id, { optional: checked }));
                }}
              />
              {t("Optional")}
            </label>
          )}
        </span>
      );
    // An empty element holds the place of the sum, so the menu stays the last cell of the row.
    case "text":
    case "break":
      return <span />;
  }
}

function Content(props: RowProps): ComponentChildren {
  const { item, isLocked } = props;
  // The one way by which the fields below reach the document. It names the item by id, so it
  // doesn't matter where the row stands, and passes just the fields that changed.
  const change = (changes: Partial<Item>) =>
    editItems((items) => editItem(items, item.id, changes));
  switch (item.kind) {
    case "title":
      return (
        <div class="block">
          <input
            class="cell name"
            type="text"
            autocomplete="off"
            placeholder={t("Überschrift, z. B. Pflasterarbeiten")}
            aria-label={t("Überschrift")}
            value={item.name}
            onInput={({ currentTarget }) => change({ name: currentTarget.value })}
          />
        </div>
      );
    case "break":
      return (
        <div class="page-break">
          <span>{t("Seitenumbruch – der Rest beginnt auf einer neuen Seite")}</span>
        </div>
      );
    // A text row keeps its words in name, as a heading does; desc is edited on items alone.
    case "text":
      return (
        <div class="block">
          <GrowArea
            cls="cell name text"
            placeholder={t("Freier Text, z. B. Hinweise zur Ausführung")}
            aria-label={t("Textzeile")}
            value={item.name}
            onChange={(name) => change({ name })}
          />
          {item.img && <ImgChip item={item} isLocked={isLocked} />}
        </div>
      );
    // The chips for colour and picture appear once there is one; the first is added through the
    // row menu.
    case "item":
      return (
        <div class="block">
          <div class="what">
            <NameCell item={item} />
            <GrowArea
              cls="cell desc"
              placeholder={t("Beschreibung (optional)")}
              aria-label={t("Beschreibung")}
              value={item.desc}
              onChange={(desc) => change({ desc })}
            />
            {item.color && (
              <button
                type="button"
                class="pos-chip"
                title={t("Farbton ändern")}
                disabled={isLocked}
                onClick={() => openColour(item.id)}
              >
                <Icon name="palette" cls="sm" />
                {tColon("Farbton")} <b>{item.color}</b>
              </button>
            )}
            {item.img && <ImgChip item={item} isLocked={isLocked} />}
          </div>
          <Figures {...props} change={change} />
        </div>
      );
  }
}

/**
 * Gets change from Content, so these fields are written in the same way as name and description.
 */
function Figures(props: RowProps & { change(changes: Partial<Item>): void }) {
  const { item, isTaxed, change } = props;
  const rates = asIssued(() => region.get().vat);
  // An item may carry a rate that isn't in the list. With rates 19, 7 and 0 and an item at 16 the
  // choices become 19, 7, 0 and 16; without this the select would have no entry for the item's own
  // value.
  const all = rates.includes(item.vat) ? rates : [...rates, item.vat];
  return (
    <div class="much">
      <Cell cls="qty" label={t("Menge")}>
        <NumberInput
          cls="cell"
          aria-label={t("Menge")}
          most={4}
          value={item.qty}
          onChange={(qty) => change({ qty })}
        />
      </Cell>
      <Cell cls="unit" label={t("Einheit")}>
        <UnitCell value={item.unit} onChange={(unit) => change({ unit })} />
      </Cell>
      <Cell cls="price" label={asIssued(() => t("Einzelpreis €"))}>
        <NumberInput
          cls="cell"
          aria-label={asIssued(() => t("Einzelpreis €"))}
          least={2}
          most={4}
          value={item.price}
          onChange={(price) => change({ price })}
          onKeyDown={(event) => {
            // While an input method is composing, Enter confirms its text and must not add a row.
            if (event.key !== "Enter" || event.isComposing) return;
            event.preventDefault();
            // Passes this row's id along, unlike the buttons below the list, so typing can go on
            // from one item to the next.
            addItem("item", null, item.id);
          }}
        />
      </Cell>
      <div class="rest">
        <Cell
          cls="type"
          label={region.has("s35a") ? t("Art der Leistung (für § 35a)") : t("Art der Leistung")}
        >
          <PlainSelect
            cls="cell sel"
            aria-label={t("Art")}
            value={item.type}
            choices={TYPES.map((type) => [type, t(TYPE_LABEL[type])])}
            onChange={(type) => change({ type })}
          />
        </Cell>
        {isTaxed && (
          <Cell
            cls="vat"
            label={asIssued(() => t("Umsatzsteuer"))}
            name={asIssued(() => t("USt."))}
          >
            <PlainSelect
              cls="cell sel"
              value={item.vat}
              choices={all.map((rate) => [rate, `${fmtNum(rate, 1)} %`])}
              onChange={(vat) => change({ vat })}
            />
          </Cell>
        )}
        <Cell cls="discount" label={t("Rabatt auf diese Position")} name={t("Rabatt %")}>
          <NumberInput
            cls="cell"
            most={2}
            blank={0}
            placeholder="0"
            value={item.discount}
            onChange={(discount) => change({ discount })}
          />
        </Cell>
      </div>
    </div>
  );
}
