// What the document is, how it stands, and what can be done with it.

import { custName, STATUS, status } from "../../../core/data/index.ts";
import type { StoredStatus } from "../../../core/documents/doc.ts";
import { typeLabel } from "../../../core/documents/label.ts";
import { t } from "../../base/i18n.ts";
import { readOnly } from "../../data/session.ts";
import { Badge, Button, Icon, IconButton, menu } from "../../ui/index.tsx";
import * as docs from "../documents/index.ts";
import { moreItems, outputItems } from "./menus.ts";
import { output, saveDocument } from "./saving.tsx";
import { customer, find, hasChanges, locked, numberOf, work } from "./work.ts";

export function Head() {
  const { doc, isNew } = work();
  const stored = isNew ? undefined : find(doc.id);
  const isOffer = doc.type === "angebot";
  const name = custName(customer()) || t("Kein Kunde ausgewählt");
  const [label, number] = [t(typeLabel(doc)), numberOf(doc)];
  return (
    <header class="doc-head">
      <a
        class="btn btn-ghost btn-icon"
        href={isOffer ? "#/angebote" : "#/rechnungen"}
        title={t("Zurück")}
        aria-label={t("Zurück")}
      >
        <Icon name="arrowLeft" />
      </a>
      <Icon name={isOffer ? "quote" : "invoice"} cls="type opt" />
      <div class="grow-1">
        <h1 title={`${label} ${number}`}>
          <span>{label}</span> <span>{number}</span>
          {!doc.number && <span class="tag opt">{t("vorläufig")}</span>}
        </h1>
        <p class="small muted cut" title={name}>
          {name}
        </p>
      </div>
      <div class="state">
        <Badge status={stored ? status(stored) : "entwurf"} />
        <span class="unsaved" role="status">
          {hasChanges() && <span>{t("Ungespeichert")}</span>}
        </span>
      </div>
      <div class="actions">
        {stored && isOffer && !readOnly() && (
          <Button end="chevronDown" aria-haspopup="menu" onClick={openStatus}>
            {t("Status")}
          </Button>
        )}
        <Button
          icon="printer"
          cls="btn-secondary icon-only"
          title={`${t("Drucken")} (${t("Strg+P")})`}
          aria-label={t("Drucken")}
          onClick={() => output("print")}
        >
          <span class="opt">{t("Drucken")}</span>
        </Button>
        <span class="btn-split">
          <Button icon="download" onClick={() => output("pdf")}>
            PDF
          </Button>
          <IconButton
            icon="chevronDown"
            cls="btn-secondary"
            label={t("Weitere Ausgaben")}
            aria-haspopup="menu"
            onClick={({ currentTarget }) => menu(currentTarget, outputItems())}
          />
        </span>
        {!locked() && (
          <Button
            id="doc-save"
            cls="btn-primary"
            icon="check"
            title={t("Strg+S")}
            onClick={saveDocument}
          >
            {t("Speichern")}
          </Button>
        )}
        <IconButton
          icon="more"
          cls="btn-ghost btn-sm"
          label={t("Weitere Aktionen")}
          aria-haspopup="menu"
          onClick={({ currentTarget }) => menu(currentTarget, moreItems())}
        />
      </div>
    </header>
  );
}

const CHOICES: readonly StoredStatus[] = ["entwurf", "offen", "angenommen", "abgelehnt"];

function openStatus({ currentTarget }: { currentTarget: HTMLElement }): void {
  const { id } = work().doc;
  menu(
    currentTarget,
    CHOICES.map((each) => ({
      label: t(STATUS[each].label),
      icon: find(id)?.status === each ? "check" : undefined,
      onClick: () => {
        const offer = find(id);
        if (offer) docs.setStatus(offer, each);
      },
    })),
  );
}
