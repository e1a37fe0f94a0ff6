// Purchases and work of others for the site, each with its receipt.

import { useRef, useState } from "preact/hooks";
import { fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { cur, fmtNum, toCents } from "../../../core/base/money.ts";
import { uid } from "../../../core/base/records.ts";
import { compare } from "../../../core/base/text.ts";
import { type CostEntry, costKinds } from "../../../core/sites/cost.ts";
import type { Site } from "../../../core/sites/site.ts";
import { label } from "../../../core/sites/trades.ts";
import { t, tWord } from "../../base/i18n.ts";
import * as files from "../../files/index.ts";
import {
  attempt,
  Button,
  bindTo,
  type Column,
  DateInput,
  focusUnread,
  IconButton,
  Money,
  NumberInput,
  Select,
  settleField,
  Table,
  TextInput,
  toast,
} from "../../ui/index.tsx";
import { WithUnit } from "../fields.tsx";
import { TradeDot } from "../figures.tsx";
import { tradeChoices } from "../plan/people.ts";
import { change, mayChange } from "../records.ts";
import { Card } from "./card.tsx";
import { kindLabel } from "./figures.tsx";
import { Receipt } from "./receipt.tsx";

/**
 * Lists the purchases newest first and, for those who may change the site, adds the form for
 * another one. columnsOf describes the table and gives each row its delete button, which ends in
 * remove; NewCost pushes a finished entry into site.costs. Both write through change, so this card
 * keeps no state of its own and draws what the site holds. Without costs the table is left out
 * altogether.
 */
export function CostsCard({ site }: { site: Site }) {
  // toSorted works on a copy, so site.costs keeps the order of entry. The sort is stable: two
  // costs of the same day stay in that order here too.
  const costs = site.costs.toSorted((a, b) => compare(b.date, a.date));
  return (
    <Card title={t("Material und Fremdkosten")}>
      {costs.length > 0 && (
        <Table
          cls="costs"
          label={t("Material und Fremdkosten")}
          rows={costs}
          columns={columnsOf(site)}
          keyOf={({ id }) => id}
        />
      )}
      {mayChange() && <NewCost siteId={site.id} />}
    </Card>
  );
}

/**
 * Built for one site, because the receipt and the delete button in the last column need to know
 * whose cost they act on.
 */
function columnsOf(site: Site): Column<CostEntry>[] {
  return [
    { id: "date", head: t("Datum"), cell: ({ date }) => fmtDate(date) },
    {
      id: "kind-col",
      head: t("Art"),
      cell: ({ kind, trade }) => (
        <>
          {kindLabel(kind)}
          {trade && (
            <span class="sub">
              <TradeDot trade={trade} />
              {tWord(label(trade))}
            </span>
          )}
        </>
      ),
      title: ({ kind }) => kindLabel(kind),
    },
    {
      id: "text",
      head: t("Beschreibung"),
      cell: ({ text }) => <span class="two">{text}</span>,
      title: ({ text }) => text,
    },
    {
      id: "amount",
      head: t("Betrag netto"),
      cls: "num",
      // The entry keeps its amount in the main unit, as it was typed, while Money takes cents:
      // 12.5 goes in as 1250.
      cell: ({ amount }) => <Money value={toCents(amount)} />,
    },
    {
      id: "acts",
      head: <span class="sr">{t("Aktionen")}</span>,
      cls: "num",
      cell: (cost) => (
        <>
          <Receipt site={site} cost={cost} />
          {mayChange() && (
            <IconButton
              icon="trash"
              cls="btn-ghost btn-sm"
              label={t("Löschen")}
              onClick={() => remove(site.id, cost.id)}
            />
          )}
        </>
      ),
    },
  ];
}

/**
 * Takes the entry out of the site first and deletes its files afterwards, so that no cost is left
 * pointing at a file that is already gone. If no cost has this id, removed stays undefined, the
 * list of files is empty and there is nothing to wait for.
 */
async function remove(siteId: string, costId: string): Promise<void> {
  let removed: CostEntry | undefined;
  change(siteId, (site) => {
    // The entry has to be caught before the filter drops it, since its docs are still needed once
    // change is through.
    removed = site.costs.find(({ id }) => id === costId);
    site.costs = site.costs.filter(({ id }) => id !== costId);
  });
  await Promise.all((removed?.docs ?? []).map(files.remove));
}

// ---- A new one ----

interface Draft {
  /** Empty for today: the page may stay open over night. */
  date: ISODate | "";
  kind: keyof typeof costKinds;
  /**
   * An empty string stands for no trade, as in the first choice of the select.
   */
  trade: string;
  text: string;
  amount: number;
}

const empty = (): Draft => ({
  date: "",
  kind: "material",
  trade: "",
  text: "",
  amount: 0,
});

/** What is typed here stays while the page is drawn anew. */
function NewCost({ siteId }: { siteId: string }) {
  // The draft is one object that lives as long as the form and is altered in place, which is why
  // no setter is taken. Altering it does not draw anything, so the counter below is raised after
  // each change.
  const [draft] = useState(empty);
  const [, redraw] = useState(0);
  const bind = bindTo(draft, () => redraw((n) => n + 1));
  const form = useRef<HTMLFormElement>(null);
  const focus = (name: keyof Draft) =>
    form.current?.querySelector<HTMLElement>(`[name=${name}]`)?.focus();
  // Runs for the button and for Enter in the amount. The order counts: the field in focus is
  // settled and unread input is ruled out before the draft is read. It gives false if nothing was
  // booked and true once the cost is in the site.
  const add = () => {
    settleField();
    if (form.current && focusUnread(form.current)) return false;
    const { date, kind, trade, text, amount } = draft;
    // An amount left blank counts as 0, so this check catches it together with negative ones.
    if (amount <= 0) {
      toast(t("Bitte einen Betrag angeben."), { kind: "err" });
      focus("amount");
      return false;
    }
    // Gaps are filled at this moment: no date becomes today, and a text of blanks becomes the
    // label of the kind. A trade of "" spreads to nothing, so the entry then has no trade key at
    // all, which is what the table asks for before it draws the dot.
    change(siteId, (site) => {
      site.costs.push({
        id: uid(),
        date: date || todayISO(),
        kind,
        text: text.trim() || t(costKinds[kind]),
        amount,
        ...(trade && { trade }),
      });
    });
    // The fresh values go into the same object, because bind holds on to it; another object would
    // leave the fields writing to the old draft. This bypasses bind, hence the redraw by hand.
    Object.assign(draft, empty());
    redraw((n) => n + 1);
    focus("text");
    return true;
  };
  return (
    <form ref={form} class="add-cost" onSubmit={(event) => event.preventDefault()}>
      <DateInput
        {...bind("date")}
        value={draft.date || todayISO()}
        cls="input-sm"
        aria-label={t("Datum")}
      />
      <Select
        {...bind("kind")}
        cls="input-sm"
        aria-label={t("Art")}
        choices={(Object.keys(costKinds) as Draft["kind"][]).map((kind) => [
          kind,
          t(costKinds[kind]),
        ])}
      />
      <Select
        {...bind("trade")}
        cls="input-sm"
        aria-label={t("Gewerk")}
        choices={[["", t("— Gewerk —")], ...tradeChoices()]}
      />
      <TextInput
        {...bind("text")}
        cls="input-sm text"
        aria-label={t("Beschreibung")}
        placeholder={t("z. B. Fliesen Einkauf, Container, Subunternehmer")}
      />
      <WithUnit unit={cur()}>
        <NumberInput
          {...bind("amount")}
          blank={0}
          least={2}
          most={2}
          cls="input input-sm"
          aria-label={t("Betrag netto")}
          placeholder={fmtNum(0, 2, 2)}
          onKeyDown={(event) => {
            if (event.key !== "Enter") return;
            // Without this, Enter would also set off the submission of the form.
            event.preventDefault();
            void attempt(add);
          }}
        />
      </WithUnit>
      <Button cls="btn-secondary btn-sm" adds onClick={add}>
        {t("Hinzufügen")}
      </Button>
      <p class="hint">
        {t(
          "Einkaufspreise netto: Material, Subunternehmer, Gerätemiete, Entsorgung. Sie fließen in die Nachkalkulation.",
        )}
      </p>
    </form>
  );
}
