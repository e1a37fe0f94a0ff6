// The sidebar: firm, navigation with its counters, language, look and user.

import { useEffect, useRef } from "preact/hooks";
import { getLang, hintOf, LANGS } from "../../core/base/i18n.ts";
import { BRANCHES, branchOf } from "../../core/data/index.ts";
import { useChanges } from "../base/changes.ts";
import { t, tWord } from "../base/i18n.ts";
import { home, roleLabel, roleOf } from "../base/roles.ts";
import { signal, useSignals } from "../base/signal.ts";
import { S } from "../base/state.ts";
import { isDark, setLang, themed, toggleTheme } from "../data/appearance.ts";
import { openRoot } from "../data/folder.ts";
import * as profiles from "../data/profiles.ts";
import { saveMeta } from "../data/session.ts";
import { Avatar, attempt, Icon, IconButton, Logo, Seg } from "../ui/index.tsx";
import { countOf, recounted } from "./counters.ts";
import { type Entry, FOLDER, navigation } from "./nav.ts";
import { lock } from "./passwords/lock.tsx";
import { logout, render, route, routed } from "./router.tsx";

/** Every text around the screen is another one now. */
export const spoken = signal();

/**
 * The caller owns the open state: isOpen only sets the class here and reaches Navigation, and
 * onLink reports back that an entry was chosen.
 */
export function Side({ isOpen, onLink }: { isOpen: boolean; onLink(): void }) {
  // One handler on the whole sidebar receives the clicks that bubble up from its children, so the
  // entries need no onLink of their own.
  const follow = (event: MouseEvent) => {
    // closest climbs from the clicked element, so a click on an icon or a word inside a link
    // counts as well. The firm's button is neither a link nor inside .nav and does not report.
    if ((event.target as Element).closest("a, .nav button")) onLink();
  };
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: a key on a link arrives as a click
    <aside class={isOpen ? "side open" : "side"} id="side" onClick={follow}>
      <a class="side-logo" href={`#${home()}`}>
        <Logo />
      </a>
      <FirmButton />
      <Navigation isOpen={isOpen} />
      <Foot />
    </aside>
  );
}

function FirmButton() {
  // Stands before the early return, because hooks have to run in every render, also in one without
  // data.
  useChanges();
  const { data } = S;
  if (!data) return null;
  // An empty company name counts as missing here, so a firm whose name is not filled in shows the
  // label of its active profile.
  const name = data.settings.company.name || profiles.label(profiles.active());
  // The demo mark wins over the branch.
  const kind = S.meta?.demo ? t("Demo-Firma") : t(BRANCHES[branchOf(data)].label);
  return (
    <button
      type="button"
      class="firm"
      title={t("Firma wechseln")}
      aria-haspopup="menu"
      onClick={(event) => profiles.menu(event.currentTarget)}
    >
      <Avatar name={name} />
      <b title={name}>{name}</b>
      <small>{kind}</small>
      <Icon name="swap" cls="sm" />
    </button>
  );
}

function Navigation({ isOpen }: { isOpen: boolean }) {
  useSignals(routed.on, recounted.on);
  const entries = useRef<HTMLElement>(null);
  // Search, links and the way back lead to screens whose entry is out of sight.
  useEffect(() => {
    // Runs after the render, when aria-current already sits on the new entry. "nearest" scrolls no
    // further than needed and leaves an entry that is in sight where it is. With isOpen among the
    // dependencies the entry is also sought when the sidebar opens on an unchanged route. Without
    // a marked entry nothing happens.
    entries.current?.querySelector("[aria-current]")?.scrollIntoView({ block: "nearest" });
  }, [route?.nav, isOpen]);
  // FOLDER is recognised by identity and has no address: it becomes a button that runs openRoot
  // through attempt, while the other entries become links.
  return (
    <nav ref={entries} class="nav" aria-label={t("Menu")}>
      {navigation().map(({ title, entries }) => (
        <div key={title}>
          {title && <h2>{t(title)}</h2>}
          {entries.map((entry) =>
            entry === FOLDER ? (
              <button key="" type="button" onClick={() => attempt(openRoot)}>
                <Label entry={entry} />
              </button>
            ) : (
              <NavLink key={entry.nav} entry={entry} />
            ),
          )}
        </div>
      ))}
    </nav>
  );
}

function NavLink({ entry }: { entry: Entry }) {
  const { nav, view, cnt } = entry;
  // Where countOf has nothing for this entry, n is 0 and alert and title stay undefined.
  const { n, alert, title } = countOf(nav) ?? { n: 0 };
  // The counter's element stays in the page at zero, so its id can still be found: n = 0 gives a
  // hidden, empty span, n = 3 a visible 3. An entry without cnt gets no span.
  return (
    <a
      href={view === "dashboard" ? "#/" : `#/${nav}`}
      data-nav={nav}
      aria-current={route?.nav === nav ? "page" : undefined}
    >
      <Label entry={entry} />
      {cnt && (
        <span id={`cnt-${cnt}`} class={alert ? "cnt alert" : "cnt"} title={title} hidden={!n}>
          {n || ""}
        </span>
      )}
    </a>
  );
}

function Label({ entry: { icon, label } }: { entry: Entry }) {
  // Where there is a hint, it goes through jointed too, so both texts can break at the same
  // joints.
  const hint = hintOf(label);
  return (
    <>
      <Icon name={icon} />
      <span>
        {jointed(tWord(label))}
        {hint && <span class="de-hint">{jointed(hint)}</span>}
      </span>
    </>
  );
}

/** The longest German words break at their joint where a number beside them leaves too little room. */
function jointed(text: string): string {
  // Both groups only look around and take up no letters, so nothing is lost: "Eingangsrechnungen"
  // becomes "Eingangs", a soft hyphen, "rechnungen". The hyphen stays invisible until the line
  // breaks there. The result no longer equals the plain word and is for display, not for comparing
  // or looking up.
  return text.replace(/(?<=^(?:Eingangs|Arbeits|Sozial))(?=rechn|bericht|versich)/, "\u00ad");
}

function Foot() {
  useSignals(themed.on);
  // The order matters: the language is set first, so that the listeners of spoken and the new
  // render already find it. Saving comes last, so the screen does not wait for it. If setLang
  // fails, none of the later steps runs; if saveMeta fails, the screen has already changed, and
  // attempt receives the error.
  const chooseLang = async (lang: string) => {
    await setLang(lang);
    spoken.tell();
    render(true);
    await saveMeta();
  };
  return (
    <div class="side-foot">
      <div>
        <Seg
          label={t("Sprache")}
          cls="sm"
          value={getLang()}
          choices={LANGS.map((value) => ({ value, label: value.toUpperCase() }))}
          onChange={(lang) => attempt(() => chooseLang(lang))}
        />
        <span class="grow-1" />
        <IconButton
          id="theme-btn"
          icon={isDark() ? "sun" : "moon"}
          label={t("Hell / Dunkel")}
          cls="btn-ghost btn-sm"
          onClick={toggleTheme}
        />
      </div>
      <div>
        <Avatar name={S.user?.name ?? ""} />
        <span class="who">
          <b title={S.user?.name}>{S.user?.name}</b>
          <small>{roleLabel(roleOf())}</small>
        </span>
        <IconButton icon="lock" label={t("Sperren")} cls="btn-ghost btn-sm" onClick={lock} />
        <IconButton icon="logout" label={t("Abmelden")} cls="btn-ghost btn-sm" onClick={logout} />
      </div>
    </div>
  );
}
