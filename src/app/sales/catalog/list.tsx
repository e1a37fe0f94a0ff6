// The services and materials that the firm offers, with their prices.

import { useMemo } from "preact/hooks";
import { getLang } from "../../../core/base/i18n.ts";
import { fmtMoney, toCents } from "../../../core/base/money.ts";
import { clone, uid } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import { inLang, usesFr } from "../../../core/data/index.ts";
import { itemTypeLabel } from "../../../core/documents/doc.ts";
import {
  categoriesOf,
  findServices,
  hasSamples,
  type ServiceRow,
  serviceRows,
} from "../../../core/sales/catalog.ts";
import type { CatalogItem } from "../../../core/sales/service.ts";
import { useChanges } from "../../base/changes.ts";
import { host } from "../../base/host.ts";
import { t } from "../../base/i18n.ts";
import { keep, useKept } from "../../base/kept.ts";
import { firm } from "../../base/state.ts";
import { tCategory, tUnit } from "../../base/words.ts";
import { save } from "../../data/session.ts";
import {
  Button,
  type Column,
  confirm,
  Empty,
  Icon,
  longestAmount,
  type MenuItem,
  Note,
  Table,
} from "../../ui/index.tsx";
import { Filters, PageHead } from "../../ui/page.tsx";
import { edit, mayChange } from "./dialog.tsx";
import "./catalog.css";

/** Building products of the Swiss standards body. */
const PRODUCT_SEARCH = "https://prd.crb.ch/";

/**
 * Lives outside the component, so search text and category outlast a visit to another screen. The
 * catalog's mount writes into this same object before the list is drawn, which is how a link
 * brings its search text along.
 */
export const filter = keep({ q: "", cat: "" });

export function ServiceList() {
  const changes = useChanges();
  const [{ q, ...kept }, change] = useKept(filter);
  const data = firm();
  const { catalog } = data;
  // The categories come from the services themselves, so one disappears with its last service. A
  // kept choice can thus point to nothing; it then counts as "all", where otherwise the list would
  // look empty with no filter marked.
  const categories = categoriesOf(catalog);
  const cat = categories.includes(kept.cat) ? kept.cat : "";
  // The catalog is often changed in place: a duplicate is pushed into the same array, and the
  // dialog stores into it. The array's identity would therefore miss changes, and the rows depend
  // on the change signal instead. The language belongs there too, because the rows are built with
  // translated category names.
  const rows = useMemo(() => serviceRows(catalog, tCategory), [changes, getLang()]);
  const found = findServices(rows, cat, q);
  const isFrench = usesFr(data);
  // The firm as a whole must still have samples before a single service is marked as one; the seed
  // of a service alone is not enough.
  const isSampled = hasSamples(data);

  const columns: Column<ServiceRow>[] = [
    {
      id: "name",
      head: t("Bezeichnung"),
      cell: ({ service }) => (
        <Texts service={service} isSample={isSampled && service.seed === true} both={isFrench} />
      ),
      // Name and description on two lines; filter drops an empty one, so no blank line is left
      // over.
      title: ({ service }) => {
        const { name, desc } = inLang(service, getLang());
        return [name, desc].filter(Boolean).join("\n");
      },
    },
    {
      id: "cat",
      head: t("Kategorie"),
      cls: "wide-only",
      cell: ({ service }) => tCategory(service.cat),
      title: ({ service }) => tCategory(service.cat),
    },
    {
      id: "type",
      head: t("Art"),
      cell: ({ service }) => t(itemTypeLabel(service.type)),
    },
    {
      id: "unit",
      head: t("Einheit"),
      cell: ({ service }) => tUnit(service.unit),
      title: ({ service }) => tUnit(service.unit),
    },
    {
      id: "amount",
      head: t("Preis netto"),
      cls: "num strong",
      cell: ({ service }) => fmtMoney(toCents(service.price)),
    },
    {
      id: "vat",
      head: t("USt."),
      width: 80,
      cls: "num wide-only",
      cell: ({ service }) => `${service.vat ?? 19} %`,
    },
  ];

  // Measured over the whole catalog and not over the rows found, so the width given for amounts
  // stays the same while someone searches. The prices pass through toCents here as they do in the
  // cell.
  const prices = catalog.map(({ price }) => toCents(price));
  return (
    <div class="page catalog" style={{ "--amount": `${longestAmount(prices)}ch` }}>
      <PageHead
        title="Leistungen"
        sub={t("Ihr Katalog für schnelles Erstellen von Angeboten und Rechnungen")}
      >
        <div class="actions">
          {region.code() === "CH" && (
            <Button
              icon="external"
              title={t(
                "Kostenlose Produktsuche von CRB (Bauprodukte nach NPK-Kapitel oder eBKP), öffnet im Browser",
              )}
              onClick={searchProducts}
            >
              {t("Bauprodukte suchen (CRB)")}
            </Button>
          )}
          <Button cls="btn-primary" icon="plus" onClick={() => edit()}>
            {t("Neue Leistung")}
          </Button>
        </div>
      </PageHead>
      {isSampled && <SampleNote />}
      <Filters
        label={t("Kategorie")}
        value={cat}
        choices={[
          { value: "", label: t("Alle"), more: catalog.length },
          ...categories.map((value) => ({ value, label: tCategory(value) })),
        ]}
        onChange={(cat) => change({ cat })}
        q={q}
        placeholder={t("Leistung suchen …")}
        onSearch={(q) => change({ q })}
      />
      <div class="card">
        {catalog.length === 0 ? (
          <Empty
            icon="leaf"
            title={t("Noch keine Leistungen")}
            text={t("Legen Sie Leistungen an, die Sie oft verwenden.")}
          />
        ) : (
          <Table
            label={t("Leistungen")}
            rows={found}
            columns={columns}
            keyOf={({ service }) => service.id}
            onOpen={({ service }) => edit(service)}
            menuOf={({ service }) => actions(service)}
            rowHeight={isFrench ? 64 : 48}
          />
        )}
        {catalog.length > 0 && found.length === 0 && <p class="none">{t("Keine Treffer.")}</p>}
      </div>
      {region.has("s35a") && (
        <p class="foot-hint">
          <Icon name="info" />
          {t(
            "Die „Art“ bestimmt den § 35a-Anteil: Arbeit sowie Maschinen- und Fahrtkosten sind für Privatkunden steuerlich absetzbar, Material nicht.",
          )}
        </p>
      )}
    </div>
  );
}

