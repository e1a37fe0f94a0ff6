// One work report: its form, or what the customer signed, beside the printed page.

import { fmtDate, fmtDateTime } from "../../../core/base/dates.ts";
import { fmtMoney } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { custName } from "../../../core/data/index.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { Failure } from "../../../core/failures.ts";
import {
  billedBy,
  intact,
  PAD,
  type Signature,
  STATUS,
  status,
  totals,
  type WorkReport,
} from "../../../core/sites/report.ts";
import { label as siteLabel } from "../../../core/sites/site.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { canView, save } from "../../data/session.ts";
import { Back, Gone } from "../../frame/back.tsx";
import { go, type ScreenProps } from "../../frame/router.tsx";
import { svgPages } from "../../sales/output/index.ts";
import {
  Badge,
  Button,
  confirm,
  focusUnread,
  Icon,
  type MenuItem,
  MoreButton,
  PrintButton,
  settleField,
} from "../../ui/index.tsx";
import { Preview } from "../preview.tsx";
import { siteOf } from "../records.ts";
import { dayText, Facts, hoursText } from "./facts.tsx";
import { Form } from "./form.tsx";
import { pagesOf, print, savePdf } from "./output.ts";
import { bill, change, reportOf } from "./records.ts";
import { sign } from "./sign.tsx";

/**
 * Shows one work report: on the left its form, or the signed contents once there is a signature,
 * and on the right the printed page. The report is found by the id in the route, and the actions
 * carry only that id across clicks and questions, because the record may be replaced or billed in
 * between. Printing, PDF and signing run through whole, which takes in the field being edited
 * first. Removing a signature or a report asks first and then checks again that no invoice holds
 * it.
 */
export function ReportPage({ params }: ScreenProps) {
  useChanges();
  const report = reportOf(params.id);
  if (!report) {
    return (
      <Gone
        icon="clipboard"
        title={t("Bericht nicht gefunden")}
        text={t("Er wurde vielleicht gelöscht.")}
        to="#/berichte"
      />
    );
  }
  // Form and Preview are keyed by the report's id, so both start afresh when the route moves on to
  // another report instead of keeping the state of the previous one.
  return (
    <div class="editor report">
      <Head report={report} />
      <div class="split">
        <div class="pane">
          {report.signature ? (
            <Signed report={report} signature={report.signature} />
          ) : (
            <Form key={report.id} report={report} />
          )}
        </div>
        <Preview key={report.id} draw={(again) => draw(report.id, again)} />
      </div>
    </div>
  );
}

// ---- Head ----

/** With what is being typed at this moment. Nothing goes out while something can't be read. */
function whole(id: string, run: (report: WorkReport) => unknown): unknown {
  // Has to come before the lookup below, so that the report handed to run already holds what was
  // typed last.
  settleField();
  if (focusUnread(document)) return undefined;
  // Looked up only now: settling the field may have changed the record, and the one that was drawn
  // may have been replaced by sync.
  const report = reportOf(id);
  if (!report) throw new Failure("record:gone");
  return run(report);
}

function Head({ report }: { report: WorkReport }) {
  const { id, number, customerId, siteId, date } = report;
  // Maps the id of a billed report to its invoice. The same map gives the badge its status and the
  // buttons their invoice, so the two agree within one drawing.
  const invoices = billedBy(firm().docs);
  const invoice = invoices.get(id);
  const { label, tone } = STATUS[status(report, invoices)];
  // Empty parts are dropped before joining, so no separator is left standing alone.
  const about = [
    custName(byId(firm().customers, customerId)),
    siteLabel(siteOf(siteId)),
    fmtDate(date),
  ]
    .filter(Boolean)
    .join(" · ");
  return (
    <header class="doc-head">
      <Back to="#/berichte" />
      <Icon name="clipboard" cls="type opt" />
      <div class="doc-name">
        <h1 title={`${t("Arbeitsbericht")} ${number}`}>
          <span>{t("Arbeitsbericht")}</span> <span>{number}</span>
        </h1>
        <Badge tone={tone}>{t(label)}</Badge>
        <p class="who cut" title={about}>
          {about}
        </p>
      </div>
      <div class="actions">
        <PrintButton onClick={() => whole(id, print)} />
        <Button icon="download" onClick={() => whole(id, savePdf)}>
          PDF
        </Button>
        <NextStep report={report} invoice={invoice} />
        <MoreButton
          cls="btn-ghost btn-sm"
          label={t("Mehr")}
          items={() => actions(report, invoice)}
        />
      </div>
    </header>
  );
}

interface StepProps {
  report: WorkReport;
  invoice: Doc | undefined;
}

/**
 * The cases are tried in order: neither signature nor invoice asks for the signature, an invoice
 * is linked, and what remains is signed and can be billed. An unsigned report that is already in
 * an invoice therefore shows the link and not the signing button. The last two steps need the
 * right to view the editor.
 */
