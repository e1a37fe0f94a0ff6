// Some documents ask for the user's own password before they are shown. Then all of them are open for ten minutes.

import type { Category } from "../../../core/dossiers/box.ts";
import { t } from "../../base/i18n.ts";
import { confirmPassword } from "../../frame/passwords/confirm.tsx";
import { Icon } from "../../ui/index.tsx";

const OPEN_FOR = 10 * 60_000;

let openUntil = 0;

export function isOpen({ code }: Category): boolean {
  return !code || Date.now() < openUntil;
}

/** Whether the document may be shown; asks when it has to. */
export async function mayShow(category: Category): Promise<boolean> {
  return isOpen(category) || unlock();
}

export async function unlock(): Promise<boolean> {
  const isRight = await confirmPassword(
    <>
      <Icon name="shield" />
      {t("Geschützte Dokumente ansehen")}
    </>,
    <p>
      {t(
        "Verträge und Nachträge sind zusätzlich geschützt. Bitte bestätigen Sie Ihr Passwort – danach sind sie 10 Minuten offen.",
      )}
    </p>,
  );
  if (isRight) openUntil = Date.now() + OPEN_FOR;
  return isRight;
}
