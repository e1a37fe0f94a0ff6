// A letter in Albanian as the rules of all languages read it best: "me pastru xhamat, 40 m²".

import { withFigures } from "./figures.ts";
import { withEach } from "./several.ts";
import { withoutTalk } from "./talk.ts";
import { withVerbs } from "./verbs.ts";

export const plainAlbanian = (letter: string) =>
  withEach(withVerbs(withFigures(withoutTalk(letter))));
