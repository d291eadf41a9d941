import { Dimensions, StyleSheet, Text, View } from 'react-native';
import { themeColors } from '../../utils/themeColors';
import type { CodeVerificationState } from './useCodeVerification';

type DigitBoxProps = { digit?: string; state: CodeVerificationState; isNext: boolean };

export function DigitBox({ digit, state, isNext }: DigitBoxProps) {
  const isEditable = state === 'NOT_VERIFIED' || state === 'FAILED';
  const isGrey = state !== 'PASSED' && (!isEditable || !digit);
  return (
    <View style={[styles.box, isEditable ? styles.editable : styles.locked, isNext && styles.next, looks[state]]}>
      <Text allowFontScaling={false} style={[styles.digit, isGrey && styles.grey]}>
        {digit ?? '0'}
      </Text>
    </View>
  );
}

const { width } = Dimensions.get('window');

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    width: Math.min(Math.floor(width / 8), 48),
    height: Math.min(Math.floor(width / 7) + 8, 60),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: themeColors.screen,
  },
  editable: { backgroundColor: themeColors.input },
  locked: { backgroundColor: themeColors.screen },
  next: { borderColor: themeColors.main },
  passed: { borderColor: themeColors.lightGreen, backgroundColor: themeColors.lightGreen },
  failed: { borderColor: themeColors.red },
  digit: { color: themeColors.text, fontFamily: 'Lato-Bold', fontSize: 36 },
  grey: { color: themeColors.disabledInputText },
});

const looks = { NOT_VERIFIED: undefined, VERIFYING: undefined, PASSED: styles.passed, FAILED: styles.failed };
