import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setProject } from '../../../reducers/project';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { ProjectAnswer } from '../../../services/projects';
import { assignEmployees, fetchAssignees, fetchEmployees } from '../../../services/rotamint';
import { showSnackbar } from '../../../utils/snackbar';
import { AssignFromRotamint } from '.';

jest.mock('../../../utils/navigation', () => ({}));
jest.mock('../../../utils/snackbar', () => ({ showSnackbar: jest.fn() }));
jest.mock('../../../services/rotamint', () => ({ fetchEmployees: jest.fn(), assignEmployees: jest.fn(), fetchAssignees: jest.fn() }));
const mockNavigation = { setOptions: jest.fn(), goBack: jest.fn(), isFocused: () => mockNavigation.goBack.mock.calls.length === 0 };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation, useIsFocused: () => true }));

const person = (id: number, first_name: string) => ({ id, first_name, last_name: 'Li' });
const company = {
  company_name: 'Sparkle',
  employees: [person(1, 'Ana'), person(2, 'Ben'), person(3, 'Cem')],
  crews: [
    { id: 11, name: 'Beach', members: [{ id: 3 }, { id: 1 }] },
    { id: 12, name: 'Pool', members: [{ id: 1 }, { id: 2 }] },
  ],
};
const crew = { assignees: [person(1, 'Ana'), person(2, 'Ben')] };
const sent = () => jest.mocked(assignEmployees).mock.calls.map(([, ids]) => ids);
const press = (text: string) => fireEvent.press(screen.getByText(text));

const job = { id: 7, isAssignment: true, rotamintIntegration: { user_id: 5, access_token: 'crew' } } as ProjectAnswer;

async function open() {
  const store = createStore();
  store.dispatch(setProject(job));
  render(
    <Provider store={store}>
      <AssignFromRotamint />
    </Provider>,
  );
  await act(async () => {});
  return store;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(fetchEmployees).mockResolvedValue(company);
  jest.mocked(fetchAssignees).mockResolvedValue(crew);
});

test('the assigned employees are selected again after a switch to the crews and back', async () => {
  await open();
  expect(screen.getByText('Assign to 2 teammates')).toBeTruthy();
  press('Crews');
  expect(screen.getByText('Leave Unassigned')).toBeTruthy();
  press('Employees');
  press('Ana Li');
  expect(screen.getByText('Assign to 1 teammate')).toBeTruthy();
  press('Cem Li');
  press('Assign to 2 teammates');
  expect(sent()).toEqual([[2, 3]]);
});

test('"Select all" after a search selects only the employees found', async () => {
  await open();
  const [{ headerRight }] = mockNavigation.setOptions.mock.lastCall;
  act(() => headerRight().props.onPress());
  fireEvent.changeText(screen.getByPlaceholderText('Search...'), 'ana li ');
  press('Select all');
  press('Unselect all');
  press('Select all');
  press('Assign to 1 teammate');
  expect(sent()).toEqual([[1]]);
});

test('crews are sent once, as a list of members without duplicates', async () => {
  await open();
  press('Crews');
  press('Pool');
  press('Beach');
  expect(screen.getByText('Unselect all')).toBeTruthy();
  press('Assign to Crew');
  press('Assign to Crew');
  expect(sent()).toEqual([[1, 2, 3]]);
  await waitFor(() => expect(mockNavigation.goBack).toHaveBeenCalledTimes(1));
});

test('a new selection starts with the assignees after a pending assignment', async () => {
  let answer = () => {};
  jest.mocked(assignEmployees).mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)));
  await open();
  press('Cem Li');
  press('Assign to 3 teammates');
  await open();
  expect(screen.queryByText('Cem Li')).toBeNull();
  jest.mocked(fetchAssignees).mockResolvedValue({ assignees: company.employees });
  await act(async () => answer());
  expect(screen.getByText('Assign to 3 teammates')).toBeTruthy();
});

test('a failed assignment shows an error', async () => {
  jest.mocked(assignEmployees).mockRejectedValue(new Error('Network Error.'));
  await open();
  press('Assign to 2 teammates');
  await act(async () => {});
  expect(showSnackbar).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'error', message: expect.stringContaining('Something went wrong') }),
  );
});

test.each([
  ['employees', fetchEmployees],
  ['assignees', fetchAssignees],
])('%s that failed to load can be reloaded', async (_, fetch) => {
  jest.mocked(fetch).mockRejectedValueOnce(new Error('Network Error.'));
  await open();
  fireEvent.press(screen.getByTestId('reload-button'));
  await act(async () => {});
  expect(screen.getByText('Assign to 2 teammates')).toBeTruthy();
});

test('employees and assignees are loaded again if they arrived while another job was open', async () => {
  let answer = () => {};
  const late = new Promise<void>((resolve) => (answer = resolve));
  jest.mocked(fetchEmployees).mockReturnValueOnce(late.then(() => company));
  jest
    .mocked(fetchAssignees)
    .mockReturnValueOnce(late.then(() => crew))
    .mockRejectedValueOnce(new Error('Network Error.'));
  const store = await open();
  answerRequests({ 'GET /api/3.0/contractors/assignments/7': { data: job } });
  await act(async () => {
    store.dispatch(setProject({ ...job, id: 8 }));
    answer();
  });
  fireEvent.press(screen.getByTestId('reload-button'));
  await act(async () => {});
  expect(screen.getByText('Assign to 2 teammates')).toBeTruthy();
});
