// Whether an employee's phone has access: from the invitation to the lock.

import type { ComponentChildren } from "preact";
import { useEffect } from "preact/hooks";
import { fmtDate, fmtDateTime, toISO } from "../../../core/base/dates.ts";
import { OUTSIDE } from "../../../core/base/outside.ts";
import { dialledAbroad } from "../../../core/base/phone.ts";
import * as region from "../../../core/base/region.ts";
import type { PhoneAccess } from "../../../core/cloud/phones/access.ts";
import { cfg } from "../../../core/staff/attendance/index.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { go, render } from "../../frame/router.tsx";
import { ruleText } from "../../staff/attendance/index.tsx";
import { attempt, Badge, Button, confirm, Icon, Note, toast } from "../../ui/index.tsx";
import { Fact, openOutside } from "../parts.tsx";
import { QrCode } from "../qr.tsx";
import { invite, mayManage } from "./invite.ts";
import { refreshMembers } from "./members.ts";
import { link, M } from "./own.ts";
import { revoke } from "./revoke.ts";

/**
 * Draws the card for an employee's phone access and starts what its buttons ask for. Access
 * chooses one of four bodies from employee.mobile: an offer, a note that the access is gone, an
 * open invitation, or the facts about the phone. Inviting is the button these bodies share, except
 * the open invitation, and leads through inviteAnew to invite; lockOut leads to revoke. The
 * components hold no state of their own, so what they show is as fresh as the last render. Card
 * frames both this and NoCloud.
 */
interface Props {
  employee: Employee;
}

export function Access({ employee }: Props) {
  const { mobile } = employee;
  // An invitation that is still open, or has run out unused, counts as access here, so it can be
  // locked as well.
  const hasAccess = mobile && !mobile.gone;
  const lock = hasAccess && mayManage() && (
    <Button cls="btn-ghost btn-sm danger" icon="lock" onClick={() => lockOut(employee)}>
      {t("Zugang sperren")}
    </Button>
  );
  // The order of the cases matters. An access that is gone is caught before its invitation is
  // looked at, so no code is shown for it. An invitation past its expiry falls through to Known,
  // which also shows phones that are already connected.
  return (
    <Card end={lock}>
      {!mobile ? (
        <Offer employee={employee} />
      ) : mobile.gone ? (
        <>
          <Note kind="warn">{t("Der Zugang existiert auf Pelmor Cloud nicht mehr.")}</Note>
          <Inviting employee={employee} label="Neu einrichten" />
        </>
      ) : mobile.invite && mobile.invite.expires > Date.now() ? (
        <Invitation employee={employee} expires={mobile.invite.expires} />
      ) : (
        <Known employee={employee} mobile={mobile} />
      )}
    </Card>
  );
}

async function lockOut(employee: Employee): Promise<void> {
  const isSure = await confirm({
    title: t("Zugang sperren?"),
    text: t(
      "Das Handy von {n} kann danach nichts mehr senden. Noch nicht abgeholte Meldungen werden vorher übernommen.",
      { n: empName(employee) },
    ),
    ok: t("Sperren"),
    danger: true,
  });
  if (!isSure) return;
  // The toast waits for this: if revoke fails, nobody is told that the phone is locked.
  await revoke(employee);
  toast(t("Zugang gesperrt."));
}

interface InvitingProps extends Props {
  /**
   * The German text itself, not a translation, because Inviting passes it through t.
   */
  label: "Handy-Zugang einrichten" | "Neu einrichten" | "Neue Einladung" | "Neues Handy verbinden";
}

function Inviting({ employee, label }: InvitingProps) {
  // Whoever may not manage phones still sees the state of the access, just without this button.
  if (!mayManage()) return null;
  // Whoever has a phone that works needs none.
  const cls = isInUse(employee) ? "btn-secondary" : "btn-primary";
  return (
    <div class="actions foot">
      <Button cls={cls} work={t("Bitte warten …")} onClick={() => inviteAnew(employee)}>
        {t(label)}
      </Button>
    </div>
  );
}

