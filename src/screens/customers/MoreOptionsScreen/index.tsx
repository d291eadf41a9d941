import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Pressable } from 'react-native';
import { deviceEvents } from '../../../utils/deviceEvents';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { PlaceholderScreen } from '../../PlaceholderScreen';

export const moreOptionsScreenTestIds = { LOGOUT_BUTTON: 'more-options-logout-button' };

export function MoreOptionsScreen() {
  const navigation = useNavigation();

  useLayoutEffect(() => navigation.setOptions({ title: '', headerRight: LogoutButton }), [navigation]);

  return <PlaceholderScreen />;
}

const LogoutButton = () => (
  <Pressable {...setTestId(moreOptionsScreenTestIds.LOGOUT_BUTTON)} hitSlop={12} onPress={() => deviceEvents.emit('onLogout')}>
    <Icon name="arrow-right-from-bracket" size={20} color={themeColors.main} style={{ marginRight: 10 }} />
  </Pressable>
);
