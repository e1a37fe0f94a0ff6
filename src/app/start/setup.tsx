// The first-start wizard: language, firm, administrator, recovery code.

import { type ComponentChildren, Fragment } from "preact";
import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { getLang } from "../../core/base/i18n.ts";
import type { CountryCode } from "../../core/base/money.ts";
import { zipLang } from "../../core/base/region.ts";
import { BRANCHES } from "../../core/data/index.ts";
import type { Branch, DocLang } from "../../core/data/settings.ts";
import { LANGS } from "../../core/documents/doclang/index.ts";
import { usernameFrom } from "../../core/settings/username.ts";
import { t, tFailure } from "../base/i18n.ts";
import { info } from "../data/folder.ts";
import { active, demoOffer, label, open, openOwn, previous } from "../data/profiles.ts";
import { setup as setUpFirm } from "../data/session.ts";
import { RecoveryCode } from "../frame/passwords/recoveryCode.tsx";
import { Meter, passwordFault } from "../frame/passwords/strength.tsx";
import {
  attempt,
  Button,
  Check,
  type Choice,
  Err,
  Field,
  Icon,
  type IconName,
  Note,
  PwField,
  Seg,
  Spin,
  TextInput,
  Tiles,
  Way,
} from "../ui/index.tsx";
import { start } from "./enter.ts";
import { chooseLang, inParis, mount, redraw } from "./frame.tsx";
import { restoreChoice, startDemo } from "./ways.tsx";

/** What was typed so far. It outlives going back and forth and changes of the language; passwords are not in it. */
const firm = {
  land: "DE" as CountryCode,
  docLang: "de" as DocLang,
  name: "",
  owner: "",
  street: "",
  zip: "",
  city: "",
  phone: "",
  phone2: "",
  email: "",
  branch: "allgemein" as Branch,
};
/**
 * Lives outside the steps like the firm's data. While isTyped is false, the firm step may derive
 * the username anew; after the first change by hand it leaves it alone.
 */
const account = { name: "", username: "", isTyped: false };
/**
 * Turns true at the first rendering of the firm step and stays so, which makes the preset for
 * French a one-time matter.
 */
let wasAtFirm = false;

export function setup(): void {
  mount(() => <Wizard />, true);
}

/**
 * Shows one step at a time and unmounts the others. Going back loses only what the steps hold
 * themselves, above all the passwords; the rest is in the objects above. The recovery code travels
 * from the third step through the state here to the fourth, which offers no way back, since the
 * firm has been set up by then.
 */
function Wizard() {
  const [step, setStep] = useState(1);
  const [code, setCode] = useState("");
  // Returns a handler and changes nothing yet: go(2) can be passed as a prop during rendering.
  const go = (next: number) => () => setStep(next);
  const before = useRef(step);
  // At once: whoever types on right away must not lose the first letters.
  useLayoutEffect(() => {
    // At the first picture both values are 1, so the wizard does not take the focus when it
    // appears. Later it moves only when the step has really changed.
    if (step !== before.current) beginStep();
    before.current = step;
  }, [step]);
  return (
    <>
      <Steps at={step} />
      {step === 1 && <Welcome onNext={go(2)} />}
      {step === 2 && <FirmStep onBack={go(1)} onNext={go(3)} />}
      {step === 3 && (
        <AccessStep
          key={getLang()}
          onBack={go(2)}
          onDone={(given) => {
            // The code is put into the state together with the step, so the fourth step has it
            // from its first rendering.
            setCode(given);
            setStep(4);
            redraw();
          }}
        />
      )}
      {step === 4 && <CodeStep code={code} />}
    </>
  );
}

