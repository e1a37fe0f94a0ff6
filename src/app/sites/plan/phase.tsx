// The dialog that plans a trade on a site.

import { storeIn } from "../../../core/base/changes.ts";
import { cur, fmtAmount, fmtMoney } from "../../../core/base/money.ts";
import { uid } from "../../../core/base/records.ts";
import { branchOf } from "../../../core/data/index.ts";
import { Failure } from "../../../core/failures.ts";
import type { Phase } from "../../../core/sites/phase.ts";
import type { Site } from "../../../core/sites/site.ts";
import { forBranch, offerSplit, range, why } from "../../../core/sites/trades.ts";
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { isAdmin } from "../../data/session.ts";
import { DateInput, Field, LateSelect, NumberInput, Select, TextInput } from "../../ui/index.tsx";
import { WithUnit } from "../fields.tsx";
import { TradeDot } from "../figures.tsx";
import { change, mayChange, siteOf } from "../records.ts";
import { tradeChoices } from "./people.ts";
import { editSub } from "./sub.tsx";

/** Stands for one that is still to be made. */
const NEW = "+";

/**
 * Starts with the first trade of the firm's branch, or with "allgemein" if the branch has none.
 * The dates stay empty here, as editPhase fills them in through range.
 */
function newPhase(): Phase {
  const [trade = "allgemein"] = forBranch(branchOf(firm()));
  return { id: uid(), trade, from: "", to: "", budget: null, by: "", note: "" };
}

/** Without a phase a new one is planned. */
export function editPhase(site: Site, phase?: Phase | null, after?: () => unknown): void {
  if (!mayChange()) return;
  const begun = phase ?? newPhase();
  // The dates go into the draft and not into the phase, so a look at the dialog alone plans
  // nothing.
  const [from, to] = range(begun, site);
  // Left undefined for those who aren't admins, which also takes the whole budget field out of the
  // form.
  const offered = isAdmin() ? offerSplit(site, firm()) : undefined;
  // The draft is a copy made by spreading, so typing doesn't reach the stored phase before store
  // runs. A missing record is what marks the phase as new.
  recordDialog<Phase>({
    cls: "phase-dialog",
    title: `${phase ? t("Gewerk bearbeiten") : t("Gewerk planen")} · ${site.name}`,
    record: phase,
    draft: { ...begun, from, to },
    Form: (props) => <Form {...props} offered={offered} />,
    tidy: (draft) => ({ ...draft, note: (draft.note ?? "").trim() }),
    // The dates are compared as text, which needs a form whose order as text is also its order in
    // time. Equal dates pass, so a phase may last one day. With just the beginning missing, the
    // end draws no message, because no text is smaller than "".
    check: ({ from, to }) => ({
      from: from ? "" : t("Bitte Beginn und Ende angeben."),
      to: !to
        ? t("Bitte Beginn und Ende angeben.")
        : to < from
          ? t("Das Ende liegt vor dem Beginn.")
          : "",
    }),
    // Looks the site up anew by its id instead of using the one the dialog was opened with. The
    // site's updatedAt moves on just when storeIn answers with a stored record.
    store(entered, opened) {
      const current = siteOf(site.id);
      const stored = storeIn(current?.plan, entered, opened);
      if (current && stored) current.updatedAt = Date.now();
      return stored;
    },
    after,
    remove:
      phase &&
      ((close) => {
        remove(site.id, phase.id);
        close();
        after?.();
      }),
  });
}

function remove(siteId: string, phaseId: string): void {
  change(siteId, (site) => {
    // If filtering leaves the length as it was, the phase is no longer in the plan. The failure is
    // thrown before the new list is assigned, so the site keeps its plan untouched.
    const rest = site.plan.filter(({ id }) => id !== phaseId);
    if (rest.length === site.plan.length) throw new Failure("record:gone");
    site.plan = rest;
  });
}

interface Props extends FormProps<Phase> {
  /** Trade → its share of the offer; nothing for those who see no money. */
  offered: ReturnType<typeof offerSplit> | undefined;
}

function Form({ draft, bind, faults, update, offered }: Props) {
  // Follows the trade in the draft, not the stored one, so hint and placeholder fit the trade
  // chosen at the moment. A share of 0 counts as no budget.
  const share = offered?.get(draft.trade);
  // Writes the choice straight into the draft and then asks for a redraw. NEW itself never gets
  // into the draft, as it is no id that could be looked up later.
  const choose = (by: string) => {
    if (by !== NEW) draft.by = by;
    // Until the new one is stored, the choice shows who has the work now.
    update();
    if (by !== NEW) return;
    // The new subcontractor starts with the trade of this phase. His id enters the draft when the
    // callback runs; if it doesn't, the phase keeps the executor it had.
    editSub(
      null,
      ({ id }) => {
        draft.by = id;
        update();
      },
      draft.trade,
    );
  };
  return (
    <div class="grid">
      <Field cls="c6" label={t("Gewerk")}>
        <Select {...bind("trade")} choices={tradeChoices()} />
        <span class="hint why">
          <TradeDot trade={draft.trade} />
          {tWord(why(draft.trade))}
        </span>
      </Field>
      <Field cls="c3" label={t("Von")} error={faults.from}>
        <DateInput {...bind("from")} />
      </Field>
      <Field cls="c3" label={t("Bis")} error={faults.to}>
        <DateInput {...bind("to")} />
      </Field>
      <Field cls="c6 by" label={t("Ausgeführt von")}>
        <LateSelect
          name="by"
          value={draft.by}
          choices={[
            ["", t("Eigene Firma")],
            ...firm().subs.map(({ id, name }): [string, string] => [id, name]),
            [NEW, `+ ${t("Neuer Subunternehmer …")}`],
          ]}
          onChange={choose}
        />
      </Field>
      {offered && (
        <Field
          cls="c6"
          label={t("Budget netto")}
          hint={
            share
              ? t("leer = aus dem Angebot ({v})", { v: fmtMoney(share) })
              : t("leer = kein Budget")
          }
        >
          <WithUnit unit={cur()}>
            <NumberInput
              {...bind("budget")}
              blank={null}
              least={2}
              most={2}
              placeholder={fmtAmount(share)}
            />
          </WithUnit>
        </Field>
      )}
      <Field cls="c12" label={t("Notiz")}>
        <TextInput
          {...bind("note")}
          placeholder={t("z. B. Material bestellt, Zugang über den Hof")}
        />
      </Field>
    </div>
  );
}
