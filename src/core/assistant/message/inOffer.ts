// What is done with the offer, and not in the house: "Können Sie noch 12 m² Fliesen mit aufnehmen?" wants tiles laid,
// and "das Laminat aus dem Angebot nehmen" wants none.

import { type Rewording, reworded } from "../words/reworded.ts";
import { TASK_NOUN, WISH } from "./french/words.ts";
import { hasVerb } from "./roles.ts";

const OFFER =
  "(?:angebot|offerte|kostenvoranschlag|kalkulation|auftrag|liste|devis|offre|commande|ofert\\p{L}*)(?:e?s)?(?!\\p{L})";
/** "Ins Angebot", "in Ihre Offerte mit" */
const INTO = `(?:ins|in (?:das|die|den|dem|ihre?n?|eure?n?|deine?n?)|im|zum) ${OFFER} ?(?:mit )?`;
const MORE = "(?:(?:bitte|noch|auch|gleich|mit|gerne?|uns|mir|zus[äa]tzlich|zudem) )*";
/** Whose first part stands alone in "fügen Sie … hinzu" */
const ADDING = "(?:mit )?(?:hinzu|dazu|rein)(?:zu)?(?:f[üu]g|nehm|rechn|schreib|pack)en";
const ADDED = "(?:hinzu|dazu|rein)ge(?:f[üu]gt|nommen|rechnet|schrieben|packt)";
const INFINITIVE = `(?:${INTO}(?:auf|rein|mit|hinein)?(?:nehm|setz|pack|schreib)en|mit aufnehmen|(?:${INTO})?${ADDING})(?!\\p{L})`;
const ASKED =
  "(?:(?:k[öo]nn(?:t?en|t?et|test|t)|kannst|w[üu]rde(?:n|t|st)|m[öo]chten|wollen) (?:sie|ihr|du|wir) |bitte )";
const START = "(?<=^|[.!?:,\\n]\\s*|(?<!\\p{L})(?:und|et|e?dhe) )";
const THING = "([^.!?:\\n]{3,120}?)";

/** But "changer les portes et ajouter 2 prises" is a list of works. */
const FRENCH_ASKS = `(?<=^|[.!?\\n]\\s*)(?:(?:pou[rv]\\p{L}+-vous|merci d(?:['’]|e)|vous pou[rv]\\p{L}+|${WISH}) ?)?(?:aussi |encore |[ée]galement )?`;
const FRENCH_MORE = "(?:aussi |encore |[ée]galement )?";

