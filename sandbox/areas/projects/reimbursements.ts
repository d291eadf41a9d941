/*
 * Lets a cleaner draft, send and cancel requests to be paid back for purchases, and has the
 * customer answer them later. Requests live in `paymentRequests` of their project, and the last
 * one is the draft if it has that label. Sending turns the draft into a pending request and
 * schedules the answer, which accepts or rejects it by its amount. Each change of state replaces
 * the status on the same object, so its id stays valid throughout.
 */
import type { FastifyInstance } from 'fastify';
import type { PaymentRequest, PaymentRequestItem, PaymentRequestStatus } from '../../../src/services/projects';
import { text } from '../../language';
import type { Sandbox } from '../../sandbox';
import { utcText } from '../../times';
import type { World } from '../../world';
import { customerOf, nameOf } from '../customers';
import { enterReimbursement, symbolOf } from '../ledger';
import { notify } from '../notifications';
import { propertyOf } from './event';
import { byAssignment, ownProject } from './own';
import type { Project } from './project';

/** Customers accept requests up to this amount, in their own currency. */
const MOST = 100;
/**
 * Links the scheduled answer to its handler: `later` and `define` must get the same text.
 */
export const REIMBURSEMENT = 'a customer answers a reimbursement request';

type Label = PaymentRequestStatus['label'];

const status = (label: Label) => ({
  label,
  // A getter, so that the text is looked up when the status is read, not when it is created.
  get token() {
    return text(`reimbursementStatus.${label}`);
  },
});

/**
 * Rounds each item to whole cents before adding, so that fractions don't build up: 2 × 3.50 and 2
 * × 4.25 give 700 + 850 cents, or 15.5. `Number` also takes prices that arrive as text. No items
 * give 0.
 */
const amountOf = (items: PaymentRequestItem[]) =>
  items.reduce((sum, { quantity, unitPrice }) => sum + Math.round(quantity * Number(unitPrice) * 100), 0) / 100;

/** Photos of what cleaners have bought. */
const photos: Readonly<Record<string, string>> = {
  'Dish soap': 'Soap',
  'Light bulbs': 'Light-Bulbs',
  'Vacuum cleaner': 'Vacuum-Cleaner',
};

/**
 * Builds a request for the sample data. `more` can replace the currency symbol and the time, but
 * not the items, files or total of a sent request, which come after it.
 */
export function reimbursement(id: number, label: Label, items: PaymentRequestItem[], more: Partial<PaymentRequest> = {}) {
  // Each title must be a key of `photos`, or the path would contain "undefined".
  const files = ['/pictures/Receipt.pdf', '/pictures/Cupboard.png', ...items.map(({ title }) => `/pictures/${photos[title]}.png`)];
  const request: PaymentRequest = { id, status: status(label), currencySymbol: '$', ...more };
  // A draft keeps its items and files apart, with files as plain paths, and has no total or time
  // yet.
  if (label === 'draft') return { ...request, draft: { items, files } };
  // File ids are built from the request's: 901 gives 9010, 9011 and so on. They stay distinct
  // between requests for up to ten files each.
  return {
    requestedAt: utcText(Date.now()),
    ...request,
    items,
    files: files.map((path, i) => ({ id: id * 10 + i, path })),
    totalAmount: amountOf(items),
  };
}

/** The app sends back the full URL of a stored file. */
const withoutHost = (address: string) => address.replace(/^https?:\/\/[^/]+/, '');

export function reimbursements(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.post<{ Body: { assignmentId: string; draft: string } }>('/api/3.0/contractor/payment-requests/draft', (request) => {
    const project = ownProject(sandbox, request, byAssignment(request.body.assignmentId));
    // The draft arrives as JSON text. Its files are taken out to be joined with the new uploads.
    const { files = [], ...draft } = JSON.parse(request.body.draft);
    const added = sandbox.filesOf(request).map(({ url }) => url);
    const saved = draftOf(sandbox.world, project);
    // Replaces the previous draft as a whole, so a stored file stays only if the app lists it
    // again.
    saved.draft = { ...draft, files: [...files.map(withoutHost), ...added] };
    return { data: saved };
  });

  type Sent = { assignmentId: number; items: PaymentRequestItem[]; files: string[] };
  fastify.post<{ Body: Sent }>('/api/3.0/contractor/payment-requests/save', (request, reply) => {
    const { body } = request;
    const project = ownProject(sandbox, request, byAssignment(body.assignmentId));
    // Has to run before `draftOf`, which may add a draft and so change which request is last.
    if (project.paymentRequests.at(-1)?.status?.label === 'pending')
      return reply.code(422).send({ message: 'You have already sent a request for this project.' });
    const sent = draftOf(sandbox.world, project);
    // Changes the object that the project already holds, keeping its id and currency symbol.
    Object.assign(sent, {
      status: status('pending'),
      draft: null,
      items: body.items,
      files: body.files.map((file, i) => ({ id: sent.id * 10 + i, path: withoutHost(file) })),
      totalAmount: amountOf(body.items),
      requestedAt: utcText(Date.now()),
    });
    // Passes the id instead of the request, which is looked up again when the answer is due.
    sandbox.happenings.later(REIMBURSEMENT, 90, { requestId: sent.id });
    return { data: sent };
  });

  fastify.post<{ Params: { id: string } }>('/api/3.0/contractor/payment-requests/cancel/:id', ({ params }, reply) => {
    const found = requestBy(sandbox.world, Number(params.id));
    // An unknown id, or one that isn't a number, ends here as well.
    if (found?.request.status?.label !== 'pending') return reply.code(422).send({ message: 'This request was answered already.' });
    found.request.status = status('canceled');
    return {};
  });

  sandbox.happenings.define(REIMBURSEMENT, ({ requestId }) => {
    const found = requestBy(sandbox.world, Number(requestId));
    // The cleaner may have canceled in the meantime, and then no answer follows.
    if (found?.request.status?.label === 'pending') answer(sandbox.world, found);
  });
}

/**
 * Returns the project too, because `answer` needs its cleaner and home.
 */
function requestBy({ projects }: World, requestId: number) {
  for (const project of projects) {
    const request = project.paymentRequests.find(({ id }) => id === requestId);
    if (request) return { project, request };
  }
  return undefined;
}

/** Returns the current draft, or starts a new one. */
function draftOf(world: World, project: Project): PaymentRequest {
  const last = project.paymentRequests.at(-1);
  if (last?.status?.label === 'draft') return last;
  // One above the highest id in all projects. 900 is the floor, so the first is 901 even if there
  // are none.
  const id = Math.max(900, ...world.projects.flatMap(({ paymentRequests }) => paymentRequests.map((one) => one.id))) + 1;
  const draft: PaymentRequest = { id, status: status('draft'), currencySymbol: symbolOf(propertyOf(world, project).currency) };
  project.paymentRequests.push(draft);
  return draft;
}

function answer(world: World, { project, request }: { project: Project; request: PaymentRequest }) {
  const { cleanerId, assignmentId } = project;
  // Exactly 100 is still accepted. An undefined total becomes NaN, which compares as false and
  // leads to a rejection.
  const isAccepted = Number(request.totalAmount) <= MOST;
  request.status = status(isAccepted ? 'accepted' : 'rejected');
  const name = nameOf(customerOf(world, propertyOf(world, project).ownerId));
  notify(world, cleanerId, isAccepted ? 'reimbursementAccepted' : 'reimbursementRejected', { assignmentId, name });
  // Only accepted requests reach the ledger.
  if (isAccepted) enterReimbursement(world, project, request);
}
