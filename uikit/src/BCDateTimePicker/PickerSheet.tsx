import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Modal } from '../Modal';
import { StepGuard } from '../StepGuard';
import { useTheme } from '../theme';
import { PickerViews, type PickerViewsProps } from './PickerViews';

/** Height of the sheet with the wheels, reserved before they are rendered. */
const WHEELS_HEIGHT = 226;

type PickerSheetProps = PickerViewsProps & { isVisible: boolean; onDismiss: () => void };

export const PickerSheet = ({ isVisible, onDismiss, ...views }: PickerSheetProps) => (
  <Modal edgeToEdge isVisible={isVisible} style={styles.area} onBackdropPress={onDismiss}>
    <SheetContent {...views} />
  </Modal>
);

function SheetContent(views: PickerViewsProps) {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [isInPlace, setIsInPlace] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsInPlace(true), 500);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[styles.sheet, { backgroundColor: colors.white, minHeight: WHEELS_HEIGHT + bottom, paddingBottom: bottom }]}>
      {/* The wheels are only rendered after the opening animation. */}
      {(isInPlace || views.view !== 'date_time') && (
        <StepGuard step={views.view}>
          <PickerViews {...views} />
        </StepGuard>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { justifyContent: 'flex-end', margin: 0 },
  sheet: { paddingTop: 20 },
});
