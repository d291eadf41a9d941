import { BCButton, type BCButtonProps } from '@brcv/brindlecove-shared-react';

/** The kit's button on a ground of any colour. */
export const ColoredButton = ({ bg, style, ...props }: Omit<BCButtonProps, 'bg' | 'outlined'> & { bg: string }) => (
  <BCButton {...props} style={[{ backgroundColor: bg, borderColor: bg }, style]} />
);
