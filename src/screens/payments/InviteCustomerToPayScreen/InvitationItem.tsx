import { BCCard, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { SubmitButton } from '../../../components/SubmitButton';
import { useT } from '../../../hooks/useT';
import type { InviteToPay } from '../../../services/invitesToPay';
import { fullName } from '../../../utils/wording';

type InvitationItemProps = { invitation: InviteToPay; onCancel: () => Promise<unknown>; onResend: () => Promise<unknown> };

export function InvitationItem({ invitation, onCancel, onResend }: InvitationItemProps) {
  const t = useT();
  return (
    <BCCard>
      <BCCard.Content p="3">
        <BCText textStyle="title4">{fullName(invitation.customerFirstName, invitation.customerLastName)}</BCText>
        <BCText textStyle="body2">
          {t('emailPhoneWithColon')} <BCText textStyle="caption2">{invitation.customerEmail}</BCText>
        </BCText>
        <BCDivider light />
        <View style={styles.buttons}>
          <SubmitButton thin outlined variant="danger" style={styles.cancel} onPress={onCancel}>
            {t('buttons.cancel')}
          </SubmitButton>
          <SubmitButton thin style={styles.resend} onPress={onResend}>
            {t('invitationSent.resend')}
          </SubmitButton>
        </View>
      </BCCard.Content>
    </BCCard>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  cancel: { paddingHorizontal: 16 },
  resend: { flexShrink: 1, paddingHorizontal: 16 },
});
