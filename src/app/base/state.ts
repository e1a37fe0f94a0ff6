// The one firm that is open and the user who is signed in.

import type { FirmData } from "../../core/data/firm.ts";
import type { Meta, User } from "../../core/data/meta.ts";

export interface State {
  meta: Meta | null;
  data: FirmData | null;
  user: User | null;
  dek: CryptoKey | null;
  locked: boolean;
}

export const S: State = { meta: null, data: null, user: null, dek: null, locked: false };

/** The open firm's database. Everything behind the login may rely on it. */
export function firm(): FirmData {
  if (!S.data) throw new Error("Es ist keine Firma geöffnet.");
  return S.data;
}

export function dataKey(): CryptoKey {
  if (!S.dek) throw new Error("Es ist keine Firma geöffnet.");
  return S.dek;
}
