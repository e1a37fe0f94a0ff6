// Assistants start this script and speak the Model Context Protocol with it over standard input and output. It hands
// their requests to the program, whose address and key it reads anew each time from the access file.

import { readFile } from "node:fs/promises";
import { join } from "node:path";
import { type CallToolResult, McpServer } from "@modelcontextprotocol/server";
import { serveStdio } from "@modelcontextprotocol/server/stdio";
import { z } from "zod";
import program from "../../package.json" with { type: "json" };
import { METHODS, type Method } from "../../src/core/assistant/requests.ts";
import { isRecord } from "../../src/core/base/records.ts";
import { STATUS } from "../../src/core/documents/doc.ts";
import { createSystem } from "../system/index.ts";
import { ACCESS_FILE, type Access } from "./access.ts";

/**
 * An empty variable falls back to the usual place as well. The path is fixed at the start; only
 * the file's content is read again later.
 */
const FILE = process.env.PELMOR_AGENT_FILE || join(createSystem().userData, ACCESS_FILE);

/**
 * What an assistant gets to see of a method. The input schema also decides which parameters get
 * through.
 */
interface Tool {
  title: string;
  description: string;
  input: z.ZodObject;
}

/**
 * The usual number stands only in the description. The schema fills in nothing, so a request
 * without a limit goes out without one.
 */
const limit = (usual: number) =>
  z.number().int().nonnegative().optional().describe(`sonst ${usual}`);

/**
 * The record type demands an entry for each method, so the loop that registers the tools finds one
 * for every name. Plain `z.object` drops keys it doesn't know; the items of an offer are loose and
 * keep theirs.
 */
const TOOLS: Record<Method, Tool> = {
  status: {
    title: "Firma und Benutzer",
    description: "Nennt die geöffnete Firma, den angemeldeten Benutzer und was in Pelmor liegt.",
    input: z.object({}),
  },
  "customers.search": {
    title: "Kunden suchen",
    description:
      "Sucht Kunden nach Nummer, Name, Firma, Ort oder E-Mail. Jedes Wort muss vorkommen; ohne Suchtext kommen die ersten.",
    input: z.object({ query: z.string().optional(), limit: limit(10) }),
  },
  "catalog.search": {
    title: "Leistungen suchen",
    description:
      "Sucht Leistungen des Katalogs nach Name, Beschreibung oder Kategorie, mit Einheit, Nettopreis und Steuersatz.",
    input: z.object({ query: z.string().optional(), limit: limit(15) }),
  },
  "documents.list": {
    title: "Angebote und Rechnungen auflisten",
    description: "Die neuesten Angebote und Rechnungen mit Stand, Kunde und Beträgen.",
    input: z.object({
      type: z.enum(["angebot", "rechnung"]).optional(),
      status: z.enum(Object.keys(STATUS)).optional(),
      limit: limit(20).describe("höchstens 100, sonst 20"),
    }),
  },
  "invoices.open": {
    title: "Offene Rechnungen",
    description: "Alle Rechnungen, die noch nicht ganz bezahlt sind, mit offenem Betrag.",
    input: z.object({}),
  },
  "offers.createDraft": {
    title: "Angebotsentwurf anlegen",
    description:
      "Legt einen Entwurf an, den der Benutzer in Pelmor prüft. Nichts wird versendet. Vorher Kunde und Leistungen suchen und ihre Ids angeben.",
    input: z.object({
      customerId: z.string().optional(),
      customer: z.string().optional().describe("Suchtext, wenn die Id nicht bekannt ist"),
      subject: z.string().optional().describe("Betreff"),
      items: z
        .array(
          // "qty" counts too.
          z.looseObject({
            catalogId: z.string().optional().describe("Id einer Leistung des Katalogs"),
            name: z.string().optional().describe("Leistung; wird auch im Katalog gesucht"),
            description: z.string().optional(),
            quantity: z.number().optional().describe("sonst 1"),
            unit: z.string().optional().describe("z. B. m², Std, Stk"),
            price: z.number().optional().describe("netto je Einheit; sonst der Preis des Katalogs"),
          }),
        )
        .min(1)
        .max(100),
      notes: z.string().optional().describe("interne Notiz, steht nicht auf dem Angebot"),
    }),
  },
};

