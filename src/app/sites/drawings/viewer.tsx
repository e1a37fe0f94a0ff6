// A drawing in the whole window, to measure on. Points are kept in units of the drawing, so they stay where they are at
// every zoom.

import { useEffect, useRef, useState } from "preact/hooks";
import { rounded } from "../../../core/base/money.ts";
import { byId, uid } from "../../../core/base/records.ts";
import { tr } from "../../../core/documents/doclang/index.ts";
import type { Drawing } from "../../../core/sites/drawing.ts";
import {
  dist,
  ofRatio,
  type PageText,
  type Point,
  scaleOf,
  sharpness,
} from "../../../core/sites/measure.ts";
import { useChanges } from "../../base/changes.ts";
import { t, tColon, tFailure } from "../../base/i18n.ts";
import { langOf } from "../../sales/output/index.ts";
import {
  Button,
  Icon,
  IconButton,
  modal,
  Note,
  Seg,
  Spin,
  toast,
  topModal,
} from "../../ui/index.tsx";
import { mayChange, siteOf } from "../records.ts";
import { askLength } from "./calibrate.tsx";
import { Overlay } from "./overlay.tsx";
import { Panel } from "./panel.tsx";
import { changePlan } from "./records.ts";
import { openSheet, type Sheet } from "./sheet.ts";
import { openExternal } from "./store.ts";
import { useZoom } from "./zoom.ts";

/**
 * With `pan` a click sets no point. `len` and `area` leave a mark in the record, `cal` only sets
 * the scale of the page and then hands over to `len`.
 */
export type Tool = "pan" | "len" | "area" | "cal";

/**
 * What is being drawn, kept in the viewer alone until `finish` makes a mark of it. Another tool or
 * another page discards it.
 */
export interface Draft {
  type: Tool;
  /**
   * Never empty: a draft begins with its first point, and taking back the last one ends it.
   */
  pts: Point[];
}

/**
 * Hands over ids instead of the record, as the record may be replaced while the window is open.
 */
export function view(siteId: string, planId: string): void {
  const dialog = modal({
    size: "full",
    cls: "viewer",
    isLive: true,
    body: <Viewer siteId={siteId} planId={planId} close={() => dialog.close()} />,
  });
}

const BUTTON_STEP = 1.25;
/** In screen pixels. */
const DRAG = 5;
/**
 * In screen pixels as well, so closing an area takes the same care at every zoom. A click 18 units
 * from the first corner is 9 pixels away at zoom 0.5 and closes it; at zoom 2 it is 36 away and
 * adds a corner.
 */
const NEAR = 10;

const HINTS = {
  pan: "Ziehen zum Verschieben · Strg + Mausrad zum Zoomen",
  len: "Punkte anklicken · Doppelklick oder Enter beendet · Esc bricht ab",
  area: "Ecken anklicken · Doppelklick, Enter oder Klick auf den ersten Punkt schließt die Fläche",
  cal: "Zwei Punkte einer bekannten Strecke anklicken, z. B. eine Bemaßung",
} as const satisfies Record<Tool, string>;

interface ViewerProps {
  siteId: string;
  planId: string;
  close(): void;
}

/**
 * Looks the record up at each rendering. If it is removed meanwhile, the notice takes the place of
 * `Opened`, whose cleanup then closes the file.
 */
function Viewer({ siteId, planId, close }: ViewerProps) {
  useChanges();
  const plan = byId(siteOf(siteId)?.plans, planId);
  return plan ? (
    <Opened siteId={siteId} plan={plan} close={close} />
  ) : (
    <>
      <Note kind="err">{t("Plan nicht gefunden")}</Note>
      <Button onClick={close}>{t("Schließen")}</Button>
    </>
  );
}

interface OpenedProps {
  siteId: string;
  plan: Drawing;
  close(): void;
}

/**
 * One effect opens the file, a second one loads each page from it. What a handler must read before
 * the next rendering stands in refs, the rest in state.
 */
