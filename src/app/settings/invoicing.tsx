// Invoices as data, their seals, and the archive for the tax advisor.

import { useState } from "preact/hooks";
import { fmtDateTime, todayISO } from "../../core/base/dates.ts";
import * as region from "../../core/base/region.ts";
import type { Settings } from "../../core/data/settings.ts";
import { type Verification, verify } from "../../core/documents/gobd.ts";
import { t } from "../base/i18n.ts";
import { useKept } from "../base/kept.ts";
import { nextTask } from "../base/nextTask.ts";
import { firm } from "../base/state.ts";
import { flush } from "../data/session.ts";
import { change } from "../frame/settings/change.ts";
import { Card } from "../frame/settings/fields.tsx";
import { Facts, Points } from "../frame/settings/lists.tsx";
import { exportArchive } from "../sales/archive.ts";
import { Button, Field, Note, Select, Tiles } from "../ui/index.tsx";

/**
 * Sets how invoices are issued as data, checks their seals and exports a year as an archive. The
 * three cards do not depend on each other and share only the firm's record. The check first waits
 * for pending writes and then verifies the record as it stands. Its result goes through useKept()
 * with an object of the module, while the chosen year and the progress are plain component state
 * and vanish with the card.
 */
export function InvoicingTab() {
  return (
    <>
      <FormatCard />
      <ChainCard />
      <ArchiveCard />
    </>
  );
}

// ---- Format ----

type Format = Settings["einvoice"]["format"];

/**
 * Any stored format other than pdf shows as zugferd, so one of the two tiles is always selected.
 * Showing it that way does not rewrite the setting; that happens only when a tile is chosen.
 */
function FormatCard() {
  const { format } = firm().settings.einvoice;
  return (
    <Card
      icon="receipt"
      title={t("E-Rechnung")}
      text={t(
        "Gilt für alle ausgestellten Rechnungen. Fehlen Pflichtangaben, entsteht ein normales PDF und Pelmor zeigt, was fehlt.",
      )}
    >
      <Tiles<Format>
        label={t("E-Rechnung")}
        value={format === "pdf" ? "pdf" : "zugferd"}
        choices={[
          {
            value: "zugferd",
            label: t("ZUGFeRD-PDF (empfohlen)"),
            more: t(
              "Jede Rechnung ist ein normales PDF mit eingebetteten Rechnungsdaten nach EN 16931. Ihre Kunden können es lesen und automatisch verbuchen.",
            ),
          },
          {
            value: "pdf",
            label: t("Nur PDF"),
            more: t(
              "Ohne eingebettete Daten. Für Rechnungen an Firmen ab 2027/2028 nicht mehr ausreichend.",
            ),
          },
        ]}
        onChange={(value) => change("einvoice.format", value)}
      />
      <Points points={formatFacts()} />
    </Card>
  );
}

/**
 * France comes first because its list replaces the general line with its own wording. Germany gets
 * the general line and two more on its own rules; any other country, such as Switzerland, gets the
 * general line alone.
 */
function formatFacts(): string[] {
  if (region.code() === "FR") {
    return [
      t("Factur-X (= ZUGFeRD 2.3), Profil EN 16931, als PDF/A-3b"),
      t(
        "Frankreich: Empfang von E-Rechnungen ab 1.9.2026 für alle Firmen, Versand für KMU ab 1.9.2027",
      ),
      t(
        "Versand an Firmen über eine Plateforme agréée (PA) – Pelmor erstellt die Factur-X-Datei, die Plattform wählen Sie selbst",
      ),
    ];
  }
  const general = t("ZUGFeRD 2.3 / Factur-X, Profil EN 16931, als PDF/A-3b");
  // The rest is German law.
  if (region.code() !== "DE") return [general];
  return [
    general,
    t("Für Behörden mit Leitweg-ID zusätzlich XRechnung 3.0 (im Rechnungs-Menü)"),
    t("Pflicht: Empfang seit 2025, Versand ab 2027 (über 800.000 € Umsatz) bzw. 2028"),
  ];
}

// ---- Seals ----

const kept: { result?: Verification } = {};

/**
 * A firm without a seal chain is a normal case: it shows 0 seals and a dash for the start. The
 * findings appear once there is a result to show, be it fresh or kept.
 */
