import type { Survey } from "../../core/overview/survey.ts";

/** Every card of the start page gets what the page has worked out already. */
export interface CardProps {
  survey: Survey;
}
