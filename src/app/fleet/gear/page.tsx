// Work clothing: what was asked for, what each person has got, and what there is.

import { waiting } from "../../../core/fleet/gear.ts";
import { useChanges } from "../../base/changes.ts";
import { type TextKey, t } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { Button, Icon, type IconName, Tabs } from "../../ui/index.tsx";
import { PageHead } from "../../ui/page.tsx";
import { ItemsTab } from "./items.tsx";
import { PeopleTab } from "./people.tsx";
import { mayChange } from "./records.ts";
import { requestDialog } from "./request.tsx";
import { RequestsTab } from "./requests.tsx";

/**
 * The order of the entries is the order of the tabs. The texts are keys and not finished words,
 * since this table is built once at loading and translated when drawn.
 */
const TABS = {
  antraege: ["clipboard", "Anträge"],
  uebersicht: ["users", "Übersicht pro Person"],
  artikel: ["package", "Artikel & Zuteilung"],
} as const satisfies Record<string, [IconName, TextKey]>;

type TabId = keyof typeof TABS;

/**
 * Defined outside the component, so a new drawing does not set the tab back to the requests.
 */
const kept = { tab: "antraege" as TabId };

export function GearPage() {
  // Subscribes the page to data changes. The tabs below read the firm's data while drawing and
  // have no subscription of their own here.
  useChanges();
  const [{ tab }, change] = useKept(kept);
  // Shown on the requests tab to everybody who sees the page, while the counter in the frame is
  // limited to those who may approve. At 0 the number is left out.
  const count = waiting(firm());
  return (
    <div class="page clothing">
      <PageHead
        title="Kleidung & Ausrüstung"
        sub={t("Jahreszuteilung pro Person, Anträge, Bestellschein und Ausgabe.")}
      >
        {mayChange() && (
          <div class="actions">
            <Button cls="btn-primary" icon="plus" onClick={() => requestDialog()}>
              {t("Neuer Antrag")}
            </Button>
          </div>
        )}
      </PageHead>
      <Tabs<TabId>
        label={t("Kleidung & Ausrüstung")}
        value={tab}
        choices={(Object.keys(TABS) as TabId[]).map((value) => ({
          value,
          label: <TabLabel tab={value} />,
          more: value === "antraege" && count > 0 ? count : undefined,
        }))}
        onChange={(tab) => change({ tab })}
      />
      {tab === "antraege" && <RequestsTab />}
      {tab === "uebersicht" && <PeopleTab />}
      {tab === "artikel" && <ItemsTab />}
    </div>
  );
}

function TabLabel({ tab }: { tab: TabId }) {
  const [icon, label] = TABS[tab];
  return (
    <>
      <Icon name={icon} />
      {t(label)}
    </>
  );
}
