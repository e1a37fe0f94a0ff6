import type { Texts } from "../../core/base/i18n.ts";

export default {
  Übersicht: ["Përmbledhja", "Aperçu"],
} satisfies Texts;
