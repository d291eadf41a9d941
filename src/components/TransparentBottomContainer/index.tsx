import { BCContainer } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Row at the bottom of the screen that floats over the content. The screen gets its height from `onLayout`, to leave space for it. */
export const TransparentBottomContainer = ({ children, onLayout }: Pick<ViewProps, 'children' | 'onLayout'>) => (
  <View accessible={false} pointerEvents="box-none" style={styles.floating} onLayout={onLayout}>
    <BCContainer row alignCenter justifyContent="space-between" bg="transparent" pointerEvents="box-none">
      {children}
    </BCContainer>
  </View>
);

const styles = StyleSheet.create({ floating: { position: 'absolute', bottom: 0, zIndex: 1, width: '100%' } });
