// Pages of the site's plans at the end of a protocol.

import { byId, uid } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import type { Drawing } from "../../../core/sites/drawing.ts";
import { isValid } from "../../../core/sites/register.ts";
import { t } from "../../base/i18n.ts";
import { IconButton, NumberInput, PlainSelect, TextInput } from "../../ui/index.tsx";
import type { FormProps } from "./form.tsx";
import { AddRow, rowsOf } from "./rows.tsx";

/**
 * Edits the plan extracts attached to a protocol, one row each with plan, page, title and note.
 * The component keeps no state: rows come from protocol.annex, and changes go through set, add and
 * remove, which rowsOf makes for this site and protocol. A locked protocol loses the buttons to
 * add and delete. While the site has no valid plan, a hint stands in place of the rows.
 */
export function Annex({ site, protocol, isLocked }: FormProps) {
  const { set, add, remove } = rowsOf({ siteId: site.id, id: protocol.id }, "annex");
  // A site may have no plans at all, hence the empty list. This is the choice for new rows; what a
  // row already uses is looked up in the full list below.
  const plans = (site.plans ?? []).filter(isValid);
  // Serves twice: without it the hint is shown, and with it a new row has a plan to start from.
  const [first] = plans;
  const choice = ({ id, no, title }: Drawing): [string, string] => [id, joined(" · ", no, title)];
  return (
    <>
      <h3 class="pv-annex">{t("Anhang: Planausschnitte")}</h3>
      {!first ? (
        <p class="hint">
          {t("Pläne der Baustelle (oben unter „Pläne“) können hier als Anhang ins Protokoll.")}
        </p>
      ) : (
        <>
          {protocol.annex.length > 0 && (
            <ul class="block pv-rows annex">
              {protocol.annex.map(({ id, planId, page, title, note }) => {
                // Searched among all plans of the site, not just the valid ones, or a row with an
                // archived plan would lose its entry in the choice. With A and B valid and C
                // archived, a row on C offers C, A, B and a row on A offers A, B.
                const plan = byId(site.plans, planId);
                // One that was archived since then still stands on the paper.
                const offered = !plan || plans.includes(plan) ? plans : [plan, ...plans];
                // Just a PDF of several pages asks for a page; otherwise an empty span fills the
                // cell, so each row has the same number of them. The number typed is held within
                // the plan: with 5 pages, 0 becomes 1 and 9 becomes 5.
                const isLong = plan?.kind === "pdf" && plan.pages > 1;
                // The key is the row's id and not the plan's, since one plan may be attached
                // several times, for example with different pages.
                return (
                  <li key={id} data-row={id}>
                    <PlainSelect
                      cls="cell sel"
                      data-first
                      aria-label={t("Plan")}
                      value={planId}
                      choices={offered.map(choice)}
                      onChange={(planId) => set(id, { planId })}
                    />
                    {isLong ? (
                      <NumberInput
                        cls="cell"
                        isCount
                        aria-label={t("Seite")}
                        title={t("Seite")}
                        value={page}
                        onChange={(page) =>
                          set(id, { page: Math.min(Math.max(1, page), plan.pages) })
                        }
                      />
                    ) : (
                      <span />
                    )}
                    <TextInput
                      cls="cell"
                      aria-label={t("Titel")}
                      placeholder={t("Titel")}
                      value={title}
                      onChange={(title) => set(id, { title })}
                    />
                    {!isLocked && (
                      <IconButton icon="trash" label={t("Löschen")} onClick={() => remove(id)} />
                    )}
                    <TextInput
                      cls="cell note-cell"
                      aria-label={t("Hinweis, z. B. rot = Bereich mit Arbeitsstopp")}
                      placeholder={t("Hinweis, z. B. rot = Bereich mit Arbeitsstopp")}
                      value={note}
                      onChange={(note) => set(id, { note })}
                    />
                  </li>
                );
              })}
            </ul>
          )}
          {!isLocked && (
            <AddRow
              label={t("Plan anhängen")}
              onClick={() =>
                add(() => ({ id: uid(), planId: first.id, page: 1, title: "", note: "" }))
              }
            />
          )}
        </>
      )}
    </>
  );
}
