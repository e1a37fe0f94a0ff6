// The program as a whole, by one name: for support and for tests from outside.

import "../frame/keys.ts";

export { applyTheme, setLang, themePref } from "../data/appearance.ts";
export { refreshBanner } from "../frame/band.tsx";
export { touch } from "../frame/idle.ts";
export { counts, shell } from "../frame/index.tsx";
export {
  go,
  guarded,
  guardOk,
  logout,
  ROUTES,
  registerView,
  render,
  route,
  setGuard,
} from "../frame/router.tsx";
export { boot } from "./boot.tsx";
export { start } from "./enter.ts";
