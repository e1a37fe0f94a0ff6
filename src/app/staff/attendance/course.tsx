// A day as a line: what somebody did when, from five in the morning to nine in the evening or as long as he worked.

import { parseISO } from "../../../core/base/dates.ts";
import {
  bad,
  type Day,
  hm,
  KIND,
  placeName,
  type Segment,
  ST,
} from "../../../core/staff/attendance/index.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";

/**
 * Draws a day to scale: segments become bars, and refused or doubtful stamps become marks on top,
 * held within the edges of the track. Positions are shares of the span between from and to. With
 * the usual 16 hours from 5 to 21, work from 7 to 12 starts at 12.50% and is 31.25% wide.
 */
export function Course({ day }: { day: Day }) {
  const { segs, stamps, startAt, endAt, iso } = day;
  const first = segs[0];
  const last = segs.at(-1);
  if (!first || !last) return <span class="track" />;
  // setHours answers in milliseconds, which makes it comparable with the segment. Work from 4
  // o'clock moves the left edge to 4. Just the first and the last segment are looked at, so they
  // must be in order of time.
  const from = Math.min(parseISO(iso).setHours(5), first.from);
  const to = Math.max(parseISO(iso).setHours(21), last.to);
  const percent = (length: number) => `${((length / (to - from)) * 100).toFixed(2)}%`;
  // The least width of a bar, so that a very short segment can still be seen: about 3.8 minutes on
  // a track of 16 hours.
  const least = (to - from) * 0.004;
  return (
    <span class="track" title={`${hm(startAt ?? from)}–${endAt === null ? "…" : hm(endAt)}`}>
      {segs.map((seg) => (
        <i
          key={seg.from}
          data-kind={seg.kind}
          class={seg.open ? "open" : undefined}
          style={{
            left: percent(seg.from - from),
            width: percent(Math.max(seg.to - seg.from, least)),
          }}
          title={`${hm(seg.from)}–${seg.open ? "…" : hm(seg.to)} · ${placeOf(seg)}`}
        />
      ))}
      {stamps
        .filter((stamp) => stamp.ok === false || bad(stamp))
        .map(({ id, at, st }) => (
          <b
            key={id}
            style={{ left: percent(Math.min(Math.max(at, from), to) - from) }}
            title={`${hm(at)} · ${t(ST[st].label)}`}
          />
        ))}
    </span>
  );
}

/**
 * A site whose name comes out blank falls through to the label of its kind, so there is a text in
 * either case.
 */
export function placeOf({ kind, site }: Pick<Segment, "kind" | "site">): string {
  return (kind === "site" && placeName(firm(), site)) || t(KIND[kind]);
}

/**
 * The order here is the order on screen. "as const" keeps the literal types with which KIND can be
 * indexed.
 */
const LEGEND = ["site", "firm", "travel", "material", "pause"] as const;

export function Legend() {
  return (
    <ul class="legend">
      {LEGEND.map((kind) => (
        <li key={kind}>
          <span class="track">
            <i data-kind={kind} />
          </span>
          {t(KIND[kind])}
        </li>
      ))}
      <li>
        <span class="track">
          <b />
        </span>
        {t("zu prüfen")}
      </li>
    </ul>
  );
}
