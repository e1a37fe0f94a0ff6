// "Comment je fais une facture ?", "Si e boj një faturë?": the verb of who asks how something is done, as the tables have it.

const HOW = /(?<!\p{L})(?:wie|comment|si|qysh)(?!\p{L})/iu;

const FRENCH = "(?:(?:je|on|nous|tu|vous) |j['’])";
const ASKING = "(?:[- ](?:t-)?(?:on|je|nous))?";
/** "Comment on fait pour …" makes nothing. */
const MADE = "(?= (?:un|une|des|la|le|les|ma|mon|mes|notre|nos)(?!\\p{L}))";
const AWAY = "(?=.*(?<!\\p{L})(?:cong[ée]|vacances|arr[êe]t|absen|malad|pushim|mjek[eë]sor))";

const french = (said: string, meant: string) =>
  [new RegExp(`(?<!\\p{L})${FRENCH}?(?:${said})${ASKING}(?!\\p{L})`, "giu"), meant] as const;

const VERBS: readonly (readonly [RegExp, string])[] = [
  [
    new RegExp(
      `(?<!\\p{L})(?:${FRENCH}|se )?(?:fais|fait|faisons|faites)${ASKING}(?!\\p{L})${MADE}`,
      "giu",
    ),
    "créer",
  ],
  french("r?ajoute|r?ajoutons|rajouter", "ajouter"),
  french("enregistre|enregistrons", "enregistrer"),
  french("modifie|modifions", "modifier"),
  french("supprime|supprimons", "supprimer"),
  [
    new RegExp(`(?<!\\p{L})${FRENCH}?(?:mettre|mets|met|mettons)${ASKING}(?!\\p{L})${AWAY}`, "giu"),
    "ajouter",
  ],
  [/(?<!\p{L})leg(?:t man| ich)(?!\p{L})/giu, "lege ich"],
  [/(?<!\p{L})tr(?:ägt man|ag ich)(?!\p{L})/giu, "trage ich"],
  [/(?<!\p{L})gibt man(?!\p{L})/giu, "gebe ich"],
  [/(?<!\p{L})meld(?:et man| ich)(?!\p{L})/giu, "melde ich"],
  [/(?<!\p{L})(erfass|füg|änder|lösch|mach|stell|schreib)t man(?!\p{L})/giu, "$1e ich"],
  [/(?<!\p{L})b[oaëe](?:j(?:a|n[aë]?|m[eëi]?)?|het)(?!\p{L})/giu, "bej"],
  [/(?<!\p{L})shtoj(?:n[aë]?|m[eë]?)(?!\p{L})/giu, "shtoj"],
  [new RegExp(`(?<!\\p{L})(?:qes|qit|vendos|fus|qoj)(?!\\p{L})${AWAY}`, "giu"), "shtoj"],
];

export const plainHow = (question: string) =>
  HOW.test(question)
    ? VERBS.reduce((text, [said, meant]) => text.replace(said, meant), question)
    : question;

/** "Zahlen wir dort schon drauf?" pays nobody, and "Legen wir bei Faller drauf?" lays nothing. */
const AT = "(?:bei|beim|auf|mit|an|am)(?: (?:der|dem))? \\p{L}+";
const LOSES = new RegExp(
  `(?<!\\p{L})(zahl|leg(?=\\p{L}+ (?:(?:wir|ich|noch|schon|da|dort|dabei|${AT}) )+drauf))(?:e|en|t) ((?:\\p{L}+ ){0,6})drauf(?!\\p{L})`,
  "giu",
);
export const unsplit = (question: string) => question.replace(LOSES, "$2drauf$1en");

const ABSENCE =
  /(?<!\p{L})(?:abwesenheit(?:en)?|urlaub(?:stage?)?|ferien(?:tage?)?|krank(?:meldung|heit)?|absen\p{L}*|cong[ée]s?|vacances|arr[êe]ts?(?: de travail| maladie)|malad(?:i?es?)|pushim(?:i|in|e|et)?(?: mjek[eë]sor)?|munges[eë]n?|i s[eë]mur[eë]?)(?!\p{L})/iu;
const LOOKS = /(?<!\p{L})(?:seh|voir|voi[st]|shoh|druck|imprim|shtyp|print)/iu;

/** "Comment ajouter une absence pour un ouvrier ?" asks for no new one. */
export const entersAbsence = (question: string) => ABSENCE.test(question) && !LOOKS.test(question);
