import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Pressable } from 'react-native';
import { OptionRow } from '../../../components/OptionRow';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { PlaceholderScreen } from '../../PlaceholderScreen';

export const moreOptionsScreenTestIds = { LOGOUT_BUTTON: 'more-options-logout-button', PAYOUTS: 'more-options-payments-button' };

export function MoreOptionsScreen() {
  const t = useT();
  const navigation = useNavigation();
  // The others find their payouts among the tabs.
  const isMarketplaceVisible = useAppSelector((state) => state.navigation.isMarketplaceVisible);

  useLayoutEffect(() => navigation.setOptions({ title: '', headerRight: LogoutButton }), [navigation]);

  return (
    <>
      {isMarketplaceVisible && (
        <OptionRow
          testId={moreOptionsScreenTestIds.PAYOUTS}
          icon={<Icon name="credit-card" size={20} color={themeColors.main} />}
          text={t('payouts_menu')}
          onPress={() => navigate('PaymentsScreen')}
        />
      )}
      <PlaceholderScreen />
    </>
  );
}

const LogoutButton = () => (
  <Pressable {...setTestId(moreOptionsScreenTestIds.LOGOUT_BUTTON)} hitSlop={12} onPress={() => deviceEvents.emit('onLogout')}>
    <Icon name="arrow-right-from-bracket" size={20} color={themeColors.main} style={{ marginRight: 10 }} />
  </Pressable>
);
