import { HeaderTitle, type HeaderTitleProps } from '@react-navigation/elements';

/** The header doesn't grow with the phone's text size: what stands in it does so only as far as there is room. */
export const HEADER_TEXT_SCALE = 1.2;

/** A screen's title. In some languages it needs two lines on a small phone. */
export const renderTitle = (props: HeaderTitleProps) => (
  <HeaderTitle {...props} numberOfLines={2} maxFontSizeMultiplier={HEADER_TEXT_SCALE} />
);
