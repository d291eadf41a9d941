import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

export function MarketplaceApplicationDeniedWarning() {
  const t = useT();
  const text = (key: string) => t(`marketplaceApplication.cantAcceptYourApplicationNow.${key}`);
  return (
    <View style={styles.warning}>
      <View style={styles.row}>
        <Icon name="user-clock" size={70} color={themeColors.warning} />
        <BCText textStyle="title3" style={styles.title}>
          {text('title')}
        </BCText>
      </View>
      <BCText>{text('text')}</BCText>
    </View>
  );
}

const styles = StyleSheet.create({
  warning: { gap: 12, marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1 },
});
