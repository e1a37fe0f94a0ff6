// Customers and contacts, and what the services cost.

import { expect, test } from "vitest";
import { getLang, translate } from "../../../core/base/i18n.ts";
import { fmtMoney, toCents } from "../../../core/base/money.ts";
import { inLang } from "../../../core/data/index.ts";
import { seedCatalog } from "../../../core/data/seeds/index.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { sumOf, survey } from "../../../core/overview/survey.ts";
import { newCustomer } from "../../../core/sales/customer.ts";
import type { CatalogItem } from "../../../core/sales/service.ts";
import { newSite } from "../../../core/sites/site.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { nameOn } from "../answers/common.ts";
import { answered, type Firm, linkTo, ofCustomer } from "./cases.ts";
import {
  ATTIC,
  ask,
  BATHS,
  BRANDNER,
  FALLER,
  FLAT,
  KIEFER,
  LUAN,
  OFFICE,
  open,
  opened,
  says,
  TODAY,
  WOHNHOEFE,
} from "./firm.ts";

/**
 * The lookup goes by the exact German name, whatever language the question is in, so renaming a
 * service in the sample catalog leaves this without a result. The first match wins.
 */
const service = ({ data }: Firm, name: string) => data.catalog.find((item) => item.name === name);

// Each case gives one set of expected fragments and the questions in German, Albanian and French
// that should lead to them. Since tells is a function of the firm, prices, phones and ids are read
// from the data in use, and a changed sample price changes the expectation with it. An empty list
// means that the case asks nothing in that language.
answered([
  {
    // In French a customer bears a part of his name.
    tells: ({ data }) => [data.contacts?.[2]?.phone],
    de: ["Baustoffe Rheintal", "Rabatt bei Baustoffe Rheintal"],
    sq: [],
    fr: ["Matériaux du Ried", "remise chez Matériaux du Ried"],
  },
  {
    // The garage is picked by its category and not by name, because the questions don't name it
    // either. The link to the address book is expected beside name and number.
    tells: ({ data }) => {
      const garage = data.contacts?.find(({ cat }) => cat === "garage");
      return [garage?.name, garage?.phone, "#/adressbuch"];
    },
    de: ["Ich brauche die Nummer der Werkstatt"],
    sq: ["me duhet numri i autoservisit"],
    fr: ["Il me faudrait le numéro du garage"],
  },
  {
    tells: (firm) => [firm.data.sites[FLAT]?.access, linkTo(firm, FLAT)],
    de: ["Wo ist der Schlüssel für die Wohnung 7?"],
    sq: ["ku eshte celesi per Wohnung 7"],
    fr: ["Où est la clé du logement 7 ?", "où je trouve la clé du logement 7"],
  },
  {
    // Noted in one language, asked for in another
    tells: (firm) => [firm.data.sites[BATHS]?.access, linkTo(firm, BATHS)],
    de: ["Wo kann ich bei Haus C parken?"],
    sq: ["ku mund te parkoj te Haus C"],
    fr: ["où se garer au bâtiment C"],
  },
  {
    // One access text serves questions of different kinds: when the goods lift is free in German,
    // the entry code in Albanian and French. The whole text is expected for each of them.
    tells: (firm) => [firm.data.sites[OFFICE]?.access, linkTo(firm, OFFICE)],
    de: ["Wann ist der Lastenaufzug bei der Büroetage frei?"],
    sq: ["kodi i hyrjes te Büroetage"],
    fr: ["le code du chantier des bureaux"],
  },
  {
    // Without a site: those where one is noted
    tells: (firm) => [linkTo(firm, BATHS), linkTo(firm, FLAT)],
    de: ["Wo ist der Schlüssel?"],
    sq: ["ku osht çelsi"],
    fr: ["où est la clé ?"],
  },
  {
    // Only the first contact noted at the site is expected, so the order of that list matters to
    // this case.
    tells: ({ data }) => {
      const [caretaker] = data.sites[BATHS]?.contacts ?? [];
      return [caretaker?.name, caretaker?.phone];
    },
    de: ["Wer ist der Ansprechpartner vor Ort bei Haus C?"],
    sq: ["kush osht kontakti ne vend te Haus C"],
    fr: ["qui est le contact sur place au bâtiment C"],
  },
  {
    // The trade is kept under the key "elektro", yet one German question speaks only of "Strom"
    // and an Albanian one of "rrymen". They must lead to the trade although they share no word
    // with the key.
    tells: ({ data }) => {
      const electrician = data.subs.find(({ trade }) => trade === "elektro");
      return [electrician?.name, electrician?.phone];
    },
    de: ["Haben wir einen Elektriker?", "Wen ruf ich wegen dem Strom an?"],
    sq: ["a kena elektricist", "kon me thirr per rrymen"],
    fr: ["on a un électricien ?", "j'ai besoin d'un électricien"],
  },
  {
    // Here too the category key differs from what people say: "treuhand" must be reached from
    // Steuerberater, kontabilist and comptable.
    tells: ({ data }) => [data.contacts?.find(({ cat }) => cat === "treuhand")?.name],
    de: ["Unser Steuerberater ist wer?"],
    sq: ["a kena kontabilist"],
    fr: ["notre comptable c'est qui déjà"],
  },
  {
    // The number is expected as text and also as a link that can be dialled. The Albanian
    // questions put the name in inflected form, Kieferit, and once with a letter missing, Kiferit.
    tells: ({ data }) => [data.customers[KIEFER]?.mobile, "tel:0"],
    de: ["Telefonnummer Thomas Kiefer", "handynr kiefer"],
    sq: ["numri i telefonit Thomas Kiefer", "telefoni i Kieferit", "numri i Kiferit"],
    fr: ["numéro de téléphone de Thomas Kieffer", "portable kieffer"],
  },
  {
    // The second German question gives no name, only the site number BS-0009. The customer has to
    // be reached through the site, and the answer is then the same as for the name.
    tells: ({ data }) => [data.customers[BRANDNER]?.street, data.customers[BRANDNER]?.email],
    de: ["Welche Adresse hat Familie Brandner?", "Wer ist der Bauherr der Baustelle BS-0009?"],
    sq: ["Adresa e familjes Brandner"],
    fr: ["adresse famille Brandner"],
  },
  {
    tells: (firm) => {
      // The service is looked up by its German name even in French, and only the expected title
      // switches to nameFr. The link keeps the German search word in all three languages.
      const tiles = service(firm, "Bodenfliesen verlegen");
      const name = getLang() === "fr" ? tiles?.nameFr : tiles?.name;
      return [name, fmtMoney(toCents(tiles?.price)), "#/leistungen?q=Bodenfliesen"];
    },
    de: [
      "Was kostet Fliesen verlegen pro m2?",
      "Was kosten Fliesen im Bad?",
      "Wie teuer sind Bodenfliesen?",
    ],
    sq: [
      "Sa kushtojnë pllakat e dyshemesë?",
      "Sa kushton shtrimi i pllakave për m2?",
      "sa kushton metri katror i pllakave",
      "me sa e bojna metrin katror pllaka ne dysheme",
    ],
    fr: ["Combien coûte la pose de carrelage au m2 ?"],
  },
  {
    tells: (firm) => [
      fmtMoney(toCents(service(firm, "Laminat verlegen")?.price)),
      "#/leistungen?q=Laminat",
    ],
    de: ["Was verlangen wir für Laminat?", "preis laminatarbeiten"],
    sq: ["cmimi per laminat", "sa marrim per laminat"],
    fr: ["prix du stratifié", "combien facture-t-on le stratifié"],
  },
  {
    // It is renewed, but has no deadline.
    tells: (firm) => [fmtMoney(toCents(service(firm, "Silikonfuge erneuern")?.price))],
    de: ["Wie viel kostet Fugen erneuern pro lfm"],
    sq: ["sa kushton rinovimi i fugave"],
    fr: ["combien coûte le renouvellement des joints silicone"],
  },
  {
    // It is no site.
    tells: (firm) => [fmtMoney(toCents(service(firm, "Bauendreinigung")?.price))],
    de: [],
    sq: [],
    fr: ["Combien coûte le nettoyage de fin de chantier ?"],
  },
  {
    // "Der große Container" states no size, and still the entry of 7 m³ is expected, the same one
    // that the question with the size leads to.
    tells: (firm) => [fmtMoney(toCents(service(firm, "Container 7 m³ Baumischabfall")?.price))],
    de: ["Was kostet der große Container?", "Was kostet der Container 7 m³?"],
    sq: ["Sa kushton kontejneri i madh?"],
    fr: ["Combien coûte la grande benne ?"],
  },
  {
    // The second German question asks for two prices at once. This case looks for the one of the
    // Meisterstunde, which comes last there, so an answer that stops after the laminate fails.
    tells: (firm) => [fmtMoney(toCents(service(firm, "Meister / Bauleitung")?.price))],
    de: ["Was kostet eine Meisterstunde?", "Was kostet Laminat und was eine Meisterstunde?"],
    sq: ["Sa kushton një orë e mjeshtrit?"],
    fr: ["Combien coûte une heure de contremaître ?"],
  },
  {
    // An hour without any trade or rank means the skilled worker's rate. "Stundenansatz" alone,
    // with no verb and no question mark, must be enough for it.
    tells: (firm) => [fmtMoney(toCents(service(firm, "Facharbeiter (Arbeitsstunde)")?.price))],
    de: ["Stundenansatz", "Was kostet eine Regiestunde?"],
    sq: ["sa kushton nje ore", "cmimi i ores"],
    fr: ["prix d'une heure"],
  },
  {
    // What counts as the painter's hour here is the first catalog entry with the unit "Std", so
    // the order of the catalog decides. The slice makes the list empty where there is no such
    // entry, instead of reading the price of nothing.
    tells: ({ data }) => [
      ...data.catalog
        .filter(({ unit }) => unit === "Std")
        .slice(0, 1)
        .map(({ price }) => fmtMoney(toCents(price))),
    ],
    de: ["Was kostet die Stunde Maler?"],
    sq: ["sa e kemi orën e ngjyrosjes"],
    fr: ["à combien on facture l'heure de peintre ?"],
  },
  {
    // The fragment is written as it stands in JSON. The quotation mark before the number and the
    // space after it fix the whole number: with 12 customers, neither 112 nor 120 would match.
    tells: ({ data }) => [`"say":"${data.customers.length} `],
    de: ["Wie viele Kunden haben wir?", "Wer sind unsere Kunden?"],
    sq: ["Sa klientë kemi?", "Kush janë klientët tanë?"],
    fr: ["combien de clients avons-nous", "Qui sont nos clients ?"],
  },
  {
    // Whose supplier is called after the town is no matter.
    tells: ({ data }) => {
      // The town is taken from Faller's record and not from the question, because the French
      // sample has Colmar where the German one has Offenburg. Expected are the count of customers
      // with exactly that city, then the id of each.
      const { city } = data.customers[FALLER] ?? {};
      const near = data.customers.filter((customer) => customer.city === city);
      return [`"say":"${near.length} `, ...near.map(({ id }) => id)];
    },
    de: ["Welche Kunden wohnen in Offenburg?"],
    sq: ["Cilët klientë banojnë në Offenburg?"],
    fr: ["Quels clients habitent à Colmar ?"],
  },
  {
    // What was done for somebody, not where he lives
    tells: ({ data }) => [data.sites[ATTIC]?.id],
    de: ["Was haben wir für Frau Seger gemacht?"],
    sq: ["Çka kemi punu për Seger?"],
    fr: ["Qu'avons-nous fait pour Mme Seger ?"],
  },
  {
    // He has no site, but invoices.
    tells: ({ data }) =>
      data.docs
        .filter(
          ({ type, customerId }) =>
            type === "rechnung" && customerId === data.customers[KIEFER]?.id,
        )
        .map(({ id }) => id),
    de: ["Was haben wir für Kiefer gemacht?"],
    sq: ["Çka kemi bo për Kiefer?"],
    fr: ["Qu'a-t-on fait pour Kieffer ?"],
  },
  {
    // With "rows" in front, the fragment matches only the first row, so the plasterboard must lead
    // the list. "Pllakat" also stands for tiles in other questions here, and only "e gipsit" tells
    // the two apart. The name has no closing quotation mark, so more may follow it.
    tells: (firm) => {
      const boards = service(firm, "Gipskartonplatte 12,5 mm");
      return [`"rows":[{"t":"${boards?.name}`, fmtMoney(toCents(boards?.price))];
    },
    de: ["Was kosten Gipskartonplatten?"],
    sq: ["Sa kushtojnë pllakat e gipsit?"],
    fr: [],
  },
  {
    tells: (firm) => [`"rows":[{"t":"${service(firm, "Wandfliesen verlegen")?.name}`],
    de: ["Was kosten Wandplättli?"],
    sq: [],
    fr: [],
  },
  {
    // The German question uses the noun "Montage" where the catalog entry has the verb
    // "montieren", so the match can't rest on equal words.
    tells: (firm) => [fmtMoney(toCents(service(firm, "Sockelleisten montieren")?.price))],
    de: ["Was kostet die Montage von Sockelleisten?"],
    sq: ["Sa kushton montimi i sokleve?"],
    fr: ["Combien coûte la pose de plinthes ?"],
  },
  {
    // The bound is strict: a service at exactly 50 is left out, one at 50.50 is in. At most the
    // first eight in catalog order are expected, not the eight dearest.
    tells: ({ data }) => {
      const costly = data.catalog.filter(({ price }) => price > 50);
      return costly.slice(0, 8).map(({ price }) => fmtMoney(toCents(price)));
    },
    de: ["Welche Leistungen kosten mehr als 50 Euro?"],
    sq: ["cilat sherbime kushtojne ma shume se 50 euro"],
    fr: ["quelles prestations coûtent plus de 50 euros"],
  },
  {
    // Who is meant by "sie", and who goes there
    tells: (firm) => {
      // The second half of the question is answered under "also". Its count and sum cover the open
      // entries of this one customer, so "sie" must carry over the customers found by the first
      // half and not mean everybody who owes money.
      const his = ofCustomer(firm.now.open, firm, WOHNHOEFE);
      return [`"also":{"say":"${his.length} `, fmtMoney(sumOf(his, "open"))];
    },
    de: ["Welche Kunden haben wir in Lahr und was schulden sie?"],
    sq: ["cilet kliente i kemi ne Lahr edhe sa na kane borxh"],
    fr: ["quels clients on a à Mulhouse et combien ils doivent"],
  },
  {
    // toSorted works on a copy, which leaves the firm's catalog in its order. Among equal prices
    // the earlier entry stays first. The price and the presence of rows are expected, not the
    // title.
    tells: ({ data }) => {
      const [cheapest] = data.catalog.toSorted((a, b) => a.price - b.price);
      return [`"rows":[{"t":"`, fmtMoney(toCents(cheapest?.price))];
    },
    de: ["Was ist unsere günstigste Leistung?"],
    sq: ["sherbimi ma i lire"],
    fr: ["Quelle est notre prestation la moins chère ?"],
  },
]);

