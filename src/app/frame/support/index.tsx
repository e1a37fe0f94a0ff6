// Whom to ask: the support's card, its short line, and how help at the screen works.

import { getLang } from "../../../core/base/i18n.ts";
import { SUPPORT } from "../../base/build.ts";
import { t, tWord } from "../../base/i18n.ts";
import { Avatar, Button, Icon, modal, Note, Way } from "../../ui/index.tsx";
import {
  call,
  contact,
  greeting,
  hasPhone,
  mail,
  openAddress,
  report,
  signed,
  whatsapp,
} from "./contact.ts";
import "./support.css";

export { contact, diag, hasPhone, mail, report, whatsapp } from "./contact.ts";

/**
 * Shows the ways to the support that SUPPORT provides and passes clicks on to the functions of
 * contact.ts. The greeting is built at the click, so it carries the firm and language of that
 * moment. Where hasPhone is false, the chat and the help at the screen disappear, while mail
 * stays. The introduction goes to a booking address if there is one, otherwise through contact.
 */
const askByMail = () => mail(t("Frage zu Pelmor"), greeting());
const askByChat = () => whatsapp(greeting());

/** One short line below the sign-in. */
export function SupportLine() {
  // The mail button depends on no condition, so the line offers a way even without a chat number.
  return (
    <span class="support-line">
      {t("Fragen?")}{" "}
      {hasPhone() && (
        <>
          <button type="button" class="link" onClick={askByChat}>
            WhatsApp {SUPPORT.whatsapp}
          </button>
          {" · "}
        </>
      )}
      <button type="button" class="link" onClick={askByMail}>
        {SUPPORT.email}
      </button>
    </span>
  );
}

export function SupportCard() {
  // whatsapp is renamed to chat, because the imported function of that name would otherwise be
  // hidden in here.
  const { person, photo, whatsapp: chat, phone, email, hours } = SUPPORT;
  // Without a person the program's name stands in, for the avatar's name as well.
  const name = person ? tWord(person) : "Pelmor";
  // The same order as in call, telephone before chat, so that the number shown is the one that
  // gets dialled. If both are empty, neither the separator nor the button appears.
  const number = phone || chat;
  // Hours missing or empty in the chosen language fall back to the German ones; if those are empty
  // too, the line in the foot is left out.
  const open = hours[getLang()] || hours.de;
  // The photo's alt text is empty because the name stands right beside it. Help at the screen
  // shares the chat's condition: its first step tells the user to call or write by WhatsApp for a
  // code.
  return (
    <section class="card support">
      <div class="card-head">
        <Icon name="phone" />
        <h2>{t("Persönliche Hilfe")}</h2>
        <span class="tag">{t("Deutsch und Shqip")}</span>
      </div>
      <div class="card-body">
        <div class="support-person">
          {photo ? <img class="avatar lg" src={photo} alt="" /> : <Avatar name={name} cls="lg" />}
          <p>
            <b>{name}</b>
            <br />
            <span class="muted">
              {t("Ihr Ansprechpartner bei Pelmor")}
              {number && " · "}
              {number && (
                <button type="button" class="link" onClick={call}>
                  {number}
                </button>
              )}
            </span>
          </p>
        </div>
        <p>
          {t("Sie kommen nicht weiter? Schreiben Sie uns – wir helfen gern, auch auf Albanisch.")}
        </p>
        <div class="support-ways">
          {hasPhone() && <Way icon="message" title="WhatsApp" more={chat} onClick={askByChat} />}
          <Way icon="mail" title={t("E-Mail")} more={email} onClick={askByMail} />
          <Way
            icon="alert"
            title={t("Problem melden")}
            more={t("mit Version und Ansicht, ohne Kundendaten")}
            onClick={report}
          />
          {hasPhone() && (
            <Way
              icon="monitor"
              title={t("Hilfe am Bildschirm")}
              more={t("Windows-Schnellhilfe")}
              onClick={quickAssist}
            />
          )}
        </div>
      </div>
      <div class="support-foot">
        {open && (
          <p>
            <Icon name="clock" />
            {t("Erreichbar: {h}", { h: open })}
          </p>
        )}
        <Button icon="calendar" onClick={bookIntroduction}>
          {t("Kurze Einführung vereinbaren")}
        </Button>
      </div>
    </section>
  );
}

function bookIntroduction(): void {
  // A booking address goes through openAddress like the others, so example data shows the notice
  // here too.
  if (SUPPORT.booking) {
    openAddress(SUPPORT.booking);
    return;
  }
  const wish = t("Hallo, ich möchte eine kurze Einführung in Pelmor vereinbaren.");
  // The second argument serves as the subject if contact falls back to mail; by chat only the
  // signed wish is sent.
  contact(signed(wish), t("Kurze Einführung vereinbaren"));
}

/** How somebody from the support looks at the screen, with a program that Windows brings along. */
export function quickAssist(): void {
  // Only explains the steps: nothing here starts the Windows program or a connection, the user
  // does both. Title and body are functions, so their texts are looked up when modal calls them,
  // whereas the button's label is translated at once.
  modal({
    title: () => (
      <>
        <Icon name="monitor" />
        {t("Hilfe am Bildschirm (Windows-Schnellhilfe)")}
      </>
    ),
    body: () => (
      <>
        <ol class="support-steps">
          <li>
            {t(
              "Rufen Sie uns an oder schreiben Sie per WhatsApp – wir nennen Ihnen einen 6-stelligen Code.",
            )}
          </li>
          <li>
            {t("Drücken Sie die Windows-Taste, tippen Sie „Schnellhilfe“ und öffnen Sie die App.")}
          </li>
          <li>
            {t(
              "Geben Sie unter „Hilfe erhalten“ den Code ein und erlauben Sie die Bildschirmfreigabe.",
            )}
          </li>
        </ol>
        <Note kind="plain" icon="shield">
          {t(
            "Sie sehen jederzeit, was wir tun, und können die Verbindung mit einem Klick beenden. Schnellhilfe ist in Windows 10 und 11 bereits enthalten.",
          )}
        </Note>
      </>
    ),
    actions: [{ label: t("Schließen"), cls: "btn-primary" }],
  });
}
