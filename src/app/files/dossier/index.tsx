// The document box: the filed documents of one record, sorted into the categories that its screen names.
//
//   <DocBox owner={vehicle} spec={{ key: "veh", folder: `Fuhrpark/${fileSafe(vehicle.name)}`, cats }} />

import type { ComponentChildren } from "preact";
import { fmtDate, MONTHS, toISO } from "../../../core/base/dates.ts";
import { ALL_YEARS, type Category, type Listed, listed } from "../../../core/dossiers/box.ts";
import type { StoredFile } from "../../../core/dossiers/file.ts";
import { changed, useChanges } from "../../base/changes.ts";
import { T, t, tn } from "../../base/i18n.ts";
import { useKept } from "../../base/kept.ts";
import {
  Button,
  confirm,
  Icon,
  type IconName,
  type MenuItem,
  RowMenu,
  Select,
} from "../../ui/index.tsx";
import * as files from "../index.ts";
import { editFile } from "./edit.tsx";
import { fileDocuments } from "./filing.tsx";
import { change, changeFile, mayChange, maySee, type Owner, type Place } from "./records.ts";
import { isOpen, mayShow, unlock } from "./unlock.tsx";
import "./docbox.css";

export { unlock } from "./unlock.tsx";

/**
 * Taken from the prop `k` of `T`, so a category can only name texts that `T` accepts.
 */
type Label = Parameters<typeof T>[0]["k"];

/**
 * Within this type, and the others here that take it as a parameter, `Record` is the owner's type
 * and hides TypeScript's own `Record<K, V>`.
 */
export interface DocCategory<Record extends Owner = Owner> extends Category {
  label: Label;
  desc?: Label;
  /** Stands under the head of the category. */
  extra?(owner: Record): ComponentChildren;
}

export interface DocBoxSpec<Record extends Owner = Owner> {
  /** Names the box on its page. */
  key?: string;
  /** Where new files go in the firm folder, with its German names. */
  folder: string;
  /**
   * Their ids are what `cat` of a stored file refers to. They must differ within a box, as they
   * also serve as keys of the sections and of the picked years.
   */
  cats: readonly DocCategory<Record>[];
  /** False leaves out the category for everything else. */
  other?: boolean;
  /**
   * Goes into each `Place`: the button for adding and the menus of the rows disappear, and
   * `change` refuses to write. Opening documents still works.
   */
  readOnly?: boolean;
}

/**
 * The id is the one that `files.add` gives a document without a category. With no years, expiry or
 * versions set, its dialog asks for little more than title and note. `never` lets it stand among
 * the categories of any owner, as it has no `extra` that would read one.
 */
const OTHER: DocCategory<never> = {
  id: "other",
  label: "Ergänzende Dokumente",
  desc: "Alles, was in keine Kategorie passt – mit eigenem Titel.",
};

interface BoxProps<Record extends Owner> {
  owner: Record;
  spec: DocBoxSpec<Record>;
  id?: string;
  /** Its heading, where the page has more than this box. */
  head?: ComponentChildren;
}

export function DocBox<Record extends Owner>({ owner, spec, id, head }: BoxProps<Record>) {
  // Draws the box anew after `changed()`, which is how unlocking in one box also opens the
  // documents in the others.
  useChanges();
  const { key = "docs", cats, other, folder, readOnly = false } = spec;
  // Left undefined, `other` counts as yes; the category then comes last.
  const all: readonly DocCategory<Record>[] = other === false ? cats : [...cats, OTHER];
  return (
    <section class="card docbox" data-box={key} id={id}>
      {head}
      {all.map((category) =>
        maySee(category) ? (
          <Section
            key={category.id}
            docs={owner.docs ?? []}
            folder={folder}
            place={{ ownerId: owner.id, category, readOnly }}
            category={category}
          >
            {category.extra?.(owner)}
          </Section>
        ) : (
          <p key={category.id} class="docbox-locked">
            <Icon name="lock" />
            <b>
              <T k={category.label} />
            </b>
            {t("Nur für berechtigte Personen")}
          </p>
        ),
      )}
    </section>
  );
}

// ---- A category ----

/** Owner and category → the year that the user picked, as long as the window lives. */
const pickedYears: Record<string, number> = {};

interface SectionProps {
  docs: readonly StoredFile[];
  folder: string;
  place: Place;
  category: DocCategory<never>;
  children: ComponentChildren;
}