/** The keyboard goes on where the new step begins: at its first empty field, or at its heading. */
function beginStep(): void {
  const card = document.querySelector(".gate-card");
  const heading = card?.querySelector("h2");
  // Checkboxes are left out, as their value says nothing about whether they have been filled in.
  // Without a card the list is empty and nothing gets the focus.
  const fields = [
    ...(card?.querySelectorAll<HTMLInputElement>("input:not([type=checkbox])") ?? []),
  ];
  // Where there is a radio group, the step starts at its heading. Jumping to the first empty text
  // field would carry the user past the choices.
  const isForm = !card?.querySelector('[role="radiogroup"]');
  // With name and username already filled in from the firm step, the access step begins at the
  // password. If no field is empty, the heading is taken.
  const target = (isForm && fields.find(({ value }) => !value)) || heading;
  // A heading cannot take the focus by itself; -1 lets a script focus it without making it a stop
  // for the Tab key.
  if (heading) heading.tabIndex = -1;
  // The browser would otherwise scroll to the target on its own; the next line puts the step at
  // its top instead.
  target?.focus({ preventScroll: true });
  document.querySelector(".gate-main")?.scrollTo(0, 0);
}

/**
 * Counts from 1 while the index counts from 0. At 3, the first two entries get a check mark, the
 * third is marked as current and the fourth shows its plain number.
 */
function Steps({ at }: { at: number }) {
  const names = [t("Willkommen"), t("Firma"), t("Zugang"), t("Sicherheit")];
  return (
    <ol class="steps">
      {names.map((name, i) => (
        <li
          key={name}
          class={i + 1 < at ? "done" : ""}
          aria-current={i + 1 === at ? "step" : undefined}
        >
          {i + 1 < at ? <Icon name="check" /> : <span>{i + 1}</span>}
          {name}
        </li>
      ))}
    </ol>
  );
}

/** Parts between middle dots stay whole when the line breaks. */
function Parts({ text }: { text: string }) {
  // Each dot stays with the part before it: "Euro · DATEV" becomes "Euro ·" and "DATEV", and the
  // line may break only at the space between them. The parts serve as keys, so no part may occur
  // twice in one text.
  const parts = text.split(" · ");
  return parts.map((part, i) => (
    <Fragment key={part}>
      <span class="nowrap">{i < parts.length - 1 ? `${part} ·` : part}</span>{" "}
    </Fragment>
  ));
}

// ---- 1 Welcome ----

const LANGUAGES = [
  ["sq", "Shqip", "Programi në shqip"],
  ["de", "Deutsch", "Programm auf Deutsch"],
  ["fr", "Français", "Programme en français"],
] as const;

/**
 * Offers the language and the ways to begin. What "set up" does depends on the active profile: in
 * the demo it opens the user's own firm first, otherwise it moves to the next step. The demo, the
 * way back and the folder note appear only when there is something to show.
 */
function Welcome({ onNext }: { onNext(): void }) {
  const [isPreparing, setPreparing] = useState(false);
  // Takes the place of the whole step, so no other way can be clicked while the demo is being
  // made. It must stay below the hook, which has to run at every rendering.
  if (isPreparing) return <Preparing />;
  const back = previous();
  return (
    <>
      <div class="gate-set first">
        <span class="label">Gjuha · Sprache · Langue</span>
        <Tiles
          label="Gjuha · Sprache · Langue"
          each="c4"
          value={getLang()}
          choices={LANGUAGES.map(([value, label, more]) => ({
            value,
            icon: <span class="lang-code">{value.toUpperCase()}</span>,
            label,
            more,
          }))}
          onChange={chooseLang}
        />
      </div>
      <h2>{t("Willkommen bei Pelmor")}</h2>
      <p class="lead">
        {t(
          "In wenigen Schritten ist Ihr Büro eingerichtet. Alle Daten bleiben auf diesem Computer und werden verschlüsselt gespeichert.",
        )}
      </p>
      <div class="ways">
        <Way
          icon="plus"
          title={t("Neu einrichten")}
          more={t("Firma, Benutzer und Passwort anlegen")}
          cls="is-main"
          // A real firm in the place of the demo would go when the demo is removed.
          onClick={active().demo ? () => attempt(openOwn) : onNext}
        >
          <Icon name="arrowRight" />
        </Way>
        {demoOffer() && (
          <Way
            icon="sparkle"
            title={t("Demo ansehen")}
            more={t("Mit Beispieldaten ausprobieren – ohne Risiko")}
            onClick={() => {
              setPreparing(true);
              // Resets the display after success as well as after failure; otherwise a failed
              // start would leave the user with the spinner and nothing to click.
              attempt(startDemo).finally(() => setPreparing(false));
            }}
          >
            <Icon name="chevronRight" />
          </Way>
        )}
        <Way
          icon="upload"
          title={t("Sicherung wiederherstellen")}
          more={t("Aus einer Sicherungsdatei oder aus Pelmor Cloud")}
          onClick={restoreChoice}
        >
          <Icon name="chevronRight" />
        </Way>
      </div>
      {back && (
        <Button icon="arrowLeft" cls="gate-set" onClick={() => open(back.id)}>
          {t("Zurück zu {n}", { n: label(back) })}
        </Button>
      )}
      {info && (
        <Note kind="plain" icon="folder" cls="gate-set">
          {t("Ihre Daten und alle PDF-Dateien werden hier gespeichert:")}
          <br />
          <b>{info.root}</b>
        </Note>
      )}
    </>
  );
}

