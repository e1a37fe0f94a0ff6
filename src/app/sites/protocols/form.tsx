// The form of a protocol, in the order of the printed pages.

import type { ComponentChildren } from "preact";
import { addDays } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import { tr } from "../../../core/documents/doclang/index.ts";
import { DUE, groups, inLang } from "../../../core/sites/meeting.ts";
import { isUsual, type Protocol, REMARK, ROLES, week } from "../../../core/sites/protocol.ts";
import type { Site } from "../../../core/sites/site.ts";
import { t } from "../../base/i18n.ts";
import {
  DateInput,
  Field,
  GrowArea,
  NumberInput,
  Select,
  TextInput,
  TimeInput,
} from "../../ui/index.tsx";
import { Annex } from "./annex.tsx";
import { People } from "./people.tsx";
import { Photos } from "./photos.tsx";
import { Planning } from "./planning.tsx";
import { Points } from "./points.tsx";
import { edit } from "./records.ts";

/**
 * Shows a protocol's fields and writes each change straight back to the record, without a draft or
 * a button to save. Values come from the protocol in the props; changes go through edit, which is
 * given the ids of site and protocol. The sections for photos, planning, points, people and annex
 * get the same props. Suggestions adds lists of words that inputs can refer to by their id.
 */
export interface FormProps {
  site: Site;
  protocol: Protocol;
  /**
   * Form itself doesn't read this but hands it on with the props; Annex, for one, hides its
   * buttons for adding and deleting.
   */
  isLocked: boolean;
}

/** The fields that hold one text. */
type TextName =
  "title" | "subject" | "place" | "phase" | "lead" | "author" | "dist" | "next" | "sources";

export function Form(props: FormProps) {
  const { site, protocol } = props;
  // The language of the paper, not of the screen: t words the form, tr what gets printed. Choosing
  // another one goes through inLang, whose result is assigned to the record in one edit. Remarks
  // that still equal REMARK are shown in this language; once somebody types there, the text is
  // stored as typed and no longer follows it.
  const { lang, remarks } = protocol;
  // Names the record by ids instead of holding on to the object. edit passes the current record to
  // its callback, so a change doesn't depend on the one this drawing was made from.
  const place = { siteId: site.id, id: protocol.id };
  // Overwrites just the fields given and leaves the others alone. Two callers guard their value
  // first: a number below 1 becomes 1, and an emptied date isn't stored, so the protocol keeps the
  // date it had.
  const set = (fields: Partial<Protocol>) =>
    edit(place, (current) => Object.assign(current, fields));
  // Gives an input its value and its handler together, so that one name decides both what is read
  // and what is written. It is meant for plain texts; number, date, time, language and remarks
  // need a step of their own and are wired by hand.
  const bind = (name: TextName) => ({
    value: protocol[name],
    onChange: (text: string) => set({ [name]: text }),
  });
  const optional = t("optional");
  return (
    <>
      <Suggestions protocol={protocol} />
      <section class="sec">
        <div class="sec-head">
          <h2>{t("Protokoll")}</h2>
        </div>
        <div class="grid">
          <Field label={t("Nr.")} cls="c3">
            <NumberInput
              isCount
              value={protocol.no}
              onChange={(no) => set({ no: Math.max(1, no) })}
            />
          </Field>
          <Field label={t("Datum")} cls="c5">
            <DateInput value={protocol.date} onChange={(date) => date && set({ date })} />
          </Field>
          <Field label={t("Uhrzeit")} hint={optional} cls="c4">
            <TimeInput value={protocol.time} onChange={(time) => set({ time })} />
          </Field>
          <Field label={t("Titel")} hint={optional} cls="c12">
            <TextInput {...bind("title")} placeholder={site.name} />
          </Field>
          <Field label={t("Gegenstand")} cls="c12">
            <TextInput
              {...bind("subject")}
              placeholder={t("z. B. Baufortschritt, Termine und offene Punkte")}
            />
          </Field>
          <Field label={t("Ort")} cls="c6">
            <TextInput {...bind("place")} placeholder={t("z. B. auf der Baustelle")} />
          </Field>
          <Field label={t("Ausführungsphase")} hint={optional} cls="c6">
            <TextInput {...bind("phase")} placeholder={t("z. B. Rohbau – Fundamente")} />
          </Field>
          <Field label={t("Bauleitung")} hint={optional} cls="c6">
            <TextInput {...bind("lead")} />
          </Field>
          <Field label={t("Verfasser")} cls="c6">
            <TextInput {...bind("author")} />
          </Field>
          <Field label={t("Verteiler")} hint={optional} cls="c12">
            <TextInput
              {...bind("dist")}
              placeholder={t("z. B. Bauherr, Architekt, Bauingenieur")}
            />
          </Field>
          <Field label={t("Nächste Besprechung")} hint={optional} cls="c8">
            <TextInput
              {...bind("next")}
              placeholder={t("z. B. Montag, 16.11., 10:00 Uhr auf der Baustelle")}
            />
          </Field>
          <Field label={t("Sprache des Protokolls")} cls="c4">
            <Select
              value={lang}
              choices={[
                ["de", "Deutsch"],
                ["fr", "Français"],
              ]}
              onChange={(lang) =>
                edit(place, (current) => Object.assign(current, inLang(current, lang)))
              }
            />
          </Field>
        </div>
      </section>
      <Photos {...props} />
      <Planning {...props} />
      <Points {...props} />
      <People {...props} />
      <section class="sec">
        <div class="sec-head">
          <h2>{t("Abschluss und Anhang")}</h2>
        </div>
        <Field label={t("Grundlagen")} hint={optional}>
          <GrowArea
            rows={2}
            {...bind("sources")}
            placeholder={t(
              "z. B. Fotos vom 09.11., E-Mail der Gemeinde vom 05.11., Plan Tiefgarage Rev. C",
            )}
          />
        </Field>
        <Field label={t("Bemerkungen")}>
          <GrowArea
            rows={2}
            value={remarks === REMARK ? tr(REMARK, lang) : remarks}
            onChange={(text) => set({ remarks: text })}
          />
        </Field>
        <Annex {...props} />
      </section>
    </>
  );
}

