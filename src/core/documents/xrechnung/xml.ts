// Writes XML as text. A name may carry attributes: `ram:ID schemeID="VA"`.

type Part = string | false | undefined;

/** An element with text in it. */
export function leaf(name: string, text: unknown): string {
  return element(name, escapeXml(String(text ?? "")));
}

/** An element on one line; parts that are false or empty are left out. */
export function element(name: string, ...parts: Part[]): string {
  let content = "";
  for (const part of parts) if (part) content += part;
  return `<${name}>${content}</${tagOf(name)}>`;
}

/** An element whose parts stand on lines of their own. */
export function block(name: string, ...parts: Part[]): string {
  let content = "";
  for (const part of parts) if (part) content += `${part}\n`;
  return `<${name}>\n${content}</${tagOf(name)}>`;
}

function tagOf(name: string): string {
  const end = name.indexOf(" ");
  return end < 0 ? name : name.slice(0, end);
}

const ENTITIES: Record<string, string> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "'": "&apos;",
};

/** The signs with a meaning in XML, and those that it forbids: one of them, pasted in, and no reader opens the file. */
const SPECIAL = /[&<>"']|[^\t\n\r\u0020-\uD7FF\uE000-\uFFFD\u{10000}-\u{10FFFF}]/gu;

function escapeXml(text: string): string {
  return text.replace(SPECIAL, (sign) => ENTITIES[sign] ?? "");
}
