// The same sites as a diagram: the firm, its sites, their trades, and who does the work.

import type { RefObject } from "preact";
import { useLayoutEffect, useMemo, useRef, useState } from "preact/hooks";
import { todayISO } from "../../../core/base/dates.ts";
import { getLang } from "../../../core/base/i18n.ts";
import { byId } from "../../../core/base/records.ts";
import { type Diagram, type Edge, H, type Node, toDrawio } from "../../../core/sites/diagram.ts";
import type { Site } from "../../../core/sites/site.ts";
import { type Budget, color, label, why } from "../../../core/sites/trades.ts";
import { t, tWord } from "../../base/i18n.ts";
import { go } from "../../frame/router.tsx";
import { exportFile } from "../../sales/delivery/index.ts";
import { Button, IconButton } from "../../ui/index.tsx";
import { siteOf } from "../records.ts";
import { modelOf } from "./model.ts";
import { subOf } from "./people.ts";
import { editPhase } from "./phase.tsx";
import { editSub } from "./sub.tsx";
import type { Change, View } from "./view.ts";

/**
 * Both limits hold for each way of zooming, by button, by wheel and by fitting, since all of them
 * go through `within`.
 */
const LEAST = 0.35;
const MOST = 1.6;
/**
 * A factor, not an amount to add: from 1 the button leads to 1.2, then 1.44, and then to 1.6,
 * where the limit cuts off 1.728.
 */
const STEP = 1.2;
const WHEEL = 1.1;

/**
 * Puts a zoom outside of the limits on the nearer one: 2 becomes 1.6, and 0.2 becomes 0.35.
 */
const within = (zoom: number) => Math.min(MOST, Math.max(LEAST, zoom));

interface Props {
  sites: readonly Site[];
  budgetOf(site: Site): Budget;
  view: View;
  change: Change;
}

/**
 * The tools take the same props as the card, so that both work on the same sites and the same
 * view.
 */
interface ToolProps extends Props {
  /** For the legend of the file. */
  trades: readonly string[];
}

/**
 * Changes nothing but the view: fitting only sets `fit`, and `DiagramCard` then works out the
 * zoom, because it alone knows the width of its stage. The model for the file is built on the
 * click, not with each render.
 */
export function DiagramTools({ sites, budgetOf, view: { zoom }, change, trades }: ToolProps) {
  // Switches fitting off as well, or the next change in size of the stage would overwrite the
  // chosen zoom.
  const zoomTo = (zoom: number) => change({ zoom: within(zoom), fit: false });
  return (
    <>
      <span class="steps-nav">
        <IconButton
          icon="zoomOut"
          cls="btn-secondary"
          label={t("Kleiner")}
          onClick={() => zoomTo(zoom / STEP)}
        />
        <Button cls="btn-secondary" onClick={() => change({ fit: true })}>
          {t("Einpassen")}
        </Button>
        <IconButton
          icon="zoomIn"
          cls="btn-secondary"
          label={t("Größer")}
          onClick={() => zoomTo(zoom * STEP)}
        />
      </span>
      <Button
        cls="btn-secondary"
        icon="download"
        disabled={sites.length === 0}
        onClick={() => saveFile(modelOf(sites, budgetOf), trades)}
      >
        {t("Für draw.io speichern")}
      </Button>
    </>
  );
}

