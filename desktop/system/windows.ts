// Windows: PowerShell, which every installation has, for dialogs and for opening files and links.

import { execFileSync, spawn } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { homedir, tmpdir } from "node:os";
import { join } from "node:path";
import { Failure } from "../../src/core/failures.ts";
import type { System } from "../system.ts";
import { run } from "./run.ts";

// Single quotes only: the whole script is one argument, in which double quotes would need escaping.
const PREPARE = `
$ErrorActionPreference = 'Stop'
[Console]::OutputEncoding = New-Object Text.UTF8Encoding $false
Add-Type -AssemblyName System.Windows.Forms
$front = New-Object Windows.Forms.Form -Property @{ TopMost = $true }
`;

const CHOOSE_FOLDER = `${PREPARE}
$dialog = New-Object Windows.Forms.FolderBrowserDialog
$dialog.Description = $env:PELMOR_TITLE
$dialog.SelectedPath = $env:PELMOR_START
if ($dialog.ShowDialog($front) -eq 'OK') { [Console]::Write($dialog.SelectedPath) }
`;

const SAVE_AS = `${PREPARE}
$dialog = New-Object Windows.Forms.SaveFileDialog
$dialog.FileName = $env:PELMOR_NAME
$dialog.DefaultExt = [IO.Path]::GetExtension($env:PELMOR_NAME)
$dialog.InitialDirectory = $env:PELMOR_FOLDER
if ($dialog.ShowDialog($front) -eq 'OK') { [Console]::Write($dialog.FileName) }
`;

const ASK = `${PREPARE}
$answer = [Windows.Forms.MessageBox]::Show(
  $front, $env:PELMOR_TEXT, $env:PELMOR_TITLE, 'OKCancel', 'Question', 'Button2')
[Console]::Write($answer)
`;

const TELL = `${PREPARE}
[void][Windows.Forms.MessageBox]::Show($front, $env:PELMOR_TEXT, 'Pelmor', 'OK', 'Error')
`;

const OPEN = `
[Console]::OutputEncoding = New-Object Text.UTF8Encoding $false
$start = New-Object Diagnostics.ProcessStartInfo $env:PELMOR_TARGET
$start.UseShellExecute = $true
try { [void][Diagnostics.Process]::Start($start) }
catch { [Console]::Write($_.Exception.GetBaseException().Message) }
`;

export function windows(): System {
  // With its whole path, because Windows looks for programs in the current folder first.
  const systemRoot = process.env.SystemRoot ?? "C:\\Windows";
  const system32 = join(systemRoot, "System32");
  const appData = process.env.APPDATA ?? join(homedir(), "AppData", "Roaming");

  async function powerShell(script: string, values: Record<string, string>): Promise<string> {
    const { code, output, complaint } = await run(
      join(system32, "WindowsPowerShell", "v1.0", "powershell.exe"),
      ["-NoProfile", "-STA", "-Command", script],
      { windowsHide: true, env: { ...process.env, ...values } },
    );
    if (code !== 0) throw new Failure("system:powershell", complaint);
    return output;
  }
  const open = async (target: string) => {
    const complaint = await powerShell(OPEN, { PELMOR_TARGET: target });
    if (complaint) throw new Failure("file:program", complaint);
  };

  return {
    ...shellFolders(join(system32, "reg.exe")),
    userData: join(appData, "Pelmor"),

    async chooseFolder({ title, start }) {
      return (
        (await powerShell(CHOOSE_FOLDER, { PELMOR_TITLE: title, PELMOR_START: start })) || null
      );
    },
    async saveAs({ name, folder }) {
      return (await powerShell(SAVE_AS, { PELMOR_NAME: name, PELMOR_FOLDER: folder })) || null;
    },
    async ask({ title, message, detail, yes }) {
      // The buttons of the message box have the system's own words.
      const text = `${message}\n\n${detail}\n\nOK: ${yes}`;
      return (await powerShell(ASK, { PELMOR_TITLE: title, PELMOR_TEXT: text })) === "OK";
    },
    async tell(message) {
      await powerShell(TELL, { PELMOR_TEXT: message });
    },

    open,
    async show(path) {
      // Explorer reads its command line in its own way; a path holds no double quotes.
      spawn(join(systemRoot, "explorer.exe"), [`/select,"${path}"`], {
        windowsVerbatimArguments: true,
        detached: true,
        stdio: "ignore",
      }).on("error", console.error);
    },
    openExternal: open,
  };
}

const DOCUMENTS = "Personal";
const DOWNLOADS = "{374DE290-123F-4565-9164-39C4925E467B}";

/** Users and cloud drives move these folders; the registry knows where to. */
function shellFolders(reg: string): Pick<System, "documents" | "downloads"> {
  const key = "HKCU\\Software\\Microsoft\\Windows\\CurrentVersion\\Explorer\\User Shell Folders";
  const temporary = mkdtempSync(join(tmpdir(), "pelmor-"));
  let text = "";
  try {
    // What it prints depends on the console's code page; the file is always UTF-16.
    const file = join(temporary, "folders.reg");
    execFileSync(reg, ["export", key, file, "/y"], { stdio: "ignore", windowsHide: true });
    text = readFileSync(file, "utf16le");
  } catch (error) {
    console.warn(error);
  }
  rmSync(temporary, { recursive: true, force: true });
  return {
    documents: folderIn(text, DOCUMENTS) ?? join(homedir(), "Documents"),
    downloads: folderIn(text, DOWNLOADS) ?? join(homedir(), "Downloads"),
  };
}

/** Values with variables like %USERPROFILE% are written as the bytes of their text. */
export function folderIn(registry: string, name: string): string | undefined {
  const joined = registry.replace(/\\\r?\n\s*/g, "");
  const value = joined.split(/\r?\n/).find((line) => line.startsWith(`"${name}"=`));
  const bytes = value?.match(/hex\(2\):([\da-f,]+)/i)?.[1];
  const text = bytes
    ? Buffer.from(bytes.replaceAll(",", ""), "hex").toString("utf16le").replaceAll("\0", "")
    : value?.match(/="(.+)"$/)?.[1]?.replaceAll("\\\\", "\\");
  return text?.replace(/%([^%]+)%/g, (whole, variable) => process.env[variable] ?? whole);
}
