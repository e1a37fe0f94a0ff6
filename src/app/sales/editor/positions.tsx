// The list of positions. Typing changes a single row; the others are drawn again only when something of theirs changed.

import { useEffect, useLayoutEffect, useRef, useState } from "preact/hooks";
import { getLang } from "../../../core/base/i18n.ts";
import { cur, fmtAmount, fmtNum } from "../../../core/base/money.ts";
import { positions } from "../../../core/documents/calc.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { dropAt } from "../../../core/documents/editing/items.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { t } from "../../base/i18n.ts";
import { Button, Icon, menu } from "../../ui/index.tsx";
import { addItem, focusWanted, forgetFresh, isFresh } from "./adding.ts";
import { openCatalog } from "./catalog.tsx";
import { categoryItems, filled } from "./categories.tsx";
import { type Mark, Row } from "./row.tsx";
import { asIssued, editItems, locked, work } from "./work.ts";

/**
 * Reads the open document anew at each draw and derives numbers, sums and column widths from it.
 * The one state held here is the mark, which says where a dragged row would land: rows report it
 * through onMark, drop turns it into an edit of the items, and the edited document comes back
 * through work().
 */
export function Positions() {
  const { doc } = work();
  const list = useRef<HTMLDivElement>(null);
  const [mark, setMark] = useState<Mark | null>(null);
  const isLocked = locked();
  // Keyed by item id. A row without an entry gets "" as its number and shows an icon in that
  // place.
  const numbers = positions(doc.items);
  const { lines, sections } = totalsOf(doc);
  const amounts = [...Object.values(lines), ...Object.values(sections)];
  // Column widths as CSS custom properties. The same object is set on the head and on the list, so
  // both measure alike, and rows inherit the values. That keeps them out of the row's props: a
  // longer price can widen the column without drawing the other rows again.
  const widths = {
    "--no": longest(Object.values(numbers)),
    "--sum": longest(amounts.map((amount) => fmtAmount(amount))),
    "--qty": longest(doc.items.map(({ qty }) => fmtNum(qty, 4))),
    "--price": longest(doc.items.map(({ price }) => fmtNum(price, 4, 2))),
  };

  // Has no dependency list on purpose: a row that should take the focus is in the DOM only after
  // the draw that follows its edit, so the request is looked at after each one, before the browser
  // paints.
  useLayoutEffect(() => {
    if (list.current) focusWanted(list.current);
  });
  // Hands forgetFresh over as the cleanup, so it runs once, when the list is taken away, and not
  // on mounting.
  useEffect(() => forgetFresh, []);

  const drop = (event: Event) => {
    // Text may be dropped into a field too.
    if (!mark) return;
    // Keeps the browser from handling the drop in its own way.
    event.preventDefault();
    editItems((items) => dropAt(items, mark.dragged, mark.id, mark.isBelow));
    setMark(null);
  };

  // A row is given the mark only if it is the dragged one or the target. With A dragged over C, B
  // gets null and stays as it is; moving on to D redraws A, C and D. The words prop joins language
  // and currency, so a change of either redraws all rows, though Row itself never reads it.
  // Cancelling dragover is what lets the browser fire drop at all.
  return (
    <>
      {doc.items.length === 0 ? (
        <div class="no-positions">
          <Icon name="table" />
          <p>
            {t(
              "Noch keine Positionen. Fügen Sie Leistungen aus dem Katalog hinzu oder legen Sie eine freie Position an.",
            )}
          </p>
        </div>
      ) : (
        <div class="pos-head" style={widths}>
          <span>{t("Pos.")}</span>
          <span class="of-block">
            <span>{t("Bezeichnung")}</span>
            <span class="much">
              <span class="num">{t("Menge")}</span>
              <span>{t("Einheit")}</span>
              <span class="num">{asIssued(() => t("Einzelpreis €"))}</span>
            </span>
          </span>
          <span class="num">{asIssued(() => t("Gesamt €"))}</span>
          <span />
        </div>
      )}
      {/* biome-ignore lint/a11y/noStaticElementInteractions: rows are also moved through their menus */}
      <div
        ref={list}
        id="doc-items"
        style={widths}
        onDragOver={(event) => mark && event.preventDefault()}
        onDrop={drop}
        onDragEnd={() => setMark(null)}
      >
        {doc.items.map((item) => (
          <Row
            key={item.id}
            item={item}
            no={numbers[item.id] ?? ""}
            amount={item.kind === "title" ? sections[item.id] : lines[item.id]}
            isOffer={doc.type === "angebot"}
            isTaxed={doc.taxMode === "standard"}
            isLocked={isLocked}
            isFresh={isFresh(item.id)}
            mark={mark?.id === item.id || mark?.dragged === item.id ? mark : null}
            onMark={setMark}
            words={`${getLang()}${cur()}`}
          />
        ))}
      </div>
      {!isLocked && <AddButtons doc={doc} />}
    </>
  );
}

/**
 * Gives the length of the longest text in ch: "1", "12" and "1.10" make "4ch". The extra 0 covers
 * an empty list, where Math.max would otherwise answer -Infinity.
 */
function longest(texts: readonly string[]): string {
  return `${Math.max(...texts.map(({ length }) => length), 0)}ch`;
}

/**
 * Left out altogether while the document is locked. The category button needs an offer and at
 * least one filled category; its menu entries are gathered at the click, not while drawing.
 */
function AddButtons({ doc }: { doc: Doc }) {
  return (
    <div class="actions adds">
      <Button cls="btn-secondary btn-sm" icon="plus" onClick={() => addItem("item")}>
        {t("Position")}
      </Button>
      <Button cls="btn-secondary btn-sm" icon="leaf" onClick={openCatalog}>
        {t("Aus Leistungskatalog")}
      </Button>
      {doc.type === "angebot" && filled().length > 0 && (
        <Button
          cls="btn-ghost btn-sm"
          icon="tag"
          aria-haspopup="menu"
          onClick={({ currentTarget }) => menu(currentTarget, categoryItems(), { alignLeft: true })}
        >
          {t("Aus Kategorie")}
        </Button>
      )}
      <Button cls="btn-ghost btn-sm" icon="heading" onClick={() => addItem("title")}>
        {t("Überschrift")}
      </Button>
      <Button cls="btn-ghost btn-sm" icon="text" onClick={() => addItem("text")}>
        {t("Textzeile")}
      </Button>
      <Button
        cls="btn-ghost btn-sm"
        icon="file"
        title={t("Ab hier beginnt eine neue Seite")}
        onClick={() => addItem("break")}
      >
        {t("Seitenumbruch")}
      </Button>
    </div>
  );
}
