import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useT } from '../../../../../hooks/useT';
import { themeColors } from '../../../../../utils/themeColors';

export const AgendaKnob = ({ isUnfolded, onPress }: { isUnfolded: boolean; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={useT()('projectsScreen.schedule')}
    aria-expanded={isUnfolded}
    hitSlop={{ bottom: 8 }}
    style={styles.area}
    onPress={onPress}
  >
    <Icon name="chevron-down-regular" size={18} color={themeColors.main} style={isUnfolded && styles.turned} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  area: { height: 28, paddingTop: 10, alignItems: 'center', backgroundColor: themeColors.white },
  turned: { transform: [{ rotate: '180deg' }] },
});
