// Who works where, who is away, and what is known of everybody.

import { expect, test, vi } from "vitest";
import { addDays, fmtDate, type ISODate, parseISO } from "../../../core/base/dates.ts";
import { translate } from "../../../core/base/i18n.ts";
import { fmtMoney, toCents } from "../../../core/base/money.ts";
import { compare } from "../../../core/base/text.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import { crew } from "../../../core/overview/crew.ts";
import { custName } from "../../../core/sales/customer.ts";
import { eventsOn } from "../../../core/sites/event.ts";
import { hourCost } from "../../../core/sites/result.ts";
import { address, type Site } from "../../../core/sites/site.ts";
import { tappedAt } from "../../../core/staff/attendance/stamp.ts";
import { ofDay } from "../../../core/staff/attendance/stamps.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { sumMonth } from "../../../core/staff/payroll.ts";
import { withColon } from "../../base/i18n.ts";
import { S } from "../../base/state.ts";
import { payOf } from "../../staff/pay.ts";
import { answered, type Firm, linkTo, nameOf, staffAt } from "./cases.ts";
import {
  ARBEN,
  ask,
  BATHS,
  FLAT,
  LUAN,
  MAREK,
  NADINE,
  OFFICE,
  open,
  says,
  TOBIAS,
  TODAY,
  TOMORROW,
  UNKNOWN,
} from "./firm.ts";

/**
 * Sums the `U` that sumMonth gives for each month of 2026. `employee` is a position in
 * data.employees, not an id; the id is taken from the person found there to pick the row of hours.
 * An employee without a row in some month hands sumMonth undefined, and with no month of 2026 at
 * all the sum stays at its start value 0.
 */
const holidays = ({ data }: Firm, employee: number) => {
  const person = data.employees[employee] as Employee;
  // The keys of data.time begin with the year, as in "2026-09", so the prefix is enough to leave
  // out other years. The entries below that ask about "dieses Jahr" rest on this same fixed year.
  const months = Object.entries(data.time).filter(([month]) => month.startsWith("2026"));
  return months.reduce((sum, [month, rows]) => sum + sumMonth(person, rows[person.id], month).U, 0);
};

