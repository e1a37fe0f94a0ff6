// The reference catalog: photos of finished sites for new customers.

import { type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId, complete } from "../../../core/base/records.ts";
import { fileSafe, joined } from "../../../core/base/text.ts";
import { catalog, own } from "../../../core/documents/layout/index.ts";
import type { Page, PdfImage, SvgImages } from "../../../core/documents/page.ts";
import { codeOf, Failure } from "../../../core/failures.ts";
import { cover } from "../../../core/sites/photo.ts";
import {
  type Choices,
  defTitle,
  endOf,
  entryOf,
  hasPair,
  monthLabel,
  newChoices,
  pick,
  placeOf,
} from "../../../core/sites/references.ts";
import type { Site } from "../../../core/sites/site.ts";
import { useChanges } from "../../base/changes.ts";
import { T, t, tn, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { registerView, screen } from "../../frame/router.tsx";
import {
  ctx,
  pdfBytes,
  prepareLogo,
  printPages,
  storePdf,
  svgPages,
} from "../../sales/delivery/index.ts";
import {
  Badge,
  Button,
  Check,
  Empty,
  Field,
  GrowArea,
  Icon,
  Seg,
  Select,
  TextInput,
  Tiles,
  tellFailure,
} from "../../ui/index.tsx";
import { Picture } from "../photos/picture.tsx";
import { type Cutout, crop } from "../photos/store.ts";
import { Preview } from "../preview.tsx";
import "./references.css";

/**
 * Builds a catalog of finished sites from choices kept with the firm: template, period, language,
 * title and introduction. choicesOf yields the live choices and set changes and saves them. pick
 * sorts the sites into those taken and those left out. build lays out the pages and cuts the
 * pictures, and preview, print and PDF all go through it, so they show the same catalog. The form
 * only writes choices, while draw reads choices and sites anew at each call.
 */
function choicesOf(): Choices {
  const { ui, settings } = firm();
  const refs = (ui.refs ?? {}) as Choices;
  // The result isn't used: refs is completed in place from the defaults. That gives a firm without
  // stored choices a full set.
  complete(refs, newChoices(settings.docLang || "de"));
  // Puts the object back, which matters when it was new. From then on, assigning to what choicesOf
  // returns changes the firm's own data. Nothing is saved here, since this also runs while
  // drawing.
  ui.refs = refs;
  return refs;
}

/**
 * Changes the named fields and leaves the others, so a switch of template keeps title and period.
 */
function set(fields: Partial<Choices>): void {
  Object.assign(choicesOf(), fields);
  save();
}

// ---- The document ----

const SHARPNESS = 2.5;
/**
 * Upper limit for the width of a cut picture. It takes effect for places wider than 560, as 560
 * times 2.5 is 1400.
 */
const WIDEST = 1400;

/**
 * What the outputs need from one run of build. Each of them takes the pages and one of the two
 * picture maps.
 */
interface Built {
  pages: Page[];
  title: string;
  /**
   * Pictures for the PDF, under the keys the layout gave them.
   */
  images: Record<string, PdfImage>;
  /**
   * The same keys, but only the source of each picture, for the preview and for printing.
   */
  srcs: SvgImages;
}

/**
 * Lays out first and cuts afterwards, because only the layout knows which photos it needs and at
 * what size. The pages refer to pictures by key, and the maps returned with them resolve these
 * keys.
 */
async function build(choices: Choices, sites: readonly Site[]): Promise<Built> {
  // Awaited before ctx is called below, so the logo is ready when the layout gets its context.
  await prepareLogo();
  const { tpl, intro, lang } = choices;
  // An empty title falls back to the default one. It is returned with the pages, so that file
  // name, print and first page agree on it.
  const title = choices.title || defTitle(choices);
  const entries = sites.map((site) => entryOf(site, tpl));
  // Gives the pages together with req, the list of picture places to fill, each with key, photo,
  // width and height.
  const { pages, req } = catalog(entries, ctx({ lang }), { tpl, title: own(title), intro });
  const pictures: [key: string, cut: Cutout][] = [];
  for (const { key, photo, w, h } of req) {
    // A request names the photo but not its site, so the site is found through the photo's id. It
    // is needed for the message below as well.
    const site = sites.find(({ photos }) => byId(photos, photo.id));
    const stored = byId(site?.photos, photo.id);
    // A photo that is no longer with any of the sites is left out, and its key is then absent from
    // both maps.
    if (!site || !stored) continue;
    // Width of the cut: a place 200 wide asks for 500, one 600 wide would ask for 1500 and gets
    // 1400.
    const widest = Math.min(WIDEST, Math.round(w * SHARPNESS));
    try {
      // Cut to the proportions of its place, w / h, so it fills the place without distortion. The
      // pictures are cut one after another, and the first failure ends the whole build.
      pictures.push([key, await crop(stored, w / h, widest)]);
    } catch (error) {
      // Among many sites nobody would find it.
      throw codeOf(error) === "photo:gone" ? new Failure("photo:gone", site.name) : error;
    }
  }
  // Both maps come from the same list, so a key is either in both or in neither.
  return {
    pages,
    title,
    images: Object.fromEntries(pictures),
    srcs: Object.fromEntries(pictures.map(([key, { src }]) => [key, src])),
  };
}

/**
 * Handles its own failures, from cutting the pictures to storing the file, so the button can call
 * it without a catch.
 */
async function savePdf(choices: Choices, sites: readonly Site[]): Promise<void> {
  try {
    const { pages, title, images } = await build(choices, sites);
    const bytes = await pdfBytes(pages, title, null, { lang: choices.lang, images });
    // Title and company together become the file name, passed through fileSafe because both are
    // free text.
    const name = fileSafe(`${title}_${firm().settings.company.name}`);
    // The folder stands outside fileSafe, so its slash remains a separator.
    await storePdf(`Referenzen/${name}.pdf`, bytes);
  } catch (error) {
    tellFailure(error, t("Der Katalog konnte nicht erstellt werden"));
  }
}

/**
 * Works from srcs, where the PDF takes images. Both come from the same kind of build.
 */
async function print(choices: Choices, sites: readonly Site[]): Promise<void> {
  const { pages, title, srcs } = await build(choices, sites);
  await printPages(pages, title, null, srcs);
}

// ---- The screen ----

function References() {
  useChanges();
  const { sites } = firm();
  const choices = choicesOf();
  // Worked out once per drawing. The buttons, the preview's empty text and the form share this
  // result, so the buttons are disabled exactly when nothing is taken.
  const picked = pick(sites, choices);
  const { taken } = picked;
  // Consent isn't asked for here on purpose of the form: a finished site with photos but without
  // consent still opens it, and there it is listed with the reason why it is missing from the
  // catalog.
  const hasAny = sites.some(({ status, photos }) => status === "fertig" && photos?.length > 0);
  return (
    <div class="editor report refs">
      <header class="doc-head">
        <Icon name="image" cls="type opt" />
        <div class="doc-name">
          <h1>
            <T k="Referenzen" />
          </h1>
          <p class="who">
            {t(
              "Fotos Ihrer fertigen Baustellen als Katalog – für neue Kunden, als PDF oder gedruckt.",
            )}
          </p>
        </div>
        <div class="actions">
          <Button
            icon="printer"
            disabled={taken.length === 0}
            onClick={() => print(choices, taken)}
          >
            {t("Drucken")}
          </Button>
          <Button
            cls="btn-primary"
            icon="download"
            disabled={taken.length === 0}
            onClick={() => savePdf(choices, taken)}
          >
            {t("PDF speichern")}
          </Button>
        </div>
      </header>
      {hasAny ? (
        <div class="split">
          <div class="pane">
            <Form choices={choices} {...picked} />
          </div>
          <Preview
            draw={draw}
            isCounted
            empty={taken.length === 0 ? t("Nichts zu zeigen.") : undefined}
          />
        </div>
      ) : (
        <Empty
          icon="image"
          title={t("Noch keine Referenzen")}
          text={t(
            "Fügen Sie bei fertigen Baustellen Fotos hinzu und haken Sie das Einverständnis des Kunden an. Dann erscheinen sie hier.",
          )}
        >
          <a class="btn btn-secondary" href="#/baustellen">
            {t("Zu den Baustellen")}
          </a>
        </Empty>
      )}
    </div>
  );
}

/**
 * Tied to the result of pick, which is spread into the form. A new group returned there reaches
 * the form without a change here.
 */
type FormProps = { choices: Choices } & ReturnType<typeof pick>;

/**
 * Writes each input straight into the choices through set. The groups from pick come in
 * ready-made: ready is what can be ticked by hand, taken is what stands in the catalog, and the
 * other two say why a site is missing.
 */
function Form({ choices, ready: offered, taken, noConsent, noPhotos }: FormProps) {
  const { tpl, mode, year, month, sel, lang, title, intro } = choices;
  // End dates of the finished sites, with or without consent. They supply the years and months on
  // offer.
  const ends = firm()
    .sites.filter(({ status }) => status === "fertig")
    .map(endOf);
  /** Years or months in which there is something to show, the latest first. */
  const periods = (chosen: string) => {
    // The length of the chosen value decides how much of each date is kept: "2024" cuts 2024-05-17
    // to its year, "2024-05" to its month. The chosen value and today are always among them, so
    // the select can show its current value even when no site ended then.
    const all = [chosen, todayISO(), ...ends].map((day) => day.slice(0, chosen.length));
    // The set drops repeats and the filter drops empty ends. Sorting as text is enough, because
    // year and month stand in order of weight with fixed lengths.
    return [...new Set(all)].filter(Boolean).sort().reverse();
  };
  return (
    <>
      <section class="sec">
        <div class="sec-head">
          <h2>{t("Vorlage")}</h2>
        </div>
        <Tiles<Choices["tpl"]>
          label={t("Vorlage")}
          value={tpl}
          each="c4"
          choices={[
            {
              value: "jahr",
              icon: "file",
              label: t("Jahreskatalog"),
              more: t(
                "Titelseite und eine Seite je Baustelle – die Referenzmappe für neue Kunden.",
              ),
            },
            {
              value: "monat",
              icon: "table",
              label: t("Monatsrückblick"),
              more: t("Zwei Arbeiten je Reihe – kurz und übersichtlich."),
            },
            {
              value: "vorher",
              icon: "swap",
              label: t("Vorher / Nachher"),
              more: t("Zwei Fotos nebeneinander je Baustelle."),
            },
          ]}
          onChange={(tpl) => set({ tpl })}
        />
      </section>
      <section class="sec">
        <div class="sec-head">
          <h2>{t("Zeitraum")}</h2>
          <Seg<Choices["mode"]>
            label={t("Zeitraum")}
            value={mode}
            choices={[
              { value: "jahr", label: t("Jahr") },
              { value: "monat", label: t("Monat") },
              { value: "auswahl", label: t("Auswahl") },
            ]}
            onChange={(mode) => set({ mode })}
          />
        </div>
        {mode === "jahr" && (
          <Field label={t("Jahr")}>
            <Select
              value={year}
              choices={periods(year).map((each) => [each, each])}
              onChange={(year) => set({ year })}
            />
          </Field>
        )}
        {mode === "monat" && (
          <Field label={t("Monat")}>
            <Select
              value={month}
              choices={periods(month).map((each) => [each, monthText(each)])}
              onChange={(month) => set({ month })}
            />
          </Field>
        )}
        {mode === "auswahl" && offered.length === 0 && (
          <p class="hint">{t("Keine Baustelle mit Einverständnis des Kunden.")}</p>
        )}
        {mode === "auswahl" &&
          offered.map((site) => (
            <Check
              key={site.id}
              checked={sel.includes(site.id)}
              onChange={(isTaken) => {
                // The id is taken out first in either case, so ticking can't enter a site twice. A
                // site ticked last stands last in the choice.
                const others = sel.filter((id) => id !== site.id);
                set({ sel: isTaken ? [...others, site.id] : others });
              }}
            >
              {site.name} <span class="hint">{about(site)}</span>
            </Check>
          ))}
      </section>
      <section class="sec">
        <div class="sec-head">
          <h2>{t("Text")}</h2>
        </div>
        <div class="grid">
          <Field label={t("Sprache")} cls="c4">
            <Select
              value={lang}
              choices={[
                ["de", "Deutsch"],
                ["fr", "Français"],
              ]}
              onChange={(lang) => set({ lang })}
            />
          </Field>
          <Field label={t("Titel")} cls="c8">
            <TextInput
              value={title}
              placeholder={defTitle(choices)}
              onChange={(title) => set({ title })}
            />
          </Field>
          <Field label={t("Einleitung")} hint={t("optional")} cls="c12">
            <GrowArea
              rows={3}
              value={intro}
              placeholder={t(
                "z. B. Seit 2015 bauen und renovieren wir für Privatkunden und Firmen in {o} und Umgebung.",
                { o: firm().settings.company.city },
              )}
              onChange={(intro) => set({ intro })}
            />
          </Field>
        </div>
      </section>
      <section class="sec">
        <div class="sec-head">
          <h2>{t("Im Katalog")}</h2>
          <span class="n">{taken.length}</span>
        </div>
        {taken.length === 0 && (
          <p class="hint">
            {t(
              "Für diesen Zeitraum gibt es noch keine fertige Baustelle mit Fotos und Einverständnis.",
            )}
          </p>
        )}
        <Rows
          sites={taken}
          mark={(site) => (tpl === "vorher" && !hasPair(site) ? t("ohne Vorher/Nachher") : "")}
        />
        {noConsent.length + noPhotos.length > 0 && (
          <h3 class="pv-annex">{t("Nicht im Katalog")}</h3>
        )}
        <Rows sites={noConsent} mark={() => t("ohne Einverständnis")} />
        <Rows sites={noPhotos} mark={() => t("ohne Fotos")} />
      </section>
    </>
  );
}

/**
 * Translates the month in a label and leaves the rest, such as the year, alone.
 */
function monthText(day: ISODate): string {
  // The pattern matches the first run of characters without a space: of "Mai 2024", only "Mai"
  // goes through tWord.
  return monthLabel(day).replace(/^\S+/, (name) => tWord(name));
}

/**
 * Place and month of the end in one line, used both for the sites to tick and for the lists below.
 */
function about(site: Site): string {
  return joined(" · ", placeOf(site), monthText(endOf(site)));
}

/**
 * One list for the sites in the catalog and for those left out. The caller's mark gives the reason
 * shown as a badge, and an empty string means none.
 */
function Rows({ sites, mark }: { sites: readonly Site[]; mark(site: Site): string }) {
  return (
    <ul class="records ref-rows">
      {sites.map((site) => {
        // A site without photos also appears here, among those left out. It then has no cover, and
        // its tile stays empty.
        const first = cover(site);
        // At zero the count is left out of the line, as the badge already says that photos are
        // missing.
        const n = site.photos?.length ?? 0;
        const warning = mark(site);
        return (
          <li key={site.id}>
            <a href={`#/baustellen/${site.id}`}>
              <span class="photo-tile">{first && <Picture photo={first} />}</span>
              <span>
                <span class="t">{site.name}</span>
                <small>
                  {joined(" · ", about(site), n > 0 ? tn(n, "{n} Foto", "{n} Fotos") : "")}
                </small>
              </span>
              {warning && <Badge tone="amber">{warning}</Badge>}
            </a>
          </li>
        );
      })}
    </ul>
  );
}

/**
 * Takes nothing from the drawn screen and stands outside the component, so the preview gets the
 * same function at each drawing and still sees the latest choices.
 */
async function draw(): Promise<readonly string[]> {
  const choices = choicesOf();
  const { taken } = pick(firm().sites, choices);
  // Without a site to show, no layout is made. The preview gets its own text for this case.
  if (taken.length === 0) return [];
  const { pages, srcs } = await build(choices, taken);
  return svgPages(pages, undefined, srcs);
}

export const { mount } = screen(References);

// Runs when the module is loaded, so importing it is enough to make the view known. The title is a
// function, which leaves its translation to the moment it is asked for.
registerView("refs", { mount, title: () => t("Referenzen") });
