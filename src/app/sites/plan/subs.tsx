// The firm's subcontractors, each with his present or next work.

import { german } from "../../../core/base/german.ts";
import { joined } from "../../../core/base/text.ts";
import type { Subcontractor } from "../../../core/sites/phase.ts";
import { type Job, nextJobs, spanText } from "../../../core/sites/plan.ts";
import type { Site } from "../../../core/sites/site.ts";
import { label } from "../../../core/sites/trades.ts";
import { t, tWord } from "../../base/i18n.ts";
import { Button } from "../../ui/index.tsx";
import { TradeDot } from "../figures.tsx";
import { mayChange } from "../records.ts";
import { editSub } from "./sub.tsx";

/**
 * Lists the subcontractors by name, each with the job that nextJobs has for him, and opens his
 * dialog on a click. The jobs are worked out once for all sites and then looked up for each row.
 * Without subcontractors an explanation takes the place of the list.
 */
interface Props {
  /**
   * Sorted with toSorted, which makes a new array, so the order of the list passed in stays as it
   * is.
   */
  subs: readonly Subcontractor[];
  sites: readonly Site[];
}

export function Subcontractors({ subs, sites }: Props) {
  // Looked up by the subcontractor's id. Who has no entry gets undefined, and his row then says
  // that no work is planned.
  const jobs = nextJobs(sites);
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Subunternehmer")}</h2>
        {mayChange() && (
          <div class="end">
            <Button cls="btn-ghost btn-sm" icon="plus" onClick={() => editSub()}>
              {t("Subunternehmer")}
            </Button>
          </div>
        )}
      </div>
      {subs.length === 0 ? (
        <p class="none">
          {t(
            "Firmen, die für Sie einzelne Gewerke ausführen (z. B. Elektro, Fenster, Dach). Im Plan einer Baustelle wählen Sie, wer ein Gewerk ausführt – hier sehen Sie dann, wer wann wo arbeitet.",
          )}
        </p>
      ) : (
        <ul class="records">
          {subs
            .toSorted((a, b) => german.compare(a.name, b.name))
            .map((sub) => (
              <Row key={sub.id} sub={sub} job={jobs.get(sub.id)} />
            ))}
        </ul>
      )}
    </section>
  );
}

function Row({ sub, job }: { sub: Subcontractor; job: Job | undefined }) {
  const { name, contact, phone } = sub;
  // An empty trade counts as "allgemein", so that dot and label have a trade to show, as in the
  // diagram's box.
  const trade = sub.trade || "allgemein";
  // The row is a button for everybody; the right to change is checked in editSub, which returns
  // without a dialog if it is missing.
  return (
    <li>
      <button type="button" onClick={() => editSub(sub)}>
        <TradeDot trade={trade} />
        <span>
          <b>{name}</b>
          <small>{joined(" · ", tWord(label(trade)), contact, phone)}</small>
        </span>
        <span class="r small">
          {job && <span>{job.site.name}</span>}
          <span class="dim">{job ? spanText(job.from, job.to) : t("kein Einsatz geplant")}</span>
        </span>
      </button>
    </li>
  );
}
