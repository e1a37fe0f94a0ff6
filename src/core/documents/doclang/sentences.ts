// Sentences of the layouts that carry numbers, names or dates. The first pattern that fits the whole text wins.

import { MONTHS, month, WEEKDAYS, WORDS } from "./words.ts";

interface Slot {
  pattern: string;
  /** What the French text puts in place of the matched part, where that is not the part itself. */
  say?: (part: string) => string;
}

const SLOTS = {
  n: { pattern: "\\d+" },
  x: { pattern: ".+" },
  rest: { pattern: ".*" },
  /** As little as lets the remaining pattern fit. */
  least: { pattern: ".*?" },
  word: { pattern: "\\S+" },
  /** Of a document. "Angebot vom Mai" was typed by somebody. */
  number: { pattern: "(?![a-zäöüß]+ ).*?" },
  rate: { pattern: "[\\d.,]+" },
  hours: { pattern: "[\\d.,'’]+" },
  date: { pattern: "\\d\\d\\.\\d\\d\\.\\d{4}" },
  time: { pattern: "\\d\\d:\\d\\d" },
  week: { pattern: "\\d+(?:\\/\\d{2,4})?" },
  year: { pattern: "\\d{4}" },
  month: { pattern: [...MONTHS.keys()].join("|"), say: month },
  monthWord: { pattern: "\\S+", say: month },
  day: { pattern: [...WEEKDAYS.keys()].join("|"), say: (day) => WEEKDAYS.get(day) ?? day },
  label: { pattern: ".+", say: (label) => WORDS.get(label) ?? label },
} satisfies Record<string, Slot>;

type Pair = readonly [german: string, french: string];

/**
 * What the program writes into records, beside what people type there. Braces hold the parts that vary, in the same
 * order on both sides; brackets hold what may be missing.
 */
export const WRITTEN: readonly Pair[] = [
  ["Arbeitsbericht {number} vom {date}", "Rapport de travail {number} du {date}"],
  ["Regiearbeiten", "Travaux en régie"],
  ["{x} – Regiearbeiten", "{x} – Travaux en régie"],
  ["Regiearbeiten laut Arbeitsbericht", "Travaux en régie selon rapport de travail"],
  ["Storno zu Rechnung {number}[ – {x}]", "Annulation de la facture {number}[ – {x}]"],
  [
    "wir stornieren hiermit die Rechnung Nr. {number} vom {x}.",
    "Par la présente, nous annulons la facture n° {number} du {x}.",
  ],
  ["1. Abschlag[ – {x}]", "1er acompte[ – {x}]"],
  ["{n}. Abschlag[ – {x}]", "{n}e acompte[ – {x}]"],
  ["1. Anzahlung[ – {x}]", "1er acompte[ – {x}]"],
  ["{n}. Anzahlung[ – {x}]", "{n}e acompte[ – {x}]"],
  [
    "{rate} % der Auftragssumme laut Angebot {number}[ (Anteil {rate} % USt.)]",
    "{rate} % du montant de la commande selon l’offre {number}[ (part {rate} % TVA)]",
  ],
  [
    "Teilbetrag laut Angebot {number}[ (Anteil {rate} % USt.)]",
    "Montant partiel selon l’offre {number}[ (part {rate} % TVA)]",
  ],
  ["Fläche {n}", "Surface {n}"],
  ["Länge {n}", "Longueur {n}"],
  ["Anfahrt / Fahrtkosten", "Déplacement / frais de route"],
  ["{hours} km je Einsatz", "{hours} km par intervention"],
  ["{hours} km (Hin- und Rückfahrt) je Einsatz", "{hours} km (aller et retour) par intervention"],
];

