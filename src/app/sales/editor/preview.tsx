// The document beside the form, as it will be printed.

import { Component } from "preact";
import { useEffect, useRef, useState } from "preact/hooks";
import { debounce } from "../../../core/base/queue.ts";
import type { Page } from "../../../core/documents/page.ts";
import { useChanges } from "../../base/changes.ts";
import { T, t, tFailure, tn } from "../../base/i18n.ts";
import { nextTask } from "../../base/nextTask.ts";
import { Button, Icon, modal, Note } from "../../ui/index.tsx";
import { pages, SvgPage, svgPages } from "../output/index.ts";
import { numberOf, printed, work } from "./work.ts";

export function Preview() {
  const changes = useChanges();
  const { doc } = work();
  const place = useRef<HTMLDivElement>(null);
  const [{ sheets, error }, setDrawn] = useState<Drawn>(NOTHING);
  const [painter] = useState(() => createPainter(() => place.current, setDrawn));
  useEffect(() => painter.follow(), [doc, changes]);
  useEffect(() => painter.start(), []);

  return (
    <aside class="desk">
      <div class="desk-bar">
        <h2>
          <T k="Vorschau" />
        </h2>
        <span class="small dim">
          {sheets.length > 0 && tn(sheets.length, "{n} Seite · A4", "{n} Seiten · A4")}
        </span>
        <Button cls="btn-ghost btn-sm end" icon="eye" onClick={bigPreview}>
          {t("Groß anzeigen")}
        </Button>
      </div>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the button above does the same */}
      <div class="sheets" ref={place} onDblClick={bigPreview}>
        {error ? (
          <Note kind="err">{error}</Note>
        ) : (
          sheets.map((svg, i) => <Sheet key={i} svg={svg} label={t("Seite {n}", { n: i + 1 })} />)
        )}
      </div>
    </aside>
  );
}

/** Building the elements of a page is most of the work, so only a page that looks different is built again. */
class Sheet extends Component<{ svg: string; label: string }> {
  override shouldComponentUpdate(next: { svg: string; label: string }): boolean {
    return next.svg !== this.props.svg || next.label !== this.props.label;
  }

  override render({ svg, label }: { svg: string; label: string }) {
    return (
      <div class="paper" role="img" aria-label={label}>
        {svg && <SvgPage svg={svg} cls="page-svg" />}
      </div>
    );
  }
}

// ---- Drawing ----

/** The preview follows when the typing rests. */
const REST = 220;

interface Drawn {
  /** One drawing a page; "" until it is made. */
  sheets: readonly string[];
  error: string;
}

const NOTHING: Drawn = { sheets: [], error: "" };

/** Draws page after page and lets every key press come between them. */
function createPainter(place: () => HTMLElement | null, tell: (drawn: Drawn) => void) {
  let drawn = NOTHING;
  let run = 0;
  let isStarted = false;

  const show = (next: Partial<Drawn>) => {
    drawn = { ...drawn, ...next };
    tell(drawn);
  };
  const paint = async () => {
    const own = ++run;
    try {
      const list = laidOut();
      show({ sheets: list.map((_, i) => drawn.sheets[i] ?? ""), error: "" });
      // In a narrow window the pages have no room and are not drawn.
      if (!place()?.clientHeight) return;
      for (const [i, page] of list.entries()) {
        await nextTask();
        if (own !== run) return;
        const [svg = ""] = svgPages([page], later);
        if (svg !== drawn.sheets[i]) show({ sheets: drawn.sheets.with(i, svg) });
      }
    } catch (error) {
      console.error(error);
      show({ sheets: [], error: tFailure(error) });
    }
  };
  const later = debounce(paint, REST);

  return {
    follow() {
      if (isStarted) later();
      else void paint();
      isStarted = true;
    },
    start() {
      const sizes = new ResizeObserver(() => later());
      const element = place();
      if (element) sizes.observe(element);
      return () => {
        sizes.disconnect();
        later.cancel();
        run++;
      };
    },
  };
}

function laidOut(): Page[] {
  const doc = printed();
  return pages({ ...doc, number: numberOf(doc) });
}

function bigPreview(): void {
  modal({
    size: "xl",
    cls: "big-preview",
    title: (
      <>
        <Icon name="eye" />
        {t("Vorschau")}
      </>
    ),
    body: svgPages(laidOut()).map((svg, i) => <SvgPage key={i} svg={svg} />),
    actions: [{ label: t("Schließen") }],
  });
}
