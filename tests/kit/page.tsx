// Every part of the kit in use, to look at and to test. Run with ?dark for the dark look.

import { h, render } from "preact";
import { useState } from "preact/hooks";
import { T } from "../../src/app/base/i18n.ts";
import * as ui from "../../src/app/ui/index.tsx";
import { setLang } from "../../src/core/base/i18n.ts";
import type { Cents } from "../../src/core/base/money.ts";
import { STATUS } from "../../src/core/documents/doc.ts";

/**
 * Draws one page with the kit's parts on it and records what is done to them. Values start in the
 * shared object record or in Page's own state. A change goes through tell or live, which write it
 * back to record and append it to told, and live also draws the page again. Table and menu actions
 * append to told alone. The last lines set theme and language from the address and put ui, h, told
 * and record on window before the first render, so a script in the page can read and drive them.
 */
const { Badge, Button, Check, Chips, DateInput, Field, GrowArea, IconButton, Money } = ui;
const { Note, NumberInput, PwField, Seg, Select, Switch, Table, Tabs, TextInput, Tiles } = ui;

interface Invoice {
  number: string;
  customer: string;
  /**
   * Year, month and day with leading zeros, so comparing the texts as strings also puts the dates
   * in order.
   */
  due: string;
  /**
   * Whole cents, so 12345 stands for 123.45; the table hands it to Money unconverted.
   */
  amount: Cents;
  status: keyof typeof STATUS;
}

/**
 * Rows depend on the index alone, so each load gives the same 5000. Index 0 becomes RE-2026-0001,
 * due 2026-10-01, with 12345 cents; index 28 becomes RE-2026-0029 and is due on 2026-10-01 again,
 * because the day wraps after 28. The last number, 5000, still fits the four digits, and no number
 * repeats, which lets the table use it as the row key.
 */
const invoices = Array.from({ length: 5000 }, (_, i): Invoice => {
  // Object.keys is typed as plain strings, hence the cast. The statuses are then dealt out in
  // turn, so each key of STATUS turns up in the table and a new one joins without a change here.
  const states = Object.keys(STATUS) as Invoice["status"][];
  return {
    number: `RE-2026-${String(i + 1).padStart(4, "0")}`,
    customer: i % 3 ? "Praxis Dr. Quellmalz" : "Bäckerei Rüterkamp",
    due: `2026-10-${String((i % 28) + 1).padStart(2, "0")}`,
    amount: (12_345 * (i + 1)) as Cents,
    status: states[i % states.length] ?? "offen",
  };
});

/**
 * Lives outside Page, so its values outlast every redraw. It is changed in place and is the same
 * object that window exposes; Preact does not notice such a write by itself.
 */
const record = {
  subject: "Malerarbeiten Flur",
  price: 9.805 as number | null,
  day: "2026-10-15",
  days: 14,
  side: "left",
  optional: true,
  branch: "bau",
  note: "Risse öffnen und füllen, zweimal glätten.\nOberfläche Q3",
};
/**
 * Grows in the order things happen and is never emptied here. Entries differ in shape: a field
 * change adds a pair such as ["days", 30], a table action a pair such as ["open", "RE-2026-0001"],
 * the page menu a bare string.
 */
const told: unknown[] = [];
/**
 * Takes the field name first and returns the handler. The value is typed never because one handler
 * shape must fit parts that report strings, numbers or booleans, and because a write to record
 * under a name not known in advance accepts no wider type. The types therefore do not check that a
 * part and its field match.
 */
const tell =
  (name: keyof typeof record) =>
  (value: never): void => {
    record[name] = value;
    told.push([name, value]);
  };

