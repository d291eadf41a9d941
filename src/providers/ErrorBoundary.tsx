import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Boundary } from '../components/Boundary';
import { updates } from '../platform/updates';
import { logError } from '../utils/logError';
import { t } from '../utils/translation';

/** In milliseconds: screens that fail again so soon won't work before the whole app begins anew. */
const SOON = 60_000;

/** Shows a way to go on in place of an app that could not be drawn. */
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
