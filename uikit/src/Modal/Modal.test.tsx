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

test('the content stays until the way out is over, then the next modal may open', () => {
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

test('opened again on its way out, it stays', () => {
  const { onModalHide } = callbacks();
  render(dialog({ isVisible: true, onModalHide }));
  pass(400);
  screen.rerender(dialog({ isVisible: false, onModalHide }));
  screen.rerender(dialog({ isVisible: true, onModalHide }));
  pass(1000);
  expect(screen.queryByText('Delete')).not.toBeNull();
  expect(onModalHide).not.toHaveBeenCalled();
});

test('a second press on the way out does nothing', () => {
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

test('it waits while another screen is in front', () => {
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

test('of modals in one another, opened at once, the innermost draws what lies over everything', () => {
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
