import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../utils/themeColors';

const { purple } = themeColors.bidBanners;

/** The bolt of everything that is bid automatically; `inverted` on purple ground. */
export const InstantBidIcon = ({ inverted = false }: { inverted?: boolean }) => (
  <View style={[styles.circle, { backgroundColor: inverted ? themeColors.white : purple }]}>
    <Icon name="bolt" size={12} color={inverted ? purple : themeColors.white} />
  </View>
);

const styles = StyleSheet.create({ circle: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 10 } });
