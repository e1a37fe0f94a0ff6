// Where the site is, how the crew gets in, and whom they call there.

import { carryOver, carryRows } from "../../../core/base/changes.ts";
import { mailLink } from "../../../core/base/mail.ts";
import { callLink } from "../../../core/base/phone.ts";
import { joined } from "../../../core/base/text.ts";
import { mapsUrl } from "../../../core/sites/geo.ts";
import { address, type Site } from "../../../core/sites/site.ts";
import { CONTACT_ROLES, type SiteContact } from "../../../core/sites/task.ts";
import { germanWord, t, tWordOf } from "../../base/i18n.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { followsLink } from "../../data/session.ts";
import { Button, Field, GrowArea, Icon, IconButton, TextInput } from "../../ui/index.tsx";
import { SuggestInput } from "../../ui/suggest.tsx";
import type { PartProps } from "../joins.ts";
import { office } from "../office.ts";
import { mayChange, siteOf } from "../records.ts";
import { Part } from "./card.tsx";
import { SitePosition } from "./position.tsx";

/**
 * Shows the address, the way in and the contacts, and leads to editInfo for those who may change
 * them. The route needs an address to go to, and the distance appears if sum.km is above 0. A site
 * without contacts is treated like one with an empty list.
 */
export function PlacePart({ site, sum }: PartProps) {
  const { access, contacts = [] } = site;
  const place = address(site);
  return (
    <Part
      id="site-place"
      title={t("Einsatzort und Kontakte")}
      end={
        mayChange() && (
          <Button cls="btn-ghost btn-sm" onClick={() => editInfo(site)}>
            {t("Bearbeiten")}
          </Button>
        )
      }
    >
      <div class="card-body site-place">
        <p class="where">
          {place || t("Keine Adresse")}
          {sum.km > 0 && <small>{t("ca. {k} km vom Büro", { k: sum.km })}</small>}
        </p>
        {place && (
          <a
            class="btn btn-secondary btn-sm"
            href={mapsUrl(office(), place)}
            target="_blank"
            rel="noopener"
          >
            <Icon name="map" />
            {t("Route in Google Maps")}
          </a>
        )}
        <SitePosition site={site} />
        <h3>{t("Zugangshinweise")}</h3>
        {access ? (
          <p class="note plain">{access}</p>
        ) : (
          <p class="hint">
            {t("Zufahrt, Schlüssel, Codes, Parkplatz, Lagerplatz – für die Kolonne.")}
          </p>
        )}
        <h3>{t("Kontakte")}</h3>
        {contacts.length > 0 ? (
          <ul class="site-people">
            {contacts.map((contact, i) => (
              <Contact key={i} contact={contact} />
            ))}
          </ul>
        ) : (
          <p class="hint">{t("Noch keine Kontakte: Bauherr, Architekt, Bauleitung, Hauswart …")}</p>
        )}
      </div>
    </Part>
  );
}

/**
 * Each field may be empty. Name and role then show a dash, while phone and mail are left out, and
 * the dot between them appears if both are there.
 */
function Contact({ contact: { role, name, phone, email } }: { contact: SiteContact }) {
  return (
    <li>
      <div>
        <b>{name || "—"}</b> <span class="tag">{tWordOf(CONTACT_ROLES, role) || "—"}</span>
      </div>
      {phone && (
        <a href={callLink(phone)} onClick={followsLink}>
          {phone}
        </a>
      )}
      {phone && email && " · "}
      {email && (
        <a href={mailLink(email)} onClick={followsLink}>
          {email}
        </a>
      )}
    </li>
  );
}

// ---- The dialog: usual roles are stored in German ----

interface Info {
  access: string;
  contacts: SiteContact[];
}

/**
 * All fields start as strings, so that tidy can trim them without asking.
 */
const newContact = (role = ""): SiteContact => ({ role, name: "", phone: "", email: "" });

/**
 * Opens the dialog for access and contacts. Its data passes through three stages: draft is what
 * the fields edit, with roles in the language of the user; tidy turns that into the stored form;
 * store brings it into the site. The permission is asked again here, because other callers than
 * the button above can reach this function.
 */
