// Before something delicate the signed-in user shows that it is still he who sits there.

import type { ComponentChildren } from "preact";
import { t } from "../../base/i18n.ts";
import { verify } from "../../data/session.ts";
import { $, bindTo, Err, Field, modal, PwField } from "../../ui/index.tsx";

/** True once he has typed his password. */
export function confirmPassword(
  title: ComponentChildren,
  reason?: ComponentChildren,
): Promise<boolean> {
  // Both values live outside `body`, which is a function, so a redraw after a failed check reads
  // the present ones instead of starting over.
  const typed = { password: "" };
  let fault = "";
  return new Promise((resolve) => {
    const dialog = modal({
      title,
      size: "sm",
      enter: true,
      body: () => (
        <>
          {reason}
          <Field label={t("Ihr aktuelles Passwort")}>
            <PwField {...bindTo(typed)("password")} />
          </Field>
          <Err text={fault} />
        </>
      ),
      actions: [
        { label: t("Abbrechen") },
        {
          label: t("Bestätigen"),
          cls: "btn-primary",
          busy: t("Prüfe …"),
          async onClick(close) {
            if (await verify(typed.password)) return close(true);
            // `fault` is a plain variable, not component state: setting it draws nothing, so
            // `update` has to follow.
            fault = t("Passwort falsch. Bitte erneut versuchen.");
            dialog.update();
            $("input", dialog.el)?.focus();
          },
        },
      ],
      // Only `close(true)` after a successful check yields true. Cancelling closes without that
      // value and resolves to false, so the caller always gets an answer.
      onClose: (value) => resolve(value === true),
    });
  });
}
