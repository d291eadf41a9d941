import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomOptionsModal } from '../../../components/modals/BottomOptionsModal';
import { ParsedText } from '../../../components/ParsedText';
import { useT } from '../../../hooks/useT';
import { links } from '../../../platform/links';
import { logError } from '../../../utils/logError';
import { themeColors } from '../../../utils/themeColors';
import { wait } from '../../../utils/timing';

/** How long the phone needs after a sheet before it can show one of its own. */
const PAUSE = 600;

/** Says that the app sees only some photos, and leads to more. */
export function LimitedAccessBar({ selectMore }: { selectMore: () => Promise<void> }) {
  const t = useT();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const close = () => setIsSheetOpen(false);
  const changeSettings = {
    title: t('limitedImagePermissionsFlow.changeSettings'),
    onPress: () => {
      close();
      links.openSettings().catch(logError);
    },
  };

  return (
    <View style={styles.bar}>
      <Icon name="circle-info-regular" size={16} color={themeColors.white} />
      <ParsedText
        textStyle="body2"
        color="white"
        style={styles.text}
        testId="image-selector-limited-access"
        customLinkPress={{ openPermissionOptions: () => setIsSheetOpen(true) }}
      >
        {t('limitedImagePermissionsFlow.youGrantedAccess')}
      </ParsedText>
      <BottomOptionsModal
        isVisible={isSheetOpen}
        onClose={close}
        title={t('limitedImagePermissionsFlow.managePhotos')}
        options={[
          {
            title: t('limitedImagePermissionsFlow.selectMorePhotos'),
            onPress: () => {
              close();
              wait(PAUSE).then(selectMore).catch(logError);
            },
          },
          ...(links.hasSettings ? [changeSettings] : []),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, backgroundColor: themeColors.midGrey },
  text: { flex: 1 },
});
