// One site protocol: its form beside the printed pages.

import { fmtDate, fmtDateTime } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import type { Protocol } from "../../../core/sites/protocol.ts";
import type { Site } from "../../../core/sites/site.ts";
import { useChanges } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { Back, Gone } from "../../frame/back.tsx";
import { go } from "../../frame/router.tsx";
import { svgPages } from "../../sales/output/index.ts";
import {
  Button,
  confirm,
  focusUnread,
  Icon,
  type MenuItem,
  MoreButton,
  Note,
  PrintButton,
  settleField,
  tellFailure,
} from "../../ui/index.tsx";
import { Preview } from "../preview.tsx";
import { change, mayChange, siteOf } from "../records.ts";
import { build, print, savePdf } from "./document.ts";
import { Form } from "./form.tsx";
import { State } from "./part.tsx";
import { create, type Place, protocolOf, update, user } from "./records.ts";
import "./protocols.css";

/**
 * Shows one protocol as a form beside a preview of its printed pages, with a head for printing,
 * saving as PDF, closing, reopening, starting the next one and deleting. The handlers carry a
 * Place, just the two ids, and look up site and protocol when they run, since either may have been
 * replaced after the page was drawn. Writes go through update or change from the records modules.
 * Whatever waits for a dialog or a build therefore never writes into an object from an earlier
 * drawing.
 */
export function ProtocolPage({ siteId, id }: Place) {
  useChanges();
  const site = siteOf(siteId);
  const protocol = protocolOf({ siteId, id });
  if (!site || !protocol) {
    return (
      <Gone
        icon="clipboard"
        title={t("Protokoll nicht gefunden")}
        text={t("Es wurde vielleicht gelöscht.")}
        to={site ? `#/baustellen/${siteId}` : "#/baustellen"}
      />
    );
  }
  // Two separate reasons lock the form: the user may not change sites, or the protocol is closed.
  // The disabled fieldset stops the inputs, while the flag handed on lets the sections leave out
  // their buttons for adding and removing rows.
  const isLocked = !mayChange() || Boolean(protocol.final);
  return (
    <div class="editor report">
      <Head site={site} protocol={protocol} />
      <div class="split">
        <div class="pane">
          {protocol.final && (
            <div class="notices">
              <Note kind="plain" icon="lock">
                {t(
                  "Das Protokoll ist abgeschlossen und kann nicht mehr geändert werden. Für neue Punkte legen Sie das nächste Protokoll an.",
                )}
              </Note>
            </div>
          )}
          <fieldset disabled={isLocked} class="protocol">
            <Form key={id} site={site} protocol={protocol} isLocked={isLocked} />
          </fieldset>
        </div>
        <Preview key={id} draw={() => draw({ siteId, id })} isCounted />
      </div>
    </div>
  );
}

// ---- Head ----

interface HeadProps {
  site: Site;
  protocol: Protocol;
}

