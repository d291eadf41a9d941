import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GenericBottomHalfModal } from './GenericBottomHalfModal';

/** The sheet of a confirmation, clear of the phone's own bar. */
export const ConfirmationSheet = ({ children, ...props }: ComponentProps<typeof GenericBottomHalfModal>) => (
  <GenericBottomHalfModal {...props}>
    <View style={{ paddingBottom: useSafeAreaInsets().bottom }}>{children}</View>
  </GenericBottomHalfModal>
);
