// The firms of this computer.

import { changed } from "../base/changes.ts";
import { host } from "../base/host.ts";
import { t } from "../base/i18n.ts";
import * as profiles from "../data/profiles.ts";
import { demoOffer } from "../data/profiles.ts";
import { forgetNotes } from "../frame/notify/index.ts";
import { Card } from "../frame/settings/fields.tsx";
import { Avatar, Badge, Button, confirm, IconButton } from "../ui/index.tsx";

/**
 * Lists the firms of this computer and lets the user open, add or remove one. The list itself
 * belongs to profiles: the buttons call it, and a removal ends with changed() to announce the new
 * state. The demo is offered only while demoOffer() allows it and profiles.demo() finds none.
 */
export function FirmsTab() {
  return (
    <Card
      icon="swap"
      title={t("Firmen auf diesem Computer")}
      text={t(
        "Jede Firma hat eigene Daten, eigene Benutzer und ein eigenes Passwort. Wechseln: Firma oben in der Seitenleiste anklicken.",
      )}
    >
      <ul class="people">
        {profiles.list().map((firm) => (
          <FirmRow key={firm.id} firm={firm} />
        ))}
      </ul>
      <div class="actions foot">
        <Button icon="plus" onClick={() => profiles.openNew({ name: "", demo: false })}>
          {t("Neue Firma anlegen")}
        </Button>
        {demoOffer() && !profiles.demo() && (
          <Button
            icon="sparkle"
            onClick={() => profiles.openNew({ name: profiles.DEMO_NAME, demo: true })}
          >
            {t("Demo-Firma ansehen")}
          </Button>
        )}
      </div>
    </Card>
  );
}

/**
 * The open firm is recognised by identity, so list() and active() have to hand out the same
 * object; a copy with the same id would not match. It shows a badge in place of the buttons and so
 * cannot be removed from here. The folder is shown only where there is a host.
 */
function FirmRow({ firm }: { firm: profiles.Profile }) {
  const name = profiles.label(firm);
  return (
    <li class="person">
      <Avatar name={name} />
      <span class="grow-1">
        <b>{name}</b> {firm.demo && <span class="tag">{t("Demo")}</span>}
        <small>{host() ? firm.dir : t("Browser-Datenbank dieses Computers")}</small>
      </span>
      {firm === profiles.active() ? (
        <Badge tone="green">{t("Geöffnet")}</Badge>
      ) : (
        <>
          <Button cls="btn-secondary btn-sm" onClick={() => profiles.open(firm.id)}>
            {t("Öffnen")}
          </Button>
          <IconButton
            cls="btn-ghost btn-sm"
            icon="trash"
            label={t("Aus der Liste entfernen")}
            onClick={() => remove(firm)}
          />
        </>
      )}
    </li>
  );
}

/**
 * The question depends on the kind of firm, since a demo loses its data and a real firm only its
 * place in the list. The removal gets nothing but the id, so that difference is made in profiles.
 */
async function remove(firm: profiles.Profile): Promise<void> {
  const isWanted = await confirm({
    title: t("Firma aus der Liste entfernen?"),
    text: firm.demo
      ? t("Die Demo-Firma und ihre Beispieldaten werden gelöscht.")
      : t("„{n}“ wird nur aus der Liste entfernt. Die Daten bleiben auf dem Computer.", {
          n: profiles.label(firm),
        }),
    ok: t("Entfernen"),
    danger: true,
  });
  if (!isWanted) return;
  // With finally, the change is announced even if the removal fails. The error still travels on,
  // and the line below is then skipped.
  await profiles.remove(firm.id).finally(changed);
  // A real firm keeps its notes, in line with its data staying on the computer.
  if (firm.demo) forgetNotes(firm.id);
}
