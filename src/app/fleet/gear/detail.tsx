// What becomes of a request: approved or refused, ordered, handed out piece by piece.

import { fmtDate, fmtDateTime, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import {
  account,
  type GearEvent,
  type GearLine,
  type GearRequest,
  type GearStatus,
  issue,
  issuedOf,
  log,
  openOf,
  STATUS,
  statusOf,
} from "../../../core/fleet/gear.ts";
import { onChange } from "../../base/changes.ts";
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Facts } from "../../sites/reports/facts.tsx";
import {
  type Action,
  Badge,
  type Close,
  DateInput,
  Field,
  Icon,
  modal,
  Note,
  NumberInput,
  toast,
} from "../../ui/index.tsx";
import { userName } from "../records.ts";
import { G, keepChange, mayApprove, mayChange, personOf, requestOf } from "./records.ts";
import { requestDialog } from "./request.tsx";
import { orderPdf } from "./sheet.ts";

/** What the dialog has been told so far. */
interface Told {
  /**
   * One date serves two steps: the order date while the request is approved, the issue date once
   * pieces are being handed out.
   */
  date: ISODate;
  /** Handed out now, by item; what is still open where nobody has typed. */
  given: Record<string, number>;
}

/**
 * The status is worked out by statusOf and not read from the request's own field, so the badge
 * agrees with the steps and checks below, which ask the same function.
 */
export function RequestBadge({ request }: { request: GearRequest }) {
  const { tone, label } = STATUS[statusOf(request)];
  return <Badge tone={tone}>{t(label)}</Badge>;
}

/**
 * Both stages let pieces be handed out: ordered with nothing booked yet, and partly handed out.
 * The buttons and the input column both ask here, so they appear together.
 */
const isIssuing = (status: GearStatus) => status === "bestellt" || status === "teilweise";

/**
 * Keeps just the id of the request it is given. The record itself is looked up again for each
 * drawing, because the firm's data can be replaced while the dialog is open.
 */
export function detailDialog({ id }: GearRequest): void {
  // Created once per dialog, outside show, so that a typed date or quantity survives when a change
  // from elsewhere redraws the contents. Writing to it draws nothing by itself.
  const told: Told = { date: todayISO(), given: {} };
  const show = (request: GearRequest) => ({
    title: (
      <>
        {t("Antrag {n}", { n: request.no })} <RequestBadge request={request} />
      </>
    ),
    body: <Detail request={request} told={told} />,
    actions: actionsOf(request, told),
  });
  // A request that has been deleted in the meantime opens no dialog.
  const first = requestOf(id);
  if (!first) return;
  // stop is declared further down, so it has to be wrapped in a function. Passing it directly
  // would read the constant before it has a value and throw.
  const dialog = modal({ size: "lg", cls: "gear-detail", ...show(first), onClose: () => stop() });
  // Another computer may decide while the dialog is open.
  const stop = onChange(() => {
    const now = requestOf(id);
    // If the request has disappeared, the dialog keeps its last contents. The step buttons then do
    // nothing, since take finds no record.
    if (now) dialog.update(show(now));
  });
}

// ---- The steps ----

/** Takes a request one step further, if it still stands where the button was offered. */
function take(
  { id }: GearRequest,
  from: GearStatus,
  ev: GearEvent["ev"],
  close: Close,
  run: (request: GearRequest) => string | undefined,
): Promise<void> | undefined {
  // Looked up afresh, then checked against the status the button was drawn for. If "Genehmigen"
  // was offered at "gesendet" and another computer has refused since, the status is now
  // "abgelehnt", the two differ, and nothing is written.
  const request = requestOf(id);
  if (!request || statusOf(request) !== from || !mayChange()) return undefined;
  // run changes the request in place and returns the message for the toast. Returning undefined
  // means that nothing was done: no history entry, no saving, and the dialog stays open for
  // another try.
  const done = run(request);
  if (!done) return undefined;
  // The entry has to be made before keepChange saves, so that the step and its history are stored
  // together.
  log(request, userName(), ev);
  close();
  return keepChange(done);
}

