// The dossier's tab for health insurance, the salary's account, and sizes of work clothes.

import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import { fmtDate } from "../../core/base/dates.ts";
import { ibanValid } from "../../core/base/iban.ts";
import * as region from "../../core/base/region.ts";
import { type Employee, empName } from "../../core/staff/employee.ts";
import { byBag, type Insurer, STAND, search } from "../../core/staff/insurers.ts";
import { SHOE_SIZES, SIZES } from "../../core/staff/papers.ts";
import { t } from "../base/i18n.ts";
import { Hits, useHits } from "../ui/hits.tsx";
import { Field, Icon, Select } from "../ui/index.tsx";
import { change, StoredText } from "./fields.tsx";

/**
 * Caps the list below the search field. Further matches come into sight only when more letters
 * narrow the search.
 */
const MOST_HITS = 12;

interface Props {
  employee: Employee;
}

/**
 * There is no button for saving: each field writes through `change`, which finds the record by its
 * id and refuses without permission. Outside Switzerland the insurer is free text in
 * `healthInsurer`, and `kvg` is left alone.
 */
export function HealthTab({ employee }: Props) {
  return (
    <div class="cards-3">
      <Card title={t("Krankenkasse")}>
        {region.code() === "CH" ? (
          <SwissInsurer employee={employee} />
        ) : (
          <Field label={t("Krankenkasse")}>
            <StoredText
              placeholder={t("z. B. AOK Niedersachsen")}
              value={employee.healthInsurer}
              onStore={(healthInsurer) => change(employee.id, { healthInsurer })}
            />
          </Field>
        )}
      </Card>
      <Card title={t("Bankverbindung")}>
        <Bank employee={employee} />
      </Card>
      <Card title={t("Grössen für Kleidung")}>
        <Sizes employee={employee} />
      </Card>
    </div>
  );
}

function Card({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <section class="card">
      <div class="card-head">
        <h2>{title}</h2>
      </div>
      <div class="card-body fields">{children}</div>
    </section>
  );
}

// ---- The Swiss basic insurance ----

function SwissInsurer({ employee }: Props) {
  // A record may lack `kvgNo`; the default gives the text field a string in that case.
  const { id, kvg, kvgNo = "" } = employee;
  // Decides whether the block with the insurer's details appears. The search field above it has
  // `kvg` as its key, so picking or removing an insurer builds it anew.
  const picked = byBag(kvg);
  return (
    <>
      <Field label={t("Grundversicherer (KVG)")}>
        <InsurerSearch key={kvg} employee={employee} />
      </Field>
      {picked && <Picked insurer={picked} employee={employee} />}
      <p class="hint">
        {t(
          "Verzeichnis der zugelassenen Krankenversicherer des BAG, Stand {d}. Gespeichert wird die BAG-Nummer – so werden Kassen derselben Gruppe (z. B. Avenir, Mutuel, Philos) nicht verwechselt.",
          { d: fmtDate(STAND) },
        )}
      </p>
      <Field label={t("Versichertennummer")} hint={t("optional")}>
        <StoredText value={kvgNo} onStore={(kvgNo) => change(id, { kvgNo })} />
      </Field>
    </>
  );
}

/**
 * Choosing a hit stores the insurer at once. The typed text is only a query and is never stored.
 */
function InsurerSearch({ employee }: Props) {
  const picked = byBag(employee.kvg)?.short ?? "";
  // The initial value counts only for the first drawing. After a choice it is the key set by
  // `SwissInsurer` that makes the field start again with the new short name; without the key the
  // old query would remain.
  const [query, setQuery] = useState(picked);
  const found = search(query).slice(0, MOST_HITS);
  // At least one line is reported because the list shows a message when nothing matches. Choosing
  // that line finds `found[0]` undefined and changes nothing.
  const hits = useHits(Math.max(found.length, 1), {}, (at) => {
    const insurer = found[at];
    // Number and short name are written together, so that the text in `healthInsurer` agrees with
    // the insurer behind the number.
    if (insurer) change(employee.id, { kvg: insurer.bag, healthInsurer: insurer.short });
  });
  return (
    <div class="with-hits">
      <input
        {...hits.field}
        class="input"
        type="text"
        placeholder={t("Erste Buchstaben eingeben, z. B. sw …")}
        value={query}
        onFocus={({ currentTarget }) => {
          // Whoever types now means another one.
          currentTarget.select();
          hits.open();
        }}
        onBlur={() => {
          // The handlers written here stand after the spread of `hits.field` and replace those of
          // the same name in it. The list's own `onBlur` must therefore be called by hand.
          hits.field.onBlur();
          // What led to nothing doesn't pass for the insurer.
          setQuery(picked);
        }}
        onInput={({ currentTarget }) => {
          // The next drawing searches with this text. The list is opened as well, since it may
          // have been closed while the field kept the focus.
          setQuery(currentTarget.value);
          hits.open();
        }}
      />
      <Hits
        of={hits}
        entries={found.length > 0 ? found.map(hitOf) : [t("Keine Kasse gefunden.")]}
      />
    </div>
  );
}

