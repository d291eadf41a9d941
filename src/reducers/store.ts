import { configureStore, type ThunkAction, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { type RootState, rootReducer } from './rootReducer';
import { type HasLoggedOut, sessionThunk } from './sessionThunk';

export const createStore = () => configureStore({ reducer: rootReducer, middleware: () => new Tuple(sessionThunk), devTools: false });

export const store = createStore();

export type { RootState };
export type AppStore = ReturnType<typeof createStore>;
export type AppThunk<Result = void> = ThunkAction<Promise<Result>, RootState, HasLoggedOut, UnknownAction>;

/**
 * The store for the screens of the session that runs now. After its log-out their actions are dropped, and no thunk begins:
 * it would send what one cleaner has asked for in the name of the next.
 */
export const storeOfSession = (store: AppStore): AppStore => ({
  ...store,
  dispatch: store.dispatch(
    (dispatch, _, hasLoggedOut) => (action: UnknownAction) =>
      typeof action === 'function' && hasLoggedOut() ? refuse() : dispatch(action),
  ) as AppStore['dispatch'],
});

/** Nobody has to hear of it. */
function refuse() {
  const refusal = Promise.reject(new Error('The cleaner has logged out'));
  refusal.catch(() => {});
  return refusal;
}

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<AppStore>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
