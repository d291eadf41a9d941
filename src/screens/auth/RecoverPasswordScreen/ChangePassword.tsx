import { BCErrorMessage, BCText } from '@brcv/brindlecove-shared-react';
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { CommonPasswordRequirements } from '../../../components/CommonPasswordRequirements';
import { PasswordInput } from '../../../components/PasswordInput';
import { StepCard } from '../../../components/SignInHelpScreen/StepCard';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

type ChangePasswordProps = {
  password: string;
  passwordConfirmation: string;
  onChangePassword: (text: string) => void;
  onChangePasswordConfirmation: (text: string) => void;
  isNewPasswordValid: boolean;
  /** Errors are only shown after the first attempt to save. */
  triedToSave: boolean;
};

export function ChangePassword({
  password,
  passwordConfirmation,
  onChangePassword,
  onChangePasswordConfirmation,
  isNewPasswordValid,
  triedToSave,
}: ChangePasswordProps) {
  const t = useT();
  const text = (key: string) => t(`recoverPasswordScreen.${key}`);
  const confirmation = useRef<TextInput>(null);
  const isWrong = triedToSave && !isNewPasswordValid;
  const isMismatch = triedToSave && (password === '' || password !== passwordConfirmation);
  const field = (label: string, error: boolean) => ({
    label,
    placeholder: label,
    labelTextStyle: 'headline1',
    autoComplete: 'new-password' as const,
    error,
    style: [styles.field, error && styles.wrong],
  });

  return (
    <StepCard title={text('setYourPassword')}>
      <BCText>{text('createANewPassword')}</BCText>
      <View>
        <PasswordInput
          {...field(text('newPassword'), isWrong)}
          value={password}
          onChangeText={onChangePassword}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => confirmation.current?.focus()}
        />
        <CommonPasswordRequirements password={password} passwordFieldTouched={triedToSave} showConfirmationsBeforeTouching />
      </View>
      <View>
        <PasswordInput
          {...field(text('confirmPassword'), isMismatch)}
          forwardRef={confirmation}
          value={passwordConfirmation}
          onChangeText={onChangePasswordConfirmation}
          returnKeyType="next"
        />
        <BCErrorMessage show={isMismatch} message={text(password ? 'passwordsDoNotMatch' : 'pleaseSetAPassword')} mt="0" />
      </View>
    </StepCard>
  );
}

const styles = StyleSheet.create({
  field: { borderWidth: 1, borderColor: themeColors.secondary },
  wrong: { borderColor: themeColors.red },
});
