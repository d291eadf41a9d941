/*
 * Answers the app's map requests from a small fixed list, so no real map service is needed. Cities
 * are crossed with streets to make places; the autocomplete route matches typed words against them
 * and returns ids, and the details route turns such an id back into an address with coordinates.
 * The coordinates route works on the cities alone, and the static map route hands its query to
 * `drawMap`. The lists are built once at load, and no handler here changes them.
 */
import type { FastifyInstance } from 'fastify';
import { drawMap, type MapQuery } from '../map';

type City = {
  city: string;
  state: [long: string, short: string];
  country: [long: string, short: string];
  zip: string;
  lat: number;
  lng: number;
};

const usa: City['country'] = ['United States', 'US'];

/** The only cities that the sandbox finds. */
const cities: City[] = [
  { city: 'Miami', state: ['Florida', 'FL'], country: usa, zip: '33101', lat: 25.7617, lng: -80.1918 },
  { city: 'Orlando', state: ['Florida', 'FL'], country: usa, zip: '32801', lat: 28.5384, lng: -81.3789 },
  { city: 'Boston', state: ['Massachusetts', 'MA'], country: usa, zip: '02108', lat: 42.3601, lng: -71.0589 },
  { city: 'London', state: ['England', 'England'], country: ['United Kingdom', 'GB'], zip: 'SW1A 1AA', lat: 51.5074, lng: -0.1278 },
  { city: 'Madrid', state: ['Community of Madrid', 'MD'], country: ['Spain', 'ES'], zip: '28013', lat: 40.4168, lng: -3.7038 },
  { city: 'Recife', state: ['State of Pernambuco', 'PE'], country: ['Brazil', 'BR'], zip: '50030-230', lat: -8.0476, lng: -34.877 },
];

const streets = ['12 Main Street', '48 Ocean Avenue', '305 Garden Road'];

/**
 * Ids come from the two list positions: `place-2-1` is 48 Ocean Avenue in Boston. Reordering
 * either list therefore gives the ids to other places.
 */
const places = cities.flatMap((place, i) => streets.map((street, j) => ({ ...place, id: `place-${i}-${j}`, street })));
/** A lake has no city, like some places that the real search finds. */
const lake = { ...places[0], id: 'place-lake', street: 'Lake Okeechobee', city: '' } as (typeof places)[number];
const all = [...places, lake];

/**
 * Empty parts are dropped, so the lake becomes "FL, United States" without a leading comma.
 */
const whereabouts = ({ city, state, country }: City) => [city, state[1], country[0]].filter(Boolean).join(', ');
const same = (a: string, b: string) => a.trim().toLowerCase() === b.trim().toLowerCase();

/** Mocks the map service, and the server's search for the coordinates of a typed address. */
export function placeSearch(fastify: FastifyInstance) {
  fastify.get<{ Querystring: { input: string } }>('/maps/api/place/autocomplete/json', ({ query }) => {
    // Blank input leaves no words, and `every` is true for an empty list, so the first five places
    // are suggested.
    const words = query.input
      .toLowerCase()
      .split(/[\s,]+/)
      .filter(Boolean);
    // Words may be incomplete and in any order: "bos ocean" finds 48 Ocean Avenue in Boston.
    const found = all.filter((place) => words.every((word) => `${place.street} ${whereabouts(place)}`.toLowerCase().includes(word)));
    const predictions = found.slice(0, 5).map((place) => ({
      place_id: place.id,
      structured_formatting: { main_text: place.street, secondary_text: whereabouts(place) },
    }));
    return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
  });

  fastify.get<{ Querystring: { place_id: string } }>('/maps/api/place/details/json', ({ query }) => {
    const place = all.find(({ id }) => id === query.place_id);
    if (!place) return { status: 'NOT_FOUND' };
    // States and countries are spread into both names; a component with one name uses it for the
    // short one too.
    const component = (type: string, long_name: string, short_name = long_name) => ({ types: [type], long_name, short_name });
    // The route loses its house number, so "48 Ocean Avenue" becomes "Ocean Avenue". For the lake,
    // the locality is left out rather than sent empty.
    return {
      status: 'OK',
      result: {
        address_components: [
          component('route', place.street.replace(/^\d+ /, '')),
          ...(place.city ? [component('locality', place.city)] : []),
          component('administrative_area_level_1', ...place.state),
          component('country', ...place.country),
          component('postal_code', place.zip),
        ],
        geometry: { location: { lat: place.lat, lng: place.lng } },
        formatted_address: `${place.street}, ${whereabouts(place)}`,
      },
    };
  });

  fastify.get<{ Params: { state: string; city: string; country: string } }>(
    '/api/3.0/get-coordinates/:state/:city/:country',
    ({ params }, reply) => {
      // The city alone decides, whatever its case or outer spaces; the state and country in the
      // path play no part.
      const found = cities.find(({ city }) => same(city, params.city));
      if (!found) return reply.code(422).send({ message: `We couldn't find ${params.city}. Please check how it is written.` });
      return { data: { latitude: found.lat, longitude: found.lng } };
    },
  );

  fastify.get<{ Querystring: MapQuery }>('/maps/api/staticmap', ({ query }, reply) => reply.type('image/png').send(drawMap(query)));
}
