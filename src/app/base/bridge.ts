// `kxNative`, the page's door to the desktop host. The host runs this in the program's own page, before the page's
// code; it is built apart from the page, and the browser has none of it.

import { JsonBytes, pack, unpack } from "../../core/base/wire.ts";
import {
  type AgentHandler,
  type AgentRequest,
  BRIDGE,
  type Channel,
  type HostLink,
  type HostMessages,
  type KxNative,
  type PageMessages,
  type UpdateProgress,
} from "../../core/channels.ts";
import { fromPlain, type PlainFailure } from "../../core/failures.ts";

type Answer = { value: unknown } | { error: PlainFailure };

type HostMessage = { [Name in keyof HostMessages]: [Name, HostMessages[Name]] }[keyof HostMessages];

export function connect({ page, address }: HostLink): void {
  if (window !== window.top || location.href.split("#")[0] !== page) return;

  // By its own address the host tells this page from the one before a reload.
  const host = address + crypto.randomUUID();
  let onProgress: ((progress: UpdateProgress) => void) | undefined;
  const agent = Promise.withResolvers<AgentHandler>();
  let onClose: (() => Promise<boolean>) | undefined;

  function send(letter: unknown): Promise<Response> {
    return fetch(host, { method: "POST", body: new Blob(pack<Blob>(letter) as BlobPart[]) });
  }

  async function post(letter: unknown, sent = send(letter)): Promise<unknown> {
    const response = await sent;
    const answer = unpack(new Uint8Array(await response.arrayBuffer())) as Answer;
    if ("error" in answer) throw fromPlain(answer.error);
    if (!(answer.value instanceof JsonBytes)) return answer.value;
    return JSON.parse(new TextDecoder().decode(answer.value.bytes));
  }

  function tell<Name extends keyof PageMessages>(message: Name, content: PageMessages[Name]) {
    return post({ message, content });
  }

  /** Escape stops this too while the page loads, and without it the host closes a window that has unsaved content. */
  async function listen() {
    for (;;) {
      try {
        const { ok, body } = await fetch(host);
        // Another page has taken the place of this one.
        if (!ok || !body) return;
        await hear(body);
      } catch {
        await new Promise((done) => setTimeout(done, 200));
      }
    }
  }

  async function hear(body: ReadableStream<Uint8Array<ArrayBuffer>>) {
    let rest = "";
    for await (const text of body.pipeThrough(new TextDecoderStream())) {
      const lines = (rest + text).split("\n");
      rest = lines.pop() ?? "";
      for (const line of lines) receive(JSON.parse(line));
    }
  }

  function receive([name, content]: HostMessage) {
    switch (name) {
      case "update:progress":
        return onProgress?.(content);
      case "agent:req":
        return answerAgent(content);
      case "window:closing":
        return finish();
    }
  }

  async function answerAgent({ id, method, params }: AgentRequest) {
    // The program may still be loading.
    const answer = await agent.promise;
    try {
      await tell("agent:res", { id, result: await answer(method, params) });
    } catch (failure) {
      const { message, code } = failure as Error & { code?: unknown };
      await tell("agent:res", { id, error: message, code });
    }
  }

  async function finish() {
    if (!onClose || (await onClose())) await tell("window:close", null);
  }

  const early = FIRST.map((question) => ({ question, sent: send(question) }));
  for (const { sent } of early) sent.catch(() => {});

  const ask = (channel: Channel) =>
    function request(...args: unknown[]) {
      const isAsked = ({ question }: { question: Question }) =>
        question.channel === channel && question.args[0] === args[0];
      const asked = early.findIndex(isAsked);
      const [first] = asked < 0 ? [] : early.splice(asked, 1);
      return post({ channel, args }, first?.sent);
    };
  const channels = Object.entries(BRIDGE).map(([name, channel]) => [name, ask(channel)]);
  const kxNative = {
    ...(Object.fromEntries(channels) as Pick<KxNative, keyof typeof BRIDGE>),
    onUpdateProgress(listener) {
      onProgress = listener;
    },
    onAgent: agent.resolve,
    onClose(handler) {
      onClose = handler;
    },
  } satisfies KxNative;
  Object.defineProperty(window, "kxNative", { value: Object.freeze(kxNative), enumerable: true });

  let isReloading = false;
  addEventListener("beforeunload", (event) => {
    // The host sees that the page holds the window back and sends "window:closing".
    if (onClose && !isReloading) event.preventDefault();
  });
  stayOnPage(page, kxNative.openExternal, () => {
    isReloading = true;
  });
  listen();
}

interface Question {
  channel: Channel;
  args: unknown[];
}

/** Every page begins with these: the answers come while the browser is still reading it. */
const FIRST: Question[] = [
  { channel: "profiles:get", args: [] },
  { channel: "store:get", args: ["meta"] },
  { channel: "root:info", args: [] },
];

/** The window shows this page and no other; a few kinds of links open outside. */
function stayOnPage(page: string, open: (address: string) => unknown, onReload: () => void) {
  function openOutside(address: string) {
    if (OUTSIDE.test(address)) open(address);
  }

  navigation.addEventListener("navigate", (event) => {
    if (event.navigationType === "reload") onReload();
    if (event.downloadRequest !== null || event.destination.url.split("#")[0] === page) return;
    event.preventDefault();
    openOutside(event.destination.url);
  });

  window.open = (address) => {
    if (address) openOutside(String(address));
    return null;
  };
  const onLink = (event: MouseEvent) => {
    const link = event.composedPath().find((node) => node instanceof HTMLAnchorElement);
    if (!link || event.defaultPrevented || event.button > 1) return;
    const hasModifier = event.ctrlKey || event.shiftKey || event.metaKey || event.button === 1;
    if (!hasModifier && /^(_self|_top|_parent)?$/i.test(link.target)) return;
    event.preventDefault();
    openOutside(link.href);
  };
  addEventListener("click", onLink);
  addEventListener("auxclick", onLink);

  // An application window leaves the browser's own keys to the page first.
  addEventListener("keydown", (event) => {
    const isCommand = (event.ctrlKey || event.metaKey) && !event.altKey;
    if (event.key === "F5" || (isCommand && BROWSER_KEYS.has(event.key.toLowerCase()))) {
      event.preventDefault();
    }
  });
  // The browser's menu offers spelling and the clipboard, which only text has a use for.
  addEventListener("contextmenu", (event) => {
    const isText = event
      .composedPath()
      .some((node) => node instanceof HTMLElement && isField(node));
    if (!isText && !getSelection()?.toString()) event.preventDefault();
  });
}

const isField = (node: HTMLElement) =>
  node.isContentEditable || node.matches("input, textarea, select");

/** Mail, telephone, and the maps that the program links to. */
const OUTSIDE = /^(mailto:|tel:|https:\/\/(www\.openstreetmap\.org|www\.google\.com\/maps)\/)/i;

/** New windows and tabs, reload, open, save, print, source, history, downloads, bookmarks. */
const BROWSER_KEYS = new Set("ntrospuhjd");
