import { BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Dimensions, StyleSheet, TouchableOpacity } from 'react-native';
import { useBackArrowHeader } from '../../components/BackArrowHeader';
import { HEADER_TEXT_SCALE } from '../../navigation/renderTitle';
import { navigate } from '../../utils/navigation';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';

type HeaderProps = { title: string; showIcon?: keyof typeof icons };

export function useNotificationsHeader({ title, showIcon }: HeaderProps) {
  useBackArrowHeader({
    title,
    renderTitle: HeaderTitle,
    renderRight: showIcon && icons[showIcon],
  });
}

const HeaderTitle = ({ children }: { children: string }) => (
  <BCText numberOfLines={2} maxFontSizeMultiplier={HEADER_TEXT_SCALE} textAlign="center" color={themeColors.text} style={styles.title}>
    {children}
  </BCText>
);

type HeaderIconProps = { name: GlyphName; testId: string; open: () => void };

const HeaderIcon = ({ name, testId, open }: HeaderIconProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.icon} onPress={open} {...setTestId(testId)}>
    <Icon name={name} size={21} color={themeColors.darkGray} />
  </TouchableOpacity>
);

/** Button that opens the notification settings. */
const GearSearchBar = () => (
  <HeaderIcon name="gear" testId="notification-icon-configuration" open={() => navigate('NotificationsSettingsScreen')} />
);

/** Button that opens the support screen. */
const QuestionSearchBar = () => (
  <HeaderIcon
    name="circle-question"
    testId="notification-icon-search"
    open={() => navigate({ stack: 'HomeStack', screen: 'SupportScreen' })}
  />
);

const icons = { gear: GearSearchBar, question: QuestionSearchBar };

const styles = StyleSheet.create({
  title: { fontFamily: 'Lato-Bold', fontSize: Math.max(15, Math.round(Math.min(Dimensions.get('window').width, 500) * 0.04)) },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginRight: 4 },
});
