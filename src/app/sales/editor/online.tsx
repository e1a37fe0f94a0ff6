// How an offer fares that was sent to its customer as a link. The answer stands above the document.

import { fmtDateTime } from "../../../core/base/dates.ts";
import type { Doc, OnlineAnswer, OnlineOffer } from "../../../core/documents/doc.ts";
import { t } from "../../base/i18n.ts";
import { readOnly } from "../../base/roles.ts";
import { Button, Note } from "../../ui/index.tsx";
import { joins } from "./joins.ts";
import { shareOnline } from "./saving.tsx";

/**
 * An answer outweighs everything else: once there is one, the dates of sending and opening and the
 * button for the link are no longer shown.
 */
export function OnlineNote({ doc, online }: { doc: Doc; online: OnlineOffer }) {
  const { answer, sentAt, viewedAt } = online;
  // Until the part for online acceptance has joined, nothing can be compared, and the offer counts
  // as unchanged.
  const isChanged = joins.isChangedOnline?.(doc) ?? false;
  if (answer?.kind === "accept") {
    return <Accepted answer={answer} sent={online.hash} isChanged={isChanged} />;
  }
  // Acceptance has returned above, so an answer that gets here is shown as a refusal.
  if (answer) {
    return (
      <Note kind="warn" cls="answered">
        <div>
          <b>{t("Online abgelehnt am {d}", { d: fmtDateTime(answer.at) })}</b>
          <Remark text={answer.note} />
        </div>
      </Note>
    );
  }
  // Still waiting for an answer. A change since the sending turns the note into a warning, because
  // the link shows the older terms.
  return (
    <Note kind={isChanged ? "warn" : "info"} cls="online">
      <p>
        <span>{t("Online zur Annahme gesendet am {d}", { d: fmtDateTime(sentAt) })}.</span>{" "}
        <span>
          {viewedAt
            ? t("Vom Kunden geöffnet am {d}.", { d: fmtDateTime(viewedAt) })
            : t("Noch nicht geöffnet.")}
        </span>{" "}
        {isChanged && <span>{t("Seit dem Versand geändert – bitte neuen Link senden.")}</span>}
      </p>
      {joins.shareOnline && !readOnly() && (
        <Button cls="btn-secondary btn-sm" onClick={shareOnline}>
          {t("Link anzeigen")}
        </Button>
      )}
    </Note>
  );
}

interface AcceptedProps {
  answer: OnlineAnswer;
  /** The hash of the terms that the link holds. */
  sent: string;
  /**
   * Whether the offer was changed after it was sent. This is separate from the hash, which
   * compares the answer with the link.
   */
  isChanged: boolean;
}

/**
 * Two things can spoil an acceptance, and only the graver one is told: that another version was
 * accepted comes before a later change of the offer.
 */
function Accepted({ answer, sent, isChanged }: AcceptedProps) {
  // Each stroke is a list of points for one line of the signature. The points [10, 20] and [30,
  // 40] become "10,20 30,40", drawn on an area of 600 by 200.
  const { name, at, note, hash, strokes } = answer;
  // An answer without a hash proves nothing about what was accepted, so it counts as another
  // version. The note is green only if both hashes are equal and the offer is unchanged.
  const isOther = !hash || hash !== sent;
  return (
    <Note kind={isOther || isChanged ? "warn" : "ok"} cls="answered">
      <div>
        <b>{t("Online angenommen von {n} am {d}", { n: name || "—", d: fmtDateTime(at) })}</b>
        <Remark text={note} />
        {isOther ? (
          <p>
            {t("Achtung: Die angenommene Fassung stimmt nicht mit dem gesendeten Link überein.")}
          </p>
        ) : (
          isChanged && (
            <p>
              {t(
                "Das Angebot wurde danach geändert: Die Unterschrift gilt nicht für die aktuelle Fassung.",
              )}
            </p>
          )
        )}
      </div>
      {strokes && (
        <span class="signed">
          <svg viewBox="0 0 600 200" role="img" aria-label={t("Unterschrift")}>
            {strokes.map((points, i) => (
              <polyline key={i} points={points.map((point) => point.join(",")).join(" ")} />
            ))}
          </svg>
        </span>
      )}
    </Note>
  );
}

/** In the customer's own words. */
function Remark({ text }: { text: string | undefined }) {
  // An empty remark draws nothing, not a pair of empty quotation marks.
  return text ? <q>„{text}“</q> : null;
}
