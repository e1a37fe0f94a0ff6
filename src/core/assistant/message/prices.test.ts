import { describe, expect, test } from "vitest";
import { extract } from "./message.ts";

const said = (message: string) =>
  extract(message).items.map(
    ({ qty, unit, text, price, also }) =>
      `${qty} ${unit} ${text} zu ${price}${also && ` + ${also}`}`,
  );

/** Each amount as people write it */
const AMOUNTS: readonly (readonly [string, number])[] = [
  ["CHF 45", 45],
  ["Fr. 45.-", 45],
  ["€ 9", 9],
  ["EUR 45.50", 45.5],
  ["CHF 1'200", 1200],
  ["45 Fr.", 45],
  ["45.-", 45],
  ["45,50 €", 45.5],
  ["1'200.-- CHF", 1200],
];

describe.each([
  ["8 Steckdosen", "8 Stk Steckdosen", ["pro Stück", "je Steckdose", "/ Stk."]],
  ["Hecke schneiden 30 m", "30 lfm Hecke schneiden", ["pro Meter", "/m"]],
  ["20 m² de carrelage", "20 m² carrelage", ["le m²", "par m2"]],
  ["Jardinage 5 h", "5 Std Jardinage", ["de l'heure", "/h"]],
  ["8 priza", "8 Stk priza", ["për copë", "copa"]],
])("the price of one is that of one: %s", (work, read, units) => {
  test.each([", ", " ", " à ", ". ", "\n", ": ", " ("])("%j", (joint) => {
    for (const [amount, price] of AMOUNTS)
      for (const unit of units) {
        const message = `${work}${joint}${amount} ${unit}${joint === " (" ? ")" : ""}`;
        expect([message, ...said(message)]).toEqual([message, `${read} zu ${price}`]);
      }
  });
});

test.each([
  // An amount is no quantity, and what it counts is no amount.
  ["Steckdose montieren CHF 45", "1 Stk Steckdose montieren zu 45"],
  ["Poser une prise pour CHF 45", "1 Stk Poser une prise zu 45"],
  ["Zaun 30 m 12.-", "30 lfm Zaun zu 12"],
  ["Türen lackieren 3 x 120.-", "3 Stk Türen lackieren zu 120"],
  ["jardinage 5 h à 45 francs", "5 Std jardinage zu 45"],
  ["8 Steckdosen. Ich bin Fr 8-12 Uhr da, oder Fr 15. Mai", "8 Stk Steckdosen zu null"],
  // Of two prices nobody knows which.
  ["Parkett 20 m², CHF 40-45 pro m²", "20 m² Parkett zu null + 40-45 CHF pro m²"],
  ["Parquet 20 m², entre 40 et 45 € le m²", "20 m² Parquet zu null + entre 40 et 45 € le m²"],
  // Nobody counts so.
  ["Badewanne ersetzen, Wohnung 3", "1 Stk Badewanne ersetzen, Wohnung 3 zu null"],
  ["Tür einbauen EI 30", "1 Stk Tür einbauen EI 30 zu null"],
  ["Remplacer le radiateur type 22", "1 Stk Remplacer le radiateur type 22 zu null"],
  ["Steckdosen im Flur 3", "3 Stk Steckdosen im Flur zu null"],
])("%s", (message, ...read) => {
  expect(said(message)).toEqual(read);
});

test("amounts are shown as the customer wrote them", () => {
  const [floor] = extract("14 m² Parkett. Budget max. CHF 1'500.-").items;
  expect(floor?.also).toContain("CHF 1'500.-");
});
