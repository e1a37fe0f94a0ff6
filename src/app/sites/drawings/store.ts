// The files of drawings, and pictures of their pages for other documents.

import { todayISO } from "../../../core/base/dates.ts";
import { uid } from "../../../core/base/records.ts";
import { Failure } from "../../../core/failures.ts";
import type { Drawing } from "../../../core/sites/drawing.ts";
import { folderOf, type Site } from "../../../core/sites/site.ts";
import { host } from "../../base/host.ts";
import { openFile } from "../../data/folder.ts";
import { addMedia, readMedia, removeMedia, writeMedia } from "../../data/media.ts";
import { openPdf, type Pdf } from "../../files/pdfReader/index.ts";
import { type Jpeg, painting } from "../../sales/pictures/paint.ts";
import { siteOf } from "../records.ts";

export const MAX = 40 * 2 ** 20;
const QUALITY = 0.85;

const TYPES: Readonly<Record<string, string>> = {
  pdf: "application/pdf",
  png: "image/png",
  jpg: "image/jpeg",
  webp: "image/webp",
};

const pathOf = (site: Site, { id, ext }: Pick<Drawing, "id" | "ext">) =>
  `${folderOf(site)}/Plaene/${id}.${ext}`;

/** Nothing for a file that is no drawing. */
function extOf({ name, type }: File): string | undefined {
  if (/pdf$/i.test(type) || /\.pdf$/i.test(name)) return "pdf";
  const [, ext] = /\.(png|jpe?g|webp)$/i.exec(name) ?? [];
  return ext?.toLowerCase().replace("jpeg", "jpg");
}

/** Stores the file and answers its record. The caller puts it into the list of its site. */
export async function store(siteId: string, file: File): Promise<Drawing> {
  const ext = extOf(file);
  if (!ext || file.size > MAX) throw new Failure("plan:file");
  const data = new Uint8Array(await file.arrayBuffer());
  const plan: Drawing = {
    id: uid(),
    title: file.name.replace(/\.[^.]*$/, "") || "Plan",
    kind: ext === "pdf" ? "pdf" : "img",
    ext,
    size: file.size,
    pages: 1,
    date: todayISO(),
    scale: {},
    marks: [],
    status: "gueltig",
  };
  if (ext === "pdf") {
    const pdf = await openPdf(data);
    plan.pages = pdf.pageCount;
    pdf.close();
  } else {
    const picture = await createImageBitmap(file).catch((error) => {
      console.error(error);
      throw new Failure("plan:file");
    });
    Object.assign(plan, { w: picture.width, h: picture.height });
    picture.close();
  }
  const site = siteOf(siteId);
  if (!site) throw new Failure("record:gone");
  if (host()) plan.rel = pathOf(site, plan);
  await writeMedia("plans", plan, data);
  return plan;
}

/** With the system's own program, or in a window of its own. */
export async function openExternal(plan: Drawing): Promise<void> {
  if (host()) {
    if (!plan.rel) throw new Failure("plan:gone");
    await openFile(plan.rel, "plan:gone");
    return;
  }
  window.open(await address(plan));
}

export async function address(plan: Drawing): Promise<string> {
  const type = TYPES[plan.ext] ?? "application/octet-stream";
  return URL.createObjectURL(new Blob([await bytes(plan)], { type }));
}

export function drop(plan: Drawing): Promise<void> {
  return removeMedia("plans", plan);
}

addMedia("plans", ({ sites }) =>
  sites.flatMap((site) =>
    (site.plans ?? []).map((record) => ({ record, path: pathOf(site, record) })),
  ),
);

export async function bytes(plan: Drawing): Promise<Uint8Array<ArrayBuffer>> {
  const found = await readMedia("plans", plan);
  if (!found) throw new Failure("plan:gone");
  return found;
}

/** A large plan may take its time: whoever doesn't want to wait closes it. */
const LONGEST = 60_000;

export async function openPlan(plan: Drawing): Promise<Pdf> {
  return openPdf(await bytes(plan), { longest: LONGEST });
}

/** A page as a picture with a side of at most `longest` pixels. One beyond the last is the last. */
export async function snapshot(plan: Drawing, page: number, longest: number): Promise<Jpeg> {
  if (plan.kind === "img") {
    const picture = new Blob([await bytes(plan)]);
    const aspect = (plan.w ?? 1) / (plan.h ?? 1);
    const widest = longest * Math.min(1, aspect);
    return painting(({ call }) => call("crop", picture, aspect, widest, QUALITY));
  }
  const pdf = await openPlan(plan);
  try {
    const at = Math.min(Math.max(1, page), pdf.pageCount);
    const { w, h } = await pdf.size(at);
    const drawing = await pdf.draw(at, {
      scale: Math.min(4, longest / Math.max(w, h)),
      use: "print",
    });
    return await painting(({ call }) => call("page", drawing, QUALITY));
  } finally {
    pdf.close();
  }
}
