// Which address the document carries: the customer's, the one for his invoices, or one for this document alone.

import { useLayoutEffect, useRef } from "preact/hooks";
import { type AddrMode, addrMode, hasAddr } from "../../../core/data/index.ts";
import { recipientLines } from "../../../core/documents/layout/index.ts";
import type { Address } from "../../../core/sales/address.ts";
import type { Customer } from "../../../core/sales/customer.ts";
import { t, tWord } from "../../base/i18n.ts";
import { $, Field, LateSelect } from "../../ui/index.tsx";
import { addrFields } from "../customers/index.tsx";
import { custOf } from "../output/index.ts";
import { edit, locked, printed, work } from "./work.ts";

/**
 * The most characters that `type` keeps of one address field; the rest is cut off.
 */
const LENGTH = 120;

export function AddressBox({ customer }: { customer: Customer }) {
  const { doc } = work();
  const box = useRef<HTMLDivElement>(null);
  // Tells a choice made here from a mode that changed in another way. Only the choice may move the
  // focus.
  const isChosen = useRef(false);
  const mode = addrMode(doc, customer);
  const hasBill = hasAddr(customer.bill);
  // Runs after the fields for the other address are in the page, so there is something to focus.
  // The flag is cleared each time, or a later change of mode would pull the focus away.
  useLayoutEffect(() => {
    if (isChosen.current && box.current) $("[data-a=company]", box.current)?.focus();
    isChosen.current = false;
  }, [mode]);
  // Has to stay below the hooks, which must run in the same order at each drawing.
  if (locked() && !hasBill && mode === "main") return null;

  const choose = (addrUse: AddrMode) => {
    isChosen.current = addrUse === "other";
    // The first time, the address starts with just the customer's country. Later switches change
    // only `addrUse`, so what was typed is still there on the way back.
    const isFirst = addrUse === "other" && !doc.addr;
    edit({ addrUse, ...(isFirst && { addr: { country: customer.country } }) });
  };
  const choices: [AddrMode, string][] = [["main", t("Kundenadresse")]];
  // Stays in the list while the document uses it, even if the customer has no such address any
  // more.
  if (hasBill || mode === "bill") choices.push(["bill", t("Rechnungsadresse")]);
  choices.push(["other", t("Andere Adresse (nur dieses Dokument)")]);

  return (
    <div class="addr" ref={box}>
      <Field cls="beside" label={t("Adresse auf dem Dokument")}>
        <LateSelect cls="input-sm" value={mode} choices={choices} onChange={choose} />
      </Field>
      {mode === "other" &&
        addrFields(doc.addr ?? {}, "data-a", locked(), {
          onChange: type,
        })}
      {mode !== "main" && (
        <p class="small muted" id="doc-recipient">
          {recipientLines(custOf(printed()), tWord).join(" · ")}
        </p>
      )}
    </div>
  );
}

/**
 * Blank text removes the field altogether. Other text is kept untrimmed, so that a space can be
 * typed before the next word.
 */
function type(name: keyof Address, text: string): void {
  const addr = { ...work().doc.addr };
  if (text.trim()) addr[name] = text.slice(0, LENGTH);
  else delete addr[name];
  edit({ addr });
}
