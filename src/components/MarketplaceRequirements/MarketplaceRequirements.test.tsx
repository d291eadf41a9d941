import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { AsyncStorageContext } from '../../hooks/useInformationPrompts';
import { setProfile } from '../../reducers/contractor';
import { createStore } from '../../reducers/store';
import { MarketplaceRequirements } from '.';

jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));
jest.mock('../../services/magicLinks', () => ({ redirectToLink: jest.fn() }));
const { navigate } = jest.requireMock('../../utils/navigation');
const { redirectToLink } = jest.requireMock('../../services/magicLinks');

const visible = { backgroundCheckRejected: true, finishedMarketplaceRequirements: true };
const prompts = { visiblePrompts: visible, setVisiblePrompts: () => {}, hidePrompt: jest.fn(), getPromptVisibility: () => true };

function renderFor(profileInfo: object, missing: string[][]) {
  const store = createStore();
  const missingRequirements = missing.map(([requirement, status, name]) => ({ requirement, status, name, time: '9:30 AM' }));
  const cleaner = { is_marketplace_cleaner: true, finishedApplication: true, finishedAccountSetup: true, missingRequirements };
  store.dispatch({ type: setProfile.type, payload: { profileInfo: { ...cleaner, ...profileInfo } } });
  render(
    <Provider store={store}>
      <AsyncStorageContext.Provider value={prompts}>
        <View testID="shown">
          <MarketplaceRequirements showCongratsWhenDone />
        </View>
      </AsyncStorageContext.Provider>
    </Provider>,
  );
}

const photoId = ['photo_id', 'pending'];
const rejected = ['background_check', 'rejected'];

test.each<[string, object, string[][], RegExp | null, string | null]>([
  ['a single one in its own words, without a button where one can only wait', {}, [photoId], /until our team reviews your Photo ID/, null],
  [
    'several by their names',
    {},
    [photoId, ['tax_form', 'missing', 'Tax Form']],
    /complete the following: Photo ID and Tax Form\./,
    'View Details',
  ],
  ['one without words for its status like one of several', {}, [['photo_id', 'new']], /complete the following: Photo ID\./, 'View Details'],
  ['a failed background check alone', {}, [photoId, rejected], /Your Background Check failed/, null],
  ['the end of it', {}, [], /your account is now ready to bid again/, null],
  ['nothing while the account is set up', { finishedAccountSetup: false }, [photoId], null, null],
  ['nothing to a banned cleaner', { isBannedFromMarketplace: true }, [photoId], null, null],
  ['nothing of the migration alone', {}, [['stripe_express_migration', 'initial_state']], null, null],
])('tells %s', (_, cleaner, missing, text, button) => {
  renderFor(cleaner, missing);
  if (text) expect(screen.getByTestId('shown')).toHaveTextContent(text);
  else expect(screen.getByTestId('shown')).toBeEmptyElement();
  expect(screen.queryAllByRole('button', { name: 'View Details' })).toHaveLength(button ? 1 : 0);
});

test.each([
  ['payment_account', 'Contact Stripe'],
  ['disabledPayments', 'View Details'],
])('the page for "%s" lies outside the platform, and nobody is signed in there', (requirement, button) => {
  renderFor({}, [[requirement, 'initial_state']]);
  fireEvent.press(screen.getByText(button));
  expect(redirectToLink.mock.lastCall.slice(0, 2)).toEqual([expect.stringMatching(/^https:/), true]);
});

test('a call is booked in the app, and the cleaner loaded again afterwards', () => {
  renderFor({}, [['welcome_call', 'scheduled']]);
  fireEvent.press(screen.getByText('Re-schedule my Call'));
  expect(navigate).toHaveBeenCalledWith('WelcomeCallScreen', { reloadRequirements: true });
});
