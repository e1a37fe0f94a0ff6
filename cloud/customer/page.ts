// What the customer sees behind his link: the offer, its PDF, and the way to accept or decline it. The key stands
// behind the "#" of the address, which browsers send to nobody.

import type { OfferPage } from "../../src/core/cloud/offer.ts";

/**
 * Looked up by `offer.lang`, so both languages need the same keys. `show` puts the tax rate in
 * place of `{n}`: rate 19 gives "zzgl. 19 % USt.".
 */
const WORDS = {
  de: {
    offer: "Angebot",
    until: "Gültig bis",
    optional: "optional, nicht im Gesamtbetrag",
    discount: "Rabatt",
    net: "Summe netto",
    vat: "zzgl. {n} % USt.",
    gross: "Gesamtbetrag",
    pdf: "PDF laden",
    answer: "Ihre Antwort",
    name: "Ihr Name",
    note: "Nachricht oder Frage (optional)",
    sign: "Ihre Unterschrift",
    clear: "Unterschrift löschen",
    accept: "Angebot annehmen",
    decline: "Ablehnen",
    missing: "Bitte Ihren Namen angeben und im Feld unterschreiben.",
    failed: "Das hat nicht geklappt. Bitte versuchen Sie es noch einmal.",
    accepted: "Vielen Dank! Sie haben das Angebot angenommen.",
    declined: "Sie haben das Angebot abgelehnt. Die Firma hat Ihre Nachricht.",
    gone: "Dieses Angebot ist nicht mehr verfügbar. Bitte fragen Sie die Firma nach einem neuen Link.",
  },
  fr: {
    offer: "Offre",
    until: "Valable jusqu’au",
    optional: "en option, non comprise dans le total",
    discount: "Rabais",
    net: "Total hors taxe",
    vat: "TVA {n} %",
    gross: "Montant total",
    pdf: "Télécharger le PDF",
    answer: "Votre réponse",
    name: "Votre nom",
    note: "Message ou question (facultatif)",
    sign: "Votre signature",
    clear: "Effacer la signature",
    accept: "Accepter l’offre",
    decline: "Refuser",
    missing: "Veuillez indiquer votre nom et signer dans le champ.",
    failed: "Cela n’a pas fonctionné. Veuillez réessayer.",
    accepted: "Merci ! Vous avez accepté l’offre.",
    declined: "Vous avez refusé l’offre. L’entreprise a reçu votre message.",
    gone: "Cette offre n’est plus disponible. Veuillez demander un nouveau lien à l’entreprise.",
  },
};

/**
 * Goes to the service unsealed, beside the sealed rest of the answer, and picks the closing text
 * in `thanks`.
 */
type Kind = "accept" | "decline";
/**
 * `false` lets a caller write `condition && element(…)`; `element` drops it. An empty string stays
 * and becomes an empty text node.
 */
type Child = Node | string | false;

/**
 * `show` and the failure path at the end both replace everything inside it.
 */
const root = document.getElementById("offer") as HTMLElement;

/**
 * Sets `fields` as DOM properties, not attributes, hence `className` and `textContent`. Strings
 * among the children become text nodes, so markup in an offer's texts shows as it is written.
 */
function element<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  fields: Partial<HTMLElementTagNameMap[Name]>,
  ...children: Child[]
): HTMLElementTagNameMap[Name] {
  const made = Object.assign(document.createElement(name), fields);
  made.append(...children.filter((child) => child !== false));
  return made;
}

// ---- The key of the link ----

const bytesOf = (text: string) => Uint8Array.from(atob(text), (sign) => sign.charCodeAt(0));
/**
 * Goes by way of a string with one character per byte, because `btoa` takes no character above
 * 255.
 */
const textOf = (bytes: Uint8Array) =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(""));

/**
 * Rejects when the text is no base64 or its bytes have no length that AES knows; `begin` then ends
 * in its `catch`.
 */
