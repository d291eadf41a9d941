import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setCustomers } from '../../../../reducers/customers';
import { createStore } from '../../../../reducers/store';
import { answerRequests } from '../../../../services/answerRequests';
import type { Customer } from '../../../../services/customers';
import { componentTestIds } from '../../../../utils/testIds';
import { InvitationCodeSheet } from './InvitationCodeSheet';

jest.spyOn(console, 'error').mockImplementation();
jest.useFakeTimers();
const olivia = { id: 301 } as Customer;
const noah = { id: 302 } as Customer;

/** Opens the sheet with one customer in the list. */
function open() {
  const store = createStore();
  store.dispatch(setCustomers([olivia]));
  const onAccepted = jest.fn();
  render(
    <Provider store={store}>
      <InvitationCodeSheet isVisible close={() => {}} onAccepted={onAccepted} />
    </Provider>,
  );
  const type = async (code: string) => {
    fireEvent.changeText(screen.getByTestId(componentTestIds.CODE_INPUT), code);
    await act(() => jest.advanceTimersByTimeAsync(2000));
  };
  return { store, onAccepted, type };
}

test.each([
  ['counts as accepted if a customer was added', [olivia, noah], 1],
  ['fails without a new customer', [olivia], 0],
])('after a lost response, a code %s', async (_, items, accepted) => {
  answerRequests({
    'POST /api/3.0/contractors/invites/accept-invite': 'no connection',
    'GET /api/3.0/contractors/customers': { data: { data: { items } } },
  });
  const { onAccepted, type } = open();
  await type(`13579${accepted}`);
  expect(onAccepted).toHaveBeenCalledTimes(accepted);
});

test('a retried code counts as accepted if the list already shows its customer', async () => {
  const accept = 'POST /api/3.0/contractors/invites/accept-invite';
  const customers = 'GET /api/3.0/contractors/customers';
  answerRequests({ [accept]: 'no connection', [customers]: 'no connection' });
  const { store, onAccepted, type } = open();
  await type('246813');
  answerRequests({ [accept]: { status: 422 }, [customers]: { data: { data: { items: [olivia, noah] } } } });
  act(() => void store.dispatch(setCustomers([olivia, noah])));
  await type('246813');
  expect(onAccepted).toHaveBeenCalledTimes(1);
});
