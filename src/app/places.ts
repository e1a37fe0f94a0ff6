// Towns by their postcodes. The tables are large; whoever brings them registers here.

type CityOf = (zip: string) => string;

let find: CityOf = () => "";

export function setCityOf(look: CityOf): void {
  find = look;
}

/** "" for a postcode that nobody knows. */
export function cityOf(zip: string): string {
  return find(zip);
}
