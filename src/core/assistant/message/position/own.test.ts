// Whoever asks for a special service of the firm gets its price, or a mark, but never the price of another one unmarked.

import { expect, test } from "vitest";
import { emptyData, seedCatalog } from "../../../data/index.ts";
import type { CatalogItem } from "../../../sales/service.ts";
import { library } from "../../library/index.ts";
import { read } from "../draft.ts";

/**
 * The name serves as the id too, so two services in one catalog must not share a name. VAT, type,
 * description and category are the same throughout; a test that depends on one of them needs its
 * own object instead of this helper.
 */
const service = (name: string, nameFr: string, unit: string, price: number): CatalogItem => {
  return { id: name, name, nameFr, unit, price, desc: "", vat: 19, type: "arbeit", cat: "" };
};

/** Special services, and what customers write who want them. */
// biome-ignore format: a service is a line
const SPECIAL: readonly (readonly [de: string, fr: string, unit: string, said: string, dit: string])[] = [
  ["Kupferdachrinne halbrund", "Gouttière en cuivre demi-ronde", "lfm", "Kupferdachrinne", "Gouttière en cuivre"],
  ["Gabionenzaun mit Füllung", "Clôture en gabions avec remplissage", "lfm", "Gabionenzaun", "Clôture en gabions"],
  ["Schiebetür in Wandtasche", "Porte coulissante à galandage", "Stk", "Schiebetüren", "portes coulissantes"],
  ["Lehmputz zweilagig", "Enduit à l’argile en deux couches", "m²", "Lehmputz", "Enduit à l’argile"],
  ["Fischgrätparkett Eiche geölt", "Parquet à chevrons en chêne huilé", "m²", "Fischgrätparkett", "Parquet à chevrons"],
  ["Kellerfenster Kunststoff", "Fenêtre de cave en PVC", "Stk", "Kellerfenster", "fenêtres de cave"],
  ["Aussensteckdose IP44", "Prise extérieure étanche", "Stk", "Aussensteckdosen", "prises extérieures"],
  ["Grossformatfliesen 120×60 verlegen", "Pose de carrelage grand format 120×60", "m²", "Grossformatfliesen", "Carrelage grand format"],
  ["Wände streichen mit Silikatfarbe", "Peinture des murs au silicate", "m²", "Wände mit Silikatfarbe streichen", "Peinture des murs au silicate"],
  ["Dusch-WC mit Fernbedienung", "WC lavant avec télécommande", "Stk", "Dusch-WC", "WC lavants"],
  ["Lehrling (Stunde)", "Apprenti (heure)", "Std", "Lehrling", "apprenti"],
  ["Glasgeländer rahmenlos", "Garde-corps en verre sans cadre", "lfm", "Glasgeländer", "garde-corps en verre"],
  ["Sichtbetonwand hochwertig", "Mur en béton apparent de qualité", "m²", "Sichtbetonwand", "Mur en béton apparent"],
  ["Fliesen diagonal verlegen", "Pose de carrelage en diagonale", "m²", "Fliesen diagonal verlegen", "carrelage en diagonale"],
  ["Thermoholzterrasse Esche", "Terrasse en bois thermotraité, frêne", "m²", "Thermoholzterrasse", "Terrasse en bois thermotraité"],
  ["Wandheizung in Lehm", "Chauffage mural dans l’argile", "m²", "Wandheizung", "Chauffage mural"],
  ["Deckenheizung Trockenbau", "Plafond chauffant en plaques", "m²", "Deckenheizung", "Plafond chauffant"],
  ["Designheizkörper verchromt", "Radiateur design chromé", "Stk", "Designheizkörper", "radiateurs design"],
  ["Regendusche unterputz", "Douche de pluie encastrée", "Stk", "Regenduschen", "douches de pluie"],
  ["Doppelwaschtisch mit Unterschrank", "Double lavabo avec meuble", "Stk", "Doppelwaschtische", "doubles lavabos"],
  ["Brandschutztür T30", "Porte coupe-feu EI30", "Stk", "Brandschutztüren", "portes coupe-feu"],
  ["Glastür satiniert", "Porte en verre satiné", "Stk", "Glastüren", "portes en verre"],
  ["Haustür Aluminium dreifach verriegelt", "Porte d’entrée en aluminium à trois points", "Stk", "Haustüren Aluminium", "portes d’entrée en aluminium"],
  ["Denkmalfenster zweiflügelig", "Fenêtre de monument historique à deux vantaux", "Stk", "Denkmalfenster", "fenêtres de monument historique"],
  ["Rundfenster nach Maß", "Fenêtre ronde sur mesure", "Stk", "Rundfenster", "fenêtres rondes"],
  ["Raffstoren mit Funkmotor", "Store à lamelles avec moteur radio", "Stk", "Raffstoren", "stores à lamelles"],
  ["Schieferdeckung altdeutsch", "Couverture en ardoise à l’ancienne", "m²", "Schieferdeckung", "Couverture en ardoise"],
  ["Reetdach 35 cm", "Toit de chaume 35 cm", "m²", "Reetdach", "Toit de chaume"],
  ["Gründach extensiv", "Toiture végétalisée extensive", "m²", "Gründach", "Toiture végétalisée"],
  ["Blechdach Stehfalz", "Toiture en tôle à joint debout", "m²", "Blechdach", "Toiture en tôle"],
  ["Zellulosedämmung einblasen", "Isolation en ouate de cellulose soufflée", "m²", "Zellulosedämmung einblasen", "Isolation en ouate de cellulose"],
  ["Holzfaserdämmung Fassade 16 cm", "Isolation de façade en fibre de bois 16 cm", "m²", "Holzfaserdämmung Fassade", "Isolation de façade en fibre de bois"],
  ["Kalkputz gefilzt", "Enduit à la chaux taloché", "m²", "Kalkputz", "Enduit à la chaux"],
  ["Akustikdecke gelocht", "Plafond acoustique perforé", "m²", "Akustikdecke", "Plafond acoustique"],
  ["Spanndecke hochglanz", "Plafond tendu brillant", "m²", "Spanndecke", "Plafond tendu"],
  ["Korkboden geklebt", "Sol en liège collé", "m²", "Korkboden", "Sol en liège"],
  ["Linoleumboden verschweißt", "Sol en linoléum soudé", "m²", "Linoleumboden", "Sol en linoléum"],
  ["Terrazzoboden geschliffen", "Sol en terrazzo poncé", "m²", "Terrazzoboden", "Sol en terrazzo"],
  ["Schnellestrich belegreif nach 24 Stunden", "Chape rapide prête en 24 heures", "m²", "Schnellestrich", "Chape rapide"],
  ["Zementfliesen handgemacht", "Carreaux de ciment faits main", "m²", "Zementfliesen", "Carreaux de ciment"],
  ["Kautschuksockelleisten weiss", "Plinthes en caoutchouc blanches", "lfm", "Kautschuksockelleisten", "Plinthes en caoutchouc"],
  ["Vliestapete mit Muster", "Papier peint intissé à motifs", "m²", "Vliestapete", "Papier peint intissé"],
  ["Treppengeländer Edelstahl", "Rampe d’escalier en inox", "lfm", "Treppengeländer Edelstahl", "Rampe d’escalier en inox"],
  ["Wendeltreppe Stahl", "Escalier en colimaçon en acier", "Stk", "Wendeltreppen", "escaliers en colimaçon"],
  ["Natursteinpflaster Granit", "Pavage en granit", "m²", "Natursteinpflaster", "Pavage en granit"],
  ["Sickerpflaster verlegen", "Pose de pavés drainants", "m²", "Sickerpflaster", "pavés drainants"],
  ["Feinsteinzeugplatten auf Stelzlager", "Dalles en grès cérame sur plots", "m²", "Feinsteinzeugplatten auf Stelzlager", "Dalles sur plots"],
  ["Schiebetor elektrisch", "Portail coulissant électrique", "Stk", "Schiebetore", "portails coulissants"],
  ["Kunstrasen verlegen", "Pose de gazon synthétique", "m²", "Kunstrasen", "gazon synthétique"],
  ["Blumenwiese ansäen", "Semis de prairie fleurie", "m²", "Blumenwiese", "prairie fleurie"],
  ["Formschnitt Buchs", "Taille de buis en topiaire", "Stk", "Formschnitt Buchs", "buis en topiaire"],
  ["Thujahecke roden", "Arrachage de haie de thuyas", "lfm", "Thujahecke roden", "Arrachage de haie de thuyas"],
  ["Solaranlagenreinigung", "Nettoyage de panneaux solaires", "m²", "Solaranlagenreinigung", "Nettoyage de panneaux solaires"],
  ["Steinreinigung Trockeneis", "Nettoyage de pierre à la glace carbonique", "m²", "Steinreinigung", "Nettoyage de pierre à la glace carbonique"],
  ["Fassadenreinigung mit Algenschutz", "Nettoyage de façade avec traitement anti-algues", "m²", "Fassadenreinigung", "Nettoyage de façade"],
  ["Rollgerüst mieten", "Location d’échafaudage roulant", "Tag", "Rollgerüst", "échafaudage roulant"],
  ["Asbestplatten entsorgen", "Évacuation de plaques d’amiante", "m²", "Asbestplatten entsorgen", "Évacuation de plaques d’amiante"],
  ["Stromzähler versetzen", "Déplacement du compteur électrique", "Stk", "Stromzähler versetzen", "Déplacer le compteur électrique"],
  ["Einbauspot dimmbar", "Spot encastré à variateur", "Stk", "Einbauspots", "spots encastrés"],
  ["Spiegelschrank beleuchtet", "Armoire de toilette éclairée", "Stk", "Spiegelschränke", "armoires de toilette"],
];

