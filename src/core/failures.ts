// The one way to fail: a code where it happens, its words where somebody reads them. They stand here in German; a code
// without its translations does not compile. A bug has no code: it passes as it is and is seen.

const NO_MAIL_SERVER = "Keine Verbindung zum Mail-Server. Internet, Server und Port prüfen.";

/**
 * The keys are the codes that a `Failure` accepts. One placeholder in braces marks where the
 * detail goes: "HTTP {n}" with "404" reads "HTTP 404". Words without a placeholder get the detail
 * behind a colon, which is why some end so that a path or a file name can follow, as "firm:away"
 * does. Words with a placeholder need a detail, since an empty one leaves the braces in the text.
 */
export const FAILURES = {
  "file:access": "Kein Zugriff",
  "file:away": "Der Datenträger oder die Datei ist nicht erreichbar",
  "file:broken": "Der Datenträger meldet einen Fehler",
  "file:busy": "In einem anderen Programm geöffnet",
  "file:failed": "Die Datei lässt sich gerade nicht lesen oder schreiben",
  "file:full": "Kein Speicherplatz mehr",
  "file:held": "Kein Zugriff oder in einem anderen Programm geöffnet",
  "file:missing": "Nicht gefunden",
  "file:path": "Ungültiger Pfad",
  "file:program": "Kein Programm zum Öffnen gefunden",
  "file:readonly": "Der Datenträger ist schreibgeschützt",
  "file:gone": "Datei nicht gefunden",
  "file:moved":
    "Die Datei wurde inzwischen verschoben, geändert oder gelöscht. Bitte noch einmal auswählen.",
  "file:size": "Die Datei ist größer als 30 MB.",

  "firm:away":
    "Die Daten dieser Firma sind nicht da. Bitte schließen Sie ihr Laufwerk an oder wählen Sie den Ordner, in dem die Firma jetzt liegt. Sind die Daten verloren, legen Sie unter „Firma wechseln“ eine neue Firma an und stellen dort Ihre letzte Sicherung wieder her. Sie lagen hier",
  "firm:changed":
    "Die Daten dieser Firma wurden inzwischen auf einem anderen Computer geändert oder aus einer Kopie zurückgeholt. Bitte melden Sie sich ab und wieder an.",
  "firm:damaged":
    "Die Datenbank dieser Firma ist beschädigt, ihre vorige Fassung auch. Es wurde nichts verändert. Stellen Sie die letzte Tagessicherung wieder her: Sie liegt im Ordner „Sicherungen“ der Firma. Die beschädigten Dateien bleiben hier",
  "firm:exists": "Diese Firma ist bereits eingerichtet.",
  "firm:inside": "Der neue Ordner darf nicht im bisherigen Ordner der Firma liegen.",
  "firm:left": "Die Firma oder ihr Ordner wurde gewechselt. Bitte laden Sie die Seite neu.",
  "firm:elsewhere": "In einem anderen Fenster geöffnet",
  "firm:newer":
    "Diese Daten wurden mit einer neueren Version von Pelmor gespeichert. Bitte installieren Sie das Update. Es wurde nichts verändert.",
  "firm:none": "In diesem Ordner liegen keine Daten von Pelmor",
  "firm:unreadable":
    "Die Daten dieser Firma sind beschädigt. Bitte eine Sicherung wiederherstellen.",
  "firm:unsaved": "Speichern fehlgeschlagen",
  "firm:window":
    "In einem anderen Fenster sind Änderungen noch nicht gespeichert. Bitte dort zuerst speichern.",

  "login:foreign":
    "Der Zugang dieses Benutzers wurde außerhalb von Pelmor geändert. Ein Administrator kann ihm ein neues Passwort geben, oder Sie setzen eines mit dem Wiederherstellungscode.",
  "login:locked": "Zu viele Fehlversuche. Bitte später erneut versuchen.",
  "login:nodata": "Keine Daten gefunden.",
  "login:nouser": "Diesen Benutzer gibt es nicht mehr.",
  "login:wrong": "Passwort falsch. Bitte erneut versuchen.",

  "user:admin": "Das darf nur ein Administrator.",
  "user:rights": "Nur für berechtigte Personen",
  "user:taken": "Benutzername ist bereits vergeben.",

  "backup:away":
    "Die Sicherung liegt auf diesem Computer, aber nicht im zusätzlichen Ordner {p}. Ist der USB-Stick eingesteckt?",
  "backup:failed": "Die Sicherung konnte nicht gespeichert werden.",

  "photo:gone": "Foto nicht gefunden",
  "plan:file": "Erlaubt sind PDF, JPG, PNG und WebP bis 40 MB.",
  "plan:gone": "Plan nicht gefunden",
  "record:gone": "Dieser Eintrag wurde inzwischen gelöscht.",
  "number:none":
    "Alle Rechnungsnummern sind vergeben. Bitte in den Einstellungen unter „Nummernkreise“ die laufende Nummer in das Muster der Rechnungen aufnehmen.",
  "doc:cancelled": "Diese Rechnung ist inzwischen storniert.",
  "doc:gone": "Dokument nicht gefunden",
  "doc:locked": "Diese Rechnung ist versendet und schreibgeschützt.",
  "doc:position": "Diese Position gibt es nicht mehr.",
  "archive:size": "Das Archiv ist zu groß. Bitte einen kürzeren Zeitraum wählen.",

  "vehicle:moved": "Das Fahrzeug wurde inzwischen übernommen oder zurückgegeben.",

  "bill:amount": "Bitte einen Betrag eingeben.",
  "contact:known":
    "„{n}“ steht schon im Adressbuch (gleiche Nummer, E-Mail oder Name). Nochmals „Speichern“ legt trotzdem einen zweiten Kontakt an.",
  "gear:decided": "Über diesen Antrag wurde inzwischen entschieden.",

  "picture:format": "„{f}“ lässt sich nicht öffnen. Bitte als JPG oder PNG speichern.",
  "picture:kind": "Bitte ein Bild wählen (JPG, PNG, WebP).",
  "picture:loading": "Bild konnte nicht geladen werden",

  "bank:damaged":
    "Die Bankdatei ist beschädigt oder unvollständig. Bitte laden Sie sie im E-Banking noch einmal herunter.",

  "pdf:damaged": "Die PDF-Datei ist beschädigt.",
  "pdf:endless": "Die PDF-Datei ist zu aufwendig.",
  "pdf:locked": "Die PDF-Datei ist mit einem Passwort geschützt.",

  "mail:address": "Eine E-Mail-Adresse ist ungültig.",
  "mail:auth": "Anmeldung abgelehnt: E-Mail-Adresse oder Passwort stimmt nicht.",
  "mail:certificate":
    "Das Zertifikat des Mail-Servers ist nicht vertrauenswürdig. Bitte den Server prüfen oder den Anbieter fragen.",
  "mail:closed": NO_MAIL_SERVER,
  "mail:config": "Senden fehlgeschlagen: SMTP-Server fehlt",
  "mail:connect": NO_MAIL_SERVER,
  "mail:gmail":
    "Anmeldung abgelehnt. Bei Gmail brauchen Sie ein App-Passwort (16 Zeichen), nicht Ihr normales Passwort.",
  "mail:plain": "Senden fehlgeschlagen: Nur verschlüsselte Verbindungen (SSL/TLS oder STARTTLS)",
  "mail:size": "Die E-Mail ist zu groß (mehr als 25 MB).",
  "mail:smtp": "Senden fehlgeschlagen",
  "mail:timeout": NO_MAIL_SERVER,
  "mail:tls": NO_MAIL_SERVER,

  "net:away": "Der Server ist nicht erreichbar",
  "net:format": "Unter diesem Link liegt kein Kalender (iCal).",
  "net:http": "HTTP {n}",
  "net:notfound": "Link nicht gefunden – bitte den Link im Kalender neu kopieren.",
  "net:size": "Kalender größer als 15 MB",
  "net:timeout": "Zeitüberschreitung",
  "net:url": "Nur https-Adressen",

  "cloud:address": "Bitte die Server-Adresse angeben (https://…).",
  "cloud:away":
    "Pelmor Cloud ist nicht erreichbar. Bitte Internetverbindung und Server-Adresse prüfen.",
  "cloud:email": "Bitte eine gültige E-Mail-Adresse angeben.",
  "cloud:short": "Das Cloud-Passwort muss mindestens 10 Zeichen lang sein.",
  "cloud:empty": "Für dieses Konto gibt es noch keine Sicherung.",
  "cloud:exists": "Für diese E-Mail gibt es bereits ein Konto. Bitte „Anmelden“ wählen.",
  "cloud:key":
    "Die Daten in Pelmor Cloud gehören zu einem anderen Firmenschlüssel. Diesen Computer bitte über „Aus Pelmor Cloud wiederherstellen“ einrichten.",
  "cloud:off": "Nicht mit Pelmor Cloud verbunden.",
  "cloud:password": "E-Mail oder Passwort falsch.",
  // What the service says is shown as it is.
  "cloud:busy": "{s}",
  "cloud:full": "{s}",
  "cloud:login": "{s}",
  "cloud:missing": "{s}",
  "cloud:refused": "{s}",
  "cloud:taken": "{s}",

  "offer:answered": "Das Angebot ist bereits beantwortet.",

  "weather:http": "Wetter {n}",

  "address:away": "OpenStreetMap antwortet nicht.",
  "address:http": "OpenStreetMap antwortet nicht ({s}).",

  "update:busy": "Das Update läuft schon.",
  "update:hash": "Prüfsumme stimmt nicht – die Datei wurde nicht installiert.",
  "update:info": "Update-Angaben ungültig",

  "system:dialogs": "Für Dialoge fehlt ein Programm. Bitte zenity oder kdialog installieren.",
  "system:powershell": "PowerShell ist nicht verfügbar.",
} as const;

