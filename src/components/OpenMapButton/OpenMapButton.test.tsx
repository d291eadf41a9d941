import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OpenMapButton } from '.';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../platform/links', () => ({ links: { open: jest.fn(() => Promise.resolve()) } }));
const { showAlert } = jest.requireMock('../../platform/alert');
const { links } = jest.requireMock('../../platform/links');

beforeEach(() => jest.clearAllMocks());

const pressMap = async (props: Partial<Parameters<typeof OpenMapButton>[0]>) => {
  render(
    <OpenMapButton latitude={40.5} longitude="-3.250" {...props}>
      <Text>Map</Text>
    </OpenMapButton>,
  );
  await act(async () => fireEvent.press(screen.getByText('Map')));
};

test.each([
  ['open', [['https://www.google.com/maps?q=40.5%2C-3.25&c=40.5%2C-3.25']]],
  ['cancel', []],
  [null, []],
])('the answer %j opens %j', async (answer, opened) => {
  showAlert.mockResolvedValue(answer);
  await pressMap({});
  expect(links.open.mock.calls).toEqual(opened);
});

test.each([[{ disabled: true }], [{ latitude: null }], [{ longitude: '1&q=x' }]])('no question is shown with %j', async (props) => {
  await pressMap(props);
  expect(showAlert).not.toHaveBeenCalled();
});
