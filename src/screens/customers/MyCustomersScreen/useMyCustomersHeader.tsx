import { Pressable, StyleSheet } from 'react-native';
import { useBackArrowHeader } from '../../../components/BackArrowHeader';
import { SearchBadge } from '../../../components/SearchBadge';
import { useT } from '../../../hooks/useT';
import { popTo } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { myCustomersScreenTestIds as ids } from './testIds';

/**
 * Back returns to the menu, wherever the cleaner came from. If a form with unsaved changes lies in between, it only goes back one screen.
 */
export function useMyCustomersHeader(toggleSearch: (() => void) | undefined, hasHiddenSearch: boolean) {
  const t = useT();

  useBackArrowHeader({
    title: t('myCustomersScreen.myCustomers'),
    goBack: () => popTo('MoreOptionsScreen'),
    renderRight: () =>
      toggleSearch && (
        <Pressable {...setTestId(ids.SEARCH_BUTTON)} role="button" style={styles.button} onPress={toggleSearch}>
          <SearchBadge shouldHighlightBadge={hasHiddenSearch} />
        </Pressable>
      ),
  });
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center', width: 48, height: 44 } });