function actionsOf(request: GearRequest, told: Told): Action[] {
  // This is the status at drawing time. It decides which buttons appear and is later what take
  // compares with.
  const status = statusOf(request);
  return [
    {
      label: t("Bestellschein (PDF)"),
      icon: "download",
      isAside: true,
      // Takes the request as it stands at the click. If it is gone, the one last drawn still gives
      // a sheet.
      onClick: () => orderPdf(requestOf(request.id) ?? request),
    },
    { label: t("Schließen") },
    ...(mayChange() ? stepsOf(request, status, told) : []),
  ];
}

/**
 * Offers what can follow the present status: "gesendet" leads to editing, refusing or approving,
 * "genehmigt" to ordering, "bestellt" and "teilweise" to handing out. Refused and completed
 * requests fall through to an empty list.
 */
function stepsOf(request: GearRequest, status: GearStatus, told: Told): Action[] {
  const step = (
    label: string,
    ev: GearEvent["ev"],
    run: (request: GearRequest) => string | undefined,
    cls: Action["cls"] = "btn-primary",
  ): Action => ({
    label,
    cls,
    ...(cls === "btn-primary" && { icon: "check" }),
    onClick: (close) => take(request, status, ev, close, run),
  });

  if (status === "gesendet") {
    const edit: Action = {
      label: t("Bearbeiten"),
      cls: "btn-secondary",
      onClick(close) {
        close();
        requestDialog(requestOf(request.id));
      },
    };
    // Without the right to approve, a request can still be edited as long as nobody has decided on
    // it.
    if (!mayApprove()) return [edit];
    const refuse = (request: GearRequest) => {
      request.status = "abgelehnt";
      return t("Antrag abgelehnt.");
    };
    const approve = (request: GearRequest) => {
      request.status = "genehmigt";
      request.approvedBy = userName();
      return t("Antrag genehmigt.");
    };
    return [
      edit,
      step(t("Ablehnen"), "abgelehnt", refuse, "btn-secondary"),
      step(t("Genehmigen"), "genehmigt", approve),
    ];
  }
  if (status === "genehmigt" && mayApprove()) {
    const order = (request: GearRequest) => {
      request.status = "bestellt";
      // An emptied date field counts as today, so an order is not stored without a date.
      request.orderDate = told.date || todayISO();
      return t("Bestellung erfasst.");
    };
    return [step(t("Als bestellt markieren"), "bestellt", order)];
  }
  if (isIssuing(status)) {
    const give = (request: GearRequest) => {
      // What is still open on each line is the starting value, which matches what the inputs show
      // before anybody types.
      const open = request.lines.map((line) => [line.itemId, openOf(line)]);
      // Typed quantities come last and so win over the open ones. With 2 and 1 open and a 0 typed
      // for the second item, 2 and 0 are passed on.
      const given = { ...Object.fromEntries(open), ...told.given };
      // A falsy answer from issue ends the step with an error message. The undefined below it
      // makes take leave the dialog open and log nothing.
      if (!issue(request, given, told.date || todayISO())) {
        toast(t("Bitte eine ausgegebene Menge eintragen."), { kind: "err" });
        return undefined;
      }
      // Asked after issue has run, so the message reflects the new state and not the one the
      // button was drawn for.
      return statusOf(request) === "ausgegeben"
        ? t("Alles ausgegeben.")
        : t("Teilausgabe erfasst – der Rest bleibt offen.");
    };
    return [step(t("Ausgabe erfassen"), "ausgabe", give)];
  }
  return [];
}

// ---- What it shows ----

function Detail({ request, told }: { request: GearRequest; told: Told }) {
  const { date, orderDate, comment, replace, reason } = request;
  const status = statusOf(request);
  const gives = isIssuing(status) && mayChange();
  // A request has one status at a time, so orders and gives are never both true. That is why the
  // date field below can pick its label by gives alone.
  const orders = status === "genehmigt" && mayApprove();
  const facts: [string, string][] = [
    [t("Vollständiger Name"), personOf(request) || "—"],
    [t("Antragsdatum"), fmtDate(date)],
    [t("Bestelldatum"), fmtDate(orderDate) || "—"],
  ];
  if (comment) facts.push([t("Kommentar"), comment]);
  return (
    <>
      <Facts rows={facts} />
      {replace && (
        <Note kind="plain">
          <b>{t("Ersatz ausserhalb der Zuteilung")}</b>
          <br />
          {reason}
        </Note>
      )}
      <Lines request={request} told={told} gives={gives} />
      <div class="when-given">
        <History request={request} />
        {(gives || orders) && (
          <Field label={gives ? t("Ausgabedatum") : t("Bestelldatum beim Lieferanten")}>
            <DateInput
              value={told.date}
              onChange={(date) => {
                // The step buttons read this value when they are clicked, so the dialog need not
                // be redrawn for it.
                told.date = date;
              }}
            />
          </Field>
        )}
      </div>
    </>
  );
}

