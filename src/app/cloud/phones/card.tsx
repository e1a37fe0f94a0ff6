// The tab "Handy" of an employee: whether his phone has access, what it shows, and what it has sent.

import { fmtDateTime } from "../../../core/base/dates.ts";
import type { PhoneEvent, PhoneRole } from "../../../core/cloud/phones/access.ts";
import type { MessageKind } from "../../../core/cloud/phones/message.ts";
import { allowed, sitesOf } from "../../../core/cloud/phones/scope.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { type TextKey, t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { canView } from "../../data/session.ts";
import { vehicles } from "../../fleet/records.ts";
import { parse } from "../../frame/router.tsx";
import { Button, Icon, type IconName, Seg } from "../../ui/index.tsx";
import { connected } from "../account.ts";
import { Fact } from "../parts.tsx";
import { Access, NoCloud } from "./access.tsx";
import { fetchNow } from "./host.tsx";
import { mayManage, setRole } from "./invite.ts";
import "./phones.css";

/**
 * Shows an employee's phone tab and lets those who may manage phones change his role. While the
 * firm is connected to the cloud, PhoneCard puts Access above OnPhone; otherwise NoCloud stands
 * alone. OnPhone counts the vehicles and sites he gets to see, by the rules in scope.ts, and ends
 * with Sent, which reads the firm's log of phone messages and hands each entry to Event. Nothing
 * is kept here between renders.
 */
interface Props {
  employee: Employee;
}

export function PhoneCard({ employee }: Props) {
  return (
    <div class="phone">
      {connected() ? (
        <>
          <Access employee={employee} />
          <OnPhone employee={employee} />
        </>
      ) : (
        <NoCloud />
      )}
    </div>
  );
}

function OnPhone({ employee }: Props) {
  // mobileRole holds the role for somebody without a phone yet. Below, ?? lets the role of an
  // existing access win even when it is "", the plain employee; with || the older choice would
  // show through.
  const { id, mobile, mobileRole = "" } = employee;
  // There is nothing to fetch from an access that was never set up or is gone, so the button is
  // left out.
  const fetch = mobile && !mobile.gone && (
    <Button cls="btn-ghost btn-sm" icon="refresh" onClick={fetchNow}>
      {t("Jetzt abholen")}
    </Button>
  );
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Auf dem Handy")}</h2>
        {fetch && <span class="end">{fetch}</span>}
      </div>
      <div class="card-body on-phone">
        <div>
          <span class="label">{t("Rolle in Pelmor Team")}</span>
          <Seg<PhoneRole>
            cls="sm"
            label={t("Rolle in Pelmor Team")}
            value={mobile?.role ?? mobileRole}
            disabled={!mayManage()}
            choices={[
              { value: "", label: t("Mitarbeiter") },
              { value: "lead", label: t("Bauleiter") },
            ]}
            onChange={(role) => setRole(employee, role)}
          />
          <p class="hint">
            {t(
              "Bauleiter sehen alle laufenden Baustellen und erfassen dort Fotos, Belege, Aufgaben und das Baustellenprotokoll – auch auf dem Tablet. Keine Preise, keine Löhne.",
            )}
          </p>
        </div>
        <div>
          <dl>
            <Fact name={t("Fahrzeuge")}>
              {vehicles().filter((vehicle) => allowed(vehicle, employee)).length}
            </Fact>
            <Fact name={t("Baustellen")}>{sitesOf(firm(), employee).length}</Fact>
          </dl>
          <p class="hint">
            {t(
              "Fahrzeuge: jene mit Fahr- oder Bedienberechtigung und laufenden Einsätzen. Baustellen: Termine und Stunden der letzten und nächsten 30 Tage – dort kommen auch die Mitteilungen über neue Pläne an.",
            )}
          </p>
        </div>
      </div>
      <Sent id={id} />
    </section>
  );
}

/**
 * The list is a glance at the latest messages; older ones stay in the log.
 */
const MOST_SENT = 12;

function Sent({ id }: Pick<Employee, "id">) {
  // The log is one for the whole firm, and missing until something creates it. filter makes a new
  // array, so turning the order round below leaves the log as it is.
  const own = (firm().mobile?.log ?? []).filter(({ empId }) => empId === id);
  // Takes the end of the log and turns it round: of 30 entries, the 30th comes first and the 19th
  // last.
  const last = own.slice(-MOST_SENT).reverse();
  return (
    <ul class="sent">
      {last.map((event) => (
        <li key={event.mid}>
          <Event event={event} />
        </li>
      ))}
      {last.length === 0 && <li class="none">{t("Noch keine Meldungen vom Handy.")}</li>}
    </ul>
  );
}

/**
 * Typed by MessageKind, so a new kind doesn't compile until it has an icon and a label here.
 */
const KINDS: Readonly<Record<MessageKind, readonly [IconName, TextKey]>> = {
  gear: ["package", "Kleidung & Ausrüstung"],
  expense: ["receipt", "Beleg"],
  take: ["truck", "Abfahrt"],
  return: ["truck", "Rückgabe"],
  damage: ["alert", "Schaden"],
  stamp: ["clock", "Stempel"],
  request: ["clock", "Antrag für einen Stempel"],
  weather: ["cloudRain", "Schlechtwetter"],
  sitephoto: ["image", "Foto"],
  cost: ["receipt", "Beleg"],
  task: ["check", "Aufgabe"],
  pv: ["clipboard", "Protokoll"],
  consent: ["pin", "Info zur Standortprüfung"],
};

/**
 * Log entries carry their kind as plain text, and an unreadable message is logged as "unknown".
 * hasOwn also keeps inherited names such as "toString" from passing as a kind.
 */
const isKnown = (kind: string): kind is MessageKind => Object.hasOwn(KINDS, kind);

function Event({ event: { at, kind, text, warn, href } }: { event: PhoneEvent }) {
  // A kind without an entry gets the phone icon and a general label, so the row can still be
  // drawn.
  const [icon, label] = isKnown(kind) ? KINDS[kind] : ["phone" as const, "Handy"];
  const content = (
    <>
      <Icon name={icon} />
      <span>
        {text || tWord(label)}
        {warn && <small class="warn">{warn}</small>}
      </span>
      <time>{fmtDateTime(at)}</time>
    </>
  );
  // A link appears only if the entry names a page and this user may view it. Otherwise the same
  // content stands in a plain div.
  return href && canView(parse(href).name) ? <a href={href}>{content}</a> : <div>{content}</div>;
}
