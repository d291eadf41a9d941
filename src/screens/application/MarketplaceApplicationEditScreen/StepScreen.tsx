import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScreen } from '../../../components/KeyboardAwareScreen';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { themeColors } from '../../../utils/themeColors';
import { StepContainer } from './StepContainer';

/** A step's fields on their card, above the button that leads on. */
export const StepScreen = ({ children, button }: { children: ReactNode; button?: ReactNode }) => (
  <KeyboardAwareScreen
    showsVerticalScrollIndicator={false}
    footer={button && <ScreenFooter backgroundColor={themeColors.white}>{button}</ScreenFooter>}
  >
    <StepContainer>
      <View style={styles.fields}>{children}</View>
    </StepContainer>
  </KeyboardAwareScreen>
);

const styles = StyleSheet.create({ fields: { gap: 12 } });
