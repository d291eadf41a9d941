/*
 * Replays app state changes by hand to show that a cleaner with an unconfirmed e-mail address
 * triggers one profile reload on returning to the app. The store starts with `emailConfirmed:
 * false`, the mocked answer supplies the confirmed profile, and the list of requests shows how
 * often the app asked.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { contractorRecord } from '../../sandbox/areas/contractor';
import { setProfile } from '../reducers/contractor';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { WebsocketContext } from './WebsocketContext';

// An open socket would keep Jest running.
jest.mock('../platform/eventSocket');

test('the app checks for a confirmed e-mail address when it returns from the background', async () => {
  const ana = contractorRecord(5, { firstName: 'Ana', lastName: 'Lopes', email: 'ana@example.com', phone: '' });
  const asked = answerRequests({ 'GET /api/3.0/contractors/contractor-data': { data: ana } });
  // Has to be in place before `render`, because the listeners are taken from the calls that it
  // records.
  const follow = jest.spyOn(AppState, 'addEventListener');
  const store = createStore();
  store.dispatch(setProfile({ ...ana, emailConfirmed: false }));
  render(
    <Provider store={store}>
      <WebsocketContext>{null}</WebsocketContext>
    </Provider>,
  );
  const comeBack = () =>
    act(async () => {
      for (const state of ['background', 'active'] satisfies AppStateStatus[]) for (const [, change] of follow.mock.calls) change(state);
    });

  await comeBack();
  await waitFor(() => expect(store.getState().contractor.emailConfirmed).toBe(true));
  await comeBack();
  // By the second return the store holds a confirmed address, so no further request goes out.
  expect(asked).toHaveLength(1);
});
