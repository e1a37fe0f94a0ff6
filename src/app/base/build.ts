// What is fixed when the program is built.

import { version } from "../../../package.json";

export const VERSION: string = version;
export const BUILD = "02.12.2026";
/** The default address of the cloud service; empty means that a firm enters its own. */
export const CLOUD_URL = "https://cloud.pelmor.example";

export interface Support {
  person?: string;
  whatsapp: string;
  phone: string;
  email: string;
  web: string;
  booking: string;
  hours: { de: string; sq?: string; fr?: string };
  example: boolean;
  photo?: string;
}

export const SUPPORT: Support = {
  person: "Ihr Pelmor-Team",
  whatsapp: "",
  phone: "",
  email: "hilfe@pelmor.example",
  web: "https://pelmor.example",
  booking: "",
  hours: {
    de: "Mo–Fr 18–20 Uhr · Sa 10–14 Uhr",
    sq: "E hënë–e premte 18–20 · e shtunë 10–14",
    fr: "Lu–ve 18 h–20 h · sa 10 h–14 h",
  },
  example: false,
};

/** The program's mark as pictures, for light and for dark ground. The screens draw it themselves, in their colours. */
export const assets = {
  logo: mark("#0b5a49", "#14a077"),
  logoDark: mark("#e8eeeb", "#2fae85"),
};

function mark(stem: string, flag: string): string {
  const look = 'viewBox="0 0 24 24" fill="none" stroke-width="4.4" stroke-linejoin="round"';
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" ${look}><path stroke="${flag}" d="M6.2 4.4h8l4.6 4.7-4.6 4.7h-8"/>` +
    `<path stroke="${stem}" stroke-linecap="round" d="M6.2 4.4v15.2"/></svg>`;
  return `data:image/svg+xml;base64,${btoa(svg)}`;
}
