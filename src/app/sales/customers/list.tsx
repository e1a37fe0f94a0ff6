// All customers with what they have brought in and what they still owe.

import { useMemo } from "preact/hooks";
import type { Customer } from "../../../core/sales/customer.ts";
import {
  type CustomerRow,
  type CustomerType,
  customerRows,
  figuresOf,
  findCustomers,
} from "../../../core/sales/customers.ts";
import { useChanges } from "../../base/changes.ts";
import { t, tn } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { go } from "../../frame/router.tsx";
import {
  Avatar,
  Button,
  type Column,
  Empty,
  type MenuItem,
  Money,
  Table,
} from "../../ui/index.tsx";
import { Filters, PageHead } from "../../ui/page.tsx";
import { edit, mayChange } from "./dialog.tsx";
import { remove } from "./remove.ts";
import "./customers.css";

/**
 * Stands outside the component so that each rendering hands `useKept` the same object. "alle" is a
 * choice of the filter, not a type that a customer can have.
 */
const filter = { q: "", type: "alle" as CustomerType };

/**
 * Asks for no more than the id, so it serves a click on a row and also as `onSaved` of the dialog:
 * a customer just created opens on his page.
 */
export function open({ id }: Pick<Customer, "id">): void {
  go(`/kunden/${id}`);
}

/**
 * Rows and figures are worked out from the firm's data, then `findCustomers` narrows the rows by
 * type and search text. The count in the head stays that of all customers, whatever the filter.
 */
export function CustomerList() {
  const changes = useChanges();
  const [{ q, type }, change] = useKept(filter);
  const { customers, docs } = firm();
  // Tied to `changes` and not to the array: a change that leaves the same array in place would
  // otherwise go unnoticed. Typing in the search reuses the rows.
  const rows = useMemo(() => customerRows(customers), [changes]);
  // The result is a function that answers by customer id. The two amount columns call it for each
  // row instead of going through the documents again.
  const figures = useMemo(() => figuresOf(docs), [changes]);
  const found = findCustomers(rows, type, q);

  // Address and contact are marked `wide-only`. `nameCell` repeats town and phone in a part marked
  // `narrow`, so a change to one belongs in the other too.
  const columns: Column<CustomerRow>[] = [
    { id: "number", head: t("Nr."), width: 92, cell: ({ customer }) => customer.number },
    { id: "name", head: t("Name"), cell: nameCell, title: ({ name }) => name },
    { id: "address", head: t("Adresse"), width: 200, cls: "wide-only", cell: addressCell },
    {
      id: "contact",
      head: t("Kontakt"),
      width: 226,
      cls: "wide-only",
      cell: contactCell,
      // The cell shows the email as its second line; the title carries it in full.
      title: ({ customer }) => customer.email,
    },
    {
      id: "total",
      head: t("Umsatz gesamt (netto)"),
      cls: "num",
      cell: ({ customer }) => amount(figures(customer.id).total),
    },
    {
      id: "open",
      head: t("Offen"),
      cls: "num",
      cell: ({ customer }) => amount(figures(customer.id).open, "strong"),
    },
  ];

  return (
    <div class="page customers">
      <PageHead title="Kunden" sub={tn(customers.length, "{n} Kunde", "{n} Kunden")}>
        <NewCustomer isQuiet={customers.length === 0} />
      </PageHead>
      {customers.length === 0 ? (
        <div class="card">
          <Empty
            icon="users"
            title={t("Noch keine Kunden")}
            text={t("Legen Sie Ihren ersten Kunden an – Privatperson oder Firma.")}
          >
            <NewCustomer />
          </Empty>
        </div>
      ) : (
        <>
          <Filters<CustomerType>
            label={t("Art des Kunden")}
            value={type}
            choices={[
              { value: "alle", label: t("Alle") },
              { value: "privat", label: t("Privat") },
              { value: "firma", label: t("Firma") },
            ]}
            onChange={(type) => change({ type })}
            q={q}
            placeholder={t("Name, Ort, Telefon …")}
            onSearch={(q) => change({ q })}
          />
          <div class="card">
            <Table
              label={t("Kunden")}
              rows={found}
              columns={columns}
              keyOf={({ customer }) => customer.id}
              onOpen={({ customer }) => open(customer)}
              menuOf={({ customer }) => actions(customer)}
            />
            {found.length === 0 && <p class="none">{t("Keine Treffer.")}</p>}
          </div>
        </>
      )}
    </div>
  );
}

/** Quiet while the same button stands below it, where the first customer would. */
function NewCustomer({ isQuiet = false }) {
  // Covers both places of the button: a reader sees the head and the empty card without it.
  if (!mayChange()) return null;
  return (
    <Button
      cls={isQuiet ? "btn-secondary" : "btn-primary"}
      icon="plus"
      onClick={() => edit(null, open)}
    >
      {t("Neuer Kunde")}
    </Button>
  );
}

function nameCell({ customer, name }: CustomerRow) {
  const { type, firstName, lastName, city, phone, mobile } = customer;
  // False for a private customer, whose own name is already the first line, and empty for a firm
  // without a contact person. Neither draws anything.
  const contact = type === "firma" && [firstName, lastName].filter(Boolean).join(" ");
  // Empty parts go before joining, so no separator is left over: a town without any phone gives
  // just "Bern". The mobile number steps in only when there is no phone.
  const reach = [city, phone || mobile].filter(Boolean).join(" · ");
  return (
    <span class="who">
      <Avatar name={name} />
      <span class="cut">
        {name}
        <span class="sub">
          {type === "firma" ? t("Firma") : t("Privat")}
          {contact && <span class="wide-only"> · {contact}</span>}
          {reach && <span class="narrow"> · {reach}</span>}
        </span>
      </span>
    </span>
  );
}

function addressCell({ customer: { street, zip, city } }: CustomerRow) {
  // Without a postcode the second line is "Bern", with no blank before it.
  return twoLines(street, [zip, city].filter(Boolean).join(" "));
}

function contactCell({ customer: { phone, mobile, email } }: CustomerRow) {
  return twoLines(phone || mobile, email);
}

function twoLines(first: string, second: string) {
  return (
    <>
      {first}
      <span class="sub">{second}</span>
    </>
  );
}

/**
 * The type is taken from `Money` itself, so both accept the same values.
 */
function amount(value: Parameters<typeof Money>[0]["value"], cls = "") {
  // Only an exact zero becomes a dash; negative amounts still go to `Money`.
  return value === 0 ? <span class="dim">—</span> : <Money cls={cls} value={value} />;
}

function actions(customer: Customer): MenuItem[] {
  // Readers keep a menu, but with opening as its only entry.
  if (!mayChange()) {
    return [{ label: t("Öffnen"), icon: "eye", onClick: () => open(customer) }];
  }
  return [
    {
      label: t("Neues Angebot"),
      icon: "quote",
      // The customer travels as an id in the address, as it does in the links on his page.
      onClick: () => go(`/neu/angebot?kunde=${customer.id}`),
    },
    {
      label: t("Neue Rechnung"),
      icon: "invoice",
      onClick: () => go(`/neu/rechnung?kunde=${customer.id}`),
    },
    { divider: true },
    { label: t("Bearbeiten"), icon: "edit", onClick: () => edit(customer) },
    { label: t("Löschen"), icon: "trash", danger: true, onClick: () => remove(customer) },
  ];
}
