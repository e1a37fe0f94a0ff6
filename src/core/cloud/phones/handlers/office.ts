// What the messages of phones find in the office: the firm's data, and a place for their pictures.

import type { ISODate } from "../../../base/dates.ts";
import { translate } from "../../../base/i18n.ts";
import { byId } from "../../../base/records.ts";
import type { FirmData } from "../../../data/firm.ts";
import type { StoredFile } from "../../../dossiers/file.ts";
import { Failure } from "../../../failures.ts";
import type { Photo } from "../../../sites/photo.ts";
import { label, type Site } from "../../../sites/site.ts";
import type { WeatherDay } from "../../../sites/weather.ts";
import { type Employee, empName } from "../../../staff/employee.ts";
import type { Told } from "../message.ts";
import { type Picture, pictures, recordId } from "./payload.ts";

export type Filed = Pick<StoredFile, "id" | "cat" | "title" | "addedBy">;

export interface Office {
  readonly data: FirmData;
  /** `folder` lies in the firm folder and has a German name. */
  file(folder: string, picture: Picture, about: Filed): Promise<StoredFile>;
  /** Nothing when the picture can't be read. */
  photo(
    site: Site,
    picture: Picture,
    about: Omit<Photo, "w" | "h" | "rel">,
  ): Promise<Photo | undefined>;
  /** Nothing when there is no weather to be had, for whatever reason. */
  weather(zip: string, day: ISODate): Promise<WeatherDay | undefined>;
}

/** Who has told it, as it stands on records. */
export function senderOf(employee: Employee): string {
  return `${empName(employee)} (${translate("Handy")})`;
}

export const siteName = (site: Site | undefined) => site?.name || label(site) || "—";

/** A record as it stands after pictures were stored: meanwhile it may be gone. */
export function still<R extends { id: string }>(records: readonly R[] | undefined, { id }: R): R {
  const record = byId(records, id);
  if (!record) throw new Failure("record:gone");
  return record;
}

const MOST_PICTURES = 6;

/** The same message stores the same files again, in place of the ones that it has stored before it failed. */
export async function keep(
  { file }: Pick<Office, "file">,
  { message, employee, receivedAt }: Pick<Told, "message" | "employee" | "receivedAt">,
  folder: string,
  about: Pick<Filed, "cat" | "title">,
): Promise<StoredFile[]> {
  const kept: StoredFile[] = [];
  for (const [i, picture] of pictures(message, MOST_PICTURES).entries()) {
    const id = `${recordId(message)}-${i + 1}`;
    const stored = await file(folder, picture, { ...about, id, addedBy: senderOf(employee) });
    kept.push({ ...stored, addedAt: receivedAt });
  }
  return kept;
}
