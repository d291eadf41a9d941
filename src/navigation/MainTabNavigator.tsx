/*
 * Shows the bottom tab bar and gives each tab its own stack, built from that tab's route table.
 * The store decides which screen takes the fourth place, an admin session changes the colours, and
 * the focused route inside a tab decides whether the bar is hidden. Tab presses go through
 * `keepCovered`, which can replace the navigator's default reaction.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type BottomTabBarButtonProps, type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type EventArg, getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconNavigatorWithBadge } from '../components/IconNavigatorWithBadge';
import { useAdminSession } from '../hooks/useAdminSession';
import { useT } from '../hooks/useT';
import { useAppSelector } from '../reducers/store';
import { openFirstScreenOver } from '../utils/navigation';
import { TAB_BAR_HEIGHT } from './constants';
import { MarketplaceIcon } from './MarketplaceIcon';
import { MessagesTabIcon } from './MessagesTabIcon';
import { RouteStack } from './RouteStack';
import { type TabName, tabStacks } from './routes/tabs';

/**
 * Each id is set both as the button's test ID and as its accessibility label, so a change here
 * reaches both.
 */
export const bottomTabNavigatorTestIds = {
  HOME_BUTTON: 'bottom-tab-navigator-home-button',
  PROJECTS_BUTTON: 'bottom-tab-navigator-projects-button',
  MESSAGES_BUTTON: 'bottom-tab-navigator-messages-button',
  MARKETPLACE_BUTTON: 'bottom-tab-navigator-marketplace-button',
  PAYMENTS_BUTTON: 'bottom-tab-navigator-payments-button',
  MORE_OPTIONS_BUTTON: 'bottom-tab-navigator-more-options-button',
};

export type TabIconProps = { color: string; focused: boolean };

/**
 * `name` is also the key into `tabStacks`, which supplies the tab's routes and the screens that
 * hide the bar. `label` is a translation key, translated only on rendering.
 */
type TabRow = { name: TabName; label: string; testId: string; TabIcon: ComponentType<TabIconProps> };

const HomeIcon = ({ color }: TabIconProps) => <IconNavigatorWithBadge name="house" width={25} height={20} badgeSize={16} color={color} />;
const ProjectsIcon = ({ color }: TabIconProps) => <Icon name="calendar-day" size={20} color={color} />;
const PaymentsIcon = ({ color }: TabIconProps) => <Icon name="credit-card" size={20} color={color} />;
const MoreIcon = ({ color }: TabIconProps) => <Icon name="ellipsis" size={20} color={color} />;

const ids = bottomTabNavigatorTestIds;
const home: TabRow = { name: 'HomeStack', label: 'mainNavigator.home', testId: ids.HOME_BUTTON, TabIcon: HomeIcon };
const projects: TabRow = { name: 'ProjectsStack', label: 'mainNavigator.projects', testId: ids.PROJECTS_BUTTON, TabIcon: ProjectsIcon };
const messages: TabRow = { name: 'MessagesStack', label: 'mainNavigator.messages', testId: ids.MESSAGES_BUTTON, TabIcon: MessagesTabIcon };
const marketplace: TabRow = {
  name: 'MarketplaceStack',
  label: 'mainNavigator.marketplace',
  testId: ids.MARKETPLACE_BUTTON,
  TabIcon: MarketplaceIcon,
};
const payments: TabRow = { name: 'PaymentStack', label: 'payouts_menu', testId: ids.PAYMENTS_BUTTON, TabIcon: PaymentsIcon };
const moreOptions: TabRow = { name: 'MoreOptionsStack', label: 'mainNavigator.more', testId: ids.MORE_OPTIONS_BUTTON, TabIcon: MoreIcon };

const Tabs = createBottomTabNavigator();

