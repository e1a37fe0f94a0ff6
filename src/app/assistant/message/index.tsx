// From a customer's message to a draft: the message stands at the left, what was read of it at the right, to be
// corrected. Nothing is sent.

import { useEffect, useState } from "preact/hooks";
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
  const work: Work = { message, reading: null, customer: "", isChosen: false, type };
  if (/\d/.test(message)) readInto(work);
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
  if (!work.reading) prepare();
}

function readInto(work: Work): void {
  const { message } = work;
  const data = firm();
  const reading = soon(() => read(data, message));
  if (reading instanceof Promise) {
    const done = () => delete work.coming;
    work.coming = reading.then((late) => take(work, late)).finally(done);
  } else {
    take(work, reading);
  }
}

function take(work: Work, reading: Reading): void {
  // Nothing that was chosen for one letter stands for the next one that is pasted.
  if (work.reading && !isSameLetter(firm(), work.reading, reading)) {
    Object.assign(work, { reading: null, isChosen: false, type: "angebot" });
  }
  const { cust, contact, items } = reading;
  const isNamed = Boolean(senderName(contact));
  if (!work.isChosen || (work.customer === NEW && !isNamed)) {
    work.customer = cust || (isNamed && !isShared(contact) ? NEW : "");
  }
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
  nameIn(langOf(firm(), { customerId: work.customer }), items);
  work.reading = reading;
}

/** "Gruss Weber", and there are two: the user knows which, and a third would be wrong. */
const isShared = ({ firstName, lastName }: Contact) =>
  Boolean(!firstName && lastName) &&
  firm().customers.some((customer) => norm(customer.lastName) === norm(lastName));

function FromMessage({ work }: { work: Work }) {
  const [count, setCount] = useState(0);
  const [isChanged, setChanged] = useState(false);
  const [isComing, setComing] = useState(work.coming !== undefined);
  const compare = () => {
    const read = work.reading?.message ?? work.message;
    setChanged(work.message.trim() !== read.trim());
  };
  const show = async () => {
    setComing(work.coming !== undefined);
    try {
      await work.coming;
    } finally {
      setComing(false);
    }
    setCount((times) => times + 1);
    compare();
  };
  useEffect(() => {
    if (work.coming) void attempt(show);
  }, []);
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
            work.message = currentTarget.value;
            compare();
          }}
        />
        <div>
          <Button
            icon="search"
            busy={isComing && t("Wird gelesen …")}
            onClick={() => {
              readInto(work);
              return show();
            }}
          >
            {t("Nachricht lesen")}
          </Button>
          <p class="changed" role="status">
            {isChanged && t("Nachricht geändert – neu lesen?")}
          </p>
        </div>
      </div>
      <div class="result">
        {work.reading ? (
          <Result work={work} reading={work.reading} times={count} />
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
  const { reading, coming, message, type } = work;
  // Nobody has seen yet what is being read.
  if (!reading || coming) return refuse(t("Bitte zuerst „Nachricht lesen“."));
  if (!reading.items.some(isTaken)) return refuse(t("Keine Position ausgewählt."));
  const customer = customerOf(work, reading);
  if (!customer) return refuse(t("Bitte einen Kunden wählen."));
  const by = S.user?.name ?? "";
  const { id } = draft(firm(), { type, customer, items: reading.items, message, by });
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
