// The language and the look of the program, for all users of the firm.

import { getHints, getLang, type Lang, setHints } from "../../core/base/i18n.ts";
import type { Meta } from "../../core/data/meta.ts";
import { t } from "../base/i18n.ts";
import { S } from "../base/state.ts";
import { applyTheme, setLang, themePref } from "../data/appearance.ts";
import { saveMeta } from "../data/session.ts";
import { shell } from "../frame/index.tsx";
import { render } from "../frame/router.tsx";
import { Card } from "../frame/settings/fields.tsx";
import { attempt, Switch, Tiles } from "../ui/index.tsx";
import { Flag } from "./flags.tsx";

/**
 * Offers the language, the German terms and the theme, and puts a choice into effect at once. Each
 * handler takes the same path: change the setting, draw the page anew, then wait for the save. The
 * controls read their values from getters and not from component state, so without that redraw
 * they would go on showing the former choice. The theme's type is taken from the stored record,
 * which keeps the tiles and the record in step.
 */
type Theme = Meta["ui"]["theme"];

/**
 * The switch for German terms is there only while the language is "sq". A change of language
 * therefore also changes what this card contains.
 */
export function AppearanceTab() {
  return (
    <>
      <Card icon="globe" title={t("Sprache")}>
        <Tiles<Lang>
          label={t("Sprache")}
          each="c4"
          value={getLang()}
          choices={[
            { value: "de", label: "Deutsch", icon: <Flag of="de" /> },
            { value: "sq", label: "Shqip", icon: <Flag of="sq" /> },
            { value: "fr", label: "Français", icon: <Flag of="fr" /> },
          ]}
          onChange={(lang) => attempt(() => speak(lang))}
        />
        {getLang() === "sq" && (
          <Switch
            checked={getHints()}
            onChange={(on) => attempt(() => hint(on))}
            hint={t(
              "Im albanischen Modus stehen wichtige deutsche Fachbegriffe klein darunter (z. B. „Faturat – Rechnungen“).",
            )}
          >
            {t("Deutsche Begriffe zusätzlich anzeigen")}
          </Switch>
        )}
        <p class="aside">
          {t(
            "Angebote, Rechnungen und Mahnungen werden in der Sprache des Kunden erstellt (Deutsch oder Französisch).",
          )}
        </p>
      </Card>
      <Card icon="palette" title={t("Design")}>
        <Tiles<Theme>
          label={t("Design")}
          each="c4"
          value={themePref()}
          choices={[
            { value: "light", label: t("Hell"), icon: "sun" },
            { value: "dark", label: t("Dunkel"), icon: "moon" },
            { value: "system", label: t("Wie Windows"), icon: "settings" },
          ]}
          onChange={(theme) => attempt(() => look(theme))}
        />
      </Card>
    </>
  );
}

/**
 * Draws the frame as well as the page, because a new language or look concerns more than this tab.
 */
function redraw(): void {
  shell();
  render(true);
}

async function speak(lang: Lang): Promise<void> {
  // The redraw waits for this, so that t() is asked for its texts after the language has changed.
  await setLang(lang);
  redraw();
  // Comes last, so the page shows the choice without waiting for the write. If the save fails, the
  // error reaches attempt() after the screen has already changed.
  await saveMeta();
}

async function hint(on: boolean): Promise<void> {
  // The flag lives in two places: here for getHints(), which the drawing reads, and in the meta
  // record for the save. Without a record only the first one changes.
  setHints(on);
  if (S.meta) S.meta.ui.hints = on;
  redraw();
  await saveMeta();
}

async function look(theme: Theme): Promise<void> {
  // applyTheme() takes no argument, so the choice has to be in the record before it runs.
  if (S.meta) Object.assign(S.meta.ui, { theme, themeSet: true });
  applyTheme();
  redraw();
  await saveMeta();
}
