// The firm's account on the cloud service. Each computer keeps its own; it travels inside backups.

export interface CloudAccount {
  /** Address of the service, without a slash at its end. */
  url: string;
  email: string;
  /** Proves the sign-in; without one the firm is not connected. */
  token: string;
  /** Whether a backup goes up by itself after changes. */
  auto: boolean;
  lastBackup: number;
  lastError: string;
}

export const newAccount = (url: string): CloudAccount => ({
  url,
  email: "",
  token: "",
  auto: true,
  lastBackup: 0,
  lastError: "",
});

/** People write it with capitals and blanks; it is one account all the same. */
export const cleanEmail = (email: string) => email.trim().toLowerCase();

export const cleanAddress = (address: string) => address.trim().replace(/\/+$/, "");

/** Unencrypted a service is reached only on this computer or in the firm's own network. */
const PRIVATE =
  /^http:\/\/(localhost|127(\.\d+){3}|10(\.\d+){3}|192\.168(\.\d+){2}|172\.(1[6-9]|2\d|3[01])(\.\d+){2}|169\.254(\.\d+){2}|\[(::1|f[cd][\da-f]{2}:[\da-f:]+|fe80:[\da-f:]+)\])(:\d+)?(\/|$)/i;

export const isSafeAddress = (address: string) =>
  /^https:\/\/[^/@\s]+(\/\S*)?$/i.test(address) || PRIVATE.test(address);
