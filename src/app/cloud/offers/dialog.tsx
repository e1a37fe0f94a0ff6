// The dialog of an offer's link: what happened so far, then the ways to the customer.

import { fmtDate, fmtDateTime, toISO } from "../../../core/base/dates.ts";
import { isChanged, linkTo } from "../../../core/cloud/offer.ts";
import type { Doc, OnlineOffer } from "../../../core/documents/doc.ts";
import { t } from "../../base/i18n.ts";
import { go } from "../../frame/router.tsx";
import { find } from "../../sales/documents/store.ts";
import { custOf } from "../../sales/output/index.ts";
import {
  type Action,
  Button,
  type Close,
  confirm,
  Field,
  Icon,
  modal,
  Note,
  TextInput,
  toast,
} from "../../ui/index.tsx";
import { account, connected } from "../account.ts";
import { openOutside } from "../parts.tsx";
import { QrCode } from "../qr.tsx";
import { emailLink } from "./email.ts";
import { send, sync, withdraw } from "./links.ts";

/**
 * Only the id is kept, and the offer is read from the store at each use. The actions change the
 * stored offer, then the buttons are worked out anew from it. The caller's after runs following
 * each action, so that its own view can catch up.
 */
export function shareDialog({ id }: Pick<Doc, "id">, after?: () => unknown): void {
  if (!connected()) {
    askToConnect();
    return;
  }
  // Answers nothing once the offer has been deleted, which can happen while the dialog is open.
  const offer = () => find(id);

  /** What the work changes is shown whether it ends well or not: an answer may have come instead. */
  const changing = (work: (close: Close) => Promise<unknown>) => async (close: Close) => {
    try {
      await work(close);
    } finally {
      // This runs after a failure too, and the error then travels on to the caller. dialog is
      // declared further down; that works because no action runs before modal has answered.
      after?.();
      if (offer()) dialog.update({ actions: actions() });
      else dialog.close();
    }
  };

  // Serves the first link and a replacement alike: send ends an open link before it asks for the
  // new one. If it throws, the message below is skipped.
  const make = changing(async () => {
    await send({ id });
    toast(t("Link erstellt. Senden Sie ihn jetzt an Ihren Kunden."));
  });
  const look = changing(async () => {
    const answered = await sync();
    // sync has already told about this answer in a message of its own, so a second one would only
    // repeat it.
    if (answered.some((doc) => doc.id === id)) return;
    const isOpened = offer()?.online?.viewedAt;
    toast(isOpened ? t("Geöffnet, aber noch nicht beantwortet.") : t("Noch keine Antwort."), {
      kind: "info",
    });
  });
  // withdraw fetches answers first and throws if the customer was quicker. The dialog then stays
  // open and shows that answer.
  const takeBack = changing(async (close) => {
    const isSure = await confirm({
      title: t("Link zurückziehen?"),
      text: t("Der Kunde kann das Angebot über diesen Link danach nicht mehr öffnen."),
      ok: t("Zurückziehen"),
      danger: true,
    });
    // Saying no still passes through changing, which merely refreshes the buttons.
    if (!isSure) return;
    await withdraw({ id });
    close();
  });

  // Three cases: without a link it can be made, an open link can be withdrawn or replaced, and an
  // answered one leaves only the closing.
  const actions = (): Action[] => {
    const online = offer()?.online;
    const shut: Action = { label: t("Schließen") };
    if (!online) {
      const label = t("Link erstellen");
      return [shut, { label, cls: "btn-primary", busy: t("Bitte warten …"), onClick: make }];
    }
    shut.cls = "btn-secondary";
    // send and withdraw would both refuse an answered offer, so neither is on offer here.
    if (online.answer) return [shut];
    return [
      {
        label: t("Link zurückziehen"),
        cls: "btn-ghost danger",
        isAside: true,
        onClick: takeBack,
      },
      { label: t("Neuen Link erstellen"), busy: t("Bitte warten …"), onClick: make },
      shut,
    ];
  };

  const dialog = modal({
    title: t("Angebot {n} online zur Annahme", { n: offer()?.number ?? "" }),
    isLive: true,
    actions: actions(),
    // A function rather than finished content, so that a new draw moves from About to Link as soon
    // as the offer has its link.
    body: () => {
      const doc = offer();
      if (!doc) return null;
      // changing expects a way to close; look itself makes no use of it.
      return doc.online ? (
        <Link offer={doc} online={doc.online} onLook={() => look(dialog.close)} />
      ) : (
        <About offer={doc} />
      );
    },
  });
}

/**
 * Stands in for the whole dialog, as making, checking and withdrawing a link all need a signed-in
 * account.
 */
function askToConnect(): void {
  modal({
    title: t("Pelmor Cloud verbinden"),
    size: "sm",
    body: (
      <p>
        {t(
          "Für die Online-Annahme liegt das Angebot verschlüsselt auf Pelmor Cloud. Bitte zuerst unter Einstellungen → Pelmor Cloud anmelden.",
        )}
      </p>
    ),
    actions: [
      { label: t("Abbrechen") },
      {
        label: t("Zu Pelmor Cloud"),
        cls: "btn-primary",
        onClick: (close) => {
          close();
          go("/einstellungen/cloud");
        },
      },
    ],
  });
}

