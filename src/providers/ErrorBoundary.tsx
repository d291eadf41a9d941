import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Boundary } from '../components/Boundary';
import { updates } from '../platform/updates';
import { logError } from '../utils/logError';
import { t } from '../utils/translation';

/** In milliseconds. If the app crashes again within this time, remounting the screens isn't enough, so the app restarts. */
const SOON = 60_000;

/** Replaces a crashed app with an error message and a button to continue. */
export function ErrorBoundary({ children }: { children: ReactNode }) {
  const begunAnewAt = useRef(0);
  const beginAnew = (tryAgain: () => void) => {
    if (Date.now() - begunAnewAt.current < SOON && updates.areOffered) return updates.restart().catch(logError);
    begunAnewAt.current = Date.now();
    tryAgain();
  };
  return (
    <Boundary
      renderFailed={(tryAgain) => (
        <View style={styles.screen}>
          <BCText textStyle="title3" textAlign="center" mb="4">
            {t('generalError')}
          </BCText>
          <BCButton onPress={() => beginAnew(tryAgain)}>{t('ok')}</BCButton>
        </View>
      )}
    >
      {children}
    </Boundary>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 } });
