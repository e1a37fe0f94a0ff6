// From a customer's message to a draft: the message stands at the left, what was read of it at the right, to be
// corrected. Nothing is sent.

import {
  addSender,
  draft,
  isSameLetter,
  isTaken,
  keepCorrections,
  nameIn,
  type Reading,
  read,
  senderName,
} from "../../../core/assistant/message/draft.ts";
import type { Contact } from "../../../core/assistant/message/sender/contact.ts";
import { byId } from "../../../core/base/records.ts";
import { norm } from "../../../core/base/text.ts";
import { langOf } from "../../../core/data/index.ts";
import type { DocType } from "../../../core/documents/doc.ts";
import type { Customer } from "../../../core/sales/customer.ts";
import { t } from "../../base/i18n.ts";
import { signal, useSignals } from "../../base/signal.ts";
import { firm, S } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { go } from "../../frame/router.tsx";
import { attempt, Button, type Close, Icon, modal, toast } from "../../ui/index.tsx";
import { toggle } from "../talk.ts";
import { prepare, soon } from "./prepare.ts";
import { Result } from "./result.tsx";
import { mayDraft, NEW, type Work } from "./work.ts";
import "./message.css";

const NOTICE_TIME = 8000;

/** Opens the dialog. Where the message holds a figure, it is read at once. */
export function fromMessage(message: string, type: DocType = "angebot"): void {
  if (!mayDraft()) return;
  // One mutable object for the whole dialog: the body draws from it, a reading fills it and the
  // button writes from it. Setting a field redraws nothing; that takes `changed.tell()` or a
  // redraw within the result.
  const work: Work = {
    message,
    reading: null,
    times: 0,
    isComing: false,
    changed: signal(),
    customer: "",
    isChosen: false,
    type,
  };
  // This starts before the dialog is built, so a reading that is ready at once is already in
  // `work` when the body is first drawn.
  if (/\d/.test(message)) void attempt(() => readInto(work));
  modal({
    title: (
      <>
        <Icon name="sparkle" />
        {t("Aus Nachricht")}
      </>
    ),
    size: "xl",
    cls: "from-message",
    body: <FromMessage work={work} />,
    actions: [
      { label: t("Abbrechen") },
      { label: t("Entwurf anlegen"), cls: "btn-primary", onClick: (close) => write(work, close) },
    ],
  });
  // The reading is still null if the message had no figure or is being read in pieces. The
  // preparing then starts, and it holds back as long as a reading waits.
  if (!work.reading) prepare();
}

async function readInto(work: Work): Promise<void> {
  const { message } = work;
  // Text and data are fixed here because `soon` may run the work again for another piece. Each run
  // has to read the same text, even if the user types meanwhile.
  const data = firm();
  const reading = soon(() => read(data, message));
  // What is ready at once stands there as soon as the dialog does.
  if (!(reading instanceof Promise)) return take(work, reading);
  work.isComing = true;
  work.changed.tell();
  try {
    take(work, await reading);
  } finally {
    // Also after a failed reading, or the button would stay busy and `write` would go on refusing.
    work.isComing = false;
    work.changed.tell();
  }
}

function take(work: Work, reading: Reading): void {
  // Nothing that was chosen for one letter stands for the next one that is pasted.
  if (work.reading && !isSameLetter(firm(), work.reading, reading)) {
    // With the old reading gone, no corrections are carried over or reported as lost below, and
    // the customer is worked out afresh. A first reading doesn't come here, so the type the dialog
    // was opened with stays.
    Object.assign(work, { reading: null, isChosen: false, type: "angebot" });
  }
  const { cust, contact, items } = reading;
  const isNamed = Boolean(senderName(contact));
  // A customer the user chose survives another reading of the same letter. The exception is NEW
  // when the letter no longer gives a name: then there is nobody to add, and the choice falls back
  // to the customer found, or to none.
  if (!work.isChosen || (work.customer === NEW && !isNamed)) {
    work.customer = cust || (isNamed && !isShared(contact) ? NEW : "");
  }
  // The old items are needed here, so this must come before `work.reading` is replaced.
  const lost = keepCorrections(work.reading?.items ?? [], items);
  if (lost.length > 0) {
    const x = lost.map(({ text }) => text).join(", ");
    toast(
      t("Steht nicht mehr in der Nachricht, Ihre Änderungen daran gelten nicht mehr: {x}", { x }),
      {
        kind: "info",
        timeout: NOTICE_TIME,
      },
    );
  }
  // The language depends on the customer, so the items are named only after he is settled.
  nameIn(langOf(firm(), { customerId: work.customer }), items);
  work.reading = reading;
  // The number is the key of the list of works: a new one builds the rows anew, so no field keeps
  // what it showed for the reading before.
  work.times++;
  work.changed.tell();
}

