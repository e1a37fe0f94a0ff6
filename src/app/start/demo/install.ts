// Makes the demo firm out of today's date and puts it into the open, empty firm.

import type { Lang } from "../../../core/base/i18n.ts";
import type { CountryCode } from "../../../core/base/money.ts";
import { byId, uid } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import { fileSafe } from "../../../core/base/text.ts";
import { defaultSettings } from "../../../core/data/index.ts";
import { build, type Demo, type Paper, PHOTO, PLAN } from "../../../core/demo/index.ts";
import { own, sheet } from "../../../core/documents/layout/index.ts";
import { folderOf as vehicleFolder } from "../../../core/fleet/vehicle.ts";
import type { Drawing } from "../../../core/sites/drawing.ts";
import { firm } from "../../base/state.ts";
import { folderOf as billFolder } from "../../bills/records.ts";
import { type Setup, save, setup } from "../../data/session.ts";
import { untilStored } from "../../files/dossier/filing.tsx";
import { findOwner } from "../../files/dossier/records.ts";
import * as files from "../../files/index.ts";
import { ctx, pdfBytes } from "../../sales/output/index.ts";
import * as drawings from "../../sites/drawings/store.ts";
import * as photos from "../../sites/photos/store.ts";
import { change } from "../../sites/records.ts";
import { spec as staffPapers } from "../../staff/papers.tsx";

/**
 * Sets up a demo firm that suits the language and the computer's time zone, then adds its pictures
 * and papers in the background. The returned promise settles after setup; illustrate and then file
 * go on behind it. Both need the records that setup has put in place, because they find sites and
 * owners by the ids in the demo. paint turns the demo's SVG drawings into the image files that get
 * stored.
 */
export async function install(
  lang: Lang,
  access: Pick<Setup, "username" | "password">,
): Promise<void> {
  const land = countryFor(lang);
  // Switzerland has both: with "fr" the firm is French-speaking, with any other language German. A
  // computer on French time gets a French firm even under a German interface.
  const isFrench = land === "FR" || (land === "CH" && lang === "fr");
  const demo = build({ land, lang: isFrench ? "fr" : "de" });
  const { company } = demo.data.settings;
  await setup({
    company,
    name: company.owner,
    ...access,
    lang,
    data: demo.data,
    isDemo: true,
  });
  // Nobody waits for them, but the window does before it closes.
  untilStored(illustrate(demo).then(() => file(demo))).catch(console.error);
}

/** Where the computer stands; a French interface is that of a French firm, as in the wizard. */
function countryFor(lang: Lang): CountryCode {
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
  // Asked first, or a French interface in Switzerland would lead to a firm in France.
  if (timeZone === region.R.CH.tz) return "CH";
  return lang === "fr" || timeZone === region.R.FR.tz ? "FR" : "DE";
}

/** One after the other, so that the screen can be used meanwhile. */
async function illustrate({ photos: taken, plans }: Demo): Promise<void> {
  for (const { siteId, svg, rooms, ...title } of plans) {
    const picture = await paint(svg, PLAN, "image/png");
    const stored = await drawings.store(siteId, new File([picture], "plan.png"));
    // title holds the remaining fields of the demo's plan and, coming later, wins over equal names
    // in stored. The scale is the inverse of PLAN.metre: 50 would give m = 0.02.
    const plan: Drawing = {
      ...stored,
      ...title,
      scale: { 1: { m: 1 / PLAN.metre, cal: true } },
      marks: rooms.map((room) => ({ ...room, id: uid(), page: 1, type: "area" })),
    };
    // Comes after the file is stored, since the plan carries what store returned. The list is
    // replaced, not extended.
    change(siteId, (site) => {
      site.plans = [plan];
    });
  }
  for (const { siteId, phase, date, svg } of taken) {
    const data = await paint(svg, PHOTO, "image/jpeg");
    await photos.store(siteId, date, phase, { ...PHOTO, data });
  }
}

async function file({ papers }: Demo): Promise<void> {
  const context = ctx({ items: [] });
  const { company, bank, tax } = defaultSettings();
  for (const paper of papers) {
    const { cat, title, filedAt, expires = "", from, facts } = paper;
    // A paper with from comes from another sender: it gets that name and the default bank and tax
    // details in place of the demo firm's own.
    const s = from ? { ...context.s, company: { ...company, name: from }, bank, tax } : context.s;
    const info = facts.map(([label, value]) => [label, own(value)] as const);
    const pdf = await pdfBytes(sheet({ title: own(title), info }, { ...context, s }), title);
    const picked = new File([pdf], `${fileSafe(title)}.pdf`, { type: "application/pdf" });
    const stored = await files.add(folderFor(paper), picked, { cat, title, expires });
    // Without an owner the file is listed nowhere. addedAt stands after the spread so that the
    // demo's filing date counts.
    const owner = findOwner(paper.ownerId);
    if (owner) owner.docs = [...(owner.docs ?? []), { ...stored, addedAt: filedAt }];
    save();
  }
}

/** Where the dossiers of these records keep their files. */
function folderFor({ ownerId }: Paper): string {
  // The id alone doesn't tell the kind of record, so the lists are tried in turn; an id found in
  // none gives an empty folder.
  const { employees, vehicles, bills } = firm();
  const employee = byId(employees, ownerId);
  if (employee) return staffPapers(employee).folder;
  const vehicle = byId(vehicles, ownerId);
  if (vehicle) return vehicleFolder(vehicle);
  const bill = byId(bills, ownerId);
  return bill ? billFolder(bill) : "";
}

async function paint(
  svg: string,
  { w, h }: { w: number; h: number },
  type: string,
): Promise<Uint8Array<ArrayBuffer>> {
  const image = new Image(w, h);
  // Unencoded, the # of a colour in the SVG would end the data URL there.
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  // Before the image is decoded, drawImage could leave the canvas empty.
  await image.decode();
  const canvas = new OffscreenCanvas(w, h);
  canvas.getContext("2d")?.drawImage(image, 0, 0, w, h);
  // The quality counts for JPEG; PNG ignores it.
  const picture = await canvas.convertToBlob({ type, quality: 0.85 });
  return new Uint8Array(await picture.arrayBuffer());
}
