import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { updates } from '../platform/updates';
import { logError } from '../utils/logError';
import { t } from '../utils/translation';

/** In milliseconds: screens that fail again so soon won't work before the whole app begins anew. */
const SOON = 60_000;

/** Shows a way to go on in place of screens that could not be drawn. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };
  private begunAnewAt = 0;

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    logError(error);
  }

  private readonly beginAnew = () => {
    if (Date.now() - this.begunAnewAt < SOON && updates.areOffered) return updates.restart().catch(logError);
    this.begunAnewAt = Date.now();
    this.setState({ hasFailed: false });
  };

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.screen}>
        <BCText textStyle="title3" textAlign="center" mb="4">
          {t('generalError')}
        </BCText>
        <BCButton onPress={this.beginAnew}>{t('ok')}</BCButton>
      </View>
    );
  }
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 } });
