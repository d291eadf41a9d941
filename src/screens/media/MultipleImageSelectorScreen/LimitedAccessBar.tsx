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

/** Milliseconds that the system needs after the sheet closes before it can show its photo picker. */
const PAUSE = 600;

/** Shown if the app may access only some photos. Lets the cleaner allow more. */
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
