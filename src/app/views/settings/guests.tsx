// Tabs that other domains fill.

import { t } from "../../i18n.ts";
import { Empty } from "../../ui/index.tsx";
import { Card } from "./fields.tsx";
import { providerOf } from "./providers.ts";

/**
 * The component is looked up on each render, so provide("mail", …) has to run before the tab is
 * drawn, not before this module loads.
 */
export function MailTab() {
  const Mail = providerOf("mail");
  if (!Mail) return null;
  return (
    <Card
      icon="mail"
      title={t("E-Mail-Versand")}
      text={t(
        "Ihr eigenes Postfach: Kunden sehen Ihre Adresse als Absender, Antworten kommen bei Ihnen an.",
      )}
    >
      <Mail />
    </Card>
  );
}

export function CloudTab() {
  const Cloud = providerOf("cloud");
  // A cloud component fills the tab alone and brings its own frame; the notice stands in without
  // one.
  if (Cloud) return <Cloud />;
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