/**
 * True once an invitation was used and the access still exists. An open or expired first
 * invitation has no activatedAt, so it doesn't count.
 */
const isInUse = ({ mobile }: Employee) => Boolean(mobile?.activatedAt && !mobile.gone);

async function inviteAnew(employee: Employee): Promise<void> {
  // The question comes only when a working phone would lose its access. For a first invitation, or
  // after an expired one that was never used, the left side is already true and confirm isn't
  // called.
  const isSure =
    !isInUse(employee) ||
    (await confirm({
      title: t("Neues Handy verbinden?"),
      text: t("Das bisherige Handy verliert den Zugang, sobald die neue Einladung benutzt wird."),
      ok: t("Neue Einladung"),
    }));
  if (isSure) await invite(employee);
}

function Offer({ employee }: Props) {
  return (
    <>
      <p class="about">
        {t(
          "Mit dem Handy-Zugang kann {n} Kleidung und Ausrüstung anfordern, Tank- und Ladebelege fotografieren, Fahrzeuge per QR-Code nehmen und zurückgeben, Schäden melden und neue Pläne seiner Baustellen sehen – ohne Pelmor auf dem Computer.",
          { n: empName(employee) },
        )}
      </p>
      <ul class="points">
        <li>
          <Icon name="lock" />
          {t(
            "Ende-zu-Ende verschlüsselt: eigener Schlüssel pro Mitarbeiter, Pelmor Cloud kann nichts lesen.",
          )}
        </li>
        <li>
          <Icon name="check" />
          {t(
            "Keine App aus dem Store nötig: die Seite wird auf dem Handy wie eine App installiert (Deutsch, Albanisch, Französisch).",
          )}
        </li>
      </ul>
      <Inviting employee={employee} label="Handy-Zugang einrichten" />
    </>
  );
}

function Invitation({ employee, expires }: Props & { expires: number }) {
  // The hook has to stand above the early return below, since hooks must run in the same order at
  // each render.
  const { appUrl } = M();
  // Another computer has invited him, and this one has never asked where the app is.
  useEffect(() => {
    // render(true) draws the page again after the refresh, so that M() is read anew and the code
    // can appear. Once appUrl is there the effect does nothing.
    if (!appUrl) void attempt(() => refreshMembers().then(() => render(true)));
  }, [appUrl]);
  if (!appUrl) return <p class="about">{t("Bitte warten …")}</p>;
  const d = fmtDateTime(expires);
  const text = t(
    "{n} scannt diesen Code mit der Kamera des Handys (oder öffnet den Link). Die Einladung gilt bis {d} und nur einmal.",
    { n: empName(employee), d },
  );
  // The date is cut out of the finished sentence so that it can be set in bold wherever a
  // translation puts it. With d as "X", "gilt bis X und nur einmal" becomes "gilt bis " and " und
  // nur einmal". A translation must contain {d} exactly once: a second one would drop the rest of
  // the sentence.
  const [before, after] = text.split(d);
  // The chat needs the number in its international form, which depends on the firm's region. When
  // none comes out, the button for the message is left away and copying the link remains.
  const number = dialledAbroad(employee.phone, region.code());
  return (
    <div class="invite">
      <figure class="qr">
        <QrCode text={link(employee)} label={t("QR-Code der Einladung")} />
        <figcaption class="hint">{t("Mit der Handy-Kamera scannen")}</figcaption>
      </figure>
      <div>
        <p>
          {before}
          <b>{d}</b>
          {after}
        </p>
        {number && (
          <Button icon="send" onClick={() => openOutside(messageTo(number, link(employee)))}>
            {t("Per WhatsApp senden")}
          </Button>
        )}
        <Button icon="copy" onClick={() => copy(link(employee))}>
          {t("Link kopieren")}
        </Button>
        <p class="hint">
          <Icon name="key" />
          <span>
            {t("Der Code enthält den Schlüssel – nur der Person selbst zeigen oder senden.")}
          </span>
        </p>
      </div>
    </div>
  );
}