/**
 * The status role lets screen readers announce the text without moving the focus.
 */
export function Preparing() {
  return (
    <p class="preparing" role="status">
      <Spin />
      {t("Demo wird vorbereitet …")}
    </p>
  );
}

// ---- 2 Firm ----

const BRANCH_ICONS: Readonly<Record<Branch, IconName>> = {
  garten: "leaf",
  bau: "building",
  reinigung: "sparkle",
  allgemein: "package",
};

/**
 * The fields of the firm that are typed as text. Country, document language and branch are missing
 * because they are chosen from fixed values.
 */
type TextField = "name" | "owner" | "street" | "zip" | "city" | "phone" | "phone2" | "email";

/**
 * Reads and writes the shared firm object directly and copies nothing into its state. That is why
 * the input is still there after a change of step, and why changes have to trigger a rendering
 * themselves.
 */
function FirmStep({ onBack, onNext }: { onBack(): void; onNext(): void }) {
  // The firm object is changed in place, which Preact cannot notice; counting up forces the
  // rendering.
  const [, refresh] = useState(0);
  // Told anew in another language.
  const [isMissing, setMissing] = useState(false);
  // For choices that must be seen at once, such as the marked tile or the language row that
  // depends on the country. Text fields write past it.
  const set = (changes: Partial<typeof firm>) => {
    Object.assign(firm, changes);
    refresh((n) => n + 1);
  };
  // Must come before the markup reads the firm, so that the first picture already shows the preset
  // country and language.
  if (!wasAtFirm) presetForFrench();

  // France always brings French documents, Switzerland only when the program itself runs in
  // French. In the other cases the language stays as it was: going from France to Germany leaves
  // "fr" stored, and the access step takes care of that when it sends the data.
  const chooseCountry = (land: CountryCode) => {
    const isFrench = land === "FR" || (land === "CH" && getLang() === "fr");
    set({ land, docLang: isFrench ? "fr" : firm.docLang });
  };
  const next = () => {
    // Trims every field, including the fixed codes, which have no spaces to lose. This relies on
    // all fields of the firm being strings; one of another type would fail here.
    for (const key of Object.keys(firm) as (keyof typeof firm)[]) {
      (firm[key] as string) = firm[key].trim();
    }
    // Checked after trimming, so a name made of spaces counts as missing. Only these two fields
    // are required.
    if (!firm.name || !firm.city) {
      setMissing(true);
      // If both are missing, the name gets the focus, as it comes first in the form.
      document.getElementById(firm.name ? "firm-city" : "firm-name")?.focus();
      return;
    }
    // The owner is only a suggestion for an empty name; a name entered in the access step survives
    // going back and forth.
    account.name ||= firm.owner;
    // Derived again each time the step is left forwards, so a corrected owner also corrects the
    // username. Without an owner the firm's name serves as the source.
    if (!account.isTyped) account.username = usernameFrom(firm.owner || firm.name);
    onNext();
  };
  // Builds a text field from the name of its property. The id made here is the one next() looks
  // for when it sets the focus, so both have to change together.
  const input = (name: TextField, more: { placeholder?: string; type?: "email" | "tel" } = {}) => (
    <TextInput
      id={`firm-${name}`}
      value={firm[name]}
      onChange={(text) => {
        // No rendering is needed per letter: the input shows what was typed by itself, and next()
        // reads the object.
        firm[name] = text;
      }}
      {...more}
    />
  );

  return (
    <form
      noValidate
      onSubmit={(event) => {
        // Without this the browser would send the form and load the page anew. Its own validation
        // is switched off by noValidate, so next() alone decides whether the step is complete.
        event.preventDefault();
        next();
      }}
    >
      <h2>{t("Ihre Firmendaten")}</h2>
      <p class="lead">
        {t(
          "Diese Angaben erscheinen auf Angeboten und Rechnungen. Sie können sie später jederzeit ändern.",
        )}
      </p>
      <div class="gate-set">
        <span class="label">
          {t("In welchem Land ist Ihre Firma?")}
          <span class="hint">{t("bestimmt Steuern, Währung und Rechnungsregeln")}</span>
        </span>
        <Tiles
          label={t("In welchem Land ist Ihre Firma?")}
          each="c4"
          value={firm.land}
          choices={countries()}
          onChange={chooseCountry}
        />
      </div>
      {firm.land !== "DE" && (
        <div class="gate-set">
          <span class="label">
            {t("Sprache Ihrer Angebote und Rechnungen")}
            <span class="hint">{t("je Kunde änderbar")}</span>
          </span>
          <Seg
            label={t("Sprache Ihrer Angebote und Rechnungen")}
            value={firm.docLang}
            choices={LANGS.map(([value, label]) => ({ value, label }))}
            onChange={(docLang) => set({ docLang })}
          />
        </div>
      )}
      <div class="gate-set">
        <span class="label">
          {t("Branche")}
          <span class="hint">{t("bestimmt die Beispiel-Leistungen")}</span>
        </span>
        <Tiles
          label={t("Branche")}
          cls="dense"
          value={firm.branch}
          choices={(Object.keys(BRANCHES) as Branch[]).map((value) => ({
            value,
            icon: BRANCH_ICONS[value],
            label: t(BRANCHES[value].label),
          }))}
          onChange={(branch) => set({ branch })}
        />
      </div>
      <div class="gate-set grid">
        <Field label={`${t("Firmenname")} *`} cls="c6">
          {input("name", { placeholder: t("z. B. Muster Ausbau GmbH") })}
        </Field>
        <Field label={t("Inhaber")} cls="c6">
          {input("owner")}
        </Field>
        <Field label={t("Straße und Hausnummer")} cls="c6">
          {input("street")}
        </Field>
        <div class="c2" onFocusOut={suggestDocLang}>
          <Field label={t("PLZ")}>{input("zip")}</Field>
        </div>
        <Field label={`${t("Ort")} *`} cls="c4">
          {input("city")}
        </Field>
        <Field label={t("Telefon")} cls="c4">
          {input("phone", { type: "tel" })}
        </Field>
        <Field label={t("Mobil / Telefon 2")} cls="c4">
          {input("phone2", { type: "tel" })}
        </Field>
        <Field label={t("E-Mail")} cls="c4">
          {input("email", { placeholder: "info@…", type: "email" })}
        </Field>
      </div>
      <Err text={isMissing ? t("Bitte mindestens Firmenname und Ort angeben.") : ""} />
      <Foot onBack={onBack}>
        <Button type="submit" cls="btn-primary" end="arrowRight">
          {t("Weiter")}
        </Button>
      </Foot>
    </form>
  );

  // Runs when the focus leaves the postal code, not while it is half typed. It only ever switches
  // to French, and only for Switzerland; any other code leaves the language as it is.
  function suggestDocLang(): void {
    if (firm.land === "CH" && zipLang(firm.zip) === "fr") set({ docLang: "fr" });
  }
}