async function readKey(): Promise<CryptoKey> {
  const text = new URLSearchParams(location.hash.slice(1)).get("k") ?? "";
  // The link carries the URL form of base64 and `atob` knows the plain one: "ab-_" becomes "ab+/".
  // Missing padding doesn't matter to `atob`.
  const bytes = bytesOf(text.replaceAll("-", "+").replaceAll("_", "/"));
  // One key for both ways: `open` decrypts the offer with it and `seal` encrypts the answer.
  // `false` keeps scripts from exporting it again.
  return crypto.subtle.importKey("raw", bytes, "AES-GCM", false, ["encrypt", "decrypt"]);
}

/**
 * AES-GCM checks as it decrypts, so a wrong key or changed data rejects here instead of giving
 * garbled text. The parsed value is taken as an `OfferPage` without a look at its fields.
 */
async function open(key: CryptoKey, { iv, ct }: { iv: string; ct: string }): Promise<OfferPage> {
  const rule = { name: "AES-GCM", iv: bytesOf(iv) };
  const plain = await crypto.subtle.decrypt(rule, key, bytesOf(ct));
  return JSON.parse(new TextDecoder().decode(plain));
}

/**
 * The counterpart of `open`: the same key, the same JSON and the same base64 fields.
 */
async function seal(key: CryptoKey, value: unknown) {
  // New for each message: AES-GCM loses its protection when one key meets the same `iv` twice.
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const plain = new TextEncoder().encode(JSON.stringify(value));
  const ct = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, plain);
  // `ct` ends with the check value of AES-GCM, so it is 16 bytes longer than the plain text.
  return { iv: textOf(iv), ct: textOf(new Uint8Array(ct)) };
}

// ---- The offer ----

function show(offer: OfferPage, form: HTMLElement): void {
  const words = WORDS[offer.lang as keyof typeof WORDS];
  // The country decides how numbers and dates look: "de" with `ch` gives "de-CH", "fr" without it
  // "fr-FR", "de" without it "de-DE".
  const locale = `${offer.lang}-${offer.ch ? "CH" : offer.lang === "fr" ? "FR" : "DE"}`;
  const format = new Intl.NumberFormat(locale, { style: "currency", currency: offer.cur });
  // Amounts are cents throughout and are divided only here: 123450 shows as 1234.50 in the manner
  // of the locale.
  const money = (cents: number) => format.format(cents / 100);
  // A bare date would be read as midnight UTC and show the day before west of Greenwich. With a
  // time it counts as local, and noon stays within the day.
  const day = (iso: string) => new Date(`${iso}T12:00`).toLocaleDateString(locale);
  const { company, totals } = offer;
  const title = `${words.offer} ${offer.number}`;
  document.title = title;
  document.documentElement.lang = offer.lang;
  document.documentElement.style.setProperty("--firm", company.color);

  // Texts have neither position nor amount, titles have no amount. The two early returns also
  // narrow the type, so that the code below may use `total`, `qty` and `price`.
  const items = offer.items.map((item) => {
    if (item.kind === "text") return element("li", {}, element("p", { textContent: item.name }));
    const name = `${item.pos} ${item.name}`;
    if (item.kind === "title") return element("li", { className: "title", textContent: name });
    const amount = money(item.total);
    return element(
      "li",
      {},
      element("b", { textContent: name }),
      element("span", {
        className: "amount",
        textContent: item.optional ? `(${amount})` : amount,
      }),
      item.desc && element("p", { textContent: item.desc }),
      element("small", {
        textContent: `${item.qty.toLocaleString(locale)} ${item.unit} × ${money(item.price)}`,
      }),
      item.optional && element("small", { textContent: words.optional }),
    );
  });

  // Discount, net, then taxes, in cents. A discount of 500 is listed as -500; without a discount,
  // or for a group whose tax is 0, the line is left out.
  const sums: [string, number][] = [
    ...(totals.disc ? [[words.discount, -totals.disc] as [string, number]] : []),
    [words.net, totals.net],
    ...totals.groups
      .filter(({ vat }) => vat !== 0)
      .map(({ rate, vat }): [string, number] => [words.vat.replace("{n}", String(rate)), vat]),
  ];
  // Answers two elements, a `dt` and its `dd`, which is why the callers flatten or spread it.
  const line = (name: string, cents: number, className = "") => [
    element("dt", { className, textContent: name }),
    element("dd", { className: `amount ${className}`, textContent: money(cents) }),
  ];
  // The PDF comes inside the decrypted offer, so the download link points at a blob in the browser
  // and asks the service for nothing.
  const pdf = new Blob([bytesOf(offer.pdf)], { type: "application/pdf" });

  // All the elements are built before the old content goes. `form` is the last of them and may
  // also be the thanks for an earlier answer.
  root.replaceChildren(
    element(
      "header",
      {},
      company.logo
        ? element("img", { src: company.logo, alt: company.name })
        : element("b", { textContent: company.name }),
      element("small", {
        textContent: [company.name, company.phone, company.email].filter(Boolean).join(" · "),
      }),
    ),
    element(
      "div",
      {},
      element("h1", { textContent: title }),
      element("p", { textContent: offer.subject }),
      element("small", {
        textContent: [
          day(offer.date),
          offer.validUntil && `${words.until} ${day(offer.validUntil)}`,
        ]
          .filter(Boolean)
          .join(" · "),
      }),
    ),
    element("p", { textContent: `${offer.salutation}\n${offer.intro}` }),
    element("ul", {}, ...items),
    element(
      "dl",
      {},
      ...sums.flatMap(([name, cents]) => line(name, cents)),
      ...line(words.gross, totals.gross, "gross"),
    ),
    ...offer.notes.map((textContent) => element("small", { textContent })),
    element("p", { textContent: offer.outro }),
    element(
      "p",
      {},
      element("a", {
        className: "button",
        href: URL.createObjectURL(pdf),
        download: `${title}.pdf`,
        textContent: words.pdf,
      }),
    ),
    form,
  );
}