// Each entry pairs a function that works out the expected pieces of the answer with the questions
// that should lead to it, in German, Albanian and French. One `tells` serves all three languages,
// so names and texts come from the firm's data or from translate: the person at NADINE is called
// Élodie in the French questions.
answered([
  {
    // The question names a person and a day but no site, so the expected address is that of the
    // site at FLAT, which has to be found by way of Nadine's work tomorrow.
    tells: ({ data }) => [address(data.sites[FLAT] as Site)],
    de: ["Adresse, wo Nadine morgen hin muss"],
    sq: ["adresa ku duhet me shku neser nadine"],
    fr: ["adresse où Élodie doit aller demain"],
  },
  {
    // It has no end, but he has one.
    tells: ({ data }) => [
      translate("{d}: kein Eintrag „{c}“.", { d: "", c: translate("Gültig bis") }).slice(2),
      data.employees[MAREK]?.licence?.cats,
    ],
    de: ["wann läuft der führerschein von Marek ab"],
    sq: ["kur skadon patenta e Marekut"],
    fr: ["quand expire le permis de João"],
  },
  {
    // The first piece opens the list of rows and so ties the cost of an hour to the first row; the
    // wage may stand further down. Neither piece closes its brace, which leaves room for more
    // fields in the row.
    tells: ({ data }) => [
      `"rows":[{"t":"${translate("Lohnkosten je Stunde")}","v":"${fmtMoney(toCents(hourCost(data.employees[LUAN], data.settings.payroll)))}"`,
      `{"t":"${translate("Lohn")}","v":"${payOf(data.employees[LUAN] as Employee)}"`,
    ],
    de: ["was kostet uns Luan in der stunde", "Was kostet eine Stunde von Luan?"],
    sq: ["sa kushton ora e Luanit"],
    fr: ["combien coûte une heure de Luan"],
  },
  {
    // Who was here first comes first.
    tells: ({ data }) => {
      // Takes the first stamp of everybody for today, drops those without one and sorts by the
      // time of tapping. The `: 0` branches just satisfy the types, since the filter has already
      // removed missing stamps. Two equal times keep the order of data.employees, because sort is
      // stable.
      const first = data.employees
        .map((person) => ({ person, stamp: ofDay(data, TODAY, person.id)[0] }))
        .filter(({ stamp }) => stamp)
        .sort((a, b) => (a.stamp ? tappedAt(a.stamp) : 0) - (b.stamp ? tappedAt(b.stamp) : 0))[0];
      // Beginning the piece at `"rows":[` makes the position count: the name further down in the
      // list would not match.
      return [`"rows":[{"t":"${empName(first?.person)}"`];
    },
    de: ["Wer war heute als Erster da?"],
    sq: ["kush ka ardhe i pari sot"],
    fr: ["qui est arrivé en premier ce matin"],
  },
  {
    // The last French question names the office alone, yet it shares the expectation of the
    // general ones: the staff of both sites, with the link to OFFICE.
    tells: (firm) => [
      ...staffAt(firm, TODAY, BATHS),
      ...staffAt(firm, TODAY, OFFICE),
      linkTo(firm, OFFICE),
    ],
    de: [
      "Wer arbeitet heute wo?",
      "Wo sind meine Leute?",
      "Guten Morgen, wer ist auf welcher Baustelle?",
      "wer kommt heute",
      "sind alle da",
    ],
    sq: ["Kush ku punon sot?", "Kush punon sot ku?", "ku jan punetoret sot"],
    fr: [
      "Qui travaille où aujourd'hui ?",
      "où sont mes gars",
      "qui vient aujourd'hui",
      "Qui est au bureau aujourd'hui ?",
    ],
  },
  {
    // Where we were is told by the places, not by the hours.
    tells: (firm) => [...staffAt(firm, "2026-10-09", OFFICE), linkTo(firm, OFFICE)],
    de: ["Wo waren wir letzte Woche?"],
    sq: ["Ku ishim javën e kaluar?"],
    fr: ["Où étions-nous la semaine dernière ?"],
  },
  {
    // Expects the label for people without work, followed by everybody who is planned on none of
    // the five days. A single day at one place is enough to keep a person out of `free`.
    tells: ({ data }) => {
      // 19 to 23 October 2026 are Monday to Friday of the week after TODAY, so the weekend plays
      // no part here.
      const days = [19, 20, 21, 22, 23].map((day) => crew(data, `2026-10-${day}`));
      const busy = days.flatMap((day) => day?.places.flatMap(({ employees }) => employees) ?? []);
      // `includes` compares by identity, so this works as long as crew hands out the very objects
      // of data.employees. With copies everybody would seem to be free.
      const free = data.employees.filter((one) => !busy.includes(one)).map(empName);
      return [`{"t":"${translate("Ohne Einsatz")}`, ...free];
    },
    de: ["Wer arbeitet nächste Woche wo?"],
    sq: ["Kush ku punon javën tjetër?"],
    fr: ["Qui travaille où la semaine prochaine ?"],
  },
  {
    tells: (firm) => [OFFICE, BATHS, FLAT].flatMap((site) => staffAt(firm, TOMORROW, site)),
    de: ["Mitarbeiter auf der Baustelle morgen"],
    sq: ["Punëtorët në kantier nesër"],
    fr: ["Employés sur les chantiers demain", "Qui est en intervention demain ?"],
  },
  {
    // The same day as in the entry before, but with a site named in the question, so the expected
    // people shrink from three sites to the one at OFFICE.
    tells: (firm) => [...staffAt(firm, TOMORROW, OFFICE), linkTo(firm, OFFICE)],
    de: ["wer ist morgen auf der baustelle büroetage"],
    sq: ["kush eshte neser ne kantierin Büroetage"],
    fr: ["qui est demain sur le chantier des bureaux"],
  },
  {
    tells: (firm) => [nameOf(firm, MAREK), linkTo(firm, BATHS)],
    de: ["Wo arbeitet Marek am Donnerstag?", "Ist Marek am Freitag verplant?"],
    sq: ["Ku punon Mareku të enjten?"],
    fr: ["Où travaille João jeudi ?", "Est-ce que João est occupé vendredi ?"],
  },
  {
    // The past tense turns "Montag" into the Monday that was, the day before TODAY. The same word
    // in the present tense, further down, means 19.10.2026, the Monday to come.
    tells: (firm) => [...staffAt(firm, addDays(TODAY, -1), BATHS), linkTo(firm, BATHS)],
    de: ["Wer war am Montag auf der Baustelle Haus C?"],
    sq: ["kush ishte te henen ne kantierin Haus C"],
    fr: ["qui était lundi sur le chantier bâtiment C"],
  },
  {
    // Asking for one man's site or company expects everyone who is at that site today, so that
    // "mit wem" is answered by the same list as "wo".
    tells: (firm) => [...staffAt(firm, TODAY, BATHS), linkTo(firm, BATHS)],
    de: ["Auf welcher Baustelle ist Luan?", "Mit wem arbeitet Luan heute?", "was macht luan heute"],
    sq: ["ne cilin kantier eshte Luani"],
    fr: ["sur quel chantier est Luan", "qui est sur le bâtiment C"],
  },
  {
    tells: (firm) => staffAt(firm, TODAY, BATHS),
    de: ["Wer arbeitet diese Woche mit Luan?"],
    sq: ["kush punon me Luanin kete jave"],
    fr: ["qui bosse avec Luan cette semaine"],
  },
  {
    // Not only on its Monday
    tells: (firm) => {
      // The return type makes each entry an ISODate, which staffAt is given as its day; without it
      // a template string built in a callback is inferred as plain string.
      const days = [19, 20, 21, 22, 23].map((day): ISODate => `2026-10-${day}`);
      return [linkTo(firm, BATHS), ...days.flatMap((day) => staffAt(firm, day, BATHS))];
    },
    de: ["Wer ist nächste Woche auf Haus C?"],
    sq: ["kush punon javen tjeter te Haus C"],
    fr: ["qui est au bâtiment C la semaine prochaine"],
  },
  {
    // Being free is answered here by the holiday that covers the rest of the week, Tuesday to
    // Friday, with its first and last day.
    tells: (firm) => [nameOf(firm, TOBIAS), "13.10.2026 – 16.10.2026"],
    de: ["Hat Tobias diese Woche frei?"],
    sq: ["a eshte Tobias i lire kete jave"],
    fr: ["Hugo est libre cette semaine ?"],
  },
  {
    // Of one day everybody is told who is away, with the reason.
    tells: (firm) => [`{"t":"${nameOf(firm, TOBIAS)}","v":"${translate("Urlaub")}"}`],
    isWhole: true,
    de: ["Wer ist krank?"],
    sq: ["Kush është i sëmurë?"],
    fr: ["Qui est malade ?"],
  },
  {
    // Others were on holiday.
    tells: (firm) => [`"rows":[{"t":"${nameOf(firm, MAREK)}"`, '28.09.2026"}]'],
    de: [
      "Wer war im September krank?",
      "krank September",
      "Wie viele Krankheitsstunden hatten wir im September?",
      "Krankschreibungen im September",
    ],
    sq: ["kush ishte semure ne shtator", "Sa orë ishin të sëmurë në shtator?"],
    fr: ["qui était malade en septembre", "Heures de maladie en septembre"],
  },
  {
    // The questions give a street or a town instead of a name for the site, so it has to be
    // recognised by its address. The French firm has its own places, hence Colmar where the German
    // question says Offenburg.
    tells: (firm) => [...staffAt(firm, TOMORROW, FLAT), linkTo(firm, FLAT)],
    de: ["wer schafft morgen in der gaswerkstrasse", "wer ist morgen in Offenburg"],
    sq: ["kush eshte neser te Gaswerkstraße"],
    fr: ["qui est demain rue de l'Usine à Gaz", "qui est à Colmar demain"],
  },
  {
    // Questions about Tobias alone share the expectation of those about everybody: the names of
    // all whom crew reports absent today. Where crew gives nothing for the day, the list is empty.
    tells: ({ data }) => (crew(data, TODAY)?.absent ?? []).map(({ employee }) => empName(employee)),
    isWhole: true,
    de: [
      "Wer fehlt heute?",
      "Ist Tobias da?",
      "Wie lange ist Tobias noch weg?",
      "Wann kommt Tobias wieder?",
      "Wer hat heute Urlaub?",
    ],
    sq: ["kush e ka pushim sot", "kur kthehet Tobias", "Kush mungon sot?"],
    fr: ["qui est absent aujourd'hui", "quand revient Hugo ?", "Qui est en congé ?"],
  },
  {
    // Without a year the current holiday is what counts. The next entry adds "2026" to the
    // question and then expects the one in September as well.
    tells: () => ["13.10.2026 – 16.10.2026"],
    de: ["urlaub tobias"],
    sq: ["pushimi i Tobias"],
    fr: ["vacances hugo"],
  },
  {
    // He worked in between.
    tells: () => ["21.09.2026 – 25.09.2026", "13.10.2026 – 16.10.2026"],
    de: ["Urlaub 2026 Tobias"],
    sq: ["pushimet e Tobias 2026"],
    fr: ["vacances de Hugo 2026"],
  },
  {
    // Expects the days taken and the days left. The 28 has to agree with what the test data grants
    // Tobias for the year: with 5 days taken, 28 - 5 = 23 would remain. The days taken come from
    // the entered hours, not from the plan.
    tells: (firm) => [nameOf(firm, TOBIAS), holidays(firm, TOBIAS), 28 - holidays(firm, TOBIAS)],
    isWhole: true,
    de: [
      "Wie viel Resturlaub hat Tobias Link?",
      "urlaub tobias noch übrig",
      "ferienguthaben tobias",
      "ferienstand tobias",
      "wievil urlaub hat tobias noch",
    ],
    sq: ["Sa ditë pushimi i kanë mbetur Tobias Link?", "a ka Tobias ende pushim"],
    fr: ["Combien de jours de congé reste-t-il à Hugo Klein ?", "hugo a encore des vacances ?"],
  },
  {
    // "Am Montag" in the present tense is the coming Monday, 19.10.2026, and not the one that was
    // yesterday.
    tells: (firm) => ["19.10.2026", nameOf(firm, MAREK), nameOf(firm, TOBIAS)],
    de: ["Welche Mitarbeiter sind am Montag frei?"],
    sq: ["kush është i lirë të hënën"],
    fr: ["quels ouvriers sont libres lundi", "kels ouvrier son libre lundi"],
  },
  {
    // Clothes and shoes are both expected, whichever of the two was asked for, since the answer is
    // about the whole outfit of the person.
    tells: ({ data }) => {
      const sizes = data.employees[NADINE]?.sizes;
      return [
        `"say":"${translate("Kleidung & Ausrüstung")}`,
        `"v":"${sizes?.clothes}"`,
        `"v":"${sizes?.shoes}"`,
      ];
    },
    de: [
      "Welche Schuhgröße hat Nadine?",
      "Schuhnummer Nadine",
      "Welche Größe hat Nadine bei den Schuhen?",
    ],
    sq: ["qfar numri te kepuceve ka Nadine", "Cili numër i këpucëve i duhet Nadine?"],
    fr: ["taille de pantalon de Élodie", "Quel numéro de chaussures a Élodie ?"],
  },
  {
    // Others wait for gloves.
    tells: (firm) => [
      `"rows":[{"t":"${nameOf(firm, ARBEN)}"`,
      '02.10.2026","href":"#/ausruestung"}]',
    ],
    de: ["Wer hat noch keine neuen Schuhe bekommen?"],
    sq: ["kush pret ende këpucë të reja"],
    fr: ["qui n'a pas encore reçu ses chaussures de sécurité ?"],
  },
  {
    // One was handed a jacket, and one still waits for hers.
    tells: (firm) => [
      `${translate("Noch nicht ausgegeben")}`,
      ` ${firm.data.employees.length - 1}","rows"`,
      `"t":"${nameOf(firm, NADINE)}","v":"${translate("Genehmigt")}"`,
    ],
    de: ["Wer hat noch keine Winterjacke bekommen?"],
    sq: ["Kush s'ka marrë jakne dimri?"],
    fr: ["Qui n'a pas encore reçu de veste d'hiver ?"],
  },
  {
    // The Friday that was, not the one to come
    tells: (firm) => [fmtDate("2026-10-09"), linkTo(firm, BATHS)],
    de: ["Ist Luan am Freitag gekommen?"],
    sq: ["A ka ardhë Luan në punë të premten?", "A erdhi Luani të premten?"],
    fr: ["Est-ce que Luan est venu vendredi ?"],
  },
  {
    tells: ({ data }) => [`"v":"${fmtDate(data.employees[TOBIAS]?.startDate)}"`],
    de: ["Wann wurde Tobias eingestellt?", "wann ist Tobias eingetreten"],
    sq: ["Kur osht punësu Tobias?", "Kur ka hy në punë Tobias?", "Prej sa vjet punon Tobias këtu?"],
    fr: ["Quand est-ce que Hugo a été embauché ?"],
  },
  {
    // Neither who is there nor where the one is who needs help.
    tells: ({ data }) => {
      // The Friday of the current week. Luan and Haus C appear in the questions, but the expected
      // list is worked out without looking at either.
      const day = "2026-10-16";
      const taken = eventsOn(data.events, day).flatMap(({ empIds }) => empIds);
      // Free is who has no entry in the plan of that day and is not named in an event on it
      // either. Checking the plan alone would offer people who are already taken by an event.
      const free = data.employees.filter(
        ({ id }) => !data.plan?.[day]?.[id] && !taken.includes(id),
      );
      // The closing quote makes this the complete value: the names must come in the order of
      // data.employees, with nobody missing and nobody added.
      return [`${translate("Ohne Einsatz")}","v":"${free.map(empName).join(", ")}"`];
    },
    de: ["Wer ist am Freitag frei für Haus C?", "Wer kann am Freitag für Luan einspringen?"],
    sq: ["kush osht i lir te premten per Haus C", "kush mundet me ndihmu te Haus C te premten"],
    fr: [
      "qui est libre vendredi pour aider sur le bâtiment C ?",
      "qui peut aider Luan vendredi ?",
      "qui est disponible pour les combles vendredi",
    ],
  },
  {
    // The French question says "adresse mail", so the word for address must not lead to a street,
    // as it does in the first entry.
    tells: ({ data }) => [data.employees[LUAN]?.email],
    de: ["E-Mail von Luan"],
    sq: ["emaili i Luanit"],
    fr: ["adresse mail de Luan Berisha"],
  },
  {
    tells: ({ data }) =>
      data.employees.flatMap((person) =>
        person.licence?.cats.includes("BE") ? `"t":"${empName(person)}","v":"B, BE"` : [],
      ),
    de: ["Hat jemand einen Anhängerführerschein?"],
    sq: ["kush e ka patenten per rimorkio", "kush ka patentshofer per rimorkio"],
    fr: ["qui a le permis remorque"],
  },
  {
    // The expected text says that a licence is on record for everybody, so an employee added to
    // the test data without one would change this answer.
    tells: () => [translate("bei allen eingetragen")],
    de: ["Wer hat keinen Führerschein?"],
    sq: ["Kush nuk ka patentë?"],
    fr: ["Qui n'a pas de permis ?"],
  },
  {
    tells: () => [translate("Kein Führerschein {c} eingetragen.", { c: "C" })],
    de: ["Wer hat einen LKW-Führerschein?"],
    sq: ["kush ka patent per kamion", "Kush ka patentë shofer kategoria C?"],
    fr: ["qui peut conduire un poids lourd"],
  },
  {
    // Trade and company name lead to the same entry, so the questions may use either. The
    // expectation picks by trade and thus does not depend on the order of data.subs.
    tells: ({ data }) =>
      data.subs.flatMap(({ name, phone, trade }) => (trade === "elektro" ? [name, phone] : [])),
    de: ["Nummer vom Elektriker", "Telefon Armbruster", "Wen rufe ich bei Armbruster an?"],
    sq: ["numri i elektricistit"],
    fr: ["numéro de l'électricien", "téléphone du sous-traitant électricité"],
  },
  {
    tells: ({ data }) => data.subs.flatMap(({ name, phone }) => [name, phone]),
    de: ["Nummer von den Subunternehmern", "Welche Subunternehmer haben wir?"],
    sq: ["Numrat e nenkontraktoreve"],
    fr: ["Numéros des sous-traitants"],
  },
  {
    tells: ({ data }) => data.employees.map(({ phone }) => phone),
    de: ["Telefonliste"],
    sq: ["Lista e telefonave"],
    fr: ["Liste téléphonique"],
  },
  {
    // Somebody without any licence counts as well, because `!undefined` is true. The slice cuts
    // the full stop off the sentence, so that the answer may go on after it.
    tells: ({ data }) => [
      ...data.employees
        .filter(({ licence }) => !licence?.cats.includes("E"))
        .map((person) => empName(person)),
      `"say":"${translate("Kein Führerschein {c} eingetragen.", { c: "E" }).slice(0, -1)}`,
    ],
    de: ["Wer hat keinen Anhängerführerschein?"],
    sq: ["kush nuk ka patentë për rimorkio"],
    fr: ["qui n'a pas le permis remorque ?"],
  },
  {
    // The date is expected rather than a length of time, which keeps the entry independent of the
    // day on which the question is put.
    tells: ({ data }) => [fmtDate(data.employees[TOBIAS]?.startDate)],
    de: ["Wie lange ist Tobias schon in der Firma?", "Wie lange haben wir Tobias schon?"],
    sq: ["sa kohe ka Tobiasi qe punon te ne", "kur ka ardh Tobiasi ne firme"],
    fr: ["Depuis combien de temps Hugo est-il dans l'entreprise ?", "Quand Hugo a-t-il commencé ?"],
  },
  {
    // Who has been here for longest comes first
    tells: ({ data }) => {
      // toSorted works on a copy. A plain sort would reorder data.employees itself, and TOBIAS,
      // LUAN and the other positions would then point to other people. ISO dates put in text order
      // are in order of time, so the earliest start comes first.
      const [first] = data.employees.toSorted((a, b) => compare(a.startDate, b.startDate));
      return [`"rows":[{"t":"${empName(first)}"`, fmtDate(first?.startDate)];
    },
    de: ["Wer ist schon lange bei uns?"],
    sq: ["kush punon gjatë te ne"],
    fr: ["qui est chez nous depuis longtemps ?"],
  },
  {
    tells: (firm) => [`"rows":[{"t":"${nameOf(firm, TOBIAS)}"`],
    de: ["Wer hat zuletzt bei uns angefangen?"],
    sq: ["kush ka fillu i fundit me punu te ne"],
    fr: ["Qui a commencé en dernier chez nous ?"],
  },
  {
    tells: ({ data }) => data.employees.map(empName),
    de: ["Wie viel Urlaub haben alle noch?", "Resturlaub von jedem"],
    sq: ["kujt i ka mbet ma shumë pushim"],
    fr: ["combien de congés il reste à chacun ?"],
  },
  {
    // The town is read from the data because it differs by language: the German question says
    // Kehl, the French one Sélestat.
    tells: (firm) => [`${nameOf(firm, MAREK)}"`, firm.data.employees[MAREK]?.city],
    de: ["Wer wohnt in Kehl?"],
    sq: ["kush banon në Kehl"],
    fr: ["qui habite à Sélestat"],
  },
  {
    // Finds the electrician by position, where an earlier entry goes by trade. A subcontractor
    // inserted before him in the test data would break this entry and the next.
    tells: ({ data }) => [data.subs[1]?.name, data.subs[1]?.phone],
    de: ["Telefon vom Elektriker", "nummer armbruster"],
    sq: ["numri i elektricistit"],
    fr: ["numéro de l'électricien"],
  },
  {
    tells: (firm) => {
      // The two fallbacks let a missing site or a site without a plan end in an empty list; then
      // the link alone is expected.
      const { plan = [] } = firm.data.sites[OFFICE] ?? {};
      const own = plan.filter(({ by }) => by === firm.data.subs[1]?.id);
      return [linkTo(firm, OFFICE), ...own.map(({ from }) => fmtDate(from))];
    },
    de: ["wann kommt der elektriker auf die büroetage"],
    sq: ["kur vjen elektricisti te Büroetage"],
    fr: ["quand vient l'électricien"],
  },
  {
    tells: ({ data }) => {
      // Text comparison is enough for ISO dates, and the last day of the month is included: a
      // start on 2026-01-31 counts for January, one on 2026-02-01 does not.
      const then = data.employees.filter(({ startDate }) => startDate <= "2026-01-31");
      const n = translate("{n} Mitarbeiter", { n: then.length });
      return [`"say":"${n}`, ...then.map(empName)];
    },
    de: ["Wie viele Mitarbeiter hatten wir im Januar?"],
    sq: ["sa punetore kemi pas ne janar"],
    fr: ["combien de salariés on avait en janvier"],
  },
  {
    // Everybody but him who was
    tells: (firm) => {
      // Everybody except Marek, whose sick leave in September is asked for further up. Each name
      // must stand as the title of a row, so a mention in running text is not enough.
      const others = firm.data.employees
        .map(empName)
        .filter((name) => name !== nameOf(firm, MAREK));
      return others.map((name) => `"t":"${name}"`);
    },
    de: ["Wer war dieses Jahr noch nie krank?"],
    sq: ["kush ska qene asnjehere i semure kete vit"],
    fr: ["Qui n'a jamais été malade cette année ?"],
  },
  {
    // Who is in the firm is on no site.
    tells: (firm) => {
      // Counts entries over the three sites, so somebody who was at two of them on that day would
      // be counted twice. `m` is the whole staff, including those who are away.
      const n = [OFFICE, BATHS, FLAT].flatMap((site) => staffAt(firm, TOMORROW, site)).length;
      const m = firm.data.employees.length;
      const text = "{d}: {n} von {m} Mitarbeitenden auf Baustellen.";
      return [translate(text, { d: fmtDate(TOMORROW), n, m })];
    },
    de: ["Wie viele Leute sind morgen auf Baustellen?", "wieviele mann sind morgen auf dem bau"],
    sq: ["sa veta jon neser ne punishte"],
    fr: ["combien de personnes sont sur les chantiers demain"],
  },
  {
    tells: () => ["14.08.2026", translate("Ausgegeben")],
    de: ["Hat Tobias schon Arbeitsschuhe bekommen?"],
    sq: ["a i ka marrë Tobiasi këpucët"],
    fr: ["Hugo a reçu ses chaussures ?"],
  },
  {
    // The answer claims no more than that she is not entered as absent today, and adds the link to
    // the site where she is.
    tells: (firm) => [
      translate("{d} ist {n} nicht als abwesend eingetragen.", {
        d: translate("Heute"),
        n: nameOf(firm, NADINE),
      }),
      linkTo(firm, FLAT),
    ],
    de: ["Ist Nadine krank?"],
    sq: ["a osht Nadine e smure"],
    fr: ["Est-ce que Élodie est malade ?"],
  },
  {
    tells: (firm) => [...staffAt(firm, TODAY, FLAT), linkTo(firm, FLAT)],
    de: ["Wer ist bei Faller?"],
    sq: ["kush osht te Faller"],
    fr: ["qui est chez Faller"],
  },
  {
    // Not those that are only planned
    tells: (firm) => {
      // The closing quote right after the bracket means that the sentence ends with Tobias, so
      // nobody else follows him there with the same number of days.
      const n = holidays(firm, TOBIAS);
      return [`${nameOf(firm, TOBIAS)} (${translate("{n} Tage", { n })})","rows":[{`];
    },
    de: [
      "Wer hat dieses Jahr am meisten gefehlt?",
      "Wer hatte dieses Jahr am meisten Urlaub?",
      "Wer hat dieses Jahr am meisten Urlaubstage genommen?",
    ],
    sq: ["kush ka munguar ma shume kete vit", "kush ka marre ma shume pushim kete vit"],
    fr: ["Qui a été le plus absent cette année ?", "Qui a pris le plus de congés cette année ?"],
  },
  {
    // The commas show that both stand in one list: Arben is followed by somebody and Luan is
    // preceded by somebody, whoever may be between them.
    tells: (firm) => [`${nameOf(firm, ARBEN)}, `, `, ${nameOf(firm, LUAN)}`],
    de: ["Wer hat am wenigsten gefehlt?", "Wer war am wenigsten krank?"],
    sq: ["kush ka munguar ma pak"],
    fr: ["Qui a été le moins absent ?"],
  },
  {
    // The year is fixed here just as in `holidays`, which counts 2026 and no other, so the two
    // have to be changed together.
    tells: (firm) => [
      `${nameOf(firm, TOBIAS)} ${withColon("2026")} ${translate("{n} Tage", { n: holidays(firm, TOBIAS) })}"`,
      // The days to come are none of them.
      `"sub":"${fmtDate(TODAY)}"`,
    ],
    de: ["Wie viele Tage hat Tobias dieses Jahr gefehlt?"],
    sq: ["sa dite ka munguar Tobias kete vit"],
    fr: ["Combien de jours Hugo a été absent cette année ?"],
  },
  {
    // `||` rather than `??`, so that an empty insurer is shown as a dash, too, and not as an empty
    // value.
    tells: ({ data }) => [
      data.employees[LUAN]?.iban,
      `"v":"${data.employees[LUAN]?.healthInsurer || "–"}"`,
    ],
    de: ["IBAN und Krankenkasse von Luan", "Krankenkasse und Bankverbindung Luan"],
    sq: ["IBAN dhe sigurimi shëndetësor i Luanit"],
    fr: ["IBAN et caisse maladie de Luan", "mutuelle et RIB de Luan"],
  },
  {
    // A question about who leads a site is answered with everybody who works there today; no
    // single person is picked out as its head.
    tells: (firm) => staffAt(firm, TODAY, BATHS),
    de: ["Wer leitet die Baustelle Haus C?", "Wer leitet die Baustelle in Lahr?"],
    sq: ["kush o shefi te Haus C"],
    fr: ["Qui dirige le chantier bâtiment C ?"],
  },
  {
    tells: ({ data }) => {
      // The arguments are swapped, so the latest date of birth comes first, and that is the
      // youngest. Again a copy is sorted, to keep the positions in data.employees.
      const [youngest] = data.employees.toSorted((a, b) => compare(b.birthDate, a.birthDate));
      return [`${empName(youngest)} (${fmtDate(youngest?.birthDate)})`];
    },
    de: ["Wer ist der jüngste Mitarbeiter?"],
    sq: ["kush osht ma i riu"],
    fr: ["Qui est le plus jeune ?"],
  },
  {
    // A jacket for any weather
    tells: (firm) => [`"t":"${nameOf(firm, NADINE)}"`, `${translate("Anträge")}`],
    de: ["Wer braucht noch eine neue Winterjacke?", "wer bekommt noch eine arbeitsjacke"],
    sq: ["kujt i duhet ende nje xhakete"],
    fr: ["qui a encore besoin d'une veste d'hiver"],
  },
  {
    tells: (firm) => [nameOf(firm, MAREK), "17.09.2026"],
    de: ["Wer hat im September Geburtstag gefeiert?"],
    sq: ["kush e ka pas ditelindjen ne shtator"],
    fr: ["qui a fêté son anniversaire en septembre"],
  },
  {
    // Saturday and Sunday of the current week. The quote is left open at the end, so further text
    // may follow the dates.
    tells: () => ['"say":"17.10.2026 – 18.10.2026'],
    de: ["Wer arbeitet am Wochenende?"],
    sq: ["Kush punon fundjavën?", "kush punon vikend"],
    fr: ["Qui travaille ce week-end ?"],
  },
]);

