// Whether two ways to write a first name may be those of one person.

import { letters, norm } from "../../../base/text.ts";

const COUPLE = /\s+(?:und|et|e?dhe|&|\+)\s+/iu;
const SHORT = /^(?:\p{L}\.[ -]?)+$/u;
export const isInitial = (name = "") => SHORT.test(name);

const initials = (name: string) => (norm(name).match(/(?<!\p{L})\p{L}/gu) ?? []).join("");

/** "J." and "Jonas und Lisa" may be Jonas, and "H.-J." Hans-Jörg. "Maria" is somebody else. */
export const isSameFirst = (said: string, known: string) =>
  said.split(COUPLE).some((one) => known.split(COUPLE).some((other) => isAlike(one, other)));

function isAlike(one: string, other: string): boolean {
  if (letters(one) === letters(other)) return true;
  const [a, b] = [initials(one), initials(other)];
  return (isInitial(one) || isInitial(other)) && (a.startsWith(b) || b.startsWith(a));
}
