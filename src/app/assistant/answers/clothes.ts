// Work clothes: who waits for some, and the sizes of one person.

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { staffOn } from "../../../core/assistant/questions/crew.ts";
import { alike } from "../../../core/assistant/questions/names.ts";
import { anyWord, pattern } from "../../../core/assistant/questions/patterns.ts";
import { isNear } from "../../../core/assistant/questions/spelling.ts";
import { hit } from "../../../core/assistant/words/content.ts";
import { inParts, stems, words } from "../../../core/assistant/words/text.ts";
import { fmtDate, type ISODate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import {
  byDate,
  type GearRequest,
  issuedOf,
  linesText,
  OPEN,
  openOf,
  STATUS,
  statusOf,
} from "../../../core/fleet/gear.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { t, tWord, withColon } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import { type Asked, seenIn, whose } from "./common.ts";

export const clothes = seenIn(["gear", "dossier"], ({ text, today, found: { emp } }) => {
  const { employees, gear } = firm();
  const isAll = CLOTHES.test(text) || isOffered(text);
  if (!emp && canView("gear") && isAll && asksWhoLacks(text)) return lacking(text, today);
  const open = (canView("gear") ? (gear?.requests ?? []) : [])
    .filter((request) => (!emp || request.empId === emp) && OPEN.includes(statusOf(request)))
    .map((request) => ({ ...request, lines: request.lines.filter(isWanted(text)) }))
    .filter(({ lines }) => lines.length > 0)
    .sort(byDate);
  // "Hat Tobias schon Arbeitsschuhe bekommen?"
  const asksForGot = GOT.test(text) && !has(text, "not");
  const isNamed = namedIn(text);
  const issued = (canView("gear") && asksForGot ? (gear?.requests ?? []) : [])
    .filter(({ empId }) => !emp || empId === emp)
    .flatMap(({ empId, lines }) =>
      lines
        .filter(({ name }) => isNamed(name))
        .flatMap((line) =>
          line.issued.map(({ date, qty }) => ({
            date,
            row: {
              t: empName(byId(employees, empId)),
              v: tWord(STATUS.ausgegeben.label),
              sub: joined(" · ", `${qty}× ${tWord(line.name)} ${line.size}`, fmtDate(date)),
              href: "#/ausruestung",
            },
          })),
        ),
    )
    .sort((a, b) => compare(b.date, a.date))
    .slice(0, SHOWN);
  // "Welche Kleidergrößen haben die Leute?", but "Wer braucht eine Jacke, und in welcher Größe?"
  const asksForAll = !emp && SIZE.test(text) && !has(text, "person");
  // Who asks for somebody's size of shoes doesn't ask whether he waits for some.
  const none = emp && SIZE.test(text) ? "" : t("Keine Anträge");
  const state = open.length > 0 ? `${withColon(t("Anträge"))} ${open.length}` : none;
  return {
    say: joined(" · ", t("Kleidung & Ausrüstung"), state) + whose({ emp }),
    rows: [
      ...sizesOf(emp),
      ...(asksForAll && canView("dossier") ? staffOn(firm(), today).flatMap(sizesRow) : []),
      ...issued.map(({ row }) => row),
      ...(emp && issued.length === 0 && asksForGot
        ? [{ t: tWord(STATUS.ausgegeben.label), v: "–" }]
        : []),
      ...open.map((request) => ({
        t: empName(byId(employees, request.empId)),
        v: tWord(STATUS[statusOf(request)].label),
        sub: joined(" · ", linesText(request), fmtDate(request.date)),
        href: "#/ausruestung",
      })),
    ],
    more: { label: t("Öffnen"), href: "#/ausruestung" },
  };
});

/** "Wer hat noch keine Winterjacke bekommen?", but not "Wer hat noch keinen Antrag gestellt?" */
const asksWhoLacks = (text: string) =>
  has(text, "not") && hasAny(text, "person", "people") && HAS.test(text) && !AWAITED.test(text);
/** Whatever it is */
const CLOTHES = /kleid|ausrüstung|vêtement|rrob|veshj/iu;
const HAS =
  /(?<!\p{L})(?:hat|haben|a|ont|ka|kan[eë]?)(?!\p{L})|(?<=[ns]['’])(?:a|ont|ka)(?!\p{L})/iu;
/** Who has not got "his" shoes, or new ones, waits for them. */
const AWAITED = pattern`
  antrag|anträge|bestellt|demand|command|k[eë]rkes|porosit
  |(?<!\p{L})(?:
    neue[ns]?|seine?n?|ihre?n?|ses|sa|son|nouve\p{L}*|t[eë] reja?|e re|e tij|e saj
  )(?!\p{L})`;

/** All who were never handed any, with what they wait for. */
function lacking(text: string, today: ISODate): Answer {
  const isNamed = namedIn(text);
  const requests = (firm().gear?.requests ?? []).map((request) => ({
    ...request,
    lines: request.lines.filter(({ name }) => isNamed(name)),
  }));
  const without = staffOn(firm(), today).filter(
    ({ id }) =>
      !requests.some(({ empId, lines }) => empId === id && lines.some((one) => issuedOf(one) > 0)),
  );
  return {
    say: joined(
      " · ",
      t("Kleidung & Ausrüstung"),
      `${withColon(t("Noch nicht ausgegeben"))} ${without.length}`,
    ),
    rows: without.map((employee) => {
      const open = requests.find(
        (one) => one.empId === employee.id && one.lines.length > 0 && OPEN.includes(statusOf(one)),
      );
      return {
        t: empName(employee),
        v: open ? tWord(STATUS[statusOf(open)].label) : "–",
        sub: open && joined(" · ", linesText(open), fmtDate(open.date)),
        href: "#/ausruestung",
      };
    }),
    more: { label: t("Öffnen"), href: "#/ausruestung" },
  };
}

/** "Schuhe" are no "Handschuhe". */
const isSame = (a: string, b: string) =>
  (hit(a, b) || isNear(a, b)) && a.startsWith("handsch") === b.startsWith("handsch");

const SHOWN = 8;
const GOT = anyWord`
  bekommen, gekriegt, erhalten, ausgegeben, ausgehändigt, reçue?s?, eue?s?, remis, marr[eë]?,
  dh[eë]n[eë]?, pranuar`;

/** Jackets have two names in Albanian, and boots are handed out as shoes. */
const ALIKE = [
  "xhaket, xhaketa, =jakn, jakne, jakna, =jake, =jaka, =jakes, =jaken",
  "stiefel, =bottes, cizme, sicherheitsschuhe",
].map(stems);

/** Whether something is what the question names; all is, where it names nothing that the firm hands out. */
function namedIn(text: string) {
  const isNamed = calledIn(text);
  const isAny = !isOffered(text);
  return (name: string) => isAny || isNamed(name);
}

const isOffered = (text: string) =>
  (firm().gear?.items ?? []).map(({ name }) => name).some(calledIn(text));

function calledIn(text: string) {
  const said = words(text).filter((word) => word.length > 3 && has(word, "clothes"));
  const items = firm().gear?.items ?? [];
  const others = words(alike(text, ALIKE));
  // "Winterjacken" are jackets, where the firm has none that are called so.
  const meant = said.map((word) => {
    const [, end = word] = inParts(` ${word}`).at(-1)?.trim().split(" ") ?? [];
    const isKnown = items.some(({ name }) => words(name).some((own) => own.startsWith(word)));
    return isKnown || word.startsWith("handsch") ? word : end;
  });
  return (name: string) =>
    words(`${name} ${tWord(name)}`).some((word) =>
      [...meant, ...others].some((own) => isSame(own, word)),
    );
}

/** "Wer wartet noch auf Sicherheitsschuhe?" What was handed out is waited for no more. */
function isWanted(text: string) {
  const isNamed = namedIn(text);
  return (line: GearRequest["lines"][number]) => openOf(line) > 0 && isNamed(line.name);
}

const SIZE = /gr(?:ö|oe?)(?:ß|ss)en?(?!\p{L})|taille|pointure|madh[eë]si|num[eë]?r/iu;

function sizesRow({ id, sizes, ...employee }: Employee): AnswerRow[] {
  const v = joined(" · ", sizes?.clothes, sizes?.shoes);
  return v ? [{ t: empName(employee), v, href: `#/mitarbeiter/${id}` }] : [];
}

function sizesOf(emp: Asked["found"]["emp"]): AnswerRow[] {
  const sizes = canView("dossier") ? byId(firm().employees, emp)?.sizes : undefined;
  return [
    { t: t("Kleidergrösse"), v: sizes?.clothes },
    { t: t("Schuhgrösse"), v: sizes?.shoes },
  ].flatMap(({ t, v }) => (v ? { t, v, href: `#/mitarbeiter/${emp}` } : []));
}
