// The photos and the drawing of the demo firm's sites, as SVG.

import { esc } from "../base/text.ts";
import type { Photo } from "../sites/photo.ts";
import type { SiteJob } from "./jobs.ts";

/**
 * Composes SVG pictures as plain strings. A photo is one of four scenes in one of three phases,
 * built from small shape helpers and shared props such as the room, ladder and bucket. Later
 * elements cover earlier ones, so the order inside each list is the depth of the picture. The
 * floor plan uses the same helpers with its own frame and takes its words from the caller. Nothing
 * is stored between calls, so equal arguments give equal markup.
 */
type Phase = Photo["phase"];

/**
 * The scenes and SHADE have coordinates written out for this frame. Changing the size alone would
 * cut them off or leave an empty margin.
 */
export const PHOTO = { w: 1200, h: 900 } as const;

/** `n` gives every site its own colours, and every other one its window on the other side. */
export function photo(scene: NonNullable<SiteJob["scene"]>, phase: Phase, n: number): string {
  // The facade takes just the phase, so n changes nothing there but the mirroring below.
  const draw = { trockenbau: drywall, bad: bathroom, maler: painting, fassade: facade }[scene];
  // For an odd n each x becomes 1200 - x: the window frame between 40 and 190 lands between 1010
  // and 1160.
  const turn = n % 2 ? `transform="translate(${PHOTO.w}) scale(-1 1)"` : "";
  // LIGHT must be in the same SVG, because the scenes and SHADE refer to its gradients by id.
  // SHADE comes last to lie over the whole scene, and stays outside the mirrored group.
  return svg(PHOTO.w, PHOTO.h, `${LIGHT}<g ${turn}>${draw(phase, n)}</g>${SHADE}`);
}

function svg(w: number, h: number, content: string): string {
  // The content goes in unescaped because it is markup; text has to be escaped before it gets
  // here, as plan does.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">${content}</svg>`;
}

const LIGHT = `<defs>
<linearGradient id="sun" x1="0" x2="1" y2=".8"><stop stop-color="#fff6dd" stop-opacity=".55"/><stop offset="1" stop-color="#fff6dd" stop-opacity="0"/></linearGradient>
<linearGradient id="shade" x2="0" y2="1"><stop stop-color="#1d2420" stop-opacity=".22"/><stop offset=".35" stop-color="#1d2420" stop-opacity="0"/><stop offset="1" stop-color="#1d2420" stop-opacity=".16"/></linearGradient>
</defs>`;
/**
 * Darkens the top edge most, fades to nothing at 35 % of the height and darkens again towards the
 * bottom.
 */
const SHADE = `<path fill="url(#shade)" d="M0 0h1200v900H0z"/>`;

/**
 * Draws with relative steps, and z closes the left side: 250, 110, 950, 560 covers x 250 to 1200
 * and y 110 to 670. Whatever is in more becomes extra attributes, word for word.
 */
const rect = (x: number, y: number, w: number, h: number, fill: string, more = "") =>
  `<path fill="${fill}" d="M${x} ${y}h${w}v${h}h${-w}z" ${more}/>`;
const path = (d: string, fill: string, more = "") => `<path d="${d}" fill="${fill}" ${more}/>`;
/**
 * Without fill="none" SVG would fill the open shape with black.
 */
const line = (d: string, stroke: string, width: number, more = "") =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" ${more}/>`;
/**
 * Calls draw with 0 up to count - 1 and joins without a separator, so no commas get into the
 * markup.
 */
const times = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join("");
/**
 * Wraps around the list, so index 5 in a list of three gives the last entry. The list must not be
 * empty and n must not be negative; the cast hides the undefined that would follow.
 */
const pick = <T>(list: readonly T[], n: number) => list[n % list.length] as T;

// ---- Rooms ----

/** The corner of a room: the wall with the window at the left, the one that is worked on in the middle. */
function room(wall: string, side: string, floor: string, ceiling = "#eceae4"): string {
  // The back wall spans x 250 to 1200 and y 110 to 670, numbers that the scenes repeat to fit
  // their parts to it. A scene has to call this first, since it paints the whole frame. Whatever
  // then covers the wall, such as tiles, hides the sunlight on it, while the light on the floor
  // remains.
  return [
    rect(0, 0, 1200, 900, ceiling),
    path("M0 0l250 110v560L0 860z", side),
    rect(250, 110, 950, 560, wall),
    path("M250 670h950v230H0v-40z", floor),
    windowAt(),
    path("M250 300l560 370H400z", "url(#sun)"),
    path("M420 670h470l160 230H520z", "url(#sun)", 'opacity=".7"'),
  ].join("");
}

