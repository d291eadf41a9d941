import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Picture } from '../../../../components/Picture';
import { useT } from '../../../../hooks/useT';
import { applicationSteps } from '../../../../images/applicationSteps';
import { themeColors } from '../../../../utils/themeColors';

const waiting = applicationSteps.at(-1) ?? [];

export function NoReferences({ openAddReference }: { openAddReference: () => void }) {
  const t = useT();
  const text = (key: string) => t(`marketplaceApplicationSetup.afterWorkReferences.${key}`);
  return (
    <View style={styles.screen}>
      <TouchableOpacity accessibilityRole="link" style={styles.banner} onPress={openAddReference}>
        <View style={styles.row}>
          <Icon name="triangle-exclamation" size={16} color={themeColors.white} />
          <BCText textStyle="title4" style={styles.title}>
            {text('oneReference')}
          </BCText>
        </View>
        <BCText color="white">
          {`${text('oneReferenceRequired')} `}
          <BCText color="white" style={styles.link}>
            {text('addAReference')}
          </BCText>
        </BCText>
      </TouchableOpacity>
      <View style={styles.middle}>
        <Picture source={waiting} style={styles.picture} />
        <BCText textAlign="center">{text('notRequested')}</BCText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 16 },
  banner: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: themeColors.orangeCard },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, color: themeColors.white },
  link: { textDecorationLine: 'underline' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { width: 120, height: 120 },
});