// ---- The answer ----

/** The pad of the program: 600 × 200 units, however large it is on the screen. */
function makePad(label: string) {
  // Elements made without this namespace would be unknown HTML elements and draw nothing.
  const SVG = "http://www.w3.org/2000/svg";
  const pad = document.createElementNS(SVG, "svg");
  pad.setAttribute("viewBox", "0 0 600 200");
  pad.setAttribute("aria-label", label);
  // One list of points per stroke, the current one last. Each stroke has its `polyline` at the
  // same place in the pad.
  const strokes: [number, number][][] = [];
  // Turns screen pixels into the pad's units, rounded to a tenth: on a pad 300 pixels wide, 75.13
  // from the left becomes 150.3. It measures anew each time, as the page may have scrolled or
  // changed its size.
  const add = (event: PointerEvent) => {
    const { left, top, width, height } = pad.getBoundingClientRect();
    const x = ((event.clientX - left) * 600) / width;
    const y = ((event.clientY - top) * 200) / height;
    strokes.at(-1)?.push([Math.round(x * 10) / 10, Math.round(y * 10) / 10]);
    // Joining turns each pair into "x,y": `[[1, 2], [3, 4]]` becomes "1,2 3,4", the form that
    // `points` wants.
    pad.lastElementChild?.setAttribute("points", strokes.at(-1)?.join(" ") ?? "");
  };
  // The capture keeps the moves coming when the pointer leaves the pad, so points may lie outside
  // 600 × 200. Stroke and line must exist before `add`, which writes to the last of each.
  pad.addEventListener("pointerdown", (event) => {
    pad.setPointerCapture(event.pointerId);
    strokes.push([]);
    pad.append(document.createElementNS(SVG, "polyline"));
    add(event);
  });
  // Without a capture the pointer is merely passing over. The browser ends the capture when the
  // pointer is lifted.
  pad.addEventListener("pointermove", (event) => {
    if (pad.hasPointerCapture(event.pointerId)) add(event);
  });
  // Empties the list in place, because `answerForm` holds the same array and sends it.
  const clear = () => {
    strokes.length = 0;
    pad.replaceChildren();
  };
  return { pad, strokes, clear };
}

