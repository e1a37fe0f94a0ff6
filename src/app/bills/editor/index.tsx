// One supplier bill: its fields beside the original that they are checked against. Every change is stored at once.

import { useEffect } from "preact/hooks";
import { fmtDate } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import { type Bill, BOOK, PAY } from "../../../core/bills/bill.ts";
import { setChecked } from "../../../core/bills/change.ts";
import { bookState, locked, payState, quick } from "../../../core/bills/state.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { DocBox } from "../../files/dossier/index.tsx";
import * as files from "../../files/index.ts";
import { Back } from "../../frame/back.tsx";
import { go, parse } from "../../frame/router.tsx";
import {
  Badge,
  Button,
  confirm,
  focusUnread,
  Icon,
  type IconName,
  MoreButton,
  Note,
} from "../../ui/index.tsx";
import { PayBadge } from "../list/status.tsx";
import {
  BILL_DOCS,
  billOf,
  change,
  create,
  folderOf,
  label,
  mayChange,
  remove,
  userName,
} from "../records.ts";
import { Bookkeeping } from "./booking.tsx";
import { Fields } from "./fields.tsx";
import { hasPicture, Original } from "./original.tsx";
import { Payments } from "./payments.tsx";
import "./editor.css";

/**
 * Shows one supplier bill as a page: head, fields, payments, bookkeeping and documents, with the
 * original beside them if it can be drawn. BillPage looks the bill up by id on each drawing, and
 * once it is gone, for instance after askRemove, the effect leads back to the list. The first
 * current original with a picture goes into the side pane; if there is none, Head gets the first
 * original and offers a button to open it. Actions carry the id and not the bill, and write
 * through the functions of records.
 */
export function BillPage({ id }: { id: string }) {
  useChanges();
  const bill = billOf(id);
  useEffect(() => {
    // Whoever has already gone on isn't called back.
    if (!bill && parse(location.hash).params.id === id) go("/eingang");
  }, [bill]);
  if (!bill) return null;
  const originals = bill.docs.filter(({ cat, old }) => cat === "original" && !old);
  // Original reads its file once, when it is mounted. The id of this file is therefore its key, so
  // that another picture mounts it afresh.
  const picture = originals.find(hasPicture);
  return (
    <div class="editor bill">
      <Head bill={bill} original={picture ? undefined : originals[0]} />
      <div class={`split ${picture ? "" : "alone"}`}>
        <div class="pane">
          {locked(bill) && <Booked bill={bill} />}
          <Fields bill={bill} />
          {bill.kind === "rechnung" && <Payments bill={bill} />}
          <Bookkeeping bill={bill} />
          <section class="sec docs">
            <div class="sec-head">
              <h2>{t("Dokumente")}</h2>
            </div>
            <DocBox owner={bill} spec={{ key: "bill", folder: folderOf(bill), cats: BILL_DOCS }} />
          </section>
        </div>
        {picture && <Original key={picture.id} file={picture} />}
      </div>
    </div>
  );
}

interface HeadProps {
  bill: Bill;
  /** One that no picture stands beside the fields of. */
  original: Bill["docs"][number] | undefined;
}

/**
 * Sums up the bill and offers what can be done with it. The button for checking needs the right to
 * change, a bill still to be checked, a supplier and a gross above 0, so an incomplete draft
 * doesn't get it.
 */