test("every sample service is found by its name", () => {
  for (const [lang, ways] of [
    ["de", ["Was kostet *?", "Preis *"]],
    ["fr", ["Combien coûte * ?"]],
  ] as const) {
    // ask and says receive nothing but the question. They work on the firm opened here, which is
    // why replacing the catalog on the returned object is enough to change what is found.
    const data = open(lang);
    for (const branch of ["bau", "garten", "reinigung"]) {
      data.catalog = seedCatalog(branch);
      const names = data.catalog.map((item) => inLang(item, lang).name);
      // All names of a branch are asked for and compared as one list, so a failure shows which
      // services were mixed up. The first row must bear exactly the name asked for, even where
      // another service has a similar one.
      for (const way of ways)
        expect(names.map((name) => ask(way.replace("*", name))?.rows?.[0]?.t)).toEqual(names);
    }
  }
});

test("the price of another thing is not passed off as the one that is asked for", () => {
  for (const [lang, question, missed] of [
    ["de", "Was kostet Parkett schleifen?", "Parkett"],
    ["de", "Was kostet es, einen Zaun zu streichen?", "Zaun"],
    ["sq", "Sa kushton me ly një gardh?", "gardh"],
    ["fr", "Prix ponçage parquet", "parquet"],
  ] as const) {
    // The language must be set before translate is called below, because the expected sentence is
    // built in the current language. For "Parkett" in German it reads: Nicht berücksichtigt:
    // „Parkett“.
    open(lang);
    expect(says(question)).toContain(translate("Nicht berücksichtigt: „{w}“.", { w: missed }));
  }
  // This runs after the loop, in the language opened last, so the French entry has to stay at the
  // end of the list. The guillemet would open the quoted word that was left out, and here nothing
  // may be left out.
  expect(says("Combien coûte la pose de carrelage ?")).not.toContain("«");
});