function Section({ docs, folder, place, category, children }: SectionProps) {
  // Owner and category together, such as "v1/papers", so that a year picked for one vehicle
  // doesn't carry over to the next.
  const name = `${place.ownerId}/${category.id}`;
  // `picked` is undefined until the user has picked a year here or filed a document with one.
  // `listed` then settles which year is shown.
  const [{ [name]: picked }, pick] = useKept(pickedYears);
  const shown = listed(docs, category, picked);
  // Called from two sides: by the select of years, and by `storeAll` once documents with a year
  // have been filed.
  const onYear = (year: number) => pick({ [name]: year });
  return (
    <section class="docbox-cat" data-cat={category.id}>
      <header>
        <div class="title">
          <h3>
            <span>
              <T k={category.label} />
            </span>
            {shown.count > 0 && <span class="n">{shown.count}</span>}
          </h3>
          {category.desc && <p>{t(category.desc)}</p>}
        </div>
        {shown.years.length > 0 && <Years shown={shown} onChange={onYear} />}
        {mayChange(place) && (
          <Button
            cls="btn-ghost btn-sm"
            icon="plus"
            onClick={() => fileDocuments({ ...place, folder, onYear })}
          >
            {t("Dokument hinzufügen")}
          </Button>
        )}
      </header>
      {children && <div class="docbox-extra">{children}</div>}
      <Documents shown={shown} place={place} />
    </section>
  );
}

function Years({ shown, onChange }: { shown: Listed; onChange(year: number): void }) {
  // Choosing all years is offered only from two years on, as with one it would show the same list.
  // ALL_YEARS travels as a number like the years, so `onChange` needs no special case. A year with
  // three documents reads "2024 (3)".
  const { years, year } = shown;
  return (
    <Select
      cls="input-sm"
      aria-label={t("Jahr")}
      value={year}
      choices={[
        ...(years.length > 1 ? [[ALL_YEARS, t("Alle Jahre")] as const] : []),
        ...years.map(([year, count]) => [year, `${year} (${count})`] as const),
      ]}
      onChange={onChange}
    />
  );
}

function Documents({ shown, place }: { shown: Listed; place: Place }) {
  const { count, current, earlier } = shown;
  // Comes before the question of the password, so that nobody has to confirm it just to find an
  // empty category.
  if (count === 0) return <p class="docbox-none">{t("Noch nichts abgelegt.")}</p>;
  if (!isOpen(place.category)) {
    // Counts the earlier versions too, since unlocking brings up both lists.
    const n = current.length + earlier.length;
    return (
      <p class="docbox-closed">
        <Icon name="shield" />
        <span>
          {tn(
            n,
            "{n} Dokument – zum Ansehen Ihr Passwort bestätigen.",
            "{n} Dokumente – zum Ansehen Ihr Passwort bestätigen.",
          )}
        </span>
        <Unlock />
      </p>
    );
  }
  return (
    <>
      <Rows files={current} place={place} />
      {earlier.length > 0 && (
        <details>
          <summary>
            <Icon name="chevronRight" />
            {tn(earlier.length, "{n} frühere Version", "{n} frühere Versionen")}
          </summary>
          <Rows files={earlier} place={place} />
        </details>
      )}
    </>
  );
}

/** The documents then open for everybody on the page: their boxes draw themselves anew. */
function Unlock() {
  // Only a confirmed password leads to `changed()`; after a refusal nothing is drawn anew and the
  // documents stay closed.
  return (
    <Button cls="btn-secondary btn-sm" onClick={async () => (await unlock()) && changed()}>
      {t("Freischalten")}
    </Button>
  );
}

// ---- A document ----

function Rows({ files, place }: { files: readonly StoredFile[]; place: Place }) {
  return (
    <ul>
      {files.map((file) => (
        <Row key={file.id} file={file} place={place} />
      ))}
    </ul>
  );
}

/**
 * A row that is already drawn can outlast the ten minutes, as no timer takes it away. Opening
 * therefore asks `mayShow` again instead of relying on the row being visible.
 */
function Row({ file, place }: { file: StoredFile; place: Place }) {
  const { category } = place;
  const name = file.title || file.name;
  return (
    <li>
      <Kind ext={file.ext} />
      <div class="title">
        <span title={name}>{name}</span>
        <small>{factsOf(file).join(" · ")}</small>
      </div>
      <span class="marks">
        <Expiry file={file} />
        {file.old && <span class="tag">{t("frühere Version")}</span>}
      </span>
      <Button
        cls="btn-ghost btn-sm"
        icon="eye"
        onClick={async () => (await mayShow(category)) && files.open(file)}
      >
        {t("Öffnen")}
      </Button>
      {mayChange(place) && <RowMenu items={() => actions(file, place)} />}
    </li>
  );
}

