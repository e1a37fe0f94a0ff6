// Who signs in to this firm, with which role, and how it is kept safe.

import { fmtDateTime } from "../../core/base/dates.ts";
import type { Right, Role, User } from "../../core/data/meta.ts";
import { changed } from "../base/changes.ts";
import { t, tWord } from "../base/i18n.ts";
import { S } from "../base/state.ts";
import {
  isAdmin,
  PERMS,
  ROLES,
  readOnly,
  removeUser,
  roleLabel,
  roleOf,
  setPerm,
  setRole,
} from "../data/session.ts";
import { Card, Sel } from "../frame/settings/fields.tsx";
import { Points } from "../frame/settings/lists.tsx";
import {
  Avatar,
  attempt,
  Button,
  Check,
  confirm,
  LateSelect,
  MoreButton,
  toast,
} from "../ui/index.tsx";
import { passwordDialog, renewRecovery } from "./passwords.tsx";
import { addUserDialog } from "./userDialog.tsx";

/**
 * Shows the signed-in user's own access, the table of all users for administrators, and the
 * security settings. The table's controls act on a user by id through the session functions and
 * then call changed, also after a failure, so that the screen goes back to what is really stored.
 * Passwords, the recovery code and new users are left to dialogs of their own. The signed-in
 * user's row offers less than the others.
 */
export function UsersTab() {
  return (
    <>
      <OwnCard />
      {isAdmin() && <UsersCard />}
      <SecurityCard />
    </>
  );
}

function OwnCard() {
  const { user } = S;
  // With nobody signed in there is no card, and the code below can count on a user.
  if (!user) return null;
  return (
    <Card icon="user" title={t("Mein Zugang")}>
      <div class="person">
        <Avatar name={user.name} cls="lg" />
        <span class="grow-1">
          <b>{user.name}</b>
          <small>{`@${user.username} · ${roleLabel(roleOf())}`}</small>
        </span>
        <Button icon="key" onClick={() => passwordDialog(user)}>
          {t("Passwort ändern")}
        </Button>
      </div>
    </Card>
  );
}

// ---- All users ----

function UsersCard() {
  // An empty table stands in while S.meta is not there. The add dialog gets changed as its
  // callback, as the row actions use it too.
  const users = S.meta?.users ?? [];
  return (
    <Card
      icon="users"
      title={t("Alle Benutzer")}
      text={t(
        "Jeder Benutzer hat ein eigenes Passwort und eine Rolle. Die Rolle bestimmt, was er sieht und ändern darf.",
      )}
      end={
        <Button cls="btn-secondary btn-sm end" icon="plus" onClick={() => addUserDialog(changed)}>
          {t("Benutzer hinzufügen")}
        </Button>
      }
    >
      <table class="table fields users">
        <colgroup>
          <col />
          <col class="wide-tab username" />
          <col class="role" />
          <col class="rights" />
          <col class="wide-tab seen" />
          <col class="row-end" />
        </colgroup>
        <thead>
          <tr>
            <th>{t("Name")}</th>
            <th class="wide-tab">{t("Benutzername")}</th>
            <th>{t("Rolle")}</th>
            <th>{t("Zusätzliche Rechte")}</th>
            <th class="wide-tab">{t("Letzte Anmeldung")}</th>
            <th>
              <span class="sr">{t("Aktionen")}</span>
            </th>
          </tr>
        </thead>
        <tbody>
          {users.map((user) => (
            <UserRow key={user.id} user={user} />
          ))}
        </tbody>
      </table>
    </Card>
  );
}

/**
 * The own row has the role as plain text and no menu, so an administrator can neither take his own
 * role away nor remove himself here. Username and last sign-in stand in the row twice, for narrow
 * and for wide windows, and have to be altered in both places.
 */
function UserRow({ user }: { user: User }) {
  const isOwn = user.id === S.user?.id;
  // A user without a recorded sign-in gets a dash.
  const seen = user.lastLogin ? fmtDateTime(user.lastLogin) : "—";
  return (
    <tr>
      <td>
        <b>{user.name}</b> {isOwn && <span class="tag">{t("Sie")}</span>}
        <span class="sub narrow-tab">@{user.username}</span>
        <span class="sub narrow-tab">{seen}</span>
      </td>
      <td class="wide-tab muted">@{user.username}</td>
      <td>{isOwn ? roleLabel(user.role) : <RoleChoice user={user} />}</td>
      <td class="at-rights">
        {user.role === "admin" ? <span class="muted">{t("alle")}</span> : <Rights user={user} />}
      </td>
      <td class="wide-tab muted">{seen}</td>
      <td>{!isOwn && <RowMenu user={user} />}</td>
    </tr>
  );
}

