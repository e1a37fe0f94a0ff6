// Tables. A long one draws only the rows that can be seen.

import type { ComponentChildren, TargetedKeyboardEvent } from "preact";
import { useLayoutEffect, useMemo, useRef, useState } from "preact/hooks";
import { t } from "../base/i18n.ts";
import { Icon } from "./marks.tsx";
import { type MenuItem, menu } from "./menu.tsx";

const ROW = 48;
const GROUP_HEAD = 32;
/** Rows drawn beyond both edges, so that scrolling meets drawn ones. */
const SPARE = 6;

interface Range {
  from: number;
  to: number;
}

/**
 * Which of `count` rows of equal height to draw. `ref` belongs to the element that holds them all; the
 * next element around it that scrolls decides what is seen. With something between the rows, `tops` says where each
 * begins, and where the last one ends.
 */
export function useVisible<E extends HTMLElement>(
  count: number,
  height = ROW,
  tops?: readonly number[],
) {
  const ref = useRef<E>(null);
  const [range, setRange] = useState<Range>({ from: 0, to: Math.ceil(innerHeight / height) });
  useLayoutEffect(() => {
    const holder = ref.current;
    if (!holder) return;
    const scroller = scrollerOf(holder);
    const rowAt = (y: number) => (tops ? tops.findLastIndex((top) => top <= y) : y / height);
    const look = () => {
      const above = scroller.getBoundingClientRect().top - holder.getBoundingClientRect().top;
      // Steps of several rows: one redraw for many scroll events.
      const first = Math.floor(rowAt(above) / SPARE) * SPARE - SPARE;
      const below = rowAt(above + scroller.clientHeight);
      const to = Math.ceil(below / SPARE) * SPARE + SPARE;
      const from = Math.max(0, Math.min(first, count - (to - first)));
      setRange((old) => (old.from === from && old.to === to ? old : { from, to }));
    };
    look();
    scroller.addEventListener("scroll", look, { passive: true });
    const sizes = new ResizeObserver(look);
    sizes.observe(scroller);
    return () => {
      scroller.removeEventListener("scroll", look);
      sizes.disconnect();
    };
  }, [count, height, tops]);
  // One is drawn even out of sight: the Tab key has to find the way into the list.
  const from = Math.min(range.from, Math.max(0, count - 1));
  const to = Math.min(Math.max(range.to, from + 1), count);
  const topOf = (row: number) => tops?.[row] ?? row * height;
  return { ref, from, to, above: topOf(from), below: topOf(count) - topOf(to) };
}

function scrollerOf(element: HTMLElement): HTMLElement {
  for (let at = element.parentElement; at; at = at.parentElement) {
    if (/auto|scroll/.test(getComputedStyle(at).overflowY)) return at;
  }
  return document.documentElement;
}

export interface Column<Row> {
  /** Names the column for sorting, and its class for a width in the view's styles. */
  id: string;
  head: ComponentChildren;
  /** Pixels, or a length of CSS; columns without it share the rest. */
  width?: number | string;
  /** "num" for amounts, "after-num" behind them; "wide-only" folds away in narrow windows, "roomy-only" on laptops too. */
  cls?: string;
  sortable?: boolean;
  /** A column that folds into this one in narrow windows: its sorting moves here. */
  folded?: { id: string; head: ComponentChildren };
  cell(row: Row): ComponentChildren;
  /** The whole text, for a cell that may be cut. */
  title?(row: Row): string;
  /** Stands below the column, in a line that stays in view. */
  sum?: ComponentChildren;
}

export interface Sort {
  by: string;
  down: boolean;
}

interface TableProps<Row> {
  /** Read aloud. */
  label: string;
  rows: readonly Row[];
  columns: readonly Column<Row>[];
  keyOf(row: Row): string;
  onOpen?(row: Row): void;
  menuOf?(row: Row): Parameters<typeof menu>[1];
  sort?: Sort;
  onSort?(sort: Sort): void;
  /** "off" dims a row. */
  rowCls?(row: Row): string;
  isChosen?(row: Row): boolean;
  /** Rows of one group follow each other, below its head. */
  groupOf?(row: Row): string;
  groupHead?(group: string): ComponentChildren;
  rowHeight?: number;
  cls?: string;
}

/**
 * How high the rows are that were drawn. Words of several lines make some higher than planned, in narrow windows above
 * all; whoever scrolls would skip as much of the list.
 */
