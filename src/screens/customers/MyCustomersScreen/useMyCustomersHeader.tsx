import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { useT } from '../../../hooks/useT';
import { headerWithoutBorderStyle } from '../../../navigation/constants';
import { leadBack } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { myCustomersScreenTestIds as ids } from './testIds';

/** Back leads to the menu, wherever the cleaner came from; only to a form with something typed it returns. */
export function useMyCustomersHeader(toggleSearch: (() => void) | undefined) {
  const t = useT();
  const navigation = useNavigation();

  useLayoutEffect(() => {
    navigation.setOptions({
      title: t('myCustomersScreen.myCustomers'),
      headerStyle: headerWithoutBorderStyle,
      headerLeft: () => <BackArrowButton onPress={() => leadBack('MoreOptionsScreen')} />,
      headerRight: () =>
        toggleSearch && (
          <Pressable {...setTestId(ids.SEARCH_BUTTON)} role="button" style={styles.button} onPress={toggleSearch}>
            <Icon name="magnifying-glass" size={20} color={themeColors.main} />
          </Pressable>
        ),
    });
  }, [navigation, t, toggleSearch]);
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center', width: 48, height: 44 } });
