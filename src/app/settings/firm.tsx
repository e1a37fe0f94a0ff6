// Who the firm is: country, address, logo and colour, trades.

import type { CountryCode } from "../../core/base/money.ts";
import { debounce } from "../../core/base/queue.ts";
import * as region from "../../core/base/region.ts";
import { LIST, R } from "../../core/base/region.ts";
import { applyCountry } from "../../core/data/index.ts";
import { LANGS } from "../../core/documents/doclang/index.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import * as profiles from "../data/profiles.ts";
import { needAdmin, save } from "../data/session.ts";
import { shell } from "../frame/index.tsx";
import { render } from "../frame/router.tsx";
import { Card, Inp, Sel, Toggle } from "../frame/settings/fields.tsx";
import { BannerCard } from "../overview/banner/card.tsx";
import { attempt, confirm, Field, LateSelect } from "../ui/index.tsx";
import { BranchesCard } from "./branches.tsx";
import { LogoCard } from "./logo.tsx";

/**
 * Gathers the cards on who the firm is, most of them plain fields bound to a settings path. Two
 * changes reach further than one setting. A new country is confirmed, applied to the whole record
 * and saved before frame and page are drawn again. A new name is also carried to the firm's
 * profile after a short pause in typing. The weather card is left out for France.
 */
export function FirmTab() {
  return (
    <>
      <CountryCard />
      <AddressCard />
      {region.code() !== "FR" && <WeatherCard />}
      <LogoCard />
      <Card
        icon="image"
        title={t("Banner in der Übersicht")}
        text={t("Ein Foto passend zu Ihrem Gewerk, links Ihr Logo und die Begrüßung.")}
      >
        <BannerCard />
      </Card>
      <BranchesCard />
    </>
  );
}

// ---- Country ----

function CountryCard() {
  // Only the document language is a bound field. The country touches far more than one value and
  // can still be declined, so its list shows what region holds and hands a choice to moveTo(),
  // whose errors go to attempt().
  return (
    <Card icon="globe" title={t("Land & Sprache")} text={countryText(region.code())}>
      <div class="grid">
        <Field label={t("Land der Firma")} cls="c6">
          <LateSelect<CountryCode>
            value={region.code()}
            choices={LIST.map(([code, name]) => [code, t(name)])}
            onChange={(code) => attempt(() => moveTo(code))}
          />
        </Field>
        <Sel
          s="docLang"
          label={t("Sprache der Dokumente")}
          hint={t("wenn beim Kunden nichts anderes steht")}
          choices={LANGS}
        />
      </div>
    </Card>
  );
}

/**
 * There is no default case on purpose of the types: under strict null checks a further country
 * code without a text fails to compile, because the function has to return a string.
 */
function countryText(code: CountryCode): string {
  switch (code) {
    case "DE":
      return t(
        "Deutschland: Euro, USt. 19 % / 7 %, E-Rechnung (XRechnung/ZUGFeRD) und DATEV-Export.",
      );
    case "CH":
      return t(
        "Schweiz: Beträge in CHF, MWST 8,1 % / 2,6 % / 3,8 %, QR-Rechnung mit Zahlteil. Angebote und Rechnungen auf Deutsch oder Französisch – je Kunde einstellbar.",
      );
    case "FR":
      return t(
        "Frankreich: Euro, TVA 20 % / 10 % / 5,5 %, Devis und Factures auf Französisch mit den Pflichtangaben, Factur-X, Autoliquidation.",
      );
  }
}

/**
 * Nothing is touched before the answer. Declining skips straight to the last render, which runs on
 * both paths because the list may already show the country that was picked.
 */
async function moveTo(code: CountryCode): Promise<void> {
  const isWanted = await confirm({
    title: t("Land auf {n} umstellen?", { n: t(R[code].name) }),
    text: t(
      "Währung, Steuersätze der Leistungen und die Vorlagen werden angepasst. Bereits geschriebene Angebote und Rechnungen bleiben unverändert.",
    ),
    ok: t("Umstellen"),
  });
  if (isWanted) {
    // The order matters: the check comes before the record is altered, the record is altered
    // before it is saved, and the frame is drawn only after that, with the new country in force.
    needAdmin();
    applyCountry(firm(), code);
    save();
    shell();
  }
  // Otherwise the list shows again what holds.
  render(true);
}

// ---- Address ----

const RENAME_AFTER = 900;

/** The firm's name stands in the sidebar, on the login screen and in the list of firms. */
const rename = debounce(async (id: string, name: string) => {
  // The id arrives as an argument from the moment of typing and is not looked up when the pause of
  // 900 ms ends, so switching firms in between cannot give the name to another one. A failed
  // rename is only logged, and frame and page are still drawn.
  await profiles.rename(id, name).catch(console.error);
  shell();
  render(true);
}, RENAME_AFTER);

/**
 * The name is the one field with an onSet: it is stored as company.name and also has to reach the
 * profile, which is kept apart from the settings. For the postcode, inputMode merely suggests a
 * keyboard with digits and does not make the value a number, so it costs a code like 01067 no
 * leading zero.
 */
function AddressCard() {
  return (
    <Card icon="building" title={t("Firmendaten")}>
      <div class="grid">
        <Inp
          s="company.name"
          label={t("Firmenname")}
          cls="c6"
          onSet={(name) => rename(profiles.active().id, name)}
        />
        <Inp s="company.owner" label={t("Inhaber")} cls="c6" />
        <Inp
          s="company.slogan"
          label={t("Zusatz / Slogan")}
          hint={t("optional, erscheint unter dem Namen")}
          placeholder={t("z. B. Garten- und Landschaftsbau · Pflege · Pflaster")}
        />
        <Inp s="company.street" label={t("Straße und Hausnummer")} cls="c6" />
        <Inp s="company.zip" label={t("PLZ")} cls="c2" inputMode="numeric" />
        <Inp s="company.city" label={t("Ort")} cls="c4" />
        <Inp s="company.phone" label={t("Telefon")} type="tel" cls="c6" />
        <Inp s="company.phone2" label={t("Mobil / Telefon 2")} type="tel" cls="c6" />
        <Inp s="company.email" label={t("E-Mail")} type="email" cls="c6" />
        <Inp s="company.web" label={t("Webseite")} hint={t("optional")} cls="c6" />
      </div>
    </Card>
  );
}

/**
 * Both countries share the switch weather.on; only the hint differs, because it names the source
 * of the forecast. Everything that is not Swiss gets the German text, which holds as long as
 * FirmTab keeps the card from France. A further country would need a text of its own.
 */
function WeatherCard() {
  const isSwiss = region.code() === "CH";
  return (
    <Card icon="cloudSun" title={t("Wetter")}>
      <Toggle
        s="weather.on"
        label={t("Wetter anzeigen")}
        hint={
          isSwiss
            ? t(
                "Die Vorhersage folgt der Postleitzahl Ihres Ortes und Ihrer Baustellen, mit den Messwerten der Schweizer Stationen (Zürich, Bern, Basel, Genf, Lugano, Chur, Sion …). Sie steht in der Übersicht, bei den Terminen und im Arbeitsbericht.",
              )
            : t(
                "Die Vorhersage des Deutschen Wetterdienstes für Ihren Ort und Ihre Baustellen steht in der Übersicht, bei den Terminen und im Arbeitsbericht. An einen öffentlichen Wetterdienst geht dafür nur die Koordinate der Postleitzahl.",
              )
        }
      />
    </Card>
  );
}
