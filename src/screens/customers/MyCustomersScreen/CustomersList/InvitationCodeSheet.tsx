import { BCText } from '@brcv/brindlecove-shared-react';
import { useRef } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CodeInput } from '../../../../components/CodeInput';
import { BottomHalfModal } from '../../../../components/modals/BottomHalfModal';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';
import { fetchCustomers } from '../../../../services/customers';
import { takeInvite } from '../../../../services/invites';
import { sendOnce } from '../../../../utils/sendOnce';
import { themeColors } from '../../../../utils/themeColors';
import { invitationCodeInputTestIds as ids } from '../testIds';

type InvitationCodeSheetProps = { isVisible: boolean; close: () => void; onAccepted: () => void };

/** How long the good end shows before the sheet goes. */
const GOOD_END = 1000;

/** Takes the code that a customer has sent. The customers load again also when the cleaner closes the sheet meanwhile. */
export function InvitationCodeSheet({ isVisible, close, onAccepted }: InvitationCodeSheetProps) {
  const t = useT();
  const { height } = useWindowDimensions();
  const text = (key: string) => t(`myCustomersScreen.invitesFlow.${key}`);
  const { customers, query } = useAppSelector((state) => state.customers);
  /** How many customers there were when a code was first tried: by the next try the list may already show whom it has brought. */
  const counts = useRef(new Map<string, number>());
  const accept = (code: string) => {
    Keyboard.dismiss();
    const count = counts.current.get(code) ?? customers.length;
    counts.current.set(code, count);
    // Whoever has sent the code is there now when only the answer got lost. Beside what a search has found nobody can tell.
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
      <View style={[styles.sheet, { height: height * 0.6 }]}>
        <BCText mb="4">
          <BCText style={styles.bold}>{text('inviteText1')}</BCText>
          {` ${text('inviteText2')} `}
          <BCText style={styles.bold}>{text('inviteText3')}</BCText>
        </BCText>
        <CodeInput autofocus submitCode={accept} onSuccess={end} errorMessage={text('invalidInviteCode')} checkTestId={ids.CHECK_ICON} />
      </View>
    </BottomHalfModal>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, padding: 24, borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: themeColors.white },
  bold: { fontFamily: 'Lato-Bold' },
});
