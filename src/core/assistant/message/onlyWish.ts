// What a message asks for in which no work was found: "wir suchen jemanden fürs Treppenhaus", "180 m² Büro".

import { joined } from "../../base/text.ts";
import { form, says } from "../words/lexicon.ts";
import { words } from "../words/text.ts";
import {
  hasFigure,
  hasMeasure,
  isBroken,
  isPlace,
  isThing,
  loneFigure,
  namesAppliance,
  namesPlace,
  namesSurface,
  naming,
} from "./roles.ts";
import type { Contact } from "./sender/contact.ts";
import { isLeft, isTrouble } from "./works/left.ts";
import { isProject } from "./works/occasions.ts";
import { isStain, NO_LONGER } from "./works/statements.ts";
import type { Heard, Work } from "./works/types.ts";
import { WHERE } from "./works/wanted.ts";

/** What a message asks for in which no work was found. */
export function onlyWish(
  works: readonly Work[],
  heard: readonly Heard[],
  letter: string,
  sender: Contact,
): { text: string } | undefined {
  // The only wish of a message is its work.
  const isAlone =
    heard.length === 1 &&
    (words(letter).length <= FEW_WORDS || says("one", letter)) &&
    !isOnlyTold(letter);
  return (
    moveIn([...works, ...heard]) ??
    // "Wir renovieren unsere Wohnung, 110 m²"
    works.find(({ text }) => isProject(text)) ??
    heard.find(({ text }) => SOUGHT.test(text) && words(text).some(namesPlace)) ??
    heard.find((part) => part.beside ?? isLeft(part, isAlone ? [""] : [], sender, true)) ??
    heard.find(({ text }) => NO_LONGER.test(text) || isStain(text)) ??
    heard.find(({ text }) => isTrouble(text)) ??
    newPlace(heard) ??
    // "Refaire la cuisine", "wir möchten die Küche renovieren"
    heard.find(({ text }) => isAllAnew(text)) ??
    // "180 m² Büro"
    heard.find(
      ({ text }) =>
        hasMeasure(text) && /\p{L}{3}/u.test(text) && isPlace(text) && !says("home", text),
    ) ??
    // "Wir brauchen jemanden, der den Garten macht"
    caredFor(heard) ??
    // "Der Hof ist 12 x 4 m. Wir möchten Platten.", "na duhet një depo në oborr"
    heard.find(
      ({ text }) => WE_WANT.test(text.replace(WHERE, "")) && !says("office", text) && !isTalk(text),
    )
  );
}

/** "Die Lieferung ist angekommen", "können wir den Termin verschieben?": a sentence that names no thing, unlike "Fliegengitter" */
function isOnlyTold(letter: string): boolean {
  const isNamed =
    isBroken(letter) ||
    says("fitting", letter) ||
    naming(letter).some((word) => isThing(word) || namesSurface(word) || namesAppliance(word));
  const isWish = says("asks", letter) || says("need", letter);
  return !isNamed && SENTENCE.test(letter) && (!isWish || says("office", letter));
}
const SENTENCE = new RegExp(
  `(?<!\\p{L})(?:${form("been")}|wir|ich|sie|ihr|je|nous|vous|on|il|elle|c['’]est|jam|jemi|ju|kan[ëe]|mund)(?!\\p{L})`,
  "iu",
);

/** "Können Sie beim Umzug helfen?", "wir ziehen am 1. Mai von Köln nach Bonn um" */
function moveIn(said: readonly { text: string }[]): { text: string } | undefined {
  const texts = said.map(({ text }) =>
    text.replace(WE_MOVE, "Umzug $1").replace(NOUS_DEMENAGEONS, "Déménagement"),
  );
  const text = texts.find((text) => says("moving", text));
  return text ? { text } : undefined;
}
const WE_MOVE = /(?:wir|ich) ziehen? (.* )?um(?!\p{L}| \d)/iu;
const NOUS_DEMENAGEONS = /(?:nous|on|je) déménag\p{L}+/iu;

/** A place and nothing else is renewed. */
const isAllAnew = (text: string) => {
  const said = naming(text).filter((word) => !says("asks", word));
  return (
    said.some(namesPlace) &&
    said.some((word) => says("whole", word)) &&
    said.every((word) => namesPlace(word) || says("whole", word))
  );
};

/** "Wir möchten eine neue Einfahrt, 70 m²" */
function newPlace(heard: readonly Heard[]): { text: string } | undefined {
  const at = heard.findIndex(
    ({ text }) =>
      (says("new", text) || ONE_MORE.test(text)) &&
      says("asks", text) &&
      !says("tradesman", text) &&
      words(text).some(namesPlace),
  );
  const size = loneFigure(heard[at + 1]?.text ?? "") ?? "";
  return at < 0 ? undefined : { text: joined(" ", heard[at]?.text, size) };
}

/** "Ein zweites Bad" */
const ONE_MORE = /zweite|weitere|zus[äa]tzlich|deuxi[èe]me|second|dyt[ëe]/iu;

/** "Wir suchen jemanden fürs Treppenhaus", "wer putzt unser Büro?" */
const SOUGHT =
  /(?<!\p{L})(?:(?:jemand(?:en)?|wen|quelqu['’]un|dik[ëe]) (?:f[üu]rs? |pour |p[ëe]r )|(?:wer|qui) \p{Ll}+ (?:unse?re?n?|meine?n?|nos|notre|mon|ma) )/iu;

const WE_WANT =
  /^\s*(?:(?:wir|ich) (?:möchten?|hätten? gern|brauchen?|wollen|wünschen?)|(?:on|nous|je) (?:voudr|aimer|souhait)\p{L}+|(?:dua|duam|dojm[ëe]|dojna|na duhe[tn]|m[ëe] duhe[tn])) (?:(?:gerne?|neue|des|du|de la|une?|eine?n?|nj[ëe]) )*\p{L}{4,}[\s.]*$/iu;

const isTalk = (text: string) =>
  (["letter", "time", "people", "kin", "aside"] as const).some((list) =>
    naming(text).some((word) => says(list, word)),
  );

/** A message of no more names what somebody wants. */
const FEW_WORDS = 5;

/** "L'entretien de nos locaux ? 250 m²" */
function caredFor(heard: readonly Heard[]): { text: string } | undefined {
  const cared = heard.find(isCared);
  const isWish = heard.some(({ text }) => says("asks", text)) || CARE.test(cared?.text ?? "");
  if (!cared || !isWish) return undefined;
  const sizes = heard.flatMap(({ text }) => loneFigure(text) ?? []);
  const size = sizes.length === 1 && !hasFigure(cared.text) ? ` ${sizes[0]}` : "";
  return { text: cared.text + size };
}

const CARE = /(?<!\p{L})entretien(?!\p{L})/iu;

const isCared = ({ text }: Heard) =>
  /(?<!\p{L})(?:macht|pflegt|betreut|s['’]occupe|entretien\p{L}*|kujdeset)(?!\p{L})/iu.test(text) &&
  words(text).some(namesPlace);
