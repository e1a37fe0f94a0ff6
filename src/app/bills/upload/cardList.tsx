// The cards of an upload: what is cut, joined or left out here decides which bills are made.

import type { Cents } from "../../../core/base/money.ts";
import { joined } from "../../../core/base/text.ts";
import { isOfAnother } from "../../../core/bills/fill.ts";
import { t } from "../../base/i18n.ts";
import { Button, Icon, IconButton, Spin } from "../../ui/index.tsx";
import { available } from "../recognition/index.ts";
import { money } from "../records.ts";
import { type Card, known, leftOut, pagesOf, refusalOf, shownCards, type Upload } from "./cards.ts";
import { titleOf } from "./create.ts";
import type { UploadPage } from "./pages.ts";

interface Props {
  /**
   * Its sets are changed in place, so a cut or a skipped page shows only once `onChange` has been
   * called.
   */
  upload: Upload;
  /** After each change. */
  onChange(): void;
}

export function CardList({ upload, onChange }: Props) {
  const cards = shownCards(upload);
  const left = leftOut(upload);
  // Counts just the cards that become bills, so the numbers have no gaps. Of three cards with the
  // middle one left out, the titles are "Rechnung 1", "Wird weggelassen" and "Rechnung 2"; the
  // index would have given 3. It relies on the cards being drawn in order.
  let bills = 0;
  return (
    <>
      <p class="muted">
        {t(
          "Jede Karte wird eine Eingangsrechnung. Mit der Schere trennen Sie zwei Rechnungen, mit „Zusammenfügen“ gehört die Karte zur vorigen Rechnung. Leere Seiten können Sie weglassen.",
        )}
      </p>
      <ul class="bill-cards">
        {cards.map((card, i) => {
          // The pages that the bill will have: from card 2, 3, 4 without page 3 it is 2, 4. Texts
          // and refusals are stored under exactly these places, so they must be looked up with
          // `kept`, not with `card`.
          const kept = card.filter((at) => !left.has(at));
          const isLeftOut = kept.length === 0;
          if (!isLeftOut) bills++;
          return (
            <BillCard
              key={card[0]}
              upload={upload}
              card={card}
              kept={kept}
              before={cards[i - 1]}
              title={isLeftOut ? t("Wird weggelassen") : t("Rechnung {n}", { n: bills })}
              onChange={onChange}
            />
          );
        })}
      </ul>
    </>
  );
}

interface CardProps extends Props {
  card: Card;
  /** Without the pages that are left out. */
  kept: Card;
  /**
   * The card shown before this one, which need not be its neighbour in the upload: cards whose
   * bill exists are no longer shown.
   */
  before: Card | undefined;
  title: string;
}

/**
 * Two views of the same card: `card` draws the tiles, so that skipped pages can be taken back,
 * while `kept` decides on refusal and summary.
 */
function BillCard({ upload, card, kept, before = [], title, onChange }: CardProps) {
  const { pages, cuts, skipped, wanted } = upload;
  const [first = 0] = card;
  const hasPicture = (at: number) => Boolean(pages[at]?.picture);
  const refusal = refusalOf(upload, kept);
  // Joining needs the page directly before. If this card begins at 4 and the one before ends at 3,
  // it works; if pages 2 and 3 already became a bill, the one before ends at 1 and the button is
  // missing. Both pages also need a picture, so a file shown without one is not joined.
  const canJoin = before.at(-1) === first - 1 && hasPicture(first - 1) && hasPicture(first);
  const cut = (at: number) => {
    // `delete` answers whether the cut was there, which makes this a switch: the scissors below
    // page 1 add a cut at 2, and joining the card that begins at 2 takes it away again.
    if (!cuts.delete(at)) cuts.add(at);
    onChange();
  };
  const skip = (at: number) => {
    // Moves the page from one set to the other, so it isn't in both. Taking it out of `skipped`
    // alone wouldn't bring back an empty page: `leftOut` drops a card of nothing but empty pages
    // unless they are in `wanted`.
    const [from, to] = kept.includes(at) ? [wanted, skipped] : [skipped, wanted];
    from.delete(at);
    to.add(at);
    onChange();
  };
  return (
    <li class="bill-card">
      <header>
        <h3>{title}</h3>
        {canJoin && (
          <Button cls="btn-ghost btn-sm" icon="arrowLeft" onClick={() => cut(first)}>
            {t("Zusammenfügen")}
          </Button>
        )}
      </header>
      {refusal ? (
        <p class="unread">{refusal}</p>
      ) : kept.length > 0 ? (
        <Summary upload={upload} card={kept} />
      ) : (
        <p />
      )}
      <div class="pages">
        {card.map((at, i) => (
          <div key={at} class="leaf">
            <PageTile
              upload={upload}
              page={pages[at] as UploadPage}
              isSkipped={!kept.includes(at)}
              onSkip={() => skip(at)}
            />
            {i < card.length - 1 && (
              <button
                type="button"
                class="cut-here"
                title={t("Hier trennen: neue Rechnung ab dieser Seite")}
                aria-label={t("Hier trennen: neue Rechnung ab dieser Seite")}
                onClick={() => cut(at + 1)}
              >
                <Icon name="scissors" />
              </button>
            )}
          </div>
        ))}
      </div>
    </li>
  );
}

