/*
 * Describes a customer's homes to a cleaner, with prices taken from the cleaner's projects rather
 * than from the home. `workAt` reduces those projects to one for each type, and `homeOf` builds
 * the answer from them. `homesOf` drops homes without such work and hands the rest on, so the work
 * isn't looked up twice.
 */
import type { CustomerProperty } from '../../../src/services/customers';
import type { World } from '../../world';
import { symbolOf } from '../offers/record';
import { sizeOf } from '../projects/event';
import type { Project } from '../projects/project';
import type { Property } from '../projects/properties';
import { requestOf } from './priceRequests';

/** Sales tax in percent, by state. */
const taxes: Readonly<Record<string, number>> = { FL: 7 };

/** Returns a customer's homes where the cleaner works, with the price of each type of project. */
export const homesOf = (world: World, cleanerId: number, ownerId: number): CustomerProperty[] =>
  world.properties
    .filter((home) => home.ownerId === ownerId && !home.isDeleted)
    .map((home) => ({ home, work: workAt(world, cleanerId, home) }))
    .filter(({ work }) => work.length > 0)
    .map(({ home, work }) => homeOf(world, cleanerId, home, work));

/**
 * Callers that have just the home can leave out `work`. If it turns out empty, the price is null,
 * the charge type is flat and the lists of types are empty.
 */
export function homeOf(world: World, cleanerId: number, home: Property, work = workAt(world, cleanerId, home)): CustomerProperty {
  const [street] = home.address.split(', ');
  // Expects two capitals between a comma and the ZIP code: `1 Palm St, Miami, FL 33101` gives
  // `FL`. Any other form gives null.
  const state = home.address.match(/, ([A-Z]{2}) \d/)?.[1] ?? null;
  // Filtering the world's types, rather than mapping the work, keeps them in the world's order.
  const types = world.projectTypes.filter(({ key }) => work.some(({ type }) => type === key));
  const cleaning = work.find(({ type }) => type === 'cleaning');
  return {
    id: home.id,
    alias: home.alias,
    full_address: home.address,
    street_address: street,
    state,
    bedrooms: home.bedrooms,
    beds: home.beds,
    bathrooms: home.bathrooms,
    size: home.size,
    size_unit: home.sizeUnit === 'SQ_M' ? 'SQ_MT' : 'SQ_FT',
    size_formatted: home.size ? sizeOf(home) : null,
    stateTaxPercentage: taxes[state ?? ''] ?? 0,
    cleaner_has_cleaning_role: cleaning !== undefined,
    cleaner_price: cleaning?.price ?? null,
    currency: symbolOf(home.currency),
    charge_type: (cleaning ?? work[0])?.isHourly ? 'HOURLY' : 'FLAT',
    project_types: types.filter(({ key }) => key !== 'cleaning'),
    project_types_with_price_change_requests: work.map(({ id, type, price }) => ({
      id,
      key: type,
      price: price.toFixed(2),
      price_change_request: requestOf(world, cleanerId, home.id, type),
    })),
  };
}

/** Returns the latest project of each type, which determines the price. */
function workAt({ projects }: World, cleanerId: number, home: Property): Project[] {
  // Projects with a teammate and deleted ones don't count, so they can't determine a price.
  const own = projects.filter((one) => one.cleanerId === cleanerId && one.propertyId === home.id && !one.teammate && !one.deletedAt);
  // Start times are compared as text, which gives the right order only while they share one
  // sortable format.
  const newestFirst = own.toSorted((a, b) => b.start.localeCompare(a.start));
  // Keeps a project if it is the first of its type. When the first and third are both cleanings,
  // the third finds index 0 instead of 2 and is dropped.
  return newestFirst.filter(({ type }, i) => newestFirst.findIndex((one) => one.type === type) === i);
}