test("tiles by the square metre are none by the sack", () => {
  for (const [lang, question] of [
    ["de", "Was kostet der Quadratmeter Fliesen?"],
    ["de", "was nimmt die konkurrenz für trockenbau pro quadratmeter"],
    ["sq", "sa kushton metri katror i pllakave"],
    ["fr", "Combien coûte le mètre carré de carrelage ?"],
  ] as const) {
    open(lang);
    // The first row's value must end in m². A price by the sack or by the hour fails, even if its
    // service fits the words of the question.
    expect(ask(question)?.rows?.[0]?.v).toMatch(/m²$/);
  }
});

test("what is noted of a site or a customer is told where it is asked for", () => {
  const { sites, customers, contacts = [] } = open("de");
  // The two notes are parted by a line break here and by a full stop at Brandner below, as both
  // ways of dividing a text are tried. Object.assign changes the records in place, so ask sees the
  // notes.
  Object.assign(sites[ATTIC] ?? {}, { notes: "Schlüssel beim Nachbarn.\nKlingel defekt." });
  Object.assign(customers[BRANDNER] ?? {}, { notes: "Hund im Garten. Zahlt bar." });
  Object.assign(contacts[0] ?? {}, { company: "Tresorbau Vogt", note: "Notdienst auch sonntags." });
  // Collects the second line of the rows titled "Notizen" and drops all others. No answer and an
  // answer without notes both give an empty list. The title stays German for the French question
  // too, since the firm is opened only once, in German.
  const notes = (question: string) =>
    ask(question)?.rows?.flatMap(({ t, sub }) => (t === "Notizen" ? sub : [])) ?? [];
  expect(notes("Wo ist der Schlüssel vom Dachgeschoss?")).toEqual(["Schlüssel beim Nachbarn."]);
  // Noted in German, asked for in French
  expect(notes("où est la clé du Dachgeschoss")).toEqual(["Schlüssel beim Nachbarn."]);
  // Only the sentence that fits the question is told: the dog, but not that he pays in cash. Asked
  // for the notes as such, the next line gets the whole text.
  expect(notes("Hat Brandner einen Hund?")).toEqual(["Hund im Garten."]);
  expect(notes("Notizen zu Brandner")).toEqual(["Hund im Garten. Zahlt bar."]);
  // A plain question for the number must not bring up the notes, though the same customer has
  // some.
  expect(notes("Telefonnummer Brandner")).toEqual([]);
  expect(notes("Nummer Tresorbau Vogt Notdienst")).toEqual(["Notdienst auch sonntags."]);
  // "Hund" is no word of any record's name, but it was found in a note. It therefore counts as
  // understood and must not be reported as left out.
  expect(JSON.stringify(ask("Hat Brandner einen Hund?"))).not.toContain("Nicht berücksichtigt");
});

