import { getReviewTagTitle, hostLine } from './reviews';
import { t } from './translation';

test('a host is told of by city and state, or country where those are one; without a whole place not at all', () => {
  const austin = { city: 'Austin', state: 'Texas', country: 'USA' };
  expect(hostLine(t, null, austin)).toBe('Vacation Rental Host in Austin, Texas');
  expect(hostLine(t, { city: 'Berlin', state: 'Berlin', country: 'Germany' }, austin)).toBe('Vacation Rental Host in Berlin, Germany');
  expect(hostLine(t, { city: 'Berlin', state: '' }, austin)).toBe('');
  expect(hostLine(t, null, null)).toBe('');
});

test('the names of tags are read with and without their prefix', () => {
  expect(getReviewTagTitle(t, 'projects_cleaner.cleaner_reviews.rating_tags.didnt_follow_instructions')).toBe("Didn't follow instructions");
  expect(getReviewTagTitle(t, 'no_show')).toBe('No-show');
});
