/*
 * Opens two modals of the same component and closes one, to check that they are independent and
 * that the closed one disappears with a delay.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useModalComponent } from '../hooks/useModalComponent';
import { ComponentModalsContextProvider } from './ComponentModalsContextProvider';

const Greeting = ({ visible, name }: { visible: boolean; close: () => void; name: string }) => (
  <Text>{visible ? `Hello ${name}` : 'Leaving'}</Text>
);

test('a closed modal unmounts after its animation, and other modals stay open', () => {
  jest.useFakeTimers();
  // Props can be preset in the hook, as for Ana, or given on opening, as for Eva.
  const { result } = renderHook(() => [useModalComponent(Greeting, { name: 'Ana' }), useModalComponent(Greeting)] as const, {
    wrapper: ComponentModalsContextProvider,
  });
  const [[openFirst, closeFirst], [openSecond]] = result.current;
  act(() => openFirst());
  act(() => openSecond({ name: 'Eva' }));
  act(closeFirst);
  expect(screen.getByText('Leaving')).toBeOnTheScreen();

  // `visible` turned false at once, but the entry is removed only after a delay.
  act(() => jest.advanceTimersByTime(100));
  expect(screen.queryByText('Leaving')).toBeNull();
  expect(screen.getByText('Hello Eva')).toBeOnTheScreen();
  jest.useRealTimers();
});
