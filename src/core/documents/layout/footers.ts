// What stands at the foot and at the edge of a finished page.

import * as region from "../../base/region.ts";
import { fmtIban } from "../../base/util.ts";
import type { Settings } from "../../model/settings.ts";
import { COL, CW, FOOT_Y, H, ML, MM, mix, XR } from "./geometry.ts";
import type { Doc } from "./page.ts";
import { join, labelled, own, trW, type Words, zipCity } from "./words.ts";

/** From the left paper edge: where to fold, and where to punch. */
const FOLD_MARKS = [
  [105 * MM, 5 * MM],
  [148.5 * MM, 7 * MM],
  [210 * MM, 5 * MM],
] as const;

export function foldMarks(doc: Doc): void {
  if (doc.ctx.s.options?.foldMarks === false) return;
  for (const [y, length] of FOLD_MARKS) doc.line(0, y, length, y, 0.5, COL.fold);
}

const SIZE = 7;
const SMALLEST = 5;
const STEP = 9;
const GAP = 8;

/** The firm's legal particulars in columns that fill the width of the text. */
export function footer(doc: Doc, pageNumber: string): void {
  const columns = footerColumns(doc.ctx.s);
  const widthsAt = (size: number) =>
    columns.map((column) =>
      Math.max(...column.map((entry, row) => trW(entry, row === 0 ? "B" : "R", size))),
    );
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

  // Long names and addresses shrink the print rather than run off the paper.
  const room = CW - GAP * (columns.length - 1);
  const size = Math.max(SMALLEST, Math.min(SIZE, (SIZE * room) / sum(widthsAt(SIZE))));
  const widths = widthsAt(size);
  const gap = Math.max(GAP, (CW - sum(widths)) / (columns.length - 1));

  doc.line(ML, FOOT_Y, XR, FOOT_Y, 0.7, mix(doc.brand, 0.55));
  let x = ML;
  for (const [index, column] of columns.entries()) {
    column.forEach((entry, row) => {
      const look = row === 0 ? ({ font: "B" } as const) : { color: COL.muted };
      doc.text(x, FOOT_Y + 11 + row * STEP, entry, { size, ...look });
    });
    x += (widths[index] ?? 0) + gap;
  }
  doc.text(XR, FOOT_Y - 5, pageNumber, { size: 7.5, color: COL.light, align: "r" });
}

function footerColumns({ company, bank, tax, fr }: Settings): Words[][] {
  const country = region.code();
  const form = [fr?.legalForm, labelled("au capital de ", fr?.capital)].filter(Boolean).join(" ");
  const firm = [
    own(company.name),
    labelled("Inh. ", company.owner),
    own(company.street),
    zipCity(company),
    country === "FR" ? own(form) : "",
  ];
  const contact = [
    labelled("Tel. ", company.phone),
    labelled("Mobil ", company.phone2),
    own(company.email),
    own(company.web),
  ];
  const account = bank.iban
    ? [own(bank.name), labelled("IBAN ", fmtIban(bank.iban)), labelled("BIC ", bank.bic)]
    : [];
  const taxes = {
    DE: [
      labelled("Steuernummer ", tax.taxNo),
      labelled("USt-IdNr. ", tax.vatId),
      labelled("Finanzamt ", tax.office),
    ],
    CH: [labelled("MWST-Nr. ", swissVatId(tax.vatId))],
    FR: [labelled("SIRET ", fr?.siret), own(fr?.rcs), labelled("TVA ", tax.vatId)],
  }[country];

  return [
    firm,
    ["Kontakt", ...contact],
    ["Bankverbindung", ...account],
    ["Steuerangaben", ...taxes],
  ]
    .map((column) => column.filter(Boolean))
    .filter((column, index) => column.length > (index === 0 ? 0 : 1));
}

function swissVatId(id: string): string {
  return !id || /MWST|TVA|IVA/.test(id) ? id : `${id} MWST`;
}

/** One small line for the sheets that are no letters. */
export function slimFooter(doc: Doc, pageNumber: string): void {
  const { company } = doc.ctx.s;
  const y = H - 13 * MM;
  doc.line(ML, y - 11, XR, y - 11);
  doc.text(ML, y, doc.slim, { size: 7.5, font: "B", color: COL.muted });
  const firm = join(
    " · ",
    own(company.name),
    join(", ", own(company.street), zipCity(company)),
    labelled("Tel. ", company.phone),
    own(company.email),
  );
  doc.text(ML, y + 9.5, firm, { size: 7, color: COL.light });
  doc.text(XR, y, pageNumber, { size: 7.5, color: COL.muted, align: "r" });
}
