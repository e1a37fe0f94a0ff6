/*
 * Draws a text as a QR code in SVG, with all horizontal runs of dark modules in a single path.
 */
import { encode } from "../../core/documents/qr.ts";
import { darkRuns } from "../../core/documents/render/draw.ts";

/** What scanners need around the symbol, in modules. */
const QUIET = 4;

export function QrCode({ text, label }: { text: string; label: string }) {
  const matrix = encode(text, "M");
  const side = matrix.size + 2 * QUIET;
  // Three dark modules from row 0, column 0 become `M4 4h3v1h-3z`.
  const runs = darkRuns(matrix).map(({ row, column, length }) => {
    return `M${column + QUIET} ${row + QUIET}h${length}v1h-${length}z`;
  });
  return (
    <svg viewBox={`0 0 ${side} ${side}`} role="img" aria-label={label} shape-rendering="crispEdges">
      <path d={runs.join("")} />
    </svg>
  );
}
