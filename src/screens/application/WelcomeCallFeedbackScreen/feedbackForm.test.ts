import { feedbackRules, ratingOf } from './feedbackForm';

test.each([
  ['3', '', ['experience']],
  ['3', 'Too long', []],
  ['4', '', []],
  ['', 'Too long', ['feedback']],
])('rating "%s" with text "%s" lacks %j', (feedback, experience, lacking) =>
  expect(feedbackRules.safeParse({ feedback, experience }).error?.issues.map(({ path }) => path[0]) ?? []).toEqual(lacking),
);

test.each([
  ['5', '5'],
  ['0', ''],
  ['5; x', ''],
  [undefined, ''],
])('rating %s in a link selects "%s"', (named, chosen) => expect(ratingOf(named)).toBe(chosen));
