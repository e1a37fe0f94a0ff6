/*
 * Checks the folder names made from firm names directly, and the life of the firm list through the
 * handlers of a host opened on a home folder of its own. Opening another host on the same home
 * stands for a restart, so what that one answers has come from disk. Creating or switching a firm
 * leaves the page of the former firm behind, so `host.pageLoaded()` has to come before anything is
 * written for the firm that is now active. Results are read back through further calls and from
 * the folders on disk.
 */
import { mkdir, readdir, readFile, writeFile } from "node:fs/promises";
import { basename, join } from "node:path";
import { beforeEach, expect, test, vi } from "vitest";
import { slug } from "./firms.ts";
import { newHome } from "./testing/home.ts";
import { NOW, openHost } from "./testing/host.ts";

beforeEach(() => {
  vi.spyOn(console, "warn").mockReturnValue();
});

// The cut to 60 counts code points, not UTF-16 units, so 60 houses stay whole. Trailing dots and
// spaces go after the cut: 58 x plus " . yz" is cut to 58 x, a space and a dot, and ends as 58 x.
// A reserved name is found in any case and with an extension, but not as the mere start of a word
// such as "Conrad".
test.each([
  ["Müller & Söhne GmbH", "Müller & Söhne GmbH"],
  ["  A/B:  <Bau>\t ", "AB Bau"],
  ['<>:"/\\|?*', "Firma"],
  ["..", "Firma"],
  ["Bau Co. ", "Bau Co"],
  [`${"x".repeat(58)} . yz`, "x".repeat(58)],
  ["🏠".repeat(61), "🏠".repeat(60)],
  ["con", "Firma con"],
  ["LPT1.Bau", "Firma LPT1.Bau"],
  ["Conrad", "Conrad"],
])("the firm %j gets the folder %j", (name, folder) => {
  expect(slug(name)).toBe(folder);
});

test("the first start has one nameless firm, and every change outlives a restart", async () => {
  const home = await newHome();
  const dir = join(home, "Documents", "Pelmor", "Meine Firma");
  const main = { id: "main", name: "", demo: false, dir, createdAt: NOW };
  const { handlers } = await openHost(home);
  expect(await handlers["profiles:get"]()).toEqual({ active: "main", list: [main] });

  const { active, list } = await handlers["profiles:create"]({ name: "", demo: false, lang: "fr" });
  expect(active).toMatch(/^[0-9a-f]{12}$/);
  expect(basename(list[1]?.dir ?? "")).toBe("Nouvelle entreprise");
  await handlers["profiles:rename"](active, "é".repeat(121));
  // An unknown id changes nothing, and neither does removing the active firm, so the list must
  // still hold both firms after the restart.
  await handlers["profiles:rename"]("nobody", "x");
  await handlers["profiles:switch"]("nobody");
  await handlers["profiles:remove"](active);
  // Neither firm has data, so the start finds no better one and stays with the new firm.
  const restarted = await openHost(home);
  expect(await restarted.handlers["profiles:get"]()).toEqual({
    active,
    before: "main",
    list: [main, { ...list[1], name: "é".repeat(120) }],
  });
  await handlers["profiles:switch"]("main");
  // `before` is not tidied when its firm leaves the list, so it still names the removed id.
  const rest = await handlers["profiles:remove"](active);
  expect(rest).toEqual({ active: "main", before: active, list: [main] });
});

test("a new firm that was left at the wizard does not hide the last one with data", async () => {
  const home = await newHome();
  const host = await openHost(home);
  const store = (data: string) => host.handlers["store:putAll"]({ meta: 1, data });
  const create = async (name: string) => {
    const { active } = await host.handlers["profiles:create"]({ name, demo: false, lang: "de" });
    host.pageLoaded();
    return active;
  };
  // The choice of a firm with data is made only while a host opens, hence a new one for each look.
  const firstActive = async () => (await (await openHost(home)).handlers["profiles:get"]()).active;
  await store("first");
  const second = await create("Zwei");
  await store("second");
  await host.handlers["profiles:switch"]("main");
  // `before` is now "main". Going by the list from its end alone, the start would pick "Zwei",
  // which has data too.
  await create("");
  expect(await firstActive()).toBe("main");
  await host.handlers["profiles:switch"](second);
  await create("");
  expect(await firstActive()).toBe(second);
});

test("firms of one name never share a folder, not even before they have files", async () => {
  const { handlers } = await openHost(await newHome());
  const create = (name: string, demo = false) =>
    handlers["profiles:create"]({ name, demo, lang: "de" });
  // No firm has a file yet, so only the list can tell that "Bau" is taken. The real firm "Demo"
  // must move on to "Demo 2", because the plain name is kept for the demo firm and goes with it.
  for (const name of ["Bau", "Bau", "Bau", "Demo"]) await create(name);
  const { list } = await create("Muster", true);
  const folders = list.map(({ dir }) => basename(dir));
  expect(folders).toEqual(["Meine Firma", "Bau", "Bau 2", "Bau 3", "Demo 2", "Demo"]);
});