function About({ offer }: { offer: Doc }) {
  // The texts serve as keys of the list below, so no two may be alike.
  const points = [
    t(
      "Ende-zu-Ende verschlüsselt: der Schlüssel steht nur im Link, der Server kann das Angebot nicht lesen.",
    ),
    t("Der Link gilt bis 30 Tage nach „Gültig bis“ ({d}).", {
      d: fmtDate(offer.validUntil) || "—",
    }),
  ];
  return (
    <>
      <p>
        {t(
          "Ihr Kunde bekommt einen Link. Dort sieht er das Angebot, lädt das PDF und nimmt es mit Name und Unterschrift an – oder lehnt ab. Die Antwort erscheint hier im Angebot.",
        )}
      </p>
      <ul class="points">
        {points.map((point) => (
          <li key={point}>
            <Icon name="lock" />
            {point}
          </li>
        ))}
      </ul>
    </>
  );
}

/**
 * online comes separately from the offer because there it may be missing, while here it is
 * certain.
 */
interface LinkProps {
  offer: Doc;
  online: OnlineOffer;
  onLook(): unknown;
}

/**
 * After an answer the link can still be copied, mailed and opened. Only the warnings and the check
 * for news disappear, since nothing more is awaited.
 */
function Link({ offer, online, onLook }: LinkProps) {
  // Put together from the account's present address at each draw; the offer itself stores no
  // finished link.
  const link = linkTo(account().url, online);
  const email = custOf(offer)?.email;
  return (
    <div class="online-link">
      <State online={online} />
      {!online.answer && <Outdated offer={offer} end={online.expiresAt} />}
      <div class="ways-out">
        <Field label={t("Link für den Kunden")}>
          <span class="copy">
            <TextInput value={link} readOnly onChange={() => {}} onFocus={selectAll} />
            <Button icon="copy" onClick={() => copy(link)}>
              {t("Kopieren")}
            </Button>
          </span>
        </Field>
        {email ? (
          <Button cls="btn-primary wide" icon="mail" onClick={() => emailLink(offer, link)}>
            {t("E-Mail an {e}", { e: email })}
          </Button>
        ) : (
          <p class="hint">
            {t(
              "Beim Kunden ist keine E-Mail-Adresse hinterlegt – Link kopieren und z. B. per WhatsApp senden.",
            )}
          </p>
        )}
        <div class="rest">
          <Button cls="btn-ghost btn-sm" icon="external" onClick={() => openOutside(link)}>
            {t("Kundenansicht öffnen")}
          </Button>
          {!online.answer && (
            <Button cls="btn-ghost btn-sm" icon="refresh" onClick={onLook}>
              {t("Status prüfen")}
            </Button>
          )}
        </div>
      </div>
      <figure class="qr">
        <QrCode text={link} label={t("Link für den Kunden")} />
        <figcaption class="hint">{t("Zum Scannen mit dem Handy")}</figcaption>
      </figure>
    </div>
  );
}

/** Why the customer needs a new link. */
function Outdated({ offer, end }: { offer: Doc; end: number }) {
  // The end is the first moment at which the link no longer holds. If that is midnight at the
  // start of 15 June, one millisecond less gives 14 June, the last valid day. An expired link gets
  // this note alone, even if the offer has changed as well.
  if (end < Date.now()) {
    // It ends with a day.
    const d = fmtDate(toISO(new Date(end - 1)));
    return (
      <Note kind="warn">
        {t("Dieser Link galt bis {d}. Bitte erstellen Sie einen neuen.", { d })}
      </Note>
    );
  }
  if (!isChanged(offer)) return null;
  return (
    <Note kind="warn">
      {t(
        "Das Angebot wurde nach dem Versand geändert. Senden Sie einen neuen Link, damit der Kunde die aktuelle Fassung annimmt.",
      )}
    </Note>
  );
}

function State({ online: { answer, sentAt, viewedAt } }: { online: OnlineOffer }) {
  // An answer replaces the steps below. Acceptance without a name shows a dash.
  if (answer) {
    const d = fmtDateTime(answer.at);
    return (
      <Note kind={answer.kind === "accept" ? "ok" : "warn"}>
        {answer.kind === "accept"
          ? t("Angenommen von {n} am {d}.", { n: answer.name || "—", d })
          : t("Abgelehnt am {d}.", { d })}
        {answer.note && <> „{answer.note}“</>}
      </Note>
    );
  }
  return (
    <dl class="happened">
      <div class="done">
        <dt>{t("Link erstellt")}</dt>
        <dd>{fmtDateTime(sentAt)}</dd>
      </div>
      <div class={viewedAt ? "done" : undefined}>
        <dt>{t("Vom Kunden geöffnet")}</dt>
        <dd>{viewedAt ? fmtDateTime(viewedAt) : t("noch nicht")}</dd>
      </div>
    </dl>
  );
}

/**
 * One click into the field marks the whole link, so no part of its key is left out when copying by
 * hand.
 */
const selectAll = ({ currentTarget }: { currentTarget: HTMLInputElement }) =>
  currentTarget.select();

/**
 * The browser may refuse access to the clipboard. That ends in a message here and isn't passed on
 * to the button.
 */
async function copy(link: string): Promise<void> {
  try {
    await navigator.clipboard.writeText(link);
    toast(t("Link kopiert."));
  } catch {
    toast(t("Kopieren nicht möglich."), { kind: "err" });
  }
}
