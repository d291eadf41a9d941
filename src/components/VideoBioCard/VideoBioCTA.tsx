import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { refreshVideoBio } from '../../actions/contractor';
import { useGenericModal } from '../../hooks/useGenericModal';
import { useT } from '../../hooks/useT';
import { setVideoBioData } from '../../reducers/contractor';
import { useAppDispatch } from '../../reducers/store';
import { track } from '../../services/analytics';
import { navigate } from '../../utils/navigation';
import { showSnackbar } from '../../utils/snackbar';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import type { nextAction } from './status';
import { VideoBioRulesModal } from './VideoBioRulesModal';

type VideoBioCTAProps = {
  action: ReturnType<typeof nextAction>;
  requestVideoRemoval?: () => Promise<boolean>;
  redirectToVideoAsk: () => void;
  testId?: string;
};

/** Button for the only action that is currently possible. */
export function VideoBioCTA({ action, requestVideoRemoval, redirectToVideoAsk, testId }: VideoBioCTAProps) {
  const t = useT();
  const [isReadingRules, setIsReadingRules] = useState(false);
  if (action === 'remove') return <RemoveVideo requestVideoRemoval={requestVideoRemoval} testId={testId} />;
  const isReady = action === 'edit';
  return (
    <>
      <BCButton thin mt="2" {...setTestId(testId)} onPress={() => (isReady ? navigate('EditProfileScreen') : setIsReadingRules(true))}>
        {t(isReady ? 'buttons.goProfileSettings' : 'buttons.createVideo')}
      </BCButton>
      <VideoBioRulesModal show={isReadingRules} close={() => setIsReadingRules(false)} createVideoBio={redirectToVideoAsk} />
    </>
  );
}

function RemoveVideo({ requestVideoRemoval, testId }: Pick<VideoBioCTAProps, 'requestVideoRemoval' | 'testId'>) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { openModal, closeModal } = useGenericModal();
  const [isRemoving, setIsRemoving] = useState(false);

  const removeVideo = async () => {
    closeModal();
    setIsRemoving(true);
    const isRemoved = await requestVideoRemoval?.();
    setIsRemoving(false);
    // The video may have been removed although the response was lost.
    if (!isRemoved) return void dispatch(refreshVideoBio());
    dispatch(setVideoBioData({ videoBioUrl: null, videoBioStatus: null, videoBioRejectionReason: null }));
    track('Profile Settings - Video Bio - Tap on "Remove Video"');
    showSnackbar({ type: 'success', message: t('removeVideoBioModal.successMessage') });
  };
  const ask = () =>
    openModal({
      vertical: true,
      title: t('removeVideoBioModal.title'),
      description: t('removeVideoBioModal.description'),
      buttons: [
        { label: t('removeVideoBioModal.ctaRemoveVideo'), action: removeVideo, textProps: { color: 'red' } },
        { label: t('cancel'), action: closeModal, textProps: { color: 'gray' } },
      ],
    });

  return (
    <TouchableOpacity accessibilityRole="button" disabled={isRemoving} style={styles.remove} onPress={ask} {...setTestId(testId)}>
      {isRemoving ? (
        <ActivityIndicator size="small" color={themeColors.gray} />
      ) : (
        <>
          <BCText color="gray">{t('buttons.removeVideo')}</BCText>
          <Icon name="trash-can" size={14} color={themeColors.gray} />
        </>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  remove: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, width: '100%', minHeight: 40, marginTop: 6 },
});