function useHeights(planned: number) {
  const heights = useRef(new Map<string, number>()).current;
  /** Counts the surprises. */
  const [found, setFound] = useState(0);
  const measure = (body: HTMLTableSectionElement | null) => {
    let isNew = false;
    for (const { dataset, offsetHeight } of body?.rows ?? []) {
      // A hidden table tells nothing.
      if (!dataset.row || !offsetHeight) continue;
      isNew ||= offsetHeight !== (heights.get(dataset.row) ?? planned);
      heights.set(dataset.row, offsetHeight);
    }
    if (isNew) setFound((n) => n + 1);
  };
  return { heights, found, measure };
}

export function Table<Row>(props: TableProps<Row>) {
  const { rows, columns, keyOf, onOpen, menuOf, groupOf, rowHeight = ROW } = props;
  /** The group that begins with a row. */
  const begunBy = (at: number) => {
    const [row, before] = [rows[at], rows[at - 1]];
    const group = row && groupOf?.(row);
    return before && groupOf?.(before) === group ? undefined : group;
  };
  const { heights, found, measure } = useHeights(rowHeight);
  const tops = useMemo(() => {
    if (!groupOf && found === 0) return undefined;
    const known = [...heights.values()];
    const usual = known.reduce((sum, height) => sum + height, rowHeight) / (known.length + 1);
    let top = 0;
    const ends = rows.map((row, at) => {
      top += heights.get(keyOf(row)) ?? usual;
      if (begunBy(at) !== undefined) top += GROUP_HEAD;
      return top;
    });
    return [0, ...ends];
  }, [rows, rowHeight, found]);
  const visible = useVisible<HTMLTableSectionElement>(rows.length, rowHeight, tops);
  useLayoutEffect(() => measure(visible.ref.current));
  const [current, setCurrent] = useState("");
  // One row is reached by Tab, the others by arrows.
  const currentAt = Math.max(
    0,
    rows.findIndex((row) => keyOf(row) === current),
  );
  const tabStop = Math.min(Math.max(currentAt, visible.from), visible.to - 1);

  const press = (event: TargetedKeyboardEvent<HTMLTableRowElement>, row: Row) => {
    if (event.target !== event.currentTarget) return;
    const { key, currentTarget } = event;
    const step =
      key === "ArrowDown"
        ? "nextElementSibling"
        : key === "ArrowUp"
          ? "previousElementSibling"
          : null;
    let next = step && currentTarget[step];
    if (step && next?.matches(".group")) next = next[step];
    if (next instanceof HTMLElement && next.tabIndex >= -1 && next.dataset.row) {
      event.preventDefault();
      next.focus({ preventScroll: true });
      next.scrollIntoView({ block: "nearest" });
    } else if (key === "Enter" && onOpen) {
      event.preventDefault();
      onOpen(row);
    }
  };

  return (
    <table
      class={`table ${onOpen ? "rows" : ""} ${props.cls ?? ""}`}
      aria-label={props.label}
      aria-rowcount={rows.length + 1}
    >
      <colgroup>
        {columns.map(({ id, width, cls = "" }) => (
          <col
            key={id}
            class={`${id} ${cls}`}
            style={width ? { width: typeof width === "number" ? `${width}px` : width } : undefined}
          />
        ))}
        {menuOf && <col class="row-end" />}
      </colgroup>
      <thead>
        <tr>
          {columns.map((column) => (
            <Head key={column.id} column={column} sort={props.sort} onSort={props.onSort} />
          ))}
          {menuOf && (
            <th>
              <span class="sr">{t("Aktionen")}</span>
            </th>
          )}
        </tr>
      </thead>
      <tbody ref={visible.ref}>
        <Gap height={visible.above} />
        {rows.slice(visible.from, visible.to).flatMap((row, i) => {
          const key = keyOf(row);
          const at = visible.from + i;
          const group = begunBy(at);
          const head = group !== undefined && (
            <GroupHead key={`group ${group}`} columns={columns} hasMenu={Boolean(menuOf)}>
              {props.groupHead?.(group)}
            </GroupHead>
          );
          return [
            ...(head ? [head] : []),
            <tr
              key={key}
              data-row={key}
              class={props.rowCls?.(row)}
              style={{ height: `${rowHeight}px` }}
              tabIndex={at === tabStop ? 0 : -1}
              aria-rowindex={at + 2}
              aria-selected={props.isChosen?.(row)}
              onFocus={() => setCurrent(key)}
              onKeyDown={(event) => press(event, row)}
              onClick={(event) => {
                if (onOpen && !isControl(event.target, event.currentTarget)) onOpen(row);
              }}
            >
              {columns.map(({ id, cls, cell, title }) => (
                <td key={id} class={cls} title={title?.(row)}>
                  {cell(row)}
                </td>
              ))}
              {menuOf && (
                <td>
                  <RowMenu items={() => menuOf(row)} isReached={at === tabStop} />
                </td>
              )}
            </tr>,
          ];
        })}
        <Gap height={visible.below} />
      </tbody>
      {columns.some(({ sum }) => sum !== undefined) && (
        <tfoot>
          <tr>
            {columns.map(({ id, cls, sum }) => (
              <td key={id} class={cls}>
                {sum}
              </td>
            ))}
            {menuOf && <td />}
          </tr>
        </tfoot>
      )}
    </table>
  );
}

