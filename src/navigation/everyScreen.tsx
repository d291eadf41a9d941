import { useTakesTaps } from '@brcv/brindlecove-shared-react/doubleTap';
import { ScreenInFrontContext } from '@brcv/brindlecove-shared-react/Modal';
import { TapShield } from '@brcv/brindlecove-shared-react/TapShield';
import { useIsFocused } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { defaultScreenOptions } from './constants';

export type ScreenProps = { children: ReactElement };

/** Dialogs and sheets lie over all screens: those of a screen wait while another one is in front. */
const Screen = ({ children }: ScreenProps) => <ScreenInFrontContext value={useIsFocused()}>{children}</ScreenInFrontContext>;

/** A double tap on one screen's header doesn't also press the button that lies there in the next one. */
const ScreenHeader = (props: StackHeaderProps) => (
  <View>
    <Header {...props} />
    {!useTakesTaps(useIsFocused(), true) && <TapShield />}
  </View>
);

/** What a stack navigator gives to each of its screens. */
export const everyScreen = {
  screenLayout: ({ children }: ScreenProps) => <Screen>{children}</Screen>,
  screenOptions: { ...defaultScreenOptions, header: (props: StackHeaderProps) => <ScreenHeader {...props} /> },
};
