import { ScreenInFrontContext } from '@brcv/brindlecove-shared-react/Modal';
import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';

type ScreenProps = { children: ReactElement };

/** Dialogs and sheets lie over all screens: those of a screen wait while another one is in front. */
const Screen = ({ children }: ScreenProps) => <ScreenInFrontContext value={useIsFocused()}>{children}</ScreenInFrontContext>;

/** What stands around every screen of a navigator. */
export const screenLayout = ({ children }: ScreenProps) => <Screen>{children}</Screen>;
