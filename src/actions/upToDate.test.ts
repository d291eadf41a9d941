import { setProject } from '../reducers/project';
import { type AppThunk, createStore, type RootState } from '../reducers/store';
import { http } from '../services/http';
import type { InventoryItem } from '../services/job';
import type { ProblemDraft } from '../services/problems';
import type { ProjectAnswer } from '../services/projects';
import { dayjs } from '../utils/date';
import { toggleChecklistItem } from './checklist';
import { deleteMultipleMediasFromAssignment, fetchImages } from './cleaningImages';
import { getProjectInventoryReport, sendPropertyInventoryItemReport } from './inventory';
import { markAssignmentAsCompleted, updateAssignmentNotes } from './job';
import { fetchChecklistItems } from './openChecklist';
import { createProblem, getProblems } from './problems';
import { fetchProjectData, refreshAssignment } from './projects';
import { getAllProjectTypes, reloadTranslated } from './projectTypes';

jest.mock('../platform/mediaLibrary', () => ({}));
jest.mock('../platform/permissions', () => ({ permissions: { location: { status: async () => 'denied' } } }));

const job = (fields: Partial<ProjectAnswer> = {}) => ({ id: 1, projectId: 3, isAssignment: true, ...fields }) as ProjectAnswer;
const item = { id: 7, checked: 0 };
const towels = { id: 8, name: 'Towels', tracking_type: 'precise', quantity: null } satisfies InventoryItem;
const photo = { id: 70, url: '/70.jpg' };
const problem = { id: 9, title: 'Tap', reporter: { id: 2 } };
const page = (...data: object[]) => ({ data, current_page: 1, last_page: 1, total: data.length });
const types = (translated_key: string) => ({ data: { items: [{ id: 1, translated_key }] } });
const draft: ProblemDraft = { title: 'Tap', description: '', project: { id: 3 }, images: [], tags: [] };
const completion = {
  project: { assignmentId: 1, projectId: null, startedAt: null, finishedAt: null },
  capturedFinishedAt: dayjs(),
  checklistCompletedOnApp: true,
};

type Row = [
  what: string,
  load: AppThunk<unknown>,
  change: AppThunk<unknown>,
  before: unknown,
  after: unknown,
  isShown: (state: RootState) => unknown,
];

const saved = { ...towels, quantity: 2 };

test.each<Row>([
  ['a note', refreshAssignment(1), updateAssignmentNotes(1, 'Dry'), job(), job({ notes: 'Dry' }), ({ project }) => project.notes === 'Dry'],
  [
    'the end of a job',
    fetchProjectData(1, true),
    markAssignmentAsCompleted(completion),
    job(),
    job({ completed: true }),
    ({ project }) => project.completed,
  ],
  [
    'a tick',
    fetchChecklistItems(3),
    toggleChecklistItem(3, 7, false),
    { checklistItems: [item] },
    { checklistItems: [{ ...item, checked: 1 }] },
    ({ checklist }) => checklist.items[0]?.checked,
  ],
  [
    'a deletion',
    fetchImages(1),
    deleteMultipleMediasFromAssignment([70]),
    [photo],
    [],
    (state) => state.cleaningImages.images.length === 0,
  ],
  [
    'an inventory',
    getProjectInventoryReport(3),
    sendPropertyInventoryItemReport(3, [saved]),
    [towels],
    [saved],
    ({ inventory }) => inventory.items[0]?.quantity,
  ],
  [
    'a change of language',
    getAllProjectTypes(),
    reloadTranslated(),
    types('Cleaning'),
    types('Reinigung'),
    (state) => state.projectTypes.projectTypes[0]?.translated_key === 'Reinigung',
  ],
  ['a problem', getProblems(601), createProblem(601, draft), page(), page(problem), ({ problems }) => problems.total],
])("a stale response doesn't undo %s", async (_, load, change, before, after, isShown) => {
  let answerLate = (_: unknown) => {};
  const slow = new Promise((resolve) => {
    answerLate = resolve;
  });
  jest.spyOn(http, 'get').mockReturnValueOnce(slow).mockResolvedValue({ data: after });
  jest.spyOn(http, 'post').mockResolvedValue({ data: {} });
  jest.spyOn(http, 'postForm').mockResolvedValue({ data: problem });
  const store = createStore();
  store.dispatch(setProject(job()));
  const loading = store.dispatch(load);
  await store.dispatch(change);
  answerLate({ data: before });
  await loading;
  expect(isShown(store.getState())).toBeTruthy();
});
