// Why somebody writes: he builds, moves or renovates. That is no work of its own.

import { isCleaning } from "../../library/index.ts";
import { form } from "../../words/lexicon.ts";
import { hasFigure, hasVerb, isRequest, scoreOf, THING } from "../roles.ts";

/** "Wir bauen ein Haus mit 2 Etagen à 110 m²", "po renovojm banesën": what the works are for */
export const isProject = (text: string) =>
  PROJECT.test(text) ||
  (MOVING.test(text) && !isRequest(text) && !isCleaning(text)) ||
  (scoreOf(text) < THING && (HAS_PLACE.test(text) || (HOME.test(text) && !hasVerb(text))));
/** "Nous emménageons dans nos nouveaux bureaux (210 m², 2 WC)" */
const MOVING =
  /^\s*(?:(?:nous|on|je) (?:d[ée]|em)m[ée]nag\p{L}+ (?:dans|de|du|le|en|à|au|fin|bient[ôo]t|d[ée]but) |(?:wir|ich) (?:be)?ziehen? (?=.*(?:\p{L}*büros?|\p{L}*räume|\p{L}*wohnung|\p{L}*haus)(?!\p{L}))|(?:po )?(?:zhvendos|shp[ëe]rngul|transfero)\p{L}* (?:n[ëe]|nga) )/iu;
/** "Kam një lokal 60 m2 që dua me e bo kafiteri" */
const HAS_PLACE = new RegExp(`^\\s*(?:e )?(?:kam|kemi) (?:nj[ëe] )?${form("place")}`, "iu");
/** "Mietshaus 4 Stock", "banesa, 72 m2, e dua gati për qira", but not "Wohnung 72 m²" below a work */
const HOME = new RegExp(
  `^\\s*(?:${form("article")} )?${form("home")}\\p{L}*(?: (?=.*\\d)(?=.*\\p{L} \\p{L})| \\d+ (?:stock|etagen|[ée]tages|kat))`,
  "iu",
);
const PROJECT = new RegExp(
  `^\\s*(?:${[
    "(?:wir|ich) habe?n?(?=.*ge(?:baut|kauft|erbt))",
    "(?:(?:nous|on) (?:avons|a)|j['’]ai) (?:construit|fait construire|achet[ée])",
    "(?:k[ao]m|kemi|kena) (?:bo|b[ëe]r[ëe]|ble|nd[ëe]rtu\\p{L}*)",
    "(?:wir|ich) (?:bauen?|renovieren?|sanieren?)",
    "(?:je|nous|on) (?:constru|r[ée]nov)\\p{L}+",
    "po (?:i |e )?(?:nd[ëe]rto|renovo|rinovo)\\p{L}*",
  ].join("|")}) (?:(?!f[üu]r|pour|p[ëe]r)\\p{L}+ ){0,3}${form("home")}`,
  "iu",
);

/** "Wir bauen um und brauchen …", "on rénove": why something is wanted */
export const isOccasion = (text: string) => PROJECT.test(text) && !hasFigure(text);
