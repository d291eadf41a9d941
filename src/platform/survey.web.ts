/*
 * Shows no surveys in browsers: every call is empty, and so is the function that `listen` returns.
 */
import type { SurveyListener } from './survey';

export const survey = {
  start(_workspaceKey: string): void {},
  enterScreen(_name: string): void {},
  leaveScreen(_name: string): void {},
  setTrait(_key: string, _value: string): void {},
  listen:
    (_listener: SurveyListener): (() => void) =>
    () => {},
};
