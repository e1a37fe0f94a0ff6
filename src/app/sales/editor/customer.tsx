// Whom the document is for: the customer's card, or the search for one.

import { Fragment } from "preact";
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "preact/hooks";
import { byId, clone } from "../../../core/base/records.ts";
import { custName, custSub } from "../../../core/data/index.ts";
import { switchLang } from "../../../core/documents/editing/wording.ts";
import { recipientLines } from "../../../core/documents/layout/index.ts";
import type { Customer } from "../../../core/sales/customer.ts";
import { type CustomerRow, customerRows, findCustomers } from "../../../core/sales/customers.ts";
import { distance } from "../../../core/sites/geo.ts";
import { address } from "../../../core/sites/site.ts";
import { useChanges } from "../../base/changes.ts";
import { T, t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { canView } from "../../data/session.ts";
import { Hits, useHits } from "../../ui/hits.tsx";
import { $, Avatar, Button, Icon } from "../../ui/index.tsx";
import { edit as editCustomer } from "../customers/index.tsx";
import { custOf } from "../output/index.ts";
import { AddressBox } from "./address.tsx";
import { Fold } from "./fold.tsx";
import { customer as customerOf, edit, lang, locked, printed, work } from "./work.ts";

/**
 * Shows either the search or the folded card. Which one follows from the customer of the document
 * and from replaced, so a document without a customer starts with the search.
 */
export function CustomerLine() {
  /** The customer whose card gave way to the search, until another one takes his place. */
  const [replaced, setReplaced] = useState("");
  // Remembers what the last drawing showed. It is a ref because writing it must not cause another
  // drawing.
  const wasSearching = useRef(false);
  const customer = customerOf();
  const isLocked = locked();
  // Picking a different customer ends the search by itself, as his id no longer equals replaced.
  // On a locked document an existing customer keeps his card.
  const isSearching = !customer || (customer.id === replaced && !isLocked);
  // The search has gone; the keyboard goes on with what the document is about.
  useLayoutEffect(() => {
    // When the focused field is taken out of the page, the browser falls back to the body. The
    // subject gets the focus only in that case, so a field the user has meanwhile gone to keeps
    // it.
    const isLost = document.activeElement === document.body;
    if (wasSearching.current && !isSearching && isLost) $("#doc-subject")?.focus();
    // Has to come after the check above, which needs the value from the drawing before. The effect
    // has no dependency list, so this is brought up to date after each drawing.
    wasSearching.current = isSearching;
  });
  if (!customer || isSearching) {
    // Clearing replaced brings the card back. Cancelling needs it, and so does picking the same
    // customer again, where the id stays equal and the search would otherwise stay open.
    const show = () => setReplaced("");
    return (
      <div class="line seek">
        <h2>
          <label for="cust-search">
            <T k="Kunde" />
          </label>
        </h2>
        <CustomerSearch
          onPick={(picked) => {
            show();
            take(picked);
          }}
          isAgain={Boolean(customer)}
        />
        {customer ? (
          <Button cls="btn-ghost btn-sm" onClick={show}>
            {t("Abbrechen")}
          </Button>
        ) : (
          !isLocked && <NewCustomer />
        )}
      </div>
    );
  }
  // The folded line names the customer of the printed document, and falls back on the current one
  // if there is none. The card inside is given the current customer.
  const addressee = custOf(printed()) ?? customer;
  const name = custName(addressee);
  const place = address(addressee);
  return (
    <Fold
      title="Kunde"
      text={`${name} ${place}`}
      says={
        <>
          <b>{name}</b> <span>{place}</span>
        </>
      }
    >
      <Card customer={customer} isLocked={isLocked} onChange={() => setReplaced(customer.id)} />
    </Fold>
  );
}

function NewCustomer() {
  return (
    <Button cls="btn-ghost btn-sm" icon="plus" onClick={() => newCustomer()}>
      {t("Neuer Kunde")}
    </Button>
  );
}

interface CardProps {
  customer: Customer;
  isLocked: boolean;
  onChange(): void;
}

/**
 * The button for editing is left out if the customer is the very object kept in the document,
 * compared by identity. change works on the firm's records, so it is offered only for a customer
 * that comes from elsewhere.
 */
function Card({ customer, isLocked, onChange }: CardProps) {
  const { number, email, phone, mobile, type } = customer;
  const [first, ...lines] = recipientLines(customer, tWord);
  return (
    <>
      <div class="cust">
        <Avatar name={custName(customer)} />
        <address>
          <b>{first}</b>
          {lines.map((line, i) => (
            <span key={i}>{line}</span>
          ))}
        </address>
        <div class="small muted">
          <div>
            {number} <span class="tag">{type === "firma" ? t("Firma") : t("Privat")}</span>
          </div>
          {email && (
            <div class="cut" title={email}>
              {email}
            </div>
          )}
          {(phone || mobile) && <div>{phone || mobile}</div>}
          <Distance to={customer.zip} />
        </div>
        {!isLocked && (
          <div class="actions">
            {customer !== work().doc.cust && (
              <Button cls="btn-secondary btn-sm" onClick={() => change(customer)}>
                {t("Bearbeiten")}
              </Button>
            )}
            <Button id="cust-change" cls="btn-secondary btn-sm" onClick={onChange}>
              {t("Ändern")}
            </Button>
          </div>
        )}
      </div>
      <AddressBox customer={customer} />
    </>
  );
}

function Distance({ to }: { to: string }) {
  const { doc, isNew } = work();
  const { company, costs } = firm().settings;
  // Without a result, for instance when distance cannot place one of the postcodes, the whole line
  // is left out, and with it the link to the costs.
  const way = distance(company.zip, to, costs.roadFactor);
  if (!way) return null;
  return (
    <div>
      <span title={t("Entfernung vom Büro (geschätzt)")}>{t("ca. {k} km", { k: way.road })}</span>
      {!isNew && canView("costs") && (
        <>
          {" · "}
          <a class="link" href={`#/kosten/${doc.id}`}>
            {t("Kosten berechnen")}
          </a>
        </>
      )}
    </div>
  );
}

/** The document goes on in the customer's language. One without his own ends only that of the customer before him. */
function take(customer: Customer): void {
  // Read before the edit, while customerOf still gives the customer before. It is true only if
  // that customer has a language and the document is written in it.
  const followed = customerOf()?.lang === lang();
  // Say the firm writes de and the document is in fr. If the customer before had fr, a new one
  // without a language brings it back to de. If fr was chosen by hand for a customer without a
  // language, followed is false and the document stays in fr.
  const wanted = customer.lang || (followed && (firm().settings.docLang || "de"));
  const isOther = wanted && wanted !== lang() && !locked();
  edit((doc) => {
    // The document gets a copy of its own besides the id, so changing one of the two objects does
    // not touch the other.
    const taken = { ...doc, customerId: customer.id, cust: clone(customer) };
    // The letter must not go to an address that was chosen for somebody else.
    if (customer.id !== doc.customerId) delete taken.addrUse;
    // The language in force so far is written into the document before the switch, so switchLang
    // starts from it and not from whatever the field held.
    return isOther ? switchLang(firm(), { ...taken, lang: lang() }, wanted) : taken;
  });
}

/**
 * Also opened from the search, with the typed text as prefill. The customer made is taken only if
 * the same document is still being worked on when the dialog ends.
 */
export function newCustomer(prefill = ""): void {
  const { id } = work().doc;
  editCustomer(
    null,
    (made) => {
      if (work().doc.id === id) take(made);
    },
    prefill,
  );
}

/** Drafts follow the customer's record by themselves. */
function change({ id }: Customer): void {
  // If the firm has no record with this id, nothing opens.
  const record = byId(firm().customers, id);
  if (record) editCustomer(record);
}

// ---- The search ----

const MOST_HITS = 8;
/**
 * Milliseconds to wait before the search may take the focus in a document that has no customer
 * yet.
 */
const FOCUS_DELAY = 60;

interface SearchProps {
  onPick(customer: Customer): void;
  /** Another customer is wanted than the one so far. */
  isAgain: boolean;
}

function CustomerSearch({ onPick, isAgain }: SearchProps) {
  const changes = useChanges();
  const input = useRef<HTMLInputElement>(null);
  const [query, setQuery] = useState("");
  // firm() is read inside, where the dependency list cannot see it; changes stands in for it and
  // has the rows built anew.
  const rows = useMemo(() => customerRows(firm().customers), [changes]);
  const found = useMemo(
    () => findCustomers(rows, "alle", query.trim()).slice(0, MOST_HITS),
    [rows, query],
  );
  // Behind the customers stands the entry that makes a new one.
  const hits = useHits(found.length + 1, {}, (at) => {
    const hit = found[at];
    if (hit) onPick(hit.customer);
    else newCustomer(query.trim());
  });

  // Runs once, when the search appears. If the user asked for another customer, the field gets the
  // focus at once; otherwise it waits and takes the focus only if nothing else has it by then.
  useEffect(() => {
    if (isAgain) {
      input.current?.focus();
      return;
    }
    const timer = setTimeout(() => {
      const { activeElement } = document;
      if (!activeElement || activeElement === document.body) input.current?.focus();
    }, FOCUS_DELAY);
    // Without this the timer could still fire after the search has gone.
    return () => clearTimeout(timer);
  }, []);

  return (
    <div class="with-icon">
      <Icon name="search" />
      <input
        {...hits.field}
        ref={input}
        id="cust-search"
        class="input input-sm"
        type="text"
        placeholder={t("Kunde suchen (Name, Ort, Nummer) …")}
        aria-label={t("Kunde suchen (Name, Ort, Nummer) …")}
        value={query}
        onFocus={hits.open}
        onInput={({ currentTarget }) => {
          setQuery(currentTarget.value);
          hits.open();
        }}
      />
      <Hits of={hits} entries={[...found.map(hitOf), <NewHit key="new" name={query.trim()} />]} />
    </div>
  );
}

function hitOf({ customer, name }: CustomerRow) {
  return (
    <Fragment key={customer.id}>
      <Avatar name={name} />
      <span class="grow-1">
        <b class="cut">{name}</b>
        <small class="cut">
          {[customer.number, custSub(customer)].filter(Boolean).join(" · ")}
        </small>
      </span>
    </Fragment>
  );
}

/**
 * An empty query gives the general wording; otherwise the entry names what the new customer form
 * will be filled with.
 */
function NewHit({ name }: { name: string }) {
  return (
    <>
      <Icon name="plus" />
      <span>
        {name ? t("„{q}“ als neuen Kunden anlegen", { q: name }) : t("Neuen Kunden anlegen")}
      </span>
    </>
  );
}
