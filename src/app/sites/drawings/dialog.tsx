// What a drawing is called, and its next version.

import { carryOver } from "../../../core/base/changes.ts";
import { byId } from "../../../core/base/records.ts";
import type { Drawing } from "../../../core/sites/drawing.ts";
import { nextRev, PST } from "../../../core/sites/register.ts";
import { t } from "../../base/i18n.ts";
import { type FormProps, recordDialog } from "../../data/recordDialog.tsx";
import { untilStored } from "../../files/dossier/filing.tsx";
import { Check, Field, GrowArea, pickFile, Select, TextInput } from "../../ui/index.tsx";
import { siteOf } from "../records.ts";
import { ACCEPT, changePlan, type Naming, replace } from "./records.ts";

/**
 * Two dialogs share this draft: one changes the details of a drawing, the other uploads its next
 * version. Both start from `namingOf`, show the fields of `Names` and clean the entries with
 * `tidy`. They part when storing: `editPlan` carries the entries over to the existing plan, while
 * `newVersion` passes the file and its naming to `replace`. Both look the plan up again before
 * they write, as it may have gone while the dialog was open.
 */
interface Draft extends Naming {
  status: NonNullable<Drawing["status"]>;
  tells: boolean;
}

/**
 * Missing details become empty strings, so that `tidy` can trim them without asking whether they
 * exist.
 */
const namingOf = ({ title, no = "", rev = "", note = "" }: Drawing): Naming => ({
  title,
  no,
  rev,
  note,
});

/** An empty title keeps the one that it had. */
function tidy(told: Draft, { title }: Drawing): Draft {
  // Number, revision and note may be emptied on purpose, so they have no fallback. `status` and
  // `tells` pass through unchanged.
  return {
    ...told,
    title: told.title.trim() || title,
    no: told.no.trim(),
    rev: told.rev.trim(),
    note: told.note.trim(),
  };
}

export function editPlan(siteId: string, plan: Drawing): void {
  // `opened` is the draft and later also the first argument of `carryOver`, beside the entries and
  // the plan as it then stands. `tells` is there because `Draft` requires it; `DataForm` has no
  // field for it.
  const opened = { ...namingOf(plan), status: plan.status ?? "gueltig", tells: false };
  recordDialog<Draft>({
    icon: "edit",
    title: t("Planangaben"),
    size: "sm",
    draft: opened,
    Form: DataForm,
    tidy: (told) => tidy(told, plan),
    store(told) {
      // Without the plan nothing is written, and undefined tells the caller that nothing was
      // stored.
      if (!byId(siteOf(siteId)?.plans, plan.id)) return undefined;
      changePlan(siteId, plan.id, (current) => carryOver<Partial<Drawing>>(opened, told, current));
      return told;
    },
  });
}

export async function newVersion(siteId: string, plan: Drawing): Promise<void> {
  const file = await pickFile(ACCEPT);
  // The file is picked before the dialog opens, so whoever cancels the picker sees no dialog at
  // all.
  if (!file) return;
  // Title and number carry over and the revision moves on. The note starts empty, because in this
  // form it says what is new and the old text would describe the version before.
  const naming = { ...namingOf(plan), rev: nextRev(plan.rev), note: "" };
  recordDialog<Draft>({
    icon: "upload",
    title: t("Neue Planversion"),
    size: "sm",
    draft: { ...naming, status: "gueltig", tells: true },
    Form: VersionForm,
    tidy: (told) => tidy(told, plan),
    async store(told) {
      if (!byId(siteOf(siteId)?.plans, plan.id)) return undefined;
      // `replace` takes the naming and `tells` as separate arguments, and the status is no part of
      // the naming, so both are split off.
      const { tells, status: _, ...fields } = told;
      await untilStored(replace(siteId, plan.id, file, fields, tells));
      return told;
    },
    saved: t("Neue Version gespeichert – die bisherige ist archiviert."),
    ok: t("Hochladen"),
    busy: t("Pläne werden gespeichert …"),
  });
}

/**
 * Returns a fragment without a wrapper, so the fields lie directly in the grid of the form that
 * uses them.
 */
function Names({ bind }: Pick<FormProps<Draft>, "bind">) {
  return (
    <>
      <Field label={t("Bezeichnung")} cls="c12">
        <TextInput {...bind("title")} />
      </Field>
      <Field label={t("Plannummer")} cls="c7">
        <TextInput {...bind("no")} placeholder={t("z. B. 2405-AR-102")} />
      </Field>
      <Field label={t("Revision / Index")} cls="c5">
        <TextInput {...bind("rev")} example="A" />
      </Field>
    </>
  );
}

function DataForm({ bind }: FormProps<Draft>) {
  return (
    <div class="grid">
      <Names bind={bind} />
      <Field label={t("Status")} cls="c12">
        <Select
          {...bind("status")}
          choices={[
            ["gueltig", t(PST.gueltig.label)],
            ["archiviert", t(PST.archiviert.label)],
          ]}
        />
      </Field>
      <Field label={t("Notiz")} hint={t("optional")} cls="c12">
        <GrowArea {...bind("note")} />
      </Field>
    </div>
  );
}

function VersionForm({ draft, bind, update }: FormProps<Draft>) {
  return (
    <div class="grid">
      <Names bind={bind} />
      <Field label={t("Was ist neu?")} hint={t("optional")} cls="c12">
        <GrowArea
          {...bind("note")}
          placeholder={t("z. B. Wand im Bad verschoben, Steckdosen ergänzt")}
        />
      </Field>
      <div class="c12">
        <Check
          checked={draft.tells}
          onChange={(tells) => {
            // This box is not tied to the draft by `bind`, so the handler stores the value and
            // asks for the redraw itself.
            draft.tells = tells;
            update();
          }}
        >
          {t("Bauleitung benachrichtigen")}
        </Check>
        <p class="hint">
          {t(
            "Die bisherige Version wird archiviert und bleibt unter „archivierte Pläne“ abrufbar.",
          )}
        </p>
      </div>
    </div>
  );
}