/** The five tabs. Cleaners without access to the marketplace have a payments tab instead. */
export function MainTabNavigator() {
  const t = useT();
  const { bottom } = useSafeAreaInsets();
  const { adminSession } = useAdminSession().authState;
  const isMarketplaceVisible = useAppSelector((state) => state.navigation.isMarketplaceVisible);

  // In an admin session both tints are white, so colour no longer marks the focused tab; its label
  // does, because `RouterLabel` shows nothing on the others.
  const screenOptions: BottomTabNavigationOptions = {
    headerShown: false,
    tabBarActiveTintColor: adminSession ? 'white' : '#2298AC',
    tabBarInactiveTintColor: adminSession ? 'white' : 'rgba(34, 152, 172, 0.4)',
    tabBarLabelPosition: 'below-icon',
    tabBarButton: TabButton,
  };
  // A height set in the style replaces the navigator's own, which would allow for the safe area,
  // so the inset is added here. With an inset of 34, the bar is `TAB_BAR_HEIGHT` + 34 high.
  const bar = {
    backgroundColor: adminSession ? '#ff977a' : 'white',
    height: TAB_BAR_HEIGHT + bottom,
    borderTopColor: 'rgba(0,0,0,0.2)',
  };

  // The array's order is the order of the tabs. If `isMarketplaceVisible` changes while this is
  // mounted, one screen replaces the other in fourth place, and the removed tab's navigation state
  // goes with it.
  return (
    <Tabs.Navigator screenOptions={screenOptions} screenListeners={keepCovered}>
      {[home, projects, messages, isMarketplaceVisible ? marketplace : payments, moreOptions].map(({ name, label, testId, TabIcon }) => (
        <Tabs.Screen
          key={name}
          name={name}
          options={({ route }) => ({
            // The navigator may pass a colour that is not typed as a string, while the icons and
            // the label accept only strings.
            tabBarIcon: ({ color, focused }) => <TabIcon color={String(color)} focused={focused} />,
            tabBarLabel: ({ color, focused }) => <RouterLabel color={String(color)} focused={focused} label={t(label)} />,
            tabBarButtonTestID: testId,
            tabBarAccessibilityLabel: testId,
            tabBarStyle: { ...bar, display: isHiddenOn(name, getFocusedRouteNameFromRoute(route)) ? 'none' : 'flex' },
          })}
        >
          {() => <RouteStack routes={tabStacks[name].routes} withoutTabs={tabStacks[name].hidden} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}

type PressedTab = { route: { name: string }; navigation: { isFocused: () => boolean } };
/**
 * The `true` marks the event as one whose default can be prevented; without it, the type would
 * have no `preventDefault`.
 */
type Press = Pick<EventArg<'tabPress', true>, 'defaultPrevented' | 'preventDefault'>;

/** Pressing the focused tab shows its first screen. Screens that a push message or link has covered stay open beneath it. */
const keepCovered = ({ route, navigation }: PressedTab) => ({
  tabPress: (event: Press) => {
    // Must be checked before the microtask: a press on another tab switches to it, and by then
    // that tab could already count as focused.
    if (!navigation.isFocused()) return;
    // The focused screen's own listener runs after this one and may prevent the default.
    queueMicrotask(() => {
      // `openFirstScreenOver` is not called if a listener has already prevented the press. When it
      // returns true, the default is prevented too, so the tab's stack does not pop to its first
      // screen and the covered screens survive. This is still in time, because the stack navigator
      // checks `defaultPrevented` in a later animation frame.
      if (!event.defaultPrevented && openFirstScreenOver(route.name)) event.preventDefault();
    });
  },
});

/**
 * `getFocusedRouteNameFromRoute` returns undefined until the tab's stack has state, and the
 * default name is used then. The bar is hidden at that point only if the tab's list contains it.
 */
const isHiddenOn = (name: TabName, screen = 'HomeScreen') => tabStacks[name].hidden.includes(screen);

/**
 * Font scaling is off and the text is kept to one line, so that a large system font cannot outgrow
 * the bar's fixed height.
 */
export const RouterLabel = ({ color, focused, label }: TabIconProps & { label: string }) =>
  focused ? (
    <BCText allowFontScaling={false} numberOfLines={1} style={[styles.label, { color }]}>
      {label}
    </BCText>
  ) : null;

/** Omits `href`, because following it would reload the page in a browser. */
const TabButton = ({ ref: _ref, href: _href, style, ...props }: BottomTabBarButtonProps) => (
  <TouchableOpacity {...(props as TouchableOpacityProps)} accessibilityRole="tab" style={[style, styles.button]} />
);

/**
 * `TabButton` puts `button` after the navigator's style, so its centring wins.
 */
const styles = StyleSheet.create({
  // On a narrow phone, a long label is wider than its tab. It may overlap the others, because they show no labels.
  // Android cuts off descenders outside the text's box, so they need the padding.
  label: { fontSize: 12, lineHeight: 12, minWidth: 80, marginBottom: 6, paddingBottom: 2, textAlign: 'center' },
  button: { justifyContent: 'center' },
});