/**
 * Drawn in perspective on the side wall: the frame is 420 high at its near edge and 300 at the far
 * one. The panes, the green outside and the sill are laid over it in that order.
 */
function windowAt(): string {
  return [
    path("M40 170l150 52v300L40 590z", "#f7f8f6"),
    path("M54 190l56 20v340l-56 26zM122 214l56 18v272l-56 26z", "#cfe3ec"),
    path("M54 470l56-40v120l-56 26zM122 440l56-10v74l-56 26z", "#a9c7a4"),
    path("M26 586l176-72v12L26 602z", "#fff"),
  ].join("");
}

/**
 * The long joints start further left the lower they lie, from x 250 to 20, roughly along the
 * slanting edge of the floor in room.
 */
const boards = (colour: string) =>
  line("M250 700h950M160 740h1040M80 790h1120M20 846h1180", colour, 3) +
  line(
    "M420 670l-30 30M760 670l10 30M600 700l-24 40M980 700l22 40M340 740l-44 50M820 740l14 50M560 790l-30 56M1080 790l40 56",
    colour,
    3,
  );

/**
 * The point given is the left end of the rim. The body narrows from 96 to 72, and the ellipse is
 * painted after it to cover its straight top.
 */
const bucket = (x: number, y: number, colour: string) =>
  path(`M${x} ${y}h96l-12 92q-36 12-72 0z`, colour) +
  `<ellipse cx="${x + 48}" cy="${y}" rx="48" ry="11" fill="#f3f1ea"/>` +
  line(`M${x + 4} ${y + 4}q44 70 88 0`, "#77807b", 4);

/**
 * Both front legs spread towards the floor, so each rung is 66 lower, 11 further left and 23 wider
 * than the last: the first is 46 wide at y 400, the sixth 161 at y 730.
 */
const ladder = (x: number) =>
  line(`M${x} 330l-70 470M${x + 26} 330l84 470`, "#c9a063", 13) +
  line(`M${x + 110} 330l-4 440`, "#a98146", 8) +
  times(6, (i) => line(`M${x - 10 - i * 11} ${400 + i * 66}h${46 + i * 23}`, "#dcb97c", 11));

function drywall(phase: Phase, n: number): string {
  // The two earlier phases return at once, and what is left at the end is nachher. The other room
  // scenes are built the same way.
  if (phase === "vorher") {
    return [
      room("#b9b3a8", "#a39d92", "#8f897e", "#aaa59b"),
      times(5, (i) => rect(300 + i * 190, 110, 14, 560, "#a8a297")),
      path("M520 260q60-40 130 0t140 10v90q-120 40-270-10z", "#a9a398", 'opacity=".7"'),
      line("M250 180h950M840 110v280", "#8c867b", 7),
      path("M700 640l80-40 120 20 60 50H650z", "#9b8d78"),
      path("M860 700l120-36 90 40-60 34z", "#c5bba8"),
    ].join("");
  }
  if (phase === "waehrend") {
    // Studs stand 56 apart and the insulation 112, so it fills every second gap. The rails end at
    // x 730, where the boards begin; four of them at steps of 118 reach exactly to 1200.
    return [
      room("#d9d3c4", "#c7c1b2", "#b5aea0"),
      rect(250, 110, 470, 560, "#cfc8b8"),
      times(
        9,
        (i) =>
          rect(262 + i * 56, 110, 14, 560, "#9ea9ae") + rect(272 + i * 56, 110, 4, 560, "#7c888d"),
      ),
      rect(250, 110, 480, 16, "#8d999e") + rect(250, 654, 480, 16, "#8d999e"),
      times(4, (i) => rect(284 + i * 112, 380, 34, 274, "#e3c15b")),
      times(4, (i) => rect(730 + i * 118, 110, 116, 560, i % 2 ? "#dfe0db" : "#e8e8e3")),
      times(4, (i) => line(`M${730 + i * 118} 110v560`, "#f9f9f6", 12)),
      path("M930 690l210-30 50 18-200 40z", "#e6e5df") + path("M930 690v34l60 12v-18z", "#c8c6bd"),
      ladder(610),
      bucket(330, 720, "#e9e7df"),
    ].join("");
  }
  // The door is painted after the skirting board, which would otherwise run across it.
  const wall = pick(["#f1efe8", "#e9eeea"], n);
  return [
    room(wall, "#dfe0d9", "#c9a878", "#fbfaf6"),
    boards("#b59364"),
    rect(250, 648, 950, 22, "#fdfdfb"),
    rect(880, 230, 190, 440, "#fefefd") +
      rect(894, 244, 162, 426, "#eef0ec") +
      rect(1030, 450, 18, 6, "#6a746f"),
    times(
      3,
      (i) => `<ellipse cx="${420 + i * 230}" cy="${70 - i * 6}" rx="46" ry="12" fill="#fffbe8"/>`,
    ),
    rect(430, 500, 300, 14, "#a97e4c") +
      rect(446, 514, 12, 190, "#59635e") +
      rect(702, 514, 12, 190, "#59635e"),
    rect(540, 410, 120, 76, "#38423e") + rect(592, 486, 16, 14, "#38423e"),
  ].join("");
}

