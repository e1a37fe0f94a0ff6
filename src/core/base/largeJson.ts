// Reads JSON that is longer than a text can be: a backup with a few thousand photos is.

/** Today's browsers hold some 512 million characters in a text. */
const LONGEST = 2 ** 28;

const [BLANK, QUOTE, COMMA, COLON, LIST, BACKSLASH, LIST_END, RECORD, RECORD_END] = [
  0x20, 0x22, 0x2c, 0x3a, 0x5b, 0x5c, 0x5d, 0x7b, 0x7d,
];

/** Fails like `JSON.parse`. Lists and records above `longest` bytes are read member by member. */
export function parseLarge(json: Uint8Array, longest = LONGEST): unknown {
  const start = json.findIndex((sign) => sign > BLANK);
  const end = json.findLastIndex((sign) => sign > BLANK);
  const isList = json[start] === LIST && json[end] === LIST_END;
  const isRecord = json[start] === RECORD && json[end] === RECORD_END;
  if (json.length <= longest || !(isList || isRecord)) {
    return JSON.parse(new TextDecoder().decode(json));
  }
  const members = split(json.subarray(start + 1, end));
  if (isList) return members.map(({ value }) => parseLarge(value, longest));
  return Object.fromEntries(
    members.map(({ name, value }) => [parseLarge(name), parseLarge(value, longest)]),
  );
}

interface Member {
  name: Uint8Array;
  value: Uint8Array;
}

function split(json: Uint8Array): Member[] {
  const members: Member[] = [];
  let depth = 0;
  let isText = false;
  let nameStart = 0;
  let nameEnd = 0;
  let valueStart = 0;
  const finish = (end: number) => {
    const name = json.subarray(nameStart, nameEnd);
    members.push({ name, value: json.subarray(valueStart, end) });
  };
  for (let at = 0; at < json.length; at++) {
    const sign = json[at];
    if (sign === QUOTE) isText = !isText;
    else if (isText) at += sign === BACKSLASH ? 1 : 0;
    else if (sign === LIST || sign === RECORD) depth++;
    else if (sign === LIST_END || sign === RECORD_END) depth--;
    else if (depth > 0) continue;
    else if (sign === COLON) {
      nameEnd = at;
      valueStart = at + 1;
    } else if (sign === COMMA) {
      finish(at);
      nameStart = at + 1;
      valueStart = at + 1;
    }
  }
  if (depth !== 0 || isText) throw new SyntaxError("The text is cut off.");
  finish(json.length);
  return members;
}