test("a name is one also where it begins like another word or another name", () => {
  for (const [lang, question, name] of [
    ["de", "email Tankhof", "Tankhof Süd"],
    ["de", "Adresse Planwerk", "Planwerk Software GmbH"],
    ["sq", "emaili i Tankhof", "Tankhof Süd"],
    ["sq", "numri i Planwerkut", "Planwerk Software GmbH"],
    ["fr", "tel Station du Ladhof", "Station du Ladhof"],
    ["fr", "interlocuteur chez Planwerk", "Planwerk Logiciels"],
    ["fr", "téléphone cabinet Hurst", "Cabinet comptable Hurst · Brigitte Hurst · Comptabilité"],
  ] as const) {
    open(lang);
    // toBe asks for the exact name, so neither a list to choose from nor an added remark would
    // pass. The question given as second argument is shown when the check fails.
    expect(says(question), question).toBe(name);
  }
  // It belongs to a customer.
  expect(says("téléphone de la station")).toContain("Régie des Eaux de la Lauch");
});

/**
 * The id is made of both names, such as "AnnaMüller" and "AnnaRenk", so that people who share one
 * name remain distinct. All of them have the same phone number, which therefore can't tell them
 * apart.
 */
const called = (lastName: string, firstName: string) => ({
  ...{ ...newCustomer(), id: firstName + lastName, firstName, lastName, phone: "0781 1" },
});

