import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { screenIds } from '../../utils/navigation';

/** One screen of a stack. Its code runs when the screen is first opened. */
export type Route<Name extends string = string> = {
  name: Name;
  screen: () => ComponentType;
  options?: StackNavigationOptions;
  /** Tells two visits apart: each thing that the screen shows gets a screen of its own, over the one of another. */
  getId?: (route: { params?: object }) => string | undefined;
};

/** Every name in a list of routes. */
export type NameOf<Routes extends readonly Route[]> = Routes[number]['name'];

/** For a screen that shows what one of its parameters names, or several together. */
export const oneFor =
  <Params extends object>(what: keyof Params | ((params: Partial<Params>) => unknown)): Route['getId'] =>
  ({ params = {} }: { params?: Partial<Params> }) =>
    String(typeof what === 'function' ? what(params) : params[what]);

/** A list of routes that keeps the names for the compiler. */
export function routes<const Name extends string>(...list: Route<Name>[]): readonly Route<Name>[] {
  for (const { name, getId } of list) if (getId) screenIds.set(name, getId);
  return list;
}
