// A document beside its form, as it will be printed.

import { useEffect, useRef, useState } from "preact/hooks";
import { useChanges } from "../base/changes.ts";
import { T, t, tColon, tFailure, tn } from "../base/i18n.ts";
import { SvgPage } from "../sales/output/index.ts";
import { Note } from "../ui/index.tsx";

/** The pages follow when the typing rests. */
const REST = 250;

interface PreviewProps {
  /** Answers one drawing a page. `again` is for pictures that arrive later. */
  draw(again: () => void): readonly string[] | Promise<readonly string[]>;
  isCounted?: boolean;
  /** Said while there is nothing to draw. */
  empty?: string | undefined;
}

/** Each record has its own: give it the record's id as its key. */
export function Preview({ draw, isCounted, empty }: PreviewProps) {
  const changes = useChanges();
  const [sheets, setSheets] = useState<readonly string[] | null>(null);
  const [error, setError] = useState("");
  const [arrived, setArrived] = useState(0);
  const newest = useRef(0);
  useEffect(() => {
    const own = ++newest.current;
    const follow = async () => {
      try {
        const drawn = await draw(() => setArrived((n) => n + 1));
        // An older run may need longer than the one that follows it.
        if (own !== newest.current) return;
        setSheets(drawn);
        setError("");
      } catch (reason) {
        // The pages as they were are better than none.
        console.error(reason);
        if (own === newest.current) setError(tFailure(reason));
      }
    };
    const timer = setTimeout(follow, sheets ? REST : 0);
    return () => {
      newest.current++;
      clearTimeout(timer);
    };
  }, [changes, arrived]);
  const count = sheets?.length ?? 0;
  return (
    <aside class="desk">
      <div class="desk-bar">
        <h2>
          <T k="Vorschau" />
        </h2>
        {isCounted && count > 0 && (
          <span class="small dim">{tn(count, "{n} Seite", "{n} Seiten")}</span>
        )}
      </div>
      <div class="sheets">
        {error && (
          <Note kind="err">{`${tColon("Die Vorschau konnte nicht erstellt werden")} ${error}`}</Note>
        )}
        {!error && empty && <p class="hint">{empty}</p>}
        {sheets?.map((svg, i) => (
          <div key={i} class="paper" role="img" aria-label={t("Seite {n}", { n: i + 1 })}>
            <SvgPage svg={svg} cls="page-svg" />
          </div>
        ))}
      </div>
    </aside>
  );
}