test("who is called by an everyday word is meant only where it is a name", () => {
  for (const [lang, name, everyday, named] of [
    ["de", "Lange", "Welche Rechnungen sind schon lange offen?", "Hat Lange bezahlt?"],
    ["de", "Groß", "Wie groß ist die Baustelle Dachgeschoss?", "rechnungen von groß"],
    ["de", "Sommer", "Umsatz im Sommer", "Umsatz Sommer"],
    ["sq", "Vera", "Qarkullimi në verë", "Sa borxh ka Vera?"],
    ["sq", "Fitim", "Sa është fitimi?", "Faturat e Fitimit"],
    ["fr", "Petit", "La plus petite facture", "Combien doit M. Petit ?"],
    ["fr", "Klein", "Petits chantiers", "Klein nous doit combien ?"],
    ["de", "Quendler", "Mehr Umsatz als 2025?", "Umsatz Quendler"],
    ["de", "Schreiber", "Wie schreibe ich eine Rechnung?", "Offene Rechnungen Schreiber"],
  ] as const) {
    const { customers } = open(lang);
    // This answer must be taken before the customer is added, as it is the measure for the same
    // question afterwards.
    const answer = ask(everyday);
    // The new customer goes to the front of the list, where a search that takes the first hit
    // would find him at once. "Schon lange offen" must still be answered as before, while "Hat
    // Lange bezahlt?" must lead to Eva Lange.
    customers.unshift(called(name, "Eva"));
    expect(ask(everyday), everyday).toEqual(answer);
    expect(says(named), named).toContain(`Eva ${name}`);
  }
});

