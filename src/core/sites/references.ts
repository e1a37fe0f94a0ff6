// Which finished sites a catalog for new customers shows. Nobody is named in it, and nobody is shown who did not agree.

import { type ISODate, MONTHS, todayISO } from "../base/dates.ts";
import { compare } from "../base/text.ts";
import type { DocLang } from "../data/settings.ts";
import { tr } from "../documents/doclang/index.ts";
import type { CatalogForm, Reference } from "../documents/layout/catalog.ts";
import { city } from "./geo.ts";
import { ordered } from "./photo.ts";
import type { Site } from "./site.ts";

/**
 * The mode decides which of year, month and sel counts; pick ignores the other two.
 */
export interface Choices {
  lang: DocLang;
  tpl: CatalogForm;
  mode: "jahr" | "monat" | "auswahl";
  /** "YYYY". */
  year: string;
  /** "YYYY-MM". */
  month: string;
  /** Ids of sites. */
  sel: string[];
  title: string;
  intro: string;
}

/**
 * Year and month come from the same day: "2026-05-01" gives "2026" and "2026-05".
 */
export function newChoices(lang: DocLang, today: ISODate = todayISO()): Choices {
  return {
    lang,
    tpl: "jahr",
    mode: "jahr",
    year: today.slice(0, 4),
    month: today.slice(0, 7),
    sel: [],
    title: "",
    intro: "",
  };
}

/**
 * Falls back from the entered end to the newest photo, then to the start. ISO dates sort as text,
 * so photos of 2025-11-03 and 2026-02-10 give 2026-02-10. Empty when the site has no date at all.
 */
export function endOf({
  end,
  photos = [],
  start,
}: Pick<Site, "end" | "photos" | "start">): ISODate {
  return (
    end ||
    photos
      .map(({ date }) => date)
      .sort()
      .at(-1) ||
    start ||
    ""
  );
}

export function placeOf({ city: own, zip }: Pick<Site, "city" | "zip">): string {
  return own || city(zip);
}

/** "März 2026"; documents translate it. */
export function monthLabel(day: ISODate): string {
  // Takes a whole day or "YYYY-MM" alike. MONTHS is read from 0, so "2026-03" looks up index 2; an
  // empty day finds no name and gives an empty label.
  const [year, month] = day.split("-");
  const name = MONTHS[Number(month) - 1];
  return name && year ? `${name} ${year}` : "";
}

export function hasPair({ photos = [] }: Pick<Site, "photos">): boolean {
  return (["vorher", "nachher"] as const).every((phase) =>
    photos.some((photo) => photo.phase === phase),
  );
}

export interface Picked {
  /** Finished sites with photos and consent, whatever the period. */
  ready: Site[];
  /**
   * Those of the ready ones that are in the period or the selection.
   */
  taken: Site[];
  /**
   * They have photos, so no site stands both here and in noPhotos.
   */
  noConsent: Site[];
  noPhotos: Site[];
}

/** The newest first. */
export function pick(sites: readonly Site[], choices: Choices): Picked {
  const { mode, sel, year, month } = choices;
  // The filter makes a new array, so sorting leaves the caller's list alone. The filters below
  // keep this order.
  const done = sites
    .filter(({ status }) => status === "fertig")
    .sort((a, b) => compare(endOf(b), endOf(a)));
  const isSelection = mode === "auswahl";
  // Compares the beginning of the date: "2026-02-10" fits the month "2026-02" and the year "2026".
  const isInPeriod = (site: Site) => endOf(site).startsWith(mode === "monat" ? month : year);
  const hasPhotos = ({ photos }: Site) => (photos ?? []).length > 0;
  const ready = done.filter((site) => hasPhotos(site) && site.refConsent);
  // A selection has no period, so every finished site is checked for what it lacks, selected or
  // not.
  const missing = done.filter((site) => isSelection || isInPeriod(site));
  return {
    ready,
    taken: ready.filter((site) => (isSelection ? sel.includes(site.id) : isInPeriod(site))),
    noConsent: missing.filter((site) => hasPhotos(site) && !site.refConsent),
    noPhotos: missing.filter((site) => !hasPhotos(site)),
  };
}

/** In the language of the catalog. */
export function defTitle({ lang, tpl, mode, year, month }: Choices): string {
  // This form is named by its pairs, whatever the mode and period.
  if (tpl === "vorher") return tr("Vorher – Nachher", lang);
  if (mode === "monat") return tr(`Unsere Arbeiten im ${monthLabel(month)}`, lang);
  return tr(mode === "jahr" ? `Referenzen ${year}` : "Referenzen", lang);
}

const MOST_ON_A_PAGE = 4;

export function entryOf(site: Site, tpl: CatalogForm): Reference {
  // Cut only after ordering, so that the photos that come first are the ones that stay.
  const photos = ordered(site).slice(0, tpl === "jahr" ? MOST_ON_A_PAGE : 99);
  return {
    name: site.name,
    work: site.refText || "",
    place: placeOf(site),
    when: monthLabel(endOf(site)),
    photos: photos.map((photo) => ({ ...photo })),
  };
}
