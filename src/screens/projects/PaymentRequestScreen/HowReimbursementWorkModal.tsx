import { BCCard } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { MarkedText } from '../../../components/MarkedText';
import { ModalWithImage } from '../../../components/ModalWithImage';
import { useT } from '../../../hooks/useT';
import { reimbursement } from '../../../images/reimbursement';
import { themeColors } from '../../../utils/themeColors';

type HowReimbursementWorkModalProps = { isVisible: boolean; onClose: () => void };

export function HowReimbursementWorkModal({ isVisible, onClose }: HowReimbursementWorkModalProps) {
  const t = useT();
  const text = (key: string) => t(`newExpenseRequestModal.howWorks.${key}`);
  return (
    <ModalWithImage
      isModalVisible={isVisible}
      onDismiss={onClose}
      title={text('title')}
      image={reimbursement}
      body={
        <BCCard.Content p="3">
          {['item1', 'item2', 'item3', 'item4'].map((key) => (
            <MarkedText key={key} mark={mark}>
              {text(key)}
            </MarkedText>
          ))}
        </BCCard.Content>
      }
    />
  );
}

const styles = StyleSheet.create({
  disc: { width: 18, height: 18, alignItems: 'center', justifyContent: 'center', borderRadius: 9, backgroundColor: themeColors.secondary },
});

const mark = (
  <View style={styles.disc}>
    <Icon name="check" size={10} color={themeColors.white} />
  </View>
);
