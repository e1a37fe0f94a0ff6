// The dialog of a subcontractor: a firm that does single trades.

import { storeIn } from "../../../core/base/changes.ts";
import { uid } from "../../../core/base/records.ts";
import type { Subcontractor } from "../../../core/sites/phase.ts";
import { newSub, removeSub, sitesOf } from "../../../core/sites/plan.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { save } from "../../data/session.ts";
import { type Close, confirm, Field, GrowArea, Select, TextInput } from "../../ui/index.tsx";
import { mayChange } from "../records.ts";
import { tradeChoices } from "./people.ts";

/**
 * Opens the dialog for a new or an existing subcontractor and removes one after a question.
 * editSub gives recordDialog the draft, the tidying, the check and the way to store, while Form
 * draws the fields for that draft. Records are stored in the firm's subs, and a caller such as the
 * phase dialog gets the record through after. Nothing opens for those who may not change records.
 */
export function editSub(
  sub?: Subcontractor | null,
  after?: (sub: Subcontractor) => unknown,
  trade = "allgemein",
): void {
  if (!mayChange()) return;
  recordDialog<Subcontractor>({
    title: sub ? t("Subunternehmer bearbeiten") : t("Neuer Subunternehmer"),
    record: sub,
    draft: sub ?? newSub(trade, uid()),
    Form,
    // A name made of blanks alone becomes "" here, which is what check takes for missing.
    tidy: (draft) => ({
      ...draft,
      name: draft.name.trim(),
      contact: draft.contact.trim(),
      phone: draft.phone.trim(),
      email: draft.email.trim(),
      notes: draft.notes.trim(),
    }),
    check: ({ name }) => ({ name: name ? "" : t("Bitte den Namen der Firma angeben.") }),
    store(entered, opened) {
      // Without an opened record this is a new one, so the time of creation is set once and later
      // edits leave it alone.
      if (!opened) entered.createdAt = Date.now();
      return storeIn(firm().subs, entered, opened);
    },
    after,
    remove: sub && ((close) => remove(sub, close)),
  });
}

async function remove({ id, name }: Subcontractor, close: Close): Promise<void> {
  // Decides what the question says: with planned work it warns that this falls to the own firm,
  // otherwise it shows just the name.
  const isPlanned = sitesOf(firm().sites, id).length > 0;
  const isSure = await confirm({
    title: t("Subunternehmer löschen?"),
    text: isPlanned ? t("Seine Einsätze in den Plänen werden der eigenen Firma zugeordnet.") : name,
    ok: t("Löschen"),
    danger: true,
  });
  // Up to here nothing has changed, so a no leaves the record as it is and the dialog open.
  if (!isSure) return;
  removeSub(firm(), id);
  save();
  close();
}

function Form({ draft, bind, faults }: FormProps<Subcontractor>) {
  // A new draft has a fresh id that no plan uses yet, so the list is empty and the hint below is
  // left out.
  const sites = sitesOf(firm().sites, draft.id);
  return (
    <div class="grid">
      <Field cls="c7" label={`${t("Firma")} *`} error={faults.name}>
        <TextInput {...bind("name")} placeholder={t("z. B. Elektro Brandhorst GmbH")} />
      </Field>
      <Field cls="c5" label={t("Gewerk")}>
        <Select {...bind("trade")} choices={tradeChoices()} />
      </Field>
      <Field cls="c4" label={t("Ansprechpartner")}>
        <TextInput {...bind("contact")} />
      </Field>
      <Field cls="c4" label={t("Telefon")}>
        <TextInput {...bind("phone")} type="tel" />
      </Field>
      <Field cls="c4" label={t("E-Mail")}>
        <TextInput {...bind("email")} type="email" />
      </Field>
      <Field cls="c12" label={t("Notizen")}>
        <GrowArea rows={2} {...bind("notes")} />
      </Field>
      {sites.length > 0 && (
        <p class="c12 hint">
          {t("Eingeplant auf: {s}", { s: sites.map(({ name }) => name).join(", ") })}
        </p>
      )}
    </div>
  );
}
