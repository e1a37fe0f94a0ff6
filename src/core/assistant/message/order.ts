// What is said before the work, "Mach eine Rechnung für Kiefer, …", and which document a message is about.

import { literal } from "../../base/text.ts";
import type { Customer } from "../../sales/customer.ts";
import { figuresIn } from "../words/quantities.ts";
import { oneOf } from "../words/text.ts";
import { extract } from "./message.ts";
import type { Piece } from "./position/position.ts";
import { companySaid } from "./sender/called.ts";
import { isGiven } from "./sender/firstName.ts";
import { THE } from "./sender/introduced.ts";
import { namesOf } from "./sender/sender.ts";

const OFFER = oneOf("angebot, offerte, kostenvoranschlag, devis, offre, ofert(?:[eëa]n?)?");
const INVOICE = oneOf("(?:schluss|abschlags)?rechnung, facture, fatur(?:[eëa]n?)?");

const OFFER_OR_INVOICE = `(?:${OFFER}|${INVOICE})`;

const GREETING = `(?:${oneOf(`
  hallo, hi, hey, hoi, servus, moin, guten (?:tag|morgen|abend), bonjour, salut, tung, p[eë]rsh[eë]ndetje, mir[eë]dita,
  ok, also, ruvo, bitte, svp, stp, s['’]il (?:te|vous) pla[iî]t, (?:ju|t[eë]) lutem`)}[\\s,!.]+)*`;
const MAKE = oneOf(`
  mach(?:en sie|e)?, schreib(?:en sie|e)?, erstell(?:en sie|e)?, stell(?:en sie|e)?, fa[iî](?:s|tes), cr[ée]e[rz]?,
  [ée]tabli(?:ssez|s), pr[ée]pare[rz]?, [ée]cri(?:vez|s), b[eë]j(?:e|ma|ni|ani)?, bo(?:ma|ne|je), krijo(?:ni)?,
  shkruaj(?:e|ni)?, p[eë]rgatit(?:e|ni)?`);
/** "Ich brauche ein Angebot", "Kiefer möchte …", "J'ai besoin d'un devis", but who needs "die Rechnung" looks for it */
const WANT = `(?:[\\p{L}'’]+\\s+){0,3}${oneOf(`
  (?:brauch|br[äa]ucht|ben[öo]tig|m[öo]cht|w[üu]nsch|woll)\\p{L}*, will, h[äa]tten?(?: ich| wir)? gern\\p{L}*, besoin, faut, faudrait,
  (?:j['’])?(?:aimer|voudr|souhait)\\p{L}*, veu[tx], duhet, dua, duam, don?, d[eë]shir\\p{L}*, nevoj[eë] p[eë]r`)}(?:\\s+d['’]|\\s+(?!(?:\\p{L}+\\s+)?(?:die|das|la|le)\\s))`;
const BESIDE = oneOf(`
  mal, bitte, mir, uns, ihm, schnell, noch, doch, eben, kurz, gleich, eine?, ['’]?ne, die, das, neue?s?, moi, nous, lui,
  vite, une?, la, le, nouve(?:au|lle), nj[eë], nji, ni`);
const TO = oneOf("für, fuer, an, pour, [àa], p[eë]r, tek?");
const TITLE = oneOf(`
  herrn?, frau, fam(?:ilie|\\.), firma, m\\., mme, madame, monsieur, (?:la )?famille, zotin, zonj[eë]n, familjen`);
const ABOUT = oneOf("über, schreiben, machen, erstellen, de, d['’], p[eë]r, me");

const HEAD = new RegExp(
  `^\\W*${GREETING}(?<make>${MAKE}\\s+|(?<want>${WANT}))?(?:${BESIDE}\\s+)*(?:(?<invoice>${INVOICE})|${OFFER})(?!\\p{L})`,
  "iu",
);
const BEFORE_WORK = new RegExp(`^[\\s,:;.–-]*(?:${ABOUT}(?!\\p{L})[\\s:,]*)?`, "iu");
const BEFORE_FIGURE = new RegExp(`^[\\s,:]*(?:(?:${TO}|${ABOUT})\\s+)?(?=\\d)`, "iu");
/** Who is no customer yet; "für Mosaik, 12 m²" may be a work. */
const SOMEBODY = new RegExp(
  `^\\s+(?:${TO}\\s+${TITLE}|an|[àa])\\s+\\p{L}[\\p{L}'’-]+(?:\\s\\p{Lu}[\\p{L}'’-]+)?(?=\\s*[,:\\n]|\\s+(?:${ABOUT}\\s|\\d))|^\\s+für\\s+\\p{L}+(?=\\s+über\\s)`,
  "iu",
);
const FOR = new RegExp(`^\\s+${TO}\\s+(?=\\p{L}+\\s*[,:\\n\\d])`, "iu");

/** "Danke für die Rechnung", "… ist schon bezahlt" */
const PAST = oneOf(
  "dank\\p{L}*(?: \\p{L}+)? für, merci (?:beaucoup )?pour, falemind\\p{L}* p[eë]r, bezahlt, payée?, pagua(?:r|m)",
);
/** "Schickst du mir noch die Rechnung für die 12 m² Wandfliesen?" */
const BILLED = new RegExp(
  `(?<=^|[.?!]\\s|\\n)(?![^.?!\\n]*${PAST})[^.?!\\n\\d]*(?<!\\p{L})${INVOICE}(?:\\s${oneOf(
    "noch, bitte, schicken, senden, stellen, machen, svp, stp",
  )})*\\s${oneOf("für, über, pour, d[eu]s?, p[eë]r")}(?:\\s${oneOf("die, das, den, les?, la, letzten")})*\\s(?=\\d)`,
  "iu",
);

/** "5 Stunden und Anfahrt": hours of nothing else are charged as such. */
const ONLY_HOURS = new RegExp(
  `(?<=^|(?<!\\p{L})${oneOf("und, plus, et, e?dhe, bitte:, svp ?:")} )(\\d+(?:[.,]\\d+)?\\s?${oneOf("stunden?, std(?:\\.|(?!\\.)), h, heures?, or[eë]")})(?:\\s${oneOf(
    "arbeit, de travail, pun[eë]",
  )})?(?=\\s*(?:$|[,.;?!\\n+]|${oneOf("und, plus, mit, am, vom, à, zu, je, et, le, du, e?dhe, me, t[eë]")}\\s))`,
  "giu",
);

const NAMES_OFFER = new RegExp(`(?<!\\p{L})${OFFER}(?!\\p{L})`, "iu");

/** The letter without "Erstelle eine Rechnung an Hausverwaltung Brandt," before the work. */
export function withoutOrder(letter: string, customer?: Customer): string {
  const order = told(letter);
  const { want, invoice } = HEAD.exec(order)?.groups ?? {};
  // A customer's own wish is read as it stands.
  if (want && !invoice && !customer) return letter;
  const work = workOf(order, customer);
  if (work === order && !HEAD.test(order)) return letter;
  // "… un devis pour 20 m² de parquet chez Seger"
  const whose = customer && `${nameOf(order, customer, FOR_OR_AT)}(?=[\\s.!?]*$)`;
  return (whose ? work.replace(new RegExp(whose, "iu"), "") : work).replace(ONLY_HOURS, asHours);
}

/** "… pour 20 m² de stratifié ?": letters with accents and "²" are no end. */
const END = "[^\\p{L}\\p{N}]*$";

/** "Könntest du für Kiefer ein Angebot über 30 m² Parkett machen?": an order as a question */
const ASKED_DE = new RegExp(
  `^\\W*${GREETING}(?:(?:kannst|könntest|können|könnten|könnt|würdest|würden)\\s(?:du|sie|ihr)|(?:ich|wir)\\s(?:möchten?|will|wollen|muss|müssen))(\\s[^.?!\\n]{0,200}(?<!\\p{L})${OFFER_OR_INVOICE}\\s[^?!\\n]{0,500})\\s(?:machen|schreiben|erstellen|stellen)${END}`,
  "iu",
);
const ASKED_FR = new RegExp(
  `^\\W*${GREETING}(?:peux-tu|pourrais-tu|tu peux|pouvez-vous|pourriez-vous)(?:\\s(?:me|nous|lui))?\\s(?:faire|établir|créer|préparer|écrire)(\\s[^.?!\\n]{0,200}(?<!\\p{L})${OFFER_OR_INVOICE}\\s[^?!\\n]{0,500}?)${END}`,
  "iu",
);

const ASKED_SQ = new RegExp(
  `^\\W*${GREETING}(?:a )?mund t[eë] (?:ma |m[eë] |na )?(?:b[eë]sh|b[eë]ni|krijosh|krijoni|shkruash|shkruani|p[eë]rgatit(?:sh|ni))(\\s[^.?!\\n]{0,200}(?<!\\p{L})${OFFER_OR_INVOICE}\\s[^?!\\n]{0,500}?)${END}`,
  "iu",
);

const told = (letter: string) =>
  letter.replace(ASKED_DE, "Mach$1").replace(ASKED_FR, "Fais$1").replace(ASKED_SQ, "Bëj$1");

const FOR_OR_AT = `(?:${TO}|bei|chez)\\s+`;

const asHours = (_: string, hours: string) =>
  `${hours} ${/heure/i.test(hours) ? "régie" : "Regie"}`;

function workOf(letter: string, customer?: Customer): string {
  if (BILLED.test(letter)) return letter.replace(BILLED, "");
  const name = customer && nameOf(letter, customer);
  // "Schreib Kiefer ein Angebot über …"
  const [start = ""] =
    (name && new RegExp(`^\\W*${GREETING}${MAKE}${name}`, "iu").exec(letter)) ?? [];
  const order = start ? `Mach${letter.slice(start.length)}` : letter;
  const head = HEAD.exec(order);
  if (!head) return letter;
  const rest = order.slice(head[0].length);
  const [named] = (name && new RegExp(`^${name}`, "iu").exec(rest)) ?? SOMEBODY.exec(rest) ?? [];
  if (named ?? start) return rest.slice(named?.length ?? 0).replace(BEFORE_WORK, "");
  if (!head.groups?.make) return letter;
  const before = [BEFORE_FIGURE, FOR].find((one) => one.test(rest));
  return before ? rest.replace(before, "") : letter;
}

function nameOf(letter: string, customer: Customer, to = `(?:${TO}\\s+)?`): string {
  const { company, lastName } = customer;
  const names = [...companySaid(letter, company), ...namesOf(customer), lastName].filter(Boolean);
  const all = names.map(literal).join("|");
  return `\\s+${to}${THE}(?:${TITLE}\\s+)*(?:${all})(?!\\p{L}{3})\\p{L}*`;
}

/** "… eine Rechnung für kiefer, 12 m² Wandfliesen": for whom, in capitals or not; or nothing. */
export function addressee(letter: string): string {
  const order = told(letter);
  const [head] = HEAD.exec(order) ?? [];
  const [, first = "", second = ""] = (head && ADDRESSEE.exec(order.slice(head.length))) || [];
  // But "für Parkett Kiefer" is for nobody.
  return isGiven(first) ? first + second : first;
}
const ADDRESSEE = new RegExp(
  `^\\s+(?:${BESIDE}\\s+)*${TO}\\s+${THE}(?:${TITLE}\\s+)?(\\p{L}+)(\\s\\p{L}+)?`,
  "iu",
);

const FOR_WHAT = new RegExp(`^\\s*(?::|${TO}\\s|\\d)`, "iu");

/** Whether an invoice is asked for, and no offer. "Rechnung bitte an …" only tells who pays. */
export function isForInvoice(letter: string, customer?: Customer): boolean {
  if (NAMES_OFFER.test(letter)) return false;
  const order = told(letter);
  const head = HEAD.exec(order);
  const isOrdered =
    head?.groups?.invoice &&
    (FOR_WHAT.test(order.slice(head[0].length)) || withoutOrder(letter, customer) !== letter);
  return Boolean(isOrdered) || BILLED.test(letter);
}

/** "Angebot für Kiefer, 12 m² Wandfliesen": whoever looks for an offer names no quantity of a work. */
export function isShortOrder(typed: string, customer?: Customer): boolean {
  const head = HEAD.exec(typed);
  if (!head || typed.includes("?") || SOUGHT.test(typed)) return false;
  // "Rechnung von Kiefer" is there already.
  if (/^\s+(?:vo[nm]|aus|mit|de|du|e|i|nga|me)\s/iu.test(typed.slice(head[0].length))) return false;
  const work = withoutOrder(typed, customer);
  // "5 heures de régie du 12 octobre": hours are worked, whatever they are called.
  const isWork = ({ lib, unit, noQty }: Piece) => (lib !== null || unit === "Std") && !noQty;
  return figuresIn(work).length > 0 && extract(work).items.some(isWork);
}

const SOUGHT = /(?<!\p{L})(?:such|find|cherch|trouv|k[eë]rko|gjej|gjeni)/iu;

// ---- Complaints ----

const NUMBER = /(?<![\p{L}\d-])\p{L}{2}-20\d\d-\d{3,5}(?!\d)/u;
const YOURS = new RegExp(
  `(?<!\\p{L})(?:${oneOf("ihre[rn]?, eure[rn]?, deine[rn]?, votre, ta")} (?:\\p{L}+ )?${INVOICE}|${oneOf(
    "in (?:ihrem|eurem|deinem), (?:dans|sur) (?:votre|ton)",
  )} ${OFFER}|fatur[eë]n? (?:tuaj|juaj)|n[eë] ofert[eë]n tuaj)(?!\\p{L})`,
  "iu",
);
const WRONG = new RegExp(
  `(?<!\\p{L})${oneOf(`
    (?:stimmt|stimmen|passt) (?:\\p{L}+ )*nicht, nicht (?:ganz )?(?:richtig|korrekt), falsch\\p{L}*, fehler\\p{L}*,
    korrigier\\p{L}*, korrektur, berichtig\\p{L}*, (?:ab|um)?änder\\p{L}*, anpassen, reklam\\p{L}*, zu (?:hoch|viel),
    erreurs?, faux, fausse, incorrecte?, inexacte?, corrig\\p{L}*, rectifi\\p{L}*, modifi\\p{L}*, pas (?:juste|correcte?|exacte?),
    gabim\\p{L}*, korrigj\\p{L}*, ndrysho\\p{L}*, nuk (?:[eë]sht[eë]|osht) (?:[ei] )?(?:sakt\\p{L}*|drejt[eë])`)}(?!\\p{L})`,
  "iu",
);

const THE_INVOICE = new RegExp(`(?<!\\p{L})(?:die|la|cette|diese) ${INVOICE}(?!\\p{L})`, "iu");

/** "In Ihrer Rechnung stehen 22 m², es waren nur 18. Bitte korrigieren": no new work. */
export const isComplaint = (letter: string) =>
  ((NUMBER.test(letter) || YOURS.test(letter)) && WRONG.test(letter)) ||
  letter.split(/[.?!\n]/).some((said) => THE_INVOICE.test(said) && WRONG.test(said));
