// What a question asks for.

import { type Concept, conceptsIn } from "../concepts.ts";
import { anyWord, pattern } from "../patterns.ts";
import type { Asked } from "./asked.ts";
import { byPattern } from "./byPattern.ts";
import { byRank } from "./byRank.ts";
import { byStaff } from "./byStaff.ts";
import { bySupplier } from "./bySupplier.ts";
import { byThing } from "./byThing.ts";
import { type Found, type Intent, patterns } from "./intents.ts";
import { withoutPattern } from "./withoutPattern.ts";

const ASKS = pattern`
  ^\W*(?:
    welche|quel|cila|cile|was (?:kann|können|soll|muss|müssen|darf|haben|hat|ist|sind)|qu['’]est
    |(?:wer|wann|qui|quand|kush|kur)(?!\p{L})
  )`;

/** "Was mache ich mit der alten Rechnung?" orders none. */
const WHAT_TO_DO = anyWord`
  was (?:mach|tu)\p{L}* (?:ich|wir|man), que faire, qu['’]est-ce qu(?:e je|['’]on) fai[st],
  [cçq](?:ka|far[eë]) (?:t[eë] |po |duhe[tn] (?:t[eë] |me ))?b[eëoa](?:j\p{L}*|r[eë])?`;

const FINDS = anyWord`où trouver, ku (?:[ei] )?gje[jn], wo (?:bekomme?|kriege?) ich, wo gibt es`;
const OWN = "invoice offer customer reports hours deadline calendar plan".split(" ") as Concept[];

/** "Wo kaufe ich eine Arbeitsplatte?" asks for nobody's work, and "Wo kaufe ich Schuhe?" for none that we have. */
const SHOPS =
  /^\W*(?:wo kaufe? ich|où acheter|ku (?:mund |muj )?(?:t[eëai] |ta )?(?:[eiu] )?bl(?:ej|ihet))(?!\p{L})/iu;
export const asksForShop = (question: string) => SHOPS.test(question);

function patternOf(question: string, said: ReadonlySet<Concept>, { emp }: Found) {
  let best: (typeof patterns)[number] | undefined;
  // "Wie viele Angebote machen wir?" and "Welche Rechnungen haben wir erstellt?" order none.
  const isNews = said.has("fresh") && !said.has("create") && question.includes("?");
  // "Das Angebot für Kiefer fertig machen"
  const isBegun = said.has("unfinished") && !said.has("fresh") && !/\d/.test(question);
  // "Mach mir eine Liste der offenen Rechnungen"
  const isListed = said.has("list") && said.has("open");
  const isOrder =
    !isListed &&
    !ASKS.test(question) &&
    !WHAT_TO_DO.test(question) &&
    !isNews &&
    !isBegun &&
    (!said.has("count") || /\d/.test(question));
  // "Où trouver les factures ?" asks for no shop.
  const isOwn = FINDS.test(question) && (emp || OWN.some((concept) => said.has(concept)));
  for (const pattern of patterns) {
    // Nor does "Wo bekomme ich den Schlüssel?"
    if (pattern.id === "buy" && (isOwn || said.has("access"))) continue;
    if (pattern.id === "offer.draft" && !isOrder) continue;
    // "Welche Baustelle ist noch nicht fertig?" asks for no draft.
    if (pattern.concepts[0] === "draft" && said.has("unfinished")) continue;
    if (pattern.concepts.length <= (best?.concepts.length ?? 0)) continue;
    if (pattern.concepts.every((concept) => said.has(concept))) best = pattern;
  }
  return best;
}

/** In this order: the first that knows decides. */
const KINDS = [byThing, bySupplier, byRank, byStaff, byPattern];

export function intent(question: string, found: Found = {}): Intent | null {
  if (asksForShop(question)) return "buy";
  const said = conceptsIn(question);
  const asked: Asked = {
    ...found,
    // A town is asked for as the sites in it are.
    site: found.site ?? found.town ?? null,
    question,
    said,
    saysAny: (...concepts) => concepts.some((concept) => said.has(concept)),
    saysAll: (...concepts) => concepts.every((concept) => said.has(concept)),
    best: patternOf(question, said, found),
  };
  for (const kind of KINDS) {
    const aim = kind(asked);
    if (aim !== undefined) return aim;
  }
  return withoutPattern(asked);
}
