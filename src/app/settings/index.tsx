// The settings: one page with a tab for each part of the firm.

import { VERSION } from "../base/build.ts";
import { t } from "../base/i18n.ts";
import { registerView, screen } from "../frame/router.tsx";
import { Settings } from "./page.tsx";

export { sample } from "./sample.tsx";
export { VERSION };

export const title = () => t("Einstellungen");
/** From tab to tab the page stays: only what is in it changes. */
export const { mount } = screen(Settings, { same: () => "" });

registerView("settings", { mount, title });
