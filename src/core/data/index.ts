// The firm database: its shape, its new records, its numbers and its vocabulary.

export { applyCountry } from "./country.ts";
export {
  newCustomer,
  newDoc,
  newEmployee,
  newEvent,
  newItem,
  newReport,
  newSite,
  setOpenFirm,
} from "./factories.ts";
export { inLang, itemsInLang, langOf, usesFr } from "./language.ts";
export { emptyData, migrate } from "./migrate.ts";
export {
  ADDR_KEYS,
  type AddrMode,
  addrMode,
  billTo,
  custName,
  custSub,
  empName,
  hasAddr,
} from "./names.ts";
export {
  firstFree,
  formatNumber,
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
  EVENT_KINDS,
  isBranch,
  SITE_STATUS,
  STATUS,
  type Tone,
  TYPE_LABEL,
  TYPES,
  UNITS,
  type Unit,
} from "./tables.ts";