function answerForm(offer: OfferPage, send: (kind: Kind, said: object) => Promise<void>) {
  const words = WORDS[offer.lang as keyof typeof WORDS];
  const name = element("input", { name: "name", autocomplete: "name", maxLength: 120 });
  const note = element("textarea", { name: "note", rows: 3, maxLength: 1000 });
  const { pad, strokes, clear } = makePad(words.sign);
  const fault = element("p", {});
  // Lets screen readers speak the text as soon as it changes.
  fault.role = "alert";
  const answer = async (kind: Kind) => {
    // Accepting takes a name that isn't blank and at least one stroke of four points or more; a
    // tap leaves just one or a few. Declining needs neither.
    if (kind === "accept" && !(name.value.trim() && strokes.some(({ length }) => length > 3))) {
      fault.textContent = words.missing;
      return;
    }
    // Keeps a second click from sending again while the first is on its way. `form` is declared
    // further down, which works because this runs only after a click.
    const buttons = form.querySelectorAll("button");
    for (const button of buttons) button.disabled = true;
    try {
      // All of this is sealed by `send`. A declined offer carries no strokes, even if something
      // was drawn.
      await send(kind, {
        ...{ name: name.value, note: note.value, hash: offer.hash, ua: navigator.userAgent },
        strokes: kind === "accept" ? strokes : null,
      });
      form.replaceWith(thanks(offer, kind));
    } catch (error) {
      // Name, note and strokes stay as they were, so the customer can simply try again.
      console.error(error);
      fault.textContent = words.failed;
      for (const button of buttons) button.disabled = false;
    }
  };
  // Inside a form a button submits unless told otherwise, and submitting means accepting.
  const button = (textContent: string, onclick: () => unknown) =>
    element("button", { type: "button", textContent, onclick });
  const form = element(
    "form",
    {
      // Enter in the name field ends up here too. Without `preventDefault` the browser would load
      // the page anew and drop what was entered.
      onsubmit: (event) => {
        event.preventDefault();
        void answer("accept");
      },
    },
    element("h2", { textContent: words.answer }),
    element("label", {}, words.name, name),
    element("label", {}, words.note, note),
    element("div", {}, words.sign, pad),
    fault,
    element(
      "div",
      { className: "ways" },
      element("button", { type: "submit", textContent: words.accept }),
      button(words.decline, () => answer("decline")),
      button(words.clear, clear),
    ),
  );
  return form;
}

/**
 * Shown right after an answer and again whenever an answered offer is opened later.
 */
function thanks({ lang }: OfferPage, kind: Kind): HTMLElement {
  const words = WORDS[lang as keyof typeof WORDS];
  return element("h2", { textContent: kind === "accept" ? words.accepted : words.declined });
}

/**
 * The key comes first, so a broken link fails before anything is fetched and counted as a view.
 * Requests use `location.pathname` alone, which leaves the key in the browser.
 */
async function begin(): Promise<void> {
  const key = await readKey();
  const response = await fetch(`${location.pathname}/offer`);
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const { data, answer } = await response.json();
  // Only `data` is sealed. `answer` comes readable beside it, and its `kind` decides between form
  // and thanks.
  const offer = await open(key, data);
  const send = async (kind: Kind, said: object) => {
    const body = JSON.stringify({ kind, data: await seal(key, said) });
    const response = await fetch(`${location.pathname}/answer`, { method: "POST", body });
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
  };
  show(offer, answer ? thanks(offer, answer.kind) : answerForm(offer, send));
}

// Every failure on the way to the offer ends here, in both languages, since the customer's own is
// known only after decrypting.
begin().catch((error) => {
  console.error(error);
  root.replaceChildren(
    element("p", { textContent: WORDS.de.gone }),
    element("p", { textContent: WORDS.fr.gone }),
  );
});
