// Vehicles: who has them, what they cost, and what they need.

import { fmtDate } from "../../../core/base/dates.ts";
import { translate } from "../../../core/base/i18n.ts";
import { cents, fmtMoney, fmtNum, toCents } from "../../../core/base/money.ts";
import { compare } from "../../../core/base/text.ts";
import { current } from "../../../core/fleet/booking.ts";
import type { Vehicle } from "../../../core/fleet/vehicle.ts";
import { empName } from "../../../core/staff/employee.ts";
import { withColon } from "../../base/i18n.ts";
import { answered, dues } from "./cases.ts";
import { TODAY } from "./firm.ts";

// Asks about the vehicles of the sample firm and works out from the same data what the answers
// must tell. Each `tells` gets the data and returns pieces of text: names, dates, sums, links or
// bits of the answer as JSON. The vehicles are taken by their place, the first being the van and
// the second the flatbed truck, so their order in the data must stay. Who has one is found in two
// steps: `current` gives the booking of `TODAY`, and its `empId` leads to the employee.
answered([
  {
    // The blank after the count keeps a 3 from being found in 35. The links then prove that each
    // vehicle is listed and not merely counted.
    tells: ({ data }) => [
      `${data.vehicles?.length} `,
      ...(data.vehicles ?? []).map(({ id }) => `#/fuhrpark/${id}`),
    ],
    de: ["Wie viele Fahrzeuge haben wir?"],
    sq: ["sa automjete kemi"],
    fr: ["combien de véhicules on a", "liste des véhicules"],
  },
  {
    tells: ({ data }) => {
      const [van] = data.vehicles ?? [];
      // The cast is needed because an element taken from a list may be undefined for the type
      // checker; the sample data has to hold a first vehicle.
      const { booking } = current(van as Vehicle, TODAY);
      const driver = data.employees.find(({ id }) => id === booking?.empId);
      return [van?.name, empName(driver), fmtDate(booking?.to), `#/fuhrpark/${van?.id}`];
    },
    de: ["wer hat grad den transporter", "Wo ist der Transporter?"],
    sq: ["ku e kemi transporterin"],
    fr: ["Qui a le fourgon en ce moment ?"],
  },
  {
    // In days to come, not today
    tells: ({ data }) => {
      // The trailer is known by its reservation and not by its place, so it must be the first
      // vehicle that has a booking of this kind.
      const trailer = data.vehicles?.find(({ bookings }) =>
        bookings.some(({ kind }) => kind === "reservierung"),
      );
      // Picked once more by kind, as the trailer may have other bookings before it.
      const booking = trailer?.bookings.find(({ kind }) => kind === "reservierung");
      // Who has a vehicle now is told until when; a reservation is told from when, so `from` is
      // expected here and not `to`.
      return [translate("Reservation"), fmtDate(booking?.from), `#/fuhrpark/${trailer?.id}`];
    },
    de: ["Wer hat den Anhänger reserviert?", "Ist der Anhänger reserviert?"],
    sq: ["kush e ka rezervu rimorkion"],
    fr: ["la remorque est réservée par qui"],
  },
  {
    // Who has it, not who may drive one
    tells: ({ data }) => {
      const [, truck] = data.vehicles ?? [];
      const { booking } = current(truck as Vehicle, TODAY);
      // The name alone is expected. A list of those with the right licence could hold it too, but
      // the question means the one who has the truck today.
      return [empName(data.employees.find(({ id }) => id === booking?.empId))];
    },
    de: ["Wer fährt den Lkw?"],
    sq: ["Kush e vozit kamionin?"],
    fr: ["Qui conduit le camion ?"],
  },
  {
    tells: ({ data }) => {
      const [, truck] = data.vehicles ?? [];
      // One set of pieces serves for both the repair and the mileage, so either question has to
      // bring plate, meter and the first damage together.
      return [truck?.plate, fmtNum(Number(truck?.meter.value), 0), truck?.damages[0]?.text];
    },
    de: ["Ist der Pritschenwagen schon repariert?", "Kilometerstand Pritschenwagen"],
    sq: ["Sa kilometra i ka Pritschenwagen?"],
    fr: ["Le camion plateau est réparé ?", "c'est quoi qui est cassé sur le camion"],
  },
  {
    // It has none.
    tells: ({ data }) => [data.vehicles?.[0]?.name, translate("Schaden")],
    de: ["Was ist am Transporter kaputt?"],
    sq: ["a osht prish furgoni"],
    fr: ["le fourgon est abîmé ?"],
  },
  {
    tells: ({ data }) => {
      // Dates are ISO text, so the start "2026-09" picks the whole month without any reckoning
      // with dates.
      const fuelled = data.vehicles?.[0]?.expenses.filter(
        ({ kind, date }) => kind === "tanken" && date.startsWith("2026-09"),
      );
      // The amounts are added first and turned into cents once, at the end.
      return [fmtMoney(toCents(fuelled?.reduce((sum, { amount }) => sum + amount, 0)))];
    },
    de: ["Was hat der Sprit für den Transporter im September gekostet?"],
    sq: ["Sa naftë ka harxhu Transporteri në shtator?"],
    fr: ["Combien a coûté le carburant du fourgon en septembre ?"],
  },
  {
    // All that was fuelled, not what was paid for it then
    tells: ({ data }) => {
      // Flattened over all vehicles, as the question names none.
      const fuelled = (data.vehicles ?? []).flatMap(({ expenses }) =>
        expenses.filter(({ kind, date }) => kind === "tanken" && date.startsWith("2026-09")),
      );
      // Each refuelling of the month needs a `qty`: a single missing one would make the sum NaN.
      const litres = fuelled.reduce((sum, { qty }) => sum + Number(qty), 0);
      const amount = toCents(fuelled.reduce((sum, one) => sum + one.amount, 0));
      // Litres and money stand in one string, so they have to follow each other in the answer and
      // not just occur somewhere in it.
      return [`${fmtNum(litres, 2)} l · ${fmtMoney(amount)}`];
    },
    de: [
      ...["was haben wir im september getankt", "wie viel liter haben wir im september getankt"],
      ...["Tankkosten im September", "was haben wir im september für diesel ausgegeben"],
    ],
    sq: ["sa litra nafte kemi harxhu ne shtator"],
    fr: [
      ...["combien de litres de gasoil on a mis en septembre", "gasoil septembre"],
      "Combien nous a coûté le carburant en septembre ?",
    ],
  },
  {
    // The first sentence names one: the list has all.
    tells: ({ data }) => {
      // `toSorted` works on a copy, which leaves the order of the vehicles as the other entries
      // need it. A vehicle without a meter reading counts as 0 and goes to the end.
      const [most] = (data.vehicles ?? []).toSorted(
        (a, b) => Number(b.meter.value ?? 0) - Number(a.meter.value ?? 0),
      );
      const km = fmtNum(Number(most?.meter.value), 0);
      return [`${translate("Heute")} · ${withColon(most?.name ?? "")} ${km} km"`];
    },
    de: ["Welches Fahrzeug hat die meisten Kilometer?", "Welches Auto ist am meisten gefahren?"],
    sq: ["cili kerr i ka ma se shumti kilometra"],
    fr: ["Quel véhicule a le plus de kilomètres ?"],
  },
  {
    // Without a name `dues` is asked for the whole fleet, as further below; with one, just for
    // this vehicle.
    tells: ({ data }) => dues("Fahrzeugprüfung", data.vehicles?.[0]?.name),
    de: ["Wann muss der Transporter zum TÜV?"],
    sq: ["kur e ka Transporteri kontrollin teknik", "kur e ka kontrollin teknik Sprinteri"],
    fr: ["contrôle technique du fourgon", "expertise du fourgon"],
  },
  {
    tells: ({ data }) => dues("Versicherung", data.vehicles?.[1]?.name),
    de: ["Wann läuft die Versicherung vom Pritschenwagen ab?"],
    sq: ["kur i skadon sigurimi Pritschenwagen"],
    fr: ["l'assurance du camion expire quand ?"],
  },
  {
    tells: ({ data }) => {
      const [, flatbed] = data.vehicles ?? [];
      // Here each amount becomes cents before it is added, so the sum goes through `cents`:
      // `toCents` would take it for whole units again. No date is looked at, so the sum fits
      // "dieses Jahr" just as long as the truck has no expenses of other years.
      const spent = flatbed?.expenses.reduce((sum, { amount }) => sum + toCents(amount), 0);
      return [fmtMoney(cents(spent ?? 0)), `#/fuhrpark/${flatbed?.id}`];
    },
    de: ["Was hat uns der Pritschenwagen dieses Jahr gekostet?", "Kosten Pritschenwagen"],
    sq: ["sa na ka kushtu Pritschenwagen", "Kosto e Pritschenwagen"],
    fr: ["Combien nous a coûté le camion-plateau cette année ?", "Coût du camion-plateau"],
  },
  {
    tells: ({ data }) => {
      const plateau = data.vehicles?.[1];
      // The plate in the question has to lead to the second vehicle. It differs by language, OG-HI
      // 350 or HA-350-GC, while the expected name comes from the data.
      const taken = plateau && current(plateau, TODAY).booking;
      return [
        ...[plateau?.name, fmtDate(taken?.to)],
        empName(data.employees.find(({ id }) => id === taken?.empId)),
      ];
    },
    de: ["Wer hat den Wagen OG-HI 350?"],
    sq: ["kush e ka kerrin OG-HI 350", "kush po e nget kerrin OG-HI 350"],
    fr: ["qui a la voiture HA-350-GC"],
  },
  {
    // The closing quote ends the link: with it `v1` isn't found in `v10`, and a link that goes on
    // with `?tab=` doesn't count.
    tells: ({ data }) => (data.vehicles ?? []).map(({ id }) => `#/fuhrpark/${id}"`),
    de: ["unsere Fahrzeuge", "Firmenfahrzeuge"],
    sq: ["kush e ka kerrin", "kerrat e firmes"],
    fr: ["nos véhicules"],
  },
  {
    tells: () => dues("Fahrzeugprüfung"),
    de: [
      "Wann müssen die Autos zum TÜV?",
      "Welche Autos müssen zur HU?",
      "Wann ist die HU fällig?",
    ],
    sq: ["kur skadon regjistrimi i kerrit", "kur duhet me e regjistru kerrin"],
    fr: ["quand passent les voitures au contrôle technique"],
  },
  {
    // Of several vehicles only the van.
    tells: ({ data }) => ['"say":"1 ', `#/fuhrpark/${data.vehicles?.[0]?.id}?tab=fristen`],
    de: ["Wann muss der Kombi zum TÜV?"],
    sq: ["kur skadon regjistrimi i kombit", "kur e ka kontrollin kombi"],
    fr: ["quand est le contrôle technique du fourgon"],
  },
  {
    // His vehicle, not all of them.
    tells: ({ data }) => {
      const plateau = data.vehicles?.[1];
      const taken = plateau && current(plateau, TODAY).booking;
      const who = empName(data.employees.find(({ id }) => id === taken?.empId));
      // A piece of JSON across two fields: the sentence must end with the name, and the first row
      // must follow at once with his vehicle.
      return [`${who}","rows":[{"t":"${plateau?.name} `];
    },
    de: ["Welches Auto fährt Sven?", "Hat Sven ein Auto?"],
    sq: ["cilin kerr e ka Sveni"],
    fr: ["quelle voiture a Thierry"],
  },
  {
    tells: ({ data }) => {
      // The latest first registration comes first; a vehicle without one is compared as empty text
      // and goes to the end.
      const all = data.vehicles?.toSorted((a, b) => compare(b.firstReg ?? "", a.firstReg ?? ""));
      return [`"rows":[{"t":"${all?.[0]?.name}"`];
    },
    de: ["Welches Fahrzeug ist das neueste?"],
    sq: ["vetura ma e re"],
    fr: ["Quel est le véhicule le plus récent ?"],
  },
]);
