// The address book: whom to call, found by any word or number.

import { useEffect, useMemo, useRef, useState } from "preact/hooks";
import { todayISO } from "../../../core/base/dates.ts";
import { getLang } from "../../../core/base/i18n.ts";
import { norm } from "../../../core/base/text.ts";
import { type BookRow, matcher } from "../../../core/contacts/book.ts";
import { CATS, isCat } from "../../../core/contacts/contact.ts";
import { vcard } from "../../../core/contacts/vcard.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { keep, useKept } from "../../base/kept.ts";
import { canView } from "../../base/roles.ts";
import { go } from "../../frame/router.tsx";
import { exportFile } from "../../sales/delivery/index.ts";
import {
  Badge,
  Button,
  Chips,
  type Choice,
  type Column,
  Empty,
  Icon,
  Table,
} from "../../ui/index.tsx";
import { PageHead } from "../../ui/page.tsx";
import { SearchInput } from "../../ui/search.tsx";
import { edit } from "./dialog.tsx";
import { Reaches } from "./reach.tsx";
import { keyOf, mayChange, originOf, roleOf, rowsOf, vehicleNames, vehicles } from "./rows.ts";

type Cat = BookRow["cat"];

/**
 * Lives outside the component, so that others can set it: the mount function in index.tsx writes
 * the words from the address here before the page is drawn. An empty `cat` stands for all
 * categories.
 */
export const shown = keep({ q: "", cat: "" as Cat | "" });

/**
 * Sets the order of the chips. Building sites come last and are added by hand, since they are no
 * category that an own contact can have in `CATS`.
 */
const CATEGORIES = [...(Object.keys(CATS) as Cat[]), "baustelle"] as const;

/**
 * A category that `CATS` doesn't know is shown under the label of "sonstiges", so a row with an
 * odd value still gets a badge.
 */
function catLabel(cat: Cat): string {
  return cat === "baustelle" ? t("Baustelle") : t(CATS[isCat(cat) ? cat : "sonstiges"]);
}

/**
 * Narrows the rows in steps: all rows, those of the chosen category, those that match the words.
 * The table, the export and the letters work with the last step, the chips with the first.
 */
export function AddressBook() {
  const changes = useChanges();
  const [{ q, cat: chosen }, change] = useKept(shown);
  // `rowsOf` takes no arguments and reads the data by itself, so the counter of changes and the
  // language have to stand here; otherwise old rows would stay.
  const rows = useMemo(rowsOf, [changes, getLang()]);
  // Grouped before the search, so the numbers on the chips don't move while somebody types.
  const counts = useMemo(() => Map.groupBy(rows, ({ cat }) => cat), [rows]);
  // The last of a category may have gone.
  const cat = chosen && counts.has(chosen) ? chosen : "";
  // Filtering keeps the order that `rowsOf` made, which the letters in the first column rely on.
  const found = useMemo(
    () => (cat ? (counts.get(cat) ?? []) : rows).filter(matcher(q)),
    [rows, cat, q],
  );
  const rowHeight = useRowHeight();
  const search = useRef<HTMLDivElement>(null);
  // Does nothing while the address book is empty, as there is no search field then.
  const focus = () => search.current?.querySelector("input")?.focus();
  useEffect(() => {
    // Whoever comes from the sidebar wants to find somebody.
    if (document.activeElement?.matches("body, .nav a")) focus();
  }, []);

  // A category without rows gets no chip. With a single category left the chips are not drawn at
  // all, see below.
  const categories: Choice<Cat | "">[] = CATEGORIES.filter((cat) => counts.has(cat)).map((cat) => ({
    value: cat,
    label: catLabel(cat),
    more: counts.get(cat)?.length,
  }));

  return (
    <div class="page address-book">
      <PageHead
        title="Adressbuch"
        sub={t(
          "Ansprechpersonen der Firma: Versicherung, Garage, Lieferanten, Ämter – schnell gefunden, mit einem Klick angerufen.",
        )}
      >
        <div class="actions">
          {found.length > 0 && (
            <Button
              icon="download"
              title={t("Für Handy und Outlook (vCard)")}
              onClick={() => exportRows(found)}
            >
              {t("Exportieren")}
            </Button>
          )}
          {mayChange() && <NewContact isQuiet={rows.length === 0} />}
        </div>
      </PageHead>
      {rows.length > 0 ? (
        <>
          <div class="find" ref={search}>
            <SearchInput
              value={q}
              placeholder={t("Suchen: Firma, Name, Funktion, Nummer …")}
              onChange={(q) => change({ q })}
            />
          </div>
          {categories.length > 1 && (
            <Chips<Cat | "">
              label={t("Kategorie")}
              value={cat}
              choices={[{ value: "", label: t("Alle"), more: rows.length }, ...categories]}
              onChange={(cat) => {
                // Only `cat` is handed over; the words typed before go on narrowing the new
                // category.
                change({ cat });
                if (q) focus();
              }}
            />
          )}
          <div class="card">
            <Table
              label={t("Adressbuch")}
              cls={rows.some(({ mobile }) => mobile) ? "contacts" : "contacts without-mobile"}
              rows={found}
              columns={columnsOf(found)}
              keyOf={keyOf}
              onOpen={open}
              rowHeight={rowHeight}
            />
            {found.length === 0 && <p class="none">{t("Kein Kontakt gefunden.")}</p>}
          </div>
        </>
      ) : (
        <div class="card">
          <Empty
            icon="book"
            title={t("Noch keine Kontakte")}
            text={t(
              "Erfassen Sie Ihre Ansprechpersonen – zum Beispiel bei der Versicherung, der Garage für die Fahrzeuge oder beim Lieferanten.",
            )}
          >
            {mayChange() && <NewContact />}
          </Empty>
        </div>
      )}
    </div>
  );
}

