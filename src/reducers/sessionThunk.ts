import type { ThunkAction, ThunkMiddleware, UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from './rootReducer';

type Thunk = ThunkAction<unknown, RootState, undefined, UnknownAction>;

const isThunk = (action: unknown): action is Thunk => typeof action === 'function';

/**
 * Runs thunks. Each belongs to the cleaner who was logged in when it started. While they aren't, its `dispatch` drops actions and rejects
 * other thunks. Otherwise, a late response would show one cleaner's data to the next, or cause requests in their name.
 */
export const sessionThunk: ThunkMiddleware<RootState, UnknownAction> = ({ dispatch, getState }) => {
  const cleanerId = () => getState().contractor.id;

  const run = (thunk: Thunk): unknown => {
    let owner = cleanerId();
    const dispatchForOwner = (action: UnknownAction | Thunk) => {
      if (owner !== cleanerId()) return isThunk(action) ? loggedOut() : action;
      if (isThunk(action)) return run(action);
      dispatch(action);
      // The thunk that logs the cleaner in or out may dispatch more, but not the one that has started it.
      owner = cleanerId();
      return action;
    };
    return thunk(dispatchForOwner, getState, undefined);
  };

  return (next) => (action) => (isThunk(action) ? run(action) : next(action));
};

function loggedOut() {
  const refusal = Promise.reject(new Error('The cleaner has logged out'));
  // A thunk that doesn't wait for the other one needs no `catch`.
  refusal.catch(() => {});
  return refusal;
}
