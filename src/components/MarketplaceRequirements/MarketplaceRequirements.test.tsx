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
  [
    'a single requirement with its own text, without a button during the review',
    {},
    [photoId],
    /until our team reviews your Photo ID/,
    null,
  ],
  [
    'the names of several requirements',
    {},
    [photoId, ['tax_form', 'missing', 'Tax Form']],
    /complete the following: Photo ID and Tax Form\./,
    'View Details',
  ],
  ['the name of a requirement whose status has no text', {}, [['photo_id', 'new']], /complete the following: Photo ID\./, 'View Details'],
  ['only the background check if it has failed', {}, [photoId, rejected], /Your Background Check failed/, null],
  ['a message when all requirements are met', {}, [], /your account is now ready to bid again/, null],
  ['nothing while the account is set up', { finishedAccountSetup: false }, [photoId], null, null],
  ['nothing for a banned cleaner', { isBannedFromMarketplace: true }, [photoId], null, null],
  ['nothing if only the migration is missing', {}, [['stripe_express_migration', 'initial_state']], null, null],
])('shows %s', (_, cleaner, missing, text, button) => {
  renderFor(cleaner, missing);
  if (text) expect(screen.getByTestId('shown')).toHaveTextContent(text);
  else expect(screen.getByTestId('shown')).toBeEmptyElement();
  expect(screen.queryAllByRole('button', { name: 'View Details' })).toHaveLength(button ? 1 : 0);
});

test.each([
  ['payment_account', 'Contact Stripe'],
  ['disabledPayments', 'View Details'],
])('opens an external page for "%s" without a log-in', (requirement, button) => {
  renderFor({}, [[requirement, 'initial_state']]);
  fireEvent.press(screen.getByText(button));
  expect(redirectToLink.mock.lastCall.slice(0, 2)).toEqual([expect.stringMatching(/^https:/), true]);
});

test('opens the booking screen for a call with reloadRequirements', () => {
  renderFor({}, [['welcome_call', 'scheduled']]);
  fireEvent.press(screen.getByText('Re-schedule my Call'));
  expect(navigate).toHaveBeenCalledWith('WelcomeCallScreen', { reloadRequirements: true });
});
