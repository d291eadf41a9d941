import { fireEvent, render, screen } from '@testing-library/react-native';
import { links } from '../../../platform/links';
import { webPages } from '../../../utils/webPages';
import { RotamintIntegrationModal } from '.';

test('opens the store page and closes only on "Cancel"', () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const close = jest.fn();
  render(<RotamintIntegrationModal show close={close} />);
  fireEvent.press(screen.getByText('Get Rotamint now!'));
  expect(open).toHaveBeenCalledWith(webPages.rotamintForTeams);
  expect(close).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Cancel'));
  expect(close).toHaveBeenCalledTimes(1);
});
