import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Loader } from '../../../components/Loader';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

/** Loading or error screen with a close button. */
export function ChatLoader({ children }: { children?: ReactNode }) {
  const navigation = useNavigation();
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <TouchableOpacity
        {...setTestId('conversation-close-button')}
        accessibilityRole="button"
        style={styles.close}
        onPress={navigation.goBack}
      >
        <Icon name="xmark" size={26} color={themeColors.secondary} />
      </TouchableOpacity>
      {children || <Loader />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors.screen },
  close: { alignSelf: 'flex-end', padding: 16 },
});
