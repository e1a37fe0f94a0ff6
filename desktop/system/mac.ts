// macOS: AppleScript for dialogs, `open` for files and links.

import { homedir } from "node:os";
import { join } from "node:path";
import { Failure } from "../../src/core/failures.ts";
import type { System } from "../system.ts";
import { run } from "./run.ts";

/**
 * osascript hands the arguments that follow the source to the script as argv, so quotes in a title
 * can't break the script.
 */
const CHOOSE_FOLDER = `on run argv
  POSIX path of (choose folder with prompt (item 1 of argv))
end run`;

const SAVE_AS = `on run argv
  POSIX path of (choose file name default name (item 1 of argv) default location (POSIX file (item 2 of argv)))
end run`;

/**
 * The items are message, detail, yes and no. The buttons are listed as no, yes, which makes "no"
 * the default. Any answer but yes raises -128, the error AppleScript itself uses for a cancel, so
 * both look alike to the caller.
 */
const ASK = `on run argv
  set choices to {item 4 of argv, item 3 of argv}
  set answer to display alert (item 1 of argv) message (item 2 of argv) buttons choices default button 1
  if button returned of answer is not item 3 of argv then error number -128
end run`;

const TELL = `on run argv
  display alert (item 1 of argv)
end run`;

export function mac(): System {
  const home = homedir();
  /** null when the user cancels. */
  async function script(source: string, ...args: string[]): Promise<string | null> {
    const { code, output } = await run("osascript", ["-e", source, ...args]);
    // A cancelled dialog ends the script with an error, and thus with a code other than 0.
    return code === 0 ? output : null;
  }
  async function open(...args: string[]): Promise<void> {
    const { code, complaint } = await run("open", args);
    // The code is null when the command can't be started, which fails here too.
    if (code !== 0) throw new Failure("file:program", complaint);
  }
  return {
    documents: join(home, "Documents"),
    downloads: join(home, "Downloads"),
    userData: join(home, "Library", "Application Support", "Pelmor"),
    chooseFolder: ({ title }) => script(CHOOSE_FOLDER, title),
    saveAs: ({ name, folder }) => script(SAVE_AS, name, folder),
    async ask({ message, detail, yes, no }) {
      // Compared with null because a yes may print nothing, and an empty text must still count as
      // agreement.
      return (await script(ASK, message, detail, yes, no)) !== null;
    },
    async tell(message) {
      await script(TELL, message);
    },
    open: (path) => open(path),
    // With -R the file is selected in the Finder instead of being opened.
    show: (path) => open("-R", path),
    openExternal: (address) => open(address),
  };
}
