/*
 * Checks which page a cleaner is sent to for a blocked bid, and how the missing requirements are
 * listed in a sentence.
 */
import { t } from '../translation';
import { type CantBidType, nameRequirements, requirementPage } from './cantBid';

/**
 * The empty last name shows that the joining space is trimmed, and the plus sign that the address
 * is encoded: unencoded, it could be read as a space.
 */
const cleaner = { firstName: 'Ana Maria', lastName: '', email: 'ana+work@example.com' };
const missing = (...requirements: string[]) => requirements.map((requirement) => ({ requirement, status: 'pending', allow_to_bid: false }));

// An undefined reason selects the default, `missingRequirements`. "constructor" is a property that
// every object inherits, so a plain lookup in `LINKS` would return a function instead of falling
// back to "/home".
test.each<[string[], CantBidType | undefined, string]>([
  [['background_check'], undefined, '/marketplace-application/premium-badges/buy/?badge=background-check'],
  [['background_check', 'photo_id'], undefined, '/home'],
  [['constructor'], undefined, '/home'],
  [['background_check'], 'photo_id', '/cleaner/upload-id-form'],
  [['welcome_call'], undefined, '/contractor/welcome-call?name=Ana%20Maria&email=ana%2Bwork%40example.com'],
])('if %j is missing (reason: %s), the page is %s', (requirements, reason, page) => {
  expect(requirementPage(missing(...requirements), cleaner, reason)).toBe(page);
});

// "a_new_one" has neither a translation nor a name from the server, so it appears as it is.
test.each([
  [[], ''],
  [['photo_id'], 'Photo ID'],
  [['photo_id', 'welcome_call'], 'Photo ID and Welcome Call'],
  [['photo_id', 'a_new_one', 'background_check'], 'Photo ID, a_new_one and Background Check'],
])('%j are written as "%s"', (requirements, text) => {
  expect(nameRequirements(t, missing(...requirements))).toBe(text);
});
