// What a message is taken apart into: parts of its sentences, and the works that these ask for.

export interface Part {
  text: string;
  /** What parts it from the one before. */
  joint: string;
  /** "Laminat raus, neues rein": it replaces what the one before removes. */
  isRenewed?: boolean;
  /** "Material 350 €": a thing with its price and no quantity */
  isSold?: boolean;
  /** "Nachlass 50 €" */
  isAmount?: boolean;
}

/** A part that somebody may want. */
export interface Heard {
  text: string;
  /** What it became, where that is only shown. */
  beside: Work | undefined;
  isListed?: boolean;
  /** "Ach ja, und die Garage": the first thing of its sentence, and one more */
  isMore?: boolean;
  /** It stands below the greeting at the end. */
  isSigned?: boolean;
}

export interface Work {
  text: string;
  /** Somebody wants it. Others are talk, unless they hold a figure or name a service of the catalog. */
  isAsked: boolean;
  /** Its quantity is that of the rooms: "Zimmer 20 m², Flur 12 m², beide Laminat". */
  isSum?: boolean;
  /** The next one is done on the same thing: "Wände spachteln und streichen, 28 m²". */
  isShared?: boolean;
  /** "Wände streichen, 4 Türen": new ones, or painted too? */
  isOpen?: boolean;
  /** What follows tells it in parts: "2 Bäder fliesen, Boden je 6 m², Wände je 22 m²". */
  isTold?: boolean;
  /** It only names the whole of what follows: "ein Angebot für die Gartenpflege". Until all is read: it may. */
  isIntro?: boolean;
  /** How it is. Its figures count nothing. */
  details?: string;
  /** "Une lampe dans le couloir et une dans la cave": another one of the same */
  isOther?: boolean;
  /** It is only shown beside the work before: "Flur auch". */
  isBeside?: boolean;
  /** It is there already, or stays as it is. */
  isThere?: boolean;
  /** It is a service by the firm's own name. */
  isCalled?: boolean;
  /** Introduces what follows. */
  isHeading?: boolean;
  /** It stands in a list, or below "Bitte offerieren Sie:". */
  isListed?: boolean;
  /** "Murs 110 m²" below "peintre": the work without its surface. */
  core?: string;
}
