import { useTakesTaps } from '@brcv/brindlecove-shared-react/doubleTap';
import { ScreenInFrontContext } from '@brcv/brindlecove-shared-react/Modal';
import { TapShield } from '@brcv/brindlecove-shared-react/TapShield';
import { useIsFocused } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { defaultScreenOptions } from './constants';
import { ScreenBoundary, type ScreenProps } from './ScreenBoundary';

/** In a browser, covered screens stay in the page. `inert` excludes them from keyboard navigation. */
const reachableIf = (isInFront: boolean) => ({ inert: !isInFront }) as ViewProps;

/** Dialogs and sheets are rendered above all screens, so those of a covered screen wait until it is focused. */
function Screen({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  return (
    <View {...reachableIf(isInFront)} style={styles.screen}>
      <ScreenInFrontContext value={isInFront}>{children}</ScreenInFrontContext>
    </View>
  );
}

/** Ignores taps right after the screen is focused, so that the second tap of a double tap doesn't press a button in its header. */
function ScreenHeader(props: StackHeaderProps) {
  const isInFront = useIsFocused();
  return (
    <View {...reachableIf(isInFront)}>
      <Header {...props} />
      {!useTakesTaps(isInFront, true) && <TapShield />}
    </View>
  );
}

/** Props that all stack navigators share. */
export const everyScreen = {
  screenLayout: (props: ScreenProps) => (
    <Screen>
      <ScreenBoundary {...props} />
    </Screen>
  ),
  screenOptions: { ...defaultScreenOptions, header: (props: StackHeaderProps) => <ScreenHeader {...props} /> },
};

/** Layout without an error boundary, for the log-in and the tab navigator. If they crash, `ErrorBoundary` remounts the whole app. */
export const layoutWithoutBoundary = ({ children }: ScreenProps) => <Screen>{children}</Screen>;

const styles = StyleSheet.create({ screen: { flex: 1 } });
