// The current country and language are the program's, not a test's: whatever one sets, the next finds them as before.

import { afterEach, beforeEach } from "vitest";
import { getHints, getLang, setHints, setLang } from "../src/core/base/i18n.ts";
import * as region from "../src/core/base/region.ts";

let before: () => void;

beforeEach(() => {
  const [land, lang, hints] = [region.code(), getLang(), getHints()];
  before = () => {
    region.set(land);
    setLang(lang);
    setHints(hints);
  };
});

afterEach(() => before());
