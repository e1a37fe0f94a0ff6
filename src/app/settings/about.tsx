// Which program this is, what it does, and whose work is in it.

import * as region from "../../core/base/region.ts";
import { pdfa } from "../../core/documents/render/index.ts";
import { BUILD, VERSION } from "../base/build.ts";
import { t } from "../base/i18n.ts";
import { Card } from "../frame/settings/fields.tsx";
import { Facts, Points } from "../frame/settings/lists.tsx";
import { Logo } from "../ui/index.tsx";
import { storageName } from "./backupBrowser.tsx";

/**
 * Draws a settings tab of fixed facts: the version, a list of features and a table of technical
 * details. It keeps no state and starts nothing. The region, the storage name and the PDF kind are
 * asked for again at each drawing, so those lines follow the present setup, while the other
 * entries are literal texts that have to be edited by hand when the program changes.
 */
export function AboutTab() {
  // Two feature lines name German rules and are spread into the list as an array of one or of
  // none. With "DE" the list has 12 points, with another country 10. An empty array leaves no gap,
  // whereas a bare false would become an entry of its own.
  const isGerman = region.code() === "DE";
  // Names of ciphers and formats stand outside t(), so they read the same in each language.
  // Nothing ties them to the code that encrypts or renders, except the choice between "PDF/A-3b"
  // and "PDF 1.4", which follows pdfa().
  return (
    <>
      <section class="card about-head">
        <Logo />
        <p>
          <b>{t("Version {v}", { v: VERSION })}</b>
          <br />
          <span class="muted">{t("Angebote, Rechnungen und E-Rechnungen")}</span>
        </p>
      </section>
      <Card icon="sparkle" title={t("Funktionen")}>
        <Points
          points={[
            t("Angebote, Auftragsbestätigungen, Rechnungen, Stornorechnungen"),
            t("E-Rechnung: ZUGFeRD-PDF (EN 16931) und XRechnung 3.0"),
            ...(isGerman ? [t("GoBD: versiegelte Rechnungen und Jahresarchiv")] : []),
            t("Zahlungen, Zahlungserinnerungen und Mahnungen"),
            t("PDF/A nach DIN 5008 mit GiroCode, Drucken, E-Mail"),
            ...(isGerman ? [t("§ 35a-Ausweis und Pflichtangaben nach § 14 UStG")] : []),
            t("Mehrere Firmen und eine Demo-Firma"),
            t("Verschlüsselte Speicherung, Benutzer mit Passwort/PIN"),
            t("Pelmor Cloud: verschlüsselte Sicherung"),
            t("Deutsch und Shqip"),
            t("Mitarbeiter: Stunden, Brutto, Netto, Lohnkosten"),
            t("Fahrt- und Auftragskosten nach Entfernung"),
          ]}
        />
      </Card>
      <Card icon="code" title={t("Technik")}>
        <Facts
          facts={[
            [t("Speicher"), storageName()],
            [t("Verschlüsselung"), "AES-256-GCM · PBKDF2-SHA-256"],
            [
              t("Dokumente"),
              `${pdfa() ? "PDF/A-3b" : "PDF 1.4"} · ZUGFeRD 2.3 · XRechnung 3.0 (CII)`,
            ],
            [t("Lohnsteuer"), t("Amtlicher Programmablaufplan 2026 (BMF)")],
            [t("Stand"), BUILD],
          ]}
        />
        <p class="aside">
          {t("Schrift der PDF-Dateien: Liberation Sans (GPL 2 mit Ausnahme für Dokumente).")}{" "}
          {t("Anzeige von Plänen: PDF.js (Apache License 2.0).")}
        </p>
        <p class="aside">
          {t(
            "Koordinaten der Postleitzahlen: öffentliches Ortsverzeichnis (CC BY 4.0). Entfernungen sind geschätzt (Luftlinie × Straßenfaktor).",
          )}
        </p>
      </Card>
    </>
  );
}
