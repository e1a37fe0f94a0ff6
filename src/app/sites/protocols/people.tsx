// Who was there, and who gets the protocol.

import { byId, uid } from "../../../core/base/records.ts";
import { norm } from "../../../core/base/text.ts";
import { people } from "../../../core/sites/meeting.ts";
import { ATT, type Attendance, type Attendee, ROLES } from "../../../core/sites/protocol.ts";
import { germanWord, t, tn, tWordOf } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Button, IconButton, PlainSelect, TextInput, toast } from "../../ui/index.tsx";
import { useTexts } from "../../ui/texts.ts";
import type { FormProps } from "./form.tsx";
import { edit, type Place } from "./records.ts";
import { AddRow, rowsOf } from "./rows.tsx";

/**
 * Edits the list of attendees: one row per person with function, firm, name, phone and kind of
 * attendance. Each input writes only its own field through rowsOf, which finds the row by its id
 * in the current protocol. Rows come either empty from the button at the end or from the contacts
 * through takePeople, which adds just those not yet listed. A locked protocol keeps the rows but
 * loses the buttons.
 */
export function People({ site, protocol, isLocked }: FormProps) {
  const place = { siteId: site.id, id: protocol.id };
  // The setters find a row by id and not by position, so a write still meets the right person
  // after another row was removed.
  const { set, add, remove } = rowsOf(place, "attendees");
  // Usual functions are stored in German. "Bauherrschaft" begins with one: what is being typed is not translated.
  const role = useTexts<string>(
    (id) => tWordOf(ROLES, byId(protocol.attendees, id)?.role ?? ""),
    (id, text) => set(id, { role: germanWord(ROLES, text) }),
  );
  // These columns differ only in field and label. The constant type keeps the names literal, so
  // that person[name] is known to be a text field of an attendee.
  const texts = [
    ["firm", t("Firma")],
    ["name", t("Vertreter")],
    ["phone", t("Telefon")],
  ] as const;
  return (
    <section class="sec">
      <div class="sec-head">
        <h2>{t("Teilnehmer und Verteiler")}</h2>
        {!isLocked && (
          <Button cls="btn-ghost btn-sm end" onClick={() => takePeople(place)}>
            {t("Aus Kontakten übernehmen")}
          </Button>
        )}
      </div>
      {protocol.attendees.length > 0 && (
        <ul class="block pv-rows people">
          {protocol.attendees.map((person) => (
            <li key={person.id} data-row={person.id}>
              <TextInput
                cls="cell"
                data-first
                {...{ list: "pv-roles" }}
                aria-label={t("Funktion")}
                placeholder={t("Funktion")}
                {...role(person.id)}
              />
              {texts.map(([name, label]) => (
                <TextInput
                  key={name}
                  cls="cell"
                  aria-label={label}
                  placeholder={label}
                  title={person[name]}
                  value={person[name]}
                  onChange={(text) => set(person.id, { [name]: text })}
                />
              ))}
              <PlainSelect
                cls="cell sel"
                aria-label={t("Teilnahme")}
                value={person.at}
                choices={(Object.keys(ATT) as Attendance[]).map((at) => [at, attText(at)])}
                onChange={(at) => set(person.id, { at })}
              />
              {!isLocked && (
                <IconButton icon="trash" label={t("Löschen")} onClick={() => remove(person.id)} />
              )}
            </li>
          ))}
        </ul>
      )}
      {!isLocked && (
        <AddRow
          label={t("Person hinzufügen")}
          onClick={() =>
            add(() => ({ id: uid(), role: "", firm: "", name: "", phone: "", at: "ja" }))
          }
        />
      )}
    </section>
  );
}

/**
 * Maps the stored key to its label at each call, so the record keeps "entsch" whatever language
 * the screen shows.
 */
function attText(at: Attendance): string {
  return { ja: t("anwesend"), entsch: t("entschuldigt"), verteiler: t("nur Verteiler") }[at];
}

/**
 * Two entries count as the same person when firm and name agree after norm. Function and phone are
 * left out, so somebody whose number was corrected by hand isn't added a second time.
 */
const keyOf = ({ firm, name }: Attendee) => norm([firm, name].join("|"));

/**
 * Adds the missing contacts behind the present rows, then tells how many came.
 */
function takePeople(place: Place): void {
  let n = 0;
  edit(place, ({ attendees, lang }, site) => {
    // Taken from the attendees inside the write, not from the drawn ones, so that people added
    // elsewhere in the meantime are known too.
    const known = new Set(attendees.map(keyOf));
    const missing = people(site, firm(), lang).filter((person) => !known.has(keyOf(person)));
    // Appends to the existing array. Rows already there keep their order and what was typed into
    // them.
    attendees.push(...missing);
    n = missing.length;
  });
  // edit runs its callback before it returns, so n is already set here. With five contacts of
  // which two are listed, it is 3.
  const text =
    n > 0
      ? tn(n, "{n} Person übernommen", "{n} Personen übernommen")
      : t("Alle Kontakte sind schon dabei.");
  toast(text, { kind: "info" });
}
