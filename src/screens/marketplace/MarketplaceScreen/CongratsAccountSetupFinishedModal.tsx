/*
 * Fills the screen with a congratulation that goes away by itself. While it is visible, a timer
 * runs that clears the flag in the store; the modal closes when its parent then passes visible as
 * false.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Modal } from '@brcv/brindlecove-shared-react/Modal';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../components/Picture';
import { useT } from '../../../hooks/useT';
import { congrats } from '../../../images/congrats';
import { updateShouldSeeAccountSetupCongrats } from '../../../reducers/contractor';
import { useAppDispatch } from '../../../reducers/store';
import { themeColors } from '../../../utils/themeColors';

/**
 * In milliseconds, counted from when visible turns true. The entry animation takes 450 of them,
 * which leaves about 4050 at full size.
 */
const SHOWN_FOR = 4500;

export function CongratsAccountSetupFinishedModal({ visible }: { visible: boolean }) {
  const t = useT();
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(() => dispatch(updateShouldSeeAccountSetupCongrats(false)), SHOWN_FOR);
    // Runs when visible changes or the component unmounts. Without it, an old timer could cut a
    // later showing short.
    return () => clearTimeout(timer);
  }, [visible, dispatch]);

  return (
    <Modal isVisible={visible} animationIn="zoomInDown" animationInTiming={450} animationOutTiming={300} style={styles.area}>
      <View style={styles.screen}>
        <Picture source={congrats} />
        <BCText textStyle="title1" color="white" my="3">
          {t('marketplaceFlow.bidding.congratsModal.title')}
        </BCText>
        <BCText color="white" textAlign="center">
          {t('marketplaceAccountSetup.congratsDescription')}
        </BCText>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  area: { margin: 0 },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '10%', backgroundColor: themeColors.main },
});