function Opened({ siteId, plan, close }: OpenedProps) {
  const { id } = plan;
  const stage = useRef<HTMLDivElement>(null);
  const paper = useRef<HTMLDivElement>(null);
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const [error, setError] = useState("");
  const [page, setPage] = useState(1);
  /** `fit` is the zoom that shows the whole page; 0 until that is known. */
  const [size, setSize] = useState({ w: 800, h: 600, fit: 0 });
  // Null until the page has been read, and for good with a picture, which has no text.
  const [text, setText] = useState<PageText | null>(null);
  const { zoom, zoomTo, showAll } = useZoom(stage, paper, size);
  const [tool, setTool] = useState<Tool>("pan");
  const [hint, setHint] = useState("");
  const [chosen, choose] = useState("");
  // A changed ref draws nothing by itself; counting up here does.
  const [, redraw] = useState(0);
  /** Several clicks may come before the next drawing. */
  const open = useRef<{ draft: Draft | null; cur: Point | null }>({ draft: null, cur: null });
  /** Who takes a scale away that was read doesn't get it again. */
  const seen = useRef(new Set<number>());

  // Writes the ref at once, so that a second click builds on the first even before anything is
  // drawn. The place of the pointer lasts as long as a draft does and goes with it.
  const setDraft = (draft: Draft | null) => {
    open.current = { draft, cur: draft && open.current.cur };
    redraw((n) => n + 1);
  };

  // ---- Opening and pages ----

  useEffect(() => {
    // Both belong to this run of the effect. If the window closes while the file is still opening,
    // the cleanup finds nothing to close, and the sheet is closed when it arrives.
    let opened: Sheet | undefined;
    let isHere = true;
    openSheet(plan, offered(siteId, "Raum")).then(
      (found) => {
        opened = found;
        if (isHere) setSheet(found);
        else found.close();
      },
      (reason) => {
        console.error(reason);
        if (isHere) setError(tFailure(reason));
      },
    );
    // Runs for another drawing or at the end, not for a new record with the same id: marks and
    // scales change the record often, and the file need not be opened again for that.
    return () => {
      isHere = false;
      opened?.close();
    };
  }, [id]);

  useEffect(() => {
    if (!sheet) return;
    let isHere = true;
    // A failure on one page must not hide the next: while an error is set, the note stands in
    // place of the sheet.
    setError("");
    setDraft(null);
    setText(null);
    choose("");
    const load = async () => {
      const found = await sheet.size(page);
      // Whoever turns the page during a wait starts a new run; the answer for the old page is
      // dropped here and again after reading.
      if (!isHere) return;
      // `showAll` gets the size just found, since the state still holds that of the page before. A
      // `fit` above 0 also lets the overlay appear.
      setSize({ ...found, fit: showAll(found) });
      const read = await sheet.read(page);
      if (!isHere) return;
      setText(read);
      // `seen` lasts as long as this window: opened anew, a page still without a scale is offered
      // the one from its text again.
      if (!seen.current.has(page)) takeScale(siteId, id, page, read);
      seen.current.add(page);
    };
    load().catch((reason) => isHere && setError(tFailure(reason)));
    return () => {
      isHere = false;
    };
  }, [sheet, page]);

  // ---- Drawing ----

  const pick = (next: Tool) => {
    setTool(next);
    setHint(t(HINTS[next]));
    setDraft(null);
    // Another computer may have replaced the record while the length was asked for.
    const current = byId(siteOf(siteId)?.plans, id);
    // Only a reminder: points can be set without a scale, and the mark is stored all the same.
    if ((next === "len" || next === "area") && current && !scaleOf(current, page)) {
      toast(
        t(
          "Noch kein Maßstab: wählen Sie ihn rechts oder kalibrieren Sie mit einer bekannten Strecke.",
        ),
        { kind: "info" },
      );
    }
  };

  // Ends a draft by double click, Enter or a click on the first corner. The draft is taken away
  // first, so a double click on that corner, which gets here twice, leaves one mark. A calibration
  // or a draft with too few points is dropped without a mark.
  const finish = () => {
    const { draft } = open.current;
    setDraft(null);
    if (!draft || (draft.type !== "len" && draft.type !== "area")) return;
    const { type, pts } = draft;
    if (pts.length < (type === "area" ? 3 : 2)) return;
    // Made out here because the choice and the search for the field below need the same id.
    const mark = uid();
    changePlan(siteId, id, ({ marks }) => {
      // Counts the marks of this type on all pages: with two lengths on page 1, the first on page
      // 2 gets number 3.
      const n = marks.filter((other) => other.type === type).length + 1;
      const label = `${offered(siteId, type === "area" ? "Fläche" : "Länge")} ${n}`;
      const exact = pts.map(([x, y]): [number, number] => [rounded(x, 2), rounded(y, 2)]);
      marks.push({ id: mark, page, type, pts: exact, label });
    });
    choose(mark);
    // The next task finds the row drawn.
    setTimeout(() => {
      document.querySelector<HTMLInputElement>(`[data-mark="${mark}"]`)?.select();
    });
  };

  // From the window to units of the drawing. The box of the paper already moves with scrolling, so
  // that isn't added: with its left edge at 100 and a zoom of 2, a click at 300 lies at 100.
  const placeOf = (event: MouseEvent): Point => {
    const { left = 0, top = 0 } = paper.current?.getBoundingClientRect() ?? {};
    return [(event.clientX - left) / zoom, (event.clientY - top) / zoom];
  };

  const click = (event: MouseEvent) => {
    // The second click of a double click ends the drawing.
    if (tool === "pan" || event.button !== 0 || event.detail > 1 || !sheet) return;
    const point = placeOf(event);
    const [x, y] = point;
    // The stage can be larger than the sheet; a click beside it sets no point.
    if (x < 0 || y < 0 || x > size.w || y > size.h) return;
    const { draft } = open.current;
    if (!draft) return setDraft({ type: tool, pts: [point] });
    const [first] = draft.pts;
    // With three corners there is an area to close. Before that, a click near the first corner is
    // one more point.
    const isClosing = draft.type === "area" && draft.pts.length > 2;
    if (isClosing && first && dist(first, point) * zoom < NEAR) return finish();
    const pts = [...draft.pts, point];
    if (draft.type !== "cal" || !first) return setDraft({ ...draft, pts });
    // Gone before the question is asked, so the keys below leave Enter and Escape to the dialog.
    setDraft(null);
    // The answer may come much later. It goes to the page that was clicked, and `pick` follows the
    // change so that it finds the new scale and gives no reminder.
    askLength(first, point, (m) => {
      changePlan(siteId, id, ({ scale }) => {
        scale[page] = { m, cal: true };
      });
      pick("len");
    });
  };

  // Where the pointer went down and how far the stage was scrolled then. Each move is reckoned
  // from this start, so no rounding adds up on the way.
  const press = useRef<{ x: number; y: number; left: number; top: number } | null>(null);
  // Stays set after the button is let go, as the click comes after that and must not set a point.
  // The next press clears it.
  const isDragged = useRef(false);

  // ---- Keys ----

  const keys = useRef<(event: KeyboardEvent) => void>(() => undefined);
  // Replaced at each rendering, while the listener below is registered once and calls whichever is
  // newest. Without a draft, or under another dialog, keys pass untouched.
  keys.current = (event) => {
    const { draft } = open.current;
    if (!draft || !topModal()?.el.contains(stage.current)) return;
    // In a field, Enter and Backspace belong to the text. Escape drops the draft even there.
    const isTyping = (event.target as Element).matches("input, textarea, select");
    if (event.key === "Escape") setDraft(null);
    else if (event.key === "Enter" && !isTyping) finish();
    else if (event.key === "Backspace" && !isTyping) {
      const pts = draft.pts.slice(0, -1);
      setDraft(pts.length > 0 ? { ...draft, pts } : null);
    } else return;
    // The listener catches keys at the window on their way down, so a key used here reaches
    // nothing else: Escape ends the draft and not the dialog as well.
    event.preventDefault();
    event.stopPropagation();
  };
  useEffect(() => {
    const listen = (event: KeyboardEvent) => keys.current(event);
    addEventListener("keydown", listen, true);
    return () => removeEventListener("keydown", listen, true);
  }, []);

  return (
    <>
      <Bar
        plan={plan}
        page={page}
        turnTo={setPage}
        tool={tool}
        pick={pick}
        zoomBy={(step) => zoomTo(zoom * step)}
        showAll={() => showAll(size)}
        close={close}
      />
      <div class="viewer-split">
        <div class="plan-place">
          {/* biome-ignore lint/a11y/noStaticElementInteractions: measuring needs a pointer */}
          {/* biome-ignore lint/a11y/useKeyWithClickEvents: measuring needs a pointer */}
          <div
            class={`plan-stage ${tool}`}
            ref={stage}
            // Arrow keys move the plan. In the first field beside it they would choose another scale.
            tabIndex={-1}
            autofocus
            onPointerDown={({ button, clientX, clientY, currentTarget }) => {
              isDragged.current = false;
              // The left and the middle button move the plan, whatever the tool.
              if (button > 1) return;
              const { scrollLeft: left, scrollTop: top } = currentTarget;
              press.current = { x: clientX, y: clientY, left, top };
            }}
            onMouseDown={(event) => {
              // The middle button moves the plan, not the browser's own scrolling.
              if (event.button === 1) event.preventDefault();
            }}
            onPointerMove={(event) => {
              const { buttons, clientX, clientY, currentTarget, pointerId } = event;
              // The button may have been let go outside.
              if (buttons === 0) press.current = null;
              const { current: start } = press;
              if (start) {
                const [dx, dy] = [clientX - start.x, clientY - start.y];
                // A hand is never quite still: 3 pixels across and 4 down make 5, which is still a
                // click.
                if (!isDragged.current && Math.hypot(dx, dy) <= DRAG) return;
                // From here on the moves arrive even when the pointer leaves the stage.
                if (!isDragged.current) currentTarget.setPointerCapture(pointerId);
                isDragged.current = true;
                // The sheet follows the pointer: 30 pixels to the right scroll 30 to the left.
                currentTarget.scrollTo(start.left - dx, start.top - dy);
              } else if (open.current.draft) {
                open.current.cur = placeOf(event);
                redraw((n) => n + 1);
              }
            }}
            onPointerUp={() => {
              press.current = null;
            }}
            onPointerCancel={() => {
              press.current = null;
            }}
            onClick={(event) => {
              if (!isDragged.current) click(event);
            }}
            onDblClick={finish}
          >
            {error ? (
              <Note kind="err">{`${tColon("Plan konnte nicht geöffnet werden")} ${error}`}</Note>
            ) : (
              <div
                class="plan-sheet"
                ref={paper}
                style={{ width: `${size.w * zoom}px`, height: `${size.h * zoom}px` }}
              >
                {sheet?.src && <img src={sheet.src} alt="" draggable={false} />}
                {sheet?.draw ? (
                  <PdfPage
                    key={page}
                    sheet={sheet}
                    page={page}
                    scale={sharpness(size, zoom, devicePixelRatio)}
                    fail={(reason) => setError(tFailure(reason))}
                  />
                ) : (
                  !sheet && <Spin />
                )}
                {size.fit > 0 && (
                  <Overlay
                    plan={plan}
                    page={page}
                    size={size}
                    zoom={zoom}
                    chosen={chosen}
                    rooms={text?.rooms ?? []}
                    draft={open.current.draft}
                    cur={open.current.cur}
                  />
                )}
              </div>
            )}
          </div>
          {hint && <p class="stage-hint">{hint}</p>}
        </div>
        <Panel
          key={page}
          siteId={siteId}
          plan={plan}
          page={page}
          text={text}
          choose={choose}
          calibrate={() => pick("cal")}
          close={close}
        />
      </div>
    </>
  );
}