function tiles(size: number, colour: string, joint: string, from = 250, to = 1200): string {
  // Rounded up so that a cut tile at the edge still gets its joint: from 716 to 1200 with a size
  // of 150 makes 4 columns.
  const columns = Math.ceil((to - from) / size);
  // Rows are 0.6 of the width and are counted upwards from the floor line at 670, which leaves the
  // cut row under the ceiling. With a size of 190 a row is 114 high, and the top joint lies at
  // 214.
  return [
    rect(from, 110, to - from, 560, colour),
    times(columns, (i) => line(`M${from + i * size} 110v560`, joint, 3)),
    times(Math.ceil(560 / (size * 0.6)), (i) =>
      line(`M${from} ${670 - i * size * 0.6}H${to}`, joint, 3),
    ),
  ].join("");
}

/**
 * The colour is that of the cabinet, whose top at 562 meets the bottom of the bowl. To be called
 * after tiles, which would paint over it.
 */
function basin(colour: string): string {
  return [
    rect(560, 470, 230, 22, "#fff"),
    path("M580 492h190l-24 70H604z", "#f1f3f1"),
    rect(664, 420, 12, 50, "#aeb9bb") + rect(640, 418, 60, 9, "#aeb9bb"),
    rect(590, 562, 170, 90, colour),
    rect(570, 190, 210, 190, "#dcebef") + path("M570 190h90l-90 120z", "#fff", 'opacity=".5"'),
  ].join("");
}

function bathroom(phase: Phase, n: number): string {
  // Used for the new tiles in waehrend as well as in nachher, so a site keeps its colour from one
  // phase to the next. The old tiles have a list of their own.
  const wall = pick(["#dfe6e2", "#e7dfd2", "#d6e1e6", "#e4e2da"], n);
  if (phase === "vorher") {
    return [
      room("#c9b48f", "#bba780", "#9a7f5d", "#ddd5c2"),
      tiles(74, pick(["#cdb48a", "#b9c3a2", "#c8a9a0"], n), "#a58d66"),
      path("M980 300h74v134h-74zM906 478h74v44h-74z", "#8d7f6b"),
      basin("#a98c63"),
      path("M820 560h330v110H850z", "#efe9da") + rect(812, 548, 346, 16, "#f7f2e6"),
    ].join("");
  }
  if (phase === "waehrend") {
    // The new tiles begin at x 716, where the upright blue strip ends (690 + 26). The grey pieces
    // painted over them make the first column look untiled down to y 290.
    return [
      room("#9aa3a4", "#aeb5b4", "#7f8687"),
      rect(250, 110, 950, 560, "#8f9b9e"),
      rect(250, 600, 950, 30, "#5f7fa6", 'opacity=".7"') +
        rect(690, 110, 26, 560, "#5f7fa6", 'opacity=".7"'),
      tiles(150, wall, "#f8f8f5", 716),
      path("M716 110h150v90H716zM716 200h150v90H716z", "#9aa5a6"),
      line("M420 470v60M470 470v60", "#c57f4a", 12),
      path("M860 700l150-24 60 30-150 30z", wall) + path("M860 700v20l60 34v-18z", "#b9bfba"),
      bucket(440, 730, "#3f6f8f"),
      line("M610 800l110-40", "#b98a55", 16) + path("M716 740l90-16 16 30-92 26z", "#cfd6d5"),
    ].join("");
  }
  // The pane of the shower is half transparent and has to follow the tiles and the basin to let
  // them show through.
  return [
    room(wall, "#f0f1ed", "#a9a59b", "#fcfcf9"),
    tiles(190, wall, "#f9f9f6"),
    line("M250 735h950M110 815h1090M620 670l-60 230M900 670l50 230", "#98948a", 3),
    basin("#b58a5a"),
    path("M860 150h300v540H860z", "#d9edf2", 'opacity=".45"') + line("M860 150v540", "#9fb0b3", 7),
    line("M1060 200v210", "#9aa7a9", 9) + rect(1010, 196, 100, 12, "#9aa7a9"),
    rect(470, 520, 16, 130, "#e8e0d2") + rect(452, 512, 52, 60, pick(["#5b8f79", "#b9704f"], n)),
  ].join("");
}