/**
 * Keyed by the unit in the catalog, but written the way a customer would: "lfm" becomes "12 m",
 * and "Container" is counted in pieces like "Stk". A unit without an entry, such as "m²", is put
 * into the message as it stands. The figure is 12 throughout, so only the wording differs between
 * wishes.
 */
const FIGURES: Readonly<Record<string, readonly [de: string, fr: string]>> = {
  lfm: ["12 m", "12 m"],
  Stk: ["12 Stück", "12 pièces"],
  Std: ["12 Stunden", "12 heures"],
  Tag: ["12 Tage", "12 jours"],
  Monat: ["12 Monate", "12 mois"],
  Container: ["12 Stück", "12 pièces"],
};

/**
 * The service here has to be the very object that stands in the catalog. It is compared by
 * reference later, so a copy with the same fields would count as another service.
 */
type Wish = readonly [message: string, service: CatalogItem];

/**
 * Makes two messages for one service, first German, then French. "Schiebetür in Wandtasche" has
 * the unit "Stk", so it yields "Schiebetüren, 12 Stück" and "portes coulissantes, 12 pièces", both
 * paired with the same service.
 */
const asked = (service: CatalogItem, said: string, dit: string): Wish[] => {
  // "Lehmputz" is sold by "m²", which has no entry in the figures, so both languages get "12 m²".
  // A new unit that customers write differently from the catalog needs its own entry, or the
  // message will carry the catalog's spelling.
  const [de, fr] = FIGURES[service.unit] ?? [`12 ${service.unit}`, `12 ${service.unit}`];
  return [
    [`${said}, ${de}`, service],
    [`${dit}, ${fr}`, service],
  ];
};

