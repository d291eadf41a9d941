import { z } from 'zod';
import { useKeptDraft } from '../../hooks/useKeptDraft';
import { typedPhoneShape } from '../../utils/phone';
import type { ContactRequest } from './useContactRequest';

const sentTo = z.object({ method: z.enum(['email', 'sms']), email: z.string(), phone: typedPhoneShape });

/**
 * Opens the input for the code again if Android has ended the app while the cleaner looked up the code in another one. They would otherwise
 * have to request a new code each time, until the server refuses.
 */
export const useRestoredCodeStep = (name: string, isAwaited: boolean, contact: ContactRequest, showEntry: () => void) =>
  useKeptDraft({
    name,
    schema: sentTo,
    read: () => isAwaited && { method: contact.method, email: contact.email, phone: contact.phone },
    restore: (sent) => {
      contact.bringBack(sent);
      showEntry();
    },
  });
