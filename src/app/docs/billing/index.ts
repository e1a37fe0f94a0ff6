// Down payments and final invoices, in the editor.

import { join } from "../../views/editor/index.tsx";
import { Deductions } from "./deductions.tsx";
import { bill } from "./dialog.tsx";
import { BilledNote } from "./note.tsx";

join({ bill, BilledNote, Deductions });
