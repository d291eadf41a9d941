import { BCButton, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { themeColors } from '../../utils/themeColors';
import { MarkedText } from '../MarkedText';
import { InformationModal } from '../modals/InformationModal';
import { ParsedText } from '../ParsedText';

const forPhotos = 'modalRulesToGetPhotoApprovedModal.bodyTexts';
const forVideos = 'videoBio.createVideoModal.rules';

const rules = [
  `${forPhotos}.7`,
  `${forPhotos}.2`,
  `${forPhotos}.3`,
  `${forVideos}.neckUp`,
  `${forPhotos}.4`,
  `${forPhotos}.5`,
  `${forVideos}.maxLenght`,
  `${forPhotos}.6`,
];

type VideoBioRulesModalProps = { show: boolean; close: () => void; createVideoBio: () => void };

/** Rules that the cleaner has to accept before recording the video. */
export function VideoBioRulesModal({ show, close, createVideoBio }: VideoBioRulesModalProps) {
  const t = useT();
  const agree = () => {
    close();
    createVideoBio();
  };
  const buttons = (
    <View style={styles.buttons}>
      <BCButton thin fullwidth onPress={agree}>
        {t('iAgree')}
      </BCButton>
      <BCLink text={t('cancel')} onPress={close} />
    </View>
  );
  return (
    <InformationModal isVisible={show} onBackdropPress={close} bottom={buttons}>
      <View style={styles.top}>
        <Icon name="triangle-exclamation" size={80} color={themeColors.warning} />
        <ParsedText textAlign="center">{t('videoBio.createVideoModal.title')}</ParsedText>
      </View>
      {rules.map((rule) => (
        <MarkedText key={rule} mark={<Icon name="check" size={18} color={themeColors.secondary} />}>
          {t(rule)}
        </MarkedText>
      ))}
      <BCText mt="2" textAlign="center">
        {t('videoBio.createVideoModal.rules.footer')}
      </BCText>
    </InformationModal>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: 12, marginBottom: 8 },
  buttons: { alignItems: 'center', gap: 12, padding: 16 },
});