function painting(phase: Phase, n: number): string {
  // The same n gives the same colour in waehrend and nachher, so the half-painted wall announces
  // the finished one.
  const fresh = pick(["#c9d8cf", "#e6d6bd", "#c8d5de"], n);
  // Shared by the first and the last phase; in between, a plain sheet with a blue border takes the
  // same spot.
  const door =
    rect(900, 240, 180, 430, "#f6f5f0") +
    rect(914, 256, 152, 414, "#eceae2") +
    rect(1040, 460, 18, 6, "#7b827e");
  if (phase === "vorher") {
    return [
      room("#d8cba4", "#c8bb94", "#a88d64", "#e4dcc6"),
      boards("#8f7650"),
      door,
      path("M470 210h190v150H470z", "#e4d9b8") + path("M720 180h90v120h-90z", "#e4d9b8"),
      line("M380 110l20 70-30 60 26 80M820 420l-30 60 20 50", "#a99a70", 4),
      path("M250 560q90-30 180 20t150 0v90H250z", "#c4b487", 'opacity=".8"'),
    ].join("");
  }
  if (phase === "waehrend") {
    // The fresh coat ends in a wavy edge around x 680, with the old colour of the room still
    // showing to its right.
    return [
      room("#ddd3b4", "#d2c8a9", "#dedfd9"),
      path("M250 110h430q-24 60 4 120t-10 130 14 130-12 180H250z", fresh),
      rect(900, 240, 180, 430, "#f4f5f2") +
        rect(888, 228, 204, 12, "#5d8fb5") +
        rect(888, 228, 12, 442, "#5d8fb5"),
      line("M300 720q200 30 420 0t440 20M200 800q300-30 560 10t400-10", "#c6c8c0", 5),
      ladder(740),
      bucket(360, 710, "#f4f3ee"),
      line("M560 380l-60 300", "#b88a52", 11) +
        rect(520, 330, 110, 44, "#f6f3ea") +
        line("M574 352v40", "#7c8681", 6),
    ].join("");
  }
  return [
    room(fresh, "#f2f1ea", "#c8a678", "#fdfcf8"),
    boards("#b48f5f"),
    rect(250, 648, 950, 22, "#fefefc"),
    door,
    rect(400, 500, 330, 110, "#7f948a") +
      rect(384, 470, 40, 150, "#71867c") +
      rect(706, 470, 40, 150, "#71867c"),
    rect(480, 240, 170, 120, "#fbfaf5") + rect(494, 254, 142, 92, pick(["#d9a66a", "#7ea3a8"], n)),
    line("M800 660V430", "#5f6964", 6) + path("M764 430l18-60h38l18 60z", "#f6e3b0"),
  ].join("");
}

function facade(phase: Phase): string {
  // While work goes on the old colour remains, and the right half is painted over below in the
  // colour of nachher. That colour is written in both places and has to be changed in both.
  const wall = { vorher: "#b5ada0", waehrend: "#b5ada0", nachher: "#e7d3a6" }[phase];
  const sky = phase === "vorher" ? "#c6ced1" : "#b9d6e6";
  // Four columns in two rows: number 5 is in column 1 of the lower row, at x 440 and y 480.
  const windows = times(8, (i) => {
    const [x, y] = [250 + (i % 4) * 190, i < 4 ? 260 : 480];
    return (
      rect(x - 10, y - 10, 110, 150, phase === "nachher" ? "#fff" : "#cbc5b9") +
      rect(x, y, 90, 130, "#5f7a86") +
      line(`M${x + 45} ${y}v130`, "#e9ecea", 6)
    );
  });
  // The windows come after the stains and the new plaster, which would cover them, and the
  // scaffold after the windows, because it stands in front of the house.
  return [
    rect(0, 0, 1200, 900, sky),
    path("M0 560q200-90 420-40t780-50v430H0z", "#8fae86"),
    path("M150 190h900v520H150z", wall),
    path("M110 190L600 60l490 130z", "#8d5a45"),
    phase === "waehrend" ? path("M600 190h450v520H600z", "#e7d3a6") : "",
    phase === "vorher"
      ? path(
          "M150 600q140-40 260 0t300-6 340 10v106H150zM330 190q20 90-10 170h60q-10-90 8-170z",
          "#978f82",
          'opacity=".6"',
        )
      : "",
    windows,
    rect(150, 690, 900, 24, "#8c8c86"),
    rect(0, 712, 1200, 188, "#a7a9a2"),
    phase === "waehrend" ? scaffold() : "",
    phase === "nachher"
      ? `<circle cx="1090" cy="560" r="90" fill="#5f8f5c"/><circle cx="1130" cy="620" r="70" fill="#6f9f68"/>${rect(1086, 620, 18, 110, "#7a5b40")}`
      : "",
  ].join("");
}

