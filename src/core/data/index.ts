// The firm database: its shape, its new records, its numbers and its vocabulary.

export { newDoc, newItem, STATUS, TYPE_LABEL, TYPES } from "../documents/doc.ts";
export { ADDR_KEYS, type AddrMode, addrMode, billTo, hasAddr } from "../sales/address.ts";
export { custName, custSub, newCustomer } from "../sales/customer.ts";
export { EVENT_KINDS, newEvent } from "../sites/event.ts";
export { newReport } from "../sites/report.ts";
export { newSite, SITE_STATUS } from "../sites/site.ts";
export { empName, newEmployee, setOpenFirm } from "../staff/employee.ts";
export { applyCountry, asIssuedIn } from "./country.ts";
export { inLang, itemsInLang, langOf, usesFr } from "./language.ts";
export { emptyData, migrate } from "./migrate.ts";
export {
  firstFree,
  formatNumber,
  isLastNumber,
  keepCounting,
  type NextNumber,
  type NumberPool,
  nextRunning,
  peekNumber,
  releaseNumber,
  setNumberPool,
  takeNumber,
} from "./numbers.ts";
export { addSamples, CATALOG_VERSION, seedCatalog, seedItem } from "./seeds/index.ts";
export { defaultSettings } from "./settings.ts";
export { addHistory, isRevenue, paidDate, status } from "./status.ts";
export {
  BRANCHES,
  branchOf,
  CATEGORIES,
  type Category,
  isBranch,
  type Tone,
  UNITS,
  type Unit,
} from "./tables.ts";