test("who is new among the customers, and who has gone home, is told", () => {
  const { customers, employees } = open("de");
  const [first] = customers;
  // What `open` returns is the live data that the questions are answered from, so the change takes
  // effect at once. The count of 1 also needs every other customer to be from another year or
  // undated.
  Object.assign(first ?? {}, { createdAt: parseISO("2026-03-02").getTime() });
  for (const question of [
    "Neue Kunden dieses Jahr",
    "nouveaux clients cette année",
    "sa klientë të rinj kemi",
  ])
    expect(ask(question)).toMatchObject({
      say: "1 Kunde (neu 2026)",
      rows: [{ t: custName(first) }],
    });
  const { data } = S;
  const gone = employees.filter(({ id }) =>
    ofDay(data as FirmData, "2026-10-12", id).some(({ st }) => st === "end"),
  );
  // Without this check an empty list would let the loop below pass without a single expectation.
  expect(gone).not.toEqual([]);
  for (const question of ["Wer hat gestern Feierabend gemacht?", "qui a fini sa journée hier ?"])
    for (const person of gone) expect(says(question)).toContain(empName(person));
  expect(says("Wer hat heute schon Feierabend?")).toBe("Heute · Feierabend: niemand");
});

test("how many work for the firm is told on a Sunday, too", () => {
  open("de");
  // 18 October 2026 is a Sunday. Nobody is planned, yet the size of the firm must still be 7.
  vi.setSystemTime(parseISO("2026-10-18"));
  for (const question of [
    "Wie viele Mitarbeiter haben wir?",
    "sa puntor i kemi",
    "on est combien ?",
  ])
    expect(says(question)).toBe("7 Mitarbeiter. Heute: 0 von 7 Mitarbeitenden eingeplant.");
  // Leaving out the office is a condition that cannot be met, so the plain admission is expected
  // instead of a misleading 7.
  expect(says("Wie viele Leute sind wir ohne Büro?")).toBe(UNKNOWN);
});

