import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { addNewImageToChecklistItem, replaceChecklistItemImage } from '../../../reducers/checklist';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { ChecklistItemRecord } from '../../../services/job';
import { useInspectedItems } from './useInspectedItems';

const item = { id: 7 } as ChecklistItemRecord;
const photo = { uri: 'file:a.jpg' };
const stored = { id: 70, url: '/70.jpg' };
const list = 'GET /api/3.0/contractors/assignments/project/3/checklist?new=true';

test("shows a photo added to a colleague's checklist immediately, and again on the next visit", async () => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const open = () => renderHook(() => useInspectedItems(3, [item]), { wrapper });
  const asked = answerRequests({ [list]: { data: { checklistItems: [item] } } });
  const { result } = open();
  const shown = () => result.current[0]?.cleanerImages;
  expect(shown()).toEqual([]);
  expect(asked).toEqual([]);

  await act(async () => void store.dispatch(addNewImageToChecklistItem(7, photo, 3)));
  expect(shown()).toEqual([photo]);

  answerRequests({ [list]: { data: { checklistItems: [{ ...item, cleanerImages: [stored] }] } } });
  act(() => void store.dispatch(replaceChecklistItemImage(7, stored, photo, 3)));
  expect(shown()).toEqual([photo]);
  await act(async () => {});
  expect(shown()).toEqual([stored]);

  const next = open();
  await act(async () => {});
  expect(next.result.current[0]?.cleanerImages).toEqual([stored]);
});
