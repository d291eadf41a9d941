import { HeaderTitle, type HeaderTitleProps } from '@react-navigation/elements';

/**
 * The header's height doesn't follow the system's text size, so the text in it may only grow this much. Also for other parts that don't
 * scroll, because they would leave no room for the rest on a small phone.
 */
export const HEADER_TEXT_SCALE = 1.2;

/** Properties of a text between buttons of the header. A single word gets smaller instead of breaking. */
export const headerTextProps = (text: string) => ({
  adjustsFontSizeToFit: true,
  numberOfLines: text.includes(' ') ? 2 : 1,
  maxFontSizeMultiplier: HEADER_TEXT_SCALE,
});

/** In some languages, a title needs two lines on a small phone. */
export const renderTitle = (props: HeaderTitleProps) => (
  <HeaderTitle {...props} numberOfLines={2} maxFontSizeMultiplier={HEADER_TEXT_SCALE} />
);