export function editInfo(site: Site): void {
  if (!mayChange()) return;
  const { id, access = "", contacts = [] } = site;
  // What the site held on opening, kept apart from draft so that store can tell what was changed.
  // The rows in draft are copies, and typing in them does not touch the contacts of the site. A
  // site without contacts opens with one row for the "Bauherr", which is in draft but not in
  // record.
  const record: Info = { access, contacts };
  recordDialog<Info, Site>({
    size: "lg",
    cls: "site-dialog",
    title: t("Einsatzort und Kontakte"),
    record,
    draft: {
      access,
      contacts: (contacts.length > 0 ? contacts : [newContact("Bauherr")]).map((contact) => ({
        ...contact,
        role: tWordOf(CONTACT_ROLES, contact.role),
      })),
    },
    Form,
    // Roles go back into German, as they are stored. A row counts as soon as it has a name, phone
    // or mail; a role alone is not enough, so the row offered at the start disappears again if
    // nobody fills it in.
    tidy: ({ access, contacts }) => ({
      access: access.trim(),
      contacts: contacts
        .map(({ role, name, phone, email }) => ({
          role: germanWord(CONTACT_ROLES, role.trim()),
          name: name.trim(),
          phone: phone.trim(),
          email: email.trim(),
        }))
        .filter(({ name, phone, email }) => joined("", name, phone, email)),
    }),
    store(entered, opened = record) {
      // The site is looked up anew, as it may have been changed or deleted while the dialog was
      // open. If it is gone, undefined is returned and nothing is written.
      const site = siteOf(id);
      if (!site) return undefined;
      // Three states come together here: the contacts on opening, those entered, and those the
      // site has now. The list that results takes the place of the entered one before the other
      // fields are carried over, so the whole list is not simply written over what was changed
      // meanwhile.
      const contacts = carryRows(opened.contacts, entered.contacts, site.contacts ?? []);
      carryOver<Partial<Site>>(opened, { ...entered, contacts }, site);
      site.updatedAt = Date.now();
      return site;
    },
  });
}

function Form({ draft, bind, update }: FormProps<Info>) {
  // The draft is altered in place, which draws nothing by itself; update has to follow each
  // change. Adding, typing and deleting all go through here.
  const change = (run: () => unknown) => {
    run();
    update();
  };
  const add = () => {
    change(() => draft.contacts.push(newContact()));
    const rows = document.querySelectorAll<HTMLElement>(".contact-rows input[name=role]");
    rows[rows.length - 1]?.focus();
  };
  return (
    <div class="grid">
      <Field cls="c12" label={t("Zugangshinweise")}>
        <GrowArea
          rows={3}
          {...bind("access")}
          placeholder={t(
            "z. B. Zufahrt über den Hof, Schlüssel beim Hauswart, Torcode 4711, Parkplatz vor Halle B",
          )}
        />
      </Field>
      <h3 class="c12 group">{t("Kontakte")}</h3>
      <ul class="c12 contact-rows">
        {draft.contacts.map((contact, i) => {
          // Contacts are rows in a list and out of reach of bind, which is used for the fields of
          // the draft itself. This gives an input of the row the same things: its name, its value
          // and a way to write back.
          const part = (name: keyof SiteContact) => ({
            name,
            value: contact[name],
            // The brackets make the value of name the key: typing "Meier" into the name field
            // assigns { name: "Meier" } to this contact and leaves its other fields alone.
            onChange: (text: string) => change(() => Object.assign(contact, { [name]: text })),
          });
          return (
            <li key={i}>
              <SuggestInput
                {...part("role")}
                aria-label={t("Rolle")}
                placeholder={t("Rolle")}
                words={CONTACT_ROLES.map((role) => t(role))}
              />
              <TextInput {...part("name")} aria-label={t("Name")} placeholder={t("Name")} />
              <TextInput
                {...part("phone")}
                type="tel"
                aria-label={t("Telefon")}
                placeholder={t("Telefon")}
              />
              <TextInput
                {...part("email")}
                type="email"
                aria-label={t("E-Mail")}
                placeholder={t("E-Mail")}
              />
              <IconButton
                icon="trash"
                label={t("Löschen")}
                onClick={() => change(() => draft.contacts.splice(i, 1))}
              />
            </li>
          );
        })}
      </ul>
      <div class="c12">
        <Button cls="btn-ghost btn-sm" icon="plus" onClick={add}>
          {t("Kontakt hinzufügen")}
        </Button>
      </div>
    </div>
  );
}
