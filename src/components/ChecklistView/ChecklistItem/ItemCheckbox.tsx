import { BCCheckbox } from '@brcv/brindlecove-shared-react';
import { haptic } from '@brcv/brindlecove-shared-react/haptics';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ChecklistItemRecord } from '../../../services/job';
import { isItemDone, needsMedia } from '../../../utils/checklist';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import type { ItemActions } from '.';

type ItemCheckboxProps = {
  item: ChecklistItemRecord;
  isStatic: boolean;
  isTicking: boolean;
  isCameraOpen: boolean;
  isMissing: boolean;
  testId: string;
  actions: ItemActions;
};

/** Checkbox of an item, or a camera button if the item still needs a photo. */
export const ItemCheckbox = ({ item, isStatic, isTicking, isCameraOpen, isMissing, testId, actions }: ItemCheckboxProps) =>
  isStatic ? (
    <View style={styles.room} />
  ) : (
    <View style={styles.cell}>
      {needsMedia(item) ? (
        <CameraCheckbox testId={testId} disabled={isCameraOpen} error={isMissing} onPress={() => actions.takeRequiredPhoto(item)} />
      ) : (
        <BCCheckbox
          haptic
          testID={testId}
          testId={testId}
          value={isItemDone(item)}
          isBusy={isTicking}
          error={isMissing}
          onPress={() => actions.toggle(item)}
        />
      )}
    </View>
  );

type CameraCheckboxProps = { onPress: () => void; disabled: boolean; error: boolean; testId: string };

function CameraCheckbox({ onPress, disabled, error, testId }: CameraCheckboxProps) {
  const color = error ? themeColors.redError : themeColors.main;
  return (
    <TouchableOpacity
      {...setTestId(testId)}
      accessibilityRole="button"
      hitSlop={7}
      disabled={disabled}
      style={[styles.camera, { borderColor: color }]}
      onPressIn={() => haptic('light')}
      onPress={onPress}
    >
      <Icon name="camera" size={14} color={color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  room: { width: 12 },
  cell: { width: 52, alignItems: 'center', justifyContent: 'center' },
  camera: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 15 },
});
