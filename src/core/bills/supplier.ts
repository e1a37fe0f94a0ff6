// Who has written an invoice: a name with its legal form, else the sender above an address, else the letterhead.

import { letters, norm } from "../base/text.ts";
import { plain } from "./lines.ts";
import { PRICE, TOWN } from "./pieces.ts";
import {
  ADDRESSEE,
  BANK,
  CREDIT,
  FIELD,
  GREETING,
  INVOICE,
  LEGAL,
  OTHER_ROLE,
  PAID_TO,
  PREMIUM,
  SELLER,
  SITE,
  SLOGAN,
  SOLD_BY,
  STAMP,
  TRADE,
} from "./words.ts";

/** The reading firm: its own name, account and number stand on the invoice too. */
export interface OwnFirm {
  ownName?: string;
  ownIban?: string;
  ownUid?: string;
}

/** Without "UG" and "BV", which are a storey and a site. As they are written in Germany and Switzerland, in France, in Italy and elsewhere. */
const FORMS = [
  String.raw`g?AG|g?GmbH|GMBH|mbH|MBH|UG \(haftungsbeschränkt\)|KG|[oO]HG|GbR|PartG(?: ?mbB)?|e\. ?K(?:f[mr])?\.|eG|SE`,
  String.raw`VVaG|a\. ?G\.|Genossenschaft|Coop|S\.?[àäa] ?r\.?l\.?|Sagl`,
  String.raw`S\.?A\.?(?:S\.?U?|R\.?L)?\.?|EURL|EIRL|SELARL|SCOP|SNC|SCP`,
  String.raw`Srl|SpA|Ltd\.?|Limited|LLC|Inc\.?|B\.V\.|ApS|Co\.(?:,? (?:Ltd\.?|AG|KG))?`,
].join("|");
const FORM = String.raw`(?:${FORMS})(?: ?(?:&|\+|u\.|und) ?C[oO]\.? ?\w+)?`;
/** What a French firm says behind its legal form. */
const CAPITAL = "(?:unipersonnelle )?(?:au |à )?capital";
const FIRM = new RegExp(
  String.raw`^(?:SARL|SASU?|SA|EURL|EI) (?!${CAPITAL})\S.*?(?= ${CAPITAL}|$)|^.*?\S(?: |(?<=ersicherungs)-)${FORM}(?=[\s,)]|- |[.!]?$)`,
  "u",
);

/** "(Holz Kern AG)" is Holz Kern AG, and "Kernholz (Holz Kern AG)" keeps both brackets. */
function firmIn(part: string): string | undefined {
  const firm = FIRM.exec(part.replace(SELLER, ""))?.[0].replace(/^\((?=[^)]*$)/, "");
  return firm && /\([^)]*$/.test(firm) && part.includes(`${firm})`) ? `${firm})` : firm;
}

/** On narrow receipts it stands below the name, in letterheads with the trade: "Haustechnik GmbH". */
const BELOW_NAME = new RegExp(`^(.*?) ?(?<!\\S)${FORM}$`, "u");
/** "Kern & Sohn", no sentence */
const NAME = /^(?:(?:\p{Lu}\S*|[&+]|und|et)(?: |$))+$/u;
/** "L. Ebert", "Dr. K. Aschauer" */
const INITIAL = /(?<!\p{L})\p{Lu}\. ?(?=\p{Lu})/u;
const BODY = new RegExp(`^(?:\\S+|Société .*) ${CAPITAL}`);
/** Who owns the firm, or what kind of body it is, stands below the name too. */
const ABOUT = new RegExp(`^(?:Geschäfts)?[Ii]nh(?:\\.|aber)|^Geschäftsführer|${BODY.source}`);
const isAbout = (part: string) => ABOUT.test(part) || LEGAL.test(plain(part));
/** Between a name and what stands beside it, also a sentence before. */
const BREAK =
  /[|·•]|, | [–—-] | (?=Inh(?:\.|aber(?:in)?) )| -(?=\S)|(?<=\p{Ll})- (?=\p{Lu}\S* \d)|(?<=\d)-(?=\d{4,5} )|: |(?<=\p{Ll}{5}|\d{4})\. (?=\p{Lu})/u;