test("days off are counted in the month that is asked for", () => {
  const { employees } = open("de");
  const answer = ask("Wie viele Urlaubstage hat Tobias im September genommen?");
  // The holiday from 21.09. to 25.09. runs from Monday to Friday, which gives the 5 days. toEqual
  // also rules out a second row, such as one for October.
  expect(answer?.rows).toEqual([{ t: "Urlaub Sep 2026", v: "5 Tage" }]);
  // Half a day checks that fractions survive and are written with a comma in German.
  Object.assign(employees[TOBIAS] ?? {}, { vacationDays: 27.5 });
  expect(says("Resturlaub Tobias")).toContain("von 27,5 Urlaubstagen");
});

test("who has birthday in a month, and whose days were too long, is told", () => {
  const { employees, time } = open("de");
  expect(says("Wer hat letzte Woche mehr als 40 Stunden gearbeitet?")).toMatch(/> 40 h: niemand$/);
  const born = (month: string) =>
    employees.filter(({ birthDate }) => birthDate.slice(5, 7) === month).map(empName);
  const [marek] = employees.slice(MAREK);
  // Overwrites the first two days of September in Marek's hours: 10.5 + 9 = 19.5, and less two
  // days of 8 hours that leaves the 3.5 expected below. Were his row missing, the values would
  // land in a throwaway object and the expectation would fail.
  Object.assign(time["2026-09"]?.[marek?.id ?? ""] ?? {}, { 1: 10.5, 2: 9 });
  const names = (question: string) => ask(question)?.rows?.map(({ t }) => t);
  for (const [october, january, overtime] of [
    ["Wer hat diesen Monat Geburtstag?", "Geburtstage im Januar", "Überstunden September"],
    ["ditëlindjet këtë muaj", "kush e ka ditëlindjen në janar", "orët shtesë në shtator"],
    [
      "les anniversaires ce mois",
      "qui a son anniversaire en janvier ?",
      "qui a fait le plus d'heures sup le mois dernier ?",
    ],
  ] as const) {
    expect(names(october)).toEqual(born("10"));
    expect(names(january)).toEqual(born("01"));
    // Just the first row is checked, so Marek must lead the list, whoever else has overtime.
    expect(ask(overtime)?.rows?.[0]).toMatchObject({ t: empName(marek), v: "3,5 h" });
  }
  const [luan] = employees.slice(LUAN);
  // Asked about one person, the answer has exactly one row, even at 0 hours; it must not fall back
  // to the list of everybody.
  for (const question of ["Wie viele Überstunden hat Luan?", "combien d'heures sup pour Luan"])
    expect(ask(question)?.rows).toMatchObject([{ t: empName(luan), v: "0 h" }]);
  expect(says("Wer hat nächste Woche Geburtstag?")).toBe("Kein Geburtstag nächste Woche.");
});

