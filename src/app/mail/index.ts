// Sends mail from any screen: through the firm's own account, or else with the user's mail program.

import { compose } from "./compose.tsx";
import { type MailRequest, mailto, ready } from "./deliver.ts";

export { compose } from "./compose.tsx";
export { deliver, type MailRequest, mailto, ready } from "./deliver.ts";
export { PROVIDERS } from "./providers.ts";
export { MailCard } from "./settings.tsx";

export interface Sent {
  /** The recipients as they were typed. */
  to: string;
  /** Whether it went to the user's mail program: nobody knows what became of it. */
  mailto?: true;
}

export async function open(request: MailRequest): Promise<Sent | false> {
  if (ready()) return compose(request);
  await mailto(request);
  return { to: request.to ?? "", mailto: true };
}