/** A click on a link, a button or selected text in the row doesn't open the row. */
function isControl(target: EventTarget | null, row: HTMLElement): boolean {
  const control = (target as HTMLElement).closest("a, button, input, select, label, textarea");
  return (control !== null && row.contains(control)) || String(getSelection()) !== "";
}

/** One cell alone: a wider one would bring back the columns that fold away. */
function Gap({ height }: { height: number }) {
  if (height <= 0) return null;
  return (
    <tr class="gap">
      <td style={{ height: `${height}px` }} />
    </tr>
  );
}

interface GroupHeadProps {
  columns: readonly Pick<Column<never>, "cls">[];
  hasMenu: boolean;
  children: ComponentChildren;
}

/** Columns that fold away have a cell of their own, which folds with them. */
function GroupHead({ columns, hasMenu, children }: GroupHeadProps) {
  const counts = ["wide-only", "roomy-only"].map(
    (fold) => [fold, columns.filter(({ cls }) => cls?.includes(fold)).length] as const,
  );
  const folding = counts.reduce((sum, [, count]) => sum + count, 0);
  return (
    <tr class="group">
      <td
        colSpan={columns.length + Number(hasMenu) - folding}
        style={{ height: `${GROUP_HEAD}px` }}
      >
        {children}
      </td>
      {counts.map(([fold, count]) => count > 0 && <td key={fold} class={fold} colSpan={count} />)}
    </tr>
  );
}

type OnSort = ((sort: Sort) => void) | undefined;

function Head<Row>(props: { column: Column<Row>; sort: Sort | undefined; onSort: OnSort }) {
  const { column, sort, onSort } = props;
  const direction = sort?.down ? "descending" : "ascending";
  return (
    <th class={column.cls} scope="col" aria-sort={sort?.by === column.id ? direction : undefined}>
      {column.sortable && onSort ? (
        <SortButton column={column} sort={sort} onSort={onSort} />
      ) : (
        column.head
      )}
      {column.folded && onSort && (
        <SortButton column={column.folded} sort={sort} onSort={onSort} cls="narrow" />
      )}
    </th>
  );
}

function SortButton(props: {
  column: Pick<Column<never>, "id" | "head">;
  sort: Sort | undefined;
  onSort(sort: Sort): void;
  cls?: string;
}) {
  const { column, sort, onSort, cls } = props;
  const isSorted = sort?.by === column.id;
  return (
    <button
      type="button"
      class={`${cls ?? ""} ${isSorted ? "sorted" : ""}`}
      onClick={() => onSort({ by: column.id, down: isSorted ? !sort.down : false })}
    >
      {column.head}
      {isSorted && <Icon name={sort.down ? "arrowDown" : "arrowUp"} />}
    </button>
  );
}

interface RowMenuProps {
  items(): readonly (MenuItem | false | null | undefined | "" | 0)[];
  isReached?: boolean;
}

/** The rare actions of a record, at the end of its row. */
export function RowMenu({ items, isReached = true }: RowMenuProps) {
  return (
    <button
      type="button"
      class="row-menu"
      aria-haspopup="menu"
      aria-label={t("Aktionen")}
      title={t("Aktionen")}
      tabIndex={isReached ? 0 : -1}
      onClick={(event) => menu(event.currentTarget, items())}
    >
      <Icon name="more" />
    </button>
  );
}
