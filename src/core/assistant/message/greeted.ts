// Greetings as people write them in short: "Hallo Maler Huber" without a comma, "Frdl. Grüsse", "BG Anna".

import { form } from "../words/lexicon.ts";
import { type Rewording, reworded } from "../words/reworded.ts";
import { isFirstName } from "./sender/firstName.ts";

const IN_FULL: Rewording = [
  [/(?:Fr(?:eun)?dl|Herzl)\.(?= ?Gr)/giu, "Freundliche "],
  [/(Viele|Liebe|Beste|Freundliche|Herzliche) Gr\.?(?!\p{L})/giu, "$1 Grüße"],
  [/^BG(?=$| \p{Lu}\p{Ll})/gmu, "Beste Grüße"],
  [/(?:un )?(?:grand|mille) mercis?(?!\p{L})/giu, "merci"],
  [/Fam\. ?(?=\p{Lu})/gu, "Familie "],
  [/Fal[aei]m[ei]n?d[ei]r[iu]t(?!\p{L})/giu, "faleminderit"],
];

/** "Hallo Malergeschäft Gashi", "Liebe zusammen", on a line of its own */
const GREETED = new RegExp(`^(${form("greeting")})((?: [\\p{L}&.'’-]+){1,4})$`, "gimu");
const AMONG = /^(?:\p{Lu}.*|zusammen|miteinander|und|et|e?dhe|von|&)$/u;
const ALL = /^(?:zusammen|miteinander|team)$/iu;

/** But "Hallo Fenster putzen" and "Hallo Laminat" are wishes. */
function isSomebody(greeted: string): boolean {
  const said = greeted.trim().split(" ");
  const isName = said.some(isFirstName) || ALL.test(said.at(-1) ?? "");
  return isName && said.every((word) => AMONG.test(word));
}

export const withGreetings = (letter: string) =>
  reworded(letter, IN_FULL).replace(GREETED, (line, _, greeted) =>
    isSomebody(greeted) ? `${line},` : line,
  );