/** What was taken for each wish: its own service, nothing for sure, or the price of another one. */
function taken(catalog: CatalogItem[], wishes: readonly Wish[]) {
  // One data object serves all wishes of a call. If reading a message ever wrote to it, the next
  // message would see that, and the result would depend on the order of the wishes.
  const data = emptyData("bau");
  // Replaces whatever the branch starts with, so only the services handed in can be taken.
  data.catalog = catalog;
  const open: string[] = [];
  const wrong: string[] = [];
  for (const [message, service] of wishes) {
    const { items } = read(data, message);
    // A row is wrong only if it could go out unnoticed: it has a price, its quantity is known and
    // it carries no question. Another service that is marked, or that has no price, does no harm
    // here. Since the price is tested for truth, a service at 0 would slip through, which is why
    // the callers number their prices from 1.
    const other = items.find(
      ({ c, price, noQty, isUnsure }) => c !== service && price && !noQty && !isUnsure,
    );
    // Wrong goes before open: a message that finds its own service and also an unmarked other one
    // is listed as wrong only. A message is open when no row holds its own service. Its own
    // service with a question mark on it is enough to be in neither list.
    if (other) wrong.push(`${message}: ${other.name}`);
    else if (!items.some(({ c }) => c === service)) open.push(message);
  }
  // Both lists hold the messages themselves and not a count, so a failed comparison with an empty
  // list prints the wishes that went astray.
  return { open, wrong };
}

