import type { ThunkAction, ThunkMiddleware, UnknownAction } from '@reduxjs/toolkit';
import { type RootState, resetStore } from './rootReducer';

type Thunk = ThunkAction<unknown, RootState, undefined, UnknownAction>;

const isThunk = (action: unknown): action is Thunk => typeof action === 'function';

/**
 * Runs thunks. After a log-out, drops the actions that they dispatch, so that a late response never shows one cleaner's data to the next.
 * Nested thunks still run: before a request that follows an `await`, compare the cleaner's id.
 */
export const sessionThunk: ThunkMiddleware<RootState, UnknownAction> = ({ dispatch, getState }) => {
  let session = 0;

  const run = (thunk: Thunk) => {
    let own = session;
    const dispatchInSession = (action: UnknownAction | Thunk) => {
      if (isThunk(action)) return action(dispatchInSession, getState, undefined);
      if (own !== session) return action;
      dispatch(action);
      // The thunk that logs out may dispatch more actions.
      if (resetStore.match(action)) own = session;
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
