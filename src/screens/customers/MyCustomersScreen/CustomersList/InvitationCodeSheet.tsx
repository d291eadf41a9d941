import { BCText } from '@brcv/brindlecove-shared-react';
import { useRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CodeInput } from '../../../../components/CodeInput';
import { BottomHalfModal, useSheetInset } from '../../../../components/modals/BottomHalfModal';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';
import { fetchCustomers } from '../../../../services/customers';
import { takeInvite } from '../../../../services/invites';
import { sendOnce } from '../../../../utils/sendOnce';
import { themeColors } from '../../../../utils/themeColors';
import { invitationCodeInputTestIds as ids } from '../testIds';

type InvitationCodeSheetProps = { isVisible: boolean; close: () => void; onAccepted: () => void };

/** Time in ms for which the success is shown before the sheet closes. */
const GOOD_END = 1000;

/** Sheet for a customer's invitation code. After a valid code, the customers reload even if the cleaner has closed the sheet. */
export function InvitationCodeSheet({ isVisible, close, onAccepted }: InvitationCodeSheetProps) {
  const t = useT();
  const { height } = useWindowDimensions();
  const inset = useSheetInset();
  const text = (key: string) => t(`myCustomersScreen.invitesFlow.${key}`);
  const { customers, query } = useAppSelector((state) => state.customers);
  /** Number of customers when a code was first tried. On a retry, the list may already include the new customer. */
  const counts = useRef(new Map<string, number>());
  const accept = (code: string) => {
    Keyboard.dismiss();
    const count = counts.current.get(code) ?? customers.length;
    counts.current.set(code, count);
    // If only the response was lost, there is one more customer now. Search results can't show that.
    const hasCome = async () => query === '' && (await fetchCustomers()).length > count;
    return sendOnce(`invitation code ${code}`, () => takeInvite(code), hasCome);
  };
  const end = () =>
    setTimeout(() => {
      close();
      onAccepted();
    }, GOOD_END);

  return (
    <BottomHalfModal isVisible={isVisible} onBackdropPress={close}>
      <View style={[styles.sheet, { height: height * 0.6, paddingBottom: inset }]}>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <BCText mb="4">
            <BCText style={styles.bold}>{text('inviteText1')}</BCText>
            {` ${text('inviteText2')} `}
            <BCText style={styles.bold}>{text('inviteText3')}</BCText>
          </BCText>
          <CodeInput autofocus submitCode={accept} onSuccess={end} errorMessage={text('invalidInviteCode')} checkTestId={ids.CHECK_ICON} />
        </ScrollView>
      </View>
    </BottomHalfModal>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: themeColors.white },
  content: { padding: 24 },
  bold: { fontFamily: 'Lato-Bold' },
});
