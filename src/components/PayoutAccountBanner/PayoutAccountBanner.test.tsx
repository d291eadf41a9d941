import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { AsyncStorageContext } from '../../hooks/useInformationPrompts';
import { setProfile } from '../../reducers/contractor';
import { createStore } from '../../reducers/store';
import type { ContractorAnswer } from '../../services/contractor';
import { PayoutAccountBanner } from '.';

const hidePrompt = jest.fn();

function show(contractor: Partial<ContractorAnswer>, props: ComponentProps<typeof PayoutAccountBanner> = {}, isWanted = true) {
  const store = createStore();
  store.dispatch(setProfile(contractor as ContractorAnswer));
  const prompts = { visiblePrompts: {}, setVisiblePrompts: () => {}, hidePrompt, getPromptVisibility: () => isWanted };
  render(
    <Provider store={store}>
      <AsyncStorageContext.Provider value={prompts}>
        <PayoutAccountBanner {...props} />
      </AsyncStorageContext.Provider>
    </Provider>,
  );
}

const stripe_id = 'acct_1';

test('mentions bids only to marketplace cleaners', () => {
  show({ stripe_id, is_marketplace_cleaner: true });
  expect(screen.getByText(/able to bid and receive payouts/)).toBeTruthy();
  show({ stripe_id, is_marketplace_cleaner: false });
  expect(screen.getByText(/able to receive payouts/)).toBeTruthy();
});

test.each([
  ['without an account', { stripe_id: null }, true],
  ['after the cleaner has hidden it, even without the checkbox', { stripe_id }, false],
])('shows nothing %s', (_, contractor, isWanted) => {
  show(contractor, { shouldHideDontShowAgain: true }, isWanted);
  expect(screen.toJSON()).toBeNull();
});

test('is hidden permanently after a tick', () => {
  jest.useFakeTimers();
  show({ stripe_id });
  fireEvent.press(screen.getByRole('checkbox'));
  jest.advanceTimersByTime(1000);
  expect(hidePrompt).toHaveBeenCalledWith('missingRequirementsPayoutAccount');

  show({ stripe_id }, { shouldHideDontShowAgain: true });
  expect(screen.queryByRole('checkbox')).toBeNull();
});