function ChainCard() {
  const [{ result }, keep] = useKept(kept);
  const { gobd } = firm();
  const [isChecking, setChecking] = useState(false);
  const check = async () => {
    // Set before the first wait, so the button already shows that it is busy while the writes are
    // being flushed.
    setChecking(true);
    // What was issued a moment ago gets its seal with the write.
    await flush();
    // Thousands of invoices take a moment: the button says so first.
    await new Promise(requestAnimationFrame);
    // A frame callback runs just before the browser paints. One more task lets that painting
    // happen before the check occupies the thread.
    await nextTask();
    // The check is not awaited: it runs in one go and blocks the page meanwhile. firm() is asked
    // again here, after the flush, so that fresh seals are part of what is checked.
    keep({ result: verify(firm()) });
    setChecking(false);
  };
  return (
    <Card
      icon="seal"
      title={region.code() === "DE" ? t("GoBD-Prüfkette") : t("Prüfkette")}
      text={t(
        "Jede ausgestellte Rechnung wird beim Speichern mit einem SHA-256-Siegel versiegelt. Die Siegel sind zu einer Kette verbunden – eine nachträgliche Änderung wäre sofort sichtbar.",
      )}
    >
      <Facts
        facts={[
          [t("Siegel in der Kette"), gobd?.chain.length ?? 0],
          [t("Kette begonnen"), gobd?.startedAt ? fmtDateTime(gobd.startedAt) : "—"],
        ]}
      />
      {result && <Result result={result} />}
      <div class="actions foot">
        <Button icon="seal" busy={isChecking && t("Prüfe …")} onClick={check}>
          {t("Jetzt prüfen")}
        </Button>
      </div>
    </Card>
  );
}

function Result({ result }: { result: Verification }) {
  // ok alone decides colour, icon and heading. The two lists only name what was found and do not
  // influence the verdict shown.
  const { ok, invoices, entries, changed, brokenLinks } = result;
  // The first line always stands; an empty list yields false and is filtered out below, so no
  // stray separator remains. With 3 invoices, 3 seals and one changed, two parts are joined by a
  // dot.
  const findings = [
    t("{n} Rechnungen geprüft, {e} Siegel", { n: invoices, e: entries }),
    changed.length > 0 && t("geändert: {l}", { l: changed.join(", ") }),
    brokenLinks.length > 0 && t("Kette unterbrochen bei {l}", { l: brokenLinks.join(", ") }),
  ];
  return (
    <Note kind={ok ? "ok" : "err"} icon={ok ? "seal" : "alert"}>
      <b>{ok ? t("Prüfung bestanden") : t("Abweichung gefunden")}</b>
      <br />
      {findings.filter(Boolean).join(" · ")}
    </Note>
  );
}

// ---- Archive ----

/** The years of everything that was sent, newest first. */
function years(): string[] {
  // Needs a number as well as a status other than entwurf. The kind of document is not asked, so a
  // year with nothing but sent quotes is offered too.
  const sent = firm().docs.filter(({ number, status }) => number && status !== "entwurf");
  // Dates begin with the year, so 2025-03-14 gives 2025. The set keeps each year once.
  const found = new Set(sent.map(({ date }) => date.slice(0, 4)));
  // Years of four digits sort correctly as text: 2023, 2025, 2024 become 2025, 2024, 2023. If
  // nothing was sent yet, the current year is the single choice, so the list is never empty.
  return found.size > 0 ? [...found].sort().reverse() : [todayISO().slice(0, 4)];
}

function ArchiveCard() {
  const choices = years();
  const [chosen, choose] = useState("");
  const [progress, setProgress] = useState("");
  // Derived at each drawing instead of being stored: until a listed year is chosen, the first and
  // therefore newest one applies. With 2025 and 2024 on offer and no choice made, that is 2025.
  const year = choices.includes(chosen) ? chosen : (choices[0] ?? "");
  const make = async () => {
    // The progress text, such as "3 / 40", also serves as the busy state of the button, so no
    // separate flag is needed.
    await exportArchive(year, (done, total) => setProgress(`${done} / ${total}`));
    setProgress("");
  };
  return (
    <Card
      icon="archive"
      title={t("Jahresarchiv")}
      text={t(
        "Ein ZIP mit allen Rechnungen (ZUGFeRD-PDF), XRechnungen, Angeboten, Mahnungen, dem Rechnungsausgangsbuch, der Prüfkette und einer Verfahrensdokumentation – für Steuerberater oder Betriebsprüfung.",
      )}
    >
      <div class="line-up">
        <Field label={t("Jahr")}>
          <Select<string>
            value={year}
            choices={choices.map((year) => [year, year])}
            onChange={choose}
          />
        </Field>
        <Button icon="archive" busy={progress} onClick={make}>
          {t("Archiv erstellen")}
        </Button>
      </div>
    </Card>
  );
}
