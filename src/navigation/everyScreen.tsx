import { useTakesTaps } from '@brcv/brindlecove-shared-react/doubleTap';
import { ScreenInFrontContext } from '@brcv/brindlecove-shared-react/Modal';
import { TapShield } from '@brcv/brindlecove-shared-react/TapShield';
import { useIsFocused } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { defaultScreenOptions } from './constants';
import { ScreenBoundary, type ScreenProps } from './ScreenBoundary';

/** In a browser what lies behind others stays in the page: the keyboard passes over it. */
const outOfReach = (isInFront: boolean) => ({ inert: !isInFront }) as ViewProps;

/** Dialogs and sheets lie over all screens: those of a screen wait while another one is in front. */
function Screen({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  return (
    <View {...outOfReach(isInFront)} style={styles.screen}>
      <ScreenInFrontContext value={isInFront}>{children}</ScreenInFrontContext>
    </View>
  );
}

/** A double tap on one screen's header doesn't also press the button that lies there in the next one. */
function ScreenHeader(props: StackHeaderProps) {
  const isInFront = useIsFocused();
  return (
    <View {...outOfReach(isInFront)}>
      <Header {...props} />
      {!useTakesTaps(isInFront, true) && <TapShield />}
    </View>
  );
}

/** What a stack navigator gives to each of its screens. */
export const everyScreen = {
  screenLayout: (props: ScreenProps) => (
    <Screen>
      <ScreenBoundary {...props} />
    </Screen>
  ),
  screenOptions: { ...defaultScreenOptions, header: (props: StackHeaderProps) => <ScreenHeader {...props} /> },
};

/** For the log-in and for the tabs as a whole: without them only the app can begin anew. */
export const layoutWithoutBoundary = ({ children }: ScreenProps) => <Screen>{children}</Screen>;

const styles = StyleSheet.create({ screen: { flex: 1 } });
