import { BCContainer } from '@brcv/brindlecove-shared-react';
import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { themeColors } from '../../utils/themeColors';

type LoaderProps = ComponentProps<typeof BCContainer> & {
  /** Whether to fill the available space instead of only the spinner's. */
  fullScreen?: boolean;
  backgroundColor?: string;
  loaderColor?: string;
  size?: 'large' | 'small';
};

export const Loader = ({
  fullScreen = true,
  backgroundColor = themeColors.screen,
  loaderColor = themeColors.main,
  size = 'large',
  ...props
}: LoaderProps) => (
  <BCContainer
    alignCenter
    justifyCenter
    p={0}
    width={fullScreen ? '100%' : 'auto'}
    flex={fullScreen ? 1 : undefined}
    bg={backgroundColor}
    {...props}
  >
    <ActivityIndicator size={size} color={loaderColor} />
  </BCContainer>
);
