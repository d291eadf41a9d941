import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { navigationRef } from '../../../utils/navigation';
import { componentTestIds } from '../../../utils/testIds';
import { MultipleImageSelector } from '.';

const mockLibrary = {
  requestAccess: jest.fn(async () => true),
  hasAccess: async () => true,
  isLimited: jest.fn(async () => false),
  allowMore: jest.fn(async () => {}),
  page: jest.fn(async () => ['a', 'b', 'c', 'd', 'e'].map((id) => ({ id, uri: id }))),
  read: async ({ id }: { id: string }) => {
    if (id === 'e') throw new Error('deleted meanwhile');
    return { uri: id };
  },
};
jest.mock('../../../platform/photoLibrary', () => ({ openPhotoLibrary: () => mockLibrary }));
jest.mock('../../../platform/network', () => ({ connectionType: async () => 'wifi' }));
jest.mock('../../../platform/photoEditor', () => ({
  renderPhoto: async (uri: string) => {
    if (uri === 'b') throw new Error('broken');
    return { uri: `new ${uri}`, width: 1, height: 1 };
  },
}));
jest.mock('../../../hooks/useMediaPermissionsModal', () => ({
  useMediaPermissionsModal: () => ({ openCameraPermissionsModal: async () => {} }),
}));

const Stack = createStackNavigator();
const onAddImage = jest.fn();

async function open(params: object = {}) {
  const form = { key: 'form-1', name: 'Form', params: { typed: 'text' } };
  const selector = { name: 'Selector', params: { previousRouteKey: form.key, onAddImage, ...params } };
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: [form, selector] }}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Form">{() => <Text>form</Text>}</Stack.Screen>
        <Stack.Screen name="Selector">{({ route }) => <MultipleImageSelector route={route as never} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
}

const pick = (...tiles: number[]) => {
  for (const tile of tiles) fireEvent.press(screen.getByTestId(`image-selector-tile-${tile}`));
};
const confirm = () => act(async () => fireEvent.press(screen.getByTestId('image-selector-confirm')));
const handedOver = () => navigationRef.getCurrentRoute();

beforeEach(() => jest.clearAllMocks());

test("returns photos in the chosen order, and keeps the form's parameters", async () => {
  await open({ maxAmountOfPictures: 3 });
  await confirm();
  expect(handedOver()?.name).toBe('Selector');

  pick(3, 1, 0, 2);
  expect(screen.getByTestId('image-selector-tile-0')).toHaveTextContent('3');
  expect(screen.getByTestId('image-selector-tile-2')).toHaveTextContent('');
  pick(1, 2);
  expect(screen.getByTestId('image-selector-tile-0')).toHaveTextContent('2');
  await confirm();
  expect(handedOver()).toMatchObject({
    name: 'Form',
    params: { typed: 'text', imagesSelected: [{ uri: 'new d' }, { uri: 'new a' }, { uri: 'new c' }] },
  });
  expect(onAddImage).not.toHaveBeenCalled();
});

test("leaves out photos that can't be read or processed", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await open();
  pick(1, 4);
  await confirm();
  expect(handedOver()?.name).toBe('Selector');
  pick(0);
  await confirm();
  expect(handedOver()).toMatchObject({ name: 'Form', params: { imagesSelected: [{ uri: 'new a' }] } });
});

test('can reload a photo library that failed to open', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  mockLibrary.page.mockRejectedValueOnce(new Error('no cursor'));
  await open();
  await act(async () => fireEvent.press(screen.getByTestId(componentTestIds.RELOAD_BUTTON)));
  pick(0);
});

test('shows the photos after the cleaner allows access in the settings', async () => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  mockLibrary.requestAccess.mockResolvedValueOnce(false);
  await open();
  expect(mockLibrary.page).not.toHaveBeenCalled();
  const turn = follow.mock.lastCall?.[1];
  await act(async () => turn?.('background'));
  await act(async () => turn?.('active'));
  pick(0);
});

test('also passes a single photo to the callback', async () => {
  await open({ maxAmountOfPictures: 1 });
  pick(0);
  await confirm();
  expect(onAddImage).toHaveBeenCalledWith(expect.objectContaining({ uri: 'new a' }));
});

const chosen = { imagesSelected: [expect.objectContaining({ uri: 'new a' })] };
test.each<[string, object, () => void]>([
  ['closing the selector still returns them', chosen, () => navigationRef.goBack()],
  ['"Cancel" discards them', {}, () => fireEvent.press(screen.getByTestId('image-selector-cancel'))],
])('while photos are processed, %s', async (_, handed, leave) => {
  await open();
  pick(0);
  fireEvent.press(screen.getByTestId('image-selector-confirm'));
  act(leave);
  expect(handedOver()?.params).toEqual({ typed: 'text' });
  await act(async () => {});
  expect(handedOver()?.params).toEqual({ typed: 'text', ...handed });
});

test('keeps the selection when the cleaner allows more photos', async () => {
  jest.useFakeTimers();
  mockLibrary.isLimited.mockResolvedValue(true);
  await open();
  pick(0);
  fireEvent.press(screen.getByText('Manage Photos'));
  fireEvent.press(screen.getByText('Select more photos'));
  expect(mockLibrary.allowMore).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(mockLibrary.allowMore).toHaveBeenCalled();
  jest.useRealTimers();
  await confirm();
  expect(handedOver()).toMatchObject({ params: { imagesSelected: [{ uri: 'new a' }] } });
});
