// Asks how long a stretch of a drawing is in reality.

import { fmtNum } from "../../../core/base/money.ts";
import { calibrate, type Point } from "../../../core/sites/measure.ts";
import { t } from "../../base/i18n.ts";
import { Err, Field, Icon, modal, NumberInput } from "../../ui/index.tsx";

/** `then` gets the metres in a unit of the drawing. */
export function askLength(a: Point, b: Point, then: (m: number) => void): void {
  // Both variables live as long as this one dialog. `body` is a function and reads them anew
  // whenever it is called, so a changed `failure` shows after `dialog.update()`.
  let metres = 0;
  let failure = "";
  const dialog = modal({
    size: "sm",
    title: (
      <>
        <Icon name="ruler" />
        {t("Maßstab kalibrieren")}
      </>
    ),
    body: () => (
      <>
        <p class="muted">
          {t("Wie lang ist die Strecke zwischen den beiden Punkten in Wirklichkeit?")}
        </p>
        <Field label={t("Länge in Metern")}>
          <NumberInput
            value={metres}
            blank={0}
            placeholder={t("z. B. {e}", { e: fmtNum(5, 2, 2) })}
            onChange={(typed) => {
              metres = typed;
            }}
          />
        </Field>
        <Err text={failure} />
      </>
    ),
    actions: [
      { label: t("Abbrechen") },
      {
        label: t("Übernehmen"),
        cls: "btn-primary",
        onClick(close) {
          // An untouched field leaves `metres` at 0. When `calibrate` answers null, the dialog
          // stays open with the message and the user can try again.
          const m = calibrate(a, b, metres);
          if (m === null) {
            failure = t("Bitte eine Länge größer 0 angeben.");
            dialog.update();
            return;
          }
          // Only this path reaches `then`, and just once the dialog was told to close. Cancelling
          // calls nothing.
          close();
          then(m);
        },
      },
    ],
  });
}
