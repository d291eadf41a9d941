import { render, screen } from '@testing-library/react-native';
import { IconLine } from '.';

test('a studio shows that it has 0 bedrooms', () => {
  render(<IconLine icon="bed">{0}</IconLine>);
  screen.getByText('0');
});
