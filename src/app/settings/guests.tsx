// Tabs that other domains fill.

import { t } from "../base/i18n.ts";
import { Card } from "../frame/settings/fields.tsx";
import { MailCard } from "../mail/index.ts";

/**
 * Frames the mail domain's own card with a title and an explanation; it has no state or logic of
 * its own.
 */
export function MailTab() {
  return (
    <Card
      icon="mail"
      title={t("E-Mail-Versand")}
      text={t(
        "Ihr eigenes Postfach: Kunden sehen Ihre Adresse als Absender, Antworten kommen bei Ihnen an.",
      )}
    >
      <MailCard />
    </Card>
  );
}
