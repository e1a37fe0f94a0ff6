// The start page.

import type { Texts } from "../../core/base/i18n.ts";

export default {
  "Guten Morgen": ["Mirëmëngjes", "Bonjour"],
  "Offene Rechnungen": ["Fatura të papaguara", "Factures ouvertes"],
  "Annahmequote {r} %": ["Shkalla e pranimit {r} %", "Taux d’acceptation {r} %"],
  Mai: ["Maj", "mai"],
  "{n} Bericht wartet aufs Abrechnen": [
    "{n} raport pret për faturim",
    "{n} rapport attend d’être facturé",
  ],
  "{n} Berichte warten aufs Abrechnen": [
    "{n} raporte presin për faturim",
    "{n} rapports attendent d’être facturés",
  ],
  "Bereit zum Abrechnen": ["Gati për faturim", "Prêt à facturer"],
  "Baustellen in Arbeit": ["Kantiere në punë", "Chantiers en cours"],
  "Angebote nachfassen": ["Ofertat pa përgjigje", "Relancer les offres"],
  "Nachgefasst – erscheint in 14 Tagen wieder, falls keine Antwort kommt": [
    "U kontaktua – del sërish pas 14 ditësh nëse s’ka përgjigje",
    "Relancée – réapparaît dans 14 jours s’il n’y a pas de réponse",
  ],
  "Heute im Einsatz": ["Sot në punë", "En intervention aujourd’hui"],
  "Ohne Einsatz": ["Pa caktim", "Sans intervention"],
  Gewitter: ["Stuhi", "Orage"],
  Hagel: ["Breshër", "Grêle"],
  Schnee: ["Borë", "Neige"],
  Schneeregen: ["Shi me borë", "Neige mêlée de pluie"],
  Regen: ["Shi", "Pluie"],
  Nebel: ["Mjegull", "Brouillard"],
  Windig: ["Me erë", "Venteux"],
  Bewölkt: ["Vranët", "Nuageux"],
  "Heiter bis wolkig": ["Pjesërisht me re", "Partiellement nuageux"],
  Sonnig: ["Me diell", "Ensoleillé"],
  "Regen {v} mm": ["Shi {v} mm", "Pluie {v} mm"],
  "Frost bis {v} °C": ["Ngricë deri {v} °C", "Gel jusqu’à {v} °C"],
  "Böen bis {v} km/h": ["Erë deri {v} km/h", "Rafales jusqu’à {v} km/h"],
} satisfies Texts;
