/*
 * Checks how hourly records become one summary per day, and how that summary turns into a report
 * line, its translation and warnings. The records are built by hand, with gaps and unreadable
 * values among them.
 */
import { expect, test } from "vitest";
import { daily, text, textIn, type WeatherDay, warnings } from "./weather.ts";

const at = (hour: number, icon: string, fields: object = {}) => ({
  timestamp: `2026-03-05T${String(hour).padStart(2, "0")}:00:00+01:00`,
  temperature: 5,
  icon,
  ...fields,
});
const hours = (from: number, to: number, icon: string) =>
  Array.from({ length: to - from + 1 }, (_, i) => at(from + i, icon));

// Severity goes before frequency: two cloudy hours outweigh ten clear ones, but a single hail hour
// is too few. Ten times 0.1 adds up to slightly less than 1, so the rain is rounded to tenths
// before it is compared with 1 mm.
test.each<[name: string, records: object[], cond: string | undefined]>([
  ["two worse hours", [...hours(7, 16, "clear-day"), ...hours(17, 18, "cloudy")], "cloudy"],
  ["one thunderstorm", [...hours(7, 12, "clear-day"), at(13, "thunderstorm")], "thunderstorm"],
  ["one hail alone", [...hours(7, 12, "clear-day"), at(13, "hail")], "clear-day"],
  ["only the working day", [at(5, "snow"), at(6, "snow"), at(7, "clear-night")], "clear-day"],
  ["ten tenths of rain at night", Array(10).fill(at(2, "", { precipitation: 0.1 })), "rain"],
  ["nine tenths", Array(9).fill(at(2, "", { precipitation: 0.1 })), "cloudy"],
  ["an unknown sign", hours(8, 12, "constructor"), "cloudy"],
  ["no temperature", [at(8, "rain", { temperature: null })], undefined],
])("%s", (_, records, cond) => {
  expect(daily(records)[0]?.cond).toBe(cond);
});

test("a day holds its extremes in whole degrees", () => {
  const records = [
    at(3, "", { temperature: -0.4, wind_speed: 49.6 }),
    at(14, "", { temperature: 7.5, precipitation: 0.04, wind_gust_speed: "x" }),
    null,
    { timestamp: 5 },
  ];
  const [day] = daily(records);
  expect(day).toEqual({
    date: "2026-03-05",
    tmin: 0,
    tmax: 8,
    rain: 0,
    gust: 50,
    cond: "cloudy",
  });
  // Rounding -0.4 gives -0, which `===` can't tell from 0.
  expect(Object.is(day?.tmin, 0)).toBe(true);
});

const wet: WeatherDay = {
  date: "2026-03-05",
  tmin: 6,
  tmax: 9,
  rain: 4.5,
  gust: 52,
  cond: "rain",
};

test("what a report and the screens say of a day", () => {
  expect(text(wet, "de")).toBe("Regen, 6 bis 9 °C, 4,5 mm Niederschlag, Böen bis 52 km/h");
  expect(text(wet, "fr")).toBe(
    "Pluie, 6 à 9 °C, 4.5 mm de précipitations, rafales jusqu’à 52 km/h",
  );
  // A gust of 49 is just below the 50 from which the line mentions it, and any language but French
  // gets German.
  expect(text({ ...wet, rain: 0, gust: 49, cond: "fog" }, "sq")).toBe("Nebel, 6 bis 9 °C, trocken");
  expect(text(null, "de")).toBe("");
  // The second day leaves out rain and gusts, which must be read back as 0, and has a minus sign.
  for (const day of [wet, { ...wet, rain: 0, gust: 0, tmin: -3 }]) {
    expect(textIn(text(day, "de"), "fr")).toBe(text(day, "fr"));
    expect(textIn(text(day, "fr"), "de")).toBe(text(day, "de"));
  }
  expect(textIn("Regen, morgens 6 °C", "fr")).toBe("Regen, morgens 6 °C");
  // The gust of 52 is in the report line, but a warning starts at 60.
  expect(warnings(wet)).toEqual([{ key: "Regen {v} mm", v: "4,5" }]);
  expect(warnings({ ...wet, cond: "snow", rain: 0, tmin: 0, gust: 60 })).toEqual([
    { key: "Schnee", v: "" },
    { key: "Frost bis {v} °C", v: 0 },
    { key: "Böen bis {v} km/h", v: 60 },
  ]);
});
