import { fireEvent, render, screen } from '@testing-library/react-native';
import { SMSMarketingConsent } from '.';

jest.mock('../ParsedText/openLink', () => ({ openLink: jest.fn() }));
const { openLink } = jest.requireMock('../ParsedText/openLink');

test("a press on the checkbox or its text toggles it, but a press on a link doesn't", () => {
  const onCheckChange = jest.fn();
  render(<SMSMarketingConsent isChecked onCheckChange={onCheckChange} privacyPolicyUrl="https://example.com/privacy" />);
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByText(/Message frequency varies/));
  expect(onCheckChange.mock.calls).toEqual([[false], [false]]);

  fireEvent.press(screen.getByText('Privacy Policy'));
  expect(openLink).toHaveBeenCalledWith('https://example.com/privacy', true);
  expect(onCheckChange).toHaveBeenCalledTimes(2);
});
