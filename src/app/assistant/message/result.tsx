// What was read of a message: who wrote, and a line for each work, to be corrected.

import { useState } from "preact/hooks";
import {
  choose,
  isTaken,
  libraryName,
  nameIn,
  type Position,
  type Reading,
  senderName,
  unsaid,
} from "../../../core/assistant/message/draft.ts";
import { type Choice, remember } from "../../../core/assistant/message/position/learned.ts";
import type { Contact } from "../../../core/assistant/message/sender/contact.ts";
import { fmtNum, readNum } from "../../../core/base/money.ts";
import { joined, norm } from "../../../core/base/text.ts";
import { inLang, langOf, UNITS } from "../../../core/data/index.ts";
import type { DocLang } from "../../../core/data/settings.ts";
import type { DocType } from "../../../core/documents/doc.ts";
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { tUnit } from "../../base/words.ts";
import { save } from "../../data/session.ts";
import { CustomerSelect } from "../../sites/fields.tsx";
import { Badge, Field, NumberInput, PlainSelect, Seg } from "../../ui/index.tsx";
import { NEW, type Work } from "./work.ts";

interface ResultProps {
  work: Work;
  reading: Reading;
}

/**
 * Corrections go straight into `work` and the items of the reading, the same objects from which
 * the draft is written. Nothing has to be handed back; `redraw` merely shows what has changed.
 */
export function Result({ work, reading }: ResultProps) {
  const [, redraw] = useState(0);
  const { items, contact } = reading;
  const lang = langOf(firm(), { customerId: work.customer });
  const { salutation } = contact;
  // The salutation is translated in a copy, for the label alone. The contact keeps what was read,
  // since that is what a new customer is made from.
  const sender = senderName(salutation ? { ...contact, salutation: tWord(salutation) } : contact);
  // Without a sender's name this is empty and the list offers no new customer, so NEW can't be
  // picked for somebody nameless.
  const newCustomer = sender && ([NEW, t("Neuer Kunde: {n}", { n: sender })] as const);
  return (
    <>
      <div class="grid">
        <Field label={t("Kunde")} cls="c8">
          <CustomerSelect
            value={work.customer}
            first={[["", t("– bitte wählen –")], ...(newCustomer ? [newCustomer] : [])]}
            onChange={(customer) => {
              work.customer = customer;
              // This keeps the choice when the same letter is read again; without it the next
              // reading would put its own finding in its place.
              work.isChosen = true;
              // Another customer may have another language, so the items are renamed before they
              // are drawn again.
              nameIn(langOf(firm(), { customerId: customer }), items);
              redraw((n) => n + 1);
            }}
          />
        </Field>
        <div class="field c4">
          <span class="label">{t("Dokument")}</span>
          <Seg<DocType>
            label={t("Dokument")}
            value={work.type}
            choices={[
              { value: "angebot", label: t("Angebot") },
              { value: "rechnung", label: t("Rechnung") },
            ]}
            onChange={(type) => {
              work.type = type;
              redraw((n) => n + 1);
            }}
          />
        </div>
      </div>
      {work.customer === NEW && <p class="hint read-from">{known(contact)}</p>}
      {reading.lang && reading.lang !== lang && reading.lang !== "sq" && (
        <p class="hint read-from">
          {lang === "fr"
            ? t("Der Entwurf entsteht auf Französisch. Die Sprache ändern Sie beim Kunden.")
            : t("Der Entwurf entsteht auf Deutsch. Die Sprache ändern Sie beim Kunden.")}
        </p>
      )}
      {items.length > 0 ? (
        <Works key={work.times} items={items} lang={lang} />
      ) : (
        <p class="works">
          {t(
            "In der Nachricht habe ich keine Mengen gefunden. Schreiben Sie z. B. „24 m² Wandfliesen“ in eine Zeile.",
          )}
        </p>
      )}
      <p class="hint">
        {t(
          "Grün = aus Ihrem Katalog, Blau = aus der Pelmor-Bibliothek (Preis ergänzen). Wählen Sie eine andere Leistung, merkt Ruvo sich das für das nächste Mal. Nichts wird versendet.",
        )}
      </p>
    </>
  );
}

