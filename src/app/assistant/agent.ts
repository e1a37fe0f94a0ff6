// Answers AI assistants on this computer, as the user who is signed in. They look things up and write drafts of offers;
// nothing they do reaches a customer.

import {
  draftOffer,
  findCustomers,
  findServices,
  listDocs,
  METHODS,
  type Method,
  openInvoices,
  outline,
  type Params,
  Refusal,
} from "../../core/assistant/requests.ts";
import { isRecord } from "../../core/base/records.ts";
import type { FirmData } from "../../core/data/firm.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { custName } from "../../core/sales/customer.ts";
import { VERSION } from "../base/build.ts";
import { host } from "../base/host.ts";
import { t } from "../base/i18n.ts";
import { S } from "../base/state.ts";
import { canView, flush, isOver, readOnly, save } from "../data/session.ts";
import { unlocked } from "../frame/passwords/lock.tsx";
import { go } from "../frame/router.tsx";
import { toast } from "../ui/index.tsx";

export { METHODS };

const NOTICE_TIME = 12_000;

interface Answering {
  isAllowed(): boolean;
  answer(data: FirmData, params: Params): unknown;
}

const ANSWERS: Record<Method, Answering> = {
  status: { isAllowed: () => true, answer: outlineFirm },
  "customers.search": {
    isAllowed: () => canView("customers") || canView("list"),
    answer: findCustomers,
  },
  "catalog.search": {
    isAllowed: () => canView("catalog") || canView("editor"),
    answer: findServices,
  },
  "documents.list": { isAllowed: () => canView("list"), answer: listDocs },
  "invoices.open": { isAllowed: () => canView("list"), answer: openInvoices },
  "offers.createDraft": {
    isAllowed: () => canView("editor") && !readOnly(),
    answer: createDraft,
  },
};

export async function handle(method: string, params?: unknown): Promise<unknown> {
  const { data, user, locked } = S;
  if (!data || !user || locked || isOver()) {
    throw new Refusal("Pelmor ist gesperrt oder niemand ist angemeldet.", 423);
  }
  if (!isMethod(method)) throw new Refusal(`Unbekannte Methode: ${method}`, 404);
  const { isAllowed, answer } = ANSWERS[method];
  if (!isAllowed()) throw new Refusal("Das darf Ihre Benutzerrolle nicht sehen.", 403);
  return answer(data, isRecord(params) ? params : {});
}

function isMethod(name: string): name is Method {
  return (METHODS as readonly string[]).includes(name);
}

function outlineFirm({ settings, customers, docs }: FirmData) {
  return {
    firm: settings.company.name,
    user: S.user?.name ?? "",
    version: VERSION,
    customers: customers.length,
    documents: docs.length,
  };
}

async function createDraft(data: FirmData, params: Params) {
  const doc = draftOffer(data, params);
  data.docs.push(doc);
  save();
  // The program is mostly in the background now, where the pause before a write may become a long one.
  const isStored = await flush();
  announce(doc);
  return {
    ...outline(data, doc),
    url: `pelmor://dokument/${doc.id}`,
    note: isStored
      ? "Entwurf – bitte in Pelmor prüfen und speichern."
      : "Der Entwurf steht in Pelmor, konnte aber noch nicht gespeichert werden. Bitte dort nachsehen.",
  };
}

/** The user mostly works in another window, with the assistant: the notice stays until he is back and has unlocked. */
function announce({ id, cust }: Doc) {
  const close = toast(
    t("Der KI-Assistent hat einen Angebotsentwurf für {c} angelegt.", { c: custName(cust) }),
    {
      kind: "info",
      timeout: Number.POSITIVE_INFINITY,
      action: { label: t("Öffnen"), fn: () => go(`/dokument/${id}`) },
    },
  );
  const count = () => {
    if (!S.locked) return void setTimeout(close, NOTICE_TIME);
    const stop = unlocked.on(() => {
      stop();
      count();
    });
  };
  if (document.hasFocus()) count();
  else addEventListener("focus", count, { once: true });
}

/** Only the desktop program has a door for assistants. */
export const available = Boolean(host()?.onAgent);

host()?.onAgent(handle);
