import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { AsyncStorageContext } from '../../hooks/useInformationPrompts';
import { storage } from '../../platform/storage';
import { InformationPrompt } from '.';

function Prompts({ children }: { children: ReactNode }) {
  const [visiblePrompts, setVisiblePrompts] = useState<Readonly<Record<string, boolean>>>({ works: true, invites: true });
  const value = { visiblePrompts, setVisiblePrompts, hidePrompt: () => {}, getPromptVisibility: () => false };
  return <AsyncStorageContext.Provider value={value}>{children}</AsyncStorageContext.Provider>;
}

test('hiding a prompt permanently hides all prompts with the same flag', async () => {
  render(
    <>
      <InformationPrompt title="first" flag="works" addContainer testID="container" />
      <InformationPrompt title="second" flag="works" />
      <InformationPrompt title="other" flag="invites" />
      <InformationPrompt title="unknown" flag="new" />
    </>,
    { wrapper: Prompts },
  );
  expect(screen.queryByText('unknown')).toBeNull();

  fireEvent.press(within(screen.getByTestId('container')).getByRole('checkbox'));
  expect(screen.queryByText(/first|second/)).toBeNull();
  expect(screen.getByText('other')).toBeOnTheScreen();
  expect(await storage.getItem('brindlecove_cleaner:hide_works')).toBe('true');
});

test('the title can be pressed unless disableTouchOnTitle is set', () => {
  const explain = jest.fn();
  render(<InformationPrompt title="How it works" flag="works" onPromptPress={explain} />, { wrapper: Prompts });
  fireEvent.press(screen.getByText('How it works'));
  expect(explain).toHaveBeenCalledTimes(1);

  screen.rerender(<InformationPrompt title="How it works" flag="works" onPromptPress={explain} disableTouchOnTitle />);
  fireEvent.press(screen.getByText('How it works'));
  expect(explain).toHaveBeenCalledTimes(1);
});
