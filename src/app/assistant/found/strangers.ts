// Names in a question that nobody of the firm bears: what it asks isn't answered for all.

import { type Concept, has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import {
  type Found,
  type Intent,
  isNobody,
} from "../../../core/assistant/questions/intent/intents.ts";
import { isUsual } from "../../../core/assistant/questions/leftOut.ts";
import { everyPattern, pattern } from "../../../core/assistant/questions/patterns.ts";
import { period } from "../../../core/assistant/questions/period/period.ts";
import { isKnown } from "../../../core/assistant/questions/spelling.ts";
import { rank } from "../../../core/assistant/words/ranking.ts";
import { norm, words } from "../../../core/assistant/words/text.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { OF_CUSTOMERS, OF_STAFF } from "./parts.ts";
import { isName, seesCustomers, seesStaff } from "./records.ts";
import { inSuppliers } from "./suppliers.ts";

const OWED =
  /(?:schulden wir|schulde ich|devons[- ]nous|doit[- ]on|on doit|kemi borxh|borxh kemi)\s+(?:(?:noch|de[mrn]|encore|aux?|à|la|le|ende|te)\s+)*(\p{Lu}[\p{L}&.-]*(?:\s\p{Lu}[\p{L}&.-]*)*)/u;

/** "Was haben wir bei Baustoff Meyer gekauft?" */
const BOUGHT_AT =
  /(?<!\p{L})(?:bei|beim|chez|te|nga)\s+(\p{Lu}[\p{L}&.-]*(?:\s\p{Lu}[\p{L}&.-]*)*)/u;

/** "Wer liefert uns Beton?", "Wo haben wir den Beton gekauft?" */
const THING = pattern`
  (?<!\p{L})(?:
    liefert uns|(?:wo|bei wem) haben wir|nous (?:fournit|vend)
    |où (?:a-t-on|on a|avons-nous) acheté|na (?:shet|furnizon)|ku (?:[ei] )?kemi ble
  )\s+(?:(?:den|die|das|de|du|les?|la|des)\s+|l['’])?(\p{L}{3,})`;

/** To whom the firm is said to owe or to have paid something, though it has no bill of his. */
export function unknownSupplier(question: string, aim: Intent | null, found: Found) {
  if (aim !== "bills" || found.supplier || !canView("bills")) return undefined;
  const isBought = has(question, "bought") || has(question, "expenses");
  const thing = has(question, "bought") && THING.exec(question)?.[1];
  if (thing && !isUsual(norm(thing))) return thing;
  const name = (OWED.exec(question) ?? (isBought ? BOUGHT_AT.exec(question) : null))?.[1];
  if (!name || words(name).every(isKnown) || inSuppliers(name).length > 0) return undefined;
  return name;
}

const BEFORE_NAMES = everyPattern`
  (?<=
    (?:^|[\s'’])(?:
      von|vom|bei|beim|für|mit|an|kund(?:e|en|in)|baustelle|firma|herrn?|frau|familie|chez|de|pour
      |avec|client|chantier|monsieur|madame|mme|klienti|klientit|kantieri|kantierin|familja
      |familjes|zoti|zonja|nga|te|me|për|e|i|hat|stunden|heures|ka|punu
    )\s+
  )(?!
    (?:herrn?|frau|familie|firma|monsieur|madame|famille|zoti|zonja|familja)(?!\p{L})
  )(\p{Lu}[\p{L}-]{2,})(?![\p{L}\d-])`;

/** At the end, behind these, a name may begin with a small letter. */
const BEFORE_ANY_NAME = pattern`
  (?<=
    (?:^|\s)(?:
      mit|bei|firma|herrn?|frau|familie|avec|chez|client|monsieur|madame|famille|klienti|familja
    )\s+
  )\p{L}{4,}(?=[\s?.!]*$)`;

/** "Umsatz Zumstein", but not "Umsatz Übersicht". */
const AFTER_SUMS = ["invoice", "offer", "revenue", "payin", "hours"] as const satisfies Concept[];
const OF_ALL =
  /^(?:ubersicht|liste|gesamt|total|summe|stand|prognose|statistik|entw|vergleich|brutto|netto|erfass|eintrag|such|send)/;

function lastName(question: string): string[] {
  const [before = "", last = ""] = (question.match(/[\p{L}-]+/gu) ?? []).slice(-2);
  // "Angebot Vinylboden" names a service.
  const isService = () => rank(last, firm().catalog).length > 0;
  const isName = hasAny(before, ...AFTER_SUMS) && !OF_ALL.test(norm(last));
  return isName && last.length > 3 && !isService() ? [last] : [];
}

/** "Umsatz Jahr 2025", "Rechnungen Anfang 2026" */
const TIME =
  /^(?:(?:halb|geschafts|kalender)?jahr(?:es?)?|anfang|mitte|beginn|ende|monate?s?|quartals?|(?:kalender)?woche|tage?s?|annee|mois|trimestre|semestre|semaine|jour|viti[nt]?|muaji[nt]?|tremujori[nt]?|jav[ae][ns]?|dit[ae][ns]?)$/;

/** Somebody of whom the question speaks and whom the firm doesn't know: its sums would not be his. */
export function stranger(question: string, aim: Intent | null, found: Found): string | undefined {
  // Whoever may not see the customers is told so, not that there is none.
  const isKnowable =
    (OF_STAFF.has(aim) ? seesStaff() : OF_CUSTOMERS.has(aim) && seesCustomers()) ||
    (aim === "site.budget" && canView("sites"));
  if (!aim || aim === "contact" || aim === "deadlines" || !isKnowable || !isNobody(found))
    return undefined;
  const named = [...question.matchAll(BEFORE_NAMES)].map(([, name = ""]) => name);
  // "Was haben wir Zumstein verrechnet?"
  const billed = (aim === "revenue" && /(?<= wir )\p{Lu}[\p{L}-]{2,}/u.exec(question)) || [];
  const proper = [...named, ...billed, ...lastName(question)].filter((name) =>
    /^\p{Lu}/u.test(name),
  );
  return [...proper, ...(question.match(BEFORE_ANY_NAME) ?? [])].find(
    (name) =>
      !isKnown(norm(name)) &&
      !isName(norm(name)) &&
      !TIME.test(norm(name)) &&
      !period(name) &&
      !period(`vom ${name}`),
  );
}
