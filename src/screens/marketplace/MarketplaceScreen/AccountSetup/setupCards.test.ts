/*
 * Runs small requirement lists through the real definitions and translations, so a reworded
 * English text or a renamed status fails here. The first test covers filtering, order and
 * counting; the others build one card at a time and look at its texts and icon.
 */
import { t } from '../../../../utils/translation';
import { faceOf, progressOf, setupCards } from './setupCards';

/**
 * Passes a one-record list, so the result is undefined when the requirement has no card. The date
 * and time are there for descriptions that insert them, as "scheduled for May 3 at 9:30 AM" does.
 */
const face = (requirement: string, status: string) => {
  const [card] = setupCards([{ requirement, status, expiration_date: 'May 3', time: '9:30 AM' }], t);
  return card && faceOf(card, '+13055550142', t);
};

test("the cards keep the server's order and leave out unknown requirements", () => {
  const records = ['set_up_payment_account', 'constructor', 'welcome_call', 'log_into_mobile', 'agree_to_terms'].map((requirement) => ({
    requirement,
    status: requirement === 'agree_to_terms' ? 'non_applicable' : requirement === 'welcome_call' ? 'completed' : 'initial_state',
  }));
  expect(setupCards(records, t).map(({ record }) => record.requirement)).toEqual(['set_up_payment_account', 'welcome_call']);
  // Progress is counted from the records, not the cards: the unknown "constructor" still counts,
  // so five records less the login and the non-applicable terms make 3.
  expect(progressOf(records)).toEqual({ total: 3, done: 1 });
});

test.each([
  ['welcome_call', 'initial_state', 'calendar-star', '30 seconds', false, /Pick a time/],
  ['welcome_call', 'scheduled', 'calendar-star', 'Scheduled', true, /scheduled for May 3 at 9:30 AM/],
  ['welcome_call', 'missed', 'phone-missed', 'Missed', false, /You missed your call/],
  ['welcome_call', 'completed', 'check', 'Completed', true, /Pick a time/],
  ['set_up_payment_account', 'incomplete', 'money-bill-wave', '2 minutes', false, /Missing information/],
  ['background_check', 'expired', 'triangle-exclamation', 'Expired', false, /background check/],
  ['background_check', 'rejected', 'triangle-exclamation', '5 minutes', true, /background check/],
])('the card for %s shows the status %s', (requirement, status, icon, statusLine, isDisabled, description) => {
  expect(face(requirement, status)).toMatchObject({ icon, statusLine, isDisabled, description: expect.stringMatching(description) });
});

test("the card for a completed welcome call doesn't offer to explain it", () => {
  expect(face('welcome_call', 'missed')?.infoLinkText).toBe('What’s this call for?');
  expect(face('welcome_call', 'completed')?.infoLinkText).toBeUndefined();
});
