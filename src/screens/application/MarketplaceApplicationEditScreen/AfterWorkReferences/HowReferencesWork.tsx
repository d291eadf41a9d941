import { BCCheckbox, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AskForReferencesModal } from '../../../../components/modals/AskForReferencesModal';
import { useT } from '../../../../hooks/useT';
import { themeColors } from '../../../../utils/themeColors';

export function HowReferencesWork({ hide }: { hide: () => void }) {
  const t = useT();
  const [isExplained, setIsExplained] = useState(false);
  return (
    <View style={styles.card}>
      <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => setIsExplained(true)}>
        <Icon name="circle-info" size={16} color={themeColors.main} />
        <BCText textStyle="headline1" style={styles.title}>
          {t('marketplaceApplicationSetup.workReferences.howReferencesWorks')}
        </BCText>
        <Icon name="angle-right" size={18} color={themeColors.gray} />
      </TouchableOpacity>
      <BCCheckbox small onPress={hide}>
        <BCText textStyle="body2">{t('dontShowMessage')}</BCText>
      </BCCheckbox>
      <AskForReferencesModal show={isExplained} close={setIsExplained} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '95%', alignSelf: 'center', marginTop: 12, padding: 12, borderRadius: 8, backgroundColor: themeColors.lightGrey },
  // Above the checkbox, whose `hitSlop` reaches into this row.
  row: { zIndex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  title: { flex: 1 },
});