export function DiagramCard({ sites, budgetOf, view, change }: Props) {
  const { zoom, fit } = view;
  // The language is a dependency because it can change while the sites and `budgetOf` stay the
  // same objects.
  const model = useMemo(() => modelOf(sites, budgetOf), [sites, budgetOf, getLang()]);
  const stage = useRef<HTMLDivElement>(null);
  // Carries the latest zoom to the handlers below. They live longer than one render and would
  // otherwise go on with the zoom from the time they were made.
  const zoomed = useRef(zoom);
  zoomed.current = zoom;

  // Runs before the browser paints, so that the first picture already fits. While `fit` is off
  // there is no observer and the zoom is left alone.
  useLayoutEffect(() => {
    const { current } = stage;
    if (!current || !fit) return;
    const fitIn = () => {
      // Fits the width only, and never enlarges beyond 1. A stage of 908 pixels and a model of
      // 1200 give 900 / 1200 = 0.75. A model of 3000 would need 0.3, gets 0.35 and has to be
      // scrolled.
      const next = within(Math.min(1, (current.clientWidth - 8) / model.width));
      // Leaves out tiny differences, which would only cause more renders. `fit` is not passed, so
      // it stays on and later changes in size are followed too.
      if (Math.abs(next - zoomed.current) > 0.001) change({ zoom: next });
    };
    fitIn();
    const sizes = new ResizeObserver(fitIn);
    sizes.observe(current);
    return () => sizes.disconnect();
  }, [fit, model.width]);

  useLayoutEffect(() => {
    const { current } = stage;
    // Only a listener of its own may keep the page from zooming.
    const turn = (event: WheelEvent) => {
      // Without the key the wheel scrolls the stage as usual.
      if (!event.ctrlKey) return;
      event.preventDefault();
      // The two factors are inverse to each other: one turn up and one down lead back to the same
      // zoom, unless a limit was reached between them.
      const factor = event.deltaY < 0 ? WHEEL : 1 / WHEEL;
      change({ zoom: within(zoomed.current * factor), fit: false });
    };
    // `passive: false` is what allows `preventDefault` here; in a passive listener the browser
    // would ignore it and zoom the page.
    current?.addEventListener("wheel", turn, { passive: false });
    return () => current?.removeEventListener("wheel", turn);
  }, []);

  // A drag that ends on a box also fires a click there. That's why `onOpen` asks `wasClick` before
  // it opens anything.
  const drag = useDrag();
  const seen = useSeen(stage, zoom);
  return (
    <>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: so that they reach it */}
      <div class="diagram" ref={stage} tabIndex={0} {...drag.handlers}>
        <Picture
          model={model}
          zoom={zoom}
          seen={seen}
          onOpen={(ref) => drag.wasClick() && open(ref)}
        />
      </div>
      <p class="gantt-hint hint">
        {t(
          "Firma → Baustellen → Gewerke (Farbe) → wer sie ausführt. Klicken Sie auf einen Kasten zum Bearbeiten; mit gedrückter Maus verschieben.",
        )}{" "}
        {t("Die gespeicherte Datei öffnen und bearbeiten Sie in draw.io.")}
      </p>
    </>
  );
}

/**
 * The legend holds the label, the colour and the explanation of each trade, in this order. Labels
 * and explanations are translated here, so the file is in the language of the moment.
 */
async function saveFile(model: Diagram, trades: readonly string[]): Promise<void> {
  const legend = trades.map(
    (trade) => [tWord(label(trade)), color(trade), tWord(why(trade))] as const,
  );
  const text = toDrawio(model, { name: t("Karte"), legend });
  const name = `Pelmor-Karte-${todayISO()}.drawio`;
  await exportFile(name, text, "application/vnd.jgraph.mxfile");
}

/**
 * Takes apart what a box carries as its `ref`: kind, id and, for a phase, the id of the phase,
 * with colons between them. A kind other than `site` and `sub` is taken for a phase, and nothing
 * opens if its site is not found.
 */
function open(ref: string): void {
  const [kind, id = "", phaseId] = ref.split(":");
  const site = siteOf(id);
  if (kind === "site") go(`/baustellen/${id}`);
  else if (kind === "sub") editSub(subOf(id) ?? null);
  else if (site) editPhase(site, byId(site.plan, phaseId));
}

/**
 * In the units of the diagram, before zooming, so that it can be compared with the `y` of a node.
 */
type Range = readonly [from: number, to: number];

