import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../utils/themeColors';

const { purple } = themeColors.bidBanners;

/** Icon for instant bids. `inverted` is for purple backgrounds. */
export const InstantBidIcon = ({ inverted = false, size = 20 }: { inverted?: boolean; size?: number }) => (
  <View
    style={[styles.circle, { width: size, height: size, borderRadius: size / 2, backgroundColor: inverted ? themeColors.white : purple }]}
  >
    <Icon name="bolt" size={size - 8} color={inverted ? purple : themeColors.white} />
  </View>
);

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
