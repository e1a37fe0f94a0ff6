// How an offer fares that was sent to its customer as a link.

import { fmtDateTime } from "../../../core/base/dates.ts";
import type { Doc, OnlineAnswer, OnlineOffer } from "../../../core/documents/doc.ts";
import { t } from "../../base/i18n.ts";
import { Button, Note } from "../../ui/index.tsx";
import { joins } from "./joins.ts";
import { shareOnline } from "./saving.tsx";

export function OnlineNote({ doc, online }: { doc: Doc; online: OnlineOffer }) {
  const { answer, sentAt, viewedAt } = online;
  if (answer?.kind === "accept") return <Accepted answer={answer} sent={online.hash} />;
  if (answer) {
    return (
      <Note kind="warn">
        {t("Online abgelehnt am {d}", { d: fmtDateTime(answer.at) })} <Remark text={answer.note} />
      </Note>
    );
  }
  const isChanged = joins.isChangedOnline?.(doc) ?? false;
  return (
    <Note kind={isChanged ? "warn" : "info"}>
      <p>
        {t("Online zur Annahme gesendet am {d}", { d: fmtDateTime(sentAt) })}.{" "}
        {viewedAt
          ? t("Vom Kunden geöffnet am {d}.", { d: fmtDateTime(viewedAt) })
          : t("Noch nicht geöffnet.")}{" "}
        {isChanged && t("Seit dem Versand geändert – bitte neuen Link senden.")}
      </p>
      {joins.shareOnline && (
        <Button cls="btn-secondary btn-sm" onClick={shareOnline}>
          {t("Link anzeigen")}
        </Button>
      )}
    </Note>
  );
}

function Accepted({ answer, sent }: { answer: OnlineAnswer; sent: string }) {
  const { name, at, note, hash, strokes } = answer;
  return (
    <Note kind="ok">
      <p>
        {t("Online angenommen von {n} am {d}", { n: name || "—", d: fmtDateTime(at) })}{" "}
        <Remark text={note} />
      </p>
      {(!hash || hash !== sent) && (
        <p>
          <b>
            {t("Achtung: Die angenommene Fassung stimmt nicht mit dem gesendeten Link überein.")}
          </b>
        </p>
      )}
      {strokes && (
        <svg class="signature" viewBox="0 0 600 200" role="img" aria-label={t("Unterschrift")}>
          {strokes.map((points, i) => (
            <polyline key={i} points={points.map((point) => point.join(",")).join(" ")} />
          ))}
        </svg>
      )}
    </Note>
  );
}

function Remark({ text }: { text: string | undefined }) {
  return text ? <>„{text}“</> : null;
}
