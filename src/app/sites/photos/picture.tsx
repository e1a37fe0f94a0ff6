import { useEffect, useState } from "preact/hooks";
import type { Photo } from "../../../core/sites/photo.ts";
import { arrived } from "../../data/folder.ts";
import { url } from "./store.ts";

/** Undefined while it is read, null when there is none. */
export function useAddress(photo: Photo): string | null | undefined {
  const [address, setAddress] = useState<string | null>();
  useEffect(() => {
    let isHere = true;
    const tell = (found: string | null) => isHere && setAddress(found);
    const load = () => void url(photo).then(tell, () => tell(null));
    load();
    const stop = arrived.on(load);
    return () => {
      isHere = false;
      stop();
    };
  }, [photo.id]);
  return address;
}

/** Stays empty and dim while its file can't be found. */
export function Picture({ photo }: { photo: Photo }) {
  const address = useAddress(photo);
  if (address === null) return <span class="missing" />;
  return address ? <img src={address} alt="" decoding="async" /> : null;
}
