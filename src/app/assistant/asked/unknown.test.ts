// What nobody can know here is said, not guessed.

import { translate } from "../../../core/base/i18n.ts";
import { answered } from "./cases.ts";
import { REFUSED, UNKNOWN } from "./firm.ts";

// Lists questions that the assistant can't answer from the firm's own data, each group with the
// words or the link that it has to give back. Each entry pairs one expected reply with the
// questions in German, Albanian and French that must lead to it, and `answered` gets them all as
// one table. The replies run from a precise one, which names the supplier or person that wasn't
// found, to the general `UNKNOWN` and at last `REFUSED`. A new question belongs in the group whose
// reply says the most about why there is no answer.
answered(
  [
    {
      // The goods don't matter here: shoes get the same words as plasterboard, since it is the
      // asking for a shop that decides. `tells` is a function, so `translate` runs when the entry
      // is checked and not when the table is built.
      tells: () => [
        translate(
          "Händler in Ihrer Nähe kenne ich ohne Internet nicht. Ruvo arbeitet nur mit Ihren eigenen Daten.",
        ),
      ],
      de: [
        "Wo kaufe ich Gipskarton?",
        "Wo kaufe ich Schuhe?",
        "Wie bestelle ich Material?",
        "Wo kann ich Fliesen bestellen?",
      ],
      sq: [
        "Ku mund të blej rigips?",
        "Ku të blej makinë për pllaka?",
        "Si të porosis material?",
        "Ku të porosis pllaka?",
      ],
      fr: [
        "Où acheter du placo ?",
        "Où acheter un outil ?",
        "Comment commander du matériel ?",
        "Où peut-on commander du carrelage ?",
      ],
    },
    {
      // The same form of question as for plasterboard, but paint leads to a search in the services
      // for "Dispersionsfarbe". A link reads the same in the three languages, so it needs no
      // `translate`.
      tells: () => ["#/leistungen?q=Dispersionsfarbe"],
      de: ["Wo kaufe ich Farbe?", "Wo gibt es Farbe?"],
      sq: [],
      fr: ["Où acheter de la peinture ?"],
    },
    {
      // The name has to come back whole, both words of it, in the place of `{n}`.
      tells: () => [
        translate("„{n}“ finde ich nicht unter Ihren Lieferanten.", { n: "Baustoff Kessler" }),
      ],
      de: ["Was haben wir bei Baustoff Kessler gekauft?"],
      sq: ["çka kemi ble te Baustoff Kessler"],
      fr: ["qu'est-ce qu'on a acheté chez Baustoff Kessler ?"],
    },
    {
      // What stands where a supplier could stand is looked up as one, even a material: "Beton" is
      // quoted as a name that wasn't found.
      tells: () => [translate("„{n}“ finde ich nicht unter Ihren Lieferanten.", { n: "Beton" })],
      de: ["Wer liefert uns Beton?", "Wo haben wir den Beton gekauft?"],
      sq: ["kush na shet Beton"],
      fr: [],
    },
    {
      // These are near to the work of a firm, or at least to its day, yet nothing held here
      // answers them. Many share a word with a question that can be answered, such as
      // "Überstunden" or "garantie", and must not be drawn to it by that word alone.
      tells: () => [translate(UNKNOWN)],
      de: [
        "Wie wird das Wetter morgen?",
        "wetter am wochenende",
        "Regnet es morgen auf der Baustelle?",
        "Was verdienen meine Leute?",
        "wieviel geld ist grad aufm konto",
        "Wie viele Überstunden haben wir auf der Büroetage?",
        "Welche Baustelle hat die meisten Überstunden?",
        "Welche Kunden haben dieses Jahr noch nichts bestellt?",
        "Wie viel MwSt gilt für die Renovierung einer Wohnung?",
        // Only some lists are read from a file.
        "Wie importiere ich Kunden aus Excel?",
        "Wie exportiere ich die Kunden nach Excel?",
        // Work of the trade, and what stands in the firm's own services
        "Gewährleistung",
        "Sicherheitseinbehalt",
        "Heizkörper montieren 4 Stück",
        "Mobilkran",
        "Haben wir noch Sand?",
        "Zaun aufstellen",
        // Of these no vehicle tells.
        "Fenster kaputt",
        // What others have paid tells nothing of it.
        "Kunde hat zu viel bezahlt, was mach ich jetzt?",
      ],
      sq: [
        "Si është moti nesër?",
        "sa para kemi ne llogari",
        "Sa është TVSH për renovimin e një banese?",
        "Si t'i importoj klientët nga Excel?",
        "garancioni",
        "Dera është prishur",
      ],
      fr: [
        "Quel temps fera-t-il demain ?",
        "quelle tva sur la rénovation d'un logement ?",
        "Comment importer mes clients depuis Excel ?",
        "retenue de garantie",
        "solde du compte",
        "garantie décennale",
        "date de fin de garantie",
        "Ponçage des sols",
        "Réparer le toit",
        "un client a payé deux fois, je fais quoi",
        // It is no "ouvrier".
        "Comment ouvrir un dossier ?",
      ],
    },
    {
      // Further off than `UNKNOWN`: the weather of tomorrow gets that one, the winner of the
      // Bundesliga this one. A mere greeting such as "Tung" lands here as well.
      tells: () => [translate(REFUSED)],
      de: ["Tung", "Wer gewinnt die Bundesliga?", "Erzähl mir einen Witz", "Wie werde ich reich?"],
      sq: [
        "Kush e fiton kampionatin e futbollit?",
        "Kush fitoi ndeshjen dje?",
        "tregom nje shaka",
        "Si bëhem i pasur?",
      ],
      fr: [
        "Qui va gagner le match de football ?",
        "Qui gagne le match de football ?",
        "Qui a gagné le match de foot hier ?",
        "raconte-moi une blague",
        "Comment devenir riche ?",
      ],
    },
    {
      // A number that no record has is quoted back as it was typed, so that whoever mistyped it
      // sees what was looked for.
      tells: () => [
        translate("„{n}“ finde ich nicht unter Ihren Kunden, Mitarbeitern und Baustellen.", {
          n: "K-9999",
        }),
      ],
      de: ["Öffne K-9999"],
      sq: ["Hap K-9999"],
      fr: ["Ouvre K-9999"],
    },
    {
      // Whether turnover, invoices, hours or a loss is asked for, an unknown name is told before
      // any figure. A sum of nothing would read as if Zumstein were known and owed nothing.
      tells: () => [
        translate("„{n}“ finde ich nicht unter Ihren Kunden, Mitarbeitern und Baustellen.", {
          n: "Zumstein",
        }),
      ],
      de: [
        "Umsatz Zumstein",
        "Offene Rechnungen von Zumstein",
        "Wie viele Stunden hat Zumstein gearbeitet?",
        "Haben wir auf der Baustelle Zumstein Verlust gemacht?",
      ],
      sq: ["faturat e hapura te Zumstein", "Sa orë ka punu Zumstein?"],
      fr: ["factures ouvertes de Zumstein", "Combien d'heures Zumstein a travaillé ?"],
    },
  ],
  false,
);