/** So many lines of a page may stand above the town of its letterhead: name, owner, office and street. */
const LETTERHEAD = 4;

const HEADING = new RegExp(`${INVOICE.source}|${CREDIT.source}`, "i");
const OTHERS = new RegExp(`^(?:${ADDRESSEE.source})\\b`, "i");

/** The last line of an address: "80339 München", without a street before it or a number behind. */
const ADDRESS_END = /^(?:[A-Z]{1,2}-)?\d{4,5} \p{Lu}\D*$/u;

const capitals = (text: string) => text.replace(/\P{Lu}/gu, "").length;

const FORMS_IN = new RegExp(`(?<!\\S)${FORM}(?![^\\s,)])`, "gu");
/** Also in the names of banks and insurers. */
const COMMON =
  /^(?:bank|banque|credit|societe|assurances?|versicherung(?:en)?|allgemeine|schweiz|suisse|france|deutschland)$/;
/** What tells a firm from others, in any order. */
function wordsOf(name: string): readonly string[] {
  const words = norm(name.replace(FORMS_IN, "")).match(/[a-z\d]{3,}/g) ?? [];
  return words.filter((word) => !/^(?:firma|societe|aktiengesellschaft)$/.test(word));
}

/** Whether a legal form, alone or with a trade, belongs to the name above it. */
function isNameless(part: string, above: string): boolean {
  const trade = BELOW_NAME.exec(part)?.[1];
  if (!trade) return trade === "";
  const isTrade = trade
    .split(" ")
    .every((word) => /^(?:[&+]|und|et|.*-)$/.test(word) || TRADE.test(plain(word)));
  return isTrade && NAME.test(above) && !letters(part).includes(letters(above));
}

/** Whether a name is the reader's, however it is written. */
function ownIn(rows: readonly string[], ownName: string): (name: string) => boolean {
  const own = letters(ownName);
  const ownParts = wordsOf(ownName);
  const isPart = (name: string) => {
    const words = wordsOf(name);
    return words.length > 0 && words.every((word) => ownParts.includes(word));
  };
  const isWhole = (name: string) => isPart(name) && wordsOf(name).length === ownParts.length;
  // "Berger AG" is Berger Haustechnik AG, unless that stands there too, and Elektro Berger AG is another one.
  const isReader = rows.some((row) => row.split("\t").some(isWhole)) ? isWhole : isPart;
  const isTrade = (word: string) => TRADE.test(word) && !/ung$/.test(word);
  return (name) =>
    own.length > 3 &&
    (isReader(name) ||
      (letters(name).includes(own) &&
        !wordsOf(name).some((word) => isTrade(word) && !ownParts.includes(word))));
}

export function supplierIn(rows: readonly string[], { ownName = "" }: OwnFirm): string | undefined {
  const sender = senderIn(rows, ownName);
  const others = sender && withoutAddress(rows, sender);
  const isOwn = ownIn(rows, ownName);
  if (!others || rows.some((row) => row.split("\t").some(isOwn))) return sender;
  // The bill went to another firm of the reader, or has his former name.
  return senderIn(others, sender) ?? sender;
}

/** The rest of a page that is addressed to a firm. */
function withoutAddress(rows: readonly string[], firm: string): readonly string[] | undefined {
  if (!FIRM.test(firm)) return undefined;
  const names = rows.map(letters);
  const cells = rows.map((row) => row.split("\t"));
  const list = rows.findIndex((row) => PRICE.test(row));
  // Of all addresses above the list the reader's is the last.
  for (let town = (list < 0 ? rows.length : list) - 1; town > 1; town--) {
    const column = cells[town]?.findIndex((cell) => ADDRESS_END.test(cell)) ?? -1;
    if (column < 0) continue;
    const lineAt = (row: number) => cells[row]?.at(column > 0 ? -1 : 0) ?? "";
    // "Herrn Huber" may stand below the firm.
    const first = town - (OTHERS.test(lineAt(town - 2)) ? 3 : 2);
    const name = letters(lineAt(first));
    // A sender beside it has his name above too, in a logo or a small line, or leaves it out.
    const isSender = names.findIndex((each) => each.includes(name)) < first;
    if (isSender || ADDRESS_END.test(lineAt(first))) continue;
    // On the very top is a letterhead.
    const isReader = first + column > 0 && name === letters(firm);
    return isReader
      ? rows.filter((row, i) => i < first || i > town || row.includes("\t"))
      : undefined;
  }
  return undefined;
}