/**
 * Derived from the table, so a code that is removed or renamed there no longer compiles where it
 * is thrown.
 */
export type FailureCode = keyof typeof FAILURES;

/**
 * Carries the code and the detail apart from the finished German message, so that whoever shows it
 * can put the words together again in another language. `new Failure("file:missing", "a.pdf")` has
 * the message "Nicht gefunden: a.pdf".
 */
export class Failure extends Error {
  /**
   * `codeOf` looks for this property and not for the class, so its name must stay the same here,
   * in `PlainFailure` and in `codeOf`.
   */
  readonly code: FailureCode;
  /** What it is about, as it is: a file, what a server said. */
  readonly detail: string;

  /**
   * `options` goes on to `Error`, which keeps its `cause`; the message does not mention it.
   */
  constructor(code: FailureCode, detail = "", options?: ErrorOptions) {
    // For consoles, and for the host while there is no page.
    super(inWords(FAILURES[code], detail), options);
    this.code = code;
    this.detail = detail;
  }
}

/** None for a bug. */
export function codeOf(error: unknown): FailureCode | undefined {
  // Any `Error` with a `code` is looked at, not only a `Failure`, because `fromPlain` returns an
  // ordinary `Error`. Errors of Node have codes too, such as "ENOENT"; these become strings here
  // and fail the lookup below.
  const code = error instanceof Error && "code" in error ? String(error.code) : "";
  // `Object.hasOwn` leaves out inherited names: with `in`, a code such as "toString" would count
  // as known. The empty string is no key of the table, so anything without a code gives
  // `undefined`.
  return Object.hasOwn(FAILURES, code) ? (code as FailureCode) : undefined;
}