function Page() {
  // Only the setter matters. The count differs after each call, and that makes Preact render Page
  // again.
  const [, redraw] = useState(0);
  // Chips and Tabs share this value, so choosing "offen" in one also selects it in the other. The
  // table's rows do not depend on it.
  const [filter, setFilter] = useState("alle");
  // The name in by has to be the id of a column, here "due". Table gets this state and replaces it
  // through onSort.
  const [sort, setSort] = useState<ui.Sort>({ by: "due", down: true });
  // For parts whose new value must come back to them as a prop, such as Switch and Check, which
  // both show record.optional. The write comes before the redraw, since the render reads record.
  // Fields that use tell alone cause no redraw of Page.
  const live =
    (name: keyof typeof record) =>
    (value: never): void => {
      tell(name)(value);
      redraw((n) => n + 1);
    };
  return (
    <div class="view" style={{ height: "100vh" }}>
      <div class="page" style={{ display: "grid", gap: "16px" }}>
        <header class="page-head" style={{ margin: 0 }}>
          <div class="title">
            <h1>
              <T k="Rechnungen" />
            </h1>
            <p class="sub">Alle Teile der Oberfläche</p>
          </div>
          <div class="actions">
            <Button icon="printer">Drucken</Button>
            <Button
              cls="btn-primary"
              icon="check"
              id="save"
              onClick={() => ui.toast("Gespeichert")}
            >
              Speichern
            </Button>
            <IconButton icon="more" label="Aktionen" id="more" onClick={openMenu} />
          </div>
        </header>
        <div class="grid">
          <section class="card c6">
            <div class="card-head">
              <h2>Felder</h2>
            </div>
            <div class="card-body grid">
              <Field label="Betreff" cls="c6">
                <TextInput id="subject" value={record.subject} onChange={tell("subject")} />
              </Field>
              <Field label="Einzelpreis €" hint="netto" cls="c3">
                <NumberInput
                  id="price"
                  value={record.price}
                  least={2}
                  most={2}
                  blank={null}
                  onChange={tell("price")}
                />
              </Field>
              <Field label="Gesperrt" cls="c3">
                <TextInput value="RE-2026-0149" onChange={tell("subject")} disabled />
              </Field>
              <Field label="Fällig am" cls="c4">
                <DateInput id="day" value={record.day} onChange={tell("day")} />
              </Field>
              <Field label="Zahlungsziel" cls="c4">
                <Select
                  value={record.days}
                  choices={[
                    [14, "14 Tage"],
                    [30, "30 Tage"],
                  ]}
                  onChange={live("days")}
                />
              </Field>
              <Field label="E-Mail" cls="c4" error="Die E-Mail-Adresse ist ungültig.">
                <TextInput type="email" value="aldenrath@post" onChange={tell("subject")} />
              </Field>
              <Field label="Passwort oder PIN" cls="c4">
                <PwField id="pw" />
              </Field>
              <Field label="Beschreibung" cls="c8">
                <GrowArea id="note" value={record.note} onChange={tell("note")} />
              </Field>
              <div class="c12">
                <Check checked={record.optional} onChange={live("optional")}>
                  Optional
                </Check>
                <Switch checked={record.optional} onChange={live("optional")} hint="wirkt sofort">
                  GiroCode drucken
                </Switch>
              </div>
            </div>
          </section>
          <section class="card c6">
            <div class="card-head">
              <h2>Auswahl und Marken</h2>
            </div>
            <div class="card-body" style={{ display: "grid", gap: "12px", justifyItems: "start" }}>
              <Seg
                label="Kundenadresse"
                value={record.side}
                choices={[
                  { value: "left", label: "Links" },
                  { value: "right", label: "Rechts" },
                ]}
                onChange={live("side")}
              />
              <Chips
                label="Status"
                value={filter}
                choices={[
                  { value: "alle", label: "Alle", more: 22 },
                  { value: "offen", label: "Offen", more: 3 },
                  { value: "spaet", label: "Überfällig", more: 3, warn: true },
                ]}
                onChange={setFilter}
              />
              <Tabs
                label="Teile"
                value={filter}
                choices={[
                  { value: "alle", label: "Übersicht" },
                  { value: "offen", label: "Stunden" },
                ]}
                onChange={setFilter}
              />
              <Tiles
                label="Branche"
                value={record.branch}
                choices={[
                  { value: "bau", label: "Bau & Ausbau", icon: "building" },
                  { value: "garten", label: "Gartenbau", icon: "leaf", more: "mit Winterdienst" },
                ]}
                onChange={live("branch")}
              />
              <div class="actions">
                {(Object.keys(STATUS) as Invoice["status"][]).map((status) => (
                  <Badge key={status} status={status} />
                ))}
              </div>
              <Note kind="warn">Bankverbindung (IBAN) fehlt.</Note>
            </div>
          </section>
        </div>
        <div class="card">
          <Table
            label="Rechnungen"
            rows={invoices}
            keyOf={(row) => row.number}
            onOpen={(row) => told.push(["open", row.number])}
            menuOf={(row) => [
              {
                label: "Drucken",
                icon: "printer",
                // Keeps the row it was made for, so the entry names that invoice.
                onClick: () => told.push(["print", row.number]),
              },
            ]}
            sort={sort}
            onSort={setSort}
            columns={[
              {
                id: "number",
                head: "Nummer",
                width: 140,
                sortable: true,
                cell: (row) => row.number,
              },
              {
                id: "customer",
                head: "Kunde",
                cell: (row) => (
                  <>
                    {row.customer}
                    <span class="sub">Hamburg</span>
                  </>
                ),
              },
              { id: "due", head: "Fällig", width: 120, sortable: true, cell: (row) => row.due },
              {
                id: "amount",
                head: "Betrag",
                width: 140,
                cls: "num",
                cell: (row) => <Money value={row.amount} />,
              },
              {
                id: "status",
                head: "Status",
                width: 160,
                cls: "after-num",
                cell: (row) => <Badge status={row.status} />,
              },
            ]}
          />
          <div class="table-foot">{invoices.length} angezeigt</div>
        </div>
      </div>
    </div>
  );
}

/**
 * Uses currentTarget, the element the handler sits on, because target could be the icon inside the
 * button. Entries without onClick leave nothing in told.
 */
function openMenu(event: { currentTarget: HTMLElement }): void {
  ui.menu(event.currentTarget, [
    { header: "Rechnung" },
    { label: "PDF herunterladen", icon: "download", onClick: () => told.push("pdf") },
    false,
    { label: "Drucken", icon: "printer", hint: "Strg+P" },
    { label: "E-Rechnung", icon: "code", disabled: true },
    { divider: true },
    { label: "Löschen", icon: "trash", danger: true, onClick: () => told.push("delete") },
  ]);
}

// Matches "dark" anywhere in the query, so ?lang=de&dark works too. It runs before the render, so
// the page is never drawn in the other look first.
if (location.search.includes("dark")) document.documentElement.dataset.theme = "dark";
// Takes the word characters after "lang=": ?lang=en&dark gives "en". Without a match setLang
// receives undefined. It has to precede the render, which draws the texts.
setLang(/lang=(\w+)/.exec(location.search)?.[1]);
// These are the live objects, not copies, so a script sees later changes to told and record at
// once.
Object.assign(window, { ui, h, told, record });
const app = document.getElementById("app");
// Without an element of id "app" nothing is drawn, yet the names on window are still there.
if (app) render(<Page />, app);
