// The attachments of the document in the editor.

import { useEffect } from "preact/hooks";
import type { Annex, Doc } from "../../../core/documents/doc.ts";
import { canAppend, isPdf, toAppend } from "../../../core/documents/pictures/index.ts";
import { Failure } from "../../../core/failures.ts";
import { t } from "../../base/i18n.ts";
import { useSignals } from "../../base/signal.ts";
import * as files from "../../files/index.ts";
import { Button, Check, Icon, IconButton, pickFiles, tellFailure } from "../../ui/index.tsx";
import { Section } from "../editor/section.tsx";
import { edit, locked, work } from "../editor/work.ts";
import { langOf } from "../output/index.ts";
import { addAnnex, annexPages, faultOf, faultsFound, tellFaults } from "./annex.ts";

/**
 * `doc` is what gets drawn, but the handlers below don't use it: they ask `work()` again when they
 * run.
 */
interface CardProps {
  doc: Doc;
  isLocked: boolean;
}

/**
 * Unlocked, the card also appears without attachments, because the hint and the button for adding
 * one live in it. Locked and empty, it draws nothing.
 */
export function AnnexCard({ doc, isLocked }: CardProps) {
  useSignals(faultsFound.on);
  // Registered once because of the empty list. The handler therefore asks `work()` for the
  // document at the time of the call; `doc` from the first drawing would be outdated by then.
  useEffect(() => faultsFound.on(() => tellFaults(work().doc)), []);
  const { docs = [] } = doc;
  // Stands after both hooks, so that their number and order stay the same when `isLocked` or the
  // list changes.
  if (isLocked && docs.length === 0) return null;
  // Looked up by identity: `has(annex)` is true only for the very objects in `docs`, so a copy of
  // an attachment would count as not shown.
  const shown = new Set(toAppend(doc));
  return (
    <Section
      title="Anlagen"
      id="doc-annex"
      end={
        !isLocked && (
          <Button cls="btn-secondary btn-sm" icon="plus" onClick={attach}>
            {t("Dokument anhängen")}
          </Button>
        )
      }
    >
      {docs.length === 0 ? (
        <p class="hint">
          {t(
            "Z. B. Pläne, Regieberichte, Datenblätter: PDFs und Bilder kommen als Seiten hinter das Dokument, andere Dateien gehen mit der E-Mail mit.",
          )}
        </p>
      ) : (
        <ul class="annex">
          {docs.map((annex) => (
            <Row key={annex.id} annex={annex} isShown={shown.has(annex)} isLocked={isLocked} />
          ))}
        </ul>
      )}
    </Section>
  );
}

interface RowProps {
  annex: Annex;
  isShown: boolean;
  isLocked: boolean;
}

function Row({ annex, isShown, isLocked }: RowProps) {
  const { id, mime, size, ext } = annex;
  // Only the attachment with this id is replaced by a copy; the others stay the same objects in
  // the same order.
  const show = (pdf: boolean) => {
    change((docs) => docs.map((each) => (each.id === id ? { ...each, pdf } : each)));
    drawAhead();
  };
  const remove = () => {
    change((docs) => docs.filter((each) => each.id !== id));
    drawAhead();
  };
  // An empty title falls back to the file name as well, which `??` would not do.
  const name = annex.title || annex.name;
  // A fault matters only for pages that go into the PDF. For the others this is `false`, which
  // draws nothing.
  const fault = isShown && faultOf(annex);
  const isPicture = mime.startsWith("image/");
  return (
    <li>
      <Icon name={isPdf(annex) ? "file" : isPicture ? "image" : "clipboard"} />
      <div>
        <b title={name}>{name}</b>
        <small>{`${files.size(size)} · ${ext.toUpperCase()}`}</small>
        {fault && <small class="fault">{fault}</small>}
      </div>
      {canAppend(annex) ? (
        <span title={t("Die Seiten werden hinter dem Dokument ins PDF eingefügt.")}>
          <Check checked={isShown} disabled={isLocked} onChange={show}>
            {t("ins PDF")}
          </Check>
        </span>
      ) : (
        <span class="hint">{t("nur per E-Mail")}</span>
      )}
      <Button cls="btn-ghost btn-sm" icon="eye" onClick={() => files.open(annex)}>
        {t("Öffnen")}
      </Button>
      {!isLocked && (
        <IconButton icon="trash" label={t("Entfernen")} cls="btn-ghost btn-sm" onClick={remove} />
      )}
    </li>
  );
}

/**
 * Starts from the list as it is now, not as it was drawn, so changes that follow one another build
 * on each other. An empty list becomes `undefined`: removing the only attachment leaves no `docs`
 * instead of `[]`.
 */
function change(run: (docs: readonly Annex[]) => Annex[]): void {
  const docs = run(work().doc.docs ?? []);
  edit({ docs: docs.length > 0 ? docs : undefined });
}

/** Draws the pages ahead: the user hears at once what can't go into the PDF, and doesn't wait for it later. */
function drawAhead(): void {
  // Held for the whole run, so that faults are told for the document whose pages were drawn.
  const { doc } = work();
  // He may have left the editor by then.
  void annexPages(doc, langOf(doc)).then(() => tellFaults(doc));
}

/**
 * Takes the files one after the other. When the second of three fails, its failure is told with
 * its name, and the first and third are still attached.
 */
async function attach(): Promise<void> {
  // Read before the file dialog opens; everything after it may take a while.
  const { id } = work().doc;
  for (const file of await pickFiles()) {
    try {
      const annex = await addAnnex(file);
      // Somebody may have gone on to another document, or sent this one.
      if (work().doc.id !== id) throw new Failure("doc:gone");
      // There is no `await` between these checks and `change`, so the document can't be switched
      // or locked in between.
      if (locked()) throw new Failure("doc:locked");
      change((docs) => [...docs, annex]);
    } catch (error) {
      tellFailure(error, file.name);
    }
  }
  // Once after the loop, not for each file.
  drawAhead();
}
