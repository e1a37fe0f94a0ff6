// The ways to the program's support: chat, mail and telephone.

import { SUPPORT, VERSION } from "../../base/build.ts";
import { host } from "../../base/host.ts";
import { t, tColon } from "../../base/i18n.ts";
import { S } from "../../base/state.ts";
import { followsLink } from "../../data/saving/index.ts";
import { attempt, toast } from "../../ui/index.tsx";

/**
 * Builds chat, mail and telephone addresses from SUPPORT and hands them to openAddress, which
 * chooses how to open them. contact takes the chat if its number holds a digit, otherwise mail;
 * report goes by mail and adds the line from diag. The firm's name comes from S.data at the time
 * of the call and is empty while no data is loaded.
 */
const digits = (number: string) => number.replace(/\D/g, "");

/** Without a number for the chat everything goes by mail. */
export function hasPhone(): boolean {
  return digits(SUPPORT.whatsapp) !== "";
}

/**
 * The first case that fits wins: example data opens nothing and shows a notice, a host opens the
 * address outside, mailto and tel go through location, and the rest gets a new tab without access
 * to this window.
 */
export function openAddress(address: string): void {
  if (SUPPORT.example) {
    toast(
      t("Das ist noch eine Beispielnummer – vor dem Verkauf kommt hier die echte Nummer hin."),
      { kind: "info" },
    );
  } else if (host()) {
    void attempt(() => host()?.openExternal(address));
  } else if (/^(mailto|tel):/.test(address)) {
    followsLink();
    location.href = address;
  } else {
    window.open(address, "_blank", "noopener");
  }
}

export function whatsapp(text = ""): void {
  // An empty text stays empty, so the address then ends after the digits, without "?text=".
  const query = text && `?text=${encodeURIComponent(text)}`;
  openAddress(`https://wa.me/${digits(SUPPORT.whatsapp)}${query}`);
}

export function mail(subject: string, body = ""): void {
  const to = encodeURIComponent(SUPPORT.email);
  // Line breaks in a mailto body are written as CR LF: "a\nb" becomes "a%0D%0Ab".
  const text = encodeURIComponent(body.replaceAll("\n", "\r\n"));
  const query = `subject=${encodeURIComponent(subject)}&body=${text}`;
  openAddress(`mailto:${to}?${query}`);
}

export function call(): void {
  // Unlike digits, this keeps the plus sign of an international number. Without a telephone number
  // the chat's number is dialled.
  openAddress(`tel:${(SUPPORT.phone || SUPPORT.whatsapp).replace(/[^\d+]/g, "")}`);
}

/**
 * The subject matters only for mail; the chat gets the text alone.
 */
export function contact(text: string, subject: string = t("Frage zu Pelmor")): void {
  if (hasPhone()) whatsapp(text);
  else mail(subject, text);
}

const firmName = () => S.data?.settings.company.name ?? "";

/** The text, and below it which firm writes. */
export function signed(text: string): string {
  return firmName() ? `${text}\n(${firmName()})` : text;
}

export function greeting(): string {
  return signed(t("Hallo Pelmor-Team, ich habe eine Frage:"));
}

// ---- Reporting a problem ----

/** Carries the program's version and the screen, and nothing of any customer. */
export function report(): void {
  // filter drops an empty firm name, so no dash is left hanging at the end.
  const subject = [t("Problem mit Pelmor"), firmName()].filter(Boolean).join(" – ");
  const question = t("Was ist passiert? Was wollten Sie tun?");
  const details = `— ${t("Technische Angaben (keine Kundendaten)")} —`;
  mail(subject, `${question}\n\n\n${details}\n${diag()}`);
}

/**
 * A system that matches none of these, such as a desktop Linux, yields undefined, and diag leaves
 * it out.
 */
const SYSTEMS = /Windows NT [\d.]+|Mac OS X [\d._]+|Android [\d.]+/;

/**
 * The screen's address loses everything from the question mark on, and ids become "…":
 * "#/invoices/", an id and "?tab=1" turn into "#/invoices/…". An empty hash counts as "#/".
 */
export function diag(): string {
  // The ids of records are 36 signs long.
  const screen = (location.hash || "#/").replace(/\?.*/s, "").replace(/[0-9a-f-]{36}/gi, "…");
  return [
    `Pelmor ${VERSION}`,
    host() ? t("Windows-Programm") : t("Browser"),
    SYSTEMS.exec(navigator.userAgent)?.[0],
    `${tColon("Ansicht")} ${screen}`,
  ]
    .filter(Boolean)
    .join(" · ");
}