/** Who reads French is in Switzerland or in France; asked once, then the user's choice holds. */
function presetForFrench(): void {
  // Set before the language is looked at. Someone who first comes here in German has used up the
  // preset too, and a later change to French does not overwrite the country.
  wasAtFirm = true;
  if (getLang() === "fr") Object.assign(firm, { land: inParis() ? "FR" : "CH", docLang: "fr" });
}

/**
 * A function and not a constant, so that the texts are translated at each rendering and follow a
 * change of language.
 */
function countries(): Choice<CountryCode>[] {
  return [
    {
      value: "DE",
      label: t("Deutschland"),
      more: <Parts text={t("Euro · USt. 19 % / 7 % · E-Rechnung · DATEV")} />,
    },
    {
      value: "CH",
      label: t("Schweiz"),
      more: <Parts text={t("CHF · MWST 8,1 % · QR-Rechnung · Deutsch oder Französisch")} />,
    },
    {
      value: "FR",
      label: t("Frankreich"),
      more: <Parts text={t("Euro · TVA 20 % / 10 % / 5,5 % · Factur-X · Devis und Factures")} />,
    },
  ];
}

function Foot({ onBack, children }: { onBack(): void; children: ComponentChildren }) {
  return (
    <div class="step-foot">
      <Button cls="btn-ghost" icon="arrowLeft" onClick={onBack}>
        {t("Zurück")}
      </Button>
      {children}
    </div>
  );
}