/**
 * Taken from ROLES, so a role added there is offered here by itself. Object.keys gives plain
 * strings, hence the cast.
 */
const ALL_ROLES = Object.keys(ROLES) as Role[];

/**
 * The choice is stored at once, without a save button. attempt() receives the whole action,
 * including a rejection from setRole.
 */
function RoleChoice({ user }: { user: User }) {
  const choose = async (role: Role) => {
    // finally runs changed on success and on failure, then passes a rejection on. The toast below
    // is therefore reached only when the role was stored.
    await setRole(user.id, role).finally(changed);
    toast(t("Rolle geändert: {r}", { r: roleLabel(role) }));
  };
  // A user without a role is shown as "user".
  return (
    <LateSelect<Role>
      aria-label={`${user.name}: ${t("Rolle")}`}
      value={user.role ?? "user"}
      choices={ALL_ROLES.map((role) => [role, roleLabel(role)])}
      onChange={(role) => attempt(() => choose(role))}
    />
  );
}

/**
 * One box for each right in PERMS. UserRow leaves this out for administrators and writes "alle"
 * instead.
 */
function Rights({ user }: { user: User }) {
  const choose = async (right: Right, on: boolean) => {
    // As with the role: changed runs either way, and the toast only follows a stored right.
    await setPerm(user.id, right, on).finally(changed);
    toast(t("Rechte gespeichert."));
  };
  // Only an explicit true ticks the box, so a user without perms, or without this right in them,
  // shows it empty.
  return (Object.keys(PERMS) as Right[]).map((right) => (
    <Check
      key={right}
      checked={user.perms?.[right] === true}
      onChange={(on) => attempt(() => choose(right, on))}
    >
      {tWord(PERMS[right])}
    </Check>
  ));
}

/**
 * UserRow draws this for other users only, so passwordDialog opens here in its form for setting a
 * password, without asking for the current one.
 */
function RowMenu({ user }: { user: User }) {
  return (
    <MoreButton
      label={`${t("Aktionen")}: ${user.name}`}
      items={() => [
        { label: t("Passwort setzen"), icon: "key", onClick: () => passwordDialog(user) },
        { divider: true },
        { label: t("Entfernen"), icon: "trash", danger: true, onClick: () => remove(user) },
      ]}
    />
  );
}

/**
 * Needs only id and name, the name for the question and the id for the removal.
 */
async function remove({ id, name }: User): Promise<void> {
  const isWanted = await confirm({
    title: t("Benutzer entfernen?"),
    text: t("„{n}“ kann sich danach nicht mehr anmelden.", { n: name }),
    ok: t("Entfernen"),
    danger: true,
  });
  // A declined question changes nothing, not even the screen.
  if (isWanted) await removeUser(id).finally(changed);
}

// ---- Security ----

const MINUTES = [5, 10, 15, 30, 60];

/**
 * The parts differ by user: the automatic lock is left out for those who are read-only, the
 * recovery code is for administrators. In the lock's choices 0 stands for never, and the entries
 * of MINUTES follow, so 15 reads "15 Minuten".
 */
function SecurityCard() {
  // Missing when no recovery code is recorded; the date is then a dash.
  const created = S.meta?.recovery?.createdAt;
  return (
    <Card icon="shield" title={t("Sicherheit")}>
      {!readOnly() && (
        <div class="grid">
          <Sel
            s="security.autoLock"
            label={t("Automatisch sperren nach")}
            choices={[[0, t("Nie")], ...MINUTES.map((n) => [n, t("{n} Minuten", { n })] as const)]}
          />
        </div>
      )}
      <Points
        points={[
          t("Daten verschlüsselt mit AES-256-GCM"),
          t("Schlüssel aus Ihrem Passwort (PBKDF2, 400.000 Runden)"),
          t("Nach 5 Fehlversuchen wird die Anmeldung kurz gesperrt"),
        ]}
      />
      {isAdmin() && (
        <div class="part line-up">
          <div class="grow-1">
            <h3>{t("Wiederherstellungscode")}</h3>
            <p class="muted">
              {t("Erstellt am {d}. Ein neuer Code macht den alten ungültig.", {
                d: created ? fmtDateTime(created) : "—",
              })}
            </p>
          </div>
          <Button icon="refresh" onClick={renewRecovery}>
            {t("Neuen Code erzeugen")}
          </Button>
        </div>
      )}
    </Card>
  );
}
