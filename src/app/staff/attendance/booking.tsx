// The two buttons of a day and of a week: stamped times become hours, or files.

import type { ComponentChildren } from "preact";
import type { ISODate } from "../../../core/base/dates.ts";
import { toHours } from "../../../core/staff/attendance/index.ts";
import { stampedDays } from "../../../core/staff/attendance/lists.ts";
import { t, tn } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { Button, confirm, menu, toast } from "../../ui/index.tsx";
import { saveDays, savePdf, saveStamps } from "./exports.ts";
import { mayChange } from "./state.ts";

/**
 * Turns the stamps of a period into files or into hours. The export menu passes the two dates on
 * to the chosen kind of file; the booking button counts the stamped days, asks, counts them again
 * and lets toHours write the entries before saving. Both buttons work on any span, with from and
 * to being the same date for a single day.
 */
interface Period {
  from: ISODate;
  to: ISODate;
}

export function ExportButton({ from, to }: Period) {
  return (
    <Button
      end="chevronDown"
      aria-haspopup="menu"
      onClick={({ currentTarget }) =>
        menu(currentTarget, [
          {
            label: t("Tage (CSV für Excel)"),
            icon: "table",
            onClick: () => saveDays(from, to),
          },
          {
            label: t("Alle Stempel mit Prüfung (CSV)"),
            icon: "table",
            onClick: () => saveStamps(from, to),
          },
          {
            label: t("PDF zum Unterschreiben"),
            icon: "file",
            onClick: () => savePdf(from, to),
          },
        ])
      }
    >
      {t("Export")}
    </Button>
  );
}

/**
 * What remains of the props beside the children is the period itself, and it goes to book as it
 * is.
 */
export function BookButton({ children, ...period }: Period & { children: ComponentChildren }) {
  if (!mayChange()) return null;
  return (
    <Button cls="btn-primary" icon="check" onClick={() => book(period)}>
      {children}
    </Button>
  );
}

async function book({ from, to }: Period): Promise<void> {
  // This count serves the question alone; the days that are really booked are determined after the
  // answer.
  const n = stampedDays(firm(), from, to).length;
  if (n === 0) {
    toast(t("Keine Stempel in diesem Zeitraum."), { kind: "info" });
    return;
  }
  const isSure = await confirm({
    title: t("In Stunden übernehmen?"),
    text: tn(
      n,
      "Die gestempelten Zeiten von {n} Tag werden als Einträge (Baustelle, Beginn, Ende, Pause) in die Stunden geschrieben. Tage mit von Hand erfassten Stunden bleiben unverändert; frühere Übernahmen werden ersetzt.",
      "Die gestempelten Zeiten von {n} Tagen werden als Einträge (Baustelle, Beginn, Ende, Pause) in die Stunden geschrieben. Tage mit von Hand erfassten Stunden bleiben unverändert; frühere Übernahmen werden ersetzt.",
    ),
    ok: t("Übernehmen"),
  });
  // The right is asked for again, since it may have been withdrawn while the dialog stood open.
  if (!isSure || !mayChange()) return;
  // A phone may have told something new since the question.
  const days = stampedDays(firm(), from, to).map(({ day }) => day);
  // Days with hours entered by hand are counted in kept and days without an end of work in open,
  // so done can be smaller than the number in the question.
  const { done, kept, open } = toHours(firm(), days);
  save();
  const parts = [
    tn(done, "{n} Tag übernommen.", "{n} Tage übernommen."),
    kept > 0 &&
      tn(
        kept,
        "{n} Tag mit eigenen Stunden nicht überschrieben.",
        "{n} Tage mit eigenen Stunden nicht überschrieben.",
      ),
    open > 0 &&
      tn(open, "{n} Tag noch offen (Feierabend fehlt).", "{n} Tage noch offen (Feierabend fehlt)."),
  ];
  // A part whose count is 0 is false and drops out. With 4 done, 1 kept and 0 open, two sentences
  // remain and the toast is "info" rather than "ok", because not everything was taken over.
  toast(parts.filter(Boolean).join(" "), { kind: kept > 0 || open > 0 ? "info" : "ok" });
}
