import type { InviteChannel } from '../../../services/invites';

export const inviteFormTestIds = {
  SMS_TAB: 'invite-form-sms-tab',
  WHATSAPP_TAB: 'invite-form-whatsapp-tab',
  EMAIL_TAB: 'invite-form-email-tab',
  SEND_INVITATION_BUTTON: 'invite-form-send-invitation-button',
  NAME_INPUT: 'invite-form-name-input',
  EMAIL_INPUT: 'invite-form-email-input',
  PHONE_INPUT: 'invite-form-phone-input',
  ROLE_INPUT: 'invite-form-role-input',
  MESSAGE_INPUT: 'invite-form-message-input',
};

export type Channel = { type: InviteChannel; label: string; testId: string; maxMessageLength: number };

const sms: Channel = { type: 'sms', label: 'inviteScreen.sms', testId: inviteFormTestIds.SMS_TAB, maxMessageLength: 160 };
const whatsapp: Channel = {
  type: 'whatsapp',
  label: 'invitation.whatsapp',
  testId: inviteFormTestIds.WHATSAPP_TAB,
  maxMessageLength: 240,
};
const email: Channel = { type: 'email', label: 'inviteScreen.email', testId: inviteFormTestIds.EMAIL_TAB, maxMessageLength: 240 };

export const channels = [sms, whatsapp, email] as const;

/** SMS messages are only common in North America. */
export const firstChannelIn = (country: string | undefined) => channels.indexOf(country === 'US' || country === 'CA' ? sms : whatsapp);
