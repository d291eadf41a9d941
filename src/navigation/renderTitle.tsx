import { HeaderTitle, type HeaderTitleProps } from '@react-navigation/elements';

/** A screen's title. In some languages it needs two lines on a small phone. */
export const renderTitle = (props: HeaderTitleProps) => <HeaderTitle {...props} numberOfLines={2} />;
