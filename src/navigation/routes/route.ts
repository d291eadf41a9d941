import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { screenIds } from '../../utils/navigation';

/** A screen of a stack. Its code runs when the screen is first opened. */
export type Route<Name extends string = string> = {
  name: Name;
  screen: () => ComponentType;
  options?: StackNavigationOptions;
  /** Allows several screens of this route in a stack, one for each id, e.g. for each offer. */
  getId?: (route: { params?: object }) => string | undefined;
};

export type NameOf<Routes extends readonly Route[]> = Routes[number]['name'];

/** Returns a `getId` for a route with one screen per value of a parameter, or of several combined. */
export const oneFor =
  <Params extends object>(what: keyof Params | ((params: Partial<Params>) => unknown)): Route['getId'] =>
  ({ params = {} }: { params?: Partial<Params> }) =>
    String(typeof what === 'function' ? what(params) : params[what]);

/** Returns a route table whose type contains the names of the routes. */
export function routes<const Name extends string>(...list: Route<Name>[]): readonly Route<Name>[] {
  for (const { name, getId } of list) if (getId) screenIds.set(name, getId);
  return list;
}