test("a special service of the firm is found beside the general ones", () => {
  // The price is the position plus one. With the bare position the first service of the library
  // would cost 0 and could be taken wrongly without being noticed.
  const general = library().map(({ de, fr, unit }, at) => service(de, fr, unit, at + 1));
  // Prices start at 1000 here: "Kupferdachrinne halbrund" costs 1000, "Gabionenzaun mit Füllung"
  // 1001. The order must stay that of the table, because the wishes below find their service by
  // the same position.
  const special = SPECIAL.map(([de, fr, unit], at) => service(de, fr, unit, at + 1000));
  // The two lists have the same length, so there is a service at each position; the empty branch
  // only satisfies the type of an indexed access. Each row of the table gives two wishes, one from
  // each of its last two columns.
  const wishes = SPECIAL.flatMap(([, , , said, dit], at) => {
    const own = special[at];
    return own ? asked(own, said, dit) : [];
  });
  // All special services stand in the catalog at once, so they compete with each other as well as
  // with the library. "Schiebetüren" must not end at "Schiebetor elektrisch", nor "Wandheizung" at
  // "Deckenheizung Trockenbau".
  const { open, wrong } = taken([...general, ...special], wishes);
  // Checked first, since the first failure ends the test: a wrong price is then reported before a
  // service that was merely not found.
  expect(wrong).toEqual([]);
  expect(open).toEqual([]);
});

/** One special service beside all standard ones, and what is taken for plain wishes: a name for sure, or none. */
const PLAIN: readonly (readonly [
  special: readonly [de: string, fr: string, unit: string],
  taken: Readonly<Record<string, string | null>>,
])[] = [
  [
    ["Formschnitt Hecke", "Taille en topiaire de haie", "lfm"],
    { "Hecke schneiden 20 m": "Heckenschnitt", "20 m Hecke zurückschneiden": "Heckenschnitt" },
  ],
  [
    ["Holzfaserdämmung Fassade", "Isolation de façade en fibre de bois", "m²"],
    { "Fassade dämmen 320 m²": "WDVS Fassadendämmung" },
  ],
  [
    ["Seilkletterfällung Baum", "Abattage par cordiste", "Stk"],
    { "2 Bäume fällen": "Baumfällung" },
  ],
  [
    ["Diamantschliff Parkett", "Ponçage diamant de parquet", "m²"],
    { "Parkett schleifen 40 m²": "Parkett schleifen und versiegeln" },
  ],
  [
    ["Garagentor streichen", "Peinture de porte de garage", "Stk"],
    { "Repeindre 5 portes": "Lackierarbeiten (Türen, Fenster, Heizkörper)" },
  ],
  [
    ["Parkett reinigen", "Nettoyage de parquet", "m²"],
    { "Parkett sauber verlegen, 30 m²": "Parkett verlegen" },
  ],
  [
    ["Tapete überstreichen", "Peinture sur papier peint", "m²"],
    {
      "Tapete überstreichen, 40 m²": "Tapete überstreichen",
      "Wände streichen, 40 m²": "Wände streichen",
    },
  ],
  [
    ["Decke mit Raufaser tapezieren", "Pose de papier ingrain au plafond", "m²"],
    { "Raufaser tapezieren 42 m²": "Tapezieren" },
  ],
  [
    ["Schiebetor elektrisch", "Portail coulissant électrique", "Stk"],
    {
      "1 Garagentor elektrisch": null,
      "6 Türen einbauen": "Innentür einbauen",
      "Lampe im Flur montieren": "Leuchte montieren",
      "Refaire le toit, 80 m²": "Dacharbeiten",
      "Poser 2 Velux": "Dachfenster einbauen",
      "Carrelage aux murs de la salle de bains, 20 m²": "Wandfliesen verlegen",
      "Geländer schleifen, 12 m": null,
      "Trockenbauwand stellen, 12 m²": "Ständerwand Trockenbau",
      "Zaun aufstellen, 20 m": "Zaun montieren",
      "Estrich einbringen, 60 m²": "Estrich verlegen",
      "Bodenplatte giessen, 30 m²": "Bodenplatte betonieren",
      "Rasen giessen, 100 m²": null,
    },
  ],
];

/**
 * Maps each message to the name of the service that is taken without a question, or to null. The
 * messages become the keys of the result, so it can be compared directly with a table of
 * expectations. The same message given twice would leave one entry, that of the later reading.
 */
const sure = (catalog: CatalogItem[], messages: readonly string[]) => {
  const data = emptyData("bau");
  data.catalog = catalog;
  const taken = messages.map((message) => {
    const { items } = read(data, message);
    // The first row that has a price and a quantity and is not in doubt decides; further rows are
    // not looked at. The messages in the tables therefore ask for one work each, and those that
    // expect a name also carry a figure, or a word such as "le toit" beside one.
    const found = items.find(({ price, noQty, isUnsure }) => price && !noQty && !isUnsure);
    // Null and not undefined, because the tables write null for "nothing for sure" and the
    // comparison tells the two apart.
    return [message, found?.c?.name ?? null];
  });
  return Object.fromEntries(taken);
};

