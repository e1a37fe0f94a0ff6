// The texts of the host's own dialogs, in the language of the firm's folders.

import type { Lang } from "../src/core/base/i18n.ts";

export const DIALOG = {
  de: {
    root: "Neuen Ordner für diese Firma wählen",
    use: "Daten dort verwenden",
    cancel: "Abbrechen",
    exists: "In diesem Ordner gibt es bereits Daten von Pelmor.",
    existsDetail:
      "Sollen diese Daten verwendet werden? Die aktuellen Daten bleiben im alten Ordner erhalten.",
    extra: "Zusätzlicher Sicherungsordner (z. B. USB-Stick, OneDrive)",
  },
  sq: {
    root: "Zgjidhni dosjen e re për këtë firmë",
    use: "Përdor të dhënat atje",
    cancel: "Anulo",
    exists: "Në këtë dosje ka tashmë të dhëna të Pelmor-s.",
    existsDetail: "T’i përdorim këto të dhëna? Të dhënat e tanishme mbeten në dosjen e vjetër.",
    extra: "Dosje shtesë për kopjet rezervë (p.sh. USB, OneDrive)",
  },
  fr: {
    root: "Choisir le nouveau dossier de cette entreprise",
    use: "Utiliser ces données",
    cancel: "Annuler",
    exists: "Ce dossier contient déjà des données Pelmor.",
    existsDetail:
      "Faut-il utiliser ces données ? Les données actuelles restent dans l’ancien dossier.",
    extra: "Dossier de sauvegarde supplémentaire (p. ex. clé USB, OneDrive)",
  },
} satisfies Record<Lang, unknown>;

/** The language is the one of the setup program, where there was one. */
export const NO_BROWSER: Record<Lang, string> = {
  de: "Kein passender Browser gefunden: Bitte Microsoft Edge oder Google Chrome installieren.",
  sq: "Nuk u gjet shfletues i përshtatshëm: ju lutem instaloni Microsoft Edge ose Google Chrome.",
  fr: "Aucun navigateur adapté : veuillez installer Microsoft Edge ou Google Chrome.",
};
