import { expect, test } from "vitest";
import { defaultSettings } from "../data/settings.ts";
import { changeChart, debitor, SKR } from "./accounts.ts";

test("another chart brings its accounts, unless the firm has its own", () => {
  const { datev } = defaultSettings();
  changeChart(datev, "04");
  expect(datev).toMatchObject({ skr: "04", accounts: SKR["04"] });
  datev.accounts.bank = "1810";
  changeChart(datev, "03");
  expect(datev).toMatchObject({ skr: "03", accounts: { ...SKR["04"], bank: "1810" } });
  // The proposals themselves stay.
  expect(SKR["04"].bank).toBe("1800");
});

const { datev } = defaultSettings();
const cases: [name: string, number: string, settings: Partial<typeof datev>, account: string][] = [
  ["the digits are added to the start value", "K-1001", {}, "11001"],
  ["beyond the last debtor", "10001", { debStart: 60_000 }, "10000"],
  ["year and number", "2026-0042", { sammel: 10_500 }, "10500"],
  ["no digits", "K", {}, "10000"],
  ["one account for all", "K-1001", { debMode: "sammel", sammel: 12_000 }, "12000"],
];
for (const [name, number, settings, account] of cases) {
  test(`the debtor of a customer: ${name}`, () => {
    expect(debitor({ number }, { ...datev, ...settings })).toBe(account);
  });
}
