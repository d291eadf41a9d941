import { BCButton, BCCard, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { SubmitButton } from '../../../../components/SubmitButton';
import { useT } from '../../../../hooks/useT';
import type { Invite } from '../../../../services/invites';
import { setTestId } from '../../../../utils/testIds';
import { capitalize } from '../../../../utils/wording';
import { myCustomersScreenTestIds as ids } from '../testIds';
import { formattedInviteToken, formattedPhoneNumber } from './formatters';
import { MyRoles } from './MyRoles';

type InviteCardProps = { invite: Invite; index: number; resend: () => Promise<void>; cancel: () => void };

export function InviteCard({ invite, index, resend, cancel }: InviteCardProps) {
  const t = useT();
  const text = (key: string) => t(`myCustomersScreen.invitesFlow.${key}`);
  const { name, email, phone_number, invitation_token, project_types } = invite;
  return (
    <BCCard p="3" width="auto" style={styles.card}>
      <BCText textStyle="headline1" {...setTestId(`${ids.INVITE_NAME_TEXT_PREFIX}-${index}`)}>
        {name}
      </BCText>
      {project_types?.length ? <MyRoles inviteIndex={index} roles={project_types} /> : null}
      {invitation_token && (
        <View style={styles.row}>
          <BCText>{`${t('withColon', { label: text('invitationCode') })} `}</BCText>
          <BCText {...setTestId(`${ids.INVITE_CODE_TEXT_PREFIX}-${index}`)}>{formattedInviteToken(invitation_token)}</BCText>
        </View>
      )}
      <View style={styles.row}>
        <BCText>{`${t('withColon', { label: `${t('email')}/${capitalize(t('phone'))}` })} `}</BCText>
        <BCText style={styles.contact} {...setTestId(`${ids.INVITE_EMAIL_OR_PHONE_TEXT_PREFIX}-${index}`)}>
          {email || formattedPhoneNumber(phone_number)}
        </BCText>
      </View>
      <BCDivider light />
      <View style={styles.buttons}>
        <BCButton
          thin
          outlined
          bg="white"
          variant="danger"
          style={styles.button}
          onPress={cancel}
          {...setTestId(`${ids.CANCEL_INVITE_BUTTON_PREFIX}-${index}`)}
        >
          {text('cancelInvite')}
        </BCButton>
        <SubmitButton thin style={styles.button} onPress={resend} {...setTestId(`${ids.RESEND_INVITE_BUTTON_PREFIX}-${index}`)}>
          {text('sendAgain')}
        </SubmitButton>
      </View>
    </BCCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, marginHorizontal: 12, marginBottom: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  contact: { flexShrink: 1, minWidth: 0 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  button: { flexShrink: 1, minWidth: 120, paddingHorizontal: 12 },
});
