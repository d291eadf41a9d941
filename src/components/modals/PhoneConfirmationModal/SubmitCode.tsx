import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { confirmPhoneNumber } from '../../../services/contactConfirmation';
import { themeColors } from '../../../utils/themeColors';
import { CodeInput } from '../../CodeInput';
import { ParsedText } from '../../ParsedText';

type SubmitCodeProps = { phoneNumber: string; onConfirmed: () => void; goBackToPhoneForm: () => void };

export function SubmitCode({ phoneNumber, onConfirmed, goBackToPhoneForm }: SubmitCodeProps) {
  const t = useT();
  return (
    <View style={styles.column}>
      <BCText textStyle="title3">{t('emailAndPhoneConfirmationFlow.insertTheConfirmationCode')}</BCText>
      <BCText>{t('emailAndPhoneConfirmationFlow.weSentPhone', { phoneNumber })}</BCText>
      <CodeInput autofocus submitCode={confirmPhoneNumber} onSuccess={onConfirmed} />
      <ParsedText linkColor={themeColors.main} customLinkPress={{ goBackToPhoneForm }}>
        {t('emailAndPhoneConfirmationFlow.ifYouDidntReceive')}
      </ParsedText>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
