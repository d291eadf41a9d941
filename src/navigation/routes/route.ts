import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

/** One screen of a stack. Its code runs when the screen is first opened. */
export type Route<Name extends string = string> = {
  name: Name;
  screen: () => ComponentType;
  options?: StackNavigationOptions;
};

/** A list of routes that keeps the names for the compiler. */
export const routes = <const Name extends string>(...list: Route<Name>[]): readonly Route<Name>[] => list;

/** Stands in until the screen itself is built. */
export const placeholder = (): ComponentType => require('../../screens/PlaceholderScreen').PlaceholderScreen;