interface BarProps {
  plan: Drawing;
  page: number;
  turnTo(page: number): void;
  tool: Tool;
  pick(tool: Tool): void;
  /**
   * A factor, not a difference: 1.25 enlarges, 1 / 1.25 takes exactly that back.
   */
  zoomBy(step: number): void;
  showAll(): void;
  close(): void;
}

function Bar({ plan, page, turnTo, tool, pick, zoomBy, showAll, close }: BarProps) {
  const { title, pages } = plan;
  // Whoever may not change the site is left with the first one, since the others write to the
  // record.
  const tools: [Tool, string][] = [
    ["pan", t("Verschieben")],
    ["len", t("Länge")],
    ["area", t("Fläche")],
    ["cal", t("Kalibrieren")],
  ];
  return (
    <div class="viewer-bar">
      <h2>
        <Icon name="layers" />
        <span class="cut" title={title}>
          {title}
        </span>
      </h2>
      {pages > 1 && (
        <>
          <span class="small muted">{t("Seite {a} von {b}", { a: page, b: pages })}</span>
          <span class="steps-nav">
            <IconButton
              icon="chevronLeft"
              cls="btn-secondary"
              label={t("Vorherige Seite")}
              disabled={page <= 1}
              onClick={() => turnTo(page - 1)}
            />
            <IconButton
              icon="chevronRight"
              cls="btn-secondary"
              label={t("Nächste Seite")}
              disabled={page >= pages}
              onClick={() => turnTo(page + 1)}
            />
          </span>
        </>
      )}
      <Seg<Tool>
        label={t("Messen")}
        value={tool}
        choices={tools
          .filter(([value]) => value === "pan" || mayChange())
          .map(([value, label]) => ({ value, label }))}
        onChange={pick}
      />
      <span class="steps-nav">
        <IconButton
          icon="zoomOut"
          cls="btn-secondary"
          label={t("Verkleinern")}
          onClick={() => zoomBy(1 / BUTTON_STEP)}
        />
        <Button onClick={showAll}>{t("Einpassen")}</Button>
        <IconButton
          icon="zoomIn"
          cls="btn-secondary"
          label={t("Vergrößern")}
          onClick={() => zoomBy(BUTTON_STEP)}
        />
      </span>
      <IconButton
        icon="external"
        label={t("Mit anderem Programm öffnen")}
        onClick={() => openExternal(plan)}
      />
      <IconButton icon="x" label={t("Schließen")} onClick={close} />
    </div>
  );
}

