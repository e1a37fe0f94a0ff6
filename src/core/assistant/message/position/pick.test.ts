/*
 * Checks which of a firm's own services gets picked for a customer's message, and whether the pick
 * is marked as unsure. Each case pairs a small price list with messages in several languages; the
 * list becomes the catalog of a data object, every message goes through read with that object, and
 * the first resulting item is held against the expected name and flag. The messages of one case
 * share one catalog, so an expectation holds only against the services listed beside it. A last
 * test reads one message twice around a price change, which has to alter the pick.
 */
import { expect, test } from "vitest";
import { emptyData, seedItem } from "../../../data/index.ts";
import { read } from "../draft.ts";

/**
 * The order counts, as the test below takes the tuple apart by position into name, nameFr, unit
 * and price. The labels bind nothing: the first slot is the name that expectations refer to and
 * may itself be French, as in "Dépose de carrelage", with the second left empty.
 */
type Service = readonly [de: string, fr: string, unit: string, price: number];

/** What is taken of the firm's services for each message, and whether with a question */
const CASES: readonly (readonly [
  services: readonly Service[],
  taken: Readonly<Record<string, readonly [name: string | undefined, isUnsure: boolean]>>,
])[] = [
  // Things that no standard service is known by, in another language than the firm's
  [
    [
      ["Innentür einbauen", "Pose de porte intérieure", "Stk", 320],
      ["Schloss austauschen", "", "Stk", 90],
      ["Gurtwechsel", "", "Stk", 60],
      ["Heizkörper austauschen", "", "Stk", 380],
      ["Heizkörper entlüften", "", "Stk", 15],
    ],
    {
      "Changer la serrure de la porte": ["Schloss austauschen", true],
      "Am Rollladen ist der Gurt gerissen": ["Gurtwechsel", true],
      "Rripi i grilës është këput": ["Gurtwechsel", true],
      "Purger 3 radiateurs": ["Heizkörper entlüften", false],
      "Remplacer un radiateur": ["Heizkörper austauschen", false],
      "Installer un radiateur électrique": ["Heizkörper austauschen", true],
    },
  ],
  // One standard service is for both, and the firm has a price for each.
  [
    [
      ["Regal aufhängen", "", "Stk", 35],
      ["Möbelmontage", "", "Std", 48],
      ["Bodenfliesen verlegen", "", "m²", 55],
      ["Einzelne Fliese austauschen", "", "Stk", 40],
      ["Rasen mähen ohne Abfuhr", "", "m²", 0.2],
    ],
    {
      "2 Kleiderschränke aufbauen": ["Möbelmontage", false],
      "2 Bodenfliesen ersetzen": ["Einzelne Fliese austauschen", true],
      "Rasen mähen, 400 m², und das Gras mitnehmen": ["Rasen mähen ohne Abfuhr", true],
    },
  ],
  // What is blocked needs no new one.
  [
    [
      ["Rohrreinigung", "Débouchage", "Einsatz", 180],
      ["WC montieren", "Pose de WC", "Stk", 300],
      ["Dacharbeiten", "Travaux de toiture", "m²", 120],
    ],
    {
      "Abfluss verstopft": ["Rohrreinigung", false],
      "Les toilettes sont bouchées": ["Rohrreinigung", false],
      "Tualeti është i bllokuar": ["Rohrreinigung", false],
      "Dach undicht": [undefined, false],
    },
  ],
  // The firm's own name for a work may have another verb, noun or unit than the standard one.
  [
    [
      ["Rollladenreparatur", "Réparation de volets roulants", "Stk", 90],
      ["Fensterreparatur", "Réparation de fenêtres", "Stk", 80],
      ["Bäume fällen", "Coupe d’arbres", "Stk", 400],
      ["Schnee räumen", "Service d’hiver", "Std", 60],
      ["Abfluss reinigen", "Curage", "pauschal", 150],
    ],
    {
      "2 Rollläden reparieren": ["Rollladenreparatur", false],
      "Réparer 2 fenêtres": ["Fensterreparatur", false],
      "Riparimi i grilave, 2 copë": ["Rollladenreparatur", false],
      "2 neue Fenster": [undefined, false],
      "abattre 2 arbres": ["Bäume fällen", false],
      "2 Bäume entfernen": ["Bäume fällen", false],
      "2 Bäume pflanzen": [undefined, false],
      "Schneeräumung, 3 Stunden": ["Schnee räumen", false],
      "Abfluss verstopft": ["Abfluss reinigen", false],
      "Lavamani i bllokuar": ["Abfluss reinigen", true],
    },
  ],
  // What comes with it is not what is laid.
  [
    [
      ["Laminat verlegen", "Pose de stratifié", "m²", 18],
      ["Trittschalldämmung", "Isolation phonique", "m²", 5],
    ],
    {
      "Laminat, 14 qm, mit Trittschalldämmung": ["Laminat verlegen", true],
      "Stratifié avec isolation phonique, 14 m²": ["Laminat verlegen", true],
      "Trittschalldämmung, 14 m²": ["Trittschalldämmung", false],
    },
  ],
  // What is done says nothing without its thing, and a machine is not another one with a driver.
  [
    [
      ["Montage pauschal", "Montage au forfait", "pauschal", 150],
      ["Minibagger inkl. Fahrer", "Mini-pelle avec conducteur", "Std", 85],
      ["Radlader inkl. Fahrer", "Chargeuse avec conducteur", "Std", 92],
    ],
    {
      "Montage Küche": [undefined, false],
      "Montage de cuisine": [undefined, false],
      "Montim i kuzhinës": [undefined, false],
      "Radlader inkl. Fahrer 5 Stunden": ["Radlader inkl. Fahrer", false],
    },
  ],
  // A screed stands on the heating.
  [
    [["Heizestrich", "Chape sur chauffage au sol", "m²", 21.5]],
    {
      "Chauffage au sol, 40 m²": [undefined, false],
      "Heizestrich, 40 m²": ["Heizestrich", false],
    },
  ],
  // New paper is no old one to be taken off.
  [
    [
      ["Tapezieren", "Pose de papier peint", "m²", 14],
      ["Tapeten entfernen", "Dépose de papier peint", "m²", 6],
    ],
    {
      "Papier dans le salon, 20 m²": ["Tapezieren", false],
      "Enlever le papier, 20 m²": ["Tapeten entfernen", false],
    },
  ],
  // Firms call their services in many ways: what is done to what decides, not the words for it.
  [
    [
      ["Tapezierarbeiten", "", "m²", 14],
      ["Tapeten abreissen", "", "m²", 5],
      ["Terrasse verlegen", "", "m²", 60],
      ["Holzdeck bauen", "", "m²", 120],
      ["Rasenpflege", "", "m²", 0.3],
      ["Rollrasen verlegen", "", "m²", 12],
      ["Mauerabbruch", "", "m²", 35],
      ["Mauerwerk 24 cm", "", "m²", 65],
      ["Keller abdichten", "", "m²", 80],
    ],
    {
      "Alte Tapete ablösen, 30 m²": ["Tapeten abreissen", false],
      "Holzterrasse, 25 m²": ["Holzdeck bauen", false],
      "Terrasse en bois, 25 m²": ["Holzdeck bauen", false],
      "Neuer Rasen, 100 m²": ["Rollrasen verlegen", true],
      "Rasen mähen, 100 m²": ["Rasenpflege", false],
      "Mauer bauen, 20 m²": ["Mauerwerk 24 cm", false],
      "Keller abdichten, 40 m²": ["Keller abdichten", false],
    },
  ],
  [
    [
      ["Heizkörperdemontage", "", "Stk", 30],
      ["Neue Fenster", "", "Stk", 600],
      ["Velux einbauen", "", "Stk", 900],
      ["Tür montieren", "", "Stk", 300],
      ["Haustür montieren", "", "Stk", 900],
      ["Waschtischmischer ersetzen", "", "Stk", 180],
      ["Lavabo montieren", "", "Stk", 340],
    ],
    {
      "5 Heizkörper": [undefined, false],
      "2 Dachfenster": ["Velux einbauen", false],
      "1 derë hyrëse": ["Haustür montieren", false],
      "2 Waschbecken": ["Lavabo montieren", false],
    },
  ],
  [
    [
      ["Gipsputz", "", "m²", 25],
      ["Kalkputz", "", "m²", 32],
      ["Laminat schwimmend", "", "m²", 18],
      ["Laminat verklebt", "", "m²", 25],
      ["Dépose de carrelage", "", "m²", 20],
    ],
    {
      "Wände verputzen, 60 m²": ["Gipsputz", true],
      "Stratifié, 20 m²": ["Laminat schwimmend", true],
      "Laminat, verklebt, 20 m²": ["Laminat verklebt", false],
      "Fliesen abschlagen, 20 m²": ["Dépose de carrelage", false],
    },
  ],
  [
    [
      ["Meisterstunde", "Heure de maître", "Std", 65],
      ["Helferstunde", "Heure d’auxiliaire", "Std", 38],
    ],
    {
      "Helfer 8 Stunden": ["Helferstunde", false],
      "Un manœuvre pendant 8 heures": ["Helferstunde", false],
      "Ndihmës 8 orë": ["Helferstunde", false],
    },
  ],
  // Another kind of the same thing, or the same work outdoors
  [
    [
      ["WC à poser", "", "Stk", 300],
      ["WC suspendu avec bâti-support", "", "Stk", 800],
      ["Raufaser tapezieren", "", "m²", 10],
      ["Dusche einbauen", "", "Stk", 900],
      ["Abbruch Innenwand", "", "m²", 34],
      ["Aussenputz", "", "m²", 50],
      ["Innenputz", "", "m²", 30],
    ],
    {
      "Ein wandhängendes WC": ["WC suspendu avec bâti-support", true],
      "Poser du papier peint, 30 m²": ["Raufaser tapezieren", true],
      "Alte Tapete weg machen, 30 m²": [undefined, false],
      "Changer le receveur de douche": ["Dusche einbauen", true],
      "Démolir le mur du jardin, 10 m²": ["Abbruch Innenwand", true],
      "Recrépir les murs de la cave, 40 m²": ["Innenputz", false],
    },
  ],
  // The usual words for a work may be a verb more, or none.
  [
    [
      ["Spachtelarbeiten", "", "m²", 8],
      ["Winterdienst", "", "Std", 60],
      ["Herdanschluss", "", "Stk", 60],
      ["Türe richten", "", "Stk", 70],
      ["Sockelleisten montieren", "", "lfm", 6],
      ["Schimmelbefall behandeln", "", "m²", 30],
      ["Wanddurchbruch tragend", "", "Stk", 1200],
    ],
    {
      "Wände spachteln und schleifen, 40 m²": ["Spachtelarbeiten", false],
      "Nettoyer la neige, 3 heures": ["Winterdienst", false],
      "Herd anschliessen": ["Herdanschluss", false],
      "Die Türe klemmt": ["Türe richten", true],
      "Im Flur fehlen die Sockelleisten, 16 m": ["Sockelleisten montieren", false],
      "Schimmel entfernen, 4 m²": ["Schimmelbefall behandeln", false],
      "Ouvrir un passage dans un mur porteur": ["Wanddurchbruch tragend", false],
    },
  ],
];

