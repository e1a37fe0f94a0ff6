// Every request that the page may send to the desktop host, once: these types hold for the host's
// handlers and for the page's bridge alike. What is expected to fail rejects with a code of `failures.ts`.

import type { Lang } from "./base/i18n.ts";

/** Text is written as UTF-8. */
export type Content = string | Uint8Array;

export interface Firm {
  id: string;
  name: string;
  demo: boolean;
  /** The firm folder. */
  dir: string;
  createdAt: number;
}

export interface FirmList {
  active: string;
  /** The firm that was open before. */
  before?: string;
  list: Firm[];
}

export interface RootInfo {
  root: string;
  dbFile: string;
  backupDir: string;
  extraBackupDir: string;
  lastDaily: string;
  isDefault: boolean;
  version: string;
  installLang: Lang | "";
  folderLang: Lang;
  /** German folder key → name on disk. */
  folders: Record<string, string>;
}

export interface MailServer {
  host: string;
  port: number;
  /** "none" reaches this computer only. */
  secure: "ssl" | "starttls" | "none";
  /** Without a user nobody signs in. */
  user: string;
  pass: string;
}

export interface MailAttachment {
  name: string;
  mime: string;
  data: Uint8Array;
}

export interface MailMessage {
  from: string;
  fromName?: string;
  /** Several addresses may also stand in one text, with commas or semicolons between them. */
  to: string | readonly string[];
  cc?: string | readonly string[];
  bcc?: string | readonly string[];
  replyTo?: string;
  subject: string;
  text: string;
  /** Milliseconds since the epoch; now when absent. */
  date?: number;
  attachments?: readonly MailAttachment[];
}

export interface MailReceipt {
  /** Every recipient. */
  accepted: string[];
  /** What the server said to the end of the message. */
  response: string;
}

export interface UpdateFeed {
  /** Three whole numbers joined by points. */
  version: string;
  /** The installer. */
  url: string;
  /** Of the installer, in hexadecimal digits; "" when the feed has none. */
  sha256: string;
  /** Bytes; 0 when the feed doesn't tell. */
  size: number;
  date: string;
}

/** The engine that recognises text on scans and its three language models, by the names that the host serves. */
export const OCR_FILES = [
  "tesseract.min.js",
  "worker.min.js",
  "tesseract-core-lstm.wasm.js",
  "tesseract-core-simd-lstm.wasm.js",
  "deu.traineddata.gz",
  "fra.traineddata.gz",
  "ita.traineddata.gz",
] as const;

/** The door for AI assistants on this computer. Its key never reaches the page. */
export interface AgentStatus {
  enabled: boolean;
  /** False when it can't be opened: another program has its port. */
  running: boolean;
  port: number;
  /** Where an assistant finds address and key. */
  file: string;
  /** What an assistant starts: the program's executable with the bridge script. */
  exe: string;
  mcp: string;
}

export interface Channels {
  "store:get"(key: string): Promise<unknown>;
  /** null deletes the key; all entries land together or not at all. */
  "store:putAll"(entries: Record<string, unknown>): Promise<true>;
  /** The right key doesn't open the data: those before them take their place. False when there are none. */
  "store:goBack"(): Promise<boolean>;

  // Paths lie in the firm folder and are written with the German folder names.
  "file:write"(path: string, content: Content): Promise<string>;
  "file:read"(path: string): Promise<Uint8Array<ArrayBuffer> | null>;
  "file:delete"(path: string): Promise<true>;
  "file:exists"(path: string): Promise<boolean>;
  "file:open"(path: string): Promise<true>;
  "file:show"(path: string): Promise<true>;

  "root:open"(path: string): Promise<true>;
  "root:info"(): Promise<RootInfo>;
  "root:change"(): Promise<{ changed: false } | { changed: true; root: string }>;
  "folders:init"(lang: Lang): Promise<boolean>;
  "folders:set"(lang: Lang): Promise<{ ok: boolean; failed: string[] }>;

  "backup:chooseExtra"(): Promise<string>;
  "backup:clearExtra"(): Promise<true>;
  "backup:now"(): Promise<string | null>;

