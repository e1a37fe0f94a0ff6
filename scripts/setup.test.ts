import { type ExecFileOptions, execFile } from "node:child_process";
import { createHash } from "node:crypto";
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { promisify } from "node:util";
import { expect, onTestFinished, test } from "vitest";
import { compile, findCompiler, makeSetup } from "./setup.ts";
import { findProgram } from "./tools.ts";

const run = promisify(execFile);
const PATIENCE = { timeout: 120_000 };

/** Stands in for Node: notes what it runs, and runs until the file "stop" is there. */
const NODE = `
!include common.nsh
SilentInstall silent
Section
  FileOpen $0 "$PROFILE\\started" a
  FileSeek $0 0 END
  FileOpen $1 "$EXEDIR\\program\\main.js" r
  FileRead $1 $2
  FileWrite $0 "$2$\\n"
  FileClose $0
  FileClose $1
  loop:
    Sleep 50
    IfFileExists "$PROFILE\\stop" 0 loop
SectionEnd
`;

function newFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), "pelmor-setup-"));
  onTestFinished(() => rmSync(folder, { recursive: true, force: true, maxRetries: 20 }));
  return folder;
}

/** A setup program of a few bytes. */
function newSetup(folder: string, version: string): string {
  const program = join(folder, `program-${version}`);
  mkdirSync(program, { recursive: true });
  writeFileSync(join(program, "main.js"), version);
  writeFileSync(join(program, `only-in-${version}.js`), "");
  const node = join(folder, "node.exe");
  writeFileSync(join(folder, "node.nsi"), NODE);
  compile(join(folder, "node.nsi"), { VERSION: version, OUT: node });
  return makeSetup({ version, program, node, to: folder });
}

test.skipIf(!findCompiler())(
  "two builds of a version are the same file, which its record tells",
  async () => {
    const [first, second] = [newFolder(), newFolder()];
    const content = readFileSync(newSetup(first, "1.40.2"));
    expect(readFileSync(newSetup(second, "1.40.2")).equals(content)).toBe(true);
    expect(JSON.parse(readFileSync(join(first, "latest.json"), "utf8"))).toMatchObject({
      version: "1.40.2",
      url: "https://pelmor.example/downloads/Pelmor-Setup-1.40.2.exe",
      sha256: createHash("sha256").update(content).digest("hex"),
      size: content.length,
    });
  },
);

// Wine takes long to install, so that this runs only where it is.
test.skipIf(!findCompiler() || !findProgram("wine"))(
  "installs, makes room for a new version once the program has ended, and leaves the user's files",
  { timeout: 400_000 },
  async () => {
    const folder = newFolder();
    const env = {
      ...process.env,
      WINEPREFIX: join(folder, "wine"),
      WINEDEBUG: "-all",
      // The user's own folders and menus stay as they are.
      HOME: folder,
      WINEDLLOVERRIDES: "winemenubuilder.exe=d",
      DISPLAY: "",
    };
    const wine = (...args: string[]) => run("wine", args, { env } satisfies ExecFileOptions);
    onTestFinished(async () => void (await run("wineserver", ["-k"], { env }).catch(() => {})));
    await run("wineboot", ["-i"], { env });
    const [user = ""] = readdirSync(join(folder, "wine/drive_c/users")).filter(
      (name) => name !== "Public",
    );
    const home = join(folder, "wine/drive_c/users", user);
    const installed = join(home, "AppData/Local/Programs/Pelmor");
    const read = (file: string) => readFileSync(join(installed, file), "utf8");
    const started = () => readFileSync(join(home, "started"), "utf8").trim().split("\n");
    const link = join(home, "AppData/Roaming/Microsoft/Windows/Start Menu/Programs/Pelmor.lnk");

    await wine(newSetup(folder, "1.0.0"), "/S");
    expect(readdirSync(installed).sort()).toEqual([
      "Pelmor.exe",
      "Uninstall.exe",
      "node.exe",
      "program",
    ]);
    expect(existsSync(link)).toBe(true);
    expect(existsSync(join(home, "started"))).toBe(false);

    // As the user left it: in French, without the entry in the menu.
    writeFileSync(join(installed, "program/install-lang.txt"), "fr");
    rmSync(link);
    const program = wine(join(installed, "Pelmor.exe"));
    await expect.poll(() => existsSync(join(home, "started")), PATIENCE).toBe(true);
    const update = wine(newSetup(folder, "1.1.0"), "/S", "--force-run");
    await expect.poll(() => existsSync(join(installed, "new/Uninstall.exe")), PATIENCE).toBe(true);
    expect(read("program/main.js")).toBe("1.0.0");

    writeFileSync(join(home, "stop"), "");
    await Promise.all([program, update]);
    await expect.poll(started, PATIENCE).toEqual(["1.0.0", "1.1.0"]);
    expect(readdirSync(join(installed, "program")).sort()).toEqual([
      "install-lang.txt",
      "main.js",
      "only-in-1.1.0.js",
    ]);
    expect(read("program/install-lang.txt")).toBe("fr");
    expect(existsSync(link)).toBe(false);

    writeFileSync(join(installed, "Angebot.pdf"), "");
    // It goes on as a copy, which can remove it too.
    await wine(join(installed, "Uninstall.exe"), "/S");
    await expect.poll(() => readdirSync(installed), PATIENCE).toEqual(["Angebot.pdf"]);
  },
);
