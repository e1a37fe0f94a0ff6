// Screens that are still to come: their address leads to a friendly line.

import { t } from "../base/i18n.ts";
import { Empty } from "../ui/index.tsx";
import { entryOf } from "./nav.ts";
import { ROUTES, registerView, route, screen, viewOf } from "./router.tsx";

/**
 * Gives each name in ROUTES that still has no view a placeholder with the icon and label of the
 * current route's entry. The entry is looked up at each call, because one Soon serves many routes.
 * fillGaps asks viewOf first, so views registered before it runs stay.
 */
const entry = () => entryOf(route?.nav ?? "");
/**
 * A route without an entry is titled "Dokument".
 */
const title = () => t(entry()?.label ?? "Dokument");

function Soon() {
  return (
    <div class="page">
      <Empty
        icon={entry()?.icon ?? "file"}
        title={title()}
        text={t("Dieser Bereich ist bald für Sie da.")}
      />
    </div>
  );
}

export function fillGaps(): void {
  for (const [, name] of ROUTES) {
    if (!viewOf(name)) registerView(name, screen(Soon, { title }));
  }
}
