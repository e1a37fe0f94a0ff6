// One answer of Ruvo: the first sentence with the figure in it, rows like those of any list, and the way on.

import { Fragment } from "preact";
import { inLanguage, type Lang } from "../../core/base/i18n.ts";
import { t } from "../base/i18n.ts";
import { useSignals } from "../base/signal.ts";
import { routed } from "../frame/router.tsx";
import { Icon } from "../ui/index.tsx";
import type { Answer, AnswerRow, Way } from "./answer.ts";
import { fromMessage } from "./message/index.tsx";
import { makeWay } from "./talk.ts";

/**
 * The words in the answer are finished text; `lang` serves the few phrases that the view adds
 * itself.
 */
interface AnswerProps {
  answer: Answer;
  /** In which it was given; it stays. */
  lang: Lang;
}

/**
 * Calls itself for `also`, so a text with two questions gives two blocks one below the other, each
 * with its own foot and in the same language.
 */
export function AnswerView({ answer, lang }: AnswerProps) {
  // `unseen` is told within the list, so without rows it isn't shown, whatever its number. Its
  // line leads on where `more` has an address; a way that opens a message leaves it plain.
  const { say, text, rows = [], unseen = 0, note, more, also } = answer;
  return (
    <>
      <div class="answer">
        <p class="says">{say}</p>
        {text && <p>{text}</p>}
        {rows.length > 0 && (
          <ul class="rows">
            {rows.map((row, i) => (
              <li key={i}>
                <Row {...row} />
              </li>
            ))}
            {unseen > 0 && (
              <li>
                <Row
                  t={inLanguage(lang, () => t("… und {n} weitere", { n: unseen }))}
                  href={more && "href" in more ? more.href : undefined}
                />
              </li>
            )}
          </ul>
        )}
        {note && <p class="hint">{note}</p>}
        <Foot more={more} lang={lang} />
      </div>
      {also && <AnswerView answer={also} lang={lang} />}
    </>
  );
}

/**
 * The phrase is looked up inside `inLanguage`, so that it keeps to the language of the answer when
 * the user changes his own.
 */
export function Foot({ more, lang }: { more?: Way | undefined; lang: Lang }) {
  return (
    <footer>
      {more && <More way={more} />}
      <span class="local">
        <Icon name="lock" />
        {inLanguage(lang, () => t("lokal · ohne Internet"))}
      </span>
    </footer>
  );
}

function More({ way }: { way: Way }) {
  const label = `${way.label} →`;
  // The two kinds of way are told apart by `href` alone. One with a message has no address to go
  // to, hence a button.
  if ("href" in way) {
    return (
      <a href={way.href} onClick={makeWay}>
        {label}
      </a>
    );
  }
  return (
    <button type="button" class="link" onClick={() => fromMessage(way.message)}>
      {label}
    </button>
  );
}

function Row({ t: label, sub, v, bad, href }: AnswerRow) {
  // The record that is open beside the panel is marked.
  useSignals(routed.on);
  // A value with a digit in it, such as "3 / 25", is a figure and stands out in bold; one without,
  // such as "Anna, Ben", is taken for names.
  const content = (
    <>
      <span>
        {label}
        {sub && <small>{sub}</small>}
      </span>
      {v && (/\d/.test(v) ? <b class={bad ? "late" : ""}>{v}</b> : <Names of={v} isLate={bad} />)}
    </>
  );
  // Without an address the row must not look or act like a link.
  if (!href) return <div>{content}</div>;
  // A call or a mail opens no screen.
  const onClick = href.startsWith("#") ? makeWay : undefined;
  return (
    <a href={href} aria-current={href === location.hash ? "true" : undefined} onClick={onClick}>
      {content}
    </a>
  );
}

/** Lines break between names, not within one. */
function Names({ of: text, isLate }: { of: string; isLate?: boolean | undefined }) {
  // The split takes the space after each comma but leaves the comma with its name: "Anna, Ben"
  // becomes "Anna," and "Ben". The space is put back between the spans, where the line may break.
  return (
    <span class={`names ${isLate ? "late" : ""}`}>
      {text.split(/(?<=,) /).map((name, i) => (
        <Fragment key={i}>
          {i > 0 && " "}
          <span>{name}</span>
        </Fragment>
      ))}
    </span>
  );
}