const ACCOUNT = /\b[a-z]{2}\d\d(?: ?[a-z\d]{4}){3}/;

/** Whether a firm is named only as somebody's insurer, carrier or maker, or beside an account. */
function asideIn(rows: readonly string[]): (name: string, isPayee?: boolean) => boolean {
  const cells = rows.map((row) => row.split("\t").map(norm));
  const isPaid = (before: string, beside: string) =>
    !SOLD_BY.test(before) && (PAID_TO.test(before) || ACCOUNT.test(beside));
  return (name, isPayee = false) => {
    const full = norm(name.replace(/^.*: /, ""));
    const words = wordsOf(full);
    // Behind "Bank" stands its town.
    const word = isBank(name) ? full : (words.find((each) => !COMMON.test(each)) ?? words[0]);
    if (!word) return false;
    return cells.every((row, i) =>
      row.every((cell, column) => {
        const at = [full, word].map((each) => cell.indexOf(each)).find((found) => found >= 0);
        if (at === undefined) return true;
        const above = cells[i - 1]?.[column] ?? "";
        const before = cell.slice(0, at) || (/:$|^\S+$/.test(above) ? above : "");
        const [behind = ""] = cell.slice(at + full.length).split(/\b\d{4,5} [a-z]/);
        const beside = before.slice(-50) + cell.slice(at, at + full.length) + behind.slice(0, 40);
        const below = cells[i + 1]?.[column]?.slice(0, 30) ?? "";
        return OTHER_ROLE.test(before) || (!isPayee && isPaid(before, `${beside}\n${below}`));
      }),
    );
  };
}

/** In a logo the trade may stand above the name, and nowhere else: "Elektrotechnik", and below it "Senger e.K." */
function withTrade(firm: string, columns: readonly (readonly string[])[]): string {
  const row = columns.findIndex((cells) => cells.includes(firm));
  const above = columns[row - 1]?.[columns[row]?.indexOf(firm) ?? 0] ?? "";
  const isTrade =
    /^\p{Lu}[\p{Ll}-]+$/u.test(above) && TRADE.test(plain(above)) && !/ung$/.test(above);
  const isLong = firm.replace(FORMS_IN, "").trim().includes(" ");
  return isTrade && !isLong && !OTHERS.test(above) ? `${above} ${firm}` : firm;
}

const isBank = (name: string) => BANK.test(plain(name));

