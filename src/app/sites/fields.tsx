// Fields that several dialogs of the sites have in common.

import type { ComponentChildren } from "preact";
import { useMemo, useRef } from "preact/hooks";
import { type ISODate, parseISO } from "../../core/base/dates.ts";
import { joined } from "../../core/base/text.ts";
import { customerRows } from "../../core/sales/customers.ts";
import { label, selectable } from "../../core/sites/site.ts";
import type { Employee } from "../../core/staff/employee.ts";
import { byName, isActive } from "../../core/staff/month.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { Select, WEEKDAYS } from "../ui/index.tsx";

/** The choices of a site selector; `current` is one of them even when the site is finished. */
export function siteOptions(current = ""): [id: string, label: string][] {
  const sites = selectable(firm().sites, current);
  return [
    ["", t("— ohne Baustelle —")],
    ...sites.map((site): [string, string] => [site.id, label(site)]),
  ];
}

/** Who can be sent somewhere, and whoever is chosen already. */
export function staff(chosen: readonly string[] = []): Employee[] {
  return firm()
    .employees.filter((employee) => isActive(employee) || chosen.includes(employee.id))
    .sort(byName);
}

interface CustomerProps {
  value: string;
  onChange(id: string): void;
  /** What stands before the customers. */
  first?: readonly (readonly [id: string, label: string])[];
}

/** Thousands of choices are neither sorted nor drawn again at every key. */
export function CustomerSelect({ value, onChange, first }: CustomerProps) {
  const { customers } = firm();
  const others = first ?? [["", t("— kein Kunde —")] as const];
  const choices = useMemo(
    () => [
      ...others,
      ...customerRows(customers).map(
        ({ customer, name }) => [customer.id, joined(" · ", name, customer.city)] as const,
      ),
    ],
    [customers, customers.length, others.join()],
  );
  const choose = useRef(onChange);
  choose.current = onChange;
  return useMemo(
    () => (
      <Select
        name="customerId"
        value={value}
        choices={choices}
        onChange={(id) => choose.current(id)}
      />
    ),
    [value, choices],
  );
}

/** A field with its unit inside. */
export function WithUnit({ unit, children }: { unit: string; children: ComponentChildren }) {
  return (
    <span class="with-unit" style={{ "--unit": `${unit.length}ch` }}>
      {children}
      <i>{unit}</i>
    </span>
  );
}

export function weekday(day: ISODate): string {
  return t(WEEKDAYS[(parseISO(day).getDay() + 6) % 7] ?? "Mo");
}