function NextStep({ report: { id, signature }, invoice }: StepProps) {
  if (!signature && !invoice) {
    return (
      <Button cls="btn-primary" icon="edit" onClick={() => whole(id, sign)}>
        {t("Vom Kunden unterschreiben lassen")}
      </Button>
    );
  }
  if (!canView("editor")) return null;
  if (invoice) {
    return (
      <a class="btn btn-secondary" href={`#/dokument/${invoice.id}`}>
        <Icon name="invoice" />
        {t("Rechnung {n}", { n: invoice.number || t("Entwurf") })}
      </a>
    );
  }
  // Reached only with a signature, when the page shows no form. No typing can be pending here, so
  // bill is called without whole.
  return (
    <Button cls="btn-primary" icon="invoice" onClick={() => bill([id])}>
      {t("In Rechnung übernehmen")}
    </Button>
  );
}

/**
 * A billed report gets a single disabled entry that tells why. Otherwise deletion is offered, and
 * with a signature its removal and a divider come first. The handlers take just the id and look at
 * the current data when they run.
 */
function actions({ id, signature }: WorkReport, invoice: Doc | undefined): MenuItem[] {
  if (invoice) return [{ label: t("In einer Rechnung – nicht löschbar"), disabled: true }];
  const unsign: MenuItem[] = [
    { label: t("Unterschrift entfernen"), icon: "edit", onClick: () => removeSignature(id) },
    { divider: true },
  ];
  return [
    ...(signature ? unsign : []),
    { label: t("Bericht löschen"), icon: "trash", danger: true, onClick: () => remove(id) },
  ];
}

/** An invoice may have been written while the question was open. */
const isFree = (id: string) => !billedBy(firm().docs).has(id);

async function removeSignature(id: string): Promise<void> {
  const isSure = await confirm({
    title: t("Unterschrift entfernen?"),
    text: t(
      "Danach kann der Bericht wieder bearbeitet werden – der Kunde muss neu unterschreiben.",
    ),
    ok: t("Entfernen"),
    danger: true,
  });
  if (!isSure || !isFree(id)) return;
  // Uses change and not edit, since edit passes over a signed report and would do nothing here.
  // Once the signature is null, the page draws the form again.
  change(id, (report) => {
    report.signature = null;
  });
}

async function remove(id: string): Promise<void> {
  // Read for the wording of the question only. If the report is gone by then, the text is empty
  // and the filter below finds nothing to take out.
  const report = reportOf(id);
  const isSure = await confirm({
    title: t("Bericht löschen?"),
    text: [report?.number, report?.signature && t("mit Unterschrift des Kunden")]
      .filter(Boolean)
      .join(" – "),
    ok: t("Löschen"),
    danger: true,
  });
  if (!isSure || !isFree(id)) return;
  const data = firm();
  // A new array without this id takes the place of the old one; a reference to the earlier list
  // would still contain the report.
  data.reports = data.reports.filter((other) => other.id !== id);
  save();
  // Leaves the page of the deleted report, which would otherwise show the notice that it was not
  // found.
  go("/berichte");
}

// ---- Signed ----

function Signed({ report, signature }: { report: WorkReport; signature: Signature }) {
  // The rows below are worked out from the record as it stands now, not from a copy made at
  // signing: the signature holds strokes, name, time, hash and language, but no contents. A later
  // change thus appears in these figures too, and the badge is what tells of it.
  const { lines, work, weather } = report;
  return (
    <>
      <section class="sec">
        <div class="sec-head">
          <h2>{t("Unterschrieben")}</h2>
          {intact(report) ? (
            <Badge tone="green">{t("Inhalt unverändert")}</Badge>
          ) : (
            <Badge tone="red">{t("Inhalt nach der Unterschrift geändert")}</Badge>
          )}
        </div>
        <div class="ink">
          <svg
            viewBox={`0 0 ${PAD.w} ${PAD.h}`}
            role="img"
            aria-label={`${t("Unterschrift")} ${signature.name}`}
          >
            {signature.strokes.map((points, i) => (
              <polyline key={i} points={points.join(" ")} />
            ))}
          </svg>
        </div>
        <p class="muted">
          {t(
            "Unterschrieben von {n} am {d}. Der Bericht ist gesperrt; Änderungen nur nach „Unterschrift entfernen“.",
            { n: signature.name || "—", d: fmtDateTime(signature.at) },
          )}
        </p>
      </section>
      <section class="sec">
        <Facts
          rows={[
            [t("Datum"), dayText(report)],
            [t("Arbeitsstunden"), hoursText(report)],
            [t("Positionen"), String(lines.length)],
            [t("Netto für die Rechnung"), fmtMoney(totals(report).net)],
          ]}
        />
        {work && <p class="work-text">{work}</p>}
        {weather && (
          <p class="weather-line">
            <Icon name="cloudSun" />
            {weather}
          </p>
        )}
      </section>
    </>
  );
}

/**
 * Finds the report anew on each call, so the preview follows a record that was replaced. A deleted
 * report gives an empty list of pages.
 */
function draw(id: string, again: () => void): readonly string[] {
  const report = reportOf(id);
  return report ? svgPages(pagesOf(report), again) : [];
}
