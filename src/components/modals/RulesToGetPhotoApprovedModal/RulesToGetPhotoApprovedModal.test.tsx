import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ProfileIds } from '../../../utils/testIds';
import { RulesToGetPhotoApprovedModal, VARIANTS } from '.';

jest.useFakeTimers();

test.each([
  [VARIANTS.FUNCTIONAL, 1],
  [VARIANTS.INFORMATIONAL, 0],
])('closing the %s variant calls handleOnModalHide %d times', (variant, times) => {
  const handleOnModalHide = jest.fn();
  const close = jest.fn();
  render(<RulesToGetPhotoApprovedModal show variant={variant} close={close} handleOnModalHide={handleOnModalHide} />);
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  expect(close).not.toHaveBeenCalled();
  fireEvent.press(screen.getByTestId(ProfileIds.MARKETPLACE_APPLICATION_PROFILE_MODAL_PICTURE_BUTTON));
  expect(close).toHaveBeenCalledWith('');

  // A caller may change the variant when it closes the dialog.
  screen.rerender(<RulesToGetPhotoApprovedModal show={false} close={close} handleOnModalHide={handleOnModalHide} />);
  act(() => jest.advanceTimersByTime(300));
  expect(handleOnModalHide).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  expect(handleOnModalHide).toHaveBeenCalledTimes(times);
});
