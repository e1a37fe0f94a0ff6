// A new computer gets its firm from the cloud. Nobody has signed in to the program yet, and nothing of this is kept.

import { fmtDateTime } from "../../core/base/dates.ts";
import { parseLarge } from "../../core/base/largeJson.ts";
import { readBackups, type StoredBackup } from "../../core/cloud/account.ts";
import { Failure } from "../../core/failures.ts";
import { CLOUD_URL } from "../base/build.ts";
import { t, tFailure } from "../base/i18n.ts";
import { restore } from "../data/backup.tsx";
import {
  type Action,
  bindTo,
  type Close,
  Err,
  Field,
  modal,
  PwField,
  TextInput,
  Tiles,
  tellFailure,
} from "../ui/index.tsx";
import { signIn } from "./account.ts";
import { kilobytes } from "./parts.tsx";
import { api, bytesOf, request } from "./request.ts";

/**
 * One dialog with two steps: signing in fills `backups`, and a list that isn't empty turns the
 * form into the choice of a backup. Everything is held in the variables of this call, so the next
 * dialog starts from nothing.
 */
export function restoreDialog(): void {
  const told = { url: CLOUD_URL, email: "", password: "" };
  const bind = bindTo(told);
  let token = "";
  let backups: StoredBackup[] = [];
  let chosen = "";
  let failure = "";

  /** What fails is told in the dialog, and everything typed stays. */
  const trying = (work: (close: Close) => Promise<void>) => async (close: Close) => {
    // Cleared first, or the message of an earlier attempt would still stand there after a success.
    failure = "";
    try {
      await work(close);
    } catch (error) {
      failure = tFailure(error);
    }
    // Runs after success and failure alike. The actions are made anew because a successful sign-in
    // replaces the button `Anmelden` by `Wiederherstellen`.
    dialog.update({ actions: actions() });
  };

  const enter = trying(async () => {
    token = await signIn(told.url, told.email, told.password);
    const found = readBackups(await api(told.url, "GET", "/v1/backups", { token }));
    // Thrown before `backups` is set, so the dialog stays at the form and shows why.
    if (!found[0]) throw new Failure("cloud:empty");
    backups = found;
    // The first one is preselected, so the new button has something to fetch at once.
    chosen = found[0].id;
  });

  const take = trying(async (close) => {
    const path = `/v1/backups/${encodeURIComponent(chosen)}`;
    // If the download fails, the dialog is still open with its choice, and the button can be
    // pressed again.
    const content = await bytesOf(await request(told.url, "GET", path, { token }));
    // Parsing inside `then` catches a throw as well as a rejection; either way `restore` is handed
    // null.
    const backup = await Promise.resolve(new Uint8Array(content))
      .then(parseLarge)
      .catch(() => null);
    // From here on the dialog can't show a failure any more, so that of `restore` goes to
    // `tellFailure`.
    close();
    await restore(backup).catch(tellFailure);
  });

  const actions = (): Action[] => [
    { label: t("Abbrechen") },
    backups.length > 0
      ? {
          label: t("Wiederherstellen"),
          cls: "btn-primary",
          busy: t("Bitte warten …"),
          onClick: take,
        }
      : { label: t("Anmelden"), cls: "btn-primary", busy: t("Prüfe …"), onClick: enter },
  ];

  const dialog = modal({
    title: t("Aus Pelmor Cloud wiederherstellen"),
    size: "sm",
    enter: true,
    actions: actions(),
    // A function, so that each update reads `backups`, `chosen` and `failure` afresh.
    body: () => (
      <>
        {backups.length > 0 ? (
          <div class="backups">
            <span class="label">{t("Sicherung wählen")}</span>
            <Tiles
              label={t("Sicherung wählen")}
              each="c12"
              value={chosen}
              choices={backups.map(({ id, createdAt, firm, size }) => ({
                value: id,
                label: fmtDateTime(createdAt),
                more: `${firm} · ${kilobytes(size)}`,
              }))}
              onChange={(id) => {
                // A plain variable: without the update after it the tiles would still mark the
                // former choice.
                chosen = id;
                dialog.update();
              }}
            />
          </div>
        ) : (
          <>
            <p class="about">
              {t(
                "Melden Sie sich mit Ihrem Pelmor-Cloud-Konto an. Danach melden Sie sich mit dem Passwort aus der Sicherung an.",
              )}
            </p>
            <div class="grid">
              <Field label={t("Server-Adresse")} cls="c12">
                <TextInput placeholder="https://…" {...bind("url")} />
              </Field>
              <Field label={t("E-Mail")} cls="c12">
                <TextInput type="email" autofocus {...bind("email")} />
              </Field>
              <Field label={t("Cloud-Passwort")} cls="c12">
                <PwField {...bind("password")} />
              </Field>
            </div>
          </>
        )}
        <Err text={failure} />
      </>
    ),
  });
}