export const SENTENCES: readonly Pair[] = [
  ...WRITTEN,
  ["Seite {n} von {n}", "Page {n} de {n}"],

  ["Inh. {x}", "Titulaire : {x}"],
  ["Tel. {x}", "Tél. {x}"],
  ["Mobil {x}", "Mobile {x}"],
  ["Steuernummer {x}", "N° fiscal {x}"],
  ["USt-IdNr. {x}", "N° TVA {x}"],
  ["MWST-Nr. {x}", "N° TVA {x}"],
  ["Finanzamt {x}", "Office des impôts {x}"],

  ["z. Hd. Herr {x}", "À l’att. de Monsieur {x}"],
  ["z. Hd. Frau {x}", "À l’att. de Madame {x}"],
  ["z. Hd. {x}", "À l’att. de {x}"],
  ["Familie {x}", "Famille {x}"],
  ["Herr {x}", "Monsieur {x}"],
  ["Frau {x}", "Madame {x}"],
  ["Sehr geehrter Herr {x},", "Monsieur,"],
  ["Sehr geehrte Frau {x},", "Madame,"],
  ["Sehr geehrte Familie {x},", "Chère famille {x},"],
  ["Guten Tag {x},", "Bonjour {x},"],

  ["Farbton: {x}", "Teinte : {x}"],
  ["BKP {x}", "CFC {x}"],
  ["Summe Titel {x}", "Total titre {x}"],
  ["Summe netto {x}", "Total hors TVA {x}"],
  ["Summe {word}{rest}", "Total {word}{rest}"],
  ["abzgl. Rabatt{rest}", "Rabais{rest}"],
  ["zzgl. {rate} % USt.[ auf {x}]", "TVA {rate} %[ sur {x}]"],
  ["zzgl. {rate} % MWST[ auf {x}]", "TVA {rate} %[ sur {x}]"],

  ["Auftragsbestätigung zu Angebot {rest}", "Confirmation de commande – offre {rest}"],
  ["Auftragsbestätigung {x}", "Confirmation de commande {x}"],
  ["Angebot {rest}", "Offre {rest}"],
  [
    "Optionale Positionen (zusammen {x} netto) sind im Gesamtbetrag nicht enthalten und werden nur auf Wunsch ausgeführt.",
    "Les positions optionnelles (au total {x} hors TVA) ne sont pas comprises dans le montant total et ne sont exécutées que sur demande.",
  ],
  ["Dieses Angebot ist gültig bis zum {x}.", "Cette offre est valable jusqu’au {x}."],
  [
    "Hiermit erteile ich den Auftrag gemäß Angebot[ Nr. {x}] vom {x}.",
    "Par la présente, je passe commande selon l’offre[ n° {x}] du {x}.",
  ],
  [
    "Hiermit erteile ich den Auftrag gemäss Angebot[ Nr. {x}] vom {x}.",
    "Par la présente, je passe commande selon l’offre[ n° {x}] du {x}.",
  ],
  [
    "Steuerschuldnerschaft des Leistungsempfängers gemäß § 13b UStG.[ USt-IdNr. des Leistungsempfängers: {x}]",
    "Autoliquidation : TVA due par le preneur selon § 13b UStG.[ N° TVA du preneur : {x}]",
  ],
  [
    "Im Betrag enthaltene Arbeits-, Maschinen- und Fahrtkosten (§ 35a EStG): {x} netto[ zzgl. {x} USt. = {x}].",
    "Frais de main-d’œuvre, de machines et de déplacement compris dans le montant (§ 35a EStG) : {x} hors TVA[ plus {x} de TVA = {x}].",
  ],
  [
    "Im Rechnungsbetrag enthaltene Arbeits-, Maschinen- und Fahrtkosten (§ 35a EStG): {x} netto[ zzgl. {x} USt. = {x}].",
    "Frais de main-d’œuvre, de machines et de déplacement compris dans le montant de la facture (§ 35a EStG) : {x} hors TVA[ plus {x} de TVA = {x}].",
  ],
  [
    "In der Gesamtleistung enthaltene Arbeits-, Maschinen- und Fahrtkosten (§ 35a EStG): {x} netto[ zzgl. {x} USt. = {x}].",
    "Frais de main-d’œuvre, de machines et de déplacement compris dans le total des prestations (§ 35a EStG) : {x} hors TVA[ plus {x} de TVA = {x}].",
  ],
  ["online, {x}", "en ligne, {x}"],
  ["Unterschrift Auftraggeber: {rest}", "Signature du mandant : {rest}"],

  [
    "Hiermit wird die Rechnung Nr. {rest} vom {x} vollständig storniert. Bereits gezahlte Beträge werden erstattet oder verrechnet.",
    "Par la présente, la facture n° {rest} du {x} est entièrement annulée. Les montants déjà versés seront remboursés ou compensés.",
  ],
  ["Anteil {rate} % USt.", "part {rate} % TVA"],
  ["Anteil {rate} % MWST", "part {rate} % TVA"],
  ["{label} · Rechnung {x}", "{label} · Facture {x}"],
  ["Rechnung Nr. {x} vom {x}", "Facture n° {x} du {x}"],
  ["Anzahlungsrechnung {x}", "Facture d’acompte {x}"],
  ["Abschlagsrechnung {x}", "Facture d’acompte {x}"],
  ["Schlussrechnung {x}", "Facture finale {x}"],
  ["abzgl. Anzahlungsrechnung {least}[ vom {x}]", "moins facture d’acompte {least}[ du {x}]"],
  ["abzgl. Abschlagsrechnung {least}[ vom {x}]", "moins facture d’acompte {least}[ du {x}]"],
  ["netto {x} · USt. {x}", "HT {x} · TVA {x}"],
  [
    "Auftragssumme laut Angebot {least}: {least}[, bereits in Rechnung gestellt: {x}].",
    "Montant de la commande selon l’offre {least} : {least}[, déjà facturé : {x}].",
  ],
  ["Stornorechnung {x}", "Facture d’annulation {x}"],
  ["Rechnung {x}", "Facture {x}"],
  [
    "Bitte überweisen Sie den Betrag von {x} bis spätestens {x} unter Angabe der Rechnungsnummer {x} auf das unten genannte Konto.",
    "Veuillez verser le montant de {x} au plus tard le {x} sur le compte indiqué ci-dessous, en mentionnant le numéro de facture {x}.",
  ],
  [
    "Bitte bezahlen Sie den Betrag von {x} bis spätestens {x} mit dem QR-Einzahlungsschein unten.",
    "Veuillez payer le montant de {x} au plus tard le {x} au moyen de la section paiement QR ci-dessous.",
  ],

  ["Baustellenprotokoll Nr. {n}{rest}", "Procès-verbal de chantier n° {n}{rest}"],
  ["Baustellenbesprechung vom {x}", "Séance de chantier du {x}"],
  ["aus Protokoll Nr. {n}", "reporté du PV n° {n}"],
  ["{n} offene Punkte", "{n} points ouverts"],
  ["1 offener Punkt", "1 point ouvert"],
  ["Foto {n}[ – {rest}]", "Photo {n}[ – {rest}]"],
  ["Anhang {n}[ – {rest}]", "Annexe {n}[ – {rest}]"],
  ["KW {week}[ – KW {week}]", "S{week}[ – S{week}]"],
  ["{day}, {date} (KW {n})[, {time} Uhr]", "{day}, {date} (semaine {n})[, {time}]"],

  ["Bestellschein {x}", "Bon de commande {x}"],
  ["1 Paar", "1 paire"],
  ["{n} Paar", "{n} paires"],
  ["Übergabeprotokoll {x}", "Procès-verbal de remise {x}"],
  ["Anwesenheit {date}[ – {date}]", "Présences {date}[ – {date}]"],
  ["Stundennachweis {monthWord} {year}", "Relevé d’heures {monthWord} {year}"],
  [
    "Pflicht, Radius {n} m um Firma und Baustellen",
    "Obligatoire, rayon de {n} m autour de l’entreprise et des chantiers",
  ],
  ["{n} Min.", "{n} min"],
  ["{n} Pos.", "{n} pos."],
  ["{hours} Std.", "{hours} h"],
  ["Arbeitsbericht (Entwurf){rest}", "Rapport de travail (projet){rest}"],
  ["Arbeitsbericht {rest}", "Rapport de travail {rest}"],
  ["Arbeitsstunden gesamt: {x} Std.", "Heures de travail au total : {x} h"],
  ["Für den Auftragnehmer: {x}", "Pour l’entreprise : {x}"],
  ["Auftraggeber · {x}", "Mandant · {x}"],
  ["{date}, {time}–{time} Uhr[ (Pause {n} Min.)]", "{date}, {time}–{time}[ (pause {n} min)]"],

  ["1 Projekte{rest}", "1 projet{rest}"],
  ["1 Projekt{rest}", "1 projet{rest}"],
  ["{n} Projekte{rest}", "{n} projets{rest}"],
  ["{n} Projekt{rest}", "{n} projets{rest}"],
  ["Referenzen {year}", "Références {year}"],
  ["Unsere Arbeiten im {monthWord} {year}", "Nos travaux en {monthWord} {year}"],
  ["{month} {year}{rest}", "{month} {year}{rest}"],
  ["{x} · {month} {year}", "{x} · {month} {year}"],
];

