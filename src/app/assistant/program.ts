// Questions about the program itself, which no list answers: "Was darf die Buchhaltung?", "Wo sehe ich die Version?"

import {
  type Found,
  type Intent,
  isNobody,
} from "../../core/assistant/questions/intent/intents.ts";
import { pattern } from "../../core/assistant/questions/patterns.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { matchesAny, readings, stems } from "../../core/assistant/words/text.ts";
import { t } from "../base/i18n.ts";
import type { Answer } from "./answer.ts";
import { CHOSEN, helpAnswer } from "./help.ts";
import { article, place, ROWS } from "./programRows.ts";
import { explainedAt } from "./screens.ts";
import { unknown } from "./unanswered.ts";

/** These have versions of their own, and are valid for a time. */
const PAPERS = stems("=plan, =plans, =plane, =plani, =planit, vertrag, contrat, kontrat");

/** Who may do and see what follows from the roles. */
const ROLES = stems(`
  buchhalt, bauleit, burokraft, sekretar, =buro, polier, steuerberat, administrator, =rolle, =rollen, comptab,
  chef de chantier, conducteur de travaux, =secretaire, administrateur, =role, =roles, kontabil, shef kantier,
  shefi i kantier, =rol, =rolesh, =rolet, =roli`);
const MAY_SEE = stems(`
  =darf, =durfen, =sieht, das auch sehen, auch reinschau, auch reinseh, was kann der, was kann die, was kann ein,
  was konnen, que peut, que voit, =voit, peut voir, a le droit, mund te shoh, =sheh, ka te drejt, =lejohet,
  welche rechte, rolle der, rolle des, rolle von, role du, role de, roli i, rolin e, quels droits, cfare te drejta, cka te drejta, welche rollen, rollen gibt, was fur rollen, quels roles, quel role, roles existe, roles y a, cfare rol, cilat rol,
  cka rol, cilat jane rol`);
const SEEN = "preise?|l[öo]hne?|zahlen|rechnungen|prix|salaires?|factures|[cç]mimet?|pagat|faturat";
const WHO_SEES = new RegExp(
  `^\\W*(?:${[
    "wer (?:darf|sieht|kann(?=.* (?:sehen|ändern)))",
    "qui (?:peut (?:voir|modifier)|a le droit de|voit)",
    "kush (?:sheh|ka t[eë] drejt[eë]|m(?:und|uj)\\p{L}*(?=.* (?:sh[oi]h|ndrysh)))",
  ].join("|")}).*(?<!\\p{L})(?:${SEEN})(?!\\p{L})`,
  "iu",
);

/** "Der Link" is nobody, though somebody may be called so. */
const LINK = /(?<!\p{L})(?:de[rn]|le|un) li(?:nk|en)(?!\p{L})/iu;

/** "Ich habe mein Passwort vergessen, was jetzt?" asks for no day. */
const AND_NOW = /(?<!\p{L})(?:jetzt|nun|maintenant|tani|tash)(?=\W*$)/iu;

/** "Wozu ist die Karte da?", "Comment marche le parc de véhicules ?" */
const PURPOSE = pattern`
  ^\W*(?:
    wozu (?:ist|dient)|wofür (?:ist|sind)
    |was (?:ist|macht|steht (?:in|unter)|sehe ich (?:in|unter|auf))
    |wie (?:funktionier(?:t|en)|geht das mit|geh(?:t|en))|[àa] quoi ser(?:t|vent)|c['’]est quoi|qu['’]est-ce que
    |comment (?:march|fonctionn)e(?:nt)?
    |p[eë]r [cçq](?:ka|far[eë]) (?:[eë]sht[eë]|osht|sh[eë]rben|vlen)|si funksionon
  )\s+(?:
    (?:die|das|de[rnm]|les?|la)\s+|l['’]
  )?((?:seite|page|faqja|ekrani)\s+)?(.+?)(?:\s(?:da|gut))?[?!.\s]*$`;

/** An article or a screen by its name, whoever is called alike: "C'est quoi le planning de la semaine ?" Of "Hilfe Angebote" the offers tell more than where they are. */
function screenFor(text: string, aim: Intent | null): Answer | null {
  const [, isPage, thing] = PURPOSE.exec(text) ?? [];
  if (!thing) return null;
  const screen = helpAnswer(asName(thing), CHOSEN) ?? explainedAt(thing);
  return aim && !isPage && !screen?.text ? null : screen;
}

const asName = (thing: string) => thing.charAt(0).toUpperCase() + thing.slice(1);

/** "Buchhaltung", "Où est la comptabilité ?": what of it leaves the program. */
const ACCOUNTS = pattern`
  ^\W*(?:
    (?:wo (?:ist|finde ich)|où est|ku (?:e gjej|[eë]sht[eë]))\s
  )?(?:(?:die|la|unsere|notre)\s)?(?:buchhaltung|comptabilité|kontabilitet\p{L}*)\W*$`;

const EXPORT = place("rechnungen", "Rechnungen", "CSV für Steuerberater");

/** Of somebody or a day the lists know more. */
export function ofProgramItself(text: string, found: Found, aim: Intent | null): Answer | null {
  if (ACCOUNTS.test(text)) return { ...EXPORT(), chips: [t("Benutzer und Rollen")] };
  const screen = screenFor(text, aim);
  if (screen) return screen;
  // "Wie gebe ich Werkzeug aus?" asks for no bill of it.
  const isOfSomebody = !isNobody({ ...found, supplier: null });
  if ((isOfSomebody && !LINK.test(text)) || period(text.replace(AND_NOW, ""))) return null;
  const read = readings(text);
  if (matchesAny(read, PAPERS)) return null;
  if (WHO_SEES.test(text) || (matchesAny(read, ROLES) && matchesAny(read, MAY_SEE)))
    return article("Benutzer und Rollen")();
  const row = ROWS.find(([, lists]) => lists.every((list) => matchesAny(read, list)));
  // What no firm of this country has is explained by nothing else.
  return row ? (row[0]() ?? unknown()) : null;
}
