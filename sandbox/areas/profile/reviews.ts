/*
 * Holds the reviews that hosts write about cleaners, and the cleaners' replies. Sample reviews are
 * generated from a table of texts; the routes filter, page and count those of one cleaner, and
 * average ratings come from the same list. A posted reply stays undecided until a scheduled event
 * approves or rejects it, and another event adds a new review for a project. All of them work on
 * `world.reviews`, whose order from newest to oldest has to be kept.
 */
import type { FastifyInstance } from 'fastify';
import type { Review as ReviewRecord } from '../../../src/services/profile';
import { breaksRules } from '../../messageRules';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { DAY, utcText } from '../../times';
import type { World } from '../../world';
import { DEMO_CLEANER } from '../accounts';
import { notify } from '../notifications';
import { propertyOf } from '../projects/event';

/** Review of a cleaner, written by a host. */
export type Review = ReviewRecord & { cleanerId: number };

const PAGE_SIZE = 5;
export const READ_REPLY = 'the reviewers read a reply';
export const WRITE_REVIEW = 'a host reviews a cleaner';

/**
 * Tags listed here count as positive. Others, such as `late` or `sloppy`, are marked as criticism.
 */
const praise = ['on_time', 'detail_oriented', 'professional', 'polite', 'thorough', 'careful', 'responsive'];
const PREFIX = 'projects_cleaner.cleaner_reviews.rating_tags.';

const places = ['Miami', 'Miami Beach', 'Coral Gables', 'Key Biscayne'].map((city) => ({
  city,
  state: 'Florida',
  country: 'United States',
}));

/**
 * Review 400 uses the first row, 401 the second, and so on. After the 23 rows the table starts
 * again, so 423 has the text of 400.
 */
const words: [rating: number, text: string, tags: string[]][] = [
  [5, 'The flat shone when my guests came in. Thank you, Maria!', ['on_time', 'detail_oriented', 'thorough']],
  [5, 'Always answers within minutes, and the beds look like those of a hotel.', ['responsive', 'professional']],
  [4, 'Very good work. She came a little late, but told me before.', ['late', 'polite']],
  [5, '', ['careful']],
  [2, 'The balcony was forgotten, and the bins were still full.', ['sloppy', 'didnt_follow_instructions']],
  [5, 'Found a leak under the sink and sent me photos at once.', ['detail_oriented', 'responsive', 'careful']],
  [3, 'Fine for a quick clean between two stays.', []],
  [5, 'Three years, more than a hundred turnovers, never a complaint.', ['professional', 'on_time', 'polite', 'thorough']],
  [5, 'My guests praise the spotless bathrooms in almost every review.', ['thorough', 'detail_oriented']],
  [5, 'When a family left two hours late, she rearranged her whole day for us.', ['professional', 'responsive']],
  [4, 'Friendly and reliable. Only the oven needed a second go.', ['polite', 'on_time']],
  [5, 'I live abroad, and her photos let me sleep at night.', ['responsive', 'professional']],
  [5, '', ['on_time', 'polite']],
  [5, 'Handles my old wooden floor with more care than I do.', ['careful']],
  [4, 'Everything was clean, but the towels ended up in the wrong closet.', ['thorough']],
  [5, 'On the dot at ten, every single week.', ['on_time', 'professional']],
  [5, 'She found a passport behind the sofa and saved a vacation.', ['thorough', 'responsive']],
  [3, 'Clean rooms, but two windows stayed open overnight.', ['polite', 'sloppy']],
  [5, 'Reads the checklist to the end. You would be surprised how rare that is.', ['detail_oriented']],
  [5, 'Sand everywhere after a beach party, and not a grain left at four.', ['thorough', 'on_time']],
  [4, 'Calm, quick and tidy. I would book her again.', ['professional']],
  [5, 'Even showed my new guests how the coffee machine works.', ['polite']],
  [5, 'Our first cleaning with Maria, and certainly not the last.', ['on_time', 'careful']],
];

/**
 * Builds a review from its id alone, so the same id gives the same text, rating and place. Each
 * step adds 17 days of age: 400 is 4 days old, 401 is 21. An index outside the table, such as -1
 * for id 399, falls back to five stars without text. `fields` comes last and overrides any of
 * this.
 */
export const review = (id: number, fields: Partial<Review> = {}): Review => {
  const [rating, text, tags] = words[(id - 400) % words.length] ?? [5, '', []];
  return {
    id,
    cleanerId: DEMO_CLEANER,
    rating,
    text,
    reviewDate: utcText(Date.now() - (4 + (id - 400) * 17) * DAY),
    location: places[id % places.length] ?? null,
    reviewTags: tags.map((tag) => ({ tag_token: PREFIX + tag, positive: praise.includes(tag) })),
    reply: null,
    ...fields,
  };
};

/**
 * Fills one of the two dates and leaves the other null. `days` should be less than the age of the
 * review: the reply to 401 is 10 days old, the review 21.
 */
const reply = (reply_text: string, approved: boolean, days: number) => ({
  reply_text,
  approved,
  approved_at: approved ? utcText(Date.now() - days * DAY) : null,
  rejected_at: approved ? null : utcText(Date.now() - days * DAY),
});

/**
 * Reviews 400 to 422 use each row of the table once. The last one belongs to another cleaner, so
 * lists and averages that forget to filter by cleaner would show it.
 */
export const reviewsWorld = () => ({
  /** Newest first. */
  reviews: [
    review(400),
    review(401, { reply: reply('It is a pleasure to work for you.', true, 10) }),
    review(402),
    review(403),
    review(404, { reply: reply('Call me at 305 555 0142 and I will explain.', false, 60) }),
    ...Array.from({ length: words.length - 5 }, (_, i) => review(405 + i)),
    review(428, { cleanerId: 8 }),
  ],
});

