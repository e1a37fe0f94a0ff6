// The dialog that makes a new site or changes one.

import { useRef, useState } from "preact/hooks";
import { storeIn } from "../../core/base/changes.ts";
import { byId } from "../../core/base/records.ts";
import * as region from "../../core/base/region.ts";
import { newSite, takeNumber } from "../../core/data/index.ts";
import { SITE_STATUS, type Site } from "../../core/sites/site.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { type FormProps, recordDialog } from "../data/recordDialog.tsx";
import { useTown } from "../data/town.ts";
import { DateInput, Field, GrowArea, Select, TextInput } from "../ui/index.tsx";
import { CustomerSelect } from "./fields.tsx";
import { mayChange } from "./records.ts";

/**
 * Opens the form for a site and stores what was entered. `edit` builds a draft and hands it to
 * `recordDialog` together with `Form`, `tidy`, a check and the store step. `Form` writes straight
 * into that one draft object, so every handler that changes it by hand must ask for a redraw as
 * well. The address can come from the chosen customer: `placeOf` decides field by field what is
 * taken over, both for a fresh draft and each time the customer changes in the form.
 */
const BKP_LENGTH = 60;

/** Without a site a new one is made; `preset` is what is known of it already. */
export function edit(
  site?: Site | null,
  after?: (site: Site) => unknown,
  preset: Partial<Site> = {},
): void {
  if (!mayChange()) return;
  // What `preset` holds wins over the defaults of `newSite`. It plays no part when a site is
  // given.
  const draft = site ?? { ...newSite(), ...preset };
  recordDialog<Site>({
    size: "lg",
    cls: "site-dialog",
    icon: site ? "edit" : "plus",
    title: (
      <span>
        {site ? t("Baustelle bearbeiten") : t("Neue Baustelle")}{" "}
        {draft.number && <span class="dim">{draft.number}</span>}
      </span>
    ),
    record: site,
    draft: site ? draft : { ...draft, ...placeOf(draft) },
    Form,
    tidy,
    // The dates are compared only when both are set, and an end on the day of the start passes.
    check: ({ name, start, end }) => ({
      name: name ? "" : t("Bitte eine Bezeichnung angeben."),
      end: start && end && end < start ? t("Das Ende liegt vor dem Beginn.") : "",
    }),
    store(entered, opened) {
      // The number is taken on storing and not on opening, so a new site that is cancelled uses up
      // none.
      if (!opened) entered.number = takeNumber(firm(), "baustelle");
      const stored = storeIn(firm().sites, entered, opened);
      // The time goes onto the object that `storeIn` returned, and only if it returned one.
      if (stored) stored.updatedAt = Date.now();
      return stored;
    },
    saved: ({ number }) =>
      site ? t("Baustelle gespeichert.") : t("Baustelle {n} angelegt.", { n: number }),
    after,
  });
}

function tidy(site: Site): Site {
  const { name, street, zip, city, notes, bkp } = site;
  // Returns a copy. An empty customer id becomes null, and `bkp` is spread in only if the site has
  // one, so a site without it does not gain the key. Trimming comes before cutting, so blanks at
  // the edges do not count towards the length.
  return {
    ...site,
    name: name.trim(),
    customerId: site.customerId || null,
    street: street.trim(),
    zip: zip.trim(),
    city: city.trim(),
    notes: notes.trim(),
    ...(bkp !== undefined && { bkp: bkp.trim().slice(0, BKP_LENGTH) }),
  };
}

type Place = Pick<Site, "street" | "zip" | "city">;

/** The place of its customer, as far as nobody typed another one. What stands as it was `given` was not typed. */
function placeOf(site: Site, given?: Place): Place {
  // If no customer is found, the site stands in for it, and each field keeps its own value.
  const customer = byId(firm().customers, site.customerId) ?? site;
  // Say the customer given before lives at "Hofweg 3" and the new one at "Am Markt 1". A street of
  // "Hofweg 3" was only taken over and becomes "Am Markt 1"; a typed "Birkenweg 3" stays. Blank
  // fields are filled in either case.
  const part = (name: keyof Place) =>
    site[name].trim() && site[name] !== given?.[name] ? site[name] : customer[name];
  return { street: part("street"), zip: part("zip"), city: part("city") };
}

function Form({ draft, bind, faults, update }: FormProps<Site>) {
  const proposeTown = useTown(draft);
  const customer = byId(firm().customers, draft.customerId);
  /** What was taken over last. Keys pass other customers on their way to the right one. */
  const taken = useRef<Place | undefined>(draft.number ? undefined : customer);
  // `placeOf` needs the old `given`, so `taken` may move on only afterwards. If the customer is
  // cleared, `taken` keeps the last one, and the next choice can still replace that address. The
  // button passes the draft itself as `given`: every field then equals it, so all three come from
  // the customer.
  const fill = (given: Place | undefined) => {
    Object.assign(draft, placeOf(draft, given));
    taken.current = byId(firm().customers, draft.customerId) ?? given;
    update();
  };
  // Whoever empties the field is not done with it yet.
  const [hasBkp] = useState(region.code() === "CH" || Boolean(draft.bkp));
  return (
    <div class="grid">
      <Field cls="c12" label={`${t("Bezeichnung")} *`} error={faults.name}>
        <TextInput {...bind("name")} placeholder={t("z. B. Badsanierung Birkenweg 3")} />
      </Field>
      <Field cls="c12" label={t("Kunde")}>
        <CustomerSelect
          value={draft.customerId ?? ""}
          onChange={(id) => {
            // Must be set before `fill`, which looks the customer up by this id.
            draft.customerId = id || null;
            fill(taken.current);
          }}
        />
      </Field>
      <h3 class="c12 group">
        {t("Einsatzort")}
        {customer && (
          <button type="button" class="link" onClick={() => fill(draft)}>
            {t("Adresse des Kunden übernehmen")}
          </button>
        )}
      </h3>
      <Field cls="c6" label={t("Straße und Hausnummer")}>
        <TextInput {...bind("street")} />
      </Field>
      <Field cls="c2" label={t("PLZ")}>
        <TextInput
          {...bind("zip")}
          inputMode="numeric"
          onChange={(zip) => {
            // This handler comes after the spread and so takes the place of any that `bind`
            // supplies. That is why it writes the draft and redraws by itself.
            draft.zip = zip;
            proposeTown(zip);
            update();
          }}
        />
      </Field>
      <Field cls="c4" label={t("Ort")}>
        <TextInput {...bind("city")} />
      </Field>
      <h3 class="c12 group">{t("Ablauf")}</h3>
      <Field cls="c4" label={t("Status")}>
        <Select
          {...bind("status")}
          choices={(Object.keys(SITE_STATUS) as Site["status"][]).map((key) => [
            key,
            t(SITE_STATUS[key].label),
          ])}
        />
      </Field>
      <Field cls="c4" label={t("Beginn")}>
        <DateInput {...bind("start")} />
      </Field>
      <Field cls="c4" label={t("Ende")} error={faults.end}>
        <DateInput {...bind("end")} />
      </Field>
      {hasBkp && (
        <Field cls="c12" label={t("BKP-Nr.")}>
          <TextInput
            {...bind("bkp")}
            maxLength={BKP_LENGTH}
            placeholder={t("z. B. 285.1 Innere Malerarbeiten")}
          />
        </Field>
      )}
      <Field cls="c12" label={t("Notizen")} hint={t("intern")}>
        <GrowArea
          rows={2}
          {...bind("notes")}
          placeholder={t("z. B. Schlüssel beim Hausmeister, Zufahrt über den Hof")}
        />
      </Field>
    </div>
  );
}