  "dialog:saveAs"(name: string, content: Content): Promise<string>;
  "shell:external"(address: string): Promise<true>;
  "computer:id"(): Promise<string>;

  "mail:send"(server: MailServer, message: MailMessage): Promise<MailReceipt>;
  "net:ics"(address: string): Promise<string>;
  "update:check"(): Promise<UpdateFeed | null>;
  "update:install"(feed: Omit<UpdateFeed, "date">): Promise<true>;
  "ocr:file"(name: string): Promise<Uint8Array<ArrayBuffer> | null>;

  "profiles:get"(): Promise<FirmList>;
  "profiles:create"(firm: { name: string; demo: boolean; lang: Lang }): Promise<FirmList>;
  "profiles:switch"(id: string): Promise<FirmList>;
  "profiles:rename"(id: string, name: string): Promise<FirmList>;
  "profiles:remove"(id: string): Promise<FirmList>;

  "agent:info"(): Promise<AgentStatus>;
  "agent:set"(on: boolean): Promise<AgentStatus>;
  "agent:rotate"(): Promise<AgentStatus>;
}

export type Channel = keyof Channels;

/** The name of each channel's function on the bridge. */
export const BRIDGE = {
  storeGet: "store:get",
  storePutAll: "store:putAll",
  storeGoBack: "store:goBack",
  writeFile: "file:write",
  readFile: "file:read",
  deleteFile: "file:delete",
  exists: "file:exists",
  openFile: "file:open",
  showFile: "file:show",
  openRoot: "root:open",
  info: "root:info",
  initFolders: "folders:init",
  setFolders: "folders:set",
  changeRoot: "root:change",
  chooseExtraBackup: "backup:chooseExtra",
  clearExtraBackup: "backup:clearExtra",
  backupNow: "backup:now",
  saveAs: "dialog:saveAs",
  openExternal: "shell:external",
  computerId: "computer:id",
  mailSend: "mail:send",
  fetchIcs: "net:ics",
  updateCheck: "update:check",
  updateInstall: "update:install",
  ocrFile: "ocr:file",
  profiles: "profiles:get",
  profileCreate: "profiles:create",
  profileSwitch: "profiles:switch",
  profileRename: "profiles:rename",
  profileRemove: "profiles:remove",
  agentInfo: "agent:info",
  agentSet: "agent:set",
  agentRotate: "agent:rotate",
} as const satisfies Record<string, Channel>;

export interface UpdateProgress {
  got: number;
  total: number;
  done?: true;
}

export interface AgentRequest {
  id: number;
  method: string;
  params: unknown;
}

export type AgentReply =
  { id: number; result: unknown } | { id: number; error: string; code?: unknown };

/** Messages without an answer, from the host to the page … */
export interface HostMessages {
  "update:progress": UpdateProgress;
  "agent:req": AgentRequest;
  /** The window is about to close: whoever registered with `onClose` has the word. */
  "window:closing": null;
}

/** … and from the page to the host. */
export interface PageMessages {
  "agent:res": AgentReply;
  /** Nothing is left to be written. */
  "window:close": null;
}

export type AgentHandler = (method: string, params: unknown) => Promise<unknown>;

/** `window.kxNative`: there on the desktop only. */
export type KxNative = {
  [Name in keyof typeof BRIDGE]: Channels[(typeof BRIDGE)[Name]];
} & {
  /** Replaces the listener registered before. */
  onUpdateProgress(listener: (progress: UpdateProgress) => void): void;
  onAgent(handler: AgentHandler): void;
  /**
   * Before the window closes, the host waits here until the page has written its last change. True lets the window
   * close. When writing fails, the page asks the user; false keeps the window open. Nobody sees the browser's own
   * question about leaving the page. Replaces the handler registered before.
   */
  onClose(finish: () => Promise<boolean>): void;
};

/** What the host tells the bridge when it places it into the page. */
export interface HostLink {
  /** The program's own page, as the browser writes its address. */
  page: string;
  /** Where the host answers this page and nobody else. */
  address: string;
}
