// Work clothes: who waits for some, and the sizes of one person.

import { has } from "../../../core/assistant/concepts.ts";
import { staffOn } from "../../../core/assistant/crew.ts";
import { words } from "../../../core/assistant/text.ts";
import { hit } from "../../../core/assistant/words.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import {
  byDate,
  type GearRequest,
  linesText,
  OPEN,
  openOf,
  STATUS,
  statusOf,
} from "../../../core/fleet/gear.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { t, tWord } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { AnswerRow } from "../answer.ts";
import { type Asked, seenIn, whose } from "./common.ts";

export const clothes = seenIn(["gear", "dossier"], ({ text, today, found: { emp } }) => {
  const { employees, gear } = firm();
  const open = (canView("gear") ? (gear?.requests ?? []) : [])
    .filter((request) => (!emp || request.empId === emp) && OPEN.includes(statusOf(request)))
    .map((request) => ({ ...request, lines: request.lines.filter(isWanted(text)) }))
    .filter(({ lines }) => lines.length > 0)
    .sort(byDate);
  // "Welche Kleidergrößen haben die Leute?", but "Wer braucht eine Jacke, und in welcher Größe?"
  const asksForAll = !emp && SIZE.test(text) && !has(text, "person");
  // Who asks for somebody's size of shoes doesn't ask whether he waits for some.
  const none = emp && SIZE.test(text) ? "" : t("Keine Anträge");
  const state = open.length > 0 ? `${t("Anträge")}: ${open.length}` : none;
  return {
    say: joined(" · ", t("Kleidung & Ausrüstung"), state) + whose({ emp }),
    rows: [
      ...sizesOf(emp),
      ...(asksForAll && canView("dossier") ? staffOn(firm(), today).flatMap(sizesRow) : []),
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

/** "Schuhe" are no "Handschuhe". */
const isSame = (a: string, b: string) =>
  hit(a, b) && a.startsWith("handsch") === b.startsWith("handsch");

/** "Wer wartet noch auf Sicherheitsschuhe?" What was handed out is waited for no more. */
function isWanted(text: string) {
  const said = words(text).filter((word) => word.length > 3 && has(word, "clothes"));
  const isNamed = (name: string) =>
    words(`${name} ${tWord(name)}`).some((word) => said.some((own) => isSame(own, word)));
  const items = firm().gear?.items.filter(({ name }) => isNamed(name)) ?? [];
  return (line: GearRequest["lines"][number]) =>
    openOf(line) > 0 && (items.length === 0 || isNamed(line.name));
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
  ].flatMap(({ t, v }) => (v ? { t, v } : []));
}
