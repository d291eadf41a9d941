import { z } from 'zod';
import { useKeptDraft } from '../../hooks/useKeptDraft';
import { typedPhoneShape } from '../../utils/phone';
import { sentCode } from '../CodeInput/sentCode';
import type { ContactRequest } from './useContactRequest';

const draft = z.object({ method: z.enum(['email', 'sms']), email: z.string(), phone: typedPhoneShape, sent: sentCode });

/**
 * Opens the input for the code again if Android has ended the app while the cleaner looked up the code in another one. They would otherwise
 * have to request a new code each time, until the server refuses.
 */
export const useRestoredCodeStep = (name: string, isAwaited: boolean, contact: ContactRequest, showEntry: () => void) =>
  useKeptDraft({
    name,
    schema: draft,
    read: () => isAwaited && { method: contact.method, email: contact.email, phone: contact.phone, sent: contact.sent },
    restore: (kept) => {
      contact.bringBack(kept);
      showEntry();
    },
  });