/** What will be stored of a new customer beside his name. */
function known({ street, zip, city, phone, email }: Contact): string {
  // Zip and city are joined by a blank, then set behind the street with a comma; phone and email
  // follow after dots.
  return joined(" · ", joined(", ", street, joined(" ", zip, city)), phone, email);
}

// ---- The works ----

function Works({ items, lang }: { items: readonly Position[]; lang: DocLang }) {
  return (
    <div class="works">
      <div class="works-head" aria-hidden="true">
        <span />
        <span class="num">{t("Menge")}</span>
        <span>{t("Einheit")}</span>
        <span>{t("Leistung")}</span>
        <span class="num">{t("Preis")}</span>
      </div>
      <ul>
        {items.map((position, i) => (
          <WorkRow key={i} position={position} lang={lang} />
        ))}
      </ul>
    </div>
  );
}

/**
 * A row never leaves the list: unticking sets `on` to false and greys it. So the index can serve
 * as its key as long as the same reading is shown.
 */
function WorkRow({ position, lang }: { position: Position; lang: DocLang }) {
  const [, redraw] = useState(0);
  // Writes into the position itself and redraws this row alone. A field may set two things at
  // once: a price of 45 gives `own: true` with it, an emptied price gives null and `own: false`.
  const set = (changes: Partial<Position>) => {
    Object.assign(position, changes);
    redraw((n) => n + 1);
  };
  const { on, qty, noQty, isUnsure, unit, text, c, useLib, price } = position;
  // A catalogue item is named in the language of the draft at each drawing; anything else shows
  // the name the position carries.
  const name = c ? inLang(c, lang).name : position.name;
  // Found means from the catalogue or the library. Otherwise the row is marked as free text, and
  // the line with the customer's wording is left out.
  const isFound = Boolean(c) || useLib;
  const also = unsaid(position);
  return (
    <li class={isTaken(position) ? "" : "off"}>
      <span class="check">
        <input
          type="checkbox"
          aria-label={name}
          checked={on}
          onChange={({ currentTarget }) => set({ on: currentTarget.checked })}
        />
      </span>
      <div class="block">
        <NumberInput
          cls={`cell ${noQty ? "open-qty" : ""}`}
          aria-label={t("Menge")}
          most={2}
          value={qty}
          onChange={(qty) => set({ qty, noQty: false })}
          // Whoever types what stands there confirms it.
          onInputCapture={({ currentTarget }) => {
            // Suppose 1 stands there with "Menge?" beside it. Typing 1 again leaves the number as
            // it was, but it equals `qty`, so the mark goes. A 2 is no match here and comes
            // through `onChange`.
            if (readNum(currentTarget.value) === qty) set({ noQty: false });
          }}
        />
        <PlainSelect
          cls="cell sel"
          aria-label={t("Einheit")}
          value={unit}
          choices={[...new Set([...UNITS, unit])].map((unit) => [unit, tUnit(unit)])}
          onChange={(unit) => set({ unit })}
        />
        <Service
          position={position}
          lang={lang}
          onChoose={(choice) => {
            // The choice is applied to this position and remembered under its key for later
            // messages. It is saved at once, so what was learned stays even if the dialog is
            // cancelled and no draft is made.
            choose(firm(), position, choice, lang);
            remember(firm(), position.key, choice);
            save();
            redraw((n) => n + 1);
          }}
        />
        <NumberInput
          cls={`cell ${price ? "" : "open-price"}`}
          aria-label={t("Preis")}
          placeholder={fmtNum(0, 2, 2)}
          least={2}
          most={2}
          blank={null}
          value={price}
          onChange={(price) => set({ price, own: price !== null })}
        />
        <p>
          <span>{isFound && norm(text) !== norm(name) && t("aus: „{x}“", { x: text })}</span>
          {isUnsure && <Badge tone="amber">{t("Leistung?")}</Badge>}
          {noQty && <Badge tone="amber">{t("Menge?")}</Badge>}
          {!price && <Badge tone="red">{t("Preis fehlt")}</Badge>}
          {c && <Badge tone="green">{t("Katalog")}</Badge>}
          {useLib && <Badge tone="blue">{t("Bibliothek")}</Badge>}
          {!isFound && <Badge tone="amber">{t("frei")}</Badge>}
          {also && <em>{t("Auch gewünscht: „{x}“?", { x: also })}</em>}
        </p>
      </div>
    </li>
  );
}

