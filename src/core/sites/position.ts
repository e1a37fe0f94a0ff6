/** Where a firm or a site lies on the map. */
export interface Position {
  lat: number;
  lon: number;
  /** A map's search, somebody's hand, or the stamp of a phone. */
  src: "osm" | "manual" | "stempel";
  at: number;
  by: string;
  name?: string;
}