/** Never begins a line. */
const DOT = "\u00a0· ";

/** Where the particulars come from, and which they are. */
function Summary({ upload, card }: { upload: Upload; card: Card }) {
  // The order of the cases is the order of trust: e-invoice, then payment code, then text that was
  // read. The spinner comes after them, so it shows only while there is nothing better to tell.
  const { invoice, code, text, isReading } = known(upload, card);
  // Blanks become no-break ones, so that a number isn't torn apart at the end of a line. An empty
  // number stays empty instead of leaving a bare "Nr.".
  const nr = (number = "") => number && t("Nr. {n}", { n: number }).replaceAll(" ", "\u00a0");
  if (invoice) {
    const { supplier, total, cur, number } = invoice;
    return (
      <Source name={t("E-Rechnung gelesen")}>
        {joined(DOT, supplier, amount(total, cur), nr(number))}
      </Source>
    );
  }
  if (code) {
    // The text may lend its number to the code only if `isOfAnother` doesn't object. While the
    // text is still being read, the number is simply missing.
    const isOwn = text && !isOfAnother(text, code);
    const number = code.bill?.number || (isOwn ? text.number : "");
    return (
      <Source name={t("QR-Rechnung gelesen")}>
        {joined(DOT, code.supplier, amount(code.amount, code.cur), nr(number))}
      </Source>
    );
  }
  if (text?.total || text?.number) {
    const { supplier, total, cur, number } = text;
    return (
      <Source name={t("Text gelesen")}>
        {joined(DOT, supplier, amount(total, cur), nr(number))}
      </Source>
    );
  }
  if (isReading) {
    return (
      <p>
        <Spin />
      </p>
    );
  }
  // `flatMap` drops pages without a fault, so this is the first one found in page order.
  const [fault] = pagesOf(upload, card).flatMap(({ fault }) => fault ?? []);
  if (fault) return <p class="unread">{fault}</p>;
  // Recognition is announced only if the engine can be used and at least one page has a picture
  // that isn't blank.
  const canRecognise =
    available() && pagesOf(upload, card).some(({ picture }) => picture && !picture.isBlank);
  return (
    <p>
      {canRecognise ? t("Texterkennung beim Anlegen") : t("Kein QR-Code – Angaben später ergänzen")}
    </p>
  );
}

function Source({ name, children }: { name: string; children: string }) {
  return (
    <p>
      <span class="read">{name}</span>
      <br />
      {children}
    </p>
  );
}

/**
 * A total of zero is treated like a missing one and shows nothing. Without a currency, `money`
 * takes the region's own.
 */
function amount(value: Cents | undefined, cur = ""): string {
  return value ? money(value, cur) : "";
}

// ---- One page ----

const LONGEST_NAME = 22;

interface TileProps {
  upload: Upload;
  page: UploadPage;
  isSkipped: boolean;
  onSkip(): void;
}

/**
 * `page.file` is a place among the files, `page.page` the number shown to the user. Without a
 * picture the tile shows an icon and the file's full name instead.
 */
function PageTile({ upload: { files }, page, isSkipped, onSkip }: TileProps) {
  const { picture, code } = page;
  const file = files[page.file];
  const name = titleOf(file).slice(0, LONGEST_NAME);
  if (!picture) {
    return (
      <figure class={isSkipped ? "file off" : "file"}>
        <div class="thumb">
          <Icon name={/\.xml$/i.test(file?.name ?? "") ? "code" : "file"} />
          <span>{file?.name}</span>
        </div>
        <figcaption>
          <span class="cut">{name}</span>
          <SkipButton
            isSkipped={isSkipped}
            label={isSkipped ? t("Datei wieder aufnehmen") : t("Datei weglassen")}
            onSkip={onSkip}
          />
        </figcaption>
      </figure>
    );
  }
  const number = t("S. {n}", { n: page.page });
  return (
    <figure class={isSkipped ? "off" : ""}>
      <div class="thumb">
        <img
          loading="lazy"
          decoding="async"
          src={picture.thumb}
          alt={joined(" · ", name, number)}
        />
      </div>
      <figcaption>
        {files.length > 1 && (
          <>
            <span class="cut" title={file?.name}>
              {name}
            </span>
            ·
          </>
        )}
        <span class="nr">{number}</span>
        {code && <Icon name="check" />}
        <SkipButton
          isSkipped={isSkipped}
          label={isSkipped ? t("Seite wieder aufnehmen") : t("Seite weglassen")}
          onSkip={onSkip}
        />
      </figcaption>
    </figure>
  );
}

/**
 * One handler serves both directions; `isSkipped` changes only the icon, and the caller words the
 * label to match.
 */
function SkipButton({
  isSkipped,
  label,
  onSkip,
}: Omit<TileProps, "upload" | "page"> & { label: string }) {
  return (
    <IconButton
      icon={isSkipped ? "plus" : "x"}
      cls="btn-ghost btn-sm"
      label={label}
      onClick={onSkip}
    />
  );
}
