import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { logError } from '../utils/logError';
import { t } from '../utils/translation';

/** Shows a way to go on in place of screens that could not be drawn. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    logError(error);
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.screen}>
        <BCText textStyle="title3" textAlign="center" mb="4">
          {t('generalError')}
        </BCText>
        <BCButton onPress={() => this.setState({ hasFailed: false })}>{t('ok')}</BCButton>
      </View>
    );
  }
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 } });
