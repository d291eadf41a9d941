import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { storage } from '../../platform/storage';
import { GenericBanner } from '.';

const key = 'hide_banner_ana@example.com';

async function open() {
  render(<GenericBanner idControl={key} title="Move-outs pay well" styles={{}} />);
  await act(async () => {});
}

afterEach(() => storage.removeItem(key));

test('a banner that was hidden stays hidden', async () => {
  await open();
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByText('Move-outs pay well')).toBeNull();

  await open();
  expect(screen.queryByText('Move-outs pay well')).toBeNull();
});

test.each([
  ['false', false],
  ['', true],
])('with the stored value "%s", the banner is shown: %s', async (stored, shows) => {
  await storage.setItem(key, stored);
  await open();
  expect(screen.queryByText('Move-outs pay well') !== null).toBe(shows);
});

test("the banner is shown if the storage can't be read", async () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('no storage'));
  await open();
  expect(screen.getByText('Move-outs pay well')).toBeOnTheScreen();
});
