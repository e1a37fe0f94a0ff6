// Everything that stands between the start of the page and the signed-in program.

export { type Demo, demoOffer, offerDemo } from "../profiles.ts";
export { initials } from "../ui/index.tsx";
export { chooseLang, mount } from "./frame.tsx";
export { lock } from "./lock.tsx";
export { login } from "./login.tsx";
export { RecoveryCode } from "./recoveryCode.tsx";
export { Preparing, setup } from "./setup.tsx";
export { Meter, passwordFault, strength } from "./strength.tsx";
export { addRestore, restoreChoice, startDemo } from "./ways.tsx";
