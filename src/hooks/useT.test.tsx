/*
 * Checks that a mounted component shows the new language after `setCurrentLocale`, although the
 * test doesn't render it again.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setCurrentLocale } from '../utils/translation';
import { useT } from './useT';

// Both languages contain the placeholder, so the test also shows that the name is filled in again
// after the change.
jest.mock('../translations', () => ({ translations: { en: { ok: 'OK, {{name}}' }, fr: { ok: "D'accord, {{name}}" } } }));

const Greeting = () => {
  const t = useT();
  return <Text>{t('ok', { name: 'Ana' })}</Text>;
};

test('an open screen updates its texts when the language changes', () => {
  render(<Greeting />);
  expect(screen.getByText('OK, Ana')).toBeOnTheScreen();
  act(() => setCurrentLocale('fr'));
  expect(screen.getByText("D'accord, Ana")).toBeOnTheScreen();
});
