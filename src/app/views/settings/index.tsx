// The settings: one page with a tab for each part of the firm.

import { VERSION } from "../../build.ts";
import { t } from "../../i18n.ts";
import { MailCard } from "../../mail/index.ts";
import { registerView, screen } from "../../router.tsx";
import { Settings } from "./page.tsx";
import { provide } from "./providers.ts";

export { provide, setDatevExport } from "./providers.ts";
export { sample } from "./sample.tsx";
export { VERSION };

provide("mail", MailCard);

export const title = () => t("Einstellungen");
/** From tab to tab the page stays: only what is in it changes. */
export const { mount } = screen(Settings, { same: () => "" });

registerView("settings", { mount, title });
