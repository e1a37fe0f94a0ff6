// Kinds of standard services that a letter speaks of alike, by their German names.

import { isContextOf, isMaking } from "../../library/index.ts";
import { words } from "../../words/text.ts";
import { serviceIn } from "../roles.ts";

const isOne = (names: RegExp) => (text: string) => names.test(serviceIn(text)?.de ?? "");

/** "Bad komplett sanieren" */
export const isWholeRoom = isOne(/komplett/);
export const isOfBath = isOne(
  /^(?:WC|Wasch|Dusch|Badew|Armatur|Sanitär|Wandfl|Bodenfl|Fliesen|Fugen|Silikon|Abdicht|Mosaik|Spiegel|Boiler|Heizk|Fussbodenh|Lüft|Leuchte)/,
);
/** Any room has them. */
export const isInRoom = isOne(/^(?:Wände|Decke|Innen|Spachtel|Steckdose|Lichtschalter|Elektro)/);
export const isDemolition = isOne(/^(?:Abbruch|Entkern)/);
/** What a floor is covered with, or was */
export const isFlooring = isOne(/^(?:Laminat|Vinyl|Parkett v|Teppich|Bodenbelag)/);
/** It is done to the floor below. */
export const isLevelling = isOne(/^Boden ausgleichen/);
export const isCovering = isOne(
  /^(?:Laminat|Vinylboden|Parkett|Teppichboden|(?:Wand|Boden)?[Ff]liesen) verlegen/,
);
/** It leaves a bare wall. */
export const isBare = isOne(/^(?:Putz ab|Tapeten ent)/);
export const isPlaster = isOne(/putz$|^Spachtel/);
export const isOfJoints = isOne(/[Ff]uge/);
export const isHeating = isOne(/^(?:Wärmepumpe|Heizungsinst)/);
export const isRadiator = isOne(/^Heizkörper/);
const isTakenAway = isOne(/^(?:Laub|Unkraut|Winterdienst)/);
/** It is taken from whatever lies below. */
export const isOnGround = (text: string) => isTakenAway(text) || MOSS.test(text);
const MOSS = /(?<!\p{L})(?:moos|(?:d[ée])?mouss|myshk)/iu;
/** They stay works of their own when they are painted. */
export const isBuilt = isOne(
  /^(?:Ständerwand|Vorsatzschale|Mauerwerk|Abgehängte Decke|Innenputz|Aussenputz|Spachtel|Tapezieren)/,
);

/** Who has bought the material only has it laid or mounted. */
export function isLaid(text: string): boolean {
  const service = serviceIn(text);
  const isDone = (verb: string) => service !== null && isContextOf(verb, service);
  return words(service?.de).some(isMaking) || ["verlegen", "montieren"].some(isDone);
}
