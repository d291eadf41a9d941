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
 * The store for the screens of the cleaner who is logged in. What they still want when somebody else is there, or nobody, is dropped:
 * it would be sent in the name of the next cleaner. What they have waited for doesn't come any more either: they would go on to tell
 * the next one of it.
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
