// The conversation with Ruvo, in memory only: its answers hold the firm's data.

import { getLang, type Lang } from "../../core/base/i18n.ts";
import { t } from "../base/i18n.ts";
import { keep } from "../base/kept.ts";
import { signal } from "../base/signal.ts";
import type { Answer } from "./answer.ts";
import { ask } from "./ask.ts";

/** `lang` is the language in which it was given. */
type Entry = { question: string } | { answer: Answer; lang: Lang };

const MOST_ENTRIES = 60;
const NARROW = 760;

export const talk = keep({
  isOpen: false,
  entries: [] as readonly Entry[],
  /** The question that is being typed. */
  typed: "",
});

const changed = signal();
export const onTalk = changed.on;

/** Without a value it opens what is closed and closes what is open. */
export function toggle(open = !talk.isOpen): void {
  talk.isOpen = open;
  changed.tell();
}

/** Where the panel covers most of the screen, it makes way for the one that a link leads to. */
export function makeWay(): void {
  if (innerWidth < NARROW) toggle(false);
}

/** Answers nothing for an empty question. */
export function put(text: string): Answer | null {
  const question = text.trim();
  const answer = reply(question);
  if (!answer) return null;
  talk.entries = [...talk.entries, { question }, { answer, lang: getLang() }].slice(-MOST_ENTRIES);
  changed.tell();
  return answer;
}

/** What an answer said has turned out otherwise. */
export function reword(answer: Answer, say: string): void {
  const isIt = (entry: Entry) => "answer" in entry && entry.answer === answer;
  talk.entries = talk.entries.map((entry) =>
    isIt(entry) ? { ...entry, answer: { ...answer, say } } : entry,
  );
  changed.tell();
}

function reply(question: string): Answer | null {
  try {
    return ask(question);
  } catch (error) {
    // An answer that fails must not end the conversation.
    console.error(error);
    const reason = error instanceof Error ? error.message : String(error);
    return { say: `${t("Das konnte ich nicht auswerten.")} (${reason})` };
  }
}
