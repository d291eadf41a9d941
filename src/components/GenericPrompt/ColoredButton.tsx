import { BCButton, type BCButtonProps } from '@brcv/brindlecove-shared-react';

export const ColoredButton = ({ bg, style, ...props }: Omit<BCButtonProps, 'bg' | 'outlined'> & { bg: string }) => (
  <BCButton {...props} style={[{ backgroundColor: bg, borderColor: bg }, style]} />
);
