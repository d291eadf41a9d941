import { BCCard, BCErrorMessage, BCText } from '@brcv/brindlecove-shared-react';
import { type Control, useFormState } from 'react-hook-form';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { CustomersFormController } from '../../../components/CustomersFormController';
import { FormTextInput } from '../../../components/FormTextInput';
import { useT } from '../../../hooks/useT';
import { customersToInvitePath } from '../../../services/invitesToPay';
import type { InvitationForm } from './useInviteCustomerToPay';

export function InviteCustomersCard({ control }: { control: Control<InvitationForm> }) {
  const t = useT();
  const { fontScale } = useWindowDimensions();
  const { errors, isSubmitting } = useFormState({ control, name: 'customers' });
  const message = errors.customers?.message;
  return (
    <BCCard>
      <BCCard.Content p="3" style={styles.card}>
        <BCText textStyle="title2">{t('autoPayment.inviteToPay')}</BCText>
        <BCText textStyle="title4">{t('autoPayment.customers')}</BCText>
        <CustomersFormController control={control} url={customersToInvitePath} />
        <BCErrorMessage show={message !== undefined} message={message && t(message)} />
        <FormTextInput
          control={control}
          name="invitationMessage"
          editable={!isSubmitting}
          label={t('autoPayment.invitationMessage')}
          labelTextStyle="headline1"
          placeholder={t('inviteCustomers.defaultMessage')}
          multiline
          height={184 * fontScale}
          maxLength={500}
          showCounter
          submitBehavior="blurAndSubmit"
        />
      </BCCard.Content>
    </BCCard>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