/** Returns many reviews of the demo cleaner, for performance tests. */
export const manyReviews = (count: number) => Array.from({ length: count }, (_, i) => review(400 + i));

/**
 * Returns a new array, so callers may reorder it without touching the world.
 */
const about = ({ reviews }: World, cleaner: number) => reviews.filter(({ cleanerId }) => cleanerId === cleaner);

export function ratingOf(world: World, cleanerId: number) {
  const own = about(world, cleanerId);
  const sum = own.reduce((total, { rating }) => total + rating, 0);
  // Rounds to one decimal: the 23 sample reviews add up to 104 stars, 1040 / 23 rounds to 45, and
  // the result is 4.5. Without reviews the rating is 0, as dividing by zero would give NaN.
  return { rating: own.length > 0 ? Math.round((10 * sum) / own.length) / 10 : 0, reviewsNumber: own.length };
}

type Wanted = { page?: string; per_page?: string; query?: string; starRatings?: string; order?: string; reviewId?: string };

export function reviews(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get<{ Querystring: Wanted }>('/api/3.0/contractors/reviews', (request) => {
    const { page = '1', per_page = PAGE_SIZE, query = '', starRatings, order, reviewId } = request.query;
    const { id, contractor } = accountOf(sandbox.world, request);
    // Conditions that are left out let everything through, but an empty `starRatings` matches no
    // review. "4,5" keeps both ratings. The search text has to arrive in lower case, because only
    // the review's text and city are converted.
    const found = about(sandbox.world, id).filter(
      (one) =>
        (!reviewId || one.id === Number(reviewId)) &&
        (starRatings === undefined || starRatings.split(',').includes(String(one.rating))) &&
        `${one.text} ${one.location?.city}`.toLowerCase().includes(query),
    );
    // The list starts with the newest, so ascending order is simply the reverse. This must come
    // before the page is cut out.
    if (order === 'ASC') found.reverse();
    // Pages count from 1: page 2 with 5 per page starts at index 5. A page past the end is empty,
    // while `total` still counts all matches.
    const first = (Number(page) - 1) * Number(per_page);
    return {
      reviews: found.slice(first, first + Number(per_page)),
      pagination: { page: Number(page), total: found.length, per_page: Number(per_page) },
      cleanerLocation: { city: contractor.city, state: contractor.state, country: contractor.country },
    };
  });

  fastify.get<{ Params: { id: string } }>('/api/3.0/marketplace-cleaner-profile/:id/references-grouped-tags', ({ params }) => {
    const tags = about(sandbox.world, Number(params.id)).flatMap(({ reviewTags }) => reviewTags ?? []);
    const names = [...new Set(tags.map(({ tag_token }) => tag_token))];
    const items = names.map((tag) => {
      const chosen = tags.filter(({ tag_token }) => tag_token === tag);
      // Each name was taken from these tags, so `chosen` has at least one entry, and the first
      // speaks for the rest. `positive` is sent as 1 or 0.
      return { tag, positive: Number(chosen[0]?.positive), count: chosen.length };
    });
    return { data: { items: items.sort((one, other) => other.count - one.count) } };
  });

  fastify.post<{ Body: { contractor_references_id: number; reply_text: string } }>('/api/3.0/reply/create', (request, answer) => {
    const { contractor_references_id: reviewId, reply_text } = request.body;
    // Searches the cleaner's own reviews, so the id of someone else's review gives a 404.
    const found = about(sandbox.world, accountOf(sandbox.world, request).id).find(({ id }) => id === reviewId);
    if (!found) return answer.code(404).send({ message: 'This review is no longer available.' });
    // A reply that is approved or still being read blocks another one. After a rejection the
    // cleaner may try again, and the new reply replaces the old.
    if (found.reply && !found.reply.rejected_at) return answer.code(422).send({ message: 'You have replied to this review.' });
    // Not approved and without either date means that the reply is still being read.
    found.reply = { reply_text, approved: false, approved_at: null, rejected_at: null };
    sandbox.happenings.later(READ_REPLY, 20, { reviewId });
    return {};
  });

  sandbox.happenings.define(WRITE_REVIEW, ({ projectId }) => {
    const { world } = sandbox;
    const project = world.projects.find(({ id }) => id === projectId);
    if (!project) return;
    const { cleanerId } = project;
    const home = propertyOf(world, project);
    // One above the highest id of all cleaners; the first new review in the sample world gets 429.
    const id = Math.max(...world.reviews.map((one) => one.id)) + 1;
    const text = 'Everything shone, and the photos showed me that all was ready. Thank you!';
    const reviewTags = ['on_time', 'thorough'].map((tag) => ({ tag_token: PREFIX + tag, positive: true }));
    // Expects the city as the second part: "12 Main Street, Miami, FL" gives Miami. A city outside
    // `places` leaves the review without a location.
    const city = home.address.split(', ')[1] ?? '';
    const location = places.find((place) => place.city === city) ?? null;
    // Added at the front, because the list is kept newest first.
    world.reviews.unshift(review(id, { cleanerId, rating: 5, text, reviewTags, location, reviewDate: utcText(Date.now()) }));
    notify(world, cleanerId, 'newReview');
  });

  sandbox.happenings.define(READ_REPLY, ({ reviewId }) => {
    const found = sandbox.world.reviews.find(({ id }) => id === reviewId);
    if (!found?.reply) return;
    const approved = !breaksRules(found.reply.reply_text);
    // The computed key sets the date that fits the decision; the other one stays null from when
    // the reply was created.
    Object.assign(found.reply, { approved, [approved ? 'approved_at' : 'rejected_at']: utcText(Date.now()) });
    notify(sandbox.world, found.cleanerId, 'replyReviewed');
  });
}
