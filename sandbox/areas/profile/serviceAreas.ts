import type { ServiceArea } from '../../../src/services/contractor';

type Form = Record<string, string | undefined>;

const MILE = 1609;

const texts = ['street', 'city', 'state', 'country', 'zip_code'] as const;

/** Reads the areas from a form with fields like `service_areas[0][street]`. New areas get an id. */
export function areasOf(form: Form, known: readonly ServiceArea[]): ServiceArea[] {
  const numbers = [...new Set(Object.keys(form).flatMap((name) => /^service_areas\[(\d+)\]/.exec(name)?.[1] ?? []))];
  const highest = Math.max(0, ...known.map(({ id }) => id));
  return numbers.map((number, i) => {
    const field = (name: string) => form[`service_areas[${number}][${name}]`] ?? '';
    return {
      id: Number(field('id')) || highest + i + 1,
      street: field('street'),
      city: field('city'),
      state: field('state'),
      country: field('country'),
      zip_code: field('zip_code'),
      latitude: Number(field('latitude')) || null,
      longitude: Number(field('longitude')) || null,
      max_distance_meters: Number(field('max_distance_meters')),
    };
  });
}

/**
 * Returns what the cleaner has to confirm before areas change, because the offers there are removed. Distances that differ by less than a
 * mile count as equal.
 */
export function questionAbout(areas: readonly ServiceArea[], known: readonly ServiceArea[]) {
  const isSame = (one: ServiceArea, other: ServiceArea) =>
    texts.every((name) => one[name] === (other[name] ?? '')) && Math.abs(one.max_distance_meters - other.max_distance_meters) < MILE;
  if (known.some(({ id }) => !areas.some((area) => area.id === id))) return 'SERVICE_AREA_DELETE_CONFIRMATION';
  const isChanged = known.some((old) => areas.some((area) => area.id === old.id && !isSame(area, old)));
  return isChanged ? 'SERVICE_AREA_UPDATE_CONFIRMATION' : undefined;
}
