/*
 * Follows three prompts through loading, a change of e-mail and hiding, with a real store and the
 * storage module. One prompt is hidden in storage beforehand, one is never hidden, and one depends
 * on the cleaner's e-mail.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { useInformationPrompts } from '../hooks/useInformationPrompts';
import { storage } from '../platform/storage';
import { updateEmailConfirmed } from '../reducers/contractor';
import { createStore } from '../reducers/store';
import { InformationPromptProvider } from './InformationPromptProvider';

test('a prompt shows after the stored choices are loaded, unless this cleaner has hidden it', async () => {
  await storage.setItem('brindlecove_cleaner:hide_rotamintBanner', 'true');
  const store = createStore();
  const { result } = renderHook(() => useInformationPrompts(), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <InformationPromptProvider>{children}</InformationPromptProvider>
      </Provider>
    ),
  });
  // Takes the function from the latest render, since an older one would still use the previous
  // e-mail.
  const visibility = () => ['howMarketplaceWorks', 'rotamintBanner', 'cleanerProfileTour'].map(result.current.getPromptVisibility);
  expect(visibility()).toEqual([false, false, false]);

  // Lets the storage reads finish and their result be rendered.
  await act(async () => {});
  expect(visibility()).toEqual([true, false, false]);

  await act(async () => store.dispatch(updateEmailConfirmed('ana@example.com')));
  expect(visibility()).toEqual([true, false, true]);

  await act(async () => result.current.hidePrompt('cleanerProfileTour'));
  expect(visibility()).toEqual([true, false, false]);
  // The key ends in the e-mail, so the next cleaner still sees this prompt.
  expect(await storage.getItem('brindlecove_cleaner:hide_cleanerProfileTour_ana@example.com')).toBe('true');

  await act(async () => store.dispatch(updateEmailConfirmed('bea@example.com')));
  expect(visibility()).toEqual([true, false, true]);
});
