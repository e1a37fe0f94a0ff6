// What is still to do on a site, and the people of it.

import { daysBetween, type ISODate, todayISO } from "../base/dates.ts";
import { uid } from "../base/records.ts";
import { compare } from "../base/text.ts";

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

/** In the usual order of a list; what somebody typed himself stays as it is. */
export const CONTACT_ROLES = [
  "Bauherr",
  "Architekt",
  "Bauleitung",
  "Polier",
  "Hauswart",
  "Fachplaner",
  "Notfall",
] as const;

export const TASK_REMIND = 7;
export const REMINDERS = [1, 3, 7, 14] as const;

export function newTask(title: string, due: ISODate | "", by: string): Task {
  return {
    id: uid(),
    title,
    due,
    resp: "",
    note: "",
    remind: TASK_REMIND,
    status: "offen",
    at: Date.now(),
    by,
    doneAt: 0,
    doneBy: "",
  };
}

export function setDone(task: Task, isDone: boolean, by: string): void {
  task.status = isDone ? "erledigt" : "offen";
  task.doneAt = isDone ? Date.now() : 0;
  task.doneBy = isDone ? by : "";
}

/** What is due first comes first; what is due some day comes last. */
export function openTasks(tasks: readonly Task[] = []): Task[] {
  return tasks
    .filter(({ status }) => status !== "erledigt")
    .sort((a, b) => Number(!a.due) - Number(!b.due) || compare(a.due, b.due));
}

/** The most recently done first. */
export function doneTasks(tasks: readonly Task[] = []): Task[] {
  return tasks
    .filter(({ status }) => status === "erledigt")
    .sort((a, b) => (b.doneAt || 0) - (a.doneAt || 0));
}

export type Due = "late" | "today" | "soon" | "later";

export function dueOf(
  { due, remind }: Pick<Task, "due" | "remind">,
  today: ISODate = todayISO(),
): Due | undefined {
  if (!due) return undefined;
  const left = daysBetween(today, due);
  if (left < 0) return "late";
  if (left === 0) return "today";
  return left <= (remind || TASK_REMIND) ? "soon" : "later";
}
