import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '../../../components/Picture';
import { useDarkStatusBar } from '../../../hooks/useStatusBar';
import { zelmoLogoWhite } from '../../../images/logos/zelmoLogo';
import { headerWithoutBorderStyle } from '../../../navigation/constants';
import { themeColors } from '../../../utils/themeColors';
import { HeaderIcons } from './HeaderIcons';

export function useHomeHeader() {
  const navigation = useNavigation();
  useDarkStatusBar();
  useLayoutEffect(() => {
    navigation.setOptions({
      title: '',
      headerStyle: { ...headerWithoutBorderStyle, backgroundColor: themeColors.main },
      headerLeft: () => <Picture source={zelmoLogoWhite} style={styles.logo} />,
      headerRight: () => <HeaderIcons />,
    });
  }, [navigation]);
}

const styles = StyleSheet.create({ logo: { width: 110, height: 32, marginLeft: 8 } });