/**
 * The range moves in steps of this size, also in units of the diagram.
 */
const BELT = 600;

/** What is in view of it from top to bottom, and a belt around: hundreds of sites make a long diagram. */
function useSeen(stage: RefObject<HTMLElement | null>, zoom: number): Range {
  // A first guess from 0 to 1800, until the stage has been measured.
  const [range, setRange] = useState<Range>([0, 3 * BELT]);
  useLayoutEffect(() => {
    const { current } = stage;
    if (!current) return;
    const look = () => {
      const { scrollTop, clientHeight } = current;
      // Dividing by the zoom turns pixels into units. At a zoom of 0.5, scrolled by 900 with a
      // height of 600, the view reaches from 1800 to 3000; with one belt more on each side the
      // range is 1200 to 3600.
      const from = (Math.floor(scrollTop / zoom / BELT) - 1) * BELT;
      const to = (Math.ceil((scrollTop + clientHeight) / zoom / BELT) + 1) * BELT;
      // Handing back the old array spares a render for each scroll event that stays within the
      // same belts.
      setRange((old) => (old[0] === from && old[1] === to ? old : [from, to]));
    };
    look();
    current.addEventListener("scroll", look, { passive: true });
    const sizes = new ResizeObserver(look);
    sizes.observe(current);
    // `look` holds the zoom it was made with, so a new zoom removes both listeners and sets up new
    // ones.
    return () => {
      current.removeEventListener("scroll", look);
      sizes.disconnect();
    };
  }, [zoom]);
  return range;
}

// ---- Moving it with the mouse ----

/** A hand is never quite still: less than this is a click. */
const STILL = 4;

function useDrag() {
  // One object for the life of the component, changed in place: moving the mouse scrolls the stage
  // without a render.
  const press = useRef({ x: 0, y: 0, left: 0, top: 0, isDown: false, isDrag: false }).current;
  // Leaves `isDrag` as it is, because the click comes after the release of the button and still
  // has to ask for it.
  const end = ({ currentTarget }: { currentTarget: HTMLElement }) => {
    press.isDown = false;
    currentTarget.classList.remove("dragged");
  };
  return {
    /** Whether the last press was one. A key has none. */
    wasClick: () => !press.isDrag,
    handlers: {
      onMouseDown({ button, clientX, clientY, currentTarget }: MouseEvent & Target) {
        // Stands before the check of the button, so that any press forgets the drag before it.
        press.isDrag = false;
        if (button !== 0) return;
        // The scroll position at the press is the base for the whole drag. Each move is reckoned
        // from there, so no rounding adds up.
        const { scrollLeft: left, scrollTop: top } = currentTarget;
        Object.assign(press, { x: clientX, y: clientY, left, top, isDown: true });
      },
      onMouseMove({ clientX, clientY, currentTarget }: MouseEvent & Target) {
        if (!press.isDown) return;
        const [x, y] = [clientX - press.x, clientY - press.y];
        // 2 across and 2 down make 4 and are still a click, 3 and 2 make 5 and are a drag. Once
        // set it stays, even if the hand comes back to where it started.
        if (Math.abs(x) + Math.abs(y) > STILL) press.isDrag = true;
        if (!press.isDrag) return;
        currentTarget.classList.add("dragged");
        // The picture follows the hand: 50 pixels to the right reduce the scroll position by 50.
        currentTarget.scrollTo(press.left - x, press.top - y);
      },
      onMouseUp: end,
      onMouseLeave: end,
      // A button pressed by key fires a click without a mouse press before it. Without this, a
      // drag done earlier would swallow it.
      onKeyDown() {
        press.isDrag = false;
      },
    },
  };
}

interface Target {
  readonly currentTarget: HTMLElement;
}

// ---- The picture ----

/** No box is higher. */
const LARGEST = Math.max(...Object.values(H));

