import { Text } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';
import { Wordmark } from './zelmoLogo';

/** For cleaners who still look for the company's old name. */
const formerNames: Readonly<Record<string, string>> = {
  de: 'ehemals Brindlecove',
  es: 'antes Brindlecove',
  xbr: 'antes Brindlecove',
  fr: 'ex Brindlecove',
  it: 'ex Brindlecove',
};

/** White logo with the old name in the given language. */
export const zelmoLogoFormerlyBrindlecove = (locale: string): Drawing => ({
  width: 240,
  height: 100,
  shapes: (
    <>
      <Wordmark color={themeColors.white} />
      <Text x="120" y="84" fontFamily="Lato-Regular" fontSize="14" fill={themeColors.white} textAnchor="middle">
        {formerNames[locale] ?? 'formerly Brindlecove'}
      </Text>
    </>
  ),
});