/** What is measured becomes positions of an offer, so it is named as the customer will read it. */
function offered(siteId: string, word: "Fläche" | "Länge" | "Raum"): string {
  // Follows the customer of the site, not the language of the surface.
  return tr(word, langOf({ customerId: siteOf(siteId)?.customerId }));
}

/** A page without a scale takes the one that its text names. */
function takeScale(siteId: string, id: string, page: number, read: PageText | null): void {
  // Looked up again, as reading the page took time. A scale that is already there stays, whether
  // calibrated or chosen; `auto` marks one that was taken from the text.
  const plan = byId(siteOf(siteId)?.plans, id);
  const n = read?.scale;
  if (!n || !plan || scaleOf(plan, page) || !mayChange()) return;
  changePlan(siteId, id, ({ scale }) => {
    scale[page] = { m: ofRatio(n), n, auto: true };
  });
}

// ---- A page of a PDF ----

const REST = 140;

interface PdfPageProps {
  sheet: Sheet;
  page: number;
  /** At 1 a point is a pixel. */
  scale: number;
  /** When there is nothing to show at all. */
  fail(reason: unknown): void;
}

/** The old picture is stretched until the new one is complete: no sheet is ever blank. */
function PdfPage({ sheet, page, scale, fail }: PdfPageProps) {
  const surface = useRef<HTMLCanvasElement>(null);
  // Never goes back to false. Each page has a component of its own through its key, so a new page
  // starts with the spinner.
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const task = new AbortController();
    const paint = async () => {
      try {
        const picture = await sheet.draw?.(page, scale, task.signal);
        const { current: canvas } = surface;
        // A picture that comes too late is closed at once, which frees its memory without waiting
        // for the collector.
        if (!picture || !canvas || task.signal.aborted) return picture?.close();
        // A new size empties the canvas. The picture follows in the same task, so the gap never
        // gets to the screen.
        canvas.width = picture.width;
        canvas.height = picture.height;
        canvas.getContext("bitmaprenderer")?.transferFromImageBitmap(picture);
        setDrawn(true);
      } catch (error) {
        // Stopping a drawing can make it fail, which is no error to tell.
        if (task.signal.aborted) return;
        console.error(error);
        // With an older picture on show, a failure is only logged; `fail` would put a note in
        // place of the whole sheet.
        if (!isDrawn) fail(error);
      }
    };
    // Each step of the zoom brings a new scale, and the cleanup stops the wait of the one before.
    // Several quick steps draw the page once, at the last scale.
    const timer = setTimeout(paint, REST);
    return () => {
      clearTimeout(timer);
      task.abort();
    };
  }, [sheet, page, scale]);
  return (
    <>
      <canvas ref={surface} />
      {!isDrawn && <Spin />}
    </>
  );
}
