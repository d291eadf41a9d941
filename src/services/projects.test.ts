import { answerRequests } from './answerRequests';
import { http } from './http';
import { updateProjectStart } from './job';
import { fetchProblems } from './problems';
import { getAssignments, getCalendarEvents } from './projectCalendar';
import { askToBeRemovedFromProject, fetchProjectData } from './projects';

const sent: string[] = [];

beforeEach(() => {
  sent.length = 0;
  http.defaults.adapter = async (config) => {
    sent.push(`${config.method} ${http.getUri(config)}`);
    return { data: { data: [] }, status: 200, statusText: '', headers: {}, config };
  };
});

test.each<[string, () => Promise<unknown>, string]>([
  ['an assignment', () => fetchProjectData(7, true, false), 'get /api/3.0/contractors/assignments/7?deleted=false'],
  ['an offer, deleted or not', () => fetchProjectData(7, false), 'get /api/3.0/contractors/project-offers/7'],
  [
    'an id that would accept an offer',
    () => fetchProjectData('../../../1.0/contractors/accept-project/77', false),
    'get /api/3.0/contractors/project-offers/..%2F..%2F..%2F1.0%2Fcontractors%2Faccept-project%2F77',
  ],
  [
    'a page of some assignments',
    () => getAssignments(2, [5, '9&page=1']),
    'get /api/3.0/contractors/calendar/assignments?page=2&ids[]=5&ids[]=9%26page%3D1',
  ],
  ['a start', () => updateProjectStart(7), 'post /api/3.0/contractors/assignments/7/update-start/?2'],
  ['one removal', () => askToBeRemovedFromProject(7), 'get /api/3.0/contractors/assignments/7/ask-removal'],
  [
    'the removal of a series',
    () => askToBeRemovedFromProject(7, true),
    'get /api/3.0/contractors/assignments/7/ask-removal?is_repeating_project_removal=true',
  ],
  [
    'open problems',
    () => fetchProblems(6, 'unresolved,assigned', 1),
    'get /api/3.0/contractors/problems?propertyId=6&status=unresolved,assigned&paginate=true&page=1&perPage=10&sort=desc&sortKey=created_at',
  ],
])('%s', async (_, ask, request) => {
  await ask();
  expect(sent).toEqual([request]);
});

test('a page that fails reaches its list, a month that fails leaves the calendar as it is', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  http.defaults.adapter = () => Promise.reject(new Error('Network Error.'));
  await expect(getAssignments(1)).rejects.toThrow('Network Error.');
  await expect(getCalendarEvents(3, 2026, 6)).resolves.toBeUndefined();
});

test('who asked to be removed and got no answer is off the job once that is gone', async () => {
  const job = 'GET /api/3.0/contractors/assignments/8';
  const asked = answerRequests({ [`${job}/ask-removal`]: 'no connection', [job]: { status: 404 } });
  await expect(askToBeRemovedFromProject(8)).resolves.toBe(true);
  answerRequests({ [`${job}/ask-removal`]: 'no connection' });
  await expect(askToBeRemovedFromProject(8)).rejects.toThrow('Network Error');
  expect(asked).toHaveLength(2);
});
