/*
 * Runs whole messages through read against small catalogs and checks which service each item gets
 * and whether it is marked unsure. The table pairs vague wordings in German, French and mostly
 * Albanian with one expected service, and closer wordings with the service they name. Its rows are
 * spread into the first test, which builds a fresh catalog for each of them. The second test adds
 * no services of its own and expects a sure answer.
 */
import { expect, test } from "vitest";
import { emptyData } from "../../../data/index.ts";
import { read } from "../draft.ts";

/** Services for one work, the dearest first, and what is offered with a question to whoever names none of them. */
const ALIKE: readonly (readonly [
  services: readonly (readonly [de: string, fr: string, unit: string, price: number])[],
  plainest: string,
  messages: readonly string[],
  named: Readonly<Record<string, string>>,
])[] = [
  [
    [
      ["Massivparkett verlegen", "Pose de parquet massif", "m²", 70],
      ["Fertigparkett verlegen", "Pose de parquet contrecollé", "m²", 40],
    ],
    "Fertigparkett verlegen",
    ["Parkett verlegen, 30 m²", "Poser du parquet, 30 m²", "Me shtru parket, 30 m²"],
    { "Massivparkett, 30 m²": "Massivparkett verlegen" },
  ],
  [
    [
      ["Holzfenster einbauen", "Pose de fenêtre en bois", "Stk", 600],
      ["Kunststofffenster einbauen", "Pose de fenêtre en PVC", "Stk", 400],
    ],
    "Kunststofffenster einbauen",
    ["5 neue Fenster", "5 nouvelles fenêtres", "5 dritare të reja"],
    { "5 fenêtres en bois": "Holzfenster einbauen" },
  ],
  [
    [
      ["Wandfliesen verlegen", "Pose de faïence murale", "m²", 60],
      ["Bodenfliesen verlegen", "Pose de carrelage au sol", "m²", 50],
    ],
    "Bodenfliesen verlegen",
    ["Bad fliesen, 12 m²", "Carreler la salle de bains, 12 m²", "Me shtru pllaka, 12 m²"],
    { "Fliesen an der Wand, 12 m²": "Wandfliesen verlegen" },
  ],
  [
    [
      ["Rollrasen verlegen", "Pose de gazon en rouleaux", "m²", 18],
      ["Rasen ansäen", "Semis de gazon", "m²", 6],
      ["Rasen düngen", "Engrais pour gazon", "m²", 1],
    ],
    "Rasen ansäen",
    ["Neuer Rasen, 100 m²", "Nouvelle pelouse, 100 m²", "Bari i ri, 100 m²"],
    { "Rollrasen, 100 m²": "Rollrasen verlegen" },
  ],
  [
    [
      ["Fassadengerüst", "Échafaudage de façade", "m²", 9],
      ["Standgerüst", "Échafaudage fixe", "m²", 7],
    ],
    "Standgerüst",
    ["Gerüst stellen, 100 m²", "Monter un échafaudage, 100 m²"],
    { "Fassadengerüst, 100 m²": "Fassadengerüst" },
  ],
  [
    [["Fassadengerüst", "Échafaudage de façade", "m²", 9]],
    "Fassadengerüst",
    ["Gerüst stellen, 100 m²", "Échafaudage, 100 m²", "Skela, 100 m²"],
    { "Gerüst für die Fassade, 100 m²": "Fassadengerüst" },
  ],
];

test.each(ALIKE)(
  "the plainest among %j is offered with a question",
  (services, plainest, messages, named) => {
    const data = emptyData("bau");
    // The table's order is kept, so taking the first service would fail wherever there are
    // several. Taking the lowest price would fail too: for a new lawn "Rasen ansäen" at 6 is
    // expected, though "Rasen düngen" costs 1.
    data.catalog = services.map(([name, nameFr, unit, price]) => {
      return { id: name, name, nameFr, unit, price, desc: "", vat: 19, type: "arbeit", cat: "" };
    });
    // All items are kept, so a message that is split in two, or gives no item, fails as well.
    const taken = (message: string) =>
      read(data, message).items.map(({ c, isUnsure }) => [c?.name, isUnsure]);
    // A single service is no exception: "Fassadengerüst" alone in the catalog still comes with a
    // question.
    expect(messages.map(taken)).toEqual(messages.map(() => [[plainest, true]]));
    // Keys and values of one object come in the same order, so each message meets its own service.
    expect(Object.keys(named).map(taken)).toEqual(Object.values(named).map((it) => [[it, false]]));
  },
);

test.each(["Bordsteine setzen, 30 m", "Bordures, 30 m", "Bordurë, 30 m"])(
  "a kerb isn't paid like a retaining wall: %s",
  (message) => {
    const { items } = read(emptyData("garten"), message);
    expect(items.map(({ c, isUnsure }) => [c?.name, isUnsure])).toEqual([
      ["Randsteine setzen", false],
    ]);
  },
);
