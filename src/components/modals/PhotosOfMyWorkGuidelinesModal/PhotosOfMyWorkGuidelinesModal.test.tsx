import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { updateAgreedToPhotosOfMyWorkTerms } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { editProfileTestIds } from '../../../utils/editProfileTestIds';
import { PhotosOfMyWorkGuidelinesModal } from '.';

jest.mock('../../../services/application', () => ({ agreeToWorkPhotoRules: jest.fn() }));
let mockPlace: string;
jest.mock('../../../utils/rememberPlace', () => ({
  rememberPlace: () => {
    const place = mockPlace;
    return () => mockPlace === place;
  },
}));
const { agreeToWorkPhotoRules } = jest.requireMock('../../../services/application');

jest.useFakeTimers();
beforeEach(() => agreeToWorkPhotoRules.mockReset());

function open(agreedToTerms = false) {
  const store = createStore();
  store.dispatch(updateAgreedToPhotosOfMyWorkTerms({ marketplaceApplicationId: 31, agreedToTerms }));
  const [closeModal, onAgree] = [jest.fn(), jest.fn()];
  render(
    <Provider store={store}>
      <PhotosOfMyWorkGuidelinesModal isVisible closeModal={closeModal} onAgree={onAgree} />
    </Provider>,
  );
  return { closeModal, onAgree, hasAgreed: () => store.getState().contractor.aggredToPhotosOfMyWorkTerms };
}

const agree = () => fireEvent.press(screen.getByTestId(editProfileTestIds.BUTTON_AGREE_GUIDELINES_MODAL));
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('sends the agreement only once for two presses, then continues with the upload', async () => {
  const { closeModal, onAgree, hasAgreed } = open();
  agreeToWorkPhotoRules.mockImplementation(() => new Promise((answer) => setTimeout(answer, 1000)));
  agree();
  agree();
  await pass(900);
  expect(hasAgreed()).toBe(false);
  expect(closeModal).not.toHaveBeenCalled();
  await pass(200);
  expect(agreeToWorkPhotoRules.mock.calls).toEqual([[31]]);
  expect(hasAgreed()).toBe(true);
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(onAgree).not.toHaveBeenCalled();
  await pass(500);
  expect(onAgree).toHaveBeenCalledTimes(1);
});

test('stays open for a retry after the request has failed', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { closeModal, onAgree, hasAgreed } = open();
  agreeToWorkPhotoRules.mockRejectedValueOnce(new Error('no connection'));
  agree();
  await pass(1000);
  expect([closeModal, onAgree].flatMap((called) => called.mock.calls)).toEqual([]);
  expect(hasAgreed()).toBe(false);
  agree();
  expect(agreeToWorkPhotoRules).toHaveBeenCalledTimes(2);
});

test.each([
  ['cancels', () => fireEvent.press(screen.getByText('Cancel'))],
  [
    'opens another screen',
    () => {
      mockPlace = 'the messages';
    },
  ],
])('starts no upload if the cleaner %s while the request is in flight', async (_, leave) => {
  mockPlace = 'the profile';
  const { onAgree } = open();
  agreeToWorkPhotoRules.mockImplementation(() => new Promise((answer) => setTimeout(answer, 1000)));
  agree();
  leave();
  await pass(2000);
  expect(onAgree).not.toHaveBeenCalled();
});

test('only closes if the cleaner has already agreed', async () => {
  const { closeModal, onAgree } = open(true);
  agree();
  await pass(1000);
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(agreeToWorkPhotoRules).not.toHaveBeenCalled();
  expect(onAgree).not.toHaveBeenCalled();
});
