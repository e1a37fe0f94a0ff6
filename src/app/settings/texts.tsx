// The firm's own wording on documents and in mails, in German and in French.

import { usesFr } from "../../core/data/index.ts";
import type { DocLang } from "../../core/data/settings.ts";
import { LANGS } from "../../core/documents/doclang/index.ts";
import { defaultText, shownText, type TextName } from "../../core/settings/texts.ts";
import { type TextKey, t, tLegend, tWord } from "../base/i18n.ts";
import { useKept } from "../base/kept.ts";
import { firm } from "../base/state.ts";
import { Area, Card, Inp } from "../frame/settings/fields.tsx";
import { type IconName, Note, Seg } from "../ui/index.tsx";

/**
 * Lets the firm edit the texts on its documents and mails, for one language at a time. TextsTab
 * settles the language and passes it to each field; pathOf turns language and text name into the
 * settings path that the field writes to. The rows come from the tables CARDS and MAILS, so a
 * further text needs a row there and a TextName. Apart from the greeting, each text is drawn by
 * Text, which also hands over the default wording.
 */
type Row = readonly [label: TextKey, name: TextName];

/**
 * Labels may repeat, as "Einleitung" does, but names may not: the name is both the key of the
 * field and the end of its settings path.
 */
const CARDS: readonly (readonly [icon: IconName, title: TextKey, rows: readonly Row[]])[] = [
  [
    "quote",
    "Angebot",
    [
      ["Einleitung", "quoteIntro"],
      ["Schlusstext", "quoteOutro"],
    ],
  ],
  [
    "invoice",
    "Rechnung",
    [
      ["Einleitung", "invoiceIntro"],
      ["Schlusstext", "invoiceOutro"],
      ["Zahlungshinweis", "payment"],
    ],
  ],
  [
    "check",
    "Auftragsbestätigung",
    [
      ["Einleitung", "abIntro"],
      ["Schlusstext", "abOutro"],
    ],
  ],
  [
    "bell",
    "Mahnwesen",
    [
      ["Zahlungserinnerung", "reminder1"],
      ["1. Mahnung", "reminder2"],
      ["Letzte Mahnung", "reminder3"],
    ],
  ],
];

const MAILS: readonly Row[] = [
  ["E-Mail-Text Angebot", "emailQuote"],
  ["E-Mail-Text Rechnung", "emailInvoice"],
  ["E-Mail-Text Nachfassen", "emailFollowUp"],
];
const MAIL_LINES = 6;

/**
 * Lives outside the component, so the chosen language is not lost when the tab is left and opened
 * again.
 */
const kept: { lang?: DocLang } = {};

export function TextsTab() {
  const [{ lang: chosen }, choose] = useKept(kept);
  const hasBoth = usesFr(firm());
  // Any docLang other than "fr" counts as German. It also decides when hasBoth is false: a kept
  // "fr" is then passed over.
  const usual = firm().settings.docLang === "fr" ? "fr" : "de";
  // A choice made before the firm changed its country must not hold without its switch.
  const lang = (hasBoth && chosen) || usual;
  // Keyed by name and not by language, so a switch of language keeps the same fields and gives
  // them another path and value.
  const text = ([label, name]: Row, rows?: number) => (
    <Text key={name} lang={lang} label={tWord(label)} name={name} rows={rows} />
  );
  return (
    <>
      {hasBoth && (
        <Seg
          label={t("Sprache der Texte")}
          value={lang}
          choices={LANGS.map(([value, label]) => ({ value, label }))}
          onChange={(lang) => choose({ lang })}
        />
      )}
      <Note>
        {hasBoth
          ? t(
              "Texte für Kunden auf Deutsch und auf Französisch – oben die Sprache wählen. Die Anrede wird automatisch eingefügt.",
            )
          : t(
              "Texte auf Angeboten und Rechnungen sind immer auf Deutsch, weil Ihre Kunden deutsch sind. Die Anrede („Sehr geehrte Frau …“) wird automatisch eingefügt.",
            )}
        <br />
        {tLegend(
          "Platzhalter: {anrede}, {kunde}, {nummer}, {datum}, {betrag}, {faellig}, {gueltig}, {firma}, {inhaber}",
        )}
      </Note>
      {CARDS.map(([icon, title, rows]) => (
        <Card key={title} icon={icon} title={tWord(title)}>
          <div class="grid">{rows.map((row) => text(row))}</div>
        </Card>
      ))}
      <Card icon="mail" title={t("E-Mail")}>
        <div class="grid">
          {MAILS.map((row) => text(row, MAIL_LINES))}
          <Inp
            s={pathOf(lang, "greeting")}
            label={t("Grußformel")}
            value={shownText(firm().settings, lang, "greeting")}
          />
        </div>
      </Card>
    </>
  );
}

/**
 * "fr" and "payment" give "textsFr.payment", "de" gives "texts.payment". The const assertion keeps
 * the exact path as the type instead of a plain string.
 */
function pathOf(lang: DocLang, name: TextName) {
  return `${lang === "fr" ? "textsFr" : "texts"}.${name}` as const;
}

interface TextProps {
  lang: DocLang;
  name: TextName;
  label: string;
  /**
   * Undefined is allowed outright because text() passes rows on even when its caller gave none.
   * Text then uses 3.
   */
  rows?: number | undefined;
}

/**
 * The value is what applies now, the standard is the default for the same language and name. Only
 * the first reminder gets a hint with placeholders of its own; for the other names the hint is
 * false.
 */
function Text({ lang, name, label, rows }: TextProps) {
  return (
    <Area
      s={pathOf(lang, name)}
      label={label}
      hint={name === "reminder1" && "{offen}, {gesamt}, {frist}, {faellig}"}
      rows={rows ?? 3}
      value={shownText(firm().settings, lang, name)}
      standard={defaultText(lang, name)}
    />
  );
}
