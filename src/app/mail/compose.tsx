// The mail as the user sees it before it goes out.

import { isAddress, list } from "../../core/base/mail.ts";
import { t, tFailure } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { size } from "../files/index.ts";
import {
  $,
  bindTo,
  Err,
  Field,
  GrowArea,
  Icon,
  modal,
  Note,
  TextInput,
  toast,
} from "../ui/index.tsx";
import "./mail.css";
import { deliver, type MailRequest } from "./deliver.ts";

/** The recipients as they were typed; false when the user closed the dialog without sending. */
export function compose(request: MailRequest): Promise<{ to: string } | false> {
  // Missing fields become empty strings here, so the checks and the inputs below never meet
  // undefined.
  const { to = "", cc = "", subject = "", text = "", attachments = [] } = request;
  // A copy for the inputs to write into: the request passed in stays as it was, and send reads
  // from here what was typed last.
  const letter: Typed = { to, cc, subject, text };
  let error = "";

  return new Promise((resolve) => {
    const dialog = modal({
      title: (
        <>
          <Icon name="mail" />
          {request.title || t("E-Mail senden")}
        </>
      ),
      size: "lg",
      // A function and not a finished element, so that a later render picks up the current error;
      // an element built once would keep the empty text.
      body: () => <Letter letter={letter} attachments={attachments} error={error} />,
      actions: [
        { label: t("Abbrechen") },
        {
          label: t("Senden"),
          cls: "btn-primary",
          icon: "send",
          busy: t("Wird gesendet …"),
          onClick: send,
        },
      ],
      // A string arrives after a successful send, which closes the dialog with the trimmed
      // recipients. A close without a string makes the promise give false.
      onClose: (sentTo) => resolve(typeof sentTo === "string" && { to: sentTo }),
    });
    // The message is set before the update because the body reads it while it renders. An empty
    // message takes an earlier error away.
    const show = (message: string) => {
      error = message;
      dialog.update();
      if (error) dialog.el.querySelector(".err-box")?.scrollIntoView({ block: "nearest" });
    };

    // A wrong address or a failed delivery leaves the dialog open with everything that was typed,
    // so the user can correct it and press again. The promise stays pending until the dialog
    // closes.
    async function send(): Promise<void> {
      const recipients = list(letter.to);
      const wrong = wrongField(letter);
      if (wrong) {
        show(t("Bitte gültige E-Mail-Adressen angeben."));
        // In a low window the message is further down, and must stay in view.
        $(`[name=${wrong}]`, dialog.el)?.focus({ preventScroll: true });
        return;
      }
      // An error from the attempt before must not stand there while the next one runs.
      show("");
      try {
        // The letter carries no sender, so deliver fills in the account's address. Only the
        // subject is trimmed; the other fields go out as typed.
        await dialog.hold(() =>
          deliver({ ...letter, subject: letter.subject.trim(), attachments }),
        );
      } catch (failure) {
        console.error(failure);
        show(tFailure(failure));
        return;
      }
      dialog.close(letter.to.trim());
      toast(t("E-Mail an {e} gesendet.", { e: recipients.join(", ") }));
    }
  });
}

/** Changed as the user types. */
type Typed = Record<"to" | "cc" | "subject" | "text", string>;

/**
 * Gives the first field to correct, and its result is also the name by which send finds the input
 * to focus. The length is tested for the recipients because every() is true for an empty list:
 * without it, a mail to nobody would pass. The copy is optional, so there an empty list is fine.
 */
function wrongField({ to, cc }: Typed): "to" | "cc" | null {
  if (list(to).length === 0 || !list(to).every(isAddress)) return "to";
  return list(cc).every(isAddress) ? null : "cc";
}

interface LetterProps {
  letter: Typed;
  attachments: NonNullable<MailRequest["attachments"]>;
  error: string;
}

function Letter({ letter, attachments, error }: LetterProps) {
  // Read from the settings at each render, for the note that tells which account sends and whether
  // a copy comes back.
  const { user, bcc } = firm().settings.mail;
  const bind = bindTo(letter);
  return (
    <div class="mail">
      <Field label={t("An")}>
        <TextInput {...bind("to")} inputMode="email" example={t("kunde@beispiel.de")} />
      </Field>
      <Field label={t("Kopie (Cc)")} hint={t("optional, mehrere mit Komma")}>
        <TextInput {...bind("cc")} inputMode="email" />
      </Field>
      <Field label={t("Betreff")}>
        <TextInput {...bind("subject")} />
      </Field>
      <Field label={t("Nachricht")}>
        <GrowArea {...bind("text")} rows={9} />
      </Field>
      {attachments.length > 0 && (
        <ul class="mail-files">
          {attachments.map(({ name, data }, i) => (
            <li key={i} class="tag">
              <Icon name="file" />
              <span class="name">{name}</span>
              <span class="dim">{size(data.length)}</span>
            </li>
          ))}
        </ul>
      )}
      <Note kind="plain" icon="shield">
        {t("Wird über {u} gesendet{b}.", { u: user, b: bcc ? t(", mit Kopie an Sie") : "" })}
      </Note>
      <Err text={error} />
    </div>
  );
}
