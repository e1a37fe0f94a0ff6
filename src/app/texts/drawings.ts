// Drawings of the sites.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Supplies the wording for uploading, versioning, archiving, measuring and deleting site plans.
 * The German text is itself the lookup key, and its value is a pair in fixed order: Albanian
 * first, French second. Nothing runs here and no state is kept, since the type import vanishes on
 * compilation and only a plain object is exported. Names in braces such as {n}, {r} and {d} are
 * gaps that must survive unchanged in both translations, although their place in the sentence may
 * move.
 */
export default {
  Pläne: ["Planet", "Plans"],
  "Plan hochladen": ["Ngarko plan", "Charger un plan"],
  "Grundrisse, Schnitte oder Ansichten als PDF oder Bild hierher ziehen. Die App liest Maßstab und Raumflächen aus dem PDF; Längen und Flächen messen Sie direkt auf dem Plan – als Aufmaß fürs Angebot.":
    [
      "Tërhiqni këtu planimetri, prerje ose pamje si PDF ose foto. Programi lexon shkallën dhe sipërfaqet e dhomave nga PDF-ja; gjatësitë dhe sipërfaqet i matni drejt në plan – si matje për ofertën.",
      "Glissez ici des plans, coupes ou façades en PDF ou en image. L’application lit l’échelle et les surfaces des pièces dans le PDF ; vous mesurez longueurs et surfaces directement sur le plan – comme métré pour l’offre.",
    ],
  Gültig: ["I vlefshëm", "Valable"],
  Archiviert: ["I arkivuar", "Archivé"],
  "{n} archivierter Plan": ["{n} plan i arkivuar", "{n} plan archivé"],
  "{n} archivierte Pläne": ["{n} plane të arkivuara", "{n} plans archivés"],
  "Rev. {r}": ["Rev. {r}", "Rév. {r}"],
  kalibriert: ["i kalibruar", "calibré"],
  "{n} Messung": ["{n} matje", "{n} mesure"],
  "{n} Messungen": ["{n} matje", "{n} mesures"],
  "Pläne werden gespeichert …": ["Planet po ruhen …", "Enregistrement des plans …"],
  "Erlaubt sind PDF, JPG, PNG und WebP bis 40 MB.": [
    "Lejohen PDF, JPG, PNG dhe WebP deri 40 MB.",
    "Formats admis : PDF, JPG, PNG et WebP jusqu’à 40 Mo.",
  ],
  "Plan nicht gefunden": ["Plani nuk u gjet", "Plan introuvable"],

  Planangaben: ["Të dhënat e planit", "Données du plan"],
  "Neue Planversion": ["Version i ri i planit", "Nouvelle version du plan"],
  Plannummer: ["Numri i planit", "Numéro du plan"],
  "z. B. 2405-AR-102": ["p.sh. 2405-AR-102", "p. ex. 2405-AR-102"],
  "Revision / Index": ["Revizioni / indeksi", "Révision / indice"],
  "Was ist neu?": ["Çfarë është e re?", "Quoi de neuf ?"],
  "z. B. Wand im Bad verschoben, Steckdosen ergänzt": [
    "p.sh. muri në banjo u zhvendos, u shtuan priza",
    "p. ex. cloison de la salle de bains déplacée, prises ajoutées",
  ],
  "Bauleitung benachrichtigen": [
    "Njofto udhëheqjen e kantierit",
    "Informer la direction des travaux",
  ],
  "Die bisherige Version wird archiviert und bleibt unter „archivierte Pläne“ abrufbar.": [
    "Versioni i deritanishëm arkivohet dhe mbetet te „plane të arkivuara“.",
    "La version précédente est archivée et reste disponible sous « plans archivés ».",
  ],
  Hochladen: ["Ngarko", "Charger"],
  "Neue Version gespeichert – die bisherige ist archiviert.": [
    "Versioni i ri u ruajt – i deritanishmi u arkivua.",
    "Nouvelle version enregistrée – la précédente est archivée.",
  ],
  "Neue Version hochladen": ["Ngarko version të ri", "Charger une nouvelle version"],
  Archivieren: ["Arkivo", "Archiver"],
  "Wieder als gültig markieren": [
    "Shëno përsëri si të vlefshëm",
    "Marquer à nouveau comme valable",
  ],
  "Mit anderem Programm öffnen": ["Hape me program tjetër", "Ouvrir avec un autre programme"],
  "Plan löschen?": ["Të fshihet plani?", "Supprimer le plan ?"],
  "„{n}“ und seine Messungen werden gelöscht.": [
    "„{n}“ dhe matjet e tij fshihen.",
    "« {n} » et ses mesures seront supprimés.",
  ],

  "Neuer gültiger Plan": ["Plan i ri i vlefshëm", "Nouveau plan valable"],
  "{n} neuer gültiger Plan": ["{n} plan i ri i vlefshëm", "{n} nouveau plan valable"],
  "{n} neue gültige Pläne": ["{n} plane të reja të vlefshme", "{n} nouveaux plans valables"],
  "von {n}, {d}": ["nga {n}, {d}", "de {n}, {d}"],
  "Plan öffnen": ["Hap planin", "Ouvrir le plan"],
} satisfies Texts;