// biome-ignore format: a line each
const ADDS: Rewording = [
  // "Könnten Sie ins Angebot noch die Sockelleisten aufnehmen?"
  [new RegExp(`${START}(?:${ASKED})?${MORE}${INTO}${MORE}${THING} (?:mit )?(?:auf|rein|hinein)?nehmen(?!\\p{L})`, "gimu"), "Angebot für $1"],
  [new RegExp(` ${MORE}${INFINITIVE}`, "gimu"), ""],
  // "Die Sockelleisten sollen noch hinzugefügt werden"
  [new RegExp(` (?:soll|m[üu](?:ss|ß)|k[öo]nn)\\p{L}* ${MORE}(?:(?:${INTO}|mit )aufgenommen|(?:${INTO})?(?:${ADDED})) werden(?!\\p{L})`, "giu"), " bitte"],
  // "Fügen Sie bitte noch 14 Fensterläden streichen hinzu"
  [new RegExp(`${START}(?:bitte )?(?:f[üu]gen|nehmen|rechnen|schreiben|packen) sie ${MORE}(?:${INTO})?${MORE}${THING} ${MORE}(?:${INTO}(?:auf|mit|rein)?|mit auf|hinzu|dazu)(?=\\s*(?:[.,!?\\n]|$))`, "gimu"), "Angebot für $1"],
  // "Im Angebot fehlt noch der Anstrich. Bitte ergänzen."
  [new RegExp(`(?<=${OFFER}[^\\n]*[.!] ?)bitte ${MORE}(?:erg[äa]nzen|nachtragen)(?=\\s*(?:[.!\\n]|$))[.!]?`, "gimu"), ""],
  // "Das Angebot um 20 m² Laminat ergänzen", "compléter le devis avec 3 portes"
  [new RegExp(`${START}(?:${ASKED})?${MORE}(?:das|ihr|euer|dein) ${OFFER} um ${THING} (?:erg[äa]nzen|erweitern|aufstocken)(?!\\p{L})`, "gimu"), "Angebot für $1"],
  [new RegExp(`${FRENCH_ASKS}compl[ée]t(?:er|ez) (?:le|la|l['’]|votre) ?${OFFER} (?:avec|par|de) `, "gimu"), "Un devis pour "],
  // "Merci d'ajouter 14 volets à peindre", "rajouter la pose de plinthes au devis"
  [new RegExp(`${FRENCH_ASKS}(?:r?ajout(?:er|ez)|inclu(?:re|ez)|int[ée]gr(?:er|ez)) ${FRENCH_MORE}${THING} (?:au|dans (?:le|la|l['’]|votre)|[àa] (?:la |l['’]|votre )) ?${OFFER}`, "gimu"), "Un devis pour $1"],
  [new RegExp(`${FRENCH_ASKS}r?ajout(?:er|ez) ${FRENCH_MORE}(?=\\d|(?:(?:la|le|une?) |l['’])${TASK_NOUN})`, "gimu"), "Un devis pour "],
  // "Mund ta shtoni edhe 12 m² pllaka në ofertë?"
  [new RegExp(`${START}(?:(?:a )?mun[dj]?\\p{L}* |ju lutem |dua )?(?:n[ëe] ${OFFER} )?(?:me (?:[ei] )?shtu|shtoni|merrni?|fut\\p{L}*|(?:t[ëe] )?p[ëe]rfshi(?:ni|sh))(?= [^.!?\\n]*(?:\\d|${OFFER})) (?:n[ëe] ${OFFER} )?(?:edhe )?`, "gimu"), "Ofertë për "],
  [new RegExp(` n[ëe] ${OFFER}(?<= p[ëe]r .*)(?=\\s*(?:[.,!?\\n]|$))`, "gimu"), ""],
];

/** "Bitte das Laminat aus dem Angebot nehmen", "retirer le stratifié, 32 m², du devis", "hiqeni laminatin nga oferta" */
const TAKEN = new RegExp(
  `(?<=^|[.!?\\n]\\s*)(?:${[
    `[^.!?\\n]*?(?:aus (?:de[mr]|ihre[mr]|eure[mr]) |vom )${OFFER} (?:wieder |bitte )*(?:(?:heraus|raus|weg)?(?:nehmen|streichen|entfernen|lassen|l[öo]schen)|(?:he)?raus(?!\\p{L}))`,
    `[^.!?\\n]*? (?:he)?raus aus (?:de[mr]|ihre[mr]|eure[mr]) ${OFFER}`,
    `(?:[^.!?\\n]*? )?(?:retir|enl[eè]v|supprim|[ôo]t)(?:er|ez) [^.!?\\n]*? d(?:u|e (?:la |l['’]|votre )) ?${OFFER}`,
    `(?:[^.!?\\n]*? )?(?:hiq\\p{L}*|me (?:[ei] )?h[ei]?[qj]\\p{L}*|largo\\p{L}*|me (?:[ei] )?largu) (?:[^.!?\\n]*? )?(?:nga|prej) ${OFFER}[^.,!?\\n]*`,
  ].join(
    "|",
  )})(?:,[^.!?\\n\\p{L}]*\\d ?(?:m[²2]?|qm|lfm|st\\p{L}*|cop[ëe]?|pi[èe]ces?)(?!\\p{L}))?`,
  "gimu",
);

export const inOffer = (letter: string) =>
  reworded(
    letter.replace(TAKEN, (said) => {
      // "Die Wände streichen und das Laminat aus dem Angebot nehmen"
      const [, wanted = ""] = /^(.*) (?:und|et|e?dhe) /isu.exec(said) ?? [];
      return hasVerb(wanted) ? wanted : "";
    }),
    ADDS,
  );
