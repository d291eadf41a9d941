import { StackActions, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { ScreenTitleMultipleLine } from '../../../components/ScreenTitleMultipleLine';
import { useLeaveForm } from '../../../hooks/useLeaveForm';
import { useT } from '../../../hooks/useT';
import { headerWithoutBorderStyle } from '../../../navigation/constants';

/** Back to the customers where they lie beneath, else to them in place of this screen. */
export const toMyCustomers = StackActions.popTo('MyCustomersScreen');

export function usePriceChangeHeader(hasMessage: boolean, fromMyCustomers = false) {
  const t = useT();
  const navigation = useNavigation();
  useLeaveForm(hasMessage);
  useLayoutEffect(() => {
    const leave = () => (fromMyCustomers ? navigation.goBack() : navigation.dispatch(toMyCustomers));
    navigation.setOptions({
      headerTitle: () => <ScreenTitleMultipleLine>{t('priceChange.requestPriceChange')}</ScreenTitleMultipleLine>,
      headerStyle: headerWithoutBorderStyle,
      headerLeft: () => <BackArrowButton customIconName="xmark" customIconSize={22} onPress={leave} />,
    });
  }, [navigation, t, fromMyCustomers]);
}
