// The program as a whole, by one name: for support and for tests from outside.

import "./keys.ts";

export { applyTheme, setLang, themePref } from "./appearance.ts";
export { refreshBanner } from "./banner.tsx";
export { boot, start } from "./boot.tsx";
export { touch } from "./idle.ts";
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
} from "./router.tsx";
export { counts, shell } from "./shell/index.tsx";