test("a customer's name is his, whatever its words mean elsewhere", () => {
  for (const [lang, company, question] of [
    ["de", "Werkstatt Huber & Söhne GmbH", "Telefon Werkstatt Huber"],
    ["de", "Weg AG", "Rechnungen der Weg AG"],
    ["de", "WEG Lindenallee 12", "Wie viel schuldet uns die WEG?"],
    ["de", "Urlaub Reisen GmbH", "Rechnungen Urlaub Reisen GmbH"],
    ["sq", "Hôtel d'Or", "Faturat e Hôtel d'Or"],
    ["fr", "Hôtel d'Or", "Que nous doit l'Hôtel d'Or ?"],
    ["fr", "L'Érable Bois SARL", "Factures de l'Érable"],
    ["fr", "Terminer SA", "Que doit Terminer SA ?"],
  ] as const) {
    // The names contain words with a meaning of their own: Urlaub is also leave, Terminer is also
    // to finish. The full company name must appear in the answer even where the question has only
    // a part of it, as in "Factures de l'Érable".
    open(lang).customers.push({ ...newCustomer(), id: company, type: "firma", company });
    expect(says(question), question).toContain(company);
  }
});

test("a whole name says nothing but who or what is called so", () => {
  for (const [lang, question, told] of [
    ["de", "Budget Badsanierung Weingartenstraße 15", "BS-0009"],
    ["de", "Baustelle Renovierung Wohnung 3, 1. OG links", "BS-0008"],
    ["de", "Baustelle Wohnung 3 links", "BS-0008"],
    ["de", "Offene Rechnungen Bau 2025, Inh. Luan Weg", "Bau 2025, Inh. Luan Weg hat keine"],
    ["de", "Umsatz ohne Faller Hausverwaltung KG", "(ohne Faller Hausverwaltung KG)"],
    ["de", "Neue Baustelle für Familie Brandner", "„für Familie Brandner“"],
    ["de", "Wo ist Kipper Luan?", "Heute · Kipper Luan"],
    ["de", "Adresse und Telefon Büroetage", "Nicht berücksichtigt: „Telefon“"],
    ["sq", "Telefoni i Büroetage", "Steinbrenner & Voss Projektbau GmbH"],
    ["fr", "Où trouver carrelage ?", "fournisseurs"],
  ] as const) {
    const { customers, vehicles = [] } = open(lang);
    // This name holds a year, a comma and the first name of an employee. Asked for its open
    // invoices, the answer must speak of the whole company, with 2025 not taken as a period nor
    // Luan as the employee. It is present in all cases, so the other questions have to cope with
    // it too.
    const company = "Bau 2025, Inh. Luan Weg";
    customers.push({ ...newCustomer(), id: "c", number: "10001", type: "firma", company });
    // The vehicle shares the name Luan as well, and "Wo ist Kipper Luan?" must lead to it and not
    // to the man.
    Object.assign(vehicles[0] ?? {}, { name: "Kipper Luan" });
    expect(says(question), question).toContain(told);
  }
});

