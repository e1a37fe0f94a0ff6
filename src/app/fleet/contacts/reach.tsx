// Telephone numbers and mail addresses: a click offers to call, to write and to copy.

import { mailLink } from "../../../core/base/mail.ts";
import { callLink } from "../../../core/base/phone.ts";
import type { BookRow } from "../../../core/contacts/book.ts";
import { t } from "../../base/i18n.ts";
import { openLink } from "../../data/session.ts";
import { Icon, menu, toast } from "../../ui/index.tsx";

/**
 * Takes just the three fields, so that a row of the address book and a contact on the page of a
 * vehicle both fit.
 */
export function Reaches({ phone, mobile, email }: Pick<BookRow, "phone" | "mobile" | "email">) {
  if (!phone && !mobile && !email) return <span class="dim">—</span>;
  return (
    <div class="reach-list">
      {phone && <Reach value={phone} cls="phone" />}
      {mobile && <Reach value={mobile} cls="phone mobile" />}
      {email && <Reach value={email} cls="mail" />}
    </div>
  );
}

/**
 * `cls` decides more than the looks: "mail" makes the menu write a mail instead of calling, and
 * "phone mobile" adds a word that tells the mobile number from the other one.
 */
function Reach({ value, cls }: { value: string; cls: "phone" | "phone mobile" | "mail" }) {
  const isMail = cls === "mail";
  return (
    <button
      type="button"
      class={`reach ${cls}`}
      aria-haspopup="menu"
      title={value}
      onClick={({ currentTarget }) =>
        menu(
          currentTarget,
          [
            isMail
              ? {
                  label: t("E-Mail schreiben"),
                  icon: "mail",
                  onClick: () => openLink(mailLink(value)),
                }
              : { label: t("Anrufen"), icon: "phone", onClick: () => openLink(callLink(value)) },
            {
              label: isMail ? t("Adresse kopieren") : t("Nummer kopieren"),
              icon: "copy",
              onClick: () => copy(value),
            },
          ],
          { alignLeft: true },
        )
      }
    >
      <Icon name={isMail ? "mail" : "phone"} />
      <span>{value}</span>
      {cls === "phone mobile" && <i>{t("Mobile")}</i>}
    </button>
  );
}

/**
 * The browser may refuse the clipboard, and has none on a page without a secure connection. Both
 * end in the catch, because the access stands inside the try as well; the text itself is then
 * shown in the message.
 */
async function copy(text: string): Promise<void> {
  try {
    await navigator.clipboard.writeText(text);
    toast(t("Kopiert."));
  } catch {
    // To be read off.
    toast(text, { kind: "info" });
  }
}
