import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { links } from '../../platform/links';
import { SnackbarProvider } from '../../providers/SnackbarProvider';
import { setAllLanguagesServerTranslation } from '../../reducers/serverTranslation';
import { createStore } from '../../reducers/store';
import { http } from '../../services/http';
import { GetServerTranslation } from '.';

type Body = { texts: string[]; target?: string };

const post = jest.spyOn(http, 'post');
/** This endpoint translates the rest of a group, and all texts after a language was chosen. */
const batches = () => post.mock.calls.filter(([url]) => String(url).endsWith('unsupported-language')).map(([, body]) => body);

const answer = (prefix: string, targetLangIsSameAsSource = false) =>
  post.mockImplementation(async (_, body) => ({
    data: { data: { items: (body as Body).texts.map((text) => ({ translation: `${prefix}${text}` })), targetLangIsSameAsSource } },
  }));

const dutch = { code: 'nl', language: 'Dutch' };

function show(texts = ['Hola', 'Adiós', 'Gracias'], languages: (typeof dutch)[] | null = [dutch]) {
  const store = createStore();
  store.dispatch(setAllLanguagesServerTranslation(languages));
  const [first, ...others] = texts;
  const ui = (more: string[] = []) => (
    <StoreProvider store={store}>
      <SnackbarProvider>
        <GetServerTranslation text={first} masterKey="notes" />
        {[...others, ...more].map((text) => (
          <GetServerTranslation key={text} text={text} masterKey="notes" showButtonRule={false} />
        ))}
      </SnackbarProvider>
    </StoreProvider>
  );
  const { rerender } = render(ui());
  return { add: (text: string) => rerender(ui([text])) };
}

const press = (label: string) => act(async () => fireEvent.press(screen.getByText(label)));
const afterHalfASecond = () => act(async () => jest.advanceTimersByTime(500));

beforeEach(() => {
  jest.useFakeTimers();
  post.mockReset();
});
afterEach(() => jest.useRealTimers());

test('one press translates the whole group, and translations are requested only once', async () => {
  answer('EN ');
  const { add } = show();
  await press('See translation');
  expect(screen.getByText('EN Hola')).toBeOnTheScreen();
  await afterHalfASecond();
  expect(batches()).toEqual([{ texts: ['Adiós', 'Gracias'], target: '' }]);
  expect(screen.getByText('EN Gracias')).toBeOnTheScreen();

  add('Mañana');
  await afterHalfASecond();
  for (const text of ['EN Hola', 'EN Adiós', 'EN Gracias', 'EN Mañana']) expect(screen.getByText(text)).toBeOnTheScreen();

  const requests = post.mock.calls.length;
  await press('Auto translated - See original');
  expect(screen.getByText('Adiós')).toBeOnTheScreen();
  await press('See translation');
  expect(screen.getByText('EN Adiós')).toBeOnTheScreen();
  await afterHalfASecond();
  expect(post).toHaveBeenCalledTimes(requests);
});

test("a text in the cleaner's own language can be translated into a chosen language", async () => {
  answer('', true);
  show(['Hello', 'Bye']);
  await press('See translation');
  expect(batches()).toEqual([]);
  answer('NL ', true);
  await press('Dutch');
  await afterHalfASecond();
  expect(batches()).toEqual([
    { texts: ['Hello'], target: 'nl' },
    { texts: ['Bye'], target: 'nl' },
  ]);
  expect(screen.getByText('NL Bye')).toBeOnTheScreen();
});

test("a link in a customer's text doesn't open without a confirmation", () => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  const open = jest.spyOn(links, 'open');
  show(["<a href='https://other.example/pay'>Confirm it to be paid</a>"]);
  fireEvent.press(screen.getByText('Confirm it to be paid'));
  expect(ask).toHaveBeenCalledWith('Open in browser?', 'other.example', expect.anything(), expect.anything());
  expect(open).not.toHaveBeenCalled();
});

test('an error is shown, and the next press retries', async () => {
  post.mockRejectedValueOnce(new Error('Network Error.'));
  show(['Hola']);
  await press('See translation');
  expect(screen.getByText(/^Something went wrong/)).toBeOnTheScreen();
  answer('EN ');
  await press('See translation');
  expect(screen.getByText('EN Hola')).toBeOnTheScreen();
});

test('languages that failed to load can be loaded again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const get = jest.spyOn(http, 'get').mockRejectedValueOnce(new Error('Network Error.'));
  answer('', true);
  show(['Hello'], null);
  await press('See translation');
  get.mockResolvedValueOnce({ data: { data: { items: [dutch] } } });
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));
  expect(screen.getByText('Dutch')).toBeOnTheScreen();
});
