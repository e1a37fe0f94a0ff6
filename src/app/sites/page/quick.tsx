// The table of contents of a site: it stays in reach while the page scrolls.

import type { Site } from "../../../core/sites/site.ts";
import { openTasks } from "../../../core/sites/task.ts";
import { t } from "../../base/i18n.ts";
import { Icon, type IconName } from "../../ui/index.tsx";
import { joins } from "../joins.ts";
import { mayChange } from "../records.ts";

/** The cards that a jump leads to, by the ids of their elements. */
export type Target = "plans" | "place" | "photos" | "tasks" | "docs";

/**
 * Looks the element up at the moment of the call, so a card that isn't drawn gives null. "tasks"
 * finds "site-tasks", the id that TasksPart gives its card; the two spellings must stay in step.
 */
const elementOf = (target: Target) => document.getElementById(`site-${target}`);

/**
 * Milliseconds until the mark is taken off again.
 */
const MARKED = 1600;
/**
 * Milliseconds that the smooth scroll gets before the focus moves.
 */
const ARRIVED = 400;

/** Shows a card at the upper edge and marks it for a moment. */
export function jumpTo(target: Target): void {
  const card = elementOf(target);
  if (!card) return;
  card.scrollIntoView({ behavior: "smooth", block: "start" });
  card.classList.add("found");
  setTimeout(() => card.classList.remove("found"), MARKED);
}

/**
 * Jumps first and looks for the field after the wait, as the page may have been redrawn by then.
 * Whoever may not change anything has no form for new tasks: the field is missing and it stays at
 * the jump.
 */
function beginTask(): void {
  jumpTo("tasks");
  setTimeout(() => {
    const field = elementOf("tasks")?.querySelector<HTMLElement>(".add-task input");
    // Without preventScroll the browser would scroll to the field itself and disturb the jump.
    field?.focus({ preventScroll: true });
  }, ARRIVED);
}

export function Quick({ site }: { site: Site }) {
  const { plans = [], contacts = [], docs = [], tasks } = site;
  // Counts every plan that isn't archived: of three plans with one "archiviert", the chip shows 2.
  const valid = plans.filter(({ status }) => status !== "archiviert").length;
  const current = docs.filter(({ old }) => !old).length;
  const { addPhoto } = joins;
  return (
    <nav class="quick" aria-label={t("Schnellzugriff")}>
      {joins.plans && (
        <Chip icon="layers" label={t("Gültige Pläne")} n={valid} onClick={() => jumpTo("plans")} />
      )}
      <Chip
        icon="users"
        label={t("Kontakte")}
        n={contacts.length}
        onClick={() => jumpTo("place")}
      />
      <Chip icon="key" label={t("Zugangshinweise")} onClick={() => jumpTo("place")} />
      {addPhoto && mayChange() && (
        <Chip icon="camera" label={t("Foto hinzufügen")} onClick={() => addPhoto(site)} />
      )}
      <Chip
        icon="check"
        label={t("Zu bearbeiten")}
        n={openTasks(tasks).length}
        onClick={beginTask}
      />
      <Chip icon="folder" label={t("Dokumente")} n={current} onClick={() => jumpTo("docs")} />
    </nav>
  );
}

interface ChipProps {
  icon: IconName;
  label: string;
  /**
   * Left out or 0, no number is drawn, so an empty card has a chip with its label alone.
   */
  n?: number;
  onClick(): unknown;
}

function Chip({ icon, label, n = 0, onClick }: ChipProps) {
  return (
    <button type="button" class="chip" onClick={onClick}>
      <Icon name={icon} cls="sm" />
      {label}
      {n > 0 && <span class="n">{n}</span>}
    </button>
  );
}
