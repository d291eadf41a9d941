import { BCAvatar } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type Control, useController, useWatch } from 'react-hook-form';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ImageErrors } from '../../../components/ImageErrors';
import { PhotoUpload } from '../../../components/PhotoUpload';
import { usePictureAnalysis } from '../../../hooks/usePictureAnalysis';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { editProfileTestIds as ids } from '../../../utils/editProfileTestIds';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import type { EditorValues } from './values';

type ProfilePictureProps = { control: Control<EditorValues>; setIsAnalyzing: (isAnalyzing: boolean) => void };

/** Picture that hosts see. For marketplace cleaners, the server analyzes a new one and may return warnings. */
export function ProfilePicture({ control, setIsAnalyzing }: ProfilePictureProps) {
  const t = useT();
  const { isMarketplaceCleaner, imageUrl } = useAppSelector((state) => state.contractor);
  const { value: newPicture, onChange } = useController({ control, name: 'photoUrl' }).field;
  const fullName = useWatch({ control, name: ['firstName', 'lastName'] }).join(' ');
  const { imageWarnings, analyzeImage } = usePictureAnalysis(setIsAnalyzing);

  const choose = (chosen: string) => {
    if (isMarketplaceCleaner) analyzeImage(chosen);
    onChange(chosen);
  };
  const selectorParams = { maxAmountOfPictures: 1, screenTitle: t('profileSettings.selectPFP'), confirmButtonLabel: t('select') };
  return (
    <View style={styles.area}>
      <PhotoUpload selectorParams={selectorParams} onAddImage={(image) => choose(image.uri)}>
        {(open) => (
          <TouchableOpacity accessibilityRole="button" onPress={open} {...setTestId(ids.PROFILE_PICTURE)}>
            <BCAvatar
              tile
              size={115}
              source={{ uri: newPicture || imageUrl }}
              name={fullName}
              showBorder={imageWarnings.length > 0}
              borderColor={themeColors.warning}
            />
            <View style={styles.edit}>
              <Icon name="user-pen" size={16} color={themeColors.white} />
            </View>
          </TouchableOpacity>
        )}
      </PhotoUpload>
      <ImageErrors imageWarnings={imageWarnings} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: 16, marginBottom: 16 },
  edit: {
    position: 'absolute',
    right: -10,
    bottom: -10,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 18,
    borderColor: themeColors.white,
    backgroundColor: themeColors.main,
  },
});
