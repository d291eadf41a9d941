/*
 * Handles the reviews that follow a cleaner's first completed job for a customer. `askForReviews`
 * records that a review is due and schedules the customer's own. The cleaner is then shown one due
 * customer at a time by `pendingReviewOf`, and posting a review settles that entry, which makes
 * room for the next. The questions are fixed and the same for everyone.
 */
import type { FastifyInstance } from 'fastify';
import type { PendingReview } from '../../../src/services/customers';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import type { World } from '../../world';
import { WRITE_REVIEW } from '../profile/reviews';
import { propertyOf } from '../projects/event';
import type { Project } from '../projects/project';
import { homeOf } from './homes';
import { customerOf, pictureOf } from './people';

/**
 * Here `customerId` is the customer's `id`, unlike in a connection, where it is the `userId`.
 */
type Review = { cleanerId: number; customerId: number; rating: number; answers: unknown[] };

export const reviewsWorld = () => ({
  /** First completed jobs for a customer that the cleaner hasn't reviewed yet. */
  reviewsDue: [] as { cleanerId: number; projectId: number }[],
  customerReviews: [] as Review[],
});

/** After the first job for a customer, both review each other. */
export function askForReviews({ world, happenings }: Sandbox, { id, cleanerId, propertyId }: Project) {
  const { ownerId } = propertyOf(world, { propertyId });
  // Counts jobs in all homes of the same owner, so a first job in a second home isn't a first job
  // for the customer.
  const done = world.projects.filter((one) => one.cleanerId === cleanerId && one.completedAt && propertyOf(world, one).ownerId === ownerId);
  // The project must already be marked as completed when this runs, because it has to be the one
  // that is counted. At the second completed job the count is 2, and nothing happens.
  if (done.length !== 1) return;
  world.reviewsDue.push({ cleanerId, projectId: id });
  happenings.later(WRITE_REVIEW, 90, { projectId: id });
}

function pendingReviewOf(world: World, cleanerId: number): PendingReview | null {
  // Entries are appended, so the one that has been due the longest comes first.
  const due = world.reviewsDue.find((one) => one.cleanerId === cleanerId);
  // If nothing is due, the id to look for is undefined, no project matches and the result is null.
  const project = world.projects.find(({ id }) => id === due?.projectId);
  if (!project) return null;
  const home = propertyOf(world, project);
  const customer = customerOf(world, home.ownerId);
  return {
    id: customer.id,
    first_name: customer.firstName,
    last_name: customer.lastName,
    image_full_url: pictureOf(customer),
    first_completed_assignment: {
      charge_type: project.isHourly ? 'HOURLY' : 'FLAT',
      contractor_price: project.price,
      project: {
        property: homeOf(world, cleanerId, home),
        project_type_id: world.projectTypes.find(({ key }) => key === project.type)?.id ?? 1,
      },
    },
  };
}

export function reviews(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get('/api/3.0/cleaner/get-customer-with-pending-review', (request) => {
    const data = pendingReviewOf(sandbox.world, accountOf(sandbox.world, request).id);
    return data ? { data } : {};
  });
  // Option ids run on through all questions, two for each: the third question has 2 * 2 + 0 + 1 =
  // 5 for yes and 6 for no. `questions` is defined further down, which works because the handler
  // first reads it after the module has loaded.
  fastify.get('/api/3.0/customer-reference-questions', () => ({ data: { items: questions } }));

  type Sent = { customer_id: number; review_rating: number; answers: unknown[] };
  fastify.post<{ Body: Sent }>('/api/3.0/cleaner/review', (request, reply) => {
    const { world } = sandbox;
    const { id: cleanerId } = accountOf(world, request);
    const { customer_id: customerId, review_rating: rating, answers } = request.body;
    // Accepts a review just for the customer that is currently shown. This also stops a repeated
    // submission, since the first one has settled the entry.
    if (pendingReviewOf(world, cleanerId)?.id !== customerId)
      return reply.code(422).send({ message: 'You have already reviewed this customer.' });
    world.customerReviews.push({ cleanerId, customerId, rating, answers });
    // Must pick the same entry as `pendingReviewOf`, the first of this cleaner, or the review
    // would settle another customer's.
    const [settled] = world.reviewsDue.filter((one) => one.cleanerId === cleanerId);
    // Compares by identity, so the cleaner's other due reviews stay in the list.
    world.reviewsDue = world.reviewsDue.filter((one) => one !== settled);
    return {};
  });
}

/**
 * Common start of the text keys. Questions are numbered from 1, so the first key ends in
 * `question1.question` and its follow-up in `question1.additional_question`.
 */
const texts = 'my_customers_cleaner.customer_reviews.questions';

/** `asksAfter` is the answer that leads to a follow-up question, and `isRequired` makes that question mandatory. */
const questions = [
  { asksAfter: 'no', isRequired: true },
  {},
  { asksAfter: 'no', isRequired: true },
  { asksAfter: 'no' },
  { asksAfter: 'yes', isRequired: true },
].map(({ asksAfter, isRequired = false }, i) => ({
  question_token: `${texts}.question${i + 1}.question`,
  options: ['yes', 'no'].map((answer, j) => ({
    id: 2 * i + j + 1,
    option_token: `general.general.${answer}`,
    additional_question: answer === asksAfter,
    additional_question_token: answer === asksAfter ? `${texts}.question${i + 1}.additional_question` : null,
    additional_question_required: answer === asksAfter && isRequired,
  })),
}));
