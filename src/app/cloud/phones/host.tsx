// The computer that fetches what phones send may be broken or sold. Then that is told, and another one takes its place.

import { useEffect, useState } from "preact/hooks";
import { fmtDate, toISO } from "../../../core/base/dates.ts";
import { t } from "../../base/i18n.ts";
import { isAdmin } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { Button, confirm, Note, toast } from "../../ui/index.tsx";
import { computerId, knowComputer } from "../sync/computer.ts";
import { isWanted, thisRun } from "./inbox.ts";
import { isHost, M } from "./own.ts";

/** A long weekend is no reason to worry. */
const LONG = 4 * 86_400_000;

/** 0 when nobody knows. */
function lastSeen(): number {
  const published = firm().employees.map(({ mobile }) => mobile?.pubAt ?? 0);
  return Math.max(M().hostAt ?? 0, ...published);
}

function aboutOther(): string {
  const seen = lastSeen();
  const d = seen ? fmtDate(toISO(new Date(seen))) : "—";
  return t("Ein anderer Computer holt die Meldungen vom Handy ab, zuletzt am {d}.", { d });
}

/** Somebody has asked for what is new, and is told whatever comes of it. */
export async function fetchNow(): Promise<void> {
  await knowComputer();
  if (isWanted() && !isHost() && !(await takesOver())) return;
  const { results, error } = await thisRun();
  if (error) throw error;
  if (results.length === 0) toast(t("Nichts Neues vom Handy."), { kind: "info" });
}

/** Answers whether this computer fetches from now on. */
async function takesOver(): Promise<boolean> {
  if (!isAdmin()) {
    toast(aboutOther(), { kind: "info" });
    return false;
  }
  const isSure = await confirm({
    title: t("Hier abholen?"),
    text: `${aboutOther()} ${t("Wird er nicht mehr benutzt, kann dieser Computer es übernehmen.")}`,
    ok: t("Hier abholen"),
  });
  if (isSure) {
    M().host = await knowComputer();
    save();
  }
  return isSure;
}

/** Tells when nobody has fetched anything for days. */
export function Unfetched() {
  // Right after the start this one would be taken for another.
  const [isKnown, setKnown] = useState(computerId() !== "");
  useEffect(() => void knowComputer().then(() => setKnown(true)), []);
  const isRest = Date.now() - lastSeen() < LONG;
  if (!isKnown || !isWanted() || isHost() || isRest) return null;
  return (
    <Note kind="warn" cls="alert">
      <b>{aboutOther()}</b>
      {isAdmin() && (
        <Button cls="btn-secondary btn-sm" onClick={fetchNow}>
          {t("Hier abholen")}
        </Button>
      )}
    </Note>
  );
}
