import type { StackNavigationOptions } from '@react-navigation/stack';
import { renderTitle } from './renderTitle';

/** Without the inset of the system navigation bar. */
export const TAB_BAR_HEIGHT = 60;

const BUTTON_WIDTH = 44;

export const defaultScreenOptions = {
  headerTitle: renderTitle,
  headerTitleStyle: { fontFamily: 'Muli-Bold', textAlign: 'center' },
  headerTitleAlign: 'center',
  // A long title takes two lines, so that the buttons beside it keep their room. Both sides are equally wide to keep the title centred.
  headerTitleContainerStyle: { flexShrink: 1, marginHorizontal: 0 },
  headerLeftContainerStyle: { minWidth: BUTTON_WIDTH },
  headerRightContainerStyle: { minWidth: BUTTON_WIDTH },
  headerTintColor: '#334465',
  // In a browser, a screen would otherwise grow with its content, beyond the window.
  cardStyle: { flex: 1 },
} satisfies StackNavigationOptions;

/** For a long title, so that it leaves room for the buttons beside it. */
export const titleStyleWithin = (maxWidth: number) => ({ ...defaultScreenOptions.headerTitleStyle, maxWidth: Math.floor(maxWidth) });

/** Fits "Abbrechen" and "Enregistrer", with some room to spare. */
const LINK_WIDTH = 96;

/** For a title of several words between "Cancel" and "Save". */
export const titleStyleBetweenLinks = (screenWidth: number) => titleStyleWithin(screenWidth - 2 * LINK_WIDTH);

export const headerWithoutBorderStyle = { elevation: 0, borderBottomWidth: 0, shadowColor: 'transparent' };