// Each case adds a single special service to the whole library, and the messages are the keys of
// its table. Beside "Formschnitt Hecke", for instance, "Hecke schneiden 20 m" still has to give
// the library's "Heckenschnitt".
test.each(PLAIN)("who asks for nothing special gets the plain service beside %j", (own, taken) => {
  const general = library().map(({ de, fr, unit }, at) => service(de, fr, unit, at + 1));
  // The special service comes last and costs 1000. Where the table says null, neither it nor a
  // plain one may be taken for sure: "1 Garagentor elektrisch" shares "elektrisch" with the
  // sliding gate, but is no such gate.
  expect(sure([...general, service(...own, 1000)], Object.keys(taken))).toEqual(taken);
});

// Here the services are asked for by their full names, in both languages, and not by a customer's
// shorter words. A new sample service whose name reads like that of a neighbour shows up here.
test.each(["bau", "garten"])("so are the sample services: %s", (branch) => {
  const catalog = seedCatalog(branch);
  // Only the catalog comes from the branch under test; the data around it is that for "bau" in
  // both runs. The sample services need a French name: without one the second message would be
  // nothing but a comma and the figure.
  const { open, wrong } = taken(
    catalog,
    catalog.flatMap((service) => asked(service, service.name, service.nameFr ?? "")),
  );
  expect(wrong).toEqual([]);
  expect(open).toEqual([]);
});

/** The only service of its kind is taken whatever it is called, and marked where that says something else. */
// biome-ignore format: a service is a line
test.each([
  ["Waschtisch montieren inkl. Siphon", "Stk", ["Waschbecken montieren", "poser un lavabo", "me montu nje lavaman"], "marked"],
  ["WC-Montage", "Stk", ["WC montieren", "poser un WC", "me montu nje WC"], "sure"],
  ["Heizkörper tauschen", "Stk", ["2 Heizkörper montieren", "remplacer 2 radiateurs"], "sure"],
  ["Silikonfugen ziehen", "lfm", ["Silikonfugen erneuern 10 m", "refaire les joints silicone 10 m"], "sure"],
  ["Malerarbeiten innen", "m²", ["Wände streichen 50 m²", "peindre les murs 50 m²", "me lye muret 50 m2"], "marked"],
  ["Velux-Fenster einbauen", "Stk", ["2 Velux"], "sure"],
  ["Heizungsbau", "pauschal", ["Neue Heizung"], "sure"],
  ["Trittschallmatte verlegen", "m²", ["Trittschalldämmung verlegen 20 m²"], "sure"],
  ["WC-Sitz montieren", "Stk", ["WC montieren"], "free"],
  ["Fenster abdichten", "Stk", ["3 Fenster einbauen"], "free"],
  ["Haustür einbauen", "Stk", ["Haustürreparatur", "Haustüranstrich", "Instandsetzung der Haustür"], "free"],
  ["Rasen düngen", "m²", ["Rasen anlegen 100 m²"], "free"],
  ["Wände grundieren", "m²", ["Wände streichen 40 m²"], "free"],
])("the firm has only %s", (name, unit, messages, expected) => {
  const data = emptyData("bau");
  // Two neighbours that share a word with some of the messages but mean another work. Taking one
  // of them for "WC montieren" or "Wände streichen" would be as wrong as taking the service under
  // test. None of the three has a French name, so "poser un lavabo" has to find "Waschtisch
  // montieren inkl. Siphon" through its German one.
  const others = [service("WC-Sitz wechseln", "", "Stk", 90), service("Wände waschen", "", "m²", 6)];
  data.catalog = [service(name, "", unit, 210), ...others];
  const taken = messages.map((message) => {
    // Only the first row is looked at. No row at all, a row without a service and a row with one
    // of the neighbours all count as "free". Price and quantity are left out of the decision, so
    // "WC montieren" without a figure can still be "sure".
    const [item] = read(data, message).items;
    return item?.c?.name !== name ? "free" : item.isUnsure ? "marked" : "sure";
  });
  // All messages of a case share one outcome, so a message that should end differently needs a
  // case of its own.
  expect(taken).toEqual(messages.map(() => expected));
});

