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

/**
 * Stands in for Node: notes what it runs, and its end, which comes once the file "stop" is there. Without the system's
 * certificates many computers would reach no server.
 */
const NODE = `
!include common.nsh
!include FileFunc.nsh
SilentInstall silent
Section
  FileOpen $1 "$EXEDIR\\program\\main.js" r
  FileRead $1 $2
  FileClose $1
  ClearErrors
  \${GetOptions} $CMDLINE "--use-system-ca" $0
  IfErrors 0 +2
    StrCpy $2 "$2 without certificates"
  Call note
  loop:
    Sleep 50
    IfFileExists "$PROFILE\\stop" 0 loop
  StrCpy $2 "ended"
  Call note
SectionEnd
Function note
  FileOpen $0 "$PROFILE\\ran" a
  FileSeek $0 0 END
  FileWrite $0 "$2$\\n"
  FileClose $0
FunctionEnd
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
  "installs, replaces an older version once it has ended, goes on with it when that fails, and leaves the user's files",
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
    const installsNothing = (...args: string[]) =>
      expect(wine(...args)).rejects.toMatchObject({ code: 2 });
    onTestFinished(async () => void (await run("wineserver", ["-k"], { env }).catch(() => {})));
    await run("wineboot", ["-i"], { env });
    const [user = ""] = readdirSync(join(folder, "wine/drive_c/users")).filter(
      (name) => name !== "Public",
    );
    const home = join(folder, "wine/drive_c/users", user);
    const installed = join(home, "AppData/Local/Programs/Pelmor");
    const read = (file: string) => readFileSync(join(installed, file), "utf8");
    const stop = join(home, "stop");
    const ran = () => {
      const file = join(home, "ran");
      return existsSync(file) ? readFileSync(file, "utf8").trim().split("\n") : [];
    };
    const link = join(home, "AppData/Roaming/Microsoft/Windows/Start Menu/Programs/Pelmor.lnk");

    const [older, newer] = [newSetup(folder, "1.0.0"), newSetup(folder, "1.1.0")];

    await wine(older, "/S");
    expect(readdirSync(installed).sort()).toEqual([
      "Pelmor.exe",
      "Uninstall.exe",
      "node.exe",
      "program",
    ]);
    expect(existsSync(link)).toBe(true);
    expect(ran()).toEqual([]);

    // As the user left it: in French, without the entry in the menu.
    writeFileSync(join(installed, "program/install-lang.txt"), "fr");
    rmSync(link);
    let program = wine(join(installed, "Pelmor.exe"));
    await expect.poll(ran, PATIENCE).toEqual(["1.0.0"]);
    // On a full disk nothing can be written, not even to start.
    const { stdout } = await run("find", [home, "-name", "*.tmp"]);
    expect(stdout).toBe("");

    // A file where the new version is to be unpacked.
    writeFileSync(join(installed, "new"), "");
    const old = join(installed, "old");
    mkdirSync(old);
    const failure = installsNothing(newer, "/S", "--force-run");
    await expect.poll(() => existsSync(old), PATIENCE).toBe(false);
    // It still waits for the program to end, so that a second one does nothing.
    mkdirSync(old);
    await installsNothing(newer, "/S");
    expect(existsSync(old)).toBe(true);
    writeFileSync(stop, "");
    await Promise.all([program, failure]);
    await expect.poll(ran, PATIENCE).toEqual(["1.0.0", "ended", "1.0.0", "ended"]);
    rmSync(join(installed, "new"));

    rmSync(stop);
    rmSync(join(home, "ran"));
    program = wine(join(installed, "Pelmor.exe"));
    await expect.poll(ran, PATIENCE).toEqual(["1.0.0"]);
    const update = wine(newer, "/S", "--force-run");
    await expect.poll(() => existsSync(join(installed, "new/Uninstall.exe")), PATIENCE).toBe(true);
    expect(read("program/main.js")).toBe("1.0.0");
    writeFileSync(stop, "");
    await Promise.all([program, update]);
    await expect.poll(ran, PATIENCE).toEqual(["1.0.0", "ended", "1.1.0", "ended"]);
    // The file of the first installation is still among the downloads.
    await installsNothing(older, "/S");
    expect(read("program/main.js")).toBe("1.1.0");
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
