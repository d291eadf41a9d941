import { BCDivider, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Modal } from '@brcv/brindlecove-shared-react/Modal';
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { StaticMapImage } from '../../../components/StaticMapImage';
import { useKeynest } from '../../../hooks/useKeynest';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useT } from '../../../hooks/useT';
import type { ProjectState } from '../../../reducers/project';
import { themeColors } from '../../../utils/themeColors';

type PropertyAccessModalProps = { isVisible: boolean; close: () => void; project: ProjectState };

export function PropertyAccessModal({ isVisible, close, project }: PropertyAccessModalProps) {
  const t = useT();
  const { width } = useWindowDimensions();
  const { fetchKeyAvailability, keyNestStoreInfo, ...key } = useKeynest(project);
  const { propertyAlias, propertyAddress, latitude, longitude, accessCode } = project;
  const isKeyNest = project.propertyAccessIntegration?.platform_name === 'KEYNEST';
  const text = (name: string) => t(`editProjectInfo.propertyAccessModal.${name}`);
  const place = isKeyNest
    ? { latitude: keyNestStoreInfo?.storeLatitude, longitude: keyNestStoreInfo?.storeLongitude }
    : { latitude, longitude };

  useMountEffect(() => {
    if (isKeyNest) fetchKeyAvailability();
  });

  const content =
    isKeyNest && key.loading ? (
      <>
        <BCText textStyle="headline1" textAlign="center">
          {text('loadingKeynest')}
        </BCText>
        <ActivityIndicator size="large" color={themeColors.secondary} />
      </>
    ) : (
      <>
        <BCText textStyle="title2" textAlign="center">
          {propertyAlias}
        </BCText>
        <View style={styles.address}>
          <Icon name="location-dot" size={14} color={themeColors.midGrey} />
          <BCText style={styles.text}>{propertyAddress}</BCText>
        </View>
        {accessCode && (
          <>
            <BCDivider my="1" />
            <View style={styles.row}>
              {isKeyNest && (
                <View>
                  <BCText textStyle="headline1">{text('status')}</BCText>
                  <KeyStatus isAvailable={key.isAvailable} />
                </View>
              )}
              <View>
                <BCText textStyle="headline1">{text(isKeyNest ? 'colletionCode' : 'accessCode')}</BCText>
                <AccessCodeText code={String(accessCode)} />
                {isKeyNest && <BCText textStyle="body2">{key.getAvailabilityText()}</BCText>}
              </View>
            </View>
          </>
        )}
        <BCDivider my="1" />
        {isKeyNest && keyNestStoreInfo && (
          <View style={styles.store}>
            <BCText textStyle="headline1">{text('keyPickupLocation')}</BCText>
            <BCText textStyle="caption">{keyNestStoreInfo.storeStreetAddress}</BCText>
          </View>
        )}
        <StaticMapImage withMarker width={Math.floor(width) - 80} height={160} coordinates={place} />
      </>
    );

  return (
    <Modal isVisible={isVisible} onBackdropPress={close}>
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.column}>{content}</ScrollView>
        <BCDivider my="1" />
        <BCLink text="OK" textAlign="center" py="2" onPress={close} />
      </View>
    </Modal>
  );
}

const KeyStatus = ({ isAvailable }: { isAvailable: boolean }) => {
  const color = isAvailable ? themeColors.green : themeColors.red;
  return (
    <View style={styles.status}>
      <Icon name={isAvailable ? 'circle-check' : 'triangle-exclamation'} size={isAvailable ? 16 : 14} color={color} />
      <BCText color={color}>{isAvailable ? 'Available' : 'Unavailable'}</BCText>
    </View>
  );
};

const AccessCodeText = ({ code }: { code: string }) => (
  <BCText maxFontSizeMultiplier={1.5} style={[styles.code, code.length > 4 && styles.longCode]}>
    {code}
  </BCText>
);

const styles = StyleSheet.create({
  card: { flexShrink: 1, padding: 12, borderRadius: 8, backgroundColor: themeColors.white },
  column: { alignItems: 'center', gap: 8 },
  address: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
  row: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 12 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  store: { width: '70%', alignSelf: 'flex-start' },
  code: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 14,
    color: themeColors.white,
    backgroundColor: themeColors.text,
    fontFamily: 'Lato-Bold',
    fontSize: 42,
    letterSpacing: 4,
  },
  longCode: { fontSize: 24 },
});