function Head({ bill, original }: HeadProps) {
  const { id, kind, supplier, number, gross } = bill;
  const book = BOOK[bookState(bill)];
  const isCredit = kind === "gutschrift";
  const state = payState(firm(), bill);
  // Asked apart from the payment state, which may say something else while the check is still due.
  // The extra badge appears only then, so the same word never stands there twice.
  const isUnchecked = quick(firm(), bill) === "pruefung";
  // The same list is drawn twice, as single buttons and as the items of one menu. An action added
  // in rareActions therefore shows up in both.
  const rare = rareActions(bill);
  const what = isCredit ? t("Gutschrift") : t("Eingangsrechnung");
  return (
    <header class="doc-head">
      <Back to="#/eingang" title={t("Eingangsrechnungen")} />
      <Icon name="receipt" cls="type opt" />
      <div class="bill-name">
        <h1 title={supplier || number ? `${what} · ${label(bill)}` : what}>
          <span>{joined(" · ", what, supplier || (number && t("Ohne Lieferant")))}</span>
          {number && <span>· {number}</span>}
        </h1>
        <p class="states">
          <PayBadge bill={bill} state={state} />
          {isUnchecked && state !== "pruefung" && (
            <Badge tone={PAY.pruefung.tone}>{t(PAY.pruefung.label)}</Badge>
          )}
          <Badge tone={book.tone}>{t(book.label)}</Badge>
        </p>
      </div>
      <div class="actions">
        {original && (
          <Button icon="external" onClick={() => files.open(original)}>
            {t("Originalrechnung ansehen")}
          </Button>
        )}
        {mayChange() && isUnchecked && supplier && gross > 0 && (
          <Button cls="btn-primary" icon="check" onClick={() => check(id)}>
            {t("Geprüft")}
          </Button>
        )}
        {rare.map(({ label, danger, ...more }) => (
          <Button
            key={label}
            cls={danger ? "btn-ghost danger one-by-one" : "btn-secondary one-by-one"}
            {...more}
          >
            {label}
          </Button>
        ))}
        {rare.length > 0 && (
          <MoreButton cls="btn-ghost together" label={t("Weitere Aktionen")} items={() => rare} />
        )}
      </div>
    </header>
  );
}

/**
 * Fits a button and a menu item alike. The button takes label and danger for its text and class
 * and gets the rest as props, so a new field here would be passed to Button as well.
 */
interface RareAction {
  label: string;
  icon: IconName;
  danger?: boolean;
  onClick(): unknown;
}

/**
 * Without the right to change there are none. A credit note can be added to an invoice even when
 * it is locked, but deleting needs an unlocked bill. A locked credit note thus has an empty list,
 * and the menu is left out.
 */
function rareActions(bill: Bill): RareAction[] {
  if (!mayChange()) return [];
  const { id, kind } = bill;
  const credit: RareAction = {
    label: t("Gutschrift dazu"),
    icon: "plus",
    onClick: () => create("gutschrift", id),
  };
  const removal: RareAction = {
    label: t("Löschen"),
    icon: "trash",
    danger: true,
    onClick: () => askRemove(id),
  };
  return [...(kind === "rechnung" ? [credit] : []), ...(locked(bill) ? [] : [removal])];
}

/**
 * An entry that focusUnread objects to stops the check before anything is written. Otherwise the
 * bill would be marked as checked with a figure other than the one on the screen.
 */
function check(id: string): void {
  if (focusUnread(document)) return;
  change(id, (bill) => setChecked(bill, userName()));
}

/**
 * Deletes only after the user has agreed. The bill is looked up at the click, for the name in the
 * question; if it is already gone, nothing is asked.
 */
async function askRemove(id: string): Promise<void> {
  const bill = billOf(id);
  if (!bill) return;
  const isSure = await confirm({
    title: t("Eingangsrechnung löschen?"),
    text: t("„{n}“ wird mit Zahlungen und Belegen endgültig gelöscht.", { n: label(bill) }),
    ok: t("Löschen"),
    danger: true,
  });
  if (isSure) await remove([id]);
}

/**
 * Stands above the fields of a locked bill and tells why they are disabled. A missing day or
 * person shows as a dash, since both can be emptied in the bookkeeping section.
 */
function Booked({ bill: { book } }: { bill: Bill }) {
  return (
    <Note kind="plain" icon="lock" cls="booked">
      {t(
        "Verbucht am {d} von {n}. Die Rechnungsdaten sind gesperrt; Zahlungen und Belege lassen sich weiter erfassen.",
        { d: fmtDate(book.date) || "—", n: book.by || "—" },
      )}
    </Note>
  );
}
