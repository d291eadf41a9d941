import type { ThunkAction, ThunkMiddleware, UnknownAction } from '@reduxjs/toolkit';
import { logOut, type RootState } from './rootReducer';

/** Whether a log-out has ended the session in which a thunk was started. */
export type HasLoggedOut = () => boolean;

type Thunk = ThunkAction<unknown, RootState, HasLoggedOut, UnknownAction>;

const isThunk = (action: unknown): action is Thunk => typeof action === 'function';

/**
 * Runs thunks, each in the session in which it was started: what it dispatches after a log-out is dropped,
 * so that a late answer never shows one cleaner's data to the next.
 */
export const sessionThunk: ThunkMiddleware<RootState, UnknownAction, HasLoggedOut> = ({ dispatch, getState }) => {
  let session = 0;

  const run = (thunk: Thunk) => {
    let own = session;
    const hasLoggedOut = () => own !== session;
    const dispatchInSession = (action: UnknownAction | Thunk) => {
      if (isThunk(action)) return action(dispatchInSession, getState, hasLoggedOut);
      if (hasLoggedOut()) return action;
      dispatch(action);
      if (logOut.match(action)) own = session; // the log-out itself has more to do
      return action;
    };
    return thunk(dispatchInSession, getState, hasLoggedOut);
  };

  return (next) => (action) => {
    if (isThunk(action)) return run(action);
    if (logOut.match(action)) session += 1;
    return next(action);
  };
};
