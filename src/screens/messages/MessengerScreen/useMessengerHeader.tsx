import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useT } from '../../../hooks/useT';
import { headerWithoutBorderStyle } from '../../../navigation/constants';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { MessengerTestIds } from './testIds';

export function useMessengerHeader(toggleSearchBar?: () => void) {
  const t = useT();
  const navigation = useNavigation();
  const title = t('newChat.messagesScreen.messages');

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerStyle: headerWithoutBorderStyle,
      headerLeft: () => null,
      headerRight: () =>
        toggleSearchBar && (
          <TouchableOpacity
            {...setTestId(MessengerTestIds.SEARCH_BUTTON)}
            accessibilityRole="button"
            style={styles.search}
            onPress={toggleSearchBar}
          >
            <Icon name="magnifying-glass" size={16} color={themeColors.main} />
          </TouchableOpacity>
        ),
    });
  }, [navigation, title, toggleSearchBar]);
}

const styles = StyleSheet.create({ search: { padding: 15 } });
