// The dialog of one contact.

import { storeIn } from "../../../core/base/changes.ts";
import { joined } from "../../../core/base/text.ts";
import {
  blank,
  CATS,
  type Contact,
  type ContactCat,
  clean,
  duplicate,
  LONGEST,
  list,
} from "../../../core/contacts/contact.ts";
import { Failure } from "../../../core/failures.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { save } from "../../data/session.ts";
import { Check, type Close, confirm, Field, GrowArea, Select, TextInput } from "../../ui/index.tsx";
import { mayChange, vehicles } from "./rows.ts";

/** `after` gets the stored contact, or nothing when it was deleted. */
export function edit(
  contact?: Contact | null,
  preset?: Partial<Contact>,
  after?: (stored?: Contact) => unknown,
): void {
  // Without the right to change contacts the call ends here: no dialog opens and `after` isn't
  // called.
  if (!mayChange()) return;
  // Lives as long as this one dialog, so each opening warns anew.
  let isWarned = false;
  recordDialog<Contact>({
    cls: "contact-dialog",
    icon: contact ? "edit" : "plus",
    title: contact ? t("Kontakt bearbeiten") : t("Neuer Kontakt"),
    record: contact,
    draft: contact ?? blank(preset),
    Form,
    // One fault comes back at a time, so at most one of the two fields shows a message; the next
    // shows once the first is put right.
    check(entered) {
      const fault = clean(entered);
      return {
        company: fault === "empty" ? t("Bitte Firma oder Name angeben.") : undefined,
        email: fault === "email" ? t("Bitte eine gültige E-Mail-Adresse eingeben.") : undefined,
      };
    },
    store(entered, opened) {
      // The first attempt to store a contact that is known already throws before anything is
      // stored. A second attempt in the same dialog skips the search and goes through, so that two
      // people with the same details can both be kept.
      const same = isWarned ? undefined : duplicate(firm(), entered);
      if (same) {
        isWarned = true;
        throw new Failure("contact:known", joined(" · ", same.company, same.name));
      }
      return storeIn(list(firm()), entered, opened);
    },
    saved: contact ? t("Gespeichert") : t("Kontakt gespeichert."),
    after,
    remove: contact && ((close) => remove(contact, close, after)),
  });
}

/**
 * The record goes first, then the data are saved, the dialog closes, and `after` is called last,
 * when the contact is already out of the list.
 */
async function remove({ id, company, name }: Contact, close: Close, after?: () => unknown) {
  const isSure = await confirm({
    title: t("Kontakt löschen?"),
    text: t("„{n}“ wird aus dem Adressbuch gelöscht.", { n: company || name }),
    ok: t("Löschen"),
    danger: true,
  });
  // The right is asked for again, because it may have changed while the question stood open.
  if (!isSure || !mayChange()) return;
  // Fetched only after the wait, so that the contact is taken out of the present data and not out
  // of those from before the question.
  const data = firm();
  data.contacts = list(data).filter((contact) => contact.id !== id);
  save();
  close();
  // Called without a contact, which is how the caller tells a deletion from a change.
  after?.();
}

/**
 * Draws the fields from the draft. `bind` ties an input to the field of that name, and the
 * messages from `check` arrive in `faults`.
 */
function Form({ draft, bind, faults }: FormProps<Contact>) {
  const fleet = vehicles();
  // Builds the whole list anew for every tick: first the ticked vehicles in the order of the
  // fleet, then the ids that have no box here. With boxes for A, B and C and a draft of C and X,
  // ticking A gives A, C, X; unticking C after that gives A, X.
  const look = (id: string, isTicked: boolean) => {
    const ticked = fleet.filter((one) =>
      one.id === id ? isTicked : draft.vehicles.includes(one.id),
    );
    // Those that are gone, or that this user doesn't see, stay.
    const others = draft.vehicles.filter((other) => !fleet.some((one) => one.id === other));
    // Goes through the same binding as the text inputs, and hands over a new list instead of
    // changing the one in the draft.
    bind("vehicles").onChange([...ticked.map((one) => one.id), ...others]);
  };
  return (
    <div class="grid">
      <Field cls="c6" label={t("Kategorie")}>
        <Select
          {...bind("cat")}
          choices={(Object.keys(CATS) as ContactCat[]).map((cat) => [cat, t(CATS[cat])])}
        />
      </Field>
      <Field cls="c6" label={t("Firma")} error={faults.company}>
        <TextInput
          {...bind("company")}
          autofocus
          maxLength={LONGEST.name}
          placeholder={t("z. B. Garage Muster")}
        />
      </Field>
      <Field cls="c6" label={t("Name")}>
        <TextInput {...bind("name")} maxLength={LONGEST.name} placeholder={t("Vorname Nachname")} />
      </Field>
      <Field cls="c6" label={t("Funktion")} hint={t("optional")}>
        <TextInput
          {...bind("role")}
          maxLength={LONGEST.name}
          placeholder={t("z. B. Kundenberater, Werkstattchef")}
        />
      </Field>
      <Field cls="c6" label={t("Telefon")}>
        <TextInput {...bind("phone")} type="tel" maxLength={LONGEST.phone} />
      </Field>
      <Field cls="c6" label={t("Mobile")} hint={t("optional")}>
        <TextInput {...bind("mobile")} type="tel" maxLength={LONGEST.phone} />
      </Field>
      <Field cls="c12" label={t("E-Mail")} error={faults.email}>
        <TextInput {...bind("email")} type="email" maxLength={LONGEST.name} />
      </Field>
      {fleet.length > 0 && (
        <fieldset class="c12 ticks">
          <legend class="label">
            {t("Zuständig für Fahrzeuge")} <span class="hint">{t("optional")}</span>
          </legend>
          <div>
            {fleet.map(({ id, name, plate }) => (
              <Check
                key={id}
                checked={draft.vehicles.includes(id)}
                onChange={(isTicked) => look(id, isTicked)}
              >
                {name || plate || "—"}
                {name && plate && <small>{plate}</small>}
              </Check>
            ))}
          </div>
        </fieldset>
      )}
      <Field cls="c12" label={t("Notiz")} hint={t("optional")}>
        <GrowArea
          {...bind("note")}
          rows={2}
          maxLength={LONGEST.note}
          placeholder={t("z. B. Policennummer, Öffnungszeiten, Kundennummer bei der Garage")}
        />
      </Field>
    </div>
  );
}
