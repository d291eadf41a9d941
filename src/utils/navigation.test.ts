/*
 * Checks that reporting the same screen twice doesn't overwrite the previous screen with the
 * current one.
 */
import { getCurrentNavigationRoutes, setCurrentNavigationState } from './navigation';

type State = Parameters<typeof setCurrentNavigationState>[0];

/**
 * Builds a state with one route per level, nested in the order of the names; the last is the
 * current screen.
 */
const showing = (name = '', ...rest: string[]): State =>
  ({ index: 0, routes: [{ name, ...(rest.length > 0 && { state: showing(...rest) }) }] }) as State;

test('the screen before the current one is kept, whatever its parameters do', () => {
  setCurrentNavigationState(showing('LoggedStack', 'ProjectsStack', 'CalendarScreen'));
  setCurrentNavigationState(showing('LoggedStack', 'ProjectsStack', 'ProjectDetailsScreen'));
  setCurrentNavigationState(showing('LoggedStack', 'ProjectsStack', 'ProjectDetailsScreen'));
  expect(getCurrentNavigationRoutes()).toEqual({ prevScreen: 'CalendarScreen', currentScreen: 'ProjectDetailsScreen' });
});
