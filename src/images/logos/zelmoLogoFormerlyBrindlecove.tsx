import { Path, Text } from 'react-native-svg';
import { themeColors } from '../../utils/themeColors';
import type { Drawing } from '../drawing';

/** The old name, for those who still look for it. */
const formerNames: Readonly<Record<string, string>> = {
  de: 'ehemals Brindlecove',
  es: 'antes Brindlecove',
  xbr: 'antes Brindlecove',
  fr: 'ex Brindlecove',
  it: 'ex Brindlecove',
};

/** The app's name in white, for coloured grounds, with its former name in a language. */
export const zelmoLogoFormerlyBrindlecove = (locale: string): Drawing => ({
  width: 240,
  height: 100,
  shapes: (
    <>
      <Path
        d="M300 330h424v70L428 640h300v84H296v-70l296-240H300zM786 196l22 62 62 22-62 22-22 62-22-62-62-22 62-22z"
        fill={themeColors.white}
        transform="translate(-6 -20.6) scale(0.114)"
      />
      <Path
        d="M84 45.4H110.5A13.5 13.5 0 1 0 106.6 54.6M122 14V62M134.5 28.5V62M134.5 42A9.3 9.8 0 0 1 153.1 42V62M153.1 42A9.3 9.8 0 0 1 171.7 42V62M182 45.4A13.5 13.5 0 1 0 209 45.4 13.5 13.5 0 1 0 182 45.4"
        fill="none"
        stroke={themeColors.white}
        strokeWidth="7.8"
      />
      <Text x="120" y="84" fontFamily="Lato-Regular" fontSize="14" fill={themeColors.white} textAnchor="middle">
        {formerNames[locale] ?? 'formerly Brindlecove'}
      </Text>
    </>
  ),
});
