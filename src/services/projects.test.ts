import { answerRequests } from './answerRequests';
import { http } from './http';
import { updateProjectStart } from './job';
import { fetchProblems } from './problems';
import { getAssignments, getCalendarEvents } from './projectCalendar';
import { askToBeRemovedFromProject, fetchProjectData } from './projects';

const sent: string[] = [];

beforeEach(() => {
  // Emptied in place, because the adapter and the tests share this one array.
  sent.length = 0;
  http.defaults.adapter = async (config) => {
    sent.push(`${config.method} ${http.getUri(config)}`);
    return { data: { data: [] }, status: 200, statusText: '', headers: {}, config };
  };
});

// The last column is the complete request, including the order of its parameters. Parameters that
// are undefined vanish from the address, as `deleted` does for the offer.
test.each<[string, () => Promise<unknown>, string]>([
  ['loads a job', () => fetchProjectData(7, true, false), 'get /api/3.0/contractors/assignments/7?deleted=false'],
  ['loads an offer', () => fetchProjectData(7, false), 'get /api/3.0/contractors/project-offers/7'],
  [
    'escapes an id that would accept an offer',
    () => fetchProjectData('../../../1.0/contractors/accept-project/77', false),
    'get /api/3.0/contractors/project-offers/..%2F..%2F..%2F1.0%2Fcontractors%2Faccept-project%2F77',
  ],
  [
    'loads a page of some jobs',
    () => getAssignments(2, [5, '9&page=1']),
    'get /api/3.0/contractors/calendar/assignments?page=2&ids[]=5&ids[]=9%26page%3D1',
  ],
  ['starts a job', () => updateProjectStart(7), 'post /api/3.0/contractors/assignments/7/update-start/?2'],
  ['asks for removal from one job', () => askToBeRemovedFromProject(7), 'get /api/3.0/contractors/assignments/7/ask-removal'],
  [
    'asks for removal from a series',
    () => askToBeRemovedFromProject(7, true),
    'get /api/3.0/contractors/assignments/7/ask-removal?is_repeating_project_removal=true',
  ],
  [
    'loads open problems',
    () => fetchProblems(6, 'unresolved,assigned', 1),
    'get /api/3.0/contractors/problems?propertyId=6&status=unresolved,assigned&paginate=true&page=1&perPage=10&sort=desc&sortKey=created_at',
  ],
])('%s', async (_, ask, request) => {
  await ask();
  // Comparing the whole list also proves that exactly one request was sent.
  expect(sent).toEqual([request]);
});

test('rejects if a page of jobs fails to load, but not if a calendar month does', async () => {
  // `getCalendarEvents` logs the failure before it returns undefined; the mock keeps that out of
  // the test output.
  jest.spyOn(console, 'error').mockImplementation();
  http.defaults.adapter = () => Promise.reject(new Error('Network Error.'));
  await expect(getAssignments(1)).rejects.toThrow('Network Error.');
  await expect(getCalendarEvents(3, 2026, 6)).resolves.toBeUndefined();
});

test('treats a lost response to a removal as success if the job is gone', async () => {
  const job = 'GET /api/3.0/contractors/assignments/8';
  // The removal gets no response, but loading the job then gives 404, which confirms that it is
  // gone.
  const asked = answerRequests({ [`${job}/ask-removal`]: 'no connection', [job]: { status: 404 } });
  await expect(askToBeRemovedFromProject(8)).resolves.toBe(true);
  // This time nothing confirms that the job is gone, so the connection error reaches the caller.
  answerRequests({ [`${job}/ask-removal`]: 'no connection' });
  await expect(askToBeRemovedFromProject(8)).rejects.toThrow('Network Error');
  // The two are the removal and the look at the job; requests of the second half aren't in this
  // list.
  expect(asked).toHaveLength(2);
});
