// Down payments and final invoices, in the editor.

import { join } from "../../views/editor/index.tsx";
import { DedCard } from "./deductions.tsx";
import { billDialog } from "./dialog.tsx";
import { PartialAlert } from "./note.tsx";

join({ bill: billDialog, BilledNote: PartialAlert, Deductions: DedCard });
