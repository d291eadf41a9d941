import { configureStore, type ThunkAction, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { type RootState, rootReducer } from './rootReducer';
import { sessionThunk } from './sessionThunk';

export const createStore = () => configureStore({ reducer: rootReducer, middleware: () => new Tuple(sessionThunk), devTools: false });

export const store = createStore();

export type { RootState };
export type AppStore = ReturnType<typeof createStore>;
export type AppThunk<Result = void> = ThunkAction<Promise<Result>, RootState, undefined, UnknownAction>;

/**
 * Returns the store for the current cleaner's screens. After a log-out it drops what they dispatch, and promises still pending never
 * settle. Otherwise the next cleaner's session would send their requests or show their results.
 */
export function storeOfCleaner(store: AppStore): AppStore {
  const { id } = store.getState().contractor;
  const isHere = () => store.getState().contractor.id === id;
  const whileHere = (outcome: Promise<unknown>) =>
    new Promise((resolve, reject) => {
      outcome.then(
        (answer) => isHere() && resolve(answer),
        (error) => isHere() && reject(error),
      );
    });
  const dispatch = (action: UnknownAction | AppThunk<unknown>) => {
    if (typeof action !== 'function') return isHere() ? store.dispatch(action) : action;
    return isHere() ? whileHere(store.dispatch(action)) : new Promise(() => {});
  };
  return { ...store, dispatch: dispatch as AppStore['dispatch'] };
}

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<AppStore>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
