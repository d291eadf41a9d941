import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { GenericModal } from '../modals/GenericModal';
import { useVersionNumber } from './useVersionNumber';

type InformationDeviceModalProps = { showModal: boolean; handleCloseModal: () => void };

/** Details about the device, account and permissions that support may ask for. */
export function InformationDeviceModal({ showModal, handleCloseModal }: InformationDeviceModalProps) {
  const t = useT();
  const { deviceInformations, handleCopyClipboard } = useVersionNumber({ showModal, handleCloseModal });

  return (
    <GenericModal
      show={showModal}
      close={handleCloseModal}
      title="DEV INFORMATION"
      blockBackdropPress
      vertical
      renderDescription={() => (
        <View style={styles.list}>
          {deviceInformations.map(({ label, value }) => (
            <BCText key={label}>
              {label}: <BCText textStyle="headline1">{value}</BCText>
            </BCText>
          ))}
        </View>
      )}
      buttons={[
        { label: t('buttons.copy'), textProps: { color: 'main' }, action: handleCopyClipboard },
        { label: t('cancel'), textProps: { color: 'text' }, action: handleCloseModal },
      ]}
    />
  );
}

const styles = StyleSheet.create({ list: { alignSelf: 'stretch', gap: 4, paddingHorizontal: 16, paddingBottom: 16 } });
