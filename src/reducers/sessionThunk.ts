import type { ThunkAction, ThunkMiddleware, UnknownAction } from '@reduxjs/toolkit';
import { type RootState, resetStore } from './rootReducer';

type Thunk = ThunkAction<unknown, RootState, undefined, UnknownAction>;

const isThunk = (action: unknown): action is Thunk => typeof action === 'function';

/**
 * Runs thunks, each in the session in which it was started: what it dispatches after a log-out is dropped,
 * so that a late answer never shows one cleaner's data to the next.
 */
export const sessionThunk: ThunkMiddleware<RootState, UnknownAction> = ({ dispatch, getState }) => {
  let session = 0;

  const run = (thunk: Thunk) => {
    let own = session;
    const dispatchInSession = (action: UnknownAction | Thunk) => {
      if (isThunk(action)) return action(dispatchInSession, getState, undefined);
      if (own !== session) return action;
      dispatch(action);
      if (resetStore.match(action)) own = session; // the log-out itself has more to do
      return action;
    };
    return thunk(dispatchInSession, getState, undefined);
  };

  return (next) => (action) => {
    if (isThunk(action)) return run(action);
    if (resetStore.match(action)) session += 1;
    return next(action);
  };
};
