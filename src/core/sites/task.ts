// What is still to do on a site, and the people of it.

import type { ISODate } from "../base/dates.ts";

export interface Task {
  id: string;
  title: string;
  due: ISODate | "";
  resp: string;
  note: string;
  /** Days before `due` that count as soon. */
  remind: number;
  status: "offen" | "erledigt";
  at: number;
  by: string;
  /** 0 while it is open. */
  doneAt: number;
  doneBy: string;
}

export interface SiteContact {
  role: string;
  name: string;
  phone: string;
  email: string;
}