/**
 * Failures become a result marked as an error instead of being thrown, so the assistant can read
 * the message and tell the user what to do.
 */
async function ask(method: Method, params: unknown): Promise<CallToolResult> {
  try {
    return say(JSON.stringify(await request(method, params)));
  } catch (error) {
    return { ...say((error as Error).message), isError: true };
  }
}

const say = (text: string): CallToolResult => ({ content: [{ type: "text", text }] });

/** The program itself gives up earlier. */
const PATIENCE = 20_000;

/**
 * Sends one request to the program's endpoint and unwraps its reply. Each way to fail ends in an
 * Error whose message is meant for the user, which `ask` passes on.
 */
async function request(method: Method, params: unknown): Promise<unknown> {
  // After the key was rotated or the port changed, the next request already uses the new values,
  // without restarting this script.
  const { url, token } = await readAccess();
  const response = await fetch(`${url}/v1/${method}`, {
    method: "POST",
    headers: { authorization: `Bearer ${token}` },
    body: JSON.stringify(params),
    signal: AbortSignal.timeout(PATIENCE),
  }).catch(({ name }: Error) => {
    // The program answers a silent page with 504 after 15 seconds, so 20 seconds without a reply
    // point to something else on that port. Other failures, such as a refused connection, mean
    // that nobody listens.
    throw new Error(name === "TimeoutError" ? TAKEN : "Pelmor ist nicht geöffnet.");
  });
  // An answer that isn't JSON, or that breaks off, becomes null and is rejected by the next check.
  const answer: unknown = await response.json().catch(() => null);
  // Whoever doesn't know the key of the access file is another program, or that of another user.
  if (!isRecord(answer) || response.status === 401) throw new Error(TAKEN);
  // The program's own refusals keep their text, for instance the 503 of a page that isn't open.
  if (!response.ok) throw new Error(String(answer.error));
  return answer.result;
}

const TAKEN =
  "Unter der Adresse von Pelmor antwortet ein anderes Programm. Ob die Schnittstelle läuft, steht in Pelmor unter Einstellungen → KI-Assistent.";

/**
 * Switching the door off removes the file, so a file that can't be read is taken as switched off.
 * Closing the program leaves the file in place; that case shows up later, as a failed connection.
 */
async function readAccess(): Promise<Access> {
  try {
    return JSON.parse(await readFile(FILE, "utf8"));
  } catch {
    throw new Error(
      "Die Schnittstelle für KI-Assistenten ist ausgeschaltet. Sie wird in Pelmor unter Einstellungen → KI-Assistent eingeschaltet.",
    );
  }
}

// This call stays at the end, after the constants that its function and the requests use, such as
// `TOOLS` and `TAKEN`, have their values.
serveStdio(() => {
  const server = new McpServer({ name: "pelmor", title: "Pelmor", version: program.version });
  for (const method of METHODS) {
    const { title, description, input } = TOOLS[method];
    // Creating a draft is the one method that changes something. It adds and overwrites nothing,
    // hence no destructive hint for any tool.
    const writes = method === "offers.createDraft";
    // `replace` with a string changes the first point only, which is enough for names like
    // "customers.search", told as "customers_search". The request itself keeps the name with the
    // point.
    server.registerTool(
      // Some assistants take no points in a name.
      method.replace(".", "_"),
      {
        title,
        description,
        inputSchema: input,
        annotations: { readOnlyHint: !writes, destructiveHint: false, openWorldHint: false },
      },
      (params) => ask(method, params),
    );
  }
  return server;
});
