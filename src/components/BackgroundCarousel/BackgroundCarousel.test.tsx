import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { magnifyGlass } from '../../images/magnifyGlass';
import { BackgroundCarousel } from '.';

const items = ['First', 'Second', 'Third'].map((title) => ({ image: magnifyGlass, title, description: <Text>{title} text</Text> }));

const button = (name: string) => screen.getByLabelText(name);
const scrollTo = (x: number) => fireEvent.scroll(screen.getByText('First'), { nativeEvent: { contentOffset: { x } } });

test('buttons and swipes change the slide, but not beyond the first or last', () => {
  render(<BackgroundCarousel items={items} height={300} isModalVisible onDismiss={() => {}} />);
  fireEvent(button('Close'), 'layout', { nativeEvent: { layout: { width: 350 } } });
  expect(button('Back')).toBeDisabled();

  fireEvent.press(button('Next'));
  // While the list still scrolls to the second slide, another press goes on to the third.
  scrollTo(40);
  fireEvent.press(button('Next'));
  expect(button('Next')).toBeDisabled();

  scrollTo(350.4);
  expect(button('Next')).toBeEnabled();
  fireEvent.press(button('Back'));
  expect(button('Back')).toBeDisabled();
});
