import { BCCard } from '@brcv/brindlecove-shared-react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { type GenericModalProps, useGenericModal } from '../../../hooks/useGenericModal';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { deviceEvents } from '../../../utils/deviceEvents';
import { UIWrapper } from '../../UIWrapper';
import { GenericModal } from '.';

const cardHeight = () => StyleSheet.flatten(screen.getByTestId('area').findByType(BCCard).props.style).height;
const backdrop = () => screen.getByTestId('modal-backdrop');

test.each<[string, GenericModalProps, number]>([
  ['closes it', {}, 1],
  ['does nothing while it is locked', { blockBackdropPress: true }, 0],
  ['does nothing while it loads', { loading: true }, 0],
])('a press outside the dialog %s', (_, props, times) => {
  const close = jest.fn();
  render(<GenericModal show close={close} {...props} />);
  fireEvent.press(backdrop());
  expect(close).toHaveBeenCalledTimes(times);
});

test('a loading dialog keeps its first height', () => {
  render(<GenericModal show loading testID="area" />);
  expect(cardHeight()).toBe(200);

  screen.rerender(<GenericModal show testID="area" />);
  for (const height of [310, 150])
    fireEvent(screen.getByTestId('generic-modal-default-button'), 'layout', { nativeEvent: { layout: { height } } });
  screen.rerender(<GenericModal show loading testID="area" />);
  expect(cardHeight()).toBe(310);
});

function Screen(props: GenericModalProps) {
  const { openModal, closeModal } = useGenericModal();
  const buttons = props.buttons?.map(({ action, ...button }) => ({
    ...button,
    action: () => {
      closeModal();
      action?.();
    },
  }));
  return <Text onPress={() => openModal({ ...props, buttons })}>Open</Text>;
}

test.each([
  ['its default button', () => fireEvent.press(screen.getByTestId('generic-modal-default-button'))],
  ['a log-out', () => act(() => deviceEvents.emit('onLogout'))],
])('the app-wide dialog stays open until %s closes it', (_, close) => {
  render(
    <GenericModalProvider>
      <UIWrapper>
        <Screen description="Saved" />
      </UIWrapper>
    </GenericModalProvider>,
  );
  expect(screen.queryByText('Saved')).toBeNull();
  fireEvent.press(screen.getByText('Open'));
  screen.getByText('Saved');
  close();
  expect(backdrop()).toBeDisabled();
});

test('two quick taps on a button run its action only once', () => {
  const send = jest.fn();
  render(
    <GenericModalProvider>
      <UIWrapper>
        <Screen buttons={[{ label: 'Send', action: send }]} />
      </UIWrapper>
    </GenericModalProvider>,
  );
  for (const times of [1, 2]) {
    fireEvent.press(screen.getByText('Open'));
    const button = screen.getByText('Send');
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    expect(send).toHaveBeenCalledTimes(times);
  }
});
