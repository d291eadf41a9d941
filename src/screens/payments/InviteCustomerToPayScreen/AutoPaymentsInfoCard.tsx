import { BCActionInput, BCCheckbox, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HowPaymentsWorkModal } from '../../../components/modals/HowPaymentsWorkModal';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

export function AutoPaymentsInfoCard({ checkValue, ToggleCheck }: { checkValue: boolean; ToggleCheck: () => void }) {
  const t = useT();
  const [isModalVisible, setIsModalVisible] = useState(false);
  return (
    <View style={styles.card}>
      <BCActionInput
        startIcon={<Icon name="circle-info" size={12} color={themeColors.main} />}
        text={t('autoPayment.howTo')}
        textStyle="caption2"
        hitSlop={{ top: 12, bottom: 8 }}
        style={styles.explanation}
        onPress={() => setIsModalVisible(true)}
      />
      <BCCheckbox small value={checkValue} onPress={ToggleCheck}>
        <BCText textStyle="body2">{t('dontShowMessage')}</BCText>
      </BCCheckbox>
      <HowPaymentsWorkModal isModalVisible={isModalVisible} closeModal={() => setIsModalVisible(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderRadius: 4, backgroundColor: themeColors.lightGrey },
  // Above the checkbox, because the `hitSlop` of both overlap.
  explanation: { zIndex: 1 },
});
