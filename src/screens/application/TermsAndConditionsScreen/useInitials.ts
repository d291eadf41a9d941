import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { agreeToApplicationTerms } from '../../../services/application';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';

const empty = { first: '', second: '', third: '' };

type Name = keyof typeof empty;

/** The three initials, which together sign the agreement. */
export function useInitials() {
  const navigation = useNavigation();
  const inputs = useRef<Record<string, TextInput | null>>({});
  const [initials, setInitials] = useState(empty);
  const [hasTried, setHasTried] = useState(false);
  const [isSending, setIsSending] = useState(false);

  const type = (name: Name, text: string) => setInitials((current) => ({ ...current, [name]: text.replace(/[^a-z]/gi, '') }));

  const agreeToTerms = async () => {
    setHasTried(true);
    const missing = Object.entries(initials).find(([, text]) => !text)?.[0];
    if (missing) return inputs.current[missing]?.focus();
    setIsSending(true);
    try {
      await agreeToApplicationTerms();
      deviceEvents.emit('ReloadRequirements');
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      logError(error);
    }
    setIsSending(false);
  };

  return { inputs, initials, type, hasTried, isSending, agreeToTerms };
}