// ---- 3 Access ----

interface AccessProps {
  onBack(): void;
  /**
   * Receives the recovery code, and is called only once the firm has been set up.
   */
  onDone(code: string): void;
}

/**
 * Collects the administrator's data and sets up the firm. The name and username live in the shared
 * account object; the passwords stay in this component and vanish when it is unmounted. As the
 * wizard keys it by the language, changing the language empties the password fields as well.
 */
function AccessStep({ onBack, onDone }: AccessProps) {
  // State, because the strength meter has to follow every letter. The repetition is only compared
  // on submit, so a ref without rendering is enough for it.
  const [password, setPassword] = useState("");
  const repeat = useRef("");
  // Holds finished text in one language. It cannot become outdated, because a change of language
  // builds the component anew.
  const [error, setError] = useState("");
  const [isWorking, setWorking] = useState(false);

  const submit = async (event: Event) => {
    event.preventDefault();
    // Setting up takes a while; a second submit in that time would set up the firm twice.
    if (isWorking) return;
    const [fault, field] = firstFault(password, repeat.current);
    // Also clears the message of the previous attempt when nothing is wrong any more.
    setError(fault);
    if (fault) {
      document.getElementById(field)?.focus();
      return;
    }
    setWorking(true);
    try {
      const { land, docLang, branch } = firm;
      // The choice of document language is hidden for Germany, so a value left from another
      // country must not get through: with "DE" and a stored "fr" the firm gets "de". Name and
      // username are trimmed again, as the check trimmed only its own copies.
      const code = await setUpFirm({
        company: { ...firm, docLang: land === "DE" ? "de" : docLang },
        name: account.name.trim(),
        username: account.username.trim(),
        password,
        lang: getLang(),
        branch,
      });
      // The form stays busy after success, since the wizard moves on and this step disappears.
      onDone(code);
    } catch (failure) {
      console.error(failure);
      setError(tFailure(failure));
      // Lets the user try again after a failure; what was typed is still there.
      setWorking(false);
    }
  };

  return (
    <form onSubmit={submit}>
      <h2>{t("Ihr Zugang")}</h2>
      <p class="lead">
        {t(
          "Mit Benutzername und Passwort (oder PIN) melden Sie sich an. Das Passwort schützt und verschlüsselt alle Daten.",
        )}
      </p>
      <div class="gate-set grid">
        <Field label={`${t("Ihr Name")} *`} cls="c6">
          <TextInput
            id="user-name"
            autocomplete="name"
            value={account.name}
            onChange={(text) => {
              account.name = text;
            }}
          />
        </Field>
        <Field label={`${t("Benutzername")} *`} cls="c6">
          <TextInput
            id="user-username"
            autocomplete="username"
            autocapitalize="none"
            spellcheck={false}
            value={account.username}
            onChange={(text) => {
              account.username = text;
              // Stays true even if the field is emptied again: from then on the firm step no
              // longer fills in the username.
              account.isTyped = true;
            }}
          />
        </Field>
        <Field label={`${t("Passwort oder PIN")} *`} cls="c6">
          <PwField
            id="user-pw"
            autocomplete="new-password"
            placeholder={t("mindestens 4 Zeichen")}
            onChange={setPassword}
          />
          <Meter password={password} />
        </Field>
        <Field label={`${t("Passwort wiederholen")} *`} cls="c6">
          <PwField
            id="user-pw2"
            autocomplete="new-password"
            onChange={(text) => {
              repeat.current = text;
            }}
          />
        </Field>
      </div>
      <Note cls="gate-set">
        {t("Tipp: Ein Passwort mit mindestens 8 Zeichen ist sicherer als eine kurze PIN.")}
      </Note>
      <Err text={error} />
      <Foot onBack={onBack}>
        <Button
          type="submit"
          cls="btn-primary"
          busy={isWorking && t("Verschlüsselung wird eingerichtet …")}
        >
          {t("Einrichten")}
        </Button>
      </Foot>
    </form>
  );
}

