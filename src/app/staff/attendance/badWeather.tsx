// Days on which the weather allowed no work, as the staff report them: the record that insurances ask for.

import { fmtDateTime, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { SOURCE, text } from "../../../core/sites/weather.ts";
import {
  type BadWeather,
  dayOf,
  placeName,
  WX,
  WX_STATUS,
} from "../../../core/staff/attendance/index.ts";
import { badWeatherCsv } from "../../../core/staff/attendance/lists.ts";
import { empName } from "../../../core/staff/employee.ts";
import { t, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import * as files from "../../files/index.ts";
import { Badge, Button, Icon, IconButton, Note, toast } from "../../ui/index.tsx";
import { joins } from "../joins.ts";
import { store } from "./changes.ts";
import { CSV, saveFile } from "./exports.ts";
import { mayChange, userName } from "./state.ts";

/**
 * Lists the bad-weather reports of the firm, newest first, and lets those with the right to change
 * attendance accept, refuse or reset them and fetch the weather of the day. Rows are drawn from
 * firm().badWeather, and the handlers receive just the id of a report, look the record up afresh
 * and write into it. A decision goes through store(), which also prompts the phones, whereas
 * fetched weather is merely saved. Sorting works on a copy, so the firm's own list keeps its
 * order.
 */
export function BadWeatherTab() {
  const reports = (firm().badWeather ?? []).toSorted((a, b) => b.at - a.at);
  return (
    <>
      <Note cls="alert">
        {t(
          "Schlechtwetter vom Handy: für Saison-Kurzarbeitergeld (DE) oder Schlechtwetterentschädigung (CH) muss der Arbeitsausfall täglich dokumentiert werden. Das DWD-Wetter des Ortes ist ein Hinweis, kein amtlicher Nachweis.",
        )}
      </Note>
      <section class="card">
        <div class="card-head">
          <h2 class="grow-1">{t("Schlechtwetter-Meldungen")}</h2>
          {reports.length > 0 && (
            <Button cls="btn-secondary btn-sm" icon="table" onClick={exportAll}>
              CSV
            </Button>
          )}
        </div>
        {reports.length === 0 ? (
          <p class="card-body muted">
            {t("Noch keine Meldungen. Mitarbeitende melden Schlechtwetter in Pelmor Team.")}
          </p>
        ) : (
          <ul class="register">
            {reports.map((report) => (
              <Report key={report.id} report={report} />
            ))}
          </ul>
        )}
      </section>
    </>
  );
}

/**
 * Hands over the whole firm, not the sorted rows of the tab, so the order on screen has no bearing
 * on the file. Today's date goes into the file name alone and limits nothing.
 */
function exportAll(): Promise<void> {
  return saveFile(`Schlechtwetter_${todayISO()}.csv`, badWeatherCsv(firm()), CSV);
}

function Report({ report }: { report: BadWeather }) {
  const { id, at, emp, site, reason, note, docs, status } = report;
  // The status must be a key of WX_STATUS, as destructuring a missing entry would throw while
  // rendering. A reason is treated more leniently further down: one that WX doesn't have is shown
  // as it was reported.
  const { tone, label } = WX_STATUS[status];
  const who = empName(byId(firm().employees, emp));
  return (
    <li>
      <Icon name="cloudRain" cls={tone} />
      <div class="what">
        <b>{joined(" · ", fmtDateTime(at), who, placeName(firm(), site) || "—")}</b>
        <small>{joined(" · ", Object.hasOwn(WX, reason) ? t(WX[reason]) : reason, note)}</small>
        <small>
          <Weather report={report} />
        </small>
      </div>
      {docs.map((file) => (
        <IconButton
          key={file.id}
          icon="image"
          label={file.title}
          onClick={() => files.open(file)}
        />
      ))}
      <Badge tone={tone}>{t(label)}</Badge>
      {mayChange() && (
        <div class="acts">
          {status === "neu" ? (
            <>
              <Button cls="btn-secondary btn-sm" onClick={() => decide(id, "anerkannt")}>
                {t("Anerkennen")}
              </Button>
              <Button cls="btn-ghost btn-sm" onClick={() => decide(id, "abgelehnt")}>
                {t("Ablehnen")}
              </Button>
            </>
          ) : (
            <Button cls="btn-ghost btn-sm" onClick={() => decide(id, "neu")}>
              {t("Zurücksetzen")}
            </Button>
          )}
        </div>
      )}
    </li>
  );
}

/**
 * Weather that is stored on the report wins, and the button for loading exists just as long as
 * there is none.
 */
function Weather({ report: { id, wx } }: { report: BadWeather }) {
  if (wx) return `${withColon("DWD")} ${wx.text}`;
  return (
    <>
      {t("DWD-Wetter noch nicht geladen")}
      {mayChange() && (
        <>
          {" · "}
          <Button cls="link inline" onClick={() => loadWeather(id)}>
            {t("Laden")}
          </Button>
        </>
      )}
    </>
  );
}

/**
 * Serves accepting, refusing and resetting alike. A reset to "neu" therefore also records who did
 * it and when, in the same two fields, replacing the earlier decision.
 */
function decide(id: string, status: BadWeather["status"]): void {
  const report = byId(firm().badWeather, id);
  if (!report || !mayChange()) return;
  Object.assign(report, { status, decidedBy: userName(), decidedAt: Date.now() });
  store();
}

async function loadWeather(id: string): Promise<void> {
  const asked = byId(firm().badWeather, id);
  if (!asked || !mayChange()) return;
  // With || instead of ??, a site whose postcode is blank falls back to that of the firm too, not
  // just a site that is gone.
  const zip = byId(firm().sites, asked.site)?.zip || firm().settings.company.zip;
  const day = dayOf(asked.at);
  // Three ways lead to the message below: no postcode, no weather function joined, or an answer
  // that lacks the day. From and to are the same, so a single day is asked for.
  const days = zip ? await joins.weather?.(zip, day, day) : null;
  const found = days?.find(({ date }) => date === day);
  if (!found) {
    toast(t("Das Wetter konnte nicht geladen werden."), { kind: "err" });
    return;
  }
  // Looked up a second time because the request takes a while: the report may have been removed or
  // exchanged by then, and writing into the object from before the wait could be lost.
  const report = byId(firm().badWeather, id);
  if (!report) return;
  // The German wording is stored beside the figures, and the row later shows it as it is, whatever
  // language the interface has.
  report.wx = { ...found, text: text(found, "de"), src: SOURCE };
  save();
}
