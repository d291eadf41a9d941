/*
 * Shows two centred paragraphs about the notification schedule in a modal with one OK button. The
 * caller owns the visibility, so `close` has to set `show` to false, or the modal stays open.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { GenericModal } from '../../../components/modals/GenericModal';
import { useT } from '../../../hooks/useT';

export function LearnMoreModal({ show, close }: { show: boolean; close: () => void }) {
  const t = useT();
  // The number becomes the end of the translation key, and its type restricts it to the two
  // paragraphs used below.
  const paragraph = (number: 1 | 2) => (
    <BCText textAlign="center">{t(`notificationsSettings.notificationScheduleLearnMoreModal.paragraph${number}`)}</BCText>
  );
  return (
    <GenericModal
      show={show}
      close={close}
      blockBackdropPress
      title={t('notificationsSettings.notificationSchedule.learnMoreModal.title2')}
      renderDescription={() => (
        <View style={styles.text}>
          {paragraph(1)}
          {paragraph(2)}
        </View>
      )}
      buttons={[{ label: t('ok').toUpperCase(), textProps: { color: 'main' }, action: close }]}
    />
  );
}

const styles = StyleSheet.create({ text: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 } });