test("a demo firm takes its folder along, unless another firm's files are in it", async () => {
  const home = await newHome();
  const host = await openHost(home);
  const { handlers, user } = host;
  const demo = { name: "Muster", demo: true, lang: "de" } as const;
  const base = join(home, "Documents", "Pelmor");
  const removeDemo = async (meta = { demo: true }) => {
    const { active } = await handlers["profiles:create"](demo);
    host.pageLoaded();
    await handlers["file:write"]("Rechnungen/x", "");
    await handlers["store:putAll"]({ meta });
    // The active firm can't be removed, so another one has to be opened first.
    await handlers["profiles:switch"]("main");
    host.pageLoaded();
    await handlers["profiles:remove"](active);
    return readdir(base);
  };
  expect(await removeDemo()).toEqual([]);

  // His own backup, restored in the demo firm: the next demo leaves it alone.
  expect(await removeDemo({ demo: false })).toEqual(["Demo"]);
  // The restored firm is no longer in the list, but its database still marks "Demo" as taken. This
  // demo therefore gets "Demo 2", and only that folder goes.
  expect(await removeDemo()).toEqual(["Demo"]);

  const inside = join(base, "Demo", "Bau");
  await mkdir(inside, { recursive: true });
  user.picks = inside;
  // Moves the main firm below "Demo", so that a listed real firm now lies inside the demo's usual
  // folder.
  await handlers["root:change"]();
  host.pageLoaded();
  await handlers["file:write"]("Rechnungen/x", "real");
  expect(await removeDemo()).toEqual(["Demo"]);
  expect(await handlers["file:exists"]("Rechnungen/x")).toBe(true);
});

test("a page writes nothing into the firm that was opened after it", async () => {
  const home = await newHome();
  const host = await openHost(home);
  const { handlers } = host;
  await handlers["store:putAll"]({ meta: "first firm" });

  await handlers["profiles:create"]({ name: "Zweite", demo: false, lang: "de" });
  // Both calls start before the next page has loaded and are awaited only afterwards. They must be
  // judged by the page that sent them, not by the one that is there when they run.
  const late = [
    handlers["store:putAll"]({ meta: "first firm" }),
    handlers["file:write"]("Rechnungen/R-1.pdf", "first firm"),
  ];
  // The next page may begin before their turn comes.
  host.pageLoaded();
  for (const write of late) await expect(write).rejects.toThrow(/Firma .* gewechselt/);
  expect(await handlers["store:get"]("meta")).toBeNull();
  await handlers["store:putAll"]({ meta: "second firm" });
  expect((await readdir(join(home, "Documents", "Pelmor"))).sort()).toEqual([
    "Meine Firma",
    "Zweite",
  ]);
});

test("a damaged config.json is kept aside and its previous version used", async () => {
  const home = await newHome();
  const file = join(home, "AppData", "config.json");
  await mkdir(join(home, "AppData"));
  await writeFile(file, '{"future": [1], "computerId": "123456789012345"}');
  const first = await openHost(home);
  const id = await first.handlers["computer:id"]();
  expect(id).toMatch(/^[\w-]{24}$/);
  expect(await first.handlers["computer:id"]()).toBe(id);
  // This write turns the state before it into the previous version, which has the id but not the
  // new name. That is why the name is empty again below.
  await first.handlers["profiles:rename"]("main", "Bau");

  await writeFile(file, "{");
  const { handlers, config } = await openHost(home);
  expect(config.data).toMatchObject({ future: [1], profiles: [{ id: "main", name: "" }] });
  expect(await handlers["computer:id"]()).toBe(id);
  expect(await readFile(`${file}.defekt`, "utf8")).toBe("{");
});

test("surroundings: the variables, the installer's language", async () => {
  const home = await newHome();
  await mkdir(join(home, "resources"));
  await writeFile(join(home, "resources", "install-lang.txt"), "\uFEFFsq\r\n");
  const env = { KX_DATA_DIR: join(home, "Data"), KX_USER_DATA: join(home, "User") };
  const { handlers } = await openHost(home, { env });
  // `KX_DATA_DIR` takes the place of the active firm's folder, so even a newly created firm has
  // its root there.
  await handlers["profiles:create"]({ name: "Bau", demo: false, lang: "de" });
  expect(await handlers["root:info"]()).toMatchObject({
    root: join(home, "Data"),
    isDefault: false,
    installLang: "sq",
    version: "1.36.2",
  });
  expect(await readdir(join(home, "User"))).toContain("config.json");
});
