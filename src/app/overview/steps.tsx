// The first steps of a new firm. The card goes when all are done, or when somebody closes it.

import { firstSteps, type Step } from "../../core/overview/steps.ts";
import { type TextKey, t } from "../base/i18n.ts";
import { firm, S } from "../base/state.ts";
import { readOnly, save } from "../data/session.ts";
import { Icon, IconButton } from "../ui/index.tsx";

/**
 * Leads a new firm through its first tasks, each a link to the place where it is done. firstSteps
 * decides from the data which are finished, and this table supplies text and address for each id;
 * its type demands an entry for every step there is. StepsCard splits the steps into a folded list
 * of finished ones and an open list, and disappears once all are done or it has been closed.
 */
const STEPS = {
  bank: ["Steuernummer und Bankverbindung eintragen", "/einstellungen/bank"],
  customer: ["Ersten Kunden anlegen", "/kunden?neu=1"],
  prices: ["Leistungen und Preise prüfen", "/leistungen"],
  offer: ["Erstes Angebot erstellen", "/neu/angebot"],
  backup: ["Datensicherung einrichten", "/einstellungen/sicherung"],
} as const satisfies Record<Step["id"], readonly [TextKey, string]>;

export function StepsCard() {
  const data = firm();
  // Without information about a backup the time of the last one counts as 0.
  const steps = firstSteps(data, S.meta?.backup.last ?? 0);
  const done = steps.filter(({ isDone }) => isDone);
  // This also catches an empty list of steps, as 0 equals 0, so the width of the progress bar is
  // never a division by zero.
  if (data.ui.onboardingDone || done.length === steps.length || readOnly()) return null;
  const hide = () => {
    // The mark is part of the firm's data, not of the user's. It needs save() after it to last.
    firm().ui.onboardingDone = true;
    save();
  };
  // Serves both lists. The number comes from the place among all steps, not in the list being
  // drawn: with the first and third done, the open ones keep 2, 4 and 5.
  const row = ({ id, isDone }: Step) => {
    const [label, address] = STEPS[id];
    return (
      <li key={id}>
        <a href={`#${address}`} class={isDone ? "done" : ""}>
          <span class="mark">
            {isDone ? <Icon name="check" /> : steps.findIndex((step) => step.id === id) + 1}
          </span>
          <span>{t(label)}</span>
          {!isDone && <Icon name="chevronRight" cls="sm" />}
        </a>
      </li>
    );
  };
  return (
    <section class="card first-steps">
      <h2>{t("Erste Schritte")}</h2>
      {done.length > 0 && (
        <details class="done-steps">
          <summary>
            {t("{a} von {b} erledigt", { a: done.length, b: steps.length })}
            <Icon name="chevronDown" cls="sm" />
          </summary>
          <ol class="popover menu open">{done.map(row)}</ol>
        </details>
      )}
      <div class="progress" aria-hidden="true">
        <i style={{ width: `${(done.length / steps.length) * 100}%` }} />
      </div>
      <ol>{steps.filter(({ isDone }) => !isDone).map(row)}</ol>
      <IconButton cls="btn-ghost btn-sm" icon="x" label={t("Ausblenden")} onClick={hide} />
    </section>
  );
}
