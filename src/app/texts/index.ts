// Every interface text: German → Albanian, French. One file an area; a text stands in one file only.

import shell from "./shell.ts";

const texts = [shell] as const;

type KeysOf<Area> = Area extends unknown ? keyof Area : never;
export type TextKey = KeysOf<(typeof texts)[number]> & string;

export default texts;
