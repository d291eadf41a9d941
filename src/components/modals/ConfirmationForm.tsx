import { BCButton, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';

type ConfirmationFormProps = {
  title: string;
  children: ReactNode;
  submitLabel: string;
  /** Whether to show a spinner instead of the button. */
  isLoading: boolean;
  submit: () => void;
  close: () => void;
  /** Prefix of the buttons' test ids, which end with "-confirm" and "-cancel". */
  baseTestId: string;
};

/** Form in a sheet for an e-mail address or phone number that has to be confirmed. */
export function ConfirmationForm({ title, children, submitLabel, isLoading, submit, close, baseTestId }: ConfirmationFormProps) {
  const t = useT();
  return (
    <View style={styles.form}>
      <BCText textStyle="title3">{title}</BCText>
      {children}
      <View style={styles.buttons}>
        {isLoading ? (
          <ActivityIndicator size="small" color={themeColors.main} style={styles.spinner} />
        ) : (
          <BCButton {...setTestId(`${baseTestId}-confirm`)} fullwidth thin onPress={submit}>
            {submitLabel}
          </BCButton>
        )}
        <BCLink {...setTestId(`${baseTestId}-cancel`)} onPress={close}>
          {t('cancel')}
        </BCLink>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 8 },
  buttons: { alignItems: 'center', gap: 16, marginTop: 8 },
  spinner: { height: 40 },
});
