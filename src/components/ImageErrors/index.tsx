import { StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { ProfileIds, setTestId } from '../../utils/testIds';
import { ErrorLine, MainLine } from '../WarningLines';

/** Problems that the automatic analysis found in a profile picture. The cleaner may use the picture anyway. */
export function ImageErrors({ imageWarnings }: { imageWarnings: readonly string[] }) {
  const t = useT();
  if (imageWarnings.length === 0) return null;
  return (
    <View {...setTestId(ProfileIds.MARKETPLACE_APPLICATION_PROFILE_MODAL_PICTURE_STEP_PHOTO_ERRORS, false)}>
      <MainLine text={t('warnings.userProfilePicture.reasonTitle')} />
      <View style={styles.indented}>
        {imageWarnings.map((warning, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same text may occur twice
          <ErrorLine key={index} text={warning} />
        ))}
        <MainLine hideWarningIcon text={t('warnings.userProfilePicture.action')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ indented: { marginLeft: 20 } });
