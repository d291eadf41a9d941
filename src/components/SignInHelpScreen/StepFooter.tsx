import { BCButton } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useT } from '../../hooks/useT';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import { PROGRESS_BAR_HEIGHT, ProgressBar } from '../ProgressBar';

type StepFooterProps = {
  progress?: { totalSteps: number; currentStep: number };
  /** Button for the next step. */
  children?: ReactNode;
  /** Whether to show a spinner instead of the button. */
  isBusy: boolean;
  onCancel?: () => void;
};

export function StepFooter({ progress, children, isBusy, onCancel }: StepFooterProps) {
  const t = useT();
  return (
    <SafeAreaView edges={['bottom']} style={styles.footer}>
      {progress && (
        <View style={styles.progress}>
          <ProgressBar {...progress} />
        </View>
      )}
      <View style={styles.buttons}>
        {isBusy ? <ActivityIndicator size="large" color={themeColors.main} style={styles.spinner} /> : children}
        {onCancel && (
          <BCButton {...setTestId('cancel-button')} fullwidth thin variant="link" onPress={onCancel}>
            {t('cancel')}
          </BCButton>
        )}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  footer: { backgroundColor: themeColors.white },
  progress: { height: PROGRESS_BAR_HEIGHT },
  buttons: { padding: 16, gap: 8 },
  spinner: { height: 56 },
});
