// Questions for what the firm buys and has to pay, and for whom it has to call.

import type { Concept } from "../concepts.ts";
import { areOurDebts, isPaidByUs } from "../ours.ts";
import { anyWord, pattern } from "../patterns.ts";
import { period } from "../period/period.ts";
import { type Aim, type Asked, isRankedBy } from "./asked.ts";
import { areReceived, asksForProgress, asksFromWhom } from "./phrases.ts";

const COSTS = [...["price", "spent", "paid", "expenses", "invoice", "offer", "money"]] as Concept[];

const OURS = pattern`
  ^\W*(?:
    (?:welche|wie viele) lieferanten(?: haben|\W*$)|(?:wer sind|liste) unsere|qui sont (?:nos|mes)
    |(?:quels|combien de) fournisseurs(?: (?:a|on a|avons)|\W*$)
    |(?:cil[eë]t|sa) furnitor\p{L}*(?: (?:i )?k(?:emi|ena)|\W*$)
    |(?:cil[eë]t|kush) jan[eë] furnitor|(?:(?:unsere|alle) )?lieferanten(?:liste)?\W*$
    |(?:(?:nos|tous les) )?fournisseurs\W*$|furnitor[eë]t(?: tan[eë])?\W*$
  )`;
const PHONE_BILL = anyWord`
  telefonrechnung, factures? (?:de |du )?(?:téléphone|internet),
  fatur\p{L}* (?:e |s[eë] )?(?:telefonit|internetit)`;

const CALLS = anyWord`
  anrufen, anzurufen, nachtelefonieren, nachfassen, nachhaken, appeler, rappeler, thirr\p{L}*,
  therras`;

const NOT_OF_WORKS = [
  ...["offer", "invoice", "paid", "payin", "owes", "money", "budget", "revenue", "calendar"],
  ...["contact", "reports", "bills", "overdue", "hours"],
] as Concept[];

/** "Wer liefert uns das Werkzeug?" */
const SUPPLIES = anyWord`(?:be)?liefert uns, nous (?:fournit|vend), na (?:shet|furnizon)`;

export function bySupplier({
  question,
  said,
  saysAny,
  best,
  cust,
  emp,
  site,
  doc,
  supplier,
}: Asked): Aim {
  // "Wen muss ich heute anrufen?", "Bei welchen Kunden müssen wir nachfassen?"
  const isToCall =
    said.has("waiting") && saysAny("who", "person", "customer") && CALLS.test(question);
  if (isToCall && !cust && !emp && !site && !saysAny("invoice", "paid")) return "offer.waiting";
  if (supplier) return "bills";
  // "Wie weit sind wir bei Faller?"
  const isOfWorks = !NOT_OF_WORKS.some((one) => said.has(one)) && !saysAny("vehicle", "absent");
  if (!emp && isOfWorks && asksForProgress(question)) return site ? "site" : "sites.active";
  // "Was haben wir für die Büroetage gekauft?", but not "Was hat Faller gekauft?"
  const isPurchase =
    said.has("bought") &&
    !saysAny("buy", "vehicle", "offer", "customer") &&
    (!said.has("person") ||
      SUPPLIES.test(question) ||
      (isRankedBy(said) && asksFromWhom(question)));
  // "Was haben wir diesen Monat an Material gebraucht?"
  const isOfUse = !best || best.id === "calendar" || best.id === "price";
  if (
    said.has("material") &&
    isOfUse &&
    !cust &&
    !emp &&
    period(question) &&
    saysAny("what", "count")
  )
    return site ? "site.budget" : "bills";
  // "Was kosten uns die Subunternehmer dieses Jahr?"
  if (said.has("subs") && !emp && saysAny("spent", "price", "expenses", "budget", "paid"))
    return "site.budget";
  // "Haben wir eine Gutschrift bekommen?"
  const isCredit = said.has("credit") && saysAny("sent", "supplier");
  if (isCredit && !cust && !saysAny("create", "invoice")) return "bills";
  if (isPurchase && !emp && (site || !cust)) return site ? "site.budget" : "bills";
  // "Wer wartet noch auf Schuhe?", but not "Was haben die Schuhe gekostet?"
  const isOwed = said.has("bills") && !said.has("person");
  if (said.has("clothes") && !isOwed && !saysAny(...COSTS)) return "clothes";
  if (said.has("clothes") && said.has("spent")) return null;
  if (doc && best?.id !== "offer.draft") return "doc";
  // "Hat er die Anzahlung überwiesen?"
  if (cust && said.has("deposit") && (!said.has("invoice") || saysAny("paid", "payin")))
    return "payments";
  // "Acomptes reçus"
  if (said.has("deposit") && saysAny("sent", "payin") && !saysAny("invoice", "offer", "obliged"))
    return "payments";
  // "Was muss ich zahlen?", but not "Kush duhet me pagu?", which asks for others.
  const isOurs = !cust && !saysAny("customer", "pay") && (said.has("whom") || !said.has("person"));
  const mustPay = isOurs && said.has("paid") && saysAny("must", "obliged");
  // "Haben wir die Versicherung bezahlt?"
  const paysFor = !cust && said.has("paid") && saysAny("insured", "leased", "garage");
  const owesSupplier =
    said.has("supplier") && saysAny("invoice", "paid", "open", "owes", "overdue");
  const checks = said.has("check") && said.has("invoice");
  const isReceived = !cust && !saysAny("customer", "money") && areReceived(question);
  const isBill = (said.has("bills") || isReceived) && !saysAny("unbilled", "pay");
  // "Welche Lieferanten haben wir?"
  const listsSuppliers = said.has("supplier") && OURS.test(question);
  // "Sa e kemi faturën e telefonit?"
  const isOfPhone = !cust && !emp && said.has("invoice") && PHONE_BILL.test(question);
  // "Welcher Lieferant kostet uns am meisten?"
  const ranksSuppliers = said.has("supplier") && isRankedBy(said);
  // "À qui doit-on le plus d'argent ?"
  const owesOthers =
    isOurs && said.has("whom") && said.has("owes") && !saysAny("invoice", "claims");
  const owesItself = !cust && !said.has("customer") && areOurDebts(question);
  if (
    isBill ||
    owesItself ||
    owesOthers ||
    mustPay ||
    paysFor ||
    owesSupplier ||
    checks ||
    ranksSuppliers ||
    listsSuppliers ||
    isOfPhone
  )
    return "bills";
  // Wages stand in no bill.
  const isOfOthers = cust || site || said.has("customer") || said.has("pay");
  if (!isOfOthers && isPaidByUs(question)) return "bills";
  return undefined;
}
