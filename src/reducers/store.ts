import { configureStore, type ThunkAction, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { type RootState, rootReducer } from './rootReducer';
import { sessionThunk } from './sessionThunk';

export const createStore = () => configureStore({ reducer: rootReducer, middleware: () => new Tuple(sessionThunk), devTools: false });

export const store = createStore();

export type { RootState };
export type AppStore = ReturnType<typeof createStore>;
export type AppThunk<Result = void> = ThunkAction<Promise<Result>, RootState, undefined, UnknownAction>;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<AppStore>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
