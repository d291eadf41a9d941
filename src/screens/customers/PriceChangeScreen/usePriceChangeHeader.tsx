import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { ScreenTitleMultipleLine } from '../../../components/ScreenTitleMultipleLine';
import { useLeaveForm, useWayOut } from '../../../hooks/useLeaveForm';
import { useT } from '../../../hooks/useT';
import { headerWithoutBorderStyle } from '../../../navigation/constants';

/** Back to the customers where they lie beneath, else to them in place of this screen. */
export const toMyCustomers = StackActions.popTo('MyCustomersScreen');

/** Before a typed message goes, the cleaner is asked. */
export function usePriceChangeHeader(hasMessage: boolean, fromMyCustomers = false) {
  const t = useT();
  const navigation = useNavigation();
  useLeaveForm(hasMessage);
  const leave = useEffectEvent(useWayOut(hasMessage, fromMyCustomers ? undefined : () => navigation.dispatch(toMyCustomers)));
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <ScreenTitleMultipleLine>{t('priceChange.requestPriceChange')}</ScreenTitleMultipleLine>,
      headerStyle: headerWithoutBorderStyle,
      headerLeft: () => <BackArrowButton customIconName="xmark" customIconSize={22} onPress={() => leave()} />,
    });
  }, [navigation, t]);
}