interface PictureProps {
  model: Diagram;
  zoom: number;
  seen: Range;
  onOpen(ref: string): unknown;
}

/**
 * Keeps the size of the whole diagram and draws only the boxes and edges in the range, so the
 * scroll bars stay right while few elements exist.
 */
function Picture({ model, zoom, seen: [from, to], onOpen }: PictureProps) {
  const { nodes, edges, width, height } = model;
  const boxes = useMemo(() => new Map(nodes.map((node) => [node.id, node])), [nodes]);
  // Takes one node, or both ends of an edge. An edge counts as seen if the stretch between its
  // ends touches the range, even if both boxes lie outside: ends at 100 and 5000 cross a range of
  // 1200 to 3600.
  const isSeen = (...ends: (Node | undefined)[]) => {
    const heights = ends.map((end) => end?.y ?? 0);
    return Math.max(...heights) + LARGEST >= from && Math.min(...heights) <= to;
  };
  return (
    <svg
      viewBox={`0 0 ${width} ${height}`}
      width={Math.round(width * zoom)}
      height={Math.round(height * zoom)}
      aria-label={t("Diagramm")}
    >
      <defs>
        <marker
          id="arrow"
          viewBox="0 0 8 8"
          refX="7"
          refY="4"
          markerWidth="7"
          markerHeight="7"
          orient="auto"
        >
          <path d="M0 1l8 3-8 3z" />
        </marker>
      </defs>
      {edges
        .filter((edge) => isSeen(boxes.get(edge.from), boxes.get(edge.to)))
        .map((edge) => (
          <path key={`${edge.from} ${edge.to}`} class="edge" d={lineOf(edge, boxes)} />
        ))}
      {nodes
        .filter((node) => isSeen(node))
        .map((node) => (
          <Box key={node.id} node={node} onOpen={onOpen} />
        ))}
    </svg>
  );
}

/**
 * From the middle of the right side of one box to the left side of the other, with the bend
 * halfway. A box at 0, 0 of 100 by 40 and one at 200, 100 of the same height give `M100
 * 20H149V120H198`; the line ends 2 short of the box.
 */
function lineOf({ from, to }: Edge, boxes: ReadonlyMap<string, Node>): string {
  const [a, b] = [boxes.get(from), boxes.get(to)];
  // An edge with an unknown end gets an empty path instead of an error.
  if (!a || !b) return "";
  const [x1, y1] = [a.x + a.w, a.y + a.h / 2];
  const [x2, y2] = [b.x - 2, b.y + b.h / 2];
  return `M${x1} ${y1}H${Math.round((x1 + x2) / 2)}V${y2}H${x2}`;
}

/** From this height on a name has a second line. */
const ROOMY = 70;

/**
 * The texts are HTML inside a `foreignObject`, since SVG text doesn't wrap by itself. A box with a
 * `ref` becomes a button, one without it stays plain text.
 */
function Box({ node, onOpen }: { node: Node; onOpen: PictureProps["onOpen"] }) {
  const { kind, x, y, w, h, title, lines, fill, stroke, ink, dashed, ref } = node;
  const texts = (
    <span style={{ color: ink }}>
      <b>{title}</b>
      {lines.filter(Boolean).map((line) => (
        <small key={line}>{line}</small>
      ))}
    </span>
  );
  return (
    <g class={h < ROOMY ? "box" : "box roomy"}>
      <rect
        x={x}
        y={y}
        width={w}
        height={h}
        rx={9}
        style={{ fill, stroke }}
        stroke-width={kind === "phase" ? 1 : 2}
        stroke-dasharray={dashed ? "5 4" : undefined}
      />
      <foreignObject x={x} y={y} width={w} height={h}>
        {ref ? (
          <button type="button" title={[title, ...lines].join("\n")} onClick={() => onOpen(ref)}>
            {texts}
          </button>
        ) : (
          <div>{texts}</div>
        )}
      </foreignObject>
    </g>
  );
}
