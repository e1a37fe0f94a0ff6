// Ruvo beside every screen: a button in the corner, and the sheet of questions and answers that it opens.

import { useEffect, useLayoutEffect, useRef } from "preact/hooks";
import { getLang } from "../../core/base/i18n.ts";
import { t } from "../base/i18n.ts";
import { useKept } from "../base/kept.ts";
import { useSignals } from "../base/signal.ts";
import { begin } from "../frame/beginnings.ts";
import { ifStayed } from "../frame/router.tsx";
import { Button, GrowArea, Icon, IconButton } from "../ui/index.tsx";
import { AnswerView, Foot } from "./answerView.tsx";
import { fromMessage } from "./message/index.tsx";
import { prepare } from "./message/prepare.ts";
import { mayDraft } from "./message/work.ts";
import { makeWay, onTalk, put, reword, talk, toggle } from "./talk.ts";
import { EXAMPLES } from "./unanswered.ts";
import "./panel.css";

export function Ruvo() {
  // The talk lives outside the components and is changed in place, so the signal is what has them
  // drawn again.
  useSignals(onTalk);
  const button = useRef<HTMLButtonElement>(null);
  // The effect below also runs when the component first appears, so the panel starts closed.
  const lang = getLang();
  // The panel would speak two languages.
  useLayoutEffect(() => toggle(false), [lang]);
  // Tells a close by the user from one by a change of language or by makeWay: only after the first
  // does the button take the focus. A ref will do, as nothing drawn depends on it.
  const isLeft = useRef(false);
  useLayoutEffect(() => {
    // The focus can move only after the redraw, because a hidden button can't take it.
    if (isLeft.current) button.current?.focus();
    isLeft.current = false;
  }, [talk.isOpen]);
  // The mark is set before toggle, so that it is there when the effect above runs.
  const close = () => {
    isLeft.current = true;
    toggle(false);
  };
  // The button is hidden rather than removed, which keeps its ref valid while the panel is open.
  return (
    <>
      <button
        type="button"
        ref={button}
        class="btn btn-secondary ruvo-open"
        title={t("Ruvo fragen")}
        aria-label="Ruvo"
        hidden={talk.isOpen}
        onClick={() => toggle(true)}
      >
        <Icon name="bot" />
        <span>Ruvo</span>
      </button>
      {talk.isOpen && <Panel onClose={close} />}
    </>
  );
}

/**
 * Exists only while the panel is open. Questions and answers are kept in `talk`, so they are still
 * there when it opens again.
 */
function Panel({ onClose }: { onClose(): void }) {
  const log = useRef<HTMLDivElement>(null);
  const { entries } = talk;
  // What is typed here may be an order.
  useEffect(prepare, []);
  // At the end; but a long answer is read from its beginning, and a long question leaves no room for it.
  useLayoutEffect(() => {
    // Before the first question there is nothing to scroll to.
    const question = log.current?.querySelector(".asked:last-of-type");
    if (!log.current || !question) return;
    // In a log 600 pixels high, a question of 310 is scrolled past to its answer, while one of 290
    // stays at the top with the answer below it.
    const isLong = question.clientHeight > log.current.clientHeight / 2;
    (isLong ? question.nextElementSibling : question)?.scrollIntoView({ block: "start" });
  }, [entries]);
  const ask = (question: string) => {
    // Noted before put, since answering may itself open a page and change the address.
    const before = location.hash;
    const answer = put(question);
    // Compared with undefined because an empty message counts too: the button "Aus Nachricht"
    // passes one to open the dialog.
    if (answer?.message !== undefined) fromMessage(answer.message, answer.type);
    // The panel makes way first, then what was asked for begins.
    if (answer?.begins) {
      makeWay();
      begin(answer.begins);
    }
    // The answer said "Geöffnet." as soon as the page was called for. If the user stays on the old
    // page after all, that word is corrected in the answer already shown.
    if (answer && location.hash !== before)
      ifStayed(() => reword(answer, answer.say.replace(t("Geöffnet."), t("Nicht geöffnet."))));
  };
  return (
    <section
      class="ruvo"
      aria-label="Ruvo"
      onKeyDown={(event) => {
        // While a character is being composed, Escape belongs to the input method and must not
        // close the panel.
        if (event.key !== "Escape" || event.isComposing) return;
        event.preventDefault();
        onClose();
      }}
    >
      <header>
        <Icon name="bot" />
        <div>
          <h2>Ruvo</h2>
          <small>{t("Ihr Assistent · lokal, ohne Internet")}</small>
        </div>
        <IconButton icon="x" label={t("Schließen")} onClick={onClose} />
      </header>
      <div
        class="ruvo-log"
        role="log"
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the keys scroll it.
        tabIndex={0}
        ref={log}
      >
        <div>
          {entries.length === 0 && <Greeting onAsk={ask} />}
          {entries.map((entry, i) =>
            "question" in entry ? (
              <p key={i} class="asked">
                {entry.question}
              </p>
            ) : (
              <AnswerView key={i} {...entry} />
            ),
          )}
        </div>
      </div>
      <Suggestions onAsk={ask} />
      <Question onAsk={ask} />
    </section>
  );
}

