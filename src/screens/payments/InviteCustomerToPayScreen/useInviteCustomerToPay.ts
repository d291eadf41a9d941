import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { useLoaded } from '../../../hooks/useLoaded';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useT } from '../../../hooks/useT';
import { useUnsavedChangesGuard } from '../../../hooks/useUnsavedChangesGuard';
import {
  cancelInviteToPay,
  fetchCustomersToInvite,
  fetchInvitationsSent,
  resendInviteToPay,
  sendInvitesToPay,
} from '../../../services/invitesToPay';
import { upToDate } from '../../../utils/latest';
import { logError } from '../../../utils/logError';
import { isOutdated } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';
import { sentMessage } from './sentMessage';

export const INVITE_SCREEN = 0;
export const INVITATION_SENT_SCREEN = 1;

const invitation = z.object({
  customers: z.array(z.object({ label: z.string(), value: z.number() })),
  invitationMessage: z.string(),
});

const rules = invitation.extend({ customers: invitation.shape.customers.min(1, 'fieldIsRequired') });

export type InvitationForm = z.infer<typeof rules>;

/** Covers the sent invitations and the customers who can be invited. */
const inviteRecords = upToDate();

/** Invites customers to pay through Zelmo. A failed request shows its own message and changes nothing. */
export function useInviteCustomerToPay() {
  const t = useT();
  const [currentTab, setCurrentTab] = useState(INVITE_SCREEN);
  const sent = useLoaded((config) => inviteRecords.read(() => fetchInvitationsSent(config)));
  const customers = useLoaded((config) => inviteRecords.read(() => fetchCustomersToInvite(config)));
  const form = useForm<InvitationForm>({ resolver: zodResolver(rules), defaultValues: { customers: [], invitationMessage: '' } });
  useUnsavedChangesGuard(form.formState.isDirty, {
    name: 'invitation_to_pay',
    schema: invitation,
    read: form.getValues,
    restore: (draft) => form.reset(draft, { keepDefaultValues: true }),
  });

  const load = () => {
    sent.load();
    customers.load();
  };
  useMountEffect(load);

  const succeed = (message: string) => showSnackbar({ type: 'success', message });

  const submit = form.handleSubmit(async ({ customers: chosen, invitationMessage }) => {
    const ids = chosen.map(({ value }) => value);
    try {
      await inviteRecords.change(() => sendInvitesToPay(ids, invitationMessage || t('inviteCustomers.defaultMessage')));
    } catch (error) {
      return logError(error);
    }
    const names = chosen.map(({ label }) => label);
    succeed(sentMessage(t, names));
    sent.loadQuietly();
    customers.loadQuietly();
    setCurrentTab(INVITATION_SENT_SCREEN);
    form.reset();
  });

  /** After a refusal, reloads both lists, because the customer may already pay through Zelmo. */
  const reloadIfOutdated = (error: unknown) => {
    logError(error);
    if (!isOutdated(error)) return;
    sent.loadQuietly();
    customers.loadQuietly();
  };

  const handleResendInvitation = (id: number) =>
    resendInviteToPay(id).then(() => succeed(t('resendInvitation.snackbar')), reloadIfOutdated);

  const handleCancelInvitation = (id: number) =>
    inviteRecords
      .change(() => cancelInviteToPay(id))
      .then(() => {
        succeed(t('canceledInvitation.snackbar'));
        customers.loadQuietly();
        sent.setValue((invites) => invites?.filter((invite) => invite.id !== id));
      }, reloadIfOutdated);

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
