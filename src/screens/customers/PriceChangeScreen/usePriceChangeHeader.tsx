/*
 * Sets the title and the closing button in the navigation header of the price form. Without
 * `fromMyCustomers`, the customers' screen isn't directly below, so going back one step would lead
 * elsewhere, and the button goes to that screen by name.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { ScreenTitleMultipleLine } from '../../../components/ScreenTitleMultipleLine';
import { useT } from '../../../hooks/useT';
import { headerWithoutBorderStyle } from '../../../navigation/constants';
import { popTo } from '../../../utils/navigation';

export function usePriceChangeHeader(fromMyCustomers = false) {
  const t = useT();
  const navigation = useNavigation();
  // A layout effect runs before the screen is painted, which avoids a flash of the default header.
  useLayoutEffect(() => {
    const leave = () => (fromMyCustomers ? navigation.goBack() : popTo('MyCustomersScreen'));
    navigation.setOptions({
      headerTitle: () => <ScreenTitleMultipleLine>{t('priceChange.requestPriceChange')}</ScreenTitleMultipleLine>,
      headerStyle: headerWithoutBorderStyle,
      headerLeft: () => <BackArrowButton customIconName="xmark" customIconSize={22} onPress={leave} />,
    });
  }, [navigation, t, fromMyCustomers]);
}