/** A catalog, and what is taken from it: the name of a service for sure, or none where it stands there marked or free. */
const CHOICES: readonly (readonly [
  services: readonly (readonly [de: string, fr: string, unit: string, price: number])[],
  taken: Readonly<Record<string, string | null>>,
])[] = [
  [
    [
      ["Türen lackieren", "Laquage de portes", "Stk", 140],
      ["Heizkörper streichen", "Peinture de radiateurs", "Stk", 65],
    ],
    {
      "5 Heizkörper lackieren": "Heizkörper streichen",
      "Laquer 5 radiateurs": "Heizkörper streichen",
      "Repeindre 8 portes": "Türen lackieren",
      "8 Fenster lackieren": null,
      "Te lyhen 8 dritare": null,
    },
  ],
  [
    [
      ["Türen lackieren", "Laquage de portes", "Stk", 140],
      ["Türen streichen", "Peinture de portes", "Stk", 90],
    ],
    {
      "Die 8 Türen müssen gestrichen werden": "Türen streichen",
      "Peindre 8 portes": "Türen streichen",
      "Laquer 8 portes": "Türen lackieren",
    },
  ],
  [
    [
      ["Hecke schneiden", "Taille de haie", "lfm", 9],
      ["Thujahecke schneiden", "Taille de haie de thuyas", "lfm", 14],
    ],
    {
      "Thujahecke zurückschneiden, 20 m": "Thujahecke schneiden",
      "Couper la haie de thuyas, 20 m": "Thujahecke schneiden",
      "Hecke schneiden, 20 m": "Hecke schneiden",
    },
  ],
  [
    [
      ["Fenster putzen", "Nettoyage de fenêtres", "Stk", 9],
      ["Dachfenster putzen", "Nettoyage de fenêtres de toit", "Stk", 19],
    ],
    { "8 Dachfenster reinigen": "Dachfenster putzen", "8 Fenster reinigen": "Fenster putzen" },
  ],
  [
    [
      ["Abbruch Innenwand", "Démolition de cloison", "m²", 45],
      ["Abbruch Betonwand", "Démolition de mur en béton", "m²", 180],
    ],
    {
      "Démolir un mur en béton, 8 m²": "Abbruch Betonwand",
      "Innenwand abbrechen, 8 m²": "Abbruch Innenwand",
    },
  ],
  [
    [
      ["Parkett schleifen", "Ponçage de parquet", "m²", 38],
      ["Parkett ölen", "Huilage de parquet", "m²", 12],
    ],
    {
      "Huiler le parquet, 40 m²": "Parkett ölen",
      "Poncer le parquet, 40 m²": "Parkett schleifen",
      // New and oiled?
      "Parkett, geölt, 40 m²": null,
      "Parquet huilé, 40 m²": null,
    },
  ],
  [
    [
      ["Parkett verlegen", "Pose de parquet", "m²", 45],
      ["Parkett schleifen und ölen", "Ponçage et huilage de parquet", "m²", 38],
      ["Innentür einbauen", "Pose de porte intérieure", "Stk", 320],
      ["Türen lackieren", "Laquage de portes", "Stk", 140],
    ],
    {
      "Parkett, geölt, 40 m²": "Parkett verlegen",
      "Parquet huilé, 40 m²": "Parkett verlegen",
      "Innentüren, weiß lackiert, 5 Stück": "Innentür einbauen",
      "5 portes laquées blanc": "Innentür einbauen",
      "5 dyer të lyera": "Innentür einbauen",
      // What was done, or how they are?
      "5 Türen lackiert": null,
      "Türen, weiß lackiert, abschleifen und neu lackieren, 5 Stück": "Türen lackieren",
    },
  ],
  [
    [
      ["Laminat verlegen schwimmend", "Pose de stratifié flottant", "m²", 18],
      ["Laminat verlegen verklebt", "Pose de stratifié collé", "m²", 26],
      ["Wände streichen Dispersion", "Peinture des murs dispersion", "m²", 9],
      ["Wände streichen Silikat", "Peinture des murs silicate", "m²", 14],
    ],
    {
      "Laminat verlegen, 30 m²": null,
      "Stratifié collé, 30 m²": "Laminat verlegen verklebt",
      "Wände streichen, 50 m²": null,
      "Wände mit Silikat streichen, 50 m²": "Wände streichen Silikat",
    },
  ],
  [
    [
      ["Boiler entkalken", "Détartrage de chauffe-eau", "Stk", 240],
      ["WC-Sitz montieren", "Pose d’abattant WC", "Stk", 45],
      ["Wasserhahn reparieren", "Réparation de robinet", "Stk", 95],
    ],
    {
      "1 Boiler ersetzen": null,
      "Remplacer le chauffe-eau": null,
      "1 Boiler entkalken": "Boiler entkalken",
      "1 WC ersetzen": null,
      "1 WC-Sitz montieren": "WC-Sitz montieren",
      "1 neuer Wasserhahn": null,
    },
  ],
  [
    [
      ["Estrich verlegen", "Exécution de chape", "m²", 22],
      ["Fließestrich Anhydrit", "Chape liquide anhydrite", "m²", 16],
    ],
    {
      "Estrich, 80 m²": "Estrich verlegen",
      "Calciumsulfatestrich, 80 m²": "Fließestrich Anhydrit",
      "Chape au sulfate de calcium, 80 m²": "Fließestrich Anhydrit",
    },
  ],
  [
    [
      ["Dach abdecken", "Dépose de couverture", "m²", 46],
      ["Dacharbeiten", "Travaux de toiture", "m²", 120],
      ["Putz abschlagen", "Piquage d’enduit", "m²", 19],
      ["Innenputz", "Enduit intérieur", "m²", 28],
    ],
    {
      "Dach abdecken, 120 m²": "Dach abdecken",
      "Dach neu decken, 120 m²": "Dacharbeiten",
      "Piquage d’enduit, 12 m²": "Putz abschlagen",
      "Enduit intérieur, 12 m²": "Innenputz",
    },
  ],
];