/**
 * Seven poles stand 157 apart, from x 130 to 1072. The braces are 314 apart, so they fill every
 * second bay, and each climbs 180, the distance between two decks.
 */
const scaffold = () =>
  times(7, (i) => line(`M${130 + i * 157} 150v590`, "#8d979b", 9)) +
  times(
    3,
    (i) =>
      rect(120, 330 + i * 180, 960, 14, "#c49a5e") +
      line(`M124 ${270 + i * 180}h952`, "#a4adb0", 6),
  ) +
  times(3, (i) => line(`M${130 + i * 314} 510l157-180`, "#a4adb0", 6));

// ---- The drawing ----

/** In pixels; a metre has 50 of them. */
export const PLAN = { w: 2000, h: 1400, metre: 50 } as const;

/**
 * Room names are matched to ROOMS by position; one that is absent leaves its label empty, but the
 * area is still written.
 */
export interface PlanWords {
  title: string;
  firm: string;
  rooms: readonly string[];
}

/** Corners of its rooms in the order of their names. */
export const ROOMS: readonly (readonly [x: number, y: number, w: number, h: number])[] = [
  [220, 220, 500, 400],
  [740, 220, 700, 400],
  [1460, 220, 320, 400],
  [1340, 780, 440, 320],
  [220, 640, 1560, 120],
  [220, 780, 1100, 320],
];

export function plan({ title, firm, rooms }: PlanWords): string {
  // Title, firm and room names come from the caller, so they are escaped here. What is passed as
  // more is not.
  const text = (x: number, y: number, size: number, content: string, more = "") =>
    `<text x="${x}" y="${y}" font-family="sans-serif" font-size="${size}" fill="#26312c" ${more}>${esc(content)}</text>`;
  // Pixels to square metres: 500 by 400 is 200000, divided by 50 squared gives "80,00 m²". The
  // comma is fixed, whatever the language of the words.
  const area = (w: number, h: number) =>
    `${((w * h) / PLAN.metre ** 2).toFixed(2).replace(".", ",")} m²`;
  // With evenodd the two nested outlines fill just the ring between them, the outer wall of 20
  // pixels. Windows and doors are white gaps over the walls, so they must come after them. The
  // outline of 1600 by 920 pixels is 32 by 18.4 metres at this scale; the lengths next to it are
  // fixed text and must be changed along with it.
  return svg(
    PLAN.w,
    PLAN.h,
    [
      rect(0, 0, PLAN.w, PLAN.h, "#fff"),
      line("M40 40h1920v1320H40z", "#26312c", 3),
      path("M200 200h1600v920H200zM220 220v880h1560V220z", "#26312c", 'fill-rule="evenodd"'),
      ...ROOMS.map(([x, y, w, h]) => line(`M${x} ${y}h${w}v${h}h${-w}z`, "#26312c", 3)),
      times(
        9,
        (i) =>
          rect(260 + i * 170, 196, 110, 28, "#fff") +
          line(`M${260 + i * 170} 210h110`, "#26312c", 3),
      ),
      ...[420, 900, 1200, 1560].map(
        (x) => rect(x, 616, 48, 28, "#fff") + line(`M${x} 642v-48a48 48 0 0 1 48 48`, "#6a756f", 2),
      ),
      ...ROOMS.map(
        ([x, y, w, h], i) =>
          text(x + 24, y + 50, 30, rooms[i] ?? "") + text(x + 24, y + 86, 24, area(w, h)),
      ),
      line(
        "M200 1170h1600M200 1155v30M1800 1155v30M140 200v920M125 200h30M125 1120h30",
        "#26312c",
        2,
      ),
      text(960, 1160, 26, "32,00"),
      text(130, 690, 26, "18,40", 'transform="rotate(-90 130 690)"'),
      line("M1240 1220h720v140h-720z", "#26312c", 3),
      text(1270, 1275, 34, title, 'font-weight="600"'),
      text(1270, 1325, 26, `${firm} · 1:100`),
    ].join(""),
  );
}
