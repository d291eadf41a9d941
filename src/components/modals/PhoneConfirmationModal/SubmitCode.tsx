import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { cleanerRecord } from '../../../actions/contractor';
import { useT } from '../../../hooks/useT';
import { confirmPhoneNumber } from '../../../services/contactConfirmation';
import { fetchContractorData } from '../../../services/contractor';
import { sendOnce } from '../../../utils/sendOnce';
import { themeColors } from '../../../utils/themeColors';
import { CodeInput } from '../../CodeInput';
import { ParsedText } from '../../ParsedText';

type SubmitCodeProps = { phoneNumber: string; onConfirmed: () => void; goBackToPhoneForm: () => void };

export function SubmitCode({ phoneNumber, onConfirmed, goBackToPhoneForm }: SubmitCodeProps) {
  const t = useT();
  const isConfirmed = async () => {
    const contractor = await fetchContractorData();
    return Boolean(contractor.phoneConfirmed) && contractor.phoneNumber === phoneNumber;
  };
  // A code is only valid once, so the server would reject it if it is sent again after a lost response.
  const submitCode = (code: string) =>
    sendOnce(`code to ${phoneNumber}`, () => cleanerRecord.change(() => confirmPhoneNumber(code)), isConfirmed, code);
  return (
    <View style={styles.column}>
      <BCText textStyle="title3">{t('emailAndPhoneConfirmationFlow.insertTheConfirmationCode')}</BCText>
      <BCText>{t('emailAndPhoneConfirmationFlow.weSentPhone', { phoneNumber })}</BCText>
      <CodeInput autofocus submitCode={submitCode} onSuccess={onConfirmed} />
      <ParsedText linkColor={themeColors.main} customLinkPress={{ goBackToPhoneForm }}>
        {t('emailAndPhoneConfirmationFlow.ifYouDidntReceive')}
      </ParsedText>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
