import { Modal } from '@brcv/brindlecove-shared-react/Modal';
import { Image, StyleSheet, View } from 'react-native';
import { usePictureWidth } from '../../hooks/usePictureWidth';
import { themeColors } from '../../utils/themeColors';
import { RoundButton } from '../MediaFrame/RoundButton';

type ChecklistImageModalProps = { isVisible: boolean; toggleModal: () => void; uri?: string };

/** Dialog with the customer's photo of how something should look. */
export function ChecklistImageModal({ isVisible, toggleModal, uri }: ChecklistImageModalProps) {
  const side = usePictureWidth() - 20;
  return (
    <Modal isVisible={isVisible} backdropTransitionOutTiming={0} style={styles.layer} onBackdropPress={toggleModal}>
      <View style={[styles.card, { width: side, height: side }]}>
        <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
        <RoundButton icon="xmark" testId="checklist-image-modal-close" style={styles.close} onPress={toggleModal} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { margin: 0, alignItems: 'center' },
  card: { overflow: 'hidden', borderRadius: 4, backgroundColor: themeColors.screen },
  picture: { width: '100%', height: '100%' },
  close: { position: 'absolute', top: 14, right: 8 },
});
