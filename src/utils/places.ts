/** Returns the city of an address such as "12 Main St, Centro, Recife - PE, Brazil". */
export function GetCityFromCustomStringMap(place: string | null | undefined) {
  const parts = (place ?? '').split(',');
  const city = parts.length > 2 ? parts.at(-2) : parts.at(-1);
  return (city ?? '').split('-', 1).join().trim();
}
