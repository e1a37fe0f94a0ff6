// What was discussed: who does what until when.

import { fromTasks, POINT_ST, point } from "../../../core/sites/meeting.ts";
import { type ProtocolPoint, STATUS } from "../../../core/sites/protocol.ts";
import { t, tn, tWord } from "../../base/i18n.ts";
import { Button, GrowArea, IconButton, PlainSelect, TextInput, toast } from "../../ui/index.tsx";
import type { FormProps } from "./form.tsx";
import { edit, type Place } from "./records.ts";
import { AddRow, rowsOf } from "./rows.tsx";

/**
 * Edits the points discussed: number, group, status, text, who is responsible and until when.
 * Points can be added empty, taken from the open tasks of the site, moved up or down, and removed.
 * The order of the array is the order on screen, so move changes the array itself. Writes pass
 * through edit, which finds the protocol again and leaves a closed one untouched.
 */
export function Points({ site, protocol, isLocked }: FormProps) {
  const place = { siteId: site.id, id: protocol.id };
  const { points, no } = protocol;
  const { add } = rowsOf(place, "points");
  // Holds the task each point came from. Points without one add a value that matches no task id,
  // which does no harm.
  const linked = new Set(points.map(({ task }) => task));
  // Only tasks that are neither done nor already in a point are counted. At none, the button
  // disappears.
  const tasks = (site.tasks ?? []).filter(
    ({ id, status }) => status !== "erledigt" && !linked.has(id),
  );
  return (
    <section class="sec">
      <div class="sec-head">
        <h2>{t("Besprochene Punkte")}</h2>
        {points.length > 0 && <span class="n">{points.length}</span>}
        {!isLocked && tasks.length > 0 && (
          <Button cls="btn-ghost btn-sm end" onClick={() => takeTasks(place)}>
            {tn(tasks.length, "{n} offene Aufgabe übernehmen", "{n} offene Aufgaben übernehmen")}
          </Button>
        )}
      </div>
      {points.length === 0 ? (
        <p class="hint">
          {t("Noch keine Punkte. Offene Punkte des letzten Protokolls kommen automatisch hierher.")}
        </p>
      ) : (
        <ul class="pv-points">
          {points.map((each, i) => (
            <Point
              key={each.id}
              place={place}
              no={no}
              point={each}
              isFirst={i === 0}
              isLast={i === points.length - 1}
              isLocked={isLocked}
            />
          ))}
        </ul>
      )}
      {!isLocked && (
        <AddRow label={t("Punkt hinzufügen")} onClick={() => add((current) => point(current))} />
      )}
    </section>
  );
}

/**
 * What one row needs besides its point. The place is passed on so that the row can write for
 * itself.
 */
interface PointProps {
  place: Place;
  /**
   * Number of the protocol being shown. A point whose from differs was carried over and says from
   * which protocol it came.
   */
  no: number;
  point: ProtocolPoint;
  /**
   * With isLast, decides which arrows are drawn: a single point is both first and last and gets
   * none.
   */
  isFirst: boolean;
  isLast: boolean;
  isLocked: boolean;
}

/**
 * One point with its fields. It is renamed to own because point is already the imported function
 * that makes new ones.
 */
function Point({ place, no, point: own, isFirst, isLast, isLocked }: PointProps) {
  const { id, ref, group, status, text, resp, due, from } = own;
  // The same list functions as in the parent, bound to the same list. They hold no state, so
  // calling rowsOf once per row is harmless.
  const { set, remove } = rowsOf(place, "points");
  return (
    <li class={`block ${status}`} data-row={id}>
      <div class="first">
        <TextInput
          cls="cell"
          aria-label={t("Nr.")}
          value={ref}
          onChange={(ref) => set(id, { ref })}
        />
        <TextInput
          cls="cell"
          {...{ list: "pv-groups" }}
          aria-label={t("Betrifft (Firma / Person)")}
          placeholder={t("Betrifft (Firma / Person)")}
          value={group}
          onChange={(group) => set(id, { group })}
        />
        <PlainSelect
          cls="cell sel"
          aria-label={t("Status")}
          value={status}
          choices={POINT_ST.map((each) => [each, tWord(STATUS[each].label)])}
          onChange={(status) => set(id, { status })}
        />
        {!isLocked && (
          <span class="acts">
            {!isFirst && (
              <IconButton
                icon="arrowUp"
                label={t("Nach oben")}
                onClick={() => move(place, id, -1)}
              />
            )}
            {!isLast && (
              <IconButton
                icon="arrowDown"
                label={t("Nach unten")}
                onClick={() => move(place, id, 1)}
              />
            )}
            <IconButton icon="trash" label={t("Löschen")} onClick={() => remove(id)} />
          </span>
        )}
      </div>
      <GrowArea
        cls="cell"
        data-first
        rows={2}
        aria-label={t("Feststellung, Beschluss oder Auftrag")}
        placeholder={t("Feststellung, Beschluss oder Auftrag")}
        value={text}
        onChange={(text) => set(id, { text })}
      />
      <div class="last">
        <TextInput
          cls="cell"
          {...{ list: "pv-groups" }}
          aria-label={t("Zuständig")}
          placeholder={t("Zuständig")}
          value={resp}
          onChange={(resp) => set(id, { resp })}
        />
        <TextInput
          cls="cell"
          {...{ list: "pv-due" }}
          aria-label={t("Termin / Frist")}
          placeholder={t("Termin / Frist")}
          value={due}
          onChange={(due) => set(id, { due })}
        />
        {from !== no && <span class="hint">{t("aus Protokoll Nr. {n}", { n: from })}</span>}
      </div>
    </li>
  );
}

/**
 * Swaps a point with its neighbour above (-1) or below (1).
 */
function move(place: Place, id: string, by: 1 | -1): void {
  edit(place, ({ points }) => {
    // Searched by id at the moment of writing, as the drawn position may be out of date by then.
    const at = points.findIndex((each) => each.id === id);
    const neighbour = points[at + by];
    const own = points[at];
    // Both must exist: at either end of the list the neighbour is undefined, and for an id that is
    // gone, index -1 leaves own undefined. Otherwise two entries are replaced from the smaller
    // index on. In A, B, C, moving B up starts at 0 with B, A and gives B, A, C. Moving it down
    // starts at 1 with C, B and gives A, C, B.
    if (own && neighbour)
      points.splice(Math.min(at, at + by), 2, ...(by > 0 ? [neighbour, own] : [own, neighbour]));
  });
}

/**
 * Takes the open tasks of the site into the points and reports how many.
 */
function takeTasks(place: Place): void {
  let n = 0;
  edit(place, (protocol, site) => {
    // Nothing is pushed here, unlike for people and schedule: fromTasks gets the protocol itself
    // and works on it. The number told afterwards is its result, not the count on the button,
    // which may be older.
    n = fromTasks(protocol, site).length;
  });
  toast(tn(n, "{n} Aufgabe übernommen", "{n} Aufgaben übernommen"), { kind: "info" });
}
