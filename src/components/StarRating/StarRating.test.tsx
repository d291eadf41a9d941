import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { render, screen } from '@testing-library/react-native';
import { StarRating } from '.';

const marks: Record<string, string> = { star: '★', 'star-half-stroke': '½', 'star-regular': '☆' };

test.each([
  [3.5, 5, '★★★½☆'],
  [3.6, 5, '★★★★☆'],
  [3.2, 5, '★★★½☆'],
  [3, 5, '★★★☆☆'],
  [0, 5, '☆☆☆☆☆'],
  [5, 5, '★★★★★'],
  [4.5, undefined, '★'],
  [undefined, 2, '☆☆'],
])('a rating of %s in %s stars shows %s', (rating, size, stars) => {
  render(<StarRating rating={rating} size={size} />);
  expect(screen.UNSAFE_queryAllByType(Icon).map((icon) => marks[icon.props.name])).toEqual([...stars]);
});
