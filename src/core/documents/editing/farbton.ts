// Colour shades in the notation of painters: NCS and RAL. Only the notation is kept and printed, never a colour.

export interface Shade {
  /** As it is stored and printed. */
  code: string;
  kind: "ncs" | "ral" | "other" | "";
}

export const MAX_SHADE = 60;

/** Hues lie on a circle: a mixed one is named after two neighbours, in this order. */
const CIRCLE = "YRBGY";
const NCS = /^(?:NCS ?)?(?:S ?)?(\d\d)(\d\d) ?-? ?(N|[YRBG](?: ?\d\d ?[YRBG])?)$/i;
const RAL = /^RAL ?(\d{4})$/i;
const RAL_DESIGN = /^RAL ?(?:Design ?)?(\d{3}) (\d\d) (\d\d)$/i;

export function norm(input: unknown): Shade {
  const text = String(input ?? "")
    .replace(/\s+/g, " ")
    .trim()
    .slice(0, MAX_SHADE)
    .trim();
  if (!text) return { code: "", kind: "" };

  const [, black = "", chroma = "", typed = ""] = NCS.exec(text) ?? [];
  const hue = typed.replaceAll(" ", "").toUpperCase();
  if (hue && isHue(hue) && Number(black) + Number(chroma) <= 100) {
    return { code: `NCS S ${black}${chroma}-${hue}`, kind: "ncs" };
  }
  const ral = RAL.exec(text) ?? RAL_DESIGN.exec(text);
  if (ral) return { code: `RAL ${ral.slice(1).join(" ")}`, kind: "ral" };
  return { code: text, kind: "other" };
}

function isHue(hue: string): boolean {
  const [, from = "", share = "", to = ""] = /^(.)(\d\d)(.)$/.exec(hue) ?? [];
  return !from || (share !== "00" && CIRCLE.includes(from + to));
}
