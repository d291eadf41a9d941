import { z } from 'zod';
import { useKeptDraft } from '../../hooks/useKeptDraft';
import { typedPhoneShape } from '../../utils/phone';
import type { ContactRequest } from './useContactRequest';

const sentTo = z.object({ method: z.enum(['email', 'sms']), email: z.string(), phone: typedPhoneShape });

/**
 * The code stands in another app, and Android may end this one meanwhile: who comes back finds the entry for it again. Another code
 * would mean the same way once more, until the platform sends none.
 */
export const useSentCode = (name: string, isAwaited: boolean, contact: ContactRequest, showEntry: () => void) =>
  useKeptDraft({
    name,
    schema: sentTo,
    read: () => isAwaited && { method: contact.method, email: contact.email, phone: contact.phone },
    restore: (sent) => {
      contact.bringBack(sent);
      showEntry();
    },
  });
