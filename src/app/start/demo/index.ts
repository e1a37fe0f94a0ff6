// The demo firm: offered as soon as the program is there, made only for whoever wants to see it.

import { offerDemo } from "../../data/profiles.ts";

const ACCESS = { username: "tryx", password: "tryx" };

offerDemo({
  password: ACCESS.password,
  async install(lang) {
    const { install } = await import("./install.ts");
    await install(lang, ACCESS);
  },
});
