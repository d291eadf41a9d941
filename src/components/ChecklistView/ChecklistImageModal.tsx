import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Modal } from '@brcv/brindlecove-shared-react/Modal';
import { Image, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';

type ChecklistImageModalProps = { isVisible: boolean; toggleModal: () => void; uri?: string };

/** The photo by which the customer shows how something is to be. */
export function ChecklistImageModal({ isVisible, toggleModal, uri }: ChecklistImageModalProps) {
  const { width } = useWindowDimensions();
  const side = width - 20;
  return (
    <Modal isVisible={isVisible} backdropTransitionOutTiming={0} style={styles.layer} onBackdropPress={toggleModal}>
      <View style={[styles.card, { width: side, height: side }]}>
        <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
        <TouchableOpacity {...setTestId('checklist-image-modal-close')} role="button" style={styles.close} onPress={toggleModal}>
          <Icon name="xmark" size={20} color={themeColors.white} />
        </TouchableOpacity>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { margin: 0, alignItems: 'center' },
  card: { overflow: 'hidden', borderRadius: 4, backgroundColor: themeColors.screen },
  picture: { width: '100%', height: '100%' },
  close: {
    position: 'absolute',
    top: 14,
    right: 8,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: themeColors.blackTransparent,
  },
});
