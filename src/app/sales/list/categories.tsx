// Narrows the offers to one category, and leads to what can be done with it.

import { t } from "../../base/i18n.ts";
import { readOnly } from "../../data/session.ts";
import { Button, Chips, type Choice, Icon } from "../../ui/index.tsx";
import * as cats from "../categories/index.ts";

interface CategoryBarProps {
  /** A category, "-" for offers without one, "" for all. */
  value: string;
  onChange(value: string): void;
}

/**
 * Holds no state of its own: the chosen value comes in and each choice goes out through
 * `onChange`. The link for a new offer needs a category that exists, so it is missing for "all"
 * and "without".
 */
export function CategoryBar({ value, onChange }: CategoryBarProps) {
  const all = cats.all();
  // With no categories and no right to write there is nothing to pick or to set up. Whoever may
  // write still gets the bar, for its button to create the first ones.
  if (all.length === 0 && readOnly()) return null;
  // A count of 0 is passed as undefined, so that no figure is handed over for an empty category.
  const choices: Choice<string>[] = [
    { value: "", label: t("Alle Kategorien") },
    ...all.map(({ id, name, color }) => ({
      value: id,
      label: (
        <>
          <i class="colour" style={{ background: color }} />
          {name}
        </>
      ),
      more: cats.offersOf(id).length || undefined,
    })),
  ];
  // Without categories this choice would name the same offers as "all".
  if (all.length > 0) choices.push({ value: "-", label: t("ohne Kategorie") });
  return (
    <div class="tools cat-bar">
      <Icon name="tag" />
      <Chips<string>
        label={t("Angebotskategorien")}
        value={value}
        choices={choices}
        onChange={onChange}
      />
      {!readOnly() && (
        <div class="end">
          {cats.get(value) && (
            <a class="btn btn-ghost btn-sm" href={`#/neu/angebot?kat=${value}`}>
              <Icon name="plus" />
              {t("Angebot in dieser Kategorie")}
            </a>
          )}
          <Button cls="btn-ghost btn-sm" icon="edit" onClick={() => void cats.manage()}>
            {all.length > 0 ? t("Kategorien verwalten") : t("Kategorien anlegen")}
          </Button>
        </div>
      )}
    </div>
  );
}
