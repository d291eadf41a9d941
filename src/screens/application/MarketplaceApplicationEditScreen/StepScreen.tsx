import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScreen } from '../../../components/KeyboardAwareScreen';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { themeColors } from '../../../utils/themeColors';
import { StepContainer } from './StepContainer';

type StepScreenProps = {
  children: ReactNode;
  button?: ReactNode;
  /** Whether the fields ignore touches. */
  isLocked?: boolean;
};

export const StepScreen = ({ children, button, isLocked = false }: StepScreenProps) => (
  <KeyboardAwareScreen
    showsVerticalScrollIndicator={false}
    footer={button && <ScreenFooter backgroundColor={themeColors.white}>{button}</ScreenFooter>}
  >
    <StepContainer>
      <View pointerEvents={isLocked ? 'none' : 'auto'} style={styles.fields}>
        {children}
      </View>
    </StepContainer>
  </KeyboardAwareScreen>
);

const styles = StyleSheet.create({ fields: { gap: 12 } });
