// Words of the catalog: the usual ones are stored in German and read in the user's language, those that people typed
// stay as they are.

import { CATEGORIES, UNITS } from "../../core/data/index.ts";
import { tWordOf } from "./i18n.ts";

export const tUnit = (unit: string): string => tWordOf(UNITS, unit);
export const tCategory = (category: string): string => tWordOf(CATEGORIES, category);
