// What the host asks of the operating system. One file per system serves it; a test puts its own in place.

export interface System {
  /** The user's own folders. */
  readonly documents: string;
  readonly downloads: string;
  /** Per-user data of this program. */
  readonly userData: string;

  /** Answers null when the user cancels. */
  chooseFolder(options: { title: string; start: string }): Promise<string | null>;
  saveAs(options: { name: string; folder: string }): Promise<string | null>;
  /** True only when the user picks `yes`. */
  ask(options: {
    title: string;
    message: string;
    detail: string;
    yes: string;
    no: string;
  }): Promise<boolean>;

  /** Shows a message that is only read. */
  tell(message: string): Promise<void>;

  /** Opens a file or folder with the program for its kind. */
  open(path: string): Promise<void>;
  /** Shows a file selected in the file manager. */
  show(path: string): Promise<void>;
  /** Opens an address that was checked before. */
  openExternal(address: string): Promise<void>;
}
