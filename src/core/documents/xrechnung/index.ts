// Invoices as data after EN 16931, in the syntax Cross Industry Invoice: as a file of its own for
// public customers (XRechnung), and inside the PDF for everybody (ZUGFeRD, Factur-X).

export { build } from "./build.ts";
export { check } from "./check.ts";
export { countryCode, PROFILE, PROFILE_EN, type Profile, UNIT, unitCode } from "./codes.ts";