/**
 * Place or group may be empty; the filter keeps their separators away too. The insurer's number is
 * the key in the list and must be unique.
 */
function hitOf({ bag, short, name, place, group }: Insurer) {
  const facts = [name, `BAG ${bag}`, place, group];
  return (
    <span key={bag}>
      <b>{short}</b>
      <small>{facts.filter(Boolean).join(" · ")}</small>
    </span>
  );
}

/**
 * Removing clears both fields. If only `kvg` went, the short name would stay in `healthInsurer`,
 * and the facts at the top of the dossier would go on showing it.
 */
function Picked({ insurer, employee }: { insurer: Insurer; employee: Employee }) {
  const { name, bag, uid, place, group, area } = insurer;
  return (
    <div class="picked">
      <b>{name}</b>
      <small>
        {t("BAG-Nr.")} {bag} · {uid}
      </small>
      <small>
        {place}
        {group && ` · ${t("Gruppe")} ${group}`}
      </small>
      <small>
        {t("Tätigkeitsbereich")} {area}
      </small>
      <button
        type="button"
        class="link"
        onClick={() => change(employee.id, { kvg: undefined, healthInsurer: "" })}
      >
        {t("Entfernen")}
      </button>
    </div>
  );
}

// ---- Bank and sizes ----

function Bank({ employee }: Props) {
  // The employee's name is merely the placeholder for the account holder. As long as nobody types
  // one, `bankHolder` stays empty.
  const { id, iban, bankName = "", bankHolder = "" } = employee;
  // Only informs. The IBAN is stored with each key, also while it is incomplete, and the mark
  // beside it appears as soon as the field isn't empty.
  const isValid = ibanValid(iban);
  return (
    <>
      <Field label={t("IBAN")}>
        <StoredText
          placeholder={
            region.code() === "CH" ? "CH00 0000 0000 0000 0000 0" : "DE00 0000 0000 0000 0000 00"
          }
          value={iban}
          onStore={(iban) => change(id, { iban })}
        />
        {iban && (
          <span class={isValid ? "valid" : "valid no"} role="status">
            <Icon name={isValid ? "check" : "x"} />
            {isValid ? t("IBAN gültig") : t("IBAN ungültig")}
          </span>
        )}
      </Field>
      <Field label={t("Bank")}>
        <StoredText value={bankName} onStore={(bankName) => change(id, { bankName })} />
      </Field>
      <Field label={t("Kontoinhaber")}>
        <StoredText
          placeholder={empName(employee)}
          value={bankHolder}
          onStore={(bankHolder) => change(id, { bankHolder })}
        />
      </Field>
    </>
  );
}

function Sizes({ employee }: Props) {
  // Either the whole `sizes` object or one of its members may be missing, hence the defaults on
  // two levels.
  const { clothes = "", shoes = "" } = employee.sizes ?? {};
  // The empty choice comes first. It matches the default "" and lets a size be taken back.
  const choices = (sizes: readonly string[]) =>
    [["", "—"], ...sizes.map((size) => [size, size] as const)] as const;
  // Each selection writes both sizes, because `change` assigns whole fields and doesn't merge
  // inside `sizes`. With M and 42 stored, choosing L writes L and 42; passing only the clothes
  // would lose the shoes.
  return (
    <>
      <div class="two-up">
        <Field label={t("Kleidergrösse")}>
          <Select<string>
            value={clothes}
            choices={choices(SIZES)}
            onChange={(clothes) => change(employee.id, { sizes: { clothes, shoes } })}
          />
        </Field>
        <Field label={t("Schuhgrösse")}>
          <Select<string>
            value={shoes}
            choices={choices(SHOE_SIZES)}
            onChange={(shoes) => change(employee.id, { sizes: { clothes, shoes } })}
          />
        </Field>
      </div>
      <p class="hint">{t("Werden bei neuen Anträgen für Kleidung vorgeschlagen.")}</p>
    </>
  );
}