/** What is wrong, or "", and the field where it is. */
function firstFault(password: string, repeat: string): [text: string, field: string] {
  // Checks in the order of the form and reports only the first fault, so that the message and the
  // focus belong together.
  const name = account.name.trim();
  const username = account.username.trim();
  if (!name || !username) {
    // If the name is there, it must be the username that is missing. If both are, the focus goes
    // to the name.
    return [t("Bitte Name und Benutzername angeben."), name ? "user-username" : "user-name"];
  }
  // The whole username has to match: 2 to 30 of the letters a to z in either case, digits, dot,
  // underscore and minus. "a" is too short, and "jörg" fails because of the umlaut.
  if (!/^[a-z0-9._-]{2,30}$/i.test(username)) {
    const text = t("Benutzername: 2–30 Zeichen, nur Buchstaben, Zahlen, Punkt, Minus.");
    return [text, "user-username"];
  }
  const wrong = passwordFault(password, repeat);
  // Without a fault the text is "" and the field is "user-pw2" merely by default; submit looks at
  // the field only when there is a text.
  return [wrong?.text ?? "", wrong?.field === "password" ? "user-pw" : "user-pw2"];
}

// ---- 4 Security ----

function CodeStep({ code }: { code: string }) {
  // The button stays disabled until the box is ticked, and this step has no other button to go on
  // or back. Nobody gets past the code without confirming that it has been kept.
  const [isKept, setKept] = useState(false);
  return (
    <>
      <h2>{t("Ihr Wiederherstellungscode")}</h2>
      <p class="lead">
        {t(
          "Falls Sie Ihr Passwort vergessen, können Sie mit diesem Code wieder auf Ihre Daten zugreifen. Ohne Passwort und ohne Code sind die Daten nicht wiederherstellbar.",
        )}
      </p>
      <RecoveryCode code={code} />
      <Check checked={isKept} onChange={setKept}>
        {t("Ich habe den Code sicher aufbewahrt (z. B. ausgedruckt im Ordner).")}
      </Check>
      <div class="step-foot end">
        <Button cls="btn-primary btn-lg" disabled={!isKept} onClick={start}>
          {t("Fertig – los geht’s")}
        </Button>
      </div>
    </>
  );
}
