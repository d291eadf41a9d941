/*
 * Runs the contractor hook with a real store, faked server answers and a mocked analytics service.
 * One test lets every request fail and expects an unchanged store, the other lets them succeed and
 * expects the new values. Both start from the same stored video data.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setVideoBioData } from '../reducers/contractor';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { AnalyticsContext } from './useAnalytics';
import { useContractor } from './useContractor';

/**
 * Shared by both tests: the first expects no call, the second a call with the cleaner's id.
 */
const identify = jest.fn();
const videoBio = '/api/3.0/marketplace-cleaner-profile/video-bio';
const stored = { videoBioUrl: 'bio.mp4', videoBioStatus: 'PROCESSED', videoBioRejectionReason: null };

function setUp() {
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore();
  // Fills the store with values that differ from the later answers, so a failure that cleared or
  // replaced them would show up in the comparison.
  store.dispatch(setVideoBioData(stored));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AnalyticsContext.Provider value={{ track: jest.fn(), identify }}>
      <Provider store={store}>{children}</Provider>
    </AnalyticsContext.Provider>
  );
  return { store, hook: renderHook(useContractor, { wrapper }).result };
}

test('failed requests leave the store unchanged', async () => {
  const { store, hook } = setUp();
  const before = store.getState();
  answerRequests({
    'GET /api/3.0/contractors/contractor-data': { status: 500 },
    [`GET ${videoBio}`]: 'no connection',
    [`PUT ${videoBio}`]: { status: 422 },
    [`DELETE ${videoBio}`]: { status: 422 },
    'GET /api/3.0/segment/identify-data': { status: 500 },
  });
  await act(async () => {
    await expect(hook.current.handleGetContractor()).resolves.toBeNull();
    await expect(hook.current.getVideoBioStatus()).resolves.toBeNull();
    // A rejection would fail the test here, since the promise is awaited without a catch. The
    // stored status must also remain `PROCESSED`.
    await hook.current.updateVideoBioStatus('PROCESSING');
    // Failure is reported as `false` rather than thrown, because the caller decides by it whether
    // to remove the video from the store.
    await expect(hook.current.removeVideoBio()).resolves.toBe(false);
    await hook.current.identifyUserToSegment(1007);
  });
  expect(store.getState()).toEqual(before);
  expect(identify).not.toHaveBeenCalled();
  // The flag must be reset after failures too, or a spinner bound to it would never stop.
  expect(hook.current.loading).toBe(false);
});

test('successful requests update the store', async () => {
  const { store, hook } = setUp();
  answerRequests({
    'GET /api/3.0/contractors/contractor-data': { data: { first_name: 'Ana', locale_code: 'en' } },
    [`GET ${videoBio}`]: {
      data: { data: { video_bio_url: 'new.mp4', video_bio_status: 'UNDER_REVIEW', video_bio_rejection_reason: null } },
    },
    'GET /api/3.0/segment/identify-data': { data: { data: { plan: 'free' } } },
  });
  await act(async () => {
    await hook.current.handleGetContractor();
    await hook.current.getVideoBioStatus();
    await hook.current.identifyUserToSegment(1007);
  });
  expect(store.getState().contractor).toMatchObject({ firstName: 'Ana', videoBioUrl: 'new.mp4', videoBioStatus: 'UNDER_REVIEW' });
  // The hook turns the numeric id 1007 into the string `'1007'` and passes on the loaded traits
  // unchanged.
  expect(identify).toHaveBeenCalledWith('1007', { plan: 'free' });
});