test("since when somebody is away is told by the first day of it", () => {
  open("de");
  // The clock stands on the third day of the holiday, so a span that began today would show up as
  // wrong.
  vi.setSystemTime(parseISO("2026-10-15"));
  for (const question of [
    "Seit wann ist Tobias im Urlaub?",
    "prej kur është Tobias në pushim",
    "Tobias est en congé depuis quand",
  ])
    expect(ask(question)?.rows?.[0]?.sub).toContain("13.10.2026 – 16.10.2026");
});

test("whether somebody may go, and whether there are people enough, is told by who is planned and who isn't", () => {
  const { employees } = open("de");
  // Fetched beforehand as a yardstick: the test compares answers with each other instead of
  // spelling out the plan of next week.
  const away = says("Wer ist nächste Woche abwesend?");
  for (const question of [
    "Kann ich Luan nächste Woche Urlaub geben oder ist da schon jemand weg?",
    "a mundet Luani me marr pushim javen e ardhshme",
    "est-ce que Luan peut prendre congé la semaine prochaine",
  ]) {
    // Whether Luan may go is not decided. The main answer shows where he is planned, and `also`
    // carries who is away already.
    expect(says(question)).toBe(says("Wo arbeitet Luan nächste Woche?"));
    expect(ask(question)?.also?.say).toBe(away);
  }
  const free = ask("Wer ist nächste Woche frei?");
  for (const question of [
    "Haben wir nächste Woche genug Leute?",
    "a kemi mjaft puntor javen e ardhshme",
    "a-t-on assez de monde la semaine prochaine",
  ])
    expect(ask(question)).toEqual(free);
  // With a site in the question the main answer becomes the staff there, and the list of free
  // people moves to `also`.
  const there = ask("Haben wir nächste Woche genug Leute für die Büroetage in Kehl?");
  expect(there?.say).toBe(says("Wer ist nächste Woche auf der Büroetage?"));
  expect(there?.also).toEqual(free);
  // Nobody stands in for himself.
  const luan = empName(employees[LUAN]);
  expect(free?.rows?.[0]?.v).toContain(luan);
  expect(ask("Wer kann Luan nächste Woche vertreten?")?.rows?.[0]?.v).not.toContain(luan);
});

