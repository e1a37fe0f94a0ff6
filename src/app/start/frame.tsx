// What stands around every screen before sign-in: the brand, the firm, the language, whom to ask.

import { type ComponentChildren, render, type VNode } from "preact";
import { getLang, type Lang } from "../../core/base/i18n.ts";
import type { CountryCode } from "../../core/base/money.ts";
import * as region from "../../core/base/region.ts";
import { VERSION } from "../base/build.ts";
import { type TextKey, t } from "../base/i18n.ts";
import { S } from "../base/state.ts";
import { applyTheme, setLang } from "../data/appearance.ts";
import * as profiles from "../data/profiles.ts";
import { saveLang } from "../data/session.ts";
import { SupportLine } from "../frame/support/index.tsx";
import { Avatar, attempt, Icon, type IconName, Logo, Seg } from "../ui/index.tsx";
import { slot } from "../ui/layers.ts";
import "../frame/passwords/auth.css";

/**
 * Draws the page around the screens before sign-in and redraws it when the language changes. mount
 * wraps a screen's draw function in Frame and keeps the result in current; redraw runs it again,
 * which is how chooseLang brings in the new texts. There is one current screen at a time, and the
 * next mount replaces it. Brand and its sample slips choose their wording and figures by country.
 */
export const inParis = () => Intl.DateTimeFormat().resolvedOptions().timeZone === "Europe/Paris";

/** Where the firm is; before there is one, where its language and the computer's clock point to. */
function country(): CountryCode {
  // A region of FR always stays. A French interface gives FR on Paris time and otherwise CH, even
  // where the region says DE; in other languages the region holds as it is.
  const code = region.code();
  const isFrench = getLang() === "fr";
  if (code === "FR" || (isFrench && inParis())) return "FR";
  return isFrench ? "CH" : code;
}

/**
 * A country added to CountryCode fails the type check until it has an entry here, and likewise in
 * TURNOVER.
 */
const INVOICES = {
  DE: "E-Rechnung nach XRechnung und ZUGFeRD",
  CH: "Schweizer QR-Rechnung und MWST",
  FR: "Factur-X, TVA und Pflichtangaben für Frankreich",
} as const satisfies Record<CountryCode, TextKey>;

/**
 * isNew comes from the wide card: it drops the point about encryption and adds the slips.
 */
function Brand({ isNew }: { isNew: boolean }) {
  const points: [IconName, string][] = [
    ["file", t(INVOICES[country()])],
    ["helmet", t("Baustellen, Stunden und Arbeitsberichte mit Unterschrift")],
    ["calendar", t("Termine – auch mit Outlook und Handy")],
    ["globe", t("Deutsch, Shqip und Français – Dokumente auf Deutsch oder Französisch")],
  ];
  // The wizard's first sentence says so itself.
  if (!isNew) points.push(["shield", t("Verschlüsselt auf Ihrem Computer gespeichert")]);
  return (
    <aside class="gate-brand">
      <Logo />
      <h1>
        {t("Dein Betrieb.")}
        <br />
        {t("Einen Gedanken voraus.")}
      </h1>
      <p class="claim">
        {t("Angebote, Rechnungen, Baustellen und Stunden – sicher, offline und in Ihrer Sprache.")}
      </p>
      <ul>
        {points.map(([icon, text]) => (
          <li key={icon}>
            <Icon name={icon} />
            <span>{text}</span>
          </li>
        ))}
      </ul>
      {isNew && <Slips />}
    </aside>
  );
}

/**
 * Fixed samples, not formatted numbers, so each carries its country's own separators: point,
 * apostrophe or narrow no-break space.
 */
const TURNOVER = {
  DE: "35.409,80 €",
  CH: "CHF 35'409.80",
  FR: "35\u202f409,80 €",
} as const satisfies Record<CountryCode, string>;
/**
 * Bar heights in pixels. They also serve as the keys of the bars, so no value may occur twice.
 */
const MONTHS = [12, 15, 14, 19, 17, 22, 21, 26, 25, 31];

/** A taste of the program. Beside a daily login its figures would pass for the firm's own. */
function Slips() {
  return (
    <div class="slips" aria-hidden="true">
      <div class="slip">
        {t("Umsatz {y} (netto)", { y: new Date().getFullYear() })}
        <b>{TURNOVER[country()]}</b>
        <span class="up">▲ 18 %</span>
        <div class="chart">
          {MONTHS.map((height) => (
            <i key={height} style={{ height: `${height}px` }} />
          ))}
        </div>
      </div>
      <div class="slip ok">
        <Icon name="check" />
        <span>
          {t("Angebot online angenommen")}
          <small>{t("mit Unterschrift · vor 2 Minuten")}</small>
        </span>
      </div>
    </div>
  );
}

function FirmChip() {
  const firm = profiles.active();
  // An empty company name falls through to the profile's label too, as does missing data.
  const name = S.data?.settings.company.name || profiles.label(firm);
  const logo = S.meta?.brand.logo;
  return (
    <button
      type="button"
      class="chip-firm"
      title={t("Firma wechseln")}
      aria-haspopup="menu"
      onClick={(event) => profiles.menu(event.currentTarget)}
    >
      {logo ? <img src={logo} alt="" /> : <Avatar name={name} />}
      <span>
        <small>{t("Firma")}</small>
        {firm.demo ? `${name} · ${t("Demo")}` : name}
      </span>
    </button>
  );
}

interface FrameProps {
  /** The wizard's card is wider. */
  wide?: boolean;
  children: ComponentChildren;
}

function Frame({ wide, children }: FrameProps) {
  // True while there is no S.meta, and for the demo; the line about local data also needs the
  // narrow card.
  const isLocal = !S.meta || profiles.active().demo;
  return (
    <div class="gate">
      <Brand isNew={Boolean(wide)} />
      <main class="gate-main">
        <div class="gate-top">
          <FirmChip />
          <Seg
            label={t("Sprache")}
            cls="sm"
            value={getLang()}
            choices={[
              { value: "de", label: "Deutsch" },
              { value: "sq", label: "Shqip" },
              { value: "fr", label: "Français" },
            ]}
            onChange={chooseLang}
          />
        </div>
        <div class={wide ? "gate-card wide" : "gate-card"}>
          {children}
          {isLocal && !wide && (
            <p class="gate-safe">
              <Icon name="check" cls="sm" />
              {t("Ihre Daten bleiben auf Ihrem Computer")}
            </p>
          )}
        </div>
        <div class="gate-foot">
          <SupportLine />
          <span>Pelmor {VERSION}</span>
        </div>
      </main>
    </div>
  );
}

// ---- The screen that the frame holds ----

let current: (() => VNode) | undefined;

/** Shows a screen in the frame; a change of the language draws it again. */
export function mount(draw: () => VNode, wide = false): void {
  // A function and not a finished node: draw has to run again for its texts to come out in the new
  // language.
  current = () => <Frame wide={wide}>{draw()}</Frame>;
  redraw();
  applyTheme();
}

export function redraw(): void {
  // Does nothing before the first mount.
  if (current) render(current(), slot("app"));
}

export async function chooseLang(lang: Lang): Promise<void> {
  await attempt(async () => {
    // The language is set before the redraw, which reads it. current outlives the sign-in, so the
    // check for .gate keeps the old frame from being drawn over the program.
    await setLang(lang);
    await saveLang(lang);
  });
  // Somebody quick has signed in meanwhile.
  if (document.querySelector(".gate")) redraw();
}
