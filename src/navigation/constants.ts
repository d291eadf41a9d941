import type { StackNavigationOptions } from '@react-navigation/stack';
import { renderTitle } from './renderTitle';

/** The tab bar's height without the phone's own edge. */
export const TAB_BAR_HEIGHT = 60;

export const defaultScreenOptions = {
  headerTitle: renderTitle,
  headerTitleStyle: { fontFamily: 'Muli-Bold', textAlign: 'center' },
  headerTitleAlign: 'center',
  headerTintColor: '#334465',
  // In a browser a screen would else grow with its content, past the window's edge.
  cardStyle: { flex: 1 },
} satisfies StackNavigationOptions;

/** For a long title between two links. */
export const titleStyleWithin = (maxWidth: number) => ({ ...defaultScreenOptions.headerTitleStyle, maxWidth: Math.floor(maxWidth) });

/** As wide as "Abbrechen" or "Enregistrer" with some room. */
const LINK_WIDTH = 96;

/** For a title of several words between "Cancel" and "Save". */
export const titleStyleBetweenLinks = (screenWidth: number) => titleStyleWithin(screenWidth - 2 * LINK_WIDTH);

/** A flat header without a line under it. */
export const headerWithoutBorderStyle = { elevation: 0, borderBottomWidth: 0, shadowColor: 'transparent' };
