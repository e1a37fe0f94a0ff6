// One setting by the names on the way to it, joined by points: "company.name", "costs.vehicles.0.wear". A path that
// leads nowhere does not compile.

import { isRecord } from "../base/records.ts";
import type { Settings } from "../data/settings.ts";

type Simple = string | number | boolean;

/** Every path that leads to a value of this type. */
export type PathTo<Value, Part = Settings> = {
  [Name in keyof Part & string]-?: NonNullable<Part[Name]> extends Simple
    ? NonNullable<Part[Name]> extends Value
      ? Name
      : never
    : NonNullable<Part[Name]> extends readonly (infer Row)[]
      ? Row extends Simple
        ? never
        : `${Name}.${number}.${PathTo<Value, Row>}`
      : `${Name}.${PathTo<Value, NonNullable<Part[Name]>>}`;
}[keyof Part & string];

/** What stands at a path; nothing fits one that leads nowhere. */
export type ValueAt<
  Path extends string,
  Part = Settings,
> = Path extends `${infer Name}.${infer Rest}`
  ? ValueAt<Rest, MemberOf<Part, Name>>
  : MemberOf<Part, Path>;

type MemberOf<Part, Name extends string> = Part extends readonly (infer Row)[]
  ? Row
  : Name extends keyof Part
    ? NonNullable<Part[Name]>
    : never;

export function valueAt(settings: Settings, path: string): unknown {
  return path.split(".").reduce(member, settings as unknown);
}

function member(part: unknown, name: string): unknown {
  return holds(part) && Object.hasOwn(part, name) ? part[name] : undefined;
}

function holds(part: unknown): part is Record<string, unknown> {
  return isRecord(part) || Array.isArray(part);
}

/** False when its place is gone: another computer may have removed the row. */
export function setAt(settings: Settings, path: string, value: unknown): boolean {
  const names = path.split(".");
  const last = names.pop() ?? "";
  const part = names.reduce(member, settings as unknown);
  if (!holds(part)) return false;
  part[last] = value;
  return true;
}
