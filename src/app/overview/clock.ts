// The page may stay open over night: in the morning it shows the new day without being asked.

import { useEffect, useState } from "preact/hooks";
import { type ISODate, todayISO } from "../../core/base/dates.ts";
import type { TextKey } from "../base/i18n.ts";

/**
 * Ties the greetings to the translated texts: if one were missing there, read() would no longer
 * compile.
 */
type Greeting = Extract<TextKey, "Guten Morgen" | "Guten Tag" | "Guten Abend">;

const MINUTE = 60_000;

export interface Now {
  today: ISODate;
  greeting: Greeting;
}

function read(): Now {
  const hour = new Date().getHours();
  // Up to 10:59 it is morning, from 11:00 to 17:59 day, and from 18:00 evening; midnight starts
  // with morning again.
  const greeting = hour < 11 ? "Guten Morgen" : hour < 18 ? "Guten Tag" : "Guten Abend";
  return { today: todayISO(), greeting };
}

export function useNow(): Now {
  const [now, set] = useState(read);
  useEffect(() => {
    const look = () => {
      const next = read();
      // Giving back the old object lets Preact skip the render, so the check each minute costs
      // next to nothing while day and greeting stay the same.
      set((old) => (old.today === next.today && old.greeting === next.greeting ? old : next));
    };
    const timer = setInterval(look, MINUTE);
    // Browsers slow timers down in the background, so coming back to the window looks at once.
    addEventListener("focus", look);
    return () => {
      clearInterval(timer);
      removeEventListener("focus", look);
    };
  }, []);
  return now;
}
