// Where the firm or a site lies: looked up by its address, or told by hand.

import { useState } from "preact/hooks";
import { OUTSIDE } from "../../../core/base/outside.ts";
import { byId } from "../../../core/base/records.ts";
import * as region from "../../../core/base/region.ts";
import type { Position } from "../../../core/sites/position.ts";
import { address } from "../../../core/sites/site.ts";
import { geoOf, osmUrl, type Point, parseCoords } from "../../../core/staff/attendance/index.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { Button, Field, Note, TextInput, Tiles } from "../../ui/index.tsx";
import { setGeo } from "./changes.ts";
import { type FoundPlace, geocode } from "./geocode.ts";
import { mayChange, userName } from "./state.ts";

/**
 * A position that is not stored yet: who set it and when are added on saving.
 */
type Spot = Point & Pick<Position, "src" | "name">;

/**
 * The draft of the dialog. A spot counts as chosen, while typed is text still waiting to be read
 * as coordinates.
 */
interface Entered {
  spot: Spot | null;
  /** Coordinates that nobody has taken over yet. */
  typed: string;
}

const MOST_NAME = 200;

/** Of a site, or of the firm without one. */
export function editGeo(siteId = ""): void {
  // An empty id stands for the firm throughout this dialog: for the place, the title, the country
  // and the saving.
  const { company } = firm().settings;
  const place = siteId ? byId(firm().sites, siteId) : company;
  // Ends without a dialog if the id belongs to no site.
  if (!place || (!siteId && !mayChange())) return;
  const spot = geoOf(place);
  const draft: Entered = { spot, typed: "" };
  recordDialog<Entered, object>({
    size: "lg",
    cls: "position-dialog",
    title: t("Standort: {n}", { n: place.name || t("Firma") }),
    draft,
    Form: formOf(address(place), (!siteId && company.country) || country()),
    // Coordinates left in the field count even if nobody pressed the button: readable text
    // replaces the spot and the field is emptied. Unreadable text stays, trimmed, and so reaches
    // the check below.
    tidy({ spot, typed }) {
      const told = parseCoords(typed);
      return told ? { spot: { ...told, src: "manual" }, typed: "" } : { spot, typed: typed.trim() };
    },
    // Leftover text is a fault even when a spot is chosen, as it is unclear which of the two was
    // meant. With no text, a missing spot is the fault.
    check: ({ spot, typed }) => ({
      typed: typed ? t("Keine Koordinaten erkannt.") : spot ? "" : t("Noch kein Standort."),
    }),
    // Gives undefined when there is no spot or setGeo does not accept it. Time and user are set
    // anew on each saving, also when the place itself is unchanged.
    store({ spot }) {
      if (!spot) return undefined;
      const { lat, lon, src = "manual", name } = spot;
      const geo: Position = { lat, lon, src, at: Date.now(), by: userName() };
      // The key is added only for a name that is not empty, and a long one is cut to 200
      // characters.
      if (name) geo.name = name.slice(0, MOST_NAME);
      return setGeo(siteId, geo) ? geo : undefined;
    },
    saved: t("Standort gespeichert."),
    extra: spot
      ? [
          {
            label: t("Entfernen"),
            cls: "btn-ghost danger",
            icon: "trash",
            // setGeo without a position takes the stored one away. It acts at once, without going
            // through the check and saving of the dialog.
            onClick(close) {
              setGeo(siteId);
              close();
            },
          },
        ]
      : [],
  });
}

/** Sites have none of their own: they lie where the firm works. */
function country(): string {
  // Added to the address for the search. For the firm this is used only when its own settings name
  // no country.
  return region.code() === "CH" ? "Schweiz" : "Deutschland";
}

/**
 * Five decimal places are for reading: 47.376887 shows as 47.37689, while the stored value keeps
 * its digits.
 */
const inDegrees = ({ lat, lon }: Point) => `${lat.toFixed(5)}, ${lon.toFixed(5)}`;

/**
 * Makes the form component once per dialog, with address and country fixed inside. Calling it anew
 * at every redraw would give a new component each time, and the hits and the refused text would be
 * lost.
 */
function formOf(address: string, country: string) {
  return function Form({ draft, bind, faults }: FormProps<Entered>) {
    const { spot, typed } = draft;
    // Undefined until a search has finished. An empty list means that the search found nothing,
    // and only that shows the warning.
    const [hits, setHits] = useState<readonly FoundPlace[]>();
    const [refused, refuse] = useState("");
    // Empties the text field along with choosing. Otherwise text left there could replace the
    // chosen spot in tidy.
    const choose = (chosen: Spot) => {
      bind("spot").onChange(chosen);
      bind("typed").onChange("");
    };
    // A single hit is chosen straight away. With several, the user has to pick one, and the spot
    // chosen before stays until then.
    const search = async () => {
      const found = await geocode(`${address}, ${country}`);
      setHits(found);
      const [hit] = found;
      if (hit && found.length === 1) choose({ ...hit, src: "osm" });
    };
    // Text that cannot be read is remembered, not removed, so the user can correct it.
    const take = () => {
      const told = parseCoords(typed);
      if (told) choose({ ...told, src: "manual" });
      else refuse(typed);
    };
    // Compares with the exact text that was refused. After "abc" is refused the fault shows;
    // typing on to "abcd" hides it, and going back to "abc" brings it up again.
    const isRefused = refused !== "" && refused === typed;
    return (
      <>
        <p>{address || t("Keine Adresse")}</p>
        <div class="spot">
          {spot ? (
            <>
              <b>{inDegrees(spot)}</b>
              <a href={osmUrl(spot)} target="_blank" rel="noopener">
                {t("Auf der Karte prüfen")}
              </a>
              {spot.name && <small>{spot.name}</small>}
            </>
          ) : (
            <span class="dim">{t("Noch kein Standort.")}</span>
          )}
        </div>
        <Button icon="search" work={t("Suche …")} disabled={!address} onClick={search}>
          {t("Adresse suchen (OpenStreetMap)")}
        </Button>
        {hits?.length === 0 && (
          <Note kind="warn">{t("Nichts gefunden. Adresse prüfen oder Koordinaten einfügen.")}</Note>
        )}
        {hits && hits.length > 0 && (
          <Tiles
            label={t("Gefundene Orte")}
            each="c12"
            value={hits.findIndex(({ lat, lon }) => lat === spot?.lat && lon === spot.lon)}
            choices={hits.map((hit, i) => ({ value: i, label: hit.name, more: inDegrees(hit) }))}
            onChange={(i) => hits[i] && choose({ ...hits[i], src: "osm" })}
          />
        )}
        <p class="hint">
          {t("Gesendet wird nur die Adresse, nie ein Kundenname.")}{" "}
          <a href={`${OUTSIDE.map}copyright`} target="_blank" rel="noopener">
            {t("Kartendaten © OpenStreetMap-Mitwirkende (ODbL)")}
          </a>
        </p>
        <h3>{t("Oder von Hand")}</h3>
        <div class="by-hand">
          <Field
            label={t("Koordinaten oder Link aus Google Maps / OpenStreetMap")}
            error={faults.typed || (isRefused && t("Keine Koordinaten erkannt.")) || ""}
          >
            <TextInput {...bind("typed")} example="47.37689, 8.54169" />
          </Field>
          <Button disabled={!typed.trim()} onClick={take}>
            {t("Übernehmen")}
          </Button>
        </div>
      </>
    );
  };
}
