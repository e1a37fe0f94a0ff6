// Linux: zenity or kdialog for dialogs, the desktop's own programs for files and links.

import { existsSync, readFileSync } from "node:fs";
import { homedir } from "node:os";
import { dirname, join, parse } from "node:path";
import { setTimeout as sleep } from "node:timers/promises";
import { pathToFileURL } from "node:url";
import { Failure } from "../../src/core/failures.ts";
import { firstFree } from "../files.ts";
import type { System } from "../system.ts";
import { type Outcome, run } from "./run.ts";

/**
 * The folders are looked up once, during this call; the object it returns doesn't notice a later
 * change.
 */
export function linux(): System {
  const home = homedir();
  const config = process.env.XDG_CONFIG_HOME || join(home, ".config");
  // With the home folder /home/me, the line XDG_DOCUMENTS_DIR="$HOME/Dokumente" gives
  // /home/me/Dokumente. The flag "m" lets ^ match at the start of any line, so a line that begins
  // with # is passed over. Without a match the usual name in the home folder is used.
  const userFolder = (name: string, usual: string) => {
    const line = new RegExp(`^XDG_${name}_DIR="(.+)"`, "m");
    const folder = readText(join(config, "user-dirs.dirs")).match(line)?.[1];
    return folder?.replace(/^\$HOME/, home) ?? join(home, usual);
  };

  return {
    documents: userFolder("DOCUMENTS", "Documents"),
    downloads: userFolder("DOWNLOAD", "Downloads"),
    userData: join(config, "Pelmor"),

    async chooseFolder({ title, start }) {
      const choice = await dialog(
        ["--file-selection", "--directory", `--title=${title}`, `--filename=${start}/`],
        ["--title", title, "--getexistingdirectory", start],
      );
      // No dialog program could be started. That is an error, unlike a cancel, which ends with a
      // code other than 0 and answers null.
      if (!choice) throw new Failure("system:dialogs");
      return choice.code === 0 ? choice.output : null;
    },
    async saveAs({ name, folder }) {
      const path = join(folder, name);
      const choice = await dialog(
        ["--file-selection", "--save", "--confirm-overwrite", `--filename=${path}`],
        ["--getsavefilename", path],
      );
      if (choice) return choice.code === 0 ? choice.output : null;
      // Without a dialog a download lands where browsers put it.
      const { dir, name: bare, ext } = parse(path);
      // firstFree gets the path without its ending, and each candidate is checked with the ending
      // put back: a taken Angebot.pdf leads to "Angebot 2.pdf", not "Angebot.pdf 2".
      const free = await firstFree(join(dir, bare), async (file) => existsSync(file + ext));
      return free + ext;
    },
    async ask({ title, message, detail, yes, no }) {
      const text = `${message}\n\n${detail}`;
      const labels = [`--ok-label=${yes}`, `--cancel-label=${no}`];
      // The cancel button is the default, so pressing Enter by habit agrees to nothing. Without
      // --no-markup zenity would read characters like < and & in the text as formatting.
      const choice = await dialog(
        [
          "--question",
          "--default-cancel",
          "--no-markup",
          `--title=${title}`,
          `--text=${text}`,
          ...labels,
        ],
        ["--title", title, "--yes-label", yes, "--no-label", no, "--yesno", text],
      );
      if (!choice) throw new Failure("system:dialogs");
      return choice.code === 0;
    },
    async tell(message) {
      // The outcome is ignored: where no dialog program exists, the message is dropped without an
      // error.
      await dialog(
        ["--error", "--no-markup", "--title=Pelmor", `--text=${message}`],
        ["--title", "Pelmor", "--error", message],
      );
    },

    open,
    async show(path) {
      // Commas part the entries of the list.
      const file = pathToFileURL(path).href.replaceAll(",", "%2C");
      // Waiting for the reply lets the exit code tell whether a file manager took the call.
      const { code } = await run("dbus-send", [
        "--session",
        "--print-reply",
        "--dest=org.freedesktop.FileManager1",
        "/org/freedesktop/FileManager1",
        "org.freedesktop.FileManager1.ShowItems",
        `array:string:${file}`,
        "string:",
      ]);
      // Without such a file manager the folder is at least opened, with nothing selected.
      if (code !== 0) await open(dirname(path));
    },
    openExternal: open,
  };
}

/**
 * Takes the arguments for both programs and tries zenity first. A code of null passes on to
 * kdialog; any other code, a cancel included, is the user's answer, so nobody is asked twice.
 */
async function dialog(zenity: string[], kdialog: string[]): Promise<Outcome | null> {
  for (const [program, args] of [["zenity", zenity] as const, ["kdialog", kdialog] as const]) {
    const choice = await run(program, args);
    if (choice.code !== null) return choice;
  }
  return null;
}

/** On some desktops the command only ends with the program that it opens. */
async function open(target: string): Promise<void> {
  const outcome = run("xdg-open", [target], { detached: true });
  // After two seconds without an end the sleep wins with null, which counts as success. The timer
  // is unreferenced, so it doesn't keep the program alive.
  const early = await Promise.race([outcome, sleep(2000, null, { ref: false })]);
  if (!early || early.code === 0) return;
  // Half a page about every program that isn't there: nothing for a notice.
  console.error(early.complaint);
  throw new Failure("file:program");
}

/**
 * A file that can't be read counts as empty, so a search in it finds nothing.
 */
function readText(path: string): string {
  try {
    return readFileSync(path, "utf8");
  } catch {
    return "";
  }
}