function Head({ site, protocol }: HeadProps) {
  const { id, no, date, final } = protocol;
  const place = { siteId: site.id, id };
  // The name is empty when nobody was known as user at the closing, so a dash stands in for it.
  // For an open protocol the whole part stays an empty string.
  const closed = final
    ? t("abgeschlossen am {d} von {u}", { d: fmtDateTime(final.at), u: final.by || "—" })
    : "";
  const about = joined(" · ", site.name, fmtDate(date), closed);
  /** Nothing goes out while something can't be read. */
  const whole = async (write: typeof print) => {
    // Comes before the lookup, so that whatever settling the field writes is already in the
    // records read next.
    settleField();
    // Read anew instead of using the props, which belong to the last drawing and may be older than
    // the stored site.
    const [own, current] = [siteOf(site.id), protocolOf(place)];
    // Stops without a message when the site or the protocol has been deleted meanwhile. The page
    // itself then shows that it is gone.
    if (focusUnread(document) || !own || !current) return;
    await write(own, current);
  };
  return (
    <header class="doc-head">
      <Back to={`#/baustellen/${site.id}`} />
      <Icon name="clipboard" cls="type opt" />
      <div class="doc-name">
        <h1>
          <span>{t("Protokoll Nr. {n}", { n: no })}</span>
        </h1>
        <State isClosed={Boolean(final)} />
        <p class="who cut" title={about}>
          {about}
        </p>
      </div>
      <div class="actions">
        <PrintButton onClick={() => whole(print)} />
        <Button
          icon="download"
          cls="btn-primary"
          onClick={() =>
            whole(savePdf).catch((error) => {
              // A failure inside savePdf arrives here as the rejected promise of whole, with a
              // text that names what the user was trying to do.
              tellFailure(error, t("Das PDF konnte nicht erstellt werden"));
            })
          }
        >
          {t("PDF speichern")}
        </Button>
        {mayChange() && (
          <MoreButton
            cls="btn-ghost btn-sm"
            label={t("Mehr")}
            items={() => actions(place, protocol)}
          />
        )}
      </div>
    </header>
  );
}

/**
 * The first entry depends on final, so closing and reopening are never offered together. Each
 * entry hands on the place and not the protocol, which lets the write find the current record.
 */
function actions(place: Place, { final }: Protocol): MenuItem[] {
  return [
    final
      ? { label: t("Wieder öffnen"), icon: "edit", onClick: () => reopen(place) }
      : { label: t("Abschließen"), icon: "lock", onClick: () => close(place) },
    {
      label: t("Nächstes Protokoll anlegen"),
      icon: "plus",
      onClick: () => create(place.siteId),
    },
    { divider: true },
    { label: t("Protokoll löschen"), icon: "trash", danger: true, onClick: () => remove(place) },
  ];
}

/**
 * Has to use update: edit drops any write to a closed protocol, and this one is closed.
 */
function reopen(place: Place): void {
  update(place, (protocol) => {
    protocol.final = null;
  });
}

async function close(place: Place): Promise<void> {
  // Settling and the check for unread input come before the question, so that nobody confirms the
  // closing of a protocol that still holds something unreadable.
  settleField();
  if (focusUnread(document)) return;
  const isSure = await confirm({
    title: t("Protokoll abschließen?"),
    text: t(
      "Danach kann es nicht mehr geändert werden. Offene Punkte übernimmt das nächste Protokoll.",
    ),
    ok: t("Abschließen"),
  });
  if (!isSure) return;
  update(place, (protocol) => {
    // The dialog may have stood open for a while. If somebody else closed the protocol in that
    // time, ??= keeps their time and name.
    protocol.final ??= { at: Date.now(), by: user() };
  });
}

async function remove({ siteId, id }: Place): Promise<void> {
  const isSure = await confirm({
    title: t("Protokoll löschen?"),
    text: t("Das Protokoll wird endgültig gelöscht. Fotos und Pläne der Baustelle bleiben."),
    ok: t("Löschen"),
    danger: true,
  });
  if (!isSure) return;
  // Goes through change directly, because the list of the site is replaced and not a protocol
  // inside it. If the protocol is already gone, the filter simply leaves the list as it was.
  change(siteId, (site) => {
    site.pvs = site.pvs?.filter((other) => other.id !== id) ?? [];
  });
  // The address still names the deleted protocol, and staying would show the page for a missing
  // one.
  go(`/baustellen/${siteId}`);
}

/**
 * Looks both records up at each call, so a redraw shows the current state. A site or protocol that
 * is gone gives no pages instead of a failure.
 */
async function draw({ siteId, id }: Place): Promise<readonly string[]> {
  const site = siteOf(siteId);
  const protocol = protocolOf({ siteId, id });
  if (!site || !protocol) return [];
  const { pages, srcs } = await build(site, protocol);
  return svgPages(pages, undefined, srcs);
}
