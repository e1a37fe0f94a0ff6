// The file format of DATEV (EXTF 700): fields, columns, head, character set.

import { fmtDate, type ISODate, pad, todayISO, toISO } from "../base/dates.ts";
import type { Cents } from "../base/money.ts";
import type { Settings } from "../data/settings.ts";

type Datev = Settings["datev"];

// ---- Fields ----

/** Cut before its quotes are doubled, so that it always ends. Imported records may hold figures for texts. */
export function textField(value?: unknown, most = 250): string {
  const line = String(value ?? "")
    .normalize("NFC")
    .replace(/\p{Cc}+/gu, " ");
  return `"${line.slice(0, most).replaceAll('"', '""')}"`;
}

/** Numbers of documents keep the signs that DATEV takes. */
export function documentField(value: unknown): string {
  return textField(String(value ?? "").replace(/[^A-Za-z\d$&%*+\-/]/g, ""), 36);
}

/** The sign is told by debit and credit. */
export function amountField(amount: Cents): string {
  return (Math.abs(amount) / 100).toFixed(2).replace(".", ",");
}

export function joinFields(fields: readonly string[]): string {
  return fields.join(";");
}

export function joinLines(lines: readonly string[]): string {
  return lines.map((line) => `${line}\r\n`).join("");
}

// ---- Columns ----

interface Column {
  name: string;
  isText: boolean;
}

/** Those marked with a star hold text, which stands in quotes even when it is empty. */
function columns(names: string): Column[] {
  return names
    .trim()
    .split(/\s*\|\s*/)
    .map((name) => ({ name: name.replace(/\*$/, ""), isText: name.endsWith("*") }));
}

const pairs = (name: string, count: number) =>
  Array.from(
    { length: count },
    (_, i) => `${name} - Art ${i + 1}*|${name} - Inhalt ${i + 1}*`,
  ).join("|");

const BATCH = columns(`
  Umsatz (ohne Soll/Haben-Kz) | Soll/Haben-Kennzeichen* | WKZ Umsatz* | Kurs | Basis-Umsatz | WKZ Basis-Umsatz* | Konto |
  Gegenkonto (ohne BU-Schlüssel) | BU-Schlüssel* | Belegdatum | Belegfeld 1* | Belegfeld 2* | Skonto | Buchungstext* |
  Postensperre | Diverse Adressnummer* | Geschäftspartnerbank | Sachverhalt | Zinssperre | Beleglink* |
  ${pairs("Beleginfo", 8)} |
  KOST1 - Kostenstelle* | KOST2 - Kostenstelle* | Kost-Menge | EU-Land u. UStID (Bestimmung)* |
  EU-Steuersatz (Bestimmung) | Abw. Versteuerungsart* | Sachverhalt L+L | Funktionsergänzung L+L |
  BU 49 Hauptfunktionstyp | BU 49 Hauptfunktionsnummer | BU 49 Funktionsergänzung |
  ${pairs("Zusatzinformation", 20)} |
  Stück | Gewicht | Zahlweise | Forderungsart* | Veranlagungsjahr | Zugeordnete Fälligkeit | Skontotyp |
  Auftragsnummer* | Buchungstyp* | USt-Schlüssel (Anzahlungen) | EU-Mitgliedstaat (Anzahlungen)* |
  Sachverhalt L+L (Anzahlungen) | EU-Steuersatz (Anzahlungen) | Erlöskonto (Anzahlungen) | Herkunft-Kz* |
  Buchungs GUID* | KOST-Datum | SEPA-Mandatsreferenz* | Skontosperre | Gesellschaftername* | Beteiligtennummer |
  Identifikationsnummer* | Zeichnernummer* | Postensperre bis | Bezeichnung SoBil-Sachverhalt* |
  Kennzeichen SoBil-Buchung | Festschreibung | Leistungsdatum | Datum Zuord. Steuerperiode | Fälligkeit |
  Generalumkehr (GU)* | Steuersatz | Land* | Abrechnungsreferenz* | BVV-Position | EU-Land u. UStID (Ursprung)* |
  EU-Steuersatz (Ursprung) | Abw. Skontokonto`);