// Vitest spreads each pair into the two parameters, and %j prints the first of them, the services,
// as JSON in the title. One case is one test, however many messages it holds.
test.each(CASES)("the service that is meant, among %j", (services, taken) => {
  const data = emptyData("bau");
  // The list is replaced, not added to, so only the services of the case can be picked, in the
  // order they are written.
  data.catalog = services.map(([name, nameFr, unit, price]) => {
    // The name doubles as the id, so two services of one case must not share a name: their ids
    // would clash, and the expectation could not tell them apart. Description, VAT, type and
    // category are the same for all, which leaves name, French name, unit and price as the only
    // differences a pick can rest on.
    return { id: name, name, nameFr, unit, price, desc: "", vat: 19, type: "arbeit", cat: "" };
  });
  // The keys of the expectation are the messages themselves. They are read one after another
  // against the same data object, so a reading that changed it would be felt by the messages after
  // it.
  const found = Object.keys(taken).map((message) => {
    // Only the first item counts here; further ones a message may give are not looked at.
    const [item] = read(data, message).items;
    // An item without a service gives [undefined, false], which is what "Montage Küche" expects.
    // No item at all would give [undefined, undefined] and fail, so even a message that matches
    // nothing in the catalog must still yield an item.
    return [message, [item?.c?.name, item?.isUnsure]];
  });
  // Comparing all messages of the case at once lets a failure show every wrong pick together
  // instead of stopping at the first.
  expect(Object.fromEntries(found)).toEqual(taken);
});