test("when somebody leaves is told by his contract, and where there is none, no more than that", () => {
  const { employees } = open("de");
  const [tobias] = employees.slice(TOBIAS);
  const questions = [
    "Wann endet der Arbeitsvertrag von Tobias?",
    "Wann hört Tobias auf?",
    "a i skadon kontrata Tobiasit",
    "quand finit le contrat de Tobias",
  ];
  // Has to run before an end date is set below, as it covers the case without one. The same
  // questions are then asked again and must give the date.
  for (const question of questions)
    expect(says(question)).toBe(`${empName(tobias)}: kein Eintrag „Austritt“.`);
  for (const question of ["Wessen Vertrag läuft aus?", "kujt i skadon kontrata"])
    expect(says(question)).toBe("Mitarbeiter: kein Eintrag „Austritt“.");
  Object.assign(tobias ?? {}, { endDate: "2026-12-31" });
  for (const question of questions) expect(ask(question)?.rows?.[0]?.v).toBe("31.12.2026");
});

test("who has a certificate is told by the papers of the staff, and that none has one, too", () => {
  const { employees } = open("fr");
  // Asked before the paper is added, to cover the case in which nobody has the certificate.
  expect(says("Qui a le CACES ?")).toMatch(/aucune entrée.*CACES/);
  const paper = { id: "p", title: "CACES R482", name: "c.pdf", remind: 0, expires: "2029-03-01" };
  Object.assign(employees[LUAN] ?? {}, { docs: [paper] });
  const row = { t: empName(employees[LUAN]), v: "CACES R482" };
  // The question is part of the compared pair so that a failure shows which wording went wrong.
  for (const question of ["Qui a le CACES ?", "Luan a-t-il le CACES ?"])
    expect([question, ask(question)?.rows]).toEqual([question, [expect.objectContaining(row)]]);
  expect(says("Marek a-t-il le CACES ?")).not.toContain("CACES R482");
});

test("the sizes of somebody are told in everyday spellings", () => {
  open("sq");
  for (const question of [
    "qfar numri kpucesh ka Luani",
    "cfare madhesie ka Luani",
    "cfare mase ka Luani",
  ])
    expect(ask(question)?.rows).toContainEqual(expect.objectContaining({ v: "38" }));
});

test("who comes back on a day was away until then, and a year without hours has no leave to tell of", () => {
  const { employees } = open("de");
  const back = { t: empName(employees[TOBIAS]) };
  // The holiday ends on Friday, 16.10.2026, and the question is about the Monday after it, so the
  // weekend between must not hide the return.
  for (const question of [
    "wer kommt am montag aus dem urlaub zurück",
    "qui revient de congé lundi",
    "kush kthehet te hanen prej pushimit",
  ])
    expect(ask(question)?.rows).toEqual([expect.objectContaining(back)]);
  // The hours start later than 2025, so the answer says that there are none instead of working out
  // a remainder from nothing.
  expect(says("Wer hat noch Resturlaub vom letzten Jahr?")).toBe(
    "Keine Stunden eingetragen: 2025.",
  );
});