/** "Gruss Weber", and there are two: the user knows which, and a third would be wrong. */
const isShared = ({ firstName, lastName }: Contact) =>
  Boolean(!firstName && lastName) &&
  firm().customers.some((customer) => norm(customer.lastName) === norm(lastName));

/**
 * Blanks at either end don't count, and before the first reading nothing can be outdated.
 */
const isEdited = ({ message, reading }: Work) =>
  reading !== null && message.trim() !== reading.message.trim();

function FromMessage({ work }: { work: Work }) {
  useSignals(work.changed.on);
  return (
    <>
      <div class="message">
        <textarea
          class="input"
          aria-label={t("Nachricht")}
          placeholder={t(
            "z. B. Grüezi, wir brauchen 24 m2 Wandfliesen und 8 m2 Bodenfliesen im Bad …",
          )}
          defaultValue={work.message}
          onInput={({ currentTarget }) => {
            // Only a change of the answer redraws. After "2 Türen" was read, a typed "3" brings
            // the hint, more letters draw nothing, and deleting them all takes the hint away
            // again.
            const wasEdited = isEdited(work);
            work.message = currentTarget.value;
            if (isEdited(work) !== wasEdited) work.changed.tell();
          }}
        />
        <div>
          <Button
            icon="search"
            busy={work.isComing && t("Wird gelesen …")}
            onClick={() => readInto(work)}
          >
            {t("Nachricht lesen")}
          </Button>
          <p class="changed" role="status">
            {isEdited(work) && t("Nachricht geändert – neu lesen?")}
          </p>
        </div>
      </div>
      <div class="result">
        {work.reading ? (
          <Result work={work} reading={work.reading} />
        ) : (
          <div class="empty">
            <Icon name="message" />
            <p>
              {t(
                "Nachricht des Kunden einfügen (WhatsApp, E-Mail, SMS) oder selbst diktieren, z. B. „40 m² Wandfliesen, 12 m Silikonfugen“. Ruvo liest sie auf diesem Computer, ohne Internet.",
              )}
            </p>
          </div>
        )}
      </div>
    </>
  );
}

function write(work: Work, close: Close): unknown {
  const { reading, isComing, message, type } = work;
  // Nobody has seen yet what is being read.
  if (!reading || isComing) return refuse(t("Bitte zuerst „Nachricht lesen“."));
  if (!reading.items.some(isTaken)) return refuse(t("Keine Position ausgewählt."));
  // This comes after the other checks because it may add a customer: a refusal for want of items
  // must not leave one behind. With no customer chosen it is refused here, and the dialog stays
  // open.
  const customer = customerOf(work, reading);
  if (!customer) return refuse(t("Bitte einen Kunden wählen."));
  const by = S.user?.name ?? "";
  const { id } = draft(firm(), { type, customer, items: reading.items, message, by });
  // One save covers both the draft and a customer just added for it.
  save();
  close();
  // The draft is to be looked at now.
  toggle(false);
  go(`/dokument/${id}`);
  toast(t("Entwurf angelegt – bitte prüfen. Nichts wurde versendet."), {
    kind: "info",
    timeout: NOTICE_TIME,
  });
}

function refuse(text: string): void {
  toast(text, { kind: "err" });
}

function customerOf({ customer }: Work, { contact }: Reading): Customer | undefined {
  return customer === NEW ? addSender(firm(), contact) : byId(firm().customers, customer);
}
