import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { useLeaveForm } from '../../../hooks/useLeaveForm';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import {
  cancelInviteToPay,
  fetchCustomersToInvite,
  fetchInvitationsSent,
  resendInviteToPay,
  sendInvitesToPay,
} from '../../../services/invitesToPay';
import { logError } from '../../../utils/logError';
import { sentMessage } from './sentMessage';
import { useLoadedList } from './useLoadedList';

export const INVITE_SCREEN = 0;
export const INVITATION_SENT_SCREEN = 1;

const rules = z.object({
  customers: z.array(z.object({ label: z.string(), value: z.number() })).min(1, 'fieldIsRequired'),
  invitationMessage: z.string(),
});

export type InvitationForm = z.infer<typeof rules>;

/** Asks customers to pay through the platform. Of a failure the cleaner has been told; all stays as it was. */
export function useInviteCustomerToPay() {
  const t = useT();
  const { openSnackbar } = useSnackbarContext();
  const [currentTab, setCurrentTab] = useState(INVITE_SCREEN);
  const sent = useLoadedList(fetchInvitationsSent);
  const customers = useLoadedList(fetchCustomersToInvite);
  const form = useForm<InvitationForm>({ resolver: zodResolver(rules), defaultValues: { customers: [], invitationMessage: '' } });
  useLeaveForm(form.formState.isDirty);

  const load = () => {
    sent.load();
    customers.load();
  };
  useMountEffect(load);

  const succeed = (message: string) => openSnackbar({ type: 'success', message });

  const submit = form.handleSubmit(async ({ customers, invitationMessage }) => {
    const ids = customers.map(({ value }) => value);
    try {
      await sendInvitesToPay(ids, invitationMessage || t('inviteCustomers.defaultMessage'));
    } catch (error) {
      return logError(error);
    }
    succeed(
      sentMessage(
        t,
        customers.map(({ label }) => label),
      ),
    );
    load();
    setCurrentTab(INVITATION_SENT_SCREEN);
    form.reset();
  });

  const handleResendInvitation = (id: number) => resendInviteToPay(id).then(() => succeed(t('resendInvitation.snackbar')), logError);

  const handleCancelInvitation = (id: number) =>
    cancelInviteToPay(id).then(() => {
      succeed(t('canceledInvitation.snackbar'));
      customers.load();
      sent.setItems((invites) => invites.filter((invite) => invite.id !== id));
    }, logError);

  return {
    currentTab,
    setCurrentTab,
    sent,
    customers,
    load,
    control: form.control,
    isSubmitting: form.formState.isSubmitting,
    submit,
    handleResendInvitation,
    handleCancelInvitation,
  };
}
