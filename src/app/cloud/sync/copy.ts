// A copy of what this computer has, before the firm's state takes its place.

import { stamp } from "../../../core/base/dates.ts";
import { Failure } from "../../../core/failures.ts";
import { host } from "../../base/host.ts";
import { build } from "../../data/backup.tsx";
import { flush } from "../../data/saving/index.ts";
import { download } from "../../ui/index.tsx";

export async function keepCopy(): Promise<void> {
  if (!(await flush())) throw new Failure("firm:unsaved");
  const name = `Pelmor_Sicherung_vor_Abgleich_${stamp()}.json`;
  const copy = await build();
  const bridge = host();
  if (!bridge) await download(copy, name);
  else await bridge.writeFile(`Sicherungen/${name}`, new Uint8Array(await copy.arrayBuffer()));
}