interface Asking {
  onAsk(question: string): void;
}

/**
 * The examples are asked as they are shown, in the language in use, so the question in the log
 * reads like the button.
 */
function Greeting({ onAsk }: Asking) {
  return (
    <>
      <div class="answer">
        <p>
          {t(
            "Hallo, ich bin Ruvo. Ich beantworte Fragen zu Ihren Rechnungen, Angeboten, Baustellen, Stunden und Fristen und mache aus Kundennachrichten Entwürfe – alles auf diesem Computer, ohne Internet.",
          )}
        </p>
        <Foot lang={getLang()} />
      </div>
      <div class="examples">
        {EXAMPLES.map((example) => (
          <button type="button" key={example} onClick={() => onAsk(t(example))}>
            {t(example)}
            <Icon name="chevronRight" cls="sm" />
          </button>
        ))}
      </div>
    </>
  );
}

/** What could be asked next, and the way that is always there. */
function Suggestions({ onAsk }: Asking) {
  // Chips belong to the last answer alone; after a question, or in an empty talk, there are none.
  const last = talk.entries.at(-1);
  const chips = (last && "answer" in last && last.answer.chips) || [];
  if (chips.length === 0 && !mayDraft()) return null;
  return (
    <div class="asks">
      {chips.map((chip) => (
        <Button key={chip} cls="btn-secondary btn-sm" onClick={() => onAsk(chip)}>
          {chip}
        </Button>
      ))}
      {mayDraft() && (
        <Button cls="btn-secondary btn-sm" icon="sparkle" onClick={() => fromMessage("")}>
          {t("Aus Nachricht")}
        </Button>
      )}
    </div>
  );
}

/**
 * The text being typed is kept in `talk` as well, so closing the panel doesn't lose it.
 */
function Question({ onAsk }: Asking) {
  const [{ typed, entries }, change] = useKept(talk);
  const form = useRef<HTMLFormElement>(null);
  // A suggestion that was pressed is gone with its answer, and the focus with it.
  useLayoutEffect(() => form.current?.querySelector("textarea")?.focus(), [entries]);
  const send = () => {
    // What is drawn may be a letter behind.
    const question = talk.typed;
    // The field is emptied before the question is asked, since the answer may close the panel or
    // lead to another page.
    change({ typed: "" });
    onAsk(question);
  };
  return (
    <form
      ref={form}
      onSubmit={(event) => {
        // Otherwise the browser would submit the form itself and load the page anew.
        event.preventDefault();
        send();
      }}
    >
      <GrowArea
        value={typed}
        onChange={(typed) => change({ typed })}
        aria-label={t("Fragen Sie Ruvo …")}
        placeholder={t("Fragen Sie Ruvo …")}
        onKeyDown={(event) => {
          // Shift+Enter stays a line break, and an Enter that confirms a composed character sends
          // nothing.
          if (event.key !== "Enter" || event.shiftKey || event.isComposing) return;
          event.preventDefault();
          send();
        }}
      />
      <IconButton type="submit" icon="send" label={t("Senden")} />
    </form>
  );
}
