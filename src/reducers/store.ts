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
 * The store for the screens of the cleaner who is logged in. What they still want when somebody else is there, or nobody, is dropped,
 * and no thunk begins: it would send what one cleaner has asked for in the name of the next.
 */
export function storeOfCleaner(store: AppStore): AppStore {
  const { id } = store.getState().contractor;
  const dispatch = (action: UnknownAction) => {
    if (store.getState().contractor.id === id) return store.dispatch(action);
    return typeof action === 'function' ? refuse() : action;
  };
  return { ...store, dispatch: dispatch as AppStore['dispatch'] };
}

/** Nobody has to hear of it. */
function refuse() {
  const refusal = Promise.reject(new Error('The cleaner has logged out'));
  refusal.catch(() => {});
  return refusal;
}

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<AppStore>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