test("customers and sites are found by any number that the firm gives them", () => {
  for (const [lang, customer, site, question, told] of [
    ["de", "K1004", "B112", "Offene Rechnungen K1004", "(Faller"],
    ["de", "K1004", "B112", "Offene Rechnungen ohne K-1004", "(ohne Faller"],
    ["de", "K1004", "B112", "Umsatz Faller ohne B112", "34.270,20"],
    ["de", "K1004", "B112", "Umsatz K9999", "„K9999“ finde ich nicht"],
    ["de", "2026-004", "2026/21", "Umsatz 2026-004", "(Faller"],
    ["de", "2026-004", "2026/21", "Umsatz 2026/31", "„2026/31“ finde ich nicht"],
    ["de", "2026-004", "2026/21", "Umsatz 2025/26", "Umsatz 2025"],
    ["de", "2026-0019", "2026/21", "Rechnung 2026-0019", "RE-2026-0019"],
    ["de", "K-2025-004", "BS-2025-021", "Offene Rechnungen K-2025-004", "1 offene Rechnung,"],
    ["de", "K-2025-004", "BS-2025-021", "Wer arbeitet auf BS-2025-021?", "Heute"],
    ["sq", "K1004", "B112", "Orët B112", "B112 · "],
    ["fr", "K1004", "2026_21", "Budget 2026_21", "2026_21 · "],
  ] as const) {
    const { customers, sites } = open(lang);
    // The sample numbers are replaced by each case's own style. What is typed may differ in form:
    // K-1004 must find K1004. An unknown number is named as not found, as with K9999, but 2025/26
    // is read as a period and gives the revenue of 2025.
    Object.assign(customers[FALLER] ?? {}, { number: customer });
    Object.assign(sites[ATTIC] ?? {}, { number: site });
    expect(says(question), question).toContain(told);
  }
});

test("who is meant is asked where others are called alike", () => {
  const { customers, employees, sites } = open("de");
  for (const name of ["Sporthalle Nord", "Sporthalle Süd"])
    sites.push({ ...newSite(), id: name, name, status: "aktiv" });
  // Two customers share the last name Müller and two the first name Anna, so Anna Müller is in
  // both groups. The expected names follow the order in which they are added here.
  customers.push(called("Müller", "Anna"), called("Müller", "Bernd"), called("Renk", "Anna"));
  // A copy of the existing Luan with another id and last name. The first name is all that "Stunden
  // Luan" has to go by, so both must be offered.
  employees.push({ ...(employees[LUAN] as Employee), id: "luan", lastName: "Hoti" });
  for (const [question, ...names] of [
    ["Hat Müller offene Rechnungen?", "Anna Müller", "Bernd Müller"],
    ["Öffne Müller", "Anna Müller", "Bernd Müller"],
    ["Offene Rechnungen ohne Müller", "Anna Müller", "Bernd Müller"],
    ["Telefon Anna", "Anna Müller", "Anna Renk"],
    ["Stunden Luan", "Luan Berisha", "Luan Hoti"],
    ["Budget Sporthalle", "Sporthalle Nord", "Sporthalle Süd"],
    ["Sporthalle", "Sporthalle Nord", "Sporthalle Süd"],
  ] as const)
    expect(
      ask(question)?.rows?.map(({ t }) => t),
      question,
    ).toEqual(names);
  // "Öffne Müller" and the bare "Sporthalle" could lead straight to a page. As long as two records
  // fit, nothing may be opened. The two checks below show that the full name settles it.
  expect(opened).not.toHaveBeenCalled();
  expect(says("Telefon Bernd Müller")).toBe("Bernd Müller");
  expect(says("Stunden Luan Berisha")).toMatch(/^Luan Berisha: /);
});

