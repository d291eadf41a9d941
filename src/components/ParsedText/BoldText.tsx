import { BCText, type BCTextProps } from '@brcv/brindlecove-shared-react';

/** Maps text styles to the bold style of the same size and font. Styles that aren't listed have none. */
export const RegularToBold: Readonly<Record<string, string>> = { body1: 'headline1', body2: 'caption2', headline2: 'title4' };

export const BoldText = ({ textStyle = 'body1', ...props }: BCTextProps) => (
  <BCText {...props} textStyle={RegularToBold[textStyle] ?? textStyle} />
);
