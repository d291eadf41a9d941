/*
 * Sets the title and buttons of the navigation header from the project in the store. Until
 * `isOpen` is true the store may hold a different project, so the title stays empty and the chat
 * button is absent. The back button works in both cases.
 */
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { useT } from '../../../hooks/useT';
import { headerWithoutBorderStyle } from '../../../navigation/constants';
import { useAppSelector } from '../../../reducers/store';
import { navigate } from '../../../utils/navigation';
import { projectDetailsScreenTestIds as ids } from '../../../utils/projectTestIds';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { leaveDetails } from './useRouteProject';

export function useDetailsHeader(isOpen: boolean) {
  const t = useT();
  const navigation = useNavigation();
  const { projectId, propertyUserId } = useAppSelector((state) => state.project);

  // A layout effect applies the options before the screen is painted. The button callbacks keep
  // the values of the render that created them, so without `propertyUserId` in the dependencies
  // the chat could open with the previous project's user.
  useLayoutEffect(() => {
    navigation.setOptions({
      ...titleNavigations(isOpen ? t('projectDetailsScreen.projectTitle', { projectId }) : ''),
      headerLeft: () => <BackArrowButton inverted onPress={() => leaveDetails(navigation)} />,
      headerRight: () =>
        isOpen && (
          <TouchableOpacity
            {...setTestId(ids.CHAT_BUTTON)}
            accessibilityRole="button"
            style={styles.chat}
            onPress={() => navigate('ConversationScreen', { userId: propertyUserId })}
          >
            <Icon name="messages" size={18} color={themeColors.white} />
          </TouchableOpacity>
        ),
    });
  }, [navigation, t, isOpen, projectId, propertyUserId]);
}

/**
 * The shared header style is spread first, so the background colour set here wins.
 */
const titleNavigations = (title: string) => ({
  title,
  headerTintColor: themeColors.white,
  headerStyle: { ...headerWithoutBorderStyle, backgroundColor: themeColors.main },
});

/**
 * The padding enlarges the area to press around the 18 point icon: 18 + 2 × 13 = 44 points.
 */
const styles = StyleSheet.create({ chat: { padding: 13 } });
