// Services, their categories and units.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Translates service categories and the units used for them, along with two labels for French
 * names and descriptions. Each German key holds Albanian first, then French. Among the units, Std,
 * pauschal, lfm, Sack, Baum, Container and Saison keep their German form in the Albanian slot,
 * while Tag becomes "Dita"; French translates them all, for example Std as "h" and lfm as "m
 * lin.". Short keys carry the sense of this trade: Pflege is upkeep rather than nursing, and Boden
 * is flooring, so reusing one in another context may give the wrong word.
 */
export default {
  Pflege: ["Mirëmbajtje", "Entretien"],
  Winterdienst: ["Shërbimi dimëror (borë)", "Service hivernal"],
  "Bezeichnung auf Französisch": ["Emërtimi në frëngjisht", "Désignation en français"],
  "Beschreibung auf Französisch": ["Përshkrimi në frëngjisht", "Description en français"],
  "Abbruch & Entkernung": ["Prishje & zbrazje", "Démolition & curage"],
  "Rohbau & Beton": ["Ndërtimi bazë & betoni", "Gros œuvre & béton"],
  Trockenbau: ["Mure të thata (rigips)", "Plâtrerie & cloisons sèches"],
  Fliesen: ["Pllaka", "Carrelage"],
  "Maler & Tapezierer": ["Lyerje & letër muri", "Peinture & papiers peints"],
  Boden: ["Dyshemeja", "Sols"],
  "Fassade & Dämmung": ["Fasada & izolimi", "Façade & isolation"],
  Gerüst: ["Skela", "Échafaudage"],
  Unterhaltsreinigung: ["Pastrim i rregullt", "Nettoyage d’entretien"],
  Grundreinigung: ["Pastrim i thellë", "Nettoyage de fond"],
  "Glas & Fenster": ["Xhama & dritare", "Vitres & fenêtres"],
  Treppenhaus: ["Shkallët", "Cage d’escalier"],
  "Bau- & Sonderreinigung": [
    "Pastrim pas ndërtimit & i veçantë",
    "Nettoyage de chantier & spécial",
  ],
  Hausmeisterdienst: ["Shërbim kujdestarie", "Service de conciergerie"],
  Fahrt: ["Udhëtimi", "Déplacement"],
  Std: ["Std", "h"],
  pauschal: ["pauschal", "forfait"],
  lfm: ["lfm", "m lin."],
  Sack: ["Sack", "sac"],
  Baum: ["Baum", "arbre"],
  Container: ["Container", "conteneur"],
  Saison: ["Saison", "saison"],
  Tag: ["Dita", "jour"],
} satisfies Texts;