function Texts({
  service,
  isSample,
  both,
}: {
  service: CatalogItem;
  isSample: boolean;
  both: boolean;
}) {
  // The first line is in the user's language, and the last one adds the other name where the firm
  // uses French. With name "Heckenschnitt" and nameFr "Taille de haie", a French user also reads
  // "DE · Heckenschnitt" and everyone else "FR · Taille de haie". Without a French name, or when
  // both are equal, that line is left out.
  const { name, nameFr, bkp } = service;
  const shown = inLang(service, getLang());
  return (
    <>
      <span class="marked">
        <span class="cut">{shown.name}</span>
        {bkp && (
          <span class="small dim bkp">
            {t("BKP-Nr.")} {bkp}
          </span>
        )}
        {isSample && <small class="sample">{t("Beispiel")}</small>}
      </span>
      <span class="sub">{shown.desc}</span>
      {both && nameFr && nameFr !== name && (
        <span class="sub">{getLang() === "fr" ? `DE · ${name}` : `FR · ${nameFr}`}</span>
      )}
    </>
  );
}

function SampleNote() {
  // Accepting changes no price. It sets the flag for the firm and takes the seed from every
  // service, then saves once for both. The removed marks cannot be brought back from here.
  const accept = () => {
    if (!mayChange()) return;
    const { catalog, ui } = firm();
    ui.catalogReviewed = true;
    for (const service of catalog) delete service.seed;
    save();
  };
  return (
    <Note kind="warn" cls="samples">
      <span>
        <b>{t("Beispielpreise")}</b>
        <br />
        {t(
          "Die Leistungen mit dem Hinweis „Beispiel“ wurden automatisch angelegt. Bitte passen Sie Preise und Texte an Ihren Betrieb an.",
        )}
      </span>
      <Button icon="check" onClick={accept}>
        {t("Preise sind geprüft")}
      </Button>
    </Note>
  );
}

/**
 * Inside the app's host the address is handed over to be opened outside; in a plain browser it
 * gets a new tab, which has no access to this window through opener. The call to the host is not
 * waited for.
 */
function searchProducts(): void {
  const bridge = host();
  if (bridge) void bridge.openExternal(PRODUCT_SEARCH);
  else window.open(PRODUCT_SEARCH, "_blank", "noopener,noreferrer");
}

/**
 * The menu is the same for everyone. Whether a change is allowed is decided inside edit, duplicate
 * and remove, so the entries need no check of their own.
 */
function actions(service: CatalogItem): MenuItem[] {
  return [
    { label: t("Bearbeiten"), icon: "edit", onClick: () => edit(service) },
    { label: t("Duplizieren"), icon: "copy", onClick: () => duplicate(service) },
    { divider: true },
    { label: t("Löschen"), icon: "trash", danger: true, onClick: () => remove(service) },
  ];
}

function duplicate(service: CatalogItem): void {
  if (!mayChange()) return;
  // The clone shares no nested values with the original, so later changes to one do not reach the
  // other. The seed is left out because a copy made by the user is no longer a sample.
  const { seed: _, ...copy } = clone(service);
  // Id and name stand after the spread so that they replace the copied ones. With the old id, both
  // rows would have the same key in the table, and deleting one would delete both.
  firm().catalog.push({ ...copy, id: uid(), name: `${copy.name} (${t("Kopie")})` });
  save();
}

/**
 * Takes id and name before the question is asked, so the text shown and the service removed belong
 * together whatever changes meanwhile.
 */
async function remove({ id, name }: CatalogItem): Promise<void> {
  if (!mayChange()) return;
  const isSure = await confirm({
    title: t("Leistung löschen?"),
    text: name,
    ok: t("Löschen"),
    danger: true,
  });
  if (!isSure) return;
  // Read only after the answer, since the data may have changed while the question was open.
  // Filtering by id removes the right service even if its position has moved; if it is already
  // gone, the contents stay as they are.
  const data = firm();
  data.catalog = data.catalog.filter((service) => service.id !== id);
  save();
}
