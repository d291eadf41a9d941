import { type ReactNode, useState } from 'react';
import { useMountEffect } from '../../hooks/useMountEffect';
import { storage } from '../../platform/storage';
import { setHiddenFlag } from '../../utils/hiddenFlags';
import { logError } from '../../utils/logError';
import { themeColors } from '../../utils/themeColors';
import { ColoredBanner } from '../ColoredBanner';

type GenericBannerProps = {
  /** Storage key for remembering that the cleaner has hidden the banner. */
  idControl: string;
  title?: string;
  titleButton?: string;
  buttonLink?: () => void;
  icon?: ReactNode;
  /** Whether to omit the checkbox that hides the banner. */
  hideMessage?: boolean;
  styles: { containerBackgroundColor?: { startColor?: string; endColor?: string }; buttonBackgroundColor?: string };
};

/** Advertisement that the cleaner can hide for good. */
export function GenericBanner({ idControl, hideMessage = false, styles, ...content }: GenericBannerProps) {
  const [isHidden, setIsHidden] = useState(false);

  useMountEffect(() => {
    storage.getItem(idControl).then((stored) => stored && setIsHidden(true), logError);
  });

  if (isHidden) return null;

  const hide = () => {
    setHiddenFlag(idControl);
    setIsHidden(true);
  };

  const { startColor = themeColors.white, endColor = themeColors.white } = styles.containerBackgroundColor ?? {};
  return (
    <ColoredBanner
      {...content}
      hide={hideMessage ? undefined : hide}
      colors={[startColor, endColor]}
      buttonColor={styles.buttonBackgroundColor ?? themeColors.orangeWarning}
    />
  );
}
