import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useSending } from '../../../hooks/useSending';
import { useUnsavedChangesGuard } from '../../../hooks/useUnsavedChangesGuard';
import { fetchAccountSetup } from '../../../services/accountSetup';
import { agreeToApplicationTerms } from '../../../services/application';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { TYPES } from '../../../utils/requirements/accountSetup';
import { sendOnce } from '../../../utils/sendOnce';

const empty = { first: '', second: '', third: '' };

type Name = keyof typeof empty;

/** Manages the three initials that together sign the agreement. */
export function useInitials() {
  const close = useCloseScreen();
  const inputs = useRef<Record<string, TextInput | null>>({});
  const [initials, setInitials] = useState(empty);
  const [hasTried, setHasTried] = useState(false);
  const [isSending, whileSending] = useSending();
  useUnsavedChangesGuard(Object.values(initials).some(Boolean), 'keepsNothing');

  const type = (name: Name, text: string) => setInitials((current) => ({ ...current, [name]: text.replace(/[^\p{L}\p{M}]/gu, '') }));

  const agreeToTerms = async () => {
    setHasTried(true);
    const missing = Object.entries(initials).find(([, text]) => !text)?.[0];
    if (missing) return inputs.current[missing]?.focus();
    const isSent = await whileSending(() =>
      sendOnce('agreement to the terms', agreeToApplicationTerms, isSigned).then(() => true, logError),
    );
    if (!isSent) return;
    deviceEvents.emit('ReloadRequirements');
    close();
  };

  return { inputs, initials, type, hasTried, isSending, agreeToTerms };
}

async function isSigned() {
  const { detailedRequirements } = await fetchAccountSetup();
  return detailedRequirements?.some(({ requirement, status }) => requirement === TYPES.AGREE_TO_TERMS && status === 'completed');
}
