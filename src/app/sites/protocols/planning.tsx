// The schedule of a protocol.

import { uid } from "../../../core/base/records.ts";
import { PLAN_ST, planFromSite } from "../../../core/sites/meeting.ts";
import { STATUS } from "../../../core/sites/protocol.ts";
import { t, tn, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Button, IconButton, PlainSelect, TextInput, toast } from "../../ui/index.tsx";
import type { FormProps } from "./form.tsx";
import { edit, type Place } from "./records.ts";
import { AddRow, rowsOf } from "./rows.tsx";

/**
 * Edits the schedule of a protocol: rows of work with a status and a date or deadline in free
 * text. Single fields are written through rowsOf, which finds the row by id in the current
 * protocol. takePlan fills the list from the plan of the site and leaves rows with the same text
 * alone. The taken rows belong to the protocol from then on and are edited like those added by
 * hand.
 */
export function Planning({ site, protocol, isLocked }: FormProps) {
  const place = { siteId: site.id, id: protocol.id };
  const { set, add, remove } = rowsOf(place, "planning");
  return (
    <section class="sec">
      <div class="sec-head">
        <h2>{t("Terminplan")}</h2>
        {!isLocked && site.plan.length > 0 && (
          <Button cls="btn-ghost btn-sm end" onClick={() => takePlan(place)}>
            {t("Aus Plan & Budget übernehmen")}
          </Button>
        )}
      </div>
      {protocol.planning.length === 0 ? (
        <p class="hint">
          {t("Noch kein Terminplan. Arbeiten mit Status und Termin (z. B. KW 47 – KW 48).")}
        </p>
      ) : (
        <ul class="block pv-rows planning">
          {protocol.planning.map(({ id, text, status, due }) => (
            <li key={id} data-row={id}>
              <TextInput
                cls="cell"
                data-first
                aria-label={t("Arbeiten")}
                placeholder={t("Arbeiten")}
                value={text}
                onChange={(text) => set(id, { text })}
              />
              <PlainSelect
                cls="cell sel"
                aria-label={t("Status")}
                value={status}
                choices={PLAN_ST.map((each) => [each, tWord(STATUS[each].label)])}
                onChange={(status) => set(id, { status })}
              />
              <TextInput
                cls="cell"
                {...{ list: "pv-due" }}
                aria-label={t("Termin / Frist")}
                placeholder={t("z. B. KW 47")}
                value={due}
                onChange={(due) => set(id, { due })}
              />
              {!isLocked && (
                <IconButton icon="trash" label={t("Löschen")} onClick={() => remove(id)} />
              )}
            </li>
          ))}
        </ul>
      )}
      {!isLocked && (
        <AddRow
          label={t("Zeile hinzufügen")}
          onClick={() => add(() => ({ id: uid(), text: "", status: "geplant", due: "" }))}
        />
      )}
    </section>
  );
}

/**
 * Copies into the schedule what the site's plan has and the protocol lacks. Safe to repeat: a
 * second run finds the texts of the first and adds nothing new.
 */
function takePlan(place: Place): void {
  let n = 0;
  edit(place, ({ planning, date, lang }, site) => {
    // Rows are told apart by text alone, without spaces at the ends: "Aushub " counts as "Aushub".
    // A row reworded by hand is no longer recognised, and its original comes in again.
    const known = new Set(planning.map(({ text }) => text.trim()));
    // Site, date and language come from the records found by this write, so the rows fit the
    // protocol as it is stored now.
    const rows = planFromSite(site, firm(), date, lang).filter(
      ({ text }) => !known.has(text.trim()),
    );
    // Appended, so present rows keep their place, status and deadline even where the plan says
    // otherwise.
    planning.push(...rows);
    n = rows.length;
  });
  // The callback of edit has already run, so n holds the number of rows really added.
  const text =
    n > 0
      ? tn(n, "{n} Zeile übernommen", "{n} Zeilen übernommen")
      : t("Alles ist schon im Terminplan.");
  toast(text, { kind: "info" });
}
