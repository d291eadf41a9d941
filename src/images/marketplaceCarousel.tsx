/*
 * Collects the pictures of the marketplace carousel under one key per slide. Four are drawn here
 * on a shared canvas size and round background, and the payment picture comes from its own module.
 * The background has to stay the first shape in a drawing, because later shapes cover earlier
 * ones.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { themeColors } from '../utils/themeColors';
import type { Drawing } from './drawing';
import { paidAutomatically } from './paidAutomatically';
import { Person } from './person';
import { Seal, Tick } from './seal';

const size = { width: 260, height: 150 };
/**
 * Centred on the 260 by 150 canvas, with 5 units free above and below. Its numbers don't follow
 * size, so adjust them together.
 */
const ground = <Circle cx="130" cy="75" r="70" fill={themeColors.lightGreen} />;

/**
 * The bars share a base at y 126: for the first, 96 + 30, and for the last, 36 + 90. The last one
 * overrides the fill that the others inherit from the group.
 */
const risingBars: Drawing = {
  ...size,
  shapes: (
    <>
      {ground}
      <G fill={themeColors.main}>
        <Rect x="72" y="96" width="22" height="30" rx="3" />
        <Rect x="104" y="78" width="22" height="48" rx="3" />
        <Rect x="136" y="58" width="22" height="68" rx="3" />
        <Rect x="168" y="36" width="22" height="90" rx="3" fill={themeColors.secondary} />
      </G>
      <Path
        d="M70 76 104 52 128 56 172 16M156 15H173V32"
        fill="none"
        stroke={themeColors.orange}
        strokeWidth="6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
};

/**
 * The seal comes last to lie over the card near its lower right corner at 204, 124.
 */
const profile: Drawing = {
  ...size,
  shapes: (
    <>
      {ground}
      <Rect x="56" y="26" width="148" height="98" rx="10" fill={themeColors.white} />
      <Rect x="68" y="40" width="48" height="54" rx="6" fill={themeColors.lightGreen} />
      <Person x={72} y={52} scale={0.81} />
      <Path
        d="M128 48H190M128 64H190M128 80H166M68 108H150"
        stroke={themeColors.lightGreySecondary}
        strokeWidth="5"
        strokeLinecap="round"
      />
      <Seal x={196} y={114} />
    </>
  ),
};

/**
 * Phone, screen, house and button are all centred on x 130, so a shift has to move them together.
 */
const offerOnPhone: Drawing = {
  ...size,
  shapes: (
    <>
      {ground}
      <Rect x="93" y="10" width="74" height="130" rx="11" fill={themeColors.text} />
      <Rect x="99" y="22" width="62" height="106" rx="4" fill={themeColors.white} />
      <Path d="M114 62V46L130 33 146 46V62Z" fill={themeColors.yellowStarReview} />
      <Path
        d="M110 48 130 31 150 48"
        fill="none"
        stroke={themeColors.orange}
        strokeWidth="4"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M108 74H152M108 84H138" stroke={themeColors.lightGreySecondary} strokeWidth="4" strokeLinecap="round" />
      <Rect x="106" y="98" width="48" height="20" rx="5" fill={themeColors.main} />
      <Path d="M118 108H142" stroke={themeColors.white} strokeWidth="4" strokeLinecap="round" />
    </>
  ),
};

/**
 * The x values are column centres, hence x - 13 for cells 26 wide. Rows start at 62 and 96 and are
 * 24 high, so their centres are 74 and 108, where the ticks go. The grey cells, 130 in the upper
 * row and 168 in the lower, get no tick. Ticks are placed by hand, so change them along with the
 * fill conditions.
 */
const fullCalendar: Drawing = {
  ...size,
  shapes: (
    <>
      {ground}
      <Rect x="66" y="26" width="128" height="104" rx="10" fill={themeColors.white} />
      <Path d="M66 36Q66 26 76 26H184Q194 26 194 36V52H66Z" fill={themeColors.main} />
      <Path d="M94 18V34M166 18V34" stroke={themeColors.text} strokeWidth="6" strokeLinecap="round" />
      {[92, 130, 168].map((x) => (
        <G key={x}>
          <Rect x={x - 13} y="62" width="26" height="24" rx="5" fill={x === 130 ? themeColors.lightGrey : themeColors.checkmarkGreen} />
          <Rect x={x - 13} y="96" width="26" height="24" rx="5" fill={x === 168 ? themeColors.lightGrey : themeColors.checkmarkGreen} />
        </G>
      ))}
      <Tick x={92} y={74} />
      <Tick x={168} y={74} />
      <Tick x={92} y={108} />
      <Tick x={130} y={108} />
    </>
  ),
};

/**
 * Without a type annotation the exact keys stay known, so a misspelt slide name fails to compile.
 */
export const marketplaceCarousel = {
  growYourBusiness: risingBars,
  applyToMarketplace: profile,
  bidOnWork: offerOnPhone,
  acceptProjects: fullCalendar,
  getPaid: paidAutomatically,
};