/** What the rows offer while somebody types in them. */
function Suggestions({ protocol }: { protocol: Protocol }) {
  // A choice is printed as it is.
  const attendees = protocol.attendees.map((person) => ({
    ...person,
    role: isUsual(person.role) ? tr(person.role, protocol.lang) : person.role,
  }));
  // Counted from the protocol's date and not from today, so an old protocol keeps offering its own
  // weeks. A date in week 46 gives KW 47 and KW 48.
  const [next, after] = [7, 14].map((days) => `KW ${week(addDays(protocol.date, days))}`);
  // The usual words come first, in the protocol's language, then each of the two weeks and last
  // the span of both, as in "KW 47 – KW 48".
  const due = [
    ...DUE.map((word) => tr(word, protocol.lang)),
    next,
    after,
    joined(" – ", next, after),
  ];
  // The groups are worked out from the attendees with translated roles, so that they match the
  // paper. The roles themselves are offered in the language of the screen.
  return (
    <>
      <Words id="pv-due" words={due} />
      <Words id="pv-groups" words={groups({ ...protocol, attendees })} />
      <Words id="pv-roles" words={ROLES.map((role) => t(role))} />
    </>
  );
}

/**
 * Draws a datalist, which shows nothing by itself; an input takes its offers from it by naming the
 * id. The offers bind nobody, as any other text can still be typed.
 */
function Words({
  id,
  words,
}: {
  id: string;
  /**
   * Allows undefined because taking the two weeks out of an array may be typed that way, though
   * both are set there. Each word is also its key, so a list should not hold the same one twice.
   */
  words: readonly (string | undefined)[];
}): ComponentChildren {
  return (
    <datalist id={id}>
      {words.map((word) => (
        <option key={word} value={word} />
      ))}
    </datalist>
  );
}
