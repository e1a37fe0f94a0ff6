export function RulesTab() {
  return null;
}

/** Where a site lies, or the firm without one. */
export function editGeo(_siteId?: string, _after?: () => void): void {}
