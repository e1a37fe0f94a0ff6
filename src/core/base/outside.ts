/** Public services that the program asks or leads to. */
export const OUTSIDE = {
  map: "https://www.openstreetmap.org/",
  addresses: "https://nominatim.openstreetmap.org",
  weather: "https://api.brightsky.dev",
  /** Followed by a number it opens a message to it. */
  chat: "https://wa.me",
} as const;