const DEBTORS = columns(`
  Konto | Name (Adressatentyp Unternehmen)* | Unternehmensgegenstand* | Name (Adressatentyp natürl. Person)* |
  Vorname (Adressatentyp natürl. Person)* | Name (Adressatentyp keine Angabe)* | Adressatentyp* | Kurzbezeichnung* |
  EU-Land* | EU-UStID* | Anrede* | Titel/Akad. Grad* | Adelstitel* | Namensvorsatz* | Adressart* | Straße* |
  Postfach* | Postleitzahl* | Ort* | Land*`);

export const COLS: readonly string[] = BATCH.map(({ name }) => name);
export const DEB_COLS: readonly string[] = DEBTORS.map(({ name }) => name);

/** A line from the fields that are filled, by the numbers of their columns. */
type Filled = Readonly<Record<number, string>>;

const lineOf = (columns: readonly Column[]) => (filled: Filled) =>
  joinFields(columns.map(({ isText }, i) => filled[i + 1] ?? (isText ? textField() : "")));

export const bookingLine = lineOf(BATCH);
export const debtorLine = lineOf(DEBTORS);

// ---- Head ----

export interface HeadOptions {
  /** A batch has a period. */
  from?: ISODate;
  to?: ISODate;
  title?: string;
  now?: number;
}

const BOOKINGS = 21;
const plain = (day: ISODate) => day.replaceAll("-", "");

export function header(
  category: number,
  name: string,
  version: number,
  { berater, mandant, wjStart, kontenlaenge, skr }: Datev,
  { from = "", to = "", title = "", now = Date.now() }: HeadOptions = {},
): string {
  const isBatch = category === BOOKINGS;
  const batch = (...fields: string[]) => (isBatch ? fields : fields.map(() => ""));
  const created = new Date(now);
  const time = [created.getHours(), created.getMinutes(), created.getSeconds()].map(pad).join("");
  const digits = (text: string) => text && String(Number(text));
  return joinFields([
    ...[textField("EXTF"), "700", String(category), textField(name), String(version)],
    plain(toISO(created)) + time + String(created.getMilliseconds()).padStart(3, "0"),
    ...["", textField("RE"), textField(), textField(), digits(berater), digits(mandant)],
    ...[plain(wjBegin(from || todayISO(), wjStart)), String(kontenlaenge || 4)],
    ...batch(plain(from), plain(to)),
    textField(title, 30),
    textField(),
    // A normal batch, for every purpose, and not fixed: the tax advisor may still correct it.
    ...batch("1", "0", "0"),
    textField(isBatch ? "EUR" : ""),
    ...["", textField(), "", "", textField(skr || "03"), "", "", textField(), textField()],
  ]);
}

/** The day on which the fiscal year of a day begins. */
export function wjBegin(day: ISODate, startMonth: number): ISODate {
  const month = startMonth || 1;
  const year = Number(day.slice(0, 4)) - (Number(day.slice(5, 7)) < month ? 1 : 0);
  return `${year}-${pad(month)}-01`;
}

/** The name of a batch. The published format has no hyphen there. */
export function batchTitle(from: ISODate, to: ISODate): string {
  return `RE ${fmtDate(from)} bis ${fmtDate(to)}`;
}

// ---- Windows-1252 ----

/** The bytes from 0x80 on that aren't what they are in Unicode; five of them are free. */
const SPECIAL = "€ ‚ƒ„…†‡ˆ‰Š‹Œ Ž  ‘’“”•–—˜™š›œ žŸ";
const byteOf = new Map(Array.from(SPECIAL, (sign, i) => [sign, 0x80 + i]));

/** One byte a character; a question mark for those that the code page lacks. */
export function cp1252(text: string): Uint8Array<ArrayBuffer> {
  return Uint8Array.from(Array.from(text), (sign) => {
    const code = sign.codePointAt(0) ?? 0;
    if (code < 0x80 || (code >= 0xa0 && code <= 0xff)) return code;
    return byteOf.get(sign) ?? 0x3f;
  });
}
