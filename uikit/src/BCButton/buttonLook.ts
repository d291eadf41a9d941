import { type Theme, useTheme } from '../theme';

/** A button style of the theme; a name that it lacks gives a transparent button with a plain label. */
export type ButtonVariant = keyof Theme['buttons'] | (string & {});

export const buttonLook = ({ buttons }: Theme, variant: ButtonVariant) =>
  Object.hasOwn(buttons, variant) ? buttons[variant as 'primary'] : undefined;

/** The colour of a label on a button of that style, or on a chip. */
export function useButtonTextColor(variant: ButtonVariant = 'primary', outlined = false) {
  const look = buttonLook(useTheme(), variant);
  return look && (outlined ? look.backgroundColor : '#fff');
}
