import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { AdminSessionContext } from '../../../hooks/useAdminSession';
import { type SurveyListener, survey } from '../../../platform/survey';
import { updateEmailConfirmed } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { answerRequests } from '../../../services/answerRequests';
import { useNpsSurvey } from './useNpsSurvey';

jest.mock('../../../services/analytics', () => ({ track: jest.fn() }));
jest.mock('../../../platform/random', () => ({ randomId: () => 'new-id' }));
jest.mock('../../../platform/survey', () => ({
  survey: { listen: jest.fn(() => () => {}), enterScreen: jest.fn(), leaveScreen: jest.fn(), setTrait: jest.fn() },
}));

const answer = (questionId: string, value: string) => ({ surveyId: 's', visitorId: 'v', questionId, value });

test('an administrator sees no survey', () => {
  const admin = { authState: { adminSession: true, adminId: 501 }, setAdminSession: () => {}, setAdminId: () => {} };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AdminSessionContext.Provider value={admin}>
      <Provider store={createStore()}>{children}</Provider>
    </AdminSessionContext.Provider>
  );
  renderHook(useNpsSurvey, { wrapper });
  expect(survey.enterScreen).not.toHaveBeenCalled();
});

test('each survey step is tracked, and its end is sent to the server', async () => {
  const asked = answerRequests({});
  const store = createStore();
  store.dispatch(updateEmailConfirmed('ana@example.com'));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { unmount } = renderHook(useNpsSurvey, { wrapper });
  expect(survey.setTrait).toHaveBeenCalledWith('email', 'ana@example.com');

  const [[{ onDisplayed, onAnswered, onClosed }]] = jest.mocked(survey.listen).mock.calls as [[SurveyListener]];
  await act(async () => {
    onDisplayed();
    onAnswered(answer('3014019', '9'));
    onAnswered(answer('3013180', 'Nice'));
    onAnswered(answer('3014023', 'yes'));
    onAnswered(answer('1', 'Unknown'));
    onClosed('s');
    onDisplayed();
  });
  expect(jest.mocked(track).mock.calls).toEqual([
    ['NPS Survey View'],
    ['NPS - First Step - Rating Click', { Rating: '9' }],
    ['NPS - Second Step - Feedback Message', { 'Feedback Message': 'Nice' }],
    ['NPS - Third Step - Participation Selection', { 'Participation Selection': 'False' }],
    ['NPS Survey Dismiss'],
  ]);
  expect(asked.map(({ request, body }) => [request, body])).toEqual([
    ['POST /api/3.0/survicate/completed', { survey_id: 's', visitor_id: 'v', answered_via: 'mobile' }],
    ['POST /api/3.0/survicate/closed', { survey_id: 's', visitor_id: 'new-id' }],
  ]);
  // If the survey is shown a second time, the service is told to close it.
  expect(survey.leaveScreen).toHaveBeenCalledTimes(1);
  unmount();
  expect(survey.leaveScreen).toHaveBeenCalledTimes(2);
});
