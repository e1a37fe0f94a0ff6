// One verb for several things, or several for one: each thing gets its own.

import { isCleaning } from "../../library/index.ts";
import { AMOUNT } from "./figures.ts";
import { isTask } from "./verbs.ts";

const AND_THEN = "(?:,? (?:si )?e?dhe|,? e| si dhe)";
/** "Pastrimin e xhamave, 20 m² dhe dyshemeve, 40 m²": each with its verb */
const MORE_OF_IT = new RegExp(
  `(?<!\\p{L})((me (?:[eiu] )?)((?!duhe|desh|nj[ëe])\\p{L}{2,})|(\\p{L}{3,}(?:im(?:in|i)?|j[ae]n?))( [ei])?) ([^.;:\\n]*?${AMOUNT}\\)?)(${AND_THEN}) (?!(?:me|n[ëe]|te|p[ëe]r|jan[ëe]|[ëe]sht[ëe]|nj[ëe]) |\\p{L}{3,}(?:im|j[ae])(?:n|i|in)? )(?=[^.;:,\\n\\d]{3,40},? ?\\(?${AMOUNT}|${AMOUNT} \\p{L}{4})(?![^.;:,\\n]{3,40} (?:i|e|t[ëe]) r(?:i|e|eja|inj)(?!\\p{L}))`,
  "giu",
);

const NOUN = "\\p{L}{3,}(?:im(?:in|i)?|j[ae]n?)";
/** "Pastrimi i xhamave dhe zyrave" */
const ALL_OF = new RegExp(
  `(?<!\\p{L})((${NOUN}) [ei]) ([^.;:,\\n\\d]{3,50}?)(?<!(?:imin?|j[ae]n?))(${AND_THEN}) (?=\\p{L}{3,}(?:ve|[ëe]s|it)(?!\\p{L}))`,
  "giu",
);
/** "Montimin e dushit dhe shtrimin e parketit: salloni 20 m², …": the list is only of the last. */
const LISTED = new RegExp(
  `${AND_THEN} (?=(?:me (?:[eiu] )?\\p{L}{2,}|${NOUN}(?: [ei])?) [^.;:,\\n\\d]{3,60}: ?\\p{L}[^.;:,\\n\\d]{2,30} \\d)|, (?=(?:me (?:[eiu] )?\\p{L}{2,}|${NOUN}(?: [ei])?) [^.;:,\\n\\d]{3,60}: ?\\p{L}[^.;:,\\n\\d]{2,30} \\d)`,
  "giu",
);

/** "Larjen e xhamave (40 m²) e të tepihave (12 m²)": the small word only tells that the verb is the same. */
const SAME_VERB = new RegExp(
  `(?<=(?<!\\p{L})${NOUN} [ei] [^.;:\\n]{3,60}),? (?:e?dhe|e|si dhe) (?:t[ëe]|[ei]) (?=\\p{L}{3,}(?:ve|[ëe]s|it)(?!\\p{L}))`,
  "giu",
);

/** "Punët që na duhen: lyerja, …" */
const HEADING =
  /(?<!\p{L})(?:pun[ëae]|list[aëe]n?(?!\p{L})|ofert|k[ëe]rko|sh[ëe]rbim|duhe|k[ëe]to|nevoj|lutem|[çc]mim|vijon|preventiv|kemi|p[ëe]r(?!\p{L}))/iu;
/** "Tavani: lyerja, 20 m²" */
const THEN_DONE =
  /((?:^|[;,.:\n]) *(?:(?:[-*•]|\d+[.)]) *)?)([^;:.,\n\d]{3,45}): (\p{L}{2,}(?:imi?|j[ae]))(?=\s*(?:[;.(=–-]|,(?!\s*\p{L}{2,}(?:imi?|j[ae])(?!\p{L}))|\d|$)|\s+(?:rreth|ca|nja|diku)\s)/gimu;

/** "Heqje: pllakat e vjetra, 20 m²" */
const DONE_FIRST = new RegExp(
  `((?:^|[;\\n]|: ) *(?:(?:[-–+*•]|\\d+[.)]) *)?)(\\p{L}{2,}(?:imi?|j[ae])): (?=\\p{L}[^;:\\n,\\d]{2,50}(?:,? ?[-–(]? ?${AMOUNT}\\)?)?\\s*(?:[;.\\n]|$))`,
  "gimu",
);
const verbOf = (noun: string) =>
  noun
    .replace(/^larj[ae]$/iu, "pastru")
    .replace(/imi?$/u, "u")
    .replace(/(?:(?<=^ly)er)?j[ae]$/iu, "")
    .toLowerCase();

/** "76 m² mure të jashtme, suvatim": as a list has it */
const DONE_BEHIND = new RegExp(
  `(?<=(?:^|[;:/+\\n]|, ) *(?:(?:[-*•]|\\d+[.)]) )?)(${AMOUNT}|\\d{1,3}) (\\p{L}[^,;:/+\\n\\d]{2,40}), (\\p{L}+(?:im|[^aeiou]je))(?=\\s*(?:[.;/+\\n,]|$))`,
  "gimu",
);

export const withEach = (letter: string) =>
  letter
    .replace(DONE_BEHIND, (said, amount: string, thing: string, noun: string) => {
      const isMeasured = /\p{L}|[²³]/u.test(amount);
      const order = isMeasured ? `${thing}, ${amount}` : `${amount} ${thing}`;
      return isTask(verbOf(noun)) ? `me ${verbOf(noun)} ${order}` : said;
    })
    .replace(DONE_FIRST, (said, before: string, noun: string) =>
      isTask(verbOf(noun)) ? `${before}me ${verbOf(noun)} ` : said,
    )
    .replace(THEN_DONE, (said, before: string, thing: string, noun: string) => {
      const verb = verbOf(noun);
      return isTask(verb) && !HEADING.test(thing)
        ? `${before}me ${verb} ${thing.charAt(0).toLowerCase()}${thing.slice(1)}`
        : said;
    })
    .replace(LISTED, ". ")
    .replace(SAME_VERB, " dhe ")
    .replace(ALL_OF, (said, of: string, verb: string, first: string, and: string) =>
      isTask(verb) && isCleaning(verb) ? `${of} ${first}${and} ${of} ` : said,
    )
    .replace(MORE_OF_IT, (said, _, me = "", verb, noun, of = "", first, and) =>
      isTask(verb ?? noun) && isCleaning(verb ?? noun)
        ? `${me}${verb ?? noun}${of} ${first}${and} ${me && "me "}${verb ?? noun}${of} `
        : said,
    );