// Nothing from the library stands beside these services, so the choice is between the few that are
// listed, or none. With only doors to varnish and radiators to paint, "5 Heizkörper lackieren"
// takes the radiators despite the other verb, while "8 Fenster lackieren" must give null, as
// neither service is about windows.
test.each(CHOICES)("the service that was asked for, among %j", (services, expected) => {
  const catalog = services.map((it) => service(...it));
  expect(sure(catalog, Object.keys(expected))).toEqual(expected);
});

// The expected text is quantity, unit, name and price of the row. "2 WC" keeps the flat rate of
// 240 for each piece, but for "12 Fenster putzen" the flat rate of 120 is left open: the row is
// counted in "Stk" and has no price.
test.each([
  ["2x Anfahrt", "2 Fahrt Anfahrt zu 30"],
  ["Déplacement, 4 trajets", "4 Fahrt Anfahrt zu 30"],
  ["Winterdienst, 4 Einsätze", "4 Einsatz Winterdienst zu 55"],
  ["Obstbaumschnitt, 4 Bäume", "4 Baum Obstbaumschnitt zu 80"],
  ["Bitte 2 WC montieren", "2 pauschal WC montieren zu 240"],
  // For one, or for all of them?
  ["12 Fenster putzen", "12 Stk Fenster putzen zu null"],
])("what is counted has the firm's price, whatever it calls a piece: %s", (message, expected) => {
  const data = emptyData("bau");
  // The units are deliberately not "Stk", so a message that counts trips, trees or calls has to be
  // matched with the word this firm uses for them.
  data.catalog = [
    service("Anfahrt", "Déplacement", "Fahrt", 30),
    service("Winterdienst", "Déneigement", "Einsatz", 55),
    service("Obstbaumschnitt", "Taille d’arbres fruitiers", "Baum", 80),
    service("WC montieren", "Montage de WC", "pauschal", 240),
    service("Fenster putzen", "Nettoyage de fenêtres", "pauschal", 120),
  ];
  const { items } = read(data, message);
  // A missing price is printed as the word "null", which the last case relies on. Since the whole
  // list is compared, a second row would fail the test even if the first one were right.
  const found = items.map(({ qty, unit, name, price }) => `${qty} ${unit} ${name} zu ${price}`);
  expect(found).toEqual([expected]);
});

// Each case gives the message, the name that is expected and whether a question stands beside it.
// "3 neue Innentüren" fits all three doors, so one is offered with a question; "aus Eiche" singles
// one out, so there is none. Painting is not among the services, so that row stays without one.
test.each([
  ["3 neue Innentüren", "Innentür weiss", true],
  ["3 portes intérieures", "Innentür weiss", true],
  ["3 Innentüren aus Eiche", "Innentür Eiche furniert", false],
  ["3 Türen streichen", undefined, false],
])(
  "of several services for a work one is offered with a question: %s",
  (message, name, isAsked) => {
    const data = emptyData("bau");
    // The white door is the cheapest at 320 and stands second, so simply taking the first entry or
    // the dearest one would fail.
    data.catalog = [
      service("Innentür Eiche furniert", "Porte intérieure en chêne", "Stk", 480),
      service("Innentür weiss", "Porte intérieure blanche", "Stk", 320),
      service("Innentür aus Glas", "Porte intérieure en verre", "Stk", 650),
    ];
    const { items } = read(data, message);
    expect(items.map(({ c, isUnsure }) => [c?.name, isUnsure])).toEqual([[name, isAsked]]);
  },
);