test("what a customer was billed and given back is no revenue", () => {
  const data = open("de");
  const [invoice] = survey(data, TODAY).revenue.filter(({ doc }) => doc.date.startsWith("2026"));
  const doc = invoice?.doc as Doc;
  // With this invoice as the only document, the customer's revenue for 2026 comes from it alone,
  // and one counterpart is enough to cancel it.
  data.docs = [doc];
  // A function and not a stored list, because the question has to be asked again after the
  // documents change.
  const labels = () => ask(`Adresse ${nameOn(doc)}`)?.rows?.map(({ t }) => t);
  // Shows that the row is there to begin with. Without this, its absence at the end would prove
  // nothing.
  expect(labels()).toContain("Umsatz 2026");
  // Every price is negated and the quantities stay, so an item of 2 at 100 is matched by 2 at
  // -100. Both documents together come to zero, and the revenue row has to disappear. The second
  // one needs its own id to count as another document.
  const items = doc.items.map((item) => ({ ...item, price: -item.price }));
  data.docs = [doc, { ...doc, id: "back", items }];
  expect(labels()).not.toContain("Umsatz 2026");
});

test("an Albanian word finds all that it may be called in the catalog", () => {
  const { catalog } = open("sq");
  // Only id and name differ from the first service, so the new entry can be found by its name
  // alone. The Albanian word shares nothing with it and has to be carried over to the German term.
  catalog.push({ ...(catalog[0] as CatalogItem), id: "x", name: "Abwasserleitung verlegen" });
  expect(ask("Sa kushton kanalizimi?")?.rows?.[0]?.t).toBe("Abwasserleitung verlegen");
});

test("who asks for telephone and address gets them once, whenever and why he needs them", () => {
  for (const [lang, plain, ...others] of [
    [
      "de",
      "Telefon Seger",
      "Ich brauche die Adresse und Telefonnummer von Frau Seger, wir müssen da morgen hin",
      "Telefon und Mail von Seger für morgen",
    ],
    ["de", "Telefon vom Architekten", "Telefon und Mail vom Architekten"],
    ["sq", "emaili i Kieferit", "me duhet emaili i Kieferit me ja dergu oferten"],
    ["fr", "mail de Kieffer", "il me faut le mail de Kieffer pour lui envoyer le devis"],
  ] as const) {
    open(lang);
    const answer = ask(plain);
    // Two questions without an answer would also be equal, so the plain one must first prove to
    // have rows.
    expect(answer?.rows?.length).toBeGreaterThan(0);
    // The longer questions mention tomorrow, an offer or a reason, and none of this may add or
    // remove a row. "Telefon Seger" also equals the question for address and number, so the
    // details are given together whichever one is asked for.
    for (const question of others) expect(ask(question), question).toEqual(answer);
  }
});

test("all who work here are listed as they are to be reached", () => {
  const { employees } = open("de");
  const listed = (question: string) => ask(question)?.rows?.map(({ v }) => v);
  const [phones, mails] = [employees.map(({ phone }) => phone), employees.map((one) => one.email)];
  // The check runs from the list to the staff: each value shown must be the phone of some
  // employee. The list may be shorter than the staff, but a number from elsewhere fails.
  expect(phones).toEqual(expect.arrayContaining(listed("Telefonnummern der Mitarbeiter") ?? []));
  expect(mails).toEqual(expect.arrayContaining(listed("E-Mail-Adressen der Mitarbeiter") ?? []));
  expect(listed("Adressen der Mitarbeiter")?.[0]).toContain(", 77");
});
