import { z } from 'zod';
import { useKeptDraft } from '../../hooks/useKeptDraft';
import type { CredentialType } from '../../services/auth';
import { typedPhoneShape } from '../../utils/phone';
import { sentCode } from '../CodeInput/sentCode';
import type { ContactRequest } from './useContactRequest';

const draft = z.object({ method: z.enum(['email', 'sms']), email: z.string(), phone: typedPhoneShape, sent: sentCode });

/**
 * Restores the request if the app has restarted while the cleaner looked up the code in another app, or opened the link from the e-mail.
 * They would otherwise have to request a new code each time, until the server refuses.
 */
export const useRestoredCodeStep = (
  name: string,
  isAwaited: boolean,
  contact: ContactRequest,
  showEntry: (method: CredentialType) => unknown,
) =>
  useKeptDraft({
    name,
    schema: draft,
    read: () => isAwaited && { method: contact.method, email: contact.email, phone: contact.phone, sent: contact.sent },
    restore: (kept) => {
      contact.bringBack(kept);
      showEntry(kept.method);
    },
  });
