// Everything that stands between the start of the page and the signed-in program.

export { type Demo, demoOffer, offerDemo } from "../data/profiles.ts";
export { lock } from "../frame/passwords/lock.tsx";
export { RecoveryCode } from "../frame/passwords/recoveryCode.tsx";
export { Meter, passwordFault, strength } from "../frame/passwords/strength.tsx";
export { initials } from "../ui/index.tsx";
export { chooseLang, mount } from "./frame.tsx";
export { login } from "./login.tsx";
export { Preparing, setup } from "./setup.tsx";
export { restoreChoice, startDemo } from "./ways.tsx";
