// What is reported to the social insurances for an employee: a tab of his dossier.

import { openCases } from "../../../core/staff/cases.ts";
import { join } from "../joins.ts";
import { CasesCard } from "./card.tsx";

join({ cases: { Card: CasesCard, count: (employee) => openCases(employee).length } });
