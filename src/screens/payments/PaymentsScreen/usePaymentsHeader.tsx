import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { SearchBadge } from '../../../components/SearchBadge';
import { useT } from '../../../hooks/useT';
import { defaultScreenOptions, headerWithoutBorderStyle } from '../../../navigation/constants';
import { paymentsScreenTestIds } from '../../../utils/paymentsTestIds';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

type PaymentsHeader = {
  isStripeAccountEnabled?: boolean;
  /** The filters have their own header. */
  isFiltersOpen: boolean;
  toggleSearch: () => void;
  openMoreOptions: () => void;
};

export function usePaymentsHeader({ isStripeAccountEnabled, isFiltersOpen, ...actions }: PaymentsHeader) {
  const t = useT();
  const navigation = useNavigation();
  const toggleSearch = useEffectEvent(actions.toggleSearch);
  const openMoreOptions = useEffectEvent(actions.openMoreOptions);

  useLayoutEffect(() => {
    if (isFiltersOpen) return;
    navigation.setOptions({
      title: t(isStripeAccountEnabled === false ? 'paymentScreen.payments' : 'payouts_menu'),
      headerStyle: headerWithoutBorderStyle,
      headerTitleStyle: defaultScreenOptions.headerTitleStyle,
      headerTitleAllowFontScaling: true,
      headerLeft: () => <BackArrowButton onPress={navigation.goBack} />,
      headerRight: () =>
        isStripeAccountEnabled && (
          <View style={styles.buttons}>
            <HeaderButton testId={paymentsScreenTestIds.BUTTON_OPEN_TOGGLE_SEARCH} onPress={() => toggleSearch()}>
              <SearchBadge />
            </HeaderButton>
            <HeaderButton testId={paymentsScreenTestIds.BUTTON_OPEN_MODAL_INVITE} onPress={() => openMoreOptions()}>
              <Icon name="ellipsis" size={20} color={themeColors.main} />
            </HeaderButton>
          </View>
        ),
    });
  }, [navigation, t, isStripeAccountEnabled, isFiltersOpen]);
}

const HeaderButton = ({ testId, onPress, children }: { testId: string; onPress: () => void; children: ReactNode }) => (
  <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" style={styles.button} onPress={onPress}>
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', paddingRight: 4 },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
