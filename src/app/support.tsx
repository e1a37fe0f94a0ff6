// The ways to the program's support.

import { SUPPORT } from "./build.ts";
import { host } from "./host.ts";
import { t } from "./i18n.ts";
import { followsLink } from "./saving/index.ts";
import { S } from "./state.ts";
import { toast } from "./ui/index.tsx";

/** The digits of the chat number; "" when there is none. */
export const chatNumber = () => SUPPORT.whatsapp.replace(/\D/g, "");

/**
 * The one way out for all support links. An example number opens nothing and only tells so; a host
 * opens the address outside the program; in a plain browser it depends on the kind of address.
 */
function open(address: string): void {
  if (SUPPORT.example) {
    toast(
      t("Das ist noch eine Beispielnummer – vor dem Verkauf kommt hier die echte Nummer hin."),
      { kind: "info" },
    );
  } else if (host()) {
    void host()?.openExternal(address);
  } else if (/^(mailto|tel):/.test(address)) {
    // Mail and phone links are assigned to the current page, which counts as navigating away. The
    // saving part therefore has to be told beforehand.
    followsLink();
    location.href = address;
  } else {
    // With noopener the new page gets no handle on this window.
    window.open(address, "_blank", "noopener");
  }
}

/**
 * Without a text the whole query is left out, not just its value. "a b" becomes "?text=a%20b".
 */
export function whatsapp(text = ""): void {
  open(`https://wa.me/${chatNumber()}${text && `?text=${encodeURIComponent(text)}`}`);
}

/**
 * Every part is encoded by itself, so that a "&" or a line break in the text does not end its
 * field: "A & B" becomes "A%20%26%20B".
 */
export function mail(subject: string, body = ""): void {
  const to = encodeURIComponent(SUPPORT.email);
  const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
  open(`mailto:${to}?${query}`);
}

export function greeting(): string {
  // Before the data is loaded there is no firm, and its name may be empty; in both cases the
  // second line is left out.
  const firm = S.data?.settings.company.name;
  return t("Hallo Pelmor-Team, ich habe eine Frage:") + (firm ? `\n(${firm})` : "");
}

/** One short line: whom to ask. */
export function SupportLine() {
  // Without digits in the chat number, the button goes together with the dot after it, and only
  // the mail address remains.
  return (
    <span class="support-line">
      {t("Fragen?")}{" "}
      {chatNumber() && (
        <>
          <button type="button" class="link" onClick={() => whatsapp(greeting())}>
            WhatsApp {SUPPORT.whatsapp}
          </button>
          {" · "}
        </>
      )}
      <button type="button" class="link" onClick={() => mail(t("Frage zu Pelmor"), greeting())}>
        {SUPPORT.email}
      </button>
    </span>
  );
}
