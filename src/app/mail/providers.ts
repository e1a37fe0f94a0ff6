// The mail accounts that small firms have, with the servers that take their mail.

import type { MailSettings } from "../../core/data/settings.ts";

type Server = Pick<MailSettings, "host" | "port" | "secure">;

interface Provider {
  label: string;
  /** Absent where the user enters it. */
  server?: Server;
}

const ssl = (host: string): Server => ({ host, port: 465, secure: "ssl" });
const startTls = (host: string): Server => ({ host, port: 587, secure: "starttls" });

export const PROVIDERS = {
  gmail: { label: "Gmail / Google Workspace", server: ssl("smtp.gmail.com") },
  gmx: { label: "GMX", server: startTls("mail.gmx.net") },
  webde: { label: "WEB.DE", server: startTls("smtp.web.de") },
  ionos: { label: "IONOS", server: ssl("smtp.ionos.de") },
  bluewin: { label: "Bluewin (Swisscom)", server: ssl("smtpauths.bluewin.ch") },
  infomaniak: { label: "Infomaniak", server: ssl("mail.infomaniak.com") },
  other: { label: "Anderer Anbieter" },
} as const satisfies Record<string, Provider>;

export type ProviderKey = keyof typeof PROVIDERS;
