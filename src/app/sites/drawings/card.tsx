// The drawings of a site: the valid ones at hand, the older ones folded away.

import { fmtDate } from "../../../core/base/dates.ts";
import { joined } from "../../../core/base/text.ts";
import type { Drawing } from "../../../core/sites/drawing.ts";
import { isValid, PST, scaleText } from "../../../core/sites/register.ts";
import { t, tn } from "../../base/i18n.ts";
import { untilStored } from "../../files/dossier/filing.tsx";
import {
  Badge,
  Button,
  confirm,
  Icon,
  type MenuItem,
  MoreButton,
  pickFiles,
  useDrop,
} from "../../ui/index.tsx";
import type { PartProps } from "../joins.ts";
import { Card } from "../page/card.tsx";
import { mayChange } from "../records.ts";
import { editPlan, newVersion } from "./dialog.tsx";
import { ACCEPT, changePlan, remove, upload } from "./records.ts";
import { openExternal } from "./store.ts";
import { view } from "./viewer.tsx";
import "./drawings.css";

/**
 * Shows the drawings of one site as a card that is also a drop target for files. Dropped and
 * picked files take the same way through `uploadAndShow`, which stores them and may open the
 * viewer. The plans are split by `isValid` into two lists drawn by the same `Rows`, and the count
 * in the heading covers the valid ones alone. From a row the user opens the viewer or a menu whose
 * entries depend on whether the plan is valid. Changes go through the functions of `records.ts`
 * with the ids of site and plan, not by writing to the plan that was rendered.
 */
export function PlansCard({ site: { id, plans = [] } }: PartProps) {
  const { isOver, target } = useDrop(mayChange(), (files) => uploadAndShow(id, files));
  const valid = plans.filter(isValid);
  const archived = plans.filter((plan) => !isValid(plan));
  return (
    <div class={isOver ? "plans over" : "plans"} {...target}>
      <Card
        id="site-plans"
        title={t("Pläne")}
        count={valid.length}
        end={
          mayChange() && (
            <Button
              cls="btn-ghost btn-sm"
              icon="upload"
              onClick={async () => uploadAndShow(id, await pickFiles(ACCEPT))}
            >
              {t("Plan hochladen")}
            </Button>
          )
        }
      >
        {valid.length === 0 ? (
          <p class="none">
            {t(
              "Grundrisse, Schnitte oder Ansichten als PDF oder Bild hierher ziehen. Die App liest Maßstab und Raumflächen aus dem PDF; Längen und Flächen messen Sie direkt auf dem Plan – als Aufmaß fürs Angebot.",
            )}
          </p>
        ) : (
          <Rows siteId={id} plans={valid} />
        )}
        {archived.length > 0 && (
          <details class="archived">
            <summary>
              {tn(archived.length, "{n} archivierter Plan", "{n} archivierte Pläne")}
            </summary>
            <Rows siteId={id} plans={archived} />
          </details>
        )}
      </Card>
    </div>
  );
}

/**
 * The viewer opens only if exactly one plan came back. After two or more the user stays at the
 * list, and after none there is nothing to open.
 */
async function uploadAndShow(siteId: string, files: readonly File[]): Promise<void> {
  // Waits for the storing first, so `view` is not called for a plan that is still on its way.
  const [plan, ...more] = await untilStored(upload(siteId, files));
  if (plan && more.length === 0) view(siteId, plan.id);
}

/**
 * Draws valid and archived plans alike. A plan without a status gets the badge of "gueltig". The
 * menu is passed as a function, so its entries are built when `MoreButton` asks for them.
 */
function Rows({ siteId, plans }: { siteId: string; plans: readonly Drawing[] }) {
  return (
    <ul class="plan-rows">
      {plans.map((plan) => (
        <li key={plan.id}>
          <span class="plan-kind">{plan.kind === "pdf" ? "PDF" : <Icon name="image" />}</span>
          <span class="about">
            <span>
              <b>{joined(" · ", plan.no, plan.title)}</b>
              {plan.rev && <span class="tag">{t("Rev. {r}", { r: plan.rev })}</span>}
              <Badge tone={PST[plan.status ?? "gueltig"].tone}>
                {t(PST[plan.status ?? "gueltig"].label)}
              </Badge>
            </span>
            <small>{detailsOf(plan)}</small>
          </span>
          <Button cls="btn-secondary btn-sm" onClick={() => view(siteId, plan.id)}>
            {t("Öffnen")}
          </Button>
          {mayChange() && <MoreButton label={t("Aktionen")} items={() => actions(siteId, plan)} />}
        </li>
      ))}
    </ul>
  );
}

function detailsOf(plan: Drawing): string {
  const { pages, marks, date, note } = plan;
  // A scale with `n` is written as a ratio, so 50 gives "1:50"; one without `n` came from a known
  // stretch and has no ratio to show. Parts that do not apply go into `joined` as empty strings,
  // such as the page count of a plan with a single page.
  const scale = scaleText(plan);
  return joined(
    " · ",
    pages > 1 ? tn(pages, "{n} Seite", "{n} Seiten") : "",
    scale ? (scale.n ? `1:${scale.n}` : t("kalibriert")) : "",
    marks.length > 0 ? tn(marks.length, "{n} Messung", "{n} Messungen") : "",
    fmtDate(date),
    note,
  );
}

function actions(siteId: string, plan: Drawing): MenuItem[] {
  // Two steps: the first call fixes the status, the function it returns is the click handler. It
  // writes to `current`, which `changePlan` hands in, because `plan` may be older than what is
  // stored by then.
  const become = (status: NonNullable<Drawing["status"]>) => () =>
    changePlan(siteId, plan.id, (current) => Object.assign(current, { status }));
  // A new version can be uploaded for a valid plan only. An archived one must be marked as valid
  // again first, after which the menu offers the upload.
  const bySituation: MenuItem[] = isValid(plan)
    ? [
        {
          label: t("Neue Version hochladen"),
          icon: "upload",
          onClick: () => newVersion(siteId, plan),
        },
        { label: t("Archivieren"), icon: "archive", onClick: become("archiviert") },
      ]
    : [{ label: t("Wieder als gültig markieren"), icon: "check", onClick: become("gueltig") }];
  return [
    { label: t("Planangaben"), icon: "edit", onClick: () => editPlan(siteId, plan) },
    ...bySituation,
    {
      label: t("Mit anderem Programm öffnen"),
      icon: "external",
      onClick: () => openExternal(plan),
    },
    { divider: true },
    { label: t("Löschen"), icon: "trash", danger: true, onClick: () => ask(siteId, plan) },
  ];
}

/**
 * Kept apart from `remove` so that nothing is deleted before the answer is there. Any answer but
 * yes ends here without a change.
 */
async function ask(siteId: string, plan: Drawing): Promise<void> {
  const isSure = await confirm({
    title: t("Plan löschen?"),
    text: t("„{n}“ und seine Messungen werden gelöscht.", { n: plan.title }),
    ok: t("Löschen"),
    danger: true,
  });
  if (isSure) await remove(siteId, plan);
}
