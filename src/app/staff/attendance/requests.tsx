// Stamps that somebody forgot and asks for afterwards, from his phone.

import { fmtDate, fmtDateTime } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import {
  approve,
  placeName,
  refuse,
  ST,
  type StampRequest,
} from "../../../core/staff/attendance/index.ts";
import { empName } from "../../../core/staff/employee.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { recordDialog } from "../../data/recordDialog.tsx";
import { Badge, Button, Field, TextInput, toast } from "../../ui/index.tsx";
import { bookFinished, store } from "./changes.ts";
import { mayChange, userName } from "./state.ts";

/**
 * Limits the list of decided requests; open ones are shown without a limit.
 */
const MOST_DECIDED = 40;

export function RequestsTab() {
  // Newest first, by the time of sending. toSorted returns a new array, so the firm's own list
  // keeps its order.
  const all = (firm().stampReqs ?? []).toSorted((a, b) => b.at - a.at);
  const open = all.filter(({ status }) => status === "offen");
  // Cut after sorting, so the 40 most recently sent remain. A decision made today on a very old
  // request may therefore not appear.
  const decided = all.filter(({ status }) => status !== "offen").slice(0, MOST_DECIDED);
  return (
    <div class="stack">
      <section class="card">
        <div class="card-head">
          <h2>{t("Offene Anträge")}</h2>
          <span class="dim small">{t("Vergessene Stempel, vom Handy nachgereicht")}</span>
        </div>
        {open.length > 0 ? (
          <Requests requests={open} />
        ) : (
          <p class="card-body muted">{t("Keine offenen Anträge.")}</p>
        )}
      </section>
      {decided.length > 0 && (
        <section class="card">
          <div class="card-head">
            <h2>{t("Erledigt")}</h2>
          </div>
          <Requests requests={decided} />
        </section>
      )}
    </div>
  );
}

/**
 * Draws open and decided requests alike; Decision picks badge or buttons by the status of each.
 */
function Requests({ requests }: { requests: readonly StampRequest[] }) {
  return (
    <ul class="register">
      {requests.map((request) => (
        <li key={request.id}>
          <div class="what">
            <b>
              {joined(
                " · ",
                whoAndWhen(request),
                Object.hasOwn(ST, request.st) ? t(ST[request.st].label) : request.st,
                placeName(firm(), request.site),
              )}
            </b>
            <small>{joined(" · ", ...detailsOf(request))}</small>
          </div>
          <Decision request={request} />
        </li>
      ))}
    </ul>
  );
}

/**
 * Used for the line in the list and again in the dialog for refusing, so both name the request in
 * the same way.
 */
function whoAndWhen({ emp, date, time }: StampRequest): string {
  return joined(" · ", empName(byId(firm().employees, emp)), `${fmtDate(date)} ${time}`);
}

function detailsOf({ why, at, status, by, answer }: StampRequest): string[] {
  // Empty as long as nobody has decided. With a name, "ok" reads as taken over and any other
  // status as refused.
  const decision =
    by &&
    (status === "ok" ? t("übernommen von {n}", { n: by }) : t("abgelehnt von {n}", { n: by }));
  // The answer is shown only together with a decision. Without one, the last entry is an empty
  // text.
  return [
    why && t("Grund: {g}", { g: why }),
    t("gesendet {d}", { d: fmtDateTime(at) }),
    decision ? joined(" – ", decision, answer) : "",
  ];
}

/**
 * The status comes before the right to change: a decided request shows its badge to everybody. An
 * open one shows buttons to those who may decide and an amber badge to the others.
 */
function Decision({ request: { id, status } }: { request: StampRequest }) {
  if (status === "ok") return <Badge tone="green">{t("übernommen")}</Badge>;
  if (status === "nein") return <Badge tone="red">{t("abgelehnt")}</Badge>;
  if (!mayChange()) return <Badge tone="amber">{t("offen")}</Badge>;
  return (
    <div class="acts">
      <Button cls="btn-secondary btn-sm" icon="check" onClick={() => take(id)}>
        {t("Übernehmen")}
      </Button>
      <Button cls="btn-ghost btn-sm" onClick={() => askForAnswer(id)}>
        {t("Ablehnen")}
      </Button>
    </div>
  );
}

/** There is no way back from a decision. */
function openRequest(id: string): StampRequest | undefined {
  // Looks the request up by id at the moment of the click, because the drawn row may be out of
  // date. Unknown, already decided or without the right to change, the answer is undefined and
  // both callers stop.
  const request = byId(firm().stampReqs, id);
  return request?.status === "offen" && mayChange() ? request : undefined;
}

function take(id: string): void {
  const request = openRequest(id);
  if (!request) return;
  // What approve returns is handed on to bookFinished, and store comes last, so the new stamp and
  // the hours that follow from it are kept together.
  bookFinished(approve(firm(), request, userName()));
  store();
  toast(t("Stempel übernommen."));
}

function askForAnswer(id: string): void {
  // Checked before the dialog opens, so nobody writes an answer to a request that is already
  // decided.
  const request = openRequest(id);
  if (!request) return;
  recordDialog<{ answer: string }, StampRequest>({
    size: "sm",
    title: t("Antrag ablehnen?"),
    draft: { answer: "" },
    ok: t("Ablehnen"),
    Form: ({ bind }) => (
      <div class="grid">
        <p class="c12">{whoAndWhen(request)}</p>
        <Field cls="c12" label={t("Antwort an die Person")}>
          <TextInput {...bind("answer")} placeholder={t("z. B. bitte im Büro melden")} />
        </Field>
      </div>
    ),
    store({ answer }) {
      // Fetched again, since the data can change while the dialog is open; the request from the
      // opening may be outdated by then.
      const current = byId(firm().stampReqs, id);
      // Another computer may have decided meanwhile: that stays.
      if (current?.status === "offen") {
        refuse(current, userName(), answer);
        store();
      }
      // Also returned when somebody else was faster, in which case nothing was changed here. If
      // the request is gone, this is undefined.
      return current;
    },
  });
}