/** The message is the link, with its "#" and "&". */
const messageTo = (number: string, text: string) =>
  `${OUTSIDE.chat}/${number}?text=${encodeURIComponent(text)}`;

async function copy(text: string): Promise<void> {
  // Browsers may refuse the clipboard, or not offer it at all outside a secure context. Both end
  // in the catch.
  try {
    await navigator.clipboard.writeText(text);
    toast(t("Link kopiert."));
  } catch {
    // The link itself is shown for a minute, long enough to be selected by hand.
    toast(text, { kind: "info", timeout: 60_000 });
  }
}

function Known({ employee, mobile }: Props & { mobile: PhoneAccess }) {
  const { activatedAt, lastSeen, device, push } = mobile;
  // Stays empty without activatedAt. Since an open invitation never gets this far, the badge below
  // then says that it has expired.
  const since = activatedAt && fmtDate(toISO(new Date(activatedAt)));
  return (
    <>
      <dl class="known">
        <Fact name={t("Status")}>
          <Badge tone={since ? "green" : "amber"}>
            {since ? t("Verbunden seit {d}", { d: since }) : t("Einladung abgelaufen")}
          </Badge>
        </Fact>
        <Fact name={t("Zuletzt aktiv")}>{lastSeen ? fmtDateTime(lastSeen) : "—"}</Fact>
        <Fact name={t("Gerät")}>{device || "—"}</Fact>
        <Fact name={t("Mitteilungen")}>{push ? t("eingeschaltet") : t("ausgeschaltet")}</Fact>
        {cfg(firm()).on && <Stamping employee={employee} />}
      </dl>
      <Inviting
        employee={employee}
        label={activatedAt ? "Neues Handy verbinden" : "Neue Einladung"}
      />
    </>
  );
}

/**
 * Shown only while attendance is switched on for the firm. Returns several rows without a dl,
 * because Known has already opened one.
 */
function Stamping({ employee: { id, gpsConsent } }: Props) {
  return (
    <>
      <Fact name={t("Info zur Standortprüfung")}>
        {gpsConsent
          ? t("bestätigt am {d}", { d: fmtDateTime(gpsConsent.at) })
          : t("noch nicht bestätigt")}
      </Fact>
      <Fact name={t("Zone beim Stempeln")}>
        {ruleText(id)}
        {" · "}
        <a class="link" href="#/anwesenheit?tab=regeln">
          {t("Ändern")}
        </a>
      </Fact>
    </>
  );
}

interface CardProps {
  /**
   * May also be false or undefined, as when the lock button isn't offered; then no empty span is
   * drawn.
   */
  end?: ComponentChildren;
  children: ComponentChildren;
}

function Card({ end, children }: CardProps) {
  return (
    <section class="card">
      <div class="card-head">
        <h2>{t("Handy-Zugang")}</h2>
        {end && <span class="end">{end}</span>}
      </div>
      <div class="card-body">{children}</div>
    </section>
  );
}

export function NoCloud() {
  // Has no end, as there is no access to lock before the firm is connected. The button leads to
  // the settings where that is done.
  return (
    <Card>
      <p class="about">
        {t(
          "Mitarbeitende können mit dem Handy Kleidung anfordern, Tankbelege fotografieren, Fahrzeuge per QR-Code nehmen und zurückgeben und Schäden melden. Dafür muss die Firma mit Pelmor Cloud verbunden sein.",
        )}
      </p>
      <div class="actions foot">
        <Button icon="cloud" onClick={() => go("/einstellungen/cloud")}>
          {t("Zu Pelmor Cloud")}
        </Button>
      </div>
    </Card>
  );
}
