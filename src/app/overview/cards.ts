// Cards of the start page that belong to other domains. Each has its place; an empty place takes no room.

import type { ComponentType } from "preact";
import type { Survey } from "../../core/overview/survey.ts";

export type Place =
  | "deadlines"
  | "crew"
  | "appointments"
  | "latest"
  | "weather"
  | "overdue"
  | "reports"
  | "sites"
  | "customers";

export interface CardProps {
  /** What the page has worked out already. */
  survey: Survey;
}

const cards = new Map<Place, ComponentType<CardProps>>();

export function setCard(place: Place, card: ComponentType<CardProps>): void {
  cards.set(place, card);
}

export function cardAt(place: Place): ComponentType<CardProps> | undefined {
  return cards.get(place);
}
