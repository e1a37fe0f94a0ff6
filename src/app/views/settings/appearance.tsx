// The language and the look of the program, for all users of the firm.

import { getHints, getLang, type Lang, setHints } from "../../../core/base/i18n.ts";
import type { Meta } from "../../../core/model/meta.ts";
import { applyTheme, setLang, themePref } from "../../appearance.ts";
import { t } from "../../i18n.ts";
import { render } from "../../router.tsx";
import { saveMeta } from "../../session.ts";
import { shell } from "../../shell/index.tsx";
import { S } from "../../state.ts";
import { attempt, Switch, Tiles } from "../../ui/index.tsx";
import { Card } from "./fields.tsx";
import { Flag } from "./flags.tsx";

type Theme = Meta["ui"]["theme"];

/**
 * Keeps no state of its own: language, hints and theme are read anew at each drawing, so a handler
 * has to change them first and then call `redraw`. The handlers run inside `attempt`, which turns
 * a rejected promise into a notice.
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

function redraw(): void {
  shell();
  render(true);
}

/**
 * The new language has to be set before the redraw, because `t` is called while drawing. If
 * `setLang` fails, nothing is redrawn or saved.
 */
async function speak(lang: Lang): Promise<void> {
  await setLang(lang);
  redraw();
  // Saving comes last, so the screen changes without waiting for it. If it fails, `attempt` tells
  // so, but the new language stays on screen.
  await saveMeta();
}

async function hint(on: boolean): Promise<void> {
  setHints(on);
  // The switch goes by `getHints`, the record by `S.meta`; both have to get the same value.
  if (S.meta) S.meta.ui.hints = on;
  redraw();
  await saveMeta();
}

async function look(theme: Theme): Promise<void> {
  // `applyTheme` is not handed the theme: the choice reaches it only through `S.meta`, so this
  // step must come first.
  if (S.meta) Object.assign(S.meta.ui, { theme, themeSet: true });
  applyTheme();
  redraw();
  await saveMeta();
}