/** The detail stands where the words have room for it, else behind them. */
export function inWords(words: string, detail: string, colon = ":"): string {
  // Returned as they stand, with no colon left hanging at the end.
  if (!detail) return words;
  // The detail comes from a function because `replace` gives `$&` and the like a meaning in a
  // replacement string, and a file name may contain them. Without the `g` flag only the first
  // placeholder is filled.
  const whole = words.replace(/\{\w+\}/, () => detail);
  // Unchanged words mean that there was no placeholder. "Speichern fehlgeschlagen" with "x.db"
  // becomes "Speichern fehlgeschlagen: x.db"; `colon` replaces the mark between the two.
  return whole === words ? `${words}${colon} ${detail}` : whole;
}

/** What an error says by itself, whatever was thrown; some of the browser's have a name only. */
export function messageOf(error: unknown): string {
  // An empty message falls back to the name, such as "AbortError". A thrown value that is no
  // `Error` is turned into text, so `throw undefined` reads "undefined".
  return error instanceof Error ? error.message || error.name : String(error);
}

// ---- Across a channel ----

/** Host, page and workers hand each other plain data only. */
export interface PlainFailure {
  /**
   * For a `Failure` these are the German words with the detail already in them. To translate,
   * start from `code` and `detail` instead, or the detail appears twice.
   */
  message: string;
  /**
   * Absent for a bug, and for an error whose code the table does not have.
   */
  code?: FailureCode;
  /**
   * `toPlain` sets it only along with a code.
   */
  detail?: string;
}

/**
 * The counterpart of `fromPlain`, to be called before an error is sent: structured cloning of an
 * `Error` drops added properties such as `code` and `detail`. The stack and the cause are not
 * taken along.
 */
export function toPlain(error: unknown): PlainFailure {
  const code = codeOf(error);
  // Without a code the spread adds nothing, so both keys are missing rather than `undefined`. The
  // cast is for the type only: `codeOf` also accepts an `Error` that has a known code but no
  // detail.
  return { message: messageOf(error), ...(code && { code, detail: (error as Failure).detail }) };
}

/**
 * Gives an ordinary `Error`, not a `Failure`, so test the result with `codeOf` and not with
 * `instanceof Failure`. The message is taken over as it came; the constructor of `Failure` would
 * build it anew from the table.
 */
export function fromPlain({ message, ...rest }: PlainFailure): Error {
  // `rest` holds the code and the detail if they were sent. For a bug it is empty, and the error
  // keeps its message only, so `codeOf` still finds no code on this side.
  return Object.assign(new Error(message), rest);
}
