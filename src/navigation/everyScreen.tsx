import { useTakesTaps } from '@brcv/brindlecove-shared-react/doubleTap';
import { ScreenInFrontContext } from '@brcv/brindlecove-shared-react/Modal';
import { TapShield } from '@brcv/brindlecove-shared-react/TapShield';
import { useIsFocused } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { defaultScreenOptions } from './constants';

export type ScreenProps = { children: ReactElement };

/** In a browser what lies behind others stays in the page: the keyboard passes over it. */
const outOfReach = (isInFront: boolean) => ({ inert: !isInFront }) as ViewProps;

/** Dialogs and sheets lie over all screens: those of a screen wait while another one is in front. */
function Screen({ children }: ScreenProps) {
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
  screenLayout: ({ children }: ScreenProps) => <Screen>{children}</Screen>,
  screenOptions: { ...defaultScreenOptions, header: (props: StackHeaderProps) => <ScreenHeader {...props} /> },
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
