import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { componentTestIds } from '../../utils/testIds';
import { CodeInput } from '.';

/** Renders the input with a mock server that responds when the test calls `accept`, `refuse` or `fail`. */
function openCode(deeplinkCode?: string) {
  const answers: { accept: (value: string) => void; refuse: (error: Error) => void }[] = [];
  const submitCode = jest.fn((_: string) => new Promise<string>((accept, refuse) => answers.push({ accept, refuse })));
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  render(<CodeInput deeplinkCode={deeplinkCode} submitCode={submitCode} onSuccess={onSuccess} onFailure={onFailure} />);
  return {
    submitCode,
    fail: (status?: number) => act(async () => answers.at(-1)?.refuse(failure(status))),
    onSuccess,
    onFailure,
    accept: () => act(async () => answers.at(-1)?.accept('ticket')),
    refuse: () => act(async () => answers.at(-1)?.refuse(new Error('wrong'))),
  };
}

const failure = (status?: number) =>
  new AxiosError('failed', undefined, undefined, undefined, status ? ({ status } as AxiosResponse) : undefined);

const enter = (...texts: string[]) => {
  for (const text of texts) fireEvent.changeText(screen.getByTestId(componentTestIds.CODE_INPUT), text);
};
const backspace = () => fireEvent(screen.getByTestId(componentTestIds.CODE_INPUT), 'keyPress', { nativeEvent: { key: 'Backspace' } });
const error = () => screen.queryByTestId(componentTestIds.CODE_INPUT_ERROR);

test('the sixth digit starts the verification, and further input is ignored', async () => {
  const { submitCode, onSuccess, accept } = openCode();
  enter('1', '2', 'x', '3', '4', '5');
  expect(submitCode).not.toHaveBeenCalled();
  enter('6', '7');
  backspace();
  await accept();
  enter('8');
  backspace();
  expect(submitCode.mock.calls).toEqual([['123456']]);
  expect(onSuccess.mock.calls).toEqual([[{ code: '123456', response: 'ticket' }]]);
});

test.each([
  ['six digits replace the digits entered before', ['1', '2', '654321'], ['654321']],
  ['digits typed before the field is cleared count only once', ['1', '2', '3', '34', '345', '6'], ['123456']],
  ['a pasted part of the code replaces the previous digit', ['1', '123', '4', '5', '6'], ['123456']],
  ['only the first six characters count', ['1234567'], ['123456']],
  ['Arabic and Persian digits can be typed and pasted', ['١', '٢', '۱۲۳۴۵۶'], ['123456']],
  ['a hyphen counts as one of the six characters', ['123-456'], []],
  ["a wrong code isn't sent again", ['123456', 'FAIL', '123456'], ['123456']],
  ['another code can be sent after a wrong code', ['123456', 'FAIL', '654321'], ['123456', '654321']],
  ['single digits after a wrong code start a new code', ['123456', 'FAIL', '9', '8', '7', '6', '5', '4'], ['123456', '987654']],
  ['a new code can be sent after the wrong code was deleted', ['123456', 'FAIL', 'DELETE', '111111'], ['123456', '111111']],
])('%s', async (_, steps, verified) => {
  const { submitCode, refuse } = openCode();
  for (const step of steps) {
    if (step === 'FAIL') await refuse();
    else if (step === 'DELETE') backspace();
    else enter(step);
  }
  expect(submitCode.mock.calls).toEqual(verified.map((code) => [code]));
});

test('the code of a link is verified at once, and an error is shown until the next digit', async () => {
  const { submitCode, onFailure, refuse } = openCode('12345a');
  expect(submitCode).toHaveBeenCalledWith('12345a');
  expect(error()).toBeNull();
  await refuse();
  expect(onFailure).toHaveBeenCalledWith({ error: new Error('wrong') });
  expect(error()).not.toBeNull();
  enter('1');
  expect(error()).toBeNull();
});

test.each([
  ['a network error', undefined, /^Something went wrong/, 2],
  ['a rate limit', 429, /^Something went wrong/, 2],
  ['a wrong code', 422, /incorrect/, 1],
])('%s (status %s) shows %s, and the same code is sent %d times', async (_, status, message, times) => {
  const { submitCode, fail } = openCode();
  enter('123456');
  await fail(status);
  expect(error()).toHaveTextContent(message);
  enter('123456');
  expect(submitCode).toHaveBeenCalledTimes(times);
});
