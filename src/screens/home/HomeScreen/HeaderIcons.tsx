/*
 * Draws the two buttons at the right of the home header, one for support and one for
 * notifications. Both badges read their numbers from the store's `notification` state, while a
 * press just navigates. Each icon is a component with its own selector, so a change of one number
 * doesn't render the other icon again.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { IconNavigatorWithBadge } from '../../../components/IconNavigatorWithBadge';
import { useAppSelector } from '../../../reducers/store';
import { navigate } from '../../../utils/navigation';
import { homeScreenTestIds, setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

type HeaderIconProps = { color?: string };

export const HeaderIcons = () => (
  <View style={styles.row}>
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={10}
      onPress={() => navigate('SupportScreen')}
      {...setTestId(homeScreenTestIds.HELP_ICON)}
    >
      <HelpIconWithBadge />
    </TouchableOpacity>
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={10}
      onPress={() => navigate('NotificationsScreen')}
      {...setTestId(homeScreenTestIds.NOTIFICATIONS_ICON)}
    >
      <NotificationsIconWithBadge />
    </TouchableOpacity>
  </View>
);

function HelpIconWithBadge({ color = themeColors.white }: HeaderIconProps) {
  // The store knows just whether there is an unread message, not how many, so the badge shows 1 or
  // 0.
  const hasMessage = useAppSelector((state) => state.notification.unreadIntercomMessage);
  return <IconNavigatorWithBadge name="circle-question" size={25} color={color} badgeCount={hasMessage ? 1 : 0} positionRight={-8} />;
}

function NotificationsIconWithBadge({ color = themeColors.white }: HeaderIconProps) {
  // Here the real count is passed on, for example 12, with a badge of 26 by 16 to hold more than
  // one digit.
  const count = useAppSelector((state) => state.notification.unreadNotificationsCount);
  return <IconNavigatorWithBadge name="bell" size={25} color={color} badgeCount={count} useBadgeSizes={{ width: 26, height: 16 }} />;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 24, marginRight: 16 } });
