/*
 * Puts together the home screen's lists from the world at each call and keeps nothing of its own.
 * The cleaner's projects are looked up once and split into offers and assignments, while
 * marketplace requests and payouts have their own sources. Projects become short rows, marketplace
 * offers become records, and each list is cut to the same length.
 */
import type { HomeInfo, HomeProject } from '../../../src/services/home';
import type { World } from '../../world';
import type { Account } from '../accounts';
import { customerOf, nameOf } from '../customers';
import { recordOf, stageOf } from '../offers/record';
import { comingPayments } from '../payments/payouts';
import { eventOf, hasEnded, propertyOf } from '../projects/event';
import { assignmentsOf, offersOf, projectsOf } from '../projects/lists';
import type { Project } from '../projects/project';

/** Maximum number of rows in each list on the home screen. */
const MANY = 5;

export function homeInfoOf(world: World, account: Account): HomeInfo {
  const { id } = account;
  const projects = projectsOf(world, id);
  // Filtered before it is cut, because the count comes from this list too: with seven open offers
  // the screen gets five rows and a count of 7.
  const requests = offersOf(projects).filter((project) => !hasEnded(project));
  const next = assignmentsOf(projects).filter(({ completedAt }) => !completedAt);
  return {
    assignments: next.slice(0, MANY).map((project) => rowOf(world, project)),
    pendingProjectOffers: requests.slice(0, MANY).map((project) => rowOf(world, project)),
    pendingProjectOffersCount: requests.length,
    marketplaceRequests: world.offers
      .filter((offer) => offer.cleanerId === id && !offer.rejectedAt && ['pending', 'teased'].includes(stageOf(offer, account)))
      .slice(0, MANY)
      .map((offer) => recordOf(world, offer, account)),
    payouts: comingPayments(world, id).slice(0, MANY),
  };
}

/**
 * The owner's name takes two steps: the property gives the owner's id, and that id leads to the
 * customer.
 */
function rowOf(world: World, project: Project): HomeProject {
  const { id, projectId, projectStart, propertyTimezone, propertyImageUrl, propertyAlias } = eventOf(world, project);
  return {
    id,
    projectId,
    date: projectStart,
    propertyTimezone,
    propertyImageUrl,
    propertyAlias,
    projectType: { key: project.type },
    propertyOwnerName: nameOf(customerOf(world, propertyOf(world, project).ownerId)),
  };
}
