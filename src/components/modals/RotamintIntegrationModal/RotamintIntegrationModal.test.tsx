import { fireEvent, render, screen } from '@testing-library/react-native';
import { links } from '../../../platform/links';
import { webPages } from '../../../utils/webPages';
import { RotamintIntegrationModal } from '.';

test('it leads to the store and stays, until it is closed', () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const close = jest.fn();
  render(<RotamintIntegrationModal show close={close} />);
  fireEvent.press(screen.getByText('Get Rotamint now!'));
  expect(open).toHaveBeenCalledWith(webPages.rotamintForTeams);
  expect(close).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Cancel'));
  expect(close).toHaveBeenCalledTimes(1);
});
