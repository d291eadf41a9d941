/** Locations of homes in the marketplace. There are enough homes for several pages. */
const places: [area: string, street: string, city: string, zip: string, latitude: number, longitude: number][] = [
  ['South Beach', 'Collins Avenue', 'Miami Beach', '33139', 25.7826, -80.1341],
  ['Little Havana', 'SW 8th Street', 'Miami', '33135', 25.7658, -80.2196],
  ['Coral Gables', 'Miracle Mile', 'Coral Gables', '33134', 25.7497, -80.2601],
  ['Edgewater', 'NE 2nd Avenue', 'Miami', '33137', 25.8062, -80.1911],
  ['Surfside', 'Harding Avenue', 'Surfside', '33154', 25.8784, -80.1256],
  ['Aventura', 'Biscayne Boulevard', 'Aventura', '33180', 25.9565, -80.1392],
  ['Doral', 'NW 41st Street', 'Doral', '33178', 25.8121, -80.3553],
  ['Pinecrest', 'Red Road', 'Pinecrest', '33156', 25.6671, -80.3081],
];
/**
 * Indexed by the number of bedrooms, so the order matters. The last kind also stands for homes
 * with more than three.
 */
const kinds = ['Studio', 'Apartment', 'House', 'Villa'];
const owners = [2306, 2307, 2308];

const COUNT = 33;
/**
 * Ids run without gaps from 711 to 743, and the last of them is `UNSEEN_HOME`. A higher `COUNT`
 * therefore moves that id too.
 */
const FIRST = 711;

/** Home whose host doesn't look for a cleaner until later. */
export const UNSEEN_HOME = FIRST + COUNT - 1;

/**
 * Each call builds new objects, but with the same values, since all of them derive from the index.
 * Index 9 gives home 720, "Little Havana House" at 433 SW 8th Street, with 2 bedrooms and a size
 * of 1315. The small shifts in latitude and longitude keep homes in the same area from sharing one
 * point.
 */
export const homesOnMarket = () =>
  Array.from({ length: COUNT }, (_, i) => {
    const [area, street, city, zip, latitude, longitude] = places[i % places.length] as (typeof places)[number];
    // Grows by one with each round through the places, and odd indexes get one more. Index 0 has
    // none and is a studio, while index 31 has 3 + 1 = 4.
    const bedrooms = Math.floor(i / places.length) + (i % 2);
    return {
      id: FIRST + i,
      alias: `${area} ${kinds[Math.min(bedrooms, 3)]}`,
      address: `${100 + 37 * i} ${street}, ${city}, FL ${zip}, United States`,
      latitude: latitude + i / 2000,
      longitude: longitude + i / 3000,
      ownerId: owners[i % owners.length] as number,
      bedrooms,
      beds: Math.max(1, bedrooms + (i % 3)),
      bathrooms: Math.max(1, Math.ceil(bedrooms / 2)),
      size: 420 + 380 * bedrooms + 15 * i,
      checklist: [
        'Change the bed linen',
        { description: 'Take a photo of the clean bathroom', image_required: 1 as const },
        'Mop the floors',
      ],
    };
  });
