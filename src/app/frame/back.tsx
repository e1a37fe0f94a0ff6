// The way back from the page of one record, and what stands there when the record is gone.

import { t } from "../base/i18n.ts";
import { Empty, Icon, type IconName } from "../ui/index.tsx";

interface BackProps {
  to: string;
  /** Where it leads, if that is more than back. */
  title?: string;
}

export function Back({ to, title = t("Zurück") }: BackProps) {
  return (
    <a class="btn btn-ghost btn-icon back" href={to} title={title} aria-label={title}>
      <Icon name="arrowLeft" />
    </a>
  );
}

interface GoneProps {
  icon: IconName;
  title: string;
  text?: string;
  to: string;
  /** The words of the button. */
  back?: string;
}

export function Gone({ icon, title, text, to, back = t("Zurück") }: GoneProps) {
  return (
    <div class="page">
      <div class="card">
        <Empty icon={icon} title={title} {...(text && { text })}>
          <a class="btn btn-secondary" href={to}>
            {back}
          </a>
        </Empty>
      </div>
    </div>
  );
}