interface ServiceProps {
  position: Position;
  lang: DocLang;
  onChoose(choice: Choice): void;
}

/**
 * Characters of the customer's wording shown in the list. Of a text of 60 the first 48 appear, and
 * the tooltip has the whole text while it is the one chosen.
 */
const OWN_TEXT = 48;

function Service({ position, lang, onChoose }: ServiceProps) {
  const { cands, libs, name, text, c, lib, useLib } = position;
  // With neither catalogue nor library entries there is nothing to choose, so the name stands
  // there as plain text.
  if (cands.length + libs.length === 0) return <b class="cell what">{name}</b>;
  const services = cands.map(
    (item): Option => [{ c: item.id }, inLang(item, lang).name, item.id === c?.id],
  );
  // An entry is known by its German name, whatever language the label is in, so a remembered
  // choice doesn't depend on the customer's language. `useLib` is asked too, because a `lib` alone
  // doesn't mean that it is in use.
  const entries = libs.map(
    (entry): Option => [
      { lib: entry.de },
      libraryName(entry, lang),
      useLib && entry.de === lib?.de,
    ],
  );
  const own: Option = [
    { free: 1 },
    t("{k}: {v}", { k: t("Eigener Text"), v: text.slice(0, OWN_TEXT) }),
    !c && !useLib,
  ];
  // The order must be the one in which the groups are drawn below, because `selectedIndex` counts
  // through all groups. With two services and one entry, the own text is number 3 in both.
  // Changing one order alone would pick the wrong service.
  const options = [...services, ...entries, own];
  const [, chosen] = options.find(([, , isChosen]) => isChosen) ?? own;
  const draw = (group: readonly Option[]) =>
    group.map((option) => {
      const [, label, isChosen] = option;
      // The place in the whole list, not in the group: counting by group would start at 0 again
      // and give two options the same value. It is found by identity, so the groups must hold the
      // very same tuples as `options`.
      const at = options.indexOf(option);
      return (
        <option key={at} value={at} selected={isChosen}>
          {label}
        </option>
      );
    });
  return (
    <select
      class="cell sel what"
      aria-label={t("Leistung")}
      // The list has no room for all of his own words.
      title={joined(
        "\n",
        c || useLib ? chosen : text,
        t("Andere Leistung wählen – Ruvo merkt es sich"),
      )}
      onChange={({ currentTarget }) => {
        // When nothing is selected the index is -1, which finds no option, and the own text is
        // taken.
        const [choice] = options[currentTarget.selectedIndex] ?? own;
        onChoose(choice);
      }}
    >
      {services.length > 0 && <optgroup label={t("Ihr Katalog")}>{draw(services)}</optgroup>}
      {entries.length > 0 && <optgroup label={t("Pelmor-Bibliothek")}>{draw(entries)}</optgroup>}
      {draw([own])}
    </select>
  );
}

/**
 * The choice is what gets applied and remembered: `c` with the id of a catalogue item, `lib` with
 * the German name of a library entry, or `free` for the customer's own words.
 */
type Option = [choice: Choice, label: string, isChosen: boolean];
