import type { UnknownAction } from '@reduxjs/toolkit';

/** For tests: returns the state of a slice after the given actions. */
export const stateAfter = <State>(reducer: (state: State | undefined, action: UnknownAction) => State, ...actions: UnknownAction[]) =>
  actions.reduce<State>(reducer, reducer(undefined, { type: '' }));
