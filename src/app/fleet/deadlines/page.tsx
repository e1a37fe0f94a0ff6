// Every date that must not be missed, from late to later.

import { useMemo } from "preact/hooks";
import { getLang } from "../../../core/base/i18n.ts";
import {
  AREA,
  type Area,
  type Deadline,
  FILTERS,
  type Filter,
  find,
  passes,
} from "../../../core/deadlines/deadline.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { Empty, Select } from "../../ui/index.tsx";
import { Filters, PageHead } from "../../ui/page.tsx";
import { collect } from "./gather.ts";
import { DeadlineRow } from "./row.tsx";

/**
 * The page opens on the filter "faellig", with every area and no search text. DeadlinePage hands
 * this object to useKept, and gets the current choice back together with the function that changes
 * parts of it.
 */
const kept = { filter: "faellig" as Filter, area: "" as Area | "", q: "" };

/**
 * The keys are the states a deadline can have. Card looks up its heading here by the same key
 * under which the page has grouped the entries, so a new state needs a heading here and a place in
 * the list of columns.
 */
const CARDS = { bad: "Überfällig", warn: "Bald fällig", ok: "Später" } as const;

export function DeadlinePage() {
  const changes = useChanges();
  const [{ filter, q, area: chosen }, change] = useKept(kept);
  // Since collect takes no arguments, useMemo can't tell from the call when the list is stale. The
  // changes and the language stand in for that; without them the list of the first render would
  // stay on the page.
  const entries = useMemo(collect, [changes, getLang()]);
  // Only areas with at least one deadline can be chosen, in the order of AREA. They come from the
  // whole list, so a filter or a search doesn't shorten the choice.
  const areas = (Object.keys(AREA) as Area[]).filter((key) =>
    entries.some(({ area }) => area === key),
  );
  // The last deadline of the chosen area may be gone. The page then shows all areas instead of an
  // empty list, but leaves the kept choice as it is, so that it counts again once the area has an
  // entry.
  const area = chosen && areas.includes(chosen) ? chosen : "";
  // Only states that occur get a group. With two entries in "bad" and one in "ok" the size is 2
  // and get("warn") is undefined; size 0 means that nothing passes.
  const shown = Map.groupBy(find(entries, { filter, area, q }), ({ state }) => state);
  return (
    <div class="page deadlines">
      <PageHead
        title="Fristen"
        sub={t(
          "Ausweise, Bewilligungen, Fahrzeuge, Sozialversicherungen und Baustellen – an einem Ort.",
        )}
      />
      <Filters<Filter>
        cls="flow"
        label={t("Fristen")}
        value={filter}
        choices={(Object.keys(FILTERS) as Filter[]).map((value) => {
          // Counted over all entries, without area and search, so a filter can show a higher
          // number than there are rows below. A count of 0 becomes undefined further down and is
          // not shown.
          const n = entries.filter((entry) => passes(entry, value)).length;
          return {
            value,
            label: t(FILTERS[value]),
            more: n || undefined,
            warn: value === "ueberfaellig" && n > 0,
          };
        })}
        onChange={(filter) => change({ filter })}
        q={q}
        onSearch={(q) => change({ q })}
      >
        <Select<Area | "">
          cls="input-sm"
          aria-label={t("Bereich")}
          value={area}
          choices={[
            ["", t("Alle Bereiche")],
            ...areas.map((key) => [key, t(AREA[key].label)] as const),
          ]}
          onChange={(area) => change({ area })}
        />
      </Filters>
      {shown.size > 0 ? (
        <div class="due-cols">
          {(["bad", "warn", "ok"] as const).map((state) => (
            <Card key={state} state={state} entries={shown.get(state)} />
          ))}
        </div>
      ) : (
        <div class="card">
          {entries.length > 0 ? (
            <p class="none">{t("Keine Fristen für diesen Filter.")}</p>
          ) : (
            <Empty
              icon="bell"
              title={t("Keine Fristen")}
              text={t(
                "Ablaufdaten von Ausweisen und Bewilligungen, Fristen der Fahrzeuge und Aufgaben erscheinen hier, sobald sie erfasst sind.",
              )}
            />
          )}
        </div>
      )}
    </div>
  );
}

interface CardProps {
  state: Deadline["state"];
  /**
   * Undefined for a state without entries, because the grouping makes no empty lists. Card then
   * renders nothing, not even its heading.
   */
  entries: readonly Deadline[] | undefined;
}

function Card({ state, entries }: CardProps) {
  if (!entries) return null;
  return (
    <section class={state === "bad" ? "card attention" : "card"}>
      <div class="card-head">
        <h2>{t(CARDS[state])}</h2>
        <span class="n">{entries.length}</span>
      </div>
      <ul class="records">
        {entries.map((entry, i) => (
          <DeadlineRow key={i} entry={entry} />
        ))}
      </ul>
    </section>
  );
}
