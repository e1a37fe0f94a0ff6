// First start, login, support.

import type { Texts } from "../../core/base/i18n.ts";

export default {
  Anmelden: ["Hyr", "Se connecter"],
  "Passwort vergessen?": ["Keni harruar fjalëkalimin?", "Mot de passe oublié ?"],
  Benutzername: ["Emri i përdoruesit", "Nom d’utilisateur"],
  "Passwort oder PIN": ["Fjalëkalimi ose PIN", "Mot de passe ou PIN"],
  Wiederherstellungscode: ["Kodi i rikthimit", "Code de récupération"],
  "Passwort falsch. Bitte erneut versuchen.": [
    "Fjalëkalim i gabuar. Provoni përsëri.",
    "Mot de passe incorrect. Veuillez réessayer.",
  ],
  "Zu viele Fehlversuche. Bitte {s} Sekunden warten.": [
    "Shumë përpjekje të gabuara. Prisni {s} sekonda.",
    "Trop de tentatives. Veuillez attendre {s} secondes.",
  ],
  Gesperrt: ["E kyçur", "Verrouillé"],
  Entsperren: ["Shkyç", "Déverrouiller"],
  "Fertig – los geht’s": ["Gati – fillojmë", "Terminé – c’est parti"],
  "Willkommen bei Pelmor": ["Mirë se vini në Pelmor", "Bienvenue dans Pelmor"],
  "Aus Sicherungsdatei": ["Nga skedari rezervë", "Depuis un fichier de sauvegarde"],
  "Firma wechseln": ["Ndërro firmën", "Changer d’entreprise"],
  "Garten- & Landschaftsbau": ["Kopshtari & peizazh", "Jardinage & paysagisme"],
  "Bau & Ausbau": ["Ndërtim & përfundime", "Construction & second œuvre"],
  "Gebäudereinigung & Hausmeisterdienst": [
    "Pastrim ndërtesash & mirëmbajtje",
    "Nettoyage & conciergerie",
  ],
  "Handwerk & Dienstleistung (allgemein)": [
    "Zeje & shërbime (të përgjithshme)",
    "Artisanat & services (général)",
  ],
  Reinigungskraft: ["Pastrues/e", "Agent de nettoyage"],
  "Problem melden": ["Raporto problem", "Signaler un problème"],
  "Hallo Pelmor-Team, ich habe eine Frage:": [
    "Përshëndetje ekipi i Pelmor, kam një pyetje:",
    "Bonjour l’équipe Pelmor, j’ai une question :",
  ],
  "Hilfe am Bildschirm (Windows-Schnellhilfe)": [
    "Ndihmë në ekran (Windows Quick Assist)",
    "Aide à l’écran (Assistance rapide Windows)",
  ],
  "Drücken Sie die Windows-Taste, tippen Sie „Schnellhilfe“ und öffnen Sie die App.": [
    "Shtypni tastin Windows, shkruani „Quick Assist“ (ose „Schnellhilfe“) dhe hapeni.",
    "Appuyez sur la touche Windows, tapez « Assistance rapide » et ouvrez l’application.",
  ],
} satisfies Texts;
