// What was measured, drawn over the page. Labels and dots keep their size on the screen at every zoom.

import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { fmtNum } from "../../../core/base/money.ts";
import type { Drawing, Mark } from "../../../core/sites/drawing.ts";
import { type Point, type Room, value } from "../../../core/sites/measure.ts";
import type { Draft } from "./viewer.tsx";

/**
 * Draws the marks of one page as SVG over the drawing, along with the draft that is being measured
 * and a ring around a chosen room. Points are in units of the page, as the view box has the page's
 * size. `Overlay` passes the factor `k` to dots and labels so that they undo the zoom, while the
 * shapes grow with the page. `valueText` words a measured value, for the labels here and for the
 * list beside the drawing.
 */
export function valueText(
  plan: Drawing,
  mark: { page: number; type: Mark["type"]; pts: readonly Point[] },
): string {
  // Null, for which there is no value, becomes a dash. A value of 0 is still printed as a number.
  const found = value(plan, mark);
  return found === null ? "—" : `${fmtNum(found, 2, 2)} ${mark.type === "area" ? "m²" : "m"}`;
}

interface OverlayProps {
  plan: Drawing;
  page: number;
  size: { w: number; h: number };
  zoom: number;
  /** A mark's id, or "r" and the number of a room. */
  chosen: string;
  rooms: readonly Room[];
  draft: Draft | null;
  /**
   * The loose end of the draft, drawn as if it were its next point. Null leaves just the points
   * already set.
   */
  cur: Point | null;
}

export function Overlay(props: OverlayProps) {
  const { plan, page, size, zoom, chosen, rooms, draft, cur } = props;
  // At zoom 2 this is 0.5: a dot gets the radius 3.5 × 0.5 = 1.75 units, which the zoom brings
  // back to 3.5 on the screen.
  const k = 1 / zoom;
  const marks = plan.marks.filter((mark) => mark.page === page);
  // "r0" is the first room. If what follows the "r" is no index of a room, the result is undefined
  // and no ring is drawn.
  const room = chosen.startsWith("r") ? rooms[Number(chosen.slice(1))] : undefined;
  // A new array, so the loose end never gets into the points of the draft itself.
  const line = draft && [...draft.pts, ...(cur ? [cur] : [])];
  return (
    <svg class="overlay" viewBox={`0 0 ${size.w} ${size.h}`} aria-hidden="true">
      {marks.map((mark) => (
        <g key={mark.id} class={`${mark.type} ${mark.id === chosen ? "chosen" : ""}`}>
          <Shape pts={mark.pts} isArea={mark.type === "area"} />
          <Dots pts={mark.pts} k={k} />
        </g>
      ))}
      {/* The room next door must not cover a number. */}
      {marks.map((mark) => (
        <Tip
          key={mark.id}
          at={anchorOf(mark)}
          by={6}
          k={k}
          text={`${mark.label} · ${valueText(plan, mark)}`}
        />
      ))}
      {room && (
        <g class="area">
          <circle class="ring" cx={room.x} cy={room.y} r={26 * k} />
        </g>
      )}
      {draft && line && (
        <g class="draft">
          <Shape pts={line} isArea={draft.type === "area" && line.length > 2} />
          <Dots pts={draft.pts} k={k} />
          {cur && (draft.type === "len" || draft.type === "area") && (
            <Tip
              at={cur}
              by={10}
              k={k}
              text={valueText(plan, { page, type: draft.type, pts: line })}
            />
          )}
        </g>
      )}
    </svg>
  );
}

function anchorOf({ type, pts }: Mark): Point {
  // A length carries its label at its last point.
  if (type === "len") return pts.at(-1) ?? [0, 0];
  // An area carries it at the mean of its corners: (0,0), (4,0), (4,2) and (0,2) give (2,1). For
  // an angled shape this point can lie outside the area.
  const mean = (axis: 0 | 1) => pts.reduce((sum, point) => sum + point[axis], 0) / pts.length;
  return [mean(0), mean(1)];
}

function Shape({ pts, isArea }: { pts: readonly Point[]; isArea: boolean }) {
  // Each point turns into "x,y" when joined, so [[0,0],[4,2]] becomes "0,0 4,2", the form that SVG
  // expects.
  const points = pts.join(" ");
  return isArea ? <polygon points={points} /> : <polyline points={points} />;
}

function Dots({ pts, k }: { pts: readonly Point[]; k: number }) {
  return (
    <>
      {pts.map(([x, y], i) => (
        <circle key={i} cx={x} cy={y} r={3.5 * k} />
      ))}
    </>
  );
}

interface TipProps {
  at: Point;
  by: number;
  k: number;
  text: string;
}

function Tip({ at: [x, y], by, k, text }: TipProps) {
  const words = useRef<SVGTextElement>(null);
  // Starts at 0, so the first width rests on 6.6 units per character: ten characters give 66, plus
  // 8 for the margins. The effect then measures the real text before the browser paints, and the
  // larger of the two widths wins.
  const [length, setLength] = useState(0);
  // In capitals or a wide font the end would stand white on white.
  useLayoutEffect(() => setLength(words.current?.getComputedTextLength() ?? 0), [text]);
  return (
    <g transform={`translate(${x + by * k} ${y - by * k}) scale(${k})`}>
      <rect x={-4} y={-15} width={Math.max(text.length * 6.6, length) + 8} height={20} rx={6} />
      <text ref={words} font-size={12}>
        {text}
      </text>
    </g>
  );
}
