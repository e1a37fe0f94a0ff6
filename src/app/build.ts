// What is fixed when the program is built.

import { version } from "../../package.json";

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
