// The other ways into a firm: the demo, and a backup from elsewhere.

import { getLang } from "../../core/base/i18n.ts";
import { t } from "../base/i18n.ts";
import { restoreFromFile } from "../data/backup.tsx";
import * as profiles from "../data/profiles.ts";
import { attempt, type IconName, modal, Way } from "../ui/index.tsx";
import { start } from "./enter.ts";
import { loadProgram } from "./loader.ts";

/** The firm without data stays free for the real one: the demo gets a firm of its own. */
export async function startDemo(): Promise<void> {
  if (profiles.active().demo) {
    await profiles.demoOffer()?.install(getLang());
    await start();
    return;
  }
  const known = profiles.demo();
  if (known) await profiles.open(known.id);
  else await profiles.openNew({ name: profiles.DEMO_NAME, demo: true });
}

interface Restore {
  icon: IconName;
  label: () => string;
  text: () => string;
  run(): unknown;
}

/** Where a firm's backup can come from. */
const restores: readonly Restore[] = [
  {
    icon: "file",
    label: () => t("Aus Sicherungsdatei"),
    text: () => t("Datei vom USB-Stick oder aus dem Ordner „Sicherungen“"),
    run: restoreFromFile,
  },
  {
    icon: "cloud",
    label: () => t("Aus Pelmor Cloud"),
    text: () => t("Mit Ihrem Pelmor-Cloud-Konto anmelden"),
    async run() {
      // Its words come with the program.
      await loadProgram();
      const { restoreDialog } = await import("../cloud/restore.tsx");
      restoreDialog();
    },
  },
];

export function restoreChoice(): void {
  const dialog = modal({
    title: t("Sicherung wiederherstellen"),
    size: "sm",
    body: (
      <div class="ways">
        {restores.map((way) => (
          <Way
            key={way.icon}
            icon={way.icon}
            title={way.label()}
            more={way.text()}
            onClick={() => {
              dialog.close();
              void attempt(way.run);
            }}
          />
        ))}
      </div>
    ),
  });
}
