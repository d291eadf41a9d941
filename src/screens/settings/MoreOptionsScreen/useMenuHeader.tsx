import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { headerWithoutBorderStyle } from '../../../navigation/constants';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { moreOptionsScreenTestIds as ids } from './testIds';
import { useAskToLogOut } from './useAskToLogOut';

export function useMenuHeader(onSettingsPress: () => void) {
  const navigation = useNavigation();
  const openSettings = useEffectEvent(onSettingsPress);
  const logOut = useEffectEvent(useAskToLogOut());

  useLayoutEffect(() => {
    navigation.setOptions({
      title: '',
      headerStyle: { ...headerWithoutBorderStyle, backgroundColor: themeColors.main },
      headerLeft: () => <HeaderButton icon="circle-question" testId={ids.HELP_BUTTON} onPress={openHelp} />,
      headerRight: () => (
        <View style={styles.row}>
          <HeaderButton icon="gear" testId={ids.SETTINGS_BUTTON} onPress={() => openSettings()} />
          <HeaderButton icon="arrow-right-from-bracket" testId={ids.LOGOUT_BUTTON} onPress={() => logOut()} />
        </View>
      ),
    });
  }, [navigation]);
}

const openHelp = () => navigate({ stack: 'HomeStack', screen: 'SupportScreen' });

const HeaderButton = ({ icon, testId, onPress }: { icon: GlyphName; testId: string; onPress: () => void }) => (
  <Pressable {...setTestId(testId)} role="button" style={styles.button} onPress={onPress}>
    <Icon name={icon} size={20} color={themeColors.white} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Large enough for a finger, with a gap of 30 between the icons.
  button: { alignItems: 'center', justifyContent: 'center', width: 50, height: 44 },
});