interface Rule {
  fits: RegExp;
  target: string;
}

export function ruleOf(source: string, target: string): Rule {
  return { fits: toRegExp(source), target };
}

export function applyFirst(rules: readonly Rule[], text: string): string | undefined {
  for (const { fits, target } of rules) {
    const match = fits.exec(text);
    if (match) return render(target, match.slice(1));
  }
  return undefined;
}

const RULES = SENTENCES.map(([german, french]) => ruleOf(german, french));

export const translateSentence = (text: string) => applyFirst(RULES, text);

function toRegExp(german: string): RegExp {
  const source = german.replace(/\{(\w+)\}|./g, (sign, slot: string | undefined) => {
    if (slot) return `(${slotOf(slot).pattern})`;
    if (sign === "[") return "(?:";
    if (sign === "]") return ")?";
    return sign.replace(/[.*+?^$()|/\\]/, "\\$&");
  });
  return new RegExp(`^${source}$`, "s");
}

function render(target: string, parts: readonly (string | undefined)[]): string {
  let next = 0;
  const fillIn = (text: string) =>
    text.replace(/\{(\w+)\}/g, (_, slot: string) => {
      const part = parts[next++] ?? "";
      return slotOf(slot).say?.(part) ?? part;
    });
  return target.replace(/\[(.*?)\]|\{\w+\}/g, (piece, optional: string | undefined) => {
    if (optional === undefined) return fillIn(piece);
    const isPresent = parts[next] !== undefined;
    const filled = fillIn(optional);
    return isPresent ? filled : "";
  });
}

function slotOf(name: string): Slot {
  return SLOTS[name as keyof typeof SLOTS];
}
