// The page around the tabs: navigation, what an invoice still needs, and who may change anything here.

import type { ComponentType } from "preact";
import { useLayoutEffect, useRef } from "preact/hooks";
import { missingData } from "../../core/settings/missing.ts";
import { useChanges } from "../base/changes.ts";
import { T, t, tWord } from "../base/i18n.ts";
import { firm, S } from "../base/state.ts";
import { DatevTab } from "../bills/settings.tsx";
import { CloudTab } from "../cloud/index.ts";
import { isAdmin } from "../data/session.ts";
import type { ScreenProps } from "../frame/router.tsx";
import { CostsTab } from "../sites/settings.tsx";
import { PayrollTab } from "../staff/settings.tsx";
import { Button, Icon, Note } from "../ui/index.tsx";
import { PageHead } from "../ui/page.tsx";
import { AboutTab } from "./about.tsx";
import { AppearanceTab } from "./appearance.tsx";
import { AssistantTab } from "./assistant.tsx";
import { BackupTab } from "./backup.tsx";
import { BankTab } from "./bank.tsx";
import { DocumentsTab } from "./documents.tsx";
import { FirmTab } from "./firm.tsx";
import { FirmsTab } from "./firms.tsx";
import { MailTab } from "./guests.tsx";
import { InvoicingTab } from "./invoicing.tsx";
import { ADMIN_TABS, entryOf, navigation, openTab, type TabId } from "./tabs.ts";
import { TextsTab } from "./texts.tsx";
import { UsersTab } from "./users.tsx";
import "./settings.css";

/**
 * Turns the tab named in the address into a settings page. Settings lets openTab settle which tab
 * this user gets, then takes the body from BODIES and the heading button's icon and label from
 * entryOf. Its check for missing invoice data feeds two places, the note above the body and the
 * dots in Navigation. Navigation draws the links, and each one changes the address, which comes
 * back to Settings as a new params.tab. The Record type makes the compiler refuse a tab that has
 * no body here.
 */
const BODIES: Readonly<Record<TabId, ComponentType>> = {
  firma: FirmTab,
  bank: BankTab,
  dokumente: DocumentsTab,
  erechnung: InvoicingTab,
  datev: DatevTab,
  texte: TextsTab,
  kosten: CostsTab,
  personal: PayrollTab,
  benutzer: UsersTab,
  email: MailTab,
  sicherung: BackupTab,
  cloud: CloudTab,
  firmen: FirmsTab,
  assistent: AssistantTab,
  darstellung: AppearanceTab,
  info: AboutTab,
};

/**
 * The wrapper around the body is keyed by the tab, so a switch builds the new body afresh and no
 * component state passes from one tab to the next.
 */
export function Settings({ params }: ScreenProps) {
  useChanges();
  const tab = openTab(params.tab);
  const Body = BODIES[tab];
  // Locking is separate from visibility: a user without admin rights who opens "bank" sees it
  // inside a disabled fieldset, while "darstellung" is not in ADMIN_TABS and stays editable. The
  // fieldset stops native form controls only, so links inside still work.
  const isLocked = !isAdmin() && ADMIN_TABS.has(tab);
  const { icon, label } = entryOf(tab);
  // An empty list hides both the note and the dots, so this one condition keeps them from
  // non-administrators and from the demo.
  const missing = isAdmin() && !S.meta?.demo ? missingData(firm().settings) : [];
  return (
    <div class="page settings">
      <PageHead title="Einstellungen" sub={t("Änderungen werden automatisch gespeichert.")}>
        <Button cls="btn-secondary tab-menu" icon={icon} end="chevronDown" popovertarget={NAV}>
          {t(label)}
        </Button>
      </PageHead>
      <div class="settings-cols">
        <Navigation current={tab} incomplete={missing.map(({ tab }) => tab)} />
        <div class="settings-tab" key={tab}>
          {missing.length > 0 && (
            <Note kind="warn">
              <b>{t("Pflichtangaben für Rechnungen fehlen")}</b>
              <ul class="missing">
                {missing.map(({ item, tab }) => (
                  <li key={item}>
                    <a href={`#/einstellungen/${tab}`}>{tWord(item)}</a>
                  </li>
                ))}
              </ul>
            </Note>
          )}
          {isLocked && (
            <Note icon="lock">{t("Diese Einstellungen kann nur ein Administrator ändern.")}</Note>
          )}
          <fieldset class="cards" disabled={isLocked}>
            <Body />
          </fieldset>
        </div>
      </div>
    </div>
  );
}

/** In narrow windows one button opens all of it. */
const NAV = "settings-nav";

interface NavigationProps {
  current: TabId;
  /**
   * Holds one entry for each missing item, so a tab may occur twice. Only includes() is asked of
   * it.
   */
  incomplete: readonly TabId[];
}

/**
 * The same nav element serves as the column and as the popover that the heading button opens
 * through its id. A click on a link closes it only if it is open as a popover.
 */
function Navigation({ current, incomplete }: NavigationProps) {
  const nav = useRef<HTMLElement>(null);
  // In a low window the list scrolls by itself, and a link may lead to a tab at either end.
  useLayoutEffect(() => {
    // Only the link of the current tab carries aria-current, and a layout effect runs once that
    // attribute is in the DOM but before the browser paints.
    const link = nav.current?.querySelector<HTMLElement>("[aria-current]");
    // There is no such link when the open tab is not listed, as with "datev" in a region without
    // it. The list then stays where it is.
    if (!nav.current || !link) return;
    // offsetTop counts from the nearest positioned ancestor, so the sums below need nav to be that
    // ancestor.
    const { offsetTop, offsetHeight } = link;
    // The least scroll that shows the link and one more row's height under it. For a link at 600,
    // 40 high, in a list 400 high, this is 600 + 80 - 400 = 280.
    const lowest = offsetTop + 2 * offsetHeight - nav.current.clientHeight;
    // With the heading above it.
    const highest = offsetTop - offsetHeight;
    // With those numbers highest is 560: a list scrolled to 0 moves to 280, one at 700 moves back
    // to 560, and any position between the two is left alone.
    if (nav.current.scrollTop < lowest) nav.current.scrollTop = lowest;
    else if (nav.current.scrollTop > highest) nav.current.scrollTop = highest;
  }, [current]);
  return (
    <nav id={NAV} class="settings-nav" aria-label={t("Einstellungen")} popover="auto" ref={nav}>
      {navigation().map(({ title, entries }) => (
        <div key={title}>
          <h2>{t(title)}</h2>
          {entries.map(({ tab, icon, label }) => (
            <a
              key={tab}
              href={`#/einstellungen/${tab}`}
              aria-current={tab === current ? "page" : undefined}
              onClick={() => nav.current?.matches(":popover-open") && nav.current.hidePopover()}
            >
              <Icon name={icon} />
              <span>
                <T k={label} />
              </span>
              {incomplete.includes(tab) && (
                <i
                  class="dot"
                  role="img"
                  aria-label={t("Angaben fehlen")}
                  title={t("Angaben fehlen")}
                />
              )}
            </a>
          ))}
        </div>
      ))}
    </nav>
  );
}