// Both readings use the same message and the same data object, with only a price changed in place
// between them. A result kept from the first reading without regard to prices would fail the
// second expectation.
test("a message that is read again heeds prices that have changed", () => {
  const data = emptyData("bau");
  // The index sets the price: oak gets 90 - 0 = 90, beech 90 - 1 = 89. The names differ only in
  // the wood, which the message does not mention, so the price is left to decide.
  data.catalog = ["Eiche", "Buche"].map((wood, at) =>
    seedItem([`Parkett verlegen ${wood} massiv`, "", "m²", 90 - at, "arbeit", "Sonstiges"]),
  );
  // These are the catalog's own objects, not copies, so a price set on one of them is set in the
  // catalog too.
  const [oak, beech] = data.catalog;
  // A function, so that each call reads anew. It returns the service itself, because toBe below
  // compares by identity: an equal copy would not pass.
  const taken = () => read(data, "Parkett verlegen 20 m²").items[0]?.c;
  // Beech is the cheaper at 89 against 90. This reading has to come before the price change, or
  // there would be no earlier result for the second one to differ from.
  expect(taken()).toBe(beech);
  // The check satisfies the type, as an element taken by position may be undefined; with two woods
  // in the list it holds.
  if (oak) oak.price = 50;
  // Now oak costs 50 against 89, so the pick must move to it.
  expect(taken()).toBe(oak);
});