function Lines({ request, told, gives }: { request: GearRequest; told: Told; gives: boolean }) {
  const { lines, replace, empId, date } = request;
  // The account belongs to the year of the request, not to the current one: "2024-11-30" gives
  // 2024. A replacement does not count against the allotment, so no account is worked out for it.
  const rows = replace ? [] : account(firm(), empId, Number(date.slice(0, 4)));
  // The dash stands both for an item without a row in the account and for one whose row has no
  // rest.
  const restOf = ({ itemId }: GearLine) =>
    replace ? t("ausserhalb") : (rows.find(({ item }) => item.id === itemId)?.rest ?? "—");
  // The first line with something left to hand out gets the focus. If everything is done there is
  // none, and no input is focused.
  const first = lines.find((line) => openOf(line) > 0);
  return (
    <table class="table in-dialog">
      <colgroup>
        <col />
        <col class="qty" />
        <col class="size" />
        <col class="qty" />
        <col class="rest" />
        {gives && <col class="give" />}
      </colgroup>
      <thead>
        <tr>
          <th>{t("Artikel")}</th>
          <th class="num">{t("Menge")}</th>
          <th class="after-num">{t("Grösse")}</th>
          <th class="num">{t("Ausgegeben")}</th>
          <th class="num">{t("Rest der Zuteilung")}</th>
          {gives && <th class="num">{t("Jetzt ausgeben")}</th>}
        </tr>
      </thead>
      <tbody>
        {lines.map((line) => {
          const { itemId, qty, size, issued } = line;
          const name = tWord(line.name);
          const isDone = openOf(line) === 0;
          // The unit comes from the item list and is left out if the item no longer exists. The
          // name is kept on the line itself, so it can still be shown.
          const unit = byId(G().items, itemId)?.unit;
          return (
            <tr key={itemId}>
              <td>
                {name}
                {issued.length > 0 && (
                  <span class="sub">
                    {issued.map(({ date, qty }) => `${fmtDate(date)}: ${qty}`).join(" · ")}
                  </span>
                )}
              </td>
              <td class="num">
                {qty} {unit && tWord(unit)}
              </td>
              <td class="after-num">{size || "—"}</td>
              <td class={isDone ? "num done" : "num"}>
                {isDone && <Icon name="check" />} {issuedOf(line)}
              </td>
              <td class="num">{restOf(line)}</td>
              {gives && (
                <td>
                  <NumberInput
                    cls="input input-sm"
                    aria-label={`${name}: ${t("Jetzt ausgeben")}`}
                    autofocus={line === first}
                    most={0}
                    blank={0}
                    value={told.given[itemId] ?? openOf(line)}
                    onChange={(qty) => {
                      // Stored by item id. A typed 0 stays 0 when the row is drawn again, because
                      // ?? falls back to the open quantity just for a missing entry.
                      told.given[itemId] = qty;
                    }}
                  />
                </td>
              )}
            </tr>
          );
        })}
      </tbody>
    </table>
  );
}

/**
 * These two events are not statuses and need their own words. The other events share their names
 * with statuses and take their label from STATUS.
 */
const EVENTS = { ausgabe: "Ausgabe erfasst", geändert: "Geändert" } as const;

function eventLabel(ev: GearEvent["ev"]): string {
  return ev === "ausgabe" || ev === "geändert" ? t(EVENTS[ev]) : t(STATUS[ev].label);
}

/**
 * Empty parts are filtered out before joining, so an entry without a name does not end in a stray
 * dot.
 */
function History({ request: { history } }: { request: GearRequest }) {
  return (
    <details class="folded">
      <summary>
        <Icon name="chevronRight" />
        {t("Verlauf")}
      </summary>
      <ul class="hint">
        {history.map(({ at, by, ev }, i) => (
          <li key={i}>{[fmtDateTime(at), eventLabel(ev), by].filter(Boolean).join(" · ")}</li>
        ))}
      </ul>
    </details>
  );
}
