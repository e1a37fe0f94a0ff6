// The door for AI assistants on this computer: its switch, its key, and how an assistant is told about it.

import { useEffect, useState } from "preact/hooks";
import type { AgentStatus, KxNative } from "../../core/channels.ts";
import { host } from "../base/host.ts";
import { t } from "../base/i18n.ts";
import { needAdmin } from "../data/session.ts";
import { Card } from "../frame/settings/fields.tsx";
import { Facts } from "../frame/settings/lists.tsx";
import { attempt, Button, Switch, toast } from "../ui/index.tsx";

/**
 * Lets the user switch the local interface for AI assistants on and off, renew its key and copy
 * the configuration that an assistant needs. Without a bridge to the desktop program there is only
 * a card that says so. With one, a single status drives everything: each call to the bridge
 * answers with a whole new status, which replaces the old one, and the texts are derived from it.
 * The page thus shows what the host reports, not what was clicked.
 */
export function AssistantTab() {
  const bridge = host();
  return bridge ? (
    <Endpoint bridge={bridge} />
  ) : (
    <Card
      icon="bot"
      title={t("KI-Assistent")}
      text={t("Die Schnittstelle für KI-Assistenten gibt es nur im Windows-Programm von Pelmor.")}
    />
  );
}

function Endpoint({ bridge }: { bridge: KxNative }) {
  // Undefined until the host has answered for the first time. Until then the switch is off and
  // disabled and a loading text stands below it, so that nobody turns a state that is not known
  // yet.
  const [status, setStatus] = useState<AgentStatus>();
  // The empty dependency list asks the host once, when the card appears. After that the status
  // changes only through the two handlers below.
  useEffect(() => {
    void attempt(async () => setStatus(await bridge.agentInfo()));
  }, []);
  const turn = async (on: boolean) => {
    // Its result is not used, so it can stop the handler only by throwing. It therefore has to
    // come before the host is asked.
    needAdmin();
    // Set from the answer and not from the argument: if the call fails, the status stays as it
    // was.
    setStatus(await bridge.agentSet(on));
  };
  // A configuration that was copied earlier stays usable after this, because configOf() names the
  // access file and not the key itself.
  const renewKey = async () => {
    needAdmin();
    setStatus(await bridge.agentRotate());
    toast(t("Neuer Schlüssel erzeugt. Der Assistent liest ihn automatisch aus der Zugangsdatei."));
  };
  return (
    <Card
      icon="bot"
      title={t("KI-Assistent (Tobrin, Claude)")}
      text={t(
        "Erlaubt einem KI-Assistenten auf diesem Computer, Kunden und Leistungen zu suchen, offene Rechnungen zu nennen und Angebotsentwürfe anzulegen. Er kann nichts versenden, nichts löschen und keine Rechnung abschließen.",
      )}
    >
      <Switch
        checked={status?.enabled ?? false}
        disabled={!status}
        onChange={(on) => attempt(() => turn(on))}
        hint={t(
          "Nur auf diesem Computer erreichbar (127.0.0.1), geschützt mit einem geheimen Schlüssel.",
        )}
      >
        {t("Schnittstelle einschalten")}
      </Switch>
      {!status && <p class="muted">{t("Wird geladen …")}</p>}
      {status && !status.enabled && (
        <p class="muted">{t("Ausgeschaltet. Es ist keine Verbindung von außen möglich.")}</p>
      )}
      {status?.enabled && <Connection status={status} onRenew={renewKey} />}
    </Card>
  );
}

/**
 * Drawn only while the interface is enabled, which does not mean that it runs. The first row tells
 * the two apart, and the address is shown in either case.
 */
function Connection({ status, onRenew }: { status: AgentStatus; onRenew(): Promise<void> }) {
  const { running, port, file } = status;
  const config = configOf(status);
  return (
    <>
      <Facts
        facts={[
          [
            t("Status"),
            running ? (
              <span class="good">{t("läuft")}</span>
            ) : (
              <span class="bad">{t("nicht gestartet")}</span>
            ),
          ],
          [t("Adresse"), `http://127.0.0.1:${port}`],
          [t("Zugangsdatei"), file],
        ]}
      />
      <p class="part">{t("Für Claude Code / Tobrin (MCP-Server):")}</p>
      <pre class="code">{config}</pre>
      <p class="hint">
        {t(
          "Diesen Text fügen Sie in die Einstellungen des Assistenten für MCP-Server ein. Claude Code liest ihn aus der Datei .mcp.json in dem Ordner, in dem Sie es starten. Starten Sie den Assistenten danach neu.",
        )}
      </p>
      <div class="actions foot">
        <Button icon="copy" onClick={() => copy(config)}>
          {t("Kopieren")}
        </Button>
        <Button icon="key" onClick={onRenew}>
          {t("Neuen Schlüssel erzeugen")}
        </Button>
      </div>
    </>
  );
}

/** The program's executable is the script runtime itself. */
function configOf({ exe, mcp, file }: AgentStatus): string {
  // The name of this variable becomes the server's name under "mcpServers", so renaming it changes
  // the text that users paste. With exe "p.exe", mcp "m.js" and file "a.json" the entry holds the
  // command "p.exe", the one argument "m.js" and "a.json" as the environment variable.
  const pelmor = { command: exe, args: [mcp], env: { PELMOR_AGENT_FILE: file } };
  // JSON.stringify also doubles the backslashes of Windows paths. Text put together by hand would
  // need the same escaping to stay valid JSON.
  return JSON.stringify({ mcpServers: { pelmor } }, null, 2);
}

async function copy(text: string): Promise<void> {
  try {
    // Rejects when the browser refuses access to the clipboard. The catch then returns, so success
    // is not announced.
    await navigator.clipboard.writeText(text);
  } catch {
    // The text stands there to be marked by hand.
    return;
  }
  toast(t("Kopiert"));
}
