import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../reducers/store';
import { answerRequests } from '../../services/answerRequests';
import { askForPassword } from '../../utils/passwordQuestion';
import { unsavedForms } from '../../utils/unsavedForm';
import { PasswordQuestion } from '.';

test('the question reopens if Android recreates the screens, and ends if they unmount', async () => {
  answerRequests({ 'POST /oauth/token': { data: { access_token: 'token-2' } } });
  unsavedForms.hold('bid', () => {});
  const question = (run: string) => (
    <Provider store={createStore()}>
      <PasswordQuestion key={run} />
    </Provider>
  );
  render(question('first'));
  const ask = async () => {
    const answer = jest.fn();
    await act(async () => void askForPassword().then(answer));
    return answer;
  };
  const first = await ask();
  screen.rerender(question('second'));
  await act(async () => {});
  fireEvent.changeText(screen.getByLabelText('Password'), 'secret');
  await act(async () => void fireEvent.press(screen.getByText('Sign In')));
  expect(first).toHaveBeenCalledWith('token-2');

  const second = await ask();
  expect(second).not.toHaveBeenCalled();
  screen.unmount();
  await act(async () => {});
  expect(second).toHaveBeenCalledWith(undefined);
});
