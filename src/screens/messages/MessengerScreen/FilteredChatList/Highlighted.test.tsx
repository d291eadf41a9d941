import { render, screen } from '@testing-library/react-native';
import { HighlightedMessage } from './Highlighted';

test.each([
  ['We left the spare key and another key in the box', 'You: … the spare key and another key in the box'],
  ['We left the spare kéy and another kéy in the box', 'You: … the spare kéy and another kéy in the box'],
  ['See https://example.com/guests/KEYS', 'You: …KEYS'],
  ['Hi,\n\nthe keys are here', 'You: Hi, the keys are here'],
  ['Thank you so much for yesterday', 'You: Thank you so much for yesterday'],
])('the found message "%s" starts near the match', (text, shown) => {
  render(<HighlightedMessage text={text} query="key" isMine />);
  expect(screen.root).toHaveTextContent(shown, { normalizer: (given) => given });
});
