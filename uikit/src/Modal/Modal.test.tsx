import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Modal, type ModalProps, ModalTopLayerContext, ScreenInFrontContext } from '.';

jest.useFakeTimers();
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

const callbacks = () => ({ onModalShow: jest.fn(), onModalWillHide: jest.fn(), onModalHide: jest.fn() });

const dialog = (props: ModalProps) => (
  <Modal {...props}>
    <Text onPress={props.onBackdropPress}>Delete</Text>
  </Modal>
);

test('removes the content and calls onModalHide after the closing animation', () => {
  const { onModalShow, onModalWillHide, onModalHide } = callbacks();
  const props = { onModalShow, onModalWillHide, onModalHide, animationOutTiming: 200 };
  render(dialog({ ...props, isVisible: true }));
  pass(400);
  expect(onModalShow).toHaveBeenCalledTimes(1);

  screen.rerender(dialog({ ...props, isVisible: false }));
  expect(onModalWillHide).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Delete')).not.toBeNull();
  expect(onModalHide).not.toHaveBeenCalled();
  pass(400);
  expect(screen.queryByText('Delete')).toBeNull();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

test('stays open if reopened while closing', () => {
  const { onModalHide } = callbacks();
  render(dialog({ isVisible: true, onModalHide }));
  pass(400);
  screen.rerender(dialog({ isVisible: false, onModalHide }));
  screen.rerender(dialog({ isVisible: true, onModalHide }));
  pass(1000);
  expect(screen.queryByText('Delete')).not.toBeNull();
  expect(onModalHide).not.toHaveBeenCalled();
});

test('ignores presses while closing', () => {
  const onBackdropPress = jest.fn();
  render(dialog({ isVisible: true, onBackdropPress }));
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  fireEvent.press(screen.getByText('Delete'));
  expect(onBackdropPress).toHaveBeenCalledTimes(2);

  screen.rerender(dialog({ isVisible: false, onBackdropPress }));
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  fireEvent.press(screen.getByText('Delete'));
  expect(onBackdropPress).toHaveBeenCalledTimes(2);
});

test('is hidden while another screen is focused', () => {
  const { onModalHide } = callbacks();
  const onScreen = (isInFront: boolean, isVisible = true) => (
    <ScreenInFrontContext value={isInFront}>{dialog({ isVisible, onModalHide })}</ScreenInFrontContext>
  );
  render(onScreen(true));
  pass(400);
  screen.rerender(onScreen(false));
  expect(screen.queryByText('Delete')).toBeNull();
  pass(400);
  expect(onModalHide).not.toHaveBeenCalled();
  screen.rerender(onScreen(true));
  expect(screen.queryByText('Delete')).not.toBeNull();

  // A modal that closes while another screen opens ends its animation above that screen.
  screen.rerender(onScreen(false, false));
  pass(400);
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

const TopLayer = () => <Text>Not saved</Text>;

test('renders the top layer in the innermost of nested modals', () => {
  render(
    <ModalTopLayerContext.Provider value={TopLayer}>
      <Modal isVisible testID="outer">
        <Modal isVisible={false} />
        <Modal isVisible testID="inner" />
      </Modal>
    </ModalTopLayerContext.Provider>,
  );
  within(screen.getByTestId('outer')).getByText('Not saved');
});
