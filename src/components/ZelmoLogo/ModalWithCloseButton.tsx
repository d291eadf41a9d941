import { BCCard } from '@brcv/brindlecove-shared-react';
import { Modal, type ModalProps } from '@brcv/brindlecove-shared-react/Modal';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CloseCross } from '../modals/CloseCross';

type ModalWithCloseButtonProps = { show: boolean; close: () => void; children: ReactNode; modalProps?: Partial<ModalProps> };

/** Dialog that ignores presses outside it, so that typed text isn't lost by accident. */
export const ModalWithCloseButton = ({ show, close, children, modalProps }: ModalWithCloseButtonProps) => (
  <Modal onBackButtonPress={close} {...modalProps} isVisible={show}>
    <BCCard style={styles.card}>
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.body} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <CloseCross name="xmark-regular" size={26} onPress={close} />
    </BCCard>
  </Modal>
);

const styles = StyleSheet.create({
  card: { flexShrink: 1, maxHeight: '90%' },
  body: { flexGrow: 0 },
  content: { padding: 16, paddingTop: 48 },
});
