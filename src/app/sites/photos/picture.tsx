import { useEffect, useState } from "preact/hooks";
import type { Photo } from "../../../core/sites/photo.ts";
import { url } from "./store.ts";

/** Undefined while it is read, null when there is none. */
export function useAddress(photo: Photo): string | null | undefined {
  const [address, setAddress] = useState<string | null>();
  useEffect(() => {
    let isHere = true;
    const tell = (found: string | null) => isHere && setAddress(found);
    url(photo).then(tell, () => tell(null));
    return () => {
      isHere = false;
    };
  }, [photo.id]);
  return address;
}
