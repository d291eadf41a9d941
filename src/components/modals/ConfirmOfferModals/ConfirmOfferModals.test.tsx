import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { hideConfirmRejectModal, showConfirmRejectModal } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import { projectsScreenTestIds as ids } from '../../../utils/projectTestIds';
import { ConfirmOfferModals } from '.';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test("a late response to a rejection doesn't close the dialog for the next offer", async () => {
  const store = createStore();
  let end = () => {};
  const rejectOffer = jest.fn(async () => {
    store.dispatch(hideConfirmRejectModal());
    await new Promise<void>((resolve) => {
      end = resolve;
    });
  });
  render(
    <Provider store={store}>
      <ConfirmOfferModals acceptOffer={jest.fn()} rejectOffer={rejectOffer} />
    </Provider>,
  );
  act(() => void store.dispatch(showConfirmRejectModal(1)));
  await act(async () => void fireEvent.press(screen.getByTestId(ids.CONFIRM_REJECT_BUTTON)));
  act(() => void store.dispatch(showConfirmRejectModal(2)));
  await act(async () => end());
  expect(store.getState().project).toMatchObject({ showConfirmRejectModal: true, projectOfferId: 2 });
  expect(rejectOffer.mock.calls).toEqual([[1]]);
});
