// What the service keeps. It can read none of it but names and times.

/** An encrypted value. */
export interface Sealed {
  iv: string;
  ct: string;
}

export interface Account {
  email: string;
  /** Hash of the key that a computer signs in with. */
  login: string;
  firm: string;
}

export interface Backup {
  owner: string;
  createdAt: number;
  firm: string;
  text: Buffer;
}

export interface Entry extends Sealed {
  seq: number;
  dev: string;
  at: number;
}

/** What the computers of a firm share. */
export interface Channel {
  owner: string;
  log: Entry[];
  snapshot?: Entry;
  /** The last number given out, by the key of its range. */
  numbers: Map<string, number>;
  files: Map<string, Buffer>;
}

export interface Share {
  owner: string;
  data: Sealed;
  expiresAt: number;
  viewedAt: number | null;
  views: number;
  answer: { kind: "accept" | "decline"; at: number; data: Sealed } | null;
}

export interface Member {
  owner: string;
  invite: { id: string; expiresAt: number } | null;
  activatedAt: number | null;
  lastSeen: number | null;
  device: string;
  /** Whether it can be woken. */
  push: boolean;
  profile?: Sealed;
  /** How often its phone was woken. */
  pushes: number;
}

export interface Letter {
  id: string;
  owner: string;
  member: string;
  at: number;
  data: Sealed;
}

export const newState = () => ({
  accounts: new Map<string, Account>(),
  /** Token → e-mail address of the account. */
  sessions: new Map<string, string>(),
  backups: new Map<string, Backup>(),
  channels: new Map<string, Channel>(),
  shares: new Map<string, Share>(),
  members: new Map<string, Member>(),
  inbox: new Map<string, Letter>(),
});

export type State = ReturnType<typeof newState>;
