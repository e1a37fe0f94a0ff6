// Tabs that other domains fill.

import { t } from "../base/i18n.ts";
import { Card } from "../frame/settings/fields.tsx";
import { MailCard } from "../mail/index.ts";
import { Empty } from "../ui/index.tsx";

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

export function CloudTab() {
  return (
    <section class="card">
      <Empty
        icon="cloud"
        title={t("Pelmor Cloud")}
        text={t("Dieser Bereich ist bald für Sie da.")}
      />
    </section>
  );
}
