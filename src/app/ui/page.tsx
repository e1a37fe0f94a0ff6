// What stands above a list: its name and actions, its filters and its search.

import type { ComponentChildren } from "preact";
import { T, t } from "../base/i18n.ts";
import { Chips, type ChoiceProps } from "./buttons.tsx";
import { SearchInput } from "./search.tsx";

interface HeadProps {
  title: Parameters<typeof T>[0]["k"];
  sub: ComponentChildren;
  subCls?: string;
  /** Actions, at the right of the title. */
  children?: ComponentChildren;
}

export function PageHead({ title, sub, subCls = "", children }: HeadProps) {
  return (
    <div class="page-head">
      <div class="title">
        <h1>
          <T k={title} />
        </h1>
        <p class={`sub ${subCls}`}>{sub}</p>
      </div>
      {children}
    </div>
  );
}

interface FilterProps<Value> extends ChoiceProps<Value> {
  q: string;
  placeholder?: string;
  onSearch(q: string): void;
  /** Further filters, before the search. */
  children?: ComponentChildren;
}

export function Filters<Value>(props: FilterProps<Value>) {
  const { cls = "", q, placeholder = t("Suchen …"), onSearch, children, ...chips } = props;
  return (
    <div class={`tools ${cls}`}>
      <Chips<Value> {...chips} />
      <div class="end">
        {children}
        <SearchInput value={q} placeholder={placeholder} onChange={onSearch} />
      </div>
    </div>
  );
}
