import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Channel } from 'stream-chat';
import { createStore } from '../../../../reducers/store';
import { useUploads } from './useUploads';

test('keeps an upload in its conversation while another one is open', async () => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  let arrive = (_: { file: string }) => {};
  const sendImage = () => new Promise<{ file: string }>((resolve) => (arrive = resolve));
  const open = (id: string) => renderHook(() => useUploads({ id, sendImage } as unknown as Channel), { wrapper });

  const first = open('olivia');
  await act(async () => first.result.current.addFile({ uri: 'file:///sofa.jpg', name: 'sofa.jpg', type: 'image/jpeg', kind: 'image' }));
  first.unmount();
  expect(open('noah').result.current.uploads).toEqual([]);
  await act(async () => arrive({ file: 'https://files.example/1' }));

  const { result } = open('olivia');
  expect(result.current.uploads).toMatchObject([{ status: 'uploaded', url: 'https://files.example/1' }]);
  act(() => result.current.clear());
  expect(result.current.uploads).toEqual([]);
});
