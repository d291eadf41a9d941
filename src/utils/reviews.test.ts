/*
 * Checks the texts shown with a host's review, using the real English translations.
 */
import { getReviewTagTitle, hostLine } from './reviews';
import { t } from './translation';

test('the host line shows the city and its state or country, and is empty if either is unknown', () => {
  const austin = { city: 'Austin', state: 'Texas', country: 'USA' };
  expect(hostLine(t, null, austin)).toBe('Vacation Rental Host in Austin, Texas');
  // City and state are equal here, so the country is shown instead. The host's own place wins over
  // Austin, even in the next case, where it is incomplete.
  expect(hostLine(t, { city: 'Berlin', state: 'Berlin', country: 'Germany' }, austin)).toBe('Vacation Rental Host in Berlin, Germany');
  expect(hostLine(t, { city: 'Berlin', state: '' }, austin)).toBe('');
  expect(hostLine(t, null, null)).toBe('');
});

// "no_show" becomes the key `noShow`; the prefix is optional.
test('tag names are translated with and without their prefix', () => {
  expect(getReviewTagTitle(t, 'projects_cleaner.cleaner_reviews.rating_tags.didnt_follow_instructions')).toBe("Didn't follow instructions");
  expect(getReviewTagTitle(t, 'no_show')).toBe('No-show');
});
