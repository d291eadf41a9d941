import type { UnknownAction } from '@reduxjs/toolkit';

/** For tests: a slice's record once the actions have run, from its initial value on. */
export const stateAfter = <State>(reducer: (state: State | undefined, action: UnknownAction) => State, ...actions: UnknownAction[]) =>
  actions.reduce<State>(reducer, reducer(undefined, { type: '' }));