// The last column holds the texts of the rows that are still open, not of all rows. In the first
// letter windows and kitchen come out without a question, and only "Garten" is left. Where rooms
// are to be cleaned, the list below must not turn into new windows or a new kitchen.
test.each([
  [
    "Guten Tag\nBitte ein Angebot für:\n- 3 Fenster\n- 1 Küche\n- 1 Garten\nGruss Peter Muster",
    ["Garten"],
  ],
  ["Bonjour\nMerci de faire une offre pour :\n- 3 fenêtres\n- 1 jardin\nPierre Martin", ["jardin"]],
  // Rooms to be cleaned
  [
    "Bitte unser Büro reinigen, 120 m².\nEs hat:\n- 3 Fenster\n- 1 Küche",
    ["Büro reinigen, Es hat"],
  ],
])("what a list names gets a row with a question: %j", (message, named) => {
  const { items } = read(emptyData("bau"), message);
  // Either sign is enough: a missing quantity or a doubt about the service.
  const open = items.filter(({ noQty, isUnsure }) => noQty || isUnsure);
  expect(open.map(({ text }) => text)).toEqual(named);
});

// An "und" may belong to a name or part two works. In "Boden planieren und verdichten, 40 m², und
// Rasen mähen, 200 m²" the first one stays inside a service and the second starts a new row.
// "Rasen mähen und düngen, 200 m²" becomes two rows, each with the 200 m². In the fence, "1,23 m"
// is part of the name and "12 ml" is the quantity.
test.each([
  ["3 m³ Rindenmulch liefern und verteilen", ["3 m³ Rindenmulch liefern und verteilen"]],
  [
    "Boden planieren und verdichten, 40 m², und Rasen mähen, 200 m²",
    ["40 m² Boden planieren und verdichten", "200 m² Rasen mähen"],
  ],
  ["Nivellement et compactage du sol, 40 m²", ["40 m² Boden planieren und verdichten"]],
  ["Rasen mähen und düngen, 200 m²", ["200 m² Rasen mähen", "200 m² Rasen düngen"]],
  ["Montage Gartenhaus / Gartenmöbel 12 Std", ["12 Std Montage Gartenhaus / Gartenmöbel"]],
  [
    "Clôture à panneaux double fil 1,23 m (fourniture) 12 ml",
    ["12 lfm Doppelstabmattenzaun 1,23 m (Material)"],
  ],
])("a service stays whole, with all that its name says: %s", (message, found) => {
  // The catalog is the one that the data for this branch brings along, so the names expected above
  // have to match it letter for letter.
  const { items } = read(emptyData("garten"), message);
  expect(items.map(({ qty, unit, c }) => `${qty} ${unit} ${c?.name}`)).toEqual(found);
});

test("a cleaner's services are found by their own names", () => {
  const data = emptyData("reinigung");
  // A service without a French name is asked for twice by its German one. That keeps two messages
  // per service, which the expected list below counts on.
  const names = data.catalog.flatMap(({ name, nameFr }) => [name, nameFr ?? name]);
  const found = names.map((name) => read(data, name).items.map(({ c }) => c?.name));
  // Each name must give exactly one row with its own service. A name that falls apart into two
  // works, or finds a neighbour as well, makes the inner list longer and fails.
  expect(found).toEqual(data.catalog.flatMap(({ name }) => [[name], [name]]));
});

// "5 kg" is also the end of "25 kg", so a plain search for the text would find both sacks. Each
// size is tried to show that the number is read as a whole.
test.each(["5", "25"])("of two sizes the one that is written is taken: %s kg", (size) => {
  const data = emptyData("bau");
  data.catalog = [
    service("Fliesenkleber 5 kg", "Colle à carrelage 5 kg", "Sack", 9),
    service("Fliesenkleber 25 kg", "Colle à carrelage 25 kg", "Sack", 29),
  ];
  // Two numbers stand in the message: the size, which picks the service, and the 12 sacks, which
  // are the quantity. For size 5 the row must be 12 of "Fliesenkleber 5 kg", not 5 of anything.
  const { items } = read(data, `Fliesenkleber ${size} kg, 12 Sack`);
  expect(items.map(({ qty, c }) => [qty, c?.name])).toEqual([[12, `Fliesenkleber ${size} kg`]]);
});
