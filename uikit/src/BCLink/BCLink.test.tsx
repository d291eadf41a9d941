import { fireEvent, render, screen } from '@testing-library/react-native';
import { BCLink, type BCLinkProps } from '.';

test.each<[BCLinkProps, string]>([
  [{}, '#29C2AF'],
  [{ color: 'red' }, '#FF3B30'],
  [{ color: 'no colour of the theme' as 'main' }, '#29C2AF'],
  [{ color: 'red', disabled: true }, '#808080'],
])('a link has the color for %j', (props, color) => {
  const onPress = jest.fn();
  render(<BCLink text="Show more" onPress={onPress} {...props} />);
  fireEvent.press(screen.getByText('Show more'));
  expect(screen.getByText('Show more')).toHaveStyle({ color });
  expect(onPress).toHaveBeenCalledTimes(props.disabled ? 0 : 1);
});