/**
 * Decides the icon alone, not whether a browser can show the file. Compared exactly, which works
 * because `files.extOf` gives extensions in small letters.
 */
const PICTURES = ["jpg", "jpeg", "png", "webp", "heic"];

function Kind({ ext }: { ext: string }) {
  const icon: IconName = PICTURES.includes(ext) ? "image" : "file";
  return <span class="kind">{ext === "pdf" ? "PDF" : <Icon name={icon} />}</span>;
}

/**
 * The small line under the title. Year 2024 with month 3 gives the name MONTHS[2] and 2024;
 * without a month it is just 2024. A month without a year shows nothing.
 */
function factsOf({ year, month, addedAt, addedBy, size, note }: StoredFile): string[] {
  const name = month && MONTHS[month - 1];
  const period = year && (name ? `${t(name)} ${year}` : String(year));
  const filed = t("abgelegt am {d}", { d: fmtDate(toISO(new Date(addedAt))) });
  // The no-break space keeps number and unit on the same line.
  const bytes = files.size(size).replace(" ", "\u00a0");
  // Drops whatever is missing, be it undefined, 0 or blank, so that no separator stands without a
  // fact beside it.
  return [period, filed, addedBy, bytes, note].filter((fact) => fact) as string[];
}

/** How long a document is still valid; nothing without an expiry date. Lists of other screens show it too. */
export function Expiry({ file }: { file: Pick<StoredFile, "expires" | "remind"> }) {
  // With a reminder of 14 days, 15 days left is "ok", 14 down to 0 is "soon" and -1 is "expired".
  const expiry = files.expiry(file);
  if (!expiry) return null;
  const { state, left } = expiry;
  const d = fmtDate(file.expires);
  switch (state) {
    case "expired":
      return <Mark tone="red" icon="alert" text={t("abgelaufen seit {d}", { d })} />;
    case "soon": {
      // `left` can't be negative here, since "expired" has taken those cases. 0 is the last valid
      // day and has its own sentence.
      const text =
        left === 0 ? t("läuft heute ab") : tn(left, "läuft in {n} Tag ab", "läuft in {n} Tagen ab");
      return <Mark tone="amber" icon="clock" text={text} />;
    }
    case "ok":
      return <Mark tone="green" icon="check" text={t("gültig bis {d}", { d })} />;
  }
}

function Mark({ tone, icon, text }: { tone: string; icon: IconName; text: string }) {
  return (
    <span class={`badge ${tone} expiry`}>
      <Icon name={icon} cls="xs" />
      {text}
    </span>
  );
}

/**
 * `category.versions &&` leaves false or undefined in the list where a category keeps no versions,
 * which is why the return type allows them.
 */
function actions(file: StoredFile, place: Place): (MenuItem | false | undefined)[] {
  const { category } = place;
  const { old } = file;
  return [
    {
      label: t("Speichern unter …"),
      icon: "download",
      onClick: async () => (await mayShow(category)) && files.download(file),
    },
    { label: t("Titel, Ablauf und Notiz"), icon: "edit", onClick: () => editFile(place, file) },
    category.versions && {
      label: old ? t("Als aktuelle Version markieren") : t("Als frühere Version markieren"),
      icon: "archive",
      onClick: () =>
        changeFile(place, file.id, (stored) => {
          // Sets the opposite of what the label was made from, not of what is stored now. If a
          // sync has switched the mark meanwhile, the click still does what the menu said.
          stored.old = !old;
        }),
    },
    { divider: true },
    { label: t("Löschen"), icon: "trash", danger: true, onClick: () => remove(file, place) },
  ];
}

/**
 * Takes the record out first and the bytes afterwards. If `change` throws because rights or owner
 * are gone, the bytes are still there for the record that remains.
 */
async function remove(file: StoredFile, place: Place): Promise<void> {
  const isSure = await confirm({
    title: t("Dokument löschen?"),
    text: t("„{n}“ wird endgültig gelöscht.", { n: file.title || file.name }),
    ok: t("Löschen"),
    danger: true,
  });
  if (!isSure) return;
  change(place, (docs) => {
    // Looked up by id, because the list may have changed while the question was open. The check
    // matters: `splice(-1, 1)` would delete the last document instead. If the record is already
    // gone, the bytes are still removed below.
    const at = docs.findIndex(({ id }) => id === file.id);
    if (at >= 0) docs.splice(at, 1);
  });
  await files.remove(file);
}
