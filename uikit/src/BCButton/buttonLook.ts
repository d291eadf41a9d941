import { type Theme, useTheme } from '../theme';

/** Button style of the theme. With an unknown name, the button is transparent and has a plain label. */
export type ButtonVariant = keyof Theme['buttons'] | (string & {});

export const buttonLook = ({ buttons }: Theme, variant: ButtonVariant) =>
  Object.hasOwn(buttons, variant) ? buttons[variant as 'primary'] : undefined;

/** Returns the colour of the label on a button or chip. */
export function useButtonTextColor(variant: ButtonVariant = 'primary', outlined = false) {
  const look = buttonLook(useTheme(), variant);
  return look && (outlined ? look.backgroundColor : '#fff');
}
