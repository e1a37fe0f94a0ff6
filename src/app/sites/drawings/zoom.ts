// How large a drawing is shown. While that changes, the point below the pointer stays where it is.

import type { RefObject } from "preact";
import { useEffect, useLayoutEffect, useRef, useState } from "preact/hooks";
import type { Point } from "../../../core/sites/measure.ts";

const LEAST = 0.05;
const MOST = 12;
const possible = (zoom: number) => Math.min(MOST, Math.max(LEAST, zoom));
const MARGIN = 20;
const WHEEL_STEP = 1.15;

interface Size {
  w: number;
  h: number;
}

type Place = RefObject<HTMLElement | null>;

/** `stage` is what the drawing is scrolled in, `paper` the drawing itself. */
export function useZoom(stage: Place, paper: Place, size: Size) {
  const [zoom, setZoom] = useState(1);
  /** The point of the drawing that stays where it is. */
  const kept = useRef<{ at: Point; focus: Point } | null>(null);
  /**
   * Where the wheel began to turn. A sheet smaller than its place can't be scrolled: its point comes back below the pointer
   * as soon as it can.
   */
  const turned = useRef<{ x: number; y: number; at: Point } | null>(null);

  /** Shows a whole page, and answers the zoom that does. */
  const showAll = ({ w, h }: Size): number => {
    const { clientWidth = 0, clientHeight = 0 } = stage.current ?? {};
    const room = Math.min((clientWidth - 2 * MARGIN) / w, (clientHeight - 2 * MARGIN) / h);
    const whole = possible(room);
    setZoom(whole);
    return whole;
  };

  const zoomTo = (next: number, event?: WheelEvent) => {
    const { current: area } = stage;
    const { current: surface } = paper;
    if (!area || !surface) return;
    const box = area.getBoundingClientRect();
    const focus: Point = event
      ? [event.clientX - box.left, event.clientY - box.top]
      : [area.clientWidth / 2, area.clientHeight / 2];
    const place = surface.getBoundingClientRect();
    // The newest zoom is that of the paper, also when the wheel turns faster than the screen draws.
    const now = place.width / size.w;
    const found: Point = [
      (box.left + focus[0] - place.left) / now,
      (box.top + focus[1] - place.top) / now,
    ];
    const [x, y] = event ? [event.clientX, event.clientY] : [-1, -1];
    const { current: last } = turned;
    const at = event && last?.x === x && last.y === y ? last.at : found;
    turned.current = event ? { x, y, at } : null;
    kept.current = { at, focus };
    setZoom(possible(next));
  };
  useLayoutEffect(() => {
    const { current: area } = stage;
    const { current: surface } = paper;
    if (!area || !surface || !kept.current) return;
    const { at, focus } = kept.current;
    kept.current = null;
    const box = area.getBoundingClientRect();
    const place = surface.getBoundingClientRect();
    area.scrollLeft += place.left + at[0] * zoom - (box.left + focus[0]);
    area.scrollTop += place.top + at[1] * zoom - (box.top + focus[1]);
  }, [zoom]);

  const wheel = useRef(zoomTo);
  wheel.current = zoomTo;
  const newest = useRef(zoom);
  newest.current = zoom;
  useEffect(() => {
    const { current: area } = stage;
    const turn = (event: WheelEvent) => {
      if (!event.ctrlKey && !event.metaKey) {
        turned.current = null;
        return;
      }
      event.preventDefault();
      // Two fingers on a touchpad come as many small turns, which tell exactly how far they have spread.
      const step = Math.min(WHEEL_STEP, Math.exp(Math.abs(event.deltaY) / 100));
      newest.current = possible(newest.current * (event.deltaY < 0 ? step : 1 / step));
      wheel.current(newest.current, event);
    };
    area?.addEventListener("wheel", turn, { passive: false });
    return () => area?.removeEventListener("wheel", turn);
  }, []);

  return { zoom, zoomTo, showAll };
}