function senderIn(rows: readonly string[], ownName: string): string | undefined {
  const own = letters(ownName);
  const isOwn = ownIn(rows, ownName);
  const isForeign = (name: string) =>
    name.length > 0 &&
    name.length <= 80 &&
    !/@|www\.|http|\d{4}/.test(name) &&
    !LEGAL.test(plain(name)) &&
    !isOwn(name);

  // Letterheads often have capitals only: elsewhere the same name may stand as it is written.
  const written = (name: string) =>
    rows
      .map((row) => row.slice(row.toLowerCase().indexOf(name.toLowerCase())).slice(0, name.length))
      .filter((each) => each[0] === name[0] && each.toLowerCase() === name.toLowerCase())
      .sort((a, b) => capitals(a) - capitals(b))[0] ?? name;

  const text = rows.join("\n").toLowerCase();
  const columns = rows.map((row) => row.replace(SOLD_BY, "").split("\t"));
  const page = columns.map((row, i) =>
    row.map((cell, column) => {
      const above = columns[i - 1]?.[column] ?? "";
      // On the top of the page "Ihr Bäcker GmbH" is a name.
      const greeting = i < LETTERHEAD ? "" : GREETING;
      const parts = cell
        .split(BREAK)
        .map((part) => part.trim().replace(greeting, "").replace(/,$/, ""));
      // "Schlüsseldienst Roth – Tag und Nacht", and below it "Inh. Peter Roth"
      const [owned = ""] = above.split(BREAK);
      const [owner = ""] = parts;
      const isOwner =
        isAbout(owner) ||
        (/^Dipl\./.test(owner) && owned.endsWith(owner.slice(owner.lastIndexOf(" "))));
      if (isOwner && isForeign(owned)) return [owned.trim(), ...parts.slice(1)];
      if (!isForeign(above)) return parts;
      return parts.map((part, nth) => {
        if (nth > 0 && BODY.test(part)) return part;
        if (isAbout(part)) return above;
        if (nth > 0) return part;
        const isWritten = text.includes(`${above} ${part}`.toLowerCase());
        const isWhole = FIRM.test(part) && isWritten;
        // Beside a name of two lines may stand "Lindenhof 3" or "Frau Kurz".
        const isValue =
          (/\d\S*$/.test(above) && !isWritten) || OTHERS.test(above) || HEADING.test(above);
        const isBelow = isWhole || (!isValue && isNameless(part, i < LETTERHEAD ? above : ""));
        return isBelow ? `${written(above)} ${part}` : part;
      });
    }),
  );

  const lines = page.flat();
  // "Menuiserie Klein – SARL au capital de 8 000 €"
  const isNamed = (part: string, next = "") => BODY.test(next) && !/\d/.test(part);
  const firms = lines.flatMap((parts) =>
    parts.map((part, i) => firmIn(part) ?? (i === 0 && isNamed(part, parts[1]) ? part : "")),
  );
  const foreign = firms.filter(isForeign);
  const isAside = asideIn(rows);
  // A bank stands in the foot, beside the account.
  const firm = foreign.find((name) => !isBank(name) && !isAside(name));
  if (firm) {
    // In a narrow letterhead a name has several lines: "SARL Menuiserie | Klein", "Holzhandel | Kern | GmbH".
    const isWhole = (name: string) =>
      name.startsWith(`${firm} `) ||
      (name.endsWith(` ${firm}`) && columns.flat().includes(name.slice(0, -firm.length - 1)));
    const name = written(foreign.find(isWhole) ?? withTrade(firm, columns));
    // "MAURER & STOLZ | RECHTSANWÄLTE PartG mbB" may stand above the address as people write it.
    const wordsIn = (each: string) => norm(each).split(" ").sort().join(" ");
    const same = foreign.filter((each) => wordsIn(each) === wordsIn(name));
    return [name, ...same].sort((a, b) => capitals(a) - capitals(b))[0];
  }

  // "Plomberie Klein 67"
  const department = TOWN.exec(rows.join("\n"))?.[0].slice(0, 2);
  const ownWords = (norm(ownName).match(/[a-z]{4,}/g) ?? []).filter((word) => !TRADE.test(word));
  // "Konto: ", "Assurance décennale : "
  const isLabel = (name: string) =>
    [":", " :"].some((sign) => text.includes(name.toLowerCase() + sign)) &&
    [PAID_TO, OTHER_ROLE].some((role) => role.test(plain(name)));
  const isSender = (name: string) =>
    isForeign(name) &&
    !isLabel(name) &&
    !/\d/.test(name.replace(` ${department}`, "")) &&
    !OTHERS.test(name) &&
    !ownWords.some((word) => letters(name).includes(word));
  // That of a building site isn't the sender's.
  const hasTown = (parts: readonly string[]) =>
    parts.some((part) => TOWN.test(part)) && !SITE.test(parts[0] ?? "");
  // The letterhead may follow the reader's address.
  const isReaderFirst = page[0]?.some(([name = ""]) => isOwn(name));
  // "Malerei Huber · Weg 1 · 80339 München", or the page begins with the name, and soon comes the town.
  const start = isReaderFirst ? page.findIndex((row) => row.some(hasTown)) + 1 : 0;
  // A label, what stands behind it, and the next row of its table are no names.
  const isField = ([name = ""]: readonly string[]) => FIELD.test(plain(name).replace(/ ?:$/, ""));
  const head = page.slice(start, start + LETTERHEAD + 1).flatMap((row, i, rows) => {
    const above = rows[i - 1] ?? [];
    const isNext =
      above.length === row.length && (row.length > 1 || !/\d/.test(above.flat().join()));
    const fields = [row, isNext ? above : []].map((cells) => cells.findIndex(isField));
    return row.slice(0, Math.min(row.length, ...fields.filter((at) => at >= 0)));
  });
  const town = head.findIndex(hasTown);
  const reader = head.findIndex((parts) => parts.some((part) => own && letters(part) === own));
  // Of a logo or a crumpled line, a photo may leave a letter or two; of handwriting "Hint‘erm".
  const isName = (name: string) =>
    letters(name).length > 2 &&
    !/\p{L}[‘“„"]\p{L}/u.test(name) &&
    !/:$/.test(name) &&
    !STAMP.test(plain(name)) &&
    !SLOGAN.test(plain(name)) &&
    !isAbout(name) &&
    !HEADING.test(name);
  const letterhead = head
    .slice(0, Math.max(town, reader) + 1)
    .find(([name = ""]) => isName(name) && isSender(name));
  const senders = lines.filter((parts) => parts.length > 2 && hasTown(parts));
  // "Meisterbetrieb · Weg 1 · 80339 München" below the name doesn't repeat it.
  const top = letters(lines.slice(0, town).flat().join(""));
  const isRepeated = ([name = ""]: readonly string[]) =>
    !isAbout(name) &&
    norm(name)
      .match(/[a-z]{4,}/g)
      ?.some((word) => top.includes(word));
  // "TREUHAND KUNZ" on the top of the page, and "Treuhand Kunz" in the foot.
  const [[title = ""] = [], ...others] = lines;
  const again = others.find(([name = ""]) => isName(name) && letters(name) === letters(title));
  // Below a logo the name may stand in the foot only, above its street and town.
  const foot = page.slice(rows.findLastIndex((row) => PRICE.test(row)) + 1);
  const above = foot.flatMap((row, i) =>
    row.filter(([name = ""], column) => isName(name) && hasTown(foot[i + 1]?.[column] ?? [])),
  );
  const sender = [again, ...senders.filter(isRepeated), letterhead, ...senders, ...above]
    .map((parts) => parts?.[0] ?? "")
    .find(isSender);
  if (!sender) {
    const isPayee = (name: string) => !isBank(name) && !isAside(name, true);
    const found = foreign.find((name) => !isAside(name)) ?? foreign.find(isPayee);
    return found ?? (rows.some((row) => PREMIUM.test(plain(row))) ? foreign[0] : undefined);
  }
  // "Schreinerei", and below it "Alois Brandl"
  const [owner = ""] = head[head.findIndex(([name]) => name === sender) + 1] ?? [];
  const isTradeOnly = /^[^\s-]+$/.test(sender) && TRADE.test(plain(sender));
  if (
    isTradeOnly &&
    sender === letterhead?.[0] &&
    / /.test(owner) &&
    NAME.test(owner) &&
    isSender(owner)
  ) {
    return `${written(sender)} ${written(owner)}`;
  }
  const surname = ` ${sender.slice(sender.lastIndexOf(" ") + 1)}`;
  // "Serrurerie Haas", and below it its owner, "Pierre Haas, 10 rue des Forges"; or below a logo "Sanitär Widmann".
  const isPerson = /^\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)?$/u.test(sender);
  const firmOf = ([name = ""]: readonly string[]) =>
    name.endsWith(surname) && name.split(" ").some((word) => TRADE.test(plain(word)));
  const named = isPerson && !firmOf([sender]) ? head.find(firmOf)?.[0] : undefined;
  if (named && isName(named) && isSender(named)) return written(named);
  if (!INITIAL.test(sender)) return written(sender);
  // The small line above an address is short of room: "L. Ebert" is Schreinerei Ludwig Ebert.
  const inFull = (name: string) => name.endsWith(surname) && !INITIAL.test(name) && isSender(name);
  return lines.flat().find(inFull) ?? sender;
}
