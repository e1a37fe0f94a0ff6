// What stands at the foot and at the edge of a finished page.

import { fmtIban } from "../../base/iban.ts";
import * as region from "../../base/region.ts";
import { COL, CW, FOOT_Y, H, ML, MM, mix, SLIP_TOP, XR } from "./geometry.ts";
import type { Ctx, Doc } from "./page.ts";
import { ownerWords, swissVatId } from "./particulars.ts";
import { join, labelled, own, SMALLEST, said, trW, type Words, wrap, zipCity } from "./words.ts";

/** From the left paper edge: where to fold, and where to punch. */
const FOLD_MARKS = [
  [105 * MM, 5 * MM],
  [148.5 * MM, 7 * MM],
  [210 * MM, 5 * MM],
] as const;

export function foldMarks(doc: Doc): void {
  if (doc.ctx.s.options?.foldMarks === false) return;
  // Nothing may be printed on a payment slip.
  const end = doc.page.slip ? SLIP_TOP : H;
  for (const [y, length] of FOLD_MARKS) {
    if (y < end) doc.line(0, y, length, y, 0.5, COL.fold);
  }
}

const SIZE = 7;
const STEP = 9;
const GAP = 8;
const TOP = FOOT_Y + 11;
/** Lower than this, printers leave the paper white. */
const LOWEST = H - 5 * MM;
/** A longer firm name goes on in a second line. */
const NAME_WIDTH = CW / 3;

interface Column {
  head: Words[];
  values: Words[];
}

/** The firm's legal particulars in columns that fill the width of the text. */
export function footer(doc: Doc, pageNumber: string): void {
  const columns = footerColumns(doc.ctx);
  const widthsAt = (size: number) =>
    columns.map(({ head, values }) =>
      Math.max(
        ...head.map((entry) => trW(entry, "B", size)),
        ...values.map((entry) => trW(entry, "R", size)),
      ),
    );
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

  // Long particulars are set smaller rather than run off the paper.
  const room = CW - GAP * (columns.length - 1);
  const size = Math.max(SMALLEST, Math.min(SIZE, (SIZE * room) / sum(widthsAt(SIZE))));
  const widths = widthsAt(size);
  const gap = Math.max(GAP, (CW - sum(widths)) / (columns.length - 1));
  const rows = Math.max(...columns.map(({ head, values }) => head.length + values.length));
  const step = Math.min(STEP, (LOWEST - TOP) / (rows - 1));

  doc.line(ML, FOOT_Y, XR, FOOT_Y, 0.7, mix(doc.brand, 0.55));
  let x = ML;
  columns.forEach(({ head, values }, index) => {
    head.forEach((entry, row) => {
      doc.text(x, TOP + row * step, entry, { size, font: "B" });
    });
    values.forEach((entry, row) => {
      doc.text(x, TOP + (head.length + row) * step, entry, { size, color: COL.muted });
    });
    x += (widths[index] ?? 0) + gap;
  });
  doc.text(XR, FOOT_Y - 5, pageNumber, { size: 7.5, color: COL.light, align: "r" });
}

function footerColumns({ s: settings, taxMode = settings.tax.mode }: Ctx): Column[] {
  const { company, bank, tax, fr } = settings;
  const country = region.code();
  const form = [fr?.legalForm, labelled("au capital de ", fr?.capital)].filter(Boolean).join(" ");
  const firm = [
    ownerWords(settings),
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
    // Who charges no VAT may have an id, but it is no VAT number.
    CH: [
      tax.vatId && taxMode !== "kleinunternehmer"
        ? join(" ", "MWST-Nr.", swissVatId(settings))
        : "",
    ],
    FR: [labelled("SIRET ", fr?.siret), own(fr?.rcs), labelled("TVA ", tax.vatId)],
  }[country];

  const name = wrap(own(company.name), "B", SIZE, NAME_WIDTH).map(said);
  return [
    { head: name, values: firm },
    { head: ["Kontakt"], values: contact },
    { head: ["Bankverbindung"], values: account },
    { head: ["Steuerangaben"], values: taxes },
  ]
    .map(({ head, values }) => ({ head, values: values.filter(Boolean) }))
    .filter(({ head, values }, index) => values.length + (index === 0 ? head.length : 0) > 0);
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
  doc.text(ML, y + 9.5, firm, { size: 7, color: COL.light, room: CW });
  doc.text(XR, y, pageNumber, { size: 7.5, color: COL.muted, align: "r" });
}
