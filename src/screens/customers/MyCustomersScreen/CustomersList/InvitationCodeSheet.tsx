import { BCText } from '@brcv/brindlecove-shared-react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CodeInput } from '../../../../components/CodeInput';
import { BottomHalfModal } from '../../../../components/modals/BottomHalfModal';
import { useT } from '../../../../hooks/useT';
import { takeInvite } from '../../../../services/invites';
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
  const accept = (code: string) => {
    Keyboard.dismiss();
    return takeInvite(code);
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
  sheet: { padding: 24, borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: themeColors.white },
  bold: { fontFamily: 'Lato-Bold' },
});
