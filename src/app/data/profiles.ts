// The firms of this installation, each with its own database, users and passwords. On the desktop the host keeps the
// list, in the browser the small string storage. One page holds one firm: choosing another loads the page anew.

import { getLang, type Lang } from "../../core/base/i18n.ts";
import { byId, isRecord, uid } from "../../core/base/records.ts";
import type { Firm } from "../../core/channels.ts";
import { host } from "../base/host.ts";
import { t } from "../base/i18n.ts";
import { type MenuItem, menu as openMenu, tellFailure } from "../ui/index.tsx";
import { addAfterSave, restart } from "./saving/index.ts";
import { databaseName, isSetUp, removeDemo } from "./store.ts";

export interface Profile extends Omit<Firm, "dir"> {
  /** The firm folder; desktop only. */
  dir?: string;
  /** Name of the browser's database. */
  db?: string;
}

interface Profiles {
  active: string;
  /** The firm that was open before. */
  before?: string;
  list: Profile[];
}

export interface Demo {
  /** The demo user's password, and his user name. */
  password: string;
  /** Fills the active, empty firm and signs the demo user in. */
  install(lang: Lang): Promise<unknown>;
}

let offered: Demo | undefined;

export function offerDemo(demo: Demo): void {
  offered = demo;
}

export function demoOffer(): Demo | undefined {
  return offered;
}

export const DEMO_NAME = "Halmbach Innenausbau GmbH";

const ITEM = "pelmor:profiles";

let profiles = firstFirm();

function firstFirm(): Profiles {
  const main = {
    id: "main",
    name: "",
    db: databaseName("main"),
    demo: false,
    createdAt: Date.now(),
  };
  return { active: main.id, list: [main] };
}

export function native(): boolean {
  return host() !== undefined;
}

export async function load(): Promise<Profile[]> {
  profiles = (await host()?.profiles()) ?? storedList() ?? firstFirm();
  if (!host()) leaveEmpty();
  return profiles.list;
}

/** In this window a new firm was begun. */
const BEGUN = "pelmor:begun";

function noteBegun(id: string): void {
  try {
    sessionStorage.setItem(BEGUN, id);
  } catch {
    // A private window has one firm.
  }
}

/** In the browser: who left it at that starts with the last firm that holds data, not with an empty program. */
function leaveEmpty(): void {
  try {
    const firm = active();
    if (firm.name || isSetUp(firm.id) || sessionStorage.getItem(BEGUN) === firm.id) return;
    const last = previous();
    if (last) profiles.active = last.id;
  } catch {
    // A private window has one firm.
  }
}

function storedList(): Profiles | undefined {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(ITEM) ?? "");
    if (isRecord(stored) && Array.isArray(stored.list)) {
      const found = stored.list.filter(
        (firm): firm is Profile => isRecord(firm) && Boolean(firm.id),
      );
      const { active, before } = stored;
      if (found.length > 0) return { active: String(active), before: String(before), list: found };
    }
  } catch {
    // Nothing there, damaged or refused: begin anew.
  }
  return undefined;
}

/** In the browser. Windows with other firms change the list too, so it is read anew before each change. */
function change(edit: (stored: Profiles) => void): Profiles {
  const stored = storedList() ?? profiles;
  edit(stored);
  try {
    localStorage.setItem(ITEM, JSON.stringify(stored));
  } catch {
    // A private window: the list lasts as long as the page.
  }
  return stored;
}

// Somebody who clears the browser's data takes the list along, and without it the open firm would not be found again.
addAfterSave(() => {
  if (!host() && !storedList()) change(() => undefined);
});

export function list(): readonly Profile[] {
  return profiles.list;
}

export function active(): Profile {
  const { active: id, list } = profiles;
  return byId(list, id) ?? (list[0] as Profile);
}

/** Where the user came from to a firm that has no data yet. */
export function previous(): Profile | undefined {
  const others = profiles.list.filter((firm) => firm !== active() && firm.name);
  return others.find(({ id }) => id === profiles.before) ?? others.at(-1);
}

export function demo(): Profile | undefined {
  return profiles.list.find((firm) => firm.demo);
}

export function label({ name, demo }: Pick<Profile, "name" | "demo">): string {
  return name || (demo ? t("Demo") : t("Neue Firma"));
}

// ---- Changes of the list ----

interface NewFirm {
  name: string;
  demo: boolean;
}

export async function create({ name, demo }: NewFirm): Promise<Profile> {
  const bridge = host();
  if (bridge) {
    profiles = await bridge.profileCreate({ name, demo, lang: getLang() });
  } else {
    const id = uid();
    profiles = change((stored) => {
      stored.list.push({ id, name, db: databaseName(id), demo, createdAt: Date.now() });
      begin(stored, id);
    });
    noteBegun(id);
  }
  return active();
}

function begin(stored: Profiles, id: string): void {
  if (id !== stored.active) stored.before = stored.active;
  stored.active = id;
}

export async function activate(id: string): Promise<void> {
  if (!profiles.list.some((firm) => firm.id === id)) return;
  const bridge = host();
  if (bridge) {
    profiles = await bridge.profileSwitch(id);
  } else {
    profiles = change((stored) => begin(stored, id));
  }
}

export async function rename(id: string, name: string): Promise<void> {
  const firm = byId(profiles.list, id);
  if (!firm || firm.name === name) return;
  const bridge = host();
  if (bridge) {
    profiles = await bridge.profileRename(id, name);
  } else {
    profiles.list = change(({ list }) => {
      for (const known of list) if (known.id === id) known.name = name;
    }).list;
  }
}

/** The data of a real firm stay where they are; those of the demo firm go. */
export async function remove(id: string): Promise<boolean> {
  const firm = byId(profiles.list, id);
  if (!firm || firm === active()) return false;
  const bridge = host();
  if (bridge) {
    profiles = await bridge.profileRemove(id);
  } else {
    profiles.list = change((stored) => {
      stored.list = stored.list.filter((known) => known.id !== id);
    }).list;
    if (firm.demo) await removeDemo(firm);
  }
  return true;
}

// ---- Going to another firm ----

export function open(id: string): Promise<boolean> {
  return restart(() => activate(id));
}

export function openNew(firm: NewFirm): Promise<boolean> {
  return restart(() => create(firm));
}

/** From the demo to the firm with the user's own data. */
export function openOwn(): Promise<boolean> {
  const own = profiles.list.find((firm) => !firm.demo);
  return own ? open(own.id) : openNew({ name: "", demo: false });
}

export function menu(anchor: HTMLElement): void {
  const current = active();
  const firms = profiles.list.map((firm): MenuItem => {
    const icon = firm === current ? "check" : firm.demo ? "sparkle" : "building";
    const name = firm.demo ? `${label(firm)} · ${t("Demo")}` : label(firm);
    return { icon, label: name, onClick: () => firm !== current && tell(open(firm.id)) };
  });
  const add = (firm: NewFirm) => () => tell(openNew(firm));
  openMenu(
    anchor,
    [
      ...firms,
      { divider: true },
      { icon: "plus", label: t("Neue Firma anlegen"), onClick: add({ name: "", demo: false }) },
      offered &&
        !demo() && {
          icon: "sparkle",
          label: t("Demo-Firma ansehen"),
          onClick: add({ name: DEMO_NAME, demo: true }),
        },
      document.getElementById("view") && {
        icon: "settings",
        label: t("Firmen verwalten"),
        onClick: () => location.assign("#/einstellungen/firmen"),
      },
    ],
    { alignLeft: true },
  );
}

function tell(change: Promise<unknown>): void {
  change.catch(tellFailure);
}