/** In a narrow window a row has three lines, see contacts.css. */
function useRowHeight(): number {
  // A width of 1040 still counts as narrow and gives 84, 1041 gives 48. A missing view counts as
  // width 0, hence narrow. The numbers have to fit the heights in contacts.css.
  const measure = () => ((document.getElementById("view")?.clientWidth ?? 0) <= 1040 ? 84 : 48);
  const [height, setHeight] = useState(measure);
  useEffect(() => {
    const look = () => setHeight(measure());
    addEventListener("resize", look);
    return () => removeEventListener("resize", look);
  }, []);
  return height;
}

/** Quiet while the same button stands below it, where the first contact would. */
function NewContact({ isQuiet = false }) {
  return (
    <Button cls={isQuiet ? "btn-secondary" : "btn-primary"} icon="plus" onClick={() => edit()}>
      {t("Neuer Kontakt")}
    </Button>
  );
}

/**
 * Gets the rows found, so search and category decide what ends up in the file.
 */
function exportRows(rows: readonly BookRow[]): Promise<void> {
  return exportFile(`Adressbuch_${todayISO()}.vcf`, vcard(rows), "text/vcard;charset=utf-8");
}

/** Where the person is kept. */
function open({ src, id, c }: BookRow): void {
  // An own contact opens in its dialog; for the others `id` belongs to the insurance or the
  // building site. Without the right to see building sites a click on such a row does nothing.
  if (src === "own") edit(c);
  else if (src === "ins") go(`/versicherungen/${id}`);
  else if (canView("sites")) go(`/baustellen/${id}`);
}

/**
 * Taken from what the row shows in bold: the company, or else the name. A row with neither gives
 * an empty text.
 */
const letterOf = ({ company, name }: BookRow) =>
  norm(company || name)
    .charAt(0)
    .toUpperCase();

function columnsOf(rows: readonly BookRow[]): Column<BookRow>[] {
  // A letter stands only at its first row, as in an address book of paper.
  const firsts = new Map<string, BookRow>();
  // Goes through the rows from the top and keeps the first of each letter. For Adler, Amsel and
  // Berger the first column reads A, nothing, B. When a search leaves only Amsel and Berger, the A
  // moves to Amsel.
  for (const row of rows) {
    if (!firsts.has(letterOf(row))) firsts.set(letterOf(row), row);
  }
  const fleet = vehicles();
  return [
    {
      id: "letter",
      head: <span class="sr">{t("Anfangsbuchstabe")}</span>,
      cls: "letter",
      // Compares the objects themselves, so the table must be given the same rows as this
      // function.
      cell: (row) => firsts.get(letterOf(row)) === row && letterOf(row),
    },
    {
      id: "who",
      head: t("Firma / Name"),
      // The name moves to the second line only when a company stands in the first; otherwise it is
      // itself the bold one and isn't repeated.
      cell(row) {
        const { company, name, c } = row;
        const role = roleOf(row);
        const machines = c ? vehicleNames(c, fleet) : "";
        const more = [company && name, originOf(row)].filter(Boolean).join(" · ");
        return (
          <>
            <span class="strong">{company || name || "—"}</span>
            <span class={more || machines ? "sub" : "sub tight"}>
              {more}
              {role && <span class="tight-part">{more ? ` · ${role}` : role}</span>}
              {machines && (
                <span>
                  {more && " · "}
                  <Icon name="truck" /> {machines}
                </span>
              )}
            </span>
            <Kind row={row} cls="folded-kind" />
          </>
        );
      },
      // Puts together in one line what the cell spreads over several parts, without the function,
      // which has a title in its own column.
      title: (row) =>
        [row.company, row.name, originOf(row), row.c && vehicleNames(row.c, fleet)]
          .filter(Boolean)
          .join(" · "),
    },
    {
      id: "role",
      head: t("Funktion"),
      cls: "roomy-only",
      cell: (row) => roleOf(row) || <span class="dim">—</span>,
      title: roleOf,
    },
    {
      id: "reaches",
      head: <span class="after-icon">{t("Telefon und E-Mail")}</span>,
      cell: Reaches,
    },
    { id: "cat", head: t("Kategorie"), cls: "cat", cell: (row) => <Kind row={row} /> },
  ];
}

/** Own contacts are blue; the others are kept elsewhere. */
function Kind({ row: { src, cat }, cls = "" }: { row: BookRow; cls?: string }) {
  return (
    <span class={`kind ${cls}`}>
      <Badge tone={src === "own" ? "blue" : "gray"}>{catLabel(cat)}</Badge>
    </span>
  );
}
